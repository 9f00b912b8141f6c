/*
 * Paints one outfit per entry of `costumes`, as layers of flat shapes on the painter `p`. What is
 * drawn later lies over what came before, so the order of calls inside an entry is the order of
 * the clothes, ending with collars, knots and jewels. Some entries only hand colours to `coat`;
 * others start from `gown`, `lower` or `blouse` and add their own pieces. Coordinates are
 * absolute, y grows downwards, and x 452 is the middle line about which pieces are mirrored. The
 * entries share no changing state, only the palettes at the top.
 */
import { cloth, mirror } from '../cloth.js';
import { dice, sample } from '../curve.js';
import { behind } from '../sleeves.js';
import { coat } from './coat.js';
import { gown } from './gown.js';
import { lower } from './outfits.js';
import { glove } from './side.js';

/**
 * The sleeves of of12_needle in arms.js use a `linen` of their own with the same three colours;
 * change both, or sleeve and shirt no longer match.
 */
const gold = '#FFC966', linen = { base: '#F5E8D2', dark: '#C9A98F', light: '#FFF9EC' };
/**
 * Marks each point with 'c' and drops any third entry that it had: [430, 790] becomes [430, 790,
 * 'c'].
 */
const cornered = points => points.map(([x, y]) => [x, y, 'c']);

/**
 * The dark disc is 1 wider and 3 lower than the base, so it shows as a thick edge below. With r =
 * 10 at y = 690 it reaches down to 704 and the base to 700, while at the top the base covers it.
 */
function button(p, x, y, r, tone) {
  p.ellipse(x, y + 3, r + 1, r + 1, tone.dark);
  p.ellipse(x, y, r, r, tone.base);
  p.ellipse(x - r / 3, y - r / 3, r / 3, r / 4, tone.light);
}

/** A shirt that is open at the neck, down to the waist. */
function blouse(p, tone, sleeves = tone) {
  // `sleeves` can differ from the shirt: of10_thief passes its coat's wool here, of12_needle
  // leaves it the shirt's own linen. The body comes second and overlaps what this draws.
  behind(p, sleeves);
  // The outline runs down the left side, along the hem at y 990, up the right side and then dips
  // to (452, 690) for the open neck. Both outfits that use it call `lower` straight afterwards and
  // put a bodice over the front.
  cloth(p, tone, [[372, 552, 'c'], [294, 584], [254, 606], [284, 720], [306, 820], [318, 930], [314, 990, 'c'], [596, 990, 'c'], [588, 930], [598, 820], [620, 720], [650, 606], [610, 584], [532, 552, 'c'], [500, 620], [452, 690, 'c'], [404, 620]], {
    rim: false, shades: [[[644, 612], [588, 700], [560, 790], [552, 900], [556, 1000], [660, 1000], [660, 620]]],
    folds: [[[300, 680], [340, 740], [396, 756]], [[604, 690], [560, 740], [510, 756]], [[330, 880], [380, 910], [430, 912]]],
  });
}

/** What each book lets her wear that no other does. */
export const costumes = {
  // Hester's uniform. One button has been missing for twenty years.
  of7_keeper: p => coat(p, {
    coat: { base: '#2B3A66', dark: '#182344', light: '#4A5F96' }, belt: { base: '#1F2B50', dark: '#121A36', light: '#3A4C7E' },
    collar: { base: '#34467A', dark: '#1B274C', light: '#5A72AC' }, buttons: [0, 2, 3],
  }),

  // It used to hang in a parlour, and wears it well.
  of8_wedding(p) {
    const velvet = { base: '#2E7A52', dark: '#174A34', light: '#5CAA78' };
    // The pattern goes in as a callback, so `gown` decides at which point between its own layers
    // it is painted.
    gown(p, velvet, { base: '#3A8F62', dark: velvet.dark, light: '#79C795' }, () => {
      for (let row = 0; row < 9; row++)
        for (let i = -4; i <= 4; i++) {
          // Odd rows move half a step sideways, so that the leaves stand in the gaps of the row
          // above. The step grows from 52 in row 0 to 96 in row 8 and the leaf from 13 to 21,
          // which makes the pattern widen with the skirt. In row 1 the step is 57.5, so i = 0
          // lands at x = 480.75.
          const y = 790 + row * 84, x = 452 + (i + row % 2 / 2) * (52 + row * 5.5), s = 13 + row;
          p.fill([[x, y - s * 1.7, 'c'], [x + s, y - s * 0.2], [x, y + s, 'c'], [x - s, y - s * 0.2]], velvet.light, { opacity: 0.34 });
          p.stroke([[x, y - s], [x, y + s * 1.5]], velvet.light, 3, { opacity: 0.4 });
        }
    });
    // The cord that once held it back from the window.
    p.stroke([[320, 926], [452, 948], [590, 926]], '#A8702C', 19);
    // Lies 3 higher and 7 narrower than the brown cord, which shows through the gaps and below.
    // The butt ends matter: round ones would add 6 to both ends of each dash and close the gaps of
    // 4.
    p.stroke([[320, 923], [452, 945], [590, 923]], gold, 12, { strokeDasharray: '9 4', strokeLinecap: 'butt' });
    for (const [x, y] of [[410, 1110], [446, 1160]]) {
      // Both strands leave the same knot, and their middle goes only half as far from x 420 as
      // their end: for the ends 410 and 446 it is at 415 and 433, so they part gradually.
      p.stroke([[430, 946], [420 + (x - 420) * 0.5, 1020], [x, y]], '#A8702C', 10);
      p.stroke([[430, 944], [420 + (x - 420) * 0.5, 1018], [x, y - 2]], gold, 6);
      p.fill([[x - 9, y, 'c'], [x + 9, y, 'c'], [x + 17, y + 78, 'c'], [x - 17, y + 78, 'c']], '#E8A845');
      // Threads spread from 0.5 to 1.3 times `k`, as the tassel itself widens: the outermost go
      // from 4.5 to 11.7 off its middle, inside its half width of 9 to 17.
      for (const k of [-9, -3, 3, 9]) p.stroke([[x + k * 0.5, y + 12], [x + k * 1.3, y + 76]], '#A8702C', 2);
      p.ellipse(x, y, 12, 11, gold);
    }
  },

  // Ten to eleven, and one to two.
  of9_singer(p) {
    const satin = { base: '#DDA33C', dark: '#8F5A22', light: '#FFE08F' };
    // The area starts at y 796, just above the light bands at 798 to 806, which trim the gloves'
    // upper edge. Move one and the other has to follow.
    behind(p, glove, [[0, 796, 'c'], [900, 796, 'c'], [900, 1600, 'c'], [0, 1600, 'c']]);
    if (!p.armless) {
      p.arms(() => { for (const edge of [[[196, 798], [252, 806], [316, 798]], [[588, 798], [652, 806], [706, 798]]]) p.stroke(edge, glove.light, 8); });
    }
    // It runs on below the arms.
    const neckline = [[280, 720, 'c'], [312, 692], [346, 652], [384, 642], [424, 662], [452, 704, 'c'], [480, 662], [520, 642], [558, 652], [592, 692], [624, 720, 'c']];
    // `neckline` runs from left to right, so the outline can go on down the right side and come
    // back up the left. It is stroked again after the cloth, which would otherwise cover half of
    // that edge.
    const dress = [...neckline, [604, 780], [592, 850], [586, 930], [614, 1060], [638, 1200], [636, 1340], [676, 1520, 'c'], [238, 1520, 'c'], [276, 1340], [274, 1200], [294, 1060], [324, 930], [314, 850], [300, 780]];
    // Drawn before the dress, so that its top edge overlaps the lower ends. At the shoulder each
    // strap is 6 percent nearer to the middle: 356 becomes 361.76.
    for (const x of [356, 548]) p.stroke([[x + (452 - x) * 0.06, 566], [x, 652]], satin.dark, 9);
    cloth(p, satin, dress, {
      shades: [[[600, 660], [556, 800], [544, 930], [580, 1100], [584, 1520], [720, 1520], [720, 660]]],
      folds: [[[590, 880], [500, 940], [380, 950]], [[588, 930], [480, 1010], [360, 1020]], [[596, 990], [520, 1090], [420, 1130]], [[560, 1060], [500, 1240], [420, 1500]], [[590, 1100], [560, 1280], [510, 1510]], [[330, 1050], [310, 1240], [280, 1500]]],
      lights: [[[344, 980], [330, 1140], [316, 1320]], [[350, 690], [342, 780], [346, 890]], [[500, 1120], [460, 1290], [410, 1460]]],
    });
    p.stroke(neckline, satin.light, 5);
    // A rose at the hip, where the cloth is gathered.
    for (const [r, c] of [[46, '#6B1230'], [40, '#D3405F'], [30, '#B32645'], [21, '#E4607A'], [12, '#6B1230']]) p.ellipse(572 - r * 0.1, 946 - r * 0.12, r, +(r * 0.92).toFixed(1), c);
    // Each petal line starts near the heart of the rose and ends 0.7 radians further round at more
    // than twice the distance, which gives the curl.
    for (const a of [0.3, 1.6, 2.8, 4.1, 5.3]) p.stroke([[570 + Math.cos(a) * 16, 942 + Math.sin(a) * 15], [570 + Math.cos(a + 0.7) * 36, 942 + Math.sin(a + 0.7) * 32]], '#FF9FB0', 3, { opacity: 0.7 });
    // Pearls.
    for (let i = 0; i <= 16; i++) {
      // Half a sine wave hangs the string: both ends are at y 548, and pearl 8, with t = 0.5, is
      // at (452, 610). The steps in x are equal, so the pearls overlap most at the bottom.
      const t = i / 16, x = 386 + t * 132, y = 548 + Math.sin(Math.PI * t) * 62;
      p.ellipse(+x.toFixed(1), +y.toFixed(1), 7, 7, '#E9DCD6');
      p.ellipse(+(x - 2).toFixed(1), +(y - 2).toFixed(1), 3, 3, '#FFFFFF');
    }
  },

  // It hangs behind the bar, for whoever goes out for ice.
  of15_fur(p) {
    const wool = { base: '#A8613C', dark: '#6B3A30', light: '#DE9A5F' }, pelt = { base: '#6B4538', dark: '#3F2629', light: '#B88A66' };
    coat(p, { coat: wool, belt: { base: '#C07A4C', dark: '#7A4632', light: '#E8B080' }, collar: wool, cream: { base: '#3A2A38', dark: '#221826', light: '#544050' } });
    // Both lines run from the neck down to the front. They must keep the same direction, because
    // the hairs pair their points by index.
    const edge = [[404, 506], [358, 528], [316, 566], [300, 622], [326, 690], [368, 760], [420, 838], [452, 880]], inner = [[418, 556], [412, 600], [424, 660], [440, 730], [462, 800]];
    const random = dice(15);
    // The turned side comes first, so the other one laps over it where they meet in front. Both
    // take their hairs from the same `random`, so the two are not mirror images of each other.
    for (const side of [points => mirror(points, 452), points => points]) {
      // `inner` is reversed to close the ring with `edge`. The copy is needed since `reverse`
      // works in place, and the hairs and the second side still need the old order.
      const outline = side([...edge, ...[...inner].reverse()]);
      p.fill(outline.map(([x, y]) => [x, y + 14]), wool.dark, { opacity: 0.7, blur: 4 });
      p.fill(outline, pelt.base);
      // Hairs lie outwards and down, darkest below.
      for (const [colour, count, width] of [[pelt.dark, 34, 7.6], [pelt.base, 38, 8], [pelt.light, 30, 4.2]]) {
        let hairs = '';
        for (let i = 0; i < count; i++) {
          // With random values below 1, the factor 0.99 keeps the index under 99. The light hairs
          // stop at 0.8 of the way out, so the outer edge stays dark.
          const t = random() * 0.99, out = random() * (colour === pelt.light ? 0.8 : 1), reach = 18 + random() * 12;
          const [a, b] = [edge, inner].map(way => sample(way, 100)[Math.floor(t * 100)]);
          // `out` goes from the inner line at 0 to the outer edge at 1: between x 424 and 300, 0.5
          // gives 362.
          const [x, y] = [0, 1].map(c => b[c] + (a[c] - b[c]) * out);
          // The offsets are for the left side, where outwards is minus x; `side` comes after them,
          // so that the hairs on the right lean right. For x 362, y 700, reach 20 and width 8 the
          // root is (370, 690) and the tip (346, 720).
          const [p0, p1, p2, p3] = side([[x + 8, y - 10], [x - reach * 0.3 - width, y - width], [x - reach * 0.8, y + reach], [x - reach * 0.3 + width, y + width * 2]]).map(q => p.bend(q).map(Math.round).join(' '));
          // One curve runs to the tip and another back to the root, so a hair is a closed leaf,
          // pointed at both ends.
          hairs += `M${p0}Q${p1} ${p2}Q${p3} ${p0}`;
        }
        // All hairs of a colour are one path, so where light ones cross, their opacity doesn't add
        // up.
        p.path(hairs, colour, { opacity: colour === pelt.light ? 0.6 : 1 });
      }
    }
  },

  // Another man's coat: deep pockets, and a hole in one of them.
  of10_thief(p) {
    const wool = { base: '#5E7360', dark: '#36463A', light: '#8EA189' }, hide = { base: '#7D5236', dark: '#4E3020', light: '#AD7C52' };
    blouse(p, linen, wool);
    lower(p, { base: '#3B3346', dark: '#251F30', light: '#5B5068' });
    cloth(p, hide, [[340, 690, 'c'], [404, 730], [452, 760, 'c'], [500, 730], [566, 690, 'c'], [590, 830], [584, 930], [606, 1060, 'c'], [452, 1096, 'c'], [300, 1060, 'c'], [322, 930], [316, 830]], {
      rim: false, shades: [[[560, 690], [540, 900], [560, 1100], [640, 1100], [640, 690]]], folds: [[[330, 900], [390, 930], [440, 930]]] });
    // Two loops instead of one, so that all the laces of one slant lie under all of the other.
    for (let y = 790; y < 1060; y += 44) p.stroke(cornered([[430, y], [474, y + 26]]), linen.base, 5);
    for (let y = 790; y < 1060; y += 44) p.stroke(cornered([[474, y], [430, y + 26]]), linen.base, 5);
    const near = [[378, 540, 'c'], [296, 576], [246, 604], [280, 720], [298, 830], [296, 950], [270, 1080], [240, 1240], [214, 1520, 'c'], [360, 1520, 'c'], [352, 1200], [348, 1000], [350, 800], [376, 640]];
    // Only the outline is mirrored. Shades and folds are written in place for the right half, so a
    // change to `near` has to be carried over to them by hand.
    cloth(p, wool, mirror(near, 452), { rim: 1110, fill: wool.base, shades: [[[640, 612], [590, 740], [580, 930], [610, 1100], [630, 1520], [720, 1520], [720, 620]]], folds: [[[606, 690], [580, 760], [560, 780]], [[596, 1000], [606, 1200], [610, 1500]]] });
    cloth(p, wool, near, { folds: [[[290, 690], [320, 750], [346, 764]], [[300, 1000], [284, 1200], [262, 1500]]], lights: [[[286, 640], [306, 760], [310, 900]]] });
    for (const [x, lean] of [[258, 10], [562, -2]]) {
      // `lean` moves just the left corners, so each flap tapers differently: the first starts at x
      // 268, the second at 560.
      const flap = [[x + lean, 1120, 'c'], [x + 84, 1124, 'c'], [x + 82, 1160, 'c'], [x + lean - 4, 1156, 'c']];
      p.fill(flap.map(([u, v, k]) => [u, v + 8, k]), wool.dark);
      p.fill(flap, wool.light);
    }
    // A patch, sewn on by somebody who was thinking of something else.
    p.fill(cornered([[282, 1290], [330, 1284], [334, 1344], [280, 1350]]), '#A8754C');
    // The first corner is repeated, so that the seam also runs along the fourth side.
    p.stroke(cornered([[282, 1290], [330, 1284], [334, 1344], [280, 1350], [282, 1290]]), linen.base, 4, { strokeDasharray: '9 8' });
    const collar = [[392, 498, 'c'], [340, 536], [300, 590], [330, 640], [400, 660, 'c'], [424, 620], [400, 560]];
    for (const side of [mirror(collar, 452), collar]) {
      // The shadow has to keep `k`, or its corners would no longer match those of the collar above
      // it.
      p.fill(side.map(([x, y, k]) => [x, y + 11, k]), wool.dark, { opacity: 0.8 });
      cloth(p, { base: '#6F846F', dark: wool.dark, light: '#9DB097' }, side, {});
    }
    // An apple of green glass holds it together.
    p.ellipse(452, 644, 25, 24, wool.dark);
    p.ellipse(452, 641, 23, 22, '#8FE0C4');
    p.ellipse(444, 633, 8, 6, '#FFFFFF', { opacity: 0.9 });
    p.stroke([[452, 620], [456, 606], [466, 600]], gold, 5);
  },

  // The left half of a kitchen.
  of11_kitchen(p) {
    const white = { base: '#FBF6EE', dark: '#C3B6C4', light: '#FFFFFF' }, apron = { base: '#38405E', dark: '#222843', light: '#5A6488' }, silk = { base: '#F0A032', dark: '#B3641E', light: '#FFCB73' };
    lower(p, { base: '#2B2840', dark: '#1C1930', light: '#454062' });
    behind(p, white);
    // The shirt reaches down to y 1140 but stays narrower than the apron from the waist on, so the
    // apron hides its hem.
    cloth(p, white, [[378, 540, 'c'], [294, 582], [254, 606], [284, 720], [306, 820], [318, 930], [300, 1070], [286, 1140, 'c'], [622, 1140, 'c'], [606, 1070], [588, 930], [598, 820], [620, 720], [650, 606], [610, 582], [526, 540, 'c'], [452, 580]], {
      rim: false, shades: [[[644, 612], [588, 700], [562, 790], [556, 900], [570, 1040], [566, 1160], [680, 1160], [680, 620]]],
      folds: [[[300, 680], [340, 740], [400, 756]], [[604, 690], [560, 740], [520, 750]], [[326, 890], [380, 916], [430, 916]]] });
    p.stroke([[380, 600], [366, 700], [370, 900]], white.dark, 4, { opacity: 0.8 });
    for (const y of [690, 764, 838]) for (const x of [404, 500]) button(p, x, y, 10, { base: '#3B3652', dark: white.dark, light: '#8D86AC' });
    const skirt = [[308, 918, 'c'], [452, 940], [600, 918, 'c'], [622, 1060], [652, 1250], [650, 1400, 'c'], [452, 1420], [254, 1400, 'c'], [256, 1250], [286, 1060]];
    cloth(p, apron, skirt, { shades: [[[590, 920], [590, 1100], [604, 1420], [700, 1420], [700, 920]]], folds: [[[360, 950], [340, 1150], [324, 1380]], [[540, 950], [560, 1150], [566, 1380]]] });
    p.stroke([[308, 922], [452, 944], [600, 922]], apron.light, 14);
    p.stroke([[440, 944], [410, 1010], [418, 1060]], apron.light, 8);
    p.stroke([[452, 944], [470, 1020], [456, 1080]], apron.light, 8);
    // A cloth over the string, and a spoon that she takes home with her.
    cloth(p, linen, [[520, 930, 'c'], [580, 922, 'c'], [590, 1100], [584, 1150, 'c'], [512, 1156, 'c'], [510, 1060]], { folds: [[[546, 940], [540, 1040], [548, 1140]]], width: 8 });
    for (const y of [1110, 1126]) p.stroke([[513, y + 4], [586, y]], '#C8465A', 5);
    const tie = [[394, 508, 'c'], [362, 544], [378, 588], [452, 622], [526, 588], [542, 544], [510, 508, 'c'], [452, 548]];
    p.fill(tie.map(([x, y, k]) => [x, y + 10, k]), white.dark, { opacity: 0.8 });
    // Tails first, then the band, then the knot: the knot covers where the tails begin.
    cloth(p, silk, [[430, 604, 'c'], [400, 700], [392, 742, 'c'], [440, 726, 'c'], [458, 620]], { rim: false });
    cloth(p, silk, [[470, 604, 'c'], [496, 680], [520, 716, 'c'], [470, 724, 'c'], [448, 620]], { rim: false });
    cloth(p, silk, tie, { folds: [[[380, 550], [430, 588], [500, 586]], [[526, 546], [490, 576], [440, 580]]], width: 9 });
    cloth(p, silk, [[428, 592], [452, 584], [478, 594], [476, 628], [452, 638], [430, 626]], { fill: silk.light, rim: false });
  },

  // Whoever sews for the court is dressed by nobody.
  of12_needle(p) {
    const wool = { base: '#8C3B52', dark: '#571F35', light: '#BC6579' }, skirt = { base: '#6B4A63', dark: '#432B42', light: '#936E88' }, tape = '#F7D36B';
    blouse(p, linen);
    lower(p, skirt, true);
    // The lines run from x 240 to 680, wider than the skirt at that height, and the area cuts them
    // off at its sides.
    p.inside([[268, 1120], [452, 1150], [640, 1120], [680, 1520, 'c'], [240, 1520, 'c']], () => { for (const y of [1430, 1452]) p.stroke([[240, y], [452, y + 18], [680, y]], linen.dark, 6, { opacity: 0.75 }); });
    const bodice = [[344, 716, 'c'], [400, 740], [452, 726], [504, 740], [562, 716, 'c'], [596, 830], [586, 930], [596, 980, 'c'], [452, 1040, 'c'], [312, 980, 'c'], [322, 930], [314, 830]];
    cloth(p, wool, bodice, { shades: [[[560, 716], [540, 860], [560, 1040], [640, 1040], [640, 716]]], lights: [[[350, 760], [344, 840], [348, 940]]], rim: false });
    // The first five points are the bodice's top edge; a point added there needs a longer slice.
    p.stroke(bodice.slice(0, 5), wool.light, 5);
    for (const x of [426, 480]) p.stroke([[x, 744], [x, 1004]], wool.dark, 4);
    // Six strokes change direction each time and make a zigzag. The eyelets go one row further, to
    // y 980, because the last stroke starts at 944 and ends at 978; drawn afterwards, they cover
    // the ends.
    for (let y = 764, i = 0; y < 980; y += 36, i++) p.stroke(cornered(i % 2 ? [[426, y], [480, y + 34]] : [[480, y], [426, y + 34]]), linen.light, 5);
    for (let y = 764; y < 1000; y += 36) for (const x of [426, 480]) p.ellipse(x, y, 5, 5, gold);
    // The tape hangs where others wear an order.
    for (const way of [[[392, 530], [366, 640], [378, 800], [366, 900]], [[512, 530], [540, 640], [524, 780], [534, 850]]]) {
      p.stroke(way.map(([x, y]) => [x + 3, y + 5]), '#5A2A38', 19, { opacity: 0.3, strokeLinecap: 'butt' });
      p.stroke(way, tape, 18, { strokeLinecap: 'butt' });
      // Dashes of 2.5 across a stroke 16 wide become the tape's marks, one every 17.5, with 1 of
      // yellow left on both sides.
      p.stroke(way, '#8A5A28', 16, { strokeDasharray: '2.5 15', strokeLinecap: 'butt' });
    }
    // Pins in a cushion at the waist.
    p.ellipse(350, 1000, 34, 27, '#3C1226');
    p.ellipse(350, 995, 32, 25, '#D2475F');
    const random = dice(3);
    for (let i = 0; i < 9; i++) {
      const x = 326 + i * 6, y = 990 + (random() * 2 - 1) * 12, top = y - 18 - random() * 10;
      // The pins fan out from the middle one: i = 4 is upright, the first leans 5.6 to the left
      // and the last as far to the right. The head uses the same sum, so that it sits on the tip.
      p.stroke([[x, y], [x + (i - 4) * 1.4, top]], '#E8E4F4', 2);
      p.ellipse(+(x + (i - 4) * 1.4).toFixed(1), +top.toFixed(1), 4, 4, [gold, '#9DE3E8', '#FFFFFF'][i % 3]);
    }
  },

  // For a train that leaves at midnight.
  of13_midnight: p => coat(p, {
    coat: { base: '#6A4A8C', dark: '#3E2A5E', light: '#9478B8' }, belt: { base: '#3A2A52', dark: '#241836', light: '#5C4878' },
    collar: { base: '#EFE6F4', dark: '#A795BC', light: '#FFFFFF' }, cream: { base: '#35507E', dark: '#1E3258', light: '#5D7CB0' },
  }),

  // Black, so that one looks at the hands.
  of14_recital(p) {
    const crepe = { base: '#2B2638', dark: '#15111F', light: '#5A5272' }, lace = '#CFC4E4';
    // These are the colours of of14_recital in arms.js too; they have to change together.
    behind(p, { base: '#3A3348', dark: '#1F1A2B', light: '#6A6080' });
    const dress = [[372, 552, 'c'], [296, 584], [256, 606], [284, 720], [308, 830], [322, 930], [290, 1060], [244, 1230], [200, 1520, 'c'], [704, 1520, 'c'], [662, 1230], [616, 1060], [586, 930], [596, 830], [620, 720], [648, 606], [608, 584], [532, 552, 'c'], [500, 606], [452, 626], [404, 606]];
    cloth(p, crepe, dress, {
      rim: 1110, shades: [[[640, 640], [570, 800], [556, 930], [600, 1120], [620, 1520], [740, 1520], [740, 640]]],
      folds: [[[410, 970], [396, 1200], [350, 1510]], [[350, 970], [310, 1220], [262, 1510]], [[500, 970], [524, 1200], [548, 1510]], [[300, 690], [340, 750], [400, 766]]],
      lights: [[[378, 980], [350, 1220], [314, 1500]], [[466, 990], [474, 1240], [480, 1500]], [[330, 700], [346, 790], [348, 890]]] });
    p.stroke([[322, 930], [452, 950], [586, 930]], lace, 7, { opacity: 0.8 });
    // A white collar, and a brooch that somebody won with a slow movement.
    const collar = [[398, 520, 'c'], [362, 548], [334, 604], [372, 654], [448, 664, 'c'], [452, 626, 'c'], [412, 600]];
    for (const side of [collar, mirror(collar, 452)]) {
      p.fill(side.map(([x, y, k]) => [x, y + 10, k]), crepe.dark, { opacity: 0.8 });
      cloth(p, { base: '#F7F1FA', dark: '#B9AACD', light: '#FFFFFF' }, side, { rim: false });
    }
    // The beads follow the collar's lower edge, which rises ever faster outwards: i = 0 is at y
    // 656, i = 7 is 112 from the middle at 611.9. The brooch comes later and covers the innermost
    // pair.
    for (const k of [-1, 1]) for (let i = 0; i < 8; i++) p.ellipse(452 + k * (14 + i * 14), +(656 - i * i * 0.9).toFixed(1), 3, 3, '#B9AACD');
    p.ellipse(452, 650, 17, 20, '#A8702C');
    p.ellipse(452, 648, 15, 18, gold);
    p.stroke([[458, 640], [448, 646], [456, 654], [446, 660]], '#7A4A20', 3);
  },
};
