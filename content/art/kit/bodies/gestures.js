// What people who face us do with both arms while they speak, on their own canvas: see README.md. `right` is theirs, on our left.

const front = [0, 0.1, 1];
/**
 * An arm that simply hangs: -1 is their right, at x 232, and 1 their left, at 670, both 219 from
 * the middle at 451. In `to`, y grows downwards, but in `points` and `back` it grows upwards, so
 * -1 is down. The fingers lean a little inwards, and the back of the hand looks outwards and
 * partly at us. Each call makes new arrays, so two gestures never share one.
 */
const hang = side => ({ to: [side < 0 ? 232 : 670, 1060], z: 40, hand: 'rest', points: [0.06 * -side, -1, 0.12], back: [side * 0.9, 0, 0.45] });

/**
 * A larger `z` is nearer to us. In `folds` both wrists have crossed the middle, and the right one
 * at 190 lies before the left one at 150; in `nape` the hand is at -60, behind the body. To mirror
 * an arm, take x from 902 and turn the sign of the x in `points` and `back`: in `belt`, 286
 * becomes 616. A `back` whose last number is negative, as in `recoils`, shows us the palm. `front`
 * is one array that many entries share, so a change made in place would reach them all.
 */
export const gestures = {
  stands: { right: hang(-1), left: hang(1) },
  clasps: { right: { to: [396, 1046], z: 195, hand: 'hold', points: [1, -0.32, 0], back: front }, left: { to: [510, 1052], z: 206, hand: 'hug', points: [-1, -0.26, 0.1], back: front } },
  wrist: { right: { to: [462, 1070], z: 190, hand: 'rest', points: [0.6, -0.8, 0], back: front }, left: { to: [556, 1012], z: 216, hand: 'grip', points: [-1, -0.4, 0], back: [0, 0.5, 1] } },
  folds: { right: { to: [576, 900], z: 190, hand: 'hug', points: [1, 0.1, -0.3], back: [0.2, 0, 1] }, left: { to: [346, 944], z: 150, hand: 'hug', points: [-1, 0, -0.2], back: front } },
  belt: { right: { to: [286, 1080], z: 125, hand: 'curl', points: [0.7, -0.7, 0], back: [-0.3, 0, 1] }, left: { to: [616, 1080], z: 125, hand: 'curl', points: [-0.7, -0.7, 0], back: [0.3, 0, 1] } },
  hip: { right: { to: [262, 1020], z: 60, hand: 'hug', points: [0.8, -0.6, 0.1], back: [-0.2, 0.2, 1], hint: [-1, -0.4, 0] }, left: hang(1) },
  heart: { right: { to: [404, 806], z: 170, hand: 'rest', points: [1, 0.25, 0], back: [0, 0, 1] }, left: hang(1) },
  mouth: { right: { to: [404, 556], z: 200, hand: 'cheek', points: [0.4, 1, 0], back: [0, 0, 1] }, left: { to: [560, 980], z: 170, hand: 'hug', points: [-1, 0, 0], back: front } },
  both: { right: { to: [394, 560], z: 200, hand: 'cheek', points: [0.36, 1, 0], back: [-0.2, 0, 1] }, left: { to: [510, 560], z: 195, hand: 'cheek', points: [-0.36, 1, 0], back: [0.2, 0, 1] } },
  opens: { right: { to: [236, 964], z: 260, hand: 'palm', points: [-0.6, 0.1, 0.7], back: [0, -1, 0.1] }, left: { to: [668, 964], z: 260, hand: 'palm', points: [0.6, 0.1, 0.7], back: [0, -1, 0.1] } },
  offers: { right: { to: [300, 950], z: 270, hand: 'palm', points: [-0.2, 0.2, 0.9], back: [0, -1, 0.2] }, left: hang(1) },
  temple: { right: { to: [296, 520], z: 150, hand: 'rest', points: [0.5, 1, -0.3], back: [-0.3, 0, 1] }, left: { to: [560, 980], z: 170, hand: 'hug', points: [-1, 0, 0], back: front } },
  recoils: { right: { to: [262, 800], z: 270, hand: 'palm', points: [-0.3, 1, 0.2], back: [0, -0.2, -1] }, left: { to: [640, 830], z: 270, hand: 'palm', points: [0.3, 1, 0.2], back: [0, -0.2, -1] } },
  fists: { right: { to: [244, 1040], z: 90, hand: 'fist', points: [0.1, -1, 0.3], back: [-0.9, 0, 0.5] }, left: { to: [658, 1040], z: 90, hand: 'fist', points: [-0.1, -1, 0.3], back: [0.9, 0, 0.5] } },
  points: { right: { to: [300, 930], z: 280, hand: 'point', points: [-0.4, 0.3, 0.9], back: [-0.4, 0.9, -0.1] }, left: hang(1) },
  elbow: { right: hang(-1), left: { to: [300, 900], z: 150, hand: 'hug', points: [-1, 0.3, -0.1], back: front } },
  nape: { right: { to: [340, 470], z: -60, hand: 'hug', points: [0.8, 0.3, -0.5], back: [-0.6, 0, -0.6], hint: [-1, 0.5, 0.2] }, left: hang(1) },
};

/** How broad people are on their canvases, beside solids.js. */
export const builds = {
  man: { man: true, shoulder: [196, 446, -10], sleeve: [70, 57, 42], flesh: [60, 49, 33] },
  woman: { shoulder: [172, 446, -10], sleeve: [57, 47, 36], flesh: [47, 38, 27] },
};
