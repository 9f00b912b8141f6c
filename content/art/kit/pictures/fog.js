// A quay in the fog: what stands there is paler the farther it is, until only its shadow is left.
import { dice } from '../curve.js';

const parts = colour => [1, 3, 5].map(i => parseInt(colour.slice(i, i + 2), 16));

/** A colour on its way to another: 0 is the first, 1 the second. */
export const mix = (from, to, t) => { const b = parts(to); return '#' + parts(from).map((v, i) => Math.round(v + (b[i] - v) * t).toString(16).padStart(2, '0')).join(''); };

/** The side of a ferry that lies at the quay and leads away from us, with its decks, its funnel and its lit windows. It's one shadow of the `tone`, which the `mist` takes from below; `at` is what it runs to, and `near` its end beside us. */
export function ferryInFog(p, [tone, mist, lamp], { at = [-260, 655], near = 1800, size = 1, lit = 0.8 } = {}) {
  const [far, eye] = at, point = ([u, h]) => { const s = 1 / (1 + u * 1.5); return [far + (near - far) * s, eye - h * s * size].map(v => +v.toFixed(0)); };
  const side = (list, fill, options) => p.path('M' + list.map(q => point(q).join(' ')).join('L') + 'Z', fill, options), wall = (u, v, low, high) => [[u, low], [u, high], [v, high], [v, low]];
  const shade = t => p.linear(0, eye - 420 * size, 0, eye + 150, [0, mix(tone, mist, t)], [0.55, mix(tone, mist, t + 0.1)], [0.78, mix(tone, mist, 0.8), 0.6], [1, mist, 0]);
  // The funnel and the mast stand behind the deckhouse, with the pennants between them.
  side([[0.27, 380], [0.285, 610], [0.41, 600], [0.43, 380]], shade(0.05)); side(wall(0.284, 0.411, 545, 606), mix(tone, mist, 0), { opacity: 0.6 });
  const [mast, top] = [0.84, 600];
  p.path(`M${point([mast, 120]).join(' ')}L${point([mast, top]).join(' ')}`, 'none', { stroke: mix(tone, mist, 0.1), strokeWidth: 9 });
  p.path(`M${point([0.41, 590]).join(' ')}L${point([mast, top]).join(' ')}L${point([1.1, 170]).join(' ')}M${point([mast, top]).join(' ')}L${point([0.72, 130]).join(' ')}`, 'none', { stroke: mix(tone, mist, 0.3), strokeWidth: 3 });
  let flags = '';
  for (let t = 0.08; t < 0.95; t += 0.1) { const [x, y] = point([0.41 + (mast - 0.41) * t, 590 + (top - 590) * t]), k = 1 - 0.4 * t; flags += `M${x} ${y}l${(-24 * k).toFixed(0)} ${(3 * k).toFixed(0)}l${(10 * k).toFixed(0)} ${(24 * k).toFixed(0)}Z`; }
  p.path(flags, mix(tone, mist, 0.25));
  side([[0, -340], [0, 130], [0.94, 130], [1.12, 180], [1.07, -340]], shade(0));
  side(wall(0.03, 0.76, 130, 268), shade(0.3)); side(wall(0.16, 0.56, 268, 388), shade(0.2));
  // A deck stands out over what is under it.
  for (const [u, v, h] of [[0, 0.94, 130], [0.01, 0.79, 268], [0.13, 0.59, 388]]) side(wall(u, v, h - 5, h + 9), mix(tone, mist, 0.5), { opacity: 0.8 });
  let windows = '', round = '';
  const cut = (u, v, low, high) => { windows += 'M' + wall(u, v, low, high).map(q => point(q).join(' ')).join('L') + 'Z'; };
  for (let u = 0.07; u < 0.72; u += 0.088) { cut(u, u + 0.052, 176, 236); const [x, y] = point([u + 0.026, 206]); p.glow(x, y, 110, 80, lamp, 0.3 * lit); }
  for (let u = 0.2; u < 0.52; u += 0.09) cut(u, u + 0.055, 308, 360);
  for (let u = 0.1; u < 0.8; u += 0.13) { const [x, y] = point([u, 20]); round += `M${x} ${y}h.1`; }
  p.path(windows, lamp, { opacity: +(0.75 * lit).toFixed(2) });
  p.path(round, 'none', { stroke: lamp, strokeWidth: 19, strokeLinecap: 'round', opacity: +(0.5 * lit).toFixed(2) });
}

/** A harbour crane with its hook; the point is the middle of its foot. */
export function crane(p, [x, y], size, tone, flip = false) {
  p.group({ transform: `translate(${x} ${y}) scale(${flip ? -size : size} ${size})` }, () => {
    let bars = 'M-92 0L-46 -430M92 0L46 -430M-46 -430H46';
    for (let k = 0; k < 5; k++) { const w = v => 92 - 46 * v / 430, a = k * 86, b = a + 86; bars += `M${-w(a)} ${-a}L${w(b)} ${-b}M${w(a)} ${-a}L${-w(b)} ${-b}M${-w(b)} ${-b}H${w(b)}`; }
    p.path(bars, 'none', { stroke: tone, strokeWidth: 11 });
    // The jib, from its heel to its head, and the cables that hold it.
    const from = [30, -520], to = [520, -960], at = (t, d) => [from[0] + (to[0] - from[0]) * t + d * 0.67 * (1 - 0.7 * t), from[1] + (to[1] - from[1]) * t + d * 0.74 * (1 - 0.7 * t)].map(v => v.toFixed(0)).join(' ');
    let jib = `M${at(0, -34)}L${at(1, -34)}M${at(0, 34)}L${at(1, 34)}`;
    for (let k = 0; k < 9; k++) jib += `M${at(k / 9, k % 2 ? 34 : -34)}L${at((k + 1) / 9, k % 2 ? -34 : 34)}`;
    p.path(jib, 'none', { stroke: tone, strokeWidth: 9, strokeLinejoin: 'round' });
    p.path('M-110 -430H110V-462H96V-570L40 -610H-96V-462H-110Z', tone);
    p.path('M-60 -600L-30 -740L516 -962M-30 -740L-96 -560M520 -956V-560', 'none', { stroke: tone, strokeWidth: 4 });
    p.path('M504 -566h32v34h-32ZM520 -532v22q24 6 16 28q-10 18 -32 4', 'none', { stroke: tone, strokeWidth: 8, strokeLinecap: 'round' });
  });
}

/** What one sees over the edge of a quay of a boat that is moored there: her wheelhouse, her mast and the nets on it. The point is on the edge. */
export function mooredBoat(p, [x, y], size, [dark, tone, light, lamp]) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path('M-6 0L-3 -620H5L8 0ZM0 -560L-250 -330M0 -600L330 -60M0 -600L-330 -40M0 -380L-190 -300', tone, { stroke: dark, strokeWidth: 5 });
    p.fill([[-4, -540, 'c'], [-120, -430], [-150, -300], [-120, -170], [-40, -120], [-4, -150, 'c']], dark, { opacity: 0.55 });
    let net = '';
    for (let k = 0; k < 8; k++) net += `M${-14 - k * 16} ${-520 + k * 17}Q${-60 - k * 8} ${-330 + k * 14} ${-20 - k * 6} ${-150 + k * 6}M${-8} ${-500 + k * 46}Q-70 ${-470 + k * 46} ${-130 - (k % 4) * 5} ${-400 + k * 34}`;
    p.path(net, 'none', { stroke: tone, strokeWidth: 3, opacity: 0.7 });
    p.path('M90 30V-190H270V30Z', p.linear(90, 0, 270, 0, [0, light], [0.3, tone], [1, dark]));
    p.path('M72 -190L84 -214H276L290 -190Z', dark);
    p.path('M112 -150h58v62h-58ZM190 -150h58v62h-58Z', lamp);
    p.glow(180, -120, 190, 130, lamp, 0.4);
    p.fill([[-330, -30, 'c'], [-200, 0], [60, 4], [330, -48, 'c'], [300, 60, 'c'], [-290, 60, 'c']], p.linear(0, -40, 0, 50, [0, tone], [1, dark]));
    p.stroke([[-330, -32], [-200, -2], [60, 2], [330, -50]], light, 9);
  });
}

/** A street lamp and the halo that the fog gives it; the point is its foot. `stain` is the colour of the halo. */
export function quayLamp(p, [x, y], high, [post, lamp, stain], shine = 1) {
  const k = high / 760, top = y - high;
  for (const [r, o] of [[430, 0.24], [230, 0.4], [110, 0.6]]) p.glow(x, top + 60 * k, r * k, r * k, stain, o * shine);
  p.group({ transform: `translate(${x} ${y}) scale(${k.toFixed(3)})` }, () => {
    p.path('M-30 0L-24 -34H-14L-9 -120L-6 -640H6L9 -120L14 -34H24L30 0Z', post);
    p.path('M-46 -606H46M-24 -150H24', 'none', { stroke: post, strokeWidth: 8, strokeLinecap: 'round' });
    p.path('M-20 -640L-36 -736H36L20 -640Z', lamp);
    p.path('M-20 -640L-36 -736M20 -640L36 -736M0 -640V-736', 'none', { stroke: post, strokeWidth: 5 });
    p.path('M-24 -640H24V-630H-24ZM-44 -734L-20 -766H-6V-784H6V-766H20L44 -734Z', post);
  });
}

/** The wet stones of a quay from its edge at `top` down to us, as one sees them with the horizon at `eye`. `lights` lie on them as [x, y, width, colour]. */
export function wetStones(p, top, eye, [stone, other, joint, sheen], { foot = joint, lights = [], seed = 3 } = {}) {
  const random = dice(seed), slabs = ['', ''];
  let edges = '';
  p.path(`M0 ${top}H1620V1920H0Z`, joint);
  for (let y = top, row = 0; y < 1920; row++) {
    const under = eye + (y - eye) * (row % 3 ? 1.25 : 1.19), gap = (under - y) * 0.018, at = (u, v) => (810 + u * (v - eye) / 100).toFixed(0);
    const reach = 860 * 100 / (y - eye);
    for (let u = -reach - random() * 50; u < reach;) {
      const w = 34 + random() * 34, a = u + 0.45, b = u + w - 0.45, [from, to] = [(y + gap).toFixed(0), (under - gap).toFixed(0)];
      slabs[random() < 0.6 ? 0 : 1] += `M${at(a, y)} ${from}L${at(b, y)} ${from}L${at(b, under)} ${to}L${at(a, under)} ${to}Z`;
      if (random() < 0.75) edges += `M${at(a + 1.5, y)} ${+from + 2}L${at(b - 1.5 - random() * 12, y)} ${+from + 2}`;
      u += w;
    }
    y = under;
  }
  slabs.forEach((d, i) => p.path(d, [stone, other][i]));
  p.path(edges, 'none', { stroke: sheen, strokeWidth: 4, opacity: 0.4 });
  // What shines above them stands on its head in the wet.
  for (const [x, y, w, colour] of lights) {
    p.glow(x, y, w * 1.5, w * 0.5, colour, 0.34); p.glow(x, y + w * 0.3, w * 0.3, w * 0.95, colour, 0.5);
    for (let i = 0; i < 14; i++) { const v = y - w * 0.4 + i * w * 0.1, l = w * (0.25 + random() * 0.5), m = x + (random() - 0.5) * w * 0.3; p.brush([[m - l / 2, v], [m, v + 1], [m + l / 2, v]], colour, 3 + w * 0.012, undefined, { opacity: +(0.5 - i * 0.025).toFixed(2) }); }
  }
  // Water stands where the stones have sunk.
  for (const [x, y, w] of [[500, top + (1920 - top) * 0.36, 190], [1190, top + (1920 - top) * 0.44, 250], [760, top + (1920 - top) * 0.22, 110]]) {
    const shore = Array.from({ length: 14 }, (_, i) => { const r = 0.78 + random() * 0.34; return [x + Math.cos(i * Math.PI / 7) * w * r, y + Math.sin(i * Math.PI / 7) * w * 0.1 * r]; });
    p.fill(shore, p.linear(0, y - w * 0.1, 0, y + w * 0.1, [0, sheen, 0.12], [1, sheen, 0.42]));
    p.stroke(shore.slice(1, 7), sheen, 3, { opacity: 0.5 });
  }
  p.path(`M0 ${top}H1620V1920H0Z`, p.linear(0, top, 0, 1920, [0, foot, 0], [0.4, foot, 0.1], [1, foot, 0.9]));
  p.path(`M0 ${top - 9}H1620V${top + 7}H0Z`, sheen, { opacity: 0.75 }); p.path(`M0 ${top + 7}H1620V${top + 13}H0Z`, joint, { opacity: 0.6 });
}

/** A bollard with a rope round it, whose end lies coiled beside it; the point is the middle of its foot. The rope leads `away`, or nowhere. */
export function bollard(p, [x, y], size, [dark, iron, light, rope], away) {
  const strand = mix(rope, dark, 0.55);
  const cord = (points, width = 17) => { p.stroke(points, strand, width + 5); p.stroke(points, rope, width); p.stroke(points, strand, width * 0.5, { strokeDasharray: '3 13', opacity: 0.7 }); };
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(26, 4, 190, 26, dark, { opacity: 0.55 });
    for (const [w, v] of [[118, 0], [112, -13], [100, -26], [84, -37]]) cord([[-210 - w, v], [-210, v + w * 0.26], [-210 + w, v], [-210, v - w * 0.24], [-210 - w, v]], 15);
    p.fill([[-74, 0], [0, 16], [74, 0], [58, -36], [52, -150], [-52, -150], [-58, -36]], p.linear(-74, 0, 74, 0, [0, iron], [0.28, light], [0.5, iron], [1, dark]));
    p.fill([[-88, -166], [-70, -194], [0, -206], [70, -194], [88, -166], [60, -142], [0, -134], [-60, -142]], p.linear(-88, 0, 88, 0, [0, iron], [0.3, light], [0.55, iron], [1, dark]));
    if (away) cord([[46, -84], ...away]);
    for (const v of [-104, -82, -60]) cord([[-57, v], [0, v + 17], [57, v]]);
    cord([[-54, -62], [-90, -30], [-140, -6], [-200, 24]]);
  });
}
