import { drawBrow, drawEye } from './eyes.js';
import { outline } from './head.js';
import { drawMouth } from './mouth.js';
import { turned, turn } from './turn.js';

/**
 * What a feeling does to the face, in canvas units; up is positive.
 * `open` and `squint` are the upper and the lower lid, `inner`, `outer` and `lift` the brows, `quirk` lifts one alone, `smile` the corners of the mouth.
 */
export const expressions = {
  neutral: { open: 1, squint: 0.5, inner: 1, outer: 0, smile: 4.5, wide: 1 },
  happy: { open: 0.76, squint: 5.5, inner: 3, outer: 0, lift: 5, smile: 11, gap: 14, wide: 1.2, full: 0.62, teeth: true, blush: 0.12, cheeks: 1 },
  sad: { open: 0.66, squint: 0, inner: 7.5, outer: -2.5, smile: -2.5, wide: 0.94, full: 0.86, look: [-3, 7] },
  angry: { open: 0.74, squint: 4, inner: -10, outer: 4, knit: 4, smile: -3.5, wide: 0.94, full: 0.7, frown: 1 },
  surprised: { open: 1.2, squint: -1.5, inner: 3, outer: 2, lift: 8, smile: 0, gap: 8, wide: 0.76, full: 0.8, small: 0.92 },
  shy: { open: 0.66, squint: 2.5, inner: 7, outer: -3, lift: 1, smile: 6, lop: 3, wide: 0.8, look: [10, 5], blush: 0.24 },
};

export function drawFace(p, look, x) {
  const s = look.skin;
  p.inside(outline(look), () => {
    for (const side of [-1, 1]) {
      if (x.blush) p.glow(...turn(side * 62, 386), 42, 25, s.blush, x.blush * (look.man ? 0.7 : 1));
      if (!x.cheeks) continue;
      // Lifted cheeks: light on top, a soft fold towards the mouth.
      p.glow(...turn(side * 60, 376), 24, 10, s.glow, side < 0 ? 0.5 : 0.25);
      const n = look.nose, w = look.lips.width / 2 * x.wide;
      p.brush(turned([[side * (n.width + 9), n.y - 2], [side * (w + 2), n.y + 11], [side * (w + 9), look.lips.y - 4]]), s.deep, 3.4, undefined, { opacity: look.man ? 0.22 : 0.12, blur: 1.4 });
    }
    if (x.frown) for (const side of [-1, 1]) {
      p.glow(...turn(side * 8, look.eyes.y - look.brows.above + 6, 4), 6, 14, s.deep, 0.4);
      p.brush(turned([[side * 7, look.eyes.y - look.brows.above - 6], [side * 5, look.eyes.y - look.brows.above + 4], [side * 7, look.eyes.y - look.brows.above + 13]], 4), s.deep, 3, undefined, { opacity: look.man ? 0.5 : 0.34 });
    }
  });
  drawMouth(p, look, x);
  for (const side of [-1, 1]) { drawEye(p, look, x, side); drawBrow(p, look, x, side); }
}
