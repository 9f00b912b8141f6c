import { behindHair, drawBehind } from './behind.js';
import { neckOf, poses } from './bodies/poses.js';
import { shapesOf } from './bodies/shapes.js';
import { FrontPerson } from './frontperson.js';
import { faces } from './heroine/faces.js';
import { trousered } from './heroine/side.js';
import { haircuts } from './heroine/haircuts.js';
import { drawNeck, drawProfile, sideEar } from './profile.js';
import { hanging, sideHair } from './sidehair.js';
import { flesh, tinted } from './tinted.js';
import { dripping, soaked } from './wethair.js';

/** Where a head from the side turns on its neck. */
const pivot = [432, 488];

const leather = { base: '#5A3D42', dark: '#33212B', light: '#8A6468' }, trousers = { base: '#2B2740', dark: '#1A172C', light: '#464064' };

/**
 * Somebody in a pose of bodies/poses.json with somebody else: from the side, whole, and with arms that hold. `who` is one of the kit's people in what he `wears`,
 * or nothing for the heroine with a wardrobe.
 */
export class SolidPerson {
  constructor(scene, picture, id, { who, hair, wears, isWet, ...mood }) {
    const pose = poses[picture][id], { size, round, tilt = 0, arms = {} } = pose, neck = neckOf(pose), flip = Math.sign(round);
    Object.assign(this, { scene, who, hair: hair ?? pose.hair ?? pose.who, wears, isWet, mood, shapes: shapesOf(picture)[id], above: Object.keys(arms).filter(side => arms[side].above) });
    // Of an arm that swings in the game.
    this.shoulder = this.shapes.dressed.shoulder;
    // Who faces us has the kit's own head.
    if (pose.chin) this.front = new FrontPerson(scene, { who, wears, chin: pose.chin, tilt, size, lean: pose.isDrawn ? pose.sway : 0, ...mood });
    this.pose = pose;
    this.place = `translate(${neck.map(v => v.toFixed(1)).join(' ')}) scale(${size * flip} ${size}) rotate(${tilt}) translate(${-pivot[0]} ${-pivot[1]})`;
  }

  /** Draws in each of the heroine's outfits, or in what somebody else wears. */
  #clothed(draw) {
    const { scene, who, wears } = this, { dressed, bare } = this.shapes;
    if (who) scene.group(undefined, () => draw(wears, dressed));
    else scene.each(wears, 'outfit', undefined, clothes => draw(clothes, clothes.bare ? bare : dressed));
  }

  #skinned(draw) {
    const { scene, who } = this;
    if (who) scene.group(undefined, () => draw(who.skin));
    else scene.each(faces, 'phenotype', undefined, look => draw(look.skin));
  }

  #hairBehind() {
    const { scene, who, place, isWet, pose } = this, draw = (id, tone) => sideHair[id].back?.(scene.p, isWet ? soaked(tone) : tone, hanging(pose.tilt ?? 0));
    if (who) scene.group(place, () => draw(this.hair, who.tone));
    else scene.each(haircuts, 'haircut', place, (cut, id) => draw(id, cut.tone));
  }

  /** All but the head, with both arms as far as nobody hides them. */
  body() {
    const { scene: { p }, who } = this, { dressed, bare } = this.shapes;
    if (this.pose.isDrawn || this.pose.neck) {
      this.front?.draw();
      for (const side of Object.keys(dressed.arms)) if (!this.above.includes(side)) this.arm(side);
      return this;
    }
    if (this.front) this.front.hairBehind();
    else if (!this.pose.nape) this.#hairBehind();
    this.#skinned(skin => tinted(p, (bare ?? dressed).skin, flesh(skin)));
    if (!this.front && !this.pose.nape) this.#neck();
    this.#clothed((clothes, s) => {
      // Beside her arms there is less of a short sleeve than of a long one.
      if (!who && clothes.sleeves) tinted(p, bare.body, clothes.tone);
      this.#cut(clothes, s, () => tinted(p, s.body, clothes.tone));
    });
    if (dressed.throat) this.#skinned(skin => tinted(p, dressed.throat, flesh(skin)));
    this.#clothed((clothes, s) => {
      for (const [name, tone] of Object.entries(clothes.panels ?? {})) tinted(p, s.panels?.[name], { light: tone.base, ...tone }, { outline: 3 });
      for (const side of Object.keys(s.hems ?? {})) this.#hem(clothes, s, side);
      if (s.collars[clothes.collar]) tinted(p, s.collars[clothes.collar], clothes.trim ?? clothes.tone);
    });
    this.#clothed((clothes, s) => this.#legs(clothes, s));
    for (const side of Object.keys(dressed.arms)) if (!this.pose.arms[side].swings) { this.#forearm(side); this.hand(side); }
    return this;
  }

  #neck() {
    const { scene, who, place } = this, draw = look => drawNeck(scene.p, look);
    if (who) scene.group(place, () => draw(who));
    else scene.each(faces, 'phenotype', place, draw);
  }

  /** Draws her sleeves down to where this outfit has them. */
  #cut({ sleeves }, { short }, draw) {
    if (sleeves && short) this.scene.p.inside(short, draw);
    else draw();
  }

  /** The edge of a short sleeve. */
  #hem({ sleeves, cuff }, { hems }, side) {
    if (sleeves && cuff && hems) this.scene.p.path(hems[side], cuff.base, { stroke: cuff.dark, strokeWidth: 3 });
  }

  #legs(clothes, { legs = {} }) {
    const { scene: { p }, who } = this, id = Object.keys(this.wears).find(name => this.wears[name] === clothes), isSkirt = who ? !!clothes.below : !trousered[id];
    const { cloth, boots } = legs[isSkirt ? 'skirt' : 'trousers'] ?? {};
    if (!cloth) return;
    tinted(p, boots, clothes.bare && clothes.trim || leather);
    tinted(p, cloth, clothes.below ?? (who ? trousers : trousered[id] ?? clothes.tone));
  }

  head() {
    if (this.pose.isDrawn || this.pose.neck) return this;
    if (this.front) {
      this.front.drawHead();
      return this;
    }
    const { scene, who, place, mood, pose, isWet } = this, { p } = scene;
    const face = look => { if (pose.nape) drawBehind(p, look); else { drawProfile(p, look, mood); sideEar(p, look); } };
    const hair = (id, tone) => {
      (pose.nape ? behindHair[id] : sideHair[id].front)(p, isWet ? soaked(tone) : tone, hanging(pose.tilt ?? 0));
      if (isWet) dripping(p, soaked(tone));
    };
    if (who) {
      scene.group(place, () => { face(who); hair(this.hair, who.tone); });
      return this;
    }
    scene.each(faces, 'phenotype', place, face);
    scene.each(haircuts, 'haircut', place, (cut, id) => hair(id, cut.tone));
    return this;
  }

  /** Lets a light that stands beyond somebody reach round their edge. */
  shone([x, y], reach, colour, opacity) {
    const { scene: { p }, shapes: { dressed: { body, arms } } } = this;
    for (const part of [body, ...Object.values(arms)]) if (part.all) p.inside(part.all, () => p.glow(x, y, reach, reach, colour, opacity));
  }

  /** A hand, or only what of it is `within` a shape: the rest is behind what it holds. */
  hand(side, within) {
    const { scene: { p }, who, wears, shapes: { dressed: { hands } } } = this, whole = tone => tinted(p, hands[side], tone, { soft: 3, edge: 0.9 });
    const draw = within ? tone => p.inside(within, () => whole(tone)) : whole;
    this.#skinned(skin => draw(wears.glove ?? flesh(skin)));
    if (!who) this.#clothed(({ glove }) => glove && draw(glove));
  }

  /** What a sleeve leaves free, and long gloves, which end above the elbow. */
  #forearm(side) {
    const { scene: { p }, who, shapes: { dressed, bare } } = this;
    if (dressed.forearms?.[side]) this.#skinned(skin => tinted(p, dressed.forearms[side], flesh(skin)));
    if (!who && bare.gloves) this.#clothed(({ glove }) => glove && tinted(p, bare.gloves[side], glove));
  }

  /** An arm that lies before heads, with its hand. */
  arm(side) {
    const { scene: { p }, who, pose, shapes: { dressed, bare = pose.isBare && dressed } } = this;
    if (bare) this.#skinned(skin => tinted(p, bare.arms[side], flesh(skin)));
    if (!who || !pose.isBare) this.#clothed((clothes, s) => {
      if (clothes.bare) return;
      this.#cut(clothes, s, () => tinted(p, s.arms[side], clothes.tone));
      this.#hem(clothes, s, side);
    });
    this.#forearm(side);
    this.hand(side);
    return this;
  }
}
