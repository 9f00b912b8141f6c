// Writes the SVG layers of every figure: node build.js
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { drawLids } from './eyes.js';
import { drawFace, expressions } from './face.js';
import { drawHead } from './head.js';
import { drawArms, drawSleeves, gestures } from './heroine/arms.js';
import { drawBody } from './heroine/body.js';
import { faces } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { outfits } from './heroine/outfits.js';
import { costumes } from './heroine/costumes.js';
import { overlays } from './heroine/overlays.js';
import { people } from './people/index.js';
import { handsBeforeFace } from './people/parts.js';
import { builds, stances } from './people/stances.js';
import { drawMouth, speaking } from './mouth.js';
import { Picture } from './picture.js';
import { headPlace, standingPlace, trunkPlace } from './places.js';
import { pictures } from './pictures/index.js';
import { Scene } from './scene.js';

const art = join(dirname(fileURLToPath(import.meta.url)), '..');

// What the kit draws is drawn anew; whoever was drawn by hand, in a folder beside, stays.
const drawn = {
  'heroine/faces': faces, 'heroine/haircuts': haircuts, 'heroine/outfits': { ...outfits, ...costumes }, characters: people,
};
for (const [folder, figures] of Object.entries(drawn))
  for (const id of Object.keys(figures)) rmSync(join(art, folder, id), { recursive: true, force: true });

function write(folder, file, text) {
  mkdirSync(join(art, folder), { recursive: true });
  writeFileSync(join(art, folder, file), text);
}

/** Writes a drawing, unless `draw` says that there is nothing. `arm` is explained in picture.js. */
function layer(folder, name, height, placing, draw, arm) {
  const picture = new Picture(`${folder.split('/').at(-1)}-${name}-`, 900, height);
  picture.arm = arm;
  let isEmpty;
  picture.group(placing ?? {}, () => { isEmpty = draw(picture) === false; });
  if (arm === 'alone') {
    isEmpty = !picture.alone;
    picture.alone = [`<g transform="${placing.transform}">`, ...picture.alone ?? [], '</g>'];
  }
  if (!isEmpty) write(folder, `${name}.svg`, picture.toString());
}

/** Somebody who is `standing` on the stage can have hands before the face, which hide a speaking mouth. */
function headLayers(folder, look, height, place = headPlace(look), standing) {
  const isHidden = feeling => standing && standing.stances[feeling].includes('covers');
  layer(folder, 'head', height, place, p => {
    drawHead(p, look);
    look.marks?.(p);
  });
  layer(folder, 'lids', height, place, p => drawLids(p, look));
  for (const [name, feeling] of Object.entries(expressions))
    layer(folder, `face_${name}`, height, undefined, p => {
      p.group(place, () => drawFace(p, look, { ...feeling, ...look.expressions?.[name] }));
      if (isHidden(name)) p.group(standingPlace(look, standing.stances[name], standing.build), () => handsBeforeFace(p, look, standing.stances[name]));
    });
  for (const [name, feeling] of Object.entries(expressions).filter(([name]) => !isHidden(name)))
    layer(folder, `mouth_${name}`, height, place, p => drawMouth(p, look, speaking({ ...feeling, ...look.expressions?.[name] })));
}

const card = value => JSON.stringify(value, null, 2) + '\n';
const pivots = { head: [450, 500], torso: [450, 1100] };

for (const [id, look] of Object.entries(faces)) {
  const folder = `heroine/faces/${id}`;
  layer(folder, 'body', 1500, trunkPlace(), p => drawBody(p, look), 'left out');
  layer(folder, 'arm', 1500, trunkPlace(), p => drawBody(p, look), 'alone');
  for (const [feeling, way] of Object.entries(gestures)) layer(folder, `arm_${feeling}`, 1500, trunkPlace(), p => drawArms(p, look, way));
  headLayers(folder, look, 1500);
  write(folder, 'face.json', card({ hasAnimation: true, pivots }));
}

for (const [id, cut] of Object.entries(haircuts)) {
  layer(`heroine/haircuts/${id}`, 'back', 1500, headPlace(), p => cut.back(p, cut.tone));
  layer(`heroine/haircuts/${id}`, 'front', 1500, headPlace(), p => cut.front(p, cut.tone));
}

for (const [id, draw] of Object.entries({ ...outfits, ...costumes })) {
  const folder = `heroine/outfits/${id}`;
  layer(folder, 'outfit', 1500, trunkPlace(), draw, 'left out');
  layer(folder, 'sleeve', 1500, trunkPlace(), draw, 'alone');
  for (const [feeling, way] of Object.entries(gestures)) layer(folder, `sleeve_${feeling}`, 1500, trunkPlace(), p => drawSleeves(p, id, way));
}
for (const [id, draw] of Object.entries(overlays))
  layer(`heroine/outfits/${id}`, 'overlay', 1500, trunkPlace(), draw);

for (const [id, person] of Object.entries(people)) {
  const folder = `characters/${id}`, name = id.split('_')[0], build = builds[name], place = { transform: `translate(0 ${build.shorter}) rotate(${build.tilt} 450 500) ${headPlace(person).transform}` };
  if (person.body.length < 2) layer(folder, 'body', 1200, standingPlace(person, [], build), p => person.body(p));
  else for (const [feeling, stance] of Object.entries(stances[name]))
    layer(folder, feeling === 'neutral' ? 'body' : `body_${feeling}`, 1200, standingPlace(person, stance, build), p => person.body(p, stance));
  headLayers(folder, person, 1200, place, person.body.length > 1 && { stances: stances[name], build });
  layer(folder, 'hair', 1200, place, p => person.hair(p, person.tone));
  if (person.hairBack) layer(folder, 'hair_back', 1200, place, p => person.hairBack(p, person.tone));
  write(folder, 'character.json', card({
    storyNameId: id[0].toUpperCase() + id.slice(1), characterType: 'Npc', hasAnimation: true,
    pivots: { ...pivots, head: [450, 500 + build.shorter] },
  }));
}

for (const [id, picture] of Object.entries(pictures)) {
  const scene = new Scene(id.replace('/', '-') + '-', picture);
  picture.draw(scene);
  write(`backgrounds/${dirname(id)}`, `${basename(id)}.svg`, scene.p.toString());
}
