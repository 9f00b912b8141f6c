// Who stands how in the pictures of people who hold each other: see README.md.

const turn = ([x, y], degrees) => { const a = degrees * Math.PI / 180; return [x * Math.cos(a) - y * Math.sin(a), x * Math.sin(a) + y * Math.cos(a)]; };

/**
 * Where the neck's joint is if the lips are there, or the chin of who faces us; `tilt` lowers a face, or turns it to the right. Where the kit draws the
 * trunk, `sway` turns all of it about the waist. Of whom only the arms are seen, the `neck` is outside the picture, and who looks away from us has a `nape`.
 */
export const neckOf = ({ neck, nape, lips, chin, tilt = 0, size, round, isDrawn, sway = 0, kisses = true }) => {
  // A place that is given outright wins over everything else, and `neck` over `nape`. It is
  // returned as it stands: neither `size` nor `tilt` nor `sway` moves it, so the man of
  // 'grasp/grasp' keeps [630, 690] although his tilt is 7. What comes back is the pose's own array
  // and not a copy, so a caller that wrote into it would change the table. The branches below make
  // a new array each time.
  if (neck ?? nape) return neck ?? nape;
  // Without `neck` and `nape`, a person must have `lips` or `chin`; with neither, `at` is
  // undefined and reading at[0] throws. If both were given, the lips would count. Which of the two
  // is there matters again further down: lips belong to a face seen from the side and need `round`
  // for its direction, while a chin does without it.
  const at = lips ?? chin;
  // For a trunk that the kit draws, the neck depends on the place of the face, `size` and `sway`
  // alone. `tilt` is left out here: the woman of 'tram/tram' has a tilt of -27, but her neck would
  // be in the same place with none. The branch must come before the general one, which would turn
  // the offset by the tilt and forget the sway. In the table, everybody with `isDrawn` is placed
  // by the chin.
  if (isDrawn) {
    // The neck is 400 above the waist, about which the trunk turns, and y grows downwards, hence
    // -400. A positive sway carries the neck to the right and a little down. With a sway of -15,
    // as in 'crowd/rope', the result is about [-103.5, -386.4]: the neck has gone 103.5 to the
    // left and sunk by 13.6. With no sway it stays [0, -400]. These are units of the figure,
    // before `size` is applied.
    const [x, y] = turn([0, -400], sway);
    // 414 is the 400 that the turn took off and 14 more, so that without sway the neck is 10 to
    // the right of the chin and 14 below it, times `size`. In 'norrey/height', the chin [800, 830]
    // at size 1.42 gives about [814.2, 849.9]. With the sway of -15 in 'crowd/rope', [800, 690]
    // gives about [667.2, 729.2]. If the 400 in the turn is changed, the 414 has to change with
    // it, or people who stand upright would move as well.
    return [at[0] + (10 + x) * size, at[1] + (414 + y) * size];
  }
  // The vector from the neck to the lips, for a face that looks to the right: 118 ahead and 58 up,
  // as y grows downwards. A positive tilt turns it clockwise, so the lips sink against the neck.
  // With `kisses` the face is 7 shorter, which brings the neck nearer to the lips; that is the
  // default, so whoever doesn't kiss has to say so. For a chin the vector is [-10, -14], the same
  // offset as in the branch above when there is neither tilt nor sway.
  const [x, y] = turn(lips ? [kisses ? 118 : 125, -58] : [-10, -14], tilt);
  // The vector is taken off again, since the lips are fixed and the neck is sought. Only the sign
  // of `round` counts: a negative one puts the neck to the right of the lips. It mustn't be 0 or
  // absent beside `lips`: 0 sets the neck straight below or above them, and without it x is NaN.
  // In 'slap/slap', her lips [610, 680] with no tilt, size 1.4 and round 74 give [435, 761.2]. In
  // 'kiss/kiss', both have their lips at [800, 790], and the necks come out near x 585 for him and
  // 926 for her.
  return [at[0] - x * size * (lips ? Math.sign(round) : 1), at[1] - y * size];
};

/** Beside solids.js: people whose trunk the kit draws, as ../physique.js builds them, have short arms. */
export const drawnMeasures = man => man ? {
  trunk: [[-330, 184, 140, 0], [-140, 182, 140, 0], [50, 164, 132, 0], [142, 162, 128, 2], [290, 190, 140, 6], [370, 202, 134, 4], [424, 190, 112, -4], [468, 160, 90, -12], [500, 104, 72, -18], [540, 64, 60, -14]],
  shoulder: [190, 404, -10], sleeve: [66, 55, 41], flesh: [57, 47, 32], upper: 262, fore: 222,
} : { shoulder: [168, 426, -10], sleeve: [55, 45, 35], flesh: [46, 37, 26], upper: 244, fore: 206 };

/** Cloths that lie round everybody in a picture: `held` is where their folds begin. */
export const wraps = {
  'sail/sail': { held: [850, 1200], dip: 150 },
  'shore/shore': { held: [800, 300], thick: 20, folds: 34, deep: 9, hem: -50 },
};

/**
 * The keys are shared with `wraps`, so a picture renamed here must be renamed there too. In a
 * picture, `on` names another of its people by their key. Two who kiss have the same `lips`, or
 * nearly, and a `round` of opposite signs; move one and the other must follow. `legs` is either
 * the name of a posture or angles for both legs, in pairs as `stand` in legs.js takes them: the
 * direction round, then the height above the ground, so a shin of [180, -4] runs away from us,
 * almost level. `to` counts y downwards, `points` upwards.
 */
export const poses = {
  // With great attention: one hand at her cheek, and room for the other.
  'church/kiss': {
    him: { who: 'ansel', man: true, lips: [790, 780], tilt: -4, size: 1.78, round: 80, lean: 9, bow: 8, collar: 'lapel', arms: { right: { to: [960, 960], z: 210, hand: 'cheek', points: [0.35, 1, -0.2], back: [-0.25, 0, 1], above: true }, left: { to: [1040, 1300], z: -160, on: 'her', hand: 'hug' } } },
    her: { lips: [790, 780], tilt: -18, size: 1.68, round: -80, lean: 3, bow: 4, arms: { left: { to: [640, 1230], z: 210, on: 'him', hand: 'rest', points: [-0.6, 0.8, 0] }, right: { to: [680, 1150], z: -200, on: 'him', hand: 'hug' } } },
  },
  'gangway/gangway': {
    him: { who: 'ansel', man: true, lips: [790, 620], tilt: -2, size: 1.16, round: -82, lean: 5, bow: 12, collar: 'lapel', arms: { left: { to: [690, 1030], z: 170, on: 'her', hand: 'hug', points: [-1, 0, -0.3], above: true }, right: { to: [680, 820], z: -200, on: 'her', hand: 'none' } } },
    her: { lips: [790, 620], tilt: -20, size: 1.1, round: 82, lean: 10, bow: 4, legs: 'tiptoe', arms: { right: { to: [930, 760], z: 150, on: 'him', hand: 'hug', points: [0.8, -0.3, -0.4], above: true }, left: { to: [930, 720], z: -160, on: 'him', hand: 'hug' } } },
  },
  // She has him by the collar.
  'lamplight/lamplight': {
    him: { who: 'elias', wears: 'elias_coat', man: true, lips: [800, 770], tilt: 2, size: 1.74, round: -80, lean: 9, bow: 10, collar: 'scarf', arms: { left: { to: [660, 1290], z: 170, on: 'her', hand: 'hug', points: [-1, 0.1, -0.4], above: true }, right: { to: [640, 1070], z: -200, on: 'her', hand: 'hug' } } },
    her: { lips: [800, 770], tilt: -22, size: 1.62, round: 80, lean: 8, bow: 0, arms: { right: { to: [950, 1090], z: 230, hand: 'fist', points: [0.5, 0.7, -0.5], back: [0.1, -0.3, 1], above: true }, left: { to: [1060, 1020], z: -180, on: 'him', hand: 'hug' } } },
  },
  // He has no hand free for it: he has to hold the boat.
  'wreck/sparks': {
    him: { who: 'elias', man: true, lips: [790, 760], tilt: -6, size: 1.6, round: -78, lean: 2, bow: 8, collar: 'roll', arms: { left: { to: [930, 1880], z: 190, hand: 'none', hint: [0.6, -0.4, 0.4] } } },
    her: { lips: [790, 760], tilt: -10, size: 1.5, round: 80, lean: 16, bow: 4, arms: { right: { to: [940, 900], z: 170, on: 'him', hand: 'hug', points: [0.8, 0.4, -0.4], above: true }, left: { to: [960, 1060], z: -170, on: 'him', hand: 'hug' } } },
  },
  // He has knelt down to look at the left back leg.
  'chair/chair': {
    him: { who: 'elias', man: true, lips: [670, 645], tilt: -36, size: 1.12, round: 82, lean: 0, bow: 4, collar: 'roll', legs: { left: { thigh: [-10, -48], shin: [180, -4], foot: [180, -30] }, right: { thigh: [12, -44], shin: [180, -6], foot: [180, -30] } }, arms: { right: { to: [925, 1082], z: 190, hand: 'hug', points: [1, 0, 0], back: [0, 0.7, 0.7], above: true }, left: { to: [900, 960], z: -120, on: 'her', hand: 'hug' } } },
    her: { lips: [666, 645], tilt: 24, size: 1.08, round: -80, lean: 18, bow: 18, legs: 'sits', arms: { left: { to: [616, 794], z: 140, hand: 'cheek', points: [-0.5, 1, -0.2], back: [0, 0, 1], above: true }, right: { to: [690, 815], z: -20, hand: 'cheek', points: [-0.5, 1, 0], back: [0.2, 0, -1] } } },
  },
  // Then he doesn't hold still at all.
  'kiss/kiss': {
    him: { who: 'rowan', man: true, lips: [800, 790], tilt: 8, size: 1.72, round: 82, lean: 16, bow: 10, collar: 'shirt', arms: { right: { to: [790, 1280], z: 330, on: 'her', hand: 'hug', points: [1, 0.1, -0.4], above: true }, left: { to: [940, 1090], z: -190, on: 'her', hand: 'hug' } } },
    her: { lips: [800, 790], tilt: -28, size: 1.64, round: -82, lean: -6, bow: -4, arms: { left: { to: [560, 870], z: 190, hand: 'hug', points: [-0.5, 0.9, -0.2], back: [-0.1, 0, 1], above: true }, right: { to: [520, 1020], z: -190, on: 'him', hand: 'hug' } } },
  },
  // He has caught his hat behind his back.
  'hat/hat': {
    him: { who: 'vane', man: true, lips: [860, 640], tilt: 6, size: 1.3, round: 146, lean: 2, bow: 10, collar: 'scarf', hem: -310, arms: { right: { to: [730, 1140], z: 330, hand: 'pinch', points: [-1, -0.15, 0.1], back: [0, 0.3, 1], hint: [1, -0.3, 0.4], above: true }, left: { to: [1000, 1000], z: -230, on: 'her', hand: 'none' } } },
    her: { gloved: true, lips: [860, 640], tilt: -22, size: 1.2, z: -110, round: -56, lean: 6, bow: 0, hem: -320, arms: { left: { to: [885, 1280], z: 240, on: 'him', hand: 'hug', points: [-1, 0.15, 0], hint: [0.6, -0.6, 0.2], above: true }, right: { to: [700, 800], z: -260, hand: 'none' } } },
  },
  // He holds you as if you were something that he had signed for.
  'dance/dance': {
    him: { who: 'vane', man: true, lips: [872, 500], tilt: 20, size: 1.04, round: -76, lean: -2, bow: 6, kisses: false, collar: 'scarf', legs: { left: { thigh: [-70, -76], shin: [-100, -84], foot: [-80, 0] }, right: { thigh: [110, -82], shin: [100, -72], foot: [-80, -20] } }, arms: { left: { to: [615, 705], z: 195, hand: 'fist', points: [-0.95, 0.2, 0], back: [0, 0.2, -1], above: true }, right: { to: [740, 900], z: -110, on: 'her', hand: 'hug' } } },
    her: { lips: [890, 660], tilt: 4, size: 0.96, round: 78, lean: -4, bow: 0, kisses: false, legs: { left: { thigh: [80, -84], shin: [-90, -78], foot: [80, 0] }, right: { thigh: [-90, -80], shin: [-95, -66], foot: [80, -40] } }, hem: -310, arms: { right: { to: [530, 755], z: 240, hand: 'over', points: [0.05, 1, 0], back: [0, 0, 1], above: true }, left: { to: [960, 790], z: -130, on: 'him', hand: 'hug' } } },
  },
  // His feet have never forgotten anything.
  'linden/waltz': {
    him: { who: 'emil', man: true, lips: [830, 560], tilt: 14, size: 1.12, round: -62, lean: 0, bow: 2, kisses: false, collar: 'lapel', arms: { left: { to: [1130, 820], z: 280, hand: 'hold', points: [0.8, 0.5, 0.2], back: [0.3, -0.4, 0.9], above: true }, right: { to: [640, 960], z: -100, on: 'her', hand: 'hug' } } },
    her: { who: 'hana', lips: [800, 720], tilt: -14, size: 1.02, round: 118, lean: 0, bow: 0, kisses: false, collar: 'lapel', arms: { right: { to: [1110, 850], z: 290, hand: 'hug', points: [0.9, 0.4, 0], back: [0, 0.6, 0.8], above: true }, left: { to: [1000, 800], z: -130, on: 'him', hand: 'hug' } } },
  },
  // Then there is only coat.
  'norrey/arden': {
    son: { who: 'elias', wears: 'elias_coat', man: true, lips: [716, 545], tilt: 30, size: 1.5, round: -80, lean: 6, bow: 10, kisses: false, collar: 'scarf', arms: { left: { to: [670, 1150], z: 190, on: 'father', hand: 'curl', points: [-0.9, 0.2, -0.3], above: true }, right: { to: [650, 960], z: -170, on: 'father', hand: 'hug' } } },
    father: { who: 'tomas', man: true, lips: [860, 950], tilt: 16, size: 1.4, round: 80, lean: 14, bow: 10, kisses: false, collar: 'roll', arms: { right: { to: [1020, 1200], z: 170, on: 'son', hand: 'curl', above: true }, left: { to: [1010, 1080], z: -170, on: 'son', hand: 'hug' } } },
  },
  // One arm is under her knees.
  'carry/carry': {
    him: { who: 'elias', wears: 'elias_wedding', man: true, lips: [730, 520], tilt: 0, size: 1.2, round: -24, lean: -3, bow: 4, kisses: false, collar: 'roll', arms: { right: { to: [640, 1040], z: 420, on: 'her', hand: 'over', points: [0.95, 0.3, 0], hint: [-1, -1, 0], above: 'forearm' }, left: { to: [1130, 1180], z: 430, hand: 'hug', points: [-0.35, 0.95, 0], back: [0.2, -0.1, 1], hint: [1, -0.2, 0.2], above: true } } },
    her: { lips: [660, 680], tilt: -14, z: 240, size: 1.06, round: 80, lean: -42, hem: -30, kisses: false, legs: { left: { thigh: [12, 54], shin: [0, -62], foot: [0, -34] }, right: { thigh: [18, 46], shin: [0, -66], foot: [0, -40] } }, arms: { left: { to: [1000, 690], z: -100, on: 'him', hand: 'hug', points: [1, -0.2, 0.3], hint: [-0.6, 0.2, -1] }, right: { to: [870, 760], z: 270, hand: 'cheek', points: [0.4, 1, -0.2], back: [-0.2, 0, 1], hint: [0.6, -1, 0.3], above: true } } },
  },
  // He has folded up like a carpenter's rule.
  'floor/floor': {
    him: { who: 'elias', man: true, hem: 110, lips: [990, 770], tilt: 38, size: 1.02, round: 70, lean: 16, bow: 26, kisses: false, collar: 'roll', legs: { left: { thigh: [-6, 52], shin: [0, -58], foot: [0, 0] }, right: { thigh: [10, 46], shin: [0, -60], foot: [6, 0] } }, arms: { right: { to: [1060, 1000], z: 190, hand: 'rest', points: [0.92, -0.35, 0.2], back: [0.35, 0.8, 0.5] }, left: { to: [1000, 1000], z: 40, hand: 'none' } } },
    her: { lips: [775, 765], tilt: 26, size: 0.96, round: 76, lean: 26, bow: 20, kisses: false, legs: { left: { thigh: [-24, -12], shin: [176, -6], foot: [180, -24] }, right: { thigh: [24, -12], shin: [184, -6], foot: [180, -24] } }, arms: { right: { to: [860, 960], z: 320, on: 'him', hand: 'hug', points: [1, -0.1, 0], above: true }, left: { to: [850, 870], z: -120, hand: 'none' } } },
  },
  // She's small, and very strong.
  'flour/flour': {
    her: { lips: [730, 650], tilt: 28, size: 1.5, round: 78, lean: 6, bow: 10, kisses: false, arms: { right: { to: [930, 1130], z: 320, hand: 'hug', points: [1, 0.1, -0.1], back: [0.1, 0.3, 1], above: true }, left: { to: [900, 1100], z: -170, on: 'mira', hand: 'none' } } },
    mira: { who: 'mira', lips: [740, 900], tilt: 10, size: 1.34, round: -80, lean: 10, bow: 4, kisses: false, arms: { left: { to: [600, 1130], z: 300, on: 'her', hand: 'hug', points: [-1, 0.15, -0.2], above: true }, right: { to: [640, 1180], z: -170, on: 'her', hand: 'none' } } },
  },
  // Both her feet stand on yours.
  'waltz/waltz': {
    her: { lips: [700, 590], tilt: 20, size: 1.3, round: 76, lean: -2, bow: 6, kisses: false, arms: { right: { to: [850, 1060], z: 310, hand: 'hug', points: [1, 0.1, -0.1], back: [0.1, 0.3, 1], above: true } } },
    frost: { who: 'frost', lips: [850, 740], tilt: -26, size: 1.1, round: -76, lean: -10, bow: -4, kisses: false, collar: 'lapel', arms: { left: { to: [700, 870], z: 275, hand: 'hug', points: [-0.8, 0.6, -0.15], back: [0, 0.2, 1], above: true }, right: { to: [720, 800], z: -150, on: 'her', hand: 'none' } } },
  },
  // You'd have sworn that she didn't bend there.
  'sewing/fitting': {
    her: { lips: [900, 330], tilt: 30, size: 0.82, round: -66, lean: 0, bow: 4, kisses: false, arms: { left: { to: [960, 800], z: 110, hand: 'rest', points: [-0.2, -1, 0.1], back: [0.2, 0, 1] }, right: { to: [890, 770], z: -60, hand: 'rest' } } },
    sable: { who: 'sable', lips: [640, 700], tilt: -30, size: 0.98, round: 78, lean: 4, bow: 4, kisses: false, legs: 'kneels', arms: { right: { to: [816, 1030], z: 150, hand: 'pinch', points: [0.9, 0.1, 0.1], back: [0.1, 0.4, 1], above: true }, left: { to: [836, 1090], z: 40, hand: 'hold', points: [1, 0, 0], back: [0, 1, 0.2] } } },
  },
  // She laughs until it isn't laughing.
  'step/step': {
    her: { lips: [740, 600], tilt: 30, size: 1.42, z: -40, round: 70, lean: 8, bow: 12, kisses: false, arms: { right: { to: [900, 1050], z: 340, hand: 'hug', points: [1, 0, -0.1], back: [0.1, 0.3, 1], above: true }, left: { to: [1000, 1040], z: -160, on: 'tilda', hand: 'none' } } },
    tilda: { who: 'tilda', wears: 'oilskin', lips: [790, 880], tilt: 18, size: 1.3, z: 20, round: -72, lean: 14, bow: 12, kisses: false, collar: 'hood', arms: { left: { to: [680, 1130], z: 350, hand: 'hug', points: [-1, 0.3, -0.1], back: [-0.1, 0.2, 1], above: true }, right: { to: [640, 1060], z: -160, on: 'her', hand: 'hug' } } },
  },
  // They look at what is left of the ship.
  'grasp/grasp': {
    him: { who: 'elias_coat', hair: 'elias', man: true, nape: [630, 690], tilt: 7, size: 0.88, round: 174, lean: 2, bow: 10, collar: 'scarf', arms: { right: { to: [765, 1240], z: 170, hand: 'rest', points: [0.6, -0.75, 0.2], back: [0, 0.4, 0.9], hint: [-0.8, 0, 1], above: true }, left: { to: [440, 1240], z: 160, hand: 'none' } } },
    her: { nape: [965, 750], tilt: -15, size: 0.84, round: 186, lean: 2, bow: 6, arms: { left: { to: [890, 1232], z: 190, hand: 'hug', points: [-0.7, -0.7, 0.1], back: [0, 0.4, 0.9], hint: [1, 0, 0.5], above: true }, right: { to: [1120, 1240], z: 120, hand: 'none' } } },
  },
  // The receiver's ear is between theirs.
  'phone/phone': {
    him: { who: 'elias', man: true, isDrawn: true, chin: [520, 790], tilt: 9, sway: 2, size: 1.74, arms: { left: { to: [850, 1880], z: 60, hand: 'rest', points: [0, -1, 0] }, right: { to: [150, 1880], z: 60, hand: 'rest', points: [0, -1, 0] } } },
    her: { isDrawn: true, chin: [1090, 800], tilt: -10, sway: -2, size: 1.66, arms: { left: { to: [905, 790], z: 430, hand: 'fist', points: [-0.9, 0.5, 0], back: [0, 0.1, 1], hint: [0.2, -1, 0.3], above: true }, right: { to: [950, 1800], z: 60, hand: 'rest', points: [0, -1, 0] } } },
  },
  // Four of them, side by side.
  'crowd/hands': {
    ansel: { who: 'ansel', hair: 'ansel_oilskin', man: true, lips: [950, 570], tilt: -12, size: 1.2, z: -330, round: 76, lean: 18, bow: 8, kisses: false, collar: 'roll', arms: { right: { to: [1062, 1000], z: -60, hand: 'rest', points: [1, -0.08, 0.15], back: [0.05, 0.9, 0.45], hint: [0, -1, 0.6], above: true }, left: { to: [1140, 880], z: -330, hand: 'rest', points: [1, -0.08, 0.15], back: [0.05, 0.9, 0.45], hint: [0, -1, 0], above: true } } },
    elias: { who: 'elias', man: true, sleeves: 1.2, lips: [688, 690], tilt: -12, size: 1.4, round: 76, lean: 14, bow: 8, kisses: false, collar: 'roll', arms: { right: { to: [860, 1270], z: 300, hand: 'rest', points: [1, -0.08, 0.15], back: [0.05, 0.9, 0.45], hint: [0, -1, 0.6], above: true }, left: { to: [960, 1130], z: 0, hand: 'rest', points: [1, -0.08, 0.15], back: [0.05, 0.9, 0.45], hint: [0, -1, 0], above: true } } },
  },
  // It hits you like a wet dog.
  'crowd/rope': {
    her: { isDrawn: true, chin: [800, 690], tilt: -6, sway: -15, size: 1.42, arms: { right: { to: [640, 1110], z: 330, hand: 'fist', points: [0.7, -0.6, 0], back: [0, 0.1, 1], hint: [-1, -0.3, 0], above: true }, left: { to: [1150, 1010], z: 300, hand: 'fist', points: [0.3, 1, 0], back: [0, 0, 1], hint: [0.2, -1, 0], above: true } } },
  },
  // On the wrong side of the bar.
  'hold/hold': {
    vivienne: { who: 'vivienne_bare', hair: 'vivienne', isBare: true, lips: [690, 680], tilt: 24, size: 1.5, round: 74, lean: 8, bow: 12, kisses: false, arms: { right: { to: [790, 1160], z: 300, hand: 'rest', points: [1, -0.1, 0.2], back: [0, 0.75, 0.65], hint: [-0.6, -0.4, 1], above: true }, left: { to: [560, 1130], z: -60, hand: 'rest', points: [1, 0, 0], back: [0, 1, 0.3] } } },
    her: { lips: [950, 640], tilt: 12, size: 1.44, round: -76, lean: 8, bow: 8, kisses: false, arms: { left: { to: [1030, 1075], z: 340, hand: 'hug', points: [-0.92, -0.32, 0.1], back: [0.1, 0.75, 0.65], hint: [0.6, -0.4, 1], above: true }, right: { to: [1100, 1130], z: -60, hand: 'rest', points: [-1, 0, 0], back: [0, 1, 0.3] } } },
  },
  // You lean across.
  'pages/pages': {
    her: { lips: [930, 480], tilt: 22, size: 1.0, z: -190, round: 68, lean: 14, bow: 6, kisses: false, arms: { right: { to: [1110, 700], z: -60, hand: 'pinch', points: [0.8, 0.6, 0], back: [-0.2, 0.2, 1] }, left: { to: [700, 1000], z: -260, hand: 'rest' } } },
    him: { who: 'ansel', man: true, lips: [680, 640], tilt: 16, size: 1.08, round: 76, lean: 6, bow: 10, kisses: false, collar: 'lapel', legs: 'sits', arms: { right: { to: [900, 1010], z: 150, hand: 'hug', points: [1, -0.1, 0], back: [0, 1, 0.3], above: true }, left: { to: [930, 990], z: -120, hand: 'hug', points: [1, -0.1, 0], back: [0, 1, 0.3] } } },
  },
  // He only puts something into yours.
  'piece/piece': {
    her: { lips: [590, 560], tilt: 34, size: 1.16, round: 76, lean: 24, bow: 8, kisses: false, arms: { right: { to: [720, 1040], z: 230, hand: 'hold', points: [0.97, 0.12, 0.1], back: [0, -0.9, 0.45], above: true }, left: { to: [470, 1150], z: -60, hand: 'rest', points: [0.4, -0.9, 0], back: [0, 0.3, 0.9] } } },
    him: { who: 'elias', man: true, lips: [1056, 790], tilt: -14, size: 1.2, round: -76, lean: 8, bow: 4, kisses: false, collar: 'roll', arms: { left: { to: [930, 905], z: 230, hand: 'pinch', points: [-0.9, -0.45, 0.1], back: [-0.1, 0.7, 0.7], hint: [1, -0.8, 0.3], above: true }, right: { to: [1000, 1320], z: -160, hand: 'none' } } },
  },
  // He's thirty, and has never been measured.
  'norrey/height': {
    // The pencil feels for the post behind his head.
    pencil: { neck: [110, 640], z: -300, round: 180, size: 1.8, arms: { left: { to: [470, 500], z: -200, hand: 'pinch', points: [0.9, 0.35, 0], back: [-0.2, 0, 1], hint: [-1, -0.4, 0] } } },
    him: { who: 'elias_coat', man: true, isDrawn: true, chin: [800, 830], size: 1.42, arms: { right: { to: [500, 1760], z: 60, hand: 'rest', points: [0, -1, 0] }, left: { to: [1100, 1760], z: 60, hand: 'rest', points: [0, -1, 0] } } },
    her: { neck: [1470, 700], z: 420, round: 180, size: 2.2, arms: { right: { to: [1010, 370], z: 330, hand: 'hug', points: [-1, 0.1, 0], back: [0.1, 0.7, 0.7], hint: [1, -0.4, 0], above: true } } },
  },
  // Quite by accident.
  'lamp/lamp': {
    him: { who: 'rowan', man: true, lips: [630, 462], tilt: 14, size: 1, round: 160, lean: 2, bow: 8, kisses: false, collar: 'shirt', legs: { left: { thigh: [20, 44], shin: [20, -40], foot: [20, 0] }, right: { thigh: [20, 46], shin: [20, -42], foot: [20, 0] } }, arms: { right: { to: [760, 1090], z: 190, hand: 'rest', points: [0.3, -0.8, 0.4], back: [0, 0.7, 0.75], hint: [0.6, 0, 0.6], above: true }, left: { to: [330, 1082], z: -260, hand: 'none' } } },
    her: { lips: [990, 520], tilt: 20, size: 0.94, round: -160, lean: 2, bow: 8, kisses: false, legs: { left: { thigh: [-20, 44], shin: [-20, -40], foot: [-20, 0] }, right: { thigh: [-20, 46], shin: [-20, -42], foot: [-20, 0] } }, arms: { left: { to: [880, 1096], z: 190, hand: 'rest', points: [-0.3, -0.8, 0.4], back: [0, 0.7, 0.75], hint: [-0.6, 0, 0.6], above: true }, right: { to: [1290, 1092], z: -240, hand: 'none' } } },
  },
  // He leads her out from under the tree.
  'lead/lead': {
    him: { who: 'rowan', man: true, neck: [2190, 230], z: -60, round: -80, size: 3.3, arms: { right: { to: [1120, 850], z: 150, hand: 'shake', points: [-0.92, -0.36, 0.05], back: [0, 0.1, -1], hint: [0.3, -1, 0] } } },
    her: { neck: [-520, 500], round: 80, size: 3.2, arms: { right: { to: [580, 870], z: 300, hand: 'hold', points: [0.95, -0.1, -0.05], back: [0, 0.2, 1], hint: [-0.3, -1, 0], above: true } } },
  },
  // His half is bigger. He looks at that, and changes them round.
  'bread/bread': {
    him: { who: 'rowan', man: true, lips: [590, 640], tilt: 14, size: 1.36, round: 74, lean: 4, bow: 6, kisses: false, collar: 'shirt', arms: { right: { to: [670, 1060], z: 230, hand: 'hold', points: [0.95, 0.1, 0], back: [0, -0.7, 0.7] } } },
    her: { lips: [1040, 680], tilt: 14, size: 1.28, round: -74, lean: 4, bow: 4, kisses: false, arms: { left: { to: [1110, 1070], z: 230, hand: 'hold', points: [-0.95, 0.15, 0], back: [0, -0.5, 0.85] } } },
  },
  // There's nothing in the glass but water.
  'linden/berth': {
    her: { lips: [602, 584], tilt: 18, size: 1.36, z: -90, round: 78, lean: 10, bow: 8, kisses: false, arms: { right: { to: [622, 984], z: 430, hand: 'hug', points: [0.86, -0.45, -0.1], back: [-0.1, 0.25, 0.95] }, left: { to: [636, 1330], z: -200, hand: 'none' } } },
    hana: { who: 'hana', lips: [966, 770], tilt: 18, size: 1.36, z: 40, round: 80, lean: 8, bow: 10, kisses: false, collar: 'shirt', arms: { right: { to: [1021, 1180], z: 230, hand: 'hold', points: [0.95, 0.2, 0.1], back: [0, -0.1, 1], above: true }, left: { to: [1026, 1190], z: -40, hand: 'none' } } },
  },
  // It took till four, and he didn't lose the thread once.
  'linden/soup': {
    emil: { who: 'emil', man: true, lips: [610, 620], tilt: 2, size: 1.08, round: 68, lean: 4, bow: 8, kisses: false, collar: 'lapel', legs: 'sits', arms: { right: { to: [740, 880], z: 240, hand: 'offer', points: [0.6, 0.8, 0.1], back: [-0.6, 0.2, 0.7], above: true }, left: { to: [780, 1020], z: -60, hand: 'rest', points: [1, -0.1, 0.1], back: [0, 1, 0.3], above: true } } },
    hana: { who: 'hana', lips: [1040, 690], tilt: 4, size: 1.0, round: -68, lean: 14, bow: 10, kisses: false, collar: 'lapel', legs: 'sits', arms: { left: { to: [1100, 860], z: 130, hand: 'cheek', points: [-0.1, 1, 0], back: [0.2, 0, 1], hint: [-0.4, -1, 0.3], above: true }, right: { to: [950, 1010], z: -60, hand: 'hug', points: [-1, 0, 0.2], back: [0, 1, 0.3], above: true } } },
  },
  // The match burns down to his fingers.
  'match/match': {
    him: { who: 'ansel', man: true, lips: [640, 700], tilt: 16, size: 1.46, round: 78, lean: 4, bow: 8, kisses: false, collar: 'lapel', arms: { left: { to: [800, 1010], z: -20, hand: 'pinch', points: [0.1, 1, 0.1], back: [0.5, 0, -0.8], hint: [0, -1, 0] }, right: { to: [790, 1240], z: 260, hand: 'hold', points: [0.9, 0.3, 0], back: [0, -0.5, 0.8], above: true } } },
    her: { lips: [1010, 740], tilt: 14, size: 1.36, round: -76, lean: 2, bow: 6, kisses: false, arms: { left: { to: [1190, 1560], z: 200, hand: 'none' }, right: { to: [1060, 1560], z: -160, hand: 'none' } } },
  },
  // He holds it out.
  'carver/paper': {
    him: { who: 'vane', man: true, lips: [600, 560], tilt: 14, size: 1.2, round: 74, lean: 0, bow: 6, kisses: false, collar: 'scarf', hem: -310, arms: { right: { to: [736, 1040], z: 220, hand: 'hold', points: [0.9, 0.35, 0], back: [0, -0.5, 0.8], above: true }, left: { to: [480, 1330], z: -160, hand: 'rest', points: [0, -1, 0] } } },
    her: { lips: [1060, 640], tilt: -2, size: 1.12, round: -72, lean: -2, bow: 2, kisses: false, hem: -310, arms: { right: { to: [1060, 1150], z: 130, hand: 'fist', points: [-0.8, 0.1, 0.4], back: [0, 0.9, 0.4] }, left: { to: [1100, 1170], z: 250, hand: 'hug', points: [-0.95, 0.3, 0], back: [0.1, 0.6, 0.8], above: true } } },
  },
  // It stayed where it was.
  'tram/tram': {
    him: { who: 'vane', man: true, isDrawn: true, chin: [590, 590], tilt: -3, size: 1.16, arms: { right: { to: [420, 1560], z: 60, hand: 'none' }, left: { to: [830, 1560], z: -60, hand: 'none' } } },
    her: { gloved: true, isDrawn: true, chin: [1024, 852], tilt: -27, sway: -8, size: 1.16, arms: { right: { to: [860, 1700], z: 60, hand: 'none' }, left: { to: [1210, 1700], z: 60, hand: 'none' } } },
  },
  // She has never eaten in public.
  'sewing/buns': {
    sable: { who: 'sable', isDrawn: true, chin: [560, 620], tilt: 6, sway: 1, size: 1.3, arms: { left: { to: [680, 760], z: 400, hand: 'pinch', points: [-0.5, 1, 0], back: [0.7, 0, 0.7], hint: [0.6, -1, 0], above: true }, right: { to: [450, 1130], z: 300, hand: 'hug', points: [1, 0.1, 0.2], back: [0, 0.2, 1], hint: [-1, -0.6, 0] } } },
    her: { isDrawn: true, chin: [1090, 660], tilt: -10, sway: -2, size: 1.26, arms: { right: { to: [800, 1120], z: 380, hand: 'hug', points: [0.1, -0.9, 0.4], back: [-0.4, 0.3, 0.9], hint: [-1, -0.3, 0], above: true }, left: { to: [1270, 1120], z: 380, hand: 'hug', points: [-0.2, -0.9, 0.4], back: [0.4, 0.3, 0.9], hint: [1, -0.3, 0], above: true } } },
  },
  // He burns his tongue.
  'sewing/cake': {
    him: { who: 'rowan', man: true, sleeves: 0.8, lips: [680, 620], tilt: 12, size: 1.44, round: 76, lean: 8, bow: 8, kisses: false, collar: 'shirt', arms: { right: { to: [610, 1020], z: 260, hand: 'pinch', points: [0.9, 0.15, 0.1], back: [-0.1, 0.5, 0.9], hint: [-0.4, -1, 0.6], above: true }, left: { to: [600, 1130], z: -80, hand: 'none' } } },
    her: { lips: [994, 690], tilt: -4, size: 1.36, round: -76, lean: 8, bow: 4, kisses: false, arms: { left: { to: [1136, 880], z: 230, hand: 'pinch', points: [-0.75, 0.7, 0.1], back: [0.3, 0.3, 0.9], hint: [0.5, -1, 0.4], above: true }, right: { to: [1100, 1130], z: -80, hand: 'none' } } },
  },
  // As you'd look at very small print.
  'scar/scar': {
    sable: { who: 'sable', lips: [690, 700], tilt: 42, size: 1.4, round: 66, lean: 14, bow: 20, kisses: false, arms: { right: { to: [690, 1180], z: 330, hand: 'palm', points: [1, 0, 0.1], back: [0, -1, 0.3], above: true }, left: { to: [830, 960], z: 60, hand: 'hug', points: [0.9, -0.5, 0.2], back: [0.3, 1, 0.4], above: true } } },
    her: { neck: [1430, 1480], z: 200, round: 180, size: 1.9, arms: { right: { to: [1060, 1100], z: 380, hand: 'rest', points: [-1, 0.05, 0], back: [0, 0.6, 0.8], hint: [1, -0.5, 0], above: true } } },
  },
  // Both verses, and the line that goes after.
  'sing/sing': {
    her: { gloved: true, isDrawn: true, chin: [830, 690], tilt: 8, sway: -2, size: 1.5, arms: { right: { to: [650, 1000], z: 380, hand: 'fist', points: [1, 0.25, 0], back: [0, 0, 1], hint: [-1, -0.8, 0], above: true }, left: { to: [810, 1130], z: 380, hand: 'fist', points: [-1, 0.2, 0], back: [0, 0, 1], hint: [1, -0.8, 0], above: true } } },
  },
  // No more than his forehead against yours.
  'sail/sail': {
    him: { who: 'elias', man: true, lips: [720, 780], tilt: 20, size: 1.7, round: 80, lean: 6, bow: 8, kisses: false, collar: 'roll', arms: { right: { to: [770, 1130], z: 330, hand: 'over', points: [0.75, -0.6, 0.25], back: [0.2, 0.5, 0.85] }, left: { to: [1000, 1200], z: -160, on: 'her', hand: 'none' } } },
    her: { lips: [850, 810], tilt: 16, size: 1.62, round: -80, lean: 6, bow: 6, kisses: false, arms: { left: { to: [704, 1010], z: 230, hand: 'cheek', points: [-0.35, 1, -0.2], back: [0.2, 0, 1], above: true }, right: { to: [600, 1200], z: -160, on: 'him', hand: 'none' } } },
  },
  // It's big enough for two.
  'shore/shore': {
    him: { who: 'rowan', man: true, lips: [800, 640], tilt: 0, size: 1.1, round: 158, sway: 9, lean: 0, bow: 4, collar: 'shirt', legs: 'sits', arms: { right: { to: [760, 1300], z: 60, hand: 'none' }, left: { to: [360, 1300], z: -100, hand: 'none' } } },
    her: { lips: [800, 640], tilt: -20, size: 1.02, round: -158, sway: -10, lean: 0, bow: 2, legs: 'sits', arms: { left: { to: [880, 1300], z: 60, hand: 'none' }, right: { to: [1250, 1300], z: -100, hand: 'none' } } },
  },
  // It makes a noise like a thin window.
  'valley/bite': {
    her: { lips: [716, 960], tilt: -8, size: 1.7, round: 74, lean: 0, bow: 4, arms: { right: { to: [890, 1175], z: 300, hand: 'hold', points: [-0.25, 1, 0], back: [0.85, 0.1, 0.5], hint: [0.2, -1, 0.2], above: true }, left: { to: [560, 1760], z: -220, hand: 'none' } } },
  },
  // Four minutes are exactly as long as the slow one.
  'cello/cello': {
    theo: { who: 'theo', man: true, lips: [700, 620], tilt: 24, size: 1.55, round: 52, lean: 4, bow: 12, kisses: false, collar: 'shirt', legs: { left: { thigh: [-34, -12], shin: [-10, -80], foot: [-20, 0] }, right: { thigh: [34, -12], shin: [10, -80], foot: [20, 0] } }, arms: { right: { to: [740, 1095], z: 380, hand: 'pinch', points: [0.75, -0.6, 0], back: [0.2, 0.3, 0.9], hint: [-1, -0.4, 0.3], above: true, swings: true }, left: { to: [1080, 640], z: 60, hand: 'curl', points: [-0.95, 0.25, 0], back: [0.3, 0.3, 0.9], hint: [1, -0.1, -0.4] } } },
  },
  // She puts her neck over your arm.
  'goose/goose': {
    her: { lips: [760, 520], tilt: 32, size: 1.28, round: 66, lean: 4, bow: 10, kisses: false, legs: 'sits', arms: { right: { to: [880, 1000], z: 360, hand: 'over', points: [0.95, 0, 0], back: [0, 0.3, 1], above: true } } },
  },
  // As far as the elbow.
  'urn/urn': {
    her: { lips: [680, 570], tilt: -6, size: 1.55, round: 74, lean: 6, bow: 4, kisses: false, arms: { right: { to: [950, 1200], z: 160, hand: 'rest', points: [0, -1, 0], hint: [0.6, 1, 0] } } },
    guard: { who: 'idris', hair: 'ansel', man: true, lips: [1170, 590], tilt: 4, size: 1.3, z: -300, round: -80, lean: 0, bow: 0, kisses: false, collar: 'roll', arms: { left: { to: [1100, 1010], z: -60, hand: 'fist', points: [-0.8, 0.1, 0], back: [0, 0.2, 1] } } },
  },
  // As far as the second joint.
  'wall/wall': {
    her: { gloved: true, lips: [760, 660], tilt: 6, size: 1.85, round: 78, lean: 8, bow: 6, kisses: false, arms: { right: { to: [900, 860], z: 260, hand: 'point', points: [0.5, 0.7, -0.5], back: [-0.4, 0.5, 0.8], above: true } } },
  },
  // Glass leaves come down like hail.
  'hail/hail': {
    her: { lips: [700, 1000], tilt: 38, size: 1.4, round: 76, lean: 10, bow: 16, kisses: false, arms: { right: { to: [580, 955], z: 210, hand: 'cheek', points: [0, 1, -0.1], back: [0, 0, 1], hint: [0.2, -1, 0.5], above: true }, left: { to: [700, 850], z: -180, hand: 'cheek', points: [-0.3, 1, 0.1], back: [0, 0, -1] } } },
    him: { who: 'rowan', man: true, lips: [960, 470], tilt: 10, size: 1.5, round: -74, lean: 12, bow: 8, kisses: false, collar: 'shirt', arms: { left: { to: [690, 600], z: 230, hand: 'spread', points: [-0.95, -0.15, 0], back: [-0.1, 0.8, 0.6], hint: [0.2, -0.5, 1], above: true }, right: { to: [760, 1250], z: -200, on: 'her', hand: 'none' } } },
  },
  // You have it out before he's noticed.
  'splinter/splinter': {
    him: { who: 'rowan', man: true, lips: [660, 560], tilt: 16, size: 1.5, round: 74, lean: 4, bow: 8, kisses: false, collar: 'shirt', arms: { right: { to: [720, 1130], z: 280, hand: 'palm', points: [0.95, 0.1, 0], back: [0, -1, 0.3], above: true } } },
    her: { lips: [910, 690], tilt: 30, size: 1.42, round: -74, lean: 6, bow: 12, kisses: false, arms: { left: { to: [1000, 1040], z: 300, hand: 'pinch', points: [-0.9, -0.1, 0], back: [0, 0.8, 0.6], above: true }, right: { to: [980, 1150], z: 60, hand: 'hold', points: [-0.95, 0.1, 0], back: [0, -0.8, 0.3], hint: [1, -0.5, 0.8] } } },
  },
  // She listens to herself.
  'reel/reel': {
    her: { gloved: true, lips: [700, 600], tilt: 14, size: 1.5, round: 74, lean: 8, bow: 10, kisses: false, arms: { right: { to: [760, 1180], z: 300, hand: 'hug', points: [0.9, 0.1, 0], back: [0, 0.7, 0.7], above: true } } },
  },
  // It makes hardly any noise.
  'slap/slap': {
    him: { who: 'vane', man: true, lips: [1000, 570], tilt: -26, size: 1.45, round: -76, lean: -12, bow: -6, kisses: false, collar: 'scarf' },
    her: { lips: [610, 680], tilt: 0, size: 1.4, round: 74, lean: 8, bow: 2, kisses: false, arms: { right: { to: [990, 690], z: 280, hand: 'spread', points: [0.72, 0.68, 0], back: [-0.2, 0, 1], hint: [0, -0.4, 1], above: true, swings: true } } },
  },
  // He didn't do anything with it.
  'shake/shake': {
    him: { who: 'vane', man: true, neck: [2150, 330], z: -60, round: -80, size: 3.1, arms: { right: { to: [1130, 900], z: 150, hand: 'shake', points: [-0.97, -0.1, 0.02], back: [0, 0.15, -1], hint: [1, -0.2, 0.3] } } },
    her: { gloved: true, neck: [-520, 330], round: 80, size: 3.1, arms: { right: { to: [570, 890], z: 400, hand: 'rest', points: [0.96, -0.2, 0.08], back: [0, 0.15, 1], hint: [-1, -0.2, 0.3], above: true } } },
  },
  // Her hands are shaking.
  'hug/hug': {
    her: { lips: [880, 640], tilt: 26, size: 1.5, round: -78, lean: 6, bow: 10, kisses: false, arms: { left: { to: [680, 1110], z: 320, hand: 'hug', points: [-1, 0.15, -0.1], back: [-0.1, 0.3, 1], above: true }, right: { to: [700, 1080], z: -170, on: 'mira', hand: 'none' } } },
    mira: { who: 'mira', lips: [850, 870], tilt: 0, size: 1.38, round: 80, lean: 14, bow: 6, kisses: false, arms: { right: { to: [1020, 1090], z: 300, on: 'her', hand: 'hug', points: [1, 0.15, -0.2], above: true }, left: { to: [980, 1080], z: -170, on: 'her', hand: 'none' } } },
  },
  // Like people testing a rope.
  'trust/trust': {
    elias: { who: 'elias', man: true, lips: [590, 580], tilt: 16, size: 1.55, round: 74, lean: 2, bow: 6, kisses: false, collar: 'roll', arms: { right: { to: [670, 1080], z: 20, hand: 'over', points: [0.97, -0.05, 0], back: [0, 0.15, 1], hint: [-0.3, -1, 0.3], above: true } } },
    ansel: { who: 'ansel', man: true, lips: [1030, 610], tilt: 26, size: 1.5, round: -74, lean: 2, bow: 8, kisses: false, collar: 'lapel', arms: { right: { to: [925, 1075], z: -70, hand: 'shake', points: [-0.97, -0.05, 0], back: [0, 0.15, -1], hint: [1, -0.7, -0.4] }, left: { to: [1130, 1480], z: 210, hand: 'rest', points: [-0.1, -1, 0.1], hint: [0.6, 0, 0.2] } } },
  },
  // With her feet off both pedals.
  'downhill/downhill': {
    mira: { who: 'mira', lips: [880, 425], tilt: -14, size: 0.8, round: 74, lean: 22, bow: 12, kisses: false, legs: { left: { thigh: [-20, 2], shin: [-10, -16], foot: [-6, 40] }, right: { thigh: [20, -26], shin: [14, -40], foot: [8, 20] } }, arms: { right: { to: [1085, 775], z: 130, hand: 'fist', points: [0.9, -0.2, 0], back: [0, 0.8, 0.5], above: true }, left: { to: [1000, 700], z: -120, hand: 'fist', points: [0.9, -0.2, 0], back: [0, 0.8, 0.5] } } },
  },
  // He pulls off the cloth.
  'unveiled/unveiled': {
    him: { who: 'elias', man: true, lips: [560, 530], tilt: 18, size: 1.45, round: 74, lean: 4, bow: 8, kisses: false, collar: 'roll', arms: { right: { to: [790, 985], z: 300, hand: 'hold', points: [0.9, 0.3, 0.1], back: [0.1, 0.5, 0.85], above: true } } },
  },
};
