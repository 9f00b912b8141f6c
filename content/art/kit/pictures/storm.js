import { spray } from '../things.js';

/** The night of the gale. */
export const storm = {
  // "She wanted to go without me!"
  'sail/bow': { draw(s) {
    s.place('quay/gale.svg', { zoom: 1.15, at: [900, 800], blur: 2 });
    s.painted('sail/bow', () => {
      spray(s.p, [330, 1240], 240, 34);
      spray(s.p, [1240, 1290], 260, 34, 5);
      s.p.falls('rain');
    });
    s.sink('#10122E', 0.75);
  } },

  // There isn't another dry thing in the house.
  'sail/beams': { draw(s) {
    s.place('boathouse/gale.svg', { zoom: 1.2, at: [800, 700], blur: 3, dark: 0.3 });
    s.shine('breathes', 420, 760, 720, 640, '#FFC070', 0.4);
    s.painted('sail/beams');
    s.sink();
  } },

  // He holds quite still.
  'sail/gin': { draw(s) {
    s.place('boathouse/gale.svg', { zoom: 1.35, at: [860, 760], blur: 4, dark: 0.4 });
    s.shine('breathes', 420, 700, 760, 640, '#FFC070', 0.4);
    s.painted('sail/gin');
    s.sink();
  } },
};
