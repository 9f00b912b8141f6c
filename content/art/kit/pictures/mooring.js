import { arm } from '../arm.js';
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { hand } from '../hand.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { bicycle, chair, mug, piano, receiver, rope, spray, wrap } from '../things.js';
import { clothes } from './clothes.js';
import { boulder, bunting, doorstep, fog, quay } from './near.js';

const { elias, ansel, ansel_oilskin, frost, mira, tilda, tomas } = people, wardrobe = wardrobes.mooring;

export const mooring = {
  // It hits you like a wet dog.
  'crowd/rope': { light: [0.9, 0.86, 0.98], draw(s) {
    s.place('crowd/backs.svg', { dark: 0.12 });
    const her = s.front({ wears: { of1_ferry: wardrobes.mooring.of1_ferry }, chin: [790, 690], size: 1.42, tilt: -6, lean: -15, feeling: 'surprised' });
    her.draw().arm('left', [400, 1230], [700, 1150], {}).arm('right', [1290, 1220], [1170, 930], {}, { far: false });
    // Thrown from the ship: it's taut as far as her hands, and its end goes on.
    s.group(undefined, () => {
      rope(s.p, [[1700, 420], [1380, 690], [1140, 880], [900, 1040], [740, 1124], [650, 1270], [700, 1470], [880, 1560], [1000, 1700], [920, 1960]], 54);
      spray(s.p, [1110, 910], 260, 34);
      spray(s.p, [750, 1110], 200, 22, 5);
    });
    s.herHand('fist', [700, 1150], undefined, { angle: -31, size: 205 });
    s.herHand('fist', [1170, 930], undefined, { angle: -151, flip: true, size: 205 });
    s.sink();
  } },

  // "I see you plain, Hester."
  'phone/phone': { light: [1, 0.9, 0.82], draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [700, 700], blur: 5, dark: 0.3 });
    const him = s.front({ who: elias, wears: clothes.elias, chin: [470, 760], size: 1.8, tilt: 9, lean: 2, feeling: 'sad', closed: true });
    const her = s.front({ wears: wardrobe, chin: [1180, 800], size: 1.72, tilt: -10, lean: -2, feeling: 'sad' });
    him.draw().rest('left', 'right');
    her.draw().rest('right').arm('left', [806, 1290], [904, 850], {}, { far: false });
    // Its ear is between theirs.
    s.group('translate(806 680) rotate(6)', () => receiver(s.p));
    s.herHand('fist', [914, 836], undefined, { angle: -152, flip: true, size: 200 });
    s.sink();
  } },

  // Two long, one short. He was nearly home.
  'floor/floor': { light: [0.92, 0.84, 0.95], draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.2, at: [760, 900], dark: 0.25 });
    s.group(undefined, () => bicycle(s.p, [690, 1080], 1.15));
    s.held('floor/floor', { her: { wears: wardrobe, closed: true }, him: { who: elias, wears: clothes.elias, closed: true } });
    s.sink();
  } },

  // Dark. Light. Dark. Light.
  'lamplight/lamplight': { light: [1, 0.92, 0.8], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 700], blur: 4 });
    s.held('lamplight/lamplight', { him: { who: elias, wears: clothes.elias_coat, closed: true, kisses: true }, her: { wears: wardrobe, closed: true, kisses: true } });
    s.sink();
  } },

  // The match burns down to his fingers.
  'match/match': { light: [0.95, 0.78, 0.66], draw(s) {
    s.place('stairs/stairs.svg', { zoom: 1.2, at: [810, 900], blur: 3, dark: 0.55 });
    const him = s.front({ who: ansel, wears: clothes.ansel, chin: [770, 690], size: 1.6, tilt: 4, feeling: 'sad' });
    s.p.glow(1180, 830, 620, 620, '#FFB347', 0.45);
    him.draw();
    s.item('black_notebook', [660, 1030], 330, -8);
    him.arm('left', [370, 1270], [560, 1130], { name: 'hold', angle: 0 });
    him.arm('right', [1300, 1250], [1240, 990], { name: 'pinch', flip: true, angle: -4 }, { far: false });
    s.group('translate(1178 800)', () => {
      s.p.stroke([[6, 56], [0, 0]], '#E8C48A', 8);
      s.p.glow(0, -30, 150, 150, '#FFD27A', 0.8);
      s.p.fill([[0, -84, 'c'], [20, -34], [0, -2], [-18, -32]], '#FF9E3D');
      s.p.fill([[0, -56, 'c'], [10, -26], [0, -4], [-9, -24]], '#FFF3C4');
    });
    s.sink('#140C28', 0.9);
  } },

  // Wrapped in the same mainsail.
  'sail/sail': { light: [1, 0.92, 0.88], draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.35, at: [860, 760], blur: 4, dark: 0.3 });
    const him = s.side({ who: elias, hair: 'elias', wears: clothes.elias, lips: [742, 850], tilt: 20, lean: 6, closed: true, size: 1.86 });
    const her = s.side({ wears: wardrobe, lips: [836, 872], tilt: 16, lean: 6, flip: true, closed: true, glad: true, size: 1.75 });
    him.draw();
    her.draw();
    s.group(undefined, () => wrap(s.p, { base: '#E6DAC2', dark: '#A8957F', light: '#FBF4E4' }, true));
    s.sink();
  } },

  // On the step, in the rain, till it's over.
  'step/step': { light: [0.86, 0.88, 0.95], draw(s) {
    s.group(undefined, () => doorstep(s.p));
    s.held('step/step', { her: { wears: wardrobe, closed: true }, tilda: { who: tilda, wears: clothes.oilskin, closed: true } });
    s.sink('#1B2238', 0.6);
  } },

  // The lowest tide of the year.
  'grasp/grasp': { light: [0.9, 0.93, 0.97], draw(s) {
    s.place('wreck/low_tide.svg', { zoom: 1.3, at: [860, 780], blur: 2 });
    s.group(undefined, () => boulder(s.p));
    s.held('grasp/grasp', { him: { who: elias, wears: clothes.elias, feeling: 'sad' }, her: { wears: wardrobe, feeling: 'sad' } });
    s.sink('#1B2238', 0.35);
  } },

  // It's mostly salt.
  'wreck/sparks': { light: [0.84, 0.88, 0.98], draw(s) {
    s.place('wreck/night.svg', { zoom: 1.3, at: [700, 800] });
    const sparks = (count, from, seed) => s.group(undefined, () => {
      const random = dice(seed);
      for (let i = 0; i < count; i++) {
        const a = Math.PI * (from + random()), reach = 430 + random() * 240, x = 800 + Math.cos(a) * reach, y = 980 + Math.sin(a) * reach * 0.8, size = 4 + random() * 10;
        s.p.glow(x, y, size * 4, size * 4, '#4DFFC8', 0.6);
        s.p.ellipse(x, y, size * 0.6, size * 0.6, '#D9FFF2');
      }
    });
    sparks(90, 1, 9);
    s.held('wreck/sparks', { him: { who: elias, wears: clothes.elias, closed: true, kisses: true }, her: { wears: wardrobe, closed: true, kisses: true } });
    sparks(70, 0, 12);
    s.sink('#0A1230', 0.8);
  } },

  // Four of them, side by side.
  'crowd/hands': { light: [0.86, 0.88, 0.96], draw(s) {
    fog(s.p);
    const one = s.front({ who: elias, wears: clothes.elias, chin: [500, 800], size: 1.42, tilt: 7, lean: 2, feeling: 'sad' });
    const other = s.front({ who: ansel_oilskin, wears: clothes.oilskin, chin: [1130, 812], size: 1.36, tilt: -8, lean: -2, feeling: 'shy' });
    one.draw();
    other.draw();
    s.group(undefined, () => quay(s.p, 900));
    // They stand in the boat, and their forearms lie on the stone.
    const forearm = ({ who, wears }, x, out) => s.group(undefined, () => {
      s.p.ellipse(x + out * 6, 1052, 96, 30, '#1B1E40', { opacity: 0.5, blur: 14 });
      s.p.inside([[0, 884, 'c'], [1620, 884, 'c'], [1620, 1500, 'c'], [0, 1500, 'c']], () =>
        arm(s.p, who.skin, wears.tone, [[x + out * 40, 560], [x + out * 34, 872], [x, 1048]], { hand: { name: 'rest', flip: out > 0, angle: out * 4 }, widths: [170, 158, 118], size: 245, bare: 1.8 }));
    });
    for (const [who, x, out] of [[one, 400, -1], [one, 650, 1], [other, 970, -1], [other, 1220, 1]]) forearm(who, x, out);
    // The harbour runs out of their hair and their sleeves.
    s.group(undefined, () => {
      const random = dice(17);
      for (const [x, y, w, h] of [[500, 560, 250, 210], [1130, 620, 220, 180], [500, 1000, 420, 90], [1130, 1000, 420, 90]])
        for (let i = 0; i < 15; i++) {
          const u = x + (random() - 0.5) * w, v = y + (random() - 0.5) * h, r = 2.5 + random() * 3;
          s.p.fill([[u, v - r * 3, 'c'], [u + r, v], [u, v + r], [u - r, v]], '#DCEBFA', { opacity: 0.85 });
        }
    });
    s.group(undefined, () => {
      mug(s.p, [800, 950], 1.05, { steam: true });
      mug(s.p, [842, 1010], 1.1, { tone: { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' }, steam: true });
    });
    s.sink('#1B1E40', 0.6);
  } },

  // It's finished.
  'chair/chair': { light: [1, 0.95, 0.9], draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.35, at: [1000, 780], blur: 4 });
    s.group(undefined, () => chair(s.p, [1120, 1250]));
    s.held('chair/chair', { him: { who: elias, wears: clothes.elias, closed: true, glad: true, kisses: true }, her: { wears: wardrobe, closed: true, glad: true, kisses: true } });
    s.sink();
  } },

  // He's holding it very straight, and he's looking at the sky.
  'gangway/gangway': { light: [1, 0.98, 0.96], draw(s) {
    s.place('chairs/waiting.svg', { zoom: 1.4, at: [1000, 760], blur: 4 });
    s.held('gangway/gangway', { him: { who: ansel, wears: clothes.ansel, closed: true, kisses: true }, her: { wears: wardrobe, closed: true, glad: true, kisses: true } });
    s.sink('#1B2238', 0.7);
  } },

  // He walks you round the boathouse in time to the music, looking straight ahead.
  'carry/carry': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.35, at: [810, 700], blur: 4 });
    s.held('carry/carry', { him: { who: elias, wears: clothes.elias }, her: { wears: wardrobe, feeling: 'happy' } });
    s.sink();
  } },

  // You lean across and turn over a page of nothing.
  'pages/pages': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 700], blur: 5, dark: 0.15 });
    const him = s.front({ who: ansel, wears: clothes.ansel, chin: [550, 600], size: 1.2, tilt: 7, lean: 2, feeling: 'happy', closed: true });
    const her = s.front({ wears: wardrobe, chin: [1090, 610], size: 1.16, tilt: -9, lean: -3, feeling: 'happy' });
    him.draw();
    her.draw();
    s.group(undefined, () => piano(s.p, 930));
    him.arm('left', [280, 880], [430, 936], { name: 'rest', angle: 64 }, { far: false });
    him.arm('right', [840, 880], [700, 940], { name: 'rest', flip: true, angle: -62 }, { far: false });
    s.group(undefined, () => bunting(s.p, 1190));
    // What she turns over isn't there.
    s.p.fill([[630, 886, 'c'], [640, 676, 'c'], [740, 660], [856, 684, 'c'], [888, 800], [850, 872, 'c'], [740, 868]], '#FFF6E0', { fillOpacity: 0.24, stroke: '#FFFBEF', strokeWidth: 3, strokeOpacity: 0.55 });
    for (const y of [716, 790]) {
      for (let k = 0; k < 5; k++) s.p.stroke([[654, y + k * 9], [740, y - 8 + k * 9], [852, y + 4 + k * 9]], '#FFFBEF', 2, { opacity: 0.5 });
      for (const [x, k] of [[684, 1], [724, 3], [768, 0], [812, 2]]) { s.p.ellipse(x, y + k * 9, 8, 6, '#FFFBEF', { opacity: 0.75 }); s.p.stroke([[x + 7, y + k * 9], [x + 7, y + k * 9 - 32]], '#FFFBEF', 3, { opacity: 0.75 }); }
    }
    her.arm('right', [1250, 990], [990, 880], { name: 'pinch', flip: true, angle: 6 }, { far: false });
    s.sink('#140C28', 0.5);
  } },

  // "High up," says old Mrs Frost.
  'waltz/waltz': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.7, at: [810, 640], blur: 9 });
    // They turn until the lanterns are one long line.
    for (const [y, tone, width] of [[150, '#FFD08A', 60], [214, '#F59AA0', 26], [262, '#8FD3C4', 40], [330, '#FFE3B0', 18], [452, '#F2C14E', 30], [500, '#7FB0E0', 20]]) s.p.stroke([[-60, y + 70], [500, y + 6], [1000, y], [1700, y + 80]], tone, width, { opacity: 0.5, blur: 10 });
    s.held('waltz/waltz', { frost: { who: frost, wears: clothes.frost, closed: true, glad: true }, her: { wears: wardrobe, closed: true, glad: true } });
    s.sink();
  } },

  // You can't see it in the dark. It's warm.
  'piece/piece': { light: [0.8, 0.84, 1], draw(s) {
    s.place('cliff/ladder.svg', { zoom: 1.2, at: [810, 1060], dark: 0.2 });
    s.p.glow(850, 960, 560, 520, '#FFC966', 0.35);
    s.ownArm(wardrobe, [[420, 2300], [520, 1860], [690, 1330]], { name: 'palm', flip: true, angle: 12 }, { size: 400 });
    s.group(undefined, () => {
      const { p } = s;
      // It lies on the palm, and the fingers that brought it are still there.
      p.ellipse(866, 1150, 84, 50, '#2A1830', { opacity: 0.45, blur: 6 });
      p.ellipse(862, 1138, 76, 48, '#120E1C');
      p.ellipse(860, 1116, 76, 48, '#3A3248');
      p.ellipse(860, 1116, 54, 33, 'none', { stroke: '#7E7498', strokeWidth: 6 });
      p.ellipse(836, 1102, 20, 9, '#fff', { opacity: 0.35 });
      arm(p, elias.skin, clothes.elias.tone, [[1790, 230], [1490, 560], [1112, 850]], { hand: { name: 'pinch', angle: 4 }, widths: [330, 290, 210], size: 420, bare: 1.1 });
    });
    s.sink('#0A1230', 0.8);
  } },

  // She's small, and very strong, and she holds her breath.
  'flour/flour': { light: [1, 0.93, 0.86], draw(s) {
    s.place('cafe/store.svg', { zoom: 1.4, at: [810, 820], blur: 3, dark: 0.1 });
    s.held('flour/flour', { her: { wears: wardrobe, closed: true, glad: true }, mira: { who: mira, wears: clothes.mira, closed: true } });
    s.group(undefined, () => {
      const random = dice(4);
      for (let i = 0; i < 70; i++) s.p.ellipse(300 + random() * 1020, 260 + random() * 900, 2 + random() * 6, 2 + random() * 6, '#FFFFFF', { opacity: +(0.2 + random() * 0.5).toFixed(2) });
      s.p.glow(760, 700, 420, 300, '#FFFFFF', 0.16);
    });
    s.sink();
  } },

  // You hold your breath, and somebody big says, well, well.
  'norrey/height': { light: [1, 0.9, 0.82], draw(s) {
    s.place('norrey/room.svg', { zoom: 1.7, at: [470, 560], blur: 2, dark: 0.1 });
    const him = s.front({ who: people.elias_coat, wears: clothes.elias_coat, chin: [600, 880], size: 1.5, feeling: 'happy', closed: true });
    him.draw().rest('left', 'right');
    s.ownArm(wardrobe, [[1900, 1300], [1500, 700], [930, 290]], { name: 'rest', angle: -42, flip: true }, { size: 380 });
    s.sink();
  } },

  // Then there isn't any hand. There's only coat.
  'norrey/arden': { light: [0.94, 0.9, 0.98], draw(s) {
    // They may have met at any of three places.
    s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1400, [0, '#7FA3D6'], [0.45, '#BCCBE8'], [0.66, '#FBE3CF'], [0.68, '#8FB2D2'], [1, '#3E6296']));
    s.p.glow(330, 820, 520, 420, '#FFF0C4', 0.9);
    s.held('norrey/arden', { son: { who: elias, wears: clothes.elias_coat, closed: true }, father: { who: tomas, wears: clothes.tomas, closed: true } });
    s.sink();
  } },
};
