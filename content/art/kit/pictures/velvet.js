import { cloth } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { clothes } from './clothes.js';

export const velvet = {
  // At the bar, on the wrong side of it.
  'hold/hold': { light: [1, 0.92, 0.9], draw(s) {
    s.place('club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.2 });
    const her = s.front({ wears: { of3_shirt: wardrobes.velvet.of3_shirt }, chin: [1050, 800], size: 1.34, tilt: -9, lean: -3, feeling: 'sad', flip: true });
    const vivienne = s.front({ who: people.vivienne_bare, wears: clothes.vivienne_bare, chin: [580, 790], size: 1.34, tilt: 7, lean: 3, feeling: 'sad' });
    vivienne.draw();
    her.draw();
    const wood = { base: '#7A3C2C', dark: '#3A1A20', light: '#C07A52' };
    s.group(undefined, () => {
      cloth(s.p, wood, [[0, 1040, 'c'], [1620, 1040, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], { fill: s.p.linear(0, 1040, 0, 1920, [0, wood.light], [0.03, wood.base], [0.5, wood.dark], [1, wood.dark]), rim: false });
      for (const y of [1078, 1140, 1236, 1380, 1560]) s.p.stroke([[0, y], [500, y + 6], [1100, y - 5], [1620, y + 3]], wood.dark, 3, { opacity: 0.35 });
    });
    vivienne.arm('left', [390, 1270], [620, 1130], { name: 'rest', flip: true, angle: 10, nails: '#B3202E' });
    vivienne.arm('right', [800, 1290], [700, 1100], { name: 'rest', flip: true, angle: -14, nails: '#B3202E' });
    her.arm('left', [1230, 1260], [860, 1075], { name: 'rest', angle: 12 });
  } },
};
