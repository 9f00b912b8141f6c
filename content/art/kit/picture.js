import { shape, line, ribbon } from './curve.js';
import { wayThrough } from './way.js';

/** One SVG layer. Ids carry the layer's name, so that layers can also be put into one document. */
export class Picture {
  constructor(name, width = 900, height = 1500) {
    Object.assign(this, { name, width, height, defs: [], body: [], count: 0, blurs: new Map(), light: [1, 1, 1], way: [1, 0, 0, 1, 0, 0] });
  }

  /** Draws with all points moved by `bend`, or by nothing. */
  bent(bend, draw) {
    const before = this.bend;
    this.bend = bend;
    draw();
    this.bend = before;
  }

  define(make) {
    const id = `${this.name}${++this.count}`;
    this.defs.push(make(id));
    return id;
  }

  stops(list) {
    return list.map(([at, colour, opacity]) =>
      `<stop offset="${at}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`).join('');
  }

  /** A gradient from one canvas point to another; stops are [offset, colour, opacity]. */
  linear(x1, y1, x2, y2, ...stops) {
    return `url(#${this.define(id => `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${this.stops(stops)}</linearGradient>`)})`;
  }

  radial(cx, cy, r, ...stops) {
    return `url(#${this.define(id => `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="${r}">${this.stops(stops)}</radialGradient>`)})`;
  }

  /** A tile that fills an area again and again, turned by degrees. */
  pattern(width, height, content, angle = 0) {
    return `url(#${this.define(id => `<pattern id="${id}" patternUnits="userSpaceOnUse" width="${width}" height="${height}"${angle ? ` patternTransform="rotate(${angle.toFixed(0)})"` : ''}>${content}</pattern>`)})`;
  }

  blur(size) {
    if (!this.blurs.has(size))
      this.blurs.set(size, this.define(id => `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${size}"/></filter>`));
    return this.blurs.get(size);
  }

  attributes(options) {
    const { blur, ...rest } = options;
    if (blur) rest.filter = `url(#${this.blur(blur)})`;
    return Object.entries(rest).filter(([, v]) => v !== undefined)
      .map(([k, v]) => ` ${k.replace(/[A-Z]/g, c => '-' + c.toLowerCase())}="${v}"`).join('');
  }

  path(d, fill, options = {}) {
    this.body.push(`<path d="${d}" fill="${fill}"${this.attributes(options)}/>`);
  }

  fill(points, colour, options) { this.path(shape(points, this.bend), colour, options); }

  stroke(points, colour, width, options = {}) {
    this.path(line(points, this.bend), 'none', { stroke: colour, strokeWidth: width, strokeLinecap: 'round', ...options });
  }

  brush(points, colour, width, profile, options) { this.path(ribbon(points, width, profile, this.bend), colour, options); }

  ellipse(x, y, rx, ry, fill, options = {}) {
    const [cx, cy] = this.bend?.([x, y]) ?? [x, y];
    this.body.push(`<ellipse cx="${+cx.toFixed(1)}" cy="${+cy.toFixed(1)}" rx="${rx}" ry="${ry}" fill="${fill}"${this.attributes(options)}/>`);
  }

  /** A soft spot that fades towards its edge. */
  glow(cx, cy, rx, ry, colour, opacity) {
    const id = this.define(i => `<radialGradient id="${i}">${this.stops([[0, colour, +opacity.toFixed(2)], [0.4, colour, +(opacity * 0.68).toFixed(2)], [1, colour, 0]])}</radialGradient>`);
    this.ellipse(cx, cy, +rx.toFixed(1), +ry.toFixed(1), `url(#${id})`);
  }

  /** A lamp that is out of focus: a disc with a bright rim. */
  disc(cx, cy, r, colour) {
    const id = this.define(i => `<radialGradient id="${i}">${this.stops([[0, colour, 0.34], [0.72, colour, 0.42], [0.88, colour, 0.6], [1, colour, 0]])}</radialGradient>`);
    this.ellipse(cx, cy, +r.toFixed(1), +r.toFixed(1), `url(#${id})`);
  }

  /** A group; `bend` is explained at `bent`. What goes out of focus together is a tile that fills the picture once: the game would paint whole what is clipped, soft or half transparent in a blurred group. */
  group({ bend = this.bend, blur, ...options }, draw) {
    const from = this.body.length, before = this.way;
    if (!blur) this.body.push(`<g${this.attributes(options)}>`);
    this.way = wayThrough(options.transform, before);
    this.bent(bend, draw);
    this.way = before;
    if (!blur) return this.body.push('</g>');
    const room = 60, width = this.width + 2 * room, height = this.height + 2 * room, drawn = this.body.splice(from).join('');
    const tile = this.define(id => `<pattern id="${id}" patternUnits="userSpaceOnUse" x="${-room}" y="${-room}" width="${width}" height="${height}"><g transform="translate(${room} ${room})">${drawn}</g></pattern>`);
    this.path(`M${-room} ${-room}h${width}v${height}h${-width}Z`, `url(#${tile})`, { blur, ...options });
  }

  /** Draws in the light of a place: each colour is multiplied by `light`, [red, green, blue]. */
  lit(light, draw) {
    const from = [this.defs.length, this.body.length], before = this.light;
    this.light = before.map((l, i) => l * light[i]);                                // painted pictures take it from there
    draw();
    this.light = before;
    const colour = text => text.replace(/#([0-9a-f]{6}|[0-9a-f]{3})\b/gi, (_, c) => '#' + (c.length === 3 ? [...c].map(d => d + d) : c.match(/../g))
      .map((part, i) => Math.min(255, Math.round(parseInt(part, 16) * light[i])).toString(16).padStart(2, '0')).join(''));
    for (const [i, list] of [this.defs, this.body].entries()) for (let k = from[i]; k < list.length; k++) list[k] = list[k].replace(/(fill|stroke|stop-color)="#[^"]*"/g, colour);
  }

  /** Draws only inside the shape (points or path data); with the rule "evenodd", what lies in two of its parts is outside. */
  inside(outline, draw, rule) {
    const d = typeof outline === 'string' ? outline : shape(outline, this.bend);
    const id = this.define(i => `<clipPath id="${i}"><path d="${d}"${rule ? ` clip-rule="${rule}"` : ''}/></clipPath>`);
    this.group({ clipPath: `url(#${id})` }, draw);
  }

  /** What moves by itself in the game, about a point: `motion` is one of ../backgrounds/motions.json, and takes so many `seconds`. */
  moves(motion, [x, y], seconds, draw) {
    this.group({ id: `${this.name}${++this.count}`, 'data-moves': `${motion} ${seconds} ${+x.toFixed(1)} ${+y.toFixed(1)}` }, draw);
  }

  /** Rain or another kind of particles that fall in the game before all of the picture. */
  falls(kind) { this.define(id => `<g id="${id}" data-falls="${kind}"/>`); }

  content() {
    // What was defined twice is written once.
    const first = new Map(), same = new Map(), id = d => /id="([^"]*)"/.exec(d)[1];
    const known = text => text.replace(/url\(#([^)]*)\)/g, (_, name) => `url(#${same.get(name) ?? name})`);
    for (const d of this.defs) {
      const what = d.replace(/ id="[^"]*"/, '');
      if (first.has(what)) same.set(id(d), first.get(what));
      else first.set(what, id(d));
    }
    const defs = this.defs.filter(d => !same.has(id(d)));
    return `<defs>${known(defs.join(''))}</defs>${known(this.body.join('\n'))}`;
  }

  toString() {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${this.width} ${this.height}">\n${this.content()}\n</svg>\n`;
  }
}
