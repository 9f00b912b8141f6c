// What the last two days of "Velvet Alibi" tell of, from so near that one sees it.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { depth } from './depth.js';
import { writes } from './objects.js';
import { far, gown, night, still } from './takings.js';

/**
 * Both lists run from the lightest tone through the middle one to the darkest. The gradient helper
 * below takes them apart by position and sets them at 0, 0.4 and 1, and the pictures also read
 * them by index, such as steel[2] for the dark edge of a lamp. A list handed to it needs three
 * tones in this order; swapped ones would turn the light round.
 */
const brass = ['#FFF4C4', '#D8A04C', '#6E4028'], steel = ['#F8F6FF', '#A8A6C0', '#4A4868'];

/** A gradient over three tones of a metal, across from one x to another. */
const across = (p, from, to, [lit, base, dark]) => p.linear(from, 0, to, 0, [0, lit], [0.4, base], [1, dark]);

/** Where thick cloth folds: dark on one side, and light on the other. */
function softFold(p, points, width, { dark, light }) {
  // The dark stroke goes down first, because the light one partly covers it. Its blur grows with
  // the width: a fold 90 wide gets 13 here and 10 on the next line. Only dark and light are read
  // from the palette, so the object that colours a cloth will do as it is. Nothing here clips the
  // strokes; where folds run past an outline, the caller wraps the calls in p.inside.
  p.brush(points, dark, width, undefined, { opacity: 0.55, blur: Math.round(width / 7) });
  // The same line, moved by shares of the width: for 90 that is 37.8 to the left and 27 up, at a
  // width of 45. As the move scales with the fold, wide and narrow folds look lit from the same
  // side. map makes new points, so the caller's list isn't changed.
  p.brush(points.map(([x, y]) => [x - width * 0.42, y - width * 0.3]), light, width * 0.5, undefined, { opacity: 0.5, blur: Math.round(width / 9) });
}

/** Steam that rises from something wide. */
function steamOver(p, [x, y], tone = '#FFF4E8') {
  // Three plumes that start 20 under the given point and end 500 above it. The sign of k turns the
  // sway round and its size flattens it, so neighbours don't bend alike, and their three durations
  // keep them out of step. The width starts at 0.3, is widest near t = 0.47 with about 0.49, and
  // closes to 0 at t = 1. Past 1 the power of a negative number would give NaN.
  for (const [u, k, width, opacity, seconds] of [[-90, 1, 90, 0.3, 5.2], [20, -1, 110, 0.26, 6.4], [110, 0.8, 70, 0.32, 4.6]]) p.moves('waft', [x + u, y], seconds, () => p.brush([[x + u, y + 20], [x + u - 44 * k, y - 110], [x + u + 40 * k, y - 240], [x + u - 30 * k, y - 380], [x + u + 30 * k, y - 500]], tone, width, t => (0.3 + t) * (1 - t) ** 0.7, { opacity, blur: 14 }));
}

/** A white reel that turns; `full` is how much tape is on it. */
function spool(p, [x, y], r, full) {
  // An empty reel still shows a ring of tape: the radius goes from 0.44 r when full is 0 to 0.9 r
  // when it is 1. For r = 99 and full = 0.3 it comes to about 57. The arm is a single shape that
  // points straight up; the loop below turns it.
  const tape = r * (0.44 + 0.46 * full), arm = `M${x - r * 0.17} ${y - r * 0.2}L${x - r * 0.27} ${y - r * 0.95}H${x + r * 0.27}L${x + r * 0.17} ${y - r * 0.2}Z`;
  p.ellipse(x + 8, y + 14, r, r, '#0A0614', { opacity: 0.6, blur: 7 });
  p.ellipse(x, y, tape, tape, p.radial(x - r * 0.3, y - r * 0.4, r * 1.5, [0, '#B8705A'], [0.5, '#6A3434'], [1, '#341824']));
  // The rings stay inside the tape, because the limit shrinks with it. With full = 0.3 the limit
  // is about 0.55 and two rings are drawn, at 0.4 and 0.48; with 0.7 it is about 0.72 and there
  // are five.
  for (let k = 0.4; k < 0.95 * tape / r; k += 0.08) p.ellipse(x, y, r * k, r * k, 'none', { stroke: '#E8A888', strokeWidth: 2, opacity: 0.3 });
  // Only the arms and the hub are in the moving group. The tape and the rim are plain circles
  // whose turning wouldn't show, and outside the group their highlights stay at the upper left
  // instead of going round with the reel.
  p.moves('reel', [x, y], 40, () => {
    for (const a of [0, 120, 240]) p.path(arm, p.linear(x - r * 0.2, y - r, x + r * 0.2, y - r * 0.2, [0, '#FFFFFF'], [0.6, '#F0E0E0'], [1, '#B8A0B0']), { transform: `rotate(${a} ${x} ${y})` });
    p.ellipse(x, y, r * 0.32, r * 0.32, '#F4E8E6'); p.ellipse(x, y, r * 0.09, r * 0.09, '#5A4458');
  });
  // The rim comes last to hide the ends of the arms. For r = 99 the stroke covers the radii from
  // 90 to 100, and the outer corners of an arm lie at about 98. A thinner stroke or longer arms
  // would let them stick out.
  p.ellipse(x, y, r - 4, r - 4, 'none', { stroke: p.linear(x - r, y - r, x + r, y + r, [0, '#FFFFFF'], [0.5, '#F4E6E4'], [1, '#A890A4']), strokeWidth: 10 });
}

/** A tape machine, 480 wide, as one looks down on it; the point is the middle of its front's lower edge. */
function tapeMachine(p, [x, y], full) {
  // The first path of a button is its dark side and the second its face, 4 higher and 16 shorter,
  // so a dark strip 20 high stays visible under it. Here u is the left edge, counted from the
  // middle of the machine, and not the middle of the button.
  const grey = ['#A89CB0', '#746A82', '#3E3650'], button = (u, lit, tone, dark) => { p.path(`M${x + u} ${y - 258}h50v62h-50Z`, dark); p.path(`M${x + u} ${y - 262}h50v46h-50Z`, p.linear(0, y - 262, 0, y - 216, [0, lit], [1, tone])); };
  p.path(`M${x - 236} ${y - 30}H${x + 250}L${x + 290} ${y + 26}H${x - 220}Z`, '#0A0410', { opacity: 0.7, blur: 12 });
  // The top is 428 wide at the back and 480 at the front, which makes it look seen from above. It
  // ends at y - 170, while the front begins at y - 172 and is painted later, so no gap can open
  // between the two.
  p.path(`M${x - 214} ${y - 660}Q${x - 212} ${y - 684} ${x - 190} ${y - 684}H${x + 190}Q${x + 212} ${y - 684} ${x + 214} ${y - 660}L${x + 240} ${y - 170}H${x - 240}Z`, p.linear(x - 200, y - 684, x + 240, y - 170, [0, '#6A6080'], [0.4, '#4A4260'], [1, '#2E2844']));
  p.path(`M${x - 210} ${y - 650}L${x - 234} ${y - 176}M${x - 190} ${y - 680}H${x + 190}`, 'none', { stroke: '#C8BCD4', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.7 });
  // The tape runs from one reel to the other, past the heads.
  p.path(`M${x - 196} ${y - 480}L${x - 96} ${y - 346}H${x + 96}L${x + 196} ${y - 480}`, 'none', { stroke: '#B87A64', strokeWidth: 8, strokeLinejoin: 'round' });
  // What one reel lacks the other one has: full = 0.3 gives the second 0.7. The value should
  // therefore stay between 0 and 1. The reels are painted over both ends of the tape's path, and
  // the block of the heads on the next line over its middle. Their middles are 210 apart and their
  // radii make 198 together, which leaves 12 between them.
  spool(p, [x - 105, y - 540], 99, full); spool(p, [x + 105, y - 540], 99, 1 - full);
  p.path(`M${x - 76} ${y - 376}h152q12 0 12 12v34q0 12 -12 12h-152q-12 0 -12 -12v-34q0 -12 12 -12Z`, p.linear(0, y - 376, 0, y - 318, [0, steel[0]], [0.4, steel[1]], [1, steel[2]]));
  // Four white buttons and a red one, and a needle that trembles with what is heard.
  for (const u of [-216, -160, -104, 8]) button(u, '#FFFDF4', '#E8DCD8', '#9A8890');
  // The buttons stand 56 apart, and the loop above leaves out the place at -48 for this one. With
  // a width of 50 there are 6 between neighbours, so a wider button would touch the next.
  button(-48, '#FF9A8A', '#D8343E', '#7A1830');
  p.path(`M${x + 82} ${y - 262}h134v66h-134Z`, p.linear(0, y - 262, 0, y - 196, [0, '#FFF0B0'], [1, '#E8C070']));
  p.moves('sway', [x + 150, y - 190], 1.9, () => p.path(`M${x + 150} ${y - 202}L${x + 130} ${y - 250}`, 'none', { stroke: '#6A2430', strokeWidth: 7, strokeLinecap: 'round' }));
  // Its front.
  const front = `M${x - 240} ${y - 172}H${x + 240}V${y - 22}Q${x + 240} ${y} ${x + 218} ${y}H${x - 218}Q${x - 240} ${y} ${x - 240} ${y - 22}Z`;
  p.path(front, p.linear(x - 240, y - 172, x + 240, y, [0, grey[0]], [0.4, grey[1]], [1, grey[2]])); p.path(`M${x - 238} ${y - 170}H${x + 238}`, 'none', { stroke: '#E4D8E8', strokeWidth: 6, opacity: 0.85 });
  // Five slots, from -134 to -50; the next step would be -29, which the limit shuts out. They keep
  // clear of the rounded lower corners of the front.
  for (let v = -134; v < -30; v += 21) p.path(`M${x - 150} ${y + v}h300`, 'none', { stroke: '#2E2640', strokeWidth: 9, strokeLinecap: 'round', opacity: 0.75 });
}

/** One of Vivienne's paper crowns, on something; the point is the middle of its foot. */
function paperCrown(p, [x, y], size, angle, [lit, base, dark]) {
  // The crown is drawn about [0, 0] and then scaled, turned and moved, in that order, so its foot
  // stays on the given point whatever the size and angle. The front is 292 wide from tip to tip;
  // at a size of 0.74 that makes about 216.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.ellipse(14, 0, 134, 22, '#0A0410', { opacity: 0.5, blur: 8 });
    // The far side of the crown goes first. Its points are set between -136 and 136 and reach
    // higher than the notches of the front, so they show dark in the gaps once the front is
    // painted over them.
    p.path('M-118 -34Q0 -66 118 -34L136 -150L86 -92L44 -176L0 -100L-44 -176L-86 -92L-136 -150Z', dark);
    const front = 'M-122 -30L-146 -146L-92 -70L-54 -158L-2 -66L54 -160L92 -70L146 -146L122 -30Q0 28 -122 -30Z';
    p.path(front, p.linear(-140, -150, 140, 20, [0, lit], [0.4, base], [1, dark]));
    // The light wedges start at the three notches of the front and run down to y = 30, which is
    // lower than its curved foot. Without the clip they would hang out underneath, and their tips
    // would stick out over the notches.
    p.inside(front, () => { for (const u of [-92, -2, 92]) p.path(`M${u} -80L${u * 0.9 - 24} 30H${u * 0.9 + 10}Z`, lit, { opacity: 0.45 }); });
    p.path('M-118 -40Q0 16 118 -40', 'none', { stroke: lit, strokeWidth: 6, opacity: 0.85 });
  });
}

/** Side by side on her desk: the one that listens has a wire that goes into the wall, and the other one talks, under its crowns. */
function twoMachines(s) {
  const { p } = s, random = dice(14);
  still(s, () => {
    far(p, 5, '#3A1A40', () => {
      p.path('M-60 -60H1680V1200H-60Z', p.linear(0, 0, 1620, 700, [0, '#7A3E5C'], [0.5, '#4A2450'], [1, '#241236']));
      for (let x = -30; x < 1680; x += 120) p.path(`M${x} -60h58v1260h-58Z`, '#A85A74', { opacity: 0.2 });
    });
    // The desk begins at y = 400 and covers the lower part of the wall, which was painted down to
    // 1200. The thin light strip lies across the seam, from 394 to 408, and has to follow both.
    p.path('M0 400H1620V1920H0Z', p.linear(0, 400, 0, 1700, [0, '#D88A62'], [0.1, '#A85E4A'], [0.5, '#6A3438'], [1, '#1A0A1C'])); p.path('M0 394H1620V408H0Z', '#FFC894');
    // The ends of these lines are 70 apart and their middles 72, with up to 18 more by chance, so
    // the grain opens a little towards us and never runs quite parallel.
    for (let i = 0; i < 14; i++) p.brush([[-20, 440 + i * 70], [700, 430 + i * 72 + random() * 18], [1640, 446 + i * 70]], '#4A2030', 6, undefined, { opacity: 0.4 });
  });
  s.shine('breathes', 820, 560, 900, 760, '#FFC07A', 0.4);
  // The hole, with light from the other side, and the wire.
  s.shine('breathes', 640, 190, 230, 210, '#FFE0A0', 0.8);
  // Two uneven shapes, one within the other: the broken edge first and then the brighter opening.
  // The glow before it lies under both, so their outlines stay sharp.
  p.fill([[590, 190], [606, 146], [640, 134], [682, 152], [690, 194], [666, 230], [618, 234]], '#E8C8B8'); p.fill([[606, 190], [616, 158], [642, 148], [670, 164], [676, 192], [656, 216], [624, 218]], '#FFF4CC');
  const wire = [[644, 194], [610, 290], [500, 300], [390, 330], [380, 430], [460, 490]];
  // The light line is the wire once more, moved 3 left and 4 up and much thinner, which makes it
  // look round. The last point, [460, 490], lies below the back edge of the left machine at y =
  // 466. The machine is painted after this and hides the loose end, so the two lines can't change
  // places.
  p.brush(wire, '#0E0814', 17, () => 1); p.brush(wire.map(([x, y]) => [x - 3, y - 4]), '#8A7CA8', 5, () => 1);
  // The machines are 480 wide and their middles 524 apart, which leaves 44 between the fronts. The
  // second is painted over the shadow that the first throws to its right.
  tapeMachine(p, [548, 1150], 0.3); tapeMachine(p, [1072, 1150], 0.66);
  // All three feet lie just below the back edge of the right machine, at y = 466. The largest
  // crown comes last and lowest, and overlaps the other two: it spans about 955 to 1225, and they
  // reach to about 1092 and begin at about 1078. Another order would push it behind them.
  paperCrown(p, [984, 470], 0.74, -7, ['#C8F0E4', '#3E9A8A', '#12505A']); paperCrown(p, [1198, 480], 0.82, 8, ['#FFC0B8', '#D8424E', '#6A1434']); paperCrown(p, [1090, 500], 0.92, -2, ['#FFF2A8', '#F0BC48', '#8A4E28']);
  // The last call in each of these pictures, after all that has been painted. night is spread over
  // the arguments for which some of the others write a colour and a number themselves.
  s.sink(...night);
}

/** The can on the bar, which still drips. */
function drippingCan(s) {
  const { p } = s, green = ['#9AE0B0', '#2F7A5C', '#0E3436'];
  still(s, () => {
    far(p, 11, '#3A2148', () => {
      p.path('M-60 -60H1680V1100H-60Z', p.linear(0, 0, 1620, 1000, [0, '#6A4470'], [0.5, '#46284E'], [1, '#2A1636']));
      for (let x = -40; x < 1680; x += 92) p.path(`M${x} -60h40v1200h-40Z`, '#8A5A84', { opacity: 0.35 });
      p.path('M1230 60Q1010 130 1030 370Q1060 600 1310 600Q1150 520 1140 340Q1130 160 1230 60Z', '#C8B8A8', { opacity: 0.8 });
    });
    p.path('M0 900H1620V1920H0Z', p.linear(0, 900, 0, 1700, [0, '#E08A5C'], [0.1, '#B0523C'], [0.4, '#7A3034'], [1, '#240E1E'])); p.path('M0 896H1620V908H0Z', '#FFC49A');
    // The lines lie further apart towards us, by 80, 110 and 140, and get thicker from 4 to 7.
    // That is what makes the bar look flat and near; a line put between them should keep to both.
    for (const [y, w] of [[960, 4], [1040, 5], [1150, 6], [1290, 7]]) p.brush([[-20, y], [600, y + 12], [1640, y - 8]], '#5A2028', w, undefined, { opacity: 0.5 });
  });
  s.shine('breathes', 340, 300, 900, 800, '#FFDCB0', 0.35);
  // What has run out of it.
  const pool = [[316, 1100], [410, 1040], [600, 1016], [860, 1034], [1080, 1020], [1260, 1070], [1240, 1150], [1060, 1180], [860, 1160], [700, 1210], [500, 1190], [356, 1166]];
  // A blurred copy of the pool, 12 lower, goes under it and gives the water an edge. It is made
  // from the same points, so a change of the pool takes the shadow along.
  p.fill(pool.map(([x, y]) => [x + 4, y + 12]), '#3A1220', { opacity: 0.5, blur: 6 });
  // The third number in a stop is its opacity. The water lets the bar show through, most of all at
  // 0.3 along its length, where it is 0.65; the stroke after it closes the outline again.
  p.fill(pool, p.linear(300, 1016, 1260, 1200, [0, '#F8E8E8', 0.85], [0.3, '#A87A94', 0.65], [0.65, '#5A3A64', 0.75], [1, '#D8B0B8', 0.8])); p.fill(pool, 'none', { stroke: '#FFF0E4', strokeWidth: 4, opacity: 0.6 });
  p.brush([[360, 1128], [480, 1162], [640, 1180]], '#FFFFFF', 10, undefined, { opacity: 0.8, blur: 2 });
  // The can's reflection. It lies mostly where the body will stand, whose foot is at y = 1118, so
  // in the end only its lower edge and its blur show. It has to be moved together with the can.
  p.fill([[760, 1050], [900, 1040], [1130, 1044], [1160, 1090], [1100, 1140], [900, 1136], [780, 1110]], '#123C38', { opacity: 0.55, blur: 10 });
  // The spout behind the body, and its rose.
  const spout = [[840, 930, 'c'], [690, 800], [560, 610], [470, 480, 'c'], [520, 446, 'c'], [640, 580], [770, 720], [850, 760, 'c']];
  // The inner end of the spout reaches x = 850, well inside the body, whose left edge is near 790.
  // The body is painted later and hides the joint, and the end of the strut on the next line too.
  p.fill(spout, p.linear(500, 640, 700, 560, [0, '#123C3A'], [0.4, green[1]], [0.8, green[0]], [1, '#2F7A5C']));
  p.path('M640 690L850 610', 'none', { stroke: '#123C3A', strokeWidth: 24, strokeLinecap: 'round' }); p.path('M640 684L850 604', 'none', { stroke: green[1], strokeWidth: 15, strokeLinecap: 'round' });
  p.fill([[536, 430, 'c'], [480, 500, 'c'], [372, 480, 'c'], [470, 330, 'c']], p.linear(400, 350, 520, 500, [0, green[0]], [0.5, green[1]], [1, green[2]]));
  // The rose is drawn lying flat at [0, 0] and turned as a whole, so the holes can be given on a
  // level plate. They are lifted by 4, as the plate is, which keeps them in its middle. The darker
  // ellipse stays 4 lower and shows as the thickness of the metal.
  p.group({ transform: 'translate(418 404) rotate(-57)' }, () => { p.ellipse(0, 0, 98, 34, brass[2]); p.ellipse(0, -4, 96, 31, p.linear(-96, 0, 96, 0, [0, brass[2]], [0.5, brass[1]], [1, brass[0]])); for (const [u, v] of [[-60, -4], [-36, 8], [-34, -14], [-8, -4], [-10, 14], [-6, -22], [20, 8], [22, -14], [48, -4], [70, -2]]) p.ellipse(u, v - 4, 6, 4, '#3A1A1E'); });
  // The body.
  p.path('M900 560Q900 330 1090 330Q1306 340 1306 640Q1306 800 1206 880', 'none', { stroke: green[2], strokeWidth: 50 }); p.path('M896 560Q896 326 1086 326Q1298 336 1298 640Q1298 796 1200 874', 'none', { stroke: p.linear(890, 330, 1330, 860, [0, green[0]], [0.35, green[1]], [1, '#1A524A']), strokeWidth: 34 });
  const body = [[800, 570, 'c'], [790, 800], [774, 1070, 'c'], [860, 1106], [1000, 1118], [1140, 1106], [1226, 1070, 'c'], [1210, 800], [1200, 570, 'c']];
  // A single gradient from left to right makes the body round: dark at the very edge, brightest at
  // 0.14 and darkest at 0.93. The last stop is lighter again, so the right edge stands out from
  // the dark behind it.
  p.fill(body, p.linear(774, 0, 1226, 0, [0, '#1F5E50'], [0.14, green[0]], [0.34, '#3E8E6C'], [0.7, '#1E5A4C'], [0.93, green[2]], [1, '#4A7A8A']));
  // The bands run from 760 to 1240 and the body only from 774 to 1226, so the clip cuts them off
  // at its sides. Their curve sags like the rim of the opening; straight ones would make the can
  // look flat.
  p.inside(body, () => {
    for (const y of [620, 1010]) { p.path(`M760 ${y}Q1000 ${y + 64} 1240 ${y}`, 'none', { stroke: '#0E3436', strokeWidth: 16, opacity: 0.7 }); p.path(`M760 ${y - 9}Q1000 ${y + 55} 1240 ${y - 9}`, 'none', { stroke: green[0], strokeWidth: 6, opacity: 0.8 }); }
    p.path('M840 660L832 1000', 'none', { stroke: '#F0FFF0', strokeWidth: 18, strokeLinecap: 'round', opacity: 0.75 });
    const random = dice(5);
    // Each bead takes three numbers from the dice, for x, y and size in that order. Another call
    // put between them would shift all the beads after it. The highlight is placed by shares of
    // the radius, so it sits alike on beads of 3 and of 10.
    for (let i = 0; i < 34; i++) { const x = 800 + random() * 400, y = 660 + random() * 420, r = 3 + random() * 7; p.ellipse(x, y, r, r * 1.3, '#D0F4E8', { opacity: 0.4 }); p.ellipse(x - r * 0.3, y - r * 0.5, r * 0.35, r * 0.35, '#FFFFFF', { opacity: 0.9 }); }
  });
  p.ellipse(1000, 570, 200, 54, p.linear(800, 0, 1200, 0, [0, '#0A2428'], [0.6, '#123E3A'], [1, '#3E8E6C']));
  // The half of the opening that has a cover. The arc goes from the top to the bottom by way of
  // the left side, and the curve back bows inwards to x = 985. What is dark in the ellipse before
  // it stays open on the right. The rim is stroked afterwards and covers the seam.
  p.path('M1010 516A200 54 0 1 0 1010 624Q960 570 1010 516Z', p.linear(800, 0, 1010, 0, [0, green[0]], [0.5, '#4EA27C'], [1, green[1]])); p.path('M1010 516Q960 570 1010 624', 'none', { stroke: '#D8FFE4', strokeWidth: 5, opacity: 0.8 });
  p.ellipse(1000, 570, 200, 54, 'none', { stroke: green[0], strokeWidth: 9 });
  // One drop, and the next one.
  p.moves('ripple', [444, 1096], 2.6, () => { for (const [r, o] of [[120, 0.6], [84, 0.8], [46, 1]]) p.ellipse(444, 1096, r, r * 0.24, 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: o }); });
  // The whole outline grows with k except for the radius of its round foot, which stays 23. At k =
  // 1 the chord there is 44 and the foot nearly a half circle; at 0.55 the chord is 24.2 and it
  // comes out flatter. The gradient isn't scaled either.
  const drop = (x, y, k) => { p.path(`M${x} ${y - 46 * k}Q${x + 26 * k} ${y - 4 * k} ${x + 22 * k} ${y + 12 * k}A23 23 0 0 1 ${x - 22 * k} ${y + 12 * k}Q${x - 26 * k} ${y - 4 * k} ${x} ${y - 46 * k}Z`, p.linear(x - 22, y - 40, x + 22, y + 30, [0, '#FFFFFF'], [0.5, '#B8D8F0'], [1, '#F4FCFF'])); p.ellipse(x - 8 * k, y + 4 * k, 6 * k, 10 * k, '#FFFFFF'); };
  // The falling drop and the rings in the pool share x = 444 and 2.6 seconds. Both have to change
  // together, or the rings would spread at the wrong time or beside the drop. The point 520 is the
  // drop's own tip, 566 - 46.
  p.moves('drip', [444, 520], 2.6, () => drop(444, 566, 1));
  // The next drop is smaller and isn't in a moving group: it hangs at the rose while the other one
  // falls.
  drop(396, 508, 0.55);
  s.sink(...night);
}

/** His stairs, with what she sent him: the pot, and two spoons that are meant for gin. */
function soupOnStairs(s) {
  const { p } = s, random = dice(19), { seen, face, rail } = depth({ at: [810, -420], eye: 112, zoom: 2900 }), wood = ['#E8A878', '#9A5A48', '#3E1E30'];
  // A step is 30 deep and 18 high: step 0 lies at z = 150 and y = 0, step 1 at z = 180 and y = 18.
  // The front of step 1 goes down to y = 0 at z = 180, just where the tread of step 0 ends, so the
  // steps close without a gap. The 30 and the 18 stand again in the loop and must agree with
  // these.
  const step = k => [150 + 30 * k, 18 * k];
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', '#3A1C30');
    // From the farthest of ten steps to the nearest, since each one is painted over the foot of
    // the one behind it. Counting the other way would put the far steps on top, and would also
    // deal out the grain differently.
    for (let k = 6; k >= -3; k--) {
      // Only the heights on the picture are taken from these three points: the front edge of the
      // tread, its back edge, and the foot of the riser. The gradients need them, because the
      // faces lie at other heights and shrink from step to step.
      const [z, y] = step(k), [, near] = seen([0, y, z]), [, back] = seen([0, y, z + 30]), [, foot] = seen([0, y - 18, z]);
      p.path(face([-90, y, z], [90, y, z], [90, y - 18, z], [-90, y - 18, z]), p.linear(0, near, 0, foot, [0, '#3A1A2A'], [0.12, '#7A4440'], [1, '#4A2634']));
      p.path(face([-90, y, z + 30], [90, y, z + 30], [90, y, z], [-90, y, z]), p.linear(0, back, 0, near, [0, '#6A3A3E'], [0.3, wood[1]], [1, wood[0]]));
      // The scratches can't leave the tread. x is at most 50 and the far end at most 40 further,
      // which is the edge at 90; in depth they keep between 3 and 29 of the 30.
      for (let i = 0; i < 12; i++) { const x = -60 + random() * 110, d = 4 + random() * 24; p.path(rail([x, y, z + d], [x + 14 + random() * 26, y, z + d + random() * 2 - 1]), 'none', { stroke: '#6A3238', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.45 }); }
      // Everybody treads in the middle.
      const [mx, my] = seen([0, y, z + 5]); p.ellipse(mx, my, 330, 26, '#FFD8A8', { opacity: 0.3, blur: 12 });
      p.path(rail([-90, y, z], [90, y, z]), 'none', { stroke: '#FFD09C', strokeWidth: 11, opacity: 0.85 }); p.path(rail([-90, y - 1.6, z], [90, y - 1.6, z]), 'none', { stroke: '#5A2A30', strokeWidth: 14 });
    }
    // Light from the window of the landing.
    p.path('M-60 -40L560 -40L1320 1240L420 1500Z', p.linear(200, 0, 900, 1300, [0, '#FFE2A8', 0.5], [1, '#FFC88A', 0.12]), { blur: 30 });
  });
  s.shine('breathes', 760, 560, 800, 700, '#FFD49A', 0.4);
  // The pot comes before its steam, which begins at y = 520, within the opening. If the pot is
  // moved, the steam has to go with it, as its place is written separately.
  soupPot(p, [800, 880]);
  steamOver(p, [800, 500]);
  s.sink(...night);
}

/** An old pot of the Velvet's, with two long spoons in it; the point is the middle of its foot. */
function soupPot(p, [x, y]) {
  // The numbers of this gradient are those of the pot itself, counted from its middle, although it
  // is made outside the group. It fits only what is drawn inside that group, where the body
  // reaches from -278 to 278.
  const enamel = p.linear(-280, 0, 280, 0, [0, '#3E5E8A'], [0.18, '#B8DCE8'], [0.4, '#5E94B4'], [0.75, '#345A86'], [0.95, '#1E2E5A'], [1, '#7A88B8']);
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(46, -6, 330, 62, '#1E0A18', { opacity: 0.65, blur: 14 });
    // k mirrors the handle to the other side, and also picks the lighter tone for the left one,
    // where the light comes from. The handles begin at 250, inside the body, which is painted
    // after them and covers their roots.
    for (const k of [-1, 1]) { p.path(`M${k * 250} -236Q${k * 366} -250 ${k * 360} -180Q${k * 350} -120 ${k * 250} -140`, 'none', { stroke: '#1E2E5A', strokeWidth: 40, strokeLinecap: 'round' }); p.path(`M${k * 250} -240Q${k * 360} -252 ${k * 354} -184Q${k * 344} -128 ${k * 250} -146`, 'none', { stroke: k < 0 ? '#8AB8D0' : '#4A74A0', strokeWidth: 24, strokeLinecap: 'round' }); }
    const body = [[-278, -316, 'c'], [-272, -160], [-250, -40], [-170, 26], [0, 46], [170, 26], [250, -40], [272, -160], [278, -316, 'c']];
    p.fill(body, enamel);
    p.inside(body, () => {
      p.path('M-290 -10Q0 110 290 -10V80H-290Z', '#1A2250', { opacity: 0.5, blur: 14 });
      // It's been dropped, more than once.
      for (const [u, v, r] of [[-186, -26, 15], [-160, -2, 8], [130, 24, 12], [-262, -296, 12], [226, -286, 10]]) { p.ellipse(u, v, r * 1.5, r, '#D8ECF4', { opacity: 0.8 }); p.ellipse(u + 2, v - 2, r * 1.2, r * 0.75, '#3A2A3C'); }
      p.brush([[-214, -270], [-212, -150], [-186, -50]], '#FFFFFF', 30, undefined, { opacity: 0.75, blur: 4 });
    });
    // Three ellipses make the rim: a dark one, a light one 4 higher, and the opening. The opening
    // is 24 narrower at each side, and this difference is the width of the enamel edge that one
    // sees.
    p.ellipse(0, -316, 280, 92, '#1E2E5A'); p.ellipse(0, -320, 280, 92, p.linear(-280, 0, 280, 0, [0, '#F4FCFF'], [0.5, '#A8C8DC'], [1, '#4A689A'])); p.ellipse(0, -316, 256, 78, '#2A3A66');
    // The soup lies 16 lower than the opening and is smaller. At the back its edge is at -366 and
    // that of the opening at -394, so 28 of the dark inner wall show over it and the pot doesn't
    // look full to the brim.
    const soup = 'M-246 -300A246 66 0 0 1 246 -300A246 66 0 0 1 -246 -300Z';
    p.path(soup, p.linear(-240, -350, 240, -240, [0, '#FFD878'], [0.4, '#E8A044'], [1, '#A85A2C']));
    p.inside(soup, () => {
      // Each piece is a shadow 7 lower, the piece itself and a highlight at its upper left, in
      // that order. All the sizes come from one radius and are pressed to about 0.4 in height, as
      // the soup is seen at a slant.
      for (const [u, v, r, tone, lit] of [[-150, -306, 40, '#F0D8A8', '#FFF8E0'], [-40, -270, 46, '#F0D8A8', '#FFF8E0'], [150, -284, 42, '#F0D8A8', '#FFF8E0'], [-80, -330, 24, '#E8642E', '#FFAA6A'], [60, -330, 26, '#E8642E', '#FFAA6A'], [70, -262, 24, '#E8642E', '#FFAA6A'], [-180, -272, 20, '#E8642E', '#FFAA6A']]) { p.ellipse(u, v + 7, r, r * 0.44, '#8A4A24', { opacity: 0.6 }); p.ellipse(u, v, r, r * 0.42, tone); p.ellipse(u - r * 0.2, v - r * 0.12, r * 0.55, r * 0.18, lit); }
      for (const [u, v, a] of [[-110, -288, 20], [10, -300, -30], [110, -312, 50], [-10, -340, 10], [190, -310, -20], [20, -250, 30]]) p.ellipse(u, v, 13, 5, '#5E9A4A', { transform: `rotate(${a} ${u} ${v})` });
      for (const [u, v, r] of [[-200, -306, 14], [100, -292, 11], [-10, -318, 12], [30, -284, 9], [200, -290, 12]]) p.ellipse(u, v, r, r * 0.4, 'none', { stroke: '#FFF2B8', strokeWidth: 4, opacity: 0.85 });
    });
    // Each holds about four drops.
    for (const [u, v, a, k] of [[-128, -290, -24, 1], [120, -286, 27, -1]]) p.group({ transform: `translate(${u} ${v}) rotate(${a})` }, () => {
      // The spoon is drawn upright with its lower end in the soup at [0, 0], so the group turns it
      // about the place where it goes in. The angles -24 and 27 lean the upper ends outwards,
      // about 175 to the left and 195 to the right.
      p.path('M-10 0L-7 -430Q0 -452 7 -430L10 0Z', p.linear(-10, 0, 10, 0, [0, '#FFFFFF'], [0.4, '#D8D4E8'], [1, '#6A6488']));
      // The last ellipse lies on the point where the handle meets the soup. It is wider than the
      // handle, 26 against 10 to each side, and hides its cut end.
      p.path('M0 -400V-60', 'none', { stroke: '#8A84A8', strokeWidth: 4, strokeDasharray: '20 9' }); p.ellipse(0, -446, 21, 21, steel[2]); p.ellipse(-2, -449, 18, 18, steel[0]); p.ellipse(0, 0, 26, 9, '#FFE2A0', { opacity: 0.7 });
    });
  });
}

/** Cobbles in the rain, from `y` towards us; what is on them shines. */
function wetStones(p, y, tones, seed) {
  // One string of path data is gathered for each tone, and at the end each is painted in a single
  // call. That makes as many paths as there are tones, however many stones there are. At least one
  // tone is needed. The function has its own dice, so its stones don't shift the chance numbers of
  // the picture.
  const random = dice(seed), rows = tones.map(() => '');
  // Each row is as far from the next as its own h, and h then grows by 1.17: with y = 1030 the
  // rows lie at 1030, 1043 and about 1058. Every second row is moved by h, about half a stone and
  // its joint. v has to be raised before h is, or the rows would lie further apart than their
  // stones are high.
  for (let row = 0, v = y, h = 13; v < 1900; row++, v += h, h *= 1.17) for (let x = -40 + row % 2 * h; x < 1660; x += h * 2.1) {
    // Half a stone is 0.94 to 1.02 of h and the middles are 2.1 h apart, so even two of the widest
    // leave a joint of 0.06 h. A larger share of chance could make them touch.
    const w = h * (0.94 + random() * 0.08), up = h * 0.44;
    // Four curves round the middle: the first names its control point, and each t mirrors the one
    // before, which gives rounded corners from few numbers. A minus stands before toFixed and
    // turns the text back into a number. For h = 13 the stone is 6 high above its middle and 6
    // below.
    rows[Math.floor(random() * tones.length)] += `M${(x - w).toFixed(0)} ${v.toFixed(0)}q0 ${-up.toFixed(0)} ${w.toFixed(0)} ${-up.toFixed(0)}t${w.toFixed(0)} ${up.toFixed(0)}t${-w.toFixed(0)} ${up.toFixed(0)}t${-w.toFixed(0)} ${-up.toFixed(0)}Z`;
  }
  rows.forEach((d, i) => p.path(d, tones[i]));
}

/** A brown paper bag on its side; a sandwich has slid half out of it. The point is the middle of its foot. */
function supper(p, [x, y], size) {
  const paper = { base: '#C08850', dark: '#5E3630', light: '#FFDCA0' };
  // All is drawn about the middle of the foot, turned by 3 degrees, then scaled and moved. The
  // parts go from back to front: the inside of the bag, the bread and the cheese, and the paper
  // over their hidden ends.
  p.group({ transform: `translate(${x} ${y}) scale(${size}) rotate(-3)` }, () => {
    p.ellipse(0, 2, 230, 26, '#06040E', { opacity: 0.8, blur: 8 });
    p.fill([[-70, -124, 'c'], [-40, -70], [-66, 0, 'c'], [20, 0, 'c'], [20, -124, 'c']], '#3A1E26');
    // Cheese on rye: two slices, and the cheese between them.
    p.fill([[-216, -8, 'c'], [-20, -22, 'c'], [-20, 4, 'c'], [-206, 12, 'c']], '#8A5236'); p.path('M-214 -8L-20 -22', 'none', { stroke: '#E8B478', strokeWidth: 6 });
    p.fill([[-224, -24, 'c'], [-20, -46, 'c'], [-20, -24, 'c'], [-150, -14], [-176, 2], [-196, -12]], '#FFCB3E'); p.path('M-222 -24L-20 -45', 'none', { stroke: '#FFF0A0', strokeWidth: 5 });
    // The upper slice, first its crust and then the light cut side. Like the cheese and the lower
    // slice it ends at x = -20. The mouth of the bag comes in no further than -22, so the straight
    // ends stay hidden under the paper.
    p.fill([[-220, -50, 'c'], [-20, -74, 'c'], [-20, -46, 'c'], [-216, -26, 'c']], '#9A5E3C'); p.fill([[-220, -50, 'c'], [-120, -112, 'c'], [-20, -116, 'c'], [-20, -74, 'c']], p.linear(-200, -110, -20, -50, [0, '#FFE8BC'], [1, '#C88A58']));
    for (const [u, v] of [[-150, -74], [-110, -92], [-90, -72], [-60, -100], [-50, -80]]) p.ellipse(u, v, 6, 3, '#8A5236', { opacity: 0.7 });
    const bag = [[-70, -128, 'c'], [-26, -112], [10, -134], [100, -128], [190, -136, 'c'], [214, -70], [204, 2, 'c'], [60, 10], [-66, 4, 'c'], [-34, -26], [-52, -56], [-22, -90]];
    cloth(p, paper, bag, { from: [-80, -140], to: [210, 20], rim: false });
    // The creases begin above the top of the bag and end below its foot, so that they don't stop
    // short in the paper. The clip cuts off what is over.
    p.inside(bag, () => { for (const crease of [[[-10, -130], [30, -70], [0, 10]], [[70, -140], [100, -80], [70, 10]], [[150, -140], [140, -70], [190, 10]], [[20, -60], [90, -84], [150, -60]]]) softFold(p, crease, 26, paper); });
    // The torn mouth once more, as a light edge. These are the first two and the last four points
    // of the bag, written out by hand; if the outline is changed there, this path has to follow.
    p.path('M-70 -128L-26 -112L-22 -90L-52 -56L-34 -26L-66 4', 'none', { stroke: '#FFEBC4', strokeWidth: 6, strokeLinejoin: 'round' });
  });
}

/** The front of the long grey car: one of its lamps is lit. It stands on [0, 0]. */
function greyCar(p) {
  const chrome = p.linear(0, -180, 0, -96, [0, '#FFFFFF'], [0.3, '#C8C6DC'], [0.5, '#3E3A5C'], [0.62, '#A8A4C4'], [1, '#2A2644']), paint = ['#E0DEEA', '#8E8CA6', '#34304E'];
  p.ellipse(0, -4, 590, 40, '#04030C', { opacity: 0.9, blur: 12 }); p.path('M-480 -140H480V-10H-480Z', '#08060F');
  // Each tyre is made from k with mirrored numbers, from 344 to 490, and its gradient runs over
  // the same stretch. The tyres come before the wings and the bumper, which cover their upper
  // parts.
  for (const k of [-1, 1]) p.path(`M${k * 490} -190V-14Q${k * 486} 6 ${k * 460} 6H${k * 366}Q${k * 344} 6 ${k * 344} -16V-190Z`, across(p, k * 420 - 80, k * 420 + 80, ['#3E3850', '#1A1626', '#08060F']));
  // Nobody sits behind the glass now.
  p.path('M-330 -690Q-290 -900 -210 -922Q0 -950 210 -922Q290 -900 330 -690Z', across(p, -330, 330, paint));
  const glass = 'M-286 -696Q-254 -866 -192 -882Q0 -904 192 -882Q254 -866 286 -696Z';
  p.path(glass, p.linear(0, -900, 0, -690, [0, '#2A2850'], [0.6, '#141230'], [1, '#3E3260']));
  // The streaks run from below the glass to above it, and the warm patch of a street lamp goes
  // over its edge. The clip holds them in; the bright frame on the next line covers the cut.
  p.inside(glass, () => { p.path('M-200 -690L-60 -910H20L-100 -690ZM-60 -690L70 -910H96L-30 -690Z', '#C8D0F4', { opacity: 0.2 }); p.ellipse(190, -860, 110, 60, '#FFC070', { opacity: 0.35, blur: 14 }); });
  p.path(glass, 'none', { stroke: '#D8D6E8', strokeWidth: 8 }); p.path('M0 -902V-694', 'none', { stroke: '#B0AEC6', strokeWidth: 11 });
  for (const u of [-130, 110]) p.path(`M${u} -690L${u + 84} -826`, 'none', { stroke: '#06040E', strokeWidth: 8, strokeLinecap: 'round' });
  // Its bonnet between the wings.
  p.path('M-320 -560H320V-130H-320Z', p.linear(0, -560, 0, -130, [0, '#5A5676'], [1, '#1E1A36']));
  p.path('M-300 -690Q0 -730 300 -690L250 -420H-250Z', p.linear(-280, -720, 260, -440, [0, '#F4F2FA'], [0.3, '#A8A6BE'], [0.7, '#6A6886'], [1, '#3A3656'])); p.path('M0 -712V-600', 'none', { stroke: '#F8F6FF', strokeWidth: 9 });
  // The whole wing. Its inner edge goes in to x = -180, and the grille, which is painted later,
  // doesn't cover all of that. So the wing must also come after the bonnet, whose side it
  // overlaps.
  p.path('M-230 -640Q-420 -690 -482 -530Q-526 -400 -516 -130H-180Z', p.linear(-500, -650, -200, -150, [0, '#F0EEF6'], [0.3, '#A09EB8'], [1, '#45415F'])); p.path('M-262 -640Q-408 -672 -462 -530Q-500 -420 -500 -260', 'none', { stroke: '#FFFFFF', strokeWidth: 11, strokeLinecap: 'round', opacity: 0.7 });
  const bent = 'M230 -640Q330 -668 396 -632L372 -566L446 -540L470 -468L414 -420L500 -376Q524 -280 512 -130H180Z';
  // The base for the dented wing. The facets that follow don't fill it, and where there is none,
  // mainly at the foot, this gradient is what one sees.
  p.path(bent, p.linear(200, -650, 520, -130, [0, '#A8A6BE'], [0.5, '#6A6886'], [1, '#2A2644']));
  p.inside(bent, () => {
    // It has met something.
    for (const [d, tone, opacity] of [['M396 -632L372 -566L290 -590Z', '#ECEAF6', 0.8], ['M372 -566L446 -540L330 -500Z', '#2A2644', 0.9], ['M446 -540L470 -468L414 -420L330 -500Z', '#C8C6DC', 0.75], ['M414 -420L500 -376L470 -280L360 -360Z', '#1E1A36', 0.85], ['M500 -376L520 -250L470 -280Z', '#A8A6C4', 0.8], ['M290 -590L372 -566L330 -500L250 -520Z', '#4A4668', 0.8]]) p.path(d, tone, { opacity });
    // These lines run along edges that the facets above share, such as 290 -590, 372 -566 and 446
    // -540. The points are written out in both places, so a facet and its crease have to be moved
    // together.
    p.path('M290 -590L372 -566L446 -540M330 -500L414 -420L500 -376M360 -360L470 -280', 'none', { stroke: '#F4F2FF', strokeWidth: 5, opacity: 0.75 });
  });
  // The grille.
  const grille = 'M-96 -640Q0 -676 96 -640Q170 -520 132 -300Q110 -180 0 -160Q-110 -180 -132 -300Q-170 -520 -96 -640Z';
  p.path(grille, '#0A0818');
  // Fourteen bars, from -640 down to -172, each with a dark one 14 lower that keeps it apart from
  // the next. They are all 340 wide, and the clip fits them to the narrowing grille.
  p.inside(grille, () => { for (let v = -640; v < -150; v += 36) { p.path(`M-170 ${v + 14}Q0 ${v + 40} 170 ${v + 14}`, 'none', { stroke: '#2E2A48', strokeWidth: 13 }); p.path(`M-170 ${v}Q0 ${v + 26} 170 ${v}`, 'none', { stroke: across(p, -150, 150, steel), strokeWidth: 13 }); } });
  p.path(grille, 'none', { stroke: across(p, -160, 160, steel), strokeWidth: 24, strokeLinejoin: 'round' }); p.path('M0 -700V-166', 'none', { stroke: '#E8E6F6', strokeWidth: 16, strokeLinecap: 'round' });
  // One lamp, and what is left of the other.
  p.ellipse(-322, -420, 124, 124, steel[2]); p.ellipse(-326, -424, 118, 118, p.linear(-440, -540, -210, -310, [0, '#FFFFFF'], [0.5, '#A8A6C0'], [1, '#4A4868'])); p.ellipse(-322, -420, 96, 96, p.radial(-330, -430, 110, [0, '#FFFFFF'], [0.4, '#FFF8D4'], [1, '#FFD27A']));
  // The lines across the glass are chords of a circle of radius 92 about [-322, -420], a little
  // within the lit disc of 96. At u = -390 the root is about 62, so the line goes from -482 to
  // -358. The maximum with 0 keeps NaN out of the path if u should ever go beyond the circle.
  for (let u = -390; u <= -250; u += 28) p.path(`M${u} ${-420 - Math.sqrt(Math.max(0, 92 ** 2 - (u + 322) ** 2))}V${-420 + Math.sqrt(Math.max(0, 92 ** 2 - (u + 322) ** 2))}`, 'none', { stroke: '#E8B060', strokeWidth: 4, opacity: 0.6 });
  p.group({ transform: 'translate(318 -398) rotate(14)' }, () => {
    p.ellipse(0, 0, 122, 104, steel[2]); p.ellipse(-5, -4, 115, 98, p.linear(-110, -100, 110, 100, [0, '#E8E6F4'], [0.5, '#8A88A4'], [1, '#34304E'])); p.ellipse(0, 0, 93, 79, '#08060F'); p.ellipse(4, 6, 52, 44, '#2E2A48'); p.ellipse(0, 2, 14, 14, '#8A88A4');
    // Four splinters still stand in the ring, with their broad sides at the edge and their points
    // inwards. They come after the dark inside of the lamp, so it shows between them.
    for (const d of ['M-92 -10L-34 -34L-60 -66Q-86 -44 -92 -10Z', 'M-10 -80L6 -30L54 -64Q26 -80 -10 -80Z', 'M93 4L40 26L62 60Q88 36 93 4Z', 'M-70 52L-26 30L-4 79Q-44 76 -70 52Z']) { p.path(d, '#A8C0DC', { opacity: 0.7 }); p.path(d, 'none', { stroke: '#FFFFFF', strokeWidth: 4, strokeLinejoin: 'round' }); }
  });
  // The bumper, which isn't straight any more.
  p.path('M-540 -178Q-556 -136 -540 -98H150L236 -78L300 -120L420 -66L548 -112Q556 -152 536 -190L420 -140L300 -196L236 -160L150 -178Z', chrome); p.path('M-536 -172H150L236 -154L300 -190L420 -134L534 -184', 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.8 });
  p.path('M-130 -240H130V-186H-130Z', '#E8E4DA'); p.path('M-130 -240H130V-186H-130Z', 'none', { stroke: '#2A2644', strokeWidth: 7 }); writes(p, '40 117', [0, -232], 2.3, '#2A1A38', 8);
}

/** It stopped. A man got out, and looked at the front of his car. */
function greyCarStops(s) {
  const { p } = s, random = dice(71);
  s.ground(() => {
    far(p, 13, '#141232', () => {
      p.path('M-60 -60H1680V1100H-60Z', p.linear(0, 0, 0, 1000, [0, '#181638'], [0.6, '#2E2858'], [1, '#4A3A68']));
      // Each house has four rows of windows and as many columns as fit: w = 300 gives three and w
      // = 240 gives two. Each window takes one number, and about a third of them are lit. The wet
      // rings further down go on with the same dice, so one window more would move them too.
      for (const [u, w] of [[-60, 300], [270, 240], [1130, 250], [1400, 280]]) { p.path(`M${u} -60h${w}v1060h-${w}Z`, '#1E1A44'); for (let v = 40; v < 700; v += 170) for (let k = 40; k < w - 60; k += 90) p.path(`M${u + k} ${v}h50v90h-50Z`, random() < 0.35 ? '#FFC070' : '#2E2A5C'); }
      for (const [u, v, r, tone] of [[1230, 250, 66, '#FFD890'], [690, 120, 34, '#FFB870'], [360, 330, 40, '#FF9A6A'], [900, 200, 30, '#FFD890']]) p.ellipse(u, v, r, r, tone, { opacity: 0.75 });
    });
    p.path('M0 1010H1620V1920H0Z', '#0E0C24'); wetStones(p, 1030, ['#2E2A50', '#38325C', '#262248', '#443A66'], 6);
    // The light of its one lamp on the stones.
    p.path('M380 1020H600L860 1640H140Z', p.linear(0, 1020, 0, 1600, [0, '#FFF4C8', 0.75], [0.5, '#FFD890', 0.45], [1, '#FFC070', 0]), { blur: 24 });
  });
  // Scaled and moved like this, the middle of the lit lamp at [-322, -420] comes to about [507,
  // 669]. The glow, the beam and the light on the stones are set by hand to suit it, so whoever
  // moves the car has to move all three.
  p.group({ transform: 'translate(810 1064) scale(0.94)' }, () => greyCar(p));
  s.shine('flickers', 488, 660, 420, 400, '#FFF0BC', 0.85);
  p.path('M430 640L-60 470V1000L440 700Z', p.linear(430, 0, -60, 0, [0, '#FFF4CC', 0.35], [1, '#FFF4CC', 0]), { blur: 20 });
  for (let i = 0; i < 30; i++) { const x = 280 + random() * 1060, y = 1120 + random() * 260, r = 10 + random() * 22; p.ellipse(x, y, r, r * 0.26, 'none', { stroke: '#E8E4FF', strokeWidth: 3, opacity: 0.5 }); }
  // The bag comes after the rings and so lies on the wet stones and not under them. The rain is
  // let fall after it, in front of car and supper.
  supper(p, [700, 1290], 1.3);
  p.falls('rain');
  s.sink('#0C0A20', 0.65);
}

/** Felix Rudd's last Sunday: half of a boat. The rest is in pencil. */
function halfABoat(s) {
  const { p } = s, random = dice(58), wood = ['#F0B884', '#A86A48', '#4A2630'];
  still(s, () => {
    far(p, 10, '#1A1640', () => {
      p.path('M-60 -60H1680V1300H-60Z', p.linear(0, 0, 0, 1100, [0, '#1C1846'], [0.7, '#3A2E6A'], [1, '#5A3E70']));
      // The tops of the houses lie between y = 60 and 440. A window draws one number to see if it
      // is lit, and only a lit one draws another for its tone. How many numbers are used thus
      // depends on chance, and a change here also reshapes the torn edge and the strokes of the
      // painting, which share the dice.
      for (let u = -60; u < 1660; u += 150) { const top = 60 + random() * 380; p.path(`M${u} ${top.toFixed(0)}h130v1200h-130Z`, u % 100 ? '#2A2458' : '#34296A'); for (let v = top + 40; v < 1100; v += 74) for (const k of [22, 74]) if (random() < 0.34) p.path(`M${u + k} ${v.toFixed(0)}h28v40h-28Z`, random() < 0.7 ? '#FFCB74' : '#FFE8B0'); }
      for (const x of [-60, 1380]) p.path(`M${x} -60h300v1400h-300Z`, '#6A2444');
    });
  });
  s.shine('flickers', 160, 900, 900, 760, '#FFA050', 0.5);
  // The easel.
  for (const [from, to] of [[[560, 1080], [420, 1920]], [[1060, 1080], [1200, 1920]]]) { p.path(`M${from[0]} ${from[1]}L${to[0]} ${to[1]}`, 'none', { stroke: wood[2], strokeWidth: 62 }); p.path(`M${from[0] - 7} ${from[1]}L${to[0] - 7} ${to[1]}`, 'none', { stroke: wood[1], strokeWidth: 44 }); }
  p.path('M776 40H844V300H776Z', across(p, 776, 844, wood)); p.path('M736 150H884V220H736Z', across(p, 736, 884, wood));
  p.path('M318 214H1324V1066H318Z', '#0E0A1E', { opacity: 0.55, blur: 14 });
  const canvas = 'M300 200H1320V1050H300Z';
  // The ground of the canvas, and a weave of thin crossed lines over it in tiles of 9 by 9. Both
  // lie under the pencil and the paint, so the weave shows where he hasn't painted.
  p.path(canvas, p.linear(300, 200, 1320, 1050, [0, '#FFF6E2'], [0.6, '#F4E4CC'], [1, '#C8AE9C'])); p.path(canvas, p.pattern(9, 9, '<path d="M0 4.500H9M4.500 0V9" stroke="#B89A84" stroke-width="1.500" opacity="0.4"/>'));
  p.inside(canvas, () => {
    // What he still had to do: a sail, a bow, and the rest of the sea.
    p.path('M868 300Q1080 520 1130 800L872 806M806 884H1150Q1120 960 1050 968M800 842H1230M1010 700Q1060 700 1080 716M880 1004Q950 990 1010 1004T1140 1004', 'none', { stroke: '#7A6A78', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.75 });
    p.path('M860 306Q1086 530 1136 796M800 890H1156', 'none', { stroke: '#7A6A78', strokeWidth: 3, opacity: 0.5 });
    // The edge of the paint has 40 points, 23 apart, from y = 180 to 1077, which is past the
    // canvas at both ends. A sine swings it by 22 about x = 846 and chance adds up to 13 to each
    // side, so it keeps between 811 and 881. The other corners lie at x = 280, outside the canvas,
    // so only this side is ever seen.
    const edge = Array.from({ length: 40 }, (_, i) => [846 + 22 * Math.sin(i * 0.42) + (random() - 0.5) * 26, 180 + i * 23, 'c']), painted = [[280, 180, 'c'], ...edge, [280, 1070, 'c']];
    // A point may carry a third entry, and the copy has to take it along; without it the shadow
    // could get another shape than the paint that lies on it.
    p.fill(painted.map(([x, y, c]) => [x + 7, y + 4, c]), '#8A6A70', { opacity: 0.4, blur: 3 });
    p.inside(painted, () => {
      p.path('M280 180H900V860H280Z', p.linear(0, 200, 0, 846, [0, '#4E7AB4'], [0.4, '#A8A0C8'], [0.75, '#FFB48A'], [1, '#FFE2A0']));
      // The height picks the colours: t is 0 at y = 200 and 1 at 820. Blue goes down to y = 386,
      // lilac to 603, and the warm tones below that; a stroke at 510 has t = 0.5 and is lilac.
      // Many strokes run past the edge of the paint, and the clip tears them off there.
      for (let i = 0; i < 120; i++) { const x = 280 + random() * 580, y = 200 + random() * 620, t = (y - 200) / 620; p.brush([[x, y], [x + 60, y - 8 + random() * 16], [x + 110 + random() * 90, y]], t < 0.3 ? ['#6A94C8', '#3E68A4', '#8AA8D0'][i % 3] : t < 0.65 ? ['#C8A8C8', '#9A94C4', '#F0B8B0'][i % 3] : ['#FFD090', '#FF9E78', '#FFF0B8'][i % 3], 15 + random() * 17, undefined, { opacity: 0.5 }); }
      p.ellipse(430, 770, 76, 76, '#FFF4C0'); p.ellipse(430, 770, 58, 58, '#FFFDE8');
      p.path('M280 842H900V1080H280Z', p.linear(0, 842, 0, 1060, [0, '#F0A880'], [0.15, '#3E94A4'], [1, '#123E6A']));
      // near is about 0.04 at the horizon and 0.99 at the lower edge, so the waves get longer,
      // from 90 to 170, and thicker, from 7 to 21. Where x lies between 290 and 470, under the sun
      // at 430, every odd stroke turns gold; the even ones keep the tones of the sea.
      for (let i = 0; i < 130; i++) { const y = 850 + random() * 210, x = 280 + random() * 560, near = (y - 842) / 220; p.brush([[x, y], [x + 40 + near * 30, y - 9 * near - 3], [x + 90 + near * 80, y + 2]], Math.abs(x + 50 - 430) < 90 && i % 2 ? '#FFE8A8' : ['#5EB4B8', '#1E5E88', '#8AD0C8', '#164A74'][i % 4], 7 + near * 14, undefined, { opacity: 0.75 }); }
      // The half of her that floats.
      p.path('M848 270Q660 500 600 800L856 806Z', p.linear(600, 300, 860, 800, [0, '#FFFFFF'], [0.6, '#FFF0DC'], [1, '#E8B8A8'])); for (const [x, y, u, v] of [[800, 360, 760, 790], [720, 460, 680, 790]]) p.brush([[x, y], [(x + u) / 2 - 14, (y + v) / 2], [u, v]], '#D8A8B0', 17, undefined, { opacity: 0.5 });
      p.path('M856 250V850', 'none', { stroke: '#6A3430', strokeWidth: 17 });
      // The hull is drawn on to x = 900, beyond the farthest point of the edge at 881, so that it
      // ends at the tear and not by itself. The mast at 856 is cut too where the edge swings left:
      // near y = 433 the paint reaches 837 at most.
      p.path('M560 838H900V950H640Q580 910 560 838Z', p.linear(0, 838, 0, 950, [0, '#F06A54'], [0.5, '#B8343E'], [1, '#6A1A36'])); p.path('M558 840H900', 'none', { stroke: '#FFE2B8', strokeWidth: 13 });
      for (let i = 0; i < 12; i++) p.brush([[590 + i * 22, 960 + i % 3 * 14], [640 + i * 22, 954 + i % 3 * 14], [700 + i * 20, 962 + i % 3 * 14]], i % 2 ? '#B8343E' : '#FFF0DC', 9, undefined, { opacity: 0.6 });
    });
    // The ridge of paint along the tear is drawn after the clip to the painted part has ended,
    // since that would cut away half its width. It is still within the canvas, which trims its two
    // ends.
    p.stroke(edge.map(([x, y, c]) => [x + 9, y + 3, c]), '#A88A88', 7, { opacity: 0.5 }); p.stroke(edge, '#FFFFFF', 8);
  });
  p.path(canvas, 'none', { stroke: '#FFFDF4', strokeWidth: 6, opacity: 0.7 });
  // His brush has dried on the ledge.
  p.path('M240 1050H1380V1096H240Z', p.linear(0, 1050, 0, 1096, [0, wood[0]], [0.3, wood[1]], [1, wood[2]])); p.path('M240 1096H1380V1140H240Z', wood[2]);
  // A tube lies with its cap to the right, about a point 14 above the ledge, and turns by a. lit
  // is the paint squeezed out of it and may be left out: the second tube has none, and gets no
  // blob.
  const tube = (x, a, tone, lit) => p.group({ transform: `translate(${x} 1036) rotate(${a})` }, () => { p.ellipse(0, 18, 84, 9, '#1E0E1E', { opacity: 0.6, blur: 4 }); p.path('M-80 -22L-66 16H44L56 6V-14L44 -24Z', p.linear(0, -24, 0, 16, [0, '#FFFFFF'], [0.4, '#D8D0DC'], [1, '#7A6C84'])); p.path('M-40 -23H16V16H-40Z', tone); p.path('M54 -15H78V7H54Z', '#3A2E44'); p.path('M-60 -14H40', 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.8 }); if (lit) p.ellipse(88, 12, 22, 8, lit); });
  tube(410, -3, '#B8343E', '#D8424E'); tube(1200, 4, '#2E7A94');
  p.group({ transform: 'translate(800 1030) rotate(-2)' }, () => { p.path('M-250 -8L60 -11V11L-250 5Z', p.linear(0, -11, 0, 11, [0, '#FFD8A0'], [1, '#9A5638'])); p.path('M60 -13H120V13H60Z', p.linear(0, -13, 0, 13, [0, '#FFFFFF'], [1, '#6A6488'])); p.path('M120 -14Q176 -18 214 4Q170 18 120 14Z', '#1E5E88'); p.path('M130 -6Q170 -8 196 2', 'none', { stroke: '#8AD0C8', strokeWidth: 5 }); });
  s.sink('#160C22', 0.65);
}

/** The grey case by itself on the carpet of the lift. The floors go by behind the gate. */
function caseInLift(s) {
  const { p } = s, hide = { lit: '#D0D2E0', base: '#80829C', dark: '#34324E' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#12102C');
    // The light of a floor that goes by fades to nothing at the top and the bottom, so it has no
    // edge as it moves. It is painted before the gate, and the pillars and the floor cover what
    // passes beyond the opening.
    p.moves('pass', [810, 400], 3.2, () => p.path('M300 60H1320V820H300Z', p.linear(0, 60, 0, 820, [0, '#FFD890', 0], [0.5, '#FFE8B4', 0.9], [1, '#FFD890', 0])));
    p.path('M300 250H1320V330H300Z', '#5A3A58'); p.path('M300 250H1320V262H300Z', '#C88A70');
    const bars = [];
    // Two zigzags that mirror each other make a column of diamonds 102 wide. A column ends at the
    // points where the next begins, so the lattice closes. The eleventh starts at 1320 and runs on
    // to 1422, behind the right pillar.
    for (let u = 300; u < 1340; u += 102) bars.push(`M${u} -20L${u + 102} 200L${u} 420L${u + 102} 640L${u} 860M${u + 102} -20L${u} 200L${u + 102} 420L${u} 640L${u + 102} 860`);
    // The same path three times, each thinner and 3 further to the left and up: shadow, brass and
    // shine. The shift is what makes the bars look round.
    p.path(bars.join(''), 'none', { stroke: '#5A3428', strokeWidth: 19, strokeLinejoin: 'round' }); p.path(bars.join(''), 'none', { stroke: '#E8B45E', strokeWidth: 11, strokeLinejoin: 'round', transform: 'translate(-3 -3)' }); p.path(bars.join(''), 'none', { stroke: '#FFF0B8', strokeWidth: 3, strokeLinejoin: 'round', transform: 'translate(-6 -6)', opacity: 0.7 });
    for (const x of [-20, 1320]) p.path(`M${x} 0h320v900h-320Z`, p.linear(x, 0, x + 320, 0, [0, '#4A1A34'], [0.5, '#7A2E48'], [1, '#4A1A34']));
    // The pillars have hidden the outer ends of the lattice by now, and these brass strips cover
    // the line where it goes behind them, from 284 to 314 and from 1306 to 1336.
    for (const x of [284, 1306]) p.path(`M${x} 0h30v880h-30Z`, across(p, x, x + 30, brass));
    // The carpet, from the gate to us.
    p.path('M0 850H1620V1920H0Z', p.linear(0, 850, 0, 1700, [0, '#4A2448'], [0.3, '#6A3458'], [1, '#241028'])); p.path('M300 830H1320V866H300Z', p.linear(0, 830, 0, 866, [0, brass[0]], [0.5, brass[1]], [1, brass[2]]));
    // The carpet is 820 wide at the gate and 1780 at the lower edge, and its gold borders follow
    // the same slant, 40 and 84 inside it. The shadow of the lattice below spreads out in the same
    // way.
    p.path('M400 866H1220L1700 1920H-80Z', p.linear(0, 866, 0, 1700, [0, '#B8384C'], [0.35, '#A02C48'], [1, '#3A1026'])); p.path('M440 866L4 1920M1180 866L1616 1920', 'none', { stroke: '#E8B45E', strokeWidth: 9 });
  });
  // The lattice lies on the floor as a shadow.
  const lattice = [];
  // The lattice of the gate laid flat. Its columns are 110 wide at y = 880, 230 at 1240 and 420 at
  // 1640, which spreads them towards us. For i = 0 one line goes from 810 over 1040 back to 810,
  // and the other from 920 over 810 to 1230.
  for (let i = -4; i < 5; i++) lattice.push(`M${810 + i * 110} 880L${810 + (i + 1) * 230} 1240L${810 + i * 420} 1640M${810 + (i + 1) * 110} 880L${810 + i * 230} 1240L${810 + (i + 1) * 420} 1640`);
  p.moves('drift', [810, 1000], 4, () => p.path(lattice.join(''), 'none', { stroke: '#2A0A20', strokeWidth: 20, opacity: 0.3, blur: 5 }));
  s.shine('breathes', 700, 300, 900, 640, '#FFD890', 0.35);
  // The case stands on [0, 0] with its height in negative y. The group comes after the shadow of
  // the lattice, so the pattern lies on the floor only and not across the case.
  p.group({ transform: 'translate(810 1220)' }, () => {
    p.path('M-390 0H390L560 130H-280Z', '#16061A', { opacity: 0.6, blur: 18 });
    // Its lid, its handle, and its front.
    p.path('M-150 -600Q-150 -706 -60 -706H60Q150 -706 150 -600', 'none', { stroke: '#1E1A34', strokeWidth: 48 }); p.path('M-150 -606Q-150 -710 -60 -710H60Q150 -710 150 -606', 'none', { stroke: across(p, -150, 150, ['#A8623E', '#7A4232', '#3A1E26']), strokeWidth: 34 }); p.path('M-84 -718H84', 'none', { stroke: '#FFD0A0', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.8 });
    // The lid is 700 wide at the back and 792 at the front edge, so one sees it from above. The
    // clasps of the handle sit at -150 and 150, the two ends of its bow, and cover them.
    p.path('M-350 -600H350L396 -530H-396Z', p.linear(0, -600, 0, -530, [0, '#A8AAC0'], [1, '#E8E8F4'])); for (const u of [-150, 150]) { p.path(`M${u - 38} -604h76v26h-76Z`, across(p, u - 38, u + 38, brass)); }
    const front = 'M-396 -530H396Q410 -530 410 -512V-26Q410 0 384 0H-384Q-410 0 -410 -26V-512Q-410 -530 -396 -530Z';
    p.path(front, p.linear(-410, -530, 410, 0, [0, hide.lit], [0.3, hide.base], [0.75, '#5A5A78'], [1, hide.dark])); p.path(front, p.pattern(13, 13, '<path d="M2 3L5 6M8 9L11 7" stroke="#34324E" stroke-width="2" opacity="0.4"/>'));
    p.path('M-410 -400H410', 'none', { stroke: '#2A2844', strokeWidth: 9 }); p.path('M-410 -392H410', 'none', { stroke: '#E8E8F4', strokeWidth: 4, opacity: 0.7 });
    p.path('M-386 -506H386V-24H-386Z', 'none', { stroke: '#F0F0FA', strokeWidth: 4, strokeDasharray: '13 9', opacity: 0.6 });
    // Each lock throws a shadow by drawing its own outline again, 5 to the right and 8 down. The
    // gradients run from one edge of the plate to the other, so both locks shine alike although
    // they stand apart.
    for (const u of [-220, 220]) { p.path(`M${u - 44} -440h88v92h-88Z`, '#2A1E30', { opacity: 0.5, transform: 'translate(5 8)' }); p.path(`M${u - 44} -440h88v92h-88Z`, across(p, u - 44, u + 44, brass)); p.path(`M${u - 22} -424h44v40h-44Z`, across(p, u - 22, u + 22, ['#FFFBE0', '#F0C468', '#A8683A'])); p.ellipse(u, -366, 7, 7, '#4A2A24'); }
    // What is in there can be heard through it.
    const grille = 'M-130 -300H130Q150 -300 150 -280V-110Q150 -90 130 -90H-130Q-150 -90 -150 -110V-280Q-150 -300 -130 -300Z';
    p.path(grille, '#1A1630'); p.inside(grille, () => { for (let v = -290; v < -90; v += 25) { p.path(`M-150 ${v}H150`, 'none', { stroke: across(p, -150, 150, steel), strokeWidth: 12 }); } }); p.path(grille, 'none', { stroke: across(p, -150, 150, steel), strokeWidth: 9 });
    // One path serves all four corners: k mirrors it from left to right and v from top to bottom.
    // For k = 1 and v = -1 it starts at [410, -530], goes to 318, and curves back to [410, -438].
    // The rivet sits 32 and 26 inwards from the corner by the same signs.
    for (const k of [-1, 1]) for (const v of [-1, 1]) { const x = k * 410, y = v < 0 ? -530 : 0; p.path(`M${x} ${y}h${-k * 92}q${k * 6} ${-v * 74} ${k * 92} ${-v * 92}Z`, p.linear(x - k * 90, y, x, y - v * 90, [0, steel[0]], [0.5, steel[1]], [1, steel[2]])); p.ellipse(x - k * 32, y - v * 26, 8, 8, '#3A3454'); }
    p.path('M-380 -512H-120L-300 -16H-390Z', '#FFFFFF', { opacity: 0.14 });
  });
  s.sink('#160A20', 0.65);
}

/** Something boils over on the cook's stove. */
function boilsOver(s) {
  const { p } = s, random = dice(91), copper = ['#FFD8A8', '#D07A4A', '#5A2428'];
  s.ground(() => {
    far(p, 9, '#5A3040', () => {
      p.path('M-60 -60H1680V1300H-60Z', p.linear(0, 0, 0, 1200, [0, '#7A4A50'], [0.5, '#C88A6A'], [1, '#8A4A48']));
      // The rows of tiles are shifted by the rest of y divided by 132. At y = 46 the first tile
      // begins at -37, at 112 at -4, and at 178 at -37 again. In the top row y is -20, the rest is
      // negative as well, and it begins at -70. A tile is 130 wide in a step of 140, so 10 stay
      // open as the joint.
      for (let y = -20; y < 1000; y += 66) for (let x = -60 + y % 132 / 2; x < 1660; x += 140) p.path(`M${x} ${y}h130v56h-130Z`, ['#E0A886', '#D09874', '#E8B898'][Math.floor(random() * 3)], { opacity: 0.55 });
      p.path('M-60 170H1680V190H-60Z', '#5A2E34');
      for (const [x, r] of [[330, 88], [560, 66], [1120, 74], [1330, 92]]) { p.path(`M${x} 180V300`, 'none', { stroke: '#5A2E34', strokeWidth: 17 }); p.ellipse(x, 300 + r, r, r, copper[1]); p.ellipse(x - r * 0.25, 280 + r, r * 0.5, r * 0.5, copper[0], { opacity: 0.7 }); }
    });
    p.path('M0 1130H1620V1920H0Z', p.linear(0, 1130, 0, 1700, [0, '#4A4058'], [0.1, '#2A2238'], [1, '#0E0A18'])); p.path('M0 1122H1620V1136H0Z', '#B89AA0');
  });
  s.shine('flickers', 810, 1080, 760, 420, '#FF9A4A', 0.65);
  // The flames lick up on both sides, and hiss where it drips.
  const flame = i => {
    // The flames stand 55 apart about the middle one, number 6, at x = 810. Towards the sides they
    // get higher, by up to 54, and lean outwards: number 12 stands at 1140 and its tip at 1182. So
    // they go round the pot, whose foot curves up there.
    const x = 480 + i * 55, top = 1038 - random() * 40 - Math.abs(i - 6) * 9, lean = i - 6, half = (1130 + top) / 2;
    p.fill([[x - 32, 1130, 'c'], [x - 24, half + 9], [x + lean * 7, top, 'c'], [x + 26, half + 9], [x + 32, 1130, 'c']], p.linear(0, top, 0, 1130, [0, '#FFE07A'], [0.5, '#FF8A3A'], [1, '#4A7AF0']));
    // The blue core uses the same lean without the factor of 7, so it stays nearly upright and
    // near the burner while the tip above it bends away.
    p.fill([[x - 17, 1130, 'c'], [x - 11, 1112], [x + lean, 1092], [x + 13, 1112], [x + 17, 1130, 'c']], '#A8D0FF', { opacity: 0.75 });
  };
  // Thirteen flames in three groups: 0, 3, 6, 9 and 12, then 1, 4, 7 and 10, then 2, 5, 8 and 11.
  // Neighbours are never in the same group, and the groups take 0.9, 1.13 and 1.36 seconds, so the
  // fire doesn't jump as one.
  for (const k of [0, 1, 2]) p.moves('leap', [810, 1130], 0.9 + k * 0.23, () => { for (let i = k; i < 13; i += 3) flame(i); });
  p.path('M400 1126H1220V1150H400Z', p.linear(0, 1126, 0, 1150, [0, '#8A7C98'], [1, '#1A1428'])); for (const x of [440, 640, 960, 1160]) p.path(`M${x} 1050L${x + 12} 1134H${x - 12}Z`, '#1A1428');
  // The pot.
  const pot = [[420, 560, 'c'], [424, 800], [440, 980], [520, 1052], [810, 1070], [1100, 1052], [1180, 980], [1196, 800], [1200, 560, 'c']];
  // The handles start 386 from the middle, just within the sides of the pot at 390. They are
  // painted before it, so the pot covers where they are fixed.
  for (const k of [-1, 1]) { const x = 810 + k * 386; p.path(`M${x} 660Q${x + k * 132} 650 ${x + k * 126} 730Q${x + k * 118} 800 ${x - k * 4} 790`, 'none', { stroke: '#3A1A22', strokeWidth: 44 }); p.path(`M${x} 654Q${x + k * 126} 646 ${x + k * 120} 726Q${x + k * 112} 790 ${x - k * 4} 784`, 'none', { stroke: brass[1], strokeWidth: 28 }); }
  p.fill(pot, p.linear(420, 0, 1200, 0, [0, '#8A3E34'], [0.12, '#FFD0A0'], [0.24, '#E8946A'], [0.55, '#B8603E'], [0.85, '#6A2A2E'], [1, '#E08A5A']));
  p.inside(pot, () => { p.brush([[530, 640], [528, 800], [560, 980]], '#FFF8E8', 44, undefined, { opacity: 0.7, blur: 6 }); p.path('M400 960Q810 1100 1220 960V1100H400Z', '#3A1420', { opacity: 0.5, blur: 16 }); p.path('M400 1040H1220V1080H400Z', '#FFB060', { opacity: 0.45, blur: 10 }); });
  p.ellipse(810, 560, 392, 76, '#5A2428'); p.ellipse(810, 556, 392, 74, 'none', { stroke: copper[0], strokeWidth: 11 });
  // What comes out from under the lid, and runs down.
  const cream = p.linear(420, 0, 1200, 0, [0, '#E8C8B0'], [0.2, '#FFFFFF'], [0.6, '#FFF0DC'], [1, '#B88A80']);
  const froth = [[406, 560], [398, 500], [450, 470], [520, 490], [600, 462], [700, 490], [820, 470], [930, 494], [1030, 456], [1130, 480], [1204, 470], [1226, 530], [1206, 590], [1150, 640], [1108, 760], [1072, 788], [1046, 750], [1040, 660], [980, 650], [952, 720], [944, 900], [930, 1010], [890, 1036], [856, 1004], [850, 860], [842, 700], [800, 656], [730, 672], [700, 720], [664, 736], [640, 700], [620, 650], [574, 668], [560, 780], [548, 900], [516, 930], [488, 900], [486, 770], [470, 650], [424, 620]];
  // The shadow of the froth stays outside the moving group, so it lies still on the copper while
  // the froth swings over it.
  p.fill(froth.map(([x, y]) => [x + 12, y + 16]), '#5A2028', { opacity: 0.45, blur: 8 });
  p.moves('swing', [810, 500], 1.9, () => {
    p.fill(froth, cream);
    p.inside(froth, () => {
      // The outline moved 17 to the right and 12 up, as a broad soft stroke. Where the froth ends
      // at the left or at the bottom, the stroke falls inside and shades it; at the right and at
      // the top it mostly falls outside and is clipped away.
      p.fill(froth.map(([x, y]) => [x + 17, y - 12]), 'none', { stroke: '#B88070', strokeWidth: 26, opacity: 0.4, blur: 8 });
      // Powers of a chance number crowd the results towards its low end. A draw of 0.5 gives y =
      // 602 out of 480 to 1040, and r = 8 out of 5 to 29. So most bubbles are small and near the
      // lid, and few get far down.
      for (let i = 0; i < 150; i++) { const y = 480 + random() ** 2.2 * 560, x = 410 + random() * 800, r = 5 + random() ** 3 * 24; p.ellipse(x, y, r, r * 0.92, '#FFFFFF', { opacity: 0.55 }); p.ellipse(x, y, r, r * 0.92, 'none', { stroke: '#D8A890', strokeWidth: 2.5, opacity: 0.6 }); p.ellipse(x - r * 0.35, y - r * 0.35, r * 0.28, r * 0.24, '#FFFFFF'); }
    });
  });
  // The lid dances on it.
  p.moves('look_about', [810, 500], 1.6, () => p.group({ transform: 'translate(806 488) rotate(-6) scale(0.96)' }, () => {
    p.path('M-386 16Q-330 -120 0 -146Q330 -120 386 16Q0 96 -386 16Z', p.linear(-386, 0, 386, 0, [0, '#B8603E'], [0.2, '#FFD8B0'], [0.45, '#D88456'], [0.8, '#8A3E38'], [1, '#E8A070'])); p.path('M-386 16Q0 96 386 16', 'none', { stroke: '#FFE6C4', strokeWidth: 11 }); p.brush([[-280, -30], [-170, -94], [-20, -116]], '#FFFFFF', 24, undefined, { opacity: 0.75, blur: 3 });
    p.path('M-60 -140Q-66 -214 0 -216Q66 -214 60 -140', 'none', { stroke: '#5A2428', strokeWidth: 36 }); p.path('M-60 -146Q-64 -216 0 -218Q64 -216 60 -146', 'none', { stroke: brass[1], strokeWidth: 22 }); p.path('M-40 -206Q0 -226 34 -210', 'none', { stroke: brass[0], strokeWidth: 7, strokeLinecap: 'round' });
  }));
  steamOver(p, [480, 560]); steamOver(p, [1140, 600]);
  // The hiss rises at the two places where the froth runs down lowest, near [516, 930] and [890,
  // 1036]. If the runs are moved, these two numbers have to follow.
  for (const x of [516, 900]) p.moves('waft', [x, 1060], 1.4, () => p.brush([[x, 1100], [x - 40, 1010], [x + 30, 930], [x - 20, 850]], '#FFFFFF', 64, undefined, { opacity: 0.4, blur: 12 }));
  s.sink('#1A0E1E', 0.65);
}

/** Water runs from the paper palms on the bar, over the floor, and round her slippers. */
function roundHerSlippers(s) {
  const { p } = s, random = dice(46), { face } = depth({ at: [810, 180], eye: 66, zoom: 1500 }), velvet = ['#F4A0B0', '#C84A68', '#5A1638'];
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', '#2A1024');
    // A tile is 25.4 wide in a step of 26, and the dark ground shows in the 0.6 between. For the
    // pattern x + z must be a multiple of 26, as it is with the starts -260 and 52: the first tile
    // gives -8 and is dark, the next gives -7, whose rest is -1, and is light. Another start would
    // leave no tile dark.
    for (let z = 52; z < 420; z += 26) for (let x = -260; x < 260; x += 26) p.path(face([x, 0, z], [x + 25.4, 0, z], [x + 25.4, 0, z + 25.4], [x, 0, z + 25.4]), (x + z) / 26 % 2 ? '#D8A08A' : '#7A3048');
    // The front of the bar.
    p.path('M-20 -20H1640V560H-20Z', p.linear(0, 0, 0, 560, [0, '#A8523E'], [0.7, '#6A2C34'], [1, '#34142A']));
    for (let x = -150; x < 1640; x += 330) { p.path(`M${x} 40h270v430h-270Z`, 'none', { stroke: '#3A1626', strokeWidth: 15 }); p.path(`M${x + 6} 46h270v430h-270Z`, 'none', { stroke: '#D8845E', strokeWidth: 4, opacity: 0.7 }); }
    p.path('M-20 516H1640V566H-20Z', p.linear(0, 516, 0, 566, [0, '#C8785A'], [0.4, '#6A2C34'], [1, '#1E0A18']));
    // The shade under the bar lies on the tiles and fades to nothing at y = 800. Without it the
    // floor would meet the wood in a hard line.
    p.path('M0 560H1620V800H0Z', p.linear(0, 560, 0, 800, [0, '#1E0A1C', 0.85], [1, '#1E0A1C', 0]));
  });
  s.shine('breathes', 380, 760, 900, 700, '#FFDCB0', 0.45);
  const pool = [[230, 720], [420, 640], [620, 650], [900, 690], [1180, 760], [1400, 900], [1420, 1090], [1250, 1240], [980, 1290], [760, 1250], [600, 1300], [400, 1240], [300, 1100], [330, 960], [220, 840]];
  p.fill(pool, p.linear(300, 640, 1300, 1290, [0, '#FFF4E4', 0.8], [0.3, '#B88AA4', 0.6], [0.6, '#5A4478', 0.6], [1, '#F0D0C8', 0.75])); p.fill(pool, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.65 });
  // The gown and the slippers, upside down in it.
  p.inside(pool, () => p.ellipse(980, 1190, 330, 110, '#134A42', { opacity: 0.5, blur: 22 }));
  for (const [x, y, wide] of [[360, 760, 17], [470, 700, 11]]) {
    // The stream is narrowest on its way down, where its curves are drawn in to 0.4 of wide, and
    // opens to 0.7 where it lands at y. The moving group keeps to the water; the rings and the
    // splashes after it stand still.
    p.moves('swing', [x, 0], 0.6, () => { p.path(`M${x - wide} -20Q${x - wide * 0.4} 380 ${x - wide * 0.7} ${y}H${x + wide * 0.7}Q${x + wide * 0.4} 380 ${x + wide} -20Z`, p.linear(x - wide, 0, x + wide, 0, [0, '#FFFFFF', 0.9], [0.4, '#A8D0E8', 0.7], [1, '#F0FCFF', 0.85])); });
    for (const [r, opacity] of [[40, 0.95], [84, 0.7], [136, 0.45]]) p.ellipse(x, y + 6, r, r * 0.3, 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity });
    // The angles go from half a turn to a whole one, where the sine is negative. As y grows
    // downwards, the splashes all fly up from the place where the water lands, 24 to 84 far and a
    // little flattened.
    for (let i = 0; i < 12; i++) { const a = Math.PI * (1 + random()), r = 24 + random() * 60; p.ellipse(x + Math.cos(a) * r, y + Math.sin(a) * r * 0.8, 4 + random() * 4, 5 + random() * 5, '#F0FAFF'); }
  }
  const slipper = (x, y, lean) => p.group({ transform: `translate(${x} ${y}) rotate(${lean})` }, () => {
    p.ellipse(6, 112, 168, 34, '#1A0A20', { opacity: 0.6, blur: 10 });
    p.path('M-146 30Q-166 122 -70 132H70Q166 122 146 30Z', p.linear(-150, 0, 150, 0, [0, '#F8D8A8'], [0.5, '#B87A58'], [1, '#5A2E34']));
    p.path('M-100 -260H100Q112 -160 136 -70Q180 84 84 106Q0 120 -84 106Q-180 84 -136 -70Q-112 -160 -100 -260Z', p.linear(-150, -120, 150, 100, [0, velvet[0]], [0.4, velvet[1]], [1, velvet[2]]));
    p.brush([[-124, 40], [-122, -30], [-96, -90]], '#FFE4E8', 20, undefined, { opacity: 0.75, blur: 4 }); p.path('M-130 66Q0 128 130 66', 'none', { stroke: '#5A1638', strokeWidth: 5, strokeDasharray: '10 8', opacity: 0.7 });
    // A pompon, which has got wet.
    for (let i = 0; i < 130; i++) { const a = i * 2.4, r = 74 * Math.sqrt(1 - i / 130), u = Math.cos(a) * r, v = -44 + Math.sin(a) * r * 0.8; p.brush([[u * 0.4, -44 + (v + 44) * 0.4], [u, v], [u * 1.22, v + 12]], i < 50 ? '#C88AA0' : i < 90 ? '#F4C8D0' : '#FFF4F4', 17); }
    // The strands before this go from the outside in: 74 long at first and about 6 at the last,
    // with the lighter tones on top. They begin at 0.4 of their length and leave the middle thin,
    // and this ellipse closes it.
    p.ellipse(0, -42, 24, 19, '#FFFAFA');
  });
  slipper(830, 1010, 6); slipper(1110, 1030, -7);
  // The gown comes after the slippers, because its hem, between y = 800 and 866, has to cover
  // their upper ends at about 750 and 770. It gets the picture's own dice, so what is drawn by
  // chance before it also decides what it is dealt.
  gown(p, [[560, -40, 'c'], [580, 420], [560, 800, 'c'], [700, 850], [840, 812], [980, 862], [1120, 818], [1260, 866], [1400, 810, 'c'], [1390, 420], [1420, -40, 'c']], random);
  for (const [x, y, rx] of [[690, 1130, 60], [1240, 1150, 76], [970, 1170, 60]]) p.ellipse(x, y, rx, rx * 0.22, 'none', { stroke: '#FFF4EC', strokeWidth: 5, opacity: 0.75 });
  s.sink(...night);
}

/** A cake in its box, on the knees of a woman who sleeps: it slides at the bends. */
function cakeOnKnees(s) {
  const { p } = s, random = dice(64), wool = { base: '#4A5E90', dark: '#1E2450', light: '#8AA8D0', weave: 'tweed' }, card = ['#FFF0E8', '#F4C0C0', '#B87090'];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#C88A54'], [0.5, '#8A4E42'], [1, '#3A1A2E']));
    p.path('M160 -40H1460V1500H160Z', p.linear(160, 0, 1460, 0, [0, '#C870A0'], [0.4, '#9A3E70'], [1, '#4A1A48'])); for (let x = 250; x < 1460; x += 150) p.path(`M${x} -40V1500`, 'none', { stroke: '#5A1E4C', strokeWidth: 17, opacity: 0.5 });
    p.path('M160 -40V1500M1460 -40V1500', 'none', { stroke: '#E3B062', strokeWidth: 30 });
  });
  s.shine('breathes', 420, 200, 900, 800, '#FFE0A8', 0.45);
  // Her skirt, and the shawl that she has wrapped round herself and her hands.
  cloth(p, wool, [[220, 800, 'c'], [420, 700], [810, 690], [1200, 700], [1400, 800, 'c'], [1440, 1200], [1480, 1960, 'c'], [140, 1960, 'c'], [180, 1200]], { from: [260, 700], to: [1370, 1500], rim: false });
  // k is how far and which way a fold leans: at -1 it ends 90 to the left, at 0.2 only 18 to the
  // right. These folds aren't clipped, and needn't be as long as they keep within the skirt.
  for (const [x, k] of [[470, -1], [820, 0.2], [1160, 1]]) softFold(p, [[x, 1040], [x + 50 * k, 1300], [x + 90 * k, 1900]], 90, wool);
  const yarn = { base: '#D8785A', dark: '#6A2438', light: '#FFC8A0', weave: 'cable' }, shawl = [[500, -40, 'c'], [1120, -40, 'c'], [1230, 130], [1296, 400], [1270, 690], [1100, 790], [810, 830], [520, 790], [350, 690], [324, 400], [390, 130]];
  let fringe = '';
  // The threads hang along the lower edge of the shawl: x goes from 356 to 1264, and y from 690 at
  // the ends to about 820 in the middle, where the shawl reaches 830. So they start a little under
  // the wool, which is painted later and covers their upper ends.
  for (let i = 0; i < 44; i++) { const t = i / 43, x = 356 + t * 908, y = 690 + 130 * Math.sin(Math.PI * t); fringe += `M${x.toFixed(0)} ${y.toFixed(0)}q${(random() * 16 - 8).toFixed(0)} 40 ${(random() * 20 - 10).toFixed(0)} ${(80 + random() * 24).toFixed(0)}`; }
  p.path(fringe, 'none', { stroke: '#4A1A2E', strokeWidth: 17, strokeLinecap: 'round', opacity: 0.6, transform: 'translate(5 10)' }); p.path(fringe, 'none', { stroke: '#F0B890', strokeWidth: 11, strokeLinecap: 'round' });
  cloth(p, yarn, shawl, { from: [260, 0], to: [1380, 800], rim: false });
  p.inside(shawl, () => {
    for (const fold of [[[1010, -40], [880, 260], [640, 520], [360, 700]], [[1250, 60], [1130, 380], [900, 640], [740, 800]], [[480, -40], [600, 130], [790, 240]], [[300, 140], [440, 300], [640, 380]], [[1370, 300], [1290, 520], [1160, 700]]]) softFold(p, fold, 74, yarn);
    // The stroke is 12 wide, but it is drawn within the clip to the same outline, so only its
    // inner half shows: a light border 6 wide that doesn't go over the edge.
    p.stroke(shawl, '#FFD8B0', 12, { opacity: 0.5 });
  });
  p.ellipse(884, 272, 50, 50, '#4A1A2E', { opacity: 0.6, blur: 5 }); p.ellipse(880, 262, 46, 46, across(p, 834, 926, brass)); p.ellipse(880, 262, 32, 32, p.radial(868, 250, 44, [0, '#C8FFF0'], [0.5, '#3E9A98'], [1, '#124A5A'])); p.ellipse(868, 250, 9, 7, '#FFFFFF');
  // The shadow on her knees stays outside the moving group. The box sways over it, and that is how
  // one sees it slide.
  p.ellipse(820, 1080, 430, 60, '#141030', { opacity: 0.6, blur: 16 });
  p.moves('sway', [810, 1100], 5, () => {
    // One sees the cake through the lid.
    p.path('M470 640H1150L1250 800H370Z', p.linear(0, 640, 0, 800, [0, card[1]], [1, card[0]]));
    const window = 'M530 662H1090L1156 780H464Z';
    p.path(window, '#7A4A5C');
    // The cream and the cherries of the back row rise above the window: at i = 9 the cherry
    // reaches y = 641, and the window begins at 662. The clip holds all of the cake behind the
    // frame.
    p.inside(window, () => {
      p.ellipse(810, 736, 290, 62, '#4A2438', { opacity: 0.6 }); p.ellipse(810, 726, 280, 60, '#F8D8C0'); p.ellipse(810, 714, 274, 56, '#FFFBF4');
      // Twelve cherries, 30 degrees apart on a flat ellipse: number 3 is nearest to us at y = 754,
      // and number 9 at the back at 670. Each has its shade, its cream, the fruit and a glint,
      // painted upwards in that order.
      for (let i = 0; i < 12; i++) { const a = i * Math.PI / 6, x = 810 + Math.cos(a) * 222, y = 712 + Math.sin(a) * 42; p.ellipse(x, y + 4, 32, 16, '#F0C8C8'); p.ellipse(x, y - 2, 28, 14, '#FFFFFF'); p.ellipse(x, y - 14, 16, 15, '#C8283E'); p.ellipse(x - 5, y - 19, 5, 4, '#FFFFFF'); }
      p.path('M600 640H720L650 800H510Z', '#FFFFFF', { opacity: 0.35 });
    });
    p.path(window, 'none', { stroke: '#FFFDF8', strokeWidth: 5 });
    p.path('M370 800H1250L1236 1090H384Z', p.linear(370, 800, 1250, 1090, [0, card[0]], [0.45, card[1]], [1, card[2]]));
    // The stripes draw together downwards by 0.97, as the front of the box does: its left side
    // goes from 370 to 384, and the stripe at 440 ends at 451. Upright stripes would make the box
    // look as if it didn't narrow.
    for (let x = 440; x < 1240; x += 76) p.path(`M${x} 804L${810 + (x - 810) * 0.97} 1088`, 'none', { stroke: '#FFFFFF', strokeWidth: 20, opacity: 0.4 });
    // String, and a bow for two fingers.
    p.path('M370 930H1244', 'none', { stroke: '#8A2A48', strokeWidth: 13 }); p.path('M784 640L788 800V1090', 'none', { stroke: '#8A2A48', strokeWidth: 13 }); p.path('M370 926H1244M781 640L785 800V1090', 'none', { stroke: '#F05A6E', strokeWidth: 8 });
    // The two loops first and then the two loose ends, which are thinner. Each is painted dark at
    // w + 5 and light at w - 3, moved a little up and left, so for 15 a ribbon of 12 lies on an
    // edge of 20. The knot after them covers the point where all four meet.
    for (const [d, w] of [['M786 926Q640 820 620 900Q620 960 786 926Q932 820 952 900Q952 960 786 926', 15], ['M786 926Q720 990 690 1050M786 926Q850 990 890 1040', 13]]) { p.path(d, 'none', { stroke: '#8A2A48', strokeWidth: w + 5, strokeLinecap: 'round' }); p.path(d, 'none', { stroke: '#F05A6E', strokeWidth: w - 3, strokeLinecap: 'round', transform: 'translate(-2 -3)' }); }
    p.ellipse(786, 926, 22, 19, '#D8344E'); p.ellipse(780, 920, 8, 6, '#FFC8C8');
  });
  s.sink(...night);
}

/** What the last two days tell of. */
export const leftovers = {
  // A man got out, and looked. Then he looked at the front of his car.
  'carver/front': { draw: greyCarStops },
  // Something was boiling over. Neither of us went to look.
  'kitchen/boils': { draw: boilsOver },
  // The woman opposite was asleep, with a cake on her knees.
  'club/cake': { draw: cakeOnKnees },
  // The sea stopped there like a torn page.
  'carver/boat': { draw: halfABoat },
  // I said, shall I take that. She said no, it's got my son in it.
  'club/case': { draw: caseInLift },
  // The water ran out at the bottom, over the floor, and round her slippers.
  'club/slippers_wet': { draw: roundHerSlippers },
  // We'd had it on his stairs, with two spoons.
  'club/soup': { draw: soupOnStairs },
  // There were two machines. One of them listened to me.
  'club/machines': { draw: twoMachines },
  // The can was still dripping. I heard each drop.
  'club/drips': { draw: drippingCan },
};
