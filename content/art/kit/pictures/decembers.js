// On the way to Norrey, and in the hut there: what somebody has left who has just gone out.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { table } from '../things.js';
import { glassJar } from './jars.js';
import { shipsLantern } from './norrey.js';
import { steam } from './objects.js';

/** The wreck's planks from near, with the corner of her name board. */
function wreckSide(p) {
  // One dice serves the whole wreck, so an extra random() call shifts the grain and the crusts
  // drawn after it. The outline is used twice: for the fill, and for inside(), which keeps planks
  // and name board to the hull.
  const random = dice(9), side = [[-20, -20, 'c'], [1130, -20, 'c'], [1170, 300], [1150, 700], [1060, 1090], [930, 1400, 'c'], [-20, 1460, 'c']];
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#8684B0'], [0.5, '#B4B2D2'], [1, '#5E6096']));
  for (const [x, y, w, h] of [[1420, 300, 520, 130], [1340, 760, 560, 110], [1400, 1120, 620, 120]]) p.glow(x, y, w, h, '#F0EEFC', 0.6);
  p.fill(side, '#4A3A46');
  p.inside(side, () => {
    for (let i = 0; i < 12; i++) {
      // bend(v) carries its own M, so it can open the plank's outline or stand as a line by
      // itself. For i = 1, y is 72: the upper edge runs from 72 on the left to 62 on the right and
      // sags in between. The next plank begins 132 lower.
      const y = i * 132 - 60, bend = v => `M-20 ${y + v}Q600 ${y + v + 60} 1200 ${y + v - 10}`;
      p.path(`${bend(0)}V${y + 124}Q600 ${y + 190} -20 ${y + 130}Z`, p.linear(0, 0, 1180, 0, [0, ['#7A626A', '#6A545E', '#846A70'][i % 3]], [0.7, '#54424E'], [1, '#2E2434']));
      // The dark line follows the plank's lower edge at y + 130. The next plank starts at y + 132
      // and is painted later, so it covers a part of this line.
      p.path(bend(4), 'none', { stroke: '#B49CA4', strokeWidth: 5, opacity: 0.5 }); p.path(bend(130), 'none', { stroke: '#221828', strokeWidth: 10 });
      for (let k = 0; k < 9; k++) { const u = random() * 1000, v = y + 24 + random() * 90; p.stroke([[u, v + 20], [u + 90 + random() * 180, v + 26]], k % 3 ? '#35283A' : '#A08A96', 3, { opacity: 0.45 }); }
    }
    // Of the name one sees the paint's end.
    p.path('M-20 60L610 96V396L-20 386Z', '#1E1828', { opacity: 0.5, blur: 9, transform: 'translate(8 14)' });
    // The rim's path lacks the closing Z, so no cream line goes down the left side, where the
    // board runs out of the picture at x -20.
    p.path('M-20 60L610 96V396L-20 386Z', p.linear(0, 60, 600, 400, [0, '#3F7098'], [1, '#264668'])); p.path('M-20 60L610 96V396L-20 386', 'none', { stroke: '#F0E0B8', strokeWidth: 13 });
    // Four strokes make an E, two the open letter before it. The shadow goes 4 right and 6 down
    // just before its own stroke, so where strokes meet a later shadow darkens earlier paint.
    for (const points of [[[420, 150], [420, 334]], [[406, 160], [548, 168]], [[406, 244], [530, 248]], [[406, 326], [552, 328]], [[150, 180], [240, 156], [310, 176]], [[150, 180], [120, 240], [150, 310], [230, 330], [312, 306]]]) { p.stroke(points.map(([x, y]) => [x + 4, y + 6]), '#142840', 36, { opacity: 0.4 }); p.stroke(points, '#FBF6EA', 34); }
    for (const [x, y, l] of [[428, 346, 40], [470, 340, 22], [210, 344, 30]]) p.stroke([[x, y], [x, y + l]], '#FBF6EA', 7);
    for (let i = 0; i < 60; i++) { const x = random() * 900, y = 1060 + random() * 320, r = 7 + random() * 12; p.ellipse(x, y, r, r * 0.8, '#C8BEC8', { opacity: 0.75 }); p.ellipse(x, y, r * 0.4, r * 0.3, '#3A2E40'); }
  });
  p.path('M1130 -20Q1186 300 1150 700Q1100 1040 930 1400', 'none', { stroke: '#D8CCE0', strokeWidth: 8, opacity: 0.5 });
}

/** A jam jar on a bolt of the wreck, with a brush in it, which is still soft. */
function brushInJar(s) {
  // x, y is the middle of the jar's foot. Jar, brush and the wire's neck are measured from it, but
  // the bolt and the top of the wire have fixed heights: with another y, the 520 and 424 in the
  // wire stay where they are and it stretches or shrinks.
  const { p } = s, random = dice(3), [x, y] = [800, 1120], rust = [[0, '#5A2A24'], [0.3, '#D8804C'], [0.55, '#9A4A30'], [1, '#3E1C24']];
  s.ground(() => {
    wreckSide(p);
    for (const [u, v, w, h] of [[300, 1440, 900, 90], [1200, 1380, 700, 110]]) p.glow(u, v, w, h, '#DAD8EE', 0.75);
    // The side of the green boat, over which one bends.
    p.path('M-20 1500Q810 1370 1640 1500V1940H-20Z', p.linear(0, 1420, 0, 1800, [0, '#4E9A7C'], [0.4, '#2A6A5E'], [1, '#143A44']));
    // One arch three times, narrower and higher as it goes. The 36 wide wood at 1494 leaves about
    // 13 units of the 50 wide dark line below it and 1 above.
    p.path('M-20 1500Q810 1370 1640 1500', 'none', { stroke: '#5A3438', strokeWidth: 50 }); p.path('M-20 1494Q810 1364 1640 1494', 'none', { stroke: '#D89A62', strokeWidth: 36 }); p.path('M-20 1482Q810 1352 1640 1482', 'none', { stroke: '#FFE2AC', strokeWidth: 7 });
  });
  p.fill([[x - 130, 560], [x + 190, 540], [x + 240, 900], [x + 190, 1180], [x - 110, 1190]], '#140E20', { opacity: 0.5, blur: 26 });
  // It has bled down the planks for twenty years.
  for (let i = 0; i < 9; i++) p.brush([[x - 50 + i * 13, 470], [x - 56 + i * 15, 640], [x - 50 + i * 13, 760 + random() * 260]], '#B05A34', 16, t => 1 - t, { opacity: 0.4, blur: 3 });
  // The face sits 3 left and 6 up on a slightly larger dark disc, which shows as a rim of 9 units
  // on the right, 12 below and 3 on the left, as if lit from the upper left.
  p.ellipse(x, 452, 88, 84, '#2A1420'); p.ellipse(x - 3, 446, 82, 78, p.linear(x - 80, 370, x + 80, 520, ...rust));
  p.path(`M${x - 46} 440L${x - 26} 398H${x + 24}L${x + 48} 436L${x + 28} 482H${x - 24}Z`, p.linear(x - 46, 400, x + 48, 482, [0, '#F0A070'], [0.5, '#A8583A'], [1, '#5A2A28']), { stroke: '#4A2024', strokeWidth: 5 });
  // 6.3 is just over a full turn in radians. r stays below 76, so the spots' middles keep within
  // the face of 82 by 78, and an even draw of r crowds them towards the centre.
  for (let i = 0; i < 40; i++) { const a = random() * 6.3, r = random() * 76; p.ellipse(x + Math.cos(a) * r, 446 + Math.sin(a) * r, 2 + random() * 5, 2 + random() * 4, i % 2 ? '#5A2624' : '#F0A878', { opacity: 0.6 }); }
  // Whatever hangs on the bolt belongs in this callback, to move as one. The bolt, its rust and
  // the shadow come before it and stay still. The brush goes first, so that the jar and its paint
  // cover the bristles.
  p.moves('swing', [x, 440], 5.5, () => {
    // The brush, whose handle leans on the rim.
    p.group({ transform: `translate(${x + 12} ${y - 210}) rotate(16)` }, () => {
      p.path('M-26 -70Q-34 -170 -20 -280Q-14 -390 0 -400Q14 -390 20 -280Q34 -170 26 -70Z', p.linear(-30, 0, 30, 0, [0, '#F8C88A'], [0.35, '#D8884C'], [1, '#6E3830'])); p.ellipse(0, -364, 7, 10, '#3A1A24');
      p.stroke([[-12, -110], [-16, -200], [-8, -320]], '#FFF2D0', 7, { opacity: 0.8 });
      p.path('M-44 -76H44V30H-44Z', p.linear(-44, 0, 44, 0, [0, '#8A84A4'], [0.3, '#FFFFFF'], [0.6, '#A8A2C0'], [1, '#4A4468']));
      for (const v of [-58, 10]) p.path(`M-44 ${v}H44`, 'none', { stroke: '#4A4468', strokeWidth: 5, opacity: 0.7 });
      let hairs = '';
      // The 26 hairs make one path. They end at 150, 157, 164 or 171 by i % 4, past the flat body
      // that stops at 150, which gives the ragged tip.
      for (let i = 0; i < 26; i++) hairs += `M${-42 + i * 3.4} 26Q${-48 + i * 3.9} 90 ${-44 + i * 3.5} ${150 + i % 4 * 7}`;
      p.path('M-44 28H44L50 150H-50Z', '#C8A478'); p.path(hairs, 'none', { stroke: '#5E4038', strokeWidth: 2.5 });
    });
    glassJar(p, [x, y], 1.28, () => {
      // The tint drops from 0.45 at the edge to 0.12 in the middle, so the brush behind it can
      // still be seen.
      p.path(box(-120, -356, 240, 356), p.linear(-118, 0, 118, 0, [0, '#F0F4FF', 0.45], [0.5, '#A8B4D0', 0.12], [1, '#F0F4FF', 0.4]));
      // White paint, and where it stood before.
      p.path('M-120 -150Q-60 -162 0 -150T120 -154V0H-120Z', p.linear(-118, 0, 118, 0, [0, '#FFFFFF'], [0.5, '#F2EEE8'], [1, '#A8A4C4'])); p.ellipse(0, -151, 118, 15, '#FFFFFF'); p.ellipse(14, -150, 66, 8, '#D4CEDC');
      for (const [u, h] of [[-94, 70], [-70, 40], [-30, 86], [52, 50], [84, 100]]) p.stroke([[u, -150], [u + 2, -150 - h]], '#FFFFFF', 13, { opacity: 0.75 });
    });
    // Its wire goes round the neck, and up to the bolt.
    const neck = y - 396;
    // The whole wire is laid dark first and then light, not part by part, so no dark outline
    // crosses the light wire where the neck and the hanger meet. It leaves 3 units of dark on
    // either side.
    for (const [stroke, width] of [['#241A30', 13], ['#B4ACC8', 7]]) {
      p.stroke([[x - 134, neck], [x - 120, neck - 90], [x - 60, 520], [x, 424], [x + 60, 520], [x + 120, neck - 90], [x + 134, neck]], stroke, width);
      p.stroke([[x - 138, neck], [x, neck + 26], [x + 138, neck]], stroke, width);
    }
    for (const [u, l] of [[-100, 120], [-74, 60], [70, 84]]) { p.stroke([[x + u, y - 400], [x + u + 2, y - 400 + l]], '#FFFFFF', 17); p.ellipse(x + u + 2, y - 398 + l, 11, 14, '#FFFFFF'); }
  });
  s.shine('breathes', 1240, 420, 480, 560, '#F4F2FF', 0.2);
  s.sink('#1E1C40', 0.75);
}

/** A cup on its saucer; the point is the middle of the saucer. */
function teacup(p, [x, y], size, turn = 1) {
  const china = [[0, '#FFFFFF'], [0.45, '#F4E8DA'], [1, '#9A7E90']];
  // A turn of -1 mirrors the cup about its middle: at x 470 and size 1.05 the end of the handle,
  // 186 to the right, lands near 275. The light side of the china changes over with it.
  p.group({ transform: `translate(${x} ${y}) scale(${size * turn} ${size})` }, () => {
    p.ellipse(12, 18, 196, 46, '#1E0C18', { opacity: 0.6, blur: 10 });
    p.ellipse(0, 8, 184, 44, '#A8909C'); p.ellipse(0, 0, 184, 44, p.linear(-184, 0, 184, 0, ...china)); p.ellipse(0, 0, 160, 36, 'none', { stroke: '#B83E48', strokeWidth: 5 }); p.ellipse(0, 2, 96, 20, '#7A6074', { opacity: 0.6 });
    // The handle goes down before the cup, whose body then hides both its ends.
    for (const [stroke, strokeWidth] of [['#8A7084', 27], ['#FBF0E2', 18]]) p.path('M112 -138Q196 -158 186 -96Q172 -50 92 -54', 'none', { stroke, strokeWidth, strokeLinecap: 'round' });
    p.path('M-124 -176Q-122 -50 -52 -6H52Q122 -50 124 -176Z', p.linear(-124, 0, 124, 0, ...china)); p.path('M-120 -134Q0 -84 120 -134', 'none', { stroke: '#B83E48', strokeWidth: 8 });
    p.stroke([[-92, -116], [-82, -70], [-50, -30]], '#FFFFFF', 12, { opacity: 0.9 });
    // The tea lies 4 lower than the rim and is smaller, so 10 units of china show behind it and 2
    // in front.
    p.ellipse(0, -176, 124, 31, '#FFFDF4'); p.ellipse(0, -172, 112, 25, p.linear(-112, 0, 112, 0, [0, '#F0A050'], [0.5, '#B0582A'], [1, '#6A2C24']));
  });
}

/** A gentleman's hat, which has been turned round a lot; the point is the middle of its foot. */
function hat(p, [x, y]) {
  const felt = { base: '#4A4868', dark: '#17142E', light: '#9A98BE' };
  p.group({ transform: `translate(${x} ${y}) rotate(-3)` }, () => {
    p.ellipse(30, 26, 380, 56, '#1E0C18', { opacity: 0.7, blur: 15 });
    const brim = [[-370, -30], [-300, -66], [0, -84], [300, -66], [372, -34], [330, 6], [160, 34], [0, 40], [-170, 32], [-330, 4]];
    cloth(p, felt, brim, { from: [-370, -60], to: [330, 30], rim: false, soft: 14 });
    p.stroke([[-368, -28], [-326, 4], [-170, 32], [0, 40], [160, 34], [330, 6], [370, -32]], '#C4C0E0', 8, { opacity: 0.75 });
    const crown = [[-226, -40, 'c'], [-222, -190], [-190, -320], [-110, -366], [0, -322], [120, -366], [196, -316], [224, -190], [226, -40, 'c'], [120, -10], [0, -2], [-120, -10]];
    cloth(p, felt, crown, { from: [-230, -300], to: [200, 0], rim: false, soft: 22, width: 26, folds: [[[-90, -352], [0, -296], [100, -352]], [[-150, -300], [-112, -230], [-120, -160]], [[150, -300], [118, -220], [128, -150]]] });
    // The band is drawn wider than the crown, 240 against 226 to a side, and inside() trims it to
    // the felt.
    p.inside(crown, () => { p.path('M-240 -116Q0 -60 240 -116V-20Q0 46 -240 -20Z', p.linear(-230, 0, 230, 0, [0, '#6A4468'], [0.3, '#3A2242'], [1, '#140C20'])); p.path('M-240 -114Q0 -58 240 -114', 'none', { stroke: '#A87CA0', strokeWidth: 5 }); });
    p.fill([[150, -88, 'c'], [206, -120, 'c'], [212, -34, 'c'], [154, -30, 'c'], [166, -58]], '#5E3A5C');
    p.brush([[-188, -130], [-184, -220], [-150, -310]], '#D8D4F0', 26, undefined, { opacity: 0.5, blur: 6 });
  });
}

/** Every December they sat here, and had tea. */
function decemberTea(s) {
  const { p } = s;
  s.place('norrey/room.svg', { zoom: 2.5, at: [880, 560], blur: 7, dark: 0.05 });
  s.ground(() => { table(p, 960, { base: '#A8643C', dark: '#3E1E2C', light: '#E8A868' }); p.path('M0 954H1620V968H0Z', '#FFD9A0', { opacity: 0.8 }); p.glow(420, 1090, 640, 200, '#FFC880', 0.55); });
  hat(p, [900, 1010]);
  // The steam doesn't follow the cups by itself. Their rims lie near 1090 - 1.05 * 176 = 905 and
  // 1220 - 1.2 * 176 = 1009, and these points are 45 and 19 above them: a cup that moves or grows
  // needs its steam moved too.
  steam(s, [470, 860]); steam(s, [1110, 990]);
  teacup(p, [470, 1090], 1.05, -1);
  teacup(p, [1110, 1220], 1.2);
  s.shine('flickers', 330, 800, 460, 460, '#FFB060', 0.26);
  s.sink('#1E0C1A', 0.72);
}

/** His lantern on its side, with its lens towards us; the point is the middle of that. */
function fallenLamp(p, [x, y]) {
  p.ellipse(x + 30, y + 214, 560, 54, '#120614', { opacity: 0.75, blur: 14 });
  // Turned by 82 degrees, the lantern's own point [0, 296] comes to lie about 293 left of the lens
  // and 41 below it. The lens is drawn separately, since it faces us.
  p.group({ transform: `translate(${x} ${y}) rotate(82)` }, () => shipsLantern(p, [0, 296]));
  p.group({ transform: `translate(${x} ${y + 10})` }, () => {
    for (const way of [[[-150, -150], [-236, -186], [-300, -170]], [[150, -150], [200, -196], [262, -190]], [[-150, 150], [-240, 176], [-300, 150]], [[150, 150], [220, 170], [276, 130]]]) { p.stroke(way, '#2A1C30', 15); p.stroke(way, '#C8A088', 9); }
    p.ellipse(0, 0, 206, 206, '#2A1C30'); p.ellipse(0, 0, 200, 200, '#C8A088');
    p.ellipse(0, 0, 190, 190, p.radial(-20, -20, 200, [0, '#FFFFFF'], [0.35, '#FFF2C0'], [0.72, '#F8B860'], [1, '#D8F0FF']));
    p.brush([[-150, -50], [-110, -120], [-40, -158]], '#FFFFFF', 24, undefined, { opacity: 0.9 });
  });
}

/** He dropped the lamp, and left it burning on the floor. */
function leftBurning(s) {
  const { p } = s, random = dice(15), [x, y] = [700, 800];
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', '#1E1024');
    p.path('M0 0H1620V400H0Z', p.linear(0, 0, 0, 400, [0, '#2A1630'], [1, '#4A2A38'])); p.path('M0 380H1620V420H0Z', '#150A1C');
    // The boards run away from us.
    for (let k = -9; k < 9; k++) {
      // at() spreads the boards from a vanishing point at [810, 40]: u counts in full at v 400 and
      // about 5.2 times at 1920. A board is 202 wide on a step of 210, and the 8 left over show
      // the dark ground as a joint.
      const at = (u, v) => 810 + u * (v - 40) / 360, [a, b] = [k * 210 + 60, k * 210 + 262];
      // k starts at -9, and % keeps the sign in JavaScript, so the 9 is added to keep the index
      // from going negative.
      p.path(`M${at(a, 410)} 410H${at(b, 410)}L${at(b, 1920)} 1920H${at(a, 1920)}Z`, ['#6A3E3A', '#5C3436', '#74463E'][(k + 9) % 3]);
      for (let i = 0; i < 4; i++) { const u = a + 20 + random() * 160, v = 430 + random() * 500; p.stroke([[at(u, v), v], [at(u + 6, v + 200), v + 200], [at(u, v + 420), v + 420]], '#34182A', 3, { opacity: 0.5 }); }
    }
    // The chair by the window, from which somebody has got up.
    p.path('M980 -20H1040L1034 560H990ZM1330 -20H1400L1388 610H1340Z', p.linear(980, 0, 1400, 0, [0, '#C87A4C'], [0.2, '#6A3834'], [0.85, '#8A4C3C'], [1, '#3A1C2A'])); p.path('M1030 190H1340V226H1030Z', '#7A4238');
    p.path('M1000 560L1180 640L1640 720V650L1380 600Z', '#14081A', { opacity: 0.6, blur: 8 });
  });
  // Its light lies along the boards.
  s.shine('flickers', x + 80, y + 260, 800, 480, '#FF9E48', 0.5);
  // The beam begins 190 to either side, as wide as the lens, and is painted before the lamp, which
  // covers its narrow end.
  p.group({ 'data-light': 'flickers' }, () => p.path(`M${x - 190} ${y + 60}L${x - 560} 1700H${x + 900}L${x + 190} ${y + 60}Z`, p.linear(0, y, 0, 1600, [0, '#FFF0B8', 0.85], [0.4, '#FFD080', 0.45], [1, '#FFB860', 0.08]), { blur: 16 }));
  fallenLamp(p, [x, y]);
  p.glow(x + 30, y + 10, 330, 330, '#FFF0B8', 0.75);
  // A button, and the black thread for it.
  p.group({ transform: 'translate(1030 1160)' }, () => {
    p.ellipse(-40, 12, 100, 24, '#1E0A14', { opacity: 0.6, blur: 6 });
    p.ellipse(0, 6, 74, 40, '#6A3C28'); p.ellipse(0, 0, 74, 40, p.linear(-74, 0, 74, 0, [0, '#FFF4C0'], [0.4, '#E8B050'], [1, '#8A5430'])); p.ellipse(0, 1, 54, 28, 'none', { stroke: '#8A5430', strokeWidth: 6 });
    for (const [u, v] of [[-13, -6], [13, -6], [-13, 8], [13, 8]]) p.ellipse(u, v, 6, 4, '#3A1A1C');
    // The thread is drawn after the holes: it enters at one, crosses to the one diagonally
    // opposite and runs off over the floor.
    p.stroke([[-13, -6], [13, 8], [70, 40], [150, 20], [210, 60], [170, 96], [120, 70], [200, 30], [290, 50]], '#140A1C', 6);
  });
  s.dim([x + 80, y + 120], 1150, '#10061A', 0.8);
  s.sink('#150A1C', 0.6);
}

/**
 * These functions take the whole s and not just s.p, because they also call its shine() and
 * sink().
 */
export const decembers = {
  // The bristles are soft.
  'norrey/brush': { draw: brushInJar },

  // Then there was a December without the hat.
  'norrey/tea': { draw: decemberTea },

  // There was a button off his good coat.
  'norrey/dropped': { draw: leftBurning },
};
