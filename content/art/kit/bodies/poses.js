// Who stands how in the pictures of people who hold each other: see README.md.

const turn = ([x, y], degrees) => { const a = degrees * Math.PI / 180; return [x * Math.cos(a) - y * Math.sin(a), x * Math.sin(a) + y * Math.cos(a)]; };

/** Where the neck's joint is if the lips are there; `tilt` lowers a face. */
export const neckOf = ({ lips, tilt = 0, size, round }) => {
  const [x, y] = turn([125, -58], tilt);
  return [lips[0] - x * size * Math.sign(round), lips[1] - y * size];
};

export const poses = {
  'church/kiss': {
    him: { who: 'ansel', man: true, lips: [804, 796], tilt: -13, size: 1.84, round: 82, lean: 8, bow: 8, collar: 'lapel', arms: { right: { to: [1130, 1230], z: 200, on: 'her' }, left: { to: [1100, 1020], z: -200, on: 'her' } } },
    her: { lips: [804, 796], tilt: -13, size: 1.75, round: -82, lean: 6, bow: 4, arms: { left: { to: [560, 1040], z: 220, on: 'him' }, right: { to: [520, 900], z: -200, on: 'him' } } },
  },
  'gangway/gangway': {
    her: { lips: [770, 640], tilt: -12, size: 1.15, round: 82, lean: 14, bow: 6, legs: 'tiptoe', arms: { right: { to: [980, 790], z: 160, on: 'him' }, left: { to: [1010, 720], z: -160, on: 'him' } } },
    him: { who: 'ansel', man: true, lips: [770, 640], tilt: -13, size: 1.22, round: -82, lean: 2, bow: 10, collar: 'lapel', legs: 'stands', arms: { left: { to: [560, 960], z: 200, on: 'her' }, right: { to: [540, 860], z: -200, on: 'her' } } },
  },
};
