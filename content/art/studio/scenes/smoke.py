"""Talks of "Velvet Alibi": at the tables and the bar of the club, over a counter, and behind a curtain."""
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, holding, props, stances
from scenes.beacon import smudged
from scenes.moonclub import boards, suitcase


def club(s, key=(-.35, .8, .5), lamps=()):
    """The warm light of the club, with a rim from the stage."""
    lit(s, key, (1.45, 1.08, .74), (.8, .4, -.5), (1.3, .6, .8), (.4, .33, .46), seen=True, lamps=lamps)


def talk(left, right, turn=0, tilts=(3, -3)):
    """Two who look at each other, with their faces a little more to us than their eyes need; `turn`: how far the camera has gone round."""
    regard_each_other(left, right, np.clip((min(turn - 20, 0), max(turn + 20, 0)), -28, 28), tilts, times=4)


def laps(human, side, forth=2.3, inwards=.5, curl=1.3):
    """A hand that lies on its own thigh; for who sits."""
    m, R = 1 if side == 'L' else -1, human.R['root']
    lies(human, side, human.at['upperleg01.' + side] + R @ np.array([-.15 * m, 1.35, forth]), R @ np.array([-inwards * m, -.05, 1]), (0, 1, 0), curl=curl)


def cloth_table(at, radius=3., high=7.1, cloth='#e8d6d2', drop=5.6):
    """One of the club's round tables, with a cloth that hangs in folds."""
    at = np.asarray(at, float)
    prof = np.array([(.001, high), (radius - .1, high), (radius, high - .06), (radius + .08, high - .3), (radius + .3, high - drop), (radius + .26, high - drop), (radius - .1, high - .5)])
    pr = np.stack([np.interp(np.linspace(0, 6, 120), range(7), prof[:, k]) for k in (0, 1)], 1)
    def folds(x, t):
        down = np.clip((high - .1 - x[..., 1:2]) / drop, 0, 1)
        wide = 1 + down * (.05 * np.sin(t * 13) + .03 * np.sin(t * 7 + 1))[None, :, None]
        return x * np.concatenate([wide, np.ones_like(wide), wide], 2)
    return [props.lathe(pr, (at, np.eye(3)), cloth, p.CLOTH, 160, shape=folds, grain=22)]


def little_lamp(at):
    """A lamp for a table; gives its meshes, and where it shines."""
    at, u, t = np.asarray(at, float), np.linspace(0, 1, 30)[:, None], np.linspace(0, 2 * np.pi, 96, endpoint=False)
    glow = (.62 + .75 * np.exp(-((u - .62) / .36) ** 2)) * (.78 + .3 * np.clip(np.sin(t), 0, 1)) * (.93 + .09 * np.cos(24 * t))              # brightest before its bulb, and pleated
    ring = lambda r, y: props.tube([at + (r * np.cos(a), y, r * np.sin(a)) for a in np.linspace(0, 2 * np.pi, 60)], .03, '#b8683c', sheen=.3)
    return [props.lathe([(.01, .12), (.42, .1), (.46, 0), (.01, 0)], (at, np.eye(3)), '#c9973f', p.METAL), props.tube([at, at + (0, 1.15, 0)], .06, '#c9973f', p.METAL),
            props.lathe(np.c_[.36 + .38 * u, 1.9 - .88 * u], (at, np.eye(3)), (glow[..., None] * p.linear('#ffc488') * 1.25).reshape(-1, 3), p.PLAIN, 96), ring(.36, 1.9), ring(.74, 1.02)], at + (0, 1.3, 0)


def at_table(s, she, he='vane_scarf', feelings=('neutral', 'neutral'), apart=7., drink='#b8dcee', glass=(-1.15, 3.3), lamp=(.8, .3)):
    """He sits at a table with a glass; `she` sits there too, or stands behind the other chair, with her left or right hand on its back, or both: 'L', 'R', 'LR'; or there is none: ''. Gives them, the ground, the table's height, where its lamp shines, and the glass."""
    him = s.person(he, (-apart / 2, 0, 0), 48, feelings[0])
    her = s.heroine((apart / 2, 0, 0), -48, feelings[1]) if she == 'sits' else s.heroine((3.5, 0, -2.3), -38, feelings[1])
    ground = g.floor(him)
    sits(him, 4.)
    if she == 'sits': sits(her, 4., shins=106)
    him.spine(bow=7)
    her.spine(bow={'sits': 9, 'LR': 38}.get(she, 8))
    top = ground + 7.1
    s.add(*cloth_table((0, ground, 2.2), 3.3))
    lamp, shines = little_lamp((lamp[0], top, lamp[1]))
    glass = np.array([glass[0], top + .53, glass[1]])
    s.add(*lamp, *holding.glass(glass, np.eye(3), '#e6f0fa', drink))
    for who in (him, her)[:2 if she == 'sits' else 1]:
        R = furniture.ahead(g.way(who))
        s.add(*furniture.chair(who.at['root'] * (1, 0, 1) + (0, ground, 0) - R[:, 0] * .6, R, '#7a2f3c', 4.4))
    if she in ('L', 'R', 'LR'):
        F = furniture.ahead(-38)
        seat = np.array([0, ground, 2.2]) - F[:, 0] * .8
        s.add(*furniture.chair(seat, F, '#7a2f3c', 4.4, 4.4, arms=False))
        rail = seat + F @ np.array([-3.15, 9.65, 0])
        for side in she:
            out = F[:, 2] * (1 if side == 'R' else -1)
            g.grip(her, side, g.Rod(rail - out, rail + out, .2), rail + out * 1.1, (0, 1, 0) - F[:, 0] * .5, (.7, -1, -.4))
        rests(her, *{'L', 'R'}.difference(she))
    return him, her, ground, top, shines, glass


def round_glass(him, side, glass, back=(-.3, .1, 1), wish=(.7, -1, -.1)):
    """A hand round a glass that stands."""
    g.grip(him, side, g.Rod(glass + (0, 1, 0), glass - (0, 1, 0), .39), glass, back, wish)


def from_behind(him, glass, radius=.39):
    """His left hand is round a glass that stands, so that one sees what is in it."""
    g.grip(him, 'L', g.Rod(glass + (0, 1, 0), glass - (0, 1, 0), radius), glass, (.2, .1, -1), (.7, -1, .2))


@scene('club/leans')
def leans(s):
    """A hundred and sixteen. She leans over the chair's back to hear it, with her arms on it, and one of his lies on the table."""
    him, her, ground, top, shines, glass = at_table(s, 'LR', apart=6.2, glass=(.7, 3.6), lamp=(1.1, .9))
    him.spine(bow=9)
    R = him.R['root']
    lies(him, 'R', him.at['root'] * (1, 0, 1) + (0, top + .04, 0) + R @ np.array([-.3, 0, 3.5]), R @ (.8, 0, .5), (0, 1, 0), (.8, -1, -.1), firm=True)
    laps(him, 'L')
    F = furniture.ahead(-38)
    rail = np.array([0, ground, 2.2]) + F @ np.array([-3.95, 10.05, 0])
    for side, m, over in (('R', 1, 0), ('L', -1, .5)):                            # her forearms lie on the rail, one over the other
        g.arm(her, side, rail - F[:, 2] * .1 * m + F[:, 0] * over + (0, over * .4, 0), -F[:, 2] * m, (0, 1, 0), (1, -.5, -.1))
        g.relaxed(her, side, 1.2, -2)
    talk(him, her, 8)
    near(s, 150, 460, him, her, x=742, turn=8, rise=8)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


def milk(s, she, feelings, turn, **more):
    """Table two: he has ordered milk."""
    him, her, ground, top, shines, glass = at_table(s, she, 'marlow', feelings, drink='#f6f0e4', **more)
    talk(him, her, turn)
    s.view(at=(0, ground + 11.6, 0), scale=116, place=(810, 700), rise=7, turn=turn)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])
    return him, her, ground, top, glass


def tumbler(s, glass, size=1.4):
    """A larger glass of milk in the place of the usual one. Gives its middle."""
    s.things = [m for m in s.things if np.linalg.norm((m.v.mean(0) - glass)[[0, 2]]) > .5]
    at = glass + (0, .53 * (size - 1), 0)
    full = holding.glass(at, np.eye(3) * size, '#e6f0fa', '#fff8ee')
    for m in full: m.color = m.color * 1.3
    s.add(*full)
    return at


@scene('club/milk')
def alone(s):
    """He is by himself, with his hat in front of him, and has ordered milk. He looks up at who has come."""
    him, her, ground, top, glass = milk(s, '', ('neutral', 'neutral'), 0)
    him.move = him.move + (.4, 0, -.6)
    her.move = her.move + (.1, 0, 3.2)
    her.rotate('root', (0, 1, 0), -22).bend()
    her.spine(bow=6)
    him.spine(bow=3)
    glass = tumbler(s, glass)
    s.add(*props.hat((-.95, top + .34, .9), (0, 1, 0), (1, 0, .4)))
    from_behind(him, glass, .54)
    laps(him, 'R')
    rests(her, 'L')
    behind_back(her, 'R')
    for _ in range(2):
        regards(him, her, -27, 3, 12)
        regards(her, him, 22, -4, 4)
    him.looks_up = her.looks_up = True


def statement(pen, w, tall):
    """It was signed at breakfast: there's egg on the corner."""
    holding.handwriting(pen, w, tall, .2, .92, 9, seed=6)
    for x, y, r, tone in ((.84, .1, .11, '#e0a83c'), (.83, .1, .08, '#f4c44c'), (.66, .07, .04, '#e0a83c'), (.93, .2, .025, '#e0a83c')): pen.ellipse([(x - r) * w, y * tall - r * w * .8, (x + r) * w, y * tall + r * w * .8], fill=tone)


@scene('club/signed')
def signed(s):
    """It lies under his hand, egg and all, and he has looked up from it. She leans over the table: was he going to tell her that? Who signed it sits by."""
    him = slender(s.person('marlow', (-3.1, 0, 0), 50, 'sad'), .5, .2)
    her = slender_heroine(s, (3.7, 0, .1), -56, 'sad')
    vane = s.person('vane', (-.35, 0, -4.6), -10, 'sad')
    ground = g.floor(him)
    for who in (him, vane): sits(who, 4.)
    him.spine(bow=8, lean=-2)
    her.spine(bow=30, lean=2)
    vane.spine(bow=8)
    bruised(vane)
    top = ground + 7.1
    s.add(*cloth_table((0, ground, 2.2), 3.2))
    R = furniture.ahead(50)
    s.add(*furniture.chair(him.at['root'] * (1, 0, 1) + (0, ground, 0) - R[:, 0] * .6, R, '#7a2f3c', 4.4))
    s.add(*[m for m in holding.glass(np.array([.5, top + .64, .6]), np.eye(3) * 1.2, '#e6f0fa', '#fff8ee')])
    at, F, size = np.array([-.75, top + .04, 3.3]), frame((.9, 0, -.42), (-.42, 0, -.9)), (1.9, 2.5)
    s.add(*holding.leaf(at, F, size, holding.picture(size, statement, '#f6ecd6'), 0.))
    lies(him, 'R', at + F @ np.array([-.75, -.5, .03]), (.75, 0, .5), wish=(1, -.6, -.2), curl=.3, firm=True)
    lies(him, 'L', (-1.1, top + .03, 1.2), (.8, 0, .4), wish=(1, -.6, -.2), curl=.5, firm=True)
    for side, x, z in (('R', 1.75, 1.3), ('L', 2.1, 3.3)): lies(her, side, (x, top + .03, z), (-.9, 0, .3), wish=(.8, -.6, -.4), curl=.5, firm=True)
    regard_each_other(him, her, (-26, 26), (3, -4), (6, 4))
    regards(vane, him, 14, 4, 8)
    him.looks_up = vane.looks_up = her.looks_up = True
    s.view(at=(0, top + 4.9, 0), scale=150, place=(825, 555), rise=8)
    club(s, (-.35, .7, .55))


def bent_finger(human, low=22, high=56):
    """Vivienne's left little finger turns in at the top, so many degrees in its middle and at its end."""
    g.relaxed(human, 'L', .05, 7)
    start = lambda b: human.start(b + '.L')
    back = np.cross(start('finger2-1') - start('finger5-1'), start('finger3-1') - start('wrist'))
    for b, degrees in (('finger5-2.L', low), ('finger5-3.L', high)): human.local[b] = turn(back, -degrees) @ human.local[b]
    human.bend()


def glove(cuff, F, size=.62, color='#4a1030', gold='#d9b45a'):
    """It hangs from its cuff, whose middle is a place, along `F`'s second axis: open at the top, and empty."""
    place = lambda x, y, z=0.: np.asarray(cuff, float) + F @ np.array([x, y, z], float) * size
    t = np.linspace(0, 1, 50)
    wide, flat = np.interp(t, [0, .12, .5, .62, .85, .96, 1], [.62, .56, .4, .42, .52, .5, .4]), np.interp(t, [0, .12, .5, 1], [.34, .28, .2, .12])
    a = np.linspace(0, 2 * np.pi, 72, endpoint=False)
    crease = 1 + .05 * np.sin(3 * a + 9 * t[:, None]) + .03 * np.sin(7 * a - 14 * t[:, None])
    v = np.array([[place(w * c * np.cos(k), -2.9 * h, f * c * np.sin(k)) for k, c in zip(a, row)] for h, w, f, row in zip(t, wide, flat, crease)]).reshape(-1, 3)
    look = dict(sheen=.5, shine=.12, grain=20)
    skin = props.outward(p.Mesh(v, props.grid(50, 72), color, p.CLOTH, 'props', **look), place(0, -1.4))
    out = [skin, p.Mesh(v - skin.normals * .02, skin.f[:, ::-1], '#2c0a18', p.CLOTH, 'props'), props.tube([place(.63 * np.cos(k), 0, .35 * np.sin(k)) for k in np.r_[a, 0]], .05 * size, gold, p.METAL)]
    h = np.linspace(0, 1, 30)
    finger = lambda path, thick: props.tube(path, thick * size * np.sqrt(np.clip(1.002 - np.clip((h - .86) / .14, 0, 1) ** 2, 0, 1)), color, p.CLOTH, **look)
    for k, (x, long, way) in enumerate(((-.36, .95, -.14), (-.12, 1.2, -.03), (.12, 1.15, .05), (.35, .9, .16))):
        out.append(finger([place(x + way * c, -2.6 - long * c, .12 * np.sin(3 * c + k)) for c in h], .15))
    return out + [finger([place(-.32 - .42 * c ** .7, -1.6 - 1.05 * c, .12 * c) for c in h], .15)]


def taken_off(*places, top=2.92):
    """Vivienne's gloves on the bar, as flat as cloth is; each lies at an x and a z, and points somewhere."""
    out = []
    for x, z, way in places:
        empty = glove((x, 3., z), frame((np.cos(way), 0, np.sin(way)), (0, 1, 0))[:, [2, 0, 1]], .62, '#1d6a54', '#2f9577')
        for m in empty: m.v[:, 1], m._n = top + (m.v[:, 1] - 2.84) * .3, None
        out += empty
    return out


def by_bar(s, other='vivienne_bare', turn=0, feeling='sad', wood='#9a4f38'):
    """On the wrong side of the bar, where the customers sit."""
    her = s.heroine((-2.6, 0, .1), 40, feeling)
    viv = s.person(other, (2.6, 0, 0), -40, feeling)
    for who in (viv, her): who.spine(bow=13)
    talk(her, viv, turn)
    s.add(*props.table(2.9, 5.2, 1.4, wood, width=16))
    club(s, (.35, .85, .35))
    return her, viv


@scene('hold/gloves')
def gloves(s):
    """She sat down next to her, and doesn't say "darling". Her hands lie on the bar, still in their gloves, and it is very quiet."""
    her = s.heroine((-2.15, 0, -.5), 22, 'sad')
    viv = s.person('vivienne', (1.75, 0, .1), -10, 'sad')
    her.spine(bow=12, lean=4)
    viv.spine(bow=15, lean=-3)
    s.add(*props.table(2.9, 5.4, 1.5, '#9a4f38', width=16))
    rests(her, 'L', 'R')
    for side, at, way in (('R', (.75, 2.93, 3.1), (.5, 0, .85)), ('L', (2.35, 2.93, 3.2), (-.6, 0, .8))): lies(viv, side, at, way, wish=(1, -.2, .1), curl=.5, firm=True)
    g.look(viv, -14, 15, 6)
    viv.looks_up, viv.gaze = True, (-4, -12)
    regards(her, viv, -26, 4, 2)
    her.minds = viv.minds = viv.at['finger3-2.L']
    club(s, (.35, .85, .35))
    near(s, 172, 480, rise=11)


@scene('hold/wood')
def wood(s):
    """She has taken off her gloves, and laid her hands on the wood. The left little finger turns in at the top."""
    her, viv = by_bar(s, 'vivienne_bare')
    viv.move = viv.move - (.4, 0, 0)
    slender(viv, .8, .3)
    rests(her, 'L', 'R')
    for side, at, way in (('R', (-.05, 2.93, 3.3), (-.25, 0, .95)), ('L', (1.45, 2.93, 3.8), (-.3, 0, .95))): lies(viv, side, at, way, wish=(.8, -.2, .1), curl=.3, firm=True)
    bent_finger(viv, 8, 36)
    g._again(viv, 'L', np.array([0, .13, 0]), np.array([.3, .8, .2]))                                # her elbow is above the bar
    regard_each_other(her, viv, (-48, 48), (5, -6), times=4)
    her.looks_up = viv.looks_up = True
    for side in 'LR': varnished(s, viv, side)
    her.minds = viv.minds = viv.at['finger5-2.L']
    s.add(*taken_off((-1.25, 3.5, .35), (-1., 4.05, -.1)))
    s.view(at=(-.1, 6.3, 0), scale=142, place=(785, 500), rise=15)


@scene('hold/along')
def along(s):
    """They look at each other. Vivienne's bare hands lie in one another on the wood, and for once have nothing to do."""
    her = slender_heroine(s, (-2.6, 0, -.1), 34, 'sad')
    viv = slender(s.person('vivienne_bare', (2.35, 0, .1), -26, 'sad'), .8, .3)
    her.hangs = 0.
    her.spine(bow=13, lean=5)
    viv.spine(bow=14, lean=-3)
    rests(her, 'L', 'R')
    stances.joined(viv, 'R', (-.5, -2.1, 2.3), .15)
    thumb(viv, 'R', 14, 16, 20, 34)
    varnished(s, viv, 'R')
    own = g._SKIN[(g.LOWER['L'] + g.LOWER['R'] + g.HAND['L'] + g.HAND['R'])[g._SKIN] > .5]
    top = viv.v[own, 1].min() + .1
    s.add(*props.table(top, 5.4, 1.5, '#9a4f38', width=16))
    regard_each_other(her, viv, (-16, 18), (5, -6), times=4)
    her.minds = viv.minds = viv.at['finger3-2.L']
    club(s, (.35, .85, .35))
    near(s, 150, 480, rise=6)


def scaled(m, at, by):
    m.v = at + (m.v - at) * by
    return m


def paper_palm(at, tall=1.7, long=2.):
    """One of the club's palms, in its pot: fringed paper on wire, and a stem that is wound with it. `at`: what it stands on."""
    at = np.asarray(at, float)
    pot = [(.01, 0), (.5, 0), (.53, .05), (.66, .95), (.74, .97), (.75, 1.16), (.66, 1.17), (.62, .98), (.01, .97)]
    u = np.linspace(0, 1, 90)
    out = [props.lathe(pot, (at, np.eye(3)), '#c25a72', p.WET, shine=.35), props.lathe([(.01, 1.02), (.62, 1.)], (at, np.eye(3)), '#3a2420'),
           props.tube(at + np.c_[.1 * np.sin(u * 2), .9 + u * tall, 0 * u], .13 + .035 * (u * 9 % 1), '#a8784e', grain=14)]
    top, green = at + (.1 * np.sin(2), .9 + tall, 0), [p.linear(c) for c in ('#2f7d52', '#4a9a62', '#3b8a5c')]
    for k, (way, rise) in enumerate(((352, .85), (52, .75), (118, .55), (180, .6), (236, .75), (30, 1.25), (150, 1.2), (285, 1.35))):
        d = turn((0, 1, 0), way) @ (1, 0, 0)
        rib = lambda c: top + d * long * (.95 * c - .12 * c ** 3) + np.array([0, 1, 0]) * long * (rise * c - (.55 + .45 * rise) * c ** 2.2)
        side, v, f = np.cross(d, (0, 1, 0)), [], []
        for m in (-1, 1):
            for c in np.linspace(.1, .98, 17):                                       # each cut of the scissors
                wide = .56 * np.sin(np.pi * (.12 + .8 * c)) ** .7 * long / 2
                a, b, tip = rib(c - .03), rib(c + .027), rib(min(c + .1, 1.04)) + side * m * wide - (0, .3 * wide, 0)
                f.append(len(v) + np.arange(4))
                v += [a, b, tip + (b - a) * .3, tip - (b - a) * .3]
        v, f = np.array(v), np.array(f)
        paper = dict(color=np.repeat(green[k % 3][None], len(v), 0) * np.tile([[.8], [.8], [1.25], [1.25]], (len(f), 1)), kind=p.CLOTH, layer='props', grain=20, sheen=.2)
        up = p.Mesh(v, f, **paper)
        if up.normals[:, 1].mean() < 0: up.f = up.f[:, ::-1]
        out += [up, p.Mesh(v - (0, .012, 0), up.f[:, ::-1], **paper), props.tube([rib(c) for c in np.linspace(0, 1, 24)], .03, '#7fae62', sides=6)]
    return out


def behind_bar(s, feelings, top=1.5):
    """Both behind the bar, with a paper palm on it between them. Gives them, and where the palm stands."""
    her = s.heroine((-3.1, 0, -.4), 34, feelings[0])
    viv = s.person('vivienne', (2.9, 0, -.4), -36, feelings[1])
    for who in (her, viv): who.spine(bow=7)
    s.add(*props.table(top, 4.8, 1.2, '#9a4f38', width=16))
    at = np.array([.15, top, 2.7])
    s.add(*paper_palm(at))
    s.view(at=(0, 6., 0), scale=124, place=(810, 650), rise=6)
    club(s, (.35, .8, .45))
    return her, viv, at


def watering_can(s, held, tilt=0, size=1.8):
    """Hangs from its handle, with its spout to the viewer's left. Gives the axis of the handle, and where water comes out."""
    held, T = np.asarray(held, float), turn((0, 0, 1), tilt)
    for m in holding.can(held, frame((0, 0, 1), (1, 0, 0))[:, [1, 0, 2]]):
        m.v, m._n = held + (m.v - held) @ T.T * size, None
        s.add(m)
    return T[:, 0], held + T @ np.array([-.89, -.24, 0]) * size


@scene('hold/can')
def can(s):
    """She waters the paper palms, as on every Sunday. It's a joke."""
    s.worn = 'of3_shirt'
    her, viv, palm = behind_bar(s, ('sad', 'sad'))
    held = palm + (1.45, 3.1, .5)
    way, rose = watering_can(s, held, 36)
    g.grip(viv, 'R', g.Rod(held + way, held - way, .075), held, (-.1, 1, -.2), wish=(.5, -1, -.4))
    t = np.linspace(0, 1, 40)[:, None]
    for k in range(6):
        a = (k - 3) * .05
        s.add(props.tube(rose + (a, a * .6, a * (-1) ** k) + t * (-.32 + a, .1, 0) - t ** 2 * (0, rose[1] - palm[1] - .9, 0), .026, p.linear('#c4dcf2') * .9, p.PLAIN))
    regards(her, viv, -30, 3)
    regards(viv, palm + (0, 1, 0), 10, 6, -22)                                             # it's a joke, and she doesn't laugh
    viv.looks_up = True
    viv.minds = her.minds = rose
    rests(her, 'L', 'R')
    rests(viv, 'L')


def confronts(s):
    """Marlow stands before them, and has room. Vivienne has turned away from him, to us: she knows what comes."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (-3.5, 0, -3.4), 40, 'sad')
    him = slender(s.person('marlow', (.5, 0, -6.2), -14, 'sad'), .5, .2)
    viv = slender(s.person('vivienne_bare', (2.55, 0, 1.5), 14, 'sad'))
    her.spine(bow=4, lean=2)
    him.spine(bow=7, lean=-2)
    viv.spine(bow=8, lean=3)
    rests(her, 'L', 'R')
    rests(viv, 'L')
    stances.act(viv, 'R', 'throat')
    varnished(s, viv, 'R')
    g.look(viv, 4, 6, 5)
    viv.gaze = (-20, -2)                                                        # she listens behind herself
    viv.looks_up = True
    g.look(her, 40, 3, 4)
    her.looks_up, her.gaze = True, (12, 2)
    s.view(at=(0, 6.5, 0), scale=118, place=(800, 600), rise=5)
    club(s, (-.2, .75, .6))
    return her, him, viv


@scene('club/hat')
def hat(s):
    """He has taken his hat off to both of them. So it is bad."""
    her, him, viv = confronts(s)
    R = him.R['root']
    at = him.at['root'] + R @ np.array([0, 2.6, 2.6])
    s.add(*props.hat(at, R @ np.array([.05, 1, .35]), R @ np.array([0, -.3, 1])))
    for side, m in (('L', 1), ('R', -1)): holds(him, side, at + R @ np.array([1.12 * m, -.02, .12]), R @ np.array([-.75 * m, .35, .45]), R @ np.array([.6 * m, -.55, .45]), (1, -.6, -.2))
    g.look(him, -30, 7, 3)
    him.looks_up, him.gaze = True, (-16, -2)


@scene('club/number')
def number(s):
    """He had the number of that car in this book, three years ago."""
    her, him, viv = confronts(s)
    R = him.R['root']
    at = him.at['root'] + R @ np.array([.3, 3.5, 3.5])
    F = holding.toward(him, at)
    s.add(*holding.notebook(at, F, (1.25, 1.75)))
    holding.holds(him, 'L', at, F, (1.25, 1.75, .17))
    rests(him, 'R')
    g.look(him, -14, 16, 4)
    him.looks_up, him.gaze = True, (0, -14)


@scene('club/laughs')
def laughs(s):
    """She has begun to laugh, and can't help it. Marlow doesn't know yet what about."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (-1.75, 0, .6), 26, 'happy', mouth=.7)
    him = slender(s.person('marlow', (2.5, 0, -2.6), -36, 'surprised'), .5, .2)
    her.spine(bow=-3, lean=-5)
    him.spine(bow=8, lean=-2)
    rests(her, 'L')
    rests(him, 'L', 'R')
    stances.act(her, 'R', 'breast')
    g.look(her, 22, -9, 10)
    her.looks_up, her.gaze = True, (10, 0)
    regards(him, her, 16, -3)
    near(s, 168, 520, her, x=640, rise=3)
    club(s, (-.2, .75, .6))


def bruised(human):
    """What a slap has left on Corvin's cheek: smaller than she remembers, and yellow at its edge."""
    smudged(human, .55, ((.38, -.37, .35, .1),), '#43184e')
    smudged(human, .6, ((.4, -.37, .35, .15),), '#8a3a6a')
    smudged(human, .4, ((.41, -.38, .35, .21),), '#b09038')


def numbered(at, F, number):
    """One of his boxes, with tape over it, and a label on its front."""
    strokes = {'0': [(.5, 0), (.1, .25), (.1, .75), (.5, 1), (.9, .75), (.9, .25), (.5, 0)], '1': [(.3, .2), (.6, 0), (.6, 1)], '3': [(.1, .1), (.5, 0), (.85, .2), (.45, .46), (.9, .72), (.5, 1), (.1, .9)],
               '4': [(.7, 1), (.7, 0), (.1, .68), (.95, .68)], '5': [(.85, 0), (.2, 0), (.15, .42), (.6, .4), (.9, .7), (.55, 1), (.1, .92)], '6': [(.75, 0), (.2, .5), (.15, .8), (.5, 1), (.85, .78), (.6, .52), (.2, .65)]}
    def draw(pen, w, tall):
        pen.rectangle([(.03 * w, .05 * tall), (.97 * w, .95 * tall)], outline='#b8304f', width=int(w * .02))
        for k, digit in enumerate(number): pen.line([((.13 + .26 * k + .2 * x) * w, (.2 + .6 * y) * tall) for x, y in strokes[digit]], fill='#3a2a4a', width=int(w * .045), joint='curve')
    size = (1.7, 1.05)
    return [props.box(at, F, (4.4, 4.2, 5.), '#b98a58', soft=.08, grain=20), props.box(at + (0, 2.11, 0), F, (4.42, .02, .7), '#e2c48c', soft=.005), props.box(at + F @ (2.21, 1.4, 0), F, (.02, 1.4, .7), '#e2c48c', soft=.005),
            *holding.leaf(at + F @ (2.23, .5, 1.15), np.stack([np.cross(F[:, 1], F[:, 0]), F[:, 1], F[:, 0]], 1), size, holding.picture(size, draw, '#f6ecd6'), .01)]


@scene('hold/boxes')
def boxes(s):
    """A hundred and sixteen. He has numbered them, and sits on the last."""
    her = s.heroine((-2.5, 0, .2), 42, 'sad')
    him = s.person('vane', (2.2, 0, .2), -32, 'sad')
    ground = g.floor(him)
    sits(him, 4.4)
    him.spine(bow=14)
    talk(her, him)
    stances.joined(her, 'R', (0, -2.3, 1.7))
    bruised(him)
    folds_hands(him, .2, .72)
    for x, y, z, a, number in ((2.5, 2.1, -.6, -32, '116'), (5.5, 2.1, -5.2, -14, '114'), (5.2, 6.3, -5.1, -22, '110'), (.4, 2.1, -5.6, -8, '113'), (.5, 6.3, -5.7, -4, '104'), (.4, 10.5, -5.6, -11, '103'), (5.75, 10.5, -5., -14, '101')):
        s.add(*numbered(np.array([x, ground + y, z]), furniture.ahead(a), number))
    s.view(at=(0, ground + 12.6, 0), scale=116, place=(810, 600), rise=5)
    club(s, (-.35, .7, .6))


@scene('hold/bruise')
def bruise(s):
    """From nearer, with the cheek to us that she has hit. She is sorry to see it, and her hand is nearly there."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2., 0, -.5), 50, 'sad')
    him = s.person('vane', (1.75, 0, .2), -30, 'sad')
    ground = g.floor(him)
    sits(him, 4.4)
    him.spine(bow=10)
    her.spine(bow=20)
    bruised(him)
    g.look(him, -22, 6, 8)
    him.looks_up, him.gaze = True, (-16, 8)
    regards(her, him, -16, 6, 6)
    her.looks_up = True
    rests(him, 'L', 'R')
    rests(her, 'R')
    cheek = him.v[g.vertex('cheek.R')]
    g.arm(her, 'L', cheek + (-1.1, -1.2, 1.1), (.5, .8, .1), (.2, .1, 1), (.4, -1, .1))
    g.relaxed(her, 'L', 1.3, .8)
    for x, y, z, a, number in ((5., 2.1, -5.2, -14, '114'), (4.8, 6.3, -5.1, -22, '110'), (5.2, 10.5, -5., -14, '101')): s.add(*numbered(np.array([x, ground + y, z]), furniture.ahead(a), number))
    near(s, 182, 720, him, x=1010, rise=4)
    club(s, (-.35, .7, .6))


@scene('hold/straightens')
def straightens(s):
    """He has stood up, and straightens the box that he has sat on. He has never left a thing crooked, except the one."""
    him = s.person('vane', (1.9, 0, -2.3), -46, 'sad')
    ground = g.floor(him)
    him.spine(bow=30)
    F, box = furniture.ahead(16), np.array([-.5, ground + 7.7, .9])
    s.add(*numbered(box, F, '116'), *numbered(box - (-.25, 4.2, .1), furniture.ahead(12), '115'))
    for side, m in (('L', -1), ('R', 1)): lies(him, side, box + F @ np.array([-.4, 1.3, 2.5 * m]), (-.6, -.6, .2), F[:, 2] * m, wish=(.8, -.2, .2), curl=.2, firm=True)
    g.look(him, -34, 26, -4)
    him.looks_up, him.gaze = True, (0, -18)
    bruised(him)
    s.view(at=(0, ground + 11.3, 0), scale=118, place=(810, 770), rise=8)
    club(s, (-.35, .7, .6))


def counter(s, feelings, turn=0):
    """He doesn't say much. One has to stand there, and he cooks."""
    him = s.person('idris', (-3.3, 0, 0), 56, feelings[0])
    her = s.heroine((3.4, 0, .3), -52, feelings[1])
    him.spine(bow=7)
    her.spine(bow=14)
    talk(him, her, turn)
    top = 2.2
    s.add(props.box((0, top - .2, -1), np.eye(3), (3.6, .4, 16), '#e8dccb', p.WET, soft=.08, shine=.3), props.box((0, top - 5.2, -1), np.eye(3), (3.1, 9.6, 15.6), '#2f5a66', p.WET, soft=.04, shine=.1))
    rests(her, 'R')
    lies(her, 'L', (1.2, top + .03, 2.7), (-1, 0, .1), (0, 1, 0), (1, -.5, .2), 1.2)
    lit(s, (-.3, .85, .4), (1.6, 1.15, .74), (.75, .4, -.5), (1.4, .9, .6), (.46, .38, .44), seen=True)
    return him, her, top


@scene('slap/sugar')
def sugar(s):
    """He has made the tea for nobody."""
    him, her, top = counter(s, ('sad', 'sad'), 18)
    at = np.array([-.6, top + .5, 2.4])
    s.add(*holding.mug(at, turn((0, 1, 0), 200)))
    g.grip(him, 'R', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .42), at, (-.4, 0, 1))
    lies(him, 'L', (-1.1, top + .05, .9), (1, 0, .1), curl=.6)
    s.view(at=(0, 6.2, 0), scale=118, place=(810, 580), rise=6, turn=18)


def stool(who, ground):
    """The one before her mirror, under who sits on it."""
    return props.lathe([(.01, 4.4), (2., 4.4), (2.1, 4.2), (2., 3.8), (.3, 3.7), (.3, 0), (.01, 0)], (who.at['root'] * (1, 0, 1) + (0, ground, 0), np.eye(3)), '#a8485e', p.CLOTH, sheen=.4)


def at_desk(s, feeling, facing, place):
    """He stands behind his desk, with one sheet of paper, which he holds by its edges."""
    him = s.person('vane', place, facing, feeling)
    F, wood = furniture.ahead(facing), dict(kind=p.WET, soft=.08, shine=.3, gloss=18, grain=22)
    foot = him.at['root'] * (1, 0, 1) + (0, g.floor(him), 0) + F[:, 0] * 4.3 - F[:, 2] * 3.4
    s.add(props.box(foot + (0, 7.05, 0), F, (4.6, .5, 9.4), '#8a5238', **wood), props.box(foot + (0, 3.4, 0), F, (4, 6.8, 8.6), '#6e3e2c', **wood))
    him.spine(bow=8)
    at = him.at['root'] + him.R['root'] @ np.array([0, 2.3, 3.9])
    F = holding.toward(him, at) @ turn((1, 0, 0), 56)
    s.add(*holding.letter(at, F, (1.5, 2.), '#dccfb0'))
    for side in 'LR': holding.holds(him, side, at, F, (1.5, 2., .03))
    return him


@scene('slap/sheet')
def sheet(s):
    """He holds one sheet by its edges, so that she can see it, and doesn't give it to her yet."""
    her = s.heroine((-2.6, 0, .4), 50, 'sad')
    him = s.person('vane', (2.3, 0, -.5), -38, 'sad')
    him.spine(bow=8)
    talk(her, him)
    near(s, 150, 430, rise=4)
    at, size = spot(s, 875, 960, 2.9), (1.75, 2.3)
    F = holding.toward(him, at, -6)
    s.add(*holding.leaf(at, F @ turn((0, 1, 0), 180), size, holding.picture(size, statement, '#f6ecd6'), .05))
    for side in 'LR': holding.holds(him, side, at, F, (*size, .03))
    rests(her, 'L', 'R')
    lit(s, (-.75, .12, .6), (1.5, .98, .62), (.8, .45, -.5), (.5, .62, 1.5), (.36, .34, .5), seen=True)


def by_recorder(s, left, right, top, high=1.5):
    """Two on both sides of a tape recorder, which has her voice. Gives them, and places on its top."""
    one, other = (s.heroine((x, 0, 0), turned, feeling) if id == 'her' else s.person(id, (x, 0, 0), turned, feeling) for (id, feeling), x, turned in ((left, -2.9, 44), (right, 2.8, -40)))
    talk(one, other)
    things, place = furniture.recorder(np.array([0, top + high, 3.5]), furniture.ahead(0), .78)
    s.add(*things)
    s.view(at=(0, 5.8, 0), scale=112, place=(810, 600), rise=9)
    return one, other, place


@scene('dance/threads')
def threads(s):
    """Right in the middle of the floor stands a machine on a stool. There she is."""
    him, her, place = by_recorder(s, ('vane', 'shy'), ('her', 'neutral'), -.2)
    s.add(props.lathe([(.01, 0), (3.1, 0), (3.2, -.2), (3.1, -.5), (.5, -.6), (.5, -9), (.01, -9)], (place(0, -1.9), np.eye(3)), '#7a4632', p.WET, shine=.25))
    lies(him, 'L', place(-.3, .2, 2.6), (.9, 0, .4), curl=.6)
    rests(him, 'R')
    stances.joined(her, 'R', (0, -1.8, 1.8))
    lit(s, (-.6, .6, .5), (1.25, .98, .74), (.8, .4, -.5), (1.3, .7, .6), (.42, .34, .46), seen=True)


@scene('slap/plates')
def plates(s):
    """The one with the soup, from the stairs. She never saw her; she used to hear two spoons."""
    her, other = by_bar(s, 'petrie', feeling='shy', wood='#d8c2b0')
    plate = lambda at, r: props.lathe(np.array([(.01, .1), (.7, .1), (1., .22), (1.02, .19), (.72, 0), (.01, 0)]) * r, (np.array(at), np.eye(3)), '#f4efe8', p.WET, shine=.6, gloss=40)
    held, F = plate((.6, 3.5, 3.6), 1.05), other.R['root']                             # on its way to its ring
    s.add(held, plate((-1.7, 2.92, 3.5), .9))
    rests(her, 'L', 'R')
    for side, m in (('L', 1), ('R', -1)): closes(other, side, g.Solid(held), (.6, 3.6, 3.6) + F @ (m * .95, 0, 0), F @ (-.35 * m, 0, 1), F @ (m * .6, -.8, 0), (.7, -1, 0), most=(50, 40, 25))
    s.view(at=(0, 6., 0), scale=108, place=(810, 600), rise=10)
    lit(s, (.1, .85, .45), (1.5, 1.12, .74), (.75, .4, -.5), (.8, .9, 1.7), (.36, .3, .44), seen=True)


def court_shoe(at, F, color='#b8324a'):
    """A lady's shoe from near; `at` is its heel's seat, `F` has its axes: forward, up, its right. It stands so that the ground is .97 below."""
    k, way = np.linspace(0, 1, 240), np.linspace(-1, 1, 120)
    along = lambda *points: make_interp_spline(*zip(*points), k=3)(k)[:, None]
    low = -.95 * np.clip((k[:, None] - .1) / .52, 0, 1) ** 1.25
    low = gaussian_filter(low[:, 0], 5, mode='nearest')[:, None]
    end = np.sqrt(np.clip(1 - ((k[:, None] - .86) / .14).clip(0) ** 2, 0, 1)) * np.sqrt(np.clip(1 - ((.07 - k[:, None]) / .07).clip(0) ** 2, 0, 1))
    wide, high = along((0, .29), (.18, .31), (.45, .29), (.72, .42), (.86, .36), (1, .2)) * end, along((0, .46), (.2, .42), (.5, .31), (.7, .27), (.86, .22), (1, .13)) * (.25 + .75 * end)
    throat = np.sqrt(np.clip((.69 - k[:, None]) / .13, 0, 1))                                     # it's open from the heel to the toes, and round there
    a = (np.pi - throat * (np.pi - 1.62) + .3 * np.clip(.3 - k[:, None], 0, 1)) * way
    place = lambda v: v.reshape(-1, 3) @ F.T + at
    upper = props.outward(p.Mesh(place(np.stack([2.3 * k[:, None] + 0 * a, low + high * (1 - np.cos(a)), wide * np.sin(a)], -1)), props.grid(240, 120, False), color, p.WET, 'props', shine=.6, gloss=40), np.repeat(place(np.stack([2.3 * k, (low + high)[:, 0], 0 * k], -1)), 120, 0))
    t = np.linspace(0, 2 * np.pi, 40, endpoint=False)
    sole = np.stack([2.3 * k[:, None] + 0 * t, low - .02 + .035 * np.sin(t), wide * .8 * np.sign(np.cos(t)) * np.abs(np.cos(t)) ** .5], -1)
    heel = [place(np.array(q))[0] for q in ((.21, -.05, 0), (.19, -.27, 0), (.15, -.6, 0), (.13, -.97, 0))]
    return [upper, p.Mesh(upper.v - upper.normals * .025, upper.f[:, ::-1], '#6a3a30', p.CLOTH, 'props'), props.outward(p.Mesh(place(sole), props.grid(240, 40), '#4a2a20', p.WET, 'props', shine=.3), np.repeat(place(np.stack([2.3 * k, low[:, 0] - .02, 0 * k], -1)), 40, 0)),
            props.tube(heel, [.2, .14, .085, .07], color, p.WET, sides=32, shine=.6, gloss=40)]


@scene('club/heel')
def heel(s):
    """Nine steps to the office, with a shoe in her hand. It has a good heel. Somebody comes along behind her."""
    her = slender_heroine(s, (1.5, 0, .6), 62, 'angry')
    viv = slender(s.person('vivienne', (-3.5, 0, -1.9), 58, 'surprised'))
    ground = g.floor(her)
    strides(her, 'R', 4.2)
    strides(viv, 'L', 3.4)
    her.spine(bow=9, lean=4, twist=-10)
    viv.spine(bow=13, lean=6, twist=-14)
    g.look(her, 34, 3, 5)
    g.look(viv, 38, 4, 8)
    her.gaze, viv.gaze = (18, 0), (14, 0)
    R = her.R['root']
    fist = her.at['upperarm01.L'] + (.8, -.7, 2.6)
    toe, up = unit((-.1, -1, .3)), unit((-1, .1, .1))                         # its heel looks ahead
    F = np.stack([toe, up - (up @ toe) * toe, np.cross(toe, up)], 1)
    F[:, 1] /= np.linalg.norm(F[:, 1])
    shoe = court_shoe(fist - F @ np.array([1.15, -.3, 0]), F, '#c8324a')
    s.add(*shoe)
    g.grip(her, 'L', g.Rod(fist - toe, fist + toe, .26), fist, (.8, .1, .6), (.5, -1, -.2))
    for who, side, m, forth in ((her, 'R', -1, -1.7), (viv, 'R', -1, -1.5), (viv, 'L', 1, 2.4)):
        S = who.R['root']
        g.arm(who, side, who.at['upperarm01.' + side] + S @ np.array([.8 * m, -4.1 + .2 * abs(forth), forth]), S @ (0, -1, .2 * forth), S @ (m, 0, .3), (.4, -.6, -1))
        g.relaxed(who, side, 1.8, -2)
    s.view(at=(0, ground, 0), scale=90, place=(830, 1690), rise=5)
    club(s)


@scene('booth/lamps')
def lamps(s):
    """Behind her curtain she has taken off her shoes."""
    ground, velvet = 0., dict(kind=p.CLOTH, sheen=.6, grain=18)
    s.add(*boards(ground, 16, -16, 18, color='#9a5a44'), props.box((0, -1, 0), np.eye(3), (40, 1, 40), '#3a1c1c'))
    u, v = np.meshgrid(np.linspace(0, 1, 500), np.linspace(0, 1, 60), indexing='ij')
    x = -9 + 18 * u
    fold = np.sin(u * 92 + .8 * np.sin(u * 18)) * (.34 + .12 * np.sin(u * 34))
    hem = p.Mesh(np.stack([x, .12 + 16 * v + .1 * np.sin(u * 62), -3.2 + fold * (1 - .3 * v)], -1).reshape(-1, 3), props.grid(500, 60, False), '#8a2440', layer='props', **velvet)
    if hem.normals[:, 2].mean() < 0: hem.f = hem.f[:, ::-1]
    s.add(hem)
    for at, F in ((np.array([-1.5, .99, .5]), frame((.93, 0, .38), (0, 1, 0))), (np.array([.85, .99, 1.]), frame((.5, 0, .86), (0, 1, 0)))): s.add(*court_shoe(at, F))
    s.view(at=(.5, .9, 1.2), scale=228, place=(840, 760), rise=14)
    lit(s, (.55, .6, .6), (1.7, 1.25, .8), (-.8, .35, -.5), (1.3, .6, .8), (.36, .3, .44), seen=True)


@scene('wall/cuffs')
def cuffs(s):
    """On the roof. He wears handcuffs like cufflinks: his hands lie on the wall as at a table, and hers has come to lie on one of them, to hear it."""
    her = s.heroine((-2.8, 0, .1), 40, 'neutral')
    him = s.person('vane_roof', (2.5, 0, 0), -38, 'shy')
    wind(s, (.6, .2, -.4))
    her.spine(bow=20, lean=4)
    him.spine(bow=9, lean=2)
    talk(her, him)
    s.add(*props.table(2.4, 5., 1.6, '#7a6f8e', width=16, thick=.7))
    lies(her, 'R', (-2.1, 2.45, 3.6), (.7, 0, .6), curl=.6, firm=True)
    lies(him, 'R', (.5, 2.45, 3.1), (-.45, 0, .85), curl=.7, wish=(.6, -1, -.2), firm=True)
    lies(him, 'L', (1.9, 2.45, 3.8), (-.7, 0, .6), curl=.7, wish=(.9, -1, -.1), firm=True)
    g.touch(her, 'L', him, 'handback.R', fingers=(1, -.1, .2), wish=(.6, -1, -.2))
    s.add(*props.cuffs(*[(him.at['wrist.' + k], him.at['wrist.' + k] - him.at['lowerarm01.' + k]) for k in 'RL'], size=1.3))
    s.view(at=(0, 6.2, 0), scale=120, place=(810, 600), rise=6)
    lit(s, (-.3, .7, .6), (.86, .9, 1.2), (.8, .35, -.5), (1.5, 1., .7), (.38, .38, .62), seen=True)


@scene('hold/pew')
def pew(s):
    """In the last row, by one candle. He couldn't leave a chord alone."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2.65, 0, .1), 14, 'happy')
    viv = s.person('vivienne_bare', (2.65, 0, 0), -12, 'happy')
    ground = g.floor(viv)
    for who in (her, viv):
        sits(who, 4.4)
        who.spine(bow=7)
    talk(her, viv)
    # the pew: a seat, a high back of panels, and its carved end
    wood, dark, at = '#8a5430', '#6a3c26', np.array([0, ground, -2.2])
    s.add(props.box(at + (0, 4.1, 2.1), np.eye(3), (17, .45, 4.6), wood, p.WET, soft=.1, shine=.25, grain=10), props.box(at + (0, 7.4, -.3), np.eye(3), (17, 7.4, .4), dark, p.WET, shine=.2, grain=10),
          props.tube([at + (-8.5, 11.2, -.25), at + (8.5, 11.2, -.25)], .32, wood, p.WET, shine=.35))
    for x in np.arange(-7.2, 7.3, 2.4): s.add(props.box(at + (x, 7.6, -.1), np.eye(3), (1.9, 5.6, .3), wood, p.WET, soft=.12, shine=.25, grain=10))
    candle = her.at['spine01'] + her.R['root'] @ np.array([.9, -.1, 3.])
    g.grip(her, 'L', g.Rod(candle + (0, 1, 0), candle - (0, 1, 0), .1), candle, her.R['root'] @ np.array([.75, 0, .45]), wish=(.4, -1, -.2))
    s.add(*holding.candle(candle, np.eye(3)))
    laps(her, 'R')
    for side in 'LR': laps(viv, side)
    s.view(at=(0, ground + 11.6, 0), scale=124, place=(810, 560), rise=4)
    lit(s, (-.05, .25, .85), (1.25, .88, .54), (.6, .5, -.6), (.6, .6, 1.2), (.34, .3, .46), seen=True, lamps=[(candle + (0, 1.4, .5), (2., 1.2, .56), 3.4)])


@scene('upstairs/slow')
def slow(s):
    """She hadn't got her glasses on, and held it a long way off, and then quite near."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2.9, 0, 0), 44, 'sad')
    viv = s.person('vivienne_bare', (2.6, 0, .3), -36, 'sad')
    ground = g.floor(viv)
    sits(viv, 4.4)
    viv.spine(bow=8)
    talk(her, viv)
    stances.joined(her, 'R', (0, -2.3, 1.7))
    s.add(props.box((4.4, ground + 3., -2.4), furniture.ahead(-36), (7.4, 3., 18), '#c9a0ae', p.CLOTH, soft=1., grain=20, sheen=.3), props.box((4.4, ground + 1., -2.4), furniture.ahead(-36), (7., 1.6, 17.6), '#7a4632', p.WET, soft=.1))
    s.add(*suitcase(np.array([.35, ground + 5.5, -1.6]), 2.9, 1.9))
    at = viv.at['root'] + viv.R['root'] @ np.array([0, 3.5, 3.9])
    F = holding.toward(viv, at)
    s.add(*holding.photograph(at, F, signed=True))
    for side in 'LR': holding.holds(viv, side, at, F, (1.4, 1.05, .03))
    regards(viv, at, 4, -14)                                                           # she reads it
    s.view(at=(0, ground + 12, 0), scale=102, place=(810, 620), rise=5)
    lit(s, (-.5, .7, .5), (1.5, 1.3, 1.05), (.75, .4, -.5), (1.2, .9, .9), (.46, .4, .52), seen=True, lamps=[(at + (-.4, -.6, 2.4), (.9, .8, .65), 2.)])
