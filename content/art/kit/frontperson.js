import { cloth } from './cloth.js';
import { drawLids } from './eyes.js';
import { drawFace, expressions } from './face.js';
import { drawHead } from './head.js';
import { drawBody } from './heroine/body.js';
import { costumes } from './heroine/costumes.js';
import { faces } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { outfits } from './heroine/outfits.js';
import { overlays } from './heroine/overlays.js';
import { headPlace, trunkPlace } from './places.js';

const trousers = { base: '#2B2740', dark: '#1A172C', light: '#464064' };

/** What is below the hips of somebody who stands. */
const standing = [[284, 1190, 'c'], [618, 1190, 'c'], [632, 1420], [606, 2100, 'c'], [476, 2100, 'c'], [452, 1330, 'c'], [424, 2100, 'c'], [294, 2100, 'c'], [270, 1420]];
const skirt = [[272, 1190, 'c'], [630, 1190, 'c'], [668, 1480], [720, 2100, 'c'], [182, 2100, 'c'], [234, 1480]];

/**
 * Somebody who faces us, as in a dialogue, but without arms. `who` is one of the kit's people in the clothes that
 * the story gives them, or nothing for the heroine with a wardrobe. `chin` is where that is on the picture; `tilt` turns the
 * head, `lean` the whole body; `closed` shuts the eyes, and `mouth` has measures of `expressions` that differ.
 */
export class FrontPerson {
  constructor(scene, { who, wears = {}, chin, tilt = 0, lean = 0, size, feeling = 'neutral', closed = false, mouth }) {
    Object.assign(this, { scene, who, wears, feeling, closed, mouth });
    this.body = `translate(${(chin[0] - 440 * size).toFixed(1)} ${(chin[1] - 486 * size).toFixed(1)}) scale(${size}) rotate(${lean} 450 900)`;
    this.head = `${this.body} rotate(${tilt} 450 500)`;
  }

  face(p, look) {
    p.group(headPlace(look), () => {
      drawHead(p, look);
      look.marks?.(p);
      drawFace(p, look, { ...expressions[this.feeling], ...look.expressions?.[this.feeling], ...this.closed && { open: 1, squint: 0 }, ...this.mouth });
      if (this.closed) drawLids(p, look, this.feeling === 'happy');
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
    const { scene, who, wears, body } = this, { p } = scene;
    this.hairBehind();
    const trunk = draw => p.group(trunkPlace(who), () => p.withoutArms(draw));
    if (who) {
      // The kit's people end at the hips.
      scene.group(body, () => wears.below ? cloth(p, wears.below, skirt, { from: [284, 1190], to: [700, 1700], rim: false, width: 22, folds: [[[330, 1230], [300, 1500], [270, 2060]], [[430, 1230], [430, 1560], [410, 2060]], [[540, 1230], [570, 1560], [590, 2060]]] })
        : p.fill(standing, p.linear(284, 0, 640, 0, [0, '#3A3550'], [0.5, '#2B2740'], [1, '#1E1B30'])));
      scene.group(body, () => trunk(() => who.body(p)));
      this.drawHead();
      return this;
    }
    const worn = { ...outfits, ...costumes }, over = Object.fromEntries(Object.keys(this.wears).filter(id => overlays[id]).map(id => [id, overlays[id]]));
    scene.each(faces, 'phenotype', body, look => trunk(() => drawBody(p, look)));
    scene.each(this.wears, 'outfit', body, (_, id) => trunk(() => worn[id](p)));
    this.drawHead();
    scene.each(this.wears, 'outfit', body, (_, id) => over[id] && p.group(trunkPlace(), () => over[id](p)));
    return this;
  }
}
