/**
 * Keeps the palettes of her outfits as seen from the side and sorts them into a wardrobe for each
 * book. It is plain data, built once from top to bottom as the module loads: shared palettes, then
 * `sideOutfits`, which refers to them, then `wardrobes`, which picks outfits by id. That order
 * counts, since a `const` read before its own line throws. Palettes and outfits are shared and not
 * copied, so a change made to one at run time shows wherever it is used. Each outfit has a `tone`,
 * a `trim` and either a `collar` or `bare`; `panels` and `below` stand only in some.
 */
const knit = { base: '#E9A23B', dark: '#B96F28', light: '#FFC966', weave: 'cable' }, teal = { base: '#2F7F88', dark: '#174A5C', light: '#63B3B4', weave: 'knit' }, cream = { base: '#FBEBD6', dark: '#DDBFAA' };

/** Her long gloves: one sees each finger. */
export const glove = { base: '#3A2A48', dark: '#211730', light: '#74608A', line: '#8B76A4' };

/** A sailor's shirt under her coat. */
export const breton = { base: '#FBF7F2', dark: '#C2B4C4', light: '#FFFFFF', weave: 'stripes', trim: '#C4505C' };

/** What she wears under an open shirt. */
export const tee = { base: '#F2BE55', dark: '#BD8233', light: '#FFE09A' };

/**
 * One palette for several garments: the waistband of of3_shirt, the breeches of of10_thief and all
 * four entries of `trousered`. A new colour here reaches the waist and the legs of of3_shirt
 * together, so they keep matching. For of2_knit and of5_oilskin it changes the legs alone.
 */
const trousers = { base: '#332A50', dark: '#211A38', light: '#544878' };

/** Her outfits as they are seen from the side, as pictures/clothes.js has those of others. `bare` leaves the shoulders free, and the arms; `below` is a skirt of another cloth. */
export const sideOutfits = {
  of1_ferry: { tone: { base: '#2F7480', dark: '#1D4C5E', light: '#4E9AA0' }, collar: 'lapel', trim: { base: '#3A8791', dark: '#225968', light: '#63ADB0' }, panels: { shirt: breton, lapels: { base: '#3A8791', dark: '#225968' }, belt: { base: '#24596A', dark: '#173C50' } } },
  of2_knit: { tone: knit, collar: 'scarf', trim: teal },
  of3_shirt: { tone: { base: '#5F86B4', dark: '#3C5C8C', light: '#89AED3' }, collar: 'shirt', trim: { base: '#7399C4', dark: '#3C5C8C', light: '#9CBEDF' }, sleeves: 0.84, cuff: { base: '#89AED3', dark: '#5F86B4', light: '#A5C4E2' }, panels: { shirt: tee, waistband: trousers, belt: { base: '#8A5531', dark: '#4E2E20' } } },
  of4_gala: { tone: { base: '#2B3C86', dark: '#1A2358', light: '#4C64B8' }, bare: true, trim: { base: '#3D52A6', dark: '#1A2358', light: '#6E87D8' } },
  of5_oilskin: { tone: { base: '#F2B632', dark: '#BF7F22', light: '#FFDB6E' }, collar: 'hood', trim: { base: '#F8C64A', dark: '#BF7F22', light: '#FFE68F' }, panels: { inside: { base: '#34456F', dark: '#222F52' } } },
  of6_lantern: { tone: { base: '#7A55C4', dark: '#4F3391', light: '#A38AFF' }, bare: true, trim: { base: '#8E6BD6', dark: '#4F3391', light: '#BBA6FF' } },
  of7_keeper: { tone: { base: '#2B3A66', dark: '#182344', light: '#4A5F96' }, collar: 'scarf', trim: { base: '#EDB33C', dark: '#A86A22', light: '#FFDC86' }, panels: { belt: { base: '#1F2A4E', dark: '#141C38' } } },
  of8_wedding: { tone: { base: '#2E7A52', dark: '#174A34', light: '#5CAA78' }, bare: true, trim: { base: '#3A8F62', dark: '#174A34', light: '#79C795' } },
  of9_singer: { tone: { base: '#DDA33C', dark: '#8F5A22', light: '#FFE08F' }, bare: true, trim: { base: '#E8B44E', dark: '#8F5A22', light: '#FFE9AE' }, glove },
  of10_thief: { tone: { base: '#5E7360', dark: '#36463A', light: '#8EA189' }, collar: 'lapel', trim: { base: '#6F846F', dark: '#36463A', light: '#9DB097' }, panels: { blouse: cream, vest: { base: '#7D5236', dark: '#4E3020', light: '#AD7C52' }, lacing: { base: '#B98A62', dark: '#7D5236' }, breeches: trousers, brooch: { base: '#8FE0C4', dark: '#36463A', light: '#FFFFFF' } } },
  of12_needle: { tone: { base: '#F5E8D2', dark: '#C9A98F', light: '#FFF9EC' }, collar: 'shirt', trim: { base: '#FFF3DF', dark: '#C9A98F', light: '#FFFFFF' }, below: { base: '#5A4A6E', dark: '#382C4A', light: '#7E6C94' }, panels: { waistband: { base: '#5A4A6E', dark: '#382C4A', light: '#7E6C94' }, bodice: { base: '#8B3A54', dark: '#5A2038' } } },
  of13_midnight: { tone: { base: '#6A4A8C', dark: '#3E2A5E', light: '#9478B8' }, collar: 'scarf', trim: { base: '#EFE6F4', dark: '#A795BC', light: '#FFFFFF' }, panels: { belt: { base: '#3E2A5E', dark: '#2A1B44' } } },
  of15_fur: { tone: { base: '#A8613C', dark: '#6B3A30', light: '#DE9A5F' }, collar: 'scarf', trim: { base: '#6B4538', dark: '#3F2629', light: '#B88A66' }, panels: { belt: { base: '#C27E4E', dark: '#6B3A30' } } },
};

/** What covers her legs, if it is not the rest of the outfit. */
export const trousered = { of2_knit: trousers, of3_shirt: trousers, of5_oilskin: trousers, of10_thief: trousers };

/**
 * Gives an object with the ids as keys, in the order they are passed, and the very outfits of
 * `sideOutfits` as values. So `velvet` has of9_singer first and of1_ferry second, and its
 * of1_ferry is the same object as the one in `mooring`. An id that `sideOutfits` lacks throws
 * nothing here: its key is there, with undefined as its value.
 */
const from = (...ids) => Object.fromEntries(ids.map(id => [id, sideOutfits[id]]));

/** What she may have on in each book. */
export const wardrobes = {
  mooring: from('of2_knit', 'of1_ferry', 'of3_shirt', 'of4_gala', 'of5_oilskin', 'of6_lantern', 'of7_keeper', 'of8_wedding'),
  velvet: from('of9_singer', 'of1_ferry', 'of2_knit', 'of3_shirt', 'of5_oilskin', 'of6_lantern', 'of15_fur'),
  evenfall: from('of13_midnight', 'of2_knit', 'of4_gala', 'of6_lantern'),
  court: from('of12_needle', 'of1_ferry', 'of4_gala', 'of6_lantern'),
  orchard: from('of10_thief', 'of2_knit', 'of3_shirt', 'of4_gala', 'of5_oilskin', 'of6_lantern'),
};
