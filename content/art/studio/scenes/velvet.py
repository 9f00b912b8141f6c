"""Moments of "Velvet Alibi"."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import furniture, props


def by_fire(s):
    """At the hearth of an office at night, with the lights of the town behind the windows."""
    lit(s, (-.75, .12, .6), (1.5, .98, .62), (.8, .45, -.5), (.5, .62, 1.5), (.3, .3, .5), seen=True)


@scene('hat/hat')
def hat(s):
    him, her, *_ = kiss(s, 'vane', 'her')
    R = him.R['root']
    at = him.at['spine03'] + R @ np.array([-.5, .35, -1.75])
    s.add(*props.hat(at, R @ np.array([-.25, .35, -1.]), R @ np.array([0, 1, .3]), '#b9b2cc', '#4a4260'))
    holds(him, 'R', at + R @ np.array([-.9, .45, .1]), R @ np.array([.5, -.3, -.8]), R @ np.array([-.9, .2, -.2]), (1, -.7, -.8))
    g.touch(her, 'L', him, 'neck.R', fingers=(-.8, .5, -.2), wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    lit(s, (-.6, .7, .35), (.78, .84, 1.1), (.8, .1, -.5), (1.7, 1.1, .7), (.36, .38, .62), seen=True)
    near(s, 142, 540, x=1000, turn=-36)
    wind(s)


@scene('dance/dance')
def dance(s):
    her, him = dances(s, 'her', 'vane', apart=2.7, feeling='happy', lids=1.)
    g.look(her, 40, 10, 18)
    g.look(him, -58, 16, 8)
    lit(s, (-.6, .6, .5), (1.25, .98, .74), (.8, .4, -.5), (1.3, .7, .6), (.42, .34, .46), seen=True)
    near(s, 196, 560, turn=-14)


@scene('slap/slap')
def slap(s):
    him = s.person('vane', (-1.5, 0, 0), 42, 'sad', lids=1., mouth=.35)
    her = s.heroine((2.25, .5, .1), -66, 'angry', mouth=.15)
    him.spine(bow=-4, lean=-8, twist=-18)
    her.spine(bow=3)
    g.look(him, -34, 6, -17)
    g.look(her, -62, -2)
    g.touch(her, 'R', him, 'cheek.L', shift=(.15, -.4, -.4), spread=.5, wish=(.8, -.3, 0))
    rests(her, 'L')
    rests(him, 'L', 'R')
    by_fire(s)
    near(s, 178, 560, turn=-10)


@scene('shake/shake')
def shake(s):
    """A hand that she goes on holding, in the light of a lamp on the table."""
    her = s.heroine((-2.2, 0, .3), 56, 'sad')
    him = s.person('vane', (2.2, 0, -.3), -46, 'sad')
    her.spine(bow=5)
    him.spine(bow=7)
    g.look(her, 64, -2, 4)
    g.look(him, -60, 22, 4)
    g.clasp(her, 'R', him, 'R', (.1, 4.1, 1.5), along=(1, .1, 0), its_along=(-1, .1, 0), back=(0, .3, 1))
    rests(her, 'L')
    rests(him, 'L')
    near(s, 180, 480)
    lit(s, (.2, -.1, .8), (1.15, .8, .5), (.1, .6, -.8), (1.5, .8, .5), (.36, .28, .42), seen=True, lamps=[(spot(s, 840, 760, -.8), (2.2, 1.4, .7), 2.2)])


@scene('carver/paper')
def paper(s):
    """He holds it out to her, and knows the figure."""
    him = s.person('vane', (-1.9, 0, -.5), 36, 'sad')
    her = s.heroine((2.2, 0, .5), -70, 'sad')
    g.look(him, 58, 6, 3)
    g.look(her, -62, 16)
    near(s, 190, 500, turn=6)
    at = spot(s, 790, 1090, 1.7)
    F = frame((1, .1, -.3), (-.1, 1, .15))
    s.add(*props.paper(at, F))
    holds(him, 'R', at - F[:, 0] * .8 - F[:, 1] * .6, (.9, .25, .1), (-.1, -.3, .9))
    rests(him, 'L')
    rests(her, 'L', 'R')
    by_fire(s)


@scene('hold/hold')
def hold(s):
    viv = s.person('vivienne_bare', (-2.45, 0, 0), 44, 'sad')
    her = s.heroine((2.5, .25, -.2), -44, 'sad')
    for who in (viv, her): who.spine(bow=16)
    g.look(viv, 26, 24, 8)
    g.look(her, -52, 16, -6)
    s.add(*props.table(2.9, 4.6, 1.1, '#9a4f38'))
    lies(viv, 'L', (.2, 3.02, 2.9), (.9, 0, .35))
    lies(viv, 'R', (-1.6, 3.02, 3.3), (1, 0, -.1))
    g.touch(her, 'R', viv, 'handback.L', fingers=(-1, 0, .3))
    rests(her, 'L')
    lit(s, (.35, .85, .35), (1.35, 1., .74), (-.75, .4, -.5), (1.1, .5, .9), (.36, .3, .46), seen=True)
    s.view(at=(0, 5.4, 0), scale=182, place=(800, 800), rise=14)


@scene('sing/sing')
def sing(s):
    """Both hands round the microphone, and all the light on her."""
    her = s.heroine((.1, 0, 0), 20, 'happy', lids=1., mouth=.9)
    her.spine(bow=-4, lean=3)
    g.look(her, 26, -12, 9)
    top = her.v[g.MOUTH] + her.R['head'] @ np.array([-.15, -.75, 1.05])
    foot = top + (.35, -8, .9)
    s.add(*props.microphone(top, foot))
    rod = g.Rod(top, foot, .13)
    g.grip(her, 'R', rod, top + (foot - top) * .115, (-.6, 0, .8), wish=(.7, -1, 0))
    g.grip(her, 'L', rod, top + (foot - top) * .24, (.7, 0, .7), wish=(.7, -1, 0))
    lit(s, (-.3, .85, .45), (1.7, 1.3, .86), (.8, .35, -.5), (1.5, .5, .9), (.28, .22, .4), seen=True)
    near(s, 238, 540, x=790, turn=4, rise=-7)


@scene('tram/tram')
def tram(s):
    him = s.person('vane', (-1.55, 0, -.2), 10)
    her = s.heroine((1.15, -.9, .1), -8, 'happy', lids=1.)
    g.look(him, 22, 6, 4)
    her.spine(lean=-8)
    g.look(her, -10, 10, -24)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    lit(s, (.35, .8, .45), (1.35, 1.02, .68), (-.75, .35, -.55), (.5, .65, 1.4), (.4, .34, .48), seen=True)
    s.view(at=(-.2, 6.6, 0), scale=168, place=(830, 680))


@scene('reel/reel')
def reel(s):
    """She meets herself, and the dial lights her from below."""
    her = s.heroine((-.2, 0, 0), 22, 'sad')
    her.spine(bow=10, lean=3)
    g.look(her, 26, 24, 8)
    near(s, 190, 440, x=760, rise=9)
    F = furniture.ahead(-10) @ turn((0, 0, 1), -32)
    things, place = furniture.recorder(spot(s, 830, 1160, 2.1), F, .78)
    low = place(2.1, -1.9)
    s.add(*things, *props.table(low[1], low[2] + 1.2, low[2] - 4, '#5a2c36'))
    for x, y, z, tone, tilt in ((-2.1, .25, -1.9, '#e2a83e', 14), (-2.5, .1, 0, '#3f8a8e', 4), (-2.2, .2, 1.9, '#b5384e', -16)):
        s.add(*furniture.crown(place(x, y, z), F @ turn((1, 0, 0), tilt), tone, .62))
    lies(her, 'R', place(-.4, .05, 3.), F @ (.7, 0, -.5), F[:, 1])
    lies(her, 'L', place(-.4, .05, -3.), F @ (.7, 0, .5), F[:, 1])
    lit(s, (-.5, .5, .6), (.4, .34, .5), (.8, .4, -.5), (.9, .5, 1.2), (.26, .22, .4), seen=True, lamps=[(place(1.6, 1.6, -.6), (3.4, 2.1, .95), 2.4)])


@scene('wall/wall')
def wall(s):
    her = s.heroine((-1.6, 0, 0), 76, 'sad')
    her.spine(bow=9)
    g.look(her, 66, 18, 4)
    near(s, 215, 540, x=610)
    tip = spot(s, 1060, 930, -1.2)
    f, b = unit((.9, .05, -.35)), unit((.2, .6, .8))
    wrist = tip - f * 1.9
    for _ in range(4):
        g.arm(her, 'R', wrist, f, b, (.6, -1, 0))
        her.fingers('R', each=[(0, 6, 4), (55, 65, 30), (62, 70, 32), (66, 72, 34)], thumb=(26, 30, 30), spread=g._splay(0)).bend()
        wrist = wrist + tip - g.tip(her, 'R', 2)
    rests(her, 'L')
    lit(s, (-.4, .45, .7), (1.5, 1.05, .72), (.8, .35, -.5), (1.3, .6, .7), (.3, .24, .4), seen=True)


@scene('sing/verse')
def verse(s):
    """There's a third line, which she has never found. It's the other one who says it."""
    viv = s.person('vivienne_bare', (-2., 0, .2), 56, 'sad', mouth=.55)
    her = s.heroine((2.05, 0, -.2), -48, 'sad')
    viv.spine(bow=3)
    her.spine(bow=6)
    g.look(viv, 58, -6, 5)
    g.look(her, -58, 12, 6)
    top = viv.v[g.MOUTH] + (.62, -.45, .5)
    foot = top + (.5, -9, .6)
    s.add(*props.microphone(top, foot))
    g.grip(her, 'R', g.Rod(top, foot, .13), top + (foot - top) * .14, (.3, 0, 1), wish=(.7, -1, 0))
    rests(viv, 'L', 'R')
    rests(her, 'L')
    lit(s, (-.1, .9, .4), (1.7, 1.3, .9), (.8, .35, -.5), (1.4, .6, .9), (.28, .23, .42), seen=True)
    near(s, 200, 520)
