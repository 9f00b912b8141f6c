import { dice, ribbon } from './curve.js';
import { turned, turn } from './turn.js';

/** The outline of skull and jaw, from the crown round the right side to the chin and back. */
export function outline(look) {
  const h = look.head;
  // [half width, height, how far the turn moves both sides: a chin stands out, a jaw's corners don't]
  const half = [[56, 165, 0], [94, 204, 0], [104, 262, 0], [100, 318, 0], [h.cheek + 3, 362, 1], [(h.cheek * 1.7 + h.jaw) / 2.7 + 2, 396, 3],
    [h.jaw, h.jawY, 7], [(h.jaw + h.chin) / 2 + (look.man ? 4 : 1), (h.jawY + h.chinY) / 2 + 7, 13], [h.chin, h.chinY - 3, 17]];
  const side = k => half.map(([x, y, turned]) => [450 + k * x - turned, y]);
  return [[450, 156], ...side(1), [433, h.chinY], ...side(-1).reverse()];
}

function ear(p, look, side) {
  const s = look.skin, x = side > 0 ? 549 : 347, k = side > 0 ? 1 : -0.62;
  const at = points => points.map(([u, v, c]) => [x + u * k, 340 + v, c]);
  p.fill(at([[-8, -30], [8, -40], [22, -30], [23, -6], [14, 20], [4, 38], [-8, 34]]), side > 0 ? s.shade : s.base);
  p.brush(at([[2, -26], [14, -28], [16, -8], [8, 14]]), s.deep, 5, undefined, { opacity: 0.6 });
  p.brush(at([[3, -8], [9, -2], [4, 12]]), s.deep, 5, undefined, { opacity: 0.5 });
}

/** A nose can have a `hump`, and be `bent` since it was broken. */
function nose(p, look) {
  const s = look.skin, m = look.man, { width: w, y, hump = 0, bent = 0 } = look.nose, ridge = m ? 4 : 3;
  const at = points => turned(points.map(([u, v, c]) => [u + bent * Math.exp(-(((v - 366) / 20) ** 2)) + (v < 372 ? hump * 0.4 : 0), v, c]), 8);
  // The side away from the light is one plane; a man's begins at his brow.
  p.fill(at([...m ? [[ridge + 14, 314, 'c'], [ridge + 2, 326]] : [[ridge + 3, 338, 'c']], [ridge + 1, 356], [ridge + 1, y - 22], [w * 0.5, y - 11], [w * 0.5, y + 1, 'c'], [w - 1, y + 1], [w + 1, y - 7], [w * 0.8, y - 17], [ridge + 8 + hump * 0.5, 362], [ridge + 8, 338]]), s.shade, { opacity: m ? 0.8 : 0.55, blur: 0.8 });
  // The underside, with both nostrils.
  p.fill(at([[-w * 0.74, y - 2, 'c'], [-w * 0.3, y - 1], [0, y + 1.5], [w * 0.4, y - 1], [w * 0.9, y - 2, 'c'], [w * 0.5, y + 4.5], [0, y + 7], [-w * 0.4, y + 4]]), s.deep, { opacity: m ? 0.62 : 0.5, blur: 0.5 });
  for (const k of [-1, 1]) p.fill(at([[k * w * 0.24, y + 1.5], [k * w * 0.46, y - 2], [k * w * 0.74, y - 0.5], [k * w * 0.5, y + 2.5]]), s.line, { opacity: 0.6 });
  p.brush(at([[w - 2, y - 13], [w + 2, y - 6], [w - 1, y + 1]]), s.deep, m ? 2.8 : 2.2, undefined, { opacity: 0.6 });
  if (m) p.brush(at([[-w + 2, y - 10], [-w - 0.5, y - 5], [-w + 2, y]]), s.deep, 2.4, undefined, { opacity: 0.4 });
  p.brush(at([[-2, 340], [-2.5, 364], [-2, y - 24]]), s.light, m ? 6 : 5, undefined, { opacity: 0.8, blur: 1 });
  p.ellipse(...at([[-2.5, y - 12]])[0].slice(0, 2), +(2 + w * 0.12).toFixed(1), 3.4, s.glow, { opacity: 0.9, blur: 0.6 });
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
    // Stubble is a warm shadow that grows towards the jaw.
    return p.inside(skull, () => p.fill([...jaw(1, 0), ...inner], p.linear(0, m - 44, 0, h.chinY, [0, b.colour, 0], [0.6, b.colour, 0.8], [1, b.colour]), { opacity: +(b.opacity * 0.75).toFixed(2), blur: 1.6 * b.blur }));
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

/** How deep the lines of a face are: what years leave, from 0 to 1, and what laughing does. */
export const worn = ({ age = 0, laughs = 0 }) => ({ deep: age < 0.5 ? 0 : (age - 0.3) / 0.7, laughs: Math.max(laughs, age < 0.5 ? 0 : age) });

function lines(p, look) {
  const s = look.skin, n = look.nose, m = look.lips, { deep, laughs } = worn(look), faint = (most, k = deep) => ({ opacity: +(most * k).toFixed(2) });
  for (const k of [-1, 1]) {
    // From the nose past the mouth: a soft fold with a line in it.
    const fold = turned([[k * (n.width + 6), n.y - 8], [k * (n.width + 18), n.y + 10], [k * (m.width / 2 + 10), m.y - 2]]);
    p.brush(fold, s.deep, 10, undefined, { ...faint(0.5, Math.max(look.age ?? 0, laughs)), blur: 2.5 });
    p.brush(fold, s.deep, 3, undefined, faint(0.5, laughs));
    const x = look.eyes.apart + look.eyes.width / 2, y = look.eyes.y;
    for (const [dy, l] of [[-4, -7], [3, 0], [10, 8]]) p.brush(turned([[k * (x + 5), y + dy], [k * (x + 12), y + dy + l * 0.6], [k * (x + 18), y + dy + l]]), s.deep, 2.8, undefined, faint(0.66, laughs));
    if (!deep) continue;
    const a = look.eyes.apart, h = look.eyes.height;
    // Bags under the eyes, lids that have grown heavy, and hollow cheeks.
    p.fill(turned([[k * (a - 26), y + 13], [k * a, y + 17], [k * (a + 27), y + 11], [k * (a + 18), y + 24], [k * a, y + 28], [k * (a - 20), y + 23]]), s.shade, { ...faint(0.55), blur: 2 });
    p.brush(turned([[k * (a - 26), y + 18], [k * (a - 4), y + 27], [k * (a + 24), y + 19]]), s.deep, 3.2, undefined, faint(0.62));
    p.brush(turned([[k * (a - 6), y - h - 9], [k * (a + 20), y - h - 5], [k * (a + 35), y - 1]]), s.shade, 8, undefined, { ...faint(0.7), blur: 1.4 });
    p.fill(turned([[k * 82, 366], [k * 62, 388], [k * 58, 420], [k * 74, 426], [k * 86, 396]]), s.shade, { ...faint(0.6), blur: 5 });
  }
  if (deep) for (const [y, w] of [[268, 46], [283, 56], [297, 48]]) p.brush(turned([[-w, y + 3], [-w * 0.3, y - 1], [w * 0.3, y + 1], [w, y + 2]]), s.deep, 3, undefined, faint(0.42));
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
      p.glow(...turn(side * 64, 390), 42, 27, s.blush, look.man ? 0.16 : 0.22);
    }
    p.glow(...turn(-66, 364), 26, 15, s.glow, 0.36);
    p.ellipse(...turn(0, h.chinY - 18), 17, 8, s.light, { opacity: 0.8, blur: 4 });
    p.stroke(skull.slice(3, 8), '#A38AFF', 8, { opacity: 0.22, blur: 2.5 });
  });
  nose(p, look);
  if (look.freckles) {
    const random = dice(5);
    for (let i = 0; i < look.freckles; i++) {
      const x = ((i + random()) / look.freckles * 2 - 1) * 80, y = 384 + (random() + random() - 1) * 16 - Math.abs(x) * 0.08, size = +(0.9 + random() * 0.9).toFixed(1);
      p.ellipse(...turn(x, y), size, size, s.deep, { opacity: +(0.25 + random() * 0.3).toFixed(2) });
    }
  }
  if (look.mole) p.ellipse(...turn(...look.mole), 3, 3, s.line, { opacity: 0.85 });
  if (look.age || look.laughs) p.inside(skull, () => lines(p, look));
  if (look.beard) beard(p, look, skull);
}
