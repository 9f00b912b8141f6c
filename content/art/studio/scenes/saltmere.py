"""Moments of "Mooring Lights" with things that people hold, ride, play and carry."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import furniture, holding, props


@scene('crowd/rope')
def rope(s):
    """It comes out of the dark, and she holds on with her whole weight."""
    her = s.heroine((-.4, 0, 0), 34, 'surprised', lids=.25)
    her.spine(bow=-8, lean=-16, twist=8)
    g.look(her, 52, -4, -10)
    low, high = np.array([-.5, 3.2, 2.6]), np.array([2.2, 4.3, 2.9])
    g.grip(her, 'R', g.Rod(low, high, .15), low, (-.2, .1, 1), wish=(1, -.5, -.3), thumb=(30, 30, 30))
    g.grip(her, 'L', g.Rod(high, low, .15), high, (.1, -.2, 1), wish=(1, -.8, -.2), thumb=(30, 30, 30))
    way = unit(high - low)
    s.add(*props.rope([high + way * 9 + (0, .6, 1.), high + way * 4, high, (low + high) / 2, low, low - way * .7, low + (-1.1, -1.5, .2), low + (-1., -3.4, .3), low + (.4, -5, .2), low + (.2, -8, 0)], .16))
    near(s, 158, 520, x=655, rise=-3)
    lit(s, (.45, .55, .7), (.9, .78, .62), (-.7, .6, -.5), (1., .85, .6), air=(.46, .46, .74), seen=True)


@scene('phone/phone')
def phone(s):
    him = s.person('elias', (-1.45, 0, -.3), 14, 'sad', lids=1.)
    her = s.heroine((1.0, 0, .2), -24, 'sad', lids=1.)
    g.look(him, 10, 10, 15)
    g.look(her, -12, 8, -16)
    rests(him, 'R', 'L')
    rests(her, 'L')
    ear = (him.v[g.vertex('ear.L')] + her.v[g.vertex('ear.R')]) / 2
    s.add(*props.receiver(ear + np.array([0, .1, .55]), ear + np.array([-.1, -1.75, 1.1])))
    g.grip(her, 'R', g.Rod(ear + np.array([-.1, -1.75, .95]), ear + np.array([0, .1, .7]), .16), ear + np.array([0, -.8, .85]), (.5, 0, .9), wish=(.4, -1, .3))
    near(s, 205, 520)
    lit(s, (.6, .45, .65), (1.05, .8, .55), (-.8, .4, -.5), (.5, .6, 1.), air=(.48, .42, .54), seen=True)


@scene('match/match')
def match(s):
    """There is no other light in the tower."""
    him, her = pair(s, 'ansel', 'her', apart=5.3, feeling='sad', turned=(62, -66))
    g.look(him, 70, 14)
    g.look(her, -72, 12)
    flame = np.array([-.06, 6.4, .6])
    holds(him, 'R', np.array([-.06, 5.45, .6]), (.75, .5, .1), (-.2, .1, 1))
    book = np.array([.35, 4.1, .5])
    lies(him, 'L', book + (-.1, -.62, -.62), (1, .25, .1), (0, -.7, -.75), curl=.5)
    s.add(*furniture.notebook(book, frame((1, .04, -.12), (0, .75, -.6))))
    s.add(props.tube([flame - (0, .95, 0), flame - (0, .3, 0)], .045, '#e8c48a'))
    g.lay(her, 'L', 'heart.L', her.R['root'] @ np.array([-1, .5, 0]))
    rests(her, 'R')
    lit(s, (0, .2, 1), (.05, .04, .05), (0, .5, -.8), (.2, .16, .3), air=(.16, .13, .22), lamps=[(flame, (4.2, 2.5, 1.1), 2.2)])


@scene('pages/pages')
def pages(s):
    """Over the piano: she leans across, and turns a page that isn't there."""
    him = s.person('ansel', (-1.5, 0, -2.5), 6, 'happy', lids=.75)
    her = s.heroine((1.8, 0, -2.6), -16, 'happy', lids=.6)
    keys = g.floor(him) + 7.3
    for who in (him, her): who.move = who.move + (0, keys - 1.2 - who.at['upperleg01.L'][1], 0)          # the piano hides what sits
    him.spine(bow=10)
    her.spine(bow=14, lean=-12)
    g.look(him, 8, 22, 3)
    g.look(her, -26, 18, -8)
    for side, x in (('R', -2.4), ('L', -.5)): lies(him, side, np.array([x, keys + .3, .5]), (.05, -.15, 1), (0, 1, .2), (.6, -1, -.2), 1.7)
    near(s, 165, 500, rise=14)
    holds(her, 'R', spot(s, 800, 830, 2.6), (-.6, .65, .4), (.2, .3, 1))
    rests(her, 'L')
    s.add(*props.piano((.2, keys, 0), np.eye(3), 11.))
    lit(s, (-.45, .7, .6), (1.02, .84, .62), (.8, .4, -.5), (1., .7, .55), air=(.62, .52, .58), seen=True)


@scene('norrey/height')
def height(s):
    him = s.person('elias_coat', (.9, 0, 0), -8, 'happy', lids=1.)
    her = s.heroine((-1.75, 0, .9), 66, 'happy')
    g.look(him, -10, 2, 2)
    g.look(her, 58, -14, 2)
    g.touch(her, 'L', him, (0, 8.3, .8), fingers=(1, .05, -.1), wish=(.7, -.6, .3), gap=.22)
    tip = g.tip(her, 'L', 2)
    s.add(*props.pencil(tip + (.25, .12, -1.2), tip + (-.35, .16, .5), '#e2a53c'))
    g.touch(her, 'R', him, 'lapel.R', fingers=(.8, .6, 0), wish=(.5, -1, .2))
    rests(him, 'L', 'R')
    near(s, 168, 540, him, x=930, turn=-10)
    lit(s, (-.4, .55, .7), (1.04, .82, .58), (.8, .4, -.5), (.5, .6, 1.), air=(.56, .48, .54), seen=True)


@scene('crowd/hands')
def hands(s):
    """From above, where she stands: four hands on the edge of the quay, and who they belong to."""
    ansel = s.person('ansel_oilskin', (-1.7, 0, -2.5), 10, 'happy', gaze=(0, .5), lids=.2)
    elias = s.person('elias_soaked', (1.7, 0, -2.2), -10, 'happy', gaze=(0, .5), lids=.2)
    edge = 4.7
    for who, x, turn in ((ansel, -1.7, .1), (elias, 1.7, -.1)):
        who.spine(bow=12)
        for side, k, far in (('R', -1, .35), ('L', 1, .15)): lies(who, side, np.array([x + k * .8, edge, far]), (turn - k * .25, -.05, 1), (0, 1, .1), (.9, -.6, .1), .6)
    g.look(ansel, 5, -30, -6)
    g.look(elias, -6, -32, 5)
    for z, deep, xs in ((.7, 2.6, (-12.5, -5.2, -.35, 5.4, 10.8)), (3.4, 2.6, (-12, -7.4, -3.6, -.9, 2.3, 5.6, 9, 13)), (6.1, 2.6, (-11, -6.6, -2.2, 1.1, 4.7, 8, 12)), (8.9, 2.8, (-12, -7.4, -3.6, -.2, 3.3, 6.6, 10))):
        for a, b in zip(xs, xs[1:]):
            stone = props.box(((a + b) / 2, edge - 2 - .05 * (z > 2), z), np.eye(3), (b - a - .08, 4, deep), '#7e84a6' if z < 2 else '#686e92', props.p.WET, soft=.07, shine=.5, gloss=10)
            stone.color = stone.color * (1 + .2 * np.sin(stone.v @ (2.1, 0, 1.3) + a) * np.sin(stone.v @ (-1.2, 0, 2.7)) + .2 * np.sin(a * 9))[:, None]
            s.add(stone)
    s.add(*holding.mug((-2.7, edge + .49, 2.), np.eye(3)), *holding.mug((-1.4, edge + .49, 2.5), np.eye(3), '#b8602f'))
    t = np.linspace(0, np.pi, 60)
    s.add(props.tube(np.c_[7.5 * np.cos(t), np.full(60, 3.4), -2.5 - 5.2 * np.sin(t)], .3, '#d09a5c', props.p.WET, shine=.3))
    s.add(props.tube(np.c_[7.3 * np.cos(t), np.full(60, 2.7), -2.5 - 5 * np.sin(t)], .55, '#2f8a66', props.p.WET, shine=.3))
    s.view(at=(0, 7.2, -1.5), scale=150, place=(810, 600), rise=36)
    wet = [(-9, 0, 5.3), (-5, 0, 4.2), (-1.6, 0, 4.6), (1.2, 0, 3.5), (3, 0, 3.), (3.7, 0, 1.8), (3.75, 0, .4), (3.8, -.1, -.9), (3.9, -1.4, -1.3), (4.2, -4, -1.5)]
    s.add(*props.rope([(x, edge + .2 + y, z) for x, y, z in wet], .17, '#a8845a'))
    lit(s, (.55, .35, .75), (.98, .7, .42), (-.7, .6, -.5), (.8, .9, 1.3), air=(.28, .33, .6), seen=True)


@scene('downhill/downhill')
def downhill(s):
    """With her feet off both pedals, ringing."""
    F = furniture.ahead(36)
    bike, on, grips = furniture.bicycle((0, 0, 0), F)
    mira = s.person('mira', (0, 0, 0), 36, 'happy')
    mira.move = mira.move + on(-1.2, 9.65) - (mira.at['upperleg01.L'] + mira.at['upperleg01.R']) / 2
    mira.bend()
    mira.spine(bow=30)
    for side, z, x, y in (('R', 2.6, 6.1, -3.4), ('L', -2.5, 5.8, -4.2)):
        g.leg(mira, side, mira.at['upperleg01.' + side] + F @ np.array([x, y, z * .8]), F @ np.array([.3, 1, z * .3]), F @ np.array([.6, .8, z * .12]), F @ np.array([-.8, .6, 0]))
    g.look(mira, 22, 8, -8)
    for side, at, z in (('R', grips[1], 1), ('L', grips[0], -1)):
        rod = g.Rod(at - F @ np.array([.5, 0, 0]), at + F @ np.array([.5, 0, z * .2]), .17)
        g.grip(mira, side, rod, at, F @ np.array([.1, 1, z * .5]), wish=(.9, -.8, -.2), thumb=(25, 20, 20))
    s.add(*bike)
    s.view(at=on(0, 9), scale=82, place=(772, 850), rise=-2)
    lit(s, (-.5, .8, .45), (1.1, 1., .84), (.8, .4, -.5), (.7, .8, 1.), air=(.68, .68, .74), seen=True)
    shoes(s, mira, '#f2e9dc', '#8a6a5a')


@scene('boathouse/bicycle')
def red(s):
    """It still has one pedal."""
    s.add(*furniture.bicycle((0, 0, 0), furniture.ahead(72), pedals=[1])[0])
    s.view(at=(0, 0, 0), scale=48, place=(780, 1212), rise=4)
    lit(s, (-.4, .8, .5), (.85, .66, .5), (.8, .4, -.5), (.5, .55, 1.), air=(.46, .42, .62), seen=True)


@scene('unveiled/unveiled')
def unveiled(s):
    him = s.person('elias', (-3.2, 0, -.6), 62)
    ground = g.floor(him)
    him.spine(bow=4, twist=-10)
    g.look(him, 52, 12, -4)
    a, b = np.array([-1.6, 3.6, 1.4]), np.array([-1.2, 4.9, .6])
    holds(him, 'R', a, (.8, .2, .3), (-.2, .7, .7))
    holds(him, 'L', b, (.8, .4, .2), (-.2, .8, .5), wish=(.6, -1, 0))
    s.add(*furniture.chair((1.5, ground, .6), furniture.ahead(-28)))
    s.add(furniture.thrown([(a + b) / 2, (.1, 5.3, .2), (2.4, 4.9, -1.4), (5.2, 2.4, -2.8)], (1.6, 4.6, 2.4)))
    s.view(at=(0, 0, 0), scale=95, place=(810, 960), rise=5)
    lit(s, (.3, .7, .65), (1.05, .92, .74), (-.8, .4, -.5), (.8, .85, 1.), air=(.72, .66, .66), floor=(.62, .5, .42), seen=True)
    shoes(s, him)


@scene('boathouse/chair')
def plain(s):
    """What stands there afterwards."""
    s.add(*furniture.chair((0, 0, 0), furniture.ahead(-28)))
    s.view(at=(0, 0, 0), scale=52, place=(830, 1290), rise=9)
    lit(s, (.3, .7, .65), (1.05, .92, .74), (-.8, .4, -.5), (.8, .85, 1.), air=(.7, .62, .6), floor=(.62, .5, .42), seen=True)


@scene('stairs/piano')
def piano_up(s):
    """Half the town below it, the other half above it, and on every step it says something."""
    import costumes, crowds                                         # which paints them small, for other places
    costumes.OUTFITS.update({**crowds.FOLK, **costumes.OUTFITS})
    run, rise, z = 3.1, 1.35, -.5
    slope, level = np.arctan2(rise, run), lambda x: np.floor(x / run + .5) * rise
    def stands(id, x, z, facing, feeling='neutral'):
        who = s.person(id, (x, level(x), z), facing, feeling)
        who.kneels = who.spread = None                              # as crowds.py asks
        feet = lambda: (who.at['foot.L'] + who.at['foot.R']) / 2
        stood = feet()
        who.rotate('root', (0, 0, 1), -11).bend()                   # with their whole weight
        who.move = who.move + stood - feet()
        who.bend()
        return who
    u = np.array([np.cos(slope), np.sin(slope), 0])
    first = stands('baker', -12.5, 1.6, 84, 'angry')
    ground = g.floor(first) - level(-12.5)
    piano, on = furniture.upright((0, ground + .9, z), np.stack([u, (-u[1], u[0], 0), (0, 0, 1)], 1))
    s.add(*piano)
    below = [(first, 5.6), (stands('driver', -12.1, -2.2, 82, 'sad'), 7.2), (stands('fisher', -15.4, .6, 86, 'angry'), None), (stands('miner', -15.8, -3.4, 84), None)]
    for who, high in below:
        who.spine(bow=26)
        g.look(who, 74, -6)
        for side, k in (('R', .7), ('L', -.7)):
            if high: lies(who, side, on(-7.15, high + k * .5, who.move[2] - z + k), (.1, 1, -k * .2), (-1, .1, 0), (.8, -1, 0), .5)
            else: g.touch(who, side, first if who is below[2][0] else below[1][0], 'shoulderblade.' + side)
    for id, x, z1, high, feeling in (('student', 9.8, 1.2, 10.6, 'surprised'), ('woodman', 10.2, -2.4, 9.4, 'angry'), ('clerk', 12.8, .4, 11.2, 'neutral')):
        who = stands(id, x, z1, -84, feeling)
        who.spine(bow=-18)
        g.look(who, -70, 16)
        tied, hand = on(7, high, z1 - z), who.at['spine02'] + (-3.1, .2, .3)
        way = unit(hand - tied)
        for side, k in (('L', 0), ('R', .95)): g.grip(who, side, g.Rod(hand + way, hand - way, .13), hand - way * k, (0, 1, .6 if side == 'L' else -.2), wish=(.8, -1, 0))
        s.add(*props.rope([tied, (tied + hand) / 2, hand, hand + way * 1.2 - (0, .3, 0), hand + (1.4, -3.2, 1.2), hand + (1., -6, 1.3)], .12))
    for i in range(-7, 8): s.add(props.box((i * run, ground + i * rise - 2, -1.5), np.eye(3), (run + .25, 4, 13), '#9a8ca6', props.p.WET, soft=.1, shine=.15, gloss=12))
    s.add(furniture.tower((0, ground, 24), 33, -22, 42))
    lamp = np.array([3.6, ground + 26, 3])
    s.add(*holding.lantern(lamp, np.eye(3)[:, [1, 0, 2]]), props.tube([lamp, lamp + (0, 14, 0)], .08, '#4d4652'))
    s.view(at=(0, ground + 9.6, 0), scale=31.5, place=(838, 800), distance=110, rise=5)
    lit(s, (.3, .8, .5), (.62, .45, .32), (-.7, .4, -.5), (.6, .5, 1.), air=(.36, .31, .52), lamps=[(lamp + (0, -1, 3), (4.2, 2.7, 1.3), 9.), ((-9, ground + 6, 11), (1.3, .85, .5), 7.)], seen=True)
    for who in s.folk: shoes(s, who)
