// Things that a line tells of, from near: see ../../studio/scenes/tellings.py.
import { talk } from '../talk.js';
import { wallpaper } from './beginnings.js';

const night = ['#1A0A18', 0.6];

/** Something lies on a table, which fills the picture: nothing is farther than it. */
const lying = (name, light) => ({ light, draw(s) {
  s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#3A1E2A'));
  s.painted(name);
  s.sink(...night);
} });

export const tellings = {
  // He took it in both hands.
  'alley/reel': talk('alley/reel', 'alley/alley.svg', { zoom: 1.2, at: [810, 900], blur: 2 }),

  // I'd never seen her with the key.
  'booth/lock': talk('booth/lock', 'club/chairs_up.svg', { zoom: 1.6, at: [520, 800], dark: 0.2 }, { light: [1, 0.94, 0.94], sink: night }),

  // There was a man with a bucket in my booth.
  'booth/trowel': { light: [1, 0.96, 0.94], draw(s) {
    const { p } = s;
    s.ground(() => wallpaper(p));
    p.ellipse(1002, 470, 234, 206, '#2E1026', { opacity: 0.5, blur: 16 });
    s.painted('booth/trowel');
    s.sink(...night);
  } },

  // He laid the reel next to the milk.
  'club/beside': talk('club/beside', 'club/full.svg', { zoom: 1.6, at: [900, 860], dark: 0.3 }, { sink: night }),

  // It has eight points, all round, like a star.
  'sewing/star': lying('sewing/star'),

  // And then you have to sit down on the barrow.
  'splinter/barrow': talk('splinter/barrow', 'orchard/shed.svg', { zoom: 1.3, at: [700, 760], blur: 4 }, { sink: ['#2A3A2C', 0.5] }),

  // You've got two of those old leaves in your hand. You hold them up to the moon.
  'splinter/leaves': { light: [0.95, 0.94, 1], draw(s) {
    const { p } = s;
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#141A4E'], [0.6, '#34407E'], [1, '#1A2454']));
      for (const [x, y, r] of [[330, 170, 4], [1290, 260, 5], [420, 980, 4], [1210, 1040, 3], [300, 620, 3], [1330, 700, 4], [560, 90, 3], [1080, 110, 4]]) p.ellipse(x, y, r, r, '#FFFFFF', { opacity: 0.8 });
      p.glow(810, 520, 820, 820, '#BFD0FF', 0.5);
      p.ellipse(810, 520, 400, 400, p.radial(720, 420, 560, [0, '#FFFDF0'], [0.7, '#F4EACB'], [1, '#D9CFC4']));
      for (const [x, y, a, b] of [[650, 400, 74, 58], [960, 640, 96, 70], [700, 700, 52, 40], [930, 330, 44, 36]]) p.ellipse(x, y, a, b, '#D8CBB4', { opacity: 0.55, blur: 5 });
    });
    s.painted('splinter/leaves');
    s.shine('breathes', 810, 560, 420, 420, '#D8F4FF', 0.24);
    s.sink('#101A3C', 1);          // her sleeve ends there
  } },
};
