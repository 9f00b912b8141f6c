"""Turns of long talks in "The Glass Orchard", and two in "Mooring Lights": what the words have people do just then."""
import numpy as np
from human import turn, unit
from scene import scene
from staging import *
from scenes.branches import along, barrow, before, by_day, by_moon, felt, gentle, in_lap, meets, on_bench, on_knee
from scenes.gales import in_rain, on_step
from scenes.glasshouse import sock
from scenes.moonclub import knife, plate
import gestures as g
import paint as p
import furniture, holding, props


@scene('orchard/shown')
@gentle
def shown(s):
    """She holds it out to him over the wall. He has his arms there, and looks at her over its edge."""
    him = slender(s.person('rowan', (3., 0, -2.3), -34, 'neutral'))
    her = slender_heroine(s, (-2.9, 0, .3), 44, 'shy')
    her.hangs, top = 1, 2.6
    g.stand(her, 'R', step=.9, hips=8)
    him.spine(bow=20, lean=-4, twist=4)
    her.spine(bow=10, lean=6)
    s.add(*along(top))
    meets(her, him, -36, most=22)
    meets(him, her, 24, most=18)
    near(s, 138, 490, x=800, rise=6)
    opens(s)
    at, size = spot(s, 785, 830, 1.8), (1.35, 1.8)
    F = turn((0, 1, 0), -8) @ turn((0, 0, 1), -6) @ turn((1, 0, 0), -18)
    s.add(*holding.letter(at, F, size))
    holds(her, 'L', at - F[:, 1] * .68 + F[:, 0] * .1, (.21, .8, -.56), (-.92, .1, -.37), (.3, -1, -.1), loose=.12)
    her.pinched = {}                                                                 # her thumb is before it already
    rests(her, 'R')
    lies(him, 'R', (1.4, top + .05, .1), (-.9, 0, .35), (0, 1, .1), (.5, -1, -.2), 1.1)
    lies(him, 'L', (2.6, top + .05, 1.3), (-.9, 0, .35), (0, 1, .1), (.5, -1, -.2), 1.1)
    by_day(s)


@scene('orchard/ladder')
@gentle
def ladder(s):
    """Both are red, and both very interested in the ladder, which stands between them. Each has a hand on it, as if they meant to buy it."""
    him = slender(s.person('rowan', (3.7, 0, -2.8), -38, 'shy'))
    her = slender_heroine(s, (-3.5, 0, -2.8), 38, 'shy')
    her.hangs = 1
    g.stand(him, 'L', step=1., hips=9)
    g.stand(her, 'R', step=1., hips=9)
    him.spine(bow=12, lean=-5, twist=4)
    her.spine(bow=4, lean=5, twist=-4)
    low, high, wood = np.array([-.15, -9, -1.2]), np.array([-.15, 17, -3.6]), dict(kind=p.WET, shine=.2, grain=20)
    at = lambda k, x=0.: low + (high - low) * k + np.array([x, 0, 0])
    steps = np.arange(.015, 1, .075)
    s.add(*[props.tube([at(k, m) for k in np.linspace(0, 1, 30)], .17, '#d09a5c', **wood) for m in (-.8, .8)], *[props.tube([at(k, -.8), at(k, .8)], .11, '#e2b074', **wood) for k in steps])
    near(s, 128, 500, x=800, rise=3)
    for who, to, tilt in (her, 34, 5), (him, -34, -5):
        g.look(who, to, 8, tilt)
        who.looks_up, who.gaze = True, (np.sign(to) * 14, -8)
    for who, side, m, lower in (her, 'L', -1, 2.2), (him, 'R', 1, 1.7):
        place = min(np.linspace(0, 1, 400), key=lambda k: abs(at(k)[1] - who.at['upperarm01.' + side][1] + lower))
        g.grip(who, side, g.Rod(at(place - .05, .8 * m), at(place + .05, .8 * m), .17), at(place, .8 * m), (0, .6, .8), wish=(.5, -1, -.1))
    rests(her, 'R')
    rests(him, 'L')
    by_day(s)


def bell(at, F, size=1.):
    """A small one of brass, with a handle of wood; `at` is where it's held."""
    low = [(.02, -.5), (.16, -.52), (.24, -.62), (.3, -.9), (.36, -1.18), (.5, -1.42), (.54, -1.5), (.5, -1.52), (.42, -1.38), (.3, -1.1), (.02, -.7)]
    wood = [(.02, .5), (.1, .48), (.13, .36), (.09, .2), (.12, 0), (.14, -.2), (.1, -.4), (.12, -.5), (.02, -.52)]
    place = lambda q: (np.array(q) * size, (at, F))
    return [props.lathe(*place(low), '#e2b04a', p.METAL, shine=.8, gloss=30), props.lathe(*place(wood), '#7a4a30', p.WET, shine=.3),
            props.tube([at + F @ np.array([0, y, 0]) * size for y in (-1., -1.4, -1.62)], np.array([.03, .03, .12]) * size, '#8a6230', p.METAL)]


@scene('hail/bell')
@gentle
def out_of_its_sock(s):
    """A bell: he rings it when he comes round a corner. He has taken its sock off. She has bent forward, as one does for a thing that shines."""
    her, him = on_bench(s, 'shy', 'happy', 6., (18, 2))
    her.spine(bow=28, lean=1, twist=12)
    him.spine(bow=2, lean=5, twist=-32)
    her.hangs = 0
    near(s, 130, 500, x=765, turn=-4, rise=5)
    meets(her, him, -38, most=20)
    regards(him, her, 36)
    opens(s)
    at = before(him, -.1, 4.2, 3.8)
    F = turn((0, 0, 1), -14)
    s.add(*bell(at, F, .95))
    g.grip(him, 'L', g.Rod(at + F[:, 1], at - F[:, 1], .115), at, (.45, .35, .8), wish=(-.1, -1, -.2))
    at = before(him, -1.4, 3.6, 2.6)
    s.add(*sock(at, turn((0, 1, 0), -8), .62))
    holds(him, 'R', at - (0, .08, 0), him.R['root'] @ (.6, -.1, .7), him.R['root'] @ (-.3, .5, .8), (.5, -1, -.2))
    folds_hands(her, .5, .75)
    by_day(s)


def folded_letter(at, F, size):
    """One that is written on inside, and shows a little of that."""
    def draw(pen, w, tall):
        holding.handwriting(pen, w, tall, .08, .94, 4, ink='#e6d6b4', seed=3)
        pen.rectangle((0, tall * .62, w, tall), fill='#fbf4e0')
        pen.line([(0, tall * .62), (w, tall * .62)], fill='#c9b48c', width=int(w * .012))
    return holding.leaf(at, F, size, holding.picture(size, draw, '#f1e5c8'), 0) + [props.box(at - F[:, 2] * .05, F, (*size, .06), '#f1e5c8', soft=.02)]


def coughs(who):
    """Into the right fist."""
    R, H = who.R['root'], who.R['head']
    mouth = who.v[g.MOUTH] + H @ np.array([0, -.1, .45])
    g.arm(who, 'R', mouth + R @ np.array([-.9, -.7, .3]), R @ (.9, .5, 0), R @ (0, .2, 1), (.7, -1, 0))
    g.relaxed(who, 'R', 4.)
    for _ in range(4): g._again(who, 'R', mouth + H @ np.array([0, .2, -.1]) - (who.at['finger2-1.R'] + who.at['finger2-2.R']) / 2)


@scene('hail/folds')
@felt('sable', happy=dict(gaze=(0, 0)))
def folds(s):
    """She folds it up, and doesn't give it back. Behind her somebody has a cough."""
    sable = slender(s.person('sable_ungloved', (1., 0, .8), -14, 'happy'))
    him = s.person('rowan', (-.7, 0, -8.8), -112, 'shy', lids=1.)
    sable.spine(bow=2, lean=-2)
    him.spine(bow=26)
    at = before(sable, -.25, 4.3, 3.)
    F = sable.R['root'] @ turn((0, 0, 1), 4) @ turn((1, 0, 0), -8)
    size = (1.75, 1.)
    s.add(*folded_letter(at, F, size))
    for side in 'RL': holding.holds(sable, side, at - F[:, 2] * .03, F * (-1, 1, -1), (size[0], size[1], .12), wish=(.3, -1, -.2))
    g.look(sable, -16, 5, 7)
    g.look(him, -96, 30, 0)
    him.looks_up = True
    coughs(him)
    rests(him, 'L')
    near(s, 166, 480, sable, x=960, rise=4)
    by_day(s)


def drenched(who):
    """Wet clothes are dark, and shine."""
    before = who.seated
    def wet(meshes):
        meshes = before(meshes)
        for m in meshes:
            if m.layer.split('/')[-1] not in ('hands', 'head', 'hair') and m.kind == p.CLOTH: m.color, m.shine, m.gloss, m.sheen = m.color * .6, .13, 12, 0
        return meshes
    who.seated = wet


@scene('saltmere/runs')
def runs(s):
    """He comes running along the quay, as nobody has ever seen him run."""
    him = s.person('elias_wet', (0, 0, 0), 34, 'surprised', mouth=.9)
    him.wind = np.array([-.3, .2, -1.])
    R = him.R['root'].copy()
    g._tip(him, (1, 0, 0), 14)
    him.bend()
    him.spine(bow=14, twist=-14, lean=-3)
    hip = lambda side: him.at['upperleg01.' + side]
    g.leg(him, 'L', hip('L') + R @ np.array([.1, -6., 2.3]), R @ (.1, .6, 1), R @ (.1, -.25, 1), R @ (0, 1, .2))
    g.leg(him, 'R', hip('R') + R @ np.array([0, -7.2, -2.6]), R @ (0, -.2, 1), R @ (0, -.87, .5), R @ (0, .5, .87))
    shoulder = lambda side: him.at['upperarm01.' + side]
    g.arm(him, 'R', shoulder('R') + R @ np.array([.3, -1.5, 3.5]), R @ (.35, .8, .45), R @ (-1, .2, .1), (.5, -1, -.3))
    g.arm(him, 'L', shoulder('L') + R @ np.array([1.1, -3., -1.2]), R @ (.1, -.3, 1), R @ (1, .1, .1), (.6, 0, -1))
    for side in 'RL': g.relaxed(him, side, 3.7, -1, thumb=(30, 25, 25))
    g.look(him, 12, 6, 5)
    drenched(him)
    near(s, 150, 450, him, x=800)
    in_rain(s)


@scene('step/thumb')
def thumb(s):
    """The knife has slipped. She looks at him over her thumb, from his hair to his shoes; of him we see his back."""
    tilda, ground = on_step(s, 'surprised', False)
    tilda.hangs = 1
    him = s.person('ansel', (-1.9, 0, 5.6), 152, 'shy')
    him.move = him.move + (0, ground - g.floor(him), 0)
    him.spine(bow=6)
    g.look(tilda, -26, 0, 5)
    tilda.gaze, tilda.looks_up = (4, 12), True
    R, H = tilda.R['root'], tilda.R['head']
    mouth = tilda.v[g.MOUTH] + H @ np.array([.02, -.04, -.02])
    wrist = mouth + H @ np.array([.5, -1.6, .8])
    for _ in range(5):
        g.arm(tilda, 'L', wrist, H @ (-.25, .8, -.3), H @ (.5, .2, .8), (.9, -1, .5))
        tilda.fingers('L', each=[(62, 85, 50)] * 4, thumb=(0, 4, 8), spread=g._splay(0)).bend()
        wrist = wrist + mouth - g.tip(tilda, 'L', 1)
    lap = thigh(tilda, 'R', .75) + (.2, 1.1, .2)
    blade, way = lap + R @ np.array([0, .15, .1]), R @ unit((.9, .1, .4))
    s.add(*knife(blade, way, R @ (0, 1, 0)))
    g.grip(tilda, 'R', g.Rod(blade + way, blade - way, .13), blade, R @ (-.1, 1, .3))
    near(s, 168, 560, tilda, x=870, rise=4)
    him.move = him.move + spot(s, 330, 250, 5.6) - eyes(him)
    him.bend()
    rests(him, 'L', 'R')
    in_rain(s)


def quill(tip, way):
    """A steel pen."""
    end = tip + unit(way) * 2.1
    return [props.tube([tip, tip + unit(way) * .3], np.array([.012, .05]), '#b9b6d8', p.METAL, shine=.6), props.tube([tip + unit(way) * .28, tip + unit(way) * .9, end], np.array([.06, .07, .035]), '#7a3a2a', p.WET, shine=.3)]


def page(pen, w, tall):
    """To a dead man; in the margin there is a bell in a sock."""
    for y in (1 / 3, 2 / 3): pen.line([(0, y * tall), (w, y * tall)], fill='#d9c8a6', width=int(w * .012))
    holding.handwriting(pen, w, tall, .05, .2, 2, left=.52, last=.72, seed=5)
    holding.handwriting(pen, w, tall, .2, .86, 9, left=.52, last=.76, seed=8)
    place = lambda x, y: ((.245 + x * .1) * w, (.36 + y * .082) * tall)
    def draw(*q, fill=None):
        if fill: pen.polygon([place(x, y) for x, y in q], fill=fill)
        pen.line([place(x, y) for x, y in q], fill='#3d3a66', width=int(w * .013), joint='curve')
    half = [(0, -.95), (.45, -.9), (.75, -.55), (.85, .1), (1., .75), (1.3, 1.15), (1.6, 1.3), (1.6, 1.5)]
    a, b = place(-.32, 1.35), place(.32, 1.95)
    pen.ellipse([*a, *b], fill='#c88a2c', outline='#3d3a66', width=int(w * .014))
    draw(*[(-x, y) for x, y in half[::-1]], *half, (-1.6, 1.5), fill='#f0bc4c')
    draw((-1.25, 1.12), (1.25, 1.12))
    draw((-.95, -.1), (-.95, -2.), (-.8, -2.6), (-.3, -2.9), (1.2, -2.9), (1.6, -2.6), (1.6, -2.1), (1.3, -1.8), (.95, -1.7), (.95, -.1), (-.95, -.1), fill='#d87a70')          # the sock, over its head
    for y in (-.5, -.9): draw((-.95, y), (.95, y))
    for m in (-1, 1): draw((2.0 * m, .9), (2.25 * m, .7)), draw((2.05 * m, 1.5), (2.35 * m, 1.55))


@scene('lamp/margin')
def margin(s):
    """Two heads over one letter: he keeps it down, and she draws a bell in a sock, in the margin."""
    him = s.person('rowan', (-2.9, 0, 0), 18, 'happy')
    her = s.heroine((2.8, 0, 0), -14, 'sad')
    her.hangs, ground = 1, g.floor(him)
    for who in (him, her): sits(who, 4.)
    barrow(s, ground)
    him.spine(bow=17, lean=2, twist=6)
    her.spine(bow=14, lean=-2, twist=-4)
    at = np.array([.2, him.at['root'][1] + 2.4, 3.9])
    s.add(props.box(at - (0, .65, 0), np.eye(3), (4.6, 1.25, 3.1), '#b8404e', p.METAL, soft=.14, shine=.4), props.box(at - (0, .13, 0), np.eye(3), (4.75, .22, 3.25), '#d8606a', p.METAL, soft=.08, shine=.4))
    flat = np.stack([(-1, 0, 0), (0, 0, 1), (0, 1, 0)], 1) @ turn((0, 0, 1), -8)
    s.add(*holding.leaf(at, flat, (1.9, 2.5), holding.picture((1.9, 2.5), page, '#f6ecd6'), .0))
    tip, way = at + flat @ np.array([-.5, .3, .03]), unit((.3, 1, -.5))
    s.add(*quill(tip, way))
    holds(her, 'R', tip + way * .62, (.35, -.45, .8), (-.45, .75, .4), (.7, -1, 0))
    lies(him, 'L', at + flat @ np.array([.9, -.4, .02]), (.7, 0, .7), curl=.8)
    in_lap(him, 'R')
    in_lap(her, 'L')
    meets(him, her, -22)
    g.look(her, -22, 24, 8)
    her.gaze = (-4, -14)
    near(s, 149, 450, x=848, rise=12)
    by_day(s)


def hedgehog(at, F, size=1.):
    """It sniffs at where the axis `F[:, 0]` goes; `at` is the ground under it."""
    body = lambda q: np.asarray(q, float) * size @ F.T + at
    rng = np.random.default_rng(3)
    n, t = 2600, np.linspace(0, 1, 4)[None, :, None]
    d = rng.normal(size=(n, 3))
    d = d / np.linalg.norm(d, axis=1, keepdims=True)
    d = d[(d[:, 1] > -.25) & (d[:, 0] < .62)]
    root = d * (1.15, .78, .78) + (-.1, .72, 0)
    way = d * (.5, 1, 1) + (-.75, .25, 0) + rng.normal(size=d.shape) * .16
    way = way / np.linalg.norm(way, axis=1, keepdims=True)
    across = np.cross(way, rng.normal(size=d.shape))
    across = across / np.linalg.norm(across, axis=1, keepdims=True)
    spine = root[:, None] + way[:, None] * .42 * t
    v = np.stack([spine - across[:, None] * .024 * (1.02 - t), spine + across[:, None] * .024 * (1.02 - t)], 2).reshape(-1, 3)
    f = (np.arange(len(d))[:, None, None] * 8 + np.arange(3)[None, :, None] * 2 + np.array([0, 1, 3, 2])).reshape(-1, 4)
    tone = np.where((t > .45) & (t < .8), p.linear('#4a3a34'), p.linear('#d8c4a4')) * np.ones((len(d), 1, 1))
    spines = p.Mesh(body(v), f, np.repeat(tone, 2, 1).reshape(-1, 3), p.CLOTH, 'props')
    spines._n = np.repeat(d @ F.T, 8, 0)
    lump = lambda middle, half, color, **k: props.lathe(np.c_[np.cos(np.linspace(-1.57, 1.57, 20)) + .002, np.sin(np.linspace(-1.57, 1.57, 20))], (body(middle), F * np.array(half) * size), color, **k)
    face = np.c_[np.linspace(.62, .09, 24), np.linspace(0, 1.05, 24)]
    nose = F[:, [1, 0, 2]] * (1, 1, -1)
    return [spines, lump((-.1, .7, 0), (1.1, .72, .74), '#5a463c'), props.lathe(face * size, (body((.6, .5, 0)), nose), '#c8a27a', sheen=.3, grain=20), lump((1.68, .5, 0), (.11, .1, .1), '#1c1418', kind=p.WET, shine=.9, gloss=50),
            *[lump((1.08, .74, .3 * k), (.075, .085, .06), '#140e14', kind=p.WET, shine=1., gloss=60) for k in (1, -1)], *[lump((.66, 1.02, .42 * k), (.1, .2, .17), '#a07a5c') for k in (1, -1)],
            *[lump((x, .12, .4 * k), (.2, .13, .13), '#8a6650') for x in (.6, -.7) for k in (1, -1)]]


def in_trousers(who):
    """Nothing of somebody's legs comes through what they wear."""
    seated = who.seated
    def covered(meshes):
        skin = g.cKDTree(who.v[g._SKIN])
        for m in meshes:
            if m.layer.split('/')[-1] == 'body': m.f = m.f[~(LEGS[g._SKIN][skin.query(m.v)[1]] > .6)[m.f].any(1)]
        return seated(meshes)
    who.seated = covered


@scene('lamp/hedgehog')
def supper(s):
    """He stood there for a long time. Then he took the plate off the soup, and gave it to the hedgehog."""
    him = s.person('rowan', (-3.7, 0, -.6), 52, 'sad')
    her = s.heroine((3.4, 0, -2.4), -36, 'sad')
    her.hangs, ground = 1, g.floor(him)
    kneels(him)
    kneels(her)
    him.spine(bow=45)
    her.spine(bow=34)
    dish = np.array([.3, ground + .1, 2.9])
    china = plate(dish, 1.)
    s.add(china, *(furniture.rock(dish + (x, .17, z), (.26, .2, .22), k, '#e8d8b0', '#d8c090') for k, (x, z) in enumerate(((.1, .2), (-.2, -.15), (.3, -.25)))))
    s.add(*hedgehog(dish + (1.8, -.05, .1), turn((0, 1, 0), 168), .7))
    regards(him, dish + (1.2, .5, 0), 20)
    regards(her, him, 10)
    for side in 'LR': on_knee(him, side)
    folds_hands(her)
    in_trousers(him)
    s.view(at=(0, ground + 4.4, 0), scale=125, place=(800, 668), rise=22)
    by_moon(s, lamps=[(dish + (1, 3, 3), (1.6, 1.1, .6), 4.)])
