"""Moments of "Mooring Lights" with things that people hold, ride, play and carry."""
import numpy as np
from scipy.interpolate import PchipInterpolator
from human import turn, unit
from scene import scene
from staging import *
from scenes.branches import felt
import gestures as g
import furniture, holding, props, stances
from scenes.letters import parcel


@scene('phone/phone')
def phone(s):
    """Both ears at one receiver."""
    him = s.person('elias', (-1.5, 0, -.2), 22, 'sad', lids=1.)
    her = s.heroine((1.2, 0, .2), -30, 'sad', lids=1.)
    him.spine(bow=6, lean=4)
    g.look(him, 20, 14, 8)
    g.look(her, -22, 10, -12)
    ears = him.v[g.vertex('ear.L')], her.v[g.vertex('ear.R')]
    her.move = her.move + ears[0] - ears[1] + (.8, 0, .1)
    her.bend()
    ear = (ears[0] + her.v[g.vertex('ear.R')]) / 2
    rests(him, 'R', 'L')
    rests(her, 'R')
    top, low, back = ear + np.array([.11, 0, .62]), ear + np.array([-.39, -1.8, 1.42]), unit((.8, .25, .6))
    s.add(*props.receiver(top, low, '#4c4260', back=back), props.cord(low, (.9, -6, 0)))
    g.grip(her, 'L', g.Rod(top + back * .3, low + back * .3, .19), top * .35 + low * .65 + back * .3, (.3, .1, 1), wish=(1, -.9, .5))
    near(s, 225, 540)
    lit(s, (.15, .55, .85), (1.15, .8, .5), (-.8, .4, -.5), (.5, .65, 1.2), air=(.38, .32, .46), seen=True)


@scene('match/match')
def match(s):
    """There is no other light in the tower."""
    him, her = pair(s, 'ansel', 'her', apart=4.4, feeling='sad', turned=(44, -66))
    regard_each_other(him, her, (-18, 42), (4, -4), (0, 4))
    near(s, 166, 500)
    flame = spot(s, 779, 709, .9)                                                # where it's drawn
    holds(him, 'L', flame - (0, .95, 0), (.35, .75, .4), (.7, .1, -.5), (.5, -1, -.1))
    at, size, n = np.array([-.35, 3.7, 2.5]), (2.9, 1.9, .14), unit((-.1, .7, .7))         # a notebook that isn't his
    right = him.R['root'] @ np.array([-1., 0, 0])
    n = unit(n - (n @ right) * right)
    F = np.stack([right, np.cross(n, right), n], 1)
    s.add(*holding.book(at, F, size[:2], '#2a2430', '#14101a'))
    G = F @ g.turn((0, 1, 0), -24)
    holding.holds(him, 'R', at + G @ np.array([size[0] / 4, 0, .07]), G, (size[0] / 2, *size[1:]), F)
    him.minds = her.minds = at
    s.add(props.tube([flame - (0, .95, 0), flame - (0, .3, 0)], .045, '#e8c48a'))
    rests(her, 'L', 'R')
    lit(s, (0, .2, 1), (.05, .04, .05), (0, .5, -.8), (.2, .16, .3), air=(.16, .13, .22), lamps=[(flame, (4.2, 2.5, 1.1), 2.4)])


@scene('pages/pages')
def pages(s):
    """Over the piano: she leans across, and turns a page that isn't there."""
    him = s.person('ansel', (-1.5, 0, -2.5), 6, 'happy', lids=.75)
    her = s.heroine((1.8, 0, -2.6), -16, 'shy', lids=.6)
    keys = g.floor(him) + 7.3
    for who in (him, her): who.move = who.move + (0, keys - 1.2 - who.at['upperleg01.L'][1], 0)          # the piano hides what sits
    him.spine(bow=10)
    her.spine(bow=14, lean=-12)
    g.look(him, 14, 20, 3)
    g.look(her, -28, 16, -8)
    for side, x in (('R', -2.4), ('L', -.5)): lies(him, side, np.array([x, keys + .3, .5]), (.05, -.15, 1), (0, 1, .2), (.6, -1, -.2), 1.7)
    near(s, 192, 520, x=825, rise=14)
    at, f = spot(s, 800, 900, 2.4), unit((-.95, .3, .1))
    for _ in range(2):
        g.arm(her, 'L', at - f * 1.6, f, (.1, .5, .85), (.8, -1, .2))
        her.fingers('L', each=[(38, 34, 8), (22, 18, 8), (12, 14, 6), (5, 10, 6)], thumb=(0, 38, 5), spread=g._splay(1)).bend()
    rests(her, 'R')
    s.add(*props.piano((.2, keys, 0), np.eye(3), 11.))
    lit(s, (-.75, .7, .25), (1.6, 1.15, .7), (.8, .4, -.5), (1.2, .8, .55), air=(.44, .36, .48), seen=True)


@scene('norrey/height')
def height(s):
    him = s.person('elias_coat', (.9, 0, 0), -8, 'happy', lids=1.)
    her = s.heroine((-1.75, 0, .9), 66, 'shy', gaze=(14, 14))
    g.look(him, -12, 2, 2)
    g.look(her, 56, -14, 2)
    g.touch(her, 'L', him, (0, 8.3, .8), fingers=(1, .05, -.1), wish=(.7, -.6, .3), gap=.4, press=.3)
    tip = g.tip(her, 'L', 2)
    s.add(*props.pencil(tip + (.3, .1, -1.2), tip + (-.5, .2, .75), '#e2a53c'))
    g.touch(her, 'R', him, 'lapel.R', fingers=(.8, .6, 0), wish=(.5, -1, .2))
    rests(him, 'L', 'R')
    near(s, 205, 620, him, x=930, turn=-10)
    lit(s, (-.7, .6, .35), (1.5, 1.1, .7), (.8, .4, -.5), (.5, .65, 1.2), air=(.42, .35, .46), seen=True)


def grey(human, much=.7):
    """Somebody's skin after hours in the cold, wet."""
    before = human.seated
    def cold(meshes):
        for m in before(meshes):
            if m.kind == props.p.SKIN: m.color = m.color * (1 - much) + m.color.mean(-1, keepdims=True) * much * np.array([.92, 1., 1.1])
            yield m
    human.seated = lambda meshes: list(cold(meshes))


@scene('crowd/hands')
def hands(s):
    """From above, where she stands: four hands that cling to the edge of the quay, and who they belong to."""
    ansel = s.person('ansel_oilskin', (-1.9, 0, -2.8), 12, 'shy', lids=.25)
    elias = s.person('elias_soaked', (1.95, 0, -2.25), -12, 'shy', lids=.2)
    edge = ansel.at['upperarm01.L'][1] - .9
    elias.move = elias.move + (0, ansel.at['upperarm01.L'][1] - elias.at['upperarm01.L'][1], 0)
    elias.bend()
    for who, m in ((ansel, 1), (elias, -1)):
        who.spine(bow=12, lean=-3 * m)
        grey(who)
    stone = holding.Board((0, edge - 2, 6.4), np.eye(3), (40, 4, 14))
    wet = []
    for who, side, x, far, turn in ((ansel, 'R', -2.55, .1, .05), (ansel, 'L', -.9, .3, -.1), (elias, 'R', .8, .15, .1), (elias, 'L', 2.5, .25, -.08)):
        f = unit((turn, .12, 1))                                                   # over the edge, and as far in as they get
        g.relaxed(who, side, .5, 0)
        g.arm(who, side, np.array([x, edge + .34, far]) - f * .95, f, (0, 1, -.12), (.8, -1, -.1))
        g.settle(who, side, stone, (40, 62, 40), spread=1, thumb=(10, 20, 20, 45), press=.9)
        wet.append((x, far))
    g.look(ansel, 8, -34, -8)
    g.look(elias, -8, -32, 7)
    for who in (ansel, elias): who.looks_up, who.gaze = True, (0, 4)
    s.add(props.box((0, edge - 2.3, 4.87), np.eye(3), (26, 4, 11.08), '#3c3f58'))                      # between the stones
    for z, deep, xs in ((.7, 2.6, (-12.5, -5.2, -.05, 5.4, 10.8)), (3.4, 2.6, (-12, -7.4, -2.6, 1.9, 6.6, 13)), (6.1, 2.6, (-11, -6.6, -1.2, 4., 8, 12)), (8.9, 2.8, (-12, -7.4, -3.6, 1.3, 6.6, 10))):
        for a, b in zip(xs, xs[1:]):
            stone = props.box(((a + b) / 2, edge - 2 - .05 * (z > 2), z), np.eye(3), (b - a - .08, 4, deep), '#7e84a6' if z < 2 else '#686e92', props.p.WET, soft=.07, shine=.5, gloss=10)
            v = stone.v
            runs = sum(np.clip(1.15 - np.hypot((v[:, 0] - x - .1 * np.sin(v[:, 2] * 4 + x)) / .75, np.maximum(v[:, 2] - far, 0) / (1.6 + np.sin(x * 3) * .5)), 0, .5) * 2 for x, far in wet)          # the harbour runs out of their sleeves
            stone.color = stone.color * ((1 + .2 * np.sin(v @ (2.1, 0, 1.3) + a) * np.sin(v @ (-1.2, 0, 2.7)) + .2 * np.sin(a * 9)) * (1 - .55 * np.clip(runs, 0, 1)))[:, None]
            s.add(stone)
    t = np.linspace(0, np.pi, 60)
    s.add(props.tube(np.c_[7.5 * np.cos(t), np.full(60, edge - 4.5), -2.5 - 5.2 * np.sin(t)], .3, '#d09a5c', props.p.WET, shine=.3))
    s.add(props.tube(np.c_[7.3 * np.cos(t), np.full(60, edge - 5.2), -2.5 - 5 * np.sin(t)], .55, '#2f8a66', props.p.WET, shine=.3))
    s.view(at=(0, edge + 1.6, -1.2), scale=168, place=(810, 600), rise=40)
    lit(s, (.65, .5, .45), (1.1, .85, .7), (-.7, .6, -.5), (.8, .9, 1.3), air=(.32, .36, .56), seen=True)


def wooden(at, F, wood):
    """A cook's spoon, as one sees it from near."""
    b = np.linspace(-.75, 2.05, 260)
    wide, thin = (PchipInterpolator(x, y)(b) for x, y in (([-.75, -.72, -.6, -.2, 1.05, 1.25, 1.45, 1.7, 1.88, 1.98, 2.04, 2.05], [.001, .05, .075, .08, .062, .1, .22, .3, .25, .16, .05, .001]),
                                                          ([-.75, -.72, -.6, 1.1, 1.4, 1.8, 2.0, 2.05], [.001, .05, .07, .055, .07, .07, .04, .001])))
    def carved(q, t):
        q = q.copy()
        deep = np.clip(1 - (wide[:, None] * np.cos(t) / .25) ** 2 - ((b[:, None] - 1.67) / .31) ** 2, 0, 1)
        q[..., 2] = np.sin(t) * thin[:, None] - (np.sin(t) > 0) * .14 * deep ** .75
        return q
    grain = 1 + .1 * np.sin(np.linspace(0, 2 * np.pi, 96, endpoint=False)[None] * 9 + 1.5 * np.sin(b[:, None] * 2.2)) + .05 * np.sin(b[:, None] * 31 + 2)
    return [props.lathe(np.c_[wide, b], (np.array(at, float), F), (props.p.linear(wood) * grain[..., None]).reshape(-1, 3), props.p.CLOTH, 96, shape=carved, shine=.15, gloss=14)]


@scene('crowd/spoons')
def spoons(s):
    """One for each of them, and one that she keeps: three hands, three spoons, seen from above."""
    size = 1.22
    for id, side, shoulder, heading, at, way, wood in (('ansel_oilskin', 'R', (-4.6, -3.2, -.4), 52, (-1.2, .1, 0), (.3, 1, 0), '#b9814a'), ('elias_soaked', 'L', (4.6, -3.1, -.4), -52, (1.2, .2, 0), (-.3, 1, 0), '#a8703c'),
                                                       ('her', 'R', (-2.9, -4.7, .4), 48, (-.1, -1.4, .35), (0, 1, -.05), '#c6935c')):
        who = s.heroine() if id == 'her' else s.person(id)
        who.looks_up = True
        who.local['root'] = turn((0, 0, 1), 180 - heading) @ turn((1, 0, 0), 112)
        who.bend()
        lies_down(who)
        who.spine(bow=-16)
        who.move = who.move + shoulder - who.at['upperarm01.' + side]
        who.bend()
        at, way = np.array(at, float), unit(way)
        F = np.stack([np.cross(way, (0, 0, 1)), way, (0, 0, 1)], 1)
        F[:, 2] = np.cross(F[:, 0], F[:, 1])
        g.grip(who, side, g.Rod(at + way, at - way, .09 * size), at, (0, .1, 1), wish=(.5, -1, -.2))
        s.add(*wooden(at, F * size, wood))
        behind_back(who, 'LR'[side == 'L'])
    s.view(at=(0, 0, 0), scale=212, place=(810, 806))
    lit(s, (-.4, .45, .8), (1.15, 1., .85), (.7, .5, -.5), (.9, .9, 1.2), air=(.42, .42, .6), seen=True)


@scene('downhill/downhill')
@felt('mira', happy=dict(mouth_open=.5, mouth_corner_puller=.9, mouth_retraction=.5, squint=.045, cheeks=.12, eyebrows_up=.6, gaze=(0, 0)))
def downhill(s):
    """With her feet off both pedals, ringing."""
    F = furniture.ahead(40)
    F = np.stack([unit(F[:, 0] - (0, .12, 0)), F[:, 1], F[:, 2]], 1)
    bike, on, grips = furniture.bicycle((0, 0, 0), F)
    mira = s.person('mira', (0, 0, 0), 40, 'happy')
    mira.wind = np.array([-1.2, .6, -.8])
    mira.move = mira.move + on(-1.2, 9.65) - (mira.at['upperleg01.L'] + mira.at['upperleg01.R']) / 2
    mira.bend()
    mira.spine(bow=31)
    for side, z, x, y in (('R', 2.6, 6.1, -2.6), ('L', -2.5, 5.8, -3.2)):
        g.leg(mira, side, mira.at['upperleg01.' + side] + F @ np.array([x, y, z * .8]), F @ np.array([.3, 1, z * .3]), F @ np.array([.6, .8, z * .12]), F @ np.array([-.8, .6, 0]))
    g.look(mira, 14, -4, -10)
    for side, at, z in (('R', grips[1], 1), ('L', grips[0], -1)):
        end = F @ unit((-.6, 0, z))
        g.grip(mira, side, g.Rod(at - end, at + end, .17), at, F @ np.array([.35, 1, 0]), wish=(1, -.5, -.3))
    s.add(*bike)
    s.view(at=on(0, 10), scale=96, place=(750, 860), rise=-6, distance=22)
    lit(s, (-.45, .7, .6), (1.6, 1.4, 1.1), (.8, .4, -.5), (.9, .9, 1.1), air=(.56, .58, .7), seen=True)
    shoes(s, mira, '#f2e9dc', '#8a6a5a')


@scene('boathouse/bicycle')
def red(s):
    """He has let it down from the rafters, and holds it. It still has one pedal."""
    him = s.person('elias', (.2, 0, -2.9), 18, 'shy')
    ground = g.floor(him)
    bicycle, place, grips = furniture.bicycle((0, ground, 0), furniture.ahead(66), pedals=[1])
    s.add(*bicycle)
    him.spine(bow=12)
    way = unit(place(-.55, 0, -.83) - place(0, 0))
    lies(him, 'R', place(-1.9, 8.82), (-.3, -.1, .9), (0, 1, 0), (.7, -1, -.2), 1.1, firm=True)
    g.grip(him, 'L', g.Rod(grips[0] - way, grips[0] + way, .16), grips[0], (.1, .95, .2), wish=(1, -.7, .1), ease=False)
    for x, y in ((-1.35, 7.3), (4.1, 7.9)):                                               # the ropes that it hung from
        knot = place(x, y)
        s.add(*props.rope([knot + (0, -.2, .25), knot + (0, .2, .2), knot + (0, 3, .3), knot + (.05, 9, .7), knot + (.1, 16, .7)], .1, '#d8b07a'))
    g.look(him, 22, 31, 6)
    him.gaze, him.looks_up = (4, -18), True                                               # nor does he look at us
    s.view(at=(0, ground, 0), scale=58, place=(770, 1325), rise=13)
    lit(s, (.45, .4, .8), (1.6, 1.15, .74), (.8, .4, -.5), (.5, .55, 1.), air=(.4, .35, .5), seen=True)


@scene('unveiled/unveiled')
def unveiled(s):
    """With one sweep of his arm. The cloth is still in the air, and she has seen it."""
    him = s.person('elias', (-3.7, 0, -1.7), 30, 'shy')
    her = s.heroine((4.15, 0, 1.2), -40, 'surprised')
    ground = g.floor(him)
    him.spine(bow=-3, lean=-5)
    her.spine(bow=2, lean=2)
    F = furniture.ahead(8)
    at = np.array([.15, ground + 4.3, 1.2])
    chair = furniture.chair(at, F)
    for m in chair: m.v = at + (m.v - at) * .8
    s.add(*chair, props.box((-6.9, at[1] - .35, 1.6), np.eye(3), (18.4, .7, 5.4), '#9a6844', props.p.WET, soft=.1, shine=.15, gloss=12, grain=14))
    hand = him.at['upperarm01.L'] + (1.7, 3.6, .3)
    holds(him, 'L', hand, (.35, .9, .15), (-.8, .35, .4), wish=(.8, -1, 0))
    rests(him, 'R')
    regards(him, her, -30, 4)
    regards(her, him, 68, -4, 4)
    stances.act(her, 'L', 'breast')
    rests(her, 'R')
    boxes = [(at + (0, 1.8, 0), (2.1, 1.9, 1.9)), (at + (0, 4, -2), (2.1, 3.8, .4))]
    s.add(furniture.flung(boxes, (5.8, 6.8), at + (-.3, 9.4, -1.2), {-.5 + k: hand - unit((.35, .9, .15)) * (.3 - 3 * abs(k - .04)) for k in (0, .02, .04, .06, .08)}, steps=(50, 16)))
    s.view(at=(0, eyes(him)[1], 0), scale=104, place=(790, 530), rise=5)
    lit(s, (.45, .6, .6), (1.6, 1.32, .98), (-.8, .4, -.5), (.8, .85, 1.), air=(.48, .43, .5), floor=(.56, .42, .34), seen=True)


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
    s.add(furniture.tower((0, ground, 24), 33, -44, 60))
    lamp = np.array([3., ground + 23, 1])
    s.add(*holding.lantern(lamp, np.eye(3)[:, [1, 0, 2]]), props.tube([lamp, lamp + (0, 14, 0)], .08, '#4d4652'))
    s.view(at=(-5.5, ground + 9, 0), scale=48, place=(805, 830), distance=50, turn=-48, rise=-6)
    lit(s, (.3, .8, .5), (.62, .45, .32), (-.7, .4, -.5), (.6, .5, 1.), air=(.36, .31, .52), lamps=[(lamp + (0, -1, 3), (4.2, 2.7, 1.3), 9.), ((-9, ground + 6, 11), (1.3, .85, .5), 7.)], seen=True)
    for who in s.folk: shoes(s, who)


@scene('sail/wave')
def wave(s):
    """He has gone in up to the chest, and she holds the rope that he is on."""
    her = s.heroine((-1.6, 0, 0), 92, 'surprised')
    her.wind = np.array([-.7, .1, .1])
    ground = g.floor(her)
    level = ground + 4.6
    her.rotate('root', (0, 0, 1), 15).bend()
    her.spine(bow=-6, twist=-10)
    g.look(her, 74, -4, -8)
    s.view(at=(0, 5, 0), scale=132, place=(905, 690), rise=4)
    him = s.person('elias_wet', (0, 0, 0), -34, 'neutral')
    at = spot(s, 1222, 1010, -33)
    him.move = him.move + (at[0], level - .6, at[2]) - him.at['spine02']
    him.bend()
    him.spine(bow=12, lean=-8)
    g.look(him, -30, 0, -8)
    chest = him.at['spine02'] + (-.6, .5, 1.2)
    hands = np.array([.15, 1.75, 2.])
    way = unit(chest - hands)
    for side, k, m in (('R', 0, 1), ('L', 1.5, -1)): g.grip(her, side, g.Rod(hands + way * 3 * m, hands - way * 3 * m, .15), hands + way * k, (0, .9, .5 * m), wish=(.8, -1, 0))
    g.grip(him, 'R', g.Rod(chest, chest - way * 3, .15), chest - way * 1.6, (-.3, .6, .7), wish=(.8, -1, 0))
    waist = her.at['spine04']
    s.add(*props.rope([chest * k + hands * (1 - k) for k in (1, .8, .6, .4, .2, .1, 0)] + [hands - way * 1.4, waist + (-.4, -.7, 1.9), waist + (-2.4, -1.7, 1.6), waist + (-5, -3, 1), waist + (-8, -4.5, 0)], .15, across=(.1, 1, .1)))
    s.add(furniture.sea(level, [(*at[[0, 2]], 1.7), (*her.at['lowerleg01.R'][[0, 2]], 1.5)]))
    lit(s, (-.6, .6, .45), (1.5, 1.1, .7), (.7, .5, -.5), (1., 1.15, 1.45), air=(.36, .38, .62), seen=True)


def butcher():
    """Saltmere's: a big man in a striped apron."""
    import costumes, crowds, hairstyles, tailor, weaves
    def wear(o):
        tailor.trousers(o, '#4a4048')
        shirt = tailor.shirt(o, '#f3ece2', sleeve=.66, open_=.3, collar_=False)
        tailor.apron(o, shirt, '#ffffff', dark='#5a78a8', weave=weaves.stripes('#f6f0e6', '#3a5a94', .55), low=-1.4)
    crowds.folk('butcher', 'purser', 'ivory', ('#b4aca8', 'bald'), wear, age=64, weight=1.)
    hairstyles.style('butcher', shade='#8a8480', thin=0)(lambda head, rng, id: [*crowds.bald(head, rng, '#b4aca8'), hairstyles.beard(head, rng, '#c8c0bc', .16, hairstyles.moustache, 3600)])
    costumes.OUTFITS.update(butcher=wear)


def at_the_butchers(s, hands='RL'):
    """On his step, a hat in his `hands`, and the butcher before him."""
    butcher()
    ansel = s.person('ansel_hat', (-2.6, -1.5, 0), 52, 'sad')
    him = s.person('butcher', (2.5, 0, -.3), -46, 'sad')
    him.spine(bow=8)
    ansel.spine(bow=6)
    regard_each_other(ansel, him, (-12, 12), (-4, 4))
    R = ansel.R['root']
    hat = ansel.at['spine02'] + R @ np.array([-.1 if hands == 'RL' else .9, -.8 if hands == 'RL' else -1.8, 2.3])
    felt = props.hat(hat, R @ unit((0, .6, 1)), R @ np.array([0, -1., .6]))
    s.add(*felt)
    for side, m in (('R', -1), ('L', 1)):
        if side in hands: closes(ansel, side, g.Solid(*felt[:2]), hat + R @ np.array([m * 1.5, 0, 0]), R[:, 0] * -m, R @ np.array([0, .4, 1]), (.8, -1, 0), most=(50, 45, 25))
    near(s, 146, 500, rise=4)
    lit(s, (-.5, .55, .65), (1.15, 1.05, .98), (.75, .4, -.45), (.8, .62, .5), air=(.54, .53, .6), seen=True)
    return ansel, him


@scene('piece/doors')
def doors(s):
    """He is given a chop, in paper, and takes it."""
    ansel, him = at_the_butchers(s, 'L')
    at, F = spot(s, 770, 960, 2.2), np.stack([unit((1, .06, -.1)), (0, 1, 0), unit((.1, 0, 1))], 1)
    chop = parcel(at, F, (2., .6, 1.5), '#e6cfa4', '#a8402f')
    q = (chop[0].v - at) @ F
    end = (q[:, :1] / 1.) ** 2                                                                      # it is soft, and thickest in its middle
    chop[0].v = at + (q * (1 - end * (0, .36, .22))) @ F.T
    chop[0]._n = None
    s.add(*chop)
    closes(him, 'L', g.Solid(chop[0]), at + (.75, -.25, .2), (-1, .05, -.15), (.1, -1, .35), (.6, -1, 0), most=(50, 60, 40))
    closes(ansel, 'R', g.Solid(chop[0]), at + (-.55, -.25, .3), (1, .05, -.2), (-.1, -1, .35), (.6, -1, 0), most=(50, 60, 40))
    rests(him, 'R')


@scene('lisle/portrait')
def portrait(s):
    """Old Lisle in oil, who looks at the price of whoever painted him. His frame and the chimney hide what is below his waistcoat."""
    import costumes, crowds
    crowds.folk('founder', 'corvin', 'ivory', ('#d6d0cc', 'short'), crowds.suit('#2c2836', tie='#7a3040', vest='#8a6c3c'), None, .16, age=66, weight=.72)
    costumes.OUTFITS.update(founder=crowds.FOLK['founder'])
    s.is_painting = True
    him = s.person('founder', (0, 0, 0), 18, 'angry', gaze=(-.45, .1))
    him.spine(bow=2)
    g.look(him, 8, -4, 0)
    g.lay(him, 'R', 'lapel.L', (1, .3, 0))
    rests(him, 'L')
    near(s, 68, 372, x=800)
    lit(s, (-.7, .5, .4), (1.15, .92, .62), (.8, .4, -.5), (.3, .25, .3), air=(.3, .24, .24), seen=True)
