// The third night of "Velvet Alibi": see ../../studio/scenes/wednesday.py.
import { somebody } from '../crowd.js';
import { dice } from '../curve.js';
import { talkAtNight as talk } from '../talk.js';
import { woodenChair } from './near.js';

/** The way of a hand through the air. */
function swing(p, points, width) {
  for (const [k, opacity] of [[1, 0.16], [0.62, 0.2], [0.3, 0.3]]) p.brush(points, '#FFFFFF', width * k, t => t ** 1.4, { opacity, blur: 5 });
}

/** Rain before a street at night. */
function rain(p, count, seed) {
  const random = dice(seed);
  for (let i = 0; i < count; i++) {
    const x = random() * 1620, y = random() * 1500, long = 40 + random() * 70;
    p.stroke([[x, y], [x - long * 0.16, y + long]], '#C8D6FF', 1.5 + random() * 2, { opacity: 0.25 + random() * 0.4 });
  }
}

/** The club's street door stands open, and it rains. */
const atStreetDoor = people => ({ light: [1, 0.94, 0.9], draw(s) {
  s.place('carver/street.svg', { zoom: 1.15, at: [760, 1000], blur: 3 }, () => rain(s.p, 260, 7));
  s.painted(people);
  s.sink('#1A0A18', 0.6);
} });

export const wednesday = {
  // Cheese. In four.
  'slap/rye': talk('slap/rye', 'kitchen/kitchen.svg', { zoom: 1.35, at: [760, 640], blur: 5 }),
  // He folded it at the corners, like a bed.
  'slap/wraps': talk('slap/wraps', 'kitchen/kitchen.svg', { zoom: 1.6, at: [900, 620], blur: 6, dark: 0.1 }),

  // I put my feet there. Whoever it was took shorter steps than I do.
  'slap/lamp': { light: [1, 0.95, 0.95], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#171130'));
    s.painted('slap/lamp');
    s.dim([860, 900], 1250, '#0C0824', 0.8);
    s.shine('flickers', 960, 560, 640, 520, '#FFCB80', 0.4);           // what the lamp lights is at its foot
    s.sink('#0C0824', 0.5);
  } },

  // Vivienne was on her knees already, with pins in her mouth.
  'slap/hem': talk('slap/hem', 'booth/quarter.svg', { zoom: 1.2, at: [980, 800], blur: 4, dark: 0.1 }),

  // She held on to my hand a moment longer than she needed it.
  'slap/held': talk('slap/held', 'booth/quarter.svg', { zoom: 1.4, at: [900, 760], blur: 5, dark: 0.1 }),
  // I thought somebody ought to begin.
  'slap/strip': talk('slap/strip', 'carver/lamp.svg', { zoom: 1.8, at: [560, 800], blur: 7 }),

  // She does it every second Sunday, and she'd forgotten.
  'slap/parting': { light: [1, 0.94, 0.92], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#3A1A38'));
    s.painted('slap/parting');
    s.dim([800, 700], 1500, '#140A20', 0.6);
    s.sink('#140A20', 0.6);
  } },

  // It hurts more than you'd think, and it makes hardly any noise.
  'slap/slap': { light: [0.96, 0.86, 0.9], draw(s) {
    s.place('carver/office.svg', { zoom: 1.35, at: [760, 700], dark: 0.25 });
    s.painted('slap/slap');
    // Where her hand came from, and where it struck.
    s.struck('flashes', () => swing(s.p, [[286, 651], [425, 372], [685, 345], [898, 475]], 186));
    s.struck('marks', () => s.p.glow(1023, 507, 65, 61, '#E0242A', 0.42));
    s.sink('#1A0E20');
  } },

  // Up at eleven fifty-two.
  'slap/numbers': talk('slap/numbers', 'carver/lift.svg', { zoom: 1.3, at: [623, 962], blur: 1 }),
  // This was stuck to her sleeve.
  'slap/stuck': talk('slap/stuck', 'carver/lift.svg', { zoom: 1.7, at: [900, 900], blur: 5, dark: 0.15 }),

  // She gave the lilies all of it, down to the lemon.
  'booth/gin': talk('booth/gin', 'booth/quarter.svg', { zoom: 1.9, at: [860, 480], blur: 4 }),
  // She'd forgotten the gin.
  'booth/last': talk('booth/last', 'booth/quarter.svg', { zoom: 1.9, at: [860, 480], blur: 4, dark: 0.1 }),

  // He stood by the door with his coat over his arm.
  'club/door': atStreetDoor('club/door'),
  // He was only just coming in at the door, and I had my back to him, luckily.
  'club/quill': atStreetDoor('club/quill'),

  // Somebody came in backwards, shaking out an umbrella.
  'club/backwards': { light: [1, 0.94, 0.92], draw(s) {
    s.place('carver/street.svg', { zoom: 1.15, at: [760, 1000], blur: 3 }, () => rain(s.p, 320, 11));
    s.painted('club/backwards');
    s.sink('#1A0A18', 0.6);
  } },

  // At the door he turned round.
  'club/turned': { light: [0.98, 0.95, 0.95], draw(s) {
    const { p } = s;
    s.ground(() => p.group({ blur: 7 }, () => {                            // a street on a Sunday morning
      p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1200, [0, '#C4D4EA'], [1, '#F6E8D2']));
      for (const [x, w, y, tone] of [[300, 330, 260, '#C49A8C'], [600, 250, 420, '#D8B898'], [830, 230, 350, '#B8929A'], [1040, 320, 190, '#CBA890']]) {
        p.path(`M${x} ${y}h${w}V1250h${-w}Z`, tone);
        for (let v = y + 60; v < 1080; v += 150) for (let u = x + 34; u < x + w - 50; u += 82) p.path(`M${u} ${v}h44v84h-44Z`, '#7A7A9C', { opacity: 0.75 });
      }
      p.path('M0 1240H1620V1920H0Z', p.linear(0, 1240, 0, 1920, [0, '#C8B4AC'], [1, '#7A6478']));
    }));
    s.painted('club/turned');
    s.sink('#1A0A18', 0.6);
  } },

  // He went out into the rain without putting on his coat.
  'club/rain': { light: [0.92, 0.92, 1], draw(s) {
    const { p } = s;
    s.place('carver/street.svg', { zoom: 1.25, at: [760, 1040], blur: 3 }, () => rain(p, 200, 7));
    p.path('M560 1920L690 1420H930L1080 1920Z', p.linear(0, 1400, 0, 1900, [0, '#FFC88A', 0.1], [1, '#FFC88A', 0.55]), { blur: 18 });          // the club's light, on wet stones
    p.ellipse(800, 1452, 190, 26, '#0C0A22', { opacity: 0.6, blur: 10 });
    s.painted('club/rain', () => {
      rain(p, 150, 23);
      // The door that he has left open.
      const wood = x => p.linear(x, 0, x + 62, 0, [0, '#5A2A24'], [0.35, '#9A5A44'], [1, '#4A201E']);
      p.path('M0 0H408V1920H0Z', p.linear(0, 0, 408, 0, [0, '#3A1226'], [1, '#6A2440']));
      p.path('M1212 0H1620V1920H1212Z', p.linear(1212, 0, 1620, 0, [0, '#5E2038'], [1, '#34102A']));
      p.path('M400 0H462V1920H400Z', wood(400)); p.path('M1158 0H1220V1920H1158Z', wood(1158));
      p.path('M462 0H476V1920H462ZM1144 0H1158V1920H1144Z', '#1C0A18', { opacity: 0.55, blur: 3 });
    });
    s.sink('#1A0A18', 0.6);
  } },

  // People had moved their chairs away. Not far. Only so that it would show in a photograph.
  'club/apart': { light: [1, 0.94, 0.92], draw(s) {
    const { p } = s, wood = ['#C8785A', '#6A3048', '#341530'];
    s.place('club/club.svg', {}, () => {
      p.path('M0 0H1620V1920H0Z', '#140820', { opacity: 0.28 });
      p.glow(800, 1300, 520, 170, '#FFC88A', 0.5);                      // bare floor, all round him
      p.lit([0.7, 0.48, 0.62], () => {
        for (const [x, y, size, who] of [[330, 1090, 0.4, 'uncle'], [480, 1070, 0.38, 'aunt'], [1130, 1070, 0.38, 'belle'], [1290, 1090, 0.4, 'gent'], [285, 1290, 0.5, 'dancer'], [1345, 1290, 0.5, 'cousin']]) {
          woodenChair(p, [x, y], size, wood);
          somebody(p, [x, y], size, 'chair-' + who, { flip: x < 810 });      // they all look at him
        }
      });
    });
    s.painted('club/apart', () => p.lit([0.6, 0.42, 0.54], () => {
      for (const [x, y, size, who] of [[330, 1610, 0.72, 'groom'], [1300, 1620, 0.72, 'mother']]) {
        somebody(p, [x, y], size, 'seat-' + who, { flip: x < 810 });
        woodenChair(p, [x, y], size, wood);
      }
    }));
    s.sink('#1A0A18', 0.6);
  } },

  // I held the coat out to her. She shook her head.
  'club/offered': talk('club/offered', 'club/boxes.svg', { zoom: 1.3, at: [900, 800], blur: 4, dark: 0.1 }),

  // "Damn," said Vivienne, in there.
  'club/damn': { light: [1, 0.94, 0.9], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2A0E20'));
    s.painted('club/damn');
    s.sink('#1A0A18', 0.6);
  } },

  // Clack, clack, clack. She'd got to the gin.
  'club/ear': { light: [0.94, 0.88, 0.9], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2A0E20'));
    s.painted('club/ear');
    s.sink('#1A0A18', 0.6);
  } },
};
