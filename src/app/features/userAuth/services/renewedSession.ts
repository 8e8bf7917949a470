/**
 * A call's arguments with the session that counts now in place of the one that it has replaced, be it an argument of its
 * own or a field of a record. Any other token stays.
 */
export const renewSession = <Arguments extends unknown[]>(args: Arguments, old: string, current: string): Arguments => {
  const renew = (value: unknown) => (value === old ? current : value);
  const renewIn = (value: unknown) =>
    typeof value === 'object' && value !== null
      ? Object.fromEntries(Object.entries(value).map(([field, content]) => [field, renew(content)]))
      : renew(value);
  return args.map(renewIn) as Arguments;
};
