// The days of the gale in "Mooring Lights": what their lines tell of, from near.
import { box, dice } from '../curve.js';
import { cape } from '../lighthouse.js';
import { lantern, table } from '../things.js';
import { wetStones } from './fog.js';
import { heaps } from './glasstrees.js';
import { scrawl } from './glimpses.js';
import { rope } from './landfall.js';

/** Floorboards that lead away from us, to [810, 300], in the light of a candle on the left. */
function boards(p, top, [far, lit, dark]) {
  // A seam k sits at 810 + k * (y - 300) * 0.3, so all seams meet where y is 300. Seam 1 is at 870
  // when y is 500 and at 1296 when y is 1920. The grain goes through the same function, so it runs
  // to the same point.
  const random = dice(14), at = (k, y) => 810 + k * (y - 300) * 0.3;
  p.path(box(0, top, 1620, 1920 - top), p.linear(0, top, 0, 1700, [0, far], [0.4, lit], [1, dark]));
  // The seams go from -12 to 12. At y 500 the outer two are at 90 and 1530, and from y 525
  // downward they have reached the page's edges. A `top` much nearer to 300 would need more of
  // them.
  for (let k = -12; k < 13; k++) {
    p.path(`M${at(k, top).toFixed(0)} ${top}L${at(k, 1920).toFixed(0)} 1920`, 'none', { stroke: '#1A0C1C', strokeWidth: 8, opacity: 0.7 });
    // Five strokes of grain for the plank between seam k and the next. u keeps 0.15 away from
    // either seam, and since it stays the same along the stroke, the grain narrows towards the far
    // end with the plank. Strokes lower on the page are thicker: 3.2 at 30 below `top`, about 9.4
    // at 830 below.
    for (let i = 0; i < 5; i++) { const u = k + 0.15 + random() * 0.7, y = top + 30 + random() * 800, long = 80 + random() * 260; p.brush([y, y + long / 2, y + long].map(v => [at(u, v), v]), i % 2 ? '#FFC890' : '#2A1220', 3 + (y - top) / 130, undefined, { opacity: 0.22 }); }
  }
}

/** Somebody's feet, as they stand towards `to`; all above them is dark. */
function onlooker(p, [x, y], size, [shoe, cloth], to) {
  // How far the toes swing sideways, in units of the unscaled foot. With `to` at 810, feet at x
  // 600 get 210 / 420 * 26 = 13; from 420 away onward it stays at 26, or the shoes at the page's
  // edge would be pulled out of shape.
  const turn = Math.max(-1, Math.min(1, (to - x) / 420)) * 26;
  p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(${size.toFixed(2)})` }, () => {
    p.ellipse(0, 8, 120, 18, '#0C0614', { opacity: 0.7 });
    for (const side of [-1, 1]) {
      const u = side * 50;
      // The top of the trouser leg has the colour that pageInBoot lays over its whole page, so the
      // leg goes out in the dark and no upper body is needed. If one of the two colours changes,
      // the other has to follow.
      p.path(`M${u - 40} -900H${u + 40}L${u + 34} -50H${u - 34}Z`, p.linear(0, -620, 0, -60, [0, '#140A1C'], [1, cloth]));
      // Only the five front points follow `toe`; the two at the ankle stay at u. So the shoe turns
      // under a leg that stands still.
      const toe = u + turn, sole = [[u - 38, -52], [u + 38, -52], [toe + 46, -4], [toe + 34, 22], [toe, 30], [toe - 34, 22], [toe - 46, -4]];
      // The same shape 9 lower, painted first: what looks out below the shoe is its sole.
      p.fill(sole.map(([a, b]) => [a, b + 9]), '#120A18');
      p.fill(sole, p.linear(u - 40, -60, toe + 40, 30, [0, '#F4B888'], [0.4, shoe], [1, '#1E0E1E']));
      p.path(`M${toe - 34} 0Q${toe - 30} 20 ${toe - 6} 22`, 'none', { stroke: '#FFD8B0', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.7 });
      // The laces go along with the turn, more so the nearer they are to the toe: by a sixth of
      // `turn` at -40, by more than half of it at -16.
      for (const v of [-40, -28, -16]) p.path(`M${u - 15 + turn * (v + 50) / 60} ${v}h30`, 'none', { stroke: '#1A0C18', strokeWidth: 5, strokeLinecap: 'round', opacity: 0.75 });
    }
  });
}

/** A tall boot from the side, its toe to the left, with a thick sock over its edge; its heel stands on the point. */
function tallBoot(p, [x, y], size, leather, seed) {
  const random = dice(seed);
  const outline = [[-134, -640, 'c'], [138, -650, 'c'], [130, -430], [116, -250], [140, -120], [136, -34, 'c'], [-396, -30, 'c'], [-410, -92], [-356, -150], [-240, -190], [-160, -250], [-128, -360], [-136, -500]];
  // The heel is at the origin of the group, so a change of `size` lets the boot grow upward and to
  // the left, and it still stands where it stood.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(-90, 6, 350, 34, '#0C0614', { opacity: 0.7, blur: 14 });
    p.fill(outline, p.linear(-260, -300, 150, -120, [0, leather.light], [0.34, leather.base], [1, leather.dark]));
    p.inside(outline, () => {
      p.fill([[40, -680], [180, -680], [190, 0], [-60, 0], [30, -180], [20, -400]], leather.dark, { opacity: 0.6, blur: 26 });
      p.brush([[-92, -600], [-96, -450], [-84, -320]], '#FFE6C0', 26, undefined, { opacity: 0.55, blur: 6 });
      p.brush([[-350, -118], [-270, -150], [-190, -150]], '#FFE6C0', 30, undefined, { opacity: 0.6, blur: 6 });
      // Each crease is two strokes: a broad dark one, and a thin light one 16 below it, where the
      // leather comes out again. The light one has to come second, because the two overlap.
      for (const way of [[[-140, -290], [-40, -236], [120, -270]], [[-170, -236], [-50, -196], [120, -222]], [[-130, -380], [-40, -350], [60, -372]], [[-250, -186], [-190, -130], [-120, -110]], [[20, -170], [80, -150], [140, -170]]]) { p.brush(way, leather.dark, 20, undefined, { opacity: 0.75 }); p.brush(way.map(([u, v]) => [u, v + 16]), leather.light, 9, undefined, { opacity: 0.55 }); }
      p.path('M-250 -190Q-196 -110 -230 -30M40 -34Q30 -150 132 -170', 'none', { stroke: leather.dark, strokeWidth: 7, opacity: 0.8 }); p.path('M-238 -190Q-184 -110 -218 -30M50 -34Q42 -138 132 -158', 'none', { stroke: '#FFD8A0', strokeWidth: 3.5, strokeDasharray: '11 8', opacity: 0.75 });
      // Pale flecks low on the foot: u runs from -390 to 110, v from -84 to -34. toFixed gives a
      // string, and the plus before it makes a number of it again.
      for (let i = 0; i < 26; i++) { const u = -390 + random() * 500, v = -84 + random() * 50, r = 4 + random() * 9; p.ellipse(+u.toFixed(0), +v.toFixed(0), +r.toFixed(1), +(r * 0.5).toFixed(1), '#E8C8A4', { opacity: 0.3 }); }
    });
    // A strap with a buckle.
    p.group({ transform: 'translate(0 52)' }, () => {
      // The strap is drawn after the clipped part, so nothing cuts it off: its ends at -137 and
      // 135 have to fit the shaft by themselves. The group moves it down by 52, and its upper
      // edge, written as -560, lies at -508 on the boot.
      p.path('M-137 -560Q0 -530 135 -566V-520Q0 -482 -137 -514Z', p.linear(-137, 0, 135, 0, [0, leather.light], [0.3, leather.base], [1, leather.dark])); p.path('M-137 -514Q0 -482 135 -520', 'none', { stroke: '#1A0C18', strokeWidth: 6, opacity: 0.6 });
      p.path('M-66 -560L-6 -550V-486L-66 -494Z', 'none', { stroke: '#7A4A2A', strokeWidth: 14 }); p.path('M-68 -563L-8 -553V-489L-68 -497Z', 'none', { stroke: '#FFD98A', strokeWidth: 9 }); p.path('M-66 -528L-20 -522', 'none', { stroke: '#FFF0C0', strokeWidth: 8, strokeLinecap: 'round' });
    });
    // The sole comes last and covers the lower edge of the leather. Between -110 and 12 its
    // underside rises to about -13; that is the hollow that parts the heel from the front of the
    // foot.
    p.fill([[-412, -60, 'c'], [-300, -36], [138, -40, 'c'], [142, 0, 'c'], [20, 4, 'c'], [12, -14, 'c'], [-110, -12, 'c'], [-126, 4, 'c'], [-380, 0], [-416, -26]], p.linear(0, -50, 0, 4, [0, '#8A6A58'], [0.4, '#3E2832'], [1, '#140A18']));
  });
}

/** What is folded down over the edge of such a boot. */
function foldedSock(p, [x, y], size) {
  // A little wider than the shaft of tallBoot, 158 to each side against about 138. It has to be
  // drawn after the boot and with the same size, or the boot's upper edge shows.
  const outline = [[-148, -14, 'c'], [-70, 4], [70, 2], [150, -20, 'c'], [158, 30], [150, 74, 'c'], [40, 96], [-60, 96], [-150, 78, 'c'], [-158, 30]];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.fill(outline.map(([u, v, c]) => [u, v + 14, c]), '#140A18', { opacity: 0.5, blur: 6 });
    p.fill(outline, p.linear(-150, 0, 150, 0, [0, '#FFF0D4'], [0.4, '#D8C0B0'], [1, '#5A4660']));
    // One rib every 17: a dark line, and a white one 7 to the right of it. They begin above the
    // sock and end below it, and the outline cuts them.
    p.inside(outline, () => { for (let u = -150; u < 160; u += 17) { p.path(`M${u} -30Q${u + 3} 40 ${u - 2} 110`, 'none', { stroke: '#5A4060', strokeWidth: 5, opacity: 0.5 }); p.path(`M${u + 7} -30Q${u + 10} 40 ${u + 5} 110`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.4 }); } });
    p.path('M-146 56Q0 84 150 50', 'none', { stroke: '#B8404A', strokeWidth: 12, opacity: 0.85 });
  });
}

/** The page looks out of her boot, and everybody looks at it. */
function pageInBoot(s) {
  const { p } = s, random = dice(9);
  // Pairs of shoe and trouser colour, as onlooker takes them. The 6 with which the crowd picks
  // from this list is its length, and has to change with it.
  const shoes = [['#8A4A3A', '#3A2A4A'], ['#3E5A6A', '#4A2E3E'], ['#6A3A4C', '#2E3450'], ['#A8703E', '#3E2E3A'], ['#4A4A5E', '#52323A'], ['#7A5A3A', '#2A2A44']];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#140A1C');
    boards(p, 500, ['#2E1626', '#9A5A44', '#24101E']);
    // From the farthest row to the nearest, since later feet cover earlier ones. Each row stands
    // lower, is larger and has fewer people in it: 17, 12 and 9.
    for (const [row, [y, size, count]] of [[560, 0.62, 17], [660, 0.82, 12], [800, 1.1, 9]].entries()) for (let i = 0; i < count; i++) {
      // Everybody has a slot of 1760 / count and may stray from its middle by 0.15 of it. `bend`
      // is 0 at x 810 and 130 at the page's edges, and the rows take a third, two thirds and all
      // of it, so they stand in a curve around her.
      const x = 1760 * (i + 0.5 + (random() - 0.5) * 0.3) / count - 70, bend = ((x - 810) / 810) ** 2 * 130;
      // The front row leaves room for the boot. Of its nine slots the three around 614, 810 and
      // 1005 always fall within 330 of the middle, so six people remain. Those who are left out
      // have drawn a number for their place but none for their shoes; moving this line would
      // change the shoes of the others.
      if (row === 2 && Math.abs(x - 810) < 330) continue;
      onlooker(p, [x, y + bend * (row + 1) / 3], size, shoes[Math.floor(random() * 6)], 810);
    }
  });
  s.shine('flickers', 420, 1010, 900, 420, '#FFA850', 0.3);
  p.path('M200 1010L1500 1250L1620 1420L700 1330Z', '#12081A', { opacity: 0.4, blur: 30 });
  // Both boots take their colours from here, so they stay a pair; the far one is only dimmed.
  const leather = { base: '#8E4A30', dark: '#2E1220', light: '#F0A468' };
  // She'd like to stand on the other leg: its heel is up already.
  p.group({ transform: 'rotate(-9 1130 1130)' }, () => {
    p.path('M1046 -100H1290L1262 560H1050Z', p.linear(1040, 0, 1280, 0, [0, '#3A3258'], [1, '#140E26']));
    // The sock's place follows from the boot's: the shaft ends at 1120 - 640 * 0.9 = 544, and the
    // sock starts a little above that, at 534. Whoever moves or resizes the one has to work out
    // the other.
    p.lit([0.62, 0.55, 0.68], () => { tallBoot(p, [1160, 1120], 0.9, leather, 8); foldedSock(p, [1162, 534], 0.9); });
  });
  // From here on the order is from back to front: the near leg, the page, the boot, the sock. The
  // leg has to end lower than the top of the boot, which is at about 532, so that no gap opens
  // between them.
  p.path('M680 -20H990L970 560H722Z', p.linear(680, 0, 990, 0, [0, '#6A5C8C'], [0.3, '#3A3260'], [1, '#16102A']));
  for (const x of [740, 850, 930]) p.brush([[x, -20], [x + 12, 200], [x - 10, 540]], '#16102A', 22, undefined, { opacity: 0.5, blur: 4 });
  // The page: it has been folded twice.
  p.group({ transform: 'translate(74 -46) rotate(-8 700 560)' }, () => {
    p.path('M612 250L822 236L836 640H624Z', '#0C0614', { opacity: 0.5, blur: 10, transform: 'translate(18 12)' });
    p.path('M600 244L812 226L830 640H616Z', p.linear(600, 240, 830, 600, [0, '#FFFDF0'], [0.5, '#FFEFC8'], [1, '#D8A878']));
    p.path('M812 226L824 244L842 640H830Z', p.linear(812, 0, 842, 0, [0, '#C89A74'], [1, '#8A5E54']));
    // A fold is a brown line with a white one 6 below it: the crease and the paper that catches
    // the light.
    p.inside('M600 244L812 226L830 640H616Z', () => { scrawl(p, [636, 300], 150, 6, 46, '#5A4468', 4.4, 6, 0.7); p.path('M606 392L824 384', 'none', { stroke: '#C8A07C', strokeWidth: 5, opacity: 0.8 }); p.path('M606 398L824 390', 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.9 }); });
  });
  tallBoot(p, [850, 1210], 1.06, leather, 3);
  // The same reckoning as for the far boot: 1210 - 640 * 1.06 is about 532, and the sock is set at
  // 520.
  foldedSock(p, [852, 520], 1.06);
  s.shine('flickers', 640, 560, 420, 420, '#FFE0A0', 0.28);
  s.sink('#140A1C', 0.8);
}

/** What a thumb leaves that has just painted. */
function thumbprint(p, [x, y], size, angle, tone) {
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.fill([[0, -74], [40, -56], [54, 0], [46, 58], [0, 80], [-46, 58], [-54, 0], [-40, -56]], tone, { opacity: 0.42 });
    const ridges = [];
    // Seven arches, one inside the other, with r from 6 to 48. Ends and height both grow with r,
    // so the distance between the ridges stays even.
    for (let r = 6; r < 52; r += 7) ridges.push(`M${-r} ${r * 0.9 + 12}C${-r * 1.15} ${-r * 1.6} ${r * 1.15} ${-r * 1.6} ${r} ${r * 0.9 + 12}`);
    // Six lines below the arches. The middle of each is pulled to v - 22 + v * 0.36: at v 30 that
    // is 18.8, above its ends, and at 70 it is 73.2, below them. So they go over from the arch to
    // the round end of the thumb.
    for (let v = 30; v < 74; v += 8) ridges.push(`M${-48 + v * 0.24} ${v}Q0 ${v - 22 + v * 0.36} ${48 - v * 0.24} ${v}`);
    // All ridges are one path, and the uneven dashes break them up as skin does.
    p.path(ridges.join(''), 'none', { stroke: tone, strokeWidth: 4.2, strokeLinecap: 'round', strokeDasharray: '34 3 18 2', opacity: 0.95 });
  });
}

/** A stamp from far away, with an arch and the sun on it; the point is its middle. */
function foreignStamp(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    // The perforated edge goes round clockwise in relative steps. Across, 7 * (5 + 10 + 5) is 140,
    // from -70 to 70; down, 9 * (4.5 + 10 + 4.6) is 171.9, from -86 to almost 86. The arcs are
    // half circles of radius 5 that bite inward. Other counts or steps would give another size,
    // and the picture within wouldn't fit any more.
    let edge = 'M-70 -86';
    for (let i = 0; i < 7; i++) edge += 'h5a5 5 0 0 0 10 0h5'; for (let i = 0; i < 9; i++) edge += 'v4.5a5 5 0 0 0 0 10v4.6';
    for (let i = 0; i < 7; i++) edge += 'h-5a5 5 0 0 0 -10 0h-5'; for (let i = 0; i < 9; i++) edge += 'v-4.5a5 5 0 0 0 0 -10v-4.6';
    p.path(edge + 'Z', '#5A3A52', { opacity: 0.5, transform: 'translate(4 6)' }); p.path(edge + 'Z', '#FFF8E4');
    // The picture is 114 by 148, which leaves a white border of 13 at the sides and 12 above and
    // below.
    p.inside(box(-57, -74, 114, 148), () => {
      p.path(box(-57, -74, 114, 148), p.linear(0, -74, 0, 74, [0, '#F07A4A'], [0.6, '#F8C46A'], [1, '#FFE6A0']));
      p.ellipse(0, 6, 27, 27, '#FFF6C8');
      // The red line goes up and over on the outside and comes back on the inside, so the sun
      // shows in the opening. The water comes after it and covers the foot of the arch and the
      // lowest bit of the sun.
      p.path('M-57 80V-20Q-57 -60 0 -60T57 -20V80H34V0Q34 -30 0 -30T-34 0V80Z', '#B83A4A', { fillRule: 'evenodd' }); p.path('M-57 42H57V80H-57Z', '#2E6A7A'); p.path('M-40 52H20M-20 62H44', 'none', { stroke: '#F8E0A0', strokeWidth: 4 });
    });
  });
}

/** The threads of such a coat in [x, y, wide, high]; `bow` is how far they hang down at an x. */
function herringbone(p, [left, top, wide, high], bow) {
  let lit = '', dark = '';
  // Columns 56 apart, and in them a thread every 21. Both loops run on until they have passed the
  // far edge, so threads can stick out there; the pocket cuts them, and on the coat they end
  // outside the page.
  for (let x = left; x < left + wide; x += 56) for (let y = top; y < top + high; y += 21) {
    // Even columns slope down to the right, odd ones up. A thread climbs or falls by 26, and
    // starting it 13 to the other side puts its middle at y + bow(x). `bow` is asked once for a
    // column, so the column moves as a whole and its threads stay parallel.
    const way = (x - left) / 56 % 2 < 1 ? 1 : -1, v = Math.round(y + bow(x) - 13 * way);
    lit += `M${x} ${v}l50 ${26 * way}`; dark += `M${x} ${v + 9}l50 ${26 * way}`;
  }
  // The dark threads lie 9 below the light ones and go first, as their shade. One path for each
  // tone is enough for the whole cloth.
  p.path(dark, 'none', { stroke: '#2A2444', strokeWidth: 7, opacity: 0.4 }); p.path(lit, 'none', { stroke: '#DCD4EA', strokeWidth: 5, opacity: 0.34 });
}

/** The letter in Corvin's pocket. Somebody paints a ceiling where it comes from. */
function lettersThumb(s) {
  const { p } = s, random = dice(5);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(200, 0, 1500, 1300, [0, '#B8A8B8'], [0.35, '#726C90'], [1, '#2A2444']));
    herringbone(p, [-10, -20, 1650, 1940], x => 10 * Math.sin(x / 130));
    // A fold in the coat: a broad dark stroke, and beside it a light one, moved left by 0.8 of the
    // width and half as broad. For a width of 110 that is 88 to the left and 55 broad.
    for (const [way, w] of [[[[1180, -20], [1230, 420], [1160, 900], [1220, 1500]], 110], [[[560, -20], [520, 300], [560, 640]], 70], [[[1420, 0], [1460, 600], [1430, 1400]], 120]]) { p.brush(way, '#1E1838', w, undefined, { opacity: 0.42, blur: 20 }); p.brush(way.map(([x, y]) => [x - w * 0.8, y]), '#E8D8E0', w * 0.5, undefined, { opacity: 0.28, blur: 16 }); }
    // His waistcoat, and the coat's edge.
    p.path('M-20 -20H330Q410 700 300 1920H-20Z', p.linear(0, 0, 400, 0, [0, '#F0B040'], [0.7, '#B87828'], [1, '#4E2C30']));
    // Lozenges in staggered rows. y / 130 % 2 is about 0.23 in one row and 1.23 in the next, so
    // they move right by 16 and by 86 in turn.
    for (let y = 30; y < 1700; y += 130) for (const x of [60, 210]) p.path(`M${x + y / 130 % 2 * 70} ${y}l26 36l-26 36l-26 -36Z`, '#FFE08A', { opacity: 0.5 });
    // The coat's edge goes over the waistcoat and hides where that ends on the right.
    p.fill([[250, -20, 'c'], [470, -20, 'c'], [490, 300], [430, 760], [400, 1200], [420, 1940, 'c'], [300, 1940, 'c'], [316, 1100], [352, 560]], p.linear(270, 0, 480, 0, [0, '#6A5C8E'], [0.4, '#3E3462'], [1, '#221A3E']));
    p.stroke([[252, -20], [354, 560], [318, 1100], [302, 1930]], '#C8B0D0', 7, { opacity: 0.7 });
  });
  // The letter, which is thick.
  p.group({ transform: 'translate(880 620) rotate(7)' }, () => {
    p.path(box(-310, -400, 640, 900), '#140E2A', { opacity: 0.6, blur: 20, transform: 'translate(24 20)' });
    // The sheets beneath, the deepest first: they look out by 21, 14 and 7, upward and to the
    // right, in two tones by turns. This is what makes the letter thick.
    for (const k of [3, 2, 1]) p.path(box(-310 + k * 7, -400 - k * 7, 620, 900), k % 2 ? '#B8A08E' : '#EAD8BC');
    p.path(box(-310, -400, 620, 900), p.linear(-310, -400, 310, 400, [0, '#FFFDF0'], [0.5, '#FBEED2'], [1, '#C8AC98']));
    p.path('M-310 -400L0 -400L-310 300Z', '#FFFFFF', { opacity: 0.22 });
    foreignStamp(p, [196, -256], 1.15);
    for (const r of [62, 46]) p.ellipse(76, -250, r, r, 'none', { stroke: '#4A3A5C', strokeWidth: 5, opacity: 0.65 });
    // The waves of the postmark are 160 long, from 120 to 280, and so run right across the stamp,
    // which reaches from about 116 to 276. They have to be drawn after it.
    for (const v of [-30, -10, 10, 30]) p.path(`M120 ${-250 + v}q20 -12 40 0t40 0t40 0`, 'none', { stroke: '#4A3A5C', strokeWidth: 5, opacity: 0.65 });
    scrawl(p, [-250, -100], 400, 3, 88, '#3A2E5A', 6.5, 12, 0.7);
    thumbprint(p, [-196, -268], 1.35, -16, '#2458C8');
    // Splashes in the very blue of the thumbprint.
    for (const [x, y, r] of [[-90, -330, 8], [-70, -318, 4], [210, -60, 6], [-270, -150, 5]]) p.ellipse(x, y, r, r * 0.8, '#2458C8', { opacity: 0.9 });
  });
  // The pocket that it's too thick for.
  const pocket = [[470, 850, 'c'], [700, 888], [960, 894], [1240, 850, 'c'], [1262, 1200], [1250, 1960, 'c'], [480, 1960, 'c'], [462, 1200]];
  // The shadow is moved up, not down: it falls on the letter and the coat above the rim.
  p.fill(pocket.map(([x, y, c]) => [x + 6, y - 22, c]), '#140E2A', { opacity: 0.55, blur: 14 });
  p.fill(pocket, p.linear(470, 850, 1250, 1400, [0, '#B0A4BC'], [0.4, '#6E688E'], [1, '#2E284A']));
  p.inside(pocket, () => {
    // The threads sag as the pocket's rim does: not at all at x 460, by 46 at 860, and not at all
    // again at 1260. If the rim is given another curve, this one has to go with it.
    herringbone(p, [450, 840, 830, 960], x => 46 * Math.sin((x - 460) / 800 * Math.PI));
    p.glow(760, 1060, 420, 190, '#FFF0E0', 0.26);
  });
  const hem = [[466, 846], [700, 884], [960, 890], [1244, 846]];
  // The dark band is broader and lies 8 lower than the light one, so it shows beneath it as the
  // shade of the hem.
  p.brush(hem.map(([x, y]) => [x, y + 42]), '#221A3E', 90, () => 1, { opacity: 0.85 }); p.brush(hem.map(([x, y]) => [x, y + 34]), '#4A3E70', 76, () => 1);
  p.stroke(hem, '#D8C4DC', 7, { opacity: 0.8 }); p.path('M474 912Q850 966 1240 912', 'none', { stroke: '#B8A8D0', strokeWidth: 5, strokeDasharray: '20 13', opacity: 0.8 });
  // It rains from the gutter.
  for (let i = 0; i < 70; i++) { const x = 430 + random() * 900, y = 60 + random() * 1240, r = 4 + random() ** 3 * 11; p.ellipse(+x.toFixed(0), +(y + r * 0.4).toFixed(0), +r.toFixed(1), +(r * 1.2).toFixed(1), '#1E1838', { opacity: 0.35 }); p.ellipse(+x.toFixed(0), +y.toFixed(0), +r.toFixed(1), +(r * 1.2).toFixed(1), '#D8E0FF', { opacity: 0.5 }); p.ellipse(+(x - r * 0.3).toFixed(0), +(y - r * 0.4).toFixed(0), +(r * 0.3).toFixed(1), +(r * 0.35).toFixed(1), '#FFFFFF'); }
  s.shine('breathes', 520, 420, 720, 720, '#FFD08A', 0.26);
  p.falls('rain');
  s.sink('#140E2A', 0.8);
}

/** The wire of Jonah's headphones ends before the set, in the air. */
function looseWire(s) {
  // The stops for everything that is brass on the plug. They're spread into a gradient as wide as
  // the part in question, so thin and thick pieces shine in the same way.
  const { p } = s, brass = [[0, '#7A4A2A'], [0.18, '#FFF6CC'], [0.4, '#E8B458'], [0.8, '#9A6230'], [1, '#E0A860']];
  s.place('hut/radio.svg', { zoom: 2.6, at: [950, 560], blur: 9 });
  s.ground(() => {
    table(p, 1130, { base: '#A8683E', dark: '#3A1E2C', light: '#D89A64' });
    p.path(box(0, 1126, 1620, 10), '#FFDDA8', { opacity: 0.7 });
    p.path('M-20 1330H800L1010 1440H-20Z', '#1A0C1C', { opacity: 0.5, blur: 18 });
  });
  // The set, with the hole that it belongs in.
  p.path('M-20 420H750Q800 420 800 470V1330H-20Z', p.linear(0, 420, 800, 1300, [0, '#D89A64'], [0.4, '#9A5A3C'], [1, '#4A2430']));
  for (const [y, w] of [[446, 5], [1286, 7], [1306, 4]]) p.stroke([[0, y], [400, y + 6], [780, y - 3]], '#4A2430', w, { opacity: 0.5 });
  p.path('M-20 480H710Q744 480 744 514V1250H-20Z', p.linear(0, 480, 744, 1250, [0, '#F4F0E4'], [0.4, '#B8BCC0'], [1, '#5E667E'])); p.path('M-20 486H708Q738 488 738 516V1240', 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.8 });
  for (const [x, y] of [[704, 524], [704, 1208]]) { p.ellipse(x, y, 17, 17, '#4A4E62'); p.ellipse(x - 3, y - 3, 13, 13, '#E8E4E0'); p.path(`M${x - 10} ${y + 5}L${x + 6} ${y - 9}`, 'none', { stroke: '#4A4E62', strokeWidth: 5 }); }
  // Its dial says that there's a great deal to hear.
  p.path('M-20 536H636V740H-20Z', '#3A2430'); p.path('M-20 548H624V728H-20Z', p.linear(0, 548, 0, 728, [0, '#FFE29A'], [0.6, '#F8B860'], [1, '#C87A44']));
  let marks = ''; for (let x = 300; x < 610; x += 22) marks += `M${x} 600v${x % 66 ? 34 : 58}`;
  p.path(marks, 'none', { stroke: '#5A2E2A', strokeWidth: 5 }); p.path('M430 556V720', 'none', { stroke: '#D8343A', strokeWidth: 8 });
  p.ellipse(546, 972, 134, 134, '#2A2438', { opacity: 0.4, blur: 8 });
  // The outer ring goes from light to dark and the inner one from dark to light, along the same
  // slant. That turns the one into a raised rim and the other into a hollow.
  p.ellipse(540, 960, 122, 122, p.linear(440, 860, 640, 1070, [0, '#FFF6CC'], [0.4, '#D8A04C'], [1, '#6A3E28'])); p.ellipse(540, 960, 92, 92, p.linear(460, 880, 620, 1040, [0, '#7A4A2A'], [1, '#FFE29A'])); p.ellipse(540, 960, 70, 70, p.radial(556, 980, 80, [0, '#241428'], [0.8, '#08040E'], [1, '#3A2430']));
  p.path('M472 890Q500 858 544 854', 'none', { stroke: '#FFFFFF', strokeWidth: 10, strokeLinecap: 'round' });
  // A small pair of headphones is engraved over it.
  p.path('M504 812V800Q504 766 540 766T576 800V812', 'none', { stroke: '#3A3450', strokeWidth: 8 }); p.path('M494 800h18v28h-18ZM568 800h18v28h-18Z', '#3A3450');
  // Wire and plug are drawn in one callback, so they swing together and don't come apart.
  p.moves('sway', [1010, -60], 5, () => {
    // The last point, [1016, 580], is hidden by the plug: its group starts at [1016, 570], and its
    // collar begins 60 above that. Whoever moves the end of the wire has to move the group too.
    const wire = [[1130, -120], [1150, 60], [1060, 200], [930, 270], [900, 380], [1000, 440], [1060, 360], [1010, 280], [960, 330], [1000, 480], [1016, 580]];
    p.stroke(wire.map(([x, y]) => [x + 16, y + 14]), '#0E1424', 34, { opacity: 0.35, blur: 8 });
    // The same line again and again, each time thinner and a little more to the upper left: the
    // rubber, its lighter side, its gleam. The order matters, because the first one is broad
    // enough to cover the others.
    p.stroke(wire, '#0E0C1A', 34); p.stroke(wire.map(([x, y]) => [x - 5, y - 3]), '#3E3C56', 17); p.stroke(wire.map(([x, y]) => [x - 9, y - 5]), '#B8C0D8', 5, { opacity: 0.7 });
    p.group({ transform: 'translate(1016 570) rotate(-3)' }, () => {
      p.path('M-30 -10L-22 -60H22L30 -10Z', p.linear(-30, 0, 30, 0, [0, '#3E3C56'], [0.3, '#8A90AC'], [1, '#0E0C1A'])); p.path('M-28 -24H28M-25 -42H25', 'none', { stroke: '#0E0C1A', strokeWidth: 6 });
      p.path('M-58 0Q-58 -16 -40 -16H40Q58 -16 58 0V200Q58 222 40 222H-40Q-58 222 -58 200Z', p.linear(-58, 0, 58, 0, [0, '#2A2840'], [0.2, '#A0A8C4'], [0.36, '#3A3850'], [0.85, '#12101E'], [1, '#5A5C7C']));
      for (let v = 30; v < 190; v += 17) p.path(`M-58 ${v}H58`, 'none', { stroke: '#08060F', strokeWidth: 6, opacity: 0.6 });
      // The brass pieces and the black rings follow each other without a gap: brass from 250 to
      // 430, a ring to 444, brass to 478, a ring to 490, then the tip down to 590. A change of one
      // length moves all that comes after it.
      p.path('M-42 222H42V250H-42Z', p.linear(-42, 0, 42, 0, ...brass)); p.path('M-30 250H30V430H-30Z', p.linear(-30, 0, 30, 0, ...brass));
      p.path('M-31 430H31V444H-31Z', '#1A1220'); p.path('M-30 444H30V478H-30Z', p.linear(-30, 0, 30, 0, ...brass)); p.path('M-31 478H31V490H-31Z', '#1A1220');
      p.path('M-28 490H28L20 514Q34 530 26 554Q14 586 0 590Q-14 586 -26 554Q-34 530 -20 514Z', p.linear(-30, 0, 30, 0, ...brass));
      p.path('M-18 256V426M-16 536q2 20 8 30', 'none', { stroke: '#FFFFFF', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.8 });
    });
  });
  s.shine('breathes', 420, 640, 460, 300, '#FFD27A', 0.3);
  s.sink('#141A30', 0.75);
}

/** A gentleman's shoe from the side, its toe to the right; its heel stands on the point. */
function lowShoe(p, [x, y], size, angle) {
  const outline = [[-58, -26, 'c'], [-64, -100], [-50, -168, 'c'], [50, -176, 'c'], [96, -128], [190, -104], [286, -76], [318, -26, 'c']];
  // The heel is the point that it turns around. A positive angle lowers the toe: with 24 degrees
  // and a size of 0.92 it sinks by well over 100, and the shoe looks as if it were just leaving
  // the stair.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // Sole and heel are one dark shape beneath the upper. Between 56 and 70 it jumps up by 16, and
    // that's where the heel ends.
    p.fill([[-62, -30, 'c'], [324, -30, 'c'], [318, -8], [190, -4], [70, -16, 'c'], [56, 0, 'c'], [-60, 0, 'c']], '#0A0818');
    p.fill(outline, p.linear(-60, -180, 300, -10, [0, '#4A3A5A'], [0.45, '#8A5A54'], [0.8, '#5A3444'], [1, '#241630']));
    p.inside(outline, () => {
      p.brush([[120, -116], [210, -92], [290, -60]], '#E8C8C0', 18, undefined, { opacity: 0.75, blur: 4 });
      p.path('M196 -120Q180 -70 206 -20M60 -190Q40 -90 -10 -20', 'none', { stroke: '#1A1024', strokeWidth: 7, opacity: 0.8 });
      for (const u of [206, 196]) p.path(`M${u} -116Q${u - 16} -70 ${u + 10} -20`, 'none', { stroke: '#C89A94', strokeWidth: 3, strokeDasharray: '5 6', opacity: 0.7 });
    });
    for (const [u, v] of [[58, -168], [82, -148], [106, -132]]) p.path(`M${u} ${v}l24 18`, 'none', { stroke: '#D8C0C8', strokeWidth: 8, strokeLinecap: 'round' });
    p.path('M-60 -28H320', 'none', { stroke: '#B88A84', strokeWidth: 4, opacity: 0.6 });
  });
}

/** A step of the tower from the side, with its top seen a little from above. */
function towerStep(p, [x, y], wide, high, lit = 1) {
  // The stains hang on x, so a step that is moved sideways gets other ones. The back edge of the
  // top is 62 higher than the front and reaches 74 further right than the step is wide, which
  // shows the stair from slightly above.
  const random = dice(x + 40), top = [[x - 26, y + 4, 'c'], [x + wide * 0.5, y + 14], [x + wide + 30, y + 2, 'c'], [x + wide + 74, y - 62, 'c'], [x + wide * 0.5, y - 50], [x + 20, y - 62, 'c']];
  // Blue falls off more slowly than the rest: with `lit` at 0.55 it still has 0.73. So steps in
  // the shade turn bluer and not just darker, and with 1 nothing changes.
  p.lit([lit, lit, 0.4 + 0.6 * lit], () => {
    p.path(`M${x - 20} ${y}H${x + wide + 26}V${y + high}H${x - 20}Z`, p.linear(x, 0, x + wide, 0, [0, '#7A74A8'], [0.4, '#4E4880'], [1, '#262252']));
    // The middle of a stain stays between 24 below the top and 6 above the foot, whatever the
    // height. A step has to be higher than 30 for this to work.
    for (let i = 0; i < 18; i++) { const u = x + random() * wide, v = y + 24 + random() * (high - 30), r = 8 + random() * 26; p.ellipse(+u.toFixed(0), +v.toFixed(0), +r.toFixed(0), +(r * 0.4).toFixed(0), i % 3 ? '#1C1844' : '#A8A0D4', { opacity: 0.22 }); }
    // The joints of the masonry, a course every 130, with the upright one at 0.3 or 0.65 of the
    // width from the right, by turns. A step less than 130 high gets none, and so the loose slab
    // of 92 stays one stone.
    for (let v = y + 130; v < y + high; v += 130) p.path(`M${x - 20} ${v}H${x + wide + 26}m${-wide * (v / 130 % 2 < 1 ? 0.3 : 0.65)} 0v130`, 'none', { stroke: '#14123A', strokeWidth: 7, opacity: 0.5 });
    p.fill(top, p.linear(x, y - 60, x + wide, y, [0, '#D4D0F4'], [0.5, '#A098CC'], [1, '#6A629E']));
    p.stroke([[x - 24, y + 5], [x + wide * 0.5, y + 15], [x + wide + 28, y + 3]], '#F0ECFF', 6, { opacity: 0.8 });
  });
}

/** His shoes know the tower: they step over the sixtieth stair. */
function overSixty(s) {
  // One gradient for both legs, laid over the whole stride: the leg further right is darker
  // without a colour of its own.
  const { p } = s, random = dice(60), trousers = p.linear(300, 0, 1300, 0, [0, '#6E6A9A'], [0.5, '#3A3668'], [1, '#1A183E']);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.radial(330, 260, 1500, [0, '#5A5694'], [0.4, '#312C62'], [1, '#0E0C2A']));
    for (let row = 0; row < 13; row++) for (let x = -140 + row % 2 * 130; x < 1640; x += 262) {
      // The courses bend up towards the sides, by 40 at the edges of the page, so the wall looks
      // round. Each stone asks for the bend at its own two ends and leaves 12 for the upright
      // joint and 18 for the level one.
      const bow = u => row * 112 - 30 - ((u - 810) / 810) ** 2 * 40, tone = ['#8A84BC', '#5E588E', '#746EA4'][Math.floor(random() * 3)];
      p.fill([[x + 8, bow(x) + 8, 'c'], [x + 250, bow(x + 250) + 8, 'c'], [x + 250, bow(x + 250) + 102, 'c'], [x + 8, bow(x) + 102, 'c']], tone, { opacity: 0.2 });
      p.stroke([[x + 10, bow(x) + 10], [x + 248, bow(x + 248) + 10]], '#D8D4FF', 4, { opacity: 0.16 });
    }
    // A slit in the wall, and the night behind it.
    p.path('M360 60Q410 10 460 60V430H360Z', '#1A1640'); p.path('M376 74Q410 34 444 74V418H376Z', p.linear(0, 40, 0, 420, [0, '#8CA0E4'], [1, '#DCE4FF']));
    for (let i = 0; i < 9; i++) { const x = 380 + random() * 56, y = 90 + random() * 280; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}l-8 40`, 'none', { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.8 }); }
    // The light begins exactly as wide as the slit, from 376 to 444, and spreads out until its
    // colour has faded to nothing.
    p.path('M376 74L444 74L1300 900L760 1240Z', p.linear(400, 100, 1040, 1080, [0, '#C8D4FF', 0.34], [1, '#C8D4FF', 0]), { blur: 18 });
  });
  // All numbers in here are for the stairs before they shrink: 590 across comes to lie at 590 *
  // 0.9 + 26 = 557 on the page.
  p.group({ transform: 'translate(26 40) scale(0.9)' }, () => {
    // Sixty-two, sixty-one; then the loose one, and fifty-nine.
    towerStep(p, [1330, 590], 420, 1500, 0.55);
    towerStep(p, [950, 800], 400, 1300, 0.86);
    // The dark beneath the loose stair. The slab and the masonry below it cover most of this, and
    // what's left between them is the gap.
    p.path('M560 1010H980V1500H560Z', '#080618');
    // The slab turns around its right end. Its left end, 370 away, sinks by 370 * sin 7°, about
    // 45, and so its lower corner comes to about 1150, just above the masonry at 1160.
    p.group({ transform: 'rotate(-7 960 1010)' }, () => {
      towerStep(p, [590, 1014], 362, 92);
      p.path('M700 968L730 1012L716 1030L742 1104', 'none', { stroke: '#1A1640', strokeWidth: 8, strokeLinejoin: 'round' }); p.path('M706 966L736 1010', 'none', { stroke: '#F0ECFF', strokeWidth: 4, opacity: 0.7 });
    });
    towerStep(p, [556, 1160], 424, 1000, 0.62);
    towerStep(p, [170, 1226], 400, 900, 0.9);
    for (const [x, y, r] of [[640, 1146, 15], [676, 1152, 9], [720, 1144, 12], [596, 1150, 8]]) { p.ellipse(x, y + 5, r * 1.2, r * 0.5, '#0E0C2A', { opacity: 0.7 }); p.path(`M${x - r} ${y}l${r * 0.6} ${-r}l${r} ${r * 0.3}l${r * 0.4} ${r * 0.8}Z`, '#C0B8E8'); }
    // The leg that is still below, and its shadow.
    p.ellipse(430, 1196, 190, 22, '#0A0820', { opacity: 0.6, blur: 8 }); p.ellipse(1190, 776, 220, 20, '#0A0820', { opacity: 0.6, blur: 8 });
    const back = [[640, -140, 'c'], [880, -140, 'c'], [800, 320], [640, 640], [480, 1020, 'c'], [330, 966, 'c'], [430, 600], [530, 330]];
    // The shoe before its leg, so that the trouser falls over it. The back leg has to be finished
    // before the front one begins, as the front one crosses it and throws a shadow on it.
    lowShoe(p, [330, 1146], 0.92, 24);
    p.lit([0.66, 0.64, 0.8], () => p.fill(back, trousers));
    p.brush([[600, 60], [500, 420], [372, 940]], '#A8A4D8', 26, undefined, { opacity: 0.5, blur: 8 });
    p.inside(back, () => {
      p.fill([[800, -140], [900, -140], [820, 340], [650, 660], [500, 1040], [440, 1010], [590, 620], [720, 320]], '#14122E', { opacity: 0.55, blur: 20 });
      // Creases as in the boot, only the other way round: here the light stroke lies above the
      // dark one.
      for (const way of [[[540, 380], [620, 420], [740, 400]], [[500, 470], [580, 500], [690, 470]], [[400, 830], [450, 870], [530, 870]]]) { p.brush(way, '#14122E', 20, undefined, { opacity: 0.55 }); p.brush(way.map(([x, y]) => [x, y - 15]), '#A8A4D8', 10, undefined, { opacity: 0.4 }); }
    });
    p.path('M326 962L484 1018', 'none', { stroke: '#14122E', strokeWidth: 10, strokeLinecap: 'round' });
    const front = [[640, -140, 'c'], [960, -140, 'c'], [1140, 100], [1230, 250], [1206, 460], [1170, 690, 'c'], [1000, 690, 'c'], [1010, 470], [1000, 330], [840, 220], [700, 130]];
    lowShoe(p, [1060, 796], 0.98, 0);
    // c goes along with each point, so the shadow comes from the same kind of list as the leg
    // itself.
    p.fill(front.map(([x, y, c]) => [x + 10, y + 16, c]), '#0A0820', { opacity: 0.4, blur: 14 });
    p.fill(front, trousers);
    p.inside(front, () => {
      p.fill([[1110, 200], [1260, 200], [1230, 720], [1120, 720]], '#12102E', { opacity: 0.6, blur: 20 });
      for (const way of [[[1010, 330], [1090, 300], [1200, 330]], [[1000, 380], [1080, 370], [1160, 410]], [[760, 60], [900, 120], [1020, 200]]]) { p.brush(way, '#14122E', 20, undefined, { opacity: 0.6 }); p.brush(way.map(([x, y]) => [x, y - 16]), '#A8A4D8', 11, undefined, { opacity: 0.5 }); }
      p.brush([[1026, 400], [1034, 540], [1020, 690]], '#C0BCF0', 24, undefined, { opacity: 0.5, blur: 6 });
      p.path('M990 668H1190', 'none', { stroke: '#14122E', strokeWidth: 8, opacity: 0.7 });
    });
  });
  s.shine('breathes', 700, 900, 620, 420, '#C8D4FF', 0.16);
  s.sink('#0A0820', 0.8);
}

/** The piano from the front and a little from below; the point is in the middle of its foot. */
function hoistedPiano(p, [x, y]) {
  // A gradient between the two points that it's given. Every part of the piano passes its own, so
  // each panel and each leg has a light side and a dark one.
  const wood = (...at) => p.linear(...at, [0, '#D88A5E'], [0.35, '#8E4838'], [1, '#3A1828']);
  p.group({ transform: `translate(${x} ${y})` }, () => {
    // The foot reaches 46 below the point. In the boathouse the front beam is drawn over it, and
    // the piano seems to stand behind that beam.
    p.path('M-366 0H366L330 46H-330Z', '#1A0A18');
    p.path(box(-366, -520, 732, 520), wood(-366, -520, 366, 0));
    p.path(box(-392, -556, 784, 42), p.linear(0, -556, 0, -514, [0, '#F4B88A'], [0.4, '#A85A44'], [1, '#4A2030']));
    // Its panels, and two candle arms.
    for (const [u, w] of [[-330, 310], [20, 310]]) { p.path(box(u, -486, w, 196), '#3A1828'); p.path(box(u + 12, -474, w - 24, 172), wood(u, -486, u + w, -290)); p.path(`M${u + 14} -304V-472H${u + w - 16}`, 'none', { stroke: '#F0B088', strokeWidth: 5, opacity: 0.7 }); }
    for (const side of [-1, 1]) { p.path(`M${side * 180} -400q${side * 60} 34 ${side * 66} -22`, 'none', { stroke: '#E3B062', strokeWidth: 12, strokeLinecap: 'round' }); p.ellipse(side * 246, -424, 28, 8, '#FFE29A'); p.ellipse(side * 180, -400, 16, 16, '#C88A3C'); }
    // The keys: the sea has had its fingers on them.
    p.path('M-372 -262H372L398 -216H-398Z', '#2A1020'); p.path('M-350 -258H350L372 -220H-372Z', p.linear(0, -258, 0, -220, [0, '#C8B4A8'], [1, '#FFF8E4']));
    let white = '', black = '';
    // The gaps are 24.4 apart at the back and 25.9 in front, so the keys widen towards us. Of
    // every seven gaps the first and the fourth get no black key, which leaves groups of two and
    // of three, as on a real piano.
    for (let i = -14; i < 15; i++) { white += `M${i * 24.4} -258L${i * 25.9} -220`; if (![0, 3].includes((i + 14) % 7)) black += `M${i * 24.4 - 7} -259h14l1 22h-16Z`; }
    p.path(white, 'none', { stroke: '#7A5A64', strokeWidth: 3 }); p.path(black, '#1A0C1C');
    p.path('M-404 -218H404V-172H-404Z', p.linear(0, -218, 0, -172, [0, '#F0AC80'], [0.3, '#9A503E'], [1, '#3A1828']));
    p.path('M-404 -172H404L366 -136H-366Z', '#1A0A18', { opacity: 0.8 });
    for (const side of [-1, 1]) p.path(`M${side * 352 - 30} -150H${side * 352 + 30}L${side * 352 + 20} 0H${side * 352 - 20}Z`, wood(side * 352 - 30, 0, side * 352 + 30, 0));
    p.path(box(-300, -130, 600, 104), 'none', { stroke: '#2A1020', strokeWidth: 8 }); for (const u of [-26, 26]) p.path(`M${u - 14} -12h28v24h-28Z`, '#E3B062');
  });
}

/** A beam of the roof from wall to wall, `high` at its face. */
function roofBeam(p, y, high, seed) {
  const random = dice(seed);
  p.path(box(-20, y, 1660, high), p.linear(0, y, 0, y + high, [0, '#C88A62'], [0.25, '#8A5444'], [1, '#4A2834']));
  // The grain keeps 14 away from the upper edge and 10 from the lower one, so a beam has to be
  // higher than 24.
  for (let i = 0; i < 26; i++) { const x = random() * 1600, v = y + 14 + random() * (high - 24); p.brush([[x, v], [x + 90, v + random() * 8 - 4], [x + 200 + random() * 200, v]], i % 3 ? '#2E1626' : '#F0B48A', 6, undefined, { opacity: 0.35 }); }
  p.path(`M-20 ${y + 3}H1640`, 'none', { stroke: '#FFD0A0', strokeWidth: 6, opacity: 0.7 });
  // The shade below adds 26 to the height: the front beam, at 808 and 110 high, ends at 944 with
  // it. That's where the drops in the boathouse start.
  p.path(box(-20, y + high, 1660, 26), '#1A0C1C', { opacity: 0.75 });
}

/** The boathouse has no doors any more, and so the piano is where the sea can't reach it. */
function pianoOnBeams(s) {
  const { p } = s, random = dice(12), drop = ([x, y], r) => { p.ellipse(x, y, r, r * 1.5, '#CFE0FF', { opacity: 0.85 }); p.ellipse(x - r * 0.3, y - r * 0.4, r * 0.3, r * 0.4, '#FFFFFF'); };
  s.place('boathouse/gale.svg', { zoom: 1.25, at: [800, 760], blur: 4, dark: 0.15 });
  s.ground(() => {
    // What the sea has left of the floor.
    p.path('M0 1090C300 1066 520 1100 810 1080S1330 1060 1620 1092V1920H0Z', p.linear(0, 1080, 0, 1600, [0, '#5A74A0'], [0.16, '#2E4478'], [0.6, '#161C48'], [1, '#0E1236']));
    for (const [i, motion] of ['drift', 'drift_back'].entries()) p.moves(motion, [810, 1200], 5 + i, () => {
      // t is how near the water is: with it the streaks come lower, grow from 30 to 160 to either
      // side, arch more and get thicker. So the surface looks flat and far at the back.
      for (let k = 0; k < 34; k++) { const t = random(), y = 1100 + t * 420, x = random() * 1700 - 40, w = 30 + t * 130; p.brush([[x - w, y], [x, y - 5 - t * 9], [x + w, y]], k % 4 ? '#B8CCEC' : '#FFCB8A', 4 + t * 8, undefined, { opacity: 0.5 }); }
    });
    // A bucket has gone to sea.
    p.moves('drift', [980, 1190], 6, () => {
      p.ellipse(984, 1236, 150, 20, '#0E1236', { opacity: 0.6 });
      p.group({ transform: 'translate(980 1180) rotate(16)' }, () => {
        p.path('M-74 -70H74L58 60H-58Z', p.linear(-74, 0, 74, 0, [0, '#F0B07C'], [0.4, '#A8623E'], [1, '#4A2430'])); p.path('M-24 -70L-19 60M26 -70L20 60M-70 -34H70M-62 30H62', 'none', { stroke: '#3A1A26', strokeWidth: 6, opacity: 0.8 });
        p.ellipse(0, -70, 74, 20, '#FFCB9A'); p.ellipse(0, -68, 60, 14, '#2A1426'); p.path('M-70 -74C-50 -170 50 -170 70 -74', 'none', { stroke: '#B8A8B4', strokeWidth: 7 });
      });
      // The water in front of the bucket hides its foot. It's in the same callback, or the bucket
      // would slide out of its own waterline.
      p.brush([[800, 1228], [900, 1212], [980, 1232], [1070, 1214], [1150, 1230]], '#263C70', 84, undefined); p.brush([[820, 1214], [900, 1198], [980, 1216], [1070, 1200], [1140, 1214]], '#DCE8FF', 11, undefined, { opacity: 0.9 });
    });
    for (const [x, y, w] of [[480, 1190, 70], [660, 1256, 90], [1250, 1240, 80], [400, 1300, 110]]) { p.brush([[x - w, y + 8], [x, y - 4], [x + w, y + 6]], '#0E1236', 22, undefined, { opacity: 0.5 }); p.brush([[x - w, y], [x - w * 0.2, y - 14], [x + w * 0.3, y + 4], [x + w, y - 6]], '#F4D8A8', 17, undefined); }
    p.brush([[-20, 1096], [300, 1070], [560, 1102], [810, 1082], [1100, 1098], [1330, 1064], [1640, 1096]], '#F0F6FF', 26, () => 1, { opacity: 0.8 });
  });
  p.glow(300, 420, 620, 620, '#FFB860', 0.4);
  // What is drawn first is farthest away: this beam, the ropes from the ridge, the piano, the
  // ropes in front of it, then the second beam over its foot. Change the order, and the piano no
  // longer stands between the two.
  roofBeam(p, 742, 60, 4);
  p.ellipse(830, 800, 460, 26, '#1A0C1C', { opacity: 0.7, blur: 10 });
  // It hangs from the ridge still, to be on the safe side.
  rope(p, [[800, -60], [786, 60], [560, 214], [540, 250]], 40);
  rope(p, [[850, -60], [868, 60], [1098, 214], [1120, 250]], 40);
  hoistedPiano(p, [830, 812]);
  for (const x of [540, 1120]) rope(p, [[x, 246], [x + 4, 420], [x, 620], [x + 2, 830]], 40);
  roofBeam(p, 808, 110, 9);
  // The lashings are cut at 780 and at 918, the lower edge of the front beam, as if they went
  // round behind it. They use the same two places, 540 and 1120, so that they carry on from the
  // ropes above.
  p.inside(box(0, 780, 1620, 138), () => { for (const x of [540, 1120]) for (const u of [-24, 24]) rope(p, [[x + u, 770], [x + u * 1.1, 860], [x + u, 960]], 42); });
  // It drips.
  for (const [x, y, r] of [[620, 960, 9], [706, 1030, 8], [800, 950, 10], [900, 1010, 9], [1010, 972, 8]]) drop([x, y], r);
  // The third number comes from x: 4.625, 5.125 and 5.5. As no two are alike, the drops don't all
  // fall together.
  for (const x of [650, 850, 1000]) p.moves('drip', [x, 944], 3 + x / 400, () => drop([x, 944], 11));
  lantern(p, [392, 924], 1.15);
  s.shine('flickers', 392, 1050, 240, 220, '#FFD090', 0.3);
  s.sink('#12102E', 0.78);
}

/** Bricks in [x, y, wide, high], a little different from one another. */
function bricks(p, [x, y, wide, high], tones, seed) {
  // In spite of its name `rows` has one string for each tone, not for each course. All bricks of a
  // tone end up in one path.
  const random = dice(seed), rows = tones.map(() => '');
  // Bricks of 58 by 22 in a grid of 62 by 26; the rest is mortar, which is simply left open. Odd
  // courses start 31 further left, and their ends are trimmed: with x at 500 such a brick starts
  // at 469, and what remains is 27 wide, from 500 on. Only the sides are trimmed; the last course
  // may go past the foot.
  for (let v = y, row = 0; v < y + high; v += 26, row++) for (let u = x - row % 2 * 31; u < x + wide; u += 62) rows[Math.floor(random() * tones.length)] += box(Math.max(x, u), v, Math.min(58, x + wide - u, u + 58 - x), 22);
  rows.forEach((d, i) => p.path(d, tones[i]));
}

/** The wheel that makes the light; the point is its middle. */
function flywheel(p, [x, y], r) {
  // Rim and spokes turn around their own middle. The hub is left outside, since it's drawn over
  // the place where the spokes meet.
  p.moves('reel', [x, y], 60, () => {
    p.ellipse(x, y, r, r, 'none', { stroke: '#3A1A26', strokeWidth: r * 0.2 }); p.ellipse(x, y, r * 1.02, r * 1.02, 'none', { stroke: '#B8543E', strokeWidth: r * 0.1 });
    p.path([0, 1, 2, 3, 4, 5].map(i => `M${x} ${y}L${(x + Math.cos(i * Math.PI / 3) * r).toFixed(0)} ${(y + Math.sin(i * Math.PI / 3) * r).toFixed(0)}`).join(''), 'none', { stroke: '#4A2028', strokeWidth: r * 0.11 });
  });
  p.ellipse(x, y, r * 0.2, r * 0.2, '#3A1A26'); p.ellipse(x - 3, y - 3, r * 0.11, r * 0.11, '#FFE29A');
}

/** Behind the quay: the house from which all of Saltmere has its light, and what is left of the coal. */
function engineHouse(s) {
  const { p } = s, random = dice(22), tones = ['#6E4468', '#7E4E6A', '#5E3C64', '#8A5868'];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 900, [0, '#12123A'], [0.5, '#2E2C66'], [1, '#6A5490']));
    heaps(p, [[360, 250, 620], [1180, 330, 560], [760, 520, 520]], ['#5E5894', '#3E3A76', '#26245A'], { opacity: 0.6 });
    // The lamp on the cape eats as much as forty houses.
    p.path('M416 300L-60 190V330L416 316ZM416 300L960 392V420L416 316Z', '#FFEBB0', { opacity: 0.34, blur: 12 });
    cape(p, [416, 560], 0.62, { land: ['#35366C', '#2A2A5C'], chalk: '#8A88B8', shade: '#3E3E78', lit: true, height: 270 });
    p.glow(416, 308, 130, 120, '#FFE6A0', 0.9);
    p.path('M0 800H1620V1210H0Z', '#221E50');
    // A window is lit unless x + v can be divided by 4. That happens just for the house at 1190,
    // where the sums are 1240 and 1380: its four windows stay dark.
    for (const [x, w, y] of [[-40, 260, 640], [200, 190, 730], [380, 150, 690], [1190, 150, 730], [1320, 170, 670], [1460, 240, 610]]) { p.path(`M${x} 1210V${y}L${x + w / 2} ${y - 74}L${x + w} ${y}V1210Z`, p.linear(0, y - 74, 0, 1210, [0, '#2A2660'], [1, '#463C78'])); p.path(`M${x - 8} ${y + 4}L${x + w / 2} ${y - 78}L${x + w + 8} ${y + 4}`, 'none', { stroke: '#4E4884', strokeWidth: 10 }); for (const k of [0.2, 0.6]) for (const v of [50, 190]) p.path(box(x + w * k, y + v, 30, 44), (x + v) % 4 ? '#FFD07A' : '#3A3470'); }
  });
  // Its smoke lies down in the wind.
  p.moves('waft', [1130, 110], 6, () => { for (const [x, y, r] of [[1110, 96, 50], [1040, 70, 66], [950, 66, 78], [840, 40, 90], [710, 40, 100], [560, 6, 110]]) { p.ellipse(x, y, r * 1.4, r * 0.8, '#14123A', { opacity: 0.55, blur: 16 }); p.ellipse(x + 10, y + r * 0.3, r, r * 0.4, '#8A6A94', { opacity: 0.45, blur: 14 }); } });
  // The bricks are all equally bright; a gradient that is partly clear goes over them, warm on the
  // left and dark on the right, and makes the chimney round.
  bricks(p, [1076, 130, 118, 1066], tones, 7); p.path(box(1076, 130, 118, 1066), p.linear(1076, 0, 1194, 0, [0, '#FFC8A0', 0.3], [0.4, '#14103A', 0], [1, '#0E0C2E', 0.75])); p.path('M1058 112H1212V150H1058Z', p.linear(1058, 0, 1212, 0, [0, '#C88A90'], [1, '#3A2850']));
  // The house.
  p.path('M470 560L810 372L1150 560V640H470Z', '#5E3C64');
  bricks(p, [500, 560, 620, 640], tones, 3);
  // `bricks` can only fill a rectangle, so the gable is a second one, cut to a triangle. It ends
  // where the lower wall starts, and the gradient after it is laid over both, so that they look
  // like one wall.
  p.inside('M500 560L810 390L1120 560Z', () => bricks(p, [500, 386, 620, 180], tones, 5));
  p.path('M500 560L810 390L1120 560V1200H500Z', p.linear(500, 0, 1120, 0, [0, '#0E0C2E', 0.1], [0.5, '#0E0C2E', 0], [1, '#0E0C2E', 0.6]));
  p.path('M444 590L810 380L1176 590', 'none', { stroke: '#1A163E', strokeWidth: 46, strokeLinejoin: 'round' }); p.path('M444 574L810 364L1176 574', 'none', { stroke: '#8E7AB0', strokeWidth: 9, strokeLinejoin: 'round' });
  p.ellipse(810, 520, 46, 46, '#F8DCC0'); p.ellipse(810, 520, 35, 35, '#FFD98A'); p.path('M775 520H845M810 485V555', 'none', { stroke: '#5A3050', strokeWidth: 7 });
  // The window's outline is used for the frame, the pane, the clipping and the glow. The frame is
  // 44 broad, but the pane covers its inner half, and 22 remain to be seen.
  const arch = 'M580 1090V790Q580 620 810 620T1040 790V1090Z';
  p.path(arch, 'none', { stroke: '#E8C0A8', strokeWidth: 44 }); p.path(arch, '#FFE0A0');
  p.inside(arch, () => {
    p.path(arch, p.linear(0, 620, 0, 1090, [0, '#FFF2C0'], [0.5, '#FFC46A'], [1, '#C8643E']));
    p.path('M880 700L880 1000M580 1000H1040V1100H580Z', '#7A3430', { opacity: 0.8 });
    flywheel(p, [740, 890], 148);
    // The belt leaves the wheel at its top and its bottom, about 148 from its middle at [740,
    // 890], and runs to the pulley on the right. It doesn't turn with the wheel, as it's outside
    // flywheel.
    p.path('M740 744L960 872M740 1036L960 968', 'none', { stroke: '#4A2028', strokeWidth: 10 }); p.ellipse(962, 920, 60, 60, '#3A1A26'); p.ellipse(962, 920, 44, 44, '#E8B458'); p.ellipse(962, 920, 16, 16, '#3A1A26'); p.path('M900 980H1030V1030H900Z', '#2E5A5E');
  });
  // The bars come after the machine, or it would stand in front of its window.
  p.path('M695 626V1090M810 620V1090M925 626V1090M580 800H1040M580 945H1040', 'none', { stroke: '#3A2048', strokeWidth: 11 }); p.path(box(556, 1086, 508, 30), '#F0D0B4');
  // All the wires begin here.
  for (const [x, y] of [[560, 500], [1060, 500]]) { p.path(`M${x} ${y + 60}V${y - 60}M${x - 40} ${y - 40}H${x + 40}`, 'none', { stroke: '#1A163E', strokeWidth: 13 }); for (const u of [-34, 0, 34]) p.ellipse(x + u, y - 56, 9, 14, '#E8F0F8'); }
  p.path('M526 444Q300 560 -20 470M560 444Q280 600 -20 530M594 444Q260 650 -20 600M1026 444Q1330 560 1640 420M1060 444Q1360 600 1640 480M1094 444Q1380 640 1640 550', 'none', { stroke: '#0E0C2E', strokeWidth: 5 });
  wetStones(p, 1196, 900, ['#4A4684', '#3E3A78', '#1E1C50', '#A8A0DC'], { foot: '#0E0C2E', lights: [[810, 1260, 360, '#FFC878']], seed: 6 });
  // The coal: it would go into a bath.
  p.ellipse(1160, 1262, 190, 24, '#0E0C2E', { opacity: 0.7 });
  // The heap grows from its foot. t goes from 0 to nearly 1, the spread shrinks from 150 to either
  // side to almost nothing, and y climbs by about 108. Later lumps are higher and lie on the
  // earlier ones.
  for (let i = 0; i < 60; i++) { const t = i / 60, u = (random() - 0.5) * 300 * (1 - t), y = 1256 - t * 110 + random() * 10, r = 17 + random() * 13, x = 1160 + u; p.path(`M${(x - r).toFixed(0)} ${y.toFixed(0)}l${(r * 0.5).toFixed(0)} ${(-r).toFixed(0)}l${r.toFixed(0)} ${(r * 0.2).toFixed(0)}l${(r * 0.6).toFixed(0)} ${(r * 0.9).toFixed(0)}Z`, i % 3 ? '#1A1834' : '#2A2648'); p.path(`M${(x - r * 0.5).toFixed(0)} ${(y - r).toFixed(0)}l${r.toFixed(0)} ${(r * 0.2).toFixed(0)}`, 'none', { stroke: i % 2 ? '#FFC890' : '#8A84C0', strokeWidth: 4, opacity: 0.7 }); }
  p.path('M1250 1010L1196 1190', 'none', { stroke: '#D89A64', strokeWidth: 14, strokeLinecap: 'round' }); p.path('M1232 1004L1272 1016', 'none', { stroke: '#D89A64', strokeWidth: 14, strokeLinecap: 'round' }); p.fill([[1164, 1176, 'c'], [1226, 1194, 'c'], [1210, 1262], [1176, 1280], [1150, 1246]], p.linear(1150, 0, 1226, 0, [0, '#C8C4E0'], [1, '#4A4670']));
  s.shine('breathes', 810, 880, 620, 520, '#FFC46A', 0.34);
  p.falls('rain');
  s.sink('#0E0C2E', 0.75);
}

/** A microphone as big as a loaf, on its stand; the point is its middle. */
function microphone(p, [x, y], size) {
  const head = [[0, -250], [110, -210], [158, -90], [160, 50], [120, 180], [0, 226], [-120, 180], [-160, 50], [-158, -90], [-110, -210]];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    // The stand goes up into the head, from 200 to 226, and is drawn before it so that the joint
    // is hidden.
    p.path('M-26 200H26L22 562H-22Z', p.linear(-26, 0, 26, 0, [0, '#3A3450'], [0.3, '#E8E4F4'], [0.5, '#6A6484'], [1, '#1A1630']));
    p.path('M-74 210Q0 250 74 210L56 300H-56Z', p.linear(-74, 0, 74, 0, [0, '#4A4462'], [0.3, '#F4F0FF'], [0.6, '#6A6484'], [1, '#1A1630']));
    p.fill(head, '#120E20');
    p.inside(head, () => {
      // Ten bands, 46 apart and 27 high; between them the dark of the head shows through as slots.
      // Near its right side each has a touch of red, because in redLamp the lamp is on that side.
      for (let v = -236; v < 220; v += 46) { p.path(`M-180 ${v}Q0 ${v + 34} 180 ${v}V${v + 27}Q0 ${v + 61} -180 ${v + 27}Z`, p.linear(-160, 0, 160, 0, [0, '#8A7A98'], [0.2, '#FFF8E8'], [0.42, '#C8C0D4'], [0.72, '#6A6080'], [0.9, '#E86A6A'], [1, '#5A2040'])); p.path(`M-180 ${v + 2}Q0 ${v + 36} 180 ${v + 2}`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.6 }); }
      p.brush([[-96, -200], [-122, -40], [-96, 140]], '#FFFFFF', 26, undefined, { opacity: 0.4, blur: 8 });
    });
    // The strap and the two outlines come after the bands and cover their cut ends.
    p.path('M-26 -250H26V210H-26Z', p.linear(-26, 0, 26, 0, [0, '#5A5474'], [0.3, '#F4F0FF'], [1, '#3A3450'])); p.fill(head, 'none', { stroke: '#3A3450', strokeWidth: 14 }); p.fill(head, 'none', { stroke: '#D8D0E8', strokeWidth: 5, opacity: 0.8 });
  });
}

/** Jonah's box in the lantern room: a small red lamp has come on, and somebody may be listening. */
function redLamp(s) {
  // A slanting gradient over the square around a circle. It has to be made anew for each knob and
  // for the lamp, since its points are places on the page.
  const { p } = s, random = dice(10), brass = (x, y, r) => p.linear(x - r, y - r, x + r, y + r, [0, '#FFF6CC'], [0.4, '#D8A04C'], [1, '#6A3E28']);
  s.place('weather/storm.svg', { zoom: 1.5, at: [600, 660], blur: 7, dark: 0.2 });
  s.ground(() => { table(p, 1090, { base: '#7A4438', dark: '#241226', light: '#B87450' }); p.path(box(0, 1086, 1620, 9), '#FFC890', { opacity: 0.7 }); });
  p.path('M700 1150H1420L1300 1210H560Z', '#120818', { opacity: 0.6, blur: 16 });
  p.path(box(760, 330, 660, 830), p.linear(760, 330, 1420, 1160, [0, '#D89464'], [0.35, '#8E5038'], [1, '#32162A']));
  for (let i = 0; i < 22; i++) { const y = 346 + random() * 800; p.brush([[766, y], [980, y + random() * 12 - 6], [1200 + random() * 200, y + 4]], i % 3 ? '#3A1A28' : '#F4BC8C', 5, undefined, { opacity: 0.35 }); }
  p.path('M764 1156V334H1416', 'none', { stroke: '#FFD0A0', strokeWidth: 7, opacity: 0.8 });
  for (const [x, y] of [[790, 362], [790, 1126], [1330, 362]]) { p.ellipse(x, y, 13, 13, '#5A3424'); p.ellipse(x - 2, y - 2, 9, 9, '#FFE29A'); }
  // What one should look at hard: a dial.
  p.path('M820 960V810Q820 640 1060 640T1300 810V960Z', '#2A1222'); p.path('M838 944V812Q838 660 1060 660T1282 812V944Z', p.linear(0, 660, 0, 944, [0, '#FFF2C0'], [0.6, '#F8C878'], [1, '#C87E4A']));
  // Thirteen marks, 0.17 radians apart, about 58 degrees to either side. The angle is counted from
  // straight up, hence the sine for x and the cosine taken off y. Every third one is longer, from
  // 188 instead of 206; the middle one goes from 758 up to 720.
  let marks = ''; for (let i = -6; i <= 6; i++) { const a = i * 0.17, at = r => `${(1060 + Math.sin(a) * r).toFixed(0)} ${(946 - Math.cos(a) * r).toFixed(0)}`; marks += `M${at(i % 3 ? 206 : 188)}L${at(226)}`; }
  // The needle moves around a point near the middle of the marks. The dark half-round comes
  // afterwards and stays still, and so it hides the needle's foot.
  p.path(marks, 'none', { stroke: '#4A2430', strokeWidth: 8 }); p.moves('sway', [1060, 940], 3, () => p.path('M1056 940L1136 744L1066 944Z', '#B8283A')); p.path('M1010 944Q1010 904 1060 904T1110 944Z', '#2A1222');
  for (const [x, a] of [[900, -30], [1220, 40]]) { p.ellipse(x + 5, 1058, 52, 52, '#1A0A18', { opacity: 0.6 }); p.ellipse(x, 1050, 50, 50, brass(x, 1050, 50)); p.ellipse(x, 1050, 36, 36, '#2E1A2C'); p.path(`M${x} 1050L${(x + Math.sin(a) * 34).toFixed(0)} ${(1050 - Math.cos(a) * 34).toFixed(0)}`, 'none', { stroke: '#FFE6A8', strokeWidth: 8, strokeLinecap: 'round' }); }
  // The lamp.
  p.glow(1060, 500, 420, 380, '#FF3A3A', 0.55);
  p.ellipse(1060, 500, 86, 86, '#3A1A24'); p.ellipse(1060, 500, 80, 80, brass(1060, 500, 80)); p.ellipse(1060, 500, 62, 62, p.radial(1048, 490, 74, [0, '#FFF4E0'], [0.25, '#FF9A7A'], [0.6, '#F0303C'], [1, '#8A0E28']));
  // Six facets, as 1.047 is about a sixth of a full turn. They're 60 long and so end just inside
  // the glass, which has a radius of 62.
  p.path([0, 1, 2, 3, 4, 5].map(i => `M1060 500L${(1060 + Math.cos(i * 1.047) * 60).toFixed(0)} ${(500 + Math.sin(i * 1.047) * 60).toFixed(0)}`).join(''), 'none', { stroke: '#FFD0C0', strokeWidth: 4, opacity: 0.5 }); p.ellipse(1036, 474, 15, 10, '#FFFFFF', { opacity: 0.95 });
  s.shine('breathes', 1060, 500, 260, 250, '#FF5A4A', 0.6);
  p.path('M600 1130C640 1240 800 1230 860 1150', 'none', { stroke: '#120A18', strokeWidth: 22, strokeLinecap: 'round' }); p.path('M600 1124C640 1234 800 1224 860 1144', 'none', { stroke: '#6A5A74', strokeWidth: 6, strokeLinecap: 'round' });
  // The foot lies over the start of the cable. Its upper face is centred at 1168, and the stand
  // comes down to 560 + 562 * 1.08, about 1167; with another size for the microphone it would
  // float or sink in.
  p.ellipse(560, 1200, 190, 44, '#120818', { opacity: 0.6, blur: 8 }); p.ellipse(560, 1182, 170, 42, p.linear(390, 0, 730, 0, [0, '#6A6484'], [0.3, '#F4F0FF'], [0.6, '#5A5474'], [1, '#8A2A44'])); p.ellipse(560, 1168, 150, 32, '#3A3450');
  microphone(p, [560, 560], 1.08);
  s.sink('#140A20', 0.8);
}

/**
 * The one thing that leaves this module. Each entry hands over the function itself, and nothing is
 * drawn until somebody calls `draw` with the scene `s`. The functions keep nothing between calls:
 * every one makes its own dice anew, so the pictures don't depend on the order in which they're
 * drawn.
 */
export const badNights = {
  // Four hundred people look at your boot.
  'cafe/boot': { draw: pageInBoot },

  // You've never thought about it. One doesn't.
  'weather/engine': { draw: engineHouse },

  // "Nobody. A person. She's painting a ceiling."
  'weather/thumbprint': { draw: lettersThumb },

  // The headphones aren't plugged in.
  'hut/plug': { draw: looseWire },

  // The piano's on the roof beams.
  'sail/hoisted': { draw: pianoOnBeams },

  // They step over sixty.
  'stairs/over': { draw: overSixty },

  // A small red lamp comes on.
  'weather/listens': { draw: redLamp },
};
