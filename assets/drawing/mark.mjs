/** The centre's mark: three arches over the water, in the middle of a square that it fills from side to side. */
export const mark = (x, top, size, ink, water) => {
  const y = top - size * 0.145;
  const arch = (left, span) =>
    `<path d="M ${left} ${y + size * 0.66} V ${y + size * 0.66 - span * 0.62} A ${span / 2} ${span / 2} 0 0 1 ${left + span} ${y + size * 0.66 - span * 0.62} V ${y + size * 0.66} Z" fill="${ink}"/>`;
  const wave = (top) =>
    `<path d="M ${x + size * 0.04} ${top} q ${size * 0.115} ${-size * 0.09} ${size * 0.23} 0 t ${size * 0.23} 0 t ${size * 0.23} 0 t ${size * 0.23} 0" fill="none" stroke="${water}" stroke-width="${size * 0.07}" stroke-linecap="round"/>`;
  return (
    arch(x + size * 0.04, size * 0.26) +
    arch(x + size * 0.34, size * 0.32) +
    arch(x + size * 0.7, size * 0.26) +
    wave(y + size * 0.79) +
    wave(y + size * 0.95)
  );
};
