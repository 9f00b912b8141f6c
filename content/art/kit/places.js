import { physique } from './physique.js';

// Trunks and heads are drawn apart; here the head sits down on the shoulders, in the size that suits them.
export const trunkPlace = look => ({ transform: 'translate(0 -14)', bend: physique(look?.man) });
export const headPlace = look => {
  const size = look?.man ? 1.1 : 1.06, down = look?.man ? 24 : 15;
  return { transform: `translate(${(450 * (1 - size)).toFixed(1)} ${(500 * (1 - size) + down).toFixed(1)}) scale(${size})` };
};
/** The same for a stance of people/stances.js, whose shoulders are not level and whose weight is on one leg; the neck stays where it is. */
export const standingPlace = (look, [, , slope = 0, sway = 0], { shorter, breadth }) => ({ ...trunkPlace(look), transform: `translate(0 ${shorter}) ${trunkPlace(look).transform} translate(451 540) matrix(${breadth} ${slope / 100} ${sway / 100} 1 0 0) translate(-451 -540)` });
