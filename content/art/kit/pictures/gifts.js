// What people leave at the orchard's gate, and what they take off.
import { cloth } from '../cloth.js';
import { dice, line } from '../curve.js';
import { drape, form, unfolded } from '../form.js';
import { flecks, heaps } from './glasstrees.js';
import { steam } from './objects.js';
import { bigLeaf } from './shards.js';

/** The gatepost from near: the flat stone on top, and the ball behind. */
function gatepost(p) {
  // A dot's radius runs from 2 to 8 and it is 0.7 as tall as wide; every fourth one, beginning
  // with the first, is light and the rest are dark. The three calls of pits and the moss loop draw
  // from the same dice, so an extra draw or a new order changes each dot after it.
  const random = dice(9), pits = (x, y, w, h, count) => { for (let i = 0; i < count; i++) { const r = 2 + random() * 6; p.ellipse(+(x + random() * w).toFixed(0), +(y + random() * h).toFixed(0), +r.toFixed(1), +(r * 0.7).toFixed(1), i % 4 ? '#5E5668' : '#FFFBEE', { opacity: 0.4 }); } };
  p.ellipse(1060, 934, 230, 40, '#3A3450', { opacity: 0.5, blur: 9 });
  // The ball's foot comes down to 946, but the slab begins at 890 and is painted later, so it
  // hides the lowest 56 units and the ball seems to stand behind its edge.
  p.ellipse(1040, 700, 246, 246, p.radial(950, 590, 420, [0, '#FFFBEE'], [0.3, '#DCD6C8'], [0.7, '#A49CA4'], [1, '#5E5470']));
  pits(880, 560, 300, 300, 36);
  // Here w is half a clump's width and its full height: the first one spreads from 1070 to 1190
  // across, but only from 570 to 630 down.
  for (const [x, y, w] of [[1130, 600, 60], [1190, 700, 44], [1090, 860, 80]]) for (let i = 0; i < 26; i++) p.ellipse(+(x + (random() - 0.5) * w * 2).toFixed(0), +(y + (random() - 0.5) * w).toFixed(0), +(5 + random() * 9).toFixed(0), +(4 + random() * 6).toFixed(0), ['#7E9A5E', '#A8BC78', '#5E7E56'][i % 3], { opacity: 0.8 });
  p.path('M330 890H1290L1370 1050H250Z', p.linear(330, 890, 1200, 1050, [0, '#FFFBEE'], [0.5, '#DAD2C4'], [1, '#A8A0A8']));
  pits(340, 905, 900, 130, 60);
  p.path('M250 1050H1370V1160H250Z', p.linear(250, 0, 1370, 0, [0, '#C8C0B8'], [0.5, '#968E98'], [1, '#5E566C'])); p.path('M250 1053H1370', 'none', { stroke: '#FFFFFF', strokeWidth: 7, opacity: 0.75 });
  pits(270, 1066, 1080, 84, 50);
  form(p, { high: 40, soft: 3, grain: [0.05, 0.2], shade: '#4A4066', strong: 0.6 }, () => { p.path('M330 894H1290L1366 1050V1156H254V1050Z', '#C0C0C0'); p.path('M254 1050H1366', 'none', { stroke: '#FFFFFF', strokeWidth: 16 }); });
  // The shaft is 80 units narrower than the slab on either side. Its second gradient fades out
  // over 70 units, which gives the shadow under the overhang.
  p.path('M330 1160H1290V1920H330Z', p.linear(330, 0, 1290, 0, [0, '#B4ACA8'], [0.5, '#847C8A'], [1, '#4A4260'])); p.path('M330 1160H1290V1230H330Z', p.linear(0, 1160, 0, 1230, [0, '#2E2648', 0.7], [1, '#2E2648', 0]));
}

/** Half a loaf in its cloth; the point is the middle of its foot. */
function halfLoaf(p, [x, y]) {
  // The holes are rolled once and kept, because the crumb uses them twice, for colour and for
  // relief, and both must fall on the same spots. Cubing the roll keeps most of them small: 0.5
  // gives a radius of about 6, though the largest come close to 29.
  const random = dice(31), holes = [...Array(110)].map(() => { const r = 3 + random() ** 3 * 26; return [-262 + random() * 400, -300 + random() * 296, r, r * (0.5 + random() * 0.4)]; });
  const crust = [[-270, -10], [-290, -140], [-200, -286], [-20, -350], [170, -336], [310, -240], [350, -90], [306, 0, 'c'], [-240, 10, 'c']];
  const crumb = [[-256, -16], [-272, -136], [-190, -262], [-40, -312], [90, -262], [150, -140], [136, -10], [0, 6], [-160, 4]];
  const slashes = [[[96, -346], [206, -250], [226, -60]], [[196, -326], [296, -220], [312, -70]]];
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(40, 40, 460, 56, '#2E2648', { opacity: 0.6, blur: 14 });
    // This part of the cloth goes down before the loaf and the other drape after it, so that the
    // bread lies between the two.
    drape(p, [[-380, 0, 'c'], [-430, -130], [-340, -224, 'c'], [-190, -150], [60, -190], [300, -246, 'c'], [420, -90], [410, 20, 'c']], '#E4DCD8', { ridges: [[[[-350, -200], [-300, -90], [-270, 10]], 50], [[[300, -230], [310, -110], [350, 0]], 54], [[[390, -130], [370, -60], [390, 10]], 30]], valleys: [[[[-390, -120], [-340, -60], [-330, 10]], 34], [[[250, -210], [260, -100], [300, 10]], 40]] });
    // The crust, dark and floury, and where it was cut.
    p.fill(crust, p.linear(-60, -350, 300, 0, [0, '#E39A4C'], [0.45, '#B4652E'], [1, '#6E3424']));
    // The cuts and the flour run past the outline, so they are clipped to the crust. Flour starts
    // at 40, and what lands on the cut face is covered when the crumb is painted over it.
    p.inside(crust, () => {
      for (const slash of slashes) p.brush(slash, '#F6D49A', 62);
      for (let i = 0; i < 160; i++) p.ellipse(+(40 + random() * 300).toFixed(0), +(-340 + random() * 300).toFixed(0), +(2 + random() * 7).toFixed(1), +(1.5 + random() * 4).toFixed(1), '#FFF6E0', { opacity: 0.55 });
    });
    p.inside(crust, () => form(p, { high: 100, soft: 9, grain: [0.05, 0.12], gloss: 0.24, shade: '#3C1420' }, () => {
      p.fill(crust, '#505050');
      // The lighter copy shrinks towards the point 30, -10 and not towards the origin: a corner at
      // 350 moves in to about 305. The third entry of a point has to be passed on, or the copy
      // loses its marks.
      p.fill(crust.map(([u, v, c]) => [30 + (u - 30) * 0.86, -10 + (v + 10) * 0.88, c]), '#989898');
      // Each cut is a dark groove, a little wider than its painted stripe of 62, with a bright lip
      // 36 units to its left. Both must follow the fills, which would cover them.
      for (const slash of slashes) { p.brush(slash, '#202020', 66); p.brush(slash.map(([u, v]) => [u - 36, v + 6]), '#FFFFFF', 26); }
    }));
    // Its inside is soft, and has holes of all sizes.
    p.fill(crumb.map(([u, v]) => [u - 8 + (u + 50) * 0.05, v - 4 + (v + 150) * 0.05]), '#8A4A26');
    // The crumb leaves a rim of the brown copy beneath it uncovered. That copy is pushed left as
    // well as enlarged, so the rim is about 19 units wide at the far left and only about 2 at the
    // right.
    p.fill(crumb, p.linear(-200, -300, 120, 0, [0, '#FFF2D2'], [0.6, '#F4D9A4'], [1, '#D9AC70']));
    p.inside(crumb, () => { for (const [u, v, a, b] of holes) p.ellipse(+u.toFixed(0), +v.toFixed(0), +a.toFixed(1), +b.toFixed(1), '#D4A262', { opacity: 0.7 }); });
    p.inside(crumb, () => form(p, { high: 30, soft: 3, grain: [0.035, 0.3], shade: '#7A4222', strong: 0.8 }, () => {
      p.fill(crumb, '#E0E0E0');
      for (const [u, v, a, b] of holes) p.ellipse(+u.toFixed(0), +v.toFixed(0), +a.toFixed(1), +b.toFixed(1), '#606060');
    }));
    // The cloth lies open before it, and hangs over the edge.
    p.path('M-400 20C-200 60 0 40 400 20L440 100L320 200L240 360L40 230L-120 180L-320 140Z', '#2E2648', { opacity: 0.5, blur: 14, transform: 'translate(24 18)' });
    // A larger shift lifts the whole line without changing its shape, so the thin stripe at 28
    // runs parallel above the broad one at 0.
    const band = shift => [[-420, 74 - shift], [-300, 88 - shift], [-120, 128 - shift], [60, 186 - shift], [226, 300 - shift], [310, 166 - shift], [430, 64 - shift]];
    drape(p, [[-410, -24, 'c'], [-300, -2], [-80, -14], [150, 0], [396, -20, 'c'], [436, 90], [326, 184], [236, 344, 'c'], [60, 216], [-120, 154], [-300, 114]], '#E4DCD8', {
      pattern: () => { p.stroke(band(0), '#5E86B8', 13, { opacity: 0.85 }); p.stroke(band(28), '#5E86B8', 5, { opacity: 0.85 }); },
      ridges: [[[[-280, -10], [-240, 60], [-280, 130]], 50], [[[20, 0], [70, 110], [190, 320]], 70], [[[300, -10], [310, 80], [270, 250]], 64], [[[-110, 0], [-90, 70], [-110, 160]], 46], [[[-400, -24], [0, 4], [396, -20]], 26]],
      valleys: [[[[-190, 10], [-180, 80], [-200, 140]], 40], [[[-30, 20], [10, 110], [80, 230]], 44], [[[200, 20], [220, 120], [220, 300]], 60], [[[370, 10], [360, 80], [340, 150]], 34]],
    });
  });
}

/** A gate of iron, and over it a shawl that has been folded very small. */
function shawl(p) {
  // The gradient is laid across one bar in the picture's own coordinates, so each bar needs one
  // made for its x. The dice here serve the fringe first and the dew afterwards.
  const iron = x => p.linear(x - 20, 0, x + 20, 0, [0, '#7A7496'], [0.3, '#4A4464'], [1, '#1E1A34']), random = dice(14);
  // Nine bars, from 180 to 1460. Each golden tip ends at 474, four units below the top of its bar,
  // so that no gap shows between them.
  for (let x = 180; x <= 1460; x += 160) { p.path(`M${x - 17} 470H${x + 17}V1920H${x - 17}Z`, iron(x)); p.path(`M${x - 10} 480V1900`, 'none', { stroke: '#B4B0D0', strokeWidth: 4, opacity: 0.7 }); p.fill([[x, 352, 'c'], [x + 34, 430], [x + 15, 474, 'c'], [x - 15, 474, 'c'], [x - 34, 430]], p.linear(x - 34, 0, x + 34, 0, [0, '#FFF0B8'], [0.4, '#F0C25C'], [1, '#8A5A2C'])); }
  // The rails come after the bars and therefore cross in front of them; the shawl comes after
  // both.
  for (const y of [600, 1330]) { p.path(`M0 ${y}H1620V${y + 44}H0Z`, p.linear(0, y, 0, y + 44, [0, '#8E88AA'], [0.3, '#4A4464'], [1, '#1E1A34'])); p.path(`M0 ${y + 6}H1620`, 'none', { stroke: '#D0CCE6', strokeWidth: 4, opacity: 0.7 }); }
  const wool = { base: '#2E8C5A', dark: '#0E4A3C', light: '#7CD08C', weave: 'knit' };
  p.path('M560 640H1090V1200H560Z', '#140E2A', { opacity: 0.45, blur: 16 });
  // Each layer looks out below the one before it.
  for (const [drop, wide, tone] of [[1120, 264, { ...wool, base: '#1E6A48' }], [1060, 256, { ...wool, base: '#267A50' }], [980, 250, wool]]) {
    // The lowest layer is painted first and the top one last. Each fringe starts 6 units above its
    // layer's edge and is drawn before the cloth, which hides the roots. The top fringe reaches
    // 1048 at most, so the next layer's edge at 1060 can still be seen.
    let fringe = '';
    for (let x = 810 - wide + 12; x < 810 + wide; x += 17) fringe += `M${x} ${drop - 6}q${(random() * 10 - 5).toFixed(0)} 34 ${(random() * 16 - 8).toFixed(0)} ${(58 + random() * 16).toFixed(0)}`;
    // The same strands twice, 11 wide in the dark tone and then 7 wide in the layer's own, leave a
    // dark line of 2 units along either side.
    p.path(fringe, 'none', { stroke: wool.dark, strokeWidth: 11, strokeLinecap: 'round' }); p.path(fringe, 'none', { stroke: tone.base, strokeWidth: 7, strokeLinecap: 'round' });
    // The outline and the ends of the folds follow wide and drop, but the shades have fixed
    // places. A layer of quite another size would need new ones.
    cloth(p, tone, [[810 - wide, 600], [810 - wide + 20, 566], [810, 556], [810 + wide - 20, 566], [810 + wide, 600], [810 + wide - 4, 800], [810 + wide + 4, drop, 'c'], [810, drop + 10], [810 - wide - 4, drop, 'c'], [810 - wide + 4, 800]], { from: [560, 560], to: [1060, 1000], rim: false, width: 22, folds: [[[700, 590], [690, 760], [706, drop - 20]], [[930, 590], [944, 780], [926, drop - 20]]], shades: [[[560, 640], [810, 660], [1060, 640], [1060, 690], [810, 700], [560, 690]], [[1000, 580], [1080, 580], [1080, 1140], [1010, 1140]]], soft: 14 });
  }
  // It has been out in the dew.
  for (let i = 0; i < 60; i++) { const x = 580 + random() * 460, y = 580 + random() * 390, r = 3 + random() ** 2 * 6; p.ellipse(+x.toFixed(0), +y.toFixed(0), +r.toFixed(1), +r.toFixed(1), '#CFF6E6', { opacity: 0.75 }); p.ellipse(+(x - r * 0.3).toFixed(1), +(y - r * 0.3).toFixed(1), +(r * 0.35).toFixed(1), +(r * 0.35).toFixed(1), '#FFFFFF'); }
}

/** Lines of somebody's writing, as wide as `wide`. */
function handwriting(p, [x, y], wide, rows, high) {
  const random = dice(6);
  let ink = '';
  // The first row is indented by 0.3 of the width and the last stops at half of it; the others end
  // somewhere between 0.9 and 1. With a width of 570, the writing starts at 171 and breaks off at
  // 285. The loop has no step of its own: u moves on only in the body, after each letter and each
  // word.
  for (let row = 0; row < rows; row++) for (let u = row ? 0 : wide * 0.3, end = wide * (row === rows - 1 ? 0.5 : 0.9 + random() * 0.1); u < end;) {
    const word = [], letters = 2 + Math.floor(random() * 7), tall = high * 0.3;
    // A word is cut short when its row is full. The last letter may still stick out a little, as
    // only its beginning is tested.
    for (let k = 0; k < letters && u < end; k++) {
      // A letter can be tall or hang below the line, but not both, and the second roll is made
      // only if the first did not make it tall.
      const up = random() < 0.24 ? 2.2 : 1, down = up === 1 && random() < 0.14 ? 1.5 : 0, at = y + row * high;
      // Three points make a letter: on the line, up to its top, and back down. With a row height
      // of 62, tall is 18.6, so a plain letter rises 18.6 and a tall one about 41, while a hanging
      // one drops about 24 below the line.
      word.push([x + u, at], [x + u + tall * 0.62, at - tall * up], [x + u + tall * 0.3, at - tall * 0.2 + tall * down]);
      u += tall * 0.78;
    }
    // The whole word is turned into one line, which joins its letters; the extra 1.1 of tall
    // afterwards is the gap before the next word.
    ink += line(word);
    u += tall * 1.1;
  }
  p.path(ink, 'none', { stroke: '#3A2E5A', strokeWidth: +(high * 0.075).toFixed(1), strokeLinecap: 'round', strokeLinejoin: 'round' });
}

/** A long glove of dark red leather that lies flat, with its fingers up; the point is the middle of its back. */
export function glove(p, [x, y], size, angle) {
  const [dark, base, light] = ['#3A0A20', '#94213F', '#F0808A'];
  // Each finger is a line from root to tip, with the thumb last. The widths go by the same index,
  // and so do the bends, which stop before the thumb; a change in the order must be made in all
  // three.
  const fingers = [[[-86, 20], [-126, -170], [-150, -340]], [[-30, 0], [-42, -240], [-50, -420]], [[32, 0], [50, -230], [78, -396]], [[88, 30], [130, -150], [184, -296]], [[-60, 190], [-176, 60], [-236, -50], [-262, -150]]];
  const wide = [76, 80, 78, 68, 80], hand = [[-126, -50], [-40, -90], [50, -86], [126, -40], [142, 80], [112, 200], [86, 290], [96, 420], [138, 590, 'c'], [0, 616], [-146, 590, 'c'], [-100, 420], [-92, 290], [-124, 200], [-142, 80]];
  const shadow = '#1E1030', bends = [[[-140, -190], [-128, -290]], [[-46, -230], [-48, -330]], [[52, -220], [66, -310]], [[132, -140], [160, -220]]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // The opacity belongs to the group, so fingers and palm make one even shadow where they
    // overlap. Its offset lies inside the turned group and swings with the glove: at 28 degrees
    // and size 1.02 it falls about 21 right and 34 down.
    p.group({ transform: 'translate(34 20)', opacity: 0.55, filter: `url(#${p.blur(14)})` }, () => {
      for (const [i, f] of fingers.entries()) p.stroke(f, shadow, wide[i] + 10);
      p.fill(hand, shadow, { stroke: shadow, strokeWidth: 10 });
    });
    // Empty fingers are a little flat, and keep the creases of a hand.
    form(p, { colour: base, high: 62, soft: 10, gloss: 0.9, light, shade: '#22041C' }, () => {
      p.fill(hand, '#B0B0B0');
      // Each finger gets a wide grey band and a white core of 0.62 of it, for instance 80 and
      // about 50. The smaller hand that follows covers their roots, so that they grow out of the
      // palm without a seam.
      for (const [i, f] of fingers.entries()) { p.stroke(f, '#787878', wide[i]); p.stroke(f, '#FFFFFF', wide[i] * 0.62); }
      p.fill(hand.map(([u, v, c]) => [u * 0.8, v * 0.86 + 40, c]), '#D8D8D8');
      // Creases have to come after all the fills, or they would be painted over. Each spans its
      // own finger's full width and arches 12 to 16 units in the middle.
      for (const [i, places] of bends.entries()) for (const [u, v] of places) p.brush([[u - wide[i] / 2, v + 8], [u, v - 8], [u + wide[i] / 2, v + 4]], '#000000', 16);
      for (const [points, w] of [[[[-84, 266], [0, 300], [84, 256]], 34], [[[-80, 322], [-10, 340], [78, 308]], 26], [[[-120, 190], [-40, 236], [40, 226]], 26], [[[64, 340], [76, 450], [110, 570]], 30], [[[-46, 340], [-60, 450], [-50, 580]], 30], [[[10, 350], [20, 440], [14, 560]], 18], [[[-150, 60], [-100, 130], [-70, 220]], 22]]) p.brush(points, '#000000', w);
      for (const u of [-70, 0, 70]) p.brush([[u * 1.05, -40], [u, 50], [u * 0.8, 160]], '#FFFFFF', 24);
    });
    for (const [a, b, c] of [[-66, -40, 160], [0, -60, 176], [66, -36, 160]]) p.path(`M${a * 1.05} ${b}L${(a * 0.8).toFixed(0)} ${c}`, 'none', { stroke: dark, strokeWidth: 5, strokeDasharray: '15 8', opacity: 0.75 });
    // Its hem is golden, and one sees into it.
    p.fill([[-144, 588, 'c'], [0, 552], [136, 588, 'c'], [0, 626]], '#24081A');
    // This is the near edge of the opening. Its stroke covers from 602 to 634 at the middle, while
    // the far edge lies at 552, so about 50 units of the dark inside remain visible.
    const hem = [[-146, 584], [0, 618], [138, 584]];
    p.stroke(hem, '#D89A48', 32);
    form(p, { high: 30, soft: 5, gloss: 0.9, shade: '#4A1C28' }, () => p.stroke(hem, '#FFFFFF', 32));
    for (const v of [372, 434, 496]) { p.ellipse(8, v + 9, 18, 16, '#1E0414', { opacity: 0.7 }); p.ellipse(0, v, 15, 15, p.radial(-5, v - 6, 20, [0, '#FFFDEC'], [0.4, '#EBBE6E'], [1, '#7A4A22'])); }
  });
}

/** The letter on the bench, where one listens; light comes through leaves. */
function gloveOnLetter(s) {
  const { p } = s, random = dice(4);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#3A2C38');
    // Boards are 312 high but 330 apart, and the dark ground shows through as a joint of 18 units.
    // Six of them fill the height, and the remainder of i picks the matching pair of tones.
    for (let i = 0, y = -60; y < 1920; i++, y += 330) {
      p.path(`M0 ${y}H1620V${y + 312}H0Z`, p.linear(0, y, 0, y + 312, [0, '#F0CFA4'], [0.05, ['#C09470', '#B48A68', '#C89C78'][i % 3]], [0.93, ['#AC8262', '#A07858', '#B48A68'][i % 3]], [1, '#6A4A44']));
      // The grain stays on its board: the lines start between 24 and 294 below its top, and the
      // bow moves their points by at most 12, which leaves them short of 312.
      for (let k = 0; k < 11; k++) { const v = y + 24 + k * 26 + random() * 10, bow = random() * 24 - 12; p.stroke([[-20, v], [420, v + bow], [1000, v - bow], [1640, v + bow * 0.6]], '#6E4C44', 2 + random() * 3, { opacity: 0.34 }); }
    }
    for (const [x, y] of [[1240, 200], [340, 1180]]) for (const k of [1, 0.62, 0.3]) p.ellipse(x, y, 52 * k, 24 * k, k > 0.9 ? '#8A6250' : '#5E3E3C', { opacity: 0.8 });
    flecks(p, [810, 760, 900, 800], 130, { size: 110, turn: 3, opacity: 0.3, seed: 8 });
  });
  p.group({ transform: 'translate(740 690) rotate(-9)' }, () => {
    p.path('M-350 -470H370V500H-350Z', '#2E1A30', { opacity: 0.45, transform: 'translate(22 30)', filter: `url(#${p.blur(12)})` });
    p.path('M-360 -480L360 -474L366 480L-356 486Z', p.linear(-360, -480, 360, 480, [0, '#FFFDF4'], [0.6, '#FBF0DA'], [1, '#EAD8BC']));
    // The outline must be the same here, in the sheet above and in the clip for the flecks below;
    // if the paper changes its shape, all three change.
    unfolded(p, 'M-360 -480L360 -474L366 480L-356 486Z', [0, -478, 0, 484], 3);
    handwriting(p, [-290, -370], 570, 13, 62);
    // The paper has covered the flecks on the bench, so it gets its own, clipped to the sheet and
    // turned with it.
    p.inside('M-360 -480L360 -474L366 480L-356 486Z', () => flecks(p, [0, 0, 420, 520], 26, { size: 120, turn: 3, opacity: 0.34, seed: 3, tones: ['#FFFFFF', '#B8F0E4', '#FFC4D6', '#D2C4FF'] }));
  });
  glove(p, [960, 790], 1.02, 28);
  bigLeaf(p, [330, 1130], -24, 210, ['#3C62B0', '#8CC4F0', '#F6FCFF'], { shadow: '#2E1A30' });
  s.shine('breathes', 560, 380, 620, 520, '#FFF2CC', 0.34);
}

/** A grey sock with a red heel, which hangs by its top from the point. Through the holes, path data, one sees what lies behind it; `threads` are where wool hangs from their edges. */
function sock(p, [x, y], angle, holes, threads) {
  // The number of threads is also the seed, so adding one changes how all the others on that sock
  // hang.
  const random = dice(threads.length), outline = [[-118, 0, 'c'], [0, -10], [118, 0, 'c'], [110, 250], [126, 430], [230, 520], [380, 556], [458, 640], [406, 724], [240, 742], [60, 734], [-70, 694], [-134, 580], [-114, 400], [-108, 200]];
  const heel = [[-118, 450, 'c'], [-20, 500], [56, 590], [80, 740, 'c'], [-10, 724], [-76, 696], [-138, 590]];
  const knit = p.pattern(20, 17, '<path d="M1 0L10 9L19 0" fill="none" stroke="#FFF" stroke-width="6" stroke-opacity="0.7"/>');
  const creases = [[[[-96, 150], [-30, 200], [60, 180]], 34], [[[-104, 330], [-20, 380], [100, 330]], 40], [[[140, 440], [40, 470], [-40, 560]], 44], [[[180, 500], [110, 580], [100, 690]], 38], [[[290, 560], [250, 640], [270, 720]], 28]];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    // The threads hang outside the clip, which would cut them away in the holes. They come before
    // the wool, so it hides their roots and they show only in the openings.
    for (const [u, v] of threads) { const w = random() * 50 - 25; p.path(`M${u} ${v}q${w.toFixed(0)} 30 ${(w * 0.4).toFixed(0)} ${(50 + random() * 30).toFixed(0)}t${(w * -0.6).toFixed(0)} ${(26 + random() * 30).toFixed(0)}`, 'none', { stroke: '#B8B6C4', strokeWidth: 7, strokeLinecap: 'round' }); }
    // Under the even-odd rule a spot in a hole lies within both the rectangle and the hole, counts
    // as outside, and stays unpainted. The rectangle must therefore enclose the whole sock, and
    // holes must not overlap, since the shared part would be filled again.
    p.inside(`M-300 -100H600V900H-300Z${holes}`, () => {
      p.fill(outline, p.linear(-120, 0, 240, 700, [0, '#E0DEE8'], [1, '#A8A6BC']));
      p.inside(outline, () => p.fill(heel, '#E04A50'));
      p.inside(outline, () => {
        // Two reliefs, one on the other: this high, soft one rounds the leg and foot, and the low,
        // sharp one after it carries the stitches, the ribs and the rolled edges. In one pass, the
        // softness needed for the first would blur the second.
        form(p, { high: 120, soft: 17, shade: '#241A44', strong: 0.9 }, () => {
          p.fill(outline, '#5A5A5A');
          // The lighter copies shrink towards 10, 380, and less in length than in width: at 0.6
          // across they keep 0.8 of their height, so the light follows the long leg.
          for (const [tone, k] of [['#808080', 0.86], ['#A0A0A0', 0.6]]) p.fill(outline.map(([u, v, c]) => [10 + (u - 10) * k, 380 + (v - 380) * (0.5 + k / 2), c]), tone);
          for (const [points, width] of creases) { p.brush(points, '#000000', width, undefined, { fillOpacity: 0.2 }); p.brush(points.map(([u, v]) => [u, v + width]), '#FFFFFF', width, undefined, { fillOpacity: 0.15 }); }
        });
        form(p, { high: 14, soft: 2, shade: '#241A44' }, () => {
          p.fill(outline, '#808080');
          p.fill(outline, knit);
          for (let u = -104; u <= 116; u += 26) p.path(`M${u} -10V100`, 'none', { stroke: '#FFFFFF', strokeWidth: 13 });
          p.path('M-130 108H130', 'none', { stroke: '#000000', strokeWidth: 9 });
          // Round the holes the wool rolls up.
          p.path(holes, 'none', { stroke: '#FFFFFF', strokeWidth: 30 });
        });
      });
    }, 'evenodd');
    // The peg is outside the clip and comes last, so it lies over both the cord and the top of the
    // sock, from 74 above the hanging point to 36 below it.
    p.group({ transform: 'translate(-4 -34)' }, () => { p.path('M-17 -40H17L13 70H-13Z', p.linear(-17, 0, 17, 0, [0, '#FFE3BC'], [0.5, '#C99A62'], [1, '#7A5038'])); p.path('M0 0V70', 'none', { stroke: '#5E3A30', strokeWidth: 5 }); p.path('M-18 8H18', 'none', { stroke: '#8A8698', strokeWidth: 8 }); });
  });
}

/**
 * Each picture paints from back to front on the same s and calls sink last, over everything else.
 */
export const gifts = {
  // A pair of grey socks, with a red heel.
  'orchard/socks': { draw(s) {
    const { p } = s;
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#6A78C0'], [0.4, '#E8A8B0'], [0.75, '#FFD9A0'], [1, '#FFF0C8']));
      heaps(p, [[420, 330, 620], [1290, 500, 560], [900, 690, 460]], ['#FFF0D8', '#F4B8A8', '#A888C0'], { opacity: 0.8 });
      p.glow(1080, 960, 760, 460, '#FFF2C0', 0.9);
      p.group({ blur: 5 }, () => {
        for (const [d, far, near] of [['M0 1010C300 930 620 1000 900 950S1400 900 1620 960V1300H0Z', '#D8B4A4', '#C09C98'], ['M0 1080C260 1010 560 1090 860 1030S1400 990 1620 1040V1400H0Z', '#BCA284', '#8E8478'], ['M0 1190C300 1090 700 1180 1000 1110S1440 1100 1620 1130V1920H0Z', '#9C9468', '#2E3A44']]) p.path(d, p.linear(0, 960, 0, 1700, [0, far], [1, near]));
        // The path widens as it comes nearer: the function scales the 200, giving 10 at the far
        // end, 60 halfway and 210 at the near one.
        p.brush([[1070, 950], [1030, 990], [1110, 1040], [980, 1110], [1060, 1220], [900, 1420], [1010, 2000]], '#FBE4BC', 200, t => 0.05 + t * t);
        for (const [x, y, r] of [[300, 1075, 46], [366, 1082, 34], [332, 1054, 30], [1300, 1030, 40], [1440, 1040, 54], [1380, 1020, 36], [560, 1180, 60], [470, 1190, 44], [520, 1152, 40]]) p.ellipse(x, y, r, +(r * 0.8).toFixed(0), p.linear(x - r, y - r, x + r * 0.4, y + r, [0, '#C4B47C'], [0.5, '#7C7E5A'], [1, '#4A5048']));
      });
    });
    // Cord and socks share this group, so they are moved and scaled together and the socks stay on
    // the line.
    p.group({ transform: 'translate(0 20) scale(0.92)' }, () => {
      p.brush([[-20, 190], [500, 262], [1000, 268], [1800, 160]], '#5A4048', 9, () => 1);
      sock(p, [480, 290], 4, 'M250 600Q330 570 400 620Q430 680 350 700Q270 710 250 660Z', [[300, 592], [360, 604]]);
      // The holes are in the sock's own coordinates, before its turn. These two keep apart, one
      // ending at about 460 and the other starting above the foot at about 520, as the even-odd
      // clip requires.
      sock(p, [950, 296], -5, 'M-90 160Q-20 110 60 150Q112 230 100 330Q90 440 30 460Q-50 460 -84 400Q-110 300 -90 160ZM130 540Q260 520 400 600Q450 690 330 712Q200 726 110 690Q90 600 130 540Z', [[-50, 140], [-6, 130], [46, 146], [180, 536], [270, 548], [340, 574]]);
    });
    s.sink('#2A1C38', 0.65);
  } },


  // She takes off one glove for it.
  'orchard/glove': { draw(s) { gloveOnLetter(s); s.sink('#2A1424', 0.65); } },


  // On the gatepost somebody has left half a loaf, in a clean cloth. It's still warm.
  'orchard/loaf': { draw(s) {
    s.place('orchard/gate.svg', { zoom: 1.7, at: [760, 620], blur: 5 });
    gatepost(s.p);
    // The loaf's foot is at 1010, on the slab's top face, which runs from 890 to 1050. The front
    // of the cloth reaches about 1354 and so hangs well over the edge.
    halfLoaf(s.p, [690, 1010]);
    steam(s, [540, 720]);
    s.sink('#2A2438', 0.6);
  } },

  // Someone has hung a green shawl over the gate.
  'orchard/shawl': { draw(s) {
    s.place('orchard/gate.svg', { zoom: 2.4, at: [700, 400], blur: 6 });
    // The scaling leaves the point 816, 440 where it is, so the shawl stays near the middle, and
    // the outer bars move to 21 and 1621, close to the picture's sides.
    s.p.group({ transform: 'translate(-204 -110) scale(1.25)' }, () => shawl(s.p));
    s.sink('#10282C', 0.65);
  } },
};
