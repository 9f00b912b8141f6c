import { arm, flesh, sleeve } from '../arm.js';
import { cloth, mirror } from '../cloth.js';
import { build, talk } from '../talk.js';

const axis = 451;

/** Neck and the top of the chest; the clothes cover the rest. */
export function neck(p, { skin: s, man }) {
  const w = man ? 66 : 53;
  const outline = [[axis - w, 430, 'c'], [axis - w, 505], [axis - w - 8, 545], [axis - 100, 580], [axis - 150, 600], [axis - 150, 760], [axis + 150, 760], [axis + 150, 600], [axis + 100, 580], [axis + w + 8, 545], [axis + w, 505], [axis + w, 430, 'c']];
  p.fill(outline, p.linear(300, 560, 600, 700, [0, s.light], [0.5, s.base], [1, s.base]));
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

/** Arms with the hands in the pockets of a coat or an apron. `bare` shows the forearms below short or rolled sleeves. */
export function pocketed(p, { skin, man }, tone, { bare, pocket = tone, cuff = tone, sides = [true, false] } = {}) {
  const fit = points => man ? points : points.map(([x, y, k]) => [axis - (axis - x) * 0.9, y, k]);
  const sleeve = [[300, 580, 'c'], [238, 593], [190, 640], [166, 750], [146, 880], [141, 950], [168, 1030], [240, 1104], [314, 1170, 'c'], [350, 1098, 'c'], [298, 1042], [258, 968], [268, 900], [290, 830], [302, 760, 'c'], [312, 660]];
  const short = [...sleeve.slice(0, 4), [150, 866, 'c'], [206, 890], [272, 876, 'c'], ...sleeve.slice(13)];
  const forearm = [[152, 850, 'c'], [147, 950], [174, 1026], [244, 1100], [314, 1166, 'c'], [346, 1110, 'c'], [294, 1046], [256, 968], [266, 860, 'c']];
  for (const far of sides) {
    const side = points => far ? mirror(fit(points), axis) : fit(points);
    const shaded = colours => far ? p.linear(600, 0, 740, 0, [0, colours.dark], [0.6, colours.base]) : undefined;
    if (bare) {
      const flesh = { base: skin.base, dark: skin.shade, light: skin.light };
      cloth(p, flesh, side(forearm), { from: [150, 880], to: [300, 1100], fill: shaded(flesh), shades: far ? [] : [[[150, 996], [220, 1066], [330, 1150], [300, 1220], [120, 1100]]] });
      p.fill(side([[150, 862], [206, 924], [270, 872]]), skin.deep, { opacity: 0.5, blur: 3 });
    }
    // No chink of background between the arm and the trunk.
    if (!bare) p.fill(side([[286, 820], [302, 790, 'c'], [281, 890], [268, 950], [280, 1010, 'c'], [256, 985], [254, 900]]), tone.dark);
    cloth(p, tone, side(bare ? short : sleeve), {
      from: [160, 560], to: [330, 800], fill: shaded(tone), shades: far || bare ? [] : [[[150, 1010], [240, 1078], [330, 1150], [300, 1220], [120, 1120]]],
      folds: [[[300, 720], [252, 752], [204, 752]], [[290, 820], [246, 850], [180, 846]], ...(bare ? [] : [[[262, 930], [216, 946], [152, 920]], [[262, 962], [214, 992], [158, 984]], [[310, 1064], [276, 1096], [262, 1110]]])].map(side),
    });
    if (bare) cloth(p, cuff, side([[146, 846, 'c'], [206, 868], [274, 852, 'c'], [270, 890, 'c'], [206, 908], [144, 884, 'c']]), { fill: far ? cuff.base : undefined });
    const welt = side([[352, 1084, 'c'], [372, 1094, 'c'], [326, 1188, 'c'], [304, 1178, 'c']]);
    p.fill(side([[356, 1100], [420, 1130], [414, 1230], [330, 1230], [320, 1186]]), pocket.light, { opacity: 0.25, blur: 5 });
    p.fill(welt.map(([x, y, k]) => [x + (far ? -5 : 5), y + 6, k]), pocket.dark, { opacity: 0.8 });
    p.fill(welt, far ? pocket.base : pocket.light);
  }
}

/** Folded arms with the hands tucked away. `bare` shows the forearms below rolled sleeves. */
export function folded(p, { skin }, tone, bare) {
  const under = [[176, 880], [164, 950], [190, 1000], [256, 1014], [400, 984], [560, 944], [640, 930], [640, 850], [560, 856], [400, 878], [290, 890]];
  const over = [[726, 880], [738, 950], [712, 996], [646, 1004], [500, 960], [350, 912], [262, 894], [258, 810], [350, 822], [500, 862], [612, 886]];
  const flesh = { base: skin.base, dark: skin.shade, light: skin.light }, arm = bare ? flesh : tone;
  const creases = [[[250, 900], [230, 950], [250, 1000]], [[290, 900], [276, 950], [296, 996]]];
  const trunk = [[262, 780, 'c'], [640, 780, 'c'], [638, 1100, 'c'], [266, 1100, 'c']];
  p.inside(trunk, () => p.fill(under.map(([x, y]) => [x, y + 22]), '#1F1638', { opacity: 0.3 }));
  cloth(p, arm, under, { from: [170, 880], to: [500, 960], shades: [[[160, 990], [300, 990], [460, 940], [660, 910], [660, 1040], [160, 1040]]], folds: bare ? [] : creases });
  p.inside(under, () => p.fill(over.map(([x, y]) => [x, y + 22]), arm.dark, { opacity: 0.9 }));
  p.inside(trunk, () => p.fill(over.map(([x, y]) => [x, y + 16]), '#1F1638', { opacity: 0.2 }));
  cloth(p, arm, over, { from: [240, 800], to: [560, 900], shades: [[[240, 886], [350, 892], [500, 936], [640, 976], [760, 960], [740, 1040], [240, 940]]], folds: bare ? [] : creases.map(c => mirror(c, axis)) });
  const upper = [[300, 580, 'c'], [238, 593], [190, 640], [168, 750], [156, 850], [160, 916, 'c'], [232, 936], [304, 900, 'c'], [312, 830], [302, 760, 'c'], [312, 660]];
  for (const far of [true, false]) {
    const side = points => far ? mirror(points, axis) : points;
    cloth(p, tone, side(upper), { from: [160, 560], to: [330, 800], fill: far ? p.linear(570, 0, 740, 0, [0, tone.dark], [0.5, tone.base], [1, tone.base]) : undefined,
      folds: [[[306, 720], [256, 752], [206, 752]], [[304, 830], [250, 860], [190, 850]], [[304, 790], [266, 800], [236, 796]]].map(side) });
    if (!bare) continue;
    cloth(p, { base: tone.light, dark: tone.base, light: tone.light }, side([[152, 884, 'c'], [230, 906], [312, 874, 'c'], [312, 914, 'c'], [232, 950], [154, 928, 'c']]), {});
  }
}

function talking(p, person, tone, pose, { bare, cuff, stripes, ...rest } = {}) {
  const { joints, ...measures } = talk(pose, person.man);
  pocketed(p, person, tone, { bare, cuff, ...rest, sides: [true] });
  p.inside([[280, 560, 'c'], [640, 560, 'c'], [640, 1220, 'c'], [262, 1220, 'c']], () => p.brush(joints.slice(1).map(([x, y]) => [x + 6, y + 24]), '#1F1638', 76, () => 1, { opacity: 0.22, blur: 7 }));
  arm(p, person.skin, tone, joints, { ...measures, bare: bare ? 0.8 : 2, cuff, stripes });
}

/** Both hands meet in front. `thing(p, hands)` draws what they hold or play; `hands(name, angle)` draws them where they lie on it. */
function busy(p, { skin }, tone, thing) {
  const { shoulder, seam, widths } = build(true), joints = [shoulder, [160, 900], [300, 992]];
  const both = draw => { for (const far of [true, false]) p.group({ transform: far ? `translate(${2 * axis} 0) scale(-1 1)` : undefined }, () => draw(far)); };
  thing(p, (name, angle) => both(far => flesh(p, skin, joints, { hand: { name, angle }, far, size: 150 })));
  both(far => sleeve(p, tone, joints, { widths, far, seam }));
}

/** What arms do with a feeling, by the names of the layers that show it. */
export const gestures = person => ({
  body_happy: 'offers', body_surprised: 'raises', body_sad: 'holds', body_shy: 'rubs', body_angry: person.angry ?? 'folded',
});

/** How somebody holds their arms, or what they have in their hands. */
export function arms(p, person, tone, pose = 'rests', options = {}) {
  if (p.armless) return;
  if (pose === 'folded') folded(p, person, tone, options.bare);
  else if (pose === 'pocketed') pocketed(p, person, tone, options);
  else if (typeof pose === 'function') busy(p, person, tone, pose);
  else talking(p, person, tone, pose, options);
}

/** A shirt's or coat's collar leaf and its mirror image, with a shadow under them. */
export function collar(p, tone, leaf) {
  for (const side of [mirror(leaf, axis), leaf]) {
    p.fill(side.map(([x, y, k]) => [x, y + 10, k]), tone.dark, { opacity: 0.7 });
    cloth(p, tone, side, { fill: side === leaf ? undefined : tone.base });
  }
}

export { axis };
