// What the glass trees drop, and what becomes of it.
import { dice } from '../curve.js';
import { form } from '../form.js';
import { sky } from './glassorchard.js';
import { Tones, half, limb } from './glasstrees.js';
import { meadow } from './land.js';

/** Old leaves are green, brown and blue: each glass in its shade, as it is, and in the light. */
const old = [['#1E5C56', '#3E9A7C', '#8EDDB0', '#E4FFE6'], ['#5A3430', '#A66A3E', '#E6B070', '#FFF0CC'], ['#22407E', '#4A82C4', '#9CD0F4', '#F0FCFF'], ['#2A5A6E', '#56A2A8', '#B0E6DC', '#FFFFFF']];

/** A leaf of glass from near, with its stalk at the point; `tone` is how it is in the shade, as it is, and in the light. */
export function bigLeaf(p, [x, y], angle, long, [deep, glass, lit], { opacity = 0.9, shadow } = {}) {
  const outline = 'M0 0C22 -62 112 -92 200 -10C158 60 58 72 0 0Z', lower = 'M0 0Q104 12 200 -10C158 60 58 72 0 0Z';
  const turned = `rotate(${angle}) scale(${+(long / 200).toFixed(3)})`;
  if (shadow) p.group({ transform: `translate(${x + long * 0.08} ${y + long * 0.12}) ${turned}`, opacity: 0.4 }, () => p.path(outline, shadow));
  p.group({ transform: `translate(${x} ${y}) ${turned}` }, () => {
    p.path(outline, p.linear(50, -70, 120, 60, [0, lit], [0.45, glass], [1, deep]), { opacity });
    p.path(lower, deep, { opacity: 0.3 });
    // Light that came in above gathers below.
    p.path('M62 34C96 50 140 38 168 12C140 26 100 32 62 34Z', lit, { opacity: 0.9 });
    // It is blown thick between its veins, as one sees from near.
    const veins = 'M0 0Q104 12 200 -10M46 5Q66 -22 92 -46M88 6Q112 -18 138 -36M62 6Q84 22 96 44M106 5Q126 14 142 28';
    if (long >= 190) form(p, { high: 44, soft: 4.5, gloss: 0.9, light: lit, shade: deep, strong: 0.8 }, () => { p.path(outline, '#B0B0B0'); p.path(veins, 'none', { stroke: '#000000', strokeWidth: 8, strokeLinecap: 'round' }); });
    p.path(veins, 'none', { stroke: lit, strokeWidth: 2.4, strokeLinecap: 'round', opacity: 0.8 });
    p.path('M28 -32C54 -62 100 -72 138 -50C106 -56 62 -50 28 -32Z', '#FFFFFF', { opacity: 0.9 });
  });
}

/** A round fruit of glass. */
function bigFruit(p, [x, y], r, tone) {
  p.ellipse(x, y, r, r, p.radial(x - r * 0.3, y - r * 0.35, +(r * 1.5).toFixed(0), [0, '#FFFFFF'], [0.28, tone], [0.72, tone], [1, '#5A3A80']));
  p.path(`M${x - r * 0.5} ${y + r * 0.55}Q${x + r * 0.2} ${y + r * 0.98} ${x + r * 0.76} ${y + r * 0.2}Q${x + r * 0.3} ${y + r * 0.64} ${x - r * 0.5} ${y + r * 0.55}Z`, '#FFFFFF', { opacity: 0.5 });
  p.ellipse(x - r * 0.38, y - r * 0.42, +(r * 0.2).toFixed(1), +(r * 0.3).toFixed(1), '#FFFFFF', { opacity: 0.95 });
}

/** Leaves that lie in a heap, as far down as `foot`: `top(x)` is where it ends above, and `size(y)` how long they are there. Those that face the light, from the upper left, have it. */
function heap(p, [from, to], top, foot, size) {
  const random = dice(3), highest = Math.min(...Array.from({ length: 60 }, (_, i) => top(from + (to - from) * i / 59)));
  const folds = (x, y) => Math.sin(x / 83 + y / 61) + Math.sin(x / 47 - y / 90 + 2);
  for (let y = highest; y < foot; y += size(y) * 0.42) {
    const row = new Tones(), long = size(y);
    for (let x = from; x < to; x += long * 0.5) {
      const u = x + (random() - 0.5) * long, v = y + (random() - 0.5) * long * 0.5, way = random() * 6.3;
      if (v < top(u)) continue;
      const falls = (top(u + 30) - top(u - 30)) / 60, sinks = Math.min(1, (v - top(u)) / 700);
      const level = Math.max(1, Math.min(3, Math.round(1.9 - falls * 1.1 - sinks * 0.5 + folds(u, v) * 0.36 + (random() - 0.5) * 1.6)));
      // What fell in one year lies together.
      const year = Math.sin(u / 150 + v / 130 + 3) + (random() - 0.5) * 1.5, glass = old[year > 0.45 ? 0 : year > -0.25 ? 2 : random() < 0.75 ? 1 : 3];
      row.add(glass[level - 1], half(u, v, way, long, -1));
      row.add(glass[level], half(u, v, way, long, 1));
    }
    row.draw(p);
  }
}

/** Flashes of light on edges of glass, each [x, y, r]. */
export function flashes(p, list) {
  p.path(list.map(([x, y, r]) => `M${x} ${y - r}Q${x} ${y} ${x + r * 0.7} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r * 0.7} ${y}Q${x} ${y} ${x} ${y - r}Z`).join(''), '#FFFFFF');
}

/** A wheelbarrow from the side, with the axle of its wheel at [0, 0] and its handles to the left; `load` is drawn in its tray, and has a light of its own. */
function barrow(p, load, light = [1, 1, 1]) {
  const beam = (from, to, width) => { for (const [tone, w, lift] of [['#4A2E38', width + 8, 0], ['#B4845A', width, 0], ['#F0CC9C', width * 0.24, width * 0.24]]) p.path(`M${from}L${to}`, 'none', { stroke: tone, strokeWidth: w, strokeLinecap: 'round', transform: `translate(0 ${-lift})` }); };
  const spokes = Array.from({ length: 6 }, (_, i) => `M0 0L${(Math.cos(i * 1.047 + 0.3) * 82).toFixed(0)} ${(Math.sin(i * 1.047 + 0.3) * 82).toFixed(0)}`).join('');
  p.lit(light, () => beam('-20 -30', '-660 -196', 26));
  load();
  p.lit(light, () => {
    // The tray, of green tin that has lost some of its paint.
    p.path('M104 -282L-450 -262L-352 -84H-66Z', p.linear(-300, -280, -160, -70, [0, '#9CD0C0'], [0.35, '#5F9A8E'], [1, '#2C545C']));
    p.path('M-170 -274L-190 -84M-66 -84L104 -282', 'none', { stroke: '#2C545C', strokeWidth: 6, opacity: 0.5 });
    for (const [x, y, w, h] of [[-330, -150, 34, 16], [-250, -112, 22, 10], [-90, -210, 30, 14], [-20, -150, 18, 12], [-400, -226, 24, 10]]) p.path(`M${x} ${y}q${w * 0.3} ${-h} ${w} ${-h * 0.4}q${w * 0.1} ${h} ${-w * 0.5} ${h * 1.1}Z`, '#A86A4A', { opacity: 0.8 });
    p.path('M112 -284L-456 -263', 'none', { stroke: '#2C545C', strokeWidth: 24, strokeLinecap: 'round' });
    p.path('M110 -287L-454 -266', 'none', { stroke: '#CFF0E4', strokeWidth: 9, strokeLinecap: 'round' });
    for (const x of [-60, -190, -330]) { p.ellipse(x, -246 - x * 0.02, 7, 7, '#2C545C'); p.ellipse(x - 2, -248 - x * 0.02, 4, 4, '#CFF0E4'); }
    beam('-330 -84', '-376 92', 22);
    beam('8 0', '-420 -92', 24);
    // The wheel, with its iron.
    p.ellipse(0, 0, 92, 92, 'none', { stroke: '#2E2236', strokeWidth: 24 });
    p.ellipse(0, 0, 97, 97, 'none', { stroke: '#8C7C90', strokeWidth: 6 });
    for (const [tone, width] of [['#7A5440', 15], ['#D8A878', 5]]) p.path(spokes, 'none', { stroke: tone, strokeWidth: width });
    p.ellipse(0, 0, 24, 24, '#A87850'); p.ellipse(-3, -4, 9, 9, '#F0E0D0');
  });
}

/** Behind the shed: all that the trees have ever dropped, and a barrow of it more. */
function tipped(s) {
  const { p } = s, random = dice(5), tones = [['#2E8C74', '#7CD6B0', '#EAFFF2'], ['#8A4E34', '#E0A060', '#FFF0CC'], ['#3460AC', '#7CB8EC', '#F0FCFF'], ['#7A4C9C', '#D69CD8', '#FFF0FC']];
  const top = x => 1064 - 650 * Math.exp(-(((x - 1150) / 330) ** 2)) - 200 * Math.exp(-(((x - 800) / 190) ** 2)) - 14 * Math.sin(x / 60) + 9 * Math.sin(x / 23) + Math.max(0, 420 - x) * 0.35;
  s.ground(() => {
    sky(p, false, [470, 230]);
    p.path('M0 820C260 740 520 800 800 790S1400 740 1620 780V1100H0Z', '#B4D8BC');
    for (const [r, rise, tone] of [[30, 0, '#5C9464'], [22, 14, '#86B86C'], [11, 26, '#C8DE96']]) for (let x = -20; x < 700; x += 19) p.ellipse(+(x + random() * 16).toFixed(0), +(934 - rise - random() * 12).toFixed(0), +(r * (0.7 + random() * 0.5)).toFixed(0), r * 0.7, tone);
    meadow(p, 940, ['#C4DF94', '#7BAE6C', '#24523F', '#CBE58E', '#55905A'], { seed: 8, flowers: ['#FFFDF2', '#F2A8C0'] });
    p.fill([[-40, 1130, 'c'], ...Array.from({ length: 43 }, (_, i) => [-40 + i * 40, top(-40 + i * 40) + 14]), [1660, 1960, 'c'], [-40, 1960, 'c']], p.linear(700, 420, 1300, 1400, [0, '#5EB0A4'], [0.4, '#3C6E84'], [1, '#1E3450']));
    heap(p, [-40, 1660], top, 1660, y => 17 + 62 * Math.max(0, (y - 400) / 1200) ** 1.5);
    p.glow(900, 700, 420, 420, '#FFF6CC', 0.34);
  });
  // It comes out all at once, and then singly.
  const spill = dice(12), leaf = (x, y, size) => bigLeaf(p, [x, y], spill() * 360, size, tones[Math.floor(spill() * 4)], { opacity: 0.94 });
  p.glow(650, 1092, 240, 54, '#12243A', 0.7);
  p.group({ transform: 'translate(560 984) rotate(44) scale(1.06)' }, () => barrow(p, () => {
    for (let i = 0; i < 60; i++) { const t = spill(); leaf(-420 + 560 * t, -276 - spill() * (20 + 90 * t), 70 + spill() * 40); }
    bigFruit(p, [-20, -372], 40, '#FFB45E'); bigFruit(p, [-190, -330], 36, '#F07A9A'); bigFruit(p, [90, -340], 38, '#5FD0C4');
  }));
  p.glow(1010, 1150, 330, 90, '#12243A', 0.5);
  for (let i = 0; i < 96; i++) { const t = i / 95, wide = 50 + 330 * t ** 2.4; leaf(880 + 150 * t + (spill() - 0.5) * wide, 790 + 390 * t ** 1.5 - spill() * 50 * (1 - t), 62 + spill() * 48); }
  for (const [x, y, r, tone] of [[1000, 880, 40, '#B08AF0'], [920, 1030, 42, '#FFB45E'], [1180, 1130, 44, '#5FD0C4'], [800, 1200, 46, '#F07A9A']]) bigFruit(p, [x, y], r, tone);
  flashes(p, [[1130, 410, 46], [1010, 560, 30], [1270, 610, 26], [860, 730, 34], [980, 690, 20], [1090, 800, 40], [330, 1170, 34], [700, 1240, 44], [1180, 1180, 36], [460, 1330, 30], [960, 1290, 26]]);
}

/** A barrow that is full, by night: the moon has got into the leaves. */
function fullBarrow(p, [x, y], size, seed) {
  const random = dice(seed), moonlit = [['#3C62B0', '#8CC4F0', '#F6FCFF'], ['#2E7C94', '#8EE4DC', '#F4FFFA'], ['#6A58BC', '#B8A8F4', '#FBF4FF']];
  p.ellipse(x - 170 * size, y + 98 * size, 400 * size, 26 * size, '#070C2C', { opacity: 0.6, blur: 9 });
  p.glow(x - 170 * size, y - 380 * size, 520 * size, 400 * size, '#BFE4FF', 0.5);
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => barrow(p, () => {
    const mound = u => -290 - 190 * Math.sin(Math.PI * (u + 440) / 530) ** 0.8;
    for (let row = 0; row < 7; row++) for (let i = 0; i < 12; i++) { const u = -420 + (i + random()) / 12 * 480, rise = mound(u) * (1 - row / 6) - 262 * row / 6; bigLeaf(p, [u, rise], random() * 360, 74 + random() * 34, moonlit[Math.floor(random() * 3)], { opacity: 0.96 }); }
  }, [0.5, 0.58, 0.92]));
}

/** A twig from near, with leaves: each is [x, y, angle, long, which of the `tones`]. Some lie behind it, some are still, and some turn in the air. */
export function twig(p, branches, { behind, still, turning }, tones, seconds = 5) {
  const grown = opacity => ([x, y, angle, long, tone = 0]) => bigLeaf(p, [x, y], angle, long, tones[tone], { opacity });
  behind.forEach(grown(0.5));
  for (const [points, width] of branches) limb(p, points, width);
  still.forEach(grown(0.86));
  turning.forEach((leaf, i) => p.moves('waft', leaf, seconds * (1 + i * 0.17), () => grown(0.86)(leaf)));
}

/** A fruit that hangs from `above`. */
function hanging(p, above, [x, y], r, tone) {
  p.brush([above, [x - 14, (above[1] + y) / 2], [x, y - r]], '#9CD4F0', 10, () => 1);
  p.glow(x, y, r * 2.8, r * 2.8, tone, 0.5);
  bigFruit(p, [x, y], r, tone);
}

export const shards = {
  // We're trees. We're made of glass.
  'orchard/twig': { draw(s) {
    const { p } = s;
    s.place('orchard/day.svg', { zoom: 1.7, at: [850, 620], blur: 9 });
    s.shine('breathes', 700, 560, 620, 620, '#FFF4CC', 0.6);
    const near = draw => p.group({ transform: 'translate(-230 -50) scale(1.26)' }, draw);
    near(() => twig(p, [[[[1640, 60], [1360, 150], [1120, 250], [900, 300], [640, 330], [420, 420]], 62], [[[1130, 246], [1060, 420], [1090, 600], [1060, 760]], 30], [[[880, 302], [780, 440], [760, 570]], 24], [[[1400, 140], [1330, 40], [1230, -30]], 26]], {
      behind: [[900, 300, 250, 260, 1], [1250, 200, 70, 330, 2], [640, 330, 200, 240, 0], [1090, 600, 20, 280, 3]],
      still: [[560, 350, 76, 360, 1], [600, 336, 232, 230, 2], [790, 430, 142, 250, 2], [820, 380, 40, 220, 0], [1080, 500, 26, 300, 2], [1020, 262, 285, 260, 3], [1190, 220, 58, 330, 1], [1290, 170, 262, 230, 0], [1360, 150, 74, 330, 3]],
      turning: [[430, 416, 118, 330, 0], [760, 566, 96, 420, 3], [1060, 756, 84, 400, 0], [1084, 620, 128, 290, 1]],
    }, [['#2E8C94', '#8EE0DC', '#F4FFFC'], ['#B0508C', '#F2A8C8', '#FFF4F4'], ['#5A4CB4', '#AFA0F0', '#F8F2FF'], ['#3A78B4', '#9CD4F0', '#FFFFFF']]));
    near(() => {
      hanging(p, [1170, 226], [1146, 690], 80, '#FFB45E');
      flashes(p, [[620, 420, 60], [1010, 800, 44], [1140, 300, 40], [700, 800, 36]]);
    });
    s.sink('#2A3A4C', 0.55);
  } },

  // And above your heads, after seven years.
  'orchard/rings': { draw(s) {
    const { p } = s, random = dice(9);
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#12164A'], [0.6, '#32427E'], [1, '#1A2454']));
      for (let i = 0; i < 46; i++) p.ellipse(+(random() * 1620).toFixed(0), +(random() * 1100).toFixed(0), 3, 3, '#FFFFFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) });
      p.glow(1080, 420, 720, 720, '#C8D8FF', 0.6); p.ellipse(1080, 420, 230, 230, p.radial(1010, 350, 340, [0, '#FFFDF0'], [0.7, '#F6ECD2'], [1, '#DCD2CC']));
      for (const [x, y, r] of [[1000, 350, 40], [1160, 470, 52], [1040, 530, 28], [1150, 300, 26]]) p.ellipse(x, y, r, r * 0.8, '#E0D4C4', { opacity: 0.7, blur: 3 });
    });
    // What it says goes out from one leaf.
    p.group({ 'data-light': 'breathes' }, () => { for (const [r, opacity] of [[250, 0.55], [350, 0.42], [460, 0.3], [580, 0.2]]) p.ellipse(800, 760, r, r, 'none', { stroke: '#E4F4FF', strokeWidth: +(8 - r / 110).toFixed(1), opacity }); });
    twig(p, [[[[-60, 40], [240, 120], [520, 190], [760, 230], [1000, 190], [1240, 90]], 66], [[[740, 232], [800, 340], [790, 520]], 32], [[[330, 140], [330, 300], [290, 400]], 26], [[[1010, 186], [1130, 240], [1200, 340]], 22]], {
      behind: [[480, 180, 40, 300], [1100, 150, 120, 280]],
      still: [[290, 396, 108, 350], [340, 290, 30, 240], [560, 200, 100, 280], [640, 214, 300, 210], [1200, 336, 70, 330], [1090, 226, 130, 250], [1240, 90, 20, 280], [790, 420, 140, 210]],
      turning: [[790, 512, 92, 470]],
    }, [['#5E8CC8', '#C4E4F8', '#FFFFFF']], 1.2);
    flashes(p, [[760, 640, 70], [330, 520, 36], [1240, 470, 40]]);
    s.sink('#101A3C', 0.7);
  } },

  // By evening there are four barrows of leaves.
  'orchard/barrows': { draw(s) {
    const { p } = s;
    s.place('orchard/orchard.svg', { zoom: 1.2, at: [830, 1000], blur: 3 });
    for (const [x, y, size] of [[950, 896, 0.42], [550, 1020, 0.52], [1270, 1110, 0.66], [880, 1310, 0.95]]) fullBarrow(p, [x, y], size, x);
    s.shine('breathes', 800, 900, 620, 300, '#D8F0FF', 0.34);
    s.sink('#0C1238', 0.75);
  } },

  // He tips the first barrow out behind the shed.
  'orchard/tipped': { draw(s) { tipped(s); s.sink('#1E2A48', 0.6); } },
};
