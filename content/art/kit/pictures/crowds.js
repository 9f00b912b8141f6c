import { crowd } from '../crowd.js';
import { dice } from '../curve.js';
import { ballroomChair, fishBoxes, harbourFog, pavement, woodenChair } from './near.js';

const night = [0.62, 0.56, 0.86], glad = ['glad', 'glad', 'glad', 'calls'];
const waving = [['waves', 'hangs'], ['hangs', 'waves high'], ['waves low', 'pocket'], ['waves high', 'waves'], ['round', 'waves'], ['hip', 'waves'], ['mouth', 'waves high']];
const still = [['hangs', 'hangs'], ['pocket', 'pocket'], ['folds', 'folds'], ['hangs', 'pocket'], ['heart', 'hangs'], ['mouth', 'hangs'], ['round', 'hangs']];

/** The quay, where the boat comes out of the fog, and people with kettles. */
function quayInFog(s, { isEmpty = false, ...people }) {
  s.ground(() => {
    harbourFog(s.p, { isEmpty });
    s.p.lit([0.8, 0.78, 0.98], () => pavement(s.p, 1010));
    crowd(s.p, [
      { y: 1050, size: 0.38, groups: [[20, 530, 8], [1090, 1600, 8]], light: [0.72, 0.68, 0.92] },
      { y: 1150, size: 0.46, groups: [[60, 480, 5], [1170, 1580, 5]], light: [0.78, 0.72, 0.94] },
    ], { seed: 12, does: [['hangs', 'hangs'], ['mouth', 'hangs'], ['waves high', 'hangs'], ['pocket', 'hangs']], holds: ['kettle'], rim: '#E6E4FA', ...people });
  });
}

/** A crowd of all sorts: some are stout, some bend over a stick, some have a shawl, an oilskin or a child on their shoulders. */
const townsfolk = (one, random) => {
  const kind = random(), shade = one.hatTone;
  if (kind < 0.16) return { hat: 'souwester', coat: '#D8A03C', hatTone: '#D8A03C', hem: 'coat', neckerchief: undefined };
  if (kind < 0.34) return { shawl: shade, hem: 'long', wide: 1.1, cut: 'bun', hat: random() < 0.5 ? 'scarf' : undefined, beard: false, neckerchief: undefined };
  if (kind < 0.48) return { stoop: 34, wide: 0.95, hair: '#E4DDD6', does: [one.does[0], 'hip'], holds: 'stick' };
  if (kind < 0.64) return { wide: 1.42, hem: 'jacket', beard: true, cut: 'short', hat: 'flat' };
  if (kind < 0.76) return { carry: { ...one, wide: 0.9, hem: 'jacket', coat: shade, hat: 'cap', hatTone: one.coat, beard: false, neckerchief: undefined, does: ['hangs', 'waves low'], holds: 'candle' }, holds: undefined, does: ['lifts', 'lifts'], hat: undefined };
  return { wide: 0.84 };
};

/** All who have come into the orchard; once they have heard what was in the apple, they sit, and hold on to themselves or to somebody else. */
function valley(s, isMoved) {
  s.place('orchard/day.svg', {}, () => {
    const look = x => (810 - x) / 1100, caps = [['heart', 'hangs'], ['folds', 'hangs'], ['pocket', 'hangs']];
    const touched = [['heart', 'hangs'], ['mouth', 'round'], ['round', 'heart'], ['mouth', 'hangs'], ['folds', 'folds'], ['heart', 'mouth']], feelings = isMoved ? ['bowed', 'shy', 'glad', 'bowed'] : undefined;
    crowd(s.p, [{ y: 950, size: 0.2, groups: [[60, 1560, 30]], light: [0.86, 0.94, 0.92] }, { y: 985, size: 0.24, groups: [[120, 640, 11], [700, 920, 5], [980, 1500, 11]], light: [0.92, 0.97, 0.95] }], { seed: 5, does: isMoved ? touched : [...still, ['waves', 'hangs']], feelings, turn: look });
    crowd(s.p, [{ y: 1050, size: 0.3, groups: [[250, 690, 6], [930, 1370, 6]] }], { seed: 14, does: isMoved ? touched : caps, feelings, holds: isMoved ? undefined : ['axe'], onFloor: isMoved, hems: ['jacket'], coats: ['#8A6A4A', '#5B7A5E', '#A3604A', '#6E6A58', '#C7A26A'], turn: look, dress: () => ({ hat: undefined }) });
    const robes = { seed: 30, does: isMoved ? touched : [['holds', 'holds']], feelings, coats: ['#35304E', '#3E3450', '#2E3450'], turn: look, dress: (one, random) => ({ hat: undefined, hair: '#EDE8E2', cut: random() < 0.3 ? 'bald' : 'curls', beard: random() < 0.4, neckerchief: '#F8F4EC' }) };
    if (isMoved) crowd(s.p, [{ y: 1190, size: 0.4, groups: [[300, 660, 4], [960, 1330, 4]] }], { ...robes, onFloor: true, hems: ['jacket'] });
    else crowd(s.p, [{ y: 1180, size: 0.38, groups: [[300, 1320, 9]] }], { ...robes, holds: ['pillow'], hems: ['long'] });
  });
}

/** Places full of people. */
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
        crowd(p, [row], { seed: 61 + i * 7, does: [['lifts', 'lifts'], ['hangs', 'lifts'], ['pocket', 'waves low'], ['heart', 'lifts'], ['mouth', 'lifts'], ['hangs', 'waves']], holds: ['candle'], feelings: ['calm', 'shy', 'calm', 'calls'], turn: x => (810 - x) / 1100, dress: townsfolk });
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
    ], { seed: 7, back: true, does: [...still, ['hangs', 'points']], hems: ['long', 'coat', 'long', 'dress', 'coat'], rim: '#FFD9A0' }));
  } },

  // This time nobody has their back to the boat.
  'crowd/kettles': { draw: s => quayInFog(s, { back: true }) },
  'crowd/moored': { draw: s => quayInFog(s, { isEmpty: true, feelings: glad, turn: x => (810 - x) / 900 }) },

  // They're standing behind the fish boxes, all of them, in their wedding clothes.
  'unlit/boxes': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => {
      crowd(s.p, [
        { y: 1200, size: 0.36, groups: [[20, 640, 9], [700, 1600, 13]], light: [0.56, 0.5, 0.8] },
        { y: 1262, size: 0.42, groups: [[60, 560, 6], [640, 980, 4], [1060, 1570, 6]], light: [0.68, 0.6, 0.88] },
      ], { seed: 14, does: still, turn: x => (810 - x) / 900, coats: ['#F0C8D0', '#E8B24C', '#5FA8A4', '#D8606A', '#F2E6D8', '#8E6BD6', '#2E3050', '#C9508C'], hems: ['dress', 'jacket', 'dress', 'long'], dress: () => ({ neckerchief: undefined }) });
      s.p.lit([0.62, 0.54, 0.8], () => fishBoxes(s.p));
    });
  } },

  // With their backs to the hill.
  'unlit/memorial': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.36, groups: [[10, 620, 12], [700, 1610, 17]], light: [0.44, 0.4, 0.72] },
      { y: 1290, size: 0.46, groups: [[20, 420, 6], [560, 900, 5], [1010, 1600, 8]], light: [0.54, 0.48, 0.78] },
      { y: 1400, size: 0.54, groups: [[40, 480, 4], [700, 860, 2], [1090, 1560, 4]], light: night },
    ], { seed: 21, feelings: ['bowed'], does: [['holds', 'holds'], ['folds', 'folds'], ['lifts', 'lifts'], ['heart', 'hangs'], ['holds', 'holds'], ['hangs', 'hangs']], dress: one => ({ hat: one.hat === 'scarf' ? 'scarf' : undefined, holds: one.does[0] === 'lifts' ? 'candle' : undefined }) }));
  } },

  // One after another, they turn round.
  'unlit/turned': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.36, groups: [[10, 620, 12], [700, 1610, 17]], light: [0.44, 0.4, 0.72] },
      { y: 1290, size: 0.46, groups: [[20, 420, 6], [560, 900, 5], [1010, 1600, 8]], light: [0.54, 0.48, 0.78] },
      { y: 1400, size: 0.54, groups: [[40, 480, 4], [700, 860, 2], [1090, 1560, 4]], light: night },
    ], { seed: 21, back: true, does: still, rim: '#A89AE8', dress: one => ({ hat: one.hat === 'scarf' ? 'scarf' : undefined }) }));
  } },

  // This time it's waving.
  'chairs/waiting': { draw(s) {
    s.place('chairs/empty.svg', {}, () => crowd(s.p, [
      { y: 985, size: 0.27, groups: [[20, 400, 9], [480, 900, 10], [980, 1600, 14]], light: [0.96, 0.95, 1] },
      { y: 1050, size: 0.35, groups: [[30, 330, 6], [440, 760, 6], [930, 1240, 6], [1330, 1600, 5]] },
      { y: 1160, size: 0.45, groups: [[60, 190, 2], [330, 570, 3], [1060, 1290, 3], [1440, 1570, 2]] },
    ], { seed: 3, does: waving, feelings: glad, holds: ['handkerchief', undefined, undefined], turn: x => (810 - x) / 900 }));
  } },

  // People are coming up the road, all with a cabbage under their arm.
  'caperoad/day': { draw(s) {
    s.place('caperoad/road.svg', {}, () => crowd(s.p, [
      { y: 800, size: 0.13, groups: [[1130, 1210, 4]], light: [0.94, 0.96, 1] },
      { y: 880, size: 0.22, groups: [[1010, 1200, 4]] },
      { y: 1010, size: 0.33, groups: [[860, 1260, 5]] },
      { y: 1190, size: 0.45, groups: [[1020, 1330, 3]] },
    ], { seed: 9, does: [['holds', 'holds'], ['hangs', 'holds'], ['holds', 'holds'], ['pocket', 'holds']], feelings: ['shy', 'glad'], holds: ['cabbage'], turn: () => -0.7 }));
  } },

  // Four hundred and twelve chairs, in white and gold, and people who have a lot to do with them.
  'chairs/quay': { draw(s) {
    s.place('chairs/empty.svg', {}, () => crowd(s.p, [
      { y: 962, size: 0.19, groups: [[15, 1605, 27]], light: [0.92, 0.92, 1] },
      { y: 1010, size: 0.25, groups: [[30, 1590, 20]] },
      { y: 1080, size: 0.33, groups: [[20, 560, 6], [690, 930, 3], [1060, 1600, 6]] },
      { y: 1190, size: 0.43, groups: [[80, 500, 4], [1110, 1530, 4]] },
    ], { seed: 8, does: [['holds', 'holds'], ['holds', 'waves'], ['folds', 'folds'], ['holds', 'mouth'], ['round', 'holds'], ['holds', 'heart']], feelings: glad, hems: ['jacket', 'coat', 'dress'], turn: x => (810 - x) / 900, chair: (x, y, size) => ballroomChair(s.p, [x, y], size) }));
  } },

  // All Saltmere eats its breakfast on the floor.
  'oven/morning': { draw(s) {
    s.place('oven/five.svg', {}, () => crowd(s.p, [
      { y: 1050, size: 0.36, groups: [[60, 520, 5], [640, 1100, 5], [1200, 1570, 4]], light: [0.94, 0.86, 0.88] },
      { y: 1130, size: 0.43, groups: [[150, 420, 2], [560, 960, 3], [1130, 1530, 3]], light: [1, 0.93, 0.9] },
      { y: 1240, size: 0.5, groups: [[330, 560, 2], [800, 800, 1], [1080, 1290, 2]], light: [1, 0.95, 0.92] },
    ], { seed: 17, onFloor: true, does: [['holds', 'holds'], ['lifts', 'lifts'], ['holds', 'holds'], ['hip', 'lifts']], holds: ['cup'], hems: ['jacket'], feelings: ['glad', 'calm', 'glad', 'bowed'], turn: x => (810 - x) / 800 }));
  } },

  // Nobody wants to go home.
  'oven/night': { draw(s) {
    s.place('oven/empty.svg', {}, () => crowd(s.p, [
      { y: 1100, size: 0.36, groups: [[960, 1580, 6]], light: [0.72, 0.52, 0.62] },
      { y: 1160, size: 0.43, groups: [[60, 250, 2], [840, 1500, 5]], light: [0.86, 0.62, 0.64] },
      { y: 1260, size: 0.5, groups: [[380, 620, 2], [980, 1240, 2]], light: [0.96, 0.7, 0.66] },
    ], { seed: 19, onFloor: true, does: [['holds', 'holds'], ['lifts', 'lifts'], ['folds', 'folds']], holds: ['cup'], hems: ['jacket'], feelings: ['calm', 'bowed', 'glad'], turn: x => (560 - x) / 800, rim: '#FFC07A' }));
  } },

  // Everybody who can keep a secret, and everybody who can't.
  'cafe/council': { draw(s) {
    s.place('cafe/shut.svg', {}, () => crowd(s.p, [
      { y: 1180, size: 0.46, groups: [[20, 560, 6], [900, 1600, 7]], light: [0.38, 0.3, 0.36] },
      { y: 1330, size: 0.56, groups: [[70, 560, 4], [960, 1560, 5]], light: [0.44, 0.34, 0.4] },
      { y: 1540, size: 0.7, groups: [[10, 620, 4], [1010, 1610, 4]], light: [0.38, 0.3, 0.38] },
    ], { seed: 23, back: true, does: [['hangs', 'hangs'], ['folds', 'folds'], ['mouth', 'hangs']], hems: ['jacket'], rim: '#E8A860', free: 0, children: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8A860', '#8A5A48', '#4A2E36']) }));
  } },

  // Sixty chairs, and on each of them somebody in their best.
  'boathouse/wedding': { draw(s) {
    s.place('boathouse/decked.svg', {}, () => crowd(s.p, [
      { y: 1130, size: 0.27, groups: [[290, 620, 6], [1000, 1330, 6]], light: [0.74, 0.54, 0.64] },
      { y: 1200, size: 0.34, groups: [[170, 610, 6], [1010, 1450, 6]], light: [0.78, 0.56, 0.64] },
      { y: 1290, size: 0.43, groups: [[60, 560, 5], [1060, 1560, 5]], light: [0.74, 0.52, 0.62] },
      { y: 1410, size: 0.55, groups: [[20, 480, 4], [1140, 1600, 4]], light: [0.62, 0.42, 0.56] },
    ], { seed: 37, back: true, does: [['hangs', 'hangs'], ['folds', 'folds'], ['round', 'hangs']], hems: ['jacket', 'dress'], coats: ['#F0C8D0', '#E8B24C', '#5FA8A4', '#D8606A', '#F2E6D8', '#8E6BD6', '#3E5A9C', '#C9508C'], rim: '#FFD8A0', free: 0.06, children: 0,
      dress: (one, random) => ({ hat: random() < 0.45 ? 'hat' : undefined, neckerchief: undefined }), chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8B088', '#9A6A5C', '#52344A']) }));
  } },

  // They'd all come to see a woman sing.
  'club/full': { draw(s) {
    s.place('club/club.svg', {}, () => crowd(s.p, [
      { y: 1260, size: 0.42, groups: [[20, 680, 8], [940, 1600, 8]], light: [0.52, 0.34, 0.52] },
      { y: 1400, size: 0.52, groups: [[60, 640, 5], [980, 1560, 5]], light: [0.5, 0.32, 0.5] },
      { y: 1600, size: 0.66, groups: [[10, 700, 5], [960, 1610, 4]], light: [0.42, 0.27, 0.46] },
    ], { seed: 33, back: true, does: [['hangs', 'hangs'], ['folds', 'folds'], ['mouth', 'hangs']], hems: ['jacket'], rim: '#F0A878', free: 0, children: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#F0A878', '#7A3A52', '#3A1830']), dress: () => ({ hat: undefined }) }));
  } },

  // Eight men at the bottom, six at the top, and a piano in the middle.
  'stairs/piano': { draw(s) {
    s.place('stairs/shaft.svg', {}, () => {
      const { p } = s, men = { children: 0, hems: ['jacket'], dress: (one, random) => ({ cut: random() < 0.3 ? 'bald' : 'short', hat: one.hat === 'scarf' ? 'flat' : one.hat }) };
      crowd(p, [{ y: 500, size: 0.24, groups: [[600, 1010, 6]], light: [0.84, 0.68, 0.8] }], { ...men, seed: 26, does: [['holds', 'holds']], feelings: ['bowed'] });
      for (const [from, to] of [[604, 660], [684, 716], [764, 776], [846, 842], [928, 904], [1008, 966]]) {
        p.path(`M${from} 366L${to} 668`, 'none', { stroke: '#3A2036', strokeWidth: 15 });
        p.path(`M${from} 366L${to} 668`, 'none', { stroke: '#F0C890', strokeWidth: 8 });
      }
      crowd(p, [{ y: 1440, size: 0.42, groups: [[600, 1020, 3]], light: [0.5, 0.4, 0.62] }], { ...men, seed: 4, back: true, does: [['pushes', 'pushes']] });
      p.body.push('<use href="../stairs/hoisted.svg"/>');
      crowd(p, [{ y: 1530, size: 0.5, groups: [[490, 1130, 5]], light: [0.78, 0.62, 0.76] }], { ...men, seed: 11, back: true, does: [['pushes', 'pushes']], rim: '#FFD090' });
      s.sink('#120A24', 0.85);
    });
  } },

  // Nine judges with their cushions, twelve men with axes, and half the valley.
  'valley/people': { draw: s => valley(s) },
  // They have sat down in the grass, just where they were.
  'valley/moved': { draw: s => valley(s, true) },
};
