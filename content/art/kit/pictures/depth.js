// Rooms in true perspective.

/** How a room is seen whose points are [right of the middle, over the floor, away from us], in centimetres. All that leads away runs to `at`, which is as high as our eyes. */
export function depth({ at: [u, v] = [810, 650], eye = 150, zoom = 880 } = {}) {
  const seen = ([x, y, z]) => [u + x * zoom / z, v + (eye - y) * zoom / z];
  const rail = (...points) => 'M' + points.map(q => seen(q).map(value => +value.toFixed(1)).join(' ')).join('L');
  return { seen, rail, face: (...points) => rail(...points) + 'Z' };
}
