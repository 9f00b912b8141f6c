// Second pictures of long talks: see ../../studio/scenes/seconds.py.
import { talk } from '../talk.js';
import { underTree } from './branches.js';

const fog = [0.96, 0.95, 1];

/** Before the memorial stone at dusk, between two who kneel there. */
export function atStone(s) {
  s.place('caperoad/dusk.svg', { zoom: 1.5, at: [1090, 700], blur: 4 });
  s.p.group({ transform: 'translate(-258 -222) scale(1.75)' }, () => s.lend('caperoad/stone.svg', [0.9, 0.76, 0.86]));
}

export const seconds = {
  // The Bishop takes off the cloth, and looks at it.
  'sewing/unveils': talk('sewing/unveils', 'court/people.svg', { zoom: 1.35, at: [810, 800], blur: 5 }, { light: [0.98, 0.9, 0.94] }),

  // He says "thank you" to each of the steps.
  'crowd/collar': talk('crowd/collar', 'crowd/moored.svg', { zoom: 1.4, at: [700, 880], blur: 4 }, { light: fog }),

  // Just as long as a name.
  'caperoad/smooth': { light: [1, 0.96, 0.98], draw(s) {
    const { p } = s;
    atStone(s);
    // Her hand's shadow, close about it.
    p.group({ transform: 'translate(3 9)', blur: 6, opacity: 0.6 }, () => {
      for (const [from, to] of [[[760, 1092], [860, 1074]], [[819, 1047], [870, 983]], [[800, 1026], [860, 951]], [[782, 1013], [833, 944]], [[761, 1003], [796, 955]]]) p.stroke([from, to], '#2E2142', 26);
      p.fill([[706, 1110], [700, 1080], [756, 996], [812, 1026], [824, 1060], [772, 1104]], '#2E2142');
    });
    s.painted('caperoad/smooth');
    s.sink();
  } },

  // Through the clean place he looks down at the cottage.
  'weather/wipes': { light: [1, 0.97, 0.98], draw(s) {
    const { p } = s;
    s.place('lighthouse/lantern.svg', { zoom: 1.5, at: [810, 760], blur: 6, dark: 0.2 });
    s.painted('weather/wipes');
    // His breath is still on the pane, but for where his sleeve has been; and what it has left there runs down.
    p.ellipse(830, 690, 640, 610, 'none', { stroke: '#C8D4EE', strokeWidth: 250, opacity: 0.36, blur: 34 });
    for (const [dx, w, o] of [[0, 34, 0.3], [46, 20, 0.22], [-40, 14, 0.2]]) p.brush([[1060 + dx, 1240 - dx], [820 + dx, 1180 - dx], [660 + dx, 1020 - dx], [610 + dx, 830 - dx]], '#E8F0FF', w, undefined, { opacity: o, blur: 5 });
    for (const [x, y, h] of [[700, 1110, 120], [800, 1200, 80], [922, 1240, 110], [1034, 1262, 60]]) { p.stroke([[x, y], [x + 3, y + h]], '#F2F6FF', 4, { opacity: 0.4 }); p.ellipse(x + 3, y + h, 6, 9, '#FFFFFF', { opacity: 0.6 }); }
    s.sink();
  } },

  // "And you're the keeper."
  'norrey/keeper': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1400, [0, '#7FA3D6'], [0.45, '#BCCBE8'], [0.66, '#FBE3CF'], [0.68, '#8FB2D2'], [1, '#3E6296'])));
    s.shine('breathes', 1240, 820, 520, 420, '#FFF0C4', 0.8);
    s.painted('norrey/keeper');
    s.sink();
  } },

  // "People who work for me know that."
  'club/hard': talk('club/hard', 'club/club.svg', { zoom: 1.7, at: [520, 760], blur: 6, dark: 0.3 }),

  // "When did you know?"
  'slap/away': talk('slap/away', 'carver/office.svg', { zoom: 1.45, at: [900, 800], blur: 4, dark: 0.15 }),

  // She never looks at the places where he has mended his shirt.
  'splinter/shirt': underTree('splinter/shirt'),
};
