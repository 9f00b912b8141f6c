// Places as they are in one hour of one story.
import { cloth } from '../cloth.js';
import { crowd, somebody } from '../crowd.js';
import { box, dice, star } from '../curve.js';
import { flagstones } from './land.js';
import { plankRoom } from './plankroom.js';
import { sewingShop } from './shop.js';

/** A loaf-sized oven door under the counter, and what glows behind its glass. */
function oven(s) {
  // The rest is painted from back to front in page coordinates: body, dark frame, lit pane, then
  // bars and sheen over the light. The pane spans x 340 to 556 and y 1138 to 1308, and the bars
  // and the sheen reuse those edges, so a move of the oven has to change them all together.
  const { p } = s;
  p.path(box(292, 1078, 312, 322), p.linear(292, 0, 604, 0, [0, '#3A3448'], [1, '#221C30']));
  p.path(box(330, 1128, 236, 190), '#120C1C');
  p.path(box(340, 1138, 216, 170), p.radial(448, 1270, 190, [0, '#FFD27A'], [0.4, '#F58A3C'], [1, '#7A2A22']));
  for (const y of [1186, 1236]) p.path(`M340 ${y}H556`, 'none', { stroke: '#4A1C20', strokeWidth: 6 });
  p.path('M340 1138H440L392 1308H340Z', '#FFFFFF', { opacity: 0.08 });
  p.path('M336 1106H560', 'none', { stroke: '#C98A5A', strokeWidth: 12, strokeLinecap: 'round' });
  // The light on the floor starts as wide as the dark frame, 330 to 566, and spreads to 160 and
  // 820 while its colour fades from half strength to nothing, so it has no visible lower edge.
  p.fill([[330, 1440, 'c'], [566, 1440, 'c'], [820, 1760, 'c'], [160, 1760, 'c']], p.linear(0, 1440, 0, 1760, [0, '#FF9A4A', 0.5], [1, '#FF9A4A', 0]), { blur: 14 });
  // Only the glow is in the group, so the attribute touches neither the oven nor the light on the
  // floor.
  p.group({ 'data-light': 'breathes' }, () => p.glow(448, 1230, 620, 480, '#FF9A4A', 0.5));
}

/** A round table for two, with a candle and a star cut out of paper. */
function tableForTwo(p) {
  const linen = { base: '#F1E2D8', dark: '#8A6A84', light: '#FFF8EA' }, wood = { base: '#8A5438', dark: '#4A2A30', light: '#C98A5C' };
  // One chair is drawn twice. Side -1 puts it at x 450 and mirrors it, side 1 puts it at 1170 as
  // drawn. The seat's inner edge at -90 comes to 540 and 1080, under the tablecloth, so the chairs
  // must be painted before the cloth.
  for (const side of [-1, 1]) p.group({ transform: `translate(${810 + side * 360} 1560) scale(${side} 1)` }, () => {
    for (const [x, y] of [[-50, 0], [66, -20]]) p.path(`M${x} ${y}L${x + 8} -280`, 'none', { stroke: wood.dark, strokeWidth: 20, strokeLinecap: 'round' });
    cloth(p, wood, [[-90, -290, 'c'], [70, -310, 'c'], [96, -270, 'c'], [-70, -250, 'c']], { from: [-90, -300], to: [90, -250], rim: false });
    p.path('M78 -300Q104 -480 92 -640M20 -310Q44 -480 34 -636', 'none', { stroke: wood.base, strokeWidth: 18, strokeLinecap: 'round' });
    for (const y of [-620, -540, -460]) p.path(`M34 ${y}L94 ${y - 4}`, 'none', { stroke: wood.light, strokeWidth: 16, strokeLinecap: 'round' });
  });
  p.ellipse(810, 1590, 330, 40, '#140A1C', { opacity: 0.6, blur: 12 });
  // The lower edge of the cloth goes up and down by 34: even places stay at 1520, odd ones drop to
  // 1554.
  const hem = [540, 620, 700, 780, 860, 940, 1020, 1090].map((x, i) => [x, 1520 + (i % 2) * 34]);
  // The outline runs along the top to the right and then comes back along the bottom, so the hem
  // has to be reversed or the shape would cross itself. The folds lean away from the middle one:
  // the first goes from 580 to 568 to 556, the third stays at 800, the last goes from 1030 to
  // 1054.
  cloth(p, linen, [[500, 1110, 'c'], [1120, 1110, 'c'], [1130, 1520], ...hem.reverse(), [490, 1520]], { from: [500, 0], to: [1120, 0], rim: false, folds: [580, 690, 800, 920, 1030].map((x, i) => [[x, 1180], [x + (i - 2) * 6, 1340], [x + (i - 2) * 12, 1510]]), width: 20 });
  // The table top reaches from 498 to 1122, which covers the straight upper edge of the hanging
  // cloth at 500 to 1120 and turns it into a round rim.
  p.ellipse(810, 1110, 312, 74, p.radial(810, 1090, 320, [0, '#FFFDF0'], [0.5, linen.base], [1, '#C8A8AC']));
  for (const x of [640, 980]) { p.ellipse(x, 1122, 92, 22, '#A88A94', { opacity: 0.6, blur: 4 }); p.ellipse(x, 1114, 90, 21, '#FFFFFF'); p.ellipse(x, 1114, 60, 13, '#E8D4CC'); }
  p.path('M786 1098V980Q810 968 834 980V1098Q810 1110 786 1098Z', p.linear(786, 0, 834, 0, [0, '#FFFBEA'], [1, '#D8B48C']));
  // Painted after the candle, so the holder hides the candle's foot.
  p.ellipse(810, 1104, 46, 12, '#C08A4A');
  p.path('M810 976V958', 'none', { stroke: '#3A2430', strokeWidth: 5 });
  // The flame reaches down to 966 and the wick up to 958, so the flame has to come after the wick
  // to close round its tip.
  p.fill([[810, 884, 'c'], [828, 930], [810, 966], [792, 930]], '#FFC85A');
  p.fill([[810, 914, 'c'], [819, 942], [810, 962], [801, 942]], '#FFFBE0');
  p.fill(star([812, 1152], 58, 0.42), '#B87A3C', { opacity: 0.5, blur: 3 });
  p.fill(star([810, 1146], 58, 0.42), '#F6C34E');
}

/** The restaurant from the street, on the day when its sign comes. */
export function restaurantFront(p) {
  // All three flower boxes draw from this one random function, made once outside the loop. Another
  // call to it in the middle changes every leaf and blossom that comes after.
  const teal = { base: '#2E6E74', dark: '#173E4C', light: '#5CA8A4' }, random = dice(4);
  // The second row of bricks begins at x 58, which is 56 further than the first row's 2. That is
  // half of the 112 wide tile, so the joints are staggered. The brick that starts at -54 fills the
  // left part of the tile, where that row would otherwise be open.
  p.path('M0 0H1620V1190H0Z', p.pattern(112, 64, '<rect width="112" height="64" fill="#C58A74"/><rect x="2" y="2" width="108" height="28" fill="#E2A886"/><rect x="-54" y="34" width="108" height="28" fill="#DA9E7E"/><rect x="58" y="34" width="108" height="28" fill="#E8B492"/>'));
  // The morning sun comes from the left, over the roofs on the other side.
  p.path('M0 0H1620V1190H0Z', p.linear(0, 0, 1620, 300, [0, '#FFE9C0', 0.42], [0.5, '#FFE0B8', 0.1], [1, '#5A2E58', 0.42]));
  for (const x of [180, 690, 1200]) {
    // The shadow lies 18 to the right and 14 lower than the frame, which fits a sun on the left.
    // It comes first so that the frame covers most of it.
    p.path(box(x + 18, 34, 250, 286), '#6A3450', { opacity: 0.3 });
    p.path(box(x, 20, 240, 270), '#FFF2DC');
    p.path(box(x + 20, 20, 200, 250), p.linear(x, 20, x + 200, 270, [0, '#6FA6C8'], [0.5, '#BFE0EC'], [1, '#7AA8C4']));
    p.path(`M${x + 20} 20H${x + 76}Q${x + 72} 150 ${x + 30} 270H${x + 20}ZM${x + 220} 20H${x + 164}Q${x + 168} 150 ${x + 210} 270H${x + 220}Z`, '#FFFBF0', { opacity: 0.85 });
    p.path(`M${x + 40} 20V250M${x + 58} 20Q${x + 56} 120 ${x + 44} 210M${x + 200} 20V250M${x + 182} 20Q${x + 184} 120 ${x + 196} 210`, 'none', { stroke: '#D8C4C4', strokeWidth: 4 });
    p.path(`M${x + 120} 20V270M${x + 20} 130H${x + 220}`, 'none', { stroke: '#FFF2DC', strokeWidth: 12 });
    for (const side of [-70, 246]) { p.path(box(x + side + 8, 26, 64, 268), '#6A3450', { opacity: 0.3 }); p.path(box(x + side, 20, 64, 262), p.linear(x + side, 0, x + side + 64, 0, [0, teal.light], [0.2, teal.base], [1, teal.dark])); let slats = '', lit = ''; for (let y = 40; y < 270; y += 18) { slats += `M${x + side + 8} ${y}H${x + side + 56}`; lit += `M${x + side + 8} ${y + 5}H${x + side + 56}`; } p.path(slats, 'none', { stroke: teal.dark, strokeWidth: 6 }); p.path(lit, 'none', { stroke: teal.light, strokeWidth: 3, opacity: 0.7 }); }
    // Geraniums, which hang over the edge of their box.
    p.path(box(x - 16, 290, 272, 34), p.linear(0, 290, 0, 324, [0, '#C88468'], [1, '#7E4A4A']));
    // The colours are used here only for their number: each becomes an empty string that will
    // collect dots of one shade. A dot is two half arcs, out and back, flattened to 0.8 of its
    // width: u 100, v 300, r 10 gives M90 300, an arc 20 to the right and one 20 back. Where
    // rounding leaves the radius a little short for the span, as 8 for 17, SVG enlarges it, so the
    // dot still closes.
    const green = ['#2F6A48', '#5A9C58', '#9CCB72'].map(() => ''), red = ['#A8283E', '#E04E56', '#FFA09A'].map(() => ''), dot = (u, v, r) => `M${(u - r).toFixed(0)} ${v.toFixed(0)}a${r.toFixed(0)} ${(r * 0.8).toFixed(0)} 0 1 0 ${(2 * r).toFixed(0)} 0a${r.toFixed(0)} ${(r * 0.8).toFixed(0)} 0 1 0 ${(-2 * r).toFixed(0)} 0Z`;
    // Each shade gets 24 of the 72 leaves, and each lighter shade sits 6 higher, as if lit from
    // above. Every fifth leaf is dropped by 34, and these are the ones that can hang down over the
    // front of the box, which runs from 290 to 324.
    for (let i = 0; i < 72; i++) green[i % 3] += dot(x - 10 + random() * 260, 306 - random() * 44 + (i % 5 ? 0 : 34) - (i % 3) * 6, 8 + random() * 9);
    // Thirteen blossoms of nine dots, three in each shade. The lighter dots are shifted by 2 to
    // the left and 4 up for each step, so every blossom has its bright side towards the sun.
    for (let i = 0; i < 13; i++) { const u = x + random() * 240, v = 252 + random() * 60; for (let k = 0; k < 9; k++) red[k % 3] += dot(u + (random() - 0.5) * 30 - (k % 3) * 2, v + (random() - 0.5) * 22 - (k % 3) * 4, 6 + random() * 4); }
    // Index i ties each string to its colour, so these lists must keep the order of the ones
    // above. Painting goes from dark to light, and red after green, or the shadows would cover the
    // highlights and the leaves the flowers.
    green.forEach((d, i) => p.path(d, ['#2F6A48', '#5A9C58', '#9CCB72'][i])); red.forEach((d, i) => p.path(d, ['#A8283E', '#E04E56', '#FFA09A'][i]));
  }
  // Two hooks, where the sign belongs.
  p.path(box(120, 350, 1180, 120), teal.dark); p.path(box(130, 358, 1160, 104), p.linear(0, 358, 0, 462, [0, teal.light], [1, teal.base]));
  for (const x of [300, 1120]) p.path(`M${x} 380V412Q${x} 428 ${x + 16} 424`, 'none', { stroke: '#F0C25C', strokeWidth: 9, strokeLinecap: 'round' });
  // The window, and what goes on behind it.
  p.path(box(120, 470, 1180, 720), teal.base);
  p.path(box(160, 560, 720, 480), p.linear(0, 560, 0, 1040, [0, '#FFD48A'], [1, '#E8925A']));
  p.inside(box(160, 560, 720, 480), () => {
    for (const x of [260, 420, 600, 780]) { p.path(`M${x} 560V690`, 'none', { stroke: '#7A4A3A', strokeWidth: 6 }); p.fill([[x - 36, 730, 'c'], [x - 20, 690], [x + 20, 690], [x + 36, 730, 'c']], '#B8643F'); p.glow(x, 750, 90, 80, '#FFF6D0', 0.8); }
    for (const x of [230, 470, 700]) { p.path(box(x - 70, 950, 140, 90), '#FFF2E0'); p.path(box(x - 76, 940, 152, 16), '#FFFFFF'); }
    // They are placed at y 1090, which is 50 below the lower edge of the pane at 1040, so the
    // window cuts them off and they seem to stand behind the sill.
    for (const [x, w] of [[310, 'cook'], [620, 'nurse']]) somebody(p, [x, 1090], 0.34, 'waits-' + w);
    p.fill([[160, 1040, 'c'], [420, 560, 'c'], [520, 560, 'c'], [260, 1040, 'c']], '#FFFFFF', { opacity: 0.18 });
  });
  p.fill(star([770, 690], 52), '#FFF2B0'); p.fill(star([770, 690], 40), '#F0C25C');
  // The roofs on the other side lie in the glass.
  p.inside(box(160, 560, 720, 480), () => p.path('M160 560H880V690L820 650L760 690V720H690V670L630 630L570 670V740H470V690L410 650L350 690V730H270V700L215 660L160 700Z', '#A8D0E4', { opacity: 0.2 }));
  // The shade that the awning throws on the glass. It has gone by y 640, just below the tips of
  // the awning at 622, which is painted later and covers the dark beginning.
  p.path('M160 560H880V640H160Z', p.linear(0, 560, 0, 640, [0, '#3A1830', 0.55], [1, '#3A1830', 0]));
  p.path('M520 560V1040M160 830H880', 'none', { stroke: teal.dark, strokeWidth: 12 }); p.path('M515 560V1040M160 825H880', 'none', { stroke: teal.light, strokeWidth: 3, opacity: 0.8 });
  p.path(box(146, 1040, 748, 18), p.linear(0, 1040, 0, 1058, [0, '#9AD0C4'], [1, teal.dark]));
  // The lighter box is 6 in from the left and the top but shares the right and lower edges with
  // the dark one: for x 168 both end at 384 and 1166. So the dark shows on two sides only, and the
  // panel looks sunk with the light from the left.
  for (const x of [168, 412, 656]) { p.path(box(x, 1080, 216, 86), teal.dark); p.path(box(x + 6, 1086, 210, 80), p.linear(x, 1080, x + 200, 1166, [0, teal.light], [0.3, teal.base], [1, '#235660'])); }
  // The door.
  p.path(box(950, 560, 270, 630), teal.dark); p.path(box(966, 576, 238, 614), p.linear(966, 0, 1204, 0, [0, '#D8584E'], [1, '#A03A40']));
  p.path(box(1000, 620, 170, 300), '#FFD48A'); p.path(box(1000, 960, 170, 180), '#8E3038', { opacity: 0.6 }); p.ellipse(1182, 900, 12, 12, '#F0C25C');
  // The awning.
  for (let i = 0; i < 13; i++) { const x = 100 + i * 94, u = 84 + i * 96.5; p.fill([[x, 474, 'c'], [x + 94, 474, 'c'], [u + 96.5, 590, 'c'], [u + 48, 622], [u, 590, 'c']], i % 2 ? '#FFF4E4' : '#C8404E'); }
  // One shade over all the stripes, clear at the top and darkest at the lower edge. Its corners
  // follow the stripes, which widen from 94 at the wall to 96.5 at the front.
  p.path('M100 474H1322L1340 594H84Z', p.linear(0, 474, 0, 600, [0, '#4A1C3A', 0], [1, '#4A1C3A', 0.25]));
  // The pavement, and the road.
  p.path('M0 1180H1620V1920H0Z', '#C8B4B0');
  // The function gives the same left and right edge whatever it is asked, so the paving runs
  // across the full width of 1620.
  flagstones(p, 1180, () => [0, 1620], ['#9A8890', '#CDBCBA', '#E4D6CE'], { foot: '#8A7888', seed: 12 });
  p.path('M0 1180H1620V1230H0Z', p.linear(0, 1180, 0, 1230, [0, '#4A2A4A', 0.4], [1, '#4A2A4A', 0]));
  // A van, and a sign that is the wrong way round in it.
  p.ellipse(1440, 1300, 330, 34, '#4A3450', { opacity: 0.5, blur: 10 });
  // The body goes on to x 1700, past the picture's edge at 1620, so the van is cut off and no
  // right side has to be drawn.
  cloth(p, { base: '#F0E2C8', dark: '#A08A88', light: '#FFFBEA' }, [[1190, 800, 'c'], [1220, 770], [1700, 770, 'c'], [1700, 1250, 'c'], [1190, 1250, 'c']], { from: [1190, 770], to: [1700, 1250], rim: false });
  p.path(box(1224, 806, 400, 390), '#3A2C40'); p.path(box(1190, 1232, 440, 30), '#5A4A5C');
  for (const x of [1204, 1600]) p.ellipse(x, 1216, 12, 18, '#E0504A');
  for (const x of [1290, 1560]) p.ellipse(x, 1270, 44, 44, '#2A2034');
}

/** What four men carry: a long board in brown paper and string. */
function wrappedSign(p) {
  // The turn is about the middle of the board, so it tilts without moving away: at 4 degrees the
  // right end rises by about 26 and the left end sinks by as much.
  p.group({ transform: 'rotate(-4 1130 1110)' }, () => {
    cloth(p, { base: '#C08E5C', dark: '#74503C', light: '#E8C08A' }, [[760, 1040, 'c'], [1500, 1040, 'c'], [1500, 1170, 'c'], [760, 1170, 'c']], { from: [760, 1040], to: [1500, 1170], rim: false, folds: [[[800, 1060], [900, 1100], [980, 1160]], [[1200, 1050], [1260, 1110], [1380, 1160]]] });
    // The strings stick out by 2 above and below the paper, 1038 to 1172 against 1040 to 1170, so
    // they look wound round it and not drawn on it.
    for (const x of [900, 1130, 1360]) p.path(`M${x} 1038V1172`, 'none', { stroke: '#FFF2DC', strokeWidth: 6 });
    p.path('M760 1104H1500', 'none', { stroke: '#FFF2DC', strokeWidth: 6 });
  });
}

/** The wall of a carriage with its window, through which one looks out. */
function carriageWindow(p, outside) {
  // This one outline serves for the view, the hole in the wall and both strokes of the frame. A
  // change here keeps those in step, but the highlight on the frame, the curtains and the sheen
  // have coordinates of their own.
  const wood = { base: '#6A3A40', dark: '#34182C', light: '#A8685A' }, pane = 'M250 150H1370Q1430 150 1430 210V1080Q1430 1140 1370 1140H250Q190 1140 190 1080V210Q190 150 250 150Z';
  // The view has to be painted before the wall, which leaves it open through the hole, and before
  // the frame and curtains, which overlap its edge.
  p.inside(pane, outside);
  p.fill([[240, 1140, 'c'], [700, 150, 'c'], [860, 150, 'c'], [400, 1140, 'c']], '#FFFFFF', { opacity: 0.06 });
  // The page and the pane are one path. Both run the same way round, so with the usual fill rule
  // the window would be filled in too; with evenodd the pane is crossed twice and stays open.
  p.path(`M0 0H1620V1920H0Z${pane}`, p.linear(0, 0, 1620, 1200, [0, '#8A4E4A'], [0.5, wood.base], [1, wood.dark]), { fillRule: 'evenodd' });
  for (const x of [60, 130, 1490, 1560]) p.path(`M${x} 0V1920`, 'none', { stroke: wood.dark, strokeWidth: 7, opacity: 0.6 });
  // A stroke lies half on each side of its line, so the dark one covers 23 each way and hides the
  // seam between view and wall. The narrower brass one on top leaves 12 of the dark showing on
  // either side.
  p.path(pane, 'none', { stroke: wood.dark, strokeWidth: 46 }); p.path(pane, 'none', { stroke: '#D9A95E', strokeWidth: 22 });
  p.path('M250 142H1370Q1438 142 1438 210V700', 'none', { stroke: '#FFE9B8', strokeWidth: 5, opacity: 0.8 });
  // Curtains, tied back, and the board under the window.
  for (const side of ['', 'translate(1620 0) scale(-1 1)']) p.group({ transform: side || undefined }, () =>
    cloth(p, { base: '#5A3A8A', dark: '#2A1A50', light: '#8E6AC0' }, [[110, 90, 'c'], [400, 90, 'c'], [372, 380], [262, 660], [214, 760], [240, 960], [226, 1170, 'c'], [110, 1170, 'c']], { from: [110, 90], to: [400, 900], rim: false, folds: [170, 230, 300].map((x, i) => [[x, 110], [x - 14, 420], [200 - i * 16, 740]]), width: 18 }));
  // The rod covers y 74 to 94 and is painted after the curtains, so it hides their straight upper
  // edge at 90.
  p.path('M60 84H1560', 'none', { stroke: '#D9A95E', strokeWidth: 20, strokeLinecap: 'round' });
  p.path('M0 1190H1620V1270H0Z', p.linear(0, 1190, 0, 1270, [0, '#D0906A'], [1, '#7A4644'])); p.path('M0 1270H1620V1300H0Z', '#3A1C2C');
  // Under it, the panelling, and the heating behind its brass.
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1920, [0, '#6A3A44'], [0.4, '#4A2438'], [1, '#1E1026']));
  // The dark line runs up the left side and along the top, the light one down the right and along
  // the bottom. That makes the panels look sunk; the other way round they would stand out.
  for (const [x, w] of [[180, 330], [1110, 330]]) { p.path(`M${x} 1350h${w}v420h${-w}Z`, '#5A2E3C'); p.path(`M${x} 1770V1350h${w}`, 'none', { stroke: '#2A1226', strokeWidth: 9 }); p.path(`M${x + w} 1350v420h${-w}`, 'none', { stroke: '#A8645C', strokeWidth: 5, opacity: 0.5 }); }
  // Sixteen bars 31 apart, from x 580 to 1045, stay inside the opening of 560 to 1060. They are
  // joined into one path, and the border comes last, over the edge of the opening.
  p.path('M560 1350H1060V1770H560Z', '#2A1226'); p.path(Array.from({ length: 16 }, (_, i) => `M${580 + i * 31} 1364V1760`).join(''), 'none', { stroke: p.linear(0, 1350, 0, 1770, [0, '#E3B062'], [1, '#5A3230']), strokeWidth: 13 }); p.path('M560 1350H1060V1770H560Z', 'none', { stroke: '#C08A50', strokeWidth: 11 });
  // The little table that folds out, with two glasses of tea that nobody has drunk.
  p.path('M560 1214H1060L1100 1262H520Z', p.linear(520, 0, 1100, 0, [0, '#F0B888'], [0.5, '#C88660'], [1, '#8A5248'])); p.path('M520 1262H1100V1282H520Z', '#5E3034');
  // Each glass is built up in order: shadow, glass, tea from 1158 down, metal holder from 1188
  // down, handle, steam. The holder covers the tea except for the 30 between those two heights.
  // The undefined in the steam's call only fills a place, so that the options arrive as the sixth
  // argument.
  for (const x of [690, 920]) { p.ellipse(x + 12, 1244, 58, 9, '#4A2430', { opacity: 0.5 }); p.path(`M${x - 34} 1130H${x + 34}L${x + 29} 1240H${x - 29}Z`, p.linear(x - 34, 0, x + 34, 0, [0, '#F4E6E6', 0.6], [0.5, '#D89A5A', 0.55], [1, '#F4E6E6', 0.5])); p.path(`M${x - 31} 1158H${x + 31}L${x + 28} 1238H${x - 28}Z`, '#B4602E', { opacity: 0.8 }); p.path(`M${x - 35} 1188H${x + 35}L${x + 31} 1242H${x - 31}Z`, p.linear(x - 34, 0, x + 34, 0, [0, '#FFF0C8'], [0.4, '#C8A068'], [1, '#6A4838'])); p.path(`M${x + 34} 1194q34 2 30 24q-4 20 -32 16`, 'none', { stroke: '#C8A068', strokeWidth: 8 }); for (const k of [-10, 10]) p.brush([[x + k, 1120], [x + k - 8, 1090], [x + k + 8, 1058], [x + k - 2, 1024]], '#FFFFFF', 9, undefined, { opacity: 0.3 }); }
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1920, [0, '#1A0E22', 0], [1, '#1A0E22', 0.8]));
}

/** A telephone box that stands on the point, lit from within. */
function phoneBox(p, [x, y], size) {
  // The origin is the foot of the box, and everything above the ground has a negative y. Standing
  // at y 1240 with size 0.86, the roof at -790 ends up near 561, and the scaling never lifts the
  // box off its point.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.glow(0, -340, 520, 620, '#FFD98A', 0.42);
    p.ellipse(0, 6, 210, 24, '#0C0820', { opacity: 0.6, blur: 8 });
    p.fill([[-130, 10, 'c'], [130, 10, 'c'], [220, 330, 'c'], [-220, 330, 'c']], p.linear(0, 10, 0, 330, [0, '#FFD98A', 0.45], [1, '#FFD98A', 0]), { blur: 12 });
    p.path(box(-140, -720, 280, 724), p.linear(-140, 0, 140, 0, [0, '#3C8C86'], [0.5, '#286A70'], [1, '#143A4A']));
    p.path('M-160 -720Q-150 -780 0 -790Q150 -780 160 -720Z', p.linear(-160, 0, 160, 0, [0, '#4FA39C'], [1, '#1A4656']));
    p.path(box(-112, -690, 224, 50), '#FFF2C8');
    p.path('M-20 -664Q0 -686 20 -664', 'none', { stroke: '#286A70', strokeWidth: 9, strokeLinecap: 'round' });
    p.path(box(-112, -618, 224, 590), p.linear(0, -618, 0, -28, [0, '#FFF6D6'], [0.6, '#FFD98A'], [1, '#D8904E']));
    // The telephone, which rings.
    p.path(box(-50, -470, 104, 150), '#2A2440'); p.ellipse(4, -390, 32, 32, '#4A4268'); p.ellipse(4, -390, 14, 14, '#C8BEE0');
    p.path('M-56 -486Q2 -520 60 -486', 'none', { stroke: '#1A1630', strokeWidth: 24, strokeLinecap: 'round' });
    p.path('M54 -340Q90 -250 40 -220Q0 -200 20 -150', 'none', { stroke: '#1A1630', strokeWidth: 6 });
    // Two arcs on each side for the ringing. The outer one begins 20 further out and is taller, 88
    // against 60, so the sound seems to spread.
    for (const side of [-1, 1]) for (const k of [0, 1]) p.path(`M${side * (78 + k * 20)} ${-520 - k * 14}Q${side * (92 + k * 20)} -490 ${side * (78 + k * 20)} ${-460 + k * 14}`, 'none', { stroke: '#C8505A', strokeWidth: 6, strokeLinecap: 'round' });
    p.path(box(-70, -290, 140, 16), '#7A5A48');
    // The bars of the door come after the telephone, so that it is seen through the glass and not
    // in front of it.
    p.path('M-38 -618V-28M38 -618V-28M-112 -420H112M-112 -224H112', 'none', { stroke: '#1F5860', strokeWidth: 9 });
    p.path(box(-112, -618, 224, 590), 'none', { stroke: '#143A4A', strokeWidth: 12 });
    p.path('M-134 -716V0', 'none', { stroke: '#8AD0C4', strokeWidth: 5, opacity: 0.7 });
  });
}

/** The kitchen table from above: the oilcloth is turned back, and there are keys on the wood, in pencil. */
function drawnPiano(p) {
  const random = dice(20);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1500, [0, '#D8A26C'], [0.5, '#BC8050'], [1, '#7E4C3C']));
  // Forty-six lines of grain, 42 apart with up to 20 of chance, reach the bottom of the picture.
  // Every third one is light, and the ends lie outside the page so that no line begins in view.
  for (let i = 0; i < 46; i++) { const y = i * 42 + random() * 20; p.brush([[-20, y], [500, y + random() * 26 - 13], [1100, y + random() * 26 - 13], [1640, y]], i % 3 ? '#8E5A3C' : '#E8BC88', 4 + random() * 5, undefined, { opacity: 0.45 }); }
  for (const y of [330, 1500]) p.path(`M0 ${y}H1620`, 'none', { stroke: '#5E3430', strokeWidth: 7 });
  p.glow(620, 500, 1000, 800, '#FFE2A0', 0.4);
  // Fourteen white keys. Nobody has drawn the last A.
  p.group({ transform: 'rotate(-3 810 800)' }, () => {
    const pencil = (d, width, opacity) => { p.path(d, 'none', { stroke: '#3A2C44', strokeWidth: width, opacity, strokeLinecap: 'round', strokeLinejoin: 'round' }); };
    for (let i = 0; i < 14; i++) {
      const x = 110 + i * 100;
      // Counted from C, place 12 is the second A. Leaving it out here, before any random number is
      // taken, keeps an empty space from 1310 to 1410; the other thirteen keys use four random
      // numbers each.
      if (i === 12) continue;
      p.path(box(x + 3, 563, 94, 557), '#FFF4DC', { opacity: 0.16 });
      pencil(`M${x} ${560 + random() * 6}L${x + 2 - random() * 5} 1124H${x + 100}L${x + 101 - random() * 4} 560`, 6, 0.75);
      pencil(`M${x + 4} ${568 + random() * 6}L${x + 6} 1116`, 3, 0.4);
    }
    // The upper line breaks off at 1316 and begins again at 1408, so the missing key has no top
    // edge either.
    pencil('M106 560L700 556L1316 562M1408 560H1512', 7, 0.8);
    // Number i is a black key over the joint between white keys i - 1 and i. Joints 3, 7 and 10
    // have none, as between E and F or B and C, and 12 and 13 are left out because they touch the
    // missing A. Each key is hatched with 25 slanting strokes gathered into one path.
    for (const i of [1, 2, 4, 5, 6, 8, 9, 11]) { const x = 76 + i * 100; let d = ''; for (let y = 566; y < 890; y += 13) d += `M${x} ${y + 10}L${x + 60} ${y - 2}`; p.path(box(x, 562, 60, 330), '#3A2C44', { opacity: 0.45 }); pencil(d, 7, 0.7); pencil(`M${x} 562V892H${x + 60}V562`, 6, 0.85); }
  });
  // What lay over it for years.
  const fold = [[-40, -40, 'c'], [1660, -40, 'c'], [1660, 250, 'c'], [1240, 330], [800, 372], [380, 440], [-40, 470, 'c']];
  // The same outline 26 lower, blurred, so the cloth seems to lie above the wood. The third entry
  // of each point is handed on, or the shadow would lose the corners of its shape.
  p.fill(fold.map(([x, y, c]) => [x, y + 26, c]), '#3A1C2C', { opacity: 0.5, blur: 14 });
  cloth(p, { base: '#E8DCC8', dark: '#9A7E8A', light: '#FFF8EA', weave: 'check', trim: '#C8505A' }, fold, { from: [0, 0], to: [1600, 460], rim: false, folds: [[[300, 40], [420, 200], [380, 420]], [[900, 20], [860, 180], [940, 350]]], width: 26 });
  // The light on the turned edge follows the lower outline of the cloth 16 to 18 above it, so a
  // change to the fold has to be made here too.
  p.brush([[-40, 452], [380, 424], [800, 356], [1240, 314], [1660, 234]], '#FFFDF4', 30, () => 1);
  p.path('M1180 1260l150 -44l12 14l-152 46l-26 2z', '#F0B040'); p.path('M1154 1278l26 -18l10 16z', '#3A2C44');
}

/** Her powder, lilies, and what Marlow has put down between them. */
function photographOnPowder(s) {
  // The whole scene is needed and not just its painter, because the photograph asks it for a
  // painted figure and the end calls its sink.
  const { p } = s, random = dice(3);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 900, [0, '#4A1C44'], [1, '#8A3A5C']));
  for (let i = 0; i < 9; i++) { const x = 40 + i * 192; p.glow(x, 190, 190, 190, '#FFD98A', 0.7); p.ellipse(x, 190, 46, 46, '#FFF6DA'); }
  p.path('M0 270H1620V700H0Z', p.linear(0, 270, 1620, 700, [0, '#C88AA8'], [0.5, '#7A4070'], [1, '#A8648C'])); p.path('M300 700L620 270H740L420 700Z', '#FFFFFF', { opacity: 0.14 });
  p.path('M0 690H1620V730H0Z', '#E3B062');
  p.path('M0 730H1620V1920H0Z', p.linear(0, 730, 0, 1900, [0, '#C07A52'], [0.4, '#96523E'], [1, '#3A1A2A']));
  for (let i = 0; i < 16; i++) p.brush([[-20, 780 + i * 60], [700, 770 + i * 62 + random() * 20], [1640, 790 + i * 60]], '#6E3632', 6, undefined, { opacity: 0.5 });
  // Lilies in a vase on the left, a box of powder and its puff on the right.
  for (const [x, y, a] of [[120, 330, -30], [270, 240, 8], [390, 390, 40]]) {
    // The stems all start at 250, 800, which is below the vase's rim at 760. The vase is painted
    // after them and hides where they meet.
    p.brush([[250, 800], [(x + 250) / 2, (y + 820) / 2], [x, y]], '#3E7A54', 18, () => 1);
    // The petals go from the outside in, so the middle one lies on top. The remainder of -1 by 2
    // is -1 in JavaScript, which counts as true, so both petals next to the middle get the pinker
    // shade.
    p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { for (const k of [-2, 2, -1, 1, 0]) p.fill([[0, 40, 'c'], [k * 34 - 30, -60], [k * 52, -150, 'c'], [k * 34 + 30, -60]], p.linear(0, -150, 0, 40, [0, '#FFFFFF'], [1, k % 2 ? '#F0C8D0' : '#FBE6E4'])); for (const k of [-1, 0, 1]) p.path(`M0 0L${k * 22} -70`, 'none', { stroke: '#E8A03C', strokeWidth: 7, strokeLinecap: 'round' }); });
  }
  cloth(p, { base: '#4FA3A0', dark: '#1F5660', light: '#A0DAD0' }, [[170, 760, 'c'], [330, 760, 'c'], [350, 900], [320, 1040, 'c'], [180, 1040, 'c'], [150, 900]], { from: [150, 0], to: [350, 0], rim: false });
  p.ellipse(1330, 1010, 240, 50, '#3A1424', { opacity: 0.5, blur: 12 });
  cloth(p, { base: '#E8A0B0', dark: '#9A4A6A', light: '#FFD8DC' }, [[1130, 850, 'c'], [1530, 850, 'c'], [1520, 990], [1330, 1030], [1140, 990]], { from: [1130, 0], to: [1530, 0], rim: false });
  p.ellipse(1330, 850, 200, 46, '#F6C8B4'); p.ellipse(1330, 854, 176, 36, '#FBE2D0'); p.ellipse(1390, 820, 96, 62, '#FFF4F0'); p.ellipse(1390, 790, 22, 18, '#D8586C');
  // Pale. Good coat. The kind of mouth that has never had to raise its voice.
  p.group({ transform: 'translate(770 900) rotate(-7)' }, () => {
    p.path(box(-236, -300, 480, 640), '#2A0E20', { opacity: 0.55, blur: 14 });
    // The paper leaves a border of 30 at the top and sides of the picture and 70 below it.
    p.path(box(-240, -320, 480, 640), '#F6EEDF');
    // The three colour rows add up to 1.14, 1.01 and 0.90, so a middle grey of 0.5 becomes 0.57,
    // 0.505 and 0.45: brownish, like an old print. The last row keeps the transparency. Without
    // the sRGB setting SVG would reckon in linear light and the tones would come out differently.
    // The returned id is what the url below refers to.
    const grey = p.define(id => `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="0.37 0.64 0.13 0 0 0.32 0.58 0.11 0 0 0.28 0.52 0.1 0 0 0 0 0 1 0"/></filter>`);
    p.inside(box(-210, -290, 420, 540), () => {
      p.path(box(-210, -290, 420, 540), p.linear(0, -290, 0, 250, [0, '#8E8478'], [1, '#4A423E']));
      // The shift is applied before the scale, so the point 810, 1030 of the figure lands on the
      // middle of the group. The opening then shows about x 563 to 1057 and y 689 to 1324 of it.
      // The filter is on this group alone, and the backdrop keeps its own colours.
      p.group({ transform: 'scale(0.85) translate(-810 -1030)', filter: `url(#${grey})` }, () => s.painted('booth/photograph'));
    });
    p.path(box(-210, -290, 420, 540), 'none', { stroke: '#CDBFA8', strokeWidth: 4 });
  });
  // The grains fall between y 1180 and 1310, across the lower edge of the photograph, and come
  // after it so that some lie on the paper.
  for (let i = 0; i < 70; i++) p.ellipse(560 + random() * 560, 1180 + random() * 130, 3 + random() * 5, 2 + random() * 3, '#FBE2D0', { opacity: 0.7 });
  s.sink('#2A0E20', 0.7);
}

/**
 * Each key is a place and a picture of it, and each value has a draw that gets the scene. Most
 * paint within the ground callback; the piano and the photograph call ground with nothing in it
 * and paint afterwards.
 */
export const once = {
  // One pan, and the oven's still warm.
  'kitchen/night': { draw(s) {
    s.ground(() => {
      // The borrowed kitchen has to come first, since the oven is painted over it at fixed
      // coordinates that belong to that room.
      s.lend('kitchen/kitchen.svg', [0.36, 0.31, 0.54], ['flames', 'flames_back']);
      oven(s);
    });
  } },

  // For once nobody's sitting at it.
  'kitchen/candle': { draw(s) {
    s.ground(() => {
      s.lend('kitchen/kitchen.svg', [0.44, 0.36, 0.5], ['flames', 'flames_back']);
      s.p.lit([0.95, 0.8, 0.78], () => tableForTwo(s.p));
      // Centred on the candle, whose flame stands at x 810 between 884 and 966. It is outside the
      // lit callback, so the table's tint is not asked for here.
      s.shine('flickers', 810, 940, 560, 480, '#FFC066', 0.6);
    });
  } },

  // It's the wrong way round in the van, and it takes four men.
  'kitchen/front': { draw(s) {
    s.ground(() => {
      const { p } = s;
      restaurantFront(p);
      crowd(p, [{ y: 1210, size: 0.4, groups: [[-10, 560, 8]] }], { seed: 8, of: 'waits' });
      // The three to the right of 1000 are turned round, the one at 860 is not. They stand lower
      // and are larger than the crowd, 1330 and 0.46 against 1210 and 0.4, and so look nearer.
      for (const [x, who] of [[860, 'fisher'], [1010, 'miner'], [1210, 'driver'], [1370, 'pilot']]) somebody(p, [x, 1330], 0.46, 'waits-' + who, { flip: x > 1000 });
      // After the four, so that the board, from x 760 to 1500, passes in front of all of them.
      wrappedSign(p);
    });
  } },

  // A lamp, and a long empty platform with one person on it.
  'train/window': { draw(s) {
    s.ground(() => carriageWindow(s.p, () => {
      // The platform is put in as raw markup that points to another drawing, so its relative path
      // must hold from wherever the finished picture is kept. It is enlarged first and then moved:
      // its point 800, 1000 comes to 1090, 1090.
      s.p.group({ transform: 'translate(90 -160) scale(1.25)' }, () => s.p.body.push('<use href="../linden/left.svg"/>'));
      s.p.lit([0.72, 0.7, 0.98], () => somebody(s.p, [930, 1120], 0.5, 'guest-emil'));
    }));
  } },

  'carver/phone': { draw: s => s.place('carver/street.svg', {}, () => phoneBox(s.p, [1350, 1240], 0.86)) },
  'sewing/shop': { draw: s => s.ground(() => sewingShop(s.p)) },
  'orchard/cot': { draw: s => s.ground(() => plankRoom(s.p)) },
  'linden/piano': { draw(s) { s.ground(() => {}); s.group(undefined, () => drawnPiano(s.p)); s.sink('#2A1428', 0.6); } },
  'booth/photograph': { draw(s) { s.ground(() => {}); photographOnPowder(s); } },

  // At half past seven it gets light, from below, as it does over water.
  'unlit/dawn': { draw(s) {
    s.ground(() => {
      const { p } = s;
      s.lend('saltmere/grey.svg', [0.94, 0.74, 0.92]);
      // Three washes meet at y 800 and 1150 without a gap. The warmest colours lie on both sides
      // of 800, which puts the light at the horizon, and none is opaque, so the borrowed sea shows
      // through.
      p.path('M0 0H1620V800H0Z', p.linear(0, 0, 0, 800, [0, '#2A2860', 0.6], [0.5, '#A8709C', 0.3], [1, '#FFB48A', 0.5]));
      p.path('M0 800H1620V1150H0Z', p.linear(0, 800, 0, 1150, [0, '#FFC49A', 0.6], [0.5, '#D88AA0', 0.25], [1, '#4A3A7A', 0.3]));
      p.path('M0 1150H1620V1920H0Z', p.linear(0, 1150, 0, 1920, [0, '#4A3A7A', 0.2], [1, '#1E183E', 0.6]));
      // A wide, flat glow just above the line at 800, painted after the washes so that they do not
      // dull it.
      p.group({ 'data-light': 'breathes' }, () => p.glow(900, 790, 900, 150, '#FFEAC8', 0.75));
    });
  } },
};
