// Heads are designed from the front, around x = 0, and then turned a little towards the light.

const angle = 9 * Math.PI / 180, radius = 122;

/** From the front view to the canvas. `depth` is how far the point stands out from the face. */
export function turn(x, y, depth = 0) {
  const inward = Math.sqrt(Math.max(0, radius * radius - x * x));
  return [450 + x * Math.cos(angle) - (inward + depth) * Math.sin(angle), y];
}

export const turned = (points, depth = 0) => points.map(([x, y, kind]) => [...turn(x, y, depth), kind]);
