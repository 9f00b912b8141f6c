"""What the lines of "Mooring Lights" tell of while nobody talks: who comes in with chairs, a hat, a broom that burns."""
import numpy as np
from scipy.interpolate import PchipInterpolator
from human import turn, unit
from scene import scene
from staging import *
from scenes.crumbs import curve
from scenes.harbour import in_lap, meets
from scenes.saltmere import butcher
from scenes.surprises import in_fog, kettle, large, straw
from scenes.teatime import on_two_sticks
import furniture, hairstyles, hats, holding, props, stances
import gestures as g
import paint as p


def by_fire(s, key=(-.7, .1, .7)): lit(s, key, (1.9, 1.25, .68), (.75, .5, -.5), (.5, .6, 1.2), air=(.35, .29, .39), seen=True)


# ---- what they bring to the oven

def hung(at, F, size=.58):
    """A boy's chair that hangs from an arm by its upper rail, the middle of which is at a place."""
    meshes = furniture.chair((0, 0, 0), np.eye(3), '#b98246')
    del meshes[-2]                                                                  # where the arm goes through
    return [p.Mesh((m.v - (-3.2, 9.05, 0)) * size @ F.T + at, m.f, m.color, p.WET, 'props', shine=.22, gloss=18, grain=24) for m in meshes]


@scene('oven/chairs')
def chairs(s):
    """Behind her walks the purser, with a chair on each arm."""
    old = s.person('frost_scarf', (-4.5, 0, 1.8), 26, 'neutral')
    purser = s.person('purser', (1.9, 0, -2.6), -8, 'sad')
    ground = g.floor(purser)
    old.move = old.move + (0, ground - g.floor(old), 0)
    old.spine(bow=12)
    purser.spine(bow=-3)
    g.look(old, 16, 2, 4)
    g.look(purser, -22, 8, -4)
    R = purser.R['root']
    for side, m in (('R', -1), ('L', 1)):
        shoulder = purser.at['upperarm01.' + side]
        g.arm(purser, side, shoulder + R @ np.array([m * .9, -2.3, 2.9]), R @ np.array([m * .05, .2, 1]), R @ np.array([m, -.1, 0]), (.5, -1, -.3))
        g.relaxed(purser, side, 3.6, -2, thumb=(30, 34, 30, 14))
        elbow, wrist = purser.at['lowerarm01.' + side], purser.at['wrist.' + side]
        s.add(*hung(elbow + (wrist - elbow) * .62 + (0, .62, 0), furniture.ahead(-8 + m * 14), .54))
    on_two_sticks(s, old, ground)
    near(s, 95, 470, old, purser, x=745)
    by_fire(s, (-.25, .3, .9))


@hats.wears('minnow_bare')
def nothing(head, hair): return []


hairstyles.style('minnow_bare', shade='#a8783e')(straw)


@scene('oven/hat')
def hat(s):
    """It's nearly as big as a chair."""
    girl = s.person('minnow_dandelion', (0, 0, 0), 6, 'shy')
    head = hairstyles.Head(girl, ())
    own, o = girl.R['head'].copy(), girl.at['head'].copy()
    felt = large(head, straw(head, np.random.default_rng(1), 'minnow'))
    girl.spine(bow=4)
    g.look(girl, 2, -10, 6)
    R, size = girl.R['root'], 1.15
    at = girl.v[g.vertex('chin')] + R @ np.array([0, -1.6, 3.1])                          # she looks at us over its brim
    F = R @ turn((1, 0, 0), 74)
    n = len(hats.ring())
    for m in felt:
        v = ((m.v - o) @ own - (0, 2., .2)) * size @ F.T + at
        last = len(v) - n + np.arange(n)                                             # the crown's middle, which nobody sees while it's worn
        s.add(p.Mesh(v, np.concatenate([m.f, np.c_[last[:-2] * 0 + last[0], last[1:-1], last[2:]], np.c_[last[:-2] * 0 + last[0], last[2:], last[1:-1]]]), m.color, m.kind, 'props'))
    edge = np.array([v[np.argmax(m * (v - at) @ F[:, 0])] for m in (-1, 1)])
    for side in 'RL': holding.holds(girl, side, edge.mean(0), -F[:, [0, 2, 1]], (np.linalg.norm(edge[1] - edge[0]), 1, .1), wish=(.8, -1, -.2))
    near(s, 205, 470, girl, rise=12)
    by_fire(s)


# ---- the queue

def townsfolk(s, id, at, facing, ground=None, feeling='neutral'):
    """One of the small people of the places, from near; `ground` is what they stand on."""
    who = s.person(id, at, facing, feeling)
    who.kneels = who.spread = None                                                  # as crowds.py asks
    if ground is not None: who.move = who.move + (0, ground - g.floor(who), 0)
    who.bend()
    return who


WOOD = dict(kind=p.WET, soft=.08, shine=.2, gloss=18, grain=24)


def steps(at, F, count=4, wide=2.3, deep=.95, high=.95):
    """The way up to a pulpit: treads with a red carpet between two walls of wood, and a rail with a knob; `at` is its lowest corner, `F` has its axes: to where it leads, up, its right."""
    put = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    out = []
    for k in range(count):
        x, y = deep * (k + .5), high * (k + 1)
        out += [props.box(put(x, y), F, (deep + .12, .2, wide), '#7a4a30', **WOOD), props.box(put(x - deep / 2, y - high / 2), F, (.14, high, wide), '#6a3e2a', **WOOD),
                props.box(put(x, y + .12), F, (deep + .2, .08, wide * .6), '#a8303a', p.CLOTH, soft=.03, grain=30), props.box(put(x - deep / 2 - .09, y - high / 2 + .05), F, (.08, high, wide * .6), '#a8303a', p.CLOTH, soft=.03, grain=30)]
        for z in (-wide / 2, wide / 2): out.append(props.box(put(x, y / 2, z), F, (deep, y, .16), '#8a5836', **WOOD))
    z = wide / 2
    for x, y in ((.1, high * .5), (deep * count - .1, high * count)):
        out += [props.tube([put(x, y, z), put(x, y + 2.3, z)], .13, '#8a5836', p.WET, shine=.3), props.lathe([(.001, .3), (.16, .25), (.24, .1), (.22, -.08), (.12, -.2), (.001, -.22)], (put(x, y + 2.5, z), F), '#d0a050', p.METAL, shine=.7)]
    return out + [props.tube([put(.1, high * .5 + 2.1, z), put(deep * count - .1, high * count + 2.1, z)], .13, '#8a5836', p.WET, shine=.3)]


def block(at, F, size=(5.4, 3.), legs=6.2, wood='#b88a58'):
    """The butcher's table: thick, and full of cuts. `at` is the middle of its top."""
    put = lambda x, y, z: np.asarray(at, float) + F @ np.array([x, y, z], float)
    w, d = size
    top = props.box(put(0, -.4, 0), F, (w, .8, d), wood, **WOOD)
    top.color = np.broadcast_to(top.color, top.v.shape) * (1 - .25 * (np.sin((top.v @ F)[:, 0] * 9) > .93))[:, None]
    out = [top, props.box(put(0, -1.15, 0), F, (w - .7, .75, d - .7), '#8e6238', **WOOD)]
    for x in (.5 - w / 2, w / 2 - .5):
        for z in (.45 - d / 2, d / 2 - .45): out.append(props.box(put(x, -.8 - legs / 2, z), F, (.55, legs, .55), '#9a6c40', **WOOD))
    return out


def desk(at, F, long=4.6):
    """A school desk for two, with its sloping lid, inkwells and iron feet; `at` is the middle of its near edge, `F` has its axes: right, up, to who sits at it."""
    put = lambda x, y, z: np.asarray(at, float) + F @ np.array([x, y, z], float)
    slope = F @ turn((1, 0, 0), 16)
    lid = lambda x, y, z: np.asarray(at, float) + slope @ np.array([x, y, z], float)
    out = [props.box(lid(0, 0, -1.3), slope, (long, .22, 2.4), '#b0763e', **WOOD), props.box(put(0, .58, -2.85), F, (long, .22, .7), '#a86c38', **WOOD), props.box(put(0, -.45, -1.6), F, (long - .3, .9, 2.4), '#8a5630', **WOOD)]
    for x in (-1.2, 1.2):
        out += [props.lathe([(.001, .08), (.15, .08), (.2, .14), (.24, .1), (.24, 0)], (put(x, .68, -2.85), F), '#e8e4f0', p.WET, shine=.7), props.lathe([(.001, .1), (.15, .1)], (put(x, .68, -2.85), F), '#1c2450', p.WET, shine=.9)]
    out.append(props.tube([lid(-.9, .2, -2.3), lid(.9, .2, -2.3)], .05, '#5a3822'))
    iron = dict(color='#4a4658', kind=p.METAL, shine=.6)
    for x in (-long / 2 + .35, long / 2 - .35):
        out += [props.tube([put(x, -.9, -.7), put(x, -2.4, -1.5), put(x, -4.2, -.6)], .14, **iron), props.tube([put(x, -.9, -2.6), put(x, -2.4, -1.7), put(x, -4.2, -2.7)], .14, **iron), props.tube([put(x, -4.2, -.2), put(x, -4.2, -3.1)], .15, **iron)]
    return out


def rod_in(who, side, at, along, radius, back, **more):
    """A hand closes round a rod at a place, whichever end of it its thumb then looks to: fingers go on from the arm."""
    d, b = unit(along), unit(back)
    sign = 1 if np.cross(b, d) @ (np.asarray(at) - who.at['upperarm01.' + side]) * (1 if side == 'R' else -1) >= 0 else -1
    return g.grip(who, side, g.Rod(at + 0 * d, at + d * sign, radius), at, b, **more)


def before_belly(s, who, top, F, wide, thick, part=-.1):
    """Somebody has a table before them, by its left and right edge, and leans back under it."""
    for side, m in (('R', -1), ('L', 1)):
        rod_in(who, side, top + F @ (m * (wide / 2 - thick * .2), -thick, part), F[:, 2], thick, F @ unit((m, -.3, 0)), wish=(1, -1, -.4))


@scene('quay/queue')
def queue(s):
    """It goes along the quay, and up the hill. The butcher brings his table, a boy his desk, and the vicar the pulpit steps."""
    import costumes, crowds
    butcher()
    crowds.folk('vicar', 'emil', 'ivory', ('#d6d0cc', 'short'), crowds.suit('#2c2836', tie=None, vest='#24202c'), None)
    costumes.OUTFITS.update({'vicar': crowds.FOLK['vicar'], 'boy': crowds.FOLK['boy']})
    him = townsfolk(s, 'butcher', (-2.9, 0, 0), 14, feeling='shy')
    ground = g.floor(him)
    boy = townsfolk(s, 'boy', (3.4, 0, .6), -12, ground + .5, 'happy')
    vicar = townsfolk(s, 'vicar', (2.3, 0, -5.5), -8, ground + .4, 'shy')
    him.spine(bow=-10, lean=3)
    R = him.R['root']
    F, top = R @ turn((0, 0, 1), -4), him.at['spine02'] + R @ (0, -.5, 3.3)
    s.add(*block(top, F, (5.2, 2.8)))
    before_belly(s, him, top, F, 5.2, .4)
    boy.spine(bow=-13, lean=-3)
    R = boy.R['root']
    F, top = R @ turn((0, 0, 1), 5), boy.at['spine03'] + R @ (0, .2, 4.1)
    s.add(*desk(top, F, 3.3))
    before_belly(s, boy, top, F, 3.3, .16, -1.7)
    F = turn((0, 1, 0), 20) @ turn((0, 0, 1), 3)                                        # on his shoulder
    vicar.spine(bow=8, lean=6)
    low = vicar.v[g.vertex('shoulder.L')] + (-2.2, .3, -1.5)
    s.add(*steps(low, F, wide=2.))
    hold = low + F @ (3.1, .1, 1.05)
    g.grip(vicar, 'L', g.Rod(hold + F[:, 0], hold - F[:, 0], .2), hold, (0, .1, 1), wish=(1, -1, .2))
    rests(vicar, 'R')
    s.view(at=him.at['head'] * (0, 1, 0), scale=82, place=(798, 600), distance=26, rise=9)
    regards(him, s.camera.eye, 0, 4)
    regards(vicar, s.camera.eye, 0, 6, -6)
    regards(boy, s.camera.eye, 0, -4, 4)
    lit(s, (.12, .12, 1), (1.7, 1.15, .7), (.75, .5, -.5), (.6, .7, 1.3), air=(.38, .34, .48), seen=True)


def bench(at, F, long=13., wood='#a4744c'):
    """The one by the harbour, full of names; `at` is on the ground under its middle, `F` has its axes: right, up, forward."""
    look = dict(kind=p.WET, soft=.1, shine=.2, gloss=16, grain=26)
    put = lambda x, y, z: np.asarray(at, float) + F @ np.array([x, y, z], float)
    out = [props.box(put(0, 4.2, z), F, (long, .35, 1.35), wood, **look) for z in (-1.45, 0, 1.45)] + [props.box(put(0, y, -2.5), F, (long, 1.2, .3), wood, **look) for y in (6.6, 8.2)]
    for x in (-long / 2 + 1.2, long / 2 - 1.2): out += [props.box(put(x, 2, 1.7), F, (.5, 4, .5), '#6a4e40', **look), props.box(put(x, 4.4, -2.2), F, (.5, 8.8, .5), '#6a4e40', **look), props.box(put(x, 3.8, -.2), F, (.4, .5, 4), '#6a4e40', **look)]
    return out


def old_men(s, *places):
    """The two who sit by the harbour."""
    import costumes, crowds
    costumes.OUTFITS.update({k: crowds.FOLK[k] for k in ('elder', 'fisher')})
    first, second = (townsfolk(s, id, at, facing) for id, (at, facing) in zip(('elder', 'fisher'), places))
    second.move = second.move + (0, g.floor(first) - g.floor(second), 0)
    second.bend()
    return first, second


def on_his_stick(s, who, ground):
    """One of the two who sit there has both hands on it."""
    R = who.R['root']
    top = (thigh(who, 'R', 1) + thigh(who, 'L', 1)) / 2 + (0, 1.7, .5)
    g.grip(who, 'R', g.Rod(top - R[:, 2], top + R[:, 2], .13), top, R @ np.array([-.3, 1, 0]), wish=(.5, -1, -.2))
    lies(who, 'L', who.v[g.vertex('handback.R')] + R @ np.array([.2, 0, .25]), R @ np.array([-.8, -.25, .6]), R @ np.array([.1, 1, .3]))
    s.add(*props.stick(top, R[:, 2], top * (1, 0, 1) + (0, ground, 0) + R @ np.array([0, 0, 1.1])))


def between(s, feeling):
    """They've left her a gap, and she sits in it."""
    first, second = old_men(s, ((-3.9, 0, 0), 10), ((3.9, 0, 0), -12))
    her = s.heroine((0, 0, .2), -4, feeling)
    ground = g.floor(her)
    s.add(*bench((0, ground, -.6), np.eye(3), 17))
    for who in (first, second, her):
        who.move = who.move + (0, ground - g.floor(who), 0)
        sits(who, 4.4)
        who.spine(bow=6)
    on_his_stick(s, first, ground)
    folds_hands(second)
    folds_hands(her)
    near(s, 90, 560, rise=4)
    return first, her, second


@scene('saltmere/wondered')
def wondered(s):
    """She leans on the back of their bench: she didn't light it, if that's what they were wondering. They look at anything but her."""
    first, second = old_men(s, ((-2.9, 0, 0), 8), ((2.9, 0, 0), -10))
    her = s.heroine((-.1, 0, -4.4), 6, 'neutral')
    ground = g.floor(her)
    s.add(*bench((0, ground, -.6), np.eye(3), 17))
    for who in (first, second):
        who.move = who.move + (0, ground - g.floor(who), 0)
        sits(who, 4.4)
        who.spine(bow=6)
    on_his_stick(s, first, ground)
    folds_hands(second)
    her.hangs = 0.
    g.stand(her, 'R', 1.6, .5, 5)
    her.spine(bow=27, lean=-4)
    for side, x in (('R', -1.3), ('L', 1.2)): lies(her, side, (x, ground + 8.85, -3.1), (0, -.1, 1), curl=1.4, firm=True)
    near(s, 112, 560, rise=4)
    regards(her, first, 12, -6)
    g.look(first, 24, 1, 5)
    g.look(second, -4, -6, -4)
    second.looks_up = True
    lit(s, (-.5, .6, .65), (1.45, 1.3, 1.05), (.75, .4, -.5), (1.3, 1.25, 1.2), air=(.6, .58, .68), seen=True)


@scene('saltmere/three')
def three(s):
    """They look at the sea. It's the longest talk that she has had since she arrived."""
    first, her, second = between(s, 'shy')
    near(s, 108, 560, rise=4)
    g.look(first, 16, 2, 5)
    g.look(second, -20, 0, -3)
    g.look(her, 2, -3, 5)
    lit(s, (-.5, .6, .65), (1.45, 1.3, 1.05), (.75, .4, -.5), (1.3, 1.25, 1.2), air=(.6, .58, .68), seen=True)


@scene('oven/three')
def once_more(s):
    """Before the fire, for as long as a breath takes."""
    first, her, second = between(s, 'sad')
    fire = np.array([0, eyes(her)[1] - 4, 16])                                           # we look out of it
    for who, tilt in ((first, 4), (her, -4), (second, -3)): regards(who, fire, tilt=tilt)
    near(s, 92, 740, rise=3)
    lit(s, (-.55, .1, .8), (1.8, 1.12, .6), (-.7, .5, -.5), (.5, .6, 1.2), air=(.32, .26, .36), seen=True)


def baking_tray(at, F, size=(6.4, 4.6), wiped=(-.1, .1)):
    """Black, but for where it has been `wiped`; `F` has its axes: right, away from us, up."""
    x, y = np.meshgrid(np.linspace(-.5, .5, 260) * size[0], np.linspace(-.5, .5, 190) * size[1], indexing='ij')
    clean = np.clip((2.15 + .35 * np.sin(x * 2.3 + y) + .2 * np.sin(y * 5 - x * 3) - np.hypot(x - wiped[0], (y - wiped[1]) * 1.25)) / .5, 0, 1)
    gleam = .4 + .75 * np.exp(-((x * .8 + y + .9 + .2 * np.sin(x * 2)) / .5) ** 2) + .5 * np.exp(-((x * .8 + y - 1.7) / .3) ** 2) + .02 * np.sin(np.hypot(x + 3, y + 5) * 60)
    burnt = 1 + .25 * np.sin(x * 7 + 2 * np.sin(y * 5)) * np.sin(y * 6 + x)
    c = (p.linear('#2c2326') * burnt[..., None]) * (1 - clean[..., None]) + p.linear('#d8dce8') * (clean * gleam)[..., None]
    plate = p.Mesh(np.stack([x, y, 0 * x], -1).reshape(-1, 3) @ F.T + at, props.grid(260, 190, False), c.reshape(-1, 3), p.WET, 'props', shine=.7, gloss=40)
    if plate.normals.mean(0) @ F[:, 2] < 0: plate.f, plate._n = plate.f[:, ::-1], None
    put = lambda a, b: np.asarray(at) + F @ np.array([a * size[0] / 2, b * size[1] / 2, .18])
    rim = [(-1, -1), (1, -1), (1, 1), (-1, 1)]
    edges = [props.tube([put(*a), put(*b)], .17, '#4a4248', p.METAL, shine=.7) for a, b in zip(rim, rim[1:] + rim[:1])]
    return [plate, props.box(np.asarray(at) - F[:, 2] * .08, F, (*size, .1), '#2a2226', p.WET), *edges], lambda a, b, z=0.: np.asarray(at) + F @ np.array([a, b, z])


def rag(at, F, size=1., seed=2, soot=.8):
    """What one scrubs with: a piece of cloth, bunched under a hand, and black in places. `at` is on what is scrubbed."""
    n = 200
    a, k = np.meshgrid(np.linspace(0, 2 * np.pi, n), np.linspace(0, 1, 110), indexing='ij')
    wide, high = (np.interp(k, [0, .12, .3, .45, .6, .75, 1], q) for q in ([.001, .2, .36, .42, .5, .72, 1.05], [.6, .59, .48, .3, .14, .05, .02]))
    loose = np.clip((k - .3) / .7, 0, 1)                                              # folds run down from the hand, and get wider
    fold = .5 * np.sin(a * 7 + seed + .8 * np.sin(a * 2)) + .3 * np.sin(a * 11 + seed * 3 + k * 2) + .3 * np.sin(a * 4 + seed * 5)
    square = np.maximum(np.abs(np.cos(a + seed)), np.abs(np.sin(a + seed))) ** (-.9 * loose)
    far = wide * square * (1 + .07 * loose * fold) + .012 * np.sin(a * 13 + k * 9)
    z = high + .09 * loose * (fold + .9) * np.clip(1.6 - k, 0, 1) + .02 * np.sin(a * 5 + k * 14)
    soot = np.clip(.5 + .5 * np.sin(a * 2 + 2 * np.sin(k * 5 + seed)) * np.sin(k * 7 + a), 0, 1)[..., None] ** 2 * loose[..., None] * soot
    m = p.Mesh(np.stack([far * np.cos(a), far * np.sin(a), z], -1).reshape(-1, 3) * size @ F.T + at, props.grid(n, 110, False), (p.linear('#ddd8d2') * (1 - soot) + p.linear('#4a4040') * soot).reshape(-1, 3), p.CLOTH, 'props', grain=30)
    if m.normals.mean(0) @ F[:, 2] < 0: m.f, m._n = m.f[:, ::-1], None
    return [m]


@scene('oven/halves')
def halves(s):
    """It has taken him three attempts. The last one seems to do him good."""
    corvin = s.person('corvin', (0, 0, 0), 14, 'happy', mouth=.3)
    corvin.spine(bow=-5, lean=3)
    g.look(corvin, 6, -5, -6)
    R = corvin.R['root']
    wood = furniture.chair((0, 0, 0), np.eye(3), '#7a4232')
    size, rng = .62, np.random.default_rng(3)
    for side, m in (('R', -1), ('L', 1)):
        at = corvin.at['spine02'] + R @ np.array([m * 2.7, 1.5, 2.2])
        F = R @ turn((0, 0, 1), m * 16) @ furniture.ahead(m * -14)
        z = m * -2.6                                                                # the post that he has it by
        for mesh in wood:
            own = mesh.f[(mesh.v[mesh.f][..., 2] * -m > .12 * np.sin(mesh.v[mesh.f][..., 0] * 9)).all(1)]
            if len(own): s.add(p.Mesh((mesh.v - (-2.9, 7.2, z)) * size @ F.T + at, own, mesh.color, p.WET, 'props', shine=.3, gloss=18, grain=24))
        put = lambda q: (np.array(q) - (-2.9, 7.2, z)) * size @ F.T + at
        ends = [(-2.3 - .9 * k / 5.2, 4.5 + k + y) for k in (1.5, 2.6, 3.7, 4.9) for y in (-.2, -.07, .07, .2)] + [(x, 4.38 + y) for x in np.linspace(-2.3, 2.3, 14) for y in (-.08, .08)]
        for x, y in ends: s.add(props.tube([put((x, y, -m * .35)), put((x, y, -m * .05)), put((x, y + rng.normal(0, .05), m * rng.uniform(.05, .6)))], [.075, .07, .008], '#d89a68', sides=6))
        up = F[:, 1]
        g.grip(corvin, side, g.Rod(at + up, at - up, .17), at, R @ np.array([m * .7, 0, .7]), wish=(.7, -1, -.2))
    near(s, 108, 520)
    by_fire(s)


@scene('quay/bollard')
def bollard(s):
    """She ties the string under her chin, and begins to be recognised."""
    girl = s.person('minnow', (0, 0, 0), -14, 'happy')
    ground = g.floor(girl)
    shoes(s, girl)
    iron = dict(color='#4a4a66', kind=p.WET, shine=.45, gloss=20)
    s.add(props.lathe([(.01, -.02), (1.75, -.02), (2.05, -.25), (2.1, -.7), (1.8, -1.1), (1.45, -1.5), (1.4, -4.4), (1.9, -5.), (2.1, -5.3)], ((0, ground, .45), np.eye(3)), **iron))
    girl.spine(bow=-2)
    g.look(girl, -18, -4, 5)
    H, mid = girl.R['head'], eyes(girl)
    knot = mid + H @ np.array([0, -1.62, .55])
    for side, m in (('R', -1), ('L', 1)):
        s.add(props.tube(curve([mid + H @ np.array(q) for q in ((m * .98, 1.05, -.55), (m * 1.04, .2, -.4), (m * .86, -.7, -.1), (m * .42, -1.35, .35))] + [knot]), .035, '#eadcb8'))
        end = knot + H @ np.array([m * .75, -.12, .3])
        s.add(props.tube(curve([knot, (knot + end) / 2 + (0, .06, .1), end, end + (m * .1, -.35, .1), end + (m * .04, -.8, 0)]), .035, '#eadcb8'))
        holds(girl, side, end, H @ (-m * .5, .55, .2), H @ (m * .5, -.1, .8), (.9, -1, -.1))
    near(s, 84, 430, rise=-3)
    in_fog(s)


# ---- the green boat comes home

@scene('crowd/boil')
def boil(s):
    """They all have their hands full of kettles."""
    folk = ('jonah', (-2.6, 0, -1.4), 14, 'R'), ('mira', (0, 0, 1.4), 8, 'RL'), ('purser', (2.7, 0, -1.2), -10, 'L')
    tones = iter(('#c8784a', '#5a86a8', '#b8504a', '#8a9a8e'))
    ground = None
    for id, at, facing, sides in folk:
        who = s.person(id, at, facing, 'happy')
        ground = g.floor(who) if ground is None else ground
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
        g.look(who, 22, -3, 5 if id == 'mira' else -5)
        R = who.R['root']
        for side, m in (('R', -1), ('L', 1)):
            if side not in sides: rests(who, side); continue
            across = R @ unit((.45 * m, 0, .9))
            hand = who.at['spine03'] + R @ np.array([(1.95 if len(sides) > 1 else 1.7) * m, .9, 2.2])
            g.grip(who, side, g.Rod(hand + across, hand - across, .1), hand, R @ np.array([m, .15, -.3]), wish=(.6, -1, -.3))
            s.add(*kettle(hand, np.stack([across, (0, 1, 0), np.cross(across, (0, 1, 0))], 1), next(tones)))
    near(s, 116, 500, rise=3)
    in_fog(s)


def driftwood(at, F, size=1.):
    """A piano's foot that somebody has made of it: thick above, worn by the sea, with cracks along its grain and two knots."""
    side = np.array([(.01, 1.75), (.46, 1.74), (.68, 1.64), (.76, 1.3), (.66, 1.02), (.52, .75), (.54, .3), (.5, -.4), (.4, -1.), (.37, -1.3), (.47, -1.52), (.5, -1.7), (.38, -1.84), (.01, -1.88)])
    n, sides = 260, 200
    pr = PchipInterpolator(np.arange(len(side)), side)(np.linspace(0, len(side) - 1, n))
    y, t = pr[:, 1][:, None], np.linspace(0, 2 * np.pi, sides, endpoint=False)[None]
    way = t + .16 * np.sin(y * 1.7) + .05 * np.sin(y * 4.3)                       # its grain winds
    near = lambda a, wide: np.exp(-((np.sin((way - a) / 2) * 2) / wide) ** 2)
    knots = sum(np.exp(-((np.sin((t - a) / 2) * 2 / .34) ** 2 + ((y - high) / .26) ** 2)) for a, high in ((2.4, .25), (5.2, -.7)))
    cracks = sum(near(a, .035) * np.clip(1 - np.abs(y - high) / long, 0, 1) ** .5 for a, high, long in ((.5, .9, 1.), (1.3, -.6, .9), (2.1, .8, .6), (2.9, -.3, 1.2), (3.6, 1., .8), (4.3, -.9, .7), (5., .5, 1.1), (5.8, -.2, .9)))
    grain = .5 + .3 * np.sin(way * 23 + 2 * np.sin(y * 1.3) + knots * 5) + .2 * np.sin(way * 41 + 3 * np.sin(y * .9))
    out = 1 + .09 * np.sin(t * 2 + y * 1.3) + .035 * np.sin(t * 3 - y * 1.9) + .022 * grain + .07 * knots - .13 * cracks
    def worn(x, _): return np.stack([x[..., 0] * out + .16 * np.sin(y * 1.1), x[..., 1], x[..., 2] * out], -1) * size
    pale = np.clip(.25 + .75 * grain - .35 * np.sin(y * 2.1 + t) ** 2, 0, 1)[..., None]
    c = p.linear('#8a7460') * (1 - pale) + p.linear('#cfc0a8') * pale
    c = c * (1 - .45 * np.clip(knots, 0, 1)[..., None]) * (1 - .75 * np.clip(cracks, 0, 1)[..., None])
    return [props.lathe(pr, (np.asarray(at, float), F), c.reshape(-1, 3), p.CLOTH, sides, shape=worn, grain=30),
            props.tube([at + F @ np.array([.1, 1.7, 0]) * size, at + F @ np.array([.1, 2.2, 0]) * size], .1 * size, '#6a5a58', p.METAL)]


@scene('crowd/foot')
def foot(s):
    """They've brought somebody back."""
    elias = s.person('elias_soaked', (-2.6, 0, -1.), 38, 'happy')
    ansel = s.person('ansel_oilskin', (2., 0, .2), -24, 'happy')
    elias.spine(bow=6)
    R = ansel.R['root']
    at = ansel.at['spine02'] + R @ np.array([-.2, .1, 2.9])
    F = R @ turn((0, 0, 1), 62)
    s.add(*driftwood(at, F))
    for side, m in (('R', -1), ('L', 1)):
        hold = at - F[:, 1] * m * .95
        lies(ansel, side, hold - (0, .62, 0), R @ np.array([-m * .5, .1, .9]), (0, -1, .15), (.6, -1, -.2), 1.6)
    regards(ansel, (2., ansel.at['head'][1] - 2, 24), 0, 8, 4)
    regards(elias, ansel, -22, 5)
    rests(elias, 'L', 'R')
    near(s, 140, 480, x=790)
    in_fog(s)


@scene('cottage/asked')
def asked(s):
    """Who would ask that of anyone? She has come up the hill, and leans in the open door, a hand on its post and one on her heart; and did."""
    tilda = s.person('tilda', (0, 0, 0), -14, 'sad')
    tilda.hangs, tilda.wind = 1, np.array([-.3, .05, .1])
    g.stand(tilda, 'L', 1.7, .8, 6)
    tilda.spine(bow=9, lean=-9, twist=6)
    near(s, 128, 486, tilda, x=790)
    regards(tilda, s.camera.eye, 0, -7, 3)
    lies(tilda, 'L', spot(s, 1262, 890, .5), (.1, 1, -.1), unit((-.45, 0, 1)), (1, -.9, -.1), .6, firm=True)
    stances.act(tilda, 'R', 'heart')
    lit(s, (-.6, .3, .75), (1.2, .8, .5), (.7, .45, -.55), (1.7, 1.5, 1.05), air=(.27, .27, .43), seen=True)


# ---- high up over the roofs

@scene('lighthouse/broom')
def broom(s):
    """She's writing with it. It's heavy for her."""
    tilda = s.person('tilda', (0, 0, 0), 24, 'angry')
    tilda.wind = np.array([.6, .2, -.2])
    tilda.spine(bow=-4, lean=4)
    R = tilda.R['root']
    a = tilda.at['spine02'] + R @ np.array([-.2, .2, 2.9])
    way = unit((.5, 1, .25))
    back = np.cross(way, R[:, 0])
    for side, far in (('R', .4), ('L', 3.)):
        at = a + way * far
        g.grip(tilda, side, g.Rod(at + way, at - way, .14), at, R @ np.array([-.5 if side == 'R' else .7, -.1, .8]), wish=(.6, -1, -.2))
    size = 1.4
    F = np.stack([np.cross(way, R[:, 2]), way, np.cross(np.cross(way, R[:, 2]), way)], 1)
    for m in holding.broom(np.zeros(3), np.eye(3)): s.add(p.Mesh(m.v * size @ F.T + a + way * 3.4, m.f, m.color, m.kind, 'props'))
    fire = a + way * 8.2
    g.look(tilda, 30, -16, -8)
    ground = g.floor(tilda)
    iron = dict(color='#4a4462', kind=p.WET, shine=.4)
    for y in (ground + 9.6, ground + 5.4): s.add(props.tube([(-12, y, 3.6), (12, y, 3.6)], .16, **iron))
    for x in np.arange(-9.5, 10, 2.2): s.add(props.tube([(x, ground - 2, 3.6), (x, ground + 9.6, 3.6)], .09, **iron))
    near(s, 122, 960, x=615, rise=-12)
    lit(s, (.5, .7, .6), (.9, .6, .45), (-.7, .4, -.5), (.5, .6, 1.2), air=(.3, .3, .46), seen=True, lamps=[(fire, (2.6, 1.7, .9), 9)])


# ---- the gale

def on_wall(s):
    """She sits on the harbour wall, and he has bent down to her."""
    girl = s.person('minnow', (2.3, 0, -.4), -30, 'shy')
    ansel = s.person('ansel', (-2.7, 0, .3), 46, 'shy')
    ground = g.floor(ansel)
    girl.move = girl.move + (0, ground - g.floor(girl), 0)
    sits(girl, 7.4)
    shoes(s, girl)
    ansel.spine(bow=18)
    for k in range(2):
        meets(ansel, girl, 4)
        meets(girl, ansel, -6)
    stone = dict(kind=p.WET, soft=.18, grain=14, shine=.3, gloss=16)
    for k in range(4): s.add(props.box((.4 + 4.3 * k, ground + 6.65, -1.3), np.eye(3), (4.2, 1.1, 4.9), ('#9a9cb0', '#8b90a8')[k % 2], **stone))
    for row in range(4):
        for k in range(5): s.add(props.box((-.2 + 3.7 * k - row % 2 * 1.8, ground + 5.2 - 1.75 * row, -1.3), np.eye(3), (3.6, 1.65, 4.5), ('#7f839c', '#8a8ca2', '#757b98')[(k + row) % 3], **stone))
    near(s, 136, 540, x=800, rise=3)
    lit(s, (.1, .4, .9), (1.15, 1.2, 1.3), (.7, .4, -.5), (.8, .95, 1.2), air=(.5, .54, .66), seen=True)
    return ansel, girl


@scene('saltmere/heavy')
def heavy(s):
    """She isn't allowed to tell him anything. She knows all of it."""
    ansel, girl = on_wall(s)
    R = girl.R['root']
    points(girl, 'R', girl.v[g.MOUTH] + R @ (0, .1, .12), (.25, 1, -.05), R @ (-.5, 0, 1), (.6, -1, 0))
    in_lap(girl, 'L')
    for side in 'LR': stances.act(ansel, side, 'behind')


@scene('saltmere/pencil')
def pencil(s):
    """In case she'd like to write it down, and keep it."""
    ansel, girl = on_wall(s)
    in_lap(girl, 'L')
    rests(ansel, 'L')
    tip = girl.at['spine02'] + (-1.45, .35, 2.1)
    end = tip + (-1.75, .25, .45)
    s.add(*props.pencil(tip, end, '#d8a040'))
    holds(girl, 'R', tip + (end - tip) * .22 - (0, .08, 0), (-.75, .25, .4), (-.1, .9, .4), (.5, -1, -.1))
    holds(ansel, 'R', tip + (end - tip) * .8, (.85, -.1, -.1), (.05, .8, .6), (.4, -1, -.2))


@scene('quay/post')
def post(s):
    """Rope! Round you first! Then the post!"""
    him = s.person('elias_soaked', (0, 0, 0), 32, 'surprised', mouth=1.)
    him.wind = np.array([.9, .3, -.3])
    him.spine(bow=14, lean=-6)
    R = him.R['root']
    g.look(him, 26, -4, -8)
    a = him.at['spine02'] + R @ np.array([-1.3, -.9, 3.2])
    b = him.at['spine01'] + R @ np.array([1.5, -1.2, 4.4])
    rope = [a + (-9, -7, 1.), a + (-3, -1.6, .3), a, (a + b) / 2 + (0, -.15, 0), b, b + (3.4, 1., 1.5), b + (9, 1.5, 4)]
    s.add(*props.rope(rope, .15, '#c8a06a'))
    way = unit(b - a)
    for side, at, m in (('R', a, 1), ('L', b, -1)):
        g.grip(him, side, g.Rod(at + way * m, at - way * m, .16), at, (-.1, .6, .8) if side == 'R' else (0, .6, .8), wish=(.9, -1, -.1) if side == 'L' else (1.1, -.5, -.5))
        him.fingers(side, each=[(50 + 4 * k, 74 + 3 * k, 43) for k in range(4)], thumb=(20, 32, 36, 24), spread=g._splay(0)).bend()
    near(s, 150, 430, x=720, rise=-2)
    lit(s, (.5, .6, .6), (1.15, 1.2, 1.35), (-.7, .4, -.5), (.8, .95, 1.3), air=(.36, .42, .6), seen=True)


# ---- nobody's at home

@scene('cottage/washed')
def washed(s):
    """She has turned it over, and looks into it: there's a drop that hasn't had time to dry. Where it stood, the table is still wet."""
    her = s.heroine((5.3, -2.6, -.2), -90)
    her.spine(bow=14)
    tall = .84
    side = np.array([(.0005, .05), (.29, .045), (.3, 0), (.34, 0), (.385, .04), (.405, .14), (.41, .45), (.43, tall - .03), (.415, tall), (.395, tall - .03), (.375, .4), (.365, .14), (.3, .07), (.0005, .065)])
    u = np.linspace(0, 13, 240)
    side = np.c_[np.interp(u, range(14), side[:, 0]), np.interp(u, range(14), side[:, 1])]
    color = np.where((side[:, 1] > tall - .07)[:, None], p.linear('#34548e'), p.linear('#f2ece0'))
    t = np.linspace(-1.5, 1.5, 30)
    ear = np.c_[-.4 - .27 * np.cos(t), .42 + .25 * np.sin(t), 0 * t] @ turn((0, 1, 0), -50).T
    s.add(props.lathe(side, (np.zeros(3), np.eye(3)), np.repeat(color, 96, 0), p.WET, 96, shine=.7, gloss=70), props.tube(ear, .055, '#f2ece0', p.WET, shine=.7, gloss=70))
    up = np.array([0, 1., 0])
    g.grip(her, 'R', g.Rod(-up, up, .42), up * .5, (-.3, .05, 1), wish=(.8, -.6, -.2))
    x, z = np.meshgrid(np.linspace(-6, 6, 900), np.linspace(-7, 4, 700), indexing='ij')
    k, rest = np.divmod(z / 1.6 + 9.3, 1)                                            # boards, which have grain and joints
    warp = 1.1 * np.sin(x * .31 + k * 2.1) + .3 * np.sin(x * .9 + k * 5)
    grain = .5 + .5 * np.sin((rest - .5) * (34 + 8 * np.sin(k)) + warp * 2.5 + k * 3)
    gap = np.clip(np.minimum(rest, 1 - rest) / .02, 0, 1)
    tone = (1 - .16 * grain ** 2) * (1 + .1 * np.sin(k * 37)) * (.25 + .75 * gap)
    board = p.Mesh(np.stack([x, -.05 * (1 - gap), z], -1).reshape(-1, 3), props.grid(900, 700, False), p.linear('#b0703e') * tone.reshape(-1, 1), p.WET, 'props', shine=.3, gloss=22)
    board.f = board.f[(np.hypot(board.v[:, 0], board.v[:, 2] + .5) < 3.)[board.f].all(1)]          # a round table
    if board.normals[:, 1].mean() < 0: board.f, board._n = board.f[:, ::-1], None
    t = np.linspace(0, 2 * np.pi, 300)
    s.add(board, props.tube(np.c_[3 * np.cos(t), 0 * t - .15, 3 * np.sin(t) - .5], .17, '#a8683a', p.WET, shine=.4))
    wet = dict(kind=p.WET, shine=1., gloss=90)
    s.add(props.lathe([(.37, 0), (.38, .002), (.43, .002), (.44, 0)], ((-.52, .001, .95), np.eye(3)), '#8c5430', p.WET, shine=.45, gloss=30))
    t = np.linspace(0, np.pi / 2, 12)
    def drop(x, a):                                                                  # it isn't round
        x = x.copy()
        x[..., [0, 2]] *= (1 + .13 * np.sin(a * 2 + 1) + .07 * np.sin(a * 3))[None, :, None]
        return x
    for x, y, z, r, color, edge in ((.03, .066, -.1, .07, '#eef0f0', '#8e9cb4'), (.15, .066, -.03, .025, '#eef0f0', '#8e9cb4'), (-1., .002, 1.3, .07, '#a86c40', '#6e4428'), (.12, .002, 1.3, .05, '#a86c40', '#6e4428')):
        clear = np.clip(np.sin(t) * 1.7 - .2, 0, 1)[:, None]                         # one sees through it, but for its edge
        s.add(props.lathe(np.c_[np.cos(t) * r, np.sin(t) * r * .16], ((x, y, z), np.eye(3)), np.repeat(p.linear(color) * clear + p.linear(edge) * (1 - clear), 64, 0), shape=drop, sides=64, **wet),
              props.lathe([(.001, .003), (r * .14, 0)], ((x - r * .4, y + r * .15, z - r * .35), np.eye(3)), '#ffffff', p.PLAIN))
    s.view(at=(0, .4, 0), scale=470, place=(800, 720), rise=64, distance=16)
    lit(s, (-.4, .4, .85), (.7, .72, .9), (.7, .4, -.5), (.7, .8, 1.2), air=(.32, .32, .48), seen=True)
