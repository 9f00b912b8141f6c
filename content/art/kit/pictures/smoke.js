import { talkAtNight as talk } from '../talk.js';

/** Talks of "Velvet Alibi": two at a table, at the bar or over a counter, and their place behind them. */
export const smoke = {
  // A hundred and sixteen Thursdays.
  'club/water': talk('club/water', 'club/club.svg', { zoom: 1.5, at: [760, 760], blur: 5, dark: 0.2 }),
  'club/stands': talk('club/stands', 'club/club.svg', { zoom: 1.5, at: [760, 760], blur: 5, dark: 0.2 }),
  'club/leans': talk('club/leans', 'club/club.svg', { zoom: 1.7, at: [700, 760], blur: 6, dark: 0.25 }),
  // On the wrong side of the bar.
  'hold/wood': talk('hold/wood', 'club/closed.svg', { zoom: 1.3, at: [810, 760], blur: 4, dark: 0.15 }),
  'hold/boxes': talk('hold/boxes', 'club/closed.svg', { zoom: 1.2, at: [900, 800], blur: 4, dark: 0.1 }),
  // There was a bruise on his cheek.
  'hold/bruise': talk('hold/bruise', 'club/closed.svg', { zoom: 1.5, at: [900, 800], blur: 6, dark: 0.1 }),
  // He stood up, and straightened the box that he'd been sitting on.
  'hold/straightens': talk('hold/straightens', 'club/closed.svg', { zoom: 1.2, at: [900, 800], blur: 4, dark: 0.1 }),
  // Just at the height of a sitting woman's mouth. The hole is painted beside her finger, and the wall is whole there.
  'booth/behind': talk('booth/behind', 'booth/hole.svg', { zoom: 1.85, at: [1145, 1059], over: p => p.ellipse(987, 938, 36, 36, '#833F59', { blur: 3 }) }),
  'booth/filled': talk('booth/filled', 'booth/plaster.svg', { zoom: 1.3, at: [990, 1120] }),
  // There's egg on the corner.
  'slap/sheet': talk('slap/sheet', 'carver/office.svg', { zoom: 1.25, at: [760, 800], blur: 3, dark: 0.1 }),
  // A big man in a raincoat, in the middle of the rug.
  'wall/inspector': talk('wall/inspector', 'booth/quarter.svg', { zoom: 1.3, at: [700, 760], blur: 3 }),
  // He had ordered milk.
  'club/milk': talk('club/milk', 'club/full.svg', { zoom: 1.5, at: [900, 860], blur: 6, dark: 0.25 }),
  // He took his hat off to both of us, and I knew then that it was bad.
  'club/hat': talk('club/hat', 'club/closed.svg', { zoom: 1.2, at: [700, 800], blur: 4, dark: 0.15 }),
  // I had the number of it, three years ago.
  'club/number': talk('club/number', 'club/closed.svg', { zoom: 1.2, at: [700, 800], blur: 4, dark: 0.15 }),
  // I began to laugh. I couldn't help it.
  'club/laughs': talk('club/laughs', 'club/closed.svg', { zoom: 1.4, at: [760, 800], blur: 5, dark: 0.15 }),
  // Something was boiling over. Neither of us went to look.
  'slap/sugar': talk('slap/sugar', 'kitchen/kitchen.svg', { zoom: 1.5, at: [1000, 800], blur: 5 }),
  // There were two machines.
  'hold/along': talk('hold/along', 'club/closed.svg', { zoom: 1.6, at: [1060, 800], blur: 5, dark: 0.15 }),
  // She waters the paper palms. It's a joke.
  'hold/can': talk('hold/can', 'club/bar_noon.svg', { zoom: 1.1, at: [810, 900], blur: 2 }),
  // Arlo was your son.
  'hold/gloves': talk('hold/gloves', 'club/closed.svg', { zoom: 1.4, at: [560, 800], blur: 5, dark: 0.15 }),
  // He read it, egg and all.
  'club/signed': talk('club/signed', 'club/full.svg', { zoom: 1.5, at: [760, 860], blur: 6, dark: 0.25 }),
  // I took the reel off. I said I wanted it.
  'reel/taken': talk('reel/taken', 'club/office.svg', { zoom: 1.3, at: [810, 800], blur: 4, dark: 0.1 }),
  // You look for your other slipper.
  'dance/threads': talk('dance/threads', 'lisle/ballroom.svg', { zoom: 1.3, at: [810, 800], blur: 3 }),
  // I used to hear two spoons.
  'slap/plates': talk('slap/plates', 'linden/kitchen.svg', { zoom: 1.3, at: [810, 760], blur: 4 }),
  // I look all right in twenty-two.
  'booth/lamps': talk('booth/lamps', 'booth/later.svg', { zoom: 1.15, at: [710, 880], blur: 1 }),
  'booth/dry': talk('booth/dry', 'booth/later.svg', { zoom: 1.4, at: [710, 820], blur: 4 }),
  // He had handcuffs on, and wore them like cufflinks.
  'wall/cuffs': talk('wall/cuffs', 'club/rooftop.svg', { zoom: 1.2, at: [810, 800], blur: 3 }),
  // I took them with a shoe in my hand. It had a good heel.
  'club/heel': talk('club/heel', 'club/chairs_up.svg', { zoom: 1.3, at: [900, 800], blur: 4, dark: 0.15 }),
  // He'd parked on the hydrant again.
  'alley/supper': talk('alley/supper', 'alley/alley.svg', { zoom: 1.2, at: [810, 900], blur: 2 }),
  // Don't look at me, darling, I'm a drowned poodle.
  'club/poodle': talk('club/poodle', 'club/club.svg', { zoom: 1.3, at: [900, 800], blur: 4, dark: 0.1 }),
  // She's slow.
  'upstairs/slow': talk('upstairs/slow', 'upstairs/room.svg', { zoom: 1.2, at: [760, 760], blur: 3 }),
  // He'd have put a seventh in there.
  'hold/pew': talk('hold/pew', 'church/organ.svg', { zoom: 1.3, at: [810, 800], blur: 4, dark: 0.1 }),
};
