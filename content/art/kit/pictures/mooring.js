import { wardrobes } from '../heroine/side.js';
import { rope, spray } from '../things.js';

export const mooring = {
  // It hits you like a wet dog.
  'crowd/rope': { light: [0.9, 0.86, 0.98], draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.25, at: [810, 700], blur: 3 });
    const her = s.front({ wears: { of1_ferry: wardrobes.mooring.of1_ferry }, chin: [780, 790], size: 1.5, tilt: -7, lean: -7, feeling: 'surprised' });
    her.draw();
    s.group(undefined, () => {
      rope(s.p, [[1560, 1960], [1330, 1560], [1080, 1200], [900, 1080], [690, 1080], [520, 960], [420, 760], [330, 820], [380, 960], [500, 1010]], 50);
      spray(s.p, [1060, 1000], 190, 22);
      spray(s.p, [400, 860], 170, 20, 5);
    });
    her.arm('left', [470, 1330], [640, 1140], { name: 'fist', angle: 30 });
    her.arm('right', [1180, 1400], [990, 1150], { name: 'fist', flip: true, angle: -8 });
    s.sink();
  } },
};
