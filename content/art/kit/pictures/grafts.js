// Second pictures of the talks in "The Glass Orchard": see ../../studio/scenes/grafts.py.
import { talk } from '../talk.js';
import { underTree } from './branches.js';
import { dice } from '../curve.js';
import { grass, highGrass } from '../things.js';
import { crown } from './glasstrees.js';

const day = [1, 0.98, 0.95], night = [0.94, 0.94, 1];

/** By day, before one of the orchard's places. */
const byDay = (people, place, view, dark = '#2A3A2C') => talk(people, place, view, { light: day, sink: [dark, 0.55] });

/** In the middle of the grass, before it's light. */
const inMoonlight = (picture, zoom) => ({ light: night, draw(s) {
  s.place('orchard/orchard.svg', { zoom, at: [810, 800], blur: 5 });
  s.shine('breathes', 810, 640, 620, 560, '#DCD4FF', 0.4);
  s.painted(picture);
  s.sink('#101A3C', 0.8);
} });

/** Lady Sable's carriage, which has stopped behind the gate. */
function carriage(p, [x, y], k) {
  p.group({ transform: `translate(${x} ${y}) scale(${k})` }, () => {
    p.ellipse(0, 6, 190, 18, '#2E4A3C', { opacity: 0.45 });
    p.path('M-118 -70C-128 -170 -120 -232 -96 -250H96C120 -232 128 -170 118 -70Q60 -40 0 -40T-118 -70Z', p.linear(-120, 0, 120, 0, [0, '#8E2E46'], [0.5, '#6A1E38'], [1, '#3E1028']));
    p.path('M-112 -250Q0 -296 112 -250V-240H-112Z', '#2A1424');
    p.path('M-70 -228H70V-138H-70Z', '#F0C25C');
    p.path('M-62 -220H62V-146H-62Z', p.linear(-60, -220, 60, -146, [0, '#BFD8E8'], [1, '#4A5A84']));
    p.path('M-36 -130H36V-62H-36Z', 'none', { stroke: '#F0C25C', strokeWidth: 5 });
    for (const [u, r] of [[-128, 56], [128, 56]]) {
      p.ellipse(u, -r, r, r, 'none', { stroke: '#2A1424', strokeWidth: 13 });
      p.ellipse(u, -r, 11, 11, '#F0C25C');
      let spokes = '';
      for (let i = 0; i < 8; i++) spokes += `M${u} ${-r}L${(u + Math.cos(i * Math.PI / 4) * r).toFixed(0)} ${(-r + Math.sin(i * Math.PI / 4) * r).toFixed(0)}`;
      p.path(spokes, 'none', { stroke: '#4A2034', strokeWidth: 6 });
    }
    for (const u of [-134, 134]) { p.path(`M${u - 9} -216h18v34h-18Z`, '#FFE2A0'); p.path(`M${u - 13} -222h26v8h-26Z`, '#2A1424'); }
  });
}

export const grafts = {
  // He looks at you with his whole face.
  'splinter/last': underTree('splinter/last', false),
  // You can make of that what you like. He does.
  'splinter/yes': underTree('splinter/yes', false),
  // He closes your hand over it.
  'splinter/keep': { light: night, draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.4, at: [600, 780], blur: 5 });
    s.shine('breathes', 570, 890, 300, 280, '#A8FFE0', 0.34);
    s.painted('splinter/keep');
    s.sink('#101A3C', 0.7);
  } },
  // It was raining. A girl had climbed the wall for apples.
  'splinter/rain': { light: [0.96, 0.99, 1.06], draw(s) {
    const { p } = s, random = dice(8);
    s.place('orchard/wall.svg', { zoom: 1.2, at: [810, 1060], blur: 3 });
    s.shade(() => {
      p.path('M0 0H1620V1920H0Z', '#26365E', { opacity: 0.5 });
      let far = '';
      for (let i = 0; i < 260; i++) { const x = random() * 1700, y = random() * 1500, l = 30 + random() * 50; far += `M${x.toFixed(0)} ${y.toFixed(0)}l${(-l * 0.16).toFixed(0)} ${l.toFixed(0)}`; }
      p.path(far, 'none', { stroke: '#C8DCF4', strokeWidth: 2.5, opacity: 0.35 });
    });
    s.painted('splinter/rain');
    s.group('translate(38 -4)', () => {                              // his hat has a hole in it, and it rains through, on her nose
      p.path('M656 447C652 434 664 432 668 425C678 429 684 420 692 428C703 426 702 436 709 440C701 446 706 455 695 454C688 462 680 455 672 460C668 452 659 456 656 447Z', '#1E1712', { stroke: '#6B5036', strokeWidth: 4, strokeLinejoin: 'round' });
      p.path('M662 457Q676 466 690 460T707 448', 'none', { stroke: '#B88F5C', strokeWidth: 3, strokeLinecap: 'round' });
    });
    // One drop has let go of the brim, and one breaks on her nose.
    p.path('M712 575Q722 597 718 610Q710 622 702 609Q699 597 712 575Z', '#E4F2FF', { stroke: '#6E8CB8', strokeWidth: 2, opacity: 0.92 });
    p.path('M707 600Q706 608 711 612', 'none', { stroke: '#FFFFFF', strokeWidth: 3, strokeLinecap: 'round' });
    p.path('M677 748Q689 738 702 747Q697 755 689 754T677 748Z', '#E4F2FF', { stroke: '#6E8CB8', strokeWidth: 1.5, opacity: 0.85 });
    for (const [x, y, r] of [[663, 742, 4], [671, 730, 2.5], [708, 735, 3], [716, 748, 4], [654, 755, 2.5]]) p.ellipse(x, y, r, +(r * 1.25).toFixed(1), '#E4F2FF', { stroke: '#6E8CB8', strokeWidth: 1, opacity: 0.9 });
    highGrass(p, ['#3E6E54', '#2F6450', '#24504A']);
    s.sink('#141C2C', 0.75);
  } },
  // You held out your hand, and turned it over.
  'scar/palm': { light: [1, 0.92, 0.88], draw(s) {
    s.place('cottage/parlour.svg', { zoom: 1.5, at: [640, 820], blur: 4, dark: 0.2 });
    s.shine('flickers', 800, 900, 620, 520, '#FFB060', 0.3);
    s.painted('scar/palm');
    s.sink('#1A0E20', 0.7);
  } },
  // And then there's a slow one, with earth in it.
  'valley/him': { light: day, draw(s) {
    s.place('valley/moved.svg', { zoom: 1.3, at: [810, 800], blur: 6 });
    s.painted('valley/him');
    s.shine('breathes', 1090, 1320, 560, 460, '#E8FFD0', 0.4);
    s.sink('#2A3A2C', 0.5);
  } },
  // You're holding a core. It's quite dull.
  'valley/core': byDay('valley/core', 'valley/moved.svg', { zoom: 1.4, at: [760, 800] }),
  // He's dead, then.
  'bread/dead': inMoonlight('bread/dead', 1.6),
  // You'd stood so that he could hit you, if he wanted to.
  'bread/blow': inMoonlight('bread/blow', 1.4),
  // He'd pruned everything that could be pruned, and then the hedge, and then a broom.
  'orchard/prunes': byDay('orchard/prunes', 'orchard/shed.svg', { zoom: 1.4, at: [700, 820] }),
  // It's been near one.
  'orchard/badger': byDay('orchard/badger', 'orchard/gate.svg', { zoom: 1.45, at: [760, 780] }),
  // Weren't you the widow, over in Dunmere?
  'orchard/widow': byDay('orchard/widow', 'orchard/gate.svg', { zoom: 1.55, at: [760, 780] }),
  // He gives you a comb, for the distress.
  'orchard/comb': byDay('orchard/comb', 'orchard/gate.svg', { zoom: 1.55, at: [760, 780] }),
  // The small pear tree, the strict one, has been given a kick.
  'orchard/toe': { light: day, draw(s) {
    s.place('orchard/gate.svg', { zoom: 2.9, at: [1350, 1270], blur: 3 });
    s.group('translate(-26 0)', () => crown(s.p, [[[[1166, 1345], [1140, 1080], [1158, 760], [1120, 380], [1150, -60]], 92, 0.6], [[[1146, 660], [1010, 420], [960, 180]], 40, 0.4], [[[1150, 720], [1290, 480], [1340, 260]], 40, 0.4]], { seed: 7, size: 52, reach: 130, apart: 46, fruit: 3 }));
    s.painted('orchard/toe', () => { for (const [y, high] of [[1325, 70], [1365, 100], [1450, 120], [1600, 170]]) grass(s.p, [0, y], [1620, y], high, { count: 260, seed: y, tones: ['#5E9260', '#7BA86C', '#4F8A66'] }); });
    s.sink('#2A3A2C', 0.55);
  } },
  // Mr Pottle turns his hat round, and she opens her mouth.
  'orchard/asked': byDay('orchard/asked', 'orchard/fallen.svg', { zoom: 1.5, at: [760, 780] }),
  // Did you wear it?
  'orchard/wore': byDay('orchard/wore', 'orchard/fallen.svg', { zoom: 1.6, at: [900, 780] }),
  // He holds on to the postman.
  'orchard/postman': byDay('orchard/postman', 'orchard/gate.svg', { zoom: 1.5, at: [800, 760] }),
  // He's grown an inch.
  'orchard/arm': byDay('orchard/arm', 'orchard/fallen.svg', { zoom: 1.5, at: [760, 780] }),
  // Nine old men look at their shoes.
  'valley/shoes': byDay('valley/shoes', 'orchard/gate.svg', { zoom: 1.6, at: [800, 760] }),
  // At eight they come in.
  'valley/nine': byDay('valley/nine', 'orchard/gate.svg', { zoom: 1.5, at: [760, 760] }),
  // You haven't changed a bit.
  'valley/tears': byDay('valley/tears', 'valley/moved.svg', { zoom: 1.4, at: [900, 800] }),
  // A judge is holding the hand of a man with an axe.
  'valley/rest': { light: day, draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2C5A48'));
    s.painted('valley/rest');
    s.group(undefined, () => {                              // the axe is of dull steel
      const { p } = s, steel = p.linear(700, 300, 950, 400, [0, '#B4BAD2'], [0.55, '#8F97B2'], [1, '#69718E']);
      p.path('M705 241L792 275L851 281L829 417Q860 403 891 425L912 289L947 293L925 440L772 421L754 423L740 374L720 303Z', steel);
      p.path('M754 423L772 421L925 440L923 477L768 460Z', p.linear(760, 0, 930, 0, [0, '#4E5570'], [1, '#2C3044']));
      p.path('M827 418Q860 402 893 426', 'none', { stroke: '#454B64', strokeWidth: 4 });
      p.path('M757 421L772 420L924 438', 'none', { stroke: '#D6DBEA', strokeWidth: 3, opacity: 0.8 });
    });
    s.sink('#2A3A2C', 0.55);
  } },
  // She comes through the gate in red, with her hands folded.
  'orchard/comes': { light: day, draw(s) {
    s.place('orchard/gate.svg', { zoom: 1.5, at: [810, 800], blur: 3, dark: 0.25 }, () => carriage(s.p, [1130, 766], 0.62));
    s.painted('orchard/comes');
    s.sink('#2A1828', 0.6);
  } },
  // Is this the new Listener?
  'orchard/may': byDay('orchard/may', 'orchard/gate.svg', { zoom: 1.5, at: [700, 760] }, '#2A1828'),
  // There were twelve men on the hill, and a cart.
  'orchard/twelve': talk('orchard/twelve', 'orchard/hilltop.svg', { zoom: 1.5, at: [810, 900], blur: 2 }, { light: [1, 0.95, 0.92], sink: ['#2A1630', 0.6] }),
};
