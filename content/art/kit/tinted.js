import { woven } from './cloth.js';

/**
 * Fills a traced part in the tones of a cloth or a skin: soft where it is round, sharp where something ends, with a violet light from the right.
 * The threads of what is woven run at an `angle`.
 */
export function tinted(p, s, tone, { soft = 7, edge = 0.75, angle = 0, outline } = {}) {
  if (!s?.all) return;
  const { base, dark, light, line = dark } = tone;
  p.path(s.all, base, outline && { stroke: line, strokeWidth: outline });
  if (tone.weave) p.path(s.all, woven(p, tone, angle));
  p.inside(s.all, () => {
    p.path(s.light, light, { opacity: 0.5, blur: soft });
    p.path(s.shade, dark, { opacity: 0.6, blur: soft / 2 });
    p.path(s.deep, dark, { opacity: 0.8, blur: soft / 2 });
    if (s.rim) p.path(s.rim, '#B9A2FF', { opacity: 0.45, blur: 2 });
  });
  p.path(s.line, line, { opacity: edge });
}

/** The tones of skin, as those of a cloth. */
export const flesh = s => ({ base: s.base, dark: s.shade, light: s.light, line: s.deep });
