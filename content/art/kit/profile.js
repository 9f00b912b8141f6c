import { dice, ribbon } from './curve.js';

/** The face's edge from the hairline to the throat, as somebody is seen who looks to the right. Who `kisses` puts out their lips, and the nose lies aside. */
function edge(look, kisses) {
  const m = look.man, y = look.lips.y, chin = look.head.chinY, n = look.nose.y;
  const points = m
    ? [[508, 214], [534, 250], [543, 288], [545, 312], [538, 334], [549, 358], [561, 380], [572, n - 6], [568, n + 6], [551, n + 9, 'c'], [550, y - 12], [557, y - 3], [548, y + 1, 'c'], [556, y + 9], [548, y + 18], [557, chin - 22], [551, chin - 3], [526, chin + 6]]
    : [[506, 212], [534, 248], [543, 286], [542, 312], [533, 336], [542, 358], [555, 377], [567, n - 9], [564, n + 1], [549, n + 5, 'c'], [548, y - 12], [558, y - 4], [547, y + 1, 'c'], [556, y + 10], [544, y + 18], [550, chin - 17], [543, chin - 2], [520, chin + 4]];
  return kisses ? points.map(([x, v, c]) => [x + (v > n + 10 && v < y + 14 ? 5 : v > 360 && v < n + 10 ? -8 * (v - 360) / (n - 350) : 0), v, c]) : points;
}

/** Skull and jaw from the side. */
export function sideOutline(look, kisses) {
  const chin = look.head.chinY, m = look.man;
  return [...edge(look, kisses), [486, chin + 2], [448, chin - 16], [420, chin - 44], [404, 396], [380, 390], [345, 372], [318, 312], [322, 236], [362, 178], [430, 156], [476, 176]].map(q => m && q[0] < 400 ? [q[0] - 4, ...q.slice(1)] : q);
}

function eye(p, look, { closed, glad }) {
  const s = look.skin, y = look.eyes.y + 4, lash = look.eyes.lash ?? '#2A1420', b = look.brows;
  p.fill([[500, y - 8], [514, y - 20], [534, y - 16], [536, y + 2], [514, y + 6]], s.shade, { opacity: 0.45, blur: 3 });
  if (closed) {
    const bow = glad ? -7 : 5;
    p.brush([[496, y - 1], [509, y + 3 + bow], [524, y + 3 + bow * 0.8], [534, y - 2]], lash, look.man ? 4.5 : 6, t => 0.25 + 0.75 * Math.sin(Math.PI * t) ** 0.6);
    if (!look.man) for (const [x, d] of [[517, 7], [525, 9], [532, 9]]) p.brush([[x, y + 4 + bow * 0.7], [x + 4, y + 7 + bow * 0.7], [x + d, y + 8 + bow * 0.7]], lash, 3, t => 1 - t);
    p.brush([[498, y - 12], [514, y - 14], [530, y - 11]], s.line, 2, undefined, { opacity: 0.4 });
  } else {
    const white = [[496, y + 2, 'c'], [510, y - 10], [526, y - 13], [532, y - 11, 'c'], [529, y], [531, y + 9, 'c'], [514, y + 9]];
    p.fill(white, '#FCF4EF');
    p.inside(white, () => {
      p.ellipse(526, y - 2, 6.5, 12, look.eyes.colours[1]);
      p.ellipse(528.5, y - 2, 3.6, 6.5, '#1B1020');
      p.ellipse(525, y - 6, 2, 2.6, '#fff');
    });
    p.brush([[494, y + 3], [509, y - 11], [525, y - 15], [536, y - 14]], lash, look.man ? 5 : 6.5, t => 0.3 + 0.7 * t);
    if (!look.man) p.brush([[528, y - 15], [537, y - 17], [543, y - 22]], lash, 4, t => 1 - t);
  }
  const up = y - b.above - 6;
  p.brush([[490, up + 7], [506, up - b.arch * 0.6], [524, up - 1], [539, up + 7]], b.colour, b.thick * 0.95, t => 0.35 + 0.65 * Math.sin(Math.PI * (0.2 + t * 0.7)), { opacity: 0.92 });
}

function beard(p, look, skull) {
  const b = look.beard, y = look.lips.y, chin = look.head.chinY;
  const area = [[406, 372, 'c'], [424, 376], [440, 410], [478, y - 12], [520, y - 24], [553, y - 21, 'c'], [562, y - 8, 'c'], [540, y - 1], [528, y + 2], [540, y + 8], [556, y + 13, 'c'], [560, chin - 14], [552, chin + 8], [520, chin + 16], [470, chin + 10], [424, chin - 24], [402, 410]];
  if (!b.full) return p.inside(skull, () => p.fill(area, b.colour, { opacity: b.opacity * 0.7, blur: 6 }));
  p.fill(area, b.colour, { opacity: 0.95, blur: 0.8 });
  const random = dice(11);
  let hairs = '';
  for (let i = 0; i < 60; i++) {
    const t = random(), x = 416 + t * 130, v = 396 + t * 40 + random() * (chin - 400 - t * 30);
    hairs += ribbon([[x, v], [x + 3, v + 8], [x + 3, v + 16]], 2.6);
  }
  p.inside(area, () => p.path(hairs, b.light ?? b.colour, { opacity: 0.45 }));
}

/** The head of somebody who looks to the right: `closed` eyes, which may be `glad`, and lips that `kisses` puts out. Ears and hair come from `sideHair`. */
export function drawProfile(p, look, { closed = false, glad = false, kisses = false, blush = 0.3 } = {}) {
  const s = look.skin, skull = sideOutline(look, kisses), y = look.lips.y, m = look.lips, n = look.nose.y;
  // What lies behind the face is a little darker along its edge.
  p.fill(skull, s.line, { opacity: 0.34, blur: 6 });
  p.fill(skull, p.linear(560, 220, 400, 460, [0, s.light], [0.4, s.base], [1, s.base]));
  p.inside(skull, () => {
    p.fill([[400, 380], [430, 440], [486, look.head.chinY - 16], [560, look.head.chinY - 4], [560, 540], [380, 520]], s.shade, { opacity: 0.75, blur: 4 });
    p.fill([[330, 160], [420, 330], [452, 300], [494, 250], [520, 226], [560, 160]], s.shade, { opacity: 0.4, blur: 8 });
    p.glow(492, 388, 40, 27, s.blush, look.man ? blush * 0.7 : blush);
    p.glow(510, 368, 22, 12, s.glow, 0.4);
    // Nostril and the wing of the nose.
    p.brush([[548, n - 16], [541, n - 6], [546, n + 3], [553, n + 2]], s.deep, 3, undefined, { opacity: 0.6 });
    p.brush([[555, n + 2], [561, n], [566, n + 1]], s.deep, 3.4, undefined, { opacity: 0.6 });
    p.brush([[552, 350], [563, 374], [570, n - 10]], s.glow, 4, undefined, { opacity: 0.7, blur: 1 });
  });
  if (look.beard) beard(p, look, skull);
  p.inside(skull, () => {
    p.fill([[530, y + 1, 'c'], [541, y - 6], [551, y - 10], [562, y - 5], [556, y + 1, 'c']], m.dark);
    p.fill([[530, y + 1, 'c'], [546, y + 1], [560, y, 'c'], [562, y + 9], [551, y + 14], [540, y + 9]], m.colour);
    p.brush([[525, y - 0.5], [538, y + 1.5], [552, y + 1]], m.line, 3, t => 0.5 + 0.5 * t);
  });
  eye(p, look, { closed, glad });
  if (look.freckles) {
    const random = dice(5);
    for (let i = 0; i < look.freckles / 2; i++) p.ellipse(480 + random() * 64, 366 + random() * 26, 1.2, 1.2, s.deep, { opacity: 0.4 });
  }
}

export function sideEar(p, look) {
  const s = look.skin;
  p.fill([[404, 372], [396, 350], [392, 326], [404, 312], [422, 316], [427, 336], [418, 356], [414, 374]], s.base, { stroke: s.deep, strokeWidth: 1.5, strokeOpacity: 0.5 });
  p.brush([[402, 340], [402, 324], [414, 322], [418, 336], [410, 352]], s.deep, 4, undefined, { opacity: 0.55 });
}
