"""Moments of the short stories."""
import numpy as np
from scipy.interpolate import make_interp_spline
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, holding, props, stances


@scene('linden/waltz')
def platform(s):
    hana, emil = dances(s, 'hana', 'emil', apart=2.7, feeling='happy', lids=1.)
    g.look(hana, 46, 4, 18)
    g.look(emil, -58, 18, 8)
    lit(s, (-.6, .65, .5), (1.35, 1.04, .7), (.8, .35, -.5), (.8, 1., 2.), (.36, .38, .6), seen=True)
    near(s, 178, 520, turn=-14)


@scene('linden/berth')
def berth(s):
    """The moon, and the snow that it lies on. She turns the glass round by the width of a finger."""
    hana = s.person('hana', (.3, -1.3, .5), 64, 'sad')
    her = s.heroine((-1.9, 0, -.5), 58, 'sad')
    hana.spine(bow=6)
    her.spine(bow=9)
    g.look(hana, 66, 14, -4)
    g.look(her, 62, 18, 8)
    near(s, 198, 560, x=740)
    at = spot(s, 1120, 1150, 1.1)
    s.add(props.box(at + (2.9, -1.05, -.3), np.eye(3), (7.4, .4, 3.4), '#8a6470', p.WET, soft=.1, shine=.3))
    g.touch(her, 'R', hana, 'shoulder.R')
    g.touch(her, 'L', hana, 'shoulderblade.L')
    g.grip(hana, 'R', g.Rod(at - (0, 1, 0), at + (0, 1, 0), .46), at - (0, .2, 0), (-.5, 0, .8), wish=(.6, -1, .1))
    rests(hana, 'L')
    lit(s, (.7, .5, .5), (.86, 1., 1.36), (-.75, .4, -.5), (1.7, .9, .5), (.3, .28, .46), seen=True)


@scene('linden/soup')
def soup(s):
    """He doesn't lose the thread once."""
    emil = s.person('emil', (-2.2, 0, 0), 48, 'happy', mouth=.3)
    hana = s.person('hana', (2.2, 0, .1), -48, 'happy')
    hana.spine(bow=13)
    emil.spine(bow=8)
    g.look(emil, 62, 6, 4)
    g.look(hana, -58, 0, 10)
    near(s, 186, 520, rise=9)
    s.add(*props.table(3.1, 5.2, 1.2, '#e4d2c8'))
    for x in (-1.15, 1.5): s.add(*furniture.bowl((x, 3.1, 3.4), .8))
    g.arm(emil, 'R', spot(s, 500, 940, 2.4), (.75, .6, .1), (-.5, -.5, .6), (.4, -1, 0))
    g.relaxed(emil, 'R', .8, 4)
    lies(emil, 'L', (-.2, 3.2, 2.2), (.9, 0, .3))
    lies(hana, 'L', (2.75, 3.3, 3.3), (-.6, 0, .7), wish=(.9, -1, -.3), curl=1.8)
    lies(hana, 'R', (.35, 3.2, 2.1), (-.9, 0, .3))
    lit(s, (.1, .85, .45), (1.5, 1.12, .74), (.75, .4, -.5), (.8, .9, 1.7), (.36, .3, .44), seen=True)


def bird(place, R):
    """A goose that sits in a lap and sleeps, with her neck over an arm. `place` has points from the hip of who holds her: to their left, up, and to the front; `R` are these axes."""
    white, grey = '#f7f2ec', '#e4dfe6'
    curve = lambda points, n=60: make_interp_spline(np.arange(len(points)), np.array(points, float))(np.linspace(0, len(points) - 1, n))
    outline = curve([(.02, -.15), (.6, .05), (1.02, .6), (1.22, 1.4), (1.2, 2.3), (.98, 3.2), (.62, 4), (.3, 4.6), (.03, 5)])
    wide = lambda h: np.interp(h, outline[:, 1], outline[:, 0])
    tail = lambda h: np.clip(h - 2.6, 0, 3) ** 2 * .14
    def shape(x, t):
        x = x.copy()
        x[..., 2] = x[..., 2] * .92 + tail(x[..., 1])
        return x
    out = [props.lathe(outline, (place(0, 1.75, 1.1), R[:, [0, 2, 1]]), white, shape=shape, sheen=.25)]
    for row, (start, long, high) in enumerate(((1.9, 2.9, 12), (1.35, 2.2, 24), (.9, 1.6, 38))):
        for k in range(5):
            a, h = np.radians(high + k * 13 - row * 6), start + k * .12 + np.linspace(0, long - k * .12, 24)
            r = wide(h) + .05 + .03 * row
            t = np.linspace(0, 1, 24)
            out.append(props.tube([place(-q * np.cos(a), 1.75 + q * .92 * np.sin(a) + tail(b), 1.1 + b) for q, b in zip(r, h)], .02 + .17 * np.sin(np.pi * t ** .7) ** .6, (white, grey)[(k + row) % 2], sheen=.2))
    neck = curve([(-.3, 1.9, 2.2), (-.6, 3., 2.), (-1.1, 3.7, 1.8), (-1.8, 3.5, 1.6), (-2.3, 2.6, 1.45), (-2.4, 1.7, 1.5)])
    head, down = np.array([-2.45, 1.3, 1.65]), np.array([-.05, -.9, .42])
    out += [props.tube([place(*q) for q in neck], np.interp(np.linspace(0, 1, 60), [0, .15, .45, 1], [.8, .58, .34, .26]), white, sheen=.25),
            props.tube([place(*(head + down * k)) for k in np.linspace(-.5, .45, 24)], .02 + .32 * np.sin(np.pi * np.linspace(0, 1, 24)) ** .5, white, sheen=.25),
            props.tube([place(*(head + down * k)) for k in np.linspace(.25, 1., 16)], np.linspace(.2, .06, 16), '#e8893a', p.WET, shine=.3),
            props.tube([place(*(head + (-.31, .02 - .05 * np.sin(np.pi * k), -.14 + .26 * k))) for k in np.linspace(0, 1, 12)], .022, '#4a3a44')]
    return out


@scene('goose/goose')
def goose(s):
    her = s.heroine((-1.5, 0, 0), 52, 'happy', lids=1.)
    sits(her, 4.4)
    g.look(her, 56, 26, -4)
    hip, R = her.at['root'].copy(), her.R['root'].copy()
    place = lambda x, y, z: hip + R @ np.array([x, y, z + .55], float)
    s.add(*bird(place, R))
    lies(her, 'R', place(-1.3, 1.4, 2.7), R @ (.15, .05, 1), R @ (-1, .25, 0))
    lies(her, 'L', place(.2, 3., 2.7), R @ (-.5, 0, .9), R @ (0, 1, .1))
    s.view(at=hip * (1, 1, 0), scale=162, place=(470, 1335))
    lit(s, (.75, .3, .55), (1.5, 1.04, .62), (-.7, .5, -.5), (.7, .8, 1.7), (.32, .29, .48), seen=True)


@scene('cello/cello')
def cello(s):
    theo = s.person('theo', (-.4, 0, 0), 14, lids=1.)
    s.bows = theo, 'R'
    g.sit(theo, 4.6, knees=5.4, feet=(-.3, -.3))
    theo.spine(bow=8, twist=4)
    g.look(theo, 30, 18, -6)
    R = theo.R['root']
    hip = theo.at['root'].copy()
    things, place = props.cello(hip * (1, 0, 1) + R @ np.array([.1, 0, 5.6]) + (0, -8, 0), theo.at['neck03'] + R @ np.array([1.25, .6, .9]), R @ np.array([-.1, .3, 1]))
    s.add(*things)
    neck = place(0, 10.2, .35)
    g.grip(theo, 'L', g.Rod(place(0, 11.5, .35), place(0, 9, .35), .3), neck, R @ np.array([1, .2, -.1]), wish=(1, -.8, 0), thumb=(30, 20, 15))
    across = unit(place(-1, 0) - place(0, 0))
    touch = place(0, 5.1, 1.12)
    frog, tip = touch + across * 3.2, touch - across * 3.4
    bow = props.bow(frog, tip, place(0, 0, -1) - place(0, 0))
    for m in bow: m.layer = 'bow'
    s.add(*bow)
    holds(theo, 'R', frog + (0, .05, 0), -across + (0, -.5, 0), (.1, .75, .65), (.8, -.6, -.1), loose=.3)
    s.view(at=theo.at['head'] * (1, 1, 0), scale=142, place=(690, 470))
    lit(s, (-.6, .6, .5), (1.5, 1.08, .7), (.8, .4, -.5), (.8, 1., 2.), (.32, .29, .46), seen=True)


@scene('tape/taste')
def taste(s):
    """She doesn't touch the spoon, and he has to hold still."""
    her, him = pair(s, 'her', 'idris', apart=4.9, turned=(58, -54))
    her.spine(bow=20)
    g.look(her, 62, 4, -3)
    g.look(him, -56, 20, 3)
    near(s, 182, 560)
    d = unit((-1, .12, .05))
    F = frame(d, (0, .75, .65))[:, [2, 0, 1]]
    grip = her.v[g.MOUTH] + (.16, 0, 0) - d * 1.7
    s.add(*holding.spoon(grip, F))
    holds(him, 'L', grip - d * .2, (-.85, .45, .1), (.3, .2, .9), (.5, -1, .2))
    g.arm(him, 'R', grip + (.55, -1.15, -.3), (-1, .05, .2), (0, -1, .1), (.5, -1, 0))
    g.relaxed(him, 'R', 1.6, .5)
    for side in 'LR': stances.behind(her, side)
    lit(s, (-.4, .6, .65), (1.4, 1.06, .74), (.7, .4, -.5), (2.3, 1.2, .5), (.38, .3, .36), seen=True)


@scene('tape/candle')
def by_candle(s):
    """The match was for the candle."""
    him, her, *_ = kiss(s, 'idris', 'her')
    g.touch(her, 'L', him, 'jaw.R', fingers=(-.5, .8, 0), wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    g.touch(him, 'R', her, 'shoulder.L', fingers=(.8, .5, 0), wish=(.5, -1, .1))
    near(s, 200, 500, turn=-6, rise=8)
    flame = spot(s, 770, 1060, 3.6)
    s.add(*holding.candle(flame - (0, 1.5, 0), np.eye(3)), *props.table(flame[1] - 2.1, flame[2] + 2.5, 2.1, '#e9d2c2'))
    lit(s, (-.4, .6, .6), (.4, .34, .44), (.75, .4, -.5), (1.9, 1., .45), (.24, .2, .34), seen=True, lamps=[(flame + (0, .2, .3), (3.6, 2., .85), 3.2)])


@scene('tape/night')
def night(s):
    """There are two of them left, and one pan. It's still warm."""
    her = s.heroine((-1.5, 0, .2), 12, 'happy')
    him = s.person('idris', (1.45, 0, 0), -10, 'shy')
    ground = g.floor(her)
    for who in (her, him): sits(who, .3, 102, 112)
    her.spine(lean=3, bow=4)
    him.spine(lean=-9, bow=9)
    g.look(her, 20, 16, -8)
    g.look(him, -16, 24, 12)
    near(s, 158, 500, rise=7)
    s.add(*furniture.oven((0, ground, -1.4), 8, 13))
    pan = spot(s, 800, 1222, 3.6)
    s.add(props.lathe([(.02, 0), (1.1, 0), (1.32, .4), (1.26, .42), (1.05, .1), (.02, .08)], (pan, np.eye(3)), '#4a3c44', p.METAL, shine=.5), props.tube([pan + (1.25, .35, .1), pan + (3.6, .9, .5)], .13, '#6a4030', p.WET, shine=.3),
          props.lathe([(.02, .2), (.7, .16), (.82, .1), (.02, .09)], (pan, np.eye(3)), '#fbf4e6', p.WET, shape=lambda x, t: x * (1 + .12 * np.sin(3 * t + 1))[None, :, None]), props.lathe([(.01, .42), (.2, .38), (.32, .18), (.01, .1)], (pan + (.1, 0, .05), np.eye(3)), '#f5ae2c', p.WET, shine=.8))
    lies(her, 'R', her.folded(her.v[g.vertex('knee.R')][None])[0] + (0, .3, -.1), her.R['root'] @ (.3, -.5, 1), (0, 1, .5), (.8, -.6, .1))
    handle = g.Rod(pan + (1.25, .35, .1), pan + (3.6, .9, .5), .13)
    g.grip(him, 'L', handle, pan + (2.5, 0, .3), (.1, .8, .6), wish=(1, -1, -.2))
    rests(her, 'L')
    rests(him, 'R')
    lit(s, (-.6, .6, .5), (.62, .66, .95), (.2, .7, -.7), (2.4, 1.2, .5), (.26, .24, .4), seen=True, lamps=[((0, ground + 3.2, -.6), (4., 2., .7), 2.), (pan + (0, 1.2, 1.), (1.5, .85, .4), 2.6)])


@scene('stage/page')
def page(s):
    """He takes the corner of page ten."""
    her = s.heroine((-2.1, 0, .6), 58, 'happy')
    theo = s.person('theo', (.3, 0, -2.1), 30, 'shy')
    for who in (her, theo): sits(who, 5)
    theo.spine(bow=15, lean=-4)
    her.spine(bow=6)
    g.look(her, 62, 4, 4)
    g.look(theo, 44, 20, -4)
    near(s, 174, 440, x=795, rise=10)
    G = turn((0, 1, 0), 80)                                                    # the piano's right, up, and far end
    keys = her.at['root'] + her.R['root'] @ np.array([0, 1.5, 3.5]) - G @ (2., 0, 0)
    s.add(*props.piano(keys, G, 11, '#2c2438'))
    at = spot(s, 1130, 830, -.4)
    F = frame((.62, 0, .78), (-.2, 1, .15))
    for x in (.9, -.9): s.add(*props.paper(at + F[:, 0] * x, F, (1.7, 2.3)))
    holds(theo, 'R', at - F[:, 0] * 1.7 + F[:, 1] * .6, (.9, .2, .2), (-.1, .3, .95), (.8, -.8, 0))
    for side, z in (('R', 3.1), ('L', 1.)):
        g.arm(her, side, keys + G @ np.array([z, .75, -.5]), G @ (0, -.2, 1), (.1, 1, 0), (.5, -1, -.3))
        g.relaxed(her, side, 1.7, 4)
    rests(theo, 'L')
    lit(s, (-.1, .9, .4), (1.7, 1.34, .96), (.8, .4, -.5), (1., .7, 1.5), (.28, .25, .42), seen=True)


@scene('linden/scarf')
def scarf(s):
    """She winds it round both his slippers, and he holds on to her head."""
    emil = s.person('emil', (3.3, 0, -.2), -66, 'happy')
    her = s.heroine((-2.4, 0, .2), 62, 'happy')
    ground = g.floor(emil)
    sits(emil, 4.6, 86, 36)
    sits(her, .7, 82, 146)
    emil.spine(bow=24)
    her.spine(bow=12)
    g.look(emil, -60, 34, 4)
    g.look(her, 62, -8, 5)
    foot, toes = (np.mean(emil.folded(np.array([emil.at[b + '.L'], emil.at[b + '.R']])), 0) for b in ('foot', 'toe2-1'))
    her.move = her.move + (foot - her.at['root'] - her.R['root'] @ np.array([0, 0, 2.5])) * (1, 0, 1)
    her.bend()
    along, across, t = unit(toes - foot), emil.R['root'][:, 0], np.linspace(0, 2 * np.pi, 60)
    up = np.cross(along, across)
    for k in (-.5, .1, .7, 1.3): s.add(props.tube([foot + along * k + across * 1.8 * np.cos(a) + up * (.95 * np.sin(a) + .05 * np.sin(3 * a + k)) for a in t], .34, '#b8394a', grain=20))
    for side, z in (('R', 1.2), ('L', -1.2)): holds(her, side, foot + along * .5 + (-.3, .35, z), (.85, -.1, -.4 * np.sign(z)), (-.1, .5, .8 * np.sign(z)), loose=.3)
    g.touch(emil, 'R', her, 'crown')
    rests(emil, 'L')
    s.add(props.box(emil.at['root'] * (1, 0, 1) + (0, ground + 3.4, -.3), emil.R['root'], (11, .5, 3.6), '#7a4a52', p.WET, soft=.08, shine=.2))
    near(s, 122, 470, x=800, rise=5)
    shoes(s, emil, '#3f6a58')
    shoes(s, her, '#3a2a4a')
    lit(s, (-.6, .65, .5), (1.35, 1.06, .74), (.75, .4, -.5), (.8, 1., 2.), (.38, .4, .62), (.4, .44, .64), seen=True)
