/** The date library of the calendar; only its table of languages is used. */
declare module 'xdate' {
  const XDate: { locales: Record<string, object>; defaultLocale: string };
  export default XDate;
}
