// Talks of "Crownless", of the "Evenfall Express" and of "Saffron & Smoke", and the sides of their rooms that one doesn't see otherwise.
import { box, dice } from '../curve.js';
import { talk } from '../talk.js';

/** Queens on the wall of a passage. They've all been painted with their heads just outside the frame. */
function portraits(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1600, [0, '#3A2A6A'], [0.5, '#5E4490'], [1, '#2A1C50']));
  // The strips are 40 wide with gaps of 50, and the last begins at 1580 and so ends just at the
  // right edge. They stop at 1180, where the floor is laid on afterwards.
  for (let x = -40; x < 1620; x += 90) p.path(box(x, 0, 40, 1180), '#6E54A0', { opacity: 0.35 });
  // The pictures hang 440 apart and a frame is 420 wide, which leaves 20 of wall between two. The
  // first frame begins at -180, so the left edge cuts it off.
  for (const [i, x] of [-150, 290, 730, 1170].entries()) {
    // The line m is what the body is built round, and it lies 10 to the right of the panel's
    // middle at x + 180. The index picks a gown and its shade together, so both lists need an
    // entry for each picture.
    const tone = ['#C8485C', '#2F8A7E', '#E0A848', '#4A68C0'][i], dark = ['#6A1C3A', '#164A4E', '#8A5226', '#22306E'][i], m = x + 190;
    p.path(box(x - 24, 76, 428, 628), '#2A1438', { opacity: 0.5 });
    p.path(box(x - 30, 60, 420, 620), p.linear(x - 30, 60, x + 390, 680, [0, '#FFE0A0'], [0.4, '#D9A548'], [1, '#8A5A2A']));
    p.path(box(x, 90, 360, 560), p.linear(0, 90, 0, 650, [0, '#4A3440'], [1, '#2A1C30']));
    // The body is drawn larger than the panel and cut to it. The neck begins at 60 while the panel
    // begins at 90, so it runs out of the picture at the top and no head is needed. The gown goes
    // down to 700, past the panel's end at 650.
    p.inside(box(x, 90, 360, 560), () => {
      p.fill([[m - 34, 60, 'c'], [m + 34, 60, 'c'], [m + 44, 190], [m - 44, 190]], '#F0C0A0');
      p.fill([[m - 60, 176], [m, 260], [m + 60, 176], [m + 150, 220], [m + 176, 420], [m + 200, 700, 'c'], [m - 200, 700, 'c'], [m - 176, 420], [m - 150, 220]], p.linear(m - 170, 0, m + 170, 0, [0, tone], [0.5, tone], [1, dark]));
      p.fill([[m - 90, 170], [m, 130], [m + 90, 170], [m + 70, 214], [m, 190], [m - 70, 214]], '#FFF4E4');
      p.ellipse(m, 300, 15, 18, '#FFE08A'); p.ellipse(m - 20, 520, 62, 26, '#F0C0A0'); p.ellipse(m + 34, 530, 58, 24, '#E8B292');
    });
  }
  p.path('M0 1180H1620V1920H0Z', p.linear(0, 1180, 0, 1900, [0, '#A83048'], [1, '#3A1438']));
}

/** The train from the aisle: a window between curtains, behind which it's night, and under it the panelling. */
export function carSide(p, { curtain = ['#5A3486', '#8A62B8'], lights = true, shift = 0 } = {}) {
  // All windows draw from this one sequence, so what one of them takes decides where things lie in
  // the next. Without lights a window takes 64 numbers fewer (16 lights with 4 each), and the
  // white streaks move as well.
  const random = dice(31);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#E0A868'], [0.14, '#B87A48'], [0.6, '#8A5038'], [1, '#4A2A30']));
  // A window is 660 wide and they come every 750, which leaves 90 for a lamp. At a shift of 0 the
  // fourth lies wholly outside on the right; it's there for shifts to the left, as -470 brings it
  // to 1450.
  for (const x of [-330, 420, 1170, 1920].map(x => x + shift)) {
    p.path(`M${x} 260Q${x} 190 ${x + 70} 190H${x + 590}Q${x + 660} 190 ${x + 660} 260V930H${x}Z`, '#E8B860');
    // The glass lies 26 inside the frame. The same outline is filled with night and then used to
    // cut off the streaks, which may begin beyond the glass or reach up to 86 to either side.
    const pane = `M${x + 26} 274Q${x + 26} 216 ${x + 84} 216H${x + 576}Q${x + 634} 216 ${x + 634} 274V904H${x + 26}Z`;
    p.path(pane, p.linear(0, 216, 0, 904, [0, '#0E1644'], [0.6, '#24347E'], [1, '#4A5CA8']));
    p.inside(pane, () => {
      if (lights) for (let i = 0; i < 16; i++) p.ellipse(x + 40 + random() * 580, 560 + random() * 300, 26 + random() * 60, 5, ['#FFD890', '#FFB870', '#BFD4FF'][i % 3], { opacity: 0.5 + random() * 0.4 });
      for (let i = 0; i < 46; i++) p.ellipse(x + random() * 660, 220 + random() * 680, 3 + random() * 9, 3, '#FFFFFF', { opacity: 0.55 });
    });
    // One curtain is the mirror of the other: c is the edge of the glass it hangs from, and m
    // turns its widths inwards. It's 150 wide at the top, 44 where it's gathered at 700, and 64 at
    // the hem. It's drawn outside the cut, so that it can begin above the glass and end at the
    // frame's lower edge.
    for (const k of [0, 1]) {
      const c = k ? x + 634 : x + 26, m = k ? -1 : 1;
      p.fill([[c, 205, 'c'], [c + m * 150, 205, 'c'], [c + m * 120, 460], [c + m * 44, 700], [c + m * 64, 930, 'c'], [c, 930, 'c']], p.linear(c, 0, c + m * 150, 0, [0, curtain[0]], [0.5, curtain[1]], [1, curtain[0]]));
    }
    // The lamp's middle is x + 705, halfway across the 90 between this window and the next.
    p.path(box(x + 690, 560, 30, 90), '#D9A54C'); p.fill([[x + 660, 570, 'c'], [x + 682, 490], [x + 728, 490], [x + 750, 570, 'c']], '#FFE2AC'); p.glow(x + 705, 540, 250, 260, '#FFCB7A', 0.75);
  }
  p.path('M0 960H1620V990H0Z', '#E0A860');
  // Panels of 250 with gaps of 50; the last begins at 1540 and runs out of the picture.
  for (let x = 40; x < 1620; x += 300) p.path(box(x, 1040, 250, 700), 'none', { stroke: '#5A3030', strokeWidth: 12, opacity: 0.6 });
}

/** A telephone box from inside: small panes, rain on them, and a street that nobody is in. */
function phoneBox(p) {
  const random = dice(5);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1400, [0, '#141C4A'], [0.7, '#34407E'], [1, '#1E2048']));
  for (const [x, y, r] of [[250, 520, 260], [1240, 380, 330], [980, 760, 150], [520, 800, 130]]) { p.glow(x, y, r, r, '#FFC870', 0.8); p.ellipse(x, y, r * 0.16, r * 0.16, '#FFF0C8'); }
  for (let i = 0; i < 240; i++) { const x = random() * 1620, y = random() * 1300; p.ellipse(x, y, 2 + random() * 3, 5 + random() * 20, '#D8E8FF', { opacity: 0.25 + random() * 0.4 }); }
  // The bars come after the street and the rain, so that they stand in front of both. The panes
  // between 444 and 1140 are the wide ones, and the bars across leave 288 of height between them.
  for (const x of [40, 400, 1140, 1500]) p.path(box(x, 0, 44, 1920), p.linear(x, 0, x + 44, 0, [0, '#4AA090'], [0.5, '#2A6E6A'], [1, '#143E48']));
  for (const y of [60, 380, 700, 1020, 1340]) p.path(box(0, y, 1620, 32), p.linear(0, y, 0, y + 32, [0, '#4AA090'], [1, '#184A50']));
  p.path('M0 0H1620V80H0Z', '#1E5458'); p.glow(810, 60, 760, 420, '#FFE8B0', 0.7);
}

/** A fern in its pot, whose middle is the point. */
export function fern(p, [x, y], size = 1) {
  const random = dice(7);
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    for (let i = 0; i < 17; i++) {
      // Fronds go left and right by turns and lean further each time: the first is 0.12 from
      // upright, the last 0.12 + 16 * 0.085 = 1.48, which is nearly level.
      const a = -Math.PI / 2 + (i % 2 ? 1 : -1) * (0.12 + i * 0.085), long = 300 + random() * 90, tone = ['#2E7A4E', '#4A9A5A', '#226246', '#6AB468'][i % 4];
      // A point on the frond, from 0 at the root to 1 at the tip. The squared terms bend it down,
      // and more so the flatter it lies. With a length of 300 the first tip ends about 215 above
      // the root, and the last about 222 below it, beside the pot.
      const at = t => [Math.cos(a) * long * t + Math.cos(a) * 40 * t * t, Math.sin(a) * long * t + 190 * t * t * Math.abs(Math.cos(a)) + 60 * t * t];
      p.stroke([0, 0.25, 0.5, 0.75, 1].map(at), tone, 7);
      for (let k = 2; k < 21; k++) for (const m of [-1, 1]) {
        // Leaflets are longest near the middle, about 40 at k = 8, and shrink to nothing at the
        // tip. Without the limit of 1 the sine would turn negative at k = 20 and the last pair
        // would point backwards. Their angle is taken from the frond's first direction and not
        // from its bend.
        const [u, v] = at(k / 20), r = 40 * Math.sin(Math.PI * Math.min(1, 0.12 + k / 22)), b = a + m * 1.15;
        p.fill([[u, v, 'c'], [u + Math.cos(b - 0.2) * r * 0.6, v + Math.sin(b - 0.2) * r * 0.6], [u + Math.cos(b) * r, v + Math.sin(b) * r + 5, 'c'], [u + Math.cos(b + 0.25) * r * 0.5, v + Math.sin(b + 0.25) * r * 0.5]], tone);
      }
    }
    // The pot and then its rim are drawn last, to cover the place where all the fronds begin. The
    // pot reaches 260 below the point, so at a size of 1.3 and a height of 1570 it ends at 1908,
    // just inside the picture.
    p.fill([[-120, 0, 'c'], [120, 0, 'c'], [92, 260, 'c'], [-92, 260, 'c']], p.linear(-120, 0, 120, 0, [0, '#F0A070'], [0.4, '#C8683E'], [1, '#6A2E2E']));
    p.path(box(-134, -22, 268, 52), p.linear(-134, 0, 134, 0, [0, '#FFB488'], [0.4, '#D87A4A'], [1, '#7A3630']));
  });
}

/** People in a place that is drawn here, out of focus. */
const before = (picture, place, { light = [1, 0.94, 0.92], blur = 5, dark, things, sink = ['#140C28', 0.7] } = {}) => ({ light, draw(s) {
  // The dark layer stays outside the blurred group and comes after it, so it covers the place
  // evenly. Left out or 0, there's none.
  s.ground(() => { s.p.group({ blur }, () => place(s.p)); if (dark) s.p.path('M0 0H1620V1920H0Z', '#140C28', { opacity: dark }); });
  s.painted(picture, things && (() => things(s.p)));
  // A sink that's handed in replaces the colour and the number together, so it has to bring both.
  s.sink(...sink);
} });

/** The same in a place that players know, seen from nearer. */
const at = (people, place, view, more) => talk(people, place, view, { light: [1, 0.94, 0.92], sink: ['#140C28', 0.7], ...more });

/** Steam from what somebody carries. */
const steam = ([x, y]) => p => p.moves('waft', [x, y], 4.8, () => { for (const k of [-26, 4, 32]) p.stroke([[x + k, y], [x + k - 16, y - 60], [x + k + 14, y - 130], [x + k - 8, y - 200]], '#FFFFFF', 16, { opacity: 0.2, blur: 8 }); });
/** The tape runs down the wall, and over the steel between them. */
const tape = p => { p.fill([[806, 1366, 'c'], [830, 1366, 'c'], [838, 1552, 'c'], [804, 1552, 'c']], '#D0302C'); p.path(box(804, 1552, 34, 368), '#8A2028'); };

/**
 * The key names the talk, and the first argument the painted people, so several talks can share
 * them: "sewing/leeks" and "sewing/midnight" both take those of "sewing/fern". What is given as
 * light or sink replaces the usual value whole. A place drawn here takes its dark among the
 * options, as "train/rosin" does, but one that players know takes it with the view, as in
 * "tape/evening". Things must be a function of p: steam makes one from a point, while tape is one
 * already.
 */
export const crowns = {
  'train/ticket': before('train/ticket', p => carSide(p)),
  'train/supper': before('train/supper', p => carSide(p, { curtain: ['#8A3A4A', '#C8707A'], lights: false })),
  'train/rosin': before('train/rosin', p => carSide(p, { shift: -300 }), { dark: 0.1 }),
  'train/doors': before('train/doors', p => carSide(p, { lights: false, shift: -470 })),
  'train/flowers': before('train/flowers', p => carSide(p, { shift: -120 })),
  'linden/meet': at('linden/meet', 'linden/platform.svg', { zoom: 1.45, at: [620, 700] }, { light: [0.94, 0.9, 1] }),
  'linden/laid': at('linden/laid', 'linden/kitchen.svg', { zoom: 1.35, at: [1000, 760] }, { light: [1, 0.92, 0.9] }),
  'linden/pyjamas': at('linden/pyjamas', 'linden/day.svg', { zoom: 1.4, at: [780, 700] }, { light: [1, 0.97, 0.94], sink: ['#2A1830', 0.55] }),
  'linden/late': at('linden/late', 'linden/platform.svg', { zoom: 1.5, at: [1150, 760] }, { light: [0.94, 0.9, 1] }),
  'linden/flask': at('linden/flask', 'linden/left.svg', { zoom: 1.3, at: [760, 760] }, { light: [0.92, 0.9, 1] }),
  'train/call': before('train/call', phoneBox, { light: [0.96, 0.95, 1], blur: 4 }),

  // The throne hall is the same behind all of them, and who is in it, too.
  'sewing/sleeve': at('sewing/sleeve', 'court/throne.svg', { zoom: 1.5, at: [600, 720] }),
  'sewing/fern': at('sewing/fern', 'court/throne.svg', { zoom: 1.5, at: [800, 720] }, { things: p => fern(p, [990, 1570], 1.3) }),
  // The same two under the roof, at one and at midnight. What's in the can steams.
  'sewing/leeks': at('sewing/fern', 'sewing/day.svg', { zoom: 1.6, at: [480, 760] }, { things: steam([1010, 1070]), sink: ['#2A1830', 0.6] }),
  'sewing/midnight': at('sewing/fern', 'sewing/room.svg', { zoom: 1.6, at: [1150, 800] }, { light: [0.96, 0.84, 0.88], things: steam([1010, 1070]) }),
  'sewing/portraits': before('sewing/portraits', portraits, { blur: 3 }),
  // They stand so by the urn as well.
  'sewing/rank': at('sewing/portraits', 'court/vote.svg', { zoom: 1.45, at: [800, 840] }),
  'sewing/queen': at('sewing/queen', 'court/vote.svg', { zoom: 1.5, at: [640, 900] }),
  'sewing/lining': at('sewing/lining', 'court/vote.svg', { zoom: 1.6, at: [780, 820] }),
  'sewing/box': at('sewing/box', 'sewing/curtain.svg', { zoom: 1.5, at: [620, 700] }),
  'sewing/book': at('sewing/book', 'sewing/room.svg', { zoom: 1.7, at: [480, 700] }),
  'sewing/plan': at('sewing/plan', 'sewing/room.svg', { zoom: 1.5, at: [1130, 800] }),
  'sewing/noon': at('sewing/noon', 'court/people.svg', { zoom: 1.5, at: [960, 900] }),
  'sewing/receipt': at('sewing/receipt', 'court/people.svg', { zoom: 1.55, at: [800, 860] }),
  'sewing/bell': at('sewing/bell', 'sewing/shop.svg', { zoom: 1.3, at: [900, 740] }, { light: [1, 0.96, 0.92], sink: ['#2A1830', 0.6] }),
  'sewing/awake': at('sewing/awake', 'court/hall.svg', { zoom: 1.35, at: [810, 900] }),

  // In the morning, with the tape between them, and on an evening without it.
  'tape/stove': at('tape/stove', 'kitchen/kitchen.svg', { zoom: 1.5, at: [700, 760] }, { light: [1, 0.95, 0.9], sink: ['#1A1024', 0.6] }),
  'tape/border': at('tape/stove', 'tape/tape.svg', { zoom: 1.5, at: [950, 760] }, { light: [1, 0.95, 0.9], things: tape, sink: ['#1A1024', 0.6] }),
  'tape/evening': at('tape/stove', 'kitchen/kitchen.svg', { zoom: 1.5, at: [960, 760], dark: 0.14 }, { light: [1, 0.88, 0.84], sink: ['#1A1024', 0.7] }),
};
