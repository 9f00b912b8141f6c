/*
 * Paints an old queen with pale piled-up hair, two hairpins, pearls and a pleated ruff over a dark
 * dress. The body goes from the inside outwards, but the ruff lies round the neck and over the
 * shoulders, so neck and forearms are needed a second time after it. The order there is neck,
 * dress, arms, ruff, the front of the neck, forearms. In the hair, a single gradient is shared by
 * the pile and the locks at the sides.
 */
import { cloth, mirror } from '../cloth.js';
import { cast, curl, lock } from '../hair.js';
import { outline } from '../head.js';
import { skins } from '../skins.js';
import { arms, neck, trunk } from './parts.js';

const crape = { base: '#33304A', dark: '#1C1A2E', light: '#5C587E', weave: 'damask' }, lace = { base: '#F7F1EA', dark: '#BDB2CC', light: '#FFFFFF' }, gold = '#E3B04B';

/** The late queen, who has been having a lovely time since her funeral. */
export const ottoline = {
  skin: { ...skins.pale, base: '#F4CDB6', light: '#FCE3D0', blush: '#E2766C' }, age: 0.9, plain: true,
  head: { cheek: 101, jaw: 90, jawY: 430, chin: 30, chinY: 476 },
  eyes: { y: 342, apart: 47, width: 57, height: 13, tilt: 3, iris: 14, colours: ['#C9D8C2', '#6F8E68', '#35503A'], lash: '#4A3436' },
  brows: { above: 30, length: 58, arch: 12, thick: 7, colour: '#A79BA2' },
  nose: { width: 18, y: 402 },
  lips: { width: 58, y: 436, upper: 5, lower: 8.5, colour: '#C4475A', dark: '#A03448', line: '#64242F', shine: 0.2 },
  expressions: { neutral: { smile: 4.5 }, happy: { gap: 6 }, sad: { look: [7, 6] }, angry: { quirk: 5 }, surprised: { gap: 5, smile: 2 } },
  tone: { base: '#DCD6E2', dark: '#A79FB8', deep: '#7A7290', light: '#F7F4F6', shine: '#FFFFFF' },

  hairBack(p, h) { p.fill([[346, 250], [340, 380], [396, 446], [506, 446], [562, 380], [556, 250]], h.deep); },

  hair(p, h) {
    cast(p, outline(this), [[300, 150], [300, 400], [346, 366], [356, 300], [396, 256], [451, 240], [506, 256], [546, 300], [556, 366], [600, 400], [600, 150]]);
    const fill = p.linear(330, 60, 590, 300, [0, h.light], [0.5, h.base], [1, h.dark]);
    // It was piled up for the funeral, and nobody has dared to take it down.
    p.group({ transform: 'translate(0 58) scale(1 0.8)' }, () => {
      // The group first squeezes heights to 0.8 and then moves them down by 58, so this disc
      // reaches from about y 79 to 213 on the page. It lies behind the curls and darkens the gaps
      // between them.
      p.ellipse(452, 110, 104, 84, h.dark);
      // Each entry is path, width and seed. They go from the widest, 58, to the narrowest, 34, so
      // the small curl in the middle ends up on top.
      for (const [way, width, seed] of [[[[370, 190], [344, 124], [370, 62], [440, 34], [510, 52]], 58, 11], [[[532, 190], [566, 128], [544, 70], [484, 42]], 54, 12], [[[406, 180], [390, 116], [426, 76], [486, 86], [506, 136]], 50, 13], [[[440, 170], [434, 128], [460, 110], [484, 140]], 34, 14]])
        curl(p, h, way, width, { fill, seed, strands: 6, shine: [0.25, 0.55] });
    });
    // The same lock is painted as it stands and then mirrored. It starts at 452, one unit past the
    // axis of 451, and its mirror image at 450, so the two overlap at the parting and leave no
    // gap.
    for (const at of [x => x, x => mirror(x, 451)])
      lock(p, h, at([[452, 238], [404, 252], [366, 290], [352, 344], [346, 398]]), at([[452, 146], [378, 164], [324, 232], [318, 334], [334, 406]]), { fill, strands: 13, seed: 72, shine: [0.3, 0.55] });
    // Pin, bead and glint are set upright and turned together about `x, y`. At -38 degrees the top
    // of the first pin moves some 31 units to the left.
    for (const [x, y, a] of [[376, 138, -38], [530, 134, 40]]) p.group({ transform: `rotate(${a} ${x} ${y})` }, () => { p.stroke([[x, y - 50], [x, y + 30]], gold, 6); p.ellipse(x, y - 54, 11, 11, '#8E1F46'); p.ellipse(x - 3, y - 58, 4, 4, '#F3A6B8'); });
    // The pearl reaches up to y 423 and so covers the end of its wire at 424.
    for (const x of [341, 561]) { p.stroke([[x, 404], [x, 424]], gold, 4); p.ellipse(x, 434, 9, 11, '#FBF4EE', { stroke: '#C9B8C4', strokeWidth: 2 }); }
  },

  body(p, pose) {
    neck(p, this);
    cloth(p, crape, trunk(false, [[384, 540, 'c'], [451, 566], [518, 540, 'c']]), {
      shades: [[[640, 610], [590, 720], [572, 900], [590, 1220], [680, 1220], [680, 600]]], folds: [[[330, 820], [380, 860], [430, 864]], [[580, 820], [530, 860], [480, 864]]] });
    // Eight buttons, from 690 to 998. The dark disc is one unit larger and three lower, so four
    // units of it show beneath each button.
    for (let y = 690; y < 1000; y += 44) { p.ellipse(451, y + 3, 8, 8, crape.dark); p.ellipse(451, y, 7, 7, '#8E8AB0'); }
    // The seam that has been let out by an inch shows a paler black.
    for (const x of [322, 580]) p.stroke([[x, 700], [x + (x < 451 ? 14 : -14), 920]], '#6E6A94', 6, { opacity: 0.8 });
    // The whole arms come before the ruff, so that it covers the shoulders.
    arms(p, this, crape, pose);
    // A ruff, pleat by pleat.
    p.ellipse(451, 590, 186, 62, crape.dark, { opacity: 0.5, blur: 8 });
    p.ellipse(451, 568, 182, 60, lace.dark);
    // The number of pleats has to be even: light and plain lace alternate, and with an odd number
    // the last would match the first beside it.
    for (let i = 0; i < 34; i++) {
      // The outer ends lie on an ellipse of 168 by 50, the inner ones on one of 74 by 20 that is
      // 14 units higher, which tips the ruff towards us. For `i` = 0 the pleat goes from about
      // 525, 551 out to 619, 566.
      const a = Math.PI * 2 * i / 34, [x, y] = [451 + Math.cos(a) * 168, 566 + Math.sin(a) * 50];
      p.fill([[451 + Math.cos(a - 0.05) * 74, 552 + Math.sin(a - 0.05) * 20, 'c'], [x - 13, y], [x, y + 9], [x + 13, y], [451 + Math.cos(a + 0.05) * 74, 552 + Math.sin(a + 0.05) * 20, 'c']], i % 2 ? lace.base : lace.light);
      p.ellipse(x, y, 12, 9, 'none', { stroke: lace.dark, strokeWidth: 3 });
    }
    // The neck stands in front of its far side.
    p.inside([[392, 440, 'c'], [510, 440, 'c'], [512, 560], [451, 580], [390, 560]], () => neck(p, this));
    // Hands held up to the chest would vanish under the ruff, so the forearms are painted again.
    // `arms` leaves out those behind the back or in a pocket.
    arms(p, this, crape, pose, { isLower: true });
  },
};
