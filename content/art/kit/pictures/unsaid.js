// Moments of "Mooring Lights" that only the narrator tells.
import { dice } from '../curve.js';
import { talk } from '../talk.js';

/** The ridge of the keeper's roof, and its tiles. */
function tiles(p, top) {
  const random = dice(5), shades = ['#7E4250', '#8E4A50', '#9C5650', '#6E3C50'];
  p.path(`M0 ${top}H1620V1920H0Z`, '#4A2C42');
  for (let row = 0; row < 7; row++) for (let i = -1; i < 12; i++) {
    const x = i * 150 + row % 2 * 75, y = top + 20 + row * 92;
    p.path(`M${x} ${y}h146v84q-73 44 -146 0Z`, shades[Math.floor(random() * 4)]);
    p.path(`M${x + 10} ${y + 86}q63 34 126 0`, 'none', { stroke: '#D0928A', strokeWidth: 6, opacity: 0.5 });
  }
  for (let i = -1; i < 10; i++) p.path(`M${i * 200} ${top + 40}v-34q100 -46 196 0v34Z`, p.linear(0, top - 20, 0, top + 40, [0, '#C08A80'], [1, '#6E3C50']));
}

/** The cottage's wall, by candlelight. */
function stones(p) {
  const random = dice(9), shades = ['#6A4E5C', '#745664', '#5E4656', '#7E5C62', '#655062'];
  p.path('M0 0H1620V1920H0Z', '#33253C');
  for (let y = -40; y < 1920; y += 172) for (let x = -40 - random() * 200; x < 1620;) {
    const w = 210 + random() * 190, at = [[x + 10, y + 14], [x + w * 0.5, y + 6 + random() * 6], [x + w - 10, y + 12], [x + w - 6, y + 90], [x + w - 14, y + 160], [x + w * 0.5, y + 166], [x + 12, y + 160], [x + 6, y + 86]], shade = shades[Math.floor(random() * 5)];
    p.fill(at, shade);
    p.brush([[x + 24, y + 24], [x + w * 0.5, y + 16], [x + w - 30, y + 24]], '#B88878', 7, undefined, { opacity: 0.4 });
    for (let i = 0; i < 9; i++) p.ellipse(x + 30 + random() * (w - 60), y + 30 + random() * 110, 4 + random() * 9, 3 + random() * 4, random() < 0.5 ? '#3E2C42' : '#9A7478', { opacity: 0.35 });
    x += w;
  }
  p.path('M0 0H1620V1920H0Z', p.radial(420, 640, 1250, [0, '#FFB870', 0.3], [0.5, '#A05A50', 0.12], [1, '#140C28', 0.6]));
}

/** The café's door from inside, which stands open on the quay in the rain. */
function doorway(p) {
  const edge = (x, w, from, to) => p.path(`M${x} 120h${w}V1500h-${w}Z`, p.linear(x, 0, x + w, 0, [0, from], [1, to]));
  p.path('M0 0H1620V1920H0ZM470 150V1500H1180V150Z', p.linear(0, 0, 0, 1400, [0, '#E08A5C'], [0.6, '#C8704C'], [1, '#7A4038']), { fillRule: 'evenodd' });
  p.path('M0 960H430V1500H0ZM1220 960H1620V1500H1220Z', p.linear(0, 960, 0, 1500, [0, '#3F7462'], [1, '#244A46']));
  for (const x of [60, 180, 300, 1290, 1410, 1530]) p.path(`M${x} 980V1500`, 'none', { stroke: '#1C3A3A', strokeWidth: 7, opacity: 0.6 });
  for (const [x, w] of [[0, 430], [1220, 400]]) p.path(`M${x} 940h${w}v30h-${w}Z`, '#C98A5C');
  p.path('M0 1500H1620V1920H0Z', p.linear(0, 1500, 0, 1920, [0, '#7A4434'], [1, '#3A1E2A']));
  edge(426, 52, '#D89A68', '#8A5038');
  edge(1172, 52, '#8A5038', '#C98A5C');
  p.path('M426 100H1224V160H426Z', p.linear(0, 100, 0, 160, [0, '#E0A878'], [1, '#8A5038']));
  // The door itself, pushed open to the right.
  p.path('M1180 160L1330 210V1560L1180 1500Z', p.linear(1180, 0, 1330, 0, [0, '#2E6A5E'], [1, '#4A8A78']));
  p.path('M1204 230L1306 262V820L1204 800Z', p.linear(0, 230, 0, 820, [0, '#C8D8E0'], [1, '#8AA4B8']), { opacity: 0.9 });
  p.ellipse(1302, 1010, 12, 16, '#E6C25A');
}

/** A place out of focus, and what of another one stands before it. */
function before(s, file, zoom, [x, y], draw) {
  s.ground(() => {
    s.p.group({ transform: `translate(${810 - x * zoom} ${960 - y * zoom}) scale(${zoom})`, blur: 4 }, () => s.p.body.push(`<use href="../${file}"/>`));
    draw(s.p);
  });
}

export const unsaid = {
  // "Sixteen more bars!"
  'church/pumps': { draw(s) {
    s.place('church/organ.svg', { zoom: 1.2, at: [880, 800], blur: 2.5 });
    s.painted('church/pumps');
    s.sink();
  } },

  // He checks it very thoroughly for damp.
  'cottage/damp': { draw(s) {
    s.ground(() => stones(s.p));
    s.p.group({ blur: 14, opacity: 0.55 }, () => {
      s.p.stroke([[1150, 1010], [1200, 800]], '#120C1E', 90);
      for (const [x, y] of [[1150, 610], [1205, 585], [1250, 600], [1285, 640]]) s.p.stroke([[1205, 760], [x, y]], '#120C1E', 34);
    });
    s.painted('cottage/damp');
    s.sink();
  } },

  // A ship calls in.
  'hut/calls': talk('hut/calls', 'hut/door.svg', { zoom: 2.1, at: [820, 560] }),

  // He sees what it's for.
  'cafe/towel': talk('cafe/towel', 'cafe/gale.svg', { zoom: 1.4, at: [900, 760] }),

  // The bell on the handlebar still works.
  'cafe/pushed': { draw(s) {
    before(s, 'saltmere/rain.svg', 1.3, [810, 900], doorway);
    s.painted('cafe/pushed');
    s.sink('#1A0E18', 0.6);
  } },

  // In the right pot.
  'cottage/porridge': talk('cottage/porridge', 'cottage/room.svg', { zoom: 1.3, at: [780, 740] }),

  // Thin as a cigarette.
  'boathouse/tube': talk('boathouse/tube', 'boathouse/night.svg', { zoom: 1.6, at: [860, 820], blur: 7 }),

  // And something small and red.
  'boathouse/rafters': talk('boathouse/rafters', 'boathouse/inside.svg', { zoom: 1.7, at: [810, 560], blur: 4 }),

  // With a nail in the corner of his mouth.
  'weather/ridge': { draw(s) {
    before(s, 'weather/rain.svg', 1.5, [1080, 640], p => tiles(p, 1330));
    s.painted('weather/ridge');
    s.sink();
  } },

  // At "like bread" her voice goes.
  'unlit/aloud': talk('unlit/aloud', 'unlit/memorial.svg', { zoom: 1.35, at: [810, 860] }),

  // By the bow.
  'weather/given': talk('weather/given', 'weather/storm.svg', { zoom: 1.5, at: [810, 700], blur: 6 }),
};
