"""Moments of the short stories."""
import numpy as np
from scipy.interpolate import make_interp_spline
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import holding, props, stances


@scene('linden/waltz')
def platform(s):
    hana, emil = dances(s, 'hana', 'emil', apart=2.7, feeling='happy', lids=1.)
    g.look(hana, 46, 4, 18)
    g.look(emil, -58, 18, 8)
    lit(s, (-.6, .65, .5), (1.15, .96, .72), (.7, .3, -.6), (.6, .7, 1.5), (.5, .5, .72))
    near(s, 160, 490, turn=-14)


@scene('linden/berth')
def berth(s):
    hana = s.person('hana', (-.2, -1.3, .5), 72, 'sad')
    her = s.heroine((-2.5, 0, -.4), 66, 'sad')
    g.look(hana, 80, 8)
    g.look(her, 70, 12)
    near(s, 165, 520)
    lit(s, (.7, .55, .45), (.8, .88, 1.15), (-.7, .3, -.6), (1.2, .7, .5), (.5, .44, .62))
    g.touch(her, 'R', hana, 'shoulder.R')
    g.touch(her, 'L', hana, 'shoulderblade.L')
    lies(hana, 'R', spot(s, 1010, 1100, 1.0), (1, -.05, -.1), (-.1, .4, 1))
    rests(hana, 'L')


@scene('linden/soup')
def soup(s):
    emil = s.person('emil', (-2.8, 0, 0), 58, 'happy')
    hana = s.person('hana', (2.7, 0, 0), -60, 'happy')
    hana.spine(bow=12)
    emil.spine(bow=6)
    g.look(emil, 70, 4)
    g.look(hana, -70, 2, 8)
    near(s, 150, 500)
    g.arm(emil, 'R', spot(s, 640, 930, 1.5), (.6, .75, .1), (-.5, -.5, .6), (.4, -1, 0))
    g.relaxed(emil, 'R', .8, 4)
    chin = hana.v[g.vertex('chin')]
    g.arm(hana, 'L', chin + (.25, -1.2, .3), (-.3, .95, -.1), (-.2, .1, 1), (.3, -1, .4))
    g.relaxed(hana, 'L', 3.4, .5)
    rests(emil, 'L')
    rests(hana, 'R')
    lit(s, (.05, .8, .6), (1.1, .96, .76), (0, .5, -.9), (1.1, 1.1, .7), (.54, .48, .54))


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
    s.view(at=hip * (1, 1, 0), scale=138, place=(560, 1160))
    shoes(s, her, '#3a2a4a')
    lit(s, (.75, .35, .55), (1.1, .86, .6), (-.6, .5, -.6), (.5, .5, 1.1), (.48, .42, .58))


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
    g.grip(theo, 'L', g.Rod(place(0, 9, .35), place(0, 11.5, .35), .3), neck, R @ np.array([1, .2, -.1]), wish=(1, -.5, 0), thumb=(30, 20, 15))
    across = unit(place(-1, 0) - place(0, 0))
    touch = place(0, 5.1, 1.12)
    frog, tip = touch + across * 3.2, touch - across * 3.4
    bow = props.bow(frog, tip, place(0, 0, -1) - place(0, 0))
    for m in bow: m.layer = 'bow'
    s.add(*bow)
    holds(theo, 'R', frog + (0, .05, 0), -across + (0, -.5, 0), (.1, .75, .65), (.8, -.6, -.1), loose=.3)
    s.view(at=theo.at['head'] * (1, 1, 0), scale=122, place=(700, 430))
    lit(s, (-.5, .75, .5), (1.15, .92, .7), (.7, .3, -.6), (.55, .7, 1.4), (.52, .46, .58))


@scene('tape/taste')
def taste(s):
    """She doesn't touch the spoon, and he has to hold still."""
    her, him = pair(s, 'her', 'idris', apart=5.4, turned=(62, -62))
    her.spine(bow=22)
    g.look(her, 68, 4, -3)
    g.look(him, -62, 20, 3)
    near(s, 165, 470)
    d = unit((-1, .12, .05))
    F = frame(d, (0, .75, .65))[:, [2, 0, 1]]
    grip = her.v[g.MOUTH] + (.16, 0, 0) - d * 1.7
    s.add(*holding.spoon(grip, F))
    holds(him, 'L', grip - d * .2, (-.85, .45, .1), (.3, .2, .9), (.5, -1, .2))
    g.arm(him, 'R', grip + (.55, -1.15, -.3), (-1, .05, .2), (0, -1, .1), (.5, -1, 0))
    g.relaxed(him, 'R', 1.6, .5)
    for side in 'LR': stances.behind(her, side)
    lit(s, (-.3, .7, .65), (1.12, .94, .74), (.3, .4, -.85), (1.5, .85, .45), (.56, .46, .5))


@scene('tape/candle')
def by_candle(s):
    """The match was for the candle."""
    him, her, *_ = kiss(s, 'idris', 'her')
    g.touch(her, 'L', him, 'jaw.R', fingers=(-.5, .8, 0), wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    g.touch(him, 'R', her, 'shoulder.L', fingers=(.8, .5, 0), wish=(.5, -1, .1))
    near(s, 175, 440, turn=-6, rise=8)
    flame = spot(s, 770, 1010, 4.)
    s.add(*holding.candle(flame - (0, 1.5, 0), np.eye(3)), *props.table(flame[1] - 2.1, flame[2] + 2.5, 2.1, '#e9d2c2'))
    lit(s, (-.3, .7, .6), (.5, .42, .46), (.7, .3, -.6), (1.2, .7, .4), (.42, .34, .46), lamps=[(flame, (2., 1.2, .55), 3.6)])


@scene('stage/page')
def page(s):
    """He takes the corner of page ten."""
    her = s.heroine((-3.1, 0, 0), 64, 'happy')
    theo = s.person('theo', (2.9, 0, -.8), -52, 'shy')
    sits(her, 5)
    theo.spine(bow=16)
    her.spine(bow=6)
    g.look(her, 64, -8, 3)
    g.look(theo, -60, 20, 4)
    near(s, 140, 500, x=830)
    at = spot(s, 950, 880, -.5)
    F = frame((.62, 0, .78), (-.2, 1, .15))
    for k, x in ((1, .9), (-1, -.9)): s.add(*props.paper(at + F[:, 0] * x, F, (1.7, 2.3)))
    corner = at + F[:, 0] * 1.72 + F[:, 1] * .5
    holds(theo, 'R', corner, (-.95, .15, .25), (.1, .3, .95), (.8, -.8, 0))
    for side, x, y, z in (('R', 790, 1078, 1.), ('L', 800, 1066, -.7)):
        g.arm(her, side, spot(s, x - 130, y - 30, z), (1, -.12, 0), (.1, 1, 0), (.5, -1, -.3))
        g.relaxed(her, side, 1.7, 4)
    rests(theo, 'L')
    lit(s, (.1, .9, .5), (1.3, 1.1, .86), (-.7, .4, -.6), (.8, .5, .9), (.4, .36, .52))


@scene('linden/scarf')
def scarf(s):
    """She winds it round both his slippers, and he holds on to her head."""
    emil = s.person('emil', (1.6, 0, 0), -62, 'happy')
    her = s.heroine((-3.4, 0, .5), 66, 'happy')
    ground = g.floor(emil)
    emil.spine(bow=48)
    g.look(emil, -50, 52, 0)
    g.kneel(her)
    her.spine(bow=66)
    g.look(her, 50, 34, 0)
    feet = (emil.at['foot.L'] + emil.at['foot.R']) / 2 * (1, 0, 1) + emil.R['root'] @ np.array([0, 0, .45])
    t = np.linspace(0, 2 * np.pi, 60)
    for y, r in ((.35, 1.), (.75, .95), (1.15, .82)):
        s.add(props.tube([feet + emil.R['root'] @ np.array([np.sin(a) * 2.35 * r, 0, np.cos(a) * 1.95 * r]) + (0, ground + y + .06 * np.sin(3 * a), 0) for a in t], .34, '#b8394a', grain=20))
    holds(her, 'R', feet + (-1.2, ground + 1.2, 1.2), (.9, -.3, .1), (-.1, .6, .8), loose=.3)
    holds(her, 'L', feet + (-1.3, ground + 1.4, -.9), (.9, -.3, .1), (-.1, .9, -.2), loose=.3)
    g.touch(emil, 'L', her, 'crown')
    rests(emil, 'R')
    s.view(at=(0, ground, 0), scale=81, place=(830, 1350), rise=6)
    shoes(s, emil, '#6a4a3a')
    shoes(s, her, '#3a2a4a')
    lit(s, (-.6, .7, .5), (1.15, .98, .76), (.7, .3, -.6), (.6, .7, 1.5), (.52, .52, .74), (.5, .54, .74))
