// What people in "The Glass Orchard" do on their feet: see ../../studio/scenes/footpaths.py.
import { talk } from '../talk.js';
import { apple } from './branches.js';
import { branch, leaves } from './glassorchard.js';
import { crown } from './glasstrees.js';
import { footing } from './land.js';

const day = [1, 0.98, 0.95];

/** By day, before one of the orchard's places; `behind` draws what is there besides. */
const byDay = (people, place, view, behind) => talk(people, place, view, { light: day, behind, sink: ['#2A3A2C', 0.55] });

/** Whole people, whose feet are on the ground: `shadows` are what `footing` draws. */
const onFoot = (people, place, view, shadows, behind) => byDay(people, place, { blur: 1, ...view }, p => {
  behind?.(p);
  footing(p, shadows, ['#2E3A34', '#1E2824']);
});

const road = ['orchard/road.svg', { zoom: 1.25, at: [810, 840] }];

export const footpaths = {
  // He walks as one walks among sleepers. You walk as one walks among shop windows.
  'orchard/leads': onFoot('orchard/leads', 'orchard/day.svg', {}, [[580, 1322, 54], [736, 1342, 72], [950, 1344, 62], [1180, 1398, 84]], p => {
    branch(p, [[200, 40], [560, 110], [900, 90], [1180, 150], [1420, 130]], 40);
    leaves(p, [900, 90], [470, 90], 110, 6);
    branch(p, [[950, 96], [1000, 150], [988, 190]], 12);
    leaves(p, [1000, 150], [80, 50], 10, 3, 0);
  }),
  // They've got an appointment, and their good hats on.
  'orchard/pottles': onFoot('orchard/pottles', 'orchard/gate.svg', { zoom: 1.75, at: [810, 890] }, [[772, 1308, 66], [640, 1306, 50], [940, 1304, 46], [838, 1298, 58]]),
  // You could have got a wheelbarrow through it.
  'orchard/parted': onFoot('orchard/parted', 'orchard/gate.svg', { zoom: 2, at: [810, 860] }, [[549, 1256, 50], [648, 1292, 44], [990, 1270, 40], [1052, 1246, 46]]),
  // It's that bench.
  'orchard/sit': byDay('orchard/sit', 'orchard/shed.svg', { zoom: 1.5, at: [1000, 820] }),
  // Both say "after you".
  'orchard/after': byDay('orchard/after', 'orchard/shed.svg', { zoom: 1.4, at: [1000, 820] }),
  // He's stopped holding his shears like that.
  'orchard/knows': byDay('orchard/knows', 'orchard/day.svg', { zoom: 1.5, at: [1000, 760] }, p => {
    branch(p, [[200, 60], [560, 120], [900, 100], [1420, 180]], 40);
    leaves(p, [520, 70], [330, 90], 70, 5);
    branch(p, [[820, 110], [846, 200], [806, 290]], 18);
    apple(p, [776, 404], 190);
  }),
  // He isn't afraid of her.
  'orchard/afraid': byDay('orchard/afraid', 'orchard/day.svg', { zoom: 1.5, at: [1000, 760] }),
  // You go up to the small pear tree, the strict one.
  'orchard/strict': byDay('orchard/strict', 'orchard/gate.svg', { zoom: 1.6, at: [1150, 800] }, p => {
    crown(p, [[[[1170, 1920], [1150, 1500], [1172, 1180], [1130, 860], [1150, 560]], 76, 0.6], [[[1150, 1100], [1290, 860], [1360, 640]], 40, 0.4], [[[1150, 1040], [1030, 840], [1000, 600]], 38, 0.4]], { seed: 7, size: 46, reach: 150, apart: 50, fruit: 5 });
  }),
  // He looks at the stone, as if he wanted to see whether it was switched on.
  'orchard/meant': onFoot('orchard/meant', ...road, [[690, 1250, 160], [1080, 1280, 210]]),
  // It's no trouble.
  'orchard/stone': onFoot('orchard/stone', ...road, [[820, 1226, 165], [576, 1240, 52], [468, 1235, 50], [1162, 1234, 46], [1056, 1222, 56]]),
  // It seems to be your turn.
  'orchard/turn': onFoot('orchard/turn', ...road, [[670, 1110, 165], [996, 1110, 62], [905, 1096, 66]]),
  // He looks up at us. He waits.
  'orchard/waits': byDay('orchard/waits', 'orchard/day.svg', { zoom: 2.2, at: [810, 1500] }),
  // You lie and look at the ceiling.
  'kiss/ceiling': { light: [0.94, 0.94, 1], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2A2446'));
    s.painted('kiss/ceiling');
    s.sink('#140C28', 0.75);
  } },
  // For the first time in seven years Lady Sable doesn't have a question ready.
  'hail/breath': talk('hail/breath', 'orchard/gate.svg', { zoom: 1.5, at: [700, 760] }, { light: day, sink: ['#2A1828', 0.55] }),
  // You lean on your broom, and look all the way up.
  'splinter/upwards': byDay('splinter/upwards', 'orchard/fallen.svg', { zoom: 1.6, at: [300, 460] }, p => {
    branch(p, [[120, 150], [520, 120], [900, 60], [1300, -40]], 60);
    leaves(p, [560, 60], [420, 170], 170, 8, 4);
  }),
};
