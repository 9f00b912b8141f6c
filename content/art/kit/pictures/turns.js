import { cloth } from '../cloth.js';
import { dice } from '../curve.js';
import { talk } from '../talk.js';

/** The night train from its platform: an open door with the light of the car in it, and a window. */
function nightTrain(p) {
  const random = dice(9), arched = (x, w, y, h) => `M${x} ${y + h}V${y + 90}Q${x} ${y} ${x + 90} ${y}H${x + w - 90}Q${x + w} ${y} ${x + w} ${y + 90}V${y + h}Z`;
  p.path('M0 0H1620V1920H0Z', p.linear(0, 0, 0, 1700, [0, '#B03A50'], [0.5, '#7E2440'], [1, '#2A1434']));
  for (const x of [70, 250, 1000, 1570]) p.path(`M${x} 0V1920`, 'none', { stroke: '#4A1630', strokeWidth: 8, opacity: 0.6 });
  p.path('M0 70H1620V94H0ZM0 1090H1620V1116H0Z', '#E2AE48');
  p.path(arched(330, 620, 150, 1250), '#E2AE48'); p.path(arched(352, 576, 174, 1226), p.linear(0, 174, 0, 1400, [0, '#FFF0C0'], [0.6, '#FFCB7A'], [1, '#C87A48']));
  p.path('M352 174H470V1400H352ZM810 174H928V1400H810Z', '#8A4A40', { opacity: 0.4 });
  for (const x of [290, 976]) p.path(`M${x} 560V1040`, 'none', { stroke: '#FFE2A0', strokeWidth: 18, strokeLinecap: 'round' });
  p.path(arched(1080, 440, 230, 660), '#E2AE48'); p.path(arched(1102, 396, 254, 614), p.linear(0, 254, 0, 870, [0, '#FFE9B4'], [1, '#F0A860']));
  for (const x of [1102, 1408]) p.path(`M${x} 254H${x + 90}L${x + 60} 868H${x}Z`, '#C8485C', { opacity: 0.8 });
  p.glow(640, 700, 620, 800, '#FFD890', 0.4);
  for (let i = 0; i < 90; i++) { const r = 4 + random() * 8; p.ellipse(random() * 1620, random() * 1500, r, r, '#FFFFFF', { opacity: 0.5 + random() * 0.4 }); }
}

/** Two behind the tape recorder in Vivienne's cupboard, which has a warm lamp. */
const atRecorder = people => ({ light: [1, 0.9, 0.86], draw(s) {
  s.place('club/office.svg', { zoom: 1.7, at: [560, 700], blur: 6, dark: 0.55 });
  s.shine('breathes', 810, 1000, 760, 760, '#FFB868', 0.35);
  s.painted(people);
  s.sink('#1A0E24');
} });

export const turns = {
  // You have it out before he's noticed that you were holding his hand.
  'splinter/splinter': { light: [0.95, 0.93, 1], draw(s) {
    s.place('orchard/orchard.svg', { zoom: 1.35, at: [810, 640], blur: 4 });
    s.shine('breathes', 810, 1300, 760, 500, '#A9E4FF', 0.6);
    s.painted('splinter/splinter');
    s.sink('#101A3C', 0.7);
  } },

  // It's a strange thing to meet yourself when you've thought you were alone.
  'reel/reel': atRecorder('reel/reel'),
  // Vivienne reached past me and pulled out the plug.
  'reel/crowns': atRecorder('reel/crowns'),

  // She hugs you hard, smelling of cinnamon.
  'hug/hug': { draw(s) {
    s.place('crowd/backs.svg', { zoom: 1.35, at: [810, 700], blur: 4 });
    s.painted('hug/hug');
    s.sink();
  } },

  // They just hold on, like people testing a rope.
  'trust/trust': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.5, at: [900, 780], blur: 5 });
    s.painted('trust/trust');
    s.sink();
  } },

  // With her feet off both pedals, ringing.
  'downhill/downhill': { draw(s) {
    s.place('chairs/waiting.svg', { zoom: 1.75, at: [470, 960], blur: 4 });
    for (const [x, y, w] of [[610, 1520, 250], [1080, 1710, 290]]) s.p.ellipse(x, y, w, 26, '#2A2440', { opacity: 0.5, blur: 14 });
    s.painted('downhill/downhill');
    s.sink();
  } },

  // He pulls off the cloth.
  'unveiled/unveiled': { draw(s) {
    s.place('boathouse/open.svg', { zoom: 1.3, at: [860, 800], blur: 4 });
    s.shine('breathes', 960, 960, 560, 560, '#FFE9BC', 0.5);
    s.painted('unveiled/unveiled');
    s.sink();
  } },

  // She kneels, and you put it on.
  'sewing/crowned': talk('sewing/crowned', 'court/people.svg', { zoom: 1.5, at: [810, 860], blur: 6 }, { light: [1, 0.94, 0.92] }),

  // Then it fits.
  'sewing/reigns': talk('sewing/reigns', 'court/hall.svg', { zoom: 1.5, at: [810, 640], blur: 6 }, { light: [1, 0.94, 0.92] }),

  // She put in her fingers, and she stopped, and drew out a leaf. It was lit up from inside.
  'scar/leaf': talk('scar/leaf', 'cottage/parlour.svg', { zoom: 1.45, at: [640, 820], blur: 4, dark: 0.3 }, {
    light: [0.98, 0.9, 0.9], also: s => s.shine('breathes', 780, 790, 330, 330, '#A9F4FF', 0.5), sink: ['#1A0E20', 0.7] }),

  // He pushed it down with one finger until it was under.
  'club/drowned': talk('club/drowned', 'club/full.svg', { zoom: 1.5, at: [900, 860], blur: 6, dark: 0.25 }),

  // It stays there, and so do you.
  'tape/given': talk('tape/given', 'kitchen/night.svg', { zoom: 1.35, at: [700, 760], blur: 4 }, { light: [1, 0.9, 0.84], sink: ['#1A1024', 0.7] }),

  // There are three of you, on the bench on platform three.
  'linden/three': talk('linden/three', 'linden/left.svg', { zoom: 1.25, at: [972, 780], blur: 4 }, { light: [0.92, 0.9, 1] }),

  // On the piano sat a cat. She'd come in by the lavatory window.
  'club/ginger': talk('club/ginger', 'club/boxes.svg', { zoom: 1.3, at: [900, 760], blur: 5 }),
  // On the way I passed the piano, and put my hand on the lid, as you do with a horse.
  'club/piano_shut': talk('club/piano_shut', 'club/boxes.svg', { zoom: 1.3, at: [900, 760], blur: 5 }),
  // He'd brought a hat box with holes in it. She looked at him as if he were late.
  'club/slippers': talk('club/slippers', 'club/boxes.svg', { zoom: 1.3, at: [900, 760], blur: 5 }),

  // Then he sits down on the step of the train and unlaces his shoes.
  'linden/laces': { light: [0.96, 0.9, 0.98], draw(s) {
    s.ground(() => s.p.group({ blur: 4 }, () => nightTrain(s.p)));
    s.painted('linden/laces');
    s.sink();
  } },
};
