import { readFileSync } from 'node:fs';
import { shape } from './curve.js';

const shapes = JSON.parse(readFileSync(new URL('hands/shapes.json', import.meta.url)));

/**
 * A hand on its wrist. Unturned it points to the right, with the thumb above; `flip` puts the thumb below.
 * `size` is its length; `nails` paints them, `glove` covers it all.
 */
export function hand(p, skin, name, [x, y], { angle = 0, flip = false, size = 140, nails, glove } = {}) {
  const s = shapes[name], k = size / 100, colours = glove ? { base: glove.base, light: glove.light, shade: glove.dark, line: glove.dark } : skin;
  p.group({ transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle.toFixed(1)}) scale(${k.toFixed(3)} ${(flip ? -k : k).toFixed(3)})` }, () => {
    p.path(s.skin, colours.base, { stroke: colours.line, strokeWidth: 1.6, strokeOpacity: 0.8, strokeLinejoin: 'round' });
    p.path(s.shade, colours.shade, { opacity: 0.8 });
    p.path(s.light, colours.light, { opacity: 0.8 });
    p.path(s.line, colours.line, { opacity: 0.85 });
    if (!glove) for (const n of s.nails) p.path(shape(n), nails ?? skin.glow, { opacity: nails ? 1 : 0.85, stroke: skin.deep, strokeWidth: 0.8 });
  });
}
