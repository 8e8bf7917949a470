/** The browser also keeps touches, keys and its search out of what is inert. */
export const unreachable = (isUnreachable: boolean) => ({ 'aria-hidden': isUnreachable, inert: isUnreachable });
