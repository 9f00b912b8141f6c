const coat = { base: '#5C6B66', dark: '#38443F', light: '#84948C' }, navy = { base: '#2F5391', dark: '#1C3365', light: '#4C74B4' };

/** What people wear in full pictures, as they do in the story. */
export const clothes = {
  ansel: { tone: coat, collar: 'lapel', trim: { base: '#6C7C76', dark: '#38443F', light: '#9AA9A1' } },
  rowan: { tone: { base: '#F2E3C4', dark: '#C2A67F', light: '#FFF8E8' }, collar: 'shirt' },
  vivienne_bare: { tone: { base: '#1F8A5B' }, sleeves: 0 },
  elias: { tone: navy, collar: 'roll', sleeves: 1.55 },
};
