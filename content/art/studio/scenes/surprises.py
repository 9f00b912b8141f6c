"""Surprises on which chapters turn, and a small girl in a large hat."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
from paint import METAL
from scenes.branches import felt
from scenes.crowns import armchair, in_lap
from scenes.harbour import meets
import costumes, hairstyles, hats, holding, props


# ---- she collects crabs

@hairstyles.style('minnow', shade='#a8783e')
def straw(head, rng, id): return hairstyles.bobbed(head, rng, '#c8924e', dict(tip=.6), volume=.2, count=9000)


@hats.wears('minnow')
def large(head, hair): return [hats.felt(head, hats.Fit(head, hair, up=-.1, lean=-14, spread=3), '#ecc878', '#3f6a9a', 2., .6, .1, .08)]


@costumes.outfit('minnow')
def coat(o):
    """It was bought to grow into."""
    t, w = costumes.t, costumes.w
    red = '#c8503f'
    t.trousers(o, '#3d5068', wide=.07)
    c = o.wear(t.coat(None, .16, .13, 1.9, 2.2, .1, color=red, flare=.25, pad=.03, **w.plain(.03, .07)))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.22, -1.9, 'c'), (.22, -1.9, 'c'), (.22, 2.2, 'c'), (-.22, 2.2, 'c')], lift=.05, color=red, **w.plain(.03, .07)),
          t.buttons(F, [(0, y) for y in (1.75, .95, .15, -.65)], size=.15, color='#f0dcb0', lift=.1, holes=4),
          t.collar(c, top=.16, fall=lambda s: .62 - .3 * np.clip((s - .8) / .2, 0, 1) ** 3, part=175, lift=(.04, .08), color='#fbf5ea', chart=o.whole(c)))


def keepers_button(at, up=(.15, .1, 1)):
    """Of brass, and domed; `up` is where one looks at it from."""
    return [props.lathe([(.001, .075), (.07, .065), (.115, .035), (.13, .03), (.145, .045), (.17, .03), (.17, -.01), (.001, -.03)], (np.asarray(at, float), frame(up, (1, 0, 0))[:, [1, 0, 2]]), '#e0a83c', p.METAL, shine=.8)]


# ---- a crown of nothing

def empty_box(at, F, wide=3.2, deep=2.8, high=1.1, ring=.8):
    """Of blue leather, with gold at its edges, and open: in the velvet is the hollow of a crown. `at` is the middle of its top."""
    at = np.asarray(at, float)
    blue, red = dict(color='#2c4c9c', soft=.06, shine=.25, grain=16), '#a02a50'
    out = []
    for m in (-1, 1):
        out += [props.box(at + F @ np.array([m * wide / 2, -high / 2, 0]), F, (.16, high, deep + .16), **blue), props.box(at + F @ np.array([0, -high / 2, m * deep / 2]), F, (wide + .16, high, .16), **blue),
                props.box(at + F @ np.array([m * wide / 2, .01, 0]), F, (.17, .04, deep + .17), '#d8a444', METAL, shine=.6), props.box(at + F @ np.array([0, .01, m * deep / 2]), F, (wide + .17, .04, .17), '#d8a444', METAL, shine=.6)]
    n = 160
    x, z = np.meshgrid(np.linspace(-wide / 2, wide / 2, n), np.linspace(-deep / 2, deep / 2, n), indexing='ij')
    low = .36 / (1 + np.exp((np.abs(np.hypot(x, z) - ring) - .17) / .03))
    swell = .07 * np.minimum(1, 6 * np.minimum(wide / 2 - np.abs(x), deep / 2 - np.abs(z)))
    v = at + np.stack([x, -.22 + swell - low, z], -1).reshape(-1, 3) @ F.T
    velvet = p.Mesh(v, props.grid(n, n, False), p.linear(red) * (1 - .62 * low / .36).reshape(-1, 1), p.CLOTH, 'props', sheen=.7)
    if velvet.normals[:, 1].mean() < 0: velvet.f = velvet.f[:, ::-1]; velvet._n = None
    lid = F @ turn((1, 0, 0), -104)                                                  # it stands up behind
    hinge = at + F @ np.array([0, 0, -deep / 2 - .08])
    put = lambda y, z: hinge + lid @ np.array([0, y, z + deep / 2])
    return out + [velvet, props.box(put(.16, 0), lid, (wide + .16, .3, deep + .16), **blue), props.box(put(-.03, 0), lid, (wide - .1, .12, deep - .1), red, soft=.1, sheen=.6),
                  props.box(put(.01, 0), lid, (wide + .2, .05, deep + .2), '#e2b04a', METAL, shine=.6)]


@scene('sewing/empty')
def empty(s):
    """There's nothing in it, apart from a hundred and forty years."""
    her = s.heroine((-2.7, 0, -.6), 40, 'surprised')
    queen = s.person('ottoline', (3.1, 0, -2.3), -12, 'sad')
    ground = g.floor(her)
    queen.move = queen.move + (0, ground - g.floor(queen), 0)
    armchair(s, (3.1, ground, -2.3), -12)
    for who, high, bow in ((her, 3.6, 8), (queen, 4.2, 16)):
        sits(who, high, 90)
        who.spine(bow=bow)
    her.wind = np.array([-.2, .05, -.1])
    at, F = np.array([-.7, ground + 7.65, 2.5]), turn((0, 1, 0), -62)
    s.add(*empty_box(at, F))
    regard_each_other(her, queen, (-24, 22), (4, 4), times=4)
    lies(her, 'R', at + F @ np.array([.5, .06, 1.45]), F @ (.1, -.3, -1), (0, 1, 0), (.9, -.8, -.1), 1.2)
    in_lap(her, 'L')
    for side in 'LR': in_lap(queen, side, high=1.6)
    near(s, 129, 460, x=785, rise=22)
    lit(s, (-.3, .75, .6), (1.45, 1.08, .78), (.75, .4, -.5), (1.6, .7, .8), (.38, .3, .42), seen=True)


# ---- a witness

@scene('goose/alibi')
def alibi(s):
    """He tells her where he was on the night of the fourth."""
    marlow = s.person('marlow', (1.7, 0, -.2), -40, 'shy')
    sits(marlow, 4.4, 90)
    marlow.spine(bow=3)
    lap = (thigh(marlow, 'R', .75) + thigh(marlow, 'L', .75)) / 2
    F = frame((1, .22, -.1), (0, 1, 0))
    at = lap + (-1.5, 2.05, .2)
    s.add(*holding.goose(at, F))
    regards(marlow, at + F @ np.array([1.96, 2.53, 0]), 22, -4)
    lies(marlow, 'R', at + F @ np.array([-.3, -.1, 1.05]), F @ (-.8, .1, .5), F @ (-.3, .2, 1), (.9, -.8, -.1), 1.2)
    rests(marlow, 'L')
    near(s, 158, 540, marlow, x=1060)
    lit(s, (.05, .65, .75), (1.4, 1.08, .76), (-.75, .4, -.5), (.7, .8, 1.7), (.38, .32, .46), seen=True)


# ---- home

def in_fog(s):
    """On the quay at night, with the oven's light on the fog."""
    lit(s, (-.4, .35, .85), (1.2, .98, .8), (.8, .5, -.5), (.9, .8, 1.1), air=(.42, .4, .62), seen=True)


@costumes.outfit('ansel_aboard')
def aboard(o):
    """His oilskin, open below, so that it falls beside him."""
    t, w = costumes.t, costumes.w
    t.trousers(o, '#3a3840')
    costumes.turtleneck(o, '#efe2c8', w.cables())
    skin = dict(shine=.25, gloss=18, sheen=.2)
    c = o.wear(t.coat(None, .15, .13, 1.97, 1., folds=.06, color='#edb12e', slack=.03, **skin))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.3, -1.3, 'c'), (.3, -1.3, 'c'), (.3, 3.9, 'c'), (-.3, 3.9, 'c')], lift=.06, stiff=0, color='#edb12e', **skin),
          t.buttons(F, [(0, y) for y in np.arange(3.3, -1., -.85)], size=.12, color='#5b4038', lift=.07),
          t.collar(c, top=.42, fall=lambda s: 1.5 - .8 * t.smooth(0, .6, s), part=152, stand=.35, color='#f2bb3c', lift=(.08, .18), chart=o.whole(c), **skin))


hats.wears('ansel_aboard')(hats.office_hat)


def oar(handle, lock, far=9.):
    """From its handle over the side, and on."""
    d = unit(np.subtract(lock, handle))
    end = lock + d * far
    F = frame(d, (0, 1, 0))
    return [props.tube([handle, handle + d * .9, handle + d, end], [.11, .13, .17, .14], '#d8a868', p.WET, shine=.3), props.box(end + d * 1.4, F, (3.4, .1, .95), '#d8a868', p.WET, soft=.05, shine=.3),
            props.lathe([(.2, -.18), (.27, -.18), (.27, .18), (.2, .18)], (lock, F[:, [1, 0, 2]]), '#5a5468', METAL, shine=.7)]


def kettle(at, F, tone='#c8784a'):
    """It hangs from its handle's middle; its spout looks along F[:, 0]."""
    put = lambda x, y: at + F @ np.array([x, y, 0.])
    a = np.linspace(0, np.pi, 30)
    return [props.lathe([(.01, -2.3), (.95, -2.3), (1.08, -2.18), (1.12, -1.8), (1.02, -1.3), (.78, -.98), (.52, -.9), (.5, -.84), (.3, -.76), (.01, -.74)], (at, F), tone, METAL, shine=.6),
            props.lathe([(.01, -.5), (.1, -.52), (.13, -.62), (.06, -.7), (.06, -.78)], (at, F), '#3a2a30', METAL),
            props.tube([put(*q) for q in ((.9, -1.9), (1.3, -1.7), (1.5, -1.3), (1.62, -.95), (1.82, -.85))], [.26, .2, .14, .11, .1], tone, METAL, shine=.6),
            props.tube([put(-.86 * np.cos(b), -1.05 + 1.05 * np.sin(b) ** .7) for b in a], .085, '#3a2a30', METAL)]


@scene('crowd/sea')
def back_to_the_sea(s):
    """He's looking the wrong way."""
    her = s.heroine((-2.7, 0, .3), 48, 'shy')
    him = s.person('elias_soaked', (2.7, 0, -.3), -34, 'happy')
    him.spine(bow=5)
    meets(her, him, 4)
    meets(him, her, -4)
    R = him.R['root']
    for side, m, tone in (('R', -1, '#c8784a'), ('L', 1, '#5a86a8')):
        across = R @ unit((m, 0, -.5))
        at = him.at['spine03'] + R @ np.array([1.5 * m, .2, 2.6])
        g.grip(him, side, g.Rod(at - across, at + across, .1), at, R @ np.array([.3 * m, .6, .7]), wish=(.5, -1, -.3))
        s.add(*kettle(at, np.stack([across, (0, 1, 0), np.cross(across, (0, 1, 0))], 1), tone))
    rests(her, 'L', 'R')
    near(s, 118, 470, x=765, rise=4)
    in_fog(s)


@scene('saltmere/fist')
@felt('minnow', neutral=dict(mouth_corner_puller=.3, eyebrows_inner_up=.35))
def fist(s):
    """The small girl has caught up with her, and holds up a fist with something in it. She looks up from under her hat."""
    girl = s.person('minnow', (0, 0, 0), 6, 'neutral')
    girl.spine(bow=2, lean=-4)
    hand = girl.at['upperarm01.R'] + (1., .3, 2.7)
    way, back = unit((.7, .25, .65)), unit((.1, -1, .3))
    d = unit(np.cross(way, back))
    g.grip(girl, 'R', g.Rod(hand - d, hand + d, .08), hand, back, wish=(.7, -1, 0))
    behind_back(girl, 'L')
    s.view(at=(girl.at['head'] + hand) / 2, scale=265, place=(810, 745), rise=18, distance=18)
    regards(girl, s.camera.eye, 9, -4, 6)
    girl.looks_up = True
    lit(s, (-.4, .7, .6), (1.15, 1.02, .88), (.7, .5, -.5), (.9, .9, 1.1), air=(.54, .54, .62), seen=True)
