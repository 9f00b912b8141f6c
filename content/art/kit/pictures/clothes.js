const coat = { base: '#5C6B66', dark: '#38443F', light: '#84948C', weave: 'herringbone' }, navy = { base: '#2E4272', dark: '#1C294F', light: '#48629A', weave: 'knit' };

/** What people wear in full pictures, as they do in the story. `below` is the skirt of those who don't wear trousers. */
export const clothes = {
  ansel: { tone: coat, collar: 'lapel', trim: { base: '#6C7C76', dark: '#38443F', light: '#9AA9A1' } },
  vane: { tone: { base: '#3A3850', dark: '#23213A', light: '#5E5B7C', weave: 'pinstripe' }, collar: 'scarf', trim: { base: '#7B2F68', dark: '#4E1C46', light: '#A8548F' } },
  sable: { tone: { base: '#8B1F35', dark: '#571024', light: '#B8394E' }, below: { base: '#7C1A2E', dark: '#4A0C1E', light: '#A8304A' } },
  hana: { tone: { base: '#84283F', dark: '#561730', light: '#B04A60' }, collar: 'lapel', trim: { base: '#98324B', dark: '#561730', light: '#C4657A' } },
  emil: { tone: { base: '#C79E6B', dark: '#94703F', light: '#E5C592', weave: 'twill' }, collar: 'lapel', trim: { base: '#D3AC78', dark: '#94703F', light: '#F0D3A4' } },
  frost: { tone: { base: '#7C6AAE', dark: '#4F4280', light: '#A897D4', weave: 'flowers', trim: '#C9B8F0' }, below: { base: '#6A5A98', dark: '#4F4280', light: '#8E7CC0' } },
  mira: { tone: { base: '#F4EBDD', dark: '#C9B7A8', light: '#FFFFFF' }, sleeves: 0.8 },
  rowan: { tone: { base: '#F2E3C4', dark: '#C2A67F', light: '#FFF8E8', weave: 'check', trim: '#C98A52' }, collar: 'shirt' },
  vivienne_bare: { tone: { base: '#1F8A5B', dark: '#0F4A38', light: '#5CBF8C', weave: 'sequins', trim: '#A9E3C2' } },
  elias_coat: { tone: { base: '#2C3F73', dark: '#18244C', light: '#5470AA', weave: 'twill' }, collar: 'scarf', trim: { base: '#D9903C', dark: '#96572A', light: '#F5BE74' } },
  tomas: { tone: { base: '#6B6F58', dark: '#3F4438', light: '#9A9D80', weave: 'tweed' }, collar: 'roll', trim: { base: '#C9B79A', dark: '#8C7A66', light: '#E9DCC4' } },
  theo: { tone: { base: '#2A2A3D', dark: '#181828', light: '#4C4C66' }, collar: 'shirt', trim: { base: '#36364C', dark: '#12121E', light: '#5C5C78' } },
  oilskin: { tone: { base: '#EDB12E', dark: '#B5791F', light: '#FFD967' }, collar: 'roll' },
  elias: { tone: navy, collar: 'roll', sleeves: 1.5 },
};
