import { cloth } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { clothes } from './clothes.js';

const { rowan, sable } = people, wardrobe = wardrobes.court;

/** A bun with eight points, the fifth a bit dented. */
function bun(p, [x, y], size) {
  const points = Array.from({ length: 16 }, (_, i) => {
    const a = i * Math.PI / 8, reach = i % 2 ? 66 : i === 10 ? 78 : 96;
    return [Math.cos(a) * reach, Math.sin(a) * reach * 0.8];
  });
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    cloth(p, { base: '#DE9E50', dark: '#96562E', light: '#FFD48C' }, points, { rim: false });
    p.ellipse(0, -6, 46, 32, '#F2BE74', { opacity: 0.8 });
    p.ellipse(-12, -18, 22, 10, '#FFF0C8', { opacity: 0.7 });
  });
}

/** The crown, as a tin: black outside, gold inside, and a sponge that has risen out of it. */
function tin(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    for (const k of [-50, 0, 52]) p.stroke([[k, -150], [k - 14, -190], [k + 12, -230], [k - 4, -280]], '#fff', 14, { opacity: 0.3, blur: 6 });
    cloth(p, { base: '#E3A85C', dark: '#A8663A', light: '#FFD892' }, [[-118, -20], [-110, -96], [-50, -136], [10, -122], [70, -140], [116, -90], [118, -20]], { rim: false });
    for (const [a, b] of [[-60, -90], [10, -84], [64, -100], [-10, -112]]) p.ellipse(a, b, 9, 6, '#B5703E', { opacity: 0.6 });
    const edge = [[-130, 60, 'c'], [-140, -60, 'c'], [-104, -10], [-92, -14], [-74, -86, 'c'], [-42, -2], [-28, -4], [0, -80, 'c'], [22, -4], [40, -2], [66, -68, 'c'], [90, -14], [104, -10], [140, -60, 'c'], [130, 60, 'c'], [0, 82]];
    cloth(p, { base: '#D9A94E', dark: '#5E3A2C', light: '#FFE7A0' }, edge, { from: [-130, 0], to: [130, 40], rim: false });
    p.inside(edge, () => { p.fill([[-150, 20], [-60, 50], [20, 40], [150, 70], [150, 120], [-150, 120]], '#2A1A22', { opacity: 0.75, blur: 9 }); });
    for (const [a, b] of [[-140, -64], [-74, -90], [0, -84], [70, -70], [140, -64]]) p.ellipse(a, b, 11, 11, '#FFE7A0');
    for (const [a, tone] of [[-80, '#B5302E'], [0, '#3F7A74'], [80, '#B5302E']]) { p.ellipse(a, 34, 15, 13, tone); p.ellipse(a - 4, 29, 5, 4, '#fff', { opacity: 0.6 }); }
  });
}

export const court = {
  // "You haven't. You've only ever been let out."
  'sewing/fitting': { light: [0.98, 0.88, 0.92], draw(s) {
    s.place('sewing/room.svg', { zoom: 1.35, at: [900, 620], blur: 4, dark: 0.1 });
    const her = s.front({ wears: wardrobe, chin: [1030, 520], size: 1.36, tilt: 10, lean: 1, feeling: 'shy' });
    const lady = s.side({ who: sable, hair: 'hr1_loose', wears: clothes.sable, lips: [660, 900], tilt: -24, lean: 4, size: 1.5 });
    her.draw().rest('left', 'right');
    lady.draw();
    // Pins between her lips, and one between her fingers, at the seam.
    lady.arm([650, 1370], [810, 1130], { name: 'pinch', angle: 24, nails: '#8E1028' });
    s.group(lady.head, () => { for (const [y, tone] of [[426, '#F7D36B'], [433, '#FFFFFF'], [440, '#9DE3E8']]) { s.p.stroke([[546, 432], [578, y]], '#E9E6F4', 3); s.p.ellipse(580, y, 6, 6, tone); } });
    s.sink();
  } },

  // It's hot. He burns his tongue, and says that he hasn't.
  'sewing/cake': { light: [1, 0.9, 0.82], draw(s) {
    s.place('sewing/bakery.svg', { zoom: 1.35, at: [700, 700], blur: 5, dark: 0.1 });
    const him = s.front({ who: rowan, wears: { ...clothes.rowan, sleeves: 0.85 }, chin: [510, 690], size: 1.46, tilt: 8, lean: 2, feeling: 'shy' });
    const her = s.front({ wears: wardrobe, chin: [1120, 700], size: 1.38, tilt: -10, lean: -2, feeling: 'happy' });
    him.draw().rest('left');
    her.draw().rest('right');
    him.arm('right', [800, 1290], [690, 1110], { name: 'hold', flip: true, angle: 4 }, { far: false });
    her.arm('left', [850, 1290], [950, 1120], { name: 'hold', angle: -4 }, { far: false });
    s.group(undefined, () => tin(s.p, [818, 1010], 1.1));
    s.sink();
  } },

  // She has never eaten in public.
  'sewing/buns': { light: [0.98, 0.9, 0.94], draw(s) {
    s.place('court/throne.svg', { zoom: 1.35, at: [810, 760], blur: 5 });
    const lady = s.front({ who: sable, wears: clothes.sable, chin: [540, 720], size: 1.48, tilt: 6, lean: 1, feeling: 'happy', closed: true });
    const her = s.front({ wears: wardrobe, chin: [1110, 760], size: 1.38, tilt: -10, lean: -2, feeling: 'happy' });
    lady.draw().rest('left');
    her.draw().rest('left');
    lady.arm('right', [850, 1250], [720, 960], { name: 'pinch', flip: true, angle: 10, nails: '#8E1028' }, { far: false });
    her.arm('right', [1390, 1270], [1230, 1100], { name: 'hold', flip: true, angle: 4 }, { far: false });
    s.group(undefined, () => { bun(s.p, [690, 800], 0.95); bun(s.p, [1180, 990], 1.05); });
    s.sink();
  } },
};
