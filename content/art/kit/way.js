// Where transformed groups lie in their picture: [a, b, c, d, e, f], as SVG has it.

const steps = {
  translate: (x, y = 0) => [1, 0, 0, 1, x, y],
  scale: (x, y = x) => [x, 0, 0, y, 0, 0],
  rotate: (angle, x = 0, y = 0) => { const [cos, sin] = [Math.cos(angle * Math.PI / 180), Math.sin(angle * Math.PI / 180)]; return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos]; },
  skewX: angle => [1, 0, Math.tan(angle * Math.PI / 180), 1, 0, 0],
  matrix: (...way) => way,
};

const times = ([a, b, c, d, e, f], [g, h, i, j, k, l]) => [a * g + c * h, b * g + d * h, a * i + c * j, b * i + d * j, a * k + c * l + e, b * k + d * l + f];

/** The way out of a group with that transform, whose parent has the way `outside`. */
export const wayThrough = (transform = '', outside) => [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce((way, [, step, values]) => times(way, steps[step](...values.trim().split(/[ ,]+/).map(Number))), outside);

/** The way back. */
export function back([a, b, c, d, e, f]) {
  const size = a * d - b * c;
  return [d / size, -b / size, -c / size, a / size, (c * f - d * e) / size, (b * e - a * f) / size];
}

export const written = way => `matrix(${way.map((v, i) => +v.toFixed(i < 4 ? 4 : 1)).join(' ')})`;
