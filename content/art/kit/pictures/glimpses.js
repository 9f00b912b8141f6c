// What a line of a story tells of, from so near that one sees it.
import { cloth } from '../cloth.js';
import { somebody } from '../crowd.js';
import { box, dice, star } from '../curve.js';
import { unfolded } from '../form.js';
import { lantern, soup } from '../things.js';
import { heaps } from './glasstrees.js';
import { drifts, meadow, tuft } from './land.js';
import { lettering } from './ovenlight.js';
import { plankRoom } from './plankroom.js';
import { queue } from './queue.js';
import { trainDoor } from './traindoor.js';
import { tramCar } from './tramcar.js';

/** A farm on a Sunday, behind the barn. */
function farmyard(p) {
  // One `random` serves the trees and then the straw of the hay, in that order. The hedge takes
  // two numbers for a tree and has 26 trees, so another step or end in that loop uses up a
  // different count and the straws below all fall elsewhere.
  const random = dice(12), wood = { base: '#A8503E', dark: '#5E2A38', light: '#DE8A6C' };
  // The sky runs over the full width of 1620, but the hills, the meadow and the fence reach from
  // 300 to 1320 at most. A picture that shows more than this stretch would have bare sky beside
  // the land, down to 1100.
  p.path('M0 0H1620V1100H0Z', p.linear(0, 100, 0, 660, [0, '#6EACD4'], [0.55, '#F2E2B8'], [1, '#F8C88A']));
  p.glow(1130, 380, 460, 380, '#FFF4CC', 0.9);
  // `heaps` has its own seed, so the clouds take nothing from `random` here. The third number is a
  // width: for the first cloud the puffs lie within 560 - 420 * 0.42 = 384 and about 731, before
  // their own radius is added.
  heaps(p, [[560, 300, 420], [1010, 250, 360], [1290, 380, 300]], ['#FFFFFF', '#FFF2DC', '#E6C4B4']);
  // The far hill is filled down to 760, well below the edge of the meadow at 640 to 690 that is
  // painted later. The overlap leaves no strip of sky between the two.
  p.fill([[300, 610, 'c'], [560, 540], [840, 574], [1100, 520], [1320, 570, 'c'], [1320, 760, 'c'], [300, 760, 'c']], p.linear(0, 530, 0, 700, [0, '#9AB69A'], [1, '#7EA474']));
  let trees = '';
  // The trees stand 17 apart and are 24 to 48 wide, so they close up into one hedge. A circle
  // needs two half arcs, since an SVG arc that ends where it begins draws nothing. `toFixed` gives
  // text, and the leading plus turns it back into a number.
  for (let x = 880; x < 1320; x += 17) { const r = +(12 + random() * 12).toFixed(0); trees += `M${x - r} ${(632 - random() * 20).toFixed(0)}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`; }
  p.path(trees, '#5E8A66');
  p.fill([[300, 690, 'c'], [700, 640], [1320, 672, 'c'], [1320, 1100, 'c'], [300, 1100, 'c']], p.linear(0, 650, 0, 1010, [0, '#BCCB78'], [0.5, '#86AC60'], [1, '#4E7E50']));
  // A track leads round the barn. The sun comes from the right.
  p.fill([[760, 1100, 'c'], [1060, 1100, 'c'], [960, 860], [880, 752], [800, 752], [800, 880]], '#D8C08A', { opacity: 0.8 });
  // The barn's shadow falls to the left, away from the sun. It must come before the walls, which
  // stand on its right part.
  p.fill([[330, 762, 'c'], [800, 752, 'c'], [700, 838, 'c'], [300, 852, 'c']], '#3A5E4A', { opacity: 0.5 });
  // The barn: its gable, and the side that the sun is on.
  p.path('M396 760V500L520 362L644 500V770Z', p.linear(396, 0, 644, 0, [0, '#6E3040'], [1, '#9A4A40'])); p.path('M644 770V500L852 512V746Z', p.linear(644, 0, 852, 0, [0, wood.base], [1, wood.light]));
  let planks = '', lit = '';
  // The planks end just under the slope of the gable, which climbs 138 over 124 to its tip at 520.
  // At x = 420 that is 500 - 138 * (1 - 100 / 124) + 8 = 481, and at 520 it is 370. Whoever moves
  // the tip or the eaves has to change 520, 138 and 124 too.
  for (let x = 420; x < 640; x += 25) planks += `M${x} ${(500 - 138 * (1 - Math.abs(x - 520) / 124) + 8).toFixed(0)}V764`;
  // The boards of the long side follow its perspective: 19 further to the right, the top sinks by
  // 1.2 and the foot rises by 2.2. The tenth runs at x = 834 from 513 to 748, close to the wall's
  // far edge from 512 to 746.
  for (let k = 1; k < 11; k++) lit += `M${644 + k * 19} ${501 + k * 1.2}V${770 - k * 2.2}`;
  p.path(planks, 'none', { stroke: '#4A2030', strokeWidth: 4, opacity: 0.6 }); p.path(lit, 'none', { stroke: '#7A3438', strokeWidth: 4, opacity: 0.6 });
  // The roof comes after the walls and their boards, because it has to lie over their upper ends
  // at the eaves and along the slope.
  p.path('M512 344L656 500L872 512L740 362Z', p.linear(520, 0, 860, 0, [0, '#8A7C8C'], [1, '#C8B4AC'])); p.path('M376 516L512 344L528 360L396 526Z', '#5A4A60');
  p.path('M548 383L772 398M584 422L806 436M620 461L840 474', 'none', { stroke: '#6A5A70', strokeWidth: 4, opacity: 0.7 });
  p.path('M456 764V590H584V768Z', '#3A1E30'); p.path('M456 764V590H584V768ZM456 590L584 768M584 590L456 764', 'none', { stroke: '#E8D4C4', strokeWidth: 9 }); p.path(box(494, 470, 52, 54), '#FFE2A0'); p.path('M520 470V524M494 497H546', 'none', { stroke: '#4A2030', strokeWidth: 5 });
  // A ladder leans there, and a wheel.
  p.path('M700 768L742 560M736 766L772 562M704 742L738 740M711 706L744 704M718 670L750 668M725 634L757 632M732 598L763 596', 'none', { stroke: '#F0D0A0', strokeWidth: 7, strokeLinecap: 'round' });
  // A fence, a heap of hay, and the fox's hedge.
  let posts = '';
  // The fence comes nearer towards the right. The first post stands at 868 with its top at 650 and
  // is 86 long; the last, at 1274, begins at 666 and is 118 long. The two rails below spread apart
  // in the same way.
  for (let x = 868; x < 1320; x += 58) posts += `M${x} ${650 + (x - 868) * 0.04}v${86 + (x - 868) * 0.08}`;
  p.path(posts, 'none', { stroke: '#FFF2DC', strokeWidth: 12, strokeLinecap: 'round' });
  p.path('M856 676L1320 698M856 710L1320 744', 'none', { stroke: '#F0E0C8', strokeWidth: 8 });
  p.ellipse(1150, 824, 170, 18, '#3E5A40', { opacity: 0.45 });
  p.fill([[1030, 820, 'c'], [1062, 700], [1150, 640], [1240, 690], [1300, 824, 'c'], [1160, 834]], p.linear(1040, 640, 1290, 820, [0, '#C8944E'], [0.6, '#F4D084'], [1, '#E0A85A']));
  let straws = '';
  // Ninety tries, of which those outside the heap are dropped. `t` is the height, from 0 at the
  // top to 1 at the foot, and the heap widens with it: at 0 a straw must lie within 60 of 1160, at
  // 1 within 130. A straw that is dropped takes two random numbers, one that is kept takes four.
  for (let i = 0; i < 90; i++) { const t = random(), x = 1060 + random() * 220, y = 690 + t * 124; if (Math.abs(x - 1160) < 60 + t * 70) straws += `M${x.toFixed(0)} ${y.toFixed(0)}l${(random() * 44 - 22).toFixed(0)} ${(10 + random() * 12).toFixed(0)}`; }
  p.path(straws, 'none', { stroke: '#FFF0B8', strokeWidth: 3, opacity: 0.75 });
  p.path('M1176 650L1232 560M1216 540q-2 30 16 20M1232 560q16 6 26 -14', 'none', { stroke: '#8A5A3C', strokeWidth: 7, strokeLinecap: 'round' });
  for (const [x, y, w] of [[420, 930, 150], [1180, 960, 170], [980, 900, 90], [600, 990, 150]]) tuft(p, [x, y], w, 44, ['#5E8E54', '#A8C46C', '#487A4E'], x);
  // Geese, all but one.
  for (const [x, y, k, s] of [[760, 850, 1, 1], [880, 820, 1, 0.85], [970, 866, -1, 1], [560, 840, 1, 0.9], [670, 890, -1, 1.05]]) p.group({ transform: `translate(${x} ${y}) scale(${k * s} ${s})` }, () => {
    // A goose is drawn round its own zero point and looks to the right. `k` of -1 mirrors it,
    // while the height is scaled by `s` alone and so stays upright. For the goose at 970 the tip
    // of the beak, 62 to the right, lands at 970 - 62 = 908.
    p.ellipse(0, 34, 46, 8, '#3E5A40', { opacity: 0.5 }); p.path('M-8 22V36M8 22V36', 'none', { stroke: '#F0963C', strokeWidth: 6 });
    // The neck is a thick line that ends inside the head. The head is painted after it and hides
    // the round end.
    p.fill([[-56, -14, 'c'], [-20, -18], [18, -10], [30, 8], [0, 26], [-34, 16]], '#FFFDF6'); p.path('M22 -2Q34 -40 28 -62', 'none', { stroke: '#FFFDF6', strokeWidth: 15, strokeLinecap: 'round' });
    p.ellipse(32, -66, 13, 10, '#FFFDF6'); p.fill([[42, -70, 'c'], [62, -62, 'c'], [42, -58, 'c']], '#F0963C'); p.ellipse(35, -69, 2.5, 2.5, '#2A1E30'); p.path('M-40 -2Q-10 10 14 0', 'none', { stroke: '#D8CCD8', strokeWidth: 5 });
  });
}

/**
 * The suitcase and the net share this tone. The other pictures write the same value out for
 * themselves, so a change here doesn't reach the bar, the round window or the ashtray's table.
 */
const brass = '#E3B062';

/** A small brown suitcase with a strap round it. One doesn't see what is written on its label. */
export function suitcase(p) {
  // The suitcase has fixed places in a picture 1620 wide: about 424 to 1206 across, and down to
  // 1010. Whoever wants it elsewhere or smaller must wrap the call in a group with a transform,
  // since the function takes no point.
  const hide = { base: '#9A6238', dark: '#4E2A2C', light: '#D89A62' };
  // The handle is a dark line of 34 with a lighter one of 16 inside it. Both end at 556 or 560,
  // below the upper edge of the case at 552, so the case has to be painted afterwards to cover the
  // ends.
  p.path('M700 560V500Q700 470 730 470H900Q930 470 930 500V560', 'none', { stroke: hide.dark, strokeWidth: 34 }); p.path('M700 556V502Q700 474 730 474H900Q930 474 930 502V556', 'none', { stroke: '#C07E4C', strokeWidth: 16 });
  cloth(p, hide, [[430, 580, 'c'], [460, 552], [1170, 552], [1200, 580, 'c'], [1206, 980], [1180, 1006, 'c'], [450, 1006, 'c'], [424, 980]], { from: [430, 552], to: [1200, 1006], rim: false });
  p.path('M428 690H1204', 'none', { stroke: hide.dark, strokeWidth: 9 }); p.path('M428 682H1204', 'none', { stroke: '#F0BC84', strokeWidth: 4, opacity: 0.7 });
  // One corner piece serves all four corners, as `k` and `m` say which way is inwards. At the left
  // it reaches from 430 to 526, at the right from 1200 back to 1104; above it goes down from 560
  // to 646, below it goes up from 1000 to 914.
  for (const [x, k] of [[430, 1], [1200, -1]]) for (const [y, m] of [[560, 1], [1000, -1]]) p.fill([[x, y, 'c'], [x + k * 96, y, 'c'], [x + k * 70, y + m * 60], [x, y + m * 86, 'c']], '#6E3E30');
  p.path(box(770, 546, 90, 464), '#54302E'); p.path(box(780, 546, 12, 464), '#8A5A48'); p.path('M752 716H878V800H752Z', 'none', { stroke: brass, strokeWidth: 16 }); p.path('M815 726V790', 'none', { stroke: brass, strokeWidth: 11 });
  // The locks sit across the seam between lid and case: the plates go from 664 to 718, and the
  // seam is at 690. If the seam moves, these have to move with it.
  for (const x of [560, 1070]) { p.path(box(x - 38, 664, 76, 54), brass); p.path(box(x - 8, 680, 16, 24), '#5A3020'); }
  // The string of the label starts near the right foot of the handle. It is drawn before the
  // label, which covers its end, and the eyelet at 1016, 618 then lies close to where the string
  // went under.
  p.path('M930 530Q990 560 1010 610', 'none', { stroke: '#EADCC0', strokeWidth: 6 });
  p.fill([[972, 600, 'c'], [1058, 590, 'c'], [1074, 650], [1064, 700, 'c'], [984, 708, 'c']], p.linear(972, 0, 1074, 0, [0, '#C8B08E'], [1, '#F2E4C4'])); p.ellipse(1016, 618, 9, 9, '#7A4A38');
}

/** The net over a seat, with somebody's suitcase. */
function luggageNet(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#C08A66'], [0.35, '#8E5248'], [1, '#4A2238']));
  // The slats draw together slightly towards the bottom, round x = 900. The one with i = 5 is
  // upright, 900 above and below, while the first leans from 0 to 20 and the last from 1620 to
  // 1604.
  for (let i = 0; i < 10; i++) p.path(`M${i * 180} 0L${i * 176 + 20} 420`, 'none', { stroke: '#5E3034', strokeWidth: 7, opacity: 0.5 });
  p.path('M0 410H1620V450H0Z', '#5E3034'); p.path('M0 406H1620V418H0Z', brass);
  for (let x = 130; x < 1620; x += 340) p.path(box(x, 1230, 250, 700), '#3E1C34', { opacity: 0.55 });
  p.glow(810, 300, 900, 460, '#FFDE9A', 0.5);
  p.ellipse(820, 1010, 420, 30, '#240E20', { opacity: 0.6, blur: 14 });
  // The suitcase must come before the net and the rail, which lie in front of it. Its lower part,
  // from 890 down to 1006, is then seen through the mesh.
  suitcase(p);
  // The net hangs in a brass rail.
  let net = '';
  // Each step adds two strands that cross, one leaning to the right and one to the left, 260
  // across and 230 down. The loop begins at -300, because a strand that starts there reaches -40
  // at its foot; with a start at 0 the left corner would have strands in one direction only.
  for (let x = -300; x < 1900; x += 74) net += `M${x} 900L${x + 260} 1130M${x + 260} 900L${x} 1130`;
  // A thin dark veil over the same sagging shape as the net. It dims what lies behind, so that the
  // light strands drawn next stand out from the suitcase.
  p.path('M0 880H1620V1130Q810 1210 0 1130Z', '#2A1026', { opacity: 0.22 });
  p.inside('M0 890H1620V1130Q810 1210 0 1130Z', () => p.path(net, 'none', { stroke: '#F0D8A4', strokeWidth: 7, opacity: 0.85 }));
  // The rail is round because of three lines that get thinner and move up: shade of 40 at 886,
  // brass of 26 at 880 and a gleam of 6 at 872. It also hides the upper ends of the strands, which
  // begin at 900.
  p.path('M0 886H1620', 'none', { stroke: '#7A4A30', strokeWidth: 40 }); p.path('M0 880H1620', 'none', { stroke: brass, strokeWidth: 26 }); p.path('M0 872H1620', 'none', { stroke: '#FFF0C0', strokeWidth: 6 });
  for (const x of [150, 1470]) { p.path(`M${x} 420V900`, 'none', { stroke: brass, strokeWidth: 22 }); p.ellipse(x, 880, 30, 30, '#FFD98A'); }
}

/** A knitted glove without fingertips, flat; the point is the middle of its palm. */
export function mitten(p, [x, y], angle, flip = 1) {
  // As drawn, the thumb is on the left, and `flip` of -1 puts it on the right. An SVG transform
  // works from its last part to its first: the glove is mirrored, then turned, then moved. So
  // `angle` turns both hands of a pair in the same direction.
  const wool = { base: '#8A5A3C', dark: '#452A2C', light: '#C08A60' };
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${flip} 1)` }, () => {
    p.ellipse(10, 30, 120, 130, '#1A0A14', { opacity: 0.45, blur: 12 });
    // Each finger is [across, up, width, tilt] and ends in an open cuff, the dark ellipse. Its
    // stem reaches 70 below its own zero point. For the first that is -104 + 70 = -34, below the
    // top of the palm at about -60, so the palm must be painted after the fingers to cover the
    // stems.
    for (const [u, v, w, a] of [[-62, -104, 40, -10], [-20, -122, 42, -3], [24, -118, 42, 4], [64, -94, 36, 12]]) p.group({ transform: `translate(${u} ${v}) rotate(${a})` }, () => { p.path(`M${-w / 2} 70V-26Q0 -38 ${w / 2} -26V70Z`, wool.base); p.ellipse(0, -27, w / 2, 9, '#2E1A20'); p.path(`M${-w / 2} -14H${w / 2}M${-w / 2} -2H${w / 2}`, 'none', { stroke: wool.light, strokeWidth: 4, opacity: 0.7 }); p.path(`M${w / 2} 60V-24`, 'none', { stroke: wool.dark, strokeWidth: 5 }); });
    p.group({ transform: 'translate(-104 -4) rotate(-46)' }, () => { p.path('M-22 60V-30Q0 -42 22 -30V60Z', wool.base); p.ellipse(0, -31, 22, 9, '#2E1A20'); });
    cloth(p, wool, [[-88, -60], [0, -76], [86, -60], [88, 40], [70, 110, 'c'], [-70, 110, 'c'], [-96, 30]], { from: [-90, -60], to: [90, 110], rim: false });
    // Ten rows of nine small V shapes stand for the stitches. Each is 14 wide on a step of 18,
    // which takes the last one to -76 + 8 * 18 + 14 = 82, still on the palm.
    for (let i = 0; i < 10; i++) for (let k = 0; k < 9; k++) p.path(`M${-76 + k * 18} ${-54 + i * 16}l7 8l7 -8`, 'none', { stroke: wool.light, strokeWidth: 3, opacity: 0.5 });
    // The cuff is made of ten ribs with a step of 14 and a width of 14, so they touch without a
    // gap. Whoever changes one of the two numbers has to change the other. They begin at 106, a
    // little above the lower edge of the palm at 110.
    for (let k = 0; k < 10; k++) p.path(`M${-64 + k * 14} 106V196`, 'none', { stroke: k % 2 ? wool.base : wool.light, strokeWidth: 14 });
    p.path('M-72 198H72', 'none', { stroke: wool.dark, strokeWidth: 8 });
  });
}

/** Letters of a quick hand, which run into each other; the body of one is as high as 1. Each says how far it goes. */
const LETTERS = [
  [0.7, [[0.5, -0.2, 0.75, -1, 0.4, -1], [-0.4, 0, -0.35, 1, 0.3, 1]]],
  [0.6, [[0.2, -0.3, 0.3, -0.7, 0.35, -1], [-0.1, 0.5, -0.1, 1, 0.25, 1]]],
  [0.65, [[0.5, -0.5, 0.8, -2.3, 0.5, -2.4], [-0.35, -0.1, -0.4, 2.4, 0.15, 2.4]]],
  [0.85, [[0.1, -0.3, 0.2, -0.8, 0.25, -1], [0, 0.4, -0.05, 0.8, -0.05, 1], [0.1, -0.7, 0.3, -1, 0.45, -0.95], [0.2, 0.05, -0.05, 0.95, 0.2, 0.95]]],
  [0.95, [[0.2, -0.4, 0.4, -1, 0.7, -0.9], [-0.5, -0.15, -0.65, 0.9, -0.2, 0.9], [0.25, 0, 0.25, -0.6, 0.25, -0.95], [-0.05, 0.5, -0.05, 0.95, 0.2, 0.95]]],
  [0.9, [[0.2, -0.4, 0.4, -1, 0.7, -0.9], [-0.5, -0.15, -0.65, 0.9, -0.2, 0.9], [0.25, 0, 0.2, -0.6, 0.2, -0.9], [0, 0.9, 0, 2, -0.3, 2], [-0.3, 0, 0, -0.8, 0.5, -1.1]]],
  [0.55, [[0.2, -0.4, 0.35, -1.3, 0.4, -1.9], [-0.15, 0.9, -0.2, 1.9, 0.15, 1.9]]],
];

/** A word of so many letters from the point on, and where the next one can begin; none goes beyond `end`. */
export function word([x, y], letters, size, random, end = Infinity) {
  // The start is the only absolute point in the word. All that follows is relative, so the curves
  // of a letter can be used anywhere and at any `size`, and the words of a line can be strung
  // together into one path.
  let d = `M${x.toFixed(1)} ${y.toFixed(1)}`;
  // `letters` has to be a whole number, zero or more: the count stops at exactly 0, and a fraction
  // would step past it. `end` is compared with where a letter starts, so the last one may still
  // reach over it by up to its own width, which is 0.95 of `size` for the widest.
  for (let left = letters; left && x < end; left--) {
    // A rule for the table of letters: the steps of a letter add up to `wide` across and to 0 in
    // height. In the first one 0.4 + 0.3 = 0.7, and -1 + 1 = 0. Thus the pen is back on the line,
    // and `x` below stays where the path really is. A new letter that breaks this would make the
    // writing climb, sink or drift.
    const [wide, curves] = LETTERS[Math.floor(random() * LETTERS.length)];
    // The lists hold x and y in turn, so an even `k` is an x whose own y comes next. A quarter of
    // that y is taken off the x; as up is negative, high points move to the right. With a size of
    // 10, the point 0.4, -1 becomes 6.5, -10.0. Since a letter ends at the height where it began,
    // leaning doesn't change its width.
    d += curves.map(curve => 'c' + curve.map((v, k) => ((k % 2 ? v : v - curve[k + 1] * 0.25) * size).toFixed(1)).join(' ')).join('');          // it leans to the right
    x += wide * size;
  }
  // The second value is where the following word may begin, 0.9 of the size further on. The gap is
  // added even when `end` cut the word short or `letters` was 0, so a caller that steps from word
  // to word moves on every time.
  return [d, x + size * 0.9];
}

/** What somebody has written, as one sees it from afar: lines of it, between two points. */
export function scrawl(p, [x, y], w, lines, step, colour, width, seed = 4, last = 0.5) {
  // The body of a letter is 0.32 of the distance between lines. The tallest letters rise 2.4
  // bodies, which is about 0.77 of a line, so they stay below the base of the line above. With a
  // step of 34 the body is 10.9 and a tall letter 26.
  const random = dice(seed), size = step * 0.32;
  for (let i = 0; i < lines; i++) {
    // Lines end raggedly, at 0.9 to 1 of the width, and the final one at `last` of it. When there
    // is a single line, it counts as the final one and is therefore half as wide unless told
    // otherwise.
    const end = x + w * (i === lines - 1 ? last : 0.9 + random() * 0.1);
    let text = '';
    // A new word starts only if at least 1.5 sizes are left, which keeps lone strokes off the end
    // of a line. The loop comes to its end because `word` returns a point at least 0.9 sizes
    // further on.
    for (let u = x; u < end - size * 1.5;) {
      // Words have 2 to 6 letters, and each sits up to 3 lower than the line. `end` is handed on
      // as well, so a long word near the edge stops early instead of running across the margin.
      const [d, next] = word([u, y + i * step + random() * 3], 2 + Math.floor(random() * 5), size, random, end);
      text += d;
      u = next;
    }
    // A whole line of writing is one path. Its words share one stroke, and the picture gets as
    // many paths as there are lines, not as there are words.
    p.path(text, 'none', { stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });
  }
}

/** A napkin under an ashtray, on a table of the club. */
function napkin(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#3A1A38'], [0.3, '#5A2844'], [1, '#2A1024']));
  p.ellipse(810, 860, 1010, 760, '#1A0818', { opacity: 0.6, blur: 20 });
  p.ellipse(810, 830, 980, 740, p.radial(900, 600, 900, [0, '#FFE6D0'], [0.5, '#E8B8A8'], [1, '#9A6478']));
  for (const r of [0.92, 0.9]) p.ellipse(810, 830, 980 * r, 740 * r, 'none', { stroke: '#FFF6E8', strokeWidth: 5, opacity: 0.5 });
  p.glow(1190, 280, 560, 420, '#FFE2A0', 0.6);
  // Two sailors have shared it.
  p.group({ transform: 'translate(1220 400)' }, () => { p.ellipse(20, 170, 130, 32, '#6A3A50', { opacity: 0.5, blur: 8 }); p.path('M-96 -130L-66 170Q0 196 66 170L96 -130Z', '#FFFFFF', { opacity: 0.35 }); p.path('M-74 80L-64 164Q0 188 64 164L74 80Z', '#D8ECF0', { opacity: 0.7 }); p.ellipse(0, 80, 74, 18, '#F4FCFF', { opacity: 0.8 }); p.ellipse(0, -130, 96, 24, 'none', { stroke: '#FFFFFF', strokeWidth: 7 }); p.path('M-74 -90L-50 140', 'none', { stroke: '#FFFFFF', strokeWidth: 9, opacity: 0.8 }); p.ellipse(20, 90, 34, 12, '#F4DC6A'); });
  p.group({ transform: 'translate(770 860) rotate(-7)' }, () => {
    p.path(box(-350, -270, 720, 640), '#5A2C44', { opacity: 0.5, blur: 14 });
    p.fill([[-360, -290, 'c'], [0, -300], [352, -284, 'c'], [346, 40], [360, 336, 'c'], [0, 350], [-354, 340, 'c'], [-348, 30]], p.linear(-350, -280, 350, 340, [0, '#FFFFFF'], [0.6, '#F8EEE8'], [1, '#DCC4C8']));
    for (const ends of [[-352, 0, 352, 0], [0, -292, 0, 344]]) unfolded(p, 'M-358 -290L0 -298L352 -284L348 40L360 336L0 348L-354 340L-349 30Z', ends, 2);
    // The coloured hem is a row of dashes at 336 to the left and right of the middle, a little
    // inside the edges of the napkin at about 352.
    for (const k of [-1, 1]) p.path(`M${k * 336} -270V322`, 'none', { stroke: '#E8A0A8', strokeWidth: 6, strokeDasharray: '16 12' });
    // In the capitals of somebody who writes in a swell.
    const lines = ['MISS,', 'YOU KNOW ABOUT SONGS.', 'DO I TELL MARIE', 'THAT IT’S THE WRONG DATE?'];
    // Each line is turned by its own angle, and it turns about the middle of the napkin, not about
    // its first letter. At 1.4 degrees the start, 296 to the left, rises by about 7 and the other
    // end sinks. The list of angles needs an entry for each line of text. The first line is larger
    // and bolder than the other three.
    lines.forEach((words, i) => p.group({ transform: `rotate(${[-2, 1, -1, 1.4][i]})` }, () => lettering(p, words, [-296, -130 + i * 88], i ? 34 : 46, '#5A4A5E', i ? 4.5 : 6, { step: 1.12 })));
    lettering(p, 'SS CORMORANT', [96, 274], 22, '#5A4A5E', 4, { step: 1.12 });
    p.path('M50 262V304M36 274H64M30 288Q32 306 50 306Q68 306 70 288M50 262a7 7 0 1 1 .1 0', 'none', { stroke: '#6A5A70', strokeWidth: 5, strokeLinecap: 'round' });
  });
  // The ashtray.
  p.group({ transform: 'translate(560 500)' }, () => {
    p.ellipse(10, 60, 230, 80, '#4A2038', { opacity: 0.5, blur: 12 });
    // Four ellipses make the dish: a darker one 20 lower for its thickness, the rim, the hollow
    // and the ash. They have to be in this order, as each later one covers the middle of the one
    // before.
    p.ellipse(0, 10, 220, 96, '#3E8A8A'); p.ellipse(0, -10, 220, 96, '#7ACAC0'); p.ellipse(0, -6, 164, 66, '#2A5A66'); p.ellipse(-10, 6, 130, 46, '#8A8290');
    for (const [x, y, a] of [[-50, -6, 20], [40, 6, -34]]) p.group({ transform: `translate(${x} ${y}) rotate(${a})` }, () => { p.path(box(-46, -11, 92, 22), '#FFF8EC'); p.path(box(20, -11, 34, 22), '#E89A50'); p.ellipse(-46, 0, 8, 11, '#3A3040'); });
  });
  // The smoke is drawn outside the group of the ashtray and so uses the places of the whole
  // picture. The group is moved by 560, 500; the smoke starts 70 to the left of its middle and 20
  // above it, hence -70 + 560 and 480.
  p.stroke([[-70 + 560, 480], [470, 400], [510, 320], [470, 230], [520, 120]], '#FFFFFF', 12, { opacity: 0.3, blur: 6 });
  // A lip pencil.
  p.group({ transform: 'translate(1230 1010) rotate(-62)' }, () => { p.path(box(-190, 0, 350, 34), '#5A2038', { opacity: 0.5, blur: 8 }); p.path(box(-190, -18, 320, 34), p.linear(0, -18, 0, 16, [0, '#F0607E'], [1, '#8E2A50'])); p.path('M130 -18L196 -4V2L130 16Z', '#F2D2A8'); p.path('M176 -8L202 -1L176 6Z', '#C02A4A'); p.path(box(-204, -18, 20, 34), '#E3B062'); });
}

/** A line of music with so many bars; the point is its upper left corner. */
export function stave(p, [x0, y], bars, random) {
  // The five lines are 14 apart, so a stave is 56 high. It is 68 wide for the clef and 164 more
  // for a bar: with three bars that makes 560. Callers have to leave this room, as nothing cuts it
  // off.
  for (let l = 0; l < 5; l++) p.path(`M${x0} ${y + l * 14}H${x0 + 68 + bars * 164}`, 'none', { stroke: '#8A7A78', strokeWidth: 2.5 });
  p.path(`M${x0 + 18} ${y + 66}Q${x0 + 2} ${y + 20} ${x0 + 30} ${y - 16}Q${x0 + 36} ${y + 30} ${x0 + 12} ${y + 44}`, 'none', { stroke: '#3A3040', strokeWidth: 5 });
  for (let i = 0; i < bars * 4; i++) {
    // The step of 7 is half the distance between two lines, so a note sits either on a line or
    // between two. Of the nine places 0 to 8, the upper four have a stem that goes down. From
    // place 4, the middle line at 28, it goes up: place 5 lies at 35, and its stem ends at -15.
    const x = x0 + 70 + i * 41, v = y + Math.round(random() * 8) * 7, up = v > y + 24;
    // The head is moved into place first and turned there, so that it tilts about its own middle.
    // Turned about the corner of the picture, it would land somewhere else.
    p.group({ transform: `translate(${x} ${v}) rotate(-20)` }, () => p.ellipse(0, 0, 10, 7.5, '#2A2232'));
    p.path(`M${x + (up ? 9 : -9)} ${v}V${v + (up ? -50 : 50)}`, 'none', { stroke: '#2A2232', strokeWidth: 3.5 });
    // Four notes of 41 fill a bar of 164. The bar line stands 22 after the fourth, about halfway
    // to the next note. The last bar also gets one, at 543 of the 560 when there are three bars.
    if (i % 4 === 3) p.path(`M${x + 22} ${y}V${y + 56}`, 'none', { stroke: '#5A4E58', strokeWidth: 3.5 });
  }
}

/** The music, open at page ten; the next leaf sticks to it. */
function stuckPages(p) {
  // One `random` is handed to all twelve staves and runs on from one to the next. A fresh one with
  // the same seed for each stave would repeat the same tune twelve times.
  const random = dice(14);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1500, [0, '#2A2036'], [0.5, '#120C1C'], [1, '#241830']));
  p.fill([[0, 300, 'c'], [1620, 40, 'c'], [1620, 190, 'c'], [0, 520, 'c']], '#FFFFFF', { opacity: 0.06 });
  p.group({ transform: 'translate(810 690) rotate(-4) scale(0.74)' }, () => {
    p.path(box(-700, -560, 1420, 1190), '#08040E', { opacity: 0.7, blur: 20 });
    // The edges of the leaves below, from the lowest to the highest, so `k` counts down. Each
    // deeper one looks out a little further at the right and at the bottom: 715 and 611 for k = 3,
    // 705 and 597 for k = 1. The minus sign stands in the text before the number, so 700 - k * 2
    // has to stay positive.
    for (const k of [3, 2, 1]) p.path(`M-${700 - k * 2} ${-560 + k * 8}H${700 + k * 5}V${590 + k * 7}H-${700 - k * 2}Z`, k % 2 ? '#C8B89E' : '#E8DCC4');
    p.fill([[-710, -570, 'c'], [-360, -590], [0, -560, 'c'], [0, 590, 'c'], [-360, 562], [-710, 584, 'c']], p.linear(-710, 0, 0, 0, [0, '#FFF9E8'], [0.8, '#F2E6CC'], [1, '#B8A288']));
    p.fill([[0, -560, 'c'], [360, -590], [712, -568, 'c'], [712, 586, 'c'], [360, 560], [0, 590, 'c']], p.linear(0, 0, 712, 0, [0, '#B8A288'], [0.16, '#F2E6CC'], [1, '#FFFBEE']));
    // A stave of three bars is 560 wide. On the left page it goes from -640 to -80, on the right
    // one from 90 to 650, which keeps both clear of the fold at 0. Six rows, 168 apart, end at
    // 446.
    for (const x of [-640, 90]) for (let row = 0; row < 6; row++) stave(p, [x, -450 + row * 168], 3, random);
    // A ring of coffee, and somebody's fingering in pencil.
    p.ellipse(-470, -330, 120, 108, 'none', { stroke: '#A8703C', strokeWidth: 13, opacity: 0.5 }); p.ellipse(-466, -326, 112, 100, 'none', { stroke: '#8A5228', strokeWidth: 4, opacity: 0.5 });
    // The four shapes are the digits 1 to 4, each round its own zero point. Nine of them are set
    // 56 apart, so the row reads 1 2 3 4 1 2 3 4 1.
    for (let i = 0; i < 9; i++) p.path(['M0 -14V14', 'M-8 -8Q0 -20 8 -8Q8 0 -8 14H10', 'M-8 -14H8L-2 -2Q14 4 -8 14', 'M6 14V-14L-10 4H10'][i % 4], 'none', { transform: `translate(${-560 + i * 56} 356)`, stroke: '#4A64A8', strokeWidth: 5, strokeLinecap: 'round' });
    // The leaf bends up, and hangs on one brown drop.
    p.fill([[712, 586, 'c'], [712, 250, 'c'], [640, 300], [560, 420], [430, 566, 'c'], [580, 570]], '#8A7460', { opacity: 0.55, blur: 10 });
    // The bent corner is painted between its shadow and the drop. The drop has to come last,
    // because it holds the leaf from above and a thread of it runs down over the edge.
    p.fill([[712, 240, 'c'], [590, 270], [500, 380], [404, 560, 'c'], [530, 520], [650, 420]], p.linear(420, 540, 700, 260, [0, '#FFFFFF'], [0.6, '#E8DAC0'], [1, '#C8B498']));
    p.ellipse(560, 470, 36, 26, '#5A2A1A', { opacity: 0.9 }); p.ellipse(560, 466, 28, 19, '#A8501E'); p.ellipse(550, 458, 9, 6, '#FFE0A8'); p.path('M560 486Q566 520 558 544', 'none', { stroke: '#A8501E', strokeWidth: 9, strokeLinecap: 'round' });
  });
}

/** The red pencil that belongs to the score. */
function redPencil(p) {
  // The pencil is laid over the finished picture of the stuck pages. Its place is therefore that
  // of the whole picture, not of the group in which the pages are turned and made smaller.
  p.group({ transform: 'translate(560 1230) rotate(-12)' }, () => { p.path(box(-250, -14, 450, 30), p.linear(0, -14, 0, 16, [0, '#F08468'], [0.4, '#D2432F'], [1, '#7E2230'])); p.path('M200 -14L256 1L200 16Z', '#F0D0A0'); p.path('M238 -4L258 1L238 6Z', '#B8402F'); });
}

/** The dining room through the little round window in the kitchen's door: somebody eats alone, with a notebook. */
function roundWindow(s) {
  // The pane is a circle of radius 430 round 810, 690, drawn as one large arc. It ends one unit
  // beside its start, since an arc between two equal points would vanish. The same path cuts the
  // view of the room and carries the two rings of the frame, and the screws below repeat its
  // middle and radius in numbers.
  const { p } = s, pane = 'M810 260A430 430 0 1 1 809 260Z';
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1600, [0, '#5A8A94'], [0.5, '#3A6676'], [1, '#1E3A50']));
  // It's painted wood, in boards; the kitchen's fire is behind us, on the left.
  let boards = '';
  for (let x = 210; x < 1500; x += 150) boards += `M${x} 0V1920`;
  // The light edge of each joint is the dark path again, moved by 6. The pattern finds the x after
  // each M, and the plus before it matters: the find is text, and without it 210 and 6 would
  // become 2106. It knows whole numbers without a sign, so the loop above has to keep to those.
  p.path(boards, 'none', { stroke: '#1E3E50', strokeWidth: 7, opacity: 0.75 }); p.path(boards.replace(/M(\d+)/g, (_, x) => `M${+x + 6}`), 'none', { stroke: '#8ABAC0', strokeWidth: 3, opacity: 0.4 });
  p.glow(260, 900, 760, 900, '#FFB870', 0.34);
  p.ellipse(836, 724, 476, 476, '#0E2030', { opacity: 0.35 });
  p.inside(pane, () => {
    // Two stops almost on top of each other, at 0.55 and 0.56, make the hard edge where the wall
    // meets the floor. On a gradient from 250 to 1120 this lies between 728 and 737.
    p.path('M300 200H1320V1200H300Z', p.linear(0, 250, 0, 1120, [0, '#8A4A44'], [0.55, '#D88A5A'], [0.56, '#6A3438'], [1, '#3E1E30']));
    for (const x of [470, 1150]) { p.path(box(x - 70, 330, 140, 190), '#E3B062'); p.path(box(x - 56, 344, 112, 162), p.linear(0, 344, 0, 506, [0, '#4A7AA0'], [1, '#F0C890'])); }
    // The cord ends at y - 40, a little inside the shade, whose top is at y - 46. Since the shade
    // is painted afterwards, no gap shows between them.
    for (const [x, y] of [[600, 420], [820, 380], [1020, 430]]) { p.path(`M${x} 200V${y - 40}`, 'none', { stroke: '#3E1E30', strokeWidth: 6 }); p.fill([[x - 46, y, 'c'], [x - 20, y - 46], [x + 20, y - 46], [x + 46, y, 'c']], '#B8443F'); p.glow(x, y + 30, 190, 170, '#FFE6A0', 0.75); }
    for (const [x, y, k] of [[440, 800, 0.62], [1180, 800, 0.62]]) { p.ellipse(x, y, 130 * k, 24 * k, '#FFF4E4'); p.fill([[x - 130 * k, y, 'c'], [x + 130 * k, y, 'c'], [x + 120 * k, y + 150 * k, 'c'], [x - 120 * k, y + 150 * k, 'c']], '#D8C0BC'); }
    // The guest is placed at 1420, far below the pane. The cloth of the table, painted next,
    // covers the figure from about 960 down, so this order is what makes somebody sit behind the
    // table.
    p.lit([1, 0.86, 0.8], () => somebody(p, [846, 1420], 1.12, 'chair-aunt'));
    // Table four.
    p.ellipse(810, 960, 330, 62, '#FFF8EC'); p.fill([[480, 960, 'c'], [640, 1012], [980, 1012], [1140, 960, 'c'], [1130, 1240, 'c'], [490, 1240, 'c']], p.linear(480, 0, 1140, 0, [0, '#FFF4E4'], [0.5, '#EAD6D0'], [1, '#B898A4']));
    p.ellipse(800, 962, 110, 24, '#B89AA0', { opacity: 0.6 }); p.ellipse(800, 954, 108, 23, '#FFFFFF'); p.ellipse(800, 952, 66, 13, '#E8A04A'); p.ellipse(786, 948, 30, 7, '#F8DCC0'); for (const k of [-14, 6, 22]) p.ellipse(796 + k, 944, 6, 3, '#5EA04A');
    p.group({ transform: 'translate(990 950) rotate(8)' }, () => { p.fill([[-60, -6, 'c'], [0, -16, 'c'], [62, -6, 'c'], [76, 24, 'c'], [0, 14, 'c'], [-74, 24, 'c']], '#FFFDF4'); p.path('M0 -16V14', 'none', { stroke: '#B898A4', strokeWidth: 4 }); p.path('M-84 24L0 14L84 24V32L0 22L-84 32Z', '#2A2038'); });
    p.path('M590 962V880M566 840Q566 884 590 884Q614 884 614 840Z', '#F4FCFF', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.8 });
    // Breath on the glass.
    p.glow(620, 980, 260, 190, '#FFFFFF', 0.5); p.glow(1010, 1010, 250, 170, '#FFFFFF', 0.42);
    p.fill([[420, 1120, 'c'], [800, 240, 'c'], [900, 240, 'c'], [520, 1120, 'c']], '#FFFFFF', { opacity: 0.1 });
  });
  // Both rings are strokes on the edge of the pane, half inside and half outside. The wider one
  // covers 42 on either side, and with that the cut edge of the room, so the rings must come after
  // the view.
  p.path(pane, 'none', { stroke: '#122838', strokeWidth: 84 }); p.path(pane, 'none', { stroke: p.linear(380, 260, 1240, 1120, [0, '#FFE6A8'], [0.5, '#D09A50'], [1, '#7A4A30']), strokeWidth: 58 });
  // Ten screws, 36 degrees apart, on the middle of the ring. The 0.3 turns them all a little, so
  // that none sits exactly at the right or left: the first is at about 1221, 817.
  for (let i = 0; i < 10; i++) p.ellipse(810 + Math.cos(i * Math.PI / 5 + 0.3) * 430, 690 + Math.sin(i * Math.PI / 5 + 0.3) * 430, 11, 11, '#6A4028');
  // A plate to push, which is worn where all push it, and one for feet that have no hand free.
  p.path('M1250 960H1326V1206H1250Z', p.linear(1250, 0, 1326, 0, [0, '#FFE9B0'], [0.4, '#D9A95E'], [1, '#8A5A36'])); p.ellipse(1288, 1070, 24, 62, '#FFF6DC', { opacity: 0.6 }); for (const y of [978, 1188]) p.ellipse(1288, y, 8, 8, '#6A4028');
  // This shape is used twice, to paint the metal and to cut the scratches. The dice here is its
  // own, so the scratches don't depend on anything above.
  const kicked = 'M216 1236H1404V1704H216Z', random = dice(14);
  p.path('M216 1250H1416V1716H216Z', '#0E2030', { opacity: 0.45 }); p.path(kicked, p.linear(216, 1236, 1404, 1700, [0, '#F6D8B4'], [0.22, '#B8A8A8'], [0.45, '#E6DEDC'], [0.6, '#9C949C'], [1, '#5A5868']));
  // A scratch may start at 1380 and be 110 long, which would take it past the edge at 1404;
  // therefore they are drawn inside the plate. The factor for its height lies between -0.4 and
  // 0.1, so most of them rise to the right. The same path is painted again in white, moved by 2
  // and 4, which makes them look cut into the metal.
  p.inside(kicked, () => { let scars = ''; for (let i = 0; i < 30; i++) { const x = 240 + random() * 1140, y = 1300 + random() * 390, l = 20 + random() * 90; scars += `M${x.toFixed(0)} ${y.toFixed(0)}l${l.toFixed(0)} ${(l * (random() * 0.5 - 0.4)).toFixed(0)}`; } p.path(scars, 'none', { stroke: '#5E5A6A', strokeWidth: 3, opacity: 0.4 }); p.path(scars, 'none', { stroke: '#FFFFFF', strokeWidth: 2, opacity: 0.4, transform: 'translate(2 4)' }); });
  // Seven screws along the top and seven along the bottom, from 246 to 1374. The bright spot of
  // each gradient is moved by -3, -3, so the light on them comes from the upper left.
  for (let x = 246; x < 1404; x += 188) for (const y of [1262, 1680]) p.ellipse(x, y, 9, 9, p.radial(x - 3, y - 3, 11, [0, '#FFFFFF'], [1, '#6A6474']));
  // Somebody's cloth hangs on a hook.
  p.path('M352 962V986q0 18 18 18', 'none', { stroke: '#E3B062', strokeWidth: 11, strokeLinecap: 'round' });
  cloth(p, { base: '#EADFD4', dark: '#9A8494', light: '#FFFFFF' }, [[318, 992, 'c'], [362, 980], [410, 994, 'c'], [426, 1100], [414, 1214, 'c'], [366, 1200], [306, 1216, 'c'], [312, 1100]], { from: [310, 980], to: [420, 1210], rim: false, folds: [[[346, 996], [340, 1100], [338, 1200]], [[384, 996], [390, 1100], [382, 1204]]], width: 9 });
  p.path('M310 1168Q366 1154 420 1168M309 1184Q366 1170 418 1184', 'none', { stroke: '#C8504A', strokeWidth: 7 });
  // The darkness at the foot begins with no strength at 1300 and reaches 0.75 at 1920. It is
  // painted last, so that it lies over the door and the plate for feet alike.
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1920, [0, '#14202E', 0], [1, '#14202E', 0.75]));
}

/** Table four, afterwards: a plate wiped clean, a star cut out of a notebook, and a match. */
function starAndMatch(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 1600, [0, '#FFF6E6'], [0.5, '#F0DCD0'], [1, '#C8A4AA']));
  for (let i = 0; i < 14; i++) { p.path(`M${i * 124} 0V1920`, 'none', { stroke: '#E0B8AC', strokeWidth: 3, opacity: 0.35 }); p.path(`M0 ${i * 140}H1620`, 'none', { stroke: '#E0B8AC', strokeWidth: 3, opacity: 0.35 }); }
  p.glow(500, 260, 900, 700, '#FFE9B0', 0.6);
  p.ellipse(850, 480, 520, 350, '#9A6A78', { opacity: 0.45, blur: 22 }); p.ellipse(810, 420, 510, 350, p.radial(700, 300, 700, [0, '#FFFFFF'], [1, '#E4D2D4'])); p.ellipse(810, 424, 360, 240, p.radial(760, 360, 420, [0, '#FFFDF8'], [1, '#E8D8D8'])); p.ellipse(810, 424, 360, 240, 'none', { stroke: '#C8B0B4', strokeWidth: 5 });
  // Not a drop is left, only where the bread went round.
  for (const [r, w] of [[0.84, 22], [0.62, 30], [0.36, 24]]) p.path(`M${810 - 350 * r} 424A${350 * r} ${232 * r} 0 1 1 ${810 - 60 * r} ${424 + 229 * r}`, 'none', { stroke: '#F0B04A', strokeWidth: w, strokeLinecap: 'round', opacity: 0.2 });
  p.group({ transform: 'translate(1010 560) rotate(-20)' }, () => { p.fill([[-70, -30], [-10, -52], [70, -34], [84, 10], [60, 40], [-66, 36], [-84, 4]], '#B8763C'); p.fill([[-58, -22], [-6, -40], [58, -26], [70, 8], [50, 28], [-54, 26], [-70, 2]], '#F8E2B8'); for (const [x, y] of [[-30, -6], [10, -20], [30, 8], [-6, 12]]) p.ellipse(x, y, 8, 5, '#E0B878'); });
  // Fork and knife share the shadow, the handle and the gleam, and `kind` chooses what is on top:
  // 0 gives four prongs and the piece that joins them, 1 gives a blade. The gleam is drawn after
  // either of them.
  for (const [x, a, kind] of [[320, 8, 0], [1330, -10, 1]]) p.group({ transform: `translate(${x} 560) rotate(${a})` }, () => { p.path('M8 -250V270', 'none', { stroke: '#8A6A78', strokeWidth: 30, strokeLinecap: 'round', opacity: 0.4 }); p.path('M0 -60V260', 'none', { stroke: '#C8C8D8', strokeWidth: 26, strokeLinecap: 'round' }); if (kind) p.fill([[-16, -60, 'c'], [-20, -250], [10, -300], [18, -60, 'c']], '#E8E8F4'); else { for (const k of [-30, -10, 10, 30]) p.path(`M${k} -140V-280`, 'none', { stroke: '#E0E0EC', strokeWidth: 10, strokeLinecap: 'round' }); p.fill([[-36, -150, 'c'], [36, -150, 'c'], [12, -50, 'c'], [-12, -50, 'c']], '#E0E0EC'); } p.path('M-6 -40V240', 'none', { stroke: '#FFFFFF', strokeWidth: 6, strokeLinecap: 'round' }); });
  // The star.
  p.group({ transform: 'translate(650 1040) rotate(-9)' }, () => {
    p.fill(star([14, 20], 232, 1).map(([x, y]) => [x, y, 'c']), '#8A5A6A', { opacity: 0.5, blur: 12 });
    // The outline of the star is kept, because it is filled as paper and then used again to cut
    // the ruled lines and the writing. They run past the points of the star on purpose and end at
    // its edge.
    const edge = star([0, 0], 230, 1).map(([x, y]) => [x, y, 'c']);
    p.fill(edge, p.linear(-200, -200, 200, 200, [0, '#FFFFFF'], [0.6, '#FFF6DC'], [1, '#E8D0B0']));
    // Ruling and writing share a step of 34. The sixth ruled line is at -190 + 5 * 34 = -20, which
    // is where the writing begins, so all four lines of it sit on the ruling. If one of these
    // numbers changes, the words float between the lines. The last line of writing fills half the
    // width.
    p.inside(edge, () => { for (let y = -190; y < 210; y += 34) p.path(`M-240 ${y}H240`, 'none', { stroke: '#9AB4D8', strokeWidth: 4 }); scrawl(p, [-130, -20], 260, 4, 34, '#3A3A6E', 2.6, 8); });
    p.path('M0 0L0 -222', 'none', { stroke: '#E0C8A8', strokeWidth: 4, opacity: 0.8 });
  });
  p.group({ transform: 'translate(1130 1060) rotate(-52)' }, () => { p.path(box(-200, 16, 400, 22), '#8A5A6A', { opacity: 0.5, blur: 8 }); p.path(box(-200, -11, 380, 24), p.linear(0, -11, 0, 13, [0, '#FBE4B4'], [1, '#C89A62'])); p.ellipse(190, 1, 34, 21, '#C8343E'); p.ellipse(182, -6, 12, 6, '#FF9A8A'); });
}

/** The drawer with the string, the pen on its thread, and two leases. */
function leases(p) {
  const steel = p.linear(0, 0, 1620, 1600, [0, '#D8DEE6'], [0.4, '#A8B2C0'], [0.55, '#E0E6EC'], [1, '#7A8498']);
  p.path('M0 0H1620V1920H0Z', steel);
  // Fine strokes for brushed steel. `i % 3 * 7` adds 0, 7 or 14 in turn, so that the distances
  // aren't even: the one with i = 4 lies at 128 + 7 = 135. Light and dark ones alternate.
  for (let i = 0; i < 60; i++) p.path(`M0 ${i * 32 + i % 3 * 7}H1620`, 'none', { stroke: i % 2 ? '#FFFFFF' : '#6A7488', strokeWidth: 2, opacity: 0.16 });
  // Both leases come from this one function and differ in place and tilt alone. That keeps the
  // stamps alike, which is what the picture is about; a detail added here shows up on both papers.
  const sheet = (x, a) => p.group({ transform: `translate(${x} 720) rotate(${a})` }, () => {
    p.path(box(-300, -410, 640, 890), '#4A5468', { opacity: 0.5, blur: 16 });
    p.path(box(-320, -440, 640, 890), p.linear(-320, -440, 320, 450, [0, '#FFFFFF'], [0.7, '#F8F0E2'], [1, '#DCCFC4']));
    p.path('M-320 -140H320M-320 160H320', 'none', { stroke: '#DCD0C4', strokeWidth: 6 });
    p.path(box(-210, -390, 420, 34), '#3A3A58'); p.path(box(-130, -338, 260, 14), '#8A8498');
    // Lines of text, 36 apart. The one with i = 4 would fall at -136, on the rule at -140, and i =
    // 9 leaves a gap between two paragraphs. Those with i = 3, 8 and 13 stop at 90 instead of 260,
    // as the last line of a paragraph does.
    for (let i = 0; i < 14; i++) if (i !== 4 && i !== 9) p.path(`M-260 ${-280 + i * 36}H${i % 5 === 3 ? 90 : 260}`, 'none', { stroke: '#A098A8', strokeWidth: 9 });
    // The same stamp.
    p.group({ transform: 'translate(150 300) rotate(-14)', opacity: 0.85 }, () => { p.ellipse(0, 0, 104, 104, 'none', { stroke: '#C03A4E', strokeWidth: 12 }); p.ellipse(0, 0, 74, 74, 'none', { stroke: '#C03A4E', strokeWidth: 5 }); p.fill(star([0, 0], 50), '#C03A4E'); });
  });
  sheet(440, -5); sheet(1180, 4);
  p.group({ transform: 'translate(800 1270)' }, () => { p.ellipse(14, 40, 170, 40, '#4A5468', { opacity: 0.5, blur: 10 }); p.ellipse(0, 0, 150, 62, '#C08A4A'); for (let i = 0; i < 16; i++) p.path(`M${-140 + i * 18} ${-20 + i % 2 * 6}Q${-120 + i * 17} 40 ${-100 + i * 15} 48`, 'none', { stroke: i % 2 ? '#F2CC8E' : '#9A6434', strokeWidth: 7 }); p.path('M140 20Q260 60 330 0T520 60', 'none', { stroke: '#E0B070', strokeWidth: 9 }); });
}

/** A bottle that stands on the point. */
function bottle(p, [x, y], w, h, glass, light, label) {
  // All heights are measured upwards from the foot at `y`. With a width of 50 and a height of 200
  // on a shelf at 590, the body goes up to 486, the shoulders to 446 and the neck, 16 wide, to
  // 390. The neck's width follows from `w`, so a broad bottle has a broad neck.
  p.path(`M${x - w / 2} ${y}V${y - h * 0.52}Q${x - w / 2} ${y - h * 0.64} ${x - w * 0.16} ${y - h * 0.72}V${y - h}H${x + w * 0.16}V${y - h * 0.72}Q${x + w / 2} ${y - h * 0.64} ${x + w / 2} ${y - h * 0.52}V${y}Z`, glass);
  p.path(`M${x - w * 0.34} ${y - 8}V${y - h * 0.5}`, 'none', { stroke: light, strokeWidth: w * 0.13, strokeLinecap: 'round', opacity: 0.8 });
  // Without a colour for the label there is none. The shelves make use of this and leave it
  // `undefined` for some of their bottles.
  if (label) p.path(box(x - w * 0.42, y - h * 0.42, w * 0.84, h * 0.24), label);
  // The cap is a little wider than the neck, 0.38 of the width against 0.32, and reaches 6 down
  // over its rim, so it has to be painted after the glass.
  p.path(box(x - w * 0.19, y - h - 8, w * 0.38, 14), '#E3B062');
}

/** The bar of the Velvet: bottles, a long mirror, and the clock, which has always been right; `hands` point from its middle to the hour and the minute. */
function barShelves(p, hands = [[783, 189], [810, 270]]) {
  // The seven pairs are the tone of a glass and that of its gleam. The loop that fills the shelves
  // picks from them with a fixed 7, so another pair is drawn only once that number grows too, and
  // with fewer pairs the pick could come up empty.
  const wood = { base: '#7A3E3A', dark: '#32162A', light: '#C07A58' }, random = dice(17), glass = [['#2F7A5E', '#9AE0B4'], ['#8A4A26', '#F0B070'], ['#C8A04A', '#FFEAA0'], ['#6A2E5A', '#D088B8'], ['#3A5A9A', '#A8C8F4'], ['#B8D0CC', '#FFFFFF'], ['#A83A3E', '#F49A88']];
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#5A2440'], [1, '#3A1830']));
  for (let x = 30; x < 1620; x += 74) p.path(`M${x} 0V1200`, 'none', { stroke: '#7A3A54', strokeWidth: 26, opacity: 0.3 });
  // The back of the bar, with its arch and its mirror.
  p.path('M150 1180V330Q150 280 200 280H480Q560 60 810 60T1140 280H1420Q1470 280 1470 330V1180Z', wood.dark);
  p.path('M176 1180V336Q176 306 206 306H500Q580 90 810 90T1120 306H1414Q1444 306 1444 336V1180Z', p.linear(176, 100, 1444, 1100, [0, wood.light], [0.3, wood.base], [1, wood.dark]));
  p.path('M216 1130V356H1404V1130Z', p.linear(216, 356, 1404, 1130, [0, '#8A6A9A'], [0.35, '#5A3A6E'], [0.6, '#9A6A7E'], [1, '#3E2450']));
  p.inside('M216 1130V356H1404V1130Z', () => {
    // Three slanting bands of reflected light. They move 380 to the right on their way from the
    // bottom to the top of the mirror, and the second number is how wide each is.
    for (const [x, w] of [[420, 80], [560, 30], [1010, 110]]) p.path(`M${x} 1130L${x + 380} 356H${x + 380 + w}L${x + w} 1130Z`, '#FFFFFF', { opacity: 0.07 });
    // The lights in the mirror use up five random numbers each, 80 in all, before the first bottle
    // is drawn. Another count here changes each bottle on the shelves.
    for (let i = 0; i < 16; i++) p.ellipse(260 + random() * 1100, 400 + random() * 300, 12 + random() * 22, 12 + random() * 22, i % 2 ? '#FFD58A' : '#F09AB0', { opacity: +(0.14 + random() * 0.2).toFixed(2) });
  });
  // The clock over it.
  p.glow(810, 216, 300, 200, '#FFD98A', 0.6);
  p.ellipse(810, 216, 96, 96, '#5A3020'); p.ellipse(810, 216, 88, 88, '#E3B062'); p.ellipse(810, 216, 74, 74, '#FFF6E0');
  // Sine for x and minus cosine for y put i = 0 at the top and go round clockwise, as a clock
  // does. The marks reach from 62 to 70 on a face of radius 74, and those at twelve, three, six
  // and nine are twice as thick.
  for (let i = 0; i < 12; i++) p.path(`M${(810 + Math.sin(i * Math.PI / 6) * 62).toFixed(1)} ${(216 - Math.cos(i * Math.PI / 6) * 62).toFixed(1)}L${(810 + Math.sin(i * Math.PI / 6) * 70).toFixed(1)} ${(216 - Math.cos(i * Math.PI / 6) * 70).toFixed(1)}`, 'none', { stroke: '#3A2038', strokeWidth: i % 3 ? 4 : 8 });
  // The hands are given by their tips, not by an hour, so both have to fit each other. In the
  // default, 783, 189 is 27 to the left and 27 up, halfway between ten and eleven, and 810, 270 is
  // straight down: half past ten. Ten o'clock needs 775, 196 and 810, 158.
  p.path(hands.map(([x, y]) => `M810 216L${x} ${y}`).join(''), 'none', { stroke: '#3A2038', strokeWidth: 8, strokeLinecap: 'round' }); p.ellipse(810, 216, 8, 8, '#C03A4E');
  // Shelves full of bottles, lit from below.
  for (const [y, size] of [[590, 0.92], [840, 1], [1110, 1.06]]) {
    // The board and its glow come before the bottles of that shelf, which therefore stand in front
    // of their light. `y` is the upper side of the board and the foot of the bottles.
    p.path(box(196, y, 1228, 20), p.linear(0, y, 0, y + 20, [0, '#FFE2A0'], [1, wood.base])); p.glow(810, y - 20, 700, 130, '#FFC86E', 0.42);
    // The loop moves on by the width of a bottle and a gap of 8 to 20. About one place in twelve
    // stays empty, yet takes up its room. The test looks at the left side of a bottle, so the last
    // may stand out over 1390, and the posts painted after the shelves cover the ends of the rows.
    for (let x = 240; x < 1390;) { const w = (34 + random() * 26) * size, h = (130 + random() * 76) * size, [g, l] = glass[Math.floor(random() * 7)]; if (random() > 0.08) bottle(p, [x + w / 2, y], w, h, g, l, random() < 0.6 ? ['#FFF2DC', '#F0C25C', '#E8A0A8'][Math.floor(random() * 3)] : undefined); x += w + 8 + random() * 12; }
  }
  for (const x of [200, 1420]) { p.path(box(x - 22, 330, 44, 850), p.linear(x - 22, 0, x + 22, 0, [0, '#F0B888'], [0.5, wood.base], [1, wood.dark])); p.path(box(x - 32, 318, 64, 24), '#E3B062'); }
  // Two lamps hang over the counter.
  for (const x of [90, 1530]) { p.path(`M${x} 0V300`, 'none', { stroke: '#2A1024', strokeWidth: 8 }); p.fill([[x - 90, 410, 'c'], [x - 50, 310], [x + 50, 310], [x + 90, 410, 'c']], p.linear(0, 310, 0, 410, [0, '#3E9A7E'], [1, '#1E5A54'])); p.ellipse(x, 412, 88, 14, '#FFF0B8'); p.glow(x, 470, 340, 330, '#FFDD92', 0.6); }
  // The counter, with its brass, and a cloth.
  p.path('M0 1180H1620V1260H0Z', p.linear(0, 1180, 0, 1260, [0, '#F0B080'], [0.3, '#B86A4C'], [1, '#6A3034'])); p.path('M0 1180H1620V1190H0Z', '#FFE0B0');
  p.path('M0 1260H1620V1920H0Z', p.linear(0, 1260, 0, 1920, [0, '#4A2034'], [1, '#1E0C1E']));
  for (let x = 40; x < 1620; x += 270) p.path(box(x, 1320, 220, 600), 'none', { stroke: '#7A3E44', strokeWidth: 10 });
  p.path('M0 1288H1620', 'none', { stroke: '#E3B062', strokeWidth: 14 });
  // Empty glasses, 96 high before they are scaled by `k`. They stand at 1184, a little below the
  // counter's far edge at 1180, so they are on it and not behind it. The ellipse at the top is the
  // rim.
  for (const [x, k] of [[330, 1], [420, 0.9], [1290, 1]]) { p.path(`M${x - 30 * k} ${1184 - 96 * k}L${x - 22 * k} 1184H${x + 22 * k}L${x + 30 * k} ${1184 - 96 * k}Z`, '#F4FCFF', { opacity: 0.4 }); p.ellipse(x, 1184 - 96 * k, 30 * k, 7, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.8 }); }
}

/** By day the lamps are out, and sun comes from one small window. */
function barByDay(p) {
  // The whole bar is drawn again in cooler, darker light, with the hands at ten past twelve: the
  // short one slightly past the top, the long one at two. The beam of sun below is outside of
  // `lit` on purpose, or it would be dimmed like the rest.
  p.lit([0.66, 0.68, 0.8], () => barShelves(p, [[814, 173], [858, 188]]));
  p.fill([[1620, 60, 'c'], [1620, 340, 'c'], [500, 1300, 'c'], [160, 1300, 'c']], '#FFF2D0', { opacity: 0.2, blur: 16 });
}

/** The Velvet's piano from near. Without the board under its keys one sees what lies `inside`. */
function upright(p, inside) {
  const wood = { base: '#6E3A30', dark: '#2A121E', light: '#C07A50' };
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#6A2A5A'], [1, '#3A1838']));
  // The folds of the curtain are 44 wide on a step of 92, so about as much of the ground shows
  // between them. They start at -20 and end beyond 1620, which leaves no bare strip at the sides.
  for (let x = -20; x < 1640; x += 92) p.brush([[x, -20], [x + 10, 500], [x - 6, 1240]], '#A04A78', 44, () => 1, { opacity: 0.4, blur: 5 });
  p.fill([[520, 0, 'c'], [900, 0, 'c'], [1500, 1500, 'c'], [120, 1500, 'c']], p.linear(0, 0, 0, 1500, [0, '#FFE6C0', 0.34], [1, '#FFE6C0', 0.06]), { blur: 22 });
  p.path('M0 1240H1620V1920H0Z', p.linear(0, 1240, 0, 1920, [0, '#9A5A50'], [1, '#2E1428']));
  // The floorboards spread towards us from a point far behind the wall. Near x = 800 they run
  // almost straight down; the first goes from -20 to -620 and the last from 1630 to 2240.
  for (let i = 0; i < 12; i++) p.path(`M${i * 150 - 20} 1240L${i * 260 - 620} 1920`, 'none', { stroke: '#4A2030', strokeWidth: 6, opacity: 0.6 });
  p.ellipse(810, 1268, 680, 40, '#140814', { opacity: 0.6, blur: 14 });
  // The case.
  p.path(box(230, 330, 1160, 930), p.linear(230, 0, 1390, 0, [0, wood.light], [0.16, wood.base], [1, wood.dark]));
  p.path(box(206, 300, 1208, 44), p.linear(0, 300, 0, 344, [0, '#F0B080'], [1, wood.base]));
  for (const x of [290, 970]) p.path(box(x, 390, 360, 240), 'none', { stroke: wood.dark, strokeWidth: 12 });
  p.path(box(660, 390, 300, 240), 'none', { stroke: wood.dark, strokeWidth: 12 });
  for (const x of [400, 1220]) { p.glow(x, 420, 240, 230, '#FFD98A', 0.7); p.path(`M${x} 560Q${x + 40} 590 ${x} 530V480`, 'none', { stroke: '#E3B062', strokeWidth: 13 }); p.path(box(x - 12, 430, 24, 56), '#FFF6E0'); p.fill([[x, 370, 'c'], [x + 12, 406], [x, 430], [x - 12, 406]], '#FFC85A'); }
  p.group({ transform: 'translate(810 560) rotate(2)' }, () => { p.path(box(-130, -150, 264, 180), '#2A121E', { opacity: 0.4, blur: 6 }); p.path(box(-134, -160, 130, 180), '#FFF9EA'); p.path(box(0, -160, 130, 180), '#F2E6D2'); for (let i = 0; i < 5; i++) for (const x of [-120, 14]) p.path(`M${x} ${-130 + i * 32}h102m-102 7h102m-102 7h102`, 'none', { stroke: '#6A5A6A', strokeWidth: 2.5 }); });
  // The keys. One of them, high up, has stuck.
  p.path(box(206, 660, 1208, 30), wood.dark); p.path(box(240, 690, 1140, 92), '#FFF8EA'); p.path(box(240, 772, 1140, 22), '#D8C4B8');
  // The keyboard is 1140 wide and has 36 white keys of 31.7, so 35 joints are drawn. The black
  // keys and the stuck one use the same 240 and 31.7; these have to change together.
  for (let i = 1; i < 36; i++) p.path(`M${240 + i * 31.7} 690V794`, 'none', { stroke: '#8A7078', strokeWidth: 3 });
  // A black key sits on the joint after white key i, 9 to either side of it. Counted from a C,
  // there is none after the third key of an octave, the E, nor after the seventh, the B: these are
  // 2 and 6. So 25 of the 35 joints have one.
  for (let i = 0; i < 35; i++) if (![2, 6].includes(i % 7)) p.path(box(240 + (i + 1) * 31.7 - 9, 690, 18, 58), '#241828');
  // The stuck key is number 30, counted from 0, which puts it at 240 + 951 + 2 = 1193. It sits
  // lower than its neighbours, from 700 to 796, and the rail painted next at 794 covers its end.
  p.path(box(240 + 30 * 31.7 + 2, 700, 28, 96), '#C8B0AC');
  p.path(box(190, 794, 1240, 46), p.linear(0, 794, 0, 840, [0, '#F0B080'], [1, wood.base])); for (const x of [230, 1330]) p.path(box(x, 840, 60, 400), p.linear(x, 0, x + 60, 0, [0, wood.light], [1, wood.dark]));
  // The opening under the keys is first filled with plain darkness, then with a warm light from
  // below that fades to nothing. What is found in there has to fit within 330 to 1290 and 866 to
  // 1186, as no path cuts it off.
  p.path(box(330, 866, 960, 320), '#140A18'); p.path(box(330, 866, 960, 320), p.radial(700, 1180, 620, [0, '#8A5A3A', 0.7], [1, '#140A18', 0]));
  // The strings fan out downwards: the first goes from 350 to 330, the last from 1253 to 1293.
  // Every third one is brighter.
  for (let i = 0; i < 44; i++) p.path(`M${350 + i * 21} 866L${330 + i * 22.4} 1186`, 'none', { stroke: i % 3 ? '#B88A54' : '#F0D090', strokeWidth: 3, opacity: 0.6 });
  p.path(box(330, 1160, 960, 26), wood.base);
  // The caller's things are drawn at this moment so that they lie in front of the strings but
  // behind the board that leans at the right. They use the places of the whole picture. `inside`
  // has no default, so each caller has to hand over a function, even if it draws nothing.
  inside();
  // The board leans against it.
  p.fill([[1180, 930, 'c'], [1600, 1010, 'c'], [1560, 1300, 'c'], [1130, 1250, 'c']], p.linear(1130, 930, 1600, 1300, [0, '#E09A6A'], [0.4, wood.base], [1, wood.dark])); p.path('M1212 970L1556 1036L1528 1256L1176 1214Z', 'none', { stroke: wood.dark, strokeWidth: 9 });
}

/** There's room in there for mice and love letters. */
function letter(p) {
  // The letter stays between about 400 and 540, far enough to the left for the reel or the nest to
  // have room beside it. Both pictures of the piano show it.
  p.group({ transform: 'translate(470 1120) rotate(-8)' }, () => { p.path(box(-60, -36, 124, 76), '#F8EAD0'); p.path('M-60 -36L2 8L64 -36', 'none', { stroke: '#C8A888', strokeWidth: 5 }); p.ellipse(2, 8, 10, 10, '#C03A4E'); });
}

function reel(p) {
  // The reel lies round 880, 1070, where the nest is in the other picture, so a piano holds one or
  // the other. Its three holes are 2.1 apart, close to a third of a full turn, and 26 from the
  // middle, which keeps them on the pale hub of radius 44.
  p.group({ transform: 'translate(880 1070)' }, () => { p.ellipse(8, 10, 112, 108, '#08040C', { opacity: 0.7, blur: 8 }); p.ellipse(0, 0, 108, 104, '#D8D4E0'); p.ellipse(0, 0, 92, 88, '#4A2E28'); p.ellipse(0, 0, 44, 42, '#F4F0F8'); for (let i = 0; i < 3; i++) p.ellipse(Math.cos(i * 2.1) * 26, Math.sin(i * 2.1) * 25, 9, 9, '#4A2E28'); p.path('M-70 -40Q-40 -78 4 -80', 'none', { stroke: '#B88A74', strokeWidth: 8, strokeLinecap: 'round' }); });
}

/** The nest of a mouse: what it found, and some wool. */
function nest(p) {
  const random = dice(5);
  p.ellipse(900, 1150, 120, 26, '#08040C', { opacity: 0.6, blur: 8 });
  // Squaring the random number crowds the threads at the bottom: 0.5 lifts one by 15, and it takes
  // 0.9 to lift it by 49 of the possible 60. So the nest is dense below and loose on top. The five
  // colours take turns, and a thread is a path of its own because of them.
  for (let i = 0; i < 90; i++) { const x = 900 + (random() - 0.5) * 210, y = 1148 - random() ** 2 * 60; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}q${(random() * 40 - 20).toFixed(0)} ${(-random() * 26).toFixed(0)} ${(random() * 70 - 35).toFixed(0)} ${(random() * 10).toFixed(0)}`, 'none', { stroke: ['#D8B888', '#A88A6A', '#E0788A', '#F0E0C8', '#7A8AB8'][i % 5], strokeWidth: 6, strokeLinecap: 'round' }); }
}

/** The near half of a table that people sit at, with its far edge at `y`. */
function tableFront(p, y, { base, dark, light }, checks) {
  // The table runs 40 past the picture on three sides, so that no edge of it shows there. Its far
  // edge is curved: `y` in the middle, 8 lower at 300 and 1320, and 46 lower at the sides. What
  // stands near the side needs a larger y than what stands in the middle.
  p.fill([[-40, y + 46, 'c'], [300, y + 8], [810, y], [1320, y + 8], [1660, y + 46, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], p.linear(0, y, 0, 1920, [0, light], [0.2, base], [1, dark]));
  // Without `checks` the cloth stays plain, as it is for the soup and for the supper. The stripes
  // that come towards us are 96 apart at the far edge and 190 at the bottom; the ninth, with i =
  // 8, is straight at 810.
  if (checks) for (let i = 0; i < 17; i++) p.path(`M${810 + (i - 8) * 96} ${y + 4}L${810 + (i - 8) * 190} 1920`, 'none', { stroke: checks, strokeWidth: 16, opacity: 0.35 });
  // The stripes across get wider and further apart as they come near, with gaps of 52, 78, 120 and
  // 150. They bend like the far edge: with v = 30 a stripe lies at y + 38 in the middle and at y +
  // 60 at the sides.
  if (checks) for (const [v, w] of [[30, 7], [82, 10], [160, 14], [280, 20], [430, 26]]) p.path(`M-40 ${y + v + 30}Q810 ${y + v - 14} 1660 ${y + v + 30}`, 'none', { stroke: checks, strokeWidth: w, opacity: 0.35 });
  // The bright rim goes through the same five points as the far edge of the cloth. Whoever bends
  // the one has to bend the other.
  p.stroke([[-40, y + 46], [300, y + 8], [810, y], [1320, y + 8], [1660, y + 46]], '#FFFFFF', 6, { opacity: 0.6 });
}

/** A plate that stands on a table; the point is its middle. */
function plate(p, [x, y], size, food) {
  // `food` is drawn after the plate and inside its group, so it counts from the middle of the
  // plate and grows with `size`. It may be left out: the soup is a thing of its own, which its
  // picture sets on an empty plate.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => { p.ellipse(6, 12, 130, 27, '#3A2038', { opacity: 0.35, blur: 6 }); p.ellipse(0, 0, 126, 26, '#FFFFFF'); p.ellipse(0, 2, 84, 15, '#E6D8DC'); food?.(); });
}

/** All of the glass orchard within its walls, as it lies below us in the evening: rows of trees that lead away, with the sun in their right sides. */
function orchardFromAbove(p) {
  // Three kinds of trees, each with four tones from the dark side to the sun. The strings gathered
  // for a row have the same order, by kind and then by tone, and the two are read side by side
  // when the row is painted.
  const random = dice(33), hues = [['#3C5A92', '#6C9CC4', '#BFDDE4', '#FFF3D6'], ['#46548E', '#8596C8', '#DCCDE4', '#FFF0D4'], ['#3A6490', '#6EAFC4', '#CDEBE2', '#FFFAE2']];
  // `at` turns a place in the orchard into one in the picture: `u` goes from -1 at the left wall
  // to 1 at the right, `t` from 0 at the back to 1 near us. The right wall starts at 1130, 672 and
  // comes to 1430, 877. The ovals here keep one decimal, since at a few units across whole numbers
  // would make them jump and lose their shape.
  const at = (u, t) => [825 + u * (305 + 300 * t), 672 + 205 * t], oval = (x, y, w, h) => `M${(x - w).toFixed(1)} ${y.toFixed(1)}a${w.toFixed(1)} ${h.toFixed(1)} 0 1 0 ${(2 * w).toFixed(1)} 0a${w.toFixed(1)} ${h.toFixed(1)} 0 1 0 ${(-2 * w).toFixed(1)} 0Z`;
  // Takes places in the orchard, not in the picture, and leaves the path open. Callers that want
  // an area add the Z themselves.
  const line = (...list) => 'M' + list.map(([u, t]) => at(u, t).map(v => v.toFixed(0)).join(' ')).join('L');
  p.path(line([-1, 0], [1, 0], [1, 1.1], [-1, 1.1]) + 'Z', p.linear(0, 660, 0, 880, [0, '#B6C684'], [1, '#7EA46A']));
  // A path leads through the middle, and out at the gate.
  p.path(line([-0.05, 0], [0.05, 0], [0.05, 1.1], [-0.05, 1.1]) + 'Z', '#E6D2AE');
  // Beyond the gate the path winds up the hill in places of the picture, because `at` describes
  // level ground within the walls. It thins from 22 to about 5.5 as it goes away.
  p.brush([at(0, 0.02), [818, 646], [770, 626], [800, 596], [760, 566], [790, 545]], '#EED9AE', 22, t => 1 - 0.75 * t);
  // The outline runs along the foot of the wall and back along its top, so the upper points have
  // to be reversed, or the shape would cross itself. `reverse` turns the list itself round, and
  // the bright line on top then uses it from the other end, which looks the same.
  const wall = (list, high) => { const top = list.map(([x, y]) => [x, y - high]); p.path('M' + [...list, ...top.reverse()].map(q => q.map(v => v.toFixed(0)).join(' ')).join('L') + 'Z', p.linear(220, 0, 1440, 0, [0, '#8C7C94'], [1, '#D8BFA8'])); p.path('M' + top.map(q => q.map(v => v.toFixed(0)).join(' ')).join('L'), 'none', { stroke: '#FFF0D2', strokeWidth: 4 }); };
  // The back wall has two parts, with the gate between -0.07 and 0.07. There that is about 43
  // wide, a little more than the path, which is 30. The side walls are higher, 20 against 13, as
  // they come towards us. At the front no wall is drawn.
  wall([at(-1, 0), at(-0.07, 0)], 13); wall([at(0.07, 0), at(1, 0)], 13);
  wall([at(-1, 0), at(-1, 1.1)], 20); wall([at(1, 0), at(1, 1.1)], 20);
  // Rows are painted from the back to the front, so that near trees stand before far ones. All
  // strings begin anew in each row; gathered over the whole orchard, the trunks of the first row
  // would lie over the crowns of the last.
  for (let row = 0; row < 5; row++) {
    // Distance and size go together: the back row has t = 0.11 and k = 0.61, the front row t =
    // 0.93 and k = 1.12. More rows need a larger 4.9 as well, or the last ones stand outside the
    // walls.
    const t = (row + 0.55) / 4.9, k = 0.54 + 0.62 * t, tones = hues.map(() => ['', '', '', '']);
    let shade = '', trunks = '', sparks = '';
    for (let i = 0; i < 10; i++) {
      // The two middle trees, i = 4 and 5, are pushed out by 1.4, to 0.14 from the middle, which
      // keeps their trunks off the path that ends at 0.05. The outermost stay within 0.9 of the
      // walls at 1. `(i * 2 + row) % 3` gives neighbours in a row, and those one behind the other,
      // different kinds.
      const u = (i - 4.5) / 5.1 * (Math.abs(i - 4.5) < 1 ? 1.4 : 1) + (random() - 0.5) * 0.03, [x, y] = at(u, t + (random() - 0.5) * 0.03), size = k * (0.86 + random() * 0.28), tree = tones[(i * 2 + row) % 3];
      // The shadow lies 34 to the left of the trunk, since the sun is on the right. The lighter
      // layers of the crown move the other way, to the right and up.
      shade += oval(x - 34 * size, y + 2, 46 * size, 6 * size);
      // One stroke for the trunk, 44 high, and two boughs. After the trunk the pen goes back down
      // by 12 without drawing, sets the right bough at 32, returns and sets the left one at 36.
      // All lengths are relative, so each number depends on the ones before it.
      trunks += `M${x.toFixed(0)} ${y.toFixed(0)}l${(2 * size).toFixed(1)} ${(-44 * size).toFixed(1)}m0 ${(12 * size).toFixed(1)}l${(14 * size).toFixed(1)} ${(-20 * size).toFixed(1)}m${(-14 * size).toFixed(1)} ${(16 * size).toFixed(1)}l${(-14 * size).toFixed(1)} ${(-18 * size).toFixed(1)}`;
      // A crown is five balls, a large one and four round it. Each gets three ovals that shrink
      // and move towards the sun. The large one has a radius of 24: its dark oval is 26 wide to
      // either side, the brightest 12, moved by 8 and 6.
      for (const [a, b, r] of [[0, -62, 24], [-23, -52, 15], [23, -53, 15], [-12, -77, 15], [12, -78, 15]]) {
        tree[0] += oval(x + a * size, y + b * size, r * size * 1.08, r * size * 0.98);
        tree[1] += oval(x + (a + 4) * size, y + (b - 3) * size, r * size * 0.86, r * size * 0.76);
        tree[2] += oval(x + (a + 8) * size, y + (b - 6) * size, r * size * 0.5, r * size * 0.42);
      }
      // Single leaves stand out at the edge, and some send the sun back.
      for (let b = 0; b < 15; b++) { const way = random() * 6.3, r = (25 + random() * 14) * size, v = [x + Math.cos(way) * r * 1.15, y - 63 * size + Math.sin(way) * r * 0.84], q = (3 + random() * 3.4) * size; tree[Math.cos(way) - Math.sin(way) > 0.3 ? 3 : 1] += `M${v[0].toFixed(1)} ${v[1].toFixed(1)}q${q.toFixed(1)} ${(-q * 1.6).toFixed(1)} ${(q * 2.4).toFixed(1)} ${(-q * 0.9).toFixed(1)}q${(-q).toFixed(1)} ${(q * 1.8).toFixed(1)} ${(-q * 2.4).toFixed(1)} ${(q * 0.9).toFixed(1)}Z`; }
      // About half of the trees get a glint, a star with four points whose corners between them
      // are at 0.16 of its radius. The further draws happen only then, so a changed chance moves
      // all trees that follow.
      if (random() < 0.5) { const [a, b, r] = [x + (14 + random() * 12) * size, y - (64 + random() * 18) * size, (9 + random() * 10) * size]; sparks += `M${a.toFixed(0)} ${(b - r).toFixed(0)}L${(a + r * 0.16).toFixed(1)} ${(b - r * 0.16).toFixed(1)}L${(a + r).toFixed(0)} ${b.toFixed(0)}L${(a + r * 0.16).toFixed(1)} ${(b + r * 0.16).toFixed(1)}L${a.toFixed(0)} ${(b + r).toFixed(0)}L${(a - r * 0.16).toFixed(1)} ${(b + r * 0.16).toFixed(1)}L${(a - r).toFixed(0)} ${b.toFixed(0)}L${(a - r * 0.16).toFixed(1)} ${(b - r * 0.16).toFixed(1)}Z`; }
    }
    p.path(shade, '#46705C', { opacity: 0.45 });
    // Light that has gone through glass lies coloured on the grass.
    for (const [j, tone] of ['#FFD9EC', '#C9F6F2', '#FFF3C4'].entries()) p.path(Array.from({ length: 12 }, () => { const [x, y] = at((random() - 0.5) * 1.9, t + random() * 0.08); return oval(x, y + j, (10 + random() * 16) * k, 3.4 * k); }).join(''), tone, { opacity: 0.75 });
    p.path(trunks, 'none', { stroke: '#7FA6CE', strokeWidth: +(7 * k).toFixed(1) });
    // First the darkest tone of all trees in the row, then the next lighter, up to the single
    // bright leaves. So a dark ball can't cover the light side of its neighbour, and the crowns of
    // a row grow together. It also keeps a row at twelve paths, four tones for each of three
    // kinds.
    for (let level = 0; level < 4; level++) tones.forEach((tree, h) => p.path(tree[level], hues[h][level], { opacity: [1, 1, 0.85, 0.95][level] }));
    p.path(sparks, '#FFFFFF');
  }
  p.glow(825, 760, 640, 150, '#FFFFFF', 0.3); p.glow(1120, 700, 480, 190, '#FFE6AE', 0.42);
}

/** The orchard from the hill in the evening, with the men and their fire. */
function hilltop(p) {
  // The hedges alone use this dice. `orchardFromAbove` makes its own, with the same seed, so a
  // change to the hedges leaves the trees as they are.
  const random = dice(33);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 620, [0, '#5E7ABE'], [0.5, '#F0A890'], [1, '#FFDFA0']));
  p.glow(1180, 420, 560, 330, '#FFF0B8', 0.85); p.ellipse(1180, 430, 62, 62, '#FFF6D4');
  for (const [x, y, w] of [[420, 180, 420], [980, 120, 360], [1380, 260, 300]]) p.brush([[x - w / 2, y], [x, y - 16], [x + w / 2, y + 4]], '#FFD8C0', 30, undefined, { opacity: 0.6, blur: 5 });
  p.fill([[0, 470, 'c'], [240, 430], [520, 452], [900, 420], [1240, 462], [1620, 440, 'c'], [1620, 700, 'c'], [0, 700, 'c']], p.linear(0, 420, 0, 560, [0, '#B79CBC'], [1, '#DDB2A8']));
  p.fill([[0, 520, 'c'], [360, 470], [760, 500], [1160, 460], [1620, 510, 'c'], [1620, 800, 'c'], [0, 800, 'c']], p.linear(0, 460, 0, 570, [0, '#8480B0'], [1, '#B09AB2']));
  p.stroke([[800, 498], [1160, 460], [1620, 510]], '#FFD9B0', 4, { opacity: 0.7 }); p.fill([[0, 600, 'c'], [500, 540], [1100, 570], [1620, 540, 'c'], [1620, 900, 'c'], [0, 900, 'c']], p.linear(0, 540, 0, 900, [0, '#A8B080'], [1, '#6E8E6A']));
  // Hedges part the fields, and somewhere there's a church.
  let hedges = '';
  // A hedge is a row of round bushes from x, y to u, v. Their radius grows from 6 to 10 at the
  // start to 12 to 16 at the end, so the second point has to be the nearer one. `replace` cuts the
  // numbers after one decimal to keep the path short. All hedges are one path, and so their
  // overlaps don't get darker at 0.75.
  for (const [x, y, u, v] of [[0, 566, 420, 640], [180, 556, 90, 660], [560, 545, 470, 660], [900, 560, 1010, 640], [1240, 556, 1400, 660], [1010, 640, 1620, 600], [0, 662, 470, 652]]) for (let t = 0; t < 1; t += 0.018) { const r = 6 + t * 6 + random() * 4, q = [x + (u - x) * t, y + (v - y) * t - Math.sin(t * 3) * 5].map(Math.round); hedges += `M${q[0] - r} ${q[1]}a${r} ${r * 0.8} 0 1 0 ${2 * r} 0a${r} ${r * 0.8} 0 1 0 ${-2 * r} 0Z`.replace(/(\.\d)\d+/g, '$1'); }
  p.path(hedges, '#5E7E62', { opacity: 0.75 });
  p.path('M352 486V452L362 414L372 452V486ZM372 486V464H410V486Z', '#7E78A8');
  p.brush([[1620, 588], [1480, 580], [1400, 596], [1300, 590]], '#FFEFC4', 10, undefined, { opacity: 0.8 });
  // We looked very beautiful. We'd made an effort.
  orchardFromAbove(p);
  // The hill has to come after the orchard. Its edge between 840 and 880 covers the near end of
  // the ground within the walls, which reaches down to about 897 and has no wall there.
  meadow(p, 860, ['#A8B070', '#6E9456', '#2E5A48', '#D8C878', '#44704A'], { edge: [[0, 880], [500, 850], [1100, 872], [1620, 840]], tufts: 160, seed: 8 });
  // `size` also decides how far down somebody sits: 0.33 gives y = 1107 and 0.52 gives 1200. So
  // whoever is larger is nearer, and one changes a single number to move a man back or forth.
  for (const [x, size, who, flip] of [[1010, 0.33, 'feller', false], [850, 0.33, 'sawyer', true], [1230, 0.35, 'carter', false], [600, 0.36, 'logger', true], [1300, 0.52, 'logger', false], [1130, 0.48, 'carter', false], [700, 0.48, 'woodman', true]]) p.lit([1, 0.84, 0.78], () => somebody(p, [x, 945 + size * 490], size, 'grass-' + who, { flip }));
  // A pot on the fire, a good way off from the trees.
  p.ellipse(920, 1226, 150, 20, '#2A3A34', { opacity: 0.6, blur: 8 }); for (const [x, a] of [[870, 14], [930, -8], [976, -18]]) p.group({ transform: `translate(${x} 1214) rotate(${a})` }, () => p.path('M-54 -9H54V9H-54Z', '#6E4438'));
  // Flames are [place, height], and the yellow heart is 0.6 as high as the red. They stand on
  // 1210, in front of the logs, and come before the three poles and the pot, which hang over them.
  for (const [x, h] of [[876, 70], [910, 104], [946, 92], [976, 60]]) { p.fill([[x - 22, 1210], [x - 12, 1210 - h * 0.6], [x + 2, 1210 - h, 'c'], [x + 13, 1210 - h * 0.5], [x + 22, 1210]], '#F28A3A'); p.fill([[x - 9, 1210], [x, 1210 - h * 0.6, 'c'], [x + 10, 1210]], '#FFE08A'); }
  p.path('M820 1222L920 960L1020 1222M920 960V1040', 'none', { stroke: '#4A3034', strokeWidth: 12, strokeLinecap: 'round' });
  p.fill([[866, 1046, 'c'], [974, 1046, 'c'], [980, 1100], [952, 1132], [888, 1132], [860, 1100]], p.linear(860, 0, 980, 0, [0, '#6A6078'], [1, '#2A2038'])); p.ellipse(920, 1046, 56, 12, '#C88A4A'); for (const k of [-18, 14]) p.stroke([[920 + k, 1030], [906 + k, 990], [932 + k, 950], [916 + k, 900]], '#FFFFFF', 13, { opacity: 0.3, blur: 6 });
  // The group with the mark holds the glow alone. Pot, poles and flames are outside of it, so
  // whatever the mark sets going leaves them still.
  p.group({ 'data-light': 'flickers' }, () => p.glow(920, 1160, 420, 260, '#FF9A4A', 0.42));
  // They've brought blankets, so that the trees fall soft.
  p.ellipse(464, 1342, 160, 16, '#1E3A34', { opacity: 0.5 });
  // The blankets are listed from the lowest to the highest, each with its tone, its dark side and
  // its stripe. The offsets and widths in the loop are lists of four as well, so a fifth blanket
  // needs an entry in both.
  for (const [i, [base, dark, stripe]] of [['#8A4A56', '#4A2440', '#E8B890'], ['#5E7E96', '#2E4262', '#E6E0D0'], ['#C8A070', '#7A5448', '#FFF0D0'], ['#6E8A66', '#34503E', '#F0D89A']].entries()) {
    // The pile grows by 40 for each blanket, while one is 43 thick, so each covers the upper edge
    // of the one below and no meadow shows between them. The different places and widths make the
    // pile uneven.
    const x = 330 + [0, 16, -6, 22][i], y = 1300 - i * 40, w = [250, 226, 240, 196][i];
    p.fill([[x, y + 8], [x + 16, y], [x + w - 16, y], [x + w, y + 10], [x + w + 2, y + 34], [x + w - 14, y + 43], [x + 14, y + 43], [x - 2, y + 34]], p.linear(x, 0, x + w, 0, [0, dark], [0.3, base], [0.8, base], [1, stripe]));
    for (const v of [11, 32]) p.path(`M${x + 8} ${y + v}H${x + w - 8}`, 'none', { stroke: stripe, strokeWidth: 13, strokeDasharray: '13 17', opacity: 0.32 });
    p.stroke([[x + w - 22, y + 8], [x + 40, y + 12], [x + 12, y + 22], [x + 40, y + 30], [x + w - 4, y + 28]], dark, 4, { opacity: 0.7 });
  }
  // It felt like standing outside a church: he has taken off his boots.
  for (const [x, y] of [[1032, 1290], [1078, 1302]]) { p.ellipse(x + 6, y + 5, 46, 9, '#1E3A34', { opacity: 0.5 }); p.fill([[x - 20, y - 74, 'c'], [x + 16, y - 76, 'c'], [x + 15, y - 34], [x + 48, y - 20], [x + 52, y, 'c'], [x - 22, y, 'c']], p.linear(x - 20, 0, x + 50, 0, [0, '#5A3A34'], [0.5, '#8A5A44'], [1, '#4A2C30'])); p.path(`M${x - 23} ${y}h76v8h-76Z`, '#2A1C26'); p.path(`M${x - 21} ${y - 78}h38v11h-38Z`, '#B07A56'); }
  drifts(p, [[300, 1440, 130], [1290, 1390, 130], [480, 1120, 90], [1340, 1090, 70]], ['#F6E6B8', '#E8A8B8', '#C8B4F0']);
  p.group({ transform: 'translate(800 1310) rotate(70) scale(0.6)' }, () => { p.path('M-8 -170H8V150H-8Z', '#B88A5A'); p.fill([[-8, -168, 'c'], [-66, -186], [-72, -110], [-8, -126, 'c']], '#B8C0D0'); });
}

/**
 * Each key is the name of a picture, and `draw` makes it in one of three ways. `ground` gets a
 * full scene. `place` names another picture and adds things on top; 'stage/pages' builds on
 * 'stage/stuck' from this same list, so what moves there has to move in both. Those that take `p`
 * directly draw just a foreground, a table or a blanket from about 1380 down, and leave the rest
 * empty.
 */
export const glimpses = {
  // You sat there between the men with axes, and looked down at us, in the evening light.
  'orchard/hilltop': { draw: s => s.ground(() => hilltop(s.p)) },
  // It was his housekeeper. She was sitting behind the bellows with a bucket.
  'church/martha': { draw: s => s.place('church/organ.svg', {}, () => {
    const { p } = s;
    // The order is shadow, stool, Martha, bucket: she hides the seat that she sits on. All places
    // are those of the organ's picture, so they have to follow if the floor or the bellows move
    // there.
    p.ellipse(1130, 1216, 150, 18, '#0C0820', { opacity: 0.6, blur: 8 });
    p.path('M1040 1110H1180V1130H1040ZM1052 1130H1068V1206H1052ZM1152 1130H1168V1206H1152Z', '#6A3E40');
    p.lit([0.86, 0.66, 0.72], () => somebody(p, [1110, 1214], 0.46, 'chair-aunt'));
    p.path('M1214 1130H1300L1288 1214H1226Z', p.linear(1214, 0, 1300, 0, [0, '#A8A0BC'], [1, '#4A4468'])); p.ellipse(1257, 1130, 43, 10, '#6E8AB0'); p.path('M1216 1128Q1257 1060 1298 1128', 'none', { stroke: '#8A84A4', strokeWidth: 6 });
  }) },
  // By eight there's a queue on your stairs. Somebody has sent you a horse.
  'sewing/stairs': { draw: s => s.ground(() => queue(s.p)) },
  // There are four kinds of soup.
  'train/soup': { draw: ({ p }) => {
    tableFront(p, 1392, { base: '#F0E2DE', dark: '#A88AA0', light: '#FFFBF4' });
    // The soup is set 38 above the middle of its plate, so that the bowl seems to stand on it. The
    // steam comes last and rises from 1366, with two threads for each guest.
    for (const x of [530, 1090]) { plate(p, [x, 1436], 1.2); soup(p, [x, 1398], 0.96); for (const k of [-18, 16]) p.stroke([[x + k, 1366], [x + k - 14, 1330], [x + k + 10, 1290], [x + k - 6, 1246]], '#FFFFFF', 12, { opacity: 0.28, blur: 5 }); }
    p.path('M800 1424V1384Q800 1366 812 1366T824 1384V1424Z', '#D9A95E'); p.fill([[754, 1372, 'c'], [780, 1286, 'c'], [844, 1286, 'c'], [870, 1372, 'c']], p.linear(0, 1286, 0, 1372, [0, '#FFF2C8'], [1, '#F8B868'])); p.glow(812, 1360, 330, 210, '#FFDD92', 0.4);
  } },
  // Sit down, Chef. I'm cooking.
  'kitchen/supper': { draw: ({ p }) => {
    tableFront(p, 1396, { base: '#E8CFC0', dark: '#7A5268', light: '#FFF0DA' });
    // The food counts from the middle of its plate and is scaled by 1.3 along with it, so both
    // guests get the same meal from one function.
    for (const x of [520, 1100]) plate(p, [x, 1430], 1.3, () => { p.fill([[-62, -2], [-20, -20], [40, -14], [66, 0], [20, 8], [-40, 8]], '#F0B878'); p.fill([[-40, -6], [0, -16], [36, -9], [10, -2]], '#FFE6C0'); for (const k of [-20, 6, 28]) p.ellipse(k, -12, 7, 4, '#5EA04A'); });
    p.path('M792 1432V1318Q810 1308 828 1318V1432Z', '#FFF6E0'); p.ellipse(810, 1434, 44, 11, '#C08A4A'); p.fill([[810, 1236, 'c'], [826, 1278], [810, 1310], [794, 1278]], '#FFC85A'); p.fill([[810, 1262, 'c'], [818, 1286], [810, 1306], [802, 1286]], '#FFFBE0');
    p.group({ 'data-light': 'flickers' }, () => p.glow(810, 1290, 380, 260, '#FFB45A', 0.42));
  } },
  // He's sitting in front of it with his hair combed. He pushes the jam over to you.
  'linden/breakfast': { draw: ({ p }) => {
    // The only table here with checks. Their red is also that of the cover on the jam, written out
    // again below.
    tableFront(p, 1394, { base: '#F6EAD8', dark: '#C09A98', light: '#FFFDF4' }, '#E0707A');
    // Of `a` only the sign counts: it decides whether the bread has jam on it, at the left, or
    // something pale, at the right.
    for (const [x, a] of [[520, 1], [1100, -1]]) plate(p, [x, 1434], 1.15, () => { p.fill([[-44, -6], [-30, -26], [30, -26], [46, -6], [30, 4], [-34, 4]], '#C88A4A'); p.fill([[-34, -9], [-24, -22], [24, -22], [36, -9], [22, -2], [-26, -2]], a > 0 ? '#D8404E' : '#F8E0B0'); });
    p.path('M764 1424V1346Q764 1330 780 1330H850Q866 1330 866 1346V1424Q815 1440 764 1424Z', p.linear(764, 0, 866, 0, [0, '#F0707A'], [0.5, '#B82A40'], [1, '#6E1830'])); p.path('M760 1306H870V1334H760Z', '#F6EAD8'); p.path('M760 1306H870V1314H760Z', '#E0707A'); p.path('M780 1366H850V1406H780Z', '#FFF8E8'); p.path('M778 1344V1412', 'none', { stroke: '#FFFFFF', strokeWidth: 7, opacity: 0.6 });
  } },
  // You lie there in your boots.
  'orchard/blanket': { draw: ({ p }) => {
    const wool = { base: '#7E86B8', dark: '#343A70', light: '#B8C0E8' };
    cloth(p, wool, [[-40, 1470, 'c'], [180, 1410], [430, 1384], [700, 1420], [960, 1396], [1240, 1426], [1660, 1460, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], { from: [0, 1380], to: [400, 1900], rim: false, width: 26, folds: [[[300, 1420], [260, 1600], [300, 1900]], [[640, 1440], [700, 1640], [660, 1900]], [[1060, 1430], [1020, 1600], [1100, 1900]]] });
    // The turned edge of the blanket follows its outline 22 lower and is 44 wide, so its upper
    // side lies on that outline. The dark seam goes another 16 lower. The three lists of points
    // have to change together.
    p.brush([[-40, 1490], [180, 1432], [430, 1406], [700, 1442], [960, 1418], [1240, 1448], [1660, 1482]], '#E8ECFA', 44, () => 1);
    p.brush([[-40, 1506], [180, 1448], [430, 1422], [700, 1458], [960, 1434], [1240, 1464], [1660, 1498]], wool.dark, 7, () => 1, { opacity: 0.5 });
  } },
  // A wall of planks between you and Rowan. There's a knot-hole in it.
  'orchard/bunk': { draw: s => s.ground(() => {
    const { p } = s;
    // The room is mirrored, so x becomes 1620 - x. The group ends with this call: the lantern, its
    // cord and the crate are placed in the picture as it is seen.
    p.group({ transform: 'translate(1620 0) scale(-1 1)' }, () => plankRoom(p, false));
    p.path('M740 0V150', 'none', { stroke: '#2A2040', strokeWidth: 7 });
    lantern(p, [740, 150], 1.5);
    p.glow(740, 320, 900, 800, '#FFB860', 0.3);
    // A crate with what he needs in the morning: a trowel, brushes, and the mug with the chip.
    p.ellipse(440, 1424, 150, 20, '#100A20', { opacity: 0.6 });
    // The brushes and the mug come before the crate, whose upper board at 1254 hides their lower
    // ends. That is why their handles may reach down to about 1270.
    for (const [x, a, tone] of [[376, -14, '#D8A060'], [418, 6, '#8FB0C8'], [452, -4, '#C8706A']]) p.group({ transform: `translate(${x} 1270) rotate(${a})` }, () => { p.path('M-7 0V-120H7V0Z', p.linear(-7, 0, 7, 0, [0, '#F0C898'], [1, '#7A5048'])); p.fill([[-19, -112, 'c'], [-23, -160], [0, -206, 'c'], [23, -160], [19, -112, 'c']], p.linear(-20, 0, 20, 0, [0, '#F4ECE4'], [0.3, tone], [1, '#4A3A5C'])); });
    p.path('M478 1268V1206H534V1268Z', p.linear(478, 0, 534, 0, [0, '#FFF8EC'], [1, '#A89AB4'])); p.path('M534 1216q24 2 20 22q-4 16 -20 14', 'none', { stroke: '#C8BCCC', strokeWidth: 8 }); p.path('M478 1222H534', 'none', { stroke: '#3E6EA0', strokeWidth: 6 });
    // Three boards of 46 on a step of 56 leave gaps of 10, through which the dark inside of the
    // crate shows.
    p.path('M336 1262H548V1418H336Z', '#3A2238'); for (const y of [1254, 1310, 1366]) { p.path(`M328 ${y}H556V${y + 46}H328Z`, p.linear(328, 0, 556, 0, [0, '#8E5E50'], [0.6, '#D8A070'], [1, '#B07A58'])); p.path(`M330 ${y + 3}H554`, 'none', { stroke: '#F6CE9C', strokeWidth: 4, opacity: 0.7 }); }
    for (const x of [336, 528]) p.path(`M${x} 1250h20v168h-20Z`, '#6A4044');
  }) },
  // She sat down next to me, on the wrong side of the bar.
  'club/bar': { draw: s => s.ground(() => barShelves(s.p)) },
  // Then it was ten.
  'club/bar_ten': { draw: s => s.ground(() => barShelves(s.p, [[775, 196], [810, 158]])) },
  // With the crown that was put there, and before.
  'club/bar_noon': { draw: s => s.ground(() => barByDay(s.p)) },
  'club/bar_day': { draw: s => s.ground(() => { barByDay(s.p); s.item('paper_crown', [800, 1110], 210, -4); }) },
  // The Velvet's piano has a bottom board that comes off, if you know how to kick it.
  'club/piano': { draw: s => s.ground(() => upright(s.p, () => { letter(s.p); reel(s.p); })) },
  // On Monday at three Denny was hitting the piano. The board fell out.
  'club/piano_open': { draw: s => s.ground(() => s.p.lit([0.76, 0.74, 0.86], () => upright(s.p, () => { letter(s.p); nest(s.p); }))) },
  // They've never had the money to take out the old seats. It's all plush and brass, and little lamps.
  'club/tram': { draw: s => s.ground(() => tramCar(s.p)) },
  // The doors open. It smells of barley, and too much pepper.
  'train/kitchen': { draw: s => s.ground(() => trainDoor(s.p, () => s.p.group({ transform: 'translate(330 -60) scale(0.6)' }, () => s.p.body.push('<use href="../linden/kitchen.svg"/>')))) },
  // A telephone box in Carver Street. It's ringing.
  'train/phone': { draw: s => s.ground(() => trainDoor(s.p, () => s.p.group({ transform: 'translate(200 -130) scale(0.7)' }, () => s.p.body.push('<use href="../carver/phone.svg"/>')), '#B8B4F0')) },
  // The box at the rail, on which the old Listener has been sitting since he sold the coat.
  'unlit/listener': { draw: s => s.place('unlit/ferry.svg', {}, () => {
    const { p } = s;
    p.ellipse(1160, 1252, 110, 16, '#1A1030', { opacity: 0.5, blur: 7 });
    p.path('M1090 1150H1230V1246H1090Z', p.linear(1090, 0, 1230, 0, [0, '#9A6A5E'], [1, '#4A2E4A'])); p.path('M1090 1180H1230M1090 1212H1230', 'none', { stroke: '#3A2040', strokeWidth: 5 });
  }) },
  // On Friday there's a pedlar at the gate. He has brushes.
  'orchard/pedlar': { draw: s => s.place('orchard/gate.svg', {}, () => {
    const { p } = s;
    // From here on the order is the pedlar, the straps, the brushes and the tray, each in front of
    // the one before. He comes first, as all of it hangs before his chest.
    somebody(p, [806, 1120], 0.44, 'waits-driver');
    // His tray hangs from his neck.
    p.path('M778 742L744 872M834 742L866 872', 'none', { stroke: '#5A3830', strokeWidth: 6 });
    // The brushes stand on 872 and turn about that point. The tray begins at 866 and is painted
    // after them, so their feet disappear in it however far they lean.
    for (const [x, a, c] of [[752, -14, '#C8504A'], [776, 4, '#3E6EA0'], [802, -6, '#D8A040'], [828, 8, '#5E8A54'], [854, 16, '#8A4A7A']]) p.group({ transform: `translate(${x} 872) rotate(${a})` }, () => { p.path('M-4 0V-44H4V0Z', '#D8A878'); p.fill([[-11, -40, 'c'], [-8, -72], [8, -72], [11, -40, 'c']], '#F4E4C8'); p.path('M-11 -44H11V-36H-11Z', c); });
    p.path('M736 866H874L862 914H748Z', p.linear(0, 866, 0, 914, [0, '#B8784A'], [1, '#6A3E34']));
  }) },
  // There's no platform. There's a parquet floor, a window with snow in it, and a chair.
  'train/rehearsal': { draw: s => s.ground(() => trainDoor(s.p, () => s.p.group({ transform: 'translate(330 -80) scale(0.6)' }, () => s.p.body.push('<use href="../rehearsal/room.svg"/>')))) },
  // A farmyard, behind the barn. It's a Sunday in 1944.
  'train/farm': { draw: s => s.ground(() => trainDoor(s.p, () => farmyard(s.p), '#FFF2C0')) },
  // In the net over your seat there's a small brown suitcase with a strap round it.
  'train/net': { draw: s => s.ground(() => luggageNet(s.p)) },
  // There's silk in there. At the bottom he found the gloves.
  // On the sailors' table there was a napkin under the ashtray.
  'club/napkin': { draw: s => s.ground(() => napkin(s.p)) },
  // You turn the leaf. Ten. And then, stuck to it by one small old drop of cough syrup...
  'stage/stuck': { draw: s => s.ground(() => stuckPages(s.p)) },
  'stage/pages': { draw: s => s.place('stage/stuck.svg', {}, () => redPencil(s.p)) },
  // You both stand at the little round window.
  'kitchen/window': { draw: s => s.ground(() => roundWindow(s)) },
  // Then she puts two things on the tablecloth.
  'kitchen/star': { draw: s => s.ground(() => starAndMatch(s.p)) },
  // You put them next to each other on the steel. Same stamp. Same date.
  'kitchen/leases': { draw: s => s.ground(() => leases(s.p)) },
};
