/*
 * Draws close-ups of small things, on a picture 1620 wide and 1920 high, and gathers them in one
 * table, `objects`, under keys of place and thing. An entry's draw(s) lays a background with
 * s.place or s.ground, puts its own shapes on it, and may end with s.sink. near() builds such an
 * entry from an existing background: it asks for a point 330 / zoom too low, so that the thing
 * itself comes to stand above the middle; [448, 1086] at zoom 3.3 becomes [448, 1186]. Shapes
 * passed along as `also` use the background's own coordinates. What is painted later covers what
 * came before, so the order of calls is the depth of the picture.
 */
import { box, dice } from '../curve.js';
import { talk } from '../talk.js';
import { farLight } from './doors.js';
import { doorstep } from './near.js';

/** Steam from a spout; the point is where it comes out. */
export function steam(s, [x, y]) {
  // k stretches the sideways swing and leaves the height of 540 alone; a negative k mirrors the
  // strand. The fifth point isn't multiplied by k, so there the strands come close together at x -
  // 6, whatever their swing.
  const way = k => [[x, y], [x + 34 * k, y - 70], [x - 8 * k, y - 170], [x + 46 * k, y - 290], [x - 6, y - 420], [x + 30 * k, y - 540]];
  // Three strands, from wide and soft to narrow and denser. Adding k to 5 gives them 6, 4.4 and
  // 5.3, so that they don't move as one. The thickness begins at a quarter of `width`, is greatest
  // a little past the middle with about half of it, and comes to nothing at t = 1, so the steam
  // has no blunt end.
  for (const [k, width, opacity] of [[1, 96, 0.34], [-0.6, 74, 0.3], [0.3, 34, 0.4]]) s.p.moves('waft', [x, y], 5 + k, () => s.p.brush(way(k), '#F6F2FF', width, t => (0.25 + t) * (1 - t) ** 0.6, { opacity, blur: width / 6 }));
  s.shine('breathes', x + 20, y - 220, 150, 300, '#FFF6E8', 0.3);
}

/** A part of a place that players know, from near: its point `at` is above the words. */
const near = (place, at, zoom, also) => ({ draw: s => s.place(place, { zoom, at: [at[0], at[1] + 330 / zoom] }, also && (() => also(s.p, s))) });

/** The memorial stone by night. The light that comes by falls on a strip of it, from `top` to `low`, and one reads what lies in there. */
const atStone = (top, low) => ({ draw(s) {
  // `at` turns a height in the picture into a place on the gradient below, which runs from -300 to
  // 2200 and is thus 2500 long. For a strip from 334 to 505 the night thins out between 302 and
  // 338, which is 0.241 to 0.255, and is back between 501 and 537, or 0.320 to 0.335. If the
  // gradient's ends change, both numbers here must change too.
  const { p } = s, middle = (top + low) / 2, night = '#0F1236', at = y => (y + 300) / 2500;
  // The glow lies in the background's units, so the strip's middle has to be brought back through
  // the zoom: y = 2.6 * v - 540, which puts v = 577 at 960, half the picture's height. For 334 to
  // 505 the middle is 419.5, and the glow sits at 369. The 540 hangs on the zoom and on the 577,
  // and has to be worked out anew with either of them.
  s.place('caperoad/rain.svg', { zoom: 2.6, at: [628, 577] }, () => p.glow(628, (middle + 540) / 2.6, 420, (low - top) * 0.31, '#FFE6B0', 0.32));
  // The beam lights the whole stone, and the night lies over that.
  s.shade(() => p.group({ transform: `rotate(-4 810 ${middle})` }, () => p.path('M-300 -300H1920V2200H-300Z',
    p.linear(0, -300, 0, 2200, [0, night, 0.94], [at(top - 32), night, 0.94], [at(top + 4), night, 0], [at(low - 4), night, 0], [at(low + 32), night, 0.94], [1, night, 0.94]))));
} });

/** Of a crab, around [776, 1240]. */
function claw(p) {
  // The arm first, then the two fingers, which overlap its end. The numbers are fixed places in
  // the churchyard's picture, so another picture has to move the whole claw by a transform.
  p.fill([[747, 1246], [751, 1236], [764, 1234], [772, 1242], [764, 1250], [752, 1252]], p.linear(748, 1234, 768, 1252, [0, '#F08A5C'], [1, '#B83A30']));
  // The upper finger ends at [804, 1238] and the lower one at [800, 1242], and the narrow wedge
  // left open between them is what makes it a pincer.
  p.fill([[764, 1236], [776, 1226], [792, 1228], [804, 1238, 'c'], [788, 1238], [778, 1242], [770, 1246]], p.linear(766, 1226, 800, 1244, [0, '#F28A5E'], [1, '#C8402F'])); p.fill([[766, 1246], [780, 1245], [800, 1242, 'c'], [792, 1251], [776, 1254]], p.linear(766, 1242, 796, 1254, [0, '#E87450'], [1, '#A83428']));
  p.path('M772 1233q8 -4 15 -2', 'none', { stroke: '#FFD9BC', strokeWidth: 2, strokeLinecap: 'round' });
}

/** Samir Haddad, who couldn't whisper, with a very small girl by her straps. The point is the picture's middle. */
function father(s, [x, y]) {
  const { p } = s;
  // From here on [0, 0] is the middle of the frame, and the slight tilt turns about it. Both
  // callers can therefore hang the picture elsewhere by its point alone.
  p.group({ transform: `translate(${x} ${y}) rotate(-1.5)` }, () => {
    // The frame's own outline, 3 to the right and 5 down, for its shadow on the wall.
    p.path('M-50 -58H54V66H-50Z', '#3A1A20', { opacity: 0.35 });
    p.path('M-53 -63H51V61H-53Z', p.linear(-53, -63, 51, 61, [0, '#C98A4E'], [0.5, '#8A5430'], [1, '#6A3C28']));
    p.path('M-45 -55H43V53H-45Z', '#FBF0DA');
    // The clip is needed for what is painted in here: at a scale of 0.0685 a width of 1620 is
    // still 111, and the opening is just 74 wide.
    p.inside('M-38 -48H36V46H-38Z', () => {
      // Stops in close pairs, 0.56 with 0.57 and 0.8 with 0.81, make hard edges in the gradient.
      // So one rectangle holds three bands, and the upper edge lies at about y = 5.
      p.path('M-38 -48H36V46H-38Z', p.linear(0, -48, 0, 46, [0, '#A9D0DC'], [0.56, '#DCE8D8'], [0.57, '#6FA3B4'], [0.8, '#8FBCC4'], [0.81, '#D8BE96'], [1, '#C6A67A']));
      p.group({ transform: 'translate(-57.5 -52) scale(0.0685)' }, () => s.painted('cafe/father'));
    });
    // A slanting gloss over the painting. It needs no clip, since its four corners keep within the
    // opening.
    p.path('M-38 -48L4 -48L-28 46H-38Z', '#FFFFFF', { opacity: 0.1 });
  });
}

/** It says "Storm". */
function barometer(p, [x, y]) {
  p.ellipse(x + 2, y + 5, 38, 38, '#3A1A20', { opacity: 0.35 });
  p.ellipse(x, y, 38, 38, p.linear(x - 30, y - 30, x + 30, y + 30, [0, '#FFE3A0'], [0.45, '#C9964A'], [1, '#7A5028']));
  p.ellipse(x, y, 31, 31, '#8A5C2C'); p.ellipse(x, y, 29.5, 29.5, '#FBF3E0');
  // A point on the dial: `a` is in radians, clockwise from straight up, and `r` is the distance
  // from the centre. The cosine is subtracted because y grows downwards.
  const at = (a, r) => `${(x + Math.sin(a) * r).toFixed(1)} ${(y - Math.cos(a) * r).toFixed(1)}`;
  // Twenty-five ticks from -2.28 to 2.28 radians, about 131 degrees to either side, which leaves
  // the foot of the dial free. When k divides by 4 the remainder is 0 (or -0, which counts as
  // false too), and the tick starts further in, at 22, and is longer.
  let ticks = ''; for (let k = -12; k <= 12; k++) ticks += `M${at(k * 0.19, k % 4 ? 24.5 : 22)}L${at(k * 0.19, 27)}`;
  p.path(ticks, 'none', { stroke: '#4A3A4C', strokeWidth: 1.1 });
  // From a cloud with its lightning to the sun.
  p.path(`M${x - 17} ${y + 11}q-4 -6 2 -7q3 -5 7 0q5 0 3 7Z`, '#6A7494'); p.path(`M${x - 12} ${y + 12}l-3 5h3l-2 5`, 'none', { stroke: '#E0A03A', strokeWidth: 1.5 });
  // 0.785 is an eighth of a full turn, so the eight rays close the circle evenly. They run from
  // 5.6 to 8 from the sun's middle and leave a gap around its disc of 4.
  p.ellipse(x + 13, y + 9, 4, 4, '#F0B23C'); p.path([0, 1, 2, 3, 4, 5, 6, 7].map(k => `M${(x + 13 + Math.cos(k * 0.785) * 5.6).toFixed(1)} ${(y + 9 + Math.sin(k * 0.785) * 5.6).toFixed(1)}l${(Math.cos(k * 0.785) * 2.4).toFixed(1)} ${(Math.sin(k * 0.785) * 2.4).toFixed(1)}`).join(''), 'none', { stroke: '#F0B23C', strokeWidth: 1.3 });
  // The needle points to -2.05 radians, low on the left, where the cloud is. Its short tail lies
  // half a turn further on, so the angle stands here twice, and both have to be changed for
  // another reading.
  p.path(`M${at(-2.05 + Math.PI, 9)}L${at(-2.05, 22)}`, 'none', { stroke: '#1E1A38', strokeWidth: 2.2, strokeLinecap: 'round' });
  // The hub comes after the needle and covers the place where it crosses the centre.
  p.ellipse(x, y, 3.4, 3.4, '#B8823C');
  p.path(`M${x - 22} ${y - 19}Q${x - 12} ${y - 28} ${x + 2} ${y - 27}`, 'none', { stroke: '#FFFFFF', strokeWidth: 3, strokeLinecap: 'round', opacity: 0.7 });
}

/** It says ten to ten. */
function keepersClock(p, [x, y]) {
  // Here an angle is a share of a full turn, clockwise from the top: 0.25 is three o'clock. That
  // lets hours be given over 12 and minutes over 60.
  const at = (turn, r) => `${(x + Math.sin(turn * 2 * Math.PI) * r).toFixed(1)} ${(y - Math.cos(turn * 2 * Math.PI) * r).toFixed(1)}`;
  // Half a turn is added for the near end, so that a hand sticks out past the centre by a fifth of
  // its length.
  const hand = (turn, r, strokeWidth) => p.path(`M${at(turn + 0.5, r * 0.2)}L${at(turn, r)}`, 'none', { stroke: '#1E1A38', strokeWidth, strokeLinecap: 'round' });
  p.ellipse(x + 1.5, y + 3, 49, 49, '#12283A', { opacity: 0.5 });
  p.ellipse(x, y, 48, 48, p.linear(x - 40, y - 40, x + 40, y + 40, [0, '#FFE3A0'], [0.45, '#C9964A'], [1, '#7A5028']));
  p.ellipse(x, y, 42.5, 42.5, '#8A5C2C');
  p.ellipse(x, y, 41, 41, p.radial(x - 8, y - 10, 52, [0, '#FFFAEA'], [0.7, '#F8EBCD'], [1, '#E2C99C']));
  // `every` is in minutes and should divide 60. All marks end at 37.5, so a smaller `from` makes
  // them longer and not further in.
  const marks = (every, from, strokeWidth) => p.path(Array.from({ length: 60 / every }, (_, i) => `M${at(i * every / 60, from)}L${at(i * every / 60, 37.5)}`).join(''), 'none', { stroke: '#3A2E4A', strokeWidth });
  // Sixty, twelve and four marks. The sets lie on top of each other, and the thicker ones come
  // later, so a quarter's mark covers the thinner two beneath it.
  marks(1, 36, 0.6); marks(5, 31, 2.2); marks(15, 28.5, 3.4);
  // At a true ten to ten the short hand would be 5 degrees from the long one. With 9.55 for the
  // hour it is 13.5 degrees away, (50 / 60 - 9.55 / 12) * 360.
  hand(9.55 / 12, 21, 4.6); hand(50 / 60, 34, 2.2);                                    // they would cover each other, if the short one were as far as it is
  p.ellipse(x, y, 3.2, 3.2, '#C9964A');
  p.path(`M${x - 30} ${y - 22}Q${x - 18} ${y - 36} ${x + 2} ${y - 36}`, 'none', { stroke: '#FFFFFF', strokeWidth: 3, strokeLinecap: 'round', opacity: 0.6 });
}

/** What is written in a few strokes, in boxes of 10 by 16; a space is as wide as a letter. */
const STROKES = { H: 'M0 0V16M10 0V16M0 8H10', P: 'M0 16V0H6Q10 1 10 4Q10 8 6 8H0', E: 'M9 0H0V16H9M0 8H7', L: 'M0 0V16H9', I: 'M5 0V16', V: 'M0 0L5 16L10 0', S: 'M9 2Q5 -2 1 2Q0 6 5 8Q10 10 9 14Q5 18 0 14', T: 'M0 0H10M5 0V16', G: 'M9 3Q5 -2 1 4Q-1 9 2 14Q6 18 9 14V9H6', O: 'M5 0Q0 0 0 8Q0 16 5 16Q10 16 10 8Q10 0 5 0', 6: 'M8 0Q-1 5 1 12Q3 17 7 15Q11 11 7 8Q3 7 1 12', 0: 'M5 0Q0 1 0 8Q0 16 5 16Q10 16 10 8Q10 1 5 0', 9: 'M9 6Q7 10 3 8Q-1 5 3 1Q7 -2 9 4Q10 11 5 16', 1: 'M2 4L6 0V16', 2: 'M0 4Q1 0 5 0Q10 0 9 5Q8 9 0 16H10', 3: 'M0 1H9L4 7Q10 7 9 12Q7 17 0 15', 4: 'M7 16V0L0 11H10', 5: 'M9 0H1L0 7Q8 4 9 10Q9 17 0 15', 7: 'M0 0H10L4 16', 8: 'M5 7Q0 6 1 3Q2 0 5 0Q8 0 9 3Q10 6 5 7Q0 9 0 12Q1 16 5 16Q9 16 10 12Q10 9 5 7' };
/**
 * The point is the middle of the line across, but its upper edge in height. `step` is the distance
 * from letter to letter before `size` is applied. The text may hold spaces and what STROKES has:
 * there is no A or M in it, for example.
 */
export function writes(p, text, [x, y], size, stroke, strokeWidth, step = 14) {
  // Half the letters' steps go to the left of x, and 5 * size more gets from a letter's middle to
  // its left edge. For '60' at x = 494, with size 1.25 and step 14, the letters begin at 479 and
  // 496.5. The stroke's width is divided by the size because the group multiplies it again. A
  // space draws nothing but keeps its place in the count.
  [...text].forEach((c, i) => c !== ' ' && p.group({ transform: `translate(${(x + (i - (text.length - 1) / 2) * step * size - 5 * size).toFixed(1)} ${y}) scale(${size})` }, () => p.path(STROKES[c], 'none', { stroke, strokeWidth: strokeWidth / size, strokeLinecap: 'round', strokeLinejoin: 'round' })));
}

/** Behind the landlord: eight keys on eight hooks. */
function keys(p) {
  // A gradient laid out from the point given, so that plates and keys shine alike wherever they
  // hang.
  const brass = (x, y) => p.linear(x - 30, y, x + 34, y + 60, [0, '#FFE7A6'], [0.5, '#D2A04C'], [1, '#8A5A2C']);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#3E5A50'], [1, '#24383C']));
  // The wallpaper: a broad stripe at each 72, and a fine gold one halfway between.
  for (let x = 12; x < 1620; x += 72) { p.path(`M${x} 0V1300`, 'none', { stroke: '#587A66', strokeWidth: 12, opacity: 0.35 }); p.path(`M${x + 36} 0V1300`, 'none', { stroke: '#C7A45E', strokeWidth: 2, opacity: 0.3 }); }
  p.path('M330 238H1306V1050H330Z', '#0E1A20', { opacity: 0.45, blur: 14 });
  p.path('M314 214H1306V1030H314Z', p.linear(314, 214, 1306, 1030, [0, '#B87848'], [0.5, '#8E5634'], [1, '#5E3428']));
  p.path('M340 240H1280V1004H340Z', '#4A2822'); p.path('M348 250H1280V1004H348Z', p.linear(340, 240, 1280, 1004, [0, '#9A6240'], [1, '#6C402E']));
  for (const [y, w] of [[330, 3], [452, 5], [560, 3], [700, 4], [842, 3], [930, 5]]) p.stroke([[352, y], [640, y + 8], [980, y - 7], [1276, y + 4]], '#3E2020', w, { opacity: 0.3 });
  for (let i = 0; i < 8; i++) {
    // Two rows of four, from the left: x is 464, 695, 926 or 1157, which is even about the middle
    // of the picture. The sixth key, i = 5, hangs at [695, 738] and leans by 2 degrees. The leans
    // are a fixed list, so the board looks the same each time.
    const x = 464 + i % 4 * 231, y = i < 4 ? 372 : 738, lean = [2, -3, 1, 3, -2, 2, -1, 3][i];
    // The letters stand closer than the usual 14, at which VIII would be 96 wide on a plate of 92.
    // It gets 8 where the others get 9, which brings it to 63 and leaves a margin.
    p.path(`M${x - 46} ${y - 84}h92v46h-92Z`, brass(x, y - 84)); writes(p, ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII'][i], [x, y - 76], 1.85, '#4A2C24', 4.5, i === 7 ? 8 : 9);
    p.group({ transform: `rotate(${lean} ${x} ${y})` }, () => {
      // One outline for both the shadow and the brass: `fill` colours the ring as a stroke and the
      // shaft and the bit as a surface. dx and dy move all of it together.
      const key = (dx, dy, fill, width) => { p.ellipse(x + dx, y + 38 + dy, 33, 36, 'none', { stroke: fill, strokeWidth: width }); p.path(`M${x - 8 + dx} ${y + 72 + dy}h16v128h-16ZM${x + 8 + dx} ${y + 150 + dy}h32v14h-14v8h14v20h-32ZM${x - 14 + dx} ${y + 80 + dy}h28v10h-28Z`, fill); };
      // The dark copy has to be first, or it would lie on the brass as a second key.
      key(9, 10, '#2A1418', 15); key(0, 0, brass(x, y + 30), 14);
      p.path(`M${x - 29} ${y + 26}q8 -18 25 -21M${x - 4} ${y + 96}V${y + 190}`, 'none', { stroke: '#FFF6D8', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.8 });
    });
    // The hook comes after the key and passes over the top of its ring, which is at y + 2; painted
    // before it, the key would seem to float in front. It stands outside the turned group, so it
    // stays upright while the key leans about its point. The dark stroke of 13 under the light one
    // of 8 leaves an outline of 2.5 on both sides.
    p.path(`M${x} ${y - 24}V${y + 4}q0 14 -12 12q-9 -2 -9 -10`, 'none', { stroke: '#2A1418', strokeWidth: 13, strokeLinecap: 'round' }); p.path(`M${x} ${y - 24}V${y + 4}q0 14 -12 12q-9 -2 -9 -10`, 'none', { stroke: '#E8C070', strokeWidth: 8, strokeLinecap: 'round' });
  }
  p.glow(620, 330, 620, 520, '#FFD48A', 0.34);
  // The counter goes over the lower end of the wall, whose gradient is dark by then.
  p.path('M0 1180H1620V1920H0Z', p.linear(0, 1180, 0, 1500, [0, '#9A5C3A'], [0.12, '#6E3E2C'], [1, '#2E1A20'])); p.path('M0 1176H1620V1196H0Z', '#D89A62');
}

/** Under the bench, where everybody is who has sat on it. */
function bench(p) {
  // All that is uneven on the bench comes from this one run of numbers, taken in order. One draw
  // more or less, anywhere, changes the grain and the writing that come after it.
  const random = dice(19);
  p.path('M0 0H1620V1920H0Z', '#3A2420');
  for (let k = 0; k < 7; k++) {
    // Planks begin 214 apart and are 202 high, so a dark gap of 12 stays between them.
    const y = k * 214 - 60, tone = ['#B98A5C', '#AC7C50', '#C29464', '#A87A52'][k % 4];
    p.path(`M-10 ${y}H1630V${y + 202}H-10Z`, p.linear(0, y, 0, y + 202, [0, '#DDB284'], [0.06, tone], [0.9, tone], [1, '#6E4A38']));
    // Seven lines of grain, 27 apart. Even with the chance added they stay at most 196 below the
    // plank's upper edge, and so don't run into the gap.
    for (let i = 0; i < 7; i++) { const v = y + 18 + i * 27 + random() * 8; p.stroke([[-10, v], [400, v + random() * 12 - 6], [1000, v + random() * 14 - 7], [1630, v + random() * 8]], '#6A4230', 1.6 + random() * 2.6, { opacity: 0.32 }); }
  }
  // Some wrote, and some scratched. Nobody could read them all.
  for (let k = 0; k < 6; k++) for (let x = 290 + random() * 60; x < 1270;) {
    // `y` is the line the writing stands on, 64 to 140 below the plank's upper edge. The tallest
    // stroke is 1.25 * 50 = 62.5, so no scribble reaches over the edge above.
    const wide = 90 + random() * 150, y = k * 214 + 4 + random() * 76, high = 26 + random() * 24;
    // On the fourth plank the stretch from 500 to 1120 is kept free for the name that is cut there
    // below. The test is for any overlap: from 300 to 450 is written, from 400 to 550 is left out.
    if (!(k === 3 && x + wide > 500 && x < 1120)) {
      const ways = [[x, y]];
      // The points go up and down by turns, because an even count multiplies the height by 0. The
      // first upstroke can reach 1.25 times `high` and the others 0.9, so each scribble seems to
      // begin with a capital. As u starts at 0, that first stroke is upright.
      for (let u = 0; u < wide; u += 11 + random() * 9) ways.push([x + u, y - high * (0.15 + random() * (ways.length === 1 ? 1.1 : 0.75)) * (ways.length % 2)]);
      // A pale copy a little lower and to the right shows as the lit edge of a groove; the ink has
      // to come over it.
      p.stroke(ways.map(([a, b]) => [a + 2, b + 2.5]), '#E8C69A', 3.4, { opacity: 0.6 }); p.stroke(ways, ['#4A2A24', '#3A3252', '#5A2A28'][Math.floor(random() * 3)], 3 + random() * 2, { opacity: 0.9 });
    }
    // This also has to happen after a scribble that was left out, since the loop has no step of
    // its own and would otherwise stay in the same place for ever.
    x += wide + 40 + random() * 50;
  }
  // The same pale edge, then the dark cut. The name reaches from about 565 to 955 and the 9 from
  // 1067 to 1113, within the stretch kept free. The 9 is written apart, as it stands further off
  // than one space would put it.
  for (const [dx, dy, ink, width] of [[3, 4, '#F0D0A4', 8], [0, 0, '#3E201E', 8]]) { writes(p, 'H PELL', [760 + dx, 622 + dy], 4.6, ink, width, 15); writes(p, '9', [1090 + dx, 622 + dy], 4.6, ink, width); }
  p.glow(640, 420, 760, 620, '#FFE6B4', 0.3);
}

/** The sill of the cottage, in the rain, and what is on a saucer there. */
function saucer(s, what) {
  const { p } = s, random = dice(8);
  // Enlarged by 1.4 about [810, 1110], the point that these numbers leave in its place: 810 * 1.4
  // - 324 = 810. About 317 units at the top fall outside the picture, so most of the window isn't
  // seen.
  s.ground(() => p.group({ transform: 'translate(-324 -444) scale(1.4)' }, () => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#B9BCC8'], [1, '#8C90A4']));
    for (let y = 40; y < 1500; y += 150) p.path(`M0 ${y}H1620`, 'none', { stroke: '#7C8098', strokeWidth: 4, opacity: 0.5 });
    p.path('M330 -20H1290V800H330Z', '#2E6A62'); p.path('M376 -20H1244V760H376Z', p.linear(0, 0, 0, 760, [0, '#3C4266'], [1, '#20244A']));
    p.glow(1040, 300, 330, 360, '#FFC57E', 0.75); p.path('M376 -20H470Q520 360 430 760H376Z', '#A84450'); p.path('M408 -20Q450 380 396 760M440 -20Q486 360 418 760', 'none', { stroke: '#7C2C40', strokeWidth: 8, opacity: 0.7 });
    p.path('M796 -20H824V760H796ZM376 236H1244V262H376Z', '#3A7C72'); p.path('M376 752H1244V764H376Z', '#1A4A48');
    p.path('M270 796H1350L1390 990H230Z', p.linear(0, 796, 0, 990, [0, '#6FB4A4'], [1, '#3E8478'])); p.path('M230 990H1390V1046H230Z', p.linear(0, 990, 0, 1046, [0, '#2E6A62'], [1, '#1C4A4A']));
    // Puddles on the sill, flattened to 0.16 of their width because one looks along it, with a
    // small shine left of the middle.
    for (const [x, y, w] of [[420, 950, 60], [1180, 930, 74], [1010, 972, 40], [560, 850, 30]]) { p.ellipse(x, y, w, w * 0.16, '#BFE4DC', { opacity: 0.55 }); p.ellipse(x - w * 0.2, y - 2, w * 0.3, w * 0.05, '#FFFFFF', { opacity: 0.8 }); }
    p.ellipse(820, 926, 300, 40, '#143A3C', { opacity: 0.5, blur: 8 });
    p.path('M510 866Q560 934 720 940H900Q1060 934 1110 866Z', p.linear(0, 866, 0, 940, [0, '#E6E2EA'], [1, '#9C9CB8']));
    p.ellipse(810, 864, 302, 56, '#FFFDF6'); p.ellipse(810, 866, 288, 50, 'none', { stroke: '#3C6098', strokeWidth: 6 }); p.ellipse(810, 872, 200, 30, p.linear(0, 842, 0, 902, [0, '#C9C8DA'], [1, '#FBF8F4']));
    // `what` draws in the same enlarged units as the saucer, whose rim is an ellipse around [810,
    // 864]. It comes after the china and before the rain, so drops fall in front of it.
    what(p);
    // The drops are the only use of `random` here, and `what` isn't given it, so the rain is the
    // same whatever lies on the saucer.
    let drops = ''; for (let i = 0; i < 70; i++) { const x = 260 + random() * 1100, y = random() * 1080; drops += `M${x.toFixed(0)} ${y.toFixed(0)}l-9 ${(30 + random() * 26).toFixed(0)}`; }
    p.path(drops, 'none', { stroke: '#E6EEFF', strokeWidth: 3, strokeLinecap: 'round', opacity: 0.4 });
  }));
  s.sink('#1B2238', 0.6);
}

/** The chip in its rim is closed with cedar, so exactly that it only shows by its colour. */
function cedar(p) {
  // The piece follows the saucer's rim by hand. At x = 968 the rim's edge is at 864 + 56 * sqrt(1
  // - (158 / 302) ** 2), about 912, and the cedar covers some 906 to 917 there. If the saucer's
  // ellipse moves, these points must go with it.
  p.fill([[936, 911, 'c'], [968, 906.5], [1000, 900.5, 'c'], [996, 909, 'c'], [972, 917], [944, 920, 'c']], p.linear(936, 900, 1000, 920, [0, '#D99A66'], [1, '#B8713F']));
  p.path('M942 914Q972 911 997 904', 'none', { stroke: '#8E4E2C', strokeWidth: 1.4, opacity: 0.7 });
}

/** An egg, in a napkin that has been folded into a rather anxious swan. */
function swan(p) {
  // Marks each point as a corner, so that the linen has straight creases. The shading runs from
  // the first point to the third, so their order decides which end is light, and there must be at
  // least three.
  const fold = (points, from, to) => p.fill(points.map(q => [...q, 'c']), p.linear(points[0][0], points[0][1], points[2][0], points[2][1], [0, from], [1, to]));
  p.ellipse(826, 884, 190, 22, '#6A6A92', { opacity: 0.4 });
  // The folds behind the egg. Those in front are painted after it and cover its lower part, and
  // that is why it sits in the napkin and not on it.
  fold([[980, 876], [1064, 690], [930, 770]], '#FFFFFF', '#C8C4DC'); fold([[950, 880], [990, 640], [870, 780]], '#F4F0F8', '#D4CFE4'); fold([[900, 884], [890, 662], [800, 800]], '#FFFFFF', '#DCD6EA');
  p.ellipse(842, 760, 66, 84, p.radial(818, 726, 120, [0, '#FFE9D0'], [0.6, '#E0AC80'], [1, '#B07A58'])); for (const [x, y] of [[860, 726], [832, 740], [872, 760], [850, 700]]) p.ellipse(x, y, 3, 3, '#A86C4A', { opacity: 0.6 });
  fold([[1000, 884], [930, 772], [742, 806], [690, 884]], '#FFFFFF', '#D8D2E6'); fold([[800, 886], [742, 790], [668, 850], [690, 886]], '#FBF8FF', '#C4BEDA');
  p.path('M690 884L742 790M930 772L800 886', 'none', { stroke: '#A8A2C6', strokeWidth: 4 });
  // The neck twice, grey and then a narrower white a few units to the left, so that a shaded edge
  // is left on the right. It is half as wide at the head as where it leaves the body.
  p.brush([[716, 868], [640, 780], [668, 690], [718, 632], [694, 580]], '#B9B3D2', 60, t => 1 - 0.5 * t); p.brush([[708, 864], [634, 778], [662, 688], [710, 632], [688, 580]], '#FFFFFF', 48, t => 1 - 0.5 * t);
  p.fill([[716, 560, 'c'], [690, 540], [652, 556], [600, 606, 'c'], [660, 612], [706, 600]], p.linear(600, 560, 716, 600, [0, '#F2EDF8'], [1, '#FFFFFF'])); p.fill([[640, 572, 'c'], [574, 622, 'c'], [642, 610, 'c']], '#F0A24C');
  // It has heard of foxes.
  p.ellipse(672, 576, 9, 11, '#FFFFFF', { stroke: '#2A2444', strokeWidth: 3 }); p.ellipse(669, 578, 4.4, 5, '#2A2444'); p.path('M654 556Q668 546 690 556', 'none', { stroke: '#2A2444', strokeWidth: 4.5, strokeLinecap: 'round', transform: 'rotate(-16 672 552)' });
}

/** Somebody has left half an apple on the threshold, and the door open. */
function threshold(p) {
  // Painted from far to near: sky, land, step and rain, then the floor, the sill, the door, and
  // last the apple.
  const random = dice(5);
  // Outside it's night, and it rains on the step.
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 640, [0, '#161A40'], [1, '#343C6C']));
  p.fill([[0, 420, 'c'], [420, 350], [900, 384], [1620, 330, 'c'], [1620, 700, 'c'], [0, 700, 'c']], p.linear(0, 340, 0, 640, [0, '#2C3A5E'], [1, '#1E2A48']));
  p.fill([[700, 640, 'c'], [730, 560], [840, 490], [800, 430], [860, 376, 'c'], [876, 376, 'c'], [850, 430], [930, 490], [900, 560], [960, 640, 'c']], p.linear(0, 372, 0, 640, [0, '#38406A'], [1, '#6E6E90'])); p.glow(810, 640, 620, 300, '#FFC27A', 0.42);
  p.path('M300 628H1320L1400 800H220Z', p.linear(0, 628, 0, 800, [0, '#74789A'], [1, '#A6A0A8'])); p.path('M700 628L650 800M1010 628L1060 800', 'none', { stroke: '#484C70', strokeWidth: 6 });
  for (const [x, y, w] of [[480, 740, 110], [1140, 700, 90], [860, 768, 130]]) { p.ellipse(x, y, w, w * 0.14, '#C9CDE4', { opacity: 0.5 }); p.ellipse(x + 8, y, w * 0.4, w * 0.06, 'none', { stroke: '#F2F4FF', strokeWidth: 3, opacity: 0.7 }); }
  // The rain keeps to the open doorway, between 330 and 1290. A drop starts above 700 and is
  // shorter than 74, so it ends before the floor begins at 800.
  let drops = ''; for (let i = 0; i < 150; i++) drops += `M${(330 + random() * 960).toFixed(0)} ${(random() * 700).toFixed(0)}l-12 ${(34 + random() * 40).toFixed(0)}`;
  p.path(drops, 'none', { stroke: '#C4D0F4', strokeWidth: 3, strokeLinecap: 'round', opacity: 0.42 });
  p.path('M0 800H1620V1920H0Z', p.linear(0, 800, 0, 1700, [0, '#B4743E'], [0.4, '#8E5230'], [1, '#4A2A28']));
  // The joints between the boards fan out towards the viewer: a distance from 620 counts 0.72
  // times at the back and 1.7 times in front. For 1060 that is from 1127 to 1558, while 620 itself
  // goes straight down at 810.
  for (const x of [-700, -330, -60, 170, 400, 620, 840, 1060, 1290, 1560, 1950]) p.stroke([[810 + (x - 620) * 0.72, 980], [810 + (x - 620) * 1.7, 1920]], '#3E2020', 7, { opacity: 0.75 });
  // The sill comes after the joints because they start at 980, and its front, which reaches to
  // 984, hides their ends.
  p.path('M120 800H1500L1560 936H60Z', p.linear(0, 800, 0, 936, [0, '#E2AE72'], [1, '#B27A48'])); p.path('M60 936H1560V984H60Z', p.linear(0, 936, 0, 984, [0, '#7E4C30'], [1, '#4E2C26']));
  for (const [y, w] of [[828, 3], [862, 4], [900, 5]]) p.stroke([[130, y], [560, y + 7], [1060, y - 6], [1500, y + 3]], '#7A4A2C', w, { opacity: 0.4 });
  // The door has swung in, to the left.
  p.path('M-20 -20H330V860H-20Z', '#7A4A38'); p.path('M286 -20H336V820H286Z', p.linear(286, 0, 336, 0, [0, '#C48A5C'], [1, '#6E4234'])); p.path('M-20 -20H290L250 900L-20 1010Z', p.linear(-20, 0, 290, 0, [0, '#2C7C6C'], [1, '#1C5650']));
  // The lower ends rise by 0.4 for each unit to the right, about the slant of the door's lower
  // edge, which climbs 110 over 270.
  for (const x of [60, 150]) p.path(`M${x} 0L${x - 6} ${1010 - x * 0.4}`, 'none', { stroke: '#123C3E', strokeWidth: 6 });
  p.path('M1290 -20H1640V880H1290Z', p.linear(1290, 0, 1640, 0, [0, '#6E4234'], [0.14, '#C48A5C'], [0.16, '#8A5A48'], [1, '#A0705A']));
  // She hadn't finished it.
  p.group({ transform: 'translate(300 338) scale(0.63)' }, () => {
    p.ellipse(826, 916, 168, 26, '#3A1A1C', { opacity: 0.55, blur: 7 });
    // The skin first, then the pale cut face inside it. The red is seen as a rim just where the
    // second outline is the smaller one.
    p.fill([[812, 716], [716, 690], [654, 760], [672, 862], [752, 920], [812, 908], [880, 922], [962, 858], [974, 756], [906, 690]], p.radial(770, 760, 230, [0, '#E8584C'], [0.7, '#B8283A'], [1, '#7C1A34']));
    p.fill([[806, 738], [730, 712], [676, 772], [690, 850], [756, 900], [806, 890], [866, 902], [938, 850], [950, 768], [892, 712]], p.linear(690, 720, 930, 900, [0, '#FFF9DC'], [1, '#F0D79A']));
    p.fill([[808, 762], [770, 790], [768, 838], [808, 866], [850, 838], [848, 790]], 'none', { stroke: '#C9C078', strokeWidth: 4, opacity: 0.8 });
    // Two pips, the second a mirror image of the first about x = 808, the apple's middle.
    for (const k of [-1, 1]) { p.fill([[808 + k * 16, 784], [808 + k * 30, 812], [808 + k * 18, 838], [808 + k * 7, 814]], '#5A2C1E'); p.ellipse(808 + k * 19, 806, 3, 7, '#C08A60'); }
    p.path('M808 738Q806 700 836 668', 'none', { stroke: '#5A3826', strokeWidth: 11, strokeLinecap: 'round' }); p.path('M716 760Q736 730 766 730', 'none', { stroke: '#FFFFFF', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.7 });
  });
}

/**
 * Both pictures from the study are given this one object, so a change to the light or the sink
 * shows in both.
 */
const study = { light: [1, 0.95, 0.92], sink: ['#140C18', 0.75] };

/** What a line of "Mooring Lights" is about, and nothing else. */
/** A window of a house at dusk, and in it the back of a ballroom chair, with a curly C. The point is the window's upper left corner. */
function seatedWindow(p, [x, y], [w, h], { curtain = '#B8455A', turn = 0, at = 0.5 } = {}) {
  // The chair's back is centred on [cx, cy], and `k` is 1 for a window 250 wide: at 180 it is
  // 0.72, and a stroke of 19 becomes 13.7. `arc` takes degrees, gives `f` radians, and counts both
  // ends among its n points, so n must be at least 2.
  const cx = x + w * at, cy = y + h * 0.56, rx = w * 0.26, ry = h * 0.27, k = w / 250, arc = (from, to, n, f) => Array.from({ length: n }, (_, i) => f((from + (to - from) * i / (n - 1)) * Math.PI / 180));
  p.glow(cx, y + h * 0.55, w * 1.15, h * 0.95, '#FFA94E', 0.6);
  p.path(box(x - 16 * k, y - 16 * k, w + 32 * k, h + 30 * k), '#E0C3BE');
  p.path(box(x, y, w, h), p.linear(0, y, 0, y + h, [0, '#FFF0B4'], [0.45, '#FFD070'], [1, '#F09A45']));
  // The chair's legs, the seat and the curtains reach beyond the panes on purpose, and the clip
  // cuts them off at the frame.
  p.inside(box(x, y, w, h), () => {
    // A turned chair tips about the foot of the window, below the middle of its back, so its legs
    // hardly leave their place.
    p.group({ transform: `rotate(${turn} ${cx} ${y + h})` }, () => {
      p.path(box(cx - rx * 1.05, y + h * 0.9, rx * 2.1, h * 0.12), '#A42C3E');
      for (const m of [-1, 1]) p.stroke([[cx + m * rx * 0.7, cy + ry * 0.6], [cx + m * rx * 0.92, y + h + 20]], '#FFF8EE', 15 * k);
      p.ellipse(cx + 5 * k, cy + 6 * k, rx + 10 * k, ry + 10 * k, '#8A3A24', { opacity: 0.35 });
      p.ellipse(cx, cy, rx, ry, p.radial(cx - rx * 0.3, cy - ry * 0.4, ry * 1.5, [0, '#D8434E'], [1, '#861F34']), { stroke: '#FFF8EE', strokeWidth: 19 * k });
      p.ellipse(cx, cy, rx - 13 * k, ry - 13 * k, 'none', { stroke: '#F2BE54', strokeWidth: 4 * k });
      // `round` is a circle of radius 1, open on the right between 42 and 318 degrees. `curl` has
      // a radius of 0.26 and its middle 0.74 out at 40 degrees (0.698 radians). As 0.74 + 0.26 =
      // 1, it starts on the big circle, and from there it winds inwards.
      const curl = arc(40, -200, 16, a => [0.74 * Math.cos(0.698) + 0.26 * Math.cos(a), 0.74 * Math.sin(0.698) + 0.26 * Math.sin(a)]), round = arc(318, 42, 20, a => [Math.cos(a), Math.sin(a)]);
      // One line of 52 points: the curl mirrored and backwards for the lower end, then the round,
      // then the upper curl. The joins go from 320 to 318 and from 42 to 40 degrees, so no point
      // comes twice. `b` counts upwards here, and subtracting it turns the letter the right way up
      // on the screen.
      const letter = [...[...curl].reverse().map(([a, b]) => [a, -b]), ...round, ...curl].map(([a, b]) => [cx + a * rx * 0.56, cy - b * ry * 0.56]);
      p.stroke(letter.map(([a, b]) => [a + 2 * k, b + 4 * k]), '#6A1428', 12 * k, { opacity: 0.6 });
      p.stroke(letter, '#FFD878', 11 * k);
    });
    for (const m of [-1, 1]) {
      // `q` measures from the window's edge towards its middle, as a share of the width, so one
      // outline does for both curtains. With x = 60 and w = 180, q(0.24) is 103.2 on the left and
      // 196.8 on the right; a negative share lies outside.
      const e = m < 0 ? x : x + w, q = d => e - m * d * w;
      p.fill([[q(-0.05), y - 10, 'c'], [q(0.24), y - 10, 'c'], [q(0.19), y + h * 0.35], [q(0.07), y + h * 0.62, 'c'], [q(0.1), y + h * 0.8], [q(0.12), y + h + 10, 'c'], [q(-0.05), y + h + 10, 'c']], curtain, { opacity: 0.92 });
      for (const d of [0.07, 0.15]) p.stroke([[q(d), y], [q(d * 0.8), y + h * 0.35], [q(d * 0.4), y + h * 0.6]], '#3A1430', 4 * k, { opacity: 0.35 });
    }
  });
  // The bars come after the clip has ended, and so lie in front of the curtains.
  p.path(`M${x} ${y + h * 0.2}H${x + w}M${x + w / 2} ${y}V${y + h * 0.2}`, 'none', { stroke: '#E0C3BE', strokeWidth: 9 * k });
  p.path(box(x - 30 * k, y + h + 4 * k, w + 60 * k, 22 * k), p.linear(0, y + h, 0, y + h + 26 * k, [0, '#FFE3B8'], [1, '#8A6A84']));
}

/** Saltmere at dusk from its upper street, with a chair from the Continental in every window. */
function goldWindows(p) {
  const random = dice(23);
  p.path('M0 0H1620V700H0Z', p.linear(0, 0, 0, 420, [0, '#1F1B52'], [0.5, '#6A4C96'], [1, '#F0A08A']));
  for (let i = 0; i < 60; i++) p.ellipse(random() * 1620, random() * 210, 1 + random() * 2.4, 1 + random() * 2.4, '#FFF4DC', { opacity: +(0.3 + random() * 0.6).toFixed(2) });
  // The light from the cape goes over the roofs.
  p.path('M1700 20L-80 60V290L1700 44Z', p.linear(1620, 0, 0, 0, [0, '#FFF2C4', 0.8], [1, '#FFF2C4', 0.1]), { blur: 8 });
  // A roof reaches 24 past the wall on either side, and its ridge is drawn in by 0.16 of the width
  // at both ends.
  const roof = (x, w, top, eaves, tone) => {
    p.fill([[x - 24, eaves, 'c'], [x + w * 0.16, top, 'c'], [x + w * 0.84, top, 'c'], [x + w + 24, eaves, 'c']], p.linear(0, top, 0, eaves, [0, '#8A5A78'], [1, tone]));
    // `d` is how far the sloping edge is still drawn in at this height: all of it at the ridge,
    // nothing at the eaves. On the house of 520 the first row has t = 26 / 170 and d = 90.8, and
    // runs from 376.8 to 763.2. The dashes cut the row into tiles.
    for (let v = top + 26; v < eaves; v += 26) { const t = (v - top) / (eaves - top), d = (w * 0.16 + 24) * (1 - t); p.path(`M${x - 24 + d} ${v}H${x + w + 24 - d}`, 'none', { stroke: '#2E1A40', strokeWidth: 4, opacity: 0.4, strokeDasharray: '34 5' }); }
    p.path(`M${x - 30} ${eaves}h${w + 60}v16h${-w - 60}Z`, '#3A2450');
  };
  // The eaves come before the top here, but the other way round in `roof`. Of the three tones, the
  // first two are the wall's and the third is for the foot of the roof. What stands last in a
  // window goes to seatedWindow as its options, and {} keeps the defaults.
  const house = (x, w, eaves, top, tones, windows) => {
    p.path(box(x, eaves, w, 1920 - eaves), p.linear(0, eaves, 0, 1700, [0, tones[0]], [1, tones[1]]));
    // A mark starts at least 90 before the wall's right side, less the 20 it is moved in, and is
    // at most 70 long, so it never sticks out of the house.
    for (let i = 0; i < 70; i++) { const v = eaves + 30 + random() * 1300, u = x + 20 + random() * (w - 90); p.path(`M${u.toFixed(0)} ${v.toFixed(0)}h${(24 + random() * 46).toFixed(0)}`, 'none', { stroke: i % 2 ? '#F2C8C0' : '#241844', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.13 }); }
    roof(x, w, top, eaves, tones[2]);
    for (const [u, v, ww, h, more] of windows) seatedWindow(p, [u, v], [ww, h], more);
  };
  // The chimneys come before the houses, whose roofs then cover their feet: the first ends at 290,
  // and the ridge in front of it is at 200.
  for (const [x, y] of [[520, 150], [1180, 90]]) {
    p.path(box(x, y, 58, 140), '#5A3A5C'); p.path(box(x - 8, y - 10, 74, 20), '#7A5470');
    p.moves('waft', [x + 30, y], 6, () => p.brush([[x + 30, y - 10], [x + 50, y - 60], [x + 20, y - 110], [x + 60, y - 180]], '#D8C4DC', 34, t => 0.3 + t * 0.7, { opacity: 0.35, blur: 7 }));
  }
  // The two outer houses first. The inner ones follow, and their overhanging eaves lie over the
  // neighbours.
  house(-60, 370, 420, 270, ['#4E4680', '#1E1A48', '#4A3056'], [[60, 520, 180, 300, {}], [60, 980, 180, 300, {}]]);
  house(1310, 380, 440, 290, ['#5A4468', '#221A48', '#442C54'], [[1372, 560, 180, 300, {}], [1372, 1000, 180, 300, {}]]);
  house(310, 520, 370, 200, ['#7E5078', '#2A1C4C', '#5A3658'], [[366, 470, 180, 310, { curtain: '#3E7E86', turn: 3 }], [602, 470, 180, 310, { curtain: '#3E7E86' }], [420, 900, 300, 430, { curtain: '#C8505A' }]]);
  house(830, 490, 320, 140, ['#46528A', '#1E1E4C', '#4A3058'], [[930, 420, 290, 410, { curtain: '#D89A4A' }], [876, 960, 180, 310, { curtain: '#7A4A90' }], [1098, 960, 180, 310, { curtain: '#7A4A90', turn: -3 }]]);
  p.path('M0 1380H1620V1920H0Z', p.linear(0, 1340, 0, 1700, [0, '#1A1238', 0], [1, '#1A1238', 0.9]));
}

export const objects = {
  // In every one of them stands the back of a chair.
  'saltmere/windows': { draw(s) { s.ground(() => goldWindows(s.p)); } },

  // By the bow, never by the wire.
  'ninth/phones': talk('ninth/phones', 'unlit/lamp.svg', { zoom: 1.5, at: [600, 800], blur: 6 }),

  // In the pocket of his good coat.
  'boathouse/pocket': talk('boathouse/pocket', 'boathouse/night.svg', { zoom: 1.8, at: [810, 1100], blur: 9, dark: 0.2 }, { sink: ['#1A0E18', 0.75] }),

  // Half a turn too many.
  'boathouse/spanner': talk('boathouse/spanner', 'boathouse/night.svg', { zoom: 1.7, at: [700, 1180], blur: 8, dark: 0.1 }, { sink: ['#1A0E18', 0.75] }),

  // It has held up a piano for a wedding and a gale.
  'boathouse/driftwood': talk('boathouse/driftwood', 'boathouse/open.svg', { zoom: 1.25, at: [880, 1040] }, { sink: ['#1A0E18', 0.75] }),

  // The kettle ticks; and it is on.
  'cottage/hob': talk('cottage/hob', 'cottage/cold.svg', { zoom: 2, at: [415, 860], blur: 6 }),
  'cottage/steam': talk('cottage/steam', 'cottage/cold.svg', { zoom: 2, at: [415, 860], blur: 6 }, { also: s => steam(s, [862, 618]) }),

  // She always puts something back.
  'saltmere/marble': talk('saltmere/marble', 'saltmere/day.svg', { zoom: 1.8, at: [810, 900], blur: 9 }),

  // It's a very good crab.
  'saltmere/crab': talk('saltmere/crab', 'saltmere/day.svg', { zoom: 1.8 }),

  // He was seven. And on the back there's a price.
  'lisle/tonnage': talk('lisle/tonnage', 'lisle/study.svg', { zoom: 1.6, at: [560, 760], blur: 7 }, study),
  'lisle/price': talk('lisle/price', 'lisle/study.svg', { zoom: 2, at: [810, 620], blur: 7, dark: 0.2 }, study),

  // The painting on the wall, whose paint is new, and what a lighthouse gives one to read of a stone.
  'cottage/lamplit': near('cottage/cup.svg', [1098, 600], 3.1),
  'caperoad/lost': atStone(334, 505),
  'caperoad/ship': atStone(490, 604),
  'caperoad/ninth': atStone(604, 687),
  'caperoad/names': atStone(718, 978),

  // What is on the glass of the lantern room, and in the foot of its lamp.
  'lighthouse/taped': { draw(s) {
    // The glow is handed over with the place, and so is counted in the background's units: 90
    // above the point that is looked at, which is 270 in the picture. The shine further down is
    // given in the picture's own units.
    s.place('lighthouse/signal.svg', { zoom: 3, at: [1262, 760], blur: 5 }, () => s.p.glow(1262, 670, 330, 300, '#FFD890', 0.75));
    s.painted('lighthouse/taped');
    s.shine('breathes', 985, 455, 250, 190, '#FFE9A8', 0.4);
    s.sink();
  } },
  'lighthouse/clock': near('lighthouse/photograph.svg', [810, 1180], 4, p => keepersClock(p, [810, 1185])),
  'weather/marked': near('weather/cross.svg', [1262, 846], 3.4),
  'weather/blinks': near('weather/storm.svg', [1236, 846], 3.4, p => farLight(p, [1274, 840], 0.3)),
  'weather/initials': near('weather/mugs.svg', [352, 1220], 3.4),

  // Beneath her name he has cut something very small. People are coming up the road.
  'caperoad/pianist': near('caperoad/day.svg', [716, 690], 2.2, p => {
    // Drawn stroke by stroke, as STROKES has no M. The letters are 9 high, which the zoom of 2.2
    // makes about 20.
    p.path('M588 704v9M594 704v9M588 708.5h6M603 713v-9l3.5 5 3.5 -5v9', 'none', { stroke: '#4A4458', strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' });
    for (const x of [598, 614]) p.ellipse(x, 713, 0.9, 0.9, '#4A4458');
    p.path('M622 712v-8l7 -1.5v8', 'none', { stroke: '#4A4458', strokeWidth: 1.3, strokeLinejoin: 'round' });
    // The two heads sit just left of where the stems end, at [622, 712] and [629, 710.5].
    for (const [x, y] of [[620.4, 712.4], [627.4, 710.8]]) p.ellipse(x, y, 2, 1.5, '#4A4458');
  }),

  // By the bollard, with her handbag in both hands.
  'unlit/handbag': talk('unlit/handbag', 'unlit/harbor.svg', { zoom: 1.5, at: [800, 900], blur: 4 }),

  // By the oven hangs a picture, and later something beside it.
  'cafe/father': near('cafe/soup.svg', [446, 372], 5.5, (p, s) => father(s, [446, 372])),
  'cafe/barometer': near('cafe/soup.svg', [470, 372], 4, (p, s) => { father(s, [418, 372]); barometer(p, [526, 374]); }),

  // An orange by day.
  'lighthouse/noon': { light: [1.1, 1.08, 1.04], draw(s) {
    // Enlarged about the picture's middle line, since 810 * 1.42 - 340 is 810 again. The blur is
    // for the doorstep alone; what is painted next stays sharp.
    s.ground(() => s.p.group({ transform: 'translate(-340 -190) scale(1.42)', blur: 2 }, () => doorstep(s.p)));
    s.painted('lighthouse/orange');
    s.sink('#1B2238', 0.6);
  } },

  // What they have brought her, and what she gets from her granddaughter: the end of a loaf, or a crab's claw.
  'churchyard/gifts': near('churchyard/bare.svg', [806, 1176], 2.7),
  'churchyard/bread': near('churchyard/grave.svg', [786, 1192], 3.4, p => {
    p.ellipse(757, 1214, 24, 5, '#2A1A24', { opacity: 0.5 });
    p.fill([[732, 1210], [729, 1190], [742, 1177], [764, 1176], [782, 1188], [783, 1208], [770, 1215], [744, 1215]], p.linear(732, 1178, 782, 1214, [0, '#E0A45C'], [0.6, '#B8722F'], [1, '#7A4420']));
    // The cut end of the loaf, over the crust, and its holes, which all keep within an ellipse of
    // 12 by 17.
    p.ellipse(742, 1196, 12, 17, '#F6E2B8', { stroke: '#C98A48', strokeWidth: 2.4 }); for (const [x, y, r] of [[739, 1190, 2], [745, 1196, 1.6], [740, 1203, 2.2], [746, 1188, 1.2], [745, 1205, 1.3]]) p.ellipse(x, y, r, r * 0.8, '#D9B67C');
    p.path('M758 1181q6 6 5 13M769 1184q6 6 5 12', 'none', { stroke: '#F4D09A', strokeWidth: 2.6, strokeLinecap: 'round' });
  }),
  'churchyard/claw': near('churchyard/grave.svg', [800, 1216], 3.8, p => {
    p.ellipse(776, 1252, 25, 4, '#2A1A24', { opacity: 0.5 });
    claw(p);
  }),

  // A pinch of ash, with a ribbon.
  'cafe/ash': near('cafe/council.svg', [806, 846], 4.4, p => {
    p.glow(790, 850, 90, 60, '#FFC870', 0.4);
    // From here [0, 0] is the middle of the jar's foot, and heights above it are negative.
    p.group({ transform: 'translate(806 882)' }, () => {
      p.ellipse(4, 0, 31, 5, '#1A0A14', { opacity: 0.55, blur: 2 });
      // The glass is half transparent, by the third value of its stops. It lies behind the ash,
      // and the streaks of light further down bring it in front again.
      p.path('M-25 -50Q-28 -46 -28 -38V-6Q-28 1 -20 1H20Q28 1 28 -6V-38Q28 -46 25 -50Z', p.linear(-28, 0, 28, 0, [0, '#F2D8B0', 0.55], [0.3, '#B8C4D0', 0.28], [0.8, '#8FA0B8', 0.4], [1, '#D8E0EE', 0.6]), { stroke: '#E8E4DC', strokeWidth: 1.4 });
      // It's all that is left of a page.
      p.fill([[-23, -2, 'c'], [-22, -7], [-12, -11], [-2, -14], [10, -10], [20, -7], [23, -2, 'c']], p.linear(0, -14, 0, 0, [0, '#A8A4AC'], [1, '#4E4854']));
      for (const [x, y, w] of [[-9, -12, 5], [3, -14.5, 6], [12, -10, 4]]) p.fill([[x - w, y, 'c'], [x - w * 0.2, y - 3.4, 'c'], [x + w, y - 1, 'c'], [x + w * 0.3, y + 2, 'c']], '#2E2832');
      p.path('M-22 -40V-10M-17 -43V-24', 'none', { stroke: '#FFFFFF', strokeWidth: 2.2, strokeLinecap: 'round', opacity: 0.6 });
      // The lid reaches down to -49 and so covers the glass's upper edge at -50.
      p.path('M-27 -61H27V-49H-27Z', p.linear(-27, 0, 27, 0, [0, '#F4D08A'], [0.4, '#C8924A'], [1, '#7A4C30']));
      p.path('M-27 -57H27', 'none', { stroke: '#FFF0C4', strokeWidth: 1.2, opacity: 0.8 });
      const red = p.linear(-20, -50, 20, -30, [0, '#E86A6A'], [1, '#A83046']);
      p.path('M-27 -47Q0 -42 27 -47V-42Q0 -37 -27 -42Z', red);
      // A loop and a loose end for each side, mirrored by k. All four start from [0, -42], and the
      // knot that follows hides the place where they meet.
      for (const k of [-1, 1]) { p.path(`M0 -42Q${k * 9} -54 ${k * 20} -49Q${k * 21} -40 0 -42Z`, red, { stroke: '#7A1E34', strokeWidth: 0.9 }); p.path(`M0 -42L${k * 13} -20L${k * 8} -19L${k * 6} -24Z`, red, { stroke: '#7A1E34', strokeWidth: 0.7 }); }
      p.ellipse(0, -42, 3.6, 3.2, '#C84458', { stroke: '#7A1E34', strokeWidth: 0.9 });
    });
  }),

  // It was meant kindly.
  'cottage/crunch': near('cottage/gale.svg', [1250, 1160], 3.6, p => p.group({ transform: 'translate(74 128)' }, () => {
    p.glow(1170, 1030, 190, 74, '#FFD9A0', 0.4);
    p.ellipse(1176, 1046, 62, 9, '#1A0A18', { opacity: 0.55, blur: 3 });
    // Read from the right: the claw's middle goes to the origin, is enlarged there by 1.7, and is
    // set down at [1176, 1032]. With the outer shift of 74 and 128 that is [1250, 1160], the very
    // point that near() was given. In another order the enlarging would carry the claw far away.
    p.group({ transform: 'translate(1176 1032) scale(1.7) translate(-776 -1241)' }, () => claw(p));
    // Where a foot has been.
    const random = dice(8);
    for (const [x, y, k] of [[1118, 1050, 1], [1134, 1058, 0.8], [1102, 1042, 0.7], [1150, 1062, 1.1], [1112, 1064, 0.9], [1176, 1064, 0.7], [1096, 1056, 0.6], [1198, 1066, 0.8], [1226, 1058, 0.6]]) {
      // A corner lies at the shard's own chance angle plus `b`, at a distance `far`. Heights count
      // 0.6, so that the pieces lie flat on the floor.
      const a = random() * 6.28, corner = (b, far) => [x + Math.cos(a + b) * far * k, y + Math.sin(a + b) * far * k * 0.6, 'c'];
      // The angles grow from 0 to 4.6, less than a full turn, so the outline never crosses itself.
      // About three in ten shards show their pale inside.
      p.fill([corner(0, 10), corner(1.7, 6), corner(3.2, 9), corner(4.6, 5)], random() < 0.3 ? '#FFE2CC' : '#D8563A');
      // A light edge a little inside the first two corners. The corner's mark is cut off, so that
      // the stroke gets plain pairs.
      p.stroke([corner(0, 8), corner(1.7, 5)].map(q => q.slice(0, 2)), '#FFB492', 1.4);
    }
    p.path('M1150 1036L1158 1030L1154 1024L1164 1018M1158 1030L1166 1033', 'none', { stroke: '#6A1C1C', strokeWidth: 1.8 });
  })),

  // A roof tile goes past the window.
  'cottage/tile': near('cottage/gale.svg', [530, 690], 2.3, p => {
    // The four panes as they are in the background; between them are the bars, from 523 to 542
    // across and from 621 to 636 down. The whole tile is painted once for each pane and clipped to
    // it, so it passes behind the bars.
    const panes = [[[400, 505], [523, 505], [523, 621], [386, 621]], [[542, 505], [655, 505], [667, 621], [542, 621]], [[382, 636], [523, 636], [523, 800], [374, 800]], [[542, 636], [670, 636], [682, 690], [682, 800], [542, 800]]];
    for (const pane of panes) p.inside(pane.map(([x, y]) => [x, y, 'c']), () => {
      // Streaks in the air behind the falling tile; the sine makes them thin out to nothing at
      // both ends.
      for (const [x, y, long] of [[620, 630, 90], [648, 680, 70], [640, 730, 70]]) p.brush([[x, y], [x + long * 0.5, y - 14], [x + long, y - 36]], '#DCE6F6', 7, t => Math.sin(Math.PI * t), { opacity: 0.5 });
      p.group({ transform: 'translate(600 694) rotate(-28)' }, () => {
        p.fill([[-46, -62, 'c'], [46, -62, 'c'], [48, 44, 'c'], [30, 60], [0, 66], [-30, 60], [-48, 44, 'c']], p.linear(-46, -60, 46, 66, [0, '#F0A07A'], [0.45, '#C4583E'], [1, '#7A2C2C']), { stroke: '#4A1A24', strokeWidth: 3 });
        // The broken corner is painted over in a dark blue, not cut out of the shape, so it has to
        // come after the tile and its outline.
        p.fill([[-46, -62, 'c'], [-20, -62, 'c'], [-30, -44, 'c'], [-40, -46, 'c'], [-47, -30, 'c']], '#2C3558');
        p.path('M-24 -50Q-28 6 -22 54M2 -54Q-2 8 4 60M27 -52Q25 8 28 54', 'none', { stroke: '#8A3430', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.7 });
        p.ellipse(16, -46, 5, 5, '#3A1420');
      });
    });
  }),

  // The ladder is red with rust, except the rungs; and what hangs there from a bolt.
  'cliff/shining': near('cliff/ladder.svg', [664, 800], 4),
  'cliff/scrap': near('cliff/ladder.svg', [706, 640], 5, p => {
    p.ellipse(743, 640, 5, 5, '#3A2030'); p.ellipse(742, 639, 3.4, 3.4, '#E0A878');
    p.fill([[737, 642, 'c'], [754, 638, 'c'], [758, 651, 'c'], [755, 655, 'c'], [759, 664, 'c'], [752, 661, 'c'], [748, 668, 'c'], [743, 661, 'c'], [736, 664, 'c'], [739, 653, 'c']], p.linear(738, 640, 756, 670, [0, '#FFE06A'], [0.6, '#F2BC34'], [1, '#B87C24'])); p.path('M743 644Q745 652 743 659M750 642Q752 650 750 658', 'none', { stroke: '#9A6420', strokeWidth: 1 });
  }),

  // The flame lies down in the draught, and goes out.
  'stairs/out': { draw(s) {
    s.place('stairs/matches.svg', { zoom: 1.25, at: [760, 900], blur: 6, dark: 0.45 });
    // The stops are kept by themselves because the lantern's cap and foot have gradients of
    // different widths, 88 and 94, and should look like the same iron.
    const { p } = s, iron = [[0, '#2A1E34'], [0.3, '#6A5468'], [0.55, '#3E2E44'], [1, '#1A1226']];
    p.glow(850, 700, 520, 420, '#FF9A4A', 0.34);
    // The lantern is drawn around x = 0 and enlarged by 4.9. Its glass, from 62 to 192, stands
    // between about 238 and 875 in the picture.
    p.group({ transform: 'translate(810 -66) scale(4.9)' }, () => {
      p.path('M-36 62Q0 -44 36 62', 'none', { stroke: '#4A3A4C', strokeWidth: 5 });
      p.fill([[-34, 62, 'c'], [34, 62, 'c'], [39, 192, 'c'], [-39, 192, 'c']], p.linear(-38, 0, 38, 0, [0, '#3E3450'], [0.4, '#6E5560'], [0.7, '#8A5E50'], [1, '#3A2E48']));
      p.glow(8, 162, 44, 40, '#FFB060', 0.6);
      // Its wick still glows; what was the flame lies on its side.
      p.path('M-7 192V176H7V192Z', '#5A4450'); p.path('M-2.5 177V166Q0 163 2.5 166V177Z', '#1E1420');
      p.ellipse(0.5, 165, 3.2, 2.6, '#FF7A3A');
      // The flame starts at about 0.37 of its thickness, swells, and thins to 0.12 at the tip,
      // which lies to the right and hardly higher than the wick.
      p.brush([[1, 165], [12, 161], [24, 162], [34, 157]], '#FFA84E', 9, t => Math.sin(Math.PI * Math.min(1, t * 0.8 + 0.12)) * (1 - t * 0.5), { opacity: 0.85 });
      p.brush([[2, 165], [10, 162.5], [20, 163]], '#FFF0C0', 4.5, t => 1 - t);
      // The smoke rises from near the flame's tip and grows from 0.25 to 1.15 of its width. It
      // ends at 68, just under the cap.
      p.brush([[30, 157], [22, 142], [30, 126], [18, 108], [26, 88], [14, 68]], '#D8CEDC', 9, t => 0.25 + t * 0.9, { opacity: 0.4, blur: 2 });
      for (const [x, w, o] of [[-29, 6, 0.28], [-18, 2.5, 0.22]]) p.path(`M${x} 68H${x + w}L${x + w - 3} 186H${x - 3}Z`, '#FFFFFF', { opacity: o });
      // The posts follow the glass's slanting sides: 34 at the top and 34 * 1.14 = 38.8 at the
      // foot, where the glass has 39. Cap and foot come afterwards and cover their ends.
      for (const k of [-34, 34]) p.stroke([[k, 62], [k * 1.14, 192]], '#2E2236', 6);
      p.fill([[-44, 64, 'c'], [-24, 32], [24, 32], [44, 64, 'c']], p.linear(-44, 0, 44, 0, ...iron));
      p.fill([[-47, 190, 'c'], [47, 190, 'c'], [43, 216, 'c'], [-43, 216, 'c']], p.linear(-47, 0, 47, 0, ...iron));
    });
    s.sink('#0E0820', 0.8);
  } },

  // For her, on the sixtieth step.
  'weather/sixty': near('stairs/stairs.svg', [448, 1086], 3.3, p => {
    p.path('M452 1122L528 1131L520 1166L441 1155Z', '#2A1838', { opacity: 0.4 }); p.path('M448 1118L526 1127L517 1162L437 1151Z', '#FFF3D2');
    // The turn of 7 degrees goes with the slip of paper, whose upper edge falls 9 over 78.
    p.group({ transform: 'rotate(7 492 1140)' }, () => writes(p, '60', [494, 1131], 1.25, '#3A3560', 2.6));
  }),

  // One inn, and it's full.
  'tenth/hooks': { draw(s) { s.ground(() => keys(s.p)); s.sink(); } },

  // It's full of names.
  'saltmere/names': { draw(s) { s.ground(() => bench(s.p)); s.sink('#1B1220', 0.6); } },

  // She has got to stop listening at doors.
  'cottage/threshold': { draw(s) { s.ground(() => threshold(s.p)); s.sink(); } },

  // Now it's a good saucer.
  'weather/cedar': { draw(s) { saucer(s, cedar); } },
  'weather/swan': { draw(s) { saucer(s, swan); } },

  // A curly C on every back.
  'chairs/plush': { draw(s) {
    s.place('chairs/empty.svg', { zoom: 1.25, at: [760, 860], blur: 3 });
    // A row further down is nearer, so its shadows are wider and there are fewer of them: five of
    // 130, four of 150, three of 190. They must come before the painted chairs, or they would lie
    // on the plush.
    for (const [y, wide, xs] of [[1118, 130, [300, 560, 810, 1060, 1320]], [1196, 150, [330, 640, 980, 1290]], [1272, 190, [444, 810, 1176]]]) for (const x of xs) s.p.ellipse(x, y, wide, 26, '#2A2A4C', { opacity: 0.35, blur: 12 });
    s.painted('chairs/plush');
    s.sink();
  } },
};
