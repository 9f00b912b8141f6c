// Things with a form: light from the upper left falls on heights, which are drawn in grey.
import { back, written } from './way.js';

/** How bright is what lies flat, in light that comes down at 50 degrees. */
const flat = 0.766;

/** What each brightness looks like: the `tones` of it as red, green, blue and how much it covers. */
const ramp = tones => '<feComponentTransfer>' + ['R', 'G', 'B', 'A'].map((channel, i) =>
  `<feFunc${channel} type="table" tableValues="${tones.map(tone => +Math.min(1, Math.max(0, tone[i])).toFixed(2)).join(' ')}"/>`).join('') + '</feComponentTransfer>';

const brightnessToAlpha = '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0"/>';

/**
 * A thing of one colour whose heights `draw` tells: white is `high` units above black, and above all that nothing is drawn on.
 * Without a colour, there is only light and shade on what lies below. `soft` rounds edges, `grain` is a rough surface, [how fine, how deep],
 * and `gloss` how much it shines, from 0 to 1. No part of it can have a blur or an opacity of its own, but a `fillOpacity`.
 */
export function form(p, { colour, high = 60, soft = 10, grain, gloss = 0, light = '#FFF6DC', shade = '#2A1440', strong = 1 }, draw) {
  const channels = tone => tone.match(/\w\w/g).map((part, i) => parseInt(part, 16) / 255 * p.light[i]);
  const tones = Array.from({ length: 25 }, (_, i) => {
    const over = i / 24 - flat, shine = gloss * Math.max(0, over - 0.12) * 8, tone = channels(over < 0 ? shade : light).map(c => c + (1 - c) * shine);
    const cover = Math.min(1, strong * (over < 0 ? -1.25 : 2.2) * over + shine);
    return colour ? [...channels(colour).map((c, k) => c + (tone[k] - c) * cover), 1] : [...tone, cover];
  });
  const [a, b, c, d] = p.way, isUpright = Math.abs(b) + Math.abs(c) < 0.01 && a > 0 && d > 0, size = isUpright ? 1 : Math.sqrt(Math.abs(a * d - b * c)), n = v => +v.toFixed(4);
  const id = p.define(name => `<filter id="${name}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">`
    + `${brightnessToAlpha}<feGaussianBlur stdDeviation="${n(soft * size)}" result="heights"/>`
    + (grain ? `<feTurbulence type="fractalNoise" baseFrequency="${`${grain[0]}`.split(' ').map(v => n(v / size)).join(' ')}" numOctaves="2" seed="4"/>${brightnessToAlpha}<feComposite in="heights" operator="arithmetic" k1="${grain[1]}" k2="${1 - grain[1] / 2}"/>` : '')
    + `<feDiffuseLighting surfaceScale="${n(high * size)}" diffuseConstant="1" lighting-color="#fff"><feDistantLight azimuth="230" elevation="50"/></feDiffuseLighting><feGaussianBlur stdDeviation="${grain ? 0.8 : 2}"/>`
    + `${colour ? '' : '<feColorMatrix values="1 0 0 0 0 0 1 0 0 0 0 0 1 0 0 1 0 0 0 0"/>'}${ramp(tones)}<feComposite in2="SourceAlpha" operator="in"/></filter>`);
  // Light comes from the same side for what is turned, too.
  if (isUpright) return p.group({ filter: `url(#${id})` }, draw);
  p.body.push(`<g filter="url(#${id})" transform="${written(back(p.way))}"><g transform="${written(p.way)}">`);
  draw();
  p.body.push('</g></g>');
}

/** Cloth that hangs or lies: `ridges` and `valleys` are its folds, as [points, width], and `pattern` draws what is on it. The rest says what `form` explains. */
export function drape(p, outline, fill, { ridges = [], valleys = [], pattern, ...how }) {
  p.fill(outline, fill);
  p.inside(outline, () => {
    pattern?.();
    form(p, { high: 56, soft: 13, shade: '#4A4274', strong: 0.75, ...how }, () => {
      p.fill(outline, '#8C8C8C');
      for (const [points, width] of ridges) p.brush(points, '#FFFFFF', width);
      for (const [points, width] of valleys) p.brush(points, '#000000', width);
    });
  });
}

/** Light on paper that was folded, and lies open again: it has `count` panels from one point to another. */
export function unfolded(p, outline, [x, y, u, v], count) {
  const ridges = Array.from({ length: count + 1 }, (_, i) => [+(i / count).toFixed(3), i % 2 ? '#FFFFFF' : '#606060']);
  form(p, { high: Math.hypot(u - x, v - y) / count * 0.28, soft: 5, grain: [0.015, 0.05], shade: '#6A4A78', strong: 0.8 }, () => p.path(outline, p.linear(x, y, u, v, ...ridges)));
}
