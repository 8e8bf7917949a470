/**
 * Start and end, as parts of the box, of a gradient at an angle: 0 degrees run upwards, 90 to the right. The first colour
 * lies in the corner that the gradient comes from, the last one in that opposite.
 */
export const angledGradient = (degrees: number, width: number, height: number) => {
  const angle = (degrees * Math.PI) / 180;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)];
  const length = Math.abs(x) * width + Math.abs(y) * height;
  const along = (part: number) => ({
    x: 0.5 + (part * x * length) / width,
    y: 0.5 + (part * y * length) / height,
  });
  return { start: along(-0.5), end: along(0.5) };
};
