import { dice, ribbon } from './curve.js';
import { turned, turn } from './turn.js';

/** The outline of skull and jaw, from the crown round the right side to the chin and back. */
export function outline(look) {
  const h = look.head;
  // [half width, height, how much more of the near cheek the turn shows]
  const half = [[56, 165, 0], [94, 204, 0], [105, 262, 0], [101, 318, 3], [h.cheek, 362, 12], [(h.cheek * 1.7 + h.jaw) / 2.7, 396, 12],
    [h.jaw, h.jawY, 9], [(h.jaw + h.chin) / 2 + (look.man ? 4 : 1), (h.jawY + h.chinY) / 2 + 7, 4], [h.chin, h.chinY - 3, 0]];
  const away = y => Math.min(1, Math.max(0, (y - 290) / 130)), centre = y => 450 - 17 * away(y);
  const right = half.map(([x, y, near]) => [centre(y) + x + near, y]);
  const left = half.map(([x, y]) => [centre(y) - x * (1 - 0.05 * away(y)), y]).reverse();
  return [[450, 156], ...right, [433, h.chinY], ...left];
}

function ear(p, look, side) {
  const s = look.skin, x = side > 0 ? 549 : 347, k = side > 0 ? 1 : -0.62;
  const at = points => points.map(([u, v, c]) => [x + u * k, 340 + v, c]);
  p.fill(at([[-8, -30], [8, -40], [22, -30], [23, -6], [14, 20], [4, 38], [-8, 34]]), side > 0 ? s.shade : s.base);
  p.brush(at([[2, -26], [14, -28], [16, -8], [8, 14]]), s.deep, 5, undefined, { opacity: 0.6 });
  p.brush(at([[3, -8], [9, -2], [4, 12]]), s.deep, 5, undefined, { opacity: 0.5 });
}

function nose(p, look) {
  const s = look.skin, { width: w, y } = look.nose, at = points => turned(points, 8);
  // One quiet shadow: down the side away from the light and under the tip.
  p.fill(at([[7, 322], [12, 346], [w * 0.62, y - 20], [w, y - 8], [w - 2, y + 1], [4, y - 1], [6, y - 22], [5, 350]]), s.shade, { opacity: 0.5, blur: 3 });
  p.fill(at([[-w * 0.62, y - 1], [-w * 0.2, y + 0.5], [w * 0.3, y + 0.5], [w * 0.78, y - 1.5], [w * 0.42, y + 4.5], [0, y + 6], [-w * 0.34, y + 4]]), s.deep, { opacity: 0.62, blur: 0.9 });
  p.brush(at([[w - 1, y - 12], [w + 2.5, y - 5], [w - 1, y + 1]]), s.deep, 2.4, undefined, { opacity: 0.32, blur: 0.7 });
  p.brush(at([[-2, 338], [-3, y - 40], [-3, y - 22]]), s.light, 7, undefined, { opacity: 0.7, blur: 2 });
  p.glow(...turn(-3, y - 12, 14), 8, 7, s.glow, 0.9);
}

/** Stubble or a beard: `beard` is { colour, opacity, blur, full }. */
function beard(p, look, skull) {
  const b = look.beard, h = look.head, m = look.lips.y, top = b.full ? 0 : 4;
  const inner = turned([[-h.cheek + 5, 372], [-h.cheek + 16, 402], [-56, m - 15 + top], [-30, m - 22], [0, m - 18], [30, m - 22], [56, m - 15 + top], [h.cheek - 10, 402], [h.cheek + 3, 372]]);
  // From cheek to cheek under the chin; a full beard stands a little off the jaw.
  const jaw = (reach, drop) => {
    const points = skull.filter(([, y]) => y > 340).map(([x, y]) => [433 + (x - 433) * (y > 390 ? reach : Math.min(reach, 1)), y + (y > 420 ? drop : 0)]);
    return points.map((q, i) => i === 0 || i === points.length - 1 ? [...q, 'c'] : q);
  };
  if (!b.full) {
    // Stubble is a warm shadow on the skin.
    return p.inside(skull, () => p.fill([...jaw(1, 0), ...inner], look.skin.deep, { opacity: +(b.opacity * 0.7).toFixed(2), blur: 2.4 * b.blur }));
  }
  const area = [...jaw(1.02, 6), ...inner];
  // Clean against what is behind it, soft towards the cheeks.
  p.inside([...jaw(1.02, 6), [340, 300], [530, 300]], () => p.fill([...jaw(1.12, 20), ...inner], b.colour, { opacity: b.opacity, blur: b.blur }));
  const random = dice(7);
  let hairs = '';
  for (let i = 0; i < 90; i++) {
    const a = Math.PI * (0.02 + 0.96 * random()), r = 0.74 + random() * 0.3;
    const x = 434 + Math.cos(a) * (h.cheek + 2) * r, y = 396 + Math.sin(a) * (h.chinY - 392) * r;
    hairs += ribbon([[x, y], [x + (x - 434) * -0.04, y + 8], [x + (x - 434) * -0.1, y + 15]], 2.6);
  }
  p.inside(area, () => p.path(hairs, b.light, { opacity: 0.4, blur: 0.6 }));
}

function lines(p, look) {
  const s = look.skin, a = look.age, n = look.nose, deep = a < 0.65 ? 0 : (a - 0.4) / 0.6, faint = most => ({ opacity: +(most * deep).toFixed(2) });
  for (const k of [-1, 1]) {
    p.brush(turned([[k * (n.width + 7), n.y - 8], [k * (n.width + 20), n.y + 12], [k * (n.width + 23), n.y + 30]]), s.deep, 10, undefined, { opacity: +(0.5 * a).toFixed(2), blur: 2.5 });
    if (!deep) continue;
    const x = look.eyes.apart + look.eyes.width / 2, y = look.eyes.y;
    for (const [dy, l] of [[-4, -7], [3, 0], [10, 8]]) p.brush(turned([[k * (x + 5), y + dy], [k * (x + 12), y + dy + l * 0.6], [k * (x + 17), y + dy + l]]), s.deep, 2.6, undefined, faint(0.6));
    p.brush(turned([[k * (look.eyes.apart - 24), y + 19], [k * look.eyes.apart, y + 25], [k * (look.eyes.apart + 24), y + 18]]), s.deep, 3, undefined, faint(0.5));
    p.brush(turned([[k * 44, look.lips.y + 4], [k * 48, look.lips.y + 16], [k * 46, look.lips.y + 26]]), s.deep, 3, undefined, faint(0.5));
  }
  if (deep) for (const [y, w] of [[272, 50], [286, 58]]) p.brush(turned([[-w, y + 3], [0, y - 2], [w, y + 3]]), s.deep, 3, undefined, faint(0.4));
}

/** Skull, ears, nose and the skin's light and shade; eyes, brows and mouth lie on top. */
export function drawHead(p, look) {
  const s = look.skin, skull = outline(look), h = look.head;
  ear(p, look, -1);
  ear(p, look, 1);
  p.fill(skull, p.linear(350, 220, 560, 440, [0, s.light], [0.45, s.base], [1, s.base]));
  p.inside(skull, () => {
    // The side turned from the light: one clean shadow from temple to chin.
    p.fill([[575, 200], [540, 250], [534, 310], [541, 352], [528, 388], [498, 428], [462, h.chinY - 10], [430, h.chinY + 2], [440, 500], [600, 480]], s.shade, { opacity: 0.8, blur: 2.5 });
    // Under the hair.
    p.fill([[330, 150], [330, 300], [348, 262], [380, 226], [450, 208], [520, 226], [552, 270], [570, 310], [580, 150]], s.shade, { opacity: 0.5, blur: 7 });
    for (const side of [-1, 1]) {
      p.ellipse(...turn(side * 49, look.eyes.y - 12), 36, 17, s.shade, { opacity: 0.4, blur: 7 });
      p.glow(...turn(side * 64, 390), 42, 27, s.blush, look.man ? 0.2 : 0.36);
    }
    p.glow(...turn(-66, 364), 26, 15, s.glow, 0.36);
    p.ellipse(...turn(0, h.chinY - 18), 17, 8, s.light, { opacity: 0.8, blur: 4 });
    p.stroke(skull.slice(3, 8), '#A38AFF', 8, { opacity: 0.22, blur: 2.5 });
  });
  nose(p, look);
  if (look.man) p.inside(skull, () => {
    // Hollow cheeks, a firm jaw, and the dip of the chin.
    p.fill([[346, 372], [362, 392], [384, 424], [372, 440], [348, 410]], s.shade, { opacity: 0.45, blur: 5 });
    p.fill([[548, 368], [528, 392], [496, 428], [506, 446], [546, 412]], s.shade, { opacity: 0.5, blur: 5 });
    p.glow(429, h.chinY - 9, 7, 9, s.deep, 0.2);
  });
  if (look.freckles) {
    const random = dice(5);
    for (let i = 0; i < look.freckles; i++) {
      const x = ((i + random()) / look.freckles * 2 - 1) * 80, y = 384 + (random() + random() - 1) * 16 - Math.abs(x) * 0.08, size = +(0.9 + random() * 0.9).toFixed(1);
      p.ellipse(...turn(x, y), size, size, s.deep, { opacity: +(0.25 + random() * 0.3).toFixed(2) });
    }
  }
  if (look.mole) p.ellipse(...turn(...look.mole), 3, 3, s.line, { opacity: 0.85 });
  if (look.age) lines(p, look);
  if (look.beard) beard(p, look, skull);
}
