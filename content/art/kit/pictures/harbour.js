// Talks of the last days in Saltmere: at tables, in a boat, and on the telephone.
import { talk as talkIn } from '../talk.js';
import { butchersDoor } from './mooring.js';
import { blackWater } from './water.js';

const talk = (people, place, view, light, also) => talkIn(people, place, { blur: 4, ...view }, { light, also, sink: ['#140C28', 0.9] });

export const harbour = {
  // None of them has been touched.
  'cottage/boiled': talk('cottage/boiled', 'cottage/day.svg', { zoom: 1.45, at: [1080, 720] }),
  'cottage/poured': talk('cottage/poured', 'cottage/day.svg', { zoom: 1.7, at: [900, 700] }),

  // In her Sunday voice, although it's Thursday.
  'cottage/line': talk('cottage/line', 'cottage/day.svg', { zoom: 1.6, at: [760, 760] }),

  // He isn't making anything.
  'boathouse/plane': talk('boathouse/plane', 'boathouse/open.svg', { zoom: 1.25, at: [880, 800] }),

  // He puts the plane down on its side, so as not to hurt the blade.
  'boathouse/side': talk('boathouse/side', 'boathouse/open.svg', { zoom: 1.25, at: [880, 800] }),

  // In twenty years he has never gone to look.
  'boathouse/tide': talk('boathouse/tide', 'boathouse/open.svg', { zoom: 1.3, at: [860, 790] }),

  // It'll be inside the hull.
  'boathouse/name': talk('boathouse/name', 'boathouse/open.svg', { zoom: 1.35, at: [840, 780] }),

  // There's always something missing.
  'boathouse/cedar': talk('boathouse/cedar', 'boathouse/open.svg', { zoom: 1.4, at: [820, 820] }),

  // They do that when they're disturbed.
  'wreck/rowing': talk('wreck/rowing', 'wreck/night.svg', { zoom: 1.15, at: [860, 780], blur: 2 }, [0.9, 0.92, 1]),

  // "Can you row?"
  'cliff/third': { light: [0.9, 0.9, 1], draw(s) {
    s.place('cliff/ladder.svg', { zoom: 1.9, at: [1150, 640], blur: 3 });
    s.ground(() => s.group(undefined, () => blackWater(s.p, 1040)));
    s.painted('cliff/third');
    s.sink('#140C28', 0.9);
  } },

  // It's the only table in the town.
  'oven/laid': talk('oven/laid', 'oven/morning.svg', { zoom: 1.3, at: [900, 800] }),
  'oven/blank': talk('oven/blank', 'oven/morning.svg', { zoom: 1.3, at: [900, 800] }),
  'oven/paper': talk('oven/paper', 'oven/morning.svg', { zoom: 1.3, at: [900, 800] }),

  // It's made out to a piano.
  'chairs/ticket': talk('chairs/ticket', 'chairs/quay.svg', { zoom: 1.2, at: [810, 860], blur: 3 }),

  // It's forty steps.
  'gangway/forty': talk('gangway/forty', 'chairs/quay.svg', { zoom: 1.5, at: [1080, 760] }),

  // "Name of keeper."
  'stairs/keeper': talk('stairs/keeper', 'lighthouse/lantern.svg', { zoom: 1.35, at: [700, 760] }, undefined, s => s.shine('breathes', 980, 560, 480, 560, '#FFD27A', 0.2)),

  // He listens. He really does.
  'wreck/listens': talk('wreck/listens', 'wreck/night.svg', { zoom: 1.5, at: [960, 760], blur: 3 }, [0.9, 0.92, 1]),

  // It's the wrong way round.
  'quay/laughs': talk('quay/laughs', 'quay/fog.svg', { zoom: 1.5, at: [500, 860] }, [0.94, 0.92, 1]),

  // That's why everyone hears it.
  'quay/quiet': talk('quay/quiet', 'quay/fog.svg', { zoom: 1.35, at: [1100, 840] }, [0.94, 0.92, 1]),

  // There are four hundred.
  'oven/radish': talk('oven/radish', 'saltmere/day.svg', { zoom: 1.5, at: [760, 900], blur: 6 }),
  'oven/cups': talk('oven/cups', 'oven/morning.svg', { zoom: 1.5, at: [560, 700] }),

  // It's two rolls and half a cup.
  'oven/butter': talk('oven/butter', 'oven/morning.svg', { zoom: 1.4, at: [1050, 900] }),

  // There isn't a chair in the house.
  'chairs/sister': talk('chairs/sister', 'chairs/floor.svg', { zoom: 1.12, at: [840, 900], blur: 3 }, [1, 0.95, 0.93]),
  'chairs/up': talk('chairs/up', 'chairs/floor.svg', { zoom: 1.12, at: [840, 900], blur: 3, dark: 0.6 }, [1, 0.95, 0.93]),
  'chairs/sings': talk('chairs/sings', 'chairs/floor.svg', { zoom: 1.4, at: [840, 820], blur: 4 }, [1, 0.95, 0.93]),
  'chairs/cushions': talk('chairs/cushions', 'chairs/floor.svg', { zoom: 1.12, at: [840, 900], blur: 3 }, [1, 0.95, 0.93]),

  // Nineteen people and a piano are hanging in a tower.
  'stairs/pushed': { draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2A1E3C'));
    s.painted('stairs/piano');
    s.shine('flickers', 1074, 320, 560, 560, '#FFC068', 0.55);
    s.sink('#120A24', 0.85);
  } },

  // You can't interrupt the only one he's got.
  'cottage/seal': talk('cottage/seal', 'cottage/day.svg', { zoom: 1.45, at: [1080, 720] }),
  'cottage/three': talk('cottage/three', 'cottage/day.svg', { zoom: 1.7, at: [900, 700] }),

  // With a chop, a jar of pickles, and nobody left to tell.
  'saltmere/pickles': talk('saltmere/pickles', 'saltmere/day.svg', { zoom: 1.35, at: [810, 800] }),

  // "You can copy mine."
  'saltmere/exercise': talk('saltmere/exercise', 'saltmere/day.svg', { zoom: 1.35, at: [810, 800] }),

  // "Every house. I hadn't the heart."
  'lighthouse/coal': talk('lighthouse/coal', 'lighthouse/fog.svg', { zoom: 1.4, at: [760, 740] }),

  // It's like somebody walking away in thin shoes.
  'unlit/dark': talk('unlit/dark', 'unlit/lantern.svg', { zoom: 1.9, at: [810, 740], dark: 0.88 }, [0.44, 0.52, 0.82]),

  // "I said he looked happier."
  'lisle/knew': talk('lisle/knew', 'lisle/ballroom.svg', { zoom: 1.3, at: [760, 760], dark: 0.1 }, [1, 0.92, 0.92]),

  // "I've eaten standing up since June."
  'oven/company': talk('oven/company', 'oven/window.svg', { zoom: 1.3, at: [700, 800] }, [1, 0.95, 0.93], s => s.shine('flickers', 500, 760, 560, 560, '#FF9A3C', 0.2)),

  // Ansel takes off his hat, to have somewhere to put it.
  'caperoad/inhat': talk('caperoad/inhat', 'caperoad/day.svg', { zoom: 1.5, at: [1080, 700] }),

  // Till she's grown into it.
  'caperoad/lent': talk('caperoad/lent', 'caperoad/day.svg', { zoom: 1.35, at: [1000, 760], blur: 4 }),

  // Handle first.
  'caperoad/given': talk('caperoad/given', 'caperoad/day.svg', { zoom: 1.5, at: [1080, 700] }),

  // "West, four."
  'caperoad/tape': talk('caperoad/tape', 'caperoad/day.svg', { zoom: 1.35, at: [560, 760] }),

  // Long, he plays.
  'stairs/notes': talk('stairs/notes', 'lighthouse/lantern.svg', { zoom: 1.3, at: [810, 720], dark: 0.3 }, [0.95, 0.92, 1]),

  // At the other end of the line there's a kettle.
  'cottage/kettle': talk('cottage/kettle', 'cottage/day.svg', { zoom: 1.8, at: [1000, 800], blur: 5 }),

  // "I thought you should have it from me."
  'piece/told': { draw(s) {
    s.ground(() => butchersDoor(s.p));
    s.painted('piece/told');
    s.sink();
  } },

  // Nobody dreams of looking away.
  'crowd/steps': talk('crowd/steps', 'crowd/moored.svg', { zoom: 1.35, at: [810, 860] }, [0.96, 0.95, 1]),

  // It's like a pension.
  'oven/howls': talk('oven/howls', 'oven/night.svg', { zoom: 1.7, at: [900, 1000] }, [1, 0.95, 0.93], s => s.shine('flickers', 420, 900, 900, 900, '#FF9A3C', 0.2)),

  // It's Ansel who looks away first.
  'oven/rim': talk('oven/rim', 'oven/night.svg', { zoom: 1.7, at: [900, 1000] }, [1, 0.95, 0.93], s => s.shine('flickers', 420, 900, 900, 900, '#FF9A3C', 0.2)),

  // It lights up the whole fog, and that's all it does.
  'caperoad/soot': talk('caperoad/soot', 'caperoad/white.svg', { zoom: 1.3, at: [810, 800] }, [0.94, 0.92, 1], s => s.shine('flickers', 654, 935, 380, 380, '#FFB347', 0.42)),

  // At the edge, like a queen.
  'chairs/regatta': talk('chairs/regatta', 'chairs/quay.svg', { zoom: 1.3, at: [600, 860], blur: 3 }),
};
