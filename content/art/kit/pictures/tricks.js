import { talkAtNight as talk } from '../talk.js';

/** The plaster in her wall, when it's dry. */
const dried = people => ({ light: [1, 0.94, 0.9], draw(s) {
  s.place('booth/hole.svg', { zoom: 4.2, at: [986, 1012], blur: 0.5 }, () => s.p.ellipse(990, 944, 70, 60, '#2A0C22', { opacity: 0.55, blur: 5 }));
  s.painted(people);
  s.sink('#1A0A18', 0.6);
} });

/** Turns of the talks in "Velvet Alibi", at which somebody does something. */
export const tricks = {
  // She leaves the last quarter. He takes it with him.
  'booth/quarter': { draw: s => s.lend('booth/booth.svg', [1, 1, 1], ['eaten']) },
  'booth/bare': { draw: s => s.lend('booth/booth.svg', [1, 1, 1], ['eaten', 'quarter']) },
  // She takes her shoes off, left one first.
  'booth/verse': talk('booth/verse', 'booth/quarter.svg', { zoom: 1.3, at: [700, 760], blur: 3 }),
  // Put that back.
  'booth/evidence': talk('booth/evidence', 'booth/bare.svg', { zoom: 1.3, at: [900, 760], blur: 3 }),
  // She'd given them up before I knew her.
  'booth/cigarette': talk('booth/cigarette', 'booth/hole.svg', { zoom: 1.3, at: [990, 1120], blur: 2 }, ({ p }) => {
    for (const [points, width] of [[[[1258, 374], [1245, 304], [1275, 224], [1235, 124], [1281, 24], [1253, -76]], 64], [[[1259, 370], [1277, 294], [1253, 214], [1307, 114], [1273, 4], [1323, -76]], 40]])
      p.brush(points, '#F2E4EC', width, t => 0.2 + 0.8 * t, { opacity: 0.42, blur: 6 });
  }),
  // Somebody is on the other side of the wall, and that's from where one sees them.
  'booth/shoe': talk('booth/shoe', 'booth/booth.svg', { zoom: 1.6, at: [1400, 700], blur: 4 }, ({ p }) => {
    const edge = [...Array(160)].map((_, i) => { const a = i / 80 * Math.PI, r = 615 + 3 * Math.sin(a * 3) + 3 * Math.sin(a * 11 + 1) + 2 * Math.sin(a * 23); return [810 + r * Math.cos(a), 715 + r * 1.07 * Math.sin(a)]; });
    const hole = 'M' + edge.map(q => q.map(v => v.toFixed(0)).join(' ')).join('L') + 'Z';
    p.path(hole, 'none', { stroke: '#12080F', strokeWidth: 190, opacity: 0.6, blur: 40 });
    p.path(`M-200 -200H1820V2120H-200Z${hole}`, '#12080F', { fillRule: 'evenodd' });
    p.path(hole, 'none', { stroke: '#8E6A66', strokeWidth: 16, opacity: 0.8, blur: 3 });
  }),
  // It was an A. It's only three strokes.
  'booth/letter': talk('booth/letter', 'booth/hole.svg', { zoom: 6, at: [996, 994], blur: 0.5 }),
  // I pushed in a dime, up to the ear.
  'booth/dime': talk('booth/dime', 'booth/hole.svg', { zoom: 6, at: [996, 994], blur: 0.5 }),
  // It had dried round my letter, or my dime.
  'club/letter': dried('club/letter'),
  'club/paid': dried('club/paid'),
  // The wind took his scarf. I caught it.
  'wall/scarf': talk('wall/scarf', 'club/rooftop.svg', { zoom: 1.2, at: [810, 800], blur: 3 }),
  // I put the gold crown on the bar.
  'hold/crown': talk('hold/crown', 'club/bar_noon.svg', { zoom: 1.3, at: [810, 760], blur: 3, dark: 0.1 }),
  // She didn't say a word.
  'hold/silent': talk('hold/silent', 'club/closed.svg', { zoom: 1.4, at: [760, 760], blur: 4, dark: 0.15 }),
};
