"""Moments of the first chapters of "Mooring Lights": the things on which they hang, and the hands that hold them."""
import numpy as np
from scipy.spatial import cKDTree
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, holding, props, stances
import tailor as t
import weaves as w


@costumes.outfit('ansel_buttoned')
def ansel_buttoned(o):
    """His coat, with all its buttons done up."""
    tweed = w.tweed(('#b9c2a8', '#39463f', '#b08d5f'))
    t.trousers(o, '#3a3840')
    costumes.turtleneck(o, '#efe2c8', w.cables())
    coat = o.wear(t.coat(None, .17, .14, 1.97, 4., folds=.1, color='#62726b', slack=.03, **tweed))
    F = o.on(coat, 'front')
    o.add(t.patch(F, [(-.34, -4.8, 'c'), (.34, -4.8, 'c'), (.34, 3.9, 'c'), (-.34, 3.9, 'c')], lift=.06, stiff=0, color='#62726b', **tweed))
    o.add(t.buttons(F, [(0, y) for y in np.arange(3.3, -1.2, -.95)], size=.15, color='#4a3527', lift=.08))
    t.shirt_collar(o, coat, '#74857c', .3, points=1.1, weave=tweed, lift=(.16, .2))


def piece(at, color, edge):
    """A draughtsman, turned on a lathe."""
    pr = [(.001, .1), (.07, .1), (.085, .085), (.1, .1), (.125, .1), (.135, .085), (.15, .1), (.165, .1), (.178, .085), (.178, .015), (.165, 0), (.001, 0)]
    c = np.array([p.linear(edge) if i in (2, 5) else p.linear(color) for i in range(len(pr))])
    return props.lathe(pr, (np.asarray(at, float), np.eye(3)), np.repeat(c, 64, 0), p.WET, shine=.4, gloss=30, grain=20)


def draughts_board(s, white, black, square=.42, low=1.2):
    """A board on the window sill, and a slip of paper with the score. Gives where its squares are."""
    place = lambda x, z, y=0.: np.array([(x - 3.5) * square - .2, low + .14 + y, (z - 3.5) * square])
    s.add(props.box((0, low - .35, 0), np.eye(3), (17, .5, 4.9), '#a98a6a', p.WET, soft=.1, shine=.2, grain=14),
          props.box(place(3.5, 3.5) - (0, .1, 0), np.eye(3), (8 * square + .36, .17, 8 * square + .36), '#6a3a26', p.WET, soft=.05, shine=.35, gloss=25))
    for x in range(8):
        for z in range(8): s.add(props.box(place(x, z) - (0, .02, 0), np.eye(3), (square, .05, square), '#8a5232' if (x + z) % 2 else '#ecd3a2', p.WET, soft=.012, shine=.3, gloss=25, grain=16))
    for x, z in white: s.add(piece(place(x, z), '#f4ead4', '#c8b490'))
    for x, z in black: s.add(piece(place(x, z), '#2c2430', '#5a4a5a'))
    # Under H there are many strokes, and under E three.
    def score(pen, w, tall):
        ink, wide = '#3d3a66', int(w * .014)
        line = lambda *q: pen.line([(x * w, y * tall) for x, y in q], fill=ink, width=wide, joint='curve')
        line((.12, .1), (.12, .3)), line((.24, .09), (.24, .3)), line((.12, .2), (.24, .195))
        line((.8, .1), (.7, .1), (.7, .3), (.81, .3)), line((.7, .195), (.78, .19))
        line((.55, .06), (.555, .95))
        for i in range(26): x, y = .06 + i % 9 * .048 + (i % 9 > 4) * .03, .38 + i // 9 * .2; line((x, y), (x + .008, y + .13)) if i % 9 != 4 else line((x - .2, y + .11), (x + .01, y + .02))
        for x in (.68, .74, .8): line((x, .4), (x + .01, .54))
    s.add(*holding.leaf(np.array([-.75, low - .06, 2.32]), turn((0, 1, 0), 6) @ np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1), (1.7, 1.1), holding.picture((1.7, 1.1), score, '#f4ead4'), .02))
    return place


def on_sill(s, white, black):
    """A board on the window sill, and her hand over it. Gives her, and where its squares are."""
    her = s.heroine((5.6, 0, -.3), -92, 'neutral')
    her.spine(bow=14)
    g.look(her, -90, 30)
    place = draughts_board(s, white, black)
    rests(her, 'L')
    s.view(at=place(3.5, 3.5), scale=285, place=(800, 900), rise=34)
    lit(s, (-.4, .85, .45), (1.25, .9, .58), (-.5, .5, -.7), (.6, .8, 1.6), air=(.46, .41, .56), seen=True)
    return her, place


@scene('cottage/game')
def game(s):
    """Black could take two, if anyone let it. She leans on the sill with her chin on her hand, seen from the window."""
    her = s.heroine((.3, 0, -4.3), -4, 'neutral')
    her.hangs, low = 0., 1.7
    her.spine(bow=21, lean=3)
    place = draughts_board(s, ((1, 0), (4, 1), (7, 2), (0, 3), (3, 4), (2, 5), (5, 6)), ((6, 7), (0, 7), (1, 4)), low=low)
    for m in s.things[-2:]: m.v = m.v + (3.2, 0, -1.5)                                  # the score lies beside it, for us
    for m in s.things: m.v = m.v + (0, 0, .75)
    s.add(props.box((0, low - .35, -1.9), np.eye(3), (17, .5, 3.6), '#a98a6a', p.WET, soft=.1, shine=.2, grain=14))
    regards(her, place(3.5, 3.5) + (0, 0, .75), -4, 5, -34)
    near(s, 162, 330, her, x=765, rise=26)
    elbow, wrist = np.array([-2.35, low + .34, -2.3]), np.array([.35, low + .34, -2.2])
    for _ in range(3): g.arm(her, 'R', wrist, wrist - elbow, (0, 1, 0), her.R['root'].T @ (elbow - her.at['upperarm01.R']) * (-1, 1, 1), ease=False)
    g.relaxed(her, 'R', .8, -2)
    ponders(her, 'L')
    her.looks_up = True
    lit(s, (-.45, .7, .55), (1.25, 1., .78), (.75, .5, -.6), (1.9, 1.5, .95), air=(.42, .38, .56), seen=True)


@scene('cottage/score')
def score(s):
    """Under E there are three. She has a finger there."""
    her, place = on_sill(s, ((1, 0), (4, 1), (7, 2), (0, 3), (3, 4), (2, 5), (5, 6)), ((6, 7), (0, 7), (1, 4)))
    her.move = her.move - (.6, 0, -.5)
    rests(her, 'R')
    points(her, 'L', np.array([-.14, 1.2, 2.42]), (-.9, -.35, -.1), (-.3, .9, .2), (.6, -.5, -.1))
    s.view(at=place(3.4, 5.5), scale=330, place=(810, 830), rise=42)


@scene('cottage/taken')
def taken(s):
    """Black has taken two. Where they stood there's no dust."""
    her, place = on_sill(s, ((1, 0), (4, 1), (7, 2), (0, 3), (2, 5)), ((2, 3), (0, 7), (1, 4)))
    for x, z in ((3, 4), (5, 6)):
        s.add(props.lathe([(.001, .006), (.178, .006), (.18, .004)], (place(x, z), np.eye(3)), '#7a3c1c', p.WET, shine=.5, gloss=30), props.lathe([(.178, .002), (.18, .009), (.2, .009), (.205, .002)], (place(x, z), np.eye(3)), '#b09078'))
    sill = place(4.3, -1.9) * (1, 0, 1) + (0, 1.1, 0)
    s.add(piece(sill, '#f4ead4', '#c8b490'), piece(sill + (.62, 0, 0), '#f4ead4', '#c8b490'))
    moves(her, 'R', sill + (.66, .15, .02), (-.85, -.5, .15), (-.4, .85, .25), (.5, -.4, -.3))


def page(number, seed, size):
    """A page of the keeper's log: the day of the month, and what the wind did."""
    def draw(pen, w, tall):
        wide, ink = int(w * .018), '#3d3a66'
        x = .14 * w
        for digit in str(number):
            if digit == '1': pen.line([(x, .1 * tall), (x + .05 * w, .065 * tall), (x + .04 * w, .16 * tall)], fill=ink, width=wide, joint='curve'); x += .07 * w
            if digit == '0': pen.ellipse([(x, .065 * tall), (x + .1 * w, .16 * tall)], outline=ink, width=wide)
            if digit == '8':
                pen.ellipse([(x + .012 * w, .062 * tall), (x + .085 * w, .112 * tall)], outline=ink, width=wide)
                pen.ellipse([(x, .108 * tall), (x + .1 * w, .164 * tall)], outline=ink, width=wide)
        pen.line([(.12 * w, .185 * tall), (.5 * w, .182 * tall)], fill='#b8402f', width=max(wide // 2, 1))
        for i in range(9): pen.line([(.08 * w, (.262 + .0778 * i) * tall), (.94 * w, (.262 + .0778 * i) * tall)], fill='#c9cbd2', width=max(wide // 4, 1))
        holding.handwriting(pen, w, tall, top=.2, bottom=.9, lines=9, seed=seed)
    return holding.picture(size, draw, '#f4ead4')


def lies_open(at, F, size, left, right):
    """A thick book: its pages rise out of the middle, and fall to their edges, where one sees those below. `size` is that of a page; `F` has the way to the right, up on the page, and to who reads."""
    u, v = np.meshgrid(np.linspace(0, 1, 70), np.linspace(-.5, .5, 24), indexing='ij')
    rises, out = .36 * (1 - np.exp(-u / .05)) * (1 - .72 * u ** 1.4), []
    for m, seen in ((-1, left), (1, right)):
        for k in range(9):
            place = np.stack([m * (u * (size[0] + .016 * k) + .012), v * (size[1] + .007 * k), rises * (1 - .1 * k) + .03], -1)
            look = dict(color='#ffffff', texture=seen, uv=np.stack([u if m > 0 else 1 - u, .5 - v], -1).reshape(-1, 2) * .996 + .002) if not k else dict(color=('#f2e4c4', '#c2a878')[k % 2])
            sheet = p.Mesh(place.reshape(-1, 3) @ F.T + at, props.grid(70, 24, False), layer='props', sheen=.05, **look)
            if (sheet.normals @ F[:, 2]).mean() < 0: sheet.f = sheet.f[:, ::-1]; sheet._n = None
            out.append(sheet)
    return out


@scene('lighthouse/log')
def log(s):
    """From where she looks: eighth, tenth, and between them the edge of a page that isn't there."""
    her = slender_heroine(s, (0, 0, 5.9), 180, 'surprised')
    her.spine(bow=14)
    top, size = 1., (1.62, 2.2)
    F = np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)                       # right, up on the page, and to who reads
    book = np.array([0, top + .12, -.2])
    stool = props.lathe([(.01, .22), (2.62, .22), (2.72, .15), (2.72, -.1), (2.6, -.18), (.01, -.18)], (np.array([0, top - .22, 0]), np.eye(3)), '#b87446', p.WET, shine=.3, gloss=20)
    vars(stool).update(w.on(stool.v[:, [0, 2]], w.planks(1.4)))
    s.add(stool, props.box(book, F, (size[0] * 2 + .42, size[1] + .26, .08), '#2f5a4c', p.WET, soft=.03, shine=.25, grain=34), *lies_open(book + (0, .03, 0), F, size, page(8, 3, size), page(10, 5, size)))
    s.add(*holding.leaf(book + F @ np.array([.035, 0, .33]), F @ turn((0, 1, 0), -44), (.17, size[1]), np.ones((4, 4, 4), np.float32) * np.r_[p.linear('#fff6e0'), 0].astype(np.float32), 0))
    s.add(*holding.mug(np.array([-1.1, top + .49, -1.95]), turn((0, 1, 0), 150)))
    lies(her, 'L', book + (-1.3, .3, .5), (.35, 0, -1), (0, 1, 0), curl=1.)
    points(her, 'R', book + (.12, .56, .05), (-.35, -.25, -1), (.3, 1, -.1), (.7, -.8, 0))               # where a page is missing
    s.view(at=book, scale=285, place=(810, 760), rise=74)
    lit(s, (-.5, .8, .4), (1.7, 1.25, .7), (.7, .3, -.6), (.6, .7, 1.3), air=(.36, .3, .46), seen=True)


@scene('caperoad/rabbit')
def rabbit(s):
    """He smells of engine oil and soup. He used to be much bigger."""
    her = s.heroine((0, 0, 0), 24, 'shy', lids=1.)
    her.wind = np.array([-.85, .15, -.8])
    her.spine(bow=8)
    g.look(her, 30, 16, 14)
    R = her.R['head']
    at = her.v[g.vertex('jaw.L')] + R @ np.array([.35, -.3, .3])
    F = R @ turn((0, 0, 1), -12) @ turn((0, 1, 0), -40)
    old, t = holding.rabbit(np.zeros(3), np.eye(3)), np.linspace(0, np.pi, 24)
    for m in (-1, 1):
        for paw, size in (((-.4, -.1, .16), .09), ((m * .22, -.73, .24), .115)): old.append(props.lathe(np.c_[np.sin(t), np.cos(t)] * size, (np.array(paw), np.eye(3)), '#a9a2a6', grain=16, sheen=.3))
    for m in old: m.v, m._n = at + (m.v * 1.25) @ F.T, None
    s.add(*old)
    body = g.Rod(at + F[:, 1], at - F[:, 1], .36)
    g.grip(her, 'L', body, at - F[:, 1] * .1, F @ np.array([.9, 0, .5]), wish=(.35, -1, .2))
    rests(her, 'R')
    near(s, 320, 560, x=770)
    lit(s, (-.7, .5, .4), (1.5, 1.15, .95), (.8, .35, -.5), (1.1, .8, 1.), air=(.4, .38, .6), seen=True)


@scene('frosts/button')
def button(s):
    """Her mouth was open for the next question. Then she reaches up, and does up his top button."""
    ansel = s.person('ansel_buttoned', (.7, 0, -1.2), -14, 'surprised')
    frost = s.person('frost_scarf', (-.9, 0, 1.7), 152, 'shy')
    frost.move = frost.move - (0, 2.1, 0)
    ansel.spine(bow=9)
    ansel.cloth = .26
    g.look(frost, 150, -22, 4)
    g.look(ansel, -16, 24, 6)
    ansel.looks_up = frost.looks_up = True
    ansel.gaze = (-3, -12)
    g.touch(frost, 'R', ansel, (.42, 4.95), (-.15, 1, -.2), wish=(.7, -1, -.1), yaw=20)
    g.touch(frost, 'L', ansel, (-.42, 4.95), (.15, 1, -.2), wish=(.7, -1, -.1), yaw=20)
    at, out = (g.tip(frost, 'R', 1) + g.tip(frost, 'L', 1)) / 2, ansel.R['spine01'][:, 2]                 # between her thumbs
    s.add(props.lathe([(.001, .1), (.11, .09), (.16, .12), (.2, .08), (.001, .05)], (at + (0, .1, -.05), frame(out, (0, 1, 0))[:, [1, 0, 2]]), '#7a4630', p.WET, shine=.5, gloss=30))
    rests(ansel, 'L', 'R')
    near(s, 178, 400, ansel, rise=5, x=830)
    lit(s, (-.45, .5, .8), (1.4, 1.15, .9), (.8, .4, -.5), (.9, .9, 1.2), air=(.54, .48, .54), seen=True)


@scene('boathouse/passes')
def passes(s):
    """Elias and three cousins bring in the piano. It goes past at the height of one's chin, humming."""
    import crowds
    costumes.OUTFITS.update({k: crowds.FOLK[k] for k in ('miner', 'student', 'logger')})
    men = [s.person(id, at, facing, feeling) for id, at, facing, feeling in (('elias', (-4.3, 0, -2.6), -30, 'happy'), ('student', (-1.4, 0, -3.4), -18, 'surprised'), ('logger', (1.5, 0, -3.1), -24, 'happy'), ('miner', (3.9, 0, -3.3), -20, 'sad'))]
    ground = g.floor(men[0])
    for who, bow, lean, to, nod, tilt in zip(men, (8, -7, 10, -4), (5, -4, 3, 6), (-20, 14, -26, -10), (8, -12, 12, -4), (8, -6, 6, 10)):
        who.kneels = who.spread = None
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
        who.spine(bow=bow, lean=lean)
        g.look(who, to, nod, tilt)
        behind_back(who, 'L', 'R')                                                        # nobody sees what their hands do
    F = turn((0, 1, 0), -5) @ turn((0, 0, 1), 2.5)
    for m in furniture.upright((0, 0, 0), np.eye(3), '#6e3122')[0]: s.add(p.Mesh(m.v * .84 @ F.T + (0, ground + 3.4, 0), m.f, m.color, m.kind, 'props', shine=.35, gloss=22))
    s.view(at=(0, ground, 0), scale=71, place=(815, 1440), rise=9)
    lit(s, (-.4, .6, .7), (1.4, 1.1, .78), (.75, .4, -.5), (1., .8, .6), air=(.5, .42, .46), seen=True)


@scene('boathouse/gap')
def gap(s):
    """The keys are still warm. There's one white key between his hand and hers."""
    ansel = s.person('ansel_piano', (-2.2, 0, 5.7), 172, 'sad')
    her = s.heroine((2.2, 0, 5.7), 188, 'shy')
    keys = 1.2
    for who in (ansel, her): who.spine(bow=8)
    s.add(*props.piano((0, keys, .6), np.diag([-1., 1, -1]), 14.), props.box((0, keys + .9, -2.35), np.eye(3), (14, 2.9, .5), '#7d4230', p.WET, soft=.1, shine=.35, gloss=25, grain=10),
          props.box((0, keys + .05, -1.6), np.eye(3), (14, .2, 1.5), '#8e4e38', p.WET, soft=.05, shine=.35, gloss=25, grain=10))
    candle = np.array([-1.1, keys + .73, -1.55])
    s.add(*holding.candle(candle, np.eye(3)))
    for who, side, m in ((ansel, 'R', -1), (her, 'L', 1)):                               # as one strikes a chord: the fingers are long, and their tips are on the keys
        f = unit((-m * .1, .12, -1))
        g.arm(who, side, np.array([m * .76, keys + .5, .22]) - f * .9, f, (0, 1, .12), (.6, -.6, .4), ease=False)
        who.fingers(side, each=[(6, 14, 8), (5, 16, 8), (6, 16, 8), (8, 14, 8)], thumb=(0, 6, 8), spread=g._splay(3)).bend()
    rests(ansel, 'L')
    rests(her, 'R')
    s.view(at=(0, keys, 0), scale=330, place=(810, 800), rise=66)
    lit(s, (-.4, .9, .3), (.7, .5, .36), (.7, .3, -.6), (.5, .6, 1.3), air=(.27, .22, .4), lamps=[(candle + (.3, 1.5, .8), (2.3, 1.3, .56), 2.4)], seen=True)


def fleece(middle, F, half, curl=.34, color='#efe6e0', seed=1):
    """Wool on a body as large as `half` its lengths: a curl beside a curl."""
    n = int(4 * np.pi * np.mean([half[0] * half[1], half[1] * half[2], half[0] * half[2]]) / (curl * curl * 1.9))
    k = np.arange(n) + .5
    a, up = np.pi * (1 + 5 ** .5) * k, 1 - 2 * k / n
    seeds = np.stack([np.sqrt(1 - up * up) * np.cos(a), up, np.sqrt(1 - up * up) * np.sin(a)], 1) * half
    seeds += np.random.default_rng(seed).normal(0, curl * .16, seeds.shape)
    u, v = np.meshgrid(np.linspace(.01, np.pi - .01, 320), np.linspace(0, 2 * np.pi, 640, endpoint=False), indexing='ij')
    d = np.stack([np.sin(u) * np.cos(v), np.cos(u), np.sin(u) * np.sin(v)], -1).reshape(-1, 3)
    q = d * half
    near, own = cKDTree(seeds).query(q)
    near, n = near / curl, seeds / np.square(half)
    a = np.cross(n, (.3, 1, .2))
    b, to = np.cross(n, a), q - seeds[own]
    around = np.arctan2((to * a[own]).sum(1) * np.linalg.norm(b[own], axis=1), (to * b[own]).sum(1) * np.linalg.norm(a[own], axis=1)) + own * 2.4
    swell = np.sqrt(np.clip(1 - (near * .8) ** 2, 0, 1))
    c = p.linear(color) * (.5 + .5 * swell[:, None] ** .7) 
    q = q + d * (curl * .62 * (swell - .5) + .02 * np.sin(near * 11 - around) * np.clip(near * 4, 0, 1))[:, None]
    return props.outward(p.Mesh(np.asarray(middle) + q @ np.asarray(F).T, props.grid(320, 640), c, p.CLOTH, 'props', sheen=.3, grain=14), np.asarray(middle, float))


def sheep(at, F, head, look):
    """She stands on `at`; `F` has her axes: forward, up, right. `head`: where it is from there, `look`: the axes of her face: forward, up, right. Gives the meshes, and a function of places on the face."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    skull = place(*head)
    on = lambda x, y, z=0.: skull + look @ np.array([x, y, z], float)
    dark, out = '#4a3d4c', [fleece(place(0, 4.4), F, (3.3, 2.25, 2.1)), fleece(place(2.7, 5.), F, (1.5, 1.6, 1.3), seed=3)]
    for x, z in ((2., 1.05), (2.1, -1.05), (-1.9, 1.1), (-2., -1.1)):
        out += [props.tube([place(x, 2.9, z), place(x + .1, 1.7, z), place(x, .6, z)], [.42, .3, .25], dark), props.tube([place(x, .62, z), place(x + .02, .3, z), place(x + .1, .02, z)], [.26, .3, .34], '#2a222e', p.WET, shine=.3)]
    t = np.linspace(0, 1, 60)
    wide = np.interp(t, [0, .12, .35, .6, .85, .95, .985, 1], [.3, .74, .82, .62, .52, .4, .25, .003])
    face = props.tube([on(-.75 + 2.35 * k, .1 - .35 * k * k) for k in t], wide, dark, sides=48, shine=.12, gloss=12, grain=24)
    q = (face.v - skull) @ look
    face.v = skull + (q * (1, 1.12, .86)) @ look.T
    out += [face, fleece(on(-.55, .72), look, (.72, .5, .78), .24, seed=5)]
    for m in (-1, 1):
        out.append(props.tube([on(-.35 - .1 * k, .35 + .1 * np.sin(k * 3) - .42 * k * k, m * (.6 + 1.15 * k)) for k in np.linspace(0, 1, 30)], .02 + .25 * np.sin(np.pi * np.linspace(.1, 1, 30) ** 1.2) ** .7, dark, sides=24, grain=20))
        eye = on(.3, .32, m * .58)
        way = look @ unit((.95, .2, m))
        G = frame(way, look[:, 1])
        ball = np.linspace(0, np.pi, 30)
        side = G[:, [1, 0, 2]]
        out += [props.lathe(np.c_[np.sin(ball) * .27, np.cos(ball) * .27], (eye, side), '#e8b65a', p.WET, shine=1., gloss=60),
                props.box(eye + way * .24, G, (.08, .1, .26), '#17111c', p.WET, soft=.04, shine=1.2, gloss=60),
                props.tube([eye + way * .08 + G[:, 1] * (.2 - .1 * a * a) + G[:, 2] * .29 * a for a in np.linspace(-1, 1, 20)], .075, dark)]
        out.append(props.tube([on(1.46, -.12, m * .1), on(1.5, -.2, m * .2), on(1.46, -.26, m * .24)], .035, '#1c1420'))
    out.append(props.tube([on(1.28 - .3 * a * a, -.62 + .12 * a * a, .42 * a) for a in np.linspace(-1, 1, 24)], .03, '#1c1420'))
    return out, on


def folding(s, at, F=np.eye(3), high=3.9, sag=.3):
    """The stool, which is new; `at` is on the ground under its middle. Gives places on it."""
    put = lambda x, y, z: at + F @ np.array([x, y, z], float)
    for z in (-1, 1):
        for m in (-1, 1): s.add(props.tube([put(m * 1.5, .1, z * 1.25), put(-m * 1.35, high, z * 1.25)], .12, '#c98a4a', p.WET, shine=.25))
    for m in (-1, 1): s.add(props.tube([put(m * 1.35, high, -1.45), put(m * 1.35, high, 1.45)], .13, '#c98a4a', p.WET, shine=.25))
    u = np.linspace(-1, 1, 40)
    s.add(p.Mesh(np.stack([put(1.42 * a, high + .16 - sag * (1 - a * a), b) for a in u for b in np.linspace(-1.3, 1.3, 20)]), props.grid(40, 20, False)[:, ::-1], '#3a5ea8', p.CLOTH, 'props', grain=20))
    tag = put(1.5, high - 1., 1.5)
    s.add(props.tube([put(1.4, high, 1.4), tag + (0, .4, 0)], .025, '#e8dcc0'), props.box(tag, F @ turn((0, 0, 1), 8), (.6, .85, .03), '#f6ecd6', soft=.012))
    return put


def at_grave(s): lit(s, (-.5, .55, .7), (1.1, 1.12, 1.2), (.8, .4, -.5), (.7, .8, 1.1), air=(.56, .58, .7), seen=True)


@scene('churchyard/stool')
def stool(s):
    """It's new, with the price still on. He has tried whether it's firm, and waits."""
    ansel = s.person('ansel', (-1.1, 0, -.4), 8, 'shy')
    ground = g.floor(ansel)
    kneels(ansel)
    ansel.spine(bow=24, lean=5)
    at, high = np.array([2.6, ground, 2.4]), 3.9
    folding(s, at)
    lies(ansel, 'L', at + (-.1, high + .1, .1), (.8, 0, .6), wish=(.8, -.6, -.3), curl=.4)
    rests(ansel, 'R')
    shoes(s, ansel)
    near(s, 116, 400, x=700, rise=13)
    regards(ansel, s.camera.eye, 6, 6)
    ansel.looks_up = True
    at_grave(s)


@scene('churchyard/visit')
def visit(s):
    """She sits with her grandmother. He stands behind her, and holds his hat over her so that the rain doesn't fall on her neck."""
    her = s.heroine((-1., 0, .9), 14, 'sad')
    him = s.person('ansel', (1.9, 0, -1.7), -14, 'sad')
    ground = g.floor(him)
    sits(her, 4.1)
    folding(s, her.at['root'] * (1, 0, 1) + (0, ground, .1), furniture.ahead(16) @ turn((0, 1, 0), 90), 4.)
    her.spine(bow=14, lean=-3)
    him.spine(bow=14, lean=8)
    folds_hands(her, 1.02, .66)
    g.look(her, 10, 16, 5)
    # By its crown from above, and all of its brim over her.
    at = her.at['head'] + (.05, 2.25, -.1)
    up = unit((.12, 1, .22))
    hat = props.hat(at, up, (-.3, 0, 1))
    s.add(*hat)
    closes(him, 'R', g.Solid(*hat[:2]), at + up * .85 + (.35, 0, .1), (-1, -.1, .35), up + (.2, 0, .3), (.8, -1, .1), most=(55, 50, 30), thumb=(30, 20, 20))
    behind_back(him, 'L')
    regards(him, her, 10, -6, 0)
    near(s, 118, 370, him, x=930, rise=4)
    at_grave(s)


@scene('churchyard/calls')
def calls(s):
    """"Good afternoon, Mrs Pell." He has his knees together, and his hat on them. She has to go and look at the wall."""
    him = s.person('ansel', (-1.4, 0, 1.), 12, 'shy')
    her = s.heroine((3., 0, -2.6), 64, 'sad')
    ground = g.floor(her)
    sits(him, 4.1)
    folding(s, him.at['root'] * (1, 0, 1) + (0, ground, .1), furniture.ahead(12) @ turn((0, 1, 0), 90), 4.)
    him.spine(bow=10)
    R = him.R['root']
    brim = (lap(him, 'L', .75) + lap(him, 'R', .75)) / 2 + (0, .35, 0)
    hat = props.hat(brim, (0, 1, .1), R @ (0, 0, 1))
    s.add(*hat)
    for side, m in (('R', -1), ('L', 1)): closes(him, side, g.Solid(*hat[:2]), brim + R @ np.array([m * 1.35, 0, .1]), R @ unit((-.6 * m, 0, .8)), R @ np.array([.4 * m, 1, .1]), (.6, -1, -.2), most=(40, 45, 25))
    regards(him, (-3.2, ground + 1, 9), 4, -6)
    her.spine(bow=8)
    g.look(her, 58, 20, -4)
    stances.hugs(her, 'R')
    near(s, 106, 470, him, her, x=900, rise=4)
    at_grave(s)


@scene('churchyard/case')
def case(s):
    """He has carried it through the whole town."""
    F, wide, deep, high = turn((0, 1, 0), -9), 4.8, 3.4, .95
    put = lambda x, y, z: F @ np.array([x, y, z], float)
    leather, lining = dict(color='#7a4a34', kind=p.WET, soft=.06, shine=.25, grain=24), '#dccaa4'
    def half(at, F, high, up):
        """A tray: its floor is at `up` times its height."""
        on = lambda x, y, z: at + F @ np.array([x, y, z], float)
        floor = high * up
        s.add(props.box(on(0, floor, 0), F, (wide, .1, deep), **leather), props.box(on(0, floor + .07 * (1 - 2 * up), 0), F, (wide - .16, .06, deep - .16), lining, soft=.02, grain=20))
        for m in (-1, 1):
            s.add(props.box(on(m * (wide / 2 - .05), high / 2, 0), F, (.1, high, deep), **leather), props.box(on(0, high / 2, m * (deep / 2 - .05)), F, (wide, high, .1), **leather))
        return on
    half(put(0, 0, 0), F, high, 0)
    lid = F @ turn((1, 0, 0), -104)
    on = half(put(0, high, -deep / 2) + lid[:, 2] * deep / 2, lid, .4, 1)
    s.add(props.box(on(0, .27, -.55), lid, (wide - .3, .05, 1.9), '#c8b088', soft=.02, grain=20), props.tube([on(x, .22, .4) for x in np.linspace(-2.2, 2.2, 12)], .05, '#7a4a34'))
    for x in (-1.5, 1.5): s.add(props.box(put(x, .5, deep / 2 + .03), F, (.36, .9, .08), '#4e2c26', kind=p.WET, soft=.03, shine=.4), props.box(put(x, .72, deep / 2 + .09), F, (.46, .34, .06), '#d8b060', p.METAL, .02))
    s.add(props.tube([put(.6 * np.cos(a), .5 - .34 * np.sin(a), deep / 2 + .06 + .12 * np.sin(a)) for a in np.linspace(0, np.pi, 24)], .08, '#4e2c26', p.WET))
    # His shirts, and his socks, by size.
    for x, z, w, d, tone in ((-1.3, -.75, 2., 1.6, '#e9e6f0'), (1.05, -.75, 2.3, 1.6, '#b8c6d8')): s.add(props.box(put(x, .3, z), F, (w, .34, d), tone, soft=.15, grain=20), props.box(put(x, .5, z), F, (w * .96, .14, d * .96), tone, soft=.07, grain=20))
    for k in range(6):
        size, tone = .42 - .03 * k, p.linear(('#8a8fa6', '#66718c')[k % 2])
        roll = np.r_[[(.01, .5), *[(x, .5 + .03 * np.cos(x * 24)) for x in np.linspace(.05, .9, 40)]], [(.98, .42), (1, .2), (1, -.6), (.9, -.7), (.01, -.72)]] * size
        seen = np.r_[[1], .62 + .38 * np.cos(np.linspace(.05, .9, 40) * 24), [1] * 5]
        axis = F @ turn((1, 0, 0), 58)
        s.add(props.lathe(roll, (put(-1.95 + .8 * k - .02 * k * k, .55, 1.1), axis), np.repeat(seen[:, None] * tone, 64, 0), grain=34, sheen=.3))
    # The stool, folded flat.
    wood = dict(color='#c98a4a', kind=p.WET, shine=.25)
    for z, lean in ((-1.05, .28), (-.72, -.28), (.22, .28), (.55, -.28)): s.add(props.tube([put(-2.1, .8, z - lean * .5), put(2.05, .92, z + lean * .5)], .12, **wood))
    for x in (1.78, 2.08): s.add(props.tube([put(x, 1.02, -1.35), put(x, 1.02, .85)], .13, **wood))
    u, v = np.meshgrid(np.linspace(0, 1, 50), np.linspace(-1.15, .65, 30), indexing='ij')
    fold = p.Mesh(np.stack([1.95 - 1.75 * np.sin(np.pi * u) ** .8, 1.2 - .03 * u + .05 * np.sin(v * 5 + u * 4), v], -1).reshape(-1, 3) @ F.T, props.grid(50, 30, False), '#3a5ea8', p.CLOTH, 'props', grain=20)
    if fold.normals[:, 1].mean() < 0: fold.f = fold.f[:, ::-1]
    s.add(fold)
    def price(pen, w, tall):
        line = lambda *q: pen.line([(x * w, y * tall) for x, y in q], fill='#a8303a', width=int(w * .05), joint='curve')
        line((.08, .36), (.16, .26), (.16, .76)), line((.26, .36), (.32, .27), (.4, .3), (.41, .42), (.26, .76), (.44, .76)), line((.58, .22), (.48, .82))
        line((.76, .28), (.67, .42), (.64, .62), (.7, .76), (.78, .7), (.78, .58), (.7, .54), (.65, .6))
        pen.ellipse([(w * .89, tall * .16), (w * .94, tall * .28)], fill='#8a7a60')
    T = F @ turn((0, 1, 0), 14) @ turn((1, 0, 0), -72)
    tag = put(.15, 1.42, .72)
    s.add(*holding.leaf(tag, T, (1.5, .85), holding.picture((1.5, .85), price, '#fbf3df'), .05), props.tube([put(1.8, 1.18, .8), put(1.5, 1.4, .74), tag + T @ (.62, .24, .06), tag + T @ (.6, .24, -.03)], .03, '#e8dcc0'))
    s.view(at=put(0, 1.3, 0), scale=172, place=(815, 840), rise=38)
    at_grave(s)


@scene('signal/matches')
def matches(s):
    """She takes his hand; with the other one she reaches behind her."""
    her = s.heroine((-2.3, 0, 0), 174, 'surprised')
    him = s.person('elias_coat', (2.5, 0, 0), 186, 'surprised')
    s.is_from_behind = True
    her.spine(twist=-6)
    g.look(her, 170, 0, 4)
    g.look(him, 188, 0)
    at, way, back = np.array([.15, .5, .6]), unit((-.45, -.88, .1)), unit((-.1, .1, 1))
    g.arm(him, 'L', at - way * .95 - back * .1, way, -back, (.5, -1, -.3))
    g.relaxed(him, 'L', 1.6, .2)
    g.grip(her, 'R', g.Rod(at - way, at + way, .26), at, back, (.4, -1, -.3))
    at = np.array([-3.7, .9, 2.2])
    F, size = turn((0, 1, 0), 8), (.72, .42, 1.15)
    lies(her, 'L', at + (0, .4, 0), (.05, -.15, 1), (-.1, 1, .15), (.3, -.2, -1))
    g.settle(her, 'L', holding.Board(at, F, size), (70, 60, 40), spread=1, thumb=(30, 30, 25, -25))
    rests(him, 'R')
    s.add(props.lathe([(.01, 0), (2.6, 0), (2.7, -.1), (2.6, -.25), (.01, -.25)], (at - (.6, .22, -.6), np.eye(3)), '#a8683e', p.WET, shine=.3), props.box(at, F, size, '#b8402f', soft=.03),
          props.box(at, F, size * np.array([1.01, .55, .9]), '#5a3a34', soft=.01))
    for x, a in ((.95, 60), (1.3, 15), (1.15, 100)):
        d = turn((0, 1, 0), a) @ np.array([.42, 0, 0])
        s.add(props.tube([at + (x, -.17, .35) - d, at + (x, -.17, .35) + d], .035, '#ecd09a'), props.tube([at + (x, -.17, .35) + d * k for k in (.9, 1., 1.12, 1.16)], [.05, .06, .045, .01], '#8a2a24'))
    s.view(at=(0, 3, 0), scale=106, place=(810, 800), rise=6)
    lit(s, (-.3, .8, .5), (1.3, .95, .55), (.5, .4, -.7), (.8, .7, 1.5), air=(.3, .27, .5), seen=True)


@scene('hut/gran')
def gran(s):
    """He has turned the loudspeaker to her, and then himself away. She has laid a hand on it, and her eyes are closed."""
    her = s.heroine((-2.3, 0, .2), 6, 'sad', lids=1.)
    jonah = s.person('jonah', (3.2, 0, -5.5), 158, 'neutral')
    her.hangs = 0.
    for who in (her, jonah): sits(who, 4.4)
    s.add(props.box(her.at['root'] * (1, 0, 1) + (0, her.at['upperleg01.L'][1] - 3.15, -.3), np.eye(3), (5, 4.2, 3), '#9c6240', p.WET, soft=.12, shine=.2, grain=14))
    her.spine(bow=12, lean=8, twist=14)
    g.look(her, 30, 6, 14)
    jonah.spine(bow=13, lean=-5)
    g.look(jonah, 176, 26, 4)
    for side, m in (('R', -1), ('L', 1)): g.arm(jonah, side, jonah.at['root'] + jonah.R['root'] @ np.array([.5 * m, 1.7, 2.3]), jonah.R['root'] @ np.array([-.8 * m, 0, .5]), (0, 1, 0), (.2, -1, -.1))          # one sees only his back
    # A horn on a box, as high as her ear.
    way = unit((-.8, .1, .55))
    bell, top = her.v[g.vertex('ear.L')] + (2.9, -.5, .2), her.at['spine01'][1] - .2
    G = frame(way, (0, 1, 0))[:, [1, 0, 2]]
    t = np.linspace(0, 1, 60)
    sides = np.r_[np.c_[.16 + 1.75 * t ** 2.4, -2. + 3. * t], np.c_[.12 + 1.72 * t[::-1] ** 2.4, -2. + 3. * t[::-1]]]
    box, B = np.array([bell[0] + .6, top - 1.2, bell[2] - .4]), furniture.ahead(-60)
    s.add(props.box(box, B, (2.6, 2.4, 3.2), '#a8623f', p.WET, soft=.12, shine=.3, boards=2.5), props.box(box + (0, -1.1, 0), B, (2.75, .25, 3.35), '#6a3826', p.WET, soft=.06, shine=.3), props.lathe(sides, (bell, G), '#f0bc62', p.WET, shine=.6, gloss=30),
          props.tube([box + (0, 1.1, 0), box + (.5, 1.8, -.4), bell - way * 1.9], .17, '#8a6430', p.METAL), props.box((box[0] + 2, top - 5.4, box[2]), np.eye(3), (9, 6, 3.8), '#4f808a', p.WET, soft=.12, shine=.2, boards=1.27))
    for x in (-.8, 0, .8): s.add(props.lathe([(.01, .24), (.16, .22), (.19, .08), (.26, .05), (.27, 0), (.01, 0)], (box + B @ np.array([1.3, .35, x]), B[:, [1, 0, 2]]), '#d8aa54', p.METAL, shine=.7))
    lies(her, 'L', (box[0] - 1.9, top - 2.37, box[2] + .9), (.9, 0, .1), wish=(.6, -1, -.1), firm=True)
    lies(her, 'R', lap(her, 'R', .7, .2), her.R['root'] @ np.array([.3, -.1, 1]))
    near(s, 140, 520, her, x=640, rise=3)
    lit(s, (-.5, .7, .5), (1.6, 1.4, 1.1), (.8, .4, -.5), (.9, .9, 1.2), air=(.6, .58, .7), seen=True)


def rowboat(at, F, long=32., wide=8.2, color='#2f8a66', wood='#a8683e', rail='#e0a468'):
    """A small one, seen with what is in it: forward, up, right; `at` is the middle of its keel."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    u, v = np.linspace(-1, 1, 90), np.linspace(-1, 1, 60)
    half = wide / 2 * np.clip(1 - np.abs(u + .1 * (u < 0)) ** 2.6, 0, 1) ** .8 * (u > -.999)                   # its stern is cut off
    rim, keel = 3.6 + 1.5 * np.clip(u, 0, 1) ** 2.5 + .4 * u * u, .9 * np.clip(u, 0, 1) ** 4
    x = np.stack([place(a * long / 2, k + (r - k) * np.abs(b) ** 2.2, h * np.sin(b * np.pi / 2)) for a, h, r, k in zip(u, half, rim, keel) for b in v])
    shade = np.tile((1 - .35 * (np.abs(v) * 6 % 1 < .1))[:, None], (90, 1))
    f = props.grid(90, 60, False)
    skin = props.outward(p.Mesh(x, f, p.linear(color) * shade, p.WET, 'props', shine=.3), np.asarray(place(0, 3.4)))
    out = [skin, p.Mesh(x - skin.normals * .12, skin.f[:, ::-1], p.linear(wood) * shade, p.WET, 'props', shine=.2)]
    for m in (-1, 1): out.append(props.tube([place(a * long / 2, r, m * h) for a, r, h in zip(u, rim, half)], .2, rail, p.WET, shine=.3))
    for a, k in ((-10.6, .35), (.3, .8), (7., .6)): out.append(props.box(place(a, 2.5), F, (1.9, .25, wide * k), wood, p.WET, soft=.05, shine=.2))
    return out, place


@scene('cliff/below')
def below(s):
    """He has shipped the oars, and lifts his lantern. The beam goes by far overhead."""
    F = furniture.ahead(-78)
    boat, place = rowboat((0, 0, 0), F)
    s.add(*boat)
    him = s.person('elias', place(.3, 0), 102, 'neutral')
    her = s.heroine(place(-10.6, 0), -78, 'surprised')
    for who, a in ((him, .3), (her, -10.6)):
        sits(who, 2.6, 103, 84)
        who.move = who.move + place(a, 2.65) - (who.at['root'] - (0, .95, 0))
        who.bend()
    her.spine(bow=4)
    g.look(him, 64, -8)
    g.look(her, -58, -10)
    hand = him.at['upperarm01.R'] + (2.9, 2.9, .2)
    rod = unit((1, 0, .3))
    g.grip(him, 'R', g.Rod(hand + rod, hand - rod, .06), hand, (0, 1, .3), wish=(.4, -.8, .2))
    s.add(*holding.lantern(hand, frame(rod, (0, 1, 0))[:, [1, 0, 2]]))
    for who, side in ((him, 'L'), (her, 'L'), (her, 'R')): lies(who, side, lap(who, side, .6, .13), who.R['root'] @ np.array([-.4 if side == 'L' else .4, -.1, 1]))
    for m in (-1, 1): s.add(props.tube([place(2.4 + k * 9, 3.95 + .3 * k, m * (1.5 - .5 * k)) for k in np.linspace(0, 1, 20)], .16, '#d8a066', p.WET))
    s.view(at=(0, 3, 0), scale=54, place=(650, 1205), rise=9, distance=90)
    lit(s, (-.2, .9, .2), (.3, .3, .62), (.2, .6, -.8), (.7, .6, .9), air=(.24, .24, .5), lamps=[(hand - (0, 1.2, 0), (5., 3., 1.4), 5.)], seen=True)


@scene('boathouse/sleeves')
def sleeves(s):
    """They stop exactly where his hands begin."""
    him = s.person('elias_blue', (0, 0, 0), 14, 'surprised')
    g.stand(him, 'R', 1.6)
    him.spine(bow=6)
    g.look(him, 18, 27, 6)
    him.gaze, him.looks_up = (4, -18), True
    R = him.R['root']
    stances.act(him, 'R', 'lapel')                                                       # he pulls the front together
    g.arm(him, 'L', him.at['root'] + R @ np.array([.75, 2.3, 2.9]), R @ np.array([-1, .12, .2]), R @ np.array([.1, .5, .85]), (.7, -1, -.2))
    g.relaxed(him, 'L', .8, 1)
    near(s, 158, 420, x=830, rise=4)
    lit(s, (.75, .55, .4), (1.6, 1.05, .6), (-.8, .4, -.5), (.5, .6, 1.2), air=(.3, .27, .44), seen=True)


def front_page(pen, w, tall):
    """The island's newspaper: what it's called, a picture of its light, and columns that one could nearly read."""
    rng, ink = np.random.default_rng(6), '#4a4458'
    q = lambda *xy: [(x * w, y * tall) for x, y in xy]
    for i, (x, wide) in enumerate(((.2, .1), (.32, .07), (.41, .12), (.55, .05), (.62, .16))): pen.rectangle(q((x, .045 + .012 * (i % 2)), (x + wide, .125)), fill=ink)
    for y in (.03, .15): pen.line(q((.05, y), (.95, y)), fill=ink, width=int(w * .004))
    pen.rectangle(q((.36, .2), (.95, .52)), fill='#b8b0b8')
    pen.rectangle(q((.36, .41), (.95, .52)), fill='#8a8494')
    pen.polygon(q((.6, .43), (.62, .26), (.67, .26), (.69, .43)), fill='#f0ece6')
    for y in (.29, .36): pen.polygon(q((.614, y), (.676, y), (.682, y + .035), (.608, y + .035)), fill=ink)
    pen.polygon(q((.61, .26), (.645, .22), (.68, .26)), fill=ink)
    pen.polygon(q((.36, .47), (.5, .43), (.8, .42), (.95, .46), (.95, .52), (.36, .52)), fill='#5c5668')
    for left, top in ((.05, .2), (.36, .56), (.66, .56)):
        pen.rectangle(q((left, top), (left + .26, top + .022)), fill=ink)
        y = top + .045
        while y < .95:
            pen.line(q((left, y), (left + .27 - .12 * (rng.random() > .85), y)), fill='#8a8494', width=max(int(w * .003), 1))
            y += .0155


def back_page(pen, w, tall):
    """On its other side: a crossword, which somebody has begun, and what's for sale."""
    rng, ink = np.random.default_rng(9), '#4a4458'
    q = lambda *xy: [(x * w, y * tall) for x, y in xy]
    step, high = .046, .046 * w / tall
    for i in range(9):
        for k in range(9): pen.rectangle(q((.06 + i * step, .07 + k * high), (.06 + (i + 1) * step, .07 + (k + 1) * high)), outline=ink, width=max(int(w * .003), 1), fill=ink if (i * 5 + k * 3) % 7 in (0, 4) else '#f8f2e4')
    for left, top, end in ((.58, .07, .44), (.06, .5, .95), (.37, .5, .72), (.67, .5, .95)):
        pen.rectangle(q((left, top), (left + .26, top + .02)), fill=ink)
        y = top + .042
        while y < end:
            pen.line(q((left, y), (left + .27 - .12 * (rng.random() > .85), y)), fill='#8a8494', width=max(int(w * .003), 1))
            y += .0155
    pen.rectangle(q((.37, .75), (.63, .95)), outline=ink, width=int(w * .006))
    pen.ellipse(q((.43, .81), (.55, .91)), fill=ink), pen.polygon(q((.54, .84), (.6, .81), (.59, .83), (.55, .88)), fill=ink), pen.ellipse(q((.47, .79), (.51, .82)), fill=ink)


@scene('cafe/newspaper')
def newspaper(s):
    """Behind it sits a man in a green cardigan. One sees his eyes over it."""
    jonah = s.person('jonah', (0, 0, 0), 0, 'neutral')
    sits(jonah, 4.4)
    jonah.spine(bow=4)
    at, size = (jonah.at['eye.L'] + jonah.at['eye.R']) / 2 + (0, -1.86, 2.2), (2.15, 3.)
    for m in (-1, 1):
        F = turn((0, 1, 0), m * 14) @ turn((1, 0, 0), -6)
        middle = at + F @ np.array([m * size[0] / 2, 0, 0])
        s.add(*holding.leaf(middle, F, size, holding.picture(size, front_page if m > 0 else back_page, '#efe8d8'), .07, (.5,)))
        holding.holds(jonah, 'L' if m > 0 else 'R', middle, F @ np.diag([-1., 1, -1]), (*size, .03), wish=(.7, -1, .1))
    g.look(jonah, 12, 5, 7)
    near(s, 205, 520, x=810, rise=5)
    top = at[1] - 2.2
    s.add(*props.table(top, 7., 1.2, '#9a5a3c'))
    s.add(*holding.mug(np.array([1.15, top + .49, 4.6]), turn((0, 1, 0), -30), '#c8963c'), *holding.bun(np.array([-1.3, top + .3, 4.6]), np.eye(3)))
    lit(s, (-.4, .75, .5), (1.6, 1.2, .8), (.8, .4, -.5), (1.1, .9, .8), air=(.5, .42, .46), seen=True)


def half(page):
    """The upper half of a newspaper's page."""
    return lambda pen, w, tall: page(pen, w, 2 * tall)


@scene('cafe/creases')
def creases(s):
    """He folds his newspaper along all its old creases: one half lies on the table, and he lets the other one down on it."""
    jonah = s.person('jonah', (0, 0, -1.), 4, 'neutral')
    sits(jonah, 4.2)
    jonah.spine(bow=14)
    top = .9
    s.add(*props.table(top, 7., -.4, '#b8743c'))
    size, crease, up = (3.2, 1.5), np.array([-.1, top + .1, 2.2]), unit((0, .95, -.12))
    F = np.stack([(1., 0, 0), up, np.cross((1., 0, 0), up)], 1)
    lies_flat = np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)
    s.add(*holding.leaf(crease + (0, 0, size[1] / 2), lies_flat, size, holding.picture(size, half(front_page), '#efe8d8'), .03),
          *holding.leaf(crease + up * size[1] / 2, F, size, holding.picture(size, half(back_page), '#efe8d8'), .05))
    s.add(*holding.mug(np.array([2.6, top + .49, 3.4]), turn((0, 1, 0), -30), '#c8963c'))
    for side in 'LR': holding.holds(jonah, side, crease + up * size[1] / 2, F @ np.diag([-1., 1, -1]), (*size, .03), wish=(.7, -1, .1))
    regards(jonah, crease + (0, 1, 0), 8, 4, -16)
    near(s, 190, 440, rise=14)
    lit(s, (-.4, .75, .5), (1.6, 1.2, .8), (.8, .4, -.5), (1.1, .9, .8), air=(.5, .42, .46), seen=True)


def hanky(at, R, size=2.9):
    """A handkerchief that hangs from where it is held, with a darn in it."""
    def draw(pen, w, tall):
        for k in (.05, .08): pen.rectangle([(w * k, tall * k), (w * (1 - k), tall * (1 - k))], outline='#b8c0d8', width=int(w * .008))
        for i in range(13):
            a = .56 + i * .017
            pen.line([(w * a, tall * .55), (w * (a + .004), tall * .78)], fill='#7a86b0' if i % 2 else '#5a6490', width=int(w * .008))
            pen.line([(w * .55, tall * (a + .003)), (w * .79, tall * a)], fill='#5a6490' if i % 2 else '#8a94b8', width=int(w * .007))
    n = 150
    u, v = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, n), indexing='ij')
    far, a = np.hypot(u, v), np.arctan2(v, u)
    fall = far * size / 2
    out = .1 + .2 * fall ** .8 + .1 * np.sin(a * 7 + .6) * np.clip(fall, 0, 1.2)
    x = np.stack([out * np.cos(a), -fall * .96 + .06 * np.cos(a * 7), out * np.sin(a) * .8], -1).reshape(-1, 3)
    uv = np.stack([(u + 1) / 2, (v + 1) / 2], -1).reshape(-1, 2) * .996 + .002
    f = props.grid(n, n, False)
    m = p.Mesh(x @ R.T + at, f, '#ffffff', p.CLOTH, 'props', uv=uv, texture=holding.picture((2., 2.), draw, '#f8f6fb'), grain=30)
    if ((m.v - at - (0, -1, 0)) * m.normals)[:, [0, 2]].sum() < 0: m.f = m.f[:, ::-1]
    return [m, p.Mesh(m.v - m.normals * .02, m.f[:, ::-1], '#e8e6f0', p.CLOTH, 'props')]


@scene('boathouse/hanky')
def handkerchief(s):
    """He holds it out without turning his head. It has been darned, too."""
    corvin = s.person('corvin_wedding', (-5.2, 0, -1.), 30, 'sad')
    her = s.heroine((5., 0, -.4), -38, 'sad')
    at = np.array([-.35, 4.9, 2.6])
    holds(corvin, 'L', at, (.95, -.2, .2), (-.1, .75, .6), (.5, -1, -.2))
    s.add(*hanky(at - (0, .05, 0), np.eye(3)))
    g.arm(her, 'R', (2.1, 2.9, 2.7), (-.95, .3, .1), (.1, -.75, .65), (.5, -1, -.1))
    g.relaxed(her, 'R', .8, 4)
    rests(corvin, 'R')
    rests(her, 'L')
    s.view(at=(.2, 3.9, 2), scale=265, place=(810, 760))
    lit(s, (-.5, .7, .5), (1.5, 1.1, .72), (.8, .4, -.5), (1.2, .85, .6), air=(.44, .36, .48), seen=True)
