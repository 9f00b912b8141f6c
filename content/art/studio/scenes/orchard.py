"""Moments of "The Glass Orchard" and of what comes after it, at court."""
import numpy as np
from scipy.interpolate import make_interp_spline
from human import turn, unit
import paint as p
from scene import scene
from staging import *
import gestures as g
import costumes, hats, props

costumes.OUTFITS['idris_guard'] = costumes.OUTFITS['hana']       # the guards at court wear red, too


def cap(head, hair):
    """Rowan's, which is too big for her."""
    fit, tweed = hats.Fit(head, hair, up=.02, room=.16, lean=4, aside=5, height=.4), '#6d6a4a'
    round_ = [(1, 0), (1.03, -.01), (1.04, .08), (1.16, .16), (1.24, .28), (1.2, .4), (1, .5), (.6, .57), (.02, .59)]
    a, t = np.linspace(-1.1, 1.1, 40)[None], np.linspace(0, 1, 14)[:, None]
    r, low = 1.03 + .42 * t * np.cos(a * 1.35) ** .8, .07 - .16 * t * np.cos(a)
    peak = fit.out(np.stack([np.sin(a) * r * fit.half[0], low + 0 * r, np.cos(a) * r * fit.half[1]], -1))
    return [hats.lathe(head, fit, [(*q, tweed) for q in round_], bend=lambda a, r: .07 * np.cos(a) * np.clip(r - 1, 0, 1) * 4, sheen=.25), hats.sheet(head, peak, '#5c5940', wrap=False, out=fit.at + [0, -.3, 0])]


def by_moon(s, rim=(.2, .5, -.8)):
    """Between trees of glass, with the moon behind."""
    lit(s, (-.45, .7, .5), (.98, .95, 1.04), rim, (1., 1., 1.7), (.54, .52, .7))


@scene('kiss/kiss')
def first_kiss(s):
    s.hat = cap
    him, her, *_ = kiss(s, 'rowan', 'her')
    g.touch(her, 'L', him, 'neck.R', fingers=(-.8, .5, -.2), wish=(.5, -1, .2))
    g.touch(her, 'R', him, 'shoulderblade.L')
    lit(s, (0, .6, .8), (.95, .96, 1.1), (.6, .4, -.7), (.9, 1., 1.7), (.54, .54, .74))
    near(s, 175, turn=6)


@scene('splinter/splinter')
def splinter(s):
    him, her = pair(s, 'rowan', 'her', apart=5.2, turned=(64, -66))
    g.look(him, 60, 18)
    g.look(her, -56, 26, 4)
    g.clasp(him, 'R', her, 'R', (.15, 4.5, .9), along=(1, .1, .1), its_along=(-1, .1, -.3), back=(0, -1, .4))
    holds(her, 'L', g.tip(him, 'R', 1) + (.1, .1, .1), (-.9, .3, -.1), (.1, -.15, .95), (.4, -1, .2))
    rests(him, 'L')
    near(s, 160, 450)
    lit(s, (-.4, .7, .6), (.98, .92, .98), (0, .6, -.8), (1.2, 1.1, 1.6), (.54, .5, .64), (.4, .5, .62), lamps=[(spot(s, 810, 1330, 1.5), (.4, .7, .9), 2.5)])


@scene('lamp/lamp')
def lamp(s):
    s.hat = cap
    him = s.person('rowan', (-1.75, 0, 0), 22, 'sad')
    her = s.heroine((1.75, 0, 0), -18, 'sad')
    him.spine(bow=8, lean=3)
    her.spine(bow=8, lean=-3)
    g.look(him, 34, 12, 4)
    g.look(her, -12, 20, -5)
    near(s, 140, 440)
    # Their hands lie in the grass, which hides the rest.
    for who, side, x, m in ((him, 'L', 740, 1), (her, 'R', 900, -1)): lies(who, side, spot(s, x, 1085, 2.2), (.85 * m, -.05, .5), (0, 1, .25), (.9, -.3, -.4))
    rests(him, 'R')
    rests(her, 'L')
    lit(s, (-.4, .8, .4), (.34, .4, .62), (-.2, .6, -.8), (.8, 1., 1.8), (.34, .36, .56), lamps=[(spot(s, 810, 1120, 4.5), (2.3, 1.4, .65), 4.)])


@scene('lead/lead')
def lead(s):
    him = s.person('rowan', (2.2, 0, 1.), 20, 'sad')
    her = s.heroine((-2.6, 0, -1.4), 34, 'sad')
    him.spine(twist=-14)
    g.look(him, -30, 8, 4)
    g.look(her, 52, -4)
    takes(him, 'R', her, 'L', (-.5, 2.2, .5), (.6, -.8, .1), (.2, .1, 1))
    rests(him, 'L')
    rests(her, 'R')
    by_moon(s)
    near(s, 132, 440)


@scene('bread/bread')
def bread(s):
    him, her = pair(s, 'rowan', 'her', apart=5.1, turned=(66, -70))
    g.look(him, 66, 14)
    g.look(her, -62, 6)
    for who, m, size in ((him, -1, .5), (her, 1, .62)):
        at = np.array([.75 * m, 4.35, .5])
        s.add(*props.loaf(at, (-m, .1, 0), size))
        near_side, far_side = ('R', 'L') if m < 0 else ('L', 'R')
        round_thing(who, near_side, at + (.15 * m, 0, 0), size * .85, (-m, .15, -.1), (.2 * m, -.75, .65))
        round_thing(who, far_side, at + (.15 * m, 0, 0), size * .85, (-m, .25, .1), (.2 * m, -.1, -1))
    lit(s, (-.5, .6, .6), (1., .96, .92), (0, .3, -.9), (1.9, 1.4, .8), (.66, .64, .66))
    near(s, 158)


@scene('scar/scar')
def scar(s):
    sable = s.person('sable', (-2.3, 0, 0), 62)
    her = s.heroine((2.7, 0, 0), -66, 'sad')
    sable.spine(bow=14)
    g.look(sable, 56, 32)
    g.look(her, -62, 10)
    # Her hand lies in the other one's, its palm and thumb in the light.
    at = np.array([.65, 4., 1.3])
    g.arm(her, 'L', at + (.75, .05, 0), (-1, .08, .1), (.1, -1, -.3), (.6, -1, 0))
    g.relaxed(her, 'L', 1.1, 2, thumb=(-4, 4, 6))
    lies(sable, 'R', at - (0, .2, -.05), (1, .1, .1), (-.1, -1, -.2), curl=1.6)
    rests(sable, 'L')
    rests(her, 'R')
    lit(s, (.3, -.1, .9), (1.2, .86, .58), (.1, .3, -.9), (1.3, .7, .4), (.42, .36, .5))
    near(s, 158, 480)


@scene('valley/bite')
def bite(s):
    her = s.heroine((0, 0, 0), 34, 'surprised', mouth=.7)
    g.look(her, 44, -6, -4)
    near(s, 185, 805, x=690)
    F = her.R['head']
    apple = her.v[g.MOUTH] + F @ np.array([0, -.1, .4])
    outline = make_interp_spline(range(9), [(.02, .6), (.2, .74), (.5, .82), (.82, .62), (1, .1), (.93, -.4), (.66, -.82), (.3, -.94), (.02, -.8)])(np.linspace(0, 8, 60))
    s.add(props.lathe(outline * .48, (apple, F @ turn((0, 0, 1), 12)), '#bff4d2', p.WET, shine=.8, gloss=60),
          props.tube([apple + F @ np.array(q) for q in ((0, .28, 0), (.02, .45, 0), (.09, .6, 0))], .03, '#e8fff4', p.WET))
    round_thing(her, 'R', apple, .46, (.35, .85, -.1), (.55, -.3, .8))
    rests(her, 'L')
    lit(s, (-.5, .75, .4), (.55, .62, .85), (.5, .4, -.7), (1., 1.6, 1.5), (.42, .46, .72), lamps=[(apple + F @ np.array([0, 0, .6]), (1., 1.25, .9), 2.)])


@scene('shore/shore')
def shore(s):
    him, her = pair(s, 'rowan', 'her', lids=1., feeling='happy', turned=(62, -66))
    g.faces(him, her, down=8, tilt=14)
    g.touch(her, 'L', him, 'jaw.R', fingers=(-.5, .8, 0), wish=(.5, -1, .2))
    g.touch(him, 'R', her, 'waist.L')
    lit(s, (-.45, .6, .65), (1.08, 1., .9), (.6, .35, -.7), (1.6, 1.3, .9), (.66, .66, .72))
    near(s, 165, 500, turn=-8)
    s.add(props.wrap([him, her], max(him.at['neck01'][1], her.at['neck01'][1]) - .5, color='#6b7f6b', room=.5, shut=.15, held=-.5, folds=1.3))


@scene('hail/hail')
def hail(s):
    her = s.heroine((-1.5, 0, .6), 36, 'surprised', lids=1.)
    him = s.person('rowan', (1.7, 0, -.5), -44, 'surprised', mouth=.9)
    her.spine(bow=27)
    him.spine(bow=6)
    g.look(her, 22, 26, 4)
    g.look(him, -26, 4, 6)
    for side in 'LR': g.touch(her, side, her, 'ear.' + side, fingers=(0, .9, -.5), wish=(.8, -.6, .5))
    g.touch(him, 'R', her, 'shoulderblade.L')
    lies(him, 'L', her.v[g.vertex('crown')] + (.3, 1.1, .4), (-.95, .1, .2), (.1, 1, .1), (1, -.5, .3), .6)
    lit(s, (-.4, .8, .5), (.95, .97, 1.05), (.7, .4, -.6), (1., 1., 1.6), (.58, .58, .72))
    near(s, 160, 520)


@scene('sewing/fitting')
def fitting(s):
    s.view(at=(0, -8, 0), scale=88, place=(810, 1527))
    her = s.heroine((1.7, 0, 0), -42)
    sable = s.person('sable', (-2.4, -3.6, 0), 72, 'happy')
    g.kneel(sable)
    g.stand(her, 'R')
    g.look(her, -58, 26)
    g.look(sable, 62, -24)
    hem = (her.at['lowerleg01.R'] + her.at['lowerleg01.L']) / 2 + (-.9, .25, .5)
    holds(sable, 'R', hem + (.1, 0, .5), (.9, .2, -.1), (-.2, .3, .9))
    holds(sable, 'L', hem + (0, .1, -.5), (.9, .3, .1), (-.2, .8, -.3))
    rests(her, 'L', 'R')
    shoes(s, her, '#4a2038')
    shoes(s, sable, '#3a0f20')
    lit(s, (-.5, .6, .6), (1.15, .94, .76), (.7, .3, -.6), (.7, .5, 1.), (.54, .45, .58))


@scene('sewing/cake')
def cake(s):
    him, her = pair(s, 'rowan', 'her', apart=5.2, turned=(52, -50), feeling='happy')
    g.look(him, 46, 10)
    g.look(her, -46, 8, 4)
    near(s, 165, 500)
    for who, side, x, y, m in ((him, 'R', 770, 990, 1), (her, 'L', 1000, 870, -1)):
        at = spot(s, x, y, 1.6)
        s.add(*props.loaf(at, (-m * .3, 1, .2), .2, '#c98a45', '#ffe9b5'))
        holds(who, side, at, (.65 * m, .55, -.1), (-.4 * m, .1, .9), loose=.2)
    rests(him, 'L')
    rests(her, 'R')
    lit(s, (-.3, .5, .8), (1.05, .84, .66), (0, .2, -.9), (2., 1., .45), (.56, .44, .44))


@scene('sewing/buns')
def buns(s):
    sable = s.person('sable', (-1.75, 0, 0), 12, 'happy', lids=1., mouth=.35)
    her = s.heroine((1.6, 0, .2), -20, 'happy')
    g.look(sable, 14, 2, 4)
    g.look(her, -52, 4, -5)
    near(s, 165, 470)
    at = sable.v[g.MOUTH] + sable.R['head'] @ np.array([-.12, -.1, .42])
    at = at + (-.1, -.1, .15)
    s.add(*props.loaf(at, (.3, .9, .1), .5, '#dc9440', '#ffe9b5'))
    holds(sable, 'R', at + (-.3, -.35, .2), (.55, .8, 0), (-.5, -.2, .8), loose=.35)
    lies(sable, 'L', sable.at['spine03'] + (.5, .3, 1.9), (-.9, .1, .1), (0, .4, 1))
    for side, x, m in (('R', 850, 1), ('L', 1220, -1)): lies(her, side, spot(s, x, 1190, 2.2), (.5 * m, -.1, .6), (-m, -.1, .35), (.7, -1, -.2), 1.4)
    lit(s, (-.45, .65, .6), (1.05, .95, .86), (.3, .6, -.7), (.9, .7, 1.5), (.6, .52, .68))


@scene('urn/urn')
def urn(s):
    her = s.heroine((-2.1, 0, 0), 58)
    him = s.person('idris_guard', (2.4, 0, -.3), -52)
    g.look(her, 58, -2)
    g.look(him, -56, 12)
    near(s, 160, 480)
    lies(her, 'R', spot(s, 905, 1260, .6), (.35, -1, 0), (.4, .3, .9), (.9, .4, .1))
    rests(her, 'L')
    rests(him, 'R')
    pike = spot(s, 1150, 1100, 1.3)
    g.grip(him, 'L', g.Rod(pike - (0, 2, 0), pike + (0, 2, 0), .12), pike, (.3, 0, 1))
    lit(s, (-.45, .65, .6), (1.02, .94, .9), (.2, .6, -.8), (.9, .7, 1.6), (.56, .5, .7))


@scene('sewing/steps')
def steps(s):
    """Somebody's shoulder is silk, and somebody's is corduroy."""
    him = s.person('rowan', (-2.9, 0, -.2), -6, 'happy')
    her = s.heroine((-.05, 0, .7), 0, 'happy', lids=1.)
    sable = s.person('sable', (2.85, 0, -.2), 8, 'happy', lids=1.)
    for who, high in ((him, 4.5), (her, 4.1), (sable, 4.2)): sits(who, high)
    her.spine(lean=-8)
    sable.spine(lean=-6)
    g.look(her, -8, 12, -24)
    g.look(him, 22, 12, 2)
    g.look(sable, -16, 12, -20)
    for who, side in ((him, 'R'), (him, 'L'), (her, 'R'), (her, 'L'), (sable, 'R'), (sable, 'L')):
        m = 1 if side == 'L' else -1
        g.arm(who, side, who.at['upperleg01.' + side] + who.R['root'] @ np.array([.1 * m, 1.15, 2.3]), who.R['root'] @ np.array([-.35 * m, -.1, 1]), (0, 1, .1), (.7, -1, -.2))
        g.relaxed(who, side, 1.2)
    near(s, 118, 470, x=815)
    lit(s, (-.45, .65, .6), (1.1, .96, .82), (.3, .6, -.7), (.9, .7, 1.5), (.58, .5, .66))
    for who, color in ((him, '#3a2a30'), (sable, '#3a0f20')): shoes(s, who, color)
