// Moments that carry long talks: see ../../studio/scenes/lanterns.py.
import { talk } from '../talk.js';
import { doorstep } from './near.js';

/** In the house with the locked rooms, by candles. */
const atLisles = (people, view) => talk(people, 'cottage/parlour.svg', view, { light: [1, 0.95, 0.92], sink: ['#2A1830', 0.6] });

/** On platform three, while it snows. */
const inSnow = (people, view) => talk(people, 'linden/platform.svg', view, { light: [0.94, 0.9, 1], sink: ['#1A1844', 0.7] });

/** The tower's door is the studio's, as somebody is behind it. */
const atTheOak = people => ({ draw(s) { s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#3A7A6C')); s.painted(people); s.sink('#1B2A38', 0.6); } });

export const lanterns = {
  // He straightens the picture. It's lying flat.
  'summer/flat': atLisles('summer/flat', { zoom: 1.6, at: [1000, 760] }),
  // One egg, and six forks.
  'summer/egg': atLisles('summer/egg', { zoom: 1.4, at: [700, 780] }),
  // He tastes of salt.
  'summer/across': atLisles('summer/across', { zoom: 1.7, at: [820, 760] }),
  // He shakes hands, and forgets to stop. The tower is dark that summer.
  'summer/gate': talk('summer/gate', 'unlit/lamp.svg', { zoom: 1.6, at: [560, 620] }, { light: [0.95, 0.92, 1], sink: ['#1A1844', 0.6] }),
  // "You've got the sky wrong," says the door.
  'summer/sky': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-240 -300) scale(1.5)', blur: 3 }, () => doorstep(s.p)));
    s.painted('summer/sky');
    s.sink('#1B2A38', 0.6);
  } },
  // You sit down with your back to the oak.
  'summer/oak': atTheOak('summer/oak'),
  // A hand comes out through the letter flap.
  'summer/flap': atTheOak('summer/flap'),
  // He isn't waving.
  'summer/brochure': talk('summer/brochure', 'saltmere/day.svg', { zoom: 1.2, at: [810, 900], blur: 3 }, { sink: ['#1B2A48', 0.6] }),

  // "It's where she always fell off."
  'ninth/fell': talk('ninth/fell', 'cottage/room.svg', { zoom: 1.4, at: [560, 760] }),
  // What page? What ship?
  'ninth/deaf': talk('ninth/deaf', 'unlit/turned.svg', { zoom: 1.3, at: [810, 800] }),
  // Like people round a very small fire.
  'ninth/shared': talk('ninth/shared', 'unlit/memorial.svg', { zoom: 1.3, at: [700, 800] }),
  // He could use somebody to lean on it.
  'ninth/lean': talk('ninth/lean', 'lighthouse/lantern.svg', { zoom: 1.4, at: [700, 760] }),

  // "I thought, how's the child going to get in?"
  'violets/key': inSnow('violets/key', { zoom: 1.8, at: [560, 560] }),
  // "Were you going far?"
  'violets/far': inSnow('violets/far', { zoom: 1.4, at: [980, 760] }),
};
