// Surprises on which chapters turn: see ../../studio/scenes/surprises.py.
import { carSide } from './crowns.js';
import { harbourFog } from './near.js';

/** Steam from a kettle on the boil. */
function steam(p, [x, y]) {
  p.moves('waft', [x, y], 4.4, () => { for (const [k, w] of [[-10, 20], [8, 30], [24, 22]]) p.stroke([[x, y], [x + k - 12, y - 70], [x + k + 18, y - 150], [x + k - 10, y - 240], [x + k + 12, y - 320]], '#FFFFFF', w, { opacity: 0.3, blur: 9 }); });
}

/** The green boat comes out of the fog; water begins at `y`. */
const towardsUs = (people, y) => ({ light: [0.96, 0.95, 1], draw(s) {
  s.ground(() => { harbourFog(s.p); });
  s.painted(people, () => {
    s.p.fill([[0, y + 10, 'c'], [360, y], [800, y + 16], [1250, y + 2], [1620, y + 12, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], s.p.linear(0, y, 0, 1920, [0, '#565A8E'], [1, '#1E2250']));
  });
  s.sink();
} });

export const surprises = {
  // There's nothing in it, apart from a hundred and forty years.
  'sewing/empty': { light: [1, 0.94, 0.92], draw(s) {
    s.place('sewing/curtain.svg', { zoom: 1.6, at: [900, 700], blur: 5 });
    s.painted('sewing/empty');
    s.sink();
  } },

  // He tells her where he was on the night of the fourth.
  'goose/alibi': { light: [1, 0.94, 0.92], draw(s) {
    s.ground(() => s.p.group({ blur: 5 }, () => carSide(s.p, { shift: -300 })));
    s.painted('goose/alibi');
    s.sink('#140C28', 0.7);
  } },

  // You! Lighthouse!
  'crowd/boat': towardsUs('crowd/boat', 1620),
  // One has both oars, the other both mugs.
  'crowd/oars': towardsUs('crowd/oars', 1560),

  // And his back to the sea.
  'crowd/sea': { light: [0.96, 0.95, 1], draw(s) {
    s.place('crowd/moored.svg', { zoom: 1.35, at: [900, 860], blur: 4 });
    s.painted('crowd/sea', () => { for (const spout of [[722, 1046], [1338, 1140]]) steam(s.p, spout); });
    s.sink();
  } },

  // She's let down: it's there.
  'saltmere/shadow': { draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.4, at: [960, 720], blur: 4 });
    s.painted('saltmere/shadow');
    s.sink();
  } },

  // She's got something in her fist. We look down to her.
  'saltmere/fist': { draw(s) {
    s.place('lane/dry.svg', { zoom: 3.2, at: [860, 1640], blur: 3 });
    s.painted('saltmere/fist');
    s.sink();
  } },
};
