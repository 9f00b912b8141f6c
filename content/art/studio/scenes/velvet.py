"""Moments of "Velvet Alibi"."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import props


@scene('hat/hat')
def hat(s):
    him, her, *_ = kiss(s, 'vane', 'her')
    R = him.R['root']
    at = him.at['spine03'] + R @ np.array([-.3, -.2, -1.75])
    s.add(*props.hat(at, R @ np.array([-.25, .35, -1.]), R @ np.array([0, 1, .3]), '#b9b2cc', '#4a4260'))
    holds(him, 'R', at + R @ np.array([-.9, .45, .1]), R @ np.array([.5, -.3, -.8]), R @ np.array([-.9, .2, -.2]), (1, -.7, -.8))
    g.touch(her, 'L', him, 'upperarm.R', wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    near(s, 150, 480, x=930)


@scene('dance/dance')
def dance(s):
    s.is_from_behind = True
    her, him = dances(s, 'her', 'vane', feeling='happy', lids=1.)
    g.look(her, 52, 6, 16)
    g.look(him, -62, 12, 6)
    near(s, 165, 480)


@scene('slap/slap')
def slap(s):
    her, him = pair(s, 'her', 'vane', apart=5., feeling='sad')
    him.spine(bow=-6, twist=14)
    g.look(him, 8, -10, 14)
    g.look(her, 76, -6)
    g.touch(her, 'R', him, 'cheek.R', fingers=(.6, .7, -.2), wish=(.8, -.6, 0))
    rests(her, 'L')
    rests(him, 'L', 'R')
    near(s, 165)


@scene('shake/shake')
def shake(s):
    her, him = pair(s, 'her', 'vane', apart=10.)
    rests(her, 'L')
    rests(him, 'L')
    g.clasp(him, 'R', her, 'R', (0, 3.4, .5), along=(-1, 0, .1), its_along=(1, 0, .1), back=(0, .9, .7))
    s.view(at=(0, 3.4, 0), scale=290, place=(810, 1010))


@scene('carver/paper')
def paper(s):
    him, her = pair(s, 'vane', 'her', apart=5.6, feeling='sad')
    g.look(him, 78, 8)
    g.look(her, -76, 14)
    at = np.array([.15, 4.9, .5])
    F = frame((1, .12, -.35), (-.12, 1, .1))
    s.add(*props.paper(at, F))
    holds(him, 'R', at - F[:, 0] * .8 - F[:, 1] * .6, (.9, .25, .1), (-.1, -.3, .9))
    holds(her, 'L', at + F[:, 0] * .8 - F[:, 1] * .8, (-.9, .35, .1), (.1, -.2, .9), loose=.3)
    rests(him, 'L')
    rests(her, 'R')
    near(s, 165)


@scene('hold/hold')
def hold(s):
    viv = s.person('vivienne_bare', (-2.6, 0, 0), 48, 'sad', lids=1.)
    her = s.heroine((2.6, 0, 0), -52, 'sad')
    for who in (viv, her): who.spine(bow=16)
    g.look(viv, 58, 20)
    g.look(her, -62, 14)
    s.add(*props.table(2.9, 4.6, 1.1, '#9a4f38'))
    g.clasp(viv, 'L', her, 'R', (.1, 3.2, 2.), along=(1, 0, .3), its_along=(-1, 0, .3), back=(0, -1, .1))
    lies(viv, 'R', (-.6, 3.1, 3.2), (1, -.05, -.15))
    lies(her, 'L', her.at['wrist.R'] + (-.6, .35, .3), (-1, -.1, -.2))
    s.view(at=(0, 5.4, 0), scale=165, place=(810, 800), rise=13)


@scene('sing/sing')
def sing(s):
    her = s.heroine((.1, 0, 0), -4, 'happy', lids=1., mouth=.9)
    her.spine(twist=-8, lean=2)
    g.look(her, -8, -5, 6)
    top = her.v[g.vertex('chin')] + (-.55, -.75, 1.3)
    foot = np.array([top[0] - .1, -8, top[2] + .3])
    s.add(*props.microphone(top, foot))
    rod = g.Rod(foot, top, .13)
    g.grip(her, 'R', rod, top - (0, .95, 0), (-.45, 0, 1), wish=(.7, -1, 0))
    g.grip(her, 'L', rod, top - (0, 2.2, 0), (.45, 0, 1), wish=(.8, -1, 0))
    near(s, 185, 520)


@scene('tram/tram')
def tram(s):
    him = s.person('vane', (-1.55, 0, -.2), 10)
    her = s.heroine((1.15, -.9, .1), -8, 'happy', lids=1.)
    g.look(him, 22, 6, 4)
    her.spine(lean=-8)
    g.look(her, -10, 10, -24)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    s.view(at=(-.2, 6.6, 0), scale=135, place=(830, 640))


@scene('reel/reel')
def reel(s):
    her = s.heroine((-2.3, 0, 0), 60, 'sad')
    g.look(her, 66, 10)
    near(s, 170, 430, x=430)
    lies(her, 'R', spot(s, 900, 1160, 1.2), (.95, -.25, -.1), (-.1, 1, .4))
    rests(her, 'L')


@scene('wall/wall')
def wall(s):
    her = s.heroine((-1.6, 0, 0), 72, 'sad')
    her.spine(bow=3)
    g.look(her, 74, 0)
    near(s, 185, 560, x=520)
    tip = spot(s, 1030, 650, .3)
    f, b = unit((.95, .25, -.15)), unit((-.1, .45, .9))
    wrist = tip - f * 1.9
    for _ in range(4):
        g.arm(her, 'R', wrist, f, b, (.6, -1, 0))
        her.fingers('R', each=[(0, 6, 4), (55, 65, 30), (62, 70, 32), (66, 72, 34)], thumb=(26, 30, 30), spread=g._splay(0)).bend()
        wrist = wrist + tip - g.tip(her, 'R', 2)
    rests(her, 'L')
