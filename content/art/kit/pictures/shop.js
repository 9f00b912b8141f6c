// "Hems and Kingdom": the little shop at the foot of the stairs.
import { dice, star } from '../curve.js';
import { fern } from './crowns.js';
import { depth } from './depth.js';
import { gown } from './places.js';

/**
 * Room points are [x, y, z] in centimetres: x from the middle, y up from the floor, z away from
 * the viewer. seen turns one into a picture point, while rail and face give path strings that can
 * be joined with +. back is the depth of the wall opposite.
 */
const { seen, rail, face } = depth({ at: [810, 640] }), back = 420;
/**
 * w and h are half the width and height. Two half arcs run 2w to the right and 2w back, and since
 * both round alike, the outline closes where it began.
 */
const oval = (x, y, w, h) => `M${(x - w).toFixed(0)} ${y.toFixed(0)}a${w.toFixed(0)} ${h.toFixed(0)} 0 1 0 ${(2 * w).toFixed(0)} 0a${w.toFixed(0)} ${h.toFixed(0)} 0 1 0 ${(-2 * w).toFixed(0)} 0Z`;
/** A rectangle on the wall opposite, in centimetres. */
const flat = (x, y, w, h) => face([x, y, back], [x + w, y, back], [x + w, y + h, back], [x, y + h, back]);

/** The street behind the glass: houses in the sun, a tree, and its leaves. */
function street(p) {
  // The window and the door each call street, and starting from the same seed gives both the same
  // view. One more or one fewer random() call shifts all that is drawn after it.
  const random = dice(9);
  p.path('M380 300H1240V960H380Z', p.linear(0, 420, 0, 900, [0, '#A9D4E6'], [0.5, '#FBE9C2'], [1, '#F0C48A']));
  // Each house starts where the last one ends, as 400 + 120 = 520, except for a gap from 874 to
  // 930. The walls run down to 860 because the road, painted later from 800, covers their feet.
  for (const [x, w, top, tone, roof] of [[400, 120, 560, '#D9A08C', '#8A4A50'], [520, 104, 600, '#E6C49C', '#7A5A6A'], [624, 130, 548, '#C98E84', '#6E4458'], [754, 120, 590, '#EACFA8', '#9A5A50'], [930, 150, 560, '#D9A890', '#7A4A5C'], [1080, 120, 600, '#E2BE98', '#8A4A50']]) {
    p.path(`M${x} ${top}L${x + w / 2} ${top - 58}L${x + w} ${top}V860H${x}Z`, p.linear(x, 0, x + w, 0, [0, tone], [1, '#B88A8A'])); p.path(`M${x - 6} ${top + 5}L${x + w / 2} ${top - 60}L${x + w + 6} ${top + 5}`, 'none', { stroke: roof, strokeWidth: 13 });
    let panes = '';
    // A house with its top at 560 gets rows at 582, 636, 690 and 744; the next, 798, is past the
    // limit. That makes eight panes in one path.
    for (let y = top + 22; y < 780; y += 54) for (const u of [0.18, 0.58]) panes += `M${(x + w * u).toFixed(0)} ${y}h${(w * 0.22).toFixed(0)}v32h${(-w * 0.22).toFixed(0)}Z`;
    p.path(panes, '#FFF4D2');
  }
  p.path('M380 800H1240V960H380Z', p.linear(0, 800, 0, 900, [0, '#D9B48C'], [1, '#A87E6C']));
  // A maple, which has nearly finished.
  p.brush([[716, 860], [706, 740], [724, 620], [700, 500]], '#6A4444', 30, t => 1 - 0.7 * t); p.brush([[712, 690], [660, 600], [610, 560]], '#6A4444', 13); p.brush([[716, 660], [770, 580], [830, 540]], '#6A4444', 13);
  // One path string for each tone, from dark to light, so that 230 tufts need only four paths.
  const tones = ['#D8603A', '#EC8E3E', '#F4B548', '#FBD772'], crown = tones.map(() => '');
  // Tufts are brighter towards the upper left. One at the centre, [712, 520], has light from 0.5
  // to 1 and so mostly gets tone 1 or 2. The sum can fall below 0 or pass 4/3, so the index is
  // held to 0..3, where crown has its strings.
  for (let i = 0; i < 230; i++) { const a = random() * 6.3, r = random() ** 0.55, u = 712 + Math.cos(a) * r * 175, v = 520 + Math.sin(a) * r * 118, light = (640 - v) / 240 + (712 - u) / 500 + random() * 0.5; crown[Math.max(0, Math.min(3, Math.floor(light * 3)))] += oval(u, v, 9 + random() * 12, 7 + random() * 8); }
  // The palest tone goes on last, so lit leaves lie over shaded ones.
  crown.forEach((d, i) => p.path(d, tones[i]));
  // Each leaf turns about its own starting point; without that centre the rotation would swing it
  // round the picture's corner.
  for (let i = 0; i < 34; i++) { const x = 450 + random() * 720, y = 560 + random() * 300; p.path(`M${x.toFixed(0)} ${y.toFixed(0)}q9 -12 20 -4q-6 13 -20 4Z`, tones[i % 4], { transform: `rotate(${(random() * 180).toFixed(0)} ${x.toFixed(0)} ${y.toFixed(0)})` }); }
  p.glow(560, 470, 420, 330, '#FFF6D2', 0.5);
}

/** Shelves on the left wall, -1, or the right one, with rolls of cloth. */
function shelves(p, k, from, to, seed) {
  // k gives the side: the wall is at 190 * k and the front edge of the shelves at 168 * k, which
  // makes them 22 deep. from and to are depths, near and far.
  const random = dice(seed), tones = ['#C8505A', '#F0C25C', '#2F7F86', '#8A84B0', '#E8DCC4', '#7C3F8C', '#5C7A4A', '#D8909A'], x = 190 * k, w = 168 * k;
  for (const y of [56, 108, 160, 212]) {
    // One sees the ends of the rolls.
    for (let z = to, below; z > from + 16; z -= 2 * below + 0.6) {
      // Rolls are laid from the far end forwards, so nearer ones overlap those behind. below is
      // the radius of the lower roll; it is set here before the loop's step uses it to move on by
      // one diameter and a small gap.
      below = 7.5 + random() * 2.5;
      // A smaller roll rests on each lower one. With below at 10 the upper has radius 8.6 and
      // reaches 36.2 above the board, which clears the next shelf, 52 higher.
      for (const [r, h] of [[below, 0], [below * 0.86, below * 1.9]]) {
        // The ends face sideways into the room, so a circle looks narrow: its width comes from how
        // far apart its near and far edges appear, its height from plain scaling by depth.
        // Math.abs is needed because x runs the other way on the left wall.
        const [u, v] = seen([w, y + h + r, z - below]), wide = Math.abs(seen([w, 0, z])[0] - seen([w, 0, z - 2 * r])[0]) / 2, high = r * 880 / (z - below), tone = tones[Math.floor(random() * 8)];
        const disc = (share, fill, options) => p.ellipse(u, v, +(wide * share).toFixed(1), +(high * share).toFixed(1), fill, options);
        disc(1, tone); disc(0.94, 'none', { stroke: '#FFF2DC', strokeWidth: 2, opacity: 0.5 }); disc(0.68, 'none', { stroke: '#2A1830', strokeWidth: 2.5, opacity: 0.35 }); disc(0.36, '#F2DCBC'); disc(0.18, '#5A3438');
      }
    }
    p.path(face([w, y, to], [w, y - 5, to], [w, y - 5, from], [w, y, from]), '#B87A50'); p.path(face([w, y, to], [x, y, to], [x, y, from], [w, y, from]), '#6A3E38');
  }
}

/**
 * The room is painted from back to front with nothing sorting it by depth, so the order of the
 * statements decides what covers what. Shell, window and door come first, then shelves, light,
 * gowns and table, and the shade last.
 */
export function sewingShop(p) {
  // near is where the floor, walls and ceiling are cut off towards the viewer. It must stay above
  // 0, and small enough for the cut edges to fall outside the picture.
  const near = 96, blue = ['#86B4EA', '#3F74B8', '#1F3E78'];
  p.path('M0 0H1620V1920H0Z', '#8A5A50');
  // The ceiling with its beams, the walls, and the floor.
  p.path(face([-190, 300, near], [190, 300, near], [190, 300, back], [-190, 300, back]), p.linear(0, 0, 0, 326, [0, '#B8846A'], [1, '#F2D2AE']));
  for (const x of [-150, -75, 0, 75, 150]) p.path(face([x - 9, 298, near], [x + 9, 298, near], [x + 9, 298, back], [x - 9, 298, back]), p.linear(0, 0, 0, 326, [0, '#5E3834'], [1, '#9A664C']));
  p.path(flat(-190, 0, 380, 300), p.linear(412, 0, 1208, 0, [0, '#F6E0BC'], [0.6, '#EAC6A0'], [1, '#D8A68C']));
  let paper = '';
  for (let x = -180; x < 190; x += 15) paper += rail([x, 0, back], [x, 300, back]);
  p.path(paper, 'none', { stroke: '#D8A684', strokeWidth: 7, opacity: 0.4 });
  // The gradient starts about where the side wall meets the back one, 400 from the centre at 810,
  // and holds its last colour beyond 560. The left wall gets the darker pair.
  for (const k of [-1, 1]) p.path(face([190 * k, 0, near], [190 * k, 300, near], [190 * k, 300, back], [190 * k, 0, back]), p.linear(810 + k * 400, 0, 810 + k * 560, 0, [0, k < 0 ? '#D8AC8A' : '#F2D0A8'], [1, k < 0 ? '#9A6E62' : '#D8A886']));
  p.path(face([-190, 0, near], [190, 0, near], [190, 0, back], [-190, 0, back]), p.linear(0, 950, 0, 1920, [0, '#D09A6C'], [0.25, '#A8694C'], [1, '#42243A']));
  let boards = '', ends = '';
  // The remainder is taken before 130 is added, so the first joints lie at 130, 197, 154 and 221
  // and neighbouring boards don't end in line.
  for (let x = -190, i = 0; x <= 190; x += 19, i++) { boards += rail([x, 0, near], [x, 0, back]); for (let z = 130 + i * 67 % 110; z < back; z += 110) ends += rail([x, 0, z], [x + 19, 0, z]); }
  p.path(boards + ends, 'none', { stroke: '#5E3234', strokeWidth: 4, opacity: 0.55 });
  // The window, and the door with its bell. It's painted blue.
  p.path(flat(-150, 62, 176, 188), '#7A4A3C'); p.inside(flat(-143, 70, 162, 172), () => street(p));
  // The bars go over the street. The upright at -62 halves the opening, which runs from -143 to
  // 19.
  p.path(rail([-62, 70, back], [-62, 242, back]) + rail([-143, 186, back], [19, 186, back]), 'none', { stroke: '#7A4A3C', strokeWidth: 14 });
  p.path(face([-156, 62, back], [32, 62, back], [34, 60, back - 24], [-162, 60, back - 24]), p.linear(0, 824, 0, 840, [0, '#F0C28C'], [1, '#B07A54']));
  p.path(flat(56, 0, 112, 246), '#5A3438');
  p.path(flat(63, 0, 98, 238), p.linear(942, 0, 1147, 0, [0, blue[0]], [0.35, blue[1]], [1, blue[2]]));
  // The shift of 330 brings the maple behind the door's glass as well; unshifted, this pane would
  // show other houses.
  p.path(flat(74, 108, 76, 116), blue[2]); p.inside(flat(78, 112, 68, 108), () => p.group({ transform: 'translate(330 0)' }, () => street(p)));
  p.path(rail([112, 112, back], [112, 220, back]) + rail([78, 166, back], [146, 166, back]), 'none', { stroke: blue[1], strokeWidth: 9 });
  for (const x of [76, 116]) p.path(flat(x, 18, 32, 74), 'none', { stroke: blue[2], strokeWidth: 6 });
  { const [x, y] = seen([71, 98, back]); p.ellipse(x, y, 9, 9, '#FFE09A'); }
  // Only the anchor is in centimetres. The offsets are picture pixels, so the bell would keep its
  // size if the wall were moved.
  { const [x, y] = seen([140, 262, back]); p.path(`M${x + 26} ${y - 14}Q${x + 10} ${y - 34} ${x} ${y - 8}`, 'none', { stroke: '#6A4434', strokeWidth: 7, strokeLinecap: 'round' }); p.fill([[x - 24, y + 28, 'c'], [x - 17, y + 2], [x, y - 9], [x + 17, y + 2], [x + 24, y + 28, 'c']], p.linear(x - 24, 0, x + 24, 0, [0, '#FFEBB0'], [1, '#B87A34'])); p.ellipse(x, y + 32, 7, 7, '#7A4A2C'); }
  // A crown hangs on a nail, where others would have a hat.
  { const [x, y] = seen([41, 196, back]); p.path(`M${x - 17} ${y + 22}L${x - 20} ${y - 6}L${x - 8} ${y + 6}L${x} ${y - 12}L${x + 8} ${y + 6}L${x + 20} ${y - 6}L${x + 17} ${y + 22}Z`, p.linear(x - 20, 0, x + 20, 0, [0, '#FFE69A'], [1, '#C8903C'])); }
  shelves(p, -1, 190, back - 6, 4); shelves(p, 1, 240, back - 6, 8);
  // The skirting is in two pieces, to 56 and from 168, which leaves the door's width free.
  p.path(flat(-190, 0, 246, 12) + flat(168, 0, 22, 12), '#8A5640');
  // The sun comes in through both, and lies on the floor.
  for (const [a, b, c, d] of [[-143, -66, -40, 66], [-58, 19, 78, 180], [78, 146, 205, 300]]) p.path(face([a, 0, back - 12], [b, 0, back - 12], [d, 0, 205], [c, 0, 205]), p.linear(0, 965, 0, 1290, [0, '#FFF0B8', 0.75], [1, '#FFE2A0', 0]));
  // Gowns that wait to be fetched, and the table with the machine.
  const tones = [['#2F7F86', '#1B4A5E', '#6CBCB8', '#F0C25C'], ['#7C3F8C', '#4A2360', '#B482C4', '#F0C25C'], ['#C8505A', '#7E2840', '#F0948C', '#FFF0DC'], ['#3F5E9C', '#26366C', '#86A6DC', '#E8DDE8'], ['#E4D4B4', '#A68A72', '#FFF8E4', '#2F7F86']];
  // Gowns standing farther back come first, so that the large one at 1240 can lap over them.
  gown(p, [486, 1080], 0.62, tones[0]); gown(p, [598, 1100], 0.64, tones[1]); gown(p, [1190, 1110], 0.68, tones[3]);
  gown(p, [392, 1240], 0.92, tones[4]);
  const top = (x, z) => [x, 76, z], wood = p.linear(640, 0, 980, 0, [0, '#DCA070'], [1, '#8E5844']);
  p.ellipse(806, 1216, 210, 24, '#3A1E2C', { opacity: 0.4 });
  // The legs start at 74, just under the top at 76, and are drawn before it so that it hides their
  // upper ends.
  for (const [x, z] of [[-44, 270], [44, 270], [-46, 226], [46, 226]]) { const [u, v] = seen([x, 74, z]), [, foot] = seen([x, 0, z]); p.path(`M${u - 9} ${v}H${u + 9}L${u + 6} ${foot}H${u - 6}Z`, '#5A3438'); }
  p.path(face(top(-52, 276), top(52, 276), top(52, 220), top(-52, 220)), wood); p.path(face(top(-52, 220), top(52, 220), [52, 70, 220], [-52, 70, 220]), '#6A3E3A');
  p.fill([[836, 910, 'c'], [930, 906], [996, 930, 'c'], [1010, 1010], [992, 1096], [950, 1074], [912, 1104], [876, 1066], [856, 980]], p.linear(836, 0, 1010, 0, [0, '#F07A7E'], [0.5, '#C8404E'], [1, '#7E2840']));
  for (const [u, v] of [[880, 892], [920, 934], [960, 976]]) p.brush([[u, 930], [v - 4, 1000], [v, 1080]], '#8E2A40', 10);
  // The machine is placed in pixels: its base at 1096 lands at 938. It doesn't follow the table,
  // so moving the table means changing this shift too.
  p.group({ transform: 'translate(20 -158)' }, () => { p.path('M664 1096H806V1080H664Z', '#5A3438'); p.path('M676 1080V1058H764V1000H706Q684 1000 684 1022V1036H670V1006Q670 976 704 976H780Q796 976 796 994V1080Z', '#241C30'); p.path('M700 988H774M776 1010V1066', 'none', { stroke: '#F0C25C', strokeWidth: 4 }); p.ellipse(806, 1016, 11, 28, '#4A4058', { stroke: '#F0C25C', strokeWidth: 3 }); });
  // Red shoes under the table, at odd hours.
  for (const x of [744, 800]) p.fill([[x - 20, 1204, 'c'], [x - 22, 1174], [x - 6, 1168, 'c'], [x + 10, 1192], [x + 34, 1198], [x + 34, 1206, 'c']], '#D0303E');
  // Leaves have come in with somebody.
  for (const [x, y, a, tone] of [[1040, 1130, 20, '#EC8E3E'], [1086, 1196, -40, '#D8603A'], [968, 1262, 70, '#F4B548']]) p.group({ transform: `translate(${x} ${y}) rotate(${a}) scale(1 0.5)` }, () => p.fill(star([0, 0], 26), tone));
  fern(p, [1268, 1290], 0.62);
  // This has to stay last: it darkens all that is already painted below 1200, from nothing there
  // to 0.7 at the bottom edge.
  p.path('M0 1200H1620V1920H0Z', p.linear(0, 1200, 0, 1920, [0, '#2A1830', 0], [1, '#2A1830', 0.7]));
}
