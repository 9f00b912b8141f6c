// Full pictures of several people at a place: see README.md.
import { readFileSync } from 'node:fs';
import { lamps } from './lamps.js';
import { Picture } from './picture.js';

const svg = file => readFileSync(new URL(`../backgrounds/${file}`, import.meta.url), 'utf8');
const inner = file => svg(file).replace(/<\?xml[^>]*>|<svg[^>]*>|<\/svg>\s*$/g, '');

export class Scene {
  /** `light` is what falls on the people, [red, green, blue]. */
  constructor(name, { light = [1, 1, 1] } = {}) {
    this.light = light;
    this.p = new Picture(name, 1620, 1920);
  }

  /** Another drawing as the place: `zoom` times closer, with its point `at` in the middle, and out of focus by `blur`. `also` draws what else belongs to the place. */
  place(file, { zoom = 1, at = [810, 960], blur = 0, dark = 0 } = {}, also) {
    const { p } = this, within = (v, half) => Math.max(half / zoom, Math.min(2 * half - half / zoom, v));
    at = [within(at[0], 810), within(at[1], 960)];
    this.ground(() => {
      p.path('M0 0H1620V1920H0Z', '#241A3C');
      p.group({ transform: `translate(${810 - at[0] * zoom} ${960 - at[1] * zoom}) scale(${zoom})`, blur }, () => {
        p.body.push(`<use href="../${file}"/>`);
        also?.();
      });
      if (blur > 2) for (const [x, y, size, colour] of lamps[file] ?? []) p.disc(810 + (x - at[0]) * zoom, 960 + (y - at[1]) * zoom, size * zoom * (16 + 4 * blur), colour);
      if (dark) p.path('M0 0H1620V1920H0Z', '#140C28', { opacity: dark });
    });
  }

  /** Draws the place, which is farther than all that follows. */
  ground(draw) {
    this.p.group({ 'data-place': '' }, draw);
    this.hasGround = true;
  }

  /** Lets a shade lie still over all that moves, or a wall behind it. */
  shade(draw) { this.p.group(this.hasGround ? { 'data-light': 'shade' } : {}, draw); }

  /** What is seen from a blow on, and stays ("marks") or is gone at once ("flashes"). */
  struck(how, draw) { this.p.group({ 'data-light': how }, draw); }

  /** A soft light that "breathes" or "flickers" in the game. */
  shine(how, cx, cy, rx, ry, colour, opacity) {
    this.p.group({ 'data-light': how }, () => this.p.glow(cx, cy, rx, ry, colour, opacity));
  }

  group(transform, draw) { this.p.group({ transform }, () => this.p.lit(this.light, draw)); }

  /** Another drawing, which takes the light of this one, without the parts of some names. */
  lend(file, light = this.light, without = []) {
    this.p.lit(light, () => this.p.body.push(without.reduce((text, id) => text.replace(new RegExp(`<g id="${id}">[^]*?</g>`), ''), inner(file))));
  }

  /** A thing of the stories, as it is held up there; `size` is its width. */
  item(id, [x, y], size, angle = 0) {
    this.group(`translate(${x} ${y}) rotate(${angle}) scale(${size / 600}) translate(-300 -300)`, () => this.p.body.push(`<svg width="600" height="600" viewBox="${/viewBox="([^"]*)"/.exec(svg(`../items/${id}.svg`))[1]}">${inner(`../items/${id}.svg`)}</svg>`));
  }

  /** Lets the lower part of the picture and its corners sink a little into a night; `opacity`: how dark that is. */
  sink(colour = '#140C28', opacity = 0.75) {
    const { p } = this;
    this.shade(() => {
      p.path('M0 1180H1620V1920H0Z', p.linear(0, 1180, 0, 1800, [0, colour, 0], [1, colour, +(0.3 * opacity).toFixed(2)]));
      p.path('M0 0H1620V1920H0Z', p.radial(810, 720, 1120, [0.52, colour, 0], [1, colour, 0.25]));
    });
  }

  /** Leaves in the dark what is farther than `reach` from a light. */
  dim([x, y], reach, colour = '#0A0616', opacity = 0.9) {
    this.shade(() => this.p.path('M0 0H1620V1920H0Z', this.p.radial(x, y, reach, [0.2, colour, 0], [0.6, colour, opacity * 0.55], [1, colour, opacity])));
  }

  /** The people of a picture, as ../studio has painted them, in the light of this one, and `things` before them. `looks` are
   * those that the heroine has there for good; without them, the game shows the ones that she wears. */
  painted(picture, things, looks) {
    const [folder, name] = picture.split('/');
    const filter = `url(#${this.p.define(id => `<filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix values="${this.light.map((l, i) => `${'0 '.repeat(i)}${l} ${'0 '.repeat(4 - i)}`).join('')}0 0 0 1 0"/></filter>`)})`;
    const layers = JSON.parse(readFileSync(new URL(`../backgrounds/${folder}/people/${name}.json`, import.meta.url)));
    const isOnly = new Set(layers.filter(layer => layer.kind === 'outfit').map(layer => layer.look)).size === 1;          // she has it on there, whatever she wears elsewhere
    const put = ({ file, kind, look, x, y, width, height }) => this.p.group(look && !looks && !(isOnly && kind === 'outfit') ? { ['data-' + kind]: look } : {},
      () => file && this.p.body.push(`<image href="${file}" x="${x}" y="${y}" width="${width}" height="${height}" filter="${filter}"/>`));
    layers.filter(layer => layer.kind === 'still').forEach(layer => this.shade(() => put(layer)));
    // Hands that lie on a thing come after it.
    layers.filter(layer => !['still', 'before'].includes(layer.kind) && (!looks || !layer.look || looks.includes(layer.look))).forEach(put);
    if (things) this.group(undefined, things);
    layers.filter(layer => layer.kind === 'before').forEach(put);
  }
}
