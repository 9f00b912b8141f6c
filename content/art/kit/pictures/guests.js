// Places with the people and things that a story tells of in one moment, and not in others.
import { cloth } from '../cloth.js';
import { crowd, somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { bicycle, grass, timber } from '../things.js';
import { clouds } from './land.js';
import { woodenChair } from './near.js';

/** An upright piano; the point is the middle of the floor under it. */
function upright(p, [x, y], size, { isOpen = false } = {}) {
  const wood = { base: '#7E4640', dark: '#3D2238', light: '#C07A58' };
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    p.ellipse(10, 4, 210, 20, '#1A0D2A', { opacity: 0.5, blur: 8 });
    if (isOpen) p.fill([[-158, -262, 'c'], [158, -262, 'c'], [140, -330, 'c'], [-140, -330, 'c']], wood.dark);
    cloth(p, wood, [[-154, -256, 'c'], [154, -256, 'c'], [154, 0, 'c'], [-154, 0, 'c']], { from: [-150, -250], to: [150, 0], rim: false });
    p.path('M-166 -268H166V-250H-166Z', wood.light);
    for (const side of [-1, 1]) p.path(`M${side * 76 - 58} -236H${side * 76 + 58}V-156H${side * 76 - 58}Z`, 'none', { stroke: wood.dark, strokeWidth: 5 });
    p.path('M-50 -152L-56 -214L0 -206L56 -214L50 -152Z', '#FFE6C0');
    p.path('M-164 -132H164L176 -108H-176Z', '#FFF3DC');
    for (let i = -14; i < 15; i++) if (i % 7 !== 0 && i % 7 !== 3 && i % 7 !== -4) p.path(`M${i * 11.4 - 3} -131h6v12h-6Z`, '#2A1A30');
    p.path('M-178 -108H178V-86H-178Z', wood.base);
    for (const side of [-1, 1]) p.path(`M${side * 164 - 9} -86H${side * 164 + 9}V0H${side * 164 - 9}Z`, wood.dark);
  });
}

/** Buns on a plate or a seat. */
function buns(p, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    for (const [u, v] of [[-30, -10], [30, -10], [0, -8], [-16, -34], [16, -34], [0, -56]]) {
      p.ellipse(u, v, 25, 18, p.linear(0, v - 18, 0, v + 18, [0, '#F2B870'], [1, '#A8623C']));
      p.ellipse(u - 7, v - 7, 9, 4, '#FFE2B0', { opacity: 0.8 });
    }
  });
}

const evening = { light: [0.62, 0.42, 0.58] }, tables = [
  // A dentist with his wife, another with somebody else's, and two sailors who share a gin.
  [455, 1255, 0.46, 'uncle'], [605, 1262, 0.44, 'aunt'], [1035, 1248, 0.46, 'gent'], [1175, 1256, 0.44, 'belle'], [760, 1392, 0.56, 'mate'], [920, 1400, 0.52, 'first'],
];

/** Somebody at a table, with their back to us. */
function sitter(p, [x, y], size, who, wood) {
  somebody(p, [x, y], size, 'seat-' + who, { flip: x < 810 });
  if (wood) woodenChair(p, [x, y], size, wood);
}

/** An umbrella that the wind has taken, with its colour and its shade; the point is the top of its shaft. */
function flying(p, [x, y], size, lean) {
  const blue = { base: '#2F4C86', dark: '#16264E', light: '#6C8CC8' };
  p.group({ transform: `translate(${x} ${y}) rotate(${lean}) scale(${size})` }, () => {
    // One looks into it from below.
    const edge = [[-150, 60], [-92, 84], [-30, 94], [34, 94], [94, 84], [150, 60]];
    p.fill([[-150, 60, 'c'], [-96, 34], [0, 22], [96, 34], [150, 60, 'c'], [94, 92], [0, 110], [-94, 92]], p.linear(0, 20, 0, 110, [0, '#0E1838'], [1, '#243A6C']));
    p.brush([[0, 0], [0, 120], [0, 262]], '#C9A06A', 8);
    p.stroke([[0, 258], [2, 284], [18, 298], [34, 286], [34, 270]], '#8A5230', 12);
    for (const [u, v] of edge) p.stroke([[0, 66], [u * 0.96, v]], '#8C9AC0', 2.5, { opacity: 0.7 });
    cloth(p, blue, [[-150, 60, 'c'], [-132, 4], [-84, -44], [0, -62], [84, -44], [132, 4], [150, 60, 'c'], [122, 40], [92, 46, 'c'], [62, 28], [31, 38, 'c'], [0, 24], [-31, 38, 'c'], [-62, 28], [-92, 46, 'c'], [-122, 40]], { from: [-140, -60], to: [140, 60], rim: false });
    for (const [u, v, k] of [[-92, 46, -62], [-31, 38, -20], [31, 38, 20], [92, 46, 62]]) p.stroke([[0, -60], [k, -30], [u, v]], blue.dark, 3, { opacity: 0.6 });
    p.brush([[0, -88], [0, -58]], '#C9A06A', 7);
  });
}

/** The harbour in the sun, with two old men on its bench, who sit where they do. */
const onBench = (left, right, also) => ({ draw(s) {
  s.place('saltmere/day.svg', {}, () => {
    const { p } = s;
    // At the end of the mole stands Jonah's hut, on legs.
    p.path('M1232 806V760M1262 806V760M1296 806V760M1326 806V760M1232 800L1262 766M1296 766L1326 800', 'none', { stroke: '#5A4450', strokeWidth: 5 });
    p.path('M1222 700H1336V764H1222Z', p.linear(1222, 0, 1336, 0, [0, '#F2E6D2'], [1, '#B8A4A8']));
    p.path('M1212 704L1232 672H1326L1346 704Z', '#4C8A62');
    p.path('M1236 718h26v22h-26z', '#FFE09A');
    p.path('M1290 716h24v48h-24z', '#4E6A86');
    p.path('M1310 672V610M1296 624H1324M1300 638H1320', 'none', { stroke: '#4A4058', strokeWidth: 4 });
    const wood = { base: '#B07A4C', dark: '#6A4438', light: '#E2B080' };
    p.ellipse(880, 1344, 300, 24, '#5A4A68', { opacity: 0.4, blur: 8 });
    sitter(p, [left, 1330], 0.45, 'fisher');
    sitter(p, [right, 1330], 0.46, 'elder');
    for (const x of [640, 1102]) p.path(`M${x} 1110H${x + 20}V1344H${x}Z`, wood.dark);
    for (const y of [1116, 1160, 1204]) timber(p, [614, y, 534, 32], wood);
    also(p);
  });
} });

export const guests = {
  // Thursdays are thin.
  'club/thursday': { ...evening, draw(s) {
    s.place('club/club.svg', {}, () => s.p.lit(s.light, () => {
      const { p } = s;
      // A boy called Denny plays.
      somebody(p, [1016, 1012], 0.26, 'guest-student');
      for (const [x, y, size, who] of tables) sitter(p, [x, y], size, who, ['#F0A878', '#9A5262', '#4A2240']);
    }));
  } },

  // A gust takes the umbrella, over the roofs, and out to sea.
  'saltmere/gust': { draw(s) {
    s.place('saltmere/rain.svg', {}, () => {
      const { p } = s;
      for (const [x, y, w, h] of [[420, 520, 260, 30], [500, 440, 300, 44], [470, 610, 240, 20]]) p.brush([[x, y], [x + w * 0.5, y - h * 0.3], [x + w, y - h * 1.4]], '#E8EEF8', 9, t => Math.sin(Math.PI * t), { opacity: 0.4 });
      flying(p, [960, 380], 1.25, 38);
    });
  } },

  // Two old men discuss the bench, and a small girl has a crab. Later there's a gap between them, about as wide as you are.
  'saltmere/bench': onBench(812, 940, p => somebody(p, [1236, 1352], 0.44, 'crab-imp')),
  'saltmere/gap': onBench(690, 1072, () => {}),

  // The ferry comes in sideways, and there's a whole quay of people in their best hats.
  'saltmere/arrival': { draw(s) {
    s.place('chairs/empty.svg', {}, () => {
      const { p } = s;
      p.path('M0 0H1620V1920H0Z', '#37425E', { opacity: 0.34 });
      p.path('M0 0H1620V560H0Z', p.linear(0, 0, 0, 560, [0, '#465270'], [0.55, '#6E7C94', 0.94], [0.8, '#98A4B4', 0.6], [1, '#98A4B4', 0]));
      clouds(p, [[260, 90, 820], [1000, 50, 980], [1500, 190, 700], [640, 230, 760]], ['#76829C', '#465270'], 0.75);
      for (const [x, y] of [[200, 640], [420, 700], [90, 740], [300, 760], [560, 770], [1480, 720], [1360, 770]]) p.brush([[x, y + 6], [x + 26, y - 7], [x + 66, y + 5]], '#EEF3FA', 9, k => Math.sin(Math.PI * k), { opacity: 0.7 });
      crowd(p, [
        { y: 1040, size: 0.33, groups: [[20, 560, 9], [1010, 1600, 9]], light: [0.54, 0.56, 0.7] },
        { y: 1150, size: 0.45, groups: [[60, 470, 5], [1130, 1570, 5]], light: [0.64, 0.64, 0.78] },
      ], { seed: 55, of: 'waves best' });
    });
  } },

  // The purser holds a handbag with both hands; others are coming, in twos.
  'unlit/lamp': { draw(s) {
    s.place('unlit/harbor.svg', {}, () => s.p.lit([0.62, 0.54, 0.84], () => {
      const { p } = s;
      for (const [x, y, size, ...pair] of [[520, 1226, 0.3, 'clerk', 'wife'], [800, 1218, 0.27, 'elder', 'granny'], [970, 1256, 0.32, 'driver', 'teacher']])
        pair.forEach((who, i) => somebody(p, [x + i * 300 * size, y + i * 8], size, 'waits-' + who));
      somebody(p, [1170, 1300], 0.43, 'guest-purser');
    }));
  } },
  // Under the one lamp stands Jonah, until he speaks.
  'unlit/early': { draw: s => s.place('unlit/lamp.svg', {}, () => s.p.lit([0.62, 0.54, 0.84], () => somebody(s.p, [402, 1290], 0.42, 'guest-jonah', { flip: true }))) },

  // Mira has been baking since four. There are rolls on all the chairs.
  'cafe/rolls': { draw(s) {
    s.place('cafe/day.svg', {}, () => {
      const { p } = s;
      for (const x of [608, 1000, 1400]) buns(p, [x, 1062], 1.15);
      for (const x of [700, 1130]) buns(p, [x, 884], 0.9);
      p.ellipse(800, 1374, 330, 22, '#2A1420', { opacity: 0.5, blur: 9 });
      bicycle(p, [800, 1372], 0.66);
    });
  } },

  // There's soup for anyone who can reach the door.
  'cafe/soup': { draw(s) {
    s.place('cafe/gale.svg', {}, () => s.p.lit([0.86, 0.7, 0.66], () => {
      const { p } = s;
      for (const [x, size, who] of [[608, 0.6, 'fisher'], [1000, 0.6, 'mate'], [1400, 0.58, 'granny']]) sitter(p, [x, 1250], size, who);
      for (const x of [780, 830, 1190]) {
        p.ellipse(x, 872, 30, 9, '#F6EADA');
        p.path(`M${x - 30} 872Q${x} 910 ${x + 30} 872Z`, '#D8C4B4');
        for (const k of [-9, 9]) p.stroke([[x + k, 858], [x + k - 8, 834], [x + k + 6, 812], [x + k - 4, 788]], '#FFF8EC', 6, { opacity: 0.4 });
      }
    }));
  } },

  // He's standing in front of a nail with a coat on it.
  'boathouse/coat': { draw(s) {
    s.place('boathouse/night.svg', {}, () => s.p.lit([0.74, 0.64, 0.86], () => {
      const { p } = s, blue = { base: '#44517A', dark: '#20264A', light: '#7684A6' }, x = 1190, y = 560;
      // One of the posts that hold up the roof.
      p.ellipse(x + 20, 1336, 120, 16, '#1A0D2A', { opacity: 0.5, blur: 8 });
      p.path(`M${x - 52} 330H${x + 52}V1336H${x - 52}Z`, p.linear(x - 52, 0, x + 52, 0, [0, '#B07A58'], [0.4, '#8A5444'], [1, '#4A2A38']));
      for (const v of [-24, 12]) p.stroke([[x + v, 340], [x + v + 6, 800], [x + v - 2, 1330]], '#5A3440', 4, { opacity: 0.6 });
      p.ellipse(x, y - 40, 9, 9, '#D8C8C0');
      for (const side of [-1, 1]) cloth(p, blue, [[x + side * 60, y + 16], [x + side * 118, y + 70], [x + side * 134, y + 300], [x + side * 116, y + 410, 'c'], [x + side * 70, y + 404, 'c'], [x + side * 66, y + 200]], { from: [x - 130, y], to: [x + 130, y + 400], rim: false });
      cloth(p, blue, [[x - 30, y - 22], [x - 82, y + 30], [x - 92, y + 260], [x - 106, y + 520, 'c'], [x, y + 536], [x + 106, y + 520, 'c'], [x + 92, y + 260], [x + 82, y + 30], [x + 30, y - 22]], { from: [x - 90, y], to: [x + 110, y + 500], rim: false, folds: [[[x - 50, y + 120], [x - 58, y + 300], [x - 66, y + 500]], [[x + 46, y + 160], [x + 56, y + 320], [x + 60, y + 500]]] });
      p.stroke([[x, y + 70], [x + 4, y + 300], [x, y + 530]], blue.dark, 6);
      for (const side of [-1, 1]) {
        p.fill([[x + side * 6, y - 16, 'c'], [x + side * 70, y + 26, 'c'], [x + side * 64, y + 84, 'c'], [x + side * 4, y + 110, 'c']], side < 0 ? blue.light : blue.base);
        for (const v of [150, 230, 310]) p.ellipse(x + side * 28, y + v, 9, 9, '#F0C25C');
      }
    }));
  } },

  // The piano can't stay here.
  'boathouse/piano': { draw(s) {
    s.place('boathouse/open.svg', {}, () => s.p.lit([0.9, 0.78, 0.8], () => upright(s.p, [1090, 1330], 1.5)));
  } },

  // In the ballroom Ansel has opened the lid.
  'lisle/piano': { draw(s) {
    s.place('lisle/ballroom.svg', {}, () => s.p.lit([1, 0.84, 0.86], () => upright(s.p, [810, 1120], 1.25, { isOpen: true })));
  } },

  // Then you'll need guests; and when Ansel himself speaks, his stool is free.
  'lisle/listeners': { draw(s) {
    s.place('lisle/piano.svg', {}, () => crowd(s.p, [
      { y: 1190, size: 0.3, groups: [[200, 560, 5], [1060, 1420, 5]], light: [0.74, 0.54, 0.66] },
      { y: 1290, size: 0.41, groups: [[70, 540, 5], [1080, 1550, 5]], light: [0.76, 0.54, 0.66] },
      { y: 1420, size: 0.54, groups: [[10, 460, 4], [1160, 1610, 4]], light: [0.64, 0.44, 0.6] },
    ], { seed: 58, of: 'seat', free: 0, chair: (x, y, size) => woodenChair(s.p, [x, y], size, ['#E8B088', '#9A5A5C', '#4A2440']) }));
  } },
  'lisle/guests': { draw(s) {
    s.place('lisle/listeners.svg', {}, () => s.p.lit([0.86, 0.66, 0.74], () => {
      somebody(s.p, [810, 1196], 0.42, 'guest-ansel_jacket');
      s.p.path('M744 1112H876V1130H744Z', '#A06A4C');
      s.p.path('M752 1130H766V1200H752ZM854 1130H868V1200H854Z', '#5A3038');
    }));
  } },

  // He plays for one, between two candles, and sits before his stool's legs.
  'boathouse/nocturne': { draw(s) {
    s.place('boathouse/keys.svg', {}, () => s.p.lit([0.5, 0.36, 0.46], () => {
      somebody(s.p, [815, 1110], 0.42, 'guest-ansel_jacket');
      s.p.path('M752 1026H877V1043H752Z', '#8A5444');
      s.p.path('M760 1043H772V1096H760ZM858 1043H870V1096H858Z', '#3A1C28');
    }));
  } },
};

/** Tilda sits on the tower step, and peels something. */
const onTheStep = (s, light) => s.p.lit(light, () => somebody(s.p, [934, 738], 0.095, 'guest-tilda'));
guests['lighthouse/step'] = { draw: s => s.place('lighthouse/hill.svg', {}, () => onTheStep(s, [0.8, 0.72, 0.86])) };
guests['weather/step'] = { draw: s => s.place('weather/rain.svg', {}, () => onTheStep(s, [0.92, 0.92, 0.96])) };

/** Two hundred people on both sides of the carpet; nobody stands on it. */
function courtiers(p) {
  crowd(p, [
    { y: 1010, size: 0.2, groups: [[330, 690, 9], [1220, 1340, 4]], light: [0.6, 0.5, 0.78] },
    { y: 1070, size: 0.27, groups: [[200, 630, 8], [1230, 1460, 5]], light: [0.68, 0.56, 0.8] },
    { y: 1170, size: 0.37, groups: [[60, 540, 6], [1090, 1570, 6]], light: [0.76, 0.62, 0.82] },
    { y: 1320, size: 0.5, groups: [[20, 420, 4], [1200, 1600, 4]], light: [0.66, 0.52, 0.74] },
  ], { seed: 71, of: 'court' });
}

// The urn stands on a table by the throne, between two pikemen; behind the throne hangs a curtain.
guests['court/vote'] = { draw: s => s.place('court/hall.svg', {}, () => {
  const { p } = s;
  for (const k of [-1, 1]) { const at = (u, v) => [820 + k * u, v]; cloth(p, { base: '#2F6E6A', dark: '#143A48', light: '#6CB0A0' }, [[...at(58, 606), 'c'], [...at(150, 606), 'c'], at(146, 760), [...at(152, 884), 'c'], [...at(60, 884), 'c'], at(64, 740)], { from: at(58, 0), to: at(150, 0), rim: false, folds: [[at(84, 620), at(88, 750), at(84, 876)], [at(112, 620), at(116, 750), at(114, 876)]], width: 10 }); p.stroke([at(60, 878), at(152, 878)], '#F0C25C', 8); }
  p.path('M654 598H986V610H654Z', '#F0C25C');
  p.body.push('<use href="../court/urn.svg"/>');
  courtiers(p);
  p.lit([0.9, 0.78, 0.94], () => { somebody(p, [866, 1050], 0.235, 'guard-guard', { flip: true }); somebody(p, [1072, 1056], 0.235, 'guard-guard2'); });
}) };
guests['court/people'] = { draw: s => s.place('court/hall.svg', {}, () => courtiers(s.p)) };

// Twelve men on the hill, and a cart. On the cart lies something long, under sacking.
guests['orchard/axes'] = { draw: s => s.place('orchard/gate.svg', {}, () => {
  const { p } = s;
  for (const [u, v] of [[0, 0], [10, -60], [-8, -120], [14, -190]]) p.ellipse(1196 + u, 560 + v, 16 - v * 0.12, 20 - v * 0.1, '#F4F0F0', { opacity: 0.35, blur: 8 });
  crowd(p, [{ y: 596, size: 0.085, groups: [[840, 1150, 8]], light: [0.74, 0.8, 0.82] }], { seed: 6, of: 'axe' });
  p.path('M900 572H1070L1080 594H890Z', '#7A5A44');
  p.fill([[896, 574, 'c'], [920, 556], [980, 548], [1050, 556], [1078, 574, 'c']], '#B8A078');
  for (const x of [930, 1044]) p.ellipse(x, 602, 19, 19, 'none', { stroke: '#4A3434', strokeWidth: 6 });
  crowd(p, [{ y: 624, size: 0.095, groups: [[860, 1130, 4]], light: [0.8, 0.86, 0.86] }], { seed: 9, of: 'axe' });
  p.glow(1196, 580, 50, 40, '#FF9A4A', 0.8);
  p.fill([[1184, 588, 'c'], [1190, 566], [1196, 550, 'c'], [1204, 568], [1208, 588, 'c']], '#FFB04A');
}) };

// The oven door lies on two buckets, and is the only table in the town.
guests['oven/table'] = { draw: s => s.place('oven/five.svg', {}, () => {
  const { p } = s, iron = { base: '#5A4A5C', dark: '#2A2034', light: '#8E7C90' };
  p.path('M222 942V720Q222 622 340 622T458 720V942Z', p.linear(0, 622, 0, 942, [0, '#2A1620'], [0.6, '#5A2A28'], [1, '#C8643A']));
  p.glow(340, 920, 150, 90, '#FF9A4A', 0.5);
  p.ellipse(830, 1306, 360, 30, '#4A2428', { opacity: 0.5, blur: 10 });
  for (const x of [640, 1010]) cloth(p, { base: '#8FA4B4', dark: '#4A5A74', light: '#D6E2EA' }, [[x - 76, 1170, 'c'], [x + 76, 1170, 'c'], [x + 58, 1306, 'c'], [x, 1316], [x - 58, 1306, 'c']], { from: [x - 76, 0], to: [x + 76, 0], rim: false });
  p.fill([[560, 1096, 'c'], [1090, 1096, 'c'], [1150, 1168, 'c'], [500, 1168, 'c']], p.linear(500, 0, 1150, 0, [0, iron.light], [0.5, iron.base], [1, '#463850']));
  p.path('M500 1168H1150V1192H500Z', iron.dark);
  p.fill([[600, 1110, 'c'], [1050, 1110, 'c'], [1090, 1154, 'c'], [560, 1154, 'c']], 'none', { stroke: iron.dark, strokeWidth: 6 });
  for (const [x, y] of [[578, 1108], [1072, 1108], [536, 1156], [1114, 1156]]) p.ellipse(x, y, 8, 5, '#B8A8B8');
  p.path('M1090 1130H1190', 'none', { stroke: '#C8A070', strokeWidth: 14, strokeLinecap: 'round' });
  // The sheet of paper, and a pencil.
  p.fill([[730, 1112, 'c'], [860, 1108, 'c'], [880, 1150, 'c'], [736, 1154, 'c']], '#FFF6E0');
  for (const v of [1122, 1131, 1140]) p.stroke([[748, v], [856, v - 2]], '#8A7A86', 2.5);
  p.stroke([[900, 1146], [960, 1124]], '#E8B23C', 7);
  for (const x of [640, 1010]) p.path(`M${x - 22} 1096h44l-5 30h-34Z`, '#F4E6D4');
}) };

/** Where a light was, on the window: Elias has drawn a cross there each night. */
const crosses = (p, count) => { for (let i = 0; i < count; i++) { const x = 1268 + i * 20, y = 846 + i % 2 * 4; p.path(`M${x - 12} ${y - 13}L${x + 12} ${y + 12}M${x + 11} ${y - 14}L${x - 12} ${y + 13}`, 'none', { stroke: '#2A2238', strokeWidth: 4.5, strokeLinecap: 'round' }); } };
guests['weather/cross'] = { draw: s => s.place('weather/dawn.svg', {}, () => crosses(s.p, 1)) };
guests['weather/crosses'] = { draw: s => s.place('weather/storm.svg', {}, () => crosses(s.p, 5)) };

// You've stuck the photograph to the glass.
guests['lighthouse/photograph'] = { draw: s => s.place('lighthouse/signal.svg', {}, () => s.p.group({ transform: 'translate(1262 640) scale(0.12) translate(-810 -690)' }, () => s.painted('lighthouse/taped'))) };

// That one's on the house, and so is that one, and that's the cat's.
guests['cafe/breakfast'] = { draw: s => s.place('cafe/day.svg', {}, () => s.p.lit([0.96, 0.84, 0.8], () => {
  const { p } = s;
  sitter(p, [616, 1250], 0.6, 'elder');
  for (const [x, k] of [[760, 0.62], [880, 0.5], [1010, 0.4]]) { p.ellipse(x, 888, 70 * k + 12, 10, '#FFF8EE'); buns(p, [x, 884], k); }
  // She sits as if she had ordered.
  const fur = p.linear(960, 0, 1060, 0, [0, '#4A3E5C'], [0.5, '#2A2238'], [1, '#17122A']);
  p.brush([[1040, 1050], [1082, 1066], [1090, 1120], [1076, 1168], [1090, 1190]], '#2A2238', 19, t => 1 - 0.3 * t);
  p.fill([[966, 1066, 'c'], [958, 1010], [976, 960], [1010, 946], [1044, 960], [1062, 1010], [1054, 1066, 'c']], fur);
  p.fill([[972, 950], [968, 900, 'c'], [992, 914], [1028, 914], [1052, 900, 'c'], [1048, 950], [1010, 968]], fur);
  p.brush([[968, 1030], [964, 1000], [978, 966]], '#FFD8A0', 4, undefined, { opacity: 0.7 });
})) };

// Ansel Moon is asleep on the settle, on his back, with his hands folded. He has hung his socks up by size.
guests['cottage/asleep'] = { draw: s => s.place('cottage/gale.svg', {}, () => s.p.lit([0.86, 0.66, 0.72], () => {
  const { p } = s, wood = { base: '#8A5840', dark: '#4A2A34', light: '#C48A5C' }, wool = { base: '#5F8A94', dark: '#2E4A64', light: '#9CC4C4' };
  p.ellipse(960, 1372, 370, 26, '#1E0E22', { opacity: 0.55, blur: 10 });
  for (let i = 0; i < 8; i++) p.path(`M${640 + i * 80} 1120H${716 + i * 80}V1290H${640 + i * 80}Z`, p.linear(0, 1120, 0, 1290, [0, i % 2 ? wood.light : '#B47C54'], [1, wood.dark]));
  p.path('M624 1100H1296V1126H624Z', wood.light);
  for (const x of [624, 1272]) p.path(`M${x} 1100H${x + 24}V1372H${x}Z`, p.linear(x, 0, x + 24, 0, [0, wood.light], [1, wood.dark]));
  p.path('M624 1286H1296V1318H624Z', p.linear(0, 1286, 0, 1318, [0, wood.light], [1, wood.base]));
  p.path('M648 1318H1272V1362H648Z', p.linear(0, 1318, 0, 1362, [0, wood.dark], [1, '#341C2A']));
  cloth(p, { base: '#EFE4D8', dark: '#A8909C', light: '#FFFFFF' }, [[656, 1288], [660, 1240], [720, 1226], [800, 1238], [808, 1288]], { from: [656, 1230], to: [808, 1290], rim: false });
  p.group({ transform: 'translate(1272 1252) rotate(-90)' }, () => somebody(p, [0, 0], 0.58, 'guest-ansel', { flip: true }));
  cloth(p, wool, [[914, 1288, 'c'], [916, 1214], [960, 1172], [1060, 1174], [1160, 1188], [1218, 1156], [1270, 1164], [1276, 1288, 'c'], [1150, 1316], [1040, 1304], [960, 1318]], { from: [820, 1180], to: [1200, 1320], rim: false, folds: [[[960, 1232], [1040, 1240], [1120, 1232]], [[980, 1270], [1070, 1268], [1170, 1276]]] });
  for (const v of [1222, 1250]) p.stroke([[1050, v + 8], [1130, v + 12], [1190, v - 10]], wool.light, 6, { opacity: 0.6 });
  for (const [x, k] of [[905, 1], [950, 0.85], [994, 0.72], [1034, 0.6]]) p.fill([[x - 13 * k, 834, 'c'], [x + 13 * k, 834, 'c'], [x + 12 * k, 834 + 52 * k], [x + 34 * k, 834 + 72 * k], [x + 22 * k, 834 + 86 * k], [x - 8 * k, 834 + 76 * k], [x - 14 * k, 834 + 50 * k]], '#6E7890', { stroke: '#3E4460', strokeWidth: 2.5 });
})) };

// The shavings are up to his ankles.
guests['boathouse/shavings'] = { draw: s => s.place('boathouse/open.svg', {}, () => s.p.lit([0.96, 0.8, 0.72], () => {
  const { p } = s, random = dice(13);
  for (let i = 0; i < 300; i++) {
    const t = i / 300, y = 1150 + t * 250, x = 930 + ((random() + random() + random()) / 3 - 0.5) * (900 + 900 * t), k = 0.36 + t * 0.5, r = 13, a = random() * 360;
    p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${a.toFixed(0)}) scale(${k.toFixed(2)})` }, () => p.path(`M-${r.toFixed(0)} 4C-12 -16 14 -18 14 -2C14 10 -2 10 -3 2C-3 -4 5 -5 6 0`, 'none', { stroke: ['#F6D29C', '#E2AE74', '#FFE8C0', '#C98C58'][i % 4], strokeWidth: 5, strokeLinecap: 'round' }));
  }
})) };

// The soup's standing over the mason's fire, in a washtub.
const washtub = (s, stone) => s.place(stone, {}, () => {
  const { p } = s;
  p.ellipse(560, 1300, 190, 22, '#24443C', { opacity: 0.5, blur: 8 });
  for (const [x, a] of [[490, 12], [560, -6], [626, -16]]) p.group({ transform: `translate(${x} 1288) rotate(${a})` }, () => p.path('M-60 -9H60V9H-60Z', '#7A5040'));
  for (const [x, h] of [[500, 60], [540, 84], [580, 74], [622, 56]]) { p.fill([[x - 20, 1284], [x - 12, 1284 - h * 0.6], [x + 2, 1284 - h, 'c'], [x + 12, 1284 - h * 0.5], [x + 20, 1284]], '#F28A3A'); p.fill([[x - 9, 1284], [x, 1284 - h * 0.6, 'c'], [x + 9, 1284]], '#FFE08A'); }
  p.glow(560, 1250, 190, 110, '#FFB45A', 0.45);
  cloth(p, { base: '#9AA8B8', dark: '#4E5A74', light: '#E2EAF0' }, [[426, 1120, 'c'], [694, 1120, 'c'], [660, 1226, 'c'], [560, 1240], [460, 1226, 'c']], { from: [426, 0], to: [694, 0], rim: false });
  for (const side of [-1, 1]) p.path(`M${560 + side * 132} 1136q${side * 34} 4 ${side * 24} 34`, 'none', { stroke: '#5A6680', strokeWidth: 11 });
  p.ellipse(560, 1120, 134, 25, '#5A6680'); p.ellipse(560, 1122, 122, 20, p.linear(0, 1102, 0, 1142, [0, '#A8C48A'], [1, '#7E9E62']));
  for (const [x, y] of [[500, 1120], [548, 1128], [606, 1118]]) p.ellipse(x, y, 20, 6, '#D2E4A8');
  p.path('M610 1122L668 1030', 'none', { stroke: '#B98A54', strokeWidth: 11, strokeLinecap: 'round' });
  for (const [x, k] of [[520, 1], [566, 1.3], [610, 0.9]]) p.stroke([[x, 1100], [x - 16, 1060], [x + 14, 1010], [x - 8, 1010 - 50 * k]], '#FFFFFF', 17, { opacity: 0.28, blur: 6 });
});
guests['caperoad/soup'] = { draw: s => washtub(s, 'caperoad/named.svg') };
guests['caperoad/soup_lamp'] = { draw: s => washtub(s, 'caperoad/lamp.svg') };

// On the hill they were lighting a fire.
guests['orchard/fire'] = { draw: s => s.place('orchard/gate_night.svg', {}, () => {
  const { p } = s;
  p.glow(1010, 560, 270, 170, '#FF9A4A', 0.75);
  // Some stand, and some sit; their fronts have the fire's light.
  const men = (light, all) => p.lit(light, () => { for (const [x, y, who, flip] of all) somebody(p, [x, y], who.startsWith('grass') ? 0.125 : 0.118, who, { flip }); });
  men([0.86, 0.56, 0.5], [[884, 592, 'axe-carter', true], [930, 590, 'axe-sawyer', true], [1092, 590, 'axe-feller', false], [1140, 594, 'axe-woodman', false]]);
  men([1.1, 0.74, 0.58], [[962, 604, 'grass-logger', true], [1062, 604, 'grass-feller', false]]);
  men([0.66, 0.44, 0.46], [[906, 616, 'grass-woodman', true], [1116, 616, 'grass-carter', false]]);
  p.ellipse(1010, 606, 34, 6, '#3A2030', { opacity: 0.7 });
  for (const [x, h] of [[992, 44], [1010, 66], [1028, 48]]) { p.fill([[x - 13, 606], [x - 7, 606 - h * 0.6], [x, 606 - h, 'c'], [x + 8, 606 - h * 0.5], [x + 13, 606]], '#F28A3A'); p.fill([[x - 6, 606], [x, 606 - h * 0.6, 'c'], [x + 6, 606]], '#FFE9A0'); }
  p.group({ 'data-light': 'flickers' }, () => p.glow(1010, 572, 130, 60, '#FFB45A', 0.45));
}) };

// A storm behind the kitchen's window.
guests['cottage/gale'] = { draw: s => s.place('cottage/room.svg', {}, () => {
  const { p } = s, random = dice(3);
  for (const pane of [[[400, 505], [523, 505], [523, 621], [386, 621]], [[542, 505], [655, 505], [667, 621], [542, 621]], [[382, 636], [523, 636], [523, 864], [378, 864], [372, 740]], [[542, 636], [670, 636], [690, 700], [690, 864], [542, 864]]]) p.inside(pane.map(([x, y]) => [x, y, 'c']), () => {
    p.path('M360 500H700V870H360Z', p.linear(0, 500, 0, 864, [0, '#141830'], [0.4, '#2C3558'], [0.62, '#3A466C', 0.95], [0.66, '#1E2648', 0.94], [1, '#1E2648', 0.3]));
    p.glow(625, 612, 130, 70, '#FFE2A0', 0.55);
    p.ellipse(625, 612, 8, 7, '#FFF3CC');
    for (const [x, y, w] of [[420, 540, 190], [620, 560, 200], [520, 600, 180]]) p.ellipse(x, y, w / 2, 17, '#4A5478', { opacity: 0.5, blur: 8 });
    for (let i = 0; i < 13; i++) { const x = 370 + random() * 320, y = 742 + random() * 50; p.brush([[x, y + 4], [x + 14, y - 5], [x + 34, y + 3]], '#E6ECF6', 5, k => Math.sin(Math.PI * k), { opacity: 0.75 }); }
    let d = '';
    for (let i = 0; i < 46; i++) { const x = 380 + random() * 330, y = 500 + random() * 290; d += `M${x.toFixed(0)} ${y.toFixed(0)}l${(-14 - random() * 10).toFixed(0)} ${(30 + random() * 20).toFixed(0)}`; }
    p.path(d, 'none', { stroke: '#C8D6EE', strokeWidth: 2.5, strokeLinecap: 'round', opacity: 0.6 });
  });
}) };

/** A chair of the club that stands on its seat, on a table. */
const chairUp = (p, [x, y], size) => p.group({ transform: `translate(${x} ${y - 276 * size}) scale(1 -1)` }, () => woodenChair(p, [0, 0], size, ['#E09A80', '#A05866', '#4A2240']));

/** What forty people have smoked. */
function smoke(p, opacity) {
  for (const [y, drift, width] of [[560, 40, 70], [700, -30, 96], [830, 30, 80], [950, -20, 60]]) p.brush([[-60, y + drift], [300, y - drift], [700, y + drift * 1.4], [1120, y - drift], [1680, y + drift]], '#D8C4E4', width, t => 0.5 + 0.5 * Math.sin(t * 9 + y), { opacity, blur: 22 });
  p.stroke([[1010, 1000], [994, 930], [1026, 860], [1000, 780], [1040, 700]], '#F0E4F4', 9, { opacity: 0.45, blur: 4 });
}

// There was no one left but the smoke.
guests['club/smoke'] = { ...evening, draw: s => s.place('club/club.svg', {}, () => {
  s.p.lit(s.light, () => { for (const [x, y, size] of tables) woodenChair(s.p, [x, y], size, ['#F0A878', '#9A5262', '#4A2240']); });
  smoke(s.p, 0.4);
}) };

// She turned the chairs up on the tables.
guests['club/chairs_up'] = { ...evening, draw: s => s.place('club/club.svg', {}, () => {
  s.p.lit([0.84, 0.62, 0.74], () => { for (const [x, y, size] of [[472, 1004, 0.4], [566, 1012, 0.42], [1048, 1004, 0.4], [1142, 1012, 0.42], [96, 1110, 0.56], [1430, 1110, 0.56], [1560, 1120, 0.58]]) chairUp(s.p, [x, y], size); });
  smoke(s.p, 0.22);
}) };

/** Corvin Vane at the table by the pillar, with his hat on his knee; the table and its lamp stand before him. */
function vane(p) {
  p.lit([0.9, 0.7, 0.76], () => {
    somebody(p, [1034, 1196], 0.39, 'guest-vane');
  });
  p.inside([[1018, 1012, 'c'], [1060, 993], [1098, 990, 'c'], [1098, 962, 'c'], [1078, 960, 'c'], [1092, 914, 'c'], [1132, 914, 'c'], [1146, 960, 'c'], [1124, 962, 'c'], [1124, 990, 'c'], [1166, 993], [1208, 1012, 'c'], [1206, 1130], [1112, 1156], [1020, 1130]], () => p.body.push('<use href="../club/club.svg"/>'));
}
guests['club/vane'] = { draw: s => s.place('club/club.svg', {}, () => vane(s.p)) };

/** An egg; the point is where it lies. */
const egg = (p, [x, y], size = 1) => { p.ellipse(x, y - 15 * size, 13 * size, 17 * size, p.linear(x - 13, 0, x + 13, 0, [0, '#FFF8EE'], [1, '#D8B49C'])); };

// You nearly step on a cabbage. There's more: a mackerel in newspaper, half a pound of butter, two eggs in a sock.
guests['lighthouse/gifts'] = { light: [1, 0.98, 0.94], draw: s => s.ground(() => {
  s.p.path('M0 0H1620V1920H0Z', '#2C5A48');
  s.painted('lighthouse/gifts');
}) };

// On the harbour wall sits the small girl in the large hat, which is tied on with string.
guests['saltmere/girl'] = { draw: s => s.place('saltmere/rain.svg', {}, () => s.p.lit([0.74, 0.76, 0.88], () => {
  somebody(s.p, [868, 1252], 0.55, 'guest-imp');
})) };

// The suitcase is packed, and his hat's on top of it. There are three eggs on the table, in a row.
guests['cottage/packed'] = { draw: s => s.place('cottage/day.svg', {}, () => s.p.lit([0.98, 0.84, 0.8], () => {
  const { p } = s, hide = { base: '#9A6A44', dark: '#4E2E30', light: '#D8A472' };
  for (const x of [756, 800, 844]) { p.ellipse(x + 4, 1132, 15, 5, '#5A2E28', { opacity: 0.6 }); egg(p, [x, 1134], 0.95); }
  p.ellipse(1180, 1296, 160, 18, '#1E0E22', { opacity: 0.6, blur: 8 });
  p.path('M1136 1124V1100H1216V1124', 'none', { stroke: hide.dark, strokeWidth: 12 });
  cloth(p, hide, [[1046, 1124, 'c'], [1306, 1124, 'c'], [1310, 1292, 'c'], [1042, 1292, 'c']], { from: [1046, 1124], to: [1306, 1292], rim: false });
  p.path('M1044 1156H1308', 'none', { stroke: hide.dark, strokeWidth: 5 });
  for (const x of [1084, 1250]) { p.path(`M${x} 1122H${x + 22}V1293H${x}Z`, hide.dark); p.path(`M${x - 3} 1166H${x + 25}V1188H${x - 3}Z`, '#E8C068'); }
  p.ellipse(1170, 1120, 82, 13, '#5E5458'); p.fill([[1118, 1116, 'c'], [1124, 1062], [1150, 1054], [1170, 1064], [1192, 1054], [1216, 1062], [1222, 1116, 'c']], p.linear(1118, 0, 1222, 0, [0, '#A89A96'], [1, '#5E5258'])); p.path('M1117 1098H1223V1116H1117Z', '#3A3240');
})) };

/** Elias's ladder lies in the grass of a place, lengthwise, so that no one will trip. */
const ladderIn = (place, light) => ({ draw: s => s.place(place, {}, () => s.p.lit(light, () => {
  const { p } = s, at = (t, k) => [1050 + t * 290 + k * 20, 1236 - t * 76 + k * (25 - t * 9)];
  p.stroke([at(0, 1.5), at(1, 1.5)], '#0A1030', 16, { opacity: 0.5, blur: 5 });
  for (let t = 0.05; t < 1; t += 0.105) p.stroke([at(t, -1), at(t, 1)], '#B98A64', 9 - 3 * t);
  for (const k of [-1, 1]) { p.stroke([at(0, k), at(1, k)], '#D8A878', 12); p.stroke([at(0, k).map(v => v - 2), at(1, k).map(v => v - 2)], '#FFE0B0', 3); }
})) });
guests['lighthouse/ladder'] = ladderIn('lighthouse/hill.svg', [0.62, 0.56, 0.8]);
guests['lighthouse/laid'] = ladderIn('lighthouse/day.svg', [1, 0.95, 0.9]);

/** What the café's window says, as strokes in a square. */
const glyphs = { C: 'M.98 .2Q.7 -.06 .4 .02Q0 .12 0 .5T.4 .98Q.7 1.06 .98 .8', A: 'M0 1L.5 0L1 1M.2 .64H.8', K: 'M0 0V1M.9 0L0 .56L1 1', E: 'M.9 0H0V1H.9M0 .48H.7', N: 'M0 1V0L1 1V0', D: 'M0 0V1H.4Q1 1 1 .5T.4 0Z', S: 'M.95 .16Q.5 -.14 .15 .14Q-.1 .44 .5 .5Q1.1 .6 .85 .88Q.5 1.12 .03 .84', O: 'M.5 0Q1 0 1 .5T.5 1T0 .5T.5 0Z' };

// The window's steamed up, and has gold letters on it. From inside one reads them backwards.
guests['cafe/letters'] = { draw: s => s.place('cafe/shut.svg', {}, () => {
  const { p } = s;
  for (const [x, to] of [[324, 445], [466, 589]]) for (const [y, end] of [[477, 598], [611, 730]]) p.path(`M${x} ${y}H${to}V${end}H${x}Z`, p.linear(0, y, 0, end, [0, '#8E8AA8', 0.5], [1, '#8E8AA8', y > 600 ? 0 : 0.4]));
  const write = (words, right, y, w, h, step) => [...words].forEach((letter, i) => glyphs[letter] && p.group({ transform: `translate(${right - i * step} ${y}) scale(${-w} ${h})` }, () => p.path(glyphs[letter], 'none', { stroke: '#F2C45C', strokeWidth: 0.19, strokeLinecap: 'round', strokeLinejoin: 'round' })));
  write('CA', 578, 500, 42, 72, 60);
  write('KE', 434, 500, 42, 72, 60);
  write('AND S', 582, 636, 17, 36, 24);
  write('O ON', 438, 636, 17, 36, 26);
}) };

// On the workbench there's something under a sailcloth.
guests['boathouse/covered'] = { draw: s => s.place('boathouse/open.svg', {}, () => s.p.lit([0.96, 0.82, 0.78], () => {
  const { p } = s;
  p.group({ transform: 'translate(1240 908) scale(0.74) translate(-1252 -920)' }, () => {
    p.ellipse(1360, 918, 110, 15, '#3A1A24', { opacity: 0.6, blur: 6 });
    cloth(p, { base: '#E4DCD2', dark: '#8C83A0', light: '#FFFFFF' }, [[1252, 912, 'c'], [1262, 830], [1268, 790, 'c'], [1316, 776], [1352, 764], [1362, 640, 'c'], [1400, 628], [1436, 646, 'c'], [1446, 780], [1464, 934, 'c'], [1430, 924], [1396, 940], [1350, 922], [1306, 930]], { from: [1260, 640], to: [1460, 930], rim: false, width: 9, folds: [[[1372, 650], [1362, 780], [1344, 920]], [[1424, 654], [1424, 790], [1430, 920]], [[1276, 796], [1288, 860], [1282, 916]], [[1352, 768], [1320, 850], [1318, 920]]] });
  });
})) };

// The Lord Chamberlain puts the blue box on a table. There's velvet in it, and a hole.
guests['court/box'] = { draw: s => s.place('court/people.svg', {}, () => s.p.lit([0.9, 0.82, 0.94], () => {
  const { p } = s, x = 690;
  p.ellipse(x + 10, 1262, 130, 15, '#1A0E30', { opacity: 0.5, blur: 7 });
  for (const k of [-1, 1]) p.path(`M${x + k * 84 - 8} 1130H${x + k * 84 + 8}V1260H${x + k * 84 - 8}Z`, '#7A4A3C');
  cloth(p, { base: '#F0E4DC', dark: '#A08CB0', light: '#FFFFFF' }, [[x - 106, 1112, 'c'], [x + 106, 1112, 'c'], [x + 112, 1180, 'c'], [x + 40, 1170], [x - 40, 1184], [x - 112, 1172, 'c']], { from: [x - 106, 1112], to: [x + 106, 1184], rim: false });
  p.path(`M${x - 70} 1034L${x - 62} 956H${x + 62}L${x + 70} 1034Z`, '#2C3F8C'); p.path(`M${x - 58} 1030L${x - 52} 968H${x + 52}L${x + 58} 1030Z`, '#8E2F5C');
  p.path(`M${x - 74} 1034H${x + 74}V1050H${x - 74}Z`, '#B8487A'); p.ellipse(x, 1042, 34, 7, '#2A0E26');
  p.path(`M${x - 78} 1048H${x + 78}V1114H${x - 78}Z`, p.linear(x - 78, 0, x + 78, 0, [0, '#6C8CE0'], [0.4, '#3F5EC0'], [1, '#22307C']));
  for (const k of [-78, 64]) p.path(`M${x + k} 1048h14v66h-14z`, '#F0C25C');
  p.ellipse(x, 1064, 11, 12, '#F0C25C');
})) };
