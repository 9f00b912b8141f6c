import { dice } from '../curve.js';
import { mitten } from './glimpses.js';

/** What somebody sees of herself ends in the dark below the words. */
function lap(p, colour) { p.path('M0 1380H1620V1920H0Z', p.linear(0, 1380, 0, 1640, [0, colour, 0], [1, colour])); }

/** Smoke that hangs in the light. */
function smoke(p, wisps, colour = '#E8D2E0') {
  for (const [points, width, opacity] of wisps) p.brush(points, colour, width, undefined, { opacity, blur: 16 });
}

/** A street at night, from twelve floors above it; `deep` is where it lies. */
function abyss(p, [x, y]) {
  const random = dice(11), at = (a, d) => [x + a[0] / d, y + a[1] / d], path = q => 'M' + q.map(([u, v]) => `${u.toFixed(0)} ${v.toFixed(0)}`).join('L') + 'Z';
  p.path('M0 0H1620V1920H0Z', '#15102E');
  // Four walls go down to the street.
  const corners = [[-1500, -1750], [1750, -1750], [1750, 1150], [-1500, 1150]], floors = 12, depth = k => 0.75 + k * 0.42;
  corners.forEach((a, i) => {
    const b = corners[(i + 1) % 4], on = (t, k) => at([a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t], depth(k)), wall = ['#2B2152', '#231A48', '#1C1640', '#30255A'][i];
    p.path(path([on(0, 0), on(1, 0), on(1, floors), on(0, floors)]), wall);
    for (let k = 0; k < floors; k++) {
      p.path(path([on(0, k), on(1, k), on(1, k + 0.14), on(0, k + 0.14)]), '#4A3C7C', { opacity: 0.6 });
      for (let n = 0; n < 9; n++) {
        const t = (n + 0.22) / 9, u = (n + 0.78) / 9, lit = random() < 0.24, glass = lit ? ['#FFC871', '#FFDF9E', '#F0A050'][n % 3] : '#100C2A';
        p.path(path([on(t, k + 0.3), on(u, k + 0.3), on(u, k + 0.82), on(t, k + 0.82)]), glass, { opacity: lit ? 0.92 : 0.8 });
        if (lit) { const [cx, cy] = on((t + u) / 2, k + 0.56); p.glow(cx, cy, 210 / depth(k), 170 / depth(k), '#FFB45A', 0.2); }
      }
    }
  });
  // Down there: wet asphalt, lamps, and the number nine.
  const ground = corners.map(c => at(c, depth(floors)));
  p.path(path(ground), '#3A2A52');
  const [left, top] = ground[0], [right, low] = ground[2], w = right - left, h = low - top;
  p.path(path([[left + w * 0.3, top], [left + w * 0.66, top], [left + w * 0.66, low], [left + w * 0.3, low]]), '#1E1836');
  for (let i = 0; i < 6; i++) for (const t of [0.27, 0.69]) p.glow(left + w * t, top + h * (i + 0.5) / 6, 46, 46, '#FFD27A', 0.95);
  p.path(path([[left + w * 0.4, top + h * 0.3], [left + w * 0.49, top + h * 0.3], [left + w * 0.49, top + h * 0.56], [left + w * 0.4, top + h * 0.56]]), '#D2603C');
  p.glow(left + w * 0.445, top + h * 0.62, 34, 50, '#FFF0C0', 0.9);
  p.glow(x + w * 0.1, y - 10, w * 0.9, h * 0.9, '#FFB868', 0.3);
}

/** Hands of people at a window on the twelfth floor. */
function byWindow(s, people) {
  s.ground(() => s.p.group({ blur: 3 }, () => abyss(s.p, [1040, 1080])));
  s.painted(people);
  s.shine('breathes', 1350, 60, 760, 620, '#FFC888', 0.4);
  s.sink('#0C0820', 0.6);
}

export const moonclub = {
  // I had to go out there and be in love with forty strangers.
  'wall/stage': { light: [1, 0.93, 0.88], draw(s) {
    const { p } = s;
    s.place('club/club.svg', { zoom: 1.5, at: [810, 640], blur: 6, dark: 0.35 });
    p.path('M380 0L760 0L1180 1500L120 1500Z', p.linear(0, 0, 0, 1500, [0, '#FFE0A6', 0.45], [1, '#FFE0A6', 0]), { blur: 24, 'data-light': 'breathes' });
    s.painted('wall/stage');
    s.sink('#140A1E', 0.6);
  } },

  // When my feet got cold he knelt down on the wet stones, in that coat.
  'hat/knee': { light: [0.95, 0.95, 1.05], draw(s) {
    s.place('unlit/harbor.svg', { zoom: 1.15, at: [916, 930] }, () => s.p.ellipse(960, 1262, 300, 30, '#140C34', { opacity: 0.5, blur: 12 }));
    s.painted('hat/knee');
    s.sink();
  } },

  // It only has the one note.
  'hat/bell': { light: [0.95, 0.95, 1.05], draw(s) {
    const { p } = s;
    s.place('unlit/harbor.svg', {}, () => {
      p.ellipse(1000, 1325, 250, 34, '#140C34', { opacity: 0.55, blur: 12 });
    });
    s.painted('hat/bell');
    s.sink();
  } },

  // He listened with his hands on the table, side by side.
  'reel/listens': { light: [1, 0.92, 0.92], draw(s) {
    const { p } = s;
    s.ground(() => p.path('M0 0H1620V1920H0Z', '#140C22'));
    s.painted('reel/listens');
    s.dim([760, 960], 1500, '#0C0618', 0.9);
    s.shine('breathes', 488, 1110, 520, 460, '#FFC070', 0.5);
    smoke(p, [[[[1290, 1000], [1180, 760], [1270, 520], [1120, 280], [1210, 40]], 90, 0.16], [[[330, 860], [420, 640], [330, 420], [450, 200]], 70, 0.13]]);
    s.sink('#0C0618', 0.7);
  } },

  // It didn't taste of much.
  'booth/eats': { light: [1, 0.9, 0.88], draw(s) {
    s.place('booth/quarter.svg', { zoom: 1.5, at: [760, 620], blur: 6, dark: 0.2 });
    s.painted('booth/eats');
    s.sink('#1A0E24', 0.5);
  } },

  // I must have shut my eyes for a moment.
  'reel/feet': { light: [1, 0.9, 0.88], draw(s) {
    s.place('booth/quarter.svg', { zoom: 1.5, at: [700, 620], blur: 6, dark: 0.25 });
    s.painted('reel/feet');
    s.sink('#1A0E24', 0.5);
  } },

  // I had him by the sleeve.
  'hold/sleeve': { light: [1, 0.94, 0.94], draw(s) { byWindow(s, 'hold/sleeve'); } },

  // She opened her hand.
  'hold/open': { light: [1, 0.94, 0.94], draw(s) { byWindow(s, 'hold/open'); } },

  // There's something behind the hammer.
  'sing/arm': { light: [1, 0.94, 0.9], draw(s) {
    s.place('club/closed.svg', { zoom: 1.5, at: [900, 800], blur: 6, dark: 0.15 });
    s.painted('sing/arm');
    s.sink('#120818', 0.5);
  } },

  // He wanted that high A.
  'sing/denny': { light: [1, 0.94, 0.9], draw(s) {
    s.place('club/closed.svg', { zoom: 1.5, at: [900, 800], blur: 5, dark: 0.15 });
    s.painted('sing/denny');
    s.sink('#1A0A18', 0.6);
  } },

  // I looked at the last one for a good long while.
  'sing/quarter': { light: [1, 0.93, 0.9], draw(s) {
    const { p } = s;
    s.ground(() => {
      // Her dressing table, with the lamps of the mirror beyond it.
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#A8623C'], [0.5, '#7E4234'], [1, '#3A1A2C']));
      for (const [y, w] of [[190, 4], [430, 5], [700, 6], [1010, 7], [1350, 8]]) p.stroke([[0, y], [560, y + 8], [1620, y - 5]], '#4A2030', w, { opacity: 0.5 });
      p.path('M0 0H1620V64H0Z', '#E0B060');
      for (let x = 330; x < 1400; x += 165) { p.glow(x, 24, 230, 240, '#FFD890', 0.6); p.ellipse(x, 30, 40, 36, '#FFF4D4'); }
      s.group('translate(1180 330) scale(0.95)', () => { mitten(p, [60, 40], 24); mitten(p, [-40, 10], -10, -1); });
      // Powder, and a petal of the lilies.
      p.ellipse(450, 250, 118, 88, '#2A1020', { opacity: 0.45, blur: 10 });
      p.ellipse(440, 232, 112, 82, '#E89AAE'); p.ellipse(440, 220, 98, 70, '#FBE6DC'); p.ellipse(452, 214, 52, 38, '#FFFFFF', { opacity: 0.8 });
      for (const [x, y, a] of [[640, 330, 30], [700, 200, -50]]) p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.fill([[-52, 0], [-10, -22], [52, -4], [6, 20]], '#FFF4F0'); p.stroke([[-40, 0], [36, -4]], '#E8B8C4', 3); });
    });
    p.path('M440 690L720 560L1010 690L1060 880L800 1040L470 920Z', '#1E0A18', { opacity: 0.55, blur: 22 });
    s.painted('sing/quarter');
    s.dim([810, 720], 1450, '#1A0A18', 0.7);
    s.sink('#1A0A18', 0.6);
  } },

  // He misses the chair by the width of one trouser leg.
  'stage/floor': { draw(s) {
    s.place('stage/stage.svg', { zoom: 1.35, at: [810, 640], blur: 5 });
    s.painted('stage/floor');
    s.sink('#1E1024', 0.55);
  } },

  // Under "page eleven" you write down what one has to do there.
  'stage/line': { light: [1, 0.95, 0.9], draw(s) {
    const { p } = s;
    s.place('stage/stuck.svg', { zoom: 1.8, at: [1061, 1122] });
    // It's only one word, or three.
    p.stroke([[556, 812], [572, 776], [580, 812], [594, 790], [604, 812], [622, 786], [630, 812], [648, 792], [660, 810], [690, 798]], '#B8402F', 4.5, { opacity: 0.85 });
    s.painted('stage/line');
    s.sink('#120A1C', 0.7);
    lap(p, '#120A1C');
  } },
};
