/** Recolours the hexadecimal fills and strokes of a drawing; colour names, "none", gradients and styles stay. */
export const tintSvg = (xml: string, tintColor: string): string =>
  ['fill', 'stroke'].reduce(
    (text, attribute) =>
      text.replace(
        new RegExp(`${attribute}="#(?:[0-9a-fA-F]{6}|[0-9a-fA-F]{3})"`, 'g'),
        () => `${attribute}="${tintColor}"`,
      ),
    xml,
  );
