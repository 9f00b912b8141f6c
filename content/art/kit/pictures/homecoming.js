/*
 * Sets out the scenes of a return in the fog, under names such as `crowd/dive`. Some are made by
 * `talk` from a name, a backdrop, the part of it to show, and light; the others have a `draw` of
 * their own. Such a `draw` puts down a backdrop or a ground first, then what is painted under the
 * scene's name, and ends with `s.sink`. `white` is the ground of one scene and is exported too,
 * while `smashed` is used here alone. Wherever chance is needed, a new `dice` with a fixed number
 * is made, so no scene disturbs another's throws.
 */
import { dice } from '../curve.js';
import { talk } from '../talk.js';

/** The sea in the fog, from the quay: where it ends nobody can see. */
export function white(p) {
  const random = dice(17);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1080, [0, '#2E2F60'], [0.42, '#6C6A9C'], [0.62, '#8E88B4'], [1, '#4A4A7C']));
  // The list has whole widths and heights; `ellipse` takes half of them.
  for (const [x, y, w, h] of [[300, 250, 1100, 150], [1250, 400, 1200, 170], [420, 560, 1300, 120], [1300, 700, 1000, 110], [300, 840, 900, 90]]) p.ellipse(x, y, w / 2, h / 2, '#B8B0D6', { opacity: 0.26, blur: 34 });
  // Ripples grow as they come nearer: at 740 one reaches 26 to either side and is 3 thick, at 1060
  // it's 122 and 6.2. A third of them are dark, the rest light.
  for (let i = 0; i < 34; i++) { const y = 740 + random() * 320, w = 20 + (y - 720) * 0.3, x = random() * 1620; p.brush([[x - w, y], [x, y - 3], [x + w, y]], i % 3 ? '#C8C2E6' : '#3E3E70', 3 + (y - 740) * 0.01, undefined, { opacity: 0.45 }); }
}

/** The café's window when its letters lie outside: the fog looks in between what is left of the glass. */
function smashed(p) {
  // The same rectangle is filled and then used as the clip. The splinters start on its edges, so
  // if it changes, their points must change too.
  const hole = 'M312 474H606V852H312Z';
  p.path(hole, p.linear(0, 474, 0, 852, [0, '#34356C'], [0.5, '#7A76A8'], [1, '#B8B0D2']));
  p.inside(hole, () => {
    for (const [x, y, w] of [[380, 560, 150], [560, 640, 130], [420, 730, 190], [560, 800, 170]]) p.ellipse(x, y, w, 30, '#D8D2EA', { opacity: 0.4, blur: 12 });
    for (const [x, y] of [[390, 762], [424, 782], [468, 758], [520, 776], [556, 760], [578, 786]]) p.glow(x, y, 26, 26, '#FFD88A', 0.9);
    // Stumps of the frame's bars, and splinters with a little gold on them.
    for (const d of ['M448 470h12v44l-7 -12l-5 22Z', 'M448 856h12v-50l-4 14l-8 -20Z', 'M310 594h30l-10 6l16 6h-36Z', 'M610 594h-34l12 5l-18 7h40Z']) p.path(d, '#9A6450');
    // Each piece has at least two points on the edge of the hole, at 312, 606, 474 or 852, so that
    // it seems to stick in the frame and not to float.
    const glass = [[[606, 474], [606, 590], [582, 560], [590, 528], [548, 512], [540, 474]], [[312, 474], [400, 474], [382, 506], [352, 512], [346, 560], [312, 586]], [[606, 852], [606, 742], [584, 780], [592, 806], [548, 820], [536, 852]],
      [[312, 852], [312, 770], [336, 800], [352, 792], [372, 830], [420, 838], [428, 852]], [[470, 474], [526, 474], [508, 500], [500, 552], [488, 506]], [[470, 852], [484, 818], [500, 852]]];
    // The mark 'c' is put on every point here, which keeps the splinters sharp and the lists
    // short.
    for (const q of glass) p.fill(q.map(a => [...a, 'c']), '#5E5C9A', { fillOpacity: 0.75, stroke: '#E8F2FF', strokeWidth: 2.6 });
    p.stroke([[586, 500], [600, 494], [606, 492]], '#FFCF5A', 9); p.stroke([[318, 496], [344, 496]], '#FFCF5A', 9); p.stroke([[322, 498], [322, 540]], '#FFCF5A', 9);
  });
}

export const homecoming = {
  // He falls against you, mugs and all.
  'crowd/mugs': talk('crowd/mugs', 'crowd/moored.svg', { zoom: 1.35, at: [810, 860], blur: 4 }, { light: [0.96, 0.95, 1] }),

  // She boxes his ears, and then doesn't let go of them.
  'crowd/ears': talk('crowd/ears', 'crowd/moored.svg', { zoom: 1.45, at: [1180, 900], blur: 4 }, { light: [0.96, 0.95, 1] }),

  // One blanket, and one cup of tea.
  'oven/cup': talk('oven/cup', 'oven/night.svg', { zoom: 1.5, at: [610, 1180], blur: 4, dark: 0.1 }, { light: [1, 0.95, 0.93], also: s => s.shine('flickers', 420, 900, 900, 900, '#FF9A3C', 0.24), sink: ['#1A0A14', 0.75] }),

  // He's holding his arm quite still.
  'oven/asleep': talk('oven/asleep', 'oven/night.svg', { zoom: 1.6, at: [900, 1000], blur: 5, dark: 0.1 }, { light: [1, 0.95, 0.93], also: s => s.shine('flickers', 420, 900, 900, 900, '#FF9A3C', 0.24), sink: ['#1A0A14', 0.75] }),

  // They took her a month.
  'cafe/pin': talk('cafe/pin', 'cafe/letters.svg', { zoom: 2.1, at: [622, 800], blur: 1.5 }, { light: [1, 0.95, 0.93], sink: ['#1A0A14', 0.75] }),

  // Then it's all outside.
  'cafe/smashed': { light: [0.97, 0.94, 0.98], draw(s) {
    // The view is the same as in `cafe/pin`, and so is the name painted below, so that the two
    // scenes match and just the window differs. `smashed` goes along with the backdrop and not
    // with the figures.
    s.place('cafe/letters.svg', { zoom: 2.1, at: [622, 800], blur: 1.5 }, () => smashed(s.p));
    const fog = (list, blur) => list.forEach(([x, y, w, h, o]) => s.p.ellipse(x, y, w, h, '#CFC8E6', { opacity: o, blur }));
    // This fog is put down before the figures, and the second lot, lower and more blurred, after
    // them, so they stand in the middle of it.
    fog([[420, 900, 330, 60, 0.5], [560, 1010, 420, 70, 0.5], [360, 1120, 420, 80, 0.55]], 26);
    s.painted('cafe/pin');
    fog([[360, 1250, 460, 80, 0.45], [900, 1330, 560, 90, 0.4], [420, 1420, 620, 100, 0.45]], 34);
    s.sink('#1A0A14', 0.75);
  } },

  // This is harbour radio.
  'quay/calls': talk('quay/calls', 'quay/fog.svg', { zoom: 1.5, at: [1000, 860], blur: 5 }, { light: [0.94, 0.92, 1] }),

  // It hits her like a wet dog.
  'crowd/catch': { light: [0.96, 0.95, 1], draw(s) {
    s.place('crowd/moored.svg', { zoom: 1.45, at: [1180, 900], blur: 4 });
    s.painted('crowd/catch', () => {
      const random = dice(12);
      for (let i = 0; i < 70; i++) {
        // Drops start between 130 and 460 from the middle, stretched to 1.15 across and pressed to
        // 0.75 in height. The space round 610, 1000 therefore stays clear. The power 0.7 pushes
        // them outwards: a throw of 0.5 gives 333 and not 295.
        const a = random() * 6.28, far = 130 + random() ** 0.7 * 330, x = 610 + Math.cos(a) * far * 1.15, y = 1000 + Math.sin(a) * far * 0.75, long = 12 + random() * 26;
        // The stroke follows the same angle away from the middle and swells from 0.35 to full
        // width, so the drops seem to fly outwards.
        s.p.brush([[x, y], [x + Math.cos(a) * long, y + Math.sin(a) * long]], '#E6F0FC', 5 + random() * 8, t => 0.35 + 0.65 * t, { opacity: +(0.5 + random() * 0.4).toFixed(2) });
      }
    });
    s.sink();
  } },

  // A woman comes towards her, with soot on her nose.
  'caperoad/nods': { light: [0.96, 0.94, 1], draw(s) {
    // Gives an arch that is the same on both sides of x = 810; `x` is half its width. With 500 and
    // 90 it goes from 310 to 1310, and its sides are straight up to 420 and curve from there to
    // the top at 90. The foot at 1960 is below the picture, so the lower edge is never seen.
    const { p } = s, arch = (x, top, foot) => `M${810 - x} ${foot}V${top + 330}Q${810 - x + 30} ${top + 20} 810 ${top}Q${810 + x - 30} ${top + 20} ${810 + x} ${top + 330}V${foot}Z`;
    s.place('caperoad/white.svg', { zoom: 1.5, at: [700, 860], blur: 6, dark: 0.3 });
    p.path(arch(528, 96, 1960), '#140E30', { opacity: 0.5, blur: 16 });
    // The arches get narrower one after the other and each covers the middle of the last: 500 to
    // 434 leaves 66 of gold, and 434 to 424 leaves 10 of dark wood.
    p.path(arch(500, 90, 1960), p.linear(310, 0, 1310, 0, [0, '#FFE6A8'], [0.12, '#D8A04E'], [0.5, '#F2CC7C'], [0.88, '#B07A3A'], [1, '#7A4A3A']));
    p.path(arch(474, 118, 1960), 'none', { stroke: '#FFF0C0', strokeWidth: 5, opacity: 0.7 });
    p.path(arch(434, 152, 1960), '#5A3428');
    p.inside(arch(424, 162, 1960), () => {
      // The road that lies behind her.
      p.path('M380 150H1240V1920H380Z', p.linear(0, 160, 0, 1500, [0, '#4A4A86'], [0.45, '#9892C4'], [0.62, '#7C78AC'], [1, '#34325E']));
      for (const [x, y, w] of [[560, 420, 520], [1040, 560, 560], [700, 700, 620]]) p.ellipse(x, y, w / 2, 46, '#D0CAEA', { opacity: 0.35, blur: 24 });
      // The road is 80 wide at 820 and 740 wide at 1500, which makes it lead away.
      p.fill([[770, 820, 'c'], [850, 820, 'c'], [980, 1080], [1180, 1500, 'c'], [440, 1500, 'c'], [640, 1080]], '#A08CAE', { opacity: 0.5, blur: 8 });
      p.glow(630, 990, 420, 420, '#FFC870', 0.5);
    });
    // The streaks on the glass need the clip once more, since the first one has ended. They go up
    // to 120, and the opening begins at 162, so they would cross the frame.
    s.painted('caperoad/nods', () => p.inside(arch(424, 162, 1960), () => {
      for (const [x, w] of [[420, 120], [580, 40]]) p.path(`M${x} 1500L${x + 620} 120H${x + 620 + w}L${x + w} 1500Z`, '#FFFFFF', { opacity: 0.1 });
    }));
    s.sink();
  } },

  // Up to the belt.
  'crowd/dive': { light: [0.96, 0.95, 1], draw(s) {
    const { p } = s, random = dice(31);
    s.ground(() => white(p));
    s.painted('crowd/dive', () => {
      // The water closes round her, and splashes up.
      p.fill([[0, 1118, 'c'], [240, 1106], [520, 1122], [690, 1098], [810, 1112], [940, 1096], [1120, 1120], [1400, 1104], [1620, 1116, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 1100, 0, 1920, [0, '#7A78AE'], [0.25, '#4A4A84'], [1, '#201F48']));
      // The wider a ring is, the fainter: 0.9, 0.5, then 0.3. The smallest has the radius 210,
      // from which the splash below starts.
      for (const [rx, ry, opacity] of [[210, 26, 0.9], [330, 46, 0.5], [470, 72, 0.3]]) p.ellipse(815, 1134, rx, ry, 'none', { stroke: '#E6E8FA', strokeWidth: 9, opacity });
      for (let i = 0; i < 90; i++) {
        // Angles between 1.02 and 1.98 times pi point upwards, as y grows downwards here, so
        // nothing splashes into the water. The power 1.5 keeps most drops near the ring, and a few
        // get to almost 1.9 times its width.
        const a = Math.PI * (1.02 + random() * 0.96), far = 1 + random() ** 1.5 * 0.9, x = 815 + Math.cos(a) * 210 * far, y = 1130 + Math.sin(a) * 120 * far * (0.3 + random()), long = 10 + random() * 26;
        // Here a stroke thins out to 0.3 as it flies, the other way round from `crowd/catch`.
        p.brush([[x, y], [x + Math.cos(a) * long, y + Math.sin(a) * long]], '#F0F4FF', 6 + random() * 9, t => 1 - 0.7 * t, { opacity: +(0.5 + random() * 0.45).toFixed(2) });
      }
      // These throws go on from the same `dice` as the splash, so another number of drops would
      // also move the ripples.
      for (let i = 0; i < 40; i++) { const y = 1150 + random() * 330, w = 24 + (y - 1100) * 0.2, x = random() * 1620; p.brush([[x - w, y], [x, y - 4], [x + w, y]], i % 3 ? '#C8C6EC' : '#34336A', 6, undefined, { opacity: 0.4 }); }
    });
    s.sink();
  } },

  // Who's got a kettle?
  'quay/kettle': talk('quay/kettle', 'quay/fog.svg', { zoom: 1.4, at: [900, 880], blur: 5 }, { light: [0.98, 0.95, 0.98] }),
};
