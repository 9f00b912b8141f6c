import { cloth } from '../cloth.js';
import { hand } from '../hand.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { clothes } from './clothes.js';
import { bar, tram } from './near.js';

/** A man's soft hat, seen from the side. */
function hat(p) {
  const felt = { base: '#8F8AA8', dark: '#5A5674', light: '#C4C0D6' };
  cloth(p, felt, [[-110, 10, 'c'], [-96, -70], [-50, -96], [0, -78], [50, -98], [96, -70], [110, 10, 'c']], { from: [-100, -90], to: [100, 20], rim: false, folds: [[[-10, -80], [0, -50], [20, -30]]] });
  p.path('M-112 12Q0 30 112 12L110 -16Q0 2 -110 -16Z', '#7B2F68');
  cloth(p, felt, [[-190, 6], [-110, 14], [0, 26], [110, 14], [190, 2], [130, 48], [0, 60], [-130, 50]], { from: [-150, 0], to: [150, 60], rim: false });
}

/** Two who dance, far away in a mirror; `turn` is 1 or -1. */
function reflection(p, [x, y], size, turn) {
  p.group({ transform: `translate(${x} ${y}) scale(${size * turn} ${size})` }, () => {
    p.path('M6 -250Q34 -262 40 -226L46 -120L40 0H2L-4 -130Z', '#2A2840');
    p.path('M-6 -210Q-36 -216 -38 -180L-36 -130L-64 -10Q-30 6 6 -8L2 -130Z', '#9A5A3C');
    p.path('M10 -236L-70 -214', 'none', { stroke: '#2A2840', strokeWidth: 13, strokeLinecap: 'round' });
    p.ellipse(14, -276, 16, 21, '#D9B08E');
    p.path('M-2 -282Q2 -302 20 -300Q36 -296 32 -270L24 -276Z', '#C9A878');
    p.ellipse(-14, -236, 15, 19, '#5A342C');
    p.path('M4 -256H28V-248H4Z', '#7B2F68');
  });
}

/** A long glove that somebody has taken off, from its opening. */
function glove(p, [x, y], angle) {
  const silk = { base: '#1F8A5B', dark: '#0F4A38', light: '#5CBF8C' };
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    p.fill([[0, -30, 'c'], [120, -20], [250, -16], [420, 0], [250, 40], [120, 44], [0, 44, 'c']], '#1A0A14', { opacity: 0.35, blur: 8 });
    hand(p, {}, 'rest', [250, 0], { size: 150, glove: silk });
    cloth(p, silk, [[0, -40, 'c'], [120, -32], [262, -24, 'c'], [262, 24, 'c'], [120, 34], [0, 40, 'c']], { from: [0, 40], to: [260, -40], rim: false, folds: [[[60, -30], [80, 0], [66, 30]], [[150, -26], [166, 0], [150, 26]], [[230, -20], [240, 0], [230, 20]]] });
  });
}

export const velvet = {
  // At the bar, on the wrong side of it.
  'hold/hold': { light: [1, 0.92, 0.9], draw(s) {
    s.place('club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.15 });
    const her = s.front({ wears: { of3_shirt: wardrobes.velvet.of3_shirt }, chin: [1080, 640], size: 1.14, tilt: -9, lean: -3, feeling: 'sad' });
    const vivienne = s.front({ who: people.vivienne_bare, wears: clothes.vivienne_bare, chin: [560, 620], size: 1.16, tilt: 7, lean: 3, feeling: 'sad' });
    vivienne.draw();
    her.draw();
    s.group(undefined, () => bar(s.p));
    s.item('paper_crown', [470, 1290], 330, -6);
    s.group(undefined, () => { glove(s.p, [1180, 1250], 158); glove(s.p, [1210, 1310], 172); });
    vivienne.arm('left', [370, 1004], [570, 1064], { name: 'rest', flip: true, angle: 8, nails: '#B3202E' }, { far: false });
    vivienne.arm('right', [780, 996], [730, 1062], { name: 'rest', angle: -100, nails: '#B3202E' }, { far: false });
    her.arm('right', [1290, 1004], [1130, 1076], { name: 'rest', flip: true, angle: 8 }, { far: false });
    her.arm('left', [1000, 1000], [900, 1024], { name: 'rest', flip: true, angle: -14 }, { far: false });
  } },

  // There isn't any music on this part.
  'dance/dance': { light: [1, 0.9, 0.88], draw(s) {
    const near = 1.5, at = [810, 870];
    s.place('lisle/ballroom.svg', { zoom: near, at });
    // There is one couple on the floor, and one in each mirror.
    s.p.group({ transform: `translate(${810 - at[0] * near} ${960 - at[1] * near}) scale(${near})`, opacity: 0.85 }, () => { for (const [x, turn] of [[545, 1], [1075, -1]]) reflection(s.p, [x, 928], 0.95, turn); });
    s.held('dance/dance', { him: { who: people.corvin, wears: clothes.corvin, closed: true }, her: { wears: { of15_fur: wardrobes.velvet.of15_fur }, closed: true, glad: true } });
    s.sink();
  } },

  // He'd forgotten to take off his hat.
  'hat/hat': { light: [0.88, 0.84, 0.98], draw(s) {
    s.place('saltmere/night.svg', { zoom: 1.3, at: [860, 760], blur: 4 });
    // He has caught it behind his back.
    s.group('translate(440 1200) rotate(-64) scale(1.1)', () => hat(s.p));
    s.held('hat/hat', { him: { who: people.corvin, wears: clothes.corvin, closed: true, kisses: true }, her: { wears: wardrobes.velvet, closed: true, kisses: true } });
    s.sink();
  } },

  // Both verses, and the line that goes after.
  'sing/sing': { light: [1, 0.92, 0.86], draw(s) {
    s.place('club/club.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.25 });
    s.p.path('M560 0L1060 0L1420 1500L200 1500Z', s.p.linear(0, 0, 0, 1500, [0, '#FFE0A6', 0.5], [1, '#FFE0A6', 0]), { blur: 24 });
    const her = s.front({ wears: wardrobes.velvet, chin: [830, 770], size: 1.6, tilt: 8, lean: -2, feeling: 'surprised', closed: true });
    her.draw();
    s.group(undefined, () => {
      const { p } = s;
      p.stroke([[700, 1920], [700, 960]], '#2A2233', 18);
      p.stroke([[695, 1920], [695, 960]], '#8C7FA0', 4);
      p.ellipse(700, 900, 54, 70, '#3A3248');
      for (let y = 846; y < 960; y += 16) p.stroke([[652, y], [748, y]], '#9C90B4', 4, { opacity: 0.7 });
      p.ellipse(684, 874, 12, 22, '#fff', { opacity: 0.35 });
      p.path('M648 920H752V944H648Z', '#C9A24E');
    });
    her.arm('left', [500, 1360], [640, 1110], { name: 'fist', angle: 8 });
    her.arm('right', [1180, 1350], [1060, 1130], { name: 'offer', flip: true, angle: -28 }, { far: false });
    s.sink();
  } },

  // It stayed where it was.
  'tram/tram': { light: [1, 0.9, 0.84], draw(s) {
    s.group(undefined, () => tram(s.p));
    const him = s.front({ who: people.corvin, wears: clothes.corvin, chin: [540, 640], size: 1.56, tilt: -3 });
    const her = s.front({ wears: wardrobes.velvet, chin: [1120, 900], size: 1.42, tilt: -27, lean: -9, feeling: 'shy', closed: true });
    him.draw().rest('left', 'right');
    her.draw().rest('right');
    s.sink('#1A0E24', 0.95);
  } },

  // With that, and a good lawyer, you could put him away for five years.
  'carver/paper': { light: [1, 0.88, 0.8], draw(s) {
    s.place('carver/office.svg', { zoom: 1.25, at: [810, 800], dark: 0.25 });
    const him = s.front({ who: people.corvin, wears: clothes.corvin, chin: [780, 690], size: 1.6, tilt: 5, feeling: 'sad' });
    him.draw().rest('right');
    s.letter([800, 1050], -7, 2.1);
    him.arm('left', [370, 1280], [570, 1130], { name: 'pinch', angle: 0 });
    s.sink('#1A0E20', 0.8);
  } },
};
