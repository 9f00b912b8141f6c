import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { talk } from '../talk.js';
import { farLight, nightSea } from './doors.js';
import { blackWater, darkCliff, glints } from './water.js';

/** What comes out of a cup that is hot; the point is the middle of it. */
function steam(p, [x, y], size) {
  p.moves('waft', [x, y], 4.6, () => { for (const [u, w] of [[-26, 1], [8, 1.3], [36, 0.9]]) p.stroke([[x + u * size, y], [x + (u - 22) * size, y - 60 * size], [x + (u + 20) * size, y - 130 * size], [x + (u - 8) * size, y - 210 * size]], '#FFFFFF', 20 * w * size, { opacity: 0.26, blur: 9 }); });
}

/** What one sees from the sill of the cottage's window: the town, the sea, and the beam that comes round. */
function pane(s) {
  const { p } = s, random = dice(8), paint = { base: '#B8A2B4', dark: '#6A5478', light: '#F0DCD8' };
  p.path('M0 0H1620V640H0Z', p.linear(0, 0, 0, 420, [0, '#15123E'], [0.7, '#3A2F78'], [1, '#7E6AA8']));
  for (let i = 0; i < 60; i++) p.ellipse(random() * 1620, random() * 330, 1.5 + random() * 2.5, 1.5 + random() * 2.5, '#FFF4E0', { opacity: +(0.35 + random() * 0.6).toFixed(2) });
  p.path('M0 420H1620V640H0Z', p.linear(0, 420, 0, 640, [0, '#5C5498'], [1, '#1C1C50']));
  for (let i = 0; i < 40; i++) { const y = 430 + random() * 170, w = 20 + (y - 420) * 0.3, x = random() * 1620; p.brush([[x - w, y], [x, y - 2], [x + w, y]], i % 3 ? '#8E84C8' : '#15153E', 3, undefined, { opacity: 0.6 }); }
  // Roofs on the other side of the bay, with people behind them who can't sleep.
  p.fill([[0, 430, 'c'], [0, 350, 'c'], [180, 340], [420, 372], [640, 400], [760, 430, 'c']], '#241E54');
  for (let i = 0; i < 34; i++) { const x = random() * 660, y = 372 + x * 0.05 + random() * 36; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}h8v9h-8Z`, '#FFD890'); p.glow(x + 4, y + 4, 20, 20, '#FFC46E', 0.5); }
  p.group({ 'data-light': 'breathes' }, () => p.path('M1660 -60L-40 180V330L1660 60Z', p.linear(1620, 0, 0, 260, [0, '#FFE9AE', 0.6], [1, '#FFE2A0', 0.06]), { blur: 6 }));
  // Its bars, and half a curtain.
  for (const x of [760, 1250]) { p.path(`M${x} 0H${x + 34}V600H${x}Z`, p.linear(x, 0, x + 34, 0, [0, paint.light], [0.5, paint.base], [1, paint.dark])); }
  p.path('M0 560H1620V640H0Z', p.linear(0, 560, 0, 612, [0, paint.light], [0.3, paint.base], [1, paint.dark]));
  cloth(p, { base: '#8A3448', dark: '#3E1630', light: '#C86A6A' }, [[180, -20, 'c'], [470, -20, 'c'], [452, 180], [400, 380], [420, 620, 'c'], [180, 620, 'c']], { from: [180, 0], to: [470, 0], rim: false, folds: [[[260, 0], [268, 300], [262, 610]], [[330, 0], [338, 260], [322, 610]], [[410, 0], [402, 220], [366, 610]]], width: 16 });
}

/** A draughts board, before the cottage's window. */
const onSill = board => ({ draw(s) {
  s.ground(() => {
    pane(s);
    s.p.path('M0 640H1620V1920H0Z', s.p.linear(0, 1450, 0, 1920, [0, '#4A2E40'], [1, '#2C1C34']));         // the wall below the sill
  });
  s.painted(board);
  s.sink();
} });

/** She leans on that sill, as one sees her from outside: between the curtains, in the frame of the open window. */
function atWindow(s) {
  const { p } = s, wood = { base: '#9A88B2', dark: '#4A3E6E', light: '#E0CCDC' }, cotton = { base: '#8A3448', dark: '#3E1630', light: '#C86A6A' };
  s.place('cottage/cold.svg', { zoom: 1.9, at: [960, 740], blur: 5 });
  for (const m of [-1, 1]) {
    const x = u => 810 + m * u, way = list => list.map(([u, ...more]) => [x(u), ...more]);
    cloth(p, cotton, way([[290, -20, 'c'], [600, -20, 'c'], [600, 850, 'c'], [418, 850, 'c'], [440, 640], [396, 420], [330, 200]]), { from: [x(290), 0], to: [x(600), 0], rim: false, folds: [[[360, 0], [420, 330], [450, 840]], [[430, 0], [466, 330], [480, 840]], [[500, 0], [520, 330], [516, 840]]].map(way), width: 18 });
  }
  s.painted('cottage/game');
  p.path('M-20 1506H1640V1940H-20Z', p.linear(0, 1506, 0, 1620, [0, wood.base], [0.3, wood.dark], [1, '#241A44']));
  for (const m of [-1, 1]) {
    const x = u => 810 + m * u;
    p.path(`M${x(474)} 0V1506`, 'none', { stroke: '#1E1438', strokeWidth: 16, opacity: 0.4, blur: 6 });
    p.path(`M${x(480)} -20H${x(830)}V1940H${x(480)}Z`, p.linear(x(480), 0, x(600), 0, [0, wood.dark], [0.12, wood.dark], [0.16, wood.light], [0.24, wood.base], [0.8, wood.base], [1, wood.dark]));
  }
  p.path('M-20 -20H1640V40H-20Z', p.linear(0, 0, 0, 40, [0, wood.base], [0.7, wood.base], [0.78, wood.dark], [1, wood.dark]));
  s.sink();
}

/** Elias and you in his boat, with his lantern. */
const underCliff = cliff => ({ draw(s) {
  s.ground(() => cliff(s));
  s.painted('cliff/below', () => {
    const { p } = s;
    p.fill([[0, 1312, 'c'], [360, 1306], [800, 1314], [1250, 1304], [1620, 1312, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 1300, 0, 1920, [0, '#1A1E50'], [1, '#090C28']));
    p.brush([[330, 1310], [800, 1316], [1280, 1306]], '#6E78C0', 6, undefined, { opacity: 0.7 });
    // The boat hangs in it upside down, and the lantern lies on it once more.
    p.fill([[20, 1318, 'c'], [1600, 1318, 'c'], [1380, 1500], [810, 1560], [240, 1500]], p.linear(0, 1318, 0, 1560, [0, '#2E6E5C', 0.75], [1, '#1E4A54', 0]), { blur: 10 });
    p.glow(862, 1430, 300, 360, '#FFB868', 0.5);
    glints(p, [1330, 1900], 90, ['#5A64B4', '#3A4488', '#FFC98A'], 9);
    for (const [v, w] of [[1330, 130], [1352, 190], [1378, 120], [1410, 210], [1450, 150]]) p.brush([[862 - w / 2, v], [862, v - 2], [862 + w / 2, v]], '#FFC98A', 8, undefined, { opacity: 0.65 });
  });
  s.shine('breathes', 862, 840, 520, 420, '#FFC870', 0.4);
  s.sink('#0A1230', 0.7);
} });

export const quays = {
  // White is winning. But it's black's move, and has been for six weeks. Or until now.
  'cottage/game': { draw: atWindow },
  'cottage/score': onSill('cottage/score'),
  'cottage/taken': onSill('cottage/taken'),

  // Eighth. Tenth.
  'lighthouse/log': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 2.4, at: [600, 1700], blur: 5, dark: 0.3 });
    s.painted('lighthouse/log', () => steam(s.p, [530, 190], 0.9));
    s.shine('breathes', 520, 300, 900, 700, '#FFD58A', 0.22);
    s.sink();
  } },

  // It's eating the label off your suitcase.
  'ferry/ditto': { draw(s) {
    // Her suitcase isn't on its bench any more.
    s.place('ferry/dark.svg', { zoom: 1.15, at: [800, 860], blur: 3 }, () => {
      for (const [x, y] of [[-60, 250], [1700, 330]]) s.p.fill([[1017, 412, 'c'], [x, y, 'c'], [x, y + 190, 'c'], [1017, 424, 'c']], s.p.linear(1017, 0, x, 0, [0, '#FFF0C0', 0.75], [1, '#FFE2A0', 0.04]));
      s.p.glow(1017, 418, 190, 190, '#FFE9AE', 0.95);
      s.p.path('M452 946H588V1108H452Z', s.p.linear(452, 0, 588, 0, [0, '#9A6A4E'], [1, '#5A3440']));
      for (const y of [946, 998, 1050]) s.p.path(`M452 ${y}H588`, 'none', { stroke: '#3A2034', strokeWidth: 6 });
    });
    for (const [x, y, w] of [[590, 1750, 300], [900, 1740, 340], [1180, 1560, 300]]) s.p.ellipse(x, y, w, 26, '#1A0E24', { opacity: 0.5, blur: 12 });
    s.painted('ferry/ditto');
    s.sink();
  } },

  // For twenty years he has been dusted on Fridays.
  'caperoad/rabbit': { draw(s) {
    s.place('caperoad/dusk.svg', { zoom: 1.5, at: [700, 700], blur: 5 });
    s.painted('caperoad/rabbit');
    s.sink();
  } },

  // With a gap of one white key.
  'boathouse/gap': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 900, 0, 1500, [0, '#3A2030'], [1, '#160C1E'])));
    s.painted('boathouse/gap');
    s.shine('flickers', 430, 260, 620, 620, '#FFC068', 0.4);
    s.sink();
  } },

  // Long. Long. Short.
  'signal/matches': { draw(s) {
    // It's seen between their heads.
    s.ground(() => { s.p.group({ transform: 'translate(0 -120)' }, () => nightSea(s.p, null)); farLight(s.p, [762, 454], 1); });
    s.painted('signal/matches');
    s.sink();
  } },

  // The beam goes by far overhead, busy with other people.
  'cliff/below': underCliff(s => { s.lend('cliff/ladder.svg', [1, 1, 1], ['lamp']); blackWater(s.p, 1116); }),
  'cliff/lifts': underCliff(darkCliff),

  // He has turned the loudspeaker to you, and then himself away.
  'hut/gran': { draw(s) {
    s.place('hut/door.svg', { zoom: 1.35, at: [810, 760], blur: 3 });
    s.painted('hut/gran');
    s.sink('#1B2238', 0.6);
  } },

  // There's a folding stool in it, new, with the price still on.
  'churchyard/case': { draw(s) {
    s.place('churchyard/bare.svg', { zoom: 1.9, at: [420, 1420], blur: 3 });
    s.p.ellipse(800, 1190, 470, 80, '#182A38', { opacity: 0.5, blur: 20 });
    s.painted('churchyard/case', () => s.p.falls('rain'));
    s.sink('#1B2238', 0.6);
  } },

  // Then he looks at you, and waits.
  'churchyard/stool': { draw(s) {
    s.place('churchyard/bare.svg', { zoom: 1.3, at: [640, 1020], blur: 1 });
    s.p.ellipse(790, 1312, 440, 46, '#182A38', { opacity: 0.5, blur: 18 });
    s.painted('churchyard/stool', () => s.p.falls('rain'));
    s.sink('#1B2238', 0.6);
  } },

  // The towel was very thoughtful.
  'churchyard/calls': { draw(s) {
    s.place('churchyard/bare.svg', { zoom: 1.35, at: [560, 900], blur: 2 });
    s.painted('churchyard/calls', () => s.p.falls('rain'));
    s.sink('#1B2238', 0.6);
  } },

  // He holds his hat so that the rain doesn't fall on her neck.
  'churchyard/visit': { draw(s) {
    s.place('churchyard/bare.svg', { zoom: 1.35, at: [700, 900], blur: 2 });
    s.painted('churchyard/visit', () => s.p.falls('rain'));
    s.sink('#1B2238', 0.6);
  } },

  // He does it fast, like someone getting into cold water.
  'boathouse/sleeves': { draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.25, at: [800, 760], blur: 4, dark: 0.1 });
    s.painted('boathouse/sleeves');
    s.sink();
  } },

  // "You'll catch your death."
  'frosts/button': { draw(s) {
    s.place('frosts/parlour.svg', { zoom: 1.4, at: [880, 700], blur: 5 });
    s.painted('frosts/button');
    s.sink();
  } },

  // He talks as if the room were a lot bigger.
  'cafe/newspaper': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.3, at: [810, 760], blur: 5 });
    s.painted('cafe/newspaper');
    s.sink();
  } },

  // In no hurry at all.
  'cafe/creases': talk('cafe/creases', 'cafe/day.svg', { zoom: 1.3, at: [810, 760] }),

  // It goes past at the height of your chin, humming.
  'boathouse/passes': { draw(s) {
    s.place('boathouse/laid.svg', { zoom: 1.2, at: [760, 900], blur: 4 });
    s.painted('boathouse/passes');
    s.sink();
  } },

  // Without turning his head.
  'boathouse/hanky': { draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 760], blur: 8 });
    s.painted('boathouse/hanky');
    s.sink();
  } },
};
