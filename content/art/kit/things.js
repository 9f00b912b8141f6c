// Things that people hold.
import { cloth } from './cloth.js';
import { dice, line, sample } from './curve.js';

const hemp = { base: '#D9B578', dark: '#8A6438', deep: '#5E4228', light: '#F4DCA8' };

/** A laid rope through the points. */
export function rope(p, points, width = 40) {
  const length = points.slice(1).reduce((sum, q, i) => sum + Math.hypot(q[0] - points[i][0], q[1] - points[i][1]), 0), count = Math.round(length / width * 2.1);
  const way = sample(points, count), strand = (k, from, to, lean) => {
    const [x, y] = way[k], [u, v] = way[Math.min(count - 1, k + 1)], [s, t] = way[Math.max(0, k - 1)], l = Math.hypot(u - s, v - t) || 1, d = [(u - s) / l, (v - t) / l], w = width / 2;
    return line([[from, -lean], [(from + to) / 2, 0], [to, lean]].map(([a, b]) => [x - d[1] * a * w + d[0] * b * w, y + d[0] * a * w + d[1] * b * w]));
  };
  p.stroke(points.map(([x, y]) => [x + width * 0.12, y + width * 0.3]), '#1F1638', width, { opacity: 0.3, blur: width / 7 });
  p.stroke(points, hemp.deep, width + 3);
  p.stroke(points, hemp.base, width - 3);
  const all = (from, to, lean) => way.map((_, k) => strand(k, from, to, lean)).join('');
  p.path(all(-0.96, 0.96, 0.5), 'none', { stroke: hemp.dark, strokeWidth: +(width * 0.11).toFixed(1), strokeLinecap: 'round' });
  p.path(way.map((_, k) => k % 1 ? '' : strand(k, -0.72, -0.2, 0.16)).join(''), 'none', { stroke: hemp.light, strokeWidth: +(width * 0.15).toFixed(1), strokeLinecap: 'round', opacity: 0.75 });
}

/** Water that flies off something, from a point in all directions of a fan. */
export function spray(p, [x, y], reach, count, seed = 3) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const a = random() * 2 * Math.PI, r = reach * (0.25 + 0.75 * random()), s = 3 + random() * 7, at = [x + Math.cos(a) * r, y + Math.sin(a) * r * 0.8];
    p.path(line([at, [at[0] + Math.cos(a) * s * 2.4, at[1] + Math.sin(a) * s * 2.4]]), 'none', { stroke: '#CFE6FF', strokeWidth: +s.toFixed(1), strokeLinecap: 'round', opacity: +(0.4 + random() * 0.5).toFixed(2) });
  }
}

/** A mug with its handle on the left; `letter` is painted on it. */
export function mug(p, [x, y], size = 1, { tone = { base: '#F6EFE2', dark: '#BFB3B8', light: '#FFFFFF' }, steam = false } = {}) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.stroke([[-34, -24], [-66, -26], [-66, 22], [-34, 26]], tone.dark, 15);
    p.stroke([[-34, -24], [-66, -26], [-66, 22], [-34, 26]], tone.base, 10);
    cloth(p, tone, [[-40, -50, 'c'], [40, -50, 'c'], [37, 40], [26, 52], [-26, 52], [-37, 40]], { from: [-40, 0], to: [44, 0], rim: false });
    p.ellipse(0, -50, 40, 9, '#4A2C26');
    p.stroke([[-40, -50], [0, -41], [40, -50]], '#2F5391', 5);
    if (steam) for (const k of [-14, 12]) p.stroke([[k, -66], [k - 12, -92], [k + 8, -118], [k - 4, -146]], '#fff', 9, { opacity: 0.35, blur: 4 });
  });
}

/** A lantern that hangs from its ring at the point, with the light that it gives. */
export function lantern(p, [x, y], size = 1) {
  p.glow(x, y + 110 * size, 330 * size, 330 * size, '#FFC966', 0.55);
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path('M-34 52Q0 -40 34 52', 'none', { stroke: '#3A2A33', strokeWidth: 6 });
    p.fill([[-40, 62, 'c'], [-22, 34], [22, 34], [40, 62, 'c']], '#4A3640');
    p.fill([[-34, 62, 'c'], [34, 62, 'c'], [38, 150, 'c'], [-38, 150, 'c']], '#FFE6A6');
    p.ellipse(0, 112, 13, 27, '#FF9E3D', { opacity: 0.9 });
    p.ellipse(0, 118, 7, 16, '#FFF8DE');
    for (const k of [-34, 0, 34]) p.stroke([[k, 62], [k * 1.1, 150]], '#4A3640', 6);
    p.fill([[-46, 148, 'c'], [46, 148, 'c'], [42, 172, 'c'], [-42, 172, 'c']], '#4A3640');
  });
}

/** A sheet of paper, or an envelope with a seal. */
export function letter(p, [x, y], angle = 0, size = 1, { envelope = false } = {}) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    const sheet = [[-78, -54], [78, -54], [78, 54], [-78, 54]].map(q => [...q, 'c']);
    p.fill(sheet.map(([a, b, c]) => [a + 4, b + 9, c]), '#1F1638', { opacity: 0.3, blur: 4 });
    p.fill(sheet, '#FBF1DC');
    if (envelope) {
      p.path('M-78 -54L0 14L78 -54', 'none', { stroke: '#CDB793', strokeWidth: 4 });
      p.ellipse(0, 12, 14, 13, '#A8324A');
    } else for (const v of [-32, -14, 4, 22]) p.stroke([[-60, v], [-10, v + 1], [v === 22 ? 10 : 58, v]], '#7A6A86', 3, { opacity: 0.7 });
  });
}

/** One cloth round two people who sit close together: their heads look out of it, in the middle of a picture. */
export function wrap(p, tone, stitched) {
  const far = [[760, 1920, 'c'], [820, 1260], [960, 1130], [1080, 1040], [1190, 1010], [1300, 1100], [1400, 1330], [1440, 1920, 'c']];
  const near = [[160, 1920, 'c'], [200, 1380], [300, 1130], [420, 1010], [520, 1030], [640, 1120], [800, 1190], [960, 1200, 'c'], [1010, 1290, 'c'], [930, 1420], [900, 1620], [930, 1920, 'c']];
  cloth(p, tone, far, { from: [800, 1000], to: [1400, 1500], width: 20, rim: false, folds: [[[1180, 1020], [1120, 1180], [1000, 1300]], [[1240, 1050], [1240, 1300], [1180, 1600]], [[1320, 1150], [1350, 1400], [1330, 1800]]] });
  p.fill(near.map(([x, y, k]) => [x + 14, y + 20, k]), '#2A1C38', { opacity: 0.3, blur: 10 });
  cloth(p, tone, near, { from: [200, 1000], to: [1000, 1500], width: 20, rim: false, folds: [[[430, 1020], [560, 1150], [800, 1240]], [[340, 1090], [480, 1260], [800, 1360]], [[270, 1210], [420, 1420], [780, 1540]], [[230, 1420], [360, 1620], [700, 1760]]] });
  if (stitched) p.stroke([[440, 1014], [540, 1046], [660, 1136], [810, 1204], [956, 1212]], tone.dark, 4, { strokeDasharray: '10 12', opacity: 0.8 });
}

/** An upright piano from the side, its keys to the left of `x`. */
export function piano(p, x) {
  p.group({ transform: `translate(${x - 1190} 0)` }, () => {
    const wood = { base: '#45283A', dark: '#241426', light: '#7E5468' };
    cloth(p, wood, [[1190, 760, 'c'], [1640, 760, 'c'], [1640, 1940, 'c'], [1190, 1940, 'c']], { from: [1180, 760], to: [1640, 1500], rim: false, folds: [[[1260, 860], [1270, 1100], [1260, 1400]], [[1400, 820], [1390, 1200], [1400, 1600]]] });
    cloth(p, wood, [[1160, 726, 'c'], [1640, 726, 'c'], [1640, 772, 'c'], [1160, 772, 'c']], { from: [1160, 720], to: [1640, 780], rim: false });
    // The desk, on which nothing lies.
    p.fill([[1150, 800, 'c'], [1172, 792, 'c'], [1214, 1030, 'c'], [1190, 1036, 'c']], wood.light);
    // The keys, and the cheek behind them.
    p.fill([[960, 1096, 'c'], [1200, 1076, 'c'], [1200, 1120, 'c'], [960, 1126, 'c']], '#FFF8EA');
    for (let x = 976; x < 1190; x += 26) p.stroke([[x, 1098 - (x - 960) / 12], [x, 1124]], '#B7A8A8', 3);
    cloth(p, wood, [[930, 1122, 'c'], [1210, 1116, 'c'], [1210, 1230, 'c'], [1000, 1226], [940, 1200]], { from: [930, 1110], to: [1210, 1240], rim: false });
    cloth(p, wood, [[980, 1220, 'c'], [1040, 1220, 'c'], [1020, 1920, 'c'], [990, 1920, 'c']], { from: [980, 1220], to: [1040, 1900], rim: false });
  });
}

/** Blades of grass that stand along a line, `high` at most. */
export function grass(p, from, to, high, { tones = ['#1E4A4A', '#2F6B5A', '#4F8A66'], count = 90, seed = 7 } = {}) {
  const random = dice(seed), blades = tones.map(() => '');
  for (let i = 0; i < count; i++) {
    const t = random(), x = from[0] + (to[0] - from[0]) * t, y = from[1] + (to[1] - from[1]) * t + random() * high * 0.3, h = high * (0.45 + 0.55 * random()), lean = (random() - 0.5) * h * 0.7, w = h * 0.07;
    blades[i % tones.length] += `M${Math.round(x - w)} ${Math.round(y)}q${Math.round(w)} ${Math.round(-h * 0.6)} ${Math.round(lean + w)} ${Math.round(-h)}q${Math.round(w - lean * 0.6)} ${Math.round(h * 0.5)} ${Math.round(w - lean)} ${Math.round(h)}Z`;
  }
  blades.forEach((d, i) => p.path(d, tones[i]));
}
