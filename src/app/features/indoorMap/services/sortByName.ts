/** Capitals before small letters, accented letters last, and what has no name at the end. */
export const sortByName = <Entry extends { name?: string }>(entries: Entry[]): Entry[] =>
  [...entries].sort(({ name: one }, { name: other }) => {
    if (one === other) return 0;
    if (one === undefined || other === undefined) return one === undefined ? 1 : -1;
    return one < other ? -1 : 1;
  });
