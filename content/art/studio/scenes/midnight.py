"""The night of "Mooring Lights" on which all Saltmere's furniture burns, from the dark lamp to the child that falls asleep."""
import copy
import numpy as np
from scipy.ndimage import gaussian_filter, map_coordinates
from hair import grow, norm, ribbons, smooth
from human import frame, turn, unit
from scene import scene
from staging import *
from scenes.beacon import SMEARS, smudged
from scenes.gales import match
from scenes.harbour import drinks, meets, on_floor
from scenes.homecoming import late
from scenes.kindling import baking_tray, bench, by_fire, old_men, rag, rod_in
from scenes.quays import rowboat
from scenes.surprises import in_fog, large, oar, straw
import costumes, face, furniture, hairstyles, hats, holding, people, props
import gestures as g
import paint as p


people.PEOPLE['minnow_dandelion'] = who = copy.copy(people.PEOPLE['minnow'])
who.body = {**who.body, 'age': 5}


@hats.wears('minnow_dandelion')
def nothing(head, hair): return []


@hairstyles.style('minnow_dandelion', shade='#d8a860')
def dandelion(head, rng, id):
    """Soft curls that stand off all around, so fine that light shines through them; some have fallen on her brow."""
    middle, look = np.array([0, 7.3, .3]), dict(light=1.45, dark=.8, shine=.35, vary=.05)
    down = grow(head, rng, hairstyles.scalp, 5000, .6, lambda p, b, t: norm(p - middle) * .8 + (0, .15, -.1), steps=24, locks=1500, clump=.2, volume=.9, gravity=0, lift=1.2, hold=.8, tousle=.7, curl=.05, waves=2.2, ears=False, ragged=.5)
    fringe = grow(head, rng, lambda b: hairstyles.scalp(b) * smooth(.75, 1.05, b[:, 2]) * smooth(.8, .5, np.abs(b[:, 0])), 1300, .5, lambda p, b, t: np.c_[p[:, 0] * .6 + .25, -1 + 0 * p[:, 0], .5 - .5 * t + 0 * p[:, 0]], steps=20, locks=46, clump=.8,
                  volume=.14, gravity=.4, lift=.8, tousle=.35, curl=.05, waves=2, ears=False, ragged=.2)
    return [*hairstyles.long(head, rng, '#e6b670', 1.0, .06, .42, wide=1.45, up=.8, count=10000, steps=32, locks=420, frame=.78, clump=.8, gather=.35, wave=0, curl=.085, waves=1.7, apart=1., look=look),
            ribbons(down, '#f8dca0', width=.006, tip=.1, **look), ribbons(fringe, '#ecc07a', width=.013, tip=.25, **look)]


def by_the_fire(s): lit(s, (.15, .02, 1), (2.1, 1.35, .68), (-.7, .5, -.5), (.5, .6, 1.2), air=(.36, .26, .3), seen=True)


def of_straw(s, at, F, size=1.):
    """The hat that is nearly as big as a chair, in the fire's light: pure gold."""
    folk, girl = s.folk[:], s.person('minnow_bare', (0, 0, 0), 0)
    head = hairstyles.Head(girl, ())
    felt, own, o = large(head, straw(head, np.random.default_rng(1), 'minnow')), girl.R['head'], girl.at['head']
    s.folk[:] = folk
    n = len(hats.ring())
    for m in felt:
        q = (m.v - o) @ own
        q = q - (q.max(0) + q.min(0)) / 2
        v = (q - (0, np.median(q[np.abs(q[:, 0]) > .9 * q[:, 0].max(), 1]), 0)) * size @ F.T + at
        last = len(v) - n + np.arange(n)                                             # the crown's middle, which nobody sees while it's worn
        lid = np.concatenate([np.c_[last[:-2] * 0 + last[0], last[1:-1], last[2:]], np.c_[last[:-2] * 0 + last[0], last[2:], last[1:-1]]])
        yield p.Mesh(v, np.concatenate([m.f, lid]), m.color * (1.2, .84, .3), p.METAL, 'props', shine=1.1, gloss=12)


def on_her_arm(s, feeling):
    """A very small girl sits on her right arm, before the fire, which is where we are."""
    her = s.heroine((1.3, 0, -.7), -10, 'shy')
    girl = s.person('minnow_dandelion', (-1.2, 0, 0), 22, feeling)
    her.hangs = 0
    her.spine(bow=-4, lean=9)
    sits(girl, None, 80, 70)
    girl.move = girl.move + her.at['root'] + (-2.35, 1.75, 1.25) - girl.at['root']
    girl.bend()
    girl.spine(bow=5, lean=4)
    seat = thigh(girl, 'R', .62)
    lies(her, 'R', seat + (-.75, -.25, 0), (.25, .35, 1), (-1, -.25, .1), (.5, -1, -.6), 1.6)
    rests(her, 'L')
    return her, girl


@scene('oven/gold')
def gold(s):
    """She pushes it in the way one posts a letter."""
    her, girl = on_her_arm(s, 'surprised')
    R = girl.R['root']
    girl.spine(bow=12)
    at = girl.at['spine01'] + R @ (-.1, -.95, 3.7)
    F = turn((0, 1, 0), 14) @ turn((1, 0, 0), 17)
    felt = list(of_straw(s, at, F, .95))
    s.add(*felt)
    for side, m in (('R', -1), ('L', 1)):                                             # by the brim, on her own side
        out = F @ unit((m * 1.15, 0, -.6))
        edge = felt[0].v[np.argmax((felt[0].v - at) @ out)]
        holds(girl, side, edge - out * .12, -out * .6 + F @ (0, -.1, .5), F @ (m * .2, 1, -.1), (.4, -1, -.3))
    near(s, 172, 430, her, girl, x=865)
    regards(girl, at + (0, -1, 3), 0, 4)
    regards(her, at, 8, -6, -16)
    by_the_fire(s)


@scene('oven/dandelion')
def gone(s):
    """Then it's gone, and on her arm sits a very small girl with hair like a dandelion."""
    her, girl = on_her_arm(s, 'happy')
    R = girl.R['root']
    g.arm(girl, 'L', her.at['neck01'] + (-.5, -.35, -1.1), (1, .1, -.2), (0, .2, -1), (.6, -1, -.2))
    g.arm(girl, 'R', girl.at['upperarm01.R'] + R @ (-.75, .55, 1.4), R @ (-.1, 1, .1), R @ (-.1, .1, -1), (.9, -1, -.1))          # goodbye
    girl.fingers('R', each=[(2, 8, 5), (0, 6, 4), (2, 8, 5), (6, 12, 8)], thumb=(0, 4, 6), spread=g._splay(4)).bend()
    near(s, 172, 440, her, girl, x=865)
    regards(girl, spot(s, 700, 1000, 9), 0, 5)
    regards(her, girl, 30, -2)
    by_the_fire(s)


# ---- the oven's door

def bandaged(human, side, seed=0, color='#ece5d8', stripe='#b8434a', end=(.1, -1., .1)):
    """A tea towel, wound tightly round a palm; fingers look out of it. Its `end` hangs from the wrist."""
    at, knuckle = human.at['wrist.' + side], (human.at['finger3-1.' + side] + human.at['finger4-1.' + side]) / 2
    own = g._SKIN[(g.HAND[side][g._SKIN] > .6) & (g.FINGER[side][:, g._SKIN].sum(0) < .5)]
    f = unit(knuckle - at)
    q = human.v[own] - at
    along = q @ f
    far = np.linalg.norm(knuckle - at)
    e = unit(np.cross(f, (.1, .2, 1)))
    axes = np.stack([e, np.cross(f, e)], 1)
    t = np.linspace(0, 2 * np.pi, 110, endpoint=False)
    ways = np.c_[np.cos(t), np.sin(t)]
    u = np.linspace(-.02, far * .96, 90)
    mid = np.array([(q[np.abs(along - x) < .25] @ axes).mean(0) for x in u])
    mid = gaussian_filter(mid, (9, 0), mode='nearest')
    reach = gaussian_filter(np.array([((q[np.abs(along - x) < .25] @ axes - c) @ ways.T).max(0) for x, c in zip(u, mid)]), (5, 4), mode=('nearest', 'wrap')) + .1
    turns = u[:, None] * 2.6 + t * .5 / np.pi + .1 * np.sin(t * 2 + seed)                     # edges lie askew, one over the other
    slope = (np.roll(reach, -1, 1) - np.roll(reach, 1, 1)) / (2 * t[1])
    fold = np.abs(np.sin(np.pi * turns))
    reach = reach + .05 * fold + .012 * np.sin(t * 7 + u[:, None] * 5 + seed)
    reach[[0, -1]] -= .08
    x = reach[..., None] * ways + .6 * slope[..., None] * np.c_[-ways[:, 1], ways[:, 0]] + mid[:, None]
    v = at + u[:, None, None] * f + x @ axes.T
    red = (np.abs(turns % 1 - .3) < .07) | (np.abs(turns % 1 - .55) < .035)
    shade = .62 + .38 * np.clip(fold * 3, 0, 1)[..., None]
    look = dict(kind=p.CLOTH, layer='props', grain=40)
    c = np.where(red[..., None], p.linear(stripe), p.linear(color)) * shade
    out = [props.outward(p.Mesh(v.reshape(-1, 3), props.grid(90, 110), c.reshape(-1, 3), **look), np.repeat(at + u[:, None] * f + mid @ axes.T, 110, 0))]
    a, b = np.meshgrid(np.linspace(0, 1, 50), np.linspace(-.5, .5, 30), indexing='ij')
    start = v[4, np.argmin(v[4, :, 1])]
    w = start + (0, .1, 0) + a[..., None] * np.array(end, float) + ((b * (.45 + .5 * a)))[..., None] * f + (.07 * np.sin(b * 14 + seed) * (.3 + a) + .08 * np.sin(a * 4))[..., None] * np.array([0, 0, 1.])
    m = p.Mesh(w.reshape(-1, 3), props.grid(50, 30, False), np.where((np.abs(a - .8) < .05)[..., None], p.linear(stripe), p.linear(color)).reshape(-1, 3), **look)
    if m.normals[:, 2].mean() < 0: m.f, m._n = m.f[:, ::-1], None
    return out + [m, p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], m.color, **look)]


@scene('oven/handle')
def towels(s):
    """I used to think he lived in there. Mira has it on the left, she on the right: the bar of the oven's door, which both have in both hands."""
    mira, her = s.person('mira', (-3.5, 0, -1.2), 40, 'sad'), s.heroine((3.5, 0, -1.2), -40, 'sad')
    her.hangs = 0
    for who in (mira, her):
        who.spine(bow=10)
        smudged(who, .7, SMEARS)
    iron, mid = dict(kind=p.METAL, shine=.8), np.array([0, mira.at['spine02'][1] + .1, 1.9])
    ends = mid - (3.9, 0, 0), mid + (3.9, 0, 0)
    s.add(props.tube(np.linspace(*ends, 90), .2, '#6a6272', **iron))
    for end in ends: s.add(props.lathe([(.01, -.3), (.2, -.26), (.29, -.1), (.29, .1), (.2, .26), (.01, .3)], (end, np.eye(3)[:, [1, 0, 2]]), '#9a8f9e', **iron))
    for who, m in ((mira, -1), (her, 1)):
        for side, at in (('R', 3.3 if m < 0 else 1.7), ('L', 1.7 if m < 0 else 3.3)):
            rod_in(who, side, mid + (m * at, 0, 0), (1, 0, 0), .21, (0, .75, .65), wish=(.8, -1, -.2))
            s.add(*bandaged(who, side, at + m))
    for x in (-.75, .75):                                                             # what holds it to the door behind it
        end = mid + (x, .5, -3.2)
        s.add(props.box((mid + (x, 0, 0) + end) / 2, frame(end - mid - (x, 0, 0), (0, 1, 0)), (3.3, .42, .34), '#57505f', p.METAL, soft=.08, shine=.8),
              props.lathe([(.001, .16), (.5, .14), (.55, 0)], (end, np.eye(3)[:, [0, 2, 1]]), '#6a6272', p.METAL, shine=.7))
    meets(mira, her, 4)
    meets(her, mira, -4)
    near(s, 104, 430, mira, her, rise=12)
    lit(s, (-.25, .45, .85), (1.25, .98, .78), (.8, .4, -.5), (1.1, .8, .7), air=(.34, .28, .38), lamps=[((0, 1.5, -3.), (1.6, .6, .2), 3.)], seen=True)


def at_the_door(s, feeling, bow, lean, to, tilt, nod):
    """They hold the oven's door down, or shut; the oven is where we are. `to`: how far below their eyes they look."""
    mira, her = s.person('mira', (-1.45, 0, -.7), 16, feeling), s.heroine((1.45, 0, 0), -16, feeling)
    her.hangs = 0
    for who, m in ((mira, 1), (her, -1)):
        smudged(who, .7, SMEARS)
        who.spine(bow=bow, lean=-m * lean)
        who.looks_up = True
        for side, k in (('R', -1), ('L', 1)): g.arm(who, side, who.at['upperarm01.' + side] + (m * .5 - k * .2, -4.1, 2.6), (m * .1, -.5, 1), (0, 1, .4), wish=(.8, -1, -.2))
    near(s, 190, 520, mira, her, x=806, rise=-3)
    for who, m in ((mira, 1), (her, -1)): regards(who, (0, eyes(her)[1] - to, 12), 0, tilt * m, nod)
    return mira, her


@scene('oven/door')
def opened(s):
    """Open. It hits them in the face."""
    for who, m in zip(at_the_door(s, 'surprised', -6, 4, 3.5, 7, -5), (1, -1)): who.wind = np.array([-m * .6, .5, -.9])
    by_the_fire(s)


@scene('oven/shut')
def shut(s):
    """Shut. And it's night, but for what glows below the door."""
    _, her = at_the_door(s, 'sad', 2, 2, 2.5, 9, 2)
    lit(s, (0, .5, .8), (.16, .17, .34), (0, .4, -.9), (.3, .36, .8), air=(.15, .14, .27), lamps=[(eyes(her) * (0, 1, 0) + (0, -5, 3.5), (2.2, .5, .16), 3.5)], seen=True)


# ---- who carries what

@scene('unlit/turtle')
def turtle(s):
    """The kitchen table goes on her back, like a turtle's: she holds it by two of its legs."""
    her = s.heroine((0, 0, 0), 18, 'sad')
    her.hangs = 0
    her.spine(bow=22, lean=2)
    R, top, wood = her.R['spine01'], (her.at['upperarm01.L'] + her.at['upperarm01.R']) / 2, dict(kind=p.WET, shine=.2, gloss=18, grain=14)
    put = lambda x, y, z: top + R @ np.array([x, y, z], float)
    flat = put(0, -1.7, -2.1), np.stack([R[:, 0], R[:, 2], -R[:, 1]], 1)
    s.add(props.lathe([(.01, .25), (4.1, .25), (4.2, .17), (4.2, -.17), (4.1, -.25), (.01, -.25)], flat, '#8a5434', sides=160, **wood), props.lathe([(2.9, .6), (3.05, .6), (3.05, .2), (2.9, .2)], flat, '#6e3f2a', sides=120, **wood),
          *[props.tube([put(x, y, z) for z in np.linspace(-2, end, 20)], np.linspace(.34, .22, 20), '#9a6040', **wood) for x in (-1.75, 1.75) for y, end in ((1.05, 3.1), (-4.7, 3.4))])
    for side, m in (('R', -1), ('L', 1)): g.grip(her, side, g.Rod(put(m * 1.75, 1.05, -2), put(m * 1.75, 1.05, 4), .27), put(m * 1.75, 1.05, 1.9), R @ np.array([m * .9, -.2, .1]), wish=(.5, -1, .3))
    near(s, 146, 480, her, x=855, rise=4)
    regards(her, her.at['head'] + (2, -2.4, 9), 0, 5, -4)
    lit(s, (-.5, .6, .6), (1.2, .92, .7), (.75, .45, -.5), (.7, .75, 1.4), air=(.36, .34, .54), seen=True)


@scene('oven/bench')
def carried(s):
    """It was a good bench. It held up. One has it by each end, and it's heavy."""
    first, second = old_men(s, ((-5.4, 0, .6), 68), ((5.4, 0, -.6), -66))
    for who in (first, second): who.spine(bow=34)
    F = turn((0, 1, 0), 6)
    at = (first.at['root'] + second.at['root']) / 2 * (1, 0, 1)
    high = first.at['root'][1] - 1.6
    put = lambda x, y, z: at + F @ (x, y, z) + (0, high - 4.2, 0)
    s.add(*bench(put(0, 0, 0), F, 7.8))
    for who, m in ((first, -1), (second, 1)):                                            # by the seat, and by its back
        near_, far = ('R', 'L') if m < 0 else ('L', 'R')
        rod_in(who, near_, put(m * 3.75, 4.2, 1.3), F[:, 2], .2, (m * .9, -.5, .2), wish=(.4, -1, -.4))
        rod_in(who, far, put(m * 3.8, 6.7, -2.5), (0, 1, 0), .2, (m * .8, .1, .6), wish=(.4, -1, -.4))
    near(s, 82, 500, x=812, rise=6)
    for who, other, aside in ((first, second, -22), (second, first, 22)): regards(who, other, aside)
    by_fire(s, (-.25, .3, .9))


@scene('weather/cleans')
def cleans(s):
    """She cleans the glass, all of it, from left to right. She goes round his cross."""
    tilda = s.person('tilda_wedding', (-1.3, 0, .6), 166, 'neutral')
    tilda.spine(bow=-4, lean=4)
    pane = tilda.at['spine01'][2] - 3.6
    at = np.array([tilda.at['upperarm01.R'][0] + 1.6, tilda.at['upperarm01.R'][1] + 2.4, pane])
    s.add(*rag(at, np.eye(3), .95, soot=0.))
    f = unit((.25, 1, .05))
    g.arm(tilda, 'R', at + (0, 0, .78) - f * .95, f, (0, .1, 1), (1, -.8, .1))
    g.relaxed(tilda, 'R', 1.7, 1)
    rests(tilda, 'L')
    g.look(tilda, 150, -10, 3)
    tilda.looks_up = True
    s.view(at=tilda.at['head'] * (1, 1, 0), scale=118, place=(700, 560), rise=-2)
    lit(s, (-.5, .5, .6), (.85, .78, .95), (.5, .6, -.6), (2., 1.5, 1.2), air=(.46, .42, .6), seen=True)


@scene('signal/quay')
def spark(s):
    """They all see it now: he, for whom the quay went quiet, she, and Mira, who has got hold of her."""
    s.is_from_behind = True
    her = s.heroine((-2.95, 0, .2), 172, 'surprised')
    jonah = s.person('jonah', (.7, 0, -.8), -176, 'surprised')
    mira = s.person('mira', (3.5, 0, .2), -160, 'surprised')
    her.hangs = 0.
    for who, m in ((her, -1), (jonah, 0), (mira, 2)):
        who.looks_up = True
        who.spine(bow=5)
        g.look(who, 188 + m * 5, -8, 3 * m)
    way = unit((-.5, .2, -.9))
    points(her, 'L', her.at['upperarm01.L'] + way * 6.8, way, (-.2, 1, .3), (.7, -1, 0))
    rests(her, 'R')
    rests(jonah, 'L', 'R')
    g.touch(mira, 'L', jonah, 'shoulderblade.R', wish=(.5, -1, -.2))
    rests(mira, 'R')
    near(s, 74, 860, her, jonah, mira, x=850, rise=12)
    lit(s, (.3, .3, .9), (1.1, .74, .46), (-.8, .35, -.5), (1., .9, .9), air=(.3, .28, .48), seen=True)


# ---- in the dark

def by_wrist(who, side, other, its, back, part=.86, radius=.36, **more):
    """A hand closes firmly round somebody's wrist, or farther up the forearm; `back`: where its back looks."""
    a, b = other.at['lowerarm01.' + its], other.at['wrist.' + its]
    at, d = a + (b - a) * part, unit(b - a)
    rods = [g.Rod(at + d * k, at - d * k, radius) for k in (1, -1)]
    best = min(rods, key=lambda rod: -np.dot(np.cross(unit(back), rod.d) * (1 if side == 'R' else -1), unit(at - who.at['upperarm01.' + side])))          # fingers go on from the arm
    return g.grip(who, side, best, at, back, **{'wish': (.6, -1, .1), **more})


@scene('unlit/dark')
def dark(s):
    """Don't run. She has got her by the wrist."""
    tilda = s.person('tilda', (-2.2, 0, -.3), 44, 'sad')
    her = s.heroine((2.2, 0, -.3), -42, 'surprised')
    tilda.spine(bow=12, lean=3)
    her.spine(bow=-4, lean=-4)
    meets(tilda, her)
    meets(her, tilda)
    wrist = (tilda.at['spine02'] + her.at['spine02']) / 2 + (.75, 2.0, 2.3)
    g.arm(her, 'L', wrist, (-.05, 1, .05), (.75, 0, .65), (.1, -1, .1))
    g.relaxed(her, 'L', 1.3, 3, thumb=(4, 8, 8))
    by_wrist(tilda, 'R', her, 'L', (-.5, -.1, 1), .8, .3, loose=1.3)
    rests(tilda, 'L')
    rests(her, 'R')
    near(s, 178, 470)
    lit(s, (-.9, .35, -.5), (.5, .85, 1.9), (.9, .3, -.5), (.7, 1.1, 2.1), air=(.055, .06, .13), lamps=[(wrist + (0, 1.2, 2.4), (.16, .22, .42), 2.6)], seen=True)


WIPED = (.55, -.45, .4, .2), (.42, -.62, .4, .2), (.3, -.8, .4, .16), (-.35, .5, .3, .17), (-.15, .55, .3, .17), (.05, .6, .3, .13), (-.52, -.62, .3, .17), (-.6, -.42, .3, .15)          # a hand went over brow and cheeks


@scene('oven/hole')
def hole(s):
    """They stand in the hole where the window was, arm in arm, and steam."""
    mira = s.person('mira', (-1.75, 0, 0), 12, 'sad')
    her = s.heroine((1.55, 0, -.1), -12, 'sad')
    for who, m in ((mira, 1), (her, -1)):
        who.spine(bow=12, lean=m * 7)
        smudged(who, .85, WIPED)
    g.look(mira, 6, 10, 14)
    g.look(her, -4, 6, -12)
    rests(her, 'L')
    g.touch(her, 'R', mira, 'shoulder.R', fingers=(-.6, -.5, .6), wish=(.6, -.6, -.6), yaw=30)
    behind_back(mira, 'L')
    g.touch(mira, 'R', her, her.v[g.vertex('handback.R')], fingers=(.5, .8, .1), wish=(.6, -1, .3), yaw=30)
    near(s, 168, 470)
    lit(s, (-.45, .4, .75), (.85, .76, .95), (.7, .5, -.6), (2.6, 1.5, .6), air=(.4, .33, .48), seen=True)


# ---- "Nearly home"

def foggy(s): lit(s, (-.3, .5, .8), (1., .84, .84), (.8, .5, -.5), (1., .8, 1.), air=(.46, .42, .6), seen=True)


@scene('quay/laughs')
def laughs(s):
    """It's a terrible little sound."""
    mira = s.person('mira', (-.5, 0, .6), 14, 'sad', lids=.8, mouth=1.3)
    jonah = s.person('jonah', (2.5, 0, -5.), -34, 'surprised')
    mira.spine(bow=32, lean=-4)
    g.look(mira, 10, 16, 8)
    mira.looks_up = True
    F, lips, R = mira.R['head'], mira.v[g.MOUTH], mira.R['root']
    g.arm(mira, 'R', lips + F @ (-1.2, -.5, .6), F @ (1, .42, .1), F @ (-.15, 0, 1), (.8, -1, 0))
    g.relaxed(mira, 'R', .9, -1, thumb=(8, 10, 10))
    g.arm(mira, 'L', mira.at['spine01'] + R @ (.5, -1.2, 1.9), R @ (-1, -.1, .2), R @ (0, .2, 1), (.9, -1, -.2))          # it hurts
    g.relaxed(mira, 'L', 1., 0)
    meets(jonah, mira, -4)
    rests(jonah, 'L', 'R')
    near(s, 160, 660, mira, x=720)
    foggy(s)


@scene('quay/quiet')
def quiet(s):
    """He listens out to sea, with his eyes closed and a hand behind his ear."""
    jonah = s.person('jonah', (.9, 0, 0), -38, 'neutral', lids=1.)
    mira = s.person('mira', (-3.1, 0, -3.4), 30, 'sad')
    jonah.spine(bow=12)
    g.look(jonah, -54, 2, -14)
    jonah.looks_up = True
    meets(mira, jonah)
    H, ear = jonah.R['head'], jonah.v[g.vertex('ear.L')]
    g.arm(jonah, 'L', ear + H @ (.35, -1.25, -.5), H @ (.05, 1, .12), H @ (.35, 0, -1), (1, -.5, -.1))
    jonah.fingers('L', each=[(8, 14, 8), (10, 16, 9), (12, 18, 10), (16, 20, 12)], thumb=(10, 12, 10), spread=g._splay(-1)).bend()
    for who, sides in ((mira, 'LR'), (jonah, 'R')): rests(who, *sides)
    near(s, 165, 540, jonah, x=830)
    foggy(s)


@scene('quay/home')
def home(s):
    """That's what it says, out there. He has shut his eyes, and all three have put their heads together."""
    jonah = s.person('jonah', (.05, -.3, -1.5), 4, 'sad', lids=1., mouth=.5)
    her = s.heroine((2.05, 0, .5), -24, 'sad')
    mira = s.person('mira', (-1.95, 0, .5), 26, 'sad')
    jonah.spine(bow=26)
    her.spine(bow=6, lean=-3)
    mira.spine(bow=6, lean=4)
    g.look(jonah, 6, 14, -6)
    g.look(her, -16, -2, -12)
    g.look(mira, 18, -2, 12)
    for who in (jonah, her, mira): who.looks_up = True
    for who in (jonah, her, mira): rests(who, 'L', 'R')
    near(s, 186, 580, jonah, her, mira, x=842)
    foggy(s)


# ---- the green boat

def aboard(s, long=25.):
    """It comes towards us: who rows, and who has the mugs behind him. Gives both, and places in the boat: forward, up, its right."""
    F = furniture.ahead(-6)
    hull, place = rowboat((0, 0, 0), F, long=long, wide=9.4)
    stem = np.linspace(0, np.pi, 20)
    s.add(*hull, props.lathe(np.c_[np.sin(stem) * .36, np.cos(stem) * .42], (place(long / 2 - .1, 5.45), np.eye(3)), '#e0a468', p.WET, shine=.3))
    elias = s.person('elias_soaked', place(1.5, 0, -1.5), -4, 'happy')
    ansel = s.person('ansel_aboard', place(-5, 0, 1.5), 10, 'shy')
    sits(ansel, 2.6, 106, 96)
    ansel.move = ansel.move + place(-5.2, 3.2, 3.1) - (ansel.at['root'] - (0, .95, 0))
    ansel.bend()
    ansel.spine(bow=8)
    return elias, ansel, place


def coil(at, along, hangs, size=(1.25, 2.5), loops=5, end=None, thick=.13):
    """Rope in loops, as one holds it to throw it: they go through a fist `along` a way, and hang from there. It goes on to its `end`."""
    path, down = [], unit(hangs)
    a = unit(np.asarray(along, float) - np.dot(along, down) * down)
    out = np.cross(a, down)
    for t in np.arange(0, 2 * np.pi * loops - .5, .3):
        k = t / (2 * np.pi) - (loops - 1) / 2
        wide, long = size[0] * (1 + .1 * np.sin(k * 2.3)), size[1] * (1 + .09 * np.cos(k * 3.1))
        low = (1 - np.cos(t)) / 2                                                          # 0 in the fist
        path.append(np.asarray(at) + a * (np.sin(t) * wide * (.55 + .45 * low) + k * .3 * low) + down * 2 * long * low + out * k * thick * (1.1 + 1.5 * low))
    return props.rope(np.array(path + list(end or [])), thick, '#c8a06a', turns=1.4)


@scene('crowd/boat')
def boat(s):
    """You! Lighthouse! Catch! He stands in the bow, with the rope in his fist."""
    F = furniture.ahead(-4)
    hull, place = rowboat((0, 0, 0), F, long=25., wide=9.4)
    stem = np.linspace(0, np.pi, 20)
    s.add(*hull, props.lathe(np.c_[np.sin(stem) * .36, np.cos(stem) * .42], (place(12.4, 5.45), np.eye(3)), '#e0a468', p.WET, shine=.3))
    elias = s.person('elias_soaked', place(3, 0, 0), 14, 'happy', mouth=.9)
    elias.move = elias.move + (0, .9 - g.floor(elias), 0)
    elias.bend()
    elias.spine(bow=4, lean=9, twist=-14)
    R = elias.R['root']
    fist = elias.at['upperarm01.R'] + (-.95, 1.3, 3.5)
    along = unit((1, .1, .1))
    g.grip(elias, 'R', g.Rod(fist + along, fist - along, .24), fist, (-.2, 1, .25), wish=(1, -.9, -.3))
    elias.fingers('R', each=[(50 + 4 * k, 84 + 3 * k, 50) for k in range(4)], thumb=(30, 34, 38, 18), spread=g._splay(0)).bend()
    low = elias.at['upperarm01.L'] + R @ (.75, -3.9, 1.5)
    way = unit((-.95, .3, .15))
    g.grip(elias, 'L', g.Rod(low + way, low - way, .14), low, (.35, .25, 1), wish=(.6, -.6, -1))
    s.add(*coil(fist + (0, .1, .05), along, (-.12, -1, .1), size=(1., 2.1), end=[fist + (1.1, -.3, .1), (fist + low) / 2 + (-.2, -1., .9), low + way * 1.2 + (0, -.1, .1), low + way * .5, low, low - way * .5, low + (.75, -.75, 0), low + (.85, -2.6, .1), low + (.7, -7, .2)]))
    s.view(at=elias.at['head'] * (0, 1, 0), scale=95, place=(850, 430), rise=9)
    regards(elias, s.camera.eye, 0, 2)
    elias.looks_up = True
    in_fog(s)


@scene('crowd/oars')
def two_men(s):
    """There are two men in it. One has both oars, the other both mugs, and he holds them up for her."""
    elias, ansel, place = aboard(s)
    sits(elias, 2.6, 104, 98)
    elias.move = elias.move + place(.2, 3.1, -.9) - (elias.at['root'] - (0, .95, 0))
    elias.bend()
    elias.spine(bow=18)
    ansel.move = ansel.move + (0, 1.1, 0)
    ansel.bend()
    R = ansel.R['root']
    for side, x, y in (('R', -1.7, 2.4), ('L', 1.3, 2.8)): drinks(s, ansel, side, ansel.at['spine01'] + R @ np.array([x, y, 2.6]))
    R = elias.R['root']
    for side, m in (('R', -1), ('L', 1)):
        handle, lock = elias.at['spine01'] + R @ (m * 1.2, -.8, 4.1), place(2.4, 4.3, -m * 4.7)
        way = unit(handle - lock)
        s.add(*oar(handle + way * .5, lock))
        g.grip(elias, side, g.Rod(handle + way, handle - way, .13), handle, R @ (0, .8, .6), wish=(.7, -1.2, -.3))
        g.clear(elias, side, trunk_of(elias), hold=True)
    s.view(at=elias.at['head'] * (0, 1, 0), scale=98, place=(860, 560), rise=9)
    for who in (elias, ansel): regards(who, s.camera.eye, 0, 4)
    in_fog(s)


@scene('crowd/catch')
def catch(s):
    """It hits her like a wet dog. She has it in both fists, and holds on with all she's got."""
    her = s.heroine((.5, 0, 0), -20, 'angry', lids=1., mouth=.8)
    her.hangs = 0.
    her.spine(bow=-16, lean=9)
    g.look(her, -12, -4, 14)
    her.looks_up = True
    her.wind = np.array([.9, .3, -.3])
    R, chest = her.R['root'], her.at['spine02']
    first, second = chest + R @ (-1.5, -.1, 3.6), chest + R @ (.7, -1.2, 2.8)
    way = unit(second - first)
    for side, at in (('R', first), ('L', second)):
        m = 1 if side == 'R' else -1
        g.grip(her, side, g.Rod(at + way * m, at - way * m, .2), at, R @ (0, .5, .85), wish=(.9, -1, -.1) if side == 'R' else (1.2, .1, -.6))
        her.fingers(side, each=[(50 + 4 * k, 74 + 3 * k, 43) for k in range(4)], thumb=(20, 32, 36, 24), spread=g._splay(0)).bend()
    path = [first + (-10, 2.4, 7), first - way * 4 + (0, .1, 1.), first - way * 2, first - way, first, second, second + way * .9, second + way * 1.5 + (.1, -.7, 0), second + way * 1.6 + (.1, -2.4, 0), second + way * 1.2 + (0, -5, .2), second + way * 1.3 + (0, -9, .2)]
    s.add(*props.rope(np.array(path), .19, '#b08a5c', turns=1.1))
    near(s, 150, 390, her, x=930, rise=3)
    in_fog(s)


@scene('oven/asleep')
def asleep(s):
    """Somebody's child has gone to sleep on him. He sits on the floor, holds his arm quite still, and hardly dares to breathe."""
    import crowds
    crowds.folk('mite', 'minnow', 'honey', ('#7a4a2c', 'tousled'), crowds.jumper('#d09a3c', '#4a5272'), age=5)
    costumes.OUTFITS.update(mite=crowds.FOLK['mite'], corvin_late=late)
    corvin = s.person('corvin_late', (0, 0, 0), 6, 'surprised')
    child = s.person('mite', (0, 0, 0), 0, 'neutral', lids=1.)
    smudged(corvin, .7, SMEARS)
    sits(corvin, .6, 104, 116)
    corvin.spine(bow=-5)
    sits(child, None, 96, 84)
    child.rotate('root', (0, 1, 0), -48).bend()
    child.spine(bow=-6, lean=12)
    R = corvin.R['root']
    child.move = child.move + (thigh(corvin, 'L', .42) + thigh(corvin, 'R', .42)) / 2 + R @ (.8, .62, 0) - child.at['root']
    child.bend()
    g.look(child, -22, 10, -26)
    child.looks_up = corvin.looks_up = True
    back = child.at['spine02'] - child.R['root'][:, 2] * .9
    g.arm(corvin, 'L', child.at['root'] + R @ (.9, .5, 1.35), R @ (-1, -.1, .3), R @ (.2, .3, 1), (.9, -1, 0))
    g.relaxed(corvin, 'L', 1., 0)
    g.arm(corvin, 'R', corvin.at['upperarm01.R'] + R @ (-1.05, -1.3, 1.9), R @ (-.2, .9, .3), R @ (-.3, .1, -1), (.9, -1, 0))          # it doesn't know where to go
    corvin.fingers('R', each=[(2, 8, 5), (0, 6, 4), (2, 8, 5), (6, 12, 8)], thumb=(0, 4, 6), spread=g._splay(5)).bend()
    rests(child, 'R')
    Q = child.R['root']
    g.arm(child, 'L', child.at['spine01'] + Q @ (.35, -.35, 1.55), Q @ (-1, -.1, .2), Q @ (0, .5, 1), (.7, -1, 0))
    g.relaxed(child, 'L', 1.5, 0)
    near(s, 146, 430, corvin, x=815, rise=8)
    regards(corvin, s.camera.eye, 12, -8, 4)
    lit(s, (-.6, .2, .8), (1.5, 1.05, .65), (.8, .4, -.5), (.6, .6, 1.1), air=(.32, .27, .38), seen=True)


@scene('quay/candles')
def candles(s):
    """They hold up every candle in the shop. He must see them: Jonah has his over all heads, and she keeps the wind from hers."""
    mira = s.person('mira', (-2.3, 0, .8), 20, 'surprised')
    jonah = s.person('jonah', (.2, 0, -2.2), 8, 'sad')
    her = s.heroine((2.4, 0, .6), 4, 'sad')
    sea = np.array([13., mira.at['head'][1] + 7, 30])
    lamps = []
    for who, side, x, y, z, wish in ((mira, 'R', -.1, 3., 2.3, (.15, -1, .4)), (jonah, 'R', .9, 5.2, .9, (1, .3, .3)), (her, 'L', -.15, -.7, 3.2, (.6, -1, -.1))):
        who.spine(bow=-3)
        regards(who, sea, -6)
        who.looks_up = True
        R = who.R['root']
        at = who.at['upperarm01.' + side] + R @ (x, y, z)
        m = 1 if side == 'L' else -1
        g.grip(who, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .1), at, R @ (.85 * m, 0, .5), wish=wish)
        s.add(*holding.candle(at, np.eye(3)))
        if who is not her: rests(who, 'LR'[side == 'L'])
        lamps.append((at + (0, 1.5, .5), (1.9, 1.1, .5), 2.6))
    flame = at + (0, 1.55, 0)
    R = her.R['root']
    g.arm(her, 'R', flame + R @ (-.95, -1.15, -.35), R @ (.12, 1, .1), R @ (-.85, 0, -.5), (.7, -1, .1))
    her.fingers('R', each=[(14, 16, 10), (16, 18, 11), (18, 20, 12), (22, 22, 14)], thumb=(6, 10, 10), spread=g._splay(-1)).bend()
    near(s, 97, 690, x=860, rise=-4)
    lit(s, (.1, .9, .55), (.42, .42, .7), (-.8, .5, -.5), (.8, .75, 1.2), air=(.3, .29, .5), lamps=lamps, seen=True)


def glimpsed(who, meshes, plate, at, F, middle, way, size=1.1):
    """Somebody's face in steel that has been wiped by hand: dim, and broken by every stroke. `plate` is what lies at `at` with axes `F`, `middle` a place on it, and `way` where the face has its top."""
    mid, H, cell = eyes(who), who.R['head'], .022
    q, tone = [], []
    for m in meshes:
        if m.kind == p.PLAIN and len(m.v) > 5000: continue                             # an outline
        x, n = (m.v - mid) @ H, m.normals @ H
        front = (n[:, 2] > .05) & (x[:, 2] > -1.3) & (np.abs(x[:, 0]) < 1.1) & (x[:, 1] > -1.6)
        q.append(x[front])
        tone.append((np.broadcast_to(np.reshape(m.color, (-1, 3)), m.v.shape) * (.3 + .7 * n[:, 2:]))[front])
    q, tone = np.concatenate(q), np.concatenate(tone)
    n = int(4 / cell)
    i, j = (((q[:, k] + 2) / cell).astype(int).clip(0, n - 1) for k in (0, 1))
    order = np.argsort(q[:, 2])                                                      # what is nearest to the steel is seen
    image, there = np.zeros((n, n, 3)), np.zeros((n, n))
    image[i[order], j[order]], there[i, j] = tone[order], 1
    near_ = gaussian_filter(there, 1.1)
    image = gaussian_filter(image, (1.1, 1.1, 0)) / np.maximum(near_, 1e-3)[..., None]
    there = gaussian_filter(np.clip(near_ * 3, 0, 1), 4)
    image /= np.median(tone, 0).mean()
    up = unit(way)
    x = (((plate.v - at) @ F)[:, :2] - middle) * (1, .58)                             # we see it from low down
    u, v = x @ (-up[1], up[0]) / size, x @ up / size                                 # mirrored, as it is
    look = lambda a: map_coordinates(a, [(u + .03 * np.sin(v * 9) + 2) / cell, (v + 2) / cell], order=1, mode='constant')
    strokes = np.clip(1.05 + .5 * np.sin(x[:, 0] * 1.6 + x[:, 1] * 8 + 1.2 * np.sin(x[:, 0] * 1.7)) + .2 * np.sin(x[:, 0] * 6 + x[:, 1] * 25), .1, 1)
    hair = np.exp(-(np.hypot(u / 1.15, (v - .25) / 1.45) ** 6))                       # or whatever is dark around it
    face_ = np.clip(look(there) * 1.3 - .15, 0, 1)[:, None]
    seen = np.stack([look(image[..., c]) for c in range(3)], 1)
    seen = (seen * .25 + seen.mean(1, keepdims=True) * .75) * (.2, .15, .13) * face_ + p.linear('#3a2a2a') * (1 - face_)          # in the colour of soot, whoever she is
    k = (hair * strokes * .85)[:, None]
    plate.color = plate.color * (1 - k) + k * seen


@scene('oven/scrub')
def scrub(s):
    """Sand first, then vinegar. Then one breathes on it, and thinks of somebody. All three are on their knees, and in the tray there's something like a face: hers."""
    corvin = s.person('corvin_sleeves', (-4.4, 0, -.6), 62, 'shy')
    mira = s.person('mira', (0, 0, -4.9), 2, 'happy')
    her = s.heroine((4.4, 0, -.6), -62, 'happy')
    ground = g.floor(her)
    on_floor(corvin, her, mira)
    at = np.array([0, ground + 3.2, .8])
    F = turn((1, 0, 0), -90)
    tray, on = baking_tray(at, F, (6.6, 5.6), (.2, -.9))
    s.add(*tray, props.box(at - (0, 1.75, 0), np.eye(3), (3.6, 2.9, 2.4), '#8a5c3a', p.WET, soft=.06, grain=20))
    for who in (corvin, mira, her):
        who.spine(bow=26 if who is not mira else 20)
        smudged(who, .7, SMEARS)
        regards(who, at + (0, .2, .6), nod=-34)
    for who, side, x, z in ((corvin, 'L', -1.9, .2), (her, 'R', 1.95, .1), (mira, 'R', -.9, -2.)):          # with what is left of his shirt
        place = at + (x, .1, z)
        s.add(*rag(place, F, .95, seed=int(x * 3 + 9)))
        lies(who, side, place + (0, .56, 0), (place - who.at['upperarm01.' + side]) * (1, 0, 1), wish=(.9, -.5, 0), curl=1.8)
    for who, side, x, z in ((corvin, 'R', -3.2, 1.5), (her, 'L', 3.2, 1.4), (mira, 'L', 1.3, -2.7)):
        place = at + (x, .2, z)
        lies(who, side, place, (place - who.at['upperarm01.' + side]) * (1, 0, 1), wish=(.9, -.5, 0), curl=1.4)
    near(s, 112, 500, rise=31)
    glimpsed(her, face.skin(her, 'face_ivory', 1, 'neutral', (0, 0)), tray[0], at, F, (.1, -.35), (-.3, 1), .98)
    lit(s, (-.6, .5, .6), (1.7, 1.15, .68), (.75, .4, -.5), (.8, .7, 1.1), air=(.4, .33, .44), seen=True)


@scene('unlit/match')
def under_the_table(s):
    """One sees only her hand, and the fourth match."""
    s.is_from_behind = True
    s.view(at=(0, 0, 0), scale=196)
    flame = spot(s, 1130, 1040)
    her = s.heroine((0, 0, 0), 180, 'neutral')
    her.looks_up = True
    her.move = her.move + flame + (3.85, -4.6, .5) - her.at['upperarm01.R']
    her.bend()
    match(s, her, 'R', flame, (-.75, .6, -.25), (.35, .3, .9), (.6, -1, .1))
    rests(her, 'L')
    lit(s, (-.3, .9, .4), (.5, .36, .26), (-.6, .5, -.6), (.5, .4, .6), air=(.2, .16, .22), lamps=[(flame + (0, .4, .5), (3.2, 2., 1.), 2.6)], seen=True)
