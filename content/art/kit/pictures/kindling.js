// What lines of "Mooring Lights" tell of while nobody talks: see ../../studio/scenes/kindling.py.
import { somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { lighthouse } from '../lighthouse.js';
import { talk } from '../talk.js';
import { mix } from './fog.js';

/** What one sees of steam, from the point up. */
export const wisps = (p, [x, y], lean) => { for (const [k, w] of [[-8, 10], [6, 16], [16, 12]]) p.stroke([[x, y], [x + k + lean * 0.3, y - 50], [x + k + 12 + lean * 0.5, y - 110], [x + k - 8 + lean * 0.8, y - 170], [x + k + 8 + lean, y - 230]], '#FFFFFF', w, { opacity: 0.34, blur: 7 }); };

/** Steam from a kettle on the boil. */
export const steam = (p, from, lean) => p.moves('waft', from, 4.2, () => wisps(p, from, lean));

/** The cottage's open door, from the room: outside it's night, and the tower's lamp goes round. */
function openDoor(p) {
  const random = dice(31), oak = { dark: '#4A2A30', base: '#8A5640', light: '#D69A62' };
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#11163E'], [0.45, '#27306A'], [1, '#54588E']));
  for (let i = 0; i < 60; i++) { const x = 390 + random() * 840, y = 40 + random() * 620, r = 1.2 + random() * 2.2; p.ellipse(x, y, r, r, '#E8ECFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
  for (const [x, y, w] of [[520, 640, 620], [1130, 760, 560]]) p.ellipse(x, y, w / 2, 34, '#9A9ACC', { opacity: 0.2, blur: 26 });
  // Its beam goes by behind her.
  for (const k of [1, 0.5]) {
    p.path(`M1074 318L300 ${190 - 110 * k}V${190 + 130 * k}L1074 338Z`, p.linear(1074, 0, 300, 0, [0, '#FFF0C0', 0.8], [0.5, '#FFE6AE', 0.45], [1, '#FFE2A0', 0.16]), { blur: 14 });
    p.path(`M1074 318L1400 ${390 - 60 * k}V${390 + 60 * k}L1074 338Z`, p.linear(1074, 0, 1400, 0, [0, '#FFF0C0', 0.7], [1, '#FFE2A0', 0.2]), { blur: 8 });
  }
  p.lit([0.6, 0.58, 0.86], () => lighthouse(p, [1074, 985], 780, { lit: true }));
  p.glow(1074, 328, 300, 280, '#FFE2A0', 0.85);
  p.ellipse(1074, 328, 34, 34, '#FFFBE8');
  p.fill([[300, 1010, 'c'], [560, 1000], [860, 975], [1080, 962], [1320, 985, 'c'], [1320, 1920, 'c'], [300, 1920, 'c']], p.linear(0, 960, 0, 1500, [0, '#56788A'], [0.3, '#34506A'], [1, '#161C38']));
  // The way up to its foot, which its own light shows.
  p.glow(1074, 985, 260, 70, '#FFE2A0', 0.4);
  p.fill([[1050, 966, 'c'], [1098, 966, 'c'], [1130, 1050], [1060, 1150], [1180, 1300], [1000, 1300], [960, 1150], [1056, 1050]], p.linear(0, 966, 0, 1300, [0, '#C8C0A8'], [0.4, '#7A88A0', 0.7], [0.95, '#4E5E7E', 0]), { opacity: 0.75 });
  for (let i = 0; i < 240; i++) { const x = 380 + random() * 860, y = 972 + random() ** 1.4 * 420, h = 8 + (y - 960) * 0.07, lean = random() * 14 - 5; p.brush([[x, y], [x + lean * 0.3, y - h * 0.6], [x + lean, y - h]], '#4A5E88', 5, t => 1 - t, { opacity: 0.5 }); }
  // The door has swung in, to the left, and the fire shines on its frame.
  p.path('M-20 -20H400V1940H-20Z', p.linear(0, 0, 400, 0, [0, '#5A3440'], [1, '#7E4C44']));
  p.path('M-20 -20H322L306 1940H-20Z', p.linear(0, 0, 322, 0, [0, '#1C5650'], [0.8, '#2C7C6C'], [1, '#4FA48E']));
  for (const x of [90, 206]) p.path(`M${x} -20L${x - 8} 1940`, 'none', { stroke: '#123C3E', strokeWidth: 7 });
  p.path('M1220 -20H1640V1940H1220Z', p.linear(1220, 0, 1640, 0, [0, '#A8745C'], [0.5, '#8A5A54'], [1, '#5E3A48']));
  for (const [x, side] of [[322, 1], [1220, -1]]) {
    p.path(`M${x} -20H${x + 78}V1940H${x}Z`, p.linear(x, 0, x + 78, 0, [0, side > 0 ? oak.base : oak.dark], [0.25, side > 0 ? oak.light : oak.base], [1, side > 0 ? oak.dark : oak.light]));
    for (const k of [22, 50]) p.stroke([[x + k, 60], [x + k + 5, 620], [x + k - 3, 1200], [x + k + 2, 1900]], oak.dark, 3, { opacity: 0.45 });
  }
  p.path('M322 -20H1298V54H322Z', p.linear(0, -20, 0, 54, [0, oak.light], [0.7, oak.base], [1, oak.dark]));
}

/** Roofs of Saltmere in the fog, row behind row, and the lamp's beam over them. */
function roofs(p) {
  const random = dice(9);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#23244E'], [0.4, '#4A4A80'], [0.75, '#7A74A4'], [1, '#8A7CA4']));
  for (const [x, y, w] of [[300, 170, 900], [1250, 300, 900], [560, 620, 1100]]) p.ellipse(x, y, w / 2, 46, '#A8A4CC', { opacity: 0.25, blur: 30 });
  p.lit([0.62, 0.58, 0.84], () => lighthouse(p, [1000, 1010], 620, { lit: true }));
  p.path('M0 560H1620V1100H0Z', p.linear(0, 560, 0, 960, [0, '#7A74A4', 0], [1, '#8A80AC']));
  p.group({ id: 'beam' }, () => {
    // It ends before the picture does, since it turns as a whole.
    for (const [reach, high] of [[-1000, 150], [600, 80]]) for (const k of [1, 0.45]) p.path(`M1000 466L${1000 + reach} ${466 - high * k}V${486 + high * k}L1000 486Z`, p.linear(1000, 0, 1000 + reach, 0, [0, '#FFF0C0', 0.8], [0.5, '#FFE6AE', 0.4], [0.85, '#FFE2A0', 0.1], [1, '#FFE2A0', 0]), { blur: 9 });
  });
  p.glow(1000, 476, 330, 300, '#FFE2A0', 0.8);
  p.ellipse(1000, 476, 34, 30, '#FFFBE8');
  p.glow(430, 1130, 620, 330, '#FFB469', 0.5);
  // The nearer a roof, the more of it is left by the fog.
  for (const [y, w, tone, shade] of [[860, 210, '#6E6696', '#625A8C'], [980, 270, '#544C80', '#484074'], [1130, 360, '#3A3264', '#2E2756'], [1330, 500, '#241C46', '#1A1338']]) {
    for (let x = -w * (0.3 + random() * 0.5); x < 1620;) {
      const wide = w * (0.8 + random() * 0.5), top = y - w * (0.05 + random() * 0.25), high = wide * 0.36;
      const windows = [0.2, 0.44, 0.7].filter(() => random() < 0.5);
      p.path(`M${x.toFixed(0)} ${(top + high).toFixed(0)}L${(x + wide * 0.2).toFixed(0)} ${top.toFixed(0)}H${(x + wide * 0.8).toFixed(0)}L${(x + wide).toFixed(0)} ${(top + high).toFixed(0)}Z`, tone);
      p.path(`M${(x + wide * 0.04).toFixed(0)} ${(top + high).toFixed(0)}H${(x + wide * 0.96).toFixed(0)}V1920H${(x + wide * 0.04).toFixed(0)}Z`, shade);
      p.path(`M${(x + wide * 0.2).toFixed(0)} ${top.toFixed(0)}H${(x + wide * 0.8).toFixed(0)}`, 'none', { stroke: '#FFE6B8', strokeWidth: +(w / 60).toFixed(1), opacity: 0.5 });
      p.path(`M${(x + wide * 0.62).toFixed(0)} ${(top + 8).toFixed(0)}v${(-w * 0.2).toFixed(0)}h${(w * 0.12).toFixed(0)}v${(w * 0.2).toFixed(0)}Z`, shade);
      if (y > 1100) for (let k = 1; k < 7; k++) p.path(`M${(x + wide * (0.2 - k * 0.028)).toFixed(0)} ${(top + high * k / 7).toFixed(0)}H${(x + wide * (0.8 + k * 0.028)).toFixed(0)}`, 'none', { stroke: shade, strokeWidth: +(w / 70).toFixed(1), strokeDasharray: `${(w / 9).toFixed(0)} ${(w / 40).toFixed(0)}`, strokeDashoffset: k * 23 });
      for (const at of windows) p.path(`M${(x + wide * at).toFixed(0)} ${(top + high + w * 0.12).toFixed(0)}h${(w * 0.1).toFixed(0)}v${(w * 0.15).toFixed(0)}h${(-w * 0.1).toFixed(0)}Z`, '#FFD08A', { opacity: +(0.3 + (y - 860) / 900).toFixed(2) });
      x += wide * (0.9 + random() * 0.25);
    }
    p.path(`M0 ${y}H1620V${y + w}H0Z`, p.linear(0, y, 0, y + w * 0.9, [0, '#8A80AC', 0], [1, '#8A80AC', 0.5 * (1 - (y - 860) / 700)]));
    p.ellipse(200 + random() * 1200, y + w * 0.3, 620, w * 0.16, '#B4AED2', { opacity: 0.22, blur: 28 });
  }
}

/** Tongues of fire, [from the middle, half as wide, high, lean], in a light tone below and a darker one above. */
export function tongues(p, list, [low, middle, high]) {
  for (const [x, w, h, lean] of list)
    p.fill([[x - w, 40], [x - w * 0.9, -h * 0.35], [x + lean * 0.6, -h * 0.6], [x + lean, -h, 'c'], [x + w * 0.7 + lean * 0.3, -h * 0.45], [x + w, -h * 0.1], [x + w * 0.8, 50], [x, 84]], p.linear(0, 80, 0, -h, [0, low], [0.5, middle], [1, high, 0.7]));
}

/** A broom that burns; the point is the middle of its brush. */
function burning(s, [x, y]) {
  const { p } = s, random = dice(3);
  s.shine('flickers', x, y - 40, 760, 760, '#FF9A3C', 0.5);
  p.group({ transform: `translate(${x} ${y}) rotate(-8)` }, () => {
    tongues(p, [[-66, 40, 230, -60], [-18, 58, 370, -90], [40, 52, 300, -40], [84, 34, 190, -20]], ['#FFB445', '#FF8A2E', '#E8482A']);
    tongues(p, [[-30, 34, 220, -50], [26, 36, 200, -30]], ['#FFF2C0', '#FFD060', '#FFA63C']);
  });
  for (let i = 0; i < 30; i++) { const k = random(); p.ellipse(x - 60 - k * 620 + random() * 130, y - 150 - k * 190 + (random() - 0.5) * 260, 2.5 + random() * 5, 2.5 + random() * 5, random() < 0.5 ? '#FFD98A' : '#FF9A4A', { opacity: +(0.95 - k * 0.6).toFixed(2) }); }
  s.shine('flickers', x, y - 60, 260, 300, '#FFE0A0', 0.5);
}

/** A fire of another colour in the oven's mouth: its glow from the top down, and its tongues, outside and within. */
function blaze(p, [top, middle, bottom], outer, inner) {
  p.path('M480 580H740V940H480Z', p.linear(0, 590, 0, 930, [0, top], [0.6, middle], [1, bottom]));
  p.group({ transform: 'translate(610 920) scale(0.5)' }, () => {
    tongues(p, [[-190, 80, 480, 40], [-60, 90, 600, -30], [90, 90, 540, 40], [220, 80, 420, -30]], outer);
    tongues(p, [[-130, 60, 300, 20], [10, 70, 380, -20], [150, 60, 310, 20]], inner);
  });
}

/** What the others bring, on their heads, as somebody 1000 high has it. */
const loads = [
  'M-230 -1000H230V-1052H-230ZM-210 -1052H-172L-182 -1330H-202ZM210 -1052H172L182 -1330H202ZM-120 -1052H-92L-98 -1270H-114ZM120 -1052H92L98 -1270H114Z',             // a table, with its legs up
  'M-120 -1000H120V-1040H-120ZM-116 -1040H-88V-1230H-112ZM116 -1040H88V-1230H112ZM-60 -1040H-38V-1190H-56ZM60 -1040H38V-1190H56Z',                                   // a stool
  'M-170 -1000H170V-1300H-170ZM-186 -1300H186V-1330H-186Z',                                                                                                 // a chest
  'M-130 -1000H130V-1040H-130ZM-130 -1040H-100V-1390H-130ZM130 -1040H100V-1390H130ZM-100 -1180H100V-1220H-100ZM-100 -1300H100V-1350H-100ZM-126 -1000H-100V-860H-122ZM126 -1000H100V-860H122Z',  // a chair, as one sits on it
];

/** The queue, from the quay up the hill: the farther off, the less one sees of it in the fog. */
function upTheHill(p) {
  const random = dice(31), names = ['fisher', 'girl', 'clerk', 'singer', 'baker', 'teacher', 'student', 'redhead', 'boy', 'aunt'];
  const hill = [[-40, 360, 'c'], [200, 282], [460, 232], [740, 214], [980, 268], [1180, 420], [1400, 640], [1660, 780, 'c'], [1660, 900, 'c'], [-40, 900, 'c']];
  p.fill(hill, p.linear(0, 210, 0, 860, [0, '#5C5288'], [0.55, '#7A6A96', 0.9], [1, '#8E7898', 0]));
  // The road up between the houses, whose windows are lit.
  const road = [[1270, 1150], [1262, 1010], [1130, 890], [930, 800], [760, 715], [700, 620], [790, 540], [720, 462], [540, 425], [400, 376], [450, 318], [600, 272], [720, 228]];
  const length = road.slice(1).map(([x, y], i) => Math.hypot(x - road[i][0], y - road[i][1])), all = length.reduce((a, b) => a + b);
  const at = far => { let i = 0; while (i < length.length - 1 && far > length[i]) far -= length[i++]; return road[i].map((v, k) => v + (road[i + 1][k] - v) * far / length[i]); };
  p.brush(road, '#B8A8C4', 120, t => (1 - t) ** 1.6 + 0.1, { opacity: 0.5, blur: 3 });
  for (const [x, y, w, h] of [[300, 470, 96, 66], [250, 330, 64, 44], [560, 372, 66, 44], [830, 470, 84, 58], [880, 352, 60, 42], [560, 590, 104, 72], [760, 300, 50, 34]]) {
    p.path(`M${x} ${y}V${y - h}L${x + w / 2} ${y - h * 1.6}L${x + w} ${y - h}V${y}Z`, '#4E4678');
    p.path(`M${x + w * 0.2} ${y - h * 0.7}h${w * 0.2}v${h * 0.34}h${-w * 0.2}ZM${x + w * 0.6} ${y - h * 0.7}h${w * 0.2}v${h * 0.34}h${-w * 0.2}Z`, '#FFD08A');
  }
  const line = [];
  for (let far = 0, size = 0; far < all; far += size * 330 + 6) { size = 0.47 * (1 - far / all) ** 1.7 + 0.05; line.push([at(far), size, far / all]); }
  for (const [i, [[x, y], size, far]] of [...line.entries()].reverse()) {
    p.lit([0.72 - far * 0.3, 0.58 - far * 0.22, 0.76 - far * 0.16], () => somebody(p, [x, y], size, 'waves-' + names[i * 3 % names.length], { flip: i % 2 > 0 }));
    p.path(loads[i % 4], mix(['#A8744C', '#8E5E44', '#B08452', '#9A6A54'][i * 3 % 4], '#5A4C78', far * 0.8), { stroke: mix('#4A2E30', '#3E3462', far), strokeWidth: 14, strokeLinejoin: 'round', transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size.toFixed(3)}) rotate(${((random() - 0.5) * 8).toFixed(1)})` });
    if (i % 4 === 2) { p.glow(x + size * 240, y - size * 520, size * 420, size * 420, '#FFC070', 0.6); p.glow(x + size * 240, y - size * 520, size * 70, size * 80, '#FFF0C0', 1); }
  }
  for (const [x, y, w, o] of [[520, 660, 700, 0.3], [900, 860, 800, 0.26]]) p.glow(x, y, w, 70, '#A594B4', o);
}

export const kindling = {
  // Behind her walks the purser, with a chair on each arm.
  'oven/chairs': talk('oven/chairs', 'oven/window.svg', { zoom: 1.3, at: [960, 800], blur: 4 }, { light: [1, 0.95, 0.93] }),

  // It's nearly as big as a chair.
  'oven/hat': talk('oven/hat', 'oven/window.svg', { zoom: 1.5, at: [1080, 900] }, { light: [1, 0.95, 0.93] }),

  // It goes out of the door, and along the quay, and up the hill.
  'quay/queue': { light: [0.97, 0.95, 1], draw(s) {
    s.place('quay/fog.svg', { zoom: 1.1, at: [810, 900], blur: 2.5 }, () => upTheHill(s.p));
    s.painted('quay/queue');
    s.sink();
  } },

  // "It was a good bench," says one.
  'oven/bench': talk('oven/bench', 'oven/window.svg', { zoom: 1.35, at: [1010, 820], blur: 4 }, { light: [1, 0.95, 0.93] }),
  // They've left her gap.
  'oven/three': talk('oven/three', 'oven/window.svg', { zoom: 1.5, at: [1080, 800] }, { light: [1, 0.95, 0.93] }),
  // If that's what they were wondering.
  'saltmere/wondered': talk('saltmere/wondered', 'lane/dry.svg', { zoom: 1.15, at: [810, 960], blur: 4 }),
  // "It's a good bench," she says.
  'saltmere/three': talk('saltmere/three', 'lane/dry.svg', { zoom: 1.15, at: [810, 960], blur: 4 }),

  // It burns green, and for a remarkably long time.
  'oven/green': { draw: s => s.place('oven/window.svg', {}, () => {
    const { p } = s;
    p.path('M640 1010L1240 1000L1500 1180L700 1260Z', '#4FBF6A', { blur: 30, opacity: 0.3 });
    p.glow(610, 760, 560, 520, '#4FD07A', 0.42);
    p.inside('M492 930V760Q500 600 620 592Q700 590 726 640V898Z', () => {
      blaze(p, ['#1E7A4A', '#58D67E', '#E6FFC8'], ['#B8F8B0', '#5ED884', '#2E9A5E'], ['#FFFFFF', '#E8FFD0', '#9CEE9A']);
      // What is left of an envelope.
      p.group({ transform: 'translate(604 872) rotate(-9)' }, () => {
        p.fill([[-70, -44, 'c'], [66, -44, 'c'], [70, 30, 'c'], [48, 38, 'c'], [34, 26, 'c'], [12, 42, 'c'], [-10, 28, 'c'], [-40, 40, 'c'], [-70, 26, 'c']], '#F4E4BC', { stroke: '#6A4A2A', strokeWidth: 5 });
        p.path('M-70 -44L-2 6L66 -44', 'none', { stroke: '#A8845A', strokeWidth: 4 });
        p.ellipse(-2, 2, 11, 11, '#B8303A');
      });
    });
  }) },

  // For the length of a breath the whole fire is blue.
  'oven/blue': { draw: s => s.place('oven/mirrors.svg', {}, () => {
    const { p } = s, blue = p.linear(560, 0, 1420, 0, [0, '#5AA8FF', 0.9], [0.6, '#4A90F4', 0.7], [1, '#3A70E0', 0.5]);
    for (const beam of ['M520 600L1360 279L1420 345L1360 411L690 945Z', 'M545 660L1360 319L1360 371L690 880Z']) p.path(beam, blue, { blur: 12, opacity: 0.7 });
    p.path('M640 1010L1240 1000L1500 1180L700 1260Z', '#3F86F0', { blur: 30, opacity: 0.4 });
    p.glow(330, 640, 620, 520, '#4A90FF', 0.6);
    p.inside('M492 930V760Q500 600 620 592Q700 590 726 640V898Z', () => {
      blaze(p, ['#2C62D8', '#5AB0FF', '#C8F0FF'], ['#A8E4FF', '#5AA8FF', '#3A78EC'], ['#FFFFFF', '#D8F6FF', '#8ACCFF']);
    });
  }) },

  // Then you breathe on it, and think of somebody.
  'oven/scrub': talk('oven/scrub', 'oven/window.svg', { zoom: 1.3, at: [820, 900], blur: 4 }, { light: [1, 0.95, 0.93], also: s => s.shine('flickers', 380, 620, 620, 620, '#FF9A3C', 0.2) }),

  // It takes him three attempts.
  'oven/halves': talk('oven/halves', 'oven/window.svg', { zoom: 1.4, at: [760, 800], blur: 4 }, { light: [1, 0.95, 0.93], also: s => s.shine('flickers', 330, 700, 620, 620, '#FF9A3C', 0.2) }),

  // She ties the string under her chin, and begins to be recognised.
  'quay/bollard': talk('quay/bollard', 'quay/fog.svg', { zoom: 1.15, at: [810, 900], blur: 3 }, { light: [0.96, 0.95, 1] }),

  // They all have their hands full of kettles.
  'crowd/boil': talk('crowd/boil', 'crowd/alongside.svg', { zoom: 1.25, at: [810, 860], blur: 4 }, { light: [0.96, 0.95, 1], things: p => [[396, 1300, -70], [1168, 1250, 30], [1342, 1078, 20]].forEach(([x, y, lean]) => steam(p, [x, y], lean)) }),

  // He came towards us, off the Teeth.
  'crowd/foot': talk('crowd/foot', 'crowd/moored.svg', { zoom: 1.35, at: [900, 860], blur: 4 }, { light: [0.96, 0.95, 1] }),

  // There's a mast of light on the hill.
  'lighthouse/beam': { draw(s) {
    s.ground(() => roofs(s.p));
    s.sink();
  } },

  // "I would."
  'cottage/asked': { draw(s) {
    s.ground(() => openDoor(s.p));
    s.shine('breathes', 1074, 328, 420, 380, '#FFE2A0', 0.3);
    s.painted('cottage/asked');
    s.shine('flickers', 810, 1500, 900, 700, '#FF9A4C', 0.16);
    s.sink();
  } },

  // She's writing with it.
  'lighthouse/broom': { draw(s) {
    s.ground(() => {
      const { p } = s;
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#1C1D44'], [0.5, '#3C3A70'], [1, '#6A6298']));
      for (const [x, y, w] of [[300, 250, 900], [1250, 520, 900], [500, 840, 1100], [1100, 1100, 1000]]) p.ellipse(x, y, w / 2, 60, '#9A94C0', { opacity: 0.25, blur: 34 });
      // The lantern behind her, from below: its dark panes, and its roof.
      p.group({ blur: 4 }, () => {
        p.path('M0 330H520V1920H0Z', p.linear(0, 0, 520, 0, [0, '#2A2850'], [0.7, '#4E4A78'], [1, '#24224A']));
        for (const x of [40, 230, 390, 490]) p.path(`M${x} 330V1920`, 'none', { stroke: '#191634', strokeWidth: 22 });
        for (const y of [720, 1180]) p.path(`M0 ${y + 40}Q300 ${y + 30} 524 ${y - 10}`, 'none', { stroke: '#191634', strokeWidth: 16 });
        p.path('M0 60Q330 90 590 300L560 352Q300 400 0 410Z', p.linear(0, 60, 400, 400, [0, '#7A2E4A'], [1, '#A84A50']));
        p.path('M0 410Q300 400 566 350', 'none', { stroke: '#E0905A', strokeWidth: 12, opacity: 0.7 });
      });
    });
    s.painted('lighthouse/broom');
    burning(s, [1222, 400]);
    s.sink();
  } },

  // "I know all of it."
  'saltmere/heavy': talk('saltmere/heavy', 'saltmere/rain.svg', { zoom: 1.4, at: [900, 700], blur: 4 }, { also: s => s.p.falls('rain'), sink: ['#1B2238', 0.6] }),

  // In case she'd like to write it down, and keep it.
  'saltmere/pencil': talk('saltmere/pencil', 'saltmere/rain.svg', { zoom: 1.4, at: [900, 700], blur: 4 }, { also: s => s.p.falls('rain'), sink: ['#1B2238', 0.6] }),

  // Round you first! Then the post!
  'quay/post': talk('quay/post', 'quay/gale.svg', { zoom: 1.25, at: [1000, 800], blur: 4 }, { also: s => s.p.falls('rain'), sink: ['#10142E', 0.7] }),

  // You turn it over. There's a drop of water in it.
  'cottage/washed': talk('cottage/washed', 'cottage/cold.svg', { zoom: 2, at: [420, 860], blur: 6 }, { light: [0.95, 0.92, 1] }),
};
