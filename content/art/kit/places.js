// Trunks and heads are drawn apart; here the head sits down on the shoulders, in the size that suits them.
export const trunkPlace = look => ({ transform: look?.man ? 'translate(22.5 -14) scale(0.95 1)' : 'translate(0 -14)' });
export const headPlace = look => {
  const size = look?.man ? 1.1 : 1.06, down = look?.man ? 8 : 9;
  return { transform: `translate(${(450 * (1 - size)).toFixed(1)} ${(500 * (1 - size) + down).toFixed(1)}) scale(${size})` };
};
