import { flesh, sleeve } from './arm.js';
import { faces } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { drawProfile, sideEar } from './profile.js';
import { pivot, sideClothes, sideNeck } from './sidebody.js';
import { sideHair } from './sidehair.js';

/**
 * Somebody from the side. `who` is one of the kit's people in what he `wears`, or nothing for the heroine with a wardrobe. `lips` is where they are on the
 * picture; `tilt` lowers the face, `lean` the whole body; `flip` looks to the left.
 */
export class SidePerson {
  constructor(scene, { who, hair, wears, lips, tilt = 0, lean = 0, flip = false, size = 1.55, ...mood }) {
    Object.assign(this, { scene, who, hair, wears, mood, tilt, lean, size, flip: flip ? -1 : 1 });
    const mouth = this.turn([mood.kisses ? 557 : 554, who ? who.lips.y : 430], tilt, pivot), at = this.turn(mouth, lean, [420, 900]);
    this.shift = [lips[0] - at[0] * size * this.flip, lips[1] - at[1] * size];
    this.body = `translate(${this.shift.map(v => v.toFixed(1)).join(' ')}) scale(${size * this.flip} ${size}) rotate(${lean} 420 900)`;
    this.head = `${this.body} rotate(${tilt} ${pivot.join(' ')})`;
  }

  turn([x, y], degrees, [cx, cy]) {
    const a = degrees * Math.PI / 180, [u, v] = [x - cx, y - cy];
    return [cx + u * Math.cos(a) - v * Math.sin(a), cy + u * Math.sin(a) + v * Math.cos(a)];
  }

  /** From the picture to the person's own canvas. */
  local([x, y]) { return this.turn([(x - this.shift[0]) / this.size / this.flip, (y - this.shift[1]) / this.size], -this.lean, [420, 900]); }

  draw() {
    const { scene, who, body, head, mood } = this, { p } = scene, hair = sideHair[this.hair];
    const face = look => { drawProfile(p, look, mood); sideEar(p, look); };
    if (who) {
      scene.group(head, () => hair.back?.(p, who.tone));
      scene.group(body, () => { sideNeck(p, who); sideClothes(p, who, this.wears); });
      scene.group(head, () => { face(who); hair.front(p, who.tone); });
      return this;
    }
    scene.each(haircuts, 'haircut', head, (cut, id) => sideHair[id].back?.(p, cut.tone));
    scene.each(faces, 'phenotype', body, look => sideNeck(p, look));
    scene.each(this.wears, 'outfit', body, clothes => sideClothes(p, {}, clothes));
    scene.each(faces, 'phenotype', head, face);
    scene.each(haircuts, 'haircut', head, (cut, id) => sideHair[id].front(p, cut.tone));
    return this;
  }

  /** An arm whose elbow and wrist are points of the picture. */
  arm(elbow, wrist, hand, { shoulder = [392, 680], ...options } = {}) {
    const { scene, who, body } = this, { p } = scene, joints = [shoulder, this.local(elbow), this.local(wrist)];
    const all = { hand, widths: who?.man ? [142, 108, 70] : [112, 84, 56], size: who?.man ? 154 : 136, blended: true, ...options };
    if (who) {
      scene.group(body, () => { flesh(p, who.skin, joints, { bare: this.wears.sleeves, ...all }); sleeve(p, this.wears.tone, joints, { bare: this.wears.sleeves, ...all }); });
      return this;
    }
    scene.each(faces, 'phenotype', body, look => flesh(p, look.skin, joints, { ...all, bare: 0 }));
    scene.each(this.wears, 'outfit', body, clothes => clothes.bare || sleeve(p, clothes.tone, joints, all));
    return this;
  }
}
