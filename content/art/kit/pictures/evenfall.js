import { cloth } from '../cloth.js';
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
    const hana_ = s.front({ who: hana, wears: clothes.hana, chin: [560, 620], size: 1.42, tilt: 9, lean: 2, feeling: 'sad', until: 1000 });
    const her = s.front({ wears: wardrobes.evenfall, chin: [1050, 690], size: 1.36, tilt: -14, lean: -3, feeling: 'sad', until: 1000 });
    // They sit on the edge of the berth, with their feet drawn up.
    const blanket = { base: '#5B4A86', dark: '#33285A', light: '#8E7CC0' };
    s.group(undefined, () => cloth(s.p, blanket, [[0, 1290, 'c'], [500, 1260], [1100, 1268], [1620, 1290, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], { from: [0, 1260], to: [1200, 1900], rim: false }));
    hana_.draw().rest('right').sit([440, 1090], [640, 1110]).arm('left', [290, 1080], [500, 1110], { name: 'rest', angle: 6 });
    her.draw().rest('left').sit([1010, 1120], [1200, 1100]).arm('right', [1320, 1100], [1130, 1130], { name: 'rest', flip: true, angle: -6 }, { far: false });
    s.sink();
  } },

  // It took till four, and he didn't lose the thread once.
  'linden/soup': { light: [1, 0.92, 0.86], draw(s) {
    s.place('linden/kitchen.svg', { zoom: 1.45, at: [810, 560], blur: 5 });
    const him = s.front({ who: emil, wears: clothes.emil, chin: [530, 730], size: 1.48, tilt: 7, lean: 2, feeling: 'happy' });
    const her = s.front({ who: hana, wears: clothes.hana, chin: [1090, 760], size: 1.4, tilt: -10, lean: -3, feeling: 'happy', closed: true });
    him.draw().rest('right');
    her.draw().rest('left');
    s.group(undefined, () => {
      const { p } = s;
      mug(p, [716, 990], 1.6, { steam: true });
      p.group({ transform: 'translate(1920 0) scale(-1 1)' }, () => mug(p, [970, 1010], 1.6, { tone: { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' }, steam: true }));
    });
    him.arm('left', [300, 1250], [560, 1090], { name: 'hold', angle: 8 }, { far: false });
    her.arm('right', [1310, 1250], [1110, 1100], { name: 'hold', flip: true, angle: -8 }, { far: false });
    s.sink();
  } },
};
