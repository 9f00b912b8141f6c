// What a line of a story tells of, from so near that one sees it.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { dice, star } from '../curve.js';
import { lantern, soup } from '../things.js';
import { meadow } from './land.js';
import { tram } from './near.js';

const box = (x, y, w, h) => `M${x} ${y}H${x + w}V${y + h}H${x}Z`;

/** The open door of the night train, and where it has stopped. */
function trainDoor(p, outside) {
  const wood = { base: '#6A3A40', dark: '#34182C', light: '#A8685A' }, gap = 'M350 1010V190Q350 110 430 110H1190Q1270 110 1270 190V1010Z';
  p.inside(gap, outside);
  p.path(`M0 0H1620V1010H0Z${gap}`, p.linear(0, 0, 1620, 1000, [0, '#8A4E4A'], [0.5, wood.base], [1, wood.dark]), { fillRule: 'evenodd' });
  for (const x of [60, 150, 1470, 1560]) p.path(`M${x} 0V1010`, 'none', { stroke: wood.dark, strokeWidth: 7, opacity: 0.6 });
  // The two halves of the door, slid aside.
  for (const side of [0, 1]) p.group({ transform: side ? 'translate(1620 0) scale(-1 1)' : undefined }, () => {
    p.path(box(236, 124, 128, 886), p.linear(236, 0, 364, 0, [0, wood.dark], [0.5, '#7E4648'], [1, '#B87A62']));
    p.path('M262 190Q262 170 280 170H330V560H262Z', p.linear(0, 170, 0, 560, [0, '#4A4A8E'], [1, '#2A2450'])); p.path('M262 190Q262 170 280 170H330V560H262Z', 'none', { stroke: '#D9A95E', strokeWidth: 8 });
    p.path(box(262, 620, 68, 320), 'none', { stroke: wood.dark, strokeWidth: 8 });
    p.path('M350 500V650', 'none', { stroke: '#FFE2A0', strokeWidth: 13, strokeLinecap: 'round' });
    // A lamp beside it.
    p.glow(118, 420, 240, 260, '#FFD58A', 0.55);
    p.path('M118 520V470', 'none', { stroke: '#D9A95E', strokeWidth: 12 }); p.fill([[72, 470, 'c'], [92, 370, 'c'], [144, 370, 'c'], [164, 470, 'c']], p.linear(0, 370, 0, 470, [0, '#FFF0C4'], [1, '#FFC66E']));
  });
  p.path(gap, 'none', { stroke: wood.dark, strokeWidth: 30 }); p.path(gap, 'none', { stroke: '#D9A95E', strokeWidth: 13 });
  p.path(box(500, 30, 620, 50), '#3A1C2C'); p.ellipse(540, 55, 9, 9, '#FFD58A'); p.ellipse(1080, 55, 9, 9, '#FFD58A');
  // The sill, and the carpet that leads to it.
  p.path('M300 1010H1320L1360 1060H260Z', p.linear(0, 1010, 0, 1060, [0, '#FFE2A0'], [1, '#9A6A48']));
  p.path('M0 1010H300L260 1060H1360L1320 1010H1620V1920H0Z', p.linear(0, 1010, 0, 1920, [0, '#4A2438'], [1, '#1E1026']));
  p.fill([[420, 1060, 'c'], [1200, 1060, 'c'], [1420, 1920, 'c'], [200, 1920, 'c']], p.linear(0, 1060, 0, 1920, [0, '#A23A50'], [1, '#4A1A38']));
  for (const k of [-1, 1]) p.fill([[810 + k * 350, 1060, 'c'], [810 + k * 366, 1060, 'c'], [810 + k * 556, 1920, 'c'], [810 + k * 526, 1920, 'c']], '#D9A95E', { opacity: 0.8 });
}

/** A farm on a Sunday, behind the barn. */
function farmyard(p) {
  const random = dice(12), wood = { base: '#A8503E', dark: '#5E2A38', light: '#D8826A' };
  p.path('M0 0H1620V1100H0Z', p.linear(0, 100, 0, 700, [0, '#7EB6D8'], [0.6, '#F6E2B4'], [1, '#F8C88A']));
  p.glow(1060, 380, 360, 300, '#FFF4CC', 0.8);
  for (const [x, y, w] of [[520, 230, 240], [960, 190, 200], [1160, 300, 180]]) for (const k of [-0.5, 0, 0.5]) p.ellipse(x + k * w, y + Math.abs(k) * 22, w * 0.34, 28, '#FFF8EC', { opacity: 0.85 });
  p.fill([[300, 640, 'c'], [560, 560], [840, 590], [1100, 540], [1320, 590, 'c'], [1320, 760, 'c'], [300, 760, 'c']], '#8FB27A');
  p.fill([[300, 700, 'c'], [700, 640], [1320, 690, 'c'], [1320, 1100, 'c'], [300, 1100, 'c']], p.linear(0, 650, 0, 1010, [0, '#A8C070'], [1, '#5E8A54']));
  // The barn.
  p.ellipse(620, 756, 260, 18, '#3E5A40', { opacity: 0.5, blur: 6 });
  cloth(p, wood, [[400, 470, 'c'], [800, 470, 'c'], [800, 752, 'c'], [400, 752, 'c']], { from: [400, 470], to: [800, 752], rim: false });
  for (let x = 430; x < 800; x += 30) p.path(`M${x} 480V750`, 'none', { stroke: wood.dark, strokeWidth: 4, opacity: 0.45 });
  p.fill([[370, 480, 'c'], [440, 330, 'c'], [760, 330, 'c'], [830, 480, 'c']], p.linear(0, 330, 0, 480, [0, '#8A7A86'], [1, '#5A4A60']));
  p.path(box(530, 570, 140, 182), '#3A1E30'); p.path('M530 570H670V752H530ZM530 570L670 752M670 570L530 752', 'none', { stroke: '#F4E4D0', strokeWidth: 10 });
  p.path(box(574, 390, 56, 50), '#FFE2A0');
  // A fence, a heap of hay, and the fox's hedge.
  for (let x = 850; x < 1320; x += 66) p.path(`M${x} 640V740`, 'none', { stroke: '#F0E0C8', strokeWidth: 12, strokeLinecap: 'round' });
  p.path('M836 668H1320M836 706H1320', 'none', { stroke: '#F0E0C8', strokeWidth: 9 });
  p.fill([[1050, 800, 'c'], [1090, 670], [1180, 630], [1270, 690], [1330, 800, 'c']], p.linear(0, 630, 0, 800, [0, '#F8D888'], [1, '#B8884A']));
  for (let i = 0; i < 40; i++) { const x = 1080 + random() * 220, y = 680 + random() * 110; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}l${(random() * 40 - 20).toFixed(0)} 16`, 'none', { stroke: '#FFF0B8', strokeWidth: 3, opacity: 0.7 }); }
  // Geese, all but one.
  for (const [x, y, k, s] of [[760, 850, 1, 1], [880, 820, 1, 0.85], [970, 866, -1, 1], [560, 840, 1, 0.9], [670, 890, -1, 1.05]]) p.group({ transform: `translate(${x} ${y}) scale(${k * s} ${s})` }, () => {
    p.ellipse(0, 34, 46, 8, '#3E5A40', { opacity: 0.5 }); p.path('M-8 22V36M8 22V36', 'none', { stroke: '#F0963C', strokeWidth: 6 });
    p.fill([[-56, -14, 'c'], [-20, -18], [18, -10], [30, 8], [0, 26], [-34, 16]], '#FFFDF6'); p.path('M22 -2Q34 -40 28 -62', 'none', { stroke: '#FFFDF6', strokeWidth: 15, strokeLinecap: 'round' });
    p.ellipse(32, -66, 13, 10, '#FFFDF6'); p.fill([[42, -70, 'c'], [62, -62, 'c'], [42, -58, 'c']], '#F0963C'); p.ellipse(35, -69, 2.5, 2.5, '#2A1E30'); p.path('M-40 -2Q-10 10 14 0', 'none', { stroke: '#D8CCD8', strokeWidth: 5 });
  });
}

/** The net over a seat, with somebody's suitcase. */
function luggageNet(p) {
  const hide = { base: '#9A6238', dark: '#4E2A2C', light: '#D89A62' }, brass = '#E3B062';
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#C08A66'], [0.35, '#8E5248'], [1, '#4A2238']));
  for (let i = 0; i < 10; i++) p.path(`M${i * 180} 0L${i * 176 + 20} 420`, 'none', { stroke: '#5E3034', strokeWidth: 7, opacity: 0.5 });
  p.path('M0 410H1620V450H0Z', '#5E3034'); p.path('M0 406H1620V418H0Z', brass);
  for (let x = 130; x < 1620; x += 340) p.path(box(x, 1230, 250, 700), '#3E1C34', { opacity: 0.55 });
  p.glow(810, 300, 900, 460, '#FFDE9A', 0.5);
  // The suitcase, with its label turned to the wall.
  p.ellipse(820, 1010, 420, 30, '#240E20', { opacity: 0.6, blur: 14 });
  p.path('M700 560V500Q700 470 730 470H900Q930 470 930 500V560', 'none', { stroke: hide.dark, strokeWidth: 34 }); p.path('M700 556V502Q700 474 730 474H900Q930 474 930 502V556', 'none', { stroke: '#C07E4C', strokeWidth: 16 });
  cloth(p, hide, [[430, 580, 'c'], [460, 552], [1170, 552], [1200, 580, 'c'], [1206, 980], [1180, 1006, 'c'], [450, 1006, 'c'], [424, 980]], { from: [430, 552], to: [1200, 1006], rim: false });
  p.path('M428 690H1204', 'none', { stroke: hide.dark, strokeWidth: 9 }); p.path('M428 682H1204', 'none', { stroke: '#F0BC84', strokeWidth: 4, opacity: 0.7 });
  for (const [x, k] of [[430, 1], [1200, -1]]) for (const [y, m] of [[560, 1], [1000, -1]]) p.fill([[x, y, 'c'], [x + k * 96, y, 'c'], [x + k * 70, y + m * 60], [x, y + m * 86, 'c']], '#6E3E30');
  p.path(box(770, 546, 90, 464), '#54302E'); p.path(box(780, 546, 12, 464), '#8A5A48'); p.path('M752 716H878V800H752Z', 'none', { stroke: brass, strokeWidth: 16 }); p.path('M815 726V790', 'none', { stroke: brass, strokeWidth: 11 });
  for (const x of [560, 1070]) { p.path(box(x - 38, 664, 76, 54), brass); p.path(box(x - 8, 680, 16, 24), '#5A3020'); }
  p.path('M930 530Q990 560 1010 610', 'none', { stroke: '#EADCC0', strokeWidth: 6 });
  p.fill([[972, 600, 'c'], [1058, 590, 'c'], [1074, 650], [1064, 700, 'c'], [984, 708, 'c']], p.linear(972, 0, 1074, 0, [0, '#C8B08E'], [1, '#F2E4C4'])); p.ellipse(1016, 618, 9, 9, '#7A4A38');
  // The net hangs in a brass rail.
  let net = '';
  for (let x = -300; x < 1900; x += 74) net += `M${x} 900L${x + 260} 1130M${x + 260} 900L${x} 1130`;
  p.path('M0 880H1620V1130Q810 1210 0 1130Z', '#2A1026', { opacity: 0.22 });
  p.inside('M0 890H1620V1130Q810 1210 0 1130Z', () => p.path(net, 'none', { stroke: '#F0D8A4', strokeWidth: 7, opacity: 0.85 }));
  p.path('M0 886H1620', 'none', { stroke: '#7A4A30', strokeWidth: 40 }); p.path('M0 880H1620', 'none', { stroke: brass, strokeWidth: 26 }); p.path('M0 872H1620', 'none', { stroke: '#FFF0C0', strokeWidth: 6 });
  for (const x of [150, 1470]) { p.path(`M${x} 420V900`, 'none', { stroke: brass, strokeWidth: 22 }); p.ellipse(x, 880, 30, 30, '#FFD98A'); }
}

/** A knitted glove without fingertips, flat; the point is the middle of its palm. */
export function mitten(p, [x, y], angle, flip = 1) {
  const wool = { base: '#8A5A3C', dark: '#452A2C', light: '#C08A60' };
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${flip} 1)` }, () => {
    p.ellipse(10, 30, 120, 130, '#1A0A14', { opacity: 0.45, blur: 12 });
    for (const [u, v, w, a] of [[-62, -104, 40, -10], [-20, -122, 42, -3], [24, -118, 42, 4], [64, -94, 36, 12]]) p.group({ transform: `translate(${u} ${v}) rotate(${a})` }, () => { p.path(`M${-w / 2} 70V-26Q0 -38 ${w / 2} -26V70Z`, wool.base); p.ellipse(0, -27, w / 2, 9, '#2E1A20'); p.path(`M${-w / 2} -14H${w / 2}M${-w / 2} -2H${w / 2}`, 'none', { stroke: wool.light, strokeWidth: 4, opacity: 0.7 }); p.path(`M${w / 2} 60V-24`, 'none', { stroke: wool.dark, strokeWidth: 5 }); });
    p.group({ transform: 'translate(-104 -4) rotate(-46)' }, () => { p.path('M-22 60V-30Q0 -42 22 -30V60Z', wool.base); p.ellipse(0, -31, 22, 9, '#2E1A20'); });
    cloth(p, wool, [[-88, -60], [0, -76], [86, -60], [88, 40], [70, 110, 'c'], [-70, 110, 'c'], [-96, 30]], { from: [-90, -60], to: [90, 110], rim: false });
    for (let i = 0; i < 10; i++) for (let k = 0; k < 9; k++) p.path(`M${-76 + k * 18} ${-54 + i * 16}l7 8l7 -8`, 'none', { stroke: wool.light, strokeWidth: 3, opacity: 0.5 });
    for (let k = 0; k < 10; k++) p.path(`M${-64 + k * 14} 106V196`, 'none', { stroke: k % 2 ? wool.base : wool.light, strokeWidth: 14 });
    p.path('M-72 198H72', 'none', { stroke: wool.dark, strokeWidth: 8 });
  });
}

/** A drawer full of scarves that men have left, and at the bottom of it a pair of gloves. */
function scarves(p) {
  const random = dice(7), wood = { base: '#8A4A3C', dark: '#3E1C2A', light: '#C88260' };
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#C07A56'], [0.16, '#9A5846'], [0.18, '#4A2030'], [1, '#2A1024']));
  p.path('M0 214H1620V250H0Z', '#E0A078');
  for (const [x, w] of [[180, 210], [1290, 170]]) { p.ellipse(x, 150, w / 2, 34, '#2A1024', { opacity: 0.4, blur: 8 }); }
  p.path('M90 150V60Q180 20 270 60V150Q180 186 90 150Z', '#F0A8B8'); p.ellipse(180, 62, 90, 26, '#FFE4E0'); p.ellipse(180, 58, 52, 20, '#FFFFFF');
  for (const [x, c] of [[1240, '#E0506A'], [1320, '#B8506E']]) { p.path(box(x, 60, 44, 100), '#E3B062'); p.path(`M${x + 4} 60V10L${x + 40} -6V60Z`, c); }
  // The drawer.
  p.fill([[170, 330, 'c'], [1450, 330, 'c'], [1580, 1330, 'c'], [40, 1330, 'c']], p.linear(0, 330, 0, 1330, [0, '#2A1020'], [1, '#5A2C34']));
  p.path('M170 330L40 1330L0 1330L126 300H1494L1620 1330L1580 1330L1450 330Z', wood.light);
  const silk = [['#4A5EA8', '#2A3470', '#8A9EE0'], ['#C04A5A', '#6E2240', '#F08A8A'], ['#E0D0B8', '#98808A', '#FFF8EC'], ['#2F7A6E', '#184448', '#6EC0A8'], ['#6E4A9A', '#3A2460', '#A888D8'], ['#D8A040', '#8A5A30', '#FFDA8A']].map(([base, dark, light]) => ({ base, dark, light }));
  const roll = (x, y, w, h, tone, a, dots) => p.group({ transform: `translate(${x} ${y}) rotate(${a}) scale(1.28 1.2)` }, () => {
    p.ellipse(8, h * 0.5, w * 0.52, h * 0.34, '#140814', { opacity: 0.5, blur: 12 });
    cloth(p, tone, [[-w / 2, -h * 0.2], [-w * 0.3, -h / 2], [0, -h * 0.42], [w * 0.3, -h / 2], [w / 2, -h * 0.1], [w * 0.44, h * 0.42], [0, h / 2], [-w * 0.42, h * 0.44]], { from: [-w / 2, -h / 2], to: [w / 2, h / 2], rim: false, width: 20, folds: [-0.26, -0.06, 0.16].map(k => [[-w * 0.42, h * k], [0, h * (k + 0.1)], [w * 0.42, h * (k - 0.02)]]), lights: [[[-w * 0.36, -h * 0.3], [0, -h * 0.26], [w * 0.34, -h * 0.32]]] });
    if (dots) for (let i = 0; i < 22; i++) p.ellipse((random() - 0.5) * w * 0.8, (random() - 0.5) * h * 0.7, 7, 6, tone.light);
    else for (let i = 0; i < 16; i++) p.path(`M${w * 0.47} ${-h * 0.08 + i * h * 0.03}l${20 + random() * 16} ${random() * 8 - 4}`, 'none', { stroke: tone.light, strokeWidth: 5, strokeLinecap: 'round' });
  });
  roll(440, 470, 470, 210, silk[0], -8, true); roll(1140, 460, 520, 220, silk[1], 6); roll(300, 740, 380, 260, silk[4], -16); roll(1340, 760, 380, 280, silk[3], 14, true);
  roll(330, 1080, 440, 270, silk[5], 12); roll(1300, 1110, 460, 270, silk[2], -10);
  // There they are, with the left one on top.
  p.glow(810, 800, 420, 380, '#FFD9A0', 0.35);
  mitten(p, [880, 830], 16); mitten(p, [730, 810], -12, -1);
  // The front of the drawer, with its knob.
  p.path('M0 1320H1620V1920H0Z', p.linear(0, 1320, 0, 1800, [0, wood.light], [0.1, wood.base], [1, wood.dark])); p.path('M0 1320H1620V1336H0Z', '#F0B088');
  p.ellipse(810, 1490, 54, 50, '#E3B062'); p.ellipse(796, 1474, 20, 16, '#FFF2C8');
}

/** What somebody has written, as one sees it from afar: lines of it, between two points. */
function scrawl(p, [x, y], w, lines, step, colour, width, seed = 4, last = 0.5) {
  const random = dice(seed);
  for (let i = 0; i < lines; i++) {
    const end = x + w * (i === lines - 1 ? last : 0.9 + random() * 0.1);
    let d = '';
    for (let u = x; u < end;) { const long = Math.min(end - u, step * (0.6 + random() * 1.6)); d += `M${u.toFixed(0)} ${(y + i * step).toFixed(0)}`; for (let k = 0; k < long; k += step * 0.22) d += `q${(step * 0.05).toFixed(1)} ${(-step * (0.2 + random() * 0.35)).toFixed(1)} ${(step * 0.22).toFixed(1)} ${(random() * 4 - 2).toFixed(1)}`; u += long + step * 0.35; }
    p.path(d, 'none', { stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });
  }
}

/** A napkin under an ashtray, on a table of the club. */
function napkin(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#3A1A38'], [0.3, '#5A2844'], [1, '#2A1024']));
  p.ellipse(810, 860, 1010, 760, '#1A0818', { opacity: 0.6, blur: 20 });
  p.ellipse(810, 830, 980, 740, p.radial(900, 600, 900, [0, '#FFE6D0'], [0.5, '#E8B8A8'], [1, '#9A6478']));
  for (const r of [0.92, 0.9]) p.ellipse(810, 830, 980 * r, 740 * r, 'none', { stroke: '#FFF6E8', strokeWidth: 5, opacity: 0.5 });
  p.glow(1190, 280, 560, 420, '#FFE2A0', 0.6);
  // Two sailors have shared it.
  p.group({ transform: 'translate(1220 400)' }, () => { p.ellipse(20, 170, 130, 32, '#6A3A50', { opacity: 0.5, blur: 8 }); p.path('M-96 -130L-66 170Q0 196 66 170L96 -130Z', '#FFFFFF', { opacity: 0.35 }); p.path('M-74 80L-64 164Q0 188 64 164L74 80Z', '#D8ECF0', { opacity: 0.7 }); p.ellipse(0, 80, 74, 18, '#F4FCFF', { opacity: 0.8 }); p.ellipse(0, -130, 96, 24, 'none', { stroke: '#FFFFFF', strokeWidth: 7 }); p.path('M-74 -90L-50 140', 'none', { stroke: '#FFFFFF', strokeWidth: 9, opacity: 0.8 }); p.ellipse(20, 90, 34, 12, '#F4DC6A'); });
  p.group({ transform: 'translate(770 860) rotate(-7)' }, () => {
    p.path(box(-350, -270, 720, 640), '#5A2C44', { opacity: 0.5, blur: 14 });
    p.fill([[-360, -290, 'c'], [0, -300], [352, -284, 'c'], [346, 40], [360, 336, 'c'], [0, 350], [-354, 340, 'c'], [-348, 30]], p.linear(-350, -280, 350, 340, [0, '#FFFFFF'], [0.6, '#F8EEE8'], [1, '#DCC4C8']));
    p.path('M0 -298V348M-354 24H354', 'none', { stroke: '#DCC8CC', strokeWidth: 6 });
    for (const k of [-1, 1]) p.path(`M${k * 336} -270V322`, 'none', { stroke: '#E8A0A8', strokeWidth: 6, strokeDasharray: '16 12' });
    scrawl(p, [-270, -50], 540, 5, 66, '#5A4A5E', 8, 4, 0.72);
    scrawl(p, [60, 300], 230, 1, 52, '#5A4A5E', 6, 9, 1);
  });
  // The ashtray.
  p.group({ transform: 'translate(560 500)' }, () => {
    p.ellipse(10, 60, 230, 80, '#4A2038', { opacity: 0.5, blur: 12 });
    p.ellipse(0, 10, 220, 96, '#3E8A8A'); p.ellipse(0, -10, 220, 96, '#7ACAC0'); p.ellipse(0, -6, 164, 66, '#2A5A66'); p.ellipse(-10, 6, 130, 46, '#8A8290');
    for (const [x, y, a] of [[-50, -6, 20], [40, 6, -34]]) p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.path(box(-46, -11, 92, 22), '#FFF8EC'); p.path(box(20, -11, 34, 22), '#E89A50'); p.ellipse(-46, 0, 8, 11, '#3A3040'); });
  });
  p.stroke([[-70 + 560, 480], [470, 400], [510, 320], [470, 230], [520, 120]], '#FFFFFF', 12, { opacity: 0.3, blur: 6 });
  // A lip pencil.
  p.group({ transform: 'translate(1230 1010) rotate(-62)' }, () => { p.path(box(-190, 0, 350, 34), '#5A2038', { opacity: 0.5, blur: 8 }); p.path(box(-190, -18, 320, 34), p.linear(0, -18, 0, 16, [0, '#F0607E'], [1, '#8E2A50'])); p.path('M130 -18L196 -4V2L130 16Z', '#F2D2A8'); p.path('M176 -8L202 -1L176 6Z', '#C02A4A'); p.path(box(-204, -18, 20, 34), '#E3B062'); });
}

/** The music, open at page ten; the next leaf sticks to it. */
function stuckPages(p) {
  const random = dice(14);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1500, [0, '#2A2036'], [0.5, '#120C1C'], [1, '#241830']));
  p.fill([[0, 300, 'c'], [1620, 40, 'c'], [1620, 190, 'c'], [0, 520, 'c']], '#FFFFFF', { opacity: 0.06 });
  p.group({ transform: 'translate(810 690) rotate(-4) scale(0.74)' }, () => {
    p.path(box(-700, -560, 1420, 1190), '#08040E', { opacity: 0.7, blur: 20 });
    for (const k of [3, 2, 1]) p.path(`M-${700 - k * 2} ${-560 + k * 8}H${700 + k * 5}V${590 + k * 7}H-${700 - k * 2}Z`, k % 2 ? '#C8B89E' : '#E8DCC4');
    p.fill([[-710, -570, 'c'], [-360, -590], [0, -560, 'c'], [0, 590, 'c'], [-360, 562], [-710, 584, 'c']], p.linear(-710, 0, 0, 0, [0, '#FFF9E8'], [0.8, '#F2E6CC'], [1, '#B8A288']));
    p.fill([[0, -560, 'c'], [360, -590], [712, -568, 'c'], [712, 586, 'c'], [360, 560], [0, 590, 'c']], p.linear(0, 0, 712, 0, [0, '#B8A288'], [0.16, '#F2E6CC'], [1, '#FFFBEE']));
    const page = (x0, seed) => {
      for (let row = 0; row < 6; row++) {
        const y = -450 + row * 168;
        for (let l = 0; l < 5; l++) p.path(`M${x0} ${y + l * 14}H${x0 + 560}`, 'none', { stroke: '#8A7A78', strokeWidth: 2.5 });
        p.path(`M${x0 + 18} ${y + 66}Q${x0 + 2} ${y + 20} ${x0 + 30} ${y - 16}Q${x0 + 36} ${y + 30} ${x0 + 12} ${y + 44}`, 'none', { stroke: '#3A3040', strokeWidth: 5 });
        for (let i = 0; i < 12; i++) {
          const x = x0 + 70 + i * 41, v = y + Math.round(random() * 8) * 7, up = v > y + 24;
          p.group({ transform: `translate(${x} ${v}) rotate(-20)` }, () => p.ellipse(0, 0, 10, 7.5, '#2A2232'));
          p.path(`M${x + (up ? 9 : -9)} ${v}V${v + (up ? -50 : 50)}`, 'none', { stroke: '#2A2232', strokeWidth: 3.5 });
          if (i % 4 === 3) p.path(`M${x + 22} ${y}V${y + 56}`, 'none', { stroke: '#5A4E58', strokeWidth: 3.5 });
        }
      }
    };
    page(-640, 1); page(90, 2);
    // A ring of coffee, and somebody's fingering in pencil.
    p.ellipse(-470, -330, 120, 108, 'none', { stroke: '#A8703C', strokeWidth: 13, opacity: 0.5 }); p.ellipse(-466, -326, 112, 100, 'none', { stroke: '#8A5228', strokeWidth: 4, opacity: 0.5 });
    for (let i = 0; i < 9; i++) p.path(['M0 -14V14', 'M-8 -8Q0 -20 8 -8Q8 0 -8 14H10', 'M-8 -14H8L-2 -2Q14 4 -8 14', 'M6 14V-14L-10 4H10'][i % 4], 'none', { transform: `translate(${-560 + i * 56} 356)`, stroke: '#4A64A8', strokeWidth: 5, strokeLinecap: 'round' });
    // The leaf bends up, and hangs on one brown drop.
    p.fill([[712, 586, 'c'], [712, 250, 'c'], [640, 300], [560, 420], [430, 566, 'c'], [580, 570]], '#8A7460', { opacity: 0.55, blur: 10 });
    p.fill([[712, 240, 'c'], [590, 270], [500, 380], [404, 560, 'c'], [530, 520], [650, 420]], p.linear(420, 540, 700, 260, [0, '#FFFFFF'], [0.6, '#E8DAC0'], [1, '#C8B498']));
    p.ellipse(560, 470, 36, 26, '#5A2A1A', { opacity: 0.9 }); p.ellipse(560, 466, 28, 19, '#A8501E'); p.ellipse(550, 458, 9, 6, '#FFE0A8'); p.path('M560 486Q566 520 558 544', 'none', { stroke: '#A8501E', strokeWidth: 9, strokeLinecap: 'round' });
  });
  p.group({ transform: 'translate(560 1230) rotate(-12)' }, () => { p.path(box(-220, -14, 420, 30), p.linear(0, -14, 0, 16, [0, '#FFD25A'], [1, '#C07A2A'])); p.path('M200 -14L256 1L200 16Z', '#F0D0A0'); p.path('M238 -4L258 1L238 6Z', '#2A2030'); p.path(box(-250, -14, 34, 30), '#E88A8A'); });
}

/** The dining room through the little round window in the kitchen's door: somebody eats alone, with a notebook. */
function roundWindow(s) {
  const { p } = s, pane = 'M810 260A430 430 0 1 1 809 260Z';
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1600, [0, '#5A8A94'], [0.5, '#3A6676'], [1, '#1E3A50']));
  p.path(box(120, 40, 1380, 1900), 'none', { stroke: '#24485A', strokeWidth: 12 });
  p.inside(pane, () => {
    p.path('M300 200H1320V1200H300Z', p.linear(0, 250, 0, 1120, [0, '#8A4A44'], [0.55, '#D88A5A'], [0.56, '#6A3438'], [1, '#3E1E30']));
    for (const x of [470, 1150]) { p.path(box(x - 70, 330, 140, 190), '#E3B062'); p.path(box(x - 56, 344, 112, 162), p.linear(0, 344, 0, 506, [0, '#4A7AA0'], [1, '#F0C890'])); }
    for (const [x, y] of [[600, 420], [820, 380], [1020, 430]]) { p.path(`M${x} 200V${y - 40}`, 'none', { stroke: '#3E1E30', strokeWidth: 6 }); p.fill([[x - 46, y, 'c'], [x - 20, y - 46], [x + 20, y - 46], [x + 46, y, 'c']], '#B8443F'); p.glow(x, y + 30, 190, 170, '#FFE6A0', 0.75); }
    for (const [x, y, k] of [[440, 800, 0.62], [1180, 800, 0.62]]) { p.ellipse(x, y, 130 * k, 24 * k, '#FFF4E4'); p.fill([[x - 130 * k, y, 'c'], [x + 130 * k, y, 'c'], [x + 120 * k, y + 150 * k, 'c'], [x - 120 * k, y + 150 * k, 'c']], '#D8C0BC'); }
    p.lit([1, 0.86, 0.8], () => somebody(p, [846, 1420], 1.12, 'chair-aunt'));
    // Table four.
    p.ellipse(810, 960, 330, 62, '#FFF8EC'); p.fill([[480, 960, 'c'], [640, 1012], [980, 1012], [1140, 960, 'c'], [1130, 1240, 'c'], [490, 1240, 'c']], p.linear(480, 0, 1140, 0, [0, '#FFF4E4'], [0.5, '#EAD6D0'], [1, '#B898A4']));
    p.ellipse(800, 962, 110, 24, '#B89AA0', { opacity: 0.6 }); p.ellipse(800, 954, 108, 23, '#FFFFFF'); p.ellipse(800, 952, 66, 13, '#E8A04A'); p.ellipse(786, 948, 30, 7, '#F8DCC0'); for (const k of [-14, 6, 22]) p.ellipse(796 + k, 944, 6, 3, '#5EA04A');
    p.group({ transform: 'translate(990 950) rotate(8)' }, () => { p.fill([[-60, -6, 'c'], [0, -16, 'c'], [62, -6, 'c'], [76, 24, 'c'], [0, 14, 'c'], [-74, 24, 'c']], '#FFFDF4'); p.path('M0 -16V14', 'none', { stroke: '#B898A4', strokeWidth: 4 }); p.path('M-84 24L0 14L84 24V32L0 22L-84 32Z', '#2A2038'); });
    p.path('M590 962V880M566 840Q566 884 590 884Q614 884 614 840Z', '#F4FCFF', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.8 });
    // Breath on the glass.
    p.glow(620, 980, 260, 190, '#FFFFFF', 0.5); p.glow(1010, 1010, 250, 170, '#FFFFFF', 0.42);
    p.fill([[420, 1120, 'c'], [800, 240, 'c'], [900, 240, 'c'], [520, 1120, 'c']], '#FFFFFF', { opacity: 0.1 });
  });
  p.path(pane, 'none', { stroke: '#122838', strokeWidth: 84 }); p.path(pane, 'none', { stroke: p.linear(380, 260, 1240, 1120, [0, '#FFE6A8'], [0.5, '#D09A50'], [1, '#7A4A30']), strokeWidth: 58 });
  for (let i = 0; i < 10; i++) p.ellipse(810 + Math.cos(i * Math.PI / 5 + 0.3) * 430, 690 + Math.sin(i * Math.PI / 5 + 0.3) * 430, 11, 11, '#6A4028');
  p.path(box(160, 1250, 1300, 400), p.linear(0, 1250, 0, 1650, [0, '#E8D8C0'], [0.5, '#B8A49A'], [1, '#7A6A72'])); p.path(box(160, 1250, 1300, 12), '#FFFFFF', { opacity: 0.7 });
}

/** Table four, afterwards: a plate wiped clean, a star cut out of a notebook, and a match. */
function starAndMatch(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1600, [0, '#FFF6E6'], [0.5, '#F0DCD0'], [1, '#C8A4AA']));
  for (let i = 0; i < 14; i++) { p.path(`M${i * 124} 0V1920`, 'none', { stroke: '#E0B8AC', strokeWidth: 3, opacity: 0.35 }); p.path(`M0 ${i * 140}H1620`, 'none', { stroke: '#E0B8AC', strokeWidth: 3, opacity: 0.35 }); }
  p.glow(500, 260, 900, 700, '#FFE9B0', 0.6);
  p.ellipse(850, 480, 520, 350, '#9A6A78', { opacity: 0.45, blur: 22 }); p.ellipse(810, 420, 510, 350, p.radial(700, 300, 700, [0, '#FFFFFF'], [1, '#E4D2D4'])); p.ellipse(810, 424, 360, 240, p.radial(760, 360, 420, [0, '#FFFDF8'], [1, '#E8D8D8'])); p.ellipse(810, 424, 360, 240, 'none', { stroke: '#C8B0B4', strokeWidth: 5 });
  // Not a drop is left, only where the bread went round.
  for (const [r, w] of [[0.84, 22], [0.62, 30], [0.36, 24]]) p.path(`M${810 - 350 * r} 424A${350 * r} ${232 * r} 0 1 1 ${810 - 60 * r} ${424 + 229 * r}`, 'none', { stroke: '#F0B04A', strokeWidth: w, strokeLinecap: 'round', opacity: 0.2 });
  p.group({ transform: 'translate(1010 560) rotate(-20)' }, () => { p.fill([[-70, -30], [-10, -52], [70, -34], [84, 10], [60, 40], [-66, 36], [-84, 4]], '#B8763C'); p.fill([[-58, -22], [-6, -40], [58, -26], [70, 8], [50, 28], [-54, 26], [-70, 2]], '#F8E2B8'); for (const [x, y] of [[-30, -6], [10, -20], [30, 8], [-6, 12]]) p.ellipse(x, y, 8, 5, '#E0B878'); });
  for (const [x, a, kind] of [[320, 8, 0], [1330, -10, 1]]) p.group({ transform: `translate(${x} 560) rotate(${a})` }, () => { p.path('M8 -250V270', 'none', { stroke: '#8A6A78', strokeWidth: 30, strokeLinecap: 'round', opacity: 0.4 }); p.path('M0 -60V260', 'none', { stroke: '#C8C8D8', strokeWidth: 26, strokeLinecap: 'round' }); if (kind) p.fill([[-16, -60, 'c'], [-20, -250], [10, -300], [18, -60, 'c']], '#E8E8F4'); else { for (const k of [-30, -10, 10, 30]) p.path(`M${k} -140V-280`, 'none', { stroke: '#E0E0EC', strokeWidth: 10, strokeLinecap: 'round' }); p.fill([[-36, -150, 'c'], [36, -150, 'c'], [12, -50, 'c'], [-12, -50, 'c']], '#E0E0EC'); } p.path('M-6 -40V240', 'none', { stroke: '#FFFFFF', strokeWidth: 6, strokeLinecap: 'round' }); });
  // The star.
  p.group({ transform: 'translate(650 1040) rotate(-9)' }, () => {
    p.fill(star([14, 20], 232, 1).map(([x, y]) => [x, y, 'c']), '#8A5A6A', { opacity: 0.5, blur: 12 });
    const edge = star([0, 0], 230, 1).map(([x, y]) => [x, y, 'c']);
    p.fill(edge, p.linear(-200, -200, 200, 200, [0, '#FFFFFF'], [0.6, '#FFF6DC'], [1, '#E8D0B0']));
    p.inside(edge, () => { for (let y = -190; y < 210; y += 34) p.path(`M-240 ${y}H240`, 'none', { stroke: '#9AB4D8', strokeWidth: 4 }); scrawl(p, [-130, -20], 260, 4, 34, '#3A3A6E', 5, 8); });
    p.path('M0 0L0 -222', 'none', { stroke: '#E0C8A8', strokeWidth: 4, opacity: 0.8 });
  });
  p.group({ transform: 'translate(1130 1060) rotate(-52)' }, () => { p.path(box(-200, 16, 400, 22), '#8A5A6A', { opacity: 0.5, blur: 8 }); p.path(box(-200, -11, 380, 24), p.linear(0, -11, 0, 13, [0, '#FBE4B4'], [1, '#C89A62'])); p.ellipse(190, 1, 34, 21, '#C8343E'); p.ellipse(182, -6, 12, 6, '#FF9A8A'); });
}

/** The drawer with the string, the pen on its thread, and two leases. */
function leases(p) {
  const steel = p.linear(0, 0, 1620, 1600, [0, '#D8DEE6'], [0.4, '#A8B2C0'], [0.55, '#E0E6EC'], [1, '#7A8498']);
  p.path('M0 0H1620V1920H0Z', steel);
  for (let i = 0; i < 60; i++) p.path(`M0 ${i * 32 + i % 3 * 7}H1620`, 'none', { stroke: i % 2 ? '#FFFFFF' : '#6A7488', strokeWidth: 2, opacity: 0.16 });
  const sheet = (x, a) => p.group({ transform: `translate(${x} 720) rotate(${a})` }, () => {
    p.path(box(-300, -410, 640, 890), '#4A5468', { opacity: 0.5, blur: 16 });
    p.path(box(-320, -440, 640, 890), p.linear(-320, -440, 320, 450, [0, '#FFFFFF'], [0.7, '#F8F0E2'], [1, '#DCCFC4']));
    p.path('M-320 -140H320M-320 160H320', 'none', { stroke: '#DCD0C4', strokeWidth: 6 });
    p.path(box(-210, -390, 420, 34), '#3A3A58'); p.path(box(-130, -338, 260, 14), '#8A8498');
    for (let i = 0; i < 14; i++) if (i !== 4 && i !== 9) p.path(`M-260 ${-280 + i * 36}H${i % 5 === 3 ? 90 : 260}`, 'none', { stroke: '#A098A8', strokeWidth: 9 });
    // The same stamp.
    p.group({ transform: 'translate(150 300) rotate(-14)', opacity: 0.85 }, () => { p.ellipse(0, 0, 104, 104, 'none', { stroke: '#C03A4E', strokeWidth: 12 }); p.ellipse(0, 0, 74, 74, 'none', { stroke: '#C03A4E', strokeWidth: 5 }); p.fill(star([0, 0], 50), '#C03A4E'); });
  });
  sheet(440, -5); sheet(1180, 4);
  p.group({ transform: 'translate(800 1270)' }, () => { p.ellipse(14, 40, 170, 40, '#4A5468', { opacity: 0.5, blur: 10 }); p.ellipse(0, 0, 150, 62, '#C08A4A'); for (let i = 0; i < 16; i++) p.path(`M${-140 + i * 18} ${-20 + i % 2 * 6}Q${-120 + i * 17} 40 ${-100 + i * 15} 48`, 'none', { stroke: i % 2 ? '#F2CC8E' : '#9A6434', strokeWidth: 7 }); p.path('M140 20Q260 60 330 0T520 60', 'none', { stroke: '#E0B070', strokeWidth: 9 }); });
}

/** A bottle that stands on the point. */
function bottle(p, [x, y], w, h, glass, light, label) {
  p.path(`M${x - w / 2} ${y}V${y - h * 0.52}Q${x - w / 2} ${y - h * 0.64} ${x - w * 0.16} ${y - h * 0.72}V${y - h}H${x + w * 0.16}V${y - h * 0.72}Q${x + w / 2} ${y - h * 0.64} ${x + w / 2} ${y - h * 0.52}V${y}Z`, glass);
  p.path(`M${x - w * 0.34} ${y - 8}V${y - h * 0.5}`, 'none', { stroke: light, strokeWidth: w * 0.13, strokeLinecap: 'round', opacity: 0.8 });
  if (label) p.path(box(x - w * 0.42, y - h * 0.42, w * 0.84, h * 0.24), label);
  p.path(box(x - w * 0.19, y - h - 8, w * 0.38, 14), '#E3B062');
}

/** The bar of the Velvet: bottles, a long mirror, and the clock, which has always been right; `hands` point from its middle to the hour and the minute. */
function barShelves(p, hands = [[783, 189], [810, 270]]) {
  const wood = { base: '#7A3E3A', dark: '#32162A', light: '#C07A58' }, random = dice(17), glass = [['#2F7A5E', '#9AE0B4'], ['#8A4A26', '#F0B070'], ['#C8A04A', '#FFEAA0'], ['#6A2E5A', '#D088B8'], ['#3A5A9A', '#A8C8F4'], ['#B8D0CC', '#FFFFFF'], ['#A83A3E', '#F49A88']];
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#5A2440'], [1, '#3A1830']));
  for (let x = 30; x < 1620; x += 74) p.path(`M${x} 0V1200`, 'none', { stroke: '#7A3A54', strokeWidth: 26, opacity: 0.3 });
  // The back of the bar, with its arch and its mirror.
  p.path('M150 1180V330Q150 280 200 280H480Q560 60 810 60T1140 280H1420Q1470 280 1470 330V1180Z', wood.dark);
  p.path('M176 1180V336Q176 306 206 306H500Q580 90 810 90T1120 306H1414Q1444 306 1444 336V1180Z', p.linear(176, 100, 1444, 1100, [0, wood.light], [0.3, wood.base], [1, wood.dark]));
  p.path('M216 1130V356H1404V1130Z', p.linear(216, 356, 1404, 1130, [0, '#8A6A9A'], [0.35, '#5A3A6E'], [0.6, '#9A6A7E'], [1, '#3E2450']));
  p.inside('M216 1130V356H1404V1130Z', () => {
    for (const [x, w] of [[420, 80], [560, 30], [1010, 110]]) p.path(`M${x} 1130L${x + 380} 356H${x + 380 + w}L${x + w} 1130Z`, '#FFFFFF', { opacity: 0.07 });
    for (let i = 0; i < 16; i++) p.ellipse(260 + random() * 1100, 400 + random() * 300, 12 + random() * 22, 12 + random() * 22, i % 2 ? '#FFD58A' : '#F09AB0', { opacity: +(0.14 + random() * 0.2).toFixed(2) });
  });
  // The clock over it.
  p.glow(810, 216, 300, 200, '#FFD98A', 0.6);
  p.ellipse(810, 216, 96, 96, '#5A3020'); p.ellipse(810, 216, 88, 88, '#E3B062'); p.ellipse(810, 216, 74, 74, '#FFF6E0');
  for (let i = 0; i < 12; i++) p.path(`M${(810 + Math.sin(i * Math.PI / 6) * 62).toFixed(1)} ${(216 - Math.cos(i * Math.PI / 6) * 62).toFixed(1)}L${(810 + Math.sin(i * Math.PI / 6) * 70).toFixed(1)} ${(216 - Math.cos(i * Math.PI / 6) * 70).toFixed(1)}`, 'none', { stroke: '#3A2038', strokeWidth: i % 3 ? 4 : 8 });
  p.path(hands.map(([x, y]) => `M810 216L${x} ${y}`).join(''), 'none', { stroke: '#3A2038', strokeWidth: 8, strokeLinecap: 'round' }); p.ellipse(810, 216, 8, 8, '#C03A4E');
  // Shelves full of bottles, lit from below.
  for (const [y, size] of [[590, 0.92], [840, 1], [1110, 1.06]]) {
    p.path(box(196, y, 1228, 20), p.linear(0, y, 0, y + 20, [0, '#FFE2A0'], [1, wood.base])); p.glow(810, y - 20, 700, 130, '#FFC86E', 0.42);
    for (let x = 240; x < 1390;) { const w = (34 + random() * 26) * size, h = (130 + random() * 76) * size, [g, l] = glass[Math.floor(random() * 7)]; if (random() > 0.08) bottle(p, [x + w / 2, y], w, h, g, l, random() < 0.6 ? ['#FFF2DC', '#F0C25C', '#E8A0A8'][Math.floor(random() * 3)] : undefined); x += w + 8 + random() * 12; }
  }
  for (const x of [200, 1420]) { p.path(box(x - 22, 330, 44, 850), p.linear(x - 22, 0, x + 22, 0, [0, '#F0B888'], [0.5, wood.base], [1, wood.dark])); p.path(box(x - 32, 318, 64, 24), '#E3B062'); }
  // Two lamps hang over the counter.
  for (const x of [90, 1530]) { p.path(`M${x} 0V300`, 'none', { stroke: '#2A1024', strokeWidth: 8 }); p.fill([[x - 90, 410, 'c'], [x - 50, 310], [x + 50, 310], [x + 90, 410, 'c']], p.linear(0, 310, 0, 410, [0, '#3E9A7E'], [1, '#1E5A54'])); p.ellipse(x, 412, 88, 14, '#FFF0B8'); p.glow(x, 470, 340, 330, '#FFDD92', 0.6); }
  // The counter, with its brass, and a cloth.
  p.path('M0 1180H1620V1260H0Z', p.linear(0, 1180, 0, 1260, [0, '#F0B080'], [0.3, '#B86A4C'], [1, '#6A3034'])); p.path('M0 1180H1620V1190H0Z', '#FFE0B0');
  p.path('M0 1260H1620V1920H0Z', p.linear(0, 1260, 0, 1920, [0, '#4A2034'], [1, '#1E0C1E']));
  for (let x = 40; x < 1620; x += 270) p.path(box(x, 1320, 220, 600), 'none', { stroke: '#7A3E44', strokeWidth: 10 });
  p.path('M0 1288H1620', 'none', { stroke: '#E3B062', strokeWidth: 14 });
  for (const [x, k] of [[330, 1], [420, 0.9], [1290, 1]]) { p.path(`M${x - 30 * k} ${1184 - 96 * k}L${x - 22 * k} 1184H${x + 22 * k}L${x + 30 * k} ${1184 - 96 * k}Z`, '#F4FCFF', { opacity: 0.4 }); p.ellipse(x, 1184 - 96 * k, 30 * k, 7, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.8 }); }
}

/** The Velvet's piano from near. Without the board under its keys one sees what lies `inside`. */
function upright(p, inside) {
  const wood = { base: '#6E3A30', dark: '#2A121E', light: '#C07A50' };
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#6A2A5A'], [1, '#3A1838']));
  for (let x = -20; x < 1640; x += 92) p.brush([[x, -20], [x + 10, 500], [x - 6, 1240]], '#A04A78', 44, () => 1, { opacity: 0.4, blur: 5 });
  p.fill([[520, 0, 'c'], [900, 0, 'c'], [1500, 1500, 'c'], [120, 1500, 'c']], p.linear(0, 0, 0, 1500, [0, '#FFE6C0', 0.34], [1, '#FFE6C0', 0.06]), { blur: 22 });
  p.path('M0 1240H1620V1920H0Z', p.linear(0, 1240, 0, 1920, [0, '#9A5A50'], [1, '#2E1428']));
  for (let i = 0; i < 12; i++) p.path(`M${i * 150 - 20} 1240L${i * 260 - 620} 1920`, 'none', { stroke: '#4A2030', strokeWidth: 6, opacity: 0.6 });
  p.ellipse(810, 1268, 680, 40, '#140814', { opacity: 0.6, blur: 14 });
  // The case.
  p.path(box(230, 330, 1160, 930), p.linear(230, 0, 1390, 0, [0, wood.light], [0.16, wood.base], [1, wood.dark]));
  p.path(box(206, 300, 1208, 44), p.linear(0, 300, 0, 344, [0, '#F0B080'], [1, wood.base]));
  for (const x of [290, 970]) p.path(box(x, 390, 360, 240), 'none', { stroke: wood.dark, strokeWidth: 12 });
  p.path(box(660, 390, 300, 240), 'none', { stroke: wood.dark, strokeWidth: 12 });
  for (const x of [400, 1220]) { p.glow(x, 420, 240, 230, '#FFD98A', 0.7); p.path(`M${x} 560Q${x + 40} 590 ${x} 530V480`, 'none', { stroke: '#E3B062', strokeWidth: 13 }); p.path(box(x - 12, 430, 24, 56), '#FFF6E0'); p.fill([[x, 370, 'c'], [x + 12, 406], [x, 430], [x - 12, 406]], '#FFC85A'); }
  p.group({ transform: 'translate(810 560) rotate(2)' }, () => { p.path(box(-130, -150, 264, 180), '#2A121E', { opacity: 0.4, blur: 6 }); p.path(box(-134, -160, 130, 180), '#FFF9EA'); p.path(box(0, -160, 130, 180), '#F2E6D2'); for (let i = 0; i < 5; i++) for (const x of [-120, 14]) p.path(`M${x} ${-130 + i * 32}h102m-102 7h102m-102 7h102`, 'none', { stroke: '#6A5A6A', strokeWidth: 2.5 }); });
  // The keys. One of them, high up, has stuck.
  p.path(box(206, 660, 1208, 30), wood.dark); p.path(box(240, 690, 1140, 92), '#FFF8EA'); p.path(box(240, 772, 1140, 22), '#D8C4B8');
  for (let i = 1; i < 36; i++) p.path(`M${240 + i * 31.7} 690V794`, 'none', { stroke: '#8A7078', strokeWidth: 3 });
  for (let i = 0; i < 35; i++) if (![2, 6].includes(i % 7)) p.path(box(240 + (i + 1) * 31.7 - 9, 690, 18, 58), '#241828');
  p.path(box(240 + 30 * 31.7 + 2, 700, 28, 96), '#C8B0AC');
  p.path(box(190, 794, 1240, 46), p.linear(0, 794, 0, 840, [0, '#F0B080'], [1, wood.base])); for (const x of [230, 1330]) p.path(box(x, 840, 60, 400), p.linear(x, 0, x + 60, 0, [0, wood.light], [1, wood.dark]));
  if (!inside) {
    p.path(box(330, 866, 960, 320), p.linear(330, 866, 1290, 1186, [0, '#A8644A'], [0.4, wood.base], [1, wood.dark])); p.path(box(374, 906, 872, 240), 'none', { stroke: wood.dark, strokeWidth: 11 });
    return;
  }
  p.path(box(330, 866, 960, 320), '#140A18'); p.path(box(330, 866, 960, 320), p.radial(700, 1180, 620, [0, '#8A5A3A', 0.7], [1, '#140A18', 0]));
  for (let i = 0; i < 44; i++) p.path(`M${350 + i * 21} 866L${330 + i * 22.4} 1186`, 'none', { stroke: i % 3 ? '#B88A54' : '#F0D090', strokeWidth: 3, opacity: 0.6 });
  p.path(box(330, 1160, 960, 26), wood.base);
  inside();
  // The board leans against it.
  p.fill([[1180, 930, 'c'], [1600, 1010, 'c'], [1560, 1300, 'c'], [1130, 1250, 'c']], p.linear(1130, 930, 1600, 1300, [0, '#E09A6A'], [0.4, wood.base], [1, wood.dark])); p.path('M1212 970L1556 1036L1528 1256L1176 1214Z', 'none', { stroke: wood.dark, strokeWidth: 9 });
}

/** There's room in there for mice and love letters. */
function letter(p) {
  p.group({ transform: 'translate(470 1120) rotate(-8)' }, () => { p.path(box(-60, -36, 124, 76), '#F8EAD0'); p.path('M-60 -36L2 8L64 -36', 'none', { stroke: '#C8A888', strokeWidth: 5 }); p.ellipse(2, 8, 10, 10, '#C03A4E'); });
}

function reel(p) {
  p.group({ transform: 'translate(880 1070)' }, () => { p.ellipse(8, 10, 112, 108, '#08040C', { opacity: 0.7, blur: 8 }); p.ellipse(0, 0, 108, 104, '#D8D4E0'); p.ellipse(0, 0, 92, 88, '#4A2E28'); p.ellipse(0, 0, 44, 42, '#F4F0F8'); for (let i = 0; i < 3; i++) p.ellipse(Math.cos(i * 2.1) * 26, Math.sin(i * 2.1) * 25, 9, 9, '#4A2E28'); p.path('M-70 -40Q-40 -78 4 -80', 'none', { stroke: '#B88A74', strokeWidth: 8, strokeLinecap: 'round' }); });
}

/** The nest of a mouse: what it found, and some wool. */
function nest(p) {
  const random = dice(5);
  p.ellipse(900, 1150, 120, 26, '#08040C', { opacity: 0.6, blur: 8 });
  for (let i = 0; i < 90; i++) { const x = 900 + (random() - 0.5) * 210, y = 1148 - random() ** 2 * 60; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}q${(random() * 40 - 20).toFixed(0)} ${(-random() * 26).toFixed(0)} ${(random() * 70 - 35).toFixed(0)} ${(random() * 10).toFixed(0)}`, 'none', { stroke: ['#D8B888', '#A88A6A', '#E0788A', '#F0E0C8', '#7A8AB8'][i % 5], strokeWidth: 6, strokeLinecap: 'round' }); }
}

/** The near half of a table that people sit at, with its far edge at `y`. */
function tableFront(p, y, { base, dark, light }, checks) {
  p.fill([[-40, y + 46, 'c'], [300, y + 8], [810, y], [1320, y + 8], [1660, y + 46, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], p.linear(0, y, 0, 1920, [0, light], [0.2, base], [1, dark]));
  if (checks) for (let i = 0; i < 17; i++) p.path(`M${810 + (i - 8) * 96} ${y + 4}L${810 + (i - 8) * 190} 1920`, 'none', { stroke: checks, strokeWidth: 16, opacity: 0.35 });
  if (checks) for (const [v, w] of [[30, 7], [82, 10], [160, 14], [280, 20], [430, 26]]) p.path(`M-40 ${y + v + 30}Q810 ${y + v - 14} 1660 ${y + v + 30}`, 'none', { stroke: checks, strokeWidth: w, opacity: 0.35 });
  p.stroke([[-40, y + 46], [300, y + 8], [810, y], [1320, y + 8], [1660, y + 46]], '#FFFFFF', 6, { opacity: 0.6 });
}

/** A plate that stands on a table; the point is its middle. */
function plate(p, [x, y], size, food) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => { p.ellipse(6, 12, 130, 27, '#3A2038', { opacity: 0.35, blur: 6 }); p.ellipse(0, 0, 126, 26, '#FFFFFF'); p.ellipse(0, 2, 84, 15, '#E6D8DC'); food?.(); });
}

/** A horse that looks at us, from the forelock to the nose; the point is its nose. */
function horse(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    const coat = p.linear(-70, 0, 80, 0, [0, '#D89A68'], [0.5, '#A8643E'], [1, '#5E3038']);
    for (const k of [-1, 1]) { p.fill([[k * 44 - 26, 120, 'c'], [k * 44 + 26, 120, 'c'], [k * 44 + 20, 200], [k * 44 + 17, 286, 'c'], [k * 44 - 17, 286, 'c'], [k * 44 - 20, 200]], p.linear(-80, 0, 80, 0, [0, '#A0643E'], [1, '#4A2632'])); p.fill([[k * 44 - 18, 282, 'c'], [k * 44 + 18, 282, 'c'], [k * 44 + 26, 314, 'c'], [k * 44 - 26, 314, 'c']], '#2A1830'); }
    p.fill([[-78, 176], [-106, 90], [-92, -10], [-58, -110], [58, -110], [92, -10], [106, 90], [78, 176], [0, 200]], p.linear(-110, 0, 110, 0, [0, '#B4744C'], [0.5, '#7E4638'], [1, '#3E2030']));
    for (const k of [-1, 1]) { p.fill([[k * 30, -196, 'c'], [k * 74, -300, 'c'], [k * 78, -190, 'c']], coat); p.fill([[k * 44, -200, 'c'], [k * 68, -268, 'c'], [k * 66, -196, 'c']], '#5E3038'); }
    p.fill([[-66, -214], [0, -236], [66, -214], [72, -110], [50, 10], [56, 76], [0, 108], [-56, 76], [-50, 10], [-72, -110]], coat);
    p.fill([[-16, -190], [16, -190], [20, -60], [28, 40], [0, 70], [-28, 40], [-20, -60]], '#FFF4E0');
    p.fill([[-54, 50], [0, 36], [54, 50], [46, 92], [0, 108], [-46, 92]], '#6E4248');
    for (const k of [-1, 1]) { p.ellipse(k * 27, 70, 11, 8, '#2A1426'); p.ellipse(k * 56, -116, 13, 16, '#1E1020'); p.ellipse(k * 53, -122, 4, 5, '#FFFFFF'); p.path(`M${k * 40} -138Q${k * 60} -150 ${k * 72} -130`, 'none', { stroke: '#5E3038', strokeWidth: 7, strokeLinecap: 'round' }); }
    p.fill([[-40, -226], [0, -262], [44, -226], [30, -150], [12, -120, 'c'], [4, -168], [-14, -128, 'c'], [-22, -170]], '#3E2030');
    p.path('M-70 -90Q0 -70 70 -90M-52 26Q0 44 52 26M-70 -90L-52 26M70 -90L52 26', 'none', { stroke: '#C8404E', strokeWidth: 11 });
    for (const k of [-1, 1]) p.ellipse(k * 61, -34, 12, 12, '#F0C25C');
    // Somebody has tied a bow on it.
    for (const k of [-1, 1]) p.fill([[0, -250, 'c'], [k * 70, -300], [k * 80, -230], [0, -250, 'c']], '#6E7AD8'); p.ellipse(0, -250, 15, 15, '#A8B0F4');
  });
}

/** The stairs up to the attic, seen from its door: the court queues on them, by rank. */
function queue(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 0, [0, '#6A5A8E'], [0.5, '#A08AB0'], [1, '#4A3E70']));
  for (let row = 0; row < 15; row++) for (let i = -1; i < 9; i++) p.path(box(i * 210 + row % 2 * 105, row * 92, 202, 84), row % 3 + i & 1 ? '#8A7AA4' : '#76688F', { opacity: 0.5 });
  // The flight goes down into the dark, and turns there.
  p.fill([[560, 330, 'c'], [810, 250], [1060, 330, 'c'], [1060, 560, 'c'], [560, 560, 'c']], p.linear(0, 250, 0, 560, [0, '#1E1640'], [1, '#3E2E5E']));
  for (const [x, y, k] of [[300, 400, 1], [1320, 400, 1], [470, 330, 0.5], [1150, 330, 0.5]]) { p.glow(x, y - 40 * k, 300 * k, 280 * k, '#FFC06A', 0.75); p.path(`M${x} ${y + 70 * k}V${y}`, 'none', { stroke: '#3A2440', strokeWidth: 18 * k }); p.fill([[x - 22 * k, y], [x, y - 70 * k, 'c'], [x + 22 * k, y]], '#FFB04A'); p.fill([[x - 10 * k, y], [x, y - 38 * k, 'c'], [x + 10 * k, y]], '#FFF4C8'); }
  const steps = Array.from({ length: 13 }, (_, i) => ({ y: 500 + i ** 1.62 * 21, half: 230 + i ** 1.5 * 17 }));
  const guests = ['baron', 'duchess', 'squire', 'lady', 'count', 'dame', 'heir', 'niece', 'page', 'duke'];
  steps.forEach(({ y, half }, i) => {
    const next = steps[i + 1] ?? { y: 1920, half: 1000 };
    p.fill([[810 - half, y, 'c'], [810 + half, y, 'c'], [810 + next.half, next.y, 'c'], [810 - next.half, next.y, 'c']], p.linear(0, y, 0, next.y, [0, '#D8CCE0'], [0.62, '#A898BE'], [0.64, '#5E4E80'], [1, '#43366A']));
    p.fill([[810 - half * 0.42, y, 'c'], [810 + half * 0.42, y, 'c'], [810 + next.half * 0.42, next.y, 'c'], [810 - next.half * 0.42, next.y, 'c']], p.linear(0, y, 0, next.y, [0, '#D0506A'], [0.62, '#A83450'], [0.64, '#6A1E40'], [1, '#501834']));
    if (i === 7) { horse(p, [826, y - 190], 1); return; }
    if (i > 8) return;
    const size = 0.16 + i * 0.043;
    p.lit([0.8 + i * 0.02, 0.74 + i * 0.02, 0.9], () => { for (const [k, side] of [[0, -0.5], [1, 0.46]]) if (i !== 6 || k) somebody(p, [810 + half * side, y + (next.y - y) * 0.4], size, 'court-' + guests[(i * 2 + k) % 10], { flip: !k }); });
  });
}

/** The orchard from the hill in the evening, with the men and their fire. */
function hilltop(p) {
  const random = dice(33);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 620, [0, '#5E7ABE'], [0.5, '#F0A890'], [1, '#FFDFA0']));
  p.glow(1180, 420, 560, 330, '#FFF0B8', 0.85); p.ellipse(1180, 430, 62, 62, '#FFF6D4');
  for (const [x, y, w] of [[420, 180, 420], [980, 120, 360], [1380, 260, 300]]) p.brush([[x - w / 2, y], [x, y - 16], [x + w / 2, y + 4]], '#FFD8C0', 30, undefined, { opacity: 0.6, blur: 5 });
  p.fill([[0, 520, 'c'], [360, 470], [760, 500], [1160, 460], [1620, 510, 'c'], [1620, 800, 'c'], [0, 800, 'c']], '#8A8AB4'); p.fill([[0, 600, 'c'], [500, 540], [1100, 570], [1620, 540, 'c'], [1620, 900, 'c'], [0, 900, 'c']], p.linear(0, 540, 0, 900, [0, '#A8B080'], [1, '#6E8E6A']));
  // We looked very beautiful. We'd made an effort.
  p.fill([[470, 690, 'c'], [1180, 676, 'c'], [1330, 810, 'c'], [330, 826, 'c']], '#8AB078');
  p.path('M470 690L1180 676L1330 810L330 826Z', 'none', { stroke: '#D8CCD0', strokeWidth: 13 }); p.path('M474 698L1176 684L1322 816', 'none', { stroke: '#6E6484', strokeWidth: 4 });
  p.glow(830, 720, 520, 170, '#FFFFFF', 0.45);
  for (let row = 0; row < 5; row++) for (let i = 0; i < 11; i++) {
    const t = row / 4, x = 470 - t * 110 + (i + 0.5 + (random() - 0.5) * 0.5) * (700 + t * 250) / 11, y = 696 + t * 112, k = 0.7 + t * 0.5;
    p.path(`M${x.toFixed(0)} ${y.toFixed(0)}v${(-26 * k).toFixed(0)}`, 'none', { stroke: '#6A9AC8', strokeWidth: 5 * k });
    for (let b = 0; b < 12; b++) { const u = x + (random() - 0.5) * 54 * k, v = y - (26 + random() * 36) * k, q = (7 + random() * 7) * k; p.path(`M${(u - q).toFixed(1)} ${v.toFixed(1)}l${q.toFixed(1)} ${(-q).toFixed(1)}l${q.toFixed(1)} ${q.toFixed(1)}l${(-q).toFixed(1)} ${q.toFixed(1)}z`, ['#FFFFFF', '#B8E8F4', '#F8C0DC', '#C8B8F4', '#FFE8B0'][b % 5], { opacity: 0.85 }); }
  }
  meadow(p, 860, ['#A8B070', '#6E9456', '#2E5A48', '#D8C878', '#44704A'], { edge: [[0, 880], [500, 850], [1100, 872], [1620, 840]], tufts: 160, seed: 8 });
  for (const [x, size, who, flip] of [[1010, 0.33, 'feller', false], [850, 0.33, 'sawyer', true], [1230, 0.35, 'carter', false], [600, 0.36, 'logger', true], [1300, 0.52, 'logger', false], [1130, 0.48, 'carter', false], [700, 0.48, 'woodman', true]]) p.lit([1, 0.84, 0.78], () => somebody(p, [x, 945 + size * 490], size, 'grass-' + who, { flip }));
  // A pot on the fire, a good way off from the trees.
  p.ellipse(920, 1226, 150, 20, '#2A3A34', { opacity: 0.6, blur: 8 }); for (const [x, a] of [[870, 14], [930, -8], [976, -18]]) p.group({ transform: `translate(${x} 1214) rotate(${a})` }, () => p.path('M-54 -9H54V9H-54Z', '#6E4438'));
  for (const [x, h] of [[876, 70], [910, 104], [946, 92], [976, 60]]) { p.fill([[x - 22, 1210], [x - 12, 1210 - h * 0.6], [x + 2, 1210 - h, 'c'], [x + 13, 1210 - h * 0.5], [x + 22, 1210]], '#F28A3A'); p.fill([[x - 9, 1210], [x, 1210 - h * 0.6, 'c'], [x + 10, 1210]], '#FFE08A'); }
  p.path('M820 1222L920 960L1020 1222M920 960V1040', 'none', { stroke: '#4A3034', strokeWidth: 12, strokeLinecap: 'round' });
  p.fill([[866, 1046, 'c'], [974, 1046, 'c'], [980, 1100], [952, 1132], [888, 1132], [860, 1100]], p.linear(860, 0, 980, 0, [0, '#6A6078'], [1, '#2A2038'])); p.ellipse(920, 1046, 56, 12, '#C88A4A'); for (const k of [-18, 14]) p.stroke([[920 + k, 1030], [906 + k, 990], [932 + k, 950], [916 + k, 900]], '#FFFFFF', 13, { opacity: 0.3, blur: 6 });
  p.group({ 'data-light': 'flickers' }, () => p.glow(920, 1160, 420, 260, '#FF9A4A', 0.42));
  p.group({ transform: 'translate(800 1310) rotate(70) scale(0.6)' }, () => { p.path('M-8 -170H8V150H-8Z', '#B88A5A'); p.fill([[-8, -168, 'c'], [-66, -186], [-72, -110], [-8, -126, 'c']], '#B8C0D0'); });
}

export const glimpses = {
  // You sat there between the men with axes, and looked down at us, in the evening light.
  'orchard/hilltop': { draw: s => s.ground(() => hilltop(s.p)) },
  // It was his housekeeper. She was sitting behind the bellows with a bucket.
  'church/martha': { draw: s => s.place('church/organ.svg', {}, () => {
    const { p } = s;
    p.ellipse(1130, 1216, 150, 18, '#0C0820', { opacity: 0.6, blur: 8 });
    p.path('M1040 1110H1180V1130H1040ZM1052 1130H1068V1206H1052ZM1152 1130H1168V1206H1152Z', '#6A3E40');
    p.lit([0.86, 0.66, 0.72], () => somebody(p, [1110, 1214], 0.46, 'chair-aunt'));
    p.path('M1214 1130H1300L1288 1214H1226Z', p.linear(1214, 0, 1300, 0, [0, '#A8A0BC'], [1, '#4A4468'])); p.ellipse(1257, 1130, 43, 10, '#6E8AB0'); p.path('M1216 1128Q1257 1060 1298 1128', 'none', { stroke: '#8A84A4', strokeWidth: 6 });
  }) },
  // By eight there's a queue on your stairs. Somebody has sent you a horse.
  'sewing/stairs': { draw: s => s.ground(() => queue(s.p)) },
  // There are four kinds of soup.
  'train/soup': { draw: ({ p }) => {
    tableFront(p, 1392, { base: '#F0E2DE', dark: '#A88AA0', light: '#FFFBF4' });
    for (const x of [530, 1090]) { plate(p, [x, 1436], 1.2); soup(p, [x, 1398], 0.96); for (const k of [-18, 16]) p.stroke([[x + k, 1366], [x + k - 14, 1330], [x + k + 10, 1290], [x + k - 6, 1246]], '#FFFFFF', 12, { opacity: 0.28, blur: 5 }); }
    p.path('M800 1424V1384Q800 1366 812 1366T824 1384V1424Z', '#D9A95E'); p.fill([[754, 1372, 'c'], [780, 1286, 'c'], [844, 1286, 'c'], [870, 1372, 'c']], p.linear(0, 1286, 0, 1372, [0, '#FFF2C8'], [1, '#F8B868'])); p.glow(812, 1360, 330, 210, '#FFDD92', 0.4);
  } },
  // Sit down, Chef. I'm cooking.
  'kitchen/supper': { draw: ({ p }) => {
    tableFront(p, 1396, { base: '#E8CFC0', dark: '#7A5268', light: '#FFF0DA' });
    for (const x of [520, 1100]) plate(p, [x, 1430], 1.3, () => { p.fill([[-62, -2], [-20, -20], [40, -14], [66, 0], [20, 8], [-40, 8]], '#F0B878'); p.fill([[-40, -6], [0, -16], [36, -9], [10, -2]], '#FFE6C0'); for (const k of [-20, 6, 28]) p.ellipse(k, -12, 7, 4, '#5EA04A'); });
    p.path('M792 1432V1318Q810 1308 828 1318V1432Z', '#FFF6E0'); p.ellipse(810, 1434, 44, 11, '#C08A4A'); p.fill([[810, 1236, 'c'], [826, 1278], [810, 1310], [794, 1278]], '#FFC85A'); p.fill([[810, 1262, 'c'], [818, 1286], [810, 1306], [802, 1286]], '#FFFBE0');
    p.group({ 'data-light': 'flickers' }, () => p.glow(810, 1290, 380, 260, '#FFB45A', 0.42));
  } },
  // He's sitting in front of it with his hair combed. He pushes the jam over to you.
  'linden/breakfast': { draw: ({ p }) => {
    tableFront(p, 1394, { base: '#F6EAD8', dark: '#C09A98', light: '#FFFDF4' }, '#E0707A');
    for (const [x, a] of [[520, 1], [1100, -1]]) plate(p, [x, 1434], 1.15, () => { p.fill([[-44, -6], [-30, -26], [30, -26], [46, -6], [30, 4], [-34, 4]], '#C88A4A'); p.fill([[-34, -9], [-24, -22], [24, -22], [36, -9], [22, -2], [-26, -2]], a > 0 ? '#D8404E' : '#F8E0B0'); });
    p.path('M764 1424V1346Q764 1330 780 1330H850Q866 1330 866 1346V1424Q815 1440 764 1424Z', p.linear(764, 0, 866, 0, [0, '#F0707A'], [0.5, '#B82A40'], [1, '#6E1830'])); p.path('M760 1306H870V1334H760Z', '#F6EAD8'); p.path('M760 1306H870V1314H760Z', '#E0707A'); p.path('M780 1366H850V1406H780Z', '#FFF8E8'); p.path('M778 1344V1412', 'none', { stroke: '#FFFFFF', strokeWidth: 7, opacity: 0.6 });
  } },
  // You lie there in your boots.
  'orchard/blanket': { draw: ({ p }) => {
    const wool = { base: '#7E86B8', dark: '#343A70', light: '#B8C0E8' };
    cloth(p, wool, [[-40, 1470, 'c'], [180, 1410], [430, 1384], [700, 1420], [960, 1396], [1240, 1426], [1660, 1460, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], { from: [0, 1380], to: [400, 1900], rim: false, width: 26, folds: [[[300, 1420], [260, 1600], [300, 1900]], [[640, 1440], [700, 1640], [660, 1900]], [[1060, 1430], [1020, 1600], [1100, 1900]]] });
    p.brush([[-40, 1490], [180, 1432], [430, 1406], [700, 1442], [960, 1418], [1240, 1448], [1660, 1482]], '#E8ECFA', 44, () => 1);
    p.brush([[-40, 1506], [180, 1448], [430, 1422], [700, 1458], [960, 1434], [1240, 1464], [1660, 1498]], wool.dark, 7, () => 1, { opacity: 0.5 });
  } },
  // A wall of planks between you and Rowan. There's a knot-hole in it.
  'orchard/bunk': { draw: s => s.ground(() => {
    const { p } = s;
    p.group({ transform: 'translate(1620 0) scale(-1 1)' }, () => p.body.push('<use href="../orchard/cot.svg"/>'));
    p.path('M740 0V150', 'none', { stroke: '#2A2040', strokeWidth: 7 });
    lantern(p, [740, 150], 1.5);
    p.glow(740, 320, 900, 800, '#FFB860', 0.3);
    // His patched blanket, and a crate with what he needs in the morning.
    p.fill([[270, 1098, 'c'], [620, 1082], [1020, 1086, 'c'], [1016, 1300, 'c'], [640, 1316], [264, 1304, 'c']], p.linear(0, 1082, 0, 1310, [0, '#C08A6A'], [1, '#6A4058']));
    for (const [x, y, c] of [[330, 1120, '#5E8A7A'], [520, 1180, '#D8A860'], [700, 1110, '#8A5A7E'], [860, 1200, '#5E7AA8'], [420, 1224, '#B85A50']]) p.path(`M${x} ${y}h96v76h-96z`, c, { stroke: '#F0D8B8', strokeWidth: 4, strokeDasharray: '10 9' });
    p.ellipse(300, 1490, 190, 24, '#100A20', { opacity: 0.6, blur: 9 });
    for (const [x, a] of [[230, -12], [350, 10]]) p.group({ transform: `translate(${x} 1220) rotate(${a})` }, () => { p.path('M-9 0V-230H9V0Z', '#C89A68'); p.path('M-40 -230H40L30 -330H-30Z', '#8A90A8'); });
    p.path('M140 1190H450V1486H140Z', p.linear(140, 0, 450, 0, [0, '#B07A54'], [1, '#5A3444'])); for (const y of [1190, 1290, 1390]) p.path(`M130 ${y}H460V${y + 76}H130Z`, p.linear(130, 0, 460, 0, [0, '#D09A68'], [1, '#7A4A4C']));
  }) },
  // She sat down next to me, on the wrong side of the bar.
  'club/bar': { draw: s => s.ground(() => barShelves(s.p)) },
  // By day the lamps are out, and sun comes from one small window.
  'club/bar_day': { draw: s => s.ground(() => { s.p.lit([0.66, 0.68, 0.8], () => barShelves(s.p, [[814, 173], [858, 188]])); s.p.fill([[1620, 60, 'c'], [1620, 340, 'c'], [500, 1300, 'c'], [160, 1300, 'c']], '#FFF2D0', { opacity: 0.2, blur: 16 }); s.item('paper_crown', [800, 1110], 210, -4); }) },
  // The Velvet's piano has a bottom board that comes off, if you know how to kick it.
  'club/piano': { draw: s => s.ground(() => upright(s.p, () => { letter(s.p); reel(s.p); })) },
  // On Monday at three Denny was hitting the piano. The board fell out.
  'club/piano_shut': { draw: s => s.ground(() => s.p.lit([0.76, 0.74, 0.86], () => upright(s.p))) },
  'club/piano_open': { draw: s => s.ground(() => s.p.lit([0.76, 0.74, 0.86], () => upright(s.p, () => { letter(s.p); nest(s.p); }))) },
  // They've never had the money to take out the old seats. It's all plush and brass, and little lamps.
  'club/tram': { draw: s => s.ground(() => tram(s.p)) },
  // The doors open. It smells of barley, and too much pepper.
  'train/kitchen': { draw: s => s.ground(() => trainDoor(s.p, () => s.p.group({ transform: 'translate(330 -60) scale(0.6)' }, () => s.p.body.push('<use href="../linden/kitchen.svg"/>')))) },
  // A telephone box in Carver Street. It's ringing.
  'train/phone': { draw: s => s.ground(() => trainDoor(s.p, () => s.p.group({ transform: 'translate(200 -130) scale(0.7)' }, () => s.p.body.push('<use href="../carver/phone.svg"/>')))) },
  // The box at the rail, on which the old Listener has been sitting since he sold the coat.
  'unlit/listener': { draw: s => s.place('unlit/ferry.svg', {}, () => {
    const { p } = s;
    p.ellipse(1160, 1252, 110, 16, '#1A1030', { opacity: 0.5, blur: 7 });
    p.path('M1090 1150H1230V1246H1090Z', p.linear(1090, 0, 1230, 0, [0, '#9A6A5E'], [1, '#4A2E4A'])); p.path('M1090 1180H1230M1090 1212H1230', 'none', { stroke: '#3A2040', strokeWidth: 5 });
  }) },
  // On Friday there's a pedlar at the gate. He has brushes.
  'orchard/pedlar': { draw: s => s.place('orchard/gate.svg', {}, () => {
    const { p } = s;
    somebody(p, [806, 1120], 0.44, 'waits-driver');
    // His tray hangs from his neck.
    p.path('M778 742L744 872M834 742L866 872', 'none', { stroke: '#5A3830', strokeWidth: 6 });
    for (const [x, a, c] of [[752, -14, '#C8504A'], [776, 4, '#3E6EA0'], [802, -6, '#D8A040'], [828, 8, '#5E8A54'], [854, 16, '#8A4A7A']]) p.group({ transform: `translate(${x} 872) rotate(${a})` }, () => { p.path('M-4 0V-44H4V0Z', '#D8A878'); p.fill([[-11, -40, 'c'], [-8, -72], [8, -72], [11, -40, 'c']], '#F4E4C8'); p.path('M-11 -44H11V-36H-11Z', c); });
    p.path('M736 866H874L862 914H748Z', p.linear(0, 866, 0, 914, [0, '#B8784A'], [1, '#6A3E34']));
  }) },
  // There's no platform. There's a parquet floor, a window with snow in it, and a chair.
  'train/rehearsal': { draw: s => s.ground(() => trainDoor(s.p, () => s.p.group({ transform: 'translate(330 -80) scale(0.6)' }, () => s.p.body.push('<use href="../rehearsal/room.svg"/>')))) },
  // A farmyard, behind the barn. It's a Sunday in 1944.
  'train/farm': { draw: s => s.ground(() => trainDoor(s.p, () => farmyard(s.p))) },
  // In the net over your seat there's a small brown suitcase with a strap round it.
  'train/net': { draw: s => s.ground(() => luggageNet(s.p)) },
  // There's silk in there. At the bottom he found the gloves.
  'booth/scarves': { draw(s) { s.ground(() => {}); scarves(s.p); } },
  // On the sailors' table there was a napkin under the ashtray.
  'club/napkin': { draw: s => s.ground(() => napkin(s.p)) },
  // You turn the leaf. Ten. And then, stuck to it by one small old drop of cough syrup...
  'stage/pages': { draw: s => s.ground(() => stuckPages(s.p)) },
  // You both stand at the little round window.
  'kitchen/window': { draw: s => s.ground(() => roundWindow(s)) },
  // Then she puts two things on the tablecloth.
  'kitchen/star': { draw: s => s.ground(() => starAndMatch(s.p)) },
  // You put them next to each other on the steel. Same stamp. Same date.
  'kitchen/leases': { draw: s => s.ground(() => leases(s.p)) },
};
