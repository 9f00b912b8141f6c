"""Moments of the first two evenings of "Velvet Alibi" at which somebody does what the line tells: a curtain is held aside, a sofa pushed."""
import numpy as np
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, props
from scenes.smoke import laps, stool
from scenes.tricks import booth


def drape(at, to, high, color='#8a2440', seed=1, deep=.3):
    """A curtain's edge, which hangs from above and is drawn to where a hand holds it. `at`: its upper end, `to`: how far to the right it reaches there and below that."""
    u, v = np.meshgrid(np.linspace(0, 1, 260), np.linspace(0, 1, 90), indexing='ij')
    held = np.exp(-((v - .42) / .2) ** 2)
    wide = to * (1 - .42 * held)
    fold = np.sin(u * 26 + seed + 1.2 * v) * deep * (1 - .5 * held)
    m = p.Mesh(np.stack([at[0] + wide * u, at[1] - high * v, at[2] + fold], -1).reshape(-1, 3), props.grid(260, 90, False), color, p.CLOTH, 'props', sheen=.6, grain=18)
    if m.normals[:, 2].mean() < 0: m.f = m.f[:, ::-1]
    return m


@scene('booth/decent')
def decent(s):
    """Are you decent? Vivienne has drawn the curtain a little aside, and puts her head in. She has lipstick on. She looks up from her mirror."""
    her = s.heroine((-2.4, 0, 1.2), 40, 'surprised')
    viv = slender(s.person('vivienne', (2.5, 0, -1.3), -34, 'happy'))
    ground = g.floor(her)
    sits(her, 4.4)
    s.add(stool(her, ground))
    her.spine(bow=4, lean=4)
    viv.spine(bow=14, lean=14, twist=4)
    regard_each_other(her, viv, (-24, 26), (6, -9), times=4)
    s.add(drape(np.array([6.4, ground + 19, 1.1]), -4.7, 19.5))
    fold = np.array([3.7, ground + 11.2, 1.35])
    g.grip(viv, 'L', g.Rod(fold + (0, 1, 0), fold - (0, 1, 0), .2), fold, (-.1, .15, 1), wish=(.9, -1, -.1))
    tucks(viv, 'R')
    laps(her, 'L')
    laps(her, 'R')
    booth(s)
    s.view(at=(.2, ground + 12.2, 0), scale=112, place=(810, 640), rise=4)


@scene('booth/pushes')
def pushes(s):
    """She pushes the sofa, with both hands on its arm, and it goes easily. Behind it there is a hole in the wallpaper."""
    her = s.heroine((-3.2, 0, .2), 38, 'surprised')
    viv = slender(s.person('vivienne', (1.2, 0, -.6), 52, 'neutral'))
    ground = g.floor(her)
    g.stand(her, 'R', 1.3, .5, 8)
    her.spine(bow=6, lean=5)
    g.stand(viv, 'L', 1.6, 1.4, 10)
    viv.spine(bow=34, lean=2)
    arm = np.array([4.2, ground + 7., 1.6])
    s.add(*furniture.sofa((7.2, ground + 4.6, 0), -5, 3.2, 1, arms=(2.4, 2.4)))
    for side, z in (('R', .9), ('L', -.5)): lies(viv, side, arm + (0, 0, z), (1, 0, .1), (-.2, 1, 0), wish=(.8, -1, -.1), curl=1.2, firm=True)
    s.view(at=(.2, ground + 10.6, 0), scale=100, place=(810, 680), rise=5)
    regards(viv, her, 16, -3)
    g.look(her, 30, 9, 6)
    her.looks_up, her.gaze = True, (14, -8)
    rests(her, 'R', 'L')
    booth(s)
