/**
 * How each person stands, by feelings: what the arms on the left and on the right do, by the names of talk.js, then how much lower the
 * right shoulder is and how far the hips go to the right, both in hundredths.
 */
export const stances = {
  elias: { neutral: ['belt', 'belt', 4, 4], happy: ['offers', 'belt', 6, 4], sad: ['holds', 'hangs', 8, -4], angry: ['scolds', 'clenches', -4, 4], surprised: ['raises', 'hangs', 0, -5], shy: ['rubs', 'hangs', 8, 4] },
  mira: { neutral: ['hip', 'hangs', 8, 6], happy: ['offers', 'offers', 4, 5], sad: ['folds', 'folds', 4, -3], angry: ['hip', 'hip', 0, 5], surprised: ['covers', 'covers', 0, -4], shy: ['holds', 'hangs', -6, 5] },
  corvin: { neutral: ['lapel', 'back', -4, -3], happy: ['shows', 'pocket', -6, -4], sad: ['lapel', 'hangs', 6, 3], angry: ['points', 'back', -6, -4], surprised: ['breast', 'back', 4, -5], shy: ['rubs', 'pocket', 4, -4] },
  tilda: { neutral: ['tucks', 'crosses', 6, 5], happy: ['hip', 'offers', 6, 5], sad: ['hangs', 'breast', 4, 3], angry: ['scolds', 'hip', -4, 5], surprised: ['startles', 'hip', -6, 4], shy: ['hangs', 'rubs', 6, 3] },
  jonah: { neutral: ['reaches', 'hangs', -8, 5], happy: ['raises', 'pocket', 6, 5], sad: ['wrings', 'wrings', -6, 4], angry: ['points', 'hangs', 6, -4], surprised: ['head', 'hangs', 6, -4], shy: ['lapel', 'pocket', 8, 5] },
  rowan: { neutral: ['rubs', 'hangs', 6, 5], happy: ['shows', 'offers', -4, 4], sad: ['folds', 'folds', -6, 3], angry: ['points', 'clenches', 6, 4], surprised: ['raises', 'breast', 4, -5], shy: ['holds', 'hangs', -6, -4] },
  sable: { neutral: ['joins', 'joins', 0, 0], happy: ['shows', 'joins', -4, 3], sad: ['breast', 'joins', 4, 0], angry: ['points', 'hangs', -6, 0], surprised: ['startles', 'startles', 0, -4], shy: ['holds', 'joins', 4, 3] },
  idris: { neutral: ['tucks', 'crosses', -4, -5], happy: ['shows', 'hip', 4, 4], sad: ['hangs', 'rubs', -6, 4], angry: ['hip', 'points', 4, 4], surprised: ['head', 'head', 0, -4], shy: ['breast', 'pocket', 6, 4] },
  hana: { neutral: ['back', 'back', 0, 0], happy: ['offers', 'back', 4, 3], sad: ['breast', 'back', 6, -3], angry: ['raises', 'back', -4, 0], surprised: ['covers', 'hangs', -4, -5], shy: ['folds', 'folds', 4, 4] },
  theo: { neutral: ['braces', 'braces', 4, -5], happy: ['shows', 'braces', 6, -5], sad: ['holds', 'hangs', -6, -4], angry: ['points', 'clenches', -6, 4], surprised: ['head', 'opens', 4, -5], shy: ['rubs', 'pocket', 8, 5] },
  vivienne: { neutral: ['shows', 'hangs', 8, 6], happy: ['offers', 'hip', 6, 6], sad: ['breast', 'hangs', 6, 4], angry: ['scolds', 'hip', -6, 6], surprised: ['hangs', 'breast', 6, -5], shy: ['holds', 'hangs', -8, 5] },
  marlow: { neutral: ['pocket', 'pocket', 6, -4], happy: ['points', 'pocket', 4, -4], sad: ['pocket', 'rubs', 6, 4], angry: ['tucks', 'crosses', -4, 4], surprised: ['pocket', 'head', -6, -4], shy: ['lapel', 'pocket', 4, 4] },
  ansel: { neutral: ['wrings', 'wrings', -6, 4], happy: ['shows', 'hangs', 6, 4], sad: ['breast', 'hangs', 6, -4], angry: ['points', 'clenches', -4, 4], surprised: ['startles', 'startles', -6, -5], shy: ['rubs', 'pocket', 8, 4] },
  purser: { neutral: ['back', 'lapel', 4, 0], happy: ['offers', 'lapel', 4, 3], sad: ['back', 'breast', 6, 3], angry: ['scolds', 'back', -4, 0], surprised: ['raises', 'back', 0, -5], shy: ['back', 'rubs', 4, 3] },
  frost: { neutral: ['leans', 'leans', 4, 3], happy: ['offers', 'leans', 6, 3], sad: ['leans', 'breast', 6, 3], angry: ['scolds', 'leans', -4, 0], surprised: ['covers', 'leans', -6, -4], shy: ['folds', 'folds', 6, 3] },
  lisle: { neutral: ['clasps', 'clasps', 8, 3], happy: ['breast', 'hangs', 6, 3], sad: ['breast', 'hip', 8, 3], angry: ['scolds', 'hangs', 4, -3], surprised: ['covers', 'breast', -4, -4], shy: ['startles', 'hangs', -6, 3] },
  tomas: { neutral: ['pocket', 'hangs', -8, 4], happy: ['breast', 'pocket', 6, 4], sad: ['lapel', 'pocket', 8, -3], angry: ['points', 'pocket', 4, 4], surprised: ['shows', 'hangs', 4, -5], shy: ['pocket', 'rubs', -6, 4] },
  emil: { neutral: ['clasps', 'clasps', 6, -3], happy: ['shows', 'shows', 4, 3], sad: ['head', 'hangs', 8, 4], angry: ['points', 'hangs', 4, 4], surprised: ['head', 'head', 0, -4], shy: ['wrings', 'wrings', 4, 4] },
  ottoline: { neutral: ['folds', 'folds', 0, 0], happy: ['offers', 'joins', 4, 0], sad: ['breast', 'hangs', 4, 0], angry: ['points', 'back', -4, 0], surprised: ['breast', 'breast', 0, -4], shy: ['joins', 'breast', 4, 0] },
};

/** How each of them is built: by how many degrees the head is tilted to the right, how much shorter than the tallest they are, and how broad. */
export const builds = {
  elias: { tilt: 2, shorter: 10, breadth: 1.04 },
  mira: { tilt: -4, shorter: 45, breadth: 1 },
  corvin: { tilt: -2, shorter: 0, breadth: 0.98 },
  tilda: { tilt: 3, shorter: 35, breadth: 1 },
  jonah: { tilt: 4, shorter: 5, breadth: 0.94 },
  frost: { tilt: -3, shorter: 65, breadth: 0.98 },
  vivienne: { tilt: -4, shorter: 20, breadth: 1 },
  marlow: { tilt: 2, shorter: 10, breadth: 1 },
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
