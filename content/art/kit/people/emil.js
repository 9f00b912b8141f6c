/*
 * Builds a character from the purser's data with some features replaced, a short haircut with
 * extra curls, and Marlow's drawing of the clothes.
 */
import { mirror } from '../cloth.js';
import { curl } from '../hair.js';
import { close, short } from './haircut.js';
import { marlow } from './marlow.js';
import { purser } from './purser.js';

/** Ada's grandfather, in his good raincoat. He has put on a tie. He hasn't thought of shoes. */
export const emil = {
  ...purser, age: 1,
  head: { cheek: 95, jaw: 81, jawY: 436, chin: 33, chinY: 488 },
  eyes: { ...purser.eyes, colours: ['#CFE0D2', '#7A9E86', '#3C5A48'], tilt: -3 },
  nose: { width: 18, y: 406, hump: 3, reach: 4 },
  brows: { ...purser.brows, above: 27, thick: 11, arch: 8 },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 81, rise: 148, line: 240 });
      const fill = p.linear(350, 130, 580, 270, [0, h.light], [0.6, h.base], [1, h.dark]);
      // Combed with water, and already up again at the back.
      curl(p, h, [[548, 196], [480, 150], [400, 160], [354, 214], [352, 262]], 52, { fill, seed: 82, shine: [0.3, 0.6] });
      curl(p, h, [[540, 214], [484, 180], [424, 186], [386, 224], [388, 258]], 42, { fill, seed: 83, shine: [0.3, 0.6] });
      curl(p, h, [[520, 150], [560, 132], [580, 104]], 17, { fill: h.light, seed: 84, strands: 3 });
    });
    const half = [[452, 420], [424, 416], [400, 425], [388, 436]];
    // Kept outside the group, because `close` would lift it: y 420 would land at 27 + 0.91 × 420,
    // about 409. Both halves start at x 452, the mirror axis, so they meet under the nose.
    for (const side of [half, mirror(half, 452)]) curl(p, h, side, 16, { fill: h.base, seed: 85, strands: 4 });
  },

  expressions: { happy: { open: 0.64 }, sad: { open: 0.84, smile: -4, look: [5, 3], wet: true }, surprised: { open: 1.3, gap: 13, round: true, wide: 0.6 }, angry: { quirk: 5 } },
  // Called with this object as `this`, so the neck and arms are drawn from his own data, while the
  // clothes keep the colours set in Marlow's module.
  body(p, pose) { marlow.body.call(this, p, pose); },
};
