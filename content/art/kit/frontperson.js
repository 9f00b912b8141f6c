import { flesh, sleeve } from './arm.js';
import { cloth } from './cloth.js';
import { drawLids } from './eyes.js';
import { drawFace, expressions } from './face.js';
import { drawMouth, speaking } from './mouth.js';
import { drawHead } from './head.js';
import { drawBody } from './heroine/body.js';
import { costumes } from './heroine/costumes.js';
import { faces } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { outfits } from './heroine/outfits.js';
import { trousered } from './heroine/side.js';
import { legs } from './legs.js';
import { overlays } from './heroine/overlays.js';
import { headPlace, trunkPlace } from './places.js';
import { build } from './talk.js';

const trousers = { base: '#2B2740', dark: '#1A172C', light: '#464064' };

/** What is below the hips of somebody who stands. */
const standing = [[284, 1190, 'c'], [618, 1190, 'c'], [632, 1420], [606, 2100, 'c'], [476, 2100, 'c'], [452, 1330, 'c'], [424, 2100, 'c'], [294, 2100, 'c'], [270, 1420]];
const skirt = [[284, 1190, 'c'], [618, 1190, 'c'], [664, 1480], [720, 2100, 'c'], [182, 2100, 'c'], [238, 1480]];

/**
 * Somebody who faces us, as in a dialogue, but with arms of their own. `who` is one of the kit's people in the clothes that
 * the story gives them, or nothing for the heroine with a wardrobe. `chin` is where that is on the picture; `tilt` turns the
 * head, `lean` the whole body; `closed` shuts the eyes; who `laughs` does it with an open mouth; who is `busy` has their hands where the kit's person has them;
 * `until` is where the trunk ends on the figure's own canvas, for legs that bend.
 */
export class FrontPerson {
  constructor(scene, { who, wears = {}, chin, tilt = 0, lean = 0, size = 1.5, flip = false, busy = false, until, feeling = 'neutral', closed = false, laughs = false }) {
    Object.assign(this, { scene, who, wears, size, flip: flip ? -1 : 1, feeling, closed, laughs, lean, busy, until });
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
      const mood = { ...expressions[this.feeling], ...look.expressions?.[this.feeling] };
      drawFace(p, look, mood);
      if (this.laughs) drawMouth(p, look, speaking(mood));
      if (this.closed) drawLids(p, look);
    });
  }

  /** What of the hair hangs behind the shoulders. */
  hairBehind() {
    const { scene, who, head } = this, { p } = scene;
    if (who) scene.group(head, () => p.group(headPlace(who), () => who.hairBack?.(p, who.tone)));
    else scene.each(haircuts, 'haircut', head, cut => p.group(headPlace(), () => cut.back(p, cut.tone)));
  }

  drawHead() {
    const { scene, who, head } = this, { p } = scene;
    if (who) {
      scene.group(head, () => {
        this.face(p, who);
        p.group(headPlace(who), () => who.hair(p, who.tone));
      });
      return;
    }
    scene.each(faces, 'phenotype', head, look => this.face(p, look));
    scene.each(haircuts, 'haircut', head, cut => p.group(headPlace(), () => cut.front(p, cut.tone)));
  }

  draw() {
    const { scene, who, wears, body, until } = this, { p } = scene;
    this.hairBehind();
    const placed = draw => p.group(trunkPlace(who), draw);
    const trunk = draw => until ? p.inside([[0, 0, 'c'], [900, 0, 'c'], [900, until - 90, 'c'], [620, until - 50], [450, until], [280, until - 50], [0, until - 90, 'c']], () => placed(draw)) : placed(draw);
    if (who) {
      // The kit's people end at the hips.
      if (!until) scene.group(body, () => wears.below ? cloth(p, wears.below, skirt, { from: [284, 1190], to: [700, 1700], rim: false, width: 22, folds: [[[330, 1230], [300, 1500], [270, 2060]], [[430, 1230], [430, 1560], [410, 2060]], [[540, 1230], [570, 1560], [590, 2060]]] })
        : p.fill(standing, p.linear(284, 0, 640, 0, [0, '#3A3550'], [0.5, '#2B2740'], [1, '#1E1B30'])));
      scene.group(body, () => trunk(() => this.busy ? who.body(p) : p.withoutArms(() => who.body(p))));
      this.drawHead();
      return this;
    }
    const worn = { ...outfits, ...costumes }, over = Object.fromEntries(Object.keys(this.wears).filter(id => overlays[id]).map(id => [id, overlays[id]]));
    scene.each(faces, 'phenotype', body, look => trunk(() => p.withoutArms(() => drawBody(p, look))));
    scene.each(this.wears, 'outfit', body, (_, id) => trunk(() => p.withoutArms(() => worn[id](p))));
    this.drawHead();
    scene.each(this.wears, 'outfit', body, (_, id) => over[id] && p.group(trunkPlace(), () => over[id](p)));
    return this;
  }

  /** The legs of somebody who sits or is carried, in a pose of legs/poses.json. `at` is where the hips are on the figure's own canvas. */
  seat(pose, { at = [450, 1096], angle = 0 } = {}) {
    const { scene, who, wears, body } = this, { p } = scene;
    if (who) scene.group(body, () => legs(p, pose, at, wears.below ?? trousers, { angle, size: 1.04, isSkirt: !!wears.below }));
    else scene.each(wears, 'outfit', body, (clothes, id) => legs(p, pose, at, trousered[id] ?? clothes.tone, { angle, ...!trousered[id] && { isSkirt: true, boots: clothes.bare && clothes.trim } }));
    return this;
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
