// Turns of the first evening's talks: see ../../studio/scenes/firstnight.py.
import { dice } from '../curve.js';
import { talk } from '../talk.js';

/** The lighthouse at night, as one sees it from its step: it goes up and up. */
function tower(p) {
  const random = dice(11), foot = 1650, top = 300, half = y => 130 + 560 * (y - top) / (foot - top), bow = y => 26 + 150 * ((y - top) / (foot - top));
  const ring = (from, to, fill) => p.path(`M${810 - half(from)} ${from + bow(from)}Q810 ${from - bow(from)} ${810 + half(from)} ${from + bow(from)}L${810 + half(to)} ${to + bow(to)}Q810 ${to - bow(to)} ${810 - half(to)} ${to + bow(to)}Z`, fill);
  const round = (light, middle, dark) => p.linear(200, 0, 1420, 0, [0, light], [0.45, middle], [1, dark]);
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1700, [0, '#120F3A'], [0.6, '#2A2768'], [1, '#4A3E80']));
  for (let i = 0; i < 90; i++) { const r = 1.2 + random() * 2.6; p.ellipse(random() * 1620, random() * 1300, r, r, '#FFF4E0', { opacity: +(0.3 + random() * 0.7).toFixed(2) }); }
  p.group({ 'data-light': 'breathes' }, () => {
    for (const [x, y] of [[-900, -160], [2500, 60]]) p.fill([[810, 242, 'c'], [x, y + 150, 'c'], [x, y + 570, 'c'], [810, 274, 'c']], p.linear(810, 0, x, 0, [0, '#FFF0C0', 0.85], [0.55, '#FFE2A0', 0.3], [1, '#FFE2A0', 0]), { blur: 10 });
  });
  ring(top, 1920, round('#A49CC8', '#766CA4', '#2E2860'));
  for (const [from, to] of [[400, 570], [810, 1160]]) ring(from, to, round('#A84A62', '#803654', '#38204C'));
  // The gallery from below, and the light over it.
  p.path('M640 322Q810 246 980 322L960 270Q810 210 660 270Z', '#2A2450');
  p.path('M716 246H904L880 184H740Z', p.linear(0, 184, 0, 246, [0, '#FFF6D8'], [1, '#FFDC90']));
  p.path('M722 186Q810 114 898 186Z', '#7A3450');
  p.glow(810, 230, 420, 330, '#FFE9AE', 0.8);
}

export const firstnight = {
  // Do I look like the tax office?
  'ferry/tax': talk('ferry/tax', 'ferry/dark.svg', { zoom: 1.2, at: [700, 760], blur: 3 }),
  // It's warm.
  'cottage/warm': talk('cottage/warm', 'cottage/cold.svg', { zoom: 2, at: [415, 860] }),
  // Forty metres above her head it sweeps out to sea.
  'lighthouse/above': { draw(s) {
    s.ground(() => tower(s.p));
    s.painted('lighthouse/above');
    s.sink('#101A3C', 0.8);
  } },
  // You have to remember where the join is.
  'boathouse/sawn': talk('boathouse/sawn', 'boathouse/inside.svg', { zoom: 1.9, at: [820, 640], blur: 6 }),
  // You just don't let it stop.
  'boathouse/grain': talk('boathouse/grain', 'boathouse/inside.svg', { zoom: 1.5, at: [1200, 820] }),
  // She hadn't said she was cold.
  'cottage/sack': talk('cottage/sack', 'cottage/room.svg', { zoom: 1.25, at: [860, 800] }),
  // He already has them in his hand.
  'cottage/matches': talk('cottage/matches', 'cottage/room.svg', { zoom: 1.4, at: [980, 860] }),
  // And you knew I'd look there.
  'cottage/note': talk('cottage/note', 'cottage/cold.svg', { zoom: 1.9, at: [960, 740] }),
  // Is anyone with you?
  'cottage/anyone': talk('cottage/anyone', 'cottage/room.svg', { zoom: 1.7, at: [1000, 900] }),
};
