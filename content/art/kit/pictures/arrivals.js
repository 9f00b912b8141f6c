// Talks of the first two evenings in Saltmere.
import { box, dice } from '../curve.js';
import { drape, form } from '../form.js';
import { cape } from '../lighthouse.js';
import { footing } from './land.js';
import { doorstep } from './near.js';
import { atStone } from './seconds.js';
import { talk } from '../talk.js';
import { blackWater, darkCliff, unlitCliff } from './water.js';

/** The beam of the far light, as it comes over the deck. `x`, `y`: where it's lit. */
function beam(p, x, y, high = 190) {
  for (const [a, b] of [[x - 1080, y - 170], [x + 690, y - 90]]) {
    const light = p.linear(x, 0, a, 0, [0, '#FFF0C0', 0.6], [0.35, '#FFEAB4', 0.3], [0.85, '#FFE2A0', 0]), mid = b + high / 2;
    for (const half of [0.3, 0.62]) p.fill([[x, y - 6, 'c'], [a, mid - half * high, 'c'], [a, mid + half * high, 'c'], [x, y + 6, 'c']], light, { blur: 11 });          // brightest in its middle, and without an edge
  }
  p.glow(x, y, 190, 190, '#FFE9AE', 0.95);
}

/** From the cape, at night: the road goes down to the town's lights, and on it a torch. */
function downhill(p) {
  const random = dice(7);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 900, [0, '#15123E'], [0.6, '#2C2A6C'], [1, '#4A4488']));
  for (let i = 0; i < 70; i++) { const r = 1 + random() * 2.4; p.ellipse(random() * 1620, random() * 560, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
  p.path('M0 660H1620V1000H0Z', p.linear(0, 660, 0, 980, [0, '#3A3C86'], [1, '#1A1E52']));
  for (let i = 0; i < 26; i++) p.ellipse(random() * 1620, 690 + random() * 200, 30 + random() * 90, 2, '#8A8ED0', { opacity: 0.25 });
  // The town round its harbour.
  p.fill([[820, 800], [1000, 756], [1240, 740], [1620, 716, 'c'], [1620, 1100, 'c'], [760, 1100, 'c']], '#1B1A48', { blur: 3 });
  for (let i = 0; i < 120; i++) { const x = 850 + random() * 770, y = 782 + random() * 190 - (x - 850) * 0.06; p.ellipse(x, y, 3.4, 3.4, random() < 0.3 ? '#FFF0C0' : '#FFC878', { opacity: +(0.5 + random() * 0.5).toFixed(2), blur: 1 }); }
  p.glow(1180, 860, 420, 130, '#FFC878', 0.3);
  // The hill, and the road.
  p.fill([[0, 820, 'c'], [300, 850], [700, 930], [1100, 1010], [1620, 1040, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 820, 0, 1920, [0, '#25285C'], [0.4, '#1C2248'], [1, '#0E1230']));
  p.fill([[1010, 1004, 'c'], [1060, 1050], [1130, 1120], [1060, 1240], [820, 1430], [500, 1920, 'c'], [1260, 1920, 'c'], [1250, 1500], [1290, 1250], [1230, 1110], [1110, 1030], [1040, 1004, 'c']], p.linear(0, 1000, 0, 1920, [0, '#5A5A92'], [1, '#2C2E5C']), { blur: 3 });
  for (let i = 0; i < 160; i++) { const x = random() * 1620, y = 1060 + random() * 820; p.brush([[x, y], [x + 4, y - 16], [x + 10, y - 26 - random() * 16]], '#4A5490', 3, undefined, { opacity: 0.4 }); }
  p.glow(1172, 1092, 150, 70, '#FFE2A0', 0.65);
  p.glow(1168, 1070, 44, 44, '#FFF6D8', 1);
  for (let i = 0; i < 110; i++) { const x = random() * 1700, y = random() * 1800; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}l-12 58`, 'none', { stroke: '#C8CCF4', strokeWidth: 2, opacity: 0.22 }); }
}

/** Everybody on board, with their backs to us, and over the water the cape. */
function atTheRail(s) {
  const { p } = s, random = dice(11), horizon = 800, lamp = [905, 421];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, horizon, [0, '#15123E'], [0.55, '#2E2A70'], [0.85, '#5A4A98'], [1, '#8A62A4']));
    for (let i = 0; i < 90; i++) { const r = 1 + random() * 2.4; p.ellipse(random() * 1620, random() * 600, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
    beam(p, ...lamp, 150);
    cape(p, [905, 622], 1, { land: ['#4A3E86', '#2A2462'], chalk: '#7A68AC', shade: '#2E2868', lit: true, height: 228 });
    p.glow(...lamp, 150, 150, '#FFE9AE', 0.8);
    p.glow(...lamp, 60, 60, '#FFFBEA', 1);
    p.path(`M0 ${horizon}H1620V1920H0Z`, p.linear(0, horizon, 0, 1400, [0, '#4A448E'], [0.3, '#262462'], [1, '#0E1034']));
    for (let i = 0; i < 150; i++) { const t = random() ** 1.5, y = horizon + 8 + t * 520, w = 16 + t * 90 + random() * 40, x = 905 + (random() - 0.5) * (70 + t * 420); p.brush([[x - w, y], [x, y - 1], [x + w, y]], '#FFE2A0', 2 + t * 6, undefined, { opacity: +(0.75 - t * 0.5).toFixed(2) }); }
    for (let i = 0; i < 70; i++) { const t = random(), y = horizon + 10 + t * 560, w = 20 + t * 90, x = random() * 1620; p.brush([[x - w, y], [x, y - 1], [x + w, y]], '#6E6AB8', 2 + t * 4, undefined, { opacity: 0.3 }); }
    // The ship's side, and what one holds on to.
    p.path('M0 1560H1620V1920H0Z', '#2A1A36');
    for (const y of [1250, 1350, 1450]) p.path(`M0 ${y}H1620`, 'none', { stroke: '#8E86BE', strokeWidth: 13 });
    for (const x of [330, 720, 1110, 1500]) p.path(`M${x} 1150V1570`, 'none', { stroke: '#8E86BE', strokeWidth: 20 });
    p.path('M0 1130H1620V1166H0Z', p.linear(0, 1130, 0, 1166, [0, '#C98A5C'], [0.4, '#8A4E3C'], [1, '#4A2638']));
  });
  s.painted('ferry/mile');
  s.shine('breathes', ...lamp, 460, 420, '#FFF0C4', 0.3);
  s.sink();
}

/** The ship's bridge with its wheelhouse, seen from the deck, in the light that comes over the sea. */
function bridge(p) {
  const random = dice(5);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#15123E'], [0.6, '#3E3888'], [1, '#6A5AA8']));
  for (let i = 0; i < 70; i++) { const r = 1 + random() * 2.4; p.ellipse(random() * 1620, random() * 700, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
  p.path('M1700 120L-100 300V760L1700 190Z', p.linear(1620, 0, 0, 0, [0, '#FFF6D8', 0.95], [1, '#FFF0C0', 0.12]), { blur: 10 });
  p.glow(1480, 170, 620, 560, '#FFF2CC', 0.9);
  // The wheelhouse, with a lamp in it.
  p.path('M-20 330H640V1400H-20Z', p.linear(0, 0, 640, 0, [0, '#7E7494'], [0.8, '#C8BEC0'], [1, '#FFF4DC']));
  for (const y of [560, 850]) p.path(`M-20 ${y}H640`, 'none', { stroke: '#5E5478', strokeWidth: 4, opacity: 0.4 });
  p.path('M-20 262H706V336H-20Z', p.linear(0, 262, 0, 336, [0, '#FFF0D0'], [0.3, '#A8586A'], [1, '#5A2C48']));
  for (const [x, w] of [[90, 180], [330, 220]]) {
    p.path(`M${x - 16} 424H${x + w + 16}V806H${x - 16}Z`, '#6A3E40');
    p.path(`M${x} 440H${x + w}V790H${x}Z`, p.linear(0, 440, 0, 790, [0, '#FFE9AE'], [0.6, '#F6B868'], [1, '#B8683E']));
    p.path(`M${x + w * 0.7} 440L${x + w * 0.3} 790H${x + w * 0.1}L${x + w * 0.5} 440Z`, '#FFFBEA', { opacity: 0.35 });
  }
  // Its wheel stands in the second one.
  p.inside('M330 440H550V790H330Z', () => {
    for (let i = 0; i < 8; i++) { const a = i * Math.PI / 4 + 0.2; p.stroke([[440, 760], [440 + Math.cos(a) * 128, 760 + Math.sin(a) * 128]], '#5A2C24', 13); }
    p.ellipse(440, 760, 92, 92, 'none', { stroke: '#5A2C24', strokeWidth: 17 }); p.ellipse(440, 760, 22, 22, '#C8963C');
  });
}

/** What one stands behind on the bridge: canvas, laced to the rail. */
function canvas(p) {
  for (const x of [40, 470, 900, 1330]) p.path(`M${x} 1030V1500`, 'none', { stroke: '#D8CFE0', strokeWidth: 22 });
  p.path('M0 1120H1620V1500H0Z', p.linear(0, 1120, 0, 1420, [0, '#F2E8DC'], [0.3, '#B8AEC4'], [1, '#6A6294']));
  for (let x = 30; x < 1620; x += 86) { p.path(`M${x} 1138L${x + 40} 1046`, 'none', { stroke: '#F6E6C8', strokeWidth: 6 }); p.ellipse(x, 1140, 8, 8, '#8A6A4A'); p.path(`M${x + 10} 1150Q${x + 22} 1290 ${x + 4} 1420`, 'none', { stroke: '#5A5284', strokeWidth: 7, opacity: 0.25, blur: 3 }); }
  p.path('M0 1420H1620V1920H0Z', p.linear(0, 1420, 0, 1700, [0, '#3A2C54'], [1, '#14102E']));
}

/** A curtain from its left edge to its right one; its foot swings by `sway`. */
function curtain(p, [left, right], [top, foot], colour, sway) {
  const count = 4, way = k => { const x = left + (right - left) * k, s = sway * (0.4 + 0.6 * k); return [[x, top], [x + s * 0.1, top + (foot - top) * 0.4], [x + s * 0.5, top + (foot - top) * 0.75], [x + s, foot]]; };
  const outline = [...way(0), ...way(1).reverse()].map((at, i) => i % 4 === 0 || i % 4 === 3 ? [...at, 'c'] : at), wide = Math.abs(right - left) / count;
  p.fill(outline.map(([x, y, c]) => [x + 14, y, c]), '#0C0A24', { opacity: 0.5, blur: 8 });
  drape(p, outline, colour, { high: 70, soft: 13, shade: '#4A0C34', strong: 0.8,
    ridges: Array.from({ length: count }, (_, k) => [way((k + 0.25) / count), wide * 0.8]), valleys: Array.from({ length: count }, (_, k) => [way((k + 0.75) / count), wide * 0.6]) });
}

/** What grows in a box before a window, in one of two colours. */
function windowBox(p, [x, y], wide, tones, seed) {
  const random = dice(seed), heads = Array.from({ length: 15 }, (_, i) => [x + 14 + (i + random()) / 15 * (wide - 28), y - 26 - random() * 74, 17 + random() * 12]);
  const leaves = Array.from({ length: 46 }, () => [x - 8 + random() * (wide + 16), y + 24 - random() * 78, 13 + random() * 12]);
  p.path(`M${x - 6} ${y + 96}h${wide + 50}l-30 60h${-wide}Z`, '#2A1C3C', { opacity: 0.4, blur: 9 });
  form(p, { colour: '#B4603C', high: 44, soft: 6, grain: [0.05, 0.12], shade: '#3A1430' }, () => { p.path(`M${x} ${y}h${wide}l-12 84h${24 - wide}Z`, '#909090'); p.path(`M${x - 8} ${y}h${wide + 16}v24h${-wide - 16}Z`, '#FFFFFF'); });
  form(p, { colour: '#5C9A50', high: 26, soft: 4, light: '#D8EC8C', shade: '#123A40', strong: 0.8 }, () => { for (const [u, v, r] of leaves) { p.ellipse(+u.toFixed(0), +v.toFixed(0), +r.toFixed(0), +(r * 0.7).toFixed(0), '#505050'); p.ellipse(+u.toFixed(0), +(v - 2).toFixed(0), +(r * 0.6).toFixed(0), +(r * 0.4).toFixed(0), '#C8C8C8'); } });
  for (const [k, tone] of tones.entries()) form(p, { colour: tone, high: 20, soft: 3, shade: '#8A2050', strong: 0.7 }, () => {
    for (const [u, v, r] of heads.filter((_, i) => i % tones.length === k)) for (let i = 0; i < 7; i++) { const a = i * 2.4, far = r * 0.27 * Math.sqrt(i); p.ellipse(+(u + Math.cos(a) * far).toFixed(1), +(v + Math.sin(a) * far * 0.8).toFixed(1), +(r * 0.42).toFixed(1), +(r * 0.36).toFixed(1), i % 2 ? '#D0D0D0' : '#808080'); }
  });
}

/** The first two houses below the hill, by day: in each of them a curtain has just been let fall. */
function curtains(p) {
  const random = dice(9), y = 300, W = 290, H = 640;
  for (const [x, wall, shade, paint, colour, flowers] of [[-10, '#F6D6A8', '#C88E74', '#2F7A72', '#C8404E', ['#F6F0FF', '#F4A8B8']], [810, '#C4D8DE', '#7E88AC', '#8A4458', '#E6A63E', ['#E8404E', '#FFC85A']]]) {
    const a = x < 0 ? 396 : 934;
    p.path(box(x, 0, 820, 1920), p.linear(x, 0, x + 820, 500, [0, wall], [1, shade]));
    // The plaster has come off where the rain gets at it.
    const bricks = x < 0 ? [[300, 1090], [330, 1136], [420, 1136], [350, 1182], [440, 1182], [390, 1228]] : [[1250, 60], [1160, 60], [1210, 106], [1300, 106], [1260, 152], [1170, 14]];
    for (const [u, v] of bricks) p.path(box(u, v, 80, 38), ['#C47A5C', '#B06850', '#D08E6A'][Math.floor(random() * 3)]);
    form(p, { high: 40, soft: 3, grain: [0.008, 0.3], shade: '#6A4460', strong: 0.6 }, () => { p.path(box(x, 0, 820, 1340), '#D0D0D0'); for (const [u, v] of bricks) { p.path(box(u - 8, v - 7, 96, 52), '#909090'); p.path(box(u, v, 80, 38), '#B8B8B8'); } });
    // A window lies deep in its wall.
    p.path(box(a - 20, y - 20, W + 110, H + 80), '#2A1C3C', { opacity: 0.4, blur: 16 });
    p.path(box(a - 44, y - 44, W + 88, H + 76), p.linear(0, y - 44, 0, y + H, [0, '#FFFDF2'], [1, '#DCCFCC']));
    p.path(box(a, y, W, H), p.linear(0, y, 0, y + H, [0, '#1C2440'], [1, '#3A3C5C']));
    p.inside(box(a, y, W, H), () => {
      curtain(p, [a + W * 0.52, a + W + 16], [y - 10, y + H + 20], colour, -14);
      curtain(p, [a - 16, a + W * 0.5], [y - 10, y + H + 20], colour, x < 0 ? 22 : -96);
      p.path(`M${a} ${y}h${W}v44H${a + 40}V${y + H}H${a}Z`, '#140C28', { opacity: 0.5, blur: 14 });
      p.path(`M${a} ${y + H * 0.9}L${a + W * 0.56} ${y}H${a + W * 0.86}L${a + W * 0.1} ${y + H}H${a}Z`, '#E8F6FF', { opacity: 0.17 });
    });
    form(p, { colour: '#FFF6E6', high: 26, soft: 4, shade: '#6A5A80', strong: 0.7 }, () => { p.path(`M${a + W / 2} ${y}V${y + H}M${a} ${y + H * 0.4}H${a + W}`, 'none', { stroke: '#FFFFFF', strokeWidth: 17 }); p.path(`M${a - 8} ${y - 8}H${a + W + 8}V${y + H + 8}H${a - 8}Z`, 'none', { stroke: '#FFFFFF', strokeWidth: 20 }); });
    for (const u of [a - 152, a + W + 48]) {
      p.path(box(u + 16, y - 16, 112, H + 70), '#2A1C3C', { opacity: 0.5, blur: 9 });
      form(p, { colour: paint, high: 26, soft: 3, shade: '#0C1030', strong: 0.8 }, () => { p.path(box(u, y - 36, 104, H + 68), '#FFFFFF'); for (let v = y - 12; v < y + H; v += 30) { p.path(box(u + 15, v, 74, 26), '#303030'); p.path(box(u + 15, v + 13, 74, 13), '#B0B0B0'); } });
    }
    form(p, { colour: '#E0D2C8', high: 40, soft: 4, grain: [0.05, 0.1], shade: '#4A3A60' }, () => p.path(box(a - 66, y + H + 34, W + 132, 42), '#FFFFFF'));
    windowBox(p, [a - 16, y + H - 28], W + 32, flowers, x < 0 ? 5 : 8);
  }
  p.path('M804 0V1920', 'none', { stroke: '#4A3A54', strokeWidth: 12, opacity: 0.6 });
  p.path('M0 1330H1620V1920H0Z', p.linear(0, 1330, 0, 1700, [0, '#A89AA8'], [1, '#5E5A7C']));
}

/** Before the tower's door, at night. What light there is comes from the cottage, on the left. */
const onStep = (people, view) => ({ draw(s) {
  s.ground(() => {
    s.p.lit([0.5, 0.56, 0.68], () => s.p.group(view, () => doorstep(s.p)));
    s.p.glow(300, 620, 1000, 900, '#FFB060', 0.5);
    s.p.path('M0 0H1620V1920H0Z', s.p.linear(700, 0, 1500, 500, [0, '#141238', 0], [1, '#141238', 0.6]));
  });
  s.painted(people);
  s.sink();
} });

/** On the quay, in the dry. */
const underUmbrella = people => ({ draw(s) {
  s.place('crowd/umbrella.svg', { blur: 2 });
  s.painted(people);
  s.sink();
} });

/** Side by side, as far as Mira is brave. */
function atGate(s) {
  s.place('lighthouse/hill.svg', { zoom: 1.35, at: [820, 700], blur: 4 });
  s.painted('lighthouse/gate', () => {
    s.p.glow(975, 800, 170, 150, '#FFF2C4', 0.7);        // her torch, below her chin
  });
  s.sink();
}

export const arrivals = {
  // Till Monday.
  'ferry/piano': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.3, at: [780, 740], blur: 4 });
    s.painted('ferry/piano');
    s.sink();
  } },

  // You're Hester's girl.
  'ferry/girl': talk('ferry/girl', 'ferry/dark.svg', { zoom: 1.3, at: [780, 740], blur: 4 }),

  // It's been out for twenty years.
  'ferry/key': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.8, at: [1000, 760], blur: 1.5 });
    s.painted('ferry/key');
    s.sink();
  } },

  // You do.
  'ferry/fist': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.8, at: [1000, 760], blur: 4 });
    s.painted('ferry/fist');
    s.sink();
  } },

  // Nobody on board spends it indoors.
  'ferry/mile': { draw: s => atTheRail(s) },

  // That was the end we needed.
  'crowd/needed': talk('crowd/needed', 'crowd/backs.svg', { zoom: 1.25, at: [800, 800], blur: 2 }),

  // Now she's yours.
  'ferry/named': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.3, at: [640, 760], blur: 4 }, () => beam(s.p, 1017, 418));
    s.painted('ferry/named');
    s.sink();
  } },

  // And the whole sea goes white.
  'ferry/white': { draw(s) {
    s.place('ferry/deck.svg', { zoom: 1.25, at: [924, 1043], blur: 2 });
    s.painted('ferry/white');
    s.shine('breathes', 930, 200, 420, 300, '#FFF6DC', 0.24);
    s.sink();
  } },

  // Someone has taken his cap off.
  'ferry/bridge': { draw(s) {
    s.ground(() => bridge(s.p));
    s.painted('ferry/bridge', () => canvas(s.p));
    s.shine('breathes', 1480, 170, 560, 460, '#FFF6DC', 0.3);
    s.sink();
  } },

  // No note.
  'saltmere/curtains': { draw(s) {
    s.ground(() => curtains(s.p));
    s.sink('#1B2238', 0.6);
  } },

  // In case.
  'ferry/list': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.7, at: [420, 800], blur: 5 });
    s.painted('ferry/list');
    s.sink();
  } },

  // There it is.
  'ferry/stern': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.35, at: [640, 760], blur: 5 }, () => beam(s.p, 1017, 418));
    s.painted('ferry/stern');
    s.sink();
  } },

  // The spray is getting at the names.
  'ferry/spray': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.35, at: [640, 760], blur: 5 }, () => beam(s.p, 1017, 418));
    s.painted('ferry/spray');
    s.sink();
  } },

  // The harbour opens between two black walls.
  'ferry/alps': { draw(s) {
    s.place('saltmere/night.svg', { zoom: 1.25, at: [810, 760], blur: 4 });
    s.painted('ferry/alps');
    s.sink();
  } },

  // You could stand in front of it.
  'ferry/snow': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.5, at: [900, 700], blur: 5 });
    s.painted('ferry/snow');
    s.sink();
  } },

  // You rode it off this quay.
  'crowd/pedal': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.3, at: [860, 740], blur: 4 });
    s.painted('crowd/pedal');
    s.sink();
  } },

  // Mostly the cold.
  'crowd/cold': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.7, at: [800, 760], blur: 6 });
    s.painted('crowd/cold');
    s.sink();
  } },

  // Nobody else has the manners to say so; and a generous price for some stairs.
  'crowd/offer': underUmbrella('crowd/offer'),
  'crowd/envelope': underUmbrella('crowd/envelope'),
  'crowd/jar': underUmbrella('crowd/jar'),

  // You. Catch!
  'crowd/throw': talk('crowd/throw', 'ferry/dark.svg', { zoom: 1.45, at: [620, 640], blur: 4 }),

  // Ten minutes.
  'crowd/skiff': { draw(s) {
    s.ground(() => blackWater(s.p, -40));
    s.p.glow(820, 900, 620, 620, '#070920', 0.8);
    s.painted('crowd/skiff');
    s.shine('breathes', 800, 800, 460, 420, '#FFC870', 0.35);
    s.sink('#0A1230', 0.7);
  } },

  // Three were practice.
  'cliff/oars': { draw(s) {
    s.ground(() => darkCliff(s));
    s.painted('cliff/oars', () => {
      s.p.fill([[0, 1470, 'c'], [360, 1462], [800, 1474], [1250, 1460], [1620, 1470, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], s.p.linear(0, 1460, 0, 1920, [0, '#1A1E50'], [1, '#090C28']));
      s.p.brush([[0, 1470], [800, 1476], [1620, 1468]], '#6E78C0', 6, undefined, { opacity: 0.6 });
    });
    s.sink('#0A1230', 0.7);
  } },

  // He came home by guesswork.
  'cliff/mate': { draw(s) {
    s.ground(() => {
      s.p.group({ blur: 4, transform: 'translate(-760 -560) scale(1.7)' }, () => unlitCliff(s));
      blackWater(s.p, 1240);
    });
    s.painted('cliff/mate');
    s.sink('#0A1230', 0.7);
  } },

  // You're late. And most people can't just sit.
  'lighthouse/orange': onStep('lighthouse/orange', { transform: 'translate(-340 -190) scale(1.42)', blur: 2 }),
  'lighthouse/half': onStep('lighthouse/half', { transform: 'translate(-340 -190) scale(1.42)', blur: 2 }),
  'lighthouse/sat': onStep('lighthouse/sat', { transform: 'translate(-560 -330) scale(1.6)', blur: 3 }),

  // As if somebody had oiled it yesterday.
  'lighthouse/lock': { light: [0.82, 0.85, 0.88], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1500, [0, '#2A2768'], [1, '#4A3E80'])));
    s.painted('lighthouse/lock');
    s.sink();
  } },

  // It means "nearly home, put the kettle on".
  'cafe/sign': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.25, at: [810, 720], blur: 4 });
    s.painted('cafe/sign');
    s.sink();
  } },

  // That's the oven.
  'cafe/counter': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.7, at: [980, 560], blur: 6 });
    s.painted('cafe/counter');
    s.sink();
  } },

  // There's always been a tape.
  'cafe/tape': talk('cafe/tape', 'cafe/day.svg', { zoom: 1.25, at: [810, 720], blur: 4 }),

  // The cloth stops.
  'cafe/dad': talk('cafe/dad', 'cafe/day.svg', { zoom: 1.7, at: [980, 560], blur: 6 }),

  // Please take a roll.
  'cafe/roll': talk('cafe/roll', 'cafe/day.svg', { zoom: 1.7, at: [980, 560], blur: 6 }),

  // There's a very good coat under it.
  'lighthouse/rises': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#1E1218'));
    s.painted('lighthouse/rises');
    s.shine('breathes', 420, 120, 700, 520, '#FFE2A0', 0.28);
    s.sink();
  } },

  // He has stopped counting.
  'lighthouse/turns': { draw(s) {
    s.place('lighthouse/lantern.svg', { blur: 4 });
    s.painted('lighthouse/turns');
    s.shine('breathes', 420, 120, 700, 520, '#FFE2A0', 0.28);
    s.sink();
  } },

  // Come on, think.
  'lighthouse/think': talk('lighthouse/think', 'lighthouse/lantern.svg', { zoom: 1.4, at: [770, 720], blur: 4 }),

  // Like somebody with opinions.
  'lighthouse/corners': talk('lighthouse/corners', 'lighthouse/lantern.svg', { zoom: 1.5, at: [700, 700], blur: 5 }),

  // He hoped she'd be asleep.
  'lighthouse/hat': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 720], blur: 4 });
    s.painted('lighthouse/hat');
    s.sink();
  } },

  // "There used to be a book here." And then he names no price.
  'lighthouse/square': talk('lighthouse/square', 'lighthouse/lantern.svg', { zoom: 1.25, at: [810, 720], blur: 4 }),
  'lighthouse/stump': talk('lighthouse/stump', 'lighthouse/lantern.svg', { zoom: 1.25, at: [810, 720], blur: 4 }),
  'lighthouse/double': talk('lighthouse/double', 'lighthouse/lantern.svg', { zoom: 1.4, at: [770, 720], blur: 4 }),

  // He looks along.
  'boathouse/board': { draw(s) {
    s.place('boathouse/inside.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    s.painted('boathouse/board');
    s.sink();
  } },

  // One can see daylight through it.
  'boathouse/thin': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.3, at: [860, 780], blur: 4 });
    s.painted('boathouse/thin');
    s.sink();
  } },

  // He has slowed down.
  'caperoad/walk': talk('caperoad/walk', 'caperoad/dusk.svg', { zoom: 1.25, at: [900, 760], blur: 3 }, { light: [1, 0.96, 0.98] }),

  // The grain's off.
  'caperoad/petals': { light: [1, 0.96, 0.98], draw(s) {
    atStone(s);
    s.painted('caperoad/petals');
    s.sink();
  } },

  // He'd have seen it.
  'caperoad/first': { light: [1, 0.96, 0.98], draw(s) {
    atStone(s);
    s.painted('caperoad/first');
    s.sink();
  } },

  // She has started on a pear, and stops half-way round.
  'lighthouse/pear': onStep('lighthouse/pear', { transform: 'translate(-560 -330) scale(1.6)', blur: 3 }),
  'lighthouse/knife': onStep('lighthouse/knife', { transform: 'translate(-560 -330) scale(1.6)', blur: 3 }),

  // Everybody gets a third.
  'lighthouse/quince': { draw(s) {
    s.place('lighthouse/day.svg', { zoom: 1.6, at: [810, 700], blur: 7 });
    s.painted('lighthouse/quince');
    s.sink();
  } },

  // They were his.
  'phone/chisels': { draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [860, 700], blur: 5 });
    s.painted('phone/chisels');
    s.sink();
  } },

  // You know that handwriting.
  'lighthouse/reads': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.5, at: [700, 700], blur: 5 });
    s.painted('lighthouse/reads');
    s.sink();
  } },

  // It's always been there.
  'lighthouse/bush': talk('lighthouse/bush', 'lighthouse/hill.svg', { zoom: 1.35, at: [860, 800], blur: 4 }, { behind: p => footing(p, [[490, 1690, 60], [660, 1738, 96], [890, 1716, 96], [1130, 1764, 90]], ['#0C1030', '#060818']) }),
  // I'll say good night here.
  'lighthouse/line': talk('lighthouse/line', 'lighthouse/hill.svg', { zoom: 1.35, at: [820, 700], blur: 4 }),
  // For the first time in half an hour it's quiet.
  'lighthouse/asleep': talk('lighthouse/asleep', 'lighthouse/hill.svg', { zoom: 1.35, at: [820, 700], blur: 4 }),

  // Only up to this gate.
  'lighthouse/gate': { draw: atGate },
  'lighthouse/gate_rain': { draw(s) { atGate(s); s.p.falls('rain'); } },

  // In the dark, to nobody.
  'caperoad/waves': { draw(s) {
    s.ground(() => downhill(s.p));
    s.painted('caperoad/waves');
    s.sink('#0A1030', 0.7);
  } },

  // You count them twice.
  'caperoad/twenty': { draw(s) {
    s.place('caperoad/rain.svg', { zoom: 1.3, at: [760, 800], blur: 3 });
    s.painted('caperoad/twenty');
    s.sink();
  } },

  // By common sense.
  'cliff/rungs': { draw(s) {
    s.ground(() => s.p.group({ blur: 3, transform: 'translate(-1180 -560) scale(1.9)' }, () => s.lend('cliff/ladder.svg', [1, 1, 1], ['lamp'])));
    s.painted('cliff/rungs');
    s.sink('#0A1230', 0.7);
  } },

  // There's something caught up here. And the last rung isn't where she left it.
  'cliff/climbed': talk('cliff/climbed', 'cliff/side.svg', { blur: 2 }, { sink: ['#0A1230', 0.7] }),
  'cliff/caught': talk('cliff/caught', 'cliff/side.svg', { zoom: 1.2, at: [740, 1060], blur: 3 }, { sink: ['#0A1230', 0.7] }),

  // It's silk.
  'saltmere/sock': talk('saltmere/sock', 'saltmere/day.svg', { zoom: 1.35, at: [760, 760], blur: 6 }),

  // Who did that?
  'cottage/photograph': talk('cottage/photograph', 'cottage/room.svg', {}),

  // It's five past nine.
  'cottage/rings': { draw(s) {
    s.place('cottage/room.svg');
    s.painted('cottage/rings');
    s.p.group({ 'data-light': 'flickers' }, () => {
      for (const [x, m] of [[786, -1], [992, 1]]) for (const r of [128, 164, 200]) {
        const at = a => `${(x + m * Math.sin(a) * r).toFixed(0)} ${(384 - Math.cos(a) * r).toFixed(0)}`;
        s.p.path(`M${at(0.3)}A${r} ${r} 0 0 ${m > 0 ? 1 : 0} ${at(1.1)}`, 'none', { stroke: '#FFE9B8', strokeWidth: 9 - r / 40, strokeLinecap: 'round', opacity: 0.75 });
      }
    });
    s.sink();
  } },

  // She looks at your feet.
  'saltmere/beside': { draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.2, at: [900, 960], blur: 3 });
    for (const [x, y, w] of [[600, 1500, 150], [960, 1470, 190]]) s.p.ellipse(x + 60, y, w, 22, '#2A2048', { opacity: 0.35, blur: 10 });
    s.painted('saltmere/beside');
    s.sink();
  } },

  // It's meant kindly.
  'saltmere/claw': { draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.3, at: [860, 740], blur: 4 });
    s.painted('saltmere/claw');
    s.sink();
  } },

  // Mostly weather.
  'hut/box': { draw(s) {
    s.place('hut/door.svg', { zoom: 1.35, at: [810, 760], blur: 3 });
    s.painted('hut/box');
    s.sink();
  } },

  // He writes her name on it.
  'hut/lid': talk('hut/lid', 'hut/door.svg', { zoom: 1.4, at: [810, 760], blur: 3 }),
  // And then he'd have to decide something.
  'hut/chair': talk('hut/chair', 'hut/door.svg', { zoom: 1.35, at: [810, 760], blur: 3 }),

  // It should be oak.
  'wreck/join': { draw(s) {
    s.place('wreck/low_tide.svg', { zoom: 1.3, at: [560, 760], blur: 4 });
    s.painted('wreck/join');
    s.sink('#1B2238', 0.6);
  } },
};
