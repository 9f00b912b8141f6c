import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { mug } from '../things.js';
import { clothes } from './clothes.js';

const { emil, hana } = people;

/** His moustache, as it's seen from the side. */
const moustache = p => p.brush([[538, 410], [520, 416], [500, 434]], '#EFEAEA', 17);

export const evenfall = {
  // They take the repeat.
  'linden/waltz': { light: [0.9, 0.88, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.25, at: [760, 800], blur: 4 });
    const him = s.side({ who: emil, hair: 'corvin', wears: clothes.emil, lips: [770, 660], tilt: 16, lean: 3, flip: true, closed: true, glad: true, size: 1.7 });
    const her = s.side({ who: hana, hair: 'hr2_bob', wears: clothes.hana, lips: [868, 950], tilt: 2, lean: 2, closed: true, glad: true, size: 1.5 });
    him.draw();
    s.group(him.head, () => moustache(s.p));
    her.draw();
    him.arm([680, 1350], [430, 1110], { name: 'hold', angle: -4 }, { shoulder: [440, 670] });
    her.arm([620, 1360], [480, 1140], { name: 'rest', flip: true, angle: 14 }, { shoulder: [400, 680] });
    s.sink();
  } },

  // There's one seat, and one window.
  'linden/berth': { light: [0.9, 0.82, 0.96], draw(s) {
    s.place('train/car.svg', { zoom: 2.6, at: [430, 760], blur: 7, dark: 0.35 });
    const hana_ = s.front({ who: hana, wears: clothes.hana, chin: [560, 790], size: 1.46, tilt: 9, lean: 2, feeling: 'sad' });
    const her = s.front({ wears: wardrobes.evenfall, chin: [1070, 840], size: 1.4, tilt: -10, lean: -2, feeling: 'sad' });
    hana_.draw().rest('left', 'right');
    her.draw().rest('right');
    s.sink();
  } },

  // It took till four, and he didn't lose the thread once.
  'linden/soup': { light: [1, 0.92, 0.86], draw(s) {
    s.place('linden/kitchen.svg', { zoom: 1.45, at: [810, 560], blur: 5 });
    const him = s.front({ who: emil, wears: clothes.emil, chin: [530, 730], size: 1.48, tilt: 7, lean: 2, feeling: 'happy' });
    const her = s.front({ who: hana, wears: clothes.hana, chin: [1090, 760], size: 1.4, tilt: -10, lean: -3, feeling: 'happy', closed: true });
    him.draw().rest('left');
    her.draw().rest('right');
    him.arm('right', [830, 1230], [730, 1060], { name: 'hold', flip: true, angle: 4 }, { far: false });
    her.arm('left', [830, 1260], [920, 1080], { name: 'hold', angle: -4 }, { far: false });
    s.group(undefined, () => {
      const { p } = s;
      mug(p, [690, 1010], 1.25, { steam: true });
      mug(p, [960, 1030], 1.25, { tone: { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' }, steam: true });
    });
    s.sink();
  } },
};
