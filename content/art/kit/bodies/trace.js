// Traces the poses as flat shapes: node trace.js MODEL.glb, or node trace.js MODEL.glb NAME... for some of them, see README.md
import { readFileSync, writeFileSync } from 'node:fs';
import { readModel } from '../hands/bend.js';
import { trace } from '../traced.js';
import { sideOutfits } from '../heroine/side.js';
import { clothes } from '../pictures/clothes.js';
import { panels } from './panels.js';
import { drawnMeasures, neckOf, poses, wraps } from './poses.js';
import { part, see, seeWrap, size, unit } from './see.js';
import { fileOf } from './shapes.js';
import { tones } from './tones.js';

const here = new URL('.', import.meta.url), read = file => JSON.parse(readFileSync(new URL(file, here)));
const [, , file, ...wanted] = process.argv, model = readModel(file), hands = read('../hands/poses.json');
/**
 * Each shape below is asked for as a test on a cell index `k`, so layers that are compared with
 * each other must share one grid.
 */
const draw = isIn => trace(isIn, { size, origin: [0, 0], unit: 1 / unit, digits: 0 });
const everyCollar = ['roll', 'scarf', 'shirt', 'lapel', 'hood'];

/**
 * The three limits are for deep shade, shade and light; 14 is the jump in depth that draws a line.
 * The tones overlap: in cloth a softened value of 0.3 lies in both deep and shade, 0.4 only in
 * shade, and 0.8 is light in cloth but not in skin.
 */
const cloth = (layer, isIn) => tones(draw, layer, isIn, [0.36, 0.52, 0.79], 14), skin = (layer, isIn) => tones(draw, layer, isIn, [0.34, 0.5, 0.86], 14);

/** What somebody may have on: all that she has in her wardrobes, or what others wear in the story. */
const wornBy = ({ who, wears }) => who ? [clothes[wears ?? who]].filter(Boolean) : Object.values(sideOutfits);

const only = (arms = {}, isWanted) => Object.fromEntries(Object.entries(arms).filter(([side, arm]) => isWanted(arm, side)));

/** The side of an arm that swings in the game. */
const swinging = ({ arms = {} }) => Object.keys(arms).find(side => arms[side].swings);

async function shapes(people, wrap) {
  // For those with `who`, sleeves and hem fall back on the first outfit they wear. What `isDrawn`
  // adds comes last, so its `round` and `measures` override the pose.
  const placed = Object.fromEntries(Object.entries(people).map(([id, p]) => [id, { ...p, pivot: neckOf(p), sleeves: p.sleeves ?? (p.who && wornBy(p)[0]?.sleeves), hem: p.hem ?? (p.who && wornBy(p)[0]?.hem), legs: p.legs ?? (p.neck || p.isDrawn ? undefined : 'stands'), ...p.isDrawn && { round: 0, measures: drawnMeasures(p.man) } }]));
  const result = {}, limbs = {}, known = {};
  // The heroine may wear what leaves her arms free, so she is seen twice.
  for (const isBare of Object.values(people).some(p => !p.who) ? [false, true] : [false]) {
    // No limbs are known in the dressed pass; the bare pass hands over those found there, so that
    // both work from the same arms. Without `who`, every kind of collar is asked for while dressed
    // and none while bare.
    const look = isArm => see(Object.fromEntries(Object.entries(placed).map(([id, p]) => [id, { ...p, arms: only(p.arms, isArm), ...!p.who && { isBare, limbs: limbs[id] && only(limbs[id], (limb, side) => isArm(p.arms[side])) } }])), model, hands, Object.fromEntries(Object.entries(people).map(([id, p]) => [id, p.isDrawn || p.neck ? [] : p.who ? [p.collar].filter(Boolean) : isBare ? [] : everyCollar])), known);
    // An arm that swings does not always hide what is behind it.
    const seen = look(() => true), still = Object.values(people).some(p => swinging(p)) ? look(arm => !arm.swings) : seen;
    if (wrap && !isBare) {
      const round = seeWrap(seen, wrap);
      result.wrap = await cloth(round, k => round.what[k]);
    }
    // Inside this loop `hands` means the layers of this person's hands, not the poses read at the
    // top.
    for (const [id, { all, hands, rings, legs, body }] of Object.entries(seen)) {
      const { who, isDrawn, neck, gloved } = people[id], { sleeves = who ? undefined : 0.84 } = placed[id];
      const rest = still[id].all, swings = swinging(people[id]);
      limbs[id] = body.limbs;
      // Those with `who` get no bare entry, yet they are still seen in that pass because they can
      // hide parts of her.
      if (who && isBare) continue;
      if (who) known[id] = seen[id];
      // Greater depth is nearer to us, and `isFree` allows 12 units of overlap: at 90 a layer
      // still shows under somebody at 100, at 88 it no longer does.
      const others = Object.entries(seen).filter(([other]) => other !== id).flatMap(([other, o]) => [o.all, o.legs.trousers, people[other].who && o.rings[people[other].collar], ...Object.values(o.hands)].filter(Boolean));
      // What of an arm or a collar other people do not hide.
      const isFree = (layer, k) => others.every(o => o.depth[k] < layer.depth[k] + 12);
      // An arm behind somebody else is hidden.
      const isSeen = k => rest.what[k] < part.right || isFree(rest, k);
      const one = { arms: {}, hands: {}, collars: {}, legs: {}, panels: {} }, isFreeOfCloth = isBare || people[id].isBare, worn = wornBy(people[id]), isOn = (name, k) => rest.spot[k] && panels[name](...rest.spot[k]);
      // Some only have arms here.
      if (!isDrawn && !neck) {
        // Free of cloth, only the trunk counts as body, and neck and arms become skin; otherwise
        // the neck alone is skin.
        Object.assign(one, {
          body: await cloth(rest, k => rest.what[k] && rest.what[k] !== part.neck && (!isFreeOfCloth || rest.what[k] === part.trunk) && isSeen(k)),
          skin: await skin(rest, k => isFreeOfCloth ? rest.what[k] && rest.what[k] !== part.trunk && isSeen(k) : rest.what[k] === part.neck),
        });
        if (who && worn[0]?.isOpen) one.throat = await skin(rest, k => isOn('neckline', k));
        // The set draws a panel once even if several outfits share it.
        if (!isBare) for (const name of new Set(worn.flatMap(c => Object.keys(c.panels ?? {})))) one.panels[name] = await cloth(rest, k => isOn(name, k));
      }
      // Her sleeves may be long or short.
      if (!who && !isBare) one.short = await draw(k => all.what[k] && (all.what[k] < part.right || all.along[k] < sleeves) || rest.what[k] && rest.what[k] < part.right);
      // In space y points up, on the picture down, hence the minus.
      if (swings) one.shoulder = [body.limbs[swings].shoulder[0], -body.limbs[swings].shoulder[1]].map(Math.round);
      // Whether `gloves`, `hems` and `forearms` exist decides what the loop over the arms draws,
      // so they must be set before it.
      if (isBare && gloved) one.gloves = {};
      if (sleeves && !isBare) one.hems = {};
      if (who && sleeves) one.forearms = {};
      for (const [side, { above }] of Object.entries(people[id].arms ?? {})) {
        // With `above` as 'forearm', the upper arm is left out up to 0.85, shortly before the
        // elbow at 1; cells marked `part[side] + 4` count regardless.
        const isArm = k => (all.what[k] === part[side] + 4 || all.what[k] === part[side] && (above !== 'forearm' || all.along[k] > 0.85)) && isFree(all, k);
        one.arms[side] = await cloth(all, isArm);
        // The hem is a band of 0.14 that ends with the sleeve: from 0.7 to 0.84 for a sleeve of
        // 0.84.
        if (one.hems) one.hems[side] = await draw(k => isArm(k) && all.along[k] > sleeves - 0.14 && all.along[k] < sleeves);
        if (one.forearms) one.forearms[side] = await skin(all, k => isArm(k) && all.along[k] > sleeves);
        if (one.gloves) one.gloves[side] = await cloth(all, k => isArm(k) && all.along[k] > 0.55);
        // A hand may lie slightly behind its own body and still show: at depth 50 it is kept where
        // the body is at 55, but not at 56.
        if (hands[side]) one.hands[side] = await tones(draw, hands[side], k => hands[side].what[k] && isFree(hands[side], k) && all.depth[k] < hands[side].depth[k] + 6, [0.05, 0.36, 0.88], 7);
      }
      for (const [collar, ring] of Object.entries(rings)) one.collars[collar] = await cloth(ring, k => ring.what[k] && ring.depth[k] > all.depth[k] && isFree(ring, k));
      for (const [kind, down] of Object.entries(legs)) {
        const isOpen = k => down.depth[k] > all.depth[k] && isFree(down, k);
        one.legs[kind] = { cloth: await cloth(down, k => down.what[k] === 1 && isOpen(k)), boots: await cloth(down, k => down.what[k] === 2 && isOpen(k)) };
      }
      // The bare pass adds to the entry that the dressed pass made.
      result[id] ??= {};
      result[id][isBare ? 'bare' : 'dressed'] = one;
    }
  }
  return result;
}

// The shapes are awaited before the file is opened, so a pose that fails leaves its earlier file
// as it was.
for (const [name, people] of Object.entries(poses)) if (!wanted.length || wanted.includes(name)) writeFileSync(fileOf(name), JSON.stringify(await shapes(people, wraps[name])) + '\n');
