// Things that people hold.
import { cloth } from './cloth.js';
import { box, dice } from './curve.js';
import { form } from './form.js';

/** Water that flies off something, from a point in all directions of a fan. */
export function spray(p, [x, y], reach, count, seed = 3) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const a = random() * 2 * Math.PI, r = reach * (0.25 + 0.75 * random()), s = 2 + random() * 3.5, [u, v] = [Math.cos(a), Math.sin(a)], at = [x + u * r, y + v * r * 0.8], far = [at[0] + u * s * 4, at[1] + v * s * 4];
    p.fill([[...at, 'c'], [far[0] - v * s, far[1] + u * s], [far[0] + u * s, far[1] + v * s], [far[0] + v * s, far[1] - u * s]], '#BFDCFA', { opacity: +(0.4 + random() * 0.4).toFixed(2) });
    p.ellipse(far[0] - s * 0.2, far[1] - s * 0.3, +(s * 0.4).toFixed(1), +(s * 0.4).toFixed(1), '#FFFFFF', { opacity: 0.85 });
  }
}

/** The enamel of the mug with the H. */
export const hers = { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' };

/** A mug with its handle on the left; `letter` is painted on it. */
export function mug(p, [x, y], size = 1, { tone = { base: '#F6EFE2', dark: '#BFB3B8', light: '#FFFFFF' }, steam = false, letter } = {}) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.stroke([[-34, -24], [-66, -26], [-66, 22], [-34, 26]], tone.dark, 15);
    p.stroke([[-34, -24], [-66, -26], [-66, 22], [-34, 26]], tone.base, 10);
    cloth(p, tone, [[-40, -50, 'c'], [40, -50, 'c'], [37, 40], [26, 52], [-26, 52], [-37, 40]], { from: [-40, 0], to: [44, 0], rim: false });
    p.ellipse(0, -50, 40, 9, '#4A2C26');
    p.stroke([[-40, -50], [0, -41], [40, -50]], '#2F5391', 5);
    if (letter) p.path({ A: 'M-13 28L0 -18L13 28M-8 12H8', H: 'M-11 -18V28M11 -18V28M-11 5H11' }[letter], 'none', { stroke: '#2F5391', strokeWidth: 7, strokeLinecap: 'round' });
    if (steam) p.moves('waft', [0, -60], 4.4, () => { for (const k of [-14, 12]) p.stroke([[k, -66], [k - 12, -92], [k + 8, -118], [k - 4, -146]], '#fff', 9, { opacity: 0.35, blur: 4 }); });
  });
}

/** The flame of a match or a candle, with its foot at [0, 0]. */
export const burning = p => p.moves('flicker', [0, 0], 1.3, () => {
  p.fill([[0, -112, 'c'], [24, -46], [0, 0], [-22, -44]], '#FF9E3D');
  p.fill([[0, -78, 'c'], [13, -34], [0, -4], [-12, -32]], '#FFF6D0');
});

/** A lantern that hangs from its ring at the point, with the light that it gives. */
export function lantern(p, [x, y], size = 1) {
  p.glow(x, y + 110 * size, 330 * size, 330 * size, '#FFC966', 0.55);
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path('M-34 52Q0 -40 34 52', 'none', { stroke: '#3A2A33', strokeWidth: 6 });
    p.fill([[-40, 62, 'c'], [-22, 34], [22, 34], [40, 62, 'c']], '#4A3640');
    p.fill([[-34, 62, 'c'], [34, 62, 'c'], [38, 150, 'c'], [-38, 150, 'c']], '#FFE6A6');
    p.moves('flicker', [0, 139], 1.5, () => { p.ellipse(0, 112, 13, 27, '#FF9E3D', { opacity: 0.9 }); p.ellipse(0, 118, 7, 16, '#FFF8DE'); });
    for (const k of [-34, 0, 34]) p.stroke([[k, 62], [k * 1.1, 150]], '#4A3640', 6);
    p.fill([[-46, 148, 'c'], [46, 148, 'c'], [42, 172, 'c'], [-42, 172, 'c']], '#4A3640');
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

/** High grass down to the picture's lower edge, in which somebody sits. `tones`: from the farthest to the nearest blades. */
export function highGrass(p, tones) {
  p.path('M0 1640H1620V1920H0Z', tones.at(-1));
  for (const y of [1660, 1790, 1930]) grass(p, [0, y], [1620, y], 200, { count: 260, seed: y, tones });
}

/** A red bicycle from the side, its front wheel to the right; it stands on the point. */
export function bicycle(p, [x, y], size = 1) {
  const red = { base: '#C23A3A', dark: '#7A1F2E', light: '#EE7A62' };
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    for (const wheel of [-330, 330]) {
      let spokes = '';
      for (let i = 0; i < 18; i++) { const a = i * Math.PI / 9; spokes += `M${wheel} -210L${Math.round(wheel + Math.cos(a) * 196)} ${Math.round(-210 + Math.sin(a) * 196)}`; }
      p.path(spokes, 'none', { stroke: '#B9B2C8', strokeWidth: 2.5, opacity: 0.7 });
      p.ellipse(wheel, -210, 202, 202, 'none', { stroke: '#2A2238', strokeWidth: 20 });
      p.ellipse(wheel, -210, 188, 188, 'none', { stroke: '#CFC7DA', strokeWidth: 6 });
      p.ellipse(wheel, -210, 14, 14, '#CFC7DA');
      // The mudguard.
      p.path(`M${wheel - 200} -290A222 222 0 0 1 ${wheel + 170} -355`, 'none', { stroke: red.dark, strokeWidth: 16, strokeLinecap: 'round' });
    }
    const frame = 'M-330 -210L-60 -190L-130 -520M-60 -190L250 -500M-118 -460L250 -520M-330 -210L-118 -460M330 -210L236 -600';
    p.path(frame, 'none', { stroke: red.dark, strokeWidth: 26, strokeLinecap: 'round', strokeLinejoin: 'round' });
    p.path(frame, 'none', { stroke: red.base, strokeWidth: 18, strokeLinecap: 'round', strokeLinejoin: 'round' });
    p.path('M-112 -466L246 -524M-56 -200L246 -502', 'none', { stroke: red.light, strokeWidth: 5, strokeLinecap: 'round', opacity: 0.8 });
    p.path('M-130 -520L-142 -580M236 -600L232 -640M232 -640C210 -690 130 -660 112 -630M232 -640C270 -690 330 -650 340 -620', 'none', { stroke: '#CFC7DA', strokeWidth: 13, strokeLinecap: 'round' });
    p.path('M112 -630L90 -600M340 -620L344 -586', 'none', { stroke: '#4A3038', strokeWidth: 24, strokeLinecap: 'round' });
    p.fill([[-230, -596], [-200, -618], [-130, -612], [-50, -604, 'c'], [-60, -588], [-130, -574], [-210, -568]], '#5A3840');
    // One pedal.
    p.ellipse(-60, -190, 44, 44, 'none', { stroke: '#CFC7DA', strokeWidth: 10 });
    p.path('M-60 -190L-10 -110', 'none', { stroke: '#CFC7DA', strokeWidth: 12, strokeLinecap: 'round' });
    p.path('M-40 -108H24', 'none', { stroke: '#2A2238', strokeWidth: 18, strokeLinecap: 'round' });
  });
}

/** A bowl of soup with its spoon. */
export function soup(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(0, 56, 110, 18, '#0C1430', { opacity: 0.5, blur: 8 });
    cloth(p, { base: '#D8C7AC', dark: '#7E6A66', light: '#FFF1D2' }, [[-100, -20, 'c'], [-84, 26], [-40, 56, 'c'], [40, 56, 'c'], [84, 26], [100, -20, 'c']], { from: [-110, -20], to: [90, 40], rim: false });
    p.ellipse(0, -20, 100, 24, '#F4E6CC');
    p.ellipse(0, -17, 86, 18, '#B9692F');
    p.ellipse(-24, -20, 40, 7, '#DE9A55', { opacity: 0.7 });
    p.stroke([[30, -18], [96, -58], [150, -82]], '#C9C4D8', 9);
  });
}

/** A table, from its far edge towards us. */
export function table(p, y, wood = { base: '#B98050', dark: '#6E4230', light: '#E2B27C' }) {
  p.fill([[0, y, 'c'], [1620, y, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, y, 0, 1920, [0, wood.light], [0.2, wood.base], [1, wood.dark]));
  form(p, { high: 40, soft: 3, grain: ['0.0022 0.034', 0.2], light: wood.light, shade: wood.dark, strong: 0.8 }, () => { for (const [v, h] of [[0, 66], [70, 120], [194, 200], [398, 320], [722, 1200]]) p.path(box(-20, y + v, 1660, h), '#C0C0C0'); });
}

/** A wooden beam with its grain, lengthwise from the left to the right; `wood` has its colour, and that of its shade and of the light on it. */
export function timber(p, [x, y, w, h], { base, dark, light }) {
  form(p, { colour: base, high: h * 0.9, soft: +(h * 0.16).toFixed(1), grain: ['0.004 0.11', 0.2], light, shade: dark }, () => { p.path(box(x, y, w, h), '#707070'); p.path(box(x + h * 0.1, y + h * 0.2, w - h * 0.2, h * 0.5), '#C8C8C8'); });
}
