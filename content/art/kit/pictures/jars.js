// Jars, in which somebody has kept more than jam.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { table } from '../things.js';

/**
 * A jam's name picks its row here, and jam() looks it up without a fallback, so an unknown name
 * fails at the first use of a colour. The first three colours shade both the preserve and the
 * painted fruit, while hat tints the squares on the cloth.
 */
const berries = {
  strawberry: { base: '#C42A36', dark: '#6E1024', light: '#FF7A5E', hat: '#D8504A' },
  apricot: { base: '#E8862A', dark: '#9A4418', light: '#FFD070', hat: '#3E8A86' },
  blackcurrant: { base: '#5A2458', dark: '#240C30', light: '#B8589A', hat: '#7A58A8' },
  gooseberry: { base: '#9AA83A', dark: '#4E6420', light: '#E8EC8A', hat: '#D89A3A' },
};

/** What is painted on the label of a jar, around its middle. */
function fruit(p, kind, { base, dark, light }) {
  // The bright point sits up and to the left of the middle by 0.4 of the radius, as the light
  // does. For the apricot, at (0, 4) with radius 28, that is (-11.2, -7.2), and the gradient runs
  // out to 44.8.
  const berry = (x, y, r) => { p.ellipse(x, y, r, r, p.radial(x - r * 0.4, y - r * 0.4, r * 1.6, [0, light], [0.5, base], [1, dark])); };
  if (kind === 'strawberry') {
    p.fill([[0, 34, 'c'], [-30, 4], [-24, -18], [0, -20], [24, -18], [30, 4]], p.linear(-24, -20, 24, 30, [0, light], [0.4, base], [1, dark]));
    for (const [x, y] of [[-12, -4], [4, -6], [15, 2], [-4, 8], [6, 18], [-14, 10]]) p.ellipse(x, y, 1.8, 2.6, '#FFE6A0');
  } else if (kind === 'apricot') {
    berry(0, 4, 28);
    p.stroke([[4, -22], [12, 4], [2, 30]], dark, 3, { opacity: 0.6 });
  } else for (const [x, y] of kind === 'gooseberry' ? [[-15, 10], [15, 6]] : [[0, 24], [-14, 8], [13, 9], [-22, -10], [0, -8], [21, -9]]) berry(x, y, kind === 'gooseberry' ? 19 : 11);
  // The veins have to follow the two big berries, or these would cover them.
  if (kind === 'gooseberry') p.path('M-24 -2Q-15 8 -18 28M-10 -4Q-4 10 -9 26M6 -10Q14 4 10 24M20 -9Q28 6 20 23', 'none', { stroke: '#F4F4C0', strokeWidth: 2, opacity: 0.8 });
  for (const k of [-1, 1]) p.fill([[0, -20, 'c'], [k * 12, -36], [k * 34, -32, 'c'], [k * 20, -20]], k < 0 ? '#6E9A4A' : '#4A7A40');
}

/** A jar whose light comes from behind, on the left; it stands on the point. */
export function glassJar(p, [x, y], size, draw) {
  // The outline is 236 wide and 352 high with its foot on y = 0, which is why the jar stands on
  // the given point at any size. It serves as tint, as clip and as rim, so the three always agree.
  const glass = 'M-98 -352Q-118 -336 -118 -300V-34Q-118 0 -84 0H84Q118 0 118 -34V-300Q118 -336 98 -352Z';
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.path(glass, '#E8F0F4', { opacity: 0.3 });
    // The contents are drawn in the jar's own units, over the tint but under the rim and the
    // gleams. Callers pass boxes 240 wide, two units beyond the glass on either side, and leave
    // the edge to this clip.
    p.inside(glass, draw);
    p.path(glass, 'none', { stroke: p.linear(-118, 0, 118, 0, [0, '#FFFFFF', 0.9], [0.3, '#FFFFFF', 0.25], [1, '#FFE8D0', 0.7]), strokeWidth: 6 });
    p.path('M-92 -306Q-100 -290 -100 -264V-60Q-100 -40 -90 -34L-74 -34V-306Z', '#FFFFFF', { opacity: 0.5 });
    p.path('M-100 -176H-74', 'none', { stroke: '#8A5A50', strokeWidth: 5, opacity: 0.35 });
    p.stroke([[100, -280], [103, -160], [98, -50]], '#FFFFFF', 6, { opacity: 0.55 });
  });
}

/** The cloth on a jar's lid, with its string. */
function clothHat(p, colour) {
  // The tile is 34 units wide, and its two bands tint three of its four quarters; the fourth stays
  // linen. Both bands belong to one path, so the quarter where they cross gets no darker than the
  // rest.
  const linen = { base: '#FBF4E6', dark: '#A88E8A', light: '#FFFFFF' }, squares = p.pattern(34, 34, `<path d="M0 0H17V34H0ZM0 0H34V17H0Z" fill="${colour}" fill-opacity="0.55"/>`, 3);
  const frill = [[-112, -304, 'c'], [-142, -240], [-104, -256], [-66, -232], [-24, -250], [18, -230], [60, -250], [102, -232], [144, -244], [112, -304, 'c']], dome = [[-112, -300, 'c'], [-110, -346], [-74, -370], [0, -376], [74, -370], [110, -346], [112, -300, 'c'], [0, -288]];
  // The squares must follow the cloth, which would hide them, and the shade must follow the
  // squares, so that they darken to the right along with the linen.
  const hat = (outline, more) => { cloth(p, linen, outline, { from: [-140, 0], to: [140, 0], rim: false, soft: 8, ...more }); p.fill(outline, squares); p.fill(outline, p.linear(-130, 0, 140, 0, [0, '#FFFFFF', 0.25], [0.4, '#FFFFFF', 0], [1, '#3A1430', 0.4])); };
  hat(frill, { folds: [[[-84, -300], [-104, -250]], [[-30, -300], [-24, -252]], [[30, -300], [60, -252]], [[84, -300], [104, -240]]] });
  hat(dome);
  // The string hides the seam where the dome, from -300, overlaps the frill, from -304. The darker
  // stroke lies three units lower and shows as its shadow.
  p.stroke([[-113, -303], [0, -290], [113, -303]], '#8A5A3C', 11); p.stroke([[-113, -306], [0, -293], [113, -306]], '#E8BC84', 6);
  for (const k of [-1, 1]) { p.stroke([[20, -292], [20 + k * 30, -318], [20 + k * 44, -296], [20, -290]], '#E8BC84', 5); p.stroke([[20, -290], [20 + k * 16, -262], [20 + k * 22, -244]], '#E8BC84', 5); }
  p.ellipse(20, -291, 8, 7, '#F4D09A');
}

/** A jar of jam with its cloth hat. */
function jam(p, [x, y], kind) {
  // The seed is the length of the name, 7 for apricot and 12 for blackcurrant. Strawberry and
  // gooseberry both have 10, so they share a seed.
  const tone = berries[kind], random = dice(kind.length);
  // The sun comes through it, and lies on the wood in its colour.
  p.ellipse(x + 20, y + 8, 128, 20, '#2A1018', { opacity: 0.6, blur: 7 });
  p.fill([[x - 96, y + 6], [x + 96, y + 4], [x + 176, y + 92], [x + 20, y + 106]], tone.light, { opacity: 0.42, blur: 14 });
  glassJar(p, [x, y], 1, () => {
    // The jam reaches from -322 down to -12. The pale strip below begins at -14, overlaps it by
    // two units and leaves the look of a thick glass foot.
    p.path(box(-120, -322, 240, 310), p.linear(-118, 0, 118, 0, [0, tone.light], [0.22, tone.base], [0.72, tone.dark], [0.92, tone.base], [1, tone.light]));
    // Each lump takes four random numbers in the order x, y, width, height; another call in
    // between would move the lumps after it. Of the 22, the 8 whose number divides by three are
    // light.
    for (let i = 0; i < 22; i++) p.ellipse(-100 + random() * 200, -300 + random() * 280, 12 + random() * 16, 10 + random() * 12, i % 3 ? tone.dark : tone.light, { opacity: 0.28 });
    p.glow(-50, -160, 100, 180, tone.light, 0.75);
    p.ellipse(0, -322, 116, 14, tone.light, { opacity: 0.9 });
    p.path(box(-120, -14, 240, 14), '#FFF4E8', { opacity: 0.55 });
  });
  // Label and hat need a group of their own with the same shift, because inside glassJar() the
  // outline would cut off the hat, and the gleams would lie over the paper.
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.path('M-70 -216H76V-62H-70Z', tone.dark, { opacity: 0.5, blur: 4 });
    p.path('M-76 -222Q0 -216 76 -222V-66Q0 -60 -76 -66Z', p.linear(-70, 0, 70, 0, [0, '#FFFDF2'], [0.7, '#F8EBD2'], [1, '#D8C0A8']));
    p.path('M-67 -213Q0 -207 67 -213V-75Q0 -69 -67 -75Z', 'none', { stroke: tone.base, strokeWidth: 3, opacity: 0.7 });
    p.group({ transform: 'translate(0 -142) scale(1.3)' }, () => fruit(p, kind, tone));
    // Lifted by 60, the string's ends come from -303 to -363, just above the glass, whose top is
    // at -352. The frill hangs from there over the jar's shoulders.
    p.group({ transform: 'translate(0 -60)' }, () => clothHat(p, tone.hat));
  });
}

/** On the counter, as for a photograph. */
function fourJams(s) {
  const { p } = s;
  s.place('cafe/day.svg', { zoom: 1.7, at: [700, 640], blur: 9 });
  s.ground(() => {
    p.glow(420, 520, 620, 620, '#FFE6B0', 0.5);
    table(p, 1010, { base: '#C88A54', dark: '#6A3A2C', light: '#F2C48A' });
    p.path('M0 1004H1620V1016H0Z', '#FFE2B0', { opacity: 0.8 });
  });
  // The feet stand at x = 428, 683, 938 and 1193. That leaves 19 units between the glasses, but
  // the frills are wider and overlap, so each jar's hat lies over that of its left neighbour.
  ['strawberry', 'apricot', 'blackcurrant', 'gooseberry'].forEach((kind, i) => jam(p, [428 + i * 255, 1150], kind));
  s.shine('breathes', 560, 760, 420, 420, '#FFF0C8', 0.22);
  s.sink('#2A1220', 0.7);
}

/** A key has come in the solicitor's post. */
function keyInJar(s) {
  const { p } = s, brass = (x1, y1, x2, y2) => p.linear(x1, y1, x2, y2, [0, '#FFE9A8'], [0.45, '#D9A24C'], [1, '#7E4E2A']);
  s.ground(() => {
    // His office, on a wet day.
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 900, [0, '#4A5A58'], [0.5, '#33444C'], [1, '#1E2A3A']));
    p.group({ blur: 9 }, () => {
      p.path('M300 60H760V760H300Z', '#8A6A4C'); p.path('M330 90H730V730H330Z', p.linear(0, 90, 0, 730, [0, '#8FA6BC'], [1, '#D4DCDC'])); p.path('M522 90H538V730H522ZM330 400H730V416H330Z', '#8A6A4C');
      const tones = ['#8A3A3A', '#3E5A78', '#A87A3C', '#4A6A4C', '#6A4460'];
      // A book's top drops by i * 37 % 50 and its height shrinks by as much, so its foot stays on
      // the shelf at y + 210. For i = 1 the drop is 37: it starts at y + 57 and is 153 high. Steps
      // of three through five colours keep neighbours different.
      for (const [row, y] of [90, 330, 570].entries()) { p.path(box(900, y + 210, 640, 22), '#6A4430'); for (let x = 920, i = row; x < 1500; x += 46, i++) p.path(box(x, y + 20 + i * 37 % 50, 40, 190 - i * 37 % 50), tones[(i * 3 + row) % 5]); }
    });
    table(p, 960, { base: '#7A4430', dark: '#341C28', light: '#B87048' });
    p.path('M180 1060L1440 1060L1600 1420L20 1420Z', p.linear(0, 1060, 0, 1420, [0, '#3E7A62'], [1, '#1E4A44'])); p.path('M206 1076L1414 1076L1560 1404L60 1404Z', 'none', { stroke: '#D8B060', strokeWidth: 5, opacity: 0.8 });
    p.glow(560, 1060, 700, 300, '#E4F0F0', 0.35);
  });
  p.ellipse(870, 1216, 270, 44, '#0E2020', { opacity: 0.6, blur: 12 });
  // Its envelope lies under it.
  p.path('M1000 1120L1370 1092L1450 1250L1060 1290Z', p.linear(1000, 1100, 1450, 1290, [0, '#FFF6E4'], [1, '#C8B49C'])); p.path('M1000 1120L1252 1196L1370 1092', 'none', { stroke: '#A88E7C', strokeWidth: 6 }); p.ellipse(1248, 1190, 38, 28, '#A82A38'); p.ellipse(1240, 1184, 24, 16, '#E0606A', { opacity: 0.7 });
  glassJar(p, [770, 1226], 2.15, () => {
    p.path(box(-120, -360, 240, 360), p.linear(-118, 0, 118, 0, [0, '#DCEAEC', 0.5], [0.5, '#8FB0B4', 0.2], [1, '#E4F0F0', 0.5]));
    p.group({ transform: 'translate(4 -156) rotate(-23) scale(-1 1)' }, () => {
      // It is held by a clover's leaf with a heart cut out.
      const bow = 'M0 -152C29 -152 48 -135 48 -112C48 -96 38 -86 24 -81C29 -67 19 -55 0 -55C-19 -55 -29 -67 -24 -81C-38 -86 -48 -96 -48 -112C-48 -135 -29 -152 0 -152ZM0 -135C-16 -135 -24 -128 -24 -119C-24 -109 -15 -107 -9 -109C-16 -99 -10 -88 0 -88C10 -88 16 -99 9 -109C15 -107 24 -109 24 -119C24 -128 16 -135 0 -135Z';
      // The even-odd rule cuts the heart out of the bow. The shank is a separate path under the
      // default rule, since its collar crosses it, and even-odd would make a hole there.
      const shapes = (fill, dx, dy) => p.group({ transform: `translate(${dx} ${dy})` }, () => { p.path(bow, fill, { fillRule: 'evenodd' }); p.path('M-9 -60h18v182h-18ZM9 68h36v16h-14v10h14v22h-36ZM-17 -54h34v12h-34Z', fill); });
      shapes('#5A3E30', 4, 4); shapes(brass(-40, -150, 40, 120), 0, 0);
      p.path('M-41 -112q2 -26 36 -32M-4 -34V108', 'none', { stroke: '#FFFBE4', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.85 });
    });
    p.path(box(-120, -16, 240, 16), '#FFFFFF', { opacity: 0.45 });
  });
  // One can still read what was in it.
  p.group({ transform: 'translate(770 1226) scale(2.15)' }, () => {
    p.path('M-112 -396H112Q120 -396 120 -386V-346H-120V-386Q-120 -396 -112 -396Z', brass(-120, -396, 120, -346));
    for (let x = -112; x <= 112; x += 14) p.path(`M${x} -390V-350`, 'none', { stroke: '#8A5A30', strokeWidth: 3, opacity: 0.5 });
    p.path('M-120 -350H120', 'none', { stroke: '#6A4028', strokeWidth: 5 }); p.path('M-104 -392H60', 'none', { stroke: '#FFF6D0', strokeWidth: 4, opacity: 0.9 });
    // At scale 1 the fruit spans about -36 to 34, which fits this scrap of label, 92 high.
    p.group({ transform: 'translate(-50 -66) rotate(-5) scale(1)' }, () => { p.path('M-44 -46H44V46H-44Z', '#F8EBD2', { opacity: 0.94 }); fruit(p, 'strawberry', berries.strawberry); });
  });
  s.shine('breathes', 620, 640, 420, 520, '#E8F4F4', 0.16);
  s.sink('#101C28', 0.75);
}

export const jars = {
  // "Your grandmother insisted on the jar."
  'ferry/jar': { draw: keyInJar },

  // She puts them down very straight, like people in a photograph.
  'cafe/four': { draw: fourJams },
};
