// Saltmere's lighthouse from afar: white with two red bands, under a red dome.

/** Its foot is in the middle of `at`. By night its lamp is `lit`, or out. */
export function lighthouse(p, [x, y], height, { lit = false } = {}) {
  const white = p.linear(-120, 0, 130, 0, [0, '#FFF8EC'], [0.45, '#E8DDDA'], [1, '#9C90AC']), red = p.linear(-120, 0, 130, 0, [0, '#D9605A'], [0.45, '#BE474C'], [1, '#70304E']), iron = lit ? '#8A6F8C' : '#3A3350';                       // its gallery stands out from the night
  const half = v => 78 + 50 * (v + 800) / 800, ring = (from, to, fill) => p.path(`M${-half(from)} ${from}Q0 ${from + 22} ${half(from)} ${from}L${half(to)} ${to}Q0 ${to + 22} ${-half(to)} ${to}Z`, fill);
  p.group({ transform: `translate(${x} ${y}) scale(${(height / 1060).toFixed(4)})` }, () => {
    ring(-800, 0, white);
    ring(-660, -460, red);
    ring(-300, -120, red);
    for (const v of [-720, -390, -50]) p.path(`M-14 ${v}V${v - 34}Q0 ${v - 56} 14 ${v - 34}V${v}Z`, lit ? '#FFD98A' : '#4A4160');
    p.path('M-78 -800L-112 -846H112L78 -800Q0 -780 -78 -800Z', iron);
    p.path('M-62 -846H62V-950H-62Z', lit ? '#FFF0B8' : p.linear(-62, 0, 62, 0, [0, '#D8ECF2'], [0.5, '#8FB4C6'], [1, '#4E6688']));
    p.path('M-62 -846V-950M-22 -846V-950M22 -846V-950M62 -846V-950M-112 -846V-886M112 -846V-886M-112 -884H112', 'none', { stroke: iron, strokeWidth: 9 });
    p.path('M-84 -946Q-70 -1012 0 -1026Q70 -1012 84 -946Q0 -930 -84 -946Z', red);
    p.path('M0 -1024V-1060', 'none', { stroke: iron, strokeWidth: 9, strokeLinecap: 'round' });
  });
}
