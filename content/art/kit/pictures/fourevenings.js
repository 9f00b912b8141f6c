// The night on which three people find out who paid four pensions, and the house that a piano is carried to.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { table } from '../things.js';
import { scrawl } from './glimpses.js';
import { writes } from './objects.js';

/** Brass in the light of a lamp on the left. */
const brass = (p, x, width) => p.linear(x, 0, x + width, 0, [0, '#FFF0B4'], [0.3, '#E8B45C'], [0.7, '#A86C38'], [1, '#5E3430']);

/** Boards of a floor that lead away from us, from `y` on. */
function boards(p, y, [light, base, dark]) {
  p.path(`M0 ${y}H1620V1920H0Z`, p.linear(0, y, 0, 1700, [0, light], [0.3, base], [1, dark]));
  for (let k = -9; k <= 9; k++) p.stroke([[810 + k * 118, y], [810 + k * 300, 1920]], dark, 7, { opacity: 0.6 });
  for (const [k, v] of [[-3, 120], [1, 70], [4, 190], [-1, 300], [2, 420]]) p.stroke([[810 + (k + 0.03) * (118 + v * 0.18), y + v], [810 + (k + 0.97) * (118 + v * 0.18), y + v]], dark, 6, { opacity: 0.6 });
}

/** A clasp of a suitcase; it looks a little like an eye. */
function clasp(p, [x, y]) {
  p.path(box(x - 44, y - 50, 100, 116), '#3A1C20', { opacity: 0.5, blur: 5 });
  p.path(`M${x - 46} ${y - 44}Q${x - 46} ${y - 58} ${x - 32} ${y - 58}H${x + 32}Q${x + 46} ${y - 58} ${x + 46} ${y - 44}V${y + 40}Q${x} ${y + 76} ${x - 46} ${y + 40}Z`, brass(p, x - 46, 92));
  p.ellipse(x, y + 4, 27, 27, '#5A3028'); p.ellipse(x, y + 4, 22, 22, p.radial(x - 7, y - 5, 30, [0, '#FFE8A8'], [0.5, '#8A5430'], [1, '#2A1420']));
  p.path(`M${x - 4} ${y - 4}h8l3 22h-14Z`, '#1E0E18'); p.ellipse(x - 9, y - 6, 6, 5, '#FFFFFF');
  p.path(`M${x - 36} ${y - 48}H${x + 30}`, 'none', { stroke: '#FFFBE0', strokeWidth: 5, strokeLinecap: 'round' });
}

/** Ansel's suitcase waits on the floor, with its strap beside it. Something red hangs out at the front. */
function friendlySuitcase(s) {
  const { p } = s, hide = { base: '#A4673E', dark: '#4A2428', light: '#E8AE72' };
  s.place('cottage/gale.svg', { zoom: 1.7, at: [620, 900], blur: 9, dark: 0.15 });
  s.ground(() => { boards(p, 900, ['#B0704A', '#7A4638', '#2E1824']); p.glow(600, 1120, 760, 260, '#FFC078', 0.5); });
  p.ellipse(850, 1196, 530, 54, '#1A0C16', { opacity: 0.75, blur: 14 });
  // Its handle, and its lid, which doesn't quite shut.
  p.stroke([[690, 586], [706, 500], [810, 478], [914, 500], [930, 586]], '#2E161C', 44); p.stroke([[690, 586], [706, 502], [810, 480], [914, 502], [930, 586]], '#8A5034', 32); p.stroke([[694, 560], [716, 500], [810, 474], [896, 492]], '#FFCF94', 8, { opacity: 0.8 });
  for (const x of [672, 902]) p.path(box(x, 566, 48, 34), brass(p, x, 48));
  const lid = [[392, 616, 'c'], [420, 590], [810, 584], [1200, 590], [1228, 616, 'c'], [1236, 776, 'c'], [384, 776, 'c']], body = [[380, 800, 'c'], [1240, 800, 'c'], [1250, 1150, 'c'], [1226, 1186], [810, 1192], [394, 1186], [370, 1150, 'c']];
  cloth(p, hide, lid, { from: [390, 590], to: [1240, 900], rim: false }); p.path('M384 772H1236V806H380Z', '#1E0C14');
  cloth(p, hide, body, { from: [380, 700], to: [1260, 1200], rim: false, soft: 20, shades: [[[1080, 800], [1250, 800], [1260, 1190], [1100, 1190]], [[370, 1120], [1250, 1120], [1250, 1200], [370, 1200]]] });
  const random = dice(6);
  for (let i = 0; i < 46; i++) { const x = 410 + random() * 790, y = 620 + random() * 540, w = 10 + random() * 54; if (y < 740 || y > 830) p.stroke([[x, y], [x + w, y + 8 - random() * 16]], i % 2 ? '#FFD8A4' : '#5A2C28', 3, { opacity: 0.4 }); }
  for (const [v, a, b] of [[628, 410, 1210], [758, 402, 1218], [824, 402, 1220], [1164, 396, 1226]]) p.stroke([[a, v], [b, v]], '#FFDCA4', 4, { strokeDasharray: '16 11', opacity: 0.75 });
  // Corners have been added where others would buy a new one.
  for (const [x, y, u, v] of [[382, 1180, 1, -1], [1240, 1180, -1, -1], [398, 598, 1, 1], [1222, 598, -1, 1]]) { p.fill([[x, y, 'c'], [x + u * 110, y, 'c'], [x + u * 80, y + v * 76], [x - u * 4, y + v * 104, 'c']], p.linear(x, y, x + u * 100, y + v * 90, [0, '#5E3030'], [1, '#8A4E3A'])); for (const [k, l] of [[24, 22], [78, 18], [20, 76]]) p.ellipse(x + u * k, y + v * l, 7, 7, '#F4CC80'); }
  // The lining of a dinner jacket.
  const tongue = [[716, 786, 'c'], [904, 786, 'c'], [914, 900], [898, 1010], [818, 1056], [734, 1012], [708, 900]];
  p.fill(tongue.map(([x, y, c]) => [x + 16, y + 14, c]), '#2A1018', { opacity: 0.55, blur: 9 });
  p.moves('swing', [812, 786], 2.4, () => {
    cloth(p, { base: '#B8324A', dark: '#5A1030', light: '#F4808A' }, tongue, { from: [710, 780], to: [920, 1040], rim: false, width: 20, folds: [[[812, 790], [806, 900], [816, 1030]], [[760, 800], [748, 900], [764, 990]], [[868, 800], [880, 900], [862, 990]]] });
    p.brush([[736, 820], [728, 920], [752, 1000]], '#FFC0BC', 15, undefined, { opacity: 0.8 });
  });
  p.path('M700 776H920V800H700Z', '#8A4E34'); p.path('M700 776H920', 'none', { stroke: '#2E161C', strokeWidth: 4 });
  clasp(p, [566, 780]); clasp(p, [1054, 780]);
  // Its strap lies there like a lead.
  const strap = [[1236, 1090], [1300, 1170], [1220, 1262], [1010, 1290], [780, 1262], [600, 1290], [480, 1268]];
  p.stroke(strap.map(([x, y]) => [x + 6, y + 16]), '#1A0C16', 34, { opacity: 0.6, blur: 7 }); p.stroke(strap, '#5A2C28', 36); p.stroke(strap.map(([x, y]) => [x, y - 3]), '#A4673E', 27); p.stroke(strap.map(([x, y]) => [x, y - 10]), '#F0BC84', 5, { opacity: 0.7 });
  p.path('M420 1236H496V1300H420Z', 'none', { stroke: '#E8B45C', strokeWidth: 13, strokeLinejoin: 'round' }); p.path('M424 1268H500', 'none', { stroke: '#FFE8A8', strokeWidth: 9, strokeLinecap: 'round' });
  s.shine('breathes', 520, 720, 620, 520, '#FFD49A', 0.22);
  s.sink('#180C1A', 0.75);
}

/** The keyhole of the cottage door, from within: the gale has found it. */
function whistlingKeyhole(s) {
  const { p } = s, random = dice(14), hole = 'M810 560a76 76 0 0 1 40 140L884 900H736L770 700A76 76 0 0 1 810 560Z';
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#123A40');
    for (let x = -50, i = 0; x < 1620; x += 330, i++) {
      p.path(box(x, 0, 318, 1920), p.linear(x, 0, x + 318, 0, [0, '#7CC0AC'], [0.04, '#3E8C7E'], [0.8, '#28685F'], [1, '#143E44']));
      for (let k = 0; k < 9; k++) { const u = x + 24 + k * 32 + random() * 14, bow = random() * 16 - 8; p.stroke([[u, -20], [u + bow, 500], [u - bow, 1100], [u, 1940]], k % 3 ? '#174A4A' : '#6CB8A0', 3 + random() * 3, { opacity: 0.4 }); }
    }
    p.glow(330, 620, 760, 900, '#FFC880', 0.4);
  });
  // The plate: a plain one, that many keys have looked for in the dark.
  const plate = 'M810 366Q920 372 946 452Q1010 480 1004 566L986 900Q982 990 906 1016Q874 1092 810 1098Q746 1092 714 1016Q638 990 634 900L616 566Q610 480 674 452Q700 372 810 366Z';
  p.path(plate, '#061E24', { opacity: 0.65, blur: 12, transform: 'translate(22 28)' });
  p.path(plate, p.linear(610, 380, 1010, 1080, [0, '#FFEFB4'], [0.22, '#E2AC58'], [0.55, '#B07840'], [1, '#5A3634'])); p.path(plate, 'none', { stroke: '#FFF6CC', strokeWidth: 6, opacity: 0.6 });
  for (let i = 0; i < 60; i++) { const a = random() * 6.3, r = 130 + random() * 60, x = 810 + Math.cos(a) * r, y = 720 + Math.sin(a) * r * 1.4; p.stroke([[x, y], [x + 16 + random() * 40, y + 14 - random() * 28]], i % 2 ? '#FFF2C4' : '#6A4030', 3, { opacity: 0.45 }); }
  for (const [x, y] of [[810, 436], [810, 1030]]) { p.ellipse(x + 3, y + 5, 27, 27, '#4A2A2C', { opacity: 0.7 }); p.ellipse(x, y, 25, 25, p.radial(x - 8, y - 9, 36, [0, '#FFF4C8'], [0.5, '#C48C48'], [1, '#6A4030'])); p.path(`M${x - 17} ${y + 8}L${x + 17} ${y - 8}`, 'none', { stroke: '#4A2A2C', strokeWidth: 7 }); }
  // Behind it there's the night, and rain.
  p.path(hole, '#3A2028', { transform: 'translate(-6 -7)' });
  p.inside(hole, () => {
    p.path(hole, p.linear(0, 560, 0, 900, [0, '#1C2458'], [0.6, '#5468B8'], [1, '#A8BCF0']));
    for (let i = 0; i < 22; i++) { const x = 720 + random() * 180, y = 560 + random() * 340; p.stroke([[x, y], [x - 14, y + 44]], '#E4ECFF', 4, { opacity: 0.7 }); }
  });
  p.path(hole, 'none', { stroke: '#FFF2C0', strokeWidth: 5, opacity: 0.7, transform: 'translate(3 4)' });
  // One note of it comes in.
  const breath = [[[820, 740], [980, 690], [1120, 760], [1270, 690], [1420, 730]], [[826, 800], [1000, 800], [1130, 880], [1290, 830], [1460, 880]], [[816, 690], [930, 590], [1080, 600], [1200, 510], [1330, 520]], [[822, 850], [950, 930], [1100, 990], [1240, 970], [1380, 1040]]];
  breath.forEach((way, i) => p.moves(i % 2 ? 'drift' : 'drift_back', way[2], 2.2 + i * 0.4, () => { p.brush(way, '#DCE8FF', 54, t => Math.sin(Math.PI * t ** 0.5) ** 0.8, { opacity: 0.26, blur: 9 }); p.brush(way, '#FFFFFF', 9, undefined, { opacity: 0.7 }); }));
  for (let i = 0; i < 26; i++) { const t = random(), x = 850 + t * 480, y = 760 + (random() - 0.5) * (80 + 480 * t); p.ellipse(+x.toFixed(0), +y.toFixed(0), 4 + random() * 5, 3 + random() * 3, '#F0F6FF', { opacity: 0.85 }); }
  s.shine('breathes', 900, 760, 420, 330, '#C4D6FF', 0.3);
  s.sink('#0C1424', 0.75);
}

/** A swan, as a company has it printed above its letters; it is 200 wide. */
function swan(p, [x, y], size, ink) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path('M-96 24Q-70 -44 10 -30Q40 -24 44 -50Q46 -78 24 -92Q0 -104 -6 -84Q-2 -78 -22 -74Q-30 -84 -16 -102Q8 -132 44 -108Q76 -84 66 -34Q92 -2 60 30Q20 62 -50 46Q-80 40 -96 24Z', ink);
    p.path('M-66 16Q-30 -20 26 -4Q-20 0 -40 24M-40 30Q-6 2 38 10Q2 16 -14 36', 'none', { stroke: '#F4F0FA', strokeWidth: 6, strokeLinecap: 'round' });
    p.ellipse(18, -98, 4, 4, '#F4F0FA');
    for (const v of [66, 84]) p.path(`M${-110 + v * 0.4} ${v}q22 -12 44 0t44 0t44 0t${44 - v * 0.4} 0`, 'none', { stroke: ink, strokeWidth: 6, strokeLinecap: 'round' });
  });
}

/** Lines of a typewriter that have come through blue carbon paper: each is [y, from, to]. */
function typed(p, lines, ink, seed) {
  const random = dice(seed);
  let text = '';
  for (const [y, from, to] of lines) for (let x = from; x < to; x += 17) {
    if (random() < 0.17) continue;
    const high = random() < 0.3 ? 27 : 18;
    text += [`M${x} ${y}v${-high}M${x} ${y - 16}q10 -6 10 4v12`, `M${x + 10} ${y - 15}q-10 -6 -10 7t10 7`, `M${x} ${y - 9}h10q0 -9 -5 -9t-5 9t10 7`, `M${x + 2} ${y - high}v${high}h7`][Math.floor(random() * 4)];
  }
  for (const [width, opacity] of [[9, 0.18], [4, 0.9]]) p.path(text, 'none', { stroke: ink, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round', opacity });
}

/** A sheet of paper with its middle at the point. */
function sheet(p, [x, y], angle, [wide, high], tones, draw) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    const [u, v] = [wide / 2, high / 2], edge = [[-u, -v, 'c'], [0, -v - 4], [u, -v, 'c'], [u + 5, 0], [u - 2, v, 'c'], [0, v + 5], [-u, v, 'c'], [-u - 4, 0]];
    p.fill(edge.map(([a, b, c]) => [a + 16, b + 20, c]), '#2A1020', { opacity: 0.5, blur: 13 });
    p.fill(edge, p.linear(-u, -v, u, v, ...tones));
    for (const k of [-0.33, 0.33]) { p.path(`M${-u} ${v * 2 * k}H${u}`, 'none', { stroke: '#8A7088', strokeWidth: 5, opacity: 0.35 }); p.path(`M${-u} ${v * 2 * k + 6}H${u}`, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.6 }); }
    draw(u, v);
  });
}

/** The table in lamplight, which falls on a point, as one sees it who reads there. */
function onTable(s, [x, y]) {
  const { p } = s;
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#4A2428');
    p.group({ transform: 'translate(0 -440)' }, () => table(p, 420, { base: '#A8623C', dark: '#4E2830', light: '#D8925C' }));
    p.glow(x, y, 900, 800, '#FFD08A', 0.6);
  });
}

/** What lay behind the signed sheet: a carbon copy with a swan on top, and nothing where the money should be. */
function carbonCopy(s) {
  const { p } = s, ink = '#34409A';
  onTable(s, [300, 420]);
  sheet(p, [730, 700], -7, [800, 1060], [[0, '#FFF4DC'], [0.6, '#F0DCBC'], [1, '#B8948A']], () => {
    scrawl(p, [-330, -410], 640, 10, 84, '#3A2440', 6, 4, 0.6);
  });
  sheet(p, [856, 730], 5, [760, 1020], [[0, '#F4F4FF', 0.97], [0.6, '#DCDCF4', 0.95], [1, '#A49CC8', 0.97]], (u, v) => {
    swan(p, [0, -v + 158], 1.25, ink);
    p.path(`M${-u + 70} ${-v + 288}H${u - 70}`, 'none', { stroke: ink, strokeWidth: 6 });
    typed(p, [[-150, -300, 40], [-80, -300, 300], [-30, -300, 260], [20, -300, 310], [70, -300, 120], [160, -300, -60], [230, -300, 20]], ink, 7);
    // This is where the premium would be.
    p.path('M80 120H304V250H80Z', 'none', { stroke: ink, strokeWidth: 6 }); p.path('M192 152Q160 152 160 186T192 220T224 186T192 152Z', 'none', { stroke: ink, strokeWidth: 11 });
    scrawl(p, [60, 372], 260, 1, 96, ink, 6, 21, 1); p.path('M40 398H320', 'none', { stroke: ink, strokeWidth: 4 });
    // A pin has held the two together for twenty years.
    p.path(`M${-u + 24} ${-v + 60}L${-u + 150} ${-v + 26}`, 'none', { stroke: '#9A6A4C', strokeWidth: 9, strokeLinecap: 'round' }); p.ellipse(-u + 156, -v + 24, 13, 13, '#D8A070'); p.ellipse(-u + 76, -v + 50, 34, 14, '#B8683C', { opacity: 0.35, blur: 5 });
  });
  s.shine('flickers', 360, 460, 760, 620, '#FFC880', 0.25);
  s.sink('#1E0E1C', 0.75);
}

/** Where a picture hung: the paper is as red there as it was when the house was rich. */
function wasHung(p, d, [x, y], pattern) {
  p.path(d, '#4A1030', { opacity: 0.35, blur: 9 });
  p.path(d, p.linear(x - 200, y, x + 300, y + 500, [0, '#B02A4E'], [1, '#7A1A40'])); p.path(d, pattern);
  p.path(d, 'none', { stroke: '#F4C4B4', strokeWidth: 4, opacity: 0.45 });
  // Its nail is still there.
  p.ellipse(x + 6, y - 34, 12, 9, '#3A1228', { opacity: 0.6 }); p.ellipse(x, y - 42, 11, 11, '#F0C070'); p.ellipse(x - 3, y - 45, 4, 4, '#FFFFFF');
}

/** A mouse from the side, which looks about; it sits on the point. */
function mouse(p, [x, y], size) {
  const fur = ['#F0D4BC', '#A88494', '#4E3A5C'];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(6, 2, 92, 12, '#1E0A1C', { opacity: 0.6, blur: 5 });
    p.stroke([[66, -10], [120, 2], [150, -24], [190, -14]], '#D89A94', 8);
    p.fill([[-70, -4, 'c'], [-58, -46], [-10, -92], [50, -76], [76, -26], [62, 0, 'c']], p.linear(-60, -80, 76, 0, [0, fur[0]], [0.4, fur[1]], [1, fur[2]]));
    for (const u of [-40, 34]) p.ellipse(u, -4, 18, 7, '#E8A8A0');
    p.moves('look_about', [-24, -62], 6, () => {
      p.fill([[-30, -26], [-96, -62], [-122, -92], [-92, -112], [-40, -104], [2, -72]], p.linear(-120, -100, 0, -40, [0, fur[0]], [1, fur[1]]));
      for (const [u, v] of [[-34, -116], [-62, -118]]) { p.ellipse(u, v, 25, 27, '#8A6A80'); p.ellipse(u - 3, v + 2, 16, 18, '#F0B0A8'); }
      p.ellipse(-88, -88, 7, 8, '#1E0E20'); p.ellipse(-90, -91, 2.5, 2.5, '#FFFFFF'); p.ellipse(-122, -92, 7, 6, '#E88A8A');
      p.path('M-112 -84L-160 -74M-112 -88L-162 -92M-108 -80L-150 -58', 'none', { stroke: '#FFF0E0', strokeWidth: 2.5, opacity: 0.7 });
    });
  });
}

/** A room of the Lisle house, in the light from the only one that has a fire. */
function emptyWall(s) {
  const { p } = s, damask = tone => p.pattern(120, 150, `<path d="M60 10C90 40 90 80 60 112C30 80 30 40 60 10ZM60 34V140M0 85C22 100 22 132 0 150M120 85C98 100 98 132 120 150" fill="none" stroke="${tone}" stroke-width="5" stroke-opacity="0.5"/>`);
  s.ground(() => {
    p.path('M0 0H1620V1100H0Z', p.linear(0, 0, 1620, 600, [0, '#E0A094'], [0.5, '#B87484'], [1, '#5E3A60'])); p.path('M0 0H1620V1100H0Z', damask('#F4CCB8'));
    p.path('M0 1010H1620V1130H0Z', p.linear(0, 1010, 0, 1130, [0, '#FFE8CC'], [0.2, '#D8AC9C'], [1, '#7A4E66'])); p.path('M0 1034H1620M0 1100H1620', 'none', { stroke: '#8A5A6C', strokeWidth: 6 });
    p.path('M0 1130H1620V1920H0Z', p.linear(0, 1130, 0, 1500, [0, '#D89A6C'], [0.3, '#8A5050'], [1, '#2A1630']));
    for (let k = -8; k <= 8; k++) p.stroke([[810 + k * 130, 1130], [810 + k * 290, 1920]], '#3A1C30', 6, { opacity: 0.5 });
  });
  const pattern = damask('#F08C8C');
  wasHung(p, 'M430 190H900V770H430Z', [665, 190], pattern);
  wasHung(p, 'M1140 250a130 168 0 1 1 -.1 0Z', [1140, 250], pattern);
  wasHung(p, 'M1010 700H1270V880H1010Z', [1140, 700], pattern);
  // Somebody was in a hurry, and took the paper along.
  p.fill([[846, 770, 'c'], [900, 716, 'c'], [914, 770], [892, 812, 'c'], [866, 800]], '#F4E0CC'); p.fill([[846, 770, 'c'], [866, 800], [892, 812, 'c'], [872, 846], [838, 838, 'c']], p.linear(840, 780, 890, 840, [0, '#FFF4E4'], [1, '#B88A90']));
  // Fire light falls in through a door on the left.
  p.fill([[-40, 60, 'c'], [760, 0, 'c'], [560, 1130, 'c'], [900, 1500, 'c'], [-40, 1500, 'c']], '#FFB860', { opacity: 0.22, blur: 20 });
  mouse(p, [850, 1190], 0.95);
  s.shine('flickers', 380, 760, 760, 760, '#FFB060', 0.34);
  s.sink('#200E24', 0.75);
}

/** Where ink has run: a cloud of it, which is darkest along its edge. */
function blot(p, [x, y], r, seed) {
  const random = dice(seed), edge = Array.from({ length: 13 }, (_, i) => { const a = i * 0.483, far = r * (0.72 + random() * 0.5); return [x + Math.cos(a) * far, y + Math.sin(a) * far * 0.7]; });
  p.fill(edge, p.radial(x, y, r * 1.1, [0, '#8C7CD0', 0.12], [0.7, '#7466C0', 0.3], [1, '#4A3C98', 0.6]), { blur: 5 });
  p.fill(edge, 'none', { stroke: '#5A4CA8', strokeWidth: 5, opacity: 0.35, blur: 2 });
}

/** A page that stuck to the next one for twenty years: what Henry Moon spent in an ordinary week. */
function pressedFigures(s) {
  const { p } = s, ink = '#2A2060';
  onTable(s, [360, 300]);
  p.group({ transform: 'translate(806 720) rotate(5) scale(0.96)' }, () => {
    p.path('M-470 -560H500V560H-470Z', '#1E0C18', { opacity: 0.6, blur: 18, transform: 'translate(16 24)' });
    p.path('M-484 -548Q-484 -566 -466 -566H466Q488 -566 488 -544V544Q488 566 466 566H-466Q-484 566 -484 548Z', p.linear(-484, -560, 488, 560, [0, '#4A4468'], [1, '#120E24']));
    for (const k of [18, 12, 6, 0]) p.path(`M-470 -540H${448 + k}V${528 + k * 0.8}H-470Z`, k % 12 ? '#B89C8C' : '#F4E4C8');
    const page = 'M-470 -540H448V528H-470Z';
    p.path(page, p.linear(-470, -540, 448, 520, [0, '#FFF8E0'], [0.6, '#F6E4C0'], [1, '#CCA890']));
    p.inside(page, () => {
      // It has dried in waves.
      for (const [y, w] of [[-400, 60], [-150, 74], [130, 66], [380, 80]]) { p.brush([[-480, y], [-160, y + 30], [140, y - 24], [460, y + 16]], '#B08C7C', w, undefined, { opacity: 0.28, blur: 10 }); p.brush([[-480, y - 50], [-160, y - 20], [140, y - 74], [460, y - 34]], '#FFFFFF', w * 0.8, undefined, { opacity: 0.6, blur: 10 }); }
      for (let y = -390; y < 520; y += 118) p.path(`M-470 ${y}H448`, 'none', { stroke: '#A8B4D8', strokeWidth: 4, opacity: 0.8 });
      for (const x of [96, 288]) p.path(`M${x} -540V528`, 'none', { stroke: '#D87A78', strokeWidth: 5, opacity: 0.8 });
      for (const [x, y, r, seed] of [[-300, -430, 150, 3], [-110, -170, 120, 8], [-360, 210, 130, 5], [-60, 430, 110, 12]]) blot(p, [x, y], r, seed);
    });
    p.path('M-470 -540H-400V528H-470Z', p.linear(-470, 0, -400, 0, [0, '#6A4450', 0.6], [1, '#6A4450', 0]));
    for (let row = 0; row < 7; row++) scrawl(p, [-410, -402 + row * 118], 450, 1, 100, '#4A3E90', 6, row * 3 + 5, 0.6 + row % 3 * 0.18);
    // He pressed hard here: one could read it with a thumb.
    [['4', '50'], ['1', '20'], ['0', '85'], ['12', '00'], ['3', '40'], ['0', '60'], ['2', '15']].forEach(([whole, part], row) => {
      for (const [text, x] of [[whole, 194], [part, 370]]) for (const [dx, dy, tone, width] of [[4, 6, '#FFFFFF', 13], [-3, -4, '#9A7A80', 13], [0, 0, ink, 11]]) writes(p, text, [x + dx, -478 + row * 118 + dy], 4.2, tone, width, 13);
    });
  });
  // The kettle stands beside it, and steams.
  for (const [x, k] of [[470, 1], [1120, -1]]) p.moves('waft', [x, 1180], 5.4 + k, () => p.brush([[x, 1220], [x + 60 * k, 1040], [x - 30 * k, 860], [x + 70 * k, 660], [x, 440]], '#FFF8F0', 110, t => (0.25 + t) * (1 - t) ** 0.6, { opacity: 0.26, blur: 18 }));
  s.shine('flickers', 420, 400, 760, 620, '#FFC880', 0.22);
  s.sink('#1E0E1C', 0.75);
}

export const fourEvenings = {
  // He pressed hard on the figures.
  'cottage/figures': { draw: pressedFigures },

  // There is. It's a carbon copy, with a swan on top.
  'cottage/carbon': { draw: carbonCopy },

  // The wallpaper shows you where the pictures were.
  'lisle/hung': { draw: emptyWall },

  // He looks at it as people look at a dog they've been told is friendly.
  'cottage/suitcase': { draw: friendlySuitcase },

  // The wind blows one note on it.
  'cottage/keyhole': { draw: whistlingKeyhole },
};
