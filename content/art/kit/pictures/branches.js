// Talks in "The Glass Orchard": see ../../studio/scenes/branches.py.
import { talk } from '../talk.js';
import { highGrass } from '../things.js';
import { branch, leaves } from './glassorchard.js';

const day = [1, 0.98, 0.95], night = [0.94, 0.94, 1];

/** Under the old one, which can't hear: a lantern hangs on one of its branches. Who sits there has grass before them. `seen`: what lies behind them instead, [place, view]. */
export const underTree = (picture, sits = true, seen) => ({ light: night, draw(s) {
  const [place, view] = seen ?? ['orchard/deaf_tree.svg', { zoom: 1.75, at: [1144, 860] }];
  s.place(place, { blur: 4, ...view });
  if (!seen) s.shine('breathes', 1060, 900, 420, 420, '#FFD08A', 0.3);
  s.painted(picture);
  if (sits) highGrass(s.p, ['#3E6E4C', '#2F6450', '#1E4A44']);
  s.sink('#101A3C', 0.8);
} });

/** By day, before one of the orchard's places. */
const before = (people, place, view, dark = '#2A3A2C') => talk(people, place, view, { light: day, sink: [dark, 0.55] });

/** In Lady Sable's parlour, at the fire. */
const byFire = (picture, zoom) => ({ light: [1, 0.92, 0.88], draw(s) {
  s.place('cottage/parlour.svg', { zoom, at: [640, 820], blur: 4, dark: 0.2 });
  s.shine('flickers', 800, 900, 620, 520, '#FFB060', 0.3);
  s.painted(picture);
  s.sink('#1A0E20', 0.7);
} });

/** The one that grew this year, with a light in it: it hangs in the picture of its tree as well. `shine`: how far its light reaches over what is behind it. */
export function apple(p, [x, y], shine = 230) {
  p.glow(x, y, shine, shine, '#FFF0B8', 0.6);
  p.group({ transform: `translate(${x} ${y}) rotate(5)` }, () => {
    const skin = 'M0 -78C-34 -104 -112 -96 -116 -14C-120 60 -62 118 -28 112C-12 109 12 109 28 112C62 118 120 60 116 -14C112 -96 34 -104 0 -78Z';
    p.path('M4 -70C0 -110 6 -140 26 -168', 'none', { stroke: '#2F6F80', strokeWidth: 13, strokeLinecap: 'round' });
    p.path('M8 -112C40 -168 96 -166 130 -140C104 -104 52 -92 8 -112Z', '#A8ECD0');
    p.path('M14 -114Q70 -134 124 -140', 'none', { stroke: '#4FA89A', strokeWidth: 4 });
    p.path(skin, p.radial(14, 30, 137, [0, '#FFFBE0'], [0.28, '#FFE59A'], [0.62, '#8FE0C4'], [1, '#3F9A9E']));
    p.path('M-4 -70L-58 -8L-30 104M-58 -8L-114 -20M-58 -8L30 26L12 -66M30 26L112 4M30 26L26 108', 'none', { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.4 });
    p.path('M-86 -40C-78 -70 -50 -80 -34 -76C-52 -62 -66 -40 -68 -12C-78 -14 -88 -24 -86 -40Z', '#FFFFFF', { opacity: 0.85 });
    p.path(skin, 'none', { stroke: '#DFFBEE', strokeWidth: 4, opacity: 0.6 });
  });
}

/** Where it hung: the twig ends in a splinter, and there is still a little light. */
function torn(p, [x, y]) {
  p.glow(x, y + 60, 150, 150, '#E8FFF0', 0.5);
  p.path(`M${x - 12} ${y - 14}L${x - 15} ${y + 14}L${x - 6} ${y + 4}L${x} ${y + 34}L${x + 5} ${y + 6}L${x + 14} ${y + 18}L${x + 12} ${y - 14}Z`, '#F4FFFA', { stroke: '#7FD0D8', strokeWidth: 3 });
  for (const [u, v, r] of [[-34, 56, 8], [22, 78, 10], [-6, 118, 7], [44, 34, 6], [-52, 96, 5], [30, 140, 5]]) p.path(`M${x + u} ${y + v - r * 2}L${x + u + r} ${y + v}L${x + u} ${y + v + r * 2}L${x + u - r} ${y + v}Z`, '#FFFFFF', { opacity: 0.9 });
}

/** By the lowest branch; `hangs`: the apple is still there. */
const lowest = hangs => ({ light: day, draw(s) {
  const { p } = s;
  s.place('orchard/day.svg', { zoom: 1.5, at: [1000, 760], blur: 5 });
  if (hangs) {
    s.shine('breathes', 740, 710, 330, 330, '#D8FFE8', 0.45);                          // behind people, who keep their colours
    s.painted('apple/low');
  }
  s.group(undefined, () => {
    branch(p, [[-40, 60], [420, 130], [840, 120], [1280, 190], [1500, 170]], 46);
    leaves(p, [420, 70], [330, 90], 60, 5, 0);
    leaves(p, [1200, 90], [360, 90], 70, 9, 0);
    branch(p, [[770, 126], [872, 210], [886, 360], hangs ? [792, 470] : [834, 480], hangs ? [764, 552] : [824, 552]], 24);
    leaves(p, [888, 330], [70, 110], 12, 4, 0);
    if (!hangs) torn(p, [824, 556]);
  });
  if (hangs) apple(p, [738, 706], 150);
  else s.painted('apple/gone');
  s.sink('#2A3A2C', 0.55);
} });

export const branches = {
  'hail/tea': before('hail/tea', 'orchard/shed.svg', { zoom: 1.7, at: [1080, 860] }),
  'hail/ears': before('hail/ears', 'orchard/shed.svg', { zoom: 1.5, at: [980, 860] }),
  'hail/cold': before('hail/cold', 'orchard/shed.svg', { zoom: 1.9, at: [1000, 880] }),
  'orchard/over': before('orchard/over', 'orchard/gate.svg', { zoom: 1.35, at: [800, 760] }),
  'orchard/rules': before('orchard/rules', 'orchard/gate.svg', { zoom: 1.3, at: [860, 760] }),
  'bread/hurt': before('bread/hurt', 'orchard/day.svg', { zoom: 1.5, at: [960, 760] }),
  'scar/chairs': byFire('scar/chairs', 1.3),
  'scar/held': byFire('scar/held', 1.6),
  'scar/letters': byFire('scar/letters', 1.3),
  'scar/laugh': byFire('scar/laugh', 1.7),
  // A desk, in a room that is still dark.
  'scar/drawer': { light: [1, 0.95, 0.92], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1920, [0, '#2A1624'], [1, '#3A1E34'])));
    s.painted('scar/drawer');
    s.shine('flickers', 520, 420, 900, 760, '#FFB060', 0.2);
    s.sink('#140A1C', 0.75);
  } },
  // Over the wall, at the old place.
  'orchard/climb': { light: night, draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.2, at: [810, 860], blur: 4 });
    s.painted('orchard/climb');
    s.sink('#101A3C', 0.75);
  } },
  // Out from under the tree, where all the others can hear it.
  'lead/here': { light: night, draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.4, at: [810, 800], blur: 5 });
    s.shine('breathes', 810, 640, 620, 560, '#DCD4FF', 0.4);
    s.painted('lead/here');
    s.sink('#101A3C', 0.8);
  } },
  // In the middle of the grass, before it's light.
  'bread/say': { light: night, draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.4, at: [810, 800], blur: 5 });
    s.shine('breathes', 810, 640, 620, 560, '#DCD4FF', 0.4);
    s.painted('bread/say');
    s.sink('#101A3C', 0.8);
  } },
  'splinter/lies': underTree('splinter/lies'),
  'splinter/ordinary': underTree('splinter/ordinary', true, ['orchard/trees_night.svg', { zoom: 1.5, at: [760, 700] }]),
  'splinter/deaf': underTree('splinter/deaf'),
  'splinter/girl': underTree('splinter/girl'),
  // The same wall by night, with the lamp on it.
  'orchard/lamp': { light: night, draw(s) {
    s.place('orchard/gate_night.svg', { zoom: 1.35, at: [800, 760], blur: 5 });
    s.painted('orchard/lamp');
    s.shine('flickers', 742, 900, 420, 380, '#FFC070', 0.35);
    s.sink('#101A3C', 0.75);
  } },
  'splinter/stay': underTree('splinter/stay', true, ['orchard/deaf_tree.svg', { zoom: 1.45, at: [1060, 640] }]),
  'splinter/friday': underTree('splinter/friday', true, ['orchard/gate_night.svg', { zoom: 1.25, at: [900, 740] }]),
  // There's a wall of planks between them, and a knot-hole in it. His hat hangs over that.
  'kiss/planks': { light: night, draw(s) {
    const { p } = s;
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 0, [0, '#3A3660'], [0.5, '#2A2446'], [1, '#5A4048']));
      for (let y = 90; y < 1920; y += 150) p.path(`M0 ${y}H1620`, 'none', { stroke: '#1C1834', strokeWidth: 7, opacity: 0.7 });
    });
    s.painted('kiss/planks');
    s.shade(() => p.lit(s.light, () => {                                   // the planks between them, which move with neither
      p.path('M757 0H803V1920H757Z', p.linear(757, 0, 803, 0, [0, '#6A5048'], [0.2, '#9A7866'], [1, '#7E6052']));
      p.path('M803 0H850V1920H803Z', p.linear(803, 0, 850, 0, [0, '#4A3430'], [0.12, '#74564A'], [1, '#5C443E']));
    }));
    s.sink('#140C28', 0.75);
  } },
  'splinter/socks': underTree('splinter/socks', true, ['orchard/trees_night.svg', { zoom: 1.5, at: [1100, 700] }]),
  // It's a good deal later, and by day.
  'splinter/noon': { light: [1.16, 1.09, 0.97], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.6, at: [1000, 760], blur: 5 });
    s.painted('splinter/lies');
    highGrass(s.p, ['#5E9260', '#7BA86C', '#4F8A66']);
    s.sink('#2A3A2C', 0.55);
  } },
  'scar/basket': byFire('scar/basket', 1.45),
  'valley/heard': before('valley/heard', 'valley/moved.svg', { zoom: 1.25, at: [810, 800] }),
  'apple/low': lowest(true),
  'apple/gone': lowest(false),
  'hail/steady': before('hail/steady', 'orchard/day.svg', { zoom: 1.3, at: [810, 760] }),
  'splinter/rest': before('splinter/rest', 'orchard/fallen.svg', { zoom: 1.2, at: [900, 820] }),
  'lamp/wash': underTree('lamp/wash', false),
  'hail/snort': before('hail/snort', 'orchard/shed.svg', { zoom: 1.9, at: [860, 900] }),
  'lamp/bark': underTree('lamp/bark'),
  'splinter/who': before('splinter/who', 'orchard/fallen.svg', { zoom: 1.4, at: [700, 780] }, '#2A1828'),
  'splinter/folded': before('splinter/folded', 'orchard/fallen.svg', { zoom: 1.55, at: [760, 780] }, '#2A1828'),
  'lamp/read': before('lamp/read', 'orchard/shed.svg', { zoom: 1.5, at: [700, 820] }),
  'orchard/pen': before('orchard/pen', 'orchard/shed.svg', { zoom: 1.7, at: [560, 860] }),
  // It was raining.
  'orchard/rained': before('orchard/rained', 'orchard/shed.svg', { zoom: 1.85, at: [600, 860] }),
  // The judges have a question.
  'splinter/court': before('splinter/court', 'valley/moved.svg', { zoom: 1.3, at: [810, 760] }),
  // He reads out his letters, all eighty-three, to the sea.
  'orchard/sea': before('orchard/pen', 'saltmere/day.svg', { zoom: 1.5, at: [560, 860] }, '#1B2E4A'),
  'church/thanks': { light: [1, 0.93, 0.9], draw(s) {
    s.place('church/organ.svg', { zoom: 1.5, at: [900, 820], blur: 5, dark: 0.15 });
    s.shine('flickers', 1180, 700, 460, 460, '#FFC070', 0.35);
    s.painted('church/thanks');
    s.sink('#1A0E20', 0.7);
  } },
  'scar/fire': { light: [1, 0.94, 0.92], draw(s) {
    s.place('orchard/hilltop.svg', { zoom: 1.35, at: [700, 760], blur: 5 });
    s.painted('scar/fire');
    s.shine('flickers', 810, 1520, 700, 420, '#FF9A4A', 0.4);
    s.sink('#2A1630', 0.6);
  } },
  'hail/judge': before('hail/judge', 'orchard/shed.svg', { zoom: 1.4, at: [700, 820] }),
  'hail/goose': before('hail/goose', 'orchard/shed.svg', { zoom: 1.4, at: [700, 820] }),
  'hail/map': before('hail/map', 'orchard/shed.svg', { zoom: 1.5, at: [1240, 900] }),
  'valley/ask': before('valley/ask', 'orchard/day.svg', { zoom: 1.5, at: [560, 760] }),
};
