"""Talks in "The Glass Orchard": each picture carries many lines, so people do quietly what they do there, and look at each other."""
from contextlib import contextmanager
import numpy as np
from scipy.spatial import cKDTree
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, gloves, hairstyles, holding, people, props, stances, tailor, weaves
from scenes.orchard import glass_apple


GENTLE = {feeling: dict(gaze=(0, 0)) for feeling in ('neutral', 'happy', 'sad', 'surprised')}
GENTLE['shy'] = dict(gaze=(0, 0), crook=0, mouth_corner_puller=.42, mouth_compression=0)


@contextmanager
def mild():
    """Rowan as he is in such pictures, for as long as this is open."""
    rowan = people.PEOPLE['rowan']
    usual = rowan.ways
    rowan.ways = {**usual, **{feeling: {**usual.get(feeling, {}), **way} for feeling, way in GENTLE.items()}}
    try: yield
    finally: rowan.ways = usual


def gentle(arrange):
    """In such a picture Rowan's eyes stay with whom he looks at, whatever he feels, and his mouth is soft."""
    def arranged(s):
        show, layers = s.show, s.layers
        def shows(*a, **k):
            with mild(): return show(*a, **k)
        def paints(*a, **k):
            with mild(): yield from layers(*a, **k)
        s.show, s.layers = shows, paints
        with mild(): arrange(s)
    return arranged


def felt(id, **ways):
    """In such a picture somebody shows feelings in their own way: {feeling: movements}. For the heroine that's all three faces."""
    def arrange(f):
        def arranged(s):
            ids = [k for k in people.PEOPLE if k.startswith('face_')] if id == 'her' else [id]
            @contextmanager
            def so():
                usual = {k: people.PEOPLE[k].ways for k in ids}
                for k, way in usual.items(): people.PEOPLE[k].ways = {**way, **{feeling: {**way.get(feeling, {}), **more} for feeling, more in ways.items()}}
                try: yield
                finally:
                    for k, way in usual.items(): people.PEOPLE[k].ways = way
            show, layers = s.show, s.layers
            def shows(*a, **k):
                with so(): return show(*a, **k)
            def paints(*a, **k):
                with so(): yield from layers(*a, **k)
            s.show, s.layers = shows, paints
            with so(): f(s)
        return arranged
    return arrange


def meets(who, other, aside, most=12):
    """Looks at somebody who is beside them in the picture, and keeps so much of the face and of the eyes to us that we see both."""
    regards(who, other, aside)
    usual = people.feeling_of('face_ivory' if who.id == 'her' else who.id.split('_')[0], who.feeling).get('gaze', (0, 0))
    who.gaze = (np.clip(who.gaze[0] + usual[0], -most, most) - usual[0], who.gaze[1])


def before(who, x, y, z):
    """A place before somebody's hips: to their left, up, and forward."""
    return who.at['root'] + who.R['root'] @ np.array([x, y, z], float)


def warm(s, who, x=0., y=2.6, z=3.2, color='#3f7f8c', wish=(.5, -1, -.1), far=''):
    """Both hands round a mug. The `far` arm's elbow is away from the trunk, so that we see whose hand it is."""
    at = before(who, x, y, z)
    R, up = who.R['root'], unit((0, 1, 0))
    who.bend()
    trunk, ahead = trunk_of(who), R[:, 2]
    inside = trunk.away(at - ahead * .42 + np.outer((-.5, 0, .5), up))[0].min()
    at = at + ahead * max(.2 - inside, 0)                                       # none of it is within a bodice
    rod = g.Rod(at + up, at - up, .42)
    for side, y, back in (('R', .05, (-1, 0, .25)), ('L', -.12, (1, 0, .35))): g.grip(who, side, rod, at + (0, y, 0), R @ back, wish=(.9, -.6, -.1) if side == far else wish)
    s.add(*holding.mug(at, R[:, [2, 1, 0]] * (1, 1, -1), color))


def cup(s, who, side, x, y, z, color='#3f7f8c', wish=(.5, -1, -.1)):
    """One hand round a mug, whose handle is on the other side."""
    at, R, m = before(who, x, y, z), who.R['root'], 1 if side == 'L' else -1
    g.grip(who, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .42), at, R @ (m, 0, .5), wish=wish)
    ear = R @ unit((-m, 0, -.3))
    s.add(*holding.mug(at, np.stack([ear, R[:, 1], np.cross(ear, R[:, 1])], 1), color))


def bench(at, wide, seat=4.4, wood='#b98a5e', back=True):
    """Of planks, with a back; `at` is the middle of the ground under it."""
    look, out = dict(kind=p.WET, shine=.15, gloss=14, soft=.06, grain=22, boards=1.2), []
    for z in (-.75, .05, .85): out.append(props.box(at + (0, seat - .18, z), np.eye(3), (wide, .3, .74), wood, **look))
    if back:
        for y in (1.7, 3.): out.append(props.box(at + (0, seat + y, -1.35 - y * .07), np.eye(3), (wide, .95, .22), wood, **look))
        for x in (-wide * .42, wide * .42): out.append(props.box(at + (x, seat + 1.6, -1.55), np.eye(3), (.45, 4.6, .25), '#8a6244', **look))
    return out + [props.box(at + (x, seat / 2 - .2, 0), np.eye(3), (.45, seat, 1.6), '#8a6244', **look) for x in (-wide * .4, wide * .4)]


def by_day(s, **more):
    """Under the trees of glass, with the sun behind."""
    lit(s, (-.5, .6, .6), (1.2, 1.02, .82), (.75, .45, -.5), (1.8, 1.5, 1.1), (.52, .5, .62), seen=True, **more)


def by_moon(s, **more):
    lit(s, (-.5, .6, .5), (.78, .84, 1.06), (.75, .4, -.5), (1.5, 1.6, 2.3), (.4, .42, .66), seen=True, **more)


def on_bench(s, him_feels, her_feels, apart=4.9, turned=(4, -6), **her_face):
    her = s.heroine((-apart / 2, 0, 0), turned[0], her_feels, **her_face)
    him = s.person('rowan', (apart / 2, 0, 0), turned[1], him_feels)
    her.hangs = 1
    ground = g.floor(him)
    for who in (him, her): sits(who, 4.4)
    s.add(*bench(np.array([0, ground, -.2]), 11))
    return her, him


def talk_on_bench(s, her, him, to_her, scale, high, **seen):
    """They look at each other, he `to_her` by so many degrees; the rest is how `near` we are."""
    meets(her, him, -40, most=20)
    meets(him, her, to_her, most=20)
    slender(him)
    slender_heroine(s)
    near(s, scale, high, **seen)
    opens(s)


@scene('hail/tea')
@gentle
def tea(s):
    """On the bench by the shed. There have been nails in that can. She has bent over hers, which is warm; he sits there as on a fence, with a hand on the plank behind him."""
    her, him = on_bench(s, 'happy', 'neutral', 5.9, (20, 14))
    her.hangs = 0
    her.spine(bow=24, lean=4, twist=4)
    him.spine(bow=-2, lean=8, twist=-34)
    for side in 'LR': her.shoulder(side, up=14, forward=14)
    talk_on_bench(s, her, him, 34, 116, 490, x=780, turn=-4, rise=6)
    warm(s, her, 0, 2.8, 3.2, wish=(.2, -1, -.3))
    leans_back(him, 'R')
    cup(s, him, 'L', .95, 2.1, 4., '#b8703f', wish=(.1, -1, -.3))
    by_day(s)


@scene('hail/ears')
@gentle
def ears(s):
    """He could come in for a lot of money, with ears like that in the garden. Along the bench: he has his elbows on his knees, and smiles into his mug; she leans forward, too, to see his face."""
    her, him = on_bench(s, 'neutral', 'happy', 5.1, (20, 10))
    her.hangs = 0
    her.spine(bow=30, twist=10)
    him.spine(bow=26, twist=4)
    slender(him)
    slender_heroine(s)
    near(s, 138, 510, x=790, turn=46, rise=4)
    g.look(him, 24, 13, -7)
    g.look(her, 66, 4, 8)
    for who, gaze in (him, (-2, -16)), (her, (4, 0)): who.looks_up, who.gaze = True, gaze
    warm(s, him, .1, 1.9, 4.2, '#b8703f', wish=(.05, -1, -.2), far='R')
    warm(s, her, .1, 2., 4.2, wish=(.05, -1, -.2))
    by_day(s)


@scene('hail/cold')
@gentle
def cold(s):
    """Why does he just let people in? She looked cold, he says. She has drawn up her shoulders round her tea, and looks at him over it as though someone had opened a window."""
    her, him = on_bench(s, 'shy', 'shy', 5.9, (14, 6))
    her.hangs = 0
    her.spine(bow=20, lean=2, twist=10)
    him.spine(bow=14, lean=-3, twist=-34)
    for side in 'LR': her.shoulder(side, up=12, forward=8)
    talk_on_bench(s, her, him, 30, 132, 510, x=800, turn=-2, rise=6)
    warm(s, her, 0, 2.9, 3.1, wish=(.5, -1, -.2))
    cup(s, him, 'R', -.7, 2.5, 3.1, '#a8693c')
    leans_back(him, 'L')
    by_day(s)


@scene('hail/snort')
def snort(s):
    """It gets away from her, and throws her against the back of the bench. He looks at her over his tea as though someone had opened a window."""
    her, him = on_bench(s, 'surprised', 'happy', 5.8, (6, 4), mouth=1., lids=1.)
    her.hangs = 1
    her.spine(bow=-12, lean=-7, twist=16)
    him.spine(bow=24, lean=1, twist=-32)
    for side in 'LR': her.shoulder(side, up=14)
    near(s, 122, 510, x=815, turn=2, rise=4)
    g.look(her, 22, -8, -8)
    her.looks_up = True
    meets(him, her, 26, most=20)
    slender(him)
    slender_heroine(s)
    opens(s)
    cup(s, her, 'R', -.3, 2.2, 3.4, wish=(.2, -1, -.2))
    stances.act(her, 'L', ('breast', dict(spread=-1)))
    warm(s, him, .1, 2.6, 3.6, '#b8703f', wish=(.1, -1, -.2), far='R')
    by_day(s)


def trunk(at, radius, low=-9., high=16.):
    """Of clear glass, as big as a house, and grown as a crystal grows: long flat faces with bright edges, through which one sees the night behind, the moon on its one side and the lantern on the other."""
    a, y = np.meshgrid(np.linspace(-np.pi, np.pi, 1080, endpoint=False), np.linspace(low, high, 420))
    rng, n = np.random.default_rng(11), 17
    edges = np.linspace(-np.pi, np.pi, n + 1)
    edges[1:-1] += rng.uniform(-.32, .32, n - 1) * 2 * np.pi / n
    bent = a + .035 * np.sin(y * .21 + 1) * np.cos(a / 2)                           # it has grown slowly
    k = np.clip(np.searchsorted(edges, np.clip(bent, -np.pi, np.pi - 1e-6), 'right') - 1, 0, n - 1)
    mid, half = (edges[k] + edges[k + 1]) / 2, (edges[k + 1] - edges[k]) / 2
    across = np.clip((bent - mid) / half, -1, 1)
    r = radius * (np.cos(half) / np.cos(across * half) + .55 * np.exp(-(y - low) / 2.4))
    v = np.stack([at[0] + r * np.sin(a), y, at[2] + r * np.cos(a)], -1).reshape(-1, 3)
    cut = (y + rng.uniform(0, 9, n)[k] + across * rng.uniform(-1.6, 1.6, n)[k]) / rng.uniform(7, 12, n)[k]           # and has cracked across, long ago
    tone = np.clip(rng.uniform(.1, .9, n)[k] + .3 * (rng.uniform(-1, 1, 64)[(k * 5 + np.floor(cut).astype(int)) % 64]) + .22 * across * rng.choice((-1, 1), n)[k], 0, 1)
    tones = [p.linear(c) for c in ('#28528a', '#4a86b8', '#7fb6d8', '#b4dcee')]
    color = np.stack([np.interp(tone, np.linspace(0, 1, 4), [c[i] for c in tones]) for i in range(3)], -1)
    edge = np.exp(-((1 - np.abs(across)) * half * radius / .05) ** 2) + .5 * np.exp(-((cut % 1 - .5) / .006) ** 2) + .35 * np.exp(-((across - .35) / .05) ** 2) * (tone > .55)
    side = np.sin(a)
    color = color * (.5 + .2 * np.cos(a) ** 2)[..., None] + np.clip(edge, 0, 1)[..., None] * p.linear('#cfeefa') * .4 + np.clip(side - .55, 0, 1)[..., None] * p.linear('#ffd9a0') * .5
    return props.outward(p.Mesh(v, props.grid(420, 1080), color.reshape(-1, 3), p.PLAIN, 'props'), np.repeat(np.c_[np.full(420, at[0]), y[:, 0], np.full(420, at[2])], 1080, 0))


def under_tree(s, him_feels, her_feels, apart=4.8, turned=(8, -10)):
    """In the grass, with their backs against the old one, which can't hear."""
    him = s.person('rowan', (apart / 2, 0, 0), turned[1], him_feels)
    her = s.heroine((-apart / 2, 0, 0), turned[0], her_feels)
    her.hangs = 1
    ground = g.floor(him)
    for who in (him, her): sits(who, .3, 102, 112)
    s.add(trunk((0, 0, -4.9), 3.1, ground))
    return him, her, ground


def knee(who, side):
    """The top of somebody's knee who sits."""
    return who.folded(who.v[g.vertex('knee.' + side)][None])[0]


def on_knee(who, side, x=0., wish=(.8, -.6, .1)):
    """A hand lies on the own knee, of somebody who sits."""
    m = 1 if side == 'L' else -1
    lies(who, side, knee(who, side) + who.R['root'] @ np.array([x * m, .3, -.1]), who.R['root'] @ (-.3 * m, -.5, 1), (0, 1, .5), wish)


def hangs_over(who, side):
    """A forearm lies on the own drawn up knee, and its hand hangs down before it."""
    g.arm(who, side, knee(who, side) + who.R['root'] @ np.array([.1, .45, .55]), who.R['root'] @ (0, -.55, .85), who.R['root'] @ (0, .85, .55), (1, -.3, -.2))
    g.relaxed(who, side, 1.5, 0)


def in_lap(who, side, x=.1, z=2.4):
    """A hand lies on the thigh of somebody on a seat."""
    m = 1 if side == 'L' else -1
    lies(who, side, who.at['upperleg01.' + side] + who.R['root'] @ np.array([x * m, 1.2, z]), who.R['root'] @ (-.4 * m, -.5, .8), who.R['root'] @ (0, .8, .6), (.8, -1, -.2), 1.5)


def hides(who):
    """Hands behind the back, where they have something, or would like to."""
    for side, m in ('R', -1), ('L', 1):
        g.arm(who, side, who.at['root'] + who.R['root'] @ np.array([m, .7 + .3 * m, -1.4 - .2 * m]), who.R['root'] @ (-m, -.3, 0), who.R['root'] @ (0, 0, -1), (.7, -.5, -.6))
        g.relaxed(who, side, 3.4, -2, (20, 20, 20))


def on_fist(who, side):
    """Somebody's chin lies on a loose fist whose wrist is straight: the forearm stands under it. Call `opens` before."""
    ponders(who, side)
    body = trunk_of(who)
    for _ in range(4):
        w, f, b, _ = who.last[side]
        low = unit(who.at['wrist.' + side] - who.at['lowerarm01.' + side])
        to = unit(f + low * .8)
        g.arm(who, side, w + (f - to) * 1.1, to, b, (.25, -1, .35), body=body)
        chin = who.v[g.vertex('chin')]
        for _ in range(2): g._again(who, side, chin - (0, .2, 0) - who.R['spine01'][:, 2] * .1 - (who.at['finger2-2.' + side] + who.at['finger3-2.' + side]) / 2)
    return who


def leans_back(who, side):
    """A hand in the grass behind who sits there."""
    m = 1 if side == 'L' else -1
    g.arm(who, side, who.at['upperarm01.' + side] + who.R['root'] @ np.array([.5 * m, -4.5, -1.5]), who.R['root'] @ (0, -.7, -.7), who.R['root'] @ (.3 * m, .7, -.6), (.2, 0, -1))


def glass_leaf(at, F, size=.54, deep='#5fd6e6', light='#f2fffa'):
    """One of the orchard's, lit up from inside: from its stalk, which is `at` a place, along `F`'s second axis. `deep`, `light`: its colours at the edge and at the ribs."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float) * size
    t, u = np.linspace(0, 1, 60), np.linspace(-1, 1, 41)
    half = .78 * np.sin(np.pi * t ** .8) ** .85 * (1 - .25 * t)
    x = half[:, None] * u
    rib = np.exp(-(u / .05) ** 2) + .6 * np.exp(-(((t[:, None] * 7 - np.abs(u) * 1.6) % 1 - .5) / .09) ** 2) * (np.abs(u) > .05)
    v = np.array([[place(a + .2 * k * k, .35 + 2.2 * k, .45 * np.abs(a) + .12 * a + .5 * k * k) for a in row] for k, row in zip(t, x)]).reshape(-1, 3)
    deep, light = p.linear(deep), p.linear(light)
    glow = np.clip(.35 + .5 * np.exp(-(u / .45) ** 2) + .45 * rib, 0, 1)[..., None]
    f = props.grid(60, 41, False)
    n = p.normals(v, f)
    shine = np.abs(n @ unit((-.45, .6, .66)))[:, None]                                                             # it's folded along its middle, and smooth
    color = (deep * (1 - glow) + light * glow).reshape(-1, 3) * (.8 + .6 * shine ** 2) + 1.2 * shine ** 60
    return [p.Mesh(v, f, color, p.PLAIN, 'props'), p.Mesh(v - F[:, 2] * .01, f[:, ::-1], color * .85, p.PLAIN, 'props'), props.tube([place(0, -.25), place(.02, .1), place(0, .4)], .035, '#c8fff4', p.PLAIN)]


def leaf_in_hair(s, sable):
    """The one that has come down on her, until she takes it out: its stalk is in her hair, and it stands there like a feather. Her head stays as it is from then on."""
    H = sable.R['head']
    at, way = sable.v[g.vertex((.5, 8.2, .45))] + H @ np.array([-.2, -.29, .1]), unit(H @ np.array([.62, .78, .1]))
    out = unit(s.camera.eye - at)
    out = turn(way, 24) @ unit(out - (out @ way) * way)
    s.add(*glass_leaf(at, np.stack([np.cross(way, out), way, out], 1), .5, '#2f9ab4', '#c4f6ee'))


@scene('splinter/lies')
@gentle
def lies_(s):
    """Not a leaf moves: she has sat down as though someone had taken off her shoes, and leans back on both hands. He sits over her with his arms round his knee, and looks for a lie, for a good deal longer than one needs."""
    him, her = s.person('rowan', (3., 0, -.9), -18, 'happy'), s.heroine((-2.2, 0, -.8), -34, 'happy')
    her.hangs, ground = 1, g.floor(him)
    sits(him, .3, 112, 112)
    sits(her, .3, 96, 30)
    s.add(trunk((3.4, 0, -8.5), 3.1, ground))
    him.spine(bow=20, lean=-3, twist=-8)
    her.spine(bow=-20, lean=-3, twist=22)
    for side in 'LR': her.shoulder(side, up=12)
    for who in (him, her): rests(who, 'L', 'R')
    near(s, 122, 575, x=805, rise=8)
    meets(her, him, -34, most=20)
    meets(him, her, 34, most=22)
    slender(him)
    slender_heroine(s)
    opens(s)
    for side in 'LR': leans_back(her, side)
    stances.joined(him, 'R', him.R['spine01'].T @ ((knee(him, 'R') + knee(him, 'L')) / 2 + (0, -.2, .9) - (him.at['upperarm01.L'] + him.at['upperarm01.R']) / 2), -.1)
    for who in (him, her): shoes(s, who)
    by_moon(s)


@scene('splinter/ordinary')
@gentle
def ordinary(s):
    """A very ordinary sort of face, he says, and has turned it to the light with a finger: we look at it over his shoulder."""
    her = s.heroine((-1.2, 0, -1.2), 26, 'happy')
    him = s.person('rowan', (2.5, 0, 2.), 216, 'shy')
    her.hangs = 1
    for who in (him, her): sits(who, .3, 88, 14)
    her.spine(bow=10, lean=5, twist=4)
    him.spine(bow=10, lean=-3)
    slender(him)
    slender_heroine(s)
    meets(her, him, -12, most=16)
    regards(him, her)
    near(s, 176, 560, her, x=690, rise=3)
    opens(s)
    rests(him, 'R')
    folds_hands(her, .5, .6)
    g.touch(him, 'L', her, 'chin', fingers=(-.8, .5, -.3), by='tips', wish=(.5, -1, -.2))
    by_moon(s)


@scene('splinter/deaf')
@gentle
def deaf(s):
    """Why doesn't it ring? They sit against it. She leans back on a hand, with her head back, to look up at it; he tells it to his hands."""
    him, her, _ = under_tree(s, 'sad', 'neutral', 5.3, (8, -2))
    him.spine(bow=16, lean=-2)
    her.spine(bow=-14, lean=-6, twist=8)
    her.shoulder('R', up=12)
    slender(him)
    slender_heroine(s)
    near(s, 142, 520, x=800, rise=4)
    g.look(her, 22, -18, 8)
    g.look(him, -26, 14, 6)
    for who, gaze in (her, (6, 8)), (him, (-6, -8)): who.looks_up, who.gaze = True, gaze
    folds_hands(him, .5, .6)
    leans_back(her, 'R')
    hangs_over(her, 'L')
    by_moon(s)


def wheel(at, radius=1.75, wood='#8a6244'):
    """A barrow's, of wood with an iron tyre, seen from its side."""
    a, look = np.linspace(0, 2 * np.pi, 90), dict(kind=p.WET, shine=.2, gloss=16)
    ring = lambda r: np.asarray(at, float) + np.stack([np.cos(a), np.sin(a), 0 * a], 1) * r
    return [props.tube(ring(radius), .13, '#4a4a58', p.METAL, shine=.5), props.tube(ring(radius - .24), .2, wood, **look), props.tube([np.asarray(at, float) + (0, 0, z) for z in (-.5, -.49, .49, .5)], [.05, .34, .34, .05], wood, **look),
            *(props.tube([at, ring(radius - .2)[k]], .1, '#a87848', **look) for k in range(0, 89, 11))]


def barrow(s, ground, x=0):
    """Upside down, as a seat for two; `x` is its middle."""
    s.add(props.box((x, ground + 3.1, -.2), np.eye(3), (11.4, 1.7, 4.6), '#2f5d56', p.WET, soft=.35, shine=.3, grain=16), props.box((x, ground + 3.9, -.2), np.eye(3), (11.7, .34, 4.9), '#94b8a8', p.WET, soft=.12, shine=.3))


def to_both(who, lean=68):
    """How somebody holds a sheet who reads it in their lap, and we see what is written there."""
    a = np.radians(lean)
    return who.R['root'] @ np.array([(-1, 0, 0), (0, -np.cos(a), np.sin(a)), (0, np.sin(a), np.cos(a))]).T


def keeps(who, at, F, size):
    """Takes a sheet by its sides, that is to be seen by others too: thumbs lie on it."""
    for side, m in (('R', 1), ('L', -1)):
        edge = at + F @ np.array([m * (size[0] / 2 - .12), .1 * size[1], 0])
        holds(who, side, edge, F @ unit((-.75 * m, .5, .1)), F @ unit((.5 * m, .1, -.8)), (.4, -1, -.1))
        who.pinched = {}


@scene('lamp/read')
def read(s):
    """On the upturned barrow. He gave her the last letter, so that she'd know who he was writing to."""
    him = s.person('rowan', (-1.95, 0, -.5), 10, 'happy')
    her = s.heroine((1.95, 0, .2), -8, 'neutral')
    her.hangs, ground = 1, g.floor(him)
    for who in (him, her): sits(who, 4.)
    barrow(s, ground)
    her.spine(bow=10, lean=-3, twist=-8)
    him.spine(bow=12, lean=5, twist=12)
    at = before(her, -.1, 3.5, 3.5)
    F, size = to_both(her), (1.7, 2.2)
    s.add(*holding.letter(at, F, size))
    keeps(her, at, F, size)
    g.look(her, -14, 20, 4)
    her.looks_up, her.gaze = True, (0, -14)
    meets(him, her, -20)
    leans_back(him, 'R')
    behind_back(him, 'L')
    near(s, 156, 490, x=800, turn=6, rise=9)
    by_day(s)


def wall(top, near, wide=1.8):
    """Of stones, that goes away from us."""
    rng, out, tones = np.random.default_rng(3), [], ('#b8b0a2', '#a49e96', '#c2b8a6', '#9a9690')
    def stone(at, size, turned=0.):
        m = props.box(at, turn((0, 1, 0), turned), size, '#ffffff', p.CLOTH, soft=.07, grain=14)
        q = m.v * (2.1, 2.7, 2.3)
        bumps = np.sin(q[:, 0] + 2 * np.sin(q[:, 2])) * np.sin(q[:, 1] * 1.3 + q[:, 2] * 1.7 + 1)                       # they were never smooth
        m.v = m.v + .045 * np.sin(np.stack([q[:, 1] + 2 * np.sin(q[:, 2]), q[:, 2] * 1.3 + 2 * np.sin(q[:, 0]), q[:, 0] * 1.2 + q[:, 1]], 1))
        m.color = p.linear(tones[rng.integers(4)]) * (1 + .16 * bumps + .1 * np.sin(q[:, 0] * 5 + q[:, 2] * 4))[:, None]
        out.append(m)
    out.append(props.box((0, top - 4.6, near - 7.2), np.eye(3), (wide - .2, 8.6, 13.8), '#5c5650', p.CLOTH))
    for row in range(7):
        high, z = (.34, 1.)[row > 0], near + rng.uniform(0, .2) * (row > 0)
        y = top - .17 - (row > 0) * (.24 + (row - .5) * 1.02)
        while z > near - 14:
            long, split = rng.uniform(1.5, 3.), rng.uniform(-.3, .3) * (row > 0)
            if row == 0: stone((rng.uniform(-.06, .06), y + rng.uniform(-.03, .03), z - long / 2), (wide + rng.uniform(.1, .4), high, long - .09), rng.uniform(-2.5, 2.5))
            else:
                for side in (-1, 1): stone((side * wide / 4 + split / 2, y, z - long / 2), (wide / 2 - side * split - .07, high - .07, long - .08))
            z -= long
    return out


def along(top, turned=68, at=(0, 0, 0)):
    """The same wall, that goes past us from the left behind to the right before: one stands before it, and one behind."""
    R = turn((0, 1, 0), turned)
    stones = wall(top, 7.5)
    for m in stones: m.v, m._n = m.v @ R.T + at, None
    return stones


@scene('orchard/over')
@gentle
def over(s):
    """They talk over the orchard's wall. He has both arms on it, as one does who owns one; she has one there already, and the other hand on her hip."""
    him = s.person('rowan', (2.9, 0, -2.6), -44, 'neutral')
    her = s.heroine((-2.2, 0, .5), 44, 'neutral')
    her.hangs, top = 1, 3.1
    g.stand(her, 'R', step=1., hips=10)
    him.spine(bow=24, lean=-1, twist=10)
    her.spine(bow=8, lean=10, twist=8)
    for side in 'LR': him.shoulder(side, up=10)
    s.add(*along(top))
    meets(her, him, -34, most=20)
    meets(him, her, 24, most=20)
    slender(him)
    near(s, 136, 480, x=765, rise=7)
    opens(s)
    lies(him, 'R', (2.5, top + .05, .3), (.9, 0, .4), (0, 1, .1), (.1, -1, -.2), 1.1)
    lies(him, 'L', (2., top + .35, .7), (-.9, 0, .25), (0, 1, .1), (.6, -1, -.1), 1.1)
    lies(her, 'L', (-.15, top + .05, 1.8), (.5, 0, .85), (0, 1, .1), (.5, -1, -.2), .9)
    stances.act(her, 'R', 'hip')
    by_day(s)


@scene('orchard/rules')
@gentle
def rules(s):
    """There's tea, and there are rules. She is up on his wall already, and likes all of them; he hangs over it on both arms beside her, like somebody who has time."""
    him = s.person('rowan', (3.7, 0, -1.7), -24, 'neutral')
    her = s.heroine((-1.9, 0, -.5), 22, 'happy')
    her.hangs, top = 1, 1.4
    sits(her, top - g.floor(her) + .2, 84, 78)
    him.spine(bow=40, lean=2, twist=4)
    her.spine(bow=8, lean=-10, twist=8)
    for side in 'LR': him.shoulder(side, up=14)
    her.shoulder('R', up=16)
    s.add(*along(top))
    slender(him)
    slender_heroine(s)
    near(s, 116, 560, x=815, rise=3)
    g.look(her, 26, 22, 6)
    g.look(him, -20, -16, 8)
    for who, gaze in (her, (10, -8)), (him, (-10, 8)): who.looks_up, who.gaze = True, gaze
    lies(him, 'R', (3.6, top + .05, .6), (.9, 0, .35), (0, 1, .1), (.5, -1, -.2), 1.1)
    lies(him, 'L', (2.6, top + .3, .9), (-.9, 0, .35), (0, 1, .1), (.5, -1, -.2), 1.1)
    lies(her, 'R', her.at['root'] * (1, 0, 1) + (-2.6, top + .1, -.5), (-.7, 0, .7), (0, 1, 0), (.4, 0, -1), .8)
    on_knee(her, 'L')
    by_day(s)


@scene('orchard/lamp')
@gentle
def wall_lamp(s):
    """Will you leave the lamp on? He holds it between them, and both have its light on their faces."""
    her = s.heroine((-2.5, 0, .2), 46, 'shy')
    him = s.person('rowan', (2.5, 0, -.3), -48, 'shy')
    her.hangs = 1
    him.spine(bow=7, lean=-3)
    her.spine(bow=4, lean=3)
    meets(her, him, -24)
    meets(him, her, 24)
    near(s, 162, 470, x=775, rise=3)
    rests(her, 'L', 'R')
    behind_back(him, 'R')
    light = spot(s, 815, 860, 2.6)
    s.add(*holding.lantern(light, np.eye(3)[:, [1, 2, 0]]))
    g.grip(him, 'L', g.Rod(light - (0, 0, 1), light + (0, 0, 1), .045), light, (.4, .85, 0), wish=(.3, -1, -.2))
    lit(s, (-.4, .75, .5), (.5, .56, .86), (.8, .4, -.5), (.7, .8, 1.5), (.3, .32, .52), seen=True, lamps=[(light + (0, -.9, .9), (2.6, 1.7, .85), 2.8)])


@scene('orchard/climb')
def climb(s):
    """One leg is over the wall already, and the other comes after it; all her weight is on her hands."""
    her = slender_heroine(s, (0, 0, 0), 50, 'neutral')
    her.hangs = 0
    sits(her, 9., 109, 62)
    top = her.at['upperleg01.L'][1] - 1.25
    s.add(*along(top, 90, (0, 0, -.2)))
    her.spine(bow=-6, lean=-4, twist=-12)
    g.look(her, 44, 8, 4)
    for side in 'LR': her.shoulder(side, up=12)
    for side, x in (('R', -1.75), ('L', 1.6)): lies(her, side, her.at['root'] * (1, 0, 1) + her.R['root'] @ np.array([x, 0, -.6]) + (0, top + .05, 0), (-.6, 0, .8), (0, 1, 0), (.5, -.4, -1), 1., firm=True)
    near(s, 118, 480, x=635)
    by_moon(s)


def broom(top, foot):
    """It stands on its brush."""
    top, foot = np.array(top, float), np.array(foot, float)
    d, rng = unit(top - foot), np.random.default_rng(2)
    F = frame(d, (0, 0, 1))
    out = [props.tube([foot + d * 2.4, top], .16, '#a87848', p.WET, shine=.2)]
    for k in range(150):
        a, r = rng.uniform(0, 2 * np.pi), np.sqrt(rng.random())
        q = lambda wide, high: foot + d * high + (F[:, 1] * np.cos(a) * 1.3 + F[:, 2] * np.sin(a) * .6) * r * wide
        out.append(props.tube([q(.3, 3.), q(.6, 1.8), q(1., 0)], .05, ('#d3a24c', '#b8843e', '#e2bc6c')[k % 3], sides=5))
    return out


def leans_on_broom(s, who, ground, high, out, lean=.4):
    """Both hands are on its end, which is `high`, and so much nearer to somebody than its foot, which is `out` before them."""
    at, foot = before(who, -.1, high, out - lean), who.at['root'] * (1, 0, 1) + who.R['root'] @ np.array([.2, 0, out]) + (0, ground, 0)
    d = unit(at - foot)
    s.add(*broom(at + d * .5, foot))
    rod = g.Rod(at + d, at - d * 3, .17)
    g.grip(who, 'R', rod, at - d * 1., who.R['root'] @ (-.6, .2, .8), wish=(.7, -1, 0))
    g.grip(who, 'L', rod, at - d * .05, who.R['root'] @ (.6, .2, .8), wish=(.7, -1, 0))


@scene('splinter/rest')
@gentle
def rest(s):
    """What does she do with the name? The trees see them from above: she has both hands on her broom, and looks up at him. He hangs over his like a coat over a chair."""
    her = s.heroine((-2.3, 0, .5), 26, 'sad')
    him = s.person('rowan', (2.7, 0, -.3), -26, 'sad')
    her.hangs, ground = 1, g.floor(him)
    g.stand(her, 'L', step=1., hips=9)
    g.stand(him, 'R', step=.6, hips=6)
    her.spine(bow=4, lean=7, twist=4)
    him.spine(bow=20, lean=5)
    for side in 'LR': him.shoulder(side, up=14)
    slender(him)
    slender_heroine(s)
    s.view(at=(her.at['head'] + him.at['head']) / 2 * (0, 1, 1), scale=134, place=(800, 480), distance=26, rise=14)
    meets(her, him, -32, most=20)
    meets(him, her, 26, most=20)
    opens(s)
    for who, high, out in (him, 3.4, 4.2), (her, 3., 3.6): leans_on_broom(s, who, ground, high, out)
    by_day(s)


def gloved(*sides):
    """Lady Sable with her gloves on; `sides`: -1 for the right hand, 1 for the left one."""
    def wears(o):
        costumes.narrow(o)
        for side in sides: gloves.glove(o, side, '#6a1830', 1.4, shine=.2)
    return wears


costumes.OUTFITS['sable_gloved'] = gloved(-1, 1)
costumes.OUTFITS['sable_ungloved'] = gloved(-1)                                       # she has taken off the left one


def has_glove(s, who, at, F, fingers, back, wish=(.6, -1, -.1), size=.48):
    """Her right hand, in its glove, has the left one by its cuff, whose middle is a place."""
    from scenes.smoke import glove
    s.add(*glove(at, F, size, '#6a1830'))
    holds(who, 'R', at - F[:, 0] * .62 * size - F[:, 1] * .08, fingers, back, wish)


@scene('hail/steady')
def steady(s):
    """Isn't it a beautiful hand? Lady Sable has taken off one glove, and holds out the letter, for both to admire it. She looks at her who wrote it, and who has bent to it."""
    her = s.heroine((-2.5, 0, .3), 36, 'shy')
    sable = slender(s.person('sable_ungloved', (2.4, 0, 0), -22, 'happy'))
    her.hangs = 1
    g.stand(her, 'R', step=.9, hips=8)
    g.stand(sable, 'L', step=.9, hips=9)
    her.spine(bow=14, lean=1)
    sable.spine(bow=-9, lean=7, twist=-4)
    near(s, 138, 490, x=800, rise=4)
    meets(sable, her, 46, most=22)
    meets(her, sable, -36, most=20)
    opens(s)
    at, size = spot(s, 800, 890, 2.6), (1.8, 2.35)
    F = turn((0, 1, 0), -14) @ turn((0, 0, 1), -6) @ turn((1, 0, 0), -8)
    s.add(*holding.letter(at, F, size))
    holding.holds(sable, 'L', at, F * (-1, 1, -1), (*size, .1), wish=(.5, -1, -.1))
    has_glove(s, sable, before(sable, -.1, 1.9, 2.7), sable.R['root'] @ turn((0, 0, 1), 6), sable.R['root'] @ (.8, -.2, .5), sable.R['root'] @ (-.3, .5, .8))
    rests(her, 'L', 'R')
    by_day(s)


@scene('lamp/bark')
def bark(s):
    """It has rung. He stands with his hand on the bark, like a man who's looking for a word in the dark."""
    her = s.heroine((-2.1, 0, .3), 16, 'neutral')
    him = s.person('rowan', (2.2, -3.4, -.4), -30, 'surprised')
    her.hangs = 1
    sits(her, .3, 102, 112)
    her.spine(bow=4, lean=-4, twist=10)
    him.spine(bow=11, lean=4)
    meets(her, him, -22)
    meets(him, her, 20)
    s.add(trunk((-.2, 0, -4.4), 2.6))
    on_knee(her, 'L', -.1)
    leans_back(her, 'R')
    lies(him, 'R', (-1.6, 3., -1.9), (-.8, .7, -.1), (-.1, .1, 1), (.6, -1, 0))
    behind_back(him, 'L')
    near(s, 120, 560, rise=3)
    by_moon(s)


def pail(at, k=1.):
    """Of tin, full of water; `at` is its middle."""
    return [props.lathe(np.array([(.02, -.9), (.95, -.9), (1.22, .95), (1.28, 1.), (1.2, 1.02), (1.1, .5), (.02, .45)]) * k, (at, np.eye(3)), '#c2cad6', p.METAL, shine=.5),
            *(props.tube([at + k * np.array([r * np.cos(a), y, r * np.sin(a)]) for a in np.linspace(0, 2 * np.pi, 60)], .05, '#6c7484', p.METAL) for y, r in ((-.6, 1.), (.45, 1.15)))]


def rag(at, out, radius, seed=0):
    """A wet one, on the bark of a `trunk` that looks `out` there; a hand presses it on, and it bunches up around that and hangs down a little."""
    a, r = np.meshgrid(np.linspace(0, 2 * np.pi, 260, endpoint=False), np.linspace(.004, 1, 90))
    corners = sum(long * np.exp(-((np.angle(np.exp(1j * (a - way))) / .34) ** 2)) for way, long in ((-1.05, .75), (-2.3, .6), (2.5, .3), (.7, .35)))
    far = r * (.72 + corners + .03 * np.sin(11 * a + seed))
    folds = np.sin(9 * a + seed + 1.5 * r) + .6 * np.sin(16 * a - 2 * seed + 3 * r)
    high = .05 + .13 * np.clip(far * 2 - .6, 0, 1) * (1 + .6 * folds)
    x, y = far * np.cos(a), far * np.sin(a)
    across = np.cross((0, 1, 0), out)
    bark = np.sqrt(radius ** 2 - x ** 2) - radius
    v = at + x[..., None] * across + y[..., None] * np.array([0, 1, 0]) + (high + bark)[..., None] * out
    stripe = np.clip(1 - np.abs(np.abs(y + .82 + .06 * folds) - .07) / .03, 0, 1)[..., None]
    color = p.linear('#fff2d6') * (1 - stripe) + p.linear('#b8404a') * stripe
    m = p.Mesh(v.reshape(-1, 3), props.grid(90, 260), color.reshape(-1, 3), p.CLOTH, 'props', grain=26)
    if (m.normals @ out).mean() < 0: m.f = m.f[:, ::-1]
    return [m, p.Mesh(m.v - .03 * out, m.f[:, ::-1], m.color * .8, p.CLOTH, 'props', grain=26)]


def suds(tree, radius, angle, y, way, foam):
    """Where a rag has just been on a `trunk`: foam, and water that runs down from it."""
    rng, out = np.random.default_rng(3 if foam else 8), []
    on = lambda a, y, r=0.: tree + np.array([np.sin(a) * (radius + r), y, np.cos(a) * (radius + r)])
    ball = np.linspace(0, np.pi, 9)
    for t in rng.uniform(0, 1, foam) ** 1.3:
        size = rng.uniform(.02, .1) * (1.1 - .6 * t)
        place = on(angle + way * (.34 + .35 * t) + rng.normal(0, .06), y + .5 - 1.2 * t + rng.normal(0, .2), .03)
        out.append(props.lathe(np.c_[np.sin(ball) * size + 1e-4, np.cos(ball) * size], (place, np.eye(3)), '#eef8ff', p.WET, sides=14, shine=.5, gloss=30))
    for k in range(5):
        a, long = angle + way * rng.uniform(-.2, 1), rng.uniform(.8, 2.4)
        t = np.linspace(0, 1, 24)
        out.append(props.tube([on(a + .02 * np.sin(5 * u + k), y - .9 - long * u) for u in t], .014 + .035 * t ** 8 * (1 - t ** 60), '#e2f4ff', p.WET, sides=8, shine=.9, gloss=50))
    return out


@scene('lamp/wash')
def wash(s):
    """He reaches up as high as he can, and she has hold of the other rag."""
    her = s.heroine((-3.4, 0, .3), 42, 'happy')
    him = s.person('rowan', (3.5, 0, .7), -36, 'happy')
    her.hangs = 1
    her.spine(bow=8, lean=5)
    him.spine(bow=3, lean=-7)
    meets(her, him, -44, 24)
    meets(him, her, 42, 24)
    tree, radius = np.array([0, 0, -2.6]), 2.1
    s.add(trunk(tree, radius))
    for who, side, angle, y, fingers, elbow, foam in ((her, 'L', -.1, 4.5, (.55, .85, 0), (.7, -1, 0), 0), (him, 'R', .1, 9.1, (-.45, .9, 0), (.5, -.3, 1), 220)):          # hers would lie in his shadow
        out = np.array([np.sin(angle), 0, np.cos(angle)])
        at = tree + out * (radius + .08) + (0, y, 0)
        s.add(*rag(at, out, radius, 2 * angle), *suds(tree, radius, angle, y, -np.sign(angle), foam))
        lies(who, side, at + .06 * out, fingers, out, elbow, .8)
    rests(her, 'R')
    R, hold = him.R['root'], before(him, 1.05, 1.4, 2.4)
    g.grip(him, 'L', g.Rod(hold + R[:, 2], hold - R[:, 2], .07), hold, R @ (1, .1, .1), wish=(.2, -.6, -1))
    a = np.linspace(0, np.pi, 40)[:, None]
    s.add(*pail(hold - (0, 2.05, 0), .82), props.tube(hold - (0, 1.25, 0) + R[:, 2] * np.cos(a) + np.array([0, 1.25, 0]) * np.sin(a) ** .7, .06, '#6c7484', p.METAL, shine=.6))
    near(s, 109, 510, x=802, rise=4)
    by_moon(s)


def chairs(s, her_feels, sable_feels, apart=7.1, turned=26, id='sable_near'):
    """The only two that are left, by the fire."""
    her = s.heroine((-apart / 2, 0, 0), turned, her_feels)
    sable = s.person(id, (apart / 2, 0, 0), -turned, sable_feels)
    her.hangs, ground = 1, g.floor(sable)
    for who, m in ((her, 1), (sable, -1)):
        sits(who, 4.5)
        s.add(*furniture.chair(who.at['root'] * (1, 0, 1) + (0, ground, 0) + who.R['root'] @ np.array([0, 0, .6]), furniture.ahead(turned * m), '#7a4632'))
    return her, sable


def by_fire(s, **more):
    lit(s, (.15, .1, .9), (1.2, .84, .56), (.7, .5, -.5), (1.9, 1., .5), (.36, .3, .42), seen=True, **more)


@scene('scar/chairs')
def tea_for_two(s):
    """It's hard to talk to somebody who only asks. She puts one spoon of sugar into her cup, and another."""
    her, sable = chairs(s, 'neutral', 'shy', 5.9, 28)
    her.spine(bow=12, twist=16)
    sable.spine(bow=8, twist=-16)
    meets(her, sable, -22)
    meets(sable, her, 22)
    sable.wind = sable.R['root'] @ (.5, 0, -1.6)                                           # her hair lies behind her shoulders
    at, R = before(her, .1, 3.1, 3.2), her.R['root']
    F = np.stack([R @ (-1, 0, 0), (0, 1, 0), R @ (0, 0, -1)], 1)
    s.add(*holding.cup(at - F @ (.62, -.42, 0) * 1.25 - (0, .45, 0), F * 1.25))
    rod = g.Rod(at + (0, 1, 0), at - (0, 1, 0), .5)
    for side, m in (('R', -1), ('L', 1)): g.grip(her, side, rod, at + (0, .05 * m, 0), R @ (m, 0, .3), wish=(.5, -1, -.1))
    at, R = before(sable, .35, 2.45, 3.3), sable.R['root']
    F = np.stack([R @ (1, 0, 0), (0, 1, 0), R @ (0, 0, 1)], 1)
    s.add(*holding.cup(at - F @ (.62, -.42, 0) * 1.25, F * 1.25))
    dish = props.lathe(np.array([(.01, .0), (.3, .0), (.72, .14), (.74, .12), (.34, -.06), (.01, -.06)]) * 1.25, (at, np.eye(3)), '#f4ede2', p.WET, shine=.5)
    s.add(dish)
    closes(sable, 'L', g.Solid(dish), at + R @ np.array([.7, .05, .1]), R @ (-.8, -.1, .5), R @ (.3, -.9, .2), (.5, -1, -.1), (60, 50, 30), (0, 0, 0))
    thumb(sable, 'L', 25, 40, 50, -30)
    tip, end = at + R @ np.array([.05, .5, 0]), at + R @ np.array([-.65, 1.5, .1])
    s.add(props.tube([tip, end], .035, '#e0d4c0', p.METAL, shine=.8))
    holds(sable, 'R', tip + (end - tip) * .85, R @ (.6, -.3, .75), R @ (-.5, .7, .4), (.35, -1, -.2))
    near(s, 142, 500, rise=5)
    by_fire(s)


@scene('scar/letters')
def aloud(s):
    """He'd told his father about each tree by name. She reads it to her, until the candle is low."""
    her, sable = chairs(s, 'neutral', 'shy', 5.9, 28)
    her.spine(bow=10, twist=12)
    sable.spine(bow=12, twist=-16)
    sable.wind = sable.R['root'] @ (.5, 0, -1.6)
    at = before(her, .85, 2.9, 3.5)
    F = her.R['root'] @ turn((1, 0, 0), 30) @ turn((0, 1, 0), 180)
    s.add(*holding.letter(at, F, (1.7, 2.2)))
    for side in 'RL': holding.holds(her, side, at, F, (1.7, 2.2, .03), wish=(.2, -1, -.2))
    her.minds = at
    meets(her, sable, -22)
    meets(sable, her, 22)
    in_lap(sable, 'R', -.2)
    in_lap(sable, 'L')
    near(s, 142, 500, rise=5)
    by_fire(s)


@scene('scar/held')
def held(s):
    """Her hand lies on the other one's, on the arm of a chair, and neither of them has noticed."""
    her, sable = chairs(s, 'sad', 'sad', 5.6, 30)
    her.spine(bow=16, twist=16)
    sable.spine(bow=13, twist=-14)
    meets(her, sable, -18)
    meets(sable, her, 18)
    sable.wind = sable.R['root'] @ (.5, 0, -1.6)
    near(s, 166, 400, rise=7)
    at = (her.at['root'] + sable.at['root']) / 2 + (.35, 2.8, 4.5)
    lies(sable, 'R', at, (-.55, -.25, .8), (-.1, 1, .35), (.6, -1, -.1))
    sable.fingers('R', each=[(22, 30, 16), (24, 30, 16), (26, 30, 16), (28, 30, 16)], thumb=(10, 12, 10), spread=g._splay(-1)).bend()
    g.touch(her, 'L', sable, 'handback.R', (1, -.35, .15), most=(50, 45, 25), wish=(.6, -1, -.1), yaw=10, shift=(-.3, -.1, .5), press=0)
    her.fingers('L', each=[(16, 34, 20), (19, 36, 21), (23, 38, 22), (27, 40, 23)], thumb=(10, 12, 12), spread=g._splay(-2)).bend()
    in_lap(her, 'R')
    lies(sable, 'L', lap(sable, 'L', .5, .5), sable.R['root'] @ (-.5, -.1, .8), (0, 1, .1), (.8, -1, -.2), 1.3)
    by_fire(s)


def crust(s, who, side, at):
    """What is left of a loaf, in a hand."""
    R = who.R['root']
    s.add(*props.loaf(at, (.3, .8, .5), .6))
    m = 1 if side == 'L' else -1
    round_thing(who, side, at, .54, R @ np.array([-.5 * m, .1, .9]), R @ np.array([.6 * m, -.7, .2]), (.5, -1, -.1))


@scene('bread/say')
def say(s):
    """In the middle of the grass, where all of them can hear it."""
    her = s.heroine((-2.2, 0, .5), 62, 'sad')
    him = s.person('rowan', (2.2, 0, -.4), -40, 'sad')
    her.hangs = 1
    her.spine(bow=3)
    him.spine(bow=7)
    meets(her, him, -26)
    meets(him, her, 16)
    crust(s, him, 'L', before(him, .1, 2.8, 3.1))
    rests(him, 'R')
    rests(her, 'L', 'R')
    near(s, 166, 470, turn=10)
    by_moon(s)


@scene('lead/here')
def here(s):
    """Say it here. They stand face to face in the open grass, and she has hold of his arm, for him or for herself."""
    him = s.person('rowan', (2.6, 0, 0), -50, 'sad')
    her = s.heroine((-2.5, 0, 0), 50, 'sad')
    her.hangs = 1
    g.stand(him, 'L', 1.6, .5, 5)
    g.stand(her, 'R', 1.3, .6, 6)
    him.spine(bow=9)
    her.spine(bow=5)
    meets(him, her, 24)
    meets(her, him, -24)
    R = him.R['root']
    g.arm(him, 'R', him.at['upperarm01.R'] + R @ np.array([.2, -2.9, 3.]), R @ unit((.5, -.2, .8)), R @ unit((-.2, .9, .3)), (.6, -1, -.2))
    him.fingers('R', each=[(60, 84, 50)] * 4, thumb=(20, 32, 36, 24), spread=g._splay(0)).bend()
    takes_arm(her, 'L', him, 'R', .75, back=(-.2, .9, .4))
    rests(him, 'L')
    stances.act(her, 'R', 'breast')
    near(s, 138, 480, x=795, rise=2)
    by_moon(s)


@scene('bread/hurt')
def hurt(s):
    """She has seven years of questions ready, and no full stop."""
    sable = s.person('sable', (-2.1, 0, .2), 54, 'sad')
    him = s.person('rowan', (2.2, 0, -.2), -50, 'sad')
    sable.spine(bow=13)
    him.spine(bow=3)
    meets(sable, him, -24)
    meets(him, sable, 22)
    sable.wind = sable.R['root'] @ (.5, 0, -1.6)                                           # her hair lies behind her shoulders
    stances.act(sable, 'R', ('breast', dict(shift=(0, -.1, 0))))
    rests(sable, 'L')
    rests(him, 'L', 'R')
    near(s, 164, 470, turn=-8)
    by_day(s)


def quilt(at, F, wide, long, knees, color):
    """Over the legs of somebody who sits up in bed; `knees`: how high they lift it, and where."""
    u, v = np.meshgrid(np.linspace(-1, 1, 120), np.linspace(0, 1, 160), indexing='ij')
    high, far = knees
    bump = sum(np.exp(-((u - m * .3) / .3) ** 2) for m in (-1, 1)) * np.exp(-((v * long - far) / 1.5) ** 2) * high
    fold = .09 * np.sin(9 * u + 5 * v + 2 * np.sin(4 * v)) + .06 * np.sin(17 * v - 6 * u)
    x = np.stack([u * wide / 2 * (1 - .02 * v), bump + fold + .35 * np.sin(np.pi * np.clip(v * 9, 0, 1)) - 12 * np.clip(np.abs(u) - .97, 0, 1) - 70 * np.clip(v - .92, 0, 1), np.minimum(v, .94) * long], -1)
    m = p.Mesh(x.reshape(-1, 3) @ F.T + at, props.grid(120, 160, False), color, p.CLOTH, 'props', grain=30)
    if m.normals[:, 1].mean() < 0: m.f = m.f[:, ::-1]
    return m


def blanket(who, out, x, wide, top, color, thick=.6):
    """Over somebody who lies in bed and is seen from above: we look at it as at somebody who stands. It ends at a height, where it is turned down; the arm on the side `out` lies on it."""
    from scipy.ndimage import gaussian_filter, maximum_filter
    n, m = 240, 520
    X, Y = np.meshgrid(x + np.linspace(-.5, .5, n) * wide, np.linspace(top - 13, top, m), indexing='ij')
    own = who.v[g._SKIN[(g.ARM[out] + g.HEAD)[g._SKIN] < .5]]
    i, j = ((own[:, 0] - X[0, 0]) / wide * (n - 1)).round().astype(int), ((own[:, 1] - Y[0, 0]) / 13 * (m - 1)).round().astype(int)
    high, ok = np.full((n, m), -1.6), (i >= 0) & (i < n) & (j >= 0) & (j < m)
    np.maximum.at(high, (i[ok], j[ok]), own[ok, 2])
    Z = gaussian_filter(maximum_filter(high, (65, 41)), (27, 24), mode='nearest') + thick
    u, v = (X - x) / wide * 2, top - Y
    Z += .09 * np.sin(7 * u + 1.3 * v + 1.5 * np.sin(v)) + .05 * np.sin(4.1 * v - 6 * u) - 2.5 * np.clip(np.abs(u) - .9, 0, 1)
    a, b = (X - x) / 1.15 + .5, v / 1.15                                                   # patches, with seams between them
    seam = np.minimum(np.abs(a - np.round(a)), np.abs(b - np.round(b)))
    Z -= .07 * np.exp(-(seam / .06) ** 2)
    tones = np.random.default_rng(7).uniform(.62, 1.3, (20, 20))[np.floor(a).astype(int) % 20, np.floor(b).astype(int) % 20]
    sheet = p.Mesh(np.stack([X, Y, Z], -1).reshape(-1, 3), props.grid(n, m, False), (p.linear(color) * tones[..., None]).reshape(-1, 3), p.CLOTH, 'props', grain=30)
    if sheet.normals[:, 2].mean() < 0: sheet.f = sheet.f[:, ::-1]
    edge = np.stack([X[:, -1], Y[:, -1] - .25, Z[:, -1].max() * .3 + Z[:, -1] * .7 + .16], 1)
    return sheet, furniture.band(edge, (0, 1, 0), .52, .13, '#e9e6f2')


def covered(who, out, top):
    """Of their clothes, nothing below a height comes through a blanket, but for the arm that lies on it, in a long sleeve. What hangs beside it is tucked in."""
    seated, skin, arm, elbow = who.seated, cKDTree(who.v[g._SKIN]), g.ARM[out][g._SKIN] > .5, who.at['lowerarm01.' + out]
    sleeve = cKDTree(who.v[g._SKIN[arm]])
    def above(meshes):
        for m in seated(meshes):
            away, near = skin.query(m.v)
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'body'):
                lies_on = arm[near] & (away < .36)
                m.f = m.f[((m.v[:, 1] > top) | lies_on & (m.v[:, 1] > elbow[1] - .4))[m.f].any(1)]
                beside = np.clip((sleeve.query(m.v)[0] - .45) / .5, 0, 1) * np.clip((top + .9 - m.v[:, 1]) / .5, 0, 1)
                m.v, m._n = m.v - np.outer(beside, (0, 0, 1.4)), None
            elif m.layer.split('/')[-1] == 'body': m.f = m.f[((np.linalg.norm(m.v - elbow, axis=1) > 1.2) & (m.v[:, 1] > top + 1))[m.f].all(1)]
            yield m
    who.seated = lambda meshes: list(above(meshes))


def pillow_under(who, x, size, leans, color, deep=.8):
    """The pillow that somebody's head lies in who is seen from above; `x`: its middle, `deep`: how far behind the eyes it begins."""
    at = np.array([x, eyes(who)[1] + .5, eyes(who)[2] - size[2] / 2 - deep])
    return furniture.pillow(at, turn((0, 0, 1), leans), size, color, who.v[g._SKIN])


@costumes.outfit('rowan_night')
def nightshirt(o):
    tailor.trousers(o, '#5a4a3c')
    tailor.shirt(o, '#efe6d4', open_=.6, weave=weaves.plain(.02, .04), folds=.1)


@scene('kiss/planks')
def planks(s):
    """Two beds, seen from above, with a wall of planks between them. Each has a palm on it. They are posed upright, and their beds are behind them."""
    her = s.heroine((-2.9, 0, 0), 48, 'shy')
    her.hangs = 1
    him = s.person('rowan_night', (2.95, -.5, 0), -48, 'shy')
    her.spine(bow=20, lean=-5)
    him.spine(bow=17, lean=7)
    for who, to, tilt in (her, 40, 15), (him, -40, -17):
        g.look(who, to, 4, tilt)
        who.looks_up, who.gaze = True, (np.sign(to) * 12, 0)
    near(s, 160, 520)
    for who, side, m, high in ((her, 'R', 1, 5.3), (him, 'L', -1, 4.9)):
        lies(who, side, np.array([-.28 * m, high, 1.7]), (0, 1, .05), (-m, 0, .12), (-.1, -1, 1. if who is her else .6), .4, True)
        behind_back(who, 'RL'[side == 'R'])
    for who, side, cover, tone in ((her, 'R', '#7f8ab4', '#dfe2f2'), (him, 'L', '#a8806e', '#f2e6d6')):
        x = np.copysign(2.45, who.at['head'][0])
        s.add(props.box((x, 0, -2.6), np.eye(3), (4.9, 26, 2.2), '#c9c6dc', soft=.5, grain=20), pillow_under(who, x * .98, (4.7, 3.7, 2.6), np.sign(x) * 7, tone),
              *blanket(who, side, x * 1.12, 4.8, who.at['lowerarm01.' + side][1] - .45, cover, .3))
        covered(who, side, who.at['lowerarm01.' + side][1] - .5)
    no_scarf(her)
    lit(s, (-.55, .6, .7), (.82, .88, 1.1), (.75, .4, -.5), (1.2, 1.3, 1.9), (.42, .44, .68), seen=True, lamps=[((4.6, 8, 3.4), (1.1, .66, .34), 4.)])


@scene('splinter/who')
def who_(s):
    """There are three of them in the garden, and one was going to lie. Sable has her chin on her fist, as one waits for a class; she leans away from it, holds another man's coat together, and has nothing to say yet. Behind her he has his hands behind his back."""
    her = s.heroine((-1.2, 0, .2), 30, 'surprised')
    him = s.person('rowan', (-4.3, 0, -2.6), 30, 'sad')
    sable = slender(s.person('sable', (3.7, 0, .7), -38, 'angry'))
    her.hangs = 0
    g.stand(her, 'R', step=1., hips=9)
    g.stand(sable, 'L', step=1.2, hips=8)
    her.spine(bow=-10, lean=-8, twist=4)
    him.spine(bow=14, lean=-3)
    sable.spine(bow=12, lean=-6, twist=-8)
    for side in 'LR': him.shoulder(side, up=12)
    for who in (him, her, sable): rests(who, 'L', 'R')
    meets(her, sable, -26)
    meets(sable, her, 28)
    meets(him, her, -24)
    near(s, 122, 510, her, sable, x=880, rise=2)
    opens(s)
    behind_back(him, 'L', 'R')
    on_fist(sable, 'R')
    sable.fingers('R', each=[(62, 84, 40), (68, 88, 42), (72, 90, 44), (74, 92, 46)], thumb=(30, 60, 60), spread=g._splay(0)).bend()
    g._again(sable, 'R', sable.v[g.vertex('chin')] - (0, .1, 0) - (sable.at['finger2-2.R'] + sable.at['finger3-2.R']) / 2)
    stances.act(sable, 'L', 'hip')
    stances.act(her, 'R', 'collar')
    leaf_in_hair(s, sable)
    by_day(s)


@scene('splinter/folded')
@gentle
def folded(s):
    """Sable wants a name, and holds out a hand for it. She won't say it, and has folded her arms; he stands behind them with a hand in his neck, and it's his."""
    her = s.heroine((-2.7, 0, .5), 48, 'angry')
    him = s.person('rowan', (.15, 0, -4.4), -4, 'shy')
    sable = slender(s.person('sable', (2.9, 0, .5), -46, 'angry'))
    her.hangs = 0
    g.stand(her, 'L', step=1.2, hips=8)
    g.stand(sable, 'L', step=1., hips=8)
    her.spine(bow=6, lean=3, twist=2)
    him.spine(bow=10, lean=-3)
    sable.spine(bow=16, lean=-3, twist=-4)
    for side in 'LR': him.shoulder(side, up=12)
    for who in (him, her, sable): rests(who, 'L', 'R')
    meets(her, sable, -26)
    meets(sable, her, 26)
    meets(him, her, 4)
    near(s, 138, 500, her, sable, x=770, rise=2)
    opens(s)
    stances.act(her, 'R', 'folded')
    stances.act(him, 'R', 'neck')
    stances.act(sable, 'L', 'hip')
    g.arm(sable, 'R', sable.at['upperarm01.R'] + (-1.4, -2.1, 2.5), (-.85, .25, .3), (.1, -.9, .4), (.7, -1, -.1))
    g.relaxed(sable, 'R', .8, 1, thumb=(-6, 6, 8))
    leaf_in_hair(s, sable)
    by_day(s)


def chalked(s, door, place):
    """The shed's door, and the map of the orchard on it: where one can talk."""
    for k in range(12): s.add(props.box((-7.4 + k * 1.24, 0, door - .2), np.eye(3), (1.2, 26, .3), ('#6ea296', '#669a8e', '#76aa9c')[k % 3], p.WET, soft=.05, shine=.12, grain=16))
    def draw(pen, w, tall):
        line = lambda *q: pen.line([(x * w, y * tall) for x, y in q], fill='#fbfff6', width=int(w * .018), joint='curve')
        a = np.linspace(0, 2 * np.pi, 40)
        line(*((.5 + .44 * np.cos(k) * (1 + .04 * np.sin(3 * k)), .5 + .42 * np.sin(k) * (1 + .05 * np.cos(4 * k))) for k in a))
        for x, y, r in ((.25, .35, .05), (.35, .28, .05), (.3, .48, .045), (.66, .3, .07), (.76, .42, .07), (.62, .68, .1), (.42, .74, .09)):
            line(*((x + r * np.cos(k), y + r * np.sin(k)) for k in a)); line((x, y + r), (x, y + r * 2))
        line((.1, .6), (.3, .62), (.5, .55), (.56, .4), (.9, .56))
    at = np.array([*place, door + .02])
    s.add(*holding.leaf(at, np.eye(3), (3.5, 3.1), holding.picture((3.5, 3.1), draw, '#4f8478'), 0))
    return at


@scene('hail/map')
@gentle
def map_(s):
    """It is there in chalk where one can talk. He has a finger on the old ones, between their heads, and looks down at her, who has bent to it, and learns where one gets away with things."""
    him = slender(s.person('rowan', (3.55, 0, .4), -34, 'neutral'))
    her = s.heroine((-2.85, 0, .4), 40, 'neutral')
    her.hangs = 1
    g.stand(him, 'L', step=.9, hips=8)
    g.stand(her, 'R', step=.9, hips=9)
    him.spine(bow=4, lean=-2, twist=-4)
    her.spine(bow=16, lean=4, twist=4)
    for who in (him, her): rests(who, 'L', 'R')
    at = chalked(s, -1.2, (-.35, eyes(him)[1] + 1.55))
    meets(him, her, 24)
    meets(her, him, -30)
    near(s, 120, 560, him, her, x=800, rise=2)
    opens(s)
    points(him, 'R', at + (-.28, -.7, .1), (-.6, .7, -.4), (.5, .4, .8), (.6, -1, -.3))
    tucks(her, 'L')
    by_day(s)


@scene('hail/goose')
def goose(s):
    """His father laughed so much that he had to hold on to the goose. She was deeply offended."""
    from scenes import glasshouse
    he = slender(s.person('alder', (0, 0, 0), 4, 'happy', mouth=1., lids=1.))
    g.stand(he, 'L', step=.9, hips=8)
    he.spine(bow=-12, lean=-7, twist=8)
    for side in 'LR': he.shoulder(side, up=8)
    rests(he, 'L', 'R')
    g.look(he, -14, -8, -14)
    he.looks_up = True
    at = before(he, .3, 4., 2.6)
    F = turn((0, 1, 0), -38) @ turn((0, 0, 1), 12)
    bird = holding.goose(at, F)
    s.add(*bird)
    body = g.Solid(bird[0])
    closes(he, 'R', body, at + F @ np.array([-.9, -.3, .9]), (1, -.1, .2), (-.1, -.2, 1), (1, -1, .2), most=(30, 30, 20))
    closes(he, 'L', body, at + F @ np.array([1., -.55, .6]), (-.9, .35, .3), (.3, -.2, 1), (1, -.8, .2), most=(40, 40, 25))
    near(s, 142, 500, x=690, rise=3)
    by_day(s)


@scene('hail/judge')
@gentle
def judge(s):
    """She has turned round on the bench, an arm on its back. He leans on that with both hands, and has bent down to her: that's the work."""
    her = s.heroine((-1.8, 0, 0), 14, 'surprised')
    him = s.person('rowan', (2.3, -2.5, -4.2), -24, 'sad')
    her.hangs, ground = 1, g.floor(her)
    sits(her, 4.4)
    s.add(*bench(np.array([0, ground, -.2]), 11))
    her.spine(bow=10, twist=14, lean=-7)
    him.spine(bow=32, lean=-3)
    back = ground + 4.4 + 3.5
    for side in 'LR': her.shoulder(side, up=16)
    g.look(her, 34, -4, 5)
    her.looks_up, her.gaze = True, (16, 6)
    meets(him, her, 20)
    slender(him)
    near(s, 132, 500, x=810, rise=5)
    opens(s)
    for side, x in ('R', 1.2), ('L', 3.8): g.grip(him, side, g.Rod((x - 1, back, -1.8), (x + 1, back, -1.8), .3), np.array([x, back, -1.8]), (0, .9, .45), wish=(1, -.5, -.1))
    lies(her, 'L', (.1, back + .05, -1.5), (.9, -.1, -.2), wish=(.7, .1, -.4), curl=1.4)
    on_knee(her, 'R')
    by_day(s)


def tin_box(s, him):
    """On his knees, where it's a table. Gives its middle and its axes."""
    box, R = before(him, 0, 1.75, 3.1), him.R['root']
    s.add(props.box(box, R, (3.6, 1.3, 2.6), '#b8404e', p.METAL, soft=.12, shine=.4), props.box(box + (0, .58, 0), R, (3.75, .22, 2.75), '#d8606a', p.METAL, soft=.08, shine=.4))
    return box, R


@scene('orchard/pen')
def pen(s):
    """The tin box on his knees is the table. They write to a dead man, and only one of them knows it."""
    him = s.person('rowan', (-2.6, 0, 0), 14, 'neutral')
    her = s.heroine((2.65, 0, -.3), -10, 'sad')
    her.hangs, ground = 1, g.floor(him)
    for who in (him, her): sits(who, 4.)
    barrow(s, ground)
    him.spine(bow=10, twist=8)
    her.spine(bow=14, lean=-4, twist=-10)
    meets(her, him, 24)
    meets(him, her, -34)
    box, R = tin_box(s, him)
    flat = np.stack([R[:, 0], -R[:, 2], R[:, 1]], 1)
    s.add(*holding.letter(box + (0, .8, 0) + R @ np.array([.1, 0, .1]), flat, (1.5, 2.)))
    tip = box + (0, .78, 0) + R @ np.array([-.25, 0, .1])
    end = tip + R @ np.array([-.55, 1.5, -.5])
    s.add(*props.pencil(tip, end, '#3a2c3c'))
    holds(him, 'R', tip + (end - tip) * .3, R @ unit((.75, -.4, .5)), R @ unit((-.5, .7, .3)), (.7, -1, 0))
    lies(him, 'L', box + (0, .72, 0) + R @ np.array([1.1, 0, .15]), R @ (-.3, 0, .95), (0, 1, 0), (.15, -1, -.3), 1.1)
    at = before(her, .1, 2.7, 3.5)
    F, size = to_both(her), (1.6, 2.1)
    s.add(*holding.letter(at, F, size, seed=8))
    keeps(her, at, F, size)
    near(s, 140, 500, turn=8, rise=10)
    by_day(s)


@scene('orchard/rained')
def rained(s):
    """The pen lies on the sheet. It comes towards him, and he turns aside and lets it pass; she has a hand on his arm."""
    him = s.person('rowan', (-2.3, 0, 0), 22, 'sad')
    her = s.heroine((2.35, 0, -.2), -24, 'sad')
    her.hangs, ground = 1, g.floor(him)
    for who in (him, her): sits(who, 4.)
    barrow(s, ground)
    him.spine(bow=16, twist=4)
    her.spine(bow=12, lean=-8, twist=-10)
    meets(her, him, 24)
    meets(him, her, -34)
    box, R = tin_box(s, him)
    flat = np.stack([R[:, 0], -R[:, 2], R[:, 1]], 1)
    s.add(*holding.letter(box + (0, .74, 0) + R @ np.array([-.2, 0, -.1]), flat @ turn((0, 0, 1), -14), (1.6, 2.1), seed=8), *holding.letter(box + (0, .8, 0) + R @ np.array([-.6, 0, .1]), flat, (1.5, 2.)),
          *props.pencil(box + (0, .88, 0) + R @ np.array([-1.1, 0, .5]), box + (0, .88, 0) + R @ np.array([.3, 0, -.3]), '#3a2c3c'))
    lies(him, 'L', box + (0, .78, 0) + R @ np.array([1.05, 0, .3]), R @ (-.5, 0, .8), (0, 1, 0), (.1, -1, -.3), firm=True)
    lies(him, 'R', box + (0, .72, 0) + R @ np.array([-1.4, 0, .1]), R @ (.5, 0, 1), (0, 1, 0), (.1, -1, -.3), firm=True)
    g.touch(her, 'R', him, 'handback.L', (-.95, 0, .25), wish=(.5, -1, -.2), yaw=15)
    in_lap(her, 'L')
    near(s, 150, 490, turn=4, rise=10)
    by_day(s)


@scene('splinter/stay')
@felt('rowan', shy=dict(eyebrows_inner_up=.3, eyebrows_up=.4, slant=0, mouth_corner_puller=.95, mouth_compression=0, cheeks=.06, eye_opened_up=.2))
@gentle
def stay(s):
    """She has laid her head on his shoulder, and for once doesn't look where the wall is lowest. He has an arm behind her back, has caught a leaf out of the air without looking, and means it with his whole face."""
    him = s.person('rowan', (1.6, 0, -.6), -4, 'shy')
    her = s.heroine((-1., 0, .1), 10, 'shy')
    her.hangs, ground = 1, g.floor(him)
    g._tip(her, (1, 0, 0), -14)
    sits(him, .3, 88, 14)
    sits(her, .3, 76, 14)
    slender(him)
    slender_heroine(s)
    her.spine(bow=2, lean=12)
    him.spine(bow=-2, lean=-4, twist=-10)
    g.look(her, 16, 2, -15)
    her.looks_up = True
    cheek = him.at['upperarm01.R'] + (.1, .75, .5) - her.v[g.vertex('cheek.L')]
    her.move = her.move + cheek * (1, 0, 1)
    him.move = him.move - cheek * (0, 1, 0)
    him.bend(), her.bend()
    g.look(him, -20, 12, -10)
    him.looks_up = True
    near(s, 160, 560, x=800, rise=4, turn=2)
    at, up = spot(s, 1110, 880, 2.8), unit((-.2, 1, .1))
    s.add(*glass_leaf(at + up * .22, frame((1, .2, .1), up), .5))
    g.grip(him, 'L', g.Rod(at + up, at - up, .07), at, (.6, .1, .8), wish=(.7, -1, -.1))
    g.touch(him, 'R', her, 'back')
    stances.joined(her, 'R', her.R['spine01'].T @ (lap(her, 'R', .45, .65) - (her.at['upperarm01.L'] + her.at['upperarm01.R']) / 2), -.1)
    by_moon(s)


@scene('splinter/friday')
@felt('rowan', shy=dict(eyebrows_inner_up=.3, eyebrows_up=.4, slant=0, mouth_corner_puller=.95, mouth_compression=0, cheeks=.06, eye_opened_up=.2))
@gentle
def friday(s):
    """She has always known when it's time to leave a place, and is on her feet already. He still sits on the stone, and her hand lies in his: stay."""
    her = s.heroine((-1.8, 0, -.9), -14, 'shy')
    him = s.person('rowan', (3.9, 0, 1.6), -40, 'shy')
    her.hangs, ground = 0, g.floor(him)
    g.stand(her, 'R', step=1., hips=9)
    sits(him, 5.6)
    s.add(props.box(him.at['root'] * (1, 0, 1) + (0, ground + 2.75, 0), him.R['root'], (5.2, 5.5, 4.4), '#8a8078', p.WET, soft=.5, shine=.1, grain=16))
    her.spine(bow=12, lean=8, twist=14)
    him.spine(bow=2, lean=-6, twist=-4)
    slender(him)
    slender_heroine(s)
    for who in (him, her): rests(who, 'L', 'R')
    near(s, 118, 560, x=825, rise=2)
    g.look(her, 24, 18, -6)
    g.look(him, -24, -14, 8)
    for who, gaze in (her, (10, -8)), (him, (-12, 8)): who.looks_up, who.gaze = True, gaze
    takes(him, 'R', her, 'L', her.at['upperarm01.L'] + (1.4, -3.8, 2.4), (.7, -.7, .2), (-.1, -.2, .9))
    lies(him, 'L', lap(him, 'L', .65, .3), him.R['root'] @ (-.4, 0, .9), wish=(.8, -1, -.2))
    by_moon(s)


def wicker(at, F):
    """A basket of willow with a high handle, lined with wool."""
    n, rows, out = 240, 120, []
    wide = lambda k: 1.02 + .4 * k ** .8                                                                          # it gets wider on its way up
    a, k = np.meshgrid(np.linspace(0, 2 * np.pi, n, endpoint=False), np.linspace(0, 1, rows))
    over = np.cos(a * 14 + np.floor(k * 11) % 2 * np.pi)                                                          # each withe goes before one rod and behind the next
    withe = np.abs(np.sin(k * 11 * np.pi)) ** .6
    r = wide(k) + .055 * over * withe
    place = lambda x, y, z: np.stack([x * 1.25, y, z * .9], -1).reshape(-1, 3) @ F.T + at
    tone = (.5 + .32 * withe + .22 * over * withe)[..., None] * p.linear('#d89a50') * 1.15
    out.append(props.outward(p.Mesh(place(np.sin(a) * r, -.9 + 1.25 * k, np.cos(a) * r), props.grid(rows, n), tone.reshape(-1, 3), p.CLOTH, 'props', grain=14), at))
    t = np.linspace(0, 2 * np.pi, 200)
    for m in (0, np.pi): out.append(props.tube(place(np.sin(t) * (1.43 + .05 * np.cos(t * 16 + m)), .38 + .05 * np.sin(t * 16 + m), np.cos(t) * (1.43 + .05 * np.cos(t * 16 + m))), .075, '#c08442', grain=14))
    t = np.linspace(-.08, np.pi + .08, 160)
    for m in (0, np.pi): out.append(props.tube(place(np.cos(t) * 1.36, .3 + 1.75 * np.sin(t) + .04 * np.sin(t * 20 + m), .05 * np.cos(t * 20 + m)), .07, '#b87a3c', grain=14))
    bumps = lambda x, a: (x + .07 * np.sin(x[..., ::-1] * 7 + 2 * np.sin(x * 4))) * (1.25, 1, .9)
    wool = props.lathe([(.02, .2), (.3, .21), (.6, .22), (.9, .26), (1.15, .34), (1.3, .4), (1.36, .36)], (at, F), '#efe5d6', shape=bumps, sheen=.5)
    out += [wool, tailor.fur(wool, '#fbf3e6', '#ffffff', .16, 30000, lay=.6, layer='props', width=.018, clumps=1.6)]
    return out


@scene('scar/basket')
def basket(s):
    """She has got up, and holds a basket that is lined with wool: she's the buyer."""
    her = s.heroine((-2.5, 0, .3), 20, 'surprised')
    sable = s.person('sable', (2.4, -2.6, -.4), -38, 'sad')
    her.hangs, ground = 1, g.floor(her)
    sits(her, 4.5)
    s.add(*furniture.chair(her.at['root'] * (1, 0, 1) + (0, ground, 0) + her.R['root'] @ np.array([0, 0, .6]), furniture.ahead(20), '#7a4632'))
    sable.move = sable.move + (0, ground - g.floor(sable), 0)
    sable.bend()
    her.spine(bow=3, twist=14)
    sable.spine(bow=8)
    meets(her, sable, -22)
    meets(sable, her, 22)
    at = before(sable, 0, 1.6, 3.1)
    R = sable.R['root']
    s.add(*wicker(at, R))
    for side, m in (('L', 1), ('R', -1)): lies(sable, side, at + R @ np.array([1.35 * m, -.75, .2]), R @ (-.7 * m, .1, .7), R @ (.6 * m, -.8, .1), (.6, -1, -.2), 1.6)
    in_lap(her, 'R')
    in_lap(her, 'L')
    near(s, 128, 520, rise=3)
    by_fire(s)


@scene('valley/heard')
def heard(s):
    """The last one, with a light in it. He'd swept round the place where it wasn't."""
    her = s.heroine((-2.1, 0, .4), 40, 'sad')
    him = slender(s.person('rowan', (2.35, 0, -.6), -36, 'sad'))
    her.hangs = 1
    her.spine(bow=9, lean=-2)
    him.spine(bow=15, lean=4)
    for who in s.folk:
        for side in 'LR': who.shoulder(side, up=7)
    at, R = before(her, .3, 3.9, 3.2), her.R['root']
    s.add(*glass_apple(at, R @ turn((0, 0, 1), -8), .6))
    round_thing(her, 'R', at, .6, R @ (.75, .45, .5), R @ (-.1, -.85, .5), (.6, -1, -.1))
    regards(him, at, 26, 4, -20)
    regards(her, him, -24)
    behind_back(him, 'L', 'R')
    rests(her, 'L')
    near(s, 154, 460, rise=3)
    by_day(s, lamps=[(at + (0, .9, 1.), (.7, .95, .7), 2.4)])


@scene('valley/ask')
def ask(s):
    """She has laid her hand on the old one: what would you like?"""
    her = slender_heroine(s, (-1.3, 0, 0), 30, 'shy')
    her.hangs = 1
    her.spine(bow=3, lean=7, twist=6)
    s.add(trunk((3.7, 0, -1.9), 2.7))
    n = unit((-.52, 0, .85))
    lies(her, 'L', np.array([3.7, 6.1, -1.9]) + n * 2.66, (-.1, 1, 0), n, (.5, -1, .3), .5)
    g.look(her, 42, -4, 8)
    her.looks_up = True
    her.gaze = (10, 6)
    rests(her, 'R')
    near(s, 186, 520, x=660)
    by_day(s)


# The Bishop's housekeeper, and the foreman of the twelve with the axes.
people.Person('martha', dict(sex=0, age=66, muscle=.4, weight=.5), {'head-scale-horiz-less': .3, 'head-round': .4, 'neck-scale-horiz-less': .9, 'r-cheek-volume-inflate': .3, **people.eyes(.3, -.2)},
              dict(skin='#e9bfa6', flush='#d8746a', deep='#a06a58', lips='#bf7468', iris=('#3a2c20', '#7c5c3c', '#b8946a'), lashes=.5, liner=.5, lash='#5a403a', warmth=1.1,
                   brow=dict(color='#a8989a', thick=.8, up=.01, slant=-.05)), eyes=(1.42, 1.42, 1.23), nose=(.86, .86, .94), smile=.045, ears=.8, ways=dict(neutral=dict(mouth_corner_puller=.3, mouth_depression=0, eyebrows_inner_up=.25)))
people.Person('foreman', dict(sex=1, age=46, muscle=.7, weight=.62), {'head-scale-horiz-less': .25, 'head-square': .35, 'neck-scale-horiz-less': .2, 'nose-volume-potato': .3, **people.eyes(.35, -.3)},
              dict(skin='#c98f6e', flush='#c0644c', deep='#84513a', lips='#a8665a', iris=('#2a1c14', '#5e4028', '#96704a'), lashes=.3, liner=.45, lash='#3a2820', warmth=1.,
                   brow=dict(color='#4a342a', thick=1.5, up=0, slant=-.08, hair=1.1)), eyes=(1.4, 1.42, 1.2), nose=(.92, .88, .96), smile=.02)


@costumes.outfit('martha')
def housekeeper(o):
    d = tailor.gown(o, '#5d5470', weaves.twill(.03), neck=.15, sleeve=1.5, waist=False)
    tailor.apron(o, d, '#f1ebe0', dark='#c8bcae', weave=weaves.plain(.02, .03), bib=(.85, 3.1), low=-.25)


@costumes.outfit('foreman')
def woodsman(o):
    tailor.trousers(o, '#3e3a3c')
    s = tailor.shirt(o, '#b4533e', sleeve=1.1, open_=.5, weave=weaves.checks('#ffffff', [(.4, .2, '#5a2c34', .6), (.9, .06, '#f0d0a0', .6)], .5), collar_=False, folds=.08)
    tailor.waistcoat(o, '#6b4a30', closes=1.6, weave=weaves.leather(), button='#d8b078', size=.01, wide=.12)
    tailor.shirt_collar(o, s, '#b4533e', .5, weave=weaves.plain(.02, .03), lift=(.04, .16))


@hairstyles.style('martha', shade='#9a9098', thin=.4)
def knot(head, rng, id): return hairstyles.pulled(head, rng, '#c2b8ba', (0, 7.6, -.9), 0, volume=.2, ears=True, length=1.25, look=hairstyles.WHITE)


@hairstyles.style('foreman', shade='#2e211c', thin=.6, beard=('#3a2a22', .7))
def cropped(head, rng, id):
    return hairstyles.crop(head, rng, '#4a352a', .6, .3, .3, way=(.5, .5, -.4), tousle=.15, curl=.03, waves=1., gravity=.3, cling=.9, clump=.65, locks=170, look=dict(tip=.4)) + [hairstyles.beard(head, rng, '#553c2e', .26)]


@scene('church/thanks')
def martha(s):
    """Behind the organ's bellows, with a bucket, and her shoes off. He was ever so proud of that "g"."""
    old = s.person('martha', (-2.6, 0, 0), 6, 'neutral')
    her = s.heroine((2.6, 0, .3), -8, 'surprised')
    her.hangs, ground = 0, g.floor(old)
    sits(old, 4.2)
    sits(her, 3.3)
    old.spine(bow=12, twist=16)
    her.spine(bow=8, twist=-16)
    meets(old, her, -22)
    meets(her, old, 22)
    s.add(props.box((0, ground + 3.75, -1.2), np.eye(3), (14, .6, 5), '#7a5038', p.WET, soft=.1, shine=.2, grain=20))
    at, R, k = before(old, 0, 1.75, 4.), old.R['root'], .84
    s.add(*pail(at, k))
    for side, m in (('L', 1), ('R', -1)): g.grip(old, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), 1.12 * k), at + (0, .1, 0), R @ (m, -.1, .1), wish=(.5, -1, -.1))
    in_lap(her, 'R', -.2)
    in_lap(her, 'L')
    near(s, 140, 500, rise=6)
    lit(s, (.3, .1, .9), (1.25, .9, .6), (-.7, .5, -.5), (1.6, 1., .6), (.34, .29, .44), seen=True)


@scene('scar/fire')
def fire(s):
    """On the hill, by a fire that is a good way off from the trees. He has four children."""
    him = s.person('foreman', (2.7, 0, 0), -6, 'sad')
    her = s.heroine((-2.6, 0, .2), 8, 'sad')
    her.hangs, ground = 1, g.floor(him)
    for who in (him, her): sits(who, 2.6, 90, 88)
    x = np.linspace(-9, 9, 60)
    s.add(props.tube(np.c_[x, ground + 1.35 + .05 * np.cos(x), -.4 + .1 * np.sin(x * .7)], 1.25 + .05 * np.sin(x * 2.3), '#6a4c3a', grain=12))
    him.spine(bow=18, twist=-16)
    her.spine(bow=10, twist=14)
    meets(her, him, -20)
    meets(him, her, 22)
    in_lap(her, 'R', -.2)
    in_lap(her, 'L')
    stem, R = before(him, -.75, 2.3, 3.9), him.R['root']
    F = frame((-.3, 1, .15), R @ (.2, 0, 1))[:, [2, 0, 1]]
    s.add(*holding.spoon(stem, F))                                                          # there's a pot on the fire
    g.grip(him, 'R', g.Rod(stem + F[:, 1], stem - F[:, 1], .09), stem, R @ (-.7, .1, .7), wish=(-.1, -1, -.1))
    lies(him, 'L', lap(him, 'L', high=.17) - R[:, 0] * .35, R @ (-.35, -.05, 1), firm=True)
    near(s, 140, 500, rise=5)
    lit(s, (-.3, .5, .7), (1.15, .82, .72), (.7, .4, -.5), (2., 1.1, .7), (.42, .36, .5), seen=True, lamps=[(spot(s, 810, 1480, 3.), (2.2, 1.2, .5), 4.)])


@scene('apple/gone')
def gone(s):
    """It has come off into her hand, and is warm. She has turned away with it, like a cat with a fish, and looks back over her shoulder. He looks out to the gate, and sees nothing of it."""
    him = s.person('rowan', (-1.3, 0, -4.4), -46, 'sad')
    her = s.heroine((1.5, 0, .8), 26, 'surprised')
    her.hangs = 0
    g.stand(him, 'R', step=.9, hips=8)
    him.spine(bow=-3, lean=-5, twist=-8)
    her.spine(bow=24, lean=4, twist=6)
    for side in 'LR': her.shoulder(side, up=12, forward=8)
    g.look(him, -58, -3, 0)
    him.gaze = (0, 0)
    him.looks_up = True
    near(s, 164, 570, her, rise=3, x=960)
    apple, R = before(her, .1, 3.3, 3.7), her.R['root']
    s.add(*glass_apple(apple, turn((0, 0, 1), -10), .62))
    rod = g.Rod(apple + (0, 1, 0), apple - (0, 1, 0), .62)
    for side, m in (('R', -1), ('L', 1)): g.grip(her, side, rod, apple - (0, .2 + .17 * m, 0), R @ (m, -.25, .1), wish=(.9, -.6, -.1), loose=.62)
    g.look(her, -26, 6, 8)
    her.gaze = (-20, 2)                                                         # to him
    rests(him, 'R')
    behind_back(him, 'L')
    by_day(s, lamps=[(apple + (0, .5, 1.2), (1.2, 1.5, .9), 2.6)])


@scene('apple/low')
@gentle
def low(s):
    """By the lowest branch, where the light in the apple reaches both. She has bent down to it, with her hands behind her back, as before a shop window. He has a hand under it, as one does for a bird."""
    him = s.person('rowan', (-2.6, 0, -.4), 8, 'shy')
    her = s.heroine((3.3, 0, -2.4), -34, 'surprised')
    her.hangs = 1
    g.stand(him, 'R', step=.9, hips=9)
    g.stand(her, 'L', step=1.1, hips=5)
    him.spine(bow=-6, lean=-5)
    her.spine(bow=21, lean=3)
    near(s, 136, 500, x=842, rise=3)
    apple = spot(s, 800, 720, .3)
    regards(her, apple, 24)
    regards(him, apple, -22)
    for who in s.folk: who.minds = apple
    opens(s)
    under, f = spot(s, 742, 866, 2.2), unit((.9, .25, .3))
    g.arm(him, 'L', under - f * .9, f, (.2, -.9, -.2), (.2, -1, .1))
    g.relaxed(him, 'L', 1.1, 1, thumb=(-8, 6, 8))
    rests(him, 'R')
    rests(her, 'L', 'R')
    by_day(s, lamps=[(spot(s, 760, 760, 1.5), (.3, .42, .28), 2.6)])
