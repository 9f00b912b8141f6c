// Writes all places and full pictures whose people are painted: node build.js
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { pictures } from './pictures/index.js';
import { Scene } from './scene.js';

const backgrounds = join(dirname(fileURLToPath(import.meta.url)), '../backgrounds');

for (const [id, picture] of Object.entries(pictures)) {
  const scene = new Scene(id.replace('/', '-') + '-', picture);
  try {
    picture.draw(scene);
  } catch (error) {
    // A file that does not exist skips just this picture and leaves its earlier SVG in place;
    // other errors stop the whole run.
    if (error.code !== 'ENOENT') throw error;
    console.log(`${id}: the studio has not painted its people yet`);
    continue;
  }
  // An id may contain a folder, which has to exist before the picture is written.
  mkdirSync(join(backgrounds, dirname(id)), { recursive: true });
  writeFileSync(join(backgrounds, `${id}.svg`), scene.p.toString());
}
