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
const kitchen = (people, zoom, at) => talk(people, 'cottage/gale.svg', { zoom, at });

export const gales = {
  // He's got the slow part.
  'cottage/week': kitchen('cottage/week', 1.5, [760, 760]),
  // Eleven minutes.
  'cottage/friday': kitchen('cottage/friday', 1.7, [1000, 760]),
  // White is hers.
  'cottage/moves': kitchen('cottage/moves', 1.5, [900, 760]),
  // H. M.
  'cottage/signature': kitchen('cottage/signature', 1.4, [810, 740]),
  // They've got a stamp. It has a swan on it.
  'cottage/stamp': kitchen('cottage/stamp', 1.4, [810, 740]),
  // You'd have to slide.
  'cottage/jacket': kitchen('cottage/jacket', 1.6, [620, 760]),
  // Left, right. Up, and down again.
  'cottage/slides': kitchen('cottage/slides', 1.8, [700, 760]),
  // But it still says it.
  'cottage/private': kitchen('cottage/private', 1.7, [960, 740]),

  // It has a column for ears.
  'stairs/columns': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#100A1E'));
    s.painted('stairs/columns');
    flame(s, 848, 792);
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
    s.shine('flickers', 563, 377, 520, 480, '#FFB860', 0.4);
    s.sink();
  } },

  // Or four.
  'stairs/sister': { light: [0.62, 0.62, 0.8], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#0C0A20'));
    s.painted('stairs/sister');
    s.dim([820, 640], 1000, '#070514', 0.85);
    s.p.stroke([[879, 858], [868, 818], [888, 770], [872, 718], [896, 656], [884, 600]], '#C8CCE8', 9, { opacity: 0.3, blur: 5 });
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
  'weather/glass': { draw(s) {
    s.place('weather/storm.svg', { zoom: 2.3, at: [1330, 640], blur: 3 });
    // Five, so close together that they touch; the lamp shines on them.
    const { p } = s;
    p.ellipse(800, 330, 420, 260, '#F0B870', { opacity: 0.16, blur: 90 });
    for (let i = 0; i < 5; i++) {
      const x = 600 + i * 82, y = 372 + 7 * Math.sin(i * 2.3), w = 39, h = 44 + 3 * Math.cos(i * 3.1);
      for (const m of [-1, 1]) p.stroke([[x - w, y - h * m], [x + 3 * m, y + 3], [x + w, y + h * m]], '#FFE7B4', 8, { opacity: 0.9, strokeLinecap: 'round' });
    }
    s.painted('weather/glass');
    s.sink();
  } },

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
