import { cloth } from '../cloth.js';
import { boxes, tram, tramSide } from './near.js';

/** The people of a picture once more, far away in a mirror. */
const reflection = (s, picture, [x, y], size, turn, opacity) =>
  s.p.group({ transform: `translate(${x} ${y}) scale(${size * turn} ${size}) translate(-830 -1900)`, opacity }, () => s.painted(picture, undefined, ['of9_singer', 'face_ivory', 'hr1_loose']));

/** A long glove that somebody has taken off and laid down. */
function glove(p, [x, y], angle, bend) {
  const silk = { base: '#1F8A5B', dark: '#0F4A38', light: '#5CBF8C' }, arm = [[0, 0], [110, bend], [220, bend * 0.8], [300, 0]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(0.86)` }, () => {
    p.brush([...arm, [440, 0]].map(([a, b]) => [a, b + 16]), '#1A0A14', 84, () => 1, { opacity: 0.4, blur: 8 });
    for (const [v, far, lift] of [[-26, 96, -14], [-9, 112, -5], [9, 108, 6], [26, 86, 16], [-30, 54, -44]])
      for (const [tone, width, up] of [[silk.dark, 25, 0], [silk.base, 19, -2], [silk.light, 5, -6]]) p.stroke([[300, v * 0.8 + up], [340, v + up], [340 + far, v + lift + up]], tone, width);
    p.ellipse(322, 0, 50, 40, silk.base);
    p.brush(arm, silk.dark, 84, t => 1 - t * 0.34);
    p.brush(arm.map(([a, b]) => [a, b - 4]), silk.base, 74, t => 1 - t * 0.34);
    p.brush(arm.map(([a, b]) => [a + 6, b - 16]), silk.light, 20, undefined, { opacity: 0.6, blur: 3 });
    p.ellipse(0, -2, 12, 38, silk.dark);
  });
}

/** People in the club's spotlight, which is so strong. */
function onStage(s, people, view, strength) {
  const { p } = s;
  s.place('club/full.svg', view);
  p.path('M560 0L1060 0L1420 1500L200 1500Z', p.linear(0, 0, 0, 1500, [0, '#FFE0A6', strength], [1, '#FFE0A6', 0]), { blur: 24, 'data-light': 'breathes' });
  s.painted(people);
  s.sink();
}

export const velvet = {
  // It was white and wet and smooth, and about as big as a mouth.
  'booth/plaster': { draw(s) {
    s.place('booth/hole.svg', {}, () => {
      const { p } = s, [x, y] = [984, 936], wet = [[-44, -6], [-34, -32], [-4, -42], [30, -34], [46, -8], [40, 22], [16, 38], [-18, 36], [-40, 18]].map(([u, v]) => [x + u, y + v]);
      p.fill(wet.map(([u, v]) => [u + 3, v + 6]), '#2E1026', { opacity: 0.5, blur: 4 });
      p.fill(wet, p.linear(x - 40, y - 40, x + 40, y + 40, [0, '#FFFFFF'], [0.55, '#EFE6EA'], [1, '#BBA6B8']));
      for (const [v, w] of [[-20, 26], [-4, 34], [14, 28]]) p.stroke([[x - w, y + v + 5], [x, y + v - 4], [x + w, y + v + 3]], '#CDBCCB', 3, { opacity: 0.7 });
      p.brush([[x - 30, y - 14], [x - 16, y - 28], [x + 8, y - 32]], '#FFFFFF', 9);
      // Some of it is on the skirting board and the floor.
      for (const [u, v, r] of [[-10, 74, 5], [14, 96, 4], [4, 196, 8], [-30, 208, 6], [34, 214, 5]]) p.ellipse(x + u, y + v, r * 1.5, r * 0.8, '#EFE6EA');
    });
  } },

  // For a moment I thought he'd put his feet over the end.
  'booth/sofa': { light: [1, 0.9, 0.88], draw(s) {
    s.place('booth/booth.svg', { zoom: 1.5, at: [700, 620], blur: 6, dark: 0.2 });
    s.painted('booth/sofa');
    s.sink('#1A0E24', 0.5);
  } },

  // A hundred and sixteen tapes, and he has numbered them.
  'club/boxes': { light: [0.86, 0.78, 0.86], draw(s) {
    s.place('club/closed.svg', {}, () => s.group(undefined, () => boxes(s.p, [800, 1300], 0.95)));
  } },

  // At the bar, on the wrong side of it.
  'hold/hold': { light: [1, 0.92, 0.9], draw(s) {
    const { p } = s;
    s.place('club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.15 });
    s.painted('hold/hold', () => {
      s.item('paper_crown', [450, 1310], 300, -6);
      glove(p, [1360, 1330], 170, 20);
      glove(p, [1370, 1384], 184, -16);
    });
    s.sink('#1A0A14', 0.7);
  } },

  // There isn't any music on this part.
  'dance/dance': { light: [1, 0.9, 0.88], draw(s) {
    // The far wall alone: the room goes round them.
    s.place('lisle/ballroom.svg', { zoom: 2, at: [810, 930] }, () => {
      // There is one couple on the floor. In the mirrors there are a couple of hundred.
      [529, 716, 904, 1091].forEach((x, i) => s.p.inside([[x - 49, 922, 'c'], [x - 49, 520], [x, 466, 'c'], [x + 49, 520], [x + 49, 922, 'c']], () => {
        for (const [k, size, opacity] of [[32, 0.08, 0.5], [18, 0.12, 0.7], [4, 0.17, 0.94]]) reflection(s, 'dance/dance', [x + (i % 2 ? -k : k), 946 + size * 90], size, i % 2 ? 1 : -1, opacity);
      }));
    });
    s.painted('dance/dance');
    s.sink();
  } },

  // He'd forgotten to take off his hat.
  'hat/hat': { light: [0.88, 0.84, 0.98], draw(s) {
    s.place('saltmere/night.svg', { zoom: 1.3, at: [860, 760], blur: 4 });
    s.painted('hat/hat');
    s.sink();
  } },

  // Both verses, and the line that goes after.
  'sing/sing': { light: [1, 0.92, 0.86], draw(s) { onStage(s, 'sing/sing', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.25 }, 0.6); } },

  // She came across the floor, and said it.
  'sing/verse': { light: [1, 0.92, 0.88], draw(s) { onStage(s, 'sing/verse', { zoom: 1.5, at: [810, 700], blur: 5, dark: 0.4 }, 0.55); } },

  // It stayed where it was.
  'tram/tram': { light: [1, 0.9, 0.84], draw(s) {
    s.ground(() => tram(s.p));
    s.painted('tram/tram');
    // It leans over in the bend.
    s.p.group({ transform: 'rotate(-2.5 810 680)' }, () => tramSide(s.p));
    s.sink('#1A0E24', 0.6);
  } },

  // With that, and a good lawyer, you could put him away for five years.
  'carver/paper': { light: [1, 0.88, 0.82], draw(s) {
    s.place('carver/office.svg', { zoom: 1.3, at: [900, 760], dark: 0.3 });
    s.painted('carver/paper');
    s.sink('#1A0E20', 0.8);
  } },
};
