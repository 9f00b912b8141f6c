"""Moments of "Mooring Lights" in which people hold each other."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import furniture, props, stances


def embrace(s, seen, back, feeling, side=1, lids=1.):
    """Two hold each other, cheek to cheek: the camera goes round (some 62 degrees, to `side`) until it sees one face over the other one's shoulder."""
    a, b = (s.heroine((x * side, 0, z), way * side, feeling, lids=lids) if id == 'her' else s.person(id, (x * side, 0, z), way * side, feeling, lids=lids)
            for id, x, z, way in ((seen, -1.5, -1.2, 74), (back, 1.5, 1., -78)))
    a.spine(bow=7)
    b.spine(bow=9)
    g.look(a, 56 * side, -4, 15 * side)
    g.look(b, -60 * side, 10, 10 * side)
    g.meet(b, a, way=(-side, 0, 0))
    return a, b


@scene('hug/hug')
def hug(s):
    """Mira's face, over the shoulder of who comes home, and notices something."""
    mira, her = embrace(s, 'mira', 'her', 'happy', lids=0.)
    g.touch(her, 'L', mira, 'shoulderblade.R', wish=(.9, -.6, .2))
    g.touch(her, 'R', mira, 'waist.L', wish=(.1, -1, -.2))                                             # Mira's arm goes over this one
    g.touch(mira, 'R', her, (1.1, 4.6, -.5), (.4, .35, -.9), wish=(1, -1, .1))
    g.touch(mira, 'L', her, (-.3, 3.7, -.8), (-.3, .3, .2))
    near(s, 222, 600, x=745, turn=77, rise=4)
    lit(s, (.55, .6, .45), (1.5, 1.1, .7), (-.8, .5, -.5), (.9, .75, 1.), air=(.36, .33, .62), floor=(.4, .26, .34), seen=True)


@scene('lamplight/lamplight')
def lamplight(s):
    """Before the great lens: two outlines, and light between their faces."""
    her, him = pair(s, 'her', 'elias_coat', lids=1.)
    g.faces(him, her, down=18, tilt=14, seen=6)
    g.touch(him, 'L', her, 'ribs.R', wish=(.8, -.8, .1))
    g.touch(him, 'R', her, 'back')
    cups(her, 'R', him, 'L')
    g.touch(her, 'L', him, 'shoulderblade.R')
    near(s, 225, 640, x=790, turn=4, rise=1)
    lens = spot(s, 810, 560, -5)
    lit(s, (-.35, .5, -.6), (3.2, 2.3, 1.2), (.6, .35, -.7), (2.6, 1.8, 1.), air=(.25, .2, .34), lamps=[(lens, (7., 5.2, 2.8), 3.)], seen=True)


@scene('wreck/sparks')
def sparks(s):
    """He has to hold the boat, so she holds him. What light there is comes out of the water."""
    her, him = pair(s, 'her', 'elias', lids=1., feeling='sad', turned=(70, -74))
    her.move = her.move + (0, .9, 0)
    g.faces(her, him, down=17, tilt=19, gap=.11, seen=14, bow=30)
    spares(him, her)
    cups(her, 'R', him, 'L')
    g.touch(her, 'L', him, 'nape.R')
    low, high = np.array([-9, 4.1, 3.5]), np.array([9, 4.7, 3.1])
    rail = low + (high - low) * .545
    closes(him, 'L', g.Rod(low, high, .24), rail + (0, .24, 0), (-.75, -.1, .6), (.1, 1, .35), (.4, -.6, -1))
    g.touch(him, 'R', her, 'shoulderblade.L')
    s.add(props.tube(np.linspace(low, high, 40), .24, '#c08a52', props.p.WET, shine=.3))
    for k in range(6): s.add(props.box((low + high) / 2 - (0, .55 + k * .95, .1 + .12 * k), frame(high - low, (0, 1, 0)), (18, .93, .3), '#2f8a66', soft=.08))
    near(s, 232, 560, turn=10, rise=8)
    glow = spot(s, 810, 1060, 3.2)
    lit(s, (.45, .7, .5), (1.3, 1.05, 1.05), (-.7, .4, -.5), (.6, 1.2, 1.5), air=(.42, .33, .48), floor=(.4, .44, .56), lamps=[(glow, (.35, 1.1, 1.3), 2.2)], seen=True)


@scene('gangway/gangway')
def gangway(s):
    """She has him by the collar. Behind them somebody holds it very straight, and looks at the sky."""
    her, him = pair(s, 'her', 'ansel', lids=1.)
    her.wind = him.wind = np.array([-1.1, .25, -.2])
    her.move = her.move + (0, .5, 0)
    g.faces(him, her, down=16, tilt=16, seen=16)
    clutches(her, 'R', him, (1., 5.1), wish=(.8, -1, -.2), seen=.1)
    g.touch(her, 'L', him, 'nape.R')
    g.touch(him, 'L', her, 'waist.R', wish=(.8, -1, .1))
    g.touch(him, 'R', her, 'back')
    near(s, 205, 690, x=890, turn=12, rise=3)
    at = spot(s, 418, 930, -60)
    elias = s.person('elias', at, -62, 'shy', gaze=(-6, 12))
    elias.move = elias.move + at - elias.at['root']
    elias.spine(bow=-4)
    g.look(elias, -40, -26, 6)
    rests(elias, 'R')
    F = s.camera.m.T
    rail = elias.at['root'] + F @ np.array([1.2, 1.4, 1.8])
    g.grip(elias, 'L', g.Rod(rail - F[:, 0], rail + F[:, 0], .2), rail, (0, 1, .4))
    s.add(props.tube([rail + F[:, 0] * k - (0, k * .1, 0) for k in np.linspace(-1, 26, 30)], .2, '#f0e6d8', props.p.WET, shine=.3))
    shoes(s, elias)
    lit(s, (-.15, .95, -.1), (1.9, 1.6, 1.2), (.8, .4, -.5), (1.2, 1.1, .9), air=(.82, .74, .76), floor=(.8, .6, .46), seen=True)


@scene('church/kiss')
def kiss(s):
    """With great attention: he holds her face in both hands, and she holds on to his wrist."""
    him, her = pair(s, 'ansel', 'her', lids=1.)
    g.faces(him, her, down=18, tilt=-17, seen=8, gap=-.05)
    cups(him, 'R', her, 'L', up=2.5, wish=(.4, -1, 0))
    cups(him, 'L', her, 'R', up=2.5, wish=(.4, -1, 0))
    takes_arm(her, 'L', him, 'R', .78, most=(70, 80, 45), yaw=8, ease=.8)
    g.touch(her, 'R', him, 'waist.L')
    near(s, 250, 640, turn=-18, rise=3)
    lit(s, (.1, .8, .45), (1.7, 1.2, .72), (-.8, .4, -.5), (1.1, .8, .5), air=(.3, .24, .42), floor=(.36, .2, .2), seen=True)


@scene('sail/sail')
def sail(s):
    """In one sail, by a lantern: his nose lies beside hers."""
    him, her = pair(s, 'elias_wet', 'her', lids=1.)
    g.faces(him, her, down=14, tilt=-22, seen=18)
    cups(her, 'L', him, 'R', up=1.2, shift=(.1, 0, .2))
    g.touch(him, 'R', her, 'waist.L')
    near(s, 262, 600, turn=-6, rise=2)
    cloth = props.wrap([him, her], him.at['neck01'][1] - 1.2, room=.5, shut=.15, held=-.5, folds=1.3)
    s.add(cloth, props.p.Mesh(cloth.v - cloth.normals * .03, cloth.f[:, ::-1], '#e6d8bf', layer='inside'))
    lamp = spot(s, 740, 1010, 2.6)
    lit(s, (-.3, .75, .6), (1.1, .74, .46), (-.8, .5, -.4), (.45, .55, 1.1), air=(.3, .25, .42), lamps=[(lamp, (.9, .5, .24), 2.1)], seen=True)


@scene('step/step')
def step(s):
    """They sit on the step; she holds her by the oilskin, till it's over."""
    her = s.heroine((-1., 0, 0), 22, 'sad', lids=1.)
    tilda = s.person('tilda', (1.2, 0, .6), -40, 'sad', lids=1., mouth=.3)
    ground = g.floor(her)
    for who in (her, tilda): sits(who, 4.)
    her.spine(bow=8, lean=6)
    tilda.spine(bow=26, lean=-16)
    g.look(tilda, -24, 18, -34)
    g.look(her, 18, 22, 26)
    top, cheek = tilda.v[g.vertex((-.35, 8.2, .6))], her.v[g.vertex('jaw.L')]
    tilda.move = tilda.move + cheek - top + (.1, -.3, .15)
    tilda.bend()
    g.touch(her, 'L', tilda, 'shoulder.L', fingers=(.5, -.6, .6), wish=(.4, -1, -.6))
    g.touch(tilda, 'R', her, 'ribs.L', wish=(.5, -1, .2))
    takes_arm(her, 'R', tilda, 'R', .5, (-.2, .2, 1), 'upperarm01')
    s.add(props.box((0, ground + 2, -.4), np.eye(3), (16, 4, 5), '#a9a6b4', soft=.2, grain=14))
    near(s, 225, 620, rise=5, x=785)
    lit(s, (-.75, .7, .1), (1.25, 1.3, 1.4), (.7, .4, -.5), (.8, .95, 1.2), air=(.42, .46, .6), seen=True)


@scene('flour/flour')
def flour(s):
    """The other way round: she holds her breath, and lets it go down a neck."""
    her, mira = embrace(s, 'her', 'mira', 'sad', side=-1)
    g.touch(her, 'L', mira, 'shoulderblade.R', wish=(.7, -1, .2))
    g.touch(her, 'R', mira, (.2, 3.1, -.8))
    g.touch(mira, 'R', her, 'ribs.L', wish=(.7, -1, .2))
    g.touch(mira, 'L', her, 'back')
    near(s, 255, 620, turn=-62, rise=3)
    lit(s, (-.65, .65, .3), (1.7, 1.3, .85), (.8, .5, -.5), (1., .8, .55), air=(.4, .32, .42), seen=True)


@scene('norrey/arden')
def arden(s):
    """A father's face, over the shoulder of his son, who is the taller one; and his hand on his son's head."""
    father, son = embrace(s, 'tomas', 'elias_coat', 'sad')
    father.wind = son.wind = np.array([.6, .1, -.8])
    g.touch(father, 'L', son, (-.2, 3.3, -.8))
    g.touch(father, 'R', son, (.6, 7.1, -.6), fingers=(0, 1, -.5), gap=.3, wish=(.6, -1, .2))
    g.touch(son, 'L', father, 'ribs.R', wish=(.7, -1, .2))
    g.touch(son, 'R', father, 'back')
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
    """They don't shake them. They just hold on, like people testing a rope."""
    elias, ansel = pair(s, 'elias', 'ansel', apart=6., turned=(60, -64), feeling='shy')
    elias.spine(bow=10)
    ansel.spine(bow=6)
    g.look(elias, 62, 14, 4)
    g.look(ansel, -62, 16, -4)
    shakes(elias, 'R', ansel, 'R', (-.95, 4.1, 1.5), wish=(.9, -1, -.2), its_wish=(.8, -1, -.3))
    rests(elias, 'L')
    rests(ansel, 'L')
    near(s, 178, 450, x=822, turn=-14, rise=6)
    lit(s, (-.1, .8, -.2), (1.7, 1.5, 1.2), (-.8, .4, -.4), (.9, .9, 1.1), air=(.5, .46, .56), floor=(.5, .38, .3), lamps=[((.1, 5.2, 4.2), (.9, .7, .45), 2.5)], seen=True)


@scene('floor/floor')
def floor(s):
    """He folds up like a carpenter's rule, and she sits down and holds on."""
    F = furniture.ahead(84)
    him = s.person('elias', (.6, 0, 0), 62, 'sad', lids=1.)
    her = s.heroine((-1.6, 0, -1.4), 50, 'sad', lids=1.)
    ground = g.floor(him)
    sits(him, -.1, 122, 122)
    him.spine(bow=40)
    her.spine(bow=34, lean=10)
    g.look(him, 44, 44, -4)
    g.look(her, 24, 16, 40)
    her.move = her.move + him.v[g.vertex((-1.2, 5.9, -.3))] - her.v[g.vertex('jaw.L')] + (0, .1, -.1)
    her.bend()
    knee = him.folded(him.at['lowerleg01.R'][None])[0]
    lies(him, 'R', knee + (.1, .75, .2), (.9, -.3, .1), (-.1, 1, .3), wish=(.9, -1, .3), curl=1.3)
    g.lay(him, 'L', 'handback.R', (-.8, -.1, .5), wish=(.7, -1, .1), most=(60, 60, 35), spread=-2, press=1., thumb=(30, 25, 25, 42))
    g.touch(her, 'L', him, 'back')
    takes_arm(her, 'R', him, 'R', .28, (-.2, .4, 1), 'upperarm01', wish=(1, -1, .1), yaw=30)
    bike, on, _ = furniture.bicycle((-3.2, ground, -3.6), F, pedals=[1])
    s.add(*bike)
    near(s, 166, 570, him, her, rise=9, x=900)
    lit(s, (-.7, .75, .25), (1.5, 1.05, .65), (.8, .4, -.5), (.5, .6, 1.2), air=(.34, .3, .5), seen=True)
    shoes(s, him)


@scene('chair/chair')
def chair(s):
    """He kneels before it, to check a leg; she bows down from it, and takes his face in both hands."""
    her = s.heroine((-1.1, 0, 0), 80, lids=1.)
    him = s.person('elias', (1.1, 0, .2), -80, lids=1.)
    him.move = him.move - (0, 1.6, 0)
    him.bend()
    her.spine(bow=12)
    g.faces(her, him, down=20, tilt=14, bow=40, seen=25)
    for side, m in (('R', 1), ('L', -1)):                                             # over his ears, and into his hair
        g.touch(her, side, him, (.8 * m, 6.75, .62), fingers=him.R['head'] @ np.array([0, 1.5, -1]), wish=(.9, -1, .1), yaw=10, press=.3)
    spares(him, her, .05)
    g.touch(him, 'L', her, 'waist.R', wish=(.7, -1, .2))
    g.touch(him, 'R', her, 'back')
    near(s, 262, 610, turn=-4, rise=3)
    lit(s, (-.3, .6, .75), (1.4, 1.15, .86), (.8, .4, -.5), (1., .95, 1.), air=(.5, .42, .5), floor=(.56, .42, .36), seen=True)


@scene('chair/seated')
def seated(s):
    """She has sat down in it, and he stands behind it. It doesn't creak."""
    her = s.heroine((1.7, 0, .4), 54, 'shy')
    him = s.person('elias', (-3.1, 0, -1.3), 48, 'shy')
    F = furniture.ahead(54)
    place = her.at['root'] * (1, 0, 1) + (0, g.floor(her), 0) + F @ np.array([.9, 0, 0])
    chair = furniture.chair(place, F)
    sits(her, 4.6)
    her.spine(bow=-2, twist=-24)
    him.spine(bow=12)
    regards(him, her, -13)
    regards(her, him, 66)
    near_us = np.sign(F[2, 2])
    lies(her, 'R', place + F @ np.array([1.3, 7.02, 2.6 * near_us]), F[:, 0], wish=(.8, -1, -.2), firm=True)
    lies(her, 'L', lap(her, 'L', .6), her.R['root'] @ np.array([-.3, -.1, 1]), firm=True)
    for side, z in (('R', 1.5), ('L', -1.2)):
        closes(him, side, g.Solid(chair[-1]), place + F @ np.array([-3.1, 9.8, z * near_us]), F[:, 0] - (0, .25, 0), (0, 1, 0), (.7, -1, -.2), (80, 60, 30), thumb=(20, 16, 20))
    s.add(*chair)
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=108, place=(800, 540), rise=5)
    lit(s, (.5, .65, .5), (1.6, 1.3, .95), (-.8, .4, -.5), (1., .95, 1.), air=(.5, .42, .5), floor=(.56, .42, .36), seen=True)


@scene('carry/carry')
def carry(s):
    """One arm under her knees. He looks straight ahead."""
    him = s.person('elias_wedding', (0, 0, 0), 14, 'neutral')
    her = s.heroine((0, 0, 0), 0, 'shy', gaze=(10, 6))
    up, front = unit((-.62, .77, .1)), (.75, .45, .5)
    her.local['root'] = frame(up, front)[:, [2, 0, 1]]
    her.local['root'][:, 0] = np.cross(up, her.local['root'][:, 2])
    her.bend()
    her.move = her.move + np.array([-.1, 1.2, 2.1]) - her.at['root']
    sits(her, None, 100, 66)
    lies_down(her)
    her.hangs = 0.
    her.spine(bow=18)
    g.look(her, 58, -6, 10)
    g.look(him, 14, -4, -2)
    g.touch(her, 'L', him, 'shoulder.R', wish=(0, 1, -.2))
    no_scarf(her)
    at, along = thigh(her, 'R', .5), unit(thigh(her, 'R', 1.) - thigh(her, 'R', 0.))
    out = unit((-.5, .6, .62) - along * (along @ (-.5, .6, .62)))
    skin = her.folded(her.v[g._SKIN[LEGS[g._SKIN] > .5]]) - at
    high = (skin @ out)[np.linalg.norm(skin - (skin @ out)[:, None] * out, axis=1) < .4].max() + .32
    lies(her, 'R', at + out * high, along, out, (.3, -.6, -.6), firm=True)
    back = her.at['spine01'] - unit(front) * 1.3 - up * .8
    g.arm(him, 'R', back, (.6, .2, .8), -unit(front), (-.2, -.3, -1))                         # behind her back, where one doesn't see it
    hip, knee = thigh(her, 'R', .3), thigh(her, 'R', .9)
    g.arm(him, 'L', knee - (0, .5, 1.5), hip - knee - (0, .6, 0), (0, -.5, -1), (.3, -1, -.5))          # behind her thigh
    g.relaxed(him, 'L', 1.2)
    near(s, 140, 430, him, x=805)
    lit(s, (-.45, .7, .6), (1.02, .86, .68), (.8, .4, -.5), (1., .7, .55), air=(.66, .54, .58), seen=True)
    shoes(s, her, '#5a3426')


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
        if who in (her, elias): stances.act(who, 'RL'[side == 'R'], 'behind')
        else: rests(who, 'RL'[side == 'R'])
    t = np.linspace(0, 2 * np.pi, 60)
    s.add(props.tube([low, low + way * 1.2], .17, '#4a4654', props.p.METAL, shine=.5), props.tube([low + way * 1.2, high], [.2] * 2, '#8a4a2c', props.p.WET, shine=.35, gloss=24),
          props.tube([high, high + way * .25], .27, '#c79a4c', props.p.METAL, shine=.8), props.box(low - (0, 1.6, 0), np.eye(3), (3.4, 3.2, 2.2), '#3c3a4c', props.p.WET, soft=.16, shine=.4, gloss=18))
    near(s, 152, 440, rise=6)
    lit(s, (-.5, .5, .65), (1.5, 1.08, .66), (.8, .4, -.5), (.5, .6, 1.1), air=(.3, .27, .44), seen=True)
