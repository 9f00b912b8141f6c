import { flesh, sleeve, under } from '../limb.js';
import { talk } from '../talk.js';
import { drape } from './gown.js';
import { glove, sideOutfits } from './side.js';

const white = { base: '#FBF6EE', dark: '#C3B6C4', light: '#FFFFFF' }, linen = { base: '#F5E8D2', dark: '#C9A98F', light: '#FFF9EC' };

/** What covers her arm in each outfit, down to `bare`: 1 is the elbow. */
const sleeves = {
  ...sideOutfits,
  of3_shirt: { ...sideOutfits.of3_shirt, bare: sideOutfits.of3_shirt.sleeves },
  of6_lantern: { ...sideOutfits.of6_lantern, bare: 0.5, cuff: { base: '#FFC966', dark: '#B98434', light: '#FFE3A1' } },
  of11_kitchen: { tone: white },
  of12_needle: { tone: linen },
  of13_midnight: { tone: { base: '#6A4A8C', dark: '#3E2A5E', light: '#9478B8' } },
  of14_recital: { tone: { base: '#3A3348', dark: '#1F1A2B', light: '#6A6080' } },
};

/** What her arms do with a feeling, by the end of the layers' names. What is done "again" takes turns with the first. */
export const gestures = {
  neutral: ['hip', 'hangs'], neutral_again: ['hangs', 'hip'],
  happy: ['offers', 'hangs'], happy_again: ['hip', 'offers'],
  sad: ['hangs', 'collar'], sad_again: ['clasps', 'clasped'],
  angry: ['tucks', 'crosses'], angry_again: ['points', 'hip'],
  surprised: ['breast', 'hangs'], surprised_again: ['hangs', 'thinks'],
  shy: ['rubs', 'hangs'], shy_again: ['thinks', 'supports'],
};

const both = ([near, far]) => [talk(far, false, true), talk(near, false)];

export function drawArms(p, look, way) {
  for (const arm of both(way)) flesh(p, look.skin, arm, { bare: 0 });
}

/** What lies over those arms; false if the outfit leaves them free. */
export function drawSleeves(p, id, way) {
  const { tone, bare, cuff, trim } = sleeves[id];
  if (id === 'of4_gala' || id === 'of8_wedding') {
    const [far, near] = both(way);
    under(p, far, () => under(p, near, () => drape(p, trim)));
    return true;
  }
  if (bare === true && id !== 'of9_singer') return false;
  for (const arm of both(way)) {
    if (id === 'of9_singer') flesh(p, undefined, arm, { glove });
    else sleeve(p, tone, arm, { bare, cuff, lined: true });
  }
  return true;
}
