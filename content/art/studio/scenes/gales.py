"""The talks of "Mooring Lights" while the gale blows: at a kitchen table, on the tower's stairs, over a counter."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, holding, people, props, stances
import tailor as t
from scenes.branches import warm
from scenes.crumbs import curve
from scenes.harbour import in_lap, meets, phones_on
from scenes.objects import cabbage as cabbage_of


def meet_eyes(a, b, aside=(0, 0), nod=(0, 0), tilt=(0, 0)):
    """Two look into each other's eyes. Their braids lie on their backs: on the breast one would swing out with a head that is turned far."""
    a.hangs = b.hangs = 0.
    regard_each_other(a, b, aside, tilt, nod)


def sits_at(who, ground, high=4.4):
    """On a chair of a height, whatever their size."""
    who.move = who.move + (0, ground - g.floor(who), 0)
    who.bend()
    return sits(who, high)


def table(s, x, z, top, wood='#9a5a34', below='#2a1822'):
    """From `x` to `x` and from `z` to `z`, and what is below it."""
    at, size = np.array([sum(x) / 2, top, sum(z) / 2]), (x[1] - x[0], z[1] - z[0])
    s.add(props.box(at - (0, .2, 0), np.eye(3), (size[0], .4, size[1]), wood, p.WET, soft=.1, shine=.25, gloss=24, grain=10),
          props.box(at - (0, 5.3, .2), np.eye(3), (size[0] - .8, 10, size[1] - .8), below, soft=.1))


FLAT = np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)                      # what lies there to be read by us


def kitchen_table(s, top, far, near_):
    """Of old planks, from the depth `far` to `near_`; it is wider than the picture."""
    s.add(furniture.tabletop(top, (-11, 11), (far, near_)), props.box((0, top - 5.6, (near_ + far) / 2), np.eye(3), (22, 10, near_ - far - .7), '#24151e', soft=.1))


def by_lamp(s, lamp, strong=1.):
    """A kitchen at night: a lamp over the table, and the window behind them."""
    lit(s, (-.3, .8, .6), (.62, .5, .5), (.8, .45, -.5), (.5, .6, 1.2), air=(.36, .3, .42), lamps=[(lamp, tuple(np.array((2.5, 1.55, .78)) * strong), 4.)], seen=True)


def lifted(book, F, size=(1.36, 1.89)):
    """A page that comes away from the one below it: it stands up from the book's middle."""
    n = 40
    a = np.radians(np.interp(np.linspace(0, 1, n), (0, .25, 1), (20, 62, 34)))
    x, z = np.r_[0, np.cumsum(np.cos(a[1:]))] * size[0] / n, np.r_[0, np.cumsum(np.sin(a[1:]))] * size[0] / n
    v = np.array([(-x[i], y, .34 + z[i]) for i in range(n) for y in np.linspace(-.5, .5, n) * size[1]]) @ F.T + book
    uv = np.array([(1 - i / (n - 1), .5 - y) for i in range(n) for y in np.linspace(-.5, .5, n)]) * .996 + .002
    page = p.Mesh(v, props.grid(n, n, False), '#ffffff', p.CLOTH, 'props', uv=uv, texture=holding.picture(size, lambda pen, w, t: holding.handwriting(pen, w, t, seed=9), '#f4ead4'))
    return [page, p.Mesh(v - page.normals * .012, page.f[:, ::-1], page.color, p.CLOTH, 'props', uv=uv, texture=page.texture)]


def across(s, feeling, hers='', mug=True):
    """They sit opposite each other at the end of a table. The diary lies before him, and he reads with his finger; for her it is upside down. Gives her, too, and the diary with its axes."""
    him = s.person('ansel_jacket', (-3.5, 0, -.3), 52, feeling)
    her = s.heroine((3.5, 0, -.6), -50, hers or feeling)
    ground = g.floor(him)
    for who, bow in ((him, 13), (her, 17)):
        sits_at(who, ground)
        who.spine(bow=bow)
    her.hangs = 0.
    top = ground + 7.3
    table(s, (-2.35, 2.35), (-2.6, 4.2), top, '#8e5632')
    book, F = np.array([-.75, top + .15, 1.5]), turn((0, 1, 0), 236) @ FLAT
    s.add(*holding.book(book, F, (2.9, 2.), '#2a2430', '#14101a', .3, 8))
    if mug: s.add(*holding.mug(np.array([1.2, top + .49, 3.2]), np.eye(3)))
    near(s, 134, 470, him, her, rise=15)
    g.look(him, 36, 12, 5)
    him.gaze, him.looks_up, him.minds = (12, -22), True, book
    points(him, 'R', book + F @ np.array([.7, .1, .2]), (.85, -.45, .25), (-.3, .9, .3))
    in_lap(him, 'L')
    by_lamp(s, book + (.6, 7., 1.4))
    return him, her, book, F


@scene('cottage/week')
def monday(s):
    """One corner lifts, and a whole page comes away. His whole face is nine years old, and she looks at nothing else."""
    him, her, book, F = across(s, 'happy')
    s.add(*lifted(book, F))
    regards(her, him, 16, 3, -4)
    in_lap(her, 'L', 'R')


@scene('cottage/ships')
def ships(s):
    """Something in the room gets colder, and she has both hands round her mug. He turns the page, and looks up at her: first he was a surveyor."""
    him, her, book, F = across(s, 'happy', 'neutral', mug=False)
    him.spine(bow=-7, lean=-3)
    her.spine(bow=4)
    meet_eyes(him, her, (-18, 20), (0, 0), (4, -4))
    near(s, 138, 480, him, her, x=815, turn=-6, rise=14)
    page, back = lifted(book, F)
    s.add(page, back)
    corner = page.v.reshape(40, 40, 3)[-2, 20]
    holds(him, 'R', corner, (.8, -.3, .3), (-.2, .9, .2), (.6, -1, -.1))
    warm(s, her, -.2, book[1] + .37 - her.at['root'][1], 3.9)


@scene('cottage/friday')
def friday(s):
    """Eleven minutes. Did not lift the boards. She has a hand on the page, and would rather shut it."""
    _, her, book, F = across(s, 'sad')
    regards(her, book, 16, 3, -8)
    lies(her, 'R', book + F @ np.array([-.35, .72, .36]), (-1, 0, -.1), wish=(.7, -1, -.1), curl=.8, firm=True)
    in_lap(her, 'L')


def on_stairs(s, feeling='shy', hers='surprised'):
    """He on sixty-one, and she on sixty-three. Sixty-two is full of matches, receipts, and his hat."""
    seat, rise, turned = 3.4, .95, 13                                  # each step, in decimetres and in degrees round the tower
    him = s.person('ansel', (-1.95, 0, .9), 24, feeling)
    ground = g.floor(him)
    her = s.heroine((2.05, 2 * rise, -1.9), -16, hers)
    for who in (him, her): sits(who, seat, 92, 84)
    him.spine(bow=2, lean=3)
    her.spine(bow=24, lean=-5)
    meet_eyes(him, her, (-22, 18), (0, -2), (-6, 8))
    top, axis = ground + seat, np.array([9.5, 0, him.at['root'][2] + 1.4])
    for i in range(-2, 12):
        F = turn((0, 1, 0), -i * turned)
        s.add(props.box(axis + F @ np.array([-10, top + rise * i - 4, -4]), F, (20, 8, 8), '#8c7fa0', p.WET, soft=.12, shine=.15, gloss=12))
    s.add(furniture.tower(axis + (0, ground, 0), 19, -14, 60))
    at = np.array([.1, top + rise, -1.6])
    s.add(*props.hat(at + (.05, .1, .2), (0, 1, 0), (.8, 0, .6)))
    for x, z, way in ((-1.5, .5, 20), (-.7, 1., -25), (1.5, .8, 15), (.5, 1.05, 50)): s.add(*holding.ticket(at + (x, .03, z), turn((0, 1, 0), way) @ FLAT))
    s.add(props.box(at + (1.15, .16, .75), turn((0, 1, 0), 30), (.75, .22, .5), '#c8452f', soft=.03), *(props.tube([at + (x, .1, 1.05), at + (x + .5, .1, .95 + x * .1)], .035, '#e8c48a') for x in (.35, .6)))
    return him, her, at


@scene('stairs/sixty')
def sixty(s):
    """He strikes the match, and counts the rest."""
    him, her, at = on_stairs(s, 'sad', 'neutral')
    flame = np.array([.3, him.at['neck01'][1] + .75, 3.1])
    match(s, him, 'L', flame, (.45, .7, .35), (.4, .2, -1), (.8, -1, -.1))
    slip, size, n = flame + (-1.35, -2.5, -.1), (1.5, .72, .02), unit((.12, .72, .66))
    right = unit(np.cross((0, 1, 0), n))
    F = np.stack([right, np.cross(n, right), n], 1) @ turn((0, 0, 1), 8)
    s.add(*holding.ticket(slip, F, size[:2]))
    holding.holds(him, 'R', slip, F * (-1, 1, -1), size)
    folds_hands(her, part=.74, high=.8)
    near(s, 158, 470, him, her, rise=9)
    by_match(s, flame)


def match(s, who, side, flame, fingers, back, wish):
    """It burns above thumb and forefinger."""
    holds(who, side, flame - (0, 1.05, 0), fingers, back, wish)
    s.add(props.tube([flame - (0, 1.16, 0), flame - (0, .25, 0)], .05, '#e8c48a'))


def by_match(s, flame): lit(s, (0, .5, .8), (.2, .18, .3), (-.6, .5, -.6), (.4, .4, .8), air=(.17, .15, .28), lamps=[(flame + (0, .5, .3), (3.6, 2.2, 1.), 3.2)], seen=True)


def columns_of(at, F, size):
    """A list that was ruled by hand: who she might be, whether her age fits, and her ears."""
    def draw(pen, w, tall):
        for x in (.08, .46, .68): holding.handwriting(pen, w, tall, .05, .97, 14, seed=int(x * 50), left=x, right=x + (.3 if x < .4 else .16), last=x + .1)
        for x in (.42, .64, .86): pen.line([(x * w, .03 * tall), (x * w, .97 * tall)], fill='#a8402f', width=int(w * .012))
        pen.line([(.04 * w, .115 * tall), (.96 * w, .115 * tall)], fill='#a8402f', width=int(w * .016))
    return holding.leaf(at, F, size, holding.picture(size, draw, '#f6ecd6'), .05)


@scene('stairs/columns')
def ears(s):
    """It has a column for ears. The match is hers this time."""
    him, her, at = on_stairs(s)
    flame = np.array([.35, her.at['neck01'][1] - 1.3, 2.3])
    match(s, her, 'R', flame, (-.45, .6, .5), (-.4, .2, -1), (.8, -1, -.1))
    in_lap(her, 'L')
    size = (1.7, 2.3)
    page, n = him.at['neck01'] + him.R['root'] @ np.array([.2, -1.8, 3.1]), unit((.42, .74, .52))
    F = np.stack([unit(np.cross((0, 1, 0), n)), np.cross(n, unit(np.cross((0, 1, 0), n))), n], 1) @ turn((0, 0, 1), -6)
    s.add(*columns_of(page, F, size))
    for side in 'RL': holding.holds(him, side, page, F * (-1, 1, -1), (*size, .04))                  # from behind it
    near(s, 158, 470, him, her, rise=9)
    by_match(s, flame)


def umbrella(tip, way, size=5.2, color='#3a4a72'):
    """Open, with eight ribs; `tip` is where its stick comes out, `way` where that points."""
    t = np.linspace(0, 1, 50)
    def ribs(x, a):
        k = np.abs(np.cos(a * 4)) ** .5
        r = np.hypot(x[..., 0], x[..., 2])
        x = x * np.stack([.94 + .06 * k, np.ones_like(k), .94 + .06 * k], -1)[None]
        x[..., 1] += (1 - k)[None] * .12 * r / size * 3
        return x
    G = frame(way, (1, 0, 0))[:, [1, 0, 2]]
    G[:, 2] = np.cross(G[:, 0], G[:, 1])
    out = props.lathe(np.c_[size * np.sin(t * 1.15) / np.sin(1.15) + .01, -size * .5 * (1 - np.cos(t * 1.15)) / (1 - np.cos(1.15)) ], (np.asarray(tip, float), G), color, sides=240, shape=ribs, shine=.3, gloss=20)
    inner = p.Mesh(out.v - out.normals * .03, out.f[:, ::-1], '#6c80b4', p.CLOTH, 'props')
    way, a = unit(way), np.linspace(0, np.pi, 24)[:, None]
    crook = tip - way * 9.9 + G[:, 0] * .38 * (1 - np.cos(a)) - way * .38 * np.sin(a)
    return [out, inner, props.tube([tip + way * .5, tip - way * 9.8], .07, '#c9a06a', p.WET, shine=.4), props.tube(np.concatenate([[tip - way * 9.6], crook, [crook[-1] + way * .2, crook[-1] + way * .22]]), np.r_[.07, np.full(25, .1), .02], '#8a5230', p.WET, shine=.4)]


@scene('lane/umbrella')
def thirty_one(s):
    """He writes it all down, and the time of day. She has begun to hold the umbrella for him."""
    him = s.person('ansel', (-2.5, 0, 0), 26, 'shy')
    her = s.heroine((2.5, 0, -.5), -40, 'shy')
    meet_eyes(him, her, (-18, 14), (6, 2), (4, -4))
    R = him.R['root']
    at = him.at['spine02'] + R @ np.array([.1, .1, 3.3])
    n, right = unit((0, .82, .57)), R @ np.array([-1., 0, 0])                             # we see what he writes
    n = unit(n - (n @ right) * right)
    F = np.stack([right, np.cross(n, right), n], 1)
    s.add(*holding.book(at, F, (2.3, 1.6)))
    lies(him, 'L', at + F @ np.array([-.75, .1, -.26]), F @ (.9, .5, 0), -n, (.6, -1, -.1), .2)
    tip = at + F @ np.array([.4, .1, .14])
    end = tip + unit(F @ np.array([.35, -.35, 1.]) + (-.2, .5, 0)) * 2.1
    holds(him, 'R', tip + (end - tip) * .36, R @ np.array([.5, -.2, .8]), R @ np.array([-.5, .8, .3]), (.4, -1, -.1))
    s.add(*props.pencil(tip, end))
    way = unit((-.06, 1, -.08))
    hand = np.array([.75, 4.3, 2.3])
    g.grip(her, 'L', g.Rod(hand + way, hand - way, .1), hand, (.6, 0, .8), wish=(.6, -1, 0))
    s.add(*umbrella(hand + way * 8.6, way))
    rests(her, 'R')
    near(s, 104, 680, him, her)
    lit(s, (-.4, .12, .9), (1., 1., 1.08), (.8, .4, -.5), (.9, 1., 1.2), air=(.52, .54, .66), seen=True)


def long_loaf(low, high, thick=.5, crust='#b9702f', flour='#ecc98c'):
    """A whole one, with cuts in its crust."""
    t = np.linspace(0, np.pi, 160)
    F, long = frame(high - low, (0, 0, 1))[:, [2, 0, 1]], np.linalg.norm(high - low)
    m = props.lathe(np.c_[np.sin(t) ** .45 * thick, -np.cos(t) * long / 2], ((low + high) / 2, F), crust, p.CLOTH, 140, grain=14, shine=.05, sheen=0)
    q = (m.v - (low + high) / 2) @ F
    slant = (q[:, 1] + q[:, 0] * .8) / .8
    cuts = np.exp(-((slant - np.round(slant)) / .11) ** 2) * np.clip(q[:, 2] / thick * 2 - .3, 0, 1) * (np.abs(q[:, 1]) < long * .42)
    m.v = m.v - F[:, 2] * (cuts * .05)[:, None]
    m.color = p.linear(crust) * (1 - cuts[:, None]) + p.linear(flour) * cuts[:, None]
    return [m]


@scene('weather/gutter')
def coal(s):
    """Side by side at a wall, with a loaf each; he has spread his bad news out a little."""
    him = s.person('corvin', (2.3, 0, 0), -22, 'sad')
    her = s.heroine((-2.4, 0, .2), 30, 'surprised')
    him.spine(bow=-3, lean=-4)
    her.spine(lean=3)
    meet_eyes(her, him, (-16, 18), (0, 0), (4, -6))
    for who, side, m in ((him, 'L', 1), (her, 'R', -1)):
        R = who.R['root']
        at, way = who.at['spine02'] + R @ np.array([m * .75, .25, 2.3]), unit(R @ np.array([m * .42, 1, -.1]))
        s.add(*long_loaf(at - way * 1.9, at + way * 2.5))
        g.grip(who, side, g.Rod(at + way, at - way, .5), at, R @ np.array([m * .5, -.3, .9]), (.9, -1, .1))
        rests(who, 'RL'[side == 'R'])
    near(s, 122, 560, him, her)
    lit(s, (-.1, .6, .7), (.9, .74, .62), (-.8, .4, -.5), (.5, .6, 1.3), air=(.36, .34, .56), seen=True)


@scene('cottage/moves')
def draughtsmen(s):
    """They play as they talk: she too fast, and he slowly."""
    him = s.person('elias', (3.9, 0, -.3), -62, 'happy')
    her = s.heroine((-3.9, 0, -.3), 62, 'shy')
    ground = g.floor(him)
    for who in (him, her): sits_at(who, ground)
    him.spine(bow=14)
    her.spine(bow=8)
    top = ground + 7.1
    table(s, (-2.3, 2.3), (-1.6, 3.6), top)
    board, on, man = furniture.draughts((0, top + .02, 1.), dark=((1, 1), (3, 1), (6, 0), (5, 3), (7, 5)), light=((0, 6), (2, 6), (5, 7)))
    s.add(*board)
    meet_eyes(her, him, (-22, 12), (2, 6), (4, -6))
    s.add(man(on(2, 4), '#f3e8d6'))
    moves(her, 'R', on(2, 4) + (-.1, .2, 0), (.85, -.5, .1), (.35, .8, .45), (.4, -1, -.2))
    lies(him, 'L', (1.95, top + .05, 2.9), (-1, 0, .15), curl=1.6, firm=True)
    for who, side, m in ((him, 'R', 1), (her, 'L', -1)):
        F = furniture.ahead(-62 * m)
        s.add(*furniture.chair((4.1 * m, ground, -.4), F, '#8a5a3a'))
        lies(who, side, (4.1 * m, ground, -.4) + F @ np.array([1.6, 7.15, 2.6 * m]), F[:, 0], curl=1.5, firm=True)          # on the chair's arm
    near(s, 104, 540, him, her, rise=10)
    by_lamp(s, np.array([0, top + 7, 3.]))


def at_counter(s, mira_feeling='neutral', ansel_feeling='shy'):
    """The three of them round a corner of it: Mira behind it, Ansel on the right, and on the left the heroine, who could say something. Gives them, and how high it is."""
    her, mira, ansel = s.heroine((-3.75, 0, -.2), 40, 'neutral'), s.person('mira', (-.3, 0, -1.7), 22, mira_feeling), s.person('ansel', (3.85, 0, -.4), -40, ansel_feeling)
    top = 1.3
    ansel.move = ansel.move + (0, eyes(mira)[1] + .75 - eyes(ansel)[1], 0)
    ansel.bend()
    her.spine(bow=7, lean=2)
    mira.spine(bow=8, lean=2)
    ansel.spine(bow=5, lean=1)
    her.hangs = 0.
    meet_eyes(mira, ansel, (-14, 34), (0, 2), (6, -5))
    regards(her, mira, -16, tilt=-5)
    s.add(*props.table(top, 5.2, -1.2, '#b8743c', 24))
    near(s, 114, 470, her, mira, ansel, rise=7)
    for side, x, z in (('R', -3.5, 2.6), ('L', -2.1, 2.4)): lies(her, side, np.array([x, top + .05, z]), (.8 if side == 'R' else -.2, 0, .6), curl=1.2, firm=True)
    for side, x, z in (('R', -.95, .5), ('L', .35, .5)): lies(mira, side, np.array([x, top + .05, z]), (.5 if side == 'R' else -.5, 0, .7), curl=1.2, firm=True)
    lit(s, (-.6, .5, .6), (1.4, 1.05, .72), (.8, .4, -.5), (1.1, .8, .6), air=(.44, .36, .42), seen=True)
    return her, mira, ansel, top


def with_bow(at, F, size, paper='#d9b98a', silk='#b8394a'):
    """A parcel that somebody in a shop has wrapped: a ribbon goes round it both ways, and its bow stands on top. `at` is its middle."""
    x, y, z = np.array(size) / 2 + .03
    q = lambda *v: np.asarray(at, float) + F @ np.array(v, float)
    look = dict(wide=.17, thick=.03, sheen=.5)
    out = [props.box(at, F, size, paper, soft=.08, grain=24), furniture.band([q(0, a, b) for a, b in corners(y, z)], F[:, 0], color=silk, **look), furniture.band([q(b, a, 0) for a, b in corners(y, x)], F[:, 2], color=silk, **look)]
    for m in (-1, 1):
        out += [furniture.band(curve([q(m * a, y + b, c) for a, b, c in ((0, .1, 0), (.4, .42, .05), (.82, .48, .08), (.95, .26, .1), (.6, .12, .08), (0, .1, 0))], 50), F @ np.array([.1 * m, .1, 1]), color=silk, **{**look, 'wide': .2}),
                furniture.band(curve([q(m * a, y + b, c) for a, b, c in ((0, .1, .05), (.3, .14, .3), (.55, .05, .6), (.7, .06, .85))], 30), F @ np.array([1, 0, -.7 * m]), color=silk, **{**look, 'wide': .13})]
    return [*out, props.box(q(0, y + .14, .03), F, (.3, .24, .32), silk, soft=.1, sheen=.5)]


def corners(y, z):
    """Once round a box, with many points on the way, as the ribbon has it."""
    ends = [(-y, 0), (-y, z), (y, z), (y, -z), (-y, -z), (-y, 0)]
    return [(a + (c - a) * k, b + (d - b) * k) for (a, b), (c, d) in zip(ends, ends[1:]) for k in np.linspace(0, 1, 14, endpoint=False)] + [ends[-1]]


@scene('cafe/brother')
def brother(s):
    """He has put on a tie, and holds a parcel with a bow. And ears like these."""
    _, _, ansel, top = at_counter(s)
    F, size = furniture.ahead(-44 + 90), (1.9, 1.35, 1.9)
    box = np.array([1.75, top + size[1] / 2, 2.5])
    s.add(*with_bow(box, F, size))
    R, held = ansel.R['root'], g.Solid(props.box(box, F, size, '#ffffff', soft=.08))
    for side, m in (('R', -1), ('L', 1)): closes(ansel, side, held, box + R @ np.array([m * .97, .1, -.2]), R @ np.array([-.1 * m, -.1, 1]), R @ np.array([m, .25, 0]), (.7, -1, 0))


def dungarees(o):
    """Red ones, for somebody very small."""
    red = '#c8404a'
    t.trousers(o, red, wide=.24)
    F = o.on(o.wear(t.jumper(neck=.25, low=-.02, color='#f4ece0', steps=40)), 'front')
    o.add(t.patch(F, [(-1.15, -1.3, 'c'), (1.15, -1.3, 'c'), (.8, 1.9, 'c'), (-.8, 1.9, 'c')], lift=.08, color=red))
    for m in (-1, 1): o.add(t.patch(F, [(m * x, y, 'c') for x, y in ((.42, 1.7), (.7, 1.7), (1., 4.3), (.72, 4.3))][::m], lift=.1, color=red))


@scene('cafe/father')
def father(s):
    """A photograph: a man with a great many teeth, who holds a very small girl by the straps, like a bag."""
    import crowds
    crowds.folk('samir', 'idris', 'brown', ('#1e1416', 'tousled'), crowds.jumper('#d8a444', '#3d4a6a'), None, None, age=34, weight=.62)
    crowds.folk('small', 'mira', 'brown', ('#1e1416', 'curls'), dungarees, age=2, cup=0)
    costumes.OUTFITS.update({one: crowds.FOLK[one] for one in ('samir', 'small')})
    s.is_painting = True
    him = s.person('samir', (-1.5, 0, 0), 10, 'happy', mouth=1.)
    girl = s.person('small', (2.6, 0, .6), 0, 'happy', mouth=1.)
    him.spine(bow=-4, lean=-6)
    up, down = unit((.84, .5, .2)), np.array([.25, -1, .3])
    R = girl.local['root'] = np.stack([unit(np.cross(up, down)), up, unit(down - (down @ up) * up)], 1)
    for side in 'LR': girl.rotate('lowerleg01.' + side, (1, 0, 0), 20)
    girl.bend()
    fist = him.at['upperarm01.L'] + (1.3, -3.4, 2.3)
    girl.move = girl.move + fist + (.45, -1.6, 0) - girl.at['spine02']
    girl.bend()
    g.heads(girl, turn((0, 1, 0), 24) @ turn((0, 0, 1), -14))
    way = unit((.5, .15, .8))
    g.grip(him, 'L', g.Rod(fist + way, fist - way, .12), fist, (1, .2, -.4), (.7, -1, -.5))
    rests(him, 'R')
    for side, m in (('L', 1), ('R', -1)):
        shoulder, waist, hand = girl.v[g.vertex((.85 * m, 5.8, -.2))], girl.v[g.vertex((.6 * m, 2.4, -.9))], fist - way * m * .2
        s.add(props.tube(curve([waist, (waist + hand) / 2, hand, (hand + shoulder) / 2, shoulder], 60), .085, '#c8404a'))
        g.arm(girl, side, girl.at['upperarm01.' + side] + (1.1, .2 + .3 * m, -.9 * m), (.7, .3, -.7 * m), (0, 1, .2), (.4, -1, -.2))
        g.relaxed(girl, side, .8, 3)
    g.look(him, 12, -2, 6)
    s.view(at=(-.15, him.at['neck01'][1] - 2.4, 0), scale=108, place=(825, 690))
    lit(s, (-.5, .7, .6), (1.5, 1.35, 1.1), (.8, .4, -.5), (1., .95, .8), air=(.62, .62, .66), seen=True)


@scene('cafe/family')
def family(s):
    """What was he like? She's the first who is asked that."""
    _, _, ansel, top = at_counter(s)
    for side, x, z in (('R', 1.75, 2.4), ('L', 3.2, 2.7)): lies(ansel, side, np.array([x, top + .05, z]), (.2 if side == 'R' else -.8, 0, .6), curl=1.1, firm=True)


def teapot(at, F, color='#3f7f8c', rim='#f0dcb0'):
    """A big one, which stands at a place; its spout looks along F[:, 0]."""
    put = lambda x, y: np.asarray(at, float) + F @ np.array([x, y, 0.])
    look = dict(kind=p.WET, shine=.5, gloss=35)
    t = np.linspace(0, np.pi, 40)
    body = np.c_[.02 + np.sin(t) ** .7 * 1.12, 1.02 - np.cos(t) * 1.0]
    a = np.linspace(-1.25, 1.25, 30)
    return [props.lathe(body, (at, F), color, **look), props.lathe([(.62, 1.86), (.66, 1.93), (.6, 2.), (.3, 2.14), (.1, 2.18), (.09, 2.24), (.17, 2.33), (.12, 2.44), (.01, 2.46)], (at, F), rim, **look),
            props.tube(curve([put(*q) for q in ((.85, .7), (1.3, .85), (1.5, 1.3), (1.68, 1.78), (1.95, 1.95))], 40), np.linspace(.34, .13, 40), color, **look),
            props.tube([put(-1. - .78 * np.cos(b), 1.1 + .68 * np.sin(b)) for b in a], .13, color, **look)]


def heaped(at, seed=0):
    """A plate with more on it than anybody can eat."""
    from scenes.moonclub import plate
    rng, out = np.random.default_rng(seed), [plate(at, 1.55)]
    for k, (x, y, z) in enumerate(((-.62, .42, -.35), (.6, .42, -.38), (0, .42, .6), (0, 1.0, -.02))): out += holding.bun(np.asarray(at, float) + (x, y, z), furniture.ahead(rng.uniform(0, 360)))
    return out


@scene('cafe/pot')
def pot(s):
    """A pot, and a plate, and another plate, with her lips pressed together."""
    people.FEELINGS['mum'] = dict(mouth_compression=1., mouth_corner_puller=-.12, eyebrows_up=.5, eyebrows_inner_up=.45, eye_opened_up=.12, gaze=(6, 0))
    ansel = s.person('ansel', (-2., 0, -.9), 16, 'shy')
    mira = s.person('mira', (3.25, -1., -1.7), -40, 'mum')          # so tall that he'd be a boy beside her
    ground = g.floor(ansel)
    sits(ansel, 5.)
    top = ground + 7.3
    table(s, (-9, 6.5), (.4, 5.2), top, '#b8743c')
    ansel.spine(bow=6, lean=-4)
    mira.spine(bow=22)
    R = mira.R['root']
    down = mira.at['root'] * (1, 0, 1) + (0, top + 1.3, 0) + R @ np.array([0, 0, 3.5])
    s.add(*teapot((-3.15, top, 3.3), furniture.ahead(-18)), *heaped((.1, top, 3.6), 1))
    full = heaped(down, 2)
    s.add(*full)
    for side in 'LR': holding.holds(mira, side, down + (0, .27, 0), R @ np.stack([(-1., 0, 0), (0, 0, 1.), (0, 1., 0)], 1), (3.08, 1, .1), wish=(.7, -1, 0))
    lies(ansel, 'R', (-2.7, top, 1.5), (.75, 0, .6), firm=True)
    lies(ansel, 'L', (-1.1, top, 1.4), (-.8, 0, .5), firm=True)
    regards(ansel, down, -10, 4, -14)
    regards(mira, ansel, 14, 6, 4)
    near(s, 105, 440, ansel, mira, x=795, rise=9)
    lit(s, (-.6, .5, .6), (1.4, 1.05, .72), (.8, .4, -.5), (1.1, .8, .6), air=(.44, .36, .42), seen=True)


@scene('cafe/vinegar')
def vinegar(s):
    """It works. It's the worst thing he could have done."""
    people.FEELINGS['sour'] = dict(mouth_compression=.9, mouth_retraction=.2, eyebrows_down=.55, eyebrows_inner_up=.5, nose_compression=.7, squint=.05, cheeks=.06, gaze=(0, 0))
    mira = s.person('mira', (-1.5, 0, .3), 20, 'sour', lids=1.)
    ansel = s.person('ansel', (2.9, 0, -1.3), -38, 'shy')
    mira.spine(bow=-5, lean=-4)
    ansel.spine(bow=10)
    g.look(mira, 14, -8, -8)
    regards(ansel, mira, 12, 4, 4)
    F, R = mira.R['head'], mira.R['root']
    lip = mira.v[g.MOUTH] + F @ np.array([0, 0, .12])
    d = unit(F @ np.array([-.85, -.3, .6]))
    silver = dict(kind=p.METAL, shine=.9, gloss=40)
    t = np.linspace(0, 1, 30)[:, None]
    s.add(props.tube(lip + d * (.3 + 1.9 * t) - (0, .12, 0) * np.sin(np.pi * t), np.interp(t[:, 0], (0, .2, .8, .96, 1), (.05, .045, .06, .085, .002)), '#dcdce8', **silver),
          props.tube([lip + d * k for k in np.linspace(-.12, .42, 20)], .02 + .17 * np.sin(np.pi * np.linspace(.03, .97, 20)) ** .7, '#dcdce8', **silver))
    holds(mira, 'R', lip + d * 1.55 - (0, .1, 0), F @ np.array([.75, .5, .3]), F @ np.array([-.45, .3, .85]), (.7, -1, .1))
    at = mira.at['spine02'] + R @ np.array([.75, -.2, 3.])
    up = unit((.12, 1, 0))
    g.grip(mira, 'L', g.Rod(at + up, at - up, .5), at, R @ np.array([.35, 0, 1]), wish=(1, -.7, 0))
    B = frame(up, (0, 0, 1))[:, [2, 0, 1]]
    glass = [(.01, -1.6), (.48, -1.6), (.5, -1.5), (.5, .7), (.42, 1.05), (.2, 1.35), (.17, 1.9), (.22, 1.92), (.22, 2.05), (.01, 2.05)]
    s.add(props.lathe(glass, (at, B), '#5c3a1c', p.WET, shine=.6, gloss=45), *[props.lathe([(x - .01, low), (x, low + .02), (x, top - .02), (x - .01, top)], (at, B), tone) for x, low, top, tone in ((.515, -1.35, .6, '#f2e2bc'), (.522, .3, .42, '#a8303a'), (.522, -1.17, -1.05, '#a8303a'))])
    rests(ansel, 'L', 'R')
    near(s, 132, 500, mira, ansel)
    lit(s, (-.6, .5, .6), (1.4, 1.05, .72), (.8, .4, -.5), (1.1, .8, .6), air=(.44, .36, .42), seen=True)


def teaspoon(at, way, up=(0, 1, 0)):
    """It lies with its bowl at a place, and its handle goes on along `way`."""
    F = frame(way, up)                                                                 # along, up, across
    a, k = np.meshgrid(np.linspace(0, 2 * np.pi, 60, endpoint=False), np.linspace(.02, 1, 16))
    bowl = np.stack([.46 * k * np.cos(a) * (1 + .12 * np.cos(a)), .05 + .2 * (k ** 2 - 1) + .1, .31 * k * np.sin(a)], -1).reshape(-1, 3) @ F.T + at
    look = dict(kind=p.METAL, shine=.9, gloss=40)
    inside = p.Mesh(bowl, props.grid(16, 60), '#d4d6e2', layer='props', **look)
    if (inside.normals @ F[:, 1]).mean() < 0: inside.f = inside.f[:, ::-1]
    rim = [at + F @ np.array([.46 * np.cos(b) * (1 + .12 * np.cos(b)), .15, .31 * np.sin(b)]) for b in np.linspace(0, 2 * np.pi, 60)]
    x = np.linspace(.5, 3.1, 50)
    return [inside, props.tube(rim, .025, '#e6e8f2', sides=8, **look), props.tube([at + F @ np.array([c, .15 + .12 * np.sin((c - .5) * 1.2), 0]) for c in x], np.interp(x, (.5, .7, 2.3, 3., 3.1), (.09, .055, .08, .12, .004)), '#dcdee8', **look)]


@scene('cafe/parallel')
def parallel(s):
    """He has laid his pencil down next to the spoon. His hands lie as straight as they do."""
    ansel = s.person('ansel', (0, 0, -4.), 0, 'sad')
    top = g.floor(ansel) + 10.1
    ansel.spine(bow=18)
    wood = dict(kind=p.WET, soft=.04, shine=.25, gloss=20, grain=26)
    for k in range(12): s.add(props.box((0, top - .25, -6.75 + k * 1.25), np.eye(3), (22, .5, 1.23), ('#b8743c', '#a9683a', '#c07d44')[k * 2 % 3], **wood))
    away = np.array([0, 0, -1.])
    s.add(*teaspoon(np.array([-.62, top + .05, 2.2]), away), *props.pencil(np.array([.62, top + .05, 2.35]), np.array([.62, top + .05, -.9])))
    for side, m in (('L', 1), ('R', -1)): lies(ansel, side, (2.1 * m, top + .02, .9), (-.08 * m, 0, 1), curl=.7, firm=True)
    s.view(at=(0, top, .6), scale=205, place=(810, 740), rise=58)
    lit(s, (-.6, .5, .6), (1.15, .9, .66), (.8, .4, -.5), (1.1, .8, .6), air=(.44, .36, .42), seen=True)


def on_step(s, feeling='sad', is_idle=True, left=-11.):
    """Tilda, on the tower's step, which begins at `left`; if she is idle, with nothing to peel."""
    tilda = s.person('tilda', (2.2, 0, 0), -30, feeling)
    ground = g.floor(tilda)
    sits(tilda, 4.)
    tilda.spine(bow=16)
    s.add(props.box((5.5 + left / 2, ground + 2, -.4), np.eye(3), (11 - left, 4, 5), '#a9a6b4', soft=.2, grain=14))
    lap = thigh(tilda, 'L', .75) / 2 + thigh(tilda, 'R', .75) / 2 + (0, 1.05, .2)
    if is_idle:
        lies(tilda, 'R', lap, (.9, 0, .4))
        lies(tilda, 'L', lap + (-.1, .3, .1), (-.9, 0, .4))
    return tilda, ground


def in_rain(s): lit(s, (-.55, .6, .6), (1.15, 1.2, 1.3), (.7, .4, -.5), (.8, .95, 1.2), air=(.46, .5, .64), seen=True)


@scene('step/found')
def found(s):
    """She crouches before her, and has a hand on hers. Tilda isn't eating anything."""
    tilda, ground = on_step(s, is_idle=False)
    her = s.heroine((-2.5, 0, 1.5), 66, 'sad')
    her.move = her.move + (0, ground - g.floor(her), 0)
    kneels(her, 3.2)
    her.spine(bow=10)
    tilda.spine(bow=8, lean=3)
    meet_eyes(tilda, her, (28, -16), (2, 0), (10, -4))
    folds_hands(tilda, .6, .62)
    g.touch(her, 'R', tilda, 'handback.R', (.9, 0, .1), wish=(.6, -1, .1), yaw=20)
    rests(her, 'L')
    near(s, 146, 500, tilda, her, rise=10)
    in_rain(s)


@scene('step/beside')
def beside(s):
    """There's a hollow in the step, and next to it there's another one. They sit there, shoulder to shoulder, until they're wet."""
    tilda, ground = on_step(s, is_idle=False)
    tilda.rotate('root', (0, 1, 0), 14)
    her = s.heroine((-2.8, 0, .1), 12, 'sad')
    her.move = her.move + (0, ground - g.floor(her), 0)
    sits(her, 4.)
    her.spine(bow=14, lean=7)
    tilda.spine(bow=6, lean=-5)
    tilda.hangs, her.hangs = 1, 0
    g.look(tilda, -14, 14, 4)
    tilda.gaze = (-6, -10)
    meets(her, tilda, 6, 4, 40)
    folds_hands(tilda, .6, .6)
    folds_hands(her, .6, .6)
    near(s, 126, 500, tilda, her, rise=6)
    in_rain(s)


@scene('flour/sacks')
def sacks(s):
    """There are two men out there. In her soup."""
    mira = s.person('mira', (-2.1, 0, 0), 50, 'happy')
    her = s.heroine((2.1, 0, -.2), -46, 'shy')
    mira.spine(bow=4)
    meet_eyes(mira, her, (-16, 16), (0, 4), (4, -6))
    joined(mira, 'R', her, 'L', (.1, mira.at['spine02'][1] + .5, 3.2), (.9, .3, 0), (-.9, .3, 0), (-.15, .2, 1), wish=(.7, -1, 0), its_wish=(.7, -1, 0))
    mira.fingers('R', each=[(8, 14, 8), (8, 14, 8), (10, 16, 10), (12, 18, 12)], thumb=(34, 24, 16, 4), spread=g._splay(0)).bend()
    rests(mira, 'L')
    rests(her, 'R')
    near(s, 124, 560, mira, her, turn=8)
    lit(s, (.1, .55, .8), (1.4, 1.08, .75), (.8, .5, -.5), (1., .8, .55), air=(.38, .31, .42), seen=True)


def stairwell(s, axis, radius=16., more=60):
    """The tower's wall round an `axis` on the ground, which goes on for `more` degrees on the left; below 0, on the right."""
    for turned in (0, more):
        m = furniture.tower((0, 0, 0), radius, -14, 40)
        m.v = m.v @ turn((0, 1, 0), turned).T + axis
        m._n = None
        way = np.degrees(np.arctan2(*(m.v - axis)[:, [0, 2]].T)) % 360
        if turned: m.f = m.f[(way[m.f] > 234.8).all(1) if more > 0 else (way[m.f] < 125.2).all(1)]          # the first one ends there
        s.add(m)


@scene('stairs/climb')
def climb(s):
    """They come up to us, round and round: she first, with the lantern, and he behind her. People mind it less on the stairs: they haven't got to look at each other."""
    her, ansel = s.heroine((-1.5, 0, 1.2), 14, 'sad'), s.person('ansel', (2.9, -1.9, -3.6), 2, 'sad')
    ground = g.floor(her)
    her.hangs = 0.
    her.spine(bow=8, lean=3, twist=6)
    ansel.spine(bow=9, lean=-3)
    stairwell(s, np.array([3.5, ground, 7.]))
    lamp = her.at['upperarm01.R'] + her.R['root'] @ np.array([.35, -1.5, 3.3])
    across = her.R['root'][:, 0]
    g.grip(her, 'R', g.Rod(lamp + across, lamp - across, .06), lamp, (-.2, .6, .8), wish=(.8, -1, -.1))
    s.add(*holding.lantern(lamp, frame(across, (0, 1, 0))[:, [1, 0, 2]]))
    rests(her, 'L')
    rests(ansel, 'L', 'R')
    g.look(her, 20, 2, 5)
    her.gaze = 6, 2
    g.look(ansel, -14, -3, -4)
    ansel.gaze = -6, 4
    near(s, 140, 500, her, ansel, x=868)
    light = lamp - (0, 1.1, 0)
    lit(s, (-.1, .35, .9), (.36, .32, .5), (-.6, .5, -.6), (.5, .45, .8), air=(.26, .23, .38), lamps=[(light + (0, .5, 1.2), (3., 1.9, .95), 7.)], seen=True)


@scene('stairs/wall')
def wall(s):
    """A few steps on. He has his hand on the wall. She knows a good sentence for this, and holds the lantern as if it were written there."""
    her, ansel = s.heroine((-2.15, 0, 1.), 4, 'sad'), s.person('ansel', (.9, -1.2, -2.3), -14, 'sad')
    ground = g.floor(her)
    her.hangs = 0.
    her.spine(bow=6, lean=-3, twist=-6)
    ansel.spine(bow=12, lean=-4)
    near(s, 150, 470, her, ansel, x=752)
    palm = np.array([2.8, ansel.at['upperarm01.L'][1] + .9, -1.2])
    out = unit((-.95, 0, .3))
    axis = palm + 16 * out
    stairwell(s, axis * (1, 0, 1) + (0, ground, 0), more=-40)
    lies(ansel, 'L', palm, (0, 1, 0), out, wish=(.5, -1, .1), curl=.3, firm=True)
    lamp = her.at['upperarm01.R'] + her.R['root'] @ np.array([.5, -1.55, 3.])
    across = her.R['root'] @ unit((.8, 0, -1))
    g.grip(her, 'R', g.Rod(lamp + across, lamp - across, .06), lamp, (-.7, .5, .5), wish=(.3, -1, -.3))
    s.add(*holding.lantern(lamp, frame(across, (0, 1, 0))[:, [1, 0, 2]]))
    rests(her, 'L')
    rests(ansel, 'R')
    g.look(her, -16, 10, -5)
    her.gaze = -4, -8
    regards(ansel, her, 10, -4)
    light = lamp - (0, 1.1, 0)
    lit(s, (-.1, .35, .9), (.36, .32, .5), (-.6, .5, -.6), (.5, .45, .8), air=(.26, .23, .38), lamps=[(light + (0, .5, 1.2), (3., 1.9, .95), 7.)], seen=True)


@scene('stairs/sister')
def sister(s):
    """In the dark the next sentence is quicker."""
    him, her, _ = on_stairs(s, 'sad', 'sad')
    for side, m in (('R', 1), ('L', -1)): lies(him, side, lap(him, side, .8, .24), him.R['root'] @ np.array([.45 * m, -.1, .9]), curl=2.)
    folds_hands(her, part=.74, high=.8)
    near(s, 158, 470, him, her, rise=9)
    lit(s, (.5, .65, .7), (.66, .74, 1.2), (-.8, .5, -.4), (.7, .5, .45), air=(.15, .14, .27), seen=True)


@scene('stairs/ears')
def used_to_her(s):
    """He'd got rather used to her. The one with the ears."""
    him, her, _ = on_stairs(s, 'sad', 'sad')
    him.move, her.move = him.move + (-.3, 0, .5), her.move + (.4, 0, -1.2)              # his arm is before her knees
    him.spine(bow=16, lean=2)
    her.spine(bow=4, lean=-3)
    regards(her, him, 14, 6)
    g.look(him, 16, 14, 5)
    him.gaze = 4, -12
    stances.joined(him, 'R', him.R['spine01'].T @ (lap(him, 'R', .8, .5) / 2 + lap(him, 'L', .8, .5) / 2 - (him.at['upperarm01.L'] + him.at['upperarm01.R']) / 2), -.1)
    takes_arm(her, 'R', him, 'L', .45, bone='upperarm01', wish=(.3, -1, .1))
    lies(her, 'L', lap(her, 'L', .7, .8), her.R['root'] @ np.array([-.45, -.1, .9]), curl=2.)
    near(s, 158, 530, him, her, rise=9)
    lit(s, (.5, .65, .7), (.66, .74, 1.2), (-.8, .5, -.4), (.7, .5, .45), air=(.15, .14, .27), seen=True)


@scene('weather/glass')
def glass(s):
    """It doesn't move, not by a hand. He's in a good mood, and wears it on the inside."""
    her = s.heroine((-2.05, 0, .2), 62, 'neutral')
    him = s.person('elias', (2.0, 0, 0), -56, 'neutral')
    her.hangs = 0.
    her.spine(bow=3, lean=-2)
    him.spine(bow=6, lean=3)
    regard_each_other(her, him, (-18, 18), (-4, 6), (0, 3))
    rests(her, 'L', 'R')
    rests(him, 'L', 'R')
    near(s, 138, 720, her, him, rise=3)
    lit(s, (-.35, .45, .8), (1.05, .74, .48), (.25, .55, -.7), (1.1, 1.2, 1.9), air=(.3, .28, .44), seen=True)


@scene('weather/back')
def back(s):
    """The green boat's dry. He has turned to the glass, and said it with his whole back; she has a hand on his arm."""
    her = s.heroine((-2.2, 0, .5), 66, 'sad')
    him = s.person('elias', (1.7, 0, -.3), -128, 'neutral')
    her.hangs = 0.
    her.spine(bow=7, lean=4)
    him.spine(bow=5, twist=10)
    rests(him, 'L', 'R')
    regard_each_other(her, him, (-18, 18), (-4, 5), (0, 3))
    takes_arm(her, 'R', him, 'L', .6, (-.3, .3, 1), 'upperarm01', wish=(.6, -1, .1))
    rests(her, 'L')
    near(s, 152, 690, her, him, rise=3)
    lit(s, (-.35, .45, .8), (1.05, .74, .48), (.25, .55, -.7), (1.1, 1.2, 1.9), air=(.3, .28, .44), seen=True)


def reminders(at, F, size=(2.9, 2.)):
    """A bundle of letters from the Northern Mutual, tied up; each has a swan on it."""
    def draw(pen, w, tall):
        q = lambda *xy: [(x * w, y * tall) for x, y in xy]
        blue = '#2f5391'
        pen.rectangle(q((.025, .035), (.975, .965)), outline='#cdb68a', width=int(w * .006))
        at = lambda x, y: (.23 + x * .3, .1 + y * .42)                                  # the company's swan
        pen.polygon(q(*[at(*k) for k in curve([(.22, .62), (.2, .86), (.42, .99), (.7, .97), (.93, .78), (1.04, .42), (.8, .56), (.56, .5), (.36, .58), (.22, .62)])]), fill=blue)
        pen.line(q(*[at(*k) for k in curve([(.29, .76), (.2, .56), (.3, .36), (.33, .16), (.2, .06), (.1, .13)])]), fill=blue, width=int(w * .026), joint='curve')
        pen.ellipse(q(at(.03, .03), at(.22, .21)), fill=blue)
        pen.polygon(q(at(.07, .08), at(-.09, .24), at(.1, .2)), fill='#e08a2f')
        for k in (0, 1): pen.line(q(*[at(x, 1.1 + .11 * k + .025 * np.sin(x * 22)) for x in np.linspace(0, 1.05, 60)]), fill=blue, width=int(w * .007))
        pen.rectangle(q((.78, .09), (.92, .33)), fill='#c8504a', outline='#f3e3c2', width=int(w * .008))
        holding.handwriting(pen, w, tall, .62, .95, 2, ink='#3a3040', seed=12, left=.3, right=.8, last=.66)
    out, rng = [], np.random.default_rng(4)
    for k in range(7):
        G = F @ turn((0, 0, 1), 0 if k == 6 else rng.normal(0, 1.6))
        out.append(props.box(at + F @ np.array([rng.normal(0, .03), rng.normal(0, .03), -.3 + k * .095]), G, (*size, .08), ('#ecd9b4', '#e2cca2')[k % 2], soft=.02, grain=20))
    out += holding.leaf(at + F @ np.array([0, 0, .345]), F, (size[0] - .02, size[1] - .02), holding.picture(size, draw, '#f1e2c2'), .0)
    return out + [props.box(at + F @ np.array([.62, 0, 0]), F, (.14, size[1] + .05, .76), '#a8323a', soft=.03)]


@scene('lisle/drawer')
def drawer(s):
    """He goes through his father's drawers like a burglar, or a son."""
    corvin = s.person('corvin', (2.3, 0, -1.6), -30, 'sad')
    her = s.heroine((-2.9, 0, -1.4), 40, 'sad')
    top = g.floor(corvin) + 8.
    corvin.spine(bow=10)
    her.spine(bow=10)
    table(s, (-9, 9), (.7, 7), top, '#7a4228')
    at, look = np.array([.1, top, 2.6]), dict(kind=p.WET, soft=.06, shine=.25, gloss=16, grain=16)              # the drawer, which he has taken out
    for x, z, size in ((0, -1.4, (5.4, 1.3, .25)), (0, 1.5, (5.8, 1.5, .3)), (-2.6, 0, (.25, 1.3, 2.9)), (2.6, 0, (.25, 1.3, 2.9))): s.add(props.box(at + (x, .7, z), np.eye(3), size, '#9a5a34', **look))
    s.add(props.lathe([(.01, .3), (.16, .28), (.2, .18), (.08, .08), (.08, 0)], (at + (0, .7, 1.65), np.eye(3)[:, [0, 2, 1]]), '#d8a850', p.METAL, shine=.8))
    for k, (x, way) in enumerate(((-1.3, 6), (1.25, -8), (-1.1, -10), (1.3, 9), (-1.25, 3), (1.2, -4))): s.add(*holding.envelope(at + (x, .75 + .12 * k, .1), turn((0, 1, 0), way) @ FLAT, (2.2, 1.6)))
    bundle, R = np.array([.45, top + 3.5, 2.]), turn((0, 1, 0), -4) @ turn((1, 0, 0), -24)
    s.add(*reminders(bundle, R))
    for who, aside in ((corvin, 10), (her, -12)): regards(who, bundle, aside, nod=-6)
    for side in 'RL': holding.holds(corvin, side, bundle, R * (-1, 1, -1), (2.9, 2., .7))
    lies(her, 'L', at + (-1.9, 1.45, 1.3), (1, 0, .1), curl=1.5, firm=True)
    rests(her, 'R')
    near(s, 118, 500, her, corvin, rise=10)
    lit(s, (-.4, .5, .7), (1.2, .92, .66), (.8, .4, -.5), (.6, .6, 1.1), air=(.36, .3, .38), seen=True)


@scene('church/bellows')
def bellows(s):
    """With dust on his eyelashes: he hasn't counted anything."""
    her = s.heroine((-2.2, 0, 0), 56, 'happy')
    him = s.person('ansel', (2.2, 0, -.3), -50, 'surprised')
    her.spine(bow=10)
    meet_eyes(her, him, (-16, 16), (0, 2), (4, -4))
    low, high = np.array([-4.6, 1.9, 2.2]), np.array([2.4, 3.3, 2.6])
    way = unit(high - low)
    s.add(props.tube([low - way * 6, high], .3, '#9a6236', p.WET, shine=.25, gloss=18, grain=14))
    g.grip(her, 'L', g.Rod(low, high, .3), low + (high - low) * .62, (0, 1, .2), wish=(.7, -1, 0))
    rests(her, 'R')
    rests(him, 'L', 'R')
    near(s, 112, 560, her, him)
    lit(s, (.1, .6, .7), (1.5, 1.08, .66), (-.8, .4, -.5), (1.1, .8, .5), air=(.33, .27, .44), seen=True)


@scene('cafe/liars')
def liars(s):
    """He stands on a flour crate, and gives a lesson."""
    corvin = s.person('corvin', (.2, 2.6, -4.6), -4, 'neutral')
    mira = s.person('mira', (-3.5, 0, .4), 48, 'surprised')
    jonah = s.person('jonah', (3.6, 0, .2), -50, 'shy')
    corvin.spine(bow=6)
    regards(corvin, mira, 16, nod=-4)
    regards(mira, corvin, -30)
    regards(jonah, corvin, 30)
    R = corvin.R['root']
    g.arm(corvin, 'R', corvin.at['spine02'] + R @ np.array([-1.6, .6, 2.6]), R @ np.array([.1, .9, .5]), R @ np.array([-.8, .1, -.4]), (.5, -1, 0))
    g.relaxed(corvin, 'R', 1., 3)
    candle, up = corvin.at['spine02'] + R @ np.array([1.3, -.2, 2.7]), np.array([0, 1, 0])
    g.grip(corvin, 'L', g.Rod(candle + up, candle - up, .1), candle - up * .2, R @ np.array([.75, 0, .45]), (.5, -1, 0))
    flame = candle + up * 1.6
    s.add(*holding.candle(candle, np.eye(3)))
    for who in (mira, jonah): rests(who, 'L', 'R')
    near(s, 108, 560, corvin, mira, jonah)
    lit(s, (-.1, .2, 1), (.5, .4, .4), (-.7, .5, -.5), (.8, .6, .6), air=(.3, .25, .34), lamps=[(flame + (0, .3, .4), (3.2, 2., 1.), 4.5)], seen=True)


def hat_off(s, who, high=-1.5):
    """In both hands."""
    R = who.R['root']
    brim = who.at['spine02'] + R @ np.array([0, high, 2.6])
    hat = props.hat(brim, R @ unit((0, .5, 1)), R @ np.array([0, -1., .5]))
    s.add(*hat)
    for side, m in (('R', -1), ('L', 1)): closes(who, side, g.Solid(*hat[:2]), brim + R @ np.array([m * 1.5, 0, 0]), R @ unit((-.75 * m, .1, .5)), R @ np.array([.5 * m, .4, 1]), (.4, -1, -.2), most=(50, 45, 25))


@scene('step/chestnuts')
def chestnuts(s):
    """She has been saying nothing to him for forty minutes. And now there's somebody who could answer."""
    tilda, ansel, her = s.person('tilda', (.75, 0, 1.), -12, 'neutral'), s.person('ansel', (-3.3, 0, -.8), 26, 'shy'), s.heroine((3.9, 0, -.8), -38, 'neutral')
    ground = g.floor(ansel)
    for who in (tilda, her):
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
    sits(tilda, 5.4)
    tilda.spine(bow=7)
    ansel.spine(bow=8)
    her.spine(bow=5, lean=-3)
    her.hangs, tilda.hangs = 0., 1
    s.add(props.box((.7, ground + 2.7, .3), np.eye(3), (5.2, 5.4, 4.4), '#a9a6b4', soft=.2, grain=14))
    lap = thigh(tilda, 'L', .75) / 2 + thigh(tilda, 'R', .75) / 2 + (0, 1.25, .1)
    g.look(tilda, -16, 13, -4)
    tilda.gaze = (0, -12)                                          # and hasn't looked at him
    regard_each_other(her, ansel, (22, -22), (5, -3))
    hat_off(s, ansel)
    rests(her, 'R', 'L')
    holds(tilda, 'L', lap + (.1, .35, .5), (-.8, -.2, .5), (.2, .8, .5))
    s.add(props.lathe([(.01, .3), (.2, .24), (.3, 0), (.2, -.2), (.01, -.24)], (lap + (.05, .3, .6), np.eye(3)), '#6a3220', p.WET, shine=.6, gloss=40))
    holds(tilda, 'R', lap + (-.75, .5, .6), (.8, -.3, .4), (-.1, .8, .5))
    s.add(props.tube([lap + (-1.1, .62, .55), lap + (-.55, .45, .62)], .11, '#5a3426', p.WET, shine=.3), props.box(lap + (-.2, .36, .68), frame((1, -.3, .1), (0, 1, 0)), (.8, .2, .03), '#d4d8e4', p.METAL, soft=.012, shine=.9))
    near(s, 104, 370, ansel, her, x=800, rise=4)
    in_rain(s)


def gifts(s, at, deep=1.):
    """What people have brought to a grave that has no stone: cabbages, honey, eggs, green wool and a draughts piece. `at` is the middle of its earth."""
    rng = np.random.default_rng(4)
    place = lambda x, z, y=0.: np.asarray(at, float) + (x, y + .5 * max(1 - (x / 5) ** 2 - (z / 2.6) ** 2, 0), z * deep)
    earth = props.lathe([(.01, .5), (1.6, .47), (3.2, .33), (4.4, .12), (5., -.1), (5.2, -.4)], (np.asarray(at, float), np.eye(3)), '#6a4636', shape=lambda x, t: x * (1, 1, .52 * deep) + (0, .07, 0) * np.sin(x[..., :1] * 5 + np.sin(x[..., 2:] * 7)), sides=120, grain=12)
    s.add(earth)
    for x, z, r, a in ((-3.9, .2, .92, 10), (-2.3, -1.5, .8, 60), (2.35, -1.55, .82, 0), (4., .1, .95, 40)):
        for m in cabbage_of(np.zeros(3), r):
            m.v, m._n = m.v @ turn((0, 1, 0), a).T + place(x, z, -.1), None
            s.add(m)
    jar = place(.15, -1.1)
    s.add(props.lathe([(.01, 0), (.52, .0), (.6, .1), (.6, 1.25), (.48, 1.42), (.46, 1.5), (.01, 1.5)], (jar, np.eye(3)), '#d8912e', p.WET, shine=.9, gloss=60),
          props.lathe([(.6, .35), (.615, .36), (.615, .95), (.6, .96)], (jar, np.eye(3)), '#f6ead0'), props.lathe([(.01, 1.78), (.5, 1.76), (.6, 1.66), (.66, 1.4), (.72, 1.24), (.6, 1.4)], (jar, np.eye(3)), '#c8474a', shape=lambda x, t: x * np.where(x[..., 1:2] < 1.5, 1 + .08 * np.sin(9 * t)[None, :, None], 1) * (1, 0, 1) + x * (0, 1, 0)),
          props.tube([jar + (.53 * np.cos(b), 1.46, .53 * np.sin(b)) for b in np.linspace(0, 2 * np.pi, 40)], .05, '#f2e2bc'))
    t = np.linspace(0, np.pi, 40)
    for k, (x, z) in enumerate(((-1.75, .55), (-1.2, .75), (-1.45, 1.2), (-.8, 1.25), (-2.05, 1.1), (-1.45, .95))):
        way = frame(unit((np.cos(k * 2.), .35, np.sin(k * 2.))), (0, 1, .1))[:, [1, 0, 2]]
        s.add(props.lathe(np.c_[np.sin(t) * (.3 - .035 * np.cos(t)) + .001, -np.cos(t) * .4], (place(x, z, .28 + .22 * (k == 5)), way), ('#f4e6d2', '#e6c6a2')[k % 2], p.WET, shine=.25, gloss=18))
    ball, r = place(1.2, .55, .62), .66
    s.add(props.lathe(np.c_[np.sin(t) * r * .95 + .001, -np.cos(t) * r * .95], (ball, np.eye(3)), '#3e7d4c'))
    for k in range(16):
        F = turn(rng.normal(size=3), rng.uniform(0, 180))
        s.add(props.tube([ball + F @ np.array([r * np.cos(b), .16 * np.sin(k) + .02 * np.sin(3 * b), r * np.sin(b)]) for b in np.linspace(0, 2 * np.pi, 50)], .075, ('#4f9a5e', '#448a52', '#5aa86a')[k % 3], sides=8, sheen=.4))
    s.add(props.tube(curve([ball + (.4, -.5, .4), place(2.1, 1.1, .08), place(2.6, .8, .08), place(3., 1.3, .05)], 40), .07, '#4f9a5e', sides=8))
    piece = place(.15, 1.35)
    s.add(props.lathe([(.01, .2), (.22, .2), (.26, .25), (.42, .25), (.46, .2), (.46, .05), (.42, 0)], (piece, frame((0, 1, .3), (1, 0, 0))[:, [1, 0, 2]]), '#f8f4ea', p.WET, shine=.4, gloss=30))


@scene('churchyard/cabbage')
def cabbage(s):
    """It hasn't got a stone. It's got a cabbage. She hasn't brought anything."""
    her = s.heroine((-2.35, 0, -1.5), 24, 'sad')
    him = s.person('ansel', (2.6, 0, -1.7), -20, 'sad')
    ground, her.hangs = g.floor(him), 0.
    her.wind = np.array([.4, .1, -.2])
    her.spine(bow=16)
    him.spine(bow=18)
    stances.joined(her, 'R', (0, -2.9, 2.5), .1)                                                      # before a coat's skirts
    hat_off(s, him)
    at = np.array([0, ground + 4.6, 4.2])
    gifts(s, at)
    x, z = np.meshgrid(np.linspace(-12, 12, 120), np.linspace(.3, 12, 70), indexing='ij')
    low = .25 + .12 * np.sin(x * 1.3 + np.sin(z * 2)) + 3 * np.clip((1.4 - z), 0, 2) ** 2 + .03 * np.clip(z - 6, 0, 9) ** 2
    green = np.random.default_rng(2).uniform(.8, 1.15, (x.size, 1)) * p.linear('#5d8a5c')
    s.add(props.outward(p.Mesh(np.stack([x, at[1] - low, z], -1).reshape(-1, 3), props.grid(120, 70, False), green, grain=9), at - (0, 30, 0)))
    for who, to, nod, tilt in ((her, 16, 30, 7), (him, -10, 34, -6)):
        g.look(who, to, nod, tilt)
        who.gaze, who.looks_up = (0, -16), True
    s.view(at=at, scale=92, place=(805, 1235), distance=24, rise=9)
    in_rain(s)


@scene('weather/microphone')
def microphone(s):
    """It's as big as a loaf. She only has to say what there was for supper."""
    her = s.heroine((-2.2, 0, .3), 40, 'shy')
    jonah = s.person('jonah_bare', (2.7, 0, -1.2), -34, 'happy')
    top = g.floor(her) + 8.4
    her.spine(bow=7, lean=-3)
    jonah.spine(bow=17, lean=5)
    regards(her, jonah, -80, 2, 4)
    regards(jonah, her, 58, 6, -6)
    s.add(*phones_on(jonah)[0])
    table(s, (-1.8, 9), (.8, 7), top, '#8a5238')
    foot, ribs = np.array([-.1, top, 3.1]), np.linspace(0, np.pi, 90)
    head = her.v[g.MOUTH] + (1.05, -.95, 1.2)
    way = unit(head - foot)
    s.add(props.tube([foot, head], .11, '#4a4654', p.METAL, shine=.6), props.lathe([(.01, .16), (.75, .14), (.8, 0), (.01, 0)], (foot, np.eye(3)), '#4a4654', p.METAL, shine=.6),
          props.lathe(np.c_[np.sin(ribs) ** .6 * (.5 + .025 * np.sin(ribs * 24)) + .001, -np.cos(ribs) * .78], (head, frame(way, (0, 0, 1))[:, [1, 0, 2]]), '#b9b6c6', p.METAL, shine=.8, gloss=30))
    neck = head - way * 1.35
    g.grip(her, 'R', g.Rod(neck + way, neck - way, .11), neck, (-.5, .1, .8), wish=(.5, -1, -.1))
    rests(her, 'L')
    box = np.array([3.1, top + 1.1, 3.])
    s.add(props.box(box, furniture.ahead(-14), (2.6, 2.2, 2.2), '#7a4a34', p.WET, soft=.12, shine=.25), props.lathe([(.01, .3), (.12, .27), (.17, .17), (.17, 0), (.01, 0)], (box + (.45, 1.1, .3), np.eye(3)), '#d8382c', p.WET, shine=.8))
    lies(jonah, 'R', box + (-.5, 1.1, -.2), (-.3, 0, 1), curl=1.4, firm=True)
    rests(jonah, 'L')
    near(s, 124, 490, her, jonah, rise=4)
    lit(s, (-.2, .5, .85), (1.5, 1.1, .66), (.7, .4, -.6), (.9, .7, .6), air=(.36, .32, .44), seen=True)


@scene('lisle/pianist')
def pianist(s):
    """From here he can see all the tables. They think he's furniture."""
    him = s.person('ansel_concert', (-1.5, 0, -2.5), 10, 'happy')
    her = s.heroine((2.75, 0, -3.), -36, 'shy')
    keys = g.floor(him) + 7.3
    him.move = him.move + (0, keys - 1.2 - him.at['upperleg01.L'][1], 0)                        # the piano hides what he sits on
    her.move = her.move + (0, keys - 7.6 - g.floor(her), 0)
    him.spine(bow=9, lean=3)
    her.spine(bow=15, lean=2)
    meet_eyes(him, her, (-48, 40), (0, 4), (6, -8))
    for side, x in (('R', -2.7), ('L', -.2)): lies(him, side, np.array([x, keys + .3, .5]), (.05, -.15, 1), (0, 1, .2), (.6, -1, -.2), 1.7)
    for side in 'RL': stances.behind(her, side)
    s.add(*props.piano((.2, keys, 0), np.eye(3), 14., '#5a2a2c'))
    near(s, 132, 430, him, her, x=800, rise=12)
    lit(s, (-.1, .6, .8), (1.4, 1.02, .66), (.8, .4, -.5), (1.1, .8, .5), air=(.36, .28, .42), seen=True)


@scene('saltmere/hands')
def hands(s):
    """He's got two. Not those."""
    elias = s.person('elias', (-2.7, 0, 0), 56, 'sad', mouth=.2)
    ansel = s.person('ansel', (2.7, 0, -.2), -52, 'shy')
    elias.wind = ansel.wind = np.array([.8, .1, -.3])
    elias.spine(bow=4, lean=-4)
    ansel.spine(bow=10)
    meet_eyes(elias, ansel, (-16, 16), (0, 4), (4, -4))
    R = ansel.R['root']
    for side, m in (('R', -1), ('L', 1)):
        g.arm(ansel, side, ansel.at['spine02'] + R @ np.array([m * 1.25, -.6, 2.7]), R @ np.array([m * .15, .1, 1]), R @ np.array([m * .25, -1, .1]), (.5, -1, -.3))
        g.relaxed(ansel, side, 1.3, 3)
    rests(elias, 'L', 'R')
    near(s, 130, 560, elias, ansel)
    in_rain(s)


@scene('hut/finger')
def finger(s):
    """As though there were a ship. His headphones aren't plugged in."""
    jonah = s.person('jonah_bare', (-2.3, 0, 0), 18, 'shy')
    ansel = s.person('ansel', (3.2, 0, .2), -56, 'neutral')
    jonah.spine(bow=6)
    ansel.spine(bow=6)
    regards(jonah, jonah.at['head'] + (1.7, -.4, 5), 2)
    regards(ansel, jonah, 16, -4)
    points(jonah, 'L', jonah.at['head'] + (1.9, .2, 2.2), (.05, 1, .1), (-.5, 0, -1), (.7, -1, 0))
    rests(jonah, 'R')
    rests(ansel, 'L', 'R')
    on_him, q = phones_on(jonah)
    plug = jonah.at['spine01'] + jonah.R['root'] @ np.array([.5, -.9, 2.6])
    wire = curve([q(-1, -1.75), q(-1., -2.5, .5), plug + (-1.5, 3.1, -.5), plug + (-.8, 1.7, .1), plug + (-.1, .9, .1), plug], 90)
    s.add(*on_him, props.tube(wire, .05, '#3a2a30'), props.tube([plug, plug - (0, .12, 0), plug - (0, .5, 0)], (.1, .13, .12), '#2a2438', p.WET, shine=.5), props.tube([plug - (0, .5, 0), plug - (0, .95, 0), plug - (0, 1., 0)], (.06, .06, .02), '#d8a850', p.METAL, shine=.9))
    near(s, 108, 540, jonah, ansel)
    lit(s, (-.4, .6, .7), (1.25, 1.05, .85), (.8, .4, -.5), (.8, .9, 1.2), air=(.46, .44, .52), seen=True)


# The word's lines, letter by letter.
PRIVATE = [[(0, 1), (0, 0), (.33, .02), (.43, .22), (.34, .43), (0, .48)], [(.6, .42), (.6, 1)], [(.6, .6), (.7, .45), (.86, .42)], [(1.05, .42), (1.05, 1)], [(1.02, .2), (1.09, .2)], [(1.25, .42), (1.42, 1), (1.6, .42)],
           [(2.12, .5), (1.95, .42), (1.8, .52), (1.76, .72), (1.82, .93), (1.95, 1), (2.12, .88)], [(2.12, .42), (2.12, 1)], [(2.42, .15), (2.42, .9), (2.5, 1), (2.6, .97)], [(2.28, .42), (2.62, .42)],
           [(2.8, .7), (3.14, .7), (3.1, .5), (2.97, .42), (2.83, .52), (2.79, .73), (2.85, .93), (2.98, 1), (3.14, .92)]]

def folder(at, F, size=(3.1, 3.9), high=.8):
    """Of cardboard, tied up with grey tape, whose bow lies so far above its middle. Below that it says "Private"."""
    def draw(pen, w, tall):
        pen.rectangle([w * .1, tall * .53, w * .9, tall * .83], fill='#f6ead0', outline='#a8845c', width=int(w * .006))
        for line in PRIVATE: pen.line([(w * (.165 + x * .213), tall * .575 + w * y * .23) for x, y in line], fill='#3d3a66', width=int(w * .02), joint='curve')
    put = lambda x, y, z=0.: at + F @ np.array([x, high + y, z], float)
    tape = lambda *path, across: furniture.band(curve([put(*q) for q in path], 90), F @ np.array(across, float), .2, .03, '#9a9cb0')
    return [props.box(at + F[:, 2] * .13, F, (*size, .26), '#b07c4c', soft=.05, grain=16), *holding.leaf(at + F[:, 2] * .3, F, (size[0] - .06, size[1] - .06), holding.picture(size, draw, '#c08c58')),
            props.box(put(0, 0, .33), F, (size[0] + .04, .22, .03), '#9a9cb0', soft=.012), props.box(put(0, 0, .44), F, (.26, .28, .16), '#84869a', soft=.07),
            *[tape((0, 0, .35), (m * .45, .25, .52), (m * .95, .3, .44), (m * .9, -.05, .38), (m * .4, -.1, .42), (0, 0, .38), across=(0, .3, 1)) for m in (-1, 1)],
            *[tape((0, 0, .37), (m * .3, -.2, .42), (m * .75, -.42, .36), (m * 1.05, -.5, .36), across=(m * .5, 1, 0)) for m in (-1, 1)]]


@scene('cottage/tied')
def tied(s):
    """He has never opened that one. He pushes it across the table, and looks at the stove."""
    ansel = s.person('ansel', (0, 0, -2.4), 0, 'shy')
    ground = g.floor(ansel)
    sits_at(ansel, ground)
    ansel.spine(bow=15)
    top = ground + 7.3
    kitchen_table(s, top, -.4, 5.6)
    at, F = np.array([0, top + .02, 2.]), turn((0, 1, 0), 4) @ FLAT
    s.add(*folder(at, F))
    for side, m in (('R', -1), ('L', 1)): lies(ansel, side, at + F @ np.array([m * 1.08, 1.75, .3]), (-m * .2, 0, 1), wish=(.8, -1, -.2), curl=.7)
    near(s, 172, 390, ansel, rise=24)
    regards(ansel, at + (-5, 1, 3), 0, 0, -8)
    ansel.minds = at
    by_lamp(s, at + (-2.6, 5., 1.4))
