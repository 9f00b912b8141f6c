// What people sit, lie or stand behind, with nothing else in the picture: their views name it as their front.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { hers, mug, soup, table } from '../things.js';
import { nearSide, oar } from './water.js';

const edge = 1396, box = (x, y, w, h) => `M${x} ${y}H${x + w}V${y + h}H${x}Z`;

/** The shadow of what stands on a table. */
const shadow = (p, x, y, w) => p.ellipse(x + w * 0.12, y, w, w * 0.2, '#2A1428', { opacity: 0.45, blur: 6 });

function kitchenTable(p, draw) {
  table(p, edge);
  p.path(`M0 ${edge}H1620`, 'none', { stroke: '#FFDFA8', strokeWidth: 7, opacity: 0.8 });
  // Nearer than the people, and so a little larger.
  p.group({ transform: 'translate(-162 -170) scale(1.2)' }, draw);
  p.path('M0 1500H1620V1920H0Z', p.linear(0, 1500, 0, 1860, [0, '#2A1428', 0], [1, '#2A1428', 0.7]));
}

const iron = { base: '#4E5468', dark: '#22263A', light: '#98A0B8' };

/** A kettle that stands on the point: the cottage's is of iron, others are enamelled. */
export function kettle(p, [x, y], size = 0.8, enamel = iron) {
  shadow(p, x, y, 150 * size);
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path('M-76 -150Q-70 -246 0 -250Q70 -246 76 -150', 'none', { stroke: '#2A2438', strokeWidth: 12, strokeLinecap: 'round' });
    p.path('M-34 -249H34', 'none', { stroke: '#B8743F', strokeWidth: 22, strokeLinecap: 'round' });
    cloth(p, enamel, [[82, -96, 'c'], [120, -120], [146, -166, 'c'], [170, -158, 'c'], [150, -96], [92, -44, 'c']], { from: [80, 0], to: [170, 0], rim: false });
    cloth(p, enamel, [[-100, -50], [-92, -110], [-60, -146], [60, -146], [92, -110], [100, -50], [88, -4], [0, 4], [-88, -4]], { from: [-100, -120], to: [100, 0], rim: false });
    p.fill([[-62, -142, 'c'], [-40, -164], [40, -164], [62, -142, 'c'], [0, -132]], enamel.dark); p.ellipse(0, -172, 13, 12, '#1E2440');
    p.brush([[-72, -108], [-82, -66], [-74, -30]], '#D8F0FF', 12, undefined, { opacity: 0.8 });
    for (const [u, v] of [[30, -20], [-20, -14], [64, -62]]) p.ellipse(u, v, 5, 4, '#16203A', { opacity: 0.7 });
  });
}

function loaf(p, [x, y]) {
  shadow(p, x, y, 130);
  p.path(box(x - 140, y - 20, 290, 24), p.linear(0, y - 20, 0, y + 4, [0, '#E8B67C'], [1, '#8A5438']));
  cloth(p, { base: '#C27A3C', dark: '#6E3626', light: '#F4C47A' }, [[x - 112, y - 26, 'c'], [x - 116, y - 80], [x - 50, y - 108], [x + 50, y - 106], [x + 116, y - 74], [x + 112, y - 26, 'c']], { from: [x - 110, y - 110], to: [x + 110, y], rim: false });
  for (const u of [-60, -10, 40]) p.brush([[x + u - 14, y - 66], [x + u + 8, y - 88], [x + u + 34, y - 98]], '#FFE2AC', 13);
}

/** A jam jar with its paper hat; `tone` is the jam. */
function jar(p, [x, y], tone) {
  shadow(p, x, y, 46);
  p.path(`M${x - 42} ${y - 92}Q${x - 50} ${y - 50} ${x - 42} ${y}H${x + 42}Q${x + 50} ${y - 50} ${x + 42} ${y - 92}Z`, p.linear(x - 46, 0, x + 46, 0, [0, '#FFE8DC'], [0.18, tone], [0.8, tone], [1, '#3A1428']));
  p.path(box(x - 28, y - 62, 56, 38), '#FFF6E2'); p.path(`M${x - 18} ${y - 48}H${x + 18}M${x - 18} ${y - 37}H${x + 8}`, 'none', { stroke: '#5A4060', strokeWidth: 4 });
  cloth(p, { base: '#F4EAD4', dark: '#A8907E', light: '#FFFFFF', weave: 'check', trim: '#D8504A' }, [[x - 54, y - 84], [x - 44, y - 116], [x, y - 126], [x + 44, y - 116], [x + 54, y - 84], [x + 20, y - 92], [x - 20, y - 92]], { from: [x - 50, 0], to: [x + 50, 0], rim: false });
}

/** Papers in rows, held together with pins, and each row a year. */
function receipts(p) {
  const random = dice(7);
  for (let i = 0; i < 9; i++) {
    const x = 380 + i * 106, y = 1322 + i % 3 * 9, a = (random() - 0.5) * 10;
    p.group({ transform: `translate(${x} ${y}) rotate(${a.toFixed(1)})` }, () => {
      for (let k = 3; k >= 0; k--) p.path(`M${-44 + k * 3} ${-28 - k * 5}h92l10 56h-112Z`, k ? '#C8B6A4' : '#FBF0D8');
      p.path('M-34 -16H36M-36 -4H20', 'none', { stroke: '#6A5878', strokeWidth: 4 }); p.ellipse(34, 12, 13, 8, 'none', { stroke: '#C8505A', strokeWidth: 4 });
    });
  }
}

/** A ledger that lies open, with its figures in two columns. */
function openBook(p, [x, y]) {
  shadow(p, x, y + 6, 150);
  p.fill([[x - 150, y - 56, 'c'], [x + 150, y - 56, 'c'], [x + 176, y + 8, 'c'], [x - 176, y + 8, 'c']], '#2F5A4C');
  for (const k of [-1, 1]) {
    p.fill([[x, y - 56, 'c'], [x + k * 60, y - 68], [x + k * 140, y - 60, 'c'], [x + k * 164, y - 2, 'c'], [x + k * 70, y - 12], [x, y + 2, 'c']], p.linear(x, 0, x + k * 160, 0, [0, '#D8C4A4'], [0.25, '#FFF6E0'], [1, '#F2E2C4']));
    for (let i = 0; i < 4; i++) p.path(`M${x + k * 28} ${y - 52 + i * 12}L${x + k * (128 + i * 5)} ${y - 52 + i * 12}`, 'none', { stroke: '#5A4A70', strokeWidth: 4, strokeDasharray: '38 9 14 12', opacity: 0.8 });
  }
}

/** A sheet of paper that was folded in two, and a pencil. */
function sheet(p, [x, y]) {
  p.fill([[x - 150, y - 40, 'c'], [x + 130, y - 46, 'c'], [x + 190, y + 60, 'c'], [x - 190, y + 66, 'c']], '#FFF6E0');
  for (let i = 0; i < 4; i++) p.path(`M${x - 120 - i * 9} ${y - 20 + i * 20}H${x + 90 + i * 8}`, 'none', { stroke: '#6A5878', strokeWidth: 4, opacity: 0.75 });
  p.path(`M${x + 220} ${y + 30}l120 -56l8 14l-120 58Z`, '#F0B040'); p.path(`M${x + 220} ${y + 30}l-24 18l32 -2Z`, '#3A2C44');
}

/** A cloth that is round two people: it lies over their outer shoulders and meets between them, with a hem in two tones; `sides` may leave out who sits on the left. */
function shared(p, canvas, [dark, light], sides = [true, false]) {
  const side = flip => p.group({ transform: flip ? 'translate(1620 80) scale(-1 1)' : 'translate(0 80)' }, () => {
    cloth(p, canvas,
    [[60, 1010, 'c'], [200, 940], [330, 950], [392, 1040], [420, 1160], [520, 1270], [690, 1330], [900, 1350, 'c'], [900, 1920, 'c'], [-40, 1920, 'c'], [-40, 1200]],
    { from: [120, 940], to: [760, 1500], rim: false, width: 24, folds: [[[300, 960], [290, 1150], [400, 1400]], [[220, 960], [160, 1180], [240, 1480]], [[420, 1170], [560, 1330], [800, 1420]], [[360, 1240], [520, 1430], [820, 1530]]] });
    p.brush([[330, 950], [392, 1040], [420, 1160], [520, 1270], [690, 1330], [900, 1350]], dark, 15, () => 1);
    p.brush([[328, 946], [390, 1036], [418, 1156], [518, 1266], [690, 1326], [900, 1346]], light, 5, () => 1);
  });
  sides.forEach(side);
}

/** The top of a piano that has its back to us. */
function pianoTop(p) {
  const wood = { base: '#7A4438', dark: '#34182C', light: '#C8845C' };
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1900, [0, wood.base], [0.3, '#562E36'], [1, '#1E1024']));
  for (const x of [250, 560, 870, 1180]) p.path(box(x, 1400, 270, 600), 'none', { stroke: wood.dark, strokeWidth: 12, opacity: 0.7 });
  p.path('M0 1286H1620V1338H0Z', p.linear(0, 1286, 0, 1338, [0, '#F0B47E'], [0.2, wood.light], [1, '#5E3034']));
  // On it what has always stood there: a candle, some music, and a mug.
  p.path('M470 1226h26v66h-26Z', '#FFF2DC'); p.fill([[483, 1176, 'c'], [495, 1206], [483, 1226], [471, 1206]], '#FFC85A'); p.ellipse(483, 1292, 46, 9, '#D8A24E');
  p.glow(483, 1200, 190, 190, '#FFC870', 0.4);
  p.path('M900 1284l150 -18l30 14l-152 20Z', '#FFF6E0'); p.path('M890 1274l150 -18l34 14l-156 20Z', '#F2E2C4');
  mug(p, [1190, 1240], 0.95, { letter: 'A' });
}

/** The edge of the cottage's roof with its gutter, from below. */
function eaves(p) {
  const random = dice(11), row = (y, high) => {
    for (let x = -60 - random() * 40; x < 1640; x += 92) {
      const tone = ['#8E4A50', '#7E4250', '#9C5650', '#6E3C50'][Math.floor(random() * 4)];
      p.path(`M${x.toFixed(0)} ${y}h94v${high - 18}q-47 34 -94 0Z`, tone); p.path(`M${(x + 6).toFixed(0)} ${y + high - 20}q41 28 82 0`, 'none', { stroke: '#D0928A', strokeWidth: 5, opacity: 0.7 });
    }
  };
  p.path('M-20 1200H1640V1920H-20Z', '#4A2C42');
  for (let i = 5; i >= 0; i--) row(1196 + i * 66, 92);
  p.path('M-20 1188H1640V1212H-20Z', p.linear(0, 1188, 0, 1212, [0, '#D0A090'], [1, '#6E3C50']));
  // What he has taken out of the gutter: leaves, and a gull's idea of a nest.
  for (let i = 0; i < 26; i++) p.ellipse(1010 + random() * 240, 1190 - random() * 34, 20, 9, ['#5E7048', '#8A7A4A', '#4A5A48', '#A88A50'][i % 4]);
  p.path('M0 1380H1620V1920H0Z', p.linear(0, 1380, 0, 1800, [0, '#1E1A38', 0], [1, '#1E1A38', 0.75]));
}

export const tables = {
  'cottage/tea': { draw: ({ p }) => kitchenTable(p, () => { kettle(p, [800, 1372]); mug(p, [530, 1326], 0.95, { tone: hers, letter: 'H', steam: true }); mug(p, [1010, 1330], 0.95); loaf(p, [1190, 1372]); }) },
  // There are three eggs on the table, in a row. None of them has been touched.
  'cottage/eggs': { draw: ({ p }) => kitchenTable(p, () => {
    kettle(p, [500, 1362]);
    for (const x of [724, 810, 896]) { shadow(p, x, 1364, 36); p.path(`M${x - 24} 1340h48l-8 26h-32Z`, '#F4F0E8'); p.fill([[x, 1270], [x + 28, 1312], [x + 22, 1344], [x - 22, 1344], [x - 28, 1312]], p.linear(x - 28, 0, x + 30, 0, [0, '#FFEBD0'], [0.6, '#E8B88E'], [1, '#A8705C'])); }
    mug(p, [1100, 1326], 0.95, { letter: 'A' });
  }) },
  'cottage/receipts': { draw: ({ p }) => kitchenTable(p, () => { receipts(p); openBook(p, [610, 1372]); openBook(p, [1010, 1376]); }) },
  // She brings you four kinds. She puts them down very straight.
  'cafe/jam': { draw: ({ p }) => kitchenTable(p, () => { loaf(p, [490, 1368]); [['#B8283C'], ['#E88A2C'], ['#5A2A58'], ['#D8586C']].forEach(([tone], i) => jar(p, [700 + i * 112, 1374], tone)); mug(p, [1220, 1330], 0.95, { steam: true }); }) },
  // Soup for whoever can reach the door.
  'cafe/parcel': { draw: ({ p }) => kitchenTable(p, () => { soup(p, [500, 1330], 0.9); loaf(p, [815, 1372]); soup(p, [1130, 1334], 0.9); }) },
  // The oven's door on two buckets, and the only table in the town.
  'oven/iron': { draw({ p }) {
    p.path(`M0 ${edge}H1620V1920H0Z`, p.linear(0, edge, 0, 1920, [0, '#6A6478'], [0.06, '#464258'], [0.5, '#2A2638'], [1, '#14101E']));
    p.path(`M0 ${edge}H1620`, 'none', { stroke: '#C8BED0', strokeWidth: 8 }); p.path(`M0 ${edge + 26}H1620`, 'none', { stroke: '#1E1A2A', strokeWidth: 5 });
    for (let x = 40; x < 1620; x += 128) { p.ellipse(x, edge + 13, 8, 6, '#D8CEDC'); p.ellipse(x + 2, edge + 15, 6, 4, '#3A3448'); }
    sheet(p, [780, 1464]);
    mug(p, [420, 1440], 0.95); mug(p, [1260, 1444], 0.95);
  } },
  'signal/piano': { draw: ({ p }) => p.lit([0.82, 0.74, 0.92], () => p.group({ transform: 'translate(0 70)' }, () => pianoTop(p))) },
  // Elias has a blanket, and Ansel the other half of it.
  'oven/blanket': { draw: ({ p }) => shared(p, { base: '#A8484A', dark: '#4E1E38', light: '#E08A6E', weave: 'check', trim: '#F0BE7A' }, ['#5E2438', '#F0C894'], [true]) },
  // Green sparks run down the oars.
  'wreck/boat': { draw({ p }) {
    p.lit([0.5, 0.62, 0.86], () => { nearSide(p, 1412); oar(p, [700, 1392]); });
    const random = dice(5);
    for (let i = 0; i < 60; i++) { const k = random() ** 1.6; p.ellipse(80 + k * 560 + random() * 30, 1580 - k * 166 + random() * 22, 3 + random() * 4, 3 + random() * 4, '#8CFFD8', { opacity: 0.9 }); }
    p.glow(250, 1540, 330, 110, '#5CFFC8', 0.45);
  } },
  // The camera has come nearer there.
  'weather/eaves': { draw: ({ p }) => p.group({ transform: 'translate(589 -30) scale(0.68)' }, () => eaves(p)) },
};
