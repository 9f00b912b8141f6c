// What is so near that it is out of focus: dark, at the edges of a place, before whoever speaks there, and never where faces are.
import { somebody } from '../crowd.js';
import { dice, shape } from '../curve.js';
import { Tones } from './glasstrees.js';

const soft = { blur: 6 }, night = ['#070B22', '#0E1634', '#1A2A48'];

/** High grass at both sides, in three tones, the darkest first. */
function highGrass(p, tones) {
  const random = dice(31), blades = new Tones();
  for (const [x, way] of [[250, 1], [1370, -1]])
    for (let i = 0; i < 24; i++) {
      const u = x + way * i * 6, lean = way * (10 + random() * 90), high = (420 + random() * 420) * (1 - i / 36), low = k => 1930 - high * k;
      blades.add(tones[i % 5 % 3], shape([[u - 12, 1930, 'c'], [u + lean * 0.3 - 8, low(0.7)], [u + lean, low(1), 'c'], [u + lean * 0.3 + 8, low(0.7)], [u + 12, 1930, 'c']]));
    }
  blades.draw(p, soft);
}

/** The ropes that hold a ship's mast, on the right, and what one climbs up on between them. */
function shrouds(p, rope, lit) {
  const side = (k, y) => 1246 + k * 104 + y * 0.03 * (1 - k);
  for (let y = 60; y < 1900; y += 168) p.stroke([[side(0, y), y], [side(0.5, y), y + 16], [side(1.4, y), y - 6]], rope, 12, soft);
  for (const k of [0, 1]) {
    p.stroke([[side(k, -40), -40], [side(k, 1960), 1960]], rope, 22, soft);
    p.stroke([[side(k, -40) - 7, -40], [side(k, 1960) - 7, 1960]], lit, 5, soft);
  }
}

/** A heavy curtain that somebody has drawn aside, on the left. */
function curtain(p, [dark, fold, lit]) {
  const hem = (x, grown) => [[x, -30], [x + grown * 0.2, 500], [x + grown * 0.6, 1100], [x + grown, 1960]];
  p.fill([[200, -30, 'c'], [392, -30, 'c'], [352, 420], [330, 900], [352, 1400], [386, 1960, 'c'], [200, 1960, 'c']], p.linear(200, 0, 390, 0, [0, dark], [1, fold]), soft);
  for (const [x, grown] of [[258, 10], [292, 24], [330, 30]]) {
    p.brush(hem(x - 14, grown), dark, 26, () => 1, soft);
    p.brush(hem(x - 40 + grown, grown), lit, 9, () => 1, soft);
  }
}

/** Two of a crowd who stand right before us, with their backs to us. */
function shoulders(p) {
  p.lit([0.26, 0.22, 0.44], () => p.group({ blur: 7 }, () => {
    somebody(p, [236, 2190], 1.24, 'back-fisher');
    somebody(p, [1384, 2230], 1.2, 'back-granny', { flip: true });
  }));
}

export const edges = {
  'crowd/shoulders': { draw: s => shoulders(s.p) },
  'lighthouse/grass': { draw: s => highGrass(s.p, night) },
  'caperoad/grass': { draw: s => highGrass(s.p, night) },
  'orchard/grass': { draw: s => highGrass(s.p, ['#0E2420', '#1A3A2C', '#345A36']) },
  'ferry/shrouds': { draw: s => shrouds(s.p, '#160E26', '#8A5A48') },
  'club/curtain': { draw: s => curtain(s.p, ['#1E0818', '#4A1230', '#7E2440']) },
};
