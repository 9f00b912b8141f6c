"""Turns of the long talks on the first evening and the first day in "Mooring Lights"."""
import numpy as np
from human import turn, unit
from scene import scene
from staging import *
from paint import METAL, WET
from scenes.arrivals import akimbo, at_piano, by_lamps, peels, poker
from scenes.crumbs import curve
from scenes.harbour import meets, telephones
from scenes.wednesday import wet
import gestures as g
import paint as p
import props, stances

UP = np.eye(3)


def shows(human, side, at, fingers, curl=.3):
    """An open hand, its palm up."""
    g.arm(human, side, at, fingers, (0, -1, -.25), (.7, -1, -.2))
    return g.relaxed(human, side, curl, 5, thumb=(0, 4, 6))


@scene('ferry/tax')
def tax(s):
    """Does she look like the tax office? She leans back on his piano, with a fist on her hip, and he has a good look, on his elbow at its end."""
    her, him = at_piano(s, 'happy', 'happy', (3.2, 0, 1.7))
    g.stand(him, 'L', 1.9, 1.2, 5)
    him.spine(bow=22, lean=-8)
    akimbo(her, 'R', .3)
    lies(her, 'L', np.array([.3, 2.05, 1.4]), (.8, 0, .5), wish=(.6, -1, -.4))
    regard_each_other(her, him, (-18, 18), (8, -8))
    near(s, 116, 500, x=825, rise=6)
    opens(s)
    ponders(him, 'L')
    akimbo(him, 'R')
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


def pours(at, long, seed):
    """Water out of something that is wrung: a few thin threads, which soon become drops."""
    rng, look, out = np.random.default_rng(seed), dict(kind=WET, shine=1.4, gloss=90), []
    for k, aside in enumerate((-.26, -.05, .07, .3)):
        x = at + (aside, 0, rng.uniform(-.1, .15))
        thread = (1., 1.7, 1.2, .85)[k]
        t = np.linspace(0, 1, 40)
        out.append(props.tube(x - np.c_[.012 * np.sin(5 * t + k), thread * t, 0 * t], .011 - .007 * t + .003 * np.sin(19 * t + k) * t, '#6c9aa4', **look))
        for down in np.cumsum(rng.uniform(.3, 1.3, 14)) + thread - .2:
            size = rng.uniform(.7, 1.25)
            if down < long: out.append(props.lathe(np.array([(.002, .1), (.012, .055), (.03, 0), (.024, -.028), (.002, -.038)]) * size, (x + (rng.uniform(-.1, .1), -down, 0), UP), '#8fb9bf', **look))
    return out


def lays_collar(human, keeps=.4, wide=1.5):
    """What stands up round somebody's neck lies lower, and a little further out: it `keeps` that much of its height."""
    seated, at, F = human.seated, human.at['neck01'], human.R['spine01']
    def laid(meshes):
        for m in seated(meshes):
            if m.kind == p.CLOTH and m.layer in ('clothes', 'outfit', 'seam'):
                q = (m.v - at) @ F
                far = np.linalg.norm(q[:, ::2], axis=1)
                down = np.maximum(q[:, 1] + .1, 0) * (1 - keeps) * np.clip((wide - far) / wide * 2.5, 0, 1)
                if down.any(): m.v, m._n = m.v + (q * (1, 0, 1) / np.maximum(far, .1)[:, None] * .4 - (0, 1, 0)) * down[:, None] @ F.T, None
            yield m
    human.seated = lambda meshes: list(laid(meshes))


@scene('cottage/drenched')
def drenched(s):
    """Wet to the bone, she has her arms round herself, and water runs from her elbow."""
    s.worn = 'of1_ferry'
    her = s.heroine((0, 0, 0), 10, 'sad')
    her.hangs = 0
    g.stand(her, 'R', 1.3, .5, 6)
    her.spine(bow=12, lean=5)
    for side in 'LR': her.shoulder(side, up=14, forward=8)
    stances.act(her, 'R', 'hugs')
    s.add(*pours(her.at['lowerarm01.L'] - (0, .4, 0), 12, 5))
    g.look(her, -10, 9, 6)
    her.looks_up, her.gaze = True, (8, 2)
    lays_collar(her)
    wet(s, her, dark=.5, to_the_bone=True)
    near(s, 150, 470, x=800, rise=4)
    lit(s, (.55, .5, .7), (1.2, .95, .8), (-.75, .5, -.5), (.6, .7, 1.3), air=(.42, .38, .54), seen=True)


@scene('lighthouse/above')
def above(s):
    """It isn't dark now. She looks up at the lamp, and Tilda at her: she has got eyes."""
    tilda = s.person('tilda', (2.25, 0, .7), -22, 'angry')
    her = s.heroine((-2.4, 0, -.6), 38, 'surprised')
    ground = g.floor(her)
    sits(tilda, 4.3)
    tilda.hangs, her.hangs = 1, 0
    tilda.spine(bow=7, lean=3)
    her.spine(bow=-9, lean=-4)
    s.add(*peels(tilda, lambda at: props.orange(at, .5, '#e8741a'), '#ee8226', '#ff9a2c', .12, 1.2, 10))
    shows(her, 'L', her.at['upperarm01.L'] + (1.5, .1, 2.5), (.45, .85, .25), .5)                # there it is
    fist, way = her.at['upperarm01.R'] + her.R['spine01'] @ np.array([-.35, -.75, 1.75]), unit((-.5, .75, -.9))
    g.grip(her, 'R', g.Rod(fist + way, fist - way, .12), fist, her.R['spine01'] @ np.array([-.6, .1, .8]), wish=(.6, -1, -.1))
    s.add(*poker(fist, way))
    g.look(her, 44, -18, 8)
    her.gaze = (6, 10)
    g.look(tilda, -32, -7, -6)
    tilda.gaze, tilda.looks_up, her.looks_up = (-16, 10), True, True
    s.add(props.box((0, ground + 2.1, -1.6), UP, (22, 4.2, 5), '#8f8ea4', soft=.2, grain=14))
    near(s, 106, 790, x=775, rise=-6)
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
    """Sawn in half, and made longer. One has to remember where the join is: between the halves that they hold."""
    him = s.person('elias', (-2.9, 0, -.8), 30, 'neutral')
    her = s.heroine((2.9, 0, -.5), -42, 'surprised')
    g.stand(him, 'R', 1.9, .6, 5)
    him.spine(bow=12, lean=4)
    g.stand(her, 'L', 1.6, .6, 6)
    her.spine(bow=13, lean=-3)
    her.hangs = 0.
    at, F = np.array([.1, 3.2, 2.6]), turn((1, 0, 0), 8)
    for who, k, part in ((him, -1, (-1, 0)), (her, 1, (0, 1))):                                    # each has one of them
        F_ = F @ turn((0, 0, 1), 7 * k)
        half = at + F[:, 0] * k * .3
        s.add(*model(half, F_, .84, part))
        hold, side = half + F_ @ np.array([1.2 * k, -.52, .1]), 'R' if who is him else 'L'
        lies(who, side, hold, F_ @ np.array([-k, 0, -.2]), F_ @ np.array([0, -1, 0]), (.1, -1, -.4), 1., firm=True)
    out_of_sight(him, 'L')
    out_of_sight(her, 'R')
    meets(him, her, 8)
    meets(her, him, -7)
    her.minds = him.minds = at
    near(s, 126, 490, x=810, rise=8)
    in_boathouse(s)


def matchbox(at, F, size=1.35):
    """With a red label; its drawer is a little open."""
    box = lambda q, size_, color, **k: props.box(at + F @ np.array(q) * size, F, np.array(size_) * size, color, **k)
    return [box((0, 0, 0), (1.15, .32, .78), '#c8382f', kind=WET, soft=.03, shine=.3), box((0, .165, 0), (.8, .02, .5), '#f6dfa4', soft=.01), box((.3, 0, 0), (1., .24, .66), '#efe0c0', soft=.02), box((0, 0, .4), (1.1, .24, .02), '#4a2c2a', soft=.01)]


def wall_telephone(at, F, wood='#8a4e30'):
    """Of wood, with two bells; `at` is the middle of its back."""
    q = lambda *x: at + F @ np.array(x, float)
    look = dict(kind=WET, shine=.35, gloss=22)
    bell = lambda x: props.lathe(curve([(.52, 0), (.48, .16), (.3, .32), (.005, .38)], 24), (q(x, 1.3, .95), F[:, [0, 2, 1]] * (1, 1, -1)), '#d8aa54', METAL, shine=.8)
    return [props.box(q(0, 0, .45), F, (2.5, 3.9, .9), wood, soft=.1, boards=2.5, **look), props.box(q(0, -1.1, 1.05), F, (2.1, .9, .7), '#6a3826', soft=.1, boards=1.3, **look), bell(-.58), bell(.58),
            props.lathe(curve([(.16, 0), (.18, .5), (.34, .8), (.36, .86)], 20), (q(0, .15, .9), F[:, [0, 2, 1]] * (1, 1, -1)), '#2a2430', **look)]


def two_telephone(s, her, him, bow):
    """They stand before the telephone, and he has bent to her. `her`, `him`: place, turn and feeling."""
    her, him = s.heroine(*her), s.person('elias', *him)
    her.hangs = 0.
    g.stand(her, 'R', 1.6, .5, 5)
    her.spine(bow=4, lean=4)
    g.stand(him, 'L', 1.8, .6, 5)
    him.spine(bow=bow, lean=-4)
    return her, him


def in_cottage(s):
    """As one sees them before the telephone on its wall, in lamplight."""
    s.add(*wall_telephone(np.array([-.25, 6.6, -4.8]), UP))
    near(s, 120, 490, x=765, rise=3)
    lit(s, (.55, .3, .8), (1.45, 1.04, .66), (-.75, .5, -.5), (.5, .6, 1.2), air=(.42, .36, .46), seen=True)


@scene('cottage/anyone')
def anyone(s):
    """Is anyone with her? Elias is. She has a hand out to him, and he has one on his chest."""
    her, him = two_telephone(s, ((-2.3, 0, .2), 36, 'neutral'), ((2.4, 0, -.8), -34, 'surprised'), 14)
    rests(him, 'L')
    stances.act(him, 'R', 'breast')
    meets(her, him, 8, 0, 30)
    meets(him, her, -6)
    telephones(s, her, cord=(1.2, -8, .6), low=.55)
    g.arm(her, 'L', her.at['upperarm01.L'] + her.R['root'] @ np.array([.9, -2.3, 2.1]), (.9, .2, .4), (.2, -1, .1), (.4, -1, -.2))
    g.relaxed(her, 'L', .8, 1, thumb=(0, 4, 6))
    in_cottage(s)


@scene('cottage/who')
def who_would(s):
    """Who would ask that of anyone? She has turned on him, with both hands open; he has a hand on his neck, and doesn't know either."""
    him = s.person('elias', (-2.7, 0, -1.9), 24, 'sad')
    her = s.heroine((2.1, 0, .2), -30, 'angry')
    her.hangs = 0.
    g.stand(him, 'R', 1.9, .7, 6)
    him.spine(bow=9, lean=5)
    g.stand(her, 'L', 1.8, .9, 7)
    her.spine(bow=11, lean=-7, twist=7)
    stances.act(him, 'R', 'neck')
    stances.act(him, 'L', 'pocket')
    S = her.R['spine01']
    for side, at, fingers in (('R', (-1.5, -2., 2.6), (-.75, .35, .6)), ('L', (1.35, -1.9, 2.2), (.7, .5, .5))):
        m = 1 if side == 'L' else -1
        g.arm(her, side, her.at['upperarm01.' + side] + S @ np.array(at), S @ unit(fingers), S @ unit((.25 * m, -.9, -.35)), (.7, -1, -.1))
        g.relaxed(her, side, .6, 3, thumb=(-6, 4, 6))
    regard_each_other(him, her, (-36, 26), (5, 5), (6, 0))
    near(s, 124, 500, x=795, rise=4)
    lit(s, (.35, .25, .85), (1.45, 1., .6), (-.75, .5, -.5), (.5, .6, 1.2), air=(.42, .36, .44), seen=True)


@scene('cottage/offers')
def offers(s):
    """She holds the receiver out to him. He doesn't take it, but her sleeve."""
    her, him = two_telephone(s, ((-2.5, 0, .2), 40, 'sad'), ((2.3, 0, -.5), -34, 'sad'), 12)
    rests(him, 'R')
    rests(her, 'L')
    at, up, back = np.array([.2, 3.7, 3.]), unit((.25, 1, -.1)), unit((-.8, .1, .5))
    ear, mouth = at + up * .95, at - up * .95
    s.add(*props.receiver(ear, mouth, back=back), props.cord(mouth, (-1., -7, -2.)))
    held = at + back * .32
    g.grip(her, 'R', g.Rod(held + up, held - up, .15), held, back, wish=(.5, -1, -.1))
    takes_arm(him, 'L', her, 'R', .8, (.1, .6, 1))
    meets(her, him, 8, 0, 30)
    meets(him, her, -6, 8)
    in_cottage(s)
