/*
 * Draws one person: measurements and colours for the face, and two methods that paint the hair and
 * the clothes on a picture. Both methods hand `this` on to the helpers, so they have to be called
 * on the object itself or on one that takes over its fields. The picture appends what it is given,
 * so the order of the calls is the order of the layers, from back to front.
 */
import { cloth } from '../cloth.js';
import { curl } from '../hair.js';
import { skins } from '../skins.js';
import { short } from './haircut.js';
import { arms, collar, neck, trunk } from './parts.js';

const black = { base: '#2A2A3D', dark: '#181828', light: '#47475F' };

export const theo = {
  man: true, skin: skins.olive,
  head: { cheek: 95, jaw: 76, jawY: 427, chin: 25, chinY: 475 },
  eyes: { y: 341, apart: 47, width: 59, height: 16, tilt: 1, iris: 15.5, colours: ['#C98F52', '#754420', '#301A10'], lash: '#24130F' },
  brows: { above: 28, length: 57, arch: 5, thick: 10, colour: '#3F2820' },
  nose: { width: 20, y: 395, reach: -4 },
  lips: { width: 54, y: 431, upper: 6, lower: 10.5, colour: '#CB8C76', dark: '#AD6F5E', line: '#6C352F', shine: 0.25 },
  expressions: { neutral: { inner: 3 }, happy: { wide: 1.3 }, sad: { look: [-5, 7], wet: true }, angry: { gap: 5 }, surprised: { quirk: 4, open: 1.28, gap: 12, round: true, wide: 0.64 }, shy: { look: [-9, 4] } },
  tone: { base: '#5A3626', dark: '#3B231C', deep: '#281716', light: '#835238', shine: '#C58A5A' },

  hair(p, h) {
    // Shrinks the hair about a point near (462, 308), so the crown sinks while the middle hardly
    // moves: y = 122 becomes 40 + 0.87 * 122 = 146, and x = 451 becomes 452.
    p.group({ transform: 'translate(37 40) scale(0.92 0.87)' }, () => {
      short(p, h, this, { seed: 51, rise: 134, line: 246 });
      const fill = p.linear(350, 130, 570, 290, [0, h.light], [0.5, h.base], [1, h.dark]);
      // The place in this list matters: later curls lie on earlier ones, the first four are
      // narrower, and indices 3, 7 and 11 take the flat base colour instead of the gradient. A
      // curl put in the middle also shifts the seeds of those after it.
      const curls = [
        [[500, 160], [572, 164], [594, 220], [570, 262], [550, 244]], [[410, 160], [336, 166], [314, 220], [336, 264], [356, 248]],
        [[520, 190], [576, 214], [586, 268], [562, 304], [546, 286]], [[390, 190], [330, 216], [322, 272], [344, 304], [360, 288]],
        [[440, 170], [480, 124], [540, 122], [572, 158], [556, 180]], [[480, 170], [446, 122], [384, 124], [346, 160], [362, 184]], [[430, 176], [440, 136], [476, 122], [506, 138], [500, 156]],
        [[500, 160], [548, 174], [564, 222], [542, 258], [522, 244]], [[480, 160], [400, 156], [352, 196], [356, 250], [382, 262], [388, 242]],
        [[500, 160], [440, 164], [396, 204], [404, 256], [430, 264], [434, 246]], [[500, 160], [468, 184], [446, 222], [462, 262], [486, 258], [484, 242]], [[490, 160], [520, 184], [530, 226], [510, 250]]];
      p.fill([[350, 262], [350, 230], [352, 160], [400, 122], [470, 112], [536, 126], [566, 170], [566, 262], [450, 272]], h.dark);
      curls.forEach((spine, i) => curl(p, h, spine, i < 4 ? 42 : 46, { fill: i % 4 === 3 ? h.base : fill, seed: i + 52, strands: 3, shine: [0.2, 0.5] }));
    });
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, black, trunk(true, [[376, 556, 'c'], [424, 620], [451, 690, 'c'], [480, 620], [526, 556, 'c']]), {
      shades: [[[640, 600], [592, 740], [588, 900], [604, 1220], [700, 1220], [700, 600]]], folds: [[[290, 760], [340, 800], [420, 806]], [[610, 780], [550, 820], [490, 824]], [[290, 1090], [350, 1120], [420, 1120]]],
    });
    p.stroke([[451, 690], [452, 1216]], '#10101C', 4);
    for (const y of [740, 840, 940, 1040, 1140]) { p.ellipse(452, y, 6, 6, '#8F8CA8'); p.ellipse(450, y - 2, 2, 2, '#fff'); }
    // Three strokes along one line make a strap: a shadow 2 wider and moved by (3, 4), the band,
    // then a highlight 6 to the left, which stays within the band's half width of 11.5.
    for (const strap of [[[322, 586], [336, 800], [326, 1216]], [[580, 586], [566, 800], [576, 1216]]]) {
      p.stroke(strap.map(([x, y]) => [x + 3, y + 4]), '#12121E', 25); p.stroke(strap, '#8E2F45', 23); p.stroke(strap.map(([x, y]) => [x - 6, y]), '#C2566A', 4);
    }
    // The inner patch repeats the colour of the strap, so that a yellow rim 7 wide is left of the
    // outer one.
    for (const x of [334, 568]) { p.fill([[x - 15, 940, 'c'], [x + 15, 940, 'c'], [x + 15, 968, 'c'], [x - 15, 968, 'c']], '#FFC966'); p.fill([[x - 8, 947, 'c'], [x + 8, 947, 'c'], [x + 8, 961, 'c'], [x - 8, 961, 'c']], '#8E2F45'); }
    collar(p, { base: '#36364C', dark: '#12121E', light: '#5C5C78' }, [[388, 512, 'c'], [360, 546], [344, 606], [404, 650, 'c'], [414, 608], [404, 560]]);
    arms(p, this, black, pose, { bare: true, cuff: { base: '#3A3A52', dark: black.dark, light: '#5C5C78' } });
  },
};
