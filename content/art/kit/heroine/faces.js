import { skins } from '../skins.js';

const head = { cheek: 93, jaw: 72, jawY: 426, chin: 21, chinY: 473 };

export const faces = {
  face_ivory: {
    skin: skins.ivory, head, freckles: 26,
    eyes: { y: 344, apart: 46, width: 68, height: 25, tilt: 8, iris: 18.5, colours: ['#8FDCCB', '#2F8C90', '#123F4E'] },
    brows: { above: 34, length: 68, arch: 6, thick: 10.5, colour: '#6A3A2C' },
    nose: { width: 15, y: 401 },
    lips: { width: 66, y: 432, upper: 9.5, lower: 13.5, colour: '#E0767C', dark: '#CB5C66', line: '#8A2F40' },
  },
  face_honey: {
    skin: skins.honey, head: { ...head, cheek: 97, jaw: 77, chin: 17, chinY: 468 }, mole: [58, 392],
    eyes: { y: 345, apart: 47, width: 68, height: 21, tilt: 12, iris: 18, colours: ['#C58A4E', '#7A4424', '#33180F'], lash: '#24110F' },
    brows: { above: 34, length: 66, arch: 3, thick: 11.5, colour: '#3C221C' },
    nose: { width: 16, y: 399 },
    lips: { width: 62, y: 431, upper: 10.5, lower: 15, colour: '#D9656A', dark: '#BB4A55', line: '#74232F' },
  },
  face_umber: {
    skin: skins.umber, head: { ...head, cheek: 94, jaw: 69, chin: 24, chinY: 478 },
    eyes: { y: 343, apart: 48, width: 70, height: 26, tilt: 9, iris: 18.5, colours: ['#E0A85A', '#8A5220', '#38190C'], lash: '#170A0D', shadow: '#C9784A' },
    brows: { above: 36, length: 70, arch: 7, thick: 10, colour: '#20110F' },
    expressions: { neutral: { inner: 5 }, happy: { inner: 10 } },
    nose: { width: 19, y: 400 },
    lips: { width: 68, y: 433, upper: 12, lower: 17, colour: '#B9505A', dark: '#8E3443', line: '#45131F', shine: 0.5 },
  },
};
