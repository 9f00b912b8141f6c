// The moment in which Saltmere's lighthouse burns again, from the ferry's deck.
import { somebody } from '../crowd.js';
import { dice, shape } from '../curve.js';
import { cape } from '../lighthouse.js';

const horizon = 660, lamp = [868, 316], black = '#0C0820';

/** How high a person is whose feet are there, and how large a sheep is drawn. */
const tall = y => 0.9 * (y - horizon), size = y => (y - horizon) / 727;

/** Where the lamp throws the shadow of a point that is `high` above the deck. What is higher than the lamp's rays has a shadow without an end. */
const cast = ([x, y], high) => {
  const k = Math.min(5, 1 / Math.max(0.2, 1 - high / (horizon - lamp[1])));
  return [lamp[0] + (x - lamp[0]) * k, horizon + (y - horizon) * k];
};

/** The shadows of all that stands on the deck, [its y, [x, height] from its left foot over its top to its right one], as one shape. */
function shadows(p, all) {
  const d = all.map(([y, outline]) => shape(outline.map(([x, high, ...corner]) => [...cast([x, y], high), ...corner]))).join('');
  p.path(d, p.linear(0, 1050, 0, 1900, [0, '#2A1028', 0.92], [0.4, '#260E30', 0.85], [1, '#1E1238', 0.75]), { blur: 4 });
}

/** The sea under the light. */
function sea(p) {
  const random = dice(31);
  p.path(`M0 ${horizon}H1620V1200H0Z`, p.linear(0, horizon, 0, 1110, [0, '#FFF3D0'], [0.2, '#FFFDF4'], [0.6, '#FFF0C4'], [1, '#FFD98E']));
  // Far from the light it's golden.
  p.path(`M0 ${horizon}H1620V1200H0Z`, p.radial(lamp[0], horizon + 60, 900, [0.3, '#FFE0A0', 0], [0.55, '#FFC468', 0.4], [0.8, '#F6A04E', 0.7], [1, '#D8743E', 0.85]));
  for (let i = 0; i < 210; i++) {
    const t = random() ** 1.5, y = horizon + 7 + t * 430, x = random() * 1620, w = 14 + t * 90 + random() * 30, side = Math.min(1, Math.abs(x - lamp[0]) / 620);
    p.brush([[x - w, y], [x - w * 0.3, y - 1 - t * 4], [x + w * 0.3, y + t * 3], [x + w, y]], i % 3 ? '#E09A4C' : '#B8683E', 1.6 + t * 7, undefined, { opacity: +((0.12 + side * 0.45) * (0.6 + random() * 0.4)).toFixed(2) });
  }
  for (let i = 0; i < 120; i++) {
    const t = random() ** 1.4, y = horizon + 8 + t * 430, x = lamp[0] + (random() - 0.5) * (500 + t * 1300), w = 16 + t * 80;
    p.brush([[x - w, y], [x, y - 1 - t * 3], [x + w, y]], '#FFFFFF', 2 + t * 7, undefined, { opacity: 0.85 });
  }
  p.inside(`M0 ${horizon}H1620V1200H0Z`, () => p.glow(lamp[0], horizon + 90, 420, 330, '#FFFFFF', 0.95));
}

/** Where the deck ends. */
const edge = x => 1046 + 46 * ((x - 810) / 810) ** 2;

/** The planks, and the light that lies on them. */
function deck(p) {
  const outline = [];
  for (let x = 0; x <= 1620; x += 162) outline.push([x, edge(x)]);
  const d = `M0 1920L${outline.map(v => v.map(Math.round).join(' ')).join('L')}L1620 1920Z`;
  p.path(d, p.linear(0, 1040, 0, 1800, [0, '#FFEFC4'], [0.2, '#FFD088'], [0.5, '#F2A058'], [0.8, '#C86E48'], [1, '#8A4448']));
  p.inside(d, () => {
    const from = 760;
    for (let k = -26; k <= 26; k++) p.path(`M${from + k * 62} 1040L${(from + k * 62 * 1260 / 380).toFixed(0)} 1920`, 'none', { stroke: '#5A2438', strokeWidth: 4, opacity: 0.5 });
    p.glow(lamp[0], 1050, 620, 330, '#FFF8DC', 0.85);
  });
}

function rail(p) {
  const along = up => Array.from({ length: 11 }, (_, i) => [i * 162, edge(i * 162) - up]);
  for (const up of [42, 84, 126]) p.stroke(along(up), black, 6);
  for (let x = 47; x < 1620; x += 137) p.path(`M${x} ${edge(x).toFixed(0)}v-168`, 'none', { stroke: black, strokeWidth: 11 });
  p.stroke(along(168), '#FFF6D8', 20);
  p.stroke(along(165), '#2A1224', 17);
  p.stroke(along(2), black, 12);
}

/** A sheep with the light behind her. She looks at it, or to a side: -1 is the left. */
function sheep(p, [x, y], side) {
  const s = size(y), w = side ? 92 : 70, n = side ? 14 : 12;
  const wool = grown => {
    const at = i => { const a = i * 2 * Math.PI / n - Math.PI / 2; return `${(Math.cos(a) * (w + grown)).toFixed(1)} ${(-96 + Math.sin(a) * (52 + grown)).toFixed(1)}`; };
    return `M${at(0)}` + Array.from({ length: n }, (_, i) => `A${side ? 19 : 18} 19 0 0 1 ${at(i + 1)}`).join('') + 'Z';
  };
  p.group({ transform: `translate(${x} ${y}) scale(${s.toFixed(3)})` }, () => {
    const shine = p.linear(0, -180, 0, -60, [0, '#FFFBEA'], [0.5, '#FFD98E'], [1, '#B8683E', 0]);
    for (const u of side ? [-60, -40, 38, 58] : [-36, 36]) p.path(`M${u} -60V0`, 'none', { stroke: black, strokeWidth: 13 });
    p.path(wool(7), shine);
    p.path(wool(0), p.linear(0, -170, 0, -40, [0, '#5A3450'], [0.3, '#2A1638'], [1, black]));
    const [u, v] = side ? [side * 104, -132] : [0, -164];
    for (const m of [-1, 1]) p.group({ transform: `translate(${u + m * 27} ${v - 8}) rotate(${m * 20})` }, () => { p.ellipse(0, -4, 21, 9, shine); p.ellipse(0, 0, 21, 9, black); });
    p.ellipse(u, v - 4, 25, 30, shine);
    p.ellipse(u, v, 25, 31, black);
  });
}

// Where each of the eleven sheep stands, and the side that she looks to.
const flock = [[350, 1130, 0], [452, 1120, 1], [560, 1126, 0], [362, 1206, 1], [486, 1196, 0], [596, 1204, 0], [398, 1292, 0], [546, 1290, 1], [650, 1140, -1], [972, 1150, -1], [1120, 1262, -1]];
const people = [['carrier', 716, 1074], ['guest', 806, 1076]];

/** The piano, tied up; its left foot is at the point. */
function piano(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y}) scale(0.9)` }, () => {
    p.path('M-11 -268H311V-250H302V0H-2V-250H-11Z', '#FFE9B8');
    p.path('M0 -252H300V0H0Z', p.linear(0, -252, 0, 0, [0, '#4A2A40'], [0.4, '#20122E'], [1, black]));
    p.path('M-10 -264H310V-246H-10Z', '#2A1630');
    for (const u of [22, 158]) p.path(`M${u} -230h120v74h-120Z`, 'none', { stroke: '#6E4458', strokeWidth: 3, opacity: 0.7 });
    p.path('M-6 -136H306V-112H-6Z', '#C8A8B0');
    for (let u = 6; u < 300; u += 12) p.path(`M${u} -136V-112`, 'none', { stroke: black, strokeWidth: u % 84 === 30 || u % 84 === 66 ? 1.5 : 5 });
    p.path('M-14 -114H314V-88H-14Z', '#180C26');
    p.path('M-6 -90H14V0H-6ZM286 -90H306V0H286Z', '#0A061A');
    for (const u of [82, 222]) p.path(`M${u} -266V-88`, 'none', { stroke: '#B88A5C', strokeWidth: 8 });
    p.path('M-4 -190H304', 'none', { stroke: '#B88A5C', strokeWidth: 8 });
  });
}

function blaze(s) {
  const { p } = s, random = dice(5);
  s.ground(() => {
    p.path(`M0 0H1620V${horizon + 4}H0Z`, p.linear(0, 0, 0, horizon, [0, '#0E0B30'], [0.6, '#1E1850'], [1, '#2C1E58']));
    for (let i = 0; i < 80; i++) { const r = 1 + random() * 2.2; p.ellipse(random() * 1620, random() * 480, r, r, '#FFF4E0', { opacity: +(0.25 + random() * 0.5).toFixed(2) }); }
    p.glow(...lamp, 680, 450, '#A04CA0', 0.5);
    p.glow(...lamp, 330, 290, '#FF9E78', 0.55);
    p.glow(...lamp, 210, 200, '#FFD08A', 0.6);
    for (const [to, fall] of [[-1, 50], [1, -50]]) for (const half of [30, 75, 130]) {
      const far = lamp[0] + to * 860;
      p.fill([[lamp[0], lamp[1] - 8, 'c'], [far, lamp[1] + fall - half, 'c'], [far, lamp[1] + fall + half, 'c'], [lamp[0], lamp[1] + 8, 'c']], p.linear(lamp[0], 0, far, 0, [0, '#FFF0C0', 0.65], [0.3, '#FFE2A8', 0.3], [0.65, '#FFD0A0', 0.08], [0.9, '#FFD0A0', 0]), { blur: 14 });
    }
    p.lit([0.34, 0.22, 0.34], () => {
      p.fill([[1380, 560, 'c'], [1448, 564], [1530, 590], [1640, 598, 'c'], [1640, horizon + 2, 'c'], [1380, horizon + 2, 'c']], '#1A1232');          // the land goes on behind it
      cape(p, [lamp[0], 500], 0.9, { land: ['#2A1E48', '#0C0820'], chalk: '#3A2850', shade: '#120A28', lit: true, height: 216 });
    });
    sea(p);
    // The cape lies dark on the water below it.
    for (let i = 0; i < 26; i++) { const t = random(), x = 700 + t * 920 + random() * 60, w = 30 + random() * 90, y = horizon + 2 + random() ** 2 * 26; p.brush([[x - w, y], [x, y + 1], [x + w, y]], '#3A1C40', 4, undefined, { opacity: 0.6 }); }
    p.glow(...lamp, 170, 170, '#FFE2A0', 0.9);
    p.glow(...lamp, 70, 70, '#FFFFFF', 1);
    deck(p);
    const fallen = people.map(([, x, y]) => { const h = tall(y); return [y, [[x - 28, 0, 'c'], [x - 36, h * 0.8, 'c'], [x + 36, h * 0.8, 'c'], [x + 28, 0, 'c']]]; });
    for (const x of [47, 184, 1417, 1554]) fallen.push([edge(x), [[x - 5, 0, 'c'], [x - 5, 165, 'c'], [x + 5, 165, 'c'], [x + 5, 0, 'c']]]);
    fallen.push([1130, [[1062, 0, 'c'], [1062, 240, 'c'], [1332, 240, 'c'], [1332, 0, 'c']]]);
    for (const [x, y, side] of flock) {
      const q = size(y), w = side ? 1.3 * q : q;
      fallen.push([y, [[-40, 0], [-64, 70], [-36, 125], [36, 125], [64, 70], [40, 0]].map(([u, high]) => [x + u * w, high * q])]);
    }
    shadows(p, fallen);
    rail(p);
    p.lit([0.11, 0.07, 0.14], () => { for (const [who, x, y] of people) somebody(p, [x, y], tall(y) / 1000, `deck-${who}`); });
    piano(p, [1062, 1130]);
    for (const one of flock.toSorted((a, b) => a[1] - b[1])) sheep(p, one, one[2]);
    p.inside(`M0 ${horizon}H1620V1200H0Z`, () => p.glow(lamp[0], 780, 460, 300, '#FFF0C8', 0.2));                                  // it dazzles
  });
  s.shine('breathes', ...lamp, 460, 420, '#FFF0C4', 0.3);
  s.sink();
}

export const blazes = {
  // And the whole sea goes white.
  'ferry/blaze': { draw: blaze },
};
