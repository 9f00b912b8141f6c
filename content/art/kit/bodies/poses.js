// Who stands how in the pictures of people who hold each other: see README.md.

const turn = ([x, y], degrees) => { const a = degrees * Math.PI / 180; return [x * Math.cos(a) - y * Math.sin(a), x * Math.sin(a) + y * Math.cos(a)]; };

/** Where the neck's joint is if the lips are there; `tilt` lowers a face. */
export const neckOf = ({ lips, tilt = 0, size, round }) => {
  const [x, y] = turn([125, -58], tilt);
  return [lips[0] - x * size * Math.sign(round), lips[1] - y * size];
};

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
    him: { who: 'emil', hair: 'corvin', man: true, lips: [830, 560], tilt: 14, size: 1.12, round: -62, lean: 0, bow: 2, kisses: false, collar: 'lapel', legs: 'stands', arms: { left: { to: [1130, 820], z: 280, hand: 'hold', points: [0.8, 0.5, 0.2], back: [0.3, -0.4, 0.9], above: true }, right: { to: [640, 960], z: -100, on: 'her', hand: 'hug' } } },
    her: { who: 'hana', hair: 'hr2_bob', lips: [800, 720], tilt: -14, size: 1.02, round: 118, lean: 0, bow: 0, kisses: false, collar: 'lapel', legs: 'stands', arms: { right: { to: [1110, 850], z: 290, hand: 'hug', points: [0.9, 0.4, 0], back: [0, 0.6, 0.8], above: true }, left: { to: [1000, 800], z: -130, on: 'him', hand: 'hug' } } },
  },
  // Then there is only coat.
  'norrey/arden': {
    son: { who: 'elias', man: true, lips: [726, 640], tilt: 30, size: 1.5, round: -80, lean: 6, bow: 10, kisses: false, collar: 'scarf', arms: { left: { to: [560, 1150], z: 190, on: 'father', hand: 'curl', points: [-0.9, 0.2, -0.3], above: true }, right: { to: [520, 950], z: -170, on: 'father', hand: 'hug' } } },
    father: { who: 'tomas', man: true, hair: 'elias', lips: [860, 930], tilt: 16, size: 1.4, round: 80, lean: 14, bow: 10, kisses: false, collar: 'roll', arms: { right: { to: [1110, 1210], z: 170, on: 'son', hand: 'curl', above: true }, left: { to: [1120, 1080], z: -170, on: 'son', hand: 'hug' } } },
  },
};
