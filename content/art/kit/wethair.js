import { curl } from './hair.js';

/** Wet hair is darker, and shines cold. */
export function soaked(tone) {
  const dark = (colour, k) => '#' + colour.slice(1).match(/../g).map(part => Math.round(parseInt(part, 16) * k).toString(16).padStart(2, '0')).join('');
  return { ...tone, base: dark(tone.base, 0.66), dark: dark(tone.dark, 0.6), deep: dark(tone.deep ?? tone.dark, 0.6), light: dark(tone.light, 0.74), shine: '#C9D8E6' };
}

/** On a head from the side: strands that stick to the skin, and what runs down from them. */
export function dripping(p, tone) {
  for (const [way, width] of [[[[522, 214], [518, 250], [500, 286], [504, 316]], 13], [[[500, 232], [478, 280], [470, 330], [480, 384], [472, 418]], 15], [[[470, 262], [452, 320], [456, 380], [446, 424]], 12]]) curl(p, tone, way, width, { strands: 2, seed: width });
  for (const [x, y, r] of [[504, 326, 3.4], [472, 426, 4], [531, 374, 2.6], [494, 398, 2.4], [446, 432, 3.2]]) {
    p.fill([[x, y - r * 3, 'c'], [x + r, y], [x, y + r], [x - r, y]], '#E6F2FF', { opacity: 0.7 });
    p.ellipse(x - r * 0.3, y - r * 0.1, 1, 1.4, '#fff');
  }
}
