import { readFileSync } from 'node:fs';
import { tinted, flesh } from './tinted.js';

const shapes = JSON.parse(readFileSync(new URL('bodies/gestures.json', import.meta.url)));

/**
 * Both arms of somebody who faces us, in a gesture of bodies/gestures.js, over a trunk without arms. `tone` colours the sleeves: none leaves the arms bare,
 * and who has `rolled` them up shows the forearms, below a `cuff`. `sides` are the arms that are drawn.
 */
export function gesture(p, { skin, man }, tone, name, { rolled = false, cuff = tone, glove, nails, sides = ['left', 'right'] } = {}) {
  const { dressed, bare } = shapes[name][man ? 'man' : 'woman'];
  for (const side of sides) {
    if (!tone || rolled) tinted(p, bare[side].arm, flesh(skin));
    if (rolled) p.inside(dressed[side].upper, () => tinted(p, dressed[side].arm, tone));
    else if (tone) tinted(p, dressed[side].arm, tone);
  }
  for (const side of sides) tinted(p, dressed[side].hand, glove ?? flesh(skin), { soft: 3, edge: 0.9 });
}
