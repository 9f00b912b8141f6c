import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { lantern } from '../things.js';
import { flagstones, meadow, tuft, verge } from './land.js';

const wood = { base: '#8A6A54', dark: '#4A3440', light: '#C4A07A' }, stone = { base: '#A8A49C', dark: '#64606E', light: '#D8D4C4' };
const glass = ['#DDF6F2', '#8FD6DC', '#F2A8C0', '#A896E8', '#5E6CC0', '#F7DCC4', '#6E4CA0', '#BFEAF0'];

/** Leaves of glass that hang in a cloud about the point, and some fruit. */
export function leaves(p, [x, y], [wide, high], count, seed, fruit = 0) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const a = random() * Math.PI * 2, r = random() ** 0.6, u = x + Math.cos(a) * r * wide, v = y + Math.sin(a) * r * high, s = 17 + random() * 22, t = random() * Math.PI, tone = glass[Math.floor(random() * glass.length)];
    const at = (k, l) => `${(u + Math.cos(t + k) * l * s).toFixed(0)} ${(v + Math.sin(t + k) * l * s).toFixed(0)}`;
    p.path(`M${at(0, 1.3)}L${at(1.5, 0.62)}L${at(3.14, 1.2)}L${at(4.6, 0.66)}Z`, tone, { opacity: 0.9 });
    p.path(`M${at(0, 1.3)}L${at(1.5, 0.62)}L${at(3.14, 1.2)}Z`, '#FFFFFF', { opacity: 0.3 });
  }
  for (let i = 0; i < fruit; i++) {
    const u = x + (random() - 0.5) * wide * 1.5, v = y + high * (0.5 + random() * 0.6), tone = ['#FFB45E', '#B08AF0', '#F07A9A', '#5FD0C4'][i % 4];
    p.path(`M${u.toFixed(0)} ${(v - 60).toFixed(0)}V${(v - 24).toFixed(0)}`, 'none', { stroke: '#BFEAF0', strokeWidth: 5 });
    p.glow(u, v, 76, 76, tone, 0.5);
    p.ellipse(u, v, 28, 28, p.radial(u - 9, v - 10, 40, [0, '#FFFFFF'], [0.4, tone], [1, '#5A3A80']));
  }
}

/** A branch of glass through the points. */
export function branch(p, points, width) {
  p.brush(points, '#4F86B0', width, t => 1 - 0.75 * t);
  p.brush(points.map(([x, y]) => [x - width * 0.16, y - width * 0.16]), '#D6F2F6', width * 0.34, t => 1 - 0.75 * t);
}

/** Grass, lit from behind, down to where the words stand. */
function grass(p, y, [far, near, foot]) {
  p.path(`M0 ${y}H1620V1920H0Z`, p.linear(0, y, 0, 1920, [0, far], [0.3, near], [1, foot]));
  const random = dice(31);
  let blades = '';
  for (let i = 0; i < 260; i++) { const v = y + 14 + random() ** 1.4 * (1880 - y), s = 7 + (v - y) / 40, u = random() * 1620; blades += `M${u.toFixed(0)} ${v.toFixed(0)}l${(random() * 8 - 4).toFixed(0)} ${(-s).toFixed(0)}`; }
  p.path(blades, 'none', { stroke: far, strokeWidth: 3.4, strokeLinecap: 'round', opacity: 0.55 });
}

function sky(p, isNight, [x, y]) {
  p.path('M0 0H1620V1920H0Z', isNight ? p.linear(0, 0, 0, 860, [0, '#181650'], [0.6, '#3C4C98'], [1, '#7FA0C8']) : p.linear(0, 0, 0, 860, [0, '#5FA6D6'], [0.6, '#C4E4E6'], [1, '#FFF0CC']));
  if (isNight) { const random = dice(5); for (let i = 0; i < 70; i++) p.ellipse(random() * 1620, random() * 620, 2.4, 2.4, '#FFFFFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
  p.glow(x, y, 620, 620, isNight ? '#E6DCFF' : '#FFEDB4', 0.6);
  p.ellipse(x, y, 88, 88, isNight ? '#FBE8D4' : '#FFF6D0');
  if (isNight) for (const [u, v, r] of [[-28, -20, 17], [24, 20, 22], [26, -32, 9], [-12, 36, 10]]) p.ellipse(x + u, y + v, r, r, '#E6CFC4');
}

/** The gate, with the road that comes down the hill. */
function gate(p, isNight) {
  sky(p, isNight, [700, 330]);
  // Hills behind hills; the road comes over the last of them.
  p.path('M0 640C200 560 420 590 640 600C900 610 1200 520 1620 570V1100H0Z', isNight ? '#6A86BC' : '#C4DFC8');
  p.path('M0 760C260 600 560 520 860 560C1160 600 1400 660 1620 640V1100H0Z', p.linear(0, 540, 0, 960, isNight ? [0, '#4E78A0'] : [0, '#CBE3A2'], isNight ? [1, '#2E5A78'] : [1, '#83B474']));
  for (const [x, y, w, h] of [[300, 780, 460, 60], [1240, 740, 520, 50], [1000, 880, 420, 50]]) p.ellipse(x, y, w / 2, h / 2, isNight ? '#264E72' : '#6FA568', { opacity: 0.5, blur: 16 });
  const random = dice(2);
  for (const [x, y, s] of [[455, 610, 0.8], [505, 596, 1.1], [552, 590, 0.7], [1180, 640, 1.1], [1232, 648, 1.4], [1290, 656, 0.9], [1346, 660, 1.2], [1420, 664, 1]]) {
    p.ellipse(x + 4, y + 2, 34 * s, 7 * s, isNight ? '#1E4062' : '#5E9260', { opacity: 0.7 });
    for (let i = 0; i < 7; i++) p.ellipse(x + (random() - 0.5) * 44 * s, y - 24 * s - random() * 40 * s, 19 * s, 20 * s, (isNight ? ['#2E5A78', '#3C6C8C', '#24486A'] : ['#7BA86C', '#94BF78', '#5E9260'])[i % 3]);
  }
  const road = isNight ? '#A8A4D0' : '#EBD8B0';
  p.fill([[748, 556, 'c'], [778, 558, 'c'], [716, 640], [850, 730], [806, 830], [960, 1000, 'c'], [640, 1000, 'c'], [700, 840], [752, 740], [662, 650]], p.linear(0, 556, 0, 1000, [0, isNight ? '#8E92C6' : '#F6E8C4'], [1, road]));
  const green = isNight ? ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'] : ['#B9D98E', '#7BAE6C', '#24523F', '#CBE58E', '#55905A'], way = y => [640 - (y - 960) * 0.27, 960 + (y - 960) * 0.27];
  meadow(p, 960, green, { flowers: isNight ? ['#B8C4F0'] : ['#FFFDF2', '#F2A8C0'] });
  flagstones(p, 952, way, isNight ? ['#4A4A84', '#8C8CC0', '#A4A2D0'] : ['#A8946E', '#D9C6A0', '#EBDCBC'], { foot: isNight ? '#1E1E50' : '#5A5448' });
  verge(p, 960, way, [green[1], green[3], green[4]]);
  // The light is behind it all, and throws the posts towards us.
  for (const [x, w, lean] of [[574, 82, -150], [966, 82, 170]]) p.fill([[x, 1024, 'c'], [x + w, 1024, 'c'], [x + w * 1.3 + lean, 1330, 'c'], [x - w * 0.3 + lean, 1330, 'c']], p.linear(0, 1020, 0, 1330, [0, isNight ? '#0E1440' : '#2E4A3C', 0.5], [1, isNight ? '#0E1440' : '#2E4A3C', 0]));
  // The wall, and where one gets over it.
  p.lit(isNight ? [0.56, 0.62, 0.9] : [1, 1, 1], () => {
    const random = dice(8);
    for (const [from, to] of [[0, 590], [1010, 1620]]) {
      p.path(`M${from} 790H${to}V1010H${from}Z`, stone.dark);
      for (let row = 0; row < 4; row++) for (let x = from + 4 - row % 2 * 34; x < to; x += 78) {
        const u = Math.max(from + 2, x), w = Math.min(to - 3, x + 72) - u;
        if (w > 12) p.path(`M${u + 6} ${798 + row * 53}H${u + w - 6}Q${u + w} ${798 + row * 53} ${u + w} ${806 + row * 53}V${838 + row * 53}Q${u + w} ${845 + row * 53} ${u + w - 8} ${845 + row * 53}H${u + 7}Q${u} ${845 + row * 53} ${u} ${837 + row * 53}V${805 + row * 53}Z`, [stone.base, '#B8B2A4', '#989498', '#C4BEAE'][Math.floor(random() * 4)]);
      }
      p.path(`M${from - 6} 772H${to + 6}V798H${from - 6}Z`, stone.light);
    }
    // One post has the bell; a cloth lies on the other.
    for (const x of [574, 966]) {
      p.path(`M${x} 690H${x + 82}V1030H${x}Z`, p.linear(x, 0, x + 82, 0, [0, stone.light], [0.5, stone.base], [1, stone.dark]));
      p.path(`M${x - 12} 668H${x + 94}V696H${x - 12}Z`, stone.light);
      p.ellipse(x + 41, 646, 30, 30, p.linear(x, 0, x + 80, 0, [0, stone.light], [1, stone.dark]));
    }
    p.path('M966 742H918M922 742V770', 'none', { stroke: '#3A3450', strokeWidth: 9, strokeLinecap: 'round' });
    p.fill([[898, 836, 'c'], [907, 786], [922, 766], [937, 786], [946, 836, 'c']], p.linear(898, 0, 946, 0, [0, '#F7D68A'], [1, '#9A642C']));
    p.ellipse(922, 840, 9, 9, '#7A4A2C');
    // The gate stands open.
    const bars = (x, way) => {
      for (let i = 0; i < 6; i++) { const u = x + way * i * 25, top = 770 - i * way * 0 - Math.sin(i / 5 * Math.PI) * 30 + i * 7; p.path(`M${u} ${top}V${1016 + i * 12}`, 'none', { stroke: '#3A3450', strokeWidth: 8, strokeLinecap: 'round' }); p.ellipse(u, top - 5, 7, 9, '#F0C25C'); }
      for (const y of [820, 980]) p.path(`M${x} ${y}L${x + way * 126} ${y + (y > 900 ? 58 : 34)}`, 'none', { stroke: '#3A3450', strokeWidth: 9 });
    };
    bars(560, -1);
    bars(1062, 1);
  });
  // The small pear tree by the wall, and those that lean in.
  branch(p, [[330, 1120], [346, 940], [322, 780], [352, 620]], 44);
  tuft(p, [330, 1128], 110, 60, [green[1], green[3], green[4]]);
  branch(p, [[334, 800], [420, 700], [470, 610]], 26);
  branch(p, [[336, 860], [250, 740], [230, 640]], 24);
  leaves(p, [352, 590], [190, 150], 84, 3, 4);
  branch(p, [[1660, 420], [1420, 330], [1220, 250], [1080, 240]], 54);
  leaves(p, [1330, 220], [360, 200], 150, 4, 5);
  leaves(p, [330, 60], [420, 130], 90, 9);
  if (isNight) lantern(p, [1180, 880], 0.7);
}

/** Rowan's shed: a bench, a barrow that lies upside down, brooms, and a hill of all the leaves that ever fell. */
function shed(p, isNight) {
  const green = isNight ? ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'] : ['#B9D98E', '#7BAE6C', '#24523F', '#CBE58E', '#55905A'], blades = [green[1], green[3], green[4]];
  sky(p, isNight, [430, 300]);
  p.path('M0 720C260 640 520 700 800 690S1400 640 1620 680V1000H0Z', isNight ? '#5A7AAC' : '#C4DFC8');
  p.path('M0 800Q400 720 800 760T1620 750V1000H0Z', isNight ? '#3E6C8C' : '#A4CC8C');
  // The hill behind it, green and brown and blue.
  p.fill([[330, 985, 'c'], [440, 850], [560, 730], [700, 660], [830, 690], [1060, 985, 'c']], p.linear(380, 660, 900, 980, [0, isNight ? '#6E82C0' : '#B8E0DC'], [1, isNight ? '#2E3E7C' : '#5E8FA6']));
  const random = dice(15);
  for (let i = 0; i < 330; i++) { const u = random(), x = 350 + u * 640, top = 965 - Math.sin(u * Math.PI) * 285, y = top + random() * (975 - top), s = 10 + random() * 15, t = random() * 3; p.path(`M${(x + Math.cos(t) * s * 1.3).toFixed(0)} ${(y + Math.sin(t) * s).toFixed(0)}L${(x - s * 0.5).toFixed(0)} ${(y - s * 0.6).toFixed(0)}L${(x - Math.cos(t) * s).toFixed(0)} ${(y - Math.sin(t) * s).toFixed(0)}L${(x + s * 0.4).toFixed(0)} ${(y + s * 0.6).toFixed(0)}Z`, i % 5 ? glass[i % 8] : '#B08A5E', { opacity: isNight ? 0.75 : 0.95 }); }
  meadow(p, 960, green, { flowers: isNight ? ['#B8C4F0'] : ['#FFFDF2', '#F2A8C0'], seed: 12 });
  // The trodden way to the door.
  const way = y => [1130 - (y - 1130) * 0.72, 1350 - (y - 1130) * 0.2];
  flagstones(p, 1130, way, isNight ? ['#3A4478', '#7C80B4', '#9496C8'] : ['#9A8A66', '#CDBB96', '#E2D2B0'], { foot: isNight ? '#161C48' : '#3E5040', seed: 4 });
  verge(p, 1134, way, blades);
  // Its shadow comes towards us.
  p.fill([[770, 1080, 'c'], [890, 1134, 'c'], [1430, 1134, 'c'], [1600, 1330, 'c'], [1010, 1350, 'c']], isNight ? '#0C1440' : '#24483C', { opacity: 0.42, blur: 9 });
  p.lit(isNight ? [0.56, 0.6, 0.88] : [1, 1, 1], () => {
    // The side that the light still reaches, and the front.
    p.path('M890 1134L772 1078V618L836 448L890 566Z', p.linear(772, 0, 890, 0, [0, '#E2BC8C'], [1, '#B08A68']));
    for (const [x, top, foot] of [[796, 554, 1090], [820, 494, 1101], [845, 470, 1113], [868, 520, 1124]]) p.path(`M${x} ${top}V${foot}`, 'none', { stroke: '#7A5A4C', strokeWidth: 4 });
    for (let x = 890, i = 0; x < 1420; x += 48, i++) p.path(`M${x} 560H${Math.min(1420, x + 48)}V${1134}H${x}Z`, p.linear(0, 560, 0, 1134, [0, ['#6E5248', '#7A5C4E', '#64483F'][i % 3]], [0.2, ['#9A7860', '#8C6C56', '#A4826A'][i % 3]], [1, ['#7A5C4C', '#6C5044', '#806252'][i % 3]]));
    for (let x = 890; x < 1422; x += 48) p.path(`M${x} 560V1134`, 'none', { stroke: wood.dark, strokeWidth: 5 });
    for (const [x, y] of [[914, 640], [1108, 900], [1350, 760], [1396, 1010]]) p.ellipse(x, y, 7, 11, '#5A4038');
    p.path('M884 1118H1426V1140H884Z', '#7C7680');
    p.path('M772 1066L890 1120V1140L772 1086Z', '#A8A2A0');
    // The roof, which has been mended on the left.
    p.path('M822 440L742 628L766 640L840 466Z', '#8E5A52');
    p.path('M852 588L826 430H1392L1494 588Z', p.linear(0, 430, 0, 588, [0, '#D08A6A'], [0.5, '#A8604F'], [1, '#743F46']));
    p.inside('M852 588L826 430H1392L1494 588Z', () => { for (let row = 0; row < 5; row++) for (let x = 790 + row % 2 * 23; x < 1520; x += 47) p.path(`M${x} ${448 + row * 30}q23 18 46 0`, 'none', { stroke: '#6A3842', strokeWidth: 5 }); });
    p.path('M930 486L1010 480L1020 546L924 552Z', p.linear(930, 480, 1020, 552, [0, '#C8D2DC'], [1, '#7E8CA0']));
    for (const [x, y] of [[938, 494], [1004, 488], [1012, 538], [932, 544]]) p.ellipse(x, y, 4, 4, '#4A4A60');
    p.path('M848 584H1498V604H848Z', '#5A323C');
    p.path('M890 604H1420V660H890Z', p.linear(0, 604, 0, 660, [0, '#2A1828', 0.6], [1, '#2A1828', 0]));
    p.path('M1250 356H1300V446H1250Z', p.linear(1250, 0, 1300, 0, [0, '#A8989C'], [1, '#5A4C60']));
    p.path('M1242 346H1308V364H1242Z', '#7E6E78');
  });
  p.path('M946 696H1094V834H946Z', isNight ? '#2E2440' : '#E8D8BC');
  p.path('M960 710H1080V820H960Z', isNight ? '#FFDC94' : p.linear(960, 710, 1080, 820, [0, '#E6F6F4'], [0.5, '#8FC0CC'], [1, '#5E90A8']));
  p.path('M1020 710V820M960 764H1080', 'none', { stroke: isNight ? '#5A4048' : '#E8D8BC', strokeWidth: 9 });
  p.path('M936 834H1104V850H936Z', isNight ? '#4A3C58' : '#B08A68');
  if (isNight) p.glow(1020, 765, 330, 300, '#FFC970', 0.55);
  p.lit(isNight ? [0.66, 0.66, 0.9] : [1, 1, 1], () => {
    p.path('M1166 680H1334V1134H1166Z', '#4A3440');
    p.path('M1182 694H1318V1134H1182Z', p.linear(1182, 0, 1318, 0, [0, '#7FB0A0'], [1, '#3E6C6C']));
    for (const x of [1216, 1250, 1284]) p.path(`M${x} 694V1134`, 'none', { stroke: '#3E6C6C', strokeWidth: 5 });
    for (const y of [760, 1050]) p.path(`M1182 ${y}H1270V${y + 12}H1182Z`, '#33303E');
    // A map, in chalk, of where one can talk.
    p.path('M1204 850q24 -22 48 -4q30 10 44 -10M1206 890q40 18 88 -2M1226 822v84', 'none', { stroke: '#F4F8F0', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.7 });
    p.ellipse(1302, 960, 9, 9, '#F0C25C');
    p.path('M1150 1134H1352L1372 1164H1134Z', '#B4AEB0');
    p.path('M1134 1164H1372V1184H1134Z', '#7C7680');
    // Brooms, and a hook at the wrong height with a hat on it.
    for (const [x, a] of [[846, 9], [896, 5]]) p.group({ transform: `translate(${x} 1180) rotate(${a})` }, () => { p.path('M0 -80V-420', 'none', { stroke: '#C99A62', strokeWidth: 12, strokeLinecap: 'round' }); p.fill([[-14, -96, 'c'], [14, -96, 'c'], [44, 0, 'c'], [-40, 0, 'c']], '#B8843E'); for (const k of [-24, -8, 8, 24]) p.path(`M${k * 0.3} -90L${k} -4`, 'none', { stroke: '#7A5430', strokeWidth: 4 }); p.path('M-20 -84H20', 'none', { stroke: '#8C3F60', strokeWidth: 8 }); });
    p.fill([[1106, 892, 'c'], [1122, 862], [1142, 862], [1158, 892, 'c']], '#8A6A3C');
    p.ellipse(1132, 894, 40, 9, '#A88450');
    // The bench, where one listens.
    p.ellipse(1070, 1252, 170, 16, isNight ? '#0C1440' : '#24483C', { opacity: 0.45, blur: 7 });
    for (const [x, y] of [[972, 1226], [1122, 1226], [952, 1250], [1150, 1250]]) p.path(`M${x} 1130H${x + 20}V${y}H${x}Z`, wood.dark);
    p.path('M950 1124H1170L1194 1156H930Z', p.linear(0, 1124, 0, 1156, [0, wood.light], [1, wood.base]));
    p.path('M930 1156H1194V1172H930Z', wood.dark);
    for (const y of [1030, 1070]) p.path(`M948 ${y}H1172V${y + 26}H948Z`, p.linear(0, y, 0, y + 26, [0, wood.light], [1, wood.base]));
    for (const x of [962, 1142]) p.path(`M${x} 1024H${x + 16}V1130H${x}Z`, wood.dark);
    // The barrow, upside down, with a tin box on it.
    p.ellipse(620, 1286, 230, 20, isNight ? '#0C1440' : '#24483C', { opacity: 0.45, blur: 8 });
    p.path('M740 1190L930 1240M736 1210L900 1276', 'none', { stroke: wood.dark, strokeWidth: 18, strokeLinecap: 'round' });
    p.path('M740 1184L930 1234M736 1204L900 1270', 'none', { stroke: wood.light, strokeWidth: 8, strokeLinecap: 'round' });
    cloth(p, { base: '#5F8E86', dark: '#2F5258', light: '#A0CCC0' }, [[450, 1284, 'c'], [500, 1160, 'c'], [730, 1160, 'c'], [790, 1284, 'c']], { from: [440, 1160], to: [780, 1286], rim: false });
    p.path('M500 1160H730L700 1136H528Z', '#A0CCC0');
    p.ellipse(452, 1182, 58, 58, 'none', { stroke: '#3A2C3C', strokeWidth: 17 });
    p.ellipse(452, 1182, 50, 50, 'none', { stroke: '#8A7A80', strokeWidth: 4 });
    p.path('M452 1134V1230M404 1182H500M418 1148L486 1216M486 1148L418 1216', 'none', { stroke: '#8A7A80', strokeWidth: 6 });
    p.ellipse(452, 1182, 12, 12, '#5A4A56');
    p.path('M556 1086H676V1142H556Z', p.linear(556, 0, 676, 0, [0, '#D8606A'], [1, '#7E2840']));
    p.path('M550 1074H682V1094H550Z', '#E8888A');
    p.group({ transform: 'translate(700 1136) rotate(8)' }, () => p.path('M-34 -12H34V12H-34Z', '#FFF6E0'));
  });
  for (const [x, y, w] of [[830, 1140, 120], [1400, 1146, 110], [620, 1298, 320], [950, 1260, 60], [1160, 1260, 60]]) tuft(p, [x, y], w, 42, blades, x);
  branch(p, [[-40, 700], [160, 560], [330, 470], [520, 440]], 60);
  branch(p, [[200, 540], [300, 420], [380, 300]], 30);
  leaves(p, [330, 420], [330, 210], 170, 6, 5);
  leaves(p, [1180, 90], [460, 110], 100, 12, 2);
  for (const [x, y] of [[350, 1330], [560, 1350], [840, 1320], [980, 1360], [1240, 1310]]) p.group({ transform: `translate(${x} ${y}) scale(0.8 0.4)` }, () => leaves(p, [0, 0], [90, 40], 6, x));
}

/** The pond at night: the moon lies in it, and behind it there's a light in the shed. */
function pond(p) {
  const green = ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'];
  sky(p, true, [900, 300]);
  p.path('M0 760C260 680 560 730 820 700S1400 660 1620 700V1000H0Z', '#4E6CA4');
  p.path('M0 820Q400 740 820 790T1620 760V1000H0Z', '#3A6688');
  meadow(p, 860, green, { flowers: ['#B8C4F0'], seed: 61 });
  p.lit([0.5, 0.54, 0.84], () => {
    p.path('M400 790H560V902H400Z', wood.base);
    p.path('M380 796L408 734H552L580 796Z', '#8E5E5A');
  });
  p.path('M440 824H484V862H440Z', '#FFDC94');
  p.glow(462, 843, 150, 130, '#FFC970', 0.6);
  const water = [[180, 1120], [330, 1010], [640, 960], [980, 958], [1300, 1000], [1480, 1100], [1420, 1240], [1130, 1330], [760, 1350], [380, 1290]];
  // Its bank, with stones.
  p.fill(water.map(([x, y]) => [810 + (x - 810) * 1.035, 1155 + (y - 1155) * 1.09 + 6]), p.linear(0, 950, 0, 1370, [0, '#4E7E94'], [1, '#0E1640']));
  const pebbles = dice(77);
  for (let i = 0; i < 54; i++) { const a = i / 54 * Math.PI * 2, k = 0.6 + 0.4 * Math.sin(a), x = 825 + Math.cos(a) * 665, y = 1158 + Math.sin(a) * 204, w = (16 + pebbles() * 26) * (0.6 + k * 0.6); if (pebbles() < 0.62) { p.ellipse(x + 2, y + w * 0.2, w, w * 0.5, '#0C1238', { opacity: 0.6 }); p.ellipse(x, y, w, w * 0.48, p.linear(0, y - w * 0.5, 0, y + w * 0.5, [0, '#A8B4DC'], [1, '#3E4A84'])); } }
  p.fill(water, p.linear(0, 950, 0, 1350, [0, '#8FB0DC'], [0.4, '#4C62A8'], [1, '#1C2260']));
  p.inside(water, () => {
    // All that stands on the other side hangs in it, upside down.
    p.path('M0 940H1620V1000Q1200 1046 820 1012T0 1030Z', '#2C5878', { opacity: 0.7 });
    p.glow(900, 1150, 230, 190, '#F4E6FF', 0.55);
    p.ellipse(900, 1140, 92, 66, '#FBE8D4', { opacity: 0.92 });
    for (const [y, w] of [[1100, 60], [1126, 120], [1152, 90], [1180, 130], [1208, 70], [1238, 100]]) p.stroke([[900 - w, y], [900, y + 4], [900 + w, y]], '#4C62A8', 6, { opacity: 0.75 });
    p.glow(470, 1052, 60, 70, '#FFC970', 0.7);
    // Where a hand goes in, the rings go out.
    for (const k of [1, 1.9, 3, 4.3]) p.ellipse(700, 1262, +(46 * k).toFixed(0), +(13 * k).toFixed(0), 'none', { stroke: '#D6E8FF', strokeWidth: +(6 - k).toFixed(1), opacity: +(0.85 - k * 0.14).toFixed(2) });
    const random = dice(23);
    for (let i = 0; i < 26; i++) { const x = 220 + random() * 1180, y = 990 + random() * 300, w = 20 + random() * 50; p.stroke([[x, y], [x + w, y]], '#C8DCF8', 3, { opacity: 0.4 }); }
  });
  const random = dice(41);
  for (const [from, to, y] of [[210, 330, 1050], [1290, 1460, 1050], [300, 440, 1312], [1120, 1330, 1318]])
    for (let i = 0; i < 13; i++) { const x = from + (to - from) * random(), high = 60 + random() * 110, lean = (random() - 0.5) * 40; p.brush([[x, y + random() * 20], [x + lean * 0.3, y - high * 0.6], [x + lean, y - high]], i % 3 ? '#2E6878' : '#5FA8A4', 8, t => 1 - 0.9 * t); }
  branch(p, [[1680, 640], [1480, 520], [1290, 470], [1130, 500]], 56);
  branch(p, [[1440, 510], [1340, 380], [1230, 320]], 28);
  leaves(p, [1350, 400], [300, 230], 150, 6, 5);
  leaves(p, [300, 70], [430, 130], 100, 9, 2);
  for (const [x, y] of [[560, 1060], [1130, 1090], [1010, 1280], [420, 1190]]) p.group({ transform: `translate(${x} ${y}) scale(0.7 0.3)` }, () => leaves(p, [0, 0], [70, 40], 4, x));
}

/** The way between the trees, in the light of each hour: earth, stones, light on them, and what they sink into; then the grass beside them. */
function middle(s, trees, [earth, stone, light, foot], blades) {
  const far = y => Math.max(0, (y - 870) / 1050), way = y => [756 - 508 * far(y), 856 + 392 * far(y) ** 0.62], random = dice(19);
  s.place(trees, {}, () => {
    flagstones(s.p, 866, way, [earth, stone, light], { foot });
    verge(s.p, 870, way, blades);
    for (let i = 0; i < 70; i++) {
      const y = 1290 + i * 9, k = (y - 1000) / 700, [left, right] = way(y), x = random() * 1620;
      if (x < left - 40 * k || x > right + 40 * k) tuft(s.p, [x, y], 70 * k, 64 * k, blades, i + 1);
    }
  });
}

/** Nearer views of the glass orchard. */
export const glassOrchard = {
  'orchard/day': { draw: s => middle(s, 'orchard/trees.svg', ['#A8946E', '#D9C6A0', '#EBDCBC', '#4A5A50'], ['#7BAE6C', '#CBE58E', '#55905A']) },
  'orchard/orchard': { draw: s => middle(s, 'orchard/trees_night.svg', ['#3E4A84', '#7E8AC4', '#9EA8DC', '#1A2054'], ['#2E6A84', '#4E94A4', '#1C4468']) },
  'orchard/wet': { draw: s => middle(s, 'orchard/trees_wet.svg', ['#5E6670', '#8E989E', '#A8B4B8', '#2A3E48'], ['#4E7468', '#7A9A84', '#385A54']) },
  // There's glass up to your ankles.
  'orchard/fallen': { draw: s => s.place('orchard/day.svg', {}, () => {
    const random = dice(7);
    for (let i = 0; i < 46; i++) {
      const y = 1010 + (i / 46) ** 1.3 * 640, k = 0.3 + (y - 1000) / 620, x = random() * 1620;
      s.p.ellipse(x, y + 16 * k, +(120 * k).toFixed(0), +(18 * k).toFixed(0), '#2A4A5C', { opacity: 0.28, blur: 6 });
      s.p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${k.toFixed(2)} ${(k * 0.42).toFixed(2)})` }, () => leaves(s.p, [0, 0], [130, 70], 13, i + 3));
    }
  }) },
  'orchard/gate': { draw: s => s.ground(() => gate(s.p)) },
  'orchard/gate_night': { draw: s => s.ground(() => gate(s.p, true)) },
  'orchard/pond': { draw: s => s.ground(() => pond(s.p)) },
  'orchard/shed': { draw: s => s.ground(() => shed(s.p)) },
  'orchard/shed_night': { draw: s => s.ground(() => shed(s.p, true)) },
};
