import { dice, ribbon, sample } from './curve.js';
import { worn } from './head.js';

/**
 * The face's edge from the hairline to the throat, as somebody is seen who looks to the right. A nose can have a `hump`, and `reach` farther than others.
 * Who `kisses` puts out their lips, and the nose lies aside.
 */
function edge(look, kisses) {
  const m = look.man, y = look.lips.y, chin = look.head.chinY, { y: n, hump = 0, reach = 0 } = look.nose, firm = (look.head.chin - 18) / 3;
  const full = Math.min(3, (look.lips.lower - 9) * 0.6), lips = [[m ? 549 : 547, y - 16], [551, y - 10], [554 + full, y - 4], [548, y + 1, 'c'], [552 + full, y + 6], [550 + full / 2, y + 13], [546, y + 20]];
  const points = m
    ? [[504, 208], [531, 238], [543, 276], [547, 304], [540, 330], [549 + hump, 353], [560 + hump, 376], [570 + reach, n - 11], [567 + reach, n + 1], [551, n + 8, 'c'], ...lips, [546 + firm, chin - 19], [545 + firm, chin - 6], [526 + firm, chin + 5]]
    : [[502, 206], [530, 238], [541, 276], [542, 304], [534, 331], [539 + hump, 353], [548 + hump, 373], [560 + reach, n - 13], [557 + reach, n - 3], [548, n + 5, 'c'], ...lips, [547, chin - 15], [542, chin - 4], [522, chin + 4]];
  if (!kisses) return points;
  // Both mouths end at one line, so that neither hides the other; no gap is left beneath the noses, and chins give way.
  const flat = [[557, y - 18], [554, y - 11], [553, y - 7], [554, y + 1], [553, y + 9], [550, y + 14], [547, y + 21]], first = points.indexOf(lips[0]);
  return [...points.slice(0, first).map(([x, v, c]) => [v > n + 4 ? x + 9 : v > 350 ? x - 8 * (v - 350) / (n - 340) : x, v, c]), ...flat, ...points.slice(first + 7).map(([x, v]) => [x - 4, v])];
}

/** Skull and jaw from the side. */
export function sideOutline(look, kisses) {
  const chin = look.head.chinY, jaw = look.man ? [[488, chin + 3], [456, chin - 10], [434, chin - 30], [424, chin - 70]] : [[484, chin + 1], [452, chin - 16], [430, chin - 42], [421, chin - 76]];
  return [...edge(look, kisses), ...jaw, [396, 396], [348, 392], [314, 356], [299, 304], [302, 240], [334, 188], [390, 160], [452, 166]];
}

/** The skull runs down into the neck in one line, behind the ear. */
function nape(p, { skin: s, man }) {
  const k = man ? 0 : 10;
  p.fill([[440, 360, 'c'], [306, 336, 'c'], [317, 366], [335 + k / 2, 398], [352 + k, 425], [358 + k, 456, 'c'], [408, 456, 'c'], [446, 424, 'c']], p.linear(0, 430, 0, 456, [0, s.base], [1, s.base, 0]));
}

/** The same line further down into the collar, which comes over it. */
export function drawNeck(p, { skin: s, man }) {
  const k = man ? 0 : 10;
  p.fill([[352 + k, 420, 'c'], [358 + k, 452], [363 + k, 480], [382 + k, 520, 'c'], [420, 520, 'c'], [420, 420, 'c']], p.linear(378, 0, 420, 0, [0, s.base], [1, s.base, 0]));
}

/** As large as from the front, with the same lashes, lids and colours. */
function eye(p, look, { closed, glad, sad }) {
  const s = look.skin, e = look.eyes, b = look.brows, lash = e.lash ?? '#2A1420', plain = look.man || look.plain, n = v => +v.toFixed(1);
  const y = e.y + 2, t = e.tilt, back = 528 - e.width * 0.66, h = e.height * (glad ? 0.84 : sad ? 0.9 : 1), low = (e.low ?? e.height * 0.56) - (glad ? 3 : 0);
  const crease = [[back - 1, y - t - 6], [back + 12, y - h * 0.84 - 7], [513, y - h - 8], [528, y - h * 0.84 - 5]], brush = t => t < 0.3 ? 0.2 + 0.8 * t / 0.3 : 1 - 0.45 * (t - 0.3);
  if (closed) {
    // Tender lids rest on the lower ones; a laugh pushes them up.
    const isTight = closed === 'tight', line = isTight ? [[back, y + 8], [back + 12, y + 1], [512, y - 1], [526, y + 4]] : glad ? [[back, y + 6], [back + 12, y - 4], [511, y - 6], [526, y + 2]] : [[back, y - t + 4], [back + 11, y + low - 1], [512, y + low + 2], [527, y + low * 0.5]];
    p.fill([...crease, ...line.slice(1).reverse()], s.lid ?? s.light, { opacity: 0.55, blur: 1.2 });
    p.fill([[back, y - 2], [back + 14, y - h * 0.5], [526, y - h * 0.4], ...line.slice(1).reverse()], e.shadow ?? s.deep, { opacity: plain ? 0.16 : 0.26, blur: 2.5 });
    p.brush([[back - (plain ? 2 : 8), line[0][1] - (plain ? 0 : 4)], ...line], lash, plain ? 4.8 : 6.8, brush);
    if (isTight) for (const [from, to] of [[-4, -12], [3, 2], [9, 15]]) p.brush([[back - 3, y + from], [back - 18, y + to]], s.deep, 3.4, undefined, { opacity: 0.6 });
    if (!plain) p.path([[510, 3, 7], [518, 7, 6], [525, 9, 3]].map(([x, u, v], i) => { const from = line[2][1] + (i === 2 ? line[3][1] - line[2][1] : i ? -1 : 1); return ribbon([[x, from], [x + u * 0.6, from + v * 0.8], [x + u, from + v]], 3.4, q => 1 - q); }).join(''), lash);
  } else {
    const upper = [[back, y - t + 3, 'c'], [back + 11, y - h * 0.68], [512, y - h], [526, y - h * 0.78, 'c']], white = [...upper, [529, y - 3], [524, y + low * 0.8, 'c'], [506, y + low]];
    p.fill([...crease, ...upper.slice(1).reverse()], e.shadow ?? s.deep, { opacity: plain ? 0.2 : 0.32, blur: 1.5 });
    p.fill(white, '#FCF4EF');
    p.inside(white, () => {
      const r = e.iris, cy = y + low - r + 1.5, [light, middle, dark] = e.colours;
      p.ellipse(519, cy, n(r * 0.56), r, p.radial(519, cy + r * 0.4, n(r * 1.3), [0, light], [0.5, middle], [0.78, dark], [1, dark]));
      p.ellipse(522, cy, n(r * 0.25), n(r * 0.44), '#1B1020');
      p.brush(upper.map(([u, v]) => [u, v + 3]), '#5A2C40', 9, undefined, { opacity: 0.32, blur: 1.5 });
      p.ellipse(516, cy - r * 0.3, n(r * 0.17), n(r * 0.26), '#fff');
      p.ellipse(522, cy + r * 0.45, n(r * 0.1), n(r * 0.12), '#fff', { opacity: 0.6 });
    });
    p.brush([...plain ? [] : [[back - 8, y - t - 3]], ...upper.map(([u, v]) => [u, v - 0.5])], lash, plain ? 5 : 7.5, brush);
    if (!plain) p.path([[517, 9, -8], [523, 11, -7]].map(([x, u, v]) => ribbon([[x, y - h * 0.94], [x + u * 0.6, y - h * 0.98 + v * 0.3], [x + u, y - h * 0.9 + v]], 3.8, q => 1 - q)).join(''), lash);
    p.brush([[back + 6, y + low * 0.72], [506, y + low + 1], [523, y + low * 0.8]], s.line, 2.2, undefined, { opacity: 0.5 });
    if (sad) p.brush([[500, y + low - 2], [512, y + low - 1.5], [523, y + low * 0.6]], '#fff', 3.4, undefined, { opacity: 0.75 });
  }
  p.brush(crease, s.line, 2, undefined, { opacity: 0.5 });
  if (glad) p.brush([[back + 2, y + low + 6], [504, y + low + 9], [520, y + low + 5]], s.deep, 3, undefined, { opacity: 0.26, blur: 0.8 });
  const isTender = closed === true && !sad, up = e.y - b.above + (closed === 'tight' ? 6 : isTender ? -3 : 0), worry = closed === 'tight' ? -0.6 : sad ? 1 : isTender ? 0.35 : 0;
  const brow = [[back - 5, up + 5 + 4 * worry], [back + 8, up - b.arch * 0.45 + 3 * worry], [509, up - b.arch + 2 * worry], [527, up - b.arch * 0.4 - 5 * worry], [closed === 'tight' ? 533 : 540, up + 3 - 10 * worry]];
  p.brush(brow, p.linear(back, 0, 542, 0, [0, b.colour, 0.95], [0.7, b.colour, 0.9], [1, b.colour, 0.5]), b.thick, t => 0.1 + 0.9 * Math.min(1, t * 1.4) ** 0.8 * (t > 0.85 ? 1 - (t - 0.85) * 3 : 1), { blur: 0.5 });
}

/** Path data of short hairs; `grow` gives [x, y, dx, dy] for each number. */
export const hairs = (count, grow) => Array.from({ length: count }, (_, i) => { const [x, y, u, v] = grow(i); return `M${x.toFixed(0)} ${y.toFixed(0)}l${u.toFixed(1)} ${v.toFixed(1)}`; }).join('');

/** A full beard has an edge of its own on the cheek and stands a little off the chin; stubble is a warm shadow with short hairs. */
function beard(p, look, skull, kisses) {
  const b = look.beard, y = look.lips.y, chin = look.head.chinY, random = dice(11);
  const cheek = [[426, 346, 'c'], [443, 350, 'c'], [444, 378], [458, 402], [484, y - 19], [508, y - 20], [530, y - 26], [kisses ? 544 : 551, y - 22, 'c']], out = kisses ? 10 : 0;
  const jaw = [[558 - out, chin - 20], [555 - out, chin + 1], [530, chin + 12], [488, chin + 11], [450, chin - 2], [424, chin - 30], [416, 400], [420, 370]];
  // It reaches the lips, which lie on it.
  const area = [...cheek, ...kisses ? [[548, y - 10], [552, y - 2], [551, y + 8], [546, y + 16]] : [[553, y - 9], [556, y - 2], [554, y + 8], [552, y + 16]], ...jaw];
  const grown = (count, from = 0) => hairs(count, () => { const t = random(), x = 424 + t * 132, top = 384 + t * 40; return [x, top + (from + (1 - from) * random()) * (chin + 8 - top), 3 + t * 3, 9 - t * 2]; });
  const draw = (d, colour, options) => p.path(d, 'none', { stroke: colour, strokeWidth: 1.8, strokeLinecap: 'round', ...options });
  if (!b.full) {
    return p.inside(skull, () => {
      p.fill(area, b.colour, { opacity: +(b.opacity * 0.75).toFixed(2), blur: 1.6 * b.blur });
    });
  }
  p.fill(area, p.linear(436, 352, 500, chin + 16, [0, look.tone.dark], [0.3, b.colour], [0.6, b.colour], [1, look.tone.dark]));
  p.inside(area, () => { draw(grown(130), b.light, { strokeWidth: 1.7, opacity: 0.5 }); draw(grown(60, 0.3), look.tone.deep, { strokeWidth: 2.2, opacity: 0.4 }); });
  // Hairs that leave the edge, towards the cheek and under the jaw.
  const edges = [...sample(cheek.slice(1), 44), ...sample(jaw.slice(0, 6), 36)];
  draw(hairs(80, i => { const [u, v] = edges[i]; return [u - 4 + random() * 6, v - 5 + random() * 6, 2 + random() * 3, 3 + random() * 5]; }), b.colour, { strokeWidth: 1.3 });
}

function mouth(p, look, { glad, sad, kisses, closed }) {
  const m = look.lips, y = m.y, up = Math.min(12, m.upper + 2), low = Math.min(14, m.lower + 2), c = y - (glad ? 6 : sad ? -2.5 : 2.5), back = kisses ? 528 : 526;
  if (closed === 'tight') {
    // Pressed together, lips are only seen as a narrow edge on both sides of the line.
    p.brush([[530, y - 0.5], [543, y - 3], [560, y - 3]], m.dark, 5, t => t ** 0.5);
    p.brush([[530, y + 3], [543, y + 4], [560, y + 4]], m.colour, 6, t => t ** 0.5);
    p.brush([[521, y + 3], [534, y + 0.5], [560, y + 0.5]], m.line, 2.6, t => 0.5 + 0.5 * t);
    p.glow(520, y + 4, 7, 8, look.skin.deep, 0.5);
    return;
  }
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

function lines(p, look) {
  const s = look.skin, y = look.eyes.y + 2, n = look.nose, m = look.lips, { deep, laughs } = worn(look), line = (points, most, k = deep) => p.brush(points, s.deep, 2.8, undefined, { opacity: +(most * k).toFixed(2) });
  for (const [dy, l] of [[-3, -7], [4, 1], [10, 9]]) line([[482, y + dy], [474, y + dy + l * 0.6], [467, y + dy + l]], 0.6, laughs);
  line([[538, n.y - 4], [524, n.y + 10], [517, m.y - 4]], 0.6, laughs);
  if (!deep) return;
  p.fill([[492, y + 12], [508, y + 15], [526, y + 10], [520, y + 23], [506, y + 27], [494, y + 21]], s.shade, { opacity: +(0.55 * deep).toFixed(2), blur: 2 });
  line([[492, y + 17], [506, y + 26], [523, y + 18]], 0.6);
  p.fill([[470, 372], [492, 392], [500, 424], [484, 432], [466, 404]], s.shade, { opacity: +(0.6 * deep).toFixed(2), blur: 5 });
  line([[521, m.y + 9], [517, m.y + 19], [522, m.y + 29]], 0.4);
  for (const v of [267, 282, 296]) line([[498, v + 2], [520, v - 2], [538, v]], 0.42);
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
  if (look.age || look.laughs) lines(p, look);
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
