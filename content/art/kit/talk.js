/** What the arm on the left does while somebody talks: elbow, wrist and hand. */
const ways = {
  offers: [[166, 880], [306, 968], { name: 'offer', angle: -22 }],
  raises: [[132, 856], [140, 640], { name: 'palm', angle: 6 }],
  rubs: [[92, 716], [256, 574], { name: 'rest', angle: 22, flip: true }],
  holds: [[168, 872], [404, 940], { name: 'rest', angle: -16 }],
  threatens: [[150, 880], [290, 900], { name: 'fist', angle: -30 }],
};

/** The measures of an arm on the left of somebody who faces us, for arm.js; `seam` is where it grows out of the trunk. */
export function build(man, slim) {
  const fit = ([x, y]) => man ? [x, y] : [451 - (451 - x) * 0.9, y];
  return { fit, shoulder: fit([250, 668]), seam: [[304, 580], [310, 730]].map(fit), widths: man ? [134, 112, 72] : slim ? [98, 82, 56] : [116, 98, 64], size: man ? 158 : 138 };
}

/** The same with joints and hand, for one of these ways. */
export function talk(way, man, slim) {
  const { fit, shoulder, ...rest } = build(man, slim), [elbow, wrist, hand] = ways[way];
  return { ...rest, joints: [shoulder, fit(elbow), fit(wrist)], hand };
}
