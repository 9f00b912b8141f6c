// Turns of the first evening's talks: see ../../studio/scenes/firstnight.py.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { talk } from '../talk.js';

/** The lighthouse at night, as one sees it from its step: it goes up and up. */
function tower(p) {
  const random = dice(11), foot = 1650, top = 300, half = y => 130 + 560 * (y - top) / (foot - top), bow = y => 26 + 150 * ((y - top) / (foot - top));
  const ring = (from, to, fill) => p.path(`M${810 - half(from)} ${from + bow(from)}Q810 ${from - bow(from)} ${810 + half(from)} ${from + bow(from)}L${810 + half(to)} ${to + bow(to)}Q810 ${to - bow(to)} ${810 - half(to)} ${to + bow(to)}Z`, fill);
  const round = (light, middle, dark) => p.linear(200, 0, 1420, 0, [0, light], [0.45, middle], [1, dark]);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1700, [0, '#120F3A'], [0.6, '#2A2768'], [1, '#4A3E80']));
  for (let i = 0; i < 90; i++) { const r = 1.2 + random() * 2.6; p.ellipse(random() * 1620, random() * 1300, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.7).toFixed(2) }); }
  p.group({ 'data-light': 'breathes' }, () => {
    for (const [x, y] of [[-900, -160], [2500, 60]]) p.fill([[810, 242, 'c'], [x, y + 150, 'c'], [x, y + 570, 'c'], [810, 274, 'c']], p.linear(810, 0, x, 0, [0, '#FFF0C0', 0.85], [0.55, '#FFE2A0', 0.3], [1, '#FFE2A0', 0]), { blur: 10 });
  });
  ring(top, 1920, round('#A49CC8', '#766CA4', '#2E2860'));
  for (const [from, to] of [[400, 570], [810, 1160]]) ring(from, to, round('#A84A62', '#803654', '#38204C'));
  // The gallery from below, and the light over it.
  p.path('M640 322Q810 246 980 322L960 270Q810 210 660 270Z', '#2A2450');
  p.path('M716 246H904L880 184H740Z', p.linear(0, 184, 0, 246, [0, '#FFF6D8'], [1, '#FFDC90']));
  p.path('M722 186Q810 114 898 186Z', '#7A3450');
  p.glow(810, 230, 420, 330, '#FFE9AE', 0.8);
}

/** A drop that gathers, and falls. */
const drips = (p, places) => places.forEach(([x, y], i) => p.moves('drip', [x, y], 2.4 + i % 3 * 0.7, () => {
  p.ellipse(x, y + 12, 6, 11, '#CFE0FF', { opacity: 0.9 });
  p.ellipse(x - 2, y + 8, 2, 4, '#FFFFFF');
}));

/** Her coat, over the back of a chair. It's surprising how long a sleeve can take. */
function wetCoat(s) {
  const { p } = s, wood = { base: '#8A5240', dark: '#3A1E2C', light: '#D8966A' }, wool = { base: '#1F6E70', dark: '#0A2E40', light: '#4FA79C', weave: 'twill' }, brass = '#E3B062';
  const sleeve = (m, long) => cloth(p, wool, [[810 + m * 236, 470], [810 + m * 318, 520], [810 + m * 372, 700], [810 + m * 384, long, 'c'], [810 + m * 282, long + 12, 'c'], [810 + m * 262, 760], [810 + m * 214, 600]],
    { folds: [[[810 + m * 300, 560], [810 + m * 336, 760], [810 + m * 322, long - 160]], [[810 + m * 270, 700], [810 + m * 310, 752], [810 + m * 366, 760]], [[810 + m * 372, long - 104], [810 + m * 330, long - 92], [810 + m * 276, long - 96]]], from: [810 + m * 300 - 70, 480], to: [810 + m * 300 + 80, long], rim: false });
  s.place('cottage/cold.svg', { zoom: 1.7, at: [1000, 900], blur: 6, dark: 0.15 });
  p.lit([0.92, 0.88, 1], () => {
    p.ellipse(810, 1500, 520, 74, '#0A0618', { opacity: 0.5, blur: 16 });
    for (const x of [566, 1030]) cloth(p, wood, [[x, 420, 'c'], [x + 24, 396], [x + 48, 420, 'c'], [x + 44, 1900, 'c'], [x + 6, 1900, 'c']], { from: [x, 400], to: [x + 56, 420], rim: false });
    for (const y of [1480, 1640]) cloth(p, wood, [[590, y, 'c'], [1050, y, 'c'], [1050, y + 38, 'c'], [590, y + 38, 'c']], { from: [590, y], to: [600, y + 50], rim: false });
    sleeve(-1, 1170);
    sleeve(1, 1230);
    // Its back lies over the rail, so that one sees its collar and its fronts.
    cloth(p, wool, [[548, 486], [640, 432], [810, 410], [980, 432], [1072, 486], [1080, 800], [1136, 1330], [980, 1376], [810, 1362], [640, 1380], [484, 1336], [540, 800]], {
      folds: [[[610, 560], [600, 800], [560, 1150]], [[1010, 560], [1026, 820], [1060, 1150]], [[700, 880], [690, 1040], [650, 1210]], [[920, 880], [940, 1040], [966, 1210]]],
      shades: [[[480, 1190], [810, 1240], [1140, 1190], [1150, 1400], [470, 1400]]], from: [540, 420], to: [1110, 1100], soft: 16 });
    p.fill([[716, 424], [810, 470], [904, 424], [860, 640], [812, 800, 'c'], [762, 640]], '#0A2438');
    for (const m of [-1, 1]) cloth(p, { ...wool, base: '#2A8280' }, [[810 + m * 88, 408], [810 + m * 190, 452], [810 + m * 206, 600, 'c'], [810 + m * 150, 620, 'c'], [810 + m * 4, 812, 'c'], [810 + m * 52, 600]], { from: [810 + m * 100 - 90, 420], to: [810 + m * 100 + 110, 780], rim: false });
    p.brush([[548, 850], [810, 872], [1072, 850]], '#3A1E2C', 58, () => 1);
    p.brush([[548, 846], [810, 866], [1072, 846]], '#9A5C38', 46, () => 1);
    p.path('M770 828H850V904H770Z', 'none', { stroke: brass, strokeWidth: 11, strokeLinejoin: 'round' });
    for (const m of [-1, 1]) for (const y of [970, 1080, 1190]) p.ellipse(810 + m * 72, y, 17, 17, '#3A1E2C', { opacity: 0.5 }), p.ellipse(810 + m * 72 - 2, y - 3, 15, 15, brass), p.ellipse(810 + m * 72 - 6, y - 8, 5, 4, '#FFF0C8');
    // The wet has gone down into the hem, and shines.
    for (const [a, b] of [[[560, 700], [548, 980]], [[880, 660], [930, 860]], [[690, 980], [664, 1180]], [[1040, 900], [1070, 1140]]]) p.brush([a, [(a[0] + b[0]) / 2 + 8, (a[1] + b[1]) / 2], b], '#BFEFE8', 9, undefined, { opacity: 0.35 });
  });
  drips(p, [[472, 1184], [1144, 1244], [1176, 1242], [440, 1182]]);
  s.sink();
}

export const firstnight = {
  // Do I look like the tax office?
  'ferry/tax': talk('ferry/tax', 'ferry/dark.svg', { zoom: 1.2, at: [700, 760], blur: 3 }),
  // Wet to the bone.
  'cottage/drenched': talk('cottage/drenched', 'cottage/cold.svg', { zoom: 1.5, at: [900, 780] }, { things: p => drips(p, [[336, 1330], [402, 1160], [1296, 1290], [1200, 1130]]) }),
  'cottage/hung': { draw: wetCoat },
  // It's warm.
  'cottage/warm': talk('cottage/warm', 'cottage/cold.svg', { zoom: 2, at: [415, 860] }),
  // Forty metres above her head it sweeps out to sea.
  'lighthouse/above': { draw(s) {
    s.ground(() => tower(s.p));
    s.painted('lighthouse/above');
    s.sink('#101A3C', 0.8);
  } },
  // You have to remember where the join is.
  'boathouse/sawn': talk('boathouse/sawn', 'boathouse/inside.svg', { zoom: 1.9, at: [820, 640], blur: 6 }),
  // You just don't let it stop.
  'boathouse/grain': talk('boathouse/grain', 'boathouse/inside.svg', { zoom: 1.5, at: [1200, 820] }),
  // She hadn't said she was cold.
  'cottage/sack': talk('cottage/sack', 'cottage/room.svg', { zoom: 1.25, at: [860, 800] }),
  // And thank you!
  'lighthouse/thanks': talk('lighthouse/thanks', 'lighthouse/day.svg', { zoom: 1.2, at: [674, 800] }),
  // He already has them in his hand.
  'cottage/matches': talk('cottage/matches', 'cottage/room.svg', { zoom: 1.4, at: [980, 860] }),
  // And you knew I'd look there.
  'cottage/note': talk('cottage/note', 'cottage/cold.svg', { zoom: 1.9, at: [960, 740] }),
  // Is anyone with you?
  'cottage/anyone': talk('cottage/anyone', 'cottage/room.svg', { zoom: 1.7, at: [1000, 900] }),
  // Who would ask that of anyone?
  'cottage/who': talk('cottage/who', 'cottage/room.svg', { zoom: 1.45, at: [860, 850] }),
  // He'd rather have her sleeve.
  'cottage/offers': talk('cottage/offers', 'cottage/room.svg', { zoom: 1.7, at: [1000, 900] }),
};
