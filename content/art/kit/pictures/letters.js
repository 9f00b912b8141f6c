// Talks of "The Winter Boat" and of "Encore", which are seen from near for many lines.

/** A still sea in the fog, with its edge at a height. */
function fog(p, edge = 760) {
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1500, [0, '#7F7DA6'], [0.5, '#B2B0D0'], [0.54, '#8C8AB4'], [1, '#4A4C80']));
  for (const [x, y, w, h, o] of [[300, 300, 900, 160, 0.4], [1250, 520, 900, 180, 0.45], [700, edge, 1500, 110, 0.6], [1200, edge + 190, 800, 50, 0.3], [260, edge + 260, 700, 50, 0.25]]) p.glow(x, y, w, h, '#E2E0F2', o);
}

/** The window that we look through, from outside: its bars keep off the faces, and it has snowed on it. */
function panes(p) {
  const wood = '#6E3A34', bar = (x, y, w, h) => { p.path(`M${x} ${y}h${w}v${h}h${-w}Z`, p.linear(x, y, x + w, y + h, [0, '#A8604A'], [0.4, wood], [1, '#3E2230'])); };
  p.path('M0 0H1620V190H0Z', '#2E2238');
  for (const [x, w] of [[0, 322], [1298, 322]]) p.path(`M${x} 0h${w}v1200h${-w}Z`, '#2E2238');
  for (const y of [60, 190, 320, 450, 580, 710, 840, 970, 1100]) for (const [x, w] of [[0, 322], [1298, 322]]) p.path(`M${x} ${y}h${w}`, 'none', { stroke: '#1C1428', strokeWidth: 8 });
  bar(296, 150, 1028, 46);
  bar(296, 150, 44, 1050);
  bar(1280, 150, 44, 1050);
  bar(340, 300, 940, 20);
  for (const [x, m] of [[340, 1], [1280, -1]]) {
    p.fill([[x, 1196, 'c'], [x, 1020, 'c'], [x + 40 * m, 1104], [x + 130 * m, 1160], [x + 240 * m, 1196, 'c']], '#DCE4F6', { opacity: 0.85, blur: 3 });
    p.glow(x + 20 * m, 240, 190, 130, '#DCE8FF', 0.3);
  }
}

/** The crate is opened in the boathouse or on the quay: one sees only lights. */
function byLantern(s, x = 810) {
  s.ground(() => {
    s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1500, [0, '#1E1A3A'], [0.6, '#3A2A48'], [1, '#1A1226']));
    for (const [cx, cy, r, o] of [[420, 330, 46, 0.5], [560, 410, 30, 0.4], [760, 300, 38, 0.4], [890, 400, 26, 0.35], [1120, 330, 50, 0.5], [1240, 430, 30, 0.4]]) s.p.ellipse(cx, cy, r, r, '#FFC070', { opacity: o, blur: 7 });
  });
  s.shine('flickers', x, 900, 900, 900, '#FFA850', 0.34);
}

const room = (zoom, at, dark = 0.12) => s => s.place('norrey/room.svg', { zoom, at, blur: 5, dark });

export const letters = {
  // It's a lighthouse. On a cliff. He was passing upwards.
  'lighthouse/late': { light: [1, 0.95, 0.92], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.3, at: [980, 800], blur: 5, dark: 0.12 });
    s.painted('lighthouse/late');
    s.sink();
  } },

  // Over soup, with harbour radio.
  'lighthouse/soup': { light: [1, 0.95, 0.92], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.45, at: [810, 700], blur: 5, dark: 0.12 });
    s.painted('lighthouse/soup');
    s.sink();
  } },

  // Who's it for, Elias?
  'lighthouse/third': { light: [1, 0.95, 0.92], draw(s) {
    s.place('lighthouse/lantern.svg', { zoom: 1.7, at: [810, 1194], blur: 4, dark: 0.12 });
    s.painted('lighthouse/third');
    s.sink();
  } },

  // She's got a lighthouse to run. He's got a boat to finish.
  'quay/captain': { light: [1, 0.95, 0.96], draw(s) {
    s.place('quay/fog.svg', { zoom: 1.25, at: [810, 860], blur: 5 });
    s.painted('quay/captain');
    s.sink();
  } },

  // We can be two people with a box.
  'boathouse/lid': { light: [1, 0.94, 0.92], draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.35, at: [980, 760], blur: 5, dark: 0.1 });
    s.painted('boathouse/lid');
    s.sink();
  } },

  // They've got dates on them. Twenty-fifth of December, all of them.
  'boathouse/crate': { light: [1, 0.94, 0.92], draw(s) {
    byLantern(s);
    s.painted('boathouse/crate');
    s.sink('#180E1C', 0.8);
  } },

  // If he undoes that, there aren't any more.
  'boathouse/last': { light: [1, 0.94, 0.92], draw(s) {
    byLantern(s, 600);
    s.painted('boathouse/last');
    s.sink('#180E1C', 0.8);
  } },

  // You smell of soup.
  'boathouse/shoulder': { light: [1, 0.94, 0.92], draw(s) {
    s.place('boathouse/night.svg', { zoom: 1.7, at: [1100, 640], blur: 6, dark: 0.12 });
    s.painted('boathouse/shoulder');
    s.sink();
  } },

  // Dovetails. Cut by hand.
  'quay/joint': { light: [1, 0.95, 0.96], draw(s) {
    s.place('quay/fog.svg', { zoom: 1.4, at: [810, 860], blur: 6 });
    s.painted('quay/joint');
    s.sink('#180E1C', 0.75);
  } },

  // The undersigned agrees to have drowned. 
  'boathouse/slip': { light: [1, 0.95, 0.93], draw(s) {
    byLantern(s, 330);
    s.painted('boathouse/slip');
    s.sink('#180E1C', 0.75);
  } },

  // What are the nails for?
  'saltmere/nails': { draw(s) {
    s.place('saltmere/day.svg', { zoom: 1.3, at: [900, 760], blur: 3 });
    s.painted('saltmere/nails');
    s.sink();
  } },

  // Nothing is left of the world but a green boat and what's in it.
  'norrey/oars': { light: [0.98, 0.97, 1], draw(s) {
    s.ground(() => fog(s.p));
    s.painted('norrey/oars');
    s.sink('#1A1838', 0.75);
  } },

  // To paint a ship nobody can see.
  'norrey/sees': { light: [0.98, 0.97, 1], draw(s) {
    s.place('norrey/stern.svg', { zoom: 1.5, at: [800, 900], blur: 3 }, () => { for (const [x, y, w, h, o] of [[700, 300, 1300, 500, 0.5], [300, 900, 900, 260, 0.7], [1200, 1000, 900, 300, 0.7]]) s.p.glow(x, y, w, h, '#B4B2D0', o); });
    s.painted('norrey/sees');
    s.sink('#1A1838', 0.75);
  } },

  // No one sits.
  'norrey/tale': { light: [1, 0.93, 0.88], draw(s) {
    room(1.35, [1000, 760])(s);
    s.painted('norrey/tale');
    s.sink();
  } },

  // Every birthday. He guessed.
  'norrey/marks': { light: [1, 0.93, 0.88], draw(s) {
    room(1.7, [470, 560])(s);
    s.painted('norrey/marks');
    s.sink();
  } },

  // And then it doesn't. The lamp stands still, and it's looking straight at you.
  'norrey/pane': { light: [1, 0.95, 0.93], draw(s) {
    room(2, [480, 900], 0.3)(s);
    s.painted('norrey/pane', () => panes(s.p));
    s.sink('#140C28', 0.85);
  } },

  // You talk all night. It goes at the speed of a lighthouse.
  'norrey/lamp': { light: [1, 0.95, 0.93], draw(s) {
    room(2, [480, 900], 0.3)(s);
    s.painted('norrey/lamp', () => panes(s.p));
    s.shine('flickers', 800, 1060, 520, 420, '#FFD890', 0.34);
    s.sink('#140C28', 0.85);
  } },

  // At two in the morning the letters change.
  'norrey/hours': { light: [1, 0.94, 0.9], draw(s) {
    room(1.6, [1150, 700], 0.2)(s);
    s.painted('norrey/hours');
    s.shine('flickers', 860, 1000, 520, 420, '#FFD890', 0.3);
    s.sink();
  } },

  // Are you asleep? Yes.
  'norrey/blanket': { light: [0.92, 0.9, 1], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2A1C2C'));
    s.painted('norrey/blanket');
    s.shine('flickers', 250, 500, 900, 900, '#FFA050', 0.2);
    s.sink('#140C28', 0.8);
  } },

  // They look at his ears.
  'norrey/frame': { light: [0.98, 0.95, 1], draw(s) {
    s.ground(() => {
      s.p.path('M0 0H1620V1920H0Z', '#4A3346');
      for (let y = 20; y < 1500; y += 118) s.p.path(`M0 ${y}H1620`, 'none', { stroke: '#2E2036', strokeWidth: 9 });
      s.p.path('M800 330H1620V1920H800Z', s.p.linear(800, 330, 1620, 1500, [0, '#3E6A72'], [1, '#24384E']));
      for (let x = 930; x < 1620; x += 150) s.p.path(`M${x} 330V1900`, 'none', { stroke: '#1E3044', strokeWidth: 8 });
      s.p.glow(300, 700, 800, 800, '#FFC070', 0.22);
    });
    s.painted('norrey/frame');
    s.sink();
  } },

  // You'll pass each other again, in the dark.
  'norrey/halfway': { light: [0.96, 0.95, 1], draw(s) {
    s.place('norrey/landing.svg', { zoom: 1.45, at: [760, 640], blur: 4 });
    s.painted('norrey/halfway');
    s.shine('flickers', 1000, 1050, 480, 420, '#FFD890', 0.3);
    s.sink();
  } },

  // Splitting logs that have been split before.
  'norrey/block': { draw(s) {
    s.place('norrey/day.svg', { zoom: 1.5, at: [700, 700], blur: 5 });
    s.painted('norrey/block');
    s.sink();
  } },

  // That's my coat. It fits. They may have met at any of three places.
  'norrey/father': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', s.p.linear(0, 0, 0, 1400, [0, '#7FA3D6'], [0.45, '#BCCBE8'], [0.66, '#FBE3CF'], [0.68, '#8FB2D2'], [1, '#3E6296'])));
    s.shine('breathes', 330, 820, 520, 420, '#FFF0C4', 0.8);
    s.painted('norrey/father');
    s.sink();
  } },

  // The first one isn't good.
  'caperoad/rose': { light: [0.94, 0.92, 1], draw(s) {
    s.place('caperoad/night.svg', { zoom: 1.4, at: [760, 640], blur: 4 });
    s.painted('caperoad/rose');
    s.sink();
  } },

  // He won't stay. He tells you over the rolls.
  'cottage/raisins': { light: [1, 0.94, 0.9], draw(s) {
    s.place('cottage/room.svg', { zoom: 1.4, at: [800, 760], blur: 5, dark: 0.08 });
    s.painted('cottage/raisins');
    s.sink();
  } },

  // I spent it on posters.
  'stage/posters': { light: [1, 0.95, 0.94], draw(s) {
    s.place('stage/stage.svg', { zoom: 1.3, at: [810, 700], blur: 5 });
    s.painted('stage/posters');
    s.sink('#1E1024', 0.6);
  } },

  // You needn't play. They could just turn the pages; or it's dark, and there's no hall any more.
  'stage/bench': { light: [1, 0.95, 0.94], draw(s) {
    s.place('stage/stage.svg', { zoom: 1.5, at: [1000, 760], blur: 5, dark: 0.08 });
    s.painted('stage/bench');
    s.sink('#1E1024', 0.6);
  } },
  'stage/unlit': { light: [0.42, 0.44, 0.78], draw(s) {
    s.place('stage/dark.svg', { zoom: 1.5, at: [1000, 760], blur: 5 });
    s.painted('stage/bench');
    s.sink('#0E0A22', 0.8);
  } },

  // It wasn't you who lost the place.
  'stage/score': { light: [1, 0.95, 0.94], draw(s) {
    s.place('stage/stage.svg', { zoom: 1.7, at: [560, 700], blur: 6, dark: 0.2 });
    s.painted('stage/score');
    s.sink('#1E1024', 0.7);
  } },
};
