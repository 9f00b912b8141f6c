import { arm } from '../arm.js';
import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { hand } from '../hand.js';
import { wardrobes } from '../heroine/side.js';
import { people } from '../people/index.js';
import { mug, piano, rope, spray, wrap } from '../things.js';
import { clothes } from './clothes.js';

const { elias, ansel, ansel_oilskin, ansel_piano, frost, mira, tilda, tomas } = people, wardrobe = wardrobes.mooring;

/** A rock to sit on, whose foot stands in what the tide has left. */
function boulder(s) {
  const rock = { base: '#6E7686', dark: '#3A4054', light: '#A9B2C0' };
  s.group(undefined, () => {
    const { p } = s;
    cloth(p, rock, [[190, 1920, 'c'], [250, 1560, 'c'], [230, 1240, 'c'], [300, 1080, 'c'], [520, 1020], [800, 1040, 'c'], [1060, 1010], [1320, 1070, 'c'], [1400, 1230, 'c'], [1370, 1600, 'c'], [1440, 1920, 'c']], { from: [300, 1020], to: [1100, 1900], rim: false, soft: 2,
      shades: [[[230, 1240, 'c'], [480, 1140, 'c'], [800, 1170, 'c'], [1120, 1130, 'c'], [1400, 1230, 'c'], [1440, 1920, 'c'], [190, 1920, 'c']]],
      folds: [[[480, 1140], [520, 1340], [470, 1600]], [[800, 1170], [780, 1420], [840, 1700]], [[1120, 1130], [1160, 1400], [1110, 1640]]] });
    // The tide comes back.
    p.fill([[0, 1650, 'c'], [330, 1626], [700, 1662], [1100, 1630], [1620, 1654, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], p.linear(0, 1630, 0, 1920, [0, '#7F97A6'], [0.3, '#566E82'], [1, '#33465C']));
    for (const [x, y, w] of [[180, 1650, 300], [760, 1664, 260], [1120, 1640, 300], [420, 1720, 240], [900, 1740, 340], [300, 1800, 380], [1010, 1830, 300], [620, 1870, 260]]) p.brush([[x, y], [x + w / 2, y - 9], [x + w, y + 3]], '#DCE8EE', 11, undefined, { opacity: 0.55 });
  });
}

export const mooring = {
  // It hits you like a wet dog.
  'crowd/rope': { light: [0.9, 0.86, 0.98], draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.25, at: [810, 700], blur: 3 });
    const her = s.front({ wears: { of1_ferry: wardrobes.mooring.of1_ferry }, chin: [760, 700], size: 1.5, tilt: -10, lean: -9, feeling: 'surprised' });
    her.draw();
    // Thrown from the ship: it's taut as far as her hands, and its end goes on.
    s.group(undefined, () => {
      rope(s.p, [[1700, 420], [1360, 690], [1120, 900], [860, 1060], [690, 1150], [590, 1290], [640, 1480], [820, 1560], [940, 1700], [860, 1960]], 54);
      spray(s.p, [1080, 930], 260, 34);
      spray(s.p, [700, 1130], 200, 22, 5);
    });
    her.arm('left', [330, 1250], [640, 1180], { name: 'fist', angle: -18 });
    her.arm('right', [1250, 1220], [1150, 960], { name: 'fist', flip: true, angle: -40 }, { far: false });
    s.sink();
  } },

  // "I see you plain, Hester."
  'phone/phone': { light: [1, 0.9, 0.82], draw(s) {
    s.place('cottage/room.svg', { zoom: 1.5, at: [700, 700], blur: 5, dark: 0.3 });
    const him = s.front({ who: elias, wears: clothes.elias, chin: [540, 770], size: 1.56, tilt: 9, lean: 2, feeling: 'sad', closed: true });
    const her = s.front({ wears: wardrobe, chin: [1130, 800], size: 1.48, tilt: -10, lean: -2, feeling: 'sad' });
    him.draw();
    her.draw();
    // Its two ends are at an ear of each.
    s.group('translate(812 630) rotate(4) scale(1.2)', () => {
      const { p } = s, black = { base: '#4A4064', dark: '#231C36', light: '#8E82AE' };
      p.stroke([[0, 130], [24, 300], [-30, 420], [24, 560], [-20, 900]], '#1A1424', 13);
      cloth(p, black, [[-60, -150], [-20, -176], [34, -160], [40, -110], [30, -60], [32, 60], [44, 110], [34, 156], [-20, 172], [-60, 146], [-66, 104], [-30, 88], [-16, 40], [-16, -40], [-30, -92], [-66, -108]], { from: [-60, -150], to: [50, 150], rim: false });
      p.stroke([[-2, -130], [8, -50], [8, 50], [-2, 130]], '#A79CC4', 6, { opacity: 0.6 });
    });
    him.rest('left', 'right');
    her.rest('right').arm('left', [830, 1290], [800, 800], { name: 'grip', angle: 8, size: 230 }, { far: false });
    s.sink();
  } },

  // Two long, one short. He was nearly home.
  'floor/floor': { light: [0.92, 0.84, 0.95], draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.35, at: [760, 800], blur: 4, dark: 0.15 });
    const her = s.side({ wears: wardrobe, lips: [790, 590], tilt: 16, lean: 2, flip: true, closed: true, size: 1.5 });
    const him = s.side({ who: elias, hair: 'elias', wears: clothes.elias, lips: [880, 1080], tilt: 24, lean: 10, closed: true, size: 1.42 });
    her.draw();
    him.draw();
    her.arm([870, 1290], [640, 1090], { name: 'rest', angle: -6 });
    him.arm([770, 1380], [1020, 1210], { name: 'rest' });
    s.sink();
  } },

  // Dark. Light. Dark. Light.
  'lamplight/lamplight': { light: [1, 0.92, 0.8], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 700], blur: 4 });
    const him = s.side({ who: elias, hair: 'elias', wears: clothes.elias_coat, lips: [766, 806], tilt: 12, lean: 4, flip: true, closed: true, size: 1.86 });
    const her = s.side({ wears: wardrobe, lips: [792, 806], tilt: -15, lean: 3, closed: true, size: 1.72 });
    him.draw();
    her.draw();
    him.arm([860, 1420], [560, 1160], { name: 'rest', angle: 18 });
    her.arm([640, 1400], [930, 1080], { name: 'cheek', angle: 8 });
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
    s.place('weather/rain.svg', { zoom: 1.6, at: [930, 700], blur: 4 });
    const her = s.side({ wears: wardrobe, lips: [980, 640], tilt: 20, lean: 6, flip: true, closed: true, size: 1.5 });
    const tilda_ = s.front({ who: tilda, wears: clothes.oilskin, chin: [680, 990], size: 1.34, tilt: 12, lean: 8, feeling: 'sad', closed: true });
    her.draw();
    tilda_.draw().rest('left', 'right');
    her.arm([980, 1330], [640, 1170], { name: 'rest', angle: 10 });
    s.sink('#1B2238', 0.8);
  } },

  // The lowest tide of the year.
  'grasp/grasp': { light: [0.9, 0.93, 0.97], draw(s) {
    s.place('wreck/low_tide.svg', { zoom: 1.3, at: [860, 780], blur: 2 });
    const him = s.front({ who: elias, wears: clothes.elias, chin: [590, 500], size: 0.88, tilt: 9, lean: 1, feeling: 'sad', until: 1110 });
    const her = s.front({ wears: wardrobe, chin: [1030, 540], size: 0.85, tilt: -11, lean: -2, feeling: 'sad', until: 1110 });
    boulder(s);
    him.draw().seat('seat_left').arm('left', [330, 880], [440, 985], { name: 'rest', angle: 12 });
    her.draw().seat('seat').arm('right', [1310, 900], [1200, 1010], { name: 'rest', flip: true, angle: -10 }, { far: false });
    // His hand lies open on his knee, and hers in it.
    him.arm('right', [812, 850], [742, 950], { name: 'offer', flip: true, angle: 30 }, { far: false });
    her.arm('left', [905, 900], [776, 930], { name: 'rest', flip: true, angle: -16 }, { far: false });
    s.sink('#1B2238', 0.35);
  } },

  // It's mostly salt.
  'wreck/sparks': { light: [0.84, 0.88, 0.98], draw(s) {
    s.place('wreck/night.svg', { zoom: 1.3, at: [700, 800] });
    const him = s.side({ who: elias, hair: 'elias', wears: clothes.elias, lips: [766, 806], tilt: 14, lean: 7, flip: true, closed: true, size: 1.86 });
    const her = s.side({ wears: wardrobe, lips: [792, 806], tilt: -12, lean: 5, closed: true, size: 1.72 });
    const sparks = (count, from, seed) => s.group(undefined, () => {
      const random = dice(seed);
      for (let i = 0; i < count; i++) {
        const a = Math.PI * (from + random()), reach = 430 + random() * 240, x = 800 + Math.cos(a) * reach, y = 980 + Math.sin(a) * reach * 0.8, size = 4 + random() * 10;
        s.p.glow(x, y, size * 4, size * 4, '#4DFFC8', 0.6);
        s.p.ellipse(x, y, size * 0.6, size * 0.6, '#D9FFF2');
      }
    });
    sparks(90, 1, 9);
    him.draw();
    her.draw();
    her.arm([700, 1380], [960, 1090], { name: 'cheek', angle: -12 });
    sparks(70, 0, 12);
    s.sink('#0A1230', 0.8);
  } },

  // Four of them, side by side.
  'crowd/hands': { light: [0.95, 0.86, 0.88], draw(s) {
    s.place('crowd/kettles.svg', { zoom: 1.25, at: [810, 1250], blur: 5, dark: 0.3 });
    const one = s.front({ who: elias, wears: clothes.elias, chin: [520, 830], size: 1.46, tilt: 6, feeling: 'happy' });
    const other = s.front({ who: ansel_oilskin, wears: clothes.oilskin, chin: [1100, 850], size: 1.4, tilt: -7, feeling: 'happy' });
    const hands = [[one, 'left', 370], [one, 'right', 660], [other, 'left', 990], [other, 'right', 1250]];
    one.draw();
    other.draw();
    // They hang from the edge: their elbows are below it.
    for (const [who, side, x] of hands) who.arm(side, [x, 1200], [x, 960], {}, { far: false });
    s.group(undefined, () => {
      const { p } = s, stone = { base: '#8C84A4', dark: '#4A4468', light: '#C4BAD0' };
      cloth(p, stone, [[0, 960, 'c'], [1620, 960, 'c'], [1620, 1920, 'c'], [0, 1920, 'c']], { fill: p.linear(0, 960, 0, 1920, [0, stone.light], [0.06, stone.base], [0.6, stone.dark], [1, '#2A2444']), rim: false });
      for (const x of [230, 700, 1240]) p.stroke([[x, 960], [x + (x - 810) * 0.5, 1920]], stone.dark, 7, { opacity: 0.6 });
      p.stroke([[0, 1470], [1620, 1470]], stone.dark, 7, { opacity: 0.6 });
    });
    s.group(undefined, () => {
      for (const [{ who }, side, x] of hands) hand(s.p, who.skin, 'rest', [x, 950], { angle: 90, flip: side === 'left', size: 210 });
    });
    s.group(undefined, () => {
      mug(s.p, [796, 976], 1.15);
      mug(s.p, [862, 1030], 1.15, { tone: { base: '#7FB4C4', dark: '#3F7488', light: '#C9E8EE' } });
    });
  } },

  // It's finished.
  'chair/chair': { light: [1, 0.95, 0.9], draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.35, at: [1000, 780], blur: 4 });
    const her = s.side({ wears: wardrobe, lips: [804, 780], tilt: 10, lean: 4, flip: true, closed: true, glad: true, size: 1.78 });
    const him = s.side({ who: elias, hair: 'elias', wears: clothes.elias, lips: [796, 790], tilt: -16, lean: 0, closed: true, glad: true, size: 1.8 });
    her.draw();
    him.draw();
    her.arm([960, 1330], [760, 1000], { name: 'cheek', angle: 26 });
    s.sink();
  } },

  // He's holding it very straight, and he's looking at the sky.
  'gangway/gangway': { light: [1, 0.98, 0.96], draw(s) {
    s.place('chairs/waiting.svg', { zoom: 1.4, at: [1000, 760], blur: 4 });
    const him = s.side({ who: ansel, hair: 'ansel', wears: clothes.ansel, lips: [766, 800], tilt: 13, lean: 4, flip: true, closed: true, size: 1.82 });
    const her = s.side({ wears: wardrobe, lips: [792, 800], tilt: -13, lean: 3, closed: true, glad: true, size: 1.72 });
    him.draw();
    her.draw();
    him.arm([900, 1400], [590, 1150], { name: 'rest', angle: 18 });
    her.arm([640, 1390], [910, 1070], { name: 'rest', angle: 8 });
    s.sink('#1B2238', 0.7);
  } },

  // He walks you round the boathouse in time to the music, looking straight ahead.
  'carry/carry': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.35, at: [810, 700], blur: 4 });
    const him = s.front({ who: elias, wears: clothes.elias, chin: [830, 420], size: 0.95, tilt: -3 });
    const her = s.front({ wears: wardrobe, chin: [716, 518], size: 0.82, tilt: 34, lean: -40, feeling: 'happy', until: 1110 });
    him.draw().arm('left', [530, 830], [720, 950]).arm('right', [1190, 880], [1020, 960], undefined, { far: false });
    her.draw().seat('carried', { angle: 40 });
    // One arm is under her knees: its fingers come up in front of them.
    s.group(undefined, () => s.p.inside([[1002, 700, 'c'], [1300, 700, 'c'], [1300, 930, 'c'], [1002, 1002, 'c']], () => hand(s.p, elias.skin, 'cheek', [1040, 1080], { angle: -104, size: 165 })));
    her.arm('left', [600, 930], [780, 910], { name: 'rest', angle: 10 });
    her.arm('right', [800, 670], [890, 590], { name: 'cheek', flip: true, angle: -6 }, { far: false });
    s.sink();
  } },

  // You lean across and turn over a page of nothing.
  'pages/pages': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 700], blur: 5, dark: 0.15 });
    const her = s.front({ wears: wardrobe, chin: [970, 610], size: 1.28, tilt: 8, lean: 3, feeling: 'happy' });
    const him = s.side({ who: ansel, hair: 'ansel', wears: clothes.ansel, lips: [710, 690], tilt: 8, lean: 6, closed: true, glad: true, size: 1.5 });
    her.draw();
    s.group(undefined, () => piano(s.p, 1130));
    him.draw().arm([690, 1220], [930, 1070], { name: 'curl', angle: 14 });
    her.arm('right', [1270, 990], [1090, 850], { name: 'offer', flip: true, angle: 30 }, { far: false });
    s.sink();
  } },

  // "High up," says old Mrs Frost.
  'waltz/waltz': { light: [1, 0.92, 0.86], draw(s) {
    s.place('boathouse/wedding.svg', { zoom: 1.7, at: [810, 640], blur: 9 });
    const her = s.side({ wears: wardrobe, lips: [960, 600], tilt: 16, lean: 3, flip: true, closed: true, glad: true, size: 1.5 });
    const bride = s.front({ who: frost, wears: clothes.frost, chin: [560, 960], size: 1.16, tilt: 4, lean: 4, feeling: 'happy', closed: true });
    her.draw();
    bride.draw();
    // One hand at her back, the other held out.
    her.arm([930, 1230], [730, 1130], { name: 'rest', angle: 8 });
    bride.arm('right', [850, 1180], [960, 1000], { name: 'rest', flip: true, angle: 10 }, { far: false });
    bride.arm('left', [320, 1160], [350, 980], { name: 'hold', angle: 8 }, { far: false });
    s.sink();
  } },

  // You can't see it in the dark. It's warm.
  'piece/piece': { light: [0.8, 0.84, 1], draw(s) {
    s.place('cliff/ladder.svg', { zoom: 1.2, at: [810, 1060], dark: 0.2 });
    s.p.glow(850, 960, 560, 520, '#FFC966', 0.35);
    s.ownArm(wardrobe, [[420, 2300], [520, 1860], [690, 1330]], { name: 'palm', flip: true, angle: 12 }, { size: 400 });
    s.group(undefined, () => {
      const { p } = s;
      arm(p, elias.skin, clothes.elias.tone, [[1760, 120], [1500, 470], [1130, 740]], { hand: { name: 'pinch', angle: 4 }, widths: [330, 290, 210], size: 420, bare: 1.1 });
      p.ellipse(880, 968, 62, 40, '#120E1C');
      p.ellipse(880, 952, 62, 40, '#3A3248');
      p.ellipse(880, 952, 44, 27, 'none', { stroke: '#6E6488', strokeWidth: 5 });
      p.ellipse(860, 942, 16, 7, '#fff', { opacity: 0.35 });
    });
    s.sink('#0A1230', 0.8);
  } },

  // She's small, and very strong, and she holds her breath.
  'flour/flour': { light: [1, 0.93, 0.86], draw(s) {
    s.place('cafe/store.svg', { zoom: 1.4, at: [810, 820], blur: 3, dark: 0.1 });
    const her = s.front({ wears: wardrobe, chin: [1060, 540], size: 1.45, tilt: -12, lean: -3, feeling: 'happy', closed: true });
    const friend = s.front({ who: mira, wears: clothes.mira, chin: [610, 970], size: 1.36, tilt: 12, lean: 6, feeling: 'sad', closed: true });
    her.draw().rest('right');
    friend.draw().rest('left', 'right');
    s.herHand('cheek', [352, 1136], [[434, 1086, 'c'], [642, 1046, 'c'], [642, 1346, 'c'], [414, 1306, 'c']], { angle: 14 });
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
    const son = s.side({ who: elias, hair: 'elias', wears: clothes.elias_coat, lips: [720, 650], tilt: 14, lean: 4, flip: true, closed: true, size: 1.62 });
    const father = s.side({ who: tomas, hair: 'elias', wears: clothes.tomas, lips: [860, 1060], tilt: 14, lean: 8, closed: true, size: 1.5 });
    son.draw();
    father.draw();
    son.arm([850, 1420], [560, 1180], { name: 'rest', angle: 14 });
    s.sink();
  } },
};
