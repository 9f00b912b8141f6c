/*
 * Paints the scenes in which people stand, walk or sit together, and also the hill, the houses and
 * the wet stones of the town by night. Many entries of `crowds` put down another picture with
 * `s.place` and, on top of it, hand `crowd` a few rows, listed from the farthest and smallest to
 * the nearest and largest. A row has a height, a size, often a light, and groups of from, to and
 * number. Where something has to come between the rows, `crowd` is called once for each. Pairs of
 * scenes share a helper, or repeat the same rows and seed, and differ in one argument.
 */
import { crowd, somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { bollard, crane, ferryInFog, quayLamp, wetStones } from './fog.js';
import { ballroomChair, fishBoxes, harbourFog, woodenChair } from './near.js';

/**
 * Light for the nearest row in three of the scenes by night. It is one value, so those scenes stay
 * alike when it changes.
 */
const night = [0.62, 0.56, 0.86];

/** The quay, where the boat comes out of the fog. */
function quayInFog(s, boat, of) {
  s.ground(() => {
    const { p } = s;
    // `boat` is handed on as it is: 'rowed', 'empty', or undefined for the scene alongside. The
    // ferry, the crane and the banks of fog go in as a function, so that `harbourFog` can put them
    // among its own layers.
    harbourFog(p, boat, () => {
      ferryInFog(p, ['#6C70A4', '#B4B4D6', '#FFEBC4'], { at: [-420, 690], near: 2060, size: 0.86 });
      crane(p, [350, 860], 0.74, '#8386B6');
      p.fill([[0, 838, 'c'], [420, 842, 'c'], [470, 880, 'c'], [0, 884, 'c']], '#8C8EBC');
      // The list has whole widths and heights, and the glow gets half of each: 900 by 150 becomes
      // 450 and 75.
      for (const [x, y, w, h] of [[250, 640, 900, 150], [1250, 560, 900, 130], [1180, 780, 900, 120]]) p.glow(x, y, w / 2, h / 2, '#DCDCF0', 0.5);
    });
    wetStones(p, 1010, 680, ['#7F7BA8', '#7672A0', '#4E4B7C', '#E4E0F2'], { foot: '#2A2856', lights: [[810, 1130, 330, '#F2EAF0'], [360, 1240, 170, '#FFE2B4'], [1260, 1240, 170, '#FFE2B4']] });
    for (const x of [300, 1322]) quayLamp(p, [x, 1040], 560, ['#4C4A80', '#FFF4D2', '#FFE3AE'], 0.8);
    // Only an empty boat is tied up: the points are passed for 'empty', and otherwise the argument
    // is false. The second bollard is never given any.
    bollard(p, [560, 1064], 0.46, ['#34325E', '#5A5888', '#B2B0D2', '#C8AE92'], boat === 'empty' && [[120, -160], [240, -330]]);
    bollard(p, [1078, 1064], 0.46, ['#34325E', '#5A5888', '#B2B0D2', '#C8AE92']);
    // Both rows leave the middle free, from 530 to 1090 and from 480 to 1170, so that the boat can
    // be seen. Rows and seed are the same for the three scenes on this quay; `of` alone tells the
    // people apart.
    crowd(s.p, [
      { y: 1050, size: 0.38, groups: [[20, 530, 8], [1090, 1600, 8]], light: [0.72, 0.68, 0.92] },
      { y: 1150, size: 0.46, groups: [[60, 480, 5], [1170, 1580, 5]], light: [0.78, 0.72, 0.94] },
    ], { seed: 12, of });
  });
}

/** All who have come into the orchard; once they have heard what was in the apple, they sit, and hold on to themselves or to somebody else. */
function valley(s, isMoved) {
  s.place('orchard/day.svg', {}, () => {
    // These two far rows keep their places and their seed in both scenes, and only what the people
    // do changes.
    crowd(s.p, [{ y: 950, size: 0.2, groups: [[60, 1560, 30]], light: [0.86, 0.94, 0.92] }, { y: 985, size: 0.24, groups: [[120, 640, 11], [700, 920, 5], [980, 1500, 11]], light: [0.92, 0.97, 0.95] }], { seed: 5, of: isMoved ? 'mourns waits' : 'waits' });
    // Twelve people, six on either side, in both scenes.
    crowd(s.p, [{ y: 1050, size: 0.3, groups: [[250, 690, 6], [930, 1370, 6]] }], { seed: 14, of: isMoved ? 'grass' : 'axe' });
    // Nine in one group across the middle at first; once moved, four and four, with a gap from 660
    // to 960.
    crowd(s.p, isMoved ? [{ y: 1190, size: 0.4, groups: [[300, 660, 4], [960, 1330, 4]] }] : [{ y: 1180, size: 0.38, groups: [[300, 1320, 9]] }], { seed: 30, of: isMoved ? 'grass' : 'judge' });
  });
}

/** The hill behind the town by night, which the lighthouse stands on. */
function lighthouseHill(p) {
  const random = dice(6);
  // This outline is used three times: filled, as the edge that cuts off fields, walls and gorse,
  // and, in part, as the bright line along the top. It runs on to 1680, past the right edge of the
  // picture.
  const ridge = [[430, 760, 'c'], [486, 620], [540, 540], [604, 500], [664, 486], [716, 446], [772, 410], [846, 380], [900, 368], [1000, 365], [1070, 372], [1128, 396], [1190, 408], [1250, 440], [1316, 478], [1390, 494], [1480, 536], [1580, 560], [1680, 604, 'c'], [1680, 900, 'c'], [430, 900, 'c']];
  p.fill(ridge, p.linear(0, 364, 0, 720, [0, '#5A4A98'], [0.35, '#3E3478'], [1, '#2A2258']));
  p.inside(ridge, () => {
    // Fields, one above the other, and the walls between them.
    const field = (points, tone, opacity) => p.fill(points, tone, { opacity });
    field([[560, 540, 'c'], [700, 470, 'c'], [800, 500, 'c'], [700, 640, 'c'], [500, 660, 'c']], '#6A58A4', 0.45);
    field([[806, 498, 'c'], [900, 430, 'c'], [1010, 450, 'c'], [960, 560, 'c'], [780, 560, 'c']], '#54609C', 0.42);
    field([[1016, 452, 'c'], [1150, 420, 'c'], [1240, 470, 'c'], [1160, 560, 'c'], [980, 560, 'c']], '#6A58A4', 0.4);
    field([[1250, 470, 'c'], [1400, 500, 'c'], [1500, 600, 'c'], [1180, 580, 'c']], '#54609C', 0.4);
    // Rows of what grows there.
    let rows = '';
    // Nine lines for each of two fields, gathered in one string and painted as one path. In the
    // first field they are 18 apart at the top and 19 at the foot, in the second 18 and 17, so
    // they fan out a little with the slope.
    for (let i = 0; i < 9; i++) rows += `M${830 + i * 18} ${484 - i * 6}L${800 + i * 19} 560M${1060 + i * 18} ${446 - i * 2}L${1010 + i * 17} 556`;
    p.path(rows, 'none', { stroke: '#2E2664', strokeWidth: 3, opacity: 0.55 });
    for (const wall of [[[500, 664], [600, 600], [700, 562], [800, 500], [902, 428]], [[664, 486], [730, 490], [802, 500], [780, 600]], [[780, 562], [880, 566], [990, 560], [1160, 562], [1290, 590]], [[1016, 450], [990, 560]], [[1240, 440], [1238, 480], [1166, 566]], [[1238, 476], [1330, 490], [1420, 520], [1520, 600]]]) {
      // The dark copy lies 4 lower and comes first, as the shadow of the wall. `map` makes new
      // points, so `wall` is unchanged for the dashed line over it.
      p.stroke(wall.map(([x, y]) => [x, y + 4]), '#1E1848', 6, { opacity: 0.7 });
      p.stroke(wall, '#9080C0', 3, { opacity: 0.6, strokeDasharray: '9 3' });
    }
    // The road to the tower.
    const road = [[700, 700], [760, 610], [880, 590], [900, 540], [800, 500], [770, 470], [850, 430], [930, 410], [950, 374]];
    // The road narrows as it climbs: where t is 1 the factor is 0.38, which makes 7.6 of the 20
    // and about 4.6 of the 12. Both strokes use the same factor, so the dark border narrows with
    // the road.
    p.brush(road, '#1E1848', 20, t => 1 - 0.62 * t, { opacity: 0.5 });
    p.brush(road, '#8A78B6', 12, t => 1 - 0.62 * t);
    // The lamp above falls on all that lies round its foot.
    p.glow(940, 372, 330, 84, '#FFDC9A', 0.5);
    // Gorse, bent by the wind.
    for (let i = 0; i < 34; i++) {
      // The upper limit follows the slope: 424 at x 960, and 0.16 lower for each step away from
      // there, so about 494 at x 520. Up to 130 more is added by chance.
      const x = 520 + random() * 960, y = 424 + Math.abs(x - 960) * 0.16 + random() * 130, s = 4 + random() * 5;
      // Three dark ellipses first, then two lighter ones, mostly higher up, as the lit side of the
      // bush. Offsets and radii are multiples of `s`, so a bush keeps its shape at any size.
      for (const [u, v, r, tone] of [[0, 0, 1.5, '#221C50'], [1.5, 0.1, 1.1, '#221C50'], [-1.4, 0.2, 1, '#221C50'], [-0.3, -0.4, 0.9, '#3E3A7C'], [1.1, -0.2, 0.6, '#3E3A7C']]) p.ellipse(+(x + u * s).toFixed(0), +(y + v * s).toFixed(0), +(s * r).toFixed(1), +(s * r * 0.7).toFixed(1), tone);
    }
  });
  // Points 1 to 17 are the skyline alone. The corners at both ends and the lower edge are left
  // out, or the bright line would run round the whole hill.
  p.stroke(ridge.slice(1, 18), '#8A74C4', 4, { opacity: 0.6 });
  // Somebody has left a light on; they are all down here.
  for (const [x, y, k] of [[640, 528, 1], [1120, 482, 0.9], [1186, 500, 0.75], [868, 486, 0.7], [1372, 530, 0.9]]) p.group({ transform: `translate(${x} ${y}) scale(${k})` }, () => {
    // A house stands on y 0 and is drawn upwards, so x and y are the place where it meets the
    // ground, and `k` shrinks it towards that place.
    p.path('M-26 0V-26H26V0Z', '#54407E');
    p.path('M-32 -24L-18 -46H18L32 -24Z', '#6E3A5C');
    p.path('M12 -44V-58H20V-44Z', '#3E2E60');
    p.path('M-16 -18h11v11h-11zM6 -18h11v11h-11z', '#FFD98A');
    p.glow(0, -12, 58, 40, '#FFC878', 0.4);
  });
  for (const [x, y] of [[884, 572], [806, 488], [862, 418]]) { p.path(`M${x} ${y}v-26`, 'none', { stroke: '#1E1848', strokeWidth: 3 }); p.glow(x, y - 28, 40, 34, '#FFC878', 0.8); p.ellipse(x, y - 28, 4, 4, '#FFF2CC'); }
}

/** The houses on the quay by night. They are all lit: nobody has stopped to put out the light. */
function quayHouses(p) {
  // The walls are numbers for red, green and blue because `tone` mixes them; the roofs are used as
  // they are. The one run of numbers decides about the windows of all the houses, in the order in
  // which they are drawn.
  const random = dice(23), walls = [[142, 104, 140], [120, 98, 158], [158, 112, 122], [104, 92, 152], [150, 120, 138], [130, 92, 122]], roofs = ['#6E3A5C', '#5C3464', '#7E4254', '#4A3A74'];
  const house = ([x, w, top, base], row, i) => {
    // Those near the two lamps have some of their light.
    const warm = Math.max(0, 1 - Math.min(Math.abs(x + w / 2 - 330), Math.abs(x + w / 2 - 1290)) / 260) * [0.3, 0.5, 0.7][row], dark = [0.66, 0.76, 0.84][row];
    // `warm` falls from a lamp, at x 330 or 1290, to 0 at a distance of 260. The wall moves
    // towards the lamp's colour by that share, then gets darker by row and by `k`. For the house
    // at 262 in the front row, `warm` is 0.68, so red goes from 142 to 180, times 0.84 is 152,
    // written 98. `min` keeps a value within two hex digits, and `padStart` fills up a single one.
    const tone = k => `#${walls[(i * 5 + row) % 6].map((v, c) => Math.min(255, Math.round((v + ([236, 168, 120][c] - v) * warm * 0.6) * dark * k)).toString(16).padStart(2, '0')).join('')}`;
    // Two houses in three show a gable. Its peak is 0.52 of the width above the wall, so 78 for a
    // width of 150; a roof seen from the side rises by 0.34.
    const roof = roofs[(i * 3 + row) % 4], isGable = (i + row) % 3 !== 1, peak = top - w * (isGable ? 0.52 : 0.34), middle = x + w / 2, chimney = x + w * (i % 2 ? 0.2 : 0.74);
    // The chimney reaches down to the top of the wall and is painted before wall and roof, which
    // then hide its foot.
    p.path(`M${chimney} ${top}V${(peak + 8).toFixed(0)}h${(w * 0.12).toFixed(0)}V${top}Z`, '#3E2C58');
    p.path(`M${chimney - 3} ${(peak + 8).toFixed(0)}h${(w * 0.12 + 6).toFixed(0)}v7h${(-w * 0.12 - 6).toFixed(0)}Z`, '#7A5A84');
    // With a gable, wall and triangle are one shape, which ends 6 below the peak so that the thick
    // line of the roof covers its tip. The gradient darkens to the right, as if the light came
    // from the left.
    p.path(`M${x} ${top}${isGable ? `L${middle} ${(peak + 6).toFixed(0)}L${x + w} ${top}` : `H${x + w}`}V${base}H${x}Z`, p.linear(x, 0, x + w, 0, [0, tone(1.12)], [0.55, tone(0.96)], [1, tone(0.72)]));
    if (isGable) {
      // One sees the front of it, and the edge of its roof.
      p.path(`M${x - 8} ${top + 8}L${middle} ${peak.toFixed(0)}L${x + w + 8} ${top + 8}`, 'none', { stroke: roof, strokeWidth: 13, strokeLinejoin: 'round' });
      p.path(`M${x - 9} ${top + 2}L${middle} ${(peak - 6).toFixed(0)}`, 'none', { stroke: '#B47E9C', strokeWidth: 3, opacity: 0.7 });
    } else {
      p.path(`M${x - 8} ${top + 6}L${x + w * 0.08} ${peak.toFixed(0)}H${x + w * 0.92}L${x + w + 8} ${top + 6}Z`, p.linear(0, peak, 0, top, [0, '#94587A'], [0.3, roof], [1, '#3E2650']));
      let tiles = '';
      for (let y = peak + 12; y < top; y += 11) tiles += `M${x} ${y.toFixed(0)}H${x + w}`;
      p.path(tiles, 'none', { stroke: '#2E1E46', strokeWidth: 2.5, opacity: 0.5, strokeDasharray: '13 3' });
      p.path(`M${x - 2} ${top + 7}H${x + w + 2}V${top + 16}H${x - 2}Z`, '#241A44', { opacity: 0.5 });
    }
    // For a width of 150 this gives 3 panes in places of 50, each 21 wide; for 80 it gives 2.
    // There are never fewer than two.
    const panes = Math.max(2, Math.round(w / 48)), gap = w / panes, [wide, high] = [gap * 0.42, 27];
    let lit = '', out = '', bars = '', sills = '';
    // `pane` only adds to the four strings, which are painted together once all the windows of the
    // house are known. The glow is the exception: it is painted at once, and so lies under the
    // panes.
    const pane = (u, v, isLit) => {
      const d = `M${u.toFixed(0)} ${v.toFixed(0)}h${wide.toFixed(0)}v${high}h${(-wide).toFixed(0)}Z`;
      if (isLit) { lit += d; if (random() < 0.5) p.glow(u + wide / 2, v + high / 2, 34, 34, '#FFB868', 0.5); } else out += d;
      bars += `M${(u + wide / 2).toFixed(0)} ${v.toFixed(0)}v${high}M${u.toFixed(0)} ${(v + 11).toFixed(0)}h${wide.toFixed(0)}`;
      sills += `M${(u - 3).toFixed(0)} ${(v + high + 3).toFixed(0)}h${(wide + 6).toFixed(0)}`;
    };
    // `random` is called here only for a gable wider than 90. A house that crosses that limit
    // takes more or fewer numbers, and the windows of all houses after it change.
    if (isGable && w > 90) pane(middle - wide / 2, top - w * 0.2, random() < 0.7);
    // Rows of windows start 26 under the top of the wall and stop 30 above its base. A wall from
    // 684 to 900 has them at 710, 764 and 818; 872 would be too low.
    for (let v = top + 26; v < base - 30; v += 54) for (let c = 0; c < panes; c++) pane(x + gap * (c + 0.5) - wide / 2, v, random() < 0.64);
    p.path(out, '#2C2250');
    p.path(lit, p.linear(0, top, 0, base, [0, '#FFE2A0'], [1, '#FFC874']));
    p.path(bars, 'none', { stroke: tone(0.6), strokeWidth: 2.5 });
    p.path(sills, 'none', { stroke: tone(1.36), strokeWidth: 4 });
  };
  // Each house is x, width, top of the wall and base. The back row comes first, and the bases at
  // 740, 820 and 900 let each row hide the feet of the one behind. The outermost houses run over
  // the edges of the picture.
  const rows = [
    [[-20, 96, 560, 740], [90, 84, 530, 740], [188, 100, 556, 740], [300, 80, 516, 740], [392, 98, 552, 740], [1046, 90, 566, 740], [1216, 96, 548, 740], [1330, 84, 512, 740], [1424, 104, 528, 740], [1540, 96, 500, 740]],
    [[-40, 110, 628, 820], [84, 124, 606, 820], [226, 100, 628, 820], [344, 128, 604, 820], [490, 104, 622, 820], [602, 92, 656, 820], [800, 96, 652, 820], [900, 110, 632, 820], [1022, 120, 622, 820], [1160, 108, 604, 820], [1284, 122, 594, 820], [1424, 104, 612, 820], [1546, 110, 588, 820]],
    [[-30, 142, 690, 900], [122, 128, 712, 900], [262, 150, 684, 900], [424, 136, 706, 900], [572, 150, 690, 900], [734, 130, 716, 900], [876, 146, 700, 900], [1034, 134, 690, 900], [1180, 148, 708, 900], [1340, 132, 680, 900], [1484, 150, 694, 900]],
  ];
  rows.forEach((row, r) => {
    // The place in its row also chooses colours, roof and chimney, so a house put in at the front
    // of a row changes those after it. As the haze follows a row, the back row ends up under two
    // layers, the middle one under one and the front row under none.
    row.forEach((place, i) => house(place, r, i));
    // Air between them, and smoke.
    if (r < 2) p.path('M0 480H1620V900H0Z', p.linear(0, 560, 0, 800, [0, '#7A5596', 0], [1, '#7A5596', 0.3]));
  });
}

/** Places full of people. */
/** The mason, on his cushion. */
function mason(p) {
  p.path('M250 888Q250 878 262 878H446Q460 878 460 890V902Q460 914 446 914H262Q250 914 250 902Z', '#B8484C');
  // He sits at 892, between the cushion's 878 and 914, and is painted after it. Three scenes at
  // the stone share him.
  somebody(p, [372, 892], 0.52, 'guest-mason', { flip: true });
}

/** Plain capitals, as a mason cuts them: strokes in a box of 10 by 16. */
export const capitals = { H: 'M0 0V16M10 0V16M0 8H10', E: 'M10 0H0V16H10M0 8H8', F: 'M10 0H0V16M0 8H8', S: 'M10 2Q5 -2 1 3Q1 7 5 8Q10 9 10 13Q5 18 0 14', T: 'M0 0H10M5 0V16', R: 'M0 16V0H6Q10 1 10 4Q10 8 6 8H0M5 8L10 16', P: 'M0 16V0H6Q10 1 10 4Q10 8 6 8H0', L: 'M0 0V16H10', K: 'M0 0V16M10 0L0 9M3 7L10 16', A: 'M0 16L5 0L10 16M2 11H8', M: 'M0 16V0L5 8L10 0V16', W: 'M0 0L2.5 16L5 6L7.5 16L10 0', I: 'M5 0V16', C: 'M10 3Q5 -3 1 3Q-1 8 1 13Q5 19 10 13', O: 'M5 0Q10 0 10 8T5 16T0 8T5 0Z', N: 'M0 16V0L10 16V0', D: 'M0 0V16H4Q10 15 10 8T4 0Z', U: 'M0 0V10Q0 16 5 16T10 10V0', Y: 'M0 0L5 8L10 0M5 8V16', B: 'M0 0V16H6Q10 15 10 12T6 8H0M0 0H5Q9 1 9 4T5 8', G: 'M10 3Q5 -3 1 3Q-1 8 1 13Q5 19 10 13V9H6', ',': 'M2 14L0 19', '.': 'M1 15.5V16', '’': 'M5 0L4 4', '?': 'M1 3Q3 -1 7 0Q11 2 9 6Q5 8 5 11M5 15.5V16' };

/** What the space on the stone was for. */
const ofHer = [['HESTER PELL', 662, 1], ['KEEPER', 684, 0.72]], ofTheLamp = [['THE LAMP', 660, 0.95], ['WAS LIT', 681, 0.95]];

/**
 * Puts a pale patch over that part of the stone and then cuts the lines into it, each given as
 * words, height and scale.
 */
function fifthLine(p, lines) {
  p.path('M518 656q90 -8 186 0l2 44q-92 8 -188 1z', '#E6DEDA');
  for (const [words, y, k] of lines) {
    // Centres a line on x 611. A letter is 10 wide, hence the 5 taken off for half of one. HESTER
    // PELL has 11 places: 611 - 77 - 5 = 529, and the last letter ends at 693, still on the patch.
    const step = 15.4 * k, from = 611 - step * (words.length - 1) / 2 - 5 * k;
    // A space takes up its place but draws nothing. Any other sign needs an entry in `capitals`,
    // which has no small letters.
    [...words].forEach((c, i) => { if (c !== ' ') p.group({ transform: `translate(${(from + i * step).toFixed(1)} ${y}) scale(${k})` }, () => p.path(capitals[c], 'none', { stroke: '#4A4458', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' })); });
  }
}

/** People are coming up the road, all with a cabbage under their arm. */
function cabbages(s, lines) {
  s.place('caperoad/road.svg', {}, () => {
    fifthLine(s.p, lines);
    // The groups drift to the left and spread as they come nearer, along the bend of the road.
    crowd(s.p, [
      { y: 800, size: 0.13, groups: [[1130, 1210, 4]], light: [0.94, 0.96, 1] },
      { y: 880, size: 0.22, groups: [[1010, 1200, 4]] },
      { y: 1010, size: 0.33, groups: [[860, 1260, 5]] },
      { y: 1190, size: 0.45, groups: [[1020, 1330, 3]] },
    ], { seed: 9, of: 'cabbage', turn: () => false });
  });
}

/**
 * Some pictures stand on others of this table: 'caperoad/day.svg', 'caperoad/day_lamp.svg' and
 * 'cafe/council.svg' carry the names of keys here. Rename a key and the `s.place` that uses it
 * must follow.
 */
export const crowds = {
  // You can only see that it's full.
  'quay/fog': { draw(s) {
    const { p } = s, mist = '#6E5E86', random = dice(4);
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1000, [0, '#23244E'], [0.3, '#4C467A'], [0.62, '#8E7898'], [1, '#54487A']));
      p.glow(810, 760, 1100, 380, '#FFC88A', 0.42);
      ferryInFog(p, ['#34305E', '#85708F', '#FFD08A']);
      crane(p, [330, 800], 0.72, '#4E4676');
      for (const [x, y, w, h] of [[300, 330, 900, 130], [1250, 470, 1000, 150], [560, 620, 1200, 150]]) p.glow(x, y, w / 2, h / 2, '#A594B4', 0.42);
      wetStones(p, 800, 655, ['#5C4E74', '#544770', '#352C56', '#C8A6A8'], { foot: '#17122E', lights: [[400, 1225, 190, '#FFC27A'], [1300, 1290, 210, '#FFC27A'], [800, 1080, 150, '#FFC890']] });
      for (const [x, y, high] of [[1110, 840, 330], [560, 850, 350]]) quayLamp(p, [x, y], high, ['#4A4070', '#FFE6B0', '#FFC074'], 0.8);
      // Each row comes with the strength of the fog painted after it. The farthest row lies under
      // four layers, which leave 0.62 * 0.68 * 0.74 * 0.84 of it, about a quarter; the nearest has
      // 0 and gets none.
      const rows = [
        [{ y: 822, size: 0.18, groups: [[10, 1610, 30]], light: [0.46, 0.38, 0.6] }, 0.38],
        [{ y: 868, size: 0.25, groups: [[20, 1600, 22]], light: [0.5, 0.41, 0.62] }, 0.32],
        [{ y: 930, size: 0.33, groups: [[30, 1590, 17]], light: [0.56, 0.45, 0.64] }, 0.26],
        [{ y: 1020, size: 0.43, groups: [[60, 600, 6], [700, 920, 2], [1020, 1580, 6]], light: [0.64, 0.5, 0.66] }, 0.16],
        [{ y: 1150, size: 0.55, groups: [[100, 520, 4], [1000, 1520, 5]], light: [0.74, 0.56, 0.68] }, 0],
      ];
      for (const [i, [row, veil]] of rows.entries()) {
        crowd(p, [row], { seed: 61 + i * 7, of: 'candle' });
        // Of the farthest one sees little more than the candles.
        if (i < 3) for (let k = 0; k < 90 - i * 25; k++) { const x = random() * 1620, y = 655 + i * 6 + random() * 44, w = 4 + i; p.glow(x, y, w * 6, w * 6, '#FFC066', 0.6); p.ellipse(x, y, w * 0.6, w, '#FFF2CC'); }
        // Each row stands in more of the fog than the next.
        if (veil) p.path('M0 300H1620V1300H0Z', p.linear(0, 300, 0, 1300, [0, mist, 0], [0.35, mist, veil], [0.66, mist, veil], [0.9, mist, 0]));
      }
      // This lamp, the bollard and the dark foreground come after the last row, so they stand in
      // front of the people.
      quayLamp(p, [1300, 1222], 880, ['#1E1A3E', '#FFEEC0', '#FFBE70']);
      bollard(p, [440, 1330], 0.8, ['#17142F', '#3C3762', '#8A7CA0', '#B08E72']);
      p.path('M0 1160H1620V1920H0Z', p.linear(0, 1160, 0, 1800, [0, '#17122E', 0], [1, '#17122E', 0.85]));
    });
  } },

  'crowd/hill': { draw: s => lighthouseHill(s.p) },
  'crowd/houses': { draw: s => quayHouses(s.p) },
  // It has rained: the two lamps and the windows lie in the stones before the houses.
  'crowd/stones': { draw({ p }) {
    p.glow(810, 960, 1100, 110, '#D89AA0', 0.5);
    // The first two lights lie at 330 and 1290, the same x as the lamps that warm the walls in
    // `quayHouses`.
    wetStones(p, 1031, 800, ['#6A5688', '#5C4C80', '#33285A', '#D8AAB0'], { foot: '#140F2C', seed: 8, lights: [[330, 1150, 190, '#FFBE70'], [1290, 1150, 190, '#FFBE70'], [640, 1096, 80, '#FFC890'], [930, 1100, 90, '#FFC890'], [1090, 1090, 70, '#FFC890']] });
  } },
  // They all stand with their backs to the boat and look up at the hill.
  'crowd/backs': { draw(s) {
    s.place('crowd/town.svg', {}, () => crowd(s.p, [
      { y: 1040, size: 0.28, groups: [[20, 480, 10], [560, 800, 6], [860, 1130, 7], [1210, 1600, 9]], light: [0.42, 0.38, 0.7] },
      { y: 1090, size: 0.36, groups: [[10, 250, 5], [380, 640, 5], [730, 850, 2], [980, 1240, 5], [1370, 1610, 5]], light: [0.5, 0.44, 0.76] },
      { y: 1180, size: 0.46, groups: [[60, 190, 2], [330, 560, 3], [1080, 1300, 3], [1450, 1560, 2]], light: night },
    ], { seed: 7, of: 'back' }));
  } },

  // This time nobody has their back to the boat.
  'crowd/kettles': { draw: s => quayInFog(s, 'rowed', 'tea') },
  // The two men speak from the boat, before all that.
  'crowd/alongside': { draw: s => quayInFog(s, undefined, 'tea') },
  'crowd/moored': { draw: s => quayInFog(s, 'empty', 'kettle') },

  // They're standing behind the fish boxes, all of them, in their wedding clothes.
  'unlit/boxes': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => {
      crowd(s.p, [
        { y: 1200, size: 0.36, groups: [[20, 640, 9], [700, 1600, 13]], light: [0.56, 0.5, 0.8] },
        { y: 1262, size: 0.42, groups: [[60, 560, 6], [640, 980, 4], [1060, 1570, 6]], light: [0.68, 0.6, 0.88] },
      ], { seed: 14, of: 'best' });
      // The boxes are painted after the people, so they hide their legs. They get a light of their
      // own, close to that of the rows.
      s.p.lit([0.62, 0.54, 0.8], () => fishBoxes(s.p));
    });
  } },

  // With their backs to the hill.
  'unlit/memorial': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.36, groups: [[10, 620, 12], [700, 1610, 17]], light: [0.44, 0.4, 0.72] },
      { y: 1290, size: 0.46, groups: [[20, 420, 6], [560, 900, 5], [1010, 1600, 8]], light: [0.54, 0.48, 0.78] },
      { y: 1400, size: 0.54, groups: [[40, 480, 4], [700, 860, 2], [1090, 1560, 4]], light: night },
    ], { seed: 21, of: 'mourns' }));
  } },

  // One after another, they turn round.
  'unlit/turned': { draw(s) {
    // The rows and the seed are those of the memorial, and only `of` differs, so the same people
    // stand in the same places. A change to one scene has to be made in the other.
    s.place('unlit/harbor.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.36, groups: [[10, 620, 12], [700, 1610, 17]], light: [0.44, 0.4, 0.72] },
      { y: 1290, size: 0.46, groups: [[20, 420, 6], [560, 900, 5], [1010, 1600, 8]], light: [0.54, 0.48, 0.78] },
      { y: 1400, size: 0.54, groups: [[40, 480, 4], [700, 860, 2], [1090, 1560, 4]], light: night },
    ], { seed: 21, of: 'back' }));
  } },

  // This time it's waving.
  'chairs/waiting': { draw(s) {
    s.place('chairs/empty.svg', {}, () => crowd(s.p, [
      { y: 985, size: 0.27, groups: [[20, 400, 9], [480, 900, 10], [980, 1600, 14]], light: [0.96, 0.95, 1] },
      { y: 1050, size: 0.35, groups: [[30, 330, 6], [440, 760, 6], [930, 1240, 6], [1330, 1600, 5]] },
      { y: 1160, size: 0.45, groups: [[60, 190, 2], [330, 570, 3], [1060, 1290, 3], [1440, 1570, 2]] },
    ], { seed: 3, of: 'waves' }));
  } },

  'caperoad/day': { draw: s => cabbages(s, ofHer) },
  'caperoad/day_lamp': { draw: s => cabbages(s, ofTheLamp) },

  // The mason cuts a fifth name, on a cushion.
  'caperoad/mason': { draw(s) {
    s.place('caperoad/day.svg', {}, () => {
      // He blows the dust out of the H; what follows is only drawn yet.
      s.p.path('M524 660q86 -8 174 0l2 34q-88 7 -176 1z', '#CFC8D0');
      s.p.path('M548 667V688M562 667V688M548 677H562', 'none', { stroke: '#4A4458', strokeWidth: 4, strokeLinecap: 'round' });
      // Two lines to keep the height, at 667 and 688, exactly as tall as the H, and five uprights
      // that mark off the places of the letters still to be cut.
      s.p.path('M574 667H688M574 688H688M584 688V668M604 688V668M626 688V668M648 688V668M670 688V668', 'none', { stroke: '#8A8294', strokeWidth: 1.5, opacity: 0.7 });
      mason(s.p);
    });
  } },

  // It fits, to the letter.
  'caperoad/named': { draw: s => s.place('caperoad/day.svg', {}, () => mason(s.p)) },
  'caperoad/lamp': { draw: s => s.place('caperoad/day_lamp.svg', {}, () => mason(s.p)) },

  // Four hundred and twelve chairs, in white and gold, and people who have a lot to do with them.
  'chairs/quay': { draw(s) {
    // `crowd` works out where a chair goes and how big it is; the function given as `chair` only
    // decides what it looks like.
    s.place('chairs/empty.svg', {}, () => crowd(s.p, [
      { y: 962, size: 0.19, groups: [[15, 1605, 27]], light: [0.92, 0.92, 1] },
      { y: 1010, size: 0.25, groups: [[30, 1590, 20]] },
      { y: 1080, size: 0.33, groups: [[20, 560, 6], [690, 930, 3], [1060, 1600, 6]] },
      { y: 1190, size: 0.43, groups: [[80, 500, 4], [1110, 1530, 4]] },
    ], { seed: 8, of: 'chair', chair: (x, y, size) => ballroomChair(s.p, [x, y], size) }));
  } },

  // All Saltmere eats its breakfast on the floor.
  'oven/morning': { draw(s) {
    s.place('oven/five.svg', {}, () => crowd(s.p, [
      { y: 1050, size: 0.36, groups: [[60, 520, 5], [640, 1100, 5], [1200, 1570, 4]], light: [0.94, 0.86, 0.88] },
      { y: 1130, size: 0.43, groups: [[150, 420, 2], [560, 960, 3], [1130, 1530, 3]], light: [1, 0.93, 0.9] },
      { y: 1240, size: 0.5, groups: [[330, 560, 2], [800, 800, 1], [1080, 1290, 2]], light: [1, 0.95, 0.92] },
    ], { seed: 17, of: 'floor' }));
  } },

  // Nobody wants to go home.
  'oven/night': { draw(s) {
    s.place('oven/empty.svg', {}, () => crowd(s.p, [
      { y: 1100, size: 0.36, groups: [[960, 1580, 6]], light: [0.72, 0.52, 0.62] },
      { y: 1160, size: 0.43, groups: [[60, 250, 2], [840, 1500, 5]], light: [0.86, 0.62, 0.64] },
      { y: 1260, size: 0.5, groups: [[380, 620, 2], [980, 1240, 2]], light: [0.96, 0.7, 0.66] },
    ], { seed: 19, of: 'floor' }));
  } },

  // Everybody who can keep a secret, and everybody who can't.
  'cafe/council': { draw(s) {
    s.place('cafe/shut.svg', {}, () => crowd(s.p, [
      { y: 1180, size: 0.46, groups: [[20, 560, 6], [900, 1600, 7]], light: [0.38, 0.3, 0.36] },
      { y: 1330, size: 0.56, groups: [[70, 560, 4], [960, 1560, 5]], light: [0.44, 0.34, 0.4] },
      { y: 1540, size: 0.7, groups: [[10, 620, 4], [1010, 1610, 4]], light: [0.38, 0.3, 0.38] },
    ], { seed: 23, of: 'seat', free: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8A860', '#8A5A48', '#4A2E36']) }));
  } },

  // Mira blows out the candle.
  'cafe/blown': { draw: s => s.place('cafe/council.svg', { dark: 0.62 }) },

  // Sixty chairs, and on each of them somebody in their best.
  'boathouse/wedding': { draw(s) {
    // The two groups in a row leave an aisle, which widens from 380 in the farthest to 660 in the
    // nearest.
    s.place('boathouse/decked.svg', {}, () => crowd(s.p, [
      { y: 1130, size: 0.27, groups: [[290, 620, 6], [1000, 1330, 6]], light: [0.74, 0.54, 0.64] },
      { y: 1200, size: 0.34, groups: [[170, 610, 6], [1010, 1450, 6]], light: [0.78, 0.56, 0.64] },
      { y: 1290, size: 0.43, groups: [[60, 560, 5], [1060, 1560, 5]], light: [0.74, 0.52, 0.62] },
      { y: 1410, size: 0.55, groups: [[20, 480, 4], [1140, 1600, 4]], light: [0.62, 0.42, 0.56] },
    ], { seed: 37, of: 'seat', free: 0.06, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8B088', '#9A6A5C', '#52344A']) }));
  } },

  // They'd all come to see a woman sing.
  'club/full': { draw(s) {
    s.place('club/club.svg', {}, () => crowd(s.p, [
      { y: 1260, size: 0.42, groups: [[20, 680, 8], [940, 1600, 8]], light: [0.52, 0.34, 0.52] },
      { y: 1400, size: 0.52, groups: [[60, 640, 5], [980, 1560, 5]], light: [0.5, 0.32, 0.5] },
      { y: 1600, size: 0.66, groups: [[10, 700, 5], [960, 1610, 4]], light: [0.42, 0.27, 0.46] },
    ], { seed: 33, of: 'seat', free: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#F0A878', '#7A3A52', '#3A1830']) }));
  } },

  // Four hundred people, being quiet. In the third row sit nine dentists, who have brought flowers.
  'stage/full': { draw(s) {
    s.place('stage/stage.svg', {}, () => {
      const { p } = s, dim = [0.62, 0.42, 0.5];
      // Behind the parapets of the balconies, and as far as the curtains.
      for (const [i, [side, middle]] of [[220, 304], [408, 466], [609, 634]].entries()) p.inside(`M304 ${side - 120}H1330V${side}Q817 ${middle * 2 - side} 304 ${side}Z`, () => {
        // A row of `crowd` has a single height, so a curved balcony is made of nine short rows of
        // three people. `y > 30` counts as 0 or 1, which gives the six calls the seeds 80 to 85.
        for (const [y, size] of [[26, 0.086], [46, 0.094]]) crowd(p, Array.from({ length: 9 }, (_, k) => {
          // `t` is 0 in the middle, at 817, and 1 or -1 at the ends of the balcony, 513 away, so
          // the heights follow the same curve as its parapet, from `middle` in the centre to
          // `side` at the ends.
          const x = 330 + k * 122, t = (x - 817) / 513;
          return { y: middle - (middle - side) * t * t + y, size, groups: [[x - 40, x + 40, 3]], light: dim };
        }), { seed: 80 + i * 2 + (y > 30), of: 'chair' });
      });
      // The stalls, with the piano before them.
      p.inside('M304 780H1330V998H304ZM613 998V939H668V902L748 889L870 667H960L1180 726L1192 760L1150 815L1050 862V880H1150L1229 902V998Z', () => {
        // With 'evenodd' the second outline in the path is a hole: nobody is painted where the
        // piano stands.
        for (let row = 0; row < 7; row++) {
          // The square makes the rows move apart as they come nearer: 912, 939.2, 968.8 and so on.
          // `| 0` comes last and cuts off the half, so the numbers of people are 24, 22, 21, 19,
          // 18, 16 and 15.
          const size = 0.1 + row * 0.011, y = 912 + row * 26 + row * row * 1.2, count = 24 - row * 1.5 | 0;
          crowd(p, [{ y, size, groups: [[312 - row % 2 * 14, 1328, count]], light: dim.map(v => v * (0.8 + row * 0.05)) }], { seed: 90 + row, of: 'chair', free: 0, chair: (x, foot) => p.path(`M${x - 150 * size} ${foot}V${foot - 560 * size}Q${x} ${foot - 680 * size} ${x + 150 * size} ${foot - 560 * size}V${foot}Z`, '#A8506A') });
          // Row 4 is the third from the front. The flowers are painted straight after it, so the
          // two nearer rows come over them. Their height follows `y`, but 341 and 59.8 are fixed
          // and would not follow another number of seats.
          if (row === 4) p.lit(dim, () => {
            for (const i of [0, 1, 2, 3, 4, 14, 15, 16, 17]) {
              const x = 341 + i * 59.8;
              p.path(`M${x} ${y - 84}l-5 22h10Z`, '#7AAE74');
              for (const [u, v, tone] of [[-5, 0, '#F4B8C4'], [5, -1, '#F8E4B0'], [0, -7, '#E87A8C']]) p.ellipse(x + u, y - 88 + v, 6, 6, tone);
            }
          });
        }
      }, 'evenodd');
    });
  } },

  // Nine judges with their cushions, twelve men with axes, and half the valley.
  'valley/people': { draw: s => valley(s) },
  // They have sat down in the grass, just where they were.
  'valley/moved': { draw: s => valley(s, true) },
};
