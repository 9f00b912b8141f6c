"""Moments of "Velvet Alibi"."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import props


def by_fire(s):
    """At the hearth of an office at night, with the lights of the town behind the windows."""
    lit(s, (-.6, .3, .65), (1.2, .86, .62), (.6, .3, -.7), (.55, .62, 1.3), (.44, .42, .6))


@scene('hat/hat')
def hat(s):
    him, her, *_ = kiss(s, 'vane', 'her')
    R = him.R['root']
    at = him.at['spine03'] + R @ np.array([-.5, -.1, -1.75])
    s.add(*props.hat(at, R @ np.array([-.25, .35, -1.]), R @ np.array([0, 1, .3]), '#b9b2cc', '#4a4260'))
    holds(him, 'R', at + R @ np.array([-.9, .45, .1]), R @ np.array([.5, -.3, -.8]), R @ np.array([-.9, .2, -.2]), (1, -.7, -.8))
    g.touch(her, 'L', him, 'neck.R', fingers=(-.8, .5, -.2), wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    lit(s, (-.5, .75, .3), (.92, .95, 1.15), (.75, -.05, -.6), (1.3, .8, .5), (.46, .46, .7))
    near(s, 124, 480, x=985, turn=-42)


@scene('dance/dance')
def dance(s):
    s.is_from_behind = True
    her, him = dances(s, 'her', 'vane', apart=2.7, feeling='happy', lids=1.)
    g.look(her, 40, 10, 18)
    g.look(him, -58, 16, 8)
    lit(s, (-.5, .7, .6), (1.1, .94, .8), (.7, .3, -.6), (1., .6, .6), (.56, .46, .54))
    near(s, 165, 480, turn=-14)


@scene('slap/slap')
def slap(s):
    him = s.person('vane', (-1.7, 0, 0), 42, 'sad', lids=1., mouth=.35)
    her = s.heroine((2.2, 0, .3), -76, 'angry', mouth=.15)
    him.spine(bow=-4, lean=-8, twist=-18)
    her.spine(bow=12)
    g.look(him, -34, 6, -17)
    g.look(her, -74, -4)
    g.touch(her, 'R', him, 'cheek.L', shift=(.15, -.4, -.4), spread=.5, wish=(.8, -.3, 0))
    rests(her, 'L')
    rests(him, 'L', 'R')
    by_fire(s)
    near(s, 158, 480, x=800, turn=-10)


@scene('shake/shake')
def shake(s):
    her, him = pair(s, 'her', 'vane', apart=5.2, turned=(68, -68), feeling='sad')
    g.look(her, 74, -4)
    g.look(him, -70, 18)
    g.clasp(her, 'R', him, 'R', (0, 4.2, .5), along=(1, .1, 0), its_along=(-1, .1, 0), back=(0, .3, 1))
    rests(her, 'L')
    rests(him, 'L')
    lit(s, (.1, .1, .8), (1.15, .88, .6), (.1, .5, -.9), (1.2, .7, .5), (.5, .4, .5))
    near(s, 155, 460)


@scene('carver/paper')
def paper(s):
    him, her = pair(s, 'vane', 'her', apart=5.2, feeling='sad')
    g.look(him, 70, 8)
    g.look(her, -76, 16)
    at = np.array([.15, 4.9, .5])
    F = frame((1, .12, -.35), (-.12, 1, .1))
    s.add(*props.paper(at, F))
    holds(him, 'R', at - F[:, 0] * .8 - F[:, 1] * .6, (.9, .25, .1), (-.1, -.3, .9))
    holds(her, 'L', at + F[:, 0] * .8 - F[:, 1] * .8, (-.9, .35, .1), (.1, -.2, .9), loose=.3)
    rests(him, 'L')
    rests(her, 'R')
    by_fire(s)
    near(s, 160, turn=18)


@scene('hold/hold')
def hold(s):
    viv = s.person('vivienne_bare', (-2.6, 0, 0), 44, 'sad')
    her = s.heroine((2.7, 0, 0), -48, 'sad')
    for who in (viv, her): who.spine(bow=14)
    g.look(viv, 26, 22, 6)
    g.look(her, -50, 14)
    s.add(*props.table(2.9, 4.6, 1.1, '#9a4f38'))
    lies(viv, 'L', (.2, 3.02, 2.9), (.9, 0, .35))
    lies(viv, 'R', (-1.6, 3.02, 3.3), (1, 0, -.1))
    g.touch(her, 'R', viv, 'handback.L', fingers=(-1, 0, .3))
    lies(her, 'L', (2.4, 3.02, 3.3), (-1, 0, -.1))
    lit(s, (.3, .8, .5), (1.15, .92, .74), (-.7, .3, -.6), (.8, .45, .8), (.5, .42, .56))
    s.view(at=(0, 5.4, 0), scale=165, place=(810, 800), rise=13)


@scene('sing/sing')
def sing(s):
    her = s.heroine((.1, 0, 0), -4, 'happy', lids=1., mouth=.9)
    her.spine(twist=-8, lean=2)
    g.look(her, -12, -8, 8)
    top = her.v[g.vertex('chin')] + (-.55, -.6, 1.2)
    foot = np.array([top[0] - .1, -8, top[2] + .3])
    s.add(*props.microphone(top, foot))
    rod = g.Rod(top, foot, .13)
    g.grip(her, 'R', rod, top - (0, .95, 0), (-.45, 0, 1), wish=(.7, -1, 0))
    g.arm(her, 'L', her.at['upperarm01.L'] + (.5, -2.6, 2.4), (.7, .6, .3), (.1, -.8, -.6), (.8, -1, 0))
    g.relaxed(her, 'L', .9, 4)
    lit(s, (.2, .9, .45), (1.35, 1.12, .85), (-.7, .4, -.6), (1., .5, .7), (.4, .33, .5))
    near(s, 185, 520, turn=-16)


@scene('tram/tram')
def tram(s):
    him = s.person('vane', (-1.55, 0, -.2), 10)
    her = s.heroine((1.15, -.9, .1), -8, 'happy', lids=1.)
    g.look(him, 22, 6, 4)
    her.spine(lean=-8)
    g.look(her, -10, 10, -24)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    lit(s, (.25, .85, .5), (1.15, .94, .7), (-.7, .3, -.6), (.5, .55, 1.1), (.52, .44, .56))
    s.view(at=(-.2, 6.6, 0), scale=135, place=(830, 640))


@scene('reel/reel')
def reel(s):
    her = s.heroine((-2.3, 0, 0), 52, 'sad')
    g.look(her, 50, 14, 5)
    near(s, 165, 430, x=530, turn=-8)
    lies(her, 'R', spot(s, 900, 1160, 1.2), (.95, -.25, -.1), (-.1, 1, .4))
    rests(her, 'L')
    lit(s, (.7, -.1, .6), (1.2, .88, .55), (-.7, .4, -.6), (.7, .45, .9), (.42, .36, .52))


@scene('wall/wall')
def wall(s):
    s.is_from_behind = True
    her = s.heroine((-1.6, 0, 0), 112, 'sad')
    her.spine(bow=6)
    g.look(her, 88, 2)
    near(s, 165, 530, x=560)
    tip = spot(s, 1030, 650, -1.5)
    f, b = unit((.9, .05, -.45)), unit((.3, .5, .8))
    wrist = tip - f * 1.9
    for _ in range(4):
        g.arm(her, 'R', wrist, f, b, (.6, -1, 0))
        her.fingers('R', each=[(0, 6, 4), (55, 65, 30), (62, 70, 32), (66, 72, 34)], thumb=(26, 30, 30), spread=g._splay(0)).bend()
        wrist = wrist + tip - g.tip(her, 'R', 2)
    rests(her, 'L')
    lit(s, (-.2, .5, .8), (1.1, .86, .68), (-.7, .4, -.5), (1.2, .8, .5), (.46, .38, .5))
