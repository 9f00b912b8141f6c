"""Moments of "Mooring Lights" from the night on which all Saltmere burns its furniture, and from the days before and after."""
import numpy as np
import paint as p
from human import turn, unit
from scene import scene
from staging import *
import gestures as g
import figures, furniture, holding, props


def smudged(human, much=.66, spots=((-.42, -.34, .3, .26), (.42, -.42, .3, .18), (.16, .5, .5, .24), (.02, -.2, .6, .12)), color='#2c2226'):
    """Soot on somebody's face: places from between the eyes, to their left, up and to the front, and how large each is."""
    before = human.seated
    def dirty(meshes):
        mid, F = (human.at['eye.L'] + human.at['eye.R']) / 2, human.R['head']
        for m in meshes:
            if m.kind != p.SKIN or m.layer.split('/')[-1] != 'head': continue
            q = (m.v - mid) @ F
            uneven = .16 * np.sin(q[:, 0] * 9 + 2 * np.sin(q[:, 1] * 6)) + .12 * np.sin(q[:, 1] * 13 + 2 * np.sin(q[:, 0] * 8))
            k = np.zeros(len(q))
            for x, y, z, r in spots: k = np.maximum(k, np.clip(1.4 + uneven - np.linalg.norm((q - (x, y, z)) / (1.4, 1, 2), axis=1) / r, 0, 1) ** 1.5)
            k = (k * much)[:, None]
            m.color = m.color * (1 - k) + p.linear(color) * k
        return before(meshes)
    human.seated = dirty


SMEARS = (.05, -.3, .5, .15), (.45, -.82, .07, .3), (.3, -.95, .07, .26), (-.42, .5, .16, .3)          # from hands that have wiped a face


def towel(at, way, radius, wide=1.5, hangs=(1.5, .5), color='#e9e2d4', stripe='#b8434a'):
    """A tea towel, folded over a bar; it hangs down in front and behind."""
    F = np.stack([unit(way), (0, 1, 0), np.cross(unit(way), (0, 1, 0))], 1)
    a = np.linspace(np.pi, 0, 24)
    path = np.concatenate([[(-y, -radius) for y in np.linspace(hangs[1], .02, 14)], [(np.sin(t) * radius, np.cos(t) * radius) for t in a], [(-y, radius) for y in np.linspace(.02, hangs[0], 40)]])
    u = np.linspace(-.5, .5, 60)[:, None]
    low = np.clip(-path[:, 0] / max(hangs), 0, 1)
    x = u * wide * (1 - .18 * low)
    z = path[:, 1] + (.1 * np.sin(u * 17 + 1) + .05 * np.sin(u * 31)) * low * np.sign(path[:, 1]) + low * .05
    v = np.stack([x, np.broadcast_to(path[:, 0], x.shape), z], -1)
    edge = np.minimum(np.abs(path[:, 0] + hangs[0] - .28), np.abs(path[:, 0] + hangs[0] - .5)) < .06
    c = np.where((edge & (path[:, 1] > 0))[None, :, None], p.linear(stripe), p.linear(color)) * np.ones((60, 1, 1))
    m = p.Mesh(v.reshape(-1, 3) @ F.T + at, props.grid(60, len(path), False), c.reshape(-1, 3), p.CLOTH, 'props', grain=40)
    return [props.outward(m, np.asarray(at, float)), p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], m.color, p.CLOTH, 'props')]


def wheelchair(at, F, seat, wicker='#b98a52', steel='#8d8798'):
    """An old one, of wicker; it stands on the middle between its wheels."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    out = []
    for z in (-2.35, 2.35):
        hub = place(-1.6, 2.9, z)
        out += [furniture.ring(hub, F, 2.8, .14, '#2a2530'), furniture.ring(hub, F, 2.5, .05, steel, p.METAL), props.tube([place(-1.6, 2.9, z - .25), place(-1.6, 2.9, z + .25)], .22, steel, p.METAL)]
        for a in np.arange(0, np.pi, np.pi / 8): out.append(props.tube([place(-1.6 + 2.6 * np.cos(a), 2.9 + 2.6 * np.sin(a), z), place(-1.6 - 2.6 * np.cos(a), 2.9 - 2.6 * np.sin(a), z)], .03, steel, p.METAL, sides=6))
        out += [props.tube([place(-1.9, seat + 5.2, z * .82), place(-1.6, seat, z * .82)], .17, wicker, p.WET, shine=.2), props.tube([place(-1.9, seat + 5.2, z * .82), place(-2.6, seat + 5.5, z * .82)], .13, '#3a2a26')]
    out.append(props.box(place(-1.75, seat + 2.7), F, (.22, 4.8, 3.8), '#7d3a46', p.CLOTH, .1))
    for k in np.linspace(.3, 5.1, 3): out.append(props.tube([place(-1.62 - .06 * k, seat + k, -1.95), place(-1.62 - .06 * k, seat + k, 1.95)], .13, wicker, p.WET, shine=.2))
    out.append(props.box(place(.1, seat - .25), F, (3.6, .4, 4.1), '#7d3a46', p.CLOTH, .15))
    return out


def screwdriver(at, way):
    """With a handle of pear wood."""
    way = unit(way)
    line = lambda *q: [np.asarray(at, float) + way * k for k in q]
    return [props.tube(line(-.75, -.72, -.55, -.2, .1, .4, .5, .6), [.05, .17, .21, .17, .2, .19, .12, .1], '#b8703a', p.WET, shine=.4), props.tube(line(.55, 1.7, 1.95, 2.), [.065, .065, .09, .05], '#d5d9e4', p.METAL, shine=.9)]


@scene('lisle/lap')
def lap(s):
    """He has put his black face in his mother's lap. She lets him have a moment; then there's the screwdriver."""
    old = s.person('lisle', (.9, 0, -.4), -14, 'shy', lids=.7)
    him = s.person('corvin_sleeves', (-3.2, 0, 1.1), 76, 'sad', lids=1.)
    ground = g.floor(him)
    seat = old.at['root'] * (1, 0, 1) + (0, ground, 0)
    sits(old, 4.6)
    g.kneel(him)
    him.spine(bow=66, twist=-8)
    g.look(him, 6, 6, 72)
    smudged(him, .8, ((-.1, 0, .4, .8), (-.1, -.6, .5, .6), (0, .6, .3, .6)))
    him.move = him.move + (thigh(old, 'L', .5) + thigh(old, 'R', .5)) / 2 + (0, 1.4, .4) - him.v[g.vertex('cheek.L')]
    him.bend()
    old.spine(bow=14)
    g.look(old, -30, 30, 4)
    lies(him, 'R', thigh(old, 'L', .7) + (.1, 1.4, .9), (1, -.1, .1), (0, .8, .6), (.8, -.4, .5), 1.2)
    lies(old, 'R', him.v[g.vertex('temple.R')] + (.1, .3, 0), (.75, -.45, .35), (.2, 1, .3), (.8, -.6, .5), 1.1)
    tool = old.at['spine02'] + (1.35, -.7, 2.6)
    s.add(*screwdriver(tool, (-.35, 1, .1)))
    g.grip(old, 'L', g.Rod(tool + (-.35, 1, .1), tool - (-.35, 1, .1), .19), tool, (.5, -.1, .9), wish=(.6, -1, -.2))
    s.add(*wheelchair(seat, furniture.ahead(-14), 4.4))
    near(s, 150, 440, old, x=890, rise=6)
    lit(s, (.5, .7, .4), (1.5, 1.15, .8), (-.8, .4, -.5), (.8, .6, .9), air=(.42, .34, .42), seen=True)


def painted_palm(human, side, touched=None):
    """White lead on somebody's palm, from letters that weren't dry. `touched`: where a finger of the other hand took some away."""
    before = human.seated
    def wet(meshes):
        at, way = human.palm(side)
        f = unit(human.at['finger3-1.' + side] - human.at['wrist.' + side])
        F, out = np.stack([f, np.cross(way, f), way], 1), before(meshes)
        for m in out:
            if m.kind != p.SKIN or m.layer.split('/')[-1] != 'hands': continue
            own = figures.where(human)(m)[1][:, 0] * (1 if side == 'L' else -1) > 0
            x, y, _ = q = ((m.v - at) @ F).T
            # All of the palm and the fingers' inner side, with a rough edge; it is thin where the hand folds.
            rough = .22 * np.sin(x * 6 + 1) * np.sin(y * 7.5 + x) + .12 * np.sin(x * 19 + y * 11) + .1 * np.sin(y * 31 - x * 9)
            thin = .3 * np.exp(-((y - .35 * np.sin(x * 2.1 + .6)) / .035) ** 2) + .25 * np.exp(-((x - .25 - .3 * y) / .035) ** 2)
            k = np.clip(((m.normals @ way) - .5 + rough * .5) * 7, 0, 1) * np.clip((2.1 + rough * 2 - np.linalg.norm(q.T / (1.25, 1.3, 9), axis=1) ** 2 * .75) * 4, 0, 1) * (1 - thin) * np.clip((x + .5 + rough * .35) * 9, 0, 1) * .96          # it ends before the wrist
            k = k * own
            if touched is not None:
                near = lambda place, size: np.clip((size - np.linalg.norm(m.v - place, axis=1)) / .03, 0, 1)
                k = np.maximum(k * (1 - .9 * near(touched, .14)), near(g.tip(human, 'RL'[side == 'R'], 2), .2) * (1 - own))
            k = k[:, None]
            m.color = m.color * (1 - k) + np.array([.84, .95, 1.16]) * (.9 + rough[:, None] * .5) * k
        return out
    human.seated = wet


@scene('oven/palm')
def palm(s):
    """He holds it up to the fire. It's white, and still wet."""
    him = s.person('elias', (.75, 0, -1.6), -14, 'sad', gaze=(8, -4))
    him.spine(bow=4, lean=4)
    g.look(him, -26, 8, 4)
    for side in 'RL': rests(him, side)
    cloth = props.wrap([him], him.at['neck01'][1] - .35, color='#a8443c', room=.55, folds=1.1, shut=-.1, held=-.5)
    s.add(cloth, p.Mesh(cloth.v - cloth.normals * .03, cloth.f[:, ::-1], '#8a342e', layer='inside'))
    g.arm(him, 'R', him.at['upperarm01.R'] + (-.3, -.25, 1.8), (.08, 1, .02), (.4, .1, -1), (.6, -1, 0))
    him.fingers('R', each=[(2, 6, 4), (3, 7, 4), (4, 9, 5), (6, 12, 7)], thumb=(-4, 8, 8, -8), spread=g._splay(.8)).bend()
    painted_palm(him, 'R')
    s.view(at=him.at['eye.L'] * (0, 1, 0), scale=236, place=(862, 560), distance=15)
    lit(s, (.3, .1, .9), (1.3, .92, .62), (-.8, .4, -.5), (.5, .6, 1.2), air=(.27, .22, .34), seen=True)


@scene('unlit/arm')
def waiting(s):
    """By the light of a match. On the left arm the varnish is worn away, just where a hand would be."""
    her = s.heroine((0, 0, 0), 0, 'sad')
    ground = g.floor(her)
    sits(her, 4.2)
    her.spine(bow=6, lean=-4)
    seat = her.at['root'] * (1, 0, 1) + (0, ground, 0)
    s.add(*furniture.chair(seat + (0, 0, 1), furniture.ahead(0), '#8a5030'))
    top, worn = ground + 7.1, np.array([2.6, ground + 7.25, 2.55])
    u = np.linspace(0, 1, 160)
    rest = furniture.band(np.c_[np.full(160, 2.6), top + .2 * (1 - u), -2. + 5.75 * u], (1, 0, 0), .47, .17, '#7a4226', shine=.5, gloss=40, grain=24)
    d = np.linalg.norm((rest.v - worn) / (1., 1, 1.7), axis=1) + .06 * np.sin(rest.v[:, 2] * 14) * np.sin(rest.v[:, 0] * 9)
    k = np.clip((.62 - d) / .22, 0, 1)[:, None]
    rest.color = rest.color * (1 - k) + p.linear('#c08a58') * k
    s.add(rest, props.tube([(2.6 - .5, top - .02, 3.78), (2.6 + .5, top - .02, 3.78)], .26, '#7a4226', p.WET, shine=.5))
    lies(her, 'L', worn + (0, .12, -.35), (.05, -.05, 1), (0, 1, 0), (.9, -.4, -.4), .7)
    regards(her, worn, -18, 6, -26)
    flame = worn + (-2., 2.6, 1.)
    holds(her, 'R', flame - (.2, .95, 0), (.7, .4, .5), (-.4, .6, .5))
    s.add(props.tube([flame - (.2, .95, 0), flame - (0, .25, 0)], .05, '#e8c48a'))
    near(s, 158, 470, x=745, turn=10, rise=10)
    lit(s, (-.4, .7, .4), (.2, .18, .26), (.8, .4, -.5), (.3, .34, .6), air=(.2, .17, .28), lamps=[(flame, (3.4, 2.1, 1.), 3.4)], seen=True)


@scene('cottage/draughts')
def draughts(s):
    """He takes her hand with the piece in it, and sets it down one square further on."""
    her = s.heroine((-4.3, 0, -1.2), 80, 'shy')
    him = s.person('elias', (2.2, 0, -4.2), -34, 'shy')
    top = 3.2
    board, on, man = furniture.draughts((0, top + .02, .3), dark=((6, 0), (7, 3), (5, 1), (7, 5)), light=((0, 6), (5, 7), (3, 7)))
    s.add(props.box((0, top - .3, 0), np.eye(3), (18, .4, 18), '#a5713f', p.WET, shine=.2, grain=12), *board)
    s.add(man(on(4, 4), '#f3e8d6'))
    moves(her, 'R', on(4, 4) + (-.1, .2, -.04), (.9, -.3, .3), (.25, .95, 0), (.5, -1, -.2))
    rests(her, 'L')
    g.touch(him, 'R', her, 'handback.R', (-.35, -.1, .9), wish=(.7, -1, -.2), shift=(-.45, .1, -.2), yaw=10, press=.6)
    rests(him, 'L')
    s.view(at=(0, top + .3, .3), scale=270, place=(810, 760), rise=60)
    lit(s, (-.1, 1, -.25), (1.15, .84, .54), (.8, .4, -.5), (.6, .6, 1.), air=(.4, .33, .4))


@scene('lisle/bench')
def bench(s):
    """From behind: he puts his head on her shoulder. The candles are out."""
    s.is_from_behind = True
    him = s.person('ansel_jacket', (-1.15, 0, 0), 172, 'sad', lids=1.)
    her = s.heroine((1.3, 0, 0), 186, 'shy', lids=1.)
    ground = g.floor(him)
    for who in (him, her): sits(who, 4.6)
    him.spine(bow=10, lean=-24)
    her.spine(bow=4, lean=-2)
    g.look(him, 172, 14, -34)
    g.look(her, 196, 12, -16)
    cheek = him.v[g.vertex('jaw.R')]
    him.move = him.move + (her.v[g.vertex((1.25, 5.85, .1))] - cheek) * (1, 0, .5)
    him.bend()
    piano, on = furniture.upright((0, ground, -5.4), np.eye(3), high=11.4)
    s.add(*piano, props.box((0, ground + 4.45, .1), np.eye(3), (6.4, .5, 2.8), '#6d3828', p.WET, shine=.3), props.box((0, ground + 4.75, .1), np.eye(3), (6.2, .3, 2.7), '#8a3a48', soft=.14))
    for x in (-2.9, 2.9): s.add(props.tube([(x, ground, .9), (x, ground + 4.3, .9)], .2, '#6d3828', p.WET, shine=.3))
    for who in (him, her):
        for side, k in (('L', -1), ('R', 1)): lies(who, side, who.at['upperleg01.' + side] + (.1 * k, 1.2, -2), (-.3 * k, -.2, -1), (0, 1, 0))
    for who in (him, her): shoes(s, who)
    s.view(at=(0, ground + 9, 0), scale=118, place=(810, 640), rise=7)
    lit(s, (-.5, .8, -.2), (.75, .85, 1.25), (.7, .5, -.5), (.9, .9, 1.3), air=(.3, .28, .46), seen=True)


@scene('oven/mark')
def mark(s):
    """One finger on the palm. It leaves a mark."""
    him = s.person('elias', (.35, 0, -1.), -6, 'surprised')
    him.spine(bow=6)
    g.arm(him, 'R', him.at['upperarm01.R'] + (-.3, -.65, 1.2), (-.05, 1, .1), (.1, .1, -1), (.6, -1, 0))
    him.fingers('R', each=[(6, 10, 6), (5, 9, 6), (7, 11, 7), (8, 12, 8)], thumb=(-4, 8, 8, -14), spread=g._splay(.6)).bend()
    palm, way = him.palm('R')
    skin = him.v[g._SKIN[g.HAND['R'][g._SKIN] > .9]]
    touched = skin[np.argmin(np.linalg.norm(skin - palm - way * .3, axis=1))]
    painted_palm(him, 'R', touched)
    points(him, 'L', touched + way * .16 + (.08, -.13, 0), (-.55, .75, -.35), (.5, .45, .8), (.9, -1, .1))
    g.look(him, -24, 16, 4)
    him.gaze = (2, -12)
    s.view(at=him.at['eye.L'] * (0, 1, 0), scale=205, place=(880, 520), distance=18)
    lit(s, (-.4, .5, .7), (1.3, .92, .62), (-.8, .4, -.5), (.5, .6, 1.2), air=(.27, .22, .34), seen=True)


@scene('cottage/lid')
def lid(s):
    """He lays both his hands on it, as one does to keep a lid on, and tells what it was like to be nine."""
    him = s.person('ansel_jacket', (-.4, 0, 0), 24, 'sad')
    ground = g.floor(him)
    sits(him, 4.4)
    him.spine(bow=13)
    top, R = ground + 7.5, him.R['root']
    book = him.at['root'] * (1, 0, 1) + R @ np.array([0, 0, 3.6]) + (0, top + .17, 0)
    flat = R @ np.stack([(1, 0, 0), (0, 0, -1), (0, 1, 0)], 1).astype(float)
    s.add(furniture.tabletop(top, (-13, 13), (1.2, 7.5), '#9a6a3c'), props.box((0, top - 6, 3.4), np.eye(3), (26, 11, 5), '#2a1822', soft=.1), *holding.notebook(book, flat, (2., 2.7), '#2a2430', '#14101a', .32))
    for side, k in (('R', -1), ('L', 1)): lies(him, side, book + R @ np.array([k * .62, .3, .1]), R @ np.array([-k * .45, 0, 1]), (0, 1, 0), (.9, -.6, -.1), .5)
    g.look(him, 16, 10, 4)
    him.gaze = (2, -6)
    near(s, 165, 500, him, x=810, rise=9)
    lit(s, (-.6, .7, .4), (1.2, .86, .55), (.8, .4, -.5), (.5, .6, 1.2), air=(.34, .3, .42), seen=True)


@scene('lighthouse/windows')
def windows(s):
    """For an hour they stand with their backs to the sea."""
    s.is_from_behind = True
    her = s.heroine((-1.5, 0, 0), 172, 'surprised')
    tilda = s.person('tilda', (1.6, 0, -.3), 188, 'shy')
    g.look(her, 168, 2, 4)
    g.look(tilda, 196, -4, 4)
    rests(her, 'L', 'R')
    rests(tilda, 'L', 'R')
    near(s, 138, 800)
    lit(s, (-.3, .5, .8), (.75, .56, .36), (.3, .6, -.7), (1.6, 1.2, .7), air=(.2, .19, .36), seen=True)


@scene('quay/shout')
def shout(s):
    """They stand in the hole where the window was, and steam. It goes out into the white, and doesn't come back."""
    her = s.heroine((-.85, 0, 1.), 10, 'surprised', mouth=2.6)
    mira = s.person('mira', (2.35, 0, -.6), -6, 'sad')
    her.wind = mira.wind = np.array([.5, .3, -1.])
    her.spine(bow=18)
    mira.spine(bow=10, lean=5)
    g.look(her, 3, -2, -3)
    g.look(mira, 4, 2, -6)
    lips, R = her.v[g.MOUTH], her.R['head']
    for side, k in (('R', -1), ('L', 1)):                                              # as a horn before her mouth
        g.arm(her, side, lips + R @ np.array([k * 1.28, -1.3, .25]), R @ np.array([-k * .27, .85, .4]), R @ np.array([k * .85, -.1, .6]), (1., -.45, .1))
        g.relaxed(her, side, 1.3, -2, thumb=(10, 10, 10))
    rests(mira, 'L', 'R')
    near(s, 152, 500, her, mira, x=800, rise=-5)
    lit(s, (-.4, .35, .85), (1.15, 1., 1.05), (.7, .5, -.6), (2.8, 1.7, .75), air=(.44, .36, .5), seen=True)


@scene('lighthouse/bowls')
def bowls(s):
    """A keeper signs for her night. There is one bowl too many."""
    her = s.heroine((-.9, 0, 0), -34, 'shy')
    ground = g.floor(her)
    sits(her, 1.2, 110, 114)
    her.spine(bow=14)
    g.look(her, -30, 28, 4)
    knee = her.folded((her.at['lowerleg01.L'] + her.at['lowerleg01.R'])[None] / 2)[0]
    hip = (her.at['upperleg01.L'] + her.at['upperleg01.R']) / 2
    along = unit(knee - hip)
    up = unit(np.cross(along, her.R['root'][:, 0]))
    if up[1] < 0: up = -up
    page = hip + along * 3.7 + up * 1.7
    F = np.stack([-her.R['root'][:, 0], along, up], 1)
    s.add(*holding.book(page, F, (3.5, 2.4), '#7c3b2a', '#5b2a1f', .2, 10))
    holding.holds(her, 'L', page + up * .05, F, (3.4, 2.4, .3))
    tip = page + F @ np.array([.55, .1, .22])
    end = tip + F @ unit((.5, -.1, 1.)) * 2.3
    stances.bring(her, 'R', tip + (end - tip) * .25, F @ unit((-.8, .5, -.3)), F @ unit((.3, .3, .9)), wish=(.1, -1, -.3))
    s.add(*props.pencil(tip, end, '#e2a53c'))
    for x, z in ((2.3, -.8), (3.8, -.9), (3.1, .4)): s.add(*furniture.bowl((x, ground + 1.1, z), .66))
    s.view(at=(0, ground, 0), scale=80, place=(810, 1375), rise=20)
    lit(s, (-.5, .7, .4), (1.5, 1.1, .68), (.5, .8, -.6), (1.5, 1.1, .65), air=(.4, .31, .46), lamps=[(page + (-1.4, 1.6, 2.6), (2.3, 1.5, .75), 3.6)], seen=True)          # on her face and the page
    shoes(s, her, '#5a3426')


@scene('norrey/letter')
def letter(s):
    """The last E gets its second coat. He leans out so far that she has to hold him by the belt."""
    him = s.person('elias_coat', (1.1, 0, 0), -118, 'happy')
    her = s.heroine((4.3, 0, .5), -100, 'surprised')
    ground = g.floor(him)
    him.rotate('root', (0, 0, 1), 15).bend()
    him.spine(bow=16)
    her.rotate('root', (0, 0, 1), -7).bend()
    her.spine(bow=6)
    g.look(him, -96, -12, 8)
    g.look(her, -84, 2, 6)
    s.view(at=(0, ground + 11, 0), scale=90, place=(790, 800))
    tip = spot(s, 466, 690, -1.2)
    way = unit((-.85, .1, -.4))
    hand = tip - way * 1.5
    holds(him, 'L', hand, way, (.1, .8, .6), (.5, -1, .2))
    him.pinched = {}                                                                    # one would see only his arm
    s.add(props.tube([tip - way * 2.2, tip - way * .7], .07, '#b98a52', p.WET, shine=.3), props.tube([tip - way * .75, tip - way * .5], .1, '#c9c6d2', p.METAL), props.tube([tip - way * .5, tip - way * .3, tip - way * .08, tip], [.11, .15, .12, .05], '#e9e4da', p.PLAIN))
    rests(him, 'R')
    for side, where in (('L', (.75, 2.2, -.7)), ('R', (-.2, 2.2, -.8))): clutches(her, side, him, where, wish=(.6, -1, 0), seen=.8)
    for who in (him, her): shoes(s, who)
    lit(s, (.6, .2, .7), (1.5, 1.05, .6), (-.7, .5, -.5), (.9, .95, 1.3), air=(.4, .38, .56), seen=True)


def chisel(at, way, size=1., up=(0, 1, 0), wood='#b87a42'):
    """As long as it has to be for a hand; `at` is where its blade begins."""
    way = unit(way)
    F = np.stack([way, up, np.cross(way, up)], 1)
    line = lambda *q: [np.asarray(at, float) - way * k * size for k in q]
    return [props.tube(line(-.02, .02, .2, .5, .85, 1.15, 1.28, 1.3), np.array([.07, .12, .14, .11, .16, .17, .12, .02]) * size, wood, p.WET, shine=.35, gloss=24),
            props.tube(line(-.06, .06), .135 * size, '#c79a4c', p.METAL, shine=.8), props.box(np.asarray(at, float) + way * .72 * size, F, (1.4 * size, .07 * size, .2 * size), '#c4c8d6', p.METAL, .02, shine=.9),
            props.box(np.asarray(at, float) + way * 1.45 * size, F @ turn((0, 0, 1), -14), (.16 * size, .05 * size, .2 * size), '#eef0f8', p.METAL, .015, shine=.9)]


@scene('boathouse/chisels')
def chisels(s):
    """They grow, year by year, at the pace of a hand that nobody had measured. The last but one fits as if it had been poured."""
    him = s.person('elias', (5.2, 0, 4.4), -86, 'sad')
    top = 2.4
    him.spine(bow=4)
    s.add(props.box((0, top - .6, 4), np.eye(3), (24, .3, 16), '#2a1a1c'))
    for i in range(-4, 5): s.add(props.box((i * 2.4, top - .3, 4), np.eye(3), (2.36, .5, 14), '#8d6138', p.WET, soft=.06, shine=.15, grain=12))
    s.add(props.box((.3, top - .02, 2.2), turn((0, 1, 0), 4), (7.6, .05, 3.6), '#b08a5c', p.CLOTH, grain=20))
    for k in range(9):
        size = .58 + .058 * k
        s.add(*chisel(np.array([-3.05 + k * .74, top + .16 * size, 2.5 - .3 * size]), (.05 * np.sin(k * 2.1), 0, -1), size, wood=['#b87a42', '#a86c3a', '#c08850'][k % 3]))
    hand = np.array([.1, top + .8, 5.35])
    g.arm(him, 'L', hand + (.95, .05, 0), (-1, .02, -.12), (0, -1, .05), (.9, -.6, .1))
    him.fingers('L', each=[(24, 20, 12), (22, 18, 12), (24, 20, 13), (28, 24, 15)], thumb=(6, 10, 10, 0), spread=g._splay(1)).bend()
    palm, way = him.palm('L')
    s.add(*chisel(palm + way * .32 + (.05, 0, -.1), (.22, .04, -1), 1.1))
    rests(him, 'R')
    s.view(at=(0, top, 3.4), scale=205, place=(810, 720), rise=60)
    lit(s, (-.5, .75, .3), (1.3, .92, .56), (.8, .4, -.5), (.6, .65, 1.2), air=(.3, .27, .4), seen=True)


@scene('oven/chair')
def boys(s):
    """Somebody has carved a P into it, and a rude word. She reads it once more, and smiles."""
    frost = s.person('frost_scarf', (0, 0, 0), 12, 'happy', lids=.5)
    frost.spine(bow=8)
    g.look(frost, 14, 30, -6)
    size, F = .66, furniture.ahead(6)
    rail = frost.at['spine02'] + (.3, .05, 2.7)
    at = rail - F @ np.array([-3.2, 9.4, 0]) * size
    for m in furniture.chair((0, 0, 0), np.eye(3), '#b98246'):
        s.add(p.Mesh(m.v * size @ F.T + at, m.f, m.color, p.WET, 'props', shine=.22, gloss=18, grain=24))
    for side, k in (('R', -1), ('L', 1)):
        hold = rail + (k * 1.45, .06, 0)
        g.grip(frost, side, g.Rod(hold - (k, 0, 0), hold + (k, 0, 0), .24), hold, (0, .9, .4), wish=(.8, -1, -.1))
    cut = lambda *q: props.tube([rail + F @ np.array([.17, y, -z]) for z, y in q], .026, '#5a3420')
    s.add(cut((-.5, -.2), (-.5, .22)), cut((-.5, .2), (-.3, .2), (-.22, .1), (-.3, 0), (-.5, 0)), cut((0, -.12), (0, .12), (.1, .12), (.13, .06), (.1, 0), (0, 0)), cut((.1, 0), (.15, -.06), (.1, -.12), (0, -.12)),
          cut((.25, .12), (.26, -.07), (.32, -.12), (.38, -.07), (.39, .12)), cut((.49, -.12), (.51, .12), (.58, -.02), (.65, .12), (.68, -.12)))
    near(s, 178, 440, rise=4)
    lit(s, (.75, .1, .65), (2., 1.25, .6), (-.7, .5, -.5), (.5, .6, 1.2), air=(.3, .25, .38), seen=True)


@scene('cottage/damper')
def damper(s):
    """Open. Shut. Half. He kneels at the stove, and shows it to him by the hand on its lever."""
    him = s.person('elias', (-3.1, 0, -1.9), 50, 'sad')
    ansel = s.person('ansel', (4.5, 0, -2.4), -44, 'sad')
    ground = g.floor(him)
    for who in (him, ansel): who.bend()
    him.spine(bow=12, lean=3)
    ansel.spine(bow=16, lean=-4)
    ansel.move = ansel.move + (0, eyes(him)[1] - eyes(ansel)[1] + 3.4, 0)
    ansel.bend()
    iron, high = dict(kind=p.WET, shine=.4, gloss=16), eyes(him)[1]
    at = np.array([.75, high - 1., -.1])
    s.add(props.tube([at + (0, y, 0) for y in np.linspace(-16, 16, 50)], .85, '#4a4658', **iron))
    for y in (-2.3, 2.9): s.add(props.tube([at + (0, y, 0), at + (0, y + .42, 0)], .95, '#5e5a6c', **iron))
    s.add(props.box(at - (0, 2.4, 0), np.eye(3), (4.6, .4, 3.8), '#5e5a6c', soft=.12, **iron), props.box(at - (0, 7, 0), np.eye(3), (4.1, 9.4, 3.3), '#3c3848', soft=.1, **iron),
          *[props.box(at + (x, -3.3, 1.66), np.eye(3), (.22, .9, .06), '#ffb04a', soft=.03) for x in np.linspace(-1.2, 1.2, 6)])
    # A plate in the pipe, which a lever on a brass disc turns.
    hub, way = at + (-.1, -1., .86), unit((-.96, -.1, .22))
    s.add(props.lathe([(.01, .14), (.24, .14), (.28, .06), (.72, .05), (.78, 0), (.01, 0)], (hub, np.eye(3)[:, [0, 2, 1]]), '#e2b052', p.WET, shine=.6),
          props.tube([hub + (0, 0, .16) + way * k for k in (0, 1.2)], .11, '#8d8798', p.METAL, shine=.8), props.tube([hub + (0, 0, .16) + way * k for k in (1., 1.05, 1.4, 1.9, 2.4, 2.55, 2.57)], [.12, .18, .21, .19, .22, .15, .02], '#a5643a', p.WET, shine=.35))
    hold = hub + (0, 0, .16) + way * 1.75
    g.grip(him, 'R', g.Rod(hold + way, hold - way, .2), hold, (.1, .55, .85), wish=(.6, -1, -.1))
    behind_back(him, 'L')
    behind_back(ansel, 'L', 'R')
    regards(him, hub, -18, 4, 2)
    regards(ansel, hub, 16, 0, -5)
    him.minds = ansel.minds = hub
    near(s, 152, 505, him, ansel, x=800, rise=3)
    lit(s, (-.5, .7, .5), (1.1, 1.08, 1.1), (.7, .4, -.5), (1., .95, .9), air=(.5, .48, .56), seen=True)
