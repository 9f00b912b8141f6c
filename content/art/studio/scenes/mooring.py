"""Moments of "Mooring Lights"."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import props


@scene('hug/hug')
def hug(s):
    mira, her = pair(s, 'mira', 'her', apart=3., feeling='happy', lids=1., turned=(74, -78))
    mira.move = mira.move - (0, 0, .75)
    her.move = her.move + (0, 0, .6)
    mira.spine(bow=7)
    her.spine(bow=9)
    g.look(mira, 58, -4, 12)
    g.look(her, -46, 12, 14)
    g.meet(her, mira, way=(-1, 0, 0))
    g.touch(mira, 'R', her, 'shoulderblade.L', wish=(.7, -1, .2))
    g.touch(mira, 'L', her, 'back')
    g.touch(her, 'L', mira, 'ribs.R', wish=(.7, -1, .2))
    g.touch(her, 'R', mira, 'back')
    near(s)


@scene('lamplight/lamplight')
def lamplight(s):
    her, him = pair(s, 'her', 'elias_coat', lids=1.)
    g.faces(him, her, down=14)
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -.8, .1))
    g.touch(him, 'R', her, 'back')
    g.touch(her, 'R', him, 'shoulder.L', wish=(.4, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    near(s)


@scene('wreck/sparks')
def sparks(s):
    her, him = pair(s, 'her', 'elias', lids=1., turned=(70, -74))
    g.faces(him, her, down=10, tilt=16)
    g.touch(her, 'R', him, 'neck.L', fingers=(.8, .5, -.2), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    g.touch(him, 'L', her, 'waist.R', wish=(.8, -.8, .1))
    g.touch(him, 'R', her, 'back')
    near(s)


@scene('gangway/gangway')
def gangway(s):
    her, him = pair(s, 'her', 'ansel', lids=1., feeling='happy')
    g.faces(him, her, down=8)
    g.touch(her, 'R', him, 'upperarm.L', wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'shoulderblade.R')
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -1, .1))
    g.touch(him, 'R', her, 'back')
    near(s)


@scene('church/kiss')
def kiss(s):
    him, her = pair(s, 'ansel', 'her', lids=1.)
    g.faces(him, her, down=8, tilt=15)
    g.touch(him, 'R', her, 'neck.L', fingers=(.8, .6, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'upperarm.R', wish=(.5, -1, .2))
    g.touch(him, 'L', her, 'back')
    g.touch(her, 'R', him, 'shoulderblade.L')
    near(s, 200)


@scene('sail/sail')
def sail(s):
    him, her = pair(s, 'elias_wet', 'her', lids=1., feeling='happy')
    g.faces(him, her, down=10, tilt=0, place=g.FOREHEAD)
    g.touch(her, 'L', him, 'neck.R', fingers=(-.8, .6, 0), wish=(.5, -1, .2))
    g.touch(him, 'R', her, 'waist.L')
    near(s)
    s.add(props.wrap([him, her], him.at['neck01'][1] - .45, room=.68))


@scene('step/step')
def step(s):
    her, tilda = pair(s, 'her', 'tilda', lids=1., feeling='sad')
    tilda.spine(bow=14)
    her.spine(bow=5)
    g.look(tilda, -70, 24, -10)
    g.look(her, 68, 22, 10)
    g.meet(tilda, her)
    tilda.move[0] += .5
    tilda.bend()
    g.touch(her, 'R', tilda, 'upperarm.L', wish=(.7, -1, .2))
    g.touch(her, 'L', tilda, 'shoulderblade.R')
    g.touch(tilda, 'L', her, 'ribs.R', wish=(.7, -1, .2))
    g.touch(tilda, 'R', her, 'back')
    near(s)



@scene('flour/flour')
def flour(s):
    her, mira = pair(s, 'her', 'mira', lids=1., feeling='happy')
    her.spine(bow=8)
    mira.spine(bow=4)
    g.look(mira, -60, -4, -16)
    g.look(her, 62, 14, 12)
    g.meet(mira, her)
    g.touch(her, 'R', mira, 'shoulder.L', wish=(.7, -.8, .2))
    g.touch(her, 'L', mira, 'shoulderblade.R')
    g.touch(mira, 'L', her, 'waist.R', wish=(.8, -.7, .1))
    g.touch(mira, 'R', her, 'back')
    near(s)



@scene('norrey/arden')
def arden(s):
    father, son = pair(s, 'tomas', 'elias_coat', lids=1., feeling='sad')
    father.spine(bow=15)
    son.spine(bow=8)
    g.look(father, 60, 22, 22)
    g.look(son, -66, 26, 12)
    g.meet(father, son)
    g.touch(son, 'L', father, 'shoulderblade.R', wish=(.7, -.8, .2))
    g.touch(son, 'R', father, 'back')
    g.touch(father, 'R', son, 'ribs.L', wish=(.7, -.8, .2))
    g.touch(father, 'L', son, 'back')
    near(s)



@scene('waltz/waltz')
def waltz(s):
    her, frost = pair(s, 'her', 'frost', apart=4., lids=1., feeling='happy')
    g.look(her, 72, 16, 4)
    g.look(frost, -74, -14, 4)
    g.touch(frost, 'L', her, 'shoulder.R', wish=(.5, -1, .2))
    g.touch(her, 'R', frost, 'ribs.L', wish=(.6, -1, .2))
    g.clasp(her, 'L', frost, 'R', (.2, 4.8, -2.4), back=(0, -.5, -1))
    near(s)


@scene('trust/trust')
def trust(s):
    elias, ansel = pair(s, 'elias', 'ansel', apart=6.)
    g.look(elias, 76, 5)
    g.look(ansel, -78, 3)
    g.clasp(elias, 'R', ansel, 'R', (0, 3.9, .5), along=(1, .1, 0), its_along=(-1, .1, 0), back=(0, .3, 1))
    rests(elias, 'L')
    rests(ansel, 'L')
    near(s, 165)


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


@scene('crowd/rope')
def rope(s):
    her = s.heroine((.3, 0, 0), -8, 'angry', mouth=.4)
    her.spine(bow=-4, lean=-9, twist=10)
    g.look(her, 14, 4, -6)
    low, high = np.array([-1.1, 3.3, 2.3]), np.array([2.1, 4.8, 3.1])
    rod = g.Rod(low, high, .15)
    g.grip(her, 'R', rod, low, (-.2, .1, 1), wish=(1, -.5, -.3), thumb=(30, 30, 30))
    g.grip(her, 'L', g.Rod(high, low, .15), high, (.1, -.2, 1), wish=(1, -.8, -.2), thumb=(30, 30, 30))
    way = unit(high - low)
    s.add(*props.rope([high + way * 6 + (0, .5, -2), high + way * 3, high, (low + high) / 2, low, low - way * .7, low + (-.9, -1.6, .2), low + (-.4, -3.4, .3), low + (.8, -5, .2), low + (.6, -8, 0)], .16))
    near(s, 170, 520)


@scene('floor/floor')
def floor(s):
    him = s.person('elias', (1.2, 0, 0), 68, 'sad', lids=1.)
    her = s.heroine((-1.8, 0, .2), 62, 'sad', lids=1.)
    g.sit(him, -.1, feet=(-2.0, -1.2), knees=2.)
    g.kneel(her, low=True)
    him.spine(bow=24)
    her.spine(bow=10)
    g.look(him, 70, 36, 0)
    g.meet(her, him)
    g.look(her, 40, 24, 24)
    g.touch(him, 'R', him, 'shin.R', fingers=(.1, -.3, -1), wish=(.8, -1, -.3))
    g.touch(him, 'L', him, 'shin.L', fingers=(.1, -.3, 1), wish=(.8, -1, -.3))
    g.touch(her, 'R', him, 'upperarm.R', wish=(.7, -1, .2))
    g.touch(her, 'L', him, 'shoulder.L')
    s.view(at=(0, -8, 0), scale=135, place=(720, 1372))
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('chair/chair')
def chair(s):
    her = s.heroine((1.9, 0, 0), -42, 'happy', lids=1.)
    him = s.person('elias', (-2.2, 0, -.6), 84, 'happy', lids=1.)
    g.sit(her, 4.4, feet=(-.4, -.9))
    g.kneel(him)
    her.spine(bow=6, twist=-10, lean=-4)
    g.faces(her, him, down=12, tilt=14, bow=16, to=-78)
    g.touch(her, 'R', him, 'jaw.L', fingers=(-.7, .6, 0), wish=(.5, -1, .2))
    g.touch(her, 'L', him, 'neck.R', fingers=(-.8, .5, -.2), wish=(.5, -1, .2))
    g.touch(him, 'R', her, 'waist.R', wish=(.7, -1, .2))
    g.touch(him, 'L', her, 'back')
    s.view(at=(1.9, -3.6, 0), scale=125, place=(1122, 1315))
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('match/match')
def match(s):
    him, her = pair(s, 'ansel', 'her', apart=6.2, feeling='sad')
    g.look(him, 78, 12)
    g.look(her, -80, 6)
    holds(him, 'R', np.array([-.06, 5.45, .6]), (.75, .5, .1), (-.2, .1, 1))
    holds(him, 'L', np.array([.1, 3.75, .2]), (.9, .25, .1), (0, -1, .2), loose=.5)
    g.lay(her, 'L', 'heart.L', her.R['root'] @ np.array([-1, .5, 0]))
    rests(her, 'R')


@scene('grasp/grasp')
def grasp(s):
    him = s.person('elias_coat', (-1.9, 0, 0), 174)
    her = s.heroine((1.8, 0, 0), 188)
    g.look(him, 158, 2, 3)
    g.look(her, 208, -3, 4)
    g.clasp(her, 'L', him, 'R', (.05, 3.1, .9), along=(-.35, -.9, .1), its_along=(.35, -.9, .1), back=(.5, 0, 1), wish=(.6, -.6, -.6), its_wish=(.6, -.6, -.6))
    rests(him, 'L')
    rests(her, 'R')
    s.view(at=(0, 7.4, 0), scale=140, place=(790, 470))


@scene('crowd/hands')
def hands(s):
    s.hands_lie = True
    ansel = s.person('ansel_oilskin', (-1.1, 0, -2.4), 62)
    elias = s.person('elias_wet', (-2.3, 0, 0), 60)
    for who, places in ((ansel, ((1146, 1052, -1.), (1222, 930, -2.6))), (elias, ((948, 1322, 1.4), (1046, 1188, -.1)))):
        who.spine(bow=12)
        for side, at in zip('RL', places): lies(who, side, spot(s, *at), (.95, -.05, -.15), (-.15, 1, .3), (.5, -1, .1), .8)
    g.look(ansel, 72, -6)
    g.look(elias, 44, 2, -6)


@scene('carry/carry')
def carry(s):
    him = s.person('elias_wedding', (.1, 0, 0), 8, 'happy')
    her = s.heroine((0, 0, 0), 0, 'happy')
    up, front = unit((-.8, .56, .12)), (.3, .55, .75)
    her.local['root'] = frame(up, front)[:, [2, 0, 1]]
    her.local['root'][:, 0] = np.cross(up, her.local['root'][:, 2])
    her.bend()
    her.move = her.move + np.array([.75, 2.2, 2.]) - her.at['root']
    her.bend()
    her.spine(bow=18)
    hip = her.at['root']
    for side, k in (('L', 0), ('R', 1)): g.leg(her, side, hip + (5.0 - .5 * k, -2.3 - .3 * k, .4 + .9 * k), (.2, 1, .2), (.8, .3, .3), (-.3, .9, .1))
    g.look(her, 58, -14, -26)
    g.look(him, -16, 16, -6)
    g.touch(her, 'L', him, 'shoulder.R')
    g.touch(her, 'R', him, 'lapel.L', wish=(.5, -1, .5))
    g.touch(him, 'R', her, 'ribs.R', wish=(1, -.6, .3))
    knees = (her.at['lowerleg01.L'] + her.at['lowerleg01.R']) / 2
    g.arm(him, 'L', knees + (-.5, -.85, .9), (-.25, .35, 1), (0, -1, .35), (1, -.8, 0))
    g.relaxed(him, 'L', 2.2)
    near(s, 140, 420, him)
    s.camera.place = (720, 420)
    shoes(s, her, '#5a3426')


@scene('pages/pages')
def pages(s):
    her = s.heroine((-.6, 0, -2.2), 66, 'happy')
    him = s.person('ansel', (-1.9, 0, 0), 82, 'happy', lids=1.)
    g.sit(him, 5., feet=(-.5, .3))
    him.spine(bow=8)
    her.spine(bow=12)
    g.look(him, 82, 12)
    g.look(her, 74, 14, 6)
    for side, x, z in (('R', 2.3, .9), ('L', 2.2, -.9)):
        g.arm(him, side, np.array([x - 1.3, -.75, z]), (1, -.18, 0), (.1, 1, 0), (.5, -1, -.3))
        g.relaxed(him, side, 1.7, 4)
    holds(her, 'R', np.array([3.0, 1.9, -.9]), (.9, .3, .1), (-.1, .5, .9))
    g.touch(her, 'L', him, 'shoulder.L')
    s.view(at=(0, -1, 0), scale=112, place=(842, 1057))
    shoes(s, him)
    shoes(s, her, '#5a3426')


@scene('piece/piece')
def piece(s):
    her, him = pair(s, 'her', 'elias', apart=8.2, feeling='sad')
    her.move = her.move + (0, 1.6, 0)
    him.move = him.move + (0, -1.9, 0)
    her.spine(bow=24)
    him.spine(bow=8)
    g.look(her, 70, 24)
    g.look(him, -78, -14)
    g.clasp(her, 'R', him, 'L', (0, 5, .5), along=(.9, -.5, 0), its_along=(-1, .35, 0), back=(.35, 1, .5))
    rests(her, 'L')
    rests(him, 'R')
    s.view(at=(0, 5, 0), scale=140, place=(812, 960))


@scene('norrey/height')
def height(s):
    him = s.person('elias_coat', (.5, 0, 0), -6, 'happy', lids=1.)
    her = s.heroine((-2.7, 0, .2), 58, 'happy')
    g.look(him, -6, 2, 2)
    g.look(her, 52, -16, 2)
    g.touch(her, 'L', him, 'crown', fingers=(1, .05, -.3), wish=(.7, -.6, -.3))
    hand, _ = her.palm('L')
    s.add(*props.pencil(hand + (1.25, .28, -.75), hand + (-.55, .42, .35), '#e2a53c'))
    g.touch(her, 'R', him, 'lapel.R', fingers=(.8, .6, 0), wish=(.5, -1, .2))
    rests(him, 'L', 'R')
    near(s, 165, 560, him)


@scene('downhill/downhill')
def downhill(s):
    mira = s.person('mira', (0, 0, 0), 76, 'happy', mouth=.6)
    g.sit(mira, 5.5)
    hip = mira.at['root'].copy()
    mira.spine(bow=14)
    for side, to in (('R', (6.6, -3.2, 1.7)), ('L', (7., -1.7, -1.2))): g.leg(mira, side, hip + np.array(to), (.3, 1, .4), (.8, .5, .1), (-.5, .85, 0))
    g.look(mira, 58, -10, -6)
    for side, z, m in (('R', 1.3, 1), ('L', -1.3, -1)):
        at = hip + np.array([3.9, 2.3, z])
        g.grip(mira, side, g.Rod(at - (0, 0, m), at + (0, 0, m), .14), at, (.35, 1, 0), wish=(.8, -1, 0), thumb=(25, 20, 20))
    s.view(at=hip * (1, 1, 0), scale=112, place=(590, 968))
    shoes(s, mira, '#f2e9dc', '#c9b9a8')


@scene('unveiled/unveiled')
def unveiled(s):
    him = s.person('elias', (-3.0, 0, 0), 70)
    him.spine(bow=5, twist=-6)
    g.look(him, 62, 8, -4)
    holds(him, 'R', np.array([.05, 4.2, 1.2]), (.9, .15, 0), (-.2, .7, .7))
    holds(him, 'L', np.array([.3, 4.6, -1.2]), (.9, .2, 0), (-.2, .9, .3), wish=(.6, -1, 0))
