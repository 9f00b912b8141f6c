// The ground that one stands on out of doors: it comes towards us, and what grows on it grows with it.
import { dice, shape } from '../curve.js';
import { form } from '../form.js';

/** How much bigger things are at `y` than where the ground begins. */
const nearness = (y, top) => 0.16 + 0.84 * ((y - top) / (1920 - top)) ** 1.15;

/** The colour of blades from `top` down to `low`: they have the sun far off, and are in the shade at our feet. */
const sinking = (p, top, low, tone, foot) => p.linear(0, top, 0, low, [0, tone], [0.4, tone], [1, foot]);

/** Grass from `top` down to us. `tones` are its far edge, its middle, its foot, what is lit and what is in the shade; `flowers` are the tones of those. */
export function meadow(p, top, tones, { edge = [[0, top], [1620, top]], flowers = [], tufts = 210, seed = 5 } = {}) {
  const [far, middle, foot, lit, shade] = tones, random = dice(seed);
  p.fill([...edge.map(([x, y], i) => i % (edge.length - 1) ? [x, y] : [x, y, 'c']), [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, top, 0, 1920, [0, far], [0.3, middle], [1, foot]));
  // Light and shade lie on it in long patches.
  for (let i = 0; i < 16; i++) { const y = top + 40 + random() ** 1.3 * 760, k = nearness(y, top); p.ellipse(random() * 1620, y, 130 + 520 * k, 10 + 90 * k, i % 2 ? lit : shade, { opacity: 0.3, blur: 18 }); }
  const blades = ['', '', ''];
  for (let i = 0; i < tufts; i++) {
    const y = top + 16 + (i / tufts) ** 1.4 * (1900 - top), k = nearness(y, top), x = random() * 1620, tone = Math.floor(random() * 3);
    for (let b = 0; b < 6; b++) { const u = x + (b - 2.5) * 9 * k, lean = (b - 2.5) * 8 * k + (random() - 0.5) * 12 * k, high = (40 + random() * 52) * k, w = 5 * k; blades[tone] += `M${(u - w).toFixed(1)} ${y.toFixed(0)}q${w.toFixed(1)} ${(-high * 0.6).toFixed(0)} ${(lean + w).toFixed(1)} ${(-high).toFixed(0)}q${(w - lean * 0.5).toFixed(1)} ${(high * 0.5).toFixed(0)} ${(w - lean).toFixed(1)} ${high.toFixed(0)}Z`; }
  }
  blades.forEach((d, i) => p.path(d, sinking(p, top, 1750, [lit, middle, shade][i], foot), { opacity: 0.85 }));
  flowers.forEach((tone, f) => {
    for (let i = 0; i < 26; i++) { const y = top + 50 + random() ** 1.2 * 640, k = nearness(y, top), x = random() * 1620; for (const [u, v] of [[0, 0], [10, 5], [-9, 6], [2, 12]]) p.ellipse(x + u * k * 1.6, y + v * k - f, +(6.5 * k + 0.8).toFixed(1), +(5 * k + 0.7).toFixed(1), tone); }
  });
}

/** Flowers that grow in drifts, nearer ones larger: each drift is [x, y, width]. */
export function drifts(p, list, tones, seed = 3) {
  const random = dice(seed);
  for (const [x, y, w] of list) {
    const r = 3 + (y - 900) / 110, heads = tones.map(() => '');
    let stalks = '';
    for (let i = 0; i < 26; i++) {
      const u = x + (random() + random() - 1) * w, v = y + (random() - 0.5) * w * 0.3, high = r * (2.6 + random() * 3);
      stalks += `M${u.toFixed(0)} ${v.toFixed(0)}v${(-high).toFixed(0)}`;
      for (const a of [0, 1.26, 2.5, 3.77, 5]) heads[i % tones.length] += `M${(u + Math.cos(a) * r * 0.8).toFixed(0)} ${(v - high + Math.sin(a) * r * 0.56).toFixed(0)}h.1`;
    }
    p.path(stalks, 'none', { stroke: '#3E7A54', strokeWidth: 3, opacity: 0.7 });
    heads.forEach((d, i) => p.path(d, 'none', { stroke: tones[i], strokeWidth: +(r * 1.15).toFixed(1), strokeLinecap: 'round' }));
  }
}

/** A path of flat stones within `sides`: its left and its right edge at a height. `tones` are the earth, the stones and the light on them. */
export function flagstones(p, top, sides, [earth, stone, light], { seed = 9, foot = earth } = {}) {
  const random = dice(seed), edge = side => { const list = []; for (let y = top; y < 1960; y += 70) list.push([sides(y)[side] + (random() - 0.5) * 30 * nearness(y, top), y]); return list; };
  const outline = [...edge(0), ...edge(1).reverse()];
  p.fill(outline, p.linear(0, top, 0, 1920, [0, earth], [1, foot]));
  p.inside(outline, () => {
    const far = [], near = [];
    // Each row is as wavy below as the next one is above.
    const wave = (x, row) => Math.sin(x * 0.013 + row * 2.4) * 0.07 + Math.sin(x * 0.031 + row * 5.1) * 0.05;
    for (let y = top - 2, high = 13, row = 0; y < 1960; y += high, high *= 1.17, row++) {
      const [from, to] = sides(y + high / 2), gap = high * 0.055, slabs = ['', ''];
      for (let x = from - random() * high * 2; x < to;) {
        const w = high * (1.1 + random() * 1.5), lean = (random() - 0.5) * high * 0.16, r = high * (0.12 + random() * 0.1), j = () => (random() - 0.5) * high * 0.06;
        const over = u => y + gap + high * wave(u, row) + j(), under = u => y + high - gap + high * wave(u, row + 1) + j(), a = x + gap, b = x + w - gap;
        const slab = [[a, over(a) + r], [a + r * 1.3, over(a)], [(a + b) / 2, over(x + w / 2)], [b - r * 1.3, over(b)], [b, over(b) + r], [b + lean, under(b) - r], [b - r * 1.3 + lean, under(b)], [(a + b) / 2 + lean, under(x + w / 2)], [a + r * 1.3 + lean, under(a)], [a + lean, under(a) - r]];
        slabs[random() < 0.5 ? 0 : 1] += shape(slab);
        x += w;
      }
      slabs.forEach((d, i) => p.path(d, [stone, light][i]));
      (high < 44 ? far : near).push(...slabs);
    }
    // They are worn round, and rough.
    for (const [slabs, how] of [[far, { high: 14, soft: 2 }], [near, { high: 44, soft: 6, grain: [0.025, 0.24] }]]) form(p, { ...how, light, shade: earth }, () => p.path(slabs.join(''), '#C0C0C0'));
    p.path(`M0 ${top}H1620V1920H0Z`, p.linear(0, top, 0, 1920, [0, foot, 0], [0.45, foot, 0.15], [1, foot, 0.85]));
  });
}

/** Blades along the two edges of a path, so that it lies in the grass. */
export function verge(p, top, sides, tones, seed = 21) {
  const random = dice(seed), d = tones.map(() => '');
  for (let y = top + 8; y < 1920; y += 5 + (y - top) / 46) for (const side of [0, 1]) {
    const k = nearness(y, top), x = sides(y)[side] + (random() - 0.5) * 40 * k, high = (34 + random() * 50) * k, lean = (random() - 0.5) * 34 * k, w = 6 * k;
    d[Math.floor(random() * tones.length)] += `M${(x - w).toFixed(1)} ${(y + 8 * k).toFixed(0)}q${w.toFixed(1)} ${(-high * 0.6).toFixed(0)} ${(lean + w).toFixed(1)} ${(-high).toFixed(0)}q${(w - lean * 0.5).toFixed(1)} ${(high * 0.5).toFixed(0)} ${(w - lean).toFixed(1)} ${high.toFixed(0)}Z`;
  }
  d.forEach((path, i) => p.path(path, sinking(p, top, 2100, tones[i], '#1E3A34')));
}

/** Clouds as heaps that are lit from above, flat below: each is [x, y, width]. */
export function clouds(p, list, [lit, shade], opacity = 1) {
  const random = dice(7), puff = `url(#${p.define(id => `<radialGradient id="${id}" cx=".42" cy=".36" r=".64">${p.stops([[0, '#FFFFFF'], [0.5, '#C8C8C8'], [0.86, '#707070'], [1, '#505050', 0]])}</radialGradient>`)})`;
  const heap = ([x, y, w]) => {
    const towers = [[0, 1], [random() * 0.3 - 0.42, 0.6], [0.14 + random() * 0.22, 0.72]], count = 18 + Math.round(w / 40);
    const puffs = Array.from({ length: count }, (_, i) => {
      const u = ((i + random()) / count - 0.5) * 0.9, rise = Math.max(0, ...towers.map(([at, high]) => high * (1 - ((u - at) / 0.24) ** 2)));
      return [x + u * w, y - rise * w * 0.13 * (0.3 + 0.7 * random()), w * (0.022 + 0.07 * rise * (0.4 + random() * 0.6) + 0.012 * random())];
    });
    p.ellipse(x, Math.round(y + w * 0.012), +(w * 0.47).toFixed(0), +(w * 0.035).toFixed(1), puff);
    puffs.sort((a, b) => a[1] - b[1]).forEach(([u, v, r]) => p.ellipse(+u.toFixed(0), +v.toFixed(0), +(r * 1.25).toFixed(1), +r.toFixed(1), puff));
  };
  p.group({ opacity }, () => form(p, { colour: lit, high: 64, soft: 6, light: lit, shade }, () => list.forEach(heap)));
}

/** The shadows under feet, and of who stands on them: each is [x, y, half the width of a shoe]. Light comes from the left. */
export function footing(p, feet, [shade, dark]) {
  for (const [x, y, wide] of feet) {
    p.glow(x + wide * 0.9, y + wide * 0.5, wide * 2.7, wide * 0.9, shade, 0.6);
    p.glow(x + wide * 0.1, y + wide * 0.08, wide * 1.4, wide * 0.44, dark, 0.9);
  }
}

/** Grass at the foot of what stands in it. */
export function tuft(p, [x, y], wide, high, tones, seed = 3) {
  const random = dice(seed), d = tones.map(() => '');
  for (let i = 0; i < wide / 5; i++) {
    const u = x + (random() - 0.5) * wide, h = high * (0.4 + random() * 0.6), lean = (random() - 0.5) * h * 0.7, w = high * 0.07;
    d[i % tones.length] += `M${(u - w).toFixed(1)} ${(y + random() * 6).toFixed(0)}q${w.toFixed(1)} ${(-h * 0.6).toFixed(0)} ${(lean + w).toFixed(1)} ${(-h).toFixed(0)}q${(w - lean * 0.5).toFixed(1)} ${(h * 0.5).toFixed(0)} ${(w - lean).toFixed(1)} ${h.toFixed(0)}Z`;
  }
  d.forEach((path, i) => p.path(path, tones[i]));
}

/** Cut stones in straight rows, from `top` down to us: they run to where our eyes are, at the height `eye`. `tones` are their far end, their middle, their foot, what is lit and what is between them. */
export function paving(p, top, eye, [far, middle, foot, lit, joint], { wide = 190, seed = 4 } = {}) {
  const random = dice(seed), near = y => (y - eye) / (top - eye), rows = [top];
  for (let away = 4; rows.at(-1) < 1920; away -= 0.38) rows.push(Math.min(1920, eye + (top - eye) * 4 / Math.max(0.1, away - 0.38)));
  p.path(`M0 ${top}H1620V1920H0Z`, p.linear(0, top, 0, 1600, [0, far], [0.4, middle], [1, foot]));
  let joints = '', edges = '', light = '', dark = '';
  rows.slice(1).forEach((low, row) => {
    const high = rows[row], at = (k, y) => (810 + k * wide * near(y)).toFixed(0);
    joints += `M0 ${low.toFixed(0)}H1620`; edges += `M0 ${(low + 3 * near(low)).toFixed(0)}H1620`;
    for (let k = -7 + (row % 2) / 2; k < 8; k += 1) {
      joints += `M${at(k, high)} ${high.toFixed(0)}L${at(k, low)} ${low.toFixed(0)}`;
      const slab = `M${at(k, high)} ${high.toFixed(0)}H${at(k + 1, high)}L${at(k + 1, low)} ${low.toFixed(0)}H${at(k, low)}Z`, chance = random();
      if (chance < 0.26) light += slab; else if (chance > 0.74) dark += slab;
    }
  });
  p.path(light, lit, { opacity: 0.3 });
  p.path(dark, joint, { opacity: 0.16 });
  p.path(edges, 'none', { stroke: lit, strokeWidth: 4, opacity: 0.5 });
  p.path(joints, 'none', { stroke: joint, strokeWidth: 5, opacity: 0.6 });
}
