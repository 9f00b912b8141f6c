import { turned, turn } from './turn.js';

/** The outline of skull and jaw, from the crown round the right side to the chin and back. */
export function outline(look) {
  const h = look.head;
  // [half width, height, how much more of the near cheek the turn shows]
  const half = [[56, 165, 0], [94, 204, 0], [105, 262, 0], [101, 318, 3], [h.cheek, 362, 13], [h.cheek - 8, 392, 13],
    [h.jaw, h.jawY, 9], [(h.jaw + h.chin) / 2 + 2, (h.jawY + h.chinY) / 2 + 7, 4], [h.chin, h.chinY - 3, 0]];
  const centre = y => 450 - 17 * Math.min(1, Math.max(0, (y - 290) / 130));
  const right = half.map(([x, y, near]) => [centre(y) + x + near, y]);
  const left = half.map(([x, y]) => [centre(y) - x, y]).reverse();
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
  const s = look.skin, n = look.nose, w = n.width, y = n.y;
  const at = (points, depth) => turned(points, depth);
  p.fill(at([[9, 318], [13, 345], [w * 0.7, y - 22], [w + 2, y - 8], [w - 2, y], [8, y - 3], [7, y - 20], [5, 350]], 8),
    s.shade, { opacity: 0.55, blur: 3 });
  p.fill(at([[-w * 0.75, y], [0, y - 5], [w * 0.85, y - 1], [w * 0.5, y + 7], [0, y + 9], [-w * 0.45, y + 6]], 8), s.shade, { opacity: 0.9 });
  p.brush(at([[w * 0.35, y + 2], [w * 0.62, y - 2], [w * 0.85, y + 1]], 8), s.line, 4, undefined, { opacity: 0.6 });
  p.brush(at([[-w * 0.35, y + 2], [-w * 0.58, y - 1.5], [-w * 0.78, y + 1]], 8), s.line, 3.4, undefined, { opacity: 0.5 });
  p.brush(at([[w - 1, y - 14], [w + 3, y - 6], [w, y + 1]], 8), s.deep, 2.6, undefined, { opacity: 0.6 });
  p.brush(at([[-2, 335], [-3, y - 40], [-3, y - 24]], 10), s.light, 7, undefined, { opacity: 0.75, blur: 2 });
  p.ellipse(...turn(-3, y - 14, 14), 6, 4.5, s.glow, { opacity: 0.85, blur: 1.2 });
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
      p.ellipse(...turn(side * 64, 392), 27, 17, s.blush, { opacity: 0.42, blur: 9 });
    }
    p.ellipse(...turn(-68, 366), 17, 9, s.glow, { opacity: 0.6, blur: 5 });
    p.ellipse(...turn(0, h.chinY - 18), 17, 8, s.light, { opacity: 0.8, blur: 4 });
    p.stroke([[556, 300], [547, 360], [530, 402], [500, 440]], '#A38AFF', 5, { opacity: 0.35, blur: 2 });
  });
  nose(p, look);
}
