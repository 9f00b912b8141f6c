import { arm } from '../arm.js';
import { cloth, ribs } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { grass, soup, wrap } from '../things.js';
import { clothes } from './clothes.js';

const { rowan, sable } = people, wardrobe = wardrobes.orchard;

/** A piece of a loaf, its crumb to the right. */
function bread(p, [x, y], size, angle = 0) {
  const crust = { base: '#DC9A4E', dark: '#96582A', light: '#FBD48E' };
  p.group({ transform: `translate(${x + 6} ${y + 16}) rotate(${angle}) scale(${size})` }, () => p.ellipse(0, 0, 108, 60, '#2A1620', { opacity: 0.35, blur: 7 }));
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    cloth(p, crust, [[-110, 10], [-96, -46], [-40, -70], [40, -68], [84, -50, 'c'], [98, 0], [84, 52, 'c'], [0, 62], [-80, 54]], { from: [-100, -60], to: [60, 60], rim: false });
    for (const k of [-60, -20, 20]) p.stroke([[k, -60], [k + 16, -30], [k + 10, 0]], crust.light, 9, { opacity: 0.8 });
    p.fill([[80, -50], [104, -30], [94, 0], [106, 30], [82, 52], [68, 20], [74, -14]], '#FFF1D2');
  });
}

/** A moth by a light. */
function moth(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) rotate(-24) scale(${size})` }, () => {
    for (const k of [-1, 1]) { p.fill([[0, -2, 'c'], [k * 20, -22], [k * 34, -14], [k * 26, 6], [0, 6, 'c']], '#FFEBC0'); p.fill([[0, 4, 'c'], [k * 20, 8], [k * 16, 24], [0, 12, 'c']], '#DDB98A'); }
    p.ellipse(0, 4, 4, 13, '#7E5A48');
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
    s.place('orchard/deaf_tree.svg', { zoom: 1.35, at: [625, 1140], blur: 2, dark: 0.08 });
    const him = s.front({ who: rowan, wears: { ...clothes.rowan, sleeves: 0.85 }, chin: [585, 500], size: 0.86, tilt: 9, lean: 1, feeling: 'shy', until: 1110 });
    const her = s.front({ wears: wardrobe, chin: [1030, 520], size: 0.84, tilt: -9, lean: -1, feeling: 'sad', until: 1110 });
    s.p.glow(810, 1150, 640, 230, '#FFC966', 0.3);
    him.draw().arm('right', [806, 850], [775, 1010], { name: 'rest', flip: true, angle: 6 }, { far: false });
    her.draw().arm('left', [836, 870], [850, 1014], { name: 'rest', angle: -6 });
    s.group(her.head, () => cap(s.p));
    him.seat('drawn_left').arm('left', [360, 880], [508, 782], { name: 'rest', angle: 34 });
    her.seat('huddled').arm('right', [1300, 940], [1160, 838], { name: 'rest', flip: true, angle: -22 }, { far: false });
    grass(s.p, [270, 1130], [1360, 1130], 70, { count: 150 });
    s.sink('#101A3C', 0.7);
    // The lamp stands before them in the grass, with the soup.
    s.p.glow(770, 1390, 560, 300, '#FFC966', 0.5);
    grass(s.p, [240, 1370], [1380, 1370], 90, { count: 150, seed: 3, tones: ['#2B5A4C', '#5E8A5A', '#A9B46A'] });
    s.lantern([760, 1180], 1.3);
    s.group(undefined, () => { soup(s.p, [980, 1380], 1.1); moth(s.p, [860, 1210], 0.9); });
    grass(s.p, [240, 1450], [1380, 1450], 90, { count: 160, seed: 5, tones: ['#1E4440', '#3F6E50', '#7E9A5E'] });
  } },

  // His half is bigger. He looks at that, and changes them round.
  'bread/bread': { light: [1, 0.97, 0.92], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    const him = s.front({ who: rowan, wears: { ...clothes.rowan, sleeves: 0.85 }, chin: [540, 600], size: 1.3, tilt: 11, lean: 2, feeling: 'sad' });
    const her = s.front({ wears: wardrobe, chin: [1110, 650], size: 1.26, tilt: -11, lean: -2, feeling: 'sad' });
    him.draw();
    her.draw().rest('right');
    // The bigger half is for her.
    her.arm('left', [850, 1190], [989, 1020], {}, { far: false });
    him.arm('right', [840, 1180], [690, 1080], { name: 'offer', flip: true, angle: 150 }, { far: false });
    s.group(undefined, () => { bread(s.p, [800, 952], 1.5, 174); bread(s.p, [420, 990], 0.85, -8); });
    him.arm('left', [250, 1190], [330, 1070], { name: 'hold', angle: 4 }, { far: false });
    s.herHand('hold', [984, 1020], undefined, { angle: -158, flip: true, size: 172 });
    s.sink('#2A3A2C', 0.5);
  } },

  // As you'd look at very small print.
  'scar/scar': { light: [1, 0.86, 0.8], draw(s) {
    s.place('cottage/parlour.svg', { zoom: 1.5, at: [700, 720], dark: 0.42 });
    const lady = s.front({ who: sable, wears: clothes.sable, chin: [790, 690], size: 1.36, tilt: 13, lean: 4, feeling: 'sad', closed: true });
    lady.draw();
    s.p.glow(760, 1010, 300, 200, '#FFD79A', 0.35);
    // Her hands are under it, and beside it.
    lady.arm('left', [420, 1180], [560, 1070], { name: 'offer', angle: 20, nails: '#8E1028' }, { far: false });
    s.ownArm(wardrobe, [[1760, 2900], [1480, 2150], [970, 1140]], { name: 'palm', angle: -33 }, { size: 400,
      mark: skin => s.p.group({ transform: 'rotate(-52)' }, () => { for (const [tone, width] of [[skin.deep, 20], [skin.glow, 9]]) s.p.brush([[54, -186], [76, -214], [82, -250]], tone, width); }) });
    lady.arm('right', [1250, 1150], [1090, 1030], { name: 'cheek', flip: true, angle: -14, nails: '#8E1028' }, { far: false });
    s.sink('#1A0E20', 0.6);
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
    const [him, her] = s.kiss([812, 800], { who: rowan, hair: 'rowan', wears: clothes.rowan, lean: 9, size: 1.82 }, { wears: wardrobe, lean: 6, glad: true, size: 1.74 });
    him.draw();
    her.draw();
    s.group(undefined, () => wrap(s.p, { base: '#5E7360', dark: '#36463A', light: '#8EA189' }));
    s.sink('#1B2E4A', 0.6);
  } },
};
