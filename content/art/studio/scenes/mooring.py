"""Moments of "Mooring Lights" in which people hold each other."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import furniture, props


def embrace(s, seen, back, feeling, side=1):
    """Two hold each other, cheek to cheek: the camera goes round (some 62 degrees, to `side`) until it sees one face over the other one's shoulder."""
    a, b = (s.heroine((x * side, 0, z), way * side, feeling, lids=1.) if id == 'her' else s.person(id, (x * side, 0, z), way * side, feeling, lids=1.)
            for id, x, z, way in ((seen, -1.5, -1.2, 74), (back, 1.5, 1., -78)))
    a.spine(bow=7)
    b.spine(bow=9)
    g.look(a, 56 * side, -4, 15 * side)
    g.look(b, -60 * side, 10, 10 * side)
    g.meet(b, a, way=(-side, 0, 0))
    return a, b


def arms_round(one, other):
    """Two who embrace hold each other: `one` by the shoulders, `other` below them."""
    g.touch(one, 'R', other, 'shoulderblade.L', wish=(.7, -1, .2))
    g.touch(one, 'L', other, 'shoulderblade.R')
    g.touch(other, 'L', one, 'ribs.R', wish=(.7, -1, .2))
    g.touch(other, 'R', one, 'back')


@scene('hug/hug')
def hug(s):
    """Mira's face, over the shoulder of who comes home."""
    mira, her = embrace(s, 'mira', 'her', 'happy')
    arms_round(mira, her)
    near(s, 200, 560, turn=69, rise=3)
    lit(s, (.45, .5, .75), (.95, .8, .64), (-.8, .5, -.5), (.9, .75, .5), air=(.52, .48, .7), seen=True)


@scene('lamplight/lamplight')
def lamplight(s):
    """Before the great lens, whose light draws their edges."""
    her, him = pair(s, 'her', 'elias_coat', lids=1.)
    g.faces(him, her, down=14, seen=8)
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -.8, .1))
    g.touch(him, 'R', her, 'back')
    g.touch(her, 'R', him, 'jaw.L', fingers=(.5, .8, 0), wish=(.4, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    near(s, 218, 560, turn=10, rise=2)
    lens = spot(s, 810, 480, -5)
    lit(s, (-.15, .75, -.25), (2.4, 1.8, 1.05), (.5, .5, -.7), (2., 1.5, .9), air=(.5, .42, .48), lamps=[(lens, (6., 4.6, 2.6), 3.5)], seen=True)


@scene('wreck/sparks')
def sparks(s):
    """He has to hold the boat, so she holds him. What light there is comes out of the water."""
    her, him = pair(s, 'her', 'elias', lids=1., turned=(70, -74))
    g.faces(him, her, down=10, tilt=14, seen=13)
    g.touch(her, 'R', him, 'jaw.L', fingers=(.6, .7, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    low, high = np.array([-9, 3.3, 3.1]), np.array([9, 3.9, 2.7])
    rail = low + (high - low) * .52
    g.grip(him, 'L', g.Rod(low, high, .24), rail, (0, 1, .4), wish=(.6, -.4, -.6))
    g.touch(him, 'R', her, 'back')
    s.add(props.tube(np.linspace(low, high, 40), .24, '#c08a52', props.p.WET, shine=.3))
    for k in range(6): s.add(props.box((low + high) / 2 - (0, .55 + k * .95, .1 + .12 * k), frame(high - low, (0, 1, 0)), (18, .93, .3), '#2f8a66', soft=.08))
    near(s, 190, 540, turn=10, rise=6)
    lit(s, (-.5, .35, .8), (.6, .66, .82), (.7, .5, -.5), (.5, .9, 1.2), air=(.44, .43, .66), floor=(.14, .46, .44), seen=True)


@scene('gangway/gangway')
def gangway(s):
    """Behind them somebody holds it very straight, and looks at the sky."""
    her, him = pair(s, 'her', 'ansel', lids=1.)
    g.faces(him, her, down=8, tilt=14, seen=13)
    g.touch(her, 'R', him, 'jaw.L', fingers=(.5, .8, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -1, .1))
    g.touch(him, 'R', her, 'back')
    near(s, 182, 600, x=925, turn=12, rise=3)
    at = spot(s, 418, 900, -38)
    elias = s.person('elias', (at[0], -2.5, at[2]), 40, 'neutral', gaze=(0, .7))
    g.look(elias, 30, -26, 4)
    F = s.camera.m.T
    rail = elias.at['root'] + F @ np.array([0, 1.4, 2.4])
    rod = lambda k: g.Rod(rail - k * F[:, 0], rail + k * F[:, 0], .2)
    g.grip(elias, 'R', rod(-1), rail - F[:, 0] * 1.3, (0, 1, .4))
    g.grip(elias, 'L', rod(1), rail + F[:, 0] * 1.3, (0, 1, .4))
    s.add(props.tube([rail + F[:, 0] * k - (0, k * .1, 0) for k in np.linspace(-14, 16, 30)], .2, '#f0e6d8', props.p.WET, shine=.3))
    lit(s, (-.5, .8, .45), (1.1, 1., .84), (.8, .4, -.5), (.7, .8, 1.), air=(.68, .68, .74), seen=True)


@scene('church/kiss')
def kiss(s):
    him, her = pair(s, 'ansel', 'her', lids=1.)
    g.faces(him, her, down=8, tilt=-15, seen=13)
    g.touch(him, 'R', her, 'jaw.L', fingers=(.6, .7, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'upperarm.R', wish=(.5, -1, .2))
    g.touch(him, 'L', her, 'back')
    g.touch(her, 'R', him, 'shoulderblade.L')
    near(s, 215, 560, turn=-12, rise=3)
    lit(s, (.55, .55, .6), (1., .78, .56), (-.8, .4, -.5), (.75, .6, 1.), air=(.5, .42, .56), seen=True)


@scene('sail/sail')
def sail(s):
    him, her = pair(s, 'elias_wet', 'her', lids=1.)
    g.faces(him, her, down=10, tilt=0, place=g.FOREHEAD)
    g.touch(her, 'L', him, 'jaw.R', fingers=(-.5, .8, 0), wish=(.5, -1, .2))
    g.touch(him, 'R', her, 'waist.L')
    near(s, 200, 520, turn=-10, rise=2)
    lit(s, (.5, .35, .75), (1.05, .8, .52), (-.8, .5, -.4), (.55, .65, 1.), air=(.48, .42, .56), seen=True)
    s.add(props.wrap([him, her], him.at['neck01'][1] - .6, room=.5, shut=.15, held=-.5, folds=1.3))


@scene('step/step')
def step(s):
    """They sit on the step; she holds her by the oilskin."""
    her = s.heroine((-1.35, 0, 0), 22, 'sad', lids=1.)
    tilda = s.person('tilda', (1.35, 0, .1), -20, 'sad', lids=1., mouth=.3)
    ground = g.floor(her)
    for who in (her, tilda): sits(who, 4.)
    her.spine(bow=10, lean=4, twist=6)
    tilda.spine(bow=20, lean=-12)
    g.look(tilda, -42, 26, -22)
    g.look(her, 10, 20, 20)
    g.meet(tilda, her, way=(-1, 0, 0))
    g.touch(her, 'L', tilda, 'shoulder.L')
    g.touch(tilda, 'R', her, 'lapel.L', wish=(.7, -1, .2))
    g.touch(her, 'R', tilda, 'forearm.R', wish=(.7, -1, .2))
    s.add(props.box((0, ground + 2, -.4), np.eye(3), (16, 4, 5), '#a9a6b4', soft=.2, grain=14))
    near(s, 150, 560, rise=5)
    lit(s, (-.3, .8, .55), (.72, .78, .88), (.7, .4, -.5), (.6, .7, .9), air=(.6, .64, .74), seen=True)


@scene('flour/flour')
def flour(s):
    """The other way round: she holds her breath, and lets it go down a neck."""
    her, mira = embrace(s, 'her', 'mira', 'sad', side=-1)
    g.touch(her, 'L', mira, 'shoulderblade.R', wish=(.7, -1, .2))
    g.touch(her, 'R', mira, 'nape.L')
    g.touch(mira, 'R', her, 'ribs.L', wish=(.7, -1, .2))
    g.touch(mira, 'L', her, 'back')
    near(s, 205, 560, turn=-62, rise=3)
    lit(s, (-.45, .5, .75), (1., .84, .64), (.8, .5, -.5), (1., .8, .55), air=(.6, .5, .52), seen=True)


@scene('norrey/arden')
def arden(s):
    """A father's face, over the shoulder of his son, who is the taller one."""
    father, son = embrace(s, 'tomas', 'elias_coat', 'sad')
    arms_round(father, son)
    near(s, 205, 560, turn=62, rise=0)
    lit(s, (.5, .4, .75), (1.05, .9, .72), (-.8, .4, -.5), (.9, .85, .8), air=(.6, .62, .76), seen=True)


@scene('waltz/waltz')
def waltz(s):
    """She's small, and stands on her partner's feet."""
    her, frost = pair(s, 'her', 'frost', apart=4., lids=1., feeling='happy', mouth=.4)
    frost.move = frost.move - (0, 1.4, 0)
    her.spine(bow=2, lean=-4)
    frost.spine(bow=-8)
    g.look(her, 70, 20, 6)
    g.look(frost, -62, -22, 8)
    g.meet(frost, her, gap=.7)
    g.touch(frost, 'L', her, 'shoulder.R', wish=(.5, -1, .2))
    g.touch(frost, 'R', her, 'shoulder.L', wish=(.5, -1, .2))
    g.touch(her, 'R', frost, 'ribs.L', wish=(.6, -1, .2))
    g.touch(her, 'L', frost, 'back', wish=(.6, -1, .2))
    near(s, 178, 500, turn=-30, rise=2)
    lit(s, (.35, .2, .9), (1., .84, .66), (-.8, .4, -.5), (1., .7, .5), air=(.68, .54, .6), seen=True)


@scene('trust/trust')
def trust(s):
    elias, ansel = pair(s, 'elias', 'ansel', apart=5., turned=(62, -80))
    elias.spine(bow=3)
    g.look(elias, 72, 8, 2)
    g.look(ansel, -74, 10, -2)
    g.clasp(elias, 'R', ansel, 'R', (.1, 3.9, 1.3), along=(1, -.45, 0), its_along=(-1, -.45, 0), back=(0, .1, 1))
    g.touch(elias, 'L', ansel, 'handback.R')
    rests(ansel, 'L')
    near(s, 172, 470, turn=-14, rise=3)
    lit(s, (.35, .6, .7), (.98, .92, .82), (-.8, .4, -.4), (.8, .85, 1.), air=(.62, .58, .62), seen=True)


@scene('floor/floor')
def floor(s):
    """He folds up like a carpenter's rule, and she sits down and holds on."""
    F = furniture.ahead(84)
    him = s.person('elias', (.9, 0, 0), 30, 'sad', lids=1.)
    her = s.heroine((-1.9, 0, .3), 48, 'sad', lids=1.)
    ground = g.floor(him)
    sits(him, -.1, 118, 122)
    sits(her, -.1, 112, 118)
    him.spine(bow=34)
    her.spine(bow=16, lean=8)
    g.look(him, 26, 44, -8)
    g.meet(her, him, way=(1, 0, -.1))
    g.look(her, 52, 24, 22)
    g.touch(her, 'L', him, 'shoulder.L')
    knee = him.folded((him.at['lowerleg01.L'] + him.at['lowerleg01.R'])[None] / 2)[0]
    for side, k in (('R', -1), ('L', 1)): lies(him, side, knee + (k * .5, .75, .3), (-k * .8, 0, .6), (0, 1, .2))
    lies(her, 'R', him.at['lowerarm01.R'] * .4 + him.at['wrist.R'] * .6 + (-.1, .5, .2), (.9, -.1, .3), (-.1, 1, .4))
    bike, on, _ = furniture.bicycle((1.5, ground, -4.2), F, pedals=[1])
    s.add(*bike)
    near(s, 142, 620, him, her, rise=9)
    lit(s, (-.5, .7, .55), (.98, .78, .58), (.8, .4, -.5), (.5, .55, 1.), air=(.5, .46, .64), seen=True)
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('chair/chair')
def chair(s):
    """He kneels beside it, to check a leg; she turns, and takes his face."""
    F = furniture.ahead(-12)
    her = s.heroine((-1.2, 0, 0), -12, lids=1.)
    him = s.person('elias', (3.2, 0, .6), -86, lids=1.)
    ground = g.floor(her)
    seat = her.at['root'] * (1, 0, 1) + (0, ground, 0)
    sits(her, 4.6)
    g.kneel(him)
    her.spine(bow=6, twist=34, lean=10)
    g.faces(her, him, down=10, tilt=12, bow=20, to=66)
    g.touch(her, 'R', him, 'jaw.L', fingers=(.7, .6, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'jaw.R', fingers=(.7, .6, 0), wish=(.5, -1, .2))
    s.add(*furniture.chair(seat + F @ np.array([.9, 0, 0]), F))
    g.touch(him, 'R', her, 'upperarm.L', wish=(.7, -1, .2))
    rests(him, 'L')
    near(s, 128, 470, x=850, rise=4)
    lit(s, (.5, .6, .6), (1., .9, .76), (-.8, .4, -.5), (.8, .85, 1.), air=(.62, .56, .58), seen=True)
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('grasp/grasp')
def grasp(s):
    """From behind: two who sit on a rock before half a ship, and their hands."""
    s.is_from_behind = True
    him = s.person('elias_coat', (-1.9, 0, 0), 172)
    her = s.heroine((1.7, 0, 0), 188)
    ground = g.floor(him)
    for who in (him, her): sits(who, 4.)
    him.spine(bow=9)
    her.spine(bow=7)
    g.look(him, 138, 10, 3)
    g.look(her, 218, 0, 4)
    top = ground + 4.
    g.clasp(her, 'L', him, 'R', (-.1, top + .75, 1.), along=(-.6, -.8, .1), its_along=(.6, -.8, .1), back=(.3, .3, 1), wish=(.6, -.6, -.6), its_wish=(.6, -.6, -.6))
    rests(him, 'L')
    rests(her, 'R')
    s.add(furniture.rock((-.6, top - 4.35, .4), (14, 11, 9), 3, '#9aa0b2'), furniture.rock((5.6, top - 6, 2), (7, 9, 8), 5), furniture.rock((-6., top - 6.5, 2.5), (6, 9, 7), 8))
    near(s, 116, 400, rise=7)
    lit(s, (-.6, .6, -.3), (1.1, .95, .78), (.7, .4, -.5), (.9, .85, .8), air=(.68, .7, .78), seen=True)


@scene('carry/carry')
def carry(s):
    """One arm under her knees. He looks straight ahead."""
    him = s.person('elias_wedding', (.1, 0, 0), 6, 'happy')
    her = s.heroine((0, 0, 0), 0, 'happy')
    up, front = unit((-.86, .5, .1)), (.45, .8, .4)
    her.local['root'] = frame(up, front)[:, [2, 0, 1]]
    her.local['root'][:, 0] = np.cross(up, her.local['root'][:, 2])
    her.bend()
    her.move = her.move + np.array([1.3, 2.4, 2.2]) - her.at['root']
    sits(her, None, 62, 82)
    lies_down(her)
    her.spine(bow=20)
    g.look(her, 52, -16, -24)
    g.look(him, 30, 4, -4)
    g.touch(her, 'L', him, 'shoulderblade.R', wish=(0, 1, -.2))
    g.touch(her, 'R', him, 'lapel.L', wish=(.5, -1, .5))
    g.touch(him, 'R', her, 'ribs.R', wish=(1, -.6, .3), thumb=(2, 2, 4))
    knees = her.folded((her.at['lowerleg01.L'] + her.at['lowerleg01.R'])[None] / 2)[0]
    g.arm(him, 'L', knees + (-1.6, -2.7, 1.5), (.1, .9, .35), (0, -.3, .9), (.3, -1, -.5))
    g.relaxed(him, 'L', 2.2)
    near(s, 118, 430, him, x=830)
    lit(s, (-.45, .7, .6), (1.02, .86, .68), (.8, .4, -.5), (1., .7, .55), air=(.66, .54, .58), seen=True)
    shoes(s, her, '#5a3426')


@scene('piece/piece')
def piece(s):
    """She leans down from the rocks, he reaches up from the boat."""
    her, him = pair(s, 'her', 'elias', apart=6.4, feeling='sad')
    her.move = her.move + (0, 1.5, 0)
    him.move = him.move + (0, -1.9, 0)
    her.spine(bow=30)
    him.spine(bow=8)
    g.look(her, 66, 26)
    g.look(him, -68, -22)
    g.clasp(her, 'R', him, 'L', (.1, 4.2, .9), along=(.9, -.5, 0), its_along=(-1, .35, 0), back=(.35, 1, .5))
    rests(her, 'L')
    rests(him, 'R')
    s.view(at=(0, 5, 0), scale=158, place=(812, 900))
    at = lambda *q: [spot(s, *a) for a in q]
    s.add(*furniture.hull(at((862, 1150, 1.2), (1010, 1208, 2.4), (1250, 1222, 2.9), (1700, 1180, 2.8)), at((930, 1400, .8), (1060, 1600, 1.4), (1300, 1690, 1.6), (1700, 1690, 1.6)), (-.1, 0, .9)))
    for x, y, size, seed in ((210, 1590, (6.6, 6.4, 4.6), 4), (610, 1740, (3.4, 4.6, 3.2), 7)): s.add(furniture.rock(spot(s, x, y, 2.6), size, seed, '#62668c', '#35684f', low=.12))
    hand = np.array([.1, 4.2, .9])
    lit(s, (-.3, .8, .4), (.5, .52, .8), (.7, .5, -.5), (1., .8, .5), air=(.36, .36, .62), lamps=[(hand + (0, -.6, .9), (1.9, 1.2, .6), 2.)], seen=True)
