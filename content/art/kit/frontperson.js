import { flesh, sleeve } from './arm.js';
import { cloth } from './cloth.js';
import { drawLids } from './eyes.js';
import { drawFace, expressions } from './face.js';
import { drawHead } from './head.js';
import { drawBody } from './heroine/body.js';
import { costumes } from './heroine/costumes.js';
import { faces } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { outfits } from './heroine/outfits.js';
import { trousered } from './heroine/side.js';
import { overlays } from './heroine/overlays.js';
import { headPlace, trunkPlace } from './places.js';
import { build } from './talk.js';

const trousers = { base: '#2B2740', dark: '#1A172C', light: '#464064' }, leather = { base: '#4A3238', dark: '#2A1B24', light: '#76525A' };

/** A leg that is drawn up, from the front. */
function knee(p, tone, [x, y], size) {
  p.group({ transform: `translate(${x} ${y}) scale(${size})` }, () => {
    cloth(p, tone, [[-58, 430, 'c'], [-74, 220], [-86, 80], [-64, 10], [0, -14], [64, 10], [86, 80], [74, 220], [56, 430, 'c']], {
      from: [-90, 0], to: [70, 300], rim: false,
      shades: [[[30, 90], [92, 30], [110, 430], [20, 430]]],
      folds: [[[-70, 84], [-20, 104], [40, 92]], [[-76, 130], [-30, 142], [10, 134]], [[60, 250], [20, 280], [-20, 280]]],
    });
    cloth(p, leather, [[-60, 396, 'c'], [0, 406], [60, 396, 'c'], [66, 460], [86, 520], [74, 566], [0, 580], [-74, 566], [-86, 520], [-66, 460]], { from: [-80, 400], to: [80, 560], rim: false });
  });
}

/** A skirt over both knees of somebody who sits. */
function lap(p, tone, [[x, y], [u, v]], size) {
  const at = ([a, b, k]) => a < 0 ? [x + (a + 100) * size, y + b * size, k] : [u + (a - 100) * size, v + b * size, k], middle = [(x + u) / 2, (y + v) / 2];
  const outline = [[-192, 90], [-170, 6], [-100, -18], [-40, 6]].map(at).concat([[middle[0], middle[1] + 26 * size]], [[40, 6], [100, -18], [170, 6], [192, 90], [204, 330, 'c']].map(at), [[middle[0], middle[1] + 350 * size]], [at([-204, 330, 'c'])]);
  const fold = (from, to) => [[middle[0] + from * size, middle[1] + 50 * size], [middle[0] + (from + to) / 2 * size, middle[1] + 180 * size], [middle[0] + to * size, middle[1] + 330 * size]];
  cloth(p, tone, outline, { from: [x - 90 * size, y], to: [u, v + 300 * size], rim: false, width: 20, folds: [fold(0, -14), fold(-50, -90), fold(60, 84), fold(110, 150)] });
}

/**
 * Somebody who faces us, as in a dialogue, but with arms of their own. `who` is one of the kit's people in the clothes that
 * the story gives them, or nothing for the heroine with a wardrobe. `chin` is where that is on the picture; `tilt` turns the
 * head, `lean` the whole body; `closed` shuts the eyes; who is `busy` has their hands where the kit's person has them;
 * `until` is where the trunk ends on the figure's own canvas, for legs that bend.
 */
export class FrontPerson {
  constructor(scene, { who, wears = {}, chin, tilt = 0, lean = 0, size = 1.5, flip = false, busy = false, until, feeling = 'neutral', closed = false }) {
    Object.assign(this, { scene, who, wears, size, flip: flip ? -1 : 1, feeling, closed, lean, busy, until });
    this.shift = [chin[0] - 440 * size * this.flip, chin[1] - 486 * size];
    this.body = `translate(${this.shift.map(v => v.toFixed(1)).join(' ')}) scale(${size * this.flip} ${size}) rotate(${lean} 450 900)`;
    this.head = `${this.body} rotate(${tilt} 450 500)`;
  }

  local([x, y]) {
    const a = -this.lean * Math.PI / 180, [u, v] = [(x - this.shift[0]) / this.size / this.flip - 450, (y - this.shift[1]) / this.size - 900];
    const at = [450 + u * Math.cos(a) - v * Math.sin(a), 900 + u * Math.sin(a) + v * Math.cos(a)];
    // As trunkPlace moves it.
    return [this.who?.man ? (at[0] - 22.5) / 0.95 : at[0], at[1] + 14];
  }

  face(p, look) {
    p.group(headPlace(look), () => {
      drawHead(p, look);
      look.marks?.(p);
      drawFace(p, look, { ...expressions[this.feeling], ...look.expressions?.[this.feeling] });
      if (this.closed) drawLids(p, look);
    });
  }

  draw() {
    const { scene, who, body, head, until } = this, { p } = scene;
    const placed = draw => p.group(trunkPlace(who), draw);
    const trunk = draw => until ? p.inside([[0, 0, 'c'], [900, 0, 'c'], [900, until, 'c'], [0, until, 'c']], () => placed(draw)) : placed(draw);
    if (who) {
      scene.group(head, () => p.group(headPlace(who), () => who.hairBack?.(p, who.tone)));
      // The kit's people end at the hips.
      if (!until) scene.group(body, () => p.fill([[284, 1190, 'c'], [618, 1190, 'c'], [640, 1700, 'c'], [262, 1700, 'c']], p.linear(284, 0, 640, 0, [0, '#3A3550'], [0.5, '#2B2740'], [1, '#1E1B30'])));
      scene.group(body, () => trunk(() => this.busy ? who.body(p) : p.withoutArms(() => who.body(p))));
      scene.group(head, () => {
        this.face(p, who);
        p.group(headPlace(who), () => who.hair(p, who.tone));
      });
      return this;
    }
    const worn = { ...outfits, ...costumes }, over = Object.fromEntries(Object.keys(this.wears).filter(id => overlays[id]).map(id => [id, overlays[id]]));
    scene.each(haircuts, 'haircut', head, cut => p.group(headPlace(), () => cut.back(p, cut.tone)));
    scene.each(faces, 'phenotype', body, look => trunk(() => p.withoutArms(() => drawBody(p, look))));
    scene.each(this.wears, 'outfit', body, (_, id) => trunk(() => p.withoutArms(() => worn[id](p))));
    scene.each(faces, 'phenotype', head, look => this.face(p, look));
    scene.each(haircuts, 'haircut', head, cut => p.group(headPlace(), () => cut.front(p, cut.tone)));
    scene.each(this.wears, 'outfit', body, (_, id) => over[id] && p.group(trunkPlace(), () => over[id](p)));
    return this;
  }

  /** Draws the legs of somebody, in the colour of what covers them, which may be a skirt. */
  legs(draw) {
    const { scene, who, wears } = this;
    if (who) scene.group(undefined, () => draw(wears.below ?? trousers));
    else scene.each(wears, 'outfit', undefined, (clothes, id) => draw(trousered[id] ?? clothes.tone, !trousered[id]));
    return this;
  }

  /** A bent leg, whose hip, knee and ankle are points of the picture. */
  leg(...joints) {
    const { scene, size } = this, { p } = scene, [, knee, ankle] = joints, angle = Math.atan2(ankle[1] - knee[1], ankle[0] - knee[0]) * 180 / Math.PI;
    scene.group(`translate(${ankle.join(' ')}) rotate(${angle.toFixed(1)}) scale(${size})`, () =>
      cloth(p, leather, [[-50, -42, 'c'], [20, -46], [70, -92], [92, -84], [90, 0], [60, 44], [-50, 42, 'c']], { from: [-50, -60], to: [80, 40], rim: false }));
    return this.legs(tone => sleeve(p, tone, joints, { widths: [220, 150, 100].map(w => w * size) }));
  }

  /** Both legs of somebody who sits on the ground: the knees are points of the picture, the feet stand below them. */
  sit(...knees) {
    return this.legs((tone, isSkirt) => {
      for (const at of knees) knee(this.scene.p, isSkirt ? trousers : tone, at, this.size);
      if (isSkirt) lap(this.scene.p, tone, knees, this.size);
    });
  }

  /** Arms that hang down. */
  rest(...sides) {
    for (const side of sides) this.arm(side, null, null, { name: 'rest' }, { joints: [[226, 880], [228, 1062]] });
    return this;
  }

  /** An arm on the left or the right of the figure's own canvas, whose elbow and wrist are points of the picture. */
  arm(side, elbow, wrist, hand, { joints, ...options } = {}) {
    const { scene, who, body } = this, { p } = scene, { fit, shoulder, ...measures } = build(who?.man, !who), far = side === 'right';
    const turn = far ? ([x, y]) => [902 - x, y] : at => at;
    const all = { hand, far, ...measures, seam: measures.seam.map(turn), ...options };
    joints = [turn(shoulder), ...joints?.map(at => turn(fit(at))) ?? [this.local(elbow), this.local(wrist)]];
    const within = draw => p.group(trunkPlace(who), draw);
    if (who) {
      const { tone, sleeves = 2, glove } = this.wears;
      scene.group(body, () => within(() => {
        flesh(p, who.skin, joints, { bare: sleeves, ...all, hand: { ...hand, glove } });
        if (sleeves) sleeve(p, tone, joints, { bare: sleeves, ...all });
      }));
      return this;
    }
    scene.each(faces, 'phenotype', body, look => within(() => flesh(p, look.skin, joints, { ...all, bare: 0 })));
    scene.each(this.wears, 'outfit', body, clothes => clothes.bare || within(() => sleeve(p, clothes.tone, joints, all)));
    return this;
  }
}
