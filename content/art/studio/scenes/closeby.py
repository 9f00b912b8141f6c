"""Moments of "Mooring Lights" with one thing in them, seen close: a hand, a back, a hat."""
import numpy as np
from scipy.spatial import cKDTree
from human import frame, turn, unit
from scene import Scene, scene
from staging import *
import gestures as g
import paint as p
from paint import METAL, PLAIN, WET
from scenes.alibi import likeness
from scenes.arrivals import UP, by_great_lamp, by_lamps, forearm, log_lies_open, on_quay, planes, tea_waits, torch
from scenes.crumbs import curve
from scenes.firstnight import matchbox, wall_telephone
from scenes.midnight import dandelion
from scenes.moonclub import boards
from scenes.objects import number
from scenes.quays import sheep
from scenes.surprises import keepers_button
from scenes.tokens import between, silk_sock
import costumes, furniture, hairstyles, hats, holding, people, props, stances


def offer(at, F, size):
    """An open envelope, and out of it a card so thick that it won't fold, with a sum on it."""
    def pocket(pen, w, tall): pen.line([(0, 0), (w / 2, tall * .55), (w, 0)], fill='#b89c6c', width=int(w * .012), joint='curve')
    def sum_(pen, w, tall):
        pen.rectangle([w * .03, tall * .045, w * .97, tall * .955], outline='#b8924a', width=int(w * .012))
        for text, x in (('75', .12), ('000', .46)): number(pen, text, (w * x, tall * .14), tall * .33, '#2c2a52', int(w * .022))
        pen.line([(w * .12, tall * .56), (w * .88, tall * .54)], fill='#2c2a52', width=int(w * .014))
    card = size[0] * .9, size[1] * .96
    return [*holding.leaf(at, F, size, holding.picture(size, pocket, '#e6cf9f'), .03),
            *holding.leaf(at + F @ np.array([.05, size[1] * .62, -.06]), F @ turn((0, 0, 1), -3), card, holding.picture(card, sum_, '#fbf5e4'), thick=.05)]


@scene('crowd/envelope')
def envelope(s):
    """He gives her an envelope, and hasn't quite let go of it, though she has already seen what's on the card. Behind her Mira has folded her arms, and doesn't like any of it. His umbrella is in his other hand."""
    her = s.heroine((-1.2, 0, .2), 44, 'surprised')
    corvin = s.person('corvin', (3.3, 0, -.3), -52, 'happy')
    mira = s.person('mira', (-3.6, 0, -2.2), 34, 'angry')
    her.hangs = 0.
    g.stand(her, 'R', 1.5, .5, 6)
    her.spine(bow=-3, lean=4)
    corvin.spine(bow=20, lean=-3)
    mira.spine(bow=-4, lean=-5)
    behind_back(corvin, 'R')
    s.add(props.tube([corvin.at['upperarm01.R'] + (.9, -1.5, -.7), corvin.at['upperarm01.R'] + (2.1, 12, -1.6)], .11, '#5a4a58', METAL, shine=.5))          # it leans on his far shoulder
    at, size = np.array([1., 3.2, 2.6]), (2.1, 1.4)
    F = frame((1, .03, 0), (0, .9, -.42))
    s.add(*offer(at, F, size))
    rests(her, 'L')
    stances.act(mira, 'R', 'folded')
    regards(her, corvin, -26, -4, 8)
    regards(corvin, her, 24, -4)
    regards(mira, corvin, -34, 6)
    between(her, corvin, at + F[:, 1] * .2, F, (*size, .12))
    her.minds = at + F[:, 1] * .9
    near(s, 124, 560, rise=5)
    on_quay(s)


def at_gate(s, hers, miras):
    """Two lean on a gate at night, with a torch between them. Gives them, how high it is, and where it stands."""
    her = s.heroine((-2.4, 0, -1.5), 32, hers)
    mira = s.person('mira', (2.65, 0, -1.7), -30, miras)
    top, z, wood = 2.6, .5, dict(soft=.08, grain=12)
    her.hangs = 0.
    for k in range(5): s.add(props.box((0, top - .25 - 1.75 * k, z), UP, (18., .5, 1. if not k else .34), '#d9c3bc', **wood))
    s.add(props.tube([(-7, top - 7.2, z - .3), (7, top - .6, z - .3)], .22, '#cbb2ac', grain=12))
    return her, mira, top, z


def by_torch(s):
    lit(s, (.1, -.05, .85), (1.25, .92, .56), (-.7, .5, -.5), (1., 1., 1.5), air=(.3, .3, .56), seen=True)


def on_elbows(her, top, z):
    """Both forearms on the gate, one over the other."""
    left, right = (her.at['upperarm01.' + side][0] for side in 'LR')
    forearm(her, 'L', (left + .1, top + .42, z - .3), (left - 1.7, top + .45, z + .1), 1.)
    forearm(her, 'R', (right - .9, top + .42, z + .1), (right + 1.1, top + .5, z + .6), 1.)


@scene('lighthouse/gate')
def gate(s):
    """And that's where the vicar fell in. She has the torch below her chin, as one does for a ghost story."""
    her, mira, top, z = at_gate(s, 'surprised', 'happy')
    mira.move = mira.move - (.55, 0, 0)
    mira.bend()
    her.spine(bow=18, lean=-2)
    mira.spine(bow=12)
    forearm(mira, 'R', (mira.at['upperarm01.R'][0] - .3, top + .42, z - .1), (mira.at['upperarm01.R'][0] + 1.3, top + .45, z + .5), 1.)
    on_elbows(her, top, z)
    regard_each_other(her, mira, (-30, 34), (6, -7))
    chin = mira.v[g.vertex('chin')]
    at = chin + (.2, -2., 2.3)
    way = unit(chin + (0, 2.2, .5) - at)
    g.grip(mira, 'L', g.Rod(at + way, at - way, .15), at, (1, 0, -.35), wish=(.5, -1, -.2), ease=False)
    s.add(*torch(at, way, .15))
    near(s, 146, 480, x=800, rise=5)
    lit(s, (-.35, .6, .7), (.75, .72, .95), (-.7, .5, -.5), (1., 1., 1.5), air=(.34, .34, .6), lamps=[(at + way * 1.2 + (0, 0, .5), (4.2, 2.8, 1.4), 2.4)], seen=True)


@scene('lighthouse/asleep')
def asleep(s):
    """For the first time in half an hour it's quiet. They say that she fell asleep."""
    her, mira, top, z = at_gate(s, 'sad', 'sad')
    for who, x in ((her, .15), (mira, -.25)): who.move = who.move + (x, 0, 0)                     # shoulder to shoulder
    her.spine(bow=18, lean=1)
    mira.spine(bow=24, lean=1)
    on_elbows(her, top, z)
    at, way = np.array([1.2, top + .3, z + .35]), unit((-.75, .04, .55))
    g.grip(mira, 'R', g.Rod(at - way, at + way, .24), at, (-.1, .95, .3), wish=(.6, -1, -.2))
    s.add(*torch(at, way))
    forearm(mira, 'L', (4.4, top + .42, z + .2), (2.6, top + .45, z + .5), 1.1)
    regards(her, mira, -20, 6)
    g.look(mira, -22, 16, -8)
    mira.gaze = (-12, -8)
    near(s, 137, 480, x=812, rise=9)
    by_torch(s)


def coil(hand, F, n=6, wide=.95, long=1.5, color='#c79a62'):
    """A coiled rope, whose upper ends go through a hand; `F` has the way along them, up, and to us."""
    t, out = np.linspace(0, 2 * np.pi, 60), []
    for k in range(n):
        a, off = wide * (1 + .1 * np.sin(k * 2.3)), np.array([.1 * np.sin(k * 1.7), 0, .1 * (k % 3 - 1)])
        high = long * (1 + .09 * np.cos(k * 1.9))
        q = np.c_[a * np.sin(t) * (1 + .25 * np.cos(t + np.pi)), high * (np.cos(t) - 1) + .1 * (k // 3), .1 * np.sin(t + k)] + off * np.c_[np.ones(60), np.ones(60), (1.6 - .6 * np.cos(t))]
        out += props.rope(hand + q @ F.T, .1, color)
    return out


@scene('crowd/throw')
def throws(s):
    """Catch! The line is in his lifted hand, ready to fly, and he looks at her, who has her back to us."""
    him = s.person('elias_rolled', (.9, 0, -1.4), -24, 'surprised', mouth=.7)
    her = s.heroine((-3.1, 0, 5.4), 162)
    her.hangs = 0.
    s.is_from_behind = True
    ground = g.floor(him)
    him.spine(bow=4, lean=9, twist=-16)
    s.view(at=eyes(him) * (1, 1, 0), scale=136, place=(940, 500), rise=0, distance=24)
    R = him.R['root']
    hand = him.at['upperarm01.R'] + R @ np.array([-2.5, 3.1, .7])
    F = turn((0, 0, 1), -16) @ R @ turn((0, 1, 0), 10)
    s.add(*coil(hand, F, 5, .8, 1.3))
    g.grip(him, 'R', g.Rod(hand - F[:, 0], hand + F[:, 0], .22), hand, R @ (-.2, -.1, .95), wish=(1, -1, -.1))
    him.fingers('R', each=[(50 + 4 * k, 76 + 3 * k, 46) for k in range(4)], thumb=(20, 32, 36, 24), spread=g._splay(0)).bend()
    top = him.at['spine01'][1] - .2
    s.add(props.box((0, top, 1.2), UP, (26, .5, 1.2), '#e8dcc4', soft=.15, shine=.2, grain=16), props.box((0, top - 6, 1.), UP, (26, 11.6, .8), '#4a6c9e', soft=.1, shine=.2, grain=16),
          *[props.box((0, top - 1.9 - 1.7 * k, 1.42), UP, (26, .12, .1), '#33507e') for k in range(4)])
    lies(him, 'L', (him.at['upperarm01.L'][0] + .1, top + .27, 1.3), (-.5, 0, .85), curl=1.2, firm=True)
    her.move = her.move + spot(s, 450, 1030, 5.4) - eyes(her)
    her.bend()
    rests(her, 'R', 'L')
    regards(her, him)
    her.looks_up = True
    regards(him, her, 8, -4)
    by_lamps(s)


@scene('crowd/missed')
def missed(s):
    """She has stepped aside with some elegance, and lets the rope fly over her, into the harbour."""
    her = s.heroine((2.3, 0, -.4), -24, 'surprised')
    her.hangs = 0.
    g.stand(her, 'L', 2.2, 1., 8)
    her.spine(bow=-9, lean=12, twist=-8)
    R = her.R['spine01']
    stances.act(her, 'R', 'breast')
    g.arm(her, 'L', her.at['upperarm01.L'] + R @ np.array([2.6, .3, 1.4]), R @ unit((.6, .7, .3)), R @ unit((.3, .2, -1)), (1, -.8, 0))
    g.relaxed(her, 'L', .5, 3, thumb=(0, 4, 6))
    near(s, 110, 470, x=940, rise=5)
    at = lambda x, y, z: spot(s, x, y, z)
    s.add(*props.rope(curve([at(1720, 420, 5.4), at(1400, 250, 4.6), at(1120, 180, 4), at(860, 205, 3.4), at(660, 340, 3), at(550, 560, 2.6), at(490, 860, 2.2), at(452, 1180, 1.8)], 400), .15, '#c79a62'))
    regards(her, at(580, 480, 2.8), 12, 2, -10)
    on_quay(s)


@scene('crowd/needed')
def needed(s):
    """That was the end we needed. He looks over the ferry's side, with a finger on where it went."""
    her = s.heroine((-2.6, 0, .4), 42, 'shy')
    him = s.person('elias_rolled', (2.7, 0, -2.2), -38, 'neutral')
    her.hangs = 0.
    him.move = him.move + (0, .7, 0)
    him.bend()
    g.stand(her, 'R', 1.6, .5, 6)
    her.spine(bow=2, lean=3)
    him.spine(bow=26, lean=4)
    top = him.at['spine01'][1] - 1.1
    s.add(props.box((6., top, .3), UP, (13.4, .5, 1.2), '#e8dcc4', soft=.15, shine=.2, grain=16), props.box((6., top - 7, .1), UP, (13, 13.6, .8), '#4a6c9e', soft=.1, shine=.2, grain=16),
          *[props.box((6., top - 1.9 - 1.7 * k, .52), UP, (13, .12, .1), '#33507e') for k in range(4)],
          *props.rope(curve([(1.9, top + .4, -1.), (1.9, top + .42, .3), (1.85, top - .1, 1.1), (1.8, top - 3, 1.15), (1.7, top - 14, 1.2)], 300), .13, '#c79a62'))
    lies(him, 'L', (him.at['upperarm01.L'][0] + .2, top + .27, .4), (-.6, 0, .8), curl=1.2, firm=True)
    x = him.at['upperarm01.R'][0]
    forearm(him, 'R', (x - .5, top + .8, -1.), (x - .7, top + .66, 1.25), 1., (-.15, -.8, .55), (-.1, .55, .8))          # it lies on the rail
    stretches_forefinger(him, 'R')
    out_of_sight(her, 'L')
    rests(her, 'R')
    regard_each_other(her, him, (-34, 30), (6, -6), (6, 0))
    near(s, 124, 480, x=800, rise=3)
    on_quay(s)


@scene('caperoad/waves')
def waves(s):
    """In the dark, to nobody."""
    s.is_from_behind = True
    her = s.heroine((-.9, 0, 0), 170)
    her.hangs = 0.
    her.spine(bow=-2, lean=-4)
    at = her.at['upperarm01.R'] + (1.6, .35, -1.2)                                          # any higher, and her sleeve takes the coat's back along
    g.arm(her, 'R', at, (.16, 1, -.05), (.1, .05, 1), (.3, -1, .1))
    g.relaxed(her, 'R', .5, 4, thumb=(0, 4, 6))
    rests(her, 'L')
    g.look(her, 166, 6, 5)
    her.looks_up = True
    near(s, 120, 560, x=760, rise=6)
    lit(s, (-.6, .8, .35), (.75, .8, 1.15), (.7, .4, -.6), (1.3, 1.15, .8), air=(.3, .32, .56), seen=True)


@scene('ferry/ditto')
def ditto(s):
    """Something warm leans against the back of her knees, and its head comes round them to eat the label off her suitcase."""
    her = s.heroine((-.7, 0, .4), -6, 'surprised')
    ground = g.floor(her)
    her.hangs = 0.
    her.spine(bow=7, lean=9, twist=8)
    stances.act(her, 'R', 'breast')
    C = turn((0, 1, 0), 66)
    hand = her.at['upperarm01.L'] + her.R['root'] @ np.array([.55, -5.1, .5])
    g.grip(her, 'L', g.Rod(hand - C[:, 0], hand + C[:, 0], .13), hand, C[:, 2], wish=(.3, 0, -1))
    case = hand - (0, 2.1, 0)
    put = lambda x, y, z: case + C @ np.array([x, y, z], float)
    s.add(props.box(case, C, (4.2, 3., 1.3), '#a8423a', soft=.2, shine=.2, grain=12), *[props.box(put(x, 0, 0), C, (.3, 3.06, 1.36), '#6a3426', soft=.1, shine=.3) for x in (-1.3, 1.3)],
          props.tube(curve([put(-.75, 1.45, 0), put(-.7, 1.95, 0), put(-.4, 2.1, 0), put(.4, 2.1, 0), put(.7, 1.95, 0), put(.75, 1.45, 0)], 40), .12, '#4a2a24', shine=.3))
    look = furniture.ahead(-48) @ turn((0, 0, 1), -8)
    animal, on = sheep((1.7, ground, -2.5), furniture.ahead(78), (3.9, 5.6, 1.), look)
    s.add(*animal)
    lip = on(1.5, -.5, 0)
    L = turn((0, 1, 0), 8) @ turn((0, 0, 1), 14)                                          # she has it between her teeth
    s.add(props.tube([on(.5, -.6), on(.9, -.8), on(1.25, -.88), on(1.42, -.86), on(1.47, -.84)], [.3, .28, .24, .16, .01], '#4a3d4c', sides=30, shine=.12, grain=24))
    def words(pen, w, tall):
        pen.rectangle([(w * .08, tall * .06), (w * .92, tall * .94)], outline='#a8423a', width=int(w * .03))
        holding.handwriting(pen, w, tall, top=.2, bottom=.85, lines=3, left=.2, right=.8, seed=4)
    s.add(*holding.leaf(lip + L @ np.array([-.5, -.02, .12]), L, (1.25, .9), holding.picture((1.25, .9), words, '#f2e2bc'), .04))
    end, top = lip + L @ np.array([-1.06, .1, .14]), put(.72, 1.9, .12)
    s.add(props.tube(curve([end, end + (-.3, -.3, .2), (end + top) / 2 + (0, -.5, .3), top], 40), .035, '#e0cfa4'))
    regards(her, on(.6, .4), -6, 8, -36)
    s.add(*boards(ground, 14, -40, 24, along=18))
    s.view(at=(1.3, ground + 9., 0), scale=95, place=(810, 770), rise=7)
    lit(s, (-.5, .55, .7), (1.5, 1.14, .74), (.8, .4, -.5), (.9, .75, 1.1), air=(.42, .38, .62), seen=True)


def limewashed(s, left, right, low, high, z, who, thrown, lime='#e9d6b0'):
    """A wall by the harbour in the sun, of large stones under many coats of lime; it begins at its `left` corner. Somebody's shadow lies on it, so far to the right and up."""
    x, y = np.meshgrid(np.linspace(left, right, 620), np.linspace(low, high, 760), indexing='ij')
    row = np.floor((y - low) / 1.7 + .12 * np.sin(x * .7))
    along = x / 2.9 + row * .43 + .1 * np.sin(row * 5.1)
    k = np.floor(along)
    seam = np.minimum(np.abs(((y - low) / 1.7 + .12 * np.sin(x * .7)) % 1 - .5) * -1.7 + .85, np.abs(along % 1 - .5) * -2.9 + 1.45)
    tone = (.88 + .12 * np.clip(seam / .16, 0, 1) ** .5) * (1 + .035 * np.sin(k * 12.9 + row * 78.2) + .015 * np.sin(x * 3.1 + 2 * np.sin(y * 1.7)))
    skin = g._SKIN
    body, is_head = who.folded(who.v[skin])[:, :2] + thrown, g.HEAD[skin] > .6
    hair = np.concatenate([lock.v[::9] for lock in hairstyles.hair(who, 'hr1_loose')])[:, :2] + thrown
    near = lambda points, thick: np.clip((thick - cKDTree(points).query(np.stack([x, y], -1), distance_upper_bound=1.)[0]) / .2 + .5, 0, 1)
    shade = np.maximum(np.maximum(near(body[is_head], .12), near(hair, .1)), near(body[~is_head], .3))          # and what she wears
    color = 1.35 * p.linear(lime) * (tone * np.where(y < low + 2.6, .8, 1))[..., None] * (1 - shade[..., None] * (1 - np.array([.36, .36, .5])))
    m = p.Mesh(np.stack([x, y, 0 * x + z], -1).reshape(-1, 3), props.grid(620, 760, False), color.reshape(-1, 3), PLAIN, 'props')
    if m.normals[:, 2].mean() < 0: m.f = m.f[:, ::-1]
    s.add(m)


def carries_lantern(s, him, side, hand, rod=(1, 0, .3)):
    """A lantern hangs from somebody's hand, and lights what is around it."""
    rod = unit(rod)
    g.grip(him, side, g.Rod(hand + rod, hand - rod, .06), hand, (0, .8, .6), wish=(.4, -.8, .2))
    s.add(*holding.lantern(hand, frame(rod, (0, 1, 0))[:, [1, 0, 2]]))
    lit(s, (-.3, .8, .4), (.62, .62, 1.), (.4, .6, -.7), (.9, .8, 1.2), air=(.36, .35, .6), lamps=[(hand + (0, -.8, .8), (3.2, 2., .95), 6.)], seen=True)


def gorse(at, size, count=5200, seed=2):
    """A bush of short twigs, each with its thorns, as large as `size` its half lengths; it still has some flowers in November."""
    rng = np.random.default_rng(seed)
    out = rng.normal(size=(count, 3))
    out[:, 1] = np.abs(out[:, 1])
    out /= np.linalg.norm(out, axis=1, keepdims=True)
    lumps = 1 + .16 * np.sin(out @ [5.1, 2.3, 3.7] + 1) * np.sin(out @ [-3.1, 6.2, 4.4])
    foot = out * (lumps * rng.uniform(.55, .95, count))[:, None] * size
    way = out + rng.normal(0, .38, out.shape) + (0, .35, 0)
    way /= np.linalg.norm(way, axis=1, keepdims=True)
    flat = np.cross(way, rng.normal(size=out.shape))
    flat /= np.linalg.norm(flat, axis=1, keepdims=True)
    long, blooms = rng.uniform(.3, .62, count)[:, None], rng.random(count) < .05
    v = np.stack([foot, foot + way * long * .5 + flat * .07, foot + way * long, foot + way * long * .5 - flat * .07], 1)
    tone = np.where(blooms[:, None], p.linear('#f2c440'), p.linear('#4a7a4c') * rng.uniform(.55, 1.35, count)[:, None])
    quads = np.arange(count * 4).reshape(-1, 4)
    twigs = p.Mesh(v.reshape(-1, 3) + at, quads, np.repeat(tone, 4, 0), p.CLOTH, 'props', normals=np.repeat(out, 4, 0))
    inside = np.linspace(.02, np.pi / 2, 24)
    return [twigs, p.Mesh(twigs.v, twigs.f[:, ::-1], twigs.color, p.CLOTH, 'props', normals=twigs._n), props.lathe(np.c_[np.sin(inside), np.cos(inside)] * .78, (at, UP * size), '#16261e')]


@scene('lighthouse/bush')
def bush(s):
    """He goes first, uphill, and holds the lantern out behind him for her feet. So he walks into things."""
    her = s.heroine((-3.2, 0, -.3), 58, 'happy')
    him = s.person('elias', (2.3, .6, .4), 64, 'neutral')
    her.hangs, ground = 0., g.floor(her)
    strides(her, 'R', 3.6)
    strides(him, 'L', 4.4)
    her.spine(bow=9, lean=3, twist=-12)
    him.spine(bow=12, lean=2, twist=-24)
    s.view(at=(0, ground, 0), scale=98, place=(790, 2060), rise=6)
    regards(her, him, -16, -5, 12)
    regards(him, her, 34, 8)
    g.arm(her, 'R', her.at['upperarm01.R'] + her.R['root'] @ np.array([-.9, -4.1, -1.7]), her.R['root'] @ (-.1, -1, -.3), her.R['root'] @ (-1, 0, .3), (.4, -.6, -1))
    g.relaxed(her, 'R', 1.8, -2)
    out_of_sight(her, 'L')
    out_of_sight(him, 'L')
    s.add(*gorse(np.array([4.7, ground, 2.1]), (3.2, 14.5, 2.4)))
    carries_lantern(s, him, 'R', him.at['upperarm01.R'] + (-2.2, -4.1, 1.5))


@scene('lighthouse/line')
def line(s):
    """At the top he stops, at a line that she can't see, and says good night. His lantern is between them."""
    her = s.heroine((-2.5, 0, 0), 40, 'shy')
    him = s.person('elias', (2.5, 0, -.3), -38, 'shy')
    her.hangs = 0.
    g.stand(her, 'R', 1.7, .6, 7)
    g.stand(him, 'R', 1.9, .5, 6)
    her.spine(bow=4, lean=-4)
    him.spine(bow=10, lean=4)
    regard_each_other(her, him, (-20, 18), (7, -7), times=4)
    near(s, 122, 470, x=800, rise=5)
    stances.act(her, 'L', 'heart')
    rests(her, 'R')
    rests(him, 'L')
    carries_lantern(s, him, 'R', him.at['upperarm01.R'] + (-1.7, -1.1, 2.7))


@scene('ferry/mile')
def mile(s):
    """Everybody on board stands at the rail: some sheep, and somebody who has brought a piano."""
    him = s.person('elias', (4.6, 0, .6), 168, 'neutral')
    ground = g.floor(him)
    s.view(at=(0, ground, 0), scale=74, place=(810, 1690), rise=5)
    g.stand(him, 'L', 1.9, .5, 6)
    him.spine(bow=9, lean=5)
    g.look(him, 196, -4, 4)
    him.seated = lambda meshes: [m for m in meshes if m.layer.split('/')[-1] != 'body' or m.v[:, 1].min() > him.at['spine05'][1]]          # nothing of him shows between his legs
    for x, z, way, high, looks in ((-3.4, .9, 212, 7., 256), (-.6, -1.6, 150, 7.6, 112), (8.4, .2, 168, 7.2, 160)):
        s.add(*sheep((x, ground, z), furniture.ahead(way), (3.7, high, 0), furniture.ahead(looks) @ turn((0, 0, 1), 16))[0])
    rail = spot(s, 810, 1146, -4.)[1]
    for side, m in (('L', -1), ('R', 1)): lies(him, side, (4.6 + 2.5 * m, rail + .05, -2.9), (.1 * m, 0, -1), wish=(.8, -1, -.2), curl=1.6)
    lit(s, (-.1, .55, .3), (.62, .56, .95), (.05, .5, -.85), (2.4, 1.9, 1.1), air=(.3, .28, .52), seen=True)


@scene('saltmere/shadow')
def shadow(s):
    """She's let down: it's there, on the wall. The grown one has got down to her; what the child has in her fist hangs on a string."""
    her = s.heroine((2., 0, -.6), -50, 'surprised')
    girl = s.person('minnow', (-2.9, 0, .5), 34, 'neutral')
    ground = g.floor(her)
    girl.move = girl.move + (0, ground - g.floor(girl), 0)
    girl.bend()
    kneels(her, 2.)
    her.hangs = 0.
    her.spine(bow=16, lean=-6)
    g.stand(girl, 'R', 1.2, .4, 5)
    girl.spine(bow=3, lean=4)
    for side, k in (('R', .4), ('L', -.4)): lies(her, side, lap(her, side, .6, .2), her.R['root'] @ np.array([k, -.1, 1]))
    regard_each_other(girl, her, (-46, 34), (7, -6))
    limewashed(s, -1.4, 14, ground, 12, -2.8, her, (2., 1.2))
    near(s, 116, 560, x=765, rise=3)
    lit(s, (-.45, .06, .85), (1.75, 1.5, 1.1), (.7, .5, -.5), (.9, .9, 1.1), air=(.6, .6, .74))
    rests(girl, 'L')
    fist, forth, back = girl.at['spine01'] + girl.R['spine01'] @ np.array([-.25, .4, 2.2]), unit((.75, .4, .2)), unit((-.25, .4, .9))
    g.arm(girl, 'R', fist - forth * .6, forth, back, (.7, -1, 0))
    girl.fingers('R', each=[(62, 78, 40), (66, 80, 42), (70, 80, 42), (74, 80, 42)], thumb=(26, 36, 44), spread=g._splay(0)).bend()
    hand, neck = girl.palm('R')[0], girl.at['neck01']                                    # a string from her collar, with a button on it
    on = lambda x, y, z: neck + girl.R['spine01'] @ np.array([x, y, z], float)
    s.add(*[props.tube([on(m * .5, .1, .5), on(m * .35, -.3, .95), hand + (0, .1, 0)], .03, '#e8dcc0') for m in (-1, 1)],
          props.tube([hand, hand + (.05, -.35, .15), hand + (.05, -.62, .18)], .03, '#e8dcc0'), *keepers_button(hand + (.05, -.78, .2)))


@scene('cottage/matches')
def matches(s):
    """He already has them in his hand. She has a finger on them, and looks at him: he has been here before."""
    him = s.person('elias', (2.1, 0, -.5), -34, 'surprised')
    her = s.heroine((-2.2, 0, -.2), 44, 'happy')
    her.hangs = 0.
    g.stand(him, 'L', 1.8, .6, 6)
    him.spine(bow=-5, lean=6)
    g.stand(her, 'R', 1.7, .6, 7)
    her.spine(bow=16, lean=1)
    palm = np.array([.35, him.at['upperarm01.L'][1] - 2.1, 2.7])                              # they lie in his open hand
    g.arm(him, 'L', palm + (1., -.15, -.1), (-1, .1, .2), (0, -1, -.2), (.9, -1, -.1))
    g.relaxed(him, 'L', .3, 0, thumb=(0, 4, 6, 24))
    at = palm + (-.12, .5, .05)
    s.add(*matchbox(at, turn((0, 1, 0), 12) @ turn((1, 0, 0), 16), 1.05))
    out_of_sight(him, 'R')
    out_of_sight(her, 'L')
    points(her, 'R', at + (-.7, .15, .1), (.95, .1, -.1), (-.1, .8, .6), (.9, -1, -.1))
    regard_each_other(her, him, (-34, 34), (7, -7))
    her.minds = him.minds = at
    near(s, 122, 490, x=800, rise=4)
    lit(s, (.35, .25, .85), (1.45, 1., .6), (-.75, .5, -.5), (.5, .6, 1.2), air=(.42, .36, .44), seen=True)


def offcuts(at, F, long=4.6, wide=1.3):
    """A sack with pieces of wood that look out of its mouth; `F` has the way there, up, and its side."""
    rng = np.random.default_rng(5)
    t, a = np.linspace(0, 1, 60)[:, None], np.linspace(0, 2 * np.pi, 90, endpoint=False)
    r = wide * np.interp(t, [0, .04, .14, .6, .86, .93, 1], [.03, .55, .92, 1.04, .84, .8, .9]) * (1 + .05 * np.sin(3 * a + 9 * t) + .035 * np.sin(7 * a - 14 * t) + .02 * np.sin(13 * a + 5 * t))
    x = (t - .5) * long + 0 * a
    q = np.stack([x, r * np.cos(a) - .1 * (x / long * 2) ** 2 * wide * 2, r * np.sin(a)], -1)
    cloth = p.Mesh(q.reshape(-1, 3) @ F.T + at, props.grid(60, 90), '#b48a56', p.CLOTH, 'props', grain=30)
    cloth = props.outward(cloth, np.repeat(q.mean(1) @ F.T + at, 90, 0))
    out = [cloth, p.Mesh(cloth.v - cloth.normals * .03, cloth.f[:, ::-1], '#6a4c30', layer='inside')]
    for k, (y, z) in enumerate(((.1, .1), (.55, -.35), (-.5, -.3), (.45, .6), (-.45, .55), (.0, -.8), (-.9, .1))):
        G = F @ turn((0, 1, 0), rng.uniform(-9, 9)) @ turn((0, 0, 1), rng.uniform(-9, 9)) @ turn((1, 0, 0), rng.uniform(0, 90))
        out.append(props.box(at + F @ np.array([long * .5 - .5 + rng.uniform(0, .75), y * wide * .8 - .2, z * wide * .8]), G, (2.2, rng.uniform(.45, .75), rng.uniform(.4, .6)), ('#e8bd80', '#d9a566', '#f0cd94')[k % 3], soft=.03, grain=20))
    return out


@scene('cottage/sack')
def sack(s):
    """He has carried a sack of offcuts up the hill, and leans back against its weight. She hadn't said she was cold."""
    him = s.person('elias', (2.3, 0, -1.), -26, 'neutral')
    her = s.heroine((-3.1, 0, -.4), 34, 'shy')
    her.hangs = 0.
    g.stand(him, 'R', 2.1, .9, 4)
    him.spine(bow=-13, lean=7)
    g.stand(her, 'R', 1.6, .4, 7)
    her.spine(bow=2, lean=9)
    S = him.R['root']
    F = frame(unit(S @ np.array([-.12, 1, .12])), S @ np.array([0, 0, 1.]))
    at = him.at['spine01'] + S @ np.array([.1, -2.5, 2.5])
    bag = offcuts(at, F, 4.4, 1.35)
    s.add(*bag)
    solid = g.Solid(bag[0])
    closes(him, 'L', solid, at + S @ np.array([.3, .5, 1.3]), S @ np.array([-1, -.1, .1]), S @ np.array([.1, .1, 1]), (1, -.8, .1), most=(30, 30, 20))
    closes(him, 'R', solid, at + S @ np.array([-.5, -1.3, 1.1]), S @ np.array([1, -.2, .2]), S @ np.array([-.1, -.3, 1]), (1, -.8, .1), most=(30, 30, 20))
    rests(her, 'R')
    out_of_sight(her, 'L')
    regard_each_other(her, him, (-34, 34), (7, -8), (6, 0))
    near(s, 116, 500, x=790, rise=3)
    lit(s, (-.25, .2, .85), (1.45, 1., .6), (-.75, .5, -.5), (.5, .6, 1.2), air=(.42, .36, .44), seen=True)


@scene('boathouse/board')
def board(s):
    """He doesn't look up, he looks along. She shows him her hand."""
    her, him = planes(s, (-2.9, 0, -3.), 'neutral')
    her.spine(bow=12, lean=4)
    g.arm(her, 'R', her.at['spine01'] + her.R['root'] @ np.array([-.6, -1.1, 2.3]), (.95, .3, .25), (.1, -.9, -.42), (.7, -1, -.2))
    g.relaxed(her, 'R', .3, 2, thumb=(0, 4, 6))
    out_of_sight(her, 'L')
    regards(her, him, -16, 5)


@hats.wears('corvin_hatted')
def hatted(head, hair): return [hats.felt(head, hats.Fit(head, hair, up=-.04, lean=6, aside=-4, scale=1.04, spread=3, height=.36), '#5b4740', '#2e2428', 1.55)]


@scene('lighthouse/rises')
def rises(s):
    """A hat comes up through the floor. There's a very good coat under it."""
    corvin = s.person('corvin_hatted', (0, 0, 0), 24)
    corvin.spine(bow=8)
    g.look(corvin, 22, 16, 3)
    corvin.looks_up = True
    top, wide, deep = 3.1, 2.9, 2.7
    for side, m in (('R', -1), ('L', 1)): lies(corvin, side, (m * (wide + .35), top + .22, .9 - .9 * m), (.75 * m, 0, .6), wish=(1, -.1, -.6), curl=.7, firm=True)
    for near_, far, half, x in ((16, deep, 15, 0), (-deep, -34, 15, 0), (deep, -deep, 7, -7 - wide), (deep, -deep, 7, 7 + wide)): s.add(*boards(top, near_, far, half, 1.4, '#7a4a3c', at=(x, 0)))
    brass = dict(kind=METAL, shine=.7)
    for m in (-1, 1): s.add(props.box((m * (wide + .1), top + .05, 0), UP, (.3, .3, 2 * deep + .5), '#8a6a3e', soft=.06, **brass), props.box((0, top + .05, m * (deep + .1)), UP, (2 * wide + .5, .3, .3), '#8a6a3e', soft=.06, **brass),
                            props.box((m * (wide + .3), top - 6, 0), UP, (.3, 11.6, 2 * deep), '#3a2630'), props.box((0, top - 6, m * (deep + .3)), UP, (2 * wide, 11.6, .3), '#3a2630'))
    s.view(at=(0, top + 2.4, 0), scale=137, place=(810, 700), rise=31)
    lit(s, (-.55, .6, .55), (1.7, 1.25, .72), (.7, .4, -.6), (.7, .8, 1.5), air=(.32, .28, .46), seen=True)


@scene('lighthouse/turns')
def turns_round(s):
    """At the top of the stairs he turns round, his collar up. He is half in the floor already."""
    corvin = s.person('corvin_hatted', (.6, 0, 0), 128, 'neutral')
    g.stand(corvin, 'L', 1.6, .5, 3)
    corvin.spine(bow=6, lean=-6, twist=-34)
    top, wide, deep = 2.3, 3.2, 2.9
    for near_, far, half, x in ((16, deep, 15, 0), (-deep, -9, 15, 0), (deep, -deep, 7, -7 - wide), (deep, -deep, 7, 7 + wide)): s.add(*boards(top, near_, far, half, 1.4, '#7a4a3c', at=(x, 0)))
    brass = dict(kind=METAL, shine=.7)
    for m in (-1, 1): s.add(props.box((m * (wide + .1), top + .05, 0), UP, (.3, .3, 2 * deep + .5), '#8a6a3e', soft=.06, **brass), props.box((0, top + .05, m * (deep + .1)), UP, (2 * wide + .5, .3, .3), '#8a6a3e', soft=.06, **brass),
                            props.box((m * (wide + .3), top - 6, 0), UP, (.3, 11.6, 2 * deep), '#3a2630'), props.box((0, top - 6, m * (deep + .3)), UP, (2 * wide, 11.6, .3), '#3a2630'))
    rests(corvin, 'L')
    holds(corvin, 'R', corvin.v[g.vertex('neck.R')] + corvin.R['spine01'] @ np.array([-.35, -.35, .3]), corvin.R['spine01'] @ (.5, .75, -.2), corvin.R['spine01'] @ (-.7, .2, .7), (1, -.8, .2))
    s.view(at=eyes(corvin) * (1, 1, 0), scale=158, place=(880, 540), rise=8)
    s.add(props.lathe([(.01, .9), (2.5, .9), (2.55, .85), (2.55, .45), (3.2, .45), (3.25, .4), (3.25, 0)], ((spot(s, 805, 1000, -8.6)[0], top, -8.6), UP), '#8a5560', WET, shine=.3))          # the great lamp's foot
    regards(corvin, s.camera.eye, 20, -6)
    corvin.looks_up = True
    lit(s, (-.55, .6, .55), (1.7, 1.25, .72), (.7, .4, -.6), (.7, .8, 1.5), air=(.32, .28, .46), seen=True)


@scene('lighthouse/think')
def think(s):
    """Come on, think. She has both hands on the log, which lies open before her with a page missing, and listens to the steps on the stairs."""
    her = s.heroine((-.9, 0, -.9), 10, 'angry')
    her.hangs = 0.
    g.stand(her, 'R', 1.7, .5, 5)
    her.spine(bow=27, lean=5, twist=-4)
    top = tea_waits(s, np.array([3.1, 2.2, 2.7]), her)
    log = np.array([-.4, top + .1, 2.7])
    log_lies_open(s, log)
    for side, m in (('R', -1), ('L', 1)): lies(her, side, log + (1.05 * m, .24, -.25), (-.3 * m, 0, 1), wish=(1, -.6, -.2), curl=.6, firm=True)
    regards(her, (9, 2, 3), -18, 6)
    near(s, 146, 470, x=800, rise=10)
    by_great_lamp(s)


def keepers_log(at, F):
    """Shut: `F` has the way across its front, up, and out of it."""
    q = lambda x, y, z=0.: at + F @ np.array([x, y, z], float)
    leather, gold = dict(kind=WET, shine=.28, gloss=16, grain=34), dict(kind=METAL, soft=.02, shine=.6)
    board = [props.box(q(.05, 0, z), F, (2.5, 3.3, .09), '#2f5f50', soft=.035, **leather) for z in (-.22, .22)]
    pages = [props.box(q(.02, 0, z), F, (2.38, 3.14, .05), '#f2e4c4' if k % 2 else '#d8c49c', soft=.01) for k, z in enumerate(np.linspace(-.15, .15, 7))]
    spine = [props.tube([q(-1.2, y) for y in (-1.65, -1.6, 1.6, 1.65)], [.2, .27, .27, .2], '#7a3b2c', **leather), *[props.tube([q(-1.2, y - .05), q(-1.2, y + .05)], .3, '#93503a', **leather) for y in (-1.1, -.4, .4, 1.1)]]
    corners = [props.box(q(1.12, 1.46 * y), F, (.42, .42, .56), '#c49a45', METAL, soft=.05, shine=.6) for y in (-1, 1)]
    frame_ = [props.box(q(x, y, .27), F, size, '#c49a45', **gold) for x, y, size in ((.1, 1.3, (1.7, .04, .02)), (.1, -1.3, (1.7, .04, .02)), (-.75, 0, (.04, 2.6, .02)), (.95, 0, (.04, 2.6, .02)))]
    size = (1.2, .6)
    words = holding.picture(size, lambda pen, w, tall: holding.handwriting(pen, w, tall, top=.2, bottom=.85, lines=2, left=.14, right=.86, seed=9), '#f4e8cc')
    return board + pages + spine + corners + frame_ + [holding.leaf(q(.1, .62, .3), F, size, words)[0]]


@scene('lighthouse/corners')
def corners(s):
    """It's cold and heavy and has corners. She folds her arms over it like somebody with opinions."""
    her = s.heroine((-.2, 0, 0), 22, 'angry')
    her.hangs = 0.
    g.stand(her, 'R', 1.8, .6, 7)
    her.spine(bow=-4, lean=7, twist=-6)
    S = her.R['spine01']
    at, F = her.at['spine01'] + S @ np.array([.05, -.05, 1.75]), S @ turn((0, 0, 1), 9) @ turn((1, 0, 0), -6)
    log = keepers_log(at, F)
    s.add(*log)
    solid = g.Solid(*log[:2])
    closes(her, 'R', solid, at + F @ np.array([.35, -1.62, 0]), S @ np.array([.6, -.05, .8]), -F[:, 1], (.6, -1, -.3))          # it bears the weight
    closes(her, 'L', solid, at + F @ np.array([-1.15, -.05, .2]), S @ np.array([-1, .25, -.15]), F[:, 2], (.8, -.8, .3))
    g.look(her, 40, -3, -5)
    her.gaze = (12, 2)
    near(s, 168, 460, x=800, rise=3)
    by_lamp = (1.5, 1.15, .75)
    lit(s, (-.2, .5, .55), by_lamp, (.3, .6, -.7), (2.6, 1.8, .95), air=(.46, .36, .46), seen=True)


@scene('saltmere/sock')
def sock(s):
    """It's silk. The heel has been darned by a person who'd never been shown how. She holds it up, and looks at the place."""
    her = slender_heroine(s, (1.2, 0, -.2), -30, 'shy')
    her.hangs = 0.
    g.stand(her, 'L', 1.6, .5, 5)
    her.spine(bow=9, lean=-7)
    at = eyes(her) + (-3.1, -2.9, 2.2)
    sock = silk_sock(at, turn((0, 1, 0), 172), 1.1, .5)
    s.add(*sock)
    holds(her, 'R', at + (.22, -.08, .1), (-.6, .45, .6), (-.7, .4, -.1), (.5, -1, -.2))
    her.pinched = {}
    heel, way = at + (.35, -2.75, .1), unit((-.85, .15, .45))
    g.arm(her, 'L', heel - way * 1.15, way, (.1, -1, .35), (.6, -1, -.1))
    g.relaxed(her, 'L', 1., 1, thumb=(0, 8, 8))
    regards(her, at - (0, 1.9, 0), 30, -27)
    her.minds = at - (0, 1.6, 0)
    near(s, 165, 440, x=930, rise=2)
    lit(s, (-.3, .6, .75), (1.5, 1.38, 1.15), (.75, .4, -.5), (1.3, 1.25, 1.2), air=(.6, .6, .72), seen=True)


def wall_clock(at, F, size, hour, minute):
    """In a brass ring; it tells the time."""
    D = F[:, [0, 2, 1]] * (1, 1, -1)                                                             # it is turned on a lathe, whose axis looks out of the wall
    q = lambda turned, far, out: at + F @ np.array([np.sin(turned * 2 * np.pi) * far, np.cos(turned * 2 * np.pi) * far, out]) * size
    hand = lambda turned, far, thick: props.tube([q(turned, k, .26) for k in (-.14, 0, far * .8, far)], np.array([.5, 1, .8, .1]) * thick * size, '#2a2430', PLAIN)
    return [props.lathe(np.array([(.01, 0), (.98, 0), (1.02, .2), (.98, .3), (.88, .3), (.84, .2)]) * size, (at, D), '#d8aa54', METAL, shine=.7), props.lathe(np.array([(.86, .18), (.01, .2)]) * size, (at, D), '#f6ecd2', WET, shine=.3),
            *[props.tube([q(k / 12, .68 if k % 3 else .6, .21), q(k / 12, .78, .21)], (.018 if k % 3 else .032) * size, '#4a4050', PLAIN) for k in range(12)],
            hand((hour + minute / 60) / 12, .45, .055), hand(minute / 60, .68, .04), props.lathe(np.array([(.07, .2), (.07, .3), (.01, .32)]) * size, (at, D), '#d8aa54', METAL, shine=.7)]


@scene('cottage/rings')
def rings(s):
    """And then, on the wall, the telephone rings. It's five past nine, by the clock beside it."""
    F = turn((0, 1, 0), 14)
    s.add(*wall_clock(np.array([2.12, -.1, 0]), turn((0, 1, 0), 8), .64, 9, 5))
    s.add(*wall_telephone(np.zeros(3), F))
    q = lambda *x: F @ np.array(x, float)
    s.add(props.tube([q(-1.2, .6, .5), q(-1.75, .6, .5), q(-1.9, .6, .75)], .1, '#d8aa54', METAL, shine=.8), *props.receiver(q(-1.75, 1.25, .75), q(-1.75, -1.1, .75), back=q(-1, 0, .25)),
          props.cord(q(-1.75, -1.3, .8), q(-1.2, -1.75, .6) - q(-1.75, -1.3, .8)))
    s.add(props.box((0, 0, -1.2), UP, (20, 26, 1.), '#3a2a34'), *[props.box((x, 0, -.6), UP, (1.86, 26, 1.2), '#8a6a68', soft=.07, grain=16) for x in np.arange(-9.2, 10, 1.9)])
    s.view(at=(-.08, -.2, 0), scale=175, place=(810, 660), rise=-2)
    lit(s, (.7, .45, .55), (1.3, .88, .52), (-.75, .5, -.5), (.5, .6, 1.2), air=(.3, .25, .38), seen=True)


people.Person('hester', dict(sex=0, age=52, muscle=.45, weight=.45), {**people.skull, **people.eyes(.3, .4)},
              dict(skin='#f0c6ae', flush='#e07e6c', deep='#b07260', lips='#cc7068', iris=('#1a3a3c', '#4f8a82', '#a8cba6'), lashes=.7, liner=.8, lash='#3a2a28', warmth=1.2, lines=.3,
                   brow=dict(color='#6a4436', thick=.85, up=0)), **{**people.shape, 'eyes': (1.55, 1.5, 1.3), 'mouth': (1.1, 1.12, 1.05)})


@hairstyles.style('hester', shade='#5a3a2e')
def knot(head, rng, id): return hairstyles.pulled(head, rng, '#6e4636', (0, 7.6, -.75), .1, volume=.2, length=1.25) + [hairstyles.ribbons(hairstyles.bun(head, rng, head.on((0, 7.6, -.75)) + [0, .05, -.3], .5), '#6e4636', round=2)]


@costumes.outfit('hester')
def jumper(o):
    costumes.t.trousers(o, '#34456f')
    costumes.turtleneck(o, '#d8c8b0', costumes.w.cables())


def summer(s):
    """The last one in which everyone waved."""
    gran = s.person('hester', (-1.0, 0, 0), 12, 'happy', mouth=1., lids=1.)
    him = s.person('elias', (1.3, 0, -.3), -10, 'happy')
    gran.spine(bow=-3, lean=-7)
    him.spine(lean=3)
    rests(gran, 'R')
    rests(him, 'L', 'R')
    g.touch(gran, 'L', him, 'upperarm.R', wish=(.6, -1, -.2))
    g.look(gran, 8, 2, -9)
    g.look(him, -6, 0, 5)
    near(s, 196, 520, rise=0)
    lit(s, (-.4, .5, .8), (1.3, 1.3, 1.3), (.7, .5, -.5), (.8, .8, .8), air=(.5, .5, .5), seen=True)
    return him


def pasted_over(size, through=0.):
    """She laughs out loud, arm in arm with a man. A strip of paper has been pasted over his face, and so much light comes `through` it."""
    then = Scene('cottage/summer')
    him = summer(then)
    seen = likeness(then, size)
    x, y = then.camera.project(eyes(him)[None])[0, :2]                                         # it was pasted over them
    w = 980                                                                                    # as wide as `likeness` saw it
    a, b = ((x - 320) / w + .05) / 1.1, ((y - 100) / w + .05) / 1.1 * seen.shape[1] / seen.shape[0]
    rows, columns = np.mgrid[:seen.shape[0], :seen.shape[1]]
    u, v = columns / seen.shape[1] - a, (rows / seen.shape[0] - b) * seen.shape[0] / seen.shape[1]
    u, v = u * np.cos(.12) + v * np.sin(.12), v * np.cos(.12) - u * np.sin(.12)
    torn = .19 + .006 * np.sin(v * 160)
    seen[(np.abs(u - .012) < torn + .01) & (np.abs(v - .032) < .1), :3] *= .45
    strip = (np.abs(u) < torn) & (np.abs(v - .02) < .095)
    seen[strip, :3] = p.linear('#f3e6c6') * (1 - .06 * np.sin(u * 90)[strip, None]) * (1 - through) + seen[strip, :3] * (2.3, 1.75, .95) * through
    return seen


@scene('lighthouse/taped')
def taped(s):
    """It's stuck to the glass. Each time the beam comes by, it shines through the paper strip, and there's his face."""
    size, F = (2., 2.6), turn((0, 0, 1), -4)
    s.add(*holding.leaf(np.zeros(3), F, size, pasted_over(size, .62), .03, shine=.2, gloss=30))
    for x, a in ((-.88, 38), (.88, -34)): s.add(props.box(F @ np.array([x, 1.24, .06]), F @ turn((0, 0, 1), a), (.75, .27, .015), '#ecd9a0', p.WET, soft=.01, shine=.4, grain=16))
    s.view(at=(0, 0, 0), scale=372, place=(810, 690))
    lit(s, (-.2, .5, .9), (1.45, 1.25, .95), (.7, .4, -.5), (1., .8, .6), air=(.5, .44, .48), seen=True)


@scene('cottage/photograph')
def photograph(s):
    """It had been in the tin. Gran laughs in it."""
    her = slender_heroine(s, (0, 0, 5.9), 180)
    her.spine(bow=14)
    size = (2., 2.6)
    seen = pasted_over(size)
    top = 1.
    F = turn((0, 1, 0), 4) @ np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)                  # right, up on the picture, and to who looks at it
    at = np.array([0, top + .05, -.3])
    s.add(props.box((0, top - .3, 0), UP, (16, .6, 9), '#8a5236', WET, soft=.1, shine=.3, gloss=20, boards=1.8), *holding.leaf(at, F, size, seen, .03, shine=.25, gloss=30, back='#efe3cc'))
    T = turn((0, 1, 0), -16)
    box = np.array([-2.5, top + .4, -2.9])                                                       # the tin, in which it was
    for x, z, w, d in ((0, 1.1, 2.6, .08), (0, -1.1, 2.6, .08), (1.3, 0, .08, 2.2), (-1.3, 0, .08, 2.2)): s.add(props.box(box + T @ np.array([x, 0, z]), T, (w, .8, d), '#4f7a86', METAL, soft=.03, shine=.5))
    s.add(props.box(box - (0, .36, 0), T, (2.6, .06, 2.2), '#2c4650', METAL, soft=.02, shine=.3))
    lies(her, 'L', at + (-1.25, .05, 1.0), (.35, 0, -1), (0, 1, 0), curl=.8)
    points(her, 'R', at + F @ np.array([.62, .62, .06]), (-.45, -.25, -1), (.1, 1, -.2))                 # who did that?
    s.view(at=at, scale=300, place=(810, 740), rise=72)
    lit(s, (-.5, .8, .4), (1.6, 1.22, .8), (.7, .3, -.6), (.6, .7, 1.3), air=(.4, .34, .46), seen=True)


@hats.wears('minnow_lent')
def lent(head, hair):
    fit = hats.Fit(head, hair, up=-1., lean=4, aside=-4, scale=1.3, spread=1.2, height=1.5)
    for m in hair:                                                                   # what is above the brim is in the hat, which grows narrower
        q = (head.inside(m.v) - fit.at) @ fit.m
        q[:, [0, 2]] *= 1 - .28 * np.clip(q[:, 1:2] / .25, 0, 1)
        m.v = head.outside(fit.out(q))
    return [hats.felt(head, fit, '#4a4468', '#c98f3a', 1.6, 1.85, .12, .16)]


hairstyles.style('minnow_lent', shade='#d8a860')(dandelion)                                 # her own hat has burned


@scene('caperoad/lent')
def grown_into(s):
    """The small girl is wearing Corvin's hat, which comes down to her chin. A sheep has come along, to see the boat."""
    girl = s.person('minnow_lent', (-1.75, 0, 1.4), 14, 'happy')
    ground = g.floor(girl)
    girl.spine(bow=-3, lean=-3)
    g.look(girl, 10, -10, -5)
    behind_back(girl, 'L', 'R')
    animal, _ = sheep((4.3, ground, -1.4), furniture.ahead(-36), (4.3, 6.5, .2), furniture.ahead(-10) @ turn((0, 0, 1), 4))
    s.add(*animal)
    s.view(at=(0, ground + 8, 0), scale=152, place=(825, 860), distance=40, rise=5)
    lit(s, (-.5, .75, .5), (1.35, 1.2, .98), (.7, .5, -.5), (1., 1.05, 1.1), air=(.62, .6, .68), seen=True)
