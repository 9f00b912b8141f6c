/*
 * Paints the views of an orchard of glass trees as layers of vector shapes on a canvas 1620 wide
 * and 1920 high. The painters work from back to front, sky first and near branches last, so the
 * order of calls decides what hides what. The exported table at the end ties a picture's name to a
 * draw function, which either paints on its own ground or adds to another picture placed by its
 * svg name, as middle does over the three scenes of oldTrees. Irregular shapes come from dice
 * started with a seed, so an extra random() call shifts what later shapes in that sequence get.
 */
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { lantern } from '../things.js';
import { beams, crown, flecks, heaps, limb, masonry, oval, sun } from './glasstrees.js';
import { drifts, flagstones, meadow, tuft, verge } from './land.js';

/**
 * The two palettes share one shape, base, dark and light, so that gradients can run from one to
 * the other. Inside middle the name stone means a parameter that holds a single colour, not this
 * object.
 */
const wood = { base: '#8A6A54', dark: '#4A3440', light: '#C4A07A' }, stone = { base: '#A8A49C', dark: '#64606E', light: '#D8D4C4' };
/**
 * The leaves pick from this list by a random number times its length, so adding or removing a tone
 * recolours leaves in all the pictures that call leaves, not just one. In shard the name glass is
 * a parameter and has nothing to do with this list.
 */
const glass = ['#DDF6F2', '#8FD6DC', '#F2A8C0', '#A896E8', '#5E6CC0', '#F7DCC4', '#6E4CA0', '#BFEAF0'];

/** Loose leaves of glass in a cloud about the point, and some fruit. */
export function leaves(p, [x, y], [wide, high], count, seed, fruit = 0) {
  // The dice start anew at each call, so two calls with the same seed and spread give the same
  // cloud, merely moved. That is why callers that scatter many small heaps hand in a changing
  // seed, such as the loop counter or the x of the spot.
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    // The point is chosen by angle and radius. An exponent of 0.5 would cover the oval evenly; 0.6
    // crowds the leaves a little towards the middle, so 0.5 becomes a radius of 0.66 instead of
    // 0.71. With a spread of [0, 0] the leaf lies exactly on the point, which shed uses. A leaf
    // takes five numbers from the dice, in this order.
    const a = random() * Math.PI * 2, r = random() ** 0.6, u = x + Math.cos(a) * r * wide, v = y + Math.sin(a) * r * high, s = 17 + random() * 22, t = random() * Math.PI, tone = glass[Math.floor(random() * glass.length)];
    // long is half the length of the leaf, turned by t: with s between 17 and 39 it measures 22 to
    // 51. The helper at turns leaf coordinates into canvas ones, k along the leaf and l across it,
    // both counted in that half length, so k = -1 and k = 1 are the two tips.
    const long = [Math.cos(t) * s * 1.3, Math.sin(t) * s * 1.3], at = (k, l) => `${(u + k * long[0] - l * long[1]).toFixed(0)} ${(v + k * long[1] + l * long[0]).toFixed(0)}`;
    p.path(`M${at(-1, 0)}Q${at(-0.1, 0.9)} ${at(1, 0)}Q${at(-0.1, -0.9)} ${at(-1, 0)}Z`, tone, { opacity: 0.9 });
    // This repeats one of the two curves of the outline above and closes it straight from tip to
    // tip, so one half of the leaf looks lit and a midrib appears without being drawn.
    p.path(`M${at(-1, 0)}Q${at(-0.1, 0.9)} ${at(1, 0)}Z`, '#FFFFFF', { opacity: 0.34 });
  }
  // Fruit comes after the leaves in the same sequence, so a caller can change its number without
  // moving a leaf. It hangs from 0.5 to 1.1 times the height below the middle, and its stalk ends
  // 24 above the centre, inside the radius of 28, so that no gap shows.
  for (let i = 0; i < fruit; i++) {
    const u = x + (random() - 0.5) * wide * 1.5, v = y + high * (0.5 + random() * 0.6), tone = ['#FFB45E', '#B08AF0', '#F07A9A', '#5FD0C4'][i % 4];
    p.path(`M${u.toFixed(0)} ${(v - 60).toFixed(0)}V${(v - 24).toFixed(0)}`, 'none', { stroke: '#BFEAF0', strokeWidth: 5 });
    p.glow(u, v, 76, 76, tone, 0.5);
    p.ellipse(u, v, 28, 28, p.radial(u - 9, v - 10, 40, [0, '#FFFFFF'], [0.4, tone], [1, '#5A3A80']));
  }
}

/** A branch of glass through the points. */
export function branch(p, points, width) {
  // The factor falls from 1 to 0.25, so the points have to be listed from the thick end outwards;
  // the callers begin most of theirs beyond the edge of the canvas for that reason.
  p.brush(points, '#4F86B0', width, t => 1 - 0.75 * t);
  // A pale streak makes the branch look round. For a width of 50 it is moved 8 up and 8 to the
  // left and is 17 wide at its start, and it tapers by the same factor as the branch, so it stays
  // in proportion up to the tip.
  p.brush(points.map(([x, y]) => [x - width * 0.16, y - width * 0.16]), '#D6F2F6', width * 0.34, t => 1 - 0.75 * t);
}

/** With the sun or the moon at the point. */
export function sky(p, isNight, [x, y]) {
  // This covers the whole canvas, so sky has to be called before anything else is painted. The
  // gradient ends at 860, because hills and meadow hide what lies lower.
  p.path('M0 0H1620V1920H0Z', isNight ? p.linear(0, 0, 0, 860, [0, '#181650'], [0.6, '#3C4C98'], [1, '#7FA0C8']) : p.linear(0, 0, 0, 860, [0, '#5A92C4'], [0.36, '#9CC6D8'], [0.7, '#E2E8D0'], [1, '#FFE6B8']));
  if (isNight) { const random = dice(5); for (let i = 0; i < 70; i++) p.ellipse(random() * 1620, random() * 620, 2.4, 2.4, '#FFFFFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) }); }
  // The clouds are placed from the x of the sun or moon, but at fixed heights. With x = 420 they
  // stand at 980, -50, 630 and 290, so moving the light sideways takes them along, while raising
  // it does not.
  heaps(p, [[x + 560, 470, 520], [x - 470, 500, 460], [x + 210, 560, 340], [x - 130, 590, 260]], isNight ? ['#A8B8E8', '#6C80C0', '#4C5CA4'] : ['#FFFFFF', '#FFF1DC', '#BFD8E4'], { opacity: isNight ? 0.6 : 0.95 });
  // By day the work ends here, and the remaining lines paint the moon. They come after the clouds,
  // so the moon lies in front of them.
  if (!isNight) return sun(p, [x, y]);
  p.glow(x, y, 560, 560, '#C8D2FF', 0.52);
  p.ellipse(x, y, 88, 88, p.radial(x - 20, y - 24, 120, [0, '#FFFBEE'], [1, '#F2D8CC']));
  for (const [u, v, a, b] of [[-32, -22, 27, 21], [20, 16, 35, 25], [-16, 38, 22, 14], [34, -32, 15, 12]]) p.ellipse(x + u, y + v, a, b, '#D2C2CC', { opacity: 0.5, blur: 4 });
}

/** A round tree of the other kind, far off: it stands on the point. */
function farTree(p, [x, y], size, [dark, middle, lit]) {
  // The seed comes from place and size, so neighbours differ and a tree looks the same at each
  // drawing, but moving one also reshapes it. Rounding matters because oldTrees passes sizes with
  // fractions.
  const random = dice(Math.round(x + size));
  p.ellipse(x + size * 0.2, y, size * 0.9, size * 0.14, dark, { opacity: 0.5 });
  // Three tones go from large, dark and low to small, light and high. At size 100 the dark ovals
  // have a radius of 38 and sit 42 to 82 above the foot; the light ones have 12, sit 68 to 108
  // above it and lean about 7 to the left. Joining the ovals of a tone into one path lets them
  // melt together under a single blur.
  for (const [tone, r, rise, count] of [[dark, 0.38, 0, 7], [middle, 0.24, 0.12, 9], [lit, 0.12, 0.26, 13]])
    p.path(Array.from({ length: count }, () => oval(x + (random() - 0.5 - rise * 0.3) * size * 0.9, y - size * (0.42 + rise + random() * 0.4), size * r, size * r * 0.8)).join(''), tone, { blur: 3 });
}

/** A tree of glass that was planted lately; it stands on the point, and is `k` times as large as an old one. */
function youngTree(p, [x, y], k, options) {
  // Limbs are written for a full-grown tree with its foot at [0, 0] and upwards negative, then
  // scaled and moved. At k = 0.34 on [90, 990] the tip, 690 high, comes to y = 755.
  const at = ([u, v]) => [x + u * k, y + v * k];
  // The seed is x, so two trees at the same x would grow alike. The options are spread last and
  // therefore win over the values set here; callers use them for sun and fruit.
  crown(p, [[[[0, 0], [10, -240], [-10, -460], [10, -690]].map(at), 54 * k, 0.5], [[[6, -250], [150, -430], [240, -600]].map(at), 34 * k], [[[4, -280], [-150, -440], [-250, -570]].map(at), 34 * k]], { seed: x, size: 54 * k, reach: 190 * k, apart: 74 * k, ...options });
}

/** Where the sun and the moon stand over the gate: like the light on people, theirs comes from the left. */
const overGate = [420, 262];

/** Hills behind hills, and the road that comes over the last of them, down to the gate. */
function country(p, isNight) {
  // Without isNight, as road calls it, this is the day. The land reaches down to 1100, well below
  // the 950 or 960 where the callers lay their meadow over it, so no gap can open at the seam.
  const leafy = isNight ? ['#22466A', '#34648A', '#5A8CB0'] : ['#5C9464', '#86B86C', '#C2DC88'];
  sky(p, isNight, overGate);
  p.path('M0 600C180 540 360 560 560 574C820 590 1120 500 1620 540V1100H0Z', isNight ? '#7E98CC' : '#CFE6DC');
  p.path('M0 650C200 580 420 600 640 606C900 614 1200 530 1620 590V1100H0Z', isNight ? '#6A86BC' : '#B8DABE');
  for (const [x, y, s] of [[60, 636, 34], [110, 626, 46], [1300, 572, 40], [1352, 576, 30], [1470, 584, 50], [1530, 588, 36]]) farTree(p, [x, y], s, isNight ? ['#4E70A8', '#5E80B4', '#7E9CCC'] : ['#8FBEA0', '#A4CEA8', '#CBE4B8']);
  // One outline serves twice, as the shape that is filled and as the clip for the fields, so a
  // change of the hill keeps both together.
  const hill = 'M0 760C260 600 560 520 860 560C1160 600 1400 660 1620 640V1100H0Z';
  p.path(hill, p.linear(0, 540, 0, 960, isNight ? [0, '#5A86AC'] : [0, '#DCEBA8'], isNight ? [1, '#2E5A78'] : [1, '#7FB272']));
  p.inside(hill, () => {
    // Fields, each mown another way, and the hedges between them.
    const [light, dark, furrow] = isNight ? ['#7CA4C8', '#2C5678', '#3E6E92'] : ['#EFF2B4', '#7AB070', '#A4CC84'];
    p.path('M-20 760L300 640L470 720L200 1010H-20Z', dark, { opacity: 0.3 });
    p.path('M880 556L1180 600L1060 790L860 760Z', light, { opacity: 0.5 });
    p.path('M1180 600L1640 640V820L1070 790Z', dark, { opacity: 0.32 });
    // Furrows of two fields are gathered into one string and stroked once, so they share colour
    // and opacity. In each round the first curve belongs to the right field and the second to the
    // left.
    let rows = '';
    for (let i = 0; i < 13; i++) rows += `M${900 + i * 24} ${566 + i * 3}Q${880 + i * 20} 680 ${850 + i * 19} 800M${20 + i * 26} ${766 - i * 9}Q${i * 28 - 10} 850 ${i * 24 - 90} 1000`;
    p.path(rows, 'none', { stroke: furrow, strokeWidth: 5, opacity: 0.55 });
    p.glow(700, 560, 560, 200, isNight ? '#C8D8FF' : '#FFF8C8', 0.6);
  });
  for (const [x, y, s] of [[300, 652, 40], [346, 668, 50], [396, 690, 44], [438, 712, 56], [1176, 612, 44], [1150, 654, 50], [1124, 700, 56], [1092, 748, 66], [1236, 640, 66], [1300, 652, 90], [1382, 660, 62], [1450, 664, 84], [1540, 668, 70], [1600, 672, 92], [455, 612, 52], [512, 598, 70], [566, 592, 46]]) farTree(p, [x, y], s, leafy);
  // In this function road is a colour and hides the painter of that name further down. The lane is
  // listed down its right side from the far end and back up the left, and the third entry of a
  // point has to be handed on when the points are moved.
  const road = isNight ? '#A8A4D0' : '#EBD8B0', lane = [[748, 556, 'c'], [778, 558, 'c'], [716, 640], [850, 730], [806, 830], [960, 1000, 'c'], [640, 1000, 'c'], [700, 840], [752, 740], [662, 650]];
  // The same lane in a darker tone goes underneath, 5 lower and shifted to the right by 0.03 of
  // the distance below 540: half a unit at 556, nearly 14 at 1000. What stays visible is a rim
  // that widens towards us.
  p.fill(lane.map(([x, y, c]) => [x + (y - 540) * 0.03, y + 5, c]), isNight ? '#24486C' : '#6E9E62', { opacity: 0.6 });
  p.fill(lane, p.linear(0, 556, 0, 1000, [0, isNight ? '#B4B8E4' : '#FFF6D8'], [0.5, road], [1, isNight ? '#7E7EB4' : '#CDB48C']));
  for (const list of [[[744, 600], [706, 650], [800, 724], [776, 800], [800, 900]], [[726, 600], [684, 650], [776, 730], [740, 820], [720, 920]]]) p.stroke(list, isNight ? '#7E7EB4' : '#C4A880', 7, { opacity: 0.5 });
}

/** The left and the right edge of the way that goes through the gate, at a height; and the grass beside it. */
const gateway = y => [640 - (y - 960) * 0.27, 960 + (y - 960) * 0.27], grassy = ['#D8DE96', '#86A860', '#25483A', '#DDE08A', '#587F4C'];

/** Outside the gate: the road comes on to us, between grass that nobody mows. */
function road(p) {
  // Called without isNight, so this view exists by day alone; the meadow, the earth and the verge
  // then cover the lower part of the land.
  country(p);
  // across gives the x at a share of the way's width, 0 for the left edge and 1 for the right.
  // gateway opens evenly about 800, from 640 and 960 at height 960 to about 381 and 1219 at 1920,
  // so a part of 0.5 is 800 at any height.
  const random = dice(17), blades = [grassy[1], grassy[3], grassy[4]], across = (y, part) => gateway(y)[0] + (gateway(y)[1] - gateway(y)[0]) * part;
  // Fifteen heights, from 946 to 1954, so the last lies below the canvas and no end of the road
  // shows. The sway grows by one unit with each row, from wave to wave + 14, as nearer bends look
  // larger.
  const rows = Array.from({ length: 15 }, (_, i) => 946 + i * 72), along = (part, wave) => rows.map((y, i) => [across(y, part) + Math.sin(i * 1.9 + part * 5) * (wave + i), y]);
  // The line where the meadow begins is used again for a row of tufts, which hide the hard border
  // between field and grass.
  const edge = [[0, 912], [260, 934], [640, 950], [960, 950], [1320, 926], [1620, 904]];
  meadow(p, 950, grassy, { edge, flowers: ['#FFFDF2', '#F2A8C0'], tufts: 300, seed: 12 });
  for (const [x, y] of edge) tuft(p, [x, y + 16], 420, 34, ['#8FBE7E', '#B4D48A', '#7BAE6C'], x + 2);
  // The right edge is reversed so that the outline goes down one side and up the other; without
  // that it would cross itself.
  const earth = [...along(0, 6), ...along(1, 6).reverse()];
  p.fill(earth, p.linear(0, 946, 0, 1920, [0, '#E2CEA4'], [0.35, '#CDB488'], [1, '#7E6E58']));
  p.inside(earth, () => {
    // Wheels have gone there for a hundred years.
    for (const part of [0.24, 0.76]) {
      // The rut widens from a fifth to its full 130 as it nears, and a narrower light streak
      // beside it, at 0.07 of the width to the right, gives it a raised rim.
      p.brush(along(part, 2), '#A0865E', 130, t => 0.2 + 0.8 * t, { opacity: 0.4, blur: 5 });
      p.brush(along(part + 0.07, 2), '#F4E4BE', 34, t => 0.2 + 0.8 * t, { opacity: 0.5, blur: 4 });
    }
    for (let i = 0; i < 150; i++) {
      // The power of 1.3 draws the stones towards the far end, and their size grows with the
      // height on the canvas: the factor is 0.2 at 960 and about 1.24 at 1900. The place across is
      // taken from the edges at that same y, so a stone's centre stays on the road.
      const y = 960 + random() ** 1.3 * 940, r = (4 + random() * 9) * (0.2 + (y - 960) / 900), x = across(y, random());
      p.ellipse(x, y + r * 0.3, +(r * 1.15).toFixed(1), +(r * 0.6).toFixed(1), '#6E5A44', { opacity: 0.4 });
      p.ellipse(x, y, +r.toFixed(1), +(r * 0.5).toFixed(1), ['#E8DCC4', '#BFB09A', '#D4C2A0'][i % 3]);
    }
  });
  // Grass between the ruts is painted after the clip has ended, so the blades are not cut at the
  // edge of the earth. Width, height and sway grow with the row, and the middle of the road is
  // always 800 before the sway.
  rows.forEach((y, i) => tuft(p, [across(y + 40, 0.5) + Math.sin(i * 2.3) * (6 + i * 2), y + 40], 30 + i * 8, 9 + i * 3, blades, i + 3));
  verge(p, 950, gateway, blades);
  drifts(p, [[60, 1080, 110], [430, 1060, 80], [1150, 1070, 80], [1380, 1110, 130], [1560, 1190, 120], [150, 1250, 150], [1420, 1330, 170], [260, 1480, 170]], ['#FFFDF2', '#F7B4CC', '#FFE08A']);
}

/** The gate, with that road behind it. */
function gate(p, isNight) {
  country(p, isNight);
  // The five greens keep one order in both lists, since the tufts and the verge pick the second,
  // fourth and fifth by index.
  const green = isNight ? ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'] : grassy, shade = isNight ? '#0E1440' : '#2E4A3C';
  meadow(p, 960, green, { flowers: isNight ? ['#B8C4F0'] : ['#FFFDF2', '#F2A8C0'], tufts: 260 });
  // gateway is passed on as a function, so that the flagstones and the verge follow the same two
  // edges at whatever height they need.
  flagstones(p, 952, gateway, isNight ? ['#4A4A84', '#8C8CC0', '#A4A2D0'] : ['#8E7C5E', '#D2C09C', '#E6D6B4'], { foot: isNight ? '#1E1E50' : '#5A5448' });
  verge(p, 960, gateway, [green[1], green[3], green[4]]);
  // The light is behind it all, and throws the wall, the posts and the small tree towards us.
  for (const [from, to, lean] of [[-20, 574, 70], [1048, 1640, 90]]) p.fill([[from, 1006, 'c'], [to, 1006, 'c'], [to + lean, 1096, 'c'], [from + lean, 1096, 'c']], p.linear(0, 1006, 0, 1096, [0, shade, 0.5], [1, shade, 0.05]));
  // Post shadows start at 1024, above the posts' foot at 1030, and the posts are painted later,
  // which hides the join. They slide to the right, away from the sun, the farther post's by 330
  // instead of 190, and spread from 82 to about 131 in width.
  for (const [x, w, lean] of [[574, 82, 190], [966, 82, 330]]) p.fill([[x, 1024, 'c'], [x + w, 1024, 'c'], [x + w * 1.3 + lean, 1330, 'c'], [x - w * 0.3 + lean, 1330, 'c']], p.linear(0, 1020, 0, 1330, [0, shade, 0.5], [1, shade, 0]));
  p.fill([[312, 1124, 'c'], [350, 1124, 'c'], [424, 1300], [398, 1300]], shade, { opacity: 0.34 });
  for (const [x, y, w, h] of [[170, 1370, 330, 120], [1290, 1260, 420, 150]]) {
    // A soft dark patch goes first and the flecks of light on top of it, over 0.8 of its size, so
    // that they appear to lie in the shade of the leaves.
    p.glow(x, y, w, h, shade, 0.5);
    flecks(p, [x, y, w * 0.8, h * 0.8], 90, { opacity: isNight ? 0.26 : 0.5, seed: w });
  }
  drifts(p, [[60, 1080, 110], [460, 1090, 70], [1130, 1080, 70], [1360, 1110, 130], [1560, 1190, 120], [110, 1250, 130], [1440, 1420, 190], [70, 1520, 170], [360, 1330, 90]], isNight ? ['#A8B8F0', '#D0D0FA', '#8C9CE0'] : ['#FFFDF2', '#F7B4CC', '#FFE08A']);
  // The wall, and where one gets over it.
  p.lit(isNight ? [0.56, 0.62, 0.9] : [1, 1, 1], () => {
    // The two stretches end at 590 and 1010, behind the posts, which cover 574 to 656 and 966 to
    // 1048 and are painted later. Seeds made from the left end keep the stretches from having the
    // same stones.
    for (const [from, to] of [[0, 590], [1010, 1620]]) {
      masonry(p, [from, 796, to, 1012], 52, ['#A8A49C', '#B8B2A4', '#989498', '#C4BEAE', '#B4A490'], { seed: from + 8, joint: '#5E5A66' });
      p.path(`M${from} 796H${to}V826H${from}Z`, '#4A4460', { opacity: 0.35 });
      masonry(p, [from - 6, 768, to + 6, 800], 36, ['#DCD8C8', '#CCC6B8', '#E6E0CC'], { seed: from + 3, joint: '#7C7680' });
      // Ivy hangs over it, and all that grows at its foot was never mown.
      const random = dice(from + 6);
      // The left stretch begins at 0, which counts as false here and selects its own two clumps of
      // ivy. A clump narrows to half its width at the bottom and hangs shorter at the sides: with
      // a height of 130, a leaf at the outer edge gets at most 52 down.
      for (const [x, w, h] of from ? [[1300, 150, 130], [1560, 120, 190]] : [[40, 130, 170], [470, 90, 90]]) for (let i = 0; i < 70; i++) { const u = random() * 2 - 1, v = random(); p.ellipse(+(x + u * w * (1 - v * 0.5)).toFixed(0), +(764 + v * h * (1 - Math.abs(u) * 0.6)).toFixed(0), +(9 + random() * 8).toFixed(0), +(7 + random() * 5).toFixed(0), ['#3E7454', '#5A9460', '#2F5E4E', '#8ABA6C'][i % 4]); }
    }
  });
  for (const [x, w] of [[90, 240], [310, 240], [500, 160], [1110, 200], [1290, 240], [1520, 260]]) tuft(p, [x, 1016], w, 66, [green[1], green[3], green[4]], x);
  p.lit(isNight ? [0.56, 0.62, 0.9] : [1, 1, 1], () => {
  // One post has the bell; a cloth lies on the other.
    for (const x of [574, 966]) {
      p.path(`M${x} 690H${x + 82}V1030H${x}Z`, p.linear(x, 0, x + 82, 0, [0, stone.light], [0.5, stone.base], [1, stone.dark]));
      p.path(`M${x} 770q41 8 82 0M${x} 850q41 8 82 0M${x} 934q41 8 82 0`, 'none', { stroke: '#5E5668', strokeWidth: 5, opacity: 0.6 });
      p.path(`M${x} 776q41 8 82 0M${x} 856q41 8 82 0M${x} 940q41 8 82 0M${x + 5} 700V1024`, 'none', { stroke: '#FFFBEE', strokeWidth: 4, opacity: 0.5 });
      p.path(`M${x} 696H${x + 82}V712H${x}Z`, '#40385A', { opacity: 0.35 });
      p.path(`M${x - 12} 668H${x + 94}V696H${x - 12}Z`, p.linear(x, 0, x + 94, 0, [0, '#EFEBDC'], [1, stone.base]));
      p.ellipse(x + 41, 646, 30, 30, p.linear(x, 0, x + 80, 0, [0, stone.light], [1, stone.dark]));
    }
    p.path('M966 742H918M922 742V770', 'none', { stroke: '#3A3450', strokeWidth: 9, strokeLinecap: 'round' });
    p.fill([[898, 836, 'c'], [907, 786], [922, 766], [937, 786], [946, 836, 'c']], p.linear(898, 0, 946, 0, [0, '#F7D68A'], [1, '#9A642C']));
    p.ellipse(922, 840, 9, 9, '#7A4A2C');
    // The gate stands open.
    const bars = (x, way) => {
      // A wing has six bars, 25 apart, and way is -1 for the left one and 1 for the right. Feet
      // sink from 1016 to 1076 and tops from 770 to 805, so the outermost bar is 271 long against
      // 246 at the hinge and looks nearer; the sine lifts the middle ones into an arch.
      for (let i = 0; i < 6; i++) { const u = x + way * i * 25, top = 770 - i * way * 0 - Math.sin(i / 5 * Math.PI) * 30 + i * 7; p.path(`M${u} ${top}V${1016 + i * 12}`, 'none', { stroke: '#3A3450', strokeWidth: 8, strokeLinecap: 'round' }); p.ellipse(u, top - 5, 7, 9, '#F0C25C'); }
      // The rails must follow the bars: the upper one falls by 34 and the lower by 58, close to
      // the 35 and 60 by which tops and feet fall over the same distance.
      for (const y of [820, 980]) p.path(`M${x} ${y}L${x + way * 126} ${y + (y > 900 ? 58 : 34)}`, 'none', { stroke: '#3A3450', strokeWidth: 9 });
    };
    bars(560, -1);
    bars(1062, 1);
  });
  // The small pear tree by the wall, and those that lean in.
  const lit = { sun: overGate };
  p.lit(isNight ? [0.86, 0.87, 1] : [1, 1, 1], () => {
    // This tree matches the shadow laid near [330, 1124] further up; if it moves, the shadow and
    // the tuft at its foot have to move with it. The options shared by the three crowns are spread
    // first, and the seed and sizes follow.
    crown(p, [[[[330, 1120], [346, 940], [322, 780], [352, 560]], 44, 0.62], [[[334, 800], [420, 700], [470, 590]], 26], [[[336, 860], [250, 740], [220, 620]], 24], [[[326, 760], [290, 640], [286, 540]], 18], [[[330, 740], [400, 620], [410, 520]], 18]], { ...lit, seed: 3, reach: 76, size: 27, apart: 24, fruit: 4 });
    crown(p, [[[[1680, 430], [1440, 330], [1240, 250], [1090, 236]], 54, 0.2], [[[1480, 350], [1360, 210], [1200, 120]], 28], [[[1600, 400], [1530, 200], [1400, 60]], 34], [[[1340, 290], [1250, 330], [1170, 330]], 18]], { ...lit, seed: 4, reach: 120, size: 38, apart: 36, fruit: 5 });
    crown(p, [[[[-60, 150], [140, 90], [360, 60], [640, 70]], 40, 0.1], [[[160, 90], [260, 10], [420, -40]], 20], [[[60, 110], [150, 180], [250, 190]], 16]], { ...lit, seed: 9, reach: 110, size: 38, apart: 38 });
  });
  tuft(p, [330, 1128], 110, 60, [green[1], green[3], green[4]]);
  if (!isNight) beams(p, overGate);
  if (isNight) lantern(p, [1180, 880], 0.7);
}

/** Rowan's shed: a bench, a barrow that lies upside down, brooms, and a hill of all the leaves that ever fell. */
function shed(p, isNight, isWet) {
  // The callers use this for day, for night and for wet, and never set both flags. Without either
  // it is a dry day.
  const green = isNight ? ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'] : grassy, blades = [green[1], green[3], green[4]];
  // Rain replaces the whole sky, so neither sun nor moon is painted; sky is called only when it is
  // dry.
  if (isWet) {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 760, [0, '#6C7E9C'], [0.6, '#A8B8C8'], [1, '#E4ECEC']));
    heaps(p, [[300, 190, 900], [1220, 150, 980], [760, 330, 820], [1500, 420, 620], [120, 450, 620], [900, 540, 620]], ['#C0D0DE', '#A4B4C8', '#8294AC'], { opacity: 0.7 });
  } else sky(p, isNight, [430, 300]);
  p.path('M0 720C260 640 520 700 800 690S1400 640 1620 680V1000H0Z', isNight ? '#5A7AAC' : '#C4DFC8');
  p.path('M0 800Q400 720 800 760T1620 750V1000H0Z', isNight ? '#3E6C8C' : '#A4CC8C');
  const leafy = isNight ? ['#2A5274', '#3A6C8E', '#5E92B0'] : ['#6E9E6E', '#94BE7E', '#C8DE96'];
  for (const [x, y, s] of [[20, 776, 90], [110, 770, 64], [190, 766, 84], [1470, 766, 90], [1560, 760, 70], [1620, 758, 100]]) farTree(p, [x, y], s, leafy);
  // Sizes vary by a remainder instead of dice. At x = 30 it is 210 % 17 = 6 and the size is 48; at
  // x = -10 the remainder is -2, because the sign is kept, and the size is 40. The feet stay near
  // 962, just where the meadow begins.
  for (let x = -10; x < 1640; x += 40) farTree(p, [x, 962 + Math.sin(x / 90) * 4], 42 + (x * 7) % 17, leafy);
  p.lit(isNight ? [0.66, 0.72, 1] : [1, 1, 1], () => {
    for (const [x, y, k] of [[90, 990, 0.34], [250, 976, 0.26]]) youngTree(p, [x, y], k, { sun: [430, 300] });
  });
  // The hill behind it, green and brown and blue.
  p.fill([[330, 985, 'c'], [440, 850], [560, 730], [700, 660], [830, 690], [1060, 985, 'c']], p.linear(380, 660, 900, 980, [0, isNight ? '#6E82C0' : '#B8E0DC'], [1, isNight ? '#2E3E7C' : '#5E8FA6']));
  const random = dice(15);
  p.lit(isNight ? [0.6, 0.64, 0.95] : [1, 1, 1], () => {
    // The heap is an arch, which a single cloud of leaves cannot fill, so 260 leaves are placed
    // one by one with no spread. In the middle the top lies at 965 - 290 = 675, and the leaf falls
    // between there and 985. The seed changes with i, or they would all have the same form and
    // tone.
    for (let i = 0; i < 260; i++) { const u = random(), top = 965 - Math.sin(u * Math.PI) * 290; leaves(p, [350 + u * 640, top + (0.04 + 0.96 * random()) * (985 - top)], [0, 0], 1, i * 37 + 5); }
  });
  meadow(p, 960, green, { flowers: isNight ? ['#B8C4F0'] : ['#FFFDF2', '#F2A8C0'], seed: 12 });
  for (let x = 340; x < 1000; x += 90) tuft(p, [x, 984], 130, 34, blades, x);
  p.glow(330, 1240, 430, 110, isNight ? '#0C1440' : '#24483C', 0.5);
  flecks(p, [330, 1240, 350, 80], 80, { opacity: isNight ? 0.26 : 0.5 });
  drifts(p, [[80, 1090, 110], [330, 1120, 90], [1500, 1200, 130], [120, 1370, 160], [560, 1460, 170], [1530, 1420, 150]], isNight ? ['#A8B8F0', '#D0D0FA', '#8C9CE0'] : ['#FFFDF2', '#F7B4CC', '#FFE08A'], 6);
  // The trodden way to the door.
  const way = y => [1130 - (y - 1130) * 0.72, 1350 - (y - 1130) * 0.2];
  // way gives the left and right edge for a height. At 1130 it is 1130 to 1350, as wide as the
  // door with its step; at 1920 it is about 561 to 1192, so the path swings to the left as it
  // comes near.
  flagstones(p, 1130, way, isNight ? ['#3A4478', '#7C80B4', '#9496C8'] : ['#9A8A66', '#CDBB96', '#E2D2B0'], { foot: isNight ? '#161C48' : '#3E5040', seed: 4 });
  verge(p, 1134, way, blades);
  // Its shadow comes towards us.
  p.fill([[770, 1080, 'c'], [890, 1134, 'c'], [1430, 1134, 'c'], [1600, 1330, 'c'], [1010, 1350, 'c']], isNight ? '#0C1440' : '#24483C', { opacity: 0.42, blur: 9 });
  p.lit(isNight ? [0.56, 0.6, 0.88] : [1, 1, 1], () => {
    // The side that the light still reaches, and the front.
    p.path('M890 1134L772 1078V618L836 448L890 566Z', p.linear(772, 0, 890, 0, [0, '#E2BC8C'], [1, '#B08A68']));
    for (const [x, top, foot] of [[796, 554, 1090], [820, 494, 1101], [845, 470, 1113], [868, 520, 1124]]) p.path(`M${x} ${top}V${foot}`, 'none', { stroke: '#7A5A4C', strokeWidth: 4 });
    // Eleven boards of 48 reach 1418, and Math.min cuts the twelfth to the 2 that are left, so
    // that none sticks out past the corner at 1420. The tones repeat after three boards.
    for (let x = 890, i = 0; x < 1420; x += 48, i++) p.path(`M${x} 560H${Math.min(1420, x + 48)}V${1134}H${x}Z`, p.linear(0, 560, 0, 1134, [0, ['#6E5248', '#7A5C4E', '#64483F'][i % 3]], [0.2, ['#9A7860', '#8C6C56', '#A4826A'][i % 3]], [1, ['#7A5C4C', '#6C5044', '#806252'][i % 3]]));
    for (let x = 890; x < 1422; x += 48) p.path(`M${x} 560V1134`, 'none', { stroke: wood.dark, strokeWidth: 5 });
    for (const [x, y] of [[914, 640], [1108, 900], [1350, 760], [1396, 1010]]) p.ellipse(x, y, 7, 11, '#5A4038');
    p.path('M884 1118H1426V1140H884Z', '#7C7680');
    p.path('M772 1066L890 1120V1140L772 1086Z', '#A8A2A0');
    // The roof, which has been mended on the left.
    p.path('M822 440L742 628L766 640L840 466Z', '#8E5A52');
    p.path('M852 588L826 430H1392L1494 588Z', p.linear(0, 430, 0, 588, [0, '#D08A6A'], [0.5, '#A8604F'], [1, '#743F46']));
    // The clip repeats the roof's outline from the line before, so both have to be changed
    // together. Odd rows are shifted by 23, about half a tile, and the rows begin and end outside
    // the roof so that the clip makes the edges.
    p.inside('M852 588L826 430H1392L1494 588Z', () => { for (let row = 0; row < 5; row++) for (let x = 790 + row % 2 * 23; x < 1520; x += 47) p.path(`M${x} ${448 + row * 30}q23 18 46 0`, 'none', { stroke: '#6A3842', strokeWidth: 5 }); });
    p.path('M930 486L1010 480L1020 546L924 552Z', p.linear(930, 480, 1020, 552, [0, '#C8D2DC'], [1, '#7E8CA0']));
    for (const [x, y] of [[938, 494], [1004, 488], [1012, 538], [932, 544]]) p.ellipse(x, y, 4, 4, '#4A4A60');
    p.path('M848 584H1498V604H848Z', '#5A323C');
    p.path('M890 604H1420V660H890Z', p.linear(0, 604, 0, 660, [0, '#2A1828', 0.6], [1, '#2A1828', 0]));
    p.path('M1250 356H1300V446H1250Z', p.linear(1250, 0, 1300, 0, [0, '#A8989C'], [1, '#5A4C60']));
    p.path('M1242 346H1308V364H1242Z', '#7E6E78');
  });
  // The window stands between two lit blocks and not inside one, so that its warm pane keeps its
  // full colour at night while the walls around it are dimmed. It has to follow the block with the
  // front, which would cover it.
  p.path('M946 696H1094V834H946Z', isNight ? '#2E2440' : '#E8D8BC');
  p.path('M960 710H1080V820H960Z', isNight ? '#FFDC94' : p.linear(960, 710, 1080, 820, [0, '#E6F6F4'], [0.5, '#8FC0CC'], [1, '#5E90A8']));
  p.path('M1020 710V820M960 764H1080', 'none', { stroke: isNight ? '#5A4048' : '#E8D8BC', strokeWidth: 9 });
  p.path('M936 834H1104V850H936Z', isNight ? '#4A3C58' : '#B08A68');
  if (isNight) p.glow(1020, 765, 330, 300, '#FFC970', 0.55);
  p.lit(isNight ? [0.66, 0.66, 0.9] : [1, 1, 1], () => {
    p.path('M1166 680H1334V1134H1166Z', '#4A3440');
    p.path('M1182 694H1318V1134H1182Z', p.linear(1182, 0, 1318, 0, [0, '#7FB0A0'], [1, '#3E6C6C']));
    for (const x of [1216, 1250, 1284]) p.path(`M${x} 694V1134`, 'none', { stroke: '#3E6C6C', strokeWidth: 5 });
    for (const y of [760, 1050]) p.path(`M1182 ${y}H1270V${y + 12}H1182Z`, '#33303E');
    // A map, in chalk, of where one can talk.
    p.path('M1204 850q24 -22 48 -4q30 10 44 -10M1206 890q40 18 88 -2M1226 822v84', 'none', { stroke: '#F4F8F0', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.7 });
    p.ellipse(1302, 960, 9, 9, '#F0C25C');
    p.path('M1150 1134H1352L1372 1164H1134Z', '#B4AEB0');
    p.path('M1134 1164H1372V1184H1134Z', '#7C7680');
    // Brooms, and a hook at the wrong height with a hat on it.
    for (const [x, a] of [[846, 9], [896, 5]]) p.group({ transform: `translate(${x} 1180) rotate(${a})` }, () => { p.path('M0 -80V-420', 'none', { stroke: '#C99A62', strokeWidth: 12, strokeLinecap: 'round' }); p.fill([[-14, -96, 'c'], [14, -96, 'c'], [44, 0, 'c'], [-40, 0, 'c']], '#B8843E'); for (const k of [-24, -8, 8, 24]) p.path(`M${k * 0.3} -90L${k} -4`, 'none', { stroke: '#7A5430', strokeWidth: 4 }); p.path('M-20 -84H20', 'none', { stroke: '#8C3F60', strokeWidth: 8 }); });
    p.fill([[1106, 892, 'c'], [1122, 862], [1142, 862], [1158, 892, 'c']], '#8A6A3C');
    p.ellipse(1132, 894, 40, 9, '#A88450');
    // The bench, where one listens.
    p.ellipse(1070, 1252, 170, 16, isNight ? '#0C1440' : '#24483C', { opacity: 0.45, blur: 7 });
    // Two legs end at 1226 and two at 1250, which sets the first pair back. Their tops at 1130
    // vanish under the seat, which is painted after them.
    for (const [x, y] of [[972, 1226], [1122, 1226], [952, 1250], [1150, 1250]]) p.path(`M${x} 1130H${x + 20}V${y}H${x}Z`, wood.dark);
    p.path('M950 1124H1170L1194 1156H930Z', p.linear(0, 1124, 0, 1156, [0, wood.light], [1, wood.base]));
    p.path('M930 1156H1194V1172H930Z', wood.dark);
    for (const y of [1030, 1070]) p.path(`M948 ${y}H1172V${y + 26}H948Z`, p.linear(0, y, 0, y + 26, [0, wood.light], [1, wood.base]));
    for (const x of [962, 1142]) p.path(`M${x} 1024H${x + 16}V1130H${x}Z`, wood.dark);
    // The barrow, upside down, with a tin box on it.
    p.ellipse(620, 1286, 230, 20, isNight ? '#0C1440' : '#24483C', { opacity: 0.45, blur: 8 });
    // Handles come before the body, which covers their inner ends. A second, thinner stroke, 6
    // higher, is the light on the upper side.
    p.path('M740 1190L930 1240M736 1210L900 1276', 'none', { stroke: wood.dark, strokeWidth: 18, strokeLinecap: 'round' });
    p.path('M740 1184L930 1234M736 1204L900 1270', 'none', { stroke: wood.light, strokeWidth: 8, strokeLinecap: 'round' });
    cloth(p, { base: '#5F8E86', dark: '#2F5258', light: '#A0CCC0' }, [[450, 1284, 'c'], [500, 1160, 'c'], [730, 1160, 'c'], [790, 1284, 'c']], { from: [440, 1160], to: [780, 1286], rim: false });
    p.path('M500 1160H730L700 1136H528Z', '#A0CCC0');
    p.ellipse(452, 1182, 58, 58, 'none', { stroke: '#3A2C3C', strokeWidth: 17 });
    p.ellipse(452, 1182, 50, 50, 'none', { stroke: '#8A7A80', strokeWidth: 4 });
    p.path('M452 1134V1230M404 1182H500M418 1148L486 1216M486 1148L418 1216', 'none', { stroke: '#8A7A80', strokeWidth: 6 });
    p.ellipse(452, 1182, 12, 12, '#5A4A56');
    // This leaves the function given to lit and not shed itself: in the rain the tin box and the
    // paper on it are missing, but the tufts, the near branches and the fallen leaves below are
    // still painted.
    if (isWet) return;
    p.path('M556 1086H676V1142H556Z', p.linear(556, 0, 676, 0, [0, '#D8606A'], [1, '#7E2840']));
    p.path('M550 1074H682V1094H550Z', '#E8888A');
    p.group({ transform: 'translate(700 1136) rotate(8)' }, () => p.path('M-34 -12H34V12H-34Z', '#FFF6E0'));
  });
  for (const [x, y, w] of [[830, 1140, 120], [1400, 1146, 110], [620, 1298, 320], [950, 1260, 60], [1160, 1260, 60]]) tuft(p, [x, y], w, 42, blades, x);
  const lit = { sun: [430, 300], size: 40, reach: 118, apart: 34 };
  p.lit(isNight ? [0.86, 0.87, 1] : [1, 1, 1], () => {
    crown(p, [[[[-60, 700], [160, 560], [330, 480], [540, 450]], 60, 0.24], [[[180, 548], [290, 420], [380, 290]], 30], [[[60, 620], [90, 430], [60, 300]], 26], [[[300, 490], [400, 560], [500, 570]], 18]], { ...lit, seed: 6, fruit: 6 });
    crown(p, [[[[1700, 10], [1440, 60], [1160, 40], [860, 80]], 44, 0.12], [[[1400, 60], [1300, 140], [1190, 170]], 20], [[[1240, 44], [1100, -20], [980, -40]], 18]], { ...lit, seed: 12, fruit: 2 });
  });
  // Leaves are scattered about [0, 0] inside a group that is moved and then flattened to 0.8 by
  // 0.4, so that they seem to lie on the ground. Giving the place to leaves instead would have it
  // scaled too.
  for (const [x, y] of [[350, 1330], [560, 1350], [840, 1320], [980, 1360], [1240, 1310]]) p.group({ transform: `translate(${x} ${y}) scale(0.8 0.4)` }, () => leaves(p, [0, 0], [90, 40], 6, x));
  if (!isNight && !isWet) beams(p, [430, 300]);
}

/** The pond at night: the moon lies in it, and behind it there's a light in the shed. */
function pond(p) {
  const green = ['#3E8088', '#24546E', '#10183E', '#5A9CA4', '#1A3C5C'];
  // The moon's place comes back below as the sun option of the trees, and its x of 900 as that of
  // the reflection in the water. If one moves, the others must follow.
  sky(p, true, [900, 300]);
  p.path('M0 760C260 680 560 730 820 700S1400 660 1620 700V1000H0Z', '#4E6CA4');
  p.path('M0 820Q400 740 820 790T1620 760V1000H0Z', '#3A6688');
  const leafy = ['#2A5274', '#3A6C8E', '#5E92B0'];
  for (const [x, y, s] of [[60, 800, 80], [130, 796, 60], [1180, 790, 56], [1250, 788, 80], [1340, 784, 60], [1500, 776, 90], [1590, 776, 70]]) farTree(p, [x, y], s, leafy);
  for (let x = -10; x < 1640; x += 38) farTree(p, [x, 864 + Math.sin(x / 90) * 4], 38 + (x * 7) % 17, leafy);
  meadow(p, 860, green, { flowers: ['#B8C4F0'], seed: 61 });
  p.lit([0.66, 0.72, 1], () => {
    // The third number is the size, and it rises with y, from 0.22 at 892 to 0.42 at 964, so
    // nearer trees are larger. The shadow and the tuft are scaled by the same number.
    for (const [x, y, k] of [[170, 960, 0.4], [740, 896, 0.24], [1060, 892, 0.22], [1280, 920, 0.3], [1500, 964, 0.42]]) {
      p.ellipse(x, y, 260 * k, 30 * k, '#0C1440', { opacity: 0.5 });
      youngTree(p, [x, y], k, { sun: [900, 300], fruit: 2 });
      tuft(p, [x, y + 4], 130 * k, 50 * k, ['#24546E', '#5A9CA4'], x);
    }
  });
  drifts(p, [[90, 1120, 90], [1560, 1130, 80], [130, 1420, 150], [520, 1470, 150], [1130, 1450, 140], [1500, 1400, 150]], ['#A8B8F0', '#D0D0FA', '#8C9CE0'], 4);
  p.lit([0.5, 0.54, 0.84], () => {
    p.path('M400 790H560V902H400Z', wood.base);
    p.path('M380 796L408 734H552L580 796Z', '#8E5E5A');
  });
  // The window is painted outside the dimmed block above so that it shines. Its glow near x = 462
  // has a counterpart in the water at 470.
  p.path('M440 824H484V862H440Z', '#FFDC94');
  p.glow(462, 843, 150, 130, '#FFC970', 0.6);
  // One outline is used three times: for the water, for the clip on it, and, enlarged about [810,
  // 1155] by 1.035 and 1.09 and lowered by 6, for the bank beneath. The point [180, 1120] becomes
  // about [158, 1123] there.
  const water = [[180, 1120], [330, 1010], [640, 960], [980, 958], [1300, 1000], [1480, 1100], [1420, 1240], [1130, 1330], [760, 1350], [380, 1290]];
  // Its bank, with stones.
  p.fill(water.map(([x, y]) => [810 + (x - 810) * 1.035, 1155 + (y - 1155) * 1.09 + 6]), p.linear(0, 950, 0, 1370, [0, '#4E7E94'], [1, '#0E1640']));
  // These dice have a name of their own because random is declared as a const later in this
  // function and could not be read before that line.
  const pebbles = dice(77);
  // Stones follow an oval about [825, 1158]. The sine in k makes them larger on the near side: the
  // factor is 0.72 at the far bank and 1.2 at the near one. A draw of 0.62 or more leaves a gap,
  // but the size is drawn before that test, so a gap takes as many numbers as a stone.
  for (let i = 0; i < 54; i++) { const a = i / 54 * Math.PI * 2, k = 0.6 + 0.4 * Math.sin(a), x = 825 + Math.cos(a) * 665, y = 1158 + Math.sin(a) * 204, w = (16 + pebbles() * 26) * (0.6 + k * 0.6); if (pebbles() < 0.62) { p.ellipse(x + 2, y + w * 0.2, w, w * 0.5, '#0C1238', { opacity: 0.6 }); p.ellipse(x, y, w, w * 0.48, p.linear(0, y - w * 0.5, 0, y + w * 0.5, [0, '#A8B4DC'], [1, '#3E4A84'])); } }
  p.fill(water, p.linear(0, 950, 0, 1350, [0, '#8FB0DC'], [0.4, '#4C62A8'], [1, '#1C2260']));
  p.inside(water, () => {
    // All that stands on the other side hangs in it, upside down.
    p.path('M0 940H1620V1000Q1200 1046 820 1012T0 1030Z', '#2C5878', { opacity: 0.7 });
    // This soft light lies under the strips that follow. They get their half width from a circle
    // of radius 74 about 1134, plus 10 and a remainder: at 1066 that is 37 + 10 + 0. From 1200 on
    // the circle no longer counts, and short pieces trail off towards us.
    p.glow(900, 1150, 230, 190, '#F4E6FF', 0.55);
    // The moon lies there in pieces.
    for (let y = 1066, i = 0; y < 1300; y += 11, i++) { const w = (y < 1200 ? Math.sqrt(Math.max(0, 1 - ((y - 1134) / 74) ** 2)) * 94 : 0) + 10 + (i * 37 % 29); p.ellipse(900 + (i * 53 % 23) - 11, y, w, 5.2, '#FFF0DC', { opacity: y < 1206 ? 0.95 : 0.5 }); }
    // The lit window of the shed, seen again in the water; it is clipped to the pond like the rest
    // of this block.
    p.glow(470, 1052, 60, 70, '#FFC970', 0.7);
    // Where a hand goes in, the rings go out.
    for (const k of [1, 1.9, 3, 4.3]) p.ellipse(700, 1262, +(46 * k).toFixed(0), +(13 * k).toFixed(0), 'none', { stroke: '#D6E8FF', strokeWidth: +(6 - k).toFixed(1), opacity: +(0.85 - k * 0.14).toFixed(2) });
    // This random belongs to the inner function and hides the one declared after it, so the
    // ripples and the reeds have separate sequences.
    const random = dice(23);
    for (let i = 0; i < 26; i++) { const x = 220 + random() * 1180, y = 990 + random() * 300, w = 20 + random() * 50; p.stroke([[x, y], [x + w, y]], '#C8DCF8', 3, { opacity: 0.4 }); }
  });
  const random = dice(41);
  // Reeds grow in four stretches, two at the far bank and two at the near one, thirteen in each.
  // They are painted after the clip has ended, because they rise 60 to 170 above their foot and
  // would otherwise be cut off at the water's edge.
  for (const [from, to, y] of [[210, 330, 1050], [1290, 1460, 1050], [300, 440, 1312], [1120, 1330, 1318]])
    for (let i = 0; i < 13; i++) { const x = from + (to - from) * random(), high = 60 + random() * 110, lean = (random() - 0.5) * 40; p.brush([[x, y + random() * 20], [x + lean * 0.3, y - high * 0.6], [x + lean, y - high]], i % 3 ? '#2E6878' : '#5FA8A4', 8, t => 1 - 0.9 * t); }
  const lit = { sun: [900, 300], size: 40, reach: 118, apart: 34 };
  p.lit([0.86, 0.87, 1], () => {
    crown(p, [[[[1690, 650], [1480, 520], [1290, 470], [1110, 500]], 56, 0.2], [[[1440, 506], [1340, 380], [1220, 310]], 28], [[[1580, 580], [1540, 400], [1460, 260]], 28]], { ...lit, seed: 6, fruit: 6 });
    crown(p, [[[[-60, 110], [180, 60], [430, 70], [700, 60]], 44, 0.1], [[[200, 60], [300, 150], [420, 190]], 20], [[[60, 90], [120, 190], [210, 240]], 18]], { ...lit, seed: 9, fruit: 2 });
  });
  for (const [x, y] of [[560, 1060], [1130, 1090], [1010, 1280], [420, 1190]]) p.group({ transform: `translate(${x} ${y}) scale(0.7 0.3)` }, () => leaves(p, [0, 0], [70, 40], 4, x));
}

/** What is left of a bottle, in the mortar of a wall: all but its mouth, or only its foot. */
function shard(p, [x, y], w, h, isFoot, [glass, light]) {
  // The helper counts u in widths from the middle and v in heights upwards, so the minus sign
  // turns it over for a canvas whose y runs down. With w = 50 and h = 116, at(0.5, 1) gives 25 and
  // -116.
  const at = (u, v) => `${(u * w).toFixed(0)} ${(-v * h).toFixed(0)}`;
  const outline = isFoot
    ? `M${at(-0.5, 0)}L${at(-0.5, 0.72)}L${at(-0.34, 0.46)}L${at(-0.2, 0.6)}L${at(0.02, 0.34)}L${at(0.2, 0.52)}L${at(0.36, 0.4)}L${at(0.5, 1)}L${at(0.5, 0)}Z`
    : `M${at(-0.5, 0)}L${at(-0.5, 0.44)}Q${at(-0.5, 0.6)} ${at(-0.24, 0.68)}Q${at(-0.17, 0.72)} ${at(-0.17, 0.9)}L${at(-0.04, 0.82)}L${at(0.06, 0.96)}L${at(0.17, 0.86)}Q${at(0.17, 0.72)} ${at(0.24, 0.68)}Q${at(0.5, 0.6)} ${at(0.5, 0.44)}L${at(0.5, 0)}Z`;
  // The tilt is taken from x and lies between -8 and just under 9 degrees: x = 24 gives 168 % 17 -
  // 8 = 7. x is rounded here but y is not, so the caller hands in a whole y.
  p.group({ transform: `translate(${x.toFixed(0)} ${y}) rotate(${((x * 7) % 17 - 8).toFixed(0)})` }, () => {
    p.path(outline, glass, { opacity: 0.76 });
    p.path(`M${at(0.2, 0.02)}L${at(0.2, isFoot ? 0.4 : 0.56)}L${at(0.46, isFoot ? 0.6 : 0.44)}L${at(0.46, 0.02)}Z`, '#2A2450', { opacity: 0.25 });
    p.path(`M${at(-0.32, 0.08)}L${at(-0.32, 0.42)}`, 'none', { stroke: light, strokeWidth: +(w * 0.15).toFixed(0), strokeLinecap: 'round', opacity: 0.95 });
    p.path(outline, 'none', { stroke: light, strokeWidth: 3, strokeLinejoin: 'round', opacity: 0.85 });
  });
}

/** The wall, from inside: broken bottles on top, one place without, and a stone that sticks out below it. */
function highWall(p) {
  // light is one point for the glow in the sky, the two crowns and the beams, so that they agree
  // on where the sun is.
  const random = dice(21), light = [400, 190], green = ['#CCD88A', '#82A45A', '#1F4238', '#DEE08C', '#52794A'];
  p.path('M0 0H1620V700H0Z', p.linear(0, 0, 0, 600, [0, '#5A92C4'], [0.55, '#AED2DC'], [1, '#FFEAC0']));
  heaps(p, [[330, 300, 560], [1130, 390, 620], [720, 450, 380], [1560, 260, 420]], ['#FFFFFF', '#FFF1DC', '#BFD8E4']);
  p.glow(...light, 680, 560, '#FFF2C4', 0.9);
  // The tops of the trees out there, which have never heard of any of this.
  for (const [x, s] of [[40, 130], [140, 100], [246, 120], [1400, 96], [1490, 130], [1590, 110]]) farTree(p, [x, 560], s, ['#8CBCA4', '#A4CEAC', '#CCE6BC']);
  // The wall starts at 560, exactly where the far trees have their feet, and is painted over them,
  // so that just their tops look across it.
  masonry(p, [0, 560, 1620, 1500], 104, ['#C6BAB4', '#B4AAB2', '#D2C6B8', '#A8A0B0', '#C2AE9C', '#BCB6BC'], { seed: 40, joint: '#6E6478', moss: '#86A45E' });
  // Light comes over it from the left, and through the leaves.
  p.path('M0 560H1620V1500H0Z', p.linear(240, 560, 1300, 1500, [0, '#FFECB8', 0.5], [0.4, '#FFECB8', 0.08], [0.46, '#3A3468', 0.05], [1, '#3A3468', 0.62]));
  for (const [x, y, w, h, k] of [[300, 1000, 330, 250, 3], [1290, 1090, 280, 230, 7]]) {
    // Dark flecks go down first and the larger, coloured field of light over them, with the seed
    // one higher so that the two patterns do not coincide.
    flecks(p, [x, y, w, h], 70, { tones: ['#4A4474'], size: 74, turn: 1.4, opacity: 0.16, seed: k });
    flecks(p, [x, y, w * 1.1, h * 1.1], 100, { tones: ['#FFF8D8', '#B8F4EA', '#FFB8CE', '#CDB8FF'], size: 46, turn: 1.4, opacity: 0.46, seed: k + 1 });
  }
  // One stone sticks out, where a foot would want it.
  p.fill([[704, 930, 'c'], [936, 912, 'c'], [900, 1024], [800, 1056], [690, 1020]], p.linear(0, 930, 0, 1056, [0, '#2E2850', 0.7], [1, '#2E2850', 0]));
  const step = [[706, 866], [722, 852], [822, 844], [918, 850], [938, 864], [942, 906], [926, 944], [822, 954], [716, 946], [700, 916]];
  // The colour jumps between 0.3 and 0.36, which is from about 877 to 884, and makes an edge
  // between the top of the stone and its front. The white line that follows runs along that edge.
  p.fill(step, p.linear(0, 844, 0, 954, [0, '#FFF8E8'], [0.3, '#EADFCE'], [0.36, '#C4B6AC'], [1, '#857A92']));
  p.stroke([[712, 884], [820, 876], [934, 882]], '#FFFFFF', 4, { opacity: 0.7 });
  p.path('M760 910l22 14l-6 18M876 900l-14 20', 'none', { stroke: '#6E6480', strokeWidth: 3, opacity: 0.6 });
  // What it's covered with throws a shadow; where the bottles are missing, it has been worn smooth.
  p.path('M0 588H1620V650H0Z', p.linear(0, 588, 0, 650, [0, '#2E2850', 0.55], [1, '#2E2850', 0]));
  // The loop head has no step, because x moves on by the width of the stone just laid; without the
  // last line of the body it would not end. It begins at -30 and goes on until x reaches 1620, so
  // both ends of the row lie outside the picture.
  for (let x = -30; x < 1620;) {
    const w = 190 + random() * 130, y = 520 + random() * 8;
    p.fill([[x + 4, y + 14], [x + 16, y], [x + w / 2, y - 5], [x + w - 16, y], [x + w - 3, y + 14], [x + w - 5, 584], [x + w - 18, 596], [x + w / 2, 598], [x + 14, 596], [x + 3, 584]], p.linear(0, 514, 0, 598, [0, '#FFF6E4'], [0.28, '#E2D8CC'], [0.34, '#C0B4B4'], [1, '#8E8498']));
    p.path(`M${(x + 12).toFixed(0)} 545H${(x + w - 14).toFixed(0)}`, 'none', { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.55 });
    x += w;
  }
  // The worn patch, from 650 to 1000, lies within the stretch that the bottles below leave free,
  // 622 to 1024; the two have to be kept together.
  p.fill([[650, 528], [720, 521], [820, 524], [930, 520], [1000, 528], [930, 537], [820, 541], [700, 537]], '#FFFBEE', { opacity: 0.7 });
  const glassy = [['#3E9A6A', '#D4FCDC'], ['#B8702C', '#FFDC9C'], ['#9CD4E0', '#FFFFFF'], ['#A85A2E', '#FFCC94'], ['#4A72C0', '#CCE4FF'], ['#6E9E4A', '#E8FCB8']];
  // Bottles stand 62 to 108 apart. In the gap, continue still runs the step, so x, i and the dice
  // move on, and the change of shapes and tones carries on behind it as if it had not been
  // interrupted.
  for (let x = 24, i = 0; x < 1610; x += 62 + random() * 46, i++) {
    if (x > 622 && x < 1024) continue;
    // Two in five are only a foot, 54 to 88 high; the rest measure 116 to 150. The tone index
    // moves by five, or by one back among six, and a random 0 or 1 loosens that order.
    const isFoot = i % 5 === 1 || i % 5 === 3, w = 50 + random() * 14, h = (isFoot ? 54 : 116) + random() * 34, tone = glassy[(i * 5 + Math.floor(random() * 2)) % 6], low = 526 + random() * 6;
    p.fill([[x - w * 0.5, low, 'c'], [x + w * 0.5, low, 'c'], [x + w * 1.1, low + 24], [x + w * 0.1, low + 26]], tone[0], { opacity: 0.42 });
    // A blot of mortar comes before the glass, so that the bottle appears to stand in it and its
    // lower edge is not seen floating on the stone.
    p.ellipse(+x.toFixed(0), +low.toFixed(0), +(w * 0.62).toFixed(0), 8, '#B4A8A8');
    shard(p, [x, Math.round(low)], w, h, isFoot, tone);
    if (i % 6 === 2) { const [u, v] = [x - w * 0.3, low - h * 0.55]; p.path(`M${u.toFixed(0)} ${(v - 24).toFixed(0)}l4 20l20 4l-20 4l-4 20l-4 -20l-20 -4l20 -4Z`, '#FFFFFF', { opacity: 0.95 }); }
  }
  for (const [x, w] of [[690, 60], [780, 40], [960, 56]]) tuft(p, [x, 524], w, 20, ['#86AC5E', '#B4D07C'], x);
  // Ivy has tried it, too.
  for (const [x, wide, long] of [[1540, 190, 560], [70, 150, 420]]) {
    // The leaves are sorted into four strings, one for each tone, so that 240 leaves become four
    // paths and the lighter tones end up on top of the darker ones.
    const d = ['', '', '', ''];
    // Two random numbers added together crowd the leaves around the stem, and the spread shrinks
    // by up to 0.62 towards the bottom. On the right half 0.9 is added to the tone index, which
    // favours the light tones; 2.4 + 0.9 stays below 4, so the index fits the list.
    for (let i = 0; i < 240; i++) { const v = random(), u = (random() + random() - 1) * wide * (1 - v * 0.62), s = 9 + random() * 12, a = x + u + Math.sin(v * 7) * 26, b = 540 + v * long; d[Math.min(3, Math.floor(random() * 2.4 + (u < 0 ? 0 : 0.9)))] += `M${a.toFixed(0)} ${(b - s * 0.5).toFixed(0)}l${(s * 0.9).toFixed(0)} ${(-s * 0.5).toFixed(0)}l${(-s * 0.1).toFixed(0)} ${s.toFixed(0)}l${(-s * 0.8).toFixed(0)} ${s.toFixed(0)}l${(-s * 0.8).toFixed(0)} ${(-s).toFixed(0)}l${(-s * 0.1).toFixed(0)} ${(-s).toFixed(0)}Z`; }
    p.stroke([[x, 530], [x + 30, 540 + long * 0.3], [x - 14, 540 + long * 0.7], [x + 8, 560 + long]], '#5A4A50', 8);
    d.forEach((path, i) => p.path(path, ['#23564C', '#3A7854', '#5E9A5E', '#9CC874'][i]));
  }
  // Grass that no scythe gets at, and what flowers in it.
  p.path('M0 1400H1620V1500H0Z', p.linear(0, 1400, 0, 1500, [0, '#1E3A3A', 0], [1, '#1E3A3A', 0.6]));
  meadow(p, 1470, green, { flowers: ['#FFFDF2', '#F2A8C0'], tufts: 150, seed: 9 });
  // Three rows of tufts, and k counts them towards us: each is 16 lower, 22 shorter and set 40
  // further to the right than the one behind. Adding 20 for each row keeps the seeds apart, as i
  // goes no higher than 11.
  for (const [k, tones] of [[0, [green[4], '#2E6450']], [1, [green[1], green[4]]], [2, [green[1], green[3]]]]) for (let i = 0; i < 12; i++) tuft(p, [50 + i * 138 + k * 40, 1482 + k * 16 + random() * 12], 220, 104 - k * 22, tones, i + 2 + k * 20);
  drifts(p, [[210, 1490, 150], [1060, 1500, 130], [1400, 1530, 160]], ['#FFFDF2', '#F7B4CC', '#FFE08A'], 5);
  crown(p, [[[[-60, 60], [120, 90], [300, 70], [470, 130]], 46, 0.1], [[[90, 86], [170, 180], [270, 240]], 24], [[[200, 84], [330, 10], [480, -30]], 22]], { seed: 5, sun: light, size: 42, reach: 120, apart: 36, fruit: 3 });
  crown(p, [[[[1690, -20], [1560, 60], [1440, 60], [1330, 110]], 40, 0.1], [[[1600, 36], [1540, 130], [1480, 190]], 22]], { seed: 8, sun: light, size: 42, reach: 110, apart: 36, fruit: 2 });
  beams(p, light);
}

/** What each hour does to the orchard: where the sun stands if that shines, the light on all that is there, the sky from its top to the hills, clouds, and the grass. */
const hours = {
  day: { at: [470, 350], light: [1, 1, 1], sky: ['#5A92C4', '#A8CCD8', '#FFE8BC'], cloud: ['#FFFFFF', '#FFF1DC', '#BFD8E4'], green: ['#E0E09C', '#8EAE62', '#25483A', '#E2E28C', '#587F4C'], shade: '#1E3C34', flowers: ['#FFFDF2', '#F7B4CC', '#FFE08A'] },
  night: { light: [0.62, 0.68, 0.98], sky: ['#14124A', '#36469A', '#9CB4DC'], cloud: ['#9CACE0', '#5E70B4', '#3E4C98'], green: ['#6CA8AC', '#2C6480', '#0E163C', '#6EB0B4', '#1A3C5C'], shade: '#0A1038', flowers: ['#B4C2F4', '#D6D4FC', '#90A0E4'], stars: 90 },
  wet: { light: [0.72, 0.79, 0.84], sky: ['#4E5E78', '#7E90A2', '#CCD6D6'], cloud: ['#94A4B4', '#8090A2', '#64748A'], green: ['#A6BE96', '#5E8C6E', '#22443E', '#B4CC9A', '#42705A'], shade: '#1A3438', flowers: ['#DCE4E0', '#C8A4B8', '#CFC08C'] },
};

/** The old trees, left and right of the way, with the sun, the moon or the rain behind them. */
function oldTrees(p, hour) {
  // hour must be a key of hours, or taking it apart fails. Night and rain have no place of their
  // own for the light and get [850, 470]; stars count as 0 where they are not given.
  const { light, sky: [high, low, edge], cloud, green, shade, flowers, stars = 0, at: [x, y] = [850, 470] } = hours[hour], random = dice(12), isWet = hour === 'wet', blades = [green[1], green[3], green[4]];
  p.path('M0 0H1620V900H0Z', p.linear(0, 0, 0, 760, [0, high], [0.5, low], [1, edge]));
  // The stars take 270 numbers at night and none in the other hours, from the same dice that later
  // size the hedge. The hedge therefore has other trees at night than by day.
  for (let i = 0; i < stars; i++) p.ellipse(+(random() * 1620).toFixed(0), +(random() * 520).toFixed(0), 2.2, 2.2, '#FFFFFF', { opacity: +(0.3 + random() * 0.6).toFixed(2) });
  heaps(p, isWet ? [[300, 190, 900], [1220, 150, 980], [760, 330, 820], [1500, 420, 620], [120, 450, 620], [900, 540, 620]] : [[1130, 590, 420], [560, 610, 380], [850, 655, 300], [250, 560, 420], [1500, 560, 400]], cloud, { opacity: { day: 0.95, night: 0.6, wet: 0.5 }[hour] });
  if (hour === 'day') sun(p, [x, y]);
  else if (isWet) p.glow(x, y + 60, 620, 380, '#EEF4EA', 0.55);
  else {
    p.glow(x, y, 620, 620, '#C8D2FF', 0.56);
    p.ellipse(x, y, 112, 112, p.radial(x - 26, y - 30, 150, [0, '#FFFBEE'], [1, '#F0D4C8']));
    for (const [u, v, r] of [[-36, -26, 21], [30, 26, 28], [33, -40, 12], [-15, 46, 13]]) p.ellipse(x + u, y + v, r, r, '#E6CFC4');
  }
  p.lit(light, () => {
    // The hills, the hedge which is as straight as a ruler, and rows of younger trees before it.
    p.path('M0 720C240 640 520 690 820 676S1400 630 1620 690V900H0Z', '#B4D6CC');
    p.path('M0 760C300 690 600 740 860 722S1380 700 1620 744V900H0Z', '#94C29C');
    // Trees within 30 of 818 are left out, which skips those at 806 and 840 and leaves the opening
    // for the way. The seed in farTree needs its rounding here, since these sizes have fractions.
    for (let u = -10; u < 1640; u += 34) if (Math.abs(u - 818) > 30) farTree(p, [u, 772 + Math.sin(u / 130) * 6], 30 + random() * 16, ['#5E9A74', '#7CB284', '#B0D494']);
  });
  meadow(p, 776, green, { edge: [[0, 786], [500, 776], [1100, 778], [1620, 788]], flowers: flowers.slice(0, 2), tufts: 230, seed: 15 });
  // Far off, the way goes through the hedge.
  p.lit(light, () => {
    // This distant piece ends at 884 with edges at 758 and 854. middle later lays its stones over
    // it from 866 on with edges near 756 and 856, so the two must be changed together.
    p.fill([[758, 884, 'c'], [854, 884, 'c'], [834, 820], [826, 776, 'c'], [808, 776, 'c'], [800, 820]], p.linear(0, 776, 0, 884, [0, '#F4E6C4'], [1, '#C4AE88']));
    for (const u of [796, 832]) { p.path(`M${u} 746h8v36h-8z`, '#8A8294'); p.ellipse(u + 4, 742, 6, 6, '#C8C4C8'); }
  });
  p.glow(x, 800, 760, 190, hour === 'night' ? '#C8DCFF' : '#FFFBD0', isWet ? 0.3 : 0.75);
  p.lit(light, () => {
    for (const [u, v, k] of [[650, 828, 0.18], [1004, 830, 0.18], [510, 850, 0.27], [1130, 852, 0.27]]) {
      p.ellipse(u, v, 260 * k, 30 * k, shade, { opacity: 0.35 });
      youngTree(p, [u, v], k);
    }
  });
  // The trees stand before the light, and their shadows come towards us, with all the colours that the leaves let through.
  for (const [u, way] of [[150, -1], [1486, 1]]) {
    // way is -1 for the left tree and 1 for the right, so the shadows fan outwards from the light
    // between them, 270 to the side over their length, and fade to nothing at 1640.
    p.fill([[u - 34, 1262, 'c'], [u + 34, 1262, 'c'], [u + way * 270 + 60, 1640, 'c'], [u + way * 270 - 70, 1640, 'c']], p.linear(0, 1262, 0, 1640, [0, shade, 0.6], [1, shade, 0]));
    p.glow(u - way * 130, 1300, 520, 130, shade, 0.6);
    if (!isWet) flecks(p, [u - way * 130, 1300, 400, 90], 110, { seed: u, size: 28, opacity: hour === 'night' ? 0.3 : 0.55 });
  }
  if (isWet) for (const [u, v, w] of [[330, 1370, 90], [1430, 1480, 130], [200, 1560, 150]]) { p.ellipse(u, v, w, w * 0.15, p.linear(0, v - 16, 0, v + 16, [0, '#8EA4AC'], [1, '#DCE8E6'])); p.stroke([[u - w * 0.6, v - w * 0.05], [u, v - w * 0.09], [u + w * 0.5, v - w * 0.06]], '#FFFFFF', 4, { opacity: 0.7 }); }
  drifts(p, [[80, 960, 90], [420, 1000, 80], [1210, 1020, 90], [1560, 980, 90], [330, 1120, 100], [1330, 1160, 110], [60, 1400, 150], [1540, 1380, 150], [300, 1490, 130]], flowers, 8);
  // Glass has more of the moon than wood or grass.
  p.lit(hour === 'night' ? [0.84, 0.86, 1] : light, () => {
    // One tree is described, and the second is that one turned over: [196, 980] becomes about
    // [1442, 983]. The factor 1.01, the sine and another seed keep it from being an exact twin.
    // Coordinates of the trees have to pass through mirror, or they stay on the left.
    for (const [mirror, seed] of [[v => v, 5], [([a, b]) => [1640 - a * 1.01, b + 10 * Math.sin(a / 70)], 11]]) {
      const trunk = (points, width, from) => [points.map(mirror), width, from];
      for (const [a, b, w, tone] of [[90, 470, 260, '#A8DCEC'], [330, 470, 280, '#F4C4DC'], [520, 620, 230, '#B8B4F0'], [60, 640, 230, '#B8B4F0'], [560, 830, 170, '#7CB0DC']]) p.glow(...mirror([a, b]), w, w * 0.8, tone, 0.62);
      crown(p, [
        trunk([[70, 690], [20, 540], [-10, 430]], 20),
        trunk([[206, 720], [280, 570], [290, 370]], 26),
        trunk([[318, 826], [400, 680], [480, 600], [580, 520]], 28, 0.34),
        trunk([[196, 970], [160, 800], [70, 680], [-50, 590]], 44, 0.4),
        trunk([[196, 980], [196, 830], [212, 700], [160, 530], [130, 400]], 44, 0.5),
        trunk([[420, 664], [440, 520], [420, 390]], 16),
        trunk([[194, 990], [290, 840], [420, 786], [540, 812], [640, 890]], 38, 0.42),
        trunk([[440, 786], [560, 730], [670, 730]], 18),
      ], { seed, sun: [x, y], size: 40, reach: 122, apart: 30, fruit: 9 });
      // Three roots start at the same point in the trunk and spread to their ends. They come
      // before the trunk piece on the next line, which covers the place where they meet.
      for (const [a, b] of [[88, 1280], [120, 1288], [212, 1278]]) p.brush([[156, 1150], [(152 + a) / 2, 1236], [a, b]].map(mirror), '#3A709F', 44, t => 1 - 0.75 * t);
      limb(p, [[146, 1276], [162, 1120], [198, 950], [196, 900]].map(mirror), 72);
    }
  });
  p.lit(light, () => {
    // A ladder leans in the right one.
    const side = k => [[1215 + k * 84, 1262 + k * 12], [1327 + k * 72, 706 + k * 8]], rung = t => [0, 1].map(k => { const [[a, b], [c, d]] = side(k); return [a + (c - a) * t, b + (d - b) * t]; });
    // The ladder is painted twice, first broad and dark, then as a thin light line moved by 3:
    // upwards on the rungs and to the left on the side poles. rung finds both ends at a share t of
    // the poles, from 0.06 to 0.96, which makes ten rungs.
    for (const [tone, width, up] of [['#5A3C50', 14, 0], ['#D0A084', 4, -3]]) {
      for (let t = 0.06; t < 0.98; t += 0.1) { const [[a, b], [c, d]] = rung(t); p.path(`M${a.toFixed(0)} ${(b + up).toFixed(0)}L${c.toFixed(0)} ${(d + up).toFixed(0)}`, 'none', { stroke: tone, strokeWidth: width * 0.8, strokeLinecap: 'round' }); }
      for (const k of [0, 1]) { const [[a, b], [c, d]] = side(k); p.path(`M${a + up} ${b}L${c + up} ${d}`, 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'round' }); }
    }
    // What has been picked.
    p.ellipse(474, 1300, 110, 16, shade, { opacity: 0.5 });
    // The order builds the basket: the handle, then the fruit, then the body, which hides the
    // lower half of the fruit so that it seems to lie inside.
    p.path('M396 1236q74 -130 148 0', 'none', { stroke: '#8A5A4C', strokeWidth: 10 });
    [[426, 1228], [512, 1228], [448, 1206], [492, 1204], [468, 1224]].forEach(([u, v], i) => p.ellipse(u, v, 25, 25, p.radial(u - 8, v - 9, 36, [0, '#FFFFFF'], [0.35, ['#FFB45E', '#5FD0C4', '#B08AF0', '#FFB45E', '#F07A9A'][i]], [1, '#6A4A9C'])));
    p.path('M386 1234h168l-20 66q-64 14 -128 0z', p.linear(386, 0, 554, 0, [0, '#E0AC7A'], [0.4, '#B87A54'], [1, '#6E4048']));
    p.path('M392 1249q78 12 156 0M397 1265q73 12 146 0M402 1281q68 12 136 0M405 1238l13 64M432 1240l7 66M458 1242l3 68M484 1242l-2 68M510 1240l-8 66M536 1238l-14 64', 'none', { stroke: '#5F3A44', strokeWidth: 3, opacity: 0.55 });
    p.path('M384 1234q86 14 172 0', 'none', { stroke: '#EBBC8C', strokeWidth: 9, strokeLinecap: 'round' });
  });
  for (const [u, v, w] of [[146, 1284, 190], [1490, 1284, 190], [474, 1312, 190], [1256, 1282, 130]]) tuft(p, [u, v], w, 46, blades, u);
  // The foreground darkens from nothing at 1250 to half at 1920. This follows the trees, ladder
  // and tufts, so it settles them into one shade, while the stones that middle adds afterwards are
  // not darkened by it.
  p.path('M0 1250H1620V1920H0Z', p.linear(0, 1250, 0, 1920, [0, shade, 0], [0.5, shade, 0.25], [1, shade, 0.5]));
  if (hour === 'day') beams(p, [x, y]);
}

/** The way between the trees, in the light of each hour: earth, stones, light on them, and what they sink into; then the grass beside them. */
function middle(s, trees, [earth, stone, light, foot], blades) {
  // far is 0 down to 870 and 1 at 1920. The left edge runs straight from 756 to 248, the right one
  // bends from 856 to 1248; at 1395 they are 502 and about 1111. Math.max is needed because the
  // stones begin at 866, where a negative number to the power 0.62 would be NaN. The bag scene in
  // glasshouse.js repeats these numbers, so change both.
  const far = y => Math.max(0, (y - 870) / 1050), way = y => [756 - 508 * far(y), 856 + 392 * far(y) ** 0.62], random = dice(19);
  s.place(trees, {}, () => {
    flagstones(s.p, 866, way, [earth, stone, light], { foot });
    verge(s.p, 870, way, blades);
    for (let i = 0; i < 70; i++) {
      const y = 1290 + i * 9, k = (y - 1000) / 700, [left, right] = way(y), x = random() * 1620;
      // Tufts go from far to near, and k grows from about 0.4 to 1.3 with them. A tuft that would
      // stand on the way, or within 40 times k of it, is dropped; its x has been drawn by then, so
      // the others stay where they are.
      if (x < left - 40 * k || x > right + 40 * k) tuft(s.p, [x, y], 70 * k, 64 * k, blades, i + 1);
    }
  });
}

/** Nearer views of the glass orchard. */
export const glassOrchard = {
  'orchard/trees': { draw: s => s.ground(() => oldTrees(s.p, 'day')) },
  'orchard/trees_night': { draw: s => s.ground(() => oldTrees(s.p, 'night')) },
  'orchard/trees_wet': { draw: s => s.ground(() => oldTrees(s.p, 'wet')) },
  'orchard/day': { draw: s => middle(s, 'orchard/trees.svg', ['#A08A66', '#D6C09A', '#ECDAB4', '#4A5448'], [grassy[1], grassy[3], grassy[4]]) },
  'orchard/orchard': { draw: s => middle(s, 'orchard/trees_night.svg', ['#3E4A84', '#7E8AC4', '#9EA8DC', '#1A2054'], ['#2E6A84', '#4E94A4', '#1C4468']) },
  'orchard/wet': { draw: s => middle(s, 'orchard/trees_wet.svg', ['#5E6670', '#8E989E', '#A8B4B8', '#2A3E48'], ['#4E7468', '#7A9A84', '#385A54']) },
  // They'd left him by the shed, with his hands tied. They'd tied them in front.
  'orchard/tied': { draw: s => s.ground(() => {
    const { p } = s;
    // The same light as in the wet entry of hours is laid over the whole shed, on top of the
    // lighting that shed gives its own parts.
    p.lit([0.72, 0.79, 0.84], () => shed(p, false, true));
    // A thin grey veil over everything so far. The puddles and the figure come after it and keep
    // clearer colours, which sets him off from the shed.
    p.path('M0 0H1620V1920H0Z', '#5E6E84', { opacity: 0.16 });
    for (const [x, y, w] of [[330, 1370, 90], [1430, 1330, 120], [820, 1400, 130]]) { p.ellipse(x, y, w, w * 0.15, p.linear(0, y - 16, 0, y + 16, [0, '#6E8490'], [1, '#A8BCC4']), { opacity: 0.75 }); }
    p.lit([0.9, 0.94, 1.02], () => somebody(p, [610, 1300], 0.54, 'guest-gardener', { flip: true }));
  }) },
  // There's glass up to your ankles.
  'orchard/fallen': { draw: s => s.place('orchard/day.svg', {}, () => {
    const random = dice(7);
    for (let i = 0; i < 46; i++) {
      // Heights rise with i, so far heaps are painted first and nearer ones overlap them. Size
      // goes with height: k is about 0.32 at 1010 and 1.32 at the last heap, near 1632.
      const y = 1010 + (i / 46) ** 1.3 * 640, k = 0.3 + (y - 1000) / 620, x = random() * 1620;
      s.p.ellipse(x, y + 16 * k, +(120 * k).toFixed(0), +(18 * k).toFixed(0), '#2A4A5C', { opacity: 0.28, blur: 6 });
      // Upright the heap is pressed to 0.42 of its width, so that the leaves lie flat. They are
      // scattered about [0, 0], because the group already carries the place, and the seed changes
      // so that no heap repeats the one before.
      s.p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${k.toFixed(2)} ${(k * 0.42).toFixed(2)})` }, () => leaves(s.p, [0, 0], [130, 70], 13, i + 3));
    }
  }) },
  // There are broken bottles on it, and one place without.
  'orchard/wall': { draw: s => s.ground(() => highWall(s.p)) },
  'orchard/road': { draw: s => s.ground(() => road(s.p)) },
  'orchard/gate': { draw: s => s.ground(() => gate(s.p)) },
  'orchard/gate_night': { draw: s => s.ground(() => gate(s.p, true)) },
  'orchard/pond': { draw: s => s.ground(() => pond(s.p)) },
  'orchard/shed': { draw: s => s.ground(() => shed(s.p)) },
  'orchard/shed_night': { draw: s => s.ground(() => shed(s.p, true)) },
};
