// Writes the SVG layers of every figure: node build.js
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { drawFace, drawLids, expressions } from './face.js';
import { drawHead } from './head.js';
import { drawBody } from './heroine/body.js';
import { faces } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { outfits } from './heroine/outfits.js';
import { people } from './people/index.js';
import { Picture } from './picture.js';

const art = join(dirname(fileURLToPath(import.meta.url)), '..');

for (const folder of ['heroine', 'characters']) rmSync(join(art, folder), { recursive: true, force: true });

function write(folder, file, text) {
  mkdirSync(join(art, folder), { recursive: true });
  writeFileSync(join(art, folder, file), text);
}

function layer(folder, name, height, draw) {
  const picture = new Picture(`${folder.split('/').at(-1)}-${name}-`, 900, height);
  draw(picture);
  write(folder, `${name}.svg`, picture.toString());
}

function headLayers(folder, look, height) {
  layer(folder, 'head', height, p => { drawHead(p, look); });
  layer(folder, 'lids', height, p => drawLids(p, look));
  for (const [name, feeling] of Object.entries(expressions))
    layer(folder, `face_${name}`, height, p => drawFace(p, look, { ...feeling, ...look.expressions?.[name] }));
}

// Trunks and clothes are drawn for longer necks than people have.
const raised = { transform: 'translate(0 -14)' };

const card = value => JSON.stringify(value, null, 2) + '\n';

for (const [id, look] of Object.entries(faces)) {
  const folder = `heroine/faces/${id}`;
  layer(folder, 'body', 1500, p => p.group(raised, () => drawBody(p, look)));
  headLayers(folder, look, 1500);
  write(folder, 'face.json', card({ hasAnimation: true, pivots: { head: [450, 500], torso: [450, 1100] } }));
}

for (const [id, cut] of Object.entries(haircuts)) {
  layer(`heroine/haircuts/${id}`, 'back', 1500, p => cut.back(p, cut.tone));
  layer(`heroine/haircuts/${id}`, 'front', 1500, p => cut.front(p, cut.tone));
}

for (const [id, draw] of Object.entries(outfits))
  layer(`heroine/outfits/${id}`, 'outfit', 1500, p => p.group(raised, () => draw(p)));

for (const [id, person] of Object.entries(people)) {
  const folder = `characters/${id}`;
  layer(folder, 'body', 1200, p => p.group(raised, () => person.body(p)));
  headLayers(folder, person, 1200);
  layer(folder, 'hair', 1200, p => person.hair(p, person.tone));
  if (person.hairBack) layer(folder, 'hair_back', 1200, p => person.hairBack(p, person.tone));
  write(folder, 'character.json', card({
    storyNameId: id[0].toUpperCase() + id.slice(1), characterType: 'Npc', hasAnimation: person.moves ?? false,
    pivots: { head: [450, 500], torso: [450, 1100] },
  }));
}
