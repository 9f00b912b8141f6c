import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { leaves, branch } from './glassorchard.js';
import { meadow, tuft } from './land.js';

const night = ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'];

/** Grass, as it is seen from above: all blades lean away from the middle. */
function lawn(p, [x, y], [near, far, edge]) {
  p.path('M0 0H1620V1920H0Z', p.radial(x, y, 1300, [0, near], [0.4, far], [1, edge]));
  const random = dice(44), tones = ['#7FBCB8', '#3E7E88', '#1C4460', '#5A9CA4'], blades = tones.map(() => '');
  for (let i = 0; i < 2100; i++) {
    const u = random() * 1620, v = random() * 1920, a = Math.atan2(v - y, u - x) + (random() - 0.5) * 1.5, far = Math.hypot(u - x, v - y) / 900, long = 16 + 46 * Math.min(1, far) + random() * 18;
    const [c, d] = [Math.cos(a), Math.sin(a)], w = 3 + random() * 2.5, bow = (random() - 0.5) * 18;
    blades[i % 4] += `M${[u - d * w, v + c * w].map(Math.round)}q${[[c * 0.6, d * 0.6], [c, d]].flatMap(([x, y], k) => [x * long - d * (k ? -w : bow), y * long + c * (k ? -w : bow)]).map(Math.round)}l${[d * w - c * long, -c * w - d * long].map(Math.round)}`;
  }
  blades.forEach((d, i) => p.path(d, tones[i], { opacity: 0.62 }));
  for (let i = 0; i < 60; i++) { const u = random() * 1620, v = random() * 1920; for (let k = 0; k < 5; k++) p.ellipse(u + Math.cos(k * 1.26) * 8, v + Math.sin(k * 1.26) * 8, 5.5, 5.5, '#C4CCF4', { opacity: 0.75 }); p.ellipse(u, v, 4, 4, '#F4D890'); }
  for (let i = 0; i < 16; i++) leaves(p, [random() * 1620, random() * 1920], [46, 40], 3, i + 60);
}

/** Water from near, with a bank on its left; the moon lies in it. */
function shore(p) {
  meadow(p, 880, night, { flowers: ['#B8C4F0'], seed: 61 });
  const bank = [[1700, 980, 'c'], [1360, 1000], [1130, 1030], [950, 1080], [840, 1125], [765, 1205], [690, 1285], [550, 1335], [400, 1400], [-60, 1500, 'c']], water = [...bank, [-60, 1960, 'c'], [1700, 1960, 'c']];
  p.fill(water.map(([x, y, c]) => [x - 16, y - 26, c]), '#12214A');
  const random = dice(9);
  p.fill(water, p.linear(0, 980, 0, 1800, [0, '#8FB0DC'], [0.3, '#4C62A8'], [1, '#161A50']));
  p.inside(water, () => {
    p.path('M0 940H1620V1040Q1300 1090 1000 1060T0 1200Z', '#2C5878', { opacity: 0.55, blur: 8 });
    p.glow(1130, 1180, 360, 200, '#F4E6FF', 0.6);
    p.ellipse(1130, 1176, 120, 58, '#FBE8D4', { opacity: 0.9 });
    for (const [y, w] of [[1136, 80], [1156, 150], [1178, 110], [1200, 160], [1222, 90]]) p.stroke([[1130 - w, y], [1130, y + 4], [1130 + w, y]], '#4C62A8', 7, { opacity: 0.75 });
    for (let i = 0; i < 46; i++) { const x = 300 + random() * 1300, y = 1020 + random() * 700, w = 30 + random() * 90; p.stroke([[x, y], [x + w / 2, y + 4], [x + w, y]], '#C8DCF8', 3, { opacity: 0.35 }); }
  });
  // Stones and grass along its bank.
  for (let i = 0; i < bank.length - 1; i++) for (let k = 0; k < 5; k++) {
    const t = (k + random() * 0.6) / 5, x = bank[i][0] + (bank[i + 1][0] - bank[i][0]) * t, y = bank[i][1] + (bank[i + 1][1] - bank[i][1]) * t - 8, w = (15 + random() * 26) * (0.5 + i / 6);
    if (random() < 0.4) tuft(p, [x - 10, y], 70, 60 + i * 8, ['#24546E', '#5A9CA4', '#1A3C5C'], i * 9 + k + 2);
    p.ellipse(x + 3, y + w * 0.3, w, w * 0.55, '#141C48', { opacity: 0.7 });
    p.ellipse(x, y, w, w * 0.56, p.linear(x - w, y - w, x + w, y + w, [0, '#B4BCE4'], [0.5, '#6E78B0'], [1, '#343C78']));
  }
}

/** A bag that somebody has packed; the point is the middle of its foot. */
function bag(p, [x, y]) {
  const hide = { base: '#9A5E3A', dark: '#4E2C30', light: '#D8935A' };
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(8, 0, 92, 14, '#1E3C38', { opacity: 0.5, blur: 6 });
    p.path('M-26 -66C-26 -104 26 -104 26 -66', 'none', { stroke: hide.dark, strokeWidth: 9 });
    cloth(p, hide, [[-72, -6], [-78, -40], [-56, -70], [0, -74], [56, -70], [78, -40], [72, -6], [0, 4]], { from: [-70, -70], to: [70, 0], rim: false });
    p.fill([[-60, -70, 'c'], [60, -70, 'c'], [64, -40], [0, -26], [-64, -40]], p.linear(0, -70, 0, -26, [0, hide.light], [1, hide.base]));
    for (const u of [-30, 30]) { p.path(`M${u - 5} -68H${u + 5}V-18H${u - 5}Z`, hide.dark); p.path(`M${u - 8} -36H${u + 8}V-24H${u - 8}Z`, '#E6C25A'); }
  });
}

const digits = ['M7 0C1 0 1 22 7 22S13 0 7 0Z', 'M3 5L8 0V22', 'M1 5C2 -2 13 -2 12 6C11 12 1 18 1 22H13', 'M1 3C4 -2 13 -1 12 5C11 10 6 10 5 10C12 10 14 15 12 19C9 24 2 22 1 19', 'M10 22V0L1 15H14',
  'M12 0H3L2 10C8 7 13 10 13 15C13 23 3 24 1 19', 'M11 0C4 4 1 10 1 15C1 24 13 24 13 15C13 8 4 8 2 14', 'M1 0H13L5 22', 'M7 10C0 8 2 0 7 0S14 8 7 10C-1 12 0 22 7 22S15 12 7 10Z', 'M13 7C13 15 1 14 1 7C1 -2 13 -2 13 7C13 13 9 19 4 22'];

/** A month on a kitchen wall; the point is its upper left corner. One day has a ring. */
function calendar(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y}) rotate(1.5)` }, () => {
    p.path('M14 26H664V876H14Z', '#2A1430', { opacity: 0.45, blur: 16 });
    p.path('M0 0H640V840H0Z', p.linear(0, 0, 640, 840, [0, '#FFF8E8'], [0.6, '#F2E2C8'], [1, '#D6BC9C']));
    // A steam train, in the snow.
    p.inside('M24 24H616V250H24Z', () => {
      p.path('M0 0H640V260H0Z', p.linear(0, 24, 0, 250, [0, '#33508A'], [1, '#A8B8DC']));
      p.path('M0 196Q160 150 320 190T640 170V260H0Z', '#EEF2FF');
      for (const [u, v, r] of [[250, 96, 30], [290, 76, 36], [340, 66, 40], [400, 60, 36]]) p.ellipse(u, v, r, r * 0.8, '#F4F6FF', { opacity: 0.85 });
      p.path('M196 130H300V190H196ZM300 104H356V190H300ZM364 126H452V190H364ZM460 126H548V190H460Z', '#8C2C40');
      p.path('M214 96H234V132H214Z', '#3A2238');
      for (const u of [380, 414, 476, 510]) p.path(`M${u} 140H${u + 22}V162H${u}Z`, '#FFDC94');
      for (const u of [216, 252, 286, 326, 382, 434, 478, 530]) p.ellipse(u, 194, 13, 13, '#2A1C30');
    });
    for (let k = 0; k < 16; k++) { p.ellipse(30 + k * 38.6, 6, 6, 6, '#5A3A48'); p.path(`M${30 + k * 38.6} 6v-20`, 'none', { stroke: '#B8B2C4', strokeWidth: 6, strokeLinecap: 'round' }); }
    for (let k = 0; k <= 7; k++) p.path(`M${24 + k * 84.6} 286V810`, 'none', { stroke: '#B89C88', strokeWidth: 3 });
    for (let k = 0; k <= 6; k++) p.path(`M24 ${286 + k * 87.3}H616`, 'none', { stroke: '#B89C88', strokeWidth: 3 });
    for (let d = 1; d <= 31; d++) {
      const c = (d + 2) % 7, r = Math.floor((d + 2) / 7);
[...`${d}`].forEach((n, i) => p.group({ transform: `translate(${38 + c * 84.6 + i * 22} ${303 + r * 87.3}) scale(1.3)` }, () => p.path(digits[n], 'none', { stroke: c === 6 ? '#B8404A' : '#4A3A48', strokeWidth: 2.6, strokeLinecap: 'round', strokeLinejoin: 'round' })));
    }
    // In green ink.
    p.stroke([[118, 480], [60, 456], [12, 500], [30, 560], [86, 566], [116, 520], [92, 466], [40, 466]], '#1F8A5C', 9);
    p.path('M36 536q8 -14 14 0t14 0t14 0M130 500q9 -16 16 0t16 0t16 0t16 0M128 530q8 -14 14 0t14 0t14 0', 'none', { stroke: '#1F8A5C', strokeWidth: 5, strokeLinecap: 'round' });
  });
}

/** Both with brooms, and what they have before them. */
function sweeping(s, place, before, ground) {
  s.place(place, { zoom: 1.25, at: [810, 820], blur: 3 }, ground);
  for (const [x, y, wide] of [[530, 1300, 240], [1130, 1240, 210]]) s.p.ellipse(x, y, wide, 26, '#1E3C38', { opacity: 0.5, blur: 14 });
  s.painted('splinter/brooms', before);
  s.sink('#2A3A2C', 0.4);
}

/** They are up to their ankles in it. */
function fallen(p) {
  for (const [x, y, wide, high, seed] of [[1110, 1262, 250, 34, 5], [1200, 1330, 300, 40, 19], [560, 1330, 250, 34, 7], [860, 1376, 330, 40, 9], [1150, 1420, 300, 50, 11], [440, 1420, 320, 56, 13]]) {
    p.ellipse(x, y + high, +(wide * 1.1).toFixed(0), +(high * 0.8).toFixed(0), '#1E3C4C', { opacity: 0.3, blur: 14 });
    leaves(p, [x, y], [wide, high], Math.round(wide * high / 80), seed);
  }
}

/** A great many stars over a hill; it begins at a height. */
function starry(p, hill) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, hill + 60, [0, '#0E0F3C'], [0.5, '#27307C'], [0.85, '#5568B4'], [1, '#8C98D0']));
  const random = dice(23);
  // The broad band of those that are too many to be seen.
  p.group({ transform: 'translate(860 330) rotate(-24)', blur: 34 }, () => { for (const [x, y, w, h, o] of [[0, 0, 900, 120, 0.2], [-180, 10, 520, 70, 0.22], [260, -20, 420, 60, 0.24]]) p.ellipse(x, y, w, h, '#B8BCF4', { opacity: o }); });
  for (let i = 0; i < 900; i++) {
    const along = (random() - 0.5) * 1900, off = i % 2 ? (random() - random()) * 190 : (random() - 0.5) * 1500, x = 860 + along * 0.91 + off * 0.41, y = 330 - along * 0.41 + off * 0.91, r = 0.9 + random() ** 3 * 3.2;
    if (y < hill) p.ellipse(+x.toFixed(0), +y.toFixed(0), +r.toFixed(1), +r.toFixed(1), ['#FFFFFF', '#FFF0D0', '#CFE0FF'][i % 3], { opacity: +(0.45 + random() * 0.55).toFixed(2) });
  }
  for (const [x, y, r] of [[560, 300, 9], [820, 190, 11], [1010, 420, 8], [700, 520, 7], [1180, 290, 9], [400, 470, 8], [1270, 520, 7]]) {
    p.glow(x, y, r * 4.5, r * 4.5, '#DCE6FF', 0.5);
    p.path(`M${x} ${y - r * 2.6}Q${x} ${y} ${x + r * 2.6} ${y}Q${x} ${y} ${x} ${y + r * 2.6}Q${x} ${y} ${x - r * 2.6} ${y}Q${x} ${y} ${x} ${y - r * 2.6}Z`, '#FFFFFF');
  }
  p.path(`M0 ${hill}Q500 ${hill - 60} 1620 ${hill - 90}V1920H0Z`, '#24505A');
}

/** A letter is held up before the sun. */
const againstTheSun = name => ({ light: [1, 0.98, 0.94], draw(s) {
  s.place('orchard/day.svg', { zoom: 1.4, at: [761, 755], blur: 5 });
  s.shine('breathes', 830, 560, 620, 620, '#FFF0C0', 0.7);
  s.painted(name);
  s.sink('#2A3A2C', 0.5);
} });

export const glasshouse = {
  // You knelt down, and held your hand under water, as if it would come off.
  'lamp/pond': { light: [0.94, 0.95, 1], draw(s) {
    const { p } = s;
    s.place('orchard/pond.svg', {}, () => shore(p));
    p.ellipse(700, 1170, 330, 60, '#0C1236', { opacity: 0.55, blur: 22 });
    s.painted('lamp/pond');
    // Her hand is under water.
    p.glow(868, 1214, 96, 74, '#3E54A0', 0.95);
    p.glow(868, 1220, 70, 60, '#3E54A0', 0.6);
    for (const k of [1, 1.9, 3, 4.3]) p.ellipse(868, 1162, +(40 * k).toFixed(0), +(11 * k).toFixed(0), 'none', { stroke: '#D6E8FF', strokeWidth: +(6 - k).toFixed(1), opacity: +(0.85 - k * 0.14).toFixed(2) });
    s.sink('#101A3C', 0.8);
  } },

  // You lay on your back and looked up through us. There were a great many stars.
  'lamp/stars': { light: [0.94, 0.95, 1], draw(s) {
    s.ground(() => starry(s.p, 760));
    s.shine('breathes', 880, 330, 620, 300, '#C8D4FF', 0.22);
    s.painted('lamp/stars');
    s.group(undefined, () => {
      branch(s.p, [[1700, 130], [1420, 150], [1190, 60], [1060, -30]], 52);
      leaves(s.p, [1390, 90], [300, 110], 80, 6, 2);
      branch(s.p, [[-60, 210], [190, 150], [470, -20]], 44);
      leaves(s.p, [260, 90], [260, 110], 70, 9, 2);
    });
    s.sink('#101A3C', 0.7);
  } },

  // He was sitting at the rail, in his shirt.
  'lamp/listener': { light: [0.94, 0.9, 1], draw(s) {
    s.place('unlit/ferry.svg', { zoom: 1.25, at: [940, 880], blur: 2 });
    s.painted('lamp/listener');
    s.sink('#1A1034', 0.8);
  } },

  // The paddle went round. He watched the water come up on it, and fall off again.
  'lamp/names': { light: [0.9, 0.9, 1], draw(s) {
    s.place('unlit/ferry.svg', { zoom: 1.9, at: [1180, 860], blur: 6, dark: 0.15 });
    s.painted('lamp/names');
    s.sink('#1A1034', 0.8);
  } },

  // The writing on it is in green ink. You're the only person you know who uses green ink.
  'ink/label': { light: [1, 0.96, 0.94], draw(s) {
    s.place('train/net.svg', { zoom: 1.7, at: [994, 846], blur: 3 });
    s.painted('ink/label');
    s.sink('#2A1028', 0.7);
  } },

  // On the calendar, Monday has a ring round it.
  'ink/monday': { light: [1, 0.95, 0.92], draw(s) {
    const { p } = s;
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1400, [0, '#D8B090'], [0.5, '#A87C74'], [1, '#5A4060']));
      let stripes = '', buds = '';
      for (let x = 20; x < 1620; x += 108) { stripes += `M${x} 0H${x + 40}V1920H${x}Z`; for (let y = x % 216 ? 40 : 110; y < 1920; y += 140) buds += `M${x + 74} ${y}q-15 12 0 30q15 -18 0 -30M${x + 74} ${y + 30}v18`; }
      p.path(stripes, '#FFF0D8', { opacity: 0.1 });
      p.path(buds, '#8A4458', { stroke: '#7A6A58', strokeWidth: 3, opacity: 0.4 });
      p.glow(420, 120, 900, 800, '#FFE0A0', 0.45);
    });
    s.group(undefined, () => calendar(p, [900, 150]));
    s.painted('ink/monday');
    s.sink('#2A1830', 0.6);
  } },

  // There's something in it that you could blow away.
  'violets/violets': { light: [0.96, 0.95, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.5, at: [700, 760], blur: 8 });
    s.painted('violets/violets');
    s.sink('#1A1844', 0.7);
  } },

  // Hana puts the punch into your hand, and closes your fingers over it.
  'violets/cap': { light: [0.96, 0.94, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.3, at: [840, 700], blur: 5 });
    s.painted('violets/cap');
    s.sink('#1A1844', 0.7);
  } },

  // He walks to the wall, and lays his forehead against it.
  'bread/dawn': { light: [0.9, 0.94, 1], draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.5, at: [900, 800], blur: 6, dark: 0.1 });
    s.painted('bread/dawn');
    s.sink('#141C3C', 0.7);
  } },

  // The sun comes up behind the quinces, and throws all our colours on his back.
  'bread/wall': { draw(s) {
    s.place('orchard/day.svg', { zoom: 1.5, at: [900, 800], blur: 6 });
    s.painted('bread/wall');
    s.sink('#2A3A2C', 0.5);
  } },

  // You drew up your feet, in those boots, and looked very small.
  'cat/seat': { light: [0.98, 0.92, 0.98], draw(s) {
    s.place('court/hall.svg', { zoom: 2.5, at: [812, 802] });
    s.painted('cat/seat');
    s.sink();
  } },

  // They'd tied them in front.
  'scar/hat': { light: [0.92, 0.94, 0.98], draw(s) {
    s.place('orchard/wet.svg', { zoom: 1.3, at: [700, 760], blur: 5, dark: 0.1 }, () => s.p.group({ blur: 5 }, () => {
      branch(s.p, [[1300, 260], [1000, 130], [660, 90], [330, 130]], 110);
      leaves(s.p, [640, 70], [560, 150], 260, 12);
    }));
    s.painted('scar/hat');
    s.sink('#141C2C', 0.7);
  } },

  // So Alder looked up. He listened. Right over his head it was silent.
  'scar/alder': { light: [0.92, 0.94, 0.98], draw(s) {
    const { p } = s;
    s.ground(() => lawn(p, [810, 700], ['#A4B8A0', '#6E8E7C', '#2E4A4C']));
    p.fill([[500, 560], [1180, 640], [1320, 1300], [900, 1500], [420, 1360]], '#0C1A24', { opacity: 0.5, blur: 40 });
    s.painted('scar/alder');
    p.group({ blur: 6 }, () => {
      branch(p, [[1700, 420], [1480, 240], [1250, 120], [1060, 60]], 90);
      branch(p, [[1420, 200], [1330, 290], [1290, 400]], 40);
      leaves(p, [1250, 70], [300, 150], 130, 6);
      leaves(p, [1400, 330], [90, 190], 50, 8);
      leaves(p, [290, 90], [190, 130], 60, 9);
    });
    s.sink('#141C2C', 0.7);
  } },

  // It's the only clean thing he has.
  'bread/sock': { light: [1, 0.98, 0.94], draw(s) {
    s.place('valley/people.svg', { zoom: 1.2, at: [810, 860], blur: 6 });
    s.painted('bread/sock');
    s.sink('#2A3A2C', 0.5);
  } },

  // She holds it up against the light, and tilts it.
  'hail/letter': againstTheSun('hail/letter'),
  'lamp/against': againstTheSun('lamp/against'),

  // He's whispering. You can't hear it from where you are. We can.
  'splinter/whisper': { light: [1, 0.98, 0.95], draw(s) {
    const { p } = s;
    s.place('orchard/day.svg', { zoom: 1.4, at: [700, 860], blur: 6 });
    s.group(undefined, () => {
      leaves(p, [1240, 120], [420, 240], 170, 12, 3);
      // One of the old ones, from as near as one has to stand for that.
      const trunk = [[1150, 1960, 'c'], [1176, 1500], [1150, 1120], [1120, 800], [1090, 560], [1010, 380], [880, 260], [900, 226], [1060, 320], [1150, 440], [1176, 250], [1160, 60], [1230, 40], [1252, 260], [1262, 420], [1400, 250], [1620, 170, 'c'], [1620, 1960, 'c']];
      p.fill(trunk, p.linear(1060, 0, 1560, 0, [0, '#E8FBFA'], [0.12, '#A8DCE6'], [0.45, '#6FA8CC'], [0.8, '#4A78AC'], [1, '#3A5C94']));
      p.inside(trunk, () => {
        const random = dice(6);
        for (let i = 0; i < 26; i++) { const x = 1130 + i * 20, w = 5 + random() * 12; p.brush([[x + 30, 1940], [x + 16 * Math.sin(i), 1400], [x - 14, 1000], [x - 40 - i, 640], [x - 60 + i * 3, 380]], i % 3 ? '#DDF6F8' : '#39659A', w, undefined, { opacity: 0.3 }); }
        for (const [x, y, r, tone] of [[1270, 760, 70, '#F2A8C0'], [1360, 1130, 90, '#A896E8'], [1230, 1290, 60, '#8FD6DC'], [1420, 560, 80, '#F7DCC4']]) p.ellipse(x, y, r, r * 1.6, tone, { opacity: 0.35, blur: 22 });
        // It listens with a knot.
        p.ellipse(1164, 740, 44, 72, '#DDF6F8', { opacity: 0.55 }); p.ellipse(1166, 742, 33, 58, '#39659A', { opacity: 0.75 }); p.ellipse(1168, 748, 17, 38, '#12295A', { opacity: 0.8 });
        for (const k of [1.3, 1.7, 2.2]) p.ellipse(1166, 742, 44 * k, 72 * k, 'none', { stroke: '#39659A', strokeWidth: 4, opacity: +(0.5 / k).toFixed(2) });
      });
      p.stroke([[1150, 1960], [1176, 1500], [1150, 1120], [1120, 800], [1090, 560], [1010, 380]], '#FFFFFF', 8, { opacity: 0.8 });
      leaves(p, [930, 210], [170, 110], 50, 5, 1);
    });
    s.painted('splinter/whisper');
    s.sink('#2A3A2C', 0.5);
  } },

  // You sweep from the wall, and he sweeps from the pond. Nobody talks.
  'splinter/brooms': { light: [1, 0.98, 0.95], draw: s => sweeping(s, 'orchard/fallen.svg', () => fallen(s.p)) },

  // About half-way there's something lying in the grass. It's your bag.
  'splinter/bag': { light: [1, 0.98, 0.95], draw: s => sweeping(s, 'orchard/trees.svg', () => s.group('translate(800 1398) scale(1.5)', () => bag(s.p, [0, 0])), () => {
    const side = (k, wide) => Array.from({ length: 9 }, (_, i) => { const y = 862 + i * 140, far = Math.max(0, (y - 870) / 1050); return [k ? 856 + 392 * far ** 0.62 + wide * (far + 0.2) : 756 - 508 * far - wide * (far + 0.2), y]; });
    s.p.inside([...side(0, 70), ...side(1, 70).reverse()], () => meadow(s.p, 862, ['#B9D98E', '#7BAE6C', '#24523F', '#CBE58E', '#55905A'], { flowers: ['#FFFDF2', '#F2A8C0'], tufts: 90 }));
  }) },
};
