// People in the distance, a little out of focus: each is drawn from a few traits, 1000 high, with the feet at [0, 0].
import { dice, line, ribbon, shape } from './curve.js';
import { skins } from './skins.js';

const parts = colour => colour.match(/[0-9a-f]{2}/gi).map(v => parseInt(v, 16));
const mix = (a, b, t) => '#' + parts(a).map((v, i) => Math.round(v + (parts(b)[i] - v) * t).toString(16).padStart(2, '0')).join('');
const dark = (colour, t = 0.35) => mix(colour, '#1E1436', t);
const light = (colour, t = 0.22) => mix(colour, '#FFF1DC', t);

/** Where the elbow and the hand are, from the shoulder outwards and down; `far` arms lie before the chest, and behind the back of who turns away. */
const arms = {
  hangs: [[20, 160], [14, 312]],
  pocket: [[44, 158], [2, 284]],
  hip: [[92, 132], [0, 224]],
  waves: [[92, -8], [78, -176]],
  'waves high': [[58, -136], [96, -292]],
  'waves low': [[76, 104], [128, -44]],
  pushes: [[48, -128], [22, -286]],
  points: [[96, -36], [214, -118]],
  round: [[104, 58], [196, 30]],
  holds: [[40, 146], [-48, 196], true],
  lifts: [[46, 138], [-34, 70], true],
  folds: [[44, 152], [-92, 142], true],
  mouth: [[34, 146], [-78, -14], true],
  heart: [[40, 144], [-58, 64], true],
};

const hems = { jacket: -455, coat: -300, long: -150, dress: -225 };

function legs(p, { trousers, hem, skin, stride }) {
  const tone = hem === 'dress' ? dark(skin.shade, 0.2) : trousers, foot = dark('#3A2A33', 0.3);
  for (const side of [-1, 1]) {
    const x = side * (40 + stride), ankle = side * (36 + stride * 1.8);
    p.path(ribbon([[x, -520], [x + side * 2, -280], [ankle, -24]], hem === 'dress' ? 52 : 84, t => 1 - 0.42 * t), side < 0 ? tone : dark(tone, 0.25));
    p.ellipse(ankle + side * 8, -12, 36, 15, foot);
  }
}

function trunk(p, { coat, hem, wide, sway, back }) {
  const w = wide, h = hems[hem], flare = { jacket: 96, coat: 112, long: 124, dress: 138 }[hem] * w, waist = hem === 'dress' ? 70 : 84;
  const outline = [[-30, -848], [-66 * w, -826], [-100 * w, -792], [-98 * w, -690], [-waist * w + sway, -600], [-94 * w + sway, -490], [-flare + sway, h, 'c'], [sway, h + 14], [flare + sway, h, 'c'], [94 * w + sway, -490], [waist * w + sway, -600], [98 * w, -690], [100 * w, -792], [66 * w, -826], [30, -848]];
  p.fill(outline, p.linear(-120, 0, 130, 0, [0, light(coat)], [0.4, coat], [1, dark(coat, 0.42)]));
  const fold = (points, width, tone = dark(coat, 0.4)) => p.brush(points, tone, width);
  fold([[-60 * w + sway, -560], [-72 * w + sway, -440], [-82 * w + sway, h + 10]], 14);
  fold([[44 * w + sway, -580], [62 * w + sway, -450], [70 * w + sway, h + 6]], 18, dark(coat, 0.55));
  if (back) fold([[sway, -640], [sway + 3, -520], [sway, h + 4]], 9);
  else if (hem !== 'dress') {
    p.path(line([[0, -800], [sway, -600], [sway + 6, h + 8]]), 'none', { stroke: dark(coat, 0.5), strokeWidth: 6 });
    for (const y of [-720, -640, -560]) p.ellipse(sway * (y + 800) / 200 - 16, y, 6, 6, light(coat, 0.5));
    p.fill([[-40, -842, 'c'], [0, -740, 'c'], [-56, -770, 'c'], [-70, -824, 'c']], light(coat, 0.3));
    p.fill([[40, -842, 'c'], [0, -740, 'c'], [56, -770, 'c'], [70, -824, 'c']], coat);
  } else p.brush([[-waist * w + sway, -604], [sway, -592], [waist * w + sway, -604]], dark(coat, 0.5), 13, () => 1);
  return outline;
}

/** The legs of somebody who sits and faces us: from the knees down, or crossed on the floor. */
function lap(p, { trousers, skin, hem, sits }) {
  if (sits === 'floor') {
    for (const side of [1, -1]) p.brush([[side * 44, -96], [side * 150, -58], [side * 60, -30], [-side * 56, -26]], side < 0 ? trousers : dark(trousers, 0.25), 78, t => 1 - 0.35 * t);
    for (const side of [-1, 1]) p.ellipse(side * 66, -22, 34, 17, dark('#3A2A33', 0.3));
    return;
  }
  const tone = hem === 'dress' ? dark(skin.shade, 0.2) : trousers;
  for (const side of [-1, 1]) {
    p.path(`M${side * 46} -262V-24`, 'none', { stroke: side < 0 ? tone : dark(tone, 0.25), strokeWidth: 58 });
    p.ellipse(side * 50, -12, 36, 16, dark('#3A2A33', 0.3));
    p.ellipse(side * 47, -270, 54, 42, light(trousers, side < 0 ? 0.12 : 0));
  }
}

/** A hand that is open, or closed around something. */
function hand(p, [x, y], angle, skin, isOpen) {
  p.group({ transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${angle.toFixed(0)})` }, () => {
    if (isOpen) p.path([[-15, -30, -24, -58], [-6, -34, -8, -70], [5, -34, 8, -68], [14, -28, 23, -54], [-12, -4, -36, -22]].map(([a, b, c, d]) => `M${a} ${b}L${c} ${d}`).join(''), 'none', { stroke: skin.base, strokeWidth: 11, strokeLinecap: 'round' });
    p.ellipse(0, -17, isOpen ? 20 : 22, 25, p.linear(-20, 0, 22, 0, [0, skin.light], [1, skin.shade]));
  });
}

/** Shoulder, elbow and hand of an arm. */
const joints = (side, name, { wide }) => [[0, 0], ...arms[name]].slice(0, 3).map(([x, y]) => [side * (76 * wide + x), y - 786]);

function arm(p, side, one, name) {
  const { coat, skin } = one, [from, e, h] = joints(side, name, one);
  const tone = side < 0 ? light(coat, 0.1) : dark(coat, 0.18), turn = Math.atan2(h[1] - e[1], h[0] - e[0]);
  if (name !== 'pocket') hand(p, h, turn * 180 / Math.PI + 90, skin, name.startsWith('waves'));
  const points = [from, [(from[0] + e[0]) / 2 + side * 6, (from[1] + e[1]) / 2], e, [(e[0] + h[0]) / 2, (e[1] + h[1]) / 2], h], profile = t => 1 - 0.36 * t;
  p.path(ribbon(points.map(([x, y]) => [x + side * 3, y + 6]), 66, profile), dark(coat, 0.5));
  p.ellipse(...from, 32, 32, tone);
  p.path(ribbon(points, 63, profile), tone);
  p.ellipse(...e, 24, 24, tone);
  p.brush([0.12, 0.4, 0.7].map(t => [from[0] + (e[0] - from[0]) * t - 15, from[1] + (e[1] - from[1]) * t]), light(coat, 0.3), 11);
}

/** What lies on a head. Each gets the hair's or the hat's colour, and whether we see its back. */
const cuts = {
  short: (p, c, back) => p.fill(back ? [[-54, -930], [-50, -980], [0, -1006], [50, -980], [54, -930], [44, -884], [0, -870], [-44, -884]] : [[-55, -926, 'c'], [-56, -974], [-10, -1008], [44, -990], [56, -926, 'c'], [44, -958], [0, -966], [-36, -954]], c),
  bald: (p, c, back) => p.fill(back ? [[-54, -936], [0, -918], [54, -936], [46, -880], [0, -868], [-46, -880]] : [[-55, -952], [-48, -930], [-50, -894], [-60, -910]], c),
  bob: (p, c, back) => p.fill(back ? [[-62, -900], [-58, -976], [0, -1010], [58, -976], [62, -900], [58, -852], [0, -842], [-58, -852]] : [[-60, -856], [-66, -930], [-44, -994], [0, -1010], [46, -992], [66, -930], [60, -856], [42, -868], [50, -940], [10, -968], [-40, -946], [-44, -868]], c),
  long: (p, c, back) => p.fill(back ? [[-64, -900], [-56, -980], [0, -1010], [56, -980], [64, -900], [70, -780], [30, -714], [-34, -720], [-70, -790]] : [[-72, -770], [-68, -920], [-44, -994], [0, -1010], [46, -992], [68, -920], [72, -770], [46, -790], [50, -940], [6, -970], [-42, -944], [-44, -790]], c),
  bun: (p, c, back) => { p.ellipse(2, -1014, 28, 25, dark(c, 0.15)); cuts.short(p, c, back); },
  curls: (p, c, back) => {
    for (let i = 0; i < 11; i++) { const a = Math.PI * (i / 10), r = 25 + i % 3 * 4; p.ellipse(-Math.cos(a) * 58, -934 - Math.sin(a) * 62, r, r, i % 2 ? c : dark(c, 0.12)); }
    if (back) p.ellipse(0, -932, 62, 66, c);
  },
  cap: (p, c) => {
    p.fill([[-58, -946], [-56, -996], [0, -1030], [56, -996], [58, -946]], p.linear(-58, 0, 58, 0, [0, light(c)], [1, dark(c, 0.3)]));
    p.brush([[-62, -950], [0, -940], [62, -950]], dark(c, 0.25), 28, () => 1);
    p.ellipse(0, -1034, 17, 16, light(c, 0.4));
  },
  flat: (p, c, back) => {
    p.fill([[-62, -958], [-64, -990], [-10, -1018], [52, -1006], [66, -968], [40, -952], [-30, -950]], p.linear(-60, 0, 60, 0, [0, light(c)], [1, dark(c, 0.35)]));
    if (!back) p.fill([[-60, -962], [0, -948], [60, -962], [54, -940], [0, -932], [-56, -942]], dark(c, 0.45));
  },
  hat: (p, c) => {
    p.fill([[-46, -962], [-42, -1020], [0, -1030], [42, -1020], [46, -962]], p.linear(-46, 0, 46, 0, [0, light(c)], [1, dark(c, 0.35)]));
    p.brush([[-46, -972], [0, -966], [46, -972]], dark(c, 0.6), 16, () => 1);
    p.ellipse(0, -960, 88, 15, dark(c, 0.15));
  },
  helmet: (p, c) => {
    p.fill([[-58, -950], [-50, -1004], [0, -1040], [50, -1004], [58, -950]], p.linear(-58, 0, 58, 0, [0, light(c, 0.5)], [0.5, c], [1, dark(c, 0.45)]));
    p.fill([[-92, -944, 'c'], [-50, -962], [50, -962], [92, -944, 'c'], [0, -922]], p.linear(-90, 0, 90, 0, [0, light(c, 0.4)], [1, dark(c, 0.4)]));
    p.fill([[-6, -1036], [0, -1084, 'c'], [40, -1030], [34, -990], [0, -1010]], '#C9404E');
  },
  souwester: (p, c, back) => {
    p.fill([[-60, -946], [-54, -1002], [0, -1024], [54, -1002], [60, -946]], p.linear(-60, 0, 60, 0, [0, light(c)], [1, dark(c, 0.35)]));
    p.fill(back ? [[-74, -950], [0, -966], [74, -950], [84, -868], [0, -836], [-84, -868]] : [[-84, -940], [-40, -966], [40, -966], [84, -940], [50, -946], [0, -952], [-50, -946]], dark(c, 0.15));
  },
  scarf: (p, c, back) => {
    if (back) p.fill([[-62, -910], [-56, -984], [0, -1010], [56, -984], [62, -910], [40, -850], [0, -800, 'c'], [-40, -850]], c);
    else p.path(shape([[-62, -870], [-66, -940], [-42, -996], [0, -1012], [42, -996], [66, -940], [62, -870], [26, -836], [0, -828], [-26, -836]]) + shape([[-42, -880], [-44, -930], [0, -966], [44, -930], [42, -880], [16, -858], [-16, -858]]), p.linear(-60, 0, 60, 0, [0, light(c)], [1, dark(c, 0.3)]), { fillRule: 'evenodd' });
  },
};

const hats = ['cap', 'flat', 'hat', 'scarf'];

function face(p, { skin, turn, feeling, beard, hair }) {
  const x = turn * 24, eye = dark(skin.line, 0.4);
  for (const side of [-1, 1]) p.ellipse(side * 50 - x * 0.3, -918, 9, 15, skin.shade);
  p.fill([[-50, -932], [-44, -974], [0, -992], [44, -974], [50, -932], [45, -892], [20 + x * 0.3, -862], [x * 0.3, -857], [-20 + x * 0.3, -862], [-45, -892]], p.linear(-50, 0, 50, 0, [0, skin.light], [0.5, skin.base], [1, skin.shade]));
  if (beard) p.fill([[-48, -918, 'c'], [-30 + x, -894], [x, -900], [30 + x, -894], [48, -918, 'c'], [42, -868], [x * 0.5, -840], [-42, -868]], hair);
  // From so far, a face is the shadow of its brows and nose, and a mouth.
  const isShut = feeling !== 'calm';
  for (const side of [-1, 1]) {
    const u = x + side * (20 - Math.abs(turn) * 3), arch = feeling === 'glad' ? -6 : 5;
    p.brush([[u - 12, -940], [u, -944], [u + 12, -940]], mix(skin.deep, hair, 0.6), 5);
    if (isShut) p.brush([[u - 9, -922], [u, -922 + arch], [u + 9, -922]], eye, 5.5);
    else p.ellipse(u, -923, 6, 5, eye);
    p.ellipse(u + side * 6, -902, 10, 6, mix(skin.base, skin.blush, 0.28));
  }
  p.brush([[x + 2 + turn * 6, -920], [x + 5 + turn * 9, -902], [x - 4 + turn * 5, -899]], skin.shade, 6);
  if (feeling === 'glad') {
    p.fill([[x - 16, -888], [x, -885], [x + 16, -888], [x + 8, -874], [x - 8, -874]], '#8E3444');
    p.brush([[x - 13, -885], [x, -882], [x + 13, -885]], '#FFF6EE', 5);
  } else p.brush([[x - 11, -881], [x, -880], [x + 11, -881]], mix(skin.deep, skin.blush, 0.4), 5.5);
}

/** What somebody has in the hands, at [x, y]. */
const things = {
  kettle: (p, x, y, c) => {
    p.path(`M${x - 34} ${y + 26}C${x - 30} ${y - 24} ${x + 30} ${y - 24} ${x + 34} ${y + 26}`, 'none', { stroke: '#2A2238', strokeWidth: 9 });
    p.path(`M${x + 40} ${y + 62}L${x + 82} ${y + 26}`, 'none', { stroke: dark(c, 0.2), strokeWidth: 17, strokeLinecap: 'round' });
    p.fill([[x - 50, y + 92], [x - 44, y + 40], [x, y + 18], [x + 44, y + 40], [x + 50, y + 92], [x, y + 102]], p.linear(x - 50, 0, x + 50, 0, [0, light(c, 0.5)], [0.4, c], [1, dark(c, 0.4)]));
    p.ellipse(x, y + 18, 10, 8, '#2A2238');
  },
  candle: (p, x, y) => {
    p.path(`M${x} ${y}V${y - 54}`, 'none', { stroke: '#F7EBD2', strokeWidth: 15 });
    // Whatever light falls on people, a flame keeps its own.
    p.glow(x, y - 84, 210, 210, 'rgb(255,190,100)', 0.6);
    p.glow(x, y - 84, 60, 64, 'rgb(255,226,150)', 0.9);
    p.fill([[x, y - 122, 'c'], [x + 14, y - 78], [x, y - 56], [x - 14, y - 78]], 'rgb(255,244,205)');
  },
  cabbage: (p, x, y) => {
    for (const [u, v] of [[-30, 14], [30, 14], [0, 26]]) p.ellipse(x + u, y + v, 34, 32, '#5F9458');
    p.ellipse(x, y, 42, 40, p.linear(x - 40, 0, x + 40, 0, [0, '#CFE6A4'], [1, '#7FAE68']));
    for (const side of [-1, 1]) p.brush([[x, y + 36], [x + side * 10, y], [x + side * 30, y - 20]], '#EEF6D2', 6);
  },
  pillow: (p, x, y, c) => {
    p.fill([[x - 128, y - 122, 'c'], [x, y - 138], [x + 128, y - 122, 'c'], [x + 114, y], [x + 128, y + 116, 'c'], [x, y + 130], [x - 128, y + 116, 'c'], [x - 114, y]], p.linear(x - 130, 0, x + 130, 0, [0, light(c, 0.45)], [0.5, c], [1, dark(c, 0.35)]));
    for (const [u, v] of [[-128, -122], [128, -122], [-128, 116], [128, 116]]) p.ellipse(x + u, y + v, 16, 16, '#F0C25C');
  },
  axe: (p, x, y) => {
    p.path(`M${x} ${y - 40}L${x + 16} ${y + 270}`, 'none', { stroke: '#B98A54', strokeWidth: 15, strokeLinecap: 'round' });
    p.fill([[x - 4, y + 222, 'c'], [x + 62, y + 204, 'c'], [x + 74, y + 246], [x + 66, y + 290, 'c'], [x, y + 268, 'c']], '#AEB6C6');
  },
  cup: (p, x, y, c) => {
    p.path(`M${x + 26} ${y - 34}q30 4 22 24q-6 14 -24 12`, 'none', { stroke: dark(c, 0.2), strokeWidth: 8 });
    p.path(`M${x - 30} ${y - 48}H${x + 30}L${x + 24} ${y + 12}H${x - 24}Z`, p.linear(x - 30, 0, x + 30, 0, [0, light(c, 0.5)], [1, dark(c, 0.2)]));
    for (const k of [-9, 9]) p.path(`M${x + k} ${y - 62}q-12 -18 0 -34t0 -34`, 'none', { stroke: '#FFF8EC', strokeWidth: 6, strokeLinecap: 'round', opacity: 0.5 });
  },
  mug: (p, x, y, c) => {
    for (const side of [-1, 1]) p.fill([[side * Math.abs(x) - 24, y - 70, 'c'], [side * Math.abs(x) + 24, y - 70, 'c'], [side * Math.abs(x) + 20, y - 14, 'c'], [side * Math.abs(x) - 20, y - 14, 'c']], c);
  },
  stick: (p, x, y) => {
    p.path(`M${x} ${y - 26}L${x + 26} -6`, 'none', { stroke: '#5A3A34', strokeWidth: 17, strokeLinecap: 'round' });
    p.path(`M${x - 34} ${y - 18}Q${x - 26} ${y - 46} ${x} ${y - 28}`, 'none', { stroke: '#7A5240', strokeWidth: 17, strokeLinecap: 'round' });
  },
  pike: (p, x, y) => {
    p.path(`M${x} ${y + 8}V-8M${x} ${y - 30}V-1440`, 'none', { stroke: '#A8744C', strokeWidth: 17, strokeLinecap: 'round' });
    p.fill([[x - 16, -1430, 'c'], [x - 20, -1500], [x, -1620, 'c'], [x + 20, -1500], [x + 16, -1430, 'c']], p.linear(x - 20, 0, x + 20, 0, [0, '#FFFFFF'], [1, '#8A90B0']));
    p.fill([[x + 14, -1440, 'c'], [x + 84, -1480, 'c'], [x + 74, -1420], [x + 84, -1360, 'c'], [x + 14, -1400, 'c']], '#B8BED4');
  },
  handbag: (p, x, y, c) => {
    p.path(`M${x - 40} ${y + 40}Q${x} ${y - 50} ${x + 40} ${y + 40}`, 'none', { stroke: dark(c), strokeWidth: 11 });
    p.fill([[x - 66, y + 36, 'c'], [x + 66, y + 36, 'c'], [x + 78, y + 130], [x + 60, y + 146, 'c'], [x - 60, y + 146, 'c'], [x - 78, y + 130]], p.linear(x - 70, 0, x + 70, 0, [0, light(c)], [1, dark(c)]));
    p.ellipse(x, y + 40, 14, 10, '#F0C25C');
  },
  handkerchief: (p, x, y) => p.fill([[x - 8, y - 30, 'c'], [x + 40, y - 66], [x + 92, y - 44, 'c'], [x + 70, y - 8], [x + 84, y + 26, 'c'], [x + 30, y + 8]], '#FFFDF6'),
};

/** A shawl over the shoulders, open before the chest. */
function cape(p, { shawl, wide, back }) {
  const w = wide, hem = back ? [[90 * w, -640], [0, -560], [-90 * w, -640]] : [[106 * w, -650], [72, -740], [30, -834, 'c'], [-30, -834, 'c'], [-72, -740], [-106 * w, -650]];
  p.fill([[-48, -856], [-110 * w, -812], [-142 * w, -700, 'c'], ...hem.reverse(), [142 * w, -700, 'c'], [110 * w, -812], [48, -856]], p.linear(-140, 0, 140, 0, [0, light(shawl)], [0.4, shawl], [1, dark(shawl, 0.4)]));
}

/**
 * Draws somebody: `turn` goes from -1, to the left, to 1; who shows the `back` has no face. Both hands do something of `arms`,
 * and `holds` lies between them, in the right one, or, if it's a pillow, under both arms. `rim` is the colour of a light behind them.
 * The old may `stoop`, by as much as their head comes down; on somebody's shoulders sits the child whom they `carry`.
 */
export function somebody(p, one) {
  const { skin, hair, cut, hat, back, tilt = 0, does: [left, right], holds, thing = '#C9504A', neckerchief, rim, shawl, stoop = 0, carry } = one;
  const isHidden = name => back && arms[name][2], embraces = holds === 'pillow';
  const hold = () => {
    if (!holds) return;
    const [x, y] = joints(1, right, one)[2], both = arms[left][2] && arms[right][2];
    things[holds](p, both ? 0 : x, y, thing);
  };
  const reach = isNow => {
    if (embraces && isNow(right)) hold();
    for (const [side, name] of [[-1, left], [1, right]]) if (isNow(name)) arm(p, side, one, name);
    if (!embraces && isNow(right)) hold();
  };
  const isCarried = one.sits === 'shoulders', isSeated = one.sits && !isCarried;
  if (!isCarried) p.ellipse(20, -6, 130, 20, '#1A1030', { opacity: 0.32 });
  if (isSeated) p.body.push(`<g transform="translate(0 ${one.sits === 'floor' ? 420 : 190})">`);
  reach(isHidden);
  if (!one.sits && one.hem !== 'long') legs(p, one);
  if (!one.sits && one.hem === 'long') for (const x of [-42, 42]) p.ellipse(x, -12, 34, 15, '#2A2036'), p.path(`M${x} -170V-20`, 'none', { stroke: dark(one.trousers, 0.2), strokeWidth: 44 });
  p.path('M0 -880V-822', 'none', { stroke: skin.shade, strokeWidth: 44 });
  if (!back && ['long', 'bob'].includes(cut) && hat !== 'scarf') cuts[cut](p, dark(hair, 0.35), true);
  const outline = trunk(p, one);
  if (rim) p.path(shape(outline), 'none', { stroke: p.linear(0, -842, 0, -640, [0, rim], [1, rim, 0]), strokeWidth: 7 });
  if (carry) {
    p.group({ transform: 'translate(0 -560) scale(0.62)' }, () => somebody(p, { ...carry, sits: 'shoulders' }));
    for (const side of [-1, 1]) p.path(`M${side * 62} -846Q${side * 74} -780 ${side * 58} -704`, 'none', { stroke: carry.trousers, strokeWidth: 40, strokeLinecap: 'round' });
  }
  if (shawl && back) cape(p, one);
  p.group({ transform: `rotate(${tilt} 0 -850) translate(0 -850) scale(1.12 1.03) translate(0 ${856 + stoop})` }, () => {
    if (back) {
      if (cut === 'bald') p.ellipse(0, -936, 52, 60, skin.base);
    } else face(p, one);
    if (hat !== 'scarf') {
      const shade = p.linear(-60, 0, 60, 0, [0, light(hair, 0.18)], [0.5, hair], [1, dark(hair, 0.3)]);
      cuts[cut](p, ['curls', 'bun'].includes(cut) ? hair : shade, back);
    }
    if (hat) cuts[hat](p, one.hatTone, back);
    if (rim && !hat) p.path('M-54 -950C-52 -1024 52 -1024 54 -950', 'none', { stroke: p.linear(0, -1010, 0, -950, [0, rim], [1, rim, 0]), strokeWidth: 7 });
  });
  if (neckerchief) {
    p.brush([[-52, -846], [0, -818], [52, -846]], neckerchief, 40, () => 1);
    if (!back) p.brush([[24, -830], [36, -770], [26, -690]], dark(neckerchief, 0.18), 40, t => 0.6 + 0.4 * t);
  }
  reach(name => !isHidden(name));
  if (shawl && !back) cape(p, one);
  if (isSeated) {
    p.body.push('</g>');
    if (!back) lap(p, one);
  }
}

const tones = {
  coats: ['#3F5E86', '#8C4A52', '#5B7A5E', '#B98848', '#6A5688', '#3E7C84', '#A3604A', '#54586E', '#C7A26A', '#7C3F60'],
  hairs: ['#2A1E2A', '#5A3826', '#8C5A34', '#C98F4E', '#B8B0B4', '#E4DDD6', '#8E3F2A', '#3C2A26'],
  hats: ['#C9504A', '#E0B04C', '#3E6E8C', '#4C4460', '#8FA88A', '#D9C7AC'],
};

/**
 * A crowd in rows, from the farthest on: each has its `y`, the people's `size`, and where groups of them stand, as [from, to, count].
 * With a `chair` to draw, they sit in it, or it's `free`; or all are `onFloor`. `children` is their share.
 * All else is what they may have: `does` lists pairs of arms, `holds` things; `turn` says where they look, from their x.
 */
export function crowd(p, rows, { seed = 1, does, holds, back = false, turn = () => 0, chair, free = 0.3, onFloor, children = 0.1, feelings = ['calm'], coats = tones.coats, hems: lengths = ['jacket', 'coat', 'coat', 'long', 'dress'], light: shine = [1, 1, 1], rim, dress = () => ({}) }) {
  const random = dice(seed), last = {};
  // Neighbours have nothing in common.
  const pick = (kind, list) => {
    const others = list.filter(one => !last[kind]?.includes(one)), from = others.length ? others : list, one = from[Math.floor(random() * from.length)];
    last[kind] = [one, last[kind]?.[0]];
    return one;
  };
  for (const { y, size, groups, light: far = shine } of rows) p.lit(far, () => {
    const people = groups.flatMap(([from, to, count]) => Array.from({ length: count }, (_, i) => from + (to - from) * (count > 1 ? i / (count - 1) : 0.5) + (chair ? 0 : (random() - 0.5) * 60 * size)));
    const order = people.map((x, i) => [x, chair ? y : y + (random() - 0.5) * 70 * size]).sort((a, b) => a[1] - b[1]);
    for (const [x, foot] of order) {
      const isChild = random() < children, hem = pick('hem', lengths), cut = hem === 'dress' ? pick('cut', ['bob', 'long', 'bun', 'curls']) : pick('cut', ['short', 'bald', 'bob', 'curls', 'short', 'long']);
      const one = {
        skin: pick('skin', Object.values(skins)), hair: pick('hair', tones.hairs), cut, hem, coat: pick('coat', coats), trousers: pick('trousers', ['#3A3A52', '#4A3A40', '#5A5664', '#2E4058']),
        hat: random() < 0.45 ? pick('hat', hem === 'dress' ? ['cap', 'scarf', 'hat'] : hats.slice(0, 3)) : undefined, hatTone: pick('hats', tones.hats), neckerchief: random() < 0.4 ? pick('hats', tones.hats) : undefined,
        beard: !isChild && hem !== 'dress' && ['short', 'bald'].includes(cut) && random() < 0.5, feeling: pick('feeling', feelings), does: pick('does', does), holds: holds && pick('holds', holds), thing: pick('thing', tones.hats),
        wide: 0.86 + random() * 0.36, sway: (random() - 0.5) * 26, stride: random() * 10, tilt: (random() - 0.5) * 14, turn: turn(x), back, rim, sits: chair ? 'chair' : onFloor ? 'floor' : undefined,
      };
      Object.assign(one, dress(one, random));
      if (!back) chair?.(x, foot, size);
      if (chair && random() < free) continue;
      const tall = size * (isChild ? 0.66 : 0.88 + random() * 0.2);
      p.group({ transform: `translate(${x.toFixed(0)} ${foot.toFixed(0)}) scale(${(tall * (random() < 0.5 ? -1 : 1)).toFixed(3)} ${tall.toFixed(3)}) skewX(${((random() - 0.5) * 7).toFixed(1)})` }, () => somebody(p, one));
      // From behind, the chair is nearer than who sits in it.
      if (back) chair?.(x, foot, size);
    }
  });
}
