import { crowd } from '../crowd.js';
import { dice } from '../curve.js';
import { farLight } from './doors.js';
import { wetStones } from './fog.js';

/** The sea in the fog, from the quay: where it ends nobody can see. */
function white(p) {
  const random = dice(17);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1080, [0, '#2E2F60'], [0.42, '#6C6A9C'], [0.62, '#8E88B4'], [1, '#4A4A7C']));
  for (const [x, y, w, h] of [[300, 250, 1100, 150], [1250, 400, 1200, 170], [420, 560, 1300, 120], [1300, 700, 1000, 110], [300, 840, 900, 90]]) p.ellipse(x, y, w / 2, h / 2, '#B8B0D6', { opacity: 0.26, blur: 34 });
  for (let i = 0; i < 34; i++) { const y = 740 + random() * 320, w = 20 + (y - 720) * 0.3, x = random() * 1620; p.brush([[x - w, y], [x, y - 3], [x + w, y]], i % 3 ? '#C8C2E6' : '#3E3E70', 3 + (y - 740) * 0.01, undefined, { opacity: 0.45 }); }
}

export const homecoming = {
  // He falls against you, mugs and all.
  'crowd/mugs': { light: [0.96, 0.95, 1], draw(s) {
    s.place('crowd/moored.svg', { zoom: 1.35, at: [810, 860], blur: 4 });
    s.painted('crowd/mugs');
    s.sink();
  } },

  // She boxes his ears, and then doesn't let go of them.
  'crowd/ears': { light: [0.96, 0.95, 1], draw(s) {
    s.place('crowd/moored.svg', { zoom: 1.45, at: [1180, 900], blur: 4 });
    s.painted('crowd/ears');
    s.sink();
  } },

  // One blanket, and one cup of tea.
  'oven/cup': { light: [1, 0.95, 0.93], draw(s) {
    s.place('oven/night.svg', { zoom: 1.5, at: [610, 1180], blur: 4, dark: 0.1 });
    s.painted('oven/cup');
    s.shine('flickers', 420, 900, 900, 900, '#FF9A3C', 0.24);
    s.sink('#1A0A14', 0.75);
  } },

  // Long. Long.
  'signal/quay': { light: [0.86, 0.82, 0.98], draw(s) {
    const { p } = s, night = [0.56, 0.48, 0.76];
    s.ground(() => {
      white(p);
      farLight(p, [560, 470], 0.9);
      wetStones(p, 1070, 690, ['#5E5480', '#564C78', '#302A56', '#B4A8D0'], { foot: '#1C1838', lights: [[810, 1290, 300, '#FFC88A']] });
      // The oven shines out behind them all.
      p.glow(810, 1500, 900, 420, '#FFB860', 0.34);
      crowd(p, [
        { y: 1120, size: 0.4, groups: [[20, 470, 7], [1110, 1600, 7]], light: night.map(v => v * 0.86) },
        { y: 1200, size: 0.5, groups: [[40, 430, 4], [1160, 1590, 4]], light: night },
      ], { seed: 21, of: 'back' });
    });
    for (const [x, w] of [[735, 92], [872, 96]]) p.ellipse(x, 1290, w, 13, '#14102E', { opacity: 0.5, blur: 6 });
    s.painted('signal/quay');
    s.sink('#140C28', 0.85);
  } },
};
