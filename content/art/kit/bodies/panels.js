// What lies on the cloth of a trunk, or is cut out of it, at a point x to its right, h above its hips and z ahead.
const across = (x, from, to) => Math.abs(x) >= from && Math.abs(x) < to;

/** How wide a coat is open at a height: down to the belt, or all the way. */
const gap = h => Math.max(0, h - 200) * 0.2, wide = h => 34 + Math.max(0, h) * 0.06;

/** What is left open in front ends in a straight line for who stands beside it, whatever the folds do. */
const isAhead = (x, z, edge) => z > edge && across(x, 0, 118);

/** A strap comes up from a bib and lies over the shoulder. */
const strap = (x, h, z) => z > 0 ? Math.abs(z - 94 + 56 * ((h - 322) / 200) ** 3) < 11 : across(x, 78, 98);

export const panels = {
  neckline: (x, h, z) => z > 0 && across(x, 0, (h - 330) * 0.45),
  shirt: (x, h, z) => z > 0 && across(x, 0, gap(h)),
  lapels: (x, h, z) => z > 0 && h > 210 && across(x, gap(h), gap(h) + Math.min((h - 210) * 0.42, 62) - (Math.abs(h - 440) < 7 ? 16 : 0)),
  waistcoat: (x, h, z) => h < 540 && across(x, z > 0 ? Math.max(0, h - 270) * 0.3 : 0, 118 + Math.max(0, 400 - h)),
  inside: (x, h, z) => z > 0 && across(x, 0, wide(h)),
  bodice: (x, h) => h > 130 && h < 372,
  // What a shirt or a blouse is tucked into.
  waistband: (x, h) => h < 162,
  belt: (x, h) => Math.abs(h - 178) < 19,
  // Its bib hangs from two straps, and it is tied round the waist.
  apron: (x, h, z) => h < 330 && z > (h > 190 ? 78 : Math.max(20, 78 - (190 - h) * 0.7)) || h >= 322 && strap(x, h, z) || Math.abs(h - 178) < 8,
  // Under an open coat: a blouse, what is laced over it, and trousers; a brooch holds the coat together.
  blouse: (x, h, z) => h > 340 && isAhead(x, z, 58 - Math.max(0, h - 440) * 0.7),
  vest: (x, h, z) => h >= 120 && h < 352 && isAhead(x, z, 58),
  lacing: (x, h, z) => h > 136 && h < 342 && z > 0 && across(x, 0, 84) && (h + Math.abs(x) * 0.4) % 40 < 11,
  breeches: (x, h, z) => h < 120 && isAhead(x, z, 58),
  brooch: (x, h, z) => Math.hypot(z - 80, h - 420) < 20,
};
