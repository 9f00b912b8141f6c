import { dice } from '../curve.js';
import { talk } from '../talk.js';
import { doorstep } from './near.js';
import { grass } from '../things.js';

/** Rain that falls before us. */
const rain = (p, count, seed) => {
  const random = dice(seed);
  for (let i = 0; i < count; i++) { const x = random() * 1700, y = random() * 1500 - 60, l = 30 + random() * 70; p.stroke([[x, y], [x - l * 0.16, y + l]], '#E4EEFA', 1.5 + random() * 2.5, { opacity: +(0.15 + random() * 0.3).toFixed(2) }); }
};

/** What burns on a match; the point is its end. */
const flame = (s, x, y) => {
  s.shine('flickers', x, y - 20, 520, 520, '#FFB347', 0.34);
  s.shine('flickers', x, y - 20, 110, 110, '#FFE0A0', 0.85);
  s.p.group({ transform: `translate(${x} ${y}) scale(0.62)` }, () => {
    s.p.fill([[0, -112, 'c'], [24, -46], [0, 0], [-22, -44]], '#FF9E3D');
    s.p.fill([[0, -78, 'c'], [13, -34], [0, -4], [-12, -32]], '#FFF6D0');
  });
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
    s.ground(() => s.p.group({ transform: 'translate(-420 -300) scale(1.5)', blur: 2 }, () => { doorstep(s.p); rain(s.p, 90, 7); }));
    s.painted('step/found', () => rain(s.p, 70, 11));
    s.sink('#1B2238', 0.6);
  } },
  'step/beside': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-760 -360) scale(1.7)', blur: 3 }, () => { doorstep(s.p); rain(s.p, 90, 7); }));
    s.painted('step/beside', () => rain(s.p, 70, 11));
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

  // It's just on time.
  'weather/glass': { draw(s) {
    s.place('weather/crosses.svg', { zoom: 2.2, at: [1252, 968], blur: 2 });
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
    s.ground(() => s.p.group({ transform: 'translate(-420 -300) scale(1.5)', blur: 2 }, () => { doorstep(s.p); rain(s.p, 90, 9); }));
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
