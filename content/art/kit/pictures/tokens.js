import { talk } from '../talk.js';

const hall = { light: [1, 0.94, 0.92], sink: ['#140C28', 0.7] };

export const tokens = {
  // It's silk, and it's been washed. And an envelope, with a sheep on it.
  'ninth/darn': talk('ninth/darn', 'saltmere/rain.svg', { zoom: 1.7, at: [480, 640], blur: 4 }),
  'ninth/sheep': talk('ninth/sheep', 'saltmere/rain.svg', { zoom: 1.7, at: [480, 640], blur: 4 }),

  // He's forgotten it isn't an oar.
  'crowd/oar': talk('crowd/oar', 'crowd/moored.svg', { zoom: 1.35, at: [930, 860], blur: 4 }, { light: [0.96, 0.95, 1] }),

  // One for each of them, and one that she keeps.
  'crowd/spoons': talk('crowd/spoons', 'crowd/moored.svg', { zoom: 1.9, at: [900, 900], blur: 9, dark: 0.16 }, { light: [0.97, 0.95, 1] }),

  // June, two years ago.
  'hold/june': talk('hold/june', 'club/boxes.svg', { zoom: 1.3, at: [900, 760] }),

  // A crown out of the lining of nine gowns, in the night and at noon.
  'sewing/sewn': talk('sewing/sewn', 'sewing/room.svg', { zoom: 1.5, at: [1130, 800] }, hall),
  'sewing/shown': talk('sewing/sewn', 'court/people.svg', { zoom: 1.5, at: [900, 860], blur: 6 }, hall),
  'sewing/bends': talk('sewing/bends', 'court/people.svg', { zoom: 1.5, at: [700, 860], blur: 6 }, hall),

  // Something round, with points.
  'sewing/cushion': talk('sewing/cushion', 'court/people.svg', { zoom: 1.5, at: [810, 860], blur: 6 }, hall),
  // "One doesn't sit down, miss."
  'sewing/footman': talk('sewing/footman', 'court/people.svg', { zoom: 1.5, at: [700, 860], blur: 6 }, hall),

  // She lets the thing slide off her arm.
  'sewing/slides': talk('sewing/slides', 'court/people.svg', { zoom: 1.5, at: [900, 860], blur: 6 }, hall),
};
