"""Moments of "Mooring Lights" from the night on which the green boat comes home."""
import numpy as np
from scipy.ndimage import gaussian_filter1d
import paint as p
from human import frame, unit
from scene import scene
from staging import *
import gestures as g
import costumes, holding, props
from scenes.beacon import smudged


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
        g.grip(him, side, g.Rod(at + up, at - up, .42), at, (.3, .1, k), wish=(.7, -1, .2))
        out = unit(np.cross(up, (0, 0, 1)))
        s.add(*holding.mug(at, np.stack([out, up, np.cross(out, up)], 1)))
    g.touch(her, 'L', him, 'ribs.R', wish=(.7, -1, .2))
    g.touch(her, 'R', him, 'back')
    near(s, 184, 560, x=800, turn=77, rise=4)
    lit(s, (-.4, .35, .85), (1.2, .98, .8), (.8, .5, -.5), (.9, .8, 1.1), air=(.42, .4, .62), seen=True)


def shawl(people, top, wide, color='#96403c', line_='#e8c0a0', inside='#8a342e', lower=.3):
    """A checked blanket round the shoulders of several people, open in front: `wide` to each side of its middle at the top, and `lower` more a decimetre further down."""
    cloth = props.wrap(people, top, color=color, room=.95, folds=.9, shut=0, held=-.5)
    n = 1080
    row, column = np.divmod(np.arange(len(cloth.v)), n)
    line = lambda k, n, w: (k % n < w) * 1.
    k = (.5 * np.maximum(line(row, 26, 3), line(column, 36, 3)) + .12 * (line(row + 13, 26, 9) + line(column + 18, 36, 12)))[:, None]          # squares, whose lines hang with the folds
    cloth.color = p.linear(color) * (1 - k) + p.linear(line_) * k
    c = np.mean([w.at['neck01'] for w in people], 0) + (.12, 0, 0)
    v = cloth.v.reshape(-1, n, 3)
    half = wide + lower * np.clip(top - v[..., 1].mean(1), 0, 3.4)
    front = v[..., 2] > c[2] - .3
    gone = front & (np.abs(v[..., 0] - c[0]) < half[:, None])
    cloth.f = cloth.f[~gone.reshape(-1)[cloth.f].any(1)]
    out = [cloth, p.Mesh(cloth.v - cloth.normals * .05, cloth.f[:, ::-1], inside, p.CLOTH, 'inside')]
    for m in (-1, 1):                                                                  # its hem, on both sides
        edge = np.array([x[np.where(f, np.abs((x[:, 0] - c[0]) * m - h), 99).argmin()] for x, f, h in zip(v, front, half)])
        edge = gaussian_filter1d(edge, 5, axis=0)[::5]
        out.append(props.tube(edge, .1, color, p.CLOTH, grain=30))
    return out


@scene('oven/cup')
def cup(s, feeling='happy'):
    """One blanket, one cup. Apparently that has been settled, out there."""
    elias = s.person('elias', (-1.5, 0, 0), 20, feeling)
    ansel = s.person('ansel', (1.5, 0, 0), -22, feeling)
    elias.spine(bow=7, lean=-5)
    ansel.spine(bow=8, lean=5)
    g.look(elias, 30, 8, 8)
    g.look(ansel, -28, 10, -10)
    g.meet(ansel, elias, .1, way=(-1, 0, 0))
    regard_each_other(elias, ansel, (-50, 52), (8, -10), (6, 6))
    top = min(w.at['neck01'][1] for w in (elias, ansel)) + .1
    s.add(*shawl([elias, ansel], top, 1.7, lower=.62))
    at = np.array([(elias.at['root'][0] + ansel.at['root'][0]) / 2, top - 1.75, 3.2])
    rod = g.Rod(at + (0, 1, 0), at - (0, 1, 0), .56)
    g.grip(elias, 'R', rod, at - (0, .1, 0), (-1, 0, .2), wish=(.8, -1, .1))
    g.grip(ansel, 'L', rod, at - (0, .05, 0), (1, 0, .2), wish=(.45, -1, -.05))
    for who, side in ((elias, 'R'), (ansel, 'L')): g.clear(who, side, trunk_of(who), hold=True)
    behind_back(elias, 'L')
    behind_back(ansel, 'R')
    for m in holding.mug((0, 0, 0), np.eye(3), '#ece6e0'):
        m.v = m.v * 1.32 + at
        s.add(m)
    near(s, 152, 480)
    lit(s, (-.6, .2, .8), (1.5, 1.05, .65), (.8, .4, -.5), (.6, .6, 1.1), air=(.32, .27, .38), seen=True)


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


def late(o):
    """Corvin in his shirtsleeves. He has taken off his collar."""
    t, w = costumes.t, costumes.w
    t.trousers(o, '#35334a')
    t.shirt(o, '#e4dfe8', sleeve=t.ROLLED, open_=.2, weave=w.plain(.02, .05), collar_=False, until=2.3)
    t.waistcoat(o, '#35334a', weave=w.brocade(.6, 1.5, .85), button='#8e8aa8')


def rolling_pin(at, way, wood='#d9a566'):
    """It's held by one of its handles, at a place, and goes on from there along `way`."""
    F = frame(way, (0, 0, 1))[:, [2, 0, 1]]
    outline = [(.01, -.52), (.12, -.5), (.17, -.38), (.17, -.1), (.13, .3), (.14, .5), (.17, .52), (.4, .54), (.46, .62), (.46, 4.3), (.4, 4.38), (.17, 4.4), (.14, 4.42), (.13, 4.6), (.17, 5.), (.17, 5.3), (.12, 5.42), (.01, 5.44)]
    return [props.lathe(outline, (np.asarray(at, float), F), wood, p.WET, shine=.25, gloss=20, grain=26)]


@scene('cafe/pin')
def pin(s):
    """She looks at the C for a moment."""
    mira = s.person('mira', (1.2, 0, 0), -50, 'sad')
    mira.spine(bow=-3, lean=-4)
    R = mira.R['root']
    at, way = mira.at['upperarm01.L'] + R @ np.array([.15, -.35, 2.3]), unit(R @ np.array([.35, 1, -.5]))
    g.grip(mira, 'L', g.Rod(at + way, at - way, .16), at, R @ np.array([1, -.1, .5]), wish=(.7, -1, 0))
    s.add(*rolling_pin(at, way))
    rests(mira, 'R')
    g.look(mira, -48, -8, 5)
    near(s, 146, 600, mira, x=885)
    lit(s, (-.6, .3, .8), (1.5, 1.05, .65), (.8, .4, -.5), (.6, .6, 1.1), air=(.34, .28, .4), seen=True)


@scene('quay/calls')
def calls(s):
    """The green boat hasn't got a radio. He knows. He made the list."""
    jonah = s.person('jonah', (0, 0, 0), -8, 'sad', mouth=2.2)
    jonah.spine(bow=12)
    g.look(jonah, -5, -5, 3)
    F, lips = jonah.R['head'], jonah.v[g.MOUTH]
    for side, m in (('R', -1), ('L', 1)):
        g.arm(jonah, side, lips + F @ np.array([m * 1.12, -1.45, .25]), F @ np.array([-m * .06, .9, .45]), F @ np.array([m, .1, -.1]), (1., -.5, .2))
        g.relaxed(jonah, side, .6, -2, thumb=(10, 20, 20))
    jonah.wind = np.array([.5, .1, -.4])
    near(s, 146, 520, jonah, x=800)
    lit(s, (-.3, .4, .85), (1.2, .95, .72), (.8, .5, -.5), (.8, .7, 1.2), air=(.38, .35, .56), seen=True)


@scene('caperoad/nods')
def nods(s):
    """In the mirror there's a candle, and a woman coming towards her, with soot on her nose. She nods to her."""
    her = s.heroine((.1, 0, 0), -7, 'happy')
    smudged(her, .85, ((0, -.45, .6, .27), (.47, -.55, .3, .19), (-.3, .42, .3, .15)))
    her.hangs = 0.
    her.spine(bow=4, lean=-2)
    R = her.R['root']
    at = her.at['spine02'] + R @ np.array([-1.5, .45, 2.7])
    g.grip(her, 'R', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .1), at, R @ np.array([-.75, 0, .45]), wish=(.3, -1, -.2))
    s.add(*holding.candle(at, np.eye(3)))
    rests(her, 'L')
    near(s, 122, 600, her, x=820)
    regards(her, s.camera.eye, 5, 8, 15)
    lit(s, (-.3, .5, .8), (.62, .62, .92), (.8, .5, -.5), (.7, .7, 1.2), air=(.36, .35, .54), lamps=[(at + (0, 2.1, .3), (2.4, 1.45, .7), 3.6)], seen=True)


@scene('crowd/dive')
def dive(s):
    """Up to the belt. The cold takes her breath, and gives it back as a scream."""
    her = s.heroine((0, 0, 0), 12, 'surprised', mouth=2.)
    her.hangs = 0.
    her.spine(bow=-7, lean=-5)
    g.look(her, 8, -10, -6)
    R = her.R['root']
    at = her.at['upperarm01.R'] + R @ np.array([-2.1, 3.2, 1.3])
    way = unit((.78, .62, .1))
    g.grip(her, 'R', g.Rod(at + way, at - way, .21), at, (.05, 0, -1), wish=(1, -.4, .1))
    g.arm(her, 'L', her.at['upperarm01.L'] + R @ np.array([1.7, -1.7, 2.6]), R @ np.array([.6, .75, .3]), R @ np.array([.2, -.2, -1]), (.6, -1, -.1))
    her.fingers('L', each=[(2, 8, 5), (0, 6, 4), (2, 8, 5), (6, 12, 8)], thumb=(0, 4, 6), spread=g._splay(5)).bend()
    path = [at + (-12, -9.5, 1.5), at + (-6, -9.3, 1.5), at + (-2.4, -6.5, .9), at - way * 2.2 + (0, -.7, 0), at - way, at, at + way, at + way * 1.6 + (.1, -.1, .1), at + (1.75, .35, .3), at + (1.7, -.5, .4)]
    s.add(*props.rope(np.array(path), .21, '#b08a5c', turns=.9))
    near(s, 113, 520, her, x=785, rise=3)
    lit(s, (-.4, .35, .85), (1.2, .98, .8), (.8, .5, -.5), (.9, .8, 1.1), air=(.42, .4, .62), seen=True)


@scene('quay/kettle')
def kettle_on(s):
    """Who's got a kettle?"""
    mira = s.person('mira', (0, 0, 0), 8, 'happy', mouth=2.4)
    mira.spine(bow=-11, lean=-3)
    g.look(mira, 6, -14, 8)
    R = mira.R['root']
    for side, m, high in (('R', -1, 3.9), ('L', 1, 3.5)):
        g.arm(mira, side, mira.at['upperarm01.' + side] + R @ np.array([m * 1.35, high, 1.1]), R @ np.array([m * .3, 1, .1]), R @ np.array([m * .2, .1, -1]), (1, -.2, .1))
        mira.fingers(side, each=[(2, 8, 5), (0, 6, 4), (2, 8, 5), (6, 12, 8)], thumb=(0, 4, 6), spread=g._splay(6)).bend()
    mira.wind = np.array([.4, .2, -.4])
    near(s, 122, 640, mira, x=800)
    lit(s, (-.3, .4, .85), (1.35, 1.05, .75), (.8, .5, -.5), (.8, .7, 1.2), air=(.42, .38, .56), seen=True)
