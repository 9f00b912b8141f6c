import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { mug } from '../things.js';
import { clothes } from './clothes.js';

const { emil, hana } = people;

/** His moustache, as it's seen from the side. */
const moustache = p => p.brush([[538, 410], [520, 416], [500, 434]], '#EFEAEA', 17);

/** Where the staff of the train sleeps: a berth and a window. */
function compartment({ p }) {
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

function glass(p, [x, y]) {
  p.group({ transform: `translate(${x} ${y})` }, () => {
    p.path('M-36 -64L-30 58Q0 68 30 58L36 -64Z', '#DDEBFF', { opacity: 0.4 });
    p.path('M-34 -20L-30 56Q0 66 30 56L34 -20Q0 -12 -34 -20Z', '#9CC6EE', { opacity: 0.7 });
    p.ellipse(0, -64, 36, 8, 'none', { stroke: '#F4F9FF', strokeWidth: 4 });
    p.stroke([[-24, -46], [-20, 0], [-18, 40]], '#FFFFFF', 6, { opacity: 0.7 });
  });
}

export const evenfall = {
  // They take the repeat.
  'linden/waltz': { light: [0.9, 0.88, 1], draw(s) {
    s.place('linden/platform.svg', { zoom: 1.25, at: [760, 800], blur: 4 });
    const him = s.side({ who: emil, hair: 'corvin', wears: clothes.emil, lips: [770, 660], tilt: 16, lean: 3, flip: true, closed: true, glad: true, size: 1.7 });
    const her = s.side({ who: hana, hair: 'hr2_bob', wears: clothes.hana, lips: [868, 950], tilt: 2, lean: 2, closed: true, glad: true, size: 1.5 });
    him.draw();
    s.group(him.head, () => moustache(s.p));
    her.draw();
    him.arm([680, 1350], [430, 1110], { name: 'hold', angle: -4 }, { shoulder: [440, 670] });
    her.arm([620, 1360], [480, 1140], { name: 'rest', flip: true, angle: 14 }, { shoulder: [400, 680] });
    s.sink();
  } },

  // There's one seat, and one window.
  'linden/berth': { light: [0.9, 0.82, 0.96], draw(s) {
    compartment(s);
    const hana_ = s.front({ who: hana, wears: clothes.hana, chin: [590, 540], size: 0.97, tilt: 9, lean: 1, feeling: 'sad', until: 1110 });
    const her = s.front({ wears: wardrobes.evenfall, chin: [1040, 570], size: 0.93, tilt: -14, lean: -2, feeling: 'sad', until: 1110 });
    hana_.draw().seat('seat_left').arm('right', [806, 900], [700, 1010], { name: 'rest', flip: true, angle: 10 }, { far: false });
    her.draw().rest('left').seat('seat').arm('right', [1320, 960], [1180, 1060], { name: 'rest', flip: true, angle: -6 }, { far: false });
    // There's nothing in the glass but water.
    s.group(undefined, () => glass(s.p, [560, 930]));
    hana_.arm('left', [310, 930], [474, 970], { name: 'hold', angle: -14 });
    s.sink();
  } },

  // It took till four, and he didn't lose the thread once.
  'linden/soup': { light: [1, 0.92, 0.86], draw(s) {
    s.place('linden/kitchen.svg', { zoom: 1.45, at: [810, 560], blur: 5 });
    const him = s.front({ who: emil, wears: clothes.emil, chin: [530, 730], size: 1.48, tilt: 7, lean: 2, feeling: 'happy' });
    const her = s.front({ who: hana, wears: clothes.hana, chin: [1090, 760], size: 1.4, tilt: -10, lean: -3, feeling: 'happy', closed: true });
    him.draw().rest('right');
    her.draw().rest('left');
    s.group(undefined, () => {
      const { p } = s;
      mug(p, [716, 990], 1.6, { steam: true });
      p.group({ transform: 'translate(1920 0) scale(-1 1)' }, () => mug(p, [970, 1010], 1.6, { tone: { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' }, steam: true }));
    });
    him.arm('left', [300, 1250], [560, 1090], { name: 'hold', angle: 8 }, { far: false });
    her.arm('right', [1310, 1250], [1110, 1100], { name: 'hold', flip: true, angle: -8 }, { far: false });
    s.sink();
  } },
};
