/*
 * Draws the neck and the clothes of an upper body in profile, on the same fixed coordinates. A
 * woman's bare shoulders and the clothes are cut from one outline, `trunk`, so cloth painted after
 * the neck covers the skin exactly. A strapless dress is the ordinary one drawn again under a
 * clip.
 */
import { cloth } from './cloth.js';

const pivot = [432, 488];

const trunk = man => man ? [[352, 540, 'c'], [312, 578], [276, 650], [262, 780], [272, 960], [262, 1900, 'c'], [536, 1900, 'c'], [548, 960], [556, 800], [546, 690], [520, 610], [502, 566, 'c']]
  : [[360, 548, 'c'], [326, 584], [298, 650], [292, 760], [312, 920], [262, 1900, 'c'], [578, 1900, 'c'], [520, 940], [550, 800], [556, 740], [528, 650], [496, 572, 'c']];

/** The neck of somebody who looks to the right. */
export function sideNeck(p, { skin: s, man }) {
  // Half of what a man's neck is wider by: the left points move out by k and the right ones too,
  // so the top grows from 74 (410 to 484) to 94 (400 to 494).
  const k = man ? 10 : 0;
  // The shoulders, for what leaves them free.
  if (!man) p.fill(trunk(false), p.linear(520, 560, 300, 800, [0, s.light], [0.5, s.base], [1, s.shade]));
  const neck = [[410 - k, 388, 'c'], [384 - k, 440], [364 - k, 512], [330, 566], [330, 640, 'c'], [530, 640, 'c'], [510 + k, 580], [488 + k, 530], [484 + k, 384, 'c']];
  p.fill(neck, p.linear(380, 0, 500, 0, [0, s.base], [1, s.base]));
  // The shadow of the jaw reaches x 540, well past the front of the neck, so it has to be clipped.
  p.inside(neck, () => {
    p.fill([[400, 420], [430, 480], [480, 508], [540, 520], [540, 420]], s.deep, { opacity: 0.55, blur: 2 });
    p.brush([[404, 440], [430, 520], [476, 588]], s.shade, 8, undefined, { opacity: 0.7, blur: 1.5 });
  });
}

/** Clothes from the side. `wears` is { tone, collar: 'roll' | 'lapel' | 'shirt' | 'scarf' | 'none', trim }. */
export function sideClothes(p, { man }, { tone, collar = 'shirt', trim = tone, bare }) {
  if (bare) {
    // The inner call leaves out `bare`, so it ends after one level. The band comes after the clip,
    // because it has to stand a little above the edge.
    const edge = [[286, 700, 'c'], [360, 690], [450, 676], [560, 716, 'c']];
    p.inside([...edge, [600, 1400, 'c'], [240, 1400, 'c']], () => sideClothes(p, { man }, { tone, collar: 'none' }));
    cloth(p, trim, [[282, 686, 'c'], [360, 672], [450, 660], [560, 696, 'c'], [562, 744, 'c'], [450, 724], [360, 738], [284, 748, 'c']], { rim: false, folds: [[[300, 716], [400, 704], [540, 722]]] });
    return;
  }
  const body = trunk(man);
  cloth(p, tone, body, {
    from: [520, 560], to: [280, 900], rim: false, soft: 16,
    shades: [[[360, 1300], [370, 1080], [340, 900], [286, 760], [256, 660], [230, 900], [230, 1300]]],
    folds: [[[546, 850], [500, 890], [470, 950]], [[530, 930], [500, 990], [486, 1060]], [[508, 620], [484, 690], [478, 770]]],
  });
  if (collar === 'roll') {
    const roll = [[352, 556], [360, 500], [384, 488], [440, 506], [492, 516], [508, 540], [502, 586], [450, 596], [390, 586]];
    p.fill(roll.map(([x, y]) => [x, y + 12]), tone.dark, { opacity: 0.7 });
    cloth(p, trim, roll, { rim: false, folds: [[[366, 530], [430, 552], [498, 556]]] });
  } else if (collar === 'lapel') {
    cloth(p, trim, [[372, 500, 'c'], [344, 540], [340, 580], [400, 606], [470, 640, 'c'], [498, 720], [512, 800, 'c'], [520, 700], [512, 600], [498, 556, 'c'], [440, 560], [396, 530]], { rim: false });
  } else if (collar === 'shirt') {
    cloth(p, trim, [[370, 512, 'c'], [352, 552], [400, 586], [462, 612, 'c'], [502, 574, 'c'], [440, 566], [396, 540]], { rim: false });
  } else if (collar === 'scarf') {
    // The lower turn comes first, 24 down; the upper one is 6 wider at each side and laps over it.
    for (const [dy, w] of [[24, 0], [0, 6]]) cloth(p, trim, [[346 - w, 560 + dy], [356, 506 + dy], [400, 494 + dy], [470, 510 + dy], [514 + w, 536 + dy], [510, 580 + dy], [450, 600 + dy], [384, 594 + dy]], { rim: false, folds: [[[360, 540 + dy], [430, 566 + dy], [504, 562 + dy]], [[376, 520 + dy], [440, 540 + dy], [500, 540 + dy]]] });
  }
}

export { pivot };
