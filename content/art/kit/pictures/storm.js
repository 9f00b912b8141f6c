import { dice } from '../curve.js';
import { spray } from '../things.js';

/** Rain that falls before us. */
function rain(p, count, seed) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) { const x = random() * 1700, y = random() * 1500 - 60, l = 30 + random() * 80; p.stroke([[x, y], [x - l * 0.16, y + l]], '#E4EEFA', 1.5 + random() * 2.5, { opacity: +(0.18 + random() * 0.35).toFixed(2) }); }
}

/** The night of the gale. */
export const storm = {
  // "She wanted to go without me!"
  'sail/bow': { draw(s) {
    s.place('quay/gale.svg', { zoom: 1.15, at: [900, 800], blur: 2 });
    s.painted('sail/bow', () => {
      spray(s.p, [330, 1240], 240, 34);
      spray(s.p, [1240, 1290], 260, 34, 5);
      rain(s.p, 140, 21);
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
