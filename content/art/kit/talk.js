/** People who talk in a place that players know, seen from nearer and out of focus. What is drawn `over` the place goes with it. `things` stand before them and `behind` them, `also` is what else is seen, and `sink` how the picture sinks into the dark below. */
export const talk = (people, place, view, { light, behind, things, also, sink = [] } = {}) => ({ light, draw(s) {
  s.place(place, { blur: 5, ...view }, view.over && (() => view.over(s.p)));
  if (behind) s.group(undefined, () => behind(s.p));
  s.painted(people, things && (() => things(s.p)));
  also?.(s);
  s.sink(...sink);
} });

/** The same in the evenings of "Velvet Alibi", whose places come as sharp as they are drawn. */
export const talkAtNight = (people, place, view, also) => talk(people, place, { blur: 0, ...view }, { light: [1, 0.94, 0.9], also, sink: ['#1A0A18', 0.6] });
