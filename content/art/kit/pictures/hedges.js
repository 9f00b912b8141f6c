// The best-kept hedge in the kingdom, and what goes on behind it.
import { dice } from '../curve.js';
import { sky } from './glassorchard.js';
import { Tones, crown, half } from './glasstrees.js';
import { drifts, meadow, tuft } from './land.js';

/**
 * These run from dark to light. `clipped` paints a leaf with two neighbours, at `bright - 1` and
 * `bright`, and holds `bright` between 1 and 4, so it needs five entries in this order.
 */
const green = ['#1C4A40', '#2F6E4C', '#5C9C54', '#A8CC6A', '#E6F0A0'];

/** Small leaves that were cut to a plane: `at(u, v)` is a point on it and how large things are there, both within 0..1; `light(u, v)` is what it has of that. */
function clipped(p, at, light, [across, down], seed = 2) {
  // The leaves are dealt out to three layers, so that neighbours in the grid overlap in a mixed
  // order and not row upon row.
  const random = dice(seed), layers = [new Tones(), new Tones(), new Tones()];
  // The jitter is up to 1.2 cells, so a leaf can stray into the next cell and the grid doesn't
  // show. In the last cell that runs a little past 1: with 86 across, `u` can come near 86.2 / 86.
  // That's why `at` gets both values cut off at 1; `light` gets them uncut.
  for (let i = 0; i < across; i++) for (let k = 0; k < down; k++) {
    const u = (i + random() * 1.2) / across, v = (k + random() * 1.2) / down, [x, y, size] = at(Math.min(1, u), Math.min(1, v));
    if (x < -40 || x > 1660 || y > 1760) continue;
    // Light becomes a step in `green`, with noise of up to 0.95 either way: 0.62 gives 2.48, and
    // so step 2 or 3. These throws come after the test that skips leaves outside the picture, so
    // other bounds there would change the throws for the leaves that follow.
    const bright = Math.max(1, Math.min(4, Math.round(light(u, v) * 4 + (random() - 0.5) * 1.9))), way = random() * 6.3, layer = layers[(i + k) % 3];
    // A leaf is two halves along one direction, and this half is a step darker than the other,
    // which gives it a fold in the middle.
    layer.add(green[bright - 1], half(x, y, way, size, -1));
    layer.add(green[bright], half(x, y, way, size, 1));
  }
  // Drawing waits until the whole grid has been dealt out; the last layer lies on top wherever its
  // leaves grow.
  for (const layer of layers) layer.draw(p);
}

/** A lamp of a carriage; the point is the middle of its glass. */
function coachLamp(p, [x, y]) {
  p.path(`M${x - 5} ${y + 70}V${y + 150}`, 'none', { stroke: '#8A5A2C', strokeWidth: 14 });
  p.path(`M${x - 44} ${y - 64}H${x + 44}L${x + 34} ${y + 70}H${x - 34}Z`, p.linear(x - 44, 0, x + 44, 0, [0, '#FFF0B8'], [0.5, '#FFD070'], [1, '#F0A040']));
  // The flame turns about its own foot, 52 below the middle of the glass, so that it stays on its
  // wick while it flickers.
  p.moves('flicker', [x, y + 52], 1.5, () => { p.fill([[x, y - 42, 'c'], [x + 17, y + 14], [x, y + 52], [x - 17, y + 14]], '#FF9E3D'); p.fill([[x, y - 10, 'c'], [x + 8, y + 24], [x, y + 48], [x - 8, y + 24]], '#FFFBE6'); });
  p.path(`M${x - 34} ${y - 60}L${x - 27} ${y + 66}`, 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.8 });
  // The bars lean as the glass does, from 46 at the top to 36 at the foot, which is 2 outside its
  // edges. Their ends are covered by the cap and the base that come next.
  for (const [k, l] of [[-46, -36], [0, 0], [46, 36]]) p.path(`M${x + k} ${y - 64}L${x + l} ${y + 70}`, 'none', { stroke: '#2A1424', strokeWidth: 8 });
  p.fill([[x - 58, y - 62, 'c'], [x - 36, y - 104], [x, y - 118], [x + 36, y - 104], [x + 58, y - 62, 'c']], p.linear(x - 58, 0, x + 58, 0, [0, '#F7D68A'], [0.4, '#B87C34'], [1, '#5A2E28']));
  p.ellipse(x, y - 126, 12, 15, '#F7D68A'); p.path(`M${x - 50} ${y + 64}H${x + 50}V${y + 84}H${x - 50}Z`, p.linear(x - 50, 0, x + 50, 0, [0, '#F7D68A'], [1, '#7A4A2C']));
}

/** All that one sees of Lady Sable's carriage over a hedge: its roof, its window with a curtain before it, and its lamps. */
function coach(p) {
  // One outline serves three times: to fill the body, to clip what is painted on it, and for the
  // gold edge, which comes last so that nothing covers it.
  const body = 'M430 560C430 500 452 470 500 452H1120C1168 470 1190 500 1190 560C1198 710 1160 850 1060 930H560C460 850 422 710 430 560Z';
  // Its wheels, and the springs that it hangs on.
  for (const [x, y, r] of [[430, 1060, 226], [1190, 1080, 190]]) {
    // Three rings make one rim: a dark one, a red one 4 further out, and a thin pale one 14
    // further out, near the outer edge of the dark one.
    p.ellipse(x, y, r, r, 'none', { stroke: '#2A1424', strokeWidth: 30 }); p.ellipse(x, y, r + 4, r + 4, 'none', { stroke: '#A8384E', strokeWidth: 11 }); p.ellipse(x, y, r + 14, r + 14, 'none', { stroke: '#B8A8B4', strokeWidth: 5 });
    // Twelve spokes, 0.524 apart, go once round, since 12 times 0.524 is about 6.28. The start at
    // 0.2 keeps them from standing exactly upright or level.
    p.path(Array.from({ length: 12 }, (_, i) => `M${x} ${y}L${(x + Math.cos(i * 0.524 + 0.2) * r).toFixed(0)} ${(y + Math.sin(i * 0.524 + 0.2) * r).toFixed(0)}`).join(''), 'none', { stroke: '#7A2038', strokeWidth: 15 });
  }
  // The same line is drawn three times, each time thinner, which makes a dark outline, the metal,
  // and a glint along its middle.
  for (const [tone, width] of [['#2A1424', 24], ['#E3B062', 12], ['#FFF0C0', 3]]) p.path('M520 940Q330 960 322 800Q322 700 400 690Q446 690 452 730M1100 940Q1290 960 1298 800Q1298 700 1220 690Q1174 690 1168 730', 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'round' });
  p.path(body, p.linear(430, 0, 1190, 0, [0, '#C04A5E'], [0.14, '#9A3048'], [0.6, '#6E1E3A'], [1, '#3A0E28']));
  p.inside(body, () => {
    p.path('M400 760Q810 830 1220 760V1000H400Z', '#2E0C22', { opacity: 0.4 });
    // Lacquer has the sky in it.
    p.path('M440 560Q456 500 500 484L560 476Q500 620 560 880H440Z', '#FFE0DC', { opacity: 0.36 });
    p.path('M470 560Q470 500 520 496H606V900H570Q464 790 470 560ZM1150 560Q1150 500 1100 496H1014V900H1050Q1156 790 1150 560Z', 'none', { stroke: '#E3B062', strokeWidth: 7 });
  });
  p.path(body, 'none', { stroke: '#F0C878', strokeWidth: 8 });
  p.path('M636 506H984V932H636Z', p.linear(636, 506, 984, 1000, [0, '#A8384E'], [1, '#4E1430'])); p.path('M636 506H984V932H636Z', 'none', { stroke: '#F0C878', strokeWidth: 9 });
  // The curtain is drawn. Somebody holds it back a little.
  p.path('M672 546H948V830H672Z', '#1C0A1C');
  // Folds and reflections run from 530 to 850, past both ends of the window, and are cut off here,
  // so no end of a fold can be seen.
  p.inside('M672 546H948V830H672Z', () => {
    p.path('M672 546H948V830H672Z', p.linear(672, 546, 948, 830, [0, '#3A2A50'], [1, '#140818']));
    // The folds stand 33 apart at the top and 30 at the bottom. The last one has its middle at 851
    // above and 832 below, while the window goes on to 948: that leaves a dark gap at the right,
    // where the curtain is held back.
    for (let i = 0; i < 6; i++) p.brush([[686 + i * 33, 530], [690 + i * 32, 690], [682 + i * 30, 850]], i % 2 ? '#8A2440' : '#B83A54', 44, () => 1);
    for (let i = 0; i < 6; i++) p.brush([[676 + i * 33, 530], [680 + i * 32, 690], [672 + i * 30, 850]], '#E8788A', 7, () => 1, { opacity: 0.5 });
    p.fill([[660, 530, 'c'], [780, 530, 'c'], [700, 850, 'c'], [560, 850, 'c']], '#FFFFFF', { opacity: 0.2 }); p.fill([[800, 530, 'c'], [834, 530, 'c'], [754, 850, 'c'], [720, 850, 'c']], '#FFFFFF', { opacity: 0.2 });
  });
  p.path('M672 546H948V830H672Z', 'none', { stroke: '#F0C878', strokeWidth: 12 }); p.path('M666 540H954', 'none', { stroke: '#FFF0C0', strokeWidth: 4 });
  p.ellipse(962, 880, 10, 24, '#F0C878');
  // The roof, with a rail for trunks, and one trunk.
  p.path('M900 318H1090V404H900Z', p.linear(900, 0, 1090, 0, [0, '#C08A5C'], [1, '#5E3434'])); p.path('M936 318V404M1054 318V404', 'none', { stroke: '#3A2030', strokeWidth: 14 }); p.path('M900 324H1090', 'none', { stroke: '#F0C89C', strokeWidth: 6 });
  p.path('M500 396V344M640 390V338M780 388V336M920 388V336M1060 390V338M1120 396V344M494 344Q810 326 1126 344', 'none', { stroke: '#E3B062', strokeWidth: 9, strokeLinecap: 'round' });
  // The roof comes after the trunk and the rail because it hides their feet: the trunk reaches
  // down to 404, and the crown of the roof is at 382.
  p.fill([[396, 486, 'c'], [440, 416], [600, 390], [810, 382], [1020, 390], [1180, 416], [1224, 486, 'c']], p.linear(396, 0, 1224, 0, [0, '#6A5A7C'], [0.3, '#3A2840'], [1, '#1A0C20']));
  p.brush([[440, 428], [600, 402], [810, 394], [960, 398]], '#D8D0E8', 12, undefined, { opacity: 0.7 });
  p.path('M390 478H1230V504H390Z', p.linear(390, 0, 1230, 0, [0, '#FFE7A6'], [0.5, '#D2A04C'], [1, '#8A5A2C']));
  // The scene `orchard/halts` puts its flickering light on these same two points. Move them
  // together.
  for (const x of [440, 1180]) coachLamp(p, [x, 640]);
}

/** Garden shears that lie open in the grass; the point is the bolt that holds them together. */
function shears(p, [x, y], size, angle) {
  // Read the transform from its end: a blade is mirrored, opened by 17 degrees, pressed flat to
  // 0.62 because it lies on the ground, turned, and moved to the bolt. The bolt is the origin, so
  // blade and handle swing about it, and the two halves stand 34 degrees apart before they are
  // pressed flat.
  for (const side of [1, -1]) p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size} ${size * 0.62}) rotate(${side * 17}) scale(1 ${side})` }, () => {
    p.path('M-26 10Q-120 34 -300 16Q-330 12 -330 0L-20 -16Z', p.linear(0, -16, 0, 26, [0, '#F4F8FC'], [0.5, '#A8B4C8'], [0.56, '#76829C'], [1, '#4E5A78']));
    p.path('M-320 2L-30 -10', 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.9 });
    p.path('M-30 -14L60 -18L74 14L-26 16Z', '#5E6A86');
    p.path('M62 -2H300', 'none', { stroke: '#4A2E38', strokeWidth: 40, strokeLinecap: 'round' });
    p.path('M62 -2H300', 'none', { stroke: '#C08A5C', strokeWidth: 31, strokeLinecap: 'round' });
    p.path('M70 -10H296', 'none', { stroke: '#F4D4A8', strokeWidth: 8, strokeLinecap: 'round' });
    p.path('M58 -22V18', 'none', { stroke: '#E3B062', strokeWidth: 13 });
  });
  // The bolt is outside the groups, so it has to be multiplied by `size` by hand. It comes last
  // and covers the crossing.
  p.ellipse(x, y, 15 * size, 11 * size, '#3A4460'); p.ellipse(x - 3, y - 3, 7 * size, 5 * size, '#E6ECF6');
}

export const hedges = {
  // Behind the hedge a carriage stops.
  'orchard/halts': { draw(s) {
    // This is the upper edge of the hedge. The carriage is painted whole, and the hedge then
    // covers all of it that lies below.
    const { p } = s, top = 970;
    s.ground(() => {
      sky(p, false, [380, 190]);
      p.path('M0 800C260 700 520 780 820 760S1400 690 1620 740V1100H0Z', '#B4D8BC');
    });
    p.glow(810, 900, 760, 160, '#F4E0B4', 0.7);
    coach(p);
    for (const x of [440, 1180]) s.shine('flickers', x, 640, 250, 250, '#FFD27A', 0.6);
    for (const [x, y, w] of [[340, 960, 260], [1270, 960, 280]]) p.moves('drift', [x, y], 7 + w / 100, () => p.glow(x, y, w, 100, '#FBEBCB', 1));
    // A solid ground under the leaves: without it the carriage would show through the gaps between
    // them.
    p.path(`M0 ${top}H1620V1920H0Z`, p.linear(0, top, 0, 1700, [0, '#4E8A4C'], [0.12, '#2F6848'], [1, '#143A38']));
    // About the first three rows get 1.05, which makes the bright edge on top; below that the
    // light falls with `v`. It's strongest at `u` = 0.25, which is x = 395, nearly under the sun
    // at 380. Leaves grow from 24 to 50 on their way down, and from about `v` = 0.81 they are
    // below 1760 and skipped.
    clipped(p, (u, v) => [u * 1660 - 20, top - 6 + 1000 * v ** 1.1, 24 + 26 * v], (u, v) => (v < 0.06 ? 1.05 : 0.62 - v * 0.5) - Math.abs(u - 0.25) * 0.18, [86, 52]);
    crown(p, [[[[1720, 120], [1480, 130], [1290, 90], [1120, 120]], 44, 0.12], [[[1500, 130], [1400, 230], [1330, 260]], 20], [[[-60, 60], [140, 90], [330, 70], [470, 110]], 34, 0.12]], { sun: [380, 190], size: 44, reach: 120, apart: 40, seed: 8, fruit: 3 });
    s.sink('#10282C', 0.7);
  } },

  // It's as straight as a ruler, and it's very, very long.
  'orchard/hedge': { draw(s) {
    // The hedge's planes, its leaves and its shade all run to this point. Move it, and the string
    // needs moving too, as its numbers are written out.
    const { p } = s, end = [1030, 520];
    s.ground(() => {
      sky(p, false, [1180, 190]);
      p.path('M0 500C360 420 700 400 1080 428S1500 470 1620 440V900H0Z', '#C6E2C4');
      p.path('M0 540C300 470 700 500 1030 486S1440 520 1620 500V900H0Z', '#A9D09C');
      meadow(p, 524, ['#E6EEA8', '#86B870', '#24523F', '#D8EC98', '#55905A'], { seed: 4, flowers: ['#FFFDF2', '#F7B4CC', '#FFE08A'] });
    });
    // All its edges run to one point, and get there.
    const way = ([x, y], t) => [end[0] + (x - end[0]) * t, end[1] + (y - end[1]) * t], over = [-170, 1560], under = [-170, 3300], behind = [-1700, 1560], between = (a, b, v) => [a[0] + (b[0] - a[0]) * v, a[1] + (b[1] - a[1]) * v];
    // `far` goes up by equal ratios: 0.012 at the far end, 0.11 halfway, 1.008 in front. Half of
    // the columns therefore stand in the last ninth of the way, where the leaves are small and
    // must be close.
    const plane = (a, b, fill, options) => p.path(`M${[end, a, b].map(q => q.join(' ')).join('L')}Z`, fill, options), far = u => 0.012 * 84 ** u;
    for (const [x, opacity] of [[560, 0.16], [460, 0.2], [330, 0.24]]) plane(under, [x, 3300], '#173E36', { opacity });
    plane(over, under, p.linear(300, 900, 900, 1300, [0, '#1E5044'], [1, '#2F6E4C']));
    // `between` picks a point on the near edge and `way` draws it towards `end`. Size follows the
    // same `far`, from 4.2 through 14 to 103.8, so leaves shrink just as the hedge does.
    clipped(p, (u, v) => [...way(between(over, under, v), far(u)), 3 + 100 * far(u)], (u, v) => 0.56 - v * 0.3 + (1 - u) * 0.12, [112, 34], 5);
    plane(behind, over, '#5C9C54');
    // The top gets at least 0.86 where the side starts near 0.56 to 0.68. That jump in light is
    // what makes the edge look sharp, though leaves cross it.
    clipped(p, (u, v) => [...way(between(behind, over, v), far(u)), 3 + 100 * far(u)], (u, v) => 0.86 + v * 0.12, [112, 30], 9);
    // The gardener's string.
    p.path('M1030 517L-170 1468L-170 1476Z', '#FFFFFF');
    drifts(p, [[1290, 900, 110], [1130, 1010, 80], [1000, 1330, 120], [1370, 1300, 150], [1240, 700, 60], [1420, 760, 80]], ['#FFFDF2', '#F7B4CC', '#FFE08A'], 6);
    p.glow(1130, 1176, 250, 60, '#173E36', 0.5);
    shears(p, [1080, 1150], 0.82, 24);
    // The tufts come after the shears, so that grass stands in front of them. `x % 7` sets them at
    // uneven heights: 1246, 1210 and 1228.
    for (const [x, w] of [[1000, 120], [1120, 150], [1270, 130]]) tuft(p, [x, 1210 + (x % 7) * 6], w, 60, ['#7BAE6C', '#CBE58E', '#55905A'], x);
    crown(p, [[[[1720, 40], [1500, 80], [1290, 50], [1120, 70]], 44, 0.12], [[[1500, 80], [1400, 180], [1330, 210]], 20]], { sun: [1180, 190], size: 44, reach: 120, apart: 40, seed: 9, fruit: 2 });
    s.sink('#10282C', 0.7);
  } },
};
