import { dice } from '../curve.js';
import { talk } from '../talk.js';
import { blackWater } from './water.js';

/** The sea, as it runs out of a jersey: along what hangs, and off its edges. */
function runs(p) {
  const random = dice(12);
  for (let i = 0; i < 26; i++) {
    const edge = i % 2, x = edge ? 800 + random() * 560 : 700 + random() * 280, y = (edge ? 1600 : 1440) + random() * 260, l = 10 + random() * 26;
    p.stroke([[x, y], [x + 1, y + l]], '#E4ECFF', 4 + random() * 3, { opacity: +(0.25 + random() * 0.4).toFixed(2) });
  }
}

/** The rock that one steps on to, with its weed. */
function ledge(p) {
  const facet = (points, colour) => p.path(`M${points.map(q => q.join(' ')).join('L')}Z`, colour);
  facet([[826, 1920], [838, 1566], [915, 1418], [1120, 1385], [1290, 1330], [1440, 1240], [1620, 1190], [1620, 1920]], '#2E2A5C');
  for (const [points, colour] of [
    [[[838, 1566], [915, 1418], [1120, 1385], [1070, 1530]], '#57508C'], [[[1120, 1385], [1290, 1330], [1330, 1480], [1070, 1530]], '#4A4480'],
    [[[1290, 1330], [1440, 1240], [1500, 1420], [1330, 1480]], '#5E5694'], [[[1440, 1240], [1620, 1190], [1620, 1400], [1500, 1420]], '#474078'],
    [[[838, 1566], [1070, 1530], [1110, 1920], [826, 1920]], '#3A3568'], [[[1330, 1480], [1500, 1420], [1480, 1920], [1300, 1920]], '#38326A'],
  ]) facet(points, colour);
  const random = dice(7);
  for (let i = 0; i < 60; i++) { const x = 846 + random() * 480, y = 1568 - (x - 838) * 0.17, l = 50 + random() * 90; p.brush([[x, y], [x - 8 + random() * 10, y + l * 0.5], [x - 14 + random() * 22, y + l]], i % 3 ? '#2A5244' : '#3E6E52', 17); }
}

export const embraces = {
  // It runs down your neck.
  'crowd/jersey': talk('crowd/jersey', 'crowd/moored.svg', { zoom: 1.35, at: [930, 860], blur: 4 }, { light: [0.96, 0.95, 1], things: runs }),

  // So that there's something on him from this century.
  'boathouse/century': talk('boathouse/century', 'boathouse/night.svg', { zoom: 1.45, at: [900, 700], blur: 6, dark: 0.1 }, { light: [1, 0.95, 0.93] }),

  // "I found him. So I say who sees him."
  'norrey/ragna': talk('norrey/ragna', 'norrey/landing.svg', { zoom: 1.35, at: [820, 640], blur: 4 }, { light: [0.98, 0.95, 1], also: s => s.shine('flickers', 560, 290, 420, 380, '#FFD890', 0.34) }),

  // It takes both of you a moment.
  'cliff/ashore': { light: [0.97, 0.95, 1], draw(s) {
    s.ground(() => {
      s.p.group({ blur: 3, transform: 'translate(-560 -520) scale(1.6)' }, () => s.lend('cliff/ladder.svg', [1, 1, 1], ['lamp']));
      blackWater(s.p, 1270);
    });
    s.painted('cliff/ashore', () => ledge(s.p));
    s.shine('breathes', 640, 1150, 400, 340, '#FFC870', 0.22);
    s.sink('#0A1230', 0.7);
  } },

  // It's only an oven.
  'cafe/half': talk('cafe/half', 'cafe/day.svg', { zoom: 1.45, at: [860, 700], blur: 5 }),

  // It's either "Come" or "Run".
  'boathouse/come': { light: [1, 0.94, 0.92], draw(s) {
    s.ground(() => {
      const { p } = s;
      p.group({ transform: 'translate(-260 -330) scale(1.25)', blur: 4 }, () => p.body.push('<use href="../saltmere/night.svg"/>'));
      // The wall, and what little light there is on it.
      for (const [x, w] of [[-10, 330], [1310, 330]]) {
        p.path(`M${x} 0h${w}v1920h${-w}Z`, '#4A2C3E');
        for (let k = 0; k < w; k += 82) p.path(`M${x + k} 0v1920`, 'none', { stroke: '#2C1A30', strokeWidth: 7 });
      }
      p.glow(240, 760, 500, 700, '#FFB070', 0.2);
    });
    s.painted('boathouse/come');
    s.sink();
  } },

  // It's some time before he can take it back.
  'saltmere/plant': talk('saltmere/plant', 'saltmere/day.svg', { zoom: 1.3, at: [900, 760], blur: 4 }),
};
