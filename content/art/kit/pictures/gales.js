import { dice } from '../curve.js';
import { talk } from '../talk.js';
import { doorstep } from './near.js';
import { burning, grass } from '../things.js';

/** What burns on a match; the point is its end. */
const flame = (s, x, y) => {
  s.shine('flickers', x, y - 20, 520, 520, '#FFB347', 0.34);
  s.shine('flickers', x, y - 20, 110, 110, '#FFE0A0', 0.85);
  s.p.group({ transform: `translate(${x} ${y}) scale(0.62)` }, () => burning(s.p));
};

/** At the kitchen table, by night. */
const kitchen = (people, zoom, at, also) => talk(people, 'cottage/gale.svg', { zoom, at }, { also });

/** A lamp on that table; the point is the middle of its shade. */
const oilLamp = (x, y) => s => {
  s.shine('flickers', x, y, 520, 480, '#FFB860', 0.18);
  s.shine('flickers', x - 20, y - 10, 150, 130, '#FFE9BE', 0.5);
};

/** Before the lantern room's window, by night. */
const crosses = people => ({ draw(s) {
  const { p } = s, random = dice(12);
  s.ground(() => {
    p.path('M0 0H1620V500H0Z', p.linear(0, 0, 0, 490, [0, '#0E1233'], [0.6, '#232A5E'], [1, '#3E4884']));
    p.path('M0 488H1620V1920H0Z', p.linear(0, 488, 0, 1300, [0, '#2C3672'], [0.2, '#1B2354'], [1, '#0C1030']));
    for (const [x, y, w, h] of [[300, 130, 900, 150], [1180, 80, 1000, 170], [760, 260, 900, 110]]) p.ellipse(x, y, w / 2, h / 2, '#0B0E2A', { opacity: 0.5, blur: 34 });
    for (let i = 0; i < 70; i++) { const t = random() ** 1.6, y = 500 + t * 760, x = random() * 1700 - 60, w = 26 + t * 190; p.brush([[x, y], [x + w / 2, y - 2 - t * 7], [x + w, y]], '#7C8CCB', 2 + t * 6, undefined, { opacity: +(0.16 + random() * 0.3).toFixed(2) }); }
    // It's just on time.
    for (let i = 0; i < 9; i++) p.ellipse(771 + (random() - 0.5) * 14, 512 + i * 13, 17 - i * 1.3, 2.4, '#FFD98C', { opacity: +(0.6 - i * 0.05).toFixed(2) });
  });
  s.shine('breathes', 771, 484, 190, 170, '#FFC86E', 0.75);
  p.falls('rain');
  // The window's bars.
  for (const [x, w] of [[232, 26], [1204, 26]]) p.path(`M${x} 0h${w}V1920h-${w}Z`, p.linear(x, 0, x + w, 0, [0, '#7A4A5C'], [0.3, '#4A2C4A'], [1, '#1C1430']));
  p.path('M0 96H1620V118H0Z', p.linear(0, 96, 0, 118, [0, '#7A4A5C'], [1, '#1C1430']));
  // Five crosses on the glass, so close together that they touch.
  for (const [i, [x, y, size, turned]] of [[419, 490, 41, 5], [505, 478, 39, -7], [592, 489, 43, 3], [681, 479, 40, 8], [771, 484, 46, -4]].entries()) for (const way of [46, 134]) {
    const a = (way + turned) * Math.PI / 180, u = Math.cos(a) * size * 1.22, v = Math.sin(a) * size * 1.22, bow = way < 90 ? 5 : -4;
    const line = [[x - u, y - v], [x + bow, y + 3], [x + u, y + v]];
    p.brush(line.map(([p1, p2]) => [p1 + 3, p2 + 4]), '#070A22', 11, undefined, { opacity: 0.5 });
    p.brush(line, '#FFF3D6', 13, t => 0.55 + 0.45 * Math.sin(Math.PI * Math.min(1, t * 1.3)), { opacity: +(0.74 + 0.06 * i).toFixed(2) });
  }
  p.glow(771, 486, 46, 44, '#FFE9B0', 0.95);
  p.ellipse(771, 486, 10, 10, '#FFFDF2');
  s.painted(people);
  s.shine('breathes', 330, 1000, 620, 900, '#FFB860', 0.12);
  s.sink();
} });

export const gales = {
  // He's got the slow part.
  'cottage/week': kitchen('cottage/week', 1.5, [760, 760]),
  // First he was a surveyor.
  'cottage/ships': kitchen('cottage/ships', 1.5, [760, 760]),
  // It still says it.
  'cottage/tied': kitchen('cottage/tied', 1.5, [760, 760]),
  // Eleven minutes.
  'cottage/friday': kitchen('cottage/friday', 1.5, [760, 760]),
  // White is hers.
  'cottage/moves': kitchen('cottage/moves', 1.5, [900, 760]),
  // It should stand straight.
  'boathouse/walnut': talk('boathouse/walnut', 'boathouse/open.svg', { zoom: 1.5, at: [860, 800], blur: 5 }),
  // H. M.
  'cottage/signature': kitchen('cottage/signature', 1.4, [810, 740], oilLamp(356, 856)),
  // They've got a stamp. It has a swan on it.
  'cottage/stamp': kitchen('cottage/stamp', 1.4, [810, 740], oilLamp(356, 856)),
  // You'd have to slide.
  'cottage/jacket': kitchen('cottage/jacket', 1.6, [620, 760], oilLamp(822, 795)),
  // Left, right. Up, and down again.
  'cottage/slides': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#1C1220'));
    s.painted('cottage/slides');
    s.shine('flickers', 400, 300, 700, 620, '#FFB860', 0.22);
    s.sink();
  } },
  // Own jacket.
  'cottage/slip': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#3A1222'));
    s.painted('cottage/slip');
    s.shine('flickers', 420, 300, 760, 700, '#FFB860', 0.16);
    s.sink();
  } },
  // Once, twice.
  'cottage/sleeve': kitchen('cottage/sleeve', 1.9, [700, 760]),
  // There's nothing to be seen but himself.
  'cottage/pane': { draw(s) {
    const { p } = s, random = dice(12);
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#0E0C2A'], [0.6, '#1C1A48'], [1, '#141034']));
      for (let i = 0; i < 110; i++) { const x = random() * 1620, y = random() * 1500, r = 3 + random() * 5; p.ellipse(x, y, r, r * 1.5, '#8E8AC8', { opacity: +(0.15 + random() * 0.3).toFixed(2) }); }
    });
    s.painted('cottage/pane');
    s.shine('flickers', 420, 520, 620, 620, '#FFB860', 0.1);
    s.sink();
  } },
  // But it still says it.
  'cottage/private': kitchen('cottage/private', 1.7, [960, 740], oilLamp(405, 868)),

  // They just hold on, like people testing a rope.
  'trust/hands': talk('trust/hands', 'boathouse/open.svg', { zoom: 2.1, at: [900, 800], blur: 8 }),

  // It has a column for ears.
  'stairs/columns': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#100A1E'));
    s.painted('stairs/columns');
    flame(s, 921, 880);
    s.sink();
  } },

  // That's thirty-one.
  'lane/umbrella': { draw(s) {
    s.place('lane/day.svg', { zoom: 1.35, at: [810, 860], blur: 4 });
    s.painted('lane/umbrella');
    s.sink('#1B2238', 0.6);
  } },

  // I thought I'd spread it out a little.
  'weather/gutter': { draw(s) {
    s.place('weather/yard.svg', { zoom: 1.5, at: [900, 900], blur: 3 });
    s.painted('weather/gutter');
    s.sink();
  } },

  // There's the counter, where the family sits.
  'cafe/brother': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.45, at: [760, 640], blur: 5 });
    s.painted('cafe/brother');
    s.sink();
  } },
  // That's far too much.
  'cafe/pot': { draw(s) {
    s.place('cafe/gale.svg', { zoom: 1.5, at: [900, 640], blur: 6 });
    s.painted('cafe/pot');
    s.sink();
  } },

  // Now she's grateful.
  'cafe/vinegar': { draw(s) {
    s.place('cafe/gale.svg', { zoom: 1.6, at: [900, 640], blur: 6 });
    s.painted('cafe/vinegar');
    s.sink();
  } },

  // Quite parallel.
  'cafe/parallel': { draw(s) {
    s.place('cafe/gale.svg', { zoom: 2, blur: 9 });
    s.painted('cafe/parallel');
    s.sink();
  } },

  'cafe/family': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.6, at: [900, 640], blur: 6 });
    s.painted('cafe/family');
    s.sink();
  } },

  // "Weather."
  'step/found': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-420 -300) scale(1.5)', blur: 2 }, () => { doorstep(s.p); }));
    s.painted('step/found', () => s.p.falls('rain'));
    s.sink('#1B2238', 0.6);
  } },
  'step/beside': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-760 -360) scale(1.7)', blur: 3 }, () => { doorstep(s.p); }));
    s.painted('step/beside', () => s.p.falls('rain'));
    s.sink('#1B2238', 0.6);
  } },

  // I'm only asking because of the portions.
  'flour/sacks': { draw(s) {
    s.place('cafe/store.svg', { zoom: 1.5, at: [810, 900], blur: 4 });
    s.painted('flour/sacks');
    s.sink();
  } },

  // They haven't got to look at me.
  'stairs/climb': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#100A1E'));
    s.painted('stairs/climb');
    s.dim([640, 820], 1000, '#070514', 0.8);
    s.shine('flickers', 440, 1230, 420, 380, '#FFB860', 0.3);
    s.shine('flickers', 441, 1246, 46, 58, '#FFE2A0', 0.8);
    s.sink();
  } },

  // "I've got my hand on the wall."
  'stairs/wall': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#100A1E'));
    s.painted('stairs/wall');
    s.dim([700, 820], 1000, '#070514', 0.8);
    s.shine('flickers', 390, 1310, 420, 380, '#FFB860', 0.3);
    s.shine('flickers', 380, 1300, 46, 58, '#FFE2A0', 0.8);
    s.sink();
  } },

  // Or four.
  'stairs/sister': { light: [0.62, 0.62, 0.8], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#0C0A20'));
    s.painted('stairs/sister');
    s.dim([820, 640], 1000, '#070514', 0.85);
    s.sink();
  } },

  // The one with the ears.
  'stairs/ears': { light: [0.62, 0.62, 0.8], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#0C0A20'));
    s.painted('stairs/ears');
    s.dim([820, 640], 1000, '#070514', 0.85);
    s.sink();
  } },

  // She goes round the cross. What she hasn't come to yet is dull.
  'weather/cleans': { draw(s) {
    const { p } = s;
    s.place('weather/dawn.svg', { zoom: 2.1, at: [1250, 760], blur: 2 });
    const dull = [[1010, -60], [1060, 260], [1020, 560], [1075, 860], [1035, 1200], [1080, 1980]];
    p.fill([...dull.map(([x, y]) => [x, y]), [1700, 1980, 'c'], [1700, -60, 'c']], '#B9BCD6', { fillOpacity: 0.42, blur: 14 });
    for (const m of [-1, 1]) p.stroke([[846, 452 - 46 * m], [893, 454], [934, 452 + 46 * m]], '#2A2238', 9, { opacity: 0.85, strokeLinecap: 'round' });
    s.painted('weather/cleans');
    s.sink();
  } },

  // It's just on time.
  'weather/glass': crosses('weather/glass'),
  // You said it with your whole back.
  'weather/back': crosses('weather/back'),

  // Look, he's corrected the tonnage.
  'lisle/drawer': { draw(s) {
    s.place('lisle/study.svg', { zoom: 1.4, at: [820, 700], blur: 5 });
    s.painted('lisle/drawer');
    s.sink();
  } },

  // It's on account of the bellows.
  'church/bellows': { draw(s) {
    s.place('church/organ.svg', { zoom: 1.5, at: [900, 700], blur: 4 });
    s.painted('church/bellows');
    s.sink();
  } },

  // It has to be something one wouldn't bother to invent.
  'cafe/liars': { draw(s) {
    s.place('cafe/shut.svg', { zoom: 1.3, at: [810, 760], blur: 5, dark: 0.2 });
    s.painted('cafe/liars');
    s.sink();
  } },

  // Perhaps she's a little deaf.
  'step/chestnuts': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-420 -300) scale(1.5)', blur: 2 }, () => { doorstep(s.p); }));
    s.painted('step/chestnuts');
    s.sink('#1B2238', 0.6);
  } },

  // Each one believes that the cabbage was somebody else's.
  'churchyard/cabbage': { draw(s) {
    s.place('churchyard/bare.svg', { zoom: 1.5, at: [700, 820], blur: 3 });
    const tones = ['#5E8A5A', '#7FA868', '#3E6A54', '#94B878'];
    s.painted('churchyard/cabbage', () => { for (const [y, high] of [[1345, 60], [1400, 90], [1480, 130], [1600, 170], [1760, 200]]) grass(s.p, [0, y], [1620, y], high, { count: 300, seed: y, tones }); });
    s.sink('#1B2238', 0.6);
  } },

  // There's some left. It's on the back of the stove.
  'weather/microphone': { draw(s) {
    s.place('weather/storm.svg', { zoom: 1.5, at: [620, 700], blur: 4 });
    s.painted('weather/microphone');
    s.sink();
  } },

  // He was. A bit.
  'lisle/pianist': { draw(s) {
    s.place('lisle/guests.svg', { zoom: 1.5, at: [810, 640], blur: 6 });
    s.painted('lisle/pianist');
    s.sink();
  } },

  // Not yours.
  'saltmere/hands': { draw(s) {
    s.place('saltmere/rain.svg', { zoom: 1.4, at: [700, 820], blur: 4 });
    s.painted('saltmere/hands');
    s.sink('#1B2238', 0.6);
  } },

  // The headphones aren't plugged in.
  'hut/finger': { draw(s) {
    s.place('hut/radio.svg', { zoom: 1.4, at: [810, 760], blur: 5 });
    s.painted('hut/finger');
    s.sink('#1B2238', 0.6);
  } },
};
