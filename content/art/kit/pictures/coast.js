// The road to the cape, and the churchyard on its lee side.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { dice, line, shape } from '../curve.js';
import { lighthouse } from '../lighthouse.js';
import { heaps, masonry } from './glasstrees.js';
import { clouds, drifts, meadow, tuft, verge } from './land.js';

/** What each hour does to the sky, the sea, and the light on all that stands there. */
const hours = {
  day: { light: [1, 1, 1], sky: ['#4F9CCB', '#A5D5E2', '#FFF0CE'], sea: ['#7FC4CC', '#2F7F9C'], cloud: ['#FFFFFF', '#C6DCE6'] },
  dusk: { light: [0.56, 0.44, 0.68], sky: ['#231A52', '#6A3F7E', '#E88F7C'], sea: ['#B87088', '#3A2C66'], cloud: ['#B8688A', '#5A3A78'], stars: 40 },
  night: { light: [0.4, 0.4, 0.72], sky: ['#120F34', '#2A2460', '#5F4C8C'], sea: ['#5A4C8C', '#1C1A48'], cloud: ['#4A4480', '#2A2658'], stars: 90, lit: true },
  rain: { light: [0.36, 0.4, 0.6], sky: ['#14162F', '#2A3052', '#4E587C'], sea: ['#46527A', '#1A2040'], cloud: ['#3A4266', '#1E2442'], lit: true, isWet: true },
};

/**
 * Tufts and verges pick from `grass` by index, so its order matters. `earth` runs from far to
 * near: [0] colours both the upper road and the top of the lane, which lets the two pieces meet
 * unseen.
 */
const grass = ['#C2D88E', '#86B06A', '#2A4F44', '#D5E694', '#5C9060'], earth = ['#F0DCB2', '#D2B88C', '#7A6A60'];

/** Where the road lies at a height: it comes down from the lighthouse, winds once, and runs past us. */
const road = y => {
  // t is 0 at y = 700 and 1 at 1920. Math.max keeps it from going below 0, since a negative number
  // to the power 1.1 is NaN. Math.min ends the sine after half a wave, at y of about 1255, so the
  // road swings left once and not to the right afterwards. At 700 the middle is 1150 and the half
  // width 44, which gives [1106, 1194]; at 1920 they are 1210 and 344, which gives [866, 1554].
  const t = Math.max(0, (y - 700) / 1220), middle = 1150 - 60 * Math.sin(Math.min(1, t * 2.2) * Math.PI) + t * 60, half = 44 + 300 * t ** 1.1;
  return [middle - half, middle + half];
};

/**
 * Paints the scene from back to front for one key of `hours`; an unknown key throws at the
 * destructuring. What comes later covers what came earlier, so the order of the blocks is the
 * depth of the picture: sky, sea, cape, tower, meadow, road, stone.
 */
function capeRoad(s, hour) {
  // Hours leave out what they don't need, so day and rain get 0 stars. `lit` means that the lamp
  // burns, at night and in the rain; dusk has stars but no lamp. The scatter shares one `random`,
  // so a call added or removed shifts what is strewn after it.
  const { p } = s, { light, sky, sea, cloud, stars = 0, lit, isWet } = hours[hour], random = dice(14);
  p.path('M0 0H1620V800H0Z', p.linear(0, 0, 0, 580, [0, sky[0]], [0.55, sky[1]], [1, sky[2]]));
  for (let i = 0; i < stars; i++) p.ellipse(random() * 1620, random() * 420, 1 + random() * 2, 1 + random() * 2, '#FFF0DC', { opacity: +(0.35 + random() * 0.6).toFixed(2) });
  if (!lit) clouds(p, [[360, 190, 420], [980, 330, 340], [90, 400, 300]], cloud, 0.8);
  else heaps(p, isWet ? [[220, 130, 900], [1000, 60, 980], [1500, 190, 760], [520, 300, 760], [1000, 380, 640], [120, 440, 560], [1560, 400, 520]] : [[340, 200, 460], [960, 350, 380], [90, 420, 340]], [cloud[0], cloud[1], cloud[1]], { opacity: isWet ? 0.72 : 0.6 });
  p.path('M0 556H1620V860H0Z', p.linear(0, 556, 0, 800, [0, sea[0]], [1, sea[1]]));
  for (let i = 0; i < 44; i++) { const y = 566 + random() ** 1.5 * 190, w = 20 + (y - 540) * 0.5 * random(); const x = random() * 1000 - 60; p.stroke([[x, y], [x + w, y + 1]], sky[2], 2 + (y - 560) / 90, { opacity: 0.5 }); }
  // Sky and sea have their own colours for each hour and stay outside p.lit; the land is painted
  // in daylight colours and gets the hour through `light`.
  p.lit(light, () => {
    // The next headland, and the cape, which drops into the sea.
    p.fill([[-20, 566, 'c'], [70, 532], [190, 512], [310, 536], [430, 562, 'c']], lit ? '#9C9A98' : '#9DBEC4');
    // The cliff goes on to the right edge, but only its left face stays in sight, because `top` is
    // laid over the rest. `top` begins about 2 lower, so a thin rim of rock is left along the
    // edge.
    const cliff = [[640, 800, 'c'], [676, 700], [690, 628, 'c'], [742, 596], [800, 560, 'c'], [900, 520], [1020, 486], [1200, 470], [1420, 462], [1620, 470, 'c'], [1620, 820, 'c']];
    p.fill(cliff, p.linear(660, 0, 900, 0, [0, '#FFF6E4'], [0.5, '#D8CDBE'], [1, '#A39CA0']));
    p.inside(cliff, () => { for (let i = 0; i < 26; i++) { const x = 660 + random() * 300; p.brush([[x, 540 + random() * 60], [x + 8, 660], [x - 6 + random() * 12, 800]], i % 3 ? '#9A92A0' : '#FFFBF0', 5 + random() * 9, undefined, { opacity: 0.5 }); } });
    const top = [[690, 632, 'c'], [742, 598], [800, 562, 'c'], [900, 522], [1020, 488], [1200, 472], [1420, 464], [1620, 472, 'c'], [1620, 900, 'c'], [900, 900, 'c'], [806, 742], [760, 668]];
    p.fill(top, p.linear(0, 470, 0, 860, [0, '#D3E29C'], [1, '#7FA868']));
    p.inside(top, () => { for (const [x, y, w, h, tone] of [[960, 600, 300, 60, '#E2EDA8'], [1440, 560, 380, 60, '#8DB06E'], [1300, 680, 460, 80, '#6E9C62'], [900, 720, 300, 70, '#6E9C62']]) p.ellipse(x, y, w / 2, h / 2, tone, { opacity: 0.6, blur: 16 }); });
    // The upper part of the road.
    p.fill([[1198, 476, 'c'], [1212, 476, 'c'], [1206, 520], [1262, 566], [1256, 620], [1180, 668], [1200, 730], [1230, 800, 'c'], [1040, 800, 'c'], [1096, 726], [1110, 668], [1196, 616], [1200, 570], [1182, 524]], earth[0]);
    // The keeper's cottage.
    p.path('M1040 430H1140V482H1040Z', p.linear(1040, 0, 1140, 0, [0, '#FFF8EA'], [1, '#C8BAB8']));
    p.path('M1028 434L1052 392H1130L1152 434Z', '#B8504C');
    p.path('M1058 446h18v18h-18zM1104 446h18v36h-18z', lit ? 'rgb(255,206,120)' : '#5A5A78');
  });
  // When the lamp burns, the tower gets a lighter tint than the land, so it stands out from the
  // dark. The beam and the glows repeat its x of 1204 and put the lamp at y = 232; if the tower
  // moves, they have to move too.
  p.lit(lit ? [0.62, 0.56, 0.8] : light, () => lighthouse(p, [1204, 478], 288));
  if (lit) {
    // On either side seven wedges lie on one another, from full width (k = 1) to a tenth of it.
    // The middle line is covered by all seven and the outermost strip by one, which fades the beam
    // sideways, while the gradient fades it along its length. The curved ends reach 1.03 times as
    // far as `reach`, to x = 112 on the left and 1595 on the right, inside the width of 1620.
    p.group({ id: 'beam' }, () => {
      // Its edges are lost in the air, and it ends before the picture does, since it turns as a whole.
      for (const [reach, wide] of [[-1060, 92], [380, 34]]) for (const k of [1, 0.8, 0.62, 0.46, 0.32, 0.2, 0.1])
        p.path(`M1204 ${232 - 5 * k}L${1204 + reach} ${(232 - wide * k).toFixed(0)}Q${1204 + reach * 1.06} 232 ${1204 + reach} ${(232 + wide * k).toFixed(0)}L1204 ${232 + 5 * k}Z`, p.linear(1204, 0, 1204 + reach, 0, [0, '#FFEDB8', 0.34], [0.3, '#FFE6AC', 0.17], [0.7, '#FFE2A0', 0.05], [1, '#FFE2A0', 0]));
    });
    p.glow(1204, 232, 330, 300, '#FFDFA0', 0.42);
    p.glow(1204, 232, 110, 110, '#FFF2CC', 0.95);
    p.ellipse(1204, 232, 15, 13, '#FFFBE8');
    // What it spills lies on the grass about its foot, and on the upper road.
    p.glow(1190, 492, 300, 56, '#FFE0A0', 0.5);
    p.glow(1090, 470, 70, 44, '#FFC878', 0.5);
  }
  p.lit(light, () => {
    meadow(p, 700, grass, { edge: [[0, 790], [240, 742], [520, 728], [800, 740], [1010, 730], [1290, 716], [1620, 700]], flowers: ['#FFFDF2', '#E79AC0'], seed: 33 });
    const lane = []; for (let y = 734; y < 1960; y += 40) lane.push(y);
    // Down the left side and back up the right, so that the points go round the lane once.
    // reverse() turns `lane` itself round; the left side is right only because it was mapped
    // before that, and `lane` runs from near to far afterwards.
    const outline = [...lane.map(y => [road(y)[0], y]), ...lane.reverse().map(y => [road(y)[1], y])];
    p.fill(outline, p.linear(0, 730, 0, 1920, [0, earth[0]], [0.4, earth[1]], [1, earth[2]]));
    // Two ruts, and the grass between them.
    const along = k => { const list = []; for (let y = 740; y < 1960; y += 60) { const [a, b] = road(y); list.push([a + (b - a) * k, y]); } return list; };
    for (const k of [0.27, 0.73]) p.brush(along(k), '#A88C6C', 96, t => 0.06 + 0.94 * t, { opacity: 0.55 });
    p.inside(outline, () => {
      // k is the scale at a height, and the tufts in the middle use the same one: about 0.17 at y
      // = 760 and 1.1 at 1900, so a stone is 5 wide far off and 35 close by. The darker ellipse, 3
      // * k lower, is its shadow.
      for (let i = 0; i < 90; i++) { const y = 760 + random() ** 1.2 * 1140, [a, b] = road(y), k = 0.12 + (y - 700) / 1220, x = a + (b - a) * random(); p.ellipse(x, y + 3 * k, 17 * k, 8 * k, '#8E7A68', { opacity: 0.6 }); p.ellipse(x, y, 16 * k, 7.4 * k, i % 2 ? '#E9DCC4' : '#C4B4A0'); }
      // Here w is half the width of a puddle. The nearest one spans 780 to 1300, but at y = 1480
      // the road begins at about 961; p.inside cuts off what would lie on the grass.
      if (isWet) for (const [x, y, w] of [[1130, 900, 70], [1060, 1080, 130], [1260, 1240, 190], [1040, 1480, 260]]) { p.ellipse(x, y, w, w * 0.16, '#C4C8D4', { opacity: 0.6 }); p.ellipse(x - w * 0.2, y - 2, w * 0.5, w * 0.05, '#F4F8FF', { opacity: 0.7 }); p.glow(x + w * 0.2, y, w * 0.5, w * 0.12, 'rgb(255,226,160)', 0.6); }
    });
    for (let i = 0; i < 60; i++) { const y = 800 + (i / 60) ** 1.5 * 1100, [a, b] = road(y), k = 0.12 + (y - 700) / 1220; tuft(p, [(a + b) / 2 + (random() - 0.5) * 30 * k, y], 46 * k, 34 * k, [grass[1], grass[4]], i + 1); }
    // verge() gets `road` itself and not a list of points. `climb` is handed over in the same way
    // further down, so both have to keep one form: a height in, [left, right] out.
    verge(p, 740, road, [grass[1], grass[3], grass[4]]);
    // A fence goes along with it.
    const posts = [[1296, 742, 30], [1330, 800, 44], [1376, 884, 62], [1440, 1000, 88], [1530, 1160, 126]];
    for (const v of [0.45, 0.85]) p.path('M' + posts.map(([x, y, h]) => `${x} ${(y - h * v).toFixed(0)}`).join('L'), 'none', { stroke: '#6A564E', strokeWidth: 4 });
    for (const [x, y, h] of posts) { p.path(`M${x - h * 0.07} ${y - h}H${x + h * 0.07}V${y}H${x - h * 0.07}Z`, p.linear(x - h * 0.07, 0, x + h * 0.07, 0, [0, '#C9A98A'], [1, '#6A4C48'])); tuft(p, [x, y + 2], h * 0.5, h * 0.3, [grass[1], grass[4]], h); }
    // Rocks that no plough has moved, and heather about them; by night they have an edge of light.
    if (lit) for (const [x, y, w] of [[150, 900, 54], [226, 916, 34], [910, 860, 40], [330, 1130, 84], [210, 1160, 130], [1490, 1330, 120], [700, 1290, 90], [90, 1450, 150]]) {
      p.ellipse(x - w * 0.3, y + 4, w * 1.1, w * 0.16, '#1E3A3C', { opacity: 0.6 });
      // Other shapes take their points from this outline by index: 1 and 2 for the pale face, 2 to
      // 5 for the bright edge over the top and down the right side. A point put in between shifts
      // both.
      const rock = [[x - w * 0.8, y + w * 0.08, 'c'], [x - w * 0.7, y - w * 0.24], [x - w * 0.3, y - w * 0.5, 'c'], [x + w * 0.3, y - w * 0.56], [x + w * 0.52, y - w * 0.3, 'c'], [x + w * 0.8, y + w * 0.08, 'c']];
      p.fill(rock, p.linear(x - w, 0, x + w, 0, [0, '#5E6470'], [0.6, '#8A8C94'], [1, '#C4C0BC']));
      p.fill([rock[1], rock[2], [x + w * 0.1, y - w * 0.3], [x - w * 0.3, y + w * 0.06]], '#A4A6A8', { opacity: 0.4 });
      p.brush(rock.slice(2, 6), 'rgb(200,186,166)', w * 0.04, undefined, { opacity: 0.5 });
      tuft(p, [x - w * 0.5, y + w * 0.12], w * 1.1, w * 0.34, ['#8E6A94', grass[4], '#B486AC'], x);
      tuft(p, [x + w * 0.4, y + w * 0.14], w * 0.9, w * 0.26, [grass[1], grass[4]], x + 1);
    }
    // The stone throws its shadow away from the light.
    p.fill([[480, 880, 'c'], [760, 872, 'c'], [1010, 968], [900, 1000], [640, 946]], '#24443C', { opacity: 0.4, blur: 9 });
  });
  // Dusk is the one hour with stars and no lamp, and there the stone is lifted out of the gloom:
  // [0.56, 0.44, 0.68] becomes about [0.74, 0.58, 0.76]. `foot` is a function because the gleam
  // covers this grass with a second stone and needs it again on top.
  const near = stars && !lit ? light.map((v, i) => v + [0.18, 0.14, 0.08][i]) : light, foot = () => tuft(p, [610, 952], 400, 44, [grass[1], grass[3], grass[4]], 8);
  s.lend('caperoad/stone.svg', near);
  p.lit(light, foot);
  if (hour === 'dusk') p.glow(600, 700, 430, 430, '#FFD9A0', 0.2);
  // One sees what is on it when the light comes round.
  if (lit) p.group({ id: 'gleam' }, () => {
    p.glow(640, 640, 400, 520, '#FFE6B0', 0.3);
    p.glow(610, 950, 480, 100, '#FFE6B0', 0.4);
    s.lend('caperoad/stone.svg', [1, 0.93, 0.8]);
    // The stone is now in the picture twice, and ids have to be unique in an SVG, or references in
    // the second copy would lead to the first. So id="a" becomes id="lit_a", and url(#a) becomes
    // url(#lit_a). The last entry of p.body is taken to be what lend() has just added, so nothing
    // may be drawn between these two lines.
    p.body.push(p.body.pop().replace(/(id="|url\(#)/g, '$1lit_'));
    p.lit([0.8, 0.8, 0.62], foot);
  });
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1920, [0, '#171232', 0], [1, '#171232', 0.6]));
}

/** Where the steps to the tower lie at a height. */
const climb = y => {
  // A row holds a height, then the left and the right edge there; between two rows the edges run
  // straight. For y = 1045 the rows are 1000 and 1090, t is 0.5, and the result is [811, 1031].
  // With y below 724 Math.max keeps to the first pair and extends its line. The largest y the
  // table serves is 1960: past it findIndex gives -1, which leads to the first pair as well.
  const at = [[724, 944, 978], [800, 948, 1018], [872, 918, 1036], [1000, 846, 1032], [1090, 776, 1030], [1180, 716, 1026], [1280, 672, 1024], [1390, 630, 1030], [1560, 572, 1048], [1680, 552, 1070], [1800, 514, 1110], [1960, 500, 1150]], i = Math.max(1, at.findIndex(([v]) => v >= y)), [[a, b, c], [d, e, f]] = [at[i - 1], at[i]], t = (y - a) / (d - a);
  return [b + (e - b) * t, c + (f - c) * t];
};

/** The hill below the tower by night: steps of stone, the grass beside them, and what the lamps by the fence let one see of it. */
function steps(p) {
  const random = dice(31), blades = ['#2C5460', '#4E7C80', '#1C3A50'], rows = [];
  for (const [x, y, w, h, tone, opacity] of [[940, 800, 420, 110, '#C8B890', 0.4], [700, 800, 300, 70, '#E8B878', 0.4], [455, 1010, 300, 84, '#FFC070', 0.42], [1180, 1010, 300, 84, '#FFC070', 0.42], [300, 1180, 520, 120, '#5C84A8', 0.34], [1330, 1230, 480, 130, '#5C84A8', 0.3], [240, 1480, 480, 130, '#4C7098', 0.3], [1360, 1560, 460, 130, '#4C7098', 0.26]]) p.glow(x, y, w, h, tone, opacity);
  // Grass in rows, each nearer than the last.
  for (let i = 0; i < 170; i++) { const y = 800 + (i / 170) ** 1.25 * 1090, k = (y - 700) / 1220, x = random() * 1620, [left, right] = climb(y); if (y > 850 + Math.abs(x - 900) * 0.2 && (x < left - 60 * k || x > right + 60 * k)) tuft(p, [x, y], 150 * k + 30, 54 * k + 10, blades, i + 1); }
  for (const [x, y, w] of [[150, 1240, 70], [236, 1262, 44], [1430, 1180, 60], [1290, 1440, 96], [330, 1520, 110], [1180, 1110, 34], [560, 1070, 30]]) {
    p.fill([[x - w, y, 'c'], [x - w * 0.8, y - w * 0.5], [x - w * 0.2, y - w * 0.72, 'c'], [x + w * 0.5, y - w * 0.5], [x + w, y, 'c']], p.linear(x - w, y - w, x + w, y, [0, '#5A6288'], [1, '#2C3058']));
    p.brush([[x - w * 0.8, y - w * 0.5], [x - w * 0.2, y - w * 0.72, 'c'], [x + w * 0.5, y - w * 0.5]], '#A8A8CC', w * 0.06, undefined, { opacity: 0.6 });
    tuft(p, [x, y + 6], w * 2, w * 0.36, blades, x);
  }
  drifts(p, [[110, 1130, 110], [380, 1150, 90], [1330, 1130, 100], [1500, 1290, 130], [240, 1390, 140], [1240, 1330, 90], [1450, 1500, 150]], ['#8E98CC', '#A484B4', '#747EBC'], 7);
  // Each row is 1.135 times as high as the one before, so the flight seems to come nearer. y moves
  // on by the old height before that grows, and the rows touch: 728 with 15, 743 with 17, 760 with
  // 19.3. The twentieth and last starts at about 1849 and runs past the bottom at 1920.
  for (let y = 728, high = 15; y < 1930; y += high, high *= 1.135) rows.push([y, high]);
  // The dark ground under the stones, 8 wider than the flight on either side. Where the stones
  // leave it free, it shows as joints and as the front of each step.
  const [from, to] = [0, 1].map(side => rows.map(([y]) => [climb(y)[side] + (side ? 8 : -8), y]));
  p.fill([...from, ...to.reverse()], '#1C1C48');
  for (const [y, high] of rows) {
    const [left, right] = climb(y + high / 2), stones = ['', ''];
    let edges = '';
    for (let x = left - random() * 8; x < right - high * 0.4;) {
      // A stone is 2 to 4.4 times as wide as its row is high, and the last goes less than 8 past
      // the edge. In a row 100 high it lies from 5 to 76 below the row's top, with 3 free at each
      // end, and the remaining 24 stay dark as the front of the step. `j` gives each point a new
      // shift of up to 3.5.
      const w = Math.min(right - x + random() * 8, high * (2 + random() * 2.4)), r = high * 0.1, j = () => (random() - 0.5) * high * 0.07, a = x + high * 0.03, b = x + w - high * 0.03, top = y + high * 0.05, front = y + high * 0.76;
      stones[random() < 0.5 ? 0 : 1] += shape([[a + high * 0.08, top + j()], [(a + b) / 2, top + j()], [b - high * 0.08, top + j()], [b, front - r], [b - r, front + j()], [(a + b) / 2, front + j()], [a + r, front + j()], [a, front - r]]);
      edges += line([[a + r, front - high * 0.03], [(a + b) / 2, front - high * 0.04 + j()], [b - r, front - high * 0.03]]);
      x += w;
    }
    // Near the lamps they are warm; all have an edge that the sky lies on.
    const warm = Math.max(0, 1 - Math.abs(y - 960) / 330), mix = (cold, lit) => cold.map((v, i) => Math.round(v + (lit[i] - v) * warm)).join();
    // `warm` is 1 at y = 960 and 0 from 330 away. At y = 1125 it is 0.5, and the second tone,
    // between [92, 92, 148] and [168, 138, 142], comes out as rgb(130,115,145).
    stones.forEach((d, i) => p.path(d, `rgb(${mix(i ? [92, 92, 148] : [78, 80, 134], i ? [168, 138, 142] : [150, 122, 134])})`));
    p.path(edges, 'none', { stroke: `rgb(${mix([150, 152, 206], [246, 212, 166])})`, strokeWidth: +(high * 0.07).toFixed(1), strokeLinecap: 'round', opacity: 0.8 });
  }
  verge(p, 736, climb, blades);
}

/** Half-way down the hill somebody stands in the fog, with a candle. */
function inTheFog(s, who) {
  const { p } = s, mist = '#77709C';
  // The fog is thinnest at 0.62 of the height, about y = 1190, which is where the figure is
  // placed.
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1920, [0, '#2A2C56', 0.82], [0.4, mist, 0.86], [0.62, mist, 0.6], [1, '#1C1A3C', 0.7]));
  for (const [x, y, w, h] of [[300, 420, 900, 120], [1200, 560, 1000, 130], [620, 760, 1100, 120], [1300, 900, 800, 110]]) p.ellipse(x, y, w / 2, h / 2, '#A8A0C4', { opacity: 0.3, blur: 30 });
  // Without `who` the fog is all there is, as in 'caperoad/white'. The figure is drawn after the
  // fog, so it isn't veiled, and the glow goes over both.
  if (!who) return;
  p.lit([0.74, 0.6, 0.72], () => somebody(p, [1080, 1190], 0.5, who));
  p.glow(1080, 800, 420, 420, '#FFC878', 0.4);
}

const stone = { base: '#8E90A0', dark: '#565A74', light: '#C8CAD2' };

/** Her grave: everybody brings something, and each thinks that the cabbage was somebody else's. Somebody has left a stool there, later on. */
function churchyard(s, isLater) {
  // `isLater` adds the stool and changes nothing else. The stool comes after the last use of
  // `random` and takes no number from it, so the two pictures agree in all the rest.
  const { p } = s, random = dice(27), light = [0.8, 0.84, 0.9];
  p.path('M0 0H1620V800H0Z', p.linear(0, 0, 0, 640, [0, '#56627C'], [0.6, '#98A2B4'], [1, '#D9D3CC']));
  heaps(p, [[240, 170, 820], [980, 120, 980], [1500, 230, 700], [560, 300, 620]], ['#B4BCCA', '#8C98AC', '#76809A'], { opacity: 0.9 });
  // The sun has found a gap, far out.
  p.glow(250, 545, 460, 130, '#FFEFC8', 0.75);
  p.path('M300 250L380 250L330 548L60 548ZM420 260L470 270L560 548L420 548Z', p.linear(0, 250, 0, 548, [0, '#FFF3D2', 0], [1, '#FFF3D2', 0.36]));
  p.path('M0 540H1620V760H0Z', p.linear(0, 540, 0, 700, [0, '#8FA2B4'], [1, '#56708A']));
  for (let i = 0; i < 40; i++) { const y = 552 + random() * 120, x = random() * 1000; p.stroke([[x, y], [x + 20 + random() * 60, y]], '#F2F4F6', 3, { opacity: 0.55 }); }
  p.lit(light, () => {
    p.fill([[700, 700, 'c'], [820, 590], [960, 510], [1120, 466], [1320, 462], [1620, 500, 'c'], [1620, 800, 'c'], [700, 800, 'c']], p.linear(0, 460, 0, 760, [0, '#B4C692'], [1, '#6E9468']));
    p.path('M1240 420H1350V478H1240Z', p.linear(1240, 0, 1350, 0, [0, '#FFF8EA'], [1, '#B8AEB4']));
    p.path('M1226 424L1252 378H1340L1364 424Z', '#A84C4C');
  });
  p.lit(light, () => lighthouse(p, [1130, 474], 400));
  p.lit(light, () => {
    // Trees that have grown with the wind.
    for (const [x, y, k] of [[240, 760, 1], [480, 752, 0.7]]) {
      p.brush([[x, y], [x + 6 * k, y - 110 * k], [x + 60 * k, y - 210 * k], [x + 150 * k, y - 270 * k]], '#5A4650', 34 * k, t => 1 - 0.7 * t);
      p.brush([[x - 5 * k, y], [x + 1 * k, y - 110 * k], [x + 54 * k, y - 206 * k], [x + 140 * k, y - 266 * k]], '#A48C86', 9 * k, t => 1 - 0.7 * t);
      // Those below are in the shade of those above.
      const leaves = ['', '', '', ''];
      // t runs along the crown, away from the trunk, and `up` across it. The crown narrows from
      // 104 * k to about 31 * k at its tip. A leaf's tone is floor(up * 3 + random()): at up = 0.5
      // it lands in 1 or 2, so the tones mingle where they meet and don't form bands.
      for (let i = 0; i < 260; i++) { const t = random() ** 0.8, up = random(), w = (22 - t * 10) * k, u = x + (10 + t * 350) * k, v = y - (196 + t * 76 + (up - 0.5) * 104 * (1 - t * 0.7)) * k; leaves[Math.min(3, Math.floor(up * 3 + random()))] += `M${(u - w).toFixed(0)} ${v.toFixed(0)}q${(w * 0.7).toFixed(0)} ${(-w * 0.9).toFixed(0)} ${(w * 2.1).toFixed(0)} ${(-w * 0.3).toFixed(0)}q${(-w * 0.9).toFixed(0)} ${(w * 0.9).toFixed(0)} ${(-w * 2.1).toFixed(0)} ${(w * 0.3).toFixed(0)}Z`; }
      leaves.forEach((d, i) => p.path(d, ['#34554C', '#4E7458', '#6F9669', '#A3BE82'][i]));
    }
    // The wall that keeps the wind out: each stone is another one.
    masonry(p, [0, 714, 1620, 934], 42, ['#A2A4AE', '#9094A4', '#B4B2B0', '#868CA0', '#ACA69A'], { seed: 27, joint: '#4A4C60' });
    for (let x = -20; x < 1640;) { const w = 34 + random() * 34, y = 688 - random() * 10; p.fill([[x + 1, 724, 'c'], [x + 3, y + 8], [x + w * 0.3, y], [x + w * 0.75, y + 1], [x + w - 3, y + 10], [x + w - 1, 724, 'c']], ['#B8B8BC', '#A2A6B2', '#C4C0BA'][Math.floor(random() * 3)], { stroke: '#4A4C60', strokeWidth: 2.5 }); p.stroke([[x + 6, y + 9], [x + w * 0.35, y + 4], [x + w * 0.72, y + 5]], '#F2F0E8', 3, { opacity: 0.7 }); x += w; }
    p.path('M0 860H1620V940H0Z', p.linear(0, 860, 0, 940, [0, '#2E3A4C', 0], [1, '#2E3A4C', 0.5]));
    meadow(p, 916, ['#A9BE8A', '#6E9468', '#1E3440', '#C6D69A', '#4A7258'], { flowers: ['#F4F4F0'], seed: 44 });
    // What light there is lies before the stones.
    for (const [x, y, w, h] of [[420, 1060, 520, 70], [1240, 1080, 480, 60], [800, 1360, 620, 70]]) p.glow(x, y, w, h, '#F6F0BC', 0.36);
    drifts(p, [[170, 1180, 120], [330, 1330, 130], [1330, 1230, 120], [1500, 1130, 100], [1240, 1420, 150], [120, 1480, 150]], ['#FFFFFF', '#F2E6A0', '#D8D4F0'], 27);
    const blades = ['#6E9468', '#C6D69A', '#4A7258'];
    // Other people's stones.
    for (const [x, y, h, lean] of [[336, 1010, 150, -4], [500, 968, 104, 3], [1150, 966, 100, -3], [1290, 1020, 160, 4], [1450, 980, 120, 2]]) {
      p.ellipse(x + h * 0.35, y + 4, h * 0.7, h * 0.1, '#24384A', { opacity: 0.4, blur: 6 });
      // The stone is drawn upright, about 150 high with its foot at 0 0, then scaled, leaned and
      // moved: h = 100 gives a scale of 0.67. It turns about its foot and so stays on the ground.
      // Shadow and tuft are outside the group, since they mustn't lean.
      p.group({ transform: `translate(${x} ${y}) rotate(${lean}) scale(${h / 150})` }, () => {
        p.path('M46 0V-112Q42 -150 0 -154L14 -160Q60 -152 62 -112V-6Z', stone.dark);
        cloth(p, stone, [[-48, 0, 'c'], [-48, -112], [-34, -142], [0, -154], [34, -142], [48, -112], [48, 0, 'c']], { from: [-48, -150], to: [48, 0], rim: false });
        for (const v of [-108, -88, -68]) p.stroke([[-26, v], [26, v]], stone.dark, 5, { opacity: 0.6 });
        p.ellipse(-30, -18, 20, 15, '#7E9A68', { opacity: 0.7 });
      });
      tuft(p, [x, y + 4], h * 0.9, h * 0.22, blades, h);
    }
    // Hers has none.
    p.ellipse(800, 1272, 350, 40, '#182A38', { opacity: 0.45, blur: 12 });
    const mound = [[500, 1246], [540, 1150], [650, 1082], [790, 1060], [940, 1080], [1060, 1146], [1100, 1244], [980, 1282], [800, 1296], [610, 1282]];
    cloth(p, { base: '#7A5C4E', dark: '#3E2E3A', light: '#B08C6E' }, mound, { from: [560, 1060], to: [1000, 1290], rim: false });
    for (let i = 0; i < 60; i++) p.ellipse(570 + random() * 460, 1120 + random() * 140, 5 + random() * 9, 4 + random() * 5, i % 2 ? '#5A4440' : '#A07E66', { opacity: 0.7 });
    tuft(p, [800, 1302], 600, 46, blades, 5);
    const cabbage = (x, y, k) => {
      p.ellipse(x, y + 34 * k, 54 * k, 11 * k, '#2A1E2A', { opacity: 0.5 });
      for (const [u, v, r] of [[-36, 6, 32], [36, 6, 32], [0, 18, 36], [-20, -18, 28], [22, -18, 28]]) p.ellipse(x + u * k, y + v * k, r * k, r * 0.86 * k, '#5F9458', { stroke: '#A9CC88', strokeWidth: 2.5 });
      p.ellipse(x, y, 36 * k, 33 * k, p.radial(x - 10 * k, y - 12 * k, 46 * k, [0, '#E4F2B8'], [1, '#7FAE68']));
      for (const a of [-1, 0, 1]) p.brush([[x + a * 4 * k, y + 28 * k], [x + a * 14 * k, y], [x + a * 20 * k, y - 24 * k]], '#F0F8D6', 4 * k);
    };
    for (const [x, y, k] of [[700, 1112, 0.72], [880, 1108, 0.76], [610, 1160, 0.96], [980, 1156, 0.98], [570, 1220, 1.1], [1030, 1222, 1.06]]) cabbage(x, y, k);
    // A jar of honey, eggs, a ball of green wool, and a draughts piece.
    p.path('M760 1118H824V1190Q824 1200 812 1200H772Q760 1200 760 1190Z', p.linear(760, 0, 824, 0, [0, '#FFD37A'], [0.5, '#E8962E'], [1, '#A85A24']));
    p.path('M754 1104H830V1124H754Z', '#F2EEE6');
    p.path('M768 1146H816V1176H768Z', '#FFF6E0');
    for (const [x, y] of [[700, 1234], [726, 1242], [752, 1236], [712, 1218], [738, 1222]]) p.ellipse(x, y, 14, 17, p.radial(x - 5, y - 6, 22, [0, '#FFFBF2'], [1, '#D9B89A']));
    p.ellipse(876, 1220, 34, 32, p.radial(866, 1208, 42, [0, '#8FE0A4'], [1, '#2E8058']));
    for (const k of [-16, -5, 6, 17]) p.brush([[852, 1220 + k], [876, 1210 + k], [902, 1222 + k]], '#D2F6D2', 2.4);
    p.stroke([[900, 1236], [930, 1256], [980, 1250], [1010, 1270]], '#4FAA76', 4);
    p.ellipse(816, 1238, 21, 9, '#C8C0C0'); p.ellipse(816, 1232, 21, 9, '#FFFFFF', { stroke: '#B8AEB8', strokeWidth: 2 });
    // The folding stool, with the price still on it.
    if (isLater) p.group({ transform: 'translate(64 8)' }, () => {
      p.ellipse(1150, 1300, 110, 13, '#182A38', { opacity: 0.5, blur: 6 });
      for (const [a, b] of [[1090, 1210], [1206, 1096]]) p.path(`M${a} 1178L${b} 1298`, 'none', { stroke: '#C98A52', strokeWidth: 14, strokeLinecap: 'round' });
      p.fill([[1076, 1160, 'c'], [1220, 1160, 'c'], [1228, 1186, 'c'], [1148, 1200], [1068, 1186, 'c']], p.linear(0, 1160, 0, 1196, [0, '#7FB0E0'], [1, '#34609C']));
      // The first part of this path is a bare line with no area to fill, so it is the stroke that
      // makes the string of the label visible.
      p.path('M1222 1180L1234 1206M1222 1206H1250V1230H1222Z', '#FFF8E6', { stroke: '#FFF8E6', strokeWidth: 2 });
    });
  });
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1920, [0, '#16202E', 0], [1, '#16202E', 0.7]));
}

/** Rain over the harbour: the sky comes down to the roofs, somebody has lit the lamps, and the stones have all of it once more. */
function rain(p) {
  // This goes over saltmere/grey.svg, so its coordinates have to fit that picture. The lamp is at
  // x = 345, and the number comes back in the reflections on the ground and in the puddles; change
  // them together.
  const random = dice(51), wet = { stroke: '#DCE6F6', strokeLinecap: 'round' };
  p.path('M0 0H1620V640H0Z', p.linear(0, 0, 0, 640, [0, '#39435E'], [0.5, '#5A6680', 0.92], [1, '#8C97A8', 0]));
  heaps(p, [[240, 110, 1000], [1000, 70, 1150], [1520, 200, 860], [640, 260, 900], [60, 330, 640], [1190, 370, 760]], ['#7A869E', '#5C6884', '#48536E'], { opacity: 0.85 });
  // It falls in sheets farther out.
  for (const [x, w] of [[180, 150], [520, 240], [960, 180], [1320, 260]]) p.fill([[x, 250, 'c'], [x + w, 250, 'c'], [x + w - 150, 1000, 'c'], [x - 170, 1000, 'c']], p.linear(0, 250, 0, 1000, [0, '#C4CEDC', 0], [0.4, '#C4CEDC', 0.22], [1, '#C4CEDC', 0]), { blur: 12 });
  // Lit windows lie up to 260 above y = 766 as far as x = 340; from there the limit sinks, to 65
  // at x = 860, so the lights end in a low strip on the right.
  for (let i = 0; i < 30; i++) { const x = random() * 860, y = 766 - random() * (50 + 210 * Math.min(1, (900 - x) / 560)); p.path(`M${x.toFixed(0)} ${y.toFixed(0)}h9v12h-9Z`, '#FFD890'); p.glow(x + 4, y + 6, 26, 26, '#FFC46E', 0.5); }
  // Short waves with white on them.
  for (let i = 0; i < 54; i++) { const y = 815 + random() * 320, k = 0.3 + (y - 800) / 400, x = random() * (y > 940 ? 1180 : 1620); p.brush([[x, y + 5 * k], [x + 22 * k, y - 4 * k], [x + 52 * k, y + 4 * k]], '#EEF3FA', 7 * k, t => Math.sin(Math.PI * t), { opacity: 0.6 }); }
  p.glow(345, 376, 330, 330, '#FFC978', 0.75);
  p.path('M322 330H368L360 420H330Z', '#FFE9B0');
  // What stands on the quay hangs under it in the wet.
  p.path('M0 1215H1620V1920H0Z', p.linear(0, 1215, 0, 1920, [0, '#27304C', 0.15], [1, '#141A34', 0.6]));
  p.path('M316 1250H374L366 1640H330Z', p.linear(0, 1250, 0, 1640, [0, '#20263E', 0.5], [1, '#20263E', 0]), { blur: 5 });
  for (let i = 0; i < 16; i++) { const y = 1262 + i * 25, w = 30 + random() * 50 + i * 4; p.brush([[345 - w, y], [345, y + 4], [345 + w, y]], '#FFD28C', 12, undefined, { opacity: +(0.62 - i * 0.035).toFixed(2) }); }
  // Puddles have the sky in them, the lamp, and rings where it still rains.
  for (const [x, y, w] of [[820, 1330, 230], [1190, 1410, 190], [560, 1500, 260], [980, 1600, 330]]) {
    // Twelve points, 30 degrees apart, on an ellipse 0.13 times as high as it is wide. Each is set
    // at 0.78 to 1.12 of the radius, which makes the rim uneven.
    const h = w * 0.13, rim = Array.from({ length: 12 }, (_, i) => { const a = i * Math.PI / 6, r = 0.78 + random() * 0.34; return [x + Math.cos(a) * w * r, y + Math.sin(a) * h * r]; });
    p.fill(rim.map(([u, v]) => [u, v + 5]), '#141A34', { opacity: 0.5 });
    p.fill(rim, p.linear(0, Math.round(y - h), 0, Math.round(y + h), [0, '#4A5672'], [0.5, '#7686A2'], [1, '#AEBACC']));
    p.inside(rim, () => {
      // The lamp's reflection is moved 30 percent of the way towards x = 345: in the puddle at 820
      // its middle is at 677.5.
      p.glow(x + (345 - x) * 0.3, y, w * 0.5, h * 0.9, '#FFCF86', 0.6);
      for (const [u, k] of [[-0.4, 0.16], [0.2, 0.22], [0.55, 0.12]]) { const v = y + (random() - 0.5) * h * 0.6; for (const r of [1, 0.5]) p.ellipse(x + u * w, v, +(w * k * r).toFixed(0), +(w * k * r * 0.2).toFixed(0), 'none', { stroke: '#F0F5FC', strokeWidth: r > 0.5 ? 2 : 3, opacity: r > 0.5 ? 0.4 : 0.7 }); }
    });
    // Points 0 to 6 go from 0 to 180 degrees, and as y grows downwards, that is the edge nearest
    // to us.
    p.stroke(rim.slice(0, 7), '#DCE6F6', 3, { opacity: 0.55 });
  }
  // Drops that jump up again.
  let splash = '';
  // A splash is two short strokes that draw together towards the ground, and k makes it grow from
  // 0.66 at y = 1226 to 1.8 at 1706. All 90 go into one path.
  for (let i = 0; i < 90; i++) { const y = 1226 + random() ** 1.3 * 480, k = 0.6 + (y - 1200) / 420, x = random() * 1620; splash += `M${(x - 7 * k).toFixed(0)} ${(y - 9 * k).toFixed(0)}l${(4 * k).toFixed(0)} ${(8 * k).toFixed(0)}M${(x + 7 * k).toFixed(0)} ${(y - 9 * k).toFixed(0)}l${(-4 * k).toFixed(0)} ${(8 * k).toFixed(0)}`; }
  p.path(splash, 'none', { ...wet, strokeWidth: 3, opacity: 0.5 });
}

/**
 * Maps a picture's name to the function that draws it. The four hours of the cape share capeRoad()
 * and differ by its key, while 'caperoad/white' and 'caperoad/fog' don't call it but lay their
 * mist over caperoad/dusk.svg, so they rely on where things are in that picture.
 */
export const coast = {
  'saltmere/rain': { draw: s => s.place('saltmere/grey.svg', {}, () => rain(s.p)) },
  'caperoad/road': { draw: s => s.ground(() => {
    // This has to come first: the pale slab is painted onto the stone that capeRoad() brings in.
    capeRoad(s, 'day');
    // The mason has measured right.
    s.p.path('M524 660q86 -8 174 0l2 34q-88 7 -176 1z', '#F0E8E0');
    s.p.path('M536 668H686M536 687H686', 'none', { stroke: '#B0A4AC', strokeWidth: 2 });
  }) },
  'caperoad/dusk': { draw: s => s.ground(() => capeRoad(s, 'dusk')) },
  'caperoad/night': { draw: s => s.ground(() => capeRoad(s, 'night')) },
  'caperoad/rain': { draw: s => s.ground(() => capeRoad(s, 'rain')) },
  'lighthouse/steps': { draw: s => steps(s.p) },
  'caperoad/white': { draw: s => s.place('caperoad/dusk.svg', {}, () => inTheFog(s)) },
  'caperoad/fog': { draw: s => s.place('caperoad/dusk.svg', {}, () => inTheFog(s, 'guest-corvin_sleeves')) },
  'churchyard/bare': { draw: s => s.ground(() => churchyard(s, false)) },
  'churchyard/grave': { draw: s => s.ground(() => churchyard(s, true)) },
};
