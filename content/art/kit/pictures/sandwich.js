import { talkAtNight as talk } from '../talk.js';

/** A curtain's edge at `x`, from so near that it is dark; it hangs to the left of it, or to the right. */
function curtain(p, x, side) {
  const edge = [0, 400, 800, 1200, 1600, 1960].map((y, i) => `L${x + side * 16 * Math.sin(i * 2.1)} ${y}`).join('');
  p.path(`M${x + side * 800} -40L${x} -40${edge}L${x + side * 800} 1960Z`, p.linear(x + side * 250, 0, x, 0, [0, '#2A0A22'], [0.22, '#5A1838'], [0.4, '#2E0C24'], [0.62, '#6E2044'], [0.82, '#3A102C'], [0.95, '#8A3050'], [1, '#4A1632']), { blur: 5 });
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
  // And wiped under each of them.
  'club/wipes': talk('club/wipes', 'club/chairs_up.svg', { zoom: 1.3, at: [760, 840], blur: 4, dark: 0.1 }),
  // Number forty.
  'club/forty': talk('club/forty', 'club/club.svg', { zoom: 1.7, at: [900, 760], blur: 6, dark: 0.25 }),
};
