/**
 * Maps a wearer's key to plain data on colour and cut; nothing is computed or drawn here. The main
 * cloth of an entry is its `tone`, and each colour set carries at least `base` and `dark`, while
 * `light` and `weave` may be absent. Collar, sleeves, skirt and panels are optional too, so
 * whatever reads an entry has to cope without them. The four sets declared first go into the
 * entries by reference or by spreading, so one object can belong to more than one wearer.
 */
const coat = { base: '#5C6B66', dark: '#38443F', light: '#84948C', weave: 'herringbone' }, navy = { base: '#2E4272', dark: '#1C294F', light: '#48629A', weave: 'knit' }, cream = { base: '#F3EADB', dark: '#B9A48F' }, gold = { base: '#D9B45A', dark: '#9A7430', light: '#F0D58A' };

/**
 * What people wear in full pictures, as they do in the story. `sleeves` end before the elbow, which is at 1, with a `cuff`; `isOpen` leaves the throat free; `panels` of
 * bodies/panels.js lie on the cloth. `below` is the skirt of those who don't wear trousers, and what is worn above it ends at a `hem` so high above the hips.
 */
export const clothes = {
  ansel: { tone: coat, collar: 'lapel', trim: { base: '#6C7C76', dark: '#38443F', light: '#9AA9A1' }, panels: { shirt: { ...cream, light: '#FFFFFF', weave: 'cable' }, lapels: { base: '#6C7C76', dark: '#38443F' } } },
  vane: { tone: { base: '#3A3850', dark: '#23213A', light: '#5E5B7C', weave: 'pinstripe' }, collar: 'scarf', trim: { base: '#7B2F68', dark: '#4E1C46', light: '#A8548F' }, panels: { shirt: { base: '#7B2F68', dark: '#4E1C46' }, lapels: { base: '#45425E', dark: '#23213A' } } },
  sable: { tone: { base: '#8B1F35', dark: '#571024', light: '#B8394E' }, sleeves: 0.84, isOpen: true, cuff: gold, below: { base: '#7C1A2E', dark: '#4A0C1E', light: '#A8304A' } },
  hana: { tone: { base: '#84283F', dark: '#561730', light: '#B04A60' }, collar: 'lapel', trim: { base: '#98324B', dark: '#561730', light: '#C4657A' }, panels: { shirt: cream, lapels: { base: '#98324B', dark: '#561730' } } },
  emil: { tone: { base: '#C79E6B', dark: '#94703F', light: '#E5C592', weave: 'twill' }, collar: 'lapel', trim: { base: '#D3AC78', dark: '#94703F', light: '#F0D3A4' }, panels: { shirt: cream, lapels: { base: '#D3AC78', dark: '#94703F' } } },
  frost: { tone: { base: '#7C6AAE', dark: '#4F4280', light: '#A897D4', weave: 'flowers', trim: '#C9B8F0' }, collar: 'lapel', trim: { base: '#F7F0E4', dark: '#B4A6BC', light: '#FFFFFF' }, below: { base: '#6A5A98', dark: '#4F4280', light: '#8E7CC0' } },
  mira: { tone: { base: '#FFF1DC', dark: '#C9AFA0', light: '#FFFAF0', weave: 'stripes', trim: '#3E6E9A' }, sleeves: 0.84, isOpen: true, hem: 40, below: { base: '#C8525F', dark: '#943748', light: '#E07A82' }, panels: { apron: { base: '#C8525F', dark: '#943748' } } },
  rowan: { tone: { base: '#F2E3C4', dark: '#C2A67F', light: '#FFF8E8', weave: 'check', trim: '#C98A52' }, sleeves: 0.84, isOpen: true, collar: 'shirt', panels: { apron: { base: '#95603A', dark: '#683F28' } } },
  vivienne_bare: { tone: { base: '#1F8A5B', dark: '#0F4A38', light: '#5CBF8C', weave: 'sequins', trim: '#A9E3C2' } },
  elias_coat: { tone: { base: '#2C3F73', dark: '#18244C', light: '#5470AA', weave: 'twill' }, collar: 'scarf', trim: { base: '#D9903C', dark: '#96572A', light: '#F5BE74' } },
  tomas: { tone: { base: '#6B6F58', dark: '#3F4438', light: '#9A9D80', weave: 'tweed' }, collar: 'roll', trim: { base: '#C9B79A', dark: '#8C7A66', light: '#E9DCC4' } },
  theo: { tone: { base: '#2A2A3D', dark: '#181828', light: '#4C4C66' }, sleeves: 0.9, cuff: { base: '#3A3A52', dark: '#181828' }, collar: 'shirt', trim: { base: '#36364C', dark: '#12121E', light: '#5C5C78' } },
  oilskin: { tone: { base: '#EDB12E', dark: '#B5791F', light: '#FFD967' }, collar: 'hood', trim: { base: '#F6C445', dark: '#B5791F', light: '#FFE58C' }, panels: { inside: { base: '#34456F', dark: '#222F52' } } },
  elias_wedding: { tone: { base: '#F1EEF6', dark: '#B9B1CC', light: '#FFFFFF' }, collar: 'shirt', sleeves: 0.84, panels: { waistcoat: { base: '#3F6B62', dark: '#23423F', light: '#6C9C8E', weave: 'tweed' } } },
  elias: { tone: navy, collar: 'roll', sleeves: 0.84 },
};
