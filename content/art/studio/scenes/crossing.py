"""The first evening in "Mooring Lights" from so near that one thing fills the picture."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
from paint import METAL, PLAIN, WET, Mesh, linear
from scenes.arrivals import UP, by_lamps, forearm, lists, on_quay, planes, rail
from scenes.crumbs import curve
from scenes.firstnight import kettle
from scenes.kindling import townsfolk
from scenes.moonclub import alone
from scenes.quays import rowboat, sheep
import costumes, crowds, furniture, holding, props


def large_key(at, F, size=1.5):
    """It's heavier than a key needs to be. `at` is the middle of its ring, `F` has where its bit looks, and where it points."""
    out = holding.key(np.zeros(3), np.eye(3))
    for m in out: m.v, m._n = m.v * size @ F.T + at, None
    return out


def own_arm(s, side='R', x=0., z=5.6, y=0.):
    """The heroine where we are: of her one sees only an arm, as she does."""
    her = slender_heroine(s, (x, 0, z), 180)
    her.move = her.move + (0, y, 0)
    her.bend()
    alone(s, her, g.ARM[side])
    return her


@scene('ferry/fist')
def fist(s):
    """He looks at her fist, and at the bit of brass that sticks out of it."""
    him = s.person('elias_rolled', (-.9, 0, -2.6), 8, 'surprised')
    her = s.heroine((1.6, 0, 5.), 180)
    her.move = her.move - (0, 2.8, 0)
    her.bend()
    alone(s, her, g.ARM['R'])
    him.spine(bow=8)
    rests(him, 'L', 'R')
    at, along, back = np.array([.55, 5.1, 1.8]), unit((.1, .9, -.4)), unit((.3, .45, .85))
    g.arm(her, 'R', at - along * .9, along, back, (1, -.5, -.1))
    her.fingers('R', each=[(64, 88, 36), (64, 88, 36), (66, 86, 34), (66, 84, 32)], thumb=(30, 40, 40, -26, 0), spread=g._splay(-2)).bend()
    way = unit(np.cross(back, along))
    at = (her.at['finger2-1.R'] + her.at['finger2-3.R']) / 2                                 # her forefinger is round it there
    K = frame(way, (0, 0, 1))[:, [2, 0, 1]]
    s.add(*large_key(at - way * .75, K, 1.25)[3:], props.tube([at + way * k for k in (0, .4, .7, .73)], [.065, .065, .065, .04], '#c79a4c', METAL, shine=.8, gloss=35))          # only what sticks out is there
    regards(him, at, -7, 0, -9)
    him.looks_up, him.minds = True, at
    no_scarf(her)
    s.view(at=at, scale=255, place=(950, 1085), rise=4)                                    # her sleeve ends below
    by_lamps(s)


@scene('crowd/jar')
def jar(s):
    """It came in a jam jar. He looks at it a little longer than one looks at a key."""
    corvin = s.person('corvin', (1.2, 0, -2.2), -30)
    her = own_arm(s, 'L', -2.7, 3.8, -2.2)
    corvin.spine(bow=13, lean=-3)
    at, way = np.array([-.55, 5.1, 1.8]), unit((.16, 1, .06))
    s.view(at=at, scale=265, place=(600, 1040), rise=3)
    K = frame(way, (0, 0, 1))[:, [2, 0, 1]]
    ring = at - way * .63
    s.add(*large_key(ring, K, 1.5))
    holds(her, 'L', ring - way * .3 - K[:, 0] * .05, (.75, .62, -.2), (-.5, .3, .8), (1, -.5, -.1))
    her.pinched = {}
    no_scarf(her)
    corvin.move = corvin.move + spot(s, 1075, 480, -2.2) - eyes(corvin)
    corvin.bend()
    rests(corvin, 'R')
    regards(corvin, at + way * .5, 8, 0, -8)
    corvin.minds = at
    hand, up = spot(s, 1255, 1010, .4), unit((.04, 1, -.03))
    g.grip(corvin, 'L', g.Rod(hand + up, hand - up, .11), hand, (.7, 0, .7), wish=(.5, -1, -.3))
    s.add(props.tube([hand - up * 1.1, hand + up * 9], .1, '#5a4a58', METAL, shine=.5), props.tube([hand - up * 1.1 + (.35 * np.cos(a) - .35, -.35 * np.sin(a), 0) for a in np.linspace(0, np.pi, 20)], .14, '#8a5432', WET, shine=.4))
    on_quay(s)


@scene('ferry/named')
def named(s):
    """He writes it down, and she goes on chewing. She has the label off the suitcase in her mouth."""
    purser = s.person('purser', (2.3, 0, -1.2), -30, 'neutral')
    ground = g.floor(purser)
    kneels(purser, 1.3)
    purser.spine(bow=5, lean=-3)
    s.add(*lists(purser, high=-.2))
    animal, on = sheep((-5.2, ground, .3), furniture.ahead(62), (4.1, 6.2, .3), furniture.ahead(22) @ turn((0, 0, 1), 4))
    s.add(*animal)
    lip, L = on(1.42, -.56, .1), turn((0, 1, 0), 10) @ turn((0, 0, 1), -16)
    def words(pen, w, tall):
        pen.rectangle([(w * .08, tall * .06), (w * .92, tall * .94)], outline='#a8423a', width=int(w * .03))
        holding.handwriting(pen, w, tall, top=.2, bottom=.85, lines=3, left=.2, right=.8, seed=4)
    s.add(*holding.leaf(lip + L @ np.array([.1, -.42, .05]), L, (1.25, .9), holding.picture((1.25, .9), words, '#f2e2bc'), .04))
    regards(purser, on(.8, .4), 18, 4, -8)
    s.add(*rail(ground + 8.4, -5))
    near(s, 138, 440, purser, x=1000, rise=11)
    lit(s, (-.5, .55, .7), (1.5, 1.14, .74), (.8, .4, -.5), (.9, .75, 1.1), air=(.42, .38, .62), seen=True)


@scene('cottage/warm')
def warm(s):
    """She hasn't lit the stove. One hand lies flat on the kettle."""
    her = slender_heroine(s, (1.1, 0, -1.6), -14, 'neutral')
    her.hangs = 0.
    her.spine(bow=9, lean=-3)
    at, size = np.array([-.75, her.at['spine01'][1] - 2.7, 1.5]), 1.12
    pot = kettle(at, furniture.ahead(-78), size)
    s.add(*pot)
    closes(her, 'L', g.Solid(pot[2]), at + (.85, 1.5, 1.05), (-.9, -.05, .45), (.45, .6, .65), (.9, -.6, -.1), most=(35, 26, 14), thumb=(10, 10, 10, 20), spread=-1)
    rests(her, 'R')
    regards(her, at + (.6, 1.6, .6), 8, 5, -27)
    s.add(props.box(at + (0, -.25, 1.5), UP, (22, .5, 6.5), '#34313f', WET, soft=.12, shine=.5, gloss=20), *[props.lathe([(r, 0), (r + .05, .05), (r + .1, 0)], (at + (0, .01, 0), UP), '#5c586a', WET, shine=.5) for r in (1.95, 2.4)],
          props.box(at + (0, -5.5, 4.3), UP, (22, 10, .6), '#2a2734', WET, soft=.1, shine=.3))
    near(s, 158, 400, x=950, rise=10)
    lit(s, (-.3, .45, .85), (1.15, 1.02, 1.05), (.75, .5, -.6), (1.9, 1.5, .95), air=(.36, .34, .56), seen=True)


def pulls(human, **at):
    """Hands that hold a rope with all they've got, each at a place and with its back to where it is told."""
    for side, (place, way, back, wish) in at.items():
        m = 1 if side == 'R' else -1
        g.grip(human, side, g.Rod(place + way * m, place - way * m, .17), place, back, wish=wish)
        human.fingers(side, each=[(50 + 4 * k, 74 + 3 * k, 43) for k in range(4)], thumb=(20, 32, 36, 24), spread=g._splay(0)).bend()


@scene('crowd/rope')
def rope(s):
    """Over his shoulder: he has thrown it from the ferry, and it hits her like a wet dog."""
    her = s.heroine((0, 0, -10), 14, 'surprised', mouth=.8)
    her.hangs = 0.
    her.spine(bow=-12, lean=-6)
    g.look(her, 16, 2, -8)
    her.looks_up = True
    her.wind = np.array([-.7, .2, -.3])
    s.view(at=eyes(her) * (1, 1, 0), scale=160, place=(560, 540), rise=0, distance=22)
    him = s.person('elias_rolled', (3.5, 0, 3.4), 196)
    him.spine(bow=14)
    him.move = him.move + spot(s, 1250, 400, 3.4) - eyes(him)
    him.bend()
    R, chest = her.R['root'], her.at['spine02']
    first, second = chest + R @ (1.2, .3, 3.5), chest + R @ (-.9, -.7, 2.9)
    way = unit(first - second)
    pulls(her, L=(first, way, R @ (0, .5, .85), (.9, -1, -.1)), R=(second, way, R @ (0, .5, .85), (1.1, -.2, -.5)))
    rests(him, 'R', 'L')
    g.look(him, 208, 4, 0)
    him.looks_up = True
    s.add(*props.rope(np.array([spot(s, 1150, 1250, .5), spot(s, 1020, 1080, -.5), spot(s, 900, 990, -3), first + way * 1.4 + (.1, .1, .4), first + way * .7, first, second, second - way * .9, second - way * 1.3 + (-.2, -1., 0), second - way * 1.2 + (-.1, -3, .1), second - way * 1.2 + (0, -8, .2)]), .17, '#b98f5c'))
    top = spot(s, 810, 1300, 2.2)[1]
    s.add(props.box((0, top, 2.2), UP, (26, .45, 1.1), '#c98a52', WET, soft=.12, shine=.3, grain=14), props.box((0, top - 5.1, 2.2), UP, (26, 10, .5), '#4a6c9e', WET, soft=.1, shine=.2, grain=16))
    lit(s, (-.45, .6, .65), (1.5, 1.2, .85), (.7, .6, -.5), (1.2, 1., 1.1), air=(.38, .36, .62), seen=True)


@scene('crowd/post')
def post(s):
    """Round the post. He looks on from the deck."""
    her = s.heroine((-1.9, 0, -1.8), 26, 'surprised')
    ground = g.floor(her)
    her.hangs = 0.
    her.spine(bow=-4, lean=-15)
    s.view(at=(0, ground + 12., 0), scale=118, place=(810, 700), rise=3)
    top = ground + 8.2
    iron = np.array([2.1, top - 1., 1.])
    s.add(props.lathe(np.r_[[(.0005, 1.)], curve([(.3, 1., 0), (.8, .95, 0), (1.08, .82, 0), (1.13, .64, 0), (1., .45, 0), (.8, .3, 0), (.74, 0, 0)], 40)[:, :2], [(.74, -8)]], (iron, UP), '#6a6c8c', METAL, shine=.5, gloss=18, grain=20))
    R, chest = her.R['root'], her.at['spine02']
    first, second = chest + R @ (2., -1.5, 2.9), chest + R @ (-.8, -.8, 3.2)
    way = unit(first - second)
    pulls(her, L=(first, way, R @ (0, .6, .8), (.7, -1, -.1)), R=(second, way, R @ (0, .5, .85), (1.3, -.9, .3)))
    a = np.radians(np.linspace(-90, -810, 60))
    turns = iron + np.c_[.93 * np.cos(a), np.linspace(-.95, -.1, 60), .93 * np.sin(a)]
    far = np.array([9., ground + 11.5, -.6])
    s.add(*props.rope(np.r_[[far, (far + turns[0]) / 2 + (0, -.3, 0), turns[0] + unit(far - turns[0]) * .8], turns[2:-2:3], [turns[-1] + unit(first - turns[-1]) * .5, (turns[-1] + first) / 2, first + way * .6, first, second, second - way * .8, second - way * 1.3 + (-.2, -1., 0), second - way * 1.2 + (-.3, -3, .2), second - way * 1.4 + (-.1, -7, .4)]], .16, '#b98f5c'))
    him = s.person('elias_rolled', (4.2, 0, -4.4), -34, 'happy')
    him.spine(bow=16)
    him.move = him.move + spot(s, 1190, 300, -4.4) - eyes(him)
    him.bend()
    rail_ = him.at['spine01'][1] + .1
    s.add(props.box((8.1, rail_, -2.6), UP, (12, .4, 1.2), '#c98a52', WET, soft=.12, shine=.3, grain=14), props.box((8.1, rail_ - 9, -2.7), UP, (12, 17.6, .6), '#4a6c9e', WET, soft=.1, shine=.2, grain=16),
          *[props.box((8.1, rail_ - 1.9 - 2.2 * k, -2.38), UP, (12, .12, .1), '#33507e') for k in range(6)])
    lies(him, 'R', (him.at['root'][0] - 1.7, rail_ + .22, -2.5), (.6, 0, .75), curl=1., firm=True)
    lies(him, 'L', (him.at['root'][0] + 1.4, rail_ + .22, -2.4), (-.6, 0, .75), curl=1.1, firm=True)
    regards(her, him, -26, 3, 4)
    regards(him, her, 20, -4)
    lit(s, (-.45, .6, .65), (1.5, 1.2, .85), (.7, .6, -.5), (1.2, 1., 1.1), air=(.38, .36, .62), seen=True)


@scene('cottage/note')
def note(s):
    """For the ferry back, if she must. There were some coins with it."""
    her = slender_heroine(s, (0, 0, -1.2), 10, 'shy')
    her.hangs = 0.
    her.spine(bow=13, lean=6)
    R, size = her.R['root'], (2.3, 1.5)
    at = her.at['spine02'] + R @ np.array([.4, 2., 3.3])
    F = R @ turn((0, 0, 1), -7) @ turn((1, 0, 0), 30) @ np.diag([-1., 1, -1])
    s.add(*holding.leaf(at, F, size, holding.picture(size, lambda pen, w, tall: holding.handwriting(pen, w, tall, .22, .8, 2, '#4a4658', left=.12, right=.88, last=.6, seed=8), '#f6ecd6'), .06))
    holds(her, 'L', at + F @ np.array([.12 - size[0] / 2, .5, 0]), (-.5, .85, .2), (.35, .1, .9), (.3, -1, .2))
    g.look(her, 14, 13, 8)
    her.gaze = (4, -12)
    top = her.at['spine01'][1] - 2.7
    lies(her, 'R', np.array([-1.35, top + .02, 2.2]), (.75, 0, .6), wish=(.9, -1, -.1), curl=1., firm=True)
    s.add(props.box((0, top - .25, 2.6), UP, (20, .5, 6.5), '#8a5c48', WET, soft=.1, shine=.25, gloss=14, grain=14), props.box((0, top - 5.5, 5.6), UP, (20, 10, .3), '#5c3a34', soft=.1, grain=14))
    for x, z, high, tone in ((-2.3, 2.3, 0, 1), (-1.9, 2.8, 0, 0), (-2.02, 2.5, .07, 1), (-2.75, 3., 0, 0), (1.9, 2.7, 0, 1), (2.4, 3.1, 0, 0), (-.9, 3.2, 0, 1), (.3, 3.1, 0, 0)):
        s.add(props.lathe([(.001, .06), (.22, .06), (.26, .04), (.26, 0), (.001, 0)], ((x, top + high, z), UP), '#d9a548' if tone else '#a4a6b4', METAL, 40, shine=.9))
    near(s, 165, 400, x=845, rise=9)
    lit(s, (-.55, .5, .7), (1.2, 1.04, .98), (.75, .5, -.6), (1.9, 1.5, .95), air=(.38, .35, .54), seen=True)


@scene('ferry/key')
def key(s):
    """Is that it, up there on the cape? She holds the key up to it."""
    him = s.person('elias_rolled', (3.1, 0, -2.6), 200, 'sad')
    her = own_arm(s, 'L', -2.7, 3.4, -1.8)
    him.spine(bow=12)
    at, way = np.array([-.55, 5.1, 1.8]), unit((-.1, 1, .08))
    s.view(at=at, scale=190, place=(660, 760), rise=0)
    g.grip(her, 'L', g.Rod(at + way, at - way, .1), at, (.1, 0, -1), wish=(.8, -1, -.1))
    s.add(*large_key(at - way * .63, frame(way, (0, 0, 1))[:, [2, 0, 1]], 1.35))
    no_scarf(her)
    him.move = him.move + spot(s, 1170, 520, -2.6) - eyes(him)
    him.bend()
    rest = spot(s, 810, 1230, -4.6)[1]
    s.add(*rail(rest, -4.6))
    rests(him, 'R', 'L')
    g.look(him, 236, -5, 6)
    him.looks_up = True
    by_lamps(s)


@scene('lighthouse/lock')
def lock(s):
    """It turns as if somebody had oiled the lock yesterday."""
    her = slender_heroine(s, (-4.2, 0, 4.2), 84)
    her.move = her.move - (0, .9, 0)
    her.bend()
    n = unit((-.62, 0, .78))
    D = np.stack([np.cross((0, 1, 0), n), (0, 1, 0), n], 1)                           # a door's axes: along it, up, and to us
    at = np.array([.9, 4.6, 1.6])
    on = lambda x, y, z=0.: at + D @ np.array([x, y, z])
    iron, brass = dict(kind=METAL, shine=.55, gloss=24), dict(kind=METAL, shine=.8, gloss=34)
    for k in range(7): s.add(props.box(on(-1.35 + 1.3 * k, 0, -.3 - .02 * (k % 2)), D, (1.26, 20, .5), ('#2f7a72', '#2a7069', '#34827a')[k % 3], WET, soft=.06, shine=.22, gloss=20, grain=12))
    s.add(props.box(on(-2.35, 0, -.4), D, (.62, 20, 1.3), '#9a99a8', soft=.1, grain=14), props.box(on(2.4, 3.1, 0), D, (8.4, .75, .16), '#3a3648', soft=.05, **iron), *[props.lathe([(.01, .12), (.1, .09), (.14, 0)], (on(x, 3.1, .07), D[:, [0, 2, 1]] * (1, 1, -1)), '#5a566a', **iron) for x in (-1.2, .6, 2.4)],
          props.box(on(-.1, 0, 0), D, (1.5, 2.5, .12), '#3a3648', soft=.05, **iron), *[props.lathe([(.01, .06), (.07, .05), (.1, 0)], (on(-.1 + x, y, .06), D[:, [0, 2, 1]] * (1, 1, -1)), '#6a667a', **iron) for x in (-.58, .58) for y in (-1.05, 1.05)])
    G = D[:, [0, 2, 1]] * (1, 1, -1)
    s.add(props.lathe([(.01, .03), (.3, .03), (.34, 0)], (on(-.1, 0, .05), G), '#c8963c', **brass), props.lathe([(.01, .045), (.12, .045)], (on(-.1, .06, .05), G), '#120a12', PLAIN))
    ring, turned = on(-.1, 0, 1.42), D @ unit((1, .55, 0))                            # it is in, and turns
    s.add(*large_key(ring, np.stack([turned, -n, np.cross(turned, -n)], 1), 1.7))
    holds(her, 'R', ring + n * .1 - D[:, 1] * .12, (.62, .6, -.5), (.2, .35, .9), (.5, -1, .1))
    her.pinched = {}
    alone(s, her, g.ARM['R'])
    s.view(at=on(-.1, 0, .9), scale=290, place=(850, 720), rise=5)
    lit(s, (-.3, .7, .7), (1.35, 1.15, .95), (-.8, .4, -.5), (.9, .9, 1.3), air=(.36, .36, .58), seen=True)


@scene('ferry/spray')
def spray(s):
    """At the rail. He has come out with his list in his hand; the spray is getting at the names."""
    her = s.heroine((-2.2, 0, -1.6), 22, 'shy')
    purser = s.person('purser', (2., 0, -2.2), -26, 'shy')
    her.wind = np.array([.5, .1, -.7])
    her.hangs = 0.
    her.spine(bow=12, lean=2)
    purser.spine(bow=7, lean=-1)
    top = 2.9
    s.add(*rail(top, .3))
    forearm(her, 'L', (-.1, top + .55, -.1), (-1.9, top + .5, .1))
    forearm(her, 'R', (-3.7, top + .55, .5), (-1.9, top + .6, .9), 1., (.9, -.35, .2))
    lies(purser, 'R', (.75, top + .2, .35), (-.1, -.1, 1))
    sheet, F, size = np.array([1.8, top + 1.3, 1.5]), turn((0, 0, 1), 7), (1.5, 1.9)
    s.add(*holding.leaf(sheet, F, size, holding.picture(size, lambda pen, w, tall: holding.handwriting(pen, w, tall, seed=5), '#f4ead6'), .06))
    holds(purser, 'L', sheet + F @ np.array([.4, -.72, 0]), (-.2, .95, .2), (.1, .2, -1), (.6, -1, -.2))
    regards(her, purser, -44, 6, 4)
    regards(purser, her, 40, -6, 4)
    near(s, 144, 470, x=810, rise=8)
    lit(s, (.35, .6, .6), (1.3, 1.12, .86), (-.8, .4, -.5), (1.6, 1., .5), air=(.42, .4, .64), seen=True)


@scene('crowd/skiff')
def skiff(s):
    """His old green boat, ten minutes from the cape. A lantern stands in it."""
    F = furniture.ahead(148)
    boat, place = rowboat((0, 0, 0), F, 24, 8.6, '#1d4a36', '#3e271b', '#1f4a38')
    # Its planks overlap outside, and are nailed to ribs.
    outside, inside, ribs = (x.reshape(90, 60, 3) for x in (boat[0].v, boat[1].v, boat[1].v + boat[1].normals * .1))
    for k in (4, 8, 13, 46, 51, 55): boat += [props.tube(outside[2:-2, k], .09, '#16382a', WET, shine=.2)]
    for k in (5, 10, 15, 44, 49, 54): boat += [props.tube(inside[3:-3, k], .035, '#1c100e')]
    for k in range(8, 84, 6): boat += [props.tube(ribs[k, 1:-1], .15, '#4a2f20', WET, shine=.12, grain=30)]
    boat += [props.box(place(-1, .62), F, (17, .16, 3.3), '#4e3424', WET, soft=.04, boards=.66, shine=.12)]
    for m in (-1, 1): boat += [props.tube([place(-7 + 13 * k, 3.75 + .3 * k, m * (2. - .7 * k)) for k in np.linspace(0, 1, 20)], .17, '#8a6242', WET, shine=.2), props.box(place(6.4, 4.1, m * 1.25), F, (2.8, .12, .8), '#8a6242', WET, soft=.05, shine=.2)]
    lamp = place(.3, 4.75)
    s.add(*boat, *holding.lantern(lamp, frame(unit((1, 0, .3)), (0, 1, 0))[:, [1, 0, 2]]), *props.rope([place(11.4, 5.2, 0), place(13, 4.6, .4), place(16, 5., 1), place(22, 8, 1.6), place(28, 12, 2)], .17, '#c79a62'))
    s.view(at=place(3.2, 3.2), scale=62, place=(850, 640), rise=31, distance=60)
    lit(s, (.1, .6, .8), (.74, .74, 1.), (.6, .5, -.7), (.5, .46, .7), air=(.28, .28, .52), lamps=[(lamp - (0, 1.2, 0), (4.6, 2.7, 1.15), 5.)], seen=True)


@scene('tenth/cake')
def cake(s):
    """Everyone's being kind enough to look at it. In a corner is a sugar anchor, and the middle is a little burnt."""
    F = turn((0, 1, 0), 24)
    put = lambda x, y, z: F @ np.array([x, y, z], float)
    box = lambda q, size, color, **k: props.box(put(*q), F, size, color, **{'soft': .08, **k})
    s.add(*props.table(0, 9, -6.5, '#e6dccf', 40), props.box(put(0, .12, 0), F, (6.6, .16, 5.), '#b9bccb', METAL, soft=.06, shine=.6),
          box((0, .75, 0), (5.6, 1.1, 4.), '#d99a54', grain=40), box((0, 1.3, 0), (5.65, .1, 4.05), '#8a2f4e', kind=WET, shine=.3), box((0, 1.85, 0), (5.6, 1.1, 4.), '#d99a54', grain=40),
          box((0, 2.46, 0), (5.75, .26, 4.15), '#f6eadb', soft=.12), props.lathe([(.001, .03), (.55, .03), (.85, .015), (.95, 0)], (put(0, 2.6, 0), F @ np.diag([1.15, 1, .8])), '#8a5230', grain=40))
    for x in np.linspace(-2.7, 2.7, 13):
        for z in (-1.93, 1.93): s.add(props.lathe(np.array([(.001, .28), (.1, .25), (.2, .12), (.22, 0)]), (put(x, 2.56, z), F), '#fff6ea'))
    for z in np.linspace(-1.5, 1.5, 7):
        for x in (-2.7, 2.7): s.add(props.lathe(np.array([(.001, .28), (.1, .25), (.2, .12), (.22, 0)]), (put(x, 2.56, z), F), '#fff6ea'))
    sugar = dict(kind=WET, shine=.5, gloss=40)
    a, G = put(-1.75, 2.62, 1.05), F @ turn((0, 1, 0), 10) @ turn((1, 0, 0), -28)                # it leans on the icing
    q = lambda x, y, z=0.: a + G @ np.array([x, y, z], float)
    t = np.linspace(-2.6, -.54, 30)
    s.add(props.tube([q(0, .1), q(0, 1.5)], .085, '#bfe0ea', **sugar), props.tube([q(-.42, 1.22), q(.42, 1.22)], .07, '#bfe0ea', **sugar), props.tube([q(.17 * np.sin(k), 1.68 + .17 * np.cos(k)) for k in np.linspace(0, 2 * np.pi, 30)], .055, '#bfe0ea', **sugar),
          props.tube([q(.72 * np.cos(k), .78 + .72 * np.sin(k)) for k in t], .085, '#bfe0ea', **sugar), *[props.tube([q(m * .62, .42), q(m * .8, .62)], [.16, .02], '#bfe0ea', **sugar) for m in (-1, 1)])
    for x, z in ((1.7, 1.1), (1.9, -.9), (-1.9, -1.), (.2, 1.35), (.1, -1.35)):
        half = np.linspace(0, np.pi / 2, 14)
        s.add(props.lathe(np.c_[np.cos(half) * .3 + .002, np.sin(half) * .24], (put(x, 2.56, z), F), '#6a2650', WET, shine=.6, gloss=40))
    s.add(props.box((1.4, .1, 4.), turn((0, 1, 0), -8), (3.4, .05, .42), '#c9ccd8', METAL, soft=.02, shine=.9), props.box((4., .16, 4.37), turn((0, 1, 0), -8), (1.9, .24, .36), '#5a3426', WET, soft=.1, shine=.3))
    s.view(at=(0, 1.4, 0), scale=122, place=(800, 830), rise=23)
    lit(s, (-.2, .6, .8), (1.35, 1.08, .8), (.75, .4, -.5), (1.1, .9, .9), air=(.44, .37, .42), seen=True)


def third(at, F, size=.62, skin='#e3b93c', flesh='#f6e3a8'):
    """Of a quince, with some of its core. `F` has its axes: from the middle to the skin, to its stalk, and aside."""
    n, m = 40, 60
    u, w = np.linspace(-np.pi / 2, np.pi / 2, n)[:, None], np.linspace(-np.pi / 3, np.pi / 3, m)
    wide = np.cos(u) ** .85 * (1 - .16 * np.sin(u)) * (1 + .035 * np.cos(6 * w))
    place = lambda x, y, z: np.stack([x + 0 * w, y + 0 * w, z + 0 * w], -1).reshape(-1, 3) * size @ F.T + at
    up = 1.08 * np.sin(u) - .1 * np.exp(-((np.abs(u) - 1.57) / .3) ** 2) * np.sign(u)
    out = [props.outward(Mesh(place(wide * np.cos(w), up, wide * np.sin(w)), props.grid(n, m, False), skin, WET, 'props', shine=.35, gloss=24, grain=30), at)]
    for a in (-np.pi / 3, np.pi / 3):
        k = np.linspace(0, 1, m)
        core = np.exp(-((k * np.cos(u)) / .2) ** 2 - (np.sin(u) / .45) ** 2)[..., None]
        tone = linear(flesh) * (1 - core) + linear('#c98a4a') * core
        out.append(props.outward(Mesh(place(wide * k * np.cos(a), up, wide * k * np.sin(a)), props.grid(n, m, False), tone.reshape(-1, 3), WET, 'props', shine=.45, gloss=30), at + F @ np.array([.4 * size, 0, 0])))
    for y, z in ((.12, .05), (-.1, -.04)): out.append(props.lathe([(.001, .09), (.035, .05), (.045, 0), (.03, -.06), (.001, -.08)], (at + F @ np.array([.02, y, z * .5]) * size, F), '#5a2f24', WET, shine=.5))
    return out


@scene('lighthouse/quince')
def quince(s):
    """Everybody gets a third. It was cut up on the step, on the cloth that she had in her pocket."""
    s.add(props.box((0, -.6, 0), UP, (30, 1.2, 9.), '#a9a2b0', soft=.2, grain=22), props.box((0, -3.6, 3.6), UP, (30, 6, 9.), '#8f889c', soft=.2, grain=22))
    n = 90
    x, z = np.meshgrid(np.linspace(-2.9, 2.9, n), np.linspace(-2.2, 2.2, n), indexing='ij')
    y = .13 + .035 * np.sin(x * 2.1 + z) + .03 * np.sin(z * 3.3 - x * 1.4) + .05 * np.exp(-(np.sin(x * .9 + z * .5) / .16) ** 2)
    T = turn((0, 1, 0), 16)
    stripe = ((np.abs(np.abs(x) - 2.5) < .07) | (np.abs(np.abs(z) - 1.8) < .07)).reshape(-1, 1)
    s.add(props.outward(Mesh(np.stack([x, y, z], -1).reshape(-1, 3) @ T.T, props.grid(n, n, False), np.where(stripe, linear('#4a6fa0'), linear('#f2ede6')), layer='props', grain=24), np.array([0, -9., 0])))
    for at, way in (((-1.25, .95, .15), 205), ((.25, .95, -.75), 100), ((.75, .95, .75), -35)):
        F = turn((0, 1, 0), way) @ turn((0, 0, 1), -60) @ turn((1, 0, 0), 14)
        some = third(np.array(at), F, .92)
        low = min(m.v[:, 1].min() for m in some)
        for m in some: m.v = m.v - (0, low - .07, 0)
        s.add(*some)
    K = turn((0, 1, 0), -52)
    q = lambda a: np.array([2.3, .2, -.3]) + K @ np.array([a, 0, 0], float)
    s.add(props.box(q(-.95), K, (1.9, .05, .34), '#c9ccd8', METAL, soft=.02, shine=.9), props.box(q(.95), K, (1.9, .26, .42), '#7a4630', WET, soft=.12, shine=.3))
    s.view(at=(0, .3, 0), scale=185, place=(800, 740), rise=42)
    lit(s, (-.5, .7, .5), (1.4, 1.3, 1.15), (.75, .4, -.5), (1., 1., 1.1), air=(.52, .5, .58), seen=True)


@scene('boathouse/grain')
def grain(s):
    """With the grain. She planes, and his hand is on hers, so that it doesn't push. A shaving comes up."""
    him, her = planes(s, (-2.5, 0, -2.7), 'happy', learns=True)
    her.hangs = 0.
    him.spine(bow=27, lean=3, twist=8)
    g.touch(him, 'L', her, 'handback.L', wish=(.7, -1, .1), press=.6, spread=0)
    board = np.array([.45, .66, 1.2]) + unit((-.6, 0, 1)) * 2.9                                    # which his other hand keeps from sliding
    lies(him, 'R', board + (-.2, .1, 0), (.75, 0, .65), (0, 1, 0), (.6, -.6, -.2), 1.)
    g.look(her, -24, 12, 3)
    her.gaze = (0, -16)
    regards(him, her.at['finger3-1.L'], 8, 4, -16)
    near(s, 134, 480, x=800, rise=13)


def on_rock(s):
    """Both on a rock, with half a ship behind them, shoulder to shoulder."""
    him = s.person('elias', (-1.95, 0, 0), -5, 'sad')
    her = s.heroine((1.95, 0, -.1), 5, 'neutral')
    ground = g.floor(him)
    for who in (him, her): sits(who, 4.)
    him.spine(bow=16, lean=7, twist=12)
    her.spine(bow=12, lean=-10, twist=-12)
    her.hangs = 0.
    him.wind = her.wind = np.array([-.5, .1, -.2])
    s.add(furniture.rock((-.1, ground - .9, -1.9), (17, 9.8, 8.), 3, '#868ca2'))
    return him, her


def by_wreck(s, him, her):
    """She looks at him, and he at the ground."""
    regards(her, him, 34, -8)
    g.look(him, 6, 16, 8)
    him.gaze = (4, -10)
    near(s, 146, 480, him, her, x=795, rise=6)
    lit(s, (-.7, .6, .5), (1.5, 1.2, .9), (.5, .5, -.7), (1.9, 1.5, 1.1), air=(.5, .48, .62), seen=True)


@scene('grasp/straight')
def straight(s):
    """He held it straight: his hands show it, and he looks at what isn't in them."""
    him, her = on_rock(s)
    R = him.R['root']
    for side, m in ('R', -1), ('L', 1):
        g.arm(him, side, him.at['spine01'] + R @ np.array([1.15 * m, -.9, 3.1]), R @ np.array([-.1 * m, .25, 1]), R @ np.array([m, .15, .1]), (.7, -1, -.1))
        g.relaxed(him, side, 1.6, 0, thumb=(-8, 8, 8))
    him.minds = him.at['spine01'] + R @ np.array([0, -.7, 4.2])
    folds_hands(her, .62, .5)
    by_wreck(s, him, her)


@scene('grasp/grasp')
def grasp(s):
    """She has taken his hand, which is cold and very careful."""
    him, her = on_rock(s)
    lies(him, 'L', lap(her, 'R', .6, .3), (.75, -.1, .6))                                  # in her lap, and under her other hand
    g.touch(her, 'L', him, 'handback.L', wish=(.6, -1, -.1))
    lies(him, 'R', lap(him, 'R', .7, .2), him.R['root'] @ np.array([.3, -.1, 1]))
    tucks(her, 'R')
    by_wreck(s, him, her)


def peaked_cap(at, F):
    """An officer's; `F` has its axes: its right, up, and where its peak is."""
    put = lambda *q: at + F @ np.array(q, float)
    cloth = dict(shine=.1, grain=20)
    way, out = np.meshgrid(np.linspace(-1.15, 1.15, 60), np.linspace(0, 1, 16))
    far = .42 * out * np.sqrt(np.clip(1 - (way / 1.15) ** 2, 0, 1))
    peak = np.stack([(.74 + far) * np.sin(way), -.16 - .35 * far - .4 * far ** 2, (.74 + far) * np.cos(way)], -1).reshape(-1, 3)
    patent = lambda k, up: props.outward(Mesh((peak + (0, k, 0)) @ F.T + at, props.grid(16, 60, False), '#12131d', WET, 'props', shine=.5, gloss=60), put(0, -9 * up, .8))
    return [props.lathe([(.001, .4), (.62, .39), (.9, .33), (.95, .24), (.76, .06), (.74, .02)], (at, F), '#f3f0ec', **cloth), props.lathe([(.75, .06), (.76, -.2), (.7, -.2)], (at, F), '#28406e', **cloth),
            patent(0, 1), patent(-.04, -1), props.lathe([(.001, .06), (.1, .04), (.12, 0)], (put(0, -.05, .76), F[:, [0, 2, 1]] * (1, 1, -1)), '#e3b04b', METAL, shine=.8)]


@scene('ferry/bridge')
def bridge(s):
    """Up there someone has taken his cap off. He holds it over the rail, and has his face to the light."""
    costumes.OUTFITS['skipper'] = costumes.OUTFITS['purser']
    crowds.folk('skipper', 'tomas', 'ivory', ('#8a6a4a', 'short'), costumes.OUTFITS['purser'], None, .14)
    him = townsfolk(s, 'skipper', (0, 0, 0), 26)
    him.wind = np.array([-.6, .2, -.2])
    g.stand(him, 'R', 1.8, .6, 5)
    him.spine(bow=-3, lean=4)
    s.view(at=eyes(him) * (1, 1, 0), scale=150, place=(930, 410), rise=-4)
    rest = spot(s, 810, 1031, 3.2)
    s.add(props.box(rest, UP, (22, .28, 1.), '#a8623c', WET, soft=.1, shine=.4))
    lies(him, 'L', spot(s, 1265, 1012, 3.3), (-.5, 0, .85), wish=(.8, -1, -.2), curl=1.1, firm=True)
    S = him.R['spine01']
    at = him.v[g.vertex('heart.L')] + S @ np.array([-.35, .2, 1.6])
    F = S @ turn((0, 0, 1), 10) @ turn((1, 0, 0), 36)
    cap = peaked_cap(at, F)
    s.add(*cap)
    closes(him, 'R', g.Solid(*cap[:2]), at + F @ np.array([-.72, -.08, .2]), S @ unit((.6, .15, .75)), S @ np.array([-1, .1, .5]), (.7, -1, -.1), most=(50, 45, 25))
    g.look(him, 46, -14, -5)
    him.gaze, him.looks_up = (6, 5), True
    lit(s, (.75, .4, .55), (1.9, 1.66, 1.2), (-.7, .4, -.5), (1., .75, .55), air=(.42, .4, .66), seen=True)
