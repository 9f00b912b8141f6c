import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { lantern } from '../things.js';

const wood = { base: '#8A6A54', dark: '#4A3440', light: '#C4A07A' }, stone = { base: '#A8A49C', dark: '#64606E', light: '#D8D4C4' };
const glass = ['#DDF6F2', '#8FD6DC', '#F2A8C0', '#A896E8', '#5E6CC0', '#F7DCC4', '#6E4CA0', '#BFEAF0'];

/** Leaves of glass that hang in a cloud about the point, and some fruit. */
function leaves(p, [x, y], [wide, high], count, seed, fruit = 0) {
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
function branch(p, points, width) {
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
  p.path('M0 760C260 560 560 520 860 560C1160 600 1400 660 1620 640V1100H0Z', p.linear(0, 540, 0, 960, isNight ? [0, '#4E78A0'] : [0, '#C6DFA0'], isNight ? [1, '#2E5A78'] : [1, '#8DBB78']));
  for (const [x, y, s] of [[520, 560, 1], [1220, 640, 1.2], [1290, 648, 0.9]]) p.fill([[x - 26 * s, y], [x, y - 74 * s, 'c'], [x + 26 * s, y]], isNight ? '#2E5A78' : '#7BA86C');
  const road = isNight ? '#A8A4D0' : '#EBD8B0';
  p.fill([[742, 552, 'c'], [786, 554, 'c'], [700, 640], [860, 730], [800, 830], [960, 1000, 'c'], [640, 1000, 'c'], [690, 840], [760, 740], [640, 650]], road);
  grass(p, 960, isNight ? ['#3E8088', '#24546E', '#141E4A'] : ['#B5D68C', '#7BAE6C', '#2F6250']);
  p.fill([[640, 954, 'c'], [960, 954, 'c'], [1060, 1240], [1240, 1920, 'c'], [360, 1920, 'c'], [560, 1240]], p.linear(0, 960, 0, 1920, [0, road], [1, isNight ? '#2E2A62' : '#8E7E70']));
  const pebbles = dice(17);
  for (let y = 1000; y < 1900; y += 22 + (y - 1000) / 16) {
    const half = 170 + (y - 960) * 0.29;
    for (let k = 0; k < 4; k++) { const w = 22 + (y - 960) / 18; p.ellipse(800 + ((k + 0.2 + pebbles() * 0.6) / 2 - 1) * (half - w), y + pebbles() * 14, +(w * (0.7 + pebbles() * 0.4)).toFixed(0), +(w * 0.34).toFixed(0), isNight ? p.linear(0, 960, 0, 1920, [0, '#938FC6'], [1, '#3E3872']) : p.linear(0, 960, 0, 1920, [0, '#D3C19E'], [1, '#7C6E66'])); }
  }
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
  sky(p, isNight, [430, 300]);
  p.path('M0 780Q400 700 800 740T1620 730V1000H0Z', isNight ? '#3E6C8C' : '#A9CF92');
  // The hill behind it, green and brown and blue.
  p.fill([[380, 960, 'c'], [500, 800], [640, 690], [760, 650], [900, 700], [1060, 960, 'c']], isNight ? '#4A5C98' : '#8FBFC4');
  const random = dice(15);
  for (let i = 0; i < 240; i++) { const u = random(), x = 400 + u * 640, top = 950 - Math.sin(u * Math.PI) * 270, y = top + random() * (950 - top), s = 12 + random() * 15, t = random() * 3; p.path(`M${(x + Math.cos(t) * s * 1.3).toFixed(0)} ${(y + Math.sin(t) * s * 1.3).toFixed(0)}L${(x - Math.sin(t) * s * 0.6).toFixed(0)} ${(y + Math.cos(t) * s * 0.6).toFixed(0)}L${(x - Math.cos(t) * s).toFixed(0)} ${(y - Math.sin(t) * s).toFixed(0)}L${(x + Math.sin(t) * s * 0.6).toFixed(0)} ${(y - Math.cos(t) * s * 0.6).toFixed(0)}Z`, [...glass, '#7FB884', '#B98A5E', '#5E9AA8'][Math.floor(random() * 11)], { opacity: 0.92 }); }
  grass(p, 940, isNight ? ['#3E8088', '#24546E', '#141E4A'] : ['#B5D68C', '#7BAE6C', '#2F6250']);
  p.lit(isNight ? [0.56, 0.6, 0.88] : [1, 1, 1], () => {
    // The shed, whose roof has been mended on the left.
    p.path('M890 560H1420V1130H890Z', p.linear(890, 0, 1420, 0, [0, wood.light], [0.3, wood.base], [1, wood.dark]));
    for (let x = 936; x < 1420; x += 47) p.path(`M${x} 560V1130`, 'none', { stroke: wood.dark, strokeWidth: 5 });
    p.path('M840 580L900 420H1440L1500 580Z', p.linear(0, 420, 0, 580, [0, '#B0705A'], [1, '#6E4050']));
    for (let row = 0; row < 4; row++) for (let x = 890 - row * 12; x < 1440 + row * 12; x += 52) p.path(`M${x} ${452 + row * 36}q26 20 52 0`, 'none', { stroke: '#5A3444', strokeWidth: 5 });
    p.path('M930 486L1010 480L1020 546L924 552Z', '#9AA6B4');
    p.path('M1250 380H1296V470H1250Z', '#6E6070');
  });
  p.path('M950 700H1090V830H950Z', '#3A2A38');
  p.path('M962 712H1078V818H962Z', isNight ? '#FFDC94' : '#A8D4DC');
  p.path('M1020 712V818M962 764H1078', 'none', { stroke: '#5A4048', strokeWidth: 9 });
  if (isNight) p.glow(1020, 765, 330, 300, '#FFC970', 0.55);
  p.lit(isNight ? [0.66, 0.66, 0.9] : [1, 1, 1], () => {
    p.path('M1170 680H1330V1130H1170Z', '#3A2A38');
    p.path('M1182 692H1318V1130H1182Z', p.linear(1182, 0, 1318, 0, [0, '#7FB0A0'], [1, '#3E6C6C']));
    for (const x of [1216, 1250, 1284]) p.path(`M${x} 692V1130`, 'none', { stroke: '#3E6C6C', strokeWidth: 5 });
    p.ellipse(1300, 920, 9, 9, '#F0C25C');
    // Brooms, and a hook at the wrong height with a hat on it.
    for (const [x, a] of [[846, 9], [888, 5]]) p.group({ transform: `translate(${x} 1150) rotate(${a})` }, () => { p.path('M0 -80V-420', 'none', { stroke: '#C99A62', strokeWidth: 12, strokeLinecap: 'round' }); p.fill([[-14, -96, 'c'], [14, -96, 'c'], [40, 0, 'c'], [0, 8], [-40, 0, 'c']], '#B98A4C'); for (const k of [-20, -6, 8, 22]) p.path(`M${k * 0.4} -88L${k} 0`, 'none', { stroke: '#7A5434', strokeWidth: 4 }); p.path('M-18 -76H18', 'none', { stroke: '#B8484C', strokeWidth: 9 }); });
    p.fill([[1106, 892, 'c'], [1122, 862], [1142, 862], [1158, 892, 'c']], '#8A6A3C');
    p.ellipse(1132, 894, 40, 9, '#A88450');
    // The bench, where one listens.
    for (const x of [962, 1140]) p.path(`M${x} 1110H${x + 22}V1210H${x}Z`, wood.dark);
    p.path('M940 1084H1190V1114H940Z', p.linear(0, 1084, 0, 1114, [0, wood.light], [1, wood.base]));
    p.path('M948 1000H1182V1030H948Z', wood.base);
    for (const x of [966, 1146]) p.path(`M${x} 1000H${x + 16}V1090H${x}Z`, wood.dark);
    // The barrow, upside down, with a tin box on it.
    cloth(p, { base: '#5F8E86', dark: '#2F5258', light: '#A0CCC0' }, [[440, 1226, 'c'], [490, 1110, 'c'], [730, 1110, 'c'], [780, 1226, 'c']], { from: [440, 1110], to: [780, 1226], rim: false });
    p.path('M740 1130L900 1176M736 1150L890 1202', 'none', { stroke: wood.base, strokeWidth: 15, strokeLinecap: 'round' });
    p.ellipse(452, 1130, 52, 52, 'none', { stroke: '#4A3A48', strokeWidth: 15 });
    p.path('M452 1080V1180M402 1130H502', 'none', { stroke: '#8A7A80', strokeWidth: 7 });
    p.path('M556 1058H676V1112H556Z', p.linear(556, 0, 676, 0, [0, '#D8606A'], [1, '#7E2840']));
    p.path('M550 1046H682V1066H550Z', '#E8888A');
    p.group({ transform: 'translate(690 1096) rotate(8)' }, () => p.path('M-30 -14H34V12H-30Z', '#FFF6E0'));
  });
  branch(p, [[-40, 700], [160, 560], [330, 470], [520, 440]], 60);
  branch(p, [[200, 540], [300, 420], [380, 300]], 30);
  leaves(p, [330, 420], [330, 210], 170, 6, 5);
  leaves(p, [1180, 90], [460, 110], 100, 12, 2);
  for (const [x, y] of [[350, 1290], [560, 1300], [840, 1270], [980, 1310], [1240, 1262]]) p.group({ transform: `translate(${x} ${y}) scale(0.8 0.4)` }, () => leaves(p, [0, 0], [90, 40], 6, x));
}

/** The pond at night: the moon lies in it, and behind it there's a light in the shed. */
function pond(p) {
  sky(p, true, [900, 300]);
  p.path('M0 800Q400 700 820 750T1620 720V1000H0Z', '#3E6C8C');
  grass(p, 860, ['#3E8088', '#24546E', '#141E4A']);
  p.lit([0.5, 0.54, 0.84], () => {
    p.path('M400 790H560V902H400Z', wood.base);
    p.path('M380 796L408 734H552L580 796Z', '#8E5E5A');
  });
  p.path('M440 824H484V862H440Z', '#FFDC94');
  p.glow(462, 843, 150, 130, '#FFC970', 0.6);
  const water = [[180, 1120], [330, 1010], [640, 960], [980, 958], [1300, 1000], [1480, 1100], [1420, 1240], [1130, 1330], [760, 1350], [380, 1290]];
  p.fill(water.map(([x, y]) => [x, y + 16]), '#10183E', { opacity: 0.8 });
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

/** Nearer views of the glass orchard. */
export const glassOrchard = {
  'orchard/gate': { draw: s => s.ground(() => gate(s.p)) },
  'orchard/gate_night': { draw: s => s.ground(() => gate(s.p, true)) },
  'orchard/pond': { draw: s => s.ground(() => pond(s.p)) },
  'orchard/shed': { draw: s => s.ground(() => shed(s.p)) },
  'orchard/shed_night': { draw: s => s.ground(() => shed(s.p, true)) },
};
