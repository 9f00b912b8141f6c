/*
 * Paints what lies over her hair for three outfits: each entry of `overlays` takes the painter `p`
 * and draws straight onto it. Two are the same scarf in other wools, built from back to front: the
 * hanging ends with their fringe, then the two loops that cover the tops of those ends. The hood
 * is drawn as two mirrored halves.
 */
import { cloth, mirror, stitches } from '../cloth.js';

/** A thick scarf, wound twice, whose ends have stripes. */
function scarf(p, wool, cream) {
  const shadow = (points, down) => p.fill(points.map(([x, y, k]) => [x + 3, y + down, k]), '#1F1638', { opacity: 0.4, blur: 4 });

  // A band of knitting between two edges.
  const band = (a, b, rows, count, tone = wool) => {
    // The remainder is 0 for the first and the last point only, so just those become corners: of
    // three points, 0 and 2 get the 'c' and 1 goes without.
    const cornered = edge => edge.map((q, i) => i % (edge.length - 1) ? q : [...q, 'c']);
    const outline = [...cornered(a), ...cornered(b).reverse()];
    p.fill(outline, tone.dark);
    p.inside(outline, () => stitches(p, tone, a, b, rows, count));
    return outline;
  };
  const mix = (u, v, t) => [0, 1].map(i => u[i] + (v[i] - u[i]) * t);
  // A hanging end with two stripes and a fringe.
  const end = (left, right, rows, count) => {
    // Strands hang from the middles of nine equal parts of the hem: with i = 4, t is 0.5, which
    // puts that strand of the far end at [562, 853]. Each starts 4 above the hem, and the band
    // drawn afterwards hides its root.
    const fringe = Array.from({ length: 9 }, (_, i) => {
      const [x, y] = mix(left.at(-1), right.at(-1), (i + 0.5) / 9);
      return [[x, y - 4], [x + (i % 3 - 1) * 2, y + 24], [x + (i % 2 ? 3 : -3), y + 46 + i % 3 * 4]];
    });
    for (const f of fringe) p.stroke(f, wool.dark, 10);
    for (const f of fringe) p.stroke(f, wool.base, 6);
    const outline = band(left, right, rows, count);
    p.inside(outline, () => {
      // Stripes lie between the second and third points of each edge: on the near end's left, y
      // runs from 720 to 930, so the first stripe goes from 804 to about 829.
      for (const t of [0.4, 0.64]) band(...[left, right].map(([, u, v]) => [mix(u, v, t), mix(u, v, t + 0.12)]), rows, 2, cream);
      p.fill([...right, ...right.map(([x, y]) => [x - 22, y]).reverse()], wool.dark, { opacity: 0.45, blur: 6 });
    });
  };

  const far = [[[500, 620], [516, 700], [524, 860]], [[566, 610], [590, 700], [600, 846]]];
  const near = [[[446, 620], [440, 720], [430, 930]], [[526, 620], [520, 720], [510, 936]]];
  for (const [left, right] of [far, near]) {
    // `right` is copied because reverse() works in place, and `end` still needs it from top to
    // bottom.
    shadow([...left, ...[...right].reverse()].map(([x, y]) => [x, y, 'c']), 10);
    end(left, right, 4, 15);
  }
  const loops = [
    [[[330, 560], [372, 604], [452, 624], [532, 604], [580, 560]], [[300, 578], [332, 662], [446, 708], [566, 662], [600, 578]], 4, 20],
    [[[394, 484], [412, 508], [452, 520], [492, 508], [510, 484]], [[346, 500], [308, 556], [344, 618], [456, 648], [562, 612], [596, 552], [558, 500]], 5, 20],
  ];
  for (const [a, b, rows, count] of loops) {
    shadow([...b.filter(([, y]) => y > 600), [450, 580]], 12);
    const outline = band(a, b, rows, count);
    p.inside(outline, () => {
      p.stroke(b, wool.dark, 34, { opacity: 0.6, blur: 8 });
      p.stroke(a, wool.dark, 14, { opacity: 0.5, blur: 5 });
      p.fill([[540, 480], [520, 560], [530, 700], [640, 700], [640, 480]], wool.dark, { opacity: 0.5, blur: 12 });
      p.ellipse(372, 562, 40, 22, wool.light, { opacity: 0.3, blur: 12 });
    });
  }
}

/** What an outfit lays over her hair. Above y = 510 it must leave room for the chin, which sinks and turns. */
export const overlays = {
  // The first wool is written out again as `teal` in side.js, so a new colour has to go into both
  // if they are to match.
  of2_knit: p => scarf(p, { base: '#2F7F88', dark: '#174A5C', light: '#63B3B4' }, { base: '#F6E3C6', dark: '#B98F78', light: '#FFF8EC' }),

  of7_keeper: p => scarf(p, { base: '#EDB33C', dark: '#A86A22', light: '#FFDC86' }, { base: '#E48F32', dark: '#9C5420', light: '#F7B765' }),

  of5_oilskin(p) {
    const skin = { base: '#F8C64A', dark: '#BF7F22', light: '#FFE68F' };
    // The hood lies round the neck.
    const hood = [[396, 500, 'c'], [346, 534], [316, 580], [332, 632], [384, 662, 'c'], [412, 640], [392, 580]];
    for (const side of [mirror(hood, 452), hood]) {
      p.fill(side.map(([x, y, k]) => [x, y + 11, k]), skin.dark, { opacity: 0.75 });
      cloth(p, skin, side, {});
    }
    p.brush([[364, 540], [344, 590], [376, 640]], skin.dark, 8, undefined, { opacity: 0.6 });
    p.brush([[540, 540], [560, 590], [528, 640]], skin.dark, 8, undefined, { opacity: 0.6 });
  },
};
