/*
 * Draws bent legs from the flat shapes that legs/trace.js writes; they are read once as the module
 * loads, and a pose without shapes throws.
 */
import { readFileSync } from 'node:fs';

const shapes = JSON.parse(readFileSync(new URL('legs/shapes.json', import.meta.url)));
const leather = { base: '#5A3D42', dark: '#33212B', light: '#8A6468' };

/** Bent legs in a pose of legs/poses.json, whose hips are at the point. */
export function legs(p, pose, [x, y], tone, { size = 1, angle = 0, isSkirt = false, boots } = {}) {
  const { cloth, boots: worn, line } = shapes[pose][isSkirt ? 'skirt' : 'trousers'];
  p.group({ transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle}) scale(${size})` }, () => {
    // Boots come second, so they lie over the cloth where the two meet, and `line` goes on top of
    // both.
    for (const [part, colours] of [[cloth, tone], [worn, boots || leather]]) {
      p.path(part.all, colours.base, { stroke: colours.base, strokeWidth: 1.5 });
      p.path(part.shade, colours.dark, { opacity: 0.75 });
      p.path(part.light, colours.light, { opacity: 0.55 });
    }
    p.path(line, tone.dark, { opacity: 0.8 });
  });
}
