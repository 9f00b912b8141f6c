"""Moments of the short stories."""
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
from paint import WET, linear
import furniture, holding, props, stances
from hair import Head, along, smooth
from hats import sheet, tube


@scene('linden/waltz')
def platform(s):
    hana, emil = dances(s, 'hana', 'emil', apart=2.7, feeling='happy', lids=1.)
    g.look(hana, 46, 4, 18)
    g.look(emil, -58, 18, 8)
    lit(s, (-.6, .65, .5), (1.35, 1.04, .7), (.8, .35, -.5), (.8, 1., 2.), (.36, .38, .6), seen=True)
    near(s, 178, 520, turn=-14)


@scene('linden/berth')
def berth(s):
    """It was this evening. It's still this evening. She turns the glass round by the width of a finger, and there are two arms round her."""
    hana = s.person('hana', (1., -1.25, .5), 44, 'sad')
    her = s.heroine((-1.15, -.2, -.5), 34, 'sad')
    hana.spine(bow=12, lean=-5)
    her.spine(bow=12, lean=9)
    g.look(hana, 46, 22, -8)
    g.look(her, 44, 20, 16)
    near(s, 198, 560, x=760)
    at = spot(s, 1120, 1150, 1.1)
    s.add(props.box(at + (2.9, -1.05, -.3), np.eye(3), (7.4, .4, 3.4), '#8a6470', p.WET, soft=.1, shine=.3))
    g.touch(her, 'R', hana, 'shoulder.R', gap=.1)
    g.touch(her, 'L', hana, 'shoulder.L')
    s.add(*holding.glass(at - (0, .1, 0), np.eye(3), '#e6f0fa', '#b8dcee'))                                   # there's nothing in it but water
    g.grip(hana, 'L', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .37), at, (.7, 0, -.7), wish=(.6, -1, .1))
    rests(hana, 'R')
    lit(s, (.7, .5, .5), (.86, 1., 1.36), (-.75, .4, -.5), (1.7, .9, .5), (.3, .28, .46), seen=True)


@scene('linden/soup')
def soup(s):
    """He doesn't lose the thread once, and she has her cheek in her hand."""
    emil = s.person('emil', (-2., 0, 0), 46, 'happy', mouth=.3)
    hana = s.person('hana', (1.95, 0, .1), -40, 'happy')
    hana.spine(bow=13, lean=6)
    emil.spine(bow=10)
    g.look(emil, 58, 8, 4)
    g.look(hana, -46, 2, -12)
    near(s, 196, 520, rise=9)
    s.add(*props.table(3.1, 5.2, 1.2, '#e4d2c8'))
    for x in (-1.6, .15): s.add(*furniture.bowl((x, 3.1, 3.5), .72))
    g.arm(emil, 'R', spot(s, 520, 960, 2.4), (.75, .55, .1), (-.3, -.75, .5), (.4, -1, 0))
    g.relaxed(emil, 'R', 1.5, .5)
    lies(emil, 'L', (-.6, 3.2, 2.3), (.9, 0, .3))
    cups(hana, 'L', hana, 'L')
    lies(hana, 'R', (1.2, 3.2, 2.6), (-.9, 0, .4))
    lit(s, (.1, .85, .45), (1.5, 1.12, .74), (.75, .4, -.5), (.8, .9, 1.7), (.36, .3, .44), seen=True)


def bird(place, R, head, way):
    """A goose that sits in a lap and sleeps, with her neck over an arm. `place` has points from the hip of who holds her: to their left, up, and to the front; `R` are these axes. `head`: where that lies, `way`: where her bill points."""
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
    neck = curve([(-.3, 1.8, 2.2), (-.5, 2.65, 2.4), (-.95, 3.2, 2.3), head - way * .95 + (0, .45, 0), head - way * .4 + (0, .1, 0), head])
    down = way * .95
    side = unit(np.cross((0, 1, 0), way))
    out += [props.tube([place(*q) for q in neck], np.interp(np.linspace(0, 1, 60), [0, .15, .45, 1], [.85, .66, .42, .3]), white, sheen=.25),
            props.tube([place(*(head + down * k)) for k in np.linspace(-.75, .45, 24)], .02 + .37 * np.sin(np.pi * np.linspace(0, 1, 24) ** 1.3) ** .6, white, sheen=.25),
            props.tube([place(*(head + down * k)) for k in np.linspace(.25, 1., 16)], np.linspace(.25, .1, 16), '#e8893a', p.WET, shine=.3),
            props.tube([place(*(head + side * .37 + (0, .07 - .07 * np.sin(np.pi * k), 0) + down * (.2 - .3 * k))) for k in np.linspace(0, 1, 12)], .022, '#4a3a44')]
    return out


@scene('goose/goose')
def goose(s):
    """She has put her neck over an arm, and gone to sleep; and both arms lie round her."""
    her = s.heroine((-1.5, 0, 0), 42, 'happy', lids=1.)
    sits(her, 4.4)
    her.spine(bow=8)
    g.look(her, 44, 26, -2)
    hip, R = her.at['root'].copy(), her.R['root'].copy()
    place = lambda x, y, z: hip + R @ np.array([x, y, z + .55], float)
    lies(her, 'R', place(-1.35, 1.5, 2.3), R @ (.5, .1, .9), R @ (-1, .45, .2), curl=1.6)
    elbow, wrist = ((her.at[b] - place(0, 0, 0)) @ R for b in ('lowerarm01.R', 'wrist.R'))
    s.add(*bird(place, R, elbow * .15 + wrist * .85 + (0, .66, .1), unit((-.97, -.2, .05))))
    lies(her, 'L', place(.1, 3.05, 2.5), R @ (-.7, -.1, .8), R @ (.1, 1, .1), curl=1.5)
    s.view(at=hip * (1, 1, 0), scale=163, place=(500, 1360))
    lit(s, (.75, .3, .55), (1.5, 1.04, .62), (-.7, .5, -.5), (.7, .8, 1.7), (.32, .29, .48), seen=True)


@scene('cello/cello')
def cello(s):
    theo = s.person('theo', (-.4, 0, 0), 14, 'sad', lids=1.)
    s.bows = theo, 'R'
    g.sit(theo, 4.6, knees=5.4, feet=(-.3, -.3))
    theo.spine(bow=8, twist=4)
    g.look(theo, -14, 16, 12)
    R = theo.R['root']
    hip = theo.at['root'].copy()
    things, place = props.cello(hip * (1, 0, 1) + R @ np.array([.1, 0, 5.6]) + (0, -8, 0), theo.at['neck03'] + R @ np.array([1.6, .7, 1.]), R @ np.array([-.1, .3, 1]))
    s.add(*things)
    neck = place(0, 10.2, .35)
    g.grip(theo, 'L', g.Rod(place(0, 11.5, .35), place(0, 9, .35), .3), neck, R @ np.array([1, .2, -.1]), wish=(1, -.8, 0))
    across = unit(place(-1, 0) - place(0, 0))
    touch = place(0, 5.6, 1.12)
    frog, tip = touch + across * 3.2, touch - across * 3.4
    bow = props.bow(frog, tip, place(0, 0, -1) - place(0, 0))
    for m in bow: m.layer = 'bow'
    s.add(*bow)
    holds(theo, 'R', frog + (0, .05, 0), -across + (0, -.5, 0), (.1, .75, .65), (.8, -.6, -.1), loose=.3)
    s.view(at=theo.at['head'] * (1, 1, 0), scale=146, place=(700, 400))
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
    """The match was for the candle. She has him by the collar."""
    him, her, *_ = kiss(s, 'idris', 'her', down=14)
    cups(him, 'R', her, 'L')
    g.touch(her, 'R', him, 'shoulderblade.L')
    clutches(her, 'L', him, 'lapel.R')
    near(s, 200, 500, turn=-6, rise=8)
    flame = spot(s, 770, 1060, 3.6)
    s.add(*holding.candle(flame - (0, 1.5, 0), np.eye(3)), *props.table(flame[1] - 2.1, flame[2] + 2.5, 2.1, '#e9d2c2'))
    lit(s, (-.4, .6, .6), (.4, .34, .44), (.75, .4, -.5), (1.9, 1., .45), (.24, .2, .34), seen=True, lamps=[(flame + (0, .2, .3), (3.6, 2., .85), 3.2)])


def by_the_oven(s):
    """Two who sit on the floor with their backs to it."""
    her = s.heroine((-1.5, 0, .2), 5, 'happy')
    him = s.person('idris', (1.45, 0, 0), 6, 'shy')
    ground = g.floor(her)
    kneels(her)
    her.move = her.move - (0, .7, 0)
    sits(him, .3, 102, 112)
    her.spine(lean=3, bow=4)
    him.spine(lean=-9, bow=9)
    g.look(her, 20, 16, -8)
    g.look(him, -16, 24, 12)
    near(s, 158, 500, rise=7)
    s.add(*furniture.oven((0, ground, -1.4), 8, 13))
    def light(*more): lit(s, (-.6, .6, .5), (.62, .66, .95), (.2, .7, -.7), (2.4, 1.2, .5), (.26, .24, .4), seen=True, lamps=[((0, ground + 3.2, -.6), (4., 2., .7), 2.), *more])
    return her, him, light


@scene('tape/jar')
def jar(s):
    """He has a jar on his knees. What's in it is nearly black."""
    her, him, light = by_the_oven(s)
    at = spot(s, 1145, 1238, 3.5)
    turned = lambda pr, c, **k: props.lathe(np.array(pr) * .8, (at, np.eye(3)), c, p.WET, **k)
    s.add(turned([(.02, 0), (.66, 0), (.76, .08), (.78, .2), (.78, .55), (.02, .56)], '#3a1208', shine=1.1, gloss=60), turned([(.78, .55), (.79, 1.3), (.74, 1.5), (.62, 1.62), (.62, 1.66)], '#a8a49c', shine=1.2, gloss=70),
          turned([(.62, 1.62), (.68, 1.64), (.68, 1.95), (.64, 2.), (.02, 2.)], '#c89a4a', shine=.8, gloss=30))
    lies(her, 'R', thigh(her, 'R', .6) + (.1, 1.42, 0), her.R['root'] @ (.5, -.1, 1), curl=1.3)
    g.grip(him, 'L', g.Rod(at + (0, 2, 0), at, .64), at + (0, .75, 0), (.75, 0, .65), wish=(1, -1, -.2))
    rests(her, 'L')
    rests(him, 'R')
    light((at + (0, 1.6, 1.6), (1.5, .85, .4), 2.6))


@scene('tape/night')
def night(s):
    """There are two of them left, and one pan. It's still warm."""
    her, him, light = by_the_oven(s)
    pan = spot(s, 800, 1222, 3.6)
    s.add(props.lathe([(.02, 0), (1.1, 0), (1.32, .4), (1.26, .42), (1.05, .1), (.02, .08)], (pan, np.eye(3)), '#4a3c44', p.METAL, shine=.5), props.tube([pan + (1.25, .35, .1), pan + (3.6, .9, .5)], .13, '#6a4030', p.WET, shine=.3),
          props.lathe([(.02, .2), (.7, .16), (.82, .1), (.02, .09)], (pan, np.eye(3)), '#fbf4e6', p.WET, shape=lambda x, t: x * (1 + .12 * np.sin(3 * t + 1))[None, :, None]), props.lathe([(.01, .42), (.2, .38), (.32, .18), (.01, .1)], (pan + (.1, 0, .05), np.eye(3)), '#f5ae2c', p.WET, shine=.8))
    lies(her, 'R', thigh(her, 'R', .6) + (.1, 1.42, 0), her.R['root'] @ (.5, -.1, 1), curl=1.3)
    handle = g.Rod(pan + (1.25, .35, .1), pan + (3.6, .9, .5), .05)
    g.grip(him, 'L', handle, pan + (2.5, 0, .3), (.1, .8, .6), wish=(1, -1, -.2))
    rests(her, 'L')
    rests(him, 'R')
    light((pan + (0, 1.2, 1.), (1.5, .85, .4), 2.6))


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
    """She has his feet in her lap, and ties a double bow round both slippers; he holds on to her head."""
    emil = s.person('emil', (2.5, 0, -.2), -56, 'happy')
    her = s.heroine((-2.1, 0, .3), 44, 'happy')
    ground = g.floor(emil)
    for side, m in (('L', -1), ('R', 1)): emil.rotate('upperleg01.' + side, (0, 0, 1), 5 * m)
    sits(emil, 5.2, 86, 52)
    kneels(her, .9)
    emil.spine(bow=30)
    her.spine(bow=24)
    g.look(emil, -44, 32, 8)
    g.look(her, 50, -14, 8)
    foot, toes = (np.mean(emil.folded(np.array([emil.at[b + '.L'], emil.at[b + '.R']])), 0) for b in ('foot', 'toe2-1'))
    her.move = her.move + (foot - her.at['root'] - her.R['root'] @ np.array([0, 0, 3.1])) * (1, 0, 1)
    her.bend()
    along, across, t = unit(toes - foot), emil.R['root'][:, 0], np.linspace(0, 2 * np.pi, 60)
    up = np.cross(along, across)
    for k, tone in zip((-.3, .35, 1., 1.65), ('#b8394a', '#c8485a') * 2):
        s.add(furniture.band([foot + along * (k + .08 * np.sin(2 * a + k)) + across * (1.42 - .12 * k) * np.cos(a) + up * (.9 - .2 * k) * np.sin(a) for a in t], along, .42, color=tone))
    # The bow is on the side that we see.
    knot = foot + along * .7 + across * 1.75 + (0, .3, .25)
    for m in (-1, 1):
        loop = np.linspace(0, np.pi, 40)
        s.add(furniture.band([knot + np.array([m * (.1 + 1.15 * np.sin(a) ** 1.5), .42 * np.sin(2 * a) + .3 * np.sin(a), .1 * np.cos(a)]) for a in loop], (0, .25, 1), .3),
              furniture.band([knot + np.array([m * .75 * k ** .8, -1.35 * k, .2 + .25 * np.sin(k * 3)]) for k in np.linspace(0, 1, 24)], (1, .5 * m, .2), .3))
        holds(her, 'R' if m < 0 else 'L', knot + (m * 1.2, .35, .1), (-.8 * m, -.1, -.5), (-.3 * m, .6, .8), loose=.3)
    s.add(props.box(knot + (0, 0, .22), np.eye(3), (.5, .62, .5), '#a8303f', soft=.2, grain=26))
    g.touch(emil, 'R', her, 'crown')
    lies(emil, 'L', emil.folded(emil.v[g.vertex('thigh.L')][None])[0] + (0, .4, 0), emil.R['root'] @ (-.3, -.2, 1), (0, 1, .3), curl=1.4)
    s.add(props.box(emil.at['root'] * (1, 0, 1) + (0, ground + 4.85, -.3), emil.R['root'], (11, .5, 3.8), '#7a4a52', p.WET, soft=.08, shine=.2))
    shoes(s, emil, '#3f6a58')
    near(s, 122, 470, x=800, rise=5)
    lit(s, (-.6, .65, .5), (1.35, 1.06, .74), (.75, .4, -.5), (.8, 1., 2.), (.38, .4, .62), (.4, .44, .64), seen=True)


def sponge(duke):
    """A cake with eight points, the fifth dented, that has sunk over somebody's ears, and what it is filled with."""
    head, rng = Head(duke), np.random.default_rng(3)
    a = np.linspace(-np.pi, np.pi, 240, endpoint=False)[None]
    point = (.5 + .5 * np.cos(a * 8 + .6)) ** .8 * np.where(np.abs(a + .86) < .39, .5, 1)
    outline = [(.9, 7.68, 0, 0), (1.1, 7.54, 0, 0), (1.24, 7.6, 0, 0), (1.28, 7.8, 0, 0), (1.25, 8., 0, 0), (1.2, 8.06, 0, 1), (1.27, 8.13, 0, 1), (1.2, 8.21, 0, 1), (1.26, 8.27, 0, 0), (1.31, 8.5, 0, 0), (1.3, 8.8, .3, 0), (1.26, 9., .8, 0), (1.16, 9.06, 1, 0),
               (1.02, 8.98, .85, 0), (.9, 8.9, .3, 0), (.5, 9., 0, 0), (.01, 9.05, 0, 0)]
    r, y, up, jam = np.stack([np.interp(np.linspace(0, len(outline) - 1, 170), np.arange(len(outline)), c) for c in np.array(outline).T])[..., None]
    wobble = 1 + .015 * np.sin(a * 5 + 1) + .012 * np.sin(a * 13 + y * 4) + .014 * jam * np.sin(a * 21 + np.sin(a * 8))
    q = np.stack([np.sin(a) * r * wobble, y + up * point * .48 + .1 * np.sin(a) - .05 * np.cos(a), .42 + np.cos(a) * r * 1.12 * wobble], -1)
    crust = (smooth(.5, 1.2, up * point) * .75 + .5 * smooth(7.75, 7.55, y) + .12 + .1 * np.sin(a * 9 + y * 7))[..., None]
    color = linear('#ffd27c') * (1 - crust) + linear('#d07a34') * crust
    pores = gaussian_filter(rng.random((512, 2048)), 2.2, mode='wrap')
    pores = np.clip((pores - pores.mean()) / pores.std() - .9, 0, 1.4)
    crumb = np.dstack([1 - pores * .14, 1 - pores * .24, 1 - pores * .36, -pores * .014]).astype(np.float32)
    cake = jam[:, 0] < .5
    out = [sheet(head, q[i], c, out=(0, 8.2, .42), **k) for i, c, k in ((slice(0, np.argmin(cake) + 1), color, dict(texture=crumb, bump=1.)), (np.flatnonzero(~cake), '#d42a58', dict(kind=WET, shine=.8, gloss=50)),
                                                                       (slice(len(cake) - np.argmin(cake[::-1]) - 1, None), color, dict(texture=crumb, bump=1.))) for c in [c if isinstance(c, str) else c[i]]]
    t = np.linspace(0, 1, 60)
    drop = np.interp(t, [0, .12, .6, .86, 1], [1.7, 1., .75, 1.15, 1.15]) * np.sqrt(np.clip(1.001 - (np.clip(t - .86, 0, 1) / .14) ** 2, 0, 1))
    for x, low, wide in ((-.95, 7.7, .07), (-.62, 7.84, .06), (-.32, 7.66, .075), (.02, 6.98, .07), (.36, 7.8, .06), (.64, 6.72, .075), (.95, 7.72, .07)):             # raspberry
        z = lambda r: .42 + 1.12 * np.sqrt(max(r * r - x * x, .02))
        way = [(x, 8.12, z(1.27)), (x, 7.95, z(1.31)), (x, max(low, 7.62), z(1.33))] + [head.on((x, k, 1.6 - x * x), .05) for k in np.arange(7.36, low - .01, -.12)]
        out.append(tube(head, along(way, 60), wide * drop, '#d42a58', WET, shine=.9, gloss=60))
    return out


@scene('sewing/sponge')
def crowned(s):
    """He would like it to be put on him by the Bishop."""
    duke = s.person('duke', (-.2, -4.5, 1.6), -8, 'surprised', gaze=(4, 12), mouth=.5)
    bishop = s.person('bishop', (.45, .4, -1.2), -4, 'surprised')
    bishop.spine(bow=14)
    g.look(bishop, -6, 30, 5)
    g.look(duke, -10, -6, -4)
    near(s, 150, 985, duke, x=785)
    s.add(*sponge(duke))
    top = duke.at['head'] + (0, 2., .3)
    for side, m in (('R', -1), ('L', 1)):
        g.arm(bishop, side, top + (2.1 * m, -.2, .2), (-.1 * m, .9, .35), (m, .1, -.2), (.9, -.6, -.2))
        g.relaxed(bishop, side, .5, 4)
    rests(duke, 'R')
    stances.act(duke, 'L', 'breast')
    lit(s, (-.5, .6, .55), (1.4, 1.1, .82), (.7, .5, -.5), (1.1, .8, 1.9), (.42, .36, .54), seen=True)
