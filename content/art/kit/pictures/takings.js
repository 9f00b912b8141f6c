// What the nights of "Velvet Alibi" tell of, from so near that one sees it.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { form } from '../form.js';
import { depth } from './depth.js';
import { writes } from './objects.js';

/**
 * The pictures spread this pair into `s.sink(...night)`, so it has to stay a list of a colour and
 * a number, in that order. Seven of the drawing functions below end with it; the tram, the window
 * and the ceiling pass a pair of their own. It's exported, so a change here also reaches whoever
 * imports it.
 */
export const night = ['#1A0A18', 0.6];

/** A wall behind a thing, out of focus: `draw` is painted soft. */
export const far = (p, blur, tone, draw) => { p.path('M0 0H1620V1920H0Z', tone); p.group({ blur }, draw); };

/** A tumbler with gin and a slice of lemon; the point is the middle of its foot. */
function glassOfGin(p, [x, y]) {
  // From here on zero is the middle of the foot and heights are negative: the rim is at -210. On
  // the desk, where the point is 1120, 1290, the rim therefore comes to 1080.
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(30, -4, 110, 22, '#1A0812', { opacity: 0.6, blur: 8 });
    p.path('M-82 -210L-62 -12Q0 10 62 -12L82 -210Z', p.linear(-82, 0, 82, 0, [0, '#F4FCFF', 0.65], [0.3, '#C8E4F0', 0.2], [0.8, '#A8C8E0', 0.25], [1, '#FFFFFF', 0.6]));
    // The gin has to end at the glass. The wall goes from 82 at the rim (-210) to 62 near the foot
    // (-12), so at -116 it is at 62 + 104 × 20 / 198, or about 73: the half width used here and
    // for the surface below. If you fill the glass higher or lower, work out that width again.
    p.path('M-73 -116L-62 -22Q0 -2 62 -22L73 -116Z', p.linear(0, -116, 0, -10, [0, '#E8F8F4', 0.65], [1, '#8AC0CC', 0.8]));
    p.ellipse(0, -116, 73, 15, '#F8FFFF', { opacity: 0.75 });
    // The lines of the slice share its middle, 20, -114, with the pale ellipse: they reach 32 to
    // either side of it and 17 up and down, and so stay on a slice whose radii are 34 and 17. The
    // slice comes after the surface, so that it floats on the gin.
    p.ellipse(20, -112, 42, 22, '#FFD84A'); p.ellipse(20, -114, 34, 17, '#FFF4B0'); p.path('M-12 -114H52M20 -131V-97M-4 -126L44 -102M44 -126L-4 -102', 'none', { stroke: '#FFD84A', strokeWidth: 3 });
    p.ellipse(0, -210, 82, 17, 'none', { stroke: '#FFFFFF', strokeWidth: 6 }); p.path('M-64 -180L-50 -34', 'none', { stroke: '#FFFFFF', strokeWidth: 9, strokeLinecap: 'round', opacity: 0.85 });
  });
}

/** All of it is as near as what one looks at. */
export const still = (s, draw) => { s.ground(() => {}); draw(); };

/** Vivienne's adding machine, at work. */
function addingMachine(p) {
  // Painted from back to front: the shadow, the paper, the roll, the sums, then the case, whose
  // bar covers the lower end of the paper. The lever comes last, because it stands out over the
  // side of the case.
  p.ellipse(790, 1150, 520, 46, '#1A0812', { opacity: 0.7, blur: 14 });
  // The paper comes out of it, and bends over.
  p.path('M604 470L596 190H866L872 470Z', p.linear(600, 0, 872, 0, [0, '#FFFDF0'], [0.7, '#F6E8CA'], [1, '#C8AC90']));
  // A shade under the roll: it fades out between 176 and 236, so the paper seems to curve away
  // there. The roll is painted next and reaches down to 192, which hides the hard upper edge of
  // this strip.
  p.path('M596 236V176H866V236Z', p.linear(0, 176, 0, 236, [0, '#8A6A66', 0.8], [1, '#8A6A66', 0]));
  p.path('M584 142Q584 112 606 112H872Q900 116 900 152T872 192H606Q584 190 584 142Z', p.linear(0, 112, 0, 192, [0, '#FFFFFF'], [0.45, '#FBEED2'], [1, '#B8967E']));
  // The end of the roll as one sees its layers: four ellipses, light and dark by turns, each
  // smaller than the last and a little further to the right and down. Their order matters, as a
  // larger one would cover the smaller.
  p.ellipse(872, 152, 27, 40, '#E8D2B0'); p.ellipse(874, 154, 17, 27, '#8A6A62'); p.ellipse(878, 157, 11, 19, '#F6E8CA'); p.ellipse(880, 159, 6, 11, '#6A4A50');
  // A longer sum is set further to the left, by 11 for each character: '1240' goes to 734 and '43'
  // to 756. The lines are 46 apart, from 226 to 410. A sixth would come to 456, where the bar of
  // the case at 436 would hide it. The third, '43', is red.
  ['1240', '875', '43', '2310', '518'].forEach((sum, i) => writes(p, sum, [778 - sum.length * 11, 226 + i * 46], 1.9, i === 2 ? '#C83A4A' : '#4A3A5C', 4.4, 12));
  machineCase(p);
  // The lever doesn't know how long a pull takes. It names a motion and a point for each part, and
  // this function adds the 3.6 and hands them on to `p.moves`. Another caller can give the same
  // parts another tempo, or leave them still by just calling `draw`.
  machineLever(p, (motion, at, draw) => p.moves(motion, at, 3.6, draw));
}

/**
 * From light to dark. `machineLever` picks these by their place in the list, 0 for what catches
 * the light and 2 for the shadow, so keep the order.
 */
const steel = ['#F4F2FF', '#A8A6C0', '#4A4868'];

/** All of the machine but its paper and its lever; its keys lie on a slope. */
export function machineCase(p) {
  // Draws in the coordinates of the whole picture, not round a point: whoever calls it elsewhere
  // has to wrap it in a group to move it. It adds nothing that moves, and needs neither the paper
  // nor the lever.
  const enamel = { lit: '#8FD0C4', base: '#35797A', dark: '#122C3C' };
  p.path('M520 470Q520 436 552 436H1030Q1062 436 1062 470V540H520Z', p.linear(0, 436, 0, 540, [0, '#5A5878'], [0.25, '#D8D6EA'], [0.5, '#4A4868'], [1, '#16142A']));
  // The case.
  const body = [[412, 560], [436, 490], [500, 468], [1080, 468], [1144, 490], [1166, 560], [1208, 1040], [1196, 1140, 'c'], [384, 1140, 'c'], [372, 1040]];
  // The same outline is filled and then used to confine what's painted on it, so the base and the
  // gleam follow when `body` is changed. The display, the keys and the lever have numbers of their
  // own and do not.
  p.fill(body, p.linear(380, 470, 1200, 1140, [0, enamel.lit], [0.24, enamel.base], [0.7, '#235560'], [1, enamel.dark]));
  p.inside(body, () => {
    // The strip for the base goes from 360 to 1220 and down to 1160, further than the case on
    // three sides. It relies on `p.inside` to cut it to the outline.
    p.path('M360 1046H1220V1160H360Z', p.linear(0, 1046, 0, 1140, [0, '#4E9A94'], [0.2, '#235560'], [1, '#0E2030']));
    p.brush([[400, 1040], [426, 700], [446, 540], [480, 494], [560, 482]], '#D8FFF0', 13, undefined, { opacity: 0.8, blur: 3 });
  });
  // What it has counted so far.
  p.path('M486 520H1094V606H486Z', '#E3B062'); p.path('M494 528H1086V598H494Z', '#1A1024');
  // Spreading the string gives one character at a time, each on a plate 68 wide. The middles are
  // 84 apart, from 536 to 1040, so seven plates fill the dark window from 494 to 1086. An eighth
  // would be at 1124, outside it.
  [...'0041873'].forEach((digit, i) => { const x = 536 + i * 84; p.path(`M${x - 34} 532h68v62h-68Z`, p.linear(0, 532, 0, 594, [0, '#8A7A70'], [0.4, '#FFF6E0'], [1, '#7A6A68'])); writes(p, digit, [x, 544], 2.3, '#2A1A38', 6); });
  // Its keys: those for the small change are red.
  p.path('M474 640H1106L1142 1016H438Z', '#0E2030'); p.path('M482 650H1098L1132 1010H448Z', p.linear(0, 650, 0, 1010, [0, '#1A3E4A'], [1, '#2E6468']));
  // Five rows of eight, painted from the top down, so that the sides and shadows of the nearer
  // keys lie over what is behind them.
  for (let row = 0; row < 5; row++) for (let column = 0; column < 8; column++) {
    // The slope comes from `size`, which grows from 0.86 in the top row to 1 in the bottom one and
    // also spreads the columns round 790. The first key of the top row is at 790 - 3.5 × 82 ×
    // 0.86, or about 543, and that of the bottom row at 503: so they follow the slanting sides of
    // the panel. `column > 5` makes the last two columns red.
    const size = 0.86 + row * 0.035, x = 790 + (column - 3.5) * 82 * size, y = 694 + row * 70, red = column > 5;
    // Each key is built upwards: its shadow 20 below and 7 to the right, its side 10 below, its
    // top, and a hollow in that. The 10 between side and top is the height one sees, and it stays
    // the same in all rows.
    p.ellipse(x + 7, y + 20, 33 * size, 24 * size, '#08141E', { opacity: 0.7 });
    p.ellipse(x, y + 10, 33 * size, 25 * size, red ? '#7A1E38' : '#8A6E68');
    p.ellipse(x, y, 33 * size, 25 * size, p.linear(x - 30, y - 24, x + 30, y + 24, ...(red ? [[0, '#FF9A8E'], [0.5, '#D8424E'], [1, '#9A2440']] : [[0, '#FFFFFF'], [0.5, '#F8E8CC'], [1, '#C8A890']])));
    p.ellipse(x, y + 1, 21 * size, 14 * size, red ? '#B8323F' : '#E8D2B4', { opacity: 0.7 });
  }
}

/** Its lever, on the right: it's pulled as if it owed her money. `moves` says how each of its parts does. */
export function machineLever(p, moves) {
  // The bracket is painted before the arm, and the pin after it, so that the arm seems to go in
  // between them.
  p.path('M1176 800H1228Q1246 800 1246 820V884Q1246 904 1228 904H1184Z', p.linear(0, 800, 0, 904, [0, steel[0]], [0.4, steel[1]], [1, steel[2]]));
  // The point is where the arm is hinged, at its foot. The knob is a part with a motion of its own
  // and its own middle for a point, so the two names must be timed together by `moves`, or the
  // knob parts from the arm.
  moves('lever', [1236, 850], () => { p.path('M1222 850L1256 560H1280L1254 856Z', p.linear(1222, 0, 1280, 0, [0, steel[0]], [0.5, steel[1]], [1, steel[2]])); });
  // The knob reaches down to 580 and so covers the end of the arm at 560. The middle of its
  // shading, 1250, 508, is up on the left, where the small gleam sits too: move both if the light
  // is to come from elsewhere.
  moves('knob', [1268, 530], () => { p.ellipse(1268, 530, 50, 50, p.radial(1250, 508, 80, [0, '#FFC8B0'], [0.3, '#E8485A'], [1, '#6E1434'])); p.ellipse(1252, 508, 13, 10, '#FFFFFF', { opacity: 0.9 }); });
  // The pin isn't given to `moves`: it stays where it is while the arm turns, and hides the foot
  // of it.
  p.ellipse(1236, 852, 24, 24, steel[2]); p.ellipse(1233, 848, 18, 18, steel[0]);
}

/** Her desk at night, with the money of an evening. */
function desk(s) {
  // Everything on the desk draws from the one `random`, in turn. The eleven lines of the grain
  // take a number each before the coins do, so one line more or less also shifts the coins.
  const { p } = s, random = dice(8);
  still(s, () => {
    far(p, 6, '#2E1638', () => {
      // The wall begins 60 outside the picture on three sides. As the group is blurred, its edges
      // go soft, and these would show as a border if they lay at the edge of the picture.
      p.path('M-60 -60H1680V1100H-60Z', p.linear(0, 0, 0, 1000, [0, '#2E1638'], [0.6, '#6A3450'], [1, '#8A4A54']));
      for (let x = 20; x < 1620; x += 150) p.path(`M${x} -60h72v1060h-72Z`, '#8A4A62', { opacity: 0.3 });
      p.path('M0 800H1620V836H0Z', '#D08A5C'); p.path('M0 836H1620V1100H0Z', '#4A2238');
      // The moon from the poster over it.
      p.path('M1010 -60H1400V300H1010Z', '#C98A4C'); p.path('M1030 -60H1380V280H1030Z', '#3A2468'); p.path('M1250 -20Q1120 60 1180 170Q1240 250 1330 190Q1240 180 1220 100Q1210 30 1250 -20Z', '#FFD27A');
    });
    // The desk covers the lower part of the soft wall, which ends at 1100, and gives the room a
    // sharp front edge at 980. The bright line from 976 to 988 lies over that seam.
    p.path('M0 980H1620V1920H0Z', p.linear(0, 980, 0, 1920, [0, '#E09A62'], [0.12, '#A85E40'], [0.5, '#6A3434'], [1, '#2A1220'])); p.path('M0 976H1620V988H0Z', '#FFD09A');
    // The lines are 52 apart at their ends but 54 in the middle, and there each is lowered by up
    // to 16 at random. That bends them a little more towards the front, so they don't look ruled.
    for (let i = 0; i < 11; i++) p.brush([[-20, 1020 + i * 52], [700, 1012 + i * 54 + random() * 16], [1640, 1026 + i * 52]], '#5A2A2C', 5, undefined, { opacity: 0.45 });
  });
  // A green lamp stands on the left.
  s.shine('breathes', 330, 520, 900, 760, '#FFC878', 0.6);
  // The lamp comes after its shine, which thus stays behind it. The post starts at 380, under the
  // shade, and the pale strip at 396 covers the place where the two meet.
  p.path('M318 380H342V1000H318Z', p.linear(318, 0, 342, 0, [0, '#FFF0B8'], [0.5, '#D8A04C'], [1, '#7A4A2A'])); p.path('M236 1016Q236 984 330 984T424 1016Z', '#D8A04C');
  p.path('M120 400Q140 210 330 206Q520 210 540 400Z', p.linear(130, 210, 520, 400, [0, '#8AE8B8'], [0.35, '#2E9A74'], [1, '#10504E'])); p.path('M108 396H552V418H108Z', '#FFF6CC');
  // What stands nearer has its foot lower in the picture and is painted later: the case ends at
  // 1140, the lowest coins lie at 1214, and the glass stands at 1290. Keep to that order if you
  // add something.
  addingMachine(p);
  // Coins in heaps, and the gin.
  for (const [x, count] of [[360, 5], [430, 8], [1252, 4]]) for (let i = 0; i < count; i++) { const y = 1214 - i * 15, u = x + random() * 6 - 3; p.ellipse(u, y + 9, 38, 13, '#7A4424'); p.ellipse(u, y, 38, 13, p.linear(u - 38, 0, u + 38, 0, [0, '#FFF0B0'], [0.5, '#E8B454'], [1, '#A8682E'])); }
  glassOfGin(p, [1120, 1290]);
  // This second light comes after the things and lies on them, unlike that of the lamp. Both come
  // before `sink`, which closes the picture.
  s.shine('flickers', 420, 900, 620, 420, '#FFDCA0', 0.28);
  s.sink(...night);
}

/** One of her red shoes from the side, its toe to the left; the point is where its sole bends. It stands, or lies `flat` on the floor. */
function pump(p, [x, y], size, angle, flat = 1) {
  // `upper` is drawn in greys within `form`, so the red comes from `patent.colour` alone. The sole
  // and the bright edge of the opening repeat some of its points by hand (-172 62, -8 76 and 112
  // 18 for the sole): when you change the outline, change them too.
  const upper = 'M-172 62C-160 30 -116 24 -74 6C-40 -8 -22 -30 6 -34C12 6 34 22 58 2C86 -22 108 -64 120 -108C152 -98 162 -58 154 -14L140 104H124L112 18C82 24 44 66 -8 76C-70 84 -164 84 -172 62Z', patent = { colour: '#D8283E', gloss: 1, light: '#FFC0A8', shade: '#3A0420' };
  // Transforms work from right to left: the shoe is turned first, and then pressed flat by `flat`
  // along the height of the picture. With `rotate` before `scale` it would be the shoe that got
  // thinner, not the view of it. The second shoe, at 1.2 and 0.62, is scaled by 0.744 in height.
  p.group({ transform: `translate(${x} ${y}) scale(${size} ${size * flat}) rotate(${angle})` }, () => {
    // The lining comes first. The red upper covers its lower part, and what is left is what one
    // sees in the opening.
    p.path('M6 -34C40 -74 84 -104 120 -108C100 -30 52 18 12 16Z', p.linear(10, -20, 110, -90, [0, '#2A0818'], [1, '#8A3040']));
    form(p, { ...patent, high: 90, soft: 9 }, () => { p.path(upper, '#8A8A8A'); p.stroke([[-130, 48], [-70, 36], [-14, 24]], '#FFFFFF', 30); p.stroke([[60, 30], [104, -20], [132, -70]], '#FFFFFF', 18); });
    p.path('M-172 62C-164 84 -70 84 -8 76C44 66 82 24 112 18L114 30C84 38 48 80 -6 90C-72 98 -170 92 -172 62Z', '#E8B478');
    p.path('M8 -33C14 8 36 22 58 2C86 -22 108 -64 119 -107', 'none', { stroke: '#FFB0A0', strokeWidth: 4, opacity: 0.8 });
  });
}

/** Under the sofa, as one sees it who lies on the floor: it has three legs, and a brick. `before` draws what is on the floor before it. */
function underSofa(s, before) {
  // `random` serves the scratches first, two numbers for each of forty, and then the flecks on the
  // brick with four apiece. A change to the scratches so changes the brick as well. `before` isn't
  // given it.
  const { p } = s, random = dice(21), velvet = { lit: '#66B48E', base: '#2A7056', dark: '#123F33' };
  still(s, () => {
    p.path('M0 0H1620V860H0Z', '#2A1030');
    // The floor comes out of the dark towards us.
    p.path('M0 800H1620V1920H0Z', p.linear(0, 800, 0, 1920, [0, '#1E0A1E'], [0.1, '#4A2230'], [0.26, '#B0685A'], [0.5, '#7A3E48'], [1, '#1E0E22']));
    // All the joints of the boards run to one point. A joint is 90 × i from 760 at a height of 800
    // and 330 × i at 1920, so it loses 240 × i in 1120 and would be at 760 for every i at a height
    // of 380. Whoever moves one end has to keep that point for the scratches.
    for (let i = -9; i < 12; i++) p.path(`M${760 + i * 90} 800L${760 + i * 330} 1920`, 'none', { stroke: '#2E1226', strokeWidth: 8, opacity: 0.7 });
    // `t` is how near a scratch lies: squared, it crowds them towards the back, and it also makes
    // them longer, thicker and wider spread. The end is shifted by a tenth of the distance from
    // 760, so they lean outwards nearly as the boards do. For x = 1260 the shift is 50.
    for (let i = 0; i < 40; i++) { const t = random(), x = 760 + (random() - 0.5) * (900 + t * 1800), y = 900 + t * t * 900; p.brush([[x, y], [x + (x - 760) * 0.1, y + 50 + t * 60]], '#FFC09A', 4 + t * 5, undefined, { opacity: 0.22 }); }
    // The skirting board goes down to 806 and is painted after the floor, which begins at 800:
    // this hides the edge between them.
    p.path('M0 720H1620V806H0Z', p.linear(0, 720, 0, 806, [0, '#54283E'], [1, '#2A1226']));
  });
  // The two legs at the back, and what hangs down between them.
  const leg = (x, y, size, light) => p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    // The point of a leg is the middle of its foot, and its top is 250 above that before scaling.
    // The shadow comes first, so the leg stands on it.
    p.ellipse(30, 2, 90, 18, '#12060F', { opacity: 0.7, blur: 8 });
    p.path('M-58 -250H58L44 -190Q66 -150 40 -104Q26 -80 26 -30H-26Q-26 -80 -40 -104Q-66 -150 -44 -190Z', p.linear(-56, 0, 56, 0, [0, light], [0.35, '#7A4450'], [1, '#2A1222']));
    p.path('M-30 -34H30L24 0H-24Z', p.linear(-30, 0, 30, 0, [0, '#FFE6A8'], [0.4, '#D8A04C'], [1, '#6A3E2A']));
    p.path('M-50 -186Q0 -174 50 -186', 'none', { stroke: '#1E0C1A', strokeWidth: 7 });
  });
  // The back legs are smaller and stand higher, at 836 against 904 for the front one. Their tops
  // come to 836 - 250 × 0.62 = 681, and the dark underside painted next, which reaches down to
  // 706, covers them. They must therefore stay before it.
  leg(640, 836, 0.62, '#7A5060'); leg(846, 836, 0.62, '#5A3848');
  p.path('M-20 600H1640V650L1300 706H330L-20 650Z', p.linear(0, 600, 0, 706, [0, '#0E0614'], [1, '#3E2234']));
  // The sofa: a cushion, the panel under it, and an arm.
  p.path('M-20 0H1260V260H-20Z', p.linear(100, 0, 1200, 240, [0, '#7AC8A0'], [0.3, '#338263'], [1, '#205E48']));
  // The shadow in the crease is wanted on the cushion alone. It goes further down than that, but
  // the panel painted after it starts at 262 and covers the rest.
  p.path('M-20 214Q600 292 1200 214V300H-20Z', velvet.dark, { opacity: 0.5, blur: 12 });
  p.path('M-20 262H1260V618H-20Z', p.linear(100, 262, 1200, 618, [0, velvet.lit], [0.3, velvet.base], [1, '#184E3E']));
  // `arm` is used for the flat colour and again for its relief, so that the two fit. `plush` holds
  // what both reliefs share, and each adds its own `high` and `soft`.
  const arm = 'M1120 620L1104 200Q1096 -40 1240 -60Q1400 -40 1390 200L1372 620Z', plush = { light: '#A8F0C4', shade: velvet.dark, strong: 0.8 };
  // This relief gets no `colour`: the greens are painted flat beforehand, and what's drawn in here
  // is grey. The black and white strokes go in pairs 60 apart, for the hollow of a fold and the
  // ridge beside it.
  form(p, { ...plush, high: 130, soft: 22 }, () => {
    p.path('M-40 -60H1230V236Q600 290 -40 236Z', '#C8C8C8');
    p.path('M-40 270H1260V640H-40Z', '#A0A0A0');
    for (const x of [330, 560, 800, 1000]) { p.brush([[x, 260], [x + 16, 400], [x - 6, 620]], '#000000', 70); p.brush([[x + 60, 260], [x + 76, 400], [x + 50, 620]], '#FFFFFF', 70); }
  });
  // The arm is painted after the relief of the seat, which runs on behind it to 1260. The other
  // way round, the folds of the seat would lie across the arm.
  p.path(arm, velvet.base);
  form(p, { ...plush, high: 130, soft: 16 }, () => {
    p.path(arm, '#909090');
    // Its front is rolled up, and pleated towards a button.
    for (const [r, tone] of [[112, '#FFFFFF'], [84, '#808080'], [62, '#E0E0E0']]) p.ellipse(1244, 96, r, r, tone);
    // Fourteen steps of 0.449 make 6.286, just about a full turn, so the pleats are even all
    // round. With another number of them the step has to be 6.283 divided by it. The rings, the
    // pleats and the button all share the middle 1244, 96.
    for (let i = 0; i < 14; i++) { const a = i * 0.449; p.brush([[1244 + Math.cos(a) * 20, 96 + Math.sin(a) * 20], [1244 + Math.cos(a) * 52, 96 + Math.sin(a) * 52], [1244 + Math.cos(a) * 84, 96 + Math.sin(a) * 84]], '#000000', 15); }
    for (const x of [1180, 1300]) p.brush([[x, 220], [x + 6, 400], [x - 6, 620]], '#000000', 44);
  });
  form(p, { colour: velvet.base, high: 60, soft: 6, light: '#A8F0C4', shade: velvet.dark }, () => p.ellipse(1244, 96, 24, 24, '#FFFFFF'));
  // The braid is 26 thick round 616 and so covers the lower edge of the panel at 618. The studs
  // sit on it from 286, each made of three ellipses that shift to the left and up towards the
  // gleam.
  p.path('M-20 616H1372', 'none', { stroke: velvet.dark, strokeWidth: 26 });
  for (let x = 286; x < 1366; x += 46) { p.ellipse(x, 608, 13, 13, '#7A4A2A'); p.ellipse(x - 2, 605, 10, 10, '#F0C06A'); p.ellipse(x - 4, 601, 4, 3, '#FFF8DC'); }
  // The third leg comes after the braid and stands lower than the two at the back, so it looks
  // nearest. Its top is at 904 - 250 × 1.08 = 634, right under the braid, which ends at 629.
  leg(410, 904, 1.08, '#D89A84');
  // The fourth leg was lost before her time.
  p.ellipse(1130, 908, 330, 34, '#12060F', { opacity: 0.75, blur: 12 });
  // What stands in for the leg is stacked to fit: the braid ends at 629, the mat goes from 630 to
  // 660, the brick begins at about 650 and ends near 904, level with the foot of the front leg. To
  // change the height of the brick one has to move the mat or the floor under it.
  const face = [[922, 652, 'c'], [1100, 648], [1318, 652, 'c'], [1322, 780], [1316, 902, 'c'], [1120, 906], [930, 902, 'c'], [924, 780]];
  p.fill(face, p.linear(922, 650, 1322, 906, [0, '#F08A66'], [0.35, '#C4553E'], [1, '#6E2430']));
  p.inside(face, () => {
    // Every third fleck is light, the others dark: thirty against sixty. They are spread over a
    // box that is about as large as the face, and `p.inside` sees to its uneven edge.
    for (let i = 0; i < 90; i++) p.ellipse(930 + random() * 390, 656 + random() * 244, 2 + random() * 6, 2 + random() * 4, i % 3 ? '#7A2A30' : '#FFB894', { opacity: 0.45 });
    // The three holes are black in the relief, and are painted again in colour after it. Both
    // lists hold the same middles, 1006, 1122 and 1238, so change them together.
    form(p, { high: 60, soft: 5, grain: [0.06, 0.2], shade: '#3A0E20' }, () => { p.fill(face, '#D0D0D0'); for (const x of [1006, 1122, 1238]) p.ellipse(x, 780, 44, 46, '#000000'); });
  });
  for (const x of [1006, 1122, 1238]) { p.ellipse(x, 780, 36, 38, '#3A1222'); p.ellipse(x + 5, 784, 29, 31, '#1A0814'); p.path(`M${x - 30} 800Q${x} 830 ${x + 32} 796`, 'none', { stroke: '#F8A07C', strokeWidth: 6, opacity: 0.8 }); }
  // It was a little too low: somebody has put a beer mat on it.
  p.path('M940 630H1300L1312 652H928Z', '#E8D8B8'); p.path('M928 650H1312V660H928Z', '#A88A78');
  // Comes after the sofa and the brick, so that it may lie over them, and before the light and the
  // `sink`, so that it gets the same evening as the rest. It's called with `p` alone.
  before(p);
  s.shine('breathes', 300, 1000, 900, 460, '#FFC08A', 0.34);
  s.sink(...night);
}

/** Both shoes, as she has left them. */
function shoes(p) {
  // Both shadows come before both shoes, or that of the second would fall on the first. The heel
  // of the first is 104 × 1.16, or about 121, below its point: that makes 1211, close to the 1206
  // of its shadow.
  p.ellipse(560, 1206, 300, 34, '#12060F', { opacity: 0.6, blur: 14 }); p.ellipse(900, 1290, 230, 30, '#12060F', { opacity: 0.55, blur: 14 });
  // The first shoe stands, hardly tilted. The second is turned by 152 degrees and pressed to 0.62,
  // so it lies on the floor pointing the other way, and lower down, which makes it nearer.
  pump(p, [560, 1090], 1.16, -2); pump(p, [900, 1244], 1.2, 152, 0.62);
}

/** She has pushed the curtain aside: light falls in past her, and her shadow comes as far as the sofa. */
function herShadow(p) {
  // The light widens towards us, from 540 at the sofa to 1300 at the lower edge, and grows from
  // 0.25 to 0.6 on the way. It has to come before the shadow that is cast into it.
  p.path('M470 900L1010 900L1420 1920H120Z', p.linear(0, 900, 0, 1500, [0, '#FFD0A0', 0.25], [1, '#FFC08A', 0.6]), { blur: 18 });
  // All the parts of the shadow overlap and have this one solid tone; the group round them is what
  // makes it transparent. With an opacity on each part, the places where arm, curls and body meet
  // would come out darker, and one would see the pieces.
  const tone = '#1A0814', random = dice(11);
  p.group({ opacity: 0.72, blur: 7 }, () => {
    // The curtain, and her hand in its fold.
    p.fill([[250, 900, 'c'], [404, 900, 'c'], [430, 1000], [404, 1120], [452, 1290], [420, 1500], [470, 1960, 'c'], [60, 1960, 'c']], tone);
    // Three fingers, from the hand to the edge of the curtain at about 404. The two strokes after
    // them are the arm: the first ends at 560, 1160 and the second starts a little before, at 548,
    // 1148, so that no gap is left at the elbow.
    for (const [x, y] of [[404, 1040], [398, 1066], [402, 1092]]) p.stroke([[462, y + 6], [430, y - 6], [x, y]], tone, 21);
    p.stroke([[450, 1066], [486, 1084], [560, 1160]], tone, 44);
    p.stroke([[548, 1148], [610, 1206], [690, 1216]], tone, 56);
    // Her curls.
    p.ellipse(750, 1020, 78, 88, tone);
    // Twenty-six steps of 0.242 make 6.29, once round the head, so the curls close up. They sit 82
    // to 104 from the middle, and where the sine is above zero, which is downwards here, they're
    // set 6 per cent further out.
    for (let i = 0; i < 26; i++) { const a = i * 0.242 + 2.4, r = 82 + random() * 22; p.ellipse(750 + Math.cos(a) * r * 1.04, 1026 + Math.sin(a) * r * (Math.sin(a) > 0 ? 1.06 : 1), 20 + random() * 15, 18 + random() * 13, tone); }
    // Ends at 1960, below the picture, so that the blur of the group doesn't leave a pale edge at
    // 1920. The curtain does the same.
    p.fill([[722, 1080], [718, 1150], [660, 1182], [640, 1226], [676, 1300], [694, 1372], [650, 1470], [628, 1600], [590, 1960, 'c'], [930, 1960, 'c'], [884, 1600], [858, 1470], [812, 1372], [830, 1300], [866, 1226], [840, 1182], [784, 1150], [780, 1080]], tone);
    p.stroke([[846, 1206], [892, 1300], [906, 1400], [872, 1500]], tone, 46);
  });
}

/** A tram of the Ninth from the front, at its stop; the point is the middle of the rails under it. */
function tramNine(p, [x, y]) {
  // `brass` runs from -300 to 300, the width of the tram in its own coordinates, and isn't fitted
  // to each thing painted with it. A bar across the front so shows all of it, while the frame on
  // the left is lighter than that on the right.
  const red = { lit: '#E8606A', base: '#A82C42', dark: '#4A1230' }, brass = p.linear(-300, 0, 300, 0, [0, '#FFF0B8'], [0.4, '#D8A04C'], [1, '#8A5630']);
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(0, -6, 350, 30, '#0A0616', { opacity: 0.8, blur: 10 });
    // The two arms up to the wire start at -960. The box with the number, from -968 down, is
    // painted later and hides their feet.
    p.path('M20 -960L150 -1320M36 -960L190 -1320', 'none', { stroke: '#1A1030', strokeWidth: 9 });
    // Its roof, with the number in a lit box.
    p.path('M-262 -812Q-250 -930 -120 -948H120Q250 -930 262 -812Z', p.linear(0, -948, 0, -812, [0, '#7A5A80'], [0.3, '#4A2A50'], [1, '#241230']));
    p.path('M-306 -800Q-300 -840 -240 -846H240Q300 -840 306 -800V-60H-306Z', p.linear(-306, 0, 306, 0, [0, red.lit], [0.25, red.base], [0.7, '#8A2038'], [1, red.dark]));
    p.path('M-92 -968H92V-836H-92Z', '#2A1230'); p.path('M-80 -956H80V-848H-80Z', p.linear(0, -956, 0, -848, [0, '#FFFBE4'], [1, '#FFDF92'])); writes(p, '9', [0, -940], 4.7, '#3A1838', 15);
    p.path('M-306 -800H306V-416H-306Z', p.linear(0, -800, 0, -416, [0, '#FFF4D8'], [1, '#E8B890']));
    // Three windows, and the seats behind them: nobody has taken the one on the right.
    for (const [u, w] of [[-276, 150], [-108, 216], [126, 150]]) {
      // The windows are given by their left edge and width: -276 to -126, -108 to 108, and 126 to
      // 276. That leaves 18 between them and the same on both sides of the middle. The path serves
      // to fill, to cut and to frame, so the three can't come apart.
      const pane = `M${u} -420V-732Q${u} -762 ${u + 30} -762H${u + w - 30}Q${u + w} -762 ${u + w} -732V-420Z`;
      p.path(pane, p.linear(0, -762, 0, -420, [0, '#FFE8A8'], [0.5, '#F8B868'], [1, '#A85A50']));
      // For each window the seats are drawn over the whole width of the tram and cut to the pane,
      // so their line runs on from one to the next. The loops hang at -210, -10 and 190, which
      // puts one in each. The slanting gleam is measured in parts of `w` instead, and so suits
      // both widths.
      p.inside(pane, () => {
        p.path('M-300 -500H300V-400H-300Z', '#8A3A5C'); p.path('M-300 -506H300V-494H-300Z', '#FFE2A0');
        for (const v of [-210, -10, 190]) { p.path(`M${v} -770V-690`, 'none', { stroke: '#7A4034', strokeWidth: 7 }); p.ellipse(v, -668, 17, 21, 'none', { stroke: '#FFFBE8', strokeWidth: 7 }); }
        p.path(`M${u + w * 0.5} -420L${u + w * 0.9} -762H${u + w * 1.1}L${u + w * 0.76} -420Z`, '#FFFFFF', { opacity: 0.26 });
      });
      // The frame comes after what is inside, and covers the cut edge. The dark stroke is twice as
      // wide as the brass and leaves 4 of itself on either side.
      p.path(pane, 'none', { stroke: '#5A2030', strokeWidth: 16 }); p.path(pane, 'none', { stroke: brass, strokeWidth: 8 });
    }
    p.path('M-306 -396H306V-372H-306Z', brass); p.path('M-306 -118H306V-104H-306Z', brass);
    p.path('M-250 -340H250V-150H-250Z', 'none', { stroke: '#E8A080', strokeWidth: 5, opacity: 0.7 });
    // Its lamp.
    p.ellipse(0, -246, 78, 78, '#3A1230'); p.ellipse(0, -246, 70, 70, brass); p.ellipse(0, -246, 56, 56, '#FFFDEC');
    p.path('M-330 -100H330V-40H-330Z', p.linear(0, -100, 0, -40, [0, '#6A5878'], [0.3, '#3A2A48'], [1, '#140C20'])); p.path('M-220 -40H220L190 -4H-190Z', '#120A1C');
    p.path('M-292 -780V-420M-290 -350V-130', 'none', { stroke: '#FFD8C8', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.6 });
  });
}

/** The last tram waits in the rain. */
function lastTram(s) {
  const { p } = s, random = dice(33);
  s.place('carver/street.svg', { zoom: 1.5, at: [810, 900], blur: 4, dark: 0.2 }, () => p.path('M720 760H900V960H720Z', '#4A3560'));
  // This glow comes before the tram and stays behind it. The streaks on the stones do too: they
  // begin at 1250, and the tram, whose rails are at 1270, stands on their upper ends.
  p.glow(810, 760, 760, 760, '#FFB870', 0.4);
  // What shines in the wet stones.
  for (const [x, w, tone, o] of [[810, 250, '#FFF0C0', 0.75], [620, 120, '#FFB870', 0.5], [1000, 120, '#FFB870', 0.5], [480, 70, '#E8606A', 0.45], [1140, 70, '#E8606A', 0.45]])
    p.path(`M${x - w / 2} 1250H${x + w / 2}L${x + w * 0.7} 1800H${x - w * 0.7}Z`, p.linear(0, 1250, 0, 1800, [0, tone, o], [1, tone, 0]), { blur: 14 });
  // The point settles where the light has to go: the lamp is 246 above it, so at 1270 - 246 =
  // 1024, which is the height of the `shine` below. Move the tram and that has to move as well.
  tramNine(p, [810, 1270]);
  // Rings where drops fall. They are pressed to 0.26 of their width, as they lie on the ground,
  // and each takes three numbers: across, down, and size.
  for (let i = 0; i < 26; i++) { const x = 300 + random() * 1020, y = 1290 + random() * 220, r = 14 + random() * 26; p.ellipse(x, y, r, r * 0.26, 'none', { stroke: '#FFE8D0', strokeWidth: 3.5, opacity: 0.55 }); }
  s.shine('breathes', 810, 1024, 260, 260, '#FFF2C8', 0.7);
  p.falls('rain');
  s.sink('#120C2C', 0.6);
}

/** A cup under a running tap. There's nothing wrong with it. */
function washedCup(s) {
  // `brass` is a list here, from light to dark, and is picked by its place for each part of the
  // tap; in the tram it is a finished gradient.
  const { p } = s, random = dice(12), brass = ['#FFF4C4', '#D8A04C', '#6E4028'];
  s.ground(() => {
    far(p, 12, '#5E2A4C', () => {
      p.path('M-60 -60H1680V1100H-60Z', p.linear(0, 0, 1620, 900, [0, '#9A4A62'], [0.5, '#5E2A4C'], [1, '#341838']));
      p.path('M250 -60H1010V620H250Z', p.linear(250, 0, 1010, 620, [0, '#D8A8C0'], [0.5, '#8A5080'], [1, '#B87A98'])); p.path('M240 620H1020V660H240Z', '#E3B062');
      // The sum picks which bulbs are out: those where it can be divided by four. On the left 40 +
      // 262 = 302 is lit and 190 + 262 = 452 isn't; on the right it's the other way round. So half
      // of the eight are dark, by turns. Other steps or edges change the pattern.
      for (let y = 40; y < 640; y += 150) for (const x of [262, 1000]) p.ellipse(x, y, 44, 44, (y + x) % 4 ? '#FFF2C8' : '#5A4058');
    });
    p.path('M0 900H1620V1920H0Z', p.linear(0, 900, 0, 1700, [0, '#A85E48'], [0.4, '#6A3238'], [1, '#24101E']));
    p.glow(300, 260, 760, 700, '#FFD08A', 0.55);
  });
  // The basin.
  p.path('M120 1010Q130 1500 810 1560Q1490 1500 1500 1010Z', p.linear(120, 0, 1500, 0, [0, '#FFFFFF'], [0.4, '#DCD0DC'], [1, '#6A5478']));
  // The inner ellipse is smaller and also 14 lower, which makes the rim look broad at the back,
  // 48, and narrow in front, 20. The water then lies wholly within it.
  p.ellipse(810, 1010, 700, 230, p.linear(110, 800, 1510, 1200, [0, '#FFFFFF'], [0.5, '#F0E6EE'], [1, '#A890B0'])); p.ellipse(810, 1024, 640, 196, p.linear(0, 830, 0, 1220, [0, '#7A6488'], [0.5, '#B8A8C4'], [1, '#F4ECF4']));
  p.ellipse(810, 1070, 520, 136, p.linear(0, 930, 0, 1206, [0, '#4E7A98'], [0.6, '#8ACCD8'], [1, '#C8F0EE']));
  // Four rings round one middle, a quarter as high as they are wide and fainter the further out
  // they are. The widest, 480, stays within the water, which goes to 520. They are drawn together,
  // so they move as one.
  p.moves('drift', [810, 1090], 5, () => { for (const [rx, opacity] of [[230, 0.9], [310, 0.7], [400, 0.5], [480, 0.35]]) p.ellipse(810, 1100, rx, rx * 0.25, 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity }); });
  // The tap.
  const neck = 'M1120 800V330Q1120 150 965 150Q810 150 810 330V400';
  // One line drawn three times makes a round pipe: a broad dark stroke, a narrower one shifted a
  // little to the left, and a thin gleam shifted by 20. `dx < -9` is true of the gleam alone and
  // gives it its lower opacity.
  for (const [stroke, width, dx] of [[brass[2], 84, 0], [brass[1], 68, -3], [brass[0], 13, -20]]) p.path(neck, 'none', { stroke, strokeWidth: width, transform: `translate(${dx} ${dx / 3})`, opacity: dx < -9 ? 0.9 : 1 });
  p.path('M754 384H866V430H754Z', p.linear(754, 0, 866, 0, [0, brass[0]], [0.4, brass[1]], [1, brass[2]])); p.path('M1060 770H1180L1200 836Q1120 856 1040 836Z', p.linear(1044, 0, 1196, 0, [0, brass[0]], [0.4, brass[1]], [1, brass[2]]));
  p.path('M1152 560H1240', 'none', { stroke: brass[1], strokeWidth: 34 }); p.path('M1240 470V650', 'none', { stroke: brass[2], strokeWidth: 46, strokeLinecap: 'round' }); p.path('M1236 470V650', 'none', { stroke: '#FFF8F0', strokeWidth: 34, strokeLinecap: 'round' });
  // The cup, full to its brim.
  p.ellipse(824, 1118, 190, 38, '#2A3A58', { opacity: 0.5, blur: 8 });
  // The handle is painted before the cup, which then covers its two ends. The dark stroke is wider
  // than the white one and shows round it as its shadow.
  p.path('M958 790Q1090 760 1080 880Q1066 990 930 986', 'none', { stroke: '#9A88A8', strokeWidth: 46 }); p.path('M958 786Q1086 758 1076 878Q1062 984 930 980', 'none', { stroke: '#FFFDFA', strokeWidth: 32 });
  const cup = [[640, 726, 'c'], [648, 860], [682, 990], [742, 1086], [810, 1106], [878, 1086], [938, 990], [972, 860], [980, 726, 'c']];
  p.fill(cup, p.linear(640, 0, 980, 0, [0, '#FFFFFF'], [0.35, '#FFF8F2'], [0.75, '#D8C8D8'], [1, '#8A789C']));
  // The bands go from 630 to 990, past the cup on both sides, and are cut to its outline. They sag
  // in the middle, as rings do on a round thing seen from above.
  p.inside(cup, () => { p.path('M630 800Q810 850 990 800', 'none', { stroke: '#3E8A8A', strokeWidth: 16 }); p.path('M630 830Q810 880 990 830', 'none', { stroke: '#E3B062', strokeWidth: 5 }); });
  p.ellipse(810, 726, 172, 46, '#FFFFFF'); p.ellipse(810, 728, 158, 38, p.linear(650, 0, 970, 0, [0, '#C8F0F4'], [0.5, '#6AB0C8'], [1, '#3E6E98']));
  p.ellipse(810, 728, 76, 18, 'none', { stroke: '#FFFFFF', strokeWidth: 7 }); p.ellipse(810, 728, 120, 29, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.7 });
  // It runs over, and on.
  p.inside(cup, () => { for (const [x, w, bend] of [[694, 74, 40], [890, 92, -30]]) { p.brush([[x, 750], [x + bend * 0.4, 920], [x + bend, 1120]], '#8ACCE0', w, t => 0.3 + 0.7 * t, { opacity: 0.6 }); p.brush([[x - 8, 764], [x + bend * 0.4 - 8, 900], [x + bend - 8, 1080]], '#FFFFFF', 11, undefined, { opacity: 0.95 }); } });
  // The stream starts at 426, just within the mouth of the tap, which ends at 430, and falls to
  // 728, the height of the water in the cup. The neck, the stream and the cup share the middle
  // 810. It's painted after the cup, so that it goes in at the top.
  p.moves('swing', [810, 426], 0.5, () => {
    p.path('M778 426Q786 580 776 728H846Q834 580 842 426Z', p.linear(776, 0, 846, 0, [0, '#FFFFFF', 0.9], [0.3, '#8AD0E4', 0.7], [0.6, '#E8FCFF', 0.85], [1, '#6AA8C8', 0.8]));
    p.path('M794 436Q800 580 792 712M826 440Q820 560 828 700', 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.9 });
  });
  // The angle lies between one and two times pi, where the sine isn't above zero. As heights grow
  // downwards, the drops thus fly up from the brim and none falls below it. At the most, 190 × 0.6
  // = 114, they reach about 602.
  for (let i = 0; i < 22; i++) { const a = Math.PI * (1 + random()), r = 60 + random() * 130, x = 810 + Math.cos(a) * r, y = 716 + Math.sin(a) * r * 0.6; p.ellipse(x, y, 4 + random() * 6, 5 + random() * 7, '#E8FAFF', { opacity: 0.9 }); }
  p.moves('waft', [620, 700], 5.2, () => { for (const [x, k] of [[640, 1], [970, -1]]) p.brush([[x, 700], [x - 40 * k, 560], [x + 30 * k, 420], [x - 20 * k, 260]], '#FFFFFF', 60, undefined, { opacity: 0.2, blur: 12 }); });
  s.sink(...night);
}

/** Straps on the rail of the old tram: two of them swing, and one is held on to by somebody who sits. */
function heldStrap(s) {
  // The lights outside, the drops and their trails share `random`. A drop takes three numbers, and
  // three more if it leaves a trail, so another limit for the trails shifts all drops after the
  // first that is affected.
  const { p } = s, random = dice(44), leather = { lit: '#D8946A', base: '#8E4E3A', dark: '#3A1A22' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#E0A566'], [0.3, '#9A5A42'], [1, '#3A1A2A']));
    const pane = 'M190 330Q190 270 250 270H1370Q1430 270 1430 330V1130Q1430 1190 1370 1190H250Q190 1190 190 1130Z';
    p.inside(pane, () => {
      // `far` covers the whole picture with its tone, here within the pane. Called outside
      // `p.inside`, it would paint over the wall of the tram.
      far(p, 16, '#12163E', () => {
        p.path('M0 200H1620V1300H0Z', p.linear(0, 270, 0, 1190, [0, '#12163E'], [0.6, '#34307A'], [1, '#6A4684']));
        for (let i = 0; i < 46; i++) { const y = 400 + random() * 760, r = 22 + random() * 56; p.ellipse(190 + random() * 1240, y, r, r, ['#FFD58A', '#FF9E6B', '#8FD0E8', '#FFEBC0', '#E08AB4'][i % 5], { opacity: 0.3 + random() * 0.4 }); }
      });
      let runs = '';
      for (let i = 0; i < 120; i++) {
        // The cube makes small drops common: a throw of 0.5 gives 3 + 0.125 × 13, or about 4.6. It
        // takes more than about 0.675 to get past 7, so roughly a third of the drops leave a
        // trail.
        const x = 200 + random() * 1220, y = 290 + random() * 890, r = 3 + random() ** 3 * 13;
        p.ellipse(x, y, r, r * 1.3, '#DCE8FF', { opacity: 0.5 }); p.ellipse(x - r * 0.3, y - r * 0.5, r * 0.3, r * 0.35, '#FFFFFF');
        // The trails are gathered into one path and drawn once after the loop. That keeps them to
        // one element, and at an opacity of 0.35 they don't get brighter where they cross. Each
        // goes up from its drop, as it's the way the drop has come.
        if (r > 7) runs += `M${x.toFixed(0)} ${y.toFixed(0)}q${(random() * 10 - 5).toFixed(0)} -60 ${(random() * 14 - 7).toFixed(0)} ${(-110 - random() * 150).toFixed(0)}`;
      }
      p.path(runs, 'none', { stroke: '#DCE8FF', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.35 });
    });
    // The frame is the outline of the pane in three strokes, the widest first. It has to come
    // after the view, whose cut edge lies under it.
    p.path(pane, 'none', { stroke: '#4A2028', strokeWidth: 52 }); p.path(pane, 'none', { stroke: '#C99650', strokeWidth: 28 }); p.path(pane, 'none', { stroke: '#FFF0C0', strokeWidth: 5 });
    // The backs of the seats.
    p.path('M-20 1310Q400 1240 810 1240T1640 1310V1920H-20Z', p.linear(0, 1240, 0, 1800, [0, '#B85C80'], [0.3, '#8A3A5C'], [1, '#3A1434'])); p.path('M-20 1306Q400 1236 810 1236T1640 1306', 'none', { stroke: '#E3B062', strokeWidth: 24 });
  });
  s.shine('breathes', 810, 60, 900, 420, '#FFE2A0', 0.6);
  // The rail is painted before the straps, since these are laid over it: their upper ends rise
  // above the 150 at which it starts.
  p.path('M-20 150H1640V202H-20Z', p.linear(0, 150, 0, 202, [0, '#8A5630'], [0.2, '#FFF4C4'], [0.5, '#E3B062'], [1, '#6A3A28']));
  /** A strap's band from the rail to a point; the light comes from above. */
  const band = ([x, y], [u, v], width) => {
    // A band is drawn hanging straight down and then turned. `atan2` gives 90 degrees for straight
    // down, hence the minus 90. For the held one, from 920, 176 to 744, 664, the way is -176 and
    // 488: a length of about 519 and a turn of 19.8 degrees, which swings its end to the left.
    const along = Math.hypot(u - x, v - y), angle = Math.atan2(v - y, u - x) * 180 / Math.PI - 90;
    p.group({ transform: `translate(${x} ${y}) rotate(${angle.toFixed(1)})` }, () => {
      const w = width / 2;
      p.path(`M${-w} -48Q0 -74 ${w} -48V${along}H${-w}Z`, p.linear(-w, 0, w, 0, [0, leather.lit], [0.3, leather.base], [0.8, '#6A3430'], [1, leather.dark]));
      // The seams, the buckle and the hole are measured in parts of `width`, so they suit the
      // narrow straps and the near one: the buckle starts 54 down on a band of 60, and about 94
      // down on one of 104.
      p.path(`M${-w * 0.72} -40V${along}M${w * 0.72} -40V${along}`, 'none', { stroke: '#FFD8A0', strokeWidth: width * 0.045, strokeDasharray: `${width * 0.16} ${width * 0.1}`, opacity: 0.8 });
      p.path(`M${-w * 1.12} ${width * 0.9}H${w * 1.12}V${width * 1.3}H${-w * 1.12}Z`, p.linear(-w, 0, w, 0, [0, '#FFF4C4'], [0.4, '#D8A04C'], [1, '#6A3A28']));
      p.ellipse(0, width * 1.75, width * 0.09, width * 0.09, '#FFE6A8');
    });
  };
  const ring = ([x, y], size) => {
    // First a darker and slightly thicker ring, shifted to the right and down, as the shaded side.
    // It goes by `size`, like the ring itself.
    p.ellipse(x + size * 0.06, y + size * 0.08, size, size * 1.18, 'none', { stroke: '#5A3034', strokeWidth: size * 0.42 });
    p.ellipse(x, y, size, size * 1.18, 'none', { stroke: p.linear(x - size, y - size, x + size, y + size, [0, '#FFFFFF'], [0.5, '#F8E6C8'], [1, '#B89480']), strokeWidth: size * 0.38 });
  };
  // The ring comes before its band, which ends at 436 and covers the top of it: the middle at 500
  // less 64 × 1.18 is about 424. Both are drawn in one motion whose point is on the rail, so they
  // swing together.
  for (const x of [430, 1210]) p.moves('sway', [x, 176], 3.4, () => { ring([x - 26, 500], 64); band([x, 176], [x - 18, 436], 60); });
  p.path('M970 200L780 700H880L1060 200Z', '#1A0A18', { opacity: 0.35, blur: 22 });
  s.painted('tram/strap');
  // This strap is painted after the figure and lies over it. It stands outside any motion, unlike
  // the two beside it, because somebody's weight is on it. Its end, 744, 664, has to fit what
  // `painted` shows for 'tram/strap'.
  band([920, 176], [744, 664], 104);
  s.sink(...night);
}

/** The lower part of her green gown, down to its `hem`. */
export function gown(p, hem, random) {
  // The shadow is the hem itself, moved by 8 and 26. The third entry of a point, the 'c', is
  // handed on, or the shadow would lose the marks that the gown has.
  p.fill(hem.map(([x, y, c]) => [x + 8, y + 26, c]), '#12060F', { opacity: 0.6, blur: 10 });
  p.fill(hem, p.linear(250, 0, 1370, 900, [0, '#5EC08E'], [0.3, '#1E7A52'], [0.7, '#0E4A3C'], [1, '#08282A']));
  p.inside(hem, () => {
    // Four layers, 1100 sequins in all, the pale ones last so that they lie on top. They take 2200
    // numbers from the caller's `random`; another count therefore changes what that caller draws
    // afterwards, such as the fur in `wetShoes`.
    for (const [count, tone, opacity] of [[420, '#4EB482', 0.35], [420, '#4EB482', 0.6], [160, '#D0FFDC', 0.5], [100, '#D0FFDC', 0.85]]) {
      let sequins = '';
      // A line of 0.1 is as good as nothing, but with round ends and a width of 9 it makes a dot.
      // So a whole layer fits in one path. The dots are strewn over a box, and `p.inside` keeps
      // them on the gown.
      for (let i = 0; i < count; i++) sequins += `M${(220 + random() * 1180).toFixed(0)} ${(random() * 910).toFixed(0)}h.1`;
      p.path(sequins, 'none', { stroke: tone, strokeWidth: 9, strokeLinecap: 'round', opacity });
    }
    // The folds and the wet band at the hem come after the sequins, so that these go dark in them
    // too.
    for (const x of [420, 640, 860, 1080, 1260]) p.brush([[x + 40, 300], [x + 10, 620], [x, 920]], '#06242A', 60, undefined, { opacity: 0.5, blur: 12 });
    p.path('M200 740Q500 690 810 750T1420 730V960H200Z', '#04161E', { opacity: 0.5, blur: 18 });
  });
}

/** Under the hem of her gown: outdoor shoes, and leaves on them. */
function wetShoes(s) {
  const { p } = s, random = dice(29);
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1920, [0, '#2A0E24'], [0.4, '#6A2038'], [0.65, '#8A2E44'], [1, '#2A0E22']));
    // The pattern grows towards us: `k` goes from 0.5 to 1.62, and the rows move apart, the first
    // at 560 and the last at 560 + 637 + 490 = 1687. Odd rows are shifted by half a step. The
    // lozenges at -3, 0 and 3 are the lighter ones, as their remainder is nothing.
    for (let row = 0; row < 8; row++) for (let i = -5; i < 6; i++) { const k = 0.5 + row * 0.16, y = 560 + row * row * 13 + row * 70, x = 810 + (i + row % 2 * 0.5) * 290 * k; p.path(`M${x} ${y - 34 * k}L${x + 80 * k} ${y}L${x} ${y + 34 * k}L${x - 80 * k} ${y}Z`, i % 3 ? '#B84A4A' : '#D88A4C', { opacity: 0.4 }); }
  });
  s.shine('breathes', 420, 700, 800, 620, '#FFC08A', 0.45);
  // What has run off her.
  p.fill([[330, 1180], [470, 1100], [760, 1130], [1100, 1090], [1290, 1170], [1250, 1270], [1010, 1300], [800, 1276], [520, 1310], [360, 1260]], p.linear(0, 1090, 0, 1310, [0, '#3A1A3C', 0.85], [0.6, '#8A5A78', 0.7], [1, '#F0B8A0', 0.75]));
  for (const [x, y, rx] of [[470, 1236, 70], [1130, 1220, 90], [800, 1246, 56]]) p.ellipse(x, y, rx, rx * 0.22, 'none', { stroke: '#FFE8D8', strokeWidth: 5, opacity: 0.7 });
  // Zero is within the blade; the tip is at -112 and the stalk ends at 124. A leaf takes nothing
  // from `random`, so leaves can be added without changing the drops or the sequins.
  const leaf = (x, y, size, angle, tone) => p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    const blade = [[0, -112, 'c'], [40, -66], [58, -10], [38, 48], [0, 80, 'c'], [-42, 44], [-54, -14], [-34, -70]];
    p.fill(blade.map(([u, v, c]) => [u + 7, v + 10, c]), '#1A0814', { opacity: 0.5, blur: 3 });
    p.fill(blade, p.linear(-54, -60, 54, 60, [0, '#FFF0A8'], [0.35, tone], [1, '#9A3E24']));
    const veins = 'M0 124Q-8 96 0 78L2 -96M0 48L34 20M0 48L-36 16M0 10L44 -22M0 10L-42 -24M2 -30L34 -60M2 -30L-30 -62';
    // The veins serve twice, black in the relief as grooves and then as thin brown lines. The
    // blade is coloured before, and the relief is given no `colour`.
    form(p, { high: 20, soft: 5, gloss: 0.2, shade: '#6A1E14', strong: 0.8 }, () => { p.fill(blade, '#808080'); p.path(veins, 'none', { stroke: '#000000', strokeWidth: 9 }); p.path('M17 -16L26 -34M18 40L30 34M-18 38L-30 30M-20 -14L-30 -8M16 14L34 6', 'none', { stroke: '#FFFFFF', strokeWidth: 16, strokeLinecap: 'round' }); });
    p.path(veins, 'none', { stroke: '#8A4A24', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.75 });
    for (const [u, v, w] of [[-22, -20, 9], [20, 26, 7], [12, -56, 6]]) { p.ellipse(u, v, w, w * 1.1, '#FFFFFF', { opacity: 0.5 }); p.ellipse(u - 2, v - 3, w * 0.4, w * 0.4, '#FFFFFF'); }
  });
  // Brown ones with laces, made for walking.
  const shoe = (x, y, lean) => p.group({ transform: `translate(${x} ${y}) rotate(${lean})` }, () => {
    // From the ground up: shadow, sole, upper, its relief, the seam, the tongue, the laces and the
    // drops. The laces have to come after the tongue, which they cross.
    p.ellipse(10, 128, 190, 34, '#12060F', { opacity: 0.7, blur: 10 });
    p.path('M-164 50Q-182 140 -76 150H76Q182 140 164 50Z', p.linear(-170, 0, 170, 0, [0, '#8A6A5A'], [0.5, '#4A2A2A'], [1, '#1E0E18']));
    p.path('M-108 -300H108Q116 -180 148 -70Q204 96 92 122Q0 138 -92 122Q-204 96 -148 -70Q-116 -180 -108 -300Z', p.linear(-160, -100, 170, 110, [0, '#E8A878'], [0.3, '#A4583A'], [0.7, '#6A3028'], [1, '#34161E']));
    form(p, { high: 110, soft: 16, gloss: 0.5, shade: '#24081A' }, () => {
      p.path('M-108 -300H108Q116 -180 148 -70Q204 96 92 122Q0 138 -92 122Q-204 96 -148 -70Q-116 -180 -108 -300Z', '#707070'); p.ellipse(0, 40, 124, 70, '#B0B0B0'); p.ellipse(0, 34, 84, 46, '#E0E0E0'); p.path('M-60 -300H60L70 -90H-70Z', '#D0D0D0');
      for (const [u, v, k] of [[-110, -110, 1], [110, -110, -1], [-120, -170, 1], [120, -170, -1]]) p.brush([[u, v], [u + 26 * k, v + 20], [u + 50 * k, v + 20]], '#000000', 22);
    });
    p.path('M-148 0Q0 -74 148 0', 'none', { stroke: '#3A1A1E', strokeWidth: 9 }); p.path('M-146 12Q0 -60 146 12', 'none', { stroke: '#F0C090', strokeWidth: 4, strokeDasharray: '9 9', opacity: 0.8 });
    p.path('M-56 -300L-40 -64Q0 -84 40 -64L56 -300Z', '#4A2028');
    // Each lace is a dark stroke of 19 with a light one of 12 over it, 3 higher: more of the dark
    // one shows underneath, and that makes it look round.
    for (const v of [-96, -146, -196, -246]) { p.path(`M-62 ${v}Q0 ${v + 26} 62 ${v}`, 'none', { stroke: '#2A1016', strokeWidth: 19, strokeLinecap: 'round' }); p.path(`M-62 ${v - 3}Q0 ${v + 22} 62 ${v - 3}`, 'none', { stroke: '#E8C8A0', strokeWidth: 12, strokeLinecap: 'round' }); }
    p.brush([[-132, 40], [-126, -20], [-90, -50]], '#FFF0DC', 20, undefined, { opacity: 0.8, blur: 3 });
    for (let i = 0; i < 16; i++) { const u = random() * 240 - 120, v = random() * 110 - 20, r = 5 + random() * 7; p.ellipse(u, v, r, r * 1.1, '#F4E0E4', { opacity: 0.55 }); p.ellipse(u - r * 0.3, v - r * 0.4, r * 0.35, r * 0.3, '#FFFFFF'); }
  });
  // The shoes lean against each other by 7 and -9 degrees. Each takes 48 numbers for its drops, so
  // the second has others than the first.
  shoe(600, 1060, 7); shoe(1010, 1090, -9);
  // The first two leaves are placed on the shoes and therefore come after them; the other three
  // lie on the floor beside and before them.
  leaf(660, 1080, 1.15, 24, '#F0B040'); leaf(1090, 1060, 1.3, -30, '#E8803A'); leaf(480, 1166, 0.8, 70, '#E8A03C'); leaf(1230, 1260, 1, 12, '#D8603A'); leaf(820, 1262, 0.75, -60, '#F0C050');
  // The gown, dark with rain at its hem, and the coat from behind the bar.
  const hem = [[200, -40, 'c'], [230, 520], [250, 850, 'c'], [420, 896], [600, 862], [800, 908], [1000, 872], [1200, 912], [1370, 860, 'c'], [1390, 500], [1420, -40, 'c']];
  // Painted after the shoes, whose tops are at about 760 and 790: the hem, between 850 and 912,
  // hangs over them and hides the upper ends.
  gown(p, hem, random);
  const coat = side => { const q = [[810 + side * 150, -40, 'c'], [810 + side * 190, 260], [810 + side * 250, 470], [810 + side * 420, 540], [810 + side * 700, 520, 'c'], [810 + side * 700, -40, 'c']]; p.fill(q, p.linear(810 - 600, 0, 810 + 600, 500, [0, '#F0A860'], [0.4, '#B8643A'], [1, '#5A2428'])); form(p, { high: 60, soft: 9, grain: ['0.05 0.012', 0.5], light: '#FFD8A0', shade: '#3A1020' }, () => p.fill(q, '#C0C0C0')); };
  // `side` mirrors the outline round 810, but the gradient runs across both halves, so the left
  // one is light and the right one dark. The coat comes after the gown and leaves it open in the
  // middle, from 300 wide at the top to 840 at its lower edge.
  coat(-1); coat(1);
  // Tufts along the edge of the coat, left and right by turns. Below 0.45 `t` runs down the front,
  // above it along the lower edge, and both give 250 and 480 at 0.45, so there's no gap at the
  // corner. For t = 0.225, u is 150 + 100 × 0.5 to the power of 1.6, about 183, and v is 220. As
  // side and colour both go by `i`, the left gets the first and third tones and the right the
  // other two.
  for (let i = 0; i < 520; i++) { const side = i % 2 ? 1 : -1, t = random(), edge = t < 0.45, u = edge ? 150 + 100 * (t / 0.45) ** 1.6 : 250 + (t - 0.45) * 640, v = edge ? -40 + 520 * (t / 0.45) : 480 + 60 * Math.sin((t - 0.45) * 4), x = 810 + side * (u + random() * 60), y = v - random() * 60; p.brush([[x, y], [x - side * (edge ? 34 : 6), y + 22], [x - side * (edge ? 50 : 14), y + 56]], ['#FFD09A', '#D88A50', '#8A4428', '#6A2E24'][i % 4], 13, undefined, { opacity: 0.85 }); }
  s.sink(...night);
}

/** Down from a window on the twelfth floor, at midnight: streets between the roofs of other houses. */
function outOfWindow(s) {
  // Points in space are given as across, along the street, and down from the window: the street is
  // at 4300, and a smaller `top` means a taller house. `half` is from the middle of the street to
  // the houses. `seen` gives the place of such a point in the picture, and `face` and `rail` give
  // paths.
  const { p } = s, random = dice(52), ground = 4300, half = 760, { seen, face, rail } = depth({ at: [810, 900], eye: 0 });
  // One function does for walls in both directions, since `at` turns its two measures into a point
  // in space. The shading is set between the two seen ends of the edge at `from`, so it follows
  // the wall wherever that comes to lie.
  const wall = (at, from, to, top, tones) => {                     // `at` gives the point of a wall for how far along it is, and how deep
    p.path(face(at(from, top), at(to, top), at(to, ground), at(from, ground)), p.linear(...seen(at(from, top)), ...seen(at(from, ground)), [0, tones[0]], [1, tones[1]]));
    // The windows are collected by their colour, and so a wall with many of them needs three paths
    // at most. The keys are the colours themselves, and have to match those chosen in the loop.
    const panes = { '#FFD88A': '', '#F0A05E': '', '#22245A': '' };
    // A throw above 0.82 gives a bright window, one above 0.72 a dim one, and the rest, some 72 in
    // a hundred, are dark. The limits keep a window of 150 by 190 within its wall: the last starts
    // before `to` - 150 and before 200 above the street.
    for (let z = top + 130; z < ground - 200; z += 330) for (let u = from + 90; u < to - 150; u += 290) { const lit = random(); panes[lit > 0.82 ? '#FFD88A' : lit > 0.72 ? '#F0A05E' : '#22245A'] += face(at(u, z), at(u + 150, z), at(u + 150, z + 190), at(u, z + 190)); }
    // A short wall may have no window of some colour; its path would be empty and is left out.
    for (const [tone, d] of Object.entries(panes)) if (d) p.path(d, tone);
  };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1000, [0, '#262458'], [1, '#343068']));
    // Tracks and lamps in the street, so far down that they are small.
    for (const x of [-130, -40, 40, 130]) p.path(rail([x, 700, ground], [x, 6000, ground]), 'none', { stroke: '#A89AC8', strokeWidth: 2.5, opacity: 0.8 });
    // The lamps stand 520 from the middle, before the houses at 760, and those on the right are
    // 400 further along than those on the left. The row in the next line goes across at 120,
    // before the first houses, which begin at 620.
    for (let y = 900; y < 4400; y += 800) for (const k of [-1, 1]) { const [u, v] = seen([k * 520, y + k * 200, ground]); p.glow(u, v, 66, 66, '#FFD080', 0.8); p.ellipse(u, v, 6, 6, '#FFFBE0'); }
    for (const x of [-3000, -2000, -1000, 0, 1000, 2000, 3000]) { const [u, v] = seen([x, 120, ground]); p.glow(u, v, 100, 70, '#FFD080', 0.8); p.ellipse(u, v, 6, 6, '#FFFBE0'); }
    // The red one is on its rails: 85 is halfway between 40 and 130, the right-hand pair of
    // tracks. What follows is measured from that one seen point, and not in space.
    const [u, v] = seen([85, 2300, ground]);
    p.glow(u, v + 54, 46, 60, '#FFF0B8', 0.9); p.path(`M${u - 15} ${v - 50}q15 -10 30 0v96q-15 10 -30 0Z`, '#C83A4C'); p.path(`M${u - 8} ${v - 40}h16v76h-16Z`, '#F0A090');
    // Houses, the farthest first: the front, the side to the street, and the roof.
    for (const [k, from, to, top, lit, dark] of [[-1, 4000, 9000, 1700, '#5A4488', '#221E4E'], [1, 3700, 9000, 1250, '#4E3C7E', '#1E1C4A'], [-1, 2100, 3900, 1150, '#6A4A88', '#241E4C'], [1, 1900, 3600, 2300, '#5A4488', '#221E4E'], [-1, 620, 2000, 2050, '#5E4684', '#201C4A'], [1, 620, 1800, 1480, '#6E4C86', '#241E4C']]) {
      // The list goes from the farthest house to the nearest, by `from`: 4000, 3700, 2100, 1900,
      // then 620 twice. A nearer one is painted over those behind it, so put a new house in its
      // place. `k` is -1 for the left side of the street and 1 for the right.
      wall((y, z) => [k * half, y, z], from, to, top, [lit, dark]);
      wall((x, z) => [k * x, from, z], half, 5200, top, ['#8A5A8A', '#2A2250']);
      // `r` is the size of things on this roof, which shrinks with the distance below us: 880 /
      // 1150 is about 0.77, and 880 / 2300 about 0.38. The ledge, the tank and the skylight are
      // all multiplied by it, as they're drawn flat in the picture.
      const roof = face([k * half, from, top], [k * half, to, top], [k * 6000, to, top], [k * 6000, from, top]), edge = rail([k * half, to, top], [k * half, from, top], [k * 6000, from, top]), r = 880 / top;
      p.path(roof, p.linear(810 + k * 200, 0, 810 + k * 800, 0, [0, '#4A4480'], [1, '#2A2858'])); p.path(edge, 'none', { stroke: '#C89AB8', strokeWidth: +(34 * r).toFixed(1) }); p.path(edge, 'none', { stroke: '#6A5490', strokeWidth: +(12 * r).toFixed(1) });
      // A water tank, or a skylight under which somebody is up.
      const [x, y] = seen([k * (half + 420), from + 420, top]);
      if (k > 0) { p.ellipse(x + 22 * r, y + 30 * r, 170 * r, 160 * r, '#14123A', { opacity: 0.6 }); p.ellipse(x, y, 150 * r, 150 * r, '#8A5A6A'); p.ellipse(x - 8 * r, y - 8 * r, 126 * r, 126 * r, p.radial(x - 30 * r, y - 40 * r, 150 * r, [0, '#D8987E'], [1, '#7A4A68'])); }
      else { p.glow(x, y, 300 * r, 260 * r, '#FFD080', 0.6); p.path(`M${x - 130 * r} ${y - 90 * r}h${260 * r}v${180 * r}h${-260 * r}Z`, '#FFE2A0', { stroke: '#3A2A5C', strokeWidth: 16 * r }); p.path(`M${x} ${y - 90 * r}v${180 * r}M${x - 130 * r} ${y}h${260 * r}`, 'none', { stroke: '#3A2A5C', strokeWidth: 12 * r }); }
    }
    // The wall under us, with its ledges.
    const [, near] = seen([0, -60, ground]);
    // `near` is how low the foot of our own wall is seen. The wall is drawn from there to 1400,
    // and the sill, painted later from 1196 on, covers its end.
    p.path(`M0 ${near}H1620V1400H0Z`, p.linear(0, near, 0, 1230, [0, '#1E1A48'], [0.4, '#5A3C66'], [1, '#B8788A']));
    // Ledges at even distances down the wall, which close up in the picture as they get farther
    // away. Their strokes thin out too, from 3000 / 220 = 13.6 at the nearest, but not below 3, or
    // the far ones would be lost.
    for (let z = 220; z < 2400; z += 340) p.path(`M0 ${seen([0, -60, z])[1].toFixed(0)}H1620`, 'none', { stroke: '#E0A8A8', strokeWidth: +Math.max(3, 3000 / z).toFixed(1), opacity: 0.7 });
  });
  // What lay on the desk goes down after him.
  for (const [x, y, size, angle, seconds] of [[640, 330, 0.6, -24, 7], [900, 590, 0.34, 30, 9], [742, 700, 0.24, 60, 8], [1130, 800, 1.15, 14, 10]]) p.moves('drift', [x, y], seconds, () => p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.fill([[-70, -88, 'c'], [0, -104], [66, -84, 'c'], [78, 10], [62, 92, 'c'], [-6, 74], [-74, 90, 'c'], [-62, 0]], p.linear(-70, -90, 70, 90, [0, '#FFFFFF'], [0.5, '#E8DCEC'], [1, '#9A8AB8']));
    p.path('M-46 -54Q0 -66 44 -52M-44 -24Q0 -36 48 -22M-44 8Q4 -4 50 8M-48 40Q-10 30 16 38', 'none', { stroke: '#7A6A98', strokeWidth: 6, strokeLinecap: 'round' });
  }));
  // The sill, in the light of the room behind us, and the curtain that blows out over it.
  p.path('M0 1196H1620V1240H0Z', p.linear(0, 1196, 0, 1240, [0, '#FFE2B0'], [1, '#C8805A'])); p.path('M0 1240H1620V1920H0Z', p.linear(0, 1240, 0, 1800, [0, '#A85E48'], [0.4, '#6A3238'], [1, '#1E0E20']));
  for (const [y, w] of [[1290, 4], [1350, 5], [1440, 6]]) p.stroke([[0, y], [600, y + 10], [1620, y - 6]], '#4A2028', w, { opacity: 0.5 });
  const silk = { base: '#A53254', dark: '#4A1234', light: '#F08A9A' };
  const curtain = [[140, -40, 'c'], [330, -40, 'c'], [346, 260], [420, 560], [560, 800], [610, 920, 'c'], [520, 960], [440, 1060], [360, 1120], [300, 1330], [140, 1500, 'c']];
  // `fill` hands the cloth a gradient from left to right, dark at the wall and bright where the
  // silk comes into the light. The curtain is painted after the sill, as it blows out over it.
  p.moves('swing', [140, 760], 3.8, () => cloth(p, silk, curtain, {
    rim: false, width: 30, fill: p.linear(200, 0, 620, 0, [0, '#5A1638'], [0.4, silk.base], [0.8, '#D85A74'], [1, silk.light]),
    folds: [[[250, -20], [262, 340], [360, 700], [520, 930]], [[200, 100], [220, 560], [300, 860], [400, 1060]], [[170, 500], [200, 860], [270, 1130]]],
  }));
  s.shine('breathes', 1000, 1300, 900, 260, '#FFC88A', 0.4);
  s.sink('#120C2C', 0.65);
}

/** The ceiling over the tables, with a stain in the shape of a hat. */
function hatStain(s) {
  // The four edges of the stain and then its spots share `random`. Each edge takes two numbers for
  // every one of its eighteen points, so a point more in the outline shifts all that follows.
  const { p } = s, random = dice(61);
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1600, [0, '#C89AA0'], [0.45, '#A8708A'], [1, '#3A1A3C']));
    p.glow(860, 520, 900, 820, '#FFE8C4', 0.75);
    // Mouldings, and what the years have done to the plaster.
    for (const [y, w, tone] of [[1180, 60, '#7A4668'], [1164, 14, '#F0C8BC'], [1226, 30, '#4A2444'], [1262, 18, '#B87A8A']]) p.path(`M-20 ${y - 70}Q810 ${y + 80} 1640 ${y - 70}`, 'none', { stroke: tone, strokeWidth: w });
    // The beads have to follow the mouldings, whose curve is a parabola too: 70 lower in the
    // middle than at the ends, where a moulding differs by 75. At 810 a bead is at 1194, beside
    // the broadest moulding, which is at 1185 there.
    for (let x = -10; x < 1640; x += 66) { const y = 1194 - 70 * ((x - 810) / 830) ** 2; p.ellipse(x, y, 20, 15, '#5A2E50'); p.ellipse(x - 2, y - 4, 17, 11, '#E0AAA8'); }
    // Each crack is drawn twice, first light and shifted by 3 and 4, then dark: that gives it a
    // lit lower edge. The two short ones start at points of longer ones, 452, 260 and 1240, 330,
    // so as to branch off from them.
    for (const crack of [[[300, 90], [420, 170], [452, 260], [540, 318]], [[1340, 240], [1240, 330], [1226, 420], [1160, 500]], [[420, 1010], [520, 930], [640, 940], [700, 860]], [[452, 260], [400, 330], [410, 400]], [[1240, 330], [1190, 300], [1150, 320]]]) { p.brush(crack.map(([x, y]) => [x + 3, y + 4]), '#FFF0DC', 6, undefined, { opacity: 0.6 }); p.brush(crack, '#6A3A50', 6, undefined, { opacity: 0.75 }); }
  });
  // Each winter has left an edge of its own.
  const outline = [[-372, 118], [-300, 82], [-214, 66], [-204, -60], [-170, -190], [-96, -236], [-16, -190], [70, -240], [160, -196], [196, -60], [210, 62], [300, 70], [382, 96], [352, 158], [210, 204], [0, 216], [-220, 206], [-348, 172]];
  // Makes the outline larger or smaller round 830, 560 and moves each point by up to half of
  // `rough`. At 1.17 the first comes to about 395, 698, give or take 22. Each call throws anew and
  // gives another shape.
  const edge = (size, rough) => outline.map(([x, y]) => [830 + x * size + (random() - 0.5) * rough, 560 + y * size + (random() - 0.5) * rough]);
  p.fill(edge(1.26, 50), '#B0784A', { opacity: 0.22, blur: 12 });
  // The wash and its dark rim are drawn from the one `rim`. Calling `edge` for each would give two
  // shapes that don't meet. The sizes go down, so the washes add up towards the middle, which gets
  // darkest.
  for (const [size, rough, tone, opacity] of [[1.17, 44, '#C08A54', 0.3], [1.05, 30, '#A86C3E', 0.3], [0.93, 18, '#8A5232', 0.34]]) { const rim = edge(size, rough); p.fill(rim, tone, { opacity }); p.fill(rim, 'none', { stroke: '#7A4428', strokeWidth: 13, opacity: 0.4, blur: 5 }); }
  p.fill([[636, 560], [830, 596], [1028, 556], [1036, 622], [830, 664], [630, 626]], '#5A2A20', { opacity: 0.5, blur: 5 });
  p.brush([[690, 420], [716, 380], [780, 366]], '#E8B88A', 34, undefined, { opacity: 0.35, blur: 8 });
  for (let i = 0; i < 26; i++) p.ellipse(830 + (random() - 0.5) * 900, 560 + (random() - 0.5) * 620, 3 + random() * 9, 3 + random() * 8, '#8A5232', { opacity: 0.35 });
  // A lamp hangs there, and the smoke of all the tables rises to it.
  p.path('M1240 -20V120', 'none', { stroke: '#5A3030', strokeWidth: 10 }); p.ellipse(1240, 30, 84, 30, '#8A5A4A'); p.ellipse(1240, 22, 84, 28, '#E8B88A');
  // The globe, its shine and the cord share 1240, and the globe and the shine 196 as well, so move
  // them together. The smoke comes after them and drifts across the light.
  p.ellipse(1240, 196, 84, 88, p.radial(1216, 170, 120, [0, '#FFFFFF'], [0.5, '#FFF0C0'], [1, '#F0B060'])); p.path('M1196 112H1284V134H1196Z', '#D8A04C');
  s.shine('breathes', 1240, 196, 420, 420, '#FFE8A8', 0.6);
  for (const [x, k, seconds] of [[420, 1, 7], [1010, -1, 8.5], [700, 1, 9.5]]) p.moves('waft', [x, 1300], seconds, () => p.brush([[x, 1340], [x - 90 * k, 1060], [x + 110 * k, 760], [x - 30 * k, 440], [x + 90 * k, 160]], '#FFF4F4', 130, undefined, { opacity: 0.1, blur: 22 }));
  s.sink('#1A0A20', 0.75);
}

/** What lies behind the bar: a tumbler, in pieces, and the cloth that was polishing it. */
function brokenGlass(s) {
  const { p } = s, random = dice(77), { face } = depth({ at: [810, 380], eye: 60, zoom: 1100 });
  still(s, () => {
    far(p, 12, '#3A1630', () => {
      p.path('M-60 -60H1680V700H-60Z', p.linear(0, 0, 0, 600, [0, '#3A1630'], [0.6, '#6A3040'], [1, '#2A1024']));
      p.path('M-60 380H1680V420H-60Z', '#C88A54');
      // Eleven bottles, all standing on the shelf at 380. Every part is measured in the height
      // `h`: for 200 the shoulder is at 260 and the top of the neck at 140. A bottle takes two
      // numbers, for its height and its colour.
      for (let x = 250; x < 1400; x += 108) { const h = 190 + random() * 60, tone = ['#2F7A5E', '#A85A2E', '#C8A04A', '#6A2E5A', '#3A5A9A', '#A83A3E'][Math.floor(random() * 6)]; p.path(`M${x} 380V${380 - h * 0.6}Q${x + 4} ${380 - h * 0.8} ${x + 28} ${380 - h * 0.84}V${380 - h * 1.2}H${x + 52}V${380 - h * 0.84}Q${x + 76} ${380 - h * 0.8} ${x + 80} ${380 - h * 0.6}V380Z`, tone); p.path(`M${x + 16} 370V${380 - h * 0.56}`, 'none', { stroke: '#FFE8C0', strokeWidth: 11, opacity: 0.7 }); }
    });
    p.path('M0 560H1620V1920H0Z', '#2A1024');
    // The tiles are 29 wide in steps of 30, and what shows between them is the dark floor painted
    // before. The remainder makes the chequers; on the left it may be -1, which counts as true
    // just like 1, so the pattern goes on across the middle.
    for (let z = 30; z < 330; z += 30) for (let x = -330; x < 330; x += 30) p.path(face([x, 0, z], [x + 29, 0, z], [x + 29, 0, z + 29], [x, 0, z + 29]), (x + z) / 30 % 2 ? '#D8A08A' : '#7A3048');
    // Darkness that lies over the far rows and is gone at 900. It must come after the tiles, whose
    // farthest end it hides.
    p.path('M0 540H1620V900H0Z', p.linear(0, 560, 0, 900, [0, '#1E0A1C'], [1, '#1E0A1C', 0]));
  });
  p.glow(640, 860, 900, 560, '#FFDCA8', 0.45);
  // The cloth has come down with it.
  const linen = { base: '#F0E4E4', dark: '#8A6A8A', light: '#FFFFFF' }, heap = [[930, 800, 'c'], [960, 720], [1050, 690], [1110, 620], [1200, 640], [1260, 720], [1350, 760], [1400, 850, 'c'], [1290, 880], [1180, 858], [1070, 894], [980, 862]];
  p.fill(heap.map(([x, y, c]) => [x + 10, y + 26, c]), '#12060F', { opacity: 0.5, blur: 12 });
  cloth(p, linen, heap, { from: [930, 640], to: [1400, 880], rim: false, width: 26, folds: [[[1110, 640], [1090, 740], [1020, 850]], [[1190, 660], [1200, 770], [1170, 850]], [[1260, 740], [1280, 810], [1320, 860]]] });
  // Two stripes of the weave, 22 apart, cut to the heap. They come after the cloth, since they are
  // painted on it and not part of its folds.
  p.inside(heap, () => { for (const v of [0, 22]) p.brush([[940, 836 + v], [1060, 850 + v], [1180, 816 + v], [1300, 840 + v], [1400, 812 + v]], '#4A8AA8', 9, () => 1, { opacity: 0.8 }); });
  // The gin runs between the tiles.
  const pool = [[560, 1010], [760, 960], [980, 980], [1160, 1010], [1270, 1090], [1160, 1180], [960, 1176], [860, 1260], [690, 1250], [640, 1150], [500, 1110]];
  p.fill(pool, p.linear(500, 960, 1200, 1260, [0, '#FFF4DC', 0.75], [0.4, '#A8788A', 0.35], [0.7, '#F8E0D0', 0.6], [1, '#C8E8EC', 0.7])); p.fill(pool, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.7 });
  p.brush([[700, 1040], [860, 1010], [1040, 1030]], '#FFFFFF', 20, undefined, { opacity: 0.8, blur: 3 }); p.brush([[760, 1190], [860, 1150], [1010, 1140]], '#FFFFFF', 13, undefined, { opacity: 0.7, blur: 2 });
  // What's left of the glass lies on its side: one sees its thick foot, and through it the floor.
  p.ellipse(650, 1068, 330, 46, '#12060F', { opacity: 0.6, blur: 12 }); p.glow(800, 1080, 320, 60, '#FFF0D0', 0.7);
  // `broken` has no start of its own: it begins with an L and is put into a path that has just
  // reached the upper end of the break. `wall` and the two bright strokes along the edge all use
  // it, so the break is changed here, once.
  const broken = 'L812 690L836 764L786 806L850 872L800 930L846 986L770 1010L792 1056', wall = `M430 740Q600 700 760 704${broken}Q600 1070 430 1050Q350 900 430 740Z`, clear = { light: '#FFFFFF', shade: '#3A7488', gloss: 1 };
  p.path(wall, p.linear(0, 700, 0, 1060, [0, '#E8FAFC', 0.5], [0.3, '#8CC0CC', 0.14], [0.75, '#A8D4DC', 0.2], [1, '#E8FAFC', 0.55]));
  // Relief without a colour, so that the clear glass painted before still lets the floor through.
  // The foot gets a `colour`, as it is thick.
  form(p, { ...clear, high: 150, soft: 7, strong: 0.5 }, () => { p.path(wall, p.linear(0, 700, 0, 1060, [0, '#303030'], [0.16, '#909090'], [0.4, '#E0E0E0'], [0.7, '#D0D0D0'], [1, '#303030'])); for (const y of [800, 860, 922, 984]) p.path(`M470 ${y}L760 ${y - 4}`, 'none', { stroke: '#000000', strokeWidth: 15, opacity: 0.25, strokeLinecap: 'round' }); });
  p.path(`M760 704${broken}`, 'none', { stroke: '#5A98A8', strokeWidth: 15, strokeLinejoin: 'round', opacity: 0.7 }); p.path(`M757 702${broken}`, 'none', { stroke: '#FFFFFF', strokeWidth: 6, strokeLinejoin: 'round' });
  form(p, { ...clear, colour: '#B4DCE4', high: 90, soft: 9, strong: 0.9 }, () => { p.ellipse(436, 896, 84, 158, '#909090'); p.ellipse(420, 896, 58, 122, '#404040'); p.ellipse(424, 900, 36, 84, '#B0B0B0'); });
  // The rest lies where it flew.
  for (const [x, y, size] of [[930, 900, 70], [1060, 1010, 84], [890, 1076, 50], [1210, 960, 46], [560, 1190, 74], [730, 1310, 60], [980, 1290, 92], [1230, 1230, 60], [400, 1170, 40], [460, 1300, 48], [1130, 1130, 36], [850, 790, 34], [1300, 1080, 36], [640, 1110, 28], [1090, 1350, 30], [330, 1060, 26]]) {
    // The angles go up, so the corners follow each other round and the sides don't cross. Six in
    // ten are triangles. A corner is 0.5 to 1.4 times `size` away, and the height is pressed to
    // 0.6, as the splinter lies on the floor. For 70 that is 35 to 98 across.
    const turn = random() * 6.3, sides = random() < 0.6 ? [0, 1.9, 3.3] : [0, 1.3, 2.9, 4.4], points = sides.map(a => { const r = size * (0.5 + random() * 0.9); return [x + Math.cos(turn + a) * r, y + Math.sin(turn + a) * r * 0.6, 'c']; });
    p.fill(points.map(([u, v, c]) => [u + 10, v + 16, c]), '#12060F', { opacity: 0.5, blur: 5 });
    // Light that went through it lies on the floor.
    p.ellipse(x + size * 0.5, y + size * 0.34, +(size * 0.5).toFixed(0), +(size * 0.16).toFixed(0), '#FFF4D8', { opacity: 0.6, blur: 4 });
    // The same shape again, lower by 0.12 of its size: what shows of it below the bright one is
    // the thickness of the glass. For 84 that's about 10.
    p.fill(points.map(([u, v, c]) => [u, v + size * 0.12, c]), '#4E96A6', { opacity: 0.85 });
    p.fill(points, p.linear(x - size, y - size / 2, x + size, y + size / 2, [0, '#F4FEFF'], [0.35, '#BFE4EA', 0.75], [0.55, '#8AC0CC', 0.6], [0.6, '#F0FCFF', 0.9], [1, '#C4E8EE', 0.8])); p.fill(points, 'none', { stroke: '#FFFFFF', strokeWidth: 3, strokeLinejoin: 'round' });
  }
  // The slice is turned first and flattened afterwards, so it lies in the floor like the tiles.
  // Eight wedges at 45 degrees go once round.
  p.group({ transform: 'translate(760 1120) scale(1 0.56) rotate(14)' }, () => { p.ellipse(4, 20, 92, 92, '#A8701E'); p.ellipse(0, 0, 92, 92, '#FFD23E'); p.ellipse(0, 0, 79, 79, '#FFF8D8'); for (let i = 0; i < 8; i++) p.path('M0 -8L25 -64Q0 -80 -25 -64Z', '#FFE26A', { transform: `rotate(${i * 45})` }); });
  // Each star is four curves that bend in to its middle, which gives it thin points. The three
  // have different times, so they don't all flash together.
  for (const [u, v, size, seconds] of [[640, 746, 60, 3.4], [1060, 976, 46, 2.7], [980, 1270, 52, 4.1]]) p.moves('dazzle', [u, v], seconds, () => p.path(`M${u} ${v - size}Q${u} ${v} ${u + size} ${v}Q${u} ${v} ${u} ${v + size}Q${u} ${v} ${u - size} ${v}Q${u} ${v} ${u} ${v - size}Z`, '#FFFFFF'));
  s.sink(...night);
}

/** Keys of the Velvet's piano, from the E to the D: the high A stays down. */
function stuckKey(s) {
  // `left` gives the left edge of a white key, and 3.5 is the middle of the picture: key 3 goes
  // from 712 to 908, round 810. Counted from the E as 0, it is the A.
  const { p } = s, random = dice(83), wide = 196, left = x => 810 + (x - 3.5) * wide;
  still(s, () => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 400, [0, '#2A1020'], [0.6, '#7A3A34'], [1, '#3A1420']));
    p.path('M0 250H1620V286H0Z', '#C8384C'); p.path('M0 286H1620V330H0Z', p.linear(0, 286, 0, 330, [0, '#12060F'], [1, '#3A2030']));
    p.path('M0 60Q810 110 1620 60V90Q810 140 0 90Z', '#FFD8A8', { opacity: 0.3, blur: 5 });
  });
  // Nine keys, though seven are whole: -1 and 7 are cut off by the edges and fill the picture. The
  // stuck one ends 64 lower, at 1184 and not 1120. As all fronts end at 1236, its own shows 52 of
  // its height where the others show 116.
  for (let i = -1; i < 8; i++) {
    const x = left(i), stuck = i === 3, low = stuck ? 64 : 0, ivory = stuck ? [[0, '#A88A8C'], [0.2, '#D8C0B4'], [1, '#E8D4BE']] : [[0, '#C8A894'], [0.3, '#FFF4DE'], [1, '#FFFCF2']];
    p.path(`M${x + 3} 320H${x + wide - 3}V${1120 + low}H${x + 3}Z`, p.linear(0, 320, 0, 1120, ...ivory));
    // Its front, which shows how high it stands.
    p.path(`M${x + 3} ${1120 + low}H${x + wide - 3}V1236Q${x + wide / 2} 1246 ${x + 3} 1236Z`, p.linear(0, 1120 + low, 0, 1240, [0, '#E0C4A8'], [0.3, '#B08A80'], [1, '#5A3444']));
    p.path(`M${x + 10} ${1112 + low}H${x + wide - 10}`, 'none', { stroke: '#FFFFFF', strokeWidth: 9, strokeLinecap: 'round', opacity: stuck ? 0.5 : 0.95 });
    // The stuck key lies deeper than its neighbours, so the one on the left throws a shadow on it
    // and the side of the one on the right catches the light. It gets no stains and takes no
    // numbers from `random`.
    if (stuck) { p.path(`M${x + 3} 320H${x + 74}L${x + 44} ${1120 + low}H${x + 3}Z`, p.linear(x, 0, x + 70, 0, [0, '#3A1830', 0.85], [1, '#3A1830', 0])); p.path(`M${x + wide - 26} 320H${x + wide - 3}V${1120 + low}H${x + wide - 26}Z`, '#FFF0D8', { opacity: 0.4 }); }
    else for (let k = 0; k < 4; k++) { const v = 780 + random() * 280, u = x + 30 + random() * 110; p.ellipse(u, v, 26 + random() * 30, 12 + random() * 18, '#E0C4A4', { opacity: 0.22, blur: 4 }); }
    p.path(`M${x} 320V1236`, 'none', { stroke: '#3A1A2C', strokeWidth: 7 });
  }
  // A black key sits on the left edge of the white key it's named after here. 1 and 5 are left
  // out, for there is none between E and F or between B and C. They come after all the white ones,
  // as they lie across two of them.
  for (const i of [0, 2, 3, 4, 6, 7]) {
    // The two beside the A are moved 6 away from it, which leaves a little more of the stuck key
    // in sight.
    const x = left(i) + (i === 3 ? -6 : i === 4 ? 6 : 0);
    // The shadow of a black key leans to the right and reaches beyond its front, the same way as
    // the shade on the stuck key. Then come its body and its top, which is narrower and shows the
    // slanting sides.
    p.path(`M${x - 50} 320H${x + 84}L${x + 96} 800Q${x + 30} 830 ${x - 30} 790Z`, '#2A1024', { opacity: 0.45, blur: 8 });
    p.path(`M${x - 56} 310H${x + 56}L${x + 60} 776H${x - 60}Z`, p.linear(x - 60, 0, x + 60, 0, [0, '#6A5670'], [0.2, '#2E2236'], [0.8, '#1A1022'], [1, '#0A0610']));
    p.path(`M${x - 40} 310H${x + 40}L${x + 40} 700Q${x} 716 ${x - 40} 700Z`, p.linear(0, 310, 0, 710, [0, '#241A2C'], [0.7, '#4A3C54'], [1, '#8A7890']));
    p.path(`M${x - 30} 340V670`, 'none', { stroke: '#D8C8E0', strokeWidth: 7, strokeLinecap: 'round', opacity: 0.6 });
  }
  // The wood before them, with the marks of other people's cigarettes.
  p.path('M0 1236H1620V1920H0Z', p.linear(0, 1236, 0, 1800, [0, '#E09A6C'], [0.08, '#9A5444'], [0.4, '#5A2A30'], [1, '#1A0A18'])); p.path('M0 1232H1620V1246H0Z', '#FFD8A0');
  for (const [x, a] of [[480, 8], [560, -14], [1180, 4]]) p.group({ transform: `translate(${x} 1300) rotate(${a})` }, () => { p.ellipse(0, 0, 15, 44, '#2A1018', { blur: 3 }); p.ellipse(0, 4, 8, 30, '#0E060C'); });
  // A faint beam across keys and wood, painted last so that it lies on both. It's a path and not a
  // `shine`, because it needs this slanting shape, and it names its motion in `data-light`.
  p.path('M470 0L820 0L1360 1500L420 1500Z', p.linear(0, 0, 0, 1400, [0, '#FFE6B8', 0.16], [1, '#FFE6B8', 0.04]), { blur: 40, 'data-light': 'breathes' });
  s.sink(...night);
}

/** What the nights tell of. */
export const takings = {
  // She does the takings on an adding machine, and pulls the lever as if it owed her money.
  'club/takes': { draw: desk },
  // It's a thing with three legs and a brick.
  'booth/brick': { draw: s => underSofa(s, herShadow) },
  // At ten to one she says "damn". Then I put my shoes back on.
  'booth/shoes': { draw: s => underSofa(s, shoes) },
  // The last one leaves at ten past eleven. It was six minutes past.
  'tram/nine': { draw: lastTram },
  // As long as the water ran I didn't have to do the next thing.
  'booth/cup': { draw: washedCup },
  // He held on to the strap the whole way, sitting down.
  'tram/strap': { draw: heldStrap },
  // There were wet leaves on them. She'd been walking for a long time.
  'club/wet': { draw: wetShoes },
  // "Out of a window" was how he put it.
  'wall/down': { draw: outOfWindow },
  // There's a stain up there in the shape of a hat.
  'club/ceiling': { draw: hatStain },
  // But at the bar a glass fell.
  'club/broken': { draw: brokenGlass },
  // The high A has stuck for years.
  'club/key': { draw: stuckKey },
};
