import { dice, ribbon, sample } from './curve.js';

/** The face's edge from the hairline to the throat, as somebody is seen who looks to the right. Who `kisses` puts out their lips, and the nose lies aside. */
function edge(look, kisses) {
  const m = look.man, y = look.lips.y, chin = look.head.chinY, n = look.nose.y;
  const points = m
    ? [[504, 206], [532, 238], [544, 276], [548, 304], [540, 331], [549, 354], [562, 377], [573, n - 11], [570, n + 1], [551, n + 8, 'c'], [549, y - 16], [552, y - 9], [555, y - 3], [549, y + 1, 'c'], [553, y + 6], [550, y + 13], [547, y + 20], [553, chin - 20], [551, chin - 6], [530, chin + 5]]
    : [[502, 204], [531, 238], [542, 276], [543, 304], [534, 332], [541, 355], [554, 375], [566, n - 12], [562, n - 1], [548, n + 5, 'c'], [547, y - 16], [551, y - 10], [555, y - 4], [548, y + 1, 'c'], [553, y + 6], [550, y + 13], [545, y + 20], [548, chin - 14], [543, chin - 4], [522, chin + 4]];
  if (!kisses) return points;
  // Both mouths end at one line, so that neither hides the other; no gap is left beneath the noses, and chins give way.
  const flat = [[557, y - 18], [554, y - 11], [553, y - 7], [554, y + 1], [553, y + 9], [550, y + 14], [547, y + 21]], lips = points.findIndex(([x, v]) => v === y - 16);
  return [...points.slice(0, lips).map(([x, v, c]) => [v > n + 4 ? x + 9 : v > 350 ? x - 8 * (v - 350) / (n - 340) : x, v, c]), ...flat, ...points.slice(lips + 7).map(([x, v]) => [x - 4, v])];
}

/** Skull and jaw from the side. */
export function sideOutline(look, kisses) {
  const chin = look.head.chinY, jaw = look.man ? [[490, chin + 4], [456, chin - 10], [431, chin - 36], [422, chin - 72]] : [[484, chin + 1], [450, chin - 17], [427, chin - 45], [420, chin - 76]];
  return [...edge(look, kisses), ...jaw, [396, 396], [348, 388], [308, 350], [292, 300], [296, 236], [330, 182], [388, 152], [452, 162]];
}

/** Where the skull turns into the neck, behind the ear. */
function nape(p, { skin: s, man }) {
  const k = man ? 10 : 0;
  p.fill([[430, 360, 'c'], [304, 346, 'c'], [340 - k / 2, 392], [371 - k, 426], [383 - k, 452], [380 - k, 478, 'c'], [398, 478, 'c'], [404, 448], [440, 424, 'c']], p.linear(0, 440, 0, 476, [0, s.base], [1, s.base, 0]));
}

function eye(p, look, { closed, glad, sad }) {
  const s = look.skin, e = look.eyes, m = look.man, y = e.y + 4, lash = e.lash ?? '#2A1420', b = look.brows, h = Math.min(1.05, e.height / 18), plain = m || look.plain;
  const lid = [[490, y], [500, y - 14 * h], [516, y - 20 * h], [529, y - 16], [530, y - 4], [512, y + 6]];
  p.fill(lid, e.shadow ?? s.deep, { opacity: plain ? 0.16 : 0.26, blur: 2 });
  if (closed) {
    const isTight = closed === 'tight', bow = isTight ? -13 : glad ? -10 : 0, line = [[489, y + 1], [499, y + 6 + bow * 0.8], [512, y + 9 + bow], [525, y + 5 + bow * 0.5]];
    p.fill([[490, y + 1], [500, y - 8], [514, y - 12], [526, y - 7], [527, y + 4 + bow * 0.4], ...line.slice(1, 3).reverse()], s.lid ?? s.light, { opacity: 0.5, blur: 1.5 });
    p.brush(line, lash, plain ? 4.5 : 6, t => (0.25 + 0.75 * Math.min(1, t * 1.5)) * Math.min(1, (1 - t) * 4 + 0.15));
    if (isTight) for (const [from, to] of [[-4, -12], [3, 2], [9, 15]]) p.brush([[487, y + from], [471, y + to]], s.deep, 3.4, undefined, { opacity: 0.6 });
    const hairs = plain ? [[518, 8, 6, 3]] : [[506, 8, 4, 8], [512, 9, 7, 8], [518, 8, 10, 6], [523, 6, 13, 4]];
    p.path(hairs.map(([x, d, u, v]) => ribbon([[x, y + d + bow * 0.8], [x + u * 0.6, y + d + v * 0.7 + bow * 0.8], [x + u, y + d + v * 0.8 + bow * 0.8]], 3.2, t => 1 - t)).join(''), lash);
  } else {
    const white = [[491, y + 4, 'c'], [502, y - 7 * h], [515, y - 13 * h], [523, y - 12 * h, 'c'], [526, y - 3], [522, y + 9, 'c'], [507, y + 9]];
    p.fill(white, '#FCF4EF');
    p.inside(white, () => {
      p.ellipse(521, y - 2, 6.5, 12 * h, e.colours[2]);
      p.ellipse(522, y, 5, 9 * h, e.colours[1]);
      p.ellipse(524, y - 2, 3, 6 * h, '#1B1020');
      p.brush([[490, y + 1], [505, y - 8 * h], [526, y - 11 * h]], '#5A2C40', 7, undefined, { opacity: 0.3 });
      p.ellipse(520, y - 6 * h, 2, 2.6, '#fff');
    });
    p.brush([[488, y + 6], [501, y - 8 * h], [515, y - 14 * h], [526, y - 13 * h]], lash, plain ? 4.5 : 6.5, t => 0.25 + 0.75 * t);
    if (!plain) p.path([[516, 9, -9], [521, 12, -8], [525, 13, -5]].map(([x, u, v]) => ribbon([[x, y - 13 * h], [x + u * 0.6, y - 14 * h + v * 0.3], [x + u, y - 13 * h + v]], 3.6, t => 1 - t)).join(''), lash);
    p.brush([[498, y + 10], [510, y + 11], [522, y + 10]], s.line, 2, undefined, { opacity: 0.45 });
  }
  p.brush([[489, y - 8 * h], [501, y - 18 * h], [516, y - 22 * h], [529, y - 18 * h]], s.line, 2, undefined, { opacity: 0.45 });
  const up = y - b.above - (closed === 'tight' ? -5 : 5), worry = closed === 'tight' ? -1.2 : sad ? 1 : 0, brow = [[481, up + 9 + 4 * worry], [494, up + 3 * worry], [511, up - b.arch + 2 * worry], [528, up - b.arch * 0.4 - 5 * worry], [541, up + 2 - 10 * worry]];
  p.brush(brow, p.linear(481, 0, 542, 0, [0, b.colour, 0.95], [0.75, b.colour, 0.9], [1, b.colour, 0.55]), b.thick, t => 0.12 + 0.88 * Math.min(1, t * 1.5) ** 0.8 * (t > 0.85 ? 1 - (t - 0.85) * 3 : 1), { blur: 0.5 });
}

/** Path data of short hairs; `grow` gives [x, y, dx, dy] for each number. */
export const hairs = (count, grow) => Array.from({ length: count }, (_, i) => { const [x, y, u, v] = grow(i); return `M${x.toFixed(0)} ${y.toFixed(0)}l${u.toFixed(1)} ${v.toFixed(1)}`; }).join('');

/** A full beard has an edge of its own on the cheek and stands a little off the chin; stubble is a warm shadow with short hairs. */
function beard(p, look, skull, kisses) {
  const b = look.beard, y = look.lips.y, chin = look.head.chinY, random = dice(11);
  const cheek = [[426, 346, 'c'], [443, 350, 'c'], [444, 378], [458, 402], [484, y - 19], [508, y - 20], [530, y - 26], [kisses ? 544 : 551, y - 22, 'c']], out = kisses ? 10 : 0;
  const jaw = [[558 - out, chin - 20], [556 - out, chin + 4], [530, chin + 17], [488, chin + 15], [450, chin], [424, chin - 28], [416, 400], [420, 370]];
  // It reaches the lips, which lie on it.
  const area = [...cheek, ...kisses ? [[548, y - 10], [552, y - 2], [551, y + 8], [546, y + 16]] : [[553, y - 9], [556, y - 2], [554, y + 8], [552, y + 16]], ...jaw];
  const grown = (count, from = 0) => hairs(count, () => { const t = random(), x = 424 + t * 132, top = 384 + t * 40; return [x, top + (from + (1 - from) * random()) * (chin + 8 - top), 3 + t * 3, 9 - t * 2]; });
  const draw = (d, colour, options) => p.path(d, 'none', { stroke: colour, strokeWidth: 1.8, strokeLinecap: 'round', ...options });
  if (!b.full) {
    return p.inside(skull, () => {
      p.fill(area, look.skin.deep, { opacity: +(b.opacity * 0.6).toFixed(2), blur: 7 });
      p.inside(area, () => draw(grown(110), b.colour, { strokeWidth: 1.2, strokeDasharray: '3 20', opacity: +Math.min(0.42, b.opacity * 0.7 + 0.12).toFixed(2) }));
    });
  }
  p.fill(area, p.linear(436, 352, 500, chin + 16, [0, look.tone.dark], [0.3, b.colour], [0.6, b.colour], [1, look.tone.dark]));
  p.inside(area, () => { draw(grown(130), b.light, { strokeWidth: 1.7, opacity: 0.5 }); draw(grown(60, 0.3), look.tone.deep, { strokeWidth: 2.2, opacity: 0.4 }); });
  // Hairs that leave the edge, towards the cheek and under the jaw.
  const edges = [...sample(cheek.slice(1), 44), ...sample(jaw.slice(0, 6), 36)];
  draw(hairs(80, i => { const [u, v] = edges[i]; return [u - 4 + random() * 6, v - 5 + random() * 6, 2 + random() * 3, 3 + random() * 5]; }), b.colour, { strokeWidth: 1.3 });
}

/** Teeth that are pressed together. */
function grit(p, { lips: { y, colour, dark, line } }) {
  p.fill([[519, y + 10, 'c'], [532, y - 6], [562, y - 9, 'c'], [562, y + 12, 'c'], [534, y + 13]], '#FBF1EA', { stroke: line, strokeWidth: 2 });
  p.brush([[524, y + 6], [540, y + 2], [562, y + 2]], line, 2);
  p.brush([[517, y + 10], [531, y - 7], [548, y - 11], [562, y - 10]], dark, 6);
  p.brush([[517, y + 11], [534, y + 15], [562, y + 14]], colour, 7);
}

function mouth(p, look, { glad, sad, kisses, closed }) {
  if (closed === 'tight') { grit(p, look); return; }
  const m = look.lips, y = m.y, up = Math.min(12, m.upper + 2), low = Math.min(14, m.lower + 2), c = y - (glad ? 6 : sad ? -5 : 2.5), back = kisses ? 528 : 526;
  if (kisses) {
    p.fill([[back, y, 'c'], [540, y - 6], [549, y - 12], [562, y - 10], [562, y + 1, 'c'], [544, y + 1]], m.dark);
    p.fill([[back + 1, y, 'c'], [544, y + 1], [562, y + 1, 'c'], [562, y + 11], [549, y + 13], [538, y + 8]], m.colour);
    p.brush([[back - 3, y - 1], [540, y + 1], [556, y + 1]], m.line, 3, t => 0.6 + 0.4 * t);
    return;
  }
  p.fill([[back, c, 'c'], [540, y - up * 0.62], [550, y - up], [562, y - up * 0.7], [562, y + 1, 'c'], [544, y + 1]], m.dark);
  p.fill([[back + 1, c, 'c'], [544, y + 1], [562, y + 0.5, 'c'], [562, y + low], [549, y + low], [538, y + low * 0.7]], m.colour);
  p.glow(549, y + low * 0.55, 6, 3.4, '#fff', m.shine ?? 0.4);
  p.brush([[back - 3, c - 1], [538, y + (glad ? -0.5 : 1)], [552, y + 1]], m.line, 3, t => 0.6 + 0.4 * t);
  p.glow(back - 3, c, 6, 6, look.skin.deep, 0.4);
}

function age(p, look) {
  const s = look.skin, y = look.eyes.y + 4, faint = Math.max(0, (look.age ?? 0) - 0.4) / 0.6, line = (points, most) => p.brush(points, s.deep, 2.8, undefined, { opacity: +(most * faint).toFixed(2) });
  if (!faint) return;
  for (const [dy, l] of [[-3, -7], [4, 1], [10, 9]]) line([[486, y + dy], [478, y + dy + l * 0.6], [471, y + dy + l]], 0.6);
  line([[496, y + 18], [508, y + 23], [521, y + 18]], 0.5);
  line([[538, look.nose.y - 4], [524, look.nose.y + 12], [517, look.lips.y - 4]], 0.6);
  for (const v of [268, 283]) line([[498, v + 2], [520, v - 3], [537, v]], 0.45);
}

/** The head of somebody who looks to the right: `closed` eyes, which may be 'tight', a `glad` or a `sad` face, and lips that `kisses` puts out. Ears and hair come from `sideHair`. */
export function drawProfile(p, look, { closed = false, glad = false, sad = false, kisses = false, blush = 0.3 } = {}) {
  const s = look.skin, skull = sideOutline(look, kisses), n = look.nose.y, chin = look.head.chinY;
  // What lies behind the face is a little darker along its edge.
  p.fill(skull, s.line, { opacity: 0.34, blur: 6 });
  nape(p, look);
  p.fill(skull, p.linear(560, 220, 400, 460, [0, s.light], [0.4, s.base], [1, s.base]));
  p.inside(skull, () => {
    // The jaw turns away from the light, and more so towards the chin.
    p.fill([[412, 376], [440, chin - 48], [472, chin - 18], [518, chin - 8], [560, chin - 6], [560, 540], [400, 520], [396, 400]], s.shade, { opacity: 0.62, blur: 5 });
    p.fill([[330, 150], [400, 330], [444, 340], [462, 296], [490, 254], [516, 226], [550, 150]], s.shade, { opacity: 0.5, blur: 7 });
    p.ellipse(484, 392, 27, 16, s.blush, { opacity: +(blush * (look.man ? 0.7 : 1)).toFixed(2), blur: 11 });
    p.glow(500, 372, 26, 14, s.glow, 0.3);
    p.glow(528, 262, 16, 34, s.glow, 0.35);
    // Beside the bridge, the wing of the nose, and the nostril.
    p.fill([[532, 322], [536, 352], [545, n - 20], [538, n - 6], [528, 366]], s.shade, { opacity: 0.45, blur: 3.5 });
    p.brush([[547, n - 17], [539, n - 9], [541, n + 1], [549, n + 2]], s.deep, 3, undefined, { opacity: 0.6 });
    p.brush([[552, n + 1], [558, n - 3], [564, n - 2]], s.deep, 4, undefined, { opacity: 0.7 });
    p.brush([[547, 352], [558, 374], [566, n - 14]], s.glow, 5, undefined, { opacity: 0.75, blur: 1.2 });
    p.brush([[546, n + 8], [542, look.lips.y - 12]], s.shade, 5, undefined, { opacity: 0.5, blur: 1 });
  });
  if (look.beard) beard(p, look, skull, kisses);
  p.inside(skull, () => mouth(p, look, { glad, sad, kisses, closed }));
  eye(p, look, { closed, glad, sad });
  age(p, look);
  if (look.freckles) {
    const random = dice(5);
    p.path(hairs(look.freckles / 2, () => [478 + random() * 66, 366 + random() * 26, 0.1, 0]), 'none', { stroke: s.deep, strokeWidth: 2.6, strokeLinecap: 'round', opacity: 0.42 });
  }
}

export function sideEar(p, look) {
  const s = look.skin, ear = [[424, 366], [414, 380], [403, 374], [396, 354], [386, 332], [387, 310], [401, 298], [418, 302], [426, 318], [423, 338], [428, 350]];
  p.fill(ear.map(([x, y]) => [x - 3, y + 4]), s.deep, { opacity: 0.45, blur: 2.5 });
  p.fill(ear, p.linear(388, 300, 424, 376, [0, s.light], [0.6, s.base], [1, s.shade]), { stroke: s.deep, strokeWidth: 1.4, strokeOpacity: 0.5 });
  p.fill([[420, 324], [409, 318], [401, 330], [405, 348], [416, 358], [417, 346]], s.deep, { opacity: 0.55, blur: 1 });
  p.brush([[421, 314], [406, 306], [394, 316], [396, 334], [403, 350]], s.deep, 3.6, undefined, { opacity: 0.55 });
  p.brush([[391, 326], [391, 311], [403, 302]], s.glow, 3, undefined, { opacity: 0.7 });
}
