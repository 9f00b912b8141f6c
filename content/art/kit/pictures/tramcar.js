// The old tram from inside, as who gets on at the back sees it.
import { dice } from '../curve.js';
import { depth } from './depth.js';

/**
 * `seen` gives the place of one point in the picture, `face` an area to fill and `rail` a line to
 * stroke. The car is 112 units to either side, 215 high at the walls and 246 in the middle, from z
 * 70 to 860. `side` and `tramCar` each hold these numbers for themselves, so they must be changed
 * together or the walls part from floor and ceiling.
 */
const { seen, face, rail } = depth();

/** A side of the car, -1 or 1: panelling, windows with the night behind them, and little lamps between those. */
function side(p, k, random) {
  const w = 112 * k, near = 70, far = 860, step = 118;
  p.path(face([w, 0, near], [w, 215, near], [w, 215, far], [w, 0, far]), p.linear(810 + k * 800, 0, 810 + k * 110, 0, [0, '#6A3230'], [0.5, '#9A5A42'], [1, '#C98A54']));
  // Windows are 96 long and start every 118, so 22 units of wall stay between them. The test keeps
  // a whole window before the end of the car: the sixth, at 680, ends at 776, and one at 798 would
  // reach 894.
  for (let z = near + 20; z + 96 < far; z += step) {
    const pane = face([w, 88, z], [w, 182, z], [w, 182, z + 96], [w, 88, z + 96]), [x0, y0] = seen([w, 182, z]), [, y1] = seen([w, 88, z]);
    p.path(pane, p.linear(0, y0, 0, y1, [0, '#1B1E4E'], [0.6, '#3A3474'], [1, '#6E4C84']));
    // The street goes by: lamps, a shop, and what the rain makes of them.
    p.inside(pane, () => { for (let i = 0; i < 9; i++) { const [x, y] = seen([w, 96 + random() * 74, z + random() * 96]), r = (5 + random() * 8) * 880 / z; p.glow(x, y, r * 0.8, r, ['#FFD58A', '#FF9E6B', '#8FD0E8', '#FFEBC0', '#E08AB4'][i % 5], 0.75); } let drops = ''; for (let i = 0; i < 10; i++) { const [x, y] = seen([w, 100 + random() * 80, z + random() * 96]); drops += `M${x.toFixed(0)} ${y.toFixed(0)}l${-3 * k} ${(9 * 300 / z).toFixed(0)}`; } p.path(drops, 'none', { stroke: '#DCE8FF', strokeWidth: Math.min(5, +(700 / z).toFixed(1)), strokeLinecap: 'round', opacity: 0.5 }); });
    // The frame comes after the lights and the rain, and covers the edge at which they are
    // clipped. Dividing by z thins it with distance: about 29 pixels at z 90, but 4 at 680.
    p.path(pane, 'none', { stroke: '#5A2A2C', strokeWidth: +(2600 / z).toFixed(1), strokeLinejoin: 'round' });
    p.path(pane, 'none', { stroke: '#E3B062', strokeWidth: +(1100 / z).toFixed(1), strokeLinejoin: 'round' });
    // A panel below it.
    p.path(face([w, 22, z], [w, 74, z], [w, 74, z + 96], [w, 22, z + 96]), 'none', { stroke: '#4A2028', strokeWidth: +(900 / z).toFixed(1), opacity: 0.7 });
  }
  p.path(face([w, 80, near], [w, 84, near], [w, 84, far], [w, 80, far]), '#F0C67E');
  p.path(face([w, 192, near], [w, 197, near], [w, 197, far], [w, 192, far]), '#F0C67E');
  // The same step as the windows keeps each lamp beside a gap: the last one, at 204, is between
  // the panes that end at 186 and begin at 208. Another step or window length needs another start
  // here.
  for (let z = far - 66; z > 130; z -= step) {
    const [x, y] = seen([w - 9 * k, 168, z]), r = 880 / z;
    // The lamp hangs 9 units in from the wall, and `k` turns its bracket back towards that wall on
    // either side.
    p.path(`M${x + 9 * r * k} ${y + 20 * r}Q${x} ${y + 24 * r} ${x} ${y + 8 * r}`, 'none', { stroke: '#E3B062', strokeWidth: +(2.6 * r).toFixed(1) });
    p.glow(x, y, 62 * r, 60 * r, '#FFC878', 0.6);
    p.fill([[x - 8 * r, y + 9 * r, 'c'], [x - 6 * r, y - 6 * r], [x + 6 * r, y - 6 * r], [x + 8 * r, y + 9 * r, 'c']], p.linear(0, y - 8 * r, 0, y + 9 * r, [0, '#FFB87A'], [1, '#FFF4D0']));
  }
}

/** The back of a seat for two, whose upper edge is a rail of brass. */
function seat(p, k, z, { umbrella = false } = {}) {
  // `a` is the edge at the wall and `b` the one at the aisle. Which of them is on the left depends
  // on `k`, so min and max make sure that x0 is less than x1 and the width positive. `r` is the
  // pixels to a unit at this depth, about 2.7 at z 328, and all details are multiplied by it. The
  // colours swap with `k` too, so the lighter end is at the aisle.
  const [a, b] = [k * 110, k * 34], r = 880 / z, [x0, y0] = seen([Math.min(a, b), 98, z]), [x1, y1] = seen([Math.max(a, b), 20, z]), w = x1 - x0, shine = p.linear(x0, y0, x1, y1, [0, k < 0 ? '#7C3156' : '#B85C80'], [0.5, '#96406A'], [1, k < 0 ? '#B85C80' : '#6A2848']);
  // Its side, to the aisle.
  p.path(face([b, 20, z], [b, 98, z], [b, 92, z + 12], [b, 46, z + 16], [b, 46, z + 50], [b, 30, z + 50], [b, 20, z + 20]), '#4C1E38');
  p.path(`M${x0} ${y1}V${y0 + 10 * r}Q${x0} ${y0} ${x0 + 12 * r} ${y0}H${x1 - 12 * r}Q${x1} ${y0} ${x1} ${y0 + 10 * r}V${y1}Z`, shine);
  let seams = '', buttons = '';
  for (let c = 1; c < 5; c++) seams += `M${(x0 + w * c / 5).toFixed(0)} ${(y0 + 9 * r).toFixed(0)}V${(y1 - 4 * r).toFixed(0)}`;
  // A line of a tenth of a pixel with round caps shows as a dot, so the buttons depend on
  // strokeLinecap. The rows are 18, 38 and 58 units down a back that is 78 high.
  for (let row = 0; row < 3; row++) for (let c = 1; c < 5; c++) buttons += `M${(x0 + w * c / 5).toFixed(0)} ${(y0 + (18 + row * 20) * r).toFixed(0)}h.1`;
  p.path(seams, 'none', { stroke: '#5A2044', strokeWidth: +(2 * r).toFixed(1), opacity: 0.6 });
  p.path(buttons, 'none', { stroke: '#E39AB4', strokeWidth: +(3.4 * r).toFixed(1), strokeLinecap: 'round', opacity: 0.75 });
  p.path(`M${x0} ${(y1 - 3 * r).toFixed(0)}H${x1}v${(6 * r).toFixed(0)}H${x0}Z`, '#8A5238');
  // Only the height in the picture is taken from this floor point, so that the legs end on the
  // floor at the seat's own depth.
  for (const x of [x0 + 6 * r, x1 - 6 * r]) p.path(`M${x.toFixed(0)} ${y1.toFixed(0)}V${seen([0, 0, z])[1].toFixed(0)}`, 'none', { stroke: '#3A1C26', strokeWidth: +(5 * r).toFixed(1) });
  const bar = `M${(x0 + 4 * r).toFixed(0)} ${(y0 + 2 * r).toFixed(0)}Q${(x0 + 4 * r).toFixed(0)} ${(y0 - 7 * r).toFixed(0)} ${(x0 + 14 * r).toFixed(0)} ${(y0 - 7 * r).toFixed(0)}H${(x1 - 14 * r).toFixed(0)}Q${(x1 - 4 * r).toFixed(0)} ${(y0 - 7 * r).toFixed(0)} ${(x1 - 4 * r).toFixed(0)} ${(y0 + 2 * r).toFixed(0)}`;
  p.path(bar, 'none', { stroke: '#8A5A34', strokeWidth: +(5 * r).toFixed(1), strokeLinecap: 'round' });
  p.path(bar, 'none', { stroke: '#FFD890', strokeWidth: +(2.4 * r).toFixed(1), strokeLinecap: 'round' });
  if (umbrella) {
    // Somebody has left their umbrella.
    const x = k < 0 ? x1 - 20 * r : x0 + 20 * r, y = y0 - 8 * r;
    // This comes after the rail, because the handle hooks over it: the rail is 7 units above the
    // back, and the top of the hook 13. The tip ends 64 units down, short of the lower edge.
    p.fill([[x - 3 * r, y + 16 * r, 'c'], [x + 3 * r, y + 16 * r, 'c'], [x + 7 * r, y + 34 * r], [x + r, y + 72 * r, 'c'], [x - 6 * r, y + 34 * r]], p.linear(x - 7 * r, 0, x + 7 * r, 0, [0, '#4A9A92'], [0.5, '#2A6A70'], [1, '#163E4A']));
    p.path(`M${x} ${y + 18 * r}V${y + 3 * r}Q${x} ${y - 5 * r} ${x + 6 * r} ${y - 5 * r}Q${x + 11 * r} ${y - 5 * r} ${x + 11 * r} ${y + 3 * r}`, 'none', { stroke: '#D09A5A', strokeWidth: +(3 * r).toFixed(1), strokeLinecap: 'round' });
  }
}

/**
 * Paints from the back forward: the shell and the end wall, then the sides, the lamps and the
 * seats, and last the shade over the floor. Nothing here is sorted by depth, so whatever is added
 * must be put where its distance belongs.
 */
export function tramCar(p) {
  const random = dice(5), near = 70, far = 860;
  p.path('M0 0H1620V1920H0Z', '#3A1C2A');
  // The ceiling, with its ribs, and the floor with its slats.
  p.path(face([-112, 215, near], [-70, 246, near], [70, 246, near], [112, 215, near], [112, 215, far], [70, 246, far], [-70, 246, far], [-112, 215, far]), p.linear(0, 0, 0, 560, [0, '#8A5440'], [0.6, '#D9A066'], [1, '#F4CE92']));
  // The ribs repeat the four corners of the ceiling's outline, as the end wall does below; if that
  // shape changes, all three have to.
  for (let z = 110; z < far; z += 75) p.path(rail([-112, 215, z], [-70, 246, z], [70, 246, z], [112, 215, z]), 'none', { stroke: '#7A4638', strokeWidth: +(2400 / z).toFixed(1), opacity: 0.7 });
  p.path(face([-112, 0, near], [112, 0, near], [112, 0, far], [-112, 0, far]), p.linear(0, 800, 0, 1900, [0, '#A8683E'], [0.3, '#7A4434'], [1, '#2E1622']));
  let slats = '';
  for (let x = -108; x <= 108; x += 9) slats += rail([x, 0, near], [x, 0, far]);
  p.path(slats, 'none', { stroke: '#3A1A22', strokeWidth: 5, opacity: 0.45 });
  // The end of the car: a door, beyond which the driver has his lamp.
  p.path(face([-112, 0, far], [-112, 215, far], [-70, 246, far], [70, 246, far], [112, 215, far], [112, 0, far]), '#A86A48');
  p.path(face([-36, 2, far], [-36, 196, far], [36, 196, far], [36, 2, far]), '#6A3430'); p.path(face([-26, 92, far], [-26, 184, far], [26, 184, far], [26, 92, far]), p.linear(0, 610, 0, 710, [0, '#242A66'], [1, '#7A5A94']));
  for (const k of [-1, 1]) p.path(face([k * 50, 92, far], [k * 50, 184, far], [k * 98, 184, far], [k * 98, 92, far]), '#34356E');
  p.path(face([-30, 206, far], [-30, 232, far], [30, 232, far], [30, 206, far]), '#FFF0C4'); p.path('M806 574h9q2 7 -5 6q-7 -2 -3 -7q6 -4 8 3v6q-2 6 -8 3', 'none', { stroke: '#4A2430', strokeWidth: 3 });
  // Both sides draw from one generator, the left first. Each window takes 47 numbers, three for
  // each of 9 lights and two for each of 10 drops, so a change in these counts or in the order of
  // the calls rearranges the lights that follow.
  side(p, -1, random); side(p, 1, random);
  for (const z of [760, 560, 400, 280]) { const [x, y] = seen([0, 240, z]), r = 880 / z; p.glow(x, y + 6 * r, 90 * r, 50 * r, '#FFE2A0', 0.6); p.ellipse(x, y, +(17 * r).toFixed(0), +(7 * r).toFixed(0), '#FFF6DC'); p.path(`M${x - 19 * r} ${y - r}H${x + 19 * r}`, 'none', { stroke: '#C98A44', strokeWidth: +(3 * r).toFixed(1) }); }
  p.glow(810, 900, 330, 260, '#FFC880', 0.35);
  // Rails under the ceiling, and the straps that one holds on to, which all lean over in the bend.
  for (const k of [-1, 1]) { p.path(rail([k * 46, 214, near], [k * 46, 214, far]), 'none', { stroke: '#8A5A34', strokeWidth: 11 }); p.path(rail([k * 46, 215, near], [k * 46, 215, far]), 'none', { stroke: '#FFD890', strokeWidth: 4 }); }
  // From far to near, so that each row hides what is behind it.
  for (const z of [800, 682, 564, 446, 328, 210]) {
    // `k` places the strap but doesn't turn its lean, so those on both sides swing to the left.
    for (const k of [-1, 1]) { const r = 880 / (z + 30), [x, y] = seen([k * 46, 213, z + 30]); p.path(`M${x} ${y}L${(x - 4 * r).toFixed(0)} ${(y + 19 * r).toFixed(0)}`, 'none', { stroke: '#5A2E2A', strokeWidth: +(3.6 * r).toFixed(1) }); p.ellipse(x - 5.6 * r, y + 26 * r, +(6.5 * r).toFixed(0), +(7.5 * r).toFixed(0), 'none', { stroke: '#FFF0D0', strokeWidth: +(2.6 * r).toFixed(1) }); }
    for (const k of [-1, 1]) {
      // The rows are 118 apart and 236 is twice that, so every second row gets poles: 210, 446 and
      // 682 all leave 210, the others 92. At 33 a pole stands just inside the seat's edge at 34.
      if (z % 236 === 210 % 236) { const [x, y] = seen([k * 33, 246, z]), [, foot] = seen([0, 0, z]), w = 3.4 * 880 / z; p.path(`M${(x - w / 2).toFixed(1)} ${y.toFixed(0)}h${w.toFixed(1)}V${foot.toFixed(0)}h${(-w).toFixed(1)}Z`, p.linear(x - w / 2, 0, x + w / 2, 0, [0, '#FFE6A8'], [0.4, '#E3B062'], [1, '#8A5630'])); p.ellipse(x, y, w * 1.6, w * 0.6, '#C98A44'); }
      seat(p, k, z, { umbrella: z === 328 && k > 0 });
    }
  }
  // Somebody's ticket, punched.
  p.path('M752 1316l62 -12l14 34l-64 13Z', '#F6E6C0'); p.ellipse(786, 1330, 7, 4, '#7A4434'); p.path('M770 1322l18 -4', 'none', { stroke: '#A8505A', strokeWidth: 4 });
  // Over everything, so that seats and ticket sink into the dark as well. At the ticket, near
  // 1330, it is still only about 15 percent.
  p.path('M0 1200H1620V1920H0Z', p.linear(0, 1200, 0, 1920, [0, '#1E0E1E', 0], [1, '#1E0E1E', 0.85]));
}
