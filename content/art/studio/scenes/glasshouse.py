"""More moments of "The Glass Orchard", and of "Evenfall Express"."""
import numpy as np
from PIL import Image, ImageDraw, ImageFilter
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter1d
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, hairstyles, hats, holding, people, props, stances, tailor, weaves
from scenes.branches import before, in_lap, meets, trunk
from scenes.orchard import turf


def dry(human, ground):
    """Skirts of somebody who `kneels` at the water lie on the bank, and end before their knees."""
    fold, R = human.seated, human.R['root']
    end = human.folded(np.array([human.at['lowerleg01.L'], human.at['lowerleg01.R']])).mean(0) @ R[:, 2] + .5
    def seated(meshes):
        out = fold(meshes)
        for m in out:
            if m.layer.split('/')[-1] in ('hands', 'sleeve', 'cuff'): continue
            m.v = m.v - R[:, 2] * (np.clip(ground + 1.2 - m.v[:, 1:2], 0, 1) * .85 * np.maximum(m.v @ R[:, 2] - end, 0)[:, None])
        return out
    human.seated = seated


@scene('lamp/pond')
def pond(s):
    """On her knees by the pond. She holds her hand under water, as if it would come off."""
    her = s.heroine((-1.6, 0, 0), 74, 'sad')
    ground = g.floor(her)
    kneels(her)
    her.spine(bow=75)
    g.look(her, 56, 30, 4)
    R = her.R['root']
    dry(her, ground)
    g.arm(her, 'R', (her.at['root'] + R @ (-1., 0, 6.9)) * (1, 0, 1) + (0, ground + 1.2, 0), R @ (.1, -1, .35), R @ (-.5, .5, .6), (.4, -.4, -.6))
    g.relaxed(her, 'R', 1., 2)
    lies(her, 'L', her.folded(her.v[g.vertex('knee.L')][None])[0] + R @ np.array([0, .3, -.1]), R @ (-.3, -.5, 1), (0, 1, .5), (.8, -.6, .1))
    shoes(s, her, '#4a3226')
    s.view(at=her.at['wrist.R'], scale=126, place=(856, 1085), rise=8)
    lit(s, (-.5, .6, .5), (.74, .8, 1.05), (.75, .4, -.5), (1.5, 1.6, 2.3), (.36, .38, .62), seen=True)


def spreads(s, her, high=.16):
    """Hair of who lies on the ground is spread on it, instead of falling into it."""
    grows = s.hair
    def hair(*which):
        out = grows(*which)
        for m in out:
            under = np.maximum(high - m.v[:, 1], 0)
            way = m.v - her.at['head'] + her.R['head'][:, 1] * 2.2 + (0, 0, 1.3)
            way = way * (1, 0, 1) / np.maximum(np.linalg.norm(way * (1, 0, 1), axis=1, keepdims=True), .1)
            m.v = m.v + way * under[:, None] * .9 + np.c_[0 * under, under * .97, 0 * under]
            m.tangent = np.where(under[:, None] > 0, way, m.tangent)
        return out
    s.hair = hair


@scene('lamp/stars')
def stars(s):
    """She lies on her back in the grass, and looks up through the trees; he's asleep beside her, with his face to her."""
    her = s.heroine((0, 0, 0), 0, 'surprised', gaze=(16, 5))
    her.hangs = 1
    him = s.person('rowan', (0, 0, 0), 0, lids=1., mouth=.25)
    for who, at, turned, face in ((her, (0, 0, 1.2), 10, 26), (him, (2.6, 0, -3.), -6, 64)):
        who.local['root'] = turn((0, 1, 0), turned) @ turn((0, 0, 1), 5) @ np.stack([(0, 0, -1), (-1, 0, 0), (0, 1, 0)], 1)
        who.bend()
        who.move = who.move + np.array(at, float) - who.at['root']
        who.bend()
        who.move = who.move - (0, who.v[g._SKIN[g.TRUNK[g._SKIN] > .8], 1].min() + .25, 0)                    # their backs are on the ground
        lies_down(who)
        who.spine(bow=-2)
        g.heads(who, turn((1, 0, 0), face) @ turn((0, 0, 1), -12) @ who.R['root'])
        who.looks_up = who.is_shod = True
    g.touch(her, 'R', her, 'belly', fingers=her.R['root'] @ (1, .1, 0))
    for who, side, m in (her, 'L', 1), (him, 'L', 1), (him, 'R', -1):
        R = who.R['root']
        g.arm(who, side, who.at['upperarm01.' + side] + R @ np.array([.7 * m, -4.4, -.2]), R @ (0, -1, 0), R @ (0, 0, 1), (1, 0, 0))
    spreads(s, her)
    x, z = her.at['head'][0], her.at['head'][2]
    turf(s, 0, (her, him), [], 18000, (x - 5, x + 12, -12, z + 6), (x - 8, x + 16, -12, z + 9))
    s.view(at=(x, 0, z), scale=146, place=(550, 1225), turn=-14, rise=22)
    lit(s, (-.3, .8, .4), (.78, .84, 1.08), (.75, .4, -.5), (1.4, 1.5, 2.3), (.4, .42, .66), seen=True)


@scene('lamp/listener')
def listener(s):
    """He sits at the rail, in his shirt, and she next to him, in his coat."""
    her = s.heroine((-2.5, 0, .2), 14, 'sad')
    him = s.person('listener', (2.3, 0, 0), -14, 'sad')
    her.hangs, ground = 1, g.floor(him)
    for who in (him, her): sits(who, 4.2)
    her.spine(bow=9, twist=14)
    him.spine(bow=17, twist=-12)
    meets(her, him, -20)
    meets(him, her, 22)
    stances.folded(him, 'R', .1)
    in_lap(her, 'R')
    in_lap(her, 'L', -.2)
    seat = np.array([0, ground, him.at['root'][2]])
    s.add(props.box(seat + (0, 3.95, -.2), np.eye(3), (16, .35, 3.2), '#7a4a3a', p.WET, soft=.08, shine=.2))
    near(s, 138, 500, rise=5)
    lit(s, (.6, .5, .5), (.78, .78, 1.1), (-.75, .4, -.5), (1.8, 1.2, .8), (.36, .36, .6), seen=True)


@scene('lamp/names')
def names(s):
    """He watches the water, and holds on to himself."""
    him = s.person('listener', (0, 0, 0), 36, 'sad')
    him.spine(bow=16)
    g.look(him, 48, 18, 6)
    stances.folded(him, 'R')
    g.lay(him, 'R', 'upperarm.L', (1, .35, -.2), wish=(.5, -1, .3), shift=(-.45, .35, .1), ease=.3, yaw=15, most=(62, 60, 35), spread=0)          # it closes round the arm, and doesn't reach past it
    near(s, 200, 520, x=875)
    lit(s, (.6, .5, .5), (.86, .86, 1.2), (-.75, .4, -.5), (1.8, 1.2, .8), (.36, .36, .6), seen=True)


@scene('ink/label')
def label(s):
    """She stands on the velvet, and turns it round. It's green ink."""
    her = slender_heroine(s, (-1.4, 0, 0), 168, 'surprised')
    s.is_from_behind, her.hangs = True, 0
    g.look(her, 160, -22, -4)
    at = her.at['head'] + np.array([2.3, 2.9, -1.6])
    F = frame((1, -.16, .1), (.16, 1, .05))
    write = lambda pen, wide, tall: holding.handwriting(pen, wide, tall, .3, .86, 3, '#1f8a5c', 5, .14, .84, .7)
    s.add(*holding.leaf(at, F, (2.3, 1.45), holding.picture((2.3, 1.45), write, '#eadcc0'), .06))
    holding.holds(her, 'R', at, F, (2.3, 1.45, .03))
    rests(her, 'L')
    s.view(at=at, scale=235, place=(850, 620), rise=-4)
    hole, handle = at + F @ np.array([-1., .1, .03]), spot(s, 585, 318, -.5)
    s.add(props.tube(make_interp_spline(range(4), np.array([hole - F[:, 2] * .1, hole + F[:, 2] * .1, (hole + handle) / 2 + (-.12, .05, .25), handle]), k=2)(np.linspace(0, 3, 40)), .032, '#d8c49a'), props.lathe([(.06, 0), (.12, 0), (.12, .015), (.06, .015)], (hole, F[:, [0, 2, 1]] * (1, 1, -1)), '#b8404a', p.WET))
    lit(s, (-.3, .6, .7), (1.45, 1.08, .7), (.8, .4, -.5), (1.3, .8, .6), (.4, .32, .44), seen=True)


@scene('ink/monday')
def monday(s):
    """Monday has a ring round it."""
    her = s.heroine((-1.6, 0, 0), 152, 'sad')
    s.is_from_behind, her.hangs = True, 0
    her.spine(bow=6)
    g.look(her, 138, 6, 4)
    near(s, 205, 640, x=590)
    points(her, 'R', spot(s, 985, 690, -1.6), (.5, .75, -.45), (.2, .4, .9))
    rests(her, 'L')
    lit(s, (-.3, .8, .5), (1.5, 1.12, .74), (.75, .4, -.5), (.9, .9, 1.6), (.38, .32, .44), seen=True)


def petals(at, F, size, color, count=5):
    """A small flower, that was pressed by a coat."""
    out = []
    for k in range(count):
        G = F @ turn((0, 0, 1), k * 360 / count + 15 * np.sin(k * 2.3))
        a = np.linspace(0, np.pi, 14)
        out.append(props.lathe(np.c_[np.sin(a) * .34 + .001, np.cos(a) * .5], (at + G @ np.array([0, .42, .06 * (k % 2)]) * size, G), color, shape=lambda x, t: x * (1, 1, .16) * size, grain=14))
    return out + [props.tube([at + F[:, 2] * k * size for k in (.04, .14, .2)], np.array([.14, .12, .01]) * size, '#d8a040')]


def violets(at, F, wide=2.1):
    """In tissue paper that has gone brown, after sixty years."""
    n, rng = 90, np.random.default_rng(5)
    u, v = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, n), indexing='ij')
    y = .42 * np.abs(u) ** 2.2 + .25 * np.abs(v) ** 3
    for k in range(26):                                                       # creases
        a, b, c = rng.uniform(0, np.pi), rng.uniform(-1, 1), rng.uniform(.5, 1.4)
        y = y + .05 * c * np.abs(((u * np.cos(a) + v * np.sin(a) - b) * 2.4 + 1) % 2 - 1) * rng.choice([-1, 1])
    q = np.stack([u * wide / 2 * (1 - .1 * v ** 2), y * .8, v * wide * .4 * (1 - .12 * u ** 2)], -1).reshape(-1, 3)
    m = p.Mesh(q @ F.T + at, props.grid(n, n, False), '#c8a67c', p.CLOTH, 'props', sheen=.2)
    if (m.normals @ F[:, 1]).mean() < 0: m.f = m.f[:, ::-1]
    out = [m, p.Mesh(m.v - m.normals * .015, m.f[:, ::-1], '#b08c64', p.CLOTH, 'props')]
    for k, (x, y, z, lean) in enumerate(((-.62, .42, -.1, -30), (-.32, .62, -.16, 6), (0, .5, -.06, 26), (-.46, .3, .22, -14), (-.1, .34, .24, 18), (.2, .7, -.2, 30))):
        head, foot = at + F @ np.array([x, y, z]), at + F @ np.array([.82 + .06 * (k % 3), .2 + .04 * k, .02 + .05 * (k % 2)])
        bend = np.linspace(0, 1, 16)[:, None]
        out += [props.tube(foot + (head - foot) * bend + F[:, 1] * .12 * np.sin(bend * np.pi) - F[:, 2] * .1 * bend, .015, '#77744a'),
                *petals(head, F @ turn((1, 0, 0), -34) @ turn((0, 1, 0), lean), .21, ('#6f5a9a', '#5f4a8c', '#7d68a4')[k % 3])]
    out.append(props.tube([at + F @ np.array([.48 + .03 * np.cos(a), .39 + .2 * np.sin(a), .03 + .2 * np.cos(a)]) for a in np.linspace(0, 2 * np.pi, 30)], .022, '#8a4a5c'))
    return out


@scene('violets/violets')
def flowers(s):
    """They hadn't got any. He had to go right round to the other side."""
    emil = s.person('emil', (2.5, 0, 0), -62, 'happy')
    hana = s.person('hana', (-3.5, 0, -.9), 74, 'sad')
    emil.spine(bow=5)
    at = np.array([.25, 4.1, 2.2])
    s.add(*violets(at, np.eye(3)))
    lies(emil, 'L', at + (.1, -.2, 0), (-1, -.08, .1), (0, -1, -.1), (.5, -1, 0), .6)
    rests(emil, 'R')
    g.arm(hana, 'R', at + (-1.62, 1.4, .1), (.85, -.48, -.1), (.3, .85, .45), (.7, -.8, 0))
    g.relaxed(hana, 'R', .8, 1)
    rests(hana, 'L')
    s.view(at=at, scale=330, place=(790, 700), rise=16)
    lit(s, (-.5, .65, .5), (1.35, 1.06, .76), (.75, .4, -.5), (.8, 1., 2.), (.38, .4, .62), seen=True)


def punch(at, F, size=1.):
    """It bites little houses out of tickets. `F`: along its handles, aside, and across."""
    x = lambda a, b, c=0.: at + F @ np.array([a, b, c]) * size
    steel, out = dict(kind=p.METAL, shine=.9, gloss=30), []
    def arm(r, *q):
        path = make_interp_spline(range(len(q)), np.array(q), k=2)(np.linspace(0, len(q) - 1, 70))
        end = np.minimum(np.linspace(0, 1, 70), np.linspace(1, 0, 70)) * 12
        out.append(props.tube([x(*k) for k in path], np.interp(np.linspace(0, 1, 70), [0, .3, .45, 1], r) * np.sqrt(np.clip(1 - (1 - end) ** 2, .002, 1) * (end < 1) + (end >= 1)) * size, '#e6e2f2', sides=20, **steel))
    for m in (-1, 1): arm((.075, .09, .1, .12), *((a, m * b) for a, b in ((-1.2, .26), (-1., .17), (-.5, .23), (.1, .2), (.6, .12), (.88, 0), (1.05, -.13), (1.3, -.15), (1.58, -.1))))
    return out + [props.tube([x(.86, 0, k) for k in (-.18, -.17, .17, .18)], np.array([.01, .1, .1, .01]) * size, '#e3b04b', **steel)]


@scene('violets/cap')
def cap(s):
    """It's a bit big for her. She gets the punch, too, and her fingers are closed over it."""
    s.hat = hats.HATS['hana_cap']
    her = s.heroine((1.7, 0, -.2), -24, 'happy')
    hana = s.person('hana', (-2.5, 0, .2), 72, 'happy')
    g.look(her, -44, 8, 6)
    hana.spine(bow=6)
    g.look(hana, 64, 4, -4)
    at = np.array([-.2, 3.9, 2.7])
    up = unit((-.1, 1, .1))
    s.add(*punch(at, frame(up, (1, 0, .3)), 1.15))
    g.grip(her, 'R', g.Rod(at + up, at - up, .2), at, (-.8, 0, .7), wish=(.5, -1, -.2))
    g.touch(hana, 'R', her, 'handback.R')
    g.touch(hana, 'L', her, 'wrist.R')
    rests(her, 'L')
    near(s, 192, 530)
    lit(s, (-.5, .65, .5), (1.35, 1.06, .76), (.75, .4, -.5), (.8, 1., 2.), (.38, .4, .62), seen=True)


def plum_tree():
    """What the sun throws through a small tree of glass: a picture of its colours, 1 being plain light."""
    picture = Image.new('RGB', (512, 512), '#808080')
    pen, rng = ImageDraw.Draw(picture), np.random.default_rng(6)
    at = lambda x, y: (256 + x * 150, 440 - y * 190)
    for a, b, wide in (((-.04, -.25), (.02, .55), 16), ((.02, .5), (-.4, 1.), 12), ((.02, .5), (.45, 1.), 12), ((.02, .5), (.05, 1.3), 10), ((.02, .45), (.7, .8), 8), ((.02, .45), (-.65, .7), 8)): pen.line([at(*a), at(*b)], fill='#2a3c8c', width=wide * 2)
    for i in range(90):
        x, y = rng.normal(0, .36), 1.15 + rng.normal(0, .2)
        a, long = rng.uniform(0, np.pi), rng.uniform(20, 34)
        u, v = at(x, y)
        c, d = np.cos(a) * long, np.sin(a) * long
        pen.polygon([(u + c, v + d), (u - d * .5, v + c * .5), (u - c, v - d), (u + d * .5, v - c * .5)], fill=('#4ac8c8', '#e0609a', '#8a6ae0', '#5ac88a', '#f0a050')[i % 5])
    for x, y in ((.2, .9), (-.35, .75), (.5, .55), (0, 1.25), (-.6, .5), (.75, .95), (-.15, .6), (.35, 1.3), (-.45, 1.1)):
        u, v = at(x, y - .2)
        pen.ellipse((u - 20, v - 22, u + 20, v + 22), fill='#6a1ab0')
    return 1 + .72 * (p.linear(np.asarray(picture.filter(ImageFilter.GaussianBlur(2))) / 255.) / p.linear('#808080') - 1)


def stained(human, s, at, size):
    """Colours that fall on what somebody wears, about a point of the picture."""
    before, light = human.seated, plum_tree()
    def seated(meshes):
        for m in before(meshes):
            q = (s.camera.project(m.v)[:, :2] - at) / size + .5
            inside = ((q > 0) & (q < 1)).all(1)
            k = (np.clip(q, 0, .999) * 512).astype(int)
            m.color = np.where(inside[:, None], m.color * light[k[:, 1], k[:, 0]], m.color)
        return meshes
    human.seated = seated


def stones(at, out, color='#a29cae'):
    """The garden's old wall, through a place; `out` is where it looks."""
    rng, F = np.random.default_rng(11), np.stack([np.cross((0, 1, 0), out), (0, 1, 0), out], 1)
    wall, y = [props.box(at + F @ np.array([0, 0, -.82]), F, (50, 34, 1), '#6c6680', grain=20)], -13.
    while y < 13:
        x, high = -27 + rng.uniform(0, 2), rng.uniform(1.5, 2.5)
        while x < 13:
            wide = rng.uniform(2., 4.6)
            m = props.box(at + F @ np.array([x + wide / 2, y + high / 2, -.5 + rng.uniform(-.06, 0)]), F @ turn((0, 0, 1), rng.uniform(-1.6, 1.6)), (wide - .07, high - .07, .9), '#ffffff', soft=.13, grain=30)
            lump = .05 * np.sin(m.v @ F[:, 0] * 2.1 + y) * np.sin(m.v[:, 1] * 2.7 + x)
            m.v = m.v + lump[:, None] * F[:, 2] - .05 * F[:, 2]
            m.color = np.tile(p.linear(color) * rng.uniform(.74, 1.14) * rng.uniform(.95, 1.05, 3), (len(m.v), 1))
            wall.append(m)
            x += wide
        y += high
    return wall


def at_wall(s):
    """He has laid his forehead against it. One sees his back, and a hand that holds on to the stones."""
    him = s.person('rowan', (0, 0, 0), 160, 'sad', lids=1.)
    him.looks_up = True                                                       # his face stays at the wall
    him.spine(bow=22)
    for side in 'LR': him.shoulder(side, up=8)
    g.look(him, 164, 34, -5)
    near(s, 152, 440, x=845, rise=2)
    out = unit((-.28, 0, .96))
    skin = him.v[g._SKIN[g.HEAD[g._SKIN] > .9]]
    at = skin[(skin @ out).argmin()]
    s.add(*stones(at, out))
    lies(him, 'L', at + np.cross((0, 1, 0), out) * -2.6 + (0, .3, 0), (.1, 1, 0), out, (1, -.8, 0), .5)
    rests(him, 'R')
    return him


@scene('bread/dawn')
def dawn(s):
    at_wall(s)
    lit(s, (-.5, .7, .4), (.62, .7, .95), (-.7, .4, -.5), (.9, .95, 1.2), (.44, .46, .66), seen=True)


@scene('bread/wall')
def wall(s):
    """The sun has come up. He's got a plum tree on one shoulder, and doesn't know it."""
    stained(at_wall(s), s, (715, 850), 900)
    lit(s, (-.35, .6, .6), (1.15, .95, .72), (-.7, .4, -.5), (2., 1.5, .9), (.46, .44, .56), seen=True)


def brush(at, up):
    """A shaving brush, of the finest badger. Or near one."""
    handle = make_interp_spline(range(6), [(.14, -.75), (.2, -.62), (.15, -.3), (.22, 0), (.17, .12), (.2, .2)], k=2)(np.linspace(0, 5, 40))
    F, rng = frame(up, (1, 0, .2))[:, [1, 0, 2]], np.random.default_rng(2)
    out = [props.lathe(np.r_[[(.005, -.76)], handle, [(.005, .2)]], (at, F), '#7a3a2c', p.WET, shine=.5)]
    hair = make_interp_spline(range(7), [(.15, .16), (.2, .35), (.27, .58), (.32, .78), (.27, .95), (.13, 1.04), (.005, 1.06)], k=2)(np.linspace(0, 6, 70))
    def tuft(x, t): return x * (1 + .035 * np.sin(t * 23) * np.sin(x[..., 1] * 4) + .02 * np.sin(t * 61 + 1))[..., None] ** np.array([1, 0, 1])
    out.append(props.lathe(hair, (at, F), '#efe6d4', sides=160, shape=tuft))
    def badgers(m, strand=0):
        """Pale below, with a dark band, and white at its ends."""
        x, y, z = ((m.v - at) @ F).T
        y = y + .025 * np.sin(np.arctan2(z, x) * 37 + strand)
        band = np.exp(-((y - .58) / .16) ** 4)[:, None]
        m.color = (p.linear('#efe4cc') * (1 - band) + p.linear('#54423a') * band) * (.93 + .09 * np.sin(np.arctan2(z, x) * 53))[:, None]
        return m
    badgers(out[1])
    for k in range(150):                                                            # some stand out of it
        a, far = rng.uniform(0, 2 * np.pi), rng.uniform(.5, 1.04)
        q = lambda wide, high: at + F @ np.array([np.cos(a) * wide, high, np.sin(a) * wide])
        out.append(badgers(props.tube([q(.17 * far, .25), q(.29 * far, .62), q(.345 * far, 1.04 - .16 * far ** 4)], [.008, .01, .004], '#efe6d4', sides=5), k))
    return out


@scene('splinter/whisper')
def whisper(s):
    """He tells the old ones something that isn't so, very quietly, with a hand beside his mouth, into a knot in the bark. He has the brush in the other one."""
    him = s.person('rowan', (0, 0, 0), 58, 'sad', mouth=.2)
    him.spine(bow=16, lean=-3)
    g.look(him, 52, 4, 5)
    him.gaze, him.looks_up = (14, -4), True
    lips = him.v[g.MOUTH]
    s.view(at=lips * (1, 1, 0), scale=176, place=(1044, 742))
    opens(s)
    R, up = him.R['root'], unit((-.2, 1, .1))
    at = him.at['root'] + R @ np.array([-1.2, 4.3, 3.2])
    s.add(*brush(at, up))
    g.grip(him, 'R', g.Rod(at + up * .2, at - up * .8, .17), at - up * .35, R @ (-.9, 0, .3), wish=(.2, -1, -.3))
    H = him.R['head']
    lips = him.v[g.MOUTH]
    g.arm(him, 'L', lips + H @ np.array([.75, -1.25, .55]), H @ (-.1, 1, .25), H @ (.9, .05, -.4), (.5, -1, .2))
    g.relaxed(him, 'L', .9, -1, thumb=(6, 10, 10))
    lit(s, (-.5, .65, .55), (1.2, 1.04, .84), (.7, .4, -.5), (1.1, 1.4, 1.5), (.5, .5, .58), seen=True)


# Rowan's father, who had the garden before him.
people.Person('alder', dict(sex=1, age=58, muscle=.5, weight=.5), {'head-scale-horiz-less': .4, 'head-oval': .4, 'neck-scale-horiz-less': .4, 'r-ear-wing-out': .6, 'nose-volume-potato': .3, **people.eyes(.5, -.35)},
              dict(skin='#e6b294', flush='#d8705a', deep='#a4664e', lips='#bc786a', iris=('#263c2c', '#6b8f5c', '#b8c88c'), lashes=.3, liner=.45, lash='#5a3a2c', freckles=110, warmth=1.1,
                   brow=dict(color='#b08468', thick=1.4, up=0, slant=-.1, hair=1.1)), eyes=(1.42, 1.45, 1.22), nose=(.9, .86, .95), smile=.03)


@costumes.outfit('alder')
def alder(o):
    tailor.trousers(o, '#4c4a44')
    linen = weaves.stripes('#ffffff', '#8fa6b8', .12, .3)
    s = tailor.shirt(o, '#e6e9ea', sleeve=tailor.ROLLED, open_=.4, weave=linen, collar_=False, folds=.08)
    tailor.waistcoat(o, '#5e6b48', closes=2., weave=weaves.tweed(('#a8ac78', '#34402c')), button='#3c2c22', size=.07)
    tailor.shirt_collar(o, s, '#e6e9ea', .4, weave=linen, lift=(.03, .18))


@hairstyles.style('alder', shade='#8a6450', thin=.5, beard=('#a0705a', .5))
def rusty(head, rng, id):
    return hairstyles.crop(head, rng, '#b4795a', .9, .3, .3, way=(.7, .5, -.4), tousle=.2, curl=.05, waves=1., gravity=.25, cling=.85, clump=.65, locks=170, look=dict(tip=.4)) + [hairstyles.beard(head, rng, '#b88a70', .16)]


def bound(s, who):
    """Both wrists are tied together, in front."""
    wrists = [who.at['wrist.' + k] + unit(who.at['lowerarm01.' + k] - who.at['wrist.' + k]) * .2 for k in 'RL']
    mid, across = (wrists[0] + wrists[1]) / 2, unit(wrists[1] - wrists[0])
    along = unit(who.at['lowerarm01.R'] + who.at['lowerarm01.L'] - 2 * mid)
    along = unit(along - (along @ across) * across)
    close, far = (np.linalg.norm(who.at[b + 'L'] - who.at[b + 'R']) / 2 for b in ('wrist.', 'lowerarm01.'))
    half, turns, out = lambda k: close + .2 + (far - close) * (k + .2) / 2.6, np.linspace(0, 2 * np.pi, 50), np.cross(along, across)
    for k in (-.26, -.08, .1): s.add(*props.rope([mid + along * (k + .05 * np.sin(a + k * 9)) + across * half(k) * np.cos(a) + out * .5 * np.sin(a) * (.55 + .45 * abs(np.cos(a))) for a in turns], .085, '#c8a26a'))
    for k in (-.09, .09): s.add(*props.rope([mid + along * (.36 * np.cos(a) - .08) + across * (k + .04 * np.sin(a)) + out * .38 * np.sin(a) for a in turns], .08, '#b8925c'))


@scene('cat/seat')
def seat(s):
    """She has drawn up her feet, and looks very small. It isn't the nice laugh."""
    her = s.heroine((0, 0, 0), 4, 'sad', mouth=.75)
    sits(her, None, 138, 150)
    her.spine(bow=12)
    g.look(her, 10, 6, -8)
    knee = her.folded((her.at['lowerleg01.L'] + her.at['lowerleg01.R'])[None] / 2)[0]
    for side, k in (('R', -1), ('L', 1)): lies(her, side, knee + (k * .55, -.55, .75), (-k, -.1, .15), (0, .25, 1), (1, -.6, 0), 1.2)
    shoes(s, her, '#4a3226')
    s.view(at=her.at['root'], scale=37, place=(810, 1000), distance=60)
    lit(s, (-.5, .5, .6), (1.4, 1.02, .66), (.75, .4, -.5), (1.1, .8, 1.9), (.36, .3, .5), seen=True)


def in_bonds(s, alder, up, forth):
    """His wrists are tied together, and his hat hangs from his hands by its brim, which is so far above his hips and before them."""
    R = alder.R['root']
    at, out, down = alder.at['root'] + R @ np.array([0, up, forth]), R @ unit((0, .45, 1)), R @ unit((0, -1, .45))
    felt = props.hat(at + down * 1.42, out, R[:, 0], '#8a7856', '#4a3a34')
    for side, m in (('R', -1), ('L', 1)): closes(alder, side, g.Solid(*felt), at + R @ np.array([.33 * m, 0, 0]) + down * .1, down - R[:, 0] * m * .1, out + R[:, 0] * m * .5, (.9, -.8, 0))
    s.add(*felt)
    bound(s, alder)


@scene('scar/hat')
def tied(s):
    """They had tied his hands in front. "Will it hurt?" he asked her, under the big tree."""
    alder = s.person('alder', (2.5, 0, -.3), -64, 'sad', mouth=.35)
    sable = s.person('sable_near', (-2.7, 0, .1), 48, 'sad')
    alder.spine(bow=9, lean=-3)
    sable.spine(bow=4)
    near(s, 140, 470, rise=4)
    R = alder.R['root']
    at = before(alder, 0, 2.1, 3.6)
    hands = [g.arm(alder, side, at + R @ np.array([.24 * m, .12, -.75]), R @ unit((-.06 * m, -.3, 1)), R @ np.array([m, .1, 0]), (.5, -1, -.2)) for side, m in (('L', 1), ('R', -1))]
    for side in 'LR': g.relaxed(alder, side, 1.7, -2, thumb=(14, 12, 12))
    s.add(*props.hat(at + R @ np.array([-.12, -1.35, .25]), R[:, 0], R @ unit((0, -.2, 1)), '#8a7856', '#4a3a34'))          # its brim is between them
    bound(s, alder)
    meets(alder, sable, 20)
    meets(sable, alder, -20)
    rests(sable, 'L', 'R')
    sable.wind = sable.R['root'] @ (.3, 0, -1.2)
    s.add(trunk((5.2, 0, -7.5), 3.6))
    lit(s, (-.4, .7, .5), (.92, .94, 1.04), (.75, .3, -.5), (.9, 1., 1.3), (.5, .52, .62), seen=True)


@scene('scar/alder')
def believed(s):
    """Seen by the one that kept quiet, from above: he looks up, and listens, and she doesn't look at him."""
    alder = s.person('alder', (-1.5, 0, .6), 10, 'neutral', gaze=(0, 2))
    sable = s.person('sable', (2.5, 0, -.4), 24, 'sad')
    g.look(alder, 8, -61, -4)
    alder.spine(bow=-6)
    in_bonds(s, alder, .2, 3.2)
    g.look(sable, 30, -22, 8)
    behind_back(sable, 'R')
    stances.act(sable, 'L', 'breast')
    shoes(s, alder, '#4a3a34')
    shoes(s, sable, '#5e1830')
    s.view(at=alder.at['head'] * (0, 1, 1) + (.2, 0, 0), scale=136, place=(810, 390), distance=20, rise=48)
    lit(s, (-.4, .7, .5), (.86, .9, 1.02), (.75, .3, -.5), (.9, 1., 1.3), (.48, .5, .6), seen=True)


def sock(at, F, size=1.):
    """A grey one, with a red heel; it hangs from its edge, and its toe to the left."""
    q = make_interp_spline(range(6), [(0, 0), (.03, -.8), (-.03, -1.6), (-.3, -2.15), (-.85, -2.4), (-1.35, -2.62)])(np.linspace(0, 5, 90))
    k, turns = np.linspace(0, 1, 90)[:, None], np.linspace(0, 2 * np.pi, 40, endpoint=False)
    d = np.gradient(q, axis=0)
    across = np.c_[-d[:, 1], d[:, 0]] / np.linalg.norm(d, axis=1, keepdims=True)
    wide = np.interp(k, [0, .08, .12, .5, .62, .75, .94, 1], [.4, .4, .36, .37, .46, .36, .3, .02]) * (1 + .05 * np.sin(k * 44))
    v = np.concatenate([q[:, None] + across[:, None] * (np.cos(turns) * wide)[..., None], (.11 * np.sin(turns) * np.minimum(1, (1 - k) * 9) + .07 * np.sin(k * 31) * (1 - k))[..., None]], 2)
    v = gaussian_filter1d(v, 3.5, axis=0, mode='nearest')                            # its instep would fold over itself
    heel = (np.hypot(q[:, :1] - .12, q[:, 1:] + 2.05) < .5) | (k > .92)
    color = np.where(heel, p.linear('#b8404a'), p.linear('#a6a3b2') * np.where(k < .1, 1.25, 1 + .12 * np.sin(k * 160)))
    return [props.outward(p.Mesh(v.reshape(-1, 3) * size @ F.T + at, props.grid(90, 40), np.repeat(color, 40, 0), p.CLOTH, 'props', grain=22, sheen=.25), np.repeat(np.c_[q, 0 * k] * size @ F.T + at, 40, 0))]


@scene('bread/sock')
def clean(s):
    """She has her hands over her face; he looks straight ahead, and holds out the sock. It's the only clean thing he has."""
    sable = s.person('sable', (-3., 0, 0), 172, 'sad')
    him = slender(s.person('rowan', (3., 0, .2), 186, 'sad'))
    sable.spine(bow=24, lean=2)
    him.spine(bow=2, lean=3)
    for side in 'LR': sable.shoulder(side, up=12)
    g.look(sable, 168, 34, -6)
    g.look(him, 184, -2, 0)
    for side in 'LR': g.touch(sable, side, sable, 'cheek.' + side, fingers=(0, 1, 0), wish=(.1, -1, .4))
    near(s, 130, 430, him, x=1150, rise=3)
    at = him.at['upperarm01.L'] + (-1.6, -1.9, -.3)
    up = unit((.1, 1, 0))
    s.add(*sock(at + up * .3, turn((0, 1, 0), 12), 1.))
    g.grip(him, 'L', g.Rod(at + up, at - up, .12), at, (.1, .2, 1), wish=(.5, -1, 0))
    rests(him, 'R')
    lit(s, (-.45, .65, .55), (1.15, 1., .82), (.7, .4, -.5), (1.6, 1.3, .9), (.5, .48, .56), seen=True)


def against_light(s, who, edge=(2., 1.6, 1.1), glow=(.6, .5, .3), reach=1.9, nod=0):
    """A letter is held up against the sun, and tilted. `edge`: the sun's light on who holds it, `glow`: what comes through the letter."""
    who.spine(bow=-6)
    at = eyes(who) + (2.7, .75, 1.5)
    F, size = holding.toward(who, at, -24), (1.7, 2.2)
    regards(who, at, -8, nod=nod)
    who.looks_up, who.minds = True, at
    s.add(*holding.letter(at, F, size))
    holding.holds(who, 'R', at - F[:, 1] * .5, F, (*size, .03))
    rests(who, 'L')
    near(s, 134, 650, x=570)
    lit(s, (.4, .6, -.6), (1.5, 1.3, 1.), (-.7, .5, -.5), edge, (.58, .54, .63), seen=True, lamps=[(at + (.2, .2, 1.), glow, reach)])


@scene('hail/letter')
def to_the_light(s):
    """The letter before the sun, and her thumb on its edge: so one looks at a thing before one buys it."""
    against_light(s, slender(s.person('sable_ungloved', (-2.1, 0, 0), 48, 'neutral')), nod=-15)               # her chin is over her collar
    near(s, 170, 690, x=545)


@scene('lamp/against')
def forged(s):
    """She does so herself, before she buys. This one is better than hers."""
    against_light(s, slender_heroine(s, (-2.1, 0, 0), 48, 'angry_calmly'), (.7, .6, .45), (.75, .62, .4), 2.2)
    near(s, 164, 690, x=580)


@scene('splinter/brooms')
def sweep(s):
    """She sweeps from the wall, and he sweeps from the pond, bent over their brooms, each with a foot forward. Nobody talks."""
    her = s.heroine((-3.9, 0, 1.5), 34, 'sad')
    him = s.person('rowan', (4.2, 0, -4), -30, 'sad')
    her.hangs, ground = 1, g.floor(him)
    for who, m in (her, 1), (him, -1):
        strides(who, 'RL'[m < 0], 3.4)
        who.spine(bow=34, lean=5 * m, twist=14 * m)
        g.look(who, g.way(who) - 8 * m, 24, 0)
        who.looks_up, who.gaze = True, (0, -8)
        R, o = who.R['root'], who.at['root'].copy()
        high, low = o + R @ np.array([-.5 * m, 3.2, 2.7]), o + R @ np.array([1.3 * m, 0, 5.4])
        low[1] = ground + .1
        d, size = unit(high - low), 1.35
        things = holding.broom(np.zeros(3), np.stack([np.cross(-d, R[:, 2]), -d, R[:, 2]], 1))
        for t in things: t.v = low + d * 3.7 * size + t.v * size
        s.add(*things)
        rod, up, down = g.Rod(high, low, .095), 'RL'[m < 0], 'LR'[m < 0]
        g.grip(who, up, rod, high - d * .8, R @ (-.5 * m, .3, .8), wish=(.6, -1, -.1))
        g.grip(who, down, rod, high - d * 3.4, R @ (.5 * m, .1, .9), wish=(.8, -1, -.2))
    s.view(at=(0, ground, 0), scale=73, place=(810, 1375), rise=9, distance=45)
    lit(s, (-.5, .75, .45), (1.2, 1.06, .86), (.7, .4, -.5), (1.5, 1.3, .9), (.52, .5, .56), seen=True)
