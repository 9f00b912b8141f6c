import { cloth } from '../cloth.js';
import { hand } from '../hand.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { clothes } from './clothes.js';
import { bar, boxes, tram } from './near.js';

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
  // A hundred and sixteen tapes, and he has numbered them.
  'club/boxes': { light: [0.86, 0.78, 0.86], draw(s) {
    s.place('club/closed.svg');
    s.group(undefined, () => boxes(s.p, [800, 1300], 0.95));
  } },

  // At the bar, on the wrong side of it.
  'hold/hold': { light: [1, 0.92, 0.9], draw(s) {
    s.place('club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.15 });
    s.held('hold/hold', { vivienne: { who: people.vivienne_bare, wears: clothes.vivienne_bare, feeling: 'sad' }, her: { wears: { of3_shirt: wardrobes.velvet.of3_shirt }, feeling: 'sad' } }, () => {
      bar(s.p);
      s.item('paper_crown', [470, 1330], 300, -6);
      glove(s.p, [1210, 1320], 158);
      glove(s.p, [1240, 1370], 172);
    });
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
    s.held('hat/hat', { him: { who: people.corvin, wears: clothes.corvin, closed: true, kisses: true }, her: { wears: wardrobes.velvet, closed: true, kisses: true } }, () => s.p.group({ transform: 'translate(452 1212) rotate(-38) scale(1.05)' }, () => hat(s.p)));
    s.sink();
  } },

  // Both verses, and the line that goes after.
  'sing/sing': { light: [1, 0.92, 0.86], draw(s) {
    const { p } = s;
    s.place('club/club.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.25 });
    p.path('M560 0L1060 0L1420 1500L200 1500Z', p.linear(0, 0, 0, 1500, [0, '#FFE0A6', 0.6], [1, '#FFE0A6', 0]), { blur: 24, 'data-light': 'breathes' });
    s.held('sing/sing', { her: { wears: wardrobes.velvet, feeling: 'surprised', closed: true } }, () => {
      p.stroke([[732, 1920], [732, 880]], '#2A2233', 20);
      p.stroke([[726, 1920], [726, 880]], '#8C7FA0', 4);
      p.ellipse(732, 810, 54, 70, '#3A3248');
      for (let y = 756; y < 870; y += 16) p.stroke([[684, y], [780, y]], '#9C90B4', 4, { opacity: 0.7 });
      p.ellipse(716, 784, 12, 22, '#fff', { opacity: 0.35 });
      p.path('M680 830H784V854H680Z', '#C9A24E');
    });
    s.sink();
  } },

  // It stayed where it was.
  'tram/tram': { light: [1, 0.9, 0.84], draw(s) {
    s.ground(() => s.group(undefined, () => tram(s.p)));
    s.held('tram/tram', { him: { who: people.corvin, wears: clothes.corvin }, her: { wears: wardrobes.velvet, feeling: 'shy', closed: true } });
    s.sink('#1A0E24', 0.95);
  } },

  // With that, and a good lawyer, you could put him away for five years.
  'carver/paper': { light: [1, 0.88, 0.8], draw(s) {
    s.place('carver/office.svg', { zoom: 1.25, at: [810, 800], dark: 0.25 });
    const [him] = s.held('carver/paper', { him: { who: people.corvin, wears: clothes.corvin, feeling: 'sad' } });
    // One sees where she hit him.
    s.p.glow(880, 560, 70, 60, '#D8404A', 0.4);
    s.letter([800, 1050], -7, 2.1);
    s.p.inside([[560, 1100, 'c'], [700, 1100, 'c'], [700, 1180, 'c'], [560, 1180, 'c']], () => him.hand('right'));
    s.sink('#1A0E20', 0.8);
  } },
};
