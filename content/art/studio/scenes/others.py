"""Moments of the short stories."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import props


@scene('linden/waltz')
def platform(s):
    hana, emil = dances(s, 'hana', 'emil', feeling='happy', lids=1.)
    g.look(hana, 62, -6, 12)
    g.look(emil, -66, 14, 4)
    near(s, 165, 480)


@scene('linden/berth')
def berth(s):
    hana = s.person('hana', (-.2, -1.3, .5), 72, 'sad')
    her = s.heroine((-2.5, 0, -.4), 66, 'sad')
    g.look(hana, 80, 8)
    g.look(her, 70, 12)
    near(s, 165, 520)
    g.touch(her, 'R', hana, 'shoulder.R')
    g.touch(her, 'L', hana, 'shoulderblade.L')
    lies(hana, 'R', spot(s, 1010, 1100, 1.0), (1, -.05, -.1), (-.1, .4, 1))
    rests(hana, 'L')


@scene('linden/soup')
def soup(s):
    emil = s.person('emil', (-2.8, 0, 0), 58, 'happy')
    hana = s.person('hana', (2.7, 0, 0), -60, 'happy')
    hana.spine(bow=12)
    emil.spine(bow=6)
    g.look(emil, 70, 4)
    g.look(hana, -70, 2, 8)
    near(s, 150, 500)
    g.arm(emil, 'R', spot(s, 640, 930, 1.5), (.6, .75, .1), (-.5, -.5, .6), (.4, -1, 0))
    g.relaxed(emil, 'R', .8, 4)
    chin = hana.v[g.vertex('jaw.L')]
    g.touch(hana, 'L', hana, 'jaw.L', fingers=(-.2, .9, -.2), by='tips', wish=(.3, -1, .4))
    rests(emil, 'L')
    rests(hana, 'R')


@scene('goose/goose')
def goose(s):
    her = s.heroine((-1.5, 0, 0), 58, 'happy', lids=1.)
    g.sit(her, 4.4)
    g.look(her, 60, 26, -4)
    hip = her.at['root'].copy()
    s.view(at=hip * (1, 1, 0), scale=130, place=(560, 1200))
    lies(her, 'R', spot(s, 900, 1110, 2.6), (1, .05, -.2), (-.1, .5, .9))
    lies(her, 'L', spot(s, 1010, 1080, .2), (.9, .05, .5), (.1, .8, -.5))
    shoes(s, her, '#3a2a4a')


@scene('cello/cello')
def cello(s):
    theo = s.person('theo', (-.4, 0, 0), 14, lids=1.)
    g.sit(theo, 4.6, knees=4.2, feet=(-.3, -.3))
    theo.spine(bow=8, twist=4)
    g.look(theo, 30, 18, -6)
    R = theo.R['root']
    hip = theo.at['root'].copy()
    things, place = props.cello(hip * (1, 0, 1) + R @ np.array([.1, 0, 5.2]) + (0, -8, 0), theo.at['neck03'] + R @ np.array([1.25, .6, .9]), R @ np.array([-.1, .3, 1]))
    s.add(*things)
    neck = place(0, 10.2, .35)
    g.grip(theo, 'L', g.Rod(place(0, 9, .35), place(0, 11.5, .35), .3), neck, R @ np.array([1, .2, -.1]), wish=(1, -.5, 0), thumb=(30, 20, 15))
    across = unit(place(-1, 0) - place(0, 0))
    touch = place(0, 5.1, 1.12)
    frog, tip = touch + across * 3.2, touch - across * 3.4
    s.add(*props.bow(frog, tip, place(0, 0, -1) - place(0, 0)))
    holds(theo, 'R', frog + (0, .05, 0), -across + (0, -.5, 0), (.1, .75, .65), (.8, -.6, -.1), loose=.3)
    s.view(at=theo.at['head'] * (1, 1, 0), scale=122, place=(700, 430))
