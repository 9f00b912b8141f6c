import { crowd, somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { ballroomChair, fishBoxes, harbourFog, pavement, woodenChair } from './near.js';

const night = [0.62, 0.56, 0.86];

/** The quay, where the boat comes out of the fog. */
function quayInFog(s, boat, of) {
  s.ground(() => {
    harbourFog(s.p, boat);
    s.p.lit([0.8, 0.78, 0.98], () => pavement(s.p, 1010));
    crowd(s.p, [
      { y: 1050, size: 0.38, groups: [[20, 530, 8], [1090, 1600, 8]], light: [0.72, 0.68, 0.92] },
      { y: 1150, size: 0.46, groups: [[60, 480, 5], [1170, 1580, 5]], light: [0.78, 0.72, 0.94] },
    ], { seed: 12, of });
  });
}

/** All who have come into the orchard; once they have heard what was in the apple, they sit, and hold on to themselves or to somebody else. */
function valley(s, isMoved) {
  s.place('orchard/day.svg', {}, () => {
    crowd(s.p, [{ y: 950, size: 0.2, groups: [[60, 1560, 30]], light: [0.86, 0.94, 0.92] }, { y: 985, size: 0.24, groups: [[120, 640, 11], [700, 920, 5], [980, 1500, 11]], light: [0.92, 0.97, 0.95] }], { seed: 5, of: isMoved ? 'mourns waits' : 'waits' });
    crowd(s.p, [{ y: 1050, size: 0.3, groups: [[250, 690, 6], [930, 1370, 6]] }], { seed: 14, of: isMoved ? 'grass' : 'axe' });
    crowd(s.p, isMoved ? [{ y: 1190, size: 0.4, groups: [[300, 660, 4], [960, 1330, 4]] }] : [{ y: 1180, size: 0.38, groups: [[300, 1320, 9]] }], { seed: 30, of: isMoved ? 'grass' : 'judge' });
  });
}

/** Places full of people. */
/** The mason, on his cushion. */
function mason(p) {
  p.path('M250 888Q250 878 262 878H446Q460 878 460 890V902Q460 914 446 914H262Q250 914 250 902Z', '#B8484C');
  somebody(p, [372, 892], 0.52, 'guest-mason', { flip: true });
}

/** How the mason cuts the letters of her name: strokes in a box of 10 by 16. */
const letters = { H: 'M0 0V16M10 0V16M0 8H10', E: 'M10 0H0V16H10M0 8H8', S: 'M10 2Q5 -2 1 3Q1 7 5 8Q10 9 10 13Q5 18 0 14', T: 'M0 0H10M5 0V16', R: 'M0 16V0H6Q10 1 10 4Q10 8 6 8H0M5 8L10 16', P: 'M0 16V0H6Q10 1 10 4Q10 8 6 8H0', L: 'M0 0V16H10', K: 'M0 0V16M10 0L0 9M3 7L10 16', A: 'M0 16L5 0L10 16M2 11H8', M: 'M0 16V0L5 8L10 0V16', W: 'M0 0L2.5 16L5 6L7.5 16L10 0', I: 'M5 0V16' };

/** What the space on the stone was for. */
const ofHer = [['HESTER PELL', 662, 1], ['KEEPER', 684, 0.72]], ofTheLamp = [['THE LAMP', 660, 0.95], ['WAS LIT', 681, 0.95]];

function fifthLine(p, lines) {
  p.path('M518 656q90 -8 186 0l2 44q-92 8 -188 1z', '#E6DEDA');
  for (const [words, y, k] of lines) {
    const step = 15.4 * k, from = 611 - step * (words.length - 1) / 2 - 5 * k;
    [...words].forEach((c, i) => { if (c !== ' ') p.group({ transform: `translate(${(from + i * step).toFixed(1)} ${y}) scale(${k})` }, () => p.path(letters[c], 'none', { stroke: '#4A4458', strokeWidth: 3, strokeLinecap: 'round', strokeLinejoin: 'round' })); });
  }
}

/** People are coming up the road, all with a cabbage under their arm. */
function cabbages(s, lines) {
  s.place('caperoad/road.svg', {}, () => {
    fifthLine(s.p, lines);
    crowd(s.p, [
      { y: 800, size: 0.13, groups: [[1130, 1210, 4]], light: [0.94, 0.96, 1] },
      { y: 880, size: 0.22, groups: [[1010, 1200, 4]] },
      { y: 1010, size: 0.33, groups: [[860, 1260, 5]] },
      { y: 1190, size: 0.45, groups: [[1020, 1330, 3]] },
    ], { seed: 9, of: 'cabbage', turn: () => false });
  });
}

export const crowds = {
  // You can only see that it's full.
  'quay/fog': { draw(s) {
    const { p } = s, mist = '#6E5E86', random = dice(4);
    s.ground(() => {
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1000, [0, '#1A1C42'], [0.4, '#3A3766'], [0.7, '#7A658A'], [1, '#54487A']));
      for (const [x, y, w, h] of [[300, 250, 900, 90], [1250, 380, 900, 110], [560, 520, 1100, 90]]) p.ellipse(x, y, w / 2, h / 2, '#8A7CA4', { opacity: 0.25, blur: 30 });
      p.glow(810, 760, 1100, 330, '#FFC88A', 0.42);
      p.lit([0.42, 0.36, 0.6], () => pavement(p, 800));
      const rows = [
        [{ y: 822, size: 0.18, groups: [[10, 1610, 30]], light: [0.46, 0.38, 0.6] }, 0.38],
        [{ y: 868, size: 0.25, groups: [[20, 1600, 22]], light: [0.5, 0.41, 0.62] }, 0.32],
        [{ y: 930, size: 0.33, groups: [[30, 1590, 17]], light: [0.56, 0.45, 0.64] }, 0.26],
        [{ y: 1020, size: 0.43, groups: [[60, 600, 6], [700, 920, 2], [1020, 1580, 6]], light: [0.64, 0.5, 0.66] }, 0.16],
        [{ y: 1150, size: 0.55, groups: [[100, 520, 4], [1000, 1520, 5]], light: [0.74, 0.56, 0.68] }, 0],
      ];
      for (const [i, [row, veil]] of rows.entries()) {
        crowd(p, [row], { seed: 61 + i * 7, of: 'candle' });
        // Of the farthest one sees little more than the candles.
        if (i < 3) for (let k = 0; k < 90 - i * 25; k++) { const x = random() * 1620, y = 655 + i * 6 + random() * 44, w = 4 + i; p.glow(x, y, w * 6, w * 6, '#FFC066', 0.6); p.ellipse(x, y, w * 0.6, w, '#FFF2CC'); }
        // Each row stands in more of the fog than the next.
        if (veil) p.path('M0 300H1620V1300H0Z', p.linear(0, 300, 0, 1300, [0, mist, 0], [0.35, mist, veil], [0.66, mist, veil], [0.9, mist, 0]));
      }
      for (const [x, w] of [[250, 300], [1260, 330]]) p.glow(x, 1190, w, 60, '#FFB870', 0.3);
      p.path('M0 1160H1620V1920H0Z', p.linear(0, 1160, 0, 1800, [0, '#17122E', 0], [1, '#17122E', 0.85]));
    });
  } },

  // They all stand with their backs to the boat and look up at the hill.
  'crowd/backs': { draw(s) {
    s.place('crowd/town.svg', {}, () => crowd(s.p, [
      { y: 1040, size: 0.28, groups: [[20, 480, 10], [560, 800, 6], [860, 1130, 7], [1210, 1600, 9]], light: [0.42, 0.38, 0.7] },
      { y: 1090, size: 0.36, groups: [[10, 250, 5], [380, 640, 5], [730, 850, 2], [980, 1240, 5], [1370, 1610, 5]], light: [0.5, 0.44, 0.76] },
      { y: 1180, size: 0.46, groups: [[60, 190, 2], [330, 560, 3], [1080, 1300, 3], [1450, 1560, 2]], light: night },
    ], { seed: 7, of: 'back' }));
  } },

  // This time nobody has their back to the boat.
  'crowd/kettles': { draw: s => quayInFog(s, 'rowed', 'tea') },
  // The two men speak from the boat, before all that.
  'crowd/alongside': { draw: s => quayInFog(s, undefined, 'tea') },
  'crowd/moored': { draw: s => quayInFog(s, 'empty', 'kettle') },

  // They're standing behind the fish boxes, all of them, in their wedding clothes.
  'unlit/boxes': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => {
      crowd(s.p, [
        { y: 1200, size: 0.36, groups: [[20, 640, 9], [700, 1600, 13]], light: [0.56, 0.5, 0.8] },
        { y: 1262, size: 0.42, groups: [[60, 560, 6], [640, 980, 4], [1060, 1570, 6]], light: [0.68, 0.6, 0.88] },
      ], { seed: 14, of: 'best' });
      s.p.lit([0.62, 0.54, 0.8], () => fishBoxes(s.p));
    });
  } },

  // With their backs to the hill.
  'unlit/memorial': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.36, groups: [[10, 620, 12], [700, 1610, 17]], light: [0.44, 0.4, 0.72] },
      { y: 1290, size: 0.46, groups: [[20, 420, 6], [560, 900, 5], [1010, 1600, 8]], light: [0.54, 0.48, 0.78] },
      { y: 1400, size: 0.54, groups: [[40, 480, 4], [700, 860, 2], [1090, 1560, 4]], light: night },
    ], { seed: 21, of: 'mourns' }));
  } },

  // One after another, they turn round.
  'unlit/turned': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.36, groups: [[10, 620, 12], [700, 1610, 17]], light: [0.44, 0.4, 0.72] },
      { y: 1290, size: 0.46, groups: [[20, 420, 6], [560, 900, 5], [1010, 1600, 8]], light: [0.54, 0.48, 0.78] },
      { y: 1400, size: 0.54, groups: [[40, 480, 4], [700, 860, 2], [1090, 1560, 4]], light: night },
    ], { seed: 21, of: 'back' }));
  } },

  // This time it's waving.
  'chairs/waiting': { draw(s) {
    s.place('chairs/empty.svg', {}, () => crowd(s.p, [
      { y: 985, size: 0.27, groups: [[20, 400, 9], [480, 900, 10], [980, 1600, 14]], light: [0.96, 0.95, 1] },
      { y: 1050, size: 0.35, groups: [[30, 330, 6], [440, 760, 6], [930, 1240, 6], [1330, 1600, 5]] },
      { y: 1160, size: 0.45, groups: [[60, 190, 2], [330, 570, 3], [1060, 1290, 3], [1440, 1570, 2]] },
    ], { seed: 3, of: 'waves' }));
  } },

  'caperoad/day': { draw: s => cabbages(s, ofHer) },
  'caperoad/day_lamp': { draw: s => cabbages(s, ofTheLamp) },

  // The mason cuts a fifth name, on a cushion.
  'caperoad/mason': { draw(s) {
    s.place('caperoad/day.svg', {}, () => {
      // He blows the dust out of the H; what follows is only drawn yet.
      s.p.path('M524 660q86 -8 174 0l2 34q-88 7 -176 1z', '#CFC8D0');
      s.p.path('M548 667V688M562 667V688M548 677H562', 'none', { stroke: '#4A4458', strokeWidth: 4, strokeLinecap: 'round' });
      s.p.path('M574 667H688M574 688H688M584 688V668M604 688V668M626 688V668M648 688V668M670 688V668', 'none', { stroke: '#8A8294', strokeWidth: 1.5, opacity: 0.7 });
      mason(s.p);
    });
  } },

  // It fits, to the letter.
  'caperoad/named': { draw: s => s.place('caperoad/day.svg', {}, () => mason(s.p)) },
  'caperoad/lamp': { draw: s => s.place('caperoad/day_lamp.svg', {}, () => mason(s.p)) },

  // Four hundred and twelve chairs, in white and gold, and people who have a lot to do with them.
  'chairs/quay': { draw(s) {
    s.place('chairs/empty.svg', {}, () => crowd(s.p, [
      { y: 962, size: 0.19, groups: [[15, 1605, 27]], light: [0.92, 0.92, 1] },
      { y: 1010, size: 0.25, groups: [[30, 1590, 20]] },
      { y: 1080, size: 0.33, groups: [[20, 560, 6], [690, 930, 3], [1060, 1600, 6]] },
      { y: 1190, size: 0.43, groups: [[80, 500, 4], [1110, 1530, 4]] },
    ], { seed: 8, of: 'chair', chair: (x, y, size) => ballroomChair(s.p, [x, y], size) }));
  } },

  // All Saltmere eats its breakfast on the floor.
  'oven/morning': { draw(s) {
    s.place('oven/five.svg', {}, () => crowd(s.p, [
      { y: 1050, size: 0.36, groups: [[60, 520, 5], [640, 1100, 5], [1200, 1570, 4]], light: [0.94, 0.86, 0.88] },
      { y: 1130, size: 0.43, groups: [[150, 420, 2], [560, 960, 3], [1130, 1530, 3]], light: [1, 0.93, 0.9] },
      { y: 1240, size: 0.5, groups: [[330, 560, 2], [800, 800, 1], [1080, 1290, 2]], light: [1, 0.95, 0.92] },
    ], { seed: 17, of: 'floor' }));
  } },

  // Nobody wants to go home.
  'oven/night': { draw(s) {
    s.place('oven/empty.svg', {}, () => crowd(s.p, [
      { y: 1100, size: 0.36, groups: [[960, 1580, 6]], light: [0.72, 0.52, 0.62] },
      { y: 1160, size: 0.43, groups: [[60, 250, 2], [840, 1500, 5]], light: [0.86, 0.62, 0.64] },
      { y: 1260, size: 0.5, groups: [[380, 620, 2], [980, 1240, 2]], light: [0.96, 0.7, 0.66] },
    ], { seed: 19, of: 'floor' }));
  } },

  // Everybody who can keep a secret, and everybody who can't.
  'cafe/council': { draw(s) {
    s.place('cafe/shut.svg', {}, () => crowd(s.p, [
      { y: 1180, size: 0.46, groups: [[20, 560, 6], [900, 1600, 7]], light: [0.38, 0.3, 0.36] },
      { y: 1330, size: 0.56, groups: [[70, 560, 4], [960, 1560, 5]], light: [0.44, 0.34, 0.4] },
      { y: 1540, size: 0.7, groups: [[10, 620, 4], [1010, 1610, 4]], light: [0.38, 0.3, 0.38] },
    ], { seed: 23, of: 'seat', free: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8A860', '#8A5A48', '#4A2E36']) }));
  } },

  // Mira blows out the candle.
  'cafe/blown': { draw: s => s.place('cafe/council.svg', { dark: 0.62 }) },

  // Sixty chairs, and on each of them somebody in their best.
  'boathouse/wedding': { draw(s) {
    s.place('boathouse/decked.svg', {}, () => crowd(s.p, [
      { y: 1130, size: 0.27, groups: [[290, 620, 6], [1000, 1330, 6]], light: [0.74, 0.54, 0.64] },
      { y: 1200, size: 0.34, groups: [[170, 610, 6], [1010, 1450, 6]], light: [0.78, 0.56, 0.64] },
      { y: 1290, size: 0.43, groups: [[60, 560, 5], [1060, 1560, 5]], light: [0.74, 0.52, 0.62] },
      { y: 1410, size: 0.55, groups: [[20, 480, 4], [1140, 1600, 4]], light: [0.62, 0.42, 0.56] },
    ], { seed: 37, of: 'seat', free: 0.06, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8B088', '#9A6A5C', '#52344A']) }));
  } },

  // They'd all come to see a woman sing.
  'club/full': { draw(s) {
    s.place('club/club.svg', {}, () => crowd(s.p, [
      { y: 1260, size: 0.42, groups: [[20, 680, 8], [940, 1600, 8]], light: [0.52, 0.34, 0.52] },
      { y: 1400, size: 0.52, groups: [[60, 640, 5], [980, 1560, 5]], light: [0.5, 0.32, 0.5] },
      { y: 1600, size: 0.66, groups: [[10, 700, 5], [960, 1610, 4]], light: [0.42, 0.27, 0.46] },
    ], { seed: 33, of: 'seat', free: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#F0A878', '#7A3A52', '#3A1830']) }));
  } },

  // Four hundred people, being quiet. In the third row sit nine dentists, who have brought flowers.
  'stage/full': { draw(s) {
    s.place('stage/stage.svg', {}, () => {
      const { p } = s, dim = [0.62, 0.42, 0.5];
      // Behind the parapets of the balconies, and as far as the curtains.
      for (const [i, [side, middle]] of [[220, 304], [408, 466], [609, 634]].entries()) p.inside(`M304 ${side - 120}H1330V${side}Q817 ${middle * 2 - side} 304 ${side}Z`, () => {
        for (const [y, size] of [[26, 0.086], [46, 0.094]]) crowd(p, Array.from({ length: 9 }, (_, k) => {
          const x = 330 + k * 122, t = (x - 817) / 513;
          return { y: middle - (middle - side) * t * t + y, size, groups: [[x - 40, x + 40, 3]], light: dim };
        }), { seed: 80 + i * 2 + (y > 30), of: 'chair' });
      });
      // The stalls, with the piano before them.
      p.inside('M304 780H1330V998H304ZM613 998V939H668V902L748 889L870 667H960L1180 726L1192 760L1150 815L1050 862V880H1150L1229 902V998Z', () => {
        for (let row = 0; row < 7; row++) {
          const size = 0.1 + row * 0.011, y = 912 + row * 26 + row * row * 1.2, count = 24 - row * 1.5 | 0;
          crowd(p, [{ y, size, groups: [[312 - row % 2 * 14, 1328, count]], light: dim.map(v => v * (0.8 + row * 0.05)) }], { seed: 90 + row, of: 'chair', free: 0, chair: (x, foot) => p.path(`M${x - 150 * size} ${foot}V${foot - 560 * size}Q${x} ${foot - 680 * size} ${x + 150 * size} ${foot - 560 * size}V${foot}Z`, '#A8506A') });
          if (row === 4) p.lit(dim, () => {
            for (const i of [0, 1, 2, 3, 4, 14, 15, 16, 17]) {
              const x = 341 + i * 59.8;
              p.path(`M${x} ${y - 84}l-5 22h10Z`, '#7AAE74');
              for (const [u, v, tone] of [[-5, 0, '#F4B8C4'], [5, -1, '#F8E4B0'], [0, -7, '#E87A8C']]) p.ellipse(x + u, y - 88 + v, 6, 6, tone);
            }
          });
        }
      }, 'evenodd');
    });
  } },

  // Nine judges with their cushions, twelve men with axes, and half the valley.
  'valley/people': { draw: s => valley(s) },
  // They have sat down in the grass, just where they were.
  'valley/moved': { draw: s => valley(s, true) },
};
