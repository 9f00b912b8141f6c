import { arm } from '../arm.js';
import { cloth, ribs } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { wrap } from '../things.js';
import { clothes } from './clothes.js';

const { rowan, sable } = people, wardrobe = wardrobes.orchard;

/** A piece of a loaf, its crumb to the right. */
function bread(p, [x, y], size, angle = 0) {
  const crust = { base: '#C07A38', dark: '#7E4A22', light: '#EBB266' };
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    cloth(p, crust, [[-110, 10], [-96, -46], [-40, -70], [40, -68], [84, -50, 'c'], [98, 0], [84, 52, 'c'], [0, 62], [-80, 54]], { from: [-100, -60], to: [60, 60], rim: false });
    for (const k of [-60, -20, 20]) p.stroke([[k, -60], [k + 16, -30], [k + 10, 0]], crust.light, 9, { opacity: 0.8 });
    p.fill([[80, -50], [104, -30], [94, 0], [106, 30], [82, 52], [68, 20], [74, -14]], '#FFF1D2');
  });
}

/** Rowan's cap, on somebody who faces us. */
function cap(p) {
  const wool = { base: '#4F7A5E', dark: '#2E4F3E', light: '#7CA586' };
  const dome = [[284, 250, 'c'], [286, 170], [340, 96], [452, 68], [564, 96], [618, 170], [622, 250, 'c'], [452, 226]];
  cloth(p, wool, dome, { from: [290, 90], to: [620, 240], rim: false });
  p.inside(dome, () => { for (let i = 0; i < 15; i++) p.brush([[424 + i * 4, 70], [340 + i * 16, 130], [290 + i * 23, 250]], wool.dark, 6, undefined, { opacity: 0.5 }); });
  const brim = [[276, 218], [360, 188], [452, 180], [544, 188], [628, 218], [632, 274], [544, 244], [452, 236], [360, 244], [272, 274]];
  cloth(p, wool, brim, { from: [280, 190], to: [630, 260], rim: false });
  ribs(p, wool.dark, [[282, 216], [452, 182]], [[280, 268], [452, 236]], 15, 4);
  ribs(p, wool.dark, [[452, 182], [622, 216]], [[452, 236], [624, 268]], 15, 4);
}

export const orchard = {
  // Side by side, under the only tree where you could have told him anything.
  'lamp/lamp': { light: [0.95, 0.86, 0.84], draw(s) {
    s.place('orchard/deaf_tree.svg', { zoom: 1.3, at: [700, 820], blur: 3, dark: 0.12 });
    const him = s.front({ who: rowan, wears: { ...clothes.rowan, sleeves: 0.85 }, chin: [560, 600], size: 1.42, tilt: 9, lean: 2, feeling: 'shy', until: 1000 });
    const her = s.front({ wears: wardrobe, chin: [1060, 640], size: 1.34, tilt: -11, lean: -2, feeling: 'sad', until: 1000 });
    s.p.glow(810, 1500, 900, 900, '#FFC966', 0.4);
    him.draw().arm('right', [790, 1120], [780, 1400], { name: 'rest', flip: true });
    her.draw().arm('left', [870, 1140], [870, 1420], { name: 'rest' });
    s.group(her.head, () => cap(s.p));
    him.sit([620, 1080], [420, 1060]).arm('left', [270, 1060], [500, 1090], { name: 'rest', angle: 6 });
    her.sit([1020, 1100], [1200, 1080]).arm('right', [1330, 1070], [1130, 1110], { name: 'rest', flip: true, angle: -6 }, { far: false });
    s.lantern([815, 1610], 1.3);
  } },

  // His half is bigger. He looks at that, and changes them round.
  'bread/bread': { light: [1, 0.97, 0.92], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    const him = s.front({ who: rowan, wears: { ...clothes.rowan, sleeves: 0.85 }, chin: [560, 600], size: 1.4, tilt: 9, lean: 2, feeling: 'sad', until: 1000 });
    const her = s.front({ wears: wardrobe, chin: [1060, 640], size: 1.32, tilt: -10, lean: -2, feeling: 'sad', until: 1000 });
    him.draw().rest('right').sit([440, 1130], [640, 1150]);
    her.draw().rest('left').sit([1010, 1160], [1200, 1140]);
    s.group(undefined, () => { bread(s.p, [660, 1000], 1.4, -6); bread(s.p, [1020, 1030], 0.95, 176); });
    him.arm('left', [290, 1120], [480, 1060], { name: 'hold', angle: 0 }, { far: false });
    her.arm('right', [1330, 1130], [1160, 1080], { name: 'hold', flip: true, angle: 4 }, { far: false });
    s.sink('#2A3A2C', 0.5);
  } },

  // As you'd look at very small print.
  'scar/scar': { light: [1, 0.86, 0.8], draw(s) {
    s.place('cottage/parlour.svg', { zoom: 1.3, at: [810, 780], dark: 0.4 });
    s.front({ who: sable, wears: clothes.sable, chin: [800, 700], size: 1.6, tilt: 10, lean: 2, feeling: 'sad', closed: true }).draw().rest('right');
    s.ownArm(wardrobe, [[1180, 2300], [1010, 1900], [880, 1270]], { name: 'palm', angle: 4 }, { size: 400,
      mark: skin => s.p.brush([[58, -190], [76, -214], [82, -246]], skin.deep, 12, undefined, { opacity: 0.9 }) });
    s.group(undefined, () => arm(s.p, sable.skin, clothes.sable.tone, [[480, 940], [420, 1370], [560, 1180]], { hand: { name: 'cheek', angle: 40, nails: '#8E1028' }, widths: [170, 150, 104], size: 290 }));
    s.sink('#1A0E20', 0.8);
  } },

  // It makes a noise like a thin window. And then they come out.
  'valley/bite': { light: [0.86, 0.94, 1], draw(s) {
    s.place('valley/voices.svg');
    const held = { name: 'hold', angle: 8 }, joints = [[1330, 2300], [1230, 1830], [1050, 1270]];
    s.ownArm(wardrobe, joints, held, { size: 390 });
    s.ownArm(wardrobe, joints.map(([x, y]) => [1600 - x, y]), { ...held, angle: -8, flip: true }, { size: 390 });
    s.sink('#141238', 0.8);
  } },

  // It's big enough.
  'shore/shore': { light: [1, 0.98, 0.95], draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.4, at: [980, 800], blur: 4 });
    const him = s.side({ who: rowan, hair: 'rowan', wears: clothes.rowan, lips: [826, 800], tilt: 15, lean: 6, closed: true, size: 1.84 });
    const her = s.side({ wears: wardrobe, lips: [800, 800], tilt: -10, lean: 6, flip: true, closed: true, glad: true, size: 1.74 });
    him.draw();
    her.draw();
    s.group(undefined, () => wrap(s.p, { base: '#5E7360', dark: '#36463A', light: '#8EA189' }));
    s.sink('#1B2E4A', 0.6);
  } },
};
