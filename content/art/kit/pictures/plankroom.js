// The two beds behind the shed, with a wall of planks between them.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { depth } from './depth.js';

/**
 * Sets up the room's perspective once, and both functions below place their floor, wall and roof
 * points through it; the window, the bed and everything on them use plain picture coordinates
 * instead. The far wall stands at depth 290, and the floor and rafters come forward to 90.
 * Painting goes from back to front, wall, window, hat, floor, bed, bedding, boots, so moving a
 * step changes what covers what.
 */
const { seen, rail, face } = depth({ at: [810, 620] }), back = 290, near = 90;

/** The wall of planks behind the bed, and the sloping roof over it. */
function planks(p) {
  const random = dice(15), floor = seen([0, 0, back])[1];
  // The header has no step, because each plank moves x on by its own width at the end of the body.
  // The last one may therefore run past 330.
  for (let x = -330; x < 330;) {
    // Widths are chosen in room units, 24 to just under 38, and then both edges are turned into
    // picture x, so all sizes below are measured between u and v.
    const w = 24 + random() * 14, [u] = seen([x, 0, back]), [v] = seen([x + w, 0, back]), tone = ['#5C5080', '#665A8A', '#524674'][Math.floor(random() * 3)];
    // Stopping 4 short of the next plank leaves a seam, through which the dark ground painted
    // before this wall shows.
    p.path(box(u, 0, v - u - 4, floor), p.linear(u, 0, v, 0, [0, '#8276A6'], [0.1, tone], [0.86, tone], [1, '#2E2650']));
    let grain = '';
    // Grain starts at least 12 in from either edge, which needs planks wider than 24 in the
    // picture. Each line falls 420 to 680 from its start.
    for (let k = 0; k < 4; k++) { const a = u + 12 + random() * (v - u - 24), b = random() * 300; grain += `M${a.toFixed(0)} ${b.toFixed(0)}q${(random() * 18 - 9).toFixed(0)} 260 ${(random() * 10 - 5).toFixed(0)} ${(420 + random() * 260).toFixed(0)}`; }
    p.path(grain, 'none', { stroke: '#372E5C', strokeWidth: 4, opacity: 0.5 });
    if (random() < 0.5) { const [a, b] = [(u + v) / 2, 240 + random() * 560]; for (const r of [1, 0.62, 0.28]) p.ellipse(a, b, 19 * r, 28 * r, r > 0.9 ? '#463B6C' : '#2C2450'); }
    for (const y of [140, 880]) p.ellipse((u + v) / 2, y, 5, 5, '#2A2248');
    x += w;
  }
  // Moonlight and gloom go over the finished planks in one wash, palest around the window and
  // darkest at the far edges.
  p.path(`M0 0H1620V${floor}H0Z`, p.radial(560, 560, 1000, [0, '#B4C4FF', 0.2], [0.5, '#2A2250', 0.1], [1, '#120C2A', 0.66]));
  // Rafters lean over the bed.
  for (const x of [-250, -90, 70, 230]) p.path(face([x - 9, 262, back], [x + 9, 262, back], [x + 9, 330, near], [x - 9, 330, near]), p.linear(0, 0, 0, 190, [0, '#2A2248'], [1, '#6E6294']));
  // This beam spans heights 256 to 268 and comes after the rafters, so it hides their back ends at
  // 262.
  p.path(face([-400, 256, back], [400, 256, back], [400, 268, back], [-400, 268, back]), '#3A3060');
}

/** Whoever the bed belongs to for now: the guest has `knotted` the sheets. */
export function plankRoom(p, knotted = true) {
  // A second generator keeps the stars and broken glass independent of how many numbers the planks
  // have used.
  const random = dice(7), linen = { base: '#A9AEDA', dark: '#4E4E88', light: '#E9EDFF' }, quilt = { base: '#5A6CA8', dark: '#28306A', light: '#96AEE0' };
  p.path('M0 0H1620V1920H0Z', '#1E1A3C');
  planks(p);
  // The window: the moon, and heaps of glass that have its light.
  p.path(box(330, 196, 424, 456), '#2A2248'); p.path(box(350, 216, 384, 416), p.linear(0, 216, 0, 632, [0, '#1A2668'], [0.7, '#4E66B8'], [1, '#7E9AD8']));
  // Clipping to the pane is needed because the heap and its splinters reach below 632 and past the
  // sides.
  p.inside(box(350, 216, 384, 416), () => {
    for (let i = 0; i < 34; i++) p.ellipse(350 + random() * 384, 220 + random() * 260, 2.4, 2.4, '#FFFFFF', { opacity: +(0.4 + random() * 0.6).toFixed(2) });
    p.glow(600, 330, 260, 240, '#DCE6FF', 0.75); p.ellipse(600, 330, 56, 56, '#FFF9E6'); for (const [u, v, r] of [[-16, -12, 11], [16, 14, 14], [18, -20, 6]]) p.ellipse(600 + u, 330 + v, r, r, '#E8DCD2');
    p.path('M350 560Q440 520 540 548T734 536V640H350Z', '#2E4A86');
    // Each splinter is a triangle: one side at angle a, the next turned 2 radians further and
    // flattened to 0.6. With a = 0 and s = 10 the sides are (10, 0) and (-4, 5), and Z closes it.
    for (let i = 0; i < 120; i++) { const x = 350 + random() * 384, y = 536 + random() * 100, s = 8 + random() * 14, a = random() * 6.3; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}l${(Math.cos(a) * s).toFixed(0)} ${(Math.sin(a) * s).toFixed(0)}l${(Math.cos(a + 2) * s).toFixed(0)} ${(Math.sin(a + 2) * s * 0.6).toFixed(0)}Z`, ['#8FC0E8', '#DCF4FF', '#B8A8F0', '#6E8ED0'][i % 4], { opacity: 0.85 }); }
  });
  p.path('M542 216V632M350 424H734', 'none', { stroke: '#574C7C', strokeWidth: 17 }); p.path('M536 216V632M350 418H734', 'none', { stroke: '#9A8FC4', strokeWidth: 3 });
  p.path(box(306, 640, 472, 28), p.linear(0, 640, 0, 668, [0, '#A89CCC'], [1, '#4E4474']));
  // A fruit of glass and a jar of brushes stand on the sill.
  p.ellipse(690, 616, 25, 26, p.radial(682, 606, 36, [0, '#FFFFFF'], [0.4, '#8FE0DC'], [1, '#3A6AA0'])); p.path('M400 640V592H446V640Z', p.linear(400, 0, 446, 0, [0, '#C8A08A'], [1, '#5A4468'])); p.path('M410 592L400 540M424 592V528M436 592L448 544', 'none', { stroke: '#C8BEE0', strokeWidth: 6, strokeLinecap: 'round' });
  // The moon's light lies on the wall, with the bars in it.
  for (const [x, y] of [[900, 300], [1022, 326], [906, 476], [1030, 506]]) p.fill([[x, y, 'c'], [x + 106, y + 24, 'c'], [x + 112, y + 186, 'c'], [x + 6, y + 158, 'c']], '#C4D2FF', { opacity: 0.2 });
  // He's hung his hat over the knot-hole.
  p.path('M1180 470V500', 'none', { stroke: '#C8BEE0', strokeWidth: 9, strokeLinecap: 'round' });
  p.ellipse(1200, 606, 150, 44, '#15102C', { opacity: 0.45 });
  cloth(p, { base: '#8A6A5C', dark: '#453448', light: '#C8A48A' }, [[1096, 580], [1104, 500], [1180, 474], [1256, 500], [1264, 580]], { from: [1090, 480], to: [1270, 590], rim: false });
  p.path('M1098 548Q1180 574 1262 548L1264 578Q1180 604 1096 578Z', '#4A2E48');
  // The brim comes last, over the lower edges of the crown and its band.
  p.fill([[1010, 590], [1090, 566], [1180, 590], [1270, 566], [1350, 590], [1270, 624], [1180, 632], [1090, 624]], p.linear(1010, 0, 1350, 0, [0, '#B08E7A'], [1, '#5A4450']));
  // The floor, with a rug that was once a sack, and his boots.
  p.path(face([-400, 0, near], [400, 0, near], [400, 0, back], [-400, 0, back]), p.linear(0, 1070, 0, 1920, [0, '#5A4E7C'], [0.4, '#3A3058'], [1, '#16102C']));
  let boards = '';
  // Cross joints start at a different depth in each row, so they don't line up: row 0 has them at
  // 100, 190 and 280, row 1 at 141 and 231, row 2 at 182 and 272.
  for (let x = -400, i = 0; x <= 400; x += 27, i++) { boards += rail([x, 0, near], [x, 0, back]); for (let z = 100 + i * 41 % 90; z < back; z += 90) boards += rail([x, 0, z], [x + 27, 0, z]); }
  p.path(boards, 'none', { stroke: '#1E183A', strokeWidth: 5, opacity: 0.7 });
  p.path(face([-92, 0, 176], [44, 0, 176], [38, 0, 140], [-80, 0, 140]), '#7A6A8E'); p.path(face([-86, 0, 172], [38, 0, 172], [32, 0, 144], [-74, 0, 144]), 'none', { stroke: '#B4A4C4', strokeWidth: 6, strokeDasharray: '18 10' });
  // The bed stands along the wall; one looks on its long side.
  p.ellipse(800, 1400, 640, 46, '#0C0820', { opacity: 0.6 });
  // Both posts end at 1400, where the bed's shadow lies, whatever their top: the heights come to
  // 550 and 460.
  for (const [x, top] of [[236, 850], [1322, 940]]) { p.path(box(x, top, 54, 1400 - top), p.linear(x, 0, x + 54, 0, [0, '#A698C4'], [0.4, '#6A5C8A'], [1, '#322850'])); p.ellipse(x + 27, top - 8, 31, 23, p.linear(x, 0, x + 54, 0, [0, '#C0B4DA'], [1, '#4A3E6C'])); }
  // The side board runs from the middle of one post to the middle of the other, and so must follow
  // them.
  p.path(box(262, 1236, 1090, 84), p.linear(0, 1236, 0, 1320, [0, '#7A6C9C'], [1, '#3E3462'])); p.path('M262 1242H1352', 'none', { stroke: '#B4A8D0', strokeWidth: 5, opacity: 0.7 });
  cloth(p, linen, [[272, 1130, 'c'], [330, 1076], [1290, 1076], [1346, 1130, 'c'], [1350, 1252, 'c'], [268, 1252, 'c']], { from: [272, 1076], to: [1340, 1250], rim: false });
  // The quilt is turned back. It's made of old shirts.
  const cover = [[640, 1092, 'c'], [760, 1062], [1000, 1068], [1290, 1066], [1352, 1120, 'c'], [1360, 1300, 'c'], [1180, 1316], [980, 1298], [800, 1318], [650, 1300, 'c'], [628, 1190]];
  cloth(p, quilt, cover, { from: [640, 1060], to: [1350, 1310], rim: false });
  // Patches, seams and folds overshoot the quilt, and its outline trims them.
  p.inside(cover, () => {
    // Each row moves 6 left, as far as a patch leans, so the columns slant without a break. The
    // steps of 2 across and 3 down, modulo 5, keep neighbours different: the top row begins 0, 2,
    // 4, the next 3, 0, 2.
    for (let i = 0; i < 8; i++) for (let k = 0; k < 3; k++) p.path(`M${640 + i * 92 - k * 6} ${1064 + k * 86}h88l-6 82h-88Z`, ['#8A6A9C', '#4E7A9C', '#C4B0C8', '#5E68A8', '#7A90C4'][(i * 2 + k * 3) % 5], { opacity: 0.62 });
    // The stitching follows the patches: the same 92 spacing and nearly the same lean, with cross
    // seams at 1150 and 1236, where the second and third rows begin.
    p.path(Array.from({ length: 9 }, (_, i) => `M${640 + i * 92} 1060l-18 260`).join('') + 'M620 1150H1370M614 1236H1370', 'none', { stroke: '#E0E6FF', strokeWidth: 4, strokeDasharray: '12 9', opacity: 0.5 });
    for (const f of [[[760, 1070], [800, 1180], [780, 1316]], [[1010, 1070], [980, 1180], [1000, 1300]], [[1220, 1070], [1250, 1190], [1230, 1316]]]) p.brush(f, '#1E2456', 26, undefined, { opacity: 0.4 });
    p.path('M600 1050H1380V1330H600Z', p.linear(640, 0, 1360, 0, [0, '#DCE6FF', 0.24], [0.5, '#DCE6FF', 0], [1, '#120C2A', 0.45]));
  });
  // Painted outside the clip, so the turned-back linen can lie across the quilt's left edge.
  p.brush([[644, 1096], [634, 1190], [652, 1300]], linen.light, 36, () => 1);
  cloth(p, linen, [[292, 1104], [316, 1008], [440, 984], [560, 1012], [590, 1092], [500, 1130], [350, 1134]], { from: [290, 984], to: [590, 1130], rim: false });
  p.brush([[300, 1098], [420, 1122], [584, 1094]], linen.dark, 12, undefined, { opacity: 0.5 });
  // Sheets that somebody has knotted, out of habit.
  if (knotted) {
    // Three strokes along one path make the rope round: a wide dark one shifted 4 right and down,
    // the body, then a thin light one shifted 11 left and up.
    for (const [tone, w, u] of [[linen.dark, 54, 4], [linen.base, 42, 0], [linen.light, 12, -11]]) p.brush([[1240, 1120], [1290, 1190], [1266, 1290], [1206, 1370], [1110, 1404]].map(([x, y]) => [x + u, y + u]), tone, w, () => 1);
    for (const [x, y] of [[1284, 1206], [1240, 1336]]) { p.ellipse(x + 3, y + 5, 43, 33, linen.dark); p.ellipse(x, y, 41, 31, linen.light); p.path(`M${x - 24} ${y - 12}Q${x} ${y + 10} ${x + 26} ${y - 8}M${x - 18} ${y + 14}Q${x} ${y + 2} ${x + 20} ${y + 12}`, 'none', { stroke: linen.dark, strokeWidth: 6 }); }
  }
  // Everything in a boot is measured from x and the sole line y. The nearer boot comes second and
  // covers the other's toe.
  for (const [x, y] of [[420, 1408], [500, 1424]]) { p.ellipse(x + 14, y, 62, 10, '#0C0820', { opacity: 0.6 }); p.fill([[x - 30, y - 108, 'c'], [x + 22, y - 110, 'c'], [x + 21, y - 50], [x + 66, y - 30], [x + 72, y, 'c'], [x - 32, y, 'c']], p.linear(x - 30, 0, x + 70, 0, [0, '#9A7C84'], [0.5, '#5E465E'], [1, '#2A1E3C'])); p.path(`M${x - 33} ${y - 4}h106v11h-106Z`, '#1E1634'); }
  // The last wash darkens towards the bottom, over bed and boots alike.
  p.path('M0 1240H1620V1920H0Z', p.linear(0, 1240, 0, 1920, [0, '#100A24', 0], [1, '#100A24', 0.8]));
}
