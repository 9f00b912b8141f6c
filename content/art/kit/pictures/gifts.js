// What people leave at the orchard's gate, and what they take off.
import { cloth } from '../cloth.js';
import { dice, line } from '../curve.js';
import { flecks, heaps } from './glasstrees.js';
import { steam } from './objects.js';
import { bigLeaf } from './shards.js';

/** The gatepost from near: the flat stone on top, and the ball behind. */
function gatepost(p) {
  const random = dice(9), pits = (x, y, w, h, count) => { for (let i = 0; i < count; i++) { const r = 2 + random() * 6; p.ellipse(+(x + random() * w).toFixed(0), +(y + random() * h).toFixed(0), +r.toFixed(1), +(r * 0.7).toFixed(1), i % 4 ? '#5E5668' : '#FFFBEE', { opacity: 0.4 }); } };
  p.ellipse(1060, 934, 230, 40, '#3A3450', { opacity: 0.5, blur: 9 });
  p.ellipse(1040, 700, 246, 246, p.radial(950, 590, 420, [0, '#FFFBEE'], [0.3, '#DCD6C8'], [0.7, '#A49CA4'], [1, '#5E5470']));
  pits(880, 560, 300, 300, 36);
  for (const [x, y, w] of [[1130, 600, 60], [1190, 700, 44], [1090, 860, 80]]) for (let i = 0; i < 26; i++) p.ellipse(+(x + (random() - 0.5) * w * 2).toFixed(0), +(y + (random() - 0.5) * w).toFixed(0), +(5 + random() * 9).toFixed(0), +(4 + random() * 6).toFixed(0), ['#7E9A5E', '#A8BC78', '#5E7E56'][i % 3], { opacity: 0.8 });
  p.path('M330 890H1290L1370 1050H250Z', p.linear(330, 890, 1200, 1050, [0, '#FFFBEE'], [0.5, '#DAD2C4'], [1, '#A8A0A8']));
  pits(340, 905, 900, 130, 60);
  p.path('M250 1050H1370V1160H250Z', p.linear(250, 0, 1370, 0, [0, '#C8C0B8'], [0.5, '#968E98'], [1, '#5E566C'])); p.path('M250 1053H1370', 'none', { stroke: '#FFFFFF', strokeWidth: 7, opacity: 0.75 });
  pits(270, 1066, 1080, 84, 50);
  p.path('M330 1160H1290V1920H330Z', p.linear(330, 0, 1290, 0, [0, '#B4ACA8'], [0.5, '#847C8A'], [1, '#4A4260'])); p.path('M330 1160H1290V1230H330Z', p.linear(0, 1160, 0, 1230, [0, '#2E2648', 0.7], [1, '#2E2648', 0]));
}

/** Half a loaf in its cloth; the point is the middle of its foot. */
function halfLoaf(p, [x, y]) {
  const random = dice(31);
  p.group({ transform: `translate(${x} ${y})` }, () => {
    const linen = { base: '#EFE9E2', dark: '#A8A0BC', light: '#FFFFFF', trim: '#5E86B8' };
    const behind = [[-380, 0, 'c'], [-420, -130], [-330, -210, 'c'], [-180, -150], [60, -190], [280, -230, 'c'], [400, -90], [390, 20, 'c']];
    p.ellipse(10, 30, 430, 50, '#3A3450', { opacity: 0.5, blur: 12 });
    cloth(p, linen, behind, { from: [-300, -200], to: [300, 40], rim: false, folds: [[[-340, -180], [-280, -90], [-240, 0]], [[250, -200], [230, -100], [250, 0]]] });
    // The crust, dark and floury, and where it was cut.
    const crust = [[-270, -10], [-290, -140], [-200, -286], [-20, -350], [170, -330], [300, -220], [336, -90], [300, 0, 'c'], [-240, 10, 'c']];
    p.fill(crust, p.linear(-100, -350, 240, 20, [0, '#F0B468'], [0.4, '#B86E34'], [1, '#5E2C24']));
    p.inside(crust, () => {
      for (const [a, b, c] of [[[120, -350], [210, -240], [230, -90]], [[210, -330], [290, -220], [310, -80]]]) { p.brush([a, b, c], '#FBE2B4', 34); p.brush([a, b, c].map(([u, v]) => [u + 14, v + 4]), '#6E3626', 9); }
      for (let i = 0; i < 90; i++) p.ellipse(+(60 + random() * 270).toFixed(0), +(-330 + random() * 300).toFixed(0), +(2 + random() * 6).toFixed(1), +(2 + random() * 4).toFixed(1), '#FFF6E0', { opacity: 0.6 });
    });
    const crumb = [[-256, -16], [-274, -136], [-190, -266], [-40, -316], [90, -266], [150, -140], [136, -10], [0, 6], [-160, 4]];
    p.fill(crumb.map(([u, v]) => [u - 8 + (u + 50) * 0.05, v - 4 + (v + 150) * 0.05]), '#8A4A26');
    p.fill(crumb, p.linear(-200, -300, 120, 0, [0, '#FFF8E2'], [0.6, '#F6DFB2'], [1, '#DDB47C']));
    p.inside(crumb, () => {
      for (let i = 0; i < 120; i++) { const r = 3 + random() ** 3 * 22, u = -270 + random() * 410, v = -300 + random() * 300; p.ellipse(+u.toFixed(0), +v.toFixed(0), +r.toFixed(1), +(r * (0.5 + random() * 0.4)).toFixed(1), '#C89458', { opacity: 0.75 }); p.ellipse(+(u + 1).toFixed(0), +(v + r * 0.2).toFixed(0), +(r * 0.8).toFixed(1), +(r * 0.42).toFixed(1), '#FFF4D6', { opacity: 0.6 }); }
    });
    // The cloth lies open before it, and hangs over the edge.
    const front = [[-410, -20, 'c'], [-300, 6], [-80, -4], [150, 10], [396, -10, 'c'], [430, 90], [320, 180], [230, 330, 'c'], [60, 210], [-120, 150], [-300, 110]];
    cloth(p, linen, front, { from: [-300, -10], to: [300, 260], rim: false, width: 20, folds: [[[-260, 10], [-220, 60], [-250, 110]], [[40, 10], [90, 110], [190, 280]], [[220, 10], [250, 90], [240, 260]], [[-90, 10], [-70, 70], [-90, 140]]] });
    p.inside(front, () => { for (const k of [0, 26]) p.stroke([[-420, 70 - k], [-300, 84 - k], [-120, 124 - k], [60, 182 - k], [222, 290 - k], [300, 160 - k], [420, 60 - k]], linen.trim, k ? 5 : 12, { opacity: 0.85 }); });
  });
}

/** A gate of iron, and over it a shawl that has been folded very small. */
function shawl(p) {
  const iron = x => p.linear(x - 20, 0, x + 20, 0, [0, '#7A7496'], [0.3, '#4A4464'], [1, '#1E1A34']), random = dice(14);
  for (let x = 180; x <= 1460; x += 160) { p.path(`M${x - 17} 470H${x + 17}V1920H${x - 17}Z`, iron(x)); p.path(`M${x - 10} 480V1900`, 'none', { stroke: '#B4B0D0', strokeWidth: 4, opacity: 0.7 }); p.fill([[x, 352, 'c'], [x + 34, 430], [x + 15, 474, 'c'], [x - 15, 474, 'c'], [x - 34, 430]], p.linear(x - 34, 0, x + 34, 0, [0, '#FFF0B8'], [0.4, '#F0C25C'], [1, '#8A5A2C'])); }
  for (const y of [600, 1330]) { p.path(`M0 ${y}H1620V${y + 44}H0Z`, p.linear(0, y, 0, y + 44, [0, '#8E88AA'], [0.3, '#4A4464'], [1, '#1E1A34'])); p.path(`M0 ${y + 6}H1620`, 'none', { stroke: '#D0CCE6', strokeWidth: 4, opacity: 0.7 }); }
  const wool = { base: '#2E8C5A', dark: '#0E4A3C', light: '#7CD08C', weave: 'knit' };
  p.path('M560 640H1090V1200H560Z', '#140E2A', { opacity: 0.45, blur: 16 });
  // Each layer looks out below the one before it.
  for (const [drop, wide, tone] of [[1120, 264, { ...wool, base: '#1E6A48' }], [1060, 256, { ...wool, base: '#267A50' }], [980, 250, wool]]) {
    let fringe = '';
    for (let x = 810 - wide + 12; x < 810 + wide; x += 17) fringe += `M${x} ${drop - 6}q${(random() * 10 - 5).toFixed(0)} 34 ${(random() * 16 - 8).toFixed(0)} ${(58 + random() * 16).toFixed(0)}`;
    p.path(fringe, 'none', { stroke: wool.dark, strokeWidth: 11, strokeLinecap: 'round' }); p.path(fringe, 'none', { stroke: tone.base, strokeWidth: 7, strokeLinecap: 'round' });
    cloth(p, tone, [[810 - wide, 600], [810 - wide + 20, 566], [810, 556], [810 + wide - 20, 566], [810 + wide, 600], [810 + wide - 4, 800], [810 + wide + 4, drop, 'c'], [810, drop + 10], [810 - wide - 4, drop, 'c'], [810 - wide + 4, 800]], { from: [560, 560], to: [1060, 1000], rim: false, width: 22, folds: [[[700, 590], [690, 760], [706, drop - 20]], [[930, 590], [944, 780], [926, drop - 20]]], shades: [[[560, 640], [810, 660], [1060, 640], [1060, 690], [810, 700], [560, 690]], [[1000, 580], [1080, 580], [1080, 1140], [1010, 1140]]], soft: 14 });
  }
  // It has been out in the dew.
  for (let i = 0; i < 60; i++) { const x = 580 + random() * 460, y = 580 + random() * 390, r = 3 + random() ** 2 * 6; p.ellipse(+x.toFixed(0), +y.toFixed(0), +r.toFixed(1), +r.toFixed(1), '#CFF6E6', { opacity: 0.75 }); p.ellipse(+(x - r * 0.3).toFixed(1), +(y - r * 0.3).toFixed(1), +(r * 0.35).toFixed(1), +(r * 0.35).toFixed(1), '#FFFFFF'); }
}

/** Lines of somebody's writing, as wide as `wide`. */
function handwriting(p, [x, y], wide, rows, high) {
  const random = dice(6);
  let ink = '';
  for (let row = 0; row < rows; row++) for (let u = row ? 0 : wide * 0.3, end = wide * (row === rows - 1 ? 0.5 : 0.9 + random() * 0.1); u < end;) {
    const word = [], letters = 2 + Math.floor(random() * 7), tall = high * 0.3;
    for (let k = 0; k < letters && u < end; k++) {
      const up = random() < 0.24 ? 2.2 : 1, down = up === 1 && random() < 0.14 ? 1.5 : 0, at = y + row * high;
      word.push([x + u, at], [x + u + tall * 0.62, at - tall * up], [x + u + tall * 0.3, at - tall * 0.2 + tall * down]);
      u += tall * 0.78;
    }
    ink += line(word);
    u += tall * 1.1;
  }
  p.path(ink, 'none', { stroke: '#3A2E5A', strokeWidth: +(high * 0.075).toFixed(1), strokeLinecap: 'round', strokeLinejoin: 'round' });
}

/** A long glove of dark red leather that lies flat, with its fingers up; the point is the middle of its back. */
export function glove(p, [x, y], size, angle) {
  const [dark, base, light] = ['#3A0A20', '#8A1E3A', '#E0707E'];
  const fingers = [[[-96, -60], [-134, -230], [-140, -352]], [[-34, -80], [-48, -280], [-34, -420]], [[34, -80], [44, -270], [74, -396]], [[94, -56], [128, -200], [170, -302]]], thumb = [[-104, 130], [-196, 50], [-236, -70], [-222, -150]];
  const hand = [[-124, -80], [-40, -110], [50, -106], [122, -70], [142, 60], [112, 190], [84, 280], [92, 400], [128, 560, 'c'], [0, 586], [-136, 560, 'c'], [-98, 400], [-92, 280], [-124, 180], [-140, 60]];
  const all = (tone, grown, shift = [0, 0], options) => p.group({ transform: `translate(${shift.join(' ')})`, ...options }, () => {
    for (const [i, f] of [...fingers, thumb].entries()) p.stroke(f, tone, [74, 78, 76, 66, 76][i] + grown);
    p.fill(hand, tone, grown > 0 ? { stroke: tone, strokeWidth: grown } : {});
  });
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    all('#1E1030', 6, [26, 30], { opacity: 0.4 });
    all(dark, 12);
    for (const [i, f] of [thumb, ...fingers].entries()) {
      const width = [76, 74, 78, 76, 66][i];
      p.stroke(f, base, width);
      p.stroke(f.map(([u, v]) => [u - width * 0.17, v - 5]), '#B23A54', width * 0.46);
      p.stroke(f.slice(1).map(([u, v]) => [u - width * 0.23, v + 6]), light, width * 0.13, { opacity: 0.9 });
      // Where a finger was bent a minute ago.
      const [a, b] = f.slice(-2); for (const t of [0.1, 0.5]) { const [u, v] = [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]; p.brush([[u - width * 0.4, v + 5], [u, v + 13], [u + width * 0.42, v]], dark, 9, undefined, { opacity: 0.6 }); }
    }
    p.fill(hand, p.linear(-140, 0, 140, 120, [0, '#C04A62'], [0.35, base], [1, '#5A1028']));
    p.inside(hand, () => {
      for (const [points, w] of [[[[-80, 262], [0, 290], [84, 256]], 22], [[[-86, 304], [-10, 322], [84, 300]], 16], [[[-96, 214], [-30, 244], [30, 240]], 14], [[[60, 330], [70, 440], [100, 560]], 24], [[[-40, 330], [-50, 440], [-40, 560]], 20]]) { p.brush(points, dark, w, undefined, { opacity: 0.7 }); p.brush(points.map(([u, v]) => [u - 4, v - w * 0.7]), light, w * 0.5, undefined, { opacity: 0.6 }); }
      for (const u of [-66, 0, 66]) { p.brush([[u * 1.05, -90], [u, 20], [u * 0.8, 130]], dark, 13, undefined, { opacity: 0.75 }); p.brush([[u * 1.05 - 9, -90], [u - 9, 20], [u * 0.8 - 8, 130]], light, 7, undefined, { opacity: 0.8 }); }
      p.brush([[-112, -60], [-126, 40], [-112, 160]], light, 16, undefined, { opacity: 0.5 });
    });
    // Its hem is golden, and one sees into it.
    p.fill([[-132, 556, 'c'], [0, 530], [124, 556, 'c'], [0, 594]], '#24081A');
    for (const [tone, w, lift] of [['#7A4A2C', 34, 4], ['#E3B062', 25, 0], ['#FFF0C0', 6, -8]]) p.stroke([[-134, 552 + lift], [0, 582 + lift], [126, 552 + lift]], tone, w);
    for (const v of [352, 410, 468]) { p.ellipse(2, v + 4, 15, 15, dark); p.ellipse(0, v, 13, 13, p.radial(-4, v - 5, 18, [0, '#FFF6D0'], [0.5, '#E3B062'], [1, '#8A5A2C'])); }
  });
}

/** The letter on the bench, where one listens; light comes through leaves. */
function gloveOnLetter(s) {
  const { p } = s, random = dice(4);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#3A2C38');
    for (let i = 0, y = -60; y < 1920; i++, y += 330) {
      p.path(`M0 ${y}H1620V${y + 312}H0Z`, p.linear(0, y, 0, y + 312, [0, '#F0CFA4'], [0.05, ['#C09470', '#B48A68', '#C89C78'][i % 3]], [0.93, ['#AC8262', '#A07858', '#B48A68'][i % 3]], [1, '#6A4A44']));
      for (let k = 0; k < 11; k++) { const v = y + 24 + k * 26 + random() * 10, bow = random() * 24 - 12; p.stroke([[-20, v], [420, v + bow], [1000, v - bow], [1640, v + bow * 0.6]], '#6E4C44', 2 + random() * 3, { opacity: 0.34 }); }
    }
    for (const [x, y] of [[1240, 200], [340, 1180]]) for (const k of [1, 0.62, 0.3]) p.ellipse(x, y, 52 * k, 24 * k, k > 0.9 ? '#8A6250' : '#5E3E3C', { opacity: 0.8 });
    flecks(p, [810, 760, 900, 800], 130, { size: 110, turn: 3, opacity: 0.3, seed: 8 });
  });
  p.group({ transform: 'translate(740 690) rotate(-9)' }, () => {
    p.path('M-350 -470H370V500H-350Z', '#2E1A30', { opacity: 0.45, transform: 'translate(22 30)', filter: `url(#${p.blur(12)})` });
    p.path('M-360 -480L360 -474L366 480L-356 486Z', p.linear(-360, -480, 360, 480, [0, '#FFFDF4'], [0.6, '#FBF0DA'], [1, '#EAD8BC']));
    // Along your folds.
    for (const y of [-160, 162]) { p.path(`M-358 ${y}L363 ${y + 3}V${y + 44}H-358Z`, p.linear(0, y, 0, y + 44, [0, '#A88E84', 0.4], [1, '#A88E84', 0])); p.path(`M-358 ${y}L363 ${y + 3}`, 'none', { stroke: '#FFFFFF', strokeWidth: 5 }); }
    handwriting(p, [-290, -370], 570, 13, 62);
    p.inside('M-360 -480L360 -474L366 480L-356 486Z', () => flecks(p, [0, 0, 420, 520], 26, { size: 120, turn: 3, opacity: 0.34, seed: 3, tones: ['#FFFFFF', '#B8F0E4', '#FFC4D6', '#D2C4FF'] }));
  });
  glove(p, [960, 790], 1.02, 28);
  bigLeaf(p, [330, 1130], -24, 210, ['#3C62B0', '#8CC4F0', '#F6FCFF'], { shadow: '#2E1A30' });
  s.shine('breathes', 560, 380, 620, 520, '#FFF2CC', 0.34);
}

/** A grey sock with a red heel, which hangs by its top from the point. Through the holes, path data, one sees what lies behind it; `threads` are where wool hangs from their edges. */
function sock(p, [x, y], angle, holes, threads) {
  const random = dice(threads.length), outline = [[-118, 0, 'c'], [0, -10], [118, 0, 'c'], [112, 250], [126, 440], [230, 520], [380, 560], [450, 640], [400, 720], [240, 736], [60, 730], [-70, 690], [-128, 580], [-112, 400], [-108, 200]];
  const wool = { base: '#A8A6B4', dark: '#5A5672', light: '#E6E4EC', weave: 'knit' }, red = { base: '#D8404C', dark: '#7E1A38', light: '#FF9A8A', weave: 'knit' };
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    p.inside(`M-300 -100H600V900H-300Z${holes}`, () => {
      cloth(p, wool, outline, { from: [-120, 0], to: [300, 600], rim: false, width: 20, soft: 16, shades: [[[60, -10], [130, -10], [140, 430], [90, 430]], [[40, 690], [430, 660], [420, 760], [20, 760]]], folds: [[[-60, 130], [-30, 270], [-70, 400]], [[112, 470], [60, 520], [40, 590]], [[150, 500], [110, 570], [120, 640]]] });
      p.inside(outline, () => {
        let ribs = ''; for (let u = -110; u <= 116; u += 19) ribs += `M${u} -10V96`;
        p.path(ribs, 'none', { stroke: wool.dark, strokeWidth: 7, opacity: 0.6 }); p.path(ribs, 'none', { stroke: wool.light, strokeWidth: 5, opacity: 0.8, transform: 'translate(-8 0)' });
        p.path('M-130 104H130', 'none', { stroke: wool.dark, strokeWidth: 6, opacity: 0.5 });
      });
    }, 'evenodd');
    // That is whole.
    cloth(p, red, [[-118, 470, 'c'], [-20, 500], [62, 590], [72, 730, 'c'], [-10, 716], [-76, 688], [-130, 590]], { from: [-130, 470], to: [70, 730], rim: false, width: 14, folds: [[[-110, 520], [-50, 590], [40, 620]], [[-120, 600], [-50, 650], [50, 670]]] });
    p.path(holes, 'none', { stroke: wool.dark, strokeWidth: 9, strokeLinejoin: 'round', opacity: 0.8 });
    p.path(holes, 'none', { stroke: '#F0EEF4', strokeWidth: 4, strokeDasharray: '7 9', opacity: 0.9 });
    for (const [u, v] of threads) { const w = random() * 50 - 25; p.path(`M${u} ${v}q${w.toFixed(0)} 30 ${(w * 0.4).toFixed(0)} ${(50 + random() * 30).toFixed(0)}t${(w * -0.6).toFixed(0)} ${(26 + random() * 30).toFixed(0)}`, 'none', { stroke: '#B8B6C4', strokeWidth: 7, strokeLinecap: 'round' }); }
    p.group({ transform: 'translate(-4 -34)' }, () => { p.path('M-17 -40H17L13 70H-13Z', p.linear(-17, 0, 17, 0, [0, '#FFE3BC'], [0.5, '#C99A62'], [1, '#7A5038'])); p.path('M0 0V70', 'none', { stroke: '#5E3A30', strokeWidth: 5 }); p.path('M-18 8H18', 'none', { stroke: '#8A8698', strokeWidth: 8 }); });
  });
}

export const gifts = {
  // A pair of grey socks, with a red heel.
  'orchard/socks': { draw(s) {
    const { p } = s;
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#6A78C0'], [0.4, '#E8A8B0'], [0.75, '#FFD9A0'], [1, '#FFF0C8']));
      heaps(p, [[420, 330, 620], [1290, 500, 560], [900, 690, 460]], ['#FFF0D8', '#F4B8A8', '#A888C0'], { opacity: 0.8 });
      p.glow(1080, 960, 760, 460, '#FFF2C0', 0.9);
      p.path('M0 1040C300 930 620 1000 900 970S1400 920 1620 960V1920H0Z', '#B4A08C'); p.path('M0 1130C300 1040 700 1110 1000 1070S1440 1040 1620 1070V1920H0Z', p.linear(0, 1050, 0, 1700, [0, '#8E8A6E'], [1, '#2E3A4C']));
      p.brush([[1050, 968], [1010, 1020], [1080, 1080], [960, 1180], [1040, 1330], [900, 1600], [960, 2100]], '#F4D8B0', 170, t => 0.06 + t * 0.94);
    });
    p.group({ transform: 'translate(0 20) scale(0.92)' }, () => {
      p.brush([[-20, 190], [500, 262], [1000, 268], [1800, 160]], '#5A4048', 9, () => 1);
      sock(p, [480, 290], 4, 'M250 600Q330 570 400 620Q430 680 350 700Q270 710 250 660Z', [[290, 592], [350, 598], [330, 704]]);
      sock(p, [950, 296], -5, 'M-90 160Q-20 110 60 150Q112 230 100 330Q90 440 30 460Q-50 460 -84 400Q-110 300 -90 160ZM130 540Q260 520 400 600Q450 690 330 712Q200 726 110 690Q90 600 130 540Z', [[-50, 140], [-6, 130], [46, 146], [180, 536], [270, 548], [340, 574], [240, 720]]);
    });
    s.sink('#2A1C38', 0.65);
  } },


  // She takes off one glove for it.
  'orchard/glove': { draw(s) { gloveOnLetter(s); s.sink('#2A1424', 0.65); } },


  // On the gatepost somebody has left half a loaf, in a clean cloth. It's still warm.
  'orchard/loaf': { draw(s) {
    s.place('orchard/gate.svg', { zoom: 1.7, at: [760, 620], blur: 5 });
    gatepost(s.p);
    halfLoaf(s.p, [690, 1010]);
    steam(s, [540, 720]);
    s.sink('#2A2438', 0.6);
  } },

  // Someone has hung a green shawl over the gate.
  'orchard/shawl': { draw(s) {
    s.place('orchard/gate.svg', { zoom: 2.4, at: [700, 400], blur: 6 });
    s.p.group({ transform: 'translate(-204 -110) scale(1.25)' }, () => shawl(s.p));
    s.sink('#10282C', 0.65);
  } },
};
