// Places of full pictures that are seen from so near that no other drawing shows them.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { dice } from '../curve.js';

/** The lighthouse door, with its step in front of it. */
export function doorstep(p) {
  const white = { base: '#D9D3CC', dark: '#8F8A98', light: '#F2EDE4' }, door = { base: '#2F7A72', dark: '#17484C', light: '#5FA89C' }, stone = { base: '#9A99A8', dark: '#5A5A70', light: '#C8C8D2' };
  // The 'step/step' picture shows only part of this: its scale of 1.8 and shift of -648, -418
  // bring x from 360 to 1260 and y from about 232 to 1299 onto the page.
  p.path('M0 0H1620V1200H0Z', p.linear(0, 0, 1620, 0, [0, white.light], [0.4, white.base], [1, white.dark]));
  p.path('M0 0H1620V150Q810 190 0 150Z', p.linear(0, 0, 1620, 0, [0, '#B5524E'], [0.5, '#9C3F44'], [1, '#6B2B38']));
  // Courses of stone. Odd rows start 130 further right, which is half the pitch of 260, so the
  // joints don't line up. Each stroke is 246 long and leaves a gap of 14.
  for (let r = 0; r < 9; r++) for (let x = -60 + r % 2 * 130; x < 1620; x += 260) p.stroke([[x, 212 + r * 100], [x + 246, 212 + r * 100]], white.dark, 4, { opacity: 0.35 });
  // The frame is 30 wider than the door on each side, so the door painted over it leaves a rim.
  // Both run down to 1060 because the step, which is painted later, covers their lower ends from
  // about 1010.
  p.path('M500 1060V470Q500 220 810 220T1120 470V1060Z', stone.dark);
  p.path('M530 1060V476Q530 252 810 252T1090 476V1060Z', p.linear(530, 250, 1090, 1000, [0, door.light], [0.4, door.base], [1, door.dark]));
  for (const x of [640, 750, 870, 980]) p.stroke([[x, 290], [x, 1060]], door.dark, 6, { opacity: 0.7 });
  for (const y of [430, 860]) p.path(`M530 ${y}H760V${y + 26}H530Z`, '#2A2438');
  p.ellipse(1044, 700, 17, 17, '#D9A95E');
  // It's hollow where people sit.
  cloth(p, stone, [[60, 1010, 'c'], [420, 1010], [620, 1030], [820, 1012], [1010, 1030], [1200, 1010], [1560, 1010, 'c'], [1600, 1230, 'c'], [20, 1230, 'c']], { fill: p.linear(0, 1000, 0, 1230, [0, stone.light], [0.6, stone.base], [1, stone.dark]), rim: false });
  // The ground begins at 1230, exactly where the step ends. The first 8 percent of the gradient,
  // about 55 units, goes from dark to pale and reads as the shadow under the step.
  p.path('M0 1230H1620V1920H0Z', p.linear(0, 1230, 0, 1920, [0, '#4E5266'], [0.08, '#7A7D90'], [1, '#4A4E66']));
  p.path('M0 1560H1620V1600H0Z', '#4A4E66');
  // Two rings for each spot, flattened because we look along the ground: a width of 150 gives
  // radii of 75 by 10.5, then 37.5 by 5.25.
  for (const [x, y, w] of [[560, 1680, 150], [1090, 1720, 190], [800, 1830, 230], [380, 1850, 170], [1290, 1850, 150]]) for (const k of [1, 0.5]) p.ellipse(x, y, w / 2 * k, w * 0.07 * k, 'none', { stroke: '#C9D6E6', strokeWidth: 4, opacity: 0.5 });
}

/** The harbour at night from the quay, as we look down at it: fog lies on the water, and the lamps of a whole town. */
export function harbour(p) {
  // All the random values below come out of this one sequence in the order of the calls, so a call
  // added or taken away changes every stroke after it.
  const random = dice(23);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#4E5C94'], [0.2, '#33427C'], [0.6, '#1C2A5C'], [1, '#101A42']));
  // The power of 1.3 draws t towards 0, so the strokes crowd at the top, where the water is far
  // away. Position, length and thickness all grow with t: a throw of 0.5 gives t of about 0.41,
  // hence y 527, length 109 and thickness 6. Every third stroke has the colour of lamplight.
  for (let i = 0; i < 120; i++) { const t = random() ** 1.3, y = 40 + t * 1200, x = random() * 1700 - 80, w = 40 + t * 170; p.brush([[x, y], [x + w / 2, y - 2 - t * 6], [x + w, y]], i % 3 ? '#8C9CCE' : '#FFDFA0', 3 + t * 8, undefined, { opacity: +(0.22 + random() * 0.35).toFixed(2) }); }
  p.glow(810, 300, 620, 460, '#FFE6B0', 0.34);
  // The fog comes after the strokes and the warm glow, because it has to lie over both.
  for (const [x, y, w, h] of [[200, 90, 760, 130], [1240, 60, 800, 150], [760, 210, 700, 90], [1420, 330, 480, 90], [120, 420, 460, 90]]) p.glow(x, y, w, h, '#B4BFE0', 0.6);
}

/** A bench for two; the point is the middle of its top. */
export function bench(p, [x, y]) {
  const wood = { base: '#7A4A48', dark: '#341F33', light: '#B07A6A' };
  // The legs always end at 1940, below the page, so y must be well above that. They are painted
  // before the top, which hides where they join it: it reaches from y - 10 to y + 44.
  for (const k of [-230, 200]) cloth(p, wood, [[x + k, y, 'c'], [x + k + 34, y, 'c'], [x + k + 28, 1940, 'c'], [x + k + 6, 1940, 'c']], { from: [x + k, y], to: [x + k + 40, 1900], rim: false });
  cloth(p, wood, [[x - 270, y - 10, 'c'], [x + 270, y - 10, 'c'], [x + 264, y + 44, 'c'], [x - 264, y + 44, 'c']], { from: [x - 270, y - 10], to: [x + 200, y + 60], rim: false });
}

/** Where the staff of the train sleeps: a berth by a window, behind which it snows. */
export function compartment(p) {
  const wood = { base: '#5C3A44', dark: '#2E1A30', light: '#8A5A58' }, curtain = { base: '#2F6A78', dark: '#173A50', light: '#5C9CA2' }, random = dice(8);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 300, 1300, 1200, [0, '#3E2440'], [0.5, wood.base], [1, wood.dark]));
  for (const x of [90, 300, 510]) p.stroke([[x, 0], [x, 1920]], wood.dark, 8, { opacity: 0.6 });
  // The frame runs on to 1700, past the right edge of the page, so only its left corners are ever
  // seen.
  p.path('M590 90H1700V1080H560V120Q560 90 590 90Z', '#B98556');
  // The opening is 40 smaller than the frame on the left and 38 at the top and bottom, and that is
  // the wood that stays visible. Everything within this call is clipped to it, so the hills and
  // the sky may overrun it freely.
  p.inside('M620 128H1700V1042H600V148Q600 128 620 128Z', () => {
    p.path('M560 90H1700V1080H560Z', p.linear(0, 120, 0, 1040, [0, '#101B4C'], [0.6, '#33499A'], [1, '#7E8FD0']));
    // The halo and the moon share the centre 1190, 330, so they have to be moved together.
    p.glow(1190, 330, 460, 420, '#DCE6FF', 0.55);
    p.ellipse(1190, 330, 64, 64, '#FFF8E0');
    p.fill([[560, 900, 'c'], [760, 800], [960, 860], [1180, 760], [1400, 850], [1700, 780, 'c'], [1700, 1080, 'c'], [560, 1080, 'c']], '#27377C');
    p.fill([[560, 970, 'c'], [820, 930], [1100, 960], [1400, 920], [1700, 950, 'c'], [1700, 1080, 'c'], [560, 1080, 'c']], '#C9D6F6');
    // Each fir is a triangle 0.6 times as wide as it is high: a height of 130 makes a foot of 78.
    // Their feet stand on the snow just painted, so a change in its ridge needs a change in y
    // here.
    for (const [x, y, h] of [[700, 950, 130], [770, 946, 90], [1060, 958, 100], [1290, 940, 150], [1350, 936, 100]]) p.fill([[x, y - h, 'c'], [x + h * 0.3, y, 'c'], [x - h * 0.3, y, 'c']], '#16235C');
    // The snow comes towards them aslant.
    for (let i = 0; i < 90; i++) { const x = 600 + random() * 1000, y = 130 + random() * 900, w = 6 + random() * 26; if (i % 3) p.ellipse(x, y, 2 + w * 0.16, 2 + w * 0.14, '#FFFFFF', { opacity: +(0.4 + random() * 0.5).toFixed(2) }); else p.stroke([[x, y], [x + w, y + w * 0.35]], '#FFFFFF', 2 + random() * 3, { opacity: 0.5 }); }
    // A faint slanting gleam on the pane. It comes last in the clip so that it lies over the
    // snowflakes too, and its ends, at 90 and 1080, are cut off by the opening.
    p.fill([[700, 1080, 'c'], [980, 90, 'c'], [1080, 90, 'c'], [800, 1080, 'c']], '#FFFFFF', { opacity: 0.07 });
  });
  // This hangs in front of the frame, so it stays outside the clip. The folds start 50 apart, at
  // 570, 620 and 670, but end only 30 apart, at 550, 580 and 610, which gathers the cloth towards
  // the left.
  cloth(p, curtain, [[520, 60, 'c'], [730, 60, 'c'], [716, 340], [650, 640], [690, 1130, 'c'], [520, 1130, 'c']], { from: [500, 60], to: [760, 700], rim: false, folds: [40, 90, 140].map(k => [[530 + k, 70], [526 + k, 360], [526 + k * 0.6, 1100]]) });
  // The rail reaches down to 66 and the curtain starts at 60, so the rail must come second to hide
  // that edge.
  p.path('M470 34H1700V66H470Z', '#D9A95E');
}

/** The bar, seen from behind it, from its far edge towards us. */
export function bar(p, y) {
  const wood = { base: '#8A4A34', dark: '#3A1A20', light: '#C98A5E' };
  // Only the far edge follows y; the near edge stays at 1760, so y has to be smaller than that.
  p.path(`M0 ${y}H1620V1760H0Z`, p.linear(0, y, 0, 1760, [0, '#B07050'], [0.3, wood.base], [1, '#6B3428']));
  // The grain gets wider apart and thicker towards us. If y is large, the last lines fall below
  // 1760, and the brass and the dark strip painted afterwards cover them.
  for (const [v, w] of [[50, 3], [130, 4], [250, 5], [420, 6], [600, 7]]) p.stroke([[0, y + v], [500, y + v + 8], [1100, y + v - 6], [1620, y + v + 4]], wood.dark, w, { opacity: 0.3 });
  p.path(`M0 ${y - 4}H1620V${y + 10}H0Z`, wood.light);
  p.path('M0 1760H1620V1790H0Z', '#D9A95E');
  p.path('M0 1790H1620V1920H0Z', '#2A1420');
}

/** What one sees of an old tram at night through its window: plush, brass and a little lamp. */
export function tram(p) {
  const plush = { base: '#8A3A5C', dark: '#4A1C40', light: '#C0688A' }, brass = '#E3B062', random = dice(5);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 100, 0, 900, [0, '#E0A55E'], [0.5, '#B4704A'], [1, '#7A4038']));
  // On the other side the street goes by.
  p.path('M250 190H1370V640H250Z', brass);
  // The clip is 18 smaller than the brass on every side, which leaves the frame. It also gives the
  // blurred lights a sharp edge there.
  p.inside('M268 208H1352V622H268Z', () => {
    p.path('M250 190H1370V640H250Z', p.linear(0, 200, 0, 640, [0, '#2A2858'], [1, '#6A4A80']));
    for (let i = 0; i < 26; i++) { const x = 250 + random() * 1100, y = 240 + random() * 350; p.ellipse(x, y, 14 + random() * 26, 14 + random() * 22, ['#FFD58A', '#FF9E6B', '#8FD0E8', '#FFEBC0', '#E08AB4'][i % 5], { opacity: +(0.2 + random() * 0.35).toFixed(2), blur: 5 }); }
  });
  // The middle bar has to follow the clipped street, or the lights would shine across it. It is
  // centred on 810, half the width of the page.
  p.path('M796 190H824V640H796Z', brass);
  p.path('M250 150H1370V166H250Z', '#F4D08E');
  // A strap starts in the middle of the rail, at 158, and leans 22 to the left by 270. The ring's
  // centre continues that slant, and its top, 312 - 42, is just where the strap ends.
  for (const x of [440, 1090]) { p.stroke([[x, 158], [x - 22, 270]], '#5A2E2A', 15); p.ellipse(x - 30, 312, 36, 42, 'none', { stroke: '#FFF0D0', strokeWidth: 14 }); }
  cloth(p, plush, [[200, 860, 'c'], [420, 770], [810, 744], [1200, 770], [1420, 860, 'c'], [1420, 1920, 'c'], [200, 1920, 'c']], { from: [300, 700], to: [1300, 1300], rim: false });
  for (const x of [370, 560, 1060, 1250]) p.ellipse(x, 930, 14, 14, plush.dark, { opacity: 0.8 });
  // The brass follows the five points of the seat's upper edge, 4 higher. Whoever reshapes the
  // seat must change these as well.
  p.brush([[200, 856], [420, 766], [810, 740], [1200, 766], [1420, 856]], brass, 22, () => 1);
}

/** The side of that tram, with the window in it, and the rain on its glass. */
export function tramSide(p) {
  // This string is the outline of the opening, and serves both as the hole in the side and as the
  // line of the frame. Nothing here paints what is behind the glass, so whatever should be seen in
  // the window must be painted before this is called.
  const random = dice(31), window = 'M400 130H1220Q1290 130 1290 200V1160Q1290 1230 1220 1230H400Q330 1230 330 1160V200Q330 130 400 130Z';
  // What the street throws on the glass.
  p.fill([[330, 900, 'c'], [640, 130, 'c'], [760, 130, 'c'], [330, 1180, 'c']], '#BFD4FF', { opacity: 0.13 });
  p.fill([[1000, 1230, 'c'], [1290, 520, 'c'], [1290, 640, 'c'], [1050, 1230, 'c']], '#BFD4FF', { opacity: 0.12 });
  // The trails are gathered into one path, so where two of them cross the stroke doesn't get
  // denser, as it would with separate half-clear strokes.
  let trails = '';
  for (let i = 0; i < 110; i++) {
    // The cube keeps most drops small: a throw of 0.5 gives a radius of 3.5, and 0.9 gives 8.3.
    // Only throws above about 0.57 make a drop larger than 4.
    const x = 345 + random() * 930, y = 150 + random() * 1060, r = 2.5 + random() ** 3 * 8;
    // Large drops are left out of an ellipse round 790, 620, so the middle of the window stays
    // clear; small ones may still fall there. At 1000, 800 the distance is about 0.89 and a large
    // drop is skipped, at 1100, 620 it is 1.03 and the drop stays.
    if (Math.hypot((x - 790) / 300, (y - 620) / 330) < 1 && r > 4) continue;
    p.ellipse(x, y, +r.toFixed(1), +(r * 1.25).toFixed(1), '#DCE8FF', { opacity: 0.5 });
    // A large drop gets a glint at its upper left and a trail that goes 60 to 150 upwards, the way
    // it has come down.
    if (r > 4) { p.ellipse(x - r * 0.3, y - r * 0.4, +(r * 0.3).toFixed(1), +(r * 0.3).toFixed(1), '#FFFFFF'); trails += `M${x.toFixed(0)} ${y.toFixed(0)}q${(random() * 8 - 4).toFixed(0)} -40 ${(random() * 10 - 5).toFixed(0)} ${(-60 - random() * 90).toFixed(0)}`; }
  }
  p.path(trails, 'none', { stroke: '#DCE8FF', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.28 });
  // Both outlines turn the same way, so without the evenodd rule the window would be filled in.
  // The sheet goes 200 beyond the page on all sides, and it comes after the rain because it must
  // cover trails and gleams that overrun the opening.
  p.path(`M-200 -200H1820V2120H-200Z${window}`, p.linear(0, 0, 0, 1920, [0, '#173B45'], [0.6, '#1C4A50'], [1, '#0E2434']), { fillRule: 'evenodd' });
  p.path('M-200 1300H1820V1326H-200ZM-200 1352H1820V1360H-200Z', '#D9B878', { opacity: 0.8 });
  // Strokes lie centred on the outline: 44 of dark under 24 of brass leaves a dark rim of 10 on
  // either side. The highlight that follows runs 8 outside the outline, which is still on the
  // brass.
  p.path(window, 'none', { stroke: '#0A1A26', strokeWidth: 44 });
  p.path(window, 'none', { stroke: '#C99650', strokeWidth: 24 });
  p.path('M400 122H1220Q1298 122 1298 200V700', 'none', { stroke: '#FFE3A6', strokeWidth: 5, opacity: 0.8 });
  // The pale disc is smaller and sits up and to the left of the dark one, so a dark crescent is
  // left below it and the rivet looks round.
  for (const [x, y] of [[290, 90], [1330, 90], [290, 1268], [1330, 1268]]) { p.ellipse(x, y, 11, 11, '#0A1A26'); p.ellipse(x - 2, y - 3, 8, 8, '#6FA0A4'); }
}

/** The post where children are measured, with what was marked on it. */
export function doorpost(p) {
  const wood = { base: '#A8713F', dark: '#5E3A28', light: '#D9A468' };
  // The post goes 20 beyond the page at top and bottom so that its ends never show. Its sides, at
  // 520 and 1080, are used again for the dark edges below and bound where the marks may lie.
  cloth(p, wood, [[520, -20, 'c'], [1080, -20, 'c'], [1080, 1940, 'c'], [520, 1940, 'c']], { from: [520, 0], to: [1080, 400], rim: false });
  for (const [x, w] of [[600, 3], [690, 4], [880, 3], [1010, 4]]) p.stroke([[x, 0], [x + 10, 600], [x - 6, 1200], [x + 4, 1920]], wood.dark, w, { opacity: 0.35 });
  for (const x of [520, 1080]) p.path(`M${x - 8} 0H${x + 8}V1920H${x - 8}Z`, wood.dark, { opacity: 0.7 });
  // A line for each year, and what somebody wrote beside it.
  for (const [x, y, w] of [[548, 640, 70], [548, 742, 64], [548, 812, 72], [548, 930, 60], [548, 1010, 66], [980, 700, 70], [980, 850, 74], [980, 980, 62]]) {
    p.stroke([[x, y], [x + w, y - 2]], '#3A2A33', 5);
    // A zigzag stands for the writing, so there is nothing to read. It ends 50 from the start of
    // the mark, and so stays within the shortest one, which is 60.
    p.stroke([[x + 6, y - 20], [x + 14, y - 32], [x + 20, y - 16], [x + 30, y - 30], [x + 36, y - 16], [x + 50, y - 26]], '#3A2A33', 3, { opacity: 0.8 });
  }
}

/** Fourteen boxes of tapes, each with its numbers; the point is the middle of the floor under them. */
export function boxes(p, [x, y], size = 1) {
  const card = { base: '#9A7658', dark: '#54405A', light: '#C9A47E' };
  // Inside the group the floor is at 0 and the boxes rise into negative y. The scale works from
  // that point, so the heap keeps its place on the floor at any size.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(20, 6, 450, 46, '#1A0E24', { opacity: 0.5, blur: 14 });
    // The rows are stacked from the floor up, 5 + 4 + 3 + 2 boxes.
    [5, 4, 3, 2].forEach((count, row) => {
      for (let i = 0; i < count; i++) {
        // Each row is centred, then each box is pushed aside by -8 to 8. The push is computed from
        // row and i, not thrown, so it is the same every time. The first box of the second row
        // gets -249, then 37 % 17 - 8 = -5, so u is -254 and v is -112.
        const u = (i - (count - 1) / 2) * 166 + (row * 37 + i * 23) % 17 - 8, v = -row * 112;
        cloth(p, card, [[u - 78, v - 92, 'c'], [u + 78, v - 92, 'c'], [u + 76, v, 'c'], [u - 76, v, 'c']], { from: [u - 78, v - 92], to: [u + 90, v], rim: false });
        // The lid juts out 4 on each side and hides the top of the box. It ends at v - 110, and
        // the next row stands at 112 above this one, so the rows almost touch.
        p.path(`M${u - 82} ${v - 110}H${u + 82}V${v - 78}H${u - 82}Z`, card.light);
        p.path(`M${u - 82} ${v - 80}H${u + 82}V${v - 74}H${u - 82}Z`, card.dark, { opacity: 0.7 });
        p.path(`M${u - 34} ${v - 56}H${u + 34}V${v - 22}H${u - 34}Z`, '#EFE6DA');
        p.stroke([[u - 24, v - 38], [u - 14, v - 46], [u - 10, v - 32], [u + 2, v - 46], [u + 8, v - 34], [u + 22, v - 42]], '#4A3A5C', 4);
      }
    });
  });
}

/** Boxes of fish in a long heap on the quay, high enough to hide behind. */
export function fishBoxes(p) {
  const random = dice(6);
  p.path('M-20 1330H1640V1352H-20Z', '#140E2A', { opacity: 0.6, filter: `url(#${p.blur(9)})` });
  // Row 0 is the upper one. The lower starts 70 further left so that the joints are staggered, and
  // it is painted second, over the feet of any upper box that has sunk a little.
  for (const [row, y] of [1176, 1258].entries()) for (let x = -60 - row * 70; x < 1640; x += 186) {
    const lower = row ? 0 : Math.floor(random() * 3) * 3, tone = ['#C08A58', '#A8744C', '#CE9C68', '#5F8EA8'][Math.floor(random() * 4)], u = x + random() * 12;
    // Only the upper row may have gaps, since a missing box below would leave others standing on
    // air. The throw is made only for that row, and after those for tone and place, so moving it
    // changes the whole heap.
    if (!row && random() < 0.16) continue;
    p.group({ transform: `translate(${u.toFixed(0)} ${y + lower}) rotate(${(random() * 3 - 1.5).toFixed(1)})` }, () => {
      // Tails look out at the top.
      if (!row) for (const k of [34, 78, 122]) p.fill([[k, 8, 'c'], [k - 4, -14], [k - 20, -32, 'c'], [k + 2, -24], [k + 20, -36, 'c'], [k + 9, -12], [k + 12, 8, 'c']], p.linear(0, -34, 0, 8, [0, '#DCE6F0'], [1, '#7F92B0']));
      // The dark back goes first. The planks are 23 high at steps of 27, so it shows through as
      // gaps of 4.
      p.path('M0 0H174V80H0Z', '#3A2434');
      for (const v of [2, 29, 56]) { p.path(`M0 ${v}H174V${v + 23}H0Z`, tone); p.path(`M0 ${v}H174V${v + 4}H0Z`, '#FFE3BC', { opacity: 0.45 }); }
      for (const k of [4, 152]) p.path(`M${k} 0H${k + 18}V80H${k}Z`, '#7A4E3A');
    });
  }
}

/** The edge of a black umbrella over us. Whoever holds it stands beside us, and so does its shaft. */
export function umbrella(p) {
  // The point where the ribs meet is far above the page, so only the lower ends of the ribs are
  // seen.
  const silk = { base: '#332E4E', dark: '#17142C', light: '#5D5684' }, top = [850, -560];
  const ends = [[-170, 130], [110, 250], [440, 318], [810, 342], [1180, 322], [1510, 252], [1790, 130]];
  // Between two rib ends goes a soft point, halfway and 44 higher, so the hem is scalloped: 440,
  // 318 and 810, 342 give 625, 286. End i therefore stands at index 2i and the point after it at
  // 2i + 1, and the shading of the panels counts on that.
  const hem = ends.flatMap((end, i) => i ? [[(end[0] + ends[i - 1][0]) / 2, (end[1] + ends[i - 1][1]) / 2 - 44], [...end, 'c']] : [[...end, 'c']]);
  p.path('M0 0H1620V400H0Z', p.linear(0, 220, 0, 400, [0, '#120E26', 0.5], [1, '#120E26', 0]));
  // The silk is closed along y -300, above the page, so its upper edge can't be seen.
  cloth(p, silk, [...hem, [1790, -300, 'c'], [-170, -300, 'c']], { from: [810, 380], to: [810, -40], rim: false });
  // Every other panel has less light.
  ends.slice(1).forEach((end, i) => i % 2 && p.fill([[...top, 'c'], [...ends[i], 'c'], hem[i * 2 + 1], [...end, 'c']], silk.dark, { opacity: 0.5 }));
  p.stroke(hem.map(([x, y, c]) => [x, y - 20, c]), silk.dark, 4, { opacity: 0.7 });
  p.stroke(hem, '#C79A8E', 5, { opacity: 0.75 });
  for (const [x, y] of ends) {
    // The middle of each rib is raised by 12 and pushed outwards by 4 percent of its sideways
    // reach. The outer ribs bow visibly, by about 38 at 1790, while the one at 810 stays nearly
    // straight.
    const rib = [top, [(x + top[0]) / 2 + (x - top[0]) * 0.04, (y + top[1]) / 2 - 12], [x, y]];
    p.stroke(rib.map(([u, v]) => [u + 7, v]), '#100D22', 9, { opacity: 0.5 });
    p.stroke(rib, '#A9A2C4', 8);
    p.ellipse(x, y + 4, 9, 13, '#E4DCEC');
  }
}

/** Elias rows, and so has his back to the bow; Ansel holds up both mugs. Or they have climbed out. */
function greenBoat(p, isEmpty) {
  p.lit([0.86, 0.84, 0.98], () => {
    // The order makes the depth: the inside of the boat, Ansel, the oars, Elias, and last the
    // hull, which hides the lower parts of both men. The oars stay when the boat is empty.
    p.path('M690 1000Q810 1040 930 1000Q880 960 810 960Q740 960 690 1000Z', '#4C5088');
    if (!isEmpty) somebody(p, [838, 1010], 0.34, 'guest-ansel_oilskin');
    for (const side of [-1, 1]) p.path(`M${800 + side * 60} 884L${800 + side * 330} 950`, 'none', { stroke: '#C99A62', strokeWidth: 10, strokeLinecap: 'round' }), p.fill([[800 + side * 300, 934], [800 + side * 392, 956], [800 + side * 386, 976], [800 + side * 304, 952]], '#E2B87C');
    if (!isEmpty) somebody(p, [790, 1046], 0.38, 'guest-elias');
    const hull = [[640, 872, 'c'], [664, 950], [734, 1010], [800, 1026], [866, 1010], [936, 950], [960, 872, 'c'], [880, 904], [800, 886, 'c'], [720, 904]];
    // The colour jumps between 0.5 and 0.52, at x 800, so the two sides meet in an edge. The stem
    // and the joint of the two rims lie on the same x and must move with it.
    p.fill(hull, p.linear(640, 0, 960, 0, [0, '#6CB088'], [0.5, '#3C8A66'], [0.52, '#2C6A54'], [1, '#1F4A44']));
    p.brush([[638, 870], [720, 904], [800, 886]], '#F0B466', 13, () => 1);
    p.brush([[800, 886], [880, 904], [962, 870]], '#C98A4C', 13, () => 1);
    p.path('M800 884V1026', 'none', { stroke: '#E2A55C', strokeWidth: 11 });
    for (const [x, w] of [[700, 230], [890, 260], [800, 420]]) p.brush([[x - w / 2, 1016 + w / 30], [x, 1024 + w / 30], [x + w / 2, 1014 + w / 30]], '#E6E6F6', 7, undefined, { opacity: 0.7 });
  });
}

/** The harbour in fog, seen from the quay: a green `boat` has come out of it, 'rowed' by two men or 'empty', or is not seen. */
export function harbourFog(p, boat, far) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1010, [0, '#4A4C82'], [0.4, '#8588B8'], [0.66, '#C3C2DE'], [1, '#6A6E9E']));
  p.glow(830, 560, 620, 320, '#FFF0CC', 0.5);
  // Whatever the caller wants in the distance is painted here, over the sky but under the water,
  // the boat and the nearer fog. It may be left out.
  far?.();
  for (const [x, y, w] of [[120, 800, 260], [520, 830, 200], [1180, 806, 300], [300, 880, 340], [1080, 900, 360], [660, 960, 420], [80, 960, 300], [1330, 960, 260]]) p.brush([[x, y], [x + w / 2, y + 5], [x + w, y]], '#E6E6F6', 7, undefined, { opacity: 0.6 });
  // Only 'empty' is tested: any other truthy value gives a boat with both men in it, and a falsy
  // one gives none.
  if (boat) greenBoat(p, boat === 'empty');
  for (const [x, y, w, h] of [[560, 760, 460, 60], [1110, 720, 520, 70], [250, 640, 620, 90], [1380, 600, 560, 90], [810, 470, 760, 70]]) p.ellipse(x, y, w / 2, h / 2, '#E2E2F2', { opacity: 0.5, blur: 24 });
}

/** A chair of the Continental's ballroom, for people of that size. */
export function ballroomChair(p, [x, y], size) {
  // The point is on the floor between the legs. At size 1 the scale of 4.6 puts the sides of the
  // seat 285 above it, close to the 296 of woodenChair, so the same size suits either chair.
  p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${(size * 4.6).toFixed(3)})` }, () => {
    p.ellipse(3, 0, 44, 7, '#2A2A4C', { opacity: 0.3 });
    p.path('M-30 -50L-33 0M30 -50L33 0M-20 -50L-21 -10M20 -50L21 -10', 'none', { stroke: '#C08E48', strokeWidth: 8, strokeLinecap: 'round' });
    p.path('M-26 -62Q-34 -128 -22 -150Q0 -172 22 -150Q34 -128 26 -62Z', '#FFFAF0', { stroke: '#E0AC4C', strokeWidth: 6 });
    p.path('M-16 -70Q-22 -122 -13 -138Q0 -150 13 -138Q22 -122 16 -70Z', p.linear(-16, 0, 18, 0, [0, '#DE5560'], [1, '#8E2440']));
    p.path('M8 -120Q-4 -132 -9 -114Q-11 -92 8 -98', 'none', { stroke: '#FFD98A', strokeWidth: 5, strokeLinecap: 'round' });
    // The seat comes last, over the tops of the legs and the foot of the back. The jump from 0.7
    // to 0.72 makes its lower part a gold rim under the red.
    p.path('M-35 -62Q0 -74 35 -62L38 -44Q0 -32 -38 -44Z', p.linear(0, -70, 0, -36, [0, '#E8626A'], [0.7, '#C93F4C'], [0.72, '#F0C468'], [1, '#C08E48']));
  });
}

/** A plain wooden chair from behind, for people of that size. */
export function woodenChair(p, [x, y], size, [lit, wood, dark]) {
  // This is drawn at full size, 560 high from the floor, so size is the scale itself. The three
  // colours are taken by position, from light to dark.
  p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size})` }, () => {
    for (const side of [-1, 1]) p.path(`M${side * 104 - 11} -560H${side * 104 + 11}L${side * 114 + 9} 0H${side * 114 - 9}Z`, side < 0 ? wood : dark);
    p.path('M-112 -296H112V-256H-112Z', dark);
    // The slats lie over both posts, so they come after them. Upper and lower edge bend alike,
    // which keeps each slat 42 thick while its middle rises by 11.
    for (const v of [-548, -450, -372]) p.path(`M-108 ${v}Q0 ${v - 22} 108 ${v}V${v + 42}Q0 ${v + 20} -108 ${v + 42}Z`, p.linear(0, v - 12, 0, v + 40, [0, lit], [0.25, wood], [1, dark]));
  });
}
