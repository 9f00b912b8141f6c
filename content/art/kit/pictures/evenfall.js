import { cloth } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { soup, table } from '../things.js';
import { clothes } from './clothes.js';
import { compartment } from './near.js';

const { emil, hana } = people;

function glass(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.path('M-36 -64L-30 58Q0 68 30 58L36 -64Z', '#DDEBFF', { opacity: 0.4 });
    p.path('M-34 -20L-30 56Q0 66 30 56L34 -20Q0 -12 -34 -20Z', '#9CC6EE', { opacity: 0.7 });
    p.ellipse(0, -64, 36, 8, 'none', { stroke: '#F4F9FF', strokeWidth: 4 });
    p.stroke([[-24, -46], [-20, 0], [-18, 40]], '#FFFFFF', 6, { opacity: 0.7 });
  });
}

export const evenfall = {
  // They take the repeat.
  'linden/waltz': { light: [0.9, 0.88, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.25, at: [760, 800], blur: 4 });
    s.held('linden/waltz', { him: { who: emil, wears: clothes.emil, closed: true, glad: true }, her: { who: hana, wears: clothes.hana, closed: true, glad: true } });
    s.sink();
  } },

  // There's one seat, and one window.
  'linden/berth': { light: [0.9, 0.82, 0.96], draw(s) {
    s.group(undefined, () => compartment(s.p));
    const hana_ = s.front({ who: hana, wears: clothes.hana, chin: [520, 640], size: 1.45, tilt: 8, lean: 1, feeling: 'sad' });
    const her = s.front({ wears: wardrobes.evenfall, chin: [1130, 690], size: 1.4, tilt: -13, lean: -2, feeling: 'sad' });
    her.draw().rest('left', 'right');
    hana_.draw();
    // One blanket lies over their knees.
    s.group(undefined, () => cloth(s.p, { base: '#5B4A86', dark: '#2C2350', light: '#8E7CC0' }, [[-40, 1420, 'c'], [180, 1330], [420, 1262], [640, 1290], [800, 1330], [960, 1290], [1200, 1262], [1450, 1330], [1660, 1420, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']],
      { from: [300, 1260], to: [900, 1900], rim: false, folds: [[[330, 1330], [300, 1500], [330, 1760]], [[600, 1340], [640, 1520], [610, 1800]], [[800, 1370], [806, 1560], [790, 1800]], [[1010, 1340], [980, 1540], [1010, 1800]], [[1300, 1340], [1330, 1520], [1300, 1780]]] }));
    // There's nothing in the glass but water, and she holds on to it with both hands.
    hana_.arm('right', [850, 1230], [680, 1110], { name: 'hold', flip: true, angle: 14 }, { far: false });
    s.p.group({ transform: 'translate(560 1040) scale(1.5) translate(-560 -1040)' }, () => glass(s.p, [560, 1040]));
    hana_.arm('left', [240, 1220], [420, 1130], { name: 'hold', angle: -14 });
    s.sink('#140C28', 0.95);
  } },

  // It took till four, and he didn't lose the thread once.
  'linden/soup': { light: [1, 0.92, 0.86], draw(s) {
    s.place('linden/kitchen.svg', { zoom: 1.45, at: [810, 560], blur: 5 });
    const him = s.front({ who: emil, wears: clothes.emil, chin: [560, 600], size: 1.22, tilt: 8, lean: 2, feeling: 'happy' });
    const her = s.front({ who: hana, wears: clothes.hana, chin: [1080, 640], size: 1.18, tilt: 12, lean: -2, feeling: 'happy' });
    him.draw();
    her.draw();
    s.group(undefined, () => {
      table(s.p, 960, { base: '#D8C8C6', dark: '#74607E', light: '#F6EADF' });
      for (const [y, width] of [[1000, 7], [1016, 3], [1660, 24], [1706, 10]]) s.p.stroke([[0, y], [810, y + width / 2], [1620, y]], '#4E6FA8', width, { opacity: 0.7 });
    });
    // He tells her about it, and she listens with her chin in her hand.
    him.arm('left', [320, 1010], [420, 860], { name: 'offer', angle: 10 }, { far: false });
    him.arm('right', [830, 1010], [760, 1040], { name: 'rest', flip: true, angle: 10 }, { far: false });
    s.group(undefined, () => { soup(s.p, [560, 1090], 1.2); soup(s.p, [990, 1096], 1.2); });
    her.arm('right', [1290, 1040], [1230, 780], { name: 'cheek', flip: true, angle: -26 }, { far: false });
    s.sink('#2A1830', 0.5);
  } },
};
