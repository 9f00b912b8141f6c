"""What lines of "Velvet Alibi", "Crownless" and "The Glass Orchard" are about, from so near that one sees how it is."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
from paint import CLOTH, METAL, PLAIN, WET
from scenes.branches import barrow, before, felt, leans_back, meets, wheel
from scenes.crumbs import curve, star
from scenes.glasshouse import brush
from scenes.moonclub import alone
from scenes.smoke import club, little_lamp
from scenes.tokens import reel
from scenes.turns import glass_leaf
import gestures as g
import paint as p
import holding, props

UP = np.eye(3)
FLAT = frame((1, 0, 0), (0, 0, -1))                     # lies on its back


def spread(at, size, angle):
    """A handkerchief that was folded and lies open."""
    n, high, rng = 360, .05, np.random.default_rng(3)
    x, z = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, n), indexing='ij')
    y = .5 * high * (np.abs((x * 1.5) % 1 - .5) + np.abs((z * 1.5) % 1 - .5))                     # as it was ironed
    for _ in range(9):
        a, b = rng.uniform(0, np.pi), rng.uniform(-.8, .8)
        y = y + high * rng.uniform(.6, 1.6) * np.exp(-((x * np.cos(a) + z * np.sin(a) - b) / .05) ** 2) * np.clip(np.hypot(x, z) - .35, 0, 1)
    edge = np.maximum(np.abs(x), np.abs(z))
    lines = ((np.abs(edge - .9) < .012) | (np.abs(edge - .85) < .006) | (edge > .985))[..., None]
    q = np.stack([x * (1 - .03 * np.cos(z * 7)), y, z * (1 - .03 * np.cos(x * 6 + 1))], -1).reshape(-1, 3) * (size, 1, size)
    m = p.Mesh(q @ turn((0, 1, 0), angle).T + at, props.grid(n, n, False), np.where(lines, p.linear('#5a78b8'), p.linear('#f4f0ea')).reshape(-1, 3), CLOTH, 'props', sheen=.3, grain=16)
    return props.outward(m, np.array(at) - (0, 9, 0))


# ---- Velvet Alibi

@scene('booth/lock')
def lock(s):
    """She has owned the place for twenty years, and nobody has ever seen her with the key."""
    viv = slender(s.person('vivienne', (-4.2, -1.6, 4.2), 84, 'sad'))
    n = unit((-.72, 0, .7))
    D = np.stack([np.cross((0, 1, 0), n), (0, 1, 0), n], 1)             # a door's axes: along it, up, and to us
    at = np.array([.9, 5.2, 1.6])
    on = lambda x, y, z=0.: at + D @ np.array([x, y, z])
    wood, brass = dict(kind=WET, shine=.25, gloss=24), dict(kind=METAL, shine=.8, gloss=34)
    s.add(props.box(on(2.6, 0, -.3), D, (8., 18, .5), '#6a2a3e', soft=.05, **wood),
          *[props.box(on(3., y, -.02), D, (4.6, 7.4, .12), '#7c3448', soft=.06, **wood) for y in (4.6, -4.6)], *[props.box(on(3., y, .04), D, (3.9, 6.7, .1), '#662638', soft=.08, **wood) for y in (4.6, -4.6)],
          props.box(on(-1.75, 0, -.6), D, (.5, 18, 1.2), '#4a1c30', soft=.06, **wood))
    s.add(props.box(on(0, .25, 0), D, (.95, 2.9, .1), '#d2a04a', soft=.05, **brass), *[props.lathe([(.01, .03), (.05, .025), (.065, 0)], (on(0, y, .05), D[:, [0, 2, 1]]), '#8a6228', **brass) for y in (1.55, -1.05)])
    G = D[:, [0, 2, 1]] * (1, 1, -1)
    s.add(props.lathe(curve([(.01, .8), (.2, .78), (.32, .66), (.34, .52), (.24, .38), (.12, .28), (.11, .12), (.2, .08), (.22, 0)], 60), (on(0, 1.05, .05), G), '#e0b04e', **brass))
    s.add(props.lathe([(.01, .012), (.11, .012)], (on(0, -.05, .05), G), '#120a12', PLAIN), props.box(on(0, -.24, .055), D, (.1, .34, .015), '#120a12', PLAIN, soft=.004))
    ring, flat = on(0, -.05, .9), on(1, .2, 0) - on(0, 0, 0)                     # it is in, and has begun to turn
    s.add(*holding.key(ring, np.stack([np.cross(-n, flat), -n, flat], 1), '#c8ccd8', holding.ring))
    holds(viv, 'R', ring + n * .5 - (0, .3, 0), (.5, .8, -.35), (.3, .15, .95), (.4, -1, .1))
    viv.pinched = {}
    alone(s, viv, g.ARM['R'])
    s.view(at=on(0, .1, .9), scale=400, place=(880, 720), rise=6)
    club(s, (-.4, .6, .7))


def dab(at, F, size, seed=6, high=.26, color='#f2ede6'):
    """Wet plaster, as a trowel has left it. `F`: right, up, and off the wall."""
    n, k = 260, np.random.default_rng(seed).uniform(0, 6, 6)
    t, r = np.meshgrid(np.linspace(0, 2 * np.pi, n, endpoint=False), np.linspace(0, 1, 90))
    edge = 1 + .09 * np.sin(t * 3 + k[0]) + .05 * np.sin(t * 7 + k[1]) + .035 * np.sin(t * 13 + k[2])
    x, y = np.cos(t) * r * edge, np.sin(t) * r * edge
    ridges = .03 * np.sin((x * .5 + y) * 19 + 2 * np.sin(x * 2.4 + k[3])) + .018 * np.sin(x * 25 + y * 10 + k[4])
    z = high * (1 - r ** 3) + ridges * np.clip((1 - r) * 6, 0, 1) * min((high / .26) ** 2, 1)
    return props.outward(p.Mesh(np.stack([x * size[0], y * size[1], z], -1).reshape(-1, 3) @ np.asarray(F).T + at, props.grid(90, n), color, WET, 'props', shine=.25, gloss=16, grain=24), at - F[:, 2] * 9)


def bucket(foot):
    """It has been full of plaster, which has run down its side."""
    pail = curve([(.01, .02), (.78, .02), (.8, .06), (1.02, 1.62), (1.07, 1.66), (1.07, 1.72), (1.02, 1.74), (.98, 1.7), (.96, 1.5)], 90)
    wet = dict(kind=WET, shine=.3, gloss=18)
    out = [props.lathe(pail, (foot, UP), '#8fa6ba', WET, 96, shine=.55, gloss=26), dab(foot + (0, 1.5, 0), np.stack([(1, 0, 0), (0, 0, -1), (0, 1, 0)], 1).astype(float), (.92, .92), 9, .22)]
    for a, low, wide in ((1.2, .5, .09), (1.5, .9, .12), (1.85, .3, .07), (.7, .7, .1), (2.3, .8, .09)):
        run = np.linspace(1.76, 1.72 - low, 24)
        out.append(props.tube([foot + (np.cos(a) * (.8 + .145 * h), h, np.sin(a) * (.8 + .145 * h)) for h in run], wide * np.linspace(.7, 1, 24) * np.sqrt(np.clip(np.linspace(8, .02, 24), 0, 1)), '#f2ede6', **wet))
    k = np.linspace(0, np.pi, 40)
    return out + [props.tube(np.c_[np.cos(k) * 1.1, -.55 * np.sin(k) + 1.6, np.sin(k) * .98] + foot, .035, '#6a7080', METAL)]


@scene('booth/trowel')
def trowel(s):
    """A man with a bucket does the hole. There was a brass tube in it, wrapped in wool."""
    him = s.person('plasterer', (-6.4, -.9, 2.2), 80)
    at = np.array([.4, 5.4, 0])
    s.add(dab(at, UP, (.9, .82)))
    way, face = unit((.93, -.36, 0)), unit((-.03, .14, .98))
    F = frame(way, face)[:, [0, 2, 1]]
    tip = at + (.75, -.25, .42)
    q = lambda a, b, c=0.: tip + F @ np.array([a, b, c])
    steel = dict(kind=METAL, shine=.9, gloss=36)
    outline = np.array([(0, 0), (-.5, .34), (-1.75, .42), (-1.85, .3), (-1.85, -.3), (-1.75, -.42), (-.5, -.34)])
    v = np.array([q(-1., 0)] + [q(a, b) for a, b in outline])
    s.add(props.outward(p.Mesh(v, np.array([(0, k + 1, (k + 1) % 7 + 1) for k in range(7)]), '#b4bccc', WET, 'props', shine=.7, gloss=20), q(-1., 0, -1)))
    s.add(props.tube([q(a, b) for a, b in np.r_[outline, outline[:1]]], .022, '#eef0f6', sides=8, **steel))
    s.add(props.tube(curve([q(-1.5, 0, .02), q(-1.9, 0, .12), q(-2.1, 0, .42), q(-2.35, 0, .5), q(-2.6, 0, .5)], 30), .06, '#9a9eae', **steel))
    s.add(props.tube([q(a, 0, .5) for a in (-2.55, -2.58, -2.75, -3.2, -3.7, -4., -4.04)], [.1, .14, .15, .19, .17, .13, .03], '#b5763c', WET, shine=.3, gloss=22))
    s.add(dab(q(-.85, .06, 0), F, (.62, .26), 3, .07))
    grip = q(-3.25, 0, .5)
    g.grip(him, 'L', g.Rod(grip + way, grip - way, .17), grip, (-.1, .2, 1), (.3, -1, .2))
    alone(s, him, g.ARM['L'])
    # The bucket stands on a stool, and the tube lies beside it.
    top, T = 2.2, turn((0, 1, 0), -5)
    s.add(props.box((-.1, top - .14, 2.1), T, (6.8, .28, 3.2), '#8a5236', soft=.06, grain=20, shine=.15), *[props.box((x, top - 3.2, 3.1), T, (.5, 6, .5), '#6a3a2c', soft=.05) for x in (-2.9, 2.7)], props.box((-.1, top - .7, 3.2), T, (5.6, .7, .2), '#74422e', soft=.05))
    s.add(*bucket(np.array([1.15, top, 1.5])))
    a, b = np.array([-2.2, top + .21, 2.9]), np.array([-.65, top + .21, 2.5])
    d = b - a
    s.add(props.tube([a - d * .12, b + d * .16], .13, '#e0aa44', METAL, shine=.9, gloss=40), props.tube([a - d * .125, a - d * .115], .1, '#2a1a18', PLAIN))
    u = np.linspace(0, 1, 700)[:, None]
    S = frame(unit(d), (0, 1, 0))
    wind = lambda turns, r, off: a + d * u + r * (np.cos(u * turns + off) * S[:, 1] + np.sin(u * turns + off) * S[:, 2])
    s.add(props.tube(a + d * np.linspace(0, 1, 8)[:, None], .17, '#8a7d90'), *[props.tube(wind(2 * np.pi * 13, .18 + .02 * i, 2.2 * i), .05, tone, sides=8, grain=12) for i, tone in enumerate(('#b8aabb', '#a294aa'))])
    s.view(at=(-.45, 4.35, 1.2), scale=226, place=(810, 730), rise=7)
    lit(s, (-.45, .75, .55), (1.4, 1.16, .86), (.8, .35, -.5), (1.1, .7, 1.), air=(.46, .38, .5), seen=True)


@scene('club/beside')
def beside(s):
    """He has laid the reel next to his milk, in a clean handkerchief."""
    top = 0.
    cloth, lamp = p.linear('#dcc4c0'), np.array([.75, top, -2.5])
    t, r = np.meshgrid(np.linspace(0, 2 * np.pi, 400, endpoint=False), np.linspace(0, 1, 120))
    x, z = np.sin(t) * r * 5.4, np.cos(t) * r * 5.4
    drop = np.clip(r * 5.4 - 5., 0, 1) ** 1.5
    weave = 1 + .03 * np.sin(x * 60) * np.sin(z * 60)
    s.add(props.outward(p.Mesh(np.stack([x, top - drop * 2.4 + .015 * np.sin(x * 1.7) * np.sin(z * 1.3 + 1), z - .4], -1).reshape(-1, 3), props.grid(120, 400), (cloth * weave[..., None]).reshape(-1, 3), CLOTH, 'props', grain=24), (0, -9, 0)))
    things, shines = little_lamp(lamp)
    s.add(*things)
    s.add(spread((-.8, top + .05, .75), 1.42, 20), *reel(np.array([-.8, top + .24, .7]), turn((0, 1, 0), 16) @ turn((1, 0, 0), 4) @ FLAT, 1.05))
    size = 1.4
    tumbler = holding.glass(np.array([1.45, top + .53 * size, .55]), UP * size, '#e6f0fa', '#fffaf0')
    for m in tumbler: m.color = m.color * 1.3
    s.add(*tumbler)
    s.view(at=(-.12, .5, .2), scale=232, place=(810, 740), rise=31)
    club(s, (-.5, .45, .75), lamps=[(shines, (2., 1.3, .7), 2.8)])


# ---- Crownless

@scene('sewing/star')
def bun(s):
    """Chalk, thread, and a bun like a star. It has eight points, and the fifth, which is the nearest, is a bit dented."""
    at = np.array([0, .06, .2])
    pastry, = star(at, turn((0, 1, 0), 118), 1.55)
    near = np.hypot(*(pastry.v - at - (-.3, 0, .92))[:, [0, 2]].T)
    pastry.v = pastry.v - np.outer(.2 * np.exp(-(near / .2) ** 2) * (pastry.v[:, 1] > at[1] + .1), (0, 1, 0))
    pastry.v[np.hypot(*(pastry.v - at)[:, [0, 2]].T) < .02, ::2] = at[::2]
    s.add(props.box((0, -.3, 0), np.eye(3), (18, .6, 14), '#8f5733', WET, boards=1.9, shine=.3, gloss=22), pastry)
    spool = np.array([1.95, 0, -1.6])
    s.add(props.lathe([(.01, 0), (.44, 0), (.46, .05), (.42, .12), (.26, .16), (.26, 1.04), (.42, 1.08), (.46, 1.15), (.44, 1.2), (.1, 1.2), (.09, .9)], (spool, UP), '#c8925a', WET, shine=.25, gloss=18))
    u = np.linspace(0, 1, 2600)
    s.add(props.tube(np.stack([.36 * np.cos(u * 2 * np.pi * 22), .2 + .8 * u, .36 * np.sin(u * 2 * np.pi * 22)], 1) + spool, .03, '#c8323e', sides=7, sheen=.4),
          props.tube(curve([spool + q for q in ((.1, .98, .36), (-.2, .5, .55), (-.1, .03, 1.1), (.15, .03, 2.), (-.1, .03, 2.9), (-.35, .03, 3.5), (-1., .03, 3.75), (-1.3, .03, 3.5))], 90), .022, '#c8323e', sides=7))
    thimble = curve([(.0005, .52), (.14, .515), (.19, .47), (.21, .3), (.245, .04), (.27, .02), (.265, 0), (.24, 0)], 50)
    s.add(props.lathe(thimble * 1.25, (np.array([-1.85, 0, 1.75]), UP), '#c2c8da', WET, 120, shape=lambda x, a: x * (1 + .022 * (np.sin(a * 26)[None, :] * np.sin(x[..., 1] * 60))[..., None] * ((x[..., 1:2] > .12) & (x[..., 1:2] < .55))), shine=.9, gloss=36))
    F = turn((0, 1, 0), 28)
    s.add(props.box((-1.75, .12, -1.45), F, (.95, .22, .62), '#f6f1ea', soft=.09, grain=14), props.box((-1.75, .12, -1.45), F, (.6, .2, .622), '#7fa8d8', soft=.05, grain=14))
    s.view(at=(0, .2, .2), scale=235, place=(810, 730), rise=50)
    lit(s, (-.5, .7, .5), (1.5, 1.3, 1.), (.8, .3, -.5), (1., .8, 1.3), air=(.5, .46, .52), seen=True)


# ---- The Glass Orchard

@scene('splinter/barrow')
@felt('rowan', surprised=dict(mouth_open=-.04), neutral=dict(mouth_retraction=.7, mouth_compression=.4, cheeks=.12, squint=.03, eyebrows_inner_up=.5, eyebrows_up=.4))
def laughs(s):
    """Nine pounds! She has had to sit down, with a hand on her heart, and has her legs from her. He turns the brush over in his hand, and his shoulders shake."""
    him = slender(s.person('rowan', (-3.4, 0, -.3), 0, 'happy'))
    her = s.heroine((1.7, 0, .1), 4, 'happy')
    her.hangs, ground = 0, g.floor(him)
    sits(him, 4.)
    sits(her, 4., 78, 34)
    barrow(s, ground, -1.5)
    hub = np.array([5.3, ground + 5.2, -.4])
    s.add(*wheel(hub, 1.5), *(props.tube([hub + (0, 0, z), (3.2, ground + 3.6, z)], .16, '#b98a5e', p.WET, shine=.2) for z in (-.55, .55)))
    him.spine(bow=18, lean=-2, twist=4)
    her.spine(bow=-12, lean=9, twist=-6)
    for side in 'LR': him.shoulder(side, up=14)
    her.shoulder('L', up=12)
    near(s, 98, 470, x=775, rise=9)
    meets(him, her, -34, most=20)
    meets(her, him, 34, most=20)
    opens(s)
    R = him.R['root']
    at, up = before(him, .2, 3.3, 3.7), unit(R @ (.25, 1, .1))
    s.add(*brush(at + up * .35, up))
    g.grip(him, 'R', g.Rod(at + up, at - up, .17), at - up * .1, R @ (-.6, .2, .8), wish=(.4, -1, -.2))
    leans_back(him, 'L')
    g.touch(her, 'R', her, 'heart')
    leans_back(her, 'L')
    lit(s, (-.45, .75, .5), (1.3, 1.16, .92), (.75, .4, -.5), (1., 1.1, 1.3), air=(.52, .5, .56), seen=True)


@scene('splinter/leaves')
def leaves(s):
    """You hold them up to the moon, which shines through them. Whose is the green one? And the blue one?"""
    her = slender_heroine(s, (1.7, -.6, -.4), 180)
    s.is_from_behind = True
    at = np.array([.3, 8.2, -3.2])
    s.view(at=at + (0, .55, 0), scale=380, place=(810, 715), rise=-6)
    for lean, way, tint, back in ((25, 14, (.16, 1.05, .34), -.06), (-21, -16, (.2, .52, 1.5), -.16)):
        F = turn((0, 0, 1), lean) @ turn((0, 1, 0), way) @ turn((1, 0, 0), -8)
        front, behind, stalk = glass_leaf(at + (0, -.02, back), F, .8)
        light = front.color.mean(1, keepdims=True)
        moon = np.hypot(*(s.camera.project(front.v)[:, :2] - (810, 520)).T)[:, None]                          # which the kit draws there
        through = np.clip((412 - moon) / 30, 0, 1)
        for m in (front, behind): m.color = np.array(tint) * (.08 + .42 * light ** 2.6) * (1 + 1.1 * through) + through * (.1, .13, .1) + .5 * np.clip(light - .95, 0, 1)
        rim = front.v.reshape(60, 41, 3)
        stalk.color = np.tile(np.array(tint) * .6 + .15, (len(stalk.v), 1))
        s.add(front, behind, stalk, *[props.tube(rim[:, k], .012, np.array(tint) * .6 + .2, p.PLAIN, sides=8) for k in (0, -1)])
    holds(her, 'R', at + (0, -.08, -.05), (-.3, .93, -.12), (.8, .1, .58), (.6, -1, .2))                  # with the thumb to us, who hold them
    her.pinched = {}
    alone(s, her, g.ARM['R'])
    lit(s, (-.2, .7, .65), (.8, .86, 1.2), (.7, .5, -.5), (1., 1.2, 1.6), air=(.4, .42, .66), seen=True, lamps=[(at + (0, 1, .4), (.3, .7, .9), 2.2)])
