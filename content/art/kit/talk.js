/**
 * What the arm on the left can do: elbow, wrist and hand. One that `isBehind` goes behind the back, one `inPocket` has its hand
 * there, and a hand that `isBeforeFace` is drawn again over the face.
 */
export const ways = {
  // At rest
  hangs: [[200, 880], [212, 1046], { name: 'hang', angle: 2 }],
  hip: [[84, 838], [250, 930], { name: 'hip', angle: -8 }],
  pocket: [[126, 886], [296, 1080], {}, { inPocket: true }],
  back: [[160, 882], [330, 1000], {}, { isBehind: true }],
  clasps: [[160, 868], [366, 916], { name: 'over', angle: -4 }],
  clasped: [[160, 868], [384, 926], { name: 'fist', angle: -4 }],
  folds: [[138, 832], [362, 748], { name: 'over', angle: 22 }],
  folded: [[138, 832], [376, 760], { name: 'fist', angle: 16 }],
  tucks: [[144, 816], [420, 784], {}],
  crosses: [[144, 816], [440, 764], { name: 'over', angle: 0 }],
  lapel: [[118, 838], [290, 754], { name: 'fist', angle: -16 }],
  braces: [[112, 842], [286, 766], { name: 'curl', angle: -12 }],
  // With a feeling
  offers: [[150, 850], [282, 786], { name: 'offer', angle: 4 }],
  shows: [[190, 872], [128, 768], { name: 'splay', angle: -16 }],
  raises: [[132, 856], [140, 640], { name: 'splay', angle: 6 }],
  startles: [[136, 850], [176, 688], { name: 'splay', angle: 4 }],
  breast: [[116, 842], [296, 748], { name: 'breast', angle: 0 }],
  covers: [[128, 816], [350, 536], { name: 'breast', angle: 4 }, { isBeforeFace: true }],
  collar: [[126, 856], [312, 684], { name: 'curl', angle: -16 }],
  points: [[196, 880], [146, 776], { name: 'point', angle: -34 }],
  scolds: [[134, 868], [136, 682], { name: 'tell', angle: 4 }],
  clenches: [[184, 884], [180, 1056], { name: 'fist', angle: 0 }],
  // With a thing in both hands
  plays: [[96, 786], [286, 718], { name: 'press', angle: 52 }],
  brims: [[120, 850], [252, 772], { name: 'brim', angle: 16 }],
};

/** Where a place of the ways is on a man or on a woman, whose shoulders are narrower. */
export const onBody = man => ([x, y]) => man ? [x, y] : [451 - (451 - x) * 0.9, y];

/** One of these ways for limb.js, with shoulder, elbow and wrist as its joints; a `far` arm is the one on the right. */
export function talk(way, man, far) {
  const [elbow, wrist, , more] = ways[way];
  return { ...more, way, man, far, joints: [[250, 668], elbow, wrist].map(onBody(man)).map(([x, y]) => far ? [902 - x, y] : [x, y]) };
}
