// What people keep in and around the glass orchard, and where they have put it.
import { cloth } from '../cloth.js';
import { box, dice } from '../curve.js';
import { form } from '../form.js';
import { apple } from './branches.js';
import { glove } from './gifts.js';
import { Tones, flecks, half } from './glasstrees.js';
import { scrawl } from './glimpses.js';
import { bigLeaf } from './shards.js';
import { spoon } from './sprouts.js';

/** What stands on the cards of a year's twelve months, each within 30 units around [0, 0]. */
const months = [
  ['#5E8CC8', 'M0 -26V26M-23 -13L23 13M-23 13L23 -13'],
  ['#5E8CC8', 'M0 -24Q-24 8 0 24Q24 8 0 -24Z'],
  ['#4E9A5A', 'M0 26V-4M0 4Q-24 2 -22 -22Q0 -20 0 4Q2 -18 24 -24Q22 2 0 4'],
  ['#6A86C0', 'M-26 2Q0 -34 26 2ZM0 2V20Q0 28 10 24'],
  ['#D8648E', 'M0 -6Q-22 -30 0 -26Q22 -30 0 -6Q26 -14 20 8Q14 20 0 -6Q-14 20 -20 8Q-26 -14 0 -6M0 0V28'],
  ['#E0952C', 'M-12 0a12 12 0 1 0 24 0a12 12 0 1 0 -24 0M0 -28V-20M0 20V28M-28 0H-20M20 0H28M-20 -20L-14 -14M14 14L20 20M20 -20L14 -14M-14 14L-20 20'],
  ['#C43A4A', 'M-16 14a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M6 8a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M-7 5Q-4 -18 14 -26Q16 -10 15 -1'],
  ['#C08A2C', 'M0 28V-26M0 -10Q-16 -12 -14 -26M0 -10Q16 -12 14 -26M0 8Q-16 6 -16 -8M0 8Q16 6 16 -8'],
  ['#7A4C9C', 'M-18 4a18 20 0 1 0 36 0a18 20 0 1 0 -36 0M0 -16Q2 -28 14 -28'],
  ['#C8642C', 'M-22 22Q-26 -20 22 -22Q22 24 -22 22ZM-28 28L10 -10'],
  ['#6A7488', 'M-24 -10Q-8 -24 8 -12T26 -14M-26 6Q-10 -8 6 4T24 2M-20 22Q-6 10 10 20'],
  ['#3A7A5A', 'M0 -28L18 -2H-18ZM0 -10L24 20H-24ZM0 20V28'],
];

/** One month's letters in the tin, upright, with their card before them; the point is in the middle of their foot. */
function month(p, [x, y], size, i, random) {
  const paper = ['#FFF8E6', '#F2E4C8', '#FFFDF4', '#E8DCCE', '#F8ECD4'];
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    // The letters go from back to front, each five units lower than the last, from -36 to -6, so
    // that a strip of every sheet shows above the one before it.
    for (let k = 0; k < 7; k++) {
      // Each letter takes four random numbers, hence 28 for a month. The generator belongs to the
      // caller, who goes on to draw the scratches on the tin with it, so one more call here would
      // move those as well.
      const v = k * 5 - 36, top = -62 - random() * 26, left = -452 + random() * 24, right = 452 - random() * 24, lean = (random() - 0.5) * 12;
      p.path(`M${left.toFixed(0)} ${v}L${(left + lean).toFixed(0)} ${(top + v).toFixed(0)}L${(right + lean).toFixed(0)} ${(top + v + lean).toFixed(0)}L${right.toFixed(0)} ${v}Z`, paper[(i + k) % 5], { stroke: '#8A6A62', strokeWidth: 2 });
    }
    // The tabs step to the right by 150 and start again after six: months 0 and 6 both stand at
    // -376, months 5 and 11 at 374. An index above 11 finds no entry in months and fails here.
    const u = -376 + i % 6 * 150, [ink, sign] = months[i];
    // The card is 74 high and its tab rises to 178. At the outermost place, 374, the tab's foot
    // ends at 444, still within the card's edge at 460.
    p.path(`M-460 0V-74H${u - 70}L${u - 56} -168Q${u - 54} -178 ${u - 44} -178H${u + 44}Q${u + 54} -178 ${u + 56} -168L${u + 70} -74H460V0Z`, p.linear(0, -178, 0, -40, [0, '#FFF4D8'], [0.5, '#E8CCA0'], [1, '#B08A6C']), { stroke: '#7A5648', strokeWidth: 3 });
    p.path(`M${u - 46} -173H${u + 44}`, 'none', { stroke: '#FFFFFF', strokeWidth: 4 });
    // A sign reaches 30 units from its middle, so at 1.2 it spans -166 to -94, which leaves it
    // inside the tab, between -178 and -74.
    p.group({ transform: `translate(${u} -130) scale(1.2)` }, () => p.path(sign, 'none', { stroke: ink, strokeWidth: 6, strokeLinecap: 'round', strokeLinejoin: 'round' }));
  });
}

/** A tin box on the upturned barrow: seven years of letters, by the month. */
function tinOfLetters(s) {
  const { p } = s, random = dice(8);
  s.place('orchard/shed.svg', { zoom: 2, at: [620, 700], blur: 10 });
  // As in the other scenes, the backdrop is drawn first, then the things on it, and the sinking
  // dark comes last, so that it lies over the whole picture.
  s.ground(() => {
    p.glow(420, 300, 800, 700, '#FFF4CC', 0.5);
    p.fill([[-40, 1010, 'c'], [1660, 1010, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], p.linear(0, 1010, 0, 1700, [0, '#B8E4D4'], [0.18, '#6CAA9C'], [1, '#2C545C']));
    for (let i = 0; i < 26; i++) { const x = random() * 1620, y = 1050 + random() * 420; p.brush([[x, y], [x + 30 + random() * 70, y + 4], [x + 90 + random() * 90, y]], i % 3 ? '#A86A4A' : '#D8F4E8', 7 + random() * 10, undefined, { opacity: 0.4 }); }
    flecks(p, [760, 1230, 800, 190], 60, { size: 70, opacity: 0.32 });
  });
  // The tin's coordinates are for full size; this group shrinks and shifts it as one piece. Its
  // foot, at y = 1318, lands at about 1316 on the barrow, which is outside the group and keeps its
  // own measure.
  p.group({ transform: 'translate(57 90) scale(0.93)' }, () => {
    p.ellipse(840, 1318, 560, 46, '#12303C', { opacity: 0.65, blur: 14 });
    // The lid leans back, and has lost some of its red.
    p.path('M356 640L392 262Q394 240 416 240H1204Q1226 240 1228 262L1264 640Z', p.linear(360, 240, 1260, 640, [0, '#FF9A86'], [0.3, '#D24A4A'], [1, '#7A1E38']));
    // The lid's inner face lies within the red, which remains as a rim around it. The lid has to
    // come before the letters, whose tabs stand up in front of it.
    p.path('M386 622L418 290Q420 274 436 274H1184Q1200 274 1202 290L1234 622Z', p.linear(0, 274, 0, 640, [0, '#E8D8CC'], [0.5, '#B8A4A8'], [1, '#5E4A64']));
    p.path('M430 300L404 600M470 292L700 292', 'none', { stroke: '#FFFFFF', strokeWidth: 7, strokeLinecap: 'round', opacity: 0.7 });
    flecks(p, [700, 440, 240, 120], 16, { size: 60, turn: 1, opacity: 0.5 });
    // Inside.
    p.path('M356 640H1264L1312 1010H308Z', '#2A1226');
    // The months come nearer by 25 units and grow from 0.9 to 1.0375. Month 6 has its tab in the
    // same column as month 0 but 150 lower: it begins near 692, while the older tab ends near 649,
    // so both can be seen. The last foot, at 991, is hidden by the tin's front, which starts at
    // 990 and must be drawn later.
    for (let i = 0; i < 12; i++) month(p, [810, 716 + i * 25], 0.9 + i * 0.0125, i, random);
    // Its front, of tin that was painted red.
    const front = 'M300 990H1320L1296 1296Q1294 1318 1272 1318H348Q326 1318 324 1296Z';
    p.path(front, p.linear(320, 990, 1300, 1318, [0, '#F0705E'], [0.3, '#C8363E'], [1, '#6A162E']));
    p.inside(front, () => {
      // A coin toss puts each bare patch either near the upper edge, at 1020 to 1040, or near the
      // lower, at 1270 to 1310, where a tin gets knocked. Both branches take one more random
      // number, so every patch uses four.
      for (let i = 0; i < 18; i++) { const x = 320 + random() * 980, y = random() < 0.5 ? 1020 + random() * 20 : 1270 + random() * 40, w = 10 + random() * 44; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}q${(w * 0.4).toFixed(0)} -12 ${w.toFixed(0)} -2q-6 14 ${(-w * 0.6).toFixed(0)} 12Z`, '#C8B4B0', { opacity: 0.85 }); }
      flecks(p, [560, 1140, 260, 130], 18, { size: 70, turn: 3, opacity: 0.3 });
    });
    // The rolled rim covers the line where the front cuts across the last month. It is dark and 26
    // wide, with a thin light stroke five units higher.
    p.path('M296 990H1324', 'none', { stroke: '#6A162E', strokeWidth: 26, strokeLinecap: 'round' }); p.path('M298 985H1322', 'none', { stroke: '#FFB8A4', strokeWidth: 8, strokeLinecap: 'round' });
    p.path('M372 1050H1248L1232 1262H388Z', 'none', { stroke: '#F2C46C', strokeWidth: 6, opacity: 0.85 });
    p.path('M744 1000H876V1080Q876 1096 860 1096H760Q744 1096 744 1080Z', p.linear(744, 1000, 876, 1096, [0, '#FFF0B8'], [0.4, '#E3B062'], [1, '#8A5A2C'])); p.path('M798 1032a14 14 0 1 1 24 0L830 1066H790Z', '#4A2430');
  });
  s.shine('breathes', 600, 640, 520, 420, '#FFF6D8', 0.24);
  s.sink('#16303A', 0.65);
}

/** A table from above, as a candle beside it lights it. */
function tabletop(p, [lit, wood, dark], light) {
  // The light is a point, spread into the gradient as its centre, so each scene sets where the
  // candle stands. Beyond 1500 units the wood keeps its darkest tone.
  p.path('M0 0H1620V1920H0Z', p.radial(...light, 1500, [0, lit], [0.4, wood], [1, dark]));
  // The four planks run from -20 to 246, 252 to 826, 832 to 1416 and 1422 to 1942. The six units
  // between them are the joints.
  form(p, { high: 44, soft: 4, grain: ['0.0024 0.03', 0.16], light: lit, shade: dark }, () => { for (const [y, high] of [[-20, 266], [252, 574], [832, 584], [1422, 520]]) p.path(box(-20, y, 1660, high), '#C0C0C0'); });
}

/** The back of an old photograph, and two lines of pencil on it. */
function photographsBack(s) {
  const { p } = s, random = dice(6);
  s.ground(() => tabletop(p, ['#C88A5C', '#8A5238', '#3A1E2C'], [480, 320]));
  p.group({ transform: 'translate(810 700) rotate(-4)' }, () => {
    // Such prints have a ragged edge.
    let edge = 'M-420 -540';
    // The edge goes once round from the upper left: 28 steps of 30 make 840, and 36 make 1080,
    // which brings it back to its start. The control point lies 7.5 units outside each step, so
    // the scallops bulge outwards. Opposite sides need equal counts, or the closing line would cut
    // across the print.
    for (const [dx, dy, count] of [[30, 0, 28], [0, 30, 36], [-30, 0, 28], [0, -30, 36]]) for (let k = 0; k < count; k++) edge += `q${dx / 2 + dy / 4} ${dy / 2 - dx / 4} ${dx} ${dy}`;
    // The shadow uses the same ragged path, so its outline follows that of the print.
    p.path(`${edge}Z`, '#1E0A1E', { opacity: 0.5, blur: 14, transform: 'translate(16 24)' });
    p.path(`${edge}Z`, p.linear(-420, -540, 420, 540, [0, '#FFF4DC'], [0.5, '#EEDCBC'], [1, '#C8AC8C']));
    for (let i = 0; i < 16; i++) p.ellipse((random() - 0.5) * 740, (random() - 0.5) * 980, 20 + random() * 70, 14 + random() * 40, '#B08A64', { opacity: 0.1 });
    // It has curled a little, and there is still glue where an album had it.
    const glue = (tone, options) => { for (const x of [-1, 1]) for (const y of [-1, 1]) p.path(`M${x * 384} ${y * 504}L${x * 270} ${y * 496}L${x * 376} ${y * 390}Z`, tone, options); };
    // The same sheet and glue patches are drawn here in greys for the relief, and the patches
    // again in brown below. Both use glue(), which keeps the raised corners and their stain in one
    // place.
    form(p, { high: 34, soft: 7, grain: [0.02, 0.08], light: '#FFFFFF', shade: '#6A4440', strong: 0.8 }, () => {
      p.path(`${edge}Z`, p.linear(-420, -540, 420, 540, [0, '#FFFFFF'], [0.5, '#808080'], [1, '#E0E0E0']));
      glue('#FFFFFF');
    });
    glue('#9A7454', { opacity: 0.3 });
    scrawl(p, [-320, -90], 650, 2, 130, '#4E4862', 8, 9, 0.72);
  });
  s.shine('breathes', 480, 360, 760, 640, '#FFD8A0', 0.25);
  s.sink();
}

/** A reel of red thread that lies on its side, and the needle that hangs on it. */
function redThread(p, [x, y]) {
  // The last point, 210 across and 300 down, falls within a few units of the needle's eye, as the
  // needle's group starts at 216 and 306. Move one without the other, and the thread comes loose.
  const thread = [[x + 20, y + 66], [x - 60, y + 150], [x + 40, y + 230], [x + 170, y + 210], [x + 210, y + 300]];
  p.stroke(thread.map(([u, v]) => [u + 8, v + 10]), '#14060E', 7, { opacity: 0.5 }); p.stroke(thread, '#D8344A', 6);
  p.group({ transform: `translate(${x} ${y}) rotate(-24)` }, () => {
    p.path(box(-104, -56, 220, 140), '#14060E', { opacity: 0.6, blur: 12 });
    p.path(box(-80, -58, 160, 116), p.linear(0, -58, 0, 58, [0, '#FF8A80'], [0.35, '#D8344A'], [1, '#5A0E28']));
    // The two colours alternate because the step, 11, is odd, so u is even and odd by turns from
    // -74 to 69. An even step would give a single colour. The slant of seven units ends at 76,
    // within the reel's 80.
    for (let u = -74; u < 80; u += 11) p.path(`M${u} -57L${u + 7} 57`, 'none', { stroke: u % 2 ? '#7A1430' : '#FF9C90', strokeWidth: 3, opacity: 0.6 });
    // The wooden ends come after the winding and cover its edges: it reaches to 80 on either side,
    // and they begin at 74.
    for (const u of [-96, 74]) { p.path(`M${u} -74Q${u + 11} -82 ${u + 22} -74V74Q${u + 11} 82 ${u} 74Z`, p.linear(0, -74, 0, 74, [0, '#FFE2B0'], [0.4, '#C88A54'], [1, '#5A3028'])); }
  });
  p.group({ transform: `translate(${x + 216} ${y + 306}) rotate(64)` }, () => {
    p.path('M-14 14L196 22', 'none', { stroke: '#14060E', strokeWidth: 7, opacity: 0.5 });
    p.fill([[-16, 0], [10, -7], [200, 0, 'c'], [10, 7]], p.linear(0, -7, 0, 7, [0, '#FFFFFF'], [0.5, '#C8C4DC'], [1, '#6A6488']));
    p.ellipse(6, 0, 11, 2.6, '#3A1A28');
  });
}

/** Lady Sable's glove, where she has laid it. In it there's a leaf, which listens. */
function listeningGlove(s) {
  const { p } = s;
  s.ground(() => {
    tabletop(p, ['#C07A4E', '#6E3A36', '#1E0A1E'], [420, 300]);
    p.glow(1130, 1130, 520, 460, '#9CDCFF', 0.75);
  });
  redThread(p, [1020, 300]);
  // The order matters here: the leaf first, then the glove over its lower end, then a glow on top
  // of the leather. A glow drawn before the glove would be hidden by it.
  bigLeaf(p, [985, 985], 52, 350, ['#3C8CD0', '#8CD4F8', '#FFFFFF'], { opacity: 1, shadow: '#14060E' });
  glove(p, [720, 640], 0.98, -36);
  // It shines through the leather from inside.
  p.glow(985, 1010, 190, 170, '#FFD0E0', 0.6);
  s.shine('breathes', 1120, 1150, 300, 280, '#D8F6FF', 0.3);
  s.shine('flickers', 380, 260, 760, 640, '#FFC070', 0.3);
  s.sink('#12061A', 0.8);
}

/** Grass from above, under the plums; the light comes from the upper left. */
function lawn(p) {
  // The blades are gathered by tone and reach the picture in one go, with draw() at the end;
  // without that call there would be no grass. The tones run from dark to light, since the index
  // below is a brightness.
  const random = dice(12), blades = new Tones(), tones = ['#1E5248', '#35784F', '#5E9E56', '#9CCB6C'];
  p.path('M0 0H1620V1920H0Z', p.radial(420, 260, 1700, [0, '#7EB860'], [0.45, '#3A7A50'], [1, '#12363A']));
  for (let i = 0; i < 1100; i++) {
    // Brightness falls by one for each 480 units from the light at (420, 260), with a jitter of up
    // to 0.8 either way. At a distance of 960 it is 1.4, so the blade gets tone 1 or 2.
    const x = random() * 1620, y = random() * 1500, light = 3.4 - Math.hypot(x - 420, y - 260) / 480 + random() * 1.6 - 0.8;
    // The clamp is needed at both ends: near the light the rounded value can be 4, and in the far
    // corner -1, and neither has a tone. Blades point upwards, give or take 1.3 radians, and bend
    // to either side.
    blades.add(tones[Math.max(0, Math.min(3, Math.round(light)))], half(x, y, -1.57 + (random() - 0.5) * 2.6, 60 + random() * 80, random() < 0.5 ? 0.3 : -0.3));
  }
  blades.draw(p);
}

/** The Listener's book, where it falls open by itself: dates, questions, names, and the rings of many cups. */
function openBook(p) {
  // This is the right-hand page, with the fold at x = 0. The left one is its mirror image, and the
  // same outline later keeps the coffee stains on the paper.
  const random = dice(3), ink = '#3A2E5A', right = [[0, -400, 'c'], [280, -428], [556, -410, 'c'], [562, 0], [552, 408, 'c'], [280, 390], [0, 420, 'c']];
  p.path('M-590 -420Q0 -470 590 -420L600 450Q0 500 -600 450Z', '#0E2428', { opacity: 0.55, blur: 20, transform: 'translate(24 34)' });
  p.path('M-586 -420Q-300 -462 0 -420Q300 -462 586 -420L592 440Q300 412 0 452Q-300 412 -592 440Z', p.linear(-590, -420, 590, 440, [0, '#B0705A'], [0.4, '#7A3E3A'], [1, '#3A1A2A']));
  // The pages are stacked from the lowest, k = 3, to the top one. Each lower one sticks out by six
  // units more at the side and the foot, so 556 becomes 574 for the third, while points on the
  // fold stay at 0. The top one alone gets the gradient that darkens towards the fold.
  for (const k of [3, 2, 1, 0]) for (const side of [-1, 1]) p.fill(right.map(([x, y, c]) => [side * (x + (x ? k * 6 : 0)), y + k * 6 * (y > 0), c]), k ? (k % 2 ? '#CDB698' : '#EADBC0') : p.linear(0, 0, side * 560, 0, [0, '#A88E7C'], [0.14, '#EFE0C4'], [0.5, '#FFFAEA'], [1, '#F4E8D0']));
  // The seeds run from 3 to 10, 20 to 27 and 40 to 47 for date, question and name. No seed is used
  // twice among the columns, so no entry repeats another.
  for (let row = 0; row < 8; row++) {
    const y = -318 + row * 88;
    scrawl(p, [-512, y], 84, 1, 54, ink, 3.6, 3 + row, 1); scrawl(p, [-408, y], 214, 1, 62, ink, 4, 20 + row, 1); scrawl(p, [-168, y], 116, 1, 62, ink, 4.6, 40 + row, 1);
  }
  scrawl(p, [60, -318], 90, 1, 54, ink, 3.6, 12, 1); scrawl(p, [166, -318], 330, 1, 66, ink, 4.2, 8, 1);
  // The clip is for the splashes. Those of the third cup can lie 196 units from its middle at x =
  // 186, ten units over the fold, and would otherwise stain the other page.
  p.inside(right, () => {
    for (const [x, y, r, from] of [[226, -76, 150, 0.2], [334, 20, 146, 2.2], [186, 90, 152, 4]]) {
      p.ellipse(x, y, r, r, '#B8763C', { opacity: 0.09 });
      // Each ring is an arc of 5.6 radians, which leaves a gap of about 39 degrees where the cup
      // stood dry. Over one broad pale stroke go two thin dark ones, eight units inside and
      // outside, near its edges: for radius 150 they run at 142 and 158. The large-arc flag must
      // stay 1, since the arc is longer than half a circle.
      for (const [tone, width, inset, opacity] of [['#B8763C', 17, 0, 0.42], ['#7A4420', 4.5, 8, 0.55], ['#7A4420', 3, -8, 0.4]]) { const q = r - inset, a = from + 5.6; p.path(`M${(x + Math.cos(from) * q).toFixed(0)} ${(y + Math.sin(from) * q).toFixed(0)}A${q} ${q} 0 1 1 ${(x + Math.cos(a) * q).toFixed(0)} ${(y + Math.sin(a) * q).toFixed(0)}`, 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'round', opacity }); }
      for (let i = 0; i < 4; i++) { const a = random() * 6.3, q = r + 20 + random() * 24; p.ellipse(+(x + Math.cos(a) * q).toFixed(0), +(y + Math.sin(a) * q).toFixed(0), +(3 + random() * 6).toFixed(0), +(3 + random() * 5).toFixed(0), '#9A5E2E', { opacity: 0.5 }); }
    }
  });
  // He pressed so hard that it went through.
  for (const [shift, tone, width, opacity] of [[7, '#FFFFFF', 15, 0.9], [4, '#8A7484', 15, 0.5], [0, '#1C1238', 12, 1]]) p.group({ transform: `translate(${shift} ${shift})`, opacity }, () => scrawl(p, [92, 40], 390, 1, 150, tone, width, 5, 1));
  for (const [x, y, r] of [[470, 74, 13], [492, 92, 6]]) p.ellipse(x, y, r, r, '#1C1238');
  // Years later, in pencil.
  p.group({ transform: 'rotate(-4 300 250)' }, () => scrawl(p, [190, 232], 320, 4, 44, '#7A7488', 3.2, 17, 0.6));
  p.path('M0 -412V430', 'none', { stroke: '#5A3A3A', strokeWidth: 7, opacity: 0.6 });
  // The ribbon lies over the fold and goes on to y = 620, well below the book's foot, so it comes
  // after the pages and may not be clipped to them.
  p.brush([[-20, -440], [-12, 0], [-24, 470], [10, 620]], '#D8404C', 22, t => 0.8 + 0.2 * t);
}

/** Under the plums, where the light stays longest. */
function ringedPages(s) {
  const { p } = s, glass = [['#2E8C94', '#8EE0DC', '#F4FFFC'], ['#B0508C', '#F2A8C8', '#FFF4F4'], ['#5A4CB4', '#AFA0F0', '#F8F2FF']];
  s.ground(() => {
    lawn(p);
    // The last number in a row picks the glass, one of the three sets of tones above. These leaves
    // belong to the ground, so the book lies on top of any that reach it.
    for (const [x, y, angle, long, tone] of [[380, 190, 30, 170, 0], [1180, 150, 130, 200, 1], [1330, 1160, 200, 190, 2], [420, 1250, -30, 210, 1], [760, 1330, 10, 160, 0]]) bigLeaf(p, [x, y], angle, long, glass[tone], { shadow: '#12363A' });
  });
  p.group({ transform: 'translate(810 700) rotate(-5) scale(0.83)' }, () => {
    openBook(p);
    // The specks of coloured light come after the book, to fall on its pages, and the clip keeps
    // them off the grass around it.
    p.inside('M-590 -430H590V440H-590Z', () => flecks(p, [-260, -120, 420, 420], 24, { size: 130, turn: 3, opacity: 0.22, tones: ['#FFFFFF', '#B8F0E4', '#FFC4D6', '#D2C4FF'] }));
  });
  s.shine('breathes', 460, 400, 620, 560, '#FFF2C0', 0.34);
  s.sink('#0E2A30', 0.7);
}

/** Floorboards, as one sees them who kneels: `edge(k, y)` is where one begins. */
const edge = (k, y) => 810 + k * 0.42 * (y + 400);
/**
 * The edges of the boards meet at y = -400, where edge() gives 810 for any k. A board is 0.42 * (y
 * + 400) wide: about 403 at the far end of the hole, at 560, and 685 at the near end, at 1230.
 * Here from and to are counted in boards, with 0 in the middle of the loose one, so things drawn
 * by this measure stay in perspective.
 */
const boards = (p, from, to, top, foot, fill) => p.path(`M${edge(from, top).toFixed(0)} ${top}H${edge(to, top).toFixed(0)}L${edge(to, foot).toFixed(0)} ${foot}H${edge(from, foot).toFixed(0)}Z`, fill);

/** The book in its hole, with a strap round it. */
function strappedBook(p) {
  p.path('M-214 -150L190 -176L250 142L-226 170Z', '#05030A', { opacity: 0.8, blur: 14, transform: 'translate(14 30)' });
  // The block of pages shows as a strip below the cover. It is drawn first, and the cover overlaps
  // its upper edge.
  p.path('M-226 128L250 100V146L-226 178Z', p.linear(0, 100, 0, 178, [0, '#FFF2D2'], [1, '#B0906E']));
  for (const k of [10, 20, 30]) p.path(`M-226 ${128 + k}L250 ${100 + k}`, 'none', { stroke: '#9A7C62', strokeWidth: 2.4 });
  p.path('M-204 -160L184 -182Q196 -182 199 -170L252 96Q253 108 240 109L-218 136Q-232 136 -231 122L-216 -148Q-215 -159 -204 -160Z', p.linear(-220, -180, 250, 130, [0, '#D08A66'], [0.4, '#8A463C'], [1, '#4A1E2E']));
  p.path('M-188 -140L174 -160L222 88L-204 112Z', 'none', { stroke: '#E8B07E', strokeWidth: 4, opacity: 0.6, strokeDasharray: '14 9' });
  // Somebody has put his cup on it, too.
  p.ellipse(-60, -30, 88, 72, 'none', { stroke: '#3A1420', strokeWidth: 9, opacity: 0.45 });
  // The strap follows the cover's slant and lies over the ring of the cup; the buckle has to come
  // after it.
  p.path('M84 -178L128 -180L176 102L128 106Z', p.linear(84, 0, 170, 0, [0, '#7A5A3C'], [0.4, '#E0B27C'], [1, '#6A4630']));
  p.path('M92 -60L162 -64L172 -6L102 -2Z', 'none', { stroke: '#FFE6A0', strokeWidth: 9 }); p.path('M126 -34L190 -38', 'none', { stroke: '#FFE6A0', strokeWidth: 8, strokeLinecap: 'round' });
}

/** There's a loose board under the cot. */
function looseBoard(s) {
  const { p } = s, random = dice(5), wood = ['#A8785E', '#9A6C58', '#B48468', '#8E6252'];
  s.ground(() => {
    // Eight is added because a remainder keeps its sign: -5 % 4 would be -1 and find no wood,
    // while 3 % 4 gives the last. With four tones in turn, neighbouring boards differ.
    for (let k = -5; k < 5; k++) boards(p, k - 0.49, k + 0.5, 200, 1920, p.linear(0, 200, 0, 1500, [0, '#3A2438'], [0.34, wood[(k + 8) % 4]], [1, '#4A2E3E']));
    // A streak within 0.06 of a joint is dropped, so that the grain stays on its board. Its three
    // points share one k and thus run along the perspective. The power of 0.8 draws the streaks a
    // little towards the viewer, where they are also thicker.
    for (let i = 0; i < 90; i++) { const k = random() * 7 - 3.5, y = 320 + random() ** 0.8 * 1300, long = 90 + random() * 300; if (Math.abs(k - Math.round(k)) < 0.44) p.brush([y, y + long / 2, y + long].map(v => [edge(k, v), v]), i % 3 ? '#5A3644' : '#D8A88C', 3 + y / 260, undefined, { opacity: 0.34 }); }
    for (let k = -3; k <= 3; k++) p.path(`M${edge(k + 0.5, 200).toFixed(0)} 200L${edge(k + 0.5, 1920).toFixed(0)} 1920`, 'none', { stroke: '#1E1020', strokeWidth: 9 });
  });
  // The hole, and the ends of the board that was sawn through.
  boards(p, -0.5, 0.5, 560, 1230, p.linear(0, 560, 0, 1230, [0, '#0A0610'], [1, '#2E1A26']));
  boards(p, -0.5, 0.5, 560, 606, p.linear(0, 560, 0, 606, [0, '#F0C8A0'], [1, '#7A4E44']));
  // The hole's side walls narrow from half a board at the top, 560, to 0.45 at 606, and stay
  // there. The left one is in the dark and the right one is lit, since the sun comes from the
  // left.
  for (const side of [-1, 1]) p.path(`M${edge(side / 2, 560)} 560L${edge(side * 0.45, 606)} 606L${edge(side * 0.45, 1230)} 1230H${edge(side / 2, 1230)}Z`, side < 0 ? '#3A2230' : p.linear(0, 560, 0, 1230, [0, '#B8866A'], [1, '#6A4244']));
  // What lies in the hole is clipped to the opening between the walls, which is about 380 units
  // wide at its far end and 616 at the near one. The cobweb comes after the book and so crosses
  // it.
  p.inside(`M${edge(-0.45, 606)} 606H${edge(0.45, 606)}L${edge(0.45, 1230)} 1230H${edge(-0.45, 1230)}Z`, () => {
    p.glow(780, 960, 330, 330, '#C89070', 0.4);
    p.group({ transform: 'translate(800 920) rotate(5) scale(1)' }, () => strappedBook(p));
    for (const way of [[[590, 620], [640, 720], [620, 860]], [[600, 700], [700, 690], [800, 616]], [[594, 760], [690, 730], [880, 620]]]) p.stroke(way, '#E8E4F4', 2.6, { opacity: 0.5 });
  });
  p.path(`M${edge(-0.5, 1230)} 1230H${edge(0.5, 1230)}`, 'none', { stroke: '#F0C8A0', strokeWidth: 8, opacity: 0.8 });
  // The board lies beside it, with its two nails.
  p.group({ transform: 'translate(1256 860) rotate(17)' }, () => {
    p.path(box(-120, -330, 270, 760), '#0E0814', { opacity: 0.6, blur: 18 });
    p.path('M-150 388H150V420H-150Z', '#5A3440');
    p.path('M-126 -350H126L150 390H-150Z', p.linear(-150, -350, 150, 390, [0, '#F0C6A0'], [0.4, '#C08A6C'], [1, '#7A4E4C']));
    // The grain starts at 0.85 of its place at the foot, as the board tapers too: it is 252 wide
    // at the top and 300 at the bottom.
    for (const u of [-84, -40, 6, 50, 96]) p.brush([[u * 0.85, -340], [u + 8, 0], [u - 6, 380]], '#6E4248', 7, undefined, { opacity: 0.5 });
    for (const k of [1, 0.55]) p.ellipse(34, 60, 34 * k, 52 * k, k === 1 ? '#9A6450' : '#5E3440', { opacity: 0.8 });
    for (const x of [-70, 70]) { p.path(`M${x} -318L${x + 12} -372`, 'none', { stroke: '#C8C4DC', strokeWidth: 9, strokeLinecap: 'round' }); p.ellipse(x, -316, 12, 9, '#3A3048'); }
  });
  // Above hangs the blanket, of many patches.
  const patches = ['#5E86B0', '#8A78B8', '#6AA0A0', '#B87A9A', '#4A6A9C'], hem = x => 300 + 16 * Math.sin(x / 90) + 10 * Math.sin(x / 37);
  // This shade lies on the floor beneath the blanket and must be drawn before it. It fades out at
  // 640, a good way below the hem.
  p.path('M0 0H1620V640H0Z', p.linear(0, 300, 0, 640, [0, '#0C0818', 0.95], [1, '#0C0818', 0]));
  // Nine patches of 190 from x = -40 reach 1670, past the right edge. A foot of 0 means the wavy
  // hem, which swings between 274 and 326; since hem() depends on x alone, neighbours meet at
  // their shared corner. The lower row is two colours ahead, so a patch differs from the one above
  // it.
  for (let i = 0; i < 9; i++) for (const [row, top, foot] of [[0, -20, 140], [1, 140, 0]]) { const x = i * 190 - 40, low = u => foot || hem(u); p.fill([[x, top, 'c'], [x + 190, top, 'c'], [x + 190, low(x + 190), 'c'], [x + 95, low(x + 95)], [x, low(x), 'c']], p.linear(0, top, 0, 320, [0, patches[(i + row * 2) % 5]], [1, '#2A2444'])); p.path(`M${x + 14} ${top + 14}H${x + 176}M${x + 14} ${top + 14}V${top + 130}`, 'none', { stroke: '#FFFFFF', strokeWidth: 4, strokeDasharray: '14 10', opacity: 0.45 }); }
  // The sun comes in low, from the window.
  for (const [a, b, c, d] of [[[250, 610], [600, 640], [640, 850], [220, 810]], [[640, 644], [960, 672], [1040, 890], [684, 856]], [[214, 850], [646, 892], [690, 1120], [180, 1076]], [[692, 898], [1050, 932], [1140, 1164], [740, 1126]]]) p.path(`M${a.join(' ')}L${b.join(' ')}L${c.join(' ')}L${d.join(' ')}Z`, '#FFE2A4', { opacity: 0.3, blur: 5 });
  s.shine('breathes', 640, 860, 620, 420, '#FFE6B0', 0.16);
  s.sink('#140A1C', 0.8);
}

/** Frost that grows on cloth like a fern, from the point on. */
function fern(p, [x, y], angle, long, bow) {
  // The stem's point lies at long * t from the start, in a direction that has turned by bow * t. A
  // positive bow bends it clockwise on the screen, and 0 would leave it straight.
  const at = t => [x + Math.cos(angle + bow * t) * long * t, y + Math.sin(angle + bow * t) * long * t];
  let d = '';
  for (let i = 0; i < 11; i++) {
    // On such a curve the stem itself turns about twice as fast as the direction from its start,
    // hence bow * t * 2 for the side twigs. Their length swells and then dies away: for long = 500
    // it is 84 at the foot, 129 at t = 0.3 and 0 at the tip. The cap at 1 keeps the last step from
    // running past the end.
    const t = i / 10, [u, v] = at(t), [s, r] = at(Math.min(1, t + 0.1)), way = angle + bow * t * 2, side = long * 0.42 * (1 - t) * (0.4 + t * 1.6);
    d += `M${u.toFixed(0)} ${v.toFixed(0)}L${s.toFixed(0)} ${r.toFixed(0)}`;
    for (const k of [-1, 1]) {
      const tip = [u + Math.cos(way + k * 0.9) * side, v + Math.sin(way + k * 0.9) * side], mid = [(u + tip[0]) / 2, (v + tip[1]) / 2];
      d += `M${u.toFixed(0)} ${v.toFixed(0)}L${tip.map(n => n.toFixed(0)).join(' ')}`;
      // From the middle of each twig go two smaller ones, a third as long, 0.8 radians to either
      // side of it.
      for (const q of [-0.8, 0.8]) d += `M${mid.map(n => n.toFixed(0)).join(' ')}l${(Math.cos(way + k * 0.9 + q) * side * 0.34).toFixed(0)} ${(Math.sin(way + k * 0.9 + q) * side * 0.34).toFixed(0)}`;
    }
  }
  // The whole fern is one path, drawn first broad and faint, then fine and bright. As a single
  // path its crossing twigs don't add up to brighter spots.
  p.path(d, 'none', { stroke: '#BFF4F0', strokeWidth: 9, strokeLinecap: 'round', opacity: 0.2 });
  p.path(d, 'none', { stroke: '#F4FFFF', strokeWidth: 3, strokeLinecap: 'round', opacity: 0.9 });
}

// The coat that the old Listener sold: green wool, and deep pockets.
const green = { base: '#2F7A52', dark: '#0C3A36', light: '#6CB87E', weave: 'knit' };
/**
 * The pocket's outline is shared: the cloth and its shadow are cut from it, and both scenes clip
 * to it. The mouth's five points appear again, slightly shifted, in pocketSeams(), so a change
 * here has to be made there too.
 */
const pocket = [[424, 660, 'c'], [600, 716], [810, 734], [1020, 716], [1196, 660, 'c'], [1210, 900], [1190, 1180], [1120, 1270], [810, 1300], [500, 1270], [430, 1180], [410, 900]];

/** The coat's front from near, and what looks out of its pocket, or is put into it. */
function coatPocket(s, holds) {
  const { p } = s;
  s.ground(() => {
    cloth(p, green, [[-40, -40, 'c'], [1660, -40, 'c'], [1660, 1960, 'c'], [-40, 1960, 'c']], { from: [200, 0], to: [1300, 1500], rim: false, width: 24, soft: 40, shades: [[[1180, -40], [1660, -40], [1660, 1960], [1340, 1960], [1240, 900]]], folds: [[[330, -40], [370, 420], [330, 1000]], [[1290, -40], [1250, 500], [1300, 1100]]] });
    p.path('M0 0H1620V1920H0Z', p.radial(810, 760, 1100, [0, '#9CF0DC', 0.34], [0.5, '#2F7A6A', 0], [1, '#06201E', 0.6]));
  });
  p.fill([[440, 640, 'c'], [810, 560], [1180, 640, 'c'], [1150, 780], [470, 780]], '#0A2A2A');
  // What the pocket holds is drawn between its dark opening and its front, so the front hides
  // whatever lies below the mouth. Anything meant to show on the wool has to be drawn after
  // coatPocket() returns.
  holds();
  p.group({ opacity: 0.55 }, () => p.fill(pocket.map(([x, y, c]) => [x + 16, y + 26, c]), '#05201E', { blur: 14 }));
  cloth(p, { ...green, base: '#3A8A5C' }, pocket, { from: [440, 660], to: [1200, 1280], rim: false, width: 26, soft: 30, shades: [[[1060, 700], [1230, 640], [1230, 1300], [1000, 1300]], [[440, 1180], [800, 1240], [1190, 1180], [1150, 1320], [450, 1320]]], folds: [[[470, 720], [540, 900], [500, 1100]], [[1140, 720], [1080, 900], [1130, 1120]], [[620, 760], [600, 860], [630, 960]]] });
}

/** The pocket's seams, over whatever light or shade lies on it. */
function pocketSeams(p) {
  // The hem is built from three strokes: a broad dark one 6 lower as shade, the wool, and a thin
  // light one 10 higher. It is kept apart from coatPocket() because the callers first lay light or
  // folds on the front, which would otherwise cover the stitches.
  for (const [tone, width, lift] of [['#0C3A36', 40, 6], ['#4A9C6A', 30, 0], ['#9CDCA4', 7, -10]]) p.stroke([[424, 662 + lift], [600, 718 + lift], [810, 736 + lift], [1020, 718 + lift], [1196, 662 + lift]], tone, width);
  p.path('M446 722L440 900Q444 1160 476 1196Q520 1246 810 1262Q1100 1246 1146 1196Q1176 1160 1180 900L1172 722', 'none', { stroke: '#E8C890', strokeWidth: 8, strokeDasharray: '26 17', strokeLinecap: 'round' });
}

/** The glass apple in the pocket of the coat: it's so cold that it burns. */
function coldPocket(s) {
  const { p } = s, random = dice(6);
  coatPocket(s, () => {
    p.glow(800, 600, 620, 560, '#DCFFE4', 0.4);
    p.group({ transform: 'translate(800 640) scale(2.1) rotate(-9)' }, () => apple(p, [0, 0], 130));
  });
  // The front has just covered the lower part of the apple, so its shine has to be laid on the
  // cloth afresh, and the clip ends it at the pocket's edge.
  p.inside(pocket, () => {
    // Its light comes through the wool.
    p.glow(800, 830, 330, 290, '#D8FFE6', 0.75); p.glow(800, 800, 200, 170, '#FFF4C0', 0.6);
  });
  pocketSeams(p);
  p.inside(pocket, () => {
    // Five ferns start along the mouth and grow downwards; the other four start at the sides and
    // the foot and turn inwards. The angles are in radians with y pointing down, so 1.5 is nearly
    // straight down and -1 is up to the right. They come after the seams, which freeze over too.
    for (const [x, y, angle, long, bow] of [[500, 700, 1.5, 330, -0.5], [640, 736, 1.95, 420, 0.5], [790, 744, 1.5, 500, -0.25], [920, 738, 1.1, 400, -0.5], [1090, 704, 1.5, 380, 0.5], [430, 1010, -0.1, 230, 0.6], [1190, 1090, 3.3, 270, -0.5], [570, 1270, -1, 250, -0.5], [960, 1290, -1.9, 230, 0.5]]) fern(p, [x, y], angle, long, bow);
  });
  p.stroke([[430, 648], [600, 706], [810, 724], [1020, 706], [1190, 648]], '#F4FFFF', 9, { opacity: 0.8, strokeDasharray: '2 15' });
  // toFixed() gives a string, and the plus sign turns it back into a number after rounding.
  for (let i = 0; i < 60; i++) { const x = 420 + random() * 780, y = 560 + random() * 640, r = 2 + random() * 4; p.ellipse(+x.toFixed(0), +y.toFixed(0), +r.toFixed(1), +r.toFixed(1), '#FFFFFF', { opacity: 0.85 }); }
  // Cold sinks.
  for (const [x, k] of [[560, 1], [1010, -1]]) p.moves('waft', [x, 700], 6 + k, () => p.brush([[x, 690], [x - 40 * k, 830], [x + 30 * k, 980], [x - 50 * k, 1150], [x + 10, 1330]], '#E8FFFC', 110, t => (0.3 + t) * (1 - t) ** 0.5, { opacity: 0.24, blur: 16 }));
  s.shine('breathes', 800, 620, 420, 360, '#F4FFE0', 0.4);
  s.sink('#06201E', 0.72);
}

/** Her hand is in it, up to the sleeve, and has company: a spoon from an inn. */
function handInPocket(s) {
  const { p } = s;
  coatPocket(s, () => {
    spoon(p, [575, 620], 1.5, 171, 3);
    // The sleeve's end, at 760 to 800, lies below the pocket's mouth, which is at 734 in the
    // middle, so the front hides the cut and the arm seems to go in. The spoon is drawn before it
    // and stands behind.
    const sleeve = [[1010, -60, 'c'], [1440, -60, 'c'], [1400, 180], [1230, 470], [1120, 760, 'c'], [760, 800, 'c'], [800, 560], [900, 250]];
    p.group({ opacity: 0.6 }, () => p.fill(sleeve.map(([x, y, c]) => [x - 34, y + 22, c]), '#05201E', { blur: 24 }));
    cloth(p, { ...green, base: '#3F9464' }, sleeve, { from: [860, 100], to: [1330, 420], rim: false, width: 24, soft: 26, shades: [[[1330, -60], [1460, -60], [1420, 200], [1250, 480], [1140, 800], [1030, 800], [1110, 480], [1240, 220]]], folds: [[[900, 300], [1030, 330], [1170, 290]], [[850, 440], [980, 500], [1130, 470]], [[1020, 40], [1130, 150], [1280, 150]], [[820, 590], [930, 630], [1040, 610]]] });
    p.stroke([[1008, -60], [900, 250], [800, 560], [764, 760]], '#B4F0BC', 9, { opacity: 0.75 });
    p.stroke([[792, 600], [960, 660], [1166, 620]], '#0C3A36', 12, { opacity: 0.8 });
    p.stroke([[796, 590], [960, 648], [1170, 606]], '#E8C890', 6, { strokeDasharray: '22 15', strokeLinecap: 'round' });
  });
  p.inside(pocket, () => {
    // A fist lifts the wool.
    p.fill([[700, 800], [1090, 790], [1120, 960], [1060, 1120], [880, 1170], [720, 1110], [670, 960]], '#05201E', { opacity: 0.5, blur: 30, transform: 'translate(26 34)' });
    // The hand itself is never drawn. A blurred dark shape, shifted down and to the right, and
    // this paler one a little higher make the wool bulge, and the folds run away from them.
    p.fill([[710, 790], [1080, 780], [1090, 930], [1020, 1060], [880, 1100], [750, 1050], [690, 930]], '#6CC088', { opacity: 0.45, blur: 40 });
    for (const fold of [[[700, 1000], [620, 1060], [560, 1170]], [[800, 1110], [770, 1170], [740, 1230]], [[1000, 1090], [1040, 1150], [1060, 1220]]]) p.brush(fold, '#0C3A36', 22, undefined, { opacity: 0.55, blur: 3 });
    p.ellipse(900, 740, 260, 46, '#05201E', { opacity: 0.4, blur: 20 });
  });
  pocketSeams(p);
  s.sink('#06201E', 0.72);
}

/** Letters that stand in a bundle, with a ribbon round it; the point is in the middle of its foot. */
function bundle(p, [x, y], wide, high, angle, ribbon, seed) {
  const random = dice(seed), paper = ['#F2E4CC', '#FFF8E6', '#E8D6BE'], w = wide / 2;
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    // The sheets go from the back, k = 7, to the front. Each one behind is nine units higher and
    // three further right, plus a random bit, so for high = 250 the last rises to between 313 and
    // 323. They run on 60 units below the point, where the hatbox covers them.
    for (let k = 7; k > 0; k--) { const lean = (random() - 0.5) * 14, up = high + k * 9 + random() * 10; p.path(`M${-w + k * 3} 60L${(-w + k * 3 + lean).toFixed(0)} ${(-up).toFixed(0)}L${(w + k * 3 + lean).toFixed(0)} ${(-up + lean * 0.5).toFixed(0)}L${w + k * 3} 60Z`, paper[k % 3], { stroke: '#8A665E', strokeWidth: 2.4 }); }
    p.path(`M${-w} 60V${-high}H${w}V60Z`, p.linear(-w, -high, w, 60, [0, '#FFFDF2'], [0.6, '#FAECD2'], [1, '#D8BCA4']), { stroke: '#8A665E', strokeWidth: 2.4 });
    // The writing takes 0.56 of the width to leave room for the stamp: on an envelope 260 wide it
    // runs from -106 to about 40, and the stamp begins at 64.
    scrawl(p, [-w + 24, -high + 62], wide * 0.56, 3, 40, '#4A3A62', 4, seed, 0.7);
    // His stamps have a ship.
    p.path(box(w - 66, -high + 16, 50, 60), '#5E86B0', { stroke: '#FFFFFF', strokeWidth: 5, strokeDasharray: '5 4' }); p.path(`M${w - 56} ${-high + 56}H${w - 26}L${w - 32} ${-high + 66}H${w - 50}ZM${w - 41} ${-high + 24}L${w - 28} ${-high + 52}H${w - 41}Z`, '#FFFFFF');
    // The ribbon goes round at three tenths of the height, with a dark stroke below it and a thin
    // half-clear gleam above.
    for (const [tone, width, lift] of [['#3A1024', 32, 3], [ribbon, 26, 0], ['#FFFFFF', 4, -7]]) p.path(`M${-w - 3} ${-high * 0.3 + lift}H${w + 3}`, 'none', { stroke: tone, strokeWidth: width, opacity: tone === '#FFFFFF' ? 0.5 : 1 });
  });
}

/** A lady's hat with a feather; the point is the middle of its brim. */
function featheredHat(p, [x, y], size, angle) {
  const [dark, felt, lit] = ['#1A0A20', '#4E2048', '#B0709C'];
  p.group({ transform: `translate(${x} ${y}) rotate(${angle}) scale(${size})` }, () => {
    p.ellipse(20, 60, 350, 76, '#0C0410', { opacity: 0.6, blur: 14 });
    p.fill([[-340, 6], [-200, -56], [0, -70], [210, -50], [344, 16], [240, 72], [0, 92], [-230, 68]], p.linear(-340, -60, 340, 90, [0, lit], [0.35, felt], [1, dark]));
    p.stroke([[-336, 10], [-220, 66], [0, 88], [230, 68], [338, 20]], '#D89CC4', 6, { opacity: 0.8 });
    p.fill([[-176, 0, 'c'], [-168, -130], [-110, -196], [0, -186], [110, -200], [166, -130], [178, 0, 'c'], [0, 34]], p.linear(-176, -100, 178, 0, [0, lit], [0.3, felt], [1, dark]));
    p.brush([[-96, -190], [0, -150], [96, -194]], dark, 26, undefined, { opacity: 0.7 });
    // The band comes after the crown and brim, and covers the line where they join.
    p.fill([[-180, -50, 'c'], [0, -16], [181, -50, 'c'], [180, 6, 'c'], [0, 40], [-178, 6, 'c']], p.linear(-180, 0, 180, 0, [0, '#FF9C8C'], [0.4, '#C8364A'], [1, '#5A0E2A']));
    const quill = [[120, -10], [210, -120], [330, -210], [470, -250]];
    // The feather is 0.62 of its full width at the root, full a little before the middle, and 0.25
    // at the tip. The cap at 1 matters: beyond it the sine turns negative, and a negative number
    // to the power of 0.6 is NaN.
    p.brush(quill, '#E8C4D8', 130, t => 0.25 + 0.75 * Math.sin(Math.PI * Math.min(1, t * 0.9 + 0.1)) ** 0.6);
    // The barbs don't read the quill's points but follow a formula close to its curve, with the
    // same ends: (120, -10) for t = 0 and (470, -250) for t = 1. Whoever bends the quill must fit
    // this as well.
    for (let t = 0.12; t < 0.96; t += 0.07) { const u = 120 + 350 * t, v = -10 - 240 * t ** 0.72; p.path(`M${u.toFixed(0)} ${v.toFixed(0)}l${(46 + 20 * t).toFixed(0)} ${(-34 + 50 * t).toFixed(0)}M${u.toFixed(0)} ${v.toFixed(0)}l${(8 - 20 * t).toFixed(0)} -56`, 'none', { stroke: '#8A4A78', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.6 }); }
    p.stroke(quill, '#FFF4FA', 6);
  });
}

/** All that Rowan has written to his father, in a hatbox by the fire. */
function hatbox(s) {
  const { p } = s;
  s.place('cottage/parlour.svg', { zoom: 1.8, at: [1010, 1230], blur: 8, dark: 0.1 });
  s.ground(() => {
    p.path('M0 1010H1620V1920H0Z', p.linear(0, 1010, 0, 1700, [0, '#8E3A48'], [0.3, '#5E2038'], [1, '#22081E']));
    // The carpet's rows grow towards the viewer: the diamonds stand 250, 320 and 390 apart and get
    // larger. The middle row is shifted by half a step, so that they interlock.
    for (let k = -6; k <= 6; k++) for (const row of [0, 1, 2]) { const y = 1080 + row * 130, step = 250 + row * 70, x = 810 + (k + (row % 2) / 2) * step; p.path(`M${x} ${y - 30 - row * 7}L${x + 64 + row * 16} ${y}L${x} ${y + 30 + row * 7}L${x - 64 - row * 16} ${y}Z`, k % 2 ? '#4A6A78' : '#C87A5A', { opacity: 0.35 }); }
    p.glow(420, 1070, 760, 230, '#FFB060', 0.55);
  });
  p.ellipse(800, 1230, 470, 90, '#14040E', { opacity: 0.7, blur: 20 });
  p.ellipse(760, 720, 390, 108, p.linear(370, 0, 1150, 0, [0, '#3A1428'], [1, '#8A4A50']));
  const bundles = [[520, 730, 260, 250, -12, '#D8404C', 3], [1000, 730, 260, 250, 11, '#5E86B0', 5], [750, 724, 290, 330, -2, '#D8A03A', 7], [580, 810, 280, 190, -6, '#6AA07A', 8], [930, 806, 290, 220, 5, '#8A6AB0', 11]];
  // The clip is open above and ends below at the curve of the box's front rim, so letters stick
  // out at the top but never hang over the front. The list runs from the back to the front, and
  // what follows x and y is handed on to bundle() in its order.
  p.inside(`M0 0H1620V720H1150Q1150 828 760 828T370 720H0Z`, () => bundles.forEach(([x, y, ...rest]) => bundle(p, [x, y], ...rest)));
  // The box has the stripes of a good shop.
  p.path('M370 720Q370 828 760 828T1150 720V1130Q1150 1260 760 1260T370 1130Z', p.linear(370, 0, 1150, 0, [0, '#FFF0DC'], [0.3, '#F6DCC8'], [0.8, '#B88A94'], [1, '#7A5068']));
  p.inside('M370 720Q370 828 760 828T1150 720V1130Q1150 1260 760 1260T370 1130Z', () => {
    // The stripes are spaced evenly by angle around a round box, so they crowd together and thin
    // out towards the sides. The middle one, i = 7, stands near x = 759, is 38 wide and drops 104;
    // the first, at a = -1.5, stands near 371, is about 6 wide and drops 7. The drop makes their
    // ends follow the curve of the rim.
    for (let i = 0; i < 15; i++) { const a = -1.5 + i * 0.214, x = 760 + Math.sin(a) * 390, w = 34 * Math.cos(a) + 4, drop = Math.cos(a) * 104; p.path(`M${(x - w / 2).toFixed(0)} ${(716 + drop).toFixed(0)}V${(1140 + drop).toFixed(0)}H${(x + w / 2).toFixed(0)}V${(716 + drop).toFixed(0)}Z`, '#B84A62', { opacity: 0.72 }); }
    p.path('M370 1060Q370 1190 760 1190T1150 1060V1280H370Z', '#2A0A20', { opacity: 0.22 });
    p.glow(420, 980, 220, 330, '#FFC070', 0.6);
  });
  // The rim repeats the curve used for the clip and the front, and hides the edge where they meet.
  // All of these have to be changed together.
  for (const [tone, width, lift] of [['#7A5068', 18, 4], ['#FFF4E4', 9, 0]]) p.path(`M370 ${720 + lift}Q370 ${828 + lift} 760 ${828 + lift}T1150 ${720 + lift}`, 'none', { stroke: tone, strokeWidth: width });
  featheredHat(p, [950, 1256], 0.8, 6);
  s.shine('flickers', 330, 860, 620, 620, '#FFB468', 0.34);
  s.sink('#1A0616', 0.72);
}

/**
 * Each entry hands over its function uncalled. The function takes the stage s, whose p does the
 * drawing, and sets up its own random numbers where it needs them, so the pictures don't depend on
 * the order in which they are drawn.
 */
export const keepsakes = {
  // He keeps them by the month.
  'orchard/kept': { draw: tinOfLetters },
  // There was a loose board under the cot, and the book was under that.
  'orchard/board': { draw: looseBoard },
  // A page that he'd read so often that it fell open by itself.
  'orchard/pages': { draw: ringedPages },
  // It was so cold that it burned you through your shirt.
  'orchard/pocket': { draw: coldPocket },
  // You put your hands into your pockets, where they'll have company.
  'orchard/company': { draw: handInPocket },
  // They were in a hatbox, under a hat.
  'cottage/hatbox': { draw: hatbox },
  // "The last summer everyone waved."
  'cottage/waved': { draw: photographsBack },
  // She'd put it in her glove.
  'cottage/listens': { draw: listeningGlove },
};
