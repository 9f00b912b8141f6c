// Behind Saltmere's doors, and before them.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { box, dice } from '../curve.js';
import { cape } from '../lighthouse.js';
import { bollard, crane, mooredBoat, quayLamp, wetStones } from './fog.js';
import { heaps, masonry } from './glasstrees.js';
import { clouds, flagstones } from './land.js';

/** Rain that the wind drives, over all that was drawn. */
function rain(p, seed, count = 130, opacity = 0.4) {
  // The drops go into one path, so the opacity counts once where they cross. A drop 100 long falls
  // 100 and drifts 42 to the left. x starts as far out as 1700, so the right edge of the 1620 wide
  // picture gets its rain too.
  const random = dice(seed);
  let d = '';
  for (let i = 0; i < count; i++) { const x = random() * 1700, y = random() * 1500, l = 40 + random() * 70; d += `M${x.toFixed(0)} ${y.toFixed(0)}l${(-l * 0.42).toFixed(0)} ${l.toFixed(0)}`; }
  p.path(d, 'none', { stroke: '#E4F0FA', strokeWidth: 3.4, strokeLinecap: 'round', opacity });
}

/** The harbour on a day of bad weather, through a window. */
function greySea(p, horizon, seed) {
  const random = dice(seed);
  p.path('M0 0H1620V1400H0Z', p.linear(0, 100, 0, horizon, [0, '#6C84A2'], [0.6, '#9DB4C6'], [1, '#D2DEDC']));
  // Clouds and cape are placed from the horizon, and the sea is painted after them, so it cuts off
  // what hangs below that line.
  clouds(p, [[330, horizon - 330, 560], [900, horizon - 270, 620], [1380, horizon - 350, 520]], ['#B4C6D4', '#7C93AC'], 0.85);
  p.lit([0.94, 0.95, 1], () => cape(p, [1200, horizon - 126], 0.72, { land: ['#7FA48C', '#7E93A4'], chalk: '#D6DCDC', shade: '#6E8498', lit: true, height: 220 }));
  p.path(`M0 ${horizon}H1620V1400H0Z`, p.linear(0, horizon, 0, horizon + 420, [0, '#8DAFBC'], [0.4, '#527C94'], [1, '#2E506E']));
  // The power 1.5 crowds the waves towards the horizon: a draw of 0.25 becomes 0.125 and puts the
  // wave 57.5 below it, where it reaches about 59 to each side. At the near end, 390 below, it
  // reaches 225 and is thicker.
  for (let i = 0; i < 44; i++) { const y = horizon + 10 + random() ** 1.5 * 380, w = 30 + (y - horizon) * 0.5, x = random() * 1620; p.brush([[x - w, y + 5], [x - w * 0.2, y - w * 0.1], [x + w, y + 4]], i % 3 ? '#E6F2F2' : '#2C4E70', 4 + (y - horizon) * 0.025, undefined, { opacity: 0.75 }); }
}

/** The harbour's radio, on its legs at the end of the mole: a room as wide as two arms, with the sea on three sides. */
function radioHut(p) {
  const random = dice(12), wood = { base: '#4C8A80', dark: '#1F4C56', light: '#86C0AC' };
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1400, [0, '#68A496'], [0.5, wood.base], [1, '#2A5A62']));
  for (let x = -20; x < 1620; x += 92) { p.path(`M${x} 0V1300`, 'none', { stroke: wood.dark, strokeWidth: 6, opacity: 0.6 }); p.path(`M${x + 7} 0V1300`, 'none', { stroke: wood.light, strokeWidth: 3, opacity: 0.5 }); }
  // Roof beams, and the lamp that's always on.
  p.path('M0 0H1620V84H0Z', p.linear(0, 0, 0, 84, [0, '#3A2A38'], [1, '#7E5646']));
  // The window goes all the way round.
  const pane = box(90, 170, 1440, 600);
  // Sea, rain and the slanting reflection share one inside(), so no drop falls on the wall of the
  // hut.
  p.inside(pane, () => { greySea(p, 560, 3); rain(p, 8, 90, 0.5); p.fill([[420, 770, 'c'], [700, 170, 'c'], [820, 170, 'c'], [540, 770, 'c']], '#FFFFFF', { opacity: 0.1 }); });
  // These drops cling to the glass. They start between y 190 and 690 and run 30 to 80 down, so the
  // lowest ends at 770, the pane's own lower edge. The frame comes after them.
  for (let i = 0; i < 40; i++) { const x = 110 + random() * 1400, y = 190 + random() * 500; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}q${(random() * 8 - 4).toFixed(0)} 24 0 ${(30 + random() * 50).toFixed(0)}`, 'none', { stroke: '#F2FAFF', strokeWidth: 4, opacity: 0.55, strokeLinecap: 'round' }); }
  // box() gives path text, so the two posts can simply be appended to it. The 26 wide wood on the
  // 44 wide dark line leaves 9 units of outline on either side.
  for (const [w, tone] of [[44, '#6A4038'], [26, '#B87A54']]) p.path(`${pane}M560 170V770M1060 170V770`, 'none', { stroke: tone, strokeWidth: w });
  p.path('M60 786H1560V822H60Z', p.linear(0, 786, 0, 822, [0, '#E0A272'], [1, '#8A5240']));
  // The clock, and flags for those who don't answer.
  p.ellipse(810, 150, 86, 86, '#5E342E'); p.ellipse(806, 146, 74, 74, '#F8ECD0');
  // Sine for x and minus cosine for y put i = 0 at the top and go clockwise: i = 3 lands at [864,
  // 146], on the right. The hours that divide by three get the larger dots.
  for (let i = 0; i < 12; i++) { const a = i * Math.PI / 6; p.ellipse(806 + Math.sin(a) * 58, 146 - Math.cos(a) * 58, i % 3 ? 4 : 7, i % 3 ? 4 : 7, '#4A2E40'); }
  // The short hand points about 53 degrees past the top and the long one about 17 degrees before
  // it, so the clock stands a little before two.
  p.path('M806 146L838 122M806 146L790 94', 'none', { stroke: '#3A2440', strokeWidth: 8, strokeLinecap: 'round' });
  p.path('M880 96Q1200 190 1560 90', 'none', { stroke: '#E8DCC0', strokeWidth: 5 });
  // The y values follow the sagging line by hand: at x 960 it hangs near 116, and at 1200 near
  // 141. If the line changes, the flags must be moved as well.
  for (const [x, y, a, b] of [[960, 116, '#D8504A', '#FFF2DC'], [1080, 136, '#F0BE4C', '#2E5C9A'], [1200, 140, '#2E5C9A', '#FFF2DC'], [1320, 132, '#FFF2DC', '#D8504A']]) { p.path(`M${x} ${y}h88v74h-88Z`, a); p.path(`M${x + 29} ${y}h30v74h-30Z`, b); }
  // Under it, the desk with all that listens.
  p.path('M0 1010H1620V1082H0Z', p.linear(0, 1010, 0, 1082, [0, '#D8965E'], [0.3, '#A86644'], [1, '#5E3434']));
  p.path('M0 1082H1620V1920H0Z', p.linear(0, 1082, 0, 1800, [0, '#4A3444'], [1, '#1E1830']));
  for (const x of [120, 560, 1020, 1460]) p.path(box(x, 1082, 46, 800), '#6E4040');
  // Draws a case, then its dark face 18 further in, then calls dials with the case's corner, so
  // that what is on the face moves with it. y + h has to come to about 1012 for a set to stand on
  // the desk, whose edge is at 1010: 800 + 212, 830 + 182.
  const set = (x, y, w, h, dials) => {
    cloth(p, { base: '#6E7486', dark: '#34384E', light: '#A8B0BC' }, [[x, y + 14], [x + 14, y, 'c'], [x + w - 14, y, 'c'], [x + w, y + 14], [x + w, y + h, 'c'], [x, y + h, 'c']], { from: [x, y], to: [x + w, y + h], rim: false });
    p.path(box(x + 18, y + 18, w - 36, h - 36), '#2A2C40');
    dials(x, y);
  };
  const knob = (x, y, r) => { p.ellipse(x + 3, y + 5, r, r, '#10101E'); p.ellipse(x, y, r, r, '#C8B08C'); p.ellipse(x - 2, y - 2, r * 0.72, r * 0.72, '#8A6E5C'); p.path(`M${x} ${y}L${x + r * 0.5} ${y - r * 0.7}`, 'none', { stroke: '#FFF2DC', strokeWidth: 5 }); };
  set(130, 800, 420, 212, (x, y) => {
    p.path(box(x + 40, y + 40, 340, 70), p.linear(0, y + 40, 0, y + 110, [0, '#FFE7A0'], [1, '#F0A24A']));
    // Seventeen marks, 19 apart, run from 56 to 360, inside the lit scale of 40 to 380. Where i
    // divides by four the mark is longer.
    for (let i = 0; i < 17; i++) p.path(`M${x + 56 + i * 19} ${y + 50}V${y + (i % 4 ? 68 : 82)}`, 'none', { stroke: '#6A3A2C', strokeWidth: 4 });
    p.path(`M${x + 262} ${y + 42}V${y + 108}`, 'none', { stroke: '#D0342E', strokeWidth: 6 });
    for (const u of [70, 160, 250, 345]) knob(x + u, y + 158, u === 160 ? 30 : 22);
  });
  set(1080, 830, 330, 182, (x, y) => {
    // The 168 in place of 150 makes the needles differ: the first leans 20 to the left of its
    // foot, the second just 2.
    for (const u of [0, 1]) { p.ellipse(x + 90 + u * 150, y + 76, 52, 46, '#FFF2CC'); p.path(`M${x + 90 + u * 150} ${y + 100}L${x + 70 + u * 168} ${y + 44}`, 'none', { stroke: '#3A2440', strokeWidth: 5 }); }
    for (const [u, tone] of [[60, '#F05A4A'], [110, '#FFC85A'], [160, '#7AD08A']]) p.ellipse(x + u, y + 148, 10, 10, tone);
    knob(x + 260, y + 146, 20);
  });
  p.group({ 'data-light': 'breathes' }, () => p.glow(340, 880, 420, 260, '#FFC46A', 0.5));
  // The end of a wire, plugged in nowhere.
  p.path('M700 1012Q690 930 760 930Q830 940 800 990Q770 1030 760 1080Q750 1180 800 1190Q850 1190 846 1140', 'none', { stroke: '#1E1A2C', strokeWidth: 11, strokeLinecap: 'round' });
  // This is the bare tip of the plug. It starts at the loose end of the wire, near [846, 1140],
  // and points upwards.
  p.path('M846 1146V1104', 'none', { stroke: '#E8C25A', strokeWidth: 12, strokeLinecap: 'round' });
  // A mug, and the pile of nights on which nobody called.
  for (let i = 0; i < 6; i++) p.path(box(900 + (i % 3) * 6, 990 - i * 16, 130, 15), ['#F6EAD0', '#C8505A', '#E8D8B8'][i % 3]);
  p.glow(810, 120, 900, 360, '#FFE2A8', 0.22);
  // A last layer darkens the corners: it is clear as far as 625 from the middle, half the radius,
  // and grows to 0.6 at 1250.
  p.path('M0 0H1620V1920H0Z', p.radial(810, 640, 1250, [0.5, '#1A1430', 0], [1, '#1A1430', 0.6]));
}

/** The same hut from outside, on a fine day. Through its door one sees the shoeboxes: each is a year of voices. */
function hutDoor(p) {
  const random = dice(40), wood = { base: '#4C8A80', dark: '#1F4C56', light: '#8CC8B2' };
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 700, [0, '#5FA8D0'], [1, '#F2ECD2']));
  heaps(p, [[110, 260, 420], [1530, 330, 400], [60, 560, 300], [1560, 590, 260]], ['#FFFFFF', '#EAF2F2', '#B9D2E0']);
  // The sea comes after the heaped clouds and covers what they have below 640.
  p.path('M0 640H1620V1920H0Z', p.linear(0, 640, 0, 1200, [0, '#7CC4CC'], [1, '#2F7F9C']));
  // The sea comes towards us in long waves, and the hut lies in it upside down.
  p.glow(300, 660, 520, 60, '#FFFBE6', 0.7);
  const waves = ['', '', ''];
  // k is the nearness: about 0.11 at the horizon and 1.1 at y 1540, and it scales both the length
  // and the height of a wave. The t repeats the curve upside down, so a crest is followed by a
  // trough. The waves are dealt out to three strings, one for each colour.
  for (let i = 0; i < 420; i++) { const y = 648 + random() ** 1.3 * 1270, k = 0.1 + (y - 640) / 900, x = random() * 1700 - 60, w = (40 + random() * 110) * k; waves[i % 3] += `M${x.toFixed(0)} ${y.toFixed(0)}q${(w / 4).toFixed(0)} ${(-9 * k).toFixed(1)} ${(w / 2).toFixed(0)} 0t${(w / 2).toFixed(0)} 0`; }
  waves.forEach((d, i) => p.path(d, 'none', { stroke: ['#F4FFFA', '#1F6484', '#A8E2DC'][i], strokeWidth: [4, 6, 4][i], opacity: [0.6, 0.35, 0.5][i], strokeLinecap: 'round' }));
  p.path('M300 1284H1360L1310 1920H350Z', p.linear(0, 1284, 0, 1860, [0, '#123E58', 0.62], [1, '#123E58', 0.1]));
  // Two counters run together: y steps down the water, and i alternates the tone. The ends are
  // drawn at random, up to 260 further in, so the mirrored hut has frayed sides.
  for (let y = 1320, i = 0; y < 1900; y += 34, i++) p.brush([[330 + random() * 260, y], [810, y + 5], [1290 - random() * 260, y]], i % 2 ? '#6FB8B0' : '#174E68', 9, undefined, { opacity: 0.3 });
  // Its wall, under a roof of tin.
  p.path(box(300, 90, 1060, 1160), p.linear(300, 0, 1360, 0, [0, wood.light], [0.5, wood.base], [1, '#2E6A6A']));
  for (let x = 300; x < 1360; x += 66) { p.path(`M${x} 90V1250`, 'none', { stroke: wood.dark, strokeWidth: 6, opacity: 0.55 }); p.path(`M${x + 6} 90V1250`, 'none', { stroke: '#BFE6D2', strokeWidth: 3, opacity: 0.5 }); }
  // Salt has taken the paint off here and there, and rust runs from the nails.
  let bare = '', grain = '', nails = '';
  // One pass over the boards fills three strings. The nails are strokes a tenth of a unit long,
  // which the round caps turn into dots, set at x + 33, the middle of a 66 wide board. A board
  // with a bare patch uses two more draws, so changing the 0.7 also shifts the later boards, the
  // shoeboxes and the weed.
  for (let x = 300; x < 1320; x += 66) { for (let i = 0; i < 4; i++) { const u = x + 12 + random() * 36, v = 140 + random() * 1000; grain += `M${u.toFixed(0)} ${v.toFixed(0)}q${(random() * 8 - 4).toFixed(0)} 50 0 ${(60 + random() * 120).toFixed(0)}`; } if (random() < 0.7) { const u = x + 10 + random() * 24, v = 960 + random() * 240; bare += `M${u.toFixed(0)} ${v.toFixed(0)}l12 -26l9 14l10 -20l4 60l-10 34l-9 -16l-10 20Z`; } nails += `M${x + 33} 150v.1M${x + 33} 700v.1M${x + 33} 1200v.1`; }
  p.path(grain, 'none', { stroke: wood.dark, strokeWidth: 3, opacity: 0.28 }); p.path(bare, '#B8A488', { opacity: 0.6 }); p.path(nails, 'none', { stroke: '#7A4436', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.8 });
  p.path(box(300, 90, 1060, 130), p.linear(0, 90, 0, 220, [0, '#12303E', 0.6], [1, '#12303E', 0]));
  p.fill([[240, 120, 'c'], [330, 20, 'c'], [1330, 20, 'c'], [1420, 120, 'c']], p.linear(0, 20, 0, 120, [0, '#D87A62'], [1, '#8E4048']));
  // The seams spread from the middle by 1.16 on their way down: the one at 330 ends at about 253,
  // as the roof itself widens from 330 to 240.
  for (let x = 330; x < 1340; x += 50) p.path(`M${x} 24L${810 + (x - 810) * 1.16} 116`, 'none', { stroke: '#7A3440', strokeWidth: 5, opacity: 0.6 });
  // The open door, and what's kept dry.
  p.path(box(560, 180, 500, 1070), '#FFF2DC'); p.path(box(588, 208, 444, 1042), p.linear(0, 208, 0, 1200, [0, '#5E3C48'], [1, '#34243C']));
  p.inside(box(588, 208, 444, 1042), () => {
    for (let row = 0; row < 10; row++) {
      const y = 226 + row * 78;
      // The loop has no step of its own; x grows by the width of the box at the end of the body. A
      // row starts up to 24 left of 596, so its first box is often cut by the door frame, and runs
      // on until it has passed the opening's edge at 1032.
      for (let x = 596 - random() * 24; x < 1040;) {
        const w = 68 + random() * 18, tone = ['#E8C08C', '#D89A78', '#B8C4B0', '#F0D8A4', '#C88A80', '#9AB4BE'][Math.floor(random() * 6)];
        // The box is drawn 5 narrower than the step, which leaves a dark slit before its
        // neighbour. The paler top quarter is the lid.
        p.path(box(Math.round(x), y, Math.round(w) - 5, 62), tone); p.path(box(Math.round(x), y, Math.round(w) - 5, 15), '#FFF8E6', { opacity: 0.45 });
        p.path(box(Math.round(x + w / 2 - 18), y + 26, 32, 22), '#FFFBEE'); p.path(`M${Math.round(x + w / 2 - 12)} ${y + 37}h20`, 'none', { stroke: '#4A3450', strokeWidth: 4 });
        x += w;
      }
      // The shelf lies at y + 62, exactly under boxes that are 62 high.
      p.path(box(588, y + 62, 444, 12), '#9A6248');
    }
  });
  p.group({ 'data-light': 'breathes' }, () => p.glow(810, 460, 330, 430, '#FFD08A', 0.4));
  // The door leaf, a lifebelt, and the ladder.
  p.fill([[1060, 180, 'c'], [1210, 130, 'c'], [1210, 1290, 'c'], [1060, 1250, 'c']], p.linear(1060, 0, 1210, 0, [0, '#A8443E'], [1, '#D8685A'])); p.path('M1092 250L1180 226V560L1092 564Z', '#9CCCE0'); p.ellipse(1190, 760, 11, 15, '#F0C25C');
  p.ellipse(426, 400, 86, 86, 'none', { stroke: '#FFF6E6', strokeWidth: 42 });
  // The ring has radius 86 and a stroke of 42, so it fills 65 to 107 from its middle. The box
  // spans 293 to 336, which is 107 to 64 above that middle, and so covers the full breadth of the
  // ring when turned about [426, 400].
  for (const a of [0, 90, 180, 270]) p.group({ transform: `rotate(${a + 45} 426 400)` }, () => p.path(box(404, 293, 44, 43), '#D8504A'));
  p.path(box(260, 1240, 1140, 44), p.linear(0, 1240, 0, 1284, [0, '#D8A06C'], [1, '#7E4C40']));
  for (const x of [330, 1290]) p.path(box(x, 1284, 50, 640), p.linear(x, 0, x + 50, 0, [0, '#A8704E'], [1, '#4E3038']));
  for (const x of [640, 940]) p.path(box(x, 1250, 34, 670), '#B87A54');
  // The rungs are 334 wide, from the left side of the rail at 640 to the right side of the one at
  // 940, which is 34 thick.
  for (const y of [1360, 1470, 1580, 1690]) p.path(box(640, y, 334, 28), '#E0A878');
  // Weed and mussels show how high the sea comes.
  for (const [x, w] of [[330, 50], [1290, 50], [640, 34], [940, 34]]) {
    p.path(box(x, 1284, w, 46), '#1E1A30', { opacity: 0.5 });
    // The weed starts between 1640 and 1720 and hangs down 90, the shells sit from 1700 to 1870:
    // two zones, as on a real pile. Both use x and w, so they stay on whichever post or rail the
    // loop has reached.
    let weed = '', shells = ''; for (let i = 0; i < 16; i++) weed += `M${(x + random() * w).toFixed(0)} ${(1640 + random() * 80).toFixed(0)}q${(random() * 24 - 12).toFixed(0)} 40 ${(random() * 16 - 8).toFixed(0)} 90`; for (let i = 0; i < 26; i++) shells += `M${(x + 4 + random() * (w - 8)).toFixed(0)} ${(1700 + random() * 170).toFixed(0)}l6 12`;
    p.path(box(x, 1660, w, 260), p.linear(0, 1660, 0, 1760, [0, '#2E4A3E', 0], [1, '#2E4A3E', 0.8])); p.path(weed, 'none', { stroke: '#5E8A52', strokeWidth: 7, strokeLinecap: 'round' }); p.path(shells, 'none', { stroke: '#2A2C4E', strokeWidth: 11, strokeLinecap: 'round' });
  }
  p.path('M262 1246H1398', 'none', { stroke: '#FFDCA8', strokeWidth: 5, opacity: 0.8 });
  p.path('M0 1284H1620V1920H0Z', p.linear(0, 1284, 0, 1920, [0, '#16304A', 0], [1, '#16304A', 0.6]));
}

/** The Frosts' parlour on the day when the purser moves in: one wall is blue already. */
function frostParlour(p, { dry } = {}) {
  // blue serves for the painted wall and for the paint in the pot further down, so the two go on
  // matching if it is changed.
  const random = dice(31), blue = '#6FA9C6';
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#F0CDA8'], [1, '#D8A08C']));
  // (x / 90 | 0) is the number of the column, and the odd ones start 54 lower, half the step of
  // 108: at x 30 the first flower is at y 40, at x 120 it is at 94. The paper must come before the
  // paint, which hides it.
  for (let x = 30; x < 1620; x += 90) for (let y = 40 + (x / 90 | 0) % 2 * 54; y < 1060; y += 108) { for (const [u, v] of [[-9, 0], [9, 0], [0, -9], [0, 9]]) p.ellipse(x + u, y + v, 7, 7, '#D87E80', { opacity: 0.55 }); p.ellipse(x, y, 5, 5, '#FFF2C8'); }
  // Fresh paint, up to where his arm got.
  const paint = [[-30, -30, 'c'], [742, -30, 'c'], [700, 80], [760, 190], [690, 300], [742, 420], [668, 520], [716, 640], [640, 740], [690, 850], [640, 960], [660, 1100, 'c'], [-30, 1100, 'c']];
  p.fill(paint, p.linear(0, 0, 740, 900, [0, '#9CCBDC'], [0.6, blue], [1, '#5388AC']));
  // A stroke reaches x 690 at most, while the ragged edge of the paint draws back to 640 in
  // places, so a few may run out over the wallpaper.
  for (let i = 0; i < 40; i++) { const y = random() * 1040, x = random() * 480; p.brush([[x, y], [x + 90, y + 7], [x + 210, y - 3]], i % 2 ? '#BCE0EA' : '#5A92B4', 16, undefined, { opacity: 0.35 }); }
  p.path('M0 0H1620V46H0Z', p.linear(0, 0, 0, 46, [0, '#5E3434'], [1, '#9A6248']));
  // A small window, with rain in it if it isn't `dry`.
  p.path(box(390, 170, 330, 400), '#FFF4E0');
  // Scaled by 0.72 and moved 360 left, the cape at x 1200 comes to 504 and the horizon at 480 to
  // about 406, so both show in this small pane. The rain stands outside that group and keeps its
  // full size. In the dry version a warm wash takes its place.
  p.inside(box(416, 196, 278, 348), () => { p.group({ transform: 'translate(-360 60) scale(0.72)' }, () => greySea(p, 480, 5)); if (dry) p.path('M0 0H1620V1920H0Z', '#FFE2A8', { opacity: 0.34 }); else rain(p, 4, 110, 0.5); });
  p.path('M555 196V544M416 350H694', 'none', { stroke: '#FFF4E0', strokeWidth: 16 });
  p.path(box(366, 566, 378, 30), p.linear(0, 566, 0, 596, [0, '#FFFFFF'], [1, '#C8A89C']));
  cloth(p, { base: '#E8848C', dark: '#A04A64', light: '#FFC0BC', weave: 'check', trim: '#FFF2E0' }, [[340, 140, 'c'], [770, 140, 'c'], [764, 230], [700, 208], [640, 236], [555, 212], [470, 236], [410, 208], [346, 230]], { from: [340, 0], to: [770, 0], rim: false });
  // Seven pencils on the sill, by length.
  for (let i = 0; i < 7; i++) { const x = 470 + i * 25, h = 84 - i * 9; p.path(`M${x} ${566 - h}h13v${h}h-13Z`, ['#F0B040', '#D8504A', '#F0B040', '#4F9A88', '#F0B040', '#6A58A8', '#F0B040'][i]); p.path(`M${x} ${566 - h}l6.5 -16l6.5 16Z`, '#4A3040'); }
  // The dresser, with the two brothers in one frame.
  const wood = { base: '#A8643E', dark: '#5A2E34', light: '#E0A06C' };
  cloth(p, wood, [[880, 250, 'c'], [1400, 250, 'c'], [1400, 830, 'c'], [880, 830, 'c']], { from: [880, 0], to: [1400, 0], rim: false });
  p.path('M850 214H1430L1410 262H870Z', p.linear(0, 214, 0, 262, [0, '#F0BC88'], [1, wood.base]));
  // The lowest compartment is 150 high instead of 168 and ends at 798, before the foot of the
  // dresser at 830.
  for (const y of [282, 474, 648]) p.path(box(908, y, 464, y > 600 ? 150 : 168), '#5A2E38');
  for (const y of [438, 628]) p.path(box(896, y, 488, 20), wood.light);
  const plate = (x, y, r, tone) => { p.ellipse(x, y, r, r, '#FFF8EC'); p.ellipse(x, y, r * 0.82, r * 0.82, 'none', { stroke: tone, strokeWidth: 7 }); p.ellipse(x, y, r * 0.4, r * 0.4, tone, { opacity: 0.35 }); };
  plate(972, 374, 62, '#3E78B0'); plate(1308, 374, 62, '#3E78B0'); plate(966, 572, 52, '#D8606A'); 
  // The mugs are 66 high and start at 560, so they stand at 626, right on the shelf that begins at
  // 628.
  for (const [x, tone] of [[1220, '#F0BE4C'], [1306, '#5EA08C']]) { p.path(`M${x - 30} 560h60l-8 66h-44Z`, tone); p.ellipse(x + 34, 590, 14, 18, 'none', { stroke: tone, strokeWidth: 9 }); }
  p.path(box(1050, 292, 180, 144), '#E8C25A'); p.path(box(1064, 306, 152, 116), p.linear(0, 306, 0, 422, [0, '#D8C8AC'], [1, '#9A8A80']));
  // The shoulders reach down to 482, and inside() cuts them off at 422, the lower edge of the
  // photograph.
  p.inside(box(1064, 306, 152, 116), () => { for (const [x, hair] of [[1110, '#4A3C3C'], [1170, '#8A745C']]) { p.ellipse(x, 436, 40, 46, '#5E5A62'); p.ellipse(x, 366, 22, 27, '#EAD6BC'); p.path(`M${x - 24} 362Q${x - 22} 330 ${x} 332Q${x + 24} 332 ${x + 24} 362Q${x} 346 ${x - 24} 362Z`, hair); p.path(`M${x - 9} 376q9 8 18 0`, 'none', { stroke: '#7A5448', strokeWidth: 3 }); } });
  // His sextant, which has a shelf to itself.
  p.path('M1046 610Q1110 640 1176 610L1112 506Z', 'none', { stroke: '#F0C25C', strokeWidth: 11, strokeLinejoin: 'round' }); p.path('M1112 506L1128 616M1086 552H1150', 'none', { stroke: '#F0C25C', strokeWidth: 8 }); p.path('M1130 520h48v20h-48Z', '#4A3440');
  for (const x of [950, 1190]) { p.path(box(x - 20, 668, 190, 118), wood.base); p.path(box(x - 12, 676, 174, 102), wood.light, { opacity: 0.35 }); p.ellipse(x + 75, 726, 13, 13, '#F0C25C'); }
  // The hammock, before anything else has a place.
  p.path('M40 330Q60 500 130 610M1600 300Q1590 520 1500 650', 'none', { stroke: '#F2E2C4', strokeWidth: 12 });
  for (const [x, y] of [[40, 322], [1600, 292]]) { p.ellipse(x, y, 20, 20, '#4A3440'); p.ellipse(x - 3, y - 3, 9, 9, '#F0C25C'); }
  // Floor, skirting and a paint pot on newspaper.
  p.path('M0 1040H1620V1092H0Z', '#FFF2E0'); p.path('M0 1084H1620V1920H0Z', p.linear(0, 1084, 0, 1900, [0, '#B0704C'], [0.5, '#7A4440'], [1, '#3A2030']));
  // The joints spread from the middle by 2.4: the one at 550 by the wall comes out at 186 at the
  // bottom of the picture.
  for (let i = -9; i < 22; i++) p.path(`M${i * 110} 1092L${810 + (i * 110 - 810) * 2.4} 1920`, 'none', { stroke: '#5E3434', strokeWidth: 5, opacity: 0.7 });
  // The hammock comes after window, dresser and floor because it hangs in front of them. Its ends
  // must stay near the ropes drawn earlier, which come down to [130, 610] and [1500, 650].
  cloth(p, { base: '#F2E4C6', dark: '#A8907E', light: '#FFFBF0', weave: 'stripes', trim: '#5E8EAE' }, [[120, 590], [300, 760], [620, 870], [960, 884], [1280, 800], [1510, 630], [1470, 830], [1240, 960], [900, 1030], [560, 1010], [260, 900], [130, 740]], { from: [120, 600], to: [1500, 1000], rim: false, folds: [[[240, 740], [520, 900], [840, 950]], [[1420, 730], [1180, 880], [900, 930]]], width: 18 });
  p.path('M130 610Q240 640 300 760M1500 650Q1400 690 1280 800', 'none', { stroke: '#F2E2C4', strokeWidth: 8 });
  p.fill([[330, 1270, 'c'], [640, 1240, 'c'], [700, 1330, 'c'], [350, 1360, 'c']], '#EFE6D2'); 
  p.path('M430 1150h130l-12 140q-54 20 -106 0Z', p.linear(430, 0, 560, 0, [0, '#E0E4EA'], [1, '#7E869C'])); p.ellipse(495, 1150, 65, 17, blue); p.path('M452 1158q6 60 12 62q8 -10 10 -60Z', blue); p.path('M500 1146L590 1030', 'none', { stroke: '#B8643F', strokeWidth: 15, strokeLinecap: 'round' });
  // The cool glow has the same middle as the window, 390 + 330 / 2 = 555, so it has to be moved
  // along with it.
  p.glow(555, 420, 760, 620, '#E8F4FF', 0.3);
  p.path('M0 0H1620V1920H0Z', p.radial(810, 620, 1250, [0.5, '#2A1430', 0], [1, '#2A1430', 0.55]));
}

/** A lane of Saltmere: the café between its neighbours, with its shutters `closed` or open, in the rain or when it's `dry`. */
function lane(p, { closed, dry }) {
  // The options have no default, so a caller must hand over an object even when it is empty. One
  // dice serves the three houses in turn: another width or order changes the stones of those that
  // follow.
  const random = dice(17);
  p.path('M0 0H1620V1920H0Z', dry ? p.linear(0, 0, 0, 500, [0, '#6FB4D6'], [1, '#E4EED8']) : p.linear(0, 0, 0, 700, [0, '#7E96B4'], [1, '#C2D2D6']));
  if (dry) clouds(p, [[300, 70, 360], [1190, 60, 300]], ['#FFFFFF', '#C6DCE6'], 0.9);
  else clouds(p, [[250, 60, 620], [860, 100, 700], [1440, 50, 560]], ['#C2D0DC', '#8398B0'], 0.9);
  // Roofs up the hill, and the tower over them.
  for (const [x, y, w, tone] of [[-40, 210, 330, '#A0667A'], [260, 170, 300, '#7E6A92'], [1010, 190, 320, '#9A6474'], [1290, 150, 380, '#75688E']]) { p.path(`M${x} ${y + 110}L${x + w * 0.5} ${y}L${x + w} ${y + 110}V${y + 300}H${x}Z`, tone); p.path(box(x + w * 0.66, y - 10, 34, 90), '#6A5068'); }
  // The tower is painted after the roofs on the hill, so it rises over them, and before the houses
  // of the lane, which may cover its foot. It is lit in the lane that isn't dry.
  cape(p, [850, 214], 1.1, { land: ['#7EA08C', '#8E9CA4'], chalk: '#E4E2D8', shade: '#8A94A4', lit: !dry, height: 212 });
  // The wall reaches down to 1200, where the ground begins. A house paints over its whole front,
  // so its windows and its door have to come after it.
  const house = (x, w, top, wall, roof, shade) => {
    p.path(box(x, top, w, 1200 - top), p.linear(x, 0, x + w, 0, [0, wall], [1, shade]));
    // A stone is 60 wide and starts at least 70 before the right edge, so it stays on the wall.
    // Whatever top is, the last possible v is 1130. A house 480 wide gets 96 of them.
    for (let i = 0; i < w * 0.2; i++) { const u = x + random() * (w - 70), v = top + 30 + random() * (1100 - top); p.path(box(Math.round(u), Math.round(v), 60, 22), shade, { opacity: 0.35 }); }
    p.fill([[x - 26, top + 10, 'c'], [x + 20, top - 128, 'c'], [x + w - 20, top - 128, 'c'], [x + w + 26, top + 10, 'c']], p.linear(0, top - 128, 0, top, [0, roof], [1, '#4A3854']));
    for (let i = 0; i < 4; i++) p.path(`M${x - i * 7 + 14} ${top - 100 + i * 30}H${x + w - 14 + i * 7}`, 'none', { stroke: '#3A2C48', strokeWidth: 5, opacity: 0.5 });
    p.path(`M${x - 26} ${top + 12}H${x + w + 26}`, 'none', { stroke: '#E8DCC8', strokeWidth: 13 });
  };
  const sash = (x, y, w, h, lit, curtain) => {
    p.path(box(x - 14, y - 14, w + 28, h + 28), '#FFF4E2');
    p.path(box(x, y, w, h), lit ? p.linear(0, y, 0, y + h, [0, '#FFE6A4'], [1, '#F0A860']) : p.linear(0, y, 0, y + h, [0, '#8AA8BE'], [1, '#4E6A88']));
    // s is 0 for the left half and 1 for the right. s * w picks the outer edge, and the inner
    // point at 0.28 or 0.72 of the width mirrors the sweep of the cloth. Without a curtain colour
    // the window stays bare.
    if (curtain) for (const s of [0, 1]) p.fill([[x + s * w, y, 'c'], [x + w * 0.5, y, 'c'], [x + w * (s ? 0.72 : 0.28), y + h * 0.6], [x + s * w, y + h, 'c']], curtain, { opacity: 0.85 });
    p.path(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h / 2}H${x + w}`, 'none', { stroke: '#FFF4E2', strokeWidth: 9 });
    p.path(box(x - 24, y + h + 12, w + 48, 18), '#B8A6AC');
  };
  // Only place, width and colours can be chosen: the heights are fixed, so the three doors of the
  // lane stand on one level.
  const door = (x, w, tone, dark) => {
    p.path(box(x - 20, 690, w + 40, 500), '#FFF4E2'); p.path(box(x, 710, w, 480), p.linear(x, 0, x + w, 0, [0, tone], [1, dark]));
    for (const v of [760, 960]) for (const u of [0.14, 0.56]) p.path(box(x + w * u, v, w * 0.3, v < 900 ? 150 : 180), 'none', { stroke: dark, strokeWidth: 8 });
    p.ellipse(x + w - 26, 950, 12, 12, '#F0C25C'); p.ellipse(x + w / 2, 740, 17, 19, 'none', { stroke: '#F0C25C', strokeWidth: 7 });
    p.path(box(x - 44, 1186, w + 88, 26), '#D8CCD0'); p.fill([[x - 6, 1226, 'c'], [x + w + 6, 1226, 'c'], [x + w + 26, 1262, 'c'], [x - 26, 1262, 'c']], '#9A6A4A');
  };
  // The houses meet without a gap: -60 + 480 = 420, and 420 + 780 = 1200. The café is drawn last,
  // so its eaves hang 26 over both neighbours.
  house(-60, 480, 330, '#E8B48A', '#A85A54', '#B07E80');
  sash(70, 420, 130, 170, true, '#D8606A'); sash(270, 420, 110, 170, false, '#F2E4D0');
  house(1200, 480, 310, '#A8C0C4', '#6E6A94', '#6E86A0');
  sash(1262, 410, 120, 170, false, '#F2E4D0'); sash(1450, 410, 120, 170, true, '#E8A04A');
  door(1290, 190, '#3E78A8', '#23466E');
  door(110, 190, '#C8505A', '#7E2C48');
  // The café has no name over the door: it has two long strokes and a dot, in brass.
  house(420, 780, 390, '#F6E2C0', '#C87A54', '#CDA894');
  p.path(box(470, 470, 680, 96), '#1F5A54'); p.path(box(480, 478, 660, 80), p.linear(0, 478, 0, 558, [0, '#4F9A86'], [1, '#2A6A62']));
  // The gradient runs from 504 to 532, the 28 units that a brass stroke is high. Another height
  // for the sign needs other numbers here.
  const brass = p.linear(0, 504, 0, 532, [0, '#FFF2B8'], [0.35, '#F0BC50'], [1, '#A86C2C']);
  // A stroke is two straight lines joined by half circles of radius 14. With a length of 0 only
  // the two half circles remain, which makes the dot. The dark copy 7 lower goes first and becomes
  // the shadow.
  for (const [x, long] of [[606, 138], [808, 138], [1012, 0]]) for (const [y, tone] of [[511, '#143E3C'], [504, brass]]) p.path(`M${x} ${y}h${long}a14 14 0 0 1 0 28h${-long}a14 14 0 0 1 0 -28Z`, tone);
  p.path(box(486, 606, 420, 420), '#2A6A62');
  p.path(box(506, 626, 380, 380), p.linear(0, 626, 0, 1006, [0, '#FFE09A'], [1, '#F0994E']));
  if (closed) {
    // The glow lies under the shutters, so they hide most of it, and it shows around them and in
    // the crack.
    p.group({ 'data-light': 'flickers' }, () => p.glow(696, 820, 420, 380, '#FFC46A', 0.55));
    for (const x of [504, 700]) {
      p.path(box(x, 622, 188, 388), p.linear(x, 0, x + 188, 0, [0, '#4A9484'], [1, '#22564E']));
      for (let y = 646; y < 990; y += 27) { p.path(box(x + 20, y, 148, 16), '#1A4642'); p.path(`M${x + 22} ${y + 17}H${x + 166}`, 'none', { stroke: '#FFD48A', strokeWidth: 5 }); }
    }
    // The shutters cover 504 to 692 and 700 to 888. This line, 8 wide, fills exactly the crack
    // between them with light.
    p.path('M696 622V1010', 'none', { stroke: '#FFE7A8', strokeWidth: 8 });
  } else {
    for (const [x, y] of [[560, 940], [650, 950], [740, 940], [830, 950]]) { p.ellipse(x, y, 42, 28, '#C87A3C'); p.ellipse(x - 6, y - 8, 28, 12, '#FFD48A'); }
    p.path('M696 626V1006M506 790H886', 'none', { stroke: '#2A6A62', strokeWidth: 14 });
  }
  p.path(box(470, 1020, 452, 26), '#FFF4E2');
  door(980, 170, '#4F9A86', '#1F5A54');
  p.path('M0 1200H1620V1920H0Z', '#7E889C');
  // The dry lane leaves here, before the puddles and the rain. Both ways of paving use the same
  // seed and differ in their colours.
  if (dry) return flagstones(p, 1204, () => [0, 1620], ['#8E7E84', '#C4B4A8', '#E6D6C2'], { foot: '#5E5064', seed: 12 });
  flagstones(p, 1204, () => [0, 1620], ['#5E6A84', '#8C98AC', '#B4C0CC'], { foot: '#3E4862', seed: 12 });
  // The inner ring and the outer one lie a fifth of the width to the right. The outer reaches 0.2
  // + 0.5 = 0.7 of the half width, so it stays within the puddle.
  for (const [x, y, w] of [[520, 1300, 210], [1140, 1390, 260], [300, 1500, 240]]) { p.ellipse(x, y, w, w * 0.13, '#C8DCE8', { opacity: 0.5 }); for (const r of [0.3, 0.5]) p.ellipse(x + w * 0.2, y, w * r, w * r * 0.12, 'none', { stroke: '#F2FAFF', strokeWidth: 4, opacity: 0.8 }); }
  rain(p, 6, 170, 0.45);
}

/** A small light far out, at `at`: it blinks in the game, and never goes out wholly, since one goes on seeing where it was. */
export function farLight(p, [x, y], size, id = 'signal') {
  // This faint glow stands outside the group with the id, so it remains when that group is hidden.
  // The reflections below belong to the group and go out together with the light.
  p.glow(x, y, 44 * size, 44 * size, '#FFE2A0', 0.4);
  p.group({ id }, () => {
    p.glow(x, y, 120 * size, 120 * size, '#FFD98A', 0.7);
    p.ellipse(x, y, 9 * size, 9 * size, '#FFFDF0');
    // v is the distance below the light and w half the length of a streak, both times size: at 0.8
    // the first one lies 19 below and reaches 24 to each side.
    for (const [v, w] of [[24, 30], [42, 44], [64, 26], [90, 36]]) p.brush([[x - w * size, y + v * size], [x, y + (v - 2) * size], [x + w * size, y + v * size]], '#FFE0A0', 6 * size, undefined, { opacity: 0.8 });
  });
}

/** What one sees from the lantern room with one's forehead against the glass, and the light, if it's there. */
export function nightSea(p, light = [800, 574]) {
  // Passing null for light leaves the sea dark, whereas undefined brings in the default [800,
  // 574], just above the water's edge at 580.
  const random = dice(50);
  p.path('M0 0H1620V620H0Z', p.linear(0, 0, 0, 580, [0, '#15123E'], [0.6, '#3A2F78'], [1, '#7E6AA8']));
  // The power 1.3 draws the stars towards the top and thins them out near the horizon. The plus
  // sign turns the text that toFixed gives back into a number.
  for (let i = 0; i < 130; i++) p.ellipse(random() * 1620, random() ** 1.3 * 500, 1.5 + random() * 2.5, 1.5 + random() * 2.5, '#FFF4E0', { opacity: +(0.35 + random() * 0.6).toFixed(2) });
  clouds(p, [[220, 420, 460], [1370, 380, 520]], ['#6A5AA0', '#40357C'], 0.7);
  p.path('M0 580H1620V1920H0Z', p.linear(0, 580, 0, 1500, [0, '#5C5498'], [0.25, '#2C2C68'], [1, '#0E1036']));
  for (let i = 0; i < 90; i++) { const y = 590 + random() ** 1.5 * 700, w = 14 + (y - 580) * 0.24, x = random() * 1620; p.brush([[x - w, y], [x, y - 2], [x + w, y]], i % 3 ? '#8E84C8' : '#15153E', 2 + (y - 580) * 0.008, undefined, { opacity: 0.6 }); }
  let far = '', near = '';
  // In spite of their names, far and near don't sort the waves by distance: i % 2 deals them out,
  // light and dark, over the whole depth. Size comes from k, about 0.13 at the horizon and 1.1 at
  // the near end.
  for (let i = 0; i < 300; i++) { const y = 588 + random() ** 1.5 * 590, k = 0.12 + (y - 580) / 600, x = random() * 1620, w = (30 + random() * 90) * k, d = `M${x.toFixed(0)} ${y.toFixed(0)}q${(w / 4).toFixed(0)} ${(-5 * k).toFixed(1)} ${(w / 2).toFixed(0)} 0t${(w / 2).toFixed(0)} 0`; if (i % 2) far += d; else near += d; }
  p.path(far, 'none', { stroke: '#A99CE0', strokeWidth: 2.5, opacity: 0.4 }); p.path(near, 'none', { stroke: '#12123A', strokeWidth: 4, opacity: 0.5 });
  // A band of haze, strongest at about 584, softens the hard line where the sea begins at 580. It
  // comes before the small light, so it doesn't veil it.
  p.path('M0 560H1620V640H0Z', p.linear(0, 560, 0, 640, [0, '#B49AD0', 0], [0.3, '#B49AD0', 0.5], [1, '#B49AD0', 0]));
  // The beam goes out over it.
  p.path('M-40 -40L1660 330V500L-40 60Z', p.linear(0, 0, 1620, 400, [0, '#FFE9AE', 0.42], [1, '#FFE2A0', 0]));
  if (light) farLight(p, light, 1);
  // The glass is held by thin iron, and one's breath is on it.
  for (const [d, w] of [['M330 -20L360 1300M1290 -20L1262 1300M-20 150L1640 150', 20]]) { p.path(d, 'none', { stroke: '#191436', strokeWidth: w }); p.path(d, 'none', { stroke: '#8E6AA0', strokeWidth: 4 }); }
  p.ellipse(560, 820, 170, 120, '#D8D4F4', { opacity: 0.14, blur: 20 });
  // The boards go down to 2060, further than the 1920 at which the other pictures here stop.
  p.path('M0 1180H1620V1240H0Z', p.linear(0, 1180, 0, 1240, [0, '#C8905E'], [1, '#5E3444'])); p.path('M0 1240H1620V2060H0Z', p.linear(0, 1240, 0, 1900, [0, '#2E4A5E'], [1, '#141434']));
  // Below it is a wall of boards, in frames; the lamp behind us shines on their edges.
  p.path('M0 1182H1620M0 1200H1620', 'none', { stroke: '#FFD9A0', strokeWidth: 4, opacity: 0.5 }); p.path('M0 1240H1620V1290H0Z', p.linear(0, 1240, 0, 1290, [0, '#0E1030', 0.65], [1, '#0E1030', 0]));
  for (let x = -150; x < 1620; x += 330) {
    p.path(`M${x + 34} 1320H${x + 296}V1760H${x + 34}Z`, p.linear(0, 1320, 0, 1760, [0, '#22394E'], [1, '#16203E']));
    // Five gaps to a panel, 44 apart, from x + 78 to x + 254. The light line stands 5 to the right
    // of the dark one.
    let gaps = '', lit = ''; for (let u = x + 78; u < x + 290; u += 44) { gaps += `M${u} 1322V1758`; lit += `M${u + 5} 1326V1756`; }
    p.path(gaps, 'none', { stroke: '#0E1430', strokeWidth: 5, opacity: 0.7 }); p.path(lit, 'none', { stroke: '#6E94A4', strokeWidth: 2.5, opacity: 0.4 });
    // Dark on the left and along the top, warm along the bottom and on the right: that makes the
    // panel look sunk into its frame. The opposite order would make it stand out.
    p.path(`M${x + 34} 1760V1320H${x + 296}`, 'none', { stroke: '#0E1430', strokeWidth: 7, opacity: 0.75 }); p.path(`M${x + 38} 1763H${x + 299}V1324`, 'none', { stroke: '#FFCE92', strokeWidth: 4, opacity: 0.42 });
  }
  p.glow(810, 1250, 900, 190, '#FFB870', 0.26);
  p.path('M0 1500H1620V2060H0Z', p.linear(0, 1500, 0, 1920, [0, '#0E0E2C', 0], [1, '#0E0E2C', 0.7]));
}

/** The harbour's mouth in the fog, from the edge of the quay. */
function answer(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#3E3E70'], [0.4, '#7C78A8'], [0.55, '#6A6898'], [1, '#22244E']));
  for (const [x, y, w, h] of [[300, 300, 1100, 150], [1250, 460, 1200, 170], [500, 640, 1300, 120], [1300, 800, 1000, 110], [300, 960, 900, 90]]) p.ellipse(x, y, w / 2, h / 2, '#B4AED4', { opacity: 0.28, blur: 34 });
  // The streaks are scattered by arithmetic instead of dice: i * 397 % 1400 jumps about, as i = 4
  // gives 188 and so x 308. They grow longer and thicker as they come nearer.
  for (let i = 0; i < 16; i++) { const y = 880 + i * 30, x = 120 + i * 397 % 1400; p.brush([[x - 60 - i * 9, y], [x, y - 4], [x + 60 + i * 9, y]], '#C8C4E8', 5 + i * 0.4, undefined, { opacity: 0.4 }); }
  // It's a long way to the left.
  farLight(p, [640, 590], 0.8);
  crane(p, [1330, 1010], 0.6, '#7470A2', true);
  p.fill([[1130, 1004, 'c'], [1620, 988, 'c'], [1620, 1040, 'c'], [1150, 1026, 'c']], '#6E6A9C');
  // These veils are laid over the crane and the mole, so that both sink into the fog. The boat and
  // the quay come later and stay clear.
  for (const [x, y, w] of [[1330, 1000, 520], [1240, 620, 420]]) p.glow(x, y, w, w * 0.2, '#A49EC8', 0.55);
  mooredBoat(p, [1180, 1252], 0.9, ['#34335F', '#5A5888', '#8E8AB6', '#FFDC9C']);
  // The stones begin at 1250, before the boat's own 1252, and are painted over it. The patch of
  // light at x 402 belongs to the lamp that is placed at 380 below, so the two must move together.
  wetStones(p, 1250, 640, ['#4E4C7A', '#474572', '#2A2952', '#B8B2D8'], { foot: '#181738', lights: [[402, 1420, 200, '#FFD79A']] });
  quayLamp(p, [380, 1296], 840, ['#25244C', '#FFF0C8', '#FFD08A'], 0.8);
  bollard(p, [760, 1330], 0.66, ['#1C1B3E', '#454372', '#9C96C0', '#B49A86'], [[120, -118], [186, -160]]);
}

/** A mirror as tall as a door, and the legs of two people who carry it. */
function carriedMirror(p, [x, y], size, seed) {
  // The seed gives a single draw, the tilt, between -2.5 and 2.5 degrees. The origin is on the
  // ground between the feet, so a mirror leans about that point.
  const random = dice(seed);
  p.group({ transform: `translate(${x} ${y}) scale(${size}) rotate(${(random() * 5 - 2.5).toFixed(1)})` }, () => {
    p.ellipse(0, 6, 190, 20, '#1E1C44', { opacity: 0.5, blur: 8 });
    // -112 divides by 4, so the first leg slants to the left and the other three to the right,
    // which makes a stride. The legs start at -170, and the frame, drawn later down to -150, hides
    // their upper ends.
    for (const [u, tone] of [[-112, '#3A3454'], [-62, '#3A3454'], [58, '#4A3A44'], [110, '#4A3A44']]) { p.path(`M${u - 18} -170h38l${u % 4 ? 5 : -5} 160h-34Z`, tone); p.path(`M${u - 30} -16q4 -18 26 -16h20v24h-50Z`, '#241C34'); }
    const frame = 'M-160 -150V-700Q-150 -860 0 -880Q150 -860 160 -700V-150Z';
    p.path(frame, p.linear(-160, 0, 160, 0, [0, '#FFE09A'], [0.5, '#C08A44'], [1, '#7A4A3A']));
    p.path('M-130 -180V-690Q-122 -826 0 -846Q122 -826 130 -690V-180Z', p.linear(-130, -840, 130, -180, [0, '#D8DCF4'], [0.5, '#8E8EC0'], [1, '#4E4E88']));
    p.fill([[-110, -420, 'c'], [50, -820, 'c'], [96, -790, 'c'], [-110, -300, 'c']], '#FFFFFF', { opacity: 0.3 });
    // A candle in it, and a road.
    p.glow(20, -520, 130, 150, '#FFC870', 0.9); p.path('M12 -500h16v70h-16Z', '#FFF2DC'); p.fill([[20, -560, 'c'], [32, -520], [20, -500], [8, -520]], '#FFF0B0');
    for (const u of [-164, 164]) p.ellipse(u, -430, 22, 26, '#D8A284');
  });
}

/**
 * The key is also the name under which another picture can build on this one: 'lane/dry' comes
 * back as 'lane/dry.svg' in 'cafe/over'. Changing a key means changing such calls too.
 */
export const doors = {
  // Far off, where there's nothing, a small light comes on.
  'signal/night': { draw: s => s.ground(() => nightSea(s.p)) },
  'signal/fog': { draw: s => s.ground(() => answer(s.p)) },
  // Twelve mirrors, in the fog, at midnight, each with four legs.
  'caperoad/mirrors': { draw: s => s.place('caperoad/white.svg', {}, () => {
    // The order is from far to near, since later mirrors cover earlier ones.
    const row = [[1090, 700, 0.2], [1030, 760, 0.26], [1130, 830, 0.33], [980, 920, 0.42], [560, 930, 0.42], [1220, 1040, 0.58], [780, 1060, 0.6]];
    // k makes the far ones darker: size 0.2 gives 0.74, size 0.6 gives 0.98. The third factor is
    // raised and the second lowered, so they also turn towards violet. i + 2 gives them different
    // seeds and so their own tilts.
    row.forEach(([x, y, size], i) => { const k = 0.62 + size * 0.6; s.p.lit([k, k * 0.94, k * 1.05], () => carriedMirror(s.p, [x, y], size, i + 2)); });
  }) },
  // "I haven't got any furniture," she says. "But it's nearly as big as a chair."
  'oven/girl': { draw: s => s.place('oven/mirrors.svg', {}, () => somebody(s.p, [1010, 1270], 0.62, 'guest-imp')) },

  'hut/radio': { draw: s => s.ground(() => radioHut(s.p)) },
  'hut/door': { draw: s => s.ground(() => hutDoor(s.p)) },
  // The wall at the end of the mole, before who stands there.
  'hut/mole': { draw: s => masonry(s.p, [0, 1500, 1620, 1920], 110, ['#8E93AC', '#7E85A2', '#9CA0B4', '#868CA6'], { joint: '#343A58' }) },
  'frosts/parlour': { draw: s => s.ground(() => frostParlour(s.p)) },
  'frosts/dry': { draw: s => s.ground(() => frostParlour(s.p, { dry: true })) },
  'lane/day': { draw: s => s.ground(() => lane(s.p, {})) },
  'lane/dry': { draw: s => s.ground(() => lane(s.p, { dry: true })) },
  // Its sign says "nearly home, put the kettle on".
  'cafe/over': { draw(s) {
    // What the callback draws is in the coordinates of lane(): the café's front from 420 to 1200,
    // its sign down to 566, its window from 626 to 1006. If something moves there, it has to move
    // here.
    s.place('lane/dry.svg', { zoom: 1.4, at: [810, 849] }, () => {
      const { p } = s, random = dice(4);
      p.path('M420 402H1200V452Q810 470 420 452Z', p.linear(0, 402, 0, 462, [0, '#5A3A4A', 0.55], [1, '#5A3A4A', 0]));
      p.path('M470 566H1150V598L470 590Z', p.linear(0, 566, 0, 598, [0, '#5A3A4A', 0.5], [1, '#5A3A4A', 0]));
      for (const [x, w] of [[540, 60], [628, 22], [730, 80]]) p.path(`M${x} 1006L${x + 150} 626H${x + 150 + w}L${x + w} 1006Z`, '#FFFFFF', { opacity: 0.16 });
      // Heather on the sill, which flowers in November.
      p.path('M500 1022H892L876 1084H516Z', p.linear(0, 1022, 0, 1084, [0, '#C8704A'], [1, '#7E3C3A']));
      for (let i = 0; i < 90; i++) { const x = 512 + random() * 368, y = 1026 - random() * 54, r = 12 + random() * 12; p.ellipse(x, y, r, r * 0.8, ['#2E6A54', '#4A9068', '#78B47A'][i % 3]); }
      // A sprig is six dots, 8 apart, that shrink from 6.5 to 3. The top one is off to the side by
      // the whole of lean, at most 8, and (i + k) % 3 mixes the three pinks along it.
      for (let i = 0; i < 60; i++) { const x = 516 + random() * 360, y = 1012 - random() * 44, lean = random() * 16 - 8; for (let k = 0; k < 6; k++) p.ellipse(x + lean * k * 0.2, y - k * 8, 6.5 - k * 0.7, 5.5, ['#B4508C', '#D87AB0', '#F0B0D0'][(i + k) % 3]); }
      // A lamp beside the door.
      p.path('M936 640V700M936 640H960', 'none', { stroke: '#2A2440', strokeWidth: 8, strokeLinecap: 'round' });
      p.path('M917 706H955L949 770H923Z', p.linear(0, 706, 0, 770, [0, '#FFF2C0'], [1, '#F0B45C'])); p.path('M911 706L936 680L961 706Z', '#2A2440'); p.path('M921 770H951', 'none', { stroke: '#2A2440', strokeWidth: 8, strokeLinecap: 'round' });
      p.glow(936, 738, 90, 90, '#FFE2A0', 0.5);
    });
    s.sink();
  } },
  // Half past six in November, and a gale.
  'lane/early': { draw(s) {
    s.ground(() => {
      // The low factors turn the lane into dusk, with the third, 0.54, left strongest for a blue
      // cast. As dry isn't set, the puddles and the rain come with it.
      s.p.lit([0.3, 0.31, 0.54], () => lane(s.p, { closed: true }));
      // This light stands outside lit(), so it isn't dimmed like the lane. Its middle, x 696, is
      // the crack between the shutters.
      s.shine('flickers', 696, 830, 520, 460, '#FFC070', 0.6);
    });
  } },
};
