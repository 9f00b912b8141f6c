"""Moments of "The Glass Orchard" and of what comes after it, at court."""
import numpy as np
from human import unit
from scene import scene
from staging import *
import gestures as g
import costumes, props

costumes.OUTFITS['idris_guard'] = costumes.OUTFITS['hana']       # the guards at court wear red, too


@scene('kiss/kiss')
def first_kiss(s):
    him, her, *_ = kiss(s, 'rowan', 'her')
    g.touch(her, 'L', him, 'neck.R', fingers=(-.8, .5, -.2), wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    near(s, 185)


@scene('splinter/splinter')
def splinter(s):
    him, her = pair(s, 'rowan', 'her', apart=5.4)
    g.look(him, 76, 18)
    g.look(her, -74, 26, 4)
    g.clasp(him, 'R', her, 'R', (.15, 4.3, .6), along=(1, .1, .1), its_along=(-1, .1, -.3), back=(0, -1, .4))
    holds(her, 'L', g.tip(him, 'R', 1) + (.1, .1, .1), (-.9, .3, -.1), (.1, -.15, .95), (.4, -1, .2))
    rests(him, 'L')
    near(s, 165)


@scene('lamp/lamp')
def lamp(s):
    him = s.person('rowan', (-1.8, 0, 0), 172)
    her = s.heroine((1.9, 0, 0), 190, 'sad')
    g.look(him, 130, 6, 2)
    g.look(her, 228, 4, 6)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    near(s, 120, 420)


@scene('lead/lead')
def lead(s):
    her, him = pair(s, 'her', 'rowan', apart=10.4)
    rests(her, 'L')
    rests(him, 'R')
    g.clasp(her, 'R', him, 'L', (0, 4.2, .6), along=(1, .12, .1), its_along=(-1, .12, .1), back=(0, -.6, 1))
    s.view(at=(0, 4.2, 0), scale=330, place=(810, 860))


@scene('bread/bread')
def bread(s):
    him, her = pair(s, 'rowan', 'her', apart=5.6)
    g.look(him, 76, 14)
    g.look(her, -76, 10)
    for who, m, size in ((him, -1, .5), (her, 1, .62)):
        at = np.array([.75 * m, 4.35, .5])
        s.add(*props.loaf(at, (-m, .1, 0), size))
        near_side, far_side = ('R', 'L') if m < 0 else ('L', 'R')
        round_thing(who, near_side, at + (.15 * m, 0, 0), size * .85, (-m, .15, -.1), (.2 * m, -.75, .65))
        round_thing(who, far_side, at + (.15 * m, 0, 0), size * .85, (-m, .25, .1), (.2 * m, -.1, -1))
    near(s, 165)


@scene('scar/scar')
def scar(s):
    sable = s.person('sable', (-2.1, 0, 0), 72)
    her = s.heroine((5.9, 0, 0), -82)
    sable.spine(bow=6)
    g.look(sable, 70, 28)
    g.clasp(sable, 'L', her, 'R', (1.1, 3.9, -.3), along=(1, .05, .3), its_along=(-1, .1, .2), back=(0, -1, .3))
    lies(sable, 'R', her.at['wrist.R'] + (.1, .3, .25), (.95, -.3, -.2), (-.1, .9, .5))
    rests(her, 'L')
    near(s, 165, 480, sable, x=520)


@scene('valley/bite')
def bite(s):
    her = s.heroine((0, 0, 0), 66)
    g.look(her, 64, -6, -3)
    near(s, 185, 740, x=520)
    apple = spot(s, 800, 930, 1.)
    s.add(*props.orange(apple, .42, '#bff0c4'))
    round_thing(her, 'R', apple, .42, (-.15, .95, -.1), (.75, -.1, .65))
    g.touch(her, 'L', her, 'heart.L', fingers=(.5, .6, .3))


@scene('shore/shore')
def shore(s):
    him = s.person('rowan', (-1.3, 0, 0), 165, lids=1.)
    her = s.heroine((1.3, 0, 0), 195, 'happy', lids=1.)
    g.sit(him, 4.4)
    g.sit(her, 4.4)
    g.faces(him, her, down=8, tilt=8, to=112)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    s.view(at=(0, -8, 0), scale=118, place=(800, 1824))
    s.add(props.wrap([him, her], max(him.at['neck01'][1], her.at['neck01'][1]) - .2, -3.4, '#6b7f6b', room=.75, folds=.35, shut=np.pi))
    shoes(s, him)
    shoes(s, her, '#4a3026')


@scene('hail/hail')
def hail(s):
    her = s.heroine((-1.5, 0, .3), 58, 'surprised', lids=1.)
    him = s.person('rowan', (1.9, 0, -.3), -64, 'surprised', mouth=.9)
    her.spine(bow=26)
    him.spine(bow=14)
    g.look(her, 52, 40, 4)
    g.look(him, -50, 14, 4)
    for side in 'LR': g.touch(her, side, her, 'ear.' + side, fingers=(0, .9, -.5), wish=(.8, -.6, .5))
    g.touch(him, 'R', her, 'shoulderblade.L')
    lies(him, 'L', her.v[g.vertex('crown')] + (.3, .9, .4), (-.95, .1, .2), (.1, 1, .1), (1, -.5, .3), .6)
    near(s, 165, 560)


@scene('sewing/fitting')
def fitting(s):
    s.view(at=(0, -8, 0), scale=88, place=(810, 1527))
    her = s.heroine((1.7, 0, 0), -42)
    sable = s.person('sable', (-2.4, -3.6, 0), 72, 'happy')
    g.kneel(sable)
    g.stand(her, 'R')
    g.look(her, -58, 26)
    g.look(sable, 66, -26)
    g.touch(sable, 'R', her, 'thigh.R', wish=(.6, -1, .1))
    g.touch(sable, 'L', her, 'thigh.L', wish=(.6, -1, .1))
    rests(her, 'L', 'R')
    shoes(s, her, '#4a2038')
    shoes(s, sable, '#3a0f20')


@scene('sewing/cake')
def cake(s):
    him, her = pair(s, 'rowan', 'her', apart=5.2, turned=(52, -50), feeling='happy')
    g.look(him, 58, 14)
    g.look(her, -50, 8, 4)
    near(s, 170, 520)
    for who, side, x, y, m in ((him, 'R', 770, 990, 1), (her, 'L', 1030, 900, -1)):
        at = spot(s, x, y, 1.6)
        s.add(*props.loaf(at, (-m * .3, 1, .2), .2, '#c98a45', '#ffe9b5'))
        holds(who, side, at, (.65 * m, .55, -.1), (-.4 * m, .1, .9), loose=.2)
    rests(him, 'L')
    rests(her, 'R')


@scene('sewing/buns')
def buns(s):
    sable = s.person('sable', (-1.75, 0, 0), 12, 'happy', lids=1.)
    her = s.heroine((1.6, 0, .2), -10, 'happy')
    g.look(sable, 18, 6, 4)
    g.look(her, -14, 0, -5)
    near(s, 170, 470)
    at = sable.v[g.vertex('chin')] + (-.65, -.35, .9)
    s.add(*props.loaf(at, (.6, .7, 0), .36))
    round_thing(sable, 'R', at, .3, (.25, .95, 0), (-.6, 0, .75))
    lies(sable, 'L', sable.at['spine03'] + (.5, .3, 1.9), (-.9, .1, .1), (0, .4, 1))
    for side, x, m in (('R', 850, 1), ('L', 1220, -1)): lies(her, side, spot(s, x, 1190, 2.2), (.5 * m, -.1, .6), (-m, -.1, .35), (.7, -1, -.2), 1.4)


@scene('urn/urn')
def urn(s):
    her = s.heroine((-2.1, 0, 0), 64)
    him = s.person('idris_guard', (2.4, 0, -.3), -58)
    g.look(her, 66, 0)
    g.look(him, -74, 6)
    near(s, 165, 480)
    lies(her, 'R', spot(s, 905, 1260, .6), (.35, -1, 0), (.4, .3, .9), (.9, .4, .1))
    rests(her, 'L')
    rests(him, 'R')
    pike = spot(s, 1150, 1100, 1.3)
    g.grip(him, 'L', g.Rod(pike - (0, 2, 0), pike + (0, 2, 0), .12), pike, (.3, 0, 1))
