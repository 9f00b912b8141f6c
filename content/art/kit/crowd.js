// People in the distance, as ../studio/crowds.py has painted them: 1000 high, with the feet at [0, 0].
import { readFileSync } from 'node:fs';
import { dice } from './curve.js';

const people = JSON.parse(readFileSync(new URL('people/people.json', import.meta.url)));

/** Somebody whose feet are at the point; `name` is a set of people/people.json and who it is. They look to the left, unless they `flip`. What is `far` (0 to 1) is paler. */
export function somebody(p, [x, y], size, name, { flip = false, far = 0 } = {}) {
  const one = people[name];
  if (!one) throw new Error(`Nobody has painted ${name}.`);
  // In the light of a place, all colours come a little nearer to one another.
  const haze = far * 0.3, grey = [0.21, 0.72, 0.07].map(v => v * 0.18);
  const rows = p.light.map((l, i) => [...grey.map((v, k) => l * (1 - haze) * (v + (k === i ? 0.82 : 0))), l * haze * 0.55].map(v => +v.toFixed(3)).join(' ') + ' 0');
  const filter = p.define(id => `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="${rows.join(' ')} 0 0 0 1 0"/></filter>`);
  p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${(flip ? -size : size).toFixed(3)} ${size.toFixed(3)})` }, () => {
    p.body.push(`<image href="../../kit/people/${name}.webp" x="${one.x}" y="${one.y}" width="${one.width}" height="${one.height}" filter="url(#${filter})"/>`);
    // Whatever light falls on people, a flame keeps its own.
    if (one.light) {
      p.glow(...one.light, 230, 230, 'rgb(255,190,100)', 0.55);
      p.glow(...one.light, 50, 56, 'rgb(255,232,170)', 0.9);
    }
  });
}

/**
 * A crowd in rows, from the farthest on: each has its `y`, the people's `size`, and where groups of them stand, as [from, to, count].
 * `of` names the sets that they come from. They look to the middle; with a `chair` to draw, they sit in it, or it's `free`.
 */
export function crowd(p, rows, { of, seed = 1, chair, free = 0.3, light: shine = [1, 1, 1], turn = x => x < 810 }) {
  const random = dice(seed), there = [], names = Object.keys(people).filter(name => of.split(' ').includes(name.split('-')[0])), near = Math.max(...rows.map(row => row.size));
  // Nobody stands close to somebody who looks like them.
  const pick = (x, y, size) => {
    const room = name => Math.min(1.6, ...there.filter(one => one.who === name.split('-')[1]).map(one => Math.hypot(one.x - x, 3 * (one.y - y)) / size / 1000)) + random() * 0.4;
    const name = names.map(one => [room(one), one]).sort((a, b) => b[0] - a[0])[0][1];
    there.push({ x, y, who: name.split('-')[1] });
    return name;
  };
  for (const { y, size, groups, light = shine } of rows) p.lit(light, () => {
    const xs = groups.flatMap(([from, to, count]) => Array.from({ length: count }, (_, i) => from + (to - from) * (count > 1 ? i / (count - 1) : 0.5) + (chair ? 0 : (random() - 0.5) * 60 * size)));
    for (const [x, foot] of xs.map(x => [x, chair ? y : y + (random() - 0.5) * 90 * size]).sort((a, b) => a[1] - b[1])) {
      const away = of.startsWith('seat');
      if (!away) chair?.(x, foot, size);
      if (chair && random() < free) continue;
      somebody(p, [x, foot], size * (0.95 + random() * 0.1), pick(x, foot, size), { flip: turn(x) !== random() < 0.12, far: Math.max(1 - size / near, 1 - size / 0.4) });
      // From behind, the chair is nearer than who sits in it.
      if (away) chair?.(x, foot, size);
    }
  });
}
