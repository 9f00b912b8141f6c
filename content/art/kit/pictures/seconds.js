// Second pictures of long talks: see ../../studio/scenes/seconds.py.
import { talk } from '../talk.js';
import { underTree } from './branches.js';
import { shape } from '../curve.js';
import { driven } from './solitude.js';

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
    p.group({ transform: 'translate(20 16) rotate(20 790 1030)', blur: 6, opacity: 0.6 }, () => {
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
    // His breath is still on the pane, but for where his sleeve has been, to and fro; and what it has left there runs down.
    const rows = [[210, 520, 1100], [345, 400, 1230], [480, 350, 1290], [615, 322, 1312], [750, 352, 1282], [885, 402, 1236], [1015, 492, 1150]];
    const side = (k, way) => rows.flatMap((row, i) => [[row[k], row[0]], ...(rows[i + 1] ? [[(row[k] + rows[i + 1][k]) / 2 - way * 26, row[0] + 67]] : [])]);
    const clean = shape([[810, 122], ...side(2, 1), [960, 1096], [690, 1092], ...side(1, -1).reverse()]);
    p.path(`M-40 -40H1660V1960H-40Z${clean}`, p.linear(0, 0, 0, 1500, [0, '#B4C2E2'], [0.5, '#C8D4EE'], [1, '#A8B6DA']), { fillRule: 'evenodd', opacity: 0.62, blur: 9 });
    for (const [i, o] of [[2, 0.2], [3, 0.3], [4, 0.26], [5, 0.3], [6, 0.22]]) {
      const [y, x, u] = rows[i];
      for (const v of [-34, 8, 40]) { p.brush([[x + 12, y + v], [x + 90, y + v + 12], [x + 190, y + v + 16]], '#F2F6FF', 10, k => 1 - k, { opacity: o, blur: 3 }); p.brush([[u - 12, y + v], [u - 90, y + v + 12], [u - 190, y + v + 16]], '#F2F6FF', 10, k => 1 - k, { opacity: o, blur: 3 }); }
    }
    for (const [x, y, h] of [[452, 960, 150], [566, 1070, 70], [706, 1094, 190], [842, 1098, 90], [975, 1094, 220], [1104, 1060, 120], [1200, 940, 190]]) { p.brush([[x, y], [x + 4, y + h * 0.5], [x - 2, y + h]], '#3E4A78', 9, k => 0.35 + k * 0.65, { opacity: 0.3, blur: 2 }); p.ellipse(x - 2, y + h, 6, 9, '#FFFFFF', { opacity: 0.7 }); }
    s.sink();
  } },

  // It's steaming. It's raining into it.
  'weather/apple': { light: [0.97, 0.98, 1.02], draw(s) {
    const { p } = s;
    s.place('weather/rain.svg', { zoom: 1.7, at: [1000, 800], blur: 4 });
    driven(p, 110, [-14, 92], '#E4ECFF', { opacity: 0.35 });
    s.painted('weather/apple', () => {
      for (const [points, w, o] of [[[[800, 860], [730, 770], [800, 680], [735, 590], [780, 500]], 54, 0.6], [[[880, 850], [950, 770], [890, 670], [950, 580], [910, 490]], 48, 0.55], [[[835, 870], [860, 790], [810, 710], [850, 620]], 64, 0.4]]) p.brush(points, '#FFFFFF', w, undefined, { opacity: o, blur: 18 });
      driven(p, 90, [-12, 80], '#F0F5FF', { opacity: 0.5, width: 2.2, seed: 11 });
    });
    s.sink('#1A2040', 0.75);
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
