/** Skin: light, base, shade and deep shade; glow for highlights, line for creases, blush for cheeks. */
export const skins = {
  ivory: { base: '#FBDCC6', light: '#FFEBDC', glow: '#FFF6EC', shade: '#EDB59C', deep: '#CF8A76', line: '#8E4A46', blush: '#F2857E' },
  pale: { base: '#F8DED0', light: '#FFEEE4', glow: '#FFF8F2', shade: '#E4B5A8', deep: '#C08A84', line: '#84484E', blush: '#E98E8C' },
  tan: { base: '#E9B58F', light: '#F6CBA8', glow: '#FFE2C4', shade: '#C98863', deep: '#A2613F', line: '#6B3526', blush: '#DD6F58' },
  honey: { base: '#F0C096', light: '#FBD5AF', glow: '#FFE9CC', shade: '#D69767', deep: '#AE6D45', line: '#74402C', blush: '#E87A62' },
  olive: { base: '#E6BC95', light: '#F3D0AC', glow: '#FFE6CA', shade: '#C48F67', deep: '#9A6745', line: '#64402F', blush: '#D9745F' },
  brown: { base: '#B87850', light: '#CF9168', glow: '#EDB78C', shade: '#935638', deep: '#6F3C29', line: '#48211C', blush: '#C2503F' },
  umber: { base: '#94593C', light: '#AD7050', glow: '#D79C76', shade: '#71402D', deep: '#512B22', line: '#321715', blush: '#B0443A' },
  dark: { base: '#7D4A35', light: '#965F45', glow: '#C48C68', shade: '#5D3428', deep: '#43231E', line: '#2A1312', blush: '#9C3D36' },
};
