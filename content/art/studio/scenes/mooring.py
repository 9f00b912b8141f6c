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
    near(s, 232, 620, x=790, turn=77, rise=4)
    lit(s, (.55, .6, .45), (1.5, 1.1, .7), (-.8, .5, -.5), (.9, .75, 1.), air=(.36, .33, .62), floor=(.4, .26, .34), seen=True)


@scene('lamplight/lamplight')
def lamplight(s):
    """Before the great lens, whose light draws their edges."""
    her, him = pair(s, 'her', 'elias_coat', lids=1.)
    g.faces(him, her, down=16, tilt=16, seen=14)
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -.8, .1))
    g.touch(him, 'R', her, 'back')
    g.touch(her, 'R', him, (.74, 6.5, .7), fingers=(.65, .75, 0), wish=(.4, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    near(s, 248, 640, x=775, turn=10, rise=2)
    lens = spot(s, 810, 520, -5)
    lit(s, (-.15, .75, -.25), (2.4, 1.8, 1.05), (.5, .5, -.7), (2., 1.5, .9), air=(.5, .42, .48), lamps=[(lens, (6., 4.6, 2.6), 3.5)], seen=True)


@scene('wreck/sparks')
def sparks(s):
    """He has to hold the boat, so she holds him. What light there is comes out of the water."""
    her, him = pair(s, 'her', 'elias', lids=1., turned=(70, -74))
    g.faces(him, her, down=12, tilt=16, seen=14)
    g.touch(her, 'R', him, (.74, 6.5, .7), fingers=(.65, .75, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    low, high = np.array([-9, 4.1, 3.5]), np.array([9, 4.7, 3.1])
    rail = low + (high - low) * .52
    g.grip(him, 'L', g.Rod(low, high, .24), rail, (0, 1, .4), wish=(.6, -.4, -.6))
    g.touch(him, 'R', her, 'shoulderblade.L')
    s.add(props.tube(np.linspace(low, high, 40), .24, '#c08a52', props.p.WET, shine=.3))
    for k in range(6): s.add(props.box((low + high) / 2 - (0, .55 + k * .95, .1 + .12 * k), frame(high - low, (0, 1, 0)), (18, .93, .3), '#2f8a66', soft=.08))
    near(s, 232, 560, turn=10, rise=8)
    glow = spot(s, 810, 1060, 3.2)
    lit(s, (-.6, .5, .6), (.85, .68, .8), (.7, .4, -.5), (.5, 1.1, 1.3), air=(.48, .37, .5), floor=(.42, .42, .5), lamps=[(glow, (.35, .95, 1.15), 2.2)], seen=True)


@scene('gangway/gangway')
def gangway(s):
    """Behind them somebody holds it very straight, and looks at the sky."""
    her, him = pair(s, 'her', 'ansel', lids=1.)
    her.wind = him.wind = np.array([-1.1, .25, -.2])
    g.faces(him, her, down=12, tilt=16, seen=14)
    g.touch(her, 'R', him, (.74, 6.5, .7), fingers=(.65, .75, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -1, .1))
    g.touch(him, 'R', her, 'back')
    near(s, 196, 720, x=905, turn=12, rise=3)
    at = spot(s, 415, 1060, -24)
    elias = s.person('elias', at, 40, 'neutral', gaze=(-6, 12))
    elias.move = elias.move + at - elias.at['root']
    g.look(elias, 30, -26, 4)
    F = s.camera.m.T
    rail = elias.at['root'] + F @ np.array([0, 1.4, 2.4])
    rod = lambda k: g.Rod(rail - k * F[:, 0], rail + k * F[:, 0], .2)
    g.grip(elias, 'R', rod(-1), rail - F[:, 0] * 1.3, (0, 1, .4))
    g.grip(elias, 'L', rod(1), rail + F[:, 0] * 1.3, (0, 1, .4))
    s.add(props.tube([rail + F[:, 0] * k - (0, k * .1, 0) for k in np.linspace(-14, 16, 30)], .2, '#f0e6d8', props.p.WET, shine=.3))
    lit(s, (-.15, .95, -.1), (1.9, 1.6, 1.2), (.8, .4, -.5), (1.2, 1.1, .9), air=(.82, .74, .76), floor=(.8, .6, .46), seen=True)


@scene('church/kiss')
def kiss(s):
    him, her = pair(s, 'ansel', 'her', lids=1.)
    g.faces(him, her, down=16, tilt=-17, seen=14)
    g.touch(him, 'R', her, (.74, 6.5, .7), fingers=(.6, .8, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulder.R', wish=(.6, -1, .3))
    g.touch(him, 'L', her, 'back')
    g.touch(her, 'R', him, 'shoulderblade.L')
    near(s, 262, 640, turn=-12, rise=3)
    lit(s, (.1, .8, .45), (1.7, 1.2, .72), (-.8, .4, -.5), (1.1, .8, .5), air=(.3, .24, .42), floor=(.36, .2, .2), seen=True)


@scene('sail/sail')
def sail(s):
    """Brow to brow, over a lantern."""
    him, her = pair(s, 'elias_wet', 'her', lids=1.)
    g.faces(him, her, down=14, tilt=0, place=g.FOREHEAD, seen=14)
    g.touch(her, 'L', him, (-.78, 6.45, .4), fingers=(-.75, .6, 0), wish=(.5, -1, .2))
    g.touch(him, 'R', her, 'waist.L')
    near(s, 245, 600, turn=-10, rise=2)
    cloth = props.wrap([him, her], him.at['neck01'][1] - .6, room=.5, shut=.15, held=-.5, folds=1.3)
    s.add(cloth, props.p.Mesh(cloth.v - cloth.normals * .03, cloth.f[:, ::-1], '#e6d8bf', layer='inside'))
    lamp = spot(s, 740, 1010, 2.6)
    lit(s, (-.3, .8, .2), (.3, .28, .5), (-.8, .5, -.4), (.45, .55, 1.1), air=(.3, .25, .42), lamps=[(lamp, (2., 1.15, .55), 2.1)], seen=True)


@scene('step/step')
def step(s):
    """They sit on the step; she holds her by the oilskin."""
    her = s.heroine((-1.35, 0, 0), 26, 'sad', lids=1.)
    tilda = s.person('tilda', (1.35, 0, .1), -26, 'sad', lids=1., mouth=.3)
    ground = g.floor(her)
    for who in (her, tilda): sits(who, 4.)
    her.spine(bow=12, lean=6, twist=8)
    tilda.spine(bow=20, lean=-14)
    g.look(tilda, -38, 22, -24)
    g.look(her, 16, 20, 20)
    g.meet(tilda, her, way=(-1, 0, 0))
    g.touch(her, 'L', tilda, 'upperarm.L', wish=(.6, .2, -.6))
    g.touch(tilda, 'R', her, 'lapel.L', wish=(.7, -1, .2))
    g.touch(her, 'R', tilda, 'forearm.R', wish=(.7, -1, .2))
    s.add(props.box((0, ground + 2, -.4), np.eye(3), (16, 4, 5), '#a9a6b4', soft=.2, grain=14))
    near(s, 205, 600, rise=5)
    lit(s, (-.75, .7, .1), (1.25, 1.3, 1.4), (.7, .4, -.5), (.8, .95, 1.2), air=(.42, .46, .6), seen=True)


@scene('flour/flour')
def flour(s):
    """The other way round: she holds her breath, and lets it go down a neck."""
    her, mira = embrace(s, 'her', 'mira', 'sad', side=-1)
    g.touch(her, 'L', mira, 'shoulderblade.R', wish=(.7, -1, .2))
    g.touch(her, 'R', mira, 'nape.L')
    g.touch(mira, 'R', her, 'ribs.L', wish=(.7, -1, .2))
    g.touch(mira, 'L', her, 'back')
    near(s, 255, 620, turn=-62, rise=3)
    lit(s, (-.65, .65, .3), (1.7, 1.3, .85), (.8, .5, -.5), (1., .8, .55), air=(.4, .32, .42), seen=True)


@scene('norrey/arden')
def arden(s):
    """A father's face, over the shoulder of his son, who is the taller one."""
    father, son = embrace(s, 'tomas', 'elias_coat', 'sad')
    father.wind = son.wind = np.array([.6, .1, -.8])
    arms_round(father, son)
    near(s, 250, 640, x=775, turn=62, rise=0)
    lit(s, (-.7, .45, .1), (1.9, 1.45, .95), (.8, .4, -.5), (.7, .75, 1.1), air=(.44, .44, .62), seen=True)


@scene('waltz/waltz')
def waltz(s):
    """She's small, and stands on her partner's feet."""
    her = s.heroine((-2, 0, 0), 75, 'shy', lids=1.)
    frost = s.person('frost', (2, 0, 0), -78, 'happy', lids=1., mouth=.8)
    her.wind = np.array([-.8, .2, -.3])
    frost.move = frost.move - (0, 1.4, 0)
    her.spine(bow=2, lean=-8)
    frost.spine(bow=-10, lean=8)
    g.look(her, 66, 20, 10)
    g.look(frost, -48, -24, 14)
    g.meet(frost, her, gap=.7)
    g.touch(frost, 'L', her, 'shoulder.R', wish=(.5, -1, .2))
    g.touch(frost, 'R', her, 'shoulder.L', wish=(.5, -1, .2))
    g.touch(her, 'R', frost, 'ribs.L', wish=(.6, -1, .2))
    g.touch(her, 'L', frost, 'back', wish=(.6, -1, .2))
    near(s, 200, 560, x=845, turn=-30, rise=2)
    lit(s, (.6, .55, .5), (1.5, 1.1, .75), (-.8, .4, -.5), (1.3, .85, .55), air=(.5, .38, .5), seen=True)


@scene('trust/trust')
def trust(s):
    elias, ansel = pair(s, 'elias', 'ansel', apart=5.9, turned=(62, -80))
    elias.spine(bow=8)
    ansel.spine(bow=4)
    g.look(elias, 72, 14, 2)
    g.look(ansel, -74, 16, -2)
    g.clasp(elias, 'R', ansel, 'R', (.1, 3.7, 2.), along=(1, -.25, .1), its_along=(-1, -.25, .1), back=(0, .3, 1))
    g.touch(elias, 'L', ansel, 'wrist.R')
    rests(ansel, 'L')
    near(s, 190, 440, turn=-14, rise=6)
    lit(s, (-.1, .8, -.2), (1.7, 1.5, 1.2), (-.8, .4, -.4), (.9, .9, 1.1), air=(.5, .46, .56), floor=(.5, .38, .3), lamps=[((.1, 4.6, 4.), (.9, .7, .45), 2.5)], seen=True)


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
    g.look(him, 24, 40, -8)
    g.meet(her, him, way=(1, 0, -.1))
    g.look(her, 48, 22, 24)
    g.touch(her, 'L', him, 'shoulder.L')
    knee = him.folded((him.at['lowerleg01.L'] + him.at['lowerleg01.R'])[None] / 2)[0]
    for side, k in (('R', -1), ('L', 1)): lies(him, side, knee + (k * .5, .75, .3), (-k * .8, 0, .6), (0, 1, .2))
    lies(her, 'R', him.at['lowerarm01.R'] * .4 + him.at['wrist.R'] * .6 + (-.1, .65, .45), (.9, -.1, .3), (-.1, 1, .4))
    bike, on, _ = furniture.bicycle((-3.2, ground, -3.6), F, pedals=[1])
    s.add(*bike)
    near(s, 185, 640, him, her, rise=9)
    lit(s, (-.7, .75, .25), (1.5, 1.05, .65), (.8, .4, -.5), (.5, .6, 1.2), air=(.34, .3, .5), seen=True)
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('chair/chair')
def chair(s):
    """He kneels before it, to check a leg; she bows down, and takes his face in both hands."""
    F = furniture.ahead(84)
    her = s.heroine((-1.9, 0, 0), 84, lids=1.)
    him = s.person('elias', (2.6, 0, .6), -82, lids=1.)
    ground = g.floor(her)
    seat = her.at['root'] * (1, 0, 1) + (0, ground, 0)
    sits(her, 4.6)
    g.kneel(him, low=True)
    her.spine(bow=26)
    g.faces(her, him, down=26, tilt=12, bow=50, seen=12)
    g.touch(her, 'R', him, (.74, 6.5, .7), fingers=(.7, .6, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, (-.74, 6.5, .7), fingers=(.7, .6, 0), wish=(.5, -1, .2))
    s.add(*furniture.chair(seat + F @ np.array([.9, 0, 0]), F))
    g.touch(him, 'L', her, 'waist.R', wish=(.7, -1, .2))
    rests(him, 'R')
    near(s, 158, 520, x=875, rise=4)
    lit(s, (.1, .8, -.3), (2., 1.7, 1.25), (-.8, .4, -.5), (.8, .85, 1.), air=(.64, .54, .56), floor=(.66, .5, .38), seen=True)
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('grasp/grasp')
def grasp(s):
    """From behind: two who sit on a rock before half a ship, and their hands."""
    s.is_from_behind = True
    him = s.person('elias_coat', (-2.2, 0, 0), 162)
    her = s.heroine((1.9, 0, 0), 200)
    him.wind = her.wind = np.array([1.1, .3, 0])
    ground = g.floor(him)
    for who in (him, her): sits(who, 4.)
    him.spine(bow=12)
    her.spine(bow=6, lean=-7)
    g.look(him, 128, 14, 3)
    g.look(her, 232, 0, 10)
    top = ground + 4.
    lies(him, 'R', np.array([-.45, top + .55, 1.9]), (.8, -.1, .6), (0, 1, .3), (.6, -.6, -.6), .6)
    g.touch(her, 'L', him, 'handback.R', fingers=(-1, -.1, .3), wish=(.6, -.6, -.6))
    rests(him, 'L')
    rests(her, 'R')
    s.add(furniture.rock((-.6, top - 4.35, .4), (14, 11, 9), 3, '#9aa0b2'), furniture.rock((5.6, top - 6, 2), (7, 9, 8), 5), furniture.rock((-6., top - 6.5, 2.5), (6, 9, 7), 8))
    near(s, 150, 380, rise=12)
    lit(s, (-.8, .55, .1), (2.1, 1.5, .9), (.7, .4, -.5), (1.5, 1.2, .9), air=(.52, .5, .66), seen=True)


@scene('carry/carry')
def carry(s):
    """One arm under her knees. He looks straight ahead."""
    him = s.person('elias_wedding', (0, 0, 0), 14, 'neutral')
    her = s.heroine((0, 0, 0), 0, 'shy', gaze=(14, 8))
    up, front = unit((-.72, .68, .1)), (.7, .5, .5)
    her.local['root'] = frame(up, front)[:, [2, 0, 1]]
    her.local['root'][:, 0] = np.cross(up, her.local['root'][:, 2])
    her.bend()
    her.move = her.move + np.array([.35, 1.5, 2.1]) - her.at['root']
    sits(her, None, 80, 84)
    lies_down(her)
    her.spine(bow=14)
    g.look(her, 66, -14, -16)
    g.look(him, 14, -4, -2)
    g.touch(her, 'L', him, 'shoulderblade.R', wish=(0, 1, -.2))
    g.touch(her, 'R', him, 'lapel.L', wish=(.5, -1, .5))
    g.touch(him, 'R', her, (-1.35, 3.5, .3), wish=(1, -.6, .3))
    knees = her.folded((her.at['lowerleg01.L'] + her.at['lowerleg01.R'])[None] / 2)[0]
    g.arm(him, 'L', knees + (-.7, -1.5, 1.4), (.1, .9, .35), (0, -.3, .9), (.3, -1, -.5))
    g.relaxed(him, 'L', 2.2)
    near(s, 122, 470, him, x=790)
    lit(s, (-.45, .7, .6), (1.02, .86, .68), (.8, .4, -.5), (1., .7, .55), air=(.66, .54, .58), seen=True)
    shoes(s, her, '#5a3426')


@scene('piece/piece')
def piece(s):
    """She leans down from the rocks, he reaches up from the boat."""
    her, him = pair(s, 'her', 'elias', apart=6.6, feeling='sad')
    her.move = her.move + (0, 1.3, 0)
    him.move = him.move + (0, -1.4, 0)
    her.spine(bow=34)
    him.spine(bow=6)
    g.look(her, 64, 28, 6)
    g.look(him, -64, -20, 4)
    hand = np.array([.1, 4.1, 1.3])
    g.clasp(her, 'R', him, 'L', hand, along=(.9, -.5, 0), its_along=(-1, .35, 0), back=(.35, 1, .5))
    rests(her, 'L')
    rests(him, 'R')
    s.view(at=(0, 5, 0), scale=172, place=(785, 900))
    at = lambda *q: [spot(s, *a) for a in q]
    s.add(*furniture.hull(at((862, 1230, 1.2), (1010, 1290, 2.4), (1250, 1310, 2.9), (1700, 1270, 2.8)), at((930, 1480, .8), (1060, 1680, 1.4), (1300, 1770, 1.6), (1700, 1770, 1.6)), (-.1, 0, .9)))
    for x, y, size, seed in ((210, 1640, (6.6, 6.4, 4.6), 4), (610, 1790, (3.4, 4.6, 3.2), 7)): s.add(furniture.rock(spot(s, x, y, 2.6), size, seed, '#62668c', '#35684f', low=.12))
    lit(s, (-.3, .8, .4), (.34, .4, .74), (.7, .5, -.5), (1.2, .95, .6), air=(.26, .27, .55), lamps=[(hand + (0, .5, 1.2), (2.6, 1.6, .8), 2.2)], seen=True)


@scene('lamplight/switch')
def switch(s):
    """It's stiff. Four hands take hold of it."""
    low, high = np.array([0, -.6, 2.2]), np.array([.35, 5.9, 2.6])
    way = unit(high - low)
    tilda = s.person('tilda', (-3.9, 0, .1), 58, 'happy')
    her = s.heroine((-1.35, 0, -2.6), 14, 'happy')
    elias = s.person('elias', (1.5, 0, -3.), -12, 'happy')
    mira = s.person('mira', (3.9, 0, -.2), -58, 'happy')
    for who, bow, to, nod in ((tilda, 16, 52, 16), (her, 16, 14, 24), (elias, 18, -12, 26), (mira, 14, -50, 22)):
        who.spine(bow=bow)
        g.look(who, to, nod)
    for who, side, y, back in ((elias, 'L', 5.15, (.4, 0, -1)), (her, 'R', 4.15, (-.4, 0, -1)), (mira, 'L', 3.1, (.25, .2, 1)), (tilda, 'R', 2.1, (-.25, .2, 1))):
        ends = (high, low) if back[2] > 0 else (low, high)
        g.grip(who, side, g.Rod(*ends, .2), low + way * (y + .6), back, wish=(.6, -1, 0))
        rests(who, 'RL'[side == 'R'])
    t = np.linspace(0, 2 * np.pi, 60)
    s.add(props.tube([low, low + way * 1.2], .17, '#4a4654', props.p.METAL, shine=.5), props.tube([low + way * 1.2, high], [.2] * 2, '#8a4a2c', props.p.WET, shine=.35, gloss=24),
          props.tube([high, high + way * .25], .27, '#c79a4c', props.p.METAL, shine=.8), props.box(low - (0, 1.6, 0), np.eye(3), (3.4, 3.2, 2.2), '#3c3a4c', props.p.WET, soft=.16, shine=.4, gloss=18))
    near(s, 152, 440, rise=6)
    lit(s, (-.5, .5, .65), (1.5, 1.08, .66), (.8, .4, -.5), (.5, .6, 1.1), air=(.3, .27, .44), seen=True)
