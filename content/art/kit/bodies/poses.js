// Who stands how in the pictures of people who hold each other: see README.md.

const turn = ([x, y], degrees) => { const a = degrees * Math.PI / 180; return [x * Math.cos(a) - y * Math.sin(a), x * Math.sin(a) + y * Math.cos(a)]; };

/**
 * Where the neck's joint is if the lips are there, or the chin of who faces us; `tilt` lowers a face, or turns it to the right. Where the kit draws the
 * trunk, `sway` turns all of it about the waist.
 */
export const neckOf = ({ lips, chin, tilt = 0, size, round, isDrawn, sway = 0 }) => {
  const at = lips ?? chin;
  if (isDrawn) {
    const [x, y] = turn([0, -400], sway);
    return [at[0] + (10 + x) * size, at[1] + (414 + y) * size];
  }
  const [x, y] = turn(lips ? [125, -58] : [-10, -14], tilt);
  return [at[0] - x * size * (lips ? Math.sign(round) : 1), at[1] - y * size];
};

/** Beside solids.js: people whose trunk the kit draws have broad shoulders and short arms. */
export const drawnMeasures = man => man ? { shoulder: [190, 446, -10], sleeve: [66, 55, 41], flesh: [58, 48, 32], upper: 262, fore: 222 } : { shoulder: [168, 446, -10], sleeve: [55, 45, 35], flesh: [46, 37, 26], upper: 244, fore: 206 };

export const poses = {
  // With great attention: one hand at her cheek, and room for the other.
  'church/kiss': {
    him: { who: 'ansel', man: true, lips: [790, 780], tilt: -4, size: 1.78, round: 80, lean: 9, bow: 8, collar: 'lapel', arms: { right: { to: [960, 960], z: 210, hand: 'cheek', points: [0.35, 1, -0.2], back: [-0.25, 0, 1], above: true }, left: { to: [1120, 1300], z: -160, on: 'her', hand: 'hug' } } },
    her: { lips: [790, 780], tilt: -18, size: 1.68, round: -80, lean: 3, bow: 4, arms: { left: { to: [640, 1230], z: 210, on: 'him', hand: 'rest', points: [-0.6, 0.8, 0] }, right: { to: [600, 1150], z: -200, on: 'him', hand: 'hug' } } },
  },
  'gangway/gangway': {
    him: { who: 'ansel', man: true, lips: [790, 620], tilt: -2, size: 1.16, round: -82, lean: 5, bow: 12, collar: 'lapel', legs: 'stands', arms: { left: { to: [640, 930], z: 150, on: 'her', hand: 'hug', points: [-1, 0.3, -0.4], above: true }, right: { to: [560, 800], z: -200, on: 'her', hand: 'hug' } } },
    her: { lips: [790, 620], tilt: -20, size: 1.1, round: 82, lean: 10, bow: 4, legs: 'tiptoe', arms: { right: { to: [1000, 720], z: 150, on: 'him', hand: 'hug', points: [0.8, -0.3, -0.4], above: true }, left: { to: [1010, 690], z: -160, on: 'him', hand: 'hug' } } },
  },
  // She has him by the collar.
  'lamplight/lamplight': {
    him: { who: 'elias', man: true, lips: [800, 770], tilt: 2, size: 1.74, round: -80, lean: 9, bow: 10, collar: 'scarf', arms: { left: { to: [560, 1290], z: 170, on: 'her', hand: 'hug', points: [-1, 0.1, -0.4], above: true }, right: { to: [540, 1050], z: -200, on: 'her', hand: 'hug' } } },
    her: { lips: [800, 770], tilt: -22, size: 1.62, round: 80, lean: 8, bow: 0, arms: { right: { to: [950, 1090], z: 230, hand: 'fist', points: [0.5, 0.7, -0.5], back: [0.1, -0.3, 1], above: true }, left: { to: [1060, 1020], z: -180, on: 'him', hand: 'hug' } } },
  },
  // He has no hand free for it: he has to hold the boat.
  'wreck/sparks': {
    him: { who: 'elias', man: true, lips: [790, 760], tilt: -6, size: 1.6, round: -78, lean: 2, bow: 8, collar: 'roll', arms: { left: { to: [760, 1360], z: 330, hand: 'fist', points: [-0.8, -0.2, 0.3], back: [0.2, 0.9, 0.4] }, right: { to: [560, 1340], z: -100, hand: 'fist', points: [-0.9, -0.2, 0.2], back: [0, 1, 0.2] } } },
    her: { lips: [790, 760], tilt: -10, size: 1.5, round: 80, lean: 16, bow: 4, arms: { right: { to: [1010, 900], z: 170, on: 'him', hand: 'hug', points: [0.8, 0.4, -0.4], above: true }, left: { to: [1030, 1060], z: -170, on: 'him', hand: 'hug' } } },
  },
  // He has knelt down to look at the left back leg.
  'chair/chair': {
    him: { who: 'elias', man: true, lips: [840, 690], tilt: -42, size: 1.02, round: 82, lean: -2, bow: 4, collar: 'roll', legs: 'kneels', arms: { right: { to: [990, 1110], z: 130, on: 'her', hand: 'hug' }, left: { to: [1000, 1010], z: -130, on: 'her', hand: 'hug' } } },
    her: { lips: [840, 690], tilt: 26, size: 0.98, round: -80, lean: 24, bow: 22, legs: 'stands', arms: { left: { to: [786, 826], z: 125, hand: 'cheek', points: [-0.5, 1, -0.2], back: [0, 0, 1], above: true }, right: { to: [750, 820], z: -125, hand: 'cheek', points: [-0.5, 1, 0.2], back: [0, 0, -1] } } },
  },
  // Then he doesn't hold still at all.
  'kiss/kiss': {
    him: { who: 'rowan', man: true, lips: [800, 790], tilt: 8, size: 1.72, round: 82, lean: 16, bow: 10, collar: 'shirt', arms: { right: { to: [1060, 1310], z: 190, on: 'her', hand: 'hug', points: [1, 0.1, -0.4], above: true }, left: { to: [1080, 1050], z: -190, on: 'her', hand: 'hug' } } },
    her: { lips: [800, 790], tilt: -28, size: 1.64, round: -82, lean: -6, bow: -4, arms: { left: { to: [560, 870], z: 190, hand: 'hug', points: [-0.5, 0.9, -0.2], back: [-0.1, 0, 1], above: true }, right: { to: [520, 1020], z: -190, on: 'him', hand: 'hug' } } },
  },
  // He has caught his hat behind his back.
  'hat/hat': {
    him: { who: 'corvin', man: true, lips: [930, 720], tilt: 4, size: 1.3, round: 80, lean: 3, bow: 10, collar: 'scarf', arms: { right: { to: [500, 1190], z: 60, hand: 'grip', points: [-0.5, -0.8, 0.2], back: [-0.3, 0.3, 1], hint: [-1, 0.3, 0.6] }, left: { to: [1100, 1000], z: -170, on: 'her', hand: 'hug' } } },
    her: { lips: [930, 720], tilt: -24, size: 1.2, round: -82, lean: 6, bow: 0, arms: { left: { to: [730, 890], z: 150, on: 'him', hand: 'hug', points: [-1, 0.2, -0.3], above: true }, right: { to: [700, 830], z: -160, on: 'him', hand: 'hug' } } },
  },
  // He holds you as if you were something that he had signed for.
  'dance/dance': {
    him: { who: 'corvin', man: true, lips: [800, 560], tilt: 18, size: 1.2, round: -74, lean: 2, bow: 4, kisses: false, collar: 'scarf', legs: 'stands', arms: { left: { to: [610, 880], z: 330, hand: 'hold', points: [-0.3, 0.9, 0.2], back: [-0.9, -0.2, 0.3], above: true }, right: { to: [560, 1010], z: -130, on: 'her', hand: 'hug' } } },
    her: { lips: [846, 760], tilt: 4, size: 1.1, round: 76, lean: 4, bow: 2, kisses: false, legs: 'stands', arms: { right: { to: [640, 900], z: 350, hand: 'hug', points: [-0.4, 0.9, 0], back: [0.6, 0, 0.8], above: true }, left: { to: [1000, 860], z: -130, on: 'him', hand: 'hug' } } },
  },
  // His feet have never forgotten anything.
  'linden/waltz': {
    him: { who: 'emil', man: true, lips: [830, 560], tilt: 14, size: 1.12, round: -62, lean: 0, bow: 2, kisses: false, collar: 'lapel', legs: 'stands', arms: { left: { to: [1130, 820], z: 280, hand: 'hold', points: [0.8, 0.5, 0.2], back: [0.3, -0.4, 0.9], above: true }, right: { to: [640, 960], z: -100, on: 'her', hand: 'hug' } } },
    her: { who: 'hana', lips: [800, 720], tilt: -14, size: 1.02, round: 118, lean: 0, bow: 0, kisses: false, collar: 'lapel', legs: 'stands', arms: { right: { to: [1110, 850], z: 290, hand: 'hug', points: [0.9, 0.4, 0], back: [0, 0.6, 0.8], above: true }, left: { to: [1000, 800], z: -130, on: 'him', hand: 'hug' } } },
  },
  // Then there is only coat.
  'norrey/arden': {
    son: { who: 'elias', man: true, lips: [726, 640], tilt: 30, size: 1.5, round: -80, lean: 6, bow: 10, kisses: false, collar: 'scarf', arms: { left: { to: [560, 1150], z: 190, on: 'father', hand: 'curl', points: [-0.9, 0.2, -0.3], above: true }, right: { to: [520, 950], z: -170, on: 'father', hand: 'hug' } } },
    father: { who: 'tomas', man: true, lips: [860, 930], tilt: 16, size: 1.4, round: 80, lean: 14, bow: 10, kisses: false, collar: 'roll', arms: { right: { to: [1110, 1210], z: 170, on: 'son', hand: 'curl', above: true }, left: { to: [1120, 1080], z: -170, on: 'son', hand: 'hug' } } },
  },
  // One arm is under her knees.
  'carry/carry': {
    him: { who: 'elias', man: true, chin: [850, 430], tilt: -4, size: 0.95, round: 0, collar: 'roll', legs: 'stands', arms: { right: { to: [560, 860], z: 200, hand: 'hug', points: [0.1, 1, 0.4], back: [-0.9, 0, 0.4], above: true }, left: { to: [960, 910], z: 330, hand: 'hug', points: [-0.1, 1, 0.2], back: [0.1, -0.4, 1], above: true } } },
    her: { chin: [560, 590], tilt: 16, z: 250, size: 0.84, round: 14, sway: -56, hem: -30, legs: { left: { thigh: [50, 30], shin: [62, -62], foot: [60, -34] }, right: { thigh: [42, 20], shin: [62, -70], foot: [60, -40] } }, arms: { left: { to: [850, 560], z: 130, hand: 'hug', points: [0.9, 0.4, -0.3], back: [0.2, 0.4, 1], above: true }, right: { to: [720, 870], z: 420, hand: 'rest', points: [1, -0.1, 0], back: [0, 0.5, 1] } } },
  },
  // He has folded up like a carpenter's rule.
  'floor/floor': {
    him: { who: 'elias', man: true, lips: [930, 770], tilt: 38, size: 1.02, round: 70, lean: 16, bow: 26, kisses: false, collar: 'roll', legs: { left: { thigh: [-6, 52], shin: [0, -58], foot: [0, 0] }, right: { thigh: [10, 46], shin: [0, -60], foot: [6, 0] } }, arms: { right: { to: [1020, 1010], z: 190, hand: 'hug', points: [0.9, 0, 0.4], back: [0.2, 0.8, 0.6] }, left: { to: [1060, 1000], z: 0, hand: 'hug', points: [0.3, -0.2, 1], back: [0.8, 0.6, 0] } } },
    her: { lips: [790, 590], tilt: 30, size: 0.96, z: -120, round: 74, lean: 16, bow: 10, kisses: false, legs: { left: { thigh: [-10, 44], shin: [0, -60], foot: [0, 0] }, right: { thigh: [34, 10], shin: [-40, -36], foot: [-30, -10] } }, arms: { right: { to: [930, 920], z: 260, on: 'him', hand: 'hug', points: [1, -0.2, 0], above: true }, left: { to: [1030, 820], z: -120, on: 'him', hand: 'hug' } } },
  },
  // She's small, and very strong.
  'flour/flour': {
    her: { lips: [730, 650], tilt: 28, size: 1.5, round: 78, lean: 6, bow: 10, kisses: false, arms: { right: { to: [1010, 1140], z: 190, on: 'mira', hand: 'hug', points: [1, 0.3, -0.3], above: true }, left: { to: [1000, 960], z: -170, on: 'mira', hand: 'hug' } } },
    mira: { who: 'mira', lips: [740, 900], tilt: 10, size: 1.34, round: -80, lean: 10, bow: 4, kisses: false, arms: { left: { to: [520, 1200], z: 190, on: 'her', hand: 'fist', points: [-0.9, 0.3, -0.3], above: true }, right: { to: [500, 1050], z: -170, on: 'her', hand: 'hug' } } },
  },
  // Both her feet stand on yours.
  'waltz/waltz': {
    her: { lips: [700, 590], tilt: 20, size: 1.3, round: 76, lean: -2, bow: 6, kisses: false, legs: 'stands', arms: { right: { to: [960, 1060], z: 170, on: 'frost', hand: 'hug', points: [1, 0.2, -0.3], above: true }, left: { to: [960, 960], z: -150, on: 'frost', hand: 'hug' } } },
    frost: { who: 'frost', lips: [850, 740], tilt: -26, size: 1.1, round: -76, lean: -10, bow: -4, kisses: false, legs: 'stands', arms: { left: { to: [640, 850], z: 150, on: 'her', hand: 'hug', points: [-1, 0.4, -0.2], above: true }, right: { to: [620, 800], z: -150, on: 'her', hand: 'hug' } } },
  },
  // You'd have sworn that she didn't bend there.
  'sewing/fitting': {
    her: { lips: [870, 330], tilt: 26, size: 1.0, round: -70, lean: 0, bow: 4, kisses: false, legs: 'stands', arms: { left: { to: [920, 890], z: 130, hand: 'rest', points: [-0.3, -1, 0.1], back: [0.2, 0, 1] }, right: { to: [980, 870], z: -100, hand: 'rest' } } },
    sable: { who: 'sable', lips: [650, 760], tilt: -30, size: 1.0, round: 78, lean: 4, bow: 4, kisses: false, legs: 'kneels', arms: { right: { to: [846, 1080], z: 150, hand: 'pinch', points: [0.9, 0.1, 0.1], back: [0.1, 0.4, 1], above: true }, left: { to: [866, 1150], z: 40, hand: 'hold', points: [1, 0, 0], back: [0, 1, 0.2] } } },
  },
  // She laughs until it isn't laughing.
  'step/step': {
    her: { lips: [760, 640], tilt: 30, size: 1.0, z: -40, round: 48, lean: 6, bow: 12, kisses: false, legs: { left: { thigh: [-4, 4], shin: [0, -80], foot: [0, 0] }, right: { thigh: [14, 2], shin: [4, -84], foot: [10, 0] } }, arms: { right: { to: [860, 980], z: 260, on: 'tilda', hand: 'hug', points: [0.9, 0.2, 0.1], above: true }, left: { to: [1060, 880], z: -60, on: 'tilda', hand: 'hug' } } },
    tilda: { who: 'tilda', lips: [800, 840], tilt: 20, size: 0.92, z: 60, round: -52, lean: 14, bow: 14, kisses: false, collar: 'roll', legs: { left: { thigh: [-10, 6], shin: [0, -84], foot: [-6, 0] }, right: { thigh: [8, 2], shin: [0, -80], foot: [0, 0] } }, arms: { left: { to: [700, 1060], z: 330, hand: 'fist', points: [-0.8, 0.4, 0], back: [0, 0, 1], above: true }, right: { to: [640, 960], z: 100, on: 'her', hand: 'fist' } } },
  },
  // If you let go now, he'll start talking about timber.
  'grasp/grasp': {
    him: { who: 'elias', man: true, chin: [600, 560], tilt: 8, size: 0.96, round: 22, lean: 10, bow: 6, collar: 'roll', legs: { left: { thigh: [-18, 2], shin: [-6, -78], foot: [-20, 0] }, right: { thigh: [16, 4], shin: [4, -84], foot: [10, 0] } }, arms: { left: { to: [780, 960], z: 330, hand: 'hug', points: [0.8, -0.3, 0.3], back: [0, 0.9, 0.4] }, right: { to: [420, 1010], z: 260, hand: 'rest', points: [0.3, -0.5, 0.8], back: [0, 0.9, 0.3] } } },
    her: { chin: [1010, 600], tilt: -10, size: 0.9, round: -26, lean: 8, bow: 6, legs: { left: { thigh: [-10, 4], shin: [-4, -82], foot: [-10, 0] }, right: { thigh: [16, 2], shin: [10, -78], foot: [22, 0] } }, arms: { right: { to: [900, 1000], z: 370, hand: 'hold', points: [-0.9, 0, 0.1], back: [0, 0.8, 0.6] }, left: { to: [930, 1080], z: 300, hand: 'hug', points: [-0.9, 0.3, 0.1], back: [0.1, 0.6, 0.8] } } },
  },
  // The receiver's ear is between theirs.
  'phone/phone': {
    him: { who: 'elias', man: true, isDrawn: true, chin: [480, 760], tilt: 9, sway: 2, size: 1.8, arms: { right: { to: [200, 1560], z: 60, hand: 'rest', points: [0, -1, 0] }, left: { to: [700, 1380], z: 330, hand: 'hug', points: [0.9, 0.4, 0], back: [0, 0.3, 1] } } },
    her: { isDrawn: true, chin: [1170, 800], tilt: -10, sway: -2, size: 1.72, arms: { right: { to: [934, 880], z: 330, hand: 'fist', points: [-0.5, 1, 0.2], back: [0.5, 0.1, 1], above: true }, left: { to: [1480, 1560], z: 60, hand: 'rest', points: [0, -1, 0] } } },
  },
};
