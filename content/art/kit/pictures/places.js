/*
 * Paints scenery from flat shapes, back to front, so whatever is drawn later covers what came
 * before. The table exported at the end maps a picture's name to a draw function, which gets the
 * scene `s` and passes its painter `p` on to the functions above. Some entries paint a picture
 * whole, others call `s.place` with an existing drawing and add their shapes in its callback.
 * Positions are fixed numbers, so shapes that belong together must be moved together, even where
 * they stand in different functions. The larger scenes take their irregularities from one numbered
 * `dice` sequence, so the order of the calls is part of the picture.
 */
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { wetStones } from './fog.js';
import { lighthouse } from '../lighthouse.js';
import { hers, mug } from '../things.js';
import { flagstones } from './land.js';

/**
 * `night` is spread into the two lighthouse entries seen after dark, where it becomes their
 * `light` field; `oak` only colours the table.
 */
const night = { light: [0.66, 0.58, 0.86] }, oak = { base: '#A0633F', dark: '#4A2A30', light: '#D6935C' };

/** The table in the keeper's cottage; the fire is on its right. */
function table(p) {
  // The outer legs end at 1306 and the middle one at 1350, which brings it nearer to us. All three
  // start at 1150, behind the edge of the top, so they have to be painted before it.
  for (const [x, foot] of [[650, 1306], [950, 1306], [800, 1350]]) {
    p.ellipse(x, foot, 34, 9, '#3A1A2E');
    p.path(`M${x - 15} 1150L${x - 9} ${foot}H${x + 9}L${x + 15} 1150Z`, p.linear(x - 15, 0, x + 15, 0, [0, oak.dark], [1, '#8A5238']));
  }
  // The edge of the top: its lower curve has the same radii, 225 and 52, as the ellipse painted
  // next, and lies 22 lower. Change one and the edge is no longer equally thick all round.
  p.path('M575 1140V1162A225 52 0 0 0 1025 1162V1140Z', p.linear(575, 0, 1025, 0, [0, '#3E2430'], [0.8, '#8A5238'], [1, oak.light]));
  p.ellipse(800, 1140, 225, 52, p.linear(575, 0, 1025, 0, [0, '#6E4238'], [0.6, oak.base], [1, oak.light]));
  for (const [y, w] of [[1114, 150], [1134, 210], [1156, 190]]) p.brush([[800 - w, y], [800, y + 3], [800 + w, y]], '#6E4238', 3);
}

/** A book of accounts that lies open, and is as wide as `size`. */
function ledger(p, [x, y], size, angle) {
  // The book is drawn about 200 units wide around its middle and then scaled, lines included: a
  // `size` of 190 gives a factor of 0.95.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size / 200})` }, () => {
    p.path('M-104 22L-84 -30H84L104 22Z', '#2C4A44');
    // Both pages come from the same numbers, with `side` turning the sign of x. Only the tone
    // differs, the left page being the darker.
    for (const side of [-1, 1]) {
      p.path(`M0 14Q${side * 50} -4 ${side * 98} 14L${side * 80} -32Q${side * 42} -44 0 -30Z`, side < 0 ? '#E8D9BC' : '#FBEFD2');
      // The four lines grow longer towards the reader, as the page does: the first ends at 76 and
      // the last at 76 + 3 * 5 = 91.
      for (const k of [0, 1, 2, 3]) p.stroke([[side * (12 + k), -22 + k * 9], [side * (76 + k * 5), -25 + k * 9]], '#7A6A78', 2.6);
      p.stroke([[side * 58, -34], [side * 70, 6]], '#B8484C', 2);
    }
  });
}

/** Behind the café: its wall, the gutter that runs over, and the beam above the roofs. */
function yard(p) {
  // One sequence serves the reflections on the stones and then the water from the gutter. A call
  // added or removed in the first changes every drop in the second.
  const random = dice(6);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 420, [0, '#14163A'], [1, '#4A4A7E']));
  for (const [x, y, w] of [[300, 90, 700], [1150, 170, 620], [560, 250, 800]]) p.ellipse(x, y, w / 2, 30, '#5A5A90', { opacity: 0.4, blur: 18 });
  // Both arms of the beam are in one group, so that they move together. The roofs are painted
  // afterwards and hide what passes behind them.
  p.group({ id: 'beam' }, () => {
    // It ends before the picture does, since it turns as a whole.
    for (const reach of [-1120, 410]) p.path(`M1180 262L${1180 + reach} ${262 - Math.abs(reach) / 10}V${274 + Math.abs(reach) / 15}L1180 274Z`, p.linear(1180, 0, 1180 + reach, 0, [0, '#FFE9AE', 0.85], [0.5, '#FFE2A0', 0.3], [0.85, '#FFE2A0', 0.05], [1, '#FFE2A0', 0]), { blur: 7 });
  });
  // Other people's roofs, and our own.
  p.path('M0 380L170 250L330 380L450 300L600 400H980L1090 290L1230 390L1400 280L1620 420V620H0Z', '#2A2550');
  for (const [x, y] of [[160, 318], [1088, 352], [1400, 346]]) p.path(`M${x - 13} ${y}H${x + 13}V${y + 30}H${x - 13}Z`, '#FFD98A');
  p.path('M640 300H720V470H640Z', '#4A3050');
  p.path('M0 440L90 410H1530L1620 440V560H0Z', p.linear(0, 410, 0, 560, [0, '#5E4468'], [1, '#33264C']));
  // Every second row is shifted by 32, half a tile, so that the joints don't stand above one
  // another.
  for (let row = 0; row < 4; row++) for (let x = -20 + row % 2 * 32; x < 1620; x += 64) p.path(`M${x} ${432 + row * 30}q32 26 64 0`, 'none', { stroke: '#241A3C', strokeWidth: 5 });
  // Bricks of 114 by 30 with joints of 6. The second course is shifted by 60, half the width of
  // the pattern: the bricks at -57 and 63 are cut by its edges, and their halves meet where the
  // pattern repeats.
  p.path('M0 560H1620V1240H0Z', p.pattern(120, 72, '<rect width="120" height="72" fill="#2E2142"/><rect x="3" y="3" width="114" height="30" fill="#5C3F58"/><rect x="-57" y="39" width="114" height="30" fill="#533A56"/><rect x="63" y="39" width="114" height="30" fill="#644560"/>'));
  // Darkens the wall above and below and leaves it lighter in between. It has to come before the
  // door and the window, or their light would be dimmed as well.
  p.path('M0 560H1620V1240H0Z', p.linear(0, 560, 0, 1240, [0, '#181030', 0.75], [0.35, '#181030', 0.15], [1, '#181030', 0.5]));
  // The bakery's back door, half open, and its window.
  p.path('M500 720H790V1240H500Z', '#2A1C34');
  p.path('M524 744H766V1240H524Z', p.linear(0, 744, 0, 1240, [0, '#FFE2A0'], [0.6, '#F2A95C'], [1, '#B86A48']));
  // The leaf covers the left 140 of the opening's 242. Its free edge comes down to 1262, past the
  // sill at 1240, which makes it stand open towards us.
  p.path('M524 744L664 770V1262L524 1240Z', p.linear(524, 0, 664, 0, [0, '#1F4E52'], [1, '#3C8680']));
  p.path('M552 800L638 812V950L552 944Z', '#FFD98A');
  p.path('M594 806V947M552 872L638 880', 'none', { stroke: '#1F4E52', strokeWidth: 7 });
  p.path('M940 760H1190V990H940Z', '#2A1C34');
  p.path('M958 778H1172V972H958Z', p.linear(0, 778, 0, 972, [0, '#FFE9B8'], [1, '#F0A858']));
  for (const x of [990, 1050, 1112]) p.ellipse(x, 950, 34, 22, '#A8623C');
  p.path('M1065 778V972M958 872H1172', 'none', { stroke: '#4A2E40', strokeWidth: 10 });
  p.path('M926 986H1204V1008H926Z', '#7A5A70');
  p.glow(650, 1000, 420, 420, '#FFC36A', 0.3);
  p.glow(1065, 880, 330, 300, '#FFC36A', 0.26);
  // Wet stones, which hold the light of both.
  p.path('M0 1240H1620V1920H0Z', p.linear(0, 1240, 0, 1920, [0, '#3E3560'], [1, '#171230']));
  flagstones(p, 1242, () => [-40, 1660], ['#1C1638', '#453B6C', '#564C80'], { foot: '#120E2A', seed: 6 });
  p.path('M524 1246H766L860 1480H420Z', p.linear(0, 1246, 0, 1480, [0, '#FFC07A', 0.5], [1, '#FFC07A', 0])); p.glow(1065, 1310, 260, 70, '#FFC07A', 0.36);
  // Nine strokes under the door and nine under the window, which get narrower and fainter on their
  // way down: the opacity goes from 0.6 to 0.6 - 8 * 0.055 = 0.16. The door is at 646 and the
  // window at 1065, so these go with the shapes above.
  for (const [x, w] of [[646, 110], [1065, 90]]) for (let i = 0; i < 9; i++) { const k = w * (1 - i * 0.07) * (0.6 + random() * 0.5); p.brush([[x - k, 1262 + i * 30], [x, 1266 + i * 30], [x + k, 1262 + i * 30]], '#FFCF8A', 11, undefined, { opacity: +(0.6 - i * 0.055).toFixed(2) }); }
  // The gutter, its pipe, and a butt that has been full for hours.
  p.path('M0 548H1620V586Q1620 600 1600 600H20Q0 600 0 586Z', p.linear(0, 548, 0, 600, [0, '#8E8AB4'], [0.4, '#5A567E'], [1, '#2A2648']));
  // `cloth` does for metal here, and for wood on the next line; the colours make the difference.
  // `from` and `to` are the left and right edges of the pipe, so the shading runs across it.
  cloth(p, { base: '#5A567E', dark: '#2A2648', light: '#9A96C0' }, [[1262, 590, 'c'], [1302, 590, 'c'], [1302, 1040, 'c'], [1262, 1040, 'c']], { from: [1262, 0], to: [1302, 0], rim: false });
  cloth(p, { base: '#7A4C44', dark: '#33202E', light: '#B07A5A' }, [[1190, 1050, 'c'], [1374, 1050, 'c'], [1390, 1160], [1372, 1290, 'c'], [1192, 1290, 'c'], [1174, 1160]], { from: [1180, 0], to: [1390, 0], rim: false });
  // The hoops have the same width from end to end, because the function gives 1 at every point of
  // the stroke.
  for (const y of [1092, 1240]) p.brush([[1178, y], [1282, y + 12], [1386, y]], '#2E2A44', 17, () => 1);
  // The water stands at 1050, level with the upper edge of the butt, and is painted after the wood
  // so that it covers that edge.
  p.ellipse(1282, 1050, 92, 17, '#8FA4D6');
  const water = { stroke: '#D6E4FF', strokeLinecap: 'round' };
  // Forty threads of water, 41 apart with up to 22 of chance, reach across all 1620. Each turn
  // takes five numbers from the sequence: three for place and length, two for the broken piece
  // below.
  for (let i = 0; i < 40; i++) {
    const x = 24 + i * 41 + random() * 22, y = 604 + random() * 30, l = 26 + random() * 90;
    // The thread breaks off and goes on further down. One that starts at 610 and is 80 long ends
    // at 690, and its next piece begins somewhere between 750 and 1050.
    p.path(`M${x.toFixed(0)} ${y.toFixed(0)}v${l.toFixed(0)}M${x.toFixed(0)} ${(y + l + 60 + random() * 300).toFixed(0)}v${(14 + random() * 40).toFixed(0)}`, 'none', { ...water, strokeWidth: 4, opacity: 0.55 });
    p.path(`M${(x - 13).toFixed(0)} 1250q13 -20 26 0`, 'none', { ...water, strokeWidth: 3, opacity: 0.5 });
  }
  // Flour that has been delivered.
  for (const [x, y, lean] of [[300, 1300, -4], [452, 1308, 5], [372, 1196, 8]]) p.group({ transform: `translate(${x} ${y}) rotate(${lean})` }, () => {
    // The sack stands on its own zero point, so that the group can lean it about its foot. The
    // third one is painted last, and higher up, and so lies over the necks of the other two.
    cloth(p, { base: '#A89AA8', dark: '#4E4468', light: '#DCCEC8' }, [[-74, 0, 'c'], [-84, -70], [-56, -122], [-22, -134, 'c'], [-34, -164], [0, -152], [34, -164], [22, -134, 'c'], [56, -122], [84, -70], [74, 0, 'c']], { from: [-84, -150], to: [84, 0], rim: false, folds: [[[-20, -128], [-34, -80], [-30, -20]], [[24, -128], [40, -70], [34, -16]]] });
    p.brush([[-24, -134], [0, -128], [24, -134]], '#7A4C44', 9, () => 1);
  });
}

/** Under the lamp opposite the restaurant: one sees the counter, and the cook, and the clock over the stove. */
function underTheLamp(p) {
  // The sixteen windows take the first numbers, then the street, then the reflections on it. With
  // another number of windows, or of rows of cobbles, everything after them looks different.
  const random = dice(11);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 960, [0, '#1E1838'], [1, '#3E2E52']));
  // Brick, up to the second floor, with a drainpipe and a sign.
  p.path('M0 0H1620V930H0Z', p.pattern(96, 56, '<rect width="96" height="56" fill="#2A2044"/><rect x="2" y="2" width="92" height="24" fill="#453358"/><rect x="-46" y="30" width="92" height="24" fill="#3E2E54"/><rect x="50" y="30" width="92" height="24" fill="#4C385C"/>'));
  p.path('M0 0H1620V930H0Z', p.linear(0, 0, 0, 930, [0, '#100C24', 0.7], [0.7, '#1A1230', 0.15], [1, '#1A1230', 0.5]));
  for (let row = 0; row < 2; row++) for (let i = 0; i < 8; i++) {
    // A window is lit when its number is below 0.3, which is a little less than one in three on
    // average.
    const x = 50 + i * 200, y = 30 + row * 222, isLit = random() < 0.3;
    p.path(`M${x - 12} ${y - 12}H${x + 116}V${y + 162}H${x - 12}Z`, '#241B38');
    // Lit panes fade from top to bottom; dark ones go from corner to corner.
    p.path(`M${x} ${y}H${x + 104}V${y + 150}H${x}Z`, isLit ? p.linear(0, y, 0, y + 150, [0, '#FFD890'], [1, '#D98A50']) : p.linear(x, y, x + 104, y + 150, [0, '#2E3560'], [0.5, '#191634'], [1, '#14102A']));
    // Two curtains, each the mirror image of the other about the middle of the pane at x + 52.
    // Only lit windows show them.
    if (isLit) { p.path(`M${x} ${y}H${x + 34}Q${x + 30} ${y + 90} ${x + 6} ${y + 150}H${x}ZM${x + 104} ${y}H${x + 72}Q${x + 76} ${y + 90} ${x + 98} ${y + 150}H${x + 104}Z`, '#B8584C'); p.glow(x + 52, y + 80, 150, 150, '#FFC46E', 0.3); }
    p.path(`M${x + 52} ${y}V${y + 150}M${x} ${y + 70}H${x + 104}`, 'none', { stroke: '#5E4A72', strokeWidth: 8 });
    p.path(`M${x - 20} ${y + 156}H${x + 124}V${y + 172}H${x - 20}Z`, '#7A6488');
  }
  p.path('M1290 0H1312V930H1290Z', p.linear(1290, 0, 1312, 0, [0, '#7A6C94'], [1, '#2A2242']));
  // The restaurant.
  p.path('M148 548H1032V936H148Z', '#241A30');
  p.path('M170 560H1010V930H170Z', p.linear(0, 560, 0, 930, [0, '#FFE6AC'], [1, '#E89A58']));
  p.path('M170 560H1010V640H170Z', '#F7CF92');
  // Tiles behind the stove, pans on their hooks, and a hood.
  for (let y = 656; y < 850; y += 26) p.path(`M170 ${y}H1010`, 'none', { stroke: '#E8A868', strokeWidth: 3, opacity: 0.7 });
  for (let x = 196; x < 1010; x += 52) p.path(`M${x} 640V850`, 'none', { stroke: '#E8A868', strokeWidth: 3, opacity: 0.7 });
  p.path('M630 560H830L866 660H594Z', p.linear(594, 0, 866, 0, [0, '#C8A08A'], [1, '#7A5252']));
  for (const x of [224, 272, 318, 364]) { p.path(`M${x} 652V684`, 'none', { stroke: '#5A3038', strokeWidth: 5 }); p.ellipse(x, 702, 19, 19, '#8A4C3C', { stroke: '#5A3038', strokeWidth: 4 }); }
  p.ellipse(552, 690, 44, 44, '#FFF8EA', { stroke: '#5A3038', strokeWidth: 9 });
  // The long hand points straight up and the short one about 115 degrees round from there, so it
  // is close to four o'clock.
  p.path('M552 690V662M552 690L569 698', 'none', { stroke: '#3A2430', strokeWidth: 6, strokeLinecap: 'round' });
  p.path('M620 740H850V860H620Z', p.linear(0, 740, 0, 860, [0, '#8E8494'], [1, '#4A3C4C']));
  for (const x of [660, 736, 810]) { p.path(`M${x - 24} 740V712H${x + 24}V740Z`, '#4A2E40'); for (const k of [-7, 7]) p.stroke([[x + k, 704], [x + k - 7, 684], [x + k + 5, 664]], '#FFF8EC', 6, { opacity: 0.55 }); }
  // The cook is painted between the stove and the counter. The counter hides him from 850 down,
  // and the pavement and the street, which come later, hide whatever reaches below the window.
  somebody(p, [388, 1010], 0.36, 'guest-chef', { flip: true });
  p.path('M170 850H1010V930H170Z', p.linear(0, 850, 0, 930, [0, '#9A5844'], [1, '#5A3038']));
  p.path('M170 846H1010V860H170Z', '#E2A070');
  for (const x of [250, 340, 860, 940]) p.path(`M${x} 846v-34h30v34z`, '#FFF6E6');
  // Two stools, where nobody sits at this hour.
  for (const x of [300, 900]) { p.ellipse(x, 884, 34, 9, '#B8404C'); p.path(`M${x} 890V930`, 'none', { stroke: '#3A2238', strokeWidth: 9 }); }
  // The frame comes after everything inside, so the room lies behind it; the pale streak on the
  // glass comes later still.
  p.path('M450 560V930M730 560V930M166 556H1014V934H166Z', 'none', { stroke: '#3A2238', strokeWidth: 14 });
  p.fill([[180, 570, 'c'], [300, 570, 'c'], [190, 860, 'c'], [180, 860, 'c']], '#FFFFFF', { opacity: 0.16 });
  // The strips are 63 wide above and 64 below, so the awning spreads a little, from 150 to 1032 at
  // the top and from 142 to 1038 at the bottom. The right edge of a strip is the left edge of the
  // next one; both steps must stay equal to the widths, or gaps open.
  for (let i = 0; i < 14; i++) p.path(`M${150 + i * 63} 480H${213 + i * 63}L${206 + i * 64} 580Q${174 + i * 64} 606 ${142 + i * 64} 580Z`, p.linear(0, 480, 0, 600, i % 2 ? [0, '#FFF6EA'] : [0, '#D0525A'], i % 2 ? [1, '#C4AEB4'] : [1, '#82283C']));
  // The shadow of the awning, which falls on the glass and fades out within 40.
  p.path('M140 600H1050V640H140Z', p.linear(0, 600, 0, 640, [0, '#2A1828', 0.5], [1, '#2A1828', 0]));
  p.glow(590, 760, 700, 420, '#FFC36A', 0.3);
  // The far pavement, the street, its rails, and all the light that lies on them.
  p.path('M0 926H1620V966H0Z', p.linear(0, 926, 0, 966, [0, '#7A6688'], [1, '#4A3C60']));
  p.path('M0 960H1620V1260H0Z', p.linear(0, 960, 0, 1260, [0, '#3A3054'], [1, '#1C1836']));
  // The rows of cobbles grow towards us. `y` moves on by the old height before `h` grows by 9 per
  // cent: 974, then 985.9, then about 998.9. Each row starts up to one stone to the left of the
  // picture, so that the joints don't line up.
  for (let y = 974, h = 7; y < 1256; y += h * 1.7, h *= 1.09) { let d = ''; for (let x = -random() * h * 4; x < 1640; x += h * 4) d += `M${x.toFixed(0)} ${y.toFixed(0)}q${(h * 1.8).toFixed(1)} ${(-h).toFixed(1)} ${(h * 3.6).toFixed(1)} 0`; p.path(d, 'none', { stroke: '#56497A', strokeWidth: +(h * 0.3).toFixed(1), opacity: 0.7 }); }
  // Seventeen strokes for each light, from 972 down to 1244, while the opacity falls from 0.6 to
  // 0.18. They come before the rails, which stay bright on top of them.
  for (const [x, w, tone] of [[310, 120, '#FFC78A'], [590, 130, '#FFD49A'], [870, 120, '#FFC78A'], [1080, 60, '#FFE6B0']]) for (let i = 0; i < 17; i++) { const k = w * (0.5 + random() * 0.7); p.brush([[x - k, 972 + i * 17], [x + (random() - 0.5) * 20, 975 + i * 17], [x + k, 972 + i * 17]], tone, 9, undefined, { opacity: +(0.6 - i * 0.026).toFixed(2) }); }
  // Two tracks, the nearer one with thicker rails and a wider gap, 30 instead of 20. Each rail is
  // a light strip with a dark one of the same height right under it.
  for (const [y, w] of [[1036, 5], [1056, 6], [1140, 8], [1170, 9]]) { p.path(`M0 ${y}H1620V${y + w}H0Z`, '#C4BCDC'); p.path(`M0 ${y + w}H1620V${y + w * 2}H0Z`, '#120E24'); }
  // This side: the kerb, with newer stones, slabs, and what heels have left in the tar between them.
  wetStones(p, 1290, 700, ['#5A4E78', '#524670', '#2A2248', '#C4B4D4'], { foot: '#15102A', seed: 6, lights: [[1080, 1420, 260, '#FFD890'], [590, 1330, 200, '#FFB870']] });
  // The kerbstones are 230 long and 236 apart, which leaves a joint of 6. The fifth and the sixth
  // are the new ones, from 884 to 1350, where the lamp stands.
  for (let i = 0; i < 8; i++) { const isNew = i === 4 || i === 5; p.path(`M${i * 236 - 60} 1244H${i * 236 + 170}V1286H${i * 236 - 60}Z`, p.linear(0, 1244, 0, 1286, [0, isNew ? '#E4DCEC' : '#A498BC'], [1, isNew ? '#A89CB8' : '#665A80'])); p.path(`M${i * 236 - 60} 1286H${i * 236 + 170}V1304H${i * 236 - 60}Z`, '#3A3054'); }
  p.glow(1080, 1350, 520, 150, '#FFD890', 0.55);
  for (const [x, y] of [[964, 1342], [1002, 1338], [930, 1360], [972, 1368], [1016, 1362], [1040, 1380], [950, 1388]]) p.ellipse(x, y, 8, 4, '#14102A');
  // The lamp, with a bill for a lost cat.
  const iron = p.linear(1040, 0, 1124, 0, [0, '#8E86B0'], [0.35, '#3A3458'], [1, '#151028']);
  p.ellipse(1094, 1318, 92, 15, '#120C24', { opacity: 0.6, blur: 6 });
  p.path('M1062 330H1098L1104 1290H1056Z', iron);
  p.path('M1030 1318Q1036 1240 1056 1200H1104Q1124 1240 1130 1318Z', iron);
  for (const y of [372, 1060, 1196]) p.path(`M1046 ${y}H1114V${y + 20}H1046Z`, iron);
  p.path('M1034 330L1016 180H1144L1126 330Z', p.linear(0, 180, 0, 330, [0, '#FFF6D0'], [1, '#FFCF7A']));
  p.path('M1034 330L1016 180M1126 330L1144 180M1080 180V330M1026 334H1134', 'none', { stroke: '#241E40', strokeWidth: 11 });
  p.path('M1000 184L1080 96L1160 184Z', '#2E284C');
  p.glow(1080, 250, 520, 520, '#FFE2A0', 0.55);
  // The cone of light spreads from 120 wide under the lamp to 680 on the ground, with its middle
  // at 1080 all the way. It is painted before the bill, which would otherwise lie behind the haze.
  p.fill([[1020, 340, 'c'], [1140, 340, 'c'], [1420, 1340, 'c'], [740, 1340, 'c']], p.linear(0, 340, 0, 1340, [0, '#FFE2A0', 0.26], [1, '#FFE2A0', 0.02]), { blur: 14 });
  // From here on, zero is the middle of the bill, and the whole sheet is tilted with it.
  p.group({ transform: 'translate(1080 800) rotate(-4)' }, () => {
    p.path('M-82 -108H96V120L78 126H-82Z', '#1A1430', { opacity: 0.5 });
    p.path('M-88 -116H88V112L70 118H-88Z', p.linear(0, -116, 0, 118, [0, '#FFF6E0'], [1, '#D8C6B4']));
    // Ginger, one white sock.
    p.fill([[-50, 62, 'c'], [-48, 20], [-50, -20], [-46, -78, 'c'], [-20, -50], [20, -50], [46, -78, 'c'], [50, -20], [48, 20], [50, 62, 'c']], p.linear(0, -70, 0, 60, [0, '#F2A04A'], [1, '#C8682C']));
    // The middle stripe is the longest: it ends at -26, and the outer two at -26 - 7 = -33.
    for (const k of [-14, 0, 14]) p.path(`M${k} -50V${-26 - Math.abs(k) * 0.5}`, 'none', { stroke: '#A04C20', strokeWidth: 6, strokeLinecap: 'round' });
    p.path('M22 36H48V62H22Z', '#FFFFFF');
    p.ellipse(0, 16, 22, 15, '#FFE6C8');
    for (const side of [-1, 1]) {
      p.ellipse(side * 20, -10, 9, 11, '#3E7A4C');
      p.ellipse(side * 20, -10, 3, 9, '#1A1430');
      p.path(`M${side * 12} 16L${side * 66} 8M${side * 12} 20L${side * 64} 28`, 'none', { stroke: '#8A6A5C', strokeWidth: 3 });
    }
    p.ellipse(0, 8, 6, 4, '#D86A6A');
    p.path('M-62 72H62', 'none', { stroke: '#8A7A86', strokeWidth: 5 });
    // Strips with a number, cut apart along the bottom.
    for (let k = 0; k < 8; k++) {
      // Eight strips of 22 make up the whole width of 176, from -88 to 88.
      const x = -88 + k * 22;
      // The first strip begins at the edge of the sheet, where there's nothing to cut, so zero is
      // left out.
      if (k) p.path(`M${x} 84V116`, 'none', { stroke: '#4A3E5C', strokeWidth: 2.5 });
      p.path(`M${x + 11} 89V111`, 'none', { stroke: '#8A7A86', strokeWidth: 5, strokeDasharray: '4 3' });
    }
    for (const x of [-70, 72]) p.ellipse(x, -102, 6, 6, '#B8404C');
  });
}

/** A gown on its stand, 600 high; `at` is where it stands. */
export function gown(p, [x, y], size, [base, dark, light, sash]) {
  // Zero is the foot of the stand and the gown goes up from there into negative y, so scaling
  // keeps it on the floor. The four colours are taken by position: base, dark, light, sash.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(10, 2, 130, 14, '#6A4048');
    p.path('M0 -80V-10M0 -14L-52 4M0 -14L52 4', 'none', { stroke: '#3E2336', strokeWidth: 13, strokeLinecap: 'round' });
    p.path('M-16 -590Q0 -612 16 -590L20 -520H-20Z', p.linear(-18, 0, 20, 0, [0, '#F2E0CE'], [1, '#B89A92']));
    p.ellipse(0, -598, 19, 8, '#7A4A3C');
    // The skirt widens from 80 at the waist to 300 at the hem. Its upper edge lies at -350, a
    // little above the lower edge of the bodice, so the two overlap and no gap shows.
    const skirt = [[-40, -350, 'c'], [-74, -270], [-120, -130], [-150, -44, 'c'], [-100, -30], [-50, -42], [0, -28], [52, -42], [104, -30], [150, -46, 'c'], [120, -130], [74, -270], [40, -350, 'c']];
    p.fill(skirt, p.linear(-150, 0, 150, 0, [0, light], [0.4, base], [1, dark]));
    // The folds begin at the waist with no width and open towards the hem: a quarter of the way
    // down, a fold of 13 is 13 * 0.25 ** 0.7, or about 5, wide.
    for (const [u, v, w] of [[-14, -96, 13], [-4, -46, 17], [6, 4, 15], [16, 56, 19], [24, 104, 15]]) p.brush([[u, -336], [(u + v) / 2 + 2, -190], [v, -40]], dark, w, t => t ** 0.7);
    for (const [u, v] of [[-22, -118], [-8, -68], [2, -22], [12, 32]]) p.brush([[u, -320], [(u + v) / 2, -190], [v, -46]], light, 7, t => t ** 0.8);
    p.fill([[-58, -528, 'c'], [-30, -500], [0, -488], [30, -500], [58, -528, 'c'], [66, -450], [40, -346, 'c'], [0, -338], [-40, -346, 'c'], [-66, -450]], p.linear(-66, 0, 66, 0, [0, light], [0.45, base], [1, dark]));
    for (const side of [-1, 1]) {
      // The left sleeve is light and the right one dark, as in the gradients of skirt and bodice.
      p.ellipse(side * 72, -498, 31, 37, side < 0 ? light : dark);
      p.brush([[side * 24, -490], [side * 30, -420], [side * 16, -346]], dark, 6);
    }
    p.brush([[-50, -506], [0, -482], [50, -506]], '#FFF4E2', 8, () => 1);
    // The sash covers the seam between bodice and skirt, so it has to come after both.
    p.brush([[-42, -348], [0, -338], [42, -348]], sash, 17, () => 1);
    p.brush([[10, -342], [22, -270], [14, -200]], sash, 15);
    p.brush([[-146, -54], [-50, -52], [52, -52], [146, -56]], sash, 8, () => 1);
  });
}

/** Under the roof: a stove the size of a hat, and nine gowns that are waiting to be somebody. */
export function sewing(p, isNight) {
  // One set of four colours for each gown, in the order that `gown` takes them. The first six are
  // for the row at the back, the last three for the gowns in front; with a set missing, `gown`
  // would throw when it takes the colours apart.
  const tones = [['#2F7F86', '#1B4A5E', '#6CBCB8', '#F0C25C'], ['#B9802E', '#7A4A2C', '#EBC070', '#8C3F60'], ['#7C3F8C', '#4A2360', '#B482C4', '#F0C25C'], ['#C8505A', '#7E2840', '#F0948C', '#FFF0DC'], ['#5C7A4A', '#34502F', '#A2C082', '#E8B0A8'], ['#3F5E9C', '#26366C', '#86A6DC', '#E8DDE8'], ['#D8A8A4', '#9A6470', '#FBE0D2', '#7A3F60'], ['#4A4468', '#28223F', '#8A84B0', '#D8606A'], ['#E4D4B4', '#A68A72', '#FFF8E4', '#2F7F86']];
  // Rolls of cloth on a shelf, patterns on the wall, and ribbons from the beam.
  p.path('M290 600H600V620H290Z', '#7A4A3C');
  // The sum that `reduce` carries along is the left edge of the next roll: the first goes from 300
  // to 344, the second starts at 350, and the last ends at 584, still on the shelf. Thicker rolls
  // are taller too, since `w` also raises the top.
  [['#C8505A', 44], ['#F0C25C', 36], ['#2F7F86', 50], ['#8A84B0', 40], ['#E8DCC4', 46], ['#7C3F8C', 38]].reduce((x, [tone, w]) => { p.path(`M${x} 600V${540 - w}H${x + w}V600Z`, p.linear(x, 0, x + w, 0, [0, tone], [1, '#5A3048'])); p.ellipse(x + w / 2, 540 - w, w / 2, 7, '#F4E4D0'); return x + w + 6; }, 300);
  for (const [x, y, a] of [[1050, 430, -4], [1140, 470, 5]]) p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.path('M-38 -56H38V66H-38Z', '#F6E6CC'); p.path('M-14 -36Q0 -24 14 -36L20 -6L12 4L26 46H-26L-12 4L-20 -6Z', 'none', { stroke: '#A06A62', strokeWidth: 4 }); });
  for (const [x, l, tone] of [[360, 130, '#C8505A'], [392, 170, '#F0C25C'], [424, 110, '#2F7F86'], [1010, 96, '#E8DCC4'], [1190, 120, '#8A84B0']]) p.brush([[x, 306], [x - 9, 306 + l * 0.4], [x + 8, 306 + l * 0.7], [x - 4, 306 + l]], tone, 13, () => 1);
  // The stove, with its pipe.
  p.path('M1262 300H1288V1010H1262Z', p.linear(1262, 0, 1288, 0, [0, '#6E6480'], [1, '#2A2238']));
  // Six gowns, 146 apart and every second one 14 lower, at 0.72 of the full height, or 432. They
  // come before the stove and the larger gowns, which stand in front of them.
  [0, 1, 2, 3, 4, 5].forEach(i => gown(p, [350 + i * 146, 1176 + i % 2 * 14], 0.72, tones[i]));
  p.path('M1206 1176V1206M1344 1176V1206', 'none', { stroke: '#2A2238', strokeWidth: 13, strokeLinecap: 'round' });
  p.path('M1196 1030Q1196 1004 1222 1004H1328Q1354 1004 1354 1030V1180H1196Z', p.linear(1196, 0, 1354, 0, [0, '#6E6480'], [0.4, '#453C58'], [1, '#231C34']));
  p.path('M1220 1060H1330V1136H1220Z', '#1E1628');
  p.path('M1230 1070H1320V1126H1230Z', p.linear(0, 1070, 0, 1126, [0, '#FFB04A'], [1, '#E8643A']));
  for (const x of [1256, 1290]) p.path(`M${x} 1064V1130`, 'none', { stroke: '#1E1628', strokeWidth: 7 });
  p.path('M1184 996H1366V1012H1184Z', '#231C34');
  p.path('M1206 996Q1200 950 1240 946Q1276 950 1272 996Z', '#B8643F');
  p.path('M1212 956Q1238 912 1266 956', 'none', { stroke: '#4A2E2A', strokeWidth: 6 });
  gown(p, [372, 1330], 1, tones[6]);
  gown(p, [556, 1300], 0.94, tones[7]);
  gown(p, [1130, 1310], 0.97, tones[8]);
  // The table, with what she's working on.
  for (const x of [690, 984]) p.path(`M${x - 13} 1120H${x + 13}L${x + 8} 1380H${x - 8}Z`, '#4A2A34');
  p.path('M640 1096H1034L1052 1132H622Z', p.linear(640, 0, 1040, 0, [0, '#C98A5A'], [1, '#7A4A3C']));
  p.path('M622 1132H1052V1150H622Z', '#5A3438');
  // The red cloth is painted after the table, since it lies on the top and hangs down over its
  // front edge.
  p.fill([[820, 1100, 'c'], [900, 1092], [1000, 1100, 'c'], [1018, 1180], [1004, 1290], [960, 1270], [926, 1300], [890, 1262], [868, 1180]], p.linear(820, 0, 1020, 0, [0, '#E8646C'], [0.5, '#C8404E'], [1, '#7E2840']));
  for (const [u, v] of [[890, 900], [930, 930], [972, 966]]) p.brush([[u, 1110], [v + 6, 1190], [v, 1280]], '#8E2A40', 12);
  // A sewing machine, black and gold.
  p.path('M664 1096H806V1080H664Z', '#5A3438');
  p.path('M676 1080V1058H764V1000H706Q684 1000 684 1022V1036H670V1006Q670 976 704 976H780Q796 976 796 994V1080Z', '#241C30');
  p.path('M700 988H774M776 1010V1066', 'none', { stroke: '#F0C25C', strokeWidth: 4 });
  p.ellipse(806, 1016, 11, 28, '#4A4058', { stroke: '#F0C25C', strokeWidth: 3 });
  for (const [x, tone] of [[836, '#4FA3A0'], [864, '#E8C25A'], [892, '#8E6BD6']]) { p.path(`M${x - 9} 1068H${x + 9}V1096H${x - 9}Z`, tone); p.path(`M${x - 12} 1066H${x + 12}M${x - 12} 1097H${x + 12}`, 'none', { stroke: '#B87A54', strokeWidth: 6, strokeLinecap: 'round' }); }
  // Only the candle is added here. The dimmer colours and the glow come from the entry that calls
  // this with `isNight`; by day the argument is left out, and there is no candle.
  if (isNight) {
    p.path('M930 1094V1034H950V1094Z', '#F7EBD2');
    p.fill([[940, 988, 'c'], [951, 1016], [940, 1034], [929, 1016]], '#FFD27A');
  }
}

/** A draughts board that lies on something far away, in the middle of a game. */
function draughts(p, [x, y], width) {
  // Turns a place on the board, with u and v from 0 to 1, into a point of the picture. x is the
  // middle and y the far edge, and the near edge is 1.34 times as wide. For a width of 84 at [532,
  // 848], (0, 0) is [490, 848] and (1, 1) is about [588.3, 873.2].
  const at = (u, v) => [x + (u - 0.5) * width * (1 + 0.34 * v), y + v * width * 0.3];
  // A rectangle on the board, with its four corners put into perspective one by one. Values a
  // little outside 0 to 1 are fine, and the rim uses them.
  const quad = (u, v, w, h) => [at(u, v), at(u + w, v), at(u + w, v + h), at(u, v + h)].map(q => [...q, 'c']);
  const [left, right] = [at(-0.04, 1.1), at(1.04, 1.1)];
  // The front side of the board, as thick as 0.07 of its width, along the near edge of the rim.
  p.fill([left, right, [right[0], right[1] + width * 0.07], [left[0], left[1] + width * 0.07]].map(q => [...q, 'c']), '#5A3020');
  p.fill(quad(-0.04, -0.1, 1.08, 1.2), '#8E5430');
  // Six rows of six. The row is added to `i` because six is even: without it, squares 0 and 6
  // would have the same colour, and the board would have stripes instead of squares.
  for (let i = 0; i < 36; i++) p.fill(quad(i % 6 / 6, Math.floor(i / 6) / 6, 1 / 6, 1 / 6), (i + Math.floor(i / 6)) % 2 ? '#4A2A26' : '#F0DCB4');
  for (const [u, v, tone] of [[1, 0, '#2A1C22'], [4, 1, '#2A1C22'], [2, 2, '#FFF6E2'], [3, 3, '#2A1C22'], [1, 4, '#FFF6E2'], [5, 4, '#FFF6E2'], [4, 5, '#FFF6E2']]) {
    // Half a square is added to reach its middle, so the list above counts whole squares from 0 to
    // 5.
    const [cx, cy] = at((u + 0.5) / 6, (v + 0.5) / 6);
    p.ellipse(cx, cy + 1, width * 0.066, width * 0.034, '#1E1218');
    // The piece lies 3 above its dark twin, which shows below it as its thickness.
    p.ellipse(cx, cy - 2, width * 0.066, width * 0.034, tone);
  }
}

/** Places and rooms that the stories need beside those of the other drawings. */
export const places = {
  // Drawings of the coast show it from afar.
  'lighthouse/far': { draw: s => lighthouse(s.p, [810, 1840], 1700) },
  'lighthouse/far_lit': { ...night, draw: s => s.group(undefined, () => lighthouse(s.p, [810, 1840], 1700, { lit: true })) },
  'lighthouse/far_dark': { ...night, draw: s => s.group(undefined, () => lighthouse(s.p, [810, 1840], 1700)) },

  'cottage/table': { draw: s => table(s.p) },

  // One cup, upside down, washed.
  'cottage/cup': { draw(s) {
    s.place('cottage/cold.svg', {}, () => s.p.lit([0.72, 0.68, 0.9], () => {
      s.p.ellipse(846, 1144, 56, 12, '#3A2632', { opacity: 0.6 });
      // Half a turn about the mug's own zero point sets it on its rim; the shadow at 1144 is
      // placed by hand and has to move along with it.
      s.p.group({ transform: 'translate(830 1108) rotate(180)' }, () => mug(s.p, [0, 0], 0.72));
      draughts(s.p, [532, 848], 84);
    }));
  } },

  // Two ledgers that agree with each other.
  'cottage/ledgers': { draw(s) {
    s.place('cottage/gale.svg', {}, () => {
      ledger(s.p, [705, 1140], 190, -4);
      ledger(s.p, [905, 1136], 190, 5);
      // The pencil comes last and lies across the gap between the two books.
      s.p.stroke([[796, 1160], [840, 1128]], '#E2A53C', 7);
    });
  } },

  // When you can see again, there are two mugs on the stool.
  'weather/mugs': { draw(s) {
    s.place('weather/storm.svg', {}, () => {
      const { p } = s;
      // This is outside `lit`, so it keeps its own colour, while the mugs and the label take the
      // warmer light.
      p.ellipse(326, 1237, 109, 39.5, '#B45D3B');
      p.lit([1, 0.88, 0.76], () => {
        mug(p, [286, 1200], 0.92, { tone: hers, letter: 'H' });
        // The second mug stands 12 lower, hence nearer, and is painted over the first one.
        mug(p, [378, 1212], 0.92, { letter: 'A' });
        // A luggage label.
        p.stroke([[318, 1216], [310, 1240], [318, 1256]], '#6A4A3A', 3);
        p.fill([[306, 1254, 'c'], [318, 1244, 'c'], [332, 1254, 'c'], [334, 1296, 'c'], [304, 1296, 'c']], '#F0DDB4');
      });
    });
  } },

  'carver/lamp': { draw: s => s.ground(() => underTheLamp(s.p)) },
  'sewing/day': { draw: s => s.place('sewing/attic.svg', {}, () => sewing(s.p)) },
  'sewing/room': { draw: s => s.place('sewing/attic_night.svg', {}, () => {
    s.p.lit([0.76, 0.62, 0.82], () => sewing(s.p, true));
    // Both glows come after `lit`, so they aren't dimmed with the room. This one is centred on the
    // flame of the candle and the next on the door of the stove; whoever moves those in `sewing`
    // must move the glows too.
    s.p.glow(940, 1010, 420, 380, '#FFC36A', 0.5);
    s.p.glow(1275, 1096, 260, 220, '#FF9A4A', 0.42);
  }) },

  'weather/yard': { draw: s => s.ground(() => yard(s.p)) },
};
