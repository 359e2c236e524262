/** The point at an angle of a circle: 0 is to the left of its centre, 90 above it, and so on clockwise. */
export function polarToCartesian(centreX: number, centreY: number, radius: number, angle: number) {
  const radians = ((angle - 180) * Math.PI) / 180;
  return { x: centreX + radius * Math.cos(radians), y: centreY + radius * Math.sin(radians) };
}

/** The path that covers a circle's line clockwise from one angle to the other. */
export function drawArc(
  centreX: number,
  centreY: number,
  radius: number,
  startAngle: number,
  endAngle: number,
) {
  // The pen runs backwards, from the end to the start.
  const from = polarToCartesian(centreX, centreY, radius, endAngle);
  const to = polarToCartesian(centreX, centreY, radius, startAngle);
  const isLarge = endAngle - startAngle > 180;

  return [
    'M',
    plain(from.x),
    plain(from.y),
    'A',
    plain(radius),
    plain(radius),
    0,
    isLarge ? 1 : 0,
    0,
    plain(to.x),
    plain(to.y),
  ].join(' ');
}

const plain = (value: number) => Number(value.toFixed(3));
