/*
 * Draws a man in a pinstriped coat with a knotted scarf. The face is data, while the hair and body
 * methods paint from back to front: hair first as a flat shape with strands clipped to it, clothes
 * from the neck through waistcoat and scarf to the lapels, with the arms last. The scarf is
 * painted in separate pieces, since its hanging end lies below the lapels and its wrap above them.
 */
import { cloth, mirror } from '../cloth.js';
import { lock } from '../hair.js';
import { skins } from '../skins.js';
import { close, short } from './haircut.js';
import { arms, collar, neck, trunk } from './parts.js';

const coat = { base: '#3C3B50', dark: '#25243A', light: '#5B5A74', weave: 'pinstripe' }, scarf = { base: '#7B3A6E', dark: '#52234C', light: '#A65C93' };

/** In shipping. Without a hair out of place. */
export const vane = {
  man: true, skin: { ...skins.pale, base: '#F0CDB4', light: '#F8DECA', shade: '#D9A68F', deep: '#B97F6B', blush: '#D98F80' }, age: 0.7,
  head: { cheek: 92, jaw: 77, jawY: 438, chin: 36, chinY: 487 },
  eyes: { y: 340, apart: 46, width: 56, height: 13, tilt: 4, iris: 14, colours: ['#C9D3DF', '#7C8FA6', '#39465C'], lash: '#4A3430' },
  brows: { above: 26, length: 58, arch: 5, thick: 11, colour: '#6E5640' },
  nose: { width: 14, y: 405, hump: 2, reach: 3 },
  lips: { width: 64, y: 440, upper: 3, lower: 5.5, colour: '#CF9484', dark: '#B87B6C', line: '#85504F', shine: 0.2 },
  expressions: {
    neutral: { smile: 2, open: 0.9, outer: 1.5 }, happy: { gap: 9, smile: 9 }, sad: { inner: 5, look: [0, 7] }, angry: { open: 0.64 }, surprised: { open: 1.1, lift: 5, gap: 0, wide: 0.9 },
  },
  tone: { base: '#A88C68', dark: '#7A6550', deep: '#54453A', light: '#CDB794', shine: '#FBF4E6' },

  hair(p, h) {
    p.group(close, () => {
      short(p, h, this, { seed: 12, rise: 146, line: 250, grey: '#D8D2CA' });
      // Combed back without a hair out of place.
      const fill = p.linear(340, 130, 580, 280, [0, h.light], [0.5, h.base], [1, h.dark]);
      // This outline is used twice, as the filled shape and as the clip for the strands, so a
      // change here moves both together.
      const top = [[352, 300], [336, 230], [352, 172], [400, 134], [462, 122], [524, 134], [566, 176], [574, 236], [552, 300], [540, 276], [512, 256], [466, 242], [420, 248], [384, 262], [364, 280]];
      p.fill(top, fill);
      p.inside(top, () => {
        // The strands reach beyond the outline, to x = 326 where it ends at 336, and the clip cuts
        // them off clean at the edge. With the fill 'none' the gradient below stays visible.
        lock(p, h, [[346, 306], [376, 268], [420, 250], [466, 244], [520, 262], [552, 306]], [[326, 240], [350, 160], [410, 122], [470, 112], [540, 128], [586, 210]], { fill: 'none', strands: 17, seed: 13, shine: [0.2, 0.42] });
        // The profile falls from 1 to 0, so the dark line is broadest at the temple, at (374,
        // 266), and fades out to nothing at (470, 158).
        p.brush([[374, 266], [384, 216], [420, 176], [470, 158]], h.dark, 5, t => 1 - t, { opacity: 0.6 });
      });
    });
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, coat, trunk(true, [[376, 556, 'c'], [451, 640], [526, 556, 'c']]), {
      shades: [[[640, 600], [592, 740], [588, 900], [604, 1220], [700, 1220], [700, 600]]], folds: [[[290, 1020], [340, 1050], [410, 1050]], [[610, 1010], [560, 1046], [500, 1050]]],
    });
    // Waistcoat and the knotted scarf.
    p.fill([[398, 580, 'c'], [451, 940, 'c'], [504, 580, 'c']], '#211F33');
    cloth(p, scarf, [[404, 560, 'c'], [424, 640], [420, 760], [438, 860, 'c'], [474, 850, 'c'], [484, 740], [478, 640], [500, 560, 'c']], { folds: [[[440, 650], [436, 740], [448, 840]], [[464, 650], [466, 740], [460, 820]]] });
    const lapel = [[372, 540, 'c'], [334, 572], [304, 640, 'c'], [346, 668, 'c'], [326, 706, 'c'], [384, 830], [450, 960, 'c'], [430, 800], [404, 660]];
    collar(p, { base: '#4C4B64', dark: coat.dark, light: '#716F8C' }, lapel);
    const wrap = [[384, 500, 'c'], [362, 548], [378, 598], [424, 634], [478, 634], [526, 598], [540, 548], [518, 500, 'c'], [492, 536], [451, 552], [410, 536]];
    p.fill(wrap.map(([x, y, k]) => [x, y + 11, k]), coat.dark, { opacity: 0.6 });
    cloth(p, scarf, wrap, { folds: [[[374, 548], [420, 584], [480, 590]], [[378, 580], [430, 612], [476, 612]], [[530, 540], [490, 570], [440, 576]]], width: 9 });
    // The knot has to follow the wrap, on which it lies; its lighter fill sets it off from cloth
    // of the same palette.
    cloth(p, scarf, [[426, 590], [452, 580], [480, 592], [482, 626], [452, 640], [424, 626]], { fill: scarf.light, rim: false });
    p.stroke([[451, 970], [452, 1090], [453, 1216]], coat.dark, 4);
    // Two columns of three buttons on either side of the closing line. The dark ellipse is 1
    // larger and 3 lower than the button, so it shows mainly below as a shadow.
    for (const y of [990, 1090, 1190]) for (const x of [418, 486]) { p.ellipse(x, y + 3, 11, 11, coat.dark); p.ellipse(x, y, 10, 10, '#8E8AA8'); p.ellipse(x - 3, y - 3, 3.5, 3, '#D9D5EE'); }
    // Written for the left side and mirrored to the right: x from 316 to 372 becomes 530 to 586,
    // just where the pale handkerchief then rises out of it.
    p.fill(mirror([[318, 800, 'c'], [372, 812, 'c'], [370, 824, 'c'], [316, 812, 'c']], 451), coat.dark);
    p.fill([[540, 800, 'c'], [552, 772, 'c'], [566, 790, 'c'], [578, 768, 'c'], [584, 798, 'c']], '#F3E7F0');
    arms(p, this, coat, pose, { shirt: { base: '#F4F0F6', dark: '#B9B1CC', light: '#FFFFFF' } });
  },
};
