// Turns of long talks: see ../../studio/scenes/windfalls.py.
import { talk } from '../talk.js';
import { grass } from '../things.js';
import { doorstep } from './near.js';

/** By day, before one of the orchard's places. */
const byDay = (people, place, view) => talk(people, place, view, { light: [1, 0.98, 0.95], sink: ['#2A3A2C', 0.55] });

export const windfalls = {
  // You've got a letter that says so.
  'orchard/shown': byDay('orchard/shown', 'orchard/gate.svg', { zoom: 1.7, at: [1040, 760] }),
  // You're both very interested in the ladder.
  'orchard/ladder': byDay('orchard/ladder', 'orchard/gate.svg', { zoom: 1.45, at: [700, 780] }),
  // It has a sock over it, so that it doesn't startle the young ones.
  'hail/bell': byDay('hail/bell', 'orchard/shed.svg', { zoom: 1.9, at: [1120, 860] }),
  // Along your folds, more neatly than you had.
  'hail/folds': byDay('hail/folds', 'orchard/day.svg', { zoom: 1.6, at: [560, 760] }),
  // With a leaf in her hair, and her mouth closed.
  'hail/leaf': byDay('hail/leaf', 'orchard/fallen.svg', { zoom: 1.5, at: [760, 780] }),
  // She looks at it, and puts it in her glove.
  'hail/taken': byDay('hail/taken', 'orchard/fallen.svg', { zoom: 1.6, at: [860, 760] }),
  // It wasn't her.
  'hail/whose': byDay('hail/whose', 'orchard/fallen.svg', { zoom: 1.25, at: [860, 820] }),
  // You've never seen Elias run.
  'saltmere/runs': talk('saltmere/runs', 'saltmere/rain.svg', { zoom: 1.15, at: [760, 900], blur: 2 }, { sink: ['#1B2238', 0.6] }),
  // With her thumb in her mouth she looks at him, from his hair to his shoes.
  'step/thumb': { draw(s) {
    s.ground(() => s.p.group({ transform: 'translate(-420 -300) scale(1.5)', blur: 2 }, () => doorstep(s.p)));
    s.painted('step/thumb');
    s.sink('#1B2238', 0.6);
  } },
  // You drew the bell in its sock, in the margin.
  'lamp/margin': byDay('lamp/margin', 'orchard/shed.svg', { zoom: 2, at: [420, 860] }),
  // He gave it to the hedgehog.
  'lamp/hedgehog': { light: [0.94, 0.94, 1], draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.5, at: [1180, 700], blur: 4 });
    s.shine('breathes', 810, 640, 620, 560, '#DCD4FF', 0.3);
    const lawn = (y, high) => grass(s.p, [0, y], [1620, y], high, { count: 260, seed: y, tones: ['#3E6E4C', '#2F6450', '#1E4A44'] });
    for (const y of [1150, 1220, 1300, 1390, 1480]) lawn(y, y / 14);
    s.painted('lamp/hedgehog');
    for (const y of [1570, 1670, 1790]) lawn(y, 150);
    s.sink('#101A3C', 0.8);
  } },
};
