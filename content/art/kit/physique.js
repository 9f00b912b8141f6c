// Trunks are designed square, around x = 451, and then get a build: shoulders that slope from the neck, a chest, a waist.

const axis = 451, smooth = t => { t = Math.max(0, Math.min(1, t)); return t * t * (3 - 2 * t); };

/** How far the shoulders slope down, and by heights from the top how broad the trunk is compared with its design. */
const builds = {
  man: { slope: 34, breadth: [[600, 1], [740, 1], [950, 0.87], [1090, 0.9], [1240, 0.98]] },
  woman: { slope: 20, breadth: [[600, 1], [1240, 1]] },
};

/** Where a point of somebody's trunk, or of what they wear on it, really is. */
export const physique = man => {
  const { slope, breadth } = builds[man ? 'man' : 'woman'];
  return ([x, y]) => {
    const i = Math.max(1, Math.min(breadth.length - 1, breadth.findIndex(([height]) => height > y))), [[top, a], [bottom, b]] = [breadth[i - 1], breadth[i]];
    const broad = a + (b - a) * smooth((y - top) / (bottom - top)), down = slope * smooth((Math.abs(x - axis) - 80) / 160) * smooth((1000 - y) / 280);
    return [axis + (x - axis) * broad, y + down];
  };
};
