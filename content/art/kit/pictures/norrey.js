// The gale on Norrey, and what comes home after it: the things that the lines tell of, from near.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { grass } from '../things.js';
import { wisps } from './kindling.js';
import { lettering } from './ovenlight.js';
import { woodenRose } from './wedding.js';

/**
 * Pairs of place and colour, running from 0 to 1 as a gradient wants them. The brightest sits at
 * 0.16, so every part of the lantern painted with these gleams near its left edge.
 */
const copper = [[0, '#5A2C2A'], [0.16, '#F8C888'], [0.34, '#C87A48'], [0.7, '#7A3E34'], [0.92, '#3A1C2C'], [1, '#A8644C']];

/** The sea has got up: swells, one before the other, with what the wind tears off them. */
function swells(p) {
  // One row of tones for each swell, the farthest and palest first. That order matters, since each
  // nearer swell is painted over the foot of the one behind it.
  const random = dice(31), tones = [['#4A5AA0', '#2A3474'], ['#43549C', '#222C6A'], ['#3A4A92', '#1A225A'], ['#2E3C80', '#121848']];
  tones.forEach(([lit, deep], i) => {
    // The swells stand at 560, 690, 820 and 950, and their height grows from 60 to 162 as they
    // come nearer. Twelve points run from -120 to 1750, so both ends lie outside a picture that is
    // 1620 wide.
    const y = 560 + i * 130, high = 60 + i * 34, top = Array.from({ length: 12 }, (_, k) => [-120 + k * 170, y + Math.sin(k * 1.9 + i * 2.2) * high]);
    p.moves(i % 2 ? 'drift' : 'drift_back', [810, y], 4 + i, () => {
      // The outline goes along the crest and comes back at 1300. That flat bottom is hidden in the
      // lamp picture, where the sill and the wall below it are painted from 1080 down.
      p.fill([...top, [1800, 1300, 'c'], [-160, 1300, 'c']], p.linear(0, y - high, 0, y + 240, [0, lit], [1, deep]));
      // Foam goes only where a point is above the middle line of its swell. In the first swell,
      // point 1 lies at about 617 and gets none, while point 2 lies at about 523, above 560, and
      // gets a crest and four streaks. Point 0 is skipped; in the third swell it would pass the
      // test, out at -120.
      top.forEach(([u, v], k) => { if (k && v < y) { p.brush([[u - 150, v + 34], [u - 20, v + 5], [u + 130, v + 40]], '#E8F0FF', 20, undefined, { opacity: 0.8 }); for (let n = 0; n < 4; n++) { const at = u - 90 + n * 60; p.brush([[at, v + 24], [at + 24, v + 70], [at + 70 + random() * 40, v + 120 + random() * 50]], '#8C9CDC', 9, undefined, { opacity: 0.2 }); } } });
    });
  });
}

/** A ship's lantern that stands on the point. */
export function shipsLantern(p, [x, y]) {
  // The width given here should be half the width of the part, measured from the middle, so that
  // the gleam falls at the same share of each: at about -63 for the cap of 92, and at about -140
  // for the collar of 206.
  const across = (w, stops = copper) => p.linear(-w, 0, w, 0, ...stops);
  // Inside the group, 0 0 is the middle of the lantern's foot, and what stands above it has
  // negative heights, up to about -810. A caller therefore gives the spot on which it stands, not
  // its centre.
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(30, 0, 260, 30, '#120A20', { opacity: 0.6, blur: 12 });
    p.path('M-120 -640Q-130 -800 0 -806T120 -640', 'none', { stroke: '#3A1C2C', strokeWidth: 22 }); p.path('M-124 -640Q-134 -804 -4 -810T112 -660', 'none', { stroke: '#E8A870', strokeWidth: 8 });
    // Cap, hood and collar overlap by a few units, -620 over -622 and -500 over -504, so that no
    // background shows through the joints.
    p.path('M-70 -690H70L92 -620H-92Z', across(92)); p.path('M-96 -622H96L196 -500H-196Z', across(196)); p.path('M-206 -504H206V-462H-206Z', across(206));
    // The glass begins at -462, just where the collar ends. It has to be painted before the flame
    // and the bars, which lie over it.
    p.path('M-166 -462H166V-130H-166Z', p.radial(0, -270, 230, [0, '#FFFBE0'], [0.35, '#FFD880'], [0.8, '#E8904A'], [1, '#A85238']));
    p.moves('flicker', [0, -180], 1.4, () => { p.fill([[0, -390, 'c'], [44, -270], [34, -190], [0, -172], [-34, -190], [-42, -270]], '#FFB04A'); p.fill([[0, -330, 'c'], [22, -240], [0, -180], [-22, -240]], '#FFFFFF'); });
    p.path('M-26 -180H26V-130H-26Z', '#7A4030');
    for (const u of [-168, -62, 62, 168]) { p.path(`M${u} -466V-126`, 'none', { stroke: '#4A2430', strokeWidth: 14 }); p.path(`M${u - 4} -466V-126`, 'none', { stroke: '#F0B070', strokeWidth: 4 }); }
    // The bend's control point is 24 lower than its ends, which puts the middle of each hoop 12
    // lower. The hoops reach to 174 and so close round the outer bars.
    for (const v of [-350, -236]) p.path(`M-174 ${v}Q0 ${v + 24} 174 ${v}`, 'none', { stroke: '#5A2C2E', strokeWidth: 10 });
    // The foot comes after the glass and the bars because it starts at -136 and hides their lower
    // ends at -130 and -126.
    p.path('M-196 -136H196V-92H-196Z', across(196)); p.path('M-180 -92H180L206 -6Q0 20 -206 -6Z', across(206));
    for (const v of [-500, -132]) p.path(`M-196 ${v}H190`, 'none', { stroke: '#FFE8C0', strokeWidth: 5, opacity: 0.7 });
  });
}

/** A lens as big as a plate, in a cradle of wire; one looks at it from the side. */
function groundLens(p, [x, y]) {
  // Each wire is three strokes on one way: a dark one that is 6 wider and leaves an edge of 3 on
  // both sides, the wire itself, and a thin gleam moved 2 up and to the left. With the usual width
  // they are 15, 9 and 2.7 wide.
  const wire = (way, width = 9) => { p.stroke(way, '#2A1C30', width + 6); p.stroke(way, '#C8A088', width); p.stroke(way.map(([u, v]) => [u - 2, v - 2]), '#FFF0D8', width * 0.3); };
  // The legs reach 424 below the middle of the lens. With the lens at 712 they end at 1136, which
  // is on the sill and close to the lantern's foot at 1130.
  wire([[x - 120, y + 190], [x - 170, y + 330], [x - 190, y + 424]]); wire([[x + 110, y + 200], [x + 150, y + 340], [x + 180, y + 424]]);
  // These two arms go 390 to the left. From 990 they end at 600, in front of the lantern that
  // stands at 560, so the lantern has to be painted first.
  wire([[x - 130, y - 190], [x - 250, y - 210], [x - 390, y - 190]]); wire([[x - 150, y + 130], [x - 260, y + 170], [x - 390, y + 150]]);
  // Two ovals of the same size as the glass, moved 22 and 12 to the right, peep out from behind it
  // as slim crescents. They give the lens its thickness, so they must come before the face.
  p.ellipse(x + 22, y, 190, 268, '#5A88B0'); p.ellipse(x + 12, y, 190, 268, '#DCF4FF');
  p.ellipse(x, y, 190, 268, p.radial(x - 40, y - 30, 300, [0, '#FFFFFF'], [0.22, '#FFF2C0'], [0.5, '#F8C070'], [0.78, '#7A7AB4'], [1, '#D8F0FF']));
  // In it, his flame stands on its head.
  p.moves('flicker', [x - 20, y - 110], 1.4, () => { p.fill([[x - 20, y + 120, 'c'], [x + 26, y], [x + 18, y - 92], [x - 20, y - 112], [x - 58, y - 92], [x - 64, y]], '#FFA640'); p.fill([[x - 20, y + 50, 'c'], [x + 4, y - 36], [x - 20, y - 100], [x - 44, y - 36]], '#FFFFFF'); });
  for (const r of [0.9, 0.78]) p.ellipse(x - 4, y, 190 * r, 268 * r, 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.35 });
  p.brush([[x - 140, y - 60], [x - 110, y - 170], [x - 30, y - 232]], '#FFFFFF', 30, undefined, { opacity: 0.9 }); p.brush([[x + 130, y + 80], [x + 90, y + 180], [x + 30, y + 224]], '#D8F4FF', 18, undefined, { opacity: 0.8 });
  // The rim is 6 larger than the glass in both directions and is painted after the gleams, so it
  // covers the edge of the glass and tidies whatever reaches that far.
  p.ellipse(x + 4, y, 196, 274, 'none', { stroke: '#2A1C30', strokeWidth: 16 }); p.ellipse(x + 2, y - 1, 196, 274, 'none', { stroke: '#C8A088', strokeWidth: 9 });
  // It was wound round with patience.
  for (let i = 0; i < 40; i++) { const a = i / 40 * 6.283, u = x + 3 + Math.cos(a) * 196, v = y + Math.sin(a) * 274; if (i % 10 < 4) p.path(`M${(u - 9).toFixed(0)} ${(v - 8).toFixed(0)}l18 16`, 'none', { stroke: '#F4D0B0', strokeWidth: 8, strokeLinecap: 'round' }); }
}

/** His lamp on the sill looks over to Saltmere. */
function lampOnTheSill(s) {
  // The far light's place is kept once, since the glow, the bright dot, the tip of the beam and
  // the end of the beam's gradient all have to meet there.
  const { p } = s, random = dice(5), far = [1196, 350];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 700, [0, '#12133C'], [0.6, '#2E3474'], [1, '#5A5C9C']));
    // The third number is the cloud's width. The number handed on with the motion depends on x and
    // comes to 6.75, 8.45, 9.25 and 7.3, so no two clouds share it.
    for (const [x, y, w] of [[300, 200, 620], [980, 130, 700], [1300, 470, 560], [520, 430, 620]]) p.moves('drift', [x, y], 6 + x / 400, () => p.brush([[x - w / 2, y + 30], [x, y - 16], [x + w / 2, y + 10]], '#9AA0D4', 84, undefined, { opacity: 0.34, blur: 20 }));
    // The light stands at 350 and the highest crest of the swells can reach only 500, so the sea,
    // though painted later, doesn't cover the dot.
    p.glow(...far, 190, 150, '#FFE0A0', 0.9); p.ellipse(...far, 13, 13, '#FFFBE8');
    swells(p);
  });
  // The beam is 16 high at the far light and widens to the slant between 870 470 and 1130 930.
  // That slant passes close to the middle of the lens, which is painted later and hides most of
  // the wide end.
  p.path(`M870 470L${far[0]} ${far[1] - 8}V${far[1] + 8}L1130 930Z`, p.linear(960, 700, ...far, [0, '#FFE49C', 0.75], [1, '#FFF4D0', 0.3]), { blur: 9, 'data-light': 'breathes' });
  // The window, and its sill with the marks of a chisel.
  for (const [x, w] of [[150, 130], [1400, 140]]) { p.path(`M${x} -20H${x + w}V1130H${x}Z`, p.linear(x, 0, x + w, 0, [0, '#3A1E30'], [0.25, '#9A5A44'], [0.8, '#6A3A3C'], [1, '#2A1428'])); p.path(`M${x + (x < 810 ? w : 0)} -20V1130`, 'none', { stroke: '#FFC888', strokeWidth: 6, opacity: 0.7 }); }
  // These walls close what the two posts leave at the sides, 0 to 150 and 1540 to 1620. The view
  // is then open from 280 to 1400.
  p.path('M0 -20H150V1130H0ZM1540 -20H1620V1130H1540Z', '#4A2834');
  // The sill starts at 1080 while the posts go down to 1130, so it has to follow them to cover
  // their feet.
  p.path('M0 1080H1620V1250H0Z', p.linear(0, 1080, 0, 1250, [0, '#F0B078'], [0.5, '#B87450'], [1, '#8A5040'])); p.path('M0 1250H1620V1920H0Z', p.linear(0, 1250, 0, 1700, [0, '#5A3038'], [1, '#1E1024'])); p.path('M0 1252H1620', 'none', { stroke: '#FFD8A0', strokeWidth: 9, opacity: 0.8 });
  // The marks start between 1096 and 1236 and so stay on the top of the sill, which ends at 1250.
  // One in three is light, the others are dark.
  for (let i = 0; i < 26; i++) { const x = random() * 1500, y = 1096 + random() * 140; p.brush([[x, y], [x + 90, y + 4], [x + 200 + random() * 160, y - 2]], i % 3 ? '#7A4438' : '#FFD8A8', 4, undefined, { opacity: 0.5 }); }
  p.glow(620, 1150, 620, 110, '#FFE0A0', 0.6);
  shipsLantern(p, [560, 1130]);
  groundLens(p, [990, 712]);
  // The smoke starts at 380. The lantern's cap begins 690 above its foot, at 440, so the smoke
  // hangs over the cap and under the top of the handle.
  p.moves('waft', [560, 430], 5, () => p.group({ transform: 'translate(560 380) scale(1.8)' }, () => wisps(p, [0, 0], 8)));
  s.shine('flickers', 700, 820, 700, 560, '#FFC070', 0.3);
  s.sink('#160C24', 0.75);
}

/** Norrey in the snow, out of focus. */
function snowyIsland(p) {
  const random = dice(14);
  // The blur lies on the whole group, so hill, trees and houses melt into each other. The shapes
  // go 60 past the sides and the top, because a blurred edge grows thin and would otherwise be
  // seen inside the picture.
  p.group({ blur: 8 }, () => {
    p.path('M-60 -60H1680V1000H-60Z', p.linear(0, 0, 0, 820, [0, '#7CB0E4'], [0.6, '#CFE4F6'], [1, '#FFF0DC']));
    p.fill([[-60, 720, 'c'], [200, 560], [520, 420], [820, 330], [1100, 420], [1400, 600], [1680, 700, 'c'], [1680, 1100, 'c'], [-60, 1100, 'c']], p.linear(300, 330, 1300, 900, [0, '#FFFFFF'], [0.5, '#E4EEFC'], [1, '#A8BCE4']));
    // The three numbers are drawn before the test, so a tree that is left out doesn't change the
    // ones after it. Trees between 620 and 1000 are dropped to keep the air clear behind the
    // block. The snow on a tree reaches 0.25 of its height to the left, and the tree is 0.252 wide
    // there, so the snow just stays on it.
    for (let i = 0; i < 44; i++) { const x = random() * 1620, y = 620 + random() * 260, h = 70 + random() * 90; if (Math.abs(x - 810) > 190) { p.path(`M${x} ${y - h}L${x + h * 0.36} ${y}H${x - h * 0.36}Z`, i % 2 ? '#3E6A7C' : '#5A8894'); p.path(`M${x} ${y - h}L${x - h * 0.1} ${y - h * 0.3}H${x - h * 0.25}Z`, '#FFFFFF', { opacity: 0.9 }); } }
    // Each pair is the middle of a house's foot. The roof's eaves hang 8 below the top of the
    // walls and 20 out at each side, so the roof must be painted after the walls.
    for (const [x, y, tone] of [[380, 700, '#B8504A'], [1240, 730, '#D89A4A'], [1090, 620, '#4A7AA8']]) { p.path(`M${x - 62} ${y}V${y - 70}H${x + 62}V${y}Z`, tone); p.path(`M${x - 82} ${y - 62}L${x} ${y - 128}L${x + 82} ${y - 62}Z`, '#FFFFFF'); p.path(`M${x - 18} ${y - 50}h34v30h-34Z`, '#FFE49C'); }
  });
}

/** Half of a block that has been split from above: its left one, with the cut at 0; it stands on the point. */
function halfBlock(p, [x, y], way, angle) {
  // The side goes into the number for the dice, 9 for one half and 7 for the other. With the same
  // number, the second half would be a mirror image of the first, down to each stroke of the bark.
  const random = dice(way + 8), high = 440;
  // The rightmost step acts first: the half is mirrored, then turned, then put in its place. The
  // angle is therefore not mirrored, and the caller has to give the two halves opposite signs to
  // make them fall apart.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${way} 1)` }, () => {
    const bark = `M-300 ${-high}Q-314 -200 -306 -10Q-200 70 0 76V${-high + 80}Q-210 ${-high + 76} -300 ${-high}Z`;
    // The gradient runs from the outer edge to the cut and is mirrored along with the half. The
    // right half therefore needs its own tones, dark outside and lighter at the cut, so that the
    // light comes from the left on both.
    p.path(bark, p.linear(-310, 0, 0, 0, ...(way > 0 ? [[0, '#C89A80'], [0.3, '#8A5C50'], [1, '#4A2C38']] : [[0, '#3A2434'], [0.4, '#5E3C42'], [1, '#7A4E48']])));
    p.inside(bark, () => {
      // The sink follows a quarter of an oval: 0 at the outer edge and almost 76 beside the cut.
      // It shifts both ends of each column, so the bark goes round the block. A column further out
      // than -300 would give the root of a negative number, which is NaN.
      for (let u = -300; u < 0; u += 17) { const sink = 76 * (1 - (u / 300) ** 2) ** 0.5; for (let v = -high + sink; v < sink; v += 60 + random() * 80) p.brush([[u + random() * 10, v], [u + random() * 12 - 6, v + 40], [u + random() * 10, v + 70 + random() * 40]], random() < 0.4 ? '#E0B494' : '#2E1A28', 7 + random() * 6, undefined, { opacity: 0.6 }); }
    });
    // The cut is pale, and has torn.
    const cut = [[0, -high + 80, 'c'], [74, -high - 76, 'c'], [66, -300], [84, -180], [70, -70, 'c'], [0, 76, 'c'], [-12, -80], [10, -210]];
    p.fill(cut, p.linear(0, -high, 60, 60, [0, '#FFF0C8'], [0.6, '#F0C088'], [1, '#A8704E']));
    // The grain follows the slant of the cut. From the first line to the last, the top climbs from
    // -370 to -498 and the bottom from 50 to -62, as the cut goes away from us.
    for (let i = 0; i < 9; i++) p.brush([[6 + i * 7, -high + 70 - i * 16], [2 + i * 8, -200], [4 + i * 7, 50 - i * 14]], i % 2 ? '#B87A50' : '#FFFBE4', 5, undefined, { opacity: 0.7 });
    // The top shares its corners with its neighbours: -300 -440 and 0 -360 with the bark, 74 -516
    // with the cut. If the height changes, all three have to move together, and they do so because
    // each is worked out from it.
    const top = `M0 ${-high + 80}Q-210 ${-high + 76} -300 ${-high}Q-290 ${-high - 76} 74 ${-high - 76}Z`;
    p.path(top, p.linear(-300, 0, 74, 0, [0, '#F4CC98'], [0.6, '#FFE8BC'], [1, '#E8B884']));
    p.inside(top, () => { for (let r = 30; r < 300; r += 27) p.ellipse(30, -high + 2, r, r * 0.27, 'none', { stroke: '#B88458', strokeWidth: 4, opacity: 0.6 }); });
    // The edge is drawn again, after the rings, so that it covers the places where they run into
    // it.
    p.path(top, 'none', { stroke: '#6A4038', strokeWidth: 9, strokeLinejoin: 'round' });
    for (let i = 0; i < 6; i++) { const u = -230 + i * 42; p.path(`M${u} ${-high + 10 - i * 9}l${40 + random() * 30} ${random() * 16 - 8}`, 'none', { stroke: '#8A5840', strokeWidth: 5, strokeLinecap: 'round' }); }
  });
}

/** Half a log, which lies with its cut towards us. */
function splitLog(p, [x, y], angle, size) {
  // The shadow is outside the group, so it stays level on the snow however the log is turned. It
  // has to be scaled by hand for that reason; at 0.86 it is 215 by about 29.
  p.ellipse(x + 20, y + 54 * size, 250 * size, 34 * size, '#5A70B0', { opacity: 0.5, blur: 9 });
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    // The bark's gradient ends at 0, although its shape goes on to 56, because the pale cut in the
    // next step covers the lower part.
    p.fill([[-220, -30, 'c'], [-190, -74], [180, -84], [226, -34, 'c'], [230, 50, 'c'], [-216, 56, 'c']], p.linear(0, -84, 0, 0, [0, '#A87A68'], [1, '#5A3A40']));
    p.path('M-222 -30L226 -38L232 46Q0 66 -218 56Z', p.linear(-220, -30, 220, 50, [0, '#FFF4D0'], [0.5, '#F8D09A'], [1, '#D89A68']));
    for (const v of [-14, 6, 26]) p.brush([[-200, v], [-60, v - 8], [80, v + 4], [214, v - 6]], '#B87A50', 6, undefined, { opacity: 0.6 });
  });
}

/** It goes through the log, and through the block, and a good way into Norrey. */
function cleft(s) {
  const { p } = s, random = dice(9), foot = [820, 1132];
  s.ground(() => {
    snowyIsland(p);
    // The near snow begins at about 900 and covers the lower ends of the blurred island, which
    // stop at 1000 and 1100. It can't be painted before the island.
    p.fill([[-40, 930, 'c'], [300, 900], [700, 930], [1100, 896], [1660, 940, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], p.linear(0, 900, 0, 1500, [0, '#FFFFFF'], [0.3, '#E0EAFC'], [1, '#8A9ED4']));
    for (let i = 0; i < 30; i++) { const x = random() * 1620, y = 960 + random() * 460; p.brush([[x, y], [x + 70, y - 8], [x + 170, y + 2]], i % 2 ? '#FFFFFF' : '#A8BCE8', 12, undefined, { opacity: 0.6 }); }
  });
  // The shadow lies 140 to the right of the block's middle at 820, which agrees with the light
  // from the left on the bark.
  p.ellipse(960, 1150, 520, 76, '#4A62A8', { opacity: 0.5, blur: 16 });
  // The ground has taken notice.
  for (const way of [[[820, 1140], [740, 1220], [770, 1290], [640, 1390]], [[820, 1140], [890, 1230], [866, 1300], [1010, 1400]], [[820, 1140], [600, 1190], [520, 1180], [400, 1226]], [[820, 1140], [1040, 1192], [1120, 1184], [1260, 1230]]]) { const sharp = way.map(([u, v]) => [u, v, 'c']); p.brush(sharp, '#2A3460', 46, t => 1 - t); p.brush(sharp.map(([u, v]) => [u + 5, v + 12, 'c']), '#FFFFFF', 9, t => 1 - t); }
  // This dark wedge is painted before the two halves, so that only the part in the gap between
  // them is seen.
  p.path('M700 1000H940L900 1180H740Z', '#3A4678', { blur: 10 });
  // The halves stand 96 to either side of 820, at 724 and 916, and lean outwards by 12 degrees
  // each. The gap is thus narrow at the foot and wide at the top, where the axe sits.
  halfBlock(p, [724, 1110], 1, -12);
  halfBlock(p, [916, 1110], -1, 12);
  // One sees the back of its head, and how the handle comes towards us.
  p.path('M738 890Q820 868 902 890L872 1176H768Z', p.linear(738, 0, 902, 0, [0, '#F4F0FF'], [0.25, '#A8A4C0'], [0.7, '#565474'], [1, '#2A2844'])); p.path('M738 890Q820 868 902 890Q820 918 738 890Z', '#F0ECFC'); p.path('M756 930L778 1150', 'none', { stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round', opacity: 0.8 });
  const handle = [[822, 900], [830, 700], [862, 460], [850, 210]];
  // The width grows along the handle from 0.6 of its full size to all of it, so the wood is about
  // 47 wide at the head and 78 at the end near us. The shadow, the light side and the dark side
  // are the same line moved sideways, and keep the same growth.
  p.brush(handle.map(([u, v]) => [u + 12, v + 8]), '#3A2030', 84, t => 0.6 + t * 0.4, { opacity: 0.55 }); p.brush(handle, '#B87A4C', 78, t => 0.6 + t * 0.4); p.brush(handle.map(([u, v]) => [u - 12, v]), '#FFD8A0', 28, t => 0.6 + t * 0.4); p.brush(handle.map(([u, v]) => [u + 20, v]), '#7A4838', 16, t => 0.6 + t * 0.4);
  // The end of the handle is 39 to each side, half of the full 78, so it fits the wood exactly.
  // Change the two together.
  p.ellipse(850, 212, 39, 26, '#FFE4B4', { stroke: '#8A5840', strokeWidth: 5 });
  // This snow comes after the axe and covers its edge at 1176, so that the blade seems to go on
  // into the ground.
  p.fill([[700, 1180, 'c'], [750, 1146], [820, 1156], [890, 1142], [950, 1180, 'c'], [820, 1204]], '#F4F8FF');
  splitLog(p, [440, 1216], 12, 0.86); splitLog(p, [1210, 1232], -16, 0.86);
  // The angle lies between minus half a turn and 0, so the sine is never above 0 and no chip
  // starts lower than 860. They fly 300 to 630 from the blow, a little less in height than in
  // width.
  for (let i = 0; i < 34; i++) { const a = -Math.PI * random(), r = 300 + random() * 330, x = 820 + Math.cos(a) * r, y = 860 + Math.sin(a) * r * 0.9, k = 9 + random() * 16; p.fill([[x, y, 'c'], [x + k * 1.6, y - k * 0.6, 'c'], [x + k * 1.9, y + k * 0.2, 'c'], [x + k * 0.3, y + k * 0.7, 'c']], i % 3 ? '#FFE0A8' : '#B87A50'); }
  s.shine('breathes', 420, 360, 700, 560, '#FFF4D8', 0.3);
  s.sink('#26305C', 0.6);
}

/** The stone by the cape road, as near as somebody stands who has counted the strokes. */
function smoothPlace(s) {
  // Each word is lettered twice: first a pale copy, 4 to the right and 5 down, then the dark one,
  // slightly thicker, on top. Only a bright fringe at the lower right stays, and that makes the
  // letters look sunk into the stone.
  const { p } = s, random = dice(40), stone = 'M330 1960V420Q340 -40 810 -50T1290 420V1960Z', cut = (words, x, y, high, step) => { lettering(p, words, [x + 4, y + 5], high, '#FFFFFF', high * 0.13, { step, opacity: 0.4 }); lettering(p, words, [x, y], high, '#241C48', high * 0.14, { step }); };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1100, [0, '#14123E'], [0.7, '#3E3678'], [1, '#2A3A5C']));
    // The stars are sown across the full width and the stone is painted over them. The plus sign
    // turns the text that toFixed gives back into a number.
    for (let i = 0; i < 40; i++) p.ellipse(random() * 1620, random() * 800, 2.6, 2.6, '#FFF4E0', { opacity: +(0.3 + random() * 0.6).toFixed(2) });
    p.path('M0 930Q400 880 810 930T1620 900V1920H0Z', '#33485E');
    p.path(stone, '#0C0A24', { opacity: 0.6, blur: 16, transform: 'translate(44 20)' });
    p.path(stone, p.linear(330, 100, 1290, 1100, [0, '#D8CCE4'], [0.3, '#A498C0'], [0.75, '#6A6094'], [1, '#3E3868']));
    p.inside(stone, () => {
      for (let i = 0; i < 190; i++) { const x = 330 + random() * 960, y = random() * 1300, r = 3 + random() * 15; p.ellipse(x, y, r * 1.5, r, i % 2 ? '#F0E8F8' : '#3E3868', { opacity: 0.16 }); }
      // The pale line is 22 wide and moved by 12. At the left it runs from 331 to 353, on the
      // stone; at the right from 1291 to 1313, outside the stone's edge at 1290. So the light
      // falls on the left edge alone.
      p.path(stone, 'none', { stroke: '#F4ECFF', strokeWidth: 22, opacity: 0.35, transform: 'translate(12 12)' });
      cut('CONSTANCE', 470, 150, 82, 1.5);
      // It's paler where nobody's name is any more.
      const smooth = [[408, 352, 'c'], [620, 332], [860, 344], [1060, 330], [1216, 350, 'c'], [1226, 430], [1212, 524, 'c'], [1010, 540], [800, 528], [580, 542], [404, 522, 'c'], [396, 430]];
      // The gradient is dark in its first tenth, from 330 to 351, and ends in white at the bottom.
      // A raised patch would have it the other way round; this one reads as a hollow.
      p.fill(smooth, p.linear(0, 330, 0, 540, [0, '#6A5E94'], [0.1, '#A498C4'], [0.8, '#D4CAE2'], [1, '#FFFFFF']));
      p.inside(smooth, () => { for (let i = 0; i < 60; i++) { const x = 390 + random() * 800, y = 356 + random() * 170; p.brush([[x, y], [x + 34, y - 12], [x + 66, y - 18]], i % 2 ? '#F4ECFC' : '#9488B8', 9, undefined, { opacity: 0.4 }); } });
      // The names differ in length, so each has its own start at the left, picked by its index. A
      // changed name needs a new start. The lines are 118 apart and 68 high, which leaves 50
      // between them.
      for (const [i, words] of ['SAMIR HADDAD', 'WILL FROST', 'PETER FROST'].entries()) cut(words, [434, 500, 474][i], 612 + i * 118, 68, 1.45);
    });
    // The stone's shape goes on down to 1960, and this ground, painted over it from about 1096, is
    // what makes it stand in the earth.
    p.fill([[-40, 1120, 'c'], [300, 1076], [810, 1096], [1320, 1070], [1660, 1110, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], p.linear(0, 1080, 0, 1500, [0, '#4A6A78'], [0.3, '#2A4256'], [1, '#101A34']));
    grass(p, [-20, 1110], [1640, 1110], 80, { tones: ['#2A4458', '#43646E', '#7A98A0'], count: 260, seed: 3 });
  });
  // The beam goes over it.
  p.moves('pass', [810, 430], 8, () => p.glow(810, 430, 900, 330, '#FFF0C0', 0.4));
  // The roses leave the middle free, between 540 and 1080, for the chisel. Unlike the other
  // helpers here, this one is handed the whole scene and not only its painter.
  for (const [x, y, size, angle] of [[380, 1096, 0.5, -20], [540, 1126, 0.54, 30], [1080, 1120, 0.52, -40], [1240, 1090, 0.5, 16]]) woodenRose(s, [x, y], size, angle);
  // A mason's chisel, and what it has taken off.
  for (let i = 0; i < 90; i++) { const t = (random() + random() + random()) / 3, x = 460 + t * 720, y = 1130 + random() * 130, k = 6 + random() * 18; p.fill([[x, y, 'c'], [x + k, y - k * 0.7, 'c'], [x + k * 1.7, y, 'c'], [x + k * 0.8, y + k * 0.5, 'c']], ['#F8F0FC', '#C8BCDC', '#8A7EAC'][i % 3]); }
  // Turned by -66 degrees, the upright chisel nearly lies down: its head comes to about 624 1003
  // and its edge to about 1003 1171.
  p.group({ transform: 'translate(820 1090) rotate(-66)' }, () => {
    // The shadow's shift is turned along with the chisel. 18 to the left and 10 down become, on
    // the page, about 2 to the right and 20 down, so it falls under the steel.
    p.path('M-26 -210H26L24 90L44 200H-44L-24 90Z', '#0C0A24', { opacity: 0.6, blur: 7, transform: 'translate(-18 10)' });
    p.path('M-26 -210H26L24 90L44 200H-44L-24 90Z', p.linear(-30, 0, 30, 0, [0, '#5A5680'], [0.5, '#A8A4C8'], [0.8, '#FFFFFF'], [1, '#8A86B0'])); p.path('M-40 -214Q0 -232 40 -214L28 -180H-28Z', '#D8D4EC'); p.path('M-44 200H44L36 178H-36Z', '#FFFFFF');
  });
  grass(p, [240, 1330], [1400, 1330], 120, { tones: ['#1E3048', '#2F4E5C', '#5A7A88'], count: 170 });
  s.shine('breathes', 560, 430, 560, 420, '#FFF0D0', 0.3);
  s.sink('#0E1030', 0.75);
}

/** Letters with serifs in boxes that are 16 high: how wide they are, their stems, and their thin strokes. */
const serifs = {
  K: [13, 'M3 0V16M5.4 7L11 16', 'M11 0L3.6 9M0.6 0H5.4M0.6 16H5.4M8.6 0H12.8M8.6 16H13'],
  E: [11.5, 'M3 0V16', 'M0.6 0H10V3.4M0.6 16H10.6V12.2M3 7.8H7.8M7.8 5.8V9.8'],
  M: [16, 'M3.4 0L8 13M13 0V16', 'M3 0V16M8 13L12.6 0M0.4 0H4M0.6 16H5.4M12 0H15.4M10.6 16H15.4'],
  T: [12.5, 'M6.2 0V16', 'M0.6 3.8V0H11.8V3.8M3.8 16H8.6'],
  L: [11, 'M3 0V16', 'M0.6 0H5.4M0.6 16H10.2V11.8'],
};

/** A word along the belly of a kettle. */
function onItsBelly(p, word, [x, y], size, colour) {
  // The widths are added up first because each letter's place depends on the middle of the whole
  // word. A letter that has no entry in the table stops the drawing with an error; an empty word
  // draws nothing.
  const wide = [...word].reduce((sum, letter) => sum + serifs[letter][0], 0);
  let from = -wide / 2;
  for (const letter of word) {
    // The middle of the letter is given as a share of half the word, from -1 to 1. For a word 75.5
    // wide that begins with K, this is -31.25 / 37.75, about -0.83, and the letter is squeezed to
    // about 0.89.
    const [w, stems, thin] = serifs[letter], u = (from + w / 2) / (wide / 2), squeeze = 1 - u * u * 0.16;
    // The sine pushes letters together towards the ends, as on a round body. For that K at size
    // 9.2 it gives about 306 to the left of the middle, where even spacing would give 287.5. The
    // square lifts it by about 18, and it turns by 5.8 degrees. The last shift, which acts first,
    // puts the middle of the letter's box on the point.
    p.group({ transform: `translate(${(x + Math.sin(u * 1.05) / Math.sin(1.05) * wide / 2 * size).toFixed(1)} ${(y - u * u * 26).toFixed(1)}) rotate(${(-u * 7).toFixed(1)}) scale(${(size * squeeze).toFixed(2)} ${size}) translate(${-w / 2} -8)` }, () => {
      p.path(stems, 'none', { stroke: colour, strokeWidth: 2.5 }); p.path(thin, 'none', { stroke: colour, strokeWidth: 0.95, strokeLinecap: 'square' });
    });
    // This moves on by the plain width from the table, not the squeezed one, since the bend is
    // worked out from flat places.
    from += w;
  }
}

/** The keeper's iron kettle, by the great lamp. */
function lettered(s) {
  // The iron is lightest at the left, darkest at 0.9, and turns warm at the very end, on the side
  // where the lens glows. Spout, body and lid share these tones.
  const { p } = s, random = dice(6), iron = [[0, '#8A7CA4'], [0.2, '#5A4E78'], [0.55, '#2E2648'], [0.9, '#181230'], [1, '#8A5A5A']];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#5A2E3C'], [0.5, '#B8704C'], [1, '#6A3A3C']));
    // The lens behind it, out of focus.
    p.group({ blur: 12 }, () => { for (let i = 0; i < 13; i++) { const y = 20 + i * 76, w = 250 + 240 * Math.sin((i + 1) / 14 * Math.PI); p.ellipse(1120, y, w, 44, i % 2 ? '#FFF2C4' : '#F0B868'); } p.ellipse(1120, 480, 210, 210, '#FFFDF0'); });
    p.glow(1120, 480, 800, 700, '#FFE9A8', 0.7);
    p.path('M0 1040H1620V1920H0Z', p.linear(0, 1040, 0, 1600, [0, '#E8A468'], [0.2, '#A8644C'], [1, '#3A1E30']));
    // The gaps between the lines grow from 90 to 110 to 140, which lays the table flat and brings
    // it towards us.
    for (const y of [1110, 1200, 1310, 1450]) p.path(`M0 ${y}Q800 ${y + 9} 1620 ${y - 5}`, 'none', { stroke: '#5A2E38', strokeWidth: 6, opacity: 0.7 });
  });
  // The kettle is drawn in its own larger measure. Its middle at 790 comes to about 863 on the
  // page, and its bottom at 1150 to 1151, below the table's far edge at 1040.
  p.group({ transform: 'translate(184 162) scale(0.86)' }, () => {
    p.ellipse(700, 1150, 520, 62, '#1E0E20', { opacity: 0.7, blur: 16 });
    // Its handle, its spout, its body, its lid.
    p.path('M470 440Q480 130 790 130T1110 440', 'none', { stroke: '#181230', strokeWidth: 42 }); p.path('M464 440Q474 124 786 124T1100 420', 'none', { stroke: '#8A7CA4', strokeWidth: 13 });
    p.path('M640 134Q790 112 940 134', 'none', { stroke: '#6A3A30', strokeWidth: 62, strokeLinecap: 'round' }); p.path('M640 124Q790 102 940 124', 'none', { stroke: '#D8905C', strokeWidth: 20, strokeLinecap: 'round' });
    // The spout runs on to 500, well inside the body, and is painted first, so the body hides its
    // root.
    p.fill([[420, 900, 'c'], [330, 800], [290, 640], [204, 560, 'c'], [270, 520, 'c'], [372, 580], [420, 690], [500, 720, 'c']], p.linear(220, 560, 460, 800, ...iron));
    const body = [[500, 500], [640, 460], [790, 450], [940, 460], [1080, 500], [1204, 660], [1222, 880], [1130, 1090], [1050, 1150, 'c'], [530, 1150, 'c'], [450, 1090], [358, 880], [376, 660]];
    p.fill(body, p.linear(360, 560, 1220, 900, ...iron));
    p.inside(body, () => {
      for (let i = 0; i < 170; i++) { const r = 3 + random() * 9; p.ellipse(350 + random() * 880, 460 + random() * 700, r * 1.3, r, i % 2 ? '#B8A8D0' : '#0E0A20', { opacity: 0.2 }); }
      p.brush([[420, 700], [460, 590], [580, 510]], '#F4E8FF', 44, undefined, { opacity: 0.5, blur: 7 });
      // The warm gleam is on the right, towards the lens; the cool one before it is on the left.
      p.brush([[1160, 620], [1206, 780], [1150, 1020]], '#FFC884', 46, undefined, { opacity: 0.75, blur: 10 });
    });
    p.ellipse(790, 474, 250, 46, '#181230'); p.path('M556 462Q600 370 790 362T1024 462Q790 520 556 462Z', p.linear(556, 0, 1024, 0, ...iron)); p.ellipse(790, 348, 44, 36, '#181230'); p.ellipse(776, 336, 16, 11, '#B8A8D0');
    // The dark copy, 4 to the right and 6 down, must come first, or it would cover the pale word.
    onItsBelly(p, 'KEMTLE', [794, 826], 9.2, '#120C24'); onItsBelly(p, 'KEMTLE', [790, 820], 9.2, '#FFF0C8');
    // The steam starts at 236 530, between the two corners of the spout's mouth at 204 560 and 270
    // 520. It is scaled twice, by 2.5 here and by 0.86 with the kettle.
    p.moves('waft', [214, 540], 4.6, () => p.group({ transform: 'translate(236 530) scale(2.5)' }, () => wisps(p, [0, 0], 20)));
  });
  // The small brush, with what is left of the paint.
  p.group({ transform: 'translate(900 1250) rotate(-9)' }, () => {
    p.path('M-250 16H320V30H-250Z', '#1E0E20', { opacity: 0.6, blur: 7 });
    // The tip has the same colour as the word on the kettle, so that it passes for the same paint.
    // If one changes, so should the other.
    p.path('M-60 -12L320 -5V7L-60 14Z', p.linear(0, -12, 0, 14, [0, '#F08A7A'], [0.5, '#B83E4A'], [1, '#5A1A34'])); p.path('M-150 -14H-56V16H-150Z', p.linear(0, -14, 0, 16, [0, '#FFFFFF'], [0.5, '#B8A8B8'], [1, '#5A4A68'])); p.fill([[-150, -14, 'c'], [-210, -14], [-262, 6, 'c'], [-210, 18], [-150, 16, 'c']], '#FFF0C8');
  });
  s.shine('breathes', 1120, 440, 700, 620, '#FFF0B8', 0.3);
  s.sink('#1E0E20', 0.75);
}

/** The front of his green coat. He wears it there for the rest of his life. */
function buttonhole(s) {
  const { p } = s, random = dice(2), green = { base: '#5E6A58', dark: '#1C2438', light: '#A8B494', weave: 'tweed' };
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1300, [0, '#14123E'], [1, '#3E3678']));
    cloth(p, green, [[-40, -40, 'c'], [1660, -40, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], { from: [200, 0], to: [1500, 1500], rim: false, soft: 40, shades: [[[1180, 500], [1300, 440], [1260, 900], [820, 1420], [740, 1360]]] });
  });
  // The lapel lies over it, and has a seam.
  const lapel = [[330, -40, 'c'], [1010, -40, 'c'], [1190, 300], [1230, 420, 'c'], [1120, 520, 'c'], [1180, 640, 'c'], [960, 960], [690, 1330, 'c'], [560, 900], [420, 420]];
  // The third value of each point is carried along, so the shadow keeps the same kind of points as
  // the lapel that casts it.
  p.fill(lapel.map(([x, y, c]) => [x + 22, y + 40, c]), '#0C0E24', { opacity: 0.6, blur: 16 });
  // The new base comes after the spread and so replaces the coat's own. Dark, light and weave stay
  // shared, and the lapel is told from the coat by a slightly lighter green.
  cloth(p, { ...green, base: '#6C7A62' }, lapel, { from: [330, 0], to: [1200, 1100], rim: false, soft: 24, width: 18 });
  // The stitches follow the edge a little way in, in two pieces. They stop at 412 and begin again
  // at 650, which leaves the notch of the lapel free.
  p.stroke([[1000, -20], [1166, 310], [1196, 412]], '#D8E0B8', 6, { strokeDasharray: '22 14', opacity: 0.8 }); p.stroke([[1146, 650], [936, 950], [694, 1290]], '#D8E0B8', 6, { strokeDasharray: '22 14', opacity: 0.8 });
  // A button that he has sewn on himself, with black thread.
  p.ellipse(1000, 1180, 104, 100, '#0C0E24', { opacity: 0.6, blur: 10 }); p.ellipse(986, 1160, 98, 98, p.radial(950, 1120, 170, [0, '#F0C090'], [0.5, '#A8683E'], [1, '#4A2430'])); p.ellipse(986, 1160, 70, 70, 'none', { stroke: '#5A3030', strokeWidth: 8, opacity: 0.7 });
  p.path('M962 1136L1010 1184M1010 1136L962 1184M960 1140L1008 1188', 'none', { stroke: '#0E0A1C', strokeWidth: 12, strokeLinecap: 'round' });
  // The rose gets the dice and not numbers of its own, so its ragged petals come from the source
  // made at the top of this picture.
  p.group({ transform: 'translate(770 520) scale(1.22)' }, () => firstRose(p, random));
  p.moves('pass', [760, 560], 8, () => p.glow(760, 560, 800, 460, '#FFF0C0', 0.34));
  s.shine('breathes', 640, 500, 560, 520, '#FFECC0', 0.3);
  s.sink('#0E1030', 0.75);
}

/** A rose that a boy of eleven has cut from grey wood, against the grain. */
function firstRose(p, random) {
  const wood = [[0, '#F8F0E8'], [0.4, '#B8ACB0'], [1, '#5A5068']], petal = (a, r, far, k) => {
    // Eight points go round the petal, near and far by turns, with a chance of up to 8 percent
    // either way. For a petal of 126, the far ones lie between about 121 and 142 and the near ones
    // between 100 and 117. That, with a mark on points 0, 3 and 6, makes it look hacked.
    const u = Math.cos(a) * far, v = Math.sin(a) * far, edge = Array.from({ length: 8 }, (_, i) => { const b = a + i / 8 * 6.283, w = r * (i % 2 ? 0.86 : 1.04) * (0.92 + random() * 0.16); return [u + Math.cos(b) * w, v + Math.sin(b) * w, i % 3 ? undefined : 'c']; });
    p.fill(edge.map(([m, n, c]) => [m + 9, n + 15, c]), '#1E1830', { opacity: 0.55, blur: 5 });
    p.fill(edge, p.linear(u - r, v - r, u + r, v + r, ...wood));
    // The grain runs level in every petal, whichever way the petal points, because the rose is cut
    // from one piece. The petal's number tilts the left ends a little, so that neighbours differ.
    p.inside(edge, () => { for (let i = -7; i < 8; i++) p.brush([[u - r * 1.1, v + i * r * 0.15 + k * 4], [u, v + i * r * 0.15 - 9], [u + r * 1.1, v + i * r * 0.15 + 6]], i % 2 ? '#6A5E78' : '#FFFFFF', 5, undefined, { opacity: 0.4 }); });
  };
  // Its stalk goes through the cloth.
  p.path('M-104 344Q10 314 128 350Q10 380 -104 344Z', '#0C0E24'); p.path('M-104 344Q10 314 128 350', 'none', { stroke: '#C4CCA0', strokeWidth: 15, strokeDasharray: '6 4' });
  // The stalk is painted after the dark slit and before the lower lip of the buttonhole, and so
  // seems to go in between them. Its width is the same all along.
  p.brush([[14, 150], [30, 260], [18, 352]], '#3E3450', 50, () => 1); p.brush([[6, 150], [22, 260], [10, 350]], '#B8ACB0', 26, () => 1);
  p.path('M-104 346Q10 380 128 352', 'none', { stroke: '#C4CCA0', strokeWidth: 17, strokeDasharray: '6 4' });
  // The rings are painted from the outside in, each over the one before. The steps are a sixth, a
  // fifth and a third of a turn. The second ring begins at 0.8, close to the first gap of the
  // outer ring at 0.82.
  for (let i = 0; i < 6; i++) petal(i * 1.047 + 0.3, 126, 138, i);
  for (let i = 0; i < 5; i++) petal(i * 1.257 + 0.8, 96, 76, i);
  for (let i = 0; i < 3; i++) petal(i * 2.09, 58, 34, i);
  p.path('M-34 6Q-20 -40 22 -26Q46 6 8 22Q-14 18 -4 -4', 'none', { stroke: '#3E3450', strokeWidth: 11, strokeLinecap: 'round' });
  // The chisel slipped.
  p.path('M70 -176L176 -84', 'none', { stroke: '#3E3450', strokeWidth: 11, strokeLinecap: 'round' }); p.path('M72 -166L174 -77', 'none', { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.8 });
}

/** A metronome that stands on the point. It has a parcel's journey behind it, and goes all the same. */
function metronome(p, [x, y]) {
  const wood = [[0, '#F4B070'], [0.3, '#B8643C'], [0.75, '#7A3830'], [1, '#3E1C28']];
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.ellipse(70, 6, 400, 50, '#5A3A50', { opacity: 0.55, blur: 14 });
    // The front and the narrow side share the edge from 150 -860 to 280 -70; move one and the
    // other must follow.
    p.path('M-150 -860H150L280 -70H-280Z', p.linear(-250, 0, 280, 0, ...wood)); p.path('M150 -860L186 -836L336 -60L280 -70Z', '#3E1C28');
    // Its face, with the marks for every speed between a funeral and a polka.
    p.path('M-104 -800H104L196 -130H-196Z', p.linear(-190, -800, 190, -130, [0, '#5A2A2C'], [1, '#32182A'])); p.path('M-104 -800H104L196 -130H-196Z', 'none', { stroke: '#FFD098', strokeWidth: 6, opacity: 0.8 });
    p.path('M-44 -780H44L58 -190H-58Z', p.linear(-50, 0, 50, 0, [0, '#FFF8E0'], [0.6, '#F4DCB0'], [1, '#C89C78']));
    // Even marks stand at the left and odd ones at the right, 25 apart in height. They move out or
    // grow by half a unit each time, because the strip under them widens towards the bottom.
    for (let i = 0; i < 22; i++) p.path(`M${i % 2 ? 20 : -40 - i * 0.5} ${-756 + i * 25}h${i % 2 ? 20 + i * 0.5 : 22}`, 'none', { stroke: '#5A3038', strokeWidth: 5 });
    // The rod leans by 17 degrees in a group of its own, inside the one that sways. Both use 0
    // -180, and so does the brass cap painted later; all three have to agree, or the rod would
    // leave its pin.
    p.moves('sway', [0, -180], 1.6, () => p.group({ transform: 'rotate(17 0 -180)' }, () => {
      p.path('M10 -176V-880', 'none', { stroke: '#1E0E1C', strokeWidth: 16, opacity: 0.4 }); p.path('M0 -176V-890', 'none', { stroke: '#7A7490', strokeWidth: 15 }); p.path('M-3 -176V-890', 'none', { stroke: '#FFFFFF', strokeWidth: 5 });
      p.path('M-58 -640H58L40 -540H-40Z', p.linear(-58, 0, 58, 0, [0, '#FFF4B8'], [0.4, '#E3A850'], [1, '#7A4630'])); p.ellipse(0, -590, 13, 13, '#7A4630');
    }));
    p.ellipse(0, -180, 22, 22, '#E3A850'); p.ellipse(-5, -185, 9, 9, '#FFF8D0');
    // The foot comes late, since it covers the lower edge of the body at -70.
    p.path('M-300 -84H300L330 -6H-330Z', p.linear(-330, 0, 330, 0, ...wood)); p.path('M-300 -84H300', 'none', { stroke: '#FFE0B0', strokeWidth: 8 });
    for (const u of [-280, 260]) p.ellipse(u, -2, 34, 15, '#E3A850');
    p.path('M-136 -840L-256 -110', 'none', { stroke: '#FFE8C4', strokeWidth: 13, strokeLinecap: 'round', opacity: 0.7 });
  });
}

/** The quay on a fine day, and the harbour behind it, out of focus. */
export function sunnyQuay(p, random) {
  p.group({ blur: 11 }, () => {
    p.path('M-60 -60H1680V1100H-60Z', p.linear(0, 0, 0, 760, [0, '#6AB8DC'], [0.7, '#C4E8EC'], [1, '#FFF2D8']));
    // The houses are 118 apart and 116 wide. The remainder and the shift by one bit set four
    // windows in two rows of two. Even in the lowest house, 190 high, the bottom row ends at 652,
    // above the water.
    for (let i = 0; i < 15; i++) { const x = -60 + i * 118, h = 190 + random() * 130; p.path(`M${x} 700V${700 - h}L${x + 58} ${640 - h}L${x + 116} ${700 - h}V700Z`, ['#F0A87C', '#F8E0B8', '#A8CCC8', '#E88A78', '#FFF4E0'][i % 5]); for (let k = 0; k < 4; k++) p.path(`M${x + 24 + k % 2 * 44} ${730 - h + (k >> 1) * 74}h24v38h-24Z`, '#5A7A98'); }
    p.path('M-60 696H1680V1000H-60Z', p.linear(0, 700, 0, 980, [0, '#5AB0C0'], [1, '#2F7A98']));
    // The dice belong to the caller, and this function takes 135 numbers from them, 15 for the
    // houses and 120 for the glints. Whatever the caller draws afterwards depends on that count.
    for (let i = 0; i < 40; i++) { const y = 710 + random() * 230; p.path(`M${random() * 1600} ${y}h${60 + random() * 90}v7h-80Z`, '#E8FFFF', { opacity: 0.6 }); }
  });
  // The paving is outside the blurred group, so it is sharp, and it covers the soft lower edge of
  // the harbour from 940 on.
  p.path('M0 940H1620V1920H0Z', p.linear(0, 940, 0, 1600, [0, '#FFF0D8'], [0.3, '#D8C0B8'], [1, '#8A7890']));
  for (const [y, w] of [[1010, 5], [1130, 6], [1290, 8]]) p.path(`M0 ${y}H1620`, 'none', { stroke: '#A88E98', strokeWidth: w, opacity: 0.6 });
}

/** What was in the captain's parcel. */
function parcel(s) {
  const { p } = s, random = dice(23), paper = { base: '#D8A870', dark: '#8A5A4C', light: '#FFE4B4' };
  s.ground(() => {
    sunnyQuay(p, random);
  });
  // The paper that it came in, and the string.
  const sheet = [[250, 1210, 'c'], [330, 1060], [420, 980, 'c'], [640, 1010], [900, 990], [1180, 968, 'c'], [1270, 1080], [1400, 1190, 'c'], [1250, 1260], [1130, 1330, 'c'], [860, 1300], [500, 1340, 'c'], [400, 1270]];
  p.fill(sheet.map(([u, v, c]) => [u + 18, v + 26, c]), '#6A4A60', { opacity: 0.5, blur: 14 });
  cloth(p, paper, sheet, { from: [300, 980], to: [1300, 1330], rim: false, soft: 16, width: 15, folds: [[[430, 990], [520, 1130], [500, 1320]], [[1170, 980], [1090, 1120], [1130, 1310]], [[290, 1200], [600, 1180], [1380, 1190]]] });
  // The metronome's foot, at 1160, is about the middle of the paper, which has to lie there
  // already. The string is painted afterwards and runs in front of it.
  metronome(p, [800, 1160]);
  for (const way of [[[330, 1150], [420, 1230], [560, 1220], [620, 1270], [540, 1310], [470, 1270], [560, 1230], [760, 1270], [960, 1246], [1110, 1284], [1240, 1220]]]) { p.stroke(way.map(([u, v]) => [u + 5, v + 9]), '#6A4438', 9, { opacity: 0.5 }); p.stroke(way, '#B83E4A', 11); p.stroke(way, '#FFC0A8', 4, { strokeDasharray: '9 10' }); }
  s.shine('breathes', 420, 300, 700, 560, '#FFF8DC', 0.4);
  s.sink('#4A3450', 0.6);
}

/** A bowl of soup from above; the point is the middle of its rim. */
function bowl(p, [x, y], r, seed) {
  // Nearly every measure below is a share of the radius, so a bowl can be made larger with one
  // number. The rim is 0.46 as high as it is wide, which sets how steeply we look down.
  const random = dice(seed), h = r * 0.46;
  p.ellipse(x + r * 0.2, y + r * 0.62, r * 1.05, r * 0.3, '#1E0C1C', { opacity: 0.65, blur: 13 });
  p.path(`M${x - r} ${y}Q${x - r * 0.9} ${y + r * 0.84} ${x - r * 0.4} ${y + r * 0.86}H${x + r * 0.4}Q${x + r * 0.9} ${y + r * 0.84} ${x + r} ${y}Z`, p.linear(x - r, 0, x + r, 0, [0, '#8A7864'], [0.3, '#DCC8A0'], [0.6, '#AE9878'], [1, '#5A4440']));
  p.ellipse(x, y, r, h, '#F0DCB4'); p.ellipse(x, y + 3, r * 0.93, h * 0.91, '#8A7264');
  // The soup lies a little lower than the rim's middle, so more of the inner wall is seen at the
  // back than at the front.
  p.ellipse(x, y + r * 0.05, r * 0.87, h * 0.82, p.radial(x + r * 0.3, y - r * 0.2, r * 1.3, [0, '#FFD488'], [0.5, '#E0914A'], [1, '#8A4434']));
  // The root spreads the pieces evenly over the soup; without it they would crowd in the middle.
  // Their centres go out to 0.74 of the radius and they are at most 0.12 wide to each side, so
  // sideways they end at 0.86, within the soup's 0.87.
  for (let i = 0; i < 24; i++) { const a = random() * 6.28, q = Math.sqrt(random()) * 0.74, u = x + Math.cos(a) * q * r, v = y + r * 0.05 + Math.sin(a) * q * h, k = r * (0.05 + random() * 0.07); p.ellipse(u + 2, v + 4, k, k * 0.55, '#7A3A2C', { opacity: 0.6 }); p.ellipse(u, v, k, k * 0.55, ['#FF9A4A', '#FFF0C0', '#8AB864', '#F4CC84'][i % 4]); }
  p.brush([[x - r * 0.7, y - h * 0.2], [x - r * 0.4, y - h * 0.55], [x, y - h * 0.62]], '#FFF8DC', r * 0.07, undefined, { opacity: 0.8 });
  const spoon = [[x + r * 0.3, y + r * 0.06], [x + r * 0.86, y - r * 0.36], [x + r * 1.3, y - r * 0.72]]; p.stroke(spoon.map(([u, v]) => [u + 3, v + 6]), '#4A3048', r * 0.1); p.stroke(spoon, '#E8E0F0', r * 0.08); p.stroke(spoon.map(([u, v]) => [u - 3, v - 3]), '#FFFFFF', r * 0.025);
  // The seed goes into the motion's number as well, giving 5.6, 6.2 and 6.8 for the three bowls,
  // so that they don't steam in step.
  p.moves('waft', [x, y], 4.4 + seed * 0.6, () => { for (const k of [-0.4, 0.1, 0.5]) p.brush([[x + k * r, y - 10], [x + (k - 0.2) * r, y - r * 0.6], [x + (k + 0.2) * r, y - r * 1.1], [x + (k - 0.1) * r, y - r * 1.7]], '#FFFFFF', r * 0.3, undefined, { opacity: 0.3, blur: 9 }); });
}

/** On the floor, by the lamp. You count them. */
function threeBowls(s) {
  const { p } = s, random = dice(12);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#B86E48'], [0.4, '#8A4C40'], [1, '#341A2C']));
    // The joints are 130 apart at the top and 300 at the bottom, all measured from 810, so they
    // run together far above the picture. The pale line beside each is the lit edge of the board.
    for (let i = -9; i < 10; i++) { p.path(`M${810 + i * 130} 300L${810 + i * 300} 1940`, 'none', { stroke: '#3A1A2C', strokeWidth: 10, opacity: 0.7 }); p.path(`M${816 + i * 130} 300L${818 + i * 300} 1940`, 'none', { stroke: '#FFC890', strokeWidth: 4, opacity: 0.5 }); }
    // The scratches lean away from the middle, by up to 90 at the edges and not at all at 810, to
    // go with the boards.
    for (let i = 0; i < 90; i++) { const x = random() * 1620, y = 330 + random() * 1100, k = (x - 810) / 900; p.brush([[x, y], [x + k * 44, y + 60], [x + k * 100, y + 130]], i % 2 ? '#4A2430' : '#F0A870', 5, undefined, { opacity: 0.4 }); }
    // The foot of the great lamp: brass, and its lowest rings of glass.
    for (const [y, w, h, tones] of [[330, 720, 130, ['#7A4630', '#F4C878', '#A8683E', '#4A2430']], [210, 640, 110, ['#5A3030', '#E8B060', '#8A5038', '#3A1C2C']]]) { p.path(`M${810 - w} ${y - h}V${y}Q810 ${y + h * 1.5} ${810 + w} ${y}V${y - h}Z`, p.linear(810 - w, 0, 810 + w, 0, [0, tones[0]], [0.3, tones[1]], [0.6, tones[2]], [1, tones[3]])); p.path(`M${810 - w} ${y - h + 14}Q810 ${y + h * 0.5 + 14} ${810 + w} ${y - h + 14}`, 'none', { stroke: '#FFF0B8', strokeWidth: 10, opacity: 0.8 }); }
    for (let i = 0; i < 4; i++) { const y = 116 - i * 56; p.path(`M200 ${y - 60}V${y - 14}Q810 ${y + 130} 1420 ${y - 14}V${y - 60}Q810 ${y + 84} 200 ${y - 60}Z`, p.linear(200, 0, 1420, 0, [0, '#E8A050'], [0.5, '#FFFDF0'], [1, '#E8A050'])); }
    // The rivets sag by the same kind of curve as the brass: 408 in the middle, about 332 at the
    // ends.
    for (let i = 0; i < 13; i++) { const a = (i - 6) / 6.6, x = 810 + a * 690, y = 316 + 92 * (1 - a * a); p.ellipse(x + 3, y + 5, 15, 15, '#3A1C2C'); p.ellipse(x, y, 14, 14, '#FFD88C'); }
    p.glow(810, 560, 900, 520, '#FFDC94', 0.6);
  });
  // The near bowl comes last. Its steam rises 1.7 times its radius, from 1060 to about 659, and so
  // passes in front of the other two.
  bowl(p, [560, 700], 205, 2); bowl(p, [1060, 740], 205, 3); bowl(p, [800, 1060], 236, 4);
  s.shine('breathes', 810, 300, 900, 560, '#FFF2C0', 0.35);
  s.sink('#1E0C1C', 0.78);
}

/**
 * Each entry holds the function itself, not its result; whoever uses the table calls it with a
 * scene, from which it takes the painter. One entry also carries three numbers for its light, and
 * the rest leave that out.
 */
export const norrey = {
  // It's a new rope for the fog bell, and a metronome.
  'norrey/metronome': { draw: parcel },
  // He puts the bowls on the floor, by the lamp. You count them.
  'norrey/three': { draw: threeBowls },
  // It's a ship's lantern, and in front of it, held by wire, a lens as big as a plate.
  'norrey/lens': { draw: lampOnTheSill },
  // It goes through the log, and through the block, and a good way into Norrey.
  'norrey/cleft': { draw: cleft },
  // What's left is a smooth place, rather wide, above three other names.
  'norrey/smooth': { light: [0.72, 0.66, 0.9], draw: smoothPlace },
  // KEMTLE, it says. The serifs are very good.
  'norrey/serifs': { draw: lettered },
  // He puts it in his buttonhole.
  'norrey/buttonhole': { draw: buttonhole },
};
