import { cloth } from '../cloth.js';
import { grass } from '../things.js';
import { sea, seat } from './water.js';

/** A moth by a light. */
function moth(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) rotate(-24) scale(${size})` }, () => {
    for (const k of [-1, 1]) { p.fill([[0, -2, 'c'], [k * 20, -22], [k * 34, -14], [k * 26, 6], [0, 6, 'c']], '#FFEBC0'); p.fill([[0, 4, 'c'], [k * 20, 8], [k * 16, 24], [0, 12, 'c']], '#DDB98A'); }
    p.ellipse(0, 4, 4, 13, '#7E5A48');
  });
}

/** A pot with a twig of a glass tree; the point is the middle of its foot. */
function twig(p, [x, y]) {
  const clay = { base: '#C8714A', dark: '#7E3F38', light: '#F0A878' };
  p.brush([[x, y - 110], [x - 8, y - 230], [x + 10, y - 340], [x - 4, y - 430]], '#8FC4E0', 11, t => 1 - t * 0.6);
  for (const [a, b, u, v] of [[-4, -250, -66, -320], [4, -310, 70, -380], [0, -200, 56, -262], [4, -360, -44, -420]]) {
    p.stroke([[x + a, y + b], [x + u, y + v]], '#8FC4E0', 6);
    p.fill([[x + u, y + v + 14, 'c'], [x + u - 30, y + v - 22], [x + u, y + v - 64, 'c'], [x + u + 30, y + v - 22]], '#DDF6FF', { opacity: 0.9, stroke: '#FFFFFF', strokeWidth: 3 });
  }
  p.fill([[x - 4, y - 410, 'c'], [x - 34, y - 452], [x - 4, y - 500, 'c'], [x + 26, y - 452]], '#BDE8F6', { stroke: '#FFFFFF', strokeWidth: 3 });
  cloth(p, clay, [[x - 62, y - 110, 'c'], [x + 62, y - 110, 'c'], [x + 46, y, 'c'], [x - 46, y, 'c']], { from: [x - 62, y - 110], to: [x + 62, y], rim: false });
  cloth(p, clay, [[x - 72, y - 134, 'c'], [x + 72, y - 134, 'c'], [x + 70, y - 100, 'c'], [x - 70, y - 100, 'c']], { from: [x - 72, y - 134], to: [x + 72, y - 90], rim: false });
}

export const orchard = {
  // You sat down, side by side, under the only tree in the world where you could have told him anything.
  'lamp/lamp': { light: [0.92, 0.9, 0.94], draw(s) {
    const { p } = s;
    s.place('orchard/deaf_tree.svg', { zoom: 1.35, at: [625, 1100], blur: 2, dark: 0.1 });
    s.painted('lamp/lamp');
    s.group(undefined, () => moth(p, [590, 960], 0.9));
    s.shine('breathes', 510, 1010, 640, 560, '#FFC070', 0.3);
    grass(p, [60, 1640], [1560, 1640], 230, { count: 260, seed: 5, tones: ['#3E6E4C', '#2F6450', '#1E4A44'] });
    s.sink('#101A3C', 0.8);
  } },

  // Your hand lay in the grass next to his, quite by accident.
  'lamp/hands': { light: [0.94, 0.93, 0.98], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#1E4A44'));
    s.painted('lamp/hands');
    s.group(undefined, () => moth(s.p, [905, 400], 1.3));
    s.shine('breathes', 780, 470, 620, 560, '#FFC070', 0.3);
    s.sink('#101A3C', 0.7);
  } },

  // So he took your hand, and led you into the middle of the grass.
  'lead/lead': { light: [0.96, 0.94, 1], draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.4, at: [810, 800], blur: 5 });
    s.shine('breathes', 810, 640, 620, 560, '#DCD4FF', 0.5);
    s.painted('lead/lead');
    s.sink('#101A3C', 0.8);
  } },

  // His half is bigger. He looks at that, and changes them round.
  'bread/bread': { light: [1, 0.97, 0.92], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    s.painted('bread/bread');
    s.sink('#2A3A2C', 0.5);
  } },

  // As you'd look at very small print.
  'scar/scar': { light: [1, 0.86, 0.8], draw(s) {
    s.place('cottage/parlour.svg', { zoom: 1.5, at: [700, 720], dark: 0.42 });
    s.shine('breathes', 900, 1060, 340, 240, '#FFD79A', 0.42);
    s.painted('scar/scar');
    s.sink('#1A0E20', 0.6);
  } },

  // It makes a noise like a thin window. And then they come out.
  'valley/bite': { light: [0.88, 0.96, 1], draw(s) {
    s.place('valley/voices.svg');
    s.painted('valley/bite');
    s.shine('breathes', 800, 930, 260, 260, '#F0FFE0', 0.55);
    s.sink('#141238', 0.8);
  } },

  // You take off that coat, and you put it round both of you.
  'shore/shore': { light: [1, 0.96, 0.92], draw(s) {
    const { p } = s;
    s.ground(() => s.group(undefined, () => sea(p, 800)));
    // They sit on a bench, and nobody hears them but a twig.
    s.group(undefined, () => seat(p, [810, 930]));
    s.painted('shore/shore');
    s.group('translate(1180 1790) scale(1.6)', () => twig(p, [0, 0]));
    s.sink('#1B2E4A', 0.6);
  } },
};
