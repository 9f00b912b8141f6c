import { shapesOf } from '../bodies/shapes.js';
import { cloth } from '../cloth.js';
import { wardrobes } from '../heroine/side.js';
import { flesh } from '../limb.js';
import { people } from '../people/index.js';
import { talk } from '../talk.js';
import { clothes } from './clothes.js';
import { bar, boxes, tram, tramSide } from './near.js';

/** The nine-hundred-dollar coat, over what she sings in. */
const fur = { of15_fur: { ...wardrobes.velvet.of15_fur, tone: { ...wardrobes.velvet.of15_fur.tone, weave: 'fur' }, below: wardrobes.velvet.of9_singer.tone } };

/** A man's soft hat; we see its crown. */
function hat(p) {
  const felt = { base: '#9C96B6', dark: '#5A5474', light: '#D6D2E4' }, brim = [[-196, 20], [-150, -86], [-10, -128], [140, -92], [198, 8], [150, 98], [0, 132], [-150, 104]];
  p.fill(brim.map(([x, y]) => [x + 12, y + 18]), '#0C0A20', { opacity: 0.45, blur: 10 });
  cloth(p, felt, brim, { from: [-150, -110], to: [150, 130], rim: false });
  p.fill(brim, 'none', { stroke: felt.dark, strokeWidth: 4, opacity: 0.6 });
  p.ellipse(6, 8, 122, 88, '#3A3450', { opacity: 0.5, blur: 8 });
  p.ellipse(0, 0, 116, 84, '#7B2F68');
  p.ellipse(-4, -14, 112, 78, '#A8548F', { opacity: 0.5 });
  const crown = [[-108, -22], [-84, -82], [0, -104], [88, -80], [108, -20], [76, 34], [0, 50], [-78, 34]];
  cloth(p, felt, crown, { from: [-90, -90], to: [90, 50], rim: false });
  // Where one takes hold of it.
  p.fill([[-72, -30], [-20, -52], [66, -42], [78, -24], [10, -6], [-50, -10]], felt.dark, { opacity: 0.6, blur: 5 });
  p.brush([[-78, -34], [-10, -62], [76, -42]], felt.light, 9, undefined, { opacity: 0.7 });
}

/** The couple of that name once more, far away in a mirror and in little light. */
function reflection(p, picture, [x, y], size, turn, opacity) {
  const { him, her } = shapesOf(picture), body = ({ body, legs, arms }, kind) => [body, legs[kind].cloth, ...Object.values(arms)].map(part => part.all).join('');
  p.group({ transform: `translate(${x} ${y}) scale(${size * turn} ${size}) translate(-830 -1900)`, opacity, blur: 7 }, () => {
    p.path(body(him.dressed, 'trousers'), '#1E1C3A');
    p.fill([[880, 540, 'c'], [860, 330], [850, 220], [930, 160], [1040, 180], [1076, 280], [1050, 400], [1070, 540, 'c']], '#5E4640');
    p.path('M880 500H1130V630H900Z', '#4E2350');
    p.path(body(her.dressed, 'skirt'), '#6A3A34');
    p.fill([[690, 780, 'c'], [640, 620], [640, 450], [720, 370], [830, 380], [880, 480], [870, 620], [820, 760, 'c']], '#2E1A30');
  });
}

/** A long glove that somebody has taken off and laid down. */
function glove(p, [x, y], angle, bend) {
  const silk = { base: '#1F8A5B', dark: '#0F4A38', light: '#5CBF8C' }, arm = [[0, 0], [110, bend], [220, bend * 0.8], [300, 0]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(0.86)` }, () => {
    p.brush([...arm, [440, 0]].map(([a, b]) => [a, b + 16]), '#1A0A14', 84, () => 1, { opacity: 0.4, blur: 8 });
    p.group({ transform: 'translate(292 0) rotate(30) scale(1.1) translate(-311 -748)' }, () => flesh(p, { base: silk.base, shade: silk.dark, light: silk.light, deep: silk.dark }, talk('breast', false)));
    p.brush(arm, silk.dark, 84, t => 1 - t * 0.34);
    p.brush(arm.map(([a, b]) => [a, b - 4]), silk.base, 74, t => 1 - t * 0.34);
    p.brush(arm.map(([a, b]) => [a + 6, b - 16]), silk.light, 20, undefined, { opacity: 0.6, blur: 3 });
    p.ellipse(0, -2, 12, 38, silk.dark);
  });
}

/** What Corvin signed at breakfast: there's egg on the corner. */
function confession(p, [x, y], angle, size) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    const sheet = [[-84, -116, 'c'], [0, -110], [84, -118, 'c'], [88, 0], [80, 112, 'c'], [0, 120], [-80, 114, 'c'], [-88, 0]];
    p.fill(sheet.map(([a, b, c]) => [a + 7, b + 9, c]), '#1A0E20', { opacity: 0.4, blur: 6 });
    p.fill(sheet, p.linear(-80, -110, 80, 110, [0, '#FFF8E8'], [1, '#EBD8C0']));
    for (let i = 0; i < 7; i++) p.stroke([[-60, -80 + i * 19], [0, -78 + i * 19], [i === 6 ? -4 : 58, -80 + i * 19]], '#5E5068', 4, { opacity: 0.75 });
    p.stroke([[-8, 80], [8, 62], [14, 84], [30, 66], [36, 84], [60, 74]], '#2A3A7C', 5);
    p.ellipse(60, -96, 15, 11, '#F2B632', { opacity: 0.9 });
    p.ellipse(56, -99, 5, 3, '#FFE79A');
  });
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

  // A hundred and sixteen tapes, and he has numbered them.
  'club/boxes': { light: [0.86, 0.78, 0.86], draw(s) {
    s.place('club/closed.svg');
    s.group(undefined, () => boxes(s.p, [800, 1300], 0.95));
  } },

  // At the bar, on the wrong side of it.
  'hold/hold': { light: [1, 0.92, 0.9], draw(s) {
    const { p } = s;
    s.place('club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.15 });
    s.held('hold/hold', { vivienne: { who: people.vivienne_bare, wears: clothes.vivienne_bare, closed: true }, her: { wears: { of3_shirt: wardrobes.velvet.of3_shirt } } }, () => {
      bar(p, 1050);
      // Sunday comes in through the window, as far as their hands.
      for (const [from, to] of [[[640, 900], [560, 800]], [[930, 1190], [870, 1110]]]) p.fill([[from[0], 1062, 'c'], [from[1], 1062, 'c'], [to[1] + 60, 1300, 'c'], [to[0] + 30, 1300, 'c']], '#FFE2A8', { opacity: 0.42, blur: 5 });
      p.ellipse(900, 1236, 190, 26, '#3A1420', { opacity: 0.5, blur: 12 });
      s.item('paper_crown', [450, 1310], 300, -6);
      glove(p, [1360, 1330], 170, 20);
      glove(p, [1370, 1384], 184, -16);
    });
    // They are wet from the can.
    for (const [x, y, r] of [[1010, 1226, 7], [1046, 1204, 5], [780, 1240, 8], [720, 1216, 5], [830, 1262, 5]]) { p.ellipse(x, y, r * 1.5, r, '#FFE9D0', { opacity: 0.55 }); p.ellipse(x - r * 0.4, y - r * 0.3, r * 0.4, r * 0.3, '#FFFFFF'); }
  } },

  // There isn't any music on this part.
  'dance/dance': { light: [1, 0.9, 0.88], draw(s) {
    // The far wall alone: the room goes round them.
    s.place('lisle/ballroom.svg', { zoom: 2, at: [810, 880] }, () => {
      // There is one couple on the floor. In the mirrors there are a couple of hundred.
      [529, 716, 904, 1091].forEach((x, i) => s.p.inside([[x - 49, 922, 'c'], [x - 49, 520], [x, 466, 'c'], [x + 49, 520], [x + 49, 922, 'c']], () => {
        for (const [k, size, opacity] of [[32, 0.08, 0.5], [18, 0.12, 0.7], [4, 0.17, 0.94]]) reflection(s.p, 'dance/dance', [x + (i % 2 ? -k : k), 908 + size * 90], size, i % 2 ? 1 : -1, opacity);
      }));
    });
    const [him, her] = s.held('dance/dance', { him: { who: people.vane, wears: clothes.vane, closed: true }, her: { wears: fur, closed: true, glad: true } });
    // His fingers lie on her hand, and shade it.
    s.p.inside(her.shapes.dressed.hands.right.all, () => s.p.path(him.shapes.dressed.hands.left.all, '#6A2430', { opacity: 0.7, blur: 4 }));
    him.hand('left');
    s.group(undefined, () => { for (const gap of [[[532, 672], [548, 684], [567, 694]], [[517, 687], [538, 697], [561, 707]], [[508, 704], [530, 711], [556, 718]]]) s.p.brush(gap, people.vane.skin.deep, 3.4); });
    s.sink();
  } },

  // He'd forgotten to take off his hat.
  'hat/hat': { light: [0.88, 0.84, 0.98], draw(s) {
    s.place('saltmere/night.svg', { zoom: 1.3, at: [860, 760], blur: 4 });
    // He has caught it behind his back.
    s.held('hat/hat', { him: { who: people.vane, wears: clothes.vane, closed: true, kisses: true }, her: { wears: wardrobes.velvet, closed: true, kisses: true } }, () => s.p.group({ transform: 'translate(520 1180) rotate(-16) scale(1.06)' }, () => hat(s.p)));
    s.sink();
  } },

  // Both verses, and the line that goes after.
  'sing/sing': { light: [1, 0.92, 0.86], draw(s) {
    const { p } = s;
    s.place('club/full.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.25 });
    p.path('M560 0L1060 0L1420 1500L200 1500Z', p.linear(0, 0, 0, 1500, [0, '#FFE0A6', 0.6], [1, '#FFE0A6', 0]), { blur: 24, 'data-light': 'breathes' });
    s.held('sing/sing', { her: { wears: wardrobes.velvet, feeling: 'surprised', closed: true, mouth: { gap: 21, wide: 0.86, smile: 1 } } }, () => {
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
    s.ground(() => tram(s.p));
    s.held('tram/tram', { him: { who: people.vane, wears: clothes.vane, mouth: { look: [8, 6], open: 0.8 } }, her: { wears: wardrobes.velvet, closed: true } });
    // It leans over in the bend.
    s.p.group({ transform: 'rotate(-2.5 810 680)' }, () => tramSide(s.p));
    s.sink('#1A0E24', 0.6);
  } },

  // With that, and a good lawyer, you could put him away for five years.
  'carver/paper': { light: [1, 0.88, 0.82], draw(s) {
    s.place('carver/office.svg', { zoom: 1.3, at: [900, 760], dark: 0.3 });
    s.held('carver/paper', { him: { who: people.vane, wears: clothes.vane, sad: true }, her: { wears: fur, sad: true } }, () => confession(s.p, [884, 915], -6, 1.3));
    s.sink('#1A0E20', 0.8);
  } },
};
