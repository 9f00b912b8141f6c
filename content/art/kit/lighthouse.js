// Saltmere's lighthouse from afar: white with two red bands, under a red dome. It stands on a cape of chalk, which falls into the sea on the left.
import { dice } from './curve.js';
import { form } from './form.js';

/** Its foot is in the middle of `at`. By night its lamp is `lit`, or out. */
export function lighthouse(p, [x, y], height, { lit = false } = {}) {
  const white = p.linear(-120, 0, 130, 0, [0, '#FFF8EC'], [0.45, '#E8DDDA'], [1, '#9C90AC']), red = p.linear(-120, 0, 130, 0, [0, '#D9605A'], [0.45, '#BE474C'], [1, '#70304E']), iron = lit ? '#8A6F8C' : '#3A3350';                       // its gallery stands out from the night
  const half = v => 78 + 50 * (v + 800) / 800, ring = (from, to, fill) => p.path(`M${-half(from)} ${from}Q0 ${from + 22} ${half(from)} ${from}L${half(to)} ${to}Q0 ${to + 22} ${-half(to)} ${to}Z`, fill);
  p.group({ transform: `translate(${x} ${y}) scale(${(height / 1060).toFixed(4)})` }, () => {
    ring(-800, 0, white);
    ring(-660, -460, red);
    ring(-300, -120, red);
    for (const v of [-720, -390, -50]) p.path(`M-14 ${v}V${v - 34}Q0 ${v - 56} 14 ${v - 34}V${v}Z`, lit ? '#FFD98A' : '#4A4160');
    p.path('M-78 -800L-112 -846H112L78 -800Q0 -780 -78 -800Z', iron);
    p.path('M-62 -846H62V-950H-62Z', lit ? '#FFF0B8' : p.linear(-62, 0, 62, 0, [0, '#D8ECF2'], [0.5, '#8FB4C6'], [1, '#4E6688']));
    p.path('M-62 -846V-950M-22 -846V-950M22 -846V-950M62 -846V-950M-112 -846V-886M112 -846V-886M-112 -884H112', 'none', { stroke: iron, strokeWidth: 9 });
    p.path('M-84 -946Q-70 -1012 0 -1026Q70 -1012 84 -946Q0 -930 -84 -946Z', red);
    p.path('M0 -1024V-1060', 'none', { stroke: iron, strokeWidth: 9, strokeLinecap: 'round' });
  });
}

const top = [[-260, 180, 'c'], [-200, 156], [-160, 139], [-122, 94], [-90, 44], [-55, 14], [0, 0], [70, 4], [160, 29], [270, 22], [380, 54], [510, 44], [645, 72, 'c']];

/** The cape with the lighthouse, as one sees it from the sea and from the harbour. The tower's foot is at `at`, and the water 180 `size`s below it. `land`: its colours at the top and at the water;
 * `chalk` lies in the light, and `shade` between it. */
export function cape(p, [x, y], size, { land, chalk, shade, lit, height = 195 * size }) {
  const random = dice(23), place = ([u, v, ...more]) => [x + u * size, y + v * size, ...more];
  const high = u => { const k = top.findIndex(q => q[0] > u), [a, b] = [top[k - 1], top[k]]; return a[1] + (b[1] - a[1]) * (u - a[0]) / (b[0] - a[0]); };
  const outline = [...top, [645, 180, 'c']].map(place);
  p.fill(outline, p.linear(0, y, 0, y + 180 * size, [0, land[0]], [1, land[1]]));
  // The chalk has broken off in buttresses, and grass hangs over its edge.
  const face = [...Array.from({ length: 30 }, (_, i) => { const u = -236 + i * 30; return [u, high(u) + 13 + random() * 13 + (i % 2) * 5]; }), [645, 190, 'c'], [-236, 190, 'c']].map(place);
  p.inside(outline, () => {
    p.fill(face, p.linear(0, y + 20 * size, 0, y + 180 * size, [0, chalk], [0.6, chalk], [1, shade]));
    p.inside(face, () => form(p, { high: 34 * size, soft: +(2.6 * size).toFixed(1), light: chalk, shade }, () => {
      p.fill(face, '#808080');
      for (let u = -230; u < 640;) {
        const w = 8 + random() ** 2 * 46, lean = random() * 16 - 4, low = 120 + random() * 80, way = [[u + lean, high(Math.max(-250, u)) + 4], [u, low * 0.6], [u - lean, low]].map(place);
        p.brush(way, '#FFFFFF', +(w * size).toFixed(1), t => 0.25 + 0.75 * t);
        p.brush(way.map(([a, b]) => [a + w * 0.62 * size, b]), '#000000', +(w * 0.4 * size).toFixed(1));
        u += w * 0.9;
      }
    }));
  });
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {                  // the keeper's cottage
    p.path('M26 -22H86V14H26Z', chalk);
    p.path('M20 -20L30 -42H82L92 -20Z', '#A84E5C');
    p.path('M36 -10h7v10h-7zM52 -10h7v10h-7zM68 -10h7v10h-7z', lit ? '#FFD98A' : '#5A5A78');
  });
  lighthouse(p, place([0, 5]), height, { lit });
}
