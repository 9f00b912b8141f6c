// Where places have their lamps, as [x, y, size, colour]: out of focus, each is a disc of light.
const warm = '#FFD08A', white = '#FFE9BC';
const all = (size, colour, ...points) => points.map(([x, y]) => [x, y, size, colour]);

/** Those that still shine about the mirror in the dressing booth. */
const mirror = all(0.9, white, [397, 190], [488, 190], [573, 190], [656, 190], [744, 190], [829, 190], [829, 262], [829, 331], [829, 471], [829, 540], [829, 678], [829, 749]);
/** The two lamps that stand on the quay at Saltmere. */
const quay = all(1.8, warm, [330, 565], [1290, 565]);

export const lamps = {
  'booth/bare.svg': mirror,
  'booth/hole.svg': mirror,
  'booth/quarter.svg': mirror,
  'carver/street.svg': [...all(1.7, warm, [1224, 490]), ...all(0.9, warm, [810, 880], [300, 560], [352, 500], [330, 760], [1330, 300], [1180, 420], [1130, 600])],
  'club/club.svg': [...all(1.5, warm, [518, 945], [1105, 945]), ...all(0.6, white, [691, 1132], [771, 1138], [843, 1138], [920, 1130], [980, 1118], [926, 738])],
  'crowd/backs.svg': [...quay, ...all(0.7, warm, [628, 505], [872, 380], [1110, 462], [816, 632], [700, 590], [1010, 610], [520, 640])],
  'ferry/dark.svg': [
    ...all(1.5, warm, [369, 504], [551, 612], [810, 534]),
    ...all(0.8, white, [638, 590], [692, 594], [737, 585], [776, 568], [840, 560], [905, 592], [982, 618], [1074, 635], [1183, 641]),
    ...all(0.5, warm, [452, 762], [508, 764], [590, 757], [640, 759], [700, 757], [772, 763]),
  ],
  'lighthouse/hill.svg': all(1.2, warm, [453, 954], [1186, 954], [607, 672], [690, 672]),
  'saltmere/night.svg': [...all(1.8, warm, [337, 380]), ...all(0.8, warm, [430, 560], [500, 630], [560, 540], [610, 680], [660, 600], [720, 700], [770, 620], [830, 700], [900, 690], [960, 640], [627, 877], [873, 853], [1195, 867])],
};
