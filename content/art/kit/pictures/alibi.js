// Second states of the talks in "Velvet Alibi", and what their lines name: see ../../studio/scenes/alibi.py.
import { crowd } from '../crowd.js';
import { talk as talkIn, talkAtNight as talk } from '../talk.js';
import { woodenChair } from './near.js';

const night = ['#1A0A18', 0.6];

/** Something lies on a table, which fills the picture: nothing is farther than it. */
const lying = (name, colour = '#7A3A2C') => ({ light: [1, 0.96, 0.94], draw(s) {
  s.ground(() => s.p.path('M0 0H1620V1920H0Z', colour));
  s.painted(name);
  s.sink(...night);
} });

/** A room on the twelfth floor, seen through its open window from out there. */
const atWindow = name => ({ light: [1, 0.95, 0.95], draw(s) {
  s.place('carver/office.svg', { zoom: 1.1, at: [810, 860], blur: 6 });
  s.p.glow(700, 560, 620, 700, '#FFC070', 0.35);
  s.painted(name);
  s.sink('#120C2C', 0.7);
} });

/** The door stands open to the street, whose light falls in at (x, y). */
const atStreetDoor = (name, x, y) => ({ light: [1, 0.94, 0.9], draw(s) {
  s.place('carver/street.svg', { zoom: 1.15, at: [760, 1000], blur: 3 });
  s.p.glow(x, y, 420, 760, '#FFD08A', 0.3);
  s.painted(name);
  s.sink(...night);
} });

export const alibi = {
  // A baby that was all hat.
  'sing/garden': lying('sing/garden', '#3A1E2A'),

  // It's only small. It says "Arlo Quill", and it's spelled right.
  'booth/plate': { light: [1, 0.95, 0.95], draw(s) {
    s.place('alley/bare.svg', { zoom: 1.35, at: [1000, 800], blur: 7 });
    s.p.glow(830, 180, 620, 620, '#FFD08A', 0.4);
    s.painted('booth/plate');
    s.shine('breathes', 830, 60, 460, 420, '#FFD890', 0.4);
    s.sink('#140E2C', 0.6);
  } },

  // She held it the way you'd hold a sleeve.
  'hold/wrist': talk('hold/wrist', 'club/closed.svg', { zoom: 1.7, at: [1000, 760], blur: 6, dark: 0.15 }),
  // Then she opened her hand, and didn't say a word.
  'hold/lets_go': { light: [1, 0.94, 0.9], draw(s) {
    s.place('club/closed.svg', { blur: 7, dark: 0.1 }, () => s.painted('hold/waits'));
    s.painted('hold/lets_go');
    s.sink(...night);
  } },
  // A finger that turned in.
  'hold/finger': lying('hold/finger'),
  // Peppermints. A comb.
  'hold/handbag': lying('hold/handbag', '#3A1830'),
  // It had been punched twice.
  'hold/ticket': lying('hold/ticket'),
  // He stood there with his foot on the sill. And then he laughed.
  'hold/sill': atWindow('hold/sill'),
  'hold/slips': atWindow('hold/slips'),

  // As small as a cough, and like weather in April.
  'upstairs/bed': talkIn('upstairs/bed', 'upstairs/room.svg', { zoom: 1.9, at: [470, 790], blur: 4 }, { sink: ['#2A1838', 0.6] }),
  'upstairs/laughs': talkIn('upstairs/laughs', 'upstairs/room.svg', { zoom: 1.7, at: [560, 740], blur: 4 }, { sink: ['#2A1838', 0.6] }),

  // Like a girl whose train isn't till six.
  'upstairs/waits': talkIn('upstairs/waits', 'upstairs/room.svg', { zoom: 1.4, at: [560, 700], blur: 3 }, { sink: ['#2A1838', 0.6] }),
  // She turned my collar straight, and left her hand there.
  'upstairs/hooks': talkIn('upstairs/hooks', 'upstairs/room.svg', { zoom: 1.6, at: [900, 720], blur: 4 }, { sink: ['#2A1838', 0.6] }),
  // Two hundred people listened to me take my shoes off.
  'club/machine': talk('club/machine', 'club/full.svg', { zoom: 1.4, at: [810, 760], blur: 5, dark: 0.25 }),
  // He put on his hat.
  'club/leaves': atStreetDoor('club/leaves', 860, 620),
  // I do the takings myself.
  'club/takings': talk('club/takings', 'club/office.svg', { zoom: 1.35, at: [810, 800], blur: 4, dark: 0.1 }),

  // With his hands side by side.
  'club/hands': talk('club/hands', 'club/chairs_up.svg', { zoom: 1.7, at: [1100, 1160], blur: 5, dark: 0.35 }),
  // I'm to be at the station at eight.
  'club/late': talk('club/late', 'club/chairs_up.svg', { zoom: 1.35, at: [820, 860], blur: 3, dark: 0.2 }),
  // Then I went on holding it.
  'shake/shake': talk('shake/shake', 'club/chairs_up.svg', { zoom: 1.7, at: [760, 900], blur: 6, dark: 0.3 }),
  // He smoothed it flat, and laid it in front of Marlow.
  'club/lays': talk('club/lays', 'club/full.svg', { zoom: 1.5, at: [760, 860], blur: 6, dark: 0.25 }),

  // She'd picked up the suitcase. He held the door.
  'club/farewell': atStreetDoor('club/farewell', 700, 700),

  // They had sold the stairs.
  'sing/house': { light: [1, 0.94, 0.9], draw(s) {
    const { p } = s;
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#1C0E2A'], [0.45, '#4A1E3E'], [1, '#2A1026']));
      for (let x = 60; x < 1620; x += 150) { p.path(`M${x} 90h96v330h-96Z`, '#5E2846', { opacity: 0.7 }); p.glow(x + 48, 230, 90, 110, '#FFB070', 0.5); p.ellipse(x + 48, 240, 12, 18, '#FFE2A8'); }
      p.path('M0 430H1620V470H0Z', '#7A3A4A', { opacity: 0.8 });
      crowd(p, [[560, 0.2, 17], [640, 0.25, 15], [735, 0.31, 12], [850, 0.39, 10], [990, 0.49, 8], [1165, 0.62, 7], [1390, 0.78, 6]].map(([y, size, count], row) => ({
        y, size, groups: [[row % 2 * 60 - 20, 1640 - row % 2 * 60, count]], light: [0.5 + row * 0.05, 0.34 + row * 0.03, 0.44 + row * 0.03],
      })), { seed: 57, of: 'chair', free: 0, chair: (x, y, size) => woodenChair(p, [x, y], size, ['#C8785A', '#6A3048', '#341530']) });
      p.path('M0 0H1620V1920H0Z', p.radial(810, 700, 1100, [0.3, '#140820', 0], [1, '#140820', 0.75]));
    });
    for (const [x, w, o] of [[420, 260, 0.3], [810, 380, 0.5], [1230, 260, 0.3]]) p.path(`M${x - 16} 40L${x + 16} 40L${810 + (x - 810) * 0.2 + w} 1700L${810 + (x - 810) * 0.2 - w} 1700Z`, p.linear(0, 40, 0, 1500, [0, '#FFE8B8', o], [1, '#FFE0A6', 0]), { blur: 22, 'data-light': 'breathes' });
    for (const [x, r] of [[420, 90], [810, 150], [1230, 90]]) { p.glow(x, 40, r * 3, r * 3, '#FFE6B0', 0.7); p.ellipse(x, 40, r * 0.4, r * 0.34, '#FFFBEC'); }
    s.painted('sing/house');
    s.sink(...night);
  } },
};
