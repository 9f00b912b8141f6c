"""Talks of "The Winter Boat" and of "Encore": people who look at each other for many lines, over soup, a crate, a boat's oars, a score."""
import numpy as np
import paint as p
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import furniture, holding, props, wardrobe
from scenes.crumbs import signal
from scenes.moonclub import boards

UP = np.eye(3)


# ---- what talks have in common

def each_other(left, right, aside=13):
    """Two who look each other in the eyes, with their heads a little towards us."""
    regard_each_other(left, right, (-aside, aside))


def in_lap(who, *sides, part=.75, high=1.):
    """Hands that lie on their own thighs."""
    for side in sides:
        m = 1 if side == 'L' else -1
        lies(who, side, thigh(who, side, part) + (0, high, 0), who.R['root'] @ (-.35 * m, -.12, 1), (0, 1, 0), (.8, -1, -.1), 1.2)


def soup(s, who, at, size=.72):
    """A bowl in both hands: fingers go round it from below, and thumbs lie on its sides."""
    R = who.R['root']
    s.add(*furniture.bowl(at, size))
    full = g.Solid(props.lathe(np.array([(.01, 0), (.3, 0), (.55, .05), (.72, .22), (.87, .4), (1., .55), (1.05, .7), (1.1, .85), (1.12, .97), (.8, .97), (.4, .97), (.01, .97)]) * size, (np.asarray(at, float), UP), '#ffffff'))
    for side, m in (('L', 1), ('R', -1)): closes(who, side, full, at + R @ (.95 * size * m, .42 * size, 0), R @ (-.35 * m, -.1, 1), R @ (m, -.75, -.1), (.7, -1, -.1), (45, 45, 25))


# ---- Mooring Lights: over soup, beside the lamp

def by_lamp(s, key=(.1, .75, .6)):
    """The great lamp stands behind them."""
    lit(s, key, (1.35, 1.02, .72), (-.75, .4, -.5), (1.9, 1.3, .6), air=(.36, .32, .5), seen=True)


@scene('lighthouse/late')
def late(s):
    """He stands behind her chair, with soup, and she looks round at him. It has no C on its back."""
    her = s.heroine((-1.7, 0, .5), -54, 'happy')
    him = s.person('elias', (3.5, 0, -1.3), -50, 'shy')
    seat, F = her.at['root'] * (1, 0, 1) + (0, g.floor(her), 0), furniture.ahead(-54)
    sits(her, 4.6)
    her.spine(bow=-2, twist=24)
    him.spine(bow=8)
    regards(him, her, 13)
    regards(her, him, -66)
    s.add(*furniture.chair(seat + F @ np.array([.9, 0, 0]), F))
    soup(s, him, him.at['spine01'] + him.R['root'] @ (0, -1.3, 2.7))
    in_lap(her, 'L', 'R')
    s.view(at=(0, 0, 0) + (eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=108, place=(820, 540), rise=5)
    by_lamp(s)


def supper(s, hers, his, seat='#3a3054'):
    """Both on the step of the lamp, with their knees towards each other, and the third bowl between them."""
    her = s.heroine((-3.3, 0, 0), 50, hers)
    him = s.person('elias', (3.4, 0, -1.5), -40, his)
    ground = g.floor(him)
    for who in (her, him):
        sits(who, 3., 92, 74)
        who.spine(bow=12)
    each_other(her, him)
    step = ground + 2.9
    s.add(props.box((0, step - 1.5, -2.9), UP, (24, 3, 6), seat, p.WET, soft=.2, shine=.25, gloss=14))
    for who in (her, him): shoes(s, who)
    return her, him


@scene('lighthouse/soup')
def late_soup(s):
    her, him = supper(s, 'happy', 'neutral')
    for who in (her, him): soup(s, who, (thigh(who, 'L', .72) + thigh(who, 'R', .72)) / 2 + (0, 1.1, 0))
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=94, place=(805, 560), rise=6)
    by_lamp(s)


@scene('lighthouse/third')
def third(s):
    """On the floor, by the lamp: two bowls stand between them, and he has one too many."""
    her = s.heroine((-3.7, 0, 0), 26, 'sad')
    him = s.person('elias', (3.7, 0, 0), -24, 'sad')
    ground = g.floor(him)
    for who in (her, him):
        kneels(who)
        who.spine(bow=12)
    between = [np.array([x, ground, z]) for x, z in ((-.1, 5.1), (1.75, 4.9))]
    for at in between: s.add(*furniture.bowl(at, .8))
    soup(s, him, (thigh(him, 'L', .72) + thigh(him, 'R', .72)) / 2 + (0, 1.1, 0), .8)
    folds_hands(her, 1.2, .66)
    regards(her, between[1] + (1., 1., 0), -10)
    regards(him, between[0] + (.8, 0, 0), 10)
    s.add(*boards(ground, 12, -13, 18, color='#7a4a44'), props.box((0, ground - .7, -.5), UP, (36, .5, 25), '#1c1018'),
          props.lathe([(.01, 1.9), (5., 1.9), (5.2, 1.75), (5.2, 1.), (6.9, 1.), (7.1, .85), (7.1, 0)], ((0, ground, -11.), UP), '#5a3c5e', p.WET, shine=.3, gloss=16, sides=120))
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=92, place=(810, 350), rise=18)
    by_lamp(s)


# ---- a crate as long as a child's bed

def chest(at, wide=11., deep=4.6, high=5.4, wood='#a9743e'):
    """An open one; `at` is the middle of its mouth."""
    x, z, look = wide / 2, deep / 2, dict(kind=p.WET, soft=.06, shine=.15, gloss=12, grain=24)
    put = lambda q, size: props.box(np.asarray(at, float) + q, UP, size, wood, **look)
    out = [put((0, -high, 0), (wide, .2, deep))]
    for k in (-.17, -.5, -.83):
        for m in (-1, 1): out += [put((0, high * k, z * m), (wide, high / 3 - .06, .3)), put((x * m, high * k, 0), (.3, high / 3 - .06, deep))]
    return out


def parcel(at, F, size, paper='#b98a5a', string='#e8dcc4'):
    """Wrapped by someone who couldn't tie bows."""
    at = np.asarray(at, float)
    out = [props.box(at, F, size, paper, soft=.1, grain=30, shine=.1)]
    _, y, z = np.array(size) / 2 + .03
    out.append(props.tube([at + F @ np.array(q) for q in ((0, -y, -z), (0, y, -z), (0, y, z), (0, -y, z), (0, -y, -z))], .05, string))
    t = np.linspace(0, 2 * np.pi, 40)
    for m in (-1, 1):
        out += [props.tube([at + F @ np.array([m * .24 * (1 - np.cos(a)), y + .05 + .05 * (1 - np.cos(a)), .15 * np.sin(a) + .06 * m]) for a in t], .05, string),
                props.tube([at + F @ np.array([m * .42 * a, y + .06 * (1 - a), .1 + .42 * a]) for a in np.linspace(0, 1, 9)], .045, string)]
    return out


def presents(at, seed=2):
    rng, out = np.random.default_rng(seed), []
    for k in range(15):
        F = turn((0, 1, 0), rng.uniform(-24, 24) + 90 * (k % 3 == 0)) @ turn((0, 0, 1), rng.uniform(-8, 8))
        out += parcel(np.asarray(at, float) + (-4.6 + .66 * k, -1. - .3 * (k % 2), rng.uniform(-1.2, 1.2)), F, (rng.uniform(1.5, 2.4), .6, .75), ('#b98a5a', '#c9a070', '#a87a4c', '#e0cfae')[k % 4])
    return out


def over_crate(s, hers, his, bow=(16, 18)):
    """One at each end of it, in the light of a lantern; we are on its other side."""
    her = s.heroine((-3., 0, 0), 42, hers)
    him = s.person('elias', (3., 0, 0), -40, his)
    him.move = him.move - (0, .5, 0)
    for who, k in ((her, bow[0]), (him, bow[1])): who.spine(bow=k)
    rim = np.array([0, min(who.at['root'][1] for who in (her, him)) + 1.2, 4.3])
    s.add(*chest(rim), *presents(rim))
    return her, him, rim


@scene('boathouse/crate')
def crate(s):
    """Parcels: small, long, heavy for their size."""
    her, him, rim = over_crate(s, 'sad', 'sad')
    each_other(her, him)
    lies(her, 'R', rim + (-4.2, .12, -2.3), (.3, 0, 1), wish=(.8, -1, -.2))
    lies(her, 'L', rim + (-2., .12, -2.3), (.3, 0, 1), wish=(.8, -1, -.2))
    at = rim + (1.5, .6, -1.2)
    s.add(*parcel(at, turn((0, 1, 0), 12), (2.2, .62, .8), '#e0cfae'))
    for side, x in (('R', -.75), ('L', .85)): lies(him, side, at + (x, -.32, .1), (-.1, 0, 1), (0, -1, 0), (.7, -1, -.2), 1.1)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=98, place=(805, 510), rise=13)
    lit(s, (0, .1, .8), (1.3, .88, .55), (.7, .5, -.5), (.6, .7, 1.3), air=(.28, .26, .42), seen=True, lamps=[(rim + (0, 1.6, .3), (1.3, .8, .4), 4.)])


@scene('boathouse/last')
def last(s):
    """If he undoes that, there aren't any more."""
    her, him, rim = over_crate(s, 'shy', 'shy', (12, 10))
    each_other(her, him)
    at = him.at['spine01'] + him.R['root'] @ (0, -.7, 2.3)
    F = frame(him.R['root'] @ (1, 0, 0), him.R['root'] @ (0, .96, .25))
    s.add(*parcel(at, F, (2.5, 2., .5), '#efe6d6', '#b8434a'))
    for side, m in (('R', -1), ('L', 1)): lies(him, side, at + F[:, 0] * .8 * m + F[:, 2] * .28 - F[:, 1] * .2 * m, F @ (-m, .35, 0), F[:, 2], (.7, -1, -.2), .8)
    for side, x in (('R', -4.2), ('L', -2.3)): lies(her, side, rim + (x, .12, -2.3), (.3, 0, 1), wish=(.8, -1, -.2))
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=112, place=(805, 540), rise=4, turn=16)
    lit(s, (-.4, 0, .8), (1.3, .9, .56), (.7, .5, -.5), (.6, .7, 1.3), air=(.3, .28, .44), seen=True, lamps=[(rim + (-1, 1.6, .3), (1.2, .75, .4), 4.)])


@scene('boathouse/shoulder')
def shoulder(s):
    """He puts his forehead on her shoulder, and leaves it there. She smells of soup."""
    her = s.heroine((0, 0, 0), 10, 'sad', lids=1.)
    him = s.person('elias', (0, 0, 2), 196, 'sad', lids=1.)
    him.spine(bow=22)
    g.look(her, 4, 10, 10)
    g.look(him, 176, 44, 0)
    him.move = him.move + her.v[g.vertex('shoulder.R')] + (-.15, .3, .35) - him.v[g.FOREHEAD]
    him.bend()
    g.touch(her, 'L', him, 'shoulderblade.R', wish=(.5, -1, .2))
    g.touch(her, 'R', him, (.1, 3.6), (0, 1, 0))
    g.touch(him, 'R', her, (.3, 2., -.9), wish=(.1, -1, 0))
    g.touch(him, 'L', her, (-.6, 2.2, -.8), wish=(.2, -1, -.2))
    near(s, 178, 560, x=800)
    lit(s, (.55, .5, .7), (1.4, .98, .64), (.7, .5, -.5), (.6, .7, 1.3), air=(.34, .3, .46), seen=True)


@scene('quay/joint')
def joint(s):
    """He isn't reading the label. He's looking at the corners, and she knows that joint."""
    her = s.heroine((-2.4, 0, -1.6), 26, 'neutral')
    him = s.person('elias', (4.1, -4.6, .2), -62, 'sad')
    her.spine(bow=24)
    him.spine(bow=14)
    each_other(her, him)
    top = g.floor(her) + 8.
    low = dict(kind=p.WET, soft=.06, shine=.15, gloss=12, grain=24)
    s.add(props.box((-4.2, top - .2, 1.4), UP, (12.6, .4, 4.4), '#b98450', **low), *[props.box((-4.2, top - 1.3 - 1.75 * k, 1.4), UP, (12.2, 1.7, 4.), '#a9743e', **low) for k in range(5)])
    # His father cut them with one narrow pin, at the end.
    for k in range(7): s.add(props.box((1.5, top - .85 - 1.05 * k, 3.42), UP, (.8, .62 if k else .26, .06), '#d8a86a', p.WET, soft=.02))
    lies(him, 'L', (1.98, top - 1.6, 3.), (-.75, .5, .1), (.3, .2, 1), (.6, -1, 0), .5)
    rests(him, 'R')
    for side, x in (('R', -2.7), ('L', -.6)): lies(her, side, (x, top + .04, .3), (.3, 0, 1), wish=(.8, -1, -.2))
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=96, place=(805, 600), rise=6)
    lit(s, (-.3, .5, .8), (1.35, .98, .64), (.75, .4, -.5), (1.4, .95, .55), air=(.33, .32, .52), seen=True)


# ---- a green boat

def rowing(s, hers, his, bow=14):
    """He rows, and she sits in the stern, before him."""
    her = s.heroine((-3.5, 0, 0), 62, hers)
    him = s.person('elias_coat', (3.2, 0, -.2), -64, his)
    for who in (her, him): sits(who, 3., 88, 80)
    her.spine(bow=10)
    him.spine(bow=bow)
    return her, him, g.floor(him)


def boat(s):
    """Its side, before them."""
    s.add(*furniture.hull([spot(s, x, y, z) for x, y, z in ((-200, 1090, 2.6), (800, 1200, 3.6), (1800, 1090, 2.6))], [spot(s, x, 2100, 2.4) for x in (-200, 800, 1800)], (0, 0, 1.2)))


def by_fog(s):
    lit(s, (-.3, .8, .5), (.98, .96, 1.08), (.75, .4, -.5), (1.1, 1.05, 1.3), air=(.5, .48, .62), seen=True)


@scene('norrey/oars')
def oars(s):
    her, him, low = rowing(s, 'neutral', 'neutral')
    each_other(her, him)
    hands = him.at['spine01'] + him.R['root'] @ (0, -1., 4.)
    for side, m in (('L', 1), ('R', -1)):
        out = unit((.42, -.3, m))
        at = hands + him.R['root'] @ (1.0 * m, 0, 0)
        rod = g.Rod(at - out * 1., at + out, .16)
        g.grip(him, side, rod, at, (0, 1, .1), wish=(.8, -1, -.2))
        s.add(props.tube([at - out * k for k in (.82, .8, .74, -1, -14)], [.01, .12, .16, .17, .2], '#c99556', p.WET, shine=.25))
    in_lap(her, 'L')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=102, place=(805, 500), rise=8)
    rim = spot(s, 610, 1191, 3.6)
    g.grip(her, 'R', g.Rod(rim + (1, 0, 0), rim - (1, 0, 0), .3), rim, (0, .9, .4), wish=(.8, -1, -.3))
    boat(s)
    by_fog(s)


@scene('boathouse/slip')
def slip(s):
    """A printed form. He reads it past her shoulder."""
    her = s.heroine((-1.9, 0, .9), 24, 'sad')
    him = s.person('elias', (2.75, 0, -1.1), -40, 'sad')
    her.spine(bow=8)
    him.spine(bow=13, lean=4)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=104, place=(800, 520), rise=8)
    at = her.at['spine01'] + her.R['root'] @ (.2, -.5, 3.5)
    F = frame(her.R['root'] @ (1, 0, 0), (0, .75, .5))
    s.add(*props.paper(at, F, (2.1, 2.8)))
    for side, m in (('R', -1), ('L', 1)): holds(her, side, at + F[:, 0] * .95 * m - F[:, 1] * .8, F[:, 0] * -m * .5 + F[:, 1] * .8, F[:, 0] * m * .6 - F[:, 2] * .8, (.6, -1, 0))
    each_other(her, him, 15)
    g.touch(him, 'R', her, 'shoulderblade.L')
    rests(him, 'L')
    lit(s, (-.5, .1, .8), (1.35, .95, .6), (.7, .5, -.5), (.6, .7, 1.3), air=(.3, .28, .44), seen=True)


@scene('boathouse/lid')
def lid(s):
    """They can also not open it. They can be two people with a box."""
    her, him = supper(s, 'shy', 'sad', '#a9743e')
    top = her.at['upperleg01.L'][1] - 1.15                                                     # of the lid, whose edge he holds, and she has a hand on it
    for side, x, m in (('R', .5, 1), ('L', 4.7, -1)):
        edge = np.array([x, top - .3, -.2])
        g.grip(him, side, g.Rod(edge + (m, 0, 0), edge - (m, 0, 0), .3), edge, (0, 1, .3), wish=(.5, 0, -1))
    lies(her, 'L', (-1.1, top + .05, -1.1), (.8, 0, .5))
    in_lap(her, 'R', high=1.3)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=104, place=(770, 470), rise=8, turn=10)
    lit(s, (-.5, .5, .7), (1.4, .98, .64), (.7, .5, -.5), (.6, .7, 1.3), air=(.34, .3, .46), seen=True)


@scene('norrey/sees')
def stern(s):
    """She's had another coat of paint. They've both got their hands still."""
    her, him, low = rowing(s, 'sad', 'sad', 8)
    each_other(her, him)
    in_lap(her, 'L', 'R', part=.45)
    in_lap(him, 'L', 'R', part=.45)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=98, place=(800, 640), rise=3, turn=-9)
    boat(s)
    by_fog(s)


# ---- Norrey

@scene('norrey/tale')
def tale(s):
    """No one sits. Between them stands the chair, from which one sees nothing but Saltmere."""
    him = s.person('elias_coat', (-3., 0, -.5), 52, 'sad')
    her = s.heroine((3.1, 0, .2), -50, 'sad')
    him.spine(bow=14)
    her.spine(bow=6)
    each_other(him, her)
    low = g.floor(him)
    F = furniture.ahead(188)
    s.add(*furniture.chair(np.array([0, low, .3]), F, '#a8703e', 5., 4.6))
    back = low + 10.35
    lies(him, 'L', (-1.1, back - .4, 3.1), (1, -.1, .2), (0, 1, .1), (.6, -1, -.1), 1.6)
    lies(her, 'R', (1.9, back - .14, 3.35), (-1, -.1, .1), (0, 1, .1), (.6, -1, -.1), 1.6)
    rests(him, 'R')
    rests(her, 'L')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=92, place=(805, 470), rise=3)
    in_hut(s)


def in_hut(s, key=(-.7, .1, .6)): lit(s, key, (1.4, .95, .6), (.75, .45, -.5), (.5, .65, 1.3), air=(.36, .31, .46), seen=True)


@scene('norrey/frame')
def frame_of_door(s):
    """Joined with one narrow pin, at the end. Everyone on Norrey is looking at him."""
    him = s.person('elias_coat', (3.7, 0, -.3), -24, 'sad')
    her = s.heroine((-3.3, 0, .6), 40, 'shy')
    him.spine(bow=5)
    her.spine(bow=4)
    each_other(her, him)
    low = g.floor(him)
    wood = dict(kind=p.WET, soft=.07, grain=20, shine=.12)
    s.add(props.box((.2, low + 9, -1.3), UP, (1.8, 24, .8), '#a87040', **wood), props.box((6, low + 20.6, -1.3), UP, (15, 1.8, .85), '#b57c48', **wood))
    lies(him, 'R', (.2, low + 14.6, -.85), (-.5, 1, 0), (0, 0, 1), (.6, -1, -.3), .4)
    rests(him, 'L')
    rests(her, 'L', 'R')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=94, place=(805, 560), rise=-4, turn=6)
    lit(s, (-.5, .3, .8), (1.4, 1., .62), (.75, .4, -.5), (.6, .7, 1.4), air=(.34, .34, .56), seen=True)


@scene('norrey/marks')
def marks(s):
    """Every birthday. He guessed."""
    him = s.person('elias_coat', (-3.2, 0, .2), 46, 'sad')
    her = s.heroine((3.3, 0, .5), -48, 'shy')
    him.spine(bow=4)
    her.spine(bow=3)
    each_other(him, her)
    low = g.floor(him)
    s.add(props.box((.15, low + 10, -.9), UP, (3., 26, .7), '#b5793e', p.WET, soft=.08, grain=20, shine=.12))
    for k, high in enumerate((13.1, 13.6, 14.1, 14.75, 15.3, 15.9, 16.5, 17.0, 17.35, 17.6)):
        s.add(props.tube([(-.75 + .06 * (k % 3), low + high - 1, -.53), (-.05, low + high - 1.02, -.53)], .035, '#4a2c1e', p.PLAIN), props.tube([(.1, low + high - .96, -.53), (.22, low + high - .84, -.53), (.24, low + high - 1.1, -.53)], .025, '#4a2c1e', p.PLAIN))
    lies(him, 'L', (-.1, low + 11.9, -.5), (1, .3, -.1), (0, 0, 1), (.6, -1, 0), .4)
    tip = her.at['spine01'] + her.R['root'] @ (.4, -1.3, 2.9)
    holds(her, 'R', tip, (.3, .6, .5), (-.6, .1, .8), (.5, -1, 0))
    s.add(*props.pencil(tip + (-.25, .75, .2), tip + (.25, -.75, -.2), '#e2a53c'))
    rests(him, 'R')
    rests(her, 'L')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=96, place=(805, 530), rise=-2)
    in_hut(s, (.1, .55, .8))


def at_window(s, his, his_face, her_face):
    """We are outside, and look in."""
    her = s.heroine((-2.5, 0, -.2), 36, her_face)
    him = s.person(his, (2.5, 0, -.9), -38, his_face)
    her.spine(bow=9)
    him.spine(bow=11)
    each_other(her, him, 15)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=102, place=(805, 600))
    sill = spot(s, 800, 1190, 2.6)[1]
    s.add(props.box((0, sill - .25, 2.6), UP, (18, .5, 3.4), '#8a5434', p.WET, soft=.1, shine=.2, grain=20))
    for k in range(6): s.add(props.box((0, sill - 1.4 - 1.75 * k, 4.), UP, (18, 1.7, .5), '#7a3f34', soft=.08, grain=24))
    return her, him, sill


@scene('norrey/pane')
def pane(s):
    """Fourteen miles off the lamp stands still, and it's looking straight at them."""
    her, him, _ = at_window(s, 'elias_coat', 'sad', 'sad')
    rests(him, 'L', 'R')
    rests(her, 'R')
    g.arm(her, 'L', eyes(her) * (1, 1, 0) + (1.2, -3.5, 3.1), (.2, 1, 0), (0, 0, -1), (.5, -1, 0))                     # her palm is on the glass
    her.fingers('L', each=[(0, 6, 4)] * 4, thumb=(-10, 5, 5), spread=g._splay(2)).bend()
    lit(s, (0, .15, 1), (1.3, 1.15, .86), (.7, .4, -.5), (1.5, .85, .45), air=(.32, .3, .5), seen=True)


@scene('norrey/lamp')
def lamp(s):
    """It goes letter by letter."""
    her, him, sill = at_window(s, 'elias', 'neutral', 'neutral')
    at = np.array([.35, sill + 1.36 * .72, 2.9])
    things, handle = signal(at, frame((-.35, .03, 1), (0, 1, 0)))
    s.add(*things)
    round_thing(him, 'L', handle, .16, (-.8, -.1, .45), (.1, .75, .6), (.5, -1, .1))
    lies(him, 'R', (1.9, sill + .03, 2.5), (-.2, 0, 1), wish=(.8, -1, -.2), curl=.8)
    for side, x in (('R', -2.9), ('L', -1.5)): lies(her, side, (x, sill + .03, 2.7), (.3 if side == 'R' else -.3, 0, 1), wish=(.8, -1, -.2), curl=.8)
    lit(s, (-.2, 0, .9), (1.3, .95, .62), (.7, .4, -.5), (1.3, .8, .5), air=(.34, .3, .46), seen=True, lamps=[(at + (-.3, 1.2, 1.3), (1.5, 1., .5), 3.)])


@scene('norrey/block')
def block(s):
    """He'd have liked to find out at breakfast."""
    her = s.heroine((-3.2, 0, .6), 24, 'shy')
    him = s.person('elias_coat', (3.2, 0, -.9), -46, 'sad')
    low = g.floor(him)
    sits(her, 4.4)
    her.spine(bow=8, twist=12)
    him.spine(bow=14)
    each_other(her, him)
    top = him.at['root'] + him.R['root'] @ (0, 1.3, 3.2)
    foot = np.array([top[0] + .2, low + 4.2, top[2] + .2])
    axe(s, top, foot)
    way = unit(top - foot)
    for side, k in (('R', .95), ('L', .3)): g.grip(him, side, g.Rod(top, foot, .16), top - way * k, him.R['root'] @ ((-.8 if side == 'R' else .8), .1, .6), wish=(.7, -1, -.2))
    lies(her, 'L', (lap(her, 'L', .6) + lap(her, 'R', .6)) / 2 + (0, .1, 0), her.R['root'] @ (-1, -.1, .35), curl=1.1)
    g.touch(her, 'R', her, 'handback.L', her.R['root'] @ (.9, 0, .4))
    for x, y, z, r in ((-3.2, low + 3., .2, 1.35), (-4.7, low + .9, .2, 1.3), (-1.9, low + .9, .2, 1.3), (-6.2, low + 2.9, .1, 1.2)): log(s, (x, y, z), r)
    s.add(props.lathe([(.01, 0), (1.9, 0), (1.95, -.3), (2.1, -4.4)], (foot, UP), '#b98a56', p.WET, grain=24))
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=88, place=(805, 600), rise=6)
    lit(s, (-.5, .6, .6), (1.3, 1.18, 1.), (.75, .4, -.5), (.95, 1.05, 1.35), air=(.56, .56, .72), seen=True)


def log(s, at, r, long=5.):
    t = np.linspace(0, 1, 2)
    s.add(props.lathe([(.01, long / 2), (r * .92, long / 2), (r, long / 2 - .1), (r, -long / 2), (.01, -long / 2)], (np.asarray(at, float), UP[:, [0, 2, 1]] * (1, 1, -1)), '#8a5e3c', p.CLOTH, grain=30))


def axe(s, top, foot):
    d = unit(foot - top)
    s.add(props.tube([top, top + (foot - top) * .5, foot], [.17, .15, .17], '#c99a5e', p.WET, shine=.25))
    F = frame((-1, 0, .25), -d)
    s.add(props.box(foot - d * .35 + F[:, 0] * .5, F, (2., 1.1, .3), '#8d8fa2', p.METAL, soft=.12))


@scene('norrey/hours')
def hours(s):
    """At two in the morning, from inside. The lamp looks out to sea."""
    her = s.heroine((-2.9, 0, .2), 40, 'shy')
    him = s.person('elias', (2.7, 0, -.6), -30, 'shy')
    low = g.floor(him)
    for who in (her, him):
        sits(who, 4.4)
        who.spine(bow=14)
    her.spine(bow=6, lean=-7)
    each_other(her, him)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=114, place=(805, 560), rise=9)
    top = low + 7.7
    s.add(*props.table(top, 6.6, 1.2, '#8a5434', 26))
    at = np.array([.1, top + 1.36 * .72, 3.4])
    things, handle = signal(at, frame((1, .03, .05), (0, 1, 0)))
    s.add(*things, *props.paper((-2., top + .03, 4.3), frame((1, 0, .25), (.25, 0, -1)), (1.7, 2.3)))
    round_thing(him, 'R', handle, .16, (-.4, -.35, .85), (.1, 1, .4), (.5, -1, .1))
    points(her, 'R', (-2.2, top + .06, 4.2), (.75, -.4, .4), (-.1, 1, .1), (.6, -1, -.1))
    in_lap(him, 'L')
    in_lap(her, 'L')
    lit(s, (-.5, .4, .8), (1.15, .82, .55), (.7, .4, -.5), (1.2, .8, .6), air=(.34, .29, .45), seen=True, lamps=[(at + (0, 1.5, .6), (1.2, .8, .4), 3.)])


def cover(x, top, low, wide, color, seed=0):
    """A blanket over somebody who lies there, from their collar down."""
    u, v = np.meshgrid(np.linspace(-1, 1, 260), np.linspace(0, 1, 360), indexing='ij')
    fold = .1 * np.sin(v * 31 + 3 * np.sin(u * 4 + seed)) + .07 * np.sin(u * 17 + v * 9 + seed)
    z = 2.5 * np.exp(-(u * 1.05) ** 4) - .5 + fold - .25 * (v < .01)
    y = top - v * (top - low) - .5 * u ** 2 * (1 - v) + .12 * np.sin(u * 7 + seed) * (1 - v)
    check = (np.abs((u * wide / 2) % 1.6 - .8) < .22) * .25 + (np.abs(y % 1.6 - .8) < .22) * .25
    m = p.Mesh(np.stack([x + u * wide / 2, y, z], -1).reshape(-1, 3), props.grid(260, 360, False), (p.linear(color) * (1 - check[..., None])).reshape(-1, 3), p.CLOTH, 'props', sheen=.4, grain=24)
    if m.normals[:, 2].mean() < 0: m.f = m.f[:, ::-1]
    return m


def only_above(human, low):
    """Of somebody under a blanket nothing further down is there, so that none of it comes through."""
    def seated(meshes):
        parts = [(m, (m.v[:, 1] > low)[m.f].all(1)) for m in meshes]
        return [wardrobe.some(m, part, m.layer) for m, part in parts if part.any()]
    human.seated = seated


@scene('norrey/blanket')
def blanket(s):
    """From above: two beds, and between them a blanket with a hole in it."""
    her = s.heroine((-3.1, 0, 0), 10, 'shy')
    him = s.person('elias', (3.1, 0, 0), -10, 'sad')
    him.move = him.move + (0, her.at['head'][1] - him.at['head'][1] - .5, 0)
    each_other(her, him, 18)
    for who in (her, him):
        rests(who, 'L', 'R')
        only_above(who, who.at['neck01'][1] - 3)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=104, place=(805, 600))
    mid = eyes(her)[1]
    for who, x, tone, seed in ((her, -3.3, '#4f7a86', 1), (him, 3.3, '#6d7a4e', 4)):
        s.add(props.box((x, mid - 6, -2.2), UP, (5.9, 26, .8), '#cfc6d6', soft=.3, grain=20), props.box((x, mid + .3, -1.35), turn((0, 0, 1), 3 * np.sign(x)), (5., 3.9, 1.3), '#e9e2ee', soft=.62, grain=20), cover(x, who.at['neck01'][1] - .25, mid - 18, 5.8, tone, seed))
    # It hangs over a line between them. From above one sees only its edge, and where the hole is.
    s.add(props.tube([(0, mid - 20, 1.6), (0, mid + 14, 1.6)], .07, '#d8c49a'))
    for low, high in ((mid - 20, mid - 1.5), (mid + 1.8, mid + 14)):
        y = np.linspace(low, high, 500)
        check = np.where((y % 1.5 < .6)[:, None], p.linear('#6a3440'), np.where((np.abs(y % 1.5 - 1.05) < .06)[:, None], p.linear('#d8b48a'), p.linear('#9a5a58')))
        s.add(furniture.band(np.stack([.045 * np.sin(y * 2.3), y, 0 * y + 1.5], 1), (1, 0, 0), .3, .5, np.repeat(check, 28, 0)))
    lit(s, (-.5, .4, .75), (1.1, .78, .56), (.7, .4, -.5), (.5, .6, 1.3), air=(.3, .29, .48), seen=True)


@scene('norrey/halfway')
def halfway(s):
    """He looks at what he's got in his hands. You could keep it up for years."""
    him = s.person('elias_coat', (-2.5, 0, .4), 26, 'shy')
    her = s.heroine((2.9, 0, -.6), -40, 'shy')
    low = g.floor(him)
    sits(him, 4.6)
    him.spine(bow=9)
    her.spine(bow=10)
    each_other(him, her)
    top, way = him.at['spine01'] + him.R['root'] @ (.2, -.1, 3.3), him.R['root'] @ unit((0, -1, .42))
    for side, k in (('L', -.1), ('R', 1.1)): g.grip(him, side, g.Rod(top - way * 4, top + way * 4, .17), top + way * k, (.1, 0, 1), wish=(.8, -1, -.2))
    s.add(props.tube([top - way * 2.2, top + way * 12], .17, '#c99556', p.WET, shine=.25), props.lathe([(.01, 0), (1.5, 0), (1.6, -.2), (1.5, -9)], ((him.at['root'] * (1, 0, 1)) + (0, low + 4.5, 0), UP), '#6a4a3a', p.WET, shine=.2, grain=20))
    hand = her.at['spine01'] + her.R['root'] @ (1.3, -1.3, 3.)
    across = her.R['root'] @ (1, 0, 0)
    g.grip(her, 'L', g.Rod(hand - across, hand + across, .06), hand, (0, 1, .3), wish=(.8, -1, -.2))
    s.add(*holding.lantern(hand, frame((1, 0, 0), (0, 0, 1))))
    rests(her, 'R')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=92, place=(805, 600), rise=4)
    lit(s, (.1, -.1, .9), (1.2, .85, .5), (-.7, .5, -.5), (.6, .7, 1.4), air=(.34, .35, .6), seen=True, lamps=[(hand + (0, -1., .8), (2.2, 1.35, .6), 4.)])


# ---- a father and a son, and the keeper

def fathers(s, his, x=2.7, feelings=('shy', 'shy', 'shy'), facing=50):
    """Tomas, who faces his son; she's between them, a little further back."""
    old = s.person('tomas', (-x, 0, 0), facing, feelings[0])
    son = s.person(his, (x, 0, -.1), -facing, feelings[1])
    her = s.heroine((.1, 0, -3.), -10, feelings[2])
    return old, son, her


@scene('norrey/father')
def father(s):
    """He's tall. They always said yes, when he asked."""
    old, son, her = fathers(s, 'elias_coat', 3.)
    for who, x in ((old, -.9), (son, -1.4), (her, 4.55)): who.move = who.move + (x, 0, 0)
    her.rotate('root', (0, 1, 0), -30)
    old.spine(bow=8)
    son.spine(bow=6)
    her.spine(bow=4)
    each_other(old, son)
    regards(her, old, 8)
    g.arm(old, 'R', old.at['upperarm01.R'] + (2.5, -2., 1.), (1, .15, .1), (0, .15, 1), (.2, -1, -.4))           # held out, as to a gentleman
    g.relaxed(old, 'R', .9, 1, thumb=(-6, 8, 6))
    rests(old, 'L')
    rests(son, 'L', 'R')
    rests(her, 'L', 'R')
    for who in (old, son, her): who.wind = np.array([.6, .1, -.5])
    s.view(at=eyes(son) * (1, 1, 0), scale=104, place=(890, 540))
    lit(s, (.15, .75, .75), (1.45, 1.2, .92), (.8, .4, -.5), (.8, .9, 1.3), air=(.5, .48, .64), seen=True)


@scene('caperoad/rose')
def rose(s):
    """He went against the grain. He was eleven."""
    old, son, her = fathers(s, 'elias_coat', 3.5)
    old.spine(bow=12)
    son.spine(bow=9)
    s.view(at=(eyes(old) + eyes(son)) / 2 * (1, 1, 0), scale=94, place=(805, 540), rise=6)
    each_other(old, son)
    regards(her, son, -8)
    at = old.at['spine01'] + old.R['root'] @ (-.5, -.5, 3.2)
    s.add(*holding.rose(at, frame((1, .1, 0), (0, 1, .25))))
    holds(old, 'R', at + (0, -1.1, 0), (.5, .5, .3), (-.5, .1, .8), (.6, -1, 0))
    lies(old, 'L', at + (.35, -1.9, -.1), (-.7, .1, .5), (.2, -1, .3), (.6, -1, 0), 2.)
    rests(son, 'L', 'R')
    rests(her, 'L', 'R')
    lit(s, (.1, .75, .75), (1.25, 1.1, .82), (-.75, .4, -.5), (1.1, .9, .7), air=(.3, .3, .5), seen=True)


@scene('cottage/raisins')
def raisins(s):
    """Over the rolls. He's allowed the ones with raisins now."""
    old, son, her = fathers(s, 'elias', 3.4, ('shy', 'sad', 'shy'), 46)
    low = g.floor(old)
    for who in (old, son, her):
        sits(who, 4.4)
        who.spine(bow=9)
    each_other(old, son)
    regards(her, old, 8)
    top = low + 7.6
    s.view(at=(eyes(old) + eyes(son)) / 2 * (1, 1, 0), scale=94, place=(805, 560), rise=10)
    s.add(*props.table(top, 7., .9, '#9a5f3c', 26))
    for x, z in ((.1, 3.5), (.5, 4.3)): s.add(*holding.bun(np.array([x, top + .3, z]), UP))
    his = np.array([-1.9, top + .75, 3.4])
    s.add(*holding.bun(his, UP))
    round_thing(old, 'R', his, .42, (.8, .1, .5), (-.5, -.2, .8), (.7, -1, 0))
    rests(old, 'L')
    for who in (son, her): rests(who, 'L', 'R')
    in_hut(s, (.1, .6, .8))


# ---- Encore

def on_stage(s): lit(s, (-.3, .85, .5), (1.6, 1.26, .92), (.8, .35, -.5), (1., .7, 1.5), air=(.34, .29, .45), seen=True)


def stool(s, who, seat):
    """With a red cushion, as pianists have them."""
    F, at = who.R['root'], who.at['root'] * (1, 0, 1)
    wood = dict(kind=p.WET, soft=.08, shine=.4)
    s.add(props.box(at + (0, seat - .35, 0) + F @ (0, 0, .5), F, (4.4, .7, 3.4), '#a8323c', soft=.3, sheen=.4), props.box(at + (0, seat - .95, 0) + F @ (0, 0, .5), F, (4.3, .5, 3.3), '#241c26', **wood))
    for x in (-1.9, 1.9):
        for z in (-.9, 1.9): s.add(props.box(at + (0, seat - 3.2, 0) + F @ (x, 0, z), F, (.4, 4.6, .4), '#241c26', **wood))


def at_piano(s, hers, his):
    """She on the piano's stool, he on the page-turner's."""
    her = s.heroine((-3., 0, .5), 50, hers)
    theo = s.person('theo', (3., 0, -.9), -40, his)
    seat = g.floor(theo) + 4.5
    for who in (her, theo):
        sits(who, 4.6)
        who.spine(bow=9)
        stool(s, who, seat)
        shoes(s, who)
    for who, other, aside in ((her, theo, -16), (theo, her, 20), (her, theo, -16)): regards(who, other, aside)          # his hair hangs into his eyes
    return her, theo


@scene('stage/bench')
def bench(s):
    """They could just turn the pages."""
    her, theo = at_piano(s, 'neutral', 'shy')
    at = (thigh(theo, 'L', .6) + thigh(theo, 'R', .6)) / 2 + (0, 1.25, 0)
    R = theo.R['root']
    at = at + R @ (0, .35, .3)
    F = np.stack([-R[:, 0], R[:, 2], R[:, 1]], 1)
    s.add(*holding.book(at, F, (3.8, 2.6), '#6a4a5a', '#4a3040', .12, 8))
    for side in 'RL': holding.holds(theo, side, at + F[:, 2] * .2, F, (3.8, 2.6, .2))
    corner = at + F @ np.array([1.75, 1.15, .4])
    holds(her, 'L', corner, (1, -.4, .1), (-.2, .8, .6))
    in_lap(her, 'R', high=1.3)
    s.view(at=(eyes(her) + eyes(theo)) / 2 * (1, 1, 0), scale=104, place=(800, 520), rise=12, turn=-6)
    on_stage(s)


@scene('stage/score')
def score(s):
    """It's her copy, from that night."""
    her, theo = at_piano(s, 'sad', 'sad')
    at = (thigh(her, 'L', .6) + thigh(her, 'R', .6)) / 2 + (0, 1.15, 0)
    R = her.R['root']
    F = np.stack([R[:, 0], -R[:, 2], R[:, 1]], 1)
    s.add(*holding.book(at, F, (4., 2.6), '#6a4a5a', '#4a3040', .12, 8))
    for side, m in (('R', -1), ('L', 1)): lies(her, side, at + R @ (1.6 * m, .12, -.2), R @ (-.3 * m, 0, 1), (0, 1, 0), (.8, -1, -.1), .8)
    in_lap(theo, 'L', 'R')
    s.view(at=(eyes(her) + eyes(theo)) / 2 * (1, 1, 0), scale=102, place=(800, 520), rise=12, turn=-20)
    on_stage(s)


@scene('stage/posters')
def posters(s):
    """There she is! Her insomnia!"""
    viv = s.person('vivienne', (2.5, 0, 0), -48, 'happy')
    her = s.heroine((-2.5, 0, .2), 50, 'shy')
    viv.spine(bow=8)
    her.spine(bow=2)
    each_other(her, viv)
    for side, its in (('L', 'R'), ('R', 'L')): g.touch(viv, side, her, 'shoulder.' + its, wish=(.6, -1, .1))
    rests(her, 'L', 'R')
    s.view(at=(eyes(her) + eyes(viv)) / 2 * (1, 1, 0), scale=104, place=(800, 560), rise=2, turn=-8)
    on_stage(s)


# ---- on the quay

@scene('quay/captain')
def captain(s):
    """Which of them? They've got their first coffee since Tuesday, and look at each other over it."""
    her = s.heroine((-2.9, 0, 0), 38, 'shy')
    him = s.person('elias', (2.9, 0, -.2), -38, 'shy')
    her.spine(bow=3)
    him.spine(bow=5)
    each_other(her, him)
    for who, side, idle, m in ((her, 'R', 'L', 1), (him, 'L', 'R', -1)):
        at = who.at['spine01'] + who.R['root'] @ (-.1 * m, -.6, 3.)
        g.grip(who, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .43), at, who.R['root'] @ (-m, 0, .45), wish=(.5, -1, 0))
        s.add(*holding.mug(at + (0, .12, 0), frame((m, 0, .5), (0, 1, 0)), '#3f7f8c' if m > 0 else '#b8602f'))
        rests(who, idle)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=106, place=(800, 560), rise=3)
    lit(s, (-.5, .3, .8), (1.3, .95, .62), (.75, .4, -.5), (1.5, 1., .55), air=(.32, .31, .5), seen=True)


@scene('saltmere/nails')
def nails(s):
    """On the edge of the quay, with their feet over the water. He doesn't know what one takes."""
    s.is_from_behind = True
    her = s.heroine((-2.6, 0, 0), 158, 'neutral')
    him = s.person('elias_coat', (2.6, 0, 0), -158, 'sad')
    top = g.floor(him) + 4.2
    for who in (her, him): sits(who, 4.4)
    her.spine(bow=8, twist=-14)
    him.spine(bow=10, twist=14)
    g.look(her, 85, 0, 0)
    g.look(him, -85, 4, 0)
    in_lap(her, 'L', 'R')
    in_lap(him, 'L', 'R')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=96, place=(805, 560), rise=8)
    s.add(props.box((0, top - 2, 3.2), UP, (30, 4, 7), '#b9a99c', p.WET, soft=.15, grain=30))
    # Two oars, a sail, and a jar of nails.
    x = np.linspace(-7.2, 7.2, 160)
    sail = props.tube(np.c_[x, top + 1.35 + .08 * np.sin(x * 2.1), 4.6 + 0 * x], 1.35 + .1 * np.sin(x * 3.3) - .45 * np.exp(-((np.abs(x) - 4) / .35) ** 2), '#e6dcc8', sides=60, grain=24)
    s.add(sail, *[props.tube([(k + .1 * np.cos(a), top + 1.35 + .98 * np.sin(a), 4.6 + .98 * np.cos(a)) for a in np.linspace(0, 6.3, 50)], .13, '#b98f5c') for k in (-4, 4)])
    for k in (0, 1): s.add(props.tube([(-9, top + 2.95 + .1 * k, 4.2 + .7 * k), (9, top + 2.85 - .1 * k, 4.5 + .5 * k)], .17, '#c99556', p.WET, shine=.25))
    jar = np.array([-.1, top + 3.05, 4.35])
    s.add(props.lathe([(.01, 0), (.66, 0), (.7, .1), (.7, 1.25), (.55, 1.4), (.55, 1.5), (.01, 1.5)], (jar, UP), '#8f95a4', p.METAL, shine=.8), props.lathe([(.01, 1.78), (.6, 1.78), (.62, 1.5), (.01, 1.5)], (jar, UP), '#b8433a', p.WET, shine=.5))
    lit(s, (.5, .7, -.2), (1.5, 1.2, .85), (-.75, .4, -.5), (1., 1., 1.1), air=(.6, .58, .68), seen=True)
