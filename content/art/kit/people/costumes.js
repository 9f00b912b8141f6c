/*
 * Builds variants of the kit's people by spreading a base person and replacing a few properties,
 * such as `body`, `marks`, `hair` or `clothes`. The spread is shallow, so nested data like a head
 * stays shared with the base object and must not be changed in place. A replaced method hides the
 * base one, so where the old painting is still wanted it is called explicitly, through `call` when
 * it has to see the variant's own data. The helpers before the table paint garments and details
 * that several variants share. Call order is layer order throughout.
 */
import { cloth, mirror } from '../cloth.js';
import { outline } from '../head.js';
import { costumes as outfits } from '../heroine/costumes.js';
import { sideOutfits } from '../heroine/side.js';
import { ansel } from './ansel.js';
import { corvin } from './corvin.js';
import { elias } from './elias.js';
import { frost } from './frost.js';
import { hana } from './hana.js';
import { jonah } from './jonah.js';
import { apron, mira } from './mira.js';
import { arms, collar, neck, trunk } from './parts.js';
import { tilda } from './tilda.js';
import { vane } from './vane.js';
import { vivienne } from './vivienne.js';

/**
 * These tones are shared between outfits: `white` alone serves shirts, collars and sleeves, so a
 * change to it shows on several people at once.
 */
const white = { base: '#F1EEF6', dark: '#B9B1CC', light: '#FFFFFF' }, waistcoat = { base: '#35334A', dark: '#211F33', light: '#555270', weave: 'damask' };
const linen = { base: '#CFC3B0', dark: '#94866F', light: '#EDE4D5', weave: 'herringbone' };
const black = { base: '#2B2A3E', dark: '#171626', light: '#4A4863' }, satin = { base: '#3B3A55', dark: '#171626', light: '#7C7AA0' };
const yellow = { base: '#EDB12E', dark: '#B5791F', light: '#FFD967' }, felt = { base: '#5B4A48', dark: '#382C2F', light: '#826C66' };

/** Clothes that were made for a broader man. */
const wide = { transform: 'translate(-27 0) scale(1.06 1)' };
/**
 * The shadow down the right side of a body, in final coordinates. It goes with the half that has
 * already been mirrored to the right, and it suits coats whose outer edge lies at about the same
 * place.
 */
const farSide = [[650, 600], [594, 760], [588, 940], [604, 1220], [700, 1220], [700, 600]];

/** An open shirt whose sleeves are rolled up. */
function shirt(p, person) {
  // This is a plain function and not a method, so callers pass themselves as `person` for the neck
  // to read. It paints no arms: the caller adds them last, after whatever is worn over the shirt.
  neck(p, person);
  cloth(p, white, trunk(true, [[376, 552, 'c'], [418, 620], [451, 690, 'c'], [484, 620], [526, 552, 'c']]), {
    shades: [farSide], folds: [[[290, 760], [340, 800], [400, 806]], [[610, 780], [550, 820], [500, 824]]],
  });
  p.stroke([[451, 690], [452, 1216]], white.dark, 4);
  for (const y of [740, 830]) p.ellipse(452, y, 6, 6, white.dark);
}

/** A waistcoat, and the shirt's collar above it. */
function overShirt(p, tone) {
  const half = [[352, 580, 'c'], [318, 588, 'c'], [284, 700], [258, 830], [254, 1000], [256, 1220, 'c'], [462, 1220, 'c'], [460, 826, 'c'], [396, 700]];
  // The inner edge at 462 mirrors to 440, so the halves overlap by 22 at the hem, and the near one
  // must come second to lie on top. The opening closes at y 826: the shirt's button at 740 stays
  // visible, the one at 830 is covered, and this garment's own buttons start at 860.
  cloth(p, tone, mirror(half, 451), { fill: tone.base, shades: [farSide], folds: [[[600, 1000], [550, 1040], [500, 1046]]] });
  cloth(p, tone, half, { folds: [[[296, 1000], [350, 1040], [400, 1046]]], rim: false });
  for (const y of [860, 950, 1040, 1130]) { p.ellipse(450, y + 3, 9, 9, tone.dark); p.ellipse(449, y, 8, 8, '#8E8AA8'); p.ellipse(446, y - 2, 3, 3, '#D9D5EE'); }
  // The collar comes after both halves, or their shoulders would cover its points.
  collar(p, white, leaf);
}

/** A flower with five petals, in the tones of its petals, their edge and its middle. */
function flower(p, [x, y], [petal, edge, middle], size = 1) {
  // The petals stand 72 degrees apart, and subtracting a quarter turn puts the first straight up:
  // for a flower at (584, 706) its centre is (584, 693). Neighbouring centres are about 15 apart
  // with a radius of 12, so the petals overlap without gaps. `size` scales distances and radii but
  // not the stroke widths, so small flowers have relatively heavier edges.
  for (let i = 0; i < 5; i++) { const a = i * Math.PI * 0.4 - Math.PI / 2; p.ellipse(x + Math.cos(a) * 13 * size, y + Math.sin(a) * 13 * size, 12 * size, 12 * size, petal, { stroke: edge, strokeWidth: 2.5 }); }
  p.ellipse(x, y, 8 * size, 8 * size, middle, { stroke: edge, strokeWidth: 2 });
}

/**
 * `overShirt` uses this although it is declared further down. That works because the function runs
 * after the module has loaded; a call during loading, before this line, would throw.
 */
const leaf = [[388, 512, 'c'], [360, 546], [340, 612], [402, 656, 'c'], [414, 610], [404, 560]];

/**
 * The spread has to come first so that the four wet colours win. `deep` isn't among them and keeps
 * the value from elias.
 */
const soaked = { ...elias.tone, base: '#2A1A18', dark: '#170E10', light: '#4A3430', shine: '#B9C6D6' };

/** Water on a face. */
function drops(p) {
  // Each drop is built from its centre and r, with a pointed top 2.8 r above and a round bottom r
  // below. The first, at (374, 306) with r 5, reaches from y 292 to 311 and is 10 wide. The
  // callers clip the drops to the face, as nothing here does.
  for (const [x, y, r] of [[374, 306, 5], [470, 268, 4], [420, 272, 5], [444, 300, 4], [396, 290, 3], [350, 392, 5], [437, 398, 4]])
    p.fill([[x, y - r * 2.8, 'c'], [x + r, y], [x, y + r], [x - r, y]], '#EAF4FF', { opacity: 0.85 });
}

/** Ansel's, as it sits on his head. */
function hat(p) {
  // Crown, band and brim are painted in that order, so the brim hides the lower edges of the other
  // two. The coordinates fit a head; a caller that wants the hat elsewhere wraps the call in a
  // transformed group.
  cloth(p, felt, [[346, 224, 'c'], [354, 156], [374, 118], [420, 106], [452, 118], [490, 104], [532, 118], [550, 156], [558, 224, 'c'], [450, 236]], { from: [350, 90], to: [560, 200], folds: [[[452, 120], [448, 144], [456, 170]]], rim: false });
  p.fill([[346, 226, 'c'], [348, 184, 'c'], [450, 200], [556, 184, 'c'], [558, 226, 'c'], [450, 240]], felt.dark);
  cloth(p, felt, [[270, 222], [330, 206], [450, 222], [574, 204], [634, 220], [592, 250], [450, 264], [312, 252]], { from: [280, 200], to: [600, 260] });
}

/** At a small upright piano, as the music on it sees the player. */
const playing = ['plays', 'plays', 0, 0, p => {
  // This painter travels as the fifth entry of the pose. It takes `p` as an argument because at
  // module level there is no `p` for it to close over.
  const wood = { base: '#7A4230', dark: '#43202A', light: '#A8654A' }, cornered = points => points.map(([x, y]) => [x, y, 'c']);
  p.fill(cornered([[44, 786], [858, 786], [858, 882], [44, 882]]), '#FBF3E4');
  p.fill(cornered([[44, 782], [858, 782], [858, 800], [44, 800]]), '#43202A', { opacity: 0.3, blur: 4 });
  // Each line is the left edge of a white key, and the black key after it is centred on the next
  // line: for x = 46 it spans 66 to 84 around 75. Leaving out remainders 2 and 6 groups the black
  // keys in twos and threes. The last line is i = 27 at x = 829, whose remainder is 6, so no black
  // key sticks out past the keyboard's end at 858; check this again when changing the start or the
  // step.
  for (let x = 46, i = 0; x < 850; x += 29, i++) {
    p.stroke(cornered([[x, 788], [x, 882]]), '#B9A99F', 2.5);
    if (![2, 6].includes(i % 7)) p.fill(cornered([[x + 20, 826], [x + 38, 826], [x + 39, 882], [x + 19, 882]]), '#241C33');
  }
  // The case starts at y 874 and the keys end at 882, so it has to come after them to cover their
  // lower ends.
  cloth(p, wood, [[20, 874, 'c'], [882, 874, 'c'], [882, 1230, 'c'], [20, 1230, 'c']], { fill: p.linear(0, 874, 0, 1230, [0, wood.base], [1, wood.dark]), rim: false });
  p.stroke(cornered([[22, 878], [880, 878]]), wood.light, 7);
  // The end blocks reach from 20 to 52 and from 850 to 882, and so cover the keyboard's ends at 44
  // and 858.
  for (const x of [20, 850]) cloth(p, wood, cornered([[x, 768], [x + 32, 768], [x + 32, 886], [x, 886]]), { fill: wood.base, rim: false });
}];

/** What people of the kit wear in some chapters: each is somebody else to the stage, under the same name. */
export const costumes = {
  // He wears them like cufflinks.
  vane_cuffs: {
    ...vane,
    body(p) {
      // The variant takes no pose from its caller: the hands must be where the cuffs are drawn.
      // The cuffs follow the body, or the sleeves would lie over them.
      vane.body.call(this, p, ['cuffed', 'cuffed']);
      // Three passes of shrinking width build the metal: a dark edge, a lighter core and a thin
      // gleam. Both cuffs and the chain are finished in one colour before the next begins, so no
      // dark edge cuts across a core where parts overlap.
      for (const [colour, width] of [['#4A4A66', 13], ['#C9CCDE', 8], ['#FFFFFF', 2]]) {
        for (const side of [points => points, points => mirror(points, 451)]) p.stroke(side([[362, 718], [380, 758], [384, 802]]), colour, width);
        // Five links, from x 400 to 500. The square makes the chain hang: the middle link at 450
        // sits at y 822, and the outer ones at about 810.
        for (let x = 400; x < 506; x += 25) p.ellipse(x + 1, 822 - ((x - 450) / 62) ** 2 * 18, 13, 7, 'none', { stroke: colour, strokeWidth: width * 0.6 });
      }
    },
  },

  corvin_sleeves: {
    ...corvin,
    // Whoever feeds a fire with furniture doesn't stay clean.
    marks(p) {
      // This method replaces the inherited one, so without this call he would lose his moustache.
      corvin.marks(p);
      // The patches are large and blurred and would spill over the edge of the face, so they are
      // painted inside its outline.
      p.inside(outline(this), () => {
        for (const [x, y, w, h, o] of [[366, 408, 52, 34, 0.42], [512, 420, 42, 40, 0.42], [452, 262, 90, 30, 0.36], [436, 486, 48, 18, 0.4], [430, 384, 22, 26, 0.2]]) p.ellipse(x, y, w, h, '#2A2026', { opacity: o, blur: 11 });
        // A wrist has wiped it from left to right.
        for (const [way, width, o] of [[[[352, 396], [380, 404], [412, 402]], 12, 0.3], [[[356, 416], [380, 422], [404, 418]], 7, 0.3], [[[404, 278], [450, 268], [504, 280]], 12, 0.26], [[[476, 418], [500, 412], [524, 396]], 10, 0.28]])
          p.brush(way, '#2A2026', width, undefined, { opacity: o, blur: 2 });
      });
    },
    body(p, pose) {
      shirt(p, this);
      overShirt(p, waistcoat);
      // The smudges lie on the shirt and waistcoat but come before the arms, so a sleeve that
      // crosses them stays as it is.
      for (const [x, y, r] of [[350, 640, 26], [572, 660, 20], [420, 700, 14]]) p.ellipse(x, y, r, r * 0.6, '#3A2E36', { opacity: 0.3, blur: 6 });
      arms(p, this, white, pose, { bare: true, pocket: waistcoat });
    },
  },

  // The suit that he has for the summer.
  corvin_summer: {
    ...corvin,
    // This outfit has a whole body of its own: it doesn't read `this.clothes` and doesn't call
    // `pinned`, so neither will change anything here.
    body(p, pose) {
      p.fill([[374, 518, 'c'], [451, 500], [528, 518, 'c'], [560, 620, 'c'], [342, 620, 'c']], linen.dark);
      neck(p, this);
      cloth(p, white, [[384, 556, 'c'], [451, 620], [518, 556, 'c'], [540, 760], [451, 1000], [362, 760]], { rim: false });
      // The tie runs down to y 960, but the jacket closes at about 900 and hides the tip. It must
      // therefore be painted before the jacket.
      p.fill([[436, 622, 'c'], [466, 622, 'c'], [474, 800], [452, 960, 'c'], [428, 800]], '#7B3A6E');
      p.fill([[432, 604, 'c'], [470, 604, 'c'], [462, 640, 'c'], [440, 640, 'c']], '#A65C93');
      const half = [[388, 556, 'c'], [286, 584], [230, 606], [248, 730], [258, 880], [262, 1040], [256, 1220, 'c'], [480, 1220, 'c'], [474, 1040], [452, 900], [400, 740]];
      // The inner edge at 480 mirrors to 422, so the fronts overlap by 58 at the hem. The near
      // half is painted second and its buttons at x 452 lie on it.
      cloth(p, linen, mirror(half, 451), { fill: linen.base, shades: [farSide], folds: [[[620, 790], [560, 830], [520, 836]]] });
      cloth(p, linen, half, { folds: [[[270, 790], [330, 830], [390, 836]], [[290, 1020], [340, 1050], [410, 1050]]] });
      for (const y of [960, 1060]) { p.ellipse(452, y + 3, 11, 11, linen.dark); p.ellipse(452, y, 10, 10, '#8A7A68'); p.ellipse(449, y - 3, 3, 3, '#E3D6C4'); }
      collar(p, white, [[394, 516, 'c'], [378, 548], [384, 594], [428, 624, 'c'], [451, 596, 'c'], [414, 566]]);
      // The lapels are a little lighter than the jacket, so that they stand out from cloth of the
      // same colour.
      collar(p, { base: '#D8CDBB', dark: linen.dark, light: linen.light }, [[374, 512, 'c'], [336, 560], [306, 640, 'c'], [346, 664, 'c'], [326, 704, 'c'], [390, 820], [450, 916, 'c'], [424, 780], [392, 660], [380, 580]]);
      p.fill([[540, 800, 'c'], [552, 772, 'c'], [566, 790, 'c'], [578, 768, 'c'], [584, 798, 'c']], '#A65C93');
      arms(p, this, linen, pose, { shirt: white });
    },
  },

  corvin_apron: {
    ...corvin,
    body(p, pose) {
      shirt(p, this);
      // Here the collar is painted before the apron, so whatever the apron has at the neck lies
      // over it.
      collar(p, white, leaf);
      apron(p);
      arms(p, this, white, pose, { bare: true, pocket: { base: '#C8525F', dark: '#943748', light: '#E4808C' } });
    },
  },

  elias_coat: {
    ...elias,
    body(p, pose) {
      const navy = { base: '#2C3F73', dark: '#18244C', light: '#5470AA', weave: 'twill' }, wool = { base: '#D9903C', dark: '#96572A', light: '#F5BE74' };
      p.fill([[374, 522, 'c'], [451, 504], [528, 522, 'c'], [560, 620, 'c'], [342, 620, 'c']], navy.dark);
      neck(p, this);
      const half = [[378, 556, 'c'], [286, 582], [230, 604], [248, 730], [258, 880], [262, 1040], [256, 1220, 'c'], [510, 1220, 'c'], [506, 1000], [490, 860], [410, 680]];
      // A double-breasted front: the edge at 510 mirrors to 392, an overlap of 118. Both columns
      // of buttons, at 376 and 476, therefore sit on the near half and have to follow it.
      cloth(p, navy, mirror(half, 451), { fill: navy.base, shades: [farSide], folds: [[[620, 790], [560, 830], [520, 836]]] });
      cloth(p, navy, half, { folds: [[[270, 790], [330, 830], [380, 836]], [[290, 1020], [350, 1050], [420, 1050]]] });
      for (const y of [900, 1020, 1140]) for (const x of [376, 476]) { p.ellipse(x, y + 4, 14, 14, navy.dark); p.ellipse(x, y, 13, 13, '#D2A653'); p.ellipse(x - 4, y - 4, 4, 4, '#FFF0C4'); }
      // A collar that hasn't been in fashion for twenty years.
      collar(p, { base: '#3B518C', dark: navy.dark, light: '#7089C0' }, [[376, 514, 'c'], [322, 552], [258, 650, 'c'], [318, 690, 'c'], [286, 740, 'c'], [380, 830], [446, 900, 'c'], [420, 780], [388, 660], [370, 588]]);
      // The hanging end begins at y 616, above the lower edge of the wrap at 640. The wrap is
      // painted afterwards and covers the top, so the end seems to come out from under it.
      cloth(p, wool, [[424, 616], [476, 616], [486, 740], [478, 860, 'c'], [420, 866, 'c'], [428, 740]], { rim: false, folds: [[[440, 650], [444, 740], [438, 840]]] });
      for (let x = 424; x < 480; x += 11) p.stroke([[x, 858], [x - 2, 888]], wool.base, 5);
      const wrap = [[378, 500, 'c'], [350, 548], [370, 606], [424, 640], [478, 640], [534, 606], [552, 548], [524, 500, 'c'], [492, 540], [451, 554], [410, 540]];
      // The shadow is the same outline moved down by 11. Passing `k` along keeps the corner marks,
      // without which the shadow would have another shape than the scarf.
      p.fill(wrap.map(([x, y, k]) => [x, y + 11, k]), navy.dark, { opacity: 0.7 });
      cloth(p, wool, wrap, { folds: [[[368, 550], [420, 588], [480, 594]], [[374, 588], [430, 620], [476, 620]]], width: 10 });
      arms(p, this, navy, pose);
    },
  },

  // A tailcoat that has been to better weddings, and a carnation.
  corvin_wedding: {
    ...corvin,
    clothes: {
      coat: { base: '#5A2F5E', dark: '#2F1838', light: '#8E5A8C', weave: 'twill' }, velvet: { base: '#2F1A3C', dark: '#190D24', light: '#6E4478' }, waistcoat: { base: '#C9C3E4', dark: '#8079A8', light: '#F1EEFF', weave: 'damask' },
    },
    // The `body` inherited from corvin calls this after the lapels. The stem goes first, so that
    // the flower covers its upper end.
    pinned(p) {
      p.stroke([[584, 728], [580, 778]], '#5F8A58', 6);
      flower(p, [584, 706], ['#F6EEF2', '#E3A4B8', '#FFFFFF']);
    },
  },

  // His best cardigan, and a bow tie that somebody else has tied.
  jonah_wedding: {
    ...jonah,
    clothes: { wool: { base: '#A63D4A', dark: '#6A2138', light: '#D4707A', weave: 'knit' }, edge: { base: '#E2A93C', light: '#FFD983' } },
    pinned(p) {
      const silk = { base: '#E2A93C', dark: '#9C6724', light: '#FFDD8C' }, wing = [[451, 622, 'c'], [398, 592, 'c'], [388, 622], [400, 656, 'c']];
      for (const side of [mirror(wing, 451), wing]) {
        p.fill(side.map(([x, y, k]) => [x, y + 7, k]), '#3A1A2A', { opacity: 0.35 });
        cloth(p, silk, side, { fill: silk.base, rim: false });
        // The dots are given for the near wing, and 902 - x is the mirror at 451: 408 becomes 494.
        // The test compares array identity, so `wing` itself has to stay in the list and not a
        // copy.
        for (const [x, y] of [[408, 612], [424, 622], [408, 636]]) p.ellipse(side === wing ? x : 902 - x, y, 4, 4, '#A63D4A');
      }
      cloth(p, silk, [[438, 608], [464, 608], [465, 638], [437, 638]], { rim: false });
    },
  },

  // Her good coat, with somebody's brooch, and flowers in her plait.
  tilda_wedding: {
    ...tilda,
    hair(p, h) {
      // The flowers follow the hair because they would vanish under the plait otherwise.
      tilda.hair.call(this, p, h);
      for (const [x, y, tones] of [[600, 560, ['#F0C25C', '#C97A2E', '#FFE9A8']], [608, 660, ['#E88A9A', '#B04A62', '#FFD0D6']], [594, 760, ['#9CC8E8', '#4E7FB0', '#E6F6FF']]]) flower(p, [x, y], tones, 0.8);
    },
    body(p, pose) {
      const green = { base: '#1F6A62', dark: '#0F3B42', light: '#53A596', weave: 'flowers', trim: '#3F9486' }, fur = { base: '#E9DFD2', dark: '#A99A98', light: '#FFFBF2' };
      neck(p, this);
      cloth(p, white, [[368, 556, 'c'], [451, 600], [534, 556, 'c'], [560, 760], [540, 1220], [360, 1220], [340, 760]], { rim: false });
      // The pleats draw together downwards: the one at -30 runs from x 421 to 433. The coat covers
      // what it closes over.
      for (const x of [-30, -15, 0, 15, 30]) p.stroke([[451 + x, 600], [451 + x * 0.6, 740]], white.dark, 2.5, { opacity: 0.7 });
      // A collar of lace.
      collar(p, white, [[396, 500, 'c'], [378, 540], [392, 580], [414, 598], [436, 606], [451, 590, 'c'], [418, 556]]);
      const half = [[374, 556, 'c'], [298, 584], [262, 608], [274, 720], [286, 830], [284, 950], [270, 1060], [256, 1220, 'c'], [462, 1220, 'c'], [460, 1000], [450, 820], [400, 660]];
      cloth(p, green, mirror(half, 451), { fill: green.base, shades: [farSide], folds: [[[606, 760], [550, 800], [510, 806]], [[590, 1010], [540, 1050], [500, 1056]]] });
      cloth(p, green, half, { folds: [[[290, 760], [340, 800], [400, 806]], [[300, 1010], [350, 1050], [410, 1056]]], rim: false });
      for (const y of [870, 970, 1070, 1170]) { p.ellipse(446, y + 4, 13, 13, green.dark); p.ellipse(446, y, 12, 12, '#E2B04E'); p.ellipse(442, y - 4, 4, 4, '#FFF0C4'); }
      arms(p, this, green, pose, { cuff: fur });
      collar(p, fur, [[380, 512, 'c'], [330, 544], [292, 612], [314, 692], [390, 742, 'c'], [416, 700], [386, 600]]);
      p.ellipse(354, 678, 20, 24, '#E2B04E');
      p.ellipse(354, 678, 14, 18, p.radial(350, 672, 22, [0, '#FFD6DC'], [0.5, '#C8404E'], [1, '#6E1A34']));
      // The arms are called a second time with `isLower`, after the fur collar and the brooch, so
      // what this pass paints lies over both. Keep tone, pose and cuff equal in the two calls, or
      // the sleeves won't match.
      arms(p, this, green, pose, { cuff: fur, isLower: true });
    },
  },

  // He takes his headphones off for the dead.
  jonah_bare: { ...jonah, bare: true },

  // The harbour runs out of him.
  elias_soaked: { ...elias, tone: soaked, marks(p) { p.inside(outline(this), () => drops(p)); } },

  // The sea has been at him, and a beam.
  elias_wet: {
    ...elias, tone: soaked,
    // Wound first, drops last, so the water lies over the blood. The first stroke's taper is a
    // half sine, nothing at its ends and full in the middle; the second goes from 1 to 0.3 as it
    // runs down.
    marks(p) {
      p.inside(outline(this), () => {
        p.glow(506, 286, 34, 26, '#C2453C', 0.5);
        p.brush([[484, 276], [504, 284], [524, 298]], '#8E1F26', 8, t => Math.sin(Math.PI * t));
        p.brush([[516, 292], [524, 318], [534, 352], [532, 380]], '#A82A30', 6, t => 1 - 0.7 * t);
        drops(p);
      });
    },
  },

  elias_wedding: {
    ...elias,
    body(p, pose) {
      shirt(p, this);
      overShirt(p, { base: '#3F6B62', dark: '#23423F', light: '#6C9C8E', weave: 'tweed' });
      // A shaving from his floor, for a flower.
      p.stroke([[556, 724], [560, 760]], '#5F8A58', 6);
      // Discs from large to small, each covering the middle of the one before. Radii 24, 21, 14,
      // 11 and 5 leave dark rings 3 wide between pale ones, which read as a curl of wood. Another
      // order would hide the small ones.
      for (const [r, tone] of [[24, '#9A5C34'], [21, '#F6CF98'], [14, '#9A5C34'], [11, '#F6CF98'], [5, '#9A5C34']]) p.ellipse(555, 708, r, r * 0.92, tone);
      arms(p, this, white, pose, { bare: true, pocket: { base: '#2F2B45', dark: '#1E1B30', light: '#4A4464' } });
    },
  },

  mira_wedding: {
    ...mira,
    // The sash covers the dress at the waist and the beads come after the trim of the neckline.
    // Their loop runs to 1.01 because adding 0.2 repeatedly isn't exact, and a total a hair above
    // 1 would lose the last bead. The eleven beads hang from (389, 574) through (451, 622) to
    // (513, 574).
    body(p, pose) {
      const dress = { base: '#2C7F86', dark: '#174C5C', light: '#62B8B4', weave: 'flowers', trim: '#FFE2A0' }, sash = { base: '#E8A92F', dark: '#B4741F', light: '#FFD067' };
      neck(p, this);
      cloth(p, dress, trunk(false, [[336, 572, 'c'], [378, 640], [451, 672], [524, 640], [566, 572, 'c']]), {
        shades: [[[620, 600], [574, 740], [560, 900], [580, 1220], [680, 1220], [680, 600]]], folds: [[[318, 800], [370, 846], [430, 850]], [[586, 800], [530, 846], [480, 850]], [[380, 980], [366, 1090], [350, 1216]], [[520, 980], [534, 1090], [548, 1216]]],
      });
      p.stroke([[340, 580], [378, 642], [451, 674], [524, 642], [562, 580]], '#FFF1DC', 9);
      cloth(p, sash, [[318, 900, 'c'], [451, 922], [584, 900, 'c'], [592, 962, 'c'], [451, 986], [310, 962, 'c']], { from: [320, 900], to: [590, 980], rim: false, folds: [[[330, 924], [451, 944], [574, 924]], [[326, 946], [451, 966], [580, 946]]], width: 6 });
      // Beads that were somebody's grandmother's.
      for (let t = -1; t <= 1.01; t += 0.2) p.ellipse(451 + t * 62, 622 - t * t * 48, 8, 8, p.radial(448 + t * 62, 619 - t * t * 48, 10, [0, '#FFFFFF'], [1, '#D98A8E']));
      arms(p, this, dress, pose, { bare: true });
    },
  },

  vivienne_bare: { ...vivienne, bare: true },

  vivienne_coat: {
    ...vivienne,
    body(p, pose) {
      // The box cuts the neck painting off below y 690.
      p.inside([[250, 400, 'c'], [650, 400, 'c'], [650, 690, 'c'], [250, 690, 'c']], () => neck(p, this));
      // `outfits` is the heroine's table, renamed on import because this module exports a
      // `costumes` too. Her coat is painted without arms so that his own pose can supply them in
      // the next call.
      p.withoutArms(() => outfits.of15_fur(p));
      // Tone and trim come from the heroine's side view. Both tables need an entry called
      // `of15_fur`; if either lacks it, this body throws.
      arms(p, this, sideOutfits.of15_fur.tone, pose, { cuff: sideOutfits.of15_fur.trim });
    },
  },

  hana_cap: {
    ...hana,
    hair(p, h) {
      hana.hair.call(this, p, h);
      const red = { base: '#84283F', dark: '#561730', light: '#B04A60' };
      // The hair's deepest tone, blurred, makes the shadow under the cap. It must lie between the
      // hair and the cap.
      p.fill([[330, 214], [450, 190], [572, 214], [560, 236], [450, 214], [342, 236]], h.deep, { opacity: 0.6, blur: 5 });
      cloth(p, red, [[340, 206, 'c'], [346, 130], [398, 100], [452, 94], [506, 100], [556, 130], [562, 206, 'c'], [452, 182]], { from: [340, 100], to: [560, 200], rim: false });
      p.stroke([[341, 196], [398, 178], [452, 173], [506, 178], [561, 196]], '#F0C25C', 15);
      p.stroke([[346, 158], [398, 132], [452, 126], [506, 132], [556, 158]], red.dark, 3, { opacity: 0.7 });
      p.ellipse(452, 150, 12, 12, 'none', { stroke: '#F0C25C', strokeWidth: 5 });
      for (const s of [-1, 1]) p.brush([[452 + s * 14, 148], [452 + s * 34, 136], [452 + s * 52, 139]], '#F0C25C', 9);
    },
  },

  hana_kitchen: {
    ...hana,
    body(p, pose) {
      // These names hide the `linen` at the top of the module, so the jacket here is white and
      // doesn't follow changes to the summer suit.
      const linen = { base: '#FBF5EE', dark: '#C9BFD0', light: '#FFFFFF' }, red = { base: '#C8402F', dark: '#8A2628', light: '#EE7A5C' };
      neck(p, this);
      cloth(p, linen, trunk(false, [[376, 552, 'c'], [412, 600], [451, 616], [490, 600], [526, 552, 'c']]), {
        rim: 1110, shades: [[[644, 612], [590, 700], [566, 790], [560, 900], [584, 1220], [680, 1220], [680, 600]]], folds: [[[316, 820], [370, 860], [420, 864]], [[586, 810], [530, 856], [480, 864]]],
      });
      for (const y of [720, 800, 880]) for (const x of [402, 502]) { p.ellipse(x, y + 3, 9, 9, linen.dark); p.ellipse(x, y, 8, 8, '#2E2A44'); }
      cloth(p, { base: '#3A3754', dark: '#24213A', light: '#5C587C' }, [[306, 950, 'c'], [451, 968], [594, 950, 'c'], [640, 1220, 'c'], [262, 1220, 'c']], { from: [310, 950], to: [600, 1200], rim: false, folds: [[[380, 980], [372, 1090], [360, 1216]], [[520, 980], [530, 1090], [540, 1216]]] });
      // The band covers the upper edge of the apron, where it meets the jacket.
      p.stroke([[304, 950], [451, 968], [596, 950]], '#24213A', 15);
      // The tape is always at hand.
      p.ellipse(556, 1010, 30, 30, red.base, { stroke: red.dark, strokeWidth: 4 }); p.ellipse(556, 1010, 13, 13, '#24213A');
      collar(p, linen, [[394, 512, 'c'], [366, 546], [372, 590], [436, 622, 'c'], [446, 596], [412, 562]]);
      const cloths = [[402, 560, 'c'], [451, 592], [500, 560, 'c'], [494, 612], [451, 640], [408, 612]];
      cloth(p, red, cloths, { rim: false, folds: [[[412, 580], [451, 608], [490, 580]]], width: 7 });
      // The pocket repeats the three colours of the apron, so change both together.
      arms(p, this, linen, pose, { pocket: { base: '#3A3754', dark: '#24213A', light: '#5C587C' } });
    },
  },

  ansel_hat: {
    ...ansel,
    // The same kind of pose as `playing`, but the painter closes over this body's `p`. The scale
    // applies first and the shift second: the middle of the brim, (450, 222), lands at about (451,
    // 762), in front of the body instead of on the head.
    body(p) { ansel.body.call(this, p, ['brims', 'brims', 0, 0, () => p.group({ transform: 'translate(-44 518) scale(1.1)' }, () => hat(p))]); },
  },

  ansel_piano: { ...ansel, body(p) { ansel.body.call(this, p, playing); } },

  ansel_jacket: {
    ...ansel,
    // ansel_concert borrows this method with its own `this` and passes `playing` as the pose, so
    // the jacket has to work for both. It looks the method up when called, by which time
    // `costumes` exists.
    body(p, pose) {
      p.fill([[374, 522, 'c'], [451, 504], [528, 522, 'c'], [560, 620, 'c'], [342, 620, 'c']], black.dark);
      neck(p, this);
      cloth(p, white, [[372, 556, 'c'], [451, 600], [530, 556, 'c'], [552, 760], [500, 1010, 'c'], [400, 1010, 'c'], [352, 760]], { rim: false });
      for (const x of [424, 436, 466, 478]) p.stroke([[x, 640], [x, 960]], white.dark, 2.5, { opacity: 0.6 });
      for (const y of [720, 800, 880]) p.ellipse(451, y, 6, 6, '#2B2A3E');
      collar(p, white, [[394, 506, 'c'], [380, 540], [392, 592], [430, 612, 'c'], [449, 590, 'c'], [412, 562]]);
      // He ties it himself, and it shows.
      const bow = [[450, 612, 'c'], [404, 588, 'c'], [398, 614], [406, 640, 'c']];
      for (const wing of [mirror(bow, 451), bow]) { p.fill(wing.map(([x, y, k]) => [x, y + 5, k]), white.dark, { opacity: 0.8 }); cloth(p, black, wing, { fill: black.base, rim: false }); }
      p.fill([[441, 602], [461, 602], [462, 626], [440, 626]], satin.light);
      // Coat, lapels and sleeves are stretched together so they keep fitting each other, while
      // neck, shirt and bow stay at their own width. `wide` maps x to 1.06 x - 27: 450 stays in
      // place, 230 moves out to about 217 and 670 to about 683.
      p.group(wide, () => {
        const half = [[380, 556, 'c'], [286, 580], [228, 602], [246, 730], [258, 880], [262, 1040], [256, 1220, 'c'], [476, 1220, 'c'], [470, 1040], [448, 930], [396, 740]];
        cloth(p, black, mirror(half, 451), { fill: black.base, shades: [farSide], folds: [[[620, 790], [560, 830], [520, 836]]] });
        cloth(p, black, half, { folds: [[[270, 790], [330, 830], [380, 836]], [[290, 1010], [350, 1040], [420, 1040]]] });
        p.ellipse(452, 1010, 11, 11, black.dark); p.ellipse(449, 1007, 9, 9, satin.light);
        collar(p, satin, [[376, 520, 'c'], [340, 552], [300, 640], [312, 730], [370, 860], [446, 968, 'c'], [414, 800], [386, 670], [372, 590]]);
        arms(p, this, black, pose, { shirt: white });
      });
    },
  },

  ansel_concert: { ...ansel, body(p) { costumes.ansel_jacket.body.call(this, p, playing); } },

  ansel_oilskin: {
    ...ansel,
    // The dark inside of the hood. It spans x 322 to 580, beyond the opening at 345 to 554 but
    // within the outer edge at 296 to 606, so the ring painted by `hair` covers its sides.
    hairBack(p) { p.fill([[350, 500], [322, 400], [322, 270], [360, 180], [450, 150], [540, 180], [580, 270], [580, 400], [546, 500]], yellow.dark); },
    hair(p, h) {
      ansel.hair.call(this, p, h);
      const rim = [[440, 512, 'c'], [388, 494], [354, 440], [345, 360], [352, 284], [392, 246], [450, 236], [510, 246], [548, 284], [554, 360], [538, 440], [496, 494], [440, 512, 'c']];
      const back = [[446, 566, 'c'], [540, 548], [592, 468], [606, 380], [596, 270], [552, 180], [450, 146], [350, 180], [306, 270], [296, 380], [308, 468], [358, 548], [446, 566, 'c']];
      p.fill([[380, 520], [446, 584], [520, 552], [570, 500], [446, 540], [330, 500], [350, 560]], yellow.dark, { opacity: 0.5, blur: 6 });
      // One path makes a ring with the face left free. `rim` runs clockwise and `back` the other
      // way, and both end where they began, so the joining seam at the chin has hardly any width.
      // With both in the same direction, the usual nonzero fill rule would fill the opening and
      // cover the face.
      cloth(p, yellow, [...rim, ...back], { from: [300, 200], to: [600, 460], folds: [[[322, 440], [346, 500], [400, 536]], [[578, 440], [552, 500], [500, 534]]], width: 9, shades: [[[560, 200], [566, 400], [530, 500], [450, 560], [620, 560], [640, 200]]] });
      p.stroke(rim, yellow.dark, 5, { opacity: 0.6 });
      // The hat goes on top. One has a hat.
      hat(p);
    },
    body(p, pose) {
      neck(p, this);
      p.group(wide, () => {
        cloth(p, yellow, trunk(true, [[350, 560, 'c'], [451, 590], [552, 560, 'c']]), {
          shades: [farSide], folds: [[[280, 760], [350, 810], [430, 816]], [[616, 780], [550, 830], [500, 834]], [[290, 1000], [350, 1050], [430, 1056]], [[600, 1010], [540, 1060], [500, 1066]]],
        });
        // The dark strip reaches to 490 at the hem and the flap over it to 480, which leaves a
        // shadow 10 wide along the flap's right edge.
        p.fill([[430, 590, 'c'], [484, 590, 'c'], [490, 1220, 'c'], [430, 1220, 'c']], yellow.dark, { opacity: 0.5 });
        cloth(p, yellow, [[426, 586, 'c'], [476, 586, 'c'], [480, 1220, 'c'], [424, 1220, 'c']], { rim: false });
        for (const y of [700, 830, 960, 1090]) { p.ellipse(452, y + 3, 12, 12, yellow.dark); p.ellipse(451, y, 11, 11, '#6B4A2C'); p.ellipse(447, y - 4, 3, 3, '#D9B184'); }
      });
      const throat = [[364, 508, 'c'], [340, 560], [380, 622], [451, 642], [522, 622], [562, 560], [538, 508, 'c'], [500, 560], [451, 576], [404, 560]];
      p.fill(throat.map(([x, y, k]) => [x, y + 10, k]), yellow.dark, { opacity: 0.8 });
      cloth(p, { base: '#F6C445', dark: yellow.dark, light: '#FFE58C' }, throat, { folds: [[[360, 560], [400, 600], [450, 616]]], width: 9 });
      // The arms get a second stretched group of their own: they need the coat's scale, but must
      // follow the throat piece, which keeps the width of the neck.
      p.group(wide, () => arms(p, this, yellow, pose));
    },
  },

  // On days on which nobody marries her.
  frost_scarf: {
    ...frost,
    hat(p) {
      const wool = { base: '#4A4468', dark: '#2C2746', light: '#7A73A0' };
      // The identity function lets one loop paint the left side as drawn and the right side
      // mirrored. The piece over the head follows and covers the upper ends of both, and the knot
      // hides where they meet under the chin.
      for (const side of [points => points, points => mirror(points, 451)])
        cloth(p, wool, side([[346, 244, 'c'], [326, 300], [318, 380], [336, 444], [392, 490], [446, 516, 'c'], [450, 498, 'c'], [398, 470], [358, 430], [346, 380], [352, 310], [376, 256, 'c']]), { from: [320, 240], to: [450, 500], rim: false });
      cloth(p, wool, [[328, 306, 'c'], [326, 220], [362, 148], [452, 112], [542, 148], [576, 220], [574, 306, 'c'], [542, 256], [452, 222], [360, 256]], { from: [340, 120], to: [570, 290], folds: [[[380, 170], [366, 210], [362, 244]], [[520, 166], [536, 206], [540, 244]]] });
      p.stroke([[336, 288], [364, 246], [452, 212], [540, 246], [566, 288]], wool.light, 4, { opacity: 0.7 });
      cloth(p, wool, [[432, 500], [452, 494], [472, 500], [476, 524], [452, 532], [428, 524]], { from: [430, 494], to: [476, 532], rim: false });
      cloth(p, wool, [[436, 522, 'c'], [404, 560], [392, 604, 'c'], [430, 592], [452, 528, 'c'], [476, 590], [512, 600, 'c'], [500, 556], [468, 522, 'c']], { from: [400, 520], to: [510, 600], rim: false });
    },
  },
};
