import { dice } from '../curve.js';
import { bicycle, chair, mug, piano, spray } from '../things.js';
import { bench, boulder, doorpost, doorstep, fog, gunwale, quay, umbrella } from './near.js';
import { blackWater, greenBoat, waterline, weed } from './water.js';

/** An old notebook that lies open; the point is the middle of its back. */
function notebook(p, [x, y], size) {
  const page = k => [[0, -16, 'c'], [k * 60, -40], [k * 150, -22, 'c'], [k * 166, -168, 'c'], [k * 66, -184], [0, -160, 'c']];
  p.group({ transform: `translate(${x} ${y}) rotate(-6) scale(${size})` }, () => {
    p.fill([[-166, -6, 'c'], [0, 10], [166, -6, 'c'], [184, -172, 'c'], [0, -150], [-184, -172, 'c']], '#17121F');
    for (const k of [-1, 1]) {
      p.fill(page(k), p.linear(0, 0, k * 160, 0, [0, '#C99A62'], [0.3, '#FBE3B0'], [1, '#F0CB8C']));
      // Damp has been in it.
      p.inside(page(k), () => { p.ellipse(k * 150, -40, 60, 30, '#A8713F', { opacity: 0.4, blur: 8 }); for (let i = 0; i < 6; i++) p.stroke([[k * 24, -142 + i * 20], [k * 70, -152 + i * 20], [k * (i % 3 ? 144 : 100), -144 + i * 20]], '#4A2C2A', 4, { opacity: 0.75 }); });
    }
  });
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
  'boathouse/bicycle': { light: [0.9, 0.8, 0.92], draw(s) {
    s.place('boathouse/night.svg', {}, () => {
      s.p.ellipse(770, 1232, 360, 28, '#1A0E24', { opacity: 0.5, blur: 12 });
      s.group(undefined, () => bicycle(s.p, [770, 1230], 0.78));
    });
  } },

  // It hits you like a wet dog.
  'crowd/rope': { light: [0.9, 0.86, 0.98], draw(s) {
    s.place('crowd/backs.svg', { dark: 0.12 });
    s.painted('crowd/rope', () => {
      spray(s.p, [1175, 920], 260, 34);
      spray(s.p, [720, 1150], 200, 22, 5);
    });
    s.sink();
  } },

  // "I see you plain, Hester."
  'phone/phone': { light: [1, 0.9, 0.82], draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [700, 700], blur: 5, dark: 0.3 });
    s.painted('phone/phone');
    s.sink();
  } },

  // Two long, one short. He was nearly home.
  'floor/floor': { light: [0.92, 0.84, 0.95], draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.2, at: [760, 900], dark: 0.25 });
    s.group(undefined, () => bicycle(s.p, [380, 1080], 1.05));
    s.p.ellipse(640, 1372, 620, 34, '#12081C', { opacity: 0.6, blur: 14 });
    s.painted('floor/floor');
    s.sink();
  } },

  // Dark. Light. Dark. Light.
  'lamplight/lamplight': { light: [1, 0.92, 0.8], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 700], blur: 4 });
    s.shine('breathes', 810, 420, 780, 640, '#FFE9B0', 0.6);
    s.painted('lamplight/lamplight');
    s.sink();
  } },

  // He strikes a match. In his other hand is a notebook, but it isn't his.
  'match/match': { light: [1, 0.8, 0.62], draw(s) {
    const { p } = s, flame = [806, 752];
    s.place('stairs/matches.svg', { zoom: 1.2, at: [810, 900], blur: 3, dark: 0.5 });
    s.painted('match/match', () => {
      notebook(p, [930, 1190], 1.25);
      p.stroke([[800, 900], [806, 800]], '#E8C48A', 9);
      p.stroke([[804, 830], [806, 790]], '#3A2018', 10);
    });
    // There is no other light in the tower.
    s.dim(flame, 960);
    s.shine('flickers', ...flame, 420, 420, '#FFB347', 0.42);
    s.shine('flickers', ...flame, 130, 130, '#FFE0A0', 0.9);
    s.p.group({ transform: `translate(${flame[0]} ${flame[1] + 44})` }, () => {
      p.fill([[0, -112, 'c'], [24, -46], [0, 0], [-22, -44]], '#FF9E3D');
      p.fill([[0, -78, 'c'], [13, -34], [0, -4], [-12, -32]], '#FFF6D0');
    });
  } },

  // Wrapped in the same mainsail. There isn't another dry thing in the house.
  'sail/sail': { light: [1, 0.9, 0.82], draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.35, at: [860, 760], blur: 4, dark: 0.45 });
    s.shine('breathes', 800, 520, 760, 640, '#FFC070', 0.4);
    s.painted('sail/sail');
    s.sink();
  } },

  // On the step, in the rain, till it's over.
  'step/step': { light: [0.86, 0.88, 0.95], draw(s) {
    s.ground(() => s.group('translate(-324 -100) scale(1.4)', () => doorstep(s.p)));
    s.painted('step/step');
    s.sink('#1B2238', 0.6);
  } },

  // The lowest tide of the year.
  'grasp/grasp': { light: [0.9, 0.93, 0.97], draw(s) {
    s.place('wreck/low_tide.svg', { zoom: 1.25, at: [810, 760], blur: 1 });
    s.shine('breathes', 640, 640, 760, 300, '#FFE2B4', 0.5);
    s.painted('grasp/grasp', () => s.p.group({ transform: 'translate(0 -275) scale(1 1.146)' }, () => boulder(s.p)));
    s.sink('#1B2238', 0.5);
  } },

  // It's mostly salt.
  'wreck/sparks': { light: [0.84, 0.88, 0.98], draw(s) {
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
  'crowd/hands': { light: [0.76, 0.79, 0.94], draw(s) {
    const { p } = s;
    s.ground(() => fog(p));
    s.painted('crowd/hands', () => {
      gunwale(p);
      quay(p);
      for (const [x, y, w] of [[968, 1340, 76], [1056, 1204, 74], [1156, 1066, 64], [1226, 946, 60]]) p.ellipse(x, y, w, w * 0.5, '#10163A', { opacity: 0.6, blur: 9 });
      mug(p, [1262, 1384], 0.96, { steam: true });
      mug(p, [1336, 1266], 0.9, { tone: { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' }, steam: true });
    });
    // The harbour runs out of their hair and their sleeves.
    const random = dice(17);
    for (const [x, y, w, h] of [[500, 850, 220, 120], [860, 720, 130, 100], [860, 1350, 130, 50], [1040, 1100, 100, 50]])
      for (let i = 0; i < 7; i++) {
        const u = x + (random() - 0.5) * w, v = y + (random() - 0.5) * h, r = 3 + random() * 3;
        p.fill([[u, v - r * 3, 'c'], [u + r, v], [u, v + r], [u - r, v]], '#DCEBFA', { opacity: 0.8 });
      }
    s.shine('breathes', 1040, 520, 460, 420, '#FFE6B0', 0.2);
    s.sink('#1B1E40', 0.6);
  } },

  // It's finished.
  'chair/chair': { light: [1, 0.95, 0.9], draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.5, at: [1000, 640], blur: 4 });
    // She sits in it.
    s.group(undefined, () => chair(s.p, [1100, 1326], { isFar: true, size: 1.12 }));
    s.painted('chair/chair', () => chair(s.p, [1100, 1326], { isFar: false, size: 1.12 }));
    s.sink();
  } },

  // He's holding it very straight, and he's looking at the sky.
  'gangway/gangway': { light: [1, 0.98, 0.96], draw(s) {
    s.place('chairs/waiting.svg', { zoom: 1.4, at: [1000, 760], blur: 4 });
    s.painted('gangway/gangway');
    s.sink('#1B2238', 0.7);
  } },

  // He walks you round the boathouse in time to the music, looking straight ahead.
  'carry/carry': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.35, at: [810, 700], blur: 4 });
    s.painted('carry/carry');
    s.sink();
  } },

  // You lean across and turn over a page of nothing.
  'pages/pages': { light: [1, 0.92, 0.86], draw(s) {
    const { p } = s;
    s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 700], blur: 5, dark: 0.15 });
    s.group(undefined, () => bench(p, [560, 1392]));
    s.group(undefined, () => piano(p, [950, 1070]));
    s.painted('pages/pages');
    // What she turns over isn't there.
    p.fill([[1180, 812, 'c'], [1150, 590, 'c'], [1230, 566], [1330, 584, 'c'], [1362, 806, 'c'], [1270, 792]], '#FFF6E0', { fillOpacity: 0.24, stroke: '#FFFBEF', strokeWidth: 3, strokeOpacity: 0.55 });
    s.sink('#140C28', 0.5);
  } },

  // "High up," says old Mrs Frost.
  'waltz/waltz': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.7, at: [810, 640], blur: 9 });
    // They turn until the lanterns are one long line.
    for (const [y, tone, width] of [[150, '#FFD08A', 60], [214, '#F59AA0', 26], [262, '#8FD3C4', 40], [330, '#FFE3B0', 18], [452, '#F2C14E', 30], [500, '#7FB0E0', 20]]) s.p.stroke([[-60, y + 70], [500, y + 6], [1000, y], [1700, y + 80]], tone, width, { opacity: 0.5, blur: 10 });
    s.painted('waltz/waltz');
    s.sink();
  } },

  // He only puts something into yours. You can't see it in the dark.
  'piece/piece': { light: [0.84, 0.82, 0.98], draw(s) {
    const { p } = s;
    s.place('cliff/ladder.svg', { zoom: 1.55, at: [850, 640], dark: 0.1 });
    s.ground(() => s.group(undefined, () => blackWater(p, 1010)));
    s.shine('breathes', 812, 960, 470, 420, '#FFC966', 0.5);
    s.painted('piece/piece', () => {
      greenBoat(p);
      weed(p);
      waterline(p, 1560);
    });
    // It's warm.
    s.shine('breathes', 800, 992, 130, 90, '#FFDCA0', 0.55);
    s.sink('#0A1230', 0.85);
  } },

  // She's small, and very strong, and she holds her breath.
  'flour/flour': { light: [1, 0.93, 0.86], draw(s) {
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
    s.group(undefined, () => doorpost(p));
    s.painted('norrey/height');
    s.sink();
  } },

  // Then there isn't any hand. There's only coat.
  'norrey/arden': { light: [0.94, 0.9, 0.98], draw(s) {
    // They may have met at any of three places.
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1400, [0, '#7FA3D6'], [0.45, '#BCCBE8'], [0.66, '#FBE3CF'], [0.68, '#8FB2D2'], [1, '#3E6296'])));
    s.shine('breathes', 330, 820, 520, 420, '#FFF0C4', 0.9);
    s.painted('norrey/arden');
    s.sink();
  } },
};
