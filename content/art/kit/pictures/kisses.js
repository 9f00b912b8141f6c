export const kisses = {
  // Beside the bellows, where there isn't much room.
  'church/kiss': { draw(s) {
    s.place('church/organ.svg', { zoom: 1.5, at: [810, 760], blur: 5, dark: 0.25 });
    s.painted('church/kiss');
    s.sink();
  } },

  // Under the only tree that doesn't hear a lie.
  'kiss/kiss': { light: [0.95, 0.9, 0.97], draw(s) {
    s.place('orchard/deaf_tree.svg', { zoom: 1.35, at: [760, 760], blur: 4, dark: 0.12 });
    s.painted('kiss/kiss');
    s.sink();
  } },
};
