import { dice } from '../curve.js';
import { spray } from '../things.js';
import { doorpost, doorstep, harbour, umbrella } from './near.js';
import { blackWater, waterline } from './water.js';

/** Rain that falls before us. */
function rain(p, count = 110, seed = 9) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) { const x = random() * 1700, y = random() * 1500 - 60, l = 30 + random() * 80; p.stroke([[x, y], [x - l * 0.16, y + l]], '#E4EEFA', 1.5 + random() * 2.5, { opacity: +(0.18 + random() * 0.35).toFixed(2) }); }
}

export const mooring = {
  // It isn't raining yet.
  'crowd/umbrella': { light: [0.9, 0.86, 0.98], draw(s) {
    // Its rim lies above the lamp on the hill.
    s.ground(() => {
      s.p.path('M0 0H1620V330H0Z', '#110F39');
      s.p.group({ transform: 'translate(0 300)' }, () => s.p.body.push('<use href="../crowd/backs.svg"/>'));
      s.group(undefined, () => umbrella(s.p));
    });
  } },

  // It still has one pedal.
  'boathouse/bicycle': { draw: s => s.place('boathouse/night.svg', {}, () => {
    s.p.ellipse(780, 1226, 400, 26, '#1A0E24', { opacity: 0.6, blur: 12 });
    s.painted('boathouse/bicycle');
  }) },

  // The arms are just as high as yours are.
  'boathouse/chair': { light: [0.9, 0.76, 0.72], draw: s => s.place('boathouse/open.svg', {}, () => {
    s.p.ellipse(850, 1288, 210, 34, '#1A0E24', { opacity: 0.5, blur: 12 });
    s.painted('boathouse/chair');
  }) },

  // It hits you like a wet dog.
  'crowd/rope': { draw(s) {
    s.place('crowd/backs.svg', { dark: 0.12 });
    s.painted('crowd/rope', () => {
      spray(s.p, [1120, 860], 230, 30);
      spray(s.p, [690, 1040], 170, 18, 5);
    });
    s.sink();
  } },

  // "I see you plain, Hester."
  'phone/phone': { draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [700, 700], blur: 5, dark: 0.3 });
    s.painted('phone/phone');
    s.sink();
  } },

  // Two long, one short. He was nearly home.
  'floor/floor': { draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.2, at: [760, 900], blur: 2, dark: 0.25 });
    s.p.ellipse(800, 1400, 700, 60, '#12081C', { opacity: 0.6, blur: 22 });
    s.painted('floor/floor');
    s.sink();
  } },

  // Dark. Light. Dark. Light.
  'lamplight/lamplight': { draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 700], blur: 4 });
    s.shine('breathes', 810, 420, 780, 640, '#FFE9B0', 0.6);
    s.painted('lamplight/lamplight');
    s.sink();
  } },

  // He strikes a match. In his other hand is a notebook, but it isn't his.
  'match/match': { draw(s) {
    const { p } = s, flame = [806, 752];
    s.place('stairs/matches.svg', { zoom: 1.2, at: [810, 900], blur: 3, dark: 0.5 });
    s.painted('match/match');
    // There is no other light in the tower.
    s.dim(flame, 960);
    s.shine('flickers', ...flame, 420, 420, '#FFB347', 0.42);
    s.shine('flickers', ...flame, 130, 130, '#FFE0A0', 0.9);
    s.p.group({ transform: `translate(${flame[0]} ${flame[1] + 44})` }, () => {
      p.fill([[0, -112, 'c'], [24, -46], [0, 0], [-22, -44]], '#FF9E3D');
      p.fill([[0, -78, 'c'], [13, -34], [0, -4], [-12, -32]], '#FFF6D0');
    });
  } },

  // On every step it says something.
  'stairs/piano': { draw: s => s.ground(() => {
    s.p.path('M0 0H1620V1920H0Z', '#2A1E3C');
    s.painted('stairs/piano');
    s.shine('flickers', 951, 318, 420, 420, '#FFC068', 0.45);
    s.sink('#120A24', 0.85);
  }) },

  // Wrapped in the same mainsail. There isn't another dry thing in the house.
  'sail/sail': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.35, at: [860, 760], blur: 4, dark: 0.45 });
    s.shine('breathes', 800, 520, 760, 640, '#FFC070', 0.4);
    s.painted('sail/sail');
    s.sink();
  } },

  // On the step, in the rain, till it's over.
  'step/step': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-648 -418) scale(1.8)', blur: 2 }, () => doorstep(s.p)));
    s.painted('step/step');
    rain(s.p);
    s.sink('#1B2238', 0.6);
  } },

  // The lowest tide of the year.
  'grasp/grasp': { draw(s) {
    s.place('wreck/low_tide.svg', { zoom: 1.25, at: [810, 760], blur: 2 });
    s.shine('breathes', 640, 640, 760, 300, '#FFE2B4', 0.5);
    s.painted('grasp/grasp');
    s.sink('#1B2238', 0.5);
  } },

  // It's mostly salt.
  'wreck/sparks': { draw(s) {
    s.place('wreck/night.svg', { zoom: 1.3, at: [700, 800] });
    const sparks = (count, from, seed) => s.p.group({ 'data-light': 'breathes' }, () => {
      const random = dice(seed);
      for (let i = 0; i < count; i++) {
        const a = Math.PI * (from + random()), reach = 430 + random() * 240, x = 800 + Math.cos(a) * reach, y = 980 + Math.sin(a) * reach * 0.8, size = 4 + random() * 10;
        s.p.glow(x, y, size * 4, size * 4, '#4DFFC8', 0.6);
        s.p.ellipse(x, y, size * 0.6, size * 0.6, '#D9FFF2');
      }
    });
    sparks(90, 1, 9);
    s.painted('wreck/sparks');
    sparks(70, 0, 12);
    s.sink('#0A1230', 0.8);
  } },

  // Four of them, side by side.
  'crowd/hands': { draw(s) {
    const { p } = s;
    s.ground(() => harbour(p));
    s.painted('crowd/hands');
    // The harbour runs out of their hair and their sleeves.
    const random = dice(17);
    for (const [x, y, w, h] of [[590, 760, 160, 90], [1090, 730, 150, 90], [640, 1130, 170, 30], [1110, 1130, 260, 40]])
      for (let i = 0; i < 7; i++) {
        const u = x + (random() - 0.5) * w, v = y + (random() - 0.5) * h, r = 3 + random() * 3;
        p.fill([[u, v - r * 3, 'c'], [u + r, v], [u, v + r], [u - r, v]], '#DCEBFA', { opacity: 0.8 });
      }
    s.sink('#1B1E40', 0.6);
  } },

  // It's finished.
  'chair/chair': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.5, at: [1000, 640], blur: 4 });
    s.painted('chair/chair');
    s.sink();
  } },

  // He's holding it very straight, and he's looking at the sky.
  'gangway/gangway': { draw(s) {
    s.place('chairs/waiting.svg', { zoom: 1.4, at: [1000, 760], blur: 4 });
    s.painted('gangway/gangway');
    s.sink('#1B2238', 0.7);
  } },

  // He walks you round the boathouse in time to the music, looking straight ahead.
  'carry/carry': { draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.35, at: [810, 700], blur: 4 });
    s.painted('carry/carry');
    s.sink();
  } },

  // You lean across and turn over a page of nothing.
  'pages/pages': { draw(s) {
    const { p } = s;
    s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 700], blur: 6, dark: 0.1 });
    s.painted('pages/pages');
    // What she turns over isn't there.
    p.fill([[800, 832, 'c'], [776, 1086, 'c'], [670, 1062], [546, 1092, 'c'], [556, 842, 'c'], [690, 806]], '#FFF6E0', { fillOpacity: 0.2, stroke: '#FFFBEF', strokeWidth: 3, strokeOpacity: 0.55 });
    s.sink('#140C28', 0.5);
  } },

  // "High up," says old Mrs Frost.
  'waltz/waltz': { draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.7, at: [810, 640], blur: 9 });
    // They turn until the lanterns are one long line.
    for (const [y, tone, width] of [[150, '#FFD08A', 60], [214, '#F59AA0', 26], [262, '#8FD3C4', 40], [330, '#FFE3B0', 18], [452, '#F2C14E', 30], [500, '#7FB0E0', 20]]) s.p.stroke([[-60, y + 70], [500, y + 6], [1000, y], [1700, y + 80]], tone, width, { opacity: 0.5, blur: 10 });
    s.painted('waltz/waltz');
    s.sink();
  } },

  // He only puts something into yours. You can't see it in the dark.
  'piece/piece': { draw(s) {
    const { p } = s;
    s.place('cliff/ladder.svg', { zoom: 1.55, at: [850, 640], dark: 0.1 });
    s.ground(() => s.group(undefined, () => blackWater(p, 1010)));
    s.shine('breathes', 812, 960, 470, 420, '#FFC966', 0.5);
    s.painted('piece/piece', () => waterline(p, 1560));
    // It's warm.
    s.shine('breathes', 800, 992, 130, 90, '#FFDCA0', 0.55);
    s.sink('#0A1230', 0.85);
  } },

  // She's small, and very strong, and she holds her breath.
  'flour/flour': { draw(s) {
    s.place('cafe/store.svg', { zoom: 1.4, at: [810, 820], blur: 3, dark: 0.1 });
    s.painted('flour/flour');
    s.group(undefined, () => {
      const random = dice(4);
      for (let i = 0; i < 70; i++) s.p.ellipse(300 + random() * 1020, 260 + random() * 900, 2 + random() * 6, 2 + random() * 6, '#FFFFFF', { opacity: +(0.2 + random() * 0.5).toFixed(2) });
      s.p.glow(760, 700, 420, 300, '#FFFFFF', 0.16);
    });
    s.sink();
  } },

  // You hold your breath, and somebody big says, well, well.
  'norrey/height': { light: [1, 0.9, 0.82], draw(s) {
    const { p } = s;
    s.place('norrey/room.svg', { zoom: 1.7, at: [470, 560], blur: 2, dark: 0.1 });
    s.group('translate(140 0)', () => doorpost(p));
    s.painted('norrey/height');
    s.sink();
  } },

  // Then there isn't any hand. There's only coat.
  'norrey/arden': { draw(s) {
    // They may have met at any of three places.
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1400, [0, '#7FA3D6'], [0.45, '#BCCBE8'], [0.66, '#FBE3CF'], [0.68, '#8FB2D2'], [1, '#3E6296'])));
    s.shine('breathes', 330, 820, 520, 420, '#FFF0C4', 0.9);
    s.painted('norrey/arden');
    s.sink();
  } },
};
