// What lies about on a stage, and before it, in the story of a page.
import { box, dice } from '../curve.js';
import { lantern } from '../things.js';
import { depth } from './depth.js';
import { stave } from './glimpses.js';

/**
 * Arguments for `s.sink`, spread into the last call of the keys, the pencil, page eleven and the
 * earring, so that these four end in the same dark. The lessons and the caretaker pass a colour of
 * their own, and the curtain has no such call.
 */
const hall = ['#140A1C', 0.7];

/** The balconies with their lamps, out of focus. */
function balconies(p, blur = 12) {
  // The backdrop stays outside the blurred group: a blurred rectangle of just this size would turn
  // transparent towards the edges of the picture.
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#5A1E3C'], [0.5, '#7A3A4C'], [1, '#3A1830']));
  p.group({ blur }, () => {
    // Each row is its top edge, its sag and its tone. They run from -60 to 1680, past both sides,
    // so that their blurred ends don't show.
    for (const [y, bow, tone] of [[170, 90, '#E0A55E'], [420, 60, '#D8985A'], [660, 30, '#C8845A']]) {
      // A quadratic curve passes its middle halfway to the control point, hence `bow * 2`: the
      // first row starts at 170, has its control point at 350 and hangs down to 260.
      p.path(`M-60 ${y}Q810 ${y + bow * 2} 1680 ${y}V${y + 84}Q810 ${y + 84 + bow * 2} -60 ${y + 84}Z`, tone);
      // `t` goes from -1 at x = -60 to 1 at x = 1680, the two ends of the balcony, and `1 - t * t`
      // is the very parabola of its edge. So the lamps keep 40 below that edge, about halfway down
      // the 84 of the front. Whoever changes the ends of the curve must change 810 and 870 too.
      for (let x = -20; x < 1660; x += 82) { const t = (x - 810) / 870; p.ellipse(x, y + 40 + bow * (1 - t * t), 17, 17, '#FFF2C0'); }
    }
  });
}

/** Boards of the stage, as they lie before us, with the light of a lamp on them. */
function boards(p, [x, y], [wide, high]) {
  // Each board takes nine numbers in a fixed order: one for its tone, then two for each of four
  // streaks. One more draw in between changes all the boards after it.
  const random = dice(15);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1700, [0, '#5A3038'], [0.6, '#7A4844'], [1, '#2A1428']));
  for (let i = -4; i < 14; i++) {
    // `a` is the left seam at the top edge, `b` the same seam at the bottom. Boards are 128 wide
    // above and 262 below, and seam 5 is upright at 810, so the others fan out from it. From i =
    // -4 to 13 they reach from -342 to 1962 at the top, which covers the whole width.
    const [a, b] = [810 + (i - 5) * 128, 810 + (i - 5) * 262];
    // Half transparent, so that the gradient beneath still darkens the boards towards the bottom.
    p.path(`M${a} 0H${a + 128}L${b + 262} 1920H${b}Z`, ['#9A5E4C', '#8A5046', '#A86A52', '#90564A'][Math.floor(random() * 4)], { opacity: 0.55 });
    p.path(`M${a} 0L${b} 1920`, 'none', { stroke: '#2A1224', strokeWidth: 8, opacity: 0.8 }); p.path(`M${a + 7} 0L${b + 10} 1920`, 'none', { stroke: '#E8A884', strokeWidth: 3, opacity: 0.35 });
    // `u` starts on the left seam at the height `v` and goes 20 to 140 to the right of it. The
    // steps of 9 and 20 for each board away from the fifth follow the slant of the seams, which is
    // about 8.4 over 120 and 18 over 260.
    for (let k = 0; k < 4; k++) { const t = random(), v = random() * 1400, u = a + (b - a) * v / 1920 + 20 + t * 120; p.brush([[u, v], [u + (i - 5) * 9, v + 120], [u + (i - 5) * 20, v + 260]], '#4A2430', 7, undefined, { opacity: 0.4 }); }
  }
  // The dark comes before the glow, or it would dull it. Its radius follows the longer side of the
  // light: for the pencil that is 640 * 1.9 = 1216, clear in the middle, weak at 511 and nearly
  // full from 730 on.
  p.path('M0 0H1620V1920H0Z', p.radial(x, y, Math.max(wide, high) * 1.9, [0, '#1A0A20', 0], [0.42, '#1A0A20', 0.2], [0.6, '#1A0A20', 0.72], [1, '#1A0A20', 0.88]));
  p.glow(x, y, wide, high, '#FFE2B0', 0.6);
}

/** All eighty-eight keys of a grand piano, from their lower end. A point on them is [along, away from whoever plays, up], in centimetres. */
function keyboard(s) {
  // `face` makes a closed outline of points in space and `rail` an open line to be stroked. `turn`
  // is in radians, about 49 degrees, and 52 white keys of 2.35 give an `end` of 122.2.
  const { p } = s, { face, rail } = depth({ at: [760, 40], eye: 40, zoom: 1040 }), turn = 0.86, wide = 2.35, end = 52 * wide;
  // Turns a point on the keys into [sideways, up, away]. Along and across stay at right angles, so
  // nothing is distorted before `depth` sees it. The lower end comes to about 17 left and 22 away,
  // the upper end to 76 right and 101 away; that is why far things are painted first below.
  const at = ([a, b, up = 0]) => [a * Math.sin(turn) - (b + 26) * Math.cos(turn), up, (a + 3) * Math.cos(turn) + (b + 26) * Math.sin(turn)];
  // `band` spans a face between two lines of `along`. The second is reversed so that the outline
  // goes round and doesn't cross itself. That reverses the array in place, which is harmless as
  // long as each call gets a fresh one from `along`.
  const plane = (...points) => face(...points.map(at)), along = (b, up, from = 0, to = end) => [[from, b, up], [to, b, up]], band = (a, b) => plane(...a, ...b.reverse());
  s.ground(() => { balconies(p); p.path('M0 760H1620V1920H0Z', '#140A1C', { blur: 30 }); });
  s.shine('breathes', 1000, 300, 760, 420, '#FFE0A8', 0.5);
  // The lid of the keys stands open, and they are in it once more.
  const lid = band(along(15, 0, -6, end + 4), along(16.5, 13, -6, end + 4));
  // The flat top behind the lid, at the height of the lid's upper edge, 13, and back to 60.
  p.path(band(along(16.5, 13, -6, end + 4), along(60, 13, -6, end + 4)), p.linear(300, 500, 1300, 300, [0, '#0E0814'], [0.5, '#4A3850'], [1, '#1A1020']));
  p.path(lid, p.linear(200, 900, 1300, 350, [0, '#120A18'], [0.5, '#2A1E34'], [1, '#4A3448']));
  // White key `i` leaves 0.07 free at both sides, so the dark bed shows between neighbours.
  // `sharps` holds each white key that has a black one after it. The lowest key is an A, so in
  // every seven the numbers 1 and 4 are B and E, which have none. Of 51 that leaves 36, and 36 +
  // 52 = 88.
  const white = (i, from, to) => plane([i * wide + 0.07, from], [(i + 1) * wide - 0.07, from], [(i + 1) * wide - 0.07, to], [i * wide + 0.07, to]), sharps = Array.from({ length: 51 }, (_, i) => i).filter(i => i % 7 !== 1 && i % 7 !== 4);
  // The mirror image: keys that end at 15 go on from 15 as if folded over, the white ones to 30,
  // the black ones for their 9 to 24. The slight lean of the lid is left out, and the clip cuts
  // off what would reach beyond it.
  p.inside(lid, () => {
    for (let i = 0; i < 52; i++) p.path(white(i, 15, 30), '#E8B894', { opacity: 0.3 });
    for (const i of sharps) p.path(plane([(i + 1) * wide - 0.6, 15, 1], [(i + 1) * wide + 0.6, 15, 1], [(i + 1) * wide + 0.6, 24, 1], [(i + 1) * wide - 0.6, 24, 1]), '#120A18', { opacity: 0.8 });
  });
  p.path(rail(...along(16.5, 13, -6, end + 4).map(at)), 'none', { stroke: '#F0C07A', strokeWidth: 6 });
  // The bed lies at -2.4, a little lower than the fronts of the white keys go, and must be there
  // before them, since it's what one sees through the gaps.
  p.path(band(along(-0.3, -2.4, -8, end + 4), along(15, -2.4, -8, end + 4)), '#1A0C18');
  // They are ivory, and warm where the light falls.
  for (let i = 51; i >= 0; i--) {
    // The loop runs from the far end to the near one, so that a nearer key covers the one behind
    // it. The front goes 2.2 down from the key's top.
    p.path(plane([i * wide + 0.07, 0], [(i + 1) * wide - 0.07, 0], [(i + 1) * wide - 0.07, 0, -2.2], [i * wide + 0.07, 0, -2.2]), '#8A5A5C');
    p.path(white(i, 0, 15), p.linear(300, 1250, 1000, 420, [0, '#D8A890'], [0.3, '#FFF6E2'], [0.62, '#FFF0D4'], [1, '#E0A890']));
    // The light on the front edge gets thinner with distance: 60 / 8 = 7.5 for the nearest key, 60
    // / 59, about 1, for the farthest.
    p.path(rail(at([i * wide + 0.2, 0.1]), at([(i + 1) * wide - 0.2, 0.1])), 'none', { stroke: '#FFFFFF', strokeWidth: +(60 / (i + 8)).toFixed(1) });
  }
  // The black keys lie on the white ones and so come after all of them, again from far to near.
  // `reverse` changes `sharps` itself, so from here on it runs downwards.
  for (const i of sharps.reverse()) {
    // A black key is 1.24 wide and sits across the seam after white key `i`.
    const [a, b] = [(i + 1) * wide - 0.62, (i + 1) * wide + 0.62];
    // Its shadow falls on the white key beyond it, and is painted before the body so that the body
    // can cover its near edge.
    p.path(plane([b, 5.4], [b + 1.1, 6.4], [b + 1.1, 15], [b, 15]), '#6A3444', { opacity: 0.45 });
    // Then the side towards the lower end, the sloping front and the top. We look from the lower
    // end, so the far side is never drawn. The top, at 1.3, is 0.1 narrower on each side, which
    // the side and the front have to meet.
    p.path(plane([a, 5.2], [a + 0.1, 6, 1.3], [a + 0.1, 15, 1.3], [a, 15]), '#0E0814');
    p.path(plane([a, 5.2], [b, 5.2], [b - 0.1, 6, 1.3], [a + 0.1, 6, 1.3]), '#3A2A40');
    p.path(plane([a + 0.1, 6, 1.3], [b - 0.1, 6, 1.3], [b - 0.1, 15, 1.3], [a + 0.1, 15, 1.3]), p.linear(300, 1100, 1100, 400, [0, '#2A1E30'], [0.5, '#5A465C'], [1, '#3A2838']));
    p.path(rail(at([a + 0.3, 6.4, 1.3]), at([a + 0.3, 13.5, 1.3])), 'none', { stroke: '#F4DCE0', strokeWidth: +(70 / (i + 9)).toFixed(1), strokeLinecap: 'round', opacity: 0.75 });
  }
  // An upright strip, 0.8 high, where the keys end at 15. Painted after both kinds, it runs
  // through without a break.
  p.path(band(along(15, 0.1), along(15, 0.9)), '#B8304A');
  // The wood before them, which is black as well.
  p.path(band(along(-0.3, -1, -8, end + 5), along(-4, -1, -8, end + 5)), p.linear(200, 1500, 1300, 500, [0, '#1A1020'], [0.5, '#7A5A64'], [1, '#3A2434'])); p.path(band(along(-4, -1, -8, end + 5), along(-4, -60, -8, end + 5)), p.linear(0, 600, 0, 1500, [0, '#2A1828'], [1, '#0A0610']));
  s.sink(...hall);
}

/** A metronome whose hand goes to and fro; the point is the middle of its foot. */
function metronome(p, [x, y]) {
  // Moves the origin to the foot, so everything that stands on it has a negative y.
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(30, 0, 250, 30, '#140A1C', { opacity: 0.6, blur: 12 });
    p.path('M-196 -46H196L206 0H-206Z', p.linear(-200, 0, 200, 0, [0, '#C8784E'], [0.4, '#8A4434'], [1, '#3E1A24']));
    p.path('M-70 -640Q0 -664 70 -640L182 -46H-182Z', p.linear(-180, 0, 180, 0, [0, '#E09A68'], [0.25, '#A85A3E'], [0.75, '#6E3030'], [1, '#4A1C28']));
    p.path('M-46 -590H46L122 -150H-122Z', '#2A121C'); p.path('M-38 -580H38L110 -158H-110Z', p.linear(0, -580, 0, -158, [0, '#5A2A2C'], [1, '#3A1820']));
    // Seventeen marks, 22 apart, from -548 to -196, inside the pale plate. Even ones are on the
    // left, odd ones on the right, so that the hand passes between them.
    p.path('M-25 -566H25V-172H-25Z', p.linear(-25, 0, 25, 0, [0, '#FFF4D8'], [1, '#D8B48C'])); for (let i = 0; i < 17; i++) p.path(`M${i % 2 ? 5 : -21} ${-548 + i * 22}h16`, 'none', { stroke: '#4A2A30', strokeWidth: 4 });
    p.path('M-128 -136H128L142 -66H-142Z', p.linear(0, -136, 0, -66, [0, '#C8784E'], [1, '#7A3A32'])); p.ellipse(0, -101, 40, 22, '#5A2A2C'); p.ellipse(0, -103, 36, 19, p.linear(-30, -120, 30, -84, [0, '#FFEAB0'], [1, '#B07A3E']));
    p.path('M-62 -620L-166 -66', 'none', { stroke: '#FFD0A4', strokeWidth: 7, opacity: 0.7 });
    // The point to turn about, [0, -150], is also the lower end of the hand. If one is moved
    // without the other, the hand slides over the case instead of swinging. The weight is in the
    // same group and goes along.
    p.moves('sway', [0, -150], 1.9, () => {
      p.path('M-5 -150L-4 -690H4L5 -150Z', p.linear(-5, 0, 5, 0, [0, '#FFFFFF'], [1, '#9A8AA0'])); p.path('M-40 -470H40L30 -398H-30Z', p.linear(-40, 0, 40, 0, [0, '#FFEAB0'], [0.5, '#E0A850'], [1, '#8A5230'])); p.ellipse(0, -434, 7, 7, '#7A4628');
    });
  });
}

/** A dentist's model, as it stands on his desk. It has got an envelope between its teeth. */
function plasterTeeth(p, [x, y]) {
  // Eight teeth that hang down from y = 0. The lower jaw uses the same row turned upside down.
  const row = (lower) => {
    for (let i = 0; i < 8; i++) {
      // `k` is the distance from the middle, from -3.5 to 3.5. The index into the widths counts
      // inwards: 3.5 gives 0 and 32, 0.5 gives 3 and 46. The middle teeth stand at about 18.6 on
      // either side, so they are 37 apart but 46 wide: each tooth covers a little of the one
      // before it.
      const k = i - 3.5, u = 0.9 * k * 42 * (1 - Math.abs(k) * 0.035), w = [32, 36, 41, 46][Math.min(3, Math.floor(Math.abs(Math.abs(k) - 3.5)))] * (lower ? 0.88 : 1), h = 66 - Math.abs(k) * 5;
      p.path(`M${u - w / 2} 0Q${u - w / 2 - 1} ${h} ${u - w / 4} ${h + 3}H${u + w / 4}Q${u + w / 2 + 1} ${h} ${u + w / 2} 0Q${u} -26 ${u - w / 2} 0Z`, p.linear(u - w / 2, 0, u + w / 2, 0, [0, '#FFFFFF'], [0.6, '#FFF6E4'], [1, '#D8BCB4']), { stroke: '#C89C98', strokeWidth: 2.5 });
    }
  };
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(20, 0, 240, 28, '#140A1C', { opacity: 0.6, blur: 12 });
    p.path('M-190 -52Q-190 -66 -176 -66H176Q190 -66 190 -52V0H-190Z', p.linear(-190, 0, 190, 0, [0, '#FFFFFF'], [0.5, '#DCD0D8'], [1, '#8E8098']));
    // The two rods with their pins come before the gums, which then lie over them.
    for (const k of [-1, 1]) { p.path(`M${k * 176} -60V-330`, 'none', { stroke: '#8A5A34', strokeWidth: 24, strokeLinecap: 'round' }); p.path(`M${k * 176 - 4} -60V-330`, 'none', { stroke: '#F0C07A', strokeWidth: 11, strokeLinecap: 'round' }); p.ellipse(k * 176, -206, 19, 19, '#E0A850', { stroke: '#7A4628', strokeWidth: 5 }); }
    const gum = tone => p.linear(-170, 0, 170, 0, [0, tone], [0.6, '#E07A88'], [1, '#A8485E']);
    p.path('M-172 -60Q-176 -150 -140 -146Q0 -112 140 -146Q176 -150 172 -60Z', gum('#FFB4B4'));
    // The flip makes the teeth stand up from -122, and the middle ones reach about -184 once their
    // height of 63.5 is taken from it.
    p.group({ transform: 'translate(0 -122) scale(1 -1)' }, () => row(true));
    p.path('M-176 -390Q-90 -420 0 -418T176 -390Q184 -290 146 -292Q0 -322 -146 -292Q-184 -290 -176 -390Z', gum('#FFC0BE')); p.brush([[-140, -376], [-60, -396], [30, -398]], '#FFFFFF', 14, undefined, { opacity: 0.7 });
    // Its month is paid for.
    p.path('M-158 -66H158L150 -108H-150Z', '#4A2038', { opacity: 0.45, blur: 7 });
    // Each sheet turns about the middle of its upper edge. The envelope comes next and covers them
    // down to -84, so just their lower ends, to about -58, look out.
    for (const [x, turn, tone] of [[-34, -3, '#5A9078'], [10, 1, '#8AC0A0'], [44, 4, '#6AA084']]) p.path(`M${x - 92} -150H${x + 92}V-58H${x - 92}Z`, tone, { transform: `rotate(${turn} ${x} -150)`, stroke: '#3A6A5C', strokeWidth: 4 });
    // Over the lower teeth, and up to -232. The tips of the upper middle teeth are at -304 + 66.5
    // = -237.5, so the envelope looks held between the two rows.
    p.path('M-112 -232H112L152 -84H-152Z', p.linear(0, -232, 0, -84, [0, '#D8BCA8'], [0.35, '#FFF6E4'], [1, '#FFFDF4'])); p.path('M-140 -128L0 -176L140 -128M-152 -84H152', 'none', { stroke: '#C8A488', strokeWidth: 5 }); p.ellipse(0, -168, 17, 14, '#C8384C'); p.ellipse(-5, -172, 6, 4, '#FF9A8E');
    p.group({ transform: 'translate(0 -304)' }, () => row(false));
  });
}

/** Three years of scales: it's quiet in there. */
function lessons(s) {
  const { p } = s, random = dice(27);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 900, [0, '#8AA49A'], [0.5, '#5E7C80'], [1, '#34485E']));
    for (let x = 20; x < 1620; x += 88) p.path(`M${x} 0V1100`, 'none', { stroke: '#DCE8D4', strokeWidth: 22, opacity: 0.12 });
    // Rain on a window.
    p.path(box(330, 70, 560, 620), '#2A3A50', { opacity: 0.4, blur: 14 }); p.path(box(310, 50, 560, 620), '#F4E6D4'); p.path(box(338, 78, 504, 564), p.linear(0, 78, 0, 642, [0, '#7A94B8'], [0.7, '#B8C8D8'], [1, '#E8D8C8']));
    // The clip is needed, since a drop can start at 600 and be 56 long, which is beyond the pane's
    // end at 642.
    p.inside(box(338, 78, 504, 564), () => { p.path('M338 560L420 480L500 540L590 450L700 530L842 470V642H338Z', '#7088A4', { opacity: 0.8 }); for (let i = 0; i < 60; i++) { const x = 340 + random() * 500, y = 80 + random() * 520; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}l-5 ${(16 + random() * 40).toFixed(0)}`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.55 }); } });
    // The bars and the sill come after the rain, so that it stays behind them.
    p.path('M590 78V642M338 350H842', 'none', { stroke: '#F4E6D4', strokeWidth: 20 }); p.path('M280 670H900V704H280Z', p.linear(0, 670, 0, 704, [0, '#FFFFFF'], [1, '#B8A498']));
    p.glow(560, 360, 620, 560, '#FFF4DC', 0.35);
  });
  // The top of a small brown piano, with a runner on it.
  p.path('M0 1090H1620V1220H0Z', p.linear(0, 1090, 0, 1220, [0, '#E8AC7C'], [0.4, '#A8684C'], [1, '#7A4238'])); p.path('M0 1086H1620V1098H0Z', '#FFE0B8'); p.path('M0 1220H1620V1260H0Z', p.linear(0, 1220, 0, 1260, [0, '#C88A60'], [1, '#4A2430'])); p.path('M0 1260H1620V1920H0Z', p.linear(0, 1260, 0, 1700, [0, '#5A3034'], [1, '#1E1020']));
  // Scales, volumes one to four.
  for (const [i, tone] of ['#3E7A7A', '#C89A48', '#A84452'].entries()) { const y = 1128 - i * 34, x = 880 + i * 9; p.path(`M${x - 30} ${y - 34}H${x + 420 - i * 12}V${y}H${x - 30}Z`, p.linear(0, y - 34, 0, y, [0, tone], [1, '#2A1830'])); p.path(box(x - 22, y - 27, 430 - i * 12, 19), '#F4E6CC'); p.path(`M${x - 22} ${y - 18}H${x + 405 - i * 12}`, 'none', { stroke: '#B89A88', strokeWidth: 3 }); }
  // Its foot is at 1150, in the middle of the lit top of the piano, which goes from 1090 to 1220.
  metronome(p, [566, 1150]);
  // The model stands on the books: the third has its top at 1060 - 34 = 1026. Another book in the
  // pile would need this y to be 34 less.
  plasterTeeth(p, [1096, 1028]);
  s.sink('#1A1020', 0.7);
}

/** A red pencil on the boards, and the score that it fell out of. */
function dropped(s) {
  const { p } = s;
  s.ground(() => p.lit([0.8, 0.82, 1.06], () => boards(p, [760, 640], [640, 420])));
  // Shadow, sheets, cover and stain share one turn, so each can be drawn as if the score lay
  // straight.
  p.group({ transform: 'translate(800 560) rotate(9)' }, () => {
    p.path(box(-350, -360, 760, 860), '#12081C', { opacity: 0.65, blur: 22 });
    // The loose sheets below, the most twisted first, so that a corner of each looks out under the
    // next.
    for (const [turn, tone] of [[5, '#C8B096'], [3, '#F0E2C8'], [1.6, '#DCC8AC']]) p.path(box(-360, -390, 720, 850), tone, { transform: `rotate(${turn})` });
    p.fill([[-366, -396, 'c'], [0, -404], [360, -394, 'c'], [366, 380, 'c'], [300, 452, 'c'], [0, 460], [-364, 456, 'c']], p.linear(-360, -390, 360, 460, [0, '#FFF2D4'], [0.5, '#EED6AE'], [1, '#B8947E']));
    // The cover's outline cuts off the lower right corner between (366, 380) and (300, 452). This
    // triangle has the same two points and a third further in, so it looks folded over. The two
    // must be changed together.
    p.fill([[366, 380, 'c'], [300, 452, 'c'], [292, 376, 'c']], '#8A6A60'); p.path(box(-316, -346, 632, 750), 'none', { stroke: '#A86A4A', strokeWidth: 6 }); p.path(box(-298, -328, 596, 714), 'none', { stroke: '#A86A4A', strokeWidth: 3 });
    // Nobody has ever read what it's called, only how it goes.
    p.group({ transform: 'translate(-175 -150) scale(0.62)' }, () => stave(p, [0, 0], 3, dice(5)));
    p.path('M-130 -230H130M-80 -196H80M-60 250H60M-90 280H90', 'none', { stroke: '#8A5244', strokeWidth: 11, strokeLinecap: 'round', opacity: 0.85 });
    p.ellipse(120, 120, 132, 124, 'none', { stroke: '#9A5E30', strokeWidth: 17, opacity: 0.55 }); p.ellipse(123, 123, 122, 114, 'none', { stroke: '#7A4220', strokeWidth: 5, opacity: 0.6 }); p.path('M236 60Q262 120 240 176', 'none', { stroke: '#7A4220', strokeWidth: 11, strokeLinecap: 'round', opacity: 0.5 });
  });
  // Drawn lying level and then turned. The shadow is put 20 lower in the turned group, so it runs
  // along the pencil.
  p.group({ transform: 'translate(690 1150) rotate(-16)' }, () => {
    p.path(box(-270, 20, 560, 42), '#12081C', { opacity: 0.65, blur: 10 });
    // The bare wood reaches back to 184 in waves while the paint ends at 200, so it has to come
    // after the body to give the wavy edge of a sharpened pencil.
    p.path('M-270 -27H200V27H-270Q-284 0 -270 -27Z', p.linear(0, -27, 0, 27, [0, '#FFB49A'], [0.25, '#E0563C'], [0.65, '#C23A30'], [1, '#6E1C2C'])); p.path('M-262 -12H196', 'none', { stroke: '#FFD8C4', strokeWidth: 4, opacity: 0.7 }); p.path('M200 -27L292 0L200 27Q184 14 200 10Q184 0 200 -9Q184 -16 200 -27Z', '#F4D2A0'); p.path('M264 -8L294 0L264 8Z', '#B8402F');
  });
  s.sink(...hall);
}

/** Page eleven, on the piano: eight bars, and much room under them. */
function pageEleven(s) {
  const { p } = s, random = dice(11);
  s.ground(() => balconies(p));
  s.shine('breathes', 700, 260, 800, 460, '#FFE2B0', 0.5);
  p.path('M130 330Q130 250 220 246L1400 246Q1490 250 1490 330V1200H130Z', p.linear(130, 250, 1490, 1200, [0, '#5A4658'], [0.3, '#241A2C'], [0.6, '#120A18'], [1, '#3A2A3C'])); p.path('M134 330Q134 252 220 250L1400 250Q1486 252 1486 330', 'none', { stroke: '#E8C8B8', strokeWidth: 6, opacity: 0.8 });
  p.path('M0 1190H1620V1250H0Z', p.linear(0, 1190, 0, 1250, [0, '#8A7080'], [0.3, '#2E2234'], [1, '#120A18'])); p.path('M0 1250H1620V1920H0Z', '#0E0814');
  p.path(box(420, 190, 850, 1000), '#08040E', { opacity: 0.6, blur: 20 });
  // Three sheets behind the page, the farthest first. Each is 9 wider on the right than the one
  // before it, which makes a stack of edges: 1261, 1252, 1243.
  for (const k of [3, 2, 1]) p.path(`M${380 + k * 4} ${150 + k * 5}H${1234 + k * 9}V1188H${380 + k * 4}Z`, k % 2 ? '#C8B094' : '#EADCC2');
  // The lower right corner is missing, from (1236, 990) to (1086, 1186), and the sheets behind
  // show there. `corner` below begins at the first of these points and passes through the second;
  // if they differ, a gap opens at the fold.
  const page = [[380, 146, 'c'], [800, 138], [1234, 150, 'c'], [1238, 700], [1236, 990, 'c'], [1086, 1186, 'c'], [760, 1184], [380, 1188, 'c']];
  p.fill(page, p.linear(380, 146, 1240, 1180, [0, '#FFFDF2'], [0.5, '#FFF4DC'], [1, '#DCC0A4']));
  // Both staves draw on the same `random`, so the second goes on where the first stopped and
  // doesn't repeat its notes.
  p.group({ transform: 'translate(424 320) scale(1.06)' }, () => { for (const y of [0, 200]) stave(p, [0, y], 4, random); p.path('M712 200V256M724 200V256', 'none', { stroke: '#2A2232', strokeWidth: 6 }); });
  // Its number, and what a pencil has had to say.
  p.path('M1128 196L1146 182V236M1170 196L1188 182V236', 'none', { stroke: '#3A3040', strokeWidth: 9, strokeLinecap: 'round', strokeLinejoin: 'round' });
  // The four strokes are the numerals 1 to 4, and `i * 3 % 4` picks 0, 3, 2, 1 and again, so one
  // reads 1 4 3 2 1 4 3 2. Every third stands 6 lower, as if written by hand.
  for (let i = 0; i < 8; i++) p.path(['M0 -14V14', 'M-8 -8Q0 -20 8 -8Q8 0 -8 14H10', 'M-8 -14H8L-2 -2Q14 4 -8 14', 'M6 14V-14L-10 4H10'][i * 3 % 4], 'none', { transform: `translate(${520 + i * 82} ${i % 3 ? 446 : 452}) scale(1.2)`, stroke: '#4A64A8', strokeWidth: 5, strokeLinecap: 'round' });
  p.path('M500 690Q700 716 940 686', 'none', { stroke: '#4A64A8', strokeWidth: 6, strokeLinecap: 'round' });
  p.ellipse(930, 860, 156, 148, 'none', { stroke: '#A8703C', strokeWidth: 18, opacity: 0.5 }); p.ellipse(934, 864, 145, 137, 'none', { stroke: '#8A5228', strokeWidth: 5, opacity: 0.5 });
  // Its corner has been waiting to be turned.
  const corner = [[1236, 990, 'c'], [1160, 1016], [1076, 1022, 'c'], [1058, 1100], [1086, 1186, 'c'], [1156, 1086]];
  // The shadow is the same outline moved to the left and down, on to the page. The map has to
  // carry `c` along, or the sharp corners would be lost.
  p.fill(corner.map(([x, y, c]) => [x - 14, y + 10, c]), '#6A4A50', { opacity: 0.4, blur: 9 }); p.fill(corner, p.linear(1070, 1020, 1170, 1110, [0, '#FFFFFF'], [0.55, '#F4E2C6'], [1, '#B89A82']));
  s.sink(...hall);
}

/** A seat of the stalls from the front; the point is the middle of its foot. It's folded up, or somebody has sat down. */
function seat(p, [x, y], isDown) {
  const wood = [[0, '#E0A070'], [0.3, '#9A5A48'], [1, '#4A2230']], plush = [[0, '#E85A70'], [0.35, '#B83252'], [1, '#5A1438']];
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.path('M-186 -120V-640Q-186 -780 0 -796Q186 -780 186 -640V-120Z', p.linear(-186, 0, 186, 0, ...wood)); p.path('M-162 -130V-632Q-162 -754 0 -768Q162 -754 162 -632V-130Z', p.linear(-162, -760, 120, -160, ...plush));
    for (const [u, v] of [[-84, -620], [0, -640], [84, -620], [-44, -520], [44, -520]]) { p.ellipse(u, v + 5, 26, 20, '#5A1438', { opacity: 0.55, blur: 6 }); p.ellipse(u, v, 9, 9, '#F08A94'); }
    p.brush([[-146, -500], [-140, -660], [-60, -744]], '#FFB0B4', 14, undefined, { opacity: 0.55, blur: 4 });
    if (isDown) {
      // Folded down, it widens towards us, from 328 at the back to 408 at its front edge, and the
      // front hangs below that. Its upper side, from -360 to -190, is what things can lie on.
      p.path('M-164 -360H164L204 -190H-204Z', p.linear(0, -360, 0, -190, [0, '#7A1C42'], [0.4, '#C83A58'], [1, '#F0707E'])); p.path('M-204 -190H204V-118Q204 -92 176 -92H-176Q-204 -92 -204 -118Z', p.linear(0, -190, 0, -92, [0, '#B02E4E'], [1, '#4A1230'])); p.path('M-200 -190H200', 'none', { stroke: '#FFA8AC', strokeWidth: 7, opacity: 0.8 });
    } else {
      // Folded up, it shows its wooden underside, and hides the lower part of the back.
      p.path('M-176 -96V-392Q-176 -424 -144 -424H144Q176 -424 176 -392V-96Z', p.linear(-170, -420, 170, -100, [0, '#A85E4C'], [0.4, '#7A3E3E'], [1, '#3E1C2C'])); p.path('M-150 -122V-380Q-150 -398 -132 -398H132Q150 -398 150 -380V-122Z', 'none', { stroke: '#D89A70', strokeWidth: 5, opacity: 0.6 });
    }
  });
}

/** What stands between two seats: its arm, with brass at its end. */
function seatArm(p, x, y) {
  p.path(`M${x - 30} ${y - 400}H${x + 30}V${y + 40}H${x - 30}Z`, p.linear(x - 30, 0, x + 30, 0, [0, '#C8845E'], [0.4, '#7A4240'], [1, '#3A1A2A'])); p.path(`M${x - 40} ${y - 430}Q${x} ${y - 452} ${x + 40} ${y - 430}V${y - 384}H${x - 40}Z`, p.linear(x - 40, 0, x + 40, 0, [0, '#FFD8A0'], [0.4, '#B8703E'], [1, '#5A2C30']));
  p.ellipse(x, y - 300, 19, 19, p.radial(x - 7, y - 307, 26, [0, '#FFF0BE'], [1, '#A8703A']));
}

/** The caretaker's keys, on the seat next to his. */
function lastRound(s) {
  // The line that the front row stands on; seats, arms and floor all reckon from it.
  const { p } = s, y = 1290;
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1100, [0, '#2A1836'], [1, '#4A2040']));
    // Rows from far to near, each larger and lighter than the last. Even the smallest fills the
    // width: nine seats of 420 at 0.46 go from about -49 to 1669. The middle row is shifted by
    // half a seat. It's found by its height, so whoever changes 640 in the list must change it in
    // the test too.
    p.group({ blur: 7 }, () => { for (const [v, size, tone] of [[470, 0.46, 0.42], [640, 0.62, 0.56], [860, 0.78, 0.7]]) p.lit([tone, tone * 0.9, tone * 1.15], () => p.group({ transform: `translate(810 ${v}) scale(${size})` }, () => { for (let i = -4; i < 5; i++) seat(p, [i * 420 + (v === 640 ? 210 : 0), 0]); })); });
  });
  for (const [x, isDown] of [[-30, false], [390, false], [810, true], [1230, false], [1650, false]]) seat(p, [x, y], isDown);
  // Halfway between seats that are 420 apart, and after them, so that an arm covers the edge of
  // the lowered seat.
  for (const x of [180, 600, 1020, 1440]) seatArm(p, x, y);
  // The arms go down to 1330, and the floor cuts them off at 1250, so it has to come after them.
  p.path(`M0 ${y - 40}H1620V1920H0Z`, p.linear(0, y - 50, 0, 1700, [0, '#2E1428'], [1, '#120A18']));
  // He has put down his lantern, and means to stay.
  p.ellipse(708, 1052, 90, 17, '#3A0E28', { opacity: 0.6, blur: 7 }); lantern(p, [704, 800], 1.45);
  // On the lowered seat at 810, whose upper side lies between 1290 - 360 = 930 and 1290 - 190 =
  // 1100.
  p.group({ transform: 'translate(872 1010) scale(0.78)' }, () => {
    p.ellipse(14, 46, 110, 30, '#3A0E28', { opacity: 0.6, blur: 7 });
    p.ellipse(2, 4, 58, 27, 'none', { stroke: '#7A4A30', strokeWidth: 14 }); p.ellipse(0, 0, 58, 27, 'none', { stroke: '#FFE29A', strokeWidth: 8 });
    // Each key hangs from a point just inside the ring: at 44 degrees that is about (40, 22).
    // Transforms work from the last to the first, so a key is sized, turned outwards, and only
    // then flattened to 0.72, which lays the whole fan on the seat.
    for (const [turn, long] of [[18, 1], [44, 1.15], [74, 0.9], [104, 1.1], [132, 0.84]]) p.group({ transform: `translate(${(Math.cos(turn * Math.PI / 180) * 56).toFixed(1)} ${(4 + Math.sin(turn * Math.PI / 180) * 26).toFixed(1)}) scale(1 0.72) rotate(${turn}) scale(${long})` }, () => {
      for (const [tone, w, lift] of [['#6A3A30', 13, 5], ['#E8B060', 11, 0], ['#FFF0BE', 3, -3]]) p.path(`M38 ${lift}H122M104 ${lift}V${lift + 22}M120 ${lift}V${lift + 18}`, 'none', { stroke: tone, strokeWidth: w, strokeLinecap: 'round' });
      p.ellipse(20, 2, 20, 17, 'none', { stroke: '#6A3A30', strokeWidth: 11 }); p.ellipse(20, 0, 20, 17, 'none', { stroke: '#E8B060', strokeWidth: 8 });
    });
  });
  // The dark comes before the flicker, so that the lantern's light isn't dimmed with the rest.
  s.dim([720, 950], 1150, '#0E0820', 0.85);
  s.shine('flickers', 704, 960, 460, 420, '#FFC866', 0.4);
  s.sink('#0E0820', 0.7);
}

/** Behind the curtain. Through its gap one sees them all, and hears nothing. */
function behindCurtain({ p }) {
  // The first five points go down the left edge, the last five up the right one. The loop over the
  // two halves cuts the list at that place, so a new point needs a new cut.
  const gap = [[770, -20, 'c'], [740, 300], [700, 620], [716, 900], [690, 1190, 'c'], [960, 1190, 'c'], [930, 900], [944, 620], [890, 300], [860, -20, 'c']];
  p.path('M0 0H1620V1920H0Z', '#1A0A1C');
  // Another picture, seen through the clip. At 1.5 and with this shift, the gap shows what lies
  // from about 727 to 907 across and 207 to 1013 down in it.
  p.inside(gap, () => p.group({ transform: 'translate(-400 -330) scale(1.5)' }, () => p.body.push('<use href="../stage/full.svg"/>')));
  // The boards, with a strip of that light.
  p.path('M0 1180H1620V1920H0Z', p.linear(0, 1180, 0, 1800, [0, '#5A303C'], [1, '#1E1024']));
  // The seams are 150 apart at the back and 330 in front, and spread from about 805, under the
  // gap.
  for (let i = 0; i < 12; i++) p.path(`M${i * 150 - 20} 1180L${i * 330 - 1010} 1920`, 'none', { stroke: '#1E0E20', strokeWidth: 7, opacity: 0.8 });
  p.fill([[690, 1180, 'c'], [960, 1180, 'c'], [1180, 1920, 'c'], [420, 1920, 'c']], p.linear(0, 1180, 0, 1900, [0, '#FFE0A0', 0.75], [1, '#FFC880', 0.1]), { blur: 12 });
  // From behind it's lined with plain stuff, in deep folds.
  for (const side of [-1, 1]) {
    // `slice` copies, so `reverse` leaves `gap` as it is, and both edges now run from top to
    // bottom. `half` closes the outline outside the picture, at -40 or 1660.
    const edge = side < 0 ? gap.slice(0, 5) : gap.slice(5).reverse(), out = side < 0 ? -40 : 1660, half = [...edge.map(([x, y, c]) => [x, y, c]), [out, 1220, 'c'], [out, -20, 'c']];
    p.fill(half, p.linear(side < 0 ? 0 : 1620, 0, 820, 0, [0, '#2E0E26'], [0.7, '#74203E'], [1, '#B83E50']));
    p.inside(half, () => {
      for (let i = 0; i < 9; i++) {
        // A fold is the edge, moved outwards by 54 and 98 more for each. Two of three also spread
        // towards the hem: fold 2 is 235 away at the top and 265 at 1190.
        const near = edge.map(([x, y]) => [x + side * (54 + i * 98) * (1 + (y / 1190 - 0.5) * 0.06 * (i % 3)), y]);
        // A dark hollow, and 40 nearer to the gap its lit ridge. The first ridge catches the light
        // from the stage; the others fade from 0.46 to 0.18.
        p.brush(near, '#2A0A22', 56, () => 1, { opacity: 0.62, blur: 9 }); p.brush(near.map(([x, y]) => [x - side * 40, y]), i ? '#B8405A' : '#FFB080', 22, () => 1, { opacity: i ? 0.5 - i * 0.04 : 0.8, blur: 6 });
      }
      p.path('M-40 1120H1660V1240H-40Z', p.linear(0, 1100, 0, 1200, [0, '#1A0818', 0], [1, '#1A0818', 0.7]));
    });
    // Outside the clip and after the folds, so that the bright rim keeps its full width.
    p.stroke(edge, '#FFD8A0', 8, { opacity: 0.9 });
  }
  // The ropes that it goes up by.
  for (const [x, tone] of [[322, '#C89A70'], [372, '#A87A5C']]) { p.path(`M${x + 12} -10V1214`, 'none', { stroke: '#12061A', strokeWidth: 20, opacity: 0.5 }); p.path(`M${x} -10V1214`, 'none', { stroke: '#5A3034', strokeWidth: 19 }); p.path(`M${x} -10V1214`, 'none', { stroke: tone, strokeWidth: 13, strokeDasharray: '17 6' }); }
  // Covers the ends of the ropes, which stop at 1214.
  p.path('M286 1250H412V1300H286Z', '#12061A', { opacity: 0.6, blur: 8 }); p.path('M280 1206H408V1286H280Z', p.linear(0, 1206, 0, 1286, [0, '#B8785A'], [0.2, '#7A4440'], [1, '#3A1C2C'])); p.path('M280 1208H408', 'none', { stroke: '#F0B48C', strokeWidth: 5 });
  p.glow(820, 520, 330, 700, '#FFDA9A', 0.26);
}

/** It's so quiet that one hears Vivienne's earring. */
function earring(s) {
  const { p } = s, [x, y] = [800, 700];
  s.ground(() => boards(p, [x, y + 60], [560, 380]));
  // That's how far one hears it.
  for (const [r, opacity] of [[210, 0.5], [330, 0.32], [460, 0.18]]) p.ellipse(x + 10, y + 150, r, r * 0.46, 'none', { stroke: '#FFE6B8', strokeWidth: 6, opacity });
  p.ellipse(x + 40, y + 190, 170, 40, '#12061A', { opacity: 0.65, blur: 14 }); p.ellipse(x + 50, y + 180, 90, 20, '#5AE0A0', { opacity: 0.5, blur: 9 });
  p.group({ transform: `translate(${x} ${y}) rotate(14) scale(1.25)` }, () => {
    p.path('M-6 -150Q-10 -236 34 -242Q78 -240 66 -176', 'none', { stroke: '#7A4628', strokeWidth: 14, strokeLinecap: 'round' }); p.path('M-8 -152Q-12 -238 32 -244Q76 -242 64 -178', 'none', { stroke: '#FFE29A', strokeWidth: 8, strokeLinecap: 'round' });
    p.ellipse(0, -118, 37, 37, '#8A5230'); p.ellipse(-2, -121, 35, 35, p.linear(-30, -150, 30, -90, [0, '#FFF0BE'], [1, '#C8843E'])); p.ellipse(-2, -121, 23, 23, p.radial(-10, -130, 36, [0, '#D8FFE6'], [0.4, '#3EC88A'], [1, '#0E5A4A']));
    p.path('M0 -84V-60', 'none', { stroke: '#E8B060', strokeWidth: 9 });
    const drop = 'M0 -70L58 10L70 76L38 132L0 146L-38 132L-70 76L-58 10Z';
    // Two wide strokes of the same outline give the setting. Half of each lies outside: 13 dark
    // and 9 gold, so 4 of the dark stay visible. The green then covers the inner halves.
    p.path(drop, '#8A5230', { stroke: '#8A5230', strokeWidth: 26, strokeLinejoin: 'round' }); p.path(drop, '#F0C068', { stroke: '#F0C068', strokeWidth: 18, strokeLinejoin: 'round' });
    p.path(drop, '#1E9A6E');
    // Seven facets round a middle one, the last. They share their corners with each other and with
    // `drop`, so a corner has to be moved in all of them. Those on the left are the lighter ones.
    for (const [d, tone] of [['M0 -70L58 10L28 26L0 -10Z', '#4AD89A'], ['M0 -70L-58 10L-28 26L0 -10Z', '#B8FFD8'], ['M58 10L70 76L32 80L28 26Z', '#168A62'], ['M-58 10L-70 76L-32 80L-28 26Z', '#6AE8B0'], ['M70 76L38 132L20 106L32 80Z', '#0C5A48'], ['M-70 76L-38 132L-20 106L-32 80Z', '#2EB07E'], ['M-38 132L0 146L38 132L20 106H-20Z', '#0E6A52'], ['M0 -10L28 26L32 80L20 106H-20L-32 80L-28 26Z', '#34C48C']]) p.path(d, tone);
    p.path('M-18 10L-22 70L-8 84L0 12Z', '#E8FFF2', { opacity: 0.8 });
  });
  // Outside the turned group, so these places are counted straight from `x` and `y`. Each star is
  // drawn about the same point that it moves about, and the unequal times keep the two from
  // flashing in step.
  for (const [u, v, size, seconds] of [[x - 70, y - 20, 74, 2.6], [x + 66, y - 246, 48, 3.3]]) p.moves('dazzle', [u, v], seconds, () => p.path(`M${u} ${v - size}Q${u} ${v} ${u + size} ${v}Q${u} ${v} ${u} ${v + size}Q${u} ${v} ${u - size} ${v}Q${u} ${v} ${u} ${v - size}Z`, '#FFFFFF'));
  s.sink(...hall);
}

/**
 * Each `draw` gets the whole scene `s`; `behindCurtain` takes just `p` from it.
 */
export const encores = {
  // There are eighty-eight of them.
  'stage/keys': { draw: keyboard },
  // It's quiet. They pay on time.
  'stage/lessons': { draw: lessons },
  // A pencil falls out.
  'stage/pencil': { draw: dropped },
  // It's eleven, and it never did anything to anybody.
  'stage/eleven': { draw: pageEleven },
  // The caretaker says it again, and sits down.
  'stage/caretaker': { draw: lastRound },
  // Four hundred people are quiet in four hundred ways.
  'stage/curtain': { draw: behindCurtain },
  // One hears Vivienne lose an earring.
  'stage/earring': { draw: earring },
};
