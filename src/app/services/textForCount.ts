/** The words beside a number. A centre can give those for one thing under the same key with "_one" behind it. */
export const textForCount = (text: (key: string) => string, key: string, count = 0): string =>
  (count === 1 && text(`${key}_one`)) || text(key);
