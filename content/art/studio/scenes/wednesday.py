"""More moments of "Velvet Alibi": the counter that never closes, the lamp, the lift, and what is found out there."""
import numpy as np
from scipy.ndimage import gaussian_filter
from human import frame, turn, unit
from hair import Head, smooth
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, hairstyles, holding, props, stances, tailor, weaves
from scenes.moonclub import alone, boards, knife, triangle
from scenes.smoke import bruised, cloth_table, club, laps, little_lamp, scaled, stool, talk
from scenes.velvet import by_fire

UP = np.eye(3)


def in_four(at, angle=0., size=1., gap=.07):
    """Cheese on rye, cut twice from corner to corner; `at`: the middle, on the board."""
    out = []
    for k in range(4):
        F = turn((0, 1, 0), angle + 90 * k)
        q = at - F[:, 2] * (.585 * size + gap)
        out += [triangle(q, F, .13 * size, .26 * size, size, '#e3c49a', '#8a4f28', k), triangle(q, F @ turn((0, 1, 0), 3), .29 * size, .1 * size, size * 1.05, '#f6b52e'), triangle(q, F, .46 * size, .26 * size, size, '#ecd0a6', '#8a4f28', k + 5)]
    return out


def counter(s, feelings, top=2.2):
    """He stands behind his steel, and she at its end."""
    him = s.person('idris', (-1.5, 0, -1.6), 14, feelings[0])
    her = s.heroine((3.3, 0, .9), -56, feelings[1])
    steel = dict(kind=p.WET, soft=.08, shine=.45, gloss=26)
    s.add(props.box((-6.1, top - .2, 2.4), UP, (15.2, .4, 4.6), '#c9ccd8', **steel), props.box((-6.3, top - 5.4, 2.3), UP, (14.6, 10, 4.2), '#2f5a66', p.WET, soft=.04, shine=.1))
    lit(s, (-.3, .85, .4), (1.6, 1.15, .74), (.75, .4, -.5), (1.4, .9, .6), (.46, .38, .44), seen=True)
    s.view(at=(0, 5.4, 0), scale=120, place=(810, 640), rise=16)
    return him, her, top


@scene('slap/rye')
def rye(s):
    """Cheese. He cuts it in four, and she holds on to the steel."""
    s.worn = 'of2_knit'
    him, her, top = counter(s, ('neutral', 'surprised'))
    slender(him)
    slender_heroine(s)
    him.move, her.move = him.move + (-.5, 0, 0), her.move + (-.05, 0, .1)
    him.spine(bow=13)
    her.spine(bow=3)
    board = np.array([-1.75, top, 2.9])
    s.add(props.box(board + (0, .1, 0), turn((0, 1, 0), 4), (3.5, .2, 2.7), '#c08a50', p.WET, soft=.08, shine=.2, grain=10))
    bread = board + (.1, .2, .1)
    s.add(*in_four(bread, 45, .92))
    way = unit((.9, -.3, .12))
    at = bread + (-.35, .72, 0) - way * 1.75
    s.add(*[scaled(m, at, 1.35) for m in knife(at, way)])
    regards(him, bread, 0)
    regards(her, him, -8, 6)
    g.grip(him, 'R', g.Rod(at + way, at - way, .16), at, (-.25, .75, .5), wish=(.9, -.7, -.1))
    lies(him, 'L', bread + (.72, .55, -.25), (-.35, -.15, .9), (.25, 1, .05), (.45, -1, -.3), curl=.9)
    lies(her, 'R', (1.05, top + .03, 2.5), (-1, 0, .1), (0, 1, 0), (1, -.5, .2), 1.2)
    rests(her, 'L')
    her.minds = him.minds = bread


@scene('slap/slap')
def slap(s):
    """It hurts more than you'd think, and it makes hardly any noise. His head has flown round, and her open hand is still in the air."""
    s.worn = 'of15_fur'
    her = slender_heroine(s, (-2.3, 0, .2), 44, 'angry', mouth=.8)
    him = s.person('vane', (1.75, 0, 0), -14, 'sad', lids=1., mouth=.4)
    him.spine(bow=-3, lean=10, twist=16)
    her.spine(bow=8, lean=4, twist=-14)
    him.looks_up = her.looks_up = True
    g.look(him, 66, 12, 16)
    g.look(her, 44, 4, -4)
    near(s, 138, 500, x=820, turn=4)
    at = spot(s, 785, 650, 2.2)
    g.arm(her, 'L', at, (.45, .85, .25), (-.75, .2, .55), (.9, -.6, -.1))
    her.fingers('L', each=[(-4, 10, 5), (-2, 12, 6), (2, 14, 7), (6, 16, 8)], thumb=(-10, 6, 6, 10), spread=g._splay(4)).bend()
    rests(her, 'R')
    rests(him, 'L', 'R')
    her.wind = np.array((-1.1, .35, .35))
    near(s, 128, 540, x=838, turn=4)
    by_fire(s)


@scene('slap/lamp')
def lamp(s):
    """She stands where somebody else has stood every night: her heels are on the marks of smaller ones, which the tar has kept in pairs."""
    s.worn = 'of2_knit'
    her = s.heroine((0, 0, 0), 172)
    s.is_from_behind = True
    ground = g.floor(her) - .54
    rests(her, 'L', 'R')
    boots(s, her)
    n = 1000
    x, z = np.meshgrid(np.linspace(-6, 6, n), np.linspace(-11, 6, n), indexing='ij')
    rng = np.random.default_rng(5)
    rough, wide = (gaussian_filter(rng.normal(0, 1, (n, n)), k) for k in ((1.6, 1.1), 60))
    rough, wide = rough / rough.std(), wide / wide.std()
    y = .0016 * rough + .03 * wide
    pressed = 0 * x
    stands = [tuple(m.v.reshape(44, 64, 3)[8].mean(0)[[0, 2]]) for m in s.things[:2]]
    for a, b in [*stands, (-.62, 2.5), (.5, 2.65), (-.5, 4.), (.6, 3.9), (-2.6, 1.9), (-1.9, 2.1), (2.2, 2.8), (2.9, 2.6)]:
        far = np.hypot(x - a, z - b)
        heel = np.clip((.36 - far) / .16, 0, 1) ** 2 * (3 - 2 * np.clip((.36 - far) / .16, 0, 1))
        y = y - .045 * heel + .012 * np.exp(-((far - .42) / .08) ** 2)
        pressed = np.maximum(pressed, heel)
    tone = p.linear('#564c6c') * (1 + .1 * rough[..., None]) * (1 - .82 * pressed[..., None])
    tar = props.outward(p.Mesh(np.stack([x, ground + y, z], -1).reshape(-1, 3), props.grid(n, n, False), np.maximum(tone, .004).reshape(-1, 3), p.WET, 'props', shine=.16, gloss=22), np.array([0, ground - 9., 0]))
    foot, iron = np.array([2.9, ground, -3.4]), dict(kind=p.METAL, shine=.5)
    s.add(tar, props.tube([foot, foot + (0, 25, 0)], .45, '#3c4a58', **iron), props.lathe([(.01, 2.4), (.66, 2.2), (.95, .4), (1.05, .3), (1.1, 0)], (foot, UP), '#3c4a58', **iron))
    s.view(at=(0, ground, .1), scale=190, place=(800, 800), rise=33)
    lit(s, (.3, .7, -.6), (1.2, .9, .58), (-.7, .3, -.5), (.6, .7, 1.4), (.3, .28, .46), lamps=[(foot + (-1.2, 7, 1.2), (2.6, 1.8, 1.), 6.5)])


@scene('slap/parting')
def parting(s):
    """Straight down, through the eyes of who stands there: red hair, and a finger of grey."""
    viv = slender(s.person('vivienne', (0, 0, 0), 6, 'neutral'))
    ground = g.floor(viv)
    kneels(viv)
    viv.spine(bow=16)
    viv.looks_up = True
    g.look(viv, 6, 40, 4)
    stay = viv.seated
    def grown_out(meshes):
        room = Head(viv)
        for m in stay(meshes):
            if m.layer.split('/')[-1].startswith('hair'):
                q = room.inside(m.v)
                grey = np.exp(-((q[:, 0] - .25) / .14) ** 4) * np.clip((q[:, 1] - 7.85) / .25, 0, 1) * .9
                m.color = m.color * (1 - grey[:, None]) + p.linear('#a89c9c') * grey[:, None]
            yield m
    viv.seated = lambda meshes: list(grown_out(meshes))
    pin = lambda tip, head, tone: [props.tube([tip, head], .018, '#e8e4ee', p.METAL), *props.orange(head, .055, tone)]
    # the hem of the gold dress comes down before her, in folds
    x, y = np.meshgrid(np.linspace(-5, 5, 900), np.linspace(0, 5, 300), indexing='ij')
    low = viv.v[g.vertex('waist.L')][1]
    fold = .42 * np.sin(x * 2.3 + .8 * np.sin(x)) * (1 + .12 * y)
    v = np.stack([x, low - .55 + .42 * y + .35 * fold, 3.3 + .75 * y + .18 * np.sin(x * 1.9)], -1)
    w = weaves.sequins(.16)
    wide = w.pop('scale')
    gold = props.outward(p.Mesh(v.reshape(-1, 3), props.grid(900, 300, False), '#e0a02c', p.METAL, 'props', shine=.6, gloss=10, uv=np.stack([x, y], -1).reshape(-1, 2) / wide, tangent=np.tile((1., 0, 0), (x.size, 1)), **w), np.array([0, -30, 0.]))
    edge = v[:, 0]
    s.add(gold, props.tube(edge[::6] + (0, 0, -.02), .07, '#a8701c', sheen=.4))
    at = edge[np.argmin(np.abs(x[:, 0] + .1))]
    s.add(*pin(at + (-.55, .3, .5), at + (.1, .42, .2), '#f2d24a'))
    holds(viv, 'R', at + (.05, .38, .22), (.75, -.1, .6), (-.3, .85, -.2), (.8, -.6, 0))
    lies(viv, 'L', at + (1.4, .42, .35), (-.6, .1, .8), (.1, 1, -.2), (.9, -.6, 0), curl=1.2)
    lit(s, (-.5, .8, .3), (1.3, 1., .76), (.75, .4, -.5), (1.1, .65, .85), (.4, .33, .46), seen=True)
    s.view(at=eyes(viv) + (0, -.6, .6), scale=215, place=(810, 700), rise=56)


@scene('slap/numbers')
def numbers(s):
    """The girl has her hand on the lift's lever, and her eyes on the numbers."""
    s.worn = 'of15_fur'
    her = s.heroine((2.65, 0, -.5), -40, 'neutral')
    hana = slender(s.person('hana_cap', (-1., 0, .3), 30, 'neutral'))
    rests(her, 'L', 'R')
    s.view(at=(0, 5.3, 0), scale=126, place=(810, 780), rise=1)
    hana.looks_up = her.looks_up = True
    g.look(hana, 26, -4, 4)
    hana.gaze = (10, 15)
    regards(her, hana, 32, 4)
    brass, wood = dict(kind=p.METAL, shine=.6), dict(kind=p.WET, soft=.08, shine=.25, grain=18)
    wall = np.array([-3.75, 0, .5])                                                # beside the gate
    s.add(props.box(wall + (0, 2.2, 0), UP, (2.3, 4.6, .3), '#8e3f48', **wood), props.box(wall + (.1, 2.2, .2), UP, (1.7, 3.3, .14), '#d8a848', soft=.06, **brass))
    hub = wall + (.1, 1.7, .3)
    s.add(props.lathe([(.01, .16), (.34, .16), (.42, .08), (.44, 0), (.01, 0)], (hub, frame((1, 0, 0), (0, 0, 1))), '#b8863a', **brass))
    for k in range(-2, 3): s.add(props.box(wall + (.1 + .62 * np.sin(k * .5), 1.7 + 1.05 * np.cos(k * .5), .29), turn((0, 0, 1), -k * 28), (.05, .2, .04), '#4a2024', p.WET, soft=.01))
    way = unit((.3, .6, .75))
    end = hub + way * 1.9
    s.add(props.tube([hub, end - way * .5], .1, '#e0b860', **brass), props.tube([end - way * .55, end - way * .5, end + way * .4, end + way * .45], [.1, .16, .16, .1], '#2c1a20', p.WET, shine=.5), *props.orange(end + way * .62, .24, '#c22f40'))
    g.grip(hana, 'R', g.Rod(end + way, end - way, .17), end, (-.45, .1, .85), wish=(.5, -1, -.1))
    rests(hana, 'L')
    lit(s, (-.2, .95, .4), (1.5, 1.15, .8), (.8, .35, -.5), (1.2, .8, .6), (.42, .35, .46), seen=True)


def folded_packet(at, F, size=1.):
    """A sandwich in its paper, with one end still open: its corners are folded in like those of a bed."""
    q = lambda *x: at + F @ np.array(x, float) * size
    paper = dict(kind=p.CLOTH, soft=.1, sheen=.3, grain=20)
    out = [props.box(q(0, .42, 0), F, np.array([2.6, .8, 2.]) * size, '#f2e8d4', **paper)]
    def flap(*corners, lift=.02):
        a, b, c = (q(*x) for x in corners)
        u, v = (k.reshape(-1, 1) for k in np.meshgrid(np.linspace(0, 1, 24), np.linspace(0, 1, 24), indexing='ij'))
        x = a + (b - a) * u * (1 - v) + (c - a) * v
        n = unit(np.cross(b - a, c - a)) * lift * size
        m = props.outward(p.Mesh(x + n, props.grid(24, 24, False), '#fff6e2', p.CLOTH, 'props', grain=20), q(0, 0, 0))
        return [m, p.Mesh(m.v - m.normals * .015, m.f[:, ::-1], '#dccfb4', p.CLOTH, 'props')]
    out += flap((-1.32, .86, -1.), (-1.32, .86, 1.), (.1, .87, 0)) + flap((1.27, .86, -.97), (1.27, .86, .97), (.4, .95, 0))
    for z in (-1.02, 1.02): out += flap((-1.3, .02, z), (1.3, .02, z), (0, .74, z * 1.01))
    return out


@scene('slap/wraps')
def wraps(s):
    """He folds the paper at its corners, like a bed. One sees nothing but his hands."""
    him = slender(s.person('idris', (0, 0, 0), 4, 'neutral'))
    him.spine(bow=12)
    top, at = 2.2, np.array([.05, 2.2, 3.7])
    s.add(props.box((0, top - .2, 4.4), UP, (16, .4, 5.6), '#c9ccd8', p.WET, soft=.08, shine=.45, gloss=26))
    packet = folded_packet(at, turn((0, 1, 0), 4), 1.)
    s.add(*packet)
    regards(him, at + (0, .4, 0))
    him.looks_up = True
    for side, m in (('R', -1), ('L', 1)):
        lies(him, side, at + (1.05 * m, .98, -.4), (-.25 * m, -.05, 1), wish=(.9, -1, -.2), curl=.4)
        g.settle(him, side, g.Solid(*packet), (35, 40, 25), spread=0, thumb=(-8, 4, 4, 18))
    lit(s, (-.3, .85, .4), (1.6, 1.15, .74), (.75, .4, -.5), (1.4, .9, .6), (.46, .38, .44), seen=True)
    s.view(at=at + (0, .8, 0), scale=290, place=(810, 860), rise=24)


def torn_crown(at, F, size=1.):
    """One of gold paper, that has caught on something: it's open at one side, and one of its points is bent."""
    t, n = np.radians(np.linspace(16, 344, 420)), 420
    tip = np.abs((t * 8 / 2 / np.pi) % 1 - .5) * 2
    u = np.linspace(0, 1, 40)[:, None]
    high = .5 + .72 * tip
    high = np.where((t > 5.4), high * .62, high)
    ragged = np.radians(9) * (np.sin(u * 19) + .6 * np.sin(u * 41 + 1)) * np.where(t < 3.14, np.exp(-(t - t[0]) / .25), -np.exp(-(t[-1] - t) / .25))
    out = 1 + .1 * u + .22 * np.exp(-(t - t[0]) / .5) * u + .34 * np.exp(-(t[-1] - t) / .5)
    a = t + ragged
    v = np.stack([out * np.sin(a), u * high + 0 * a, out * np.cos(a)], -1)
    gold = np.where((u < .14)[..., None], p.linear('#b8304f'), p.linear('#f8c456')) * np.ones((1, n, 1))
    for way, tone in ((1.2, '#3f8fd8'), (2.2, '#e04868'), (3.2, '#2fa884'), (4.2, '#3f8fd8'), (5.1, '#e04868')):
        x, y = (t[None] - way) / .17, (u * high - .42) / .17
        r, b = np.hypot(x, y), np.arctan2(x, y)
        star = r < .5 + .5 * np.abs((b * 5 / 2 / np.pi) % 1 - .5) * 2 * .9
        gold = np.where(star[..., None], p.linear(tone), gold)
    m = props.outward(p.Mesh(v.reshape(-1, 3) * size @ F.T + at, props.grid(40, n, False), gold.reshape(-1, 3), p.CLOTH, 'props', shine=.5), np.asarray(at, float))
    return [m, p.Mesh(m.v - m.normals * .02, m.f[:, ::-1], '#b87a30', p.CLOTH, 'props')]


@scene('slap/stuck')
def stuck(s):
    """It came off on the way down. She holds it out: a paper crown, a bit torn."""
    s.worn = 'of15_fur'
    her = s.heroine((2.5, 0, -.1), -46, 'surprised', mouth=.9)
    hana = slender(s.person('hana_cap', (-2.2, 0, -.2), 36, 'shy'))
    her.spine(bow=4)
    hana.spine(bow=5)
    near(s, 150, 430, x=810, rise=10)
    at, F = hana.at['root'] + hana.R['root'] @ np.array([.15, 3.3, 3.5]), turn((1, 0, 0), 8) @ turn((0, 1, 0), 152)
    s.add(*torn_crown(at, F, .85))
    regards(her, at + (0, .4, 0), 8, -8, -16)
    regards(hana, her, -34, 4)
    way = np.array([np.sin(np.radians(-50)), 0, np.cos(np.radians(-50))])
    holds(hana, 'R', at + way * .86 + (0, .14, 0), (.75, .35, -.1), (-.35, -.3, .9), (.6, -1, -.1))
    rests(hana, 'L')
    rests(her, 'L')
    behind_back(her, 'R')
    her.minds = hana.minds = at
    lit(s, (-.2, .95, .4), (1.5, 1.15, .8), (.8, .35, -.5), (1.2, .8, .6), (.42, .35, .46), seen=True, lamps=[(at + (0, 1.2, 1.6), (1.3, .95, .5), 2.4)])


def boots(s, who, color='#8a2f38'):
    """Laced ones, with heels; one sees their backs."""
    shoes(s, who, color, '#1c1218')
    for side, m in zip('LR', s.things[-2:]):
        v = m.v.reshape(44, 64, 3)
        middle = v.mean(1, keepdims=True)
        way = unit((middle[40, 0] - middle[6, 0]) * (1, 0, 1))
        across = np.cross((0, 1, 0), way)
        tip = np.clip((np.arange(44) - 26) / 17, 0, 1)[:, None, None] ** 2
        v -= ((v - middle) @ across)[..., None] * across * tip * .45                # narrower to the toes
        m.v = v.reshape(-1, 3)
        ground = v[..., 1].min()
        G = np.stack([across, (0, 1, 0), way], 1)
        s.add(props.lathe([(.01, .02), (.5, .02), (.5, -.06), (.36, -.26), (.24, -.5), (.23, -.54), (.01, -.54)], (middle[8, 0] * (1, 0, 1) + (0, ground + .1, 0), G), '#2a161a', p.WET, shine=.5, gloss=30))
        ankle, knee = who.at['foot.' + side], who.at['lowerleg01.' + side]
        up = unit(knee - ankle)
        k = np.linspace(-.75, 1.9, 40)
        r = np.interp(k, [-.75, -.3, .3, 1., 1.9], [.62, .64, .66, .78, .86])
        path = ankle + up * k[:, None] - way * (np.interp(k, [-.75, 0, 1.9], [.12, .1, .12]))[:, None]
        s.add(props.tube(path, r, color, p.WET, sides=64, shine=.3, gloss=25), props.tube(path[-3:], .9, '#4a1a22', p.WET, sides=64, shine=.3))
        s.add(props.tube([q - way * (a + .01) for q, a in zip(path, r)], .04, '#4a1a22', p.WET, shine=.4), props.tube([path[-1] - way * .8 + up * a for a in (-.35, .28)], .09, '#d8b060', p.CLOTH))


def lily(at, way, size=1., seed=0):
    """One white blossom, wide open; `way`: where it looks."""
    F, out = frame(way, (0, .1, 1))[:, [1, 0, 2]], []
    u, w = np.meshgrid(np.linspace(0, 1, 40), np.linspace(-1, 1, 17), indexing='ij')
    for k in range(6):
        a = np.radians(60 * k + 25 * seed)
        long = 1. if k % 2 else .92
        r, h = .1 + 1.05 * u ** 1.7 * long, 1.25 * u - .62 * u ** 3.2 - .05 * (k % 2)
        wide = .36 * np.sin(np.pi * np.clip(u, 0, 1) ** .75) ** .8 + .02
        q = np.stack([r * np.cos(a) - wide * w * np.sin(a), h + .12 * w ** 2 * (1 - u), r * np.sin(a) + wide * w * np.cos(a)], -1).reshape(-1, 3) * size
        rib = np.exp(-(w / .16) ** 2) * (1 - u * .8)
        tone = p.linear('#fffaf2') * (1 - rib[..., None]) + p.linear('#f2b4c0') * rib[..., None]
        m = p.Mesh(q @ F.T + at, props.grid(40, 17, False), tone.reshape(-1, 3), p.CLOTH, 'props', sheen=.4)
        out += [m, p.Mesh(m.v - m.normals * .015, m.f[:, ::-1], m.color, p.CLOTH, 'props', sheen=.4)]
        e = at + F @ np.array([.42 * np.cos(a + .5), 1.05, .42 * np.sin(a + .5)]) * size
        out += [props.tube([at + F[:, 1] * .1, (at + e) / 2 + F[:, 1] * .1, e], .022, '#d8e4a8'), props.tube([e - F[:, 0] * .08, e + F[:, 0] * .08], .05, '#c8642a')]
    return out


def lilies(foot, size=1.):
    """Five of them in a vase; gives the meshes, and where the middle one opens."""
    out = [props.lathe([(.01, 0), (.5, 0), (.62, .1), (.74, .8), (.62, 1.6), (.42, 2.2), (.55, 2.55), (.5, 2.55), (.36, 2.2), (.01, 2.1)], (foot, UP * size), '#6fb4bc', p.WET, shine=.6, gloss=40)]
    for k, (x, y, z) in enumerate(((0, 4.1, .3), (-1.15, 3.7, .1), (1.1, 3.6, 0), (-.5, 3.3, 1.05), (.65, 3.1, 1.))):
        at = foot + np.array([x, y, z]) * size
        way = unit((x * .8, 1.1, z * .9 + .35))
        out += [props.tube([foot + (0, 2.2 * size, 0), foot + np.array([x * .45, (y + 2.2) / 2, z * .4]) * size, at + way * .05], .06 * size, '#4f9a52', grain=20), *lily(at, way, .72 * size, k)]
    for a in (20, 150, 265):
        u, w = np.meshgrid(np.linspace(0, 1, 30), np.linspace(-1, 1, 9), indexing='ij')
        d, e = np.array([np.cos(np.radians(a)), 0, np.sin(np.radians(a))]), np.array([-np.sin(np.radians(a)), 0, np.cos(np.radians(a))])
        q = foot + size * (d * (1.7 * u ** 1.2)[..., None] + (0, 1, 0) * (2.3 + 1.5 * u - 1.3 * u ** 2.5)[..., None] + e * (.22 * np.sin(np.pi * u ** .8) * w)[..., None])
        m = p.Mesh(q.reshape(-1, 3), props.grid(30, 9, False), '#3f8a4a', p.CLOTH, 'props', sheen=.3)
        out += [m, p.Mesh(m.v - m.normals * .015, m.f[:, ::-1], '#3f8a4a', p.CLOTH, 'props')]
    return out, foot + np.array([0, 4.4, .3]) * size


def sheer(v, color, share):
    """A surface that one looks through, of rows of points: its faces are too small to be seen, and only an even `share` of them is there."""
    f = props.grid(*v.shape[:2], False)
    i, j = np.mgrid[:v.shape[0] - 1, :v.shape[1] - 1]
    return p.Mesh(v.reshape(-1, 3), f[((.7549 * i + .5698 * j) % 1 < share).ravel()], np.broadcast_to(color, v.shape).reshape(-1, 3), p.PLAIN, 'props')


def trickle(path, radius):
    """Something clear that runs there: one sees it by its edges, and by what shines in it. `radius` may differ on the way."""
    path = np.asarray(path, float)
    aside = np.cross(np.gradient(path, axis=0), (0, 0, 1))
    aside *= (np.broadcast_to(radius, len(path)) / np.linalg.norm(aside, axis=1))[:, None]
    w = np.linspace(-1, 1, 40)[None, :, None]
    light = np.clip(np.abs(w) ** 5 + np.exp(-((w + .3) / .16) ** 2), 0, 1)
    return sheer(path[:, None] + aside[:, None] * w, p.linear('#9cc8d4') * (1 - light) + p.linear('#f8ffff') * light, .7)


def lemon_slice(at):
    """It is stuck on a glass's rim."""
    G = turn((0, 1, 0), 12)[:, [0, 2, 1]] * (1, 1, -1)
    peel, flesh = [(.3, .05), (.34, .04), (.35, 0), (.34, -.04), (.3, -.05)], [(.002, .045), (.3, .045)]
    wedge = np.where(np.cos(8 * np.linspace(0, 2 * np.pi, 120, endpoint=False)) > .93, 1., 0)[None, :, None] * np.ones((2, 1, 1))
    return [props.lathe(peel, (at, G), '#f6c21e', p.WET, shine=.4), props.lathe(flesh, (at, G), (p.linear('#ffe45c') * (1 - wedge) + p.linear('#fff8d8') * wedge).reshape(-1, 3), p.WET, 120, shine=.5)]


def gin_glass(at, mouth, size=1.5, gin=None, lemon=True):
    """A tumbler of clear cut glass: one sees its foot, its rim and its edges, and what is behind it. `mouth` is where it opens, and `gin` how high that stands in it, if there is any: -.3 to .4.
    Gives its meshes, and its lower lip."""
    F = frame(mouth, (0, 0, 1))[:, [1, 0, 2]]
    low = unit(np.array([0, -1, 0]) + mouth * mouth[1])
    front, ahead, circle = np.arctan2(F[2, 2], F[2, 0]), np.arcsin(np.linspace(-1, 1, 420)), np.linspace(0, 2 * np.pi, 600)
    def place(a, y, part=1.):
        """On its wall, or at a `part` of the way there."""
        r = np.interp(y, (-.52, .52), (.33, .41)) * part
        return at + np.stack(np.broadcast_arrays(np.cos(a) * r, y, np.sin(a) * r), -1) @ F.T * size
    def side(low, high, share, tone, cut=0., part=1.):
        """A piece of the half that looks to us: light is gathered at its edges, and in its cuts."""
        light = np.clip(np.abs(np.sin(ahead)) ** 8 + cut * (.5 + .5 * np.cos(14 * ahead)) ** 3, 0, 1)[:, None]
        return sheer(place(front + ahead, np.linspace(low, high, int(400 * (high - low)))[:, None], part), p.linear(tone) * (1 - light) + p.linear('#f8feff') * light, share)
    line = lambda thick, *where: props.tube(place(*where), thick * size, '#dceef8', p.PLAIN, sides=8)
    out = [side(-.52, -.39, .75, '#9cc0d0'), side(-.39, .02, .5, '#a8c8d8', 1.), side(.02, .52, .3, '#b4d0de'), line(.014, circle, .52), line(.006, circle, -.39),
           *[line(thick, front + a, np.linspace(*y, 12)) for a, y, thick in ((-np.pi / 2, (-.5, .52), .01), (np.pi / 2, (-.5, .52), .01), (.95, (.08, .44), .02))]]
    if gin is not None: out += [side(-.38, gin, .45, '#9fd0cc', part=.94), sheer(place(circle, gin, np.linspace(0, .94, 120)[:, None]), p.linear('#d8f4f0'), .55), line(.008, circle, gin, .94)]
    if lemon: out += lemon_slice(at + (mouth * .56 - low * .42) * size)
    return out, at + (mouth * .52 + low * .4) * size


def at_lilies(s, feelings, mouth, at, size=1.75, stands=((.75, 0, -1.7), -40), **more):
    """She gives them their gin, and is watched from the stool. Gives both, the glass's lower lip, and where it runs to."""
    viv = s.person('vivienne', *stands, feelings[0])
    her = s.heroine((2.95, 0, .9), -44, feelings[1])
    ground = g.floor(her)
    sits(her, 4.2)
    s.add(stool(her, ground))
    viv.spine(bow=6, lean=-8)
    her.spine(bow=4)
    flowers, open_ = lilies(np.array([-2.75, ground + 6.6, 1.]), 1.05)
    s.add(*flowers, props.box((-3.6, ground + 6.3, .6), UP, (6, .6, 4.6), '#a8653c', p.WET, soft=.08, shine=.3, grain=10), props.box((-3.6, ground + 2.6, .4), UP, (5.6, 7, 4), '#7a4430', p.WET, soft=.08, shine=.2, grain=10))
    at, mouth = np.array(at, float), unit(mouth)
    glass, lip = gin_glass(at, mouth, size, **more)
    s.add(*glass)
    regards(viv, at - (0, 1., 0), 20, 2)
    regards(her, at - (0, .6, 0), 26, 2)
    s.view(at=(0, ground + 11.2, 0), scale=118, place=(810, 590), rise=5)
    lit(s, (-.5, .6, .6), (1.5, 1.1, .76), (.8, .35, -.5), (1.3, .6, .8), (.4, .33, .46), seen=True, lamps=[(at + (-.3, -.4, 2.4), (.8, .7, .55), 2.6)])
    her.minds = viv.minds = at
    return viv, her, lip, open_


@scene('booth/last')
def last(s):
    """She had forgotten the gin. One drop was left in the glass."""
    at, mouth = np.array((-2.1, 5.1, 1.3)), unit((-.24, -.96, .12))
    viv, her, lip, to = at_lilies(s, ('sad', 'surprised'), mouth, at, 1.05, lemon=False)
    slender(viv)
    regards(viv, at - (0, 1., 0), 20, 2)
    regards(her, at, 30, 2)
    her.looks_up = True
    g.grip(viv, 'R', g.Rod(at + mouth, at - mouth, .38), at - mouth * .2, (.35, .3, 1), wish=(.8, -.8, .1))
    behind_back(viv, 'L')
    drop = at + mouth * .95
    s.add(props.lathe([(.002, .3), (.03, .2), (.1, .02), (.12, -.06), (.08, -.15), (.002, -.17)], (drop, UP), '#d4f4f2', p.WET, shine=1.3, gloss=80))
    laps(her, 'L')
    laps(her, 'R')


def draped(who, side, color='#b48a58', lining='#7a2c3c', wide=(4.2, 2.), long=11., front=.54, seed=3):
    """A coat that hangs over somebody's forearm, as its cloth falls. `wide`: it and how far it is gathered there; `front`: how much of it hangs on our side."""
    from scipy.ndimage import zoom
    a, b = who.at['lowerarm01.' + side], who.at['wrist.' + side]
    d = unit((b - a) * (1, .25, 1))
    out = unit(np.cross(d, (0, 1, 0)))
    if out @ who.R['root'][:, 2] < 0: out = -out
    n, m, rng = 44, 96, np.random.default_rng(seed)
    s, t = np.linspace(-.5, .5, n)[:, None], np.linspace(0, 1, m)[None]
    down = (t - 1 + front) * long
    flat = (s * wide[1])[..., None] * d + (np.clip(down, -.8, .8) + .06 * np.sin(s * 17))[..., None] * out + (1.1 - np.maximum(np.abs(down) - .8, 0) + .1 * np.sin(s * 23 + 1) + .02 * rng.standard_normal((n, m)))[..., None] * np.array([0, 1., 0])
    x = a + (b - a) * .52 + flat
    old, e = x.copy(), (wide[0] / (n - 1), long / (m - 1))
    pairs = []
    for i, j, k, stiff in ((1, 0, e[0], 1), (0, 1, e[1], 1), (1, 1, np.hypot(*e), .5), (1, -1, np.hypot(*e), .5), (3, 0, e[0] * 3, .16), (0, 3, e[1] * 3, .16)):
        p_, q = np.meshgrid(np.arange(n - i), np.arange(max(0, -j), m - max(0, j)), indexing='ij')
        for half in (0, 1):
            o = (p_ if i else q) // max(i, abs(j)) % 2 == half
            pairs.append(((p_[o], q[o]), (p_[o] + i, q[o] + j), k, stiff))
    body, ridge = g.Body((who, None)), np.abs(down[0]) < .25
    for step in range(220):
        v = (x - old) * .95
        old = x.copy()
        x = x + v - (0, .005, 0)
        for _ in range(14):
            for one, other, k, stiff in pairs:
                w = x[other] - x[one]
                L = np.linalg.norm(w, axis=-1, keepdims=True)
                w *= stiff / 2 * (1 - k / L) * ((L > k) | (stiff < 1))
                x[one] += w; x[other] -= w
        q = x.reshape(-1, 3)
        far, away = body.away(q)
        far = np.maximum(.16 - far, 0) * (far > -1.2)
        x = (q + away * far[:, None]).reshape(x.shape)
        if step > 40: x[:, ridge] = old[:, ridge]                             # there it stays on the arm
        held = far.reshape(n, m, 1) > 0
        old = np.where(held, old + (x - old) * .8, old)
    x = np.stack([zoom(x[..., c], 4, order=3) for c in range(3)], -1)
    G = props.grid(x.shape[0], x.shape[1], False)
    top = p.Mesh(x.reshape(-1, 3), G, color, p.CLOTH, 'props', sheen=.5, grain=26)
    ahead = x.shape[1] - 60
    if top.normals.reshape(x.shape)[:, ahead:].mean((0, 1)) @ out < 0: top.f = top.f[:, ::-1]; top._n = None
    normal = top.normals.reshape(x.shape)
    hem = [props.tube(line - away * .05, .06, color, p.CLOTH, grain=26) for line, away in ((x[0], normal[0]), (x[-1], normal[-1]), (x[:, 0], normal[:, 0]), (x[:, -1], normal[:, -1]))]
    hangs = np.repeat(np.abs(zoom(down[0], 4, order=1)) > 1.3, 1)[top.f % x.shape[1]].all(1)
    return [top, p.Mesh(top.v - top.normals * .07, top.f[hangs][:, ::-1], lining, p.WET, 'props', shine=.4, gloss=16), *hem], x, normal


def coat_over(who, side, color, lining, **more):
    """A coat over somebody's forearm, with a sleeve that has slid out of it."""
    cloth, x, n = draped(who, side, color, lining, **more)
    m = x.shape[1]
    k, rows = int(x.shape[0] * .36), np.linspace(.47, .9, 11)
    path = np.array([x[int(k + 14 * np.sin(r * 7)), int(r * m)] + n[k, int(r * m)] * f for r, f in zip(rows, [-.1, .05, .2, .26, .28, .26, .26, .28, .3, .32, .34])])
    sleeve = props.tube(path, [.3, .4, .44, .42, .38, .36, .38, .4, .38, .36, .36], color, p.CLOTH, sheen=.5, grain=26, sides=30)
    cuff = props.tube([path[-1] + (path[-2] - path[-1]) * .25, path[-1]], .4, color, p.CLOTH, grain=26, sides=30)
    return [*cloth, sleeve, cuff, *[q for k in (.64, .74, .84) for q in props.orange(x[-9, int(k * m)] + n[-9, int(k * m)] * .08, .12, '#2a2230')]]


def street_door(s, ground):
    """The club's, which stands open: its posts, its leaf on the right, and the wall."""
    wood = dict(kind=p.WET, soft=.08, shine=.28, gloss=22, grain=14)
    z = -3.6
    left, right, high = -1.6, 4.6, ground + 19.6
    s.add(props.box((left - 5, 2, z - .4), UP, (10, 30, .6), '#5e2038', p.CLOTH, sheen=.4, grain=16), props.box((right + 5, 2, z - .4), UP, (10, 30, .6), '#5e2038', p.CLOTH, sheen=.4, grain=16),
          props.box((1.5, high + 4, z - .4), UP, (7, 8, .6), '#5e2038', p.CLOTH, sheen=.4, grain=16))
    for x in (left - .25, right + .25): s.add(props.box((x, ground + 9.6, z), UP, (.7, 20, .9), '#8a4a34', **wood))
    s.add(props.box((1.5, high + .2, z), UP, (7.8, .8, 1.), '#8a4a34', **wood), props.box((1.5, ground + .1, z), UP, (6.6, .3, 1.4), '#c9973f', p.METAL, shine=.6))
    F = turn((0, 1, 0), -76)                                                    # its leaf, which opens to us
    leaf = np.array([right, ground + 9.6, z + .5])
    on = lambda x, y, k=0.: leaf + F @ np.array([x, y, k])
    s.add(props.box(on(2.9, 0), F, (5.8, 19, .4), '#7a2c40', **wood), *[props.box(on(2.9, y, k), F, (4.2, h_, .1), '#933c50', **wood) for y, h_ in ((4.6, 6.6), (-4.6, 6.6)) for k in (-.22, .22)],
          *props.orange(on(5.3, -.6, -.5), .28, '#d8a848'), *props.orange(on(5.3, -.6, .5), .28, '#d8a848'))


@scene('club/turned')
def turned(s):
    """At the door he has turned round, with a hand on its post. He has been wondering."""
    him = s.person('vane', (2.35, 0, -1.5), -8, 'sad')
    ground = g.floor(him)
    street_door(s, ground)
    g.stand(him, 'L', 1.5, .4)
    him.spine(bow=4, lean=-8)
    lies(him, 'R', (-1.75, ground + 12.2, -3.1), (-.35, .9, 0), (.2, 0, 1), wish=(.4, -1, .1), curl=.5)
    rests(him, 'L')
    g.look(him, -24, 6, 5)
    him.looks_up, him.gaze = True, (-8, -2)
    bruised(him)
    s.view(at=(1.3, ground + 13., 0), scale=140, place=(790, 700), rise=3)
    lit(s, (-.55, .6, .6), (1.15, .95, .8), (.6, .45, -.7), (1.5, 1.4, 1.3), (.42, .36, .46), seen=True)


@scene('club/rain')
def rain(s):
    """He has gone out into the rain without putting on his coat: one sees his back, through the open door."""
    him = slender(s.person('vane_scarf', (.2, 0, -2), 166, 'sad'), .5, .2)
    ground = g.floor(him)
    strides(him, 'L', 3.6)
    him.spine(bow=9, lean=-2)
    R = him.R['root']
    g.arm(him, 'R', him.at['root'] + R @ np.array([-1.5, 2.5, 2.2]), R @ (.35, -.05, 1), R @ (-.3, .9, .1), (1, -1, -.5))
    g.relaxed(him, 'R', 2.4, 0, (20, 20, 20))
    s.add(*coat_over(him, 'R', '#837a96', '#5a2a4a'))
    rests(him, 'L')
    g.look(him, 150, 16, 4)
    him.looks_up = True
    wet(s, him, dark=.5)
    s.view(at=(0, ground + 10.6, 0), scale=71, place=(800, 760), rise=4)
    lit(s, (.5, .75, .1), (1.5, 1.15, .8), (-.6, .4, -.6), (.8, .95, 1.7), (.3, .3, .5), seen=True)


def by_collar(s, held, facing, wide=.62, flat=.5):
    """The coat from behind the bar, as it hangs from a hand that has it by its collar."""
    who = s.person('vivienne', (0, 0, 0), facing)
    s.folk.remove(who)
    rests(who, 'L', 'R')
    R, nape = who.R['root'], who.at['neck01'] + (0, .25, 0)
    for m in costumes.clothes(who, 'vivienne_hung'):
        q = (m.v - nape) @ R
        x, y, z = q.T
        y = y - .55 * np.maximum(np.abs(x) - .25, 0) - .12 * np.abs(x) * np.clip(-y / 3, 0, 1)                      # shoulders with nobody in them
        x = x * (wide + .16 * np.clip((-y - 2) / 6, 0, 1))
        z = (z + .4) * flat + .12 * np.sin(x * 5 + 1) * np.clip((-y - 2) / 5, 0, 1)
        m.v, m._n, m.layer = np.stack([x, y, z], 1) @ R.T + held, None, 'props'
        s.add(m)


@scene('club/offered')
def offered(s):
    """She holds the coat out to her, by its collar. She shakes her head, and is much smaller than one would have said."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (-3., 0, .2), 62, 'sad')
    viv = slender(s.person('vivienne_bare', (3.4, 0, -3.2), -20, 'sad'))
    ground = g.floor(her)
    her.spine(bow=6, lean=3)
    viv.spine(bow=16)
    held = np.array([.15, her.at['upperarm01.R'][1] - .35, 2.1])
    by_collar(s, held - (0, .42, .1), 24)
    g.grip(her, 'R', g.Rod(held + (.1, 1, 0), held - (.1, 1, 0), .17), held, (-.15, .1, 1), wish=(.6, -1, -.1))
    tuft = props.tube([held + (.06, .52, -.02), held + (.05, .46, -.02), held + (.02, .3, 0), held - (.05, .6, 0)], [.04, .14, .19, .2], '#3a2419', p.CLOTH, sides=40)          # what of it is in her fist
    s.add(tuft, tailor.fur(tuft, '#3a2419', '#b58a5c', .24, 7000, layer='props'))
    rests(her, 'L')
    regards(her, viv, -20, 3, 4)
    stances.act(viv, 'R', 'hugs')
    viv.looks_up = True
    g.look(viv, 14, 16, -8)
    viv.gaze = (6, -12)
    s.view(at=(0, ground + 11, 0), scale=112, place=(810, 690), rise=5)
    lit(s, (-.5, .6, .6), (1.4, 1.05, .74), (.8, .35, -.5), (1.3, .6, .8), (.38, .32, .45), seen=True)


def office_door(ground, z, x0=0.):
    """Vivienne's, from the club: it is shut."""
    wood = dict(kind=p.WET, soft=.06, shine=.28, gloss=22, grain=14)
    box = lambda x, y, k, size, tone: props.box((x0 + x, ground + y, z + k), UP, size, tone, **wood)
    return [box(0, 10, -.3, (8.2, 20, .5), '#6a2a3e'), *[box(x, y, 0, (3.1, h_, .14), '#7c3448') for x in (-1.95, 1.95) for y, h_ in ((14.2, 7.4), (5., 7.4))], *[box(x, y, .06, (2.5, h_ - .6, .1), '#662638') for x in (-1.95, 1.95) for y, h_ in ((14.2, 7.4), (5., 7.4))],
            *[box(x, 10, -.1, (.9, 21, .6), '#8a4a34') for x in (-4.6, 4.6)], *[props.box((x0 + x, 2, z - .4), UP, (9, 26, .6), '#4e1c34', p.CLOTH, sheen=.4, grain=16) for x in (-9.4, 9.4)],
            props.box((x0 - 3.5, ground + 9.4, z + .05), UP, (.7, 2.2, .12), '#d2a04a', p.METAL, shine=.8), *props.orange((x0 - 3.5, ground + 9.8, z + .5), .32, '#e0b04e'),
            props.box((x0, ground + 16.9, z + .1), UP, (2.6, .8, .1), '#d2a04a', p.METAL, shine=.8)]


@scene('club/ear')
def ear(s):
    """She has taken the coat that hung nearest. As she passes the office, she puts her ear to the door."""
    s.worn = 'of15_fur'
    her = slender_heroine(s, (.9, 0, 1.3), -108, 'sad')
    ground = g.floor(her)
    z = -.2
    s.add(*office_door(ground, z))
    her.spine(bow=8, lean=-14)
    her.looks_up = True
    g.look(her, -74, 8, -24)
    off = her.v[g.vertex('ear.R')][2] - (z + .1)
    her.move = her.move - (0, 0, off)
    her.bend()
    rests(her, 'R')
    stances.act(her, 'L', 'lapel')
    s.view(at=(her.at['head'][0], ground + 13.4, her.at['head'][2]), scale=140, place=(770, 640), rise=3, turn=-80)
    lit(s, (-.5, .55, .65), (1.25, .95, .72), (.8, .35, -.5), (1.3, .6, .8), (.3, .25, .4), seen=True)


@scene('slap/held')
def held(s):
    """When she gets up, she holds on to her hand a moment longer than she needs it."""
    her = s.heroine((-2.45, 0, 0), 20, 'shy')
    viv = slender(s.person('vivienne', (2.4, 0, 0), -38, 'shy'))
    viv.spine(bow=9)
    her.spine(bow=4)
    at = np.array([.9, 2.2, 1.6])
    joined(viv, 'L', her, 'L', at, (-1, .1, -.2), (1, -.45, .1), (0, -1, -.3), its_wish=(1, -.9, -.1), deep=-.3, curl=.4)
    g.relaxed(her, 'L', .7, 0)
    g.settle(viv, 'L', g.Body((her, 1 - g.HAND['L'])), (60, 70, 40), spread=0, thumb=None)
    regards(viv, her, 26, 6, 8)
    regards(her, viv, -28, 4, 4)
    rests(her, 'R')
    behind_back(viv, 'R')
    lit(s, (-.5, .65, .55), (1.35, 1.02, .74), (.75, .4, -.5), (1.1, .65, .85), (.38, .32, .45), seen=True)
    near(s, 152, 430, rise=6)


def lost_cat(pen, w, tall):
    """Ginger, one white sock. There's a number on each strip, and one of them is gone."""
    q = lambda *points: [(w * (.5 + x / 176), tall * (116 + y) / 290) for x, y in points]
    pen.polygon(q((-50, 62), (-49, -20), (-46, -78), (-20, -52), (20, -52), (46, -78), (49, -20), (50, 62)), fill='#e08a3c')
    for k in (-14, 0, 14): pen.line(q((k, -50), (k, -26 - abs(k) * .5)), fill='#a04c20', width=int(w * .034))
    pen.rectangle(q((24, 36), (49, 62)), fill='#ffffff')
    pen.ellipse(q((-22, 1), (22, 31)), fill='#ffe6c8')
    for m in (-1, 1):
        pen.ellipse(q((m * 20 - 9, -21), (m * 20 + 9, 1)), fill='#3e7a4c')
        pen.ellipse(q((m * 20 - 3, -19), (m * 20 + 3, -1)), fill='#1a1430')
        for a, b in ((16, 8), (20, 28)): pen.line(q((m * 12, a), (m * 66, b)), fill='#8a6a5c', width=int(w * .014))
    pen.ellipse(q((-6, 4), (6, 12)), fill='#d86a6a')
    for y, x in ((78, 62), (94, 40)): pen.line(q((-62, y), (x, y)), fill='#6a5a76', width=int(w * .03))


@scene('slap/strip')
def strip(s):
    """She tears one off. Somebody ought to begin."""
    s.worn = 'of2_knit'
    her = slender_heroine(s, (4.2, 0, 2.6), -96, 'neutral')
    size, at = np.array([3.2, 4.2]), np.array([-.3, 6.6, 0])
    paper = holding.picture(size, lost_cat, '#f6ead2')
    sheet = holding.leaf(at, UP, size, paper, .05)
    s.add(*sheet)
    wide, long = size[0] / 8, 1.15
    number = lambda pen, w, tall: [pen.line([(w * .5 + w * .16 * np.sin(k * 2.1), tall * y), (w * .5 + w * .2 * np.cos(k * 3.), tall * (y + .05))], fill='#4a4470', width=int(w * .12)) for k, y in enumerate(np.linspace(.14, .82, 9))]
    slip = holding.picture((wide, long), number, '#f6ead2')
    low = at[1] - size[1] / 2
    for k in range(8):
        x = at[0] + (k - 3.5) * wide
        if k != 5: s.add(*holding.leaf(np.array([x, low - long / 2, .03 * (k % 2)]), turn((1, 0, 0), -5 - 4 * (k % 3)) @ turn((0, 1, 0), 7 * np.sin(k * 2.)), (wide * .94, long), slip, .02))
    torn = np.array([at[0] + 1.75 * wide, low - 1.45, 1.1])
    F = turn((0, 0, 1), 16) @ turn((0, 1, 0), -14)
    s.add(*holding.leaf(torn, F, (wide, long * 1.1), slip, .03))
    holds(her, 'R', torn - F[:, 1] * .45, (-.8, .5, -.25), (.35, .75, .6), (.5, -1, 0))
    no_scarf(her)
    alone(s, her, g.ARM['R'])
    post = props.tube([(at[0], -4, -1.2), (at[0], 16, -1.2)], .8, '#3c4a58', p.METAL, shine=.5)
    s.add(post, *[m for x in (-1.35, 1.35) for m in props.orange(at + (x, 1.9, .1), .1, '#b8404c')])
    s.view(at=(0, 5.4, 0), scale=188, place=(850, 600), rise=2)
    lit(s, (-.2, .9, .45), (1.5, 1.15, .75), (-.7, .3, -.5), (.6, .7, 1.4), (.36, .33, .5), seen=True)


@scene('slap/hem')
def hem(s):
    """She kneels behind her with pins in her mouth, at the hem that has come down."""
    her = s.heroine((-1.5, 2., 0), -38, 'shy')
    viv = s.person('vivienne', (3., 0, 1.), -58, 'neutral')
    ground = g.floor(viv)
    kneels(viv, 1.6)
    viv.spine(bow=24, lean=4)
    her.spine(twist=16, bow=6)
    viv.looks_up = her.looks_up = True
    g.look(viv, -40, 0, 6)
    g.look(her, 26, 22, 8)
    her.gaze, viv.gaze = (12, -10), (-18, 12)
    her.is_shod = True                                                             # her shoes are off
    s.view(at=(.6, ground + 9.6, 0), scale=86, place=(810, 775), rise=16)
    pin = lambda tip, head, tone: [props.tube([tip, head], .025, '#e8e4ee', p.METAL), *props.orange(head, .09, tone)]
    held = spot(s, 815, 1205, 2.1)
    s.add(*pin(held + (-.6, -.05, 0), held + (.1, .22, .12), '#f2d24a'))
    holds(viv, 'R', held, (-.85, -.3, .2), (.1, .85, .5), (.6, -.6, 0))
    lies(viv, 'L', lap(viv, 'L', .55, .6), viv.R['root'] @ (-.5, -.1, 1), curl=1.2)
    mouth, F = viv.v[g.MOUTH], viv.R['head']
    for k, tone in ((-.12, '#f2d24a'), (.02, '#f4f0ea'), (.15, '#4aa0d8')): s.add(*pin(mouth + F @ np.array([k, 0, -.05]), mouth + F @ np.array([k * 2.4, -.08 - abs(k) * .6, .6]), tone))
    rests(her, 'L', 'R')
    s.add(props.lathe([(.01, 2.), (3.1, 2.), (3.2, 1.9), (3.2, 1.5), (2.9, 1.4), (2.9, .0), (.01, 0)], (her.at['root'] * (1, 0, 1) + (0, ground, 0), UP), '#8a4a5c', p.CLOTH, 90, sheen=.5, grain=20))
    lit(s, (-.5, .65, .55), (1.35, 1.02, .74), (.75, .4, -.5), (1.1, .65, .85), (.38, .32, .45), seen=True)


@scene('club/apart')
def apart(s):
    """He sits at the table by the pillar, and nobody sits near him."""
    him = s.person('vane_scarf', (-1.5, 0, -.6), 26, 'sad')
    ground = g.floor(him)
    sits(him, 4.)
    him.spine(bow=8)
    top = ground + 7.1
    s.add(*cloth_table((1.3, ground, 1.9), 2.5))
    lamp_, shines = little_lamp((2.3, top, 1.2))
    glass = np.array([1.1, top + .53, 2.9])
    s.add(*lamp_, *holding.glass(glass, UP, '#e6f0fa', '#b8dcee'))
    R = furniture.ahead(26)
    s.add(*furniture.chair(him.at['root'] * (1, 0, 1) + (0, ground, 0) - R[:, 0] * .6, R, '#7a2f3c', 4.4))
    g.look(him, 20, 8, 0)
    for side, m in (('R', -1), ('L', 1)): lies(him, side, (.15 + m * .6, top + .03, 2. - .5 * m), (.75, 0, .65), curl=.7)
    s.view(at=(0, ground, 0), scale=36, place=(800, 1290), rise=16)
    club(s, lamps=[(shines, (2.6, 1.7, .9), 3.4)])


def wet(s, who, dark=.4, to_the_bone=False):
    """Somebody out of the rain: hair shines, and is `dark`, as clothes are. It has caught their shoulders, or has gone `to_the_bone`."""
    stay, dry = who.seated, s.hair
    def sleek(meshes):
        for m in meshes:
            if dark < 1 and m.kind == p.HAIR and m.layer.split('/')[-1].startswith('hair'): m.color, m.shine, m.gloss = m.color * dark, 1.6, 90
        return meshes
    def soaked(meshes):
        out = sleek(list(stay(meshes)))
        for m in out:
            if m.kind != p.CLOTH or m.layer not in ('clothes', 'outfit', 'seam', 'sleeve', 'cuff'): continue
            if to_the_bone: m.color, m.shine, m.gloss = m.color * .36, .32, 40
            else: m.color = m.color * (1 - .45 * np.clip((m.v[:, 1:2] - who.at['spine01'][1] + 1.6) / 2.2, 0, 1))
        return out
    who.seated = soaked
    if who is s.her: s.hair = lambda haircut, over: sleek(dry(haircut, over))


@hairstyles.style('vivienne_wet', shade='#561812')
def soaked(head, rng, id):
    """Flat on her head, and in strands."""
    grey = lambda b: ('#a89894', np.exp(-((b[:, 0] - .40) / .09) ** 4) * smooth(.9, 1.1, b[:, 2]))
    return hairstyles.long(head, rng, '#4c120d', 3.1, .25, .2, wide=.82, up=.4, wave=.06, waves=.5, steps=30, ragged=.35, count=15000, locks=44, clump=.88, gather=1.1, look=dict(shine=2., gloss=80., vary=.05, streak=grey))


costumes.OUTFITS['vivienne_wet'] = costumes.vivienne_coat


def umbrella(top, foot, silk='#7a2f4c', wood='#9a5a34'):
    """Rolled up, and held by its handle, which is bent; its tip is at `foot`."""
    way = unit(foot - top)
    F, long = frame(way, (0, 0, 1))[:, [1, 0, 2]], np.linalg.norm(foot - top)
    a = np.linspace(0, np.pi * 1.05, 24)
    crook = np.array([top - way * (.9 + .42 * np.sin(k)) + F[:, 2] * .42 * (np.cos(k) - 1) for k in a])
    pleats = lambda x, t: x * (1 + .2 * np.abs(np.sin(4 * t + x[..., 1] * .5)) ** .6)[..., None] ** (1, 0, 1)
    h = np.linspace(0, 1, 60)
    r = .2 + .26 * np.exp(-((h - .12) / .16) ** 2) + .14 * np.exp(-((h - .4) / .3) ** 2) - .14 * h
    return [props.tube([*crook[::-1], top - way * .9, top + way * .6], .1, wood, p.WET, shine=.6), props.tube([top, foot], .055, '#b9b2bc', p.METAL, shine=.8),
            props.lathe(np.c_[r, .8 + h * (long - 1.5)], (top, F), silk, p.WET, 160, pleats, shine=.7, gloss=40), props.tube([top + way * 1.9, top + way * 2.12], .45, '#5c2038', p.WET, shine=.5)]


@scene('club/backwards')
def backwards(s):
    """There is only Denny, asleep on the keys. Somebody comes in backwards, and shakes out an umbrella."""
    viv = slender(s.person('vivienne_wet', (3.3, 0, -1.), 204, 'neutral'))
    ground = g.floor(viv)
    street_door(s, ground)
    s.add(*boards(ground, 16, -3.2, 14, color='#7a4638'))
    g.stand(viv, 'R', 1.5, .7)
    viv.spine(bow=16, lean=-4)
    out = unit((-.52, .1, -1))                                                   # it drips on the doorstep
    R, hand = viv.R['root'], viv.at['root'] + viv.R['root'] @ np.array([0, 3.1, 3.4])
    for side in 'RL': g.grip(viv, side, g.Rod(hand - out, hand + out, .1), hand + out * (.3 if side == 'R' else -.3), R @ (-.8 if side == 'R' else .8, .5, 0), (.7, -1, -.1))
    silk = lambda x, t: x * (1 + .1 * np.abs(np.sin(4 * t)) * np.clip(x[..., 1] / 3.4, 0, 1))[..., None] ** (1, 0, 1)
    F = frame(-out, (0, 1, 0))[:, [1, 0, 2]]
    a = np.linspace(.01, 1.45, 60)
    for k in np.arange(8) * np.pi / 4: s.add(props.tube([hand + out * 5.5 + F @ np.array([2.4 * np.sin(b) * np.cos(k), 3.1 * (1 - np.cos(b)), 2.4 * np.sin(b) * np.sin(k)]) for b in a], .045, '#d8c8cc', p.METAL, shine=.6))
    for tone, k in (('#c04a6c', 0), ('#d8708c', -.04)):
        m = props.lathe(np.c_[2.5 * np.sin(a), 3.1 * (1 - np.cos(a))], (hand + out * (5.6 + k), F), tone, p.WET, 160, silk, shine=.6, gloss=40)
        if k: m.f = m.f[:, ::-1]
        s.add(m)
    s.add(props.tube([hand - out * .8, hand + out * 5.9], .07, '#9a5a34', p.WET, shine=.5))
    wet(s, viv, dark=1.)
    him = s.person('denny', (-.4, ground + 1.7, 5.), -62, 'neutral', lids=1.)
    him.spine(bow=50)
    G = turn((0, 1, 0), -62)
    keys = him.at['root'] + G @ np.array([0, 1.7, 2.2])
    s.add(*props.piano(keys, G, 12)[:-1], props.box(keys + G @ np.array([0, -5.9, .85]), G, (12.2, 11.2, 1.9), '#7d4230', p.WET, soft=.08, shine=.28, gloss=22, grain=12))
    for side, m in (('L', 1), ('R', -1)): lies(him, side, keys + G @ np.array([-.9 * m, .12, .8 + .3 * m]), G @ np.array([-m, 0, .1]), curl=1., wish=(1, .4, -.6))
    g.look(him, -26, 34, -48)
    him.looks_up = True
    s.view(at=(0, ground + 9, 0), scale=74, place=(800, 600), rise=9)
    lit(s, (-.5, .7, .5), (1.35, 1.02, .74), (.5, .4, -.7), (.8, .9, 1.6), (.38, .32, .46), seen=True)


@scene('club/poodle')
def poodle(s):
    """Out of the rain, with the coat from behind the bar, and an umbrella: her hair hangs in strands, and she laughs about it."""
    her = slender_heroine(s, (-2.5, 0, -.6), 34, 'surprised')
    viv = slender(s.person('vivienne_wet', (2., 0, .7), -30, 'happy', mouth=.5))
    g.stand(viv, 'L', 1.4, .5)
    viv.spine(bow=10, lean=-4)
    her.spine(bow=-3, lean=-2)
    talk(her, viv)
    viv.looks_up = True
    g.look(viv, -34, 6, -10)
    viv.gaze = (-16, 2)
    opens(s)
    rests(her, 'L')
    stances.act(her, 'R', 'heart')
    ground = g.floor(viv)
    s.view(at=(0, ground + 12.3, 0), scale=122, place=(810, 690), rise=5)
    R = viv.R['root']
    top = viv.at['root'] + R @ np.array([-1.9, 2.6, 2.9])
    foot = top * (1, 0, 1) + (-.5, ground + .2, .6)
    s.add(*umbrella(top, foot))
    way = unit(foot - top)
    g.grip(viv, 'R', g.Rod(top - way, top + way, .12), top - way * .2, R @ np.array([-.75, .2, .6]), (.7, -1, -.2))
    stances.act(viv, 'L', 'cap')
    wet(s, viv, dark=1.)
    lit(s, (-.35, .8, .5), (1.45, 1.08, .74), (.8, .4, -.5), (1.3, .7, .8), (.4, .33, .46), seen=True)


@scene('club/damn')
def damn(s):
    """Vivienne stands before her, and says "damn" behind the locked door. Neither of them moves."""
    her = slender_heroine(s, (-2.3, 0, .3), 44, 'surprised')
    viv = slender(s.person('vivienne_wet', (2.15, 0, .5), -30, 'surprised'))
    ground = g.floor(her)
    z, x = -5.2, 4.15
    s.add(*office_door(ground, z, x)[:-1], props.box((x - 4.12, ground + 10, z + .02), UP, (.16, 20, .1), '#ffd890', p.PLAIN))                       # there's light on in there
    her.spine(bow=7, lean=5)
    viv.spine(bow=-4, lean=5)
    for who, to, tilt in ((her, 42, 7), (viv, -24, -7)):
        who.looks_up = True
        g.look(who, to, 2, tilt)
    her.gaze, viv.gaze = (12, 0), (-20, 0)
    points(her, 'R', her.v[g.MOUTH] + her.R['root'] @ np.array([-1.15, .35, 1.7]), (.05, 1, .1), (-.5, 0, .85), (.5, -1, 0))
    rests(viv, 'L')
    stances.act(viv, 'R', 'throat')
    rests(her, 'L')
    wet(s, viv, dark=1.)
    s.view(at=(.05, ground + 14.2, 0), scale=168, place=(810, 690), rise=2)
    lit(s, (-.3, .8, .55), (1.2, .9, .66), (.5, .3, -.7), (1.3, .9, .6), (.32, .27, .42), seen=True, lamps=[((x - 4.1, ground + 12, z + 1.2), (2.4, 1.5, .7), 3.)])


def in_cupboard(s):
    """The tape recorder that goes round under a heap of paper crowns, as high as the hips of who stands behind it. Gives a function of places on its top."""
    s.view(at=(0, 5.6, .6), scale=128, place=(810, 600), rise=15)
    things, place = furniture.recorder(np.array([0, 1.7, 4.3]), furniture.ahead(0), .8)
    low = place(2.1, -1.9)
    s.add(*things, *props.table(low[1], low[2] + 1.2, low[2] - 4, '#5a2c36', width=18))
    top = place(0, .1)[1]
    for x, y, z, up, tone, r in ((-2.75, 0, .1, (-.25, .95, .1), '#8a5fb4', .78), (-2.5, .62, -.35, (.2, .95, .2), '#e2a83e', .7), (2.7, 0, .2, (.2, .97, .1), '#3f8a8e', .8), (2.55, .6, -.2, (-.25, .9, .3), '#b5384e', .72), (.05, 0, -1.15, (0, 1, .12), '#5a8ad0', .66)):
        s.add(*furniture.crown(place(-.5, .1) * (0, 0, 1) + (x, top + y, z), frame(up, (1, 0, .3))[:, [1, 0, 2]], tone, r, 7))
    lit(s, (-.4, .8, .5), (1.2, .9, .72), (.8, .4, -.5), (1., .6, 1.2), (.38, .32, .5), seen=True, lamps=[(place(1.2, 1.8), (2.2, 1.4, .7), 3.)])
    return place


@scene('reel/reel')
def reel(s):
    """It goes round under a heap of paper crowns. They stand there and listen, shoulder to shoulder, and she meets herself."""
    her = slender_heroine(s, (-2.05, 0, -.2), 30, 'surprised')
    viv = slender(s.person('vivienne', (1.95, 0, -.6), -26, 'sad'))
    her.spine(bow=15, lean=4)
    viv.spine(bow=9, lean=-3)
    place = in_cupboard(s)
    for who in (her, viv): rests(who, 'L', 'R')
    for who, to, tilt in ((her, 22, 9), (viv, -22, -3)):
        who.looks_up = True
        g.look(who, to, 13, tilt)
        who.gaze = (to * .5, -18)
    her.minds = viv.minds = place(-.4, .4)
