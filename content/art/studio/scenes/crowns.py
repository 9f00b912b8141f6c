"""Talks of "Crownless", of the "Evenfall Express" and of "Saffron & Smoke": people who look at each other for many lines."""
import numpy as np
from scipy.ndimage import gaussian_filter
import paint as p
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import furniture, holding, props, stances
from scenes.branches import warm
from scenes.crumbs import star
from scenes.quays import hanky
from scenes.smoke import scaled

UP = np.eye(3)


def in_lap(who, side, x=.1, part=.55, high=1.1):
    """A hand on the thigh of who sits there."""
    m = 1 if side == 'L' else -1
    lies(who, side, thigh(who, side, part) + (0, high, 0) - who.R['root'][:, 0] * x * m, who.R['root'] @ (-.4 * m, -.1, 1), (0, 1, 0), (.8, -1, -.1), 1.2)


def armchair(s, at, facing, tone='#2f7a6a', wide=5.4, seat=4.2, back=9.):
    """`at` is on the ground, under the middle of its seat."""
    F = furniture.ahead(facing)                                                     # forward, up, and its right
    put = lambda x, y, z, *size: s.add(props.box(np.asarray(at, float) + F @ np.array([x, y, z], float), F, size, tone, soft=.6, sheen=.4, grain=20))
    put(.3, seat - 1.1, 0, 5.4, 2.2, wide)
    put(-2.6, back / 2 + .6, 0, 1.6, back, wide + 1.4)
    for z in (-1, 1): put(.2, seat * .5 + 1.1, z * (wide / 2 + .5), 5.6, seat + 2.2, 1.5)
    return lambda x, y, z: np.asarray(at, float) + F @ np.array([x, y, z], float)


def robe(s, who, color, wide=3., front=5.2, seed=2, over=('of12_needle', 'of4_gala'), **more):
    """A gown that lies in the heroine's lap, `over` the widest that she wears, and hangs down over her knees. Gives a function of places on it, from the hips: to her left, and to the front."""
    R, o = who.R['root'], who.at['root'].copy()
    own = (np.concatenate([m.v for outfit in over for m in s.clothes(outfit) if 'sleeve' not in m.layer]) - o) @ R
    own = own[(own[:, 2] > .9) & (own[:, 1] > -1.5) & (own[:, 1] < 1.9) & (np.abs(own[:, 0]) < 1.9)]
    own = own[np.unique(np.round(own / .22).astype(int), axis=0, return_index=True)[1]]
    x, z = np.meshgrid(np.linspace(-wide, wide, 150), np.linspace(1.1, front + 1.6, 150), indexing='ij')
    far = np.hypot(x[..., None] - own[:, 0], z[..., None] - own[:, 2])
    y = (own[:, 1] - 3.4 * np.maximum(far - .28, 0)).max(-1)                        # it falls steeply from what it lies on
    y = gaussian_filter(np.maximum(y, -7.), 2.5)
    down = np.clip((1.2 - y) / 2.5, 0, 1)
    a = np.arctan2(x, z - 3.)
    y = y + .36 + .1 * np.sin(x * 3.1 + seed + np.sin(z * 1.7)) * (1 - down) + .06 * np.sin(z * 5 + x * 2.3)
    x, z = x * (1 + .05 * np.sin(a * 19 + seed) * down), z + .16 * np.sin(x * 6.3 + seed) * down
    m = p.Mesh(np.stack([x, y, z], -1).reshape(-1, 3) @ R.T + o, props.grid(150, 150, False), color, p.CLOTH, 'props', **{'sheen': .35, 'grain': 24, **more})
    if m.normals[:, 1].mean() < 0: m.f = m.f[:, ::-1]
    s.add(m, p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], color, layer='inside'))
    high = lambda u, w: y[np.abs(x[:, 75] - u).argmin(), np.abs(z[75] - w).argmin()]
    return lambda u, w, up=0.: o + R @ np.array([u, high(u, w) + up, w])


# ---- Evenfall Express

def in_car(s, **more):
    """Under the lamps of the train, with the night behind its windows."""
    lit(s, (.05, .65, .75), (1.4, 1.08, .76), (-.75, .4, -.5), (.7, .8, 1.7), (.38, .32, .46), seen=True, **more)


@scene('train/ticket')
def ticket(s):
    """She has a seat by the window, and somebody would like to see her ticket."""
    her = s.heroine((-2.9, 0, .3), 46)
    hana = s.person('hana_cap', (2.4, 0, -.3), -52)
    sits(her, 4.8, 90)
    her.spine(bow=2)
    hana.spine(bow=9)
    regard_each_other(her, hana, (-18, 22), (4, 4), times=4)
    near(s, 128, 570, x=830)
    F = frame((1, .12, .1), (.1, .8, .6))
    at = spot(s, 830, 1010, 1.2)
    s.add(*holding.ticket(at, F, (1.5, .72)))
    holds(hana, 'L', at + F[:, 0] * .7, (-.9, .1, .35), (.2, .6, .7))
    rests(hana, 'R')
    in_lap(her, 'R'), in_lap(her, 'L')
    G = furniture.ahead(46)
    s.add(props.box(her.at['root'] + G @ np.array([-2., 1.2, 0]), G, (1.6, 9.5, 6.4), '#5a3a86', soft=.7, sheen=.5, grain=20))
    in_car(s)


def lamp(at, size=1.):
    """A little lamp of brass for a table, with a shade."""
    at = np.asarray(at, float)
    turned = lambda pr, c, kind=p.METAL, **k: props.lathe(np.array(pr) * size, (at, UP), c, kind, **k)
    return [turned([(.01, .12), (.5, .1), (.55, 0), (.01, 0)], '#d9a54c', shine=.8), turned([(.07, .1), (.09, .6), (.06, 1.7), (.05, 2.)], '#d9a54c', shine=.8), turned([(.42, 2.5), (.85, 1.5)], '#ffd9a0', p.PLAIN), turned([(.84, 1.52), (.88, 1.46)], '#d9a54c')]


@scene('train/supper')
def supper(s):
    """Barley, with too much pepper; and tomato, without mustard."""
    her = s.heroine((-2.75, 0, 0), 50)
    marlow = s.person('marlow', (2.75, 0, 0), -56)
    her.spine(bow=10)
    marlow.spine(bow=14)
    regard_each_other(her, marlow, (-18, 18), (4, -4), times=4)
    near(s, 138, 600, rise=10)
    s.add(*props.table(2.9, 4.4, -1.6, '#f0e2da'))
    for x in (-1.3, 1.5): s.add(*furniture.bowl((x, 2.9, 2.4), .72))
    s.add(*lamp((.1, 2.9, -.6)))
    lies(marlow, 'R', (.9, 3., 1.), (-.9, 0, .5))
    lies(marlow, 'L', (2.7, 3., 2.6), (-1, 0, -.1))
    lies(her, 'L', (-.35, 3., 1.7), (.7, 0, .7))
    F = frame((-.35, 1, .1), (0, -.2, 1))[:, [2, 0, 1]]
    grip = np.array([-1.62, 4.8, 2.5])
    s.add(*holding.spoon(grip, -F))
    holds(her, 'R', grip, (.7, .1, .6), (-.5, .6, .6), (.2, -1, 0))
    in_car(s, lamps=[((.1, 4.6, .6), (2.2, 1.4, .7), 2.4)])


@scene('linden/meet')
def meet(s):
    """He hasn't forgotten why."""
    emil = s.person('emil', (2.3, 0, 0), -58, 'happy')
    her = s.heroine((-2.3, 0, .2), 56, 'shy')
    emil.spine(bow=10)
    her.spine(bow=3)
    regard_each_other(her, emil, (-16, 20), (4, 6), times=4)
    near(s, 146, 540, turn=-8)
    joined(emil, 'L', her, 'R', (.2, 3.5, 1.8), (-1, 0, .1), (1, -.1, .2), (0, -1, .25))
    rests(her, 'L')
    rests(emil, 'R')
    lit(s, (.2, .85, .45), (1.3, 1.08, .8), (.75, .4, -.5), (.9, .9, 1.9), (.36, .38, .6), seen=True)


@scene('linden/laid')
def laid(s):
    """One plate has been eaten from. The other has a plate on top of it, to keep it warm, and she looks under it."""
    her = s.heroine((-1.3, .3, -.4), 26, 'sad')
    her.spine(bow=10)
    near(s, 150, 560, x=690, rise=9)
    regards(her, (5, 6.6, 3), -6, 6)
    opens(s)
    s.add(*props.table(2.9, 4.6, -2.2, '#a87a58'))
    dish = lambda at, up: props.lathe(np.array([(.01, .06), (.7, .06), (1.15, .26), (1.2, .24), (.72, 0), (.01, 0)]) * (1, up), (np.array(at, float), UP), '#f2ece4', p.WET, shine=.5, gloss=40)
    s.add(dish((1.5, 2.92, 2.), 1), dish((-3.35, 2.92, 3.3), 1), *holding.spoon((-3.3, 3.2, 3.4), turn((0, 1, 0), 60) @ frame((0, 0, 1), (0, 1, 0))[:, [2, 0, 1]]))
    for x, z, r in ((-.35, .15, .42), (.3, .3, .46), (.05, -.35, .44)): s.add(props.lathe([(.01, r * .8), (r * .6, r * .66), (r, .1), (r * .9, 0)], ((1.5 + x, 3.02, 2. + z), UP), '#d8a85c', p.WET, shine=.25))
    tilt = turn((1, 0, 0), 98)                                                      # she has lifted the side that is near to us
    cover, at = dish((0, 0, 0), 1), np.array([1.6, 4.5, 1.2])
    cover.v = cover.v @ tilt.T + at
    s.add(cover)
    holds(her, 'R', at + tilt @ np.array([-1.1, .22, -.3]), (.85, .35, .1), (-.1, .2, 1), (.9, -.7, -.1))
    rests(her, 'L')
    lit(s, (.2, .85, .45), (1.45, 1.08, .74), (-.75, .4, -.5), (.7, .8, 1.8), (.34, .3, .46), seen=True)


@scene('linden/pyjamas')
def pyjamas(s):
    """It's Monday. There's a pair of pyjamas next to his plate."""
    emil = s.person('emil', (-2.7, 0, 0), 48, 'shy')
    her = s.heroine((2.8, 0, .1), -52)
    emil.spine(bow=9)
    her.spine(bow=12)
    regard_each_other(emil, her, (-20, 18), (4, 4), times=4)
    near(s, 138, 570, turn=7, rise=11)
    s.add(*props.table(2.9, 4.5, -1.8, '#d8b48c'))
    for k, tone in enumerate(('#f2ece4', '#7f9cc8', '#f2ece4', '#7f9cc8', '#f2ece4', '#7f9cc8', '#f2ece4')): s.add(props.box((-1.25 + .31 * k, 3.08, 2.2), UP, (.33, .36, 1.9), tone, soft=.06, grain=24))
    s.add(props.lathe([(.01, 0), (.34, 0), (.38, .06), (.38, .5), (.01, .52)], ((1., 2.9, .4), UP), '#a82038', p.WET, shine=.9, gloss=60), props.lathe([(.38, .5), (.38, .72), (.33, .8), (.35, .95), (.01, .97)], ((1., 2.9, .4), UP), '#e8c878', p.WET, shine=.6))
    cup = np.array([1.75, 3.4, 2.3])
    s.add(*holding.mug(cup, UP, '#b8483c'))
    lies(her, 'R', (1.5, 3., .9), (-1, 0, .2))
    lies(her, 'L', (2.2, 3., 3.3), (-1, 0, -.1))
    lies(emil, 'R', (-1.2, 3.34, 2.7), (1, 0, -.1))
    lies(emil, 'L', (-1.2, 3., .8), (.9, 0, .3))
    lit(s, (.1, .8, .55), (1.5, 1.2, .92), (-.75, .4, -.5), (1.3, 1.1, 1.2), (.46, .4, .48), seen=True)


@scene('linden/late')
def late(s):
    """By how much? By four minutes."""
    emil = s.person('emil', (-2.2, 0, 0), 50, 'shy')
    hana = s.person('hana', (2.2, 0, .2), -42, 'sad')
    emil.spine(bow=14)
    hana.spine(bow=9)
    regard_each_other(emil, hana, (-18, 18), (4, 6), (0, 15), times=4)
    near(s, 152, 540, turn=12)
    rests(emil, 'L', 'R')
    R = hana.R['root']
    cap = hana.at['root'] + R @ np.array([0, 2.5, 3.3])
    F = R @ turn((1, 0, 0), 34)
    for tone, line in (('#b02e46', [(.99, .2), (.97, .6), (.9, .68), (.001, .7)]), ('#e8b84e', [(.9, 0), (1.02, -.01), (1.02, .24), (.98, .25)]), ('#e8b84e', [(.95, .6), (.99, .62), (.95, .68), (.9, .66)])):
        s.add(props.lathe(line, (cap, F), tone, sheen=.2, shine=.3 * (tone == '#e8b84e')))
    for side, m in (('R', -1), ('L', 1)): lies(hana, side, cap + R @ np.array([1.02 * m, .2, 0]), R @ (-.25 * m, -.1, 1), R @ (m, -.1, .1), (.8, -1, -.2), 1.6)
    lit(s, (-.2, .85, .45), (1.3, 1.08, .8), (.75, .4, -.5), (1.6, 1.2, .8), (.36, .38, .6), seen=True)


def thermos(at):
    """A flask that stands."""
    steel = dict(color='#d8dce8', kind=p.METAL)
    return [props.lathe([(.01, -1.15), (.5, -1.15), (.52, -1.1), (.52, .55), (.5, .62), (.38, .75), (.01, .75)], (at, UP), '#8a2c3c', p.WET, shine=.5), props.lathe([(.01, 1.3), (.4, 1.3), (.44, 1.24), (.44, .7), (.01, .7)], (at, UP), shine=.7, **steel),
            *(props.lathe([(.5, y - .04), (.545, y), (.5, y + .04)], (at, UP), shine=.6, **steel) for y in (-1.05, .5))]


@scene('linden/flask')
def flask(s):
    """They share the bench, and what's in the flask."""
    her = s.heroine((-2.7, 0, .2), 8, 'happy')
    emil = s.person('emil', (2.7, 0, 0), -6, 'happy')
    for who in (her, emil): sits(who, 4.4, 90), who.spine(bow=6)
    regard_each_other(her, emil, (-20, 20), (6, -4), times=4)
    near(s, 134, 580, turn=-8)
    warm(s, her, .1, 2.7, 3., '#b8483c')
    at, R = lap(emil, 'R', .6) / 2 + lap(emil, 'L', .6) / 2 + (0, 1.25, 0), emil.R['root']
    s.add(*thermos(at))
    g.grip(emil, 'R', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .53), at, R @ (-.8, 0, .6), wish=(.4, -1, -.1))
    rests(emil, 'L')
    lit(s, (-.4, .8, .5), (1.2, 1.04, .86), (.75, .4, -.5), (.9, .9, 1.9), (.34, .36, .6), seen=True)


@scene('train/rosin')
def rosin(s):
    """Two seats by the window, and a handkerchief that has wiped a cello."""
    her = s.heroine((-2.7, 0, .3), 6)
    theo = s.person('theo', (2.7, 0, -.3), -14, 'shy')
    for who in (her, theo): sits(who, 4.6, 90)
    her.spine(bow=5)
    theo.spine(bow=11, lean=-4)
    regard_each_other(her, theo, (-26, 18), (4, 4), times=4)
    near(s, 134, 580)
    stances.lapel(theo, 'R')
    rests(theo, 'L')
    at = her.at['root'] + her.R['root'] @ np.array([.1, 3.1, 3.2])
    s.add(*hanky(at - (0, .05, 0), np.eye(3), 2.2))
    holds(her, 'L', at, (-.9, .2, .4), (.3, .35, .9), (.2, -1, -.2))
    rests(her, 'R')
    in_car(s)


@scene('train/doors')
def doors(s):
    """There's a rule for umbrellas, and one for geese."""
    her = s.heroine((-2.2, 0, .5), 40, 'surprised')
    hana = s.person('hana', (2.2, 0, -.2), -30, 'sad')
    hana.spine(bow=3)
    regard_each_other(her, hana, (-20, 16), (4, 6), times=4)
    near(s, 150, 560, turn=10)
    rests(her, 'L', 'R')
    rests(hana, 'L', 'R')
    in_car(s)


@scene('train/flowers')
def flowers(s):
    """What sort of flowers?"""
    hana = s.person('hana_cap', (-2.1, 0, .8), 30, 'sad')
    her = s.heroine((2.3, 0, -.6), -44)
    hana.spine(bow=2, lean=-2)
    her.spine(bow=5)
    regard_each_other(hana, her, (-24, 14), (6, 4), times=4)
    near(s, 146, 560, turn=-6)
    rests(her, 'L', 'R')
    rests(hana, 'L', 'R')
    in_car(s)


@scene('train/call')
def call(s):
    """So that both can hear."""
    her = s.heroine((-1.6, 0, 0), 22, 'surprised')
    marlow = s.person('marlow', (2.5, -.4, -.3), -30)
    marlow.spine(bow=6, lean=-6)
    her.spine(lean=4)
    regards(her, (-3, 5.2, 6), 4, -6)
    regards(marlow, her, 22, 8)
    near(s, 160, 560)
    ear = her.v[g.vertex('ear.L')] + (.25, 0, .1)
    mouth = ear + (.15, -1.6, 1.1)
    s.add(*props.receiver(ear, mouth, back=(.6, 0, .8)))
    g.grip(her, 'L', g.Rod(ear, mouth, .16), (ear + mouth) / 2, (.6, 0, .8), wish=(.6, -1, 0))
    rests(her, 'R')
    rests(marlow, 'L', 'R')
    lit(s, (-.2, .9, .4), (1.2, 1.1, .8), (.75, .4, -.5), (.6, .8, 1.8), (.3, .32, .5), seen=True)


# ---- Crownless

@scene('sewing/box')
def box(s):
    """Best seat in the house; and a box that weighs nothing."""
    queen = s.person('ottoline', (2.1, 0, -2.2), -14, 'happy')
    her = s.heroine((-3.2, 0, 1.), 32)
    rowan = s.person('rowan', (3.5, 0, -6.2), -20, 'shy')
    ground = g.floor(queen)
    place = armchair(s, (2.1, ground, -2.2), -14)
    sits(queen, 4.4, 90)
    sits(her, 2.7, 90)
    queen.spine(bow=6)
    rowan.spine(bow=26)
    regard_each_other(her, queen, (-18, 20), (4, 4), times=4)
    regards(rowan, her, 6, 4)
    near(s, 118, 640, queen, x=960)
    for side, z in (('R', .8), ('L', -1.6)): lies(rowan, side, place(-2.6, 10.2, z), place(1, 0, -.3 if side == 'R' else .3) - place(0, 0, 0))
    for side in 'LR': in_lap(queen, side, -.35, .62, 1.55)
    R = her.R['root']
    lap = her.folded(np.array([her.at['lowerleg01.' + k] for k in 'LR'])).mean(0) - R[:, 2] * 1.6 + (0, 1.75, 0)
    body, lid = props.box(lap, R, (2.7, 1.1, 2.5), '#2c4c9c', soft=.12, shine=.25, grain=16), props.box(lap + (0, .72, 0), R, (2.8, .34, 2.6), '#34589f', soft=.12, shine=.25, grain=16)
    names = holding.picture((2.3, 2.1), lambda pen, w, tall: [holding.handwriting(pen, w, tall, .04, .8, 7, '#ffd76a', k, x, x + .38, .9) for k, x in ((3, .08), (5, .54))], '#34589f')
    s.add(body, lid, props.box(lap + (0, .54, 0), R, (2.76, .08, 2.56), '#e2b04a', p.METAL, shine=.6), *holding.leaf(lap + (0, .9, 0), np.stack([R[:, 0], -R[:, 2], R[:, 1]], 1), (2.3, 2.1), names))
    for side, m in (('R', -1), ('L', 1)): closes(her, side, g.Solid(body, lid), lap + R @ np.array([1.4 * m, .3, .1]), R @ (-.15 * m, -.25, 1), R @ (m, .2, 0), (.9, -.8, -.1))
    lit(s, (-.4, .6, .6), (1.4, 1.02, .72), (.75, .4, -.5), (1.6, .7, .8), (.36, .28, .4), seen=True)


@scene('sewing/sleeve')
def sleeve(s):
    """Under Lady Sable's left arm there is somebody."""
    sable = slender(s.person('sable', (-1.5, 3., -.3), 22), .5, .3)
    her = slender_heroine(s, (2.9, 0, .3), -58, 'shy')
    sable.spine(bow=4)
    her.spine(bow=2)
    regard_each_other(sable, her, (-18, 20), (4, 4), times=4)
    near(s, 128, 400, sable, x=620)
    g.arm(sable, 'L', sable.at['upperarm01.L'] + (3.7, 1.1, .9), (1, .1, .15), (0, 1, .2), (0, -.4, -1))
    g.relaxed(sable, 'L', .6, 2)
    rests(sable, 'R')
    g.touch(her, 'R', sable, 'waist.L', fingers=(-.6, .6, -.3))
    seam = sable.v[g.vertex('hip.L')] + (.3, .2, .4)
    s.add(props.tube([seam, seam + (-.5, .1, -.1)], .018, '#dcd8ea', p.METAL), props.tube([seam, seam + (.05, 0, 0)], .05, '#f2c04a', p.WET))
    holds(her, 'L', seam + (.05, 0, 0), (-.9, .2, -.3), (-.1, .5, .8), (1, -.7, -.1))
    lit(s, (-.5, .65, .5), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/fern')
def fern(s):
    """Do dead people put on weight?"""
    her = s.heroine((-2.4, 0, .6), 38, 'surprised')
    rowan = s.person('rowan', (2.5, 0, -1.2), -36, 'shy')
    sits(her, 4.2, 90)
    for side in 'LR': rowan.rotate('upperleg01.' + side, (1, 0, 0), 9)             # his apron hangs before them
    rowan.spine(bow=8)
    her.spine(bow=5)
    regard_each_other(her, rowan, (-18, 18), (4, -4), times=4)
    near(s, 124, 560, x=810)
    on = robe(s, her, '#2a2436')
    lies(her, 'L', on(.9, 3.2), her.R['root'] @ (-.6, -.1, .8), (0, 1, 0), (.8, -1, -.1))
    needle = on(-.4, 3., .7)
    s.add(props.tube([needle - (.1, .35, 0), needle + (.14, .5, 0)], .026, '#f4f0fa', p.WET, shine=.9),
          props.tube([needle + (.14, .5, 0) + (on(.3, 3.1) - needle - (.14, .5, 0)) * k - (0, 1.2 * k * (1 - k), 0) for k in np.linspace(0, 1, 30)], .018, '#b8b0cc'))
    holds(her, 'R', needle, her.R['root'] @ (.5, -.2, .7), her.R['root'] @ (-.6, .6, .4))
    at = spot(s, 1010, 980, .7)
    s.add(*[scaled(m, at, 1.8) for m in holding.can(at, UP[:, [0, 2, 1]])])
    g.grip(rowan, 'R', g.Rod(at + (1, 0, 0), at - (1, 0, 0), .08), at, (0, .2, 1), wish=(.3, -1, -.2))
    rests(rowan, 'L')
    lit(s, (-.5, .65, .5), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/book')
def book(s):
    """Ministers have fainted at the sight of it."""
    sable = s.person('sable', (2.7, 0, -.2), -50, 'shy')
    her = s.heroine((-3., 0, .3), 56)
    sable.spine(bow=14)
    her.spine(bow=8)
    regard_each_other(her, sable, (-20, 18), (4, 6), times=4)
    near(s, 138, 580, turn=-11, rise=9)
    s.add(*props.table(2.9, 4.2, -2., '#8a5a3e'))
    at = np.array([.5, 3.02, 1.])
    F = turn((0, 1, 0), 20) @ np.array([(1., 0, 0), (0, 0, -1), (0, 1, 0)]).T
    s.add(*holding.notebook(at, F, (1.5, 2.), '#241e2a', '#8a2438', .24))
    lies(sable, 'R', at + (.1, .2, .1), (-1, 0, .2))
    lies(sable, 'L', (1.6, 3., 2.4), (-1, 0, -.1))
    lies(her, 'R', (-1.5, 3., 2.6), (1, 0, -.2))
    lies(her, 'L', (-1.1, 3., .9), (1, 0, .3))
    lit(s, (.1, .5, .7), (1.3, .92, .6), (-.75, .4, -.5), (.7, .8, 1.7), (.3, .26, .42), seen=True)


@scene('sewing/plan')
def plan(s):
    """Three in the morning, and somebody sits on the coal box, with her feet in a copper bowl. Rowan has the light."""
    her = s.heroine((-2.9, 0, 0), 40)
    rowan = s.person('rowan', (.3, 0, -3.2), 8, 'shy')
    sable = s.person('sable', (3., 0, -.2), -44, 'happy')
    sits(sable, 4.2, 90)
    her.spine(bow=9)
    rowan.spine(bow=8)
    regard_each_other(her, sable, (-18, 20), (4, 4), times=4)
    regards(rowan, sable, -8, 4)
    near(s, 112, 500, x=810)
    y = g.floor(her) + 7.5                                                     # an ironing board, with a sheet over it
    hangs = props.box((0, y - 3.1, 5.3), UP, (16, 6, .1), '#d8cdbb', grain=18)
    x, down = hangs.v[:, 0], (y - hangs.v[:, 1]) / 6
    hangs.v[:, 2] += down ** .5 * .3 * np.sin(x * 3.1 + 1.2 * np.sin(x * .9))
    s.add(hangs, props.box((0, y, 3.7), UP, (16, .3, 3.3), '#d8cdbb', soft=.14, grain=18))
    lies(sable, 'L', (1.2, y + .18, 3.1), (-1, 0, .25), wish=(1, -.2, 0), curl=.9)
    takes_arm(sable, 'R', sable, 'L', .6, back=(0, 1, .4))
    light = spot(s, 815, 980, -1.2)
    s.add(*holding.candle(light, UP))
    g.grip(rowan, 'R', g.Rod(light + (0, .25, 0), light - (0, .6, 0), .1), light - (0, .15, 0), (-.5, 0, .85), wish=(.7, -1, 0))
    rests(rowan, 'L')
    at = spot(s, 560, 1010, 2.2)
    F = frame((1, 0, -.25), (0, 1, .4))
    s.add(*holding.letter(at, F, (1.5, 1.8)))
    for side in 'RL': holding.holds(her, side, at, F @ turn((0, 1, 0), 180), (1.5, 1.8, .03))
    lit(s, (.1, .5, .7), (1.3, .92, .6), (-.75, .4, -.5), (.7, .8, 1.7), (.3, .26, .42), seen=True, lamps=[(light + (0, 1.7, .3), (2., 1.2, .6), 2.4)])


@scene('sewing/portraits')
def portraits(s):
    """Side by side, past fourteen queens."""
    her = s.heroine((-2.1, 0, .5), 16, 'shy')
    rowan = s.person('rowan', (2.2, 0, 0), -20, 'happy')
    her.spine(bow=3, lean=-2)
    rowan.spine(bow=6)
    regard_each_other(her, rowan, (-26, 24), (6, -4), times=4)
    near(s, 146, 560)
    rests(her, 'L', 'R')
    rests(rowan, 'L', 'R')
    lit(s, (-.5, .65, .5), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/queen')
def queen(s):
    """The late queen has a bun."""
    old = s.person('ottoline', (-2.9, 0, .3), 46, 'happy')
    her = s.heroine((3., 0, .3), -46, 'surprised')
    sable = s.person('sable', (.2, 1.1, -4.), -12)
    old.spine(bow=2)
    regard_each_other(old, her, (-18, 20), (4, 4), times=4)
    regards(sable, old, 8, 2)
    near(s, 118, 590, old, her, x=800)
    at = old.at['neck01'] + old.R['root'] @ np.array([-.9, -1.3, 2.2])
    s.add(*star(at, frame((1, .2, -.2), (-.2, .5, 1)), .85))
    holds(old, 'R', at + (-.55, -.35, .1), (.7, .6, 0), (-.5, -.2, .8), loose=.3)
    needle = her.at['neck01'] + her.R['root'] @ np.array([.5, -1.5, 2.3])
    s.add(props.tube([needle + (-.1, -.25, 0), needle + (.12, .75, 0)], .022, '#e8e4f2', p.METAL, shine=.9), props.tube([needle + (.12 + .25 * np.sin(k * 5) * k, .72 - 2.2 * k, .1 * np.sin(k * 9)) for k in np.linspace(0, 1, 30)], .018, '#2a2436'))
    holds(her, 'L', needle, (-.7, .6, .1), (.5, -.1, .85))
    for who, sides in ((old, 'L'), (her, 'R'), (sable, 'LR')): rests(who, *sides)
    lit(s, (-.5, .65, .5), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/lining')
def lining(s):
    """It isn't on paper."""
    sable = s.person('sable', (-1.7, 0, .6), 26, 'sad')
    her = s.heroine((2.7, 0, -1.8), -38, 'surprised')
    sable.spine(bow=3)
    near(s, 140, 540, x=800)
    at = spot(s, 650, 930, 2.6)
    regards(sable, at, 4, 6, -14)
    regards(her, sable, 8, 4)
    strip = np.array([at + (1.5 * k, -.1 * np.sin(k * 3) - .25 * k * k, .12 * np.sin(k * 5)) for k in np.linspace(-1, 1, 40)])
    s.add(furniture.band(strip, (0, 1, .3), .34, .03, '#2e2838'))
    holds(sable, 'R', strip[3] + (0, .2, 0), (.5, .75, .2), (-.5, -.1, .85))
    holds(sable, 'L', strip[-4] + (0, .2, 0), (-.5, .75, .2), (.5, -.1, .85))
    rests(her, 'L', 'R')
    lit(s, (-.5, .65, .5), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/awake')
def awake(s):
    """On the left there's red silk. On the right there's a good deal of earth."""
    sable = s.person('sable', (-3.4, 0, -1.3), 12, 'happy')
    her = s.heroine((-.2, 0, .2), 6, 'happy')
    rowan = s.person('rowan', (3.3, 0, 1.3), -4, 'shy')
    ground = g.floor(rowan)
    for who, high in ((sable, 4.7), (her, 3.8), (rowan, 3.4)): sits(who, high, 90)
    for who in (sable, her, rowan): who.spine(bow=5)
    regard_each_other(her, rowan, (-22, 16), (-4, 4), times=4)
    regards(sable, her, -30, 4, -6)
    near(s, 118, 570, x=790, rise=11)
    rests(sable, 'L', 'R')
    rests(her, 'L', 'R')                                                            # on the step
    foot = rowan.at['root'] * (1, 0, 1) + (-.2, ground, 4.)                          # he has a broom
    way = unit(rowan.at['spine01'] + rowan.R['root'] @ np.array([.35, .6, 2.]) - foot)
    F = frame(-way, (0, 0, 1))
    s.add(*holding.broom(foot + way * 3.7, np.stack([np.cross(F[:, 0], F[:, 1]), F[:, 0], F[:, 1]], 1)))
    for side, high in (('R', 7.1), ('L', 8.1)):
        at = foot + way * high
        g.grip(rowan, side, g.Rod(at + way, at - way, .07), at, (-.7 if side == 'R' else .7, 0, .7), wish=(.6, -1, -.1))
    lit(s, (-.1, .65, .75), (1.5, 1.12, .8), (.7, .5, -.5), (1.1, .8, 1.9), (.4, .34, .5), seen=True)


@scene('sewing/noon')
def noon(s):
    """They see velvet, and a hole."""
    duke = s.person('duke', (3.3, 0, -.9), -40, 'happy')
    her = s.heroine((-3.1, 0, -.2), 46, 'surprised')
    rowan = s.person('rowan', (-.6, .4, -4.), 12, 'surprised')
    regard_each_other(her, duke, (-44, 20), (4, 4), times=4)
    regards(rowan, duke, -14, 4)
    near(s, 118, 520, her, duke, x=800, rise=16)
    at = np.array([-.1, 1.6, 2.1])
    s.add(props.box(at - (0, 5.1, 0), UP, (3.9, 10, 3.1), '#6a3a5e', soft=.1, sheen=.3), props.box(at - (0, .25, 0), UP, (4.2, .4, 3.4), '#d8a048', p.METAL, soft=.08, shine=.5))
    for x, z, w, d in ((-1.5, 0, .2, 2.6), (1.5, 0, .2, 2.6), (0, -1.2, 3.2, .2), (0, 1.2, 3.2, .2)): s.add(props.box(at + (x, .5, z), UP, (w, 1., d), '#2c4c9c', soft=.05, shine=.25, grain=16))
    a, r = np.meshgrid(np.linspace(0, 2 * np.pi, 121), np.linspace(0, 1, 90), indexing='ij')
    edge = np.minimum(1.4 / np.maximum(np.abs(np.cos(a)), 1e-6), 1.1 / np.maximum(np.abs(np.sin(a)), 1e-6))               # a cushion as wide as the box, with a round hollow in it
    far = r * edge
    deep = .92 - .5 / (1 + np.exp((far - .82) / .05)) + .05 * np.exp(-((far - .98) / .1) ** 2)
    pad = p.Mesh(np.stack([far * np.cos(a), deep, far * np.sin(a)], -1).reshape(-1, 3) + at, props.grid(121, 90, False), '#b02a54', p.CLOTH, 'props', sheen=.7)
    s.add(props.outward(pad, at - (0, 9, 0)))
    F = turn((1, 0, 0), 74)
    lid = at + (0, 2., -1.55)
    s.add(props.box(lid, F, (3.3, .3, 2.7), '#34589f', soft=.08, shine=.25, grain=16), props.box(lid + F[:, 1] * .17, F, (3., .1, 2.4), '#b03058', soft=.05, sheen=.6))
    top, way = lid + F @ np.array([.85, 0, -1.35]), unit((-.35, -.05, .9))
    g.arm(duke, 'R', top - way * 1.0 + (0, .34, 0), way, (0, 1, .1), (.9, -1, 0))                  # he has thrown it open
    g.settle(duke, 'R', holding.Board(lid, F, (3.3, .3, 2.7)), (85, 70, 40), spread=0, thumb=(95, 10, 10, 25))
    rests(duke, 'L')
    rests(rowan, 'L', 'R')
    rests(her, 'L')
    stances.act(her, 'R', 'mouth')
    lit(s, (-.1, .65, .75), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/receipt')
def receipt(s):
    """It's under the fold."""
    her = s.heroine((-1.6, 0, .5), 24, 'neutral')
    sable = s.person('sable', (2.2, 0, -.3), -36, 'happy')
    sable.spine(bow=7)
    her.spine(bow=3)
    near(s, 146, 560, x=780)
    F = frame((1, 0, -.25), (.1, 1, .55))
    at = spot(s, 640, 1010, 2.4)
    regards(her, at, 2, 4, -19)
    regards(sable, her, 18, 6)
    s.add(*holding.letter(at, F, (1.7, 2.1), '#ecd6a8', '#5a3a24'))
    for side, m in (('R', -1), ('L', 1)): holds(her, side, at + F[:, 0] * .82 * m - F[:, 1] * .5, (-.45 * m, .8, .2), (.4 * m, -.2, .85))
    rests(sable, 'L', 'R')
    lit(s, (-.1, .65, .75), (1.4, 1.1, .84), (.75, .4, -.5), (1.1, .8, 1.9), (.4, .36, .54), seen=True)


@scene('sewing/bell')
def bell(s):
    """The bell rings. It's somebody you don't know."""
    her = s.heroine((-.5, 0, 0), 16, 'happy')
    sits(her, 4.6, 90)
    her.spine(bow=5, lean=-2)
    near(s, 166, 520, x=770)
    g.look(her, 14, 2, 7)
    her.gaze = (9, 3)
    on = robe(s, her, '#2f6c9c', sheen=.5)
    R = her.R['root']
    lies(her, 'L', on(.9, 2.5, .1), R @ (-.7, -.1, .7), (0, 1, 0), (.8, -1, -.1))
    needle, seam = her.at['spine02'] + R @ np.array([-1.1, .9, 3.1]), on(.1, 2.6, .05)
    t = np.linspace(0, 1, 40)[:, None]
    s.add(props.tube([needle - (.12, .3, 0), needle + (.16, .55, 0)], .026, '#f4f0fa', p.WET, shine=.9),
          props.tube(needle + (.15, .5, 0) + t * (seam - needle - (.15, .5, 0)) - (0, 1.1, 0) * t * (1 - t) + (.25, 0, .2) * np.sin(t * np.pi), .02, '#f0c050', p.WET, shine=.5))
    holds(her, 'R', needle, R @ (.5, .5, .5), R @ (-.5, .1, .85), (.8, -1, 0))
    lit(s, (.4, .65, .6), (1.5, 1.16, .84), (-.7, .45, -.5), (1.3, .9, 1.2), (.42, .36, .46), seen=True)


# ---- Saffron & Smoke

@scene('tape/stove')
def stove(s):
    """He hums. She has her half of the stove, and looks at his."""
    her = s.heroine((-2.6, 0, .2), 44, 'shy')
    him = s.person('idris', (2.5, 0, -.2), -40, 'happy')
    him.spine(bow=9)
    her.spine(bow=4)
    regard_each_other(her, him, (-18, 20), (4, 4), times=4)
    near(s, 136, 540, x=750)
    s.add(props.box((0, 1.6, 3.4), UP, (24, .5, 5), '#5a5e72', p.METAL, soft=.1, shine=.35, gloss=14), props.box((0, -3.4, 3.4), UP, (24, 9.6, 4.4), '#2c5560', soft=.1))
    pan = np.array([1.5, 1.95, 3.])
    s.add(props.lathe([(.02, 0), (1.1, 0), (1.3, .75), (1.25, .77), (1.05, .1), (.02, .08)], (pan, UP), '#c8703c', p.METAL, shine=.6), props.lathe([(.02, .4), (1.15, .4)], (pan, UP), '#e8961c', p.WET, shine=.8, gloss=50))
    F = frame((.3, 1, .1), (0, -.2, 1))[:, [2, 0, 1]]
    grip = pan + (.65, 1.9, 0)
    s.add(*holding.spoon(grip, -F))
    holds(him, 'L', grip, (-.8, -.3, .1), (.1, .5, .9))
    lies(him, 'R', (.05, 1.95, 2.4), (-.3, 0, 1), curl=.8)
    for side, x, z in (('R', -2.9, 3.2), ('L', -.95, 2.7)): lies(her, side, (x, 1.95, z), (.6, 0, .8))
    lit(s, (-.45, .7, .5), (1.45, 1.1, .78), (.7, .4, -.5), (1.9, 1.05, .5), (.4, .33, .4), seen=True)
