// Saltmere on the day without wind, and the night after it: what lies about while people are waiting.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { box, dice } from '../curve.js';
import { grass, lantern, table } from '../things.js';
import { scrawl } from './glimpses.js';
import { boatFromAbove } from './landfall.js';
import { candle } from './needlework.js';
import { writes } from './objects.js';
import { woodenRose } from './wedding.js';

/** A flame that stands on the point and leans aside by `lean`: `tones` are its colours from the outside in. */
function flame(p, [x, y, wide, high, lean], tones) {
  tones.forEach((tone, k) => {
    const w = wide * (1 - k * 0.3), h = high * (1 - k * 0.3);
    p.fill([[x + lean, y - h, 'c'], [x + w * 0.24 + lean * 0.4, y - h * 0.55], [x + w * 0.6, y - h * 0.2], [x + w * 0.3, y + 16], [x - w * 0.3, y + 16], [x - w * 0.56, y - h * 0.24], [x - w * 0.12 + lean * 0.2, y - h * 0.5]], tone);
  });
}

/** Flames that stand in a row. Every other one leaps with the rest. */
function blaze(p, [from, to], y, high, count, tones, seed) {
  const random = dice(seed), wide = (to - from) / count * 1.15;
  const flames = Array.from({ length: count }, (_, i) => [from + (to - from) * (i + 0.5) / count, y, wide, high * (0.55 + random() * 0.6), (random() - 0.5) * wide]);
  for (const k of [0, 1]) p.moves('leap', [(from + to) / 2, y], 1.9 + k * 0.6, () => flames.filter((_, i) => i % 2 === k).forEach(one => flame(p, one, tones)));
}

/** A shovel for coal, with its blade down; the point is the middle of its shaft. It has caught fire. */
function burningShovel(p, [x, y], angle) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    const charred = (d, wide, more) => { p.path(d, p.linear(-wide, 0, wide, 0, [0, '#D8561E'], [0.22, '#4A1A1A'], [0.7, '#1E0B12'], [1, '#8A2C1A']), { stroke: '#FFB650', strokeWidth: 4, ...more }); };
    charred('M-18 -240H18L22 120H-22Z', 20);
    charred('M-84 -352Q0 -384 84 -352V-318L22 -222H-22L-84 -318ZM-46 -322L-9 -262H9L46 -322Q0 -338 -46 -322Z', 84, { fillRule: 'evenodd' });
    for (const [u, v, long] of [[-6, -206, 44], [7, -150, 58], [-4, -84, 38], [8, -40, 62], [-5, 36, 44]]) p.brush([[u, v], [u + 4, v + long * 0.5], [u - 2, v + long]], '#FFC25A', 8);
    const blade = [[-132, 100, 'c'], [-56, 92], [0, 44], [56, 92], [132, 100, 'c'], [142, 250], [124, 390, 'c'], [0, 408], [-124, 390, 'c'], [-142, 250]];
    p.fill(blade, p.linear(0, 40, 0, 400, [0, '#2C1420'], [0.4, '#561F20'], [0.75, '#D8501E'], [1, '#FFB648']), { stroke: '#FFA840', strokeWidth: 6 });
    p.inside(blade, () => { for (const u of [-74, 0, 74]) { p.brush([[u, 116], [u * 1.06, 250], [u, 390]], '#1A0810', 20, undefined, { opacity: 0.5 }); p.brush([[u - 12, 120], [u * 1.06 - 12, 250], [u - 12, 380]], '#FF8A3C', 7, undefined, { opacity: 0.7 }); } });
  });
}

/** The needle of a pressure gauge has nearly sunk to its pin. */
function gauge(p, [x, y], r) {
  p.ellipse(x + 8, y + 12, r * 1.1, r * 1.1, '#0C0812', { opacity: 0.6 });
  p.ellipse(x, y, r, r, p.linear(x - r, y - r, x + r, y + r, [0, '#7A5038'], [0.6, '#C98A4A'], [1, '#FFD08A']));
  p.ellipse(x, y, r * 0.82, r * 0.82, p.radial(x, y + r * 0.5, r * 1.5, [0, '#FFE2B0'], [1, '#A8786C']));
  const at = (turn, far) => `${(x + Math.sin(turn) * r * far).toFixed(0)} ${(y - Math.cos(turn) * r * far).toFixed(0)}`;
  p.path(Array.from({ length: 13 }, (_, i) => `M${at(-2.3 + i * 0.383, i % 3 ? 0.64 : 0.54)}L${at(-2.3 + i * 0.383, 0.74)}`).join(''), 'none', { stroke: '#3A1E28', strokeWidth: r * 0.045 });
  p.moves('sway', [x, y], 3.2, () => p.path(`M${at(0.95, 0.2)}L${at(-2.19, 0.66)}`, 'none', { stroke: '#B02A22', strokeWidth: r * 0.08, strokeLinecap: 'round' }));
  p.ellipse(x, y, r * 0.1, r * 0.1, '#3A1E28');
}

/** What is left to burn under the boiler that makes Saltmere's light. */
function shovelInFire(s) {
  const { p } = s, random = dice(8), mouth = 'M400 990V560Q400 250 810 250T1220 560V990Z';
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.radial(810, 700, 1100, [0.3, '#6A3A38'], [0.6, '#3A2434'], [1, '#17111F']));
    // The boiler's front, of riveted iron.
    for (const x of [186, 1434]) { p.path(box(x - 5, 0, 10, 1100), '#100B18', { opacity: 0.8 }); for (let y = 40; y < 1080; y += 84) for (const k of [-44, 44]) { p.ellipse(x + k, y + 4, 14, 14, '#100B18'); p.ellipse(x + k, y, 12, 12, p.linear(0, y - 12, 0, y + 12, [0, '#5A4450'], [1, '#E08A54'])); } }
    p.path('M0 128H1620', 'none', { stroke: '#100B18', strokeWidth: 10, opacity: 0.8 });
  });
  gauge(p, [1172, 168], 112);
  p.path('M330 1030V560Q330 176 810 176T1290 560V1030Z', p.linear(330, 180, 1290, 1000, [0, '#4A3844'], [0.5, '#2E2230'], [1, '#5E3A38']));
  p.path('M352 1000V560Q352 200 810 200T1268 560V1000', 'none', { stroke: '#8A5A50', strokeWidth: 6, opacity: 0.7 });
  for (let i = 0; i <= 14; i++) { const a = Math.PI * (1 + i / 14), x = 810 + Math.cos(a) * 444, y = 570 + Math.sin(a) * 356; p.ellipse(x, y + 3, 13, 13, '#120C18'); p.ellipse(x, y, 11, 11, p.linear(0, y - 11, 0, y + 11, [0, '#6A4A50'], [1, '#FFA860'])); }
  // What moves lies over all that it is drawn in, so each thing in the fire is by itself.
  const inFire = draw => p.inside(mouth, draw), yellow = ['#FF9A2E', '#FFC450', '#FFF2B0'];
  inFire(() => p.path(mouth, p.radial(790, 820, 660, [0, '#FFF2B4'], [0.28, '#FFC04E'], [0.6, '#E8601E'], [0.86, '#8A2418'], [1, '#3E1218'])));
  inFire(() => blaze(p, [380, 1240], 980, 620, 5, ['#F07A22', '#FFA236', '#FFC658'], 5));
  inFire(() => p.moves('leap', [900, 560], 1.6, () => { for (const one of [[862, 560, 130, 230, -30], [918, 440, 120, 200, 20], [986, 372, 140, 130, -34]]) flame(p, one, yellow); }));
  inFire(() => burningShovel(p, [838, 656], 24));
  inFire(() => p.moves('leap', [940, 512], 1.3, () => { for (const one of [[902, 512, 56, 90, -20], [1016, 420, 60, 84, 16]]) flame(p, one, yellow); }));
  inFire(() => blaze(p, [400, 1220], 1000, 300, 8, ['#F26A1C', '#FFB040', '#FFF0A8'], 9));
  inFire(() => {
    for (let i = 0; i < 34; i++) {
      const x = 400 + i * 37 % 820, r = 30 + random() * 26, high = 20 + random() * 46;
      p.fill([[x - r, 1010, 'c'], [x - r * 0.9, 1000 - high * 0.7, 'c'], [x - r * 0.2, 1000 - high, 'c'], [x + r * 0.7, 1000 - high * 0.8, 'c'], [x + r, 1010, 'c']], p.linear(0, 1000 - high, 0, 1006, [0, i % 3 ? '#3A1016' : '#A8301A'], [0.5, i % 3 ? '#8A2418' : '#F4782A'], [1, '#FFC050']), { stroke: '#2A0C12', strokeWidth: 3 });
    }
  });
  p.path(mouth, 'none', { stroke: '#170D16', strokeWidth: 18 }); p.path('M412 990V560Q412 262 810 262T1208 560V990', 'none', { stroke: '#FFB868', strokeWidth: 6, opacity: 0.8 });
  // Before it there's a floor that has been swept.
  p.path('M270 990H1350L1400 1066H220Z', p.linear(0, 990, 0, 1066, [0, '#FFC27A'], [0.2, '#A85A3C'], [1, '#4A2830'])); p.path(box(220, 1066, 1180, 40), '#1C121E');
  p.path('M0 1106H1620V1920H0Z', p.linear(0, 1106, 0, 1600, [0, '#8A4A38'], [0.3, '#4A2830'], [1, '#170F1C']));
  p.glow(810, 1130, 640, 170, '#FFA850', 0.6);
  for (let i = 0; i < 30; i++) { const x = 300 + random() * 1020, y = 1150 + random() * 190, r = 4 + random() ** 2 * 17; p.fill([[x - r, y, 'c'], [x - r * 0.5, y - r], [x + r * 0.4, y - r * 0.9, 'c'], [x + r, y, 'c'], [x, y + r * 0.4]], '#140C18'); p.stroke([[x - r * 0.4, y - r * 0.9], [x + r * 0.4, y - r * 0.85]], '#FFB060', 3, { opacity: 0.8 }); }
  s.shine('flickers', 810, 760, 760, 640, '#FFA040', 0.3);
  s.sink('#120A18', 0.75);
}

/** The great lamp from near, after it has gone out: rings of glass round its bull's-eye, with fog behind them. */
function deadLens(p, [x, y]) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 0, [0, '#6C76B8'], [0.22, '#434A8A'], [0.6, '#1E2050'], [1, '#111030']));
  p.group({ blur: 7 }, () => {
    p.ellipse(x, y, 640, 700, p.linear(x - 640, 0, x + 640, 0, [0, '#4C5698'], [0.3, '#2E366C'], [1, '#101132']));
    for (let r = 600; r > 130; r -= 62) { p.ellipse(x, y, r, r, '#151744'); p.ellipse(x, y, r - 10, r - 10, p.linear(x - r, y - r, x + r, y + r, [0, '#7C8ACE'], [0.3, '#3E4888'], [0.7, '#191C4A'], [1, '#2E3670'])); }
    p.ellipse(x, y, 128, 128, p.radial(x - 50, y - 50, 190, [0, '#B4C0FA'], [0.4, '#5864B0'], [1, '#1C2054']));
    // What glowed in there a moment ago.
    p.stroke([[x - 34, y + 20], [x - 14, y - 24], [x, y + 16], [x + 14, y - 24], [x + 34, y + 20]], '#C8683C', 9);
    for (const u of [-470, 470]) p.path(`M${x + u * 0.7} -40Q${x + u * 1.3} ${y} ${x + u * 0.7} 1100`, 'none', { stroke: '#0E0D2C', strokeWidth: 34 });
  });
}

/** The keeper's log lies open on its stool. One can still just read it. */
function logInTheDark(s) {
  const { p } = s;
  s.ground(() => {
    deadLens(p, [860, 330]);
    p.path('M0 880H1620V1920H0Z', p.linear(0, 880, 0, 1300, [0, '#0C0B28', 0], [0.5, '#0C0B28'], [1, '#07071C']));
  });
  p.ellipse(810, 1066, 600, 250, '#090920');
  p.ellipse(810, 1026, 600, 250, p.linear(250, 900, 1370, 1200, [0, '#5A62A6'], [0.4, '#2C3068'], [1, '#151534']));
  p.inside('M210 1026a600 250 0 1 0 1200 0a600 250 0 1 0 -1200 0Z', () => { for (const [y, w] of [[830, 3], [880, 3], [938, 4], [1010, 4], [1094, 5], [1180, 5], [1240, 6]]) p.stroke([[180, y], [640, y + 8], [1040, y - 6], [1440, y + 4]], '#10102E', w, { opacity: 0.5 }); });
  p.ellipse(810, 1026, 593, 244, 'none', { stroke: '#93A0E6', strokeWidth: 5, opacity: 0.45 });
  p.group({ transform: 'translate(816 966) scale(0.9 0.58) rotate(-7)' }, () => {
    p.path('M-490 -270H530V420H-490Z', '#06061A', { opacity: 0.75, blur: 16 });
    p.path('M-496 -318H496V356H-496Z', '#2A4A68'); p.path('M-496 356H496V382H-496Z', '#0C1A30');
    for (const k of [18, 12, 6, 0]) p.path(`M-478 ${-304 + k}H478V${334 + k}H-478Z`, k % 12 ? '#4E5898' : '#2E3470');
    const leaf = side => `M${side * 478} -304Q${side * 250} -334 0 -292V340Q${side * 250} 300 ${side * 478} 334Z`;
    p.path(leaf(-1), p.linear(-478, 0, 0, 0, [0, '#98A4E2'], [0.6, '#6F7BBE'], [0.9, '#444C90'], [1, '#22265A'])); p.path(leaf(1), p.linear(0, 0, 478, 0, [0, '#2C3270'], [0.1, '#5E69AE'], [0.3, '#7884C8'], [1, '#3A4284']));
    scrawl(p, [-436, -216], 350, 9, 58, '#2E3470', 6, 5, 0.7);
    writes(p, '14', [116, -232], 3.4, '#15163E', 9);
    scrawl(p, [176, -184], 250, 1, 72, '#15163E', 8, 14, 1); scrawl(p, [84, -104], 344, 1, 72, '#15163E', 8, 3, 0.86);
  });
  // Its pencil lies where the next line would be.
  p.stroke([[900, 1036], [1170, 1000]], '#0A0A26', 20, { opacity: 0.6, blur: 6 });
  p.path('M918 1006L1164 970L1168 992L922 1028Z', p.linear(940, 1000, 944, 1028, [0, '#C0CCF0'], [0.4, '#56689C'], [1, '#28305E'])); p.path('M918 1006L880 1022L922 1028Z', '#B8B4D4'); p.path('M892 1017L880 1022L894 1024Z', '#10102E');
  s.shine('breathes', 420, 860, 520, 380, '#A8B4F4', 0.22);
  s.sink('#06061A', 0.8);
}

/** A keg that stands on the point. */
function keg(p, [x, y], size) {
  const staves = [[-44, -112, 'c'], [44, -112, 'c'], [56, -56], [44, 0, 'c'], [-44, 0, 'c'], [-56, -56]];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(10, 0, 62, 16, '#0A0A24', { opacity: 0.6 });
    p.fill(staves, p.linear(-56, 0, 56, 0, [0, '#FFCF8A'], [0.3, '#B8744A'], [1, '#4A2838']));
    for (const u of [-26, -6, 16, 34]) p.brush([[u * 0.9, -110], [u * 1.2, -56], [u * 0.9, 0]], '#4A2838', 4, () => 1, { opacity: 0.6 });
    for (const v of [-88, -24]) p.path(`M-52 ${v}Q0 ${v + 14} 52 ${v}`, 'none', { stroke: '#3A3458', strokeWidth: 12 });
    p.ellipse(0, -112, 44, 13, '#E8AE74'); p.ellipse(0, -112, 33, 8, '#8A5440');
  });
}

/** A point of the slip: 0 is the water and 1 where one stands, and beside that from its left side to its right one. */
const along = (t, u) => [620 + 1300 * t + 310 * u, 740 + 747 * t - 178 * u];

/** The slip, as it goes down from us into the water. */
function slipway(p, random) {
  const edge = [[...along(-0.02, 0), 'c'], [...along(-0.02, 1), 'c'], [...along(1, 1), 'c'], [...along(1, 0), 'c']];
  p.fill([edge[0], edge[3], [1920, 1940, 'c'], [850, 1140]], '#070920', { opacity: 0.6, blur: 14 });
  p.fill([edge[0], edge[3], [1920, 1680, 'c']], p.linear(650, 760, 1050, 1340, [0, '#4A3E70'], [1, '#1A1840']));
  p.fill(edge, p.linear(...along(0, 0.5), ...along(0.7, 0.5), [0, '#6E5C86'], [0.16, '#C09A94'], [0.4, '#7A6694'], [1, '#2C2858']));
  p.inside(edge, () => {
    for (let t = 0.05, i = 0; t < 1; t += 0.066, i++) {
      p.stroke([along(t, 0), along(t, 1)], '#2A2350', 6, { opacity: 0.65 }); p.stroke([along(t + 0.006, 0), along(t + 0.006, 1)], '#FFD8B0', 3, { opacity: 0.35 });
      for (const u of i % 2 ? [0.3, 0.72] : [0.16, 0.52, 0.86]) p.stroke([along(t, u), along(t + 0.066, u)], '#2A2350', 5, { opacity: 0.5 });
    }
    // Weed grows as far as the sea comes.
    for (let i = 0; i < 90; i++) { const [x, y] = along(random() ** 2 * 0.13, random()); p.ellipse(+x.toFixed(0), +y.toFixed(0), 8 + random() * 14, 4 + random() * 5, ['#2C5A5A', '#4A8A70', '#1E4048'][i % 3], { opacity: 0.75 }); }
  });
  p.stroke([along(0, 0), along(1, 0)], '#E8C8C0', 6, { opacity: 0.6 });
}

/** The slip by night, as one sees it from the cape: somebody loads a small green boat. */
function slipByNight(s) {
  const { p } = s, random = dice(19);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#4A4C96'], [0.2, '#2C3076'], [0.6, '#161A50'], [1, '#0B0D30']));
    // There isn't a breath of wind: all the stars lie on the water.
    for (let i = 0; i < 150; i++) { const r = 1.5 + random() ** 4 * 5; p.ellipse(+(random() * 1620).toFixed(0), +(random() * 1300).toFixed(0), +r.toFixed(1), +(r * 0.8).toFixed(1), i % 5 ? '#E6ECFF' : '#FFE6B8', { opacity: +(0.35 + random() * 0.6).toFixed(2) }); }
    p.fill([[-40, 60], [300, 20], [620, 90], [980, 40], [1680, 130], [1680, 190], [980, 110], [600, 160], [280, 100], [-40, 140]], '#8C94DC', { opacity: 0.2, blur: 22 });
    p.glow(750, 660, 620, 360, '#FFB860', 0.4);
    for (const [r, opacity] of [[270, 0.4], [360, 0.26], [470, 0.16], [600, 0.1]]) p.ellipse(650, 600, r, r * 0.56, 'none', { stroke: '#FFD8A0', strokeWidth: 5, opacity });
    slipway(p, random);
  });
  p.glow(...along(0.14, 0.6), 380, 210, '#FFC878', 0.7);
  p.moves('drift', [670, 585], 6, () => { boatFromAbove(p, [666, 586], 1.8, 51); keg(p, [724, 606], 0.66); });
  lantern(p, [1036, 614], 0.56); p.glow(1036, 674, 90, 90, '#FFF2C0', 0.75);
  p.lit([1.15, 1.15, 1.7], () => somebody(p, [796, 768], 0.27, 'guest-elias'));
  keg(p, along(0.2, 0.3), 0.72);
  // Grass on the edge of the cape, where one stands.
  p.fill([[-20, 1230, 'c'], [300, 1200], [700, 1240], [1100, 1210], [1640, 1270, 'c'], [1640, 1920, 'c'], [-20, 1920, 'c']], p.linear(0, 1220, 0, 1420, [0, '#1A2150'], [1, '#090B28']));
  grass(p, [-20, 1250], [1640, 1250], 210, { tones: ['#0B0E2C', '#141942', '#232B5C'], count: 420, seed: 5 });
  s.shine('flickers', 910, 660, 430, 260, '#FFC070', 0.4);
  s.sink('#070922', 0.75);
}

/** What a hole in a sock was closed with: such wool as there was. */
function darn(p, [x, y]) {
  for (let k = -26; k <= 26; k += 10) { p.stroke([[x + k, y - 27], [x + k, y + 27]], '#3E7A8C', 6); p.stroke([[x - 27, y + k], [x + 27, y + k]], '#6CB0B8', 4); }
}

/** A sock that hangs from a line by its rim; the point is where the peg is. */
function sock(p, [x, y], size, tone, angle, more) {
  const leg = [[-52, 0, 'c'], [52, 0, 'c'], [50, 130], [54, 226], [96, 268], [166, 300], [182, 348], [140, 376], [50, 366], [-30, 330], [-62, 262], [-54, 130]];
  const heel = [[-80, 330, 'c'], [-70, 220, 'c'], [8, 262], [-6, 350, 'c']], toe = [[120, 262, 'c'], [210, 280, 'c'], [210, 400, 'c'], [104, 390, 'c'], [128, 330]];
  p.moves('sway', [x, y], 5 + size * 2, () => p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    cloth(p, { ...tone, weave: 'knit' }, leg, { from: [-60, 0], to: [120, 340], rim: false, width: 14, folds: [[[-40, 236], [10, 262], [50, 240]], [[-30, 270], [20, 290], [70, 280]]], shades: [[[20, 0], [60, 0], [70, 230], [170, 300], [190, 380], [60, 380], [30, 200]]], soft: 10 });
    p.inside(leg, () => { for (const part of [heel, toe]) { p.fill(part, tone.trim, { opacity: 0.9 }); p.fill(part, 'none', { stroke: tone.dark, strokeWidth: 5, opacity: 0.6 }); } });
    for (let u = -48; u < 50; u += 12) p.path(`M${u} 2V46`, 'none', { stroke: u % 24 ? tone.light : tone.dark, strokeWidth: 6, opacity: 0.7 });
    more?.();
    p.path('M-9 -30H9L6 22H-6Z', p.linear(-9, 0, 9, 0, [0, '#FFE0A8'], [1, '#A8704A'])); p.path('M0 -28V20', 'none', { stroke: '#6A3C34', strokeWidth: 3 });
  }));
}

/** A line over the stove: a guest's socks hang on it by size, and beside them a pair that spoils the row. */
function dryRow(s) {
  const { p } = s, slate = { base: '#66809C', dark: '#2E3C5C', light: '#B4CCDC', trim: '#44587C' }, oat = { base: '#D8A868', dark: '#7A4A38', light: '#FFE4B0', trim: '#B83E3A' };
  s.place('cottage/room.svg', { zoom: 1.9, at: [1040, 640], blur: 9, dark: 0.2 });
  s.ground(() => p.glow(760, 1180, 900, 620, '#FFA850', 0.4));
  const line = [[-20, 330], [500, 392], [900, 408], [1640, 330]];
  p.stroke(line.map(([x, y]) => [x + 4, y + 8]), '#1E1020', 9, { opacity: 0.5 }); p.stroke(line, '#F0D8B0', 7);
  for (const [x, y, size, angle] of [[358, 374, 0.85, 3], [500, 391, 0.74, 2], [624, 401, 0.63, 3], [730, 406, 0.53, 2]]) sock(p, [x, y], size, slate, angle);
  sock(p, [888, 408], 1.3, oat, 4, () => darn(p, [20, 190])); sock(p, [1096, 401], 1.3, oat, -5);
  // The stove.
  p.path('M0 1130H1620V1920H0Z', p.linear(0, 1130, 0, 1500, [0, '#5A4A5C'], [0.2, '#2E2638'], [1, '#15101F'])); p.path('M0 1112H1620V1146H0Z', p.linear(0, 1112, 0, 1146, [0, '#FFC27A'], [0.4, '#8A6068'], [1, '#3A2E44']));
  for (const [x, k] of [[480, 1], [790, -1], [1120, 1]]) p.moves('waft', [x, 1110], 5 + k, () => p.brush([[x, 1110], [x + 34 * k, 1030], [x - 16 * k, 940], [x + 22 * k, 850]], '#FFE6C8', 54, t => (0.3 + t) * (1 - t) ** 0.6, { opacity: 0.22, blur: 12 }));
  s.shine('flickers', 760, 1130, 720, 420, '#FFB060', 0.3);
  s.sink('#160C1A', 0.75);
}

/** A soup plate with its spoon; the table is seen from a little above. */
function setting(p, [x, y], size, angle) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(26, 34, 262, 142, '#2A1018', { opacity: 0.55, blur: 12 });
    p.ellipse(0, 12, 250, 138, '#8A6A7C');
    p.ellipse(0, 0, 250, 138, p.linear(-220, -100, 220, 110, [0, '#FFFDF4'], [0.5, '#F2DFCE'], [1, '#B08C94']));
    p.ellipse(0, 0, 232, 126, 'none', { stroke: '#2F5A9C', strokeWidth: 9 });
    p.ellipse(0, 6, 172, 88, p.linear(-150, -70, 150, 80, [0, '#A88894'], [0.35, '#E4CCC0'], [1, '#FFF6E6']));
    p.ellipse(6, 20, 140, 62, p.linear(-130, -20, 130, 70, [0, '#D8BEB8'], [1, '#FFFBF0']));
    p.ellipse(-170, -58, 40, 11, '#FFFFFF', { opacity: 0.9, transform: 'rotate(-28 -170 -58)' });
    p.group({ transform: `translate(318 10) scale(1 0.72) rotate(${angle})` }, () => {
      const wood = p.linear(-44, 0, 50, 0, [0, '#FFDCA4'], [0.35, '#C88E56'], [0.7, '#8A5636'], [1, '#E8B07C']), spoon = 'M0 -190C46 -190 56 -130 44 -84C36 -56 16 -44 10 -26L14 160Q16 196 0 198Q-16 196 -14 160L-10 -26C-16 -44 -36 -56 -44 -84C-56 -130 -46 -190 0 -190Z';
      p.path(spoon, '#2A1018', { opacity: 0.6, blur: 6, transform: 'translate(14 18)' });
      p.path(spoon, wood); p.path('M0 -176C32 -176 40 -128 32 -92C26 -68 12 -60 0 -60C-12 -60 -26 -68 -32 -92C-40 -128 -32 -176 0 -176Z', p.linear(-30, -170, 30, -70, [0, '#7A4A30'], [0.6, '#C08850'], [1, '#FFDCA4']));
      p.path('M-5 -20V170', 'none', { stroke: '#FFE8C0', strokeWidth: 4, opacity: 0.8, strokeLinecap: 'round' });
    });
  });
}

/** Laid for three, by somebody who isn't waiting. */
function threePlates(s) {
  const { p } = s;
  s.place('cottage/room.svg', { zoom: 1.8, at: [1000, 760], blur: 9, dark: 0.1 });
  s.ground(() => {
    p.path('M0 470H1620V1920H0Z', '#3A1A20');
    table(p, 430, { base: '#B06A40', dark: '#4E2830', light: '#E8A468' });
    p.path('M0 424H1620V440H0Z', '#FFD49A', { opacity: 0.9 });
    p.glow(1000, 560, 760, 260, '#FFC878', 0.5);
  });
  setting(p, [596, 560], 0.66, 6); setting(p, [490, 830], 0.8, -10); setting(p, [950, 1086], 0.9, 13);
  candle(p, [1096, 700], 210);
  s.shine('flickers', 1010, 520, 760, 420, '#FFB868', 0.3);
  s.sink('#1C0C16', 0.75);
}

/** A pair of mittens under brown paper, as one feels them there: what the light does on their edges. */
function feltThrough(p, [x, y], angle, flip) {
  const hand = [[-92, 190, 'c'], [-96, 40], [-168, -20], [-190, -96], [-140, -116], [-96, -50], [-98, -150], [-60, -236], [10, -256], [76, -226], [104, -130], [98, 40], [86, 190, 'c']];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${flip} 1)` }, () => {
    p.fill(hand.map(([u, v, c]) => [u + 12, v + 18, c]), '#6A3E34', { opacity: 0.55, blur: 12 });
    p.fill(hand, p.linear(-160 * flip, -240, 130 * flip, 180, [0, '#F4C890'], [0.5, '#D09C66'], [1, '#A8704A']), { blur: 5 });
    p.brush([[-90, 60], [-98, -140], [-56, -226], [20, -246]], '#FFE8C0', 20, undefined, { opacity: 0.7, blur: 4 });
    for (const v of [70, 104, 138]) p.brush([[-80, v], [0, v + 12], [80, v]], '#8A5A42', 7, undefined, { opacity: 0.4 });
  });
}

/** A parcel that has come back. It was never opened, only felt. */
function sentBack(s) {
  const { p } = s, random = dice(27), edge = [[300, 400, 'c'], [1240, 330, 'c'], [1330, 1080, 'c'], [330, 1180, 'c']];
  s.ground(() => {
    // A doormat, at the other end of the line, in December.
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1500, [0, '#8A96C4'], [0.4, '#56608E'], [1, '#232748']));
    p.path('M60 150H1560V1440H60Z', '#14162E', { opacity: 0.5, blur: 14 });
    p.path('M70 130H1550V1420H70Z', '#7A5A58');
    for (const [tone, width] of [['#A8806C', 5], ['#4A3444', 4], ['#C8A088', 3]]) { let bristles = ''; for (let i = 0; i < 1500; i++) bristles += `M${(80 + random() * 1460).toFixed(0)} ${(140 + random() * 1270).toFixed(0)}l${(random() * 16 - 8).toFixed(0)} ${(14 + random() * 10).toFixed(0)}`; p.path(bristles, 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'round' }); }
    // Snow has come in with it.
    for (let i = 0; i < 90; i++) { const r = 3 + random() ** 3 * 16; p.ellipse(+(90 + random() * 1440).toFixed(0), +(150 + random() ** 2 * 620).toFixed(0), +r.toFixed(1), +(r * 0.7).toFixed(1), '#F4F8FF', { opacity: 0.9 }); }
  });
  p.fill(edge.map(([x, y, c]) => [x + 30, y + 50, c]), '#120E22', { opacity: 0.7, blur: 18 });
  p.fill([edge[3], edge[2], [1322, 1130, 'c'], [338, 1232, 'c']], '#7A4C3C');
  p.fill(edge, p.linear(320, 400, 1300, 1120, [0, '#EEBE88'], [0.5, '#C8925E'], [1, '#96603F']));
  p.inside(edge, () => {
    for (const [way, width] of [[[[320, 470], [560, 500], [760, 440]], 16], [[[1180, 350], [1120, 520], [1230, 690]], 18], [[[340, 1110], [560, 1020], [700, 1060]], 18], [[[1300, 1020], [1080, 1040], [960, 1110]], 16], [[[330, 760], [420, 800], [400, 930]], 14]]) { p.brush(way, '#7A4C3C', width, undefined, { opacity: 0.5, blur: 3 }); p.brush(way.map(([x, y]) => [x - 6, y - 12]), '#FFE2B4', width * 0.7, undefined, { opacity: 0.6, blur: 2 }); }
    feltThrough(p, [590, 850], -14, 1); feltThrough(p, [1020, 820], 12, -1);
  });
  // The string, and its knot.
  for (const [shift, tone, width, opacity] of [[9, '#5A3430', 15, 0.5], [0, '#8A2A34', 15, 1], [-3, '#F08878', 5, 0.8]]) { p.stroke([[790, 366 + shift], [806, 700 + shift], [836, 1128 + shift]], tone, width, { opacity }); p.stroke([[312, 742 + shift], [800, 706 + shift], [1288, 704 + shift]], tone, width, { opacity }); }
  for (const [shift, tone, width] of [[8, '#5A2028', 14], [0, '#A8323C', 14], [-3, '#F08878', 5]]) for (const k of [-1, 1]) { p.stroke([[806, 706 + shift], [806 + k * 70, 630 + shift], [806 + k * 130, 668 + shift], [806 + k * 90, 724 + shift], [806, 710 + shift]], tone, width); p.stroke([[806, 708 + shift], [806 + k * 40, 780 + shift], [806 + k * 84, 830 + shift]], tone, width); }
  p.ellipse(806, 706, 22, 19, '#8A2A34'); p.ellipse(801, 700, 10, 7, '#F08878');
  // Somebody has crossed out where it was going, and turned the arrow round.
  p.group({ transform: 'translate(1040 500) rotate(-4)' }, () => {
    p.path('M-170 -96H170V100H-170Z', '#5A3430', { opacity: 0.4, blur: 6, transform: 'translate(6 8)' }); p.path('M-170 -96H170V100H-170Z', p.linear(-170, -90, 170, 100, [0, '#FFFDF2'], [1, '#E8D4C0']));
    scrawl(p, [-130, -34], 262, 3, 54, '#4A4478', 4.2, 12, 0.7);
    p.path('M-148 -62L142 72M-146 66L150 -66', 'none', { stroke: '#C0303A', strokeWidth: 11, strokeLinecap: 'round' });
  });
  p.path('M690 452H420M484 400L414 452L484 506', 'none', { stroke: '#C0303A', strokeWidth: 17, strokeLinecap: 'round', strokeLinejoin: 'round', transform: 'rotate(-4 550 452)' });
  s.shine('breathes', 480, 420, 620, 520, '#DCE6FF', 0.2);
  s.sink('#14142E', 0.75);
}

/** One of the wooden roses has blown over. The others stand behind it, at the foot of the stone. */
function blownOver(s) {
  const { p } = s, leaf = 'M0 0Q40 -78 132 -84Q120 4 0 0Z', stalk = [[1226, 1010], [1090, 1084], [950, 1114], [760, 1100]];
  s.place('caperoad/road.svg', { zoom: 2.1, at: [700, 1010], blur: 3 });
  s.ground(() => {
    p.path('M0 980H1620V1920H0Z', p.linear(0, 980, 0, 1500, [0, '#7DB56C', 0], [0.2, '#5F9A62'], [1, '#1F4A3E']));
    grass(p, [-20, 1060], [1640, 1050], 110, { tones: ['#4A8A5A', '#74AE68', '#B4D488'], count: 230, seed: 4 });
  });
  p.ellipse(880, 1200, 420, 50, '#163A34', { opacity: 0.6, blur: 14 });
  p.brush(stalk.map(([x, y]) => [x + 8, y + 10]), '#1F4A3E', 32, () => 1, { opacity: 0.5 }); p.brush(stalk, '#7A4A38', 28, () => 1); p.brush(stalk.map(([x, y]) => [x - 2, y - 6]), '#E8B884', 9, () => 1);
  for (const [x, y, angle] of [[1080, 1086, -10], [1020, 1104, 72]]) p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(1.25)` }, () => { p.path(leaf, '#163A34', { opacity: 0.5, transform: 'translate(8 12)' }); p.path(leaf, p.linear(0, 0, 130, -80, [0, '#8A5840'], [1, '#F8D4A0']), { stroke: '#7A4A38', strokeWidth: 4 }); p.path('M4 -4Q60 -30 122 -78', 'none', { stroke: '#7A4A38', strokeWidth: 4 }); });
  woodenRose(s, [690, 1060], 1.08, -66);
  grass(p, [300, 1290], [1340, 1280], 130, { tones: ['#2A5E4A', '#4A8A5A', '#8CBC6C'], count: 130, seed: 8 });
  s.shine('breathes', 520, 820, 620, 520, '#FFF6CC', 0.25);
  s.sink('#16302E', 0.7);
}

/** Somebody small has drawn a crab, with the pencil that helps. */
function crabOnTheBack(s) {
  const { p } = s, lead = '#4A4660', draw = (d, strokeWidth = 11, more) => p.path(d, 'none', { stroke: lead, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', ...more });
  s.place('saltmere/day.svg', { zoom: 1.6, at: [820, 720], blur: 9 });
  s.ground(() => {
    // The harbour wall, in the sun.
    p.path('M0 560H1620V1920H0Z', p.linear(0, 560, 0, 1500, [0, '#FFEFD8'], [0.3, '#D8C2B8'], [1, '#6E6480']));
    for (const [y, w] of [[800, 5], [1130, 7]]) p.stroke([[-20, y], [800, y + 8], [1640, y - 4]], '#8A7890', w, { opacity: 0.6 });
    for (const [x, u, y1, y2] of [[300, 270, 560, 800], [1180, 1210, 560, 800], [700, 690, 806, 1130], [1480, 1520, 800, 1130]]) p.stroke([[x, y1], [u, y2]], '#8A7890', 6, { opacity: 0.6 });
  });
  p.group({ transform: 'translate(806 760) rotate(-5)' }, () => {
    p.path('M-430 -440H470V500H-430Z', '#4A3A58', { opacity: 0.55, blur: 16 });
    p.path('M-444 -456H444V470H-444Z', '#2F5A9C'); for (const k of [12, 6, 0]) p.path(`M-430 -444H${430 + k}V${452 + k}H-430Z`, k % 12 ? '#C8BCC8' : '#FFFDF4');
    const sheet = 'M-430 -444H430V452H-430Z';
    p.path(sheet, p.linear(-430, -440, 430, 450, [0, '#FFFFFF'], [0.6, '#FFF8E8'], [1, '#EAD8CC']));
    p.inside(sheet, () => {
      for (let y = -370; y < 450; y += 58) p.path(`M-430 ${y}H430`, 'none', { stroke: '#A8C4E4', strokeWidth: 4 });
      p.path('M-340 -444V452', 'none', { stroke: '#F0A0A0', strokeWidth: 4 });
      // What's on the other side can be felt from here.
      p.group({ transform: 'scale(-1 1)', opacity: 0.16 }, () => scrawl(p, [-300, -310], 560, 5, 116, '#4A4660', 8, 9, 0.6));
    });
    for (const y of [-330, 0, 330]) { p.ellipse(-424, y, 5, 12, '#8A7C90'); }
    // Eight legs, as one gets them when one counts aloud.
    draw('M-176 60Q-262 40 -300 112Q-306 150 -322 172M-166 104Q-246 110 -262 178Q-262 216 -280 236M-140 140Q-196 170 -196 230Q-192 262 -206 286M-96 164Q-124 214 -112 262Q-104 290 -112 310');
    draw('M214 56Q296 36 326 104Q336 146 352 166M204 104Q280 108 296 172Q298 212 316 230M176 142Q232 168 234 228Q232 258 248 282M132 166Q158 214 148 262Q142 290 152 310');
    // Its shell was coloured in, nearly to the edge.
    const shell = 'M-186 40Q-170 -62 20 -70Q208 -64 222 36Q214 148 20 174Q-170 152 -186 40Z';
    p.path(shell, '#E8E0EA');
    p.inside(shell, () => { let hatch = ''; for (let i = 0; i < 34; i++) hatch += `M${-200 + i * 15} ${190 - i % 3 * 12}L${-90 + i * 15 + i % 4 * 6} ${-90 + i % 5 * 9}`; draw(hatch, 6, { opacity: 0.42 }); });
    draw(shell, 13); draw('M-60 92Q18 140 106 88', 10); draw('M-66 84l-10 18M108 78l14 16', 9);
    // It has eyes, and looks at whoever reads.
    for (const [x, u] of [[-40, -56], [76, 96]]) { draw(`M${x} -64L${u} -132`, 11); p.ellipse(u, -160, 33, 35, '#FFFFFF', { stroke: lead, strokeWidth: 10 }); p.ellipse(u + 6, -152, 12, 14, lead); p.ellipse(u + 2, -158, 4, 4, '#FFFFFF'); }
    // One claw has turned out bigger than the other one.
    draw('M-170 6Q-250 -30 -250 -104', 13); draw('M204 4Q262 -20 266 -70', 12);
    const claw = 'M0 0Q-74 -34 -66 -116Q-54 -186 16 -196L-6 -112L62 -176Q96 -98 52 -34Q32 -4 0 0Z';
    for (const [x, y, size, flip] of [[-250, -104, 1.12, 1], [268, -70, 0.66, -1]]) p.group({ transform: `translate(${x} ${y}) scale(${size * flip} ${size}) rotate(-8)` }, () => { p.path(claw, '#F4EEF2'); draw('M-44 -60L6 -30M-52 -96L34 -40M-44 -136L-8 -116M20 -120L60 -90M12 -94L56 -60', 6, { opacity: 0.45 }); draw(claw, 11 / size); });
  });
  // There isn't much left of the pencil.
  p.stroke([[1010, 1250], [1250, 1196]], '#3A2E50', 26, { opacity: 0.5, blur: 7 });
  p.path('M1030 1204L1226 1160L1234 1196L1038 1240Z', p.linear(1030, 1200, 1040, 1240, [0, '#8CE0C0'], [0.4, '#2F9A7E'], [1, '#14505A'])); p.path('M1030 1204L976 1234L1038 1240Z', '#F8DCB0'); p.path('M994 1224L976 1234L996 1236Z', '#3A3450'); p.path('M1226 1160L1248 1155L1256 1191L1234 1196Z', '#F0A0A8');
  s.shine('breathes', 520, 560, 620, 520, '#FFF4D0', 0.25);
  s.sink('#2A2A4A', 0.7);
}

/** Fog that lies at a height, with its upper edge in soft heaps. */
function fogBank(p, y, high, tones, seed) {
  const random = dice(seed), edge = [[-80, 1960, 'c'], [-80, y, 'c']];
  for (let x = 0; x < 1700; x += 90 + random() * 90) edge.push([x, y - random() * high]);
  p.fill([...edge, [1700, y, 'c'], [1700, 1960, 'c']], p.linear(0, y - high, 0, y + 420, ...tones), { blur: 12 });
}

/** What the beam does to fog that lies in it: it has an edge, as something has that one could hold. */
function beam(p) {
  const side = (a, b, c) => [[-80, a], [700, b], [1720, c]], layer = (top, low, tone, opacity, blur) => p.fill([...side(...top), ...side(...low).reverse()].map(([x, y], i) => [x, y, ...i % 3 === 1 ? [] : ['c']]), tone, { opacity, blur });
  layer([150, 330, 500], [400, 760, 1180], p.linear(-80, 0, 1700, 0, [0, '#FFE6A8'], [1, '#FFD8A0', 0.3]), 0.4, 30);
  layer([208, 424, 660], [344, 668, 1010], p.linear(-80, 0, 1700, 0, [0, '#FFF6D8'], [0.6, '#FFF0CC', 0.9], [1, '#FFE8C0', 0.6]), 0.85, 9);
  layer([240, 478, 750], [300, 580, 880], '#FFFFFF', 0.7, 12);
}

/** From the gallery: fog has taken the rocks but for their tips, and takes the mole. The beam stands in it like an arm in milk. */
function armInMilk(s) {
  const { p } = s, random = dice(44), tip = (points, lit) => { p.fill(points, p.linear(0, points[0][1] - 160, 0, points[0][1], [0, '#2A2E68'], [1, '#14163F'])); p.fill(lit, '#8C98DC', { opacity: 0.5 }); };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 760, [0, '#0E1038'], [0.6, '#262C6A'], [1, '#4E5A9E']));
    for (let i = 0; i < 70; i++) p.ellipse(+(random() * 1620).toFixed(0), +(random() ** 1.5 * 460).toFixed(0), 2.5, 2.5, '#FFFFFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) });
    fogBank(p, 600, 60, [[0, '#5C68AC'], [1, '#3A4488']], 3);
  });
  beam(p);
  p.moves('drift', [810, 800], 9, () => fogBank(p, 850, 90, [[0, '#8C96CE', 0.95], [0.4, '#5A649E'], [1, '#3A4284']], 8));
  tip([[310, 1080, 'c'], [370, 870], [402, 800, 'c'], [440, 862], [470, 846, 'c'], [520, 1080, 'c']], [[402, 806, 'c'], [380, 868], [330, 1080, 'c'], [400, 1080, 'c'], [396, 900]]);
  tip([[500, 1080, 'c'], [570, 850], [590, 800, 'c'], [620, 770], [640, 716, 'c'], [668, 800], [704, 840], [720, 900, 'c'], [800, 1080, 'c']], [[640, 724, 'c'], [626, 790], [584, 860], [530, 1080, 'c'], [610, 1080, 'c'], [600, 940], [640, 830]]);
  // At the end of the mole there's still a lamp.
  p.path('M1040 896H1700V1090H1040Z', '#1C1F50'); p.path('M1040 890H1700V904H1040Z', '#8C98DC', { opacity: 0.8 });
  p.group({ transform: 'translate(0 -36)' }, () => {
    p.path('M1098 930L1108 800H1140L1150 930Z', p.linear(1098, 0, 1150, 0, [0, '#D8626A'], [1, '#6A2A50'])); p.path('M1096 800H1152V788H1096Z', '#1C1F50'); p.path('M1110 788V750H1138V788Z', '#FFE0B0'); p.path('M1102 752L1124 728L1146 752Z', '#1C1F50');
    p.glow(1124, 770, 150, 130, '#FF9A6A', 0.7);
  });
  p.moves('drift_back', [810, 980], 7, () => fogBank(p, 970, 80, [[0, '#B4BCE4', 0.95], [0.3, '#7680BC'], [1, '#3A4284']], 15));
  // The gallery's rail.
  for (const x of [330, 660, 990, 1320]) p.path(box(x - 13, 1180, 26, 740), p.linear(x - 13, 0, x + 13, 0, [0, '#8C7A9C'], [0.4, '#3A2E54'], [1, '#161230']));
  p.path('M-20 1166Q810 1126 1640 1166V1204Q810 1164 -20 1204Z', p.linear(0, 1140, 0, 1200, [0, '#F4D8B8'], [0.3, '#6A5474'], [1, '#1C1638']));
  s.shine('breathes', 420, 380, 760, 420, '#FFF2CC', 0.3);
  s.sink('#0C0E2A', 0.8);
}

export const noWind = {
  // It takes the Teeth, then the mole.
  'lighthouse/milk': { draw: armInMilk },

  // He doesn't set it up again.
  'caperoad/blown': { draw: blownOver },

  // He reads everything to the end, and then the back.
  'saltmere/back': { draw: crabOnTheBack },

  // I used to feel through the paper what it was.
  'cottage/parcel': { draw: sentBack },

  // You put the spoons straight. Then you put them a bit crooked.
  'cottage/plates': { draw: threePlates },

  // He's putting a water keg into a small green boat.
  'lighthouse/slip': { draw: slipByNight },

  // Now it looks as if somebody lived here.
  'cottage/socks': { draw: dryRow },

  // He isn't joking. You can hear it.
  'lighthouse/shovel': { draw: shovelInFire },

  // You can still just read it.
  'unlit/log': { draw: logInTheDark },
};
