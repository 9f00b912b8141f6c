import { talkAtNight as talk } from '../talk.js';

/** What people do in the first two evenings of "Velvet Alibi": see ../../studio/scenes/ninesteps.py. */
export const nineSteps = {
  // At nine Vivienne comes in with a gin.
  'booth/brings': talk('booth/brings', 'booth/quarter.svg', { zoom: 1.9, at: [860, 480], blur: 4 }),
  // Darling, are you decent?
  'booth/decent': talk('booth/decent', 'booth/quarter.svg', { zoom: 1.3, at: [700, 760], blur: 3 }),
  // She pushed. It went easily.
  'booth/pushes': talk('booth/pushes', 'booth/hole.svg', { zoom: 1.6, at: [997, 1066], blur: 1 }),
};
