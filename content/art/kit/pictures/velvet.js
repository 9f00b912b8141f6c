import { cloth } from '../cloth.js';
import { form } from '../form.js';
import { boxes, tram, tramSide } from './near.js';
import { talk } from '../talk.js';

/** The people of a picture once more, far away in a mirror. */
const reflection = (s, picture, [x, y], size, turn, opacity) =>
  s.p.group({ transform: `translate(${x} ${y}) scale(${size * turn} ${size}) translate(-830 -1900)`, opacity }, () => s.painted(picture, undefined, ['of9_singer', 'face_ivory', 'hr1_loose']));

/** A long black car at the kerb, as seen from beside its front wheel. */
function blackCar(p) {
  const shine = p.linear(0, 860, 0, 1300, [0, '#4C4870'], [0.3, '#16122A'], [0.52, '#2A2646'], [1, '#0A0818']), chrome = p.linear(0, 1200, 0, 1252, [0, '#F4F2FF'], [0.5, '#8A88A8'], [1, '#3A3658']);
  p.ellipse(1000, 1346, 660, 26, '#06040E', { opacity: 0.8, blur: 8 });
  p.fill([[404, 1262, 'c'], [396, 1180], [416, 1100], [470, 1056], [600, 1018], [726, 1002, 'c'], [800, 892], [858, 862], [1200, 852], [1700, 854, 'c'], [1700, 1296, 'c'], [420, 1296, 'c']], shine);
  // The lamp over the door is in its lacquer.
  p.brush([[440, 1082], [560, 1036], [716, 1012]], '#FFC88A', 13, undefined, { opacity: 0.75, blur: 2 });
  p.brush([[824, 880], [900, 868], [1200, 862], [1500, 862]], '#A8A2D8', 8, undefined, { opacity: 0.7 });
  for (const outline of [[[766, 1024, 'c'], [838, 912], [868, 896], [1030, 890, 'c'], [1030, 1024, 'c']], [[1066, 1024, 'c'], [1066, 889, 'c'], [1700, 884, 'c'], [1700, 1024, 'c']]]) {
    p.fill(outline, p.linear(0, 890, 0, 1024, [0, '#2E2A58'], [1, '#6A5A88']));
    p.inside(outline, () => { for (const x of [860, 930, 1180, 1290]) p.fill([[x, 1030, 'c'], [x + 90, 880, 'c'], [x + 126, 880, 'c'], [x + 36, 1030, 'c']], '#FFFFFF', { opacity: 0.14 }); });
    p.fill(outline, 'none', { stroke: '#B8B4D0', strokeWidth: 5 });
  }
  p.path('M430 1112Q700 1062 1700 1064', 'none', { stroke: chrome, strokeWidth: 7 });
  p.path('M1048 1040V1290', 'none', { stroke: '#06040E', strokeWidth: 5 });
  p.path('M956 1096H1018', 'none', { stroke: '#E8E4FA', strokeWidth: 11, strokeLinecap: 'round' });
  for (let x = 560; x < 740; x += 26) p.path(`M${x} 1104L${x + 8} 1146`, 'none', { stroke: '#06040E', strokeWidth: 7, strokeLinecap: 'round' });
  // A wheel in its wing, a lamp that isn't lit, and not a scratch.
  p.ellipse(640, 1242, 112, 106, '#06040E');
  for (const [r, tone] of [[100, '#1A1626'], [80, '#E6E0E8'], [60, '#1A1626'], [50, '#8A88A8'], [40, '#E8E6F6'], [16, '#6A6888']]) p.ellipse(640, 1246, r, r, tone);
  p.path('M512 1282Q520 1132 640 1132Q760 1132 770 1290', 'none', { stroke: '#4C4870', strokeWidth: 9, opacity: 0.9 });
  p.ellipse(432, 1150, 25, 37, '#E8E6F6'); p.ellipse(428, 1150, 18, 29, p.linear(410, 1120, 446, 1180, [0, '#A8B4D8'], [1, '#4A4A78']));
  p.path('M372 1216Q372 1204 384 1204H506V1244H384Q372 1244 372 1232Z', chrome);
  p.path('M770 1284H1700V1304H770Z', chrome);
}

/** A window's frame from so near that one sees its varnish; beyond the glass is the night. */
function scratchedFrame(p) {
  const wood = p.linear(640, 0, 1010, 0, [0, '#3A2028'], [0.12, '#A86A4A'], [0.5, '#8A4E3C'], [0.9, '#5A2E30'], [1, '#2A1420']);
  p.path('M640 0H1010V1920H640Z', wood);
  p.path('M1010 0H1620V1920H1010Z', p.linear(1010, 0, 1620, 0, [0, '#4A1E36'], [0.3, '#8A3450'], [0.6, '#5A2240'], [1, '#34142E']));
  for (const x of [1090, 1240, 1400, 1530]) p.path(`M${x} 0Q${x + 24} 900 ${x - 10} 1920`, 'none', { stroke: '#34142E', strokeWidth: 26, opacity: 0.5, strokeLinecap: 'round' });
  for (const [x, tone, w] of [[684, '#D89A6C', 5], [694, '#3A2028', 7], [958, '#3A2028', 7], [968, '#C0805A', 4]]) p.path(`M${x} 0V1920`, 'none', { stroke: tone, strokeWidth: w, opacity: 0.8 });
  for (const [x, k] of [[716, 8], [742, -10], [780, 12], [830, -8], [866, 10], [904, -12], [936, 6]]) p.path(`M${x} 0C${x + k} 500 ${x - k * 2} 1000 ${x + k} 1920`, 'none', { stroke: '#5A2E30', strokeWidth: 4, opacity: 0.5 });
  // Four of them, side by side.
  for (const [x, top, long] of [[752, 590, 150], [798, 556, 196], [844, 560, 204], [888, 596, 158]]) {
    const line = [[x + 6, top], [x + 2, top + long * 0.5], [x - 4, top + long]], thin = t => (1 - t) ** 0.5 * Math.min(1, 0.3 + t * 6);
    p.brush(line.map(([a, b]) => [a + 4, b + 3]), '#2A1018', 18, thin);
    p.brush(line, '#F0C898', 12, thin);
    p.brush(line.map(([a, b]) => [a - 2, b]), '#FFF0D0', 4, thin);
  }
}

/** Vivienne's suitcase; the point is the middle of its foot. */
function herSuitcase(p, [x, y]) {
  const hide = { base: '#9A5A3C', dark: '#4A2428', light: '#D8946A' };
  p.ellipse(x + 8, y, 140, 15, '#0A0410', { opacity: 0.7, blur: 5 });
  p.path(`M${x - 34} ${y - 166}q2 -30 34 -30t34 30`, 'none', { stroke: hide.dark, strokeWidth: 13, strokeLinecap: 'round' });
  cloth(p, hide, [[x - 122, y - 158], [x - 110, y - 168], [x + 110, y - 168], [x + 122, y - 158], [x + 122, y - 8], [x + 112, y], [x - 112, y], [x - 122, y - 8]], { from: [x - 122, y - 168], to: [x + 122, y], rim: false });
  p.path(`M${x - 121} ${y - 122}H${x + 121}`, 'none', { stroke: hide.dark, strokeWidth: 5 });
  for (const u of [-74, 60]) { p.path(`M${x + u} ${y - 168}h16V${y}h-16Z`, '#5E3030'); p.path(`M${x + u - 5} ${y - 134}h26v24h-26Z`, '#E3B062'); }
}

/** People in the club's spotlight, which is so strong. */
function onStage(s, people, view, strength) {
  const { p } = s;
  s.place('club/full.svg', view);
  p.path('M560 0L1060 0L1420 1500L200 1500Z', p.linear(0, 0, 0, 1500, [0, '#FFE0A6', strength], [1, '#FFE0A6', 0]), { blur: 24, 'data-light': 'breathes' });
  s.painted(people);
  s.sink();
}

/** The sofa of her dressing room: green velvet, buttoned at the back, on three legs and a brick. */
function sofa(p) {
  const velvet = { colour: '#2E8060', light: '#B4F0C8', shade: '#082A2A' }, outlines = {
    back: 'M690 1060c-.7-64.8-12.9-116.1-2-180c4.1-24.3 17.9-49 42-54c53.1-11.1 95.8 15.5 150 14c47.4-1.4 82.5-22 130-22c51 0 89 20.5 140 22c50.6 1.4 90.6-25 140-14c23.6 5.2 35.7 30.2 40 54c11.4 63.8 1.3 115.2 2 180Z',
    seat: 'M720 1030c5.9-17 22-28.9 40-30c89.9-5.6 159.9 12 250 12c90.1 0 160.1-17.5 250-12c18.5 1.1 35.7 12.5 42 30c9.8 27.1-1.3 51.2-2 80H722c-.7-28.8-11.4-52.8-2-80Z',
    arm: 'M656 1176c-2.2-59.8-9.3-106.3-6-166c1.1-19.1 3.1-38 18-50c12.3-9.9 31.7-9.9 44 0c14.9 12 16.9 30.9 18 50c3.3 59.7-3.8 106.2-6 166Z',
  };
  const rows = [[850, [770, 890, 1010, 1130, 1250]], [908, [710, 830, 950, 1070, 1190, 1310]], [966, [770, 890, 1010, 1130, 1250]]];
  p.ellipse(1010, 1232, 380, 28, '#120A20', { opacity: 0.65, blur: 12 });
  for (const x of [677, 1007]) p.path(`M${x} 1172h26l-6 60h-14Z`, p.linear(x, 0, x + 26, 0, [0, '#A8727C'], [0.5, '#55304A'], [1, '#2A1430']));
  form(p, { colour: '#B8533E', high: 24, soft: 2, shade: '#3A0E20' }, () => { p.path('M1282 1172h84v58h-84Z', '#D0D0D0'); for (const x of [1300, 1324, 1348]) p.ellipse(x, 1204, 8, 9, '#000000'); });
  p.inside(outlines.back, () => form(p, { ...velvet, high: 58, soft: 7, strong: 0.85 }, () => {
    p.path(outlines.back, '#808080');
    // Each button draws the cloth to it, from those of the rows above and below.
    for (const [i, [y, list]] of rows.entries()) for (const x of list) {
      p.ellipse(x, y - 30, 36, 26, '#FFFFFF');
      for (const side of [-60, 60]) if (i < 2) p.brush([[x, y], [x + side / 2, y + 26], [x + side, y + 58]], '#000000', 13);
    }
    for (const [y, list] of rows) for (const x of list) p.ellipse(x, y, 13, 12, '#202020');
  }));
  for (const [y, list] of rows.slice(0, 2)) for (const x of list) if (x > 740 && x < 1290) p.ellipse(x, y, 6, 6, p.radial(x - 2, y - 2, 8, [0, '#A8E8C0'], [1, '#1E5C4A']));
  form(p, { ...velvet, colour: '#38906C', high: 70, soft: 9 }, () => { p.path(outlines.seat, '#C0C0C0'); p.brush([[1010, 1000], [1014, 1060], [1008, 1120]], '#000000', 12, () => 1); });
  form(p, { ...velvet, high: 44, soft: 5 }, () => { p.path('M700 1100H1322L1318 1178H704Z', '#A0A0A0'); for (let x = 740; x < 1310; x += 46) p.brush([[x, 1098], [x + 4, 1140], [x - 2, 1180]], '#000000', 22); });
  for (const shift of [0, 640]) p.group({ transform: `translate(${shift} 0)` }, () => form(p, { ...velvet, colour: '#338A68', high: 56, soft: 7 }, () => { p.path(outlines.arm, '#A0A0A0'); for (const [r, tone] of [[32, '#FFFFFF'], [23, '#606060'], [15, '#F0F0F0']]) p.ellipse(690, 1000, r, r, tone); }));
}

/** The hole in her dressing room's wall, full of plaster; `mark` is what she has left in it. */
function filled(s, mark) {
  s.place('booth/hole.svg', {}, () => {
    const { p } = s, [x, y] = [984, 936], wet = [[-46, -6], [-37, -30], [-10, -43], [24, -38], [47, -14], [42, 20], [20, 40], [-14, 36], [-42, 22]].map(([u, v]) => [x + u, y + v]);
    p.fill(wet.map(([u, v]) => [u + 5, v + 8]), '#1E0818', { opacity: 0.6, blur: 4 });
    // One sees each way that the trowel went.
    p.inside(wet, () => form(p, { colour: '#F2EAE6', high: 12, soft: 2.4, grain: [0.05, 0.25], light: '#FFFFFF', shade: '#7A5A80', strong: 0.8 }, () => {
      p.fill(wet, '#808080');
      for (const [v, w] of [[-26, 28], [-9, 42], [9, 42], [25, 30]]) { p.brush([[x - w, y + v + 7], [x, y + v - 5], [x + w, y + v + 2]], '#FFFFFF', 15); p.brush([[x - w, y + v + 15], [x, y + v + 4], [x + w, y + v + 11]], '#000000', 4); }
    }));
    mark?.(p, x, y);
    // Some of it is on the skirting board and the floor.
    form(p, { colour: '#EFE6EA', high: 9, soft: 1.4, shade: '#6A4A70' }, () => { for (const [u, v, r] of [[-10, 74, 5], [14, 96, 4], [4, 196, 8], [-30, 208, 6], [34, 214, 5]]) p.ellipse(x + u, y + v, r * 1.5, r * 0.8, '#FFFFFF'); });
  });
}

export const velvet = {
  'booth/settee': { draw: ({ p }) => sofa(p) },

  // It was black. I looked at the front of it anyway.
  'club/car': { draw: s => s.place('alley/bare.svg', {}, () => blackCar(s.p)) },

  // Four small scratches, at the height of my shoulder.
  'carver/scratches': { draw(s) {
    s.place('carver/office.svg', { zoom: 2.6, at: [700, 700], blur: 7 });
    scratchedFrame(s.p);
    s.p.glow(820, 660, 520, 520, '#FFD8A0', 0.28);
  } },

  // She'd put the photograph up against the gin, where she could see it.
  'club/gin': { draw: s => s.place('club/bar.svg', { zoom: 1.25, at: [810, 1152] }, () => {
    const { p } = s;
    p.path('M0 1500H1620V1920H0Z', p.linear(0, 1500, 0, 1920, [0, '#4A1E34'], [1, '#1E0C1E'])); p.path('M0 1492H1620V1504H0Z', '#2A1020');
    p.group({ transform: 'translate(440 0)' }, () => {          // she stands on the left
      herSuitcase(p, [510, 1520]);
      p.ellipse(470, 1190, 60, 8, '#1A0812', { opacity: 0.6 });
      p.fill([[434, 1190, 'c'], [434, 1030], [452, 1000], [456, 946, 'c'], [488, 946, 'c'], [492, 1000], [510, 1030], [510, 1190, 'c']], p.linear(434, 0, 510, 0, [0, '#E8F6F4'], [0.3, '#8ABCC4'], [1, '#3E6A80']), { opacity: 0.92 });
      p.path('M452 922H492V952H452Z', '#C83A4A'); p.path('M434 1052H510V1132H434Z', '#F4EAD2');
      p.path('M461 1080q-16 -8 -16 12q0 18 17 11v-10h-8M472 1076v28M482 1104v-28l16 28v-28', 'none', { stroke: '#2E4A7A', strokeWidth: 5 });
      s.item('garden_photograph', [590, 1106], 245, -7);
    });
  }) },

  // It was white and wet and smooth, and about as big as a mouth.
  'booth/plaster': { draw(s) { filled(s); } },
  // It had dried round my letter.
  'booth/scratched': { draw(s) {
    filled(s, (p, x, y) => {
      const strokes = [[[-18, 25], [-2, -27]], [[-2, -27], [19, 24]], [[-13, 7], [13, 4]]].map(q => q.map(([u, v]) => [x + u, y + v]));
      for (const q of strokes) p.stroke(q.map(([u, v]) => [u + 2, v + 2]), '#FFFFFF', 6);
      for (const q of strokes) p.stroke(q, '#6E5468', 6);
    });
  } },
  // Or round my dime.
  'booth/coin': { draw(s) {
    filled(s, (p, x, y) => {
      p.ellipse(x, y - 2, 25, 25, '#8A7488');
      p.ellipse(x + 1, y, 22, 22, p.linear(x - 20, y - 20, x + 20, y + 20, [0, '#FFFFFF'], [0.45, '#C4C6D2'], [1, '#7C7A90']));
      p.ellipse(x + 1, y, 16, 16, '#A9AABA');
      p.brush([[x - 3, y - 10], [x + 6, y - 2], [x + 1, y + 11]], '#E6E8F0', 9);
    });
  } },

  // For a moment I thought he'd put his feet over the end.
  'booth/sofa': { light: [1, 0.9, 0.88], draw(s) {
    s.place('booth/quarter.svg', { zoom: 1.5, at: [700, 620], blur: 6, dark: 0.2 });
    s.p.path('M0 1340H1620V1920H0Z', s.p.linear(0, 1340, 0, 1700, [0, '#4A2236'], [1, '#1E1026']));          // the floor, and nothing of the sofa that is drawn there
    s.painted('booth/sofa');
    s.sink('#1A0E24', 0.5);
  } },

  // A hundred and sixteen tapes, and he has numbered them.
  'club/boxes': { light: [0.86, 0.78, 0.86], draw(s) {
    s.place('club/closed.svg', {}, () => s.group(undefined, () => boxes(s.p, [800, 1300], 0.95)));
  } },

  // At the bar, on the wrong side of it.
  'hold/hold': { light: [1, 0.92, 0.9], draw(s) {
    s.place('club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.15 });
    s.painted('hold/hold');
    s.sink('#1A0A14', 0.7);
  } },

  // There isn't any music on this part.
  'dance/dance': { light: [1, 0.9, 0.88], draw(s) {
    // The far wall alone: the room goes round them.
    s.place('lisle/ballroom.svg', { zoom: 2, at: [810, 930] }, () => {
      // There is one couple on the floor. In the mirrors there are a couple of hundred.
      [529, 716, 904, 1091].forEach((x, i) => s.p.inside([[x - 49, 922, 'c'], [x - 49, 520], [x, 466, 'c'], [x + 49, 520], [x + 49, 922, 'c']], () => {
        for (const [k, size, opacity] of [[32, 0.08, 0.5], [18, 0.12, 0.7], [4, 0.17, 0.94]]) reflection(s, 'dance/dance', [x + (i % 2 ? -k : k), 946 + size * 90], size, i % 2 ? 1 : -1, opacity);
      }));
    });
    s.painted('dance/dance');
    s.sink();
  } },

  // He'd forgotten to take off his hat.
  'hat/hat': { light: [0.88, 0.84, 0.98], draw(s) {
    s.place('saltmere/night.svg', { zoom: 1.3, at: [860, 760], blur: 4 });
    s.painted('hat/hat');
    s.sink();
  } },

  // Both verses, and the line that goes after.
  'sing/sing': { light: [1, 0.92, 0.86], draw(s) { onStage(s, 'sing/sing', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.25 }, 0.6); } },

  // She came across the floor, and said it.
  'sing/verse': { light: [1, 0.92, 0.88], draw(s) { onStage(s, 'sing/verse', { zoom: 1.5, at: [810, 700], blur: 5, dark: 0.4 }, 0.55); } },

  // He sat by the window, on the side that nobody sits on.
  'tram/beside': talk('tram/beside', 'club/tram.svg', { zoom: 1.4, at: [400, 1090] }, { light: [1, 0.92, 0.86] }),

  // It stayed where it was.
  'tram/tram': { light: [1, 0.9, 0.84], draw(s) {
    s.ground(() => tram(s.p));
    s.painted('tram/tram');
    // It leans over in the bend.
    s.p.group({ transform: 'rotate(-2.5 810 680)' }, () => tramSide(s.p));
    s.sink('#1A0E24', 0.6);
  } },

  // With that, and a good lawyer, you could put him away for five years.
  'carver/paper': { light: [1, 0.88, 0.82], draw(s) {
    s.place('carver/office.svg', { zoom: 1.3, at: [900, 760], dark: 0.3 });
    s.painted('carver/paper');
    s.sink('#1A0E20', 0.8);
  } },
};
