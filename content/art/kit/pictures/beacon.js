import { crowd } from '../crowd.js';
import { dice } from '../curve.js';
import { burning } from '../things.js';

const brick = ['#8A3A2A', '#A04A30', '#7A3028', '#94422C'];

/** The mouth of an oven, from inside: bricks that glow, and what burns before it. */
function mouth(p) {
  const random = dice(7), at = (a, r) => [810 + Math.cos(a) * r * 0.98, 640 + Math.sin(a) * r * 1.08];
  const hole = 'M0 0H1620V1920H0ZM290 1920V640C290 -10 1330 -10 1330 640V1920Z';
  p.inside(hole, () => {
    p.path('M0 0H1620V1920H0Z', '#3A1620');
    for (let ring = 0; ring < 4; ring++) {
      const r = 540 + ring * 130, n = 15 + ring * 3;
      for (let i = 0; i < n; i++) {
        const a = -Math.PI + (i + ring % 2 * 0.5) * Math.PI / n, b = a + Math.PI / n - 0.014;
        p.fill([[...at(a, r), 'c'], [...at(b, r), 'c'], [...at(b, r + 118), 'c'], [...at(a, r + 118), 'c']], brick[Math.floor(random() * 4)], { opacity: 1 - ring * 0.2 });
      }
      for (const side of [-1, 1]) for (let y = 650; y < 1900; y += 96) {
        const x = 810 + side * r * 0.98;
        p.fill([[x, y, 'c'], [x + side * 112, y, 'c'], [x + side * 112, y + 84, 'c'], [x, y + 84, 'c']], brick[Math.floor(random() * 4)], { opacity: 1 - ring * 0.2 });
      }
    }
  }, 'evenodd');
  p.path('M290 1920V640C290 -10 1330 -10 1330 640V1920', 'none', { stroke: '#FFB060', strokeWidth: 16, opacity: 0.85 });
  p.path('M290 1920V640C290 -10 1330 -10 1330 640V1920', 'none', { stroke: '#FF7A30', strokeWidth: 70, opacity: 0.4, blur: 18 });
}

/** Flames with their feet at `y`, which are thin at their tips. */
export function flames(p, y, seed, [low, high], [foot, tip], opacity) {
  const random = dice(seed);
  for (let x = 160; x < 1480; x += 96) {
    const h = low + random() * (high - low), w = 80 + random() * 50, lean = (random() - 0.5) * 120, of = (a, b) => `${(x + a).toFixed(0)} ${(y - h * b).toFixed(0)}`;
    const fill = p.linear(0, y, 0, y - h, [0, foot, opacity], [0.45, tip, opacity * 0.8], [1, tip, 0]);
    p.path(`M${of(-w, 0)}C${of(-w * 1.5, 0.4)} ${of(lean - w * 0.9, 0.55)} ${of(lean, 1)}C${of(lean * 0.3 + w * 0.1, 0.7)} ${of(w * 1.7, 0.45)} ${of(w, 0)}Z`, fill);
  }
}

/** What a match burns with. */
export function match(s, [x, y], size = 1) {
  const { p } = s;
  s.shine('flickers', x, y, 300 * size, 300 * size, '#FFB347', 0.4);
  p.group({ transform: `translate(${x} ${y + 40 * size}) scale(${size})` }, () => {
    p.glow(0, -40, 110, 110, '#FFE0A0', 0.9);
    burning(p);
  });
}

/** What is left in the frame of a large window in [x, y, wide, high] when a stone has gone through its middle. `oven/window.svg` shows it from inside. */
function brokenPane(p, [x, y, w, h]) {
  const at = ([u, v]) => `${(x + w * (1 - u / 720)).toFixed(0)} ${(y + h * v / 560).toFixed(0)}`, line = points => 'M' + points.map(at).join('L');
  const pieces = [
    [[182, 0], [154, 42], [112, 34], [84, 110], [56, 94], [40, 208], [20, 180], [0, 274]], [[270, 0], [282, 42], [310, 76], [340, 174], [350, 60], [386, 0]], [[486, 0], [550, 30], [570, 88], [630, 112], [642, 192], [680, 214], [686, 304], [720, 366]],
    [[720, 432], [690, 474], [654, 454], [624, 512], [558, 524], [520, 560]], [[202, 560], [236, 530], [274, 540], [320, 506], [348, 544], [402, 530], [432, 560]], [[0, 334], [26, 400], [20, 454], [74, 484], [88, 528], [154, 560]],
  ], corners = [[[0, 0]], [], [[720, 0]], [[720, 560]], [], [[0, 560]]];
  p.path(pieces.map((edge, i) => line([...edge, ...corners[i]]) + 'Z').join(''), '#F4E6E0', { opacity: 0.3 });
  p.path([[[112, 34], [76, 0]], [[84, 110], [36, 60], [0, 50]], [[40, 208], [0, 170]], [[570, 88], [622, 0]], [[630, 112], [676, 46], [720, 24]], [[642, 192], [720, 144]], [[654, 454], [684, 510], [720, 526]], [[74, 484], [36, 518], [30, 560]]].map(line).join(''), 'none', { stroke: '#FFF4E4', strokeWidth: 2.5, opacity: 0.6 });
  const edges = pieces.map(line).join('');
  p.path(edges, 'none', { stroke: '#8E6A6E', strokeWidth: 8, strokeLinejoin: 'round', opacity: 0.6 }); p.path(edges, 'none', { stroke: '#FFF6E2', strokeWidth: 3, strokeLinejoin: 'round' });
}

/** The front of the café at midnight, from the edge of the quay; where its window was is a door of light. */
export function front(p) {
  const hole = [[470, 968, 'c'], [470, 430, 'c'], [1150, 430, 'c'], [1150, 968, 'c']];
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1100, [0, '#1C1C48'], [0.6, '#3E3C78'], [1, '#7C74A8']));
  // Houses that one only guesses.
  for (const [x, w, y, tone] of [[-40, 260, 330, '#34336A'], [1400, 300, 300, '#34336A'], [200, 200, 250, '#2E2C60'], [1230, 210, 270, '#2E2C60']]) p.path(`M${x} 1000V${y}L${x + w / 2} ${y - 130}L${x + w} ${y}V1000Z`, tone, { blur: 7 });
  p.path('M340 1000V300L810 60L1280 300V1000Z', p.linear(0, 60, 0, 1000, [0, '#2C2456'], [1, '#3C2A50']), { blur: 1.5 });
  for (let y = 330; y < 980; y += 34) p.stroke([[350, y], [1270, y]], '#1E1840', 3, { opacity: 0.5 });
  for (const x of [640, 890]) {
    p.path(`M${x} 300V176H${x + 90}V300Z`, '#1A1838');
    p.path(`M${x + 45} 176V300M${x} 238H${x + 90}`, 'none', { stroke: '#4A3E70', strokeWidth: 7 });
  }
  // Fire, and what it shines through.
  p.fill(hole, p.radial(810, 760, 480, [0, '#FFC868'], [0.6, '#E8863C'], [1, '#8E3E38']));
  p.inside(hole, () => {
    const oven = [[560, 520, 'c'], [1060, 520, 'c'], [1080, 980, 'c'], [540, 980, 'c']];
    p.fill(oven, '#7A3430');
    p.inside(oven, () => { for (let row = 0; row < 14; row++) for (let x = 520 + row % 2 * 33; x < 1100; x += 66) p.path(`M${x} ${528 + row * 34}h60v28h-60Z`, '#A04C34', { opacity: 0.7 }); });
    p.fill([[545, 506, 'c'], [1075, 506, 'c'], [1075, 530, 'c'], [545, 530, 'c']], '#5A2A30');
    const arch = 'M620 990V730C620 560 1000 560 1000 730V990Z';
    p.path(arch, '#FFB040', { blur: 26 });
    p.path(arch, p.radial(810, 800, 300, [0, '#FFFFFF'], [0.5, '#FFF6CC'], [1, '#FFCE70']));
  });
  p.fill([[442, 400, 'c'], [1178, 400, 'c'], [1178, 440, 'c'], [442, 440, 'c']], '#5A3440');
  for (const x of [442, 1150]) p.fill([[x, 420, 'c'], [x + 28, 420, 'c'], [x + 28, 990, 'c'], [x, 990, 'c']], '#5A3440');
  brokenPane(p, [470, 438, 680, 526]);
  for (let i = 0; i < 14; i++) {
    const x = 414 + i * 56.6;
    p.path(`M${x + 20} 318H${x + 70 - (i > 6 ? 10 : 0)}L${x + 56.6} 408Q${x + 28} 436 ${x} 408Z`, i % 2 ? '#B8AEC8' : '#8A3444');
  }
  p.fill([[430, 962, 'c'], [1190, 962, 'c'], [1190, 996, 'c'], [430, 996, 'c']], '#7A4A48');
  p.path('M430 962H1190V970H430Z', '#FFD99A');
}

/** What is left of the café's window, from near: its sill at `y`, splinters that stand in it, and the wall below. */
export function sill(p, y) {
  const random = dice(5);
  p.path(`M0 ${y}H1620V1920H0Z`, '#2C1E3E');
  for (let row = 0; row < 9; row++) for (let x = -60 - row % 2 * 70; x < 1620; x += 140) p.path(`M${x} ${y + 66 + row * 66}h130v56h-130Z`, ['#4A2C48', '#44283F', '#523250'][Math.floor(random() * 3)]);
  for (const [x, w, h, lean] of [[236, 150, 210, 30], [330, 90, 96, -24], [1240, 80, 84, 20], [1300, 170, 236, -46]]) {
    p.path(`M${x} ${y + 12}L${x + w / 2 + lean} ${y - h}L${x + w} ${y + 12}Z`, '#D8E4FF', { opacity: 0.24 });
    p.path(`M${x} ${y + 12}L${x + w / 2 + lean} ${y - h}L${x + w} ${y + 12}`, 'none', { stroke: '#F4F0FF', strokeWidth: 5, opacity: 0.8 });
  }
  p.path(`M0 ${y}H1620V${y + 54}H0Z`, p.linear(0, y, 0, y + 54, [0, '#C88858'], [0.16, '#8A5244'], [1, '#5A3440']));
  p.path(`M0 ${y}H1620V${y + 7}H0Z`, '#FFD99A');
}

/** Two letters on the stern of the Constance, from so near that one sees the brush's strokes; the last has had one coat, and a part of the other. */
function lastLetters(p) {
  const random = dice(9);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#7E7CA8'], [0.5, '#A6A4C8'], [1, '#54568C']));
  const stern = [[-20, 60, 'c'], [980, 150, 'c'], [1010, 700], [900, 1290, 'c'], [-20, 1330, 'c']];
  p.fill(stern, '#5C4A52');
  p.inside(stern, () => {
    for (let i = 0; i < 13; i++) {
      const y = 70 + i * 98;
      p.path(`M-20 ${y}L1020 ${y + 60}V${y + 152}L-20 ${y + 92}Z`, ['#655058', '#5A4850', '#6E5860'][i % 3]);
      p.path(`M-20 ${y + 92}L1020 ${y + 152}`, 'none', { stroke: '#2E2430', strokeWidth: 7 });
      for (let k = 0; k < 6; k++) { const v = y + 10 + random() * 76; p.stroke([[random() * 300, v], [400 + random() * 500, v + 30]], '#3E3038', 3, { opacity: 0.4 }); }
    }
    p.path('M-20 250L610 290V850L-20 870Z', p.linear(0, 250, 0, 870, [0, '#3E6A94'], [1, '#2E4E7A']));
    p.path('M-20 250L610 290V850L-20 870', 'none', { stroke: '#E8DCC0', strokeWidth: 12 });
    for (const [x, y] of [[700, 240], [760, 900], [860, 560]]) { p.ellipse(x, y, 15, 15, '#2A2028'); p.ellipse(x - 4, y - 5, 7, 6, '#9A7A6A'); }
  });
  const white = '#F6F1E6', letter = (points, opacity = 1) => { p.stroke(points.map(([x, y]) => [x + 5, y + 8]), '#1E2C4C', 58, { opacity: 0.3 * opacity, strokeLinecap: 'butt' }); p.stroke(points, white, 56, { opacity, strokeLinecap: 'butt' }); };
  p.body.push('<g transform="translate(56 84) scale(0.86)">');
  letter([[290, 430], [190, 382], [70, 420], [30, 560], [70, 700], [190, 740], [290, 690]]);
  // One coat: the wood shows through.
  for (const line of [[[378, 380], [378, 742]], [[350, 398], [560, 410]], [[350, 556], [520, 562]], [[350, 716], [560, 714]]]) letter(line, 0.42);
  for (const line of [[[378, 380], [378, 742]], [[350, 398], [560, 410]], [[350, 556], [520, 562]], [[350, 716], [452, 715]]]) letter(line);
  for (const [x, y, h] of [[392, 742, 46], [430, 742, 26]]) p.stroke([[x, y], [x, y + h]], white, 8);
  p.body.push('</g>');
}

/** People before an oven, as its fire sees them; `burns` draws what lies in it. */
export function fromFire(s, people, burns) {
  const { p } = s;
  s.place('oven/window.svg', { zoom: 2, at: [1150, 620], blur: 4, dark: 0.25 });
  s.painted(people);
  p.glow(810, 1500, 900, 900, '#FF9A3C', 0.5);
  p.group({ transform: 'translate(0 1920) scale(1 1.07) translate(0 -1920)' }, () => mouth(p));
  s.sink('#5A1C10', 0.3);
  const fire = (feet, layers) => p.group({ 'data-light': 'flickers' }, () => p.moves('leap', [810, feet], 2.6, () => p.group({ blur: 7 }, () => layers.forEach(layer => flames(p, feet, ...layer)))));
  const back = [[3, [540, 820], ['#FF5A24', '#FF7A30'], 0.9], [5, [420, 660], ['#FF9A34', '#FFA83C'], 0.95]], front = [[8, [300, 520], ['#FFF0B8', '#FFD25E'], 1]];
  if (burns) { fire(1760, back); burns(); fire(1850, front); } else fire(1960, [...back, ...front]);
  const random = dice(21);
  for (let i = 0; i < 46; i++) p.ellipse(330 + random() * 960, 300 + random() * 1100, 2 + random() * 4, 2 + random() * 4, '#FFD27A', { opacity: 0.5 + random() * 0.5 });
}

export const beacon = {
  // He holds it up to the fire, and turns it round.
  'oven/palm': { light: [1, 0.94, 0.92], draw(s) {
    s.place('oven/night.svg', { zoom: 1.5, at: [1000, 700], blur: 6, dark: 0.3 });
    s.painted('oven/palm');
    s.shine('flickers', 1500, 1250, 900, 900, '#FF9A3C', 0.3);
    s.sink('#1A0A14', 0.7);
  } },

  // He kneels down, and puts his black face in her lap.
  'lisle/lap': { light: [1, 0.92, 0.92], draw(s) {
    s.place('lisle/ballroom.svg', { zoom: 1.5, at: [700, 700], blur: 4, dark: 0.15 });
    s.painted('lisle/lap');
    s.sink('#1E0C1C', 0.7);
  } },

  // When the candles are out he's still sitting there.
  'lisle/bench': { light: [0.92, 0.9, 1], draw(s) {
    s.place('lisle/ballroom.svg', { zoom: 1.25, at: [810, 760], blur: 2, dark: 0.5 });
    s.painted('lisle/bench', () => {
      for (const [x, high, lean] of [[392, 74, 1], [470, 46, -1], [1250, 62, 1]]) {
        const y = 302 - high;
        s.p.brush([[x, 304], [x, y]], '#B9A98F', 26, () => 1);
        s.p.brush([[x - 5, 302], [x - 5, y + 6]], '#E8DCC0', 8, () => 1);
        s.p.stroke([[x, y], [x + 2, y - 12]], '#2A1E28', 4);
        s.p.stroke([[x + 2, y - 16], [x + 14 * lean, y - 60], [x - 8 * lean, y - 110], [x + 10 * lean, y - 170]], '#D8D4F0', 7, { opacity: 0.28, blur: 4 });
      }
    });
    s.sink();
  } },

  // It's just where your hand would be, if you were waiting.
  'unlit/arm': { draw(s) {
    s.place('unlit/cottage.svg', { zoom: 1.5, at: [820, 900], blur: 5 });
    s.painted('unlit/arm');
    s.dim([760, 760], 1250, '#0A0616', 0.8);
    match(s, [671, 812], 0.7);
  } },

  // He sets it down one square further on.
  'cottage/draughts': { light: [1, 0.95, 0.9], draw(s) {
    s.place('cottage/gale.svg', { zoom: 1.5, blur: 5 });
    s.painted('cottage/draughts');
    s.sink('#1A0E18', 0.7);
  } },

  // He puts one finger on his palm, and takes it away.
  'oven/mark': { light: [1, 0.94, 0.92], draw(s) {
    s.place('oven/night.svg', { zoom: 2, at: [1000, 700], blur: 9, dark: 0.4 });
    s.painted('oven/mark');
    s.sink('#1A0A14', 0.7);
  } },

  // As you do to keep a lid on.
  'cottage/lid': { light: [1, 0.95, 0.92], draw(s) {
    s.place('cottage/gale.svg', { zoom: 1.6, at: [810, 700], blur: 7, dark: 0.3 });
    s.painted('cottage/lid');
    s.sink('#1A0E18', 0.75);
  } },

  // Every window is lit. The whole hill is shining.
  'lighthouse/windows': { light: [0.9, 0.88, 1], draw(s) {
    s.place('saltmere/night.svg', { zoom: 2, at: [690, 850] }, () => {
      for (const line of [[[520, -20], [520, 1920]], [[1210, -20], [1210, 1920]], [[-20, 250], [810, 214], [1640, 250]]]) s.p.stroke(line, '#3A2A52', 22);
    });
    s.painted('lighthouse/windows');
    s.sink();
  } },

  // It goes out into the white, and doesn't come back.
  'quay/shout': { light: [1, 0.95, 0.96], draw(s) {
    const { p } = s;
    s.ground(() => p.group({ transform: 'translate(-519 -810) scale(1.64 2.1)', blur: 3 }, () => front(p)));
    s.painted('quay/shout', () => {
      sill(p, 1236);
      crowd(p, [{ y: 2350, size: 1.1, groups: [[300, 480, 2], [1160, 1340, 2]], light: [0.3, 0.26, 0.44] }], { seed: 12, of: 'back' });
    });
    s.shine('flickers', 810, 760, 760, 620, '#FFC060', 0.2);
    for (const [x, y, w, o] of [[330, 1130, 520, 0.34], [1330, 1060, 480, 0.3]]) p.glow(x, y, w, 120, '#C8C4E8', o);
    s.sink('#140C28', 0.8);
  } },

  // "All in but one. Kettle on."
  'lighthouse/bowls': { light: [0.98, 0.92, 1], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.15, at: [810, 1085] }, () => {
      for (const [x, y, w] of [[760, 1340, 210], [690, 1470, 150], [1010, 1344, 110]]) s.p.ellipse(x, y, w, w * 0.2, '#14061E', { opacity: 0.45, blur: 10 });
    });
    s.painted('lighthouse/bowls');
    s.sink('#140C28', 0.8);
  } },

  // He has twelve matches left. He on sixty-one, you on sixty-three.
  'stairs/sixty': { light: [1, 0.95, 0.92], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#1A1428'));
    s.painted('stairs/sixty');
    s.dim([840, 700], 1050, '#0A0616', 0.8);
    match(s, [916, 760], 0.9);
  } },

  // He does it in five strokes.
  'norrey/letter': { light: [0.98, 0.94, 0.98], draw(s) {
    const { p } = s;
    s.ground(() => {
      lastLetters(p);
      for (const [x, y, w, h, o] of [[1300, 520, 620, 420, 0.6], [1180, 1000, 700, 130, 0.5], [200, 1180, 700, 90, 0.4]]) p.glow(x, y, w, h, '#E4E2F4', o);
      // The boat that they stand in.
      p.brush([[-40, 1330], [600, 1268], [1200, 1262], [1660, 1320]], '#2F8A66', 90, () => 1);
      p.brush([[-40, 1290], [600, 1228], [1200, 1222], [1660, 1280]], '#D8A060', 30, () => 1);
      p.path('M-20 1370Q800 1270 1640 1360V1920H-20Z', p.linear(0, 1300, 0, 1800, [0, '#8A5434'], [1, '#5A3428']));
    });
    s.painted('norrey/letter');
    s.shine('flickers', 1240, 1300, 700, 560, '#FFB860', 0.3);
    s.sink('#1A1838', 0.8);
  } },

  // It fits as if it had been poured.
  'boathouse/chisels': { light: [1, 0.95, 0.92], draw(s) {
    s.place('boathouse/night.svg', { zoom: 2, blur: 6, dark: 0.4 });
    s.painted('boathouse/chisels');
    s.sink('#1A0E18', 0.75);
  } },

  // She holds the P back for a second, and reads the word again.
  'oven/chair': { light: [1, 0.94, 0.92], draw(s) {
    s.place('oven/window.svg', { zoom: 1.7, at: [1050, 640], blur: 6, dark: 0.3 });
    s.painted('oven/chair');
    s.shine('flickers', 1480, 900, 900, 900, '#FF9A3C', 0.36);
    s.sink('#1A0A14', 0.7);
  } },

  // It's quiet for so long that a sheep looks in at the door.
  'cottage/damper': { light: [0.98, 0.94, 0.96], draw(s) {
    s.place('cottage/day.svg', { zoom: 1.45, at: [1080, 720], blur: 5 });
    s.painted('cottage/damper');
    s.sink('#1A1228', 0.75);
  } },
};
