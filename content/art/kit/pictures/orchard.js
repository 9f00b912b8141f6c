import { cloth } from '../cloth.js';
import { faces } from '../heroine/faces.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { knitCap } from '../sidehats.js';
import { grass, soup } from '../things.js';
import { clothes } from './clothes.js';
import { sea, seat } from './water.js';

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

/** An apple of glass, as big as a fist. */
function apple(p, [x, y], size) {
  const outline = [[0, -84, 'c'], [34, -104], [84, -88], [104, -28], [88, 46], [44, 98], [0, 90], [-44, 98], [-88, 46], [-104, -28], [-84, -88], [-34, -104]];
  p.group({ transform: `translate(${x} ${y}) rotate(8) scale(${size})` }, () => {
    p.fill(outline, p.radial(-34, -40, 170, [0, '#FFFFFF'], [0.25, '#CFF6EC'], [0.55, '#6CC9C6'], [0.85, '#2F7FA8'], [1, '#4A5FB0']));
    p.inside(outline, () => {
      p.fill([[-30, -110], [20, 0], [-10, 110], [60, 110], [110, 0], [60, -110]], '#B9FFF0', { opacity: 0.35, blur: 5 });
      p.fill([[30, 100], [80, 40], [96, -30], [120, -20], [110, 80], [60, 120]], '#D9C8FF', { opacity: 0.7, blur: 6 });
      p.ellipse(0, 30, 44, 40, '#FFF4B8', { opacity: 0.75, blur: 14 });
      p.brush([[-78, -20], [-70, -64], [-36, -84]], '#FFFFFF', 16, undefined, { opacity: 0.95 });
      p.ellipse(-76, 14, 7, 12, '#FFFFFF', { opacity: 0.9 });
    });
    p.fill(outline, 'none', { stroke: '#E8FFFA', strokeWidth: 3, opacity: 0.8 });
    // Where she has bitten, it shines.
    p.inside(outline, () => p.fill([[-130, -70, 'c'], [-66, -62], [-52, -34, 'c'], [-40, -14], [-54, 10, 'c'], [-46, 30], [-70, 50, 'c'], [-130, 56, 'c']], '#FFFBE0', { stroke: '#FFFFFF', strokeWidth: 6 }));
    p.glow(-90, -6, 90, 90, '#FFF8C8', 0.9);
    p.brush([[0, -82], [6, -116], [26, -140]], '#3A6A8A', 11, t => 1 - t * 0.3);
    p.fill([[12, -112, 'c'], [44, -150], [104, -146, 'c'], [78, -108]], '#8FE8C8');
    p.stroke([[16, -114], [56, -130], [96, -144]], '#2F7F88', 3);
  });
}

/** A pot with a twig of a glass tree; the point is the middle of its foot. */
function twig(p, [x, y]) {
  const clay = { base: '#C8714A', dark: '#7E3F38', light: '#F0A878' };
  p.brush([[x, y - 110], [x - 8, y - 230], [x + 10, y - 340], [x - 4, y - 430]], '#8FC4E0', 11, t => 1 - t * 0.6);
  for (const [a, b, u, v] of [[-4, -250, -66, -320], [4, -310, 70, -380], [0, -200, 56, -262], [4, -360, -44, -420]]) {
    p.stroke([[x + a, y + b], [x + u, y + v]], '#8FC4E0', 6);
    p.fill([[x + u, y + v + 14, 'c'], [x + u - 30, y + v - 22], [x + u, y + v - 64, 'c'], [x + u + 30, y + v - 22]], '#DDF6FF', { opacity: 0.9, stroke: '#FFFFFF', strokeWidth: 3 });
  }
  p.fill([[x - 4, y - 410, 'c'], [x - 34, y - 452], [x - 4, y - 500, 'c'], [x + 26, y - 452]], '#BDE8F6', { stroke: '#FFFFFF', strokeWidth: 3 });
  cloth(p, clay, [[x - 62, y - 110, 'c'], [x + 62, y - 110, 'c'], [x + 46, y, 'c'], [x - 46, y, 'c']], { from: [x - 62, y - 110], to: [x + 62, y], rim: false });
  cloth(p, clay, [[x - 72, y - 134, 'c'], [x + 72, y - 134, 'c'], [x + 70, y - 100, 'c'], [x - 70, y - 100, 'c']], { from: [x - 72, y - 134], to: [x + 72, y - 90], rim: false });
}

export const orchard = {
  // Your hand lay in the grass next to his, quite by accident.
  'lamp/lamp': { light: [0.74, 0.72, 0.86], draw(s) {
    const { p } = s, lamp = [806, 850];
    s.place('orchard/deaf_tree.svg', { zoom: 1.35, at: [625, 1100], blur: 2, dark: 0.1 });
    s.shine('breathes', 800, 910, 760, 420, '#FFC966', 0.5);
    // The lamp stands before them, and we behind.
    s.lantern([806, 724], 1.25);
    p.ellipse(806, 942, 210, 26, '#FFE6A0', { opacity: 0.5, blur: 12 });
    s.group(undefined, () => { soup(p, [906, 950], 0.8); moth(p, [880, 740], 0.9); });
    const both = s.held('lamp/lamp', { him: { who: rowan, wears: clothes.rowan }, her: { wears: wardrobe, sad: true } }, () => {
      // They sit in it.
      p.fill([[0, 1152, 'c'], [500, 1128], [1100, 1128], [1620, 1152, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 1128, 0, 1800, [0, '#2B5A4C'], [0.3, '#17403C'], [1, '#101A3C']));
      grass(p, [60, 1148], [1560, 1148], 100, { count: 420, seed: 9, tones: ['#17403C', '#2B5A4C', '#4A7A54', '#1E4A44'] });
      grass(p, [60, 1236], [1560, 1236], 100, { count: 420, seed: 4, tones: ['#12343A', '#1E4A44', '#2F6450'] });
    });
    s.group(both[1].place, () => knitCap(p));
    for (const one of both) one.shone(lamp, 330, '#FFB85C', 0.5);
    s.dim([806, 860], 1150, '#070B26', 0.8);
    s.shine('breathes', ...lamp, 520, 520, '#FFC070', 0.3);
    s.shine('breathes', 812, 1150, 250, 130, '#FFD9A0', 0.35);
    grass(p, [60, 1350], [1560, 1350], 110, { count: 330, seed: 5, tones: ['#0E2A34', '#16383E', '#1E4A44'] });
    s.sink('#101A3C', 0.8);
  } },

  // So he took your hand, and led you into the middle of the grass.
  'lead/lead': { light: [0.88, 0.87, 0.95], draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.4, at: [810, 800], blur: 5 });
    s.shine('breathes', 810, 640, 620, 560, '#DCD4FF', 0.5);
    s.held('lead/lead', { him: { who: rowan, wears: clothes.rowan }, her: { wears: wardrobe } });
    s.sink('#101A3C', 0.8);
  } },

  // His half is bigger. He looks at that, and changes them round.
  'bread/bread': { light: [1, 0.97, 0.92], draw(s) {
    s.place('orchard/day.svg', { zoom: 1.25, at: [810, 780], blur: 4 });
    // The bigger half is for her.
    const [him, her] = s.held('bread/bread', { him: { who: rowan, wears: clothes.rowan }, her: { wears: wardrobe } }, () => { bread(s.p, [790, 986], 0.86, -4); bread(s.p, [1012, 976], 1.25, 184); });
    // Their thumbs and the heels of their hands are before it.
    him.hand('right', [[640, 930, 'c'], [826, 930, 'c'], [806, 990], [822, 1022], [900, 1040, 'c'], [900, 1150, 'c'], [640, 1150, 'c']]);
    her.hand('left', [[1190, 930, 'c'], [986, 930, 'c'], [1020, 1016], [1000, 1040], [920, 1052, 'c'], [920, 1150, 'c'], [1190, 1150, 'c']]);
    s.sink('#2A3A2C', 0.5);
  } },

  // As you'd look at very small print.
  'scar/scar': { light: [1, 0.86, 0.8], draw(s) {
    s.place('cottage/parlour.svg', { zoom: 1.5, at: [700, 720], dark: 0.42 });
    s.shine('breathes', 900, 1060, 340, 240, '#FFD79A', 0.42);
    s.held('scar/scar', { sable: { who: sable, wears: clothes.sable }, her: { wears: wardrobe } });
    s.each(faces, 'phenotype', undefined, skin => { for (const [tone, width] of [[skin.skin.deep, 8], [skin.skin.glow, 4]]) s.p.stroke([[966, 1178], [951, 1195], [942, 1216]], tone, width); });
    s.sink('#1A0E20', 0.6);
  } },

  // It makes a noise like a thin window. And then they come out.
  'valley/bite': { light: [0.88, 0.96, 1], draw(s) {
    s.place('valley/voices.svg');
    s.held('valley/bite', { her: { wears: wardrobe } }, () => apple(s.p, [800, 1000], 1));
    s.shine('breathes', 740, 990, 190, 190, '#F8FFE0', 0.5);
    s.sink('#141238', 0.8);
  } },

  // You take off that coat, and you put it round both of you.
  'shore/shore': { light: [1, 0.96, 0.92], draw(s) {
    const { p } = s, green = { base: '#5E7360', dark: '#33463A', light: '#93A88F', weave: 'twill' };
    s.ground(() => s.group(undefined, () => sea(p, 800)));
    s.held('shore/shore', { him: { who: rowan, wears: clothes.rowan, closed: true, kisses: true }, her: { wears: wardrobe, closed: true, glad: true, kisses: true } });
    s.wrap('shore/shore', green);
    s.group(undefined, () => {
      // Its collar, and the seam down its back.
      const collar = [[560, 738, 'c'], [650, 744], [740, 762], [830, 774], [930, 772], [1040, 764, 'c'], [1066, 836, 'c'], [940, 862], [812, 866], [690, 846], [540, 806, 'c']];
      p.stroke([[806, 860], [800, 1000], [806, 1360]], green.dark, 5, { opacity: 0.8 });
      p.stroke([[813, 860], [807, 1000], [813, 1360]], green.light, 3, { opacity: 0.5 });
      p.fill(collar.map(([x, y, k]) => [x + 3, y + 14, k]), '#1E2E28', { opacity: 0.5, blur: 7 });
      cloth(p, green, collar, { from: [560, 740], to: [900, 900], rim: false });
      p.stroke([[552, 796], [692, 834], [812, 853], [938, 849], [1054, 826]], green.dark, 3, { strokeDasharray: '9 8', opacity: 0.8 });
      twig(p, [1258, 1396]);
      seat(p, [800, 1080]);
    });
    s.sink('#1B2E4A', 0.6);
  } },
};
