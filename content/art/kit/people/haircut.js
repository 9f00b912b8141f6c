import { cast, lock, wisps } from '../hair.js';
import { outline } from '../head.js';

/** Lays a crown of hair closer to the skull than it is drawn. */
export const close = { transform: 'translate(18 27) scale(0.96 0.91)' };

/**
 * Short hair that leaves the ears free: sides and a crown combed from the parting.
 * `line` is the height of the hairline, `rise` how high the crown stands, and `grey` the colour of single hairs at the temples.
 */
export function short(p, h, look, { line = 248, rise = 142, seed = 1, sides = h.dark, grey, shine = [0.3, 0.6] } = {}) {
  cast(p, outline(look), [[300, 140], [300, 372], [346, 350], [358, 300], [380, line + 30], [430, line + 14], [500, line + 18], [540, line + 52], [556, 350], [600, 372], [600, 140]]);
  p.fill([[347, 374, 'c'], [357, 350], [354, 310], [372, line + 26], [400, 180], [346, 205], [336, 265], [338, 330]], sides);
  p.fill([[546, 374, 'c'], [538, 348], [541, 304], [526, line + 26], [500, 180], [560, 200], [573, 265], [566, 318], [556, 346]], sides);
  if (grey) for (let i = 0; i < 5; i++) {
    p.brush([[339 + i * 3.6, 256 + i * 5], [341 + i * 3.3, 312], [345 + i * 2.2, 368 - i * 5]], grey, 1.9, undefined, { opacity: 0.6 });
    p.brush([[571 - i * 6, 256 + i * 5], [566 - i * 5, 312], [556 - i * 2.6, 352 + i * 4]], grey, 2, undefined, { opacity: 0.6 });
  }
  const fill = p.linear(340, 150, 590, 280, [0, h.light], [0.4, h.base], [1, h.dark]);
  lock(p, h, [[346, 318], [360, line + 32], [396, line + 8], [450, line], [506, line + 8], [538, line + 32], [552, 316]],
    [[338, 300], [330, 236], [352, 176], [420, rise + 2], [500, rise], [566, 182], [573, 300]], { fill, strands: 10, seed, shine });
  // Some always stand up.
  wisps(p, h.base, [[[430, rise + 12], [412, rise - 6], [388, rise - 10]], [[486, rise + 10], [508, rise - 8], [530, rise - 8]], [[560, 190], [580, 200], [588, 224]], [[348, 196], [332, 212], [328, 238]]], 4);
}
