// What "The Crownless Court" tells of, from so near that one sees the stitches.
import { cloth } from '../cloth.js';
import { box, dice, sample } from '../curve.js';
import { burning, table } from '../things.js';
import { fern } from './crowns.js';
import { word } from './glimpses.js';
import { writes } from './objects.js';

/**
 * The order counts: light first, then the middle tone, then the shade. Gradients and edges pick
 * them by index, so swapping two would turn highlights into shadows wherever gold is painted.
 */
export const gold = ['#FFF2B8', '#E3B062', '#8A5230'];

/** Gold that is lit from the left, between two heights or two sides. */
export const gilt = (p, ...line) => p.linear(...line, [0, gold[2]], [0.22, gold[0]], [0.5, gold[1]], [1, gold[2]]);

/** Long soft folds, which go through the whole picture: each is [points, width]. */
export function folds(p, list, [dark, light], opacity = 0.7) {
  // Dark goes on first and the light over it. For a width of 100 the dark band is 120 wide and
  // moved 50 to the right, while the light one is 30 wide and moved 40 to the left, at 0.42
  // opacity if nothing else is asked for. So each fold looks lit from the left.
  for (const [points, width] of list) {
    p.brush(points.map(([x, y]) => [x + width * 0.5, y]), dark, width * 1.2, () => 1, { opacity, blur: 30 });
    p.brush(points.map(([x, y]) => [x - width * 0.4, y]), light, width * 0.3, () => 1, { opacity: opacity * 0.6, blur: 16 });
  }
}

/** The old queen's mourning gown fills the picture; a window with coloured glass shines on it. */
function blackSilk(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(260, 0, 1400, 1500, [0, '#5C5668'], [0.36, '#2E2A38'], [0.75, '#16131E'], [1, '#0A080E']));
  // These lines start 90 above the picture and end 80 below it, so that the blurred ends of the
  // strokes stay out of sight.
  folds(p, [[[[360, -90], [400, 400], [330, 900], [300, 2000]], 100], [[[1290, -90], [1230, 460], [1200, 900], [1090, 2000]], 110], [[[130, -90], [110, 700], [60, 2000]], 120], [[[1500, -90], [1450, 700], [1400, 2000]], 130]], ['#08060E', '#8E889A']);
}

/** A thread that goes in and out along a line; each stitch leans a little. */
function seam(p, x, [from, to], step, tone) {
  // The step has to be greater than zero, or the loop never ends. A stitch is drawn only while its
  // start lies before the end of the range: from -80 to 1700 by 54 that's 33 stitches, the last of
  // them at 1648.
  for (let y = from; y < to; y += step) {
    p.path(`M${x - 7} ${y + 8}L${x + 9} ${y + step * 0.72 + 5}`, 'none', { stroke: '#070512', strokeWidth: 15, strokeLinecap: 'round', opacity: 0.7 });
    // The thread fills 0.7 of the step, so with 54 it runs down for about 38 and leaves 16 of
    // cloth before the next one, less what the round ends take. It has to come after its shadow
    // and before its highlight.
    p.path(`M${x - 8} ${y}L${x + 8} ${y + step * 0.7}`, 'none', { stroke: tone, strokeWidth: 11, strokeLinecap: 'round' });
    p.path(`M${x - 9} ${y}L${x + 3} ${y + step * 0.5}`, 'none', { stroke: '#E8E2FF', strokeWidth: 3.5, strokeLinecap: 'round', opacity: 0.8 });
  }
}

/** A pin with a pearl for a head, stuck in from the point on. */
function pin(p, [x, y], angle, tone = ['#FFFFFF', '#E4D4E4', '#8A7A9C']) {
  // All that follows is drawn lying flat, with the pearl at the origin and the shaft to the right.
  // Turning it by the angle therefore turns it around the head, not around the tip.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    p.path('M10 16L190 12', 'none', { stroke: '#070512', strokeWidth: 9, strokeLinecap: 'round', opacity: 0.5 });
    // The shaft has a gap between 84 and 128: there the pin runs beneath the cloth, and then it
    // comes out again. The pearl is painted later and hides where the shaft begins.
    p.path('M0 0H84M128 0H196', 'none', { stroke: p.linear(0, -4, 0, 4, [0, '#FFFFFF'], [1, '#8A88A8']), strokeWidth: 7, strokeLinecap: 'round' });
    p.ellipse(4, 12, 25, 22, '#070512', { opacity: 0.5, blur: 5 });
    p.ellipse(0, 0, 24, 24, p.radial(-8, -8, 34, [0, tone[0]], [0.5, tone[1]], [1, tone[2]]));
  });
}

/** A tailor's tape from its brass end on; an inch is so `long`. */
function tape(p, [x, y], long, angle) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    // Four inches of tape, so with an inch of 330 it's 1320 long. The edges swell and shrink by a
    // few units, because a ruled strip would look like metal.
    const strip = [[0, -86, 'c'], [long, -92], [long * 2, -84], [long * 4, -92, 'c'], [long * 4, 82, 'c'], [long * 2, 90], [long, 82], [0, 86, 'c']];
    // The third entry is handed on with each moved point, so the shadow keeps the same corners as
    // the strip itself.
    p.fill(strip.map(([u, v, c]) => [u + 14, v + 26, c]), '#070512', { opacity: 0.6, blur: 10 });
    p.fill(strip, p.linear(0, -90, 0, 90, [0, '#FFEFA8'], [0.3, '#FFD766'], [1, '#D08E38']));
    p.path('M0 -74H1200M0 74H1200', 'none', { stroke: '#A8642C', strokeWidth: 3, opacity: 0.6 });
    // One mark for each eighth of an inch. Whole inches get 174, halves 70, quarters 50 and the
    // odd eighths 34: the twelfth mark is no multiple of 8 but one of 4, so it's a half and gets
    // 70, at 495 for an inch of 330. The count stops at 31, since the 32nd would lie on the end of
    // the strip.
    for (let i = 1; i < 32; i++) p.path(`M${(i * long / 8).toFixed(1)} -88v${i % 8 ? i % 4 ? i % 2 ? 34 : 50 : 70 : 174}`, 'none', { stroke: '#4A2430', strokeWidth: i % 8 ? 5 : 8 });
    for (const k of [1, 2, 3]) writes(p, String(k), [k * long - 40, 4], 3.8, '#4A2430', 10);
    // The brass is painted over the strip and its markings, and reaches 26 past the start, which
    // hides the raw end of the tape.
    p.path('M-34 -90H26V90H-34Q-46 0 -34 -90Z', gilt(p, -40, 0, 30, 0));
    for (const v of [-54, 54]) { p.ellipse(-4, v + 2, 10, 10, '#6A3E28'); p.ellipse(-6, v - 1, 5, 5, '#FFF6D0'); }
  });
}

/** Its old seam, and an inch further on the new one. What lay between them has never seen the sun. */
function letOut(s) {
  // The old seam is at 650 and the new one at 650 + 330 = 980. The tape takes the same inch, so
  // changing the number here moves the seam and the marks on the tape together.
  const { p } = s, [old, inch] = [650, 330];
  s.ground(() => blackSilk(p));
  // The whole seam is built upright and then tilted around a point near the middle. That's why its
  // parts begin at -200 and run past the bottom edge: the tilt mustn't bring a bare end into view.
  p.group({ transform: 'rotate(6 810 700)' }, () => {
    p.path(box(old, -200, inch, 2300), p.linear(old, 0, old + inch, 0, [0, '#0A0718', 0.75], [0.15, '#15102E', 0.7], [1, '#0A0718', 0.85]));
    p.path(`M${old + 8} -200V2000`, 'none', { stroke: '#B4ACDC', strokeWidth: 4, opacity: 0.5 });
    // The holes of the old seam have the same range and step as the new stitches below, so each
    // empty hole has a stitch across from it. Change one of the two and the other has to follow.
    for (let y = -80; y < 1700; y += 54) { p.ellipse(old, y, 8, 10, '#04030C'); p.path(`M${old - 7} ${y + 8}q7 8 14 0`, 'none', { stroke: '#CFC8F0', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.8 }); }
    // A bit of the old thread is still there.
    p.brush([[old + 2, 354], [old - 40, 380], [old - 50, 430], [old - 96, 440], [old - 110, 480]], '#C8C0EC', 8, () => 1);
    p.path(box(old + inch, -200, 90, 2300), p.linear(old + inch, 0, old + inch + 90, 0, [0, '#04030C', 0.9], [0.12, '#8A82B8', 0.55], [1, '#8A82B8', 0]));
    seam(p, old + inch, [-80, 1700], 54, '#8E84BC');
  });
  // The tape lies outside the tilted group and has an angle of its own. It starts 12 to the right
  // of the old seam, so its first inch mark falls close to the new one.
  tape(p, [old + 12, 700], inch, 4);
  pin(p, [760, 470], 24); pin(p, [1180, 960], 200);
  s.shine('breathes', 640, 480, 620, 520, '#E0B8FF', 0.26);
  s.sink('#0C0818', 0.8);
}


/** A needle whose eye is at the point, with what is left of its thread. */
export function needle(p, [x, y], angle, long = 330) {
  // The eye is at the given point and the tip lies `long` away from it along the angle, so a
  // thread that begins at this same point seems to come out of the eye.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    // The end with the eye has a fixed size, and only the rest grows with the length. Below a
    // length of about 67 the 0.6 mark would fall short of 40, and the outline would fold back on
    // itself.
    const steel = [[-16, 0], [0, -10], [40, -10], [long * 0.6, -7], [long, 0, 'c'], [long * 0.6, 7], [40, 10], [0, 10]];
    p.fill(steel.map(([u, v, c]) => [u + 6, v + 18, c]), '#070512', { opacity: 0.55, blur: 5 });
    p.fill(steel, p.linear(0, -10, 0, 10, [0, '#FFFFFF'], [0.4, '#D8D6EC'], [1, '#6E6A90']));
    p.ellipse(16, 0, 18, 4, '#1A1230');
  });
}

/** What is sewn stands out of its cloth, and shines at each stitch. */
function embroidered(p, d, width, [thread, shine]) {
  const line = { strokeLinecap: 'round', strokeLinejoin: 'round' };
  // Three layers along the same line: a shadow moved by parts of the width, the thread, and the
  // shine. All the offsets come from the width, so thin and thick letters stand out equally.
  p.path(d, 'none', { ...line, stroke: '#070512', strokeWidth: width, opacity: 0.25, transform: `translate(${width * 0.4} ${width * 0.8})` });
  p.path(d, 'none', { ...line, stroke: thread, strokeWidth: width });
  // The shine is cut into dashes, which look like single stitches: at a width of 10.5 it's 21 of
  // light and 7.35 of gap. The round ends of the other layers are left out here, because they
  // would reach into the gaps and nearly halve them.
  p.path(d, 'none', { stroke: shine, strokeWidth: width * 0.3, strokeDasharray: `${width * 2} ${width * 0.7}`, transform: `translate(${width * -0.16} ${width * -0.2})` });
}

/** A strip of black lining with twelve words on it, as one sews them when there's no pen. */
function twelveWords(s) {
  // The pile of the velvet, the frayed edge and the letters all draw on this one source of chance,
  // so one draw more or less in one of them can change the look of the others.
  const { p } = s, random = dice(12);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1400, 1500, [0, '#C8384E'], [0.4, '#8E1E40'], [1, '#3E0E2C']));
    let pile = '';
    // All 900 hairs are gathered in one path, so the picture gets a single element for them and
    // not 900. Each goes down by 15 and leans at most 4 to either side.
    for (let i = 0; i < 900; i++) pile += `M${(random() * 1620).toFixed(0)} ${(random() * 1500).toFixed(0)}l${(random() * 8 - 4).toFixed(0)} 15`;
    p.path(pile, 'none', { stroke: '#FF8A80', strokeWidth: 4, opacity: 0.16 });
    // The braid is layered: the dark band covers 70 to 136 and the middle tone 64 to 124, so 12 of
    // the dark one stays visible as a lower edge. Then come a light line on top and a thin cord at
    // 150. The bands start at -300 so that the tilt shows no ends.
    p.group({ transform: 'rotate(-14 810 700)' }, () => { for (const [y, h, tone] of [[70, 66, gold[2]], [64, 60, gold[1]], [70, 8, gold[0]], [150, 10, gold[1]]]) p.path(box(-300, y, 2300, h), tone); });
  });
  p.group({ transform: 'translate(810 680) rotate(-5) scale(0.98)' }, () => {
    const edge = [[-480, -270, 'c'], [-240, -282], [40, -266], [300, -284], [486, -262, 'c'], [478, -60], [494, 120], [470, 276, 'c'], [220, 264], [-60, 284], [-300, 266], [-490, 282, 'c'], [-476, 90], [-492, -90]];
    p.fill(edge.map(([x, y, c]) => [x + 16, y + 34, c]), '#1E0616', { opacity: 0.6, blur: 14 });
    p.fill(edge, p.linear(-480, -280, 420, 300, [0, '#565066'], [0.2, '#2A2634'], [0.42, '#443E50'], [0.6, '#1E1A28'], [0.8, '#2E2A38'], [1, '#100C18']));
    // It was cut in a hurry.
    for (let i = 0; i < 34; i++) { const top = i % 2 ? -1 : 1, x = -470 + random() * 940; p.brush([[x, top * 268], [x + random() * 8 - 4, top * 280], [x + random() * 24 - 12, top * (284 + random() * 16)]], '#2E2A38', 4, () => 1); }
    p.inside(edge, () => { for (const [x, w] of [[-330, 90], [-40, 60], [250, 110]]) p.brush([[x, -300], [x + 30, 0], [x - 20, 300]], '#B8B0E0', w, () => 1, { opacity: 0.22, blur: 18 }); });
    // Each number is the count of letters in a word, and three rows of four make the twelve. The
    // rows lie 156 apart, at -116, 40 and 196, which keeps them within the strip.
    [[3, 5, 5, 1], [4, 6, 4, 3], [3, 2, 3, 7]].forEach((row, i) => {
      let at = -420;
      // Each word says where the next one may begin, so they have to be made from left to right,
      // and the position goes back to -420 for each new row.
      for (const letters of row) { const [d, next] = word([at, -116 + i * 156], letters, 54, random); embroidered(p, d, 10.5, ['#C8B8C8', '#FFFFFF']); at = next; }
    });
  });
  // She has bitten off the end.
  const thread = [[660, 1110], [560, 1140], [470, 1090], [420, 1150], [500, 1200], [570, 1170]];
  p.brush(thread.map(([x, y]) => [x + 4, y + 10]), '#1E0616', 12, () => 1, { opacity: 0.5 });
  p.brush(thread, '#E8DCE8', 9, () => 1); p.path('M566 1170l26 -16M566 1170l30 -2M566 1170l22 12', 'none', { stroke: '#E8DCE8', strokeWidth: 4, strokeLinecap: 'round' });
  // The point is the first one of the thread, and the needle comes after it so that it covers the
  // loose start. Move one and the other has to move too.
  needle(p, [660, 1110], -9, 420);
  s.shine('breathes', 600, 460, 700, 560, '#FFE0F0', 0.22);
  s.sink('#1A0818', 0.85);
}

/** A fan that lies open; its ribs meet at the point. */
function fan(p, [x, y], size, angle) {
  // In here `folds` is a number and hides the function of that name. Rib i stands at -174 degrees
  // plus 10.5 for each step, so rib 0 lies nearly flat to the left, rib 8 points straight up, and
  // rib 16 ends at -6.
  const folds = 16, at = (i, r) => { const a = (-174 + i * 168 / folds) * Math.PI / 180; return [Math.cos(a) * r, Math.sin(a) * r]; };
  // One piece of the leaf between two ribs and two distances from the pivot. The corners go out
  // along one rib and back along the other; in another order the sides would cross.
  const part = (i, j, near, away) => `M${[at(i, near), at(i, away), at(j, away), at(j, near)].map(q => q.map(v => v.toFixed(1)).join(' ')).join('L')}Z`;
  // The fan is turned first, then flattened to 0.66 of its height, then moved. With the turn
  // outside the scaling, the flattening would tilt along with the fan, and it would no longer seem
  // to lie on the floor.
  p.group({ transform: `translate(${x} ${y}) scale(${size} ${size * 0.66}) rotate(${angle})` }, () => {
    // The arc is asked for as the shorter way round, which is right while the fan opens less than
    // 180 degrees; now it's 168. A point put into the text becomes two numbers with a comma, which
    // a path accepts.
    p.path(`M${at(0, 500)}A500 500 0 0 1 ${at(folds, 500)}L0 0Z`, '#1E0616', { opacity: 0.6, blur: 14, transform: 'translate(22 44)' });
    // Sixteen folds need seventeen ribs, hence the count up to and including the last. The leaf is
    // painted over them from 230 outward, so only their inner parts stay bare.
    for (let i = 0; i <= folds; i++) { const [u, v] = at(i, 480); p.path(`M0 0L${u} ${v}`, 'none', { stroke: '#5A3450', strokeWidth: 24, strokeLinecap: 'round' }); p.path(`M-4 -3L${u - 4} ${v - 3}`, 'none', { stroke: i % 2 ? '#FFE8D0' : '#D8B4B0', strokeWidth: 15, strokeLinecap: 'round' }); }
    // Its leaf goes up and down.
    for (let i = 0; i < folds; i++) {
      p.path(part(i, i + 1, 230, 486), i % 2 ? p.linear(...at(i, 360), ...at(i + 1, 360), [0, '#4FA8A4'], [1, '#1E5C6C']) : p.linear(...at(i, 360), ...at(i + 1, 360), [0, '#C8F4E4'], [1, '#7CCCC0']));
      p.path(part(i, i + 1, 452, 486), i % 2 ? '#C08A4A' : '#FFE6A0'); p.path(part(i, i + 1, 230, 244), i % 2 ? '#C08A4A' : '#FFE6A0');
    }
    for (let i = 1; i < folds; i += 2) {
      // The comparison counts as 1 or 0, so every second flower moves on by half a fold: for 1 it
      // sits on the rib, for 3 at 3.5, in the middle of the fold. The last one is at 15.5, still
      // on the leaf.
      const [u, v] = at(i + 0.5 * (i % 4 > 1), 350);
      for (let k = 0; k < 5; k++) p.ellipse(u + Math.cos(k * 1.257) * 17, v + Math.sin(k * 1.257) * 17, 12, 12, i % 4 > 1 ? '#FFF4F0' : '#F4A0B4');
      p.ellipse(u, v, 9, 9, '#FFD86A');
    }
    p.ellipse(3, 6, 26, 26, '#5A3450'); p.ellipse(0, 0, 24, 24, p.radial(-8, -8, 34, [0, gold[0]], [0.5, gold[1]], [1, gold[2]]));
    p.brush([[6, 20], [50, 90], [20, 150], [90, 200]], '#D84A62', 10, () => 1);
    // Nine threads leave the end of the cord and spread 12 apart at the bottom. The remainder of a
    // negative odd number is -1, which also counts as true, so the two colours alternate on both
    // sides of the middle.
    for (let k = -4; k < 5; k++) p.brush([[90, 200], [100 + k * 5, 250], [104 + k * 12, 310]], k % 2 ? '#F4788A' : '#B8304E', 10, () => 1);
  });
}

/** Nobody in the hall breathes; there's only what falls. */
function fallenFan(s) {
  const { p } = s;
  s.place('court/hall.svg', { zoom: 1.5, at: [810, 1280], blur: 6 });
  s.shine('breathes', 660, 900, 620, 330, '#E8C8FF', 0.3);
  p.ellipse(1150, 770, 230, 44, '#1E0616', { opacity: 0.6, blur: 14 });
  fern(p, [1130, 510], 1);
  // One drop hangs, one falls, and the rest have made a puddle.
  p.ellipse(836, 790, 104, 22, '#FFB8C8', { opacity: 0.35 }); p.ellipse(836, 788, 70, 14, 'none', { stroke: '#FFF0F6', strokeWidth: 5, opacity: 0.8 }); p.ellipse(836, 787, 30, 6, 'none', { stroke: '#FFFFFF', strokeWidth: 4 });
  for (const [x, y, r] of [[832, 604, 10], [836, 704, 13]]) p.moves('swing', [x, y], 2.4, () => { p.fill([[x, y - r * 2.4, 'c'], [x + r, y], [x, y + r], [x - r, y]], p.linear(x - r, 0, x + r, 0, [0, '#FFFFFF'], [0.6, '#BFE4FF'], [1, '#7AA0E0'])); p.ellipse(x - r * 0.3, y, r * 0.3, r * 0.4, '#FFFFFF'); });
  fan(p, [790, 1180], 0.94, -8);
  s.sink('#1A0818', 0.8);
}

/** Where the throne stands: a step of stone before the pillars of the hall, and a torch that nobody looks at. */
function dais(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#7A62B4'], [1, '#3A2A6E']));
  for (const x of [90, 1420]) p.path(box(x, 0, 150, 1180), p.linear(x, 0, x + 150, 0, [0, '#9A86D0'], [0.4, '#6A54A4'], [1, '#2E2160']));
  p.glow(160, 420, 420, 460, '#FFB060', 0.6); p.glow(1500, 420, 360, 460, '#FFB060', 0.4);
  // The floor begins at 1180, just where the pillars end. It's painted after the torchlight, so
  // the glow stays on the wall.
  p.path('M0 1180H1620V1920H0Z', p.linear(0, 1180, 0, 1500, [0, '#8A78BC'], [0.2, '#5A488E'], [1, '#2A1C50']));
  p.path('M0 1340H1620M0 1186H1620', 'none', { stroke: '#C4B4EC', strokeWidth: 6, opacity: 0.4 });
  p.ellipse(810, 1266, 640, 40, '#120620', { opacity: 0.7, blur: 12 });
}

/** The seat of the throne, from so near that it's only a chair with good upholstery. */
function throneSeat(p) {
  const velvet = [[0, '#E8485E'], [0.45, '#A8264A'], [1, '#4A0E30']], frame = 'M330 -40V700H1290V-40Z';
  p.path(frame, gilt(p, 330, 0, 1290, 0)); p.path('M392 -40V700H1228V-40Z', p.linear(392, 0, 1228, 700, ...velvet));
  // Even rows have five buttons and odd ones four, moved by 80, which is half the distance. So the
  // creases that leave a button at 490, 40 downward to the right end at 570, 180, on the first
  // button of the next row. Change the spacing, and the 80 and 140 of the creases have to change
  // as well.
  for (let row = 0; row < 5; row++) for (let k = 0; k < 5 - row % 2; k++) {
    const x = 490 + k * 160 + row % 2 * 80, y = 40 + row * 140;
    p.path(`M${x} ${y}l-80 140M${x} ${y}l80 140`, 'none', { stroke: '#5E1234', strokeWidth: 14, opacity: 0.5 }); p.path(`M${x - 9} ${y}l-80 140`, 'none', { stroke: '#FF8A94', strokeWidth: 5, opacity: 0.4 });
    p.ellipse(x, y + 4, 19, 17, '#4A0E30'); p.ellipse(x, y, 16, 14, p.radial(x - 5, y - 5, 22, [0, gold[0]], [0.5, gold[1]], [1, gold[2]]));
  }
  // This shade darkens the foot of the backrest, where the cushion meets it. It has to come after
  // the buttons and before the cushion, which also hides the ends of the lowest creases.
  p.path('M330 560H1290V720H330Z', p.linear(0, 560, 0, 720, [0, '#2A0820', 0], [1, '#2A0820', 0.75]));
  const cushion = [[380, 706], [420, 680], [1200, 680], [1240, 706], [1340, 900], [1350, 980], [1310, 1030], [310, 1030], [270, 980], [280, 900]];
  p.fill(cushion, p.linear(0, 680, 0, 1030, [0, '#B02C50'], [0.5, '#EE5468'], [0.68, '#C83658'], [1, '#5A1236']));
  p.stroke([[284, 916], [560, 932], [810, 936], [1060, 932], [1336, 916]], '#FFA8A4', 8, { opacity: 0.6 });
  p.path('M250 1020H1370V1130H250Z', gilt(p, 0, 1010, 0, 1140));
  // Nine ornaments, from 310 to 1310. Each reaches 46 to both sides, so 33 of plain gold lies
  // between neighbours, and the first and last stay within the rail.
  for (let x = 310; x < 1350; x += 125) p.fill([[x, 1036, 'c'], [x + 12, 1062], [x + 46, 1075, 'c'], [x + 12, 1088], [x, 1114, 'c'], [x - 12, 1088], [x - 46, 1075, 'c'], [x - 12, 1062]], gold[2], { opacity: 0.7 });
  for (const x of [270, 1250]) p.fill([[x, 1130, 'c'], [x + 100, 1130, 'c'], [x + 82, 1190], [x + 66, 1270, 'c'], [x + 34, 1270, 'c'], [x + 18, 1190]], gilt(p, x, 0, x + 100, 0));
  // Its arms.
  for (const [x, k] of [[300, 1], [1320, -1]]) {
    p.path(box(x - 40, 560, 80, 470), gilt(p, x - 40, 0, x + 40, 0));
    p.fill([[x - 64, 566, 'c'], [x + k * 34, 470, 'c'], [x + k * 96, 470, 'c'], [x + 64, 566, 'c'], [x + 60, 606], [x - 60, 606]], p.linear(0, 470, 0, 606, [0, '#8A1E42'], [0.6, '#F0606E'], [1, '#A8264A']));
    p.ellipse(x, 620, 78, 72, p.linear(x - 70, 560, x + 70, 690, [0, gold[0]], [0.5, gold[1]], [1, gold[2]])); p.ellipse(x, 620, 52, 47, gold[2]); p.ellipse(x - 3, 617, 44, 40, p.radial(x - 14, 604, 60, [0, gold[0]], [0.6, gold[1]], [1, gold[2]]));
  }
}

/** The rose of a watering can, at the point, and what falls out of it to the left: each drop of it knows how deep it can fall. */
function pours(p, [x, y], depth) {
  const random = dice(23);
  // The streams land between 150 and 700 to the left of the point. Their starts go through five
  // columns and seven rows at once, and since that repeats only after 35, no two of the 26 begin
  // at the same place.
  for (let i = 0; i < 26; i++) {
    // Sideways the water goes evenly, downward with the square of the time, with a small lift
    // that's gone at both ends. For a can at 1130, 300 and a floor at 830, the first stream starts
    // at 1096, 304 and has come to 1051, 345 at 0.3.
    const far = 150 + i * 22, from = [x - 34 + i % 5 * 9, y + 4 + i % 7 * 9], end = depth(x - far), way = [0, 0.3, 0.6, 1].map(t => [from[0] - far * t, from[1] + (end - from[1]) * t * t - 30 * t * (1 - t)]);
    p.brush(way, '#E8F6FF', 7, t => 0.4 + t * 0.6, { opacity: +(0.45 + random() * 0.35).toFixed(2) });
    // The first three samples are left out, so no loose drops appear close to the rose. Of the
    // others about half get a drop, moved a little to the right.
    for (const [u, v] of sample(way, 9).slice(3)) if (random() > 0.5) p.ellipse(u + random() * 10, v, 5, 9, '#FFFFFF', { opacity: 0.9 });
  }
  const green = [[0, '#6EB48A'], [0.4, '#2E6E52'], [1, '#0E2E30']], brass = [[0, '#F0C088'], [0.5, '#A8643C'], [1, '#4A2A2A']];
  // The can is painted after the water, so that the streams come out from behind the rose and
  // their starts needn't be exact.
  p.path(`M${x + 60} ${y - 26}L${x + 640} ${y + 190}V${y + 290}L${x + 30} ${y + 36}Z`, p.linear(x + 300, y + 60, x + 260, y + 170, ...green));
  p.fill([[x - 66, y + 10, 'c'], [x + 54, y - 44, 'c'], [x + 96, y - 16], [x + 88, y + 34], [x + 40, y + 62, 'c'], [x + 4, y + 116, 'c'], [x - 50, y + 80]], p.linear(x + 30, y - 40, x + 20, y + 110, ...brass));
  p.group({ transform: `translate(${x - 30} ${y + 62}) rotate(58)` }, () => { p.ellipse(0, 0, 66, 26, '#6A3E30'); p.ellipse(0, 3, 58, 20, '#D89A62'); for (let i = 0; i < 14; i++) p.ellipse(-42 + i % 7 * 14, i < 7 ? -3 : 9, 3.5, 3, '#3A1E24'); });
}

/** He waters the fern, and a bit of throne. */
function wateredThrone(s) {
  const { p } = s, random = dice(5);
  s.ground(() => { dais(p); throneSeat(p); });
  // What it's wet with looks darker, and shines.
  p.ellipse(840, 830, 250, 84, '#5A0E34', { opacity: 0.65, blur: 14 });
  for (const [x, y, r] of [[760, 800, 62], [900, 850, 74], [700, 876, 48], [990, 806, 40], [850, 776, 34]]) { p.ellipse(x, y, r, r * 0.3, '#FFD4DC', { opacity: 0.42 }); p.ellipse(x, y, r, r * 0.3, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.75 }); }
  for (const [x, long] of [[700, 90], [820, 170], [930, 120]]) { p.brush([[x, 930], [x + 4, 980], [x, 1010 + long]], '#E8F4FF', 13, t => 0.4 + t * 0.6, { opacity: 0.7 }); p.moves('swing', [x, 1000 + long], 2.1, () => { p.ellipse(x, 1018 + long, 11, 17, '#D8ECFF'); p.ellipse(x - 4, 1012 + long, 4, 6, '#FFFFFF'); }); }
  p.ellipse(490, 1290, 170, 26, '#120620', { opacity: 0.7, blur: 8 });
  fern(p, [470, 990], 1.14);
  // Left of 640 the water is stopped at 780, on the side where the fern stands, and otherwise at
  // 830, on the cushion. With these distances the last ten of the 26 streams go to the fern.
  pours(p, [1130, 300], x => x < 640 ? 780 : 830);
  // The angle lies between 0 and minus half a turn, so all the splashes go up from 824 and none
  // goes down into the cushion. Halving their sideways reach makes them jump steeply.
  for (let i = 0; i < 44; i++) { const a = -Math.PI * random(), r = 40 + random() * 90, x = 660 + random() * 330; p.ellipse(x + Math.cos(a) * r * 0.5, 824 + Math.sin(a) * r, 3 + random() * 5, 4 + random() * 6, '#FFFFFF', { opacity: 0.85 }); }
  s.shine('breathes', 700, 420, 700, 560, '#F0D0FF', 0.2);
  s.sink('#1A0818', 0.85);
}

/** A golden button with a crown on it. */
function button(p, [x, y], r) {
  p.ellipse(x + r * 0.14, y + r * 0.2, r * 1.04, r * 1.02, '#120620', { opacity: 0.6, blur: 9 });
  p.ellipse(x, y, r, r, p.linear(x - r, y - r, x + r, y + r, [0, gold[0]], [0.4, gold[1]], [1, '#6A3A28']));
  // This ring has its dark side where the rim outside it is light, which makes it look like a
  // groove. The face within is lit from the upper left again.
  p.ellipse(x, y, r * 0.84, r * 0.84, p.linear(x - r, y - r, x + r, y + r, [0, '#7A4A2C'], [0.5, gold[1]], [1, gold[0]])); p.ellipse(x, y, r * 0.76, r * 0.76, p.radial(x - r * 0.3, y - r * 0.34, r * 1.2, [0, '#FFF6CC'], [0.45, gold[1]], [1, '#8A5230']));
  // The crown is given in parts of the radius around the middle, so it fits buttons of any size:
  // at 138 its lower left corner lies 63 to the left and 41 below.
  const crown = [[-0.46, 0.3, 'c'], [-0.5, -0.26, 'c'], [-0.22, 0, 'c'], [0, -0.42, 'c'], [0.22, 0, 'c'], [0.5, -0.26, 'c'], [0.46, 0.3, 'c']].map(([u, v, c]) => [x + u * r, y + v * r, c]);
  p.fill(crown.map(([u, v, c]) => [u + r * 0.03, v + r * 0.05, c]), '#5E3424'); p.fill(crown, p.linear(0, y - r * 0.4, 0, y + r * 0.3, [0, '#FFFBE0'], [1, '#E0A850']), { stroke: '#7A4A2C', strokeWidth: r * 0.04 });
}

/** The front of a coat whose button hangs on one last thread. */
function looseButton(s) {
  const { p } = s, [x, y] = [740, 560], braid = left => { p.path(box(left, -20, 74, 1960), gilt(p, left, 0, left + 74, 0)); for (let v = -10; v < 1900; v += 46) p.path(`M${left + 8} ${v}l29 22l29 -22`, 'none', { stroke: '#7A4A2C', strokeWidth: 7, opacity: 0.7 }); };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1500, 1400, [0, '#9A62C8'], [0.4, '#5E3292'], [1, '#220E48']));
    // What leaves the tile at the right edge goes on at the left edge of the next one: both half
    // curves start at 144 and end at 260. Change one side or the size alone and the damask shows
    // its joins.
    const leaves = p.pattern(230, 260, '<path d="M115 14C165 70 165 130 115 190C65 130 65 70 115 14ZM115 60V240M0 144C40 190 40 230 0 260M230 144C190 190 190 230 230 260" fill="none" stroke="#D8A8F4" stroke-width="9" opacity="0.3"/>');
    p.path('M0 0H1620V1920H0Z', leaves);
    folds(p, [[[[250, -90], [220, 700], [260, 2000]], 120], [[[1400, -90], [1440, 700], [1380, 2000]], 130]], ['#180838', '#D8A8F4']);
    // One side lies over the other.
    p.path(box(990, -20, 60, 1960), p.linear(990, 0, 1050, 0, [0, '#120620', 0.8], [1, '#120620', 0]));
    braid(918);
  });
  // The middle loop takes its height from the loose button's place, so it moves along when that
  // place is changed. The outer two are written out here and again for the firm buttons below.
  for (const v of [60, y, 1200]) { p.path(`M${x - 130} ${v}h250`, 'none', { stroke: '#1E0A3C', strokeWidth: 34, strokeLinecap: 'round' }); p.path(`M${x - 130} ${v}h250`, 'none', { stroke: gold[1], strokeWidth: 44, strokeLinecap: 'round', strokeDasharray: '6 9', opacity: 0.9 }); p.path(`M${x - 128} ${v}h246`, 'none', { stroke: '#1E0A3C', strokeWidth: 17, strokeLinecap: 'round' }); }
  button(p, [x, 60], 132); button(p, [x, 1200], 132);
  // Where it belongs there's only a tuft.
  for (const [u, v] of [[-40, -34], [-10, -50], [26, -40], [44, -8], [-46, 6]]) p.brush([[x, y], [x + u * 0.6, y + v * 0.4], [x + u, y + v]], gold[0], 7, () => 1);
  // The thread and the button are drawn together in here so that they move as one, around the
  // point where the thread is held. The tuft and the loops stay outside, because they belong to
  // the coat and keep still.
  p.moves('sway', [x, y], 3.4, () => {
    const thread = [[x, y], [x + 14, y + 50], [x - 6, y + 106], [x + 4, y + 160]];
    p.brush(thread.map(([u, v]) => [u + 12, v + 12]), '#120620', 11, () => 1, { opacity: 0.5 }); p.brush(thread, gold[0], 9, () => 1);
    // The thread ends at 160 below its hold and the button's top edge is at 138, so the button,
    // painted last, hides the end by 22. A smaller one would need to hang higher.
    button(p, [x + 8, y + 276], 138);
  });
  s.shine('breathes', 600, 620, 620, 620, '#FFE0B0', 0.26);
  s.sink('#140820', 0.85);
}

/** The attic by night, out of focus, and the table before it. */
function byCandle(s, y) {
  const { p } = s, wood = { base: '#8A5440', dark: '#2E1830', light: '#D8986A' };
  // The backdrop fills the picture, so this has to run before anything that stands on the table.
  // The given height is that of the table's far edge, where the strip of light goes.
  s.place('sewing/attic_night.svg', { zoom: 1.6, at: [810, 850], blur: 7, dark: 0.1 });
  table(p, y, wood);
  p.path(`M0 ${y}H1620`, 'none', { stroke: '#FFD8A0', strokeWidth: 7, opacity: 0.6 });
}

/** A candle in its saucer; the point is the middle of its foot. */
export function candle(p, [x, y], high) {
  // The light is painted first, behind the wax, and its middle is 60 above the top of the candle.
  // All the upper parts are measured from the foot plus the height, so a taller candle takes its
  // flame along.
  p.glow(x, y - high - 60, 640, 620, '#FFC070', 0.5);
  p.ellipse(x + 20, y + 22, 170, 36, '#1A0818', { opacity: 0.6, blur: 9 });
  p.ellipse(x, y + 8, 150, 36, gilt(p, x - 150, 0, x + 150, 0)); p.ellipse(x, y - 2, 128, 26, '#8A5230'); p.path(`M${x + 120} ${y - 4}q80 -40 96 10q-20 46 -100 22`, 'none', { stroke: gold[1], strokeWidth: 17 });
  p.fill([[x - 46, y, 'c'], [x - 46, y - high, 'c'], [x - 20, y - high - 12], [x + 46, y - high + 8, 'c'], [x + 46, y, 'c'], [x, y + 12]], p.linear(x - 46, 0, x + 46, 0, [0, '#FFF8E0'], [0.5, '#F6DEB4'], [1, '#B88A74']));
  // The run of wax goes down 150 from the top whatever the height is, so a candle shorter than
  // that would drip past its own foot.
  p.brush([[x + 30, y - high + 4], [x + 40, y - high + 90], [x + 36, y - high + 150]], '#FFFBEA', 24, t => 0.5 + t * 0.5);
  p.path(`M${x} ${y - high}v-34`, 'none', { stroke: '#3A1E24', strokeWidth: 8, strokeLinecap: 'round' });
  p.group({ transform: `translate(${x} ${y - high - 16}) scale(1.25)` }, () => burning(p));
}

/** The black book that ministers faint at. There's nothing in it. */
function emptyBook(s) {
  // Points are measured from the spine at 810, and a k of -1 mirrors them: 540 becomes 1350 on the
  // right and 270 on the left. The heights and the third entry stay as they are.
  const { p } = s, page = (k, ...points) => points.map(([x, y, c]) => [810 + k * x, y, c]);
  byCandle(s, 640);
  candle(p, [470, 760], 290);
  p.fill(page(1, [-540, 1180, 'c'], [-430, 790, 'c'], [430, 790, 'c'], [540, 1180, 'c']).map(([x, y, c]) => [x + 20, y + 50, c]), '#120614', { opacity: 0.7, blur: 16 });
  p.fill(page(1, [-532, 1190, 'c'], [-432, 758, 'c'], [432, 758, 'c'], [532, 1190, 'c'], [516, 1222, 'c'], [-516, 1222, 'c']), p.linear(300, 0, 1400, 0, [0, '#4A3E5C'], [0.5, '#1C1428'], [1, '#0A0612']));
  for (const k of [-1, 1]) {
    // All the leaves below, and the one that lies open.
    for (let i = 7; i >= 0; i--) p.fill(page(k, [0, 800, 'c'], [170, 752 + i * 3], [386 + i * 4, 776 + i * 3, 'c'], [480 + i * 4, 1158 + i * 5, 'c'], [220, 1120 + i * 5], [0, 1176 + i * 4, 'c']), i % 2 ? '#B89A94' : '#F4E0C8');
    const open = page(k, [0, 798, 'c'], [170, 750], [384, 772, 'c'], [478, 1154, 'c'], [220, 1116], [0, 1172, 'c']);
    // The gradient runs from the spine outward on either side, so the dark stop always lies in the
    // fold. The left page gets the lighter tones at the fold and the edge, since the candle stands
    // on that side.
    p.fill(open, p.linear(810, 0, 810 + k * 510, 0, [0, k < 0 ? '#D8B8A0' : '#A88A90'], [0.16, '#FFF4DC'], [0.5, k < 0 ? '#FFFDF2' : '#FFF2DC'], [1, k < 0 ? '#FFF6DC' : '#DCC2B8']));
  }
  // An alphabet of tabs, all of them clean.
  for (let i = 0; i < 9; i++) { const x = 1200 + i * 10.6, y = 800 + i * 39; p.fill([[x, y, 'c'], [x + 44, y + 2], [x + 52, y + 30], [x + 10, y + 33, 'c']], ['#D8485E', '#E3B062', '#4FA8A4'][i % 3]); p.path(`M${x + 4} ${y + 3}l36 2`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.6 }); }
  p.brush([[810, 780], [826, 960], [806, 1160], [840, 1260], [810, 1330]], '#7A1230', 26, () => 1); p.brush([[806, 780], [822, 960], [802, 1160], [836, 1260], [806, 1330]], '#E8485E', 15, () => 1);
  s.shine('flickers', 640, 860, 560, 330, '#FFDFA0', 0.34);
  s.sink('#140820', 0.85);
}

/** Lady Sable's pin among all the others. */
function rubyPin(s) {
  const { p } = s, random = dice(31), [x, y] = [830, 960];
  byCandle(s, 900);
  p.glow(810, 360, 620, 520, '#B8C8FF', 0.35);
  p.ellipse(x + 30, 1236, 430, 50, '#120614', { opacity: 0.75, blur: 12 });
  // The cushion is a fat round one in eight parts.
  const round = [[x - 400, y + 60], [x - 330, y - 110], [x - 130, y - 190], [x + 130, y - 190], [x + 330, y - 110], [x + 400, y + 60], [x + 340, y + 220], [x + 130, y + 290], [x - 130, y + 290], [x - 340, y + 220]];
  p.fill(round, p.radial(x - 130, y - 80, 620, [0, '#7AD0C0'], [0.35, '#2F8A8A'], [0.75, '#184A60'], [1, '#0E2438']));
  p.inside(round, () => {
    // The seams leave one point above the middle and end at 300 below it, a little past the lower
    // edge of the cushion; the outline cuts them off there, so their ends needn't follow its
    // curve.
    for (const k of [-330, -190, -60, 70, 200, 336]) { const way = [[x, y - 150], [x + k * 0.8, y], [x + k, y + 300]]; p.brush(way, '#0C2034', 30, () => 1, { opacity: 0.5, blur: 8 }); p.brush(way.map(([u, v]) => [u - 10, v]), '#F0D890', 9, () => 1); }
    p.ellipse(x - 180, y - 60, 150, 60, '#E0FFF4', { opacity: 0.3, blur: 18 });
  });
  for (let i = 0; i < 26; i++) {
    // Turning by 2.4 radians each time, close to the golden angle, spreads the pins without rows.
    // They stand in a flat oval, 330 by 110 at most, and lean outward: one at the far right by 60,
    // one in the middle not at all.
    const a = i * 2.4, r = 0.4 + 0.55 * random(), u = x + Math.cos(a) * 330 * r, v = y - 70 + Math.sin(a) * 110 * r, lean = Math.cos(a) * 60, long = 110 + random() * 60;
    // Pins too close to the middle are dropped to leave room for hers, so there can be fewer than
    // 26. Both random numbers are drawn before this, so a dropped pin doesn't change the ones that
    // follow.
    if (Math.abs(u - x) < 90) continue;
    p.path(`M${u.toFixed(0)} ${v.toFixed(0)}l${lean.toFixed(0)} ${(-long).toFixed(0)}`, 'none', { stroke: '#DCDCF0', strokeWidth: 6, strokeLinecap: 'round' });
    p.ellipse(u + lean, v - long, 15, 15, p.radial(u + lean - 5, v - long - 5, 20, [0, '#FFFFFF'], [0.5, '#D8D0E4'], [1, '#7A7098']));
  }
  // Hers.
  p.ellipse(x + 60, y - 92, 90, 24, '#FF3A5A', { opacity: 0.5, blur: 10 });
  p.path(`M${x} ${y - 100}L${x + 34} ${y - 480}`, 'none', { stroke: '#6A5A7A', strokeWidth: 15, strokeLinecap: 'round' }); p.path(`M${x - 2} ${y - 100}L${x + 31} ${y - 480}`, 'none', { stroke: gold[0], strokeWidth: 8, strokeLinecap: 'round' });
  p.group({ transform: `translate(${x + 42} ${y - 580}) rotate(5)` }, () => {
    // The four points are painted before the gold disc, which covers their inner ends and leaves
    // only the tips outside its edge.
    for (const a of [45, 135, 225, 315]) p.group({ transform: `rotate(${a})` }, () => p.fill([[-20, -92], [0, -126, 'c'], [20, -92], [14, -70], [-14, -70]], gilt(p, -20, 0, 20, 0)));
    p.ellipse(0, 0, 106, 112, p.linear(-100, -100, 100, 100, [0, gold[0]], [0.5, gold[1]], [1, gold[2]]));
    // A corner of the stone, an eighth of a turn from the next. The added sixteenth gives it a
    // flat side at the top, not a corner: the first corner at 88 is 81.3, 35.7. Heights are
    // stretched by 1.06 to go with the oval setting.
    const facet = (r, i) => { const a = i * Math.PI / 4 + Math.PI / 8; return `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r * 1.06).toFixed(1)}`; };
    // One tone for each facet, clockwise from the lower right. The fifth and sixth are the
    // lightest, at the upper left and the top, so the order here decides where the light comes
    // from.
    const tones = ['#A80E34', '#8A0A30', '#B8123A', '#E83A5A', '#FF8A98', '#FFB4B8', '#F0506A', '#C81E44'];
    // The last facet asks for corner 8, which is a full turn on from corner 0 and so falls on it;
    // the ring closes without any special case.
    for (let i = 0; i < 8; i++) p.path(`M${facet(88, i)}L${facet(88, i + 1)}L${facet(50, i + 1)}L${facet(50, i)}Z`, tones[i]);
    p.path(`M${[0, 1, 2, 3, 4, 5, 6, 7].map(i => facet(50, i)).join('L')}Z`, p.linear(-50, -50, 50, 50, [0, '#FF7A8A'], [0.45, '#E0203E'], [1, '#8A0A30']));
    p.fill([[-30, -34, 'c'], [6, -40, 'c'], [-24, 6, 'c']], '#FFFFFF', { opacity: 0.75 });
  });
  s.shine('flickers', x + 42, y - 580, 330, 330, '#FF5A70', 0.5);
  s.sink('#140820', 0.85);
}

/** What the late queen has left of a bun with eight points, on the point. */
function halfBun(p, [x, y], size) {
  // From the left end over the top to the right one, since the sine is negative here and heights
  // count downward. The radius goes between 156 and 200 and peaks at every sixth point, so both
  // ends lie at 200, exactly where the torn edge has its own.
  const rim = Array.from({ length: 25 }, (_, i) => { const a = Math.PI * (1 + i / 24), r = 178 + 22 * Math.cos(8 * a); return [Math.cos(a) * r, Math.sin(a) * r * 0.8]; });
  const torn = [[200, 0, 'c'], [150, 14], [96, -2], [40, 12], [-18, -4], [-80, 13], [-140, 0], [-200, 0, 'c']];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(8, 62, 220, 34, '#0E1A20', { opacity: 0.6, blur: 9 });
    // Inside it's soft, and still a bit yellow.
    p.fill([...torn, [-196, 34], [-130, 60], [0, 68], [130, 60], [196, 34]], p.linear(0, 0, 0, 66, [0, '#FFF0B8'], [0.6, '#F6D07A'], [1, '#B8702E']));
    for (const [u, v, r] of [[-150, 30, 6], [-108, 44, 4], [-66, 30, 7], [-24, 46, 5], [16, 26, 5], [58, 44, 7], [100, 26, 4], [146, 36, 6]]) p.ellipse(u, v, r * 1.5, r, '#D89A48', { opacity: 0.55 });
    // The torn edge runs back from right to left, and its first and last points are already in the
    // rim. Without them the outline closes in 31 points and none is there twice.
    cloth(p, { base: '#E09A40', dark: '#96562E', light: '#FFDC92' }, [...rim, ...torn.slice(1, -1)], { from: [-140, -110], to: [130, 30], rim: false });
    for (const i of [3, 6, 12, 18, 21]) { const [u, v] = rim[i]; p.brush([[u * 0.25, v * 0.3], [u * 0.6, v * 0.62], [u * 0.86, v * 0.88]], '#FFE8A8', 34, undefined, { opacity: 0.6, blur: 6 }); }
    p.stroke(torn, '#A05C2A', 5, { opacity: 0.7 });
    for (const [u, v] of [[-190, 70], [-214, 52], [196, 74], [222, 60], [60, 104], [-40, 110]]) p.ellipse(u, v, 9, 6, '#F0C070');
  });
}

/** Somebody has gone to see the sea, and has left half a bun and a note. */
function lastNote(s) {
  const { p } = s, random = dice(44), [x, y] = [800, 960];
  s.place('sewing/curtain.svg', { zoom: 1.9, at: [1190, 1094], blur: 7 });
  p.ellipse(x + 20, 1330, 480, 60, '#12061C', { opacity: 0.75, blur: 14 });
  for (const k of [-330, 330]) p.fill([[x + k - 44, 1200, 'c'], [x + k + 44, 1200, 'c'], [x + k + 30, 1270], [x + k + 26, 1340, 'c'], [x + k - 26, 1340, 'c'], [x + k - 30, 1270]], gilt(p, x + k - 44, 0, x + k + 44, 0));
  const seat = [[x - 440, y + 60], [x - 350, y - 60], [x, y - 110], [x + 350, y - 60], [x + 440, y + 60], [x + 430, y + 200], [x + 340, y + 262], [x, y + 290], [x - 340, y + 262], [x - 430, y + 200]];
  p.fill(seat, p.linear(x - 300, y - 100, x + 260, y + 290, [0, '#6AD0B4'], [0.4, '#2A8A7E'], [1, '#103A4A']));
  p.inside(seat, () => {
    p.ellipse(x, y + 40, 400, 116, '#8AE4C8', { opacity: 0.3, blur: 22 });
    for (const k of [-2, -1, 0, 1, 2]) p.brush([[x + k * 110, y + 130], [x + k * 150, y + 200], [x + k * 160, y + 300]], '#0E3440', 24, undefined, { opacity: 0.5, blur: 6 });
  });
  p.path(`M${x - 430} ${y + 204}Q${x} ${y + 330} ${x + 430} ${y + 204}v34Q${x} ${y + 366} ${x - 430} ${y + 238}Z`, gilt(p, x - 430, 0, x + 430, 0));
  // The bun has to be painted before the card, which stands in front of it and throws its shadow
  // on it.
  halfBun(p, [x - 10, y + 60], 1.5);
  // It stands like a tent.
  p.group({ transform: `translate(${x + 60} ${y - 70}) scale(0.8)` }, () => {
    p.fill([[-130, -66, 'c'], [200, -92, 'c'], [236, -56, 'c'], [-90, -30, 'c']], '#8A4E24', { opacity: 0.6, blur: 8 });
    // The back half of the card shares the upper edge with the front one, so the two meet in a
    // fold. It's painted first, and only a strip at the right shows past the front.
    p.fill([[-96, -370, 'c'], [190, -398, 'c'], [262, -112, 'c'], [214, -100, 'c']], '#B89A98');
    const card = [[-150, -66, 'c'], [-96, -370, 'c'], [190, -398, 'c'], [214, -92, 'c']];
    p.fill(card, p.linear(-130, -370, 200, -90, [0, '#FFFFFF'], [0.6, '#FFF2DA'], [1, '#E4C8B8']));
    p.group({ transform: 'translate(-78 -290) rotate(-5)' }, () => {
      [[4, 6, 6], [2, 3, 3, 3]].forEach((row, i) => { let at = 4 - i * 8; for (const letters of row) { const [d, next] = word([at, i * 62], letters, 19, random); p.path(d, 'none', { stroke: '#4A2A4E', strokeWidth: 5, strokeLinecap: 'round', strokeLinejoin: 'round' }); at = next; } });
      // The last stroke is only 1 long, but its round ends make a dot of it, as wide as the line.
      p.path('M196 118C160 118 150 178 190 180S236 112 190 122M246 178h1', 'none', { stroke: '#4A2A4E', strokeWidth: 8, strokeLinecap: 'round' });
    });
  });
  s.shine('flickers', 860, 700, 620, 460, '#FFD49A', 0.26);
  s.sink('#1A0818', 0.85);
}

/**
 * Only the keys and their `draw` leave through here; the drawing functions themselves aren't
 * exported. Each is handed over without being called, and takes one argument, from which it gets
 * the `p` it paints with.
 */
export const needlework = {
  // Somebody has let it out. By an inch. Last week.
  'sewing/inch': { draw: letOut },

  // He waters the fern. He waters a bit of throne.
  'court/watered': { draw: wateredThrone },

  // It's twelve words. By the time the marquess has come loose, you've bitten off the end.
  'sewing/words': { draw: twelveWords },

  // A fan falls down. The fern drips.
  'court/fan': { draw: fallenFan },

  // They've all got a button that's loose.
  'sewing/button': { draw: looseButton },

  // It's all white. It's never been written in.
  'sewing/white': { draw: emptyBook },

  // She leaves you one of her own pins. There's a ruby on it.
  'sewing/ruby': { draw: rubyPin },

  // On the footstool there's half a bun, and on the half bun there's a note.
  'sewing/note': { draw: lastNote },
};
