// Talks of the first two evenings in Saltmere.
import { doorstep } from './near.js';
import { atStone } from './seconds.js';
import { blackWater } from './water.js';

/** The beam of the far light, as it comes over the deck. `x`, `y`: where it's lit. */
function beam(p, x, y, high = 190) {
  for (const [a, b] of [[x - 1080, y - 170], [x + 690, y - 90]]) p.fill([[x, y - 6, 'c'], [a, b, 'c'], [a, b + high, 'c'], [x, y + 6, 'c']], p.linear(x, 0, a, 0, [0, '#FFF0C0', 0.75], [1, '#FFE2A0', 0.04]));
  p.glow(x, y, 190, 190, '#FFE9AE', 0.95);
}

/** On the quay, in the dry. */
const underUmbrella = people => ({ draw(s) {
  s.place('crowd/umbrella.svg', { blur: 2 });
  s.painted(people);
  s.sink();
} });

export const arrivals = {
  // Till Monday.
  'ferry/piano': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.3, at: [780, 740], blur: 4 });
    s.painted('ferry/piano');
    s.sink();
  } },

  // It's been out for twenty years.
  'ferry/key': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.8, at: [1000, 760], blur: 1.5 });
    s.painted('ferry/key');
    s.sink();
  } },

  // And the whole sea goes white.
  'ferry/white': { draw(s) {
    s.place('ferry/deck.svg', { zoom: 1.25, at: [924, 1043], blur: 2 });
    s.painted('ferry/white');
    s.shine('breathes', 930, 200, 420, 300, '#FFF6DC', 0.24);
    s.sink();
  } },

  // In case.
  'ferry/list': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.7, at: [420, 800], blur: 5 });
    s.painted('ferry/list');
    s.sink();
  } },

  // There it is.
  'ferry/stern': { draw(s) {
    s.place('ferry/dark.svg', { zoom: 1.35, at: [640, 760], blur: 5 }, () => beam(s.p, 1017, 418));
    s.painted('ferry/stern');
    s.sink();
  } },

  // The harbour opens between two black walls.
  'ferry/alps': { draw(s) {
    s.place('saltmere/night.svg', { zoom: 1.25, at: [810, 760], blur: 4 });
    s.painted('ferry/alps');
    s.sink();
  } },

  // You rode it off this quay.
  'crowd/pedal': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.3, at: [860, 740], blur: 4 });
    s.painted('crowd/pedal');
    s.sink();
  } },

  // Mostly the cold.
  'crowd/cold': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.7, at: [800, 760], blur: 6 });
    s.painted('crowd/cold');
    s.sink();
  } },

  // Nobody else has the manners to say so; and a generous price for some stairs.
  'crowd/offer': underUmbrella('crowd/offer'),
  'crowd/envelope': underUmbrella('crowd/envelope'),

  // Three were practice.
  'cliff/oars': { draw(s) {
    s.ground(() => { s.lend('cliff/ladder.svg', [1, 1, 1], ['lamp']); blackWater(s.p, 1116); });
    s.painted('cliff/oars', () => {
      s.p.fill([[0, 1470, 'c'], [360, 1462], [800, 1474], [1250, 1460], [1620, 1470, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], s.p.linear(0, 1460, 0, 1920, [0, '#1A1E50'], [1, '#090C28']));
      s.p.brush([[0, 1470], [800, 1476], [1620, 1468]], '#6E78C0', 6, undefined, { opacity: 0.6 });
    });
    s.sink('#0A1230', 0.7);
  } },

  // You're late.
  'lighthouse/orange': { draw(s) {
    s.ground(() => {
      s.p.group({ transform: 'translate(-340 -190) scale(1.42)', blur: 2 }, () => doorstep(s.p));
      s.p.path('M0 0H1620V1920H0Z', '#1C1A4A', { opacity: 0.62 });
    });
    s.painted('lighthouse/orange');
    s.sink();
  } },

  // It means "nearly home, put the kettle on".
  'cafe/sign': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.25, at: [810, 720], blur: 4 });
    s.painted('cafe/sign');
    s.sink();
  } },

  // That's the oven.
  'cafe/counter': { draw(s) {
    s.place('cafe/day.svg', { zoom: 1.7, at: [980, 560], blur: 6 });
    s.painted('cafe/counter');
    s.sink();
  } },

  // He hoped she'd be asleep.
  'lighthouse/hat': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 720], blur: 4 });
    s.painted('lighthouse/hat');
    s.sink();
  } },

  // He looks along.
  'boathouse/board': { draw(s) {
    s.place('boathouse/inside.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    s.painted('boathouse/board');
    s.sink();
  } },

  // One can see daylight through it.
  'boathouse/thin': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.3, at: [860, 780], blur: 4 });
    s.painted('boathouse/thin');
    s.sink();
  } },

  // The grain's off.
  'caperoad/petals': { light: [1, 0.96, 0.98], draw(s) {
    atStone(s);
    s.painted('caperoad/petals');
    s.sink();
  } },

  // She has started on a pear.
  'lighthouse/pear': { draw(s) {
    s.ground(() => {
      s.p.group({ transform: 'translate(-560 -330) scale(1.6)', blur: 3 }, () => doorstep(s.p));
      s.p.path('M0 0H1620V1920H0Z', '#1C1A4A', { opacity: 0.62 });
    });
    s.painted('lighthouse/pear');
    s.sink();
  } },

  // They were his.
  'phone/chisels': { draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [860, 700], blur: 5 });
    s.painted('phone/chisels');
    s.sink();
  } },

  // You know that handwriting.
  'lighthouse/reads': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.5, at: [700, 700], blur: 5 });
    s.painted('lighthouse/reads');
    s.sink();
  } },

  // Only up to this gate.
  'lighthouse/gate': { draw(s) {
    s.place('lighthouse/hill.svg', { zoom: 1.35, at: [820, 700], blur: 4 });
    s.painted('lighthouse/gate', () => {
      const { p } = s;                                     // her torch lights the road
      p.fill([[912, 990, 'c'], [960, 990, 'c'], [1290, 1640, 'c'], [560, 1640, 'c']], p.linear(0, 990, 0, 1600, [0, '#FFF2C4', 0.62], [0.5, '#FFE2A0', 0.26], [1, '#FFE2A0', 0.05]), { blur: 9 });
      p.glow(936, 996, 90, 80, '#FFF2C4', 0.85);
      p.glow(930, 1440, 420, 130, '#FFE9A8', 0.4);
    });
    s.sink();
  } },

  // You count them twice.
  'caperoad/twenty': { draw(s) {
    s.place('caperoad/rain.svg', { zoom: 1.3, at: [760, 800], blur: 3 });
    s.painted('caperoad/twenty');
    s.sink();
  } },

  // By common sense.
  'cliff/rungs': { draw(s) {
    s.ground(() => s.p.group({ blur: 3, transform: 'translate(-1180 -560) scale(1.9)' }, () => s.lend('cliff/ladder.svg', [1, 1, 1], ['lamp'])));
    s.painted('cliff/rungs');
    s.sink('#0A1230', 0.7);
  } },

  // It's meant kindly.
  'saltmere/claw': { draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.3, at: [860, 740], blur: 4 });
    s.painted('saltmere/claw');
    s.sink();
  } },

  // Mostly weather.
  'hut/box': { draw(s) {
    s.place('hut/door.svg', { zoom: 1.35, at: [810, 760], blur: 3 });
    s.painted('hut/box');
    s.sink();
  } },

  // It should be oak.
  'wreck/join': { draw(s) {
    s.place('wreck/low_tide.svg', { zoom: 1.3, at: [560, 760], blur: 4 });
    s.painted('wreck/join');
    s.sink('#1B2238', 0.6);
  } },
};
