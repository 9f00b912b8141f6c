// Places of full pictures that are seen from so near that no other drawing shows them.
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';

/** A rock to sit on, whose foot stands in what the tide has left. */
export function boulder(p) {
  const rock = { base: '#6E7686', dark: '#3A4054', light: '#A9B2C0' };
  cloth(p, rock, [[190, 1920, 'c'], [250, 1560, 'c'], [230, 1240, 'c'], [300, 1080, 'c'], [520, 1020], [800, 1040, 'c'], [1060, 1010], [1320, 1070, 'c'], [1400, 1230, 'c'], [1370, 1600, 'c'], [1440, 1920, 'c']], { from: [300, 1020], to: [1100, 1900], rim: false, soft: 2,
    shades: [[[230, 1240, 'c'], [480, 1140, 'c'], [800, 1170, 'c'], [1120, 1130, 'c'], [1400, 1230, 'c'], [1440, 1920, 'c'], [190, 1920, 'c']]],
    folds: [[[480, 1140], [520, 1340], [470, 1600]], [[800, 1170], [780, 1420], [840, 1700]], [[1120, 1130], [1160, 1400], [1110, 1640]]] });
  // The tide comes back.
  p.fill([[0, 1650, 'c'], [330, 1626], [700, 1662], [1100, 1630], [1620, 1654, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 1630, 0, 1920, [0, '#7F97A6'], [0.3, '#566E82'], [1, '#33465C']));
  for (const [x, y, w] of [[180, 1650, 300], [760, 1664, 260], [1120, 1640, 300], [420, 1720, 240], [900, 1740, 340], [300, 1800, 380], [1010, 1830, 300], [620, 1870, 260]]) p.brush([[x, y], [x + w / 2, y - 9], [x + w, y + 3]], '#DCE8EE', 11, undefined, { opacity: 0.55 });
}

/** The lighthouse door, with its step in front of it. */
export function doorstep(p) {
  const white = { base: '#D9D3CC', dark: '#8F8A98', light: '#F2EDE4' }, door = { base: '#2F7A72', dark: '#17484C', light: '#5FA89C' }, stone = { base: '#9A99A8', dark: '#5A5A70', light: '#C8C8D2' };
  p.path('M0 0H1620V1200H0Z', p.linear(0, 0, 1620, 0, [0, white.light], [0.4, white.base], [1, white.dark]));
  p.path('M0 0H1620V150Q810 190 0 150Z', p.linear(0, 0, 1620, 0, [0, '#B5524E'], [0.5, '#9C3F44'], [1, '#6B2B38']));
  for (let r = 0; r < 9; r++) for (let x = -60 + r % 2 * 130; x < 1620; x += 260) p.stroke([[x, 212 + r * 100], [x + 246, 212 + r * 100]], white.dark, 4, { opacity: 0.35 });
  p.path('M500 1060V470Q500 220 810 220T1120 470V1060Z', stone.dark);
  p.path('M530 1060V476Q530 252 810 252T1090 476V1060Z', p.linear(530, 250, 1090, 1000, [0, door.light], [0.4, door.base], [1, door.dark]));
  for (const x of [640, 750, 870, 980]) p.stroke([[x, 290], [x, 1060]], door.dark, 6, { opacity: 0.7 });
  for (const y of [430, 860]) p.path(`M530 ${y}H760V${y + 26}H530Z`, '#2A2438');
  p.ellipse(1044, 700, 17, 17, '#D9A95E');
  // It's hollow where people sit.
  cloth(p, stone, [[60, 1010, 'c'], [420, 1010], [620, 1030], [820, 1012], [1010, 1030], [1200, 1010], [1560, 1010, 'c'], [1600, 1230, 'c'], [20, 1230, 'c']], { fill: p.linear(0, 1000, 0, 1230, [0, stone.light], [0.6, stone.base], [1, stone.dark]), rim: false });
  p.path('M0 1230H1620V1920H0Z', p.linear(0, 1230, 0, 1920, [0, '#4E5266'], [0.08, '#7A7D90'], [1, '#4A4E66']));
  p.path('M0 1560H1620V1600H0Z', '#4A4E66');
  for (const [x, y, w] of [[560, 1680, 150], [1090, 1720, 190], [800, 1830, 230], [380, 1850, 170], [1290, 1850, 150]]) for (const k of [1, 0.5]) p.ellipse(x, y, w / 2 * k, w * 0.07 * k, 'none', { stroke: '#C9D6E6', strokeWidth: 4, opacity: 0.5 });
}

/** Fog over the harbour, and the far side of a green boat that lies at the quay. */
export function fog(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1000, [0, '#5B5E94'], [0.45, '#9A9CC4'], [0.62, '#B9BAD6'], [1, '#4E5486']));
  p.glow(1180, 250, 420, 240, '#FFE9B0', 0.4);
  for (const [x, y, w, h] of [[300, 420, 620, 90], [1120, 520, 700, 110], [560, 620, 760, 80], [1300, 330, 480, 70]]) p.ellipse(x, y, w / 2, h / 2, '#E4E4F4', { opacity: 0.45, blur: 26 });
  for (const [x, y, w] of [[180, 700, 260], [700, 730, 300], [1250, 712, 240], [420, 780, 340], [1060, 800, 300]]) p.stroke([[x, y], [x + w / 2, y + 4], [x + w, y]], '#DADBF0', 4, { opacity: 0.5 });
  cloth(p, { base: '#3C7E60', dark: '#1F4A44', light: '#6CB088' }, [[100, 790, 'c'], [500, 786], [900, 744], [1200, 660], [1350, 560, 'c'], [1400, 1100, 'c'], [100, 1100, 'c']], { from: [200, 800], to: [1300, 1000], rim: false });
  p.brush([[90, 788], [500, 784], [900, 742], [1200, 658], [1356, 552]], '#E2A55C', 22, () => 1);
}

/** The stones of a quay, from its edge towards us. */
export function quay(p, y) {
  const stone = { base: '#8C87A8', dark: '#4A4670', light: '#C6C2D6' };
  p.fill([[0, y, 'c'], [1620, y, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, y, 0, 1920, [0, stone.light], [0.08, '#A6A1BC'], [0.5, stone.base], [1, stone.dark]));
  const rows = [y, y + 84, y + 210, y + 400, y + 660, 1920];
  rows.slice(1, -1).forEach(v => p.stroke([[0, v], [1620, v]], stone.dark, 5, { opacity: 0.6 }));
  rows.slice(0, -1).forEach((v, i) => { for (let x = -2000 + i % 2 * 150; x < 2200; x += 300) { const at = w => 810 + x * (0.7 + (w - y) / 760); p.stroke([[at(v), v], [at(rows[i + 1]), rows[i + 1]]], stone.dark, 5, { opacity: 0.6 }); } });
  p.path(`M0 ${y - 6}H1620V${y + 8}H0Z`, '#E6E2EE');
}

/** A bench for two; the point is the middle of its top. */
export function bench(p, [x, y]) {
  const wood = { base: '#7A4A48', dark: '#341F33', light: '#B07A6A' };
  for (const k of [-230, 200]) cloth(p, wood, [[x + k, y, 'c'], [x + k + 34, y, 'c'], [x + k + 28, 1940, 'c'], [x + k + 6, 1940, 'c']], { from: [x + k, y], to: [x + k + 40, 1900], rim: false });
  cloth(p, wood, [[x - 270, y - 10, 'c'], [x + 270, y - 10, 'c'], [x + 264, y + 44, 'c'], [x - 264, y + 44, 'c']], { from: [x - 270, y - 10], to: [x + 200, y + 60], rim: false });
}

/** Where the staff of the train sleeps: a berth and a window. */
export function compartment(p) {
  const wood = { base: '#5C3A44', dark: '#341F33', light: '#8A5A58' }, blanket = { base: '#5B4A86', dark: '#2C2350', light: '#8E7CC0' }, curtain = { base: '#2F6A78', dark: '#173A50', light: '#5C9CA2' };
  p.path('M0 0H1620V1920H0Z', p.linear(300, 0, 1300, 1200, [0, '#7A4E50'], [0.5, wood.base], [1, wood.dark]));
  for (const x of [130, 350, 1270, 1490]) p.stroke([[x, 0], [x, 1100]], wood.dark, 7, { opacity: 0.7 });
  p.path('M430 70H1190Q1220 70 1220 100V800H400V100Q400 70 430 70Z', '#C2925A');
  p.path('M450 104H1170Q1186 104 1186 120V766H434V120Q434 104 450 104Z', p.linear(0, 100, 0, 770, [0, '#0E1740'], [0.7, '#2C3F86'], [1, '#5E6CB4']));
  const random = dice(8);
  for (let i = 0; i < 46; i++) p.ellipse(444 + random() * 730, 112 + random() * 420, 1.5 + random() * 2.5, 1.5 + random() * 2.5, '#E6E9FF', { opacity: +(0.4 + random() * 0.6).toFixed(2) });
  p.ellipse(812, 196, 42, 42, '#FFF3CC');
  p.glow(812, 196, 190, 190, '#FFF3CC', 0.4);
  p.fill([[434, 640, 'c'], [560, 590], [700, 630], [860, 580], [1020, 626], [1186, 590, 'c'], [1186, 766, 'c'], [434, 766, 'c']], '#1A2658');
  for (const [x, side] of [[400, 1], [1220, -1]]) cloth(p, curtain, [[x - side * 26, 60, 'c'], [x + side * 130, 60, 'c'], [x + side * 120, 300], [x + side * 60, 560], [x + side * 90, 830, 'c'], [x - side * 26, 830, 'c']], { from: [x - 60, 60], to: [x + 120, 700], rim: false, folds: [0, 40, 80].map(k => [[x + side * k, 70], [x + side * (k * 0.9), 340], [x + side * (k * 0.5), 800]]) });
  p.path('M370 44H1250V70H370Z', '#C2925A');
  cloth(p, blanket, [[0, 1050, 'c'], [500, 1036], [1100, 1040], [1620, 1050, 'c'], [1620, 1500, 'c'], [0, 1500, 'c']], { from: [0, 1030], to: [1200, 1600], rim: false, folds: [[[300, 1130], [330, 1300], [290, 1480]], [[820, 1120], [800, 1300], [840, 1490]], [[1330, 1140], [1310, 1300], [1350, 1480]]] });
  p.path('M0 1500H1620V1540H0Z', '#8A5A58');
  p.path('M0 1540H1620V1920H0Z', '#2A1830');
}

/** The bar, seen from behind it. */
export function bar(p) {
  const wood = { base: '#8A4A34', dark: '#3A1A20', light: '#C98A5E' };
  cloth(p, wood, [[0, 960, 'c'], [1620, 960, 'c'], [1620, 1760, 'c'], [0, 1760, 'c']], { fill: p.linear(0, 960, 0, 1760, [0, '#A8674A'], [0.3, wood.base], [1, '#6B3428']), rim: false });
  for (const [y, w] of [[1010, 3], [1090, 4], [1210, 5], [1380, 6], [1580, 7]]) p.stroke([[0, y], [500, y + 8], [1100, y - 6], [1620, y + 4]], wood.dark, w, { opacity: 0.3 });
  p.path('M0 956H1620V970H0Z', wood.light);
  p.path('M0 1760H1620V1790H0Z', '#D9A95E');
  p.path('M0 1790H1620V1920H0Z', '#2A1420');
}

/** A seat by the window of an old tram, at night. */
export function tram(p) {
  const wood = { base: '#6E4034', dark: '#3A1E24', light: '#B07A54' }, plush = { base: '#6A2F58', dark: '#381638', light: '#A2588A' }, brass = '#DDA85C', random = dice(5);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 900, [0, wood.light], [0.2, wood.base], [1, wood.dark]));
  for (const [x, w] of [[-60, 690], [690, 1000]]) {
    p.path(`M${x} 190Q${x} 130 ${x + 60} 130H${x + w - 60}Q${x + w} 130 ${x + w} 190V800H${x}Z`, brass);
    p.inside([[x + 18, 148, 'c'], [x + w - 18, 148, 'c'], [x + w - 18, 800, 'c'], [x + 18, 800, 'c']], () => {
      p.path('M-60 100H1700V800H-60Z', p.linear(0, 148, 0, 800, [0, '#141A44'], [0.6, '#33306E'], [1, '#5C4684']));
      // The street goes by.
      for (let i = 0; i < 26; i++) p.stroke([[random() * 1700 - 60, 0]].flatMap(([u]) => { const v = 190 + random() * 560; return [[u, v], [u + 90 + random() * 240, v + 3]]; }), ['#FFD58A', '#FF9E6B', '#8FD0E8', '#FFEBC0', '#E08AB4'][i % 5], 6 + random() * 16, { opacity: +(0.3 + random() * 0.45).toFixed(2) });
      p.fill([[x + 60, 800, 'c'], [x + 330, 148, 'c'], [x + 430, 148, 'c'], [x + 160, 800, 'c']], '#FFFFFF', { opacity: 0.07 });
    });
  }
  // Straps, and a little lamp between the windows.
  p.path('M0 62H1620V80H0Z', brass);
  for (const x of [150, 1010, 1430]) {
    p.stroke([[x, 70], [x + 14, 236]], '#3A1E24', 13);
    p.ellipse(x + 18, 272, 34, 38, 'none', { stroke: '#E9DCC4', strokeWidth: 13 });
  }
  p.glow(660, 330, 300, 300, '#FFD28A', 0.6);
  p.path('M626 372L640 276H680L694 372Z', '#FFE7B4');
  p.path('M650 372H670V430H650Z', brass);
  cloth(p, plush, [[-60, 800, 'c'], [200, 690], [620, 664], [1100, 664], [1460, 700], [1700, 800, 'c'], [1700, 1920, 'c'], [-60, 1920, 'c']], { from: [300, 660], to: [900, 1700], rim: false });
  for (const x of [260, 560, 860, 1160, 1440]) for (const y of [820, 1080]) p.ellipse(x, y, 13, 13, plush.dark, { opacity: 0.8 });
  p.brush([[-60, 796], [200, 688], [620, 662], [1100, 662], [1460, 698], [1700, 796]], brass, 20, () => 1);
  // The seat.
  cloth(p, plush, [[-60, 1216, 'c'], [400, 1200], [1200, 1200], [1700, 1216, 'c'], [1700, 1360], [800, 1380], [-60, 1360]], { from: [200, 1180], to: [900, 1420], rim: false });
  p.path('M-60 1366H1700V1920H-60Z', p.linear(0, 1366, 0, 1700, [0, wood.dark], [1, '#1A0E24']));
}

/** The post where children are measured, with what was marked on it. */
export function doorpost(p) {
  const wood = { base: '#A8713F', dark: '#5E3A28', light: '#D9A468' };
  cloth(p, wood, [[520, -20, 'c'], [1080, -20, 'c'], [1080, 1940, 'c'], [520, 1940, 'c']], { from: [520, 0], to: [1080, 400], rim: false });
  for (const [x, w] of [[600, 3], [690, 4], [880, 3], [1010, 4]]) p.stroke([[x, 0], [x + 10, 600], [x - 6, 1200], [x + 4, 1920]], wood.dark, w, { opacity: 0.35 });
  for (const x of [520, 1080]) p.path(`M${x - 8} 0H${x + 8}V1920H${x - 8}Z`, wood.dark, { opacity: 0.7 });
  // A line for each year, and what somebody wrote beside it.
  for (const [x, y, w] of [[548, 640, 70], [548, 742, 64], [548, 812, 72], [548, 930, 60], [548, 1010, 66], [980, 700, 70], [980, 850, 74], [980, 980, 62]]) {
    p.stroke([[x, y], [x + w, y - 2]], '#3A2A33', 5);
    p.stroke([[x + 6, y - 20], [x + 14, y - 32], [x + 20, y - 16], [x + 30, y - 30], [x + 36, y - 16], [x + 50, y - 26]], '#3A2A33', 3, { opacity: 0.8 });
  }
}

/** Fourteen boxes of tapes, each with its numbers; the point is the middle of the floor under them. */
export function boxes(p, [x, y], size = 1) {
  const card = { base: '#9A7658', dark: '#54405A', light: '#C9A47E' };
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(20, 6, 450, 46, '#1A0E24', { opacity: 0.5, blur: 14 });
    [5, 4, 3, 2].forEach((count, row) => {
      for (let i = 0; i < count; i++) {
        const u = (i - (count - 1) / 2) * 166 + (row * 37 + i * 23) % 17 - 8, v = -row * 112;
        cloth(p, card, [[u - 78, v - 92, 'c'], [u + 78, v - 92, 'c'], [u + 76, v, 'c'], [u - 76, v, 'c']], { from: [u - 78, v - 92], to: [u + 90, v], rim: false });
        p.path(`M${u - 82} ${v - 110}H${u + 82}V${v - 78}H${u - 82}Z`, card.light);
        p.path(`M${u - 82} ${v - 80}H${u + 82}V${v - 74}H${u - 82}Z`, card.dark, { opacity: 0.7 });
        p.path(`M${u - 34} ${v - 56}H${u + 34}V${v - 22}H${u - 34}Z`, '#EFE6DA');
        p.stroke([[u - 24, v - 38], [u - 14, v - 46], [u - 10, v - 32], [u + 2, v - 46], [u + 8, v - 34], [u + 22, v - 42]], '#4A3A5C', 4);
      }
    });
  });
}

/** The underside of a black umbrella that somebody holds over us, from the left. */
export function umbrella(p) {
  const silk = { base: '#2B2742', dark: '#15122A', light: '#565078' }, top = [330, -150], ends = [[-260, 250], [-40, 400], [230, 450], [500, 410], [720, 290], [850, 110], [880, -80]];
  const hem = ends.flatMap((end, i) => i ? [[(end[0] + ends[i - 1][0]) / 2 * 0.93 + top[0] * 0.07, (end[1] + ends[i - 1][1]) / 2 * 0.9 + top[1] * 0.1], [...end, 'c']] : [[...end, 'c']]);
  cloth(p, silk, [...hem, [880, -300, 'c'], [-260, -300, 'c']], { from: [0, 400], to: [700, -100], rim: false });
  // Every other panel has less light.
  ends.slice(1).forEach((end, i) => i % 2 && p.fill([[...top, 'c'], [...ends[i], 'c'], hem[i * 2 + 1], [...end, 'c']], silk.dark, { opacity: 0.5 }));
  for (const [x, y] of ends) {
    p.stroke([top, [(x + top[0]) / 2, (y + top[1]) / 2 + 14], [x, y]], '#A9A2C4', 7);
    p.ellipse(x, y, 9, 9, '#D9D3EA');
  }
}
