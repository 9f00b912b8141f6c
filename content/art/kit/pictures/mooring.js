import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { burning, spray } from '../things.js';
import { doorpost, doorstep, harbour, umbrella } from './near.js';
import { blackWater, darkCliff, farSide, nearSide, oar } from './water.js';

/** The butcher's door stands open: it's warm inside, and the street is grey. */
export function butchersDoor(p) {
  const wall = p.linear(0, 0, 1620, 0, [0, '#8E94A8'], [0.5, '#B4B2BC'], [1, '#A29AA6']), random = dice(31);
  p.path('M0 0H1620V1920H0Z', wall);
  for (let i = 0; i < 60; i++) { const x = random() * 1620, y = 330 + random() * 1200, w = 50 + random() * 90; p.path(`M${x} ${y}h${w}v${26 + random() * 20}h${-w}Z`, '#7E8296', { opacity: 0.28 }); }
  // His sign.
  p.path('M700 150H420M470 150V192M610 150V192', 'none', { stroke: '#2A2438', strokeWidth: 9 });
  p.path('M420 190H660V350H420Z', p.linear(420, 190, 660, 350, [0, '#8E5A44'], [1, '#4E2C38']), { stroke: '#D9A650', strokeWidth: 7 });
  for (const [x, y, a, b] of [[540, 264, 66, 38], [478, 254, 30, 27], [452, 260, 12, 11]]) p.ellipse(x, y, a, b, '#E2B45E');
  p.path('M500 290V320M524 296V322M562 296V322M588 288V320M604 250q20 -6 12 -22M486 234l-6 -20l20 10', 'none', { stroke: '#E2B45E', strokeWidth: 10, strokeLinecap: 'round' });
  // What hangs inside is seen against the lamp.
  p.path('M760 210H1700V1920H760Z', '#4A2E38');
  p.path('M800 250H1700V1920H800Z', p.linear(0, 250, 0, 1700, [0, '#E8A860'], [0.35, '#B8683E'], [1, '#5A2C34']));
  p.glow(1180, 430, 460, 360, '#FFE0A0', 0.95);
  p.stroke([[800, 330], [1640, 330]], '#3E2630', 12);
  for (let i = 0; i < 9; i++) {
    const x = 850 + i * 92, long = 150 + (i * 67) % 110;
    if (i % 3 === 1) { p.stroke([[x, 330], [x, 372]], '#3E2630', 6); p.fill([[x, 366], [x + 42, 440], [x + 50, 540], [x, 590], [x - 50, 540], [x - 42, 440]], '#8E3E3A'); p.brush([[x - 24, 430], [x - 32, 500], [x - 20, 556]], '#E89070', 12, undefined, { opacity: 0.7 }); }
    else for (let k = 0; k < 3; k++) { const y = 350 + k * long / 2.4; p.fill([[x, y], [x + 17, y + 16], [x + 17, y + long / 2.6 - 14], [x, y + long / 2.6], [x - 17, y + long / 2.6 - 14], [x - 17, y + 16]], k % 2 ? '#9C4A3A' : '#B05A44'); }
  }
  // Its awning.
  for (let x = 690, i = 0; x < 1640; x += 96, i++) p.fill([[x, 0, 'c'], [x + 96, 0, 'c'], [x + 96, 190, 'c'], [x + 48, 236], [x, 190, 'c']], i % 2 ? '#E8DDD0' : '#A8424A');
  p.path('M690 0H1640V60H690Z', '#241A3C', { opacity: 0.3 });
  p.path('M700 240H800V1920H700Z', p.linear(700, 0, 800, 0, [0, '#5E7A80'], [0.6, '#88A4A4'], [1, '#3E5058']));
}

/** Old Lisle's study, which nobody has opened for six years: a desk as big as a ferry, a cold hearth, and dust in what light there is. `portrait` hangs over the hearth. */
function study(p, portrait) {
  const random = dice(77), corner = (...points) => points.map(([x, y]) => [x, y, 'c']);
  const wood = { base: '#6A3A30', dark: '#2C1624', light: '#B0714E' }, gold = { base: '#B98A44', dark: '#5E3A28', light: '#F0CC84' };
  // Paper with laurels above, panels below.
  p.path('M0 0H1620V1120H0Z', p.pattern(110, 140, '<rect width="110" height="140" fill="#2E4A46"/><path d="M55 20Q76 56 55 96Q34 56 55 20M55 34V112M0 90Q14 116 0 140M110 90Q96 116 110 140" fill="none" stroke="#4A6A5C" stroke-width="4"/>'));
  p.path('M0 0H1620V1120H0Z', p.linear(0, 0, 1620, 0, [0, '#8AA0C8', 0.3], [0.3, '#182038', 0.2], [1, '#120C22', 0.75]));
  p.path('M0 0H1620V110H0Z', p.linear(0, 0, 0, 110, [0, '#120C22'], [1, '#3A2A34']));
  p.path('M0 110H1620V132H0Z', '#7A5A48');
  p.path('M0 830H1620V1130H0Z', p.linear(0, 830, 0, 1130, [0, '#6A4036'], [1, '#341C28']));
  for (let x = 20; x < 1620; x += 200) p.path(`M${x} 870H${x + 160}V1090H${x}Z`, '#4A2A2C', { stroke: '#8A5A44', strokeWidth: 5, strokeOpacity: 0.6 });
  p.path('M0 816H1620V840H0Z', '#8A5A44');
  // A tall window on the left, with one curtain that was let fall.
  p.path('M250 180H520V800H250Z', '#3E2A30');
  p.path('M268 198H502V782H268Z', p.linear(0, 198, 0, 782, [0, '#5A7AB4'], [0.6, '#A8B4D0'], [1, '#E8C8B0']));
  p.path('M385 198V782M268 400H502M268 600H502', 'none', { stroke: '#3E2A30', strokeWidth: 13 });
  const plush = { base: '#7A2E42', dark: '#34142A', light: '#B85A62' };
  cloth(p, plush, [[200, 150, 'c'], [330, 150, 'c'], [322, 420], [296, 640], [318, 1060, 'c'], [180, 1060, 'c'], [190, 600]], { from: [180, 0], to: [330, 0], rim: false, folds: [[[232, 160], [240, 560], [226, 1050]], [[284, 160], [278, 560], [270, 1050]]], width: 15 });
  cloth(p, plush, [[440, 150, 'c'], [560, 150, 'c'], [566, 600], [572, 1060, 'c'], [470, 1060, 'c'], [470, 640], [452, 400]], { from: [440, 0], to: [570, 0], rim: false, folds: [[[490, 160], [500, 560], [504, 1050]], [[534, 160], [536, 600], [540, 1050]]], width: 15 });
  cloth(p, plush, [[176, 130, 'c'], [590, 130, 'c'], [590, 220], [480, 262], [384, 228], [284, 264], [176, 222]], { from: [0, 130], to: [0, 260], rim: false });
  // Books that were bought by the yard.
  p.path('M1090 190H1640V1110H1090Z', '#24141E');
  for (let r = 0; r < 5; r++) {
    const y = 350 + r * 172;
    for (let x = 1112; x < 1620;) { const w = 22 + random() * 20, h = 118 + random() * 26, tone = ['#6E2E36', '#3E5A52', '#7A5A34', '#3A3E66', '#5A3448'][Math.floor(random() * 5)]; p.path(`M${x.toFixed(0)} ${y}v${-h.toFixed(0)}h${w.toFixed(0)}V${y}Z`, tone); p.path(`M${(x + 3).toFixed(0)} ${(y - h + 22).toFixed(0)}h${(w - 6).toFixed(0)}M${(x + 3).toFixed(0)} ${(y - h + 34).toFixed(0)}h${(w - 6).toFixed(0)}`, 'none', { stroke: gold.base, strokeWidth: 3, opacity: 0.7 }); x += w + 2; }
    p.path(`M1090 ${y}H1640V${y + 20}H1090Z`, wood.base);
  }
  p.path('M1072 170H1640V196H1072ZM1072 190H1100V1110H1072Z', wood.light, { opacity: 0.85 });
  // The portrait, and what it hangs over.
  p.path('M624 216H976V604H624Z', p.radial(780, 360, 260, [0, '#7A5A3E'], [1, '#241A20']));
  portrait();
  p.path('M596 188H1004V640H596ZM634 226V594H966V226Z', p.linear(596, 188, 1004, 640, [0, gold.light], [0.4, gold.base], [1, gold.dark]), { fillRule: 'evenodd' });
  p.path('M612 204H988V620H612Z', 'none', { stroke: gold.dark, strokeWidth: 4, opacity: 0.7 });
  p.path('M740 606H860V630H740Z', '#F0DCA0');
  p.path('M560 690H1040V1120H560Z', p.linear(560, 0, 1040, 0, [0, '#B8B0BC'], [0.4, '#8E8698'], [1, '#5A5068']));
  p.path('M560 640H1040V700H560Z', '#5A5068');
  p.path('M530 664H1070V704H530Z', p.linear(0, 664, 0, 704, [0, '#DCD4DC'], [1, '#8A8096']));
  p.path('M650 1110V800Q800 730 950 800V1110Z', p.linear(0, 760, 0, 1110, [0, '#0C0814'], [1, '#241A24']));
  for (const [x, w] of [[690, 90], [770, 110], [850, 70]]) p.fill([[x, 1108, 'c'], [x + w * 0.3, 1080], [x + w * 0.7, 1084], [x + w, 1108, 'c']], '#5A525E');
  // A carpet, and the desk.
  p.path('M0 1110H1620V1920H0Z', p.linear(0, 1110, 0, 1920, [0, '#3E2230'], [1, '#160C1E']));
  p.fill(corner([210, 1150], [1410, 1150], [1700, 1920], [-80, 1920]), p.linear(0, 1150, 0, 1920, [0, '#5E2A3A'], [1, '#2A1226']));
  p.ellipse(860, 1490, 700, 50, '#0C0614', { opacity: 0.6, blur: 18 });
  p.fill(corner([330, 1086], [1400, 1086], [1510, 1180], [230, 1180]), p.linear(230, 0, 1510, 0, [0, '#C08A6A'], [0.35, '#8A4E3A'], [1, '#4A2630']));
  p.fill(corner([400, 1100], [1330, 1100], [1400, 1164], [340, 1164]), '#2F5A4C');
  p.fill(corner([400, 1100], [860, 1100], [820, 1164], [340, 1164]), '#A8C0C0', { opacity: 0.22 });
  p.path('M222 1178H1518V1212H222Z', p.linear(222, 0, 1518, 0, [0, wood.light], [0.5, wood.base], [1, wood.dark]));
  p.path('M250 1212H1490V1500H250Z', p.linear(250, 0, 1490, 0, [0, '#8A4E3A'], [0.5, '#5A2E2C'], [1, '#2C1624']));
  p.path('M700 1290H1050V1500H700Z', '#150A16');
  for (const x of [280, 1080]) for (let r = 0; r < 3; r++) { const y = 1232 + r * 88; p.path(`M${x} ${y}h386v74h-386Z`, '#000000', { fillOpacity: 0.12, stroke: '#A8684A', strokeWidth: 4, strokeOpacity: 0.55 }); for (const k of [110, 270]) p.path(`M${x + k - 22} ${y + 34}q22 20 44 0`, 'none', { stroke: gold.base, strokeWidth: 7 }); }
  // What he left on it: a lamp, a bell, bundles with swans on them.
  p.ellipse(470, 1120, 66, 13, gold.dark);
  p.path('M462 1120V980H478V1120Z', gold.base);
  cloth(p, { base: '#2F7A5E', dark: '#14403C', light: '#6AB890' }, [[380, 990, 'c'], [410, 930], [530, 930], [562, 990, 'c']], { from: [380, 0], to: [562, 0], rim: false });
  for (const [x, y, w, n] of [[660, 1138, 170, 5], [930, 1126, 150, 8], [1180, 1142, 190, 3]]) for (let i = 0; i < n; i++) p.path(`M${x + (i * 37) % 11} ${y - i * 11}h${w}v10h${-w}Z`, i % 2 ? '#CFC2B0' : '#E4D8C4');
  for (const [x, y] of [[1005, 1030], [1275, 1104]]) p.path(`M${x - 8} ${y}h16v${1134 - y}h-16Z`, '#8A3242');
  // Dust lies on everything, and hangs in what comes in by the window.
  p.fill(corner([268, 220], [502, 220], [1120, 1190], [560, 1190]), p.linear(380, 220, 820, 1190, [0, '#D0DCF4', 0.42], [1, '#D0DCF4', 0.03]), { blur: 14 });
  for (let i = 0; i < 90; i++) { const t = random(), x = 380 + t * 460 + (random() - 0.5) * (240 + t * 300); p.ellipse(x, 230 + t * 900, 1 + random() * 2, 1 + random() * 2, '#F4F0FF', { opacity: +(0.25 + random() * 0.5).toFixed(2) }); }
  p.path('M0 1300H1620V1920H0Z', p.linear(0, 1300, 0, 1920, [0, '#120A1E', 0], [1, '#120A1E', 0.7]));
}

/** By the wreck, while the sun goes down behind it. */
const onRock = people => ({ draw(s) {
  s.place('wreck/low_tide.svg', { zoom: 1.25, at: [810, 760], blur: 2 });
  s.shine('breathes', 470, 560, 900, 460, '#FFD08A', 0.8);
  s.painted(people);
  s.sink('#1B2238', 0.5);
} });

export const mooring = {
  // A man who's looking at the price of whoever painted him.
  'lisle/study': { draw: s => s.ground(() => study(s.p, () => s.painted('lisle/portrait'))) },

  // It isn't raining yet.
  'crowd/umbrella': { light: [0.9, 0.86, 0.98], draw(s) {
    // Its rim lies above the lamp on the hill.
    s.ground(() => {
      s.p.path('M0 0H1620V330H0Z', '#110F39');
      s.p.group({ transform: 'translate(0 300)' }, () => s.p.body.push('<use href="../crowd/backs.svg"/>'));
      s.group(undefined, () => umbrella(s.p));
    });
  } },

  // It still has one pedal.
  'boathouse/bicycle': { draw(s) {
    s.place('boathouse/night.svg', { blur: 1.5 }, () => {
      for (const [x, y, w, h] of [[793, 1312, 420, 40], [546, 1297, 82, 12], [1116, 1351, 88, 13]]) s.p.ellipse(x, y, w, h, '#1A0E24', { opacity: 0.6, blur: h / 3 });
    });
    s.painted('boathouse/bicycle');
    s.sink('#1A0E18', 0.6);
  } },

  // The arms are just as high as yours are.
  'boathouse/chair': { light: [0.9, 0.76, 0.72], draw: s => s.place('boathouse/open.svg', {}, () => {
    s.p.ellipse(850, 1288, 210, 34, '#1A0E24', { opacity: 0.5, blur: 12 });
    s.painted('boathouse/chair');
  }) },

  // It hits you like a wet dog.
  'crowd/rope': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.25, at: [800, 800], blur: 1.5 });
    s.painted('crowd/rope', () => {
      spray(s.p, [690, 1040], 190, 26);
      spray(s.p, [800, 960], 130, 14, 5);
    });
    s.sink();
  } },

  // Round the post.
  'crowd/post': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.15, at: [760, 820], blur: 1.5 });
    s.painted('crowd/post');
    s.sink();
  } },

  // "I see you plain, Hester."
  'phone/phone': { draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [700, 700], blur: 5, dark: 0.3 });
    s.painted('phone/phone');
    s.sink();
  } },

  // Two long, one short. He was nearly home.
  'floor/floor': { draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.2, at: [760, 900], blur: 2, dark: 0.25 });
    s.p.ellipse(800, 1400, 700, 60, '#12081C', { opacity: 0.6, blur: 22 });
    s.painted('floor/floor');
    s.sink();
  } },

  // Dark. Light. Dark. Light.
  'lamplight/lamplight': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 700], blur: 4, dark: 0.42 });
    s.shine('breathes', 800, 760, 640, 820, '#FFD27A', 0.9);
    s.shine('breathes', 830, 860, 240, 420, '#FFF6D8', 0.9);
    s.painted('lamplight/lamplight');
    s.sink();
  } },

  // "It's your tower. There's the switch."
  'lamplight/switch': { draw(s) {
    s.place('unlit/lantern.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.25 });
    s.shine('flickers', 520, 620, 620, 620, '#FFC070', 0.4);
    s.painted('lamplight/switch');
    s.sink();
  } },

  // He strikes a match. In his other hand is a notebook, but it isn't his.
  'match/match': { draw(s) {
    const { p } = s, flame = [779, 709];
    s.place('stairs/matches.svg', { zoom: 1.2, at: [810, 900], blur: 3, dark: 0.5 });
    s.painted('match/match');
    // There is no other light in the tower.
    s.dim(flame, 960);
    s.shine('flickers', ...flame, 420, 420, '#FFB347', 0.42);
    s.shine('flickers', ...flame, 130, 130, '#FFE0A0', 0.9);
    p.group({ transform: `translate(${flame[0]} ${flame[1] + 44})` }, () => burning(p));
  } },

  // On every step it says something.
  'stairs/piano': { draw: s => s.ground(() => {
    s.p.path('M0 0H1620V1920H0Z', '#2A1E3C');
    s.painted('stairs/piano');
    s.shine('flickers', 1074, 320, 560, 560, '#FFC068', 0.55);
    s.sink('#120A24', 0.85);
  }) },

  // Wrapped in the same mainsail. There isn't another dry thing in the house.
  'sail/sail': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.35, at: [860, 760], blur: 4, dark: 0.45 });
    s.shine('breathes', 800, 520, 760, 640, '#FFC070', 0.4);
    s.painted('sail/sail');
    s.sink();
  } },

  // It's only meant to hurt if you do it right.
  'sail/wave': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-120 -150)' }, () => s.p.body.push('<use href="../quay/gale.svg"/>')));
    s.painted('sail/wave', () => {
      spray(s.p, [1190, 900], 260, 40);
      spray(s.p, [620, 1250], 240, 30, 5);
      s.p.falls('rain');
    });
    s.sink('#10122E', 0.7);
  } },

  // "I've come to tell you something about my father."
  'piece/doors': { draw(s) {
    s.ground(() => butchersDoor(s.p));
    s.painted('piece/doors');
    s.sink();
  } },

  // On the step, in the rain, till it's over.
  'step/step': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-648 -418) scale(1.8)', blur: 2 }, () => doorstep(s.p)));
    s.painted('step/step');
    s.p.falls('rain');
    s.sink('#1B2238', 0.6);
  } },

  // The lowest tide of the year.
  'grasp/straight': onRock('grasp/straight'),
  'grasp/grasp': onRock('grasp/grasp'),

  // It's mostly salt.
  'wreck/sparks': { draw(s) {
    s.place('wreck/night.svg', { zoom: 1.3, at: [700, 800] });
    const sparks = (count, from, seed) => s.p.group({ 'data-light': 'breathes' }, () => {
      const random = dice(seed);
      for (let i = 0; i < count; i++) {
        const a = Math.PI * (from + random()), reach = 430 + random() * 240, x = 800 + Math.cos(a) * reach, y = 980 + Math.sin(a) * reach * 0.8, size = 4 + random() * 10;
        s.p.glow(x, y, size * 4, size * 4, '#4DFFC8', 0.6);
        s.p.ellipse(x, y, size * 0.6, size * 0.6, '#D9FFF2');
      }
    });
    sparks(90, 1, 9);
    s.painted('wreck/sparks');
    sparks(70, 0, 12);
    s.sink('#0A1230', 0.8);
  } },

  // Four of them, side by side.
  'crowd/hands': { draw(s) {
    const { p } = s;
    s.ground(() => harbour(p));
    s.painted('crowd/hands');
    // The harbour runs out of their sleeves, and the stone is dark with it.
    for (const [x, y, w] of [[372, 1062, 84], [664, 1084, 92], [942, 1072, 88], [1226, 1080, 84]]) p.ellipse(x, y + 8, w, 30, '#1E2146', { opacity: 0.42, blur: 12 });
    s.sink('#1B1E40', 0.6);
  } },

  // It's finished.
  'chair/chair': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.5, at: [1000, 640], blur: 4 });
    s.painted('chair/chair');
    s.sink();
  } },

  // It doesn't creak.
  'chair/seated': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.3, at: [660, 740], blur: 4 });
    s.painted('chair/seated');
    s.sink();
  } },

  // "You said you'd come and get it."
  'chair/kept': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.7, at: [760, 900], blur: 7 });
    s.painted('chair/kept');
    s.sink();
  } },

  // He's holding it very straight, and he's looking at the sky.
  'gangway/gangway': { draw(s) {
    s.place('chairs/waiting.svg', { zoom: 1.4, at: [1000, 760], blur: 4 });
    s.painted('gangway/gangway');
    s.sink('#1B2238', 0.7);
  } },

  // He walks you round the boathouse in time to the music, looking straight ahead.
  'carry/carry': { draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.35, at: [810, 700], blur: 4 });
    s.painted('carry/carry');
    s.sink();
  } },

  // You lean across and turn over a page of nothing.
  'pages/pages': { draw(s) {
    const { p } = s;
    s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 700], blur: 6, dark: 0.1 });
    s.painted('pages/pages');
    // What she turns over isn't there.
    p.fill([[846, 862, 'c'], [826, 1122, 'c'], [690, 1092], [542, 1122, 'c'], [552, 876, 'c'], [706, 834]], '#FFF6E0', { fillOpacity: 0.26, stroke: '#FFFBEF', strokeWidth: 3.5, strokeOpacity: 0.7 });
    // But one can read it.
    for (const top of [36, 116, 196]) {
      for (let k = 0; k < 5; k++) { const y = top + k * 9; p.stroke([[570 - y / 26, 876 + y - 6], [704, 846 + y], [826 - y / 13, 866 + y]], '#FFFBEF', 1.8, { opacity: 0.6 }); }
      for (let k = 0; k < 7; k++) { const x = 596 + k * 33, y = 862 + top + (k * 5 + top) % 4 * 8 - 10 * Math.sin(k / 2); p.ellipse(x, y, 6, 4.5, '#FFFBEF', { opacity: 0.8 }); p.stroke([[x + 5, y], [x + 5, y - 27]], '#FFFBEF', 2, { opacity: 0.8 }); }
    }
    s.sink('#140C28', 0.5);
  } },

  // "High up," says old Mrs Frost.
  'waltz/waltz': { draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.7, at: [810, 640], blur: 9 });
    // They turn until the lanterns are one long line.
    for (const [y, tone, width] of [[150, '#FFD08A', 60], [214, '#F59AA0', 26], [262, '#8FD3C4', 40], [330, '#FFE3B0', 18], [452, '#F2C14E', 30], [500, '#7FB0E0', 20]]) s.p.stroke([[-60, y + 70], [500, y + 6], [1000, y], [1700, y + 80]], tone, width, { opacity: 0.5, blur: 10 });
    s.painted('waltz/waltz');
    s.sink();
  } },

  // You think he wants to help you in.
  'piece/reaches': { draw(s) {
    s.place('cliff/ladder.svg', { zoom: 1.55, at: [850, 640], dark: 0.1 });
    s.ground(() => s.group(undefined, () => blackWater(s.p, 1080)));
    s.painted('piece/reaches');
    s.sink('#0A1230', 0.85);
  } },

  // He only puts something into yours. You can't see it in the dark.
  'piece/piece': { draw(s) {
    s.place('cliff/ladder.svg', { zoom: 1.55, at: [850, 640], dark: 0.1 });
    s.ground(() => s.group(undefined, () => blackWater(s.p, 1010)));
    s.painted('piece/piece');
    // It's warm.
    s.shine('breathes', 735, 1030, 340, 280, '#FFDCA0', 0.16);
    s.sink('#0A1230', 0.85);
  } },

  // He rows without looking round: they sit between the two sides of his boat.
  'cliff/rowed': { draw: s => s.place('cliff/ladder.svg', {}, () => { blackWater(s.p, 1116); farSide(s.p, 1318); }) },
  'cliff/afloat': { draw: s => s.ground(() => { darkCliff(s); farSide(s.p, 1318); }) },
  'cliff/boat': { draw(s) { nearSide(s.p, 1412); oar(s.p, [700, 1392]); } },

  // She's small, and very strong, and she holds her breath.
  'flour/flour': { draw(s) {
    s.place('cafe/store.svg', { zoom: 1.4, at: [810, 820], blur: 3, dark: 0.1 });
    s.painted('flour/flour');
    s.group(undefined, () => {
      const random = dice(4);
      for (let i = 0; i < 70; i++) s.p.ellipse(300 + random() * 1020, 260 + random() * 900, 2 + random() * 6, 2 + random() * 6, '#FFFFFF', { opacity: +(0.2 + random() * 0.5).toFixed(2) });
      s.p.glow(760, 700, 420, 300, '#FFFFFF', 0.16);
    });
    s.sink();
  } },

  // You hold your breath, and somebody big says, well, well.
  'norrey/height': { light: [1, 0.9, 0.82], draw(s) {
    const { p } = s;
    s.place('norrey/room.svg', { zoom: 1.7, at: [470, 560], blur: 2, dark: 0.1 });
    s.group('translate(140 0)', () => doorpost(p));
    s.painted('norrey/height');
    s.sink();
  } },

  // Then there isn't any hand. There's only coat.
  'norrey/arden': { draw(s) {
    // They may have met at any of three places.
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1400, [0, '#7FA3D6'], [0.45, '#BCCBE8'], [0.66, '#FBE3CF'], [0.68, '#8FB2D2'], [1, '#3E6296'])));
    s.shine('breathes', 330, 820, 520, 420, '#FFF0C4', 0.9);
    s.painted('norrey/arden');
    s.sink();
  } },
};
