"""Turns of the talks in "Velvet Alibi", at which somebody does something: a sandwich is taken, a cigarette lit, a scarf caught."""
import numpy as np
from human import turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, holding, props, stances
from scenes.crumbs import curve
from scenes.moonclub import triangle
from scenes.smoke import behind_bar, club, laps, stool, talk, watering_can


def booth(s):
    """The light of thirty bulbs, of which nineteen work."""
    lit(s, (-.6, .5, .6), (1.5, 1.12, .78), (.8, .35, -.5), (1.3, .6, .8), (.4, .33, .46), seen=True)


@scene('booth/verse')
def verse(s):
    """He reads out what only she can know, and her arms go cold up to the elbow."""
    him = s.person('marlow', (-3.5, 0, .8), 46, 'neutral')
    viv = s.person('vivienne', (.7, 0, -5.), 4, 'surprised')
    her = s.heroine((2.3, 0, .6), -36, 'surprised')
    ground = g.floor(her)
    sits(her, 4.4)
    s.add(stool(her, ground))
    him.spine(bow=24)
    her.spine(bow=-4, lean=5)
    talk(him, her)
    regards(viv, him, 20)
    laps(her, 'L')
    g.lay(her, 'R', 'upperarm.L', her.R['root'] @ (1, .35, -.2), wish=(.5, -1, .3), shift=(0, .1, 0), most=(62, 60, 35), spread=0, yaw=15)
    R = him.R['root']
    at = him.at['root'] + R @ np.array([.5, 3.1, 4.6])
    F = holding.toward(him, at)
    s.add(*holding.book(at, F, (1.9, 1.4)))
    for side, m in (('L', -1), ('R', 1)):
        G = F @ turn((0, 1, 0), -24 * m)
        holding.holds(him, side, at + G @ (.48 * m, 0, .07), G, (.95, 1.4, .14), F)
    stances.act(viv, 'L', 'throat')
    rests(viv, 'R')
    booth(s)
    s.view(at=(0, ground + 12.2, 0), scale=124, place=(768, 640), rise=4)


def quarter(at, F, size=.95):
    """The last one of a sandwich, upright; F: right, up, and where its front looks."""
    F = np.stack([-F[:, 0], F[:, 2], F[:, 1]], 1)
    return [triangle(at, F, y, thick, size * wide, crumb, crust, seed) for y, thick, wide, crumb, crust, seed in ((-.16, .2, 1, '#e3c49a', '#b0713c', 1), (0, .1, 1.08, '#f4b93a', None, 1), (.16, .2, 1, '#ecd0a6', '#b0713c', 3))]


@scene('booth/evidence')
def evidence(s):
    """It comes out louder than she meant."""
    her = s.heroine((-3., 0, .6), 50, 'angry', mouth=1.)
    him = s.person('marlow', (3., 0, 0), -42, 'surprised')
    viv = s.person('vivienne', (.1, 0, -6.), 0, 'surprised')
    her.spine(bow=15, lean=6)
    him.spine(bow=-6, lean=7)
    regard_each_other(her, him, (-34, 24), (3, -3), times=4)
    regards(viv, her, 14)
    R = him.R['root']
    at = him.at['root'] + R @ np.array([.5, 2.9, 3.1])
    F = holding.toward(him, at)
    s.add(*quarter(at, F, .72))
    holding.holds(him, 'L', at, F, (1.14, .98, .4))
    R = her.R['root']
    way = unit((at - her.at['upperarm01.R']) * (1, .3, 1))
    points(her, 'R', at - way * 1.1 + (0, .1, .2), way, R @ (-.5, .8, 0), (.5, -1, -.2))
    for who, side in ((her, 'L'), (him, 'R'), (viv, 'R')): rests(who, side)
    stances.act(viv, 'L', 'throat')
    booth(s)
    s.view(at=(0, 6.2, 0), scale=124, place=(810, 590), rise=3)


def bitten(meshes, at, F):
    """The corner on top is gone, in two bites."""
    down = -F[:, 1]
    for m in meshes:
        for x in (-.15, .15):
            d = m.v - at - F @ np.array([x, .5, 0])
            d = d - (d @ F[:, 2])[:, None] * F[:, 2]
            b = d @ down
            out = np.sqrt(np.maximum(b ** 2 - (d ** 2).sum(1) + .27 ** 2, 0)) - b
            m.v = m.v + np.where((d ** 2).sum(1) < .27 ** 2, out, 0)[:, None] * down
        m._n = None
    return meshes


@scene('booth/dry')
def dry(s):
    """The last quarter. It was a bit dry."""
    her = s.heroine((0, 0, 0), -20, 'happy')
    her.spine(bow=8)
    R = her.R['root']
    at = eyes(her) + R @ np.array([.1, -2.3, 2.5])
    F = holding.toward(her, at)
    s.add(*bitten(quarter(at, F), at, F))
    for side in 'LR': holding.holds(her, side, at, F, (1.5, 1.3, .52))
    regards(her, at, 4, -6, -12)
    booth(s)
    near(s, 165, 560)


def smokes(s, who, side, wrist, fingers, back):
    """A cigarette between two fingers; its end glows on the back's side."""
    g.arm(who, side, wrist, fingers, back, (.5, -1, 0))
    who.fingers(side, each=[(10, 22, 12), (16, 26, 14), (44, 52, 26), (54, 62, 30)], thumb=(20, 24, 30), spread=g._splay(1)).bend()
    at, way = (who.at['finger2-3.' + side] + who.at['finger3-3.' + side]) / 2, unit(back)
    for a, b, color, kind in ((-.3, -.1, '#d99a5a', p.CLOTH), (-.1, .62, '#fbf6ee', p.CLOTH), (.62, .7, p.linear('#ff8a3a') * 1.6, p.PLAIN)): s.add(props.tube([at + way * a, at + way * b], .05, color, kind))


@scene('booth/cigarette')
def cigarette(s):
    """She had given them up; she looks at it as if it might know a way out."""
    viv = s.person('vivienne', (2., 0, 1.2), -30, 'sad')
    her = s.heroine((-3.2, 0, -1.8), 44, 'surprised')
    ground = g.floor(her)
    sits(her, 4.2)
    s.add(stool(her, ground))
    viv.spine(bow=2, lean=-3)
    regards(her, viv, -16, 3)
    hand = viv.at['head'] + viv.R['root'] @ np.array([-1.4, -1.9, 2.6])
    smokes(s, viv, 'R', hand, (-.12, .97, .2), (-.8, .25, .5))
    regards(viv, hand + (-.6, 1.6, .2), 10, -4)
    stances.joined(her, 'R', (0, -2.3, 2.3))
    takes_arm(viv, 'L', viv, 'R', .1, back=(0, -.6, .8))
    booth(s)
    s.view(at=(0, ground + 12.8, 0), scale=142, place=(810, 600), rise=3)


@scene('booth/shoe')
def shoe(s):
    """Seen through the hole: on this side of the wall somebody takes a shoe off, the left one first."""
    viv = s.person('vivienne', (1.95, 0, -1.), -16, 'sad')
    her = s.heroine((-1.75, 0, .4), 16, 'surprised')
    viv.spine(bow=10, lean=-7)
    her.spine(bow=10, lean=7)
    s.view(at=(0, 6.7, 0), scale=158, place=(800, 480), rise=-3)
    for who, aside, tilt in ((viv, 16, -7), (her, -6, 7)): regards(who, spot(s, 810, 700, 14), aside, tilt)
    smokes(s, viv, 'L', viv.at['upperarm01.L'] + (-1.3, -.7, 2.6), (-.05, .97, .2), (-.6, .2, .7))
    rests(viv, 'R')
    rests(her, 'L')
    stances.act(her, 'R', 'mouth')
    lit(s, (-.3, .3, .85), (1.4, 1.02, .7), (.8, .35, -.5), (1.3, .6, .8), (.34, .28, .42), seen=True)


@scene('wall/scarf')
def scarf(s):
    """The wind took it, and she caught it. It's a reflex."""
    him = s.person('vane_cuffs', (3., 0, -2.2), -24, 'surprised')
    her = s.heroine((-2.1, 0, 1.6), 30, 'happy')
    wind(s, (-.8, .3, -.2))
    her.spine(bow=-8, lean=8)
    him.spine(bow=2, lean=4)
    hand = her.at['upperarm01.L'] + (.8, 4.5, .9)
    silk = curve([hand + q for q in ((-2.3, .2, .3), (-1.2, .7, .2), (0, 0, 0), (1.2, .5, -.3), (2.4, 1.5, -.6), (3.7, 1.5, -.9), (5, 2.5, -.8), (6.4, 2.3, -1))], 160)
    t = np.linspace(0, 1, 160)[:, None]
    m = furniture.band(silk, np.c_[.2 * np.sin(9 * t), 1 + 0 * t, .5 * np.sin(13 * t)], .6, .05, '#efe4d2', sheen=.5)
    middle = np.repeat(silk, len(m.v) // 160, 0)
    m.v = middle + (m.v - middle) * np.repeat(np.clip(np.abs(t - .28) / .2, .2, 1), len(m.v) // 160, 0)                   # gathered in her hand
    s.add(m)
    g.grip(her, 'L', g.Rod(hand + (1, .4, -.2), hand - (1, .4, -.2), .16), hand, (0, .2, 1), wish=(.6, -.4, 0))
    regards(her, hand + (1.6, .6, .6), -12, 0)
    regards(him, hand + (.6, 0, .5), 16)
    rests(her, 'R')
    R = him.R['root']
    for side, m in (('L', 1), ('R', -1)):
        g.arm(him, side, him.at['root'] + R @ (.5 * m, 3.4, 3.4), R @ unit((.1 * m, .75, .6)), R @ unit((.8 * m, .3, -.5)), (.6, -1, 0))
        him.fingers(side, each=[(4, 16, 10), (8, 20, 12), (12, 24, 14), (18, 28, 16)], thumb=(-8, 8, 8), spread=g._splay(5)).bend()
    s.add(*props.cuffs(*[(him.at['wrist.' + k], him.at['wrist.' + k] - him.at['lowerarm01.' + k]) for k in 'RL']))
    s.view(at=(0, 6.6, 0), scale=108, place=(800, 770), rise=-3)
    lit(s, (-.3, .7, .6), (.86, .9, 1.2), (.8, .35, -.5), (1.5, 1., .7), (.38, .38, .62), seen=True)


def gold_crown(at, F, size=.85):
    """Of gold paper, with a red rim and three stars, as it lies about in the club."""
    t = np.linspace(0, 2 * np.pi, 90)
    rim = at + np.stack([np.cos(t), 0 * t + .06, np.sin(t)], 1) * size @ F.T
    out = furniture.crown(at, F, '#f8c456', size, 8, '#b87a30') + [props.tube(rim, .07, '#b8304f', p.CLOTH)]
    a = np.arange(10) * np.pi / 5
    for way, tone in ((-40, '#3f8fd8'), (0, '#e04868'), (40, '#2fa884')):
        G = F @ turn((0, 1, 0), way)
        star = np.c_[np.sin(a), np.cos(a), 0 * a] * np.where(np.arange(10) % 2, .075, .17)[:, None]
        v = np.r_[star, [(0, 0, .02)]] + (0, .42 * size, 1.2 * size)
        out.append(p.Mesh(v @ G.T + at, np.array([(10, k, (k + 1) % 10) for k in range(10)]), tone, p.CLOTH, 'props'))
    return out


@scene('hold/crown')
def crown(s):
    """The gold crown is on the bar. She has seen it, and the water runs out at the bottom."""
    her, viv, palm = behind_bar(s, ('sad', 'sad'))
    at = np.array([-2.1, palm[1] + .04, 3.3])
    s.add(*gold_crown(at, turn((0, 1, 0), 36), .95))
    g.grip(her, 'R', g.Rod(at + (0, 1, 0), at, .98), at + (0, .42, 0), (-.8, .1, .6), wish=(.7, -1, -.1), thumb=(35, 25, 25, 45))
    rests(her, 'L')
    held = palm + (1.75, 2.5, .5)
    way, _ = watering_can(s, held, 8)
    g.grip(viv, 'R', g.Rod(held + way, held - way, .075), held, (-.1, 1, -.2), wish=(.5, -1, -.4))
    rests(viv, 'L')
    # out of the pot, over the bar, and down its front
    water = dict(color=p.linear('#d8d0e4') * .8, kind=p.PLAIN, sides=8)
    for k in (-.42, .3): s.add(props.tube([palm + (r * np.sin(k), y, r * np.cos(k)) for r, y in ((.6, 1.16), (.74, 1.19), (.78, 1.1), (.78, .97), (.7, .9), (.56, .03))], .02, **water))
    pool = lambda x, t: x * np.stack([1 + .14 * np.sin(3 * t + 1) + .07 * np.sin(5 * t), 1 + 0 * t, 1 + .1 * np.sin(2 * t)], 1)[None]
    s.add(props.lathe([(.01, .03), (1.1, .025), (1.17, .0)], (palm + (.1, 0, 1.), np.eye(3)), '#7c3c38', p.WET, shape=pool, shine=1.4, gloss=24))
    for x, long in ((-.4, .5), (-.05, 2.4), (.55, 1.3)): s.add(props.tube([(x, palm[1] + .02, 4.7), (x, palm[1] + .01, 4.8), (x, palm[1] - .08, 4.85), (x, palm[1] - long, 4.86), (x, palm[1] - long - .1, 4.86), (x, palm[1] - long - .15, 4.86)], (.01, .02, .02, .022, .045, .01), **water))
    regard_each_other(her, viv, (-34, 14), (3, -3), times=4)
    her.minds = viv.minds = at + (0, .6, 0)


@scene('hold/silent')
def silent(s):
    """She stands close to her, and takes a breath, and doesn't say a word."""
    her = s.heroine((-2.2, 0, 0), 34, 'sad')
    viv = s.person('vivienne_bare', (1.7, 0, .2), -30, 'sad')
    him = s.person('marlow', (-.45, 0, -5.2), 6, 'sad')
    viv.spine(bow=6)
    regards(her, viv, -24)
    regards(viv, her, 22, 4, 6)
    regards(him, viv, 10, -3)
    for who in (her, viv, him): rests(who, 'L', 'R')
    s.view(at=(0, 6.2, 0), scale=140, place=(810, 720), rise=3)
    club(s, (.1, .75, .6))
