// The ninth of November in "Mooring Lights": what its lines tell of, from near.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { depth } from './depth.js';
import { scrawl } from './glimpses.js';

/** Where she tore, from the deck to below the water: how far each splinter stands out. */
const tear = [[6, -150], [-18, -118], [14, -104], [-8, -76], [30, -66], [-14, -42], [18, -24], [-24, -6], [10, 14], [-16, 40], [20, 62], [0, 140]];

/** The Constance from the side, with her bow to the left; the point between her two halves is [0, 0], on the water. */
function constance(p) {
  // The masts and ropes go in first because their feet reach down to or below the deck line: the
  // fore mast ends at -110, where the hull's edge is near -137, and the hull painted later hides
  // the end.
  const rig = { stroke: '#2A1E48', strokeLinecap: 'round' };
  // Her masts, with what holds them.
  p.path('M-270 -110V-430M390 -130V-390', 'none', { ...rig, strokeWidth: 13 });
  p.path('M-270 -400L-500 -196M-270 -400L-90 -116M390 -370L540 -176M390 -370L250 -300M-270 -180L-130 -330', 'none', { ...rig, strokeWidth: 4 });
  // The house on her deck, and the funnel.
  p.path('M214 -250L222 -400H296L304 -250Z', p.linear(214, 0, 304, 0, [0, '#C87A72'], [0.4, '#8A3E58'], [1, '#3E1E44'])); p.path('M219 -350L221 -374H297L299 -350Z', '#F0D8C0');
  // Both blocks stop where something painted later covers them: the lower one runs to -100, which
  // is below the deck edge of about -112 to -130, so the hull hides its foot.
  p.path('M96 -100V-214H360V-100Z', p.linear(96, 0, 360, 0, [0, '#E8D0D0'], [0.5, '#A48CB0'], [1, '#5A4880'])); p.path('M120 -214V-286H250V-214Z', p.linear(120, 0, 250, 0, [0, '#F4DCD4'], [1, '#8C78A4']));
  // The first strip runs from -220 to -208 and so lies over the seam at -214, where the two blocks
  // of the house meet; the second caps the upper block, whose top is -286.
  p.path('M84 -220H372V-208H84ZM108 -296H262V-282H108Z', '#3A2A58');
  for (const x of [134, 176, 218]) p.path(`M${x} -270h24v30h-24Z`, '#FFD98A');
  for (const x of [122, 172, 222, 272, 322]) p.ellipse(x, -158, 12, 12, '#FFD98A');
  p.path('M-212 -112V-144H-96V-112ZM-400 -130V-160H-318V-122Z', '#6A5080');
  // The top edge runs from the bow at -540 to the stern at 560, and the outline comes back at 140,
  // well under the water line at 0. The same points serve for the fill and as the limit for the
  // planks.
  const hull = [[-540, -210, 'c'], [-420, -164], [-200, -124], [0, -112], [260, -116], [440, -140], [560, -186, 'c'], [548, -60], [470, 140, 'c'], [-420, 140, 'c'], [-490, -40]];
  p.fill(hull, p.linear(0, -190, 0, 90, [0, '#8A6088'], [0.35, '#5A3A66'], [1, '#221842']));
  p.inside(hull, () => {
    // The plank lines start and end beyond the hull, at -560 and 580, and count on inside to cut
    // them. They step by 29 or 30 at the ends but 26 amidships, so they fan out a little: at the
    // bow from -181 to 22, in the middle from -88 to 94.
    for (let k = 1; k < 9; k++) p.stroke([[-560, -210 + k * 29], [-300, -146 + k * 27], [0, -114 + k * 26], [300, -120 + k * 26], [580, -190 + k * 30]], '#1E143A', 4, { opacity: 0.65 });
    p.stroke([[-540, -204], [-420, -160], [-200, -120], [0, -108], [260, -112], [440, -136], [560, -182]], '#F4C8B8', 12, { opacity: 0.85 });
  });
  // The height follows the curve of the deck: x = 120 gives -70.8, and x = 440 gives -83.6. The
  // list has nothing between -150 and 120, which keeps the lamps clear of the tear and of the lit
  // strip behind it.
  for (const x of [-360, -290, -220, -150, 120, 200, 280, 360, 440]) p.ellipse(x, -66 - Math.abs(x) * 0.04, 10, 10, '#FFCF7C');
}

/** One half of her: 1 is the stern, -1 the bow. Behind the splinters there is still light. */
function half(p, side, [x, y], angle) {
  // Both halves are cut along the same tear, so their edges match. The value 700 lies beyond
  // either end of the ship, which spans -540 to 560, so the cut takes off nothing but the other
  // half.
  const edge = tear.map(([u, v]) => [u, v, 'c']), far = side * 700;
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(0.95)` }, () => {
    // The shape goes down the tear, out to the far side and back over the top at -520, higher than
    // the masts at -430. The whole ship is then drawn within it and only one side stays.
    p.inside([...edge, [far, 160, 'c'], [far, -520, 'c'], [6, -520, 'c']], () => {
      constance(p);
      // The tear is moved into this half by 46, 62 or 78 in turn. It is reversed so that edge and
      // inner together go down one side and up the other; in the same order the two runs would
      // cross.
      const inner = edge.map(([u, v], i) => [u + side * (46 + i % 3 * 16), v, 'c']).reverse();
      // The tear starts at -150, above the deck, so this box holds the light between the deck at
      // -112 and the bottom at 140.
      p.inside('M-90 -112H90V140H-90Z', () => {
        p.fill([...edge, ...inner], p.linear(0, 0, side * 80, 0, [0, '#FFF0B8'], [0.6, '#F2A85A'], [1, '#8A4448']));
        p.path(`M0 -46H${side * 60}M0 12H${side * 60}`, 'none', { stroke: '#7A3A40', strokeWidth: 9 });
      });
    });
    // Splinters point out of their own half, across the gap, so they are drawn after the inside
    // call that would cut them off. For the stern at u = 30 the root is at 36 and the tip at 4.
    // The slice leaves out the first point and the last three.
    for (const [u, v] of tear.slice(1, 9)) p.path(`M${u + side * 6} ${v - 5}L${u - side * 26} ${v - 1}L${u + side * 6} ${v + 5}Z`, '#F8CE90');
  });
}

/** She breaks in half in open water, slowly. */
function inTwo(s) {
  // One run of numbers serves the waves, stars, foam and glitter. An extra call to random changes
  // what everything drawn after it receives.
  const { p } = s, random = dice(31);
  // Waves grow as they come nearer. At y = 572 the half width is about 6 to 22 and the stroke
  // about 2; at y = 1420 they are 108 to 378 and about 12. Keep from above 520, or the widths turn
  // negative. One wave in three is dark.
  const waves = (from, to, count) => { for (let i = 0; i < count; i++) { const t = random(), y = from + (to - from) * t, w = (y - 520) * (0.12 + random() * 0.3), x = random() * 1760 - 70; p.brush([[x - w, y + 4], [x, y - 3], [x + w, y + 5]], i % 3 ? '#9AA2E0' : '#10143E', 2 + (y - 560) * 0.012, undefined, { opacity: 0.45 }); } };
  s.ground(() => {
    p.path('M0 0H1620V570H0Z', p.linear(0, 0, 0, 570, [0, '#110F38'], [0.55, '#2E2868'], [1, '#77609E']));
    // The leading plus turns the text from toFixed back into a number, with two decimals at most.
    for (let i = 0; i < 70; i++) { const r = 1.2 + random() * 2.2; p.ellipse(random() * 1620, random() * 420, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
    p.group({ blur: 10 }, () => { for (const [x, y, w] of [[260, 470, 420], [1330, 500, 460], [980, 430, 260]]) p.ellipse(x, y, w, 26, '#8A74B4', { opacity: 0.6 }); });
    p.path('M0 560H1620V1920H0Z', p.linear(0, 560, 0, 1500, [0, '#6A62A8'], [0.12, '#444488'], [0.4, '#262A66'], [1, '#0C1036']));
    // These far waves belong to the background, behind the ship; the nearer ones come after her,
    // further down.
    waves(572, 800, 90);
  });
  // Somebody's lamp is burning, and goes over her.
  p.group({ 'data-light': 'breathes' }, () => p.fill([[-80, 96, 'c'], [1700, 330, 'c'], [1700, 1010, 'c'], [-80, 150, 'c']], p.linear(0, 100, 1620, 560, [0, '#FFF0C0', 0.75], [0.55, '#FFE2B0', 0.34], [1, '#FFE2B0', 0.1]), { blur: 14 }));
  p.glow(810, 800, 420, 210, '#FFC070', 0.55);
  // The smoke is set in page coordinates, by the funnel of the turned stern half, whose mouth
  // comes to about [986, 415]. If that half is moved or turned, this has to be moved by hand. The
  // function lets the stroke swell from a quarter of its width at the funnel to the whole at the
  // top.
  p.moves('waft', [1030, 400], 7, () => p.brush([[1032, 404], [1080, 310], [1030, 220], [1120, 130], [1100, 30]], '#B8A4CC', 96, t => 0.25 + t * 0.75, { opacity: 0.4, blur: 12 }));
  // The sea comes up to her deck there.
  for (const x of [540, 1110]) p.ellipse(x, 872, 230, 40, '#0C1036', { opacity: 0.5, blur: 22 });
  // The lower edge of this shape is the water line, between about 840 and 872. Whatever part of
  // the halves lies deeper is cut away, which is why their hulls can be drawn whole.
  p.inside('M0 0H1620V840Q1500 850 1380 842T1140 846T940 852T810 872T680 854T470 846T240 844T0 842Z', () => {
    // A positive angle turns clockwise, and this half lies to the left of its point, so the bow
    // goes up: [-500, 0] shrinks to -475 and rises by about 162, to y = 684. The broken end stays
    // at the water.
    half(p, -1, [744, 846], 20);
    // The stern lies to the right and needs the opposite sign to rise too. With both ends up, the
    // two halves lean into the break between them.
    half(p, 1, [862, 850], -17);
  });
  // Foam covers the hard cut at the water line, so it must follow the halves. Over its seven rows
  // it thins from 8 to 4.4 and fades from 0.7 to 0.22.
  for (const [x, w] of [[470, 300], [1150, 300], [810, 150]]) for (let k = 0; k < 7; k++) { const u = x + (random() - 0.5) * w, y = 848 + k * 7 + random() * 10; p.brush([[u - w * 0.3, y], [u, y - 6], [u + w * 0.3, y + 2]], '#E4E0FF', 8 - k * 0.6, undefined, { opacity: 0.7 - k * 0.08 }); }
  waves(880, 1420, 120);
  // Each plank has its middle on [x, y]; w is half its length, and a its turn in degrees. The dark
  // bar lies a little lower and is painted first, as the plank's shadow on the water.
  for (const [x, y, w, a] of [[640, 926, 84, -8], [952, 958, 110, 12], [716, 1010, 70, 20], [1060, 908, 56, -14]]) p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.path(`M${-w} 8H${w}V18H${-w}Z`, '#0C1036', { opacity: 0.7 }); p.path(`M${-w} -5L${w - 12} -7L${w} 3L${w - 16} 9H${-w + 10}Z`, '#B07A78'); p.path(`M${-w} -5L${w - 12} -7`, 'none', { stroke: '#FFD8A8', strokeWidth: 4 }); });
  // The glitter is dealt out to two motions, even streaks to the first and odd ones to the second,
  // so neighbours don't move as one. The opacity falls to 0.1 at k = 25; from k = 29 on it would
  // be below zero.
  for (const [i, motion] of ['drift', 'drift_back'].entries()) p.moves(motion, [810, 860], 6 + i, () => { for (let k = i; k < 26; k += 2) { const w = (26 + k * 3) * (0.5 + random()), x = 810 + (random() - 0.5) * (40 + k * 7), y = 884 + k * 14; p.brush([[x - w, y], [x, y - 3], [x + w, y]], '#FFC878', 10, undefined, { opacity: +(0.85 - k * 0.03).toFixed(2) }); } });
  s.sink('#0A0C30', 0.8);
}

/** What is left of a pear; it stands on the point. */
function core(p, [x, y], size) {
  // The pear is drawn with its foot at [0, 0] and its top at -318. The waist, about 42 to each
  // side, is where it has been eaten.
  const flesh = [[-74, -18], [-92, -56], [-70, -92, 'c'], [-44, -128], [-42, -176], [-60, -214, 'c'], [-56, -262], [-30, -304], [0, -318], [32, -300], [54, -258], [56, -216, 'c'], [38, -180], [42, -126], [72, -90, 'c'], [94, -54], [74, -16], [36, -2], [-36, -2]];
  // One gradient, measured from -90 to 90, colours the skin at both ends, so the light falls alike
  // on the top and the bottom.
  const skin = p.linear(-90, 0, 90, 0, [0, '#FFE27A'], [0.4, '#D8B448'], [0.85, '#9A8440'], [1, '#C89A4C']);
  p.group({ transform: `translate(${x} ${y}) scale(${size}) rotate(-7)` }, () => {
    p.fill(flesh, p.linear(-90, 0, 90, 0, [0, '#FFFBE0'], [0.5, '#F4DCA4'], [0.85, '#B88A58'], [1, '#FFC070']));
    // The teeth marks and both pieces of skin run over the outline and are cut to it here. Flesh
    // was filled first over the whole shape, and it stays bare between the lower skin, from about
    // -76 down, and the upper, which ends near -238.
    p.inside(flesh, () => {
      // Teeth have been here.
      for (const [u, v, r] of [[-70, -116, 26], [-54, -150, 22], [-56, -186, 24], [66, -112, 26], [52, -146, 22], [54, -184, 24]]) p.ellipse(u, v, r, r * 0.9, '#C89A62', { opacity: 0.4 });
      p.fill([[0, -214], [-17, -180], [-20, -132], [-10, -96], [0, -84], [12, -96], [22, -132], [17, -180]], '#D2A468'); p.fill([[0, -200], [-9, -170], [-11, -132], [0, -100], [12, -132], [9, -170]], '#9A6A44');
      p.fill([[-110, -60, 'c'], [-70, -76], [0, -56], [70, -76], [110, -60, 'c'], [110, 10, 'c'], [-110, 10, 'c']], skin);
      p.fill([[-80, -250, 'c'], [-30, -240], [0, -254], [34, -238], [80, -250, 'c'], [60, -340, 'c'], [-60, -340, 'c']], skin);
      // Odd freckles fall between -8 and -50, even ones between -262 and -308. Those are the two
      // bands where skin is left, so the eaten part gets none.
      for (let i = 0, random = dice(5); i < 46; i++) { const v = i % 2 ? -8 - random() * 42 : -262 - random() * 46; p.ellipse(-80 + random() * 160, v, 2.4, 2, '#8A5A34', { opacity: 0.6 }); }
      p.brush([[-78, -26], [-82, -50], [-66, -64]], '#FFFDE0', 11, undefined, { opacity: 0.8 }); p.brush([[-44, -256], [-34, -288], [-16, -304]], '#FFFDE0', 10, undefined, { opacity: 0.8 });
    });
    for (const [u, v, a] of [[-9, -152, 10], [11, -138, -12]]) p.group({ transform: `translate(${u} ${v}) rotate(${a})` }, () => { p.fill([[0, -20, 'c'], [8, 4], [0, 14], [-8, 4]], '#3A1A1E'); p.path('M-3 -6Q-5 2 -2 8', 'none', { stroke: '#C88A6A', strokeWidth: 2.6, strokeLinecap: 'round' }); });
    // The stalk goes up to -386, far over the outline, so it has to stay out of the inside call.
    // The lighter stroke lies on the dark one and leaves a dark rim.
    p.stroke([[0, -312], [6, -350], [26, -386]], '#3A2020', 15); p.stroke([[-2, -316], [4, -352], [23, -384]], '#A8703E', 7);
  });
}

/** A low fire of three logs; it lies on the point. */
function embers(p, [x, y]) {
  p.glow(x, y - 40, 130, 110, '#FF9A3A', 0.9);
  // Each flame moves about its own foot, [x + u, y]. Flames come before the logs, which then cover
  // those feet.
  for (const [u, high, wide, seconds] of [[-46, 62, 25, 1.3], [40, 70, 27, 1.6], [-6, 104, 34, 1.1]]) p.moves('flicker', [x + u, y], seconds, () => {
    // The layers go from large to small, or the outer colour would hide the inner ones. All three
    // stand on the same foot: the flame of 104 holds one of about 69 and one of about 37.
    for (const [k, tone] of [[1, '#FF8A2E'], [0.66, '#FFC04A'], [0.36, '#FFF4C4']]) p.fill([[x + u + 6, y - high * k, 'c'], [x + u + wide * k, y - high * k * 0.36], [x + u, y], [x + u - wide * k, y - high * k * 0.3]], tone);
  });
  for (const [u, v, w, a] of [[-34, -6, 60, 8], [36, -8, 58, -10], [0, 0, 74, 2]]) p.group({ transform: `translate(${x + u} ${y + v}) rotate(${a})` }, () => { p.path(`M${-w} -9H${w}V9H${-w}Z`, '#4A1E22'); p.path(`M${-w} -9H${w}`, 'none', { stroke: '#FF8A3A', strokeWidth: 5 }); });
}

/** On the hearth, before a fire that somebody has kept in. */
function pearCore(s) {
  const { p } = s, random = dice(14);
  s.place('cottage/room.svg', { zoom: 2.9, at: [1092, 1000], blur: 7 }, () => embers(p, [1088, 1018]));
  s.ground(() => {
    p.path('M0 1000H1620V1920H0Z', p.linear(0, 1000, 0, 1600, [0, '#E89A62'], [0.16, '#A8625A'], [0.5, '#5E3850'], [1, '#1E1028']));
    // The gaps between the joints grow from 96 to 144 and the lines from 5 to 9, because the
    // hearth comes towards us.
    for (const [y, w] of [[1000, 5], [1096, 7], [1240, 9]]) p.stroke([[0, y], [700, y + 4], [1620, y - 2]], '#3A1C34', w, { opacity: 0.7 });
    // These seams spread out from x = 810 as they come nearer: 280 away becomes 380, and 560
    // becomes 770. A new one should widen by about the same share, or the floor looks bent.
    for (const [u, v] of [[810, 810], [530, 430], [1090, 1190], [250, 40], [1370, 1580]]) p.path(`M${u} 1000L${v} 1240`, 'none', { stroke: '#3A1C34', strokeWidth: 7, opacity: 0.6 });
    for (let i = 0; i < 90; i++) { const x = random() * 1620, y = 1010 + random() * 330, w = 6 + random() * 30; p.brush([[x, y], [x + w, y + 2]], i % 2 ? '#FFC08A' : '#3A1C34', 4, undefined, { opacity: 0.35 }); }
  });
  s.shine('flickers', 810, 900, 620, 420, '#FFB050', 0.6);
  // Its shadow falls towards us.
  p.fill([[716, 1150, 'c'], [880, 1150, 'c'], [960, 1330], [900, 1480], [700, 1480], [630, 1330]], '#1A0A20', { opacity: 0.5, blur: 16 });
  // The foot stands at 1166, a little below the shadow's upper edge at 1150, so the shadow has to
  // be down already. At 1.62 the 318 of the pear becomes about 515 on the page.
  core(p, [800, 1166], 1.62);
  s.sink('#1A0A20', 0.7);
}

/** A shape on the ground, from points [right, away] in centimetres. */
const onGround = (view, points) => points.map(([x, z, c]) => [...view.seen([x, 0, z]), c]);

/** Somebody has gone along the quay, and stepped round every puddle. */
function roundPuddles(s) {
  // Ground is measured in centimetres, right and away, seen from 165 high with the horizon at y =
  // 330. By the reckoning that high uses below, a point z away lies 900 * 165 / z under the
  // horizon: z = 560 gives 265, so y = 595, just inside the ground that starts at 590.
  const { p } = s, view = depth({ at: [810, 330], eye: 165, zoom: 900 }), random = dice(27);
  // Fourteen points go round an ellipse, r wide and long deep, pushed in or out by up to 26
  // percent. The puddle's own place shifts the waves, so each gets its own shape without dice, and
  // a larger k gives the same shape again, only bigger.
  const blot = ([x, z], r, long, k = 1) => Array.from({ length: 14 }, (_, i) => { const a = i / 14 * 2 * Math.PI, q = k * (1 + 0.16 * Math.sin(a * 3 + x) + 0.1 * Math.sin(a * 5 + z)); return [x + Math.cos(a) * r * q, z + Math.sin(a) * long * q]; });
  s.place('saltmere/rain.svg', { zoom: 1.5, at: [700, 1130], blur: 4 });
  s.ground(() => {
    p.path('M0 590H1620V1920H0Z', p.linear(0, 590, 0, 1500, [0, '#B4BAC8'], [0.25, '#929AB0'], [0.7, '#6E7694'], [1, '#3A4264']));
    // The rows go from z = 560 to z = 100, and the last joints reach 54. The distance must stay
    // above zero, since both the view and the line widths divide by it: 1400 / z is 2.5 at the
    // back and 14 in front.
    for (let row = 0, z = 560; z > 70; z -= 46, row++) {
      p.path(view.rail([-900, 0, z], [900, 0, z]), 'none', { stroke: '#343A58', strokeWidth: +(1400 / z).toFixed(1), opacity: 0.6 });
      // Every second row starts 42 further on, half a stone, so the upright joints don't line up.
      for (let x = -840 + row % 2 * 42; x < 900; x += 84) p.path(view.rail([x, 0, z], [x, 0, z - 46]), 'none', { stroke: '#343A58', strokeWidth: +(1400 / z).toFixed(1), opacity: 0.6 });
    }
    // The power of 1.5 draws more of the marks near to us. Sideways they reach as far as they are
    // away, which spreads them over the same width of the page at any distance.
    for (let i = 0; i < 260; i++) { const z = 90 + random() ** 1.5 * 440, [x, y] = view.seen([(random() - 0.5) * z * 2, 0, z]), w = (4 + random() * 12) * 300 / z; p.brush([[x - w, y], [x + w, y + 1]], i % 3 ? '#D4DCEA' : '#343A58', 900 / z, undefined, { opacity: 0.35 }); }
  });
  for (const [at, r, long, lamp] of [[[-38, 186], 40, 20, 0.3], [[44, 266], 44, 24, 0.6], [[-52, 362], 54, 30, 0.9], [[60, 480], 60, 36, 0.4], [[112, 184], 30, 16, 0.2], [[-140, 262], 36, 22, 0.4]]) {
    // This is how far the near edge lies below the middle on the page. For the first puddle it is
    // 148500 / 166 - 148500 / 186, about 96; for the one at 480 it is about 25. Light and rings
    // are sized by it. The 900 and 165 repeat those of the view and must change with them; long
    // must stay less than the distance.
    const outline = onGround(view, blot(at, r, long)), [x, y] = view.seen([at[0], 0, at[1]]), high = 900 * 165 / (at[1] - long) - 900 * 165 / at[1];
    // The stones are dark round it, where they are only wet.
    p.fill(onGround(view, blot(at, r, long, 1.16)), '#3A4264', { opacity: 0.7, blur: 9 });
    p.fill(outline, p.linear(0, y - high, 0, y + high, [0, '#C4CCD8'], [0.5, '#8896B4'], [1, '#505E88']));
    p.inside(outline, () => {
      p.glow(x - 30, y - high * 0.2, high * 2.2, high * 1.1, '#FFD08A', lamp);
      for (const k of [0.22, 0.4]) p.ellipse(x + high * 0.6, y + high * 0.1, high * k * 2.4, high * k * 0.9, 'none', { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.6 });
      // Only the inner half of this stroke remains, so the rim darkens the water and not the
      // stones.
      p.fill(outline, 'none', { stroke: '#2A3050', strokeWidth: 7, opacity: 0.5 });
    });
  }
  // Narrow soles, and heels that have been mended.
  const way = z => 38 * Math.cos((z - 186) / 86 * Math.PI);
  // The way swings between 38 and -38 and turns every 86: it is at 38 when z = 186, where the
  // puddle lies at -38, and at -38 when z = 272, beside the one at 44. Moving a puddle means
  // changing the way too. Fifteen steps follow, left foot first.
  for (let z = 148, i = 0; z < 540; z += 27, i++) {
    // The heading comes from the slope of the way over 16 centimetres. Each print is first set 7
    // to its own side, then turned to that heading, so the feet stay apart in the bends as well.
    const turn = Math.atan((way(z + 8) - way(z - 8)) / 16), foot = i % 2 ? 1 : -1, to = points => onGround(view, points.map(([u, v, c]) => [way(z) + (u + foot * 7) * Math.cos(turn) + v * Math.sin(turn), z + v * Math.cos(turn) - (u + foot * 7) * Math.sin(turn), c]));
    // A sole from -2 to 16 and a heel from -14 to -6 leave a gap for the arch. The pale copy,
    // shifted by less than a centimetre, goes under the dark one and shows as a wet edge.
    for (const part of [[[-3.6, -2], [-4.6, 6], [-2.6, 14], [0.6 * foot, 16], [3, 13], [4.6, 6], [3.4, -2]], [[-3.6, -12], [-3.8, -6, 'c'], [3.8, -6, 'c'], [3.6, -12], [0, -14]]]) { p.fill(to(part.map(([u, v, c]) => [u + 0.5, v - 0.8, c])), '#F0F4FF', { opacity: 0.6 }); p.fill(to(part), '#1E2444', { opacity: 0.9 }); }
  }
  p.falls('rain');
  s.sink('#1B2238', 0.65);
}

/** His good one: it hangs on its nail, and a lamp shines on it. */
function goodCoat(s) {
  const { p } = s, wool = { base: '#3C4A7C', dark: '#161B42', light: '#7284B8', weave: 'twill' }, brass = ['#FFF0B8', '#E0A850', '#7A4A2C'];
  s.place('boathouse/night.svg', { zoom: 1.8, at: [700, 900], blur: 8 });
  s.ground(() => {
    // The post that the nail is in.
    p.path('M610 0H1030V1920H610Z', p.linear(610, 0, 1030, 0, [0, '#E8A470'], [0.3, '#A8624E'], [1, '#4A2840']));
    const random = dice(9);
    for (let i = 0; i < 16; i++) { const x = 624 + i * 26; p.stroke([[x, -10], [x + random() * 16 - 8, 300], [x + random() * 16 - 8, 1000], [x, 1930]], i % 3 ? '#4A2434' : '#F0B080', 2 + random() * 5, { opacity: 0.4 }); }
    p.glow(560, 340, 620, 560, '#FFC888', 0.4);
  });
  // Everything is counted from the middle of the coat at 810, and side, -1 or 1, mirrors it. The
  // hem of the body is the exception: its points differ from left to right.
  const sleeve = side => [[810 + side * 150, 330], [810 + side * 262, 430], [810 + side * 322, 640], [810 + side * 344, 940], [810 + side * 338, 1230, 'c'], [810 + side * 214, 1246, 'c'], [810 + side * 196, 900], [810 + side * 170, 560]];
  const body = [[724, 262], [640, 340], [574, 470], [556, 760], [534, 1100], [506, 1400, 'c'], [610, 1424], [720, 1408], [850, 1430], [980, 1408], [1114, 1400, 'c'], [1086, 1100], [1064, 760], [1046, 470], [980, 340], [896, 262]];
  p.fill(body.map(([x, y, c]) => [x + 60, y + 40, c]), '#140A24', { opacity: 0.55, blur: 20 });
  // Each piece is given the same from and to, so that the light runs over the coat as over one
  // cloth. What comes in more is spread last and wins over these settings.
  const sewn = (outline, more) => cloth(p, wool, outline, { from: [500, 300], to: [1160, 900], rim: false, soft: 14, width: 20, ...more });
  // Sleeves come before the body, which then covers their inner edges at the shoulder.
  for (const side of [-1, 1]) {
    // Only the right sleeve gets a shade, as the lamp is on the left; its points are page
    // coordinates and not mirrored.
    sewn(sleeve(side), { folds: [[[810 + side * 190, 480], [810 + side * 250, 620], [810 + side * 320, 680]], [[810 + side * 200, 760], [810 + side * 260, 840], [810 + side * 334, 850]]], shades: side > 0 ? [[[1040, 420], [1180, 640], [1180, 1260], [1090, 1260], [1090, 760]]] : [] });
    p.path(`M${810 + side * 206} 1130L${810 + side * 342} 1116`, 'none', { stroke: wool.dark, strokeWidth: 8, opacity: 0.8 });
    // The dark opening is centred between the sleeve's two lower corners: 338 and 214 give 276,
    // 1230 and 1246 give 1238. Move those and this has to follow.
    p.group({ transform: `rotate(${side * -4} ${810 + side * 276} 1238)` }, () => p.ellipse(810 + side * 276, 1238, 62, 15, '#0A0A26'));
  }
  sewn(body, { folds: [[[610, 480], [640, 800], [590, 1380]], [[1000, 520], [980, 860], [1030, 1300]], [[700, 1000], [690, 1200], [700, 1400]], [[900, 1240], [920, 1320], [910, 1400]]], shades: [[[960, 360], [1080, 480], [1120, 1560], [980, 1560], [1000, 900]]] });
  p.stroke([[846, 700], [852, 1100], [850, 1424]], wool.dark, 9); p.stroke([[838, 700], [844, 1100], [842, 1422]], wool.light, 4, { opacity: 0.7 });
  // A collar from another time, lined with velvet.
  p.fill([[730, 270], [810, 300], [890, 270], [870, 400], [822, 560, 'c'], [760, 420]], '#16102E');
  for (const side of [-1, 1]) {
    // The lower tip isn't mirrored: it is at 844 on the right and 816 on the left, so both lapels
    // end by the front edge, which lies right of the middle. The right one is drawn last and lies
    // on top.
    const lapel = [[810 + side * 76, 236], [810 + side * 170, 316], [810 + side * 246, 436, 'c'], [810 + side * 190, 500, 'c'], [810 + side * 216, 560, 'c'], [810 + side * 110, 660], [810 + (side > 0 ? 34 : 6), 760, 'c'], [810 + side * 36, 560], [810 + side * 54, 380]];
    p.fill(lapel.map(([x, y, c]) => [x + 10, y + 16, c]), '#0A0A2A', { opacity: 0.55, blur: 7 });
    sewn(lapel, { folds: [[[810 + side * 70, 300], [810 + side * 96, 430], [810 + side * 60, 620]]] });
    p.fill([[810 + side * 60, 226], [810 + side * 150, 290], [810 + side * 246, 430, 'c'], [810 + side * 188, 498, 'c'], [810 + side * 110, 420], [810 + side * 52, 350]], p.linear(560, 240, 1060, 500, [0, '#5A5C9A'], [0.5, '#2A2A62'], [1, '#141438']));
    // Points 3 to 6 are the outer edge from the notch down to the tip. The slice keeps just x and
    // y and drops the corner mark.
    p.stroke(lapel.slice(3, 7).map(q => q.slice(0, 2)), wool.light, 4, { opacity: 0.8 });
  }
  p.fill([[744, 236], [810, 268], [876, 236], [866, 210], [810, 226], [754, 210]], '#3A3C7A');
  for (const side of [-1, 1]) for (const y of [800, 980, 1160]) {
    const x = 848 + side * 104;
    // The bright spot sits up and to the left, the shadow down and to the right, in keeping with
    // the lamp.
    p.ellipse(x + 7, y + 10, 33, 33, '#0A0A2A', { opacity: 0.6 }); p.ellipse(x, y, 32, 32, p.radial(x - 12, y - 14, 50, [0, brass[0]], [0.5, brass[1]], [1, brass[2]]));
    p.ellipse(x, y, 24, 24, 'none', { stroke: brass[2], strokeWidth: 3, opacity: 0.7 });
    p.path(`M${x} ${y - 13}V${y + 14}M${x - 8} ${y - 6}H${x + 8}M${x - 13} ${y + 4}Q${x - 11} ${y + 15} ${x} ${y + 15}Q${x + 11} ${y + 15} ${x + 13} ${y + 4}`, 'none', { stroke: brass[2], strokeWidth: 4, strokeLinecap: 'round' });
  }
  // Its loop, and the nail.
  p.stroke([[772, 224], [790, 150], [812, 132], [834, 150], [850, 224]], '#0E0E30', 15); p.stroke([[772, 224], [790, 150], [812, 132], [834, 150], [850, 224]], '#5A6AB0', 8);
  p.path('M806 122L826 108L846 150L828 156Z', '#3A2A38'); p.ellipse(838, 122, 25, 23, p.radial(830, 112, 34, [0, '#F4E4E0'], [0.5, '#9A8C9C'], [1, '#3A3048']));
  s.shine('flickers', 470, 420, 560, 560, '#FFCE90', 0.3);
  s.sink('#1A0E18', 0.75);
}

/** The page goes into the lantern. */
function burningPage(s) {
  const { p } = s, random = dice(16), iron = p.linear(500, 0, 1120, 0, [0, '#2A1E38'], [0.2, '#B8845C'], [0.4, '#5A3A48'], [0.8, '#2A1A34'], [1, '#8A5A50']);
  s.place('unlit/harbor.svg', { zoom: 1.6, at: [860, 760], blur: 9, dark: 0.3 });
  p.glow(810, 700, 900, 860, '#FF9A4A', 0.5);
  // One path is drawn twice, broad and dark, then narrow and bright. The handle's ends at y = 800
  // are covered later by the iron ring.
  for (const [stroke, strokeWidth] of [['#241632', 26], ['#B87A54', 9]]) p.path('M536 800C400 240 1220 240 1084 800', 'none', { stroke, strokeWidth });
  for (const [i, motion] of ['waft', 'drift', 'drift_back'].entries()) p.moves(motion, [810, 700], 3 + i, () => { for (let k = 0; k < 12; k++) { const y = 60 + random() * 620, x = 810 + (random() - 0.5) * 700, r = 3 + random() * 6; p.glow(x, y, r * 5, r * 5, '#FF9A3A', 0.6); p.ellipse(x, y, r, r, k % 3 ? '#FFD07A' : '#FF8A3A'); } });
  // What is left of it, and what she wrote there.
  const edge = [[1010, 600, 'c'], [972, 660], [940, 640], [906, 720], [862, 690], [826, 752], [780, 700], [742, 744], [700, 676], [664, 700], [622, 620, 'c']], page = [[560, 150, 'c'], [780, 122], [1000, 138, 'c'], [1026, 360], ...edge, [584, 400]];
  p.moves('waft', [810, 800], 4, () => {
    p.fill(page, p.linear(560, 130, 900, 740, [0, '#F4DCB4'], [0.5, '#FFE9B0'], [0.8, '#FFB85A'], [1, '#C8562A']));
    p.inside(page, () => {
      p.group({ transform: 'rotate(-3 800 400)' }, () => scrawl(p, [624, 230], 330, 7, 56, '#6A4A5C', 5, 6, 0.8));
      // The scorched part is the burnt edge lifted by 74 and closed far below. It lies over the
      // writing, so the last lines darken with the paper.
      p.fill([...edge.map(([x, y, c]) => [x, y - 74, c]), [540, 800, 'c'], [1080, 800, 'c']], '#7A3420', { opacity: 0.6, blur: 16 });
      // Half of the 64 falls off the page, which leaves a black band about 32 deep. The glowing
      // line is 34 higher, where the black ends.
      p.stroke(edge.map(([x, y]) => [x, y]), '#2A0E14', 64); p.stroke(edge.map(([x, y]) => [x, y - 34]), '#FF7A2A', 9, { opacity: 0.95 });
    });
    p.stroke([[566, 160], [590, 400], [622, 600]], '#FFF6DC', 6, { opacity: 0.7 });
  });
  // The flame comes up to meet it.
  for (const [x, high, wide, seconds] of [[690, 560, 96, 1.5], [940, 590, 100, 1.2], [812, 760, 150, 1.7]]) p.moves('flicker', [x, 1330], seconds, () => {
    // Height and belly shrink with k but the foot does not, so all three layers stand equally
    // broad at 1330.
    for (const [k, tone, opacity] of [[1, '#FF7A26', 0.75], [0.76, '#FFB03A', 0.85], [0.5, '#FFF0B4', 0.95]]) p.fill([[x + 16, 1330 - high * k, 'c'], [x + wide * k * 0.5, 1330 - high * k * 0.62], [x + wide * k, 1330 - high * k * 0.26], [x + wide * 0.3, 1330], [x - wide * 0.3, 1330], [x - wide * k, 1330 - high * k * 0.28], [x - wide * k * 0.4, 1330 - high * k * 0.58]], tone, { opacity });
  });
  // The lantern is open at its top.
  p.path('M560 800L520 1500H1100L1060 800Z', p.linear(520, 0, 1100, 0, [0, '#FFE0A0', 0.5], [0.25, '#FFC878', 0.12], [0.75, '#FFC878', 0.12], [1, '#FFF0C8', 0.5]));
  p.path('M640 1320Q810 1360 980 1320L1010 1500H610Z', iron); p.path('M640 1322Q810 1362 980 1322', 'none', { stroke: '#FFD89A', strokeWidth: 8 });
  for (const [x, u] of [[562, 522], [728, 712], [892, 908], [1058, 1098]]) { p.path(`M${x} 790L${u} 1500`, 'none', { stroke: '#241632', strokeWidth: 30 }); p.path(`M${x - 5} 790L${u - 5} 1500`, 'none', { stroke: '#D8925A', strokeWidth: 9 }); }
  p.path('M520 780Q810 850 1100 780V838Q810 910 520 838Z', iron); p.path('M520 782Q810 852 1100 782', 'none', { stroke: '#FFD89A', strokeWidth: 8 });
  p.path('M490 1470Q810 1540 1130 1470L1150 1570Q810 1640 470 1570Z', iron);
  s.shine('flickers', 810, 820, 720, 620, '#FFB45A', 0.3);
  s.sink('#140A24', 0.75);
}

/** A fish by somebody who doesn't write; it swims to the left, or to the right. */
function drawnFish(p, [x, y], size, angle, way, tone) {
  // The mirroring by way happens before the turn, so a positive angle is clockwise on the page for
  // either direction. The strokes grow with size too: 5 becomes 7.25 at 1.45.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${way * size} ${size})` }, () => {
    p.path('M-62 2C-40 -30 8 -34 44 -4L76 -26C70 -8 70 8 78 26L44 2C10 32 -38 30 -62 2ZM-30 -18C-22 -6 -22 8 -30 20M-8 -10q8 8 0 18M10 -12q8 10 0 20M26 -8q6 8 0 14M-14 -26q10 -14 24 -12M-60 4h9', 'none', { stroke: tone, strokeWidth: 5, strokeLinecap: 'round', strokeLinejoin: 'round' });
    p.ellipse(-44, -5, 3.6, 3.6, tone);
  });
}

/** A pencil that lies with its tip on the point. */
export function pencil(p, [x, y], angle, long, [light, base, dark]) {
  // The tip is [0, 0] and the shaft runs to the right before it is turned. Lengths grow by half,
  // so a long of 200 takes 300 on the page. It must be more than 66, where the painted part and
  // its shine have begun.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(1.5)` }, () => {
    p.path(`M2 16H${long}V38H2Z`, '#1E0A1C', { opacity: 0.5, blur: 7 });
    p.path(`M62 -21H${long}V21H62Z`, p.linear(0, -21, 0, 21, [0, light], [0.35, base], [1, dark])); p.path(`M66 -8H${long}`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.5 });
    p.path('M62 -21L4 -4V4L62 21Q53 0 62 -21Z', p.linear(0, -21, 0, 21, [0, '#FFE8C0'], [1, '#C89868'])); p.path('M26 -10L0 0L26 10Z', '#2A2438');
    p.ellipse(long, 0, 8, 21, '#F0D0A0'); p.ellipse(long + 1, 0, 3, 6, '#2A2438');
  });
}

/** The keeper's log, open about its middle: its left page is full, and its right one is ruled. */
export function openLog(p) {
  p.path('M-900 -560H560V610H-900Z', '#1E0A1C', { opacity: 0.6, blur: 22, transform: 'translate(20 30)' });
  p.path('M-900 -556H548V604H-900Z', p.linear(-900, 0, 548, 0, [0, '#1E4A52'], [1, '#2F7A78']));
  // Leaves are laid from the lowest up, each 6 further in than the one before, with tones that
  // change so their edges can be told apart. The last, k = 0, is the page itself, darkest at the
  // fold at -420.
  for (const k of [3, 2, 1, 0]) p.path(`M-420 -520Q-200 -556 ${520 + k * 6} ${-530 + k * 5}V${566 + k * 6}Q-200 ${540 + k * 6} -420 ${576 + k * 5}Z`, k ? (k % 2 ? '#C8A888' : '#F4DCBC') : p.linear(-420, 0, 520, 0, [0, '#A88470'], [0.09, '#EED6B4'], [0.3, '#FFF8E4'], [1, '#FBEACB']));
  p.path('M-420 -520Q-640 -560 -900 -530V566Q-640 540 -420 576Z', p.linear(-900, 0, -420, 0, [0, '#FBEACB'], [0.8, '#EED6B4'], [1, '#A07C6C']));
  scrawl(p, [-880, -400], 380, 14, 62, '#7A7090', 4.6, 8, 0.6);
  // Fifteen lines, from -430 to 494; the names are written over them.
  for (let y = -430; y < 540; y += 66) p.path(`M-370 ${y}Q0 ${y - 16} 500 ${y - 6}`, 'none', { stroke: '#8FB0C8', strokeWidth: 3, opacity: 0.55 });
}

/** After the ninth of November they have all signed. */
function signedLog(s) {
  const { p } = s, random = dice(33), lead = ['#4A4468', '#5E587C', '#3E3858'];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1200, 1500, [0, '#E8A060'], [0.4, '#A05A48'], [1, '#3A1A30']));
    // One plank line in three is light, the first at y = 72.
    for (let y = -20; y < 1500; y += 46) p.brush([[-20, y + random() * 20], [500, y + random() * 26], [1100, y + random() * 22], [1640, y + random() * 20]], y % 3 ? '#5A2A34' : '#FFC48A', 5 + random() * 5, undefined, { opacity: 0.35 });
  });
  p.group({ transform: 'translate(800 690) rotate(4)' }, () => {
    openLog(p);
    // Each in their own hand.
    const names = [[-340, -440, 330, 74], [60, -452, 380, 96], [-330, -344, 240, 110], [200, -330, 280, 66], [-340, -150, 300, 84], [150, -96, 330, 104], [-330, 50, 210, 68], [210, 96, 260, 76], [-330, 216, 330, 112], [130, 330, 340, 72], [-320, 410, 250, 82], [60, 486, 380, 96]];
    // Each name tilts about its own beginning, by -5 to 4 degrees, so it keeps its place on the
    // page. Tone, thickness and the i + 20 vary with the index, to make the hands differ.
    names.forEach(([x, y, wide, high], i) => p.group({ transform: `rotate(${(random() * 9 - 5).toFixed(1)} ${x} ${y})` }, () => scrawl(p, [x, y], wide, 1, high, lead[i % 3], 4 + i % 4, i + 20, 1)));
    for (const [x, y, size, angle, way] of [[10, -300, 0.95, -8, 1], [-200, -238, 0.8, 10, -1], [330, -214, 1.3, -6, 1], [60, -26, 0.9, 6, -1], [20, 76, 1.45, -10, 1], [360, 214, 0.85, 12, -1], [90, 226, 0.7, 0, 1], [-20, 416, 1, -4, -1]]) drawnFish(p, [x, y], size, angle, way, lead[Math.floor(random() * 3)]);
  });
  // The pencil has become short.
  pencil(p, [1010, 1230], -24, 200, ['#8AD0B8', '#3E8A7C', '#1A4450']);
  s.shine('breathes', 700, 420, 820, 640, '#FFE9B0', 0.32);
  s.sink('#1E0E22', 0.75);
}

/**
 * The functions are only handed over here; nothing is drawn until draw is called with its s. Each
 * call makes its own dice, so the pictures share no state and can be drawn in whatever order.
 */
export const overdue = {
  // She did it slowly, like bread.
  'signal/halves': { draw: inTwo },

  // Somebody has kept the fire in.
  'cottage/core': { draw: pearCore },

  // Quite upright, in his only shoes.
  'saltmere/puddles': { draw: roundPuddles },

  // It smells of camphor from the door.
  'boathouse/camphor': { draw: goodCoat },

  // All four of them hold it there.
  'unlit/burns': { draw: burningPage },

  // Some of them only draw a fish.
  'lighthouse/signed': { draw: signedLog },
};
