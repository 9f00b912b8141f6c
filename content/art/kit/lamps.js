/** Where places of the evening have their lamps, brightest first: out of focus, each is a disc of light. */
const warm = '#FFD08A', white = '#FFE9BC';

export const lamps = {
  'ferry/dark.svg': [
    ...[[369, 504, 1.7], [551, 612, 1.3], [810, 534, 1.2]].map(lamp => [...lamp, warm]),
    ...[[638, 590], [692, 594], [737, 585], [776, 568], [840, 560], [905, 592], [982, 618], [1074, 635], [1183, 641]].map(([x, y]) => [x, y, 0.8, white]),
    ...[[452, 762], [508, 764], [590, 757], [640, 759], [700, 757], [772, 763]].map(([x, y]) => [x, y, 0.5, warm]),
  ],
  'crowd/backs.svg': [
    ...[[330, 565, 1.8], [1290, 565, 1.8]].map(lamp => [...lamp, warm]),
    ...[[628, 505], [872, 380], [1110, 462], [816, 632], [700, 590], [1010, 610], [520, 640]].map(([x, y]) => [x, y, 0.7, warm]),
  ],
};
