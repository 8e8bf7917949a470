export const htmlReferences = {
  /** The browser knows all names itself. Inside a text area nothing counts as a tag, so nothing is run or loaded. */
  decode: (text: string): string => {
    if (!text.includes('&')) return text;
    const area = document.createElement('textarea');
    area.innerHTML = text.replaceAll('<', '&lt;');
    return area.value;
  },
};
