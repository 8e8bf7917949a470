/** The club's channel on the content site: what carries its number is for signed-in visitors. */
export const club = 91;
