// The night on which all Saltmere's furniture burns: see ../../studio/scenes/midnight.py.
import { crowd } from '../crowd.js';
import { dice } from '../curve.js';
import { talk } from '../talk.js';
import { front, fromFire, match, sill } from './beacon.js';
import { farLight } from './doors.js';
import { white } from './homecoming.js';

const arch = (x, top, foot) => `M${810 - x} ${foot}V${top + x}A${x} ${x} 0 0 1 ${810 + x} ${top + x}V${foot}Z`;

/** The front of the oven, before anybody has moved its iron door. */
function ovenFront(p) {
  const random = dice(4), wall = ['#7C4238', '#6E3832', '#884A3C'];
  p.path('M0 0H1620V2020H0Z', '#3E2026');
  for (let row = 0; row < 28; row++) for (let x = -60 - row % 2 * 70; x < 1620; x += 140) p.path(`M${x} ${row * 72}h131v63h-131Z`, wall[Math.floor(random() * 3)]);
  // Stones round its mouth.
  for (let i = 0; i < 17; i++) {
    const a = Math.PI * (1 + i / 17), b = Math.PI * (1 + (i + 1) / 17) - 0.02, at = (t, r) => `${(810 + Math.cos(t) * r).toFixed(0)} ${(560 + Math.sin(t) * r).toFixed(0)}`;
    p.path(`M${at(a, 300)}L${at(b, 300)}L${at(b, 392)}L${at(a, 392)}Z`, ['#A06450', '#925846'][i % 2]);
  }
  for (const x of [418, 1110]) for (let y = 566; y < 1120; y += 92) p.path(`M${x} ${y}h92v84h-92Z`, '#985C4A');
  p.path(arch(300, 260, 1120), '#2A1A20');
  p.path(arch(288, 272, 1060), p.linear(522, 270, 1098, 1060, [0, '#6E6676'], [0.4, '#4E4858'], [1, '#5A3E42']));
  for (const y of [470, 860]) {
    p.path(`M${y < 500 ? 546 : 522} ${y}H${y < 500 ? 1074 : 1098}V${y + 52}H${y < 500 ? 546 : 522}Z`, '#3C3644');
    for (let x = 570; x < 1070; x += 82) { p.ellipse(x, y + 26, 12, 12, '#8E8898'); p.ellipse(x - 3, y + 22, 5, 5, '#C8C2D0'); }
  }
  // What shines out below it.
  p.path('M512 1062H1108V1088H512Z', p.linear(512, 0, 1108, 0, [0, '#D8301A'], [0.5, '#FFB45A'], [1, '#D8301A']), { opacity: 0.55 });
  p.path('M512 1062H1108V1088H512Z', '#FF5A2A', { opacity: 0.44, blur: 16 });
  p.path(arch(294, 266, 1070), 'none', { stroke: '#E8401E', strokeWidth: 4, opacity: 0.5 });
  p.glow(810, 1080, 520, 300, '#F0481E', 0.35);
}

/** The underside of a table, which nobody has ever planed. On it a rabbit, by somebody who was small: each line is drawn twice, and not quite in the same place. */
function underside(p) {
  const random = dice(12);
  p.path('M0 0H1620V1920H0Z', '#8A5632');
  for (let i = 0; i < 7; i++) {
    const y = i * 300 - 40;
    p.path(`M0 ${y}H1620V${y + 292}H0Z`, p.linear(0, y, 0, y + 292, [0, ['#A56C40', '#9A6238', '#AE7446'][i % 3]], [1, ['#8A5632', '#80502E', '#925E38'][i % 3]]));
    for (let k = 0; k < 15; k++) {
      const v = y + 12 + random() * 268, bend = (random() - 0.5) * 26;
      p.stroke([[0, v], [400, v + bend], [900, v - bend], [1620, v + bend * 0.6]], '#6A3E24', 2 + random() * 3, { opacity: 0.35 });
    }
    p.path(`M0 ${y + 290}H1620V${y + 300}H0Z`, '#2A1618');
  }
  for (const [x, y] of [[1130, 430], [420, 1010]]) for (let r = 5; r > 0; r--) p.ellipse(x, y, r * 15, r * 8, r % 2 ? '#6A3E24' : '#7E4C2C');
  const crayon = (points, colour, width = 17) => { for (let k = 0; k < 3; k++) p.stroke(points.map(([x, y]) => [x + (random() - 0.5) * 13, y + (random() - 0.5) * 13]), colour, width * (0.5 + random() * 0.5), { opacity: 0.62, strokeDasharray: k ? `${30 + random() * 60} ${3 + random() * 5}` : undefined }); };
  const red = '#E8604C', blue = '#5E8ED8';
  p.group({ transform: 'translate(720 628) rotate(-5)' }, () => {
    crayon([[-130, 20], [-150, -80], [-70, -150], [60, -146], [130, -70], [110, 30], [30, 84], [-80, 76], [-132, 16]], red);
    crayon([[-86, -136], [-120, -290], [-84, -352], [-46, -290], [-44, -150]], red);
    crayon([[44, -148], [60, -300], [108, -346], [128, -280], [96, -120]], red);
    crayon([[-90, 76], [-170, 190], [-150, 330], [0, 376], [150, 330], [172, 190], [88, 66]], red);
    crayon([[-60, -50], [-50, -58], [-44, -46], [-56, -42]], blue, 20);
    crayon([[44, -52], [54, -60], [60, -46], [48, -44]], blue, 20);
    crayon([[-14, 0], [2, 10], [16, -2]], blue);
    crayon([[-50, 30], [0, 52], [54, 26]], blue, 12);
    for (const k of [-1, 1]) for (const v of [-8, 12]) crayon([[k * 50, 10], [k * 190, v * 2 - 6]], blue, 8);
    crayon([[160, 300], [214, 270], [230, 326], [176, 346]], blue);
    for (const x of [-70, 60]) crayon([[x - 34, 366], [x, 392], [x + 38, 364]], red);
  });
}

/** "Still here. H.", in pencil, by somebody who was not small any more; it begins at the point, and a capital is 90 high. */
function stillHere(p, [x, y], size) {
  const letters = [['M42 -72C36 -92 5 -94 5 -70C5 -48 44 -46 44 -21C44 5 6 5 1 -17', 56], ['M16 -78L14 -14C13 2 25 3 32 -7M1 -50L33 -53', 37], ['M8 -46L6 -9C6 3 15 2 20 -6M10 -65L10 -67', 25], ['M12 -90L7 -12C6 3 16 2 21 -6', 26], ['M12 -90L7 -12C6 3 16 2 21 -6', 62],
    ['M12 -90L6 1M8 -24C15 -48 38 -52 37 -26L35 -8C35 3 43 2 47 -5', 52], ['M5 -23L36 -28C35 -52 7 -50 5 -22C4 4 29 4 39 -10', 43], ['M9 -46L6 1M8 -24C12 -42 22 -50 32 -43', 36], ['M5 -23L36 -28C35 -52 7 -50 5 -22C4 4 29 4 39 -10', 46], ['M4 -2L5 0', 56], ['M10 -87L4 1M52 -90L46 2M7 -41L49 -45', 64], ['M4 -2L5 0', 0]];
  let at = 0;
  for (const [d, wide] of letters) {
    for (const [shift, width, opacity] of [[0, 7.4, 0.92], [1.6, 2.6, 0.6]]) p.group({ transform: `translate(${x + at * size} ${y + shift}) skewX(-5) scale(${size})` }, () => p.path(d, 'none', { stroke: '#231C2C', strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round', opacity }));
    at += wide;
  }
}

/** It's all that there is by the light of a match; `draw` is what it shines on. */
const byMatch = (draw, [x, y]) => ({ draw(s) {
  s.ground(() => draw(s.p));
  s.dim([x, y], 880, '#0A0616', 0.94);
  s.painted('unlit/match');
  match(s, [1130, 1030], 0.72);
  s.shine('flickers', x, y, 640, 600, '#FFB347', 0.24);
} });

export const midnight = {
  // Like a turtle's.
  'unlit/turtle': talk('unlit/turtle', 'unlit/cottage.svg', { zoom: 1.3, at: [760, 820] }, { light: [0.92, 0.9, 1] }),

  // She pushes it in the way one posts a letter.
  'oven/gold': { light: [1, 0.94, 0.9], draw(s) {
    fromFire(s, 'oven/gold');
    s.shine('flickers', 740, 1000, 460, 300, '#FFD25E', 0.3);
  } },

  // Then it's gone.
  'oven/dandelion': { light: [1, 0.94, 0.9], draw: s => fromFire(s, 'oven/dandelion') },

  // "I used to think he lived in there."
  'oven/handle': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(0 -60)', blur: 2.5 }, () => ovenFront(s.p)));
    s.painted('oven/handle');
    s.sink('#1A0A14', 0.85);
  } },

  // Open. It hits you in the face.
  'oven/door': { light: [1, 0.94, 0.9], draw: s => fromFire(s, 'oven/door') },

  // Shut. And it's night.
  'oven/shut': talk('oven/shut', 'oven/window.svg', { zoom: 2, at: [1150, 620], blur: 4, dark: 0.55 }, { light: [0.72, 0.7, 0.86], also: s => s.shine('breathes', 810, 1420, 800, 260, '#F0481E', 0.4), sink: ['#06030C', 0.9] }),

  // Long. Long.
  'signal/quay': { light: [0.82, 0.8, 0.96], draw(s) {
    const { p } = s;
    s.ground(() => {
      white(p);
      p.path('M0 0H1620V1920H0Z', '#16143C', { opacity: 0.34 });
      farLight(p, [560, 470], 1.2);
    });
    s.painted('signal/quay', () => crowd(p, [{ y: 2130, size: 0.86, groups: [[330, 480, 2], [1210, 1350, 2]], light: [0.3, 0.26, 0.44] }], { seed: 9, of: 'back' }));
    // The oven shines out behind them all, and fog drifts by.
    p.glow(1500, 1440, 620, 520, '#FFB860', 0.2);
    for (const [x, y, w, o] of [[380, 1180, 620, 0.2], [860, 1330, 700, 0.16]]) p.glow(x, y, w, 110, '#C8C4E8', o);
    s.sink('#140C28', 0.8);
  } },

  // On the underside there's a rabbit, in crayon.
  'unlit/under': byMatch(underside, [800, 720]),
  // Beneath it, and much later.
  'unlit/pencil': byMatch(p => {
    p.group({ transform: 'translate(-590 -1270) scale(1.9)' }, () => underside(p));
    stillHere(p, [350, 866], 1.78);
  }, [800, 850]),

  // At half past twelve your arms give out.
  'oven/hole': { light: [1, 0.95, 0.96], draw(s) {
    const { p } = s, random = dice(6);
    s.ground(() => p.group({ transform: 'translate(-519 -860) scale(1.64 2.1)', blur: 3 }, () => front(p)));
    s.painted('oven/hole', () => sill(p, 1290));
    // They steam.
    for (let i = 0; i < 90; i++) {
      const x = 480 + random() * 660, y = 300 + random() * 560, high = 130 + random() * 220, w = 9 + random() * 20, lean = (random() - 0.3) * 90;
      if ([[683, 520], [938, 505]].some(([u, v]) => Math.abs(x - u) < 150 && y > v - 130 && y - high < v + 130)) continue;          // faces stay clear
      p.stroke([[x, y], [x + 16 + lean * 0.2, y - high * 0.3], [x - 14 + lean * 0.5, y - high * 0.62], [x + 12 + lean, y - high]], '#FFF4E6', w, { opacity: +(0.2 + random() * 0.2).toFixed(2), blur: 9 });
    }
    s.shine('flickers', 810, 760, 760, 620, '#FFC060', 0.16);
    for (const [x, y, w, o] of [[330, 1190, 520, 0.3], [1330, 1140, 480, 0.26]]) p.glow(x, y, w, 120, '#C8C4E8', o);
    s.sink('#140C28', 0.8);
  } },
  // "Nearly home," it says.
  'quay/home': talk('quay/home', 'quay/fog.svg', { zoom: 1.4, at: [800, 860] }, { light: [0.94, 0.92, 1] }),
  // Can he see us?
  'quay/candles': talk('quay/candles', 'quay/fog.svg', { zoom: 1.2, at: [810, 860], blur: 3, dark: 0.26 }, { light: [0.94, 0.9, 0.96], also(s) {
    for (const [x, y] of [[505, 506], [794, 208], [1249, 910]]) { s.p.glow(x, y, 70, 80, '#FFF0C0', 0.8); s.shine('flickers', x, y + 30, 300, 320, '#FFB95A', 0.5); }
  } }),
};
