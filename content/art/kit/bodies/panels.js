// What lies on the cloth of a trunk, or is cut out of it, at a point x to its right, h above its hips and z ahead.
const across = (x, from, to) => Math.abs(x) >= from && Math.abs(x) < to;

/** How wide a coat is open at a height: down to the belt, or all the way. */
const gap = h => Math.max(0, h - 200) * 0.2, wide = h => 34 + Math.max(0, h) * 0.06;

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
  apron: (x, h, z) => z > 0 && h < 330 && across(x, 0, 96 + Math.min(50, Math.max(0, 190 - h))) || h >= 322 && across(x, 78, 98) || Math.abs(h - 178) < 8,
};
