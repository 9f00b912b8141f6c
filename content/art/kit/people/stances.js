/**
 * How each person stands, by feelings: what the arms on the left and on the right do, by the names of talk.js, then how much lower the
 * right shoulder is and how far the hips go to the right, both in hundredths.
 */
export const stances = {
  elias: { neutral: ['hangs', 'hangs', 4, 4], happy: ['hitches', 'hangs', 6, 4], sad: ['rubs', 'hangs', 8, -4], angry: ['tucks', 'crosses', -4, 4], surprised: ['hangs', 'breast', 0, -5], shy: ['collar', 'hangs', 8, 4] },
  mira: { neutral: ['hip', 'hangs', 8, 6], happy: ['hip', 'offers', 4, 5], sad: ['tucks', 'crosses', 4, -3], angry: ['hip', 'hip', 0, 5], surprised: ['covers', 'hip', 0, -4], shy: ['clasps', 'clasped', -6, 5] },
  vane: { neutral: ['lapel', 'back', -4, -3], happy: ['offers', 'back', -6, -4], sad: ['thinks', 'supports', 6, 3], angry: ['points', 'back', -6, -4], surprised: ['breast', 'back', 4, -5], shy: ['clasps', 'clasped', 4, -4] },
  corvin: { neutral: ['lapel', 'pocket', 6, 4], happy: ['offers', 'pocket', -4, -4], sad: ['breast', 'hangs', 6, 3], angry: ['thinks', 'supports', -6, -4], surprised: ['hangs', 'collar', 4, -5], shy: ['collar', 'pocket', 4, -4] },
  tilda: { neutral: ['tucks', 'crosses', 6, 5], happy: ['hitches', 'hip', 6, 5], sad: ['pocket', 'pocket', 4, 3], angry: ['scolds', 'hip', -4, 5], surprised: ['collar', 'hip', -6, 4], shy: ['rubs', 'hangs', 6, 3] },
  jonah: { neutral: ['hangs', 'pocket', -8, 5], happy: ['pocket', 'offers', 6, 5], sad: ['pocket', 'pocket', -6, 4], angry: ['points', 'clenches', 6, -4], surprised: ['covers', 'pocket', 0, -4], shy: ['rubs', 'pocket', 8, 5] },
  rowan: { neutral: ['braces', 'hangs', 6, 5], happy: ['shows', 'braces', -4, 4], sad: ['pocket', 'pocket', -6, 3], angry: ['tucks', 'crosses', 6, 4], surprised: ['hangs', 'breast', 4, -5], shy: ['rubs', 'hangs', -6, 4] },
  sable: { neutral: ['clasps', 'clasped', 0, 0], happy: ['offers', 'hangs', -4, 3], sad: ['collar', 'hangs', 4, 0], angry: ['points', 'hangs', -6, 0], surprised: ['breast', 'hangs', 0, -4], shy: ['thinks', 'supports', 4, 3] },
  idris: { neutral: ['tucks', 'crosses', -4, -5], happy: ['offers', 'hip', 4, 4], sad: ['hangs', 'breast', -6, 4], angry: ['points', 'hip', 4, 4], surprised: ['hangs', 'thinks', 0, -4], shy: ['rubs', 'hip', 6, 4] },
  hana: { neutral: ['back', 'back', 0, 0], happy: ['offers', 'back', 4, 3], sad: ['clasps', 'clasped', 4, 3], angry: ['scolds', 'back', -4, 0], surprised: ['back', 'collar', 4, -4], shy: ['rubs', 'back', 0, 4] },
  theo: { neutral: ['braces', 'braces', 4, -5], happy: ['shows', 'braces', 6, -5], sad: ['breast', 'pocket', -6, -4], angry: ['points', 'clenches', -6, 4], surprised: ['startles', 'startles', 4, -5], shy: ['rubs', 'pocket', 8, 5] },
  vivienne: { neutral: ['hip', 'hangs', 8, 6], happy: ['shows', 'hip', 6, 6], sad: ['breast', 'hip', 6, 4], angry: ['hip', 'hip', -6, 6], surprised: ['collar', 'hangs', 6, -5], shy: ['thinks', 'supports', -8, 5] },
  marlow: { neutral: ['pocket', 'pocket', 6, -4], happy: ['hitches', 'pocket', 4, -4], sad: ['rubs', 'pocket', 6, 4], angry: ['thinks', 'supports', -4, 4], surprised: ['hangs', 'hangs', -6, -4], shy: ['lapel', 'pocket', 4, 4] },
  ansel: { neutral: ['pocket', 'lapel', -6, 4], happy: ['offers', 'hangs', 6, 4], sad: ['breast', 'hangs', 6, -4], angry: ['clenches', 'clenches', -4, 4], surprised: ['collar', 'hangs', -6, -5], shy: ['clasps', 'clasped', 8, 4] },
  purser: { neutral: ['back', 'back', 4, 0], happy: ['offers', 'back', 4, 3], sad: ['breast', 'back', 6, 3], angry: ['scolds', 'back', -4, 0], surprised: ['hangs', 'hangs', 0, -5], shy: ['thinks', 'supports', 4, 3] },
  frost: { neutral: ['hangs', 'leans', 4, 3], happy: ['offers', 'leans', 6, 3], sad: ['breast', 'leans', 6, 3], angry: ['scolds', 'leans', -4, 0], surprised: ['collar', 'leans', -6, -4], shy: ['rubs', 'leans', 6, 3] },
  lisle: { neutral: ['clasps', 'clasped', 8, 3], happy: ['joins', 'joins', 4, 3], sad: ['breast', 'back', 8, 3], angry: ['scolds', 'back', 4, -3], surprised: ['covers', 'back', -4, -4], shy: ['braces', 'back', -6, 3] },
  tomas: { neutral: ['pocket', 'pocket', -8, 4], happy: ['breast', 'pocket', 6, 4], sad: ['rubs', 'pocket', 8, -3], angry: ['tucks', 'crosses', 4, 4], surprised: ['hangs', 'hangs', 4, -5], shy: ['pocket', 'lapel', -6, 4] },
  emil: { neutral: ['pocket', 'hangs', 6, -3], happy: ['shows', 'pocket', 4, 3], sad: ['pocket', 'pocket', 8, 4], angry: ['tucks', 'crosses', 4, 4], surprised: ['covers', 'pocket', 0, -4], shy: ['rubs', 'pocket', 4, 4] },
  ottoline: { neutral: ['clasps', 'clasped', 0, 0], happy: ['back', 'offers', 0, 0], sad: ['breast', 'back', 4, 0], angry: ['scolds', 'back', -4, 0], surprised: ['collar', 'back', 0, -4], shy: ['thinks', 'supports', 4, 0] },
};

/** How each of them is built: by how many degrees the head is tilted to the right, how much shorter than the tallest they are, and how broad. */
export const builds = {
  elias: { tilt: 2, shorter: 10, breadth: 1.04 },
  mira: { tilt: -4, shorter: 45, breadth: 1 },
  corvin: { tilt: 4, shorter: 0, breadth: 0.91 },
  vane: { tilt: -2, shorter: 0, breadth: 1.03 },
  tilda: { tilt: 3, shorter: 35, breadth: 1 },
  jonah: { tilt: 4, shorter: 5, breadth: 0.94 },
  frost: { tilt: -3, shorter: 65, breadth: 0.98 },
  vivienne: { tilt: -4, shorter: 20, breadth: 1 },
  marlow: { tilt: 2, shorter: 10, breadth: 0.95 },
  theo: { tilt: 3, shorter: 25, breadth: 0.94 },
  hana: { tilt: 0, shorter: 50, breadth: 0.96 },
  idris: { tilt: -2, shorter: 0, breadth: 1.04 },
  ansel: { tilt: 4, shorter: 10, breadth: 0.95 },
  purser: { tilt: 0, shorter: 20, breadth: 1.02 },
  tomas: { tilt: -3, shorter: 5, breadth: 1.06 },
  emil: { tilt: -4, shorter: 30, breadth: 0.95 },
  lisle: { tilt: 4, shorter: 60, breadth: 1 },
  ottoline: { tilt: 0, shorter: 40, breadth: 0.97 },
  rowan: { tilt: -4, shorter: 0, breadth: 0.98 },
  sable: { tilt: 0, shorter: 10, breadth: 1 },
};
