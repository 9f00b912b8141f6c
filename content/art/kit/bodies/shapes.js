import { existsSync, readFileSync } from 'node:fs';

/** The file of what trace.js saw of the people of a full picture. */
export const fileOf = picture => new URL(`shapes/${picture.replace('/', '_')}.json`, import.meta.url);

const known = {};

/** The people of a full picture as flat shapes, if it has been traced. */
export const shapesOf = picture => known[picture] ??= existsSync(fileOf(picture)) ? JSON.parse(readFileSync(fileOf(picture))) : {};
