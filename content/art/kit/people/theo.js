import { cloth } from '../cloth.js';
import { curl } from '../hair.js';
import { skins } from '../skins.js';
import { short } from './haircut.js';
import { arms, collar, neck, trunk } from './parts.js';

const black = { base: '#2A2A3D', dark: '#181828', light: '#47475F' };

export const theo = {
  man: true, skin: skins.olive,
  head: { cheek: 93, jaw: 73, jawY: 427, chin: 25, chinY: 477 },
  eyes: { y: 345, apart: 46, width: 61, height: 20, tilt: 2, iris: 16.5, colours: ['#C98F52', '#754420', '#301A10'], lash: '#24130F' },
  brows: { above: 31, length: 62, arch: 4, thick: 11.5, colour: '#34201A' },
  nose: { width: 18, y: 403 },
  lips: { width: 60, y: 435, upper: 7.5, lower: 11.5, colour: '#CF7F70', dark: '#AC5E54', line: '#643029', shine: 0.3 },
  expressions: { neutral: { corner: 5, inner: 4 } },
  tone: { base: '#5A3626', dark: '#3B231C', deep: '#281716', light: '#835238', shine: '#C58A5A' },

  hair(p, h) {
    short(p, h, this, { seed: 51, rise: 134, line: 232 });
    const ring = [[520, 180, 588, 226, 576, 300], [500, 160, 578, 176, 590, 240], [390, 190, 318, 226, 336, 304], [410, 160, 328, 170, 320, 244], [450, 150, 388, 118, 346, 176], [480, 150, 534, 112, 566, 168], [460, 150, 460, 106, 506, 122], [450, 150, 430, 108, 404, 132],
      [420, 180, 362, 212, 372, 276], [450, 180, 404, 216, 412, 282], [480, 180, 446, 226, 462, 280], [490, 180, 500, 230, 492, 284], [510, 180, 552, 214, 534, 284]];
    ring.forEach(([x, y, a, b, u, v], i) => curl(p, h, [[x, y], [a, b], [u, v], [u + (i % 2 ? 20 : -20), v - 12]], 47, { fill: i % 3 ? h.base : h.light, seed: i + 52, strands: 3, shine: [0.25, 0.6] }));
  },

  body(p) {
    neck(p, this);
    cloth(p, black, trunk(true, [[376, 556, 'c'], [424, 620], [451, 690, 'c'], [480, 620], [526, 556, 'c']]), {
      shades: [[[640, 600], [592, 740], [588, 900], [604, 1220], [700, 1220], [700, 600]]], folds: [[[290, 760], [340, 800], [420, 806]], [[610, 780], [550, 820], [490, 824]], [[290, 1090], [350, 1120], [420, 1120]]],
    });
    p.stroke([[451, 690], [452, 1216]], '#10101C', 4);
    for (const y of [740, 840, 940, 1040, 1140]) { p.ellipse(452, y, 6, 6, '#8F8CA8'); p.ellipse(450, y - 2, 2, 2, '#fff'); }
    for (const strap of [[[322, 586], [336, 800], [326, 1216]], [[580, 586], [566, 800], [576, 1216]]]) {
      p.stroke(strap.map(([x, y]) => [x + 3, y + 4]), '#12121E', 25); p.stroke(strap, '#8E2F45', 23); p.stroke(strap.map(([x, y]) => [x - 6, y]), '#C2566A', 4);
    }
    for (const x of [334, 568]) { p.fill([[x - 15, 940, 'c'], [x + 15, 940, 'c'], [x + 15, 968, 'c'], [x - 15, 968, 'c']], '#FFC966'); p.fill([[x - 8, 947, 'c'], [x + 8, 947, 'c'], [x + 8, 961, 'c'], [x - 8, 961, 'c']], '#8E2F45'); }
    arms(p, this, black, { rolled: 940, cuff: { base: '#3A3A52', dark: black.dark, light: '#5C5C78' } });
    collar(p, { base: '#36364C', dark: '#12121E', light: '#5C5C78' }, [[388, 512, 'c'], [360, 546], [344, 606], [404, 650, 'c'], [414, 608], [404, 560]]);
  },
};
