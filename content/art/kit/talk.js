/** What the arm on the left does while somebody talks: elbow, wrist and hand. */
const ways = {
  rests: [[160, 884], [262, 1014], { name: 'rest', angle: -14 }],
  joins: [[160, 890], [322, 1000], { name: 'rest', angle: -8 }],
  hangs: [[226, 880], [228, 1062], { name: 'rest' }],
  props: [[118, 858], [262, 934], { name: 'rest', angle: 16 }],
  offers: [[166, 880], [306, 968], { name: 'offer', angle: -22 }],
  raises: [[132, 856], [140, 640], { name: 'palm', angle: 6 }],
  startles: [[132, 856], [126, 652], { name: 'curl', angle: 8 }],
  rubs: [[92, 716], [256, 574], { name: 'rest', angle: 22, flip: true }],
  holds: [[168, 872], [404, 940], { name: 'rest', angle: -16 }],
  threatens: [[150, 880], [290, 900], { name: 'fist', angle: -30 }],
};

/** The measures of an arm on the left of somebody who faces us, for arm.js; `seam` is where it grows out of the trunk. */
export function build(man, slim) {
  const fit = ([x, y]) => man ? [x, y] : [451 - (451 - x) * 0.9, y];
  return { fit, shoulder: fit([250, 668]), seam: [[304, 580], [310, 730]].map(fit), widths: man ? [134, 112, 72] : slim ? [98, 82, 56] : [116, 98, 64], size: man ? 158 : 138 };
}

/** The same with joints and hand, for one of these ways; a `far` arm is the one on the right. */
export function talk(way, man, slim, far) {
  const { fit, shoulder, seam, ...rest } = build(man, slim), [elbow, wrist, hand] = ways[way], at = ([x, y]) => far ? [902 - x, y] : [x, y];
  // Mirrored, a hand has its thumb on the other side, and turns the other way.
  const held = far ? { ...hand, angle: -(hand.angle ?? 0), flip: !hand.flip } : hand;
  return { ...rest, far, seam: seam.map(at), joints: [shoulder, fit(elbow), fit(wrist)].map(at), hand: held };
}
