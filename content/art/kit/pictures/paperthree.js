// The days after Saltmere has burned its furniture: what is written and washed up there, from near.
import { dice } from '../curve.js';
import { soup } from '../things.js';
import { scrawl, word } from './glimpses.js';
import { steam } from './kindling.js';
import { lettering } from './ovenlight.js';
import { openLog, pencil } from './overdue.js';
import { glints } from './water.js';

const lead = '#3A3458', mutual = ['#8AA4D8', '#34508E', '#16204A'];

/** The door of the oven, which is the only table in the town, with the morning on it. */
function ironTable(s) {
  const { p } = s, random = dice(3);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1300, 1500, [0, '#A88A94'], [0.35, '#6A5878'], [1, '#2A2040']));
    for (let i = 0; i < 90; i++) { const x = random() * 1620, y = random() * 1500, r = 6 + random() * 40; p.ellipse(x, y, r * 1.6, r * 0.8, i % 2 ? '#C8A0A0' : '#2E2444', { opacity: 0.12, blur: 5 }); }
    for (let i = 0; i < 26; i++) { const x = random() * 1500, y = random() * 1400; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}l${(40 + random() * 110).toFixed(0)} ${(random() * 30 - 20).toFixed(0)}`, 'none', { stroke: i % 2 ? '#F0D0C4' : '#241A38', strokeWidth: 3, opacity: 0.4 }); }
    p.path('M262 -20V1940M1358 -20V1940', 'none', { stroke: '#2A1E3C', strokeWidth: 10, opacity: 0.8 }); p.path('M270 -20V1940M1366 -20V1940', 'none', { stroke: '#D8B8B8', strokeWidth: 4, opacity: 0.6 });
    for (let y = 70; y < 1500; y += 170) for (const x of [300, 1320]) { p.ellipse(x + 4, y + 7, 22, 22, '#1E1630', { opacity: 0.6 }); p.ellipse(x, y, 20, 20, '#7A6684'); p.ellipse(x - 5, y - 6, 10, 9, '#F4D8CC'); }
  });
}

/** A sheet of paper about the point, whose back has been empty for twenty years; what stands on its front shows through. */
function oldSheet(p, [x, y], [w, h], angle, draw) {
  const random = dice(20), edge = `M${-w / 2} ${-h / 2}Q0 ${-h / 2 - 12} ${w / 2} ${-h / 2 + 4}L${w / 2 + 6} ${h / 2}Q0 ${h / 2 + 10} ${-w / 2 - 4} ${h / 2 - 4}Z`;
  p.group({ transform: `translate(${x} ${y}) rotate(${angle})` }, () => {
    p.path(edge, '#140C24', { opacity: 0.6, blur: 18, transform: 'translate(20 30)' });
    p.path(edge, p.linear(-w / 2, -h / 2, w / 2, h / 2, [0, '#FFFDF0'], [0.5, '#FBEFD6'], [1, '#DCC0A4']));
    p.inside(edge, () => {
      for (let line = -h / 2 + 130; line < h / 2 - 60; line += 92) { let text = ''; for (let u = -w / 2 + 90; u < w / 2 - 160;) { const [d, next] = word([u, line], 2 + Math.floor(random() * 5), 26, random); text += d; u = next; } p.path(text, 'none', { stroke: '#B8988C', strokeWidth: 5, opacity: 0.2, transform: 'scale(-1 1)' }); }
      // It has been folded in four.
      p.path(`M-6 ${-h / 2}L4 ${h / 2}M${-w / 2} -4L${w / 2} 8`, 'none', { stroke: '#A88A84', strokeWidth: 7, opacity: 0.4 }); p.path(`M2 ${-h / 2}L12 ${h / 2}M${-w / 2} 3L${w / 2} 15`, 'none', { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.8 });
      for (const [u, v, r] of [[-w * 0.36, h * 0.3, 60], [w * 0.4, -h * 0.34, 44]]) p.ellipse(u, v, r * 1.3, r, '#D0A88A', { opacity: 0.25, blur: 8 });
    });
    draw();
  });
}

/** Somebody's name: a large letter, and two words of small ones. */
function signature(p, [x, y], letters, size, width, lean, seed) {
  const random = dice(seed), [first, from] = word([0, 0], 1, size * 1.9, random), [rest, to] = word([from - size * 1.5, 0], letters, size, random), [last] = word([to, 0], Math.ceil(letters * 0.8), size, random);
  p.group({ transform: `translate(${x} ${y}) rotate(${lean / 4}) skewX(${-lean})` }, () => p.path(first + rest + last, 'none', { stroke: lead, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' }));
}

/** Six names, one beneath the other. The last is the smallest, and goes through the paper. */
function sixNames(p) {
  for (const [x, y, letters, size, width, lean, seed] of [[-330, -390, 5, 52, 9, 8, 3], [-300, -220, 6, 44, 10, -4, 11], [-340, -50, 5, 60, 9, 14, 7], [-290, 120, 6, 40, 7, 18, 19], [-320, 280, 4, 46, 9, 4, 28], [-250, 410, 4, 24, 10, 0, 9]]) signature(p, [x, y], letters, size, width, lean, seed);
  p.path('M-270 168C-60 136 160 190 330 142C250 186 180 180 120 178', 'none', { stroke: lead, strokeWidth: 6, strokeLinecap: 'round' });
  // One sees the iron there.
  p.fill([[-66, 410, 'c'], [4, 390], [94, 386, 'c'], [38, 412], [-26, 420]], '#1E1430'); p.path('M-66 410Q4 384 94 386', 'none', { stroke: '#FFFFFF', strokeWidth: 7 });
  p.fill([[-16, 418, 'c'], [46, 408, 'c'], [60, 452, 'c']], '#F4E0C4'); p.path('M-16 418L60 452L46 408', 'none', { stroke: '#A88A84', strokeWidth: 5, strokeLinejoin: 'round' });
}

/** What lies on the iron has the morning on it, too. */
function inTheMorning(s) {
  s.shine('breathes', 560, 360, 760, 620, '#FFE6BC', 0.3);
  s.sink('#1A1028', 0.8);
}

/** They have all signed. */
function signed(s) {
  ironTable(s);
  oldSheet(s.p, [800, 610], [900, 1420], -3, () => sixNames(s.p));
  inTheMorning(s);
}

/** The pencil of an insurance company: its name is on it, in gold. */
function mutualPencil(p, at, angle, size) {
  p.group({ transform: `translate(${at[0]} ${at[1]}) rotate(${angle}) scale(${size})` }, () => {
    pencil(p, [0, 0], 0, 420, mutual);
    for (const [dy, tone, width] of [[1.5, '#0C1434', 4], [0, '#FFD878', 3.4]]) lettering(p, 'NORTHERN MUTUAL', [176, -12 + dy], 24, tone, width, { step: 1.62 });
  });
}

/** He gives you his pencil. It's wet from his hand. */
function hisPencil(s) {
  const { p } = s, random = dice(8);
  ironTable(s);
  oldSheet(p, [790, 640], [960, 1340], 4, () => {});
  mutualPencil(p, [430, 910], -38, 1.56);
  for (let i = 0; i < 13; i++) { const t = 0.16 + random() * 0.2, r = 5 + random() * 8, x = 430 + 774 * t + (random() - 0.5) * 66, y = 910 - 605 * t + (random() - 0.5) * 66; p.ellipse(x, y, r, r * 0.86, '#BCD4F8', { opacity: 0.8 }); p.ellipse(x - r * 0.3, y - r * 0.3, r * 0.36, r * 0.3, '#FFFFFF'); }
  inTheMorning(s);
}

/** The purser has been a witness, across the top, and on the iron as well. */
function witnessed(s) {
  const { p } = s, at = [810, 850], angle = -3, name = tone => lettering(p, 'HESTER PELL', [-486, -566], 110, tone, 16, { step: 1.31 });
  ironTable(s);
  p.group({ transform: `translate(${at[0]} ${at[1]}) rotate(${angle})` }, () => name('#D8CCE0'));
  oldSheet(p, at, [690, 1330], angle, () => {
    p.inside('M-345 -670H345V670H-345Z', () => name(lead));
    signature(p, [-290, -330], 9, 28, 6, 6, 4); signature(p, [-290, -250], 8, 28, 6, 6, 15);
    p.group({ transform: 'translate(-60 130) scale(0.6)' }, () => sixNames(p));
  });
  mutualPencil(p, [1010, 700], 66, 0.74);
  inTheMorning(s);
}

/** A soup plate with its blue rim, from the side and a little from above. */
function soupPlate(p, [x, y], r) {
  p.path(`M${x - r} ${y}Q${x - r * 0.6} ${y + r * 0.42} ${x - r * 0.4} ${y + r * 0.44}H${x + r * 0.4}Q${x + r * 0.6} ${y + r * 0.42} ${x + r} ${y}Z`, p.linear(x - r, 0, x + r, 0, [0, '#FFFFFF'], [0.4, '#D8C8D4'], [1, '#7A6890']));
  p.ellipse(x, y, r, r * 0.27, p.linear(x - r, 0, x + r, 0, [0, '#FFFFFF'], [0.6, '#F0E4E4'], [1, '#B8A4BC']));
  p.ellipse(x, y, r * 0.93, r * 0.24, 'none', { stroke: '#3E6FA4', strokeWidth: r * 0.03 });
  p.ellipse(x, y + r * 0.03, r * 0.7, r * 0.165, p.linear(0, y - r * 0.1, 0, y + r * 0.2, [0, '#A894B4'], [1, '#F4ECF0']));
}

/** The tap of the cottage's kitchen, which bends over to the left. */
function brassTap(p) {
  const brass = [[0, '#7A4A2E'], [0.2, '#F8D890'], [0.42, '#D89C4C'], [0.75, '#7A4A34'], [1, '#C88A54']];
  p.path('M726 486H814V640H726Z', p.linear(726, 0, 814, 0, ...brass));
  const pipe = (width, tone, dx = 0) => p.path(`M${770 + dx} 560V330Q${770 + dx} 232 ${660 + dx} 232T${550 + dx} 340V410`, 'none', { stroke: tone, strokeWidth: width, strokeLinecap: 'butt' });
  pipe(74, '#5A3028'); pipe(62, '#C88A48'); pipe(30, '#F0BC6C', -8); pipe(10, '#FFF6D0', -16);
  p.path('M500 396H600V446H500Z', p.linear(500, 0, 600, 0, ...brass)); p.path('M690 536H850V580H690Z', p.linear(690, 0, 850, 0, ...brass)); p.path('M670 620H870Q884 650 870 668H670Q656 650 670 620Z', p.linear(660, 0, 880, 0, ...brass));
  p.path('M850 558H930', 'none', { stroke: '#7A4A2E', strokeWidth: 30 }); p.path('M850 552H930', 'none', { stroke: '#F0BC6C', strokeWidth: 13 });
  for (const a of [0, 60, 120]) p.group({ transform: `translate(946 558) rotate(${a})` }, () => { p.path('M-64 0H64', 'none', { stroke: '#6A3A2A', strokeWidth: 30, strokeLinecap: 'round' }); p.path('M-62 -4H62', 'none', { stroke: '#E8B060', strokeWidth: 17, strokeLinecap: 'round' }); });
  p.ellipse(946, 558, 28, 28, '#FFF4E4', { stroke: '#8A5434', strokeWidth: 6 });
}

/** The tap runs into a soup plate that has been clean for some time. */
function runningTap(s) {
  const { p } = s, random = dice(17);
  s.ground(() => {
    p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 1620, 900, [0, '#8A5A5C'], [0.5, '#5E3C58'], [1, '#33203F']));
    for (let row = 0; row < 8; row++) for (let x = -20; x < 1620; x += 152) p.path(`M${x} ${20 + row * 128}h146v122h-146Z`, ['#A8746C', '#9A6A6C', '#8E5E68', '#B48274'][Math.floor(random() * 4)], { opacity: 0.42 });
    // The window over the sink, with the night in it.
    p.path('M560 -20H1290V470H560Z', '#4A2A3C'); p.path('M596 -20H1254V430H596Z', p.linear(0, 0, 0, 430, [0, '#14164A'], [0.7, '#3E3A82'], [1, '#6E5E9C']));
    for (let i = 0; i < 40; i++) { const r = 1.5 + random() * 2.5; p.ellipse(610 + random() * 630, random() * 330, r, r, '#FFF4E0', { opacity: +(0.4 + random() * 0.5).toFixed(2) }); }
    p.path('M596 372H1254V430H596Z', '#1E2058'); p.path('M925 -20V430M596 190H1254', 'none', { stroke: '#6A3E48', strokeWidth: 22 }); p.path('M918 -20V430M596 183H1254', 'none', { stroke: '#D89A7C', strokeWidth: 5, opacity: 0.8 });
    p.path('M540 440H1310V486H540Z', p.linear(0, 440, 0, 486, [0, '#F0B48A'], [0.3, '#A8685C'], [1, '#4A2A3C']));
  });
  s.shine('flickers', 250, 700, 760, 760, '#FFA85C', 0.4);
  // Those that are done lean on one another.
  for (let i = 0; i < 5; i++) { const x = 1130 + i * 38; p.group({ transform: `translate(${x} 810) rotate(12)` }, () => { p.ellipse(8, 6, 70, 176, '#1E1230', { opacity: 0.4, blur: 6 }); p.ellipse(0, 0, 64, 172, p.linear(-64, 0, 64, 0, [0, '#FFFFFF'], [0.6, '#E0D0D8'], [1, '#8E7A9C'])); p.ellipse(0, 0, 56, 158, 'none', { stroke: '#3E6FA4', strokeWidth: 5 }); p.ellipse(4, 0, 40, 120, '#D0BCCC', { opacity: 0.7 }); }); }
  // The sink, of stone.
  p.path('M0 950H1620V1920H0Z', p.linear(0, 950, 0, 1500, [0, '#C8A8A8'], [0.1, '#8A7088'], [0.5, '#54406A'], [1, '#1E1432']));
  p.ellipse(770, 1090, 620, 130, '#2A1C40'); p.ellipse(770, 1104, 590, 118, p.linear(0, 990, 0, 1220, [0, '#3A2A54'], [1, '#8A80B4']));
  p.path('M150 1090A620 130 0 0 0 1390 1090', 'none', { stroke: '#F4D4C0', strokeWidth: 12, opacity: 0.9 });
  p.group({ transform: 'translate(118 0)' }, () => {
    brassTap(p);
    soupPlate(p, [570, 1040], 260);
    water(p, random);
  });
  s.sink('#1A1028', 0.8);
}

/** Water from the tap into the plate. */
function water(p, random) {
  p.ellipse(560, 1046, 184, 42, p.linear(376, 0, 744, 0, [0, '#FFFFFF', 0.9], [0.5, '#A8C4EC', 0.8], [1, '#6E84C4', 0.8]));
  p.moves('ripple', [552, 1046], 1.4, () => { for (const r of [170, 118, 70]) p.ellipse(552, 1046, r, r * 0.23, 'none', { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.8 }); });
  p.fill([[522, 446, 'c'], [580, 446, 'c'], [574, 640], [570, 860], [584, 1040, 'c'], [520, 1040, 'c'], [532, 860], [528, 640]], p.linear(520, 0, 584, 0, [0, '#FFFFFF', 0.95], [0.3, '#BCD4F8', 0.75], [0.65, '#7A94D0', 0.7], [1, '#F4F8FF', 0.95]));
  p.moves('swing', [552, 446], 0.7, () => { for (const [x, from, to] of [[540, 470, 760], [562, 560, 960], [536, 800, 1000]]) p.brush([[x, from], [x + 3, (from + to) / 2], [x - 2, to]], '#FFFFFF', 9, undefined, { opacity: 0.9 }); });
  for (let i = 0; i < 40; i++) { const a = Math.PI * (1 + random()), r = 40 + random() * 130, size = 3 + random() * 8; p.ellipse(552 + Math.cos(a) * r, 1030 + Math.sin(a) * r * 0.7, size, size * 1.2, '#E4F0FF', { opacity: 0.9 }); }
}

/** A keeper signs for her night. One bowl is still full, and far out there's a light. */
function lastEntry(s) {
  const { p } = s, random = dice(17);
  s.ground(() => {
    p.path('M0 0H1620V480H0Z', p.linear(0, 0, 0, 400, [0, '#14124A'], [0.6, '#3A3488'], [1, '#8A6EB0'])); p.path('M0 396H1620V700H0Z', p.linear(0, 396, 0, 640, [0, '#6A5CA8'], [0.2, '#3A3684'], [1, '#14143E']));
    for (let i = 0; i < 90; i++) { const r = 1.5 + random() * 3; p.ellipse(random() * 1620, random() * 340, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.7).toFixed(2) }); }
    glints(p, [408, 600], 40, ['#B8B0E8', '#5A54A4', '#FFDCA0'], 12);
    for (const [y, w] of [[412, 30], [426, 50], [444, 38], [466, 66], [494, 50]]) p.brush([[610 - w / 2, y], [610, y - 2], [610 + w / 2, y]], '#FFD890', 6, undefined, { opacity: 0.8 });
  });
  s.shine('breathes', 610, 384, 96, 88, '#FFE6A8', 0.95); p.ellipse(610, 384, 8, 8, '#FFFDF0');
  // The frame of the lantern's glass, and the shelf below it.
  for (const x of [300, 960]) { p.path(`M${x} -20h40v640h-40Z`, p.linear(x, 0, x + 40, 0, [0, '#1A1438'], [0.7, '#4A3A68'], [1, '#E0A878'])); }
  p.path('M0 600H1620V1920H0Z', p.linear(0, 600, 1200, 1700, [0, '#A86A58'], [0.4, '#7E4650'], [1, '#2A1634'])); p.path('M0 596H1620V616H0Z', p.linear(0, 0, 1620, 0, [0, '#C88A74'], [1, '#FFE6B4']));
  for (const [y, w] of [[690, 4], [810, 5], [960, 6], [1150, 8]]) p.stroke([[0, y], [600, y + 8], [1620, y - 6]], '#4A2438', w, { opacity: 0.5 });
  p.glow(1300, 640, 820, 520, '#FFDC94', 0.5);
  soup(p, [1090, 652], 1.3); p.group({ transform: 'translate(1080 604)' }, () => steam(p, [0, 0], 30));
  p.group({ transform: 'translate(850 1056) rotate(-3) scale(0.84 0.56)' }, () => {
    openLog(p);
    scrawl(p, [-350, -380], 800, 3, 132, '#4A4468', 8, 12, 0.4);
    scrawl(p, [-350, 60], 760, 1, 176, lead, 11, 5, 0.86); scrawl(p, [-350, 230], 760, 1, 176, lead, 11, 21, 0.5);
  });
  pencil(p, [874, 1178], -20, 240, ['#FFDC70', '#E8A03A', '#A8622A']);
  s.sink('#1A1030', 0.8);
}

export const paperThree = {
  // It says "Northern Mutual" on it, in gold.
  'oven/pencil': { draw: hisPencil },
  // Then you sign.
  'oven/six': { draw: signed },
  // So large that it's on the table as well.
  'oven/witnessed': { draw: witnessed },
  // He doesn't turn it off for a long time.
  'chairs/tap': { draw: runningTap },
  // "All in but one. Kettle on."
  'lighthouse/entry': { draw: lastEntry },
};
