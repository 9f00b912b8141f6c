"""Turns of the long talks on the first evening and the first day in "Mooring Lights"."""
import numpy as np
from human import turn, unit
from scene import scene
from staging import *
from paint import METAL, WET
from scenes.arrivals import by_lamps, forearm, peels, plane_, tied_piano
from scenes.crumbs import curve
from scenes.harbour import meets, telephones
import gestures as g
import paint as p
import furniture, holding, props

UP = np.eye(3)


def shows(human, side, at, fingers, curl=.3):
    """An open hand, its palm up."""
    g.arm(human, side, at, fingers, (0, -1, -.25), (.7, -1, -.2))
    return g.relaxed(human, side, curl, 5, thumb=(0, 4, 6))


@scene('ferry/tax')
def tax(s):
    """Does she look like the tax office? He has a good look, over his piano."""
    her = s.heroine((-1.7, 0, 1.2), 20, 'happy')
    him = s.person('elias_rolled', (2.9, 0, -3.2), -34, 'happy')
    her.hangs, top = 0., 2.5
    her.spine(bow=-4, lean=-6)
    him.spine(bow=22, lean=6)
    piano = tied_piano(top)
    for m in piano: m.v = m.v + (8.8, 0, 0)
    s.add(*piano)
    shoulder = lambda side: her.at['upperarm01.' + side]
    shows(her, 'R', shoulder('R') + (-.55, -1., 3.1), (-.6, .65, .5))
    shows(her, 'L', shoulder('L') + (1.7, -1.3, 2.8), (.75, .45, .5))
    forearm(him, 'R', (1.5, top + .4, -1.1), (3.4, top + .4, .1))
    forearm(him, 'L', (4.7, top + .4, -1.2), (4.3, top + .5, .4))
    meets(her, him, 8, -4, 46)
    meets(him, her, -10)
    near(s, 114, 480, x=795, turn=-6, rise=4)
    by_lamps(s)


def kettle(at, F, size=1., iron='#4d5468'):
    """An old one of iron; `at` is the middle of its foot, and `F` has where its spout is, up, and its side."""
    q = lambda x, y, z=0.: at + F @ np.array([x, y, z], float) * size
    look = dict(kind=WET, shine=.5, gloss=26)
    side = curve([(.02, 0), (.7, 0), (1.25, .03), (1.48, .25), (1.55, .65), (1.45, 1.1), (1.2, 1.48), (.86, 1.74), (.8, 1.8), (.7, 1.88), (.36, 1.99), (.02, 2.02)], 110)
    a = np.linspace(-np.pi / 2, np.pi / 2, 40)
    foot = lambda m: props.lathe(curve([(.2, -.05), (.2, .04), (.14, .1), (.005, .11)], 20) * size, (q(1.12 * m, 1.5), F @ turn((0, 0, 1), -38 * m)), '#2a2430', **look)
    return [foot(-1), foot(1), props.lathe(side * size, (at, F), iron, **look), props.lathe(curve([(.1, -.05), (.09, .06), (.2, .2), (.15, .34), (.005, .38)], 30) * size, (q(0, 2.), F), '#2a2430', **look),
            props.tube(curve([q(1.2, .5), q(1.8, .72), q(2.15, 1.25), q(2.55, 1.8)], 24), np.linspace(.4, .15, 24) * size, iron, **look),
            props.tube([q(1.15 * np.sin(k), 1.52 + 1.75 * np.cos(k)) for k in a], .1 * size, '#2a2430', **look)]


@scene('cottage/warm')
def warm(s):
    """She hasn't lit the stove."""
    her = s.heroine((-1.9, 0, -.9), 38, 'neutral')
    her.hangs = 0.
    her.spine(bow=22, lean=4)
    at, size = np.array([1.5, her.at['spine02'][1] - 1.5, 2.1]), 1.05
    s.add(*kettle(at, turn((0, 1, 0), 18), size))
    iron = g.Solid(*kettle(at, turn((0, 1, 0), 18), size)[2:3])
    closes(her, 'R', iron, at + (-.75, .95, 1.3), (.9, .1, .2), (-.25, .3, 1), (.5, -1, -.1), most=(25, 20, 10), thumb=(10, 10, 10, 30))
    closes(her, 'L', iron, at + (-.6, 1.1, -1.2), (.9, .1, -.1), (-.2, .5, -1), (.5, -1, -.1), most=(25, 20, 10), thumb=(10, 10, 10, 30))
    regards(her, at + (0, 1.2, 0), -18, nod=-34)
    s.add(props.box(at + (0, -.25, 1.5), UP, (16, .5, 6.5), '#34313f', WET, soft=.12, shine=.5, gloss=20), *[props.lathe([(r, 0), (r + .05, .05), (r + .1, 0)], (at + (0, .01, 0), UP), '#5c586a', WET, shine=.5) for r in (1.7, 2.2)],
          props.box(at + (0, -5.5, 4.3), UP, (15, 10, .6), '#2a2734', WET, soft=.1, shine=.3))
    near(s, 154, 440, x=655, rise=8)
    lit(s, (-.1, .45, .9), (1.15, 1.02, 1.05), (.75, .5, -.6), (1.9, 1.5, .95), air=(.36, .34, .56), seen=True)


@scene('lighthouse/above')
def above(s):
    """It isn't dark now. Tilda has got eyes."""
    tilda = s.person('tilda', (2.4, 0, 0), -14, 'angry')
    her = s.heroine((-2.1, 0, -.4), 26, 'surprised')
    ground = g.floor(her)
    sits(tilda, 4.3)
    tilda.hangs = her.hangs = 0.
    tilda.spine(bow=2)
    her.spine(bow=-4)
    s.add(*peels(tilda, lambda at: props.orange(at, .42), '#f09030', '#ffc878'))
    rests(her, 'R')
    points(her, 'L', her.at['upperarm01.L'] + (1.5, 4.7, 1.2), (.05, 1, .05), (.3, .1, -1), (1, .2, 0))          # at the lamp
    her.wind = np.array([-.5, 0, .1])                                                 # off the arm that's up
    for who, to, nod, tilt in ((her, 22, -30, 3), (tilda, -12, -30, -5)):
        g.look(who, to, nod, tilt)
        who.gaze, who.looks_up = (0, 9), True
    s.add(props.box((0, ground + 2.1, -1.6), UP, (22, 4.2, 5), '#8f8ea4', soft=.2, grain=14))
    near(s, 104, 800, x=850, rise=-12)
    lit(s, (.3, .75, .6), (1.25, 1.1, 1.05), (-.8, .4, -.5), (.9, .9, 1.3), air=(.36, .36, .6), seen=True)


def in_boathouse(s): lit(s, (-.45, .7, .55), (1.5, 1.25, .95), (.75, .4, -.6), (1.4, 1.25, 1.1), air=(.5, .42, .46), seen=True)


def model(at, F, size=1., part=(-1, 1)):
    """A little coaster of painted wood, or a part of her: from the stern, -1, to the bow, 1. `F`: to the bow, up, to starboard."""
    n, m = 80, 240
    place = lambda v: (np.asarray(v, float) * size).reshape(-1, 3) @ F.T + at
    x, a = np.linspace(*part, n)[:, None], np.linspace(-np.pi / 2, np.pi / 2, m)
    wide = .74 * np.where(x > 0, 1 - np.clip(x, 0, 1) ** 2.6, 1 - .3 * np.clip(-x, 0, 1) ** 3)
    high, low = .22 * x ** 2, -.95 + .1 * np.clip(x, 0, 1) ** 4
    round_ = lambda v: np.sign(v) * np.abs(v) ** .55
    hull = np.stack([x * 2.6 + 0 * a, high + (low - high) * np.cos(a) ** .6, wide * round_(np.sin(a))], -1)
    deck = np.stack([x * 2.6 + 0 * a, high - .08 + 0 * a, wide * np.linspace(-1, 1, m)], -1)
    paint = np.where(hull[..., 1:2] < -.5, p.linear('#b8403a'), np.where(hull[..., 1:2] < -.43, p.linear('#f2e6cc'), p.linear('#2c6a78')))
    middle = np.repeat(place(np.stack([x[:, 0] * 2.6, (high + low)[:, 0] / 2, 0 * x[:, 0]], -1)), m, 0)
    out = []
    for v, color in ((hull, paint), (deck, p.linear('#e0b070') * np.ones((n, m, 1)))):
        out.append(props.outward(p.Mesh(place(v), props.grid(n, m, False), color.reshape(-1, 3), WET, 'props', shine=.4, gloss=26), middle))
    for k, way in ((0, -1), (-1, 1)):                                                    # where she was sawn one sees the wood
        edge = np.concatenate([hull[k], deck[k][::-1]])
        i = np.arange(2 * m)
        end = p.Mesh(place(np.concatenate([edge, edge.mean(0, keepdims=True)])), np.c_[i, (i + 1) % (2 * m), i * 0 + 2 * m, i * 0 + 2 * m], np.tile(p.linear('#f4d296'), (2 * m + 1, 1)), p.CLOTH, 'props')
        out.append(props.outward(end, place(edge.mean(0)) - F[:, 0] * way))
    block = lambda q, size_, color: props.box(place(q)[0], F, np.array(size_) * size, color, WET, soft=.03, shine=.3)
    if part[0] < 0: out += [block((-1.7, .5, 0), (1., .75, .8), '#f2e6cc'), block((-1.7, .92, 0), (1.15, .1, .95), '#b8403a'), props.tube(place([(-1.95, .9, 0), (-2., 1.6, 0)]), .17 * size, '#2a2430', WET, shine=.3)]
    if part[1] > 0: out += [block((1.1, .14, 0), (.9, .2, .7), '#a8703c'), props.tube(place([(1.75, 0, 0), (1.75, 1.9, 0)]), .05 * size, '#a8703c', WET)]
    return out


@scene('boathouse/sawn')
def sawn(s):
    """Sawn in half, and made longer. One has to remember where the join is."""
    him = s.person('elias', (-2.6, 0, -1.1), 32, 'neutral')
    her = s.heroine((3.1, 0, -.3), -44, 'surprised')
    him.spine(bow=10, lean=4)
    her.spine(bow=12, lean=-4)
    at, F = np.array([-.1, 2.7, 3.3]), turn((0, 1, 0), 8) @ turn((1, 0, 0), 6)
    for who, side, k, part in ((him, 'R', -1, (-1, 0)), (her, 'R', 1, (0, 1))):
        half = at + F[:, 0] * k * .5
        s.add(*model(half, F, .92, part))
        hold = half + F @ np.array([1.3 * k, -.45, 0])
        g.grip(who, side, g.Rod(hold - F[:, 0], hold + F[:, 0], .5), hold, F @ np.array([0, -1, -.1]), wish=(.5, -1, -.2), thumb=(10, 20, 10))
    points(him, 'L', at + F @ np.array([-.05, -.15, .1]), (.35, -.9, .25), (.2, .3, .9), (.7, -.8, 0))
    rests(her, 'L')
    meets(him, her, 8)
    g.look(her, -34, 14, 4)
    her.gaze = (-8, -14)
    near(s, 141, 480, x=822, rise=7)
    in_boathouse(s)


@scene('boathouse/grain')
def grain(s):
    """With the grain. You don't push, you just don't let it stop."""
    her = s.heroine((-.6, 0, .2), 56, 'shy')
    him = s.person('elias', (-3.3, 0, -1.5), 54, 'happy')
    her.hangs, top = 0., .7
    her.spine(bow=20, lean=4)
    him.spine(bow=24)
    s.add(props.box((0, top - .5, 3.2), UP, (24, 1., 5), '#8a5636', WET, soft=.15, shine=.2, grain=16), props.box((1, top + .15, 3.), UP, (15, .3, 1.9), '#e0aa6c', WET, soft=.05, shine=.2, grain=12))
    at = np.array([3.1, top + .3, 3.2])
    s.add(*plane_(at, UP))
    back, front = at + (-1.02, 1.42, 0), at + (1.05, .9, 0)
    g.grip(her, 'R', g.Rod(back + (0, .8, 0), back - (0, .8, 0), .17), back, (-.35, .2, .9), wish=(.7, -.6, -.3))
    round_thing(her, 'L', front, .22, (.8, -.2, .3), (-.1, 1, -.2), (.7, -.6, .1))
    closes(him, 'R', g.Body((her, 1 - g.HAND['R'])), her.at['finger3-1.R'] + (-.1, .3, 0), (.9, -.35, .2), (-.35, .35, .9), (.8, -.6, .2), (50, 60, 35), (20, 16, 20, 10))
    g.touch(him, 'L', her, 'shoulder.L', wish=(.8, -.6, .2))
    g.look(her, 42, 12, -6)
    g.look(him, 38, 12, 8)
    t = np.linspace(0, 15, 160)                                                         # it comes up over her fingers
    r = .16 + .028 * t
    s.add(furniture.band(np.c_[at[0] + .1 - .085 * t - r * np.sin(t), at[1] + .75 + .1 * t + r * (1 - np.cos(t)), 0 * t + at[2] + .1], (0, 0, 1), .5, .012, '#f8d49a'))
    near(s, 138, 490, x=690, rise=10)
    in_boathouse(s)


def matchbox(at, F, size=1.35):
    """With a red label; its drawer is a little open."""
    box = lambda q, size_, color, **k: props.box(at + F @ np.array(q) * size, F, np.array(size_) * size, color, **k)
    return [box((0, 0, 0), (1.15, .32, .78), '#c8382f', kind=WET, soft=.03, shine=.3), box((0, .165, 0), (.8, .02, .5), '#f6dfa4', soft=.01), box((.3, 0, 0), (1., .24, .66), '#efe0c0', soft=.02), box((0, 0, .4), (1.1, .24, .02), '#4a2c2a', soft=.01)]


def biscuits(at, F, size=1.4, high=.95, color='#b8463c'):
    """Her grandmother's tin, round, without its lid, and without biscuits: some coins lie in it. `at` is the middle of its foot."""
    tin = np.linspace(0, 1, 60)
    side = np.r_[np.c_[np.full(60, size), tin * high], [(size + .03, high + .02), (size - .02, high + .05), (size - .05, high)], np.c_[np.full(60, size - .06), high - tin * (high - .3)], [(.001, .3)]]
    y = side[:, 1] / high
    paint = np.where((np.abs(y - .5) < .3)[:, None], p.linear(color), p.linear('#e8c27a'))
    paint[62:] = p.linear('#c9c3cf')
    out = [props.lathe(side, (at, F), np.repeat(paint, 96, 0), WET, 96, shine=.7, gloss=40)]
    for x, z, lean in ((-.5, .2, 8), (.1, -.3, -12), (.35, .35, 6), (-.1, .6, -7), (.6, -.15, 14), (-.45, -.5, 5), (.1, .2, -5), (-.75, -.15, -9), (.4, -.6, 7), (.75, .3, -6), (-.15, -.75, 4), (.3, -.95, -8), (-.8, -.6, 6), (.75, -.5, 10)):
        out.append(props.lathe([(.001, .05), (.16, .05), (.2, .03), (.2, 0), (.001, 0)], (at + F @ np.array([x * 1.2, .3, z * 1.2]), F @ turn((1, 0, 0), lean)), '#d9a548' if x < .3 else '#a4a6b4', METAL, 40, shine=.9))
    return out


@scene('cottage/note')
def note(s):
    """For the ferry back, if she must: it lay in the biscuit tin."""
    her = s.heroine((0, 0, -1.2), 12, 'sad')
    her.hangs = 0.
    her.spine(bow=12, lean=3)
    high = her.at['spine01'][1] - 3.2                                                       # of the sideboard
    tin = np.array([1.25, high, 1.8])
    s.add(*biscuits(tin, turn((0, 1, 0), 12)), props.box((0, high - .25, 2.2), UP, (20, .5, 6), '#8a5c48', WET, soft=.1, shine=.25, gloss=14, grain=14),
          props.box((0, high - 5.5, 4.8), UP, (20, 10, .3), '#5c3a34', soft=.1, grain=14))
    at, n = np.array([-.95, high + 2.6, 2.9]), unit((.05, .82, .5))                          # its written side is for her
    up = unit(np.cross(n, (-1, 0, .14)))                                                     # upside down for us
    F = np.stack([np.cross(up, n), up, n], 1)
    size = (1.9, 1.15)
    s.add(*holding.leaf(at, F, size, holding.picture(size, lambda pen, w, tall: holding.handwriting(pen, w, tall, .26, .8, 2, '#5c5866', left=.12, right=.88, last=.6, seed=8), '#f6ecd6'), .05))
    closes(her, 'R', holding.Board(at, F, (*size, .26)), at + F @ np.array([.66, -.15, 0]), F @ (-.6, .8, 0), -n, (.1, -1, -.4), most=(0, 4, 4))
    thumb(her, 'R', 0, 10, 0, 10)
    g.grip(her, 'L', g.Rod(tin + (0, 4, 0), tin, 1.43), tin + (0, .5, 0), (1, 0, .5), wish=(.8, -1, -.2))
    regards(her, at, 4, nod=-34)
    near(s, 168, 380, x=785, rise=23)
    lit(s, (-.55, .5, .7), (1.2, 1.04, .98), (.75, .5, -.6), (1.9, 1.5, .95), air=(.38, .35, .54), seen=True)


def wall_telephone(at, F, wood='#8a4e30'):
    """Of wood, with two bells; `at` is the middle of its back."""
    q = lambda *x: at + F @ np.array(x, float)
    look = dict(kind=WET, shine=.35, gloss=22)
    bell = lambda x: props.lathe(curve([(.52, 0), (.48, .16), (.3, .32), (.005, .38)], 24), (q(x, 1.3, .95), F[:, [0, 2, 1]] * (1, 1, -1)), '#d8aa54', METAL, shine=.8)
    return [props.box(q(0, 0, .45), F, (2.5, 3.9, .9), wood, soft=.1, **look), props.box(q(0, -1.1, 1.05), F, (2.1, .9, .7), '#6a3826', soft=.1, **look), bell(-.58), bell(.58),
            props.lathe(curve([(.16, 0), (.18, .5), (.34, .8), (.36, .86)], 20), (q(0, .15, .9), F[:, [0, 2, 1]] * (1, 1, -1)), '#2a2430', **look)]


@scene('cottage/anyone')
def anyone(s):
    """Is anyone with her? Elias is."""
    her = s.heroine((-2.3, 0, .2), 36, 'neutral')
    him = s.person('elias', (2.85, 0, -.6), -34, 'surprised')
    her.hangs = 0.
    her.spine(bow=4, lean=4)
    him.spine(bow=8)
    meets(her, him, 8, 0, 30)
    meets(him, her, -6)
    telephones(s, her, cord=(1.2, -8, .6), low=.55)
    s.add(*wall_telephone(np.array([-.25, 6.6, -4.8]), UP))
    shows(her, 'L', her.at['upperarm01.L'] + (1.5, -2., 2.6), (.85, .3, .4))
    rests(him, 'R', 'L')
    near(s, 136, 480, rise=3)
    lit(s, (.55, .3, .8), (1.45, 1.04, .66), (-.75, .5, -.5), (.5, .6, 1.2), air=(.42, .36, .46), seen=True)
