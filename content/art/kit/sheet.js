// Puts built layers together for looking at: node sheet.js OUT.svg KIND [ID] [VIEW], see README.md
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { faces as looks } from './heroine/faces.js';
import { haircuts } from './heroine/haircuts.js';
import { people } from './people/index.js';
import { Picture } from './picture.js';
import { headPlace } from './places.js';
import { drawProfile, sideEar } from './profile.js';
import { hanging, sideHair } from './sidehair.js';

const art = join(dirname(fileURLToPath(import.meta.url)), '..');
/**
 * A missing file counts as an empty drawing, so callers can name optional layers without checking
 * for them. The outer svg tags go because the content is nested in other drawings.
 */
const inner = file => existsSync(join(art, file)) ? readFileSync(join(art, file), 'utf8').replace(/^<svg[^>]*>|<\/svg>\s*$/g, '') : '';
const feelings = ['neutral', 'happy', 'sad', 'angry', 'surprised', 'shy'];

/**
 * Layers run from back to front. A face with its own arm for the feeling swaps the plain arm and
 * sleeve for that pair, which comes after the outfit instead of around the body.
 */
export function heroine(face, hair, outfit, feeling = 'neutral', extra = '') {
  const f = `heroine/faces/${face}/`, h = `heroine/haircuts/${hair}/`;
  const o = `heroine/outfits/${outfit}/`, moves = existsSync(join(art, `${f}arm_${feeling}.svg`)), arms = moves ? [`${f}arm_${feeling}.svg`, `${o}sleeve_${feeling}.svg`] : [];
  // With an overlay, the moved arms must come last, or it would cover them.
  const isWrapped = existsSync(join(art, `${o}overlay.svg`));
  return [`${h}back.svg`, !moves && `${f}arm.svg`, `${f}body.svg`, !moves && `${o}sleeve.svg`, `${o}outfit.svg`, ...isWrapped ? [] : arms, `${f}head.svg`, `${f}face_${feeling}.svg`, extra && `${f}${extra}.svg`, `${h}front.svg`, `${o}overlay.svg`, ...isWrapped ? arms : []].filter(Boolean).map(inner).join('');
}

/**
 * A body drawn for the feeling replaces the plain one.
 */
export function character(id, feeling = 'neutral', extra = '') {
  const f = `characters/${id}/`, pose = existsSync(join(art, `${f}body_${feeling}.svg`)) ? `body_${feeling}` : 'body';
  return ['hair_back', pose, 'head', `face_${feeling}`, extra, 'hair'].map(n => n && inner(`${f}${n}.svg`)).join('');
}

/** The head of somebody from the side, as large as from the front. */
function side(look, id, { tone }) {
  // The skin colour is in the name because one haircut is drawn on several faces in the same
  // sheet.
  const p = new Picture(`side-${id}-${look.skin.base.slice(1)}-`), hair = sideHair[id], hang = hanging(0);
  p.group(headPlace(look), () => {
    // Back hair is optional, but front hair is required and goes over the ear.
    hair.back?.(p, tone, hang);
    drawProfile(p, look);
    sideEar(p, look);
    hair.front(p, tone, hang);
  });
  return p.content();
}

function sheet(figures, columns, view) {
  columns = Math.min(columns, figures.length);
  // Only the view's size sets the grid: with 8 columns of 500 by 520, figure 10 lies at x 1000, y
  // 520.
  const [, , w, h] = view.split(' ').map(Number), rows = Math.ceil(figures.length / columns);
  const cells = figures.map((f, i) => `<svg x="${i % columns * w}" y="${Math.floor(i / columns) * h}" width="${w}" height="${h}" viewBox="${view}">${f}</svg>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${columns * w} ${rows * h}"><rect width="100%" height="100%" fill="#5d5188"/>${cells.join('')}</svg>`;
}

/**
 * Sorting matters, as cuts and outfits are paired by their index.
 */
const list = folder => readdirSync(join(art, folder)).sort();
/** A drawing with all those that it shows. */
const whole = file => inner(`backgrounds/${file}`).replace(/<use href="\.\.\/([^"]*)"\/>/g, (_, place) => `<g>${whole(place)}</g>`);
/** A full picture with the heroine in these looks. */
function picture(id, ...worn) {
  const drawing = whole(`${id}.svg`), looks = /^<g data-(\w+)="([^"]*)"/;
  let depth = 0, isSeen = true;
  return drawing.split('\n').filter(text => {
    const look = looks.exec(text);
    // Decided only outside all groups, then kept for each line until that group closes.
    if (depth === 0) isSeen = !look || worn.includes(look[2]) || look[2] === fallback(drawing, look[1], worn);
    depth += (text.match(/<g[ >]/g) ?? []).length - (text.match(/<\/g>/g) ?? []).length;
    return isSeen;
  }).join('\n');
}

/** What is shown of a kind of look if nothing that she wears is drawn: the first. */
function fallback(drawing, kind, worn) {
  // Undefined matches no look, so once something worn is drawn, the others of its kind stay
  // hidden.
  const all = [...drawing.matchAll(new RegExp(`<g data-${kind}="([^"]*)"`, 'g'))].map(found => found[1]);
  return all.some(id => worn.includes(id)) ? undefined : all[0];
}

const [out, kind, id, view] = process.argv.slice(2);
const faces = list('heroine/faces'), cuts = list('heroine/haircuts'), outfits = list('heroine/outfits');
const sheets = {
  // One row for each face; cuts shift by two per row, so with five cuts, face 2 and outfit 3 get
  // cut 7 % 5 = 2.
  heroine: () => sheet(faces.flatMap((f, i) => outfits.map((o, j) => heroine(f, cuts[(i * 2 + j) % cuts.length], o))), outfits.length, view ?? '130 40 640 1460'),
  cuts: () => sheet(faces.flatMap(f => cuts.map(c => heroine(f, c, id ?? outfits[0]))), cuts.length, view ?? '150 40 600 900'),
  // A fifth argument names the outfit to start from.
  expressions: () => sheet(feelings.map((x, i) => id.startsWith('face_') ? heroine(id, cuts[i % cuts.length], outfits[(i * 2 + outfits.indexOf(process.argv[6] ?? outfits[0])) % outfits.length], x) : character(id, x)), 3, view ?? '150 90 600 600'),
  characters: () => sheet((id ? id.split(',') : list('characters')).map(c => character(c)), 6, view ?? '100 60 700 1140'),
  // Looks begin where other kinds take their view, so the view is fixed here.
  picture: () => sheet([picture(id, ...process.argv.slice(5))], 1, '0 0 1620 1920'),
  // Front and side stand next to each other, four pairs to a row.
  sides: () => sheet([
    ...list('characters').filter(c => sideHair[c]).flatMap(c => [character(c), side(people[c], c, people[c])]),
    ...faces.flatMap(f => cuts.flatMap(c => [heroine(f, c, outfits[0]), side(looks[f], c, haircuts[c])])),
  ], 8, view ?? '200 60 500 520'),
  calls: () => sheet(list('characters').map(c => character(c)), 6, '150 90 600 600'),
};
// An unknown kind throws before anything is written.
writeFileSync(out, sheets[kind]());
