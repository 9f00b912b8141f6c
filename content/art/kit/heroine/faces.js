/*
 * Holds the measures and colours of three faces as plain data, keyed by id, each with a skin from
 * skins.js. Entries such as `freckles`, `mole`, `lash` and `shine` stand in some faces only, so
 * code that reads them must cope with undefined.
 */
import { skins } from '../skins.js';

/**
 * face_ivory holds this very object, while the other two spread it and replace everything but
 * `jawY`. A new `chinY` here thus changes face_ivory alone, but a new `jawY` reaches all three.
 */
const head = { cheek: 92, jaw: 67, jawY: 428, chin: 18, chinY: 473 };

export const faces = {
  face_ivory: {
    skin: skins.ivory, head, freckles: 34,
    eyes: { y: 339, apart: 48, width: 64, height: 19, tilt: 5, iris: 17.5, colours: ['#8FDCCB', '#2F8C90', '#123F4E'] },
    brows: { above: 33, length: 62, arch: 6, thick: 8.5, colour: '#7A4836' },
    nose: { width: 15, y: 398 },
    lips: { width: 58, y: 430, upper: 8, lower: 11, colour: '#E58A86', dark: '#D2716F', line: '#96444A' },
  },
  face_honey: {
    skin: skins.honey, head: { ...head, cheek: 95, jaw: 70, chin: 16, chinY: 469 }, mole: [58, 388],
    eyes: { y: 340, apart: 48, width: 64, height: 16.5, tilt: 8, iris: 17, colours: ['#C58A4E', '#7A4424', '#33180F'], lash: '#24110F' },
    brows: { above: 31, length: 60, arch: 5, thick: 9, colour: '#4B2E25' },
    nose: { width: 15, y: 397 },
    lips: { width: 57, y: 429, upper: 8.5, lower: 12, colour: '#DD7A73', dark: '#C4605F', line: '#803440' },
  },
  face_umber: {
    skin: skins.umber, head: { ...head, cheek: 93, jaw: 65, chin: 20, chinY: 476 },
    eyes: { y: 339, apart: 49, width: 65, height: 19.5, tilt: 5, iris: 17.5, colours: ['#E0A85A', '#8A5220', '#38190C'], lash: '#170A0D', shadow: '#5E3324' },
    brows: { above: 34, length: 62, arch: 7, thick: 8.5, colour: '#291612' },
    nose: { width: 18, y: 398 },
    lips: { width: 60, y: 431, upper: 10, lower: 14, colour: '#BB6560', dark: '#96474B', line: '#48181F', shine: 0.4 },
  },
};
