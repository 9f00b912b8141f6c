// What people count in "Mooring Lights": sentences, receipts, rings in the glass, and games.
import { box, dice } from '../curve.js';
import { burning, table } from '../things.js';
import { wetStones } from './fog.js';
import { scrawl } from './glimpses.js';
import { writes } from './objects.js';
import { pencil } from './overdue.js';

/** Henry Moon's initials from the point on, with their shy little hook. */
function initials(p, [x, y], size, ink, width) {
  // The letters stand on y 0, so the point is the left end of their baseline. `width` is divided
  // by `size` because the scale enlarges strokes too: a receipt asks for 6 at size 0.78, the path
  // gets about 7.7, and 6 comes out. The two strokes of one unit turn into full stops through
  // their round caps. No seed goes in, so the signature keeps one shape wherever it is written.
  p.path('M2 2C-4 -24 4 -56 14 -74M36 4C32 -22 38 -54 48 -74M-2 -32C14 -42 32 -40 48 -36M58 1l1 1M78 2C78 -28 82 -54 90 -72C94 -50 100 -34 108 -24C116 -40 124 -56 134 -72C130 -44 128 -16 136 4C146 24 176 18 174 -6C172 -24 150 -22 152 -6C153 2 160 3 162 -2M192 1l1 1', 'none',
    { stroke: ink, strokeWidth: width / size, strokeLinecap: 'round', strokeLinejoin: 'round', transform: `translate(${x} ${y}) scale(${size})` });
}

/** A receipt for a money order, signed at its end; the point is its middle. */
function receipt(p, [x, y], size, angle, seed, shade = 0) {
  // The paper is laid out around 0 0, from -230 to 230 and from -125 to 125, so the angle turns it
  // about its middle before x and y move it.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.path(box(-230, -120, 460, 250), '#140818', { opacity: 0.5, blur: 8, transform: 'translate(8 10)' });
    p.path(box(-230, -125, 460, 250), p.linear(-230, -125, 230, 125, [0, '#FFF8E0'], [0.6, '#F6E2BC'], [1, '#CDA888']));
    p.path(box(-214, -109, 428, 218), 'none', { stroke: '#B8464A', strokeWidth: 5 }); p.path(box(-214, -109, 428, 38), '#B8464A'); p.path('M-190 -90H-40M20 -90H120', 'none', { stroke: '#FFE8C8', strokeWidth: 9 });
    scrawl(p, [-190, -32], 230, 2, 56, '#3A2E5A', 5, seed, 0.8);
    for (const r of [44, 32]) p.ellipse(142, -12, r, r, 'none', { stroke: '#3E5A8A', strokeWidth: 5, opacity: 0.8 }); p.path('M104 -12H180', 'none', { stroke: '#3E5A8A', strokeWidth: 6, opacity: 0.8 });
    p.path('M-190 84H190', 'none', { stroke: '#A8808A', strokeWidth: 3, strokeDasharray: '4 9' });
    initials(p, [20, 82], 0.78, '#2A2050', 6);
    // The shade goes on last, over the signature too, so that a receipt lower in a pile darkens as
    // a whole. With 0 nothing is painted.
    if (shade) p.path(box(-230, -125, 460, 250), '#2A1430', { opacity: shade });
  });
}

/** A month: four receipts, and a pin through them. */
function month(p, [x, y], size, angle, seed) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // The list runs from the lowest receipt to the top one, which lies exactly on the month's
    // point. The shade falls as `i` rises: about 0.3, 0.2, 0.1, and 0 for the top. The four seeds
    // run on from `seed`, so two months need starts at least four apart; sixtyTwo uses 11, 31 and
    // 51.
    for (const [i, [u, v, a]] of [[-34, -40, -7], [-14, -22, -3], [8, -10, 2], [0, 0, 0]].entries()) receipt(p, [u, v], 1, a, seed + i, (3 - i) * 0.1);
    p.path('M-206 -96L-120 -150', 'none', { stroke: '#2A1430', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.5, transform: 'translate(5 7)' }); p.path('M-206 -96L-120 -150', 'none', { stroke: '#F0F0FF', strokeWidth: 6, strokeLinecap: 'round' });
    p.ellipse(-114, -154, 15, 15, p.radial(-118, -158, 20, [0, '#FFFFFF'], [0.4, '#E0444E'], [1, '#6A1430']));
  });
}

/** A match that was used, with its black end to the right. */
function spentMatch(p, [x, y], angle, size = 1) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.path('M-90 8H62', 'none', { stroke: '#0E0614', strokeWidth: 12, opacity: 0.5 });
    // The wood ends at 10 and the black brush starts at 0, so they overlap and no gap shows
    // between them. At angle 0 the burnt end points right; 150 turns it to the left and down.
    p.path('M-90 0H10', 'none', { stroke: '#E8B880', strokeWidth: 11 }); p.path('M-90 -3H10', 'none', { stroke: '#FFE8C0', strokeWidth: 4 });
    p.brush([[0, 0], [30, -3], [56, 4], [76, -4]], '#1A1018', 15, t => 1 - t * 0.3); p.ellipse(76, -4, 9, 10, '#1A1018'); p.ellipse(73, -8, 3, 3, '#8A7A80');
  });
}

/** Ansel's hat, which lies on its brim. */
function feltHat(p, [x, y], size) {
  const felt = (...at) => p.linear(...at, [0, '#C08A68'], [0.4, '#6E4640'], [1, '#2A1628']);
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(20, 22, 330, 70, '#0E0614', { opacity: 0.65, blur: 14 });
    p.fill([[-310, 0], [-180, -50], [0, -62], [180, -50], [310, -6], [250, 46], [0, 70], [-250, 50]], felt(-300, -40, 300, 60)); p.stroke([[-308, 4], [-250, 50], [0, 70], [250, 46], [308, -4]], '#E0A884', 7, { opacity: 0.6 });
    p.fill([[-186, -10, 'c'], [-176, -130], [-130, -226], [-50, -236], [0, -214], [60, -240], [140, -220], [180, -120], [188, -10, 'c'], [0, 26]], felt(-190, -200, 190, 0));
    p.fill([[-186, -14, 'c'], [0, 24], [188, -14, 'c'], [184, -74, 'c'], [0, -40], [-182, -74, 'c']], p.linear(-186, 0, 188, 0, [0, '#4A3048'], [1, '#140A1C']));
    p.brush([[-60, -226], [0, -176], [70, -228]], '#2A1628', 44, undefined, { opacity: 0.7, blur: 6 }); p.brush([[-140, -190], [-152, -130], [-154, -90]], '#F4C8A0', 20, undefined, { opacity: 0.5, blur: 6 });
  });
}

/** The sixty-second stair by the light of a match: his hat, his matches, and his father's receipts. */
function sixtyTwo(s) {
  // One run of numbers serves the bricks first and then the worn spots. Another row of bricks uses
  // up more of them, and the spots change as well.
  const { p } = s, random = dice(62);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 500, [0, '#1C1638'], [1, '#3A2C54']));
    // `row % 2 * 150` shifts the odd rows by half of 300, so the joints are staggered. A brick of
    // 288 by 96 in a place of 300 by 106 leaves joints of 12 and 10.
    for (let row = 0; row < 4; row++) for (let x = -100 + row % 2 * 150; x < 1620; x += 300) p.path(box(x, row * 106 - 20, 288, 96), ['#6A5A8A', '#54487A', '#7A6890'][Math.floor(random() * 3)], { opacity: 0.3 });
    // The next stair, and this one's worn top.
    p.path('M0 330H1620V480H0Z', p.linear(0, 330, 0, 480, [0, '#8A7090'], [0.1, '#4E3E68'], [1, '#1E1838'])); p.path('M0 330H1620', 'none', { stroke: '#E8B890', strokeWidth: 6, opacity: 0.5 });
    // The front edge is a curve whose middle lies at (1290 + 2 * 1350 + 1290) / 4 = 1320, 30 lower
    // than its ends. The face below the step starts with the same curve, so the two must be
    // changed together or they no longer meet.
    p.path('M0 470H1620V1290Q810 1350 0 1290Z', p.linear(0, 470, 0, 1310, [0, '#3E2C4A'], [0.3, '#946A6A'], [0.9, '#C08A6E'], [1, '#F0BC8C']));
    for (let i = 0; i < 70; i++) { const x = random() * 1620, y = 510 + random() * 760, r = 12 + random() * 46; p.ellipse(+x.toFixed(0), +y.toFixed(0), +r.toFixed(0), +(r * 0.34).toFixed(0), i % 2 ? '#3A2A50' : '#F4D0B0', { opacity: 0.16 }); }
    p.path('M0 1290Q810 1350 1620 1290V1920H0Z', p.linear(0, 1290, 0, 1640, [0, '#6A4E6A'], [1, '#1A1230']));
  });
  s.shine('flickers', 560, 820, 820, 620, '#FFA848', 0.5);
  feltHat(p, [1010, 640], 1.06);
  month(p, [560, 640], 0.74, -14, 31); month(p, [1130, 960], 0.8, 13, 51);
  month(p, [720, 1010], 1.22, -5, 11);
  for (const [x, y, angle, size] of [[420, 870, 24, 1], [390, 950, -38, 1.05], [1010, 1240, 8, 1.2], [1230, 760, -30, 0.9], [350, 1180, 60, 1.15], [820, 780, -8, 0.9], [1180, 1200, 150, 1.1]]) spentMatch(p, [x, y], angle, size);
  s.shine('flickers', 620, 900, 460, 360, '#FFE0A0', 0.26);
  s.dim([680, 880], 1300, '#0E0820', 0.7);
  s.sink('#120A24', 0.7);
}

/** Ansel's notebook, open: the same sentence, all the way down, each with its time. */
function sameSentence(p) {
  const ink = '#4A4468', cover = p.linear(-560, 0, 560, 0, [0, '#C86A4A'], [0.5, '#8A3A38'], [1, '#4A1E30']);
  p.path(box(-590, -500, 1180, 1030), '#0E0818', { opacity: 0.6, blur: 22, transform: 'translate(24 34)' });
  p.path('M-586 -496H586V526H-586Z', cover);
  for (const side of [-1, 1]) {
    // The lowest sheet comes first. On top it reaches 574 to the side, the next 567 and the last
    // 560, so two narrow edges stay visible. Multiplying x by `side` mirrors the left page into
    // the right one.
    for (const k of [2, 1, 0]) p.fill([[0, -470, 'c'], [side * 280, -500], [side * (560 + k * 7), -478, 'c'], [side * (562 + k * 7), 500 + k * 6, 'c'], [side * 280, 482 + k * 6], [0, 508 + k * 5, 'c']], k ? (k % 2 ? '#C8B8A8' : '#F0E4D0') : p.linear(0, 0, side * 560, 0, [0, '#A8988E'], [0.13, '#F0E6D6'], [0.5, '#FFFDF4'], [1, '#F0E4D4']));
    for (let row = 0; row < 15; row++) {
      // `time` is in minutes since midnight. Row 0 on the left is 544, or 9:04; row 1 adds 5 and 7
      // % 4 = 3, which makes 9:12. The left page ends at 10:16, and the right one runs from 10:19
      // to 11:31. The remainder makes the gaps uneven, but takes back at most 2 of the 5, so the
      // times always rise.
      const y = -410 + row * 60, x = side < 0 ? -536 : 34, time = 9 * 60 + 4 + (row + (side > 0 ? 15 : 0)) * 5 + row * 7 % 4, hour = String(Math.floor(time / 60));
      p.path(`M${x - 6} ${y + 16}H${x + 506}`, 'none', { stroke: '#A8C0D8', strokeWidth: 2.5, opacity: 0.7 });
      // The hour starts 8 further left for each digit, so that 10 grows towards the margin while
      // the colon and the minutes keep their column. `padStart` writes 4 minutes as 04.
      writes(p, hour, [x + 26 - hour.length * 8, y - 14], 1.25, '#B8404A', 4, 12); writes(p, String(time % 60).padStart(2, '0'), [x + 58, y - 14], 1.25, '#B8404A', 4, 13);
      p.path(`M${x + 35} ${y - 8}v1M${x + 35} ${y + 2}v1`, 'none', { stroke: '#B8404A', strokeWidth: 5, strokeLinecap: 'round' });
      // The seed is 19 on all thirty rows, because it has to be the same sentence; a seed that
      // followed `row` would vary the handwriting.
      scrawl(p, [x + 100, y], 400, 1, 54, ink, 4, 19, 1);
    }
  }
  p.path('M0 -474V512', 'none', { stroke: '#5A3A44', strokeWidth: 7, opacity: 0.6 });
}

/** Rain on paper. */
function wetSpots(p, list) {
  for (const [x, y, r] of list) { p.ellipse(x, y, r * 1.7, r * 1.5, '#8A9AB8', { opacity: 0.3 }); p.ellipse(x, y, r, r * 0.9, '#E4ECFF', { opacity: 0.75 }); p.ellipse(x - r * 0.3, y - r * 0.3, r * 0.3, r * 0.25, '#FFFFFF'); }
}

/** He writes it down each time, under an umbrella. */
function underUmbrella(s) {
  const { p } = s;
  s.ground(() => p.group({ blur: 7 }, () => wetStones(p, -200, -700, ['#8A94AC', '#7A84A0', '#4E5878', '#DCE6F8'], { foot: '#2A3050', seed: 4 })));
  p.path('M0 0H1620V260Q810 60 0 330Z', '#1E2448', { opacity: 0.5, blur: 24 });
  // The spots are given in the page's own units and share its group, so they tilt and shrink with
  // it. The pencil is placed afterwards in the units of the picture.
  p.group({ transform: 'translate(810 700) rotate(-5) scale(0.85)' }, () => {
    sameSentence(p);
    wetSpots(p, [[420, 420, 16], [470, 330, 9], [380, 470, 8], [500, 450, 12], [-480, 470, 11], [300, 440, 7]]);
  });
  pencil(p, [980, 1096], -28, 230, ['#FF9A86', '#D8424A', '#7A1E38']);
  s.shine('breathes', 560, 520, 620, 520, '#F4F8FF', 0.2);
  p.falls('rain');
  s.sink('#1A2040', 0.78);
}

/** On the stairs, by a match, it's a long page. */
function byMatch(s) {
  const { p } = s;
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#1A1234');
    for (let row = 0; row < 12; row++) for (let x = -100 + row % 2 * 150; x < 1620; x += 300) p.path(box(x, row * 130 - 20, 288, 118), row % 3 ? '#4A3E6E' : '#57497A', { opacity: 0.32, blur: 5 });
  });
  p.group({ transform: 'translate(820 800) rotate(4) scale(0.82)' }, () => p.lit([1, 0.86, 0.7], () => sameSentence(p)));
  s.shine('flickers', 430, 400, 760, 700, '#FFA850', 0.42);
  s.dim([520, 560], 1180, '#0E0820', 0.9);
  p.path('M180 10L412 248', 'none', { stroke: '#7A4A34', strokeWidth: 22 }); p.path('M176 14L408 252', 'none', { stroke: '#F4C890', strokeWidth: 12 }); p.ellipse(412, 250, 17, 18, '#1A1018');
  // `burning` gets no place of its own, so the group carries the flame to the tip of the match.
  // Its 412 246 has to move together with the stick and the black end at 412 250.
  p.group({ transform: 'translate(412 246) scale(1.4)' }, () => { p.glow(0, -40, 120, 120, '#FFE0A0', 0.9); burning(p); });
  s.sink('#120A24', 0.7);
}

/** A black notebook that was in the sea, open in the light of the lamp, with one number. */
function oneNumber(s) {
  const { p } = s, random = dice(31), gold = ['#FFF8D8', '#FFDC90', '#E8A84E', '#A8683A'];
  s.ground(() => {
    // The lens, which goes on behind it, ring by ring.
    p.path('M0 0H1620V1920H0Z', p.radial(810, 470, 1200, [0, '#FFF4C8'], [0.18, '#FFCE7C'], [0.45, '#C87A42'], [0.75, '#6A3238'], [1, '#241230']));
    // Thirteen rings from 980 in to 140; 70 fails the test, and the white disc fills the middle
    // instead. The light strokes get stronger towards the centre: the second has an opacity of 0.3
    // at 980 and 0.86 at 140. The white one sits a little up and to the left, as a lit edge.
    for (let r = 980; r > 70; r -= 70) {
      p.ellipse(810, 470, r, r, 'none', { stroke: gold[3], strokeWidth: 24, opacity: 0.45 }); p.ellipse(810, 470, r + 8, r + 8, 'none', { stroke: gold[1], strokeWidth: 13, opacity: +(0.95 - r / 1500).toFixed(2) }); p.ellipse(806, 464, r + 13, r + 13, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: +(0.8 - r / 1500).toFixed(2) });
    }
    p.ellipse(810, 470, 84, 84, '#FFFFFF');
    table(p, 1216, { base: '#2E6A66', dark: '#16283E', light: '#6AB0A0' }); p.path(box(0, 1210, 1620, 12), '#FFE6A8');
  });
  s.shine('breathes', 810, 470, 620, 620, '#FFFBE0', 0.55);
  // The cover reaches down to 430 in its group, and 846 + 430 * 0.9 = 1233, so this shadow at 1236
  // lies right at its foot.
  p.ellipse(810, 1236, 560, 34, '#12182E', { opacity: 0.6, blur: 12 });
  p.group({ transform: 'translate(810 846) scale(0.9)' }, () => {
    const cover = [[-556, -352, 'c'], [-280, -336], [0, -318, 'c'], [280, -336], [556, -352, 'c'], [574, 40], [566, 416, 'c'], [0, 430, 'c'], [-566, 416, 'c'], [-574, 40]];
    p.fill(cover, p.linear(-560, -340, 560, 400, [0, '#4A3E56'], [0.3, '#1A1224'], [1, '#0A0612'])); p.fill(cover, 'none', { stroke: '#FFCE8A', strokeWidth: 4, opacity: 0.55 });
    // Its pages have swollen, and some are stuck together.
    for (const side of [-1, 1]) for (const k of [5, 4, 3, 2, 1, 0]) {
      const wave = [[0, -276, 'c'], [side * 170, -316 - k * 4], [side * 330, -296 - k * 5], [side * (490 + k * 5), -318 - k * 3, 'c'], [side * (496 + k * 6), -60], [side * (484 + k * 6), 140], [side * (504 + k * 5), 366 + k * 3, 'c'], [side * 330, 352 + k * 4], [side * 170, 376 + k * 4], [0, 386, 'c']];
      p.fill(wave, k ? (k % 2 ? '#A8805E' : '#E8CDA0') : p.linear(0, 0, side * 500, 0, [0, '#9A7054'], [0.14, '#EBC894'], [0.55, '#FFF2CC'], [1, '#F4D6A0']));
      // The five sheets below show only their edges, so stains and ripples are kept for the top
      // one.
      if (k) continue;
      p.inside(wave, () => {
        for (const [x, y, r] of side < 0 ? [[-470, 350, 210], [-60, 400, 130]] : [[470, 390, 180]]) {
          // Fourteen steps of 0.449 make 6.286, almost exactly a full turn, so the outline closes
          // evenly. Each point lies between 0.82 and 1.18 of `r` from the centre, for 210 between
          // 172 and 248, and 0.7 flattens the whole. What runs past the page is cut off by
          // `p.inside`.
          const edge = Array.from({ length: 14 }, (_, i) => { const far = r * (0.82 + random() * 0.36); return [x + Math.cos(i * 0.449) * far, y + Math.sin(i * 0.449) * far * 0.7]; });
          p.fill(edge, '#A8683A', { opacity: 0.2 }); p.fill(edge, 'none', { stroke: '#8A5432', strokeWidth: 5, opacity: 0.35 });
        }
        for (let i = 0; i < 8; i++) { const y = -240 + i * 78; p.brush([[side * 60, y], [side * 260, y + random() * 26 - 13], [side * 480, y + 8]], i % 2 ? '#B88858' : '#FFFBE4', 16, undefined, { opacity: 0.35, blur: 3 }); }
      });
    }
    p.group({ opacity: 0.34 }, () => scrawl(p, [-430, -190], 360, 7, 76, '#5A4468', 6, 8, 0.5));
    writes(p, '31', [262, -66], 9.5, '#FFFFFF', 17, 14); writes(p, '31', [258, -70], 9.5, '#2A2050', 15, 14);
    p.path('M0 -280V396', 'none', { stroke: '#3A2028', strokeWidth: 9, opacity: 0.7 });
  });
  // The light comes through.
  p.path('M810 470L330 1180H560ZM810 470L760 1190H930ZM810 470L1130 1180H1330Z', '#FFF6C8', { opacity: 0.14, blur: 14 });
  s.shine('breathes', 1060, 760, 360, 320, '#FFF8D8', 0.3);
  s.sink('#1A1028', 0.78);
}

/** Games that somebody has won, in fives. */
function tallies(p, [x, y], count, size, ink) {
  // `five` numbers the bundle and `k` the stroke in it: 0 to 3 stand upright, 4 goes across them.
  // Bundles lie two to a row, 106 apart, with 84 between rows. With a count of 39, the last
  // stroke, `i` 38, has `five` 7 and `k` 3, so it is the fourth upright of the right bundle in the
  // fourth row, and no bar crosses that bundle.
  for (let i = 0; i < count; i++) { const five = Math.floor(i / 5), at = [x + five % 2 * 106 * size, y + Math.floor(five / 2) * 84 * size], k = i % 5; p.stroke(k < 4 ? [[at[0] + k * 18 * size, at[1] + k % 2 * 4], [at[0] + k * 18 * size - 3, at[1] + 52 * size]] : [[at[0] - 14 * size, at[1] + 42 * size], [at[0] + 70 * size, at[1] + 10 * size]], ink, 7 * size); }
}

/** A draughts piece that lies there; the point is its middle. */
function piece(p, [x, y], r, [lit, base, dark]) {
  p.ellipse(x + r * 0.2, y + r * 0.34, r * 1.08, r * 0.66, '#1A0A18', { opacity: 0.55, blur: 6 });
  // The same ellipse in the dark tone, 0.22 of `r` lower, gives the piece its thickness: 15.4 for
  // a radius of 70.
  p.ellipse(x, y + r * 0.22, r, r * 0.62, dark); p.ellipse(x, y, r, r * 0.62, p.linear(x - r, y - r * 0.5, x + r, y + r * 0.5, [0, lit], [0.5, base], [1, dark]));
  for (const k of [0.76, 0.5]) { p.ellipse(x, y, r * k, r * 0.62 * k, 'none', { stroke: dark, strokeWidth: r * 0.07, opacity: 0.7 }); p.ellipse(x, y + r * 0.05, r * k, r * 0.62 * k, 'none', { stroke: lit, strokeWidth: r * 0.04, opacity: 0.8 }); }
}

/** The slip of paper from under the board has a third column now. */
function thirdColumn(s) {
  const { p } = s, random = dice(3), lead = '#4A4468', white = ['#FFFFFF', '#F4E4C8', '#A88878'], black = ['#8A7A94', '#3A2E48', '#120A1C'];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1300, 1500, [0, '#E8A262'], [0.4, '#A05E44'], [1, '#3A1A2C']));
    // `y` goes up by 50 from 300, so `y % 4` is 0 at the full hundreds, which get the light tone,
    // and 2 in between, which get the dark one.
    for (let y = 300; y < 1500; y += 50) p.brush([[-20, y + random() * 20], [500, y + random() * 26], [1100, y + random() * 22], [1640, y + random() * 20]], y % 4 ? '#5A2A34' : '#FFC48A', 5 + random() * 5, undefined, { opacity: 0.3 });
    // The board has been pushed up.
    p.path('M60 -20H1560L1600 392H20Z', '#1A0A18', { opacity: 0.6, blur: 18, transform: 'translate(0 26)' });
    p.path('M60 -20H1560L1600 350H20Z', p.linear(0, 0, 0, 350, [0, '#5A2E2E'], [1, '#A8603E'])); p.path('M20 350H1600V394H20Z', p.linear(0, 350, 0, 394, [0, '#D88A58'], [1, '#4A2028']));
    // `at` turns a column and a row into a corner. Columns spread from 810, the middle, and widen
    // from 168 by 4.4 a row, so the board grows towards the viewer: its left corner is at 138 in
    // row 0 and at 85 in row 3. Neighbours compute their shared corners alike, so no cracks open.
    for (let row = 0; row < 3; row++) for (let k = 0; k < 8; k++) { const at = (u, v) => `${(810 + (u - 4) * (168 + v * 4.4)).toFixed(0)} ${-60 + v * 122}`; p.path(`M${at(k, row)}L${at(k + 1, row)}L${at(k + 1, row + 1)}L${at(k, row + 1)}Z`, (k + row) % 2 ? '#7A3E30' : '#F4CB94'); }
  });
  // These are centres of dark squares, worked out by hand from `at`. For 548, 123: row 1 runs from
  // 62 to 184, and 810 - 1.5 * 174.6 is 548, which is column 2. If the board's numbers change,
  // these must follow.
  for (const [x, y, tone] of [[548, 123, white], [720, 245, white], [1246, 123, black], [1078, 245, black]]) piece(p, [x, y], 70, tone);
  p.group({ transform: 'translate(800 800) rotate(-4)' }, () => {
    p.path('M-430 -330H450V370H-420Z', '#1A0A18', { opacity: 0.55, blur: 14, transform: 'translate(16 24)' });
    p.fill([[-436, -336, 'c'], [0, -342], [444, -330, 'c'], [452, 20], [440, 362, 'c'], [210, 352], [-60, 366], [-428, 356, 'c'], [-440, 40]], p.linear(-430, -330, 440, 360, [0, '#FFFDF0'], [0.5, '#FBECCB'], [1, '#D8B48E']));
    p.path('M-434 20Q0 6 450 24', 'none', { stroke: '#C8A484', strokeWidth: 6, opacity: 0.7 }); p.path('M-434 27Q0 13 450 31', 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.9 });
    writes(p, 'H', [-290, -286], 5.4, lead, 11); writes(p, 'E', [0, -286], 5.4, lead, 11);
    p.stroke([[-400, -176], [0, -184], [410, -174]], lead, 8); p.stroke([[-148, -300], [-144, 0], [-150, 320]], lead, 8);
    // This line is new, and rather straight.
    p.stroke([[146, -304], [148, 0], [145, 322]], '#2A2448', 11);
    // Eight bundles and four end well before the ruled lines at -148 and 146. The space to the
    // right of the new line stays empty.
    tallies(p, [-384, -140], 39, 1, lead); tallies(p, [-90, -140], 17, 1, lead);
  });
  pencil(p, [1074, 566], 34, 250, ['#FFE29A', '#E8A83E', '#8A4E2A']);
  s.shine('flickers', 420, 560, 760, 680, '#FFE0A0', 0.34);
  s.sink('#1E0C1C', 0.78);
}

/** The ledger, and beside it the receipts: four times the same hook. */
function sameHook(s) {
  const { p } = s, random = dice(21), ink = '#2A2050';
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1300, 1500, [0, '#D88A54'], [0.4, '#8E4E3E'], [1, '#2E1426']));
    // `y % 3` is 0 for one streak in three, first at 72, and that one is light. The -20 at the
    // start gives -2, which still counts as dark.
    for (let y = -20; y < 1500; y += 46) p.brush([[-20, y + random() * 20], [500, y + random() * 26], [1100, y + random() * 22], [1640, y + random() * 20]], y % 3 ? '#4A2230' : '#FFB87A', 5 + random() * 5, undefined, { opacity: 0.3 });
  });
  p.group({ transform: 'translate(760 560) rotate(-3)' }, () => {
    p.path(box(-900, -700, 1500, 1130), '#140818', { opacity: 0.6, blur: 22, transform: 'translate(20 30)' }); p.path(box(-900, -690, 1484, 1110), p.linear(-900, 0, 584, 0, [0, '#1E4A42'], [1, '#3E8A70']));
    for (const k of [3, 2, 1, 0]) p.path(box(-900, -690, 1450 + k * 7, 1070 + k * 7), k ? (k % 2 ? '#C8A888' : '#F0DCBC') : p.linear(-700, 0, 550, 0, [0, '#EED6B4'], [0.4, '#FFFAE8'], [1, '#FBEACB']));
    for (const [x, tone] of [[-470, '#D8606A'], [-456, '#D8606A'], [-50, '#7AA0C0'], [170, '#7AA0C0']]) p.path(`M${x} -690V380`, 'none', { stroke: tone, strokeWidth: 4, opacity: 0.7 });
    for (let row = 0; row < 7; row++) {
      const y = -470 + row * 126;
      p.path(`M-900 ${y + 24}H550`, 'none', { stroke: '#8FB0C8', strokeWidth: 3, opacity: 0.6 });
      // `row % 4` gives four seeds for seven rows, so rows 4 to 6 repeat the handwriting of rows 0
      // to 2.
      scrawl(p, [-430, y], 350, 1, 92, ink, 6, 40 + row % 4, 0.85); writes(p, '40', [60, y - 38], 2.9, ink, 7, 15);
      initials(p, [250, y + 4], 1.2, '#1C1240', 9);
    }
  });
  for (const [x, y, angle, seed] of [[930, 1240, 9, 70], [500, 1130, -8, 71], [900, 1010, 4, 72]]) receipt(p, [x, y], 1.26, angle, seed);
  s.shine('flickers', 380, 420, 900, 760, '#FFD28A', 0.36);
  s.sink('#1A0A1A', 0.8);
}

/**
 * The entries hold functions, so nothing is painted until a `draw` is called with its `s`.
 */
export const counted = {
  // It was a bad night, and they don't like to talk about it.
  'weather/sentences': { draw: underUmbrella },

  // The match is still burning.
  'stairs/sentences': { draw: byMatch },

  // There are four of them for each month, held together with a pin.
  'stairs/receipts': { draw: sixtyTwo },

  // He'd thought it was a sum of money.
  'weather/number': { draw: oneNumber },

  // He thinks about which letter to put.
  'cottage/third': { draw: thirdColumn },

  // H. M.
  'cottage/hooks': { draw: sameHook },
};
