import { driven } from './solitude.js';

/** A place from near and out of focus, with the people that the studio has painted before it. */
const talk = (picture, place, before) => ({ draw(s) { place(s); s.painted(picture); before?.(s.p); s.sink(); } });

/** The counter that they sit at is only a board: this is its front, which hides their knees. */
const front = colour => p => p.path('M0 1400H1620V1920H0Z', p.linear(0, 1400, 0, 1470, [0, colour, 0], [1, colour, 1]));

/** Of a shop that is shut, from below: what stands under it stays dry. */
function awning(p) {
  p.group({ blur: 3 }, () => {
    for (let x = 150, i = 0; x < 1500; x += 110, i++) p.fill([[x + (810 - x) * 0.1, -20, 'c'], [x + 110 + (700 - x) * 0.1, -20, 'c'], [x + 110, 96, 'c'], [x + 112, 142], [x + 55, 172], [x - 2, 142], [x, 96, 'c']], i % 2 ? '#8A90B0' : '#3E5A7A');
    p.stroke([[150, 96], [1500, 96]], '#232A4A', 5, { opacity: 0.5 });
  });
}

export const teatime = {
  // "I can't do this without something to hold."
  'ninth/widows': talk('ninth/widows', s => s.place('cottage/room.svg', { zoom: 1.5, at: [1060, 740], blur: 4 })),
  'ninth/hold': talk('ninth/hold', s => s.place('cottage/room.svg', { zoom: 1.3, at: [760, 780], blur: 4 })),

  // Neither of them thinks of going home.
  'ninth/pedal': talk('ninth/pedal', s => s.place('boathouse/night.svg', { zoom: 1.3, at: [1000, 900], blur: 3, dark: 0.15 })),

  // It's still black's move. We look in through the window.
  'ninth/board': talk('ninth/board', s => s.place('cottage/room.svg', { zoom: 1.25, at: [960, 800], blur: 5 })),
  'ninth/jumps': talk('ninth/jumps', s => s.place('cottage/room.svg', { zoom: 1.3, at: [960, 800], blur: 5 })),

  // "I can only tell you what it costs."
  'ninth/ledger': talk('ninth/ledger', s => { s.place('saltmere/rain.svg', { zoom: 1.45, at: [980, 720], blur: 3 }); driven(s.p, 150, [-12, 90], '#E4ECFF', { opacity: 0.45 }); awning(s.p); }),
  // No umbrella.
  'ninth/sock': talk('ninth/sock', s => { s.place('saltmere/rain.svg', { zoom: 1.7, at: [480, 640], blur: 4 }); driven(s.p, 120, [-14, 96], '#E4ECFF', { opacity: 0.4 }); }, p => {
    driven(p, 95, [-12, 84], '#F0F5FF', { opacity: 0.5, width: 2.4, seed: 8 });
  }),

  // Where other people keep a handkerchief.
  'ninth/pats': talk('ninth/pats', s => { s.place('saltmere/rain.svg', { zoom: 1.7, at: [480, 640], blur: 4 }); driven(s.p, 120, [-14, 96], '#E4ECFF', { opacity: 0.4 }); }),

  // "One pedal. Then it really is mine."
  'ninth/mira': talk('ninth/mira', s => s.place('cafe/day.svg', { zoom: 1.6, at: [960, 560], blur: 4 })),
  'ninth/handlebar': talk('ninth/handlebar', s => s.place('cafe/day.svg', { zoom: 1.15, at: [860, 820], blur: 4 })),
  'ninth/busy': talk('ninth/busy', s => s.place('boathouse/laid.svg', { zoom: 1.5, at: [760, 620], blur: 4 })),

  // They all sign. Some of them only draw a fish.
  'ninth/signed': talk('ninth/signed', s => s.place('unlit/lantern.svg', { zoom: 1.3, at: [810, 760], blur: 3 })),

  // She's standing exactly where the wind is.
  'ninth/sticks': talk('ninth/sticks', s => s.place('unlit/early.svg', { zoom: 1.5, at: [560, 700], blur: 3 })),

  // The lamp goes round over their heads.
  'ninth/keeps': talk('ninth/keeps', s => { s.place('lighthouse/lantern.svg', { zoom: 1.25, at: [810, 800], blur: 3 }); s.shine('breathes', 810, 600, 620, 700, '#FFD27A', 0.5); }),

  // "And behind the water?"
  'tenth/cross': talk('tenth/cross', s => s.place('weather/cross.svg', { zoom: 1.6, at: [1180, 820], blur: 2 })),

  // "One asks the family."
  'tenth/family': talk('tenth/family', s => s.place('caperoad/dusk.svg', { zoom: 1.34, at: [622, 690], blur: 1 })),
  'tenth/label': talk('tenth/label', s => s.place('caperoad/dusk.svg', { zoom: 1.8, at: [900, 700], blur: 3 })),

  // He has been fair to everybody.
  'tenth/seats': talk('tenth/seats', s => s.place('boathouse/laid.svg', { zoom: 1.45, at: [700, 700], blur: 3 })),

  // "Is that what you're wearing?"
  'tenth/sleeve': talk('tenth/sleeve', s => s.place('saltmere/arrival.svg', { zoom: 1.35, at: [900, 700], blur: 3 })),

  // "In case of what?"
  'tenth/case': talk('tenth/case', s => s.place('boathouse/wedding.svg', { zoom: 1.5, at: [810, 640], blur: 4 })),

  // "I think he'd got to his chin."
  'tenth/keys': talk('tenth/keys', s => { s.place('boathouse/bolted.svg', { zoom: 1.5, at: [810, 760], blur: 4, dark: 0.45 }); s.shine('flickers', 810, 700, 560, 560, '#FFC070', 0.5); }),

  // The wind is so strong that they take turns to speak.
  'tenth/turns': talk('tenth/turns', s => s.place('lighthouse/hill.svg', { zoom: 1.4, at: [960, 640], blur: 2 })),

  // She has her back to it.
  'tenth/second': talk('tenth/second', s => { s.place('signal/night.svg', { zoom: 2, at: [961, 845], blur: 2 }); s.shine('breathes', 500, 410, 150, 130, '#FFE2A0', 0.5); }),

  // Under the table.
  'tenth/cloth': talk('tenth/cloth', s => s.place('boathouse/wedding.svg', { zoom: 2, at: [810, 1300], blur: 8, dark: 0.62 })),

  // He takes a little longer over the collar than it needs.
  'tenth/coat': talk('tenth/coat', s => s.place('unlit/harbor.svg', { zoom: 1.5, at: [800, 620], blur: 5 })),

  // "It's plum."
  'tenth/plate': talk('tenth/plate', s => s.place('boathouse/wedding.svg', { zoom: 1.6, at: [700, 640], blur: 4, dark: 0.1 }), front('#EFCBB0')),

  // Everyone's being kind enough to look at it.
  'tenth/cake': talk('tenth/cake', s => s.place('boathouse/wedding.svg', { zoom: 1.6, at: [700, 640], blur: 6 })),

  // "Usually they offer me a chair first."
  'tenth/alone': talk('tenth/plate', s => s.place('boathouse/bolted.svg', { zoom: 1.6, at: [760, 700], blur: 4, dark: 0.2 }), front('#EFCBB0')),

  // "At first she'll lie to you. Let her."
  'tenth/tea': talk('tenth/tea', s => s.place('cottage/room.svg', { zoom: 1.5, at: [640, 760], blur: 4 }), front('#B36C37')),
};
