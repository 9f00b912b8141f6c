// The last day of "The Glass Orchard" and the spring after it: things that its lines tell of, from near.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { grass } from '../things.js';
import { limb } from './glasstrees.js';
import { glassJar } from './jars.js';
import { axe } from './setdown.js';
import { bigLeaf, flashes, twig } from './shards.js';

/**
 * Tint and strength for `s.sink`, spread into it as the last step of five scenes: the chosen tree,
 * the plums, the seedling, the scar and the blossom. A change here shifts all five; the other
 * scenes give `sink` their own pair.
 */
const dusk = ['#1E2A3C', 0.72];
/** Leaves in the sun, each in its shade, as it is, and in the light. */
const glass = [['#2E8C94', '#8EE0DC', '#F4FFFC'], ['#B0508C', '#F2A8C8', '#FFF4F4'], ['#5A4CB4', '#AFA0F0', '#F8F2FF'], ['#3A78B4', '#9CD4F0', '#FFFFFF']];
/**
 * Dark, middle and light green for the blades. The grass behind a thing, the grass before it and
 * the seedling's lawn share them, so that the rows look like one meadow.
 */
const meadowTones = ['#2E6A4E', '#5E9A5A', '#A8CC78'];

/** The orchard in the sun, out of focus, and the grass that a thing stands in. */
function inTheGrass(s, y, at = [560, 900]) {
  // The backdrop has to go in first, since whatever comes later is painted over it. `at` picks
  // which part of the orchard shows; the scar asks for another part than the tree with the axe.
  const { p } = s;
  s.place('orchard/day.svg', { zoom: 1.7, at, blur: 10 });
  s.ground(() => {
    // The green starts clear at `y - 60` and is solid a fifth of the way down, which hides the
    // seam with the blurred orchard. With `y` at 1290 it runs from 1230 to 1710 and is solid from
    // 1326.
    p.path(`M0 ${y - 60}H1620V1920H0Z`, p.linear(0, y - 60, 0, y + 420, [0, '#8CBA6C', 0], [0.2, '#6EA45E'], [1, '#2A5A4C']));
    grass(p, [0, y - 10], [1620, y - 10], 90, { tones: meadowTones, count: 240, seed: 12 });
  });
}

/** Grass before a thing, from `y` on; it gets dark towards us. */
function grassBefore(p, y, high) {
  // Two rows, the nearer one half of `high` lower and taller. With `y` 1360 and `high` 180 they
  // stand at 1360, 126 tall, and at 1450, 180 tall. Different seeds keep the front row from
  // repeating the back one.
  grass(p, [0, y], [1620, y], high * 0.7, { tones: meadowTones, count: 300, seed: 4 }); grass(p, [0, y + high * 0.5], [1620, y + high * 0.5], high, { tones: meadowTones, count: 300, seed: 9 });
  // This shade covers the picture down to its lower edge, so call `grassBefore` after the thing
  // that stands in the grass. With `y` 1360 and `high` 180 it is clear at 1342 and solid from
  // 1468; whatever reaches below that is hidden.
  p.path(`M0 ${y - high * 0.1}H1620V1920H0Z`, p.linear(0, y - high * 0.1, 0, y + high * 0.6, [0, '#245046', 0], [1, '#245046']));
}

/** The trunk of the small pear tree, from where it comes out of the grass. */
function smallTrunk(p, [x, y]) {
  // The order is shadow, two branches, trunk. The branches begin inside the line of the trunk, and
  // the trunk, at 150 about twice as thick as they are, is painted last and covers their blunt
  // ends.
  p.ellipse(x + 60, y + 10, 240, 34, '#1E4A40', { opacity: 0.5, blur: 12 });
  limb(p, [[x - 16, y - 560], [x - 170, y - 760], [x - 260, y - 980], [x - 300, y - 1260]], 74);
  limb(p, [[x + 4, y - 500], [x + 150, y - 700], [x + 300, y - 860], [x + 480, y - 1010]], 66);
  // The foot goes 110 below `y` and ends bluntly there. The caller has to draw grass over it
  // afterwards.
  limb(p, [[x - 10, y + 110], [x + 14, y - 240], [x - 14, y - 540], [x + 20, y - 820], [x + 4, y - 1320]], 150);
}

/** Twelve men with axes: the first has put his against her, to see, while he spits into his hands. */
function chosenPlace(s) {
  const { p } = s, x = 640, y = 1290;
  inTheGrass(s, y);
  smallTrunk(p, [x, y]);
  // She has pulled in all her leaves.
  [[x - 150, y - 740, -110], [x - 216, y - 850, -70], [x - 240, y - 960, -112], [x - 284, y - 1100, -74], [x + 130, y - 684, -30], [x + 210, y - 770, -74], [x + 300, y - 866, -28], [x + 390, y - 940, -70], [x + 10, y - 900, -62], [x - 8, y - 960, -118], [x + 20, y - 1080, -66]].forEach(([u, v, angle], i) => {
    // The leaf is drawn at the origin with angle 0 and is placed, turned and squeezed by the
    // group. The squeeze to 0.42 acts before the turn, so it makes each leaf narrow across its own
    // length, whichever way it points. The third value of `moves` goes 1.1, 1.3, 1.5 and round
    // again, so that neighbours don't stir alike.
    p.moves('waft', [u, v], 1.1 + i % 3 * 0.2, () => p.group({ transform: `translate(${u} ${v}) rotate(${angle}) scale(1 0.42)` }, () => bigLeaf(p, [0, 0], 0, 150, glass[i % 3])));
  });
  // There's a cross of chalk, quite low down.
  for (const mark of [[[x - 46, y - 306], [x + 4, y - 250], [x + 48, y - 196]], [[x + 50, y - 300], [x + 2, y - 252], [x - 44, y - 192]]]) { p.brush(mark.map(([u, v]) => [u + 5, v + 6]), '#2F5F94', 17, () => 1, { opacity: 0.6 }); p.brush(mark, '#FFFFFF', 19, () => 1); }
  axe(p, [x + 440, y - 390], 0.92, -17);
  // After the trunk and the axe, so that both stand in the grass and not on top of it.
  grassBefore(p, y + 70, 180);
  flashes(p, [[x + 76, y - 400, 50]]);
  s.sink(...dusk);
}

/** A plum of blue glass that hangs from `above`, and trembles with what it would like to say. */
function bluePlum(p, above, [x, y], r) {
  // The outline is drawn for a radius of 100 around the origin, and the group below scales it by
  // `r / 100`. The numbers inside that group are therefore hundredths of the radius, while the
  // stalk and the glow are in the picture's own measure.
  const outline = 'M4 -96C-26 -116 -104 -92 -102 2C-100 76 -46 114 2 112C56 110 102 68 102 -4C102 -92 40 -118 4 -96Z';
  // The stalk ends at 0.86 of the radius above the middle, a little below the notch at 0.96, and
  // the plum painted over it hides the end. For the plum at 1110, 690 with radius 170 it stops at
  // about 544, and the notch is at about 527.
  for (const [tone, width] of [['#2F5F94', 22], ['#9CD4F0', 12]]) p.brush([above, [above[0] + (x - above[0]) * 0.2, (above[1] + y - r) / 2], [x + r * 0.04, y - r * 0.86]], tone, width, () => 1);
  p.glow(x, y, r * 2, r * 2, '#5A8CFF', 0.55);
  p.group({ transform: `translate(${x} ${y}) scale(${r / 100})` }, () => {
    p.path(outline, p.radial(-34, -36, 165, [0, '#E4F4FF'], [0.2, '#7AB0FF'], [0.5, '#3A62E8'], [0.8, '#1E2CA0'], [1, '#100E50']));
    p.path('M4 -94C44 -60 54 36 6 102', 'none', { stroke: '#141458', strokeWidth: 7, opacity: 0.45, strokeLinecap: 'round' });
    p.path('M-62 62C-20 104 60 92 86 24C92 84 40 104 2 104C-26 104 -50 88 -62 62Z', '#8CD8FF', { opacity: 0.75 });
    p.path('M-74 -20C-72 -60 -46 -82 -20 -84C-44 -66 -54 -46 -56 -14Q-66 -4 -74 -20Z', '#FFFFFF', { opacity: 0.92 }); p.ellipse(-62, 12, 6, 9, '#FFFFFF', { opacity: 0.9 });
    // Two arcs on each side for the trembling. They stand at 124 and 144, clear of the skin at
    // 102, and the outer one is shorter. `side` mirrors them, so a change to one side changes the
    // other too.
    for (const side of [-1, 1]) for (const [k, high] of [[124, 40], [144, 26]]) p.path(`M${side * k} ${-high}Q${side * (k + 12)} 0 ${side * k} ${high}`, 'none', { stroke: '#FFFFFF', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.8 });
  });
}

/** Mr Pottle says that his knee's much better. Nobody rings. */
function heldIn(s) {
  const { p } = s;
  s.place('orchard/day.svg', { zoom: 1.7, at: [850, 620], blur: 10 });
  // Each branch is a list of points and a thickness. The three thin ones begin on or close to the
  // thick one and end where a plum hangs.
  twig(p, [[[[-60, 120], [260, 210], [560, 250], [860, 230], [1180, 160], [1680, 30]], 66], [[[560, 250], [600, 330], [590, 420]], 24], [[[900, 226], [960, 300], [1010, 360]], 24], [[[390, 228], [420, 300], [410, 366]], 20]], {
    behind: [[420, 230, 60, 300], [760, 236, 110, 280, 1], [1140, 170, 70, 300]],
    still: [[330, 226, 210, 210, 1], [500, 250, 290, 230, 2], [700, 244, 250, 220], [980, 210, 300, 240, 1], [1200, 156, 250, 230, 2], [1240, 150, 60, 260], [240, 206, 100, 260, 2]],
    turning: [],
  }, glass);
  // `above` has to stay at the tip of a thin branch: 408, 356 belongs to the one that ends at 410,
  // 366, and so on. It is also the point given to `moves`, so that a plum is tied to its twig and
  // not to its own middle. The strength differs for each: 0.7, 0.83, 0.96.
  for (const [i, [above, at, r]] of [[[408, 356], [424, 590], 104], [[1008, 356], [1110, 690], 170], [[592, 412], [690, 860], 232]].entries()) p.moves('waft', above, 0.7 + i * 0.13, () => bluePlum(p, above, at, r));
  s.shine('breathes', 800, 680, 620, 420, '#8CB4FF', 0.4);
  s.sink(...dusk);
}

/** A village in the evening: each window has a light, and a spark of glass on its sill. */
function acrossTheStreet(p) {
  // The seed is fixed, and each window takes two rolls, one for the place of its gleam and one for
  // the colour of its glass. One more window changes the look of those that come after it.
  const random = dice(14);
  p.path('M0 0H1620V1300H0Z', p.linear(0, 0, 0, 1000, [0, '#2E3A86'], [0.5, '#8A78B8'], [1, '#FFC8A0']));
  // The order of the houses counts: the third overlaps the first two columns of wall around it,
  // and the fourth covers the edge of the second. Those listed later stand nearer.
  for (const [x, y, w, h, wall, roof] of [[120, 420, 380, 700, '#7A688E', '#5A3A5E'], [1130, 380, 420, 740, '#86708E', '#63405E'], [470, 560, 330, 560, '#9A7E92', '#74485E'], [800, 500, 340, 620, '#8C7694', '#6A4262']]) {
    // Roof, wall, chimney. The chimney begins 0.4 of the width above the wall, just under the
    // ridge at 0.46, but stands to the right where the roof has already sloped down, so its top
    // shows.
    p.path(`M${x - 20} ${y}L${x + w / 2} ${y - w * 0.46}L${x + w + 20} ${y}Z`, roof); p.path(box(x, y, w, h), wall); p.path(box(x + w * 0.7, y - w * 0.4, 40, 120), roof);
    // Rows are 190 apart and stop 120 above the foot of the wall. For the first house, 700 high
    // from 420, that gives rows at 470, 660 and 850; 1040 would be past the limit of 1000. The
    // gleam's random shift keeps it near the middle bar of the pane.
    for (let v = y + 50; v < y + h - 120; v += 190) for (const u of [0.16, 0.58]) { p.path(box(x + w * u, v, w * 0.26, 110), '#FFDC8C'); p.path(`M${x + w * (u + 0.13)} ${v}v110`, 'none', { stroke: wall, strokeWidth: 9 }); p.glow(x + w * (u + 0.1 + random() * 0.06), v + 96, 44, 44, '#E8FFFF', 1); p.ellipse(x + w * (u + 0.13), v + 94, 13, 17, ['#BFF4F0', '#FFC8E0', '#D0C4FF'][Math.floor(random() * 3)]); }
  }
}

/** So now we're on two hundred window sills, in jam jars. */
function onTheSill(s) {
  // One gradient across the whole width of the picture serves the frame and both bars, so that
  // they get darker to the right together.
  const { p } = s, wood = p.linear(0, 0, 1620, 0, [0, '#F4E0C8'], [0.5, '#D0B0A0'], [1, '#8A6A7C']);
  s.ground(() => {
    // The street is the farthest thing and goes in first; the frame then leaves a hole through
    // which it is seen.
    p.group({ blur: 7 }, () => acrossTheStreet(p));
    // The frame, and a curtain on each side.
    p.path(`${box(0, 0, 1620, 1120)}M300 60V1100H1320V60Z`, '#6A4A5E', { fillRule: 'evenodd' });
    // The even-odd rule leaves the inner rectangle open, and the bars are laid across that hole
    // afterwards.
    p.path('M270 30H1350V1120H270ZM316 76V1100H1304V76Z', wood, { fillRule: 'evenodd' }); p.path(box(1010, 76, 30, 1030), wood); p.path(box(316, 380, 990, 26), wood);
    // The dark line follows the right edge of the upright bar, 1010 + 30, and the lower edge of
    // the crossbar, 380 + 26. If a bar moves, these numbers have to move with it.
    p.path('M316 76V1100M316 406H1304M1040 76V1100', 'none', { stroke: '#5A3A4E', strokeWidth: 6, opacity: 0.6 });
    p.path('M0 1090H1620V1190H0Z', p.linear(0, 1090, 0, 1190, [0, '#FFF2DC'], [0.7, '#E0C4B0'], [1, '#A88490'])); p.path('M0 1190H1620V1920H0Z', p.linear(0, 1190, 0, 1600, [0, '#6A4A5E'], [1, '#2A1C38']));
  });
  const linen = { base: '#F0B8A8', dark: '#A0586E', light: '#FFE8D8', weave: 'flowers' };
  // One curtain is drawn twice, and `at` measures from its `edge` towards the middle of the
  // window. `at(130)` is 380 on the left and 1240 on the right; `at(-300)` is -50 and 1670,
  // outside the picture, so the outer hems aren't seen. Both hang from the top, which is the point
  // given to `moves`.
  for (const [edge, side] of [[250, 1], [1370, -1]]) { const at = k => edge + side * k; p.moves('swing', [edge, 0], 5, () => cloth(p, linen, [[at(-300), -40, 'c'], [at(150), -40, 'c'], [at(130), 300], [at(60), 640], [at(90), 1010, 'c'], [at(-300), 1040, 'c']], { rim: false, width: 30, fill: p.linear(at(-200), 0, at(140), 0, [0, linen.dark], [0.6, linen.base], [1, linen.light]), folds: [[[at(60), -20], [at(50), 400], [at(20), 960]], [[at(-40), -20], [at(-30), 420], [at(-50), 980]]] })); }
  // Its light lies on the sill, in all its colours.
  for (const [x, y, w, tone] of [[640, 1150, 150, '#8EE0DC'], [760, 1160, 130, '#F2A8C8'], [880, 1146, 150, '#AFA0F0'], [990, 1160, 110, '#FFD48A']]) p.ellipse(x, y, w, 20, tone, { opacity: 0.7, blur: 9 });
  const stem = [[790, 1110], [806, 960], [786, 760], [820, 560], [800, 330], [850, 180]];
  // The twig goes in before the jar, because its lower end stands in the water and the glass has
  // to lie over it. It moves around its foot at 790, 1110, so that it doesn't slide out of the
  // jar's neck.
  p.moves('waft', [790, 1110], 9, () => {
    twig(p, [[stem, 40], [[[792, 720], [690, 600], [600, 540]], 24], [[[816, 580], [930, 470], [1010, 430]], 22]], {
      behind: [[800, 420, 200, 200, 1], [800, 640, -20, 220, 3]],
      still: [[600, 540, 190, 230, 0], [640, 560, 110, 190, 2], [690, 604, 250, 200, 1], [1010, 430, -24, 230, 3], [950, 460, 70, 210, 1], [900, 500, -96, 180, 0], [850, 186, -60, 220, 2], [806, 300, -150, 210, 0], [812, 360, -10, 200, 1], [786, 760, 24, 190, 2]],
      turning: [],
    }, glass);
  });
  p.ellipse(800, 1146, 170, 22, '#5A3A4E', { opacity: 0.5, blur: 8 });
  glassJar(p, [790, 1140], 1.24, () => {
    // What is in the jar is drawn with its bottom at 0 and upwards into negative numbers: the
    // water fills -230 to 0, its surface is the pale ellipse at -230, and the bubbles below lie
    // between -150 and -60.
    p.path(box(-120, -230, 240, 230), p.linear(0, -230, 0, 0, [0, '#C8F0F4', 0.55], [1, '#7AC0D8', 0.6])); p.ellipse(0, -230, 116, 15, '#FFFFFF', { opacity: 0.75 });
    for (const [x, y, r] of [[-40, -90, 7], [-24, -150, 5], [40, -60, 6], [56, -130, 8]]) p.ellipse(x, y, r, r, 'none', { stroke: '#FFFFFF', strokeWidth: 3 });
    p.path(box(-120, -14, 240, 14), '#FFFFFF', { opacity: 0.5 });
  });
  // One can still read what was in it.
  p.group({ transform: 'translate(800 970) rotate(-3)' }, () => { p.path(box(-70, -52, 140, 100), '#FFF6E4', { opacity: 0.94 }); p.path(box(-61, -43, 122, 82), 'none', { stroke: '#C8404E', strokeWidth: 4 }); p.ellipse(-12, 2, 20, 20, '#8A2A5C'); p.ellipse(16, 8, 17, 17, '#B0386A'); p.ellipse(-18, -5, 6, 5, '#F4A8C0'); p.path('M-8 -16Q4 -36 26 -32M18 -8Q16 -24 8 -30', 'none', { stroke: '#4A7A40', strokeWidth: 5, strokeLinecap: 'round' }); });
  flashes(p, [[1080, 420, 46], [560, 520, 36], [890, 150, 40]]);
  s.shine('breathes', 800, 560, 420, 420, '#FFF4D8', 0.3);
  s.sink('#1E1430', 0.7);
}

/** What is at the end of a spoon's handle: a shell, a ring, a crest, a twist, or only its own shape. */
const ends = [
  p => p.path('M-26 -300Q-40 -350 0 -366Q40 -350 26 -300ZM0 -362V-304M-16 -354L-8 -304M16 -354L8 -304', '#F4F0FF', { stroke: '#6A6488', strokeWidth: 3 }),
  p => p.ellipse(0, -330, 24, 28, 'none', { stroke: '#E8E4F6', strokeWidth: 11 }),
  p => p.path('M-30 -300V-346L-15 -326L0 -356L15 -326L30 -346V-300Z', '#F0D08A', { stroke: '#8A6238', strokeWidth: 3 }),
  p => p.path('M-20 -296Q-34 -330 -18 -358H18Q34 -330 20 -296Z', '#E8E4F6', { stroke: '#6A6488', strokeWidth: 3 }),
  p => { p.ellipse(0, -328, 22, 32, '#3E6EA8', { stroke: '#E8E4F6', strokeWidth: 6 }); p.path('M-8 -330H8M0 -342V-316', 'none', { stroke: '#FFFFFF', strokeWidth: 4 }); },
];

/** A spoon that lies with its bowl towards us; the point is its middle. */
export function spoon(p, [x, y], size, angle, i) {
  // `i` chooses both the metal and the end of the handle, and gold is tested first. Of the spoons
  // 0 to 8, gold falls to 2 and 7, though 7 would pass the test for copper too; copper falls to 3,
  // and the rest are silver. Gold uses the same remainder of five as the golden crest in `ends`,
  // so the two always meet. `i` has to be a whole number from 0 up, or `ends` has no entry for it.
  const gold = i % 5 === 2, [lit, base, dark] = gold ? ['#FFF2C0', '#D8A850', '#8A5A34'] : i % 4 === 3 ? ['#FFE2C0', '#B07A54', '#5E3634'] : ['#FFFFFF', '#B4B0CC', '#5E5880'];
  const outline = 'M-11 -304L-9 -40Q-10 20 -40 70Q-74 150 -56 220Q-36 290 0 292Q36 290 56 220Q74 150 40 70Q10 20 9 -40L11 -304Z';
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // The shadow is shifted inside the group and so turns with the spoon. That does for small
    // angles; at 180 degrees it would fall up and to the left.
    p.path(outline, '#1E0E1E', { opacity: 0.55, blur: 7, transform: 'translate(14 16)' });
    p.path(outline, p.linear(-60, 0, 60, 0, [0, lit], [0.45, base], [1, dark]));
    // The shading is reversed here, dark at the upper left and lit at the lower right, which makes
    // the bowl look hollow against the rim.
    p.ellipse(0, 176, 46, 96, p.linear(-40, 90, 40, 270, [0, dark], [0.5, base], [1, lit]));
    p.path('M-26 130Q-40 190 -14 246', 'none', { stroke: lit, strokeWidth: 7, strokeLinecap: 'round', opacity: 0.7 }); p.path('M-4 -290L-3 -30', 'none', { stroke: lit, strokeWidth: 5, strokeLinecap: 'round' });
    // Last, because each end covers the top of the handle, which stops at -304.
    ends[i % 5](p);
  });
}

/** You put the spoons back in the drawer. There are nine. */
function nineSpoons(s) {
  // `side` paints each board with a gradient that runs from 100 to 1300 down the picture, not down
  // the board. A stop therefore means a fixed height: 0.93 is 1216, which is why the front board,
  // from 1210 to 1300, puts its last change of colour so late.
  const { p } = s, random = dice(37), side = (d, ...stops) => p.path(d, p.linear(0, 100, 0, 1300, ...stops));
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#4A2E34');
    // The drawer of a kitchen table, pulled out as far as it goes.
    side('M0 0H1620V150H0Z', [0, '#E8B07C'], [0.1, '#8A5444'], [1, '#8A5444']); p.path('M0 120H1620V210H0Z', p.linear(0, 120, 0, 210, [0, '#1E0E1E', 0.8], [1, '#1E0E1E', 0]));
    p.path('M210 150H1410L1450 1210H170Z', p.linear(210, 150, 1400, 1210, [0, '#D89A68'], [0.5, '#B87650'], [1, '#7A4640']));
    // The grain spreads towards us like the sides of the drawer: the lower end moves outwards by
    // 0.06 of its distance from the middle at 810. The first line goes from 230 to about 195, the
    // last from 1380 to about 1414. `undefined` leaves the fourth argument of `brush` open, so
    // that the options land in the fifth.
    for (let i = 0; i < 24; i++) { const x = 230 + i * 50; p.brush([[x, 160], [x + random() * 16 - 8, 600], [x + (x - 810) * 0.06, 1210]], i % 3 ? '#8A5444' : '#F0BC88', 6 + random() * 7, undefined, { opacity: 0.35 }); }
    p.path('M210 150H1410L1416 330H204Z', p.linear(0, 150, 0, 330, [0, '#1E0E1E', 0.75], [1, '#1E0E1E', 0]));
    side('M120 150H210L170 1210H60Z', [0, '#8A5444'], [0.5, '#F4C08C'], [1, '#B87650']); side('M1410 150H1500L1560 1210H1450Z', [0, '#7A4640'], [0.5, '#D89A68'], [1, '#8A5444']);
    p.path('M210 150L170 1210L250 1210L262 150Z', p.linear(180, 0, 270, 0, [0, '#1E0E1E', 0.55], [1, '#1E0E1E', 0]));
    side('M40 1210H1580V1300H40Z', [0, '#FFD8A4'], [0.93, '#F4C08C'], [1, '#C8845C']); p.path('M40 1300H1580V1920H40Z', p.linear(0, 1300, 0, 1700, [0, '#A8684C'], [1, '#3A2030'])); p.path('M40 1212H1580', 'none', { stroke: '#FFF0D0', strokeWidth: 6 });
    p.ellipse(816, 1420, 62, 56, '#1E0E1E', { opacity: 0.5, blur: 8 }); p.ellipse(810, 1404, 56, 54, p.radial(790, 1380, 90, [0, '#FFE0B0'], [0.5, '#B87650'], [1, '#5A3038']));
  });
  // The window of the shed lies over them.
  p.path('M330 250L720 210L800 640L380 700ZM770 204L1130 170L1240 590L852 634Z', '#FFF2C4', { opacity: 0.4, blur: 9 });
  // The steps of 111 lead from 366 to 1254, evenly around the middle at 810. Odd spoons lie 34
  // lower, and each gets up to 16 more and a tilt of at most 3.5 degrees. At this size a spoon
  // reaches about 346 up and 333 down, which keeps the row inside the drawer, between 150 and
  // 1210. The spoons share their dice with the grain of the wood, so a change in one can stir the
  // other.
  for (let i = 0; i < 9; i++) spoon(p, [366 + i * 111, 700 + i % 2 * 34 + random() * 16], 1.14, (random() - 0.5) * 7, i);
  s.shine('breathes', 620, 480, 620, 420, '#FFF0C0', 0.3);
  s.sink('#2A1626', 0.7);
}

/** The wall of the shed from within, in the sun of an afternoon. */
function plankWall(p) {
  const random = dice(44);
  p.path('M0 0H1620V1920H0Z', '#4A2C34');
  // Planks are 228 wide and begin every 236, and the dark ground shows through the gap of 8 as a
  // joint. The first starts at -40 and the eighth at 1612, so the wall runs past both edges.
  for (let x = -40, i = 0; x < 1620; x += 236, i++) {
    p.path(box(x, 0, 228, 1920), p.linear(x, 0, x + 228, 0, [0, '#F0C08C'], [0.06, i % 2 ? '#C08A60' : '#CC966A'], [0.92, i % 2 ? '#AC7650' : '#B88058'], [1, '#6A4038']));
    // A line starts between 20 and 210 from the plank's left edge and strays by up to 13 to either
    // side, so its course stays within the 228 of its own plank.
    for (let k = 0; k < 7; k++) { const u = x + 20 + random() * 190; p.brush([[u, -20], [u + random() * 26 - 13, 500], [u + random() * 26 - 13, 1000], [u, 1700]], k % 3 ? '#8A5640' : '#F4C898', 5 + random() * 5, undefined, { opacity: 0.4 }); }
    // Odd planks get a knot, each 260 lower than the last: 430, 690, 950, 1210. The rings go from
    // large to small, since each is painted over the one before.
    if (i % 2) for (const k of [1, 0.66, 0.34]) p.ellipse(x + 150, 300 + i * 130, 30 * k, 46 * k, k === 1 ? '#8A5640' : k > 0.5 ? '#5E3634' : '#3A1E28', { opacity: 0.8 });
  }
}

/**
 * The hook's two shapes, around the middle of its plate. The hook and the pale mark that it has
 * left on the wall are both drawn from them, so they fit each other after any change.
 */
const bow = 'M0 -40C10 40 6 120 20 190Q40 276 112 258Q176 236 160 150', plate = 'M-66 -170Q0 -214 66 -170V110Q0 160 -66 110Z';

/** A hook that he has bent out of an old hinge; the point is the middle of its plate. */
function coatHook(p, [x, y]) {
  // The gradient is measured from the middle of the plate, like the shapes, and is meant for use
  // inside the shifted group.
  const iron = p.linear(-70, -160, 90, 200, [0, '#C8C4DC'], [0.3, '#6E6A8C'], [0.7, '#3A3654'], [1, '#1A182E']);
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.path(bow, 'none', { stroke: '#2A1420', strokeWidth: 42, strokeLinecap: 'round', opacity: 0.5, transform: 'translate(44 38)', blur: 9 });
    p.path(plate, '#2A1420', { opacity: 0.5, transform: 'translate(14 16)' }); p.path(plate, iron); p.path('M-56 -160Q0 -200 56 -160', 'none', { stroke: '#F4F0FF', strokeWidth: 6, opacity: 0.8 });
    for (const v of [-132, 86]) { p.ellipse(3, v + 5, 21, 21, '#12101E'); p.ellipse(0, v, 19, 19, '#B8B4D0'); p.path(`M-11 ${v - 5}L11 ${v + 5}`, 'none', { stroke: '#3A3654', strokeWidth: 5 }); }
    // The round iron is three strokes on one path: 48 dark, 36 grey, which leaves a dark edge of 6
    // on each side, and a thin light one moved up and to the left.
    p.path(bow, 'none', { stroke: '#1A182E', strokeWidth: 48, strokeLinecap: 'round' }); p.path(bow, 'none', { stroke: '#6E6A8C', strokeWidth: 36, strokeLinecap: 'round' }); p.path(bow, 'none', { stroke: '#DCD8EE', strokeWidth: 9, strokeLinecap: 'round', transform: 'translate(-9 -5)' });
    // The knob sits over the end of the bow at 160, 150 and hides the round cap of the strokes.
    p.ellipse(160, 142, 34, 34, '#1A182E'); p.ellipse(158, 139, 30, 30, p.radial(146, 124, 50, [0, '#FFFFFF'], [0.4, '#8A86A8'], [1, '#3A3654']));
  });
}

/** The hook for your coat hangs higher, by the width of two fingers. */
function movedHook(s) {
  const { p } = s;
  s.ground(() => plankWall(p));
  // The sunlight goes on the bare wall before the mark and the hook, so it doesn't wash over them.
  p.path('M230 60L800 -40L1240 900L560 1130Z', '#FFF0B8', { opacity: 0.42, blur: 12 }); p.path('M505 10L560 0L930 1004L860 1030ZM380 500L1010 330L1036 392L410 566Z', '#8A5640', { opacity: 0.3, blur: 10 });
  // Behind it the wood has stayed as it was for seven years.
  p.group({ transform: 'translate(790 640)' }, () => {
    p.path(plate, '#FFE2B0'); p.path(plate, 'none', { stroke: '#7A4A40', strokeWidth: 6, opacity: 0.6 });
    p.path(bow, 'none', { stroke: '#7A4A40', strokeWidth: 54, strokeLinecap: 'round', opacity: 0.35 }); p.path(bow, 'none', { stroke: '#FFE2B0', strokeWidth: 44, strokeLinecap: 'round' });
    // The hole of the lower screw, which `coatHook` puts at 86. The upper one, at -132, would be
    // at 508 in the picture, and there the plate in its new place covers it, from about 308 to
    // 635.
    p.ellipse(0, 86, 13, 14, '#2A1420');
  });
  // He has measured it, more than once.
  for (const [v, w] of [[640, 130], [593, 80], [546, 80], [500, 150]]) p.stroke([[560, v], [560 + w, v - 3]], '#3A2A48', 6, { opacity: 0.8 });
  // Painted over its own old mark. The new place is 140 above the old one at 640, and the two long
  // pencil lines stand at just these heights, 640 and 500. All three have to be changed together.
  coatHook(p, [790, 500]);
  s.shine('breathes', 620, 420, 620, 620, '#FFF2C0', 0.3);
  s.sink('#2A1626', 0.72);
}

/** It was small and hard, like a bean. It's green. */
function seedling(s) {
  const { p } = s, random = dice(26), green = ['#1E7A4A', '#6ED08A', '#F0FFE0'], [x, y] = [800, 1210];
  s.place('orchard/gate.svg', { zoom: 1.5, at: [810, 760], blur: 10 });
  s.ground(() => {
    p.path('M0 1080H1620V1920H0Z', p.linear(0, 1060, 0, 1500, [0, '#8CBA6C', 0], [0.2, '#5E9A5A'], [1, '#24504A'])); grass(p, [0, 1130], [1620, 1130], 110, { tones: meadowTones, count: 260, seed: 8 });
  });
  p.glow(x, 700, 560, 620, '#F4FFC8', 0.6);
  // Earth that somebody has patted down, and a ring of pebbles.
  p.fill([[x - 380, y + 40], [x - 240, y - 30], [x, y - 62], [x + 240, y - 30], [x + 380, y + 40], [x + 240, y + 110], [x, y + 134], [x - 240, y + 110]], p.linear(0, y - 60, 0, y + 130, [0, '#B07A5A'], [0.4, '#6E4440'], [1, '#3A2430']));
  // The square root spreads the crumbs evenly over the patch; without it they would crowd in the
  // middle. A roll of 0.25 gives half the radius, and a circle of half the radius has a quarter of
  // the area. 320 and 70 flatten the circle to lie on the ground.
  for (let i = 0; i < 90; i++) { const a = random() * 6.3, r = random() ** 0.5; p.ellipse(x + Math.cos(a) * r * 320, y + 40 + Math.sin(a) * r * 70, 5 + random() * 13, 4 + random() * 7, i % 3 ? '#4A2C34' : '#D09A70', { opacity: 0.7 }); }
  // Nineteen angles around the ring, sorted by sine, so that the far pebbles are painted first and
  // nearer ones overlap them. Nearer ones are larger too: `r` is 36 to 48 at the back and 52 to 64
  // at the front.
  const pebbles = Array.from({ length: 19 }, (_, i) => i * 6.283 / 19).sort((a, b) => Math.sin(a) - Math.sin(b)), pebble = a => { const u = x + Math.cos(a) * 390, v = y + 44 + Math.sin(a) * 104, r = 44 + Math.sin(a) * 8 + random() * 12; p.ellipse(u + 8, v + 14, r, r * 0.5, '#24343C', { opacity: 0.5 }); p.ellipse(u, v, r, +(r * 0.66).toFixed(1), p.linear(u - r, v - r, u + r, v + r, [0, '#FFFFFF'], [0.4, ['#C8C4D4', '#D8C8BC', '#B4BCCC'][Math.floor(random() * 3)]], [1, '#6A6484'])); };
  // The far half of the ring goes in before the sprout and the near half after it, so that the
  // sprout stands inside the ring. The two tests share no angle and leave none out.
  pebbles.filter(a => Math.sin(a) < 0).forEach(pebble);
  p.moves('waft', [x, y], 6, () => {
    const stem = [[x, y + 20], [x + 26, y - 170], [x - 20, y - 360], [x + 6, y - 520]];
    // Dark, green and light strokes on one line, each narrower and moved a little further left, so
    // the light seems to come from there. The width shrinks along the stem: where `t` is 1, 44 has
    // become 44 × 0.55, about 24.
    p.brush(stem, '#1E7A4A', 44, t => 1 - t * 0.45); p.brush(stem.map(([u, v]) => [u - 4, v]), '#7ADC94', 30, t => 1 - t * 0.45); p.brush(stem.map(([u, v]) => [u - 9, v]), '#F4FFE4', 9, t => 1 - t * 0.45);
    // The left leaf is a right one in a mirror. The group first moves the origin to the top of the
    // stem, and the leaf is drawn at 0, 0; with its real place inside the mirror it would land on
    // the far side of the picture.
    bigLeaf(p, [x + 4, y - 500], -28, 400, green); p.group({ transform: `translate(${x + 4} ${y - 500}) scale(-1 1)` }, () => bigLeaf(p, [0, 0], -36, 360, green));
    // The next one is still rolled up, and wears half of its bean.
    bigLeaf(p, [x + 4, y - 520], -98, 190, ['#3E9A5A', '#B4F0A0', '#FFFFF0']);
    // The half bean comes after the rolled leaf and covers its tip, which ends at about 778, 502.
    // If the leaf gets another length or angle, the bean has to follow.
    p.fill([[x - 44, y - 690], [x - 34, y - 752], [x + 8, y - 772], [x + 34, y - 738], [x + 26, y - 690], [x - 10, y - 712]], p.linear(x - 40, y - 770, x + 40, y - 690, [0, '#E8B88A'], [0.5, '#9A5E48'], [1, '#4A2A34']));
  });
  pebbles.filter(a => Math.sin(a) >= 0).forEach(pebble);
  for (const [u, v, r] of [[1010, 560, 15], [1090, 610, 10], [610, 560, 13], [540, 620, 9]]) { p.ellipse(u, v, r, r * 1.1, '#E8FFFF', { opacity: 0.85 }); p.ellipse(u - r * 0.3, v - r * 0.4, r * 0.3, r * 0.3, '#FFFFFF'); }
  // The shade begins at 1416, and the nearest pebble reaches down to about 1400, so the blades
  // rise before the ring but the dark leaves it clear.
  grassBefore(p, 1430, 140);
  flashes(p, [[1090, 470, 50], [560, 500, 38]]);
  s.shine('breathes', 800, 640, 420, 420, '#F0FFC8', 0.4);
  s.sink(...dusk);
}

/** A tin whistle with a pea in it, on its ring; the point is the middle of its belly. */
function whistle(p, [x, y]) {
  // The body is one path: the flat mouthpiece on the left and the round belly, for which the arc
  // goes the long way round. The group turns it by -70 degrees, so that the mouthpiece hangs down
  // to the left and the ring comes out on top.
  const tin = p.linear(-120, -150, 130, 130, [0, '#FFFFFF'], [0.3, '#D0CCE0'], [0.6, '#8A86A4'], [1, '#3E3A5C']), body = 'M-330 -150H20A150 150 0 1 1 -134 44L-150 -30H-330Q-344 -30 -344 -44V-136Q-344 -150 -330 -150Z';
  p.group({ transform: `translate(${x} ${y}) rotate(-70) scale(1.24)` }, () => {
    p.path(body, '#1E0E16', { opacity: 0.6, blur: 12, transform: 'translate(24 30)' });
    p.path(body, tin); p.path('M-330 -142H20A142 142 0 0 1 150 -40', 'none', { stroke: '#FFFFFF', strokeWidth: 9, strokeLinecap: 'round', opacity: 0.9 });
    p.path('M-150 -152H-60L-96 -70H-150Z', '#1A1428'); p.path('M-60 -152L-96 -70', 'none', { stroke: '#FFFFFF', strokeWidth: 7 });
    p.path('M-300 -150V-30M-276 -150V-30', 'none', { stroke: '#5E5A7C', strokeWidth: 5, opacity: 0.7 });
    p.ellipse(14, 2, 96, 96, 'none', { stroke: '#5E5A7C', strokeWidth: 5, opacity: 0.6 }); p.path('M-50 34Q-20 84 40 74', 'none', { stroke: '#FFFFFF', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.7 });
    // Small teeth have been at it.
    for (const [u, v] of [[-322, -112], [-318, -84], [-324, -58]]) p.ellipse(u, v, 9, 6, '#5E5A7C', { opacity: 0.8 });
    p.ellipse(140, -116, 32, 32, 'none', { stroke: '#5E5A7C', strokeWidth: 15 }); p.ellipse(138, -119, 32, 32, 'none', { stroke: '#E4E0F2', strokeWidth: 8 });
  });
}

/** The smith has come in his apron, with a whistle round his neck. */
function smithsWhistle(s) {
  const { p } = s, random = dice(63), hide = { base: '#8A5238', dark: '#3A1A20', light: '#D89A68' }, shirt = { base: '#5E7EA0', dark: '#26365E', light: '#A8C4D8', weave: 'check', trim: '#F0DCC8' };
  s.ground(() => {
    // The shirt goes 40 past each edge of the picture, so that no border of the cloth is seen.
    cloth(p, shirt, [[-40, -40, 'c'], [1660, -40, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], { fill: p.linear(0, 0, 1620, 900, [0, shirt.light], [0.4, shirt.base], [1, shirt.dark]), rim: false });
    const bib = [[420, -40, 'c'], [1200, -40, 'c'], [1230, 240], [1340, 520], [1420, 1960, 'c'], [200, 1960, 'c'], [280, 520], [390, 240]];
    // The apron's own outline, moved right and down, for its shadow. The third entry is passed on
    // where a point has one, so that both are shaped alike.
    p.fill(bib.map(([x, y, c]) => [x + 16, y + 22, c]), '#1E1430', { opacity: 0.5, blur: 14 });
    cloth(p, hide, bib, { fill: p.linear(320, 0, 1340, 1100, [0, hide.light], [0.35, hide.base], [1, hide.dark]), rim: false });
    // The seams run some 30 inside the two sides of `bib` and repeat its bends by hand, so a new
    // cut of the apron needs new seams.
    p.stroke([[450, -40], [422, 244], [314, 530], [240, 1400]], '#F4C890', 8, { strokeDasharray: '24 17' }); p.stroke([[1170, -40], [1198, 244], [1306, 530], [1380, 1400]], '#F4C890', 8, { strokeDasharray: '24 17', opacity: 0.7 });
    // Sparks have been at it for thirty years.
    for (const [x, y, r] of [[520, 300, 15], [560, 330, 7], [1090, 250, 11], [1130, 640, 20], [1100, 690, 9], [440, 720, 12], [480, 980, 22], [530, 1010, 9], [1010, 1060, 14], [700, 1130, 10], [1190, 930, 8], [640, 210, 6], [980, 130, 7]]) { p.ellipse(x, y, r * 2, r * 1.7, '#5A2A24', { opacity: 0.6, blur: 5 }); p.fill([[x - r, y], [x - r * 0.3, y - r * 0.8], [x + r * 0.9, y - r * 0.5], [x + r * 0.7, y + r * 0.5], [x - r * 0.2, y + r * 0.9]], '#1E0E16'); }
    for (let i = 0; i < 70; i++) { const x = 360 + random() * 900, y = random() * 1250; p.stroke([[x, y], [x + 20 + random() * 60, y + random() * 16 - 8]], i % 2 ? '#E8AC78' : '#5A2A24', 3, { opacity: 0.28 }); }
    p.brush([[480, 1000], [800, 900], [1180, 1010]], '#FFD8A0', 260, undefined, { opacity: 0.14, blur: 22 });
    for (const [x, y] of [[470, 60], [1150, 60]]) { p.ellipse(x + 4, y + 7, 32, 32, '#1E0E16', { opacity: 0.6 }); p.ellipse(x, y, 30, 30, p.radial(x - 10, y - 12, 46, [0, '#FFF6D0'], [0.5, '#D8A04C'], [1, '#6A3E2A'])); }
  });
  // Cords and whistle move as one group; apart, the ring would swing away from the cords.
  p.moves('drift', [810, 700], 9, () => {
    for (const cord of [[[560, -60], [610, 200], [720, 420], [808, 560]], [[1060, -60], [1010, 200], [900, 420], [812, 560]]]) { p.brush(cord.map(([x, y]) => [x + 14, y + 20]), '#1E0E16', 22, () => 1, { opacity: 0.45 }); p.brush(cord, '#7A1E34', 24, () => 1); p.brush(cord.map(([x, y]) => [x - 3, y]), '#E0525C', 13, () => 1); p.stroke(cord, '#FFB0A0', 5, { strokeDasharray: '4 15' }); }
    // This point is worked out from the ring. The ring lies at 140, -116 in the whistle; turned by
    // -70 degrees and scaled by 1.24 that becomes about -76, -212, which from 886, 772 leads to
    // 810, 560, where the cords meet. Another angle or size needs another point here.
    whistle(p, [886, 772]);
  });
  flashes(p, [[800, 1040, 46]]);
  s.shine('breathes', 620, 520, 620, 520, '#FFF0C8', 0.3);
  s.sink('#1E1424', 0.75);
}

/** You say good morning to her every day. She's started to answer. */
function scar(s) {
  // `x`, `y` is the foot of the trunk and `at` the middle of the scar, 540 higher. The scar, its
  // seam, its light and the rings of sound are all measured from `at`.
  const { p } = s, [x, y] = [670, 1330], at = [x + 6, 790];
  inTheGrass(s, y, [900, 900]);
  // The rings get thinner and fainter as they widen: 6.1 wide at radius 190, 2.8 at 520. They come
  // before the trunk, which covers what falls behind it.
  p.group({ 'data-light': 'breathes' }, () => { for (const [r, opacity] of [[190, 0.7], [290, 0.5], [400, 0.34], [520, 0.2]]) p.ellipse(at[0] + 300, at[1] - 250, r, r, 'none', { stroke: '#FFFFFF', strokeWidth: 8 - r / 100, opacity }); });
  // The branch begins inside the trunk, at `x + 60`, and the bark painted next hides that end.
  limb(p, [[x + 60, 560], [x + 200, 480], [x + 330, 470]], 50);
  // One outline both fills the trunk and holds in the streaks. Its foot at 1490 is cut off flat,
  // just below 1478, where the shade of the grass in front is solid.
  const bark = [[x - 190, y + 160, 'c'], [x - 150, y - 160], [x - 128, y - 560], [x - 136, y - 960], [x - 110, -40, 'c'], [x + 120, -40, 'c'], [x + 130, y - 960], [x + 140, y - 560], [x + 158, y - 160], [x + 214, y + 160, 'c']];
  p.fill(bark, p.linear(x - 150, 0, x + 160, 0, [0, '#3A78B4'], [0.1, '#9CD4F0'], [0.24, '#F8FFFF'], [0.36, '#B4E4F4'], [0.62, '#5A94C8'], [0.86, '#3A5EA4'], [0.94, '#B8A4F0'], [1, '#5A6CC0']));
  p.inside(bark, () => { for (const [u, tone, w] of [[-40, '#FFFFFF', 12], [10, '#3A78B4', 9], [58, '#9CD4F0', 16], [92, '#2A4A8C', 10]]) p.brush([[x + u, y + 160], [x + u * 0.8 + 12, y - 400], [x + u * 0.9 - 10, y - 900], [x + u * 0.7, -60]], tone, w, undefined, { opacity: 0.55 }); });
  // It has closed, and shines a little.
  const lips = (k, lift) => [[at[0] - 104 * k, at[1] + 24, 'c'], [at[0] - 30, at[1] - 40 * k + lift], [at[0] + 60, at[1] - 62 * k + lift], [at[0] + 128, at[1] - 64 * k, 'c'], [at[0] + 134, at[1] + 44 * k, 'c'], [at[0] + 50, at[1] + 52 * k + lift], [at[0] - 40, at[1] + 50 * k + lift]];
  // `lips` gives one shape in three sizes: `k` scales the height and the reach to the left, while
  // the right end stays in its place, and `lift` lowers the middle. Here come a shadow, larger and
  // 8 lower, and then the swollen edge; the bright inside at 0.62 lies on top.
  p.fill(lips(1.12, 8), '#24508C', { opacity: 0.7, blur: 4 }); p.fill(lips(1, 0), p.linear(at[0], at[1] - 50, at[0], at[1] + 60, [0, '#8CB4E8'], [0.5, '#F4E8FF'], [1, '#FFFFFF']));
  p.fill(lips(0.62, 2), p.linear(at[0] - 100, at[1], at[0] + 100, at[1], [0, '#FFD8E8'], [0.5, '#FFFBEA'], [1, '#C8F4EC'])); p.stroke([[at[0] - 100, at[1] + 22], [at[0], at[1] + 6], [at[0] + 104, at[1] - 8]], '#6A7CC4', 7, { opacity: 0.8 });
  // Seven fine marks across the seam, 30 apart. Each sits 4 higher than the one to its left, since
  // the seam climbs by 30 over its 204.
  for (let k = -3; k <= 3; k++) p.stroke([[at[0] + k * 30, at[1] - 30 - k * 4], [at[0] + k * 30 + 5, at[1] + 42 - k * 4]], '#8CA4E0', 4, { opacity: 0.5 });
  // A leaf has come out, just to say it.
  p.moves('waft', [x + 330, 470], 1.6, () => { bigLeaf(p, [x + 320, 474], 30, 300, glass[1]); bigLeaf(p, [x + 300, 474], -52, 220, glass[0]); });
  grassBefore(p, y + 40, 180);
  flashes(p, [[at[0] + 92, at[1] - 30, 56], [x + 440, 470, 34]]);
  s.shine('breathes', ...at, 320, 260, '#FFF4FF', 0.5);
  s.sink(...dusk);
}

/** A blossom of glass that looks at us. */
function glassBlossom(p, [x, y], r, turn) {
  // One petal, drawn upwards from the origin for a blossom of radius 180; the group scales it by
  // `r / 180` and turns it in steps of 72 degrees.
  const petal = 'M0 0C-60 -40 -84 -130 -40 -176Q-16 -196 0 -176Q16 -196 40 -176C84 -130 60 -40 0 0Z';
  for (let i = 0; i < 5; i++) p.group({ transform: `translate(${x} ${y}) rotate(${turn + i * 72}) scale(${r / 180})` }, () => {
    p.path(petal, p.linear(0, 0, 0, -190, [0, '#F0A0C8'], [0.35, '#FFE0EC'], [0.8, '#FFFFFF'], [1, '#D0E8FF']), { opacity: 0.92 });
    p.path('M0 -20V-140M0 -40L-26 -130M0 -40L26 -130', 'none', { stroke: '#E8A0CC', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.6 }); p.path(petal, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.9 });
    p.path('M-44 -120Q-44 -156 -22 -168', 'none', { stroke: '#FFFFFF', strokeWidth: 10, strokeLinecap: 'round' });
  });
  // The glow lies over the pointed feet of the petals, and the threads come after it, so that they
  // stay sharp.
  p.glow(x, y, r * 0.5, r * 0.5, '#FFF0A0', 0.9);
  // Eleven steps of 0.571 make 6.28, one whole turn. Short and long threads take turns: for a
  // radius of 270 they are about 59 and 81 long, each with a grain at its tip.
  for (let i = 0; i < 11; i++) { const a = i * 0.571 + turn, k = r * (i % 2 ? 0.3 : 0.22), [u, v] = [x + Math.cos(a) * k, y + Math.sin(a) * k]; p.path(`M${x} ${y}L${u.toFixed(0)} ${v.toFixed(0)}`, 'none', { stroke: '#FFF8D8', strokeWidth: r * 0.02 }); p.ellipse(u, v, r * 0.04, r * 0.04, '#F0A83C'); }
}

/** It was glass, and no bee would look at it. */
function unbearable(s) {
  const { p } = s;
  s.place('orchard/day.svg', { zoom: 1.7, at: [850, 620], blur: 10 });
  s.shine('breathes', 640, 560, 620, 620, '#FFF8DC', 0.5);
  twig(p, [[[[-60, 1010], [240, 930], [480, 800], [700, 690], [980, 620]], 70], [[[480, 800], [560, 900], [700, 960]], 34], [[[300, 900], [340, 720], [420, 560]], 34]], {
    behind: [[640, 720, -60, 260, 3], [400, 860, 100, 240]], still: [[240, 930, 120, 250, 2], [860, 650, 40, 240], [980, 620, -10, 230, 3], [560, 900, 110, 220, 1], [360, 680, 200, 220, 0]], turning: [],
  }, glass);
  // The first two sit near the tips of the side twigs. The largest comes last, because it reaches
  // into the space of both and has to lie in front.
  glassBlossom(p, [450, 500], 180, 12); glassBlossom(p, [740, 1000], 170, 40); glassBlossom(p, [780, 600], 270, -8);
  // It has seen it, and is on its way to the clover.
  p.path('M990 400Q1020 290 1070 340T1130 330', 'none', { stroke: '#FFFFFF', strokeWidth: 8, strokeDasharray: '4 24', strokeLinecap: 'round', opacity: 0.9 });
  // The bee is drawn around 0, 0 with its head to the right, and the group tips it upwards. The
  // place 1206, 300 is written twice, for `moves` and for the group, and both have to agree.
  p.moves('drift', [1206, 300], 3.4, () => p.group({ transform: 'translate(1206 300) rotate(-14) scale(0.84)' }, () => {
    // The wings come before the body, which covers the place where they join.
    for (const [a, k] of [[-64, 1], [-104, 0.84]]) p.group({ transform: `translate(-6 -44) rotate(${a}) scale(${k})` }, () => { p.path('M0 0C30 -50 120 -56 134 -8C130 34 40 40 0 0Z', '#F4FCFF', { opacity: 0.75, stroke: '#FFFFFF', strokeWidth: 4 }); });
    const body = [[-110, 6], [-70, -46], [0, -58], [64, -40], [90, 4], [60, 44], [0, 56], [-70, 44]];
    // The stripes run from -70 to 70, past the body's -58 and 56, and `inside` trims them to its
    // outline.
    p.fill(body, p.linear(0, -56, 0, 56, [0, '#FFE68A'], [0.5, '#F0AC34'], [1, '#9A5A28'])); p.inside(body, () => { for (const u of [-78, -34, 12]) p.path(`M${u} -70Q${u + 22} 0 ${u} 70h22Q${u + 44} 0 ${u + 22} -70Z`, '#3A2030'); });
    p.ellipse(88, 2, 40, 40, '#3A2030'); p.ellipse(102, -8, 10, 12, '#8A7CA0'); p.path('M106 -30Q124 -66 146 -64M92 -34Q102 -74 122 -82', 'none', { stroke: '#3A2030', strokeWidth: 6, strokeLinecap: 'round' });
  }));
  flashes(p, [[900, 440, 56], [350, 380, 40], [850, 1010, 38]]);
  s.sink(...dusk);
}

/**
 * The pictures by name, each with the function that draws it from the scene `s` alone. The other
 * functions here are helpers that those nine call; a new picture needs an entry in this list.
 */
export const sprouts = {
  // The first of them chooses a place on the small pear tree, quite low down.
  'orchard/chosen': { draw: chosenPlace },
  // By the pond stands the smith, a big man with a whistle round his neck.
  'orchard/whistle': { draw: smithsWhistle },
  // The plums go blue with holding it in.
  'orchard/held': { draw: heldIn },
  // So now we're on two hundred window sills, in jam jars.
  'orchard/sill': { draw: onTheSill },
  // Two shirts, a file, nine spoons.
  'orchard/spoons': { draw: nineSpoons },
  // He moves it by the width of two fingers.
  'orchard/higher': { draw: movedHook },
  // You've planted it by the gate.
  'orchard/bean': { draw: seedling },
  // The small pear tree has a scar, about as high as your knee.
  'orchard/scar': { draw: scar },
  // Or she has had blossom, for the first time.
  'orchard/blossom': { draw: unbearable },
};
