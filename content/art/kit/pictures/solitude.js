// Small people in wide places: see ../../studio/scenes/solitude.py.
import { dice } from '../curve.js';
import { cape, lighthouse } from '../lighthouse.js';

/** Waves as strokes between two heights, the nearer the longer; `lean` is how steeply the wind drives them. */
function waves(p, [top, bottom], count, tones, { seed = 5, lean = 0, opacity = 0.6, long = 1 } = {}) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const t = random() ** 1.7, x = random() * 1800 - 90, y = top + t * (bottom - top), w = (14 + t * 150) * long * (0.5 + random());
    p.brush([[x - w, y + lean * w], [x, y - 2 - t * 9], [x + w, y - lean * w]], tones[i % tones.length], 2 + t * 9, undefined, { opacity: +(opacity * (0.4 + random() * 0.6)).toFixed(2) });
  }
}

/** What falls or is driven before us, along `way`. */
export function driven(p, count, [dx, dy], colour, { seed = 3, width = 2.5, opacity = 0.4, bottom = 1500 } = {}) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const x = random() * 1800 - 90, y = random() * bottom, k = 0.5 + random() * 1.2;
    p.stroke([[x, y], [x + dx * k, y + dy * k]], colour, +(width * k).toFixed(1), { opacity: +(opacity * (0.35 + random() * 0.65)).toFixed(2) });
  }
}

/** The sea behind a ferry, in the rain, with the cape that it comes from. */
function astern(p, y) {
  p.path(`M0 0H1620V${y}H0Z`, p.linear(0, 0, 0, y, [0, '#23284C'], [0.5, '#4A5480'], [0.84, '#8B8FAC'], [0.95, '#D9C4B0'], [1, '#F0D6B0']));
  for (const [x, v, w, h, o] of [[300, 120, 1300, 170, 0.55], [1180, 240, 1200, 150, 0.5], [520, 390, 1300, 120, 0.42], [1300, 510, 1000, 90, 0.36], [420, 620, 900, 60, 0.3]]) p.ellipse(x, v, w / 2, h / 2, '#262C52', { opacity: o, blur: 36 });
  // Rain comes down in curtains far out.
  for (const [x, w] of [[760, 190], [1060, 130], [1420, 230]]) p.path(`M${x} 420H${x + w}L${x + w - 90} ${y}H${x - 90}Z`, '#3A426C', { opacity: 0.28, blur: 22 });
  p.path(`M0 ${y}H1620V1400H0Z`, p.linear(0, y, 0, 1250, [0, '#A9A2AC'], [0.1, '#66709A'], [0.5, '#38426E'], [1, '#1E264C']));
  waves(p, [y + 6, 1250], 150, ['#8E98BE', '#28305A', '#B9BCD0'], { seed: 12 });
  // The wake leads back to where he has been.
  p.fill([[424, y + 4, 'c'], [440, y + 4, 'c'], [800, 1260, 'c'], [330, 1260, 'c']], p.linear(0, y, 0, 1250, [0, '#DCE2F0', 0.55], [1, '#DCE2F0', 0.12]), { blur: 7 });
  cape(p, [432, y - 58], 0.33, { land: ['#39406A', '#59608A'], chalk: '#8A90B4', shade: '#343A62', height: 128 });                        // it has just gone out, for twenty years
}

/** The open sea from the end of Norrey's landing stage, when it blows. */
function blowing(p, y) {
  p.path(`M0 0H1620V${y}H0Z`, p.linear(0, 0, 0, y, [0, '#5E86BC'], [0.55, '#A9C2E0'], [0.88, '#F4DCCB'], [1, '#FFE9CE']));
  const random = dice(31);
  p.group({ blur: 5 }, () => {
    for (let i = 0; i < 46; i++) {
      const v = 30 + random() * 560, x = random() * 1800 - 90, w = 120 + random() * 330;
      p.brush([[x - w, v + w * 0.1], [x - w * 0.2, v - 12], [x + w, v - w * 0.16]], i % 3 ? '#FFFFFF' : '#7C98C4', 14 + random() * 34, t => (1 - t) * Math.min(1, t * 6), { opacity: +(0.16 + random() * 0.3).toFixed(2) });
    }
  });
  // That's where his father is.
  p.fill([[930, y + 3, 'c'], [1010, y - 12], [1120, y - 34], [1230, y - 30], [1300, y - 8], [1400, y + 3, 'c']], '#8FA3C8');
  lighthouse(p, [1150, y - 30], 92, { lit: true });
  p.glow(1150, y - 112, 70, 70, '#FFF6CC', 0.95);
  p.path(`M0 ${y}H1620V1920H0Z`, p.linear(0, y, 0, 1500, [0, '#B9D2E2'], [0.06, '#6FA0C2'], [0.4, '#3C6C9C'], [1, '#23466F']));
  waves(p, [y + 6, 1500], 170, ['#2A5588', '#8FBAD6', '#285080'], { seed: 8, lean: 0.05 });
  waves(p, [y + 10, 1450], 90, ['#FFFFFF', '#E4F1F8'], { seed: 17, lean: 0.08, opacity: 0.95, long: 0.45 });
  // Ice that has come loose.
  for (const [x, v, w] of [[150, 800, 90], [420, 742, 60], [330, 905, 110], [1390, 770, 80], [1500, 900, 130], [1230, 836, 70], [90, 1060, 150], [1560, 1110, 150]]) { p.ellipse(x, v + w * 0.1, w, w * 0.17, '#2F5E90', { opacity: 0.6 }); p.fill([[x - w, v, 'c'], [x - w * 0.3, v - w * 0.15], [x + w * 0.6, v - w * 0.12, 'c'], [x + w, v + w * 0.03, 'c'], [x + w * 0.2, v + w * 0.13], [x - w * 0.7, v + w * 0.1, 'c']], p.linear(0, Math.round(v - w * 0.15), 0, Math.round(v + w * 0.13), [0, '#FFFFFF'], [1, '#BFD4EA'])); }
}

/** Black water without a breath of wind, and the stars over it. */
function calm(p, y) {
  const random = dice(44);
  p.path(`M0 0H1620V${y}H0Z`, p.linear(0, 0, 0, y, [0, '#0D0C2E'], [0.5, '#1D1B52'], [0.86, '#3C3780'], [1, '#6A62A8']));
  p.group({ transform: 'rotate(24 900 200)' }, () => p.ellipse(980, 160, 150, 620, '#8C86CC', { opacity: 0.24, blur: 60 }));
  for (let i = 0; i < 330; i++) {
    const isWay = i % 2, v = random() ** 1.1 * (y - 30), x = isWay ? 1090 - v * 0.45 + (random() + random() - 1) * 190 : random() * 1620, r = 0.9 + random() ** 4 * 3.4;
    p.ellipse(x, v, +r.toFixed(1), +r.toFixed(1), '#FFF6E4', { opacity: +(0.35 + random() * 0.65).toFixed(2) });
  }
  for (const [x, v] of [[380, 150], [1240, 330], [660, 70]]) { p.glow(x, v, 34, 34, '#DCE4FF', 0.9); p.ellipse(x, v, 4.5, 4.5, '#FFFFFF'); }
  // The Teeth.
  for (const [x, h, w] of [[1190, 60, 40], [1236, 92, 52], [1302, 70, 60], [1370, 38, 50]]) p.fill([[x - w, y + 2, 'c'], [x - w * 0.5, y - h * 0.7, 'c'], [x, y - h, 'c'], [x + w * 0.6, y - h * 0.5, 'c'], [x + w, y + 2, 'c']], '#1A1846');
  p.path(`M0 ${y}H1620V1920H0Z`, p.linear(0, y, 0, 1700, [0, '#5F589E'], [0.08, '#332F74'], [0.4, '#191A4C'], [1, '#090A28']));
  // They lie on it once more.
  for (let i = 0; i < 90; i++) { const v = y + 10 + random() ** 1.5 * 800, x = random() * 1620, w = 2 + random() * 9; p.brush([[x - w, v], [x, v - 1], [x + w, v]], '#DCDCFF', 2.4, undefined, { opacity: +(0.25 + random() * 0.5).toFixed(2) }); }
  waves(p, [y + 8, 1700], 70, ['#4C4A96', '#10113A'], { seed: 9, opacity: 0.5 });
}

/** What lights up in the water when it's disturbed: rings around the point, and sparks. */
function sparks(p, [x, y], size, count, seed) {
  const random = dice(seed);
  p.glow(x, y, 190 * size, 62 * size, '#49E8B8', 0.55);
  for (const k of [0.4, 0.75, 1.15]) p.ellipse(x, y, 120 * size * k, 25 * size * k, 'none', { stroke: '#8CFFDC', strokeWidth: +(5 - k * 2.4).toFixed(1), opacity: +(1 - k * 0.62).toFixed(2) });
  for (let i = 0; i < count; i++) { const a = random() * 6.28, r = random() ** 0.7, u = x + Math.cos(a) * 165 * size * r, v = y + Math.sin(a) * 34 * size * r, w = 1.5 + random() * 4; p.ellipse(u, v, +w.toFixed(1), +w.toFixed(1), '#C8FFEE', { opacity: +(0.5 + random() * 0.5).toFixed(2) }); }
}

/** A sheep that looks at us; its feet are at the point. */
function sheep(p, [x, y], size, tilt) {
  const wool = [], random = dice(Math.round(x));
  for (let i = 0; i < 15; i++) { const a = i / 15 * 6.283; wool.push([Math.cos(a) * 62, -92 + Math.sin(a) * 50, 24 + random() * 7]); }
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(0, 0, 76, 10, '#1A1430', { opacity: 0.45 });
    for (const u of [-36, -16, 18, 38]) p.path(`M${u} -50V0`, 'none', { stroke: '#2E2440', strokeWidth: 13 });
    for (const [fill, up] of [['#7E6A94', 5], ['#CDB4C4', 0]]) { p.ellipse(0, -92 + up, 68, 56, fill); for (const [u, v, r] of wool) p.ellipse(+u.toFixed(0), +(v + up).toFixed(0), +r.toFixed(0), +r.toFixed(0), fill); }
    for (const [u, v, r] of wool.slice(8, 15)) p.ellipse(+(u * 0.9).toFixed(0), +(v + 2).toFixed(0), +(r * 0.72).toFixed(0), +(r * 0.72).toFixed(0), '#F0D6D2');
    p.group({ transform: `translate(0 -104) rotate(${tilt})` }, () => {
      for (const k of [-1, 1]) p.fill([[k * 20, -24], [k * 66, -18], [k * 60, -2], [k * 24, -6]], '#3A2E4A');
      p.fill([[-26, -30], [0, -38], [26, -30], [22, 14], [12, 38], [-12, 38], [-22, 14]], '#44364F');
      for (const [u, v, r] of [[-14, -36, 13], [0, -42, 15], [15, -36, 13]]) p.ellipse(u, v, r, r, '#E6CCD0');
      for (const k of [-1, 1]) { p.ellipse(k * 15, -6, 6, 6, '#F0C878'); p.path(`M${k * 15 - 4} -6H${k * 15 + 4}`, 'none', { stroke: '#1A1224', strokeWidth: 4 }); }
      p.path('M-6 24L0 29L6 24M0 29V34', 'none', { stroke: '#1C1428', strokeWidth: 3 });
    });
  });
}

/** The gate across the road to the cape, and ten who stand by it. */
function gate(p) {
  const random = dice(10);
  for (const x of [1000, 1262]) { p.path(`M${x} 640h17v130h-17Z`, '#4A3450'); p.path(`M${x} 640h5v130h-5Z`, '#A8748A'); }
  for (const y of [656, 680, 704, 728]) { p.path(`M1012 ${y}H1266v9H1012Z`, '#5C4258'); p.path(`M1012 ${y}H1266v3H1012Z`, '#C08A92'); }
  p.path('M1016 736L1262 660', 'none', { stroke: '#6E4E62', strokeWidth: 9 });
  for (const [x, y] of [[640, 742], [724, 728], [905, 736], [1190, 764], [1268, 752], [600, 792], [684, 800], [880, 796], [952, 782], [1236, 808]]) sheep(p, [x, y], 0.5, random() * 16 - 8);
}

/** The hill above Saltmere in the rain, and the Lisle house, where there's a fire in one room. */
function hillside(p) {
  const random = dice(26), road = x => 1334 - x * 0.112, near = x => 1500 - x * 0.158;          // its far edge and its near one
  p.path('M0 0H1620V1400H0Z', p.linear(0, 0, 0, 1250, [0, '#3C4668'], [0.45, '#76819E'], [0.8, '#B4B8C4'], [1, '#DCD6CC']));
  for (const [x, v, w, h, o] of [[240, 110, 1200, 190, 0.5], [1250, 190, 1300, 170, 0.45], [640, 370, 1200, 120, 0.36], [1400, 520, 900, 90, 0.3], [200, 640, 900, 80, 0.26]]) p.ellipse(x, v, w / 2, h / 2, '#3A4364', { opacity: o, blur: 38 });
  // The sea, and roofs down there.
  p.path('M0 1060H1300V1400H0Z', p.linear(0, 1060, 0, 1300, [0, '#A9B4C6'], [1, '#5E6E8C']));
  for (let i = 0; i < 9; i++) { const x = 20 + i * 62 + random() * 20, y = 1212 - random() * 34 + i * 4, w = 50 + random() * 24; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}h${w.toFixed(0)}v120h-${w.toFixed(0)}Z`, ['#8C7A86', '#7A8698', '#A08C88'][i % 3]); p.fill([[x - 6, y + 2, 'c'], [x + w * 0.5, y - 28, 'c'], [x + w + 6, y + 2, 'c']], '#5A4A62'); p.path(`M${(x + w * 0.4).toFixed(0)} ${(y + 20).toFixed(0)}h10v14h-10Z`, '#FFD890'); }
  // The house, on top of it.
  p.fill([[180, 1330, 'c'], [520, 1130], [800, 800], [960, 520], [1060, 436], [1290, 428], [1620, 560, 'c'], [1620, 1330, 'c']], p.linear(0, 430, 0, 1250, [0, '#6E8480'], [0.5, '#58706C'], [1, '#46605A']));
  p.group({ transform: 'translate(1046 408)' }, () => {
    p.path('M0 0V-170H236V40H0Z', p.linear(0, 0, 236, 0, [0, '#8E8CA6'], [1, '#5E5E7E']));
    p.fill([[-16, -166, 'c'], [30, -238, 'c'], [206, -238, 'c'], [252, -166, 'c']], '#43425E');
    for (const x of [44, 176]) p.path(`M${x} -290h22v64h-22Z`, '#5A5470');
    for (const [i, x] of [24, 80, 136, 190].entries()) for (const y of [-140, -66]) p.path(`M${x} ${y}h24v46h-24Z`, i === 2 && y === -66 ? '#FFD27E' : '#3A3E5C');
    p.glow(148, -44, 90, 80, '#FFC878', 0.8);
    p.brush([[186, -290], [170, -340], [120, -380], [20, -400]], '#C8CCD8', 26, t => 0.3 + t, { opacity: 0.35, blur: 8 });
  });
  p.fill([[0, road(0) - 26, 'c'], [500, road(500) - 40], [1000, road(1000) - 34], [1620, road(1620) - 30, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 1050, 0, 1500, [0, '#5E7466'], [0.4, '#3C5450'], [1, '#24343C']));
  p.fill([[0, road(0) - 4, 'c'], [1620, road(1620) - 4, 'c'], [1620, near(1620), 'c'], [0, near(0), 'c']], p.linear(0, 1150, 0, 1480, [0, '#A49C9C'], [1, '#6E6C7C']));
  for (let i = 0; i < 40; i++) { const x = random() * 1620, y = road(x) + 6 + random() * (near(x) - road(x) - 14), w = 16 + random() * 60; p.brush([[x - w, y + w * 0.13], [x, y - 1], [x + w, y - w * 0.13]], i % 2 ? '#D4DAE6' : '#5A586C', 5, undefined, { opacity: +(0.3 + random() * 0.4).toFixed(2) }); }
  for (let i = 0; i < 150; i++) { const x = random() * 1620, y = i % 3 ? near(x) + 10 + random() * 360 : road(x) - 20 - random() * 12, h = 12 + random() * 26; p.stroke([[x, y], [x - h * 0.3, y - h]], ['#7E9A80', '#50705E', '#2C4444'][i % 3], 4, { opacity: 0.7 }); }
}

export const solitude = {
  // You can see him. He's sitting on the ferry, in the rain, a shy man with a hat.
  'weather/crossing': { light: [0.86, 0.9, 1.04], draw(s) {
    const { p } = s;
    s.ground(() => {
      astern(p, 761);
      driven(p, 130, [-16, 92], '#E8EEFF', { opacity: 0.4, width: 2.2 });
      p.path('M980 230H1088L1330 1300H640Z', p.linear(0, 230, 0, 1300, [0, '#FFE6AE', 0.42], [1, '#FFE6AE', 0.03]), { blur: 20 });
    });
    s.painted('weather/crossing', () => driven(p, 80, [-10, 58], '#E8EEFF', { opacity: 0.3, width: 1.8, bottom: 1600, seed: 21 }));
    s.shine('breathes', 1034, 215, 250, 220, '#FFE6AE', 0.85);
    s.sink('#141A38', 0.75);
  } },

  // You can't make out the words. It's mostly "breakfast".
  'norrey/shout': { draw(s) {
    const { p } = s;
    s.ground(() => blowing(p, 674));
    s.painted('norrey/shout', () => {
      // The tea steams to leeward, like everything else.
      for (const [v, l] of [[0, 150], [-16, 210], [-30, 130]]) p.brush([[684, 934 + v], [684 + l * 0.4, 912 + v], [684 + l, 922 + v * 1.6]], '#FFFFFF', 20, t => Math.min(1, t * 5) * (1 - t), { opacity: 0.6, blur: 4 });
      driven(p, 110, [46, -6], '#FFFFFF', { width: 3, opacity: 0.6, seed: 6, bottom: 1400 });
      driven(p, 90, [9, -1], '#FFFFFF', { width: 7, opacity: 0.95, seed: 9, bottom: 1400 });
    });
    s.sink('#24406C', 0.55);
  } },

  // The green boat slides away, with two backs in it.
  'cliff/backs': { light: [0.9, 0.92, 1.05], draw(s) {
    const { p } = s;
    s.ground(() => calm(p, 560));
    // The boat stands on its head in the water, and so does the lantern.
    p.fill([[540, 1270, 'c'], [1090, 1260, 'c'], [1060, 1390], [890, 1530], [700, 1470], [570, 1370]], p.linear(0, 1260, 0, 1540, [0, '#0F3A44', 0.95], [1, '#0F2A44', 0]), { blur: 7 });
    for (const [x, y, w] of [[640, 1452, 170], [960, 1480, 200], [820, 1420, 260]]) p.brush([[x - w, y], [x, y - 3], [x + w, y]], '#3A3A86', 7, undefined, { opacity: 0.6 });
    s.painted('cliff/backs', () => {
      p.brush([[500, 1262], [640, 1330], [880, 1346], [1010, 1322], [1122, 1256]], '#6FE0C4', 6, undefined, { opacity: 0.45, blur: 2 });
      sparks(p, [372, 1178], 1.15, 70, 5);
      // Somebody has brought his blade down flat.
      for (const [u, v, r] of [[-40, -70, 7], [-74, -44, 5], [-14, -104, 6], [26, -84, 5], [54, -50, 7], [8, -56, 9], [-56, -96, 4], [40, -116, 4], [82, -24, 5]]) p.ellipse(372 + u, 1172 + v, r, r * 1.3, '#B4FFE8', { opacity: 0.9 });
      sparks(p, [1290, 1276], 0.6, 26, 8);
      for (const [x, y] of [[1270, 1196], [1300, 1222], [1322, 1246], [1284, 1240]]) p.ellipse(x, y, 4, 7, '#B4FFE8', { opacity: 0.9 });
    });
    s.shine('flickers', 753, 748, 230, 210, '#FFCE80', 0.42);
    s.sink('#080A26', 0.7);
  } },

  // It's standing on the platform. Nobody's carried it out.
  'linden/case': { light: [0.9, 0.86, 1], draw(s) {
    const { p } = s;
    s.place('linden/platform.svg', { zoom: 1.25, at: [778, 1152] });
    p.fill([[560, 1120, 'c'], [900, 1100, 'c'], [760, 1230], [480, 1290], [360, 1270]], '#2E2C6E', { opacity: 0.45, blur: 16 });
    s.painted('linden/case', () => {
      // Snow lies against its foot.
      for (const [x, y, w, h] of [[700, 1122, 200, 15], [850, 1112, 110, 12], [580, 1114, 60, 11], [740, 1136, 260, 16]]) p.ellipse(x, y, w, h, '#F2F6FF', { opacity: 0.8, blur: 5 });
      driven(p, 90, [3, 4], '#FFFFFF', { width: 7, opacity: 0.9, bottom: 1700 });
    });
    s.sink('#1A1844', 0.55);
  } },

  // By the gate stand ten sheep, and one that has been waiting for you.
  'caperoad/sheep': { light: [0.96, 0.88, 0.98], draw(s) {
    s.place('caperoad/dusk.svg', { zoom: 1.5, at: [928, 800], blur: 2 }, () => gate(s.p));
    s.shine('flickers', 880, 1010, 420, 380, '#FFC878', 0.5);
    s.painted('caperoad/sheep');
    s.sink('#1E1638', 0.6);
  } },

  // Your name, it says, a metre high.
  'stage/metre': { light: [1, 0.95, 0.94], draw(s) {
    s.ground(() => {
      const { p } = s;
      p.path('M0 0H1620V1920H0Z', '#7A1F34');
      for (let x = -20; x < 1640; x += 74) p.path(`M${x} 0H${x + 74}L${x + 68} 420H${x + 6}Z`, p.linear(x, 0, x + 74, 0, [0, '#3A0F28'], [0.35, '#A8324A'], [0.6, '#7A1F34'], [1, '#3A0F28']));
      p.path('M0 0H1620V420H0Z', p.linear(0, 0, 0, 420, [0, '#1E0A1C', 0.85], [1, '#1E0A1C', 0.3]));
    });
    s.painted('stage/metre');
    s.shine('breathes', 810, 700, 760, 620, '#FFE6B4', 0.22);
    s.sink('#1E1024', 0.6);
  } },

  // It knocks against your hip all the way up the hill.
  'saltmere/hip': { light: [0.92, 0.94, 1.04], draw(s) {
    const { p } = s;
    s.ground(() => { p.group({ transform: 'translate(-110 -20) scale(1.04)', blur: 2 }, () => hillside(p)); driven(p, 170, [-14, 84], '#E8EEFF', { opacity: 0.42, width: 2.2, bottom: 1600, seed: 9 }); });
    s.painted('saltmere/hip', () => driven(p, 70, [-9, 56], '#E8EEFF', { opacity: 0.24, width: 1.8, bottom: 1600, seed: 6 }));
    s.sink('#182038', 0.7);
  } },

  // Four men lift. Ansel is the fifth.
  'saltmere/uphill': { light: [0.9, 0.93, 1.04], draw(s) {
    const { p } = s;
    s.ground(() => { hillside(p); driven(p, 170, [-14, 84], '#E8EEFF', { opacity: 0.42, width: 2.2, bottom: 1600, seed: 14 }); });
    s.painted('saltmere/uphill', () => driven(p, 90, [-9, 56], '#E8EEFF', { opacity: 0.26, width: 1.8, bottom: 1600, seed: 4 }));
    s.sink('#182038', 0.7);
  } },
};
