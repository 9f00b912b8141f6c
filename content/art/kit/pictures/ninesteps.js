import { talkAtNight as talk } from '../talk.js';

/** What people do in the first two evenings of "Velvet Alibi": see ../../studio/scenes/ninesteps.py. */
export const nineSteps = {
  // At nine Vivienne comes in with a gin.
  'booth/brings': talk('booth/brings', 'booth/quarter.svg', { zoom: 1.9, at: [860, 480], blur: 4 }),
  // Darling, are you decent?
  'booth/decent': talk('booth/decent', 'booth/quarter.svg', { zoom: 1.3, at: [700, 760], blur: 3 }),
  // Had I moved the sofa lately?
  'booth/lately': talk('booth/lately', 'booth/bare.svg', { zoom: 1.6, at: [1190, 802], blur: 4 }),
  // She pushed. It went easily.
  'booth/pushes': talk('booth/pushes', 'booth/hole.svg', { zoom: 1.6, at: [997, 1066], blur: 1 }),
  // Vivienne stood behind him and told him how.
  'booth/fills': talk('booth/fills', 'booth/hole.svg', { zoom: 1.6, at: [757, 1148], blur: 2 }),
  // She gave him his money, and too much of it.
  'booth/pays': talk('booth/pays', 'booth/plaster.svg', { zoom: 1.4, at: [760, 760], blur: 4 }),
  // I did my mouth. I pushed back the curtain.
  'booth/ready': talk('booth/ready', 'booth/later.svg', { zoom: 1.2, at: [700, 800], blur: 4 }),
  // She needed three tries to find the hole.
  'club/tries': { light: [1, 0.94, 0.9], draw(s) {
    s.ground(() => s.p.path('M0 0H1620V1920H0Z', '#2A0E20'));
    s.painted('club/tries');
    s.sink('#1A0A18', 0.6);
  } },
};
