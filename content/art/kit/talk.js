/**
 * What the arm on the left can do: elbow, wrist and hand. One that `isBehind` goes behind the back, one `inPocket` has its hand
 * there; `until` cuts off what would lie before the neck, and a hand that `isBeforeFace` is drawn again over the face.
 */
export const ways = {
  // At rest
  rests: [[152, 880], [252, 1004], { name: 'rest', angle: 10 }],
  hangs: [[204, 882], [222, 1052], { name: 'rest', angle: 2 }],
  belt: [[112, 878], [276, 1020], { name: 'belt', angle: 22 }],
  hip: [[84, 838], [252, 944], { name: 'belt', angle: 24 }],
  pocket: [[126, 886], [296, 1080], {}, { inPocket: true }],
  back: [[160, 882], [330, 1000], {}, { isBehind: true }],
  clasps: [[168, 884], [342, 1010], { name: 'over', angle: -14 }],
  folds: [[138, 832], [346, 766], { name: 'over', angle: 24 }],
  props: [[118, 858], [262, 934], { name: 'rest', angle: 16 }],
  reaches: [[146, 844], [404, 790], { name: 'over', angle: 12 }],
  tucks: [[144, 836], [420, 804], {}],
  crosses: [[144, 836], [440, 784], { name: 'over', angle: 0 }],
  lapel: [[118, 838], [290, 764], { name: 'fist', angle: -16 }],
  braces: [[112, 842], [286, 776], { name: 'curl', angle: -12 }],
  leans: [[150, 876], [370, 980], { name: 'over', angle: 4 }],
  joins: [[160, 890], [322, 1000], { name: 'rest', angle: -8 }],
  // With a feeling
  offers: [[150, 858], [288, 806], { name: 'offer', angle: -6 }],
  shows: [[204, 882], [176, 800], { name: 'splay', angle: -26 }],
  opens: [[196, 866], [148, 934], { name: 'splay', angle: 8 }],
  raises: [[132, 856], [140, 640], { name: 'splay', angle: 6 }],
  startles: [[132, 850], [180, 676], { name: 'curl', angle: 8 }],
  breast: [[116, 842], [296, 754], { name: 'breast', angle: 0 }],
  heart: [[120, 838], [284, 792], { name: 'breast', angle: 8 }],
  head: [[74, 726], [230, 512], { name: 'spread', angle: 4 }],
  rubs: [[78, 756], [246, 560], { name: 'rest', angle: 24 }, { until: 384 }],
  covers: [[124, 842], [356, 548], { name: 'over', angle: 4 }, { isBeforeFace: true }],
  holds: [[154, 850], [408, 810], { name: 'over', angle: 2 }],
  points: [[140, 868], [270, 782], { name: 'point', angle: -6 }],
  scolds: [[140, 868], [168, 690], { name: 'tell', angle: 4 }],
  clenches: [[184, 884], [180, 1036], { name: 'fist', angle: 0 }],
  wrings: [[142, 846], [352, 774], { name: 'grip', angle: 12 }],
};

/** The measures of an arm on the left of somebody who faces us. */
export function build(man, slim) {
  const fit = ([x, y]) => man ? [x, y] : [451 - (451 - x) * 0.9, y];
  return { fit, shoulder: fit([250, 668]), widths: man ? [134, 112, 72] : slim ? [98, 82, 56] : [116, 98, 64], size: man ? 158 : 138 };
}

/** The same with joints and hand, for one of these ways and limb.js; a `far` arm is the one on the right. */
export function talk(way, man, slim, far) {
  const { fit, shoulder, widths, size } = build(man, slim), [elbow, wrist, hand, more] = ways[way], at = ([x, y]) => far ? [902 - x, y] : [x, y];
  // Mirrored, a hand has its thumb on the other side, and turns the other way.
  const held = far ? { ...hand, angle: -(hand.angle ?? 0), flip: !hand.flip } : hand;
  return { ...more, way, man, widths, size: size * 1.14, far, joints: [shoulder, fit(elbow), fit(wrist)].map(at), hand: held };
}
