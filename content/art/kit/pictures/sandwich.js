import { talkAtNight as talk } from '../talk.js';

/** A curtain's edge at `x`, from so near that it is dark; it hangs to the left of it, or to the right. */
function curtain(p, x, side) {
  const edge = [0, 400, 800, 1200, 1600, 1960].map((y, i) => `L${x + side * 16 * Math.sin(i * 2.1)} ${y}`).join('');
  p.path(`M${x + side * 800} -40L${x} -40${edge}L${x + side * 800} 1960Z`, p.linear(x + side * 250, 0, x, 0, [0, '#2A0A22'], [0.22, '#5A1838'], [0.4, '#2E0C24'], [0.62, '#6E2044'], [0.82, '#3A102C'], [0.95, '#8A3050'], [1, '#4A1632']), { blur: 5 });
}

/** The stairs to the Velvet's cellar, from below: steps between bricks, which come down from a lit door. */
function cellar(p) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1920, [0, '#4A2438'], [1, '#24122A']));
  for (let row = 0; row < 26; row++) {
    for (let i = 0; i < 10; i++) p.path(`M${i * 180 - (row % 2) * 90 + 5} ${row * 74 + 5}h170v64h-170z`, ['#7A3F48', '#6C3644', '#84484C', '#623040'][(row * 7 + i * 5) % 4], { opacity: 0.75 });
  }
  p.path('M700 -40H1010V330H700Z', '#3A1826');
  p.path('M730 -40H980V330H730Z', p.linear(0, 0, 0, 330, [0, '#FFE2A0'], [1, '#F0A860']));
  for (let i = 0, y = 330; i < 11; i++) {
    const high = 52 + i * 11, half = x => 170 + x * 62, [a, b] = [half(i), half(i + 1)];
    p.path(`M${855 - a} ${y}H${855 + a}L${855 + b} ${y + high * 0.42}H${855 - b}Z`, p.linear(0, 330, 0, 1400, [0, '#F0B884'], [1, '#8A5A5C']));
    p.path(`M${855 - b} ${y + high * 0.42}H${855 + b}V${y + high}H${855 - b}Z`, p.linear(0, 330, 0, 1400, [0, '#A86850'], [1, '#4A2838']));
    y += high;
  }
  p.path('M0 1507H1620V1920H0Z', '#2E1628');
  p.glow(855, 220, 620, 620, '#FFC880', 0.6);
}

/** More of the first two evenings of "Velvet Alibi". */
export const sandwich = {
  // She'd never touched my brushes before.
  'wall/brushes': talk('wall/brushes', 'booth/quarter.svg', { zoom: 1.3, at: [700, 760], blur: 3 }),
  // It's a big word, "was".
  'booth/answer': talk('booth/answer', 'booth/quarter.svg', { zoom: 1.5, at: [760, 700], blur: 5 }),
  // Men leave them. They think it's a reason to come back.
  'booth/scarves': { light: [1, 0.95, 0.92], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#1E0E1A'));
    s.painted('booth/scarves');
    s.sink('#1A0A18', 0.6);
  } },
  // These don't go with any of the scarves.
  'booth/gloves': talk('booth/gloves', 'booth/quarter.svg', { zoom: 1.5, at: [640, 700], blur: 5 }),
  // She taught me on the cellar stairs, with a tray of eggs.
  'club/eggs': { light: [1, 0.95, 0.92], draw(s) {
    s.ground(() => s.p.group({ blur: 3 }, () => cellar(s.p)));
    s.painted('club/eggs');
    s.sink('#1A0A18', 0.6);
  } },
  // Through the gap in the curtain I could see the bar.
  'club/polish': talk('club/polish', 'club/bar_ten.svg', { zoom: 1.25, at: [810, 760], blur: 2 }, ({ p }) => { curtain(p, 392, -1); curtain(p, 1236, 1); }),
  // It's two lines, and a tune that goes down where you'd think it would go up.
  'wall/second': { light: [0.96, 0.92, 0.96], draw(s) {
    const { p } = s;
    s.place('club/club.svg', { zoom: 1.8, at: [810, 600], blur: 8, dark: 0.5 });
    p.path('M420 0L700 0L1060 1500L140 1500Z', p.linear(0, 0, 0, 1500, [0, '#FFE0C6', 0.4], [1, '#FFE0C6', 0]), { blur: 24, 'data-light': 'breathes' });
    s.painted('wall/second');
    s.sink('#140A1E', 0.6);
  } },
  // They'd got the date wrong.
  'club/sailor': talk('club/sailor', 'club/thursday.svg', { zoom: 1.4, at: [760, 800], blur: 5, dark: 0.1 }),
  // She turned the chairs up on the tables, though we've got someone for that.
  'club/upturned': talk('club/upturned', 'club/chairs_up.svg', { zoom: 1.2, at: [810, 840], blur: 3, dark: 0.1 }),
  // But at the bar a glass fell.
  'club/falls': talk('club/falls', 'club/bar.svg', { zoom: 1.3, at: [810, 760], blur: 2 }),
  // He read it under the first lamp.
  'club/lamp': talk('club/lamp', 'carver/street.svg', { zoom: 1.7, at: [1060, 800], blur: 2 }),
  // And wiped under each of them.
  'club/wipes': talk('club/wipes', 'club/chairs_up.svg', { zoom: 1.3, at: [760, 840], blur: 4, dark: 0.1 }),
  // Number forty.
  'club/forty': talk('club/forty', 'club/club.svg', { zoom: 1.7, at: [900, 760], blur: 6, dark: 0.25 }),
};
