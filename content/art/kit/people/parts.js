import { cloth, mirror } from '../cloth.js';
import { arm, flesh, joints } from '../limb.js';
import { talk } from '../talk.js';

const axis = 451;

/** Neck and the top of the chest; the clothes cover the rest. */
export function neck(p, { skin: s, man }) {
  const w = man ? 66 : 53;
  const outline = [[axis - w, 430, 'c'], [axis - w, 505], [axis - w - 8, 545], [axis - 100, 580], [axis - 150, 600], [axis - 120, 720], [axis + 120, 720], [axis + 150, 600], [axis + 100, 580], [axis + w + 8, 545], [axis + w, 505], [axis + w, 430, 'c']];
  p.fill(outline, p.radial(425, 620, 112, [0, s.light], [1, s.base]));
  p.inside(outline, () => {
    p.fill([[axis - w - 20, 420], [axis - w - 4, 496], [axis - 20, 522], [axis + w - 24, 566], [axis + w + 20, 584], [axis + w + 60, 420]], s.deep, { opacity: 0.6, blur: 1 });
    for (const side of [-1, 1])
      p.brush([[axis + side * 12, 594], [axis + side * 54, 586], [axis + side * 120, 592], [axis + side * 160, 590]], s.shade, 7, undefined, { opacity: 0.8, blur: 1 });
    p.brush([[axis - w + 10, 505], [axis - w / 2 + 6, 552], [axis - 10, 588]], s.shade, 7, undefined, { opacity: 0.6, blur: 1.5 });
  });
}

/** The trunk, cut at the waist, under the given neckline (left to right). */
export function trunk(man, neckline) {
  const right = man ? [[566, 572], [622, 584], [672, 606], [654, 730], [644, 880], [636, 1040], [638, 1220, 'c']]
    : [[556, 572], [604, 584], [640, 608], [622, 720], [604, 820], [584, 930], [604, 1060], [636, 1220, 'c']];
  return [...neckline, ...right, ...mirror(right, axis).reverse()];
}

/** The outline within which an arm is seen that goes behind the back. */
const besideTrunk = man => [[0, 400, 'c'], [560, 400, 'c'], [560, 700, 'c'], [330, 720], ...man ? [[262, 800], [272, 1000]] : [[296, 780], [324, 920], [306, 1060]], [262, 1230, 'c'], [0, 1230, 'c']];

/** The opening of a pocket, which covers the end of the sleeve. */
function pocketOpening(p, tone, side) {
  const edge = side([[330, 1016], [300, 1066], [250, 1106]]);
  p.fill(side([[330, 1016, 'c'], [300, 1066], [250, 1106, 'c'], [262, 1230, 'c'], [380, 1230, 'c'], [372, 1080]]), tone.base);
  p.stroke(edge.map(([x, y]) => [x, y - 4]), tone.dark, 10, { opacity: 0.8 });
  p.stroke(edge.map(([x, y]) => [x, y + 5]), tone.light, 9);
}

/**
 * Both arms as a stance of stances.js has them, over all that is worn; a `thing` in the hands is drawn under them. What covers the
 * shoulders comes after the arms, and then the forearms once more, with `isLower`.
 */
export function arms(p, person, tone, pose, { isLower, bare, cuff, rings, shirt, pocket = tone } = {}) {
  if (p.armless) return;
  const [near, far, , , thing] = pose;
  if (thing) p.bent(undefined, () => thing(p));
  for (const way of [talk(far, person.man, true), talk(near, person.man)]) {
    const { isBehind, inPocket } = way;
    if (isLower && (isBehind || inPocket)) continue;
    const side = points => way.far ? mirror(points, axis) : points;
    const draw = () => arm(p, person.skin, tone, way, { bare: bare ? 0.8 : 2, cuff, isLower, ...!isBehind && !inPocket && { rings, shirt } });
    // The shadow on what the arm lies before.
    if (!isBehind && !isLower) p.inside(person.man ? [[280, 640, 'c'], [622, 640, 'c'], [640, 1220, 'c'], [262, 1220, 'c']] : [[300, 640, 'c'], [602, 640, 'c'], [582, 930, 'c'], [320, 930, 'c']], () => p.bent(undefined, () => p.brush(joints(way).slice(1).map(([x, y]) => [x + 8, y + 22]), '#1F1638', 76, () => 1, { opacity: 0.25, blur: 7 })));
    if (isBehind) p.inside(side(besideTrunk(person.man)), draw);
    else draw();
    if (inPocket) pocketOpening(p, pocket, side);
  }
}

/** The hands that a stance has before the face, as far as they are. */
export function handsBeforeFace(p, { skin, man }, [near, far]) {
  for (const way of [talk(far, man, true), talk(near, man)]) if (way.isBeforeFace) flesh(p, skin, way);
}

/** A tea towel over the shoulder on the left. */
export function towel(p, tone, stripe) {
  const fall = [[306, 578, 'c'], [344, 570], [376, 582, 'c'], [384, 680], [378, 808, 'c'], [340, 816], [306, 806, 'c'], [312, 690]];
  p.fill(fall.map(([x, y, k]) => [x + 6, y + 10, k]), '#1F1638', { opacity: 0.25, blur: 4 });
  cloth(p, tone, fall, { rim: false, width: 8, folds: [[[332, 600], [338, 690], [330, 800]], [[358, 596], [362, 680], [356, 790]]] });
  for (const y of [756, 774]) p.stroke([[309, y], [342, y + 7], [380, y + 1]], stripe, 7, { strokeLinecap: 'butt' });
}

/** A shirt's or coat's collar leaf and its mirror image, with a shadow under them. */
export function collar(p, tone, leaf) {
  for (const side of [mirror(leaf, axis), leaf]) {
    p.fill(side.map(([x, y, k]) => [x, y + 10, k]), tone.dark, { opacity: 0.7 });
    cloth(p, tone, side, { fill: side === leaf ? undefined : tone.base });
  }
}

export { axis };
