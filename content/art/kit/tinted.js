/** Fills a traced part in the tones of a cloth or a skin: soft where it is round, sharp where something ends, with a violet light from the right. */
export function tinted(p, s, { base, dark, light, line = dark }, { soft = 7, edge = 0.75 } = {}) {
  if (!s.all) return;
  p.path(s.all, base);
  p.inside(s.all, () => {
    p.path(s.light, light, { opacity: 0.5, blur: soft });
    p.path(s.shade, dark, { opacity: 0.6, blur: soft / 2 });
    p.path(s.deep, dark, { opacity: 0.8, blur: soft / 2 });
    p.path(s.rim, '#B9A2FF', { opacity: 0.45, blur: 2 });
  });
  p.path(s.line, line, { opacity: edge });
}

/** The tones of skin, as those of a cloth. */
export const flesh = s => ({ base: s.base, dark: s.shade, light: s.light, line: s.deep });
