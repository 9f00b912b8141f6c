// What somebody has set down around the glass orchard, for a moment or for good.
import { dice } from '../curve.js';
import { grass, table } from '../things.js';
import { flecks } from './glasstrees.js';
import { paving } from './land.js';
import { steam } from './objects.js';

/** A hedgehog from the side, with its nose up to the right; it stands on the point. */
function hedgehog(p, [x, y], size) {
  // The hedgehog has a stream of its own, so its spines neither depend on what the caller has
  // drawn from another one nor disturb it.
  const random = dice(7);
  // Inside the group the origin is the ground between the feet, and up is negative. The scale
  // takes in line widths and blurs too, so a bigger hedgehog gets thicker spines.
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(10, 4, 190, 22, '#060A1E', { opacity: 0.6, blur: 9 });
    // The legs come before the face and the coat, which hide their square tops.
    for (const u of [-90, -30, 76]) p.path(`M${u - 16} -34V-6Q${u - 16} 4 ${u + 2} 4H${u + 26}Q${u + 30} -10 ${u + 14} -12V-34Z`, '#8A5E50');
    // The face, which has smelt something.
    p.fill([[60, -150], [130, -176], [186, -204], [216, -206], [212, -184], [176, -136], [150, -70], [90, -26], [20, -22]], p.linear(60, -200, 190, -30, [0, '#FFE8C8'], [0.5, '#D8A484'], [1, '#7A4E4C']));
    p.ellipse(216, -204, 14, 12, '#1A1024'); p.ellipse(212, -209, 4, 3, '#FFFFFF');
    p.ellipse(146, -152, 10, 12, '#1A1024'); p.ellipse(143, -157, 3.4, 3.6, '#FFFFFF');
    p.ellipse(78, -150, 20, 24, '#7A4E4C'); p.ellipse(80, -148, 12, 15, '#E0A890');
    p.path('M196 -176Q176 -158 168 -152', 'none', { stroke: '#5A3038', strokeWidth: 4, strokeLinecap: 'round' });
    // The coat goes over the back of the face and the edge of the ear, so that both seem to look
    // out from under it.
    p.fill([[74, -186], [20, -236], [-70, -236], [-150, -180], [-186, -90], [-160, -24, 'c'], [-40, -14], [44, -22, 'c'], [58, -90]], p.linear(-100, -230, 40, -20, [0, '#8A6A60'], [0.5, '#5A3E48'], [1, '#2A1A30']));
    // One path for each tone, dark, middle and light: 420 spines are gathered into three strings
    // instead of being drawn one by one.
    const spines = ['', '', ''];
    for (let i = 0; i < 420; i++) {
      // The angle runs from 1.02π to 1.96π, which is the upper half because y points down. The
      // power 0.6 moves the roots outwards, to where the coat is seen against the night. A spine
      // points away from a spot low in the body, and the 0.35 taken off turns it back, away from
      // the face; the last term ruffles it by up to 0.3 either way.
      const a = Math.PI * (1.02 + random() * 0.94), r = 0.2 + 0.8 * random() ** 0.6, u = -58 + Math.cos(a) * 128 * r, v = -44 + Math.sin(a) * 190 * r, way = Math.atan2(v + 20, u + 10) - 0.35 + (random() - 0.5) * 0.6, long = 26 + random() * 18;
      // Height chooses the tone, with some chance in it. At the top, v = -234, the sum lies
      // between 1.9 and 3, so the spine is middle or light; low down, near v = -46, it lies
      // between about 0.4 and 1.5, so it's dark or middle. Math.min keeps the index within the
      // three strings.
      spines[Math.min(2, Math.floor((1 - (v + 234) / 240) * 1.9 + random() * 1.1))] += `M${u.toFixed(0)} ${v.toFixed(0)}l${(Math.cos(way) * long).toFixed(0)} ${(Math.sin(way) * long).toFixed(0)}`;
    }
    // The order of the strings is the order of painting: the light spines come last and lie on
    // top. The colours are matched by index, so both lists must stay in step.
    spines.forEach((d, i) => p.path(d, 'none', { stroke: ['#3E2A3A', '#9A7A6E', '#F0DCC4'][i], strokeWidth: 5, strokeLinecap: 'round' }));
  });
}

/** Soup that waits: a plate on it, and a stone on the plate, because of the hedgehog. */
function keptSoup(s) {
  // One stream serves the specks on the doorstep and then those on the stone. Another number of
  // specks on the step would rearrange the stone as well.
  const { p } = s, random = dice(4), clay = { base: '#C0704E', dark: '#4A1E34', light: '#FFC08A' };
  s.place('orchard/shed_night.svg', { zoom: 2.2, at: [860, 1030], blur: 7 });
  s.ground(() => {
    // The grass is rooted at 1010 and the ground begins at 1000, so the ground has to come second:
    // it covers the roots and leaves the blades standing behind it.
    grass(p, [0, 1010], [1620, 1010], 110, { count: 260, seed: 4, tones: ['#16344A', '#24505A', '#3A6E66'] });
    p.path('M0 1000H1620V1920H0Z', p.linear(0, 1000, 0, 1500, [0, '#24505A'], [0.5, '#16344A'], [1, '#0E1E3A']));
    // The doorstep.
    p.fill([[470, 990, 'c'], [900, 960], [1660, 960, 'c'], [1660, 1180, 'c'], [420, 1180, 'c'], [430, 1050]], p.linear(500, 960, 1400, 1180, [0, '#6E6C9A'], [0.5, '#A89A9C'], [1, '#E8BE8E']));
    // The front of the step shares its upper edge, y 1180, with the tread, and the pale line after
    // it marks that edge. All three run on to 1660, past the picture's side at 1620, so that no
    // end shows there.
    p.path('M420 1180H1660V1330H440Q424 1260 420 1180Z', p.linear(420, 0, 1620, 0, [0, '#2A2A56'], [0.6, '#4E4468'], [1, '#7A5A64']));
    p.path('M424 1180H1660', 'none', { stroke: '#E8DCE8', strokeWidth: 7, opacity: 0.6 });
    for (let i = 0; i < 90; i++) { const r = 2 + random() * 6; p.ellipse(+(470 + random() * 1100).toFixed(0), +(985 + random() * 320).toFixed(0), +r.toFixed(1), +(r * 0.5).toFixed(1), i % 3 ? '#2E2A50' : '#F4E4E0', { opacity: 0.35 }); }
  });
  p.ellipse(960, 1104, 300, 44, '#14102E', { opacity: 0.7, blur: 14 });
  // The bowl.
  p.fill([[664, 800, 'c'], [690, 950], [790, 1070], [850, 1106, 'c'], [1030, 1106, 'c'], [1090, 1070], [1190, 950], [1216, 800, 'c']], p.linear(664, 0, 1216, 0, [0, '#5A2A44'], [0.35, clay.base], [0.8, clay.light], [1, '#E89A66']));
  // The two lines follow the bowl as it narrows, half a unit inwards for each unit down: at 866
  // they run from 679 to 1201, at 890 from 691 to 1189. The control point lies 96 lower, which
  // makes the middle sag by 48.
  for (const [v, w] of [[866, 7], [890, 4]]) p.path(`M${676 + (v - 860) * 0.5} ${v}Q940 ${v + 96} ${1204 - (v - 860) * 0.5} ${v}`, 'none', { stroke: '#FFE6C4', strokeWidth: w, opacity: 0.7 });
  p.path('M846 1100H1034V1120Q940 1136 846 1120Z', clay.dark);
  p.ellipse(940, 800, 276, 62, clay.dark); p.ellipse(940, 796, 276, 62, 'none', { stroke: '#FFCFA0', strokeWidth: 8, opacity: 0.8 });
  // The plate has a blue rim, and lies the wrong way up.
  p.fill([[606, 792, 'c'], [720, 716], [940, 694], [1160, 716], [1274, 792, 'c'], [1150, 850], [940, 868], [730, 850]], p.linear(606, 700, 1274, 840, [0, '#9A9CCC'], [0.4, '#E4E0EC'], [0.8, '#FFF8E8'], [1, '#F0CCA0']));
  p.path('M610 796Q730 856 940 872T1270 796', 'none', { stroke: '#5E78B8', strokeWidth: 12, strokeLinecap: 'round' });
  // This is the ring a plate stands on, seen because the plate is upside down. It spans 764 to
  // 1116, and the stone, 790 to 1106, lies inside it.
  p.ellipse(940, 730, 176, 30, 'none', { stroke: '#8A8CB8', strokeWidth: 6, opacity: 0.7 });
  // The stone.
  p.ellipse(950, 724, 166, 26, '#2A2448', { opacity: 0.6, blur: 8 });
  p.fill([[790, 690], [800, 610], [870, 556], [980, 546], [1070, 580], [1106, 650], [1090, 712], [1000, 734], [870, 732]], p.linear(790, 560, 1110, 720, [0, '#7A7EAE'], [0.45, '#A8A2B4'], [0.8, '#E4CDB8'], [1, '#8A6E7A']));
  // The square root spreads the specks evenly; with a plain draw they would crowd in the middle.
  // The factor 6.3 is about one full turn. Nothing clips them here: the radii 136 and 76 are what
  // keeps them on the stone.
  for (let i = 0; i < 70; i++) { const a = random() * 6.3, r = random() ** 0.5, q = 2 + random() * 6; p.ellipse(+(948 + Math.cos(a) * r * 136).toFixed(0), +(640 + Math.sin(a) * r * 76).toFixed(0), +q.toFixed(1), +(q * 0.7).toFixed(1), i % 3 ? '#5E5878' : '#FFF4E4', { opacity: 0.45 }); }
  p.brush([[830, 620], [880, 580], [980, 566]], '#F4F0FF', 14, undefined, { opacity: 0.6 });
  // Steam escapes at both ends of the plate, and `k` mirrors the second wisp. The times 5 + k come
  // to 6 and 4, so the two don't sway in step. The width starts at 0.25 of its measure, swells to
  // about 0.5 halfway and ends at 0.
  for (const [x, k] of [[640, 1], [1240, -1]]) p.moves('waft', [x, 790], 5 + k, () => p.brush([[x, 800], [x - 30 * k, 720], [x + 24 * k, 620], [x - 20 * k, 500], [x + 30 * k, 380]], '#F4EEFF', 60, t => (0.25 + t) * (1 - t) ** 0.6, { opacity: 0.34, blur: 9 }));
  // From here things stand in front of the step, so they must come after it and after the bowl:
  // first the hedgehog, then the nearest grass.
  hedgehog(p, [520, 1276], 1.08);
  grass(p, [150, 1330], [1620, 1330], 130, { count: 170, seed: 9, tones: ['#122A44', '#1E4654', '#2E5E5E'] });
  s.shine('breathes', 1250, 620, 620, 620, '#FFD08A', 0.34);
  s.sink('#0A0E30', 0.78);
}

/** A boot of brown leather from the side, its toe to the left; its heel stands on the point. */
function workBoot(p, [x, y], size, seed) {
  // The seed places the specks of dirt, so a pair needs two different ones, or both boots would be
  // soiled alike.
  const random = dice(seed), leather = { base: '#8A5238', dark: '#2E1424', light: '#F0A86C' };
  // One outline serves twice, for the leather and as the clip for what lies on it. Changing it
  // here keeps the two together.
  const outline = [[-110, -470, 'c'], [120, -480, 'c'], [116, -330], [128, -200], [134, -40, 'c'], [-290, -36, 'c'], [-330, -96], [-290, -160], [-190, -186], [-116, -250], [-104, -360]];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(-80, 8, 270, 30, '#1E0A20', { opacity: 0.6, blur: 12 });
    // The dark opening comes before the leather, whose front then covers its lower part; what is
    // left looks like the inside of the shaft.
    p.fill([[-112, -474, 'c'], [0, -516], [122, -484, 'c'], [0, -446]], '#1E0A18');
    p.stroke([[-40, -486], [-66, -560], [-24, -600]], leather.dark, 22); p.stroke([[-42, -486], [-68, -558], [-26, -598]], leather.light, 9);
    p.fill(outline, p.linear(-300, -300, 130, -60, [0, leather.light], [0.4, leather.base], [1, leather.dark]));
    // Shade, creases and dirt are drawn wider than the boot and trimmed by its outline. Without
    // the clip, the blurred shade would spill over the heel side.
    p.inside(outline, () => {
      p.fill([[20, -500], [150, -500], [160, 0], [-40, 0], [10, -200]], leather.dark, { opacity: 0.45, blur: 22 });
      // Each crease is a dark line with a paler, thinner one 14 units below it, which makes a fold
      // that catches the light. `map` builds new points, so the dark line's own stay as they are.
      for (const way of [[[-112, -270], [-20, -230], [110, -260]], [[-130, -226], [-40, -190], [120, -216]], [[-200, -184], [-130, -150], [-80, -90]]]) { p.brush(way, leather.dark, 17, undefined, { opacity: 0.7 }); p.brush(way.map(([u, v]) => [u, v + 14]), leather.light, 8, undefined, { opacity: 0.5 }); }
      p.path('M-330 -120Q-250 -170 -190 -60V-20H-340Z', leather.dark, { opacity: 0.35 });
      p.path('M-186 -186Q-170 -110 -196 -40M30 -480Q10 -330 60 -210T70 -40', 'none', { stroke: '#F4C898', strokeWidth: 4, strokeDasharray: '11 8', opacity: 0.8 });
      for (let i = 0; i < 30; i++) { const u = -320 + random() * 440, v = -110 + random() * 80, r = 5 + random() * 12; p.ellipse(+u.toFixed(0), +v.toFixed(0), +r.toFixed(1), +(r * 0.6).toFixed(1), '#B8987A', { opacity: 0.5 }); }
    });
    // Laces that were tied very often.
    for (let k = 0; k < 5; k++) { const u = -108 - (k > 2 ? (k - 2) * 34 : 0), v = -430 + k * 56; p.path(`M${u - 4} ${v}L${u + 62} ${v + 16}M${u - 4} ${v + 34}L${u + 60} ${v - 12}`, 'none', { stroke: '#F4E0C4', strokeWidth: 8, strokeLinecap: 'round' }); p.ellipse(u + 64, v + 2, 9, 9, '#E3B062'); }
    p.stroke([[-112, -428], [-190, -400], [-196, -320], [-150, -290]], '#F4E0C4', 7);
    // The sole comes last and hides the lower edge of the leather. Between -76 and 30 its
    // underside rises from 4 to -12: that's the hollow in front of the heel.
    p.fill([[-330, -60, 'c'], [-280, -38], [136, -44, 'c'], [140, 0, 'c'], [30, 4, 'c'], [24, -12, 'c'], [-60, -12, 'c'], [-76, 4, 'c'], [-300, 0], [-334, -24]], p.linear(0, -50, 0, 4, [0, '#7A5A54'], [0.5, '#3E2838'], [1, '#1A0C1E']));
  });
}

/** On the hill, in the evening: he has taken off his boots, as before a church. */
function outsideChurch(s) {
  const { p } = s;
  s.place('orchard/hilltop.svg', { zoom: 1.7, at: [830, 760], blur: 4 });
  s.ground(() => {
    p.path('M0 1040C400 1000 1200 1000 1620 1040V1920H0Z', p.linear(0, 1010, 0, 1600, [0, '#9AA65E'], [0.3, '#5E8A56'], [1, '#1E4640']));
    grass(p, [0, 1060], [1620, 1060], 110, { count: 300, seed: 6, tones: ['#6E8E52', '#A4AE62', '#E0C878'] });
  });
  // The farther boot goes first, a little smaller and higher up. They overlap between about 630
  // and 970, so the other order would put the far one in front.
  workBoot(p, [1010, 1160], 1.14, 3);
  workBoot(p, [800, 1230], 1.22, 5);
  // This grass is drawn after the boots and rooted below them, so they stand in it and not on top
  // of it.
  grass(p, [0, 1290], [1620, 1290], 130, { count: 230, seed: 16, tones: ['#2F5E46', '#4F7E4E', '#9AA65E'] });
  s.shine('breathes', 1040, 420, 620, 420, '#FFD8A0', 0.4);
  s.sink('#1E2A34', 0.72);
}

/** She put in one spoon of sugar, and another, and went on doing it. */
function sugarHill(s) {
  // The stream is used for the grains on the hill first, and then for those around the spoon.
  const { p } = s, random = dice(9);
  s.place('cottage/parlour.svg', { zoom: 1.9, at: [900, 1080], blur: 9, dark: 0.1 });
  s.ground(() => {
    table(p, 1010, { base: '#7A3E36', dark: '#2A1024', light: '#C87E56' });
    p.path('M0 1004H1620V1018H0Z', '#FFCC98', { opacity: 0.7 });
    p.glow(500, 1080, 760, 160, '#FFC080', 0.5);
  });
  // The saucer.
  p.ellipse(820, 1226, 500, 76, '#1A0A1A', { opacity: 0.7, blur: 16 });
  p.ellipse(810, 1190, 480, 92, p.linear(330, 0, 1290, 0, [0, '#FFF4E4'], [0.5, '#F0DCD8'], [1, '#8A6A84'])); p.ellipse(810, 1184, 452, 80, 'none', { stroke: '#3E5E98', strokeWidth: 9 }); p.ellipse(810, 1194, 300, 46, '#7A5A74', { opacity: 0.5, blur: 8 });
  // The cup.
  p.path('M1140 860Q1330 830 1316 950Q1296 1060 1090 1060', 'none', { stroke: '#A8889A', strokeWidth: 42, strokeLinecap: 'round' }); p.path('M1140 854Q1324 826 1310 946Q1290 1052 1090 1054', 'none', { stroke: '#F8E8E0', strokeWidth: 26, strokeLinecap: 'round' });
  // The handle is already there, and the cup's side now covers both of its ends.
  p.fill([[460, 820, 'c'], [480, 980], [570, 1120], [660, 1180, 'c'], [960, 1180, 'c'], [1050, 1120], [1140, 980], [1160, 820, 'c']], p.linear(460, 0, 1160, 0, [0, '#FFE8CC'], [0.25, '#FFFDF6'], [0.6, '#F0DEDC'], [1, '#8E6C88']));
  p.path('M472 920Q510 1000 560 960T680 1010T810 1010T950 1010T1070 960T1150 920', 'none', { stroke: '#3E5E98', strokeWidth: 13, strokeLinecap: 'round' });
  // The tea is smaller than the rim and sits 4 units lower. That leaves 16 units of rim at the
  // back and 8 at the front, as when one looks down into a cup from this side.
  p.ellipse(810, 820, 350, 84, '#E8D4D0'); p.ellipse(810, 824, 326, 72, p.linear(484, 0, 1136, 0, [0, '#D88A3E'], [0.5, '#9A4E22'], [1, '#5A2418']));
  // An island has risen from the tea.
  p.ellipse(810, 838, 250, 44, '#FFF0C8', { opacity: 0.4 });
  // The foot of the hill, from 836 down to 880, stays inside the ellipse of the tea, which reaches
  // 896 at its lowest. A wider hill would stand on the rim.
  const hill = [[560, 838, 'c'], [640, 770], [700, 660], [760, 560], [806, 520], [850, 556], [920, 680], [990, 776], [1060, 836, 'c'], [940, 872], [800, 880], [660, 868]];
  p.fill(hill, p.linear(600, 560, 1040, 820, [0, '#FFFFFF'], [0.4, '#FFF6EE'], [0.7, '#E0CCDC'], [1, '#A888A8']));
  p.inside(hill, () => {
    p.fill([[806, 500], [830, 600], [810, 700], [860, 800], [840, 900], [1100, 900], [1060, 700]], '#B090B4', { opacity: 0.45, blur: 14 });
    // The grains are strewn over the whole rectangle around the hill, 500 by 360, and the clip
    // drops those beside it. One in three is dark, since white ones alone would be lost on the
    // white sugar.
    for (let i = 0; i < 420; i++) { const x = 560 + random() * 500, y = 520 + random() * 360, r = 2 + random() * 3.4; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}h${r.toFixed(1)}v${r.toFixed(1)}h${(-r).toFixed(1)}Z`, i % 3 ? '#FFFFFF' : '#9A7CA4', { opacity: 0.8 }); }
  });
  // The spoon stands by itself.
  p.group({ transform: 'translate(846 600) rotate(24)' }, () => {
    // The group turns about 846, 600, a point within the hill, and the positive angle leans the
    // top to the right. The lower end comes to about 838, 618, under the surface.
    p.path('M-11 20L-15 -330Q-34 -376 0 -400Q34 -376 15 -330L11 20Z', p.linear(-20, 0, 20, 0, [0, '#FFFFFF'], [0.4, '#C8C0D4'], [1, '#6A5A80']));
    p.path('M-16 -360Q0 -386 16 -360', 'none', { stroke: '#FFFFFF', strokeWidth: 5 });
  });
  // This lump is drawn over the end of the spoon, and so the spoon is stuck in the sugar instead
  // of lying before it.
  p.fill([[786, 640], [812, 596], [846, 586], [880, 606], [892, 650], [880, 690], [830, 672]], p.linear(790, 590, 880, 690, [0, '#FFFFFF'], [0.5, '#F4E8EE'], [1, '#D2BCD0']));
  for (let i = 0; i < 26; i++) p.path(`M${(800 + random() * 80).toFixed(0)} ${(604 + random() * 70).toFixed(0)}h3v3h-3Z`, i % 2 ? '#FFFFFF' : '#A888A8', { opacity: 0.8 });
  // `steam` takes the scene `s` and not the pen `p`. The point lies on the tea to the left of the
  // hill.
  steam(s, [560, 780]);
  s.shine('flickers', 420, 760, 620, 520, '#FFC070', 0.3);
  s.sink('#1A0818', 0.76);
}

/** An axe that leans on something, with its edge to the left; the point is where the head sits on its handle. */
export function axe(p, [x, y], size, angle) {
  // The same outline makes the head and its shadow. The edge is the curve from -340, -214 to -330,
  // 262; the bright strip and the white line along it repeat those numbers, so a change has to be
  // made in all three.
  const head = 'M84 -92L-64 -100C-170 -106 -260 -150 -340 -214C-404 -70 -404 110 -330 262C-256 152 -170 108 -64 100L84 92Z';
  // A transform list works from the right: the axe is scaled, then turned about the point, then
  // moved there. The angle therefore swings handle and head around the place where they join.
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.path('M-44 -140H40L44 90Q54 300 46 540H-46Q-36 300 -46 90Z', p.linear(-50, 0, 50, 0, [0, '#FFD8A0'], [0.35, '#B87A50'], [1, '#4A2434']));
    p.path('M-14 140Q-4 320 -14 530M14 160Q20 320 12 530', 'none', { stroke: '#5A3038', strokeWidth: 4, opacity: 0.5 });
    // The shadow comes between handle and head, so it falls on the wood. Its shift is inside the
    // group and turns and grows with the axe.
    p.path(head, '#140C1E', { opacity: 0.5, transform: 'translate(12 18)' });
    p.path(head, p.linear(-340, -160, 84, 90, [0, '#E4DCEA'], [0.3, '#8E8CA8'], [0.65, '#4E4E6E'], [1, '#24223E']));
    // What was ground this morning is bright.
    p.path('M-340 -214C-404 -70 -404 110 -330 262C-312 226 -296 200 -280 178C-336 70 -338 -50 -284 -170C-304 -184 -322 -200 -340 -214Z', p.linear(-390, -200, -290, 240, [0, '#FFFFFF'], [0.4, '#FFE2BC'], [0.7, '#FFFFFF'], [1, '#C8B8D0']));
    p.path('M-340 -214C-404 -70 -404 110 -330 262', 'none', { stroke: '#FFFFFF', strokeWidth: 7 });
    // The marks of grinding follow the bow of the edge: their start is at -372 near the middle, v
    // = 7, and moves in to about -344 at the lower end, v = 175.
    for (let i = 0; i < 16; i++) { const v = -140 + i * 21; p.path(`M${(-372 + Math.abs(v) ** 2 / 1100).toFixed(0)} ${v}l42 12`, 'none', { stroke: '#9A8CA8', strokeWidth: 2.4, opacity: 0.7 }); }
    p.path('M-262 -134C-170 -94 -100 -80 70 -76', 'none', { stroke: '#FFFFFF', strokeWidth: 8, strokeLinecap: 'round', opacity: 0.55 });
    p.path('M-30 -140H26L20 -96H-26Z', '#6A4034'); p.path('M-6 -140L0 -98', 'none', { stroke: '#2A1420', strokeWidth: 6 });
  });
}

/** On the hill it's getting light. One of twelve axes has been sharpened. */
function whetted(s) {
  const { p } = s, random = dice(11);
  s.place('orchard/hilltop.svg', { zoom: 1.6, at: [1080, 1180], blur: 6 });
  s.ground(() => {
    // The night is a veil over the daylight hill, between 0.72 and 0.62 opaque, so the hill still
    // shows through. The glow of dawn comes after the veil, or it would be dimmed by it.
    p.path('M0 0H1620V1200H0Z', p.linear(0, 0, 0, 1130, [0, '#2A2A6A', 0.72], [0.5, '#1E2458', 0.66], [1, '#101A3C', 0.62])); p.glow(560, 850, 560, 420, '#FF9A4A', 0.62); p.glow(560, 900, 170, 170, '#FFE0A0', 0.8);
    p.path('M0 1130H1620V1920H0Z', p.linear(0, 1130, 0, 1500, [0, '#2A4656'], [1, '#101A30']));
    grass(p, [0, 1150], [1620, 1150], 110, { count: 260, seed: 5, tones: ['#1E3A50', '#33585E', '#A87E5E'] });
  });
  s.shine('flickers', 520, 760, 520, 420, '#FFB060', 0.55);
  // The axe is drawn before the stump. Turned by 14 degrees and scaled by 1.34, its handle ends
  // near 785, 1262, which the stump then covers: so the axe leans behind it.
  axe(p, [960, 560], 1.34, 14);
  // The stump, and on it the stone, still wet.
  p.ellipse(620, 1290, 400, 50, '#0A1420', { opacity: 0.7, blur: 16 });
  p.path('M290 1030L262 1290Q600 1370 960 1290L930 1030Z', p.linear(262, 0, 960, 0, [0, '#8A5A4A'], [0.4, '#5A3440'], [1, '#24142A']));
  // The bark strips start straight and stray more on the way down, by up to 6 units at 1180 and 10
  // at 1310. Their upper ends at 1060 are hidden by the cut face, which comes next.
  for (let i = 0; i < 26; i++) { const x = 286 + i * 26; p.brush([[x, 1060], [x - 6 + random() * 12, 1180], [x - 10 + random() * 20, 1310]], i % 3 ? '#2E1828' : '#B07A5E', 9 + random() * 8, undefined, { opacity: 0.6 }); }
  p.ellipse(610, 1030, 322, 84, p.linear(288, 960, 930, 1100, [0, '#FFDCA8'], [0.4, '#D09A6E'], [1, '#6E4448']));
  // The rings keep the proportions of the cut face, 322 to 84, so they lie in the same plane.
  // Their centre moves left as they shrink, from about 602 to 593, because a tree's heart is
  // seldom in the middle.
  for (const k of [0.86, 0.7, 0.54, 0.38, 0.22]) p.ellipse(590 + k * 14, 1030, 322 * k, 84 * k, 'none', { stroke: '#8A5848', strokeWidth: 4, opacity: 0.6 });
  p.path('M600 1030L380 1000M600 1032L820 1076', 'none', { stroke: '#5A3038', strokeWidth: 4, opacity: 0.6 });
  p.fill([[410, 1040], [560, 1006], [780, 1016], [838, 1050], [700, 1092], [500, 1088]], '#4A3450', { opacity: 0.6 });
  p.brush([[500, 1082], [620, 1086], [760, 1066]], '#F4ECF8', 7, undefined, { opacity: 0.8 });
  // Three faces make the block: top, left end and front. They meet at 526, 1034, and share the
  // corners 440, 990 and 790, 994; if one corner is moved in a single face, a gap opens.
  p.path('M440 990L700 958L790 994L526 1034Z', p.linear(440, 0, 790, 0, [0, '#E8ECF8'], [0.4, '#9CA4C0'], [1, '#6A6C90'])); p.path('M440 990L526 1034V1076L440 1030Z', '#6A6C90'); p.path('M526 1034L790 994V1034L526 1076Z', p.linear(526, 0, 790, 0, [0, '#8A90B0'], [1, '#3E4062']));
  p.path('M470 990L690 964M540 1018L740 990', 'none', { stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round', opacity: 0.75 });
  // The glint has four points, and each side is a curve pulled in to the centre, which makes it so
  // thin. It sits near the ground edge, but in the picture's own coordinates and outside the axe's
  // group: if the axe is moved, this must be moved by hand.
  p.group({ 'data-light': 'breathes' }, () => { const [x, y, r] = [468, 360, 90]; p.glow(x, y, 150, 150, '#FFF2D8', 0.8); p.path(`M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`, '#FFFFFF'); });
  s.sink('#0E1424', 0.76);
}

/** A goose from the side, its beak to the right; it stands on the point, and has nothing to do with anything. */
function goose(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(-20, 4, 190, 20, '#2A2A48', { opacity: 0.4, blur: 9 });
    // Legs and feet go first, so the body covers the tops of the legs.
    for (const u of [-40, 40]) { p.path(`M${u} -130L${u + 6} -14`, 'none', { stroke: '#D87A2C', strokeWidth: 18 }); p.path(`M${u - 14} 4L${u + 4} -22L${u + 62} -2L${u + 56} 8Z`, '#F0963C'); }
    const body = [[-250, -260, 'c'], [-180, -290], [-60, -310], [60, -300], [100, -360], [96, -480], [76, -590], [106, -660], [164, -672], [204, -640], [196, -596], [158, -570], [166, -470], [180, -350], [160, -220], [90, -130], [-20, -106], [-130, -130], [-210, -200]];
    p.fill(body, p.linear(-220, -500, 170, -120, [0, '#FFFFFF'], [0.5, '#FBF6F0'], [1, '#B0A4C4']));
    // The shade reaches well past the breast and is cut by the body's outline; its blur is soft
    // inside the goose and doesn't show on the paving.
    p.inside(body, () => { p.fill([[110, -700], [260, -700], [240, -80], [-160, -80], [40, -170], [140, -300]], '#8E84B0', { opacity: 0.4, blur: 18 }); });
    p.fill([[-254, -262, 'c'], [-150, -284], [-20, -276], [50, -230], [10, -170], [-90, -160], [-180, -200]], p.linear(-200, -280, 20, -160, [0, '#FFFFFF'], [1, '#D0C8DC']));
    for (const [a, b, c] of [[[-220, -246], [-120, -226], [-20, -232]], [[-196, -222], [-110, -198], [-10, -206]], [[-160, -198], [-90, -178], [-10, -182]]]) p.stroke([a, b, c], '#A89CBC', 6, { opacity: 0.7 });
    p.fill([[190, -648, 'c'], [240, -630], [282, -606, 'c'], [240, -594], [190, -598, 'c']], p.linear(0, -648, 0, -594, [0, '#FFC060'], [1, '#D8702C'])); p.path('M194 -616L270 -608', 'none', { stroke: '#A84E1E', strokeWidth: 4 });
    p.ellipse(158, -636, 10, 11, '#2A1E34'); p.ellipse(155, -640, 3.4, 3.6, '#FFFFFF');
  });
}

/** Who broke the jug? His father always said that he had. */
function brokenJug(s) {
  // The stops of the glaze are kept in one list and spread into the gradients of the standing half
  // and of the shards, so that the pieces can be seen to belong together.
  const { p } = s, glaze = [[0, '#9CC4F0'], [0.3, '#4A7CC4'], [0.75, '#2A4E98'], [1, '#1E3270']], white = '#FFF8E8';
  s.place('orchard/shed.svg', { zoom: 2.1, at: [560, 900], blur: 9 });
  s.ground(() => paving(p, 880, 420, ['#EADBC0', '#C8B49E', '#5A5264', '#FFF6DC', '#6E5E62'], { seed: 6 }));
  p.glow(560, 1000, 820, 300, '#FFF4CC', 0.4);
  // The flecks of light come before the goose and the milk, so they lie on the stones and not on
  // either of those.
  flecks(p, [780, 1120, 620, 200], 60, { size: 70, opacity: 0.4 });
  goose(p, [1056, 1016], 0.92);
  // The milk runs along the joints.
  const milk = [[300, 1160], [420, 1110], [560, 1120], [700, 1084], [900, 1100], [1060, 1140], [1180, 1130], [1250, 1170], [1120, 1216], [960, 1210], [880, 1268], [700, 1240], [520, 1270], [430, 1220], [330, 1220]];
  // The shadow is the same puddle moved by 6 and 10, from a mapped copy, and it has to be painted
  // before the milk.
  p.fill(milk.map(([x, y]) => [x + 6, y + 10]), '#5E5468', { opacity: 0.5 }); p.fill(milk, p.linear(300, 1090, 1250, 1250, [0, '#FFFFFF'], [0.6, '#FBF6F2'], [1, '#DCD4E4']));
  p.brush([[400, 1170], [520, 1146], [640, 1160]], '#E0D8E8', 12); p.brush([[940, 1160], [1060, 1172], [1160, 1156]], '#E0D8E8', 10);
  // Its lower half still stands.
  const half = 'M398 760L452 812L498 728L560 790L616 700L676 776L734 716L782 800Q832 960 782 1070Q740 1150 590 1154Q440 1150 398 1070Q348 960 398 760Z';
  p.ellipse(600, 1156, 230, 34, '#4A3E5A', { opacity: 0.55, blur: 10 });
  p.path('M398 760Q590 860 782 800L734 716L676 776L616 700L560 790L498 728L452 812Z', '#1A2456');
  p.path(half, p.linear(360, 0, 820, 0, ...glaze));
  p.inside(half, () => {
    p.path('M340 1056Q590 1130 840 1056M340 1080Q590 1156 840 1080', 'none', { stroke: white, strokeWidth: 9 });
    // Five petals stand around 580, 940, with 1.26 between them, about a fifth of a turn. The 0.3
    // taken off tilts the flower: the first petal comes to 630, 925. The yellow heart goes on
    // afterwards and covers their inner ends.
    for (const a of [0, 1.26, 2.51, 3.77, 5.03]) p.ellipse(+(580 + Math.cos(a - 0.3) * 52).toFixed(0), +(940 + Math.sin(a - 0.3) * 52).toFixed(0), 32, 32, white, { opacity: 0.85 });
    p.ellipse(580, 940, 24, 24, '#F0C25C'); p.path('M520 1000Q470 1040 440 1000Q470 970 520 1000M640 1000Q690 1040 726 996Q690 970 640 1000', white, { opacity: 0.8 });
    p.brush([[420, 850], [400, 950], [430, 1060]], '#FFFFFF', 22, undefined, { opacity: 0.7 });
  });
  // The broken edge shows raw clay. It repeats the zigzag at the top of `half`, but as an open
  // line, so the sides of the jug get no pale border; both must have the same points.
  p.path('M398 760L452 812L498 728L560 790L616 700L676 776L734 716L782 800', 'none', { stroke: '#F0C8A4', strokeWidth: 12, strokeLinejoin: 'round' });
  p.path('M776 858Q826 846 830 884Q830 916 790 916Z', p.linear(780, 850, 830, 916, [0, '#6C9CDC'], [1, '#1E3270']), { stroke: '#F0C8A4', strokeWidth: 6 });
  // The spout, the handle, and the rest.
  const shard = (x, y, angle, d, sign) => p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => { p.path(d, '#4A3E5A', { opacity: 0.5, transform: 'translate(8 14)' }); p.path(d, p.linear(-90, 0, 110, 0, ...glaze), { stroke: '#F0C8A4', strokeWidth: 7, strokeLinejoin: 'round' }); sign && p.path(sign, 'none', { stroke: white, strokeWidth: 9 }); });
  // A shard is given in its own coordinates around 0, 0, then turned and set down. Its glaze and
  // shadow turn with it. The last argument is the white band, and the smallest piece has none.
  shard(960, 1150, -8, 'M-100 30L-70 -50L-10 -76L60 -60L110 -84L90 10L20 46Z', 'M-76 -26Q0 -52 96 -54');
  shard(390, 1220, 14, 'M-70 20L-40 -40L40 -50L76 6L10 40Z', 'M-50 0Q0 -16 60 -8');
  shard(1170, 1220, 30, 'M-50 24L-20 -36L50 -20L36 30Z');
  // The handle is one curve in three strokes: a shifted shadow, the dark glaze at 42, and a
  // lighter line of 18, set a little up and to the left, which makes it look round.
  p.path('M800 1234Q760 1160 830 1140T900 1220', 'none', { stroke: '#5E5068', strokeWidth: 44, strokeLinecap: 'round', opacity: 0.5, transform: 'translate(6 12)' }); p.path('M800 1234Q760 1160 830 1140T900 1220', 'none', { stroke: '#1E3270', strokeWidth: 42, strokeLinecap: 'round' }); p.path('M796 1228Q758 1158 828 1134T894 1212', 'none', { stroke: '#6C9CDC', strokeWidth: 18, strokeLinecap: 'round' });
  s.shine('breathes', 480, 560, 620, 620, '#FFF4CC', 0.34);
  s.sink('#2A2E3C', 0.66);
}

/**
 * The entries hold the functions themselves, so nothing is painted when the module loads; that
 * happens when somebody calls `draw` with a scene.
 */
export const setdown = {
  // You never had anybody who'd broken a jug for you.
  'orchard/jug': { draw: brokenJug },
  // A plate on it, and a stone on the plate.
  'orchard/supper': { draw: keptSoup },
  // It felt like standing outside a church.
  'orchard/boots': { draw: outsideChurch },
  // One could hear a whetstone.
  'orchard/whetted': { draw: whetted },
  // She put in another.
  'cottage/sugar': { draw: sugarHill },
};
