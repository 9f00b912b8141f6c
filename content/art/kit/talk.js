/** What the arm on the left does while somebody talks: elbow, wrist and hand. */
const ways = {
  offers: [[166, 880], [306, 968], { name: 'offer', angle: -22 }],
  raises: [[132, 856], [140, 640], { name: 'palm', angle: 6 }],
  rubs: [[92, 716], [256, 574], { name: 'rest', angle: 22, flip: true }],
  holds: [[168, 872], [404, 940], { name: 'rest', angle: -16 }],
  threatens: [[150, 880], [290, 900], { name: 'fist', angle: -30 }],
};

/** The joints, hand and measures of that arm, for arm.js. */
export function talk(way, man) {
  const fit = ([x, y]) => man ? [x, y] : [451 - (451 - x) * 0.9, y], [elbow, wrist, hand] = ways[way];
  return { joints: [[250, 668], elbow, wrist].map(fit), hand, widths: man ? [134, 112, 72] : [116, 98, 64], size: man ? 158 : 138 };
}
