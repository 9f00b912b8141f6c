"""More moments of "Velvet Alibi" and "Encore", as a camera would look for them: from above, from behind, or through a hole."""
import numpy as np
from scipy.ndimage import gaussian_filter
from scipy.spatial import cKDTree
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, hats, holding, props, stances, wardrobe


def alone(s, who, *parts):
    """Of somebody one sees only some limbs, as one does of oneself: `parts` are weights of the skin's vertices."""
    folded = who.seated
    def seated(meshes):
        (v, f), own, out = g.h.finer(who.v, g.h.SKIN, 1), g.h.finer(sum(parts), g.h.SKIN, 1)[0], []
        skin = np.unique(f)
        near = cKDTree(v[skin])
        for m in meshes:
            part = own[skin[near.query(m.v)[1]]][m.f].min(1) > .5
            if part.any() and m.layer.split('/')[-1] != 'hair': out.append(wardrobe.some(m, part, m.layer))
        return folded(out)
    who.seated = seated
    if who is s.her: s.hair = lambda haircut, over: []


def boards(ground, near=8., far=-26., wide=22., plank=1.7, color='#6a3c34', along=0, at=(0, 0)):
    """A floor, so that what stands on it throws its shadow there."""
    rng, turned, out = np.random.default_rng(5), turn((0, 1, 0), along), []
    for k in range(int(2 * wide / plank)):
        tone = p.linear(color) * rng.uniform(.72, 1.12)
        m = props.box(turned @ np.array([-wide + plank * (k + .5), 0, (near + far) / 2]) + (at[0], ground - .2, at[1]), turned, (plank - .05, .4, near - far), '#ffffff', p.WET, soft=.05, shine=.22, gloss=16, boards=plank)
        m.color = np.tile(tone, (len(m.v), 1)) if np.ndim(m.color) > 1 else tone
        m.uv = m.uv + (rng.uniform(), k / 4)                                   # each has a grain of its own
        out.append(m)
    return out


@scene('reel/listens')
def listens(s):
    """He has his hands on the table, side by side, as if somebody had asked to see them, and his eyes closed."""
    him = s.person('vane_scarf', (0, 0, 0), 4, 'neutral', lids=1.)
    ground = g.floor(him)
    sits(him, 4.4)
    him.spine(bow=5)
    g.look(him, 16, -16, 12)
    him.looks_up = True                                                     # that's where the song is
    top = ground + 7.1
    middle = him.at['root'] * (1, 0, 1) + (.2, top, 5.4)
    s.add(props.lathe([(.0005, 0), (3.1, 0), (3.32, -.05), (3.4, -.25), (3.45, -1.5), (3.55, -3.2), (3.65, -5)], (middle, np.eye(3)), '#cfb9b8', sides=220, grain=20,
                      shape=lambda x, t: x * (1 + .05 * np.sin(11 * t) * np.clip(-x[..., 1] / 3, 0, 1))[..., None] ** (1, 0, 1)))
    s.add(*holding.glass(middle + (1.95, .66, -.5), np.eye(3) * 1.25, '#e6f0fa', '#b8dcee'))
    for side, x in (('R', -.78), ('L', .78)): lies(him, side, middle + (x - .2, .03, -1.1), (-.1 * np.sign(x), 0, 1), wish=(1, -.6, -.2), curl=.2, firm=True)
    lamp = middle + (-2.35, 0, .1)
    high = np.linspace(0, 1, 30)[:, None]
    shade = np.repeat(p.linear('#ffe2a0') * 1.5 * (1 - high) + p.linear('#d8683a') * high, 64, 0)
    s.add(props.lathe([(.01, .2), (.42, .18), (.54, .05), (.54, 0)], (lamp, np.eye(3)), '#7a5a30', p.METAL, shine=.4), props.tube([lamp, lamp + (0, 1.9, 0)], .06, '#8a6a38', p.METAL),
          props.lathe(np.c_[.88 - .42 * high, 1.35 + 1.05 * high], (lamp, np.eye(3)), shade, p.PLAIN), props.lathe([(.01, 2.39), (.46, 2.4), (.47, 2.34)], (lamp, np.eye(3)), '#8a3c2a', p.PLAIN))
    s.add(*boards(ground, 14, -70, 34, along=24))
    for x, z, way in ((-6.5, -12, 215), (8.2, -15, 140)): s.add(*furniture.chair((x, ground, z), furniture.ahead(way), '#5a2c30'))
    s.view(at=(0, ground + 12., .3), scale=146, place=(800, 430), rise=32)
    lit(s, (-.62, .45, .5), (.95, .6, .42), (.7, .5, -.5), (.5, .6, 1.5), (.13, .11, .25), seen=True, lamps=[(lamp + (.2, 1.7, .3), (2.6, 1.6, .8), 2.3)])


def by_window(s):
    """Twelve floors up: light from a room above, and from the street below."""
    lit(s, (.6, .8, .4), (1.7, 1.2, .75), (-.8, .2, -.5), (.5, .7, 1.6), (.24, .24, .46), seen=True)


def ungloved(o):
    """Vivienne's coat, without her gloves, where one is to see her hand."""
    costumes.vivienne_bare(o)
    costumes.fur_collared(o)


costumes.OUTFITS['vivienne_ungloved'] = ungloved


def gathered(human, at, to, wide=.55):
    """Somebody's clothes are held in a fist: they rise to it from a place, and folds run there."""
    seated, way = human.seated, np.subtract(to, at)
    n, far = unit(way), np.linalg.norm(way)
    side = unit(np.cross(n, (.2, 1, .1)))
    def pulled(meshes):
        for m in seated(meshes):
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'body'):
                q = m.v - at
                x, y = q @ side, q @ np.cross(n, side)
                r, near = np.hypot(x, y), np.clip((q @ n + .55) / .4, 0, 1)                  # the cloth's other side stays where it is
                if (near * (r < 2)).any():
                    folds = np.sin(np.arctan2(y, x) * 7) * np.exp(-((r - wide) / (wide * .75)) ** 2) * .12
                    m.v, m._n = m.v + (near * (np.exp(-(r / wide) ** 1.4) * far + folds))[:, None] * n, None
            yield m
    human.seated = lambda meshes: list(pulled(meshes))


@scene('hold/sleeve')
def sleeve(s):
    """He had a very good tailor; it would have held. He hangs over the street, and looks up at her."""
    him = s.person('rudd', (-1.3, 0, 0), 10, 'surprised')
    lies_down(him)
    him.rotate('root', (1, 0, 0), 24).rotate('root', (0, 0, 1), -16).bend()
    him.spine(bow=-8, lean=6)
    g.arm(him, 'L', him.at['upperarm01.L'] + (.9, 3.5, 2.2), (.15, .95, .3), (.2, -.1, 1), (.8, -.1, .1))
    him.fingers('L', each=[(4, 16, 10), (10, 26, 14), (14, 30, 16), (12, 26, 14)], thumb=(-6, 6, 6), spread=g._splay(4)).bend()
    g.arm(him, 'R', him.at['upperarm01.R'] + (-3.2, .9, 1.4), (-.8, .5, .3), (0, .2, -1), (.8, -.4, -.2))
    g.relaxed(him, 'R', .4, 7)
    g.look(him, 14, -4, -6)
    him.looks_up, him.gaze = True, (8, 10)
    wrist, elbow = him.at['wrist.L'], him.at['lowerarm01.L']
    at = elbow + (wrist - elbow) * .5
    fist, up = at + (.75, .1, .5), unit(wrist - elbow)
    viv = slender(s.person('vivienne_ungloved', (0, 0, 0), -60), .3, .1)
    lies_down(viv)
    viv.rotate('root', (1, 0, 0), 65).bend()                                # she leans out, so that her arm is well away from her coat
    viv.move = viv.move + fist + (4., 2.6, .9) - viv.at['upperarm01.L']
    viv.bend()
    g.grip(viv, 'L', g.Rod(fist + up, fist - up, .13), fist, (.2, .9, .4), wish=(.6, .3, .2))
    varnished(s, viv, 'L')
    alone(s, viv, g.ARM['L'])
    out = unit(fist - at)
    gathered(him, at + out * .45, fist + out * .12)
    s.view(at=eyes(him), scale=143, place=(705, 720), distance=22)
    by_window(s)


@scene('hold/open')
def opened(s):
    """Her hand is open, with a finger that turns in; and far below it somebody is on his way down, past all the lit windows."""
    from scenes.smoke import bent_finger
    viv = slender(s.person('vivienne_ungloved', (0, 0, 0), -60))
    hand = viv.at['upperarm01.L'] + (-2.1, -3.8, 1.7)
    g.arm(viv, 'L', hand, (-.8, -.56, .2), (.1, .25, .95), (.6, -1, .2))
    bent_finger(viv, 12, 44)
    varnished(s, viv, 'L')
    alone(s, viv, g.ARM['L'])
    s.view(at=hand, scale=300, place=(925, 430))
    him = s.person('rudd', (0, 0, 0), 14, 'surprised')
    lies_down(him)
    him.rotate('root', (0, 0, 1), 38).bend()
    R, hips = him.R['root'], him.at['root'].copy()
    g.leg(him, 'L', hips + R @ np.array([2.6, -4.6, 3.4]), R @ np.array([.5, .3, 1]))
    g.leg(him, 'R', hips + R @ np.array([-2.4, -6.8, 1.2]), R @ np.array([-.4, 0, 1]))
    for side, m, up in (('L', 1, 2.4), ('R', -1, 3.4)): g.arm(him, side, him.at['upperarm01.' + side] + R @ np.array([2.9 * m, up, 2.2]), R @ np.array([.5 * m, .8, .4]), R @ np.array([0, .3, -1]), (1, .2, -.2))
    him.move = him.move + spot(s, 880, 1090, -430) - him.at['root']
    him.bend()
    shoes(s, him, '#2a1c22')
    s.things[-1].v = s.things[-1].v + (-9, 3, 0)                          # one of them has come off
    s.is_painting = True                                                    # he doesn't blink
    by_window(s)


@scene('stage/floor')
def beside(s):
    """He has missed the chair by the width of one trouser leg."""
    him = s.person('theo', (-1.2, 0, 0), 30, 'shy')
    her = s.heroine((5., 0, -.6), -62, 'happy')
    ground = g.floor(him)
    sits(him, .1, 123, 84)
    him.spine(bow=6, lean=-6)
    g.look(him, 50, -24, 8)
    her.spine(bow=24)
    g.look(her, -60, 26, 6)
    F = furniture.ahead(30)
    chair = him.at['root'] * (1, 0, 1) + F @ (-.3, 0, 4.5) + (0, ground, 0)
    s.add(*furniture.chair(chair, F, '#3a3048'))
    lies(him, 'R', chair + F @ (.8, 4.75, -1.4), F @ (.3, 0, 1), (0, 1, 0))
    lies(him, 'L', him.folded(him.at['lowerleg01.L'][None])[0] + (0, .65, .2), (.4, -.2, .8))
    g.arm(her, 'R', him.at['head'] + (3., -1.9, 1.7), (-1, -.15, .2), (.1, -1, -.3), (.4, -1, 0))
    g.relaxed(her, 'R', .8, 1)
    stances.act(her, 'L', 'breast')
    shoes(s, him)
    shoes(s, her, '#2a2038')
    s.add(*boards(ground, 12, -40, 24, along=62, color='#8a5638'))
    s.view(at=(.6, ground + 8, 0), scale=84, place=(800, 740), rise=14)
    lit(s, (-.3, .85, .45), (1.6, 1.25, .9), (.8, .35, -.5), (1., .7, 1.5), (.3, .26, .42), seen=True)


def own_eyes(s, her, at, scale, place, rise=62):
    """What somebody sees who looks down at herself: the camera is above her, and looks where she does."""
    s.view(at=at, scale=scale, place=place, turn=180, rise=rise)


@scene('stage/line')
def line(s):
    """There's a score with a coffee ring, and under "page eleven" she writes what one has to do there."""
    her = slender_heroine(s, (0, 0, 0), 0)
    her.spine(bow=10)
    top = 1.9
    tip = np.array([-.5, top + .02, 5.5])
    end = tip + np.array([-.5, 1.3, -.85])
    s.add(*props.pencil(tip, end))
    holds(her, 'R', tip + (end - tip) * .34, (.35, -.55, .8), (-.35, .8, .1), (.2, -1, 0))
    only_two(her, 'R')
    lies(her, 'L', (1.5, top, 4.3), (-.5, 0, 1), curl=1.1, wish=(.3, -1, 0))
    alone(s, her, *g.LOWER.values(), *g.HAND.values())
    own_eyes(s, her, tip, 430, (700, 790))
    lit(s, (-.5, .7, .5), (1.6, 1.25, .85), (.8, .3, -.5), (.8, .6, 1.3), (.36, .3, .46), seen=True)


def knife(at, way, up=(0, 1, 0)):
    """A short one, for the kitchen; it's held by its handle."""
    F = frame(way, up)
    return [props.tube([at - F[:, 0] * .55, at, at + F[:, 0] * .5], .12, '#6a4030', p.WET, shine=.3), props.box(at + F[:, 0] * 1.15, F, (1.3, .26, .03), '#e4e8f2', p.WET, soft=.012, shine=.4)]


def plate(at, radius=1.9):
    return props.lathe(np.array([(.003, .06), (.62, .06), (.7, .09), (.95, .2), (1, .22), (1, .19), (.7, .02), (.003, .0)]) * radius, (np.asarray(at, float), np.eye(3)), '#e8e0ea', p.WET, shine=.5, gloss=40)


def triangle(at, F, y, thick, size, crumb, crust=None, seed=1):
    """A slice that was cut twice from corner to corner: its long side still has the crust."""
    ways, t = np.radians([-90, 45, 135]), np.linspace(0, 2 * np.pi, 420, endpoint=False)
    edge = size * .414 / (np.maximum(np.cos(t[:, None] - ways), 0) ** 26).sum(1) ** (1 / 26)
    a, soft = np.linspace(0, np.pi, 20), thick * .3
    out = np.r_[np.linspace(.0005, 1, 90), np.ones(20), np.linspace(1, .01, 12)]
    over = np.r_[np.zeros(90), soft * np.sin(a), np.zeros(12)]
    high = np.r_[np.full(90, thick / 2), thick / 2 * np.cos(a), np.full(12, -thick / 2)]
    shape = lambda x, t: np.stack([(out[:, None] * (edge - soft) + over[:, None]) * np.cos(t), x[..., 1], (out[:, None] * (edge - soft) + over[:, None]) * np.sin(t)], -1)
    m = props.lathe(np.c_[out, high + y], (np.asarray(at, float), F), crumb, p.CLOTH, 420, shape, grain=14)
    if crust:
        q = (m.v - at) @ F / size
        holes = gaussian_filter(np.random.default_rng(seed).normal(0, 1, (256, 256)), 1.3, mode='wrap')
        hole = holes[tuple((np.c_[q[:, 0] + q[:, 1], q[:, 2] + q[:, 1] * .7] * 80 + 512).astype(int).T % 256)]
        m.color = np.where(-q[:, 2:] < .35, p.linear(crumb) * (1 - 1.5 * np.clip(hole - .22, 0, .3))[:, None], p.linear(crust))
    return m


@scene('sing/quarter')
def quarter(s):
    """She has eaten three; the last one lies on its paper."""
    n = 420
    x, z = np.meshgrid(np.linspace(-1.9, 1.9, n), np.linspace(-1.9, 1.9, n), indexing='ij')
    rng, y = np.random.default_rng(4), 0 * x
    for _ in range(14):                                                             # creases
        a = rng.uniform(0, np.pi)
        y = y + rng.uniform(-.12, .12) * np.abs(x * np.cos(a) + z * np.sin(a) - rng.uniform(-1.6, 1.6))
    y = (y - y.min()) * .5
    for i, j, c in ((1, 1, 2.9), (-1, 1, 2.75), (1, -1, 2.6), (-1, -1, 3.)):            # folded corners
        d = np.maximum(x * i + z * j - c, 0)
        x, z, y = x - d * i, z - d * j, y + .04 * (d > 0) + .34 * d
    v = np.stack([x, y, z], -1).reshape(-1, 3) @ turn((0, 1, 0), 12).T
    front = p.Mesh(v, props.grid(n, n, False), '#efe4cc', p.CLOTH, 'props', sheen=.3, grain=20)
    s.add(front, p.Mesh(v - front.normals * .02, front.f[:, ::-1], '#efe4cc', p.CLOTH, 'props', sheen=.3, grain=20))
    at, F = np.array([0, .5, .1]), turn((0, 1, 0), -14)
    s.add(triangle(at, F, 0, .34, 1.6, '#e3c49a', '#7a4526', 1), triangle(at, F @ turn((0, 1, 0), 5), .21, .09, 1.68, '#f4b93a'), triangle(at, F, .42, .34, 1.6, '#ecd0a6', '#7a4526', 3))
    s.view(at=at, scale=175, place=(790, 800), rise=50)
    lit(s, (-.5, .7, .5), (1.6, 1.25, .85), (.8, .3, -.5), (.8, .6, 1.3), (.36, .3, .46), seen=True)


@scene('sing/denny')
def denny(s):
    """He has his sleeves rolled up, and wants that high A: he listens to it with his head aside, and one finger hits it."""
    him = slender(s.person('denny', (0, 0, 0), 0, 'neutral', lids=1.), .5, .2)
    him.spine(bow=19, lean=-13)
    F = turn((1, 0, 0), 3)
    keys = np.array([0, 2.7, 2.7])
    s.add(*props.piano(keys, F, 19))
    a = keys + F @ np.array([-2.35, .1, .42])
    f, b = unit((.1, -.42, .84)), unit((.1, .9, .42))
    wrist = a - f * 1.9
    for _ in range(4):
        g.arm(him, 'R', wrist, f, b, (.45, -1, -.4))
        him.fingers('R', each=[(6, 10, 6), (40, 50, 25), (50, 58, 30), (58, 62, 32)], thumb=(26, 30, 30), spread=g._splay(0)).bend()
        wrist = wrist + a - g.tip(him, 'R', 2)
    c = keys + F @ np.array([.85, .1, .9])
    g.relaxed(him, 'L', 1.7, 4, (6, 10, 14))
    wrist = c - (0, -.4, 1.5)
    for _ in range(3):
        g.arm(him, 'L', wrist, (-.25, -.15, 1), (.1, 1, .15), (1, -.7, -.3))
        wrist = wrist + c - g.tip(him, 'L', 3)
    g.look(him, -32, 5, -17)
    him.looks_up = True
    s.view(at=him.at['head'], scale=178, place=(765, 470), rise=7, turn=-24)
    lit(s, (-.2, .35, .95), (1.6, 1.3, .95), (-.8, .3, -.5), (.7, .7, 1.2), (.4, .33, .44), seen=True)


@scene('sing/arm')
def arm(s):
    """He kneels before the piano, whose lower board is off: his cheek is against the wood, and his arm is in there, up to the shoulder. Only his fingers see anything."""
    him = slender(s.person('denny', (0, 0, 0), 60, 'neutral', lids=1.), .5, .2)
    ground = g.floor(him)
    kneels(him, 1.8)
    him.spine(bow=19, lean=5, twist=18)
    g.look(him, 22, 3, 19)
    him.looks_up = True
    def bareheaded(make):
        """There's no room for his hat."""
        hat = hats.HATS.pop('denny')
        try: return make()
        finally: hats.HATS['denny'] = hat
    him.upright = bareheaded
    head = him.v[np.unique(g.h.SKIN[g.HEAD[g.h.SKIN].min(1) > .9])]
    shoulder = him.at['upperarm01.R']
    front = head[:, 0].max() - .02                       # the wood is where his cheek is
    g.arm(him, 'R', shoulder + (4.8, -.3, -.2), (1, -.1, 0), (0, 1, 0), (.3, -1, 0))
    rests(him, 'L')
    clothed = him.seated
    def swallowed(meshes):
        """It's dark in there."""
        for m in clothed(meshes):
            if m.layer.split('/')[-1] not in ('head', 'hair'): m.color = m.color * np.clip(1.05 - (m.v[:, :1] - front + .2) / 1.7, .03, 1)
            yield m
    him.seated = lambda meshes: list(swallowed(meshes))
    wood = dict(kind=p.WET, shine=.3, gloss=20, soft=.1, grain=26)
    rail, ledge = shoulder[1] + .8, head[:, 1].max() + .9
    box = lambda x, y, z, color, **more: s.add(props.box((front + sum(x) / 2, sum(y) / 2, sum(z) / 2), np.eye(3), (x[1] - x[0], y[1] - y[0], z[1] - z[0]), color, **{**wood, **more}))
    end = 5.4
    box((0, 4.2), (ground, ledge + 5), (end - .6, end), '#9a5640')                             # its side
    box((0, .5), (rail, ledge), (-16, end), '#8c4c38')
    box((0, .5), (ground, ground + 1), (-16, end), '#8a4a34')
    box((3.9, 4.2), (ground, ledge + 5), (-16, end), '#1c0c12', kind=p.PLAIN)
    box((-3.1, .4), (ledge, ledge + .45), (-16, end + .15), '#a5623f')
    box((.4, .9), (ledge, ledge + 5), (-16, end), '#7c4230')
    for i in range(34):
        z = end - .8 - i * .43
        s.add(props.box((front - 1.55, ledge + .62, z), np.eye(3), (2.6, .3, .4), '#f8efdf', p.WET, soft=.02))
        if i % 7 in (0, 1, 3, 4, 5): s.add(props.box((front - 1.1, ledge + .85, z - .215), np.eye(3), (1.6, .24, .24), '#241c26', p.WET, soft=.02))
    for k, z in enumerate(np.arange(-9, end - 1, .42)):                             # its strings, and the hammers' felt
        s.add(props.tube([(front + 3.5, ground + 1, z + .3), (front + 3.5, rail + 1, z - .5)], .03, '#a8743c', p.METAL, sides=8, shine=.4), props.box((front + 2.9, rail - .35, z), turn((0, 0, 1), 12), (.6, .5, .24), '#8a7460', soft=.08),
              props.box((front + 2.95, rail - 1.2, z), turn((0, 0, 1), 4), (.12, 1.5, .1), '#6a4428', soft=.03))
    s.add(*boards(ground, 22, -22, 22))
    s.view(at=(him.at['head'] + shoulder) / 2, scale=178, place=(720, 570), rise=5, turn=-30)
    lit(s, (-.45, .6, .7), (1.55, 1.2, .85), (-.8, .4, -.5), (1.3, .7, .8), (.36, .29, .42), seen=True)


def quilt(top, size=1.5, tones=('#d8808c', '#f2d2c8', '#b05a7c', '#e8a890')):
    """A bed's cover of many pieces; it begins where somebody sits on its edge, and lies behind them."""
    x, z = np.meshgrid(np.linspace(-12, 12, 640), np.linspace(-2.6, 12, 380), indexing='ij')
    u, v = x / size + 40, z / size + 40
    seam = np.minimum(np.minimum(u % 1, 1 - u % 1), np.minimum(v % 1, 1 - v % 1))
    tone = np.array([p.linear(c) for c in tones])[(np.floor(u) * 3 + np.floor(v) * 5 + np.floor(u * .5)).astype(int) % len(tones)]
    y = top - .12 + .24 * np.abs(np.sin(np.pi * u) * np.sin(np.pi * v)) ** .45 + .05 * np.sin(x * .9 + z) - .35 * (np.exp(-((x - 3) / 2) ** 2 - (z / 2.5) ** 2) + np.exp(-((x + 3) / 2) ** 2 - (z / 2.5) ** 2))
    m = p.Mesh(np.stack([x, y, -z], -1).reshape(-1, 3), props.grid(640, 380, False), (tone * np.clip(seam / .04, .6, 1)[..., None]).reshape(-1, 3), p.CLOTH, 'props', grain=16)
    if m.normals[:, 1].mean() < 0: m.f = m.f[:, ::-1]
    return m


def suitcase(at, wide=3.3, high=1.5):
    """A small one that lies, with two straps."""
    leather, strap = dict(kind=p.WET, soft=.2, shine=.25, grain=24), dict(kind=p.WET, soft=.04, shine=.4)
    out = [props.box(at, np.eye(3), (wide, high, 2.4), '#94572f', **leather), props.box(at + (0, .12, 0), np.eye(3), (wide + .06, .07, 2.46), '#5a3020', **strap)]
    for x in (-.29 * wide, .29 * wide): out += [props.box(at + (x, 0, 0), np.eye(3), (.3, high + .08, 2.48), '#5a3020', **strap), props.box(at + (x, .3, 1.26), np.eye(3), (.42, .36, .08), '#d8b060', p.METAL, .03)]
    return out + [props.tube([at + (.5 * np.cos(a), .05 - .3 * np.sin(a), 1.32 + .1 * np.sin(a)) for a in np.linspace(0, np.pi, 24)], .07, '#5a3020', p.WET)]


@scene('hat/bell')
def bell(s):
    """They dance on the stones to a ship's bell. It only has the one note."""
    her, him = dances(s, 'her', 'vane', apart=2.7, feeling='happy', lids=1.)
    g.look(her, 40, 10, 18)
    g.look(him, -58, 16, 8)
    ground = g.floor(him)
    g.stand(him, 'R', 1.6, 1.)
    shoes(s, him)
    shoes(s, her)
    s.view(at=(0, ground, 0), scale=52, place=(985, 1310), rise=9, turn=20)
    lit(s, (-.5, .7, -.5), (1.1, 1.2, 1.7), (.8, .2, -.5), (1.5, 1., .6), (.28, .3, .54), seen=True)


def pump(at, F, color='#d8a83c'):
    """A lady's shoe; `at` is its heel's seat, `F` has its axes: forward, up, its right."""
    q = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    k, way = np.linspace(0, 1, 80), np.linspace(-1, 1, 60)
    along = lambda *points: gaussian_filter(np.interp(k, *zip(*points)), 1.5, mode='nearest')[:, None]
    low = -.95 * np.clip((k[:, None] - .12) / .5, 0, 1) ** 1.3
    wide, high = along((0, .04), (.05, .26), (.18, .34), (.45, .28), (.7, .41), (.86, .37), (.96, .2), (1, .02)), along((0, .1), (.05, .42), (.2, .4), (.5, .3), (.7, .27), (.86, .21), (1, .04))
    wide[-1] = high[-1] = .001
    a = along((0, 1.9), (.5, 1.5), (.62, 1.75), (.7, 3.14), (1, 3.14)) * way                       # it's open from the heel to the toes
    v = np.stack([2.3 * k[:, None] + 0 * a, low + high * (1 - np.cos(a)), wide * np.sin(a)], -1).reshape(-1, 3)
    middle = np.repeat(np.c_[2.3 * k, low + high, 0 * k], 60, 0)
    upper = props.outward(p.Mesh(v @ F.T + at, props.grid(80, 60, False), color, p.WET, 'props', shine=.6, gloss=40), middle @ F.T + at)
    lining = p.Mesh(upper.v - upper.normals * .025, upper.f[:, ::-1], '#5a3028', p.CLOTH, 'props')
    sole = [q(2.3 * c, -.95 * np.clip((c - .12) / .5, 0, 1) ** 1.3 - .02) for c in np.linspace(.04, .96, 24)]
    return [upper, lining, furniture.band(sole, F[:, 2], .27, .05, '#4a2a20'), props.tube([q(.2, .02), q(.17, -.3), q(.12, -.97)], [.22, .12, .065], color, p.WET, shine=.6, gloss=40)]


@scene('hat/knee')
def knee(s):
    """He takes off her shoes, and puts them inside his jacket. The left one first."""
    her = s.heroine((-2.9, 0, 0), 70, 'shy')
    him = s.person('vane', (3., 0, .3), -74, 'happy')
    ground = g.floor(her)
    her.spine(bow=14)
    g.kneel(him, 'L')
    him.spine(bow=6)
    g.look(her, 72, 34, 4)
    g.look(him, -66, -30, 4)
    g.touch(her, 'R', him, 'shoulder.L')
    rests(her, 'L')
    hold = him.at['upperarm01.L'] + (-1.7, -2.2, 2.2)
    F = frame((-.75, .1, .65), (.1, 1, 0))
    s.add(*pump(hold, F))
    holds(him, 'L', hold + F @ (.1, .25, .3), (-.7, -.1, .3), (.3, .6, .7), (.5, -1, 0))
    lies(him, 'R', hold + F @ (1.7, -1.25, 0), (-.75, .1, .6), (0, -1, .1), (.5, -1, 0), curl=1.6)
    shoes(s, him)
    s.view(at=(0, ground, 0), scale=58, place=(900, 1310), rise=9)
    lit(s, (-.5, .7, .5), (1.1, 1.1, 1.4), (.8, .2, -.5), (1.5, 1., .6), (.3, .32, .56), seen=True)
