/**
 * What the arm on the left can do: elbow, wrist and hand. One that `isBehind` goes behind the back, one `inPocket` has its hand
 * there, and a hand that `isBeforeFace` is drawn again over the face.
 */
export const ways = {
  // At rest
  hangs: [[206, 910], [224, 1084], { name: 'hang', angle: 2 }],
  hip: [[84, 838], [236, 930], { name: 'hip', angle: 18 }],
  pocket: [[126, 886], [296, 1080], {}, { inPocket: true }],
  back: [[160, 882], [330, 1000], {}, { isBehind: true }],
  clasps: [[160, 880], [352, 850], { name: 'over', angle: 16 }],
  clasped: [[160, 880], [384, 842], { name: 'rest', angle: 52 }],
  tucks: [[144, 816], [420, 784], {}],
  crosses: [[144, 816], [440, 764], { name: 'over', angle: 0 }],
  lapel: [[118, 838], [302, 750], { name: 'fist', angle: -16 }],
  braces: [[112, 842], [264, 768], { name: 'curl', angle: -12 }],
  // With a feeling
  offers: [[186, 890], [174, 790], { name: 'give', angle: -62 }],
  shows: [[190, 872], [166, 758], { name: 'splay', angle: -22 }],
  startles: [[136, 850], [228, 712], { name: 'splay', angle: -40 }],
  breast: [[116, 842], [296, 748], { name: 'breast', angle: 0 }],
  covers: [[128, 816], [350, 536], { name: 'breast', angle: 4 }, { isBeforeFace: true }],
  collar: [[126, 856], [312, 684], { name: 'curl', angle: -16 }],
  points: [[200, 884], [230, 776], { name: 'point', angle: -90 }],
  scolds: [[134, 868], [136, 682], { name: 'tell', angle: 4 }],
  clenches: [[190, 910], [196, 1074], { name: 'clench', angle: 0 }],
  thinks: [[176, 868], [392, 664], { name: 'think', angle: -22 }],
  supports: [[150, 866], [470, 868], { name: 'over', angle: -6 }],
  joins: [[140, 850], [428, 728], { name: 'pray', angle: -60 }],
  hitches: [[146, 876], [178, 712], { name: 'back', angle: 22 }],
  rubs: [[120, 846], [326, 648], { name: 'neck', angle: -30 }],
  // With a thing
  plays: [[96, 786], [286, 718], { name: 'press', angle: 52 }],
  leans: [[160, 868], [366, 902], { name: 'fist', angle: 6 }],
  cuffed: [[138, 850], [372, 760], { name: 'fist', angle: 16 }],
  brims: [[120, 850], [252, 772], { name: 'brim', angle: 16 }],
};

/** One of these ways for limb.js; a `far` arm is the one on the right. */
export const talk = (way, man, far) => ({ ...ways[way][3], way, man, far });
