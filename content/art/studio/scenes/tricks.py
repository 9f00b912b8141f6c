"""Turns of the talks in "Velvet Alibi", at which somebody does something: a sandwich is taken, a cigarette lit, a scarf caught."""
import numpy as np
from human import turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, props, stances
from scenes.crumbs import curve
from scenes.moonclub import alone, triangle
from scenes.smoke import behind_bar, club, watering_can


def booth(s):
    """The light of thirty bulbs, of which nineteen work."""
    lit(s, (-.6, .5, .6), (1.5, 1.12, .78), (.8, .35, -.5), (1.3, .6, .8), (.4, .33, .46), seen=True)


def quarter(at, F, size=.95):
    """The last one of a sandwich, upright; F: right, up, and where its front looks."""
    F = np.stack([-F[:, 0], F[:, 2], F[:, 1]], 1)
    return [triangle(at, F, y, thick, size * wide, crumb, crust, seed) for y, thick, wide, crumb, crust, seed in ((-.16, .2, 1, '#e3c49a', '#b0713c', 1), (0, .1, 1.08, '#f4b93a', None, 1), (.16, .2, 1, '#ecd0a6', '#b0713c', 3))]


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


def smokes(s, who, side, wrist, fingers, back):
    """A cigarette between two fingers; its end glows on the back's side."""
    g.arm(who, side, wrist, fingers, back, (.5, -1, 0))
    who.fingers(side, each=[(10, 22, 12), (16, 26, 14), (44, 52, 26), (54, 62, 30)], thumb=(20, 24, 30), spread=g._splay(1)).bend()
    at, way = (who.at['finger2-3.' + side] + who.at['finger3-3.' + side]) / 2, unit(back)
    for a, b, color, kind in ((-.3, -.1, '#d99a5a', p.CLOTH), (-.1, .62, '#fbf6ee', p.CLOTH), (.62, .7, p.linear('#ff8a3a') * 1.6, p.PLAIN)): s.add(props.tube([at + way * a, at + way * b], .05, color, kind))


@scene('booth/shoe')
def shoe(s):
    """Seen through the hole: on this side of the wall somebody takes a shoe off, the left one first."""
    viv = s.person('vivienne', (1.95, 0, -1.), -16, 'sad')
    her = s.heroine((-1.75, 0, .4), 16, 'surprised')
    viv.spine(bow=10, lean=-7)
    her.spine(bow=10, lean=7)
    s.view(at=(0, 6.7, 0), scale=158, place=(800, 480), rise=-3)
    for who, aside, tilt in ((viv, 16, -7), (her, -6, 7)): regards(who, spot(s, 810, 700, 14), aside, tilt)
    smokes(s, viv, 'L', viv.at['upperarm01.L'] + (-.9, -1.45, 2.7), (.1, .97, .2), (.85, .2, .5))
    rests(viv, 'R')
    rests(her, 'L')
    stances.act(her, 'R', ('mouth', dict(shift=(-.3, -.62, .3))))
    lit(s, (-.3, .3, .85), (1.4, 1.02, .7), (.8, .35, -.5), (1.3, .6, .8), (.34, .28, .42), seen=True)


def patch(at, size=.56, letter=False, wet=True):
    """Plaster in the hole in her wall, white and wet, and as big as a mouth; `letter`: an A has been scratched into it. It looks to the viewer. Without `wet` it has dried, and has cracks at its edge."""
    r, t = np.meshgrid(np.linspace(0, 1, 300), np.linspace(0, 2 * np.pi, 900, endpoint=False), indexing='ij')
    edge = size * (1 + .05 * np.sin(2 * t + 1) + .045 * np.sin(3 * t) + .025 * np.sin(7 * t + 2))
    x, y = 1.12 * r * edge * np.cos(t), r * edge * np.sin(t)
    high = .09 * (1 - r ** 5) + .006 * np.sin(16 * x + 26 * y + 2 * np.sin(5 * x)) + .004 * np.sin(31 * y - 9 * x)           # as the trowel has left it
    dark = np.ones(x.shape)
    for a, b in (((-.235, -.29), (.01, .31)), ((.01, .31), (.25, -.28)), ((-.17, -.06), (.19, -.075))) if letter else ():
        a, b = np.array(a), np.array(b)
        u = np.clip(((x - a[0]) * (b - a)[0] + (y - a[1]) * (b - a)[1]) / ((b - a) @ (b - a)), 0, 1)
        d = np.hypot(x - a[0] - u * (b - a)[0], y - a[1] - u * (b - a)[1]) + .003 * np.sin(23 * u + 9 * a[0])
        high = high - .055 * np.exp(-(d / .024) ** 2) + .012 * np.exp(-((d - .05) / .018) ** 2)                       # with a burr
        dark *= 1 - .62 * np.exp(-(d / .022) ** 2)
    for way, long in () if wet else ((.5, .3), (2.3, .36), (3.7, .26), (5.2, .34)):
        d = np.abs((t - way + .09 * np.sin(9 * r + way) + .04 * np.sin(23 * r)) * r)
        dark *= 1 - .5 * np.exp(-(d / .009) ** 2) * np.clip((r - 1 + long) * 8, 0, 1)
    v = np.stack([x, y, high], -1).reshape(-1, 3) + at
    return [props.outward(p.Mesh(v, props.grid(300, 900), (p.linear('#f6eef0') * dark[..., None]).reshape(-1, 3), p.WET, 'props', shine=.22 if wet else .04, gloss=14), np.asarray(at, float) - (0, 0, 3))]


def hairpin(tip, way, across, long=1.05):
    """Bent wire; both of its ends are at `tip`."""
    way = unit(way)
    across = unit(np.array(across, float) - np.dot(across, way) * way)
    u = np.linspace(0, 1, 60)
    leg = lambda m: [tip + way * k * long + across * m * (.035 + .012 * np.sin(k * 30) * (.2 < k < .75)) for k in u]
    turn_ = [tip + way * (long + .05 * np.cos(a)) + across * .047 * np.sin(a) for a in np.linspace(-np.pi / 2, np.pi / 2, 14)]
    return [props.tube(leg(-1) + turn_ + leg(1)[::-1], .019, '#5a4038', p.METAL, shine=.9)]


@scene('booth/letter')
def letter(s):
    """It's an A. It's only three strokes, and anybody might have meant anything by it."""
    her = s.heroine((3.3, 0, 3.1), 180)
    wall = her.at['upperarm01.R'] * (0, 1, 0) + (0, 1.8, 0)
    s.add(*patch(wall, .62, letter=True))
    tip, way = wall + (.19, -.075, .05), unit((.8, .22, .55))
    s.add(*hairpin(tip, way, (.3, 1, 0), 1.1))
    holds(her, 'R', tip + way * .52, (-.45, .85, -.3), (.6, .5, .6), (1, -.3, 0))
    only_two(her, 'R')
    alone(s, her, g.ARM['R'])
    no_scarf(her)
    s.view(at=wall, scale=400, place=(630, 600))
    lit(s, (-.65, .6, .45), (1.5, 1.12, .78), (.8, .35, -.5), (1.1, .6, .8), (.44, .37, .48), seen=True)


def dime(at, up, face, r=.17):
    """`up`: where the top of the head on it points; `face`: where that side looks."""
    up = unit(up)
    n = unit(np.array(face, float) - np.dot(face, up) * up)
    F = np.stack([np.cross(up, n), up, n], 1)
    silver = dict(kind=p.METAL, shine=1., gloss=40)
    G = F[:, [0, 2, 1]] * (1, 1, -1)
    out = [props.lathe(np.array([(.001, .05), (.86, .05), (.88, .075), (.98, .075), (1, .05), (1, -.05), (.98, -.075), (.001, -.075)]) * r, (at, G), '#dfe3ee', sides=120, **silver)]
    t = np.linspace(0, 2 * np.pi, 60, endpoint=False)
    out += [props.tube([at + F @ np.array([np.sin(a), np.cos(a), k]) * r * 1.005 for k in (-.06, .06)], r * .022, '#aab0c4', sides=6, **silver) for a in t]          # its edge is milled
    face = [(-.02, .66), (.2, .62), (.4, .46), (.47, .2), (.42, -.1), (.3, -.3), (.34, -.66), (-.2, -.7), (-.17, -.46), (-.36, -.45), (-.4, -.28), (-.36, -.2), (-.54, -.08), (-.42, .12), (-.44, .32), (-.3, .54)]
    side = curve([(*q, .064) for q in [*face, face[0]]], 160)
    v = np.r_[side, [(0, 0, .064)]] * r @ F.T + at
    return out + [props.outward(p.Mesh(v, np.array([(k, k + 1, 160) for k in range(159)]), '#8e95ae', p.METAL, 'props', shine=.8, gloss=30), np.asarray(at, float) - n * r)]


@scene('booth/dime')
def pays(s):
    """She pushes in a dime, up to the ear."""
    her = slender_heroine(s, (1.9, 0, 3.3), 180)
    wall = her.at['upperarm01.R'] * (0, 1, 0) + (0, 1.8, 0)
    s.add(*patch(wall, .62))
    up = unit((.62, .3, .72))
    at, r = wall + (-.02, 0, .11), .205
    s.add(*dime(at, up, (-.75, .1, .7), r))
    holds(her, 'R', at + up * r * .93, (-.45, .85, -.3), (.6, .5, .6), (1, -.5, 0))
    only_two(her, 'R')
    alone(s, her, g.ARM['R'])
    no_scarf(her)
    s.view(at=wall, scale=400, place=(630, 600))
    lit(s, (-.65, .6, .45), (1.5, 1.12, .78), (.8, .35, -.5), (1.1, .6, .8), (.44, .37, .48), seen=True)


def dries(s, **more):
    """The plaster in her wall, at night, when it is dry."""
    s.add(*patch(np.zeros(3), .62, wet=False, **more))
    s.view(at=(0, 0, 0), scale=420, place=(800, 640))
    lit(s, (-.75, .55, .4), (1.5, 1.12, .78), (.8, .35, -.5), (1.1, .6, .8), (.44, .37, .48), seen=True)


@scene('club/letter')
def lettered(s):
    """It has dried round her letter."""
    dries(s, letter=True)


@scene('club/paid')
def paid(s):
    """It has dried round her dime."""
    dries(s)
    s.add(*dime(np.array([-.02, .02, .1]), unit((.62, .5, .55)), (-.5, .45, .8), .23))


@scene('wall/scarf')
def scarf(s):
    """The wind took it, and she caught it. It's a reflex: her other arm just hangs."""
    him = slender(s.person('vane_cuffs', (2.85, 0, -.9), -30, 'surprised'), .3, 0)
    her = slender_heroine(s, (-2.2, 0, .6), 34, 'happy')
    g.stand(her, 'L', 1.5, -.9, 9)
    wind(s, (-.8, .3, -.2))
    her.spine(bow=-6, lean=14, twist=-8)
    him.spine(bow=4, lean=7, twist=-6)
    hand = her.at['upperarm01.R'] + (.2, 4.4, 1.)
    s.add(*furniture.flying([hand + q for q in ((-1.1, -1.9, .5), (-.5, -.8, .45), (0, 0, 0), (1.2, 1., -.3), (2.5, .9, -.5), (3.7, 1.7, -.8), (5, 1.5, -.8), (6.2, 2.4, -1))], (.1, 1, .35), held=2 / 7))
    g.grip(her, 'R', g.Rod(hand - (1, .4, -.2), hand + (1, .4, -.2), .16), hand, (0, .2, 1), wish=(.6, -.4, 0))
    regards(her, hand + (1.6, .6, .6), -12, 0)
    regards(him, hand + (.6, 0, .5), 16)
    rests(her, 'L')
    R = him.R['root']
    for side, m in (('L', 1), ('R', -1)):                                                  # they hang before him, one beside the other
        g.arm(him, side, him.at['root'] + R @ np.array([.62 * m, 1.5, 2.9]), R @ np.array([-.12 * m, -1, .5]), R @ np.array([.25 * m, .4, 1]), (1, -.7, .1))
        g.relaxed(him, side, 1.3, .5)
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
    g.grip(her, 'R', g.Rod(at + (0, 1, 0), at, .98), at + (0, .42, 0), (-.8, .1, .6), wish=(.7, -1, -.1))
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
    regards(viv, at + (0, .6, 0), 12, 3, -20)                                              # that's where it is
    viv.looks_up = True
    regards(her, viv, -30, 3)
    her.minds = viv.minds = at + (0, .6, 0)


@scene('hold/silent')
def silent(s):
    """Both wait for a word of hers. She looks at the crown, and doesn't say it."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2.9, 0, -.6), 52, 'sad')
    viv = s.person('vivienne_bare', (.25, 0, 1.5), -8, 'sad')
    him = s.person('marlow', (3.5, 0, -1.6), -42, 'sad')
    viv.spine(bow=9)
    her.spine(bow=9, lean=4)
    him.spine(bow=14)
    R = viv.R['root']
    at = viv.at['root'] + R @ np.array([0, 2.5, 3.7])
    F = R @ turn((1, 0, 0), 14)
    meshes = gold_crown(at, F, .82)
    s.add(*meshes[:3], meshes[4])                                                          # her fingers lie on the other stars
    for side, m in (('R', -1), ('L', 1)): g.grip(viv, side, g.Rod(at + F[:, 1], at - F[:, 1], .86), at + F @ np.array([0, .2, 0]), F @ np.array([m, -.1, .35]), wish=(.7, -1, -.1))
    g.look(viv, -16, 21, 7)
    viv.looks_up, viv.gaze = True, (0, -8)                                                # nobody gets a look from her
    regards(her, viv, -14, 3)
    regards(him, viv, 12, -3)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    s.view(at=(0, 6.2, 0), scale=122, place=(790, 580), rise=6)
    club(s, (.1, .75, .6))
