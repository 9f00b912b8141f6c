"""Moments of "Mooring Lights" from the night on which the green boat comes home."""
import numpy as np
import paint as p
from human import unit
from scene import scene
from staging import *
import gestures as g
import holding, props


@scene('crowd/mugs')
def mugs(s):
    """He falls against her, mugs and all: they are behind her back now, and he doesn't let go."""
    him = s.person('ansel_oilskin', (-1.5, 0, -1.42), 74, 'happy', lids=1.)
    her = s.heroine((1.5, 0, .97), -80, 'happy', lids=1.)
    her.hangs = 1.
    him.spine(bow=15)
    her.spine(bow=2)
    g.look(him, 73, 6, 20)
    g.look(her, -62, 8, 0)
    him.move = him.move - (0, .9, 0)
    g.meet(him, her, .1, way=(1, 0, 0))
    back = her.at['spine01'] + (1.9, .9, .1)
    for side, k, high in (('R', 1, -.2), ('L', -1, .1)):
        at, up = back + (0, high, .98 * k), unit((.25, 1, .15 * k))
        g.grip(him, side, g.Rod(at + up, at - up, .42), at, (.3, .1, k), wish=(.7, -1, .2), thumb=(55, 35, 30, 30))
        out = unit(np.cross(up, (0, 0, 1)))
        s.add(*holding.mug(at, np.stack([out, up, np.cross(out, up)], 1)))
    g.touch(her, 'L', him, 'ribs.R', wish=(.7, -1, .2))
    g.touch(her, 'R', him, 'back')
    near(s, 184, 560, x=800, turn=77, rise=4)
    lit(s, (-.4, .35, .85), (1.2, .98, .8), (.8, .5, -.5), (.9, .8, 1.1), air=(.42, .4, .62), seen=True)


@scene('oven/cup')
def cup(s, feeling='happy'):
    """One blanket, one cup. Apparently that has been settled, out there."""
    elias = s.person('elias', (-1.5, 0, 0), 24, feeling)
    ansel = s.person('ansel', (1.5, 0, 0), -26, feeling)
    elias.spine(bow=8, lean=-4)
    ansel.spine(bow=8, lean=4)
    g.look(elias, 30, 8, 8)
    g.look(ansel, -28, 10, -10)
    g.meet(ansel, elias, .1, way=(-1, 0, 0))
    regard_each_other(elias, ansel, (-55, 57), (8, -10), (8, 8))
    top = min(w.at['neck01'][1] for w in (elias, ansel)) + .2
    at = np.array([(elias.at['root'][0] + ansel.at['root'][0]) / 2, top - .65, 3.1])
    rod = g.Rod(at + (0, 1, 0), at - (0, 1, 0), .43)
    g.grip(elias, 'R', rod, at, (-1, 0, .35), wish=(.5, -1, 0), thumb=(50, 30, 25, 20))
    s.add(*holding.mug(at + (0, .12, 0), np.eye(3), '#ece6e0'))
    for who, side in ((elias, 'L'), (ansel, 'R')): rests(who, side)
    cloth = props.wrap([elias, ansel], top, color='#96403c', room=.75, folds=1.1, shut=0, held=-.5)
    edge = cloth.v[np.argmax(cloth.v[:, 1] + cloth.v[:, 2] - 4 * np.abs(cloth.v[:, 0] - ansel.at['neck01'][0] - .05))]
    g.grip(ansel, 'L', g.Rod(edge - (1, .8, 0), edge + (1, .8, 0), .12), edge - (.1, .1, 0), (0, .35, -1), wish=(-.1, -1, -.1), thumb=(0, 20, 20, 34))          # he keeps his half up
    # Squares, whose lines hang with the folds.
    row, column = np.divmod(np.arange(len(cloth.v)), 1080)
    line = lambda k, n, w: (k % n < w) * 1.
    k = (.5 * np.maximum(line(row, 26, 3), line(column, 36, 3)) + .12 * (line(row + 13, 26, 9) + line(column + 18, 36, 12)))[:, None]
    cloth.color = p.linear('#96403c') * (1 - k) + p.linear('#e8c0a0') * k
    s.add(cloth, p.Mesh(cloth.v - cloth.normals * .03, cloth.f[:, ::-1], '#8a342e', layer='inside'))
    near(s, 190, 520)
    lit(s, (-.6, .2, .8), (1.5, 1.05, .65), (.8, .4, -.5), (.6, .6, 1.1), air=(.32, .27, .38), seen=True)


@scene('signal/quay')
def spark(s):
    """The two at the edge of the quay, whom the light is for; he listens, and she has him by the sleeve."""
    s.is_from_behind = True
    her = s.heroine((-1.45, 0, 0), 176, 'surprised')
    jonah = s.person('jonah', (1.45, 0, -.5), 190, 'surprised')
    ground = g.floor(her)
    g.stand(her, 'L', step=.6)
    g.stand(jonah, 'R')
    her.spine(bow=7, lean=-4)
    jonah.spine(bow=4)
    g.look(her, 188, -6, 4)
    g.look(jonah, 200, -2, -12)
    rests(her, 'L')
    rests(jonah, 'L')
    takes_arm(her, 'R', jonah, 'L', .2, back=(-.4, .1, 1))
    g.touch(jonah, 'R', jonah, 'ear.R', wish=(1, -.3, -.1))
    for who in (her, jonah): shoes(s, who)
    s.view(at=(0, ground, 0), scale=36, place=(800, 1290), rise=8, distance=120)
    lit(s, (.35, .5, .8), (1.25, .85, .5), (-.5, .4, -.8), (.5, .5, 1.), air=(.26, .24, .42), seen=True)


@scene('crowd/ears')
def ears(s):
    """She has boxed his ears. She doesn't let go of them."""
    old = s.person('frost_scarf', (-2.5, 0, 0), 52, 'angry')
    him = s.person('elias_soaked', (2.5, 0, 0), -62, 'shy', gaze=(-4, 8))
    him.spine(bow=34)
    g.look(old, 56, -2, 4)
    g.look(him, -46, 14, 10)
    him.move = him.move + (old.at['head'] - him.at['head'] + (2.7, .1, .3))
    him.bend()
    g.touch(old, 'R', him, 'ear.L', fingers=(.3, .8, -.4), wish=(.7, -1, .1))
    g.touch(old, 'L', him, 'ear.R', fingers=(.3, .8, .3), wish=(.7, -1, .1))
    for side in 'LR': rests(him, side)
    near(s, 190, 560)
    lit(s, (-.4, .35, .85), (1.2, .98, .8), (.8, .5, -.5), (.9, .8, 1.1), air=(.42, .4, .62), seen=True)
