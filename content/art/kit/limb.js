import { readFileSync } from 'node:fs';
import { flesh as skinTones, tinted } from './tinted.js';

/** Arms that were traced from bodies in space, by what they do. */
const traced = JSON.parse(readFileSync(new URL('bodies/arms.json', import.meta.url)));

const canvas = 'M0 0H900V1500H0Z';

/** Where the shoulder, the elbow and the wrist of an arm are. */
export const joints = ({ way, man, far }) => traced[way][man ? 'man' : 'woman'].joints.map(([x, y]) => far ? [902 - x, y] : [x, y]);

/** Draws an arm as it was traced, on its side. */
function onSide(p, { way, man, far }, draw) {
  const known = traced[way][man ? 'man' : 'woman'];
  p.bent(undefined, () => {
    if (far) p.group({ transform: 'translate(902 0) scale(-1 1)' }, () => draw(known));
    else draw(known);
  });
}

/** The skin of an arm of talk.js and its hand, from `bare` on (0 is the shoulder, 1 the elbow, 2 the wrist); a `glove` covers it to above the elbow. */
export function flesh(p, skin, arm, { bare = 2, glove } = {}) {
  onSide(p, arm, known => {
    const { hand } = known, tone = glove ?? skinTones(skin), draw = options => tinted(p, known.bare, tone, options);
    if (glove) p.inside(canvas + known.short, () => {
      // No skin is seen along its edges.
      p.path(known.free, tone.dark, { stroke: tone.dark, strokeWidth: 2 });
      p.inside(known.free, draw);
    }, 'evenodd');
    else if (!bare) {
      draw();
      // A bare shoulder is one piece with the trunk.
      p.inside(known.bare.all, () => p.ellipse(...known.joints[0], 70, 90, tone.base, { blur: 14 }));
    }
    // Nothing looks out above a short sleeve.
    else if (bare < 1.95) p.inside(known.free, () => draw({ edge: 0 }));
    tinted(p, hand, tone, { soft: 3, edge: 0.9, outline: arm.isBeforeFace ? 0 : 2 });
    // Nothing is seen of where the one ends and the other begins.
    if (hand && bare < 1.95) p.inside(known.bare.all + hand.all, () => p.ellipse(...known.joints[2], 32, 32, tone.base, { blur: 7 }));
  });
}

/** The sleeve of an arm down to `bare`, with a `cuff` of another tone. `rings` are braid on the cuff, and a `shirt` looks out of it. One that is `lined` hides a bare armpit. */
export function sleeve(p, tone, arm, { bare = 2, cuff = tone, rings, shirt, lined } = {}) {
  onSide(p, arm, ({ bare: skin, free, dressed: all, short, cuff: end, hem, joints: [[left, top], elbow, wrist] }) => {
    const [x, y] = [wrist[0] - elbow[0], wrist[1] - elbow[1]], l = Math.hypot(x, y);
    const whole = () => tinted(p, all, tone), band = bare < 1.9 ? hem : end;
    // The armpit.
    if (lined) p.inside(`M${left - 115} ${top}a115 115 0 1 0 230 0a115 115 0 1 0-230 0Z`, () => p.inside(canvas + free, () => p.path(skin.all, tone.dark), 'evenodd'));
    if (shirt) p.group({ transform: `translate(${(x / l * 13).toFixed(1)} ${(y / l * 13).toFixed(1)})` }, () => p.path(end, shirt.base, { stroke: shirt.dark, strokeWidth: 2 }));
    if (bare < 1.9) p.inside(short, whole);
    else whole();
    if (band && cuff !== tone) p.inside(band, () => tinted(p, all, cuff));
    if (rings) p.inside(all.all, () => p.path(end, 'none', { stroke: rings, strokeWidth: 9 }));
  });
}

/** Draws what the hand of an arm lies on, and the forearm: neither is covered. */
export function under(p, arm, draw) {
  const { bend } = p;
  onSide(p, arm, ({ free, hand }) => p.inside(canvas + free, () => p.inside(canvas + (hand?.all ?? ''), () => onSide(p, arm, () => p.bent(bend, draw)), 'evenodd'), 'evenodd'));
}

/** The half of the canvas in which the forearm lies: it ends where the arm bends. */
function beyondElbow([shoulder, elbow, wrist]) {
  const [up, down] = [shoulder, wrist].map(([x, y]) => { const l = Math.hypot(x - elbow[0], y - elbow[1]); return [(x - elbow[0]) / l, (y - elbow[1]) / l]; });
  const [x, y] = [down[0] - up[0], down[1] - up[1]], at = (along, ahead) => [elbow[0] + (ahead * x - along * y) * 1500, elbow[1] + (ahead * y + along * x) * 1500, 'c'];
  return [at(-1, 0), at(1, 0), at(1, 1), at(-1, 1)];
}

/** An arm from the shoulder to the hand. `isLower` draws it below the elbow only, over what covers the shoulders. */
export function arm(p, skin, tone, pose, { isLower, ...options } = {}) {
  const draw = () => { flesh(p, skin, pose, options); sleeve(p, tone, pose, options); };
  if (isLower) p.bent(undefined, () => p.inside(beyondElbow(joints(pose)), draw));
  else draw();
}
