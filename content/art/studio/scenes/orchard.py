"""Moments of "The Glass Orchard" and of what comes after it, at court."""
import numpy as np
from scipy.interpolate import make_interp_spline
from human import turn
import paint as p
from scene import scene
from staging import *
import gestures as g
import costumes, furniture, hats, holding, props
from scenes.crumbs import star

costumes.OUTFITS['idris_guard'] = costumes.OUTFITS['hana']       # the guards at court wear red, too


def cap(head, hair, aside=5, lean=6):
    """Rowan's, which is too big for her; it sits `aside` by so many degrees, and leans to her forehead."""
    fit, tweed = hats.Fit(head, hair, up=-.07, room=.14, lean=lean, aside=aside, height=.4), '#6d6a4a'
    round_ = [(1, 0), (1.03, -.01), (1.04, .08), (1.16, .18), (1.25, .34), (1.2, .5), (1, .64), (.6, .73), (.02, .76)]
    a, t = np.linspace(-1.1, 1.1, 40)[None], np.linspace(0, 1, 14)[:, None]
    r, low = 1.03 + .42 * t * np.cos(a * 1.35) ** .8, .07 - .16 * t * np.cos(a)
    peak = fit.out(np.stack([np.sin(a) * r * fit.half[0], low + 0 * r, np.cos(a) * r * fit.half[1]], -1))
    return [hats.lathe(head, fit, [(*q, tweed) for q in round_], bend=lambda a, r: .07 * np.cos(a) * np.clip(r - 1, 0, 1) * 4, sheen=.25), hats.sheet(head, peak, '#5c5940', wrap=False, out=fit.at + [0, -.3, 0])]


def by_moon(s, **more):
    """Between trees of glass, with the moon behind."""
    lit(s, (-.5, .6, .5), (.74, .8, 1.02), (.75, .4, -.5), (1.5, 1.6, 2.3), (.38, .4, .64), seen=True, **more)


@scene('kiss/kiss')
def first_kiss(s):
    """He holds quite still, like a man with a bird on his hand; and she has his face in both of hers."""
    s.hat = lambda head, hair: cap(head, hair, 12, -17)
    him, her = pair(s, 'rowan', 'her', lids=1.)
    g.faces(him, her, down=12, tilt=-22, seen=18)
    g.touch(him, 'L', her, 'back')
    g.touch(her, 'R', him, 'shoulder.L')
    cups(her, 'L', him, 'R', up=2.5)
    g.touch(him, 'R', her, 'waist.L', wish=(.8, -1, .1))
    near(s, 208, 580, turn=-6, rise=2)
    by_moon(s)
    wind(s, (.3, .1, .2))


@scene('splinter/splinter')
def splinter(s):
    """He had a splinter in his thumb, and she has it out, and looks at it, before he's noticed that she was holding his hand: it lies in hers with its palm up, and he has only looked at her."""
    him = slender(s.person('rowan', (-2.4, 0, -.1), 40, 'shy'), .3, 0)
    her = slender_heroine(s, (2.2, 0, .1), -34)
    her.hangs = 0
    g.stand(him, 'R', step=.8, hips=8)
    g.stand(her, 'L', step=.8, hips=9)
    him.spine(bow=8, lean=-4, twist=6)
    her.spine(bow=10, lean=8, twist=-4)
    for who in (him, her): rests(who, 'L', 'R')
    near(s, 150, 500, x=815, rise=6)
    thorn = spot(s, 850, 800, 2.4)
    regards(her, thorn, 10)
    regards(him, her, -22)
    opens(s)
    at = spot(s, 740, 1110, 1.8)
    g.relaxed(him, 'R', 1.2, 0, thumb=(-10, 4, 6))
    g.arm(him, 'R', at - (.9, 0, 0), (1, .05, .15), (.05, -.75, -.65), (.5, -1, -.1))
    closes(her, 'R', g.Body((him, 1 - g.HAND['R'])), at + (.45, -.35, .1), (-1, .05, .2), (.1, -.85, .5), (.6, -1, 0))
    way = unit((-.35, 1, .1))
    s.add(props.tube([thorn - way * .1, thorn + way * .5], [.04, .014], '#3a2014', p.WET, sides=8))
    holds(her, 'L', thorn, (-.5, .85, .1), (.3, .2, .9), (.7, -1, .2))
    only_two(her, 'L')
    by_moon(s)


@scene('lamp/lamp')
def lamp(s):
    """They sit on a root. He has the lamp, and she the soup, and neither of them eats it."""
    s.hat = cap
    him = s.person('rowan', (-2.15, 0, -.6), 14, 'sad')
    her = s.heroine((2.15, 0, .3), -8, 'sad')
    her.hangs = 1
    ground = g.floor(him)
    for who in (him, her): sits(who, 3.2)
    him.spine(bow=7, lean=-4)
    her.spine(bow=9, lean=6)
    g.look(him, 30, 14, 6)
    g.look(her, -14, 24, -8)
    top = ground + 3.25
    x = np.linspace(-12, 12, 80)
    s.add(props.tube(np.c_[x, top - 1.5 - .1 * np.cos(x * .8), .4 + .2 * np.sin(x * .6)], 1.5 + .07 * np.sin(x * 3.1), '#46604a', grain=14))
    near(s, 138, 450, x=825, rise=8)
    g.arm(him, 'L', him.at['upperarm01.L'] + him.R['root'] @ np.array([-.1, -4.5, -1.5]), him.R['root'] @ (0, -.7, -.7), him.R['root'] @ (.3, .7, -.6), (.2, 0, -1))            # in the grass behind him
    light = spot(s, 512, 933, 2.)
    s.add(*holding.lantern(light, np.eye(3)[:, [1, 0, 2]]))
    g.grip(him, 'R', g.Rod(light + (1, 0, -.5), light - (1, 0, -.5), .045), light, (-.2, .85, .4), wish=(.9, -1, -.2))
    R, size = her.R['root'], .8
    soup = her.at['root'] + R @ np.array([.25, 1.05, 3.6])
    s.add(*furniture.bowl(soup, size))
    rod = g.Rod(soup + (0, 2, 0), soup, size * 1.02)
    for side, m in (('L', 1), ('R', -1)): g.grip(her, side, rod, soup + (0, .6 * size, 0), R @ (m, -.35, .25), wish=(.6, -1, -.1))
    lit(s, (.4, .8, -.2), (.7, .8, 1.1), (.75, .5, -.5), (1., 1.2, 2.), (.26, .29, .5), seen=True, lamps=[(light + (0, -1.1, .8), (2.6, 1.5, .65), 3.2)])


def turf(s, high, people, things, blades=9000, grown=(-4, 4, -6, 4), ground=(-7, 7, -9, 7)):
    """Ground with grass on it, where hands lie that are seen from near. No blade grows through them, nor through `things`, (place, radius) each.
    `grown`: from and to where there is grass, to the right and to us; `ground`: the same of what it grows on."""
    rng = np.random.default_rng(5)
    left, right, far, near_ = ground
    s.add(props.box(((left + right) / 2, high - .3, (far + near_) / 2), np.eye(3), (right - left, .6, near_ - far), '#2c5a48', grain=20, soft=.02))
    x = np.c_[rng.uniform(*grown[:2], blades), np.full(blades, high), rng.uniform(*grown[2:], blades)]
    skin = np.concatenate([np.zeros((0, 3)), *(w.v[np.unique(g.h.SKIN)] for w in people)])
    skin = skin[skin[:, 1] < high + .75]
    x = x[g.cKDTree(skin[:, ::2]).query(x[:, ::2])[0] > .09]
    for at, radius in things: x = x[np.linalg.norm((x - at)[:, ::2], axis=1) > radius]
    n, t = len(x), np.linspace(0, 1, 6)[None, :, None]
    long, a, lean = rng.uniform(.25, .75, (n, 1, 1)), rng.uniform(0, 2 * np.pi, n), rng.uniform(.2, .75, (n, 1, 1))
    way, across = (np.stack([np.cos(a + k), 0 * a, np.sin(a + k)], 1)[:, None] for k in (0, np.pi / 2))
    spine = x[:, None] + long * (t * (0, 1, 0) + lean * t ** 2 * way)
    v = np.stack([spine - across * .035 * (1.02 - t), spine + across * .035 * (1.02 - t)], 2).reshape(-1, 3)
    f = (np.arange(n)[:, None, None] * 12 + np.arange(5)[None, :, None] * 2 + np.array([0, 1, 3, 2])).reshape(-1, 4)
    tone = np.array([p.linear(c) for c in ('#3e7a58', '#5a9664', '#2f6450', '#7ab06e')])[rng.integers(0, 4, n)][:, None] * (.35 + .75 * t)
    blade = p.Mesh(v, f, np.repeat(tone, 2, 1).reshape(-1, 3), p.CLOTH, 'props')
    blade._n = np.tile(np.array([0, 1., 0]), (len(v), 1))
    s.add(blade)


@scene('lamp/hands')
def in_the_grass(s):
    """A hand lies in the grass next to another one, quite by accident."""
    him = s.person('rowan', (-3.7, 0, -4.1), 22)
    her = s.heroine((3.7, 0, -4.1), -22)
    for who in (him, her): who.spine(bow=22)
    at = np.array([0, 1.4, 0.])
    s.view(at=at, scale=300, place=(810, 960), rise=52)
    for who, side, x, toward, curl in ((him, 'L', -.5, .4, 1.), (her, 'R', .44, -.5, 1.2)):
        lies(who, side, at + (x, .1, .12 if who is her else 0), (toward, -.03, 1), (0, 1, .03), (.8, -1, -.2), curl)
        g.relaxed(who, side, curl, -1, thumb=(-8, 4, 6, 14))
    rests(him, 'R')
    rests(her, 'L')
    light, soup = at + (-.1, -.25, -1.9), at + (1.2, -.25, 1.25)                 # the grass gives way a little under them, and hands lie on it
    turf(s, light[1], (him, her), [(light, .42), (soup, .62)])
    s.add(*holding.lantern(light + (0, 1.62, 0), np.eye(3)[:, [0, 2, 1]]), *furniture.bowl(soup, .52))
    lit(s, (-.3, .9, .3), (.7, .8, 1.1), (.75, .5, -.5), (1., 1.2, 2.), (.26, .29, .5), seen=True, lamps=[(light + (0, 1., .5), (3.6, 2.1, .9), 3.)])


@scene('lead/lead')
def lead(s):
    """Out from under the tree, into the middle of the grass: he goes ahead, and looks round at her."""
    him = s.person('rowan', (2.9, 0, .5), 40, 'sad')
    her = s.heroine((-3., 0, -.5), 52, 'sad')
    her.hangs = 1
    for who, long in ((him, 1.), (her, .75)):
        R = who.R['root']
        for side, z, sole in (('L', 2.5, (0, 1, -.2)), ('R', -2.7, (0, .8, .6))): g.leg(who, side, who.at['upperleg01.' + side] + R @ np.array([0, -7.3, z * long]), R @ (0, .1, 1), R @ (0, .1 if z > 0 else -.6, 1), R @ sole)
    him.spine(bow=9, lean=5, twist=-22)
    her.spine(bow=9, lean=4, twist=6)
    regards(him, her, 22, nod=4)
    regards(her, him, -14)
    at = (him.at['upperarm01.R'] + her.at['upperarm01.L']) / 2 + (0, -3.9, .5)
    takes(him, 'R', her, 'L', at, (.8, -.55, .1), (-.3, .25, .95))
    f = unit((.8, -.55, .1))
    g.grip(him, 'R', g.Rod(at + f, at - f, .26), at, (-.3, .25, .95), (.5, -1, -.3))
    rests(him, 'L')
    rests(her, 'R')
    near(s, 95, 450, x=785)
    by_moon(s)
    wind(s, (-1., .25, -.2))


def glass_apple(at, F, size=.48):
    """One with a light in it, like a lamp that is seen through a wall."""
    outline = make_interp_spline(range(9), [(.02, .6), (.2, .74), (.5, .82), (.82, .62), (1, .1), (.93, -.4), (.66, -.82), (.3, -.94), (.02, -.8)])(np.linspace(0, 8, 60))
    glow = np.exp(-((outline[:, 1] + .12) / .5) ** 2)[:, None] * np.clip(outline[:, :1], 0, 1)
    tone = p.linear('#58c4ae') * (1 - glow) + p.linear('#f6e29a') * glow
    stem = props.tube([at + F @ np.array(q) * size / .48 for q in ((0, .28, 0), (.02, .45, 0), (.09, .6, 0))], .03, '#e8fff4', p.WET)
    return [props.lathe(outline * size, (at, F), np.repeat(tone, 64, 0), p.WET, shine=.8, gloss=60), stem]


@scene('valley/bite')
def bite(s):
    her = s.heroine((0, 0, 0), 34, 'surprised', mouth=.7)
    her.hangs = 1
    g.look(her, 44, -8, -5)
    near(s, 222, 800, x=660)
    F = her.R['head']
    apple = her.v[g.MOUTH] + F @ np.array([0, -.1, .4])
    s.add(*glass_apple(apple, F @ turn((0, 0, 1), 12)))
    round_thing(her, 'R', apple, .46, (.35, .85, -.1), (.55, -.3, .8))
    rests(her, 'L')
    lit(s, (-.5, .6, .5), (.4, .5, .82), (.75, .4, -.5), (1.3, 2., 2.), (.3, .34, .6), seen=True, lamps=[(apple + F @ np.array([.1, .1, .7]), (1.7, 2.3, 1.5), 2.2)])
    wind(s, (-1., .5, -.3))


@scene('shore/shore')
def shore(s):
    """The coat has been two men's already. It's big enough. He's asked first, so quietly that only she could hear it."""
    him, her = pair(s, 'rowan', 'her', feeling='happy', lids=1., turned=(80, -78))
    g.faces(him, her, down=12, tilt=8, seen=34, place=g.FOREHEAD, gap=.05)
    g.touch(her, 'L', him, 'waist.R')
    g.touch(him, 'R', her, 'waist.L')
    near(s, 212, 620, turn=-8)
    lit(s, (.5, .5, .7), (1.15, .88, .62), (-.75, .4, -.5), (1.9, 1.4, .9), (.5, .5, .64), seen=True)
    s.add(props.wrap([him, her], max(him.at['neck01'][1], her.at['neck01'][1]) - .5, color='#59695a', room=1.05, shut=.15, held=-.5, folds=1.3))
    wind(s, (.9, .3, -.3))


@scene('sewing/fitting')
def fitting(s):
    """Seen from above, as from the stool: somebody who kneels at a hem looks up at people all day."""
    her = s.heroine((1.3, 0, 0), -30)
    sable = s.person('sable', (-1.9, -2.2, .1), 56, 'happy')
    kneels(sable, 3.2)
    her.spine(bow=10, lean=-4)
    g.look(her, -34, 4, 6)
    g.look(sable, 40, -36, -6)
    hem = her.at['lowerleg01.R'] + (-.6, 1.7, 1.1)
    holds(sable, 'R', hem + (.1, 0, .5), (.9, .2, -.1), (-.2, .3, .9))
    holds(sable, 'L', hem + (0, .1, -.5), (.9, .3, .1), (-.2, .8, -.3))
    rests(her, 'L')
    g.touch(her, 'R', her, 'heart')
    for k in (-1, 0, 1):                                                       # pins in her mouth
        lips = sable.v[g.MOUTH] + sable.R['head'] @ np.array([.1 * k, -.02, -.02])
        end = lips + sable.R['head'] @ np.array([.12 * k, -.04, .42])
        s.add(props.tube([lips, end], .014, '#dcd8ea', p.METAL), props.tube([end, end + (end - lips) * .12], .045, ('#f2c04a', '#7ad0c8', '#f08a9a')[k], p.WET))
    s.view(at=(0, 3.6, .8), scale=152, place=(800, 735), distance=20, rise=32)
    lit(s, (-.6, .55, .55), (1.45, 1.02, .7), (.75, .4, -.5), (.8, .8, 1.5), (.36, .3, .46), seen=True)


@scene('sewing/cake')
def cake(s):
    """The crown, as a tin: black outside, and gold inside."""
    him = s.person('rowan', (-2.05, 0, -.2), 40, 'happy', mouth=.3)
    her = s.heroine((2.05, 0, 0), -42, 'happy')
    him.spine(bow=12)
    her.spine(bow=10)
    g.look(him, 52, 14, 4)
    g.look(her, -46, 8, 6)
    near(s, 188, 500, rise=10)
    s.add(*props.table(3.1, 5.2, 1.5, '#b97a4a'))
    at = np.array([0, 3.12, 2.8])
    s.add(*furniture.crown(at, np.eye(3), '#453440', 1.05, 8, '#f2b03c', p.METAL, shine=.5))
    rng = np.random.default_rng(4)
    dome = np.linspace(0, np.pi / 2, 30)
    bumpy = lambda x, t: x * (1 + .05 * np.cos(dome[:, None]) * np.sin(3 * t + 1) * np.sin(5 * t))[..., None]
    s.add(props.lathe(np.c_[np.cos(dome) * 1.1 + .002, .55 + np.sin(dome) * .95], (at, np.eye(3)), '#e0a052', shape=bumpy, grain=9, sheen=.2))
    for who, side, place, m in ((him, 'R', him.v[g.MOUTH] + (-.45, -.75, .75), 1), (her, 'R', her.v[g.MOUTH] + (-.35, -.65, .6), -1)):
        s.add(*props.loaf(place + (.08 * m, .22, .05), (-m * .3, 1, .2), .3, '#c98a45', '#ffe9b5'))
        holds(who, side, place, (.6 * m, .55, -.1), (-.4 * m, .1, .9), loose=.2)
    rests(him, 'L')
    rests(her, 'L')
    lit(s, (.1, -.1, .9), (1.1, .76, .5), (-.6, .5, -.6), (2.6, 1.3, .5), (.4, .3, .34), seen=True, lamps=[(at + (0, 1.9, .6), (1.5, .9, .36), 2.2)])


@scene('sewing/buns')
def buns(s):
    """She has never eaten in public."""
    sable = s.person('sable', (-1.6, 0, 0), 14, 'happy', lids=1., mouth=.35)
    her = s.heroine((1.55, 0, .2), -22, 'happy')
    g.look(sable, 18, 0, 5)
    g.look(her, -50, 4, -6)
    near(s, 190, 520)
    def bun(who, side, at, across, up):
        """In a hand that takes it from below; `up` is one of its points."""
        F = np.stack([across, np.cross(across, up), -up], 1)
        thing = star(at, F, .95)
        s.add(*thing)
        q = (thing[0].v - at) @ F
        r = np.maximum(1, np.hypot(q[:, 0], q[:, 2]) / .74)[:, None]
        out = F @ unit((.6 if side == 'L' else -.6, 0, .8))
        closes(who, side, g.Solid(p.Mesh(at + q / np.c_[r, r * 0 + 1, r] @ F.T, thing[0].f)), at + out * .74, F[:, 1] * 1.2 - out, F[:, 1] * .9 + out, (.5, -1, .2), gap=-.03, most=(62, 50, 25))
    H = sable.R['head']
    up = H @ unit((0, .82, -.57))
    bun(sable, 'R', sable.v[g.MOUTH] - up * .8, H[:, 0], up)
    bun(her, 'L', spot(s, 1080, 1110, 2.6), unit((1, .1, -.3)), unit((.1, .85, -.5)))
    rests(sable, 'L')
    rests(her, 'R')
    lit(s, (-.5, .6, .55), (1.4, 1.1, .82), (.7, .5, -.5), (1.1, .8, 1.9), (.42, .36, .54), seen=True)


@scene('urn/urn')
def urn(s):
    """In front of two hundred people she puts her arm in as far as the elbow, and looks as if she had dropped something."""
    her = s.heroine((-1.5, 0, 0), 34)
    him = s.person('idris_guard', (2.2, 0, -1.1), -34)
    her.spine(bow=15, lean=9)
    g.look(her, 58, 2, 4)
    g.look(him, -46, 10, -3)
    near(s, 172, 430, x=850, rise=8)
    mouth = her.at['upperarm01.R'] + her.R['root'] @ np.array([.12, -1.5, 2.2])
    s.add(*furniture.urn(mouth))
    g.arm(her, 'R', mouth + (.15, -2.2, .1), (0, -1, 0), (.4, .2, .9), (.2, .6, 1), ease=False)
    g.relaxed(her, 'R')
    ear, way = mouth + (1.6, -.5, 0), np.array([1, -.25, 0])
    g.grip(her, 'L', g.Rod(ear - way, ear + way, .15), ear, (.25, 1, .1), wish=(.8, -1, -.3))
    rests(him, 'R')
    pike = spot(s, 1225, 1050, .8)
    g.grip(him, 'L', g.Rod(pike + (0, 2, 0), pike - (0, 2, 0), .06), pike, (.3, 0, 1))
    s.add(props.tube([pike - (0, 8, 0), pike, pike + (0, 4.6, 0)], .11, '#7a4a44', p.WET, shine=.3),
          props.lathe([(.02, 6.3), (.12, 6), (.27, 5.3), (.12, 4.7), (.17, 4.6), (.17, 4.4), (.02, 4.4)], (pike, np.eye(3)), '#b9b6d8', p.METAL, shape=lambda x, t: x * (1, 1, .3)))
    lit(s, (-.55, .6, .55), (1.4, 1.12, .86), (.75, .45, -.5), (1.1, .9, 2.), (.4, .36, .56), seen=True)


@scene('sewing/steps')
def steps(s):
    """Somebody's shoulder is silk, and somebody's is corduroy."""
    him = s.person('rowan', (-3.35, 0, -.7), 2, 'happy')
    her = s.heroine((.1, 0, 1.1), 0, 'happy', lids=1.)
    sable = s.person('sable', (3.5, 0, -2.4), -4, 'happy', lids=1.)
    for who, high in ((him, 4.9), (her, 3.8), (sable, 4.1)): sits(who, high)
    her.spine(lean=-12)
    sable.spine(lean=-9)
    him.spine(lean=4)
    g.look(her, -8, 10, -34)
    g.look(him, 14, 16, 16)
    g.look(sable, -14, 12, -22)
    lap = him.at['upperarm01.L'] + (.1, .75, .5) - her.v[g.vertex('cheek.R')]           # her head lies on his shoulder
    her.move = her.move + lap * (1, 0, 1)
    him.move = him.move - lap * (0, 1, 0)
    him.bend(), her.bend()
    knee = lambda who, side, x=.1, y=1.15, z=2.3: who.at['upperleg01.' + side] + who.R['root'] @ np.array([x * (1 if side == 'L' else -1), y, z])
    g.touch(him, 'L', her, 'shoulderblade.L')
    lies(him, 'R', knee(him, 'R'), (.3, -.7, .7), (0, .7, .7), curl=1.5)
    lies(her, 'R', knee(her, 'R', -.75, 1.3, 1.9), (.9, -.35, .3), (0, .6, .8), curl=1.5)
    lies(her, 'L', knee(her, 'L', 0), (-.5, -.5, .6), (0, .7, .7), curl=1.5)
    lies(sable, 'R', knee(sable, 'R', -1.), (.8, -.4, .5), (0, .7, .7), curl=1.5)
    lies(sable, 'L', knee(sable, 'L'), (-.4, -.7, .7), (0, .7, .7), curl=1.5)
    near(s, 130, 510, x=820)
    lit(s, (-.1, .65, .75), (1.5, 1.12, .8), (.7, .5, -.5), (1.1, .8, 1.9), (.4, .34, .5), seen=True)
    for who, color in ((him, '#3a2a30'), (sable, '#3a0f20')): shoes(s, who, color)
