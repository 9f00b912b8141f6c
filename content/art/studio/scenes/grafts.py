"""Second pictures of the talks in "The Glass Orchard": what hands have done by then, and what is told."""
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter1d
from human import frame, turn, unit
from scene import scene
from staging import *
from scenes.alibi import weeps
from scenes.glasshouse import brush
from scenes.orchard import glass_apple, turf
from scenes.smoke import glove
from scenes.branches import before, bench, felt, by_day, by_fire, by_moon, chairs, gentle, glass_leaf, hangs_over, in_lap, leaf_in_hair, leans_back, meets, trunk
from scenes.windfalls import folded_letter, page, quill
import gestures as g
import paint as p
import costumes, crowds, figures, furniture, holding, props, stances, tailor, wardrobe, weaves


@scene('splinter/last')
@gentle
def last(s):
    """He has put the key to a door in the wall into her hand, and is closing her fingers over it, one at a time. They have their heads together over it: nobody has ever given her one, and she doesn't know how to hold it."""
    her, him = pair(s, 'her', 'rowan', 4.7, (48, -50), 'shy')
    her.hangs = 0
    her.spine(bow=10, lean=5)
    him.spine(bow=15, lean=-3)
    for who, to, tilt in (her, 38, 10), (him, -38, -12):
        g.look(who, to, 20, tilt)
        who.looks_up, who.gaze = True, (0, -14)
    slender(him, .3, 0)
    slender_heroine(s)
    near(s, 178, 500, rise=10, x=800)
    at = (him.at['spine01'] + her.at['spine01']) / 2 + (0, -.2, 3.)
    up = unit((.1, 1, .1))
    g.grip(her, 'R', g.Rod(at + up, at - up, .1), at, (-.6, 0, .8), (.2, -1, -.1))
    s.add(*holding.key(at + up * .2, frame((1, 0, .2), up), '#f0c25c'))
    fist = (her.at['finger3-2.R'] + her.at['finger3-1.R']) / 2
    closes(him, 'L', g.Body((her, 1 - g.HAND['R'])), fist + (.1, -.35, .1), (-1, -.1, .2), (.1, -.8, .6), (.6, -1, .2))
    out_of_sight(her, 'L')
    out_of_sight(him, 'R')
    by_moon(s, lamps=[(at + (0, .8, .8), (.5, .4, .22), 1.6)])


@scene('splinter/yes')
def yes(s):
    """Yes. We don't ring."""
    her, him = pair(s, 'her', 'rowan', feeling='shy', lids=1.)
    g.faces(him, her, down=10, tilt=10, seen=14, place=g.FOREHEAD, gap=.08)
    g.touch(him, 'R', her, 'back')
    g.touch(him, 'L', her, (-1.25, 3.9, .7), fingers=(-1, .45, -.1), wish=(.8, -.8, .1), press=0, most=(25, 20, 12))
    cups(her, 'R', him, 'L', up=1.5)
    s.add(trunk((0, 0, -6.5), 3.1, -9))
    near(s, 208, 560, turn=4, rise=2)
    by_moon(s)


@costumes.outfit('rowan_then')
def at_twenty(o):
    tailor.trousers(o, '#5a4a3c')
    tailor.shirt(o, '#e6dcc4', open_=.4, weave=weaves.plain(.02, .04), folds=.08)
    tailor.waistcoat(o, '#7c7a48', weave=weaves.tweed(('#a8a468', '#4c4a2c'), amount=.07), button='#d8b060')


@wardrobe.outfit
def of10_girl(o):
    """What she climbed walls in before she stole better things: a dress that has been let out, and patched."""
    wool = weaves.tweed(('#d08a62', '#6a2f2c'), amount=.07)
    dress = tailor.gown(o, '#a4543f', wool, neck=.1, sleeve=1.7, arms=.13, wide=.12, tail=4., flare=.25)
    F = o.on(dress, 'front')
    for x, y, size, tone, turned in ((.62, 2.2, .32, '#5f7f8c', 8), (-.7, -1.4, .42, '#c99a3e', -9), (.8, -2.6, .36, '#6f8a52', 5)): wardrobe.mend(o, F, x, y, size, tone, turned)
    o.add(tailor.collar(dress, top=.25, fall=.6, part=165, color='#efe0c4', lift=(.05, .08), chart=o.on(dress, 'neck'), **weaves.plain(.02, .05)))


@scene('splinter/rain')
@gentle
def rain(s):
    """Seven years ago, in the rain: a girl has climbed the wall for apples, and has fallen on him. One she has in her hand. He kneels there, and holds his hat over her. The hole is on her side."""
    s.worn = 'of10_girl'
    him = s.person('rowan_then', (3.1, 0, -.2), -22, 'happy')
    her = s.heroine((-2.1, 0, .3), 16, 'happy')
    kneels(him, 2.7)
    sits(her, .3, 88, 14)
    him.spine(bow=16, lean=-8, twist=-12)
    her.spine(bow=-4, lean=6, twist=12)
    for who in (him, her): rests(who, 'L', 'R')
    slender(him)
    meets(her, him, -30, most=22)
    meets(him, her, 28, most=22)
    near(s, 118, 600, x=780, rise=4)
    opens(s)
    at = eyes(her) + (.2, 1.75, .1)
    F = turn((0, 0, 1), -7) @ turn((1, 0, 0), 14)
    hat = props.hat(at, F[:, 1], F[:, 2], '#a87a48', '#6a4a34')
    for m in hat: m.v, m._n = at + (m.v - at) * 1.15, None
    s.add(*hat)
    edge, along = at + F @ np.array([.95, .12, 1.]), F @ unit((-.7, 0, .7))
    g.grip(him, 'R', g.Rod(edge + along, edge - along, .1), edge, (.3, 1, .5), (.6, -1, .3))
    apple = before(her, -.5, 3.4, 3.2)
    s.add(*glass_apple(apple, turn((0, 0, 1), -14), .5))
    round_thing(her, 'R', apple, .46, (.6, .75, .2), (-.35, -.5, .8), (.6, -1, -.1))
    leans_back(her, 'L')
    for who in (him, her): shoes(s, who)
    lit(s, (-.5, .7, .5), (.9, .94, 1.08), (.75, .4, -.5), (1.1, 1.3, 1.8), (.5, .53, .7), seen=True)


@scene('splinter/keep')
@gentle
def keep(s):
    """He has closed her hand over the leaves, which look out of it like flowers: his own lies under it like a nest. Both look at them."""
    him = slender(s.person('rowan', (-2.2, 0, 0), 46, 'shy'), .3, 0)
    her = slender_heroine(s, (2., 0, .1), -40, 'shy')
    her.hangs = 1
    him.spine(bow=12, lean=4)
    her.spine(bow=10, lean=-4)
    for who in (him, her): rests(who, 'L', 'R')
    tucks(her, 'R')
    tucks(him, 'L')
    at, up = (him.at['spine01'] + her.at['spine01']) / 2 + (-.6, -.25, 3.2), unit((-.1, 1, .1))
    g.grip(her, 'L', g.Rod(at + up, at - up, .1), at, (.6, 0, .8), (.2, -1, -.1))
    fist = (her.at['finger3-2.L'] + her.at['finger3-1.L']) / 2
    closes(him, 'R', g.Body((her, 1 - g.HAND['L'])), fist + (-.1, -.35, .1), (1, -.1, .2), (-.1, -.8, .6), (.6, -1, .2))
    leaf = at + up * .8
    for who, to, nod, tilt in ((him, 38, 12, 7), (her, -30, 9, -9)):
        g.look(who, to, nod, tilt)
        who.looks_up, who.gaze = True, (np.sign(to) * 9, -11)
    near(s, 190, 480, x=800, rise=6)
    for lean, back, deep, light in (-24, -.07, '#1448c8', '#9cc4ff'), (19, .05, '#0c8038', '#a4f0a0'):          # the blue one and the green one
        way = turn((0, 0, 1), lean) @ up
        flat = unit(np.cross(way, (-.2, 0, 1)))
        s.add(*glass_leaf(leaf + way * .1 + (0, 0, back), np.stack([flat, way, np.cross(flat, way)], 1), .4, deep, light), props.tube([at, leaf + way * .1 + (0, 0, back)], .03, light, p.PLAIN))
    by_moon(s, lamps=[(leaf + (0, .1, .6), (.2, .44, .4), 1.6)])


def scarred(s, her, side, out, thick=.022):
    """A white line on her thumb, where that looks `out`."""
    skin = her.v[g._SKIN[g.FINGER[side][0][g._SKIN] > .5]]
    joint, tip = her.at['finger1-2.' + side], g.tip(her, side, 1)
    ends = [skin[np.linalg.norm(skin - joint - (tip - joint) * k - out * .25, axis=1).argmin()] for k in (-.1, .4)]
    t, across = np.linspace(0, 1, 12)[:, None], unit(np.cross(ends[1] - ends[0], out))
    s.add(props.tube(ends[0] * (1 - t) + ends[1] * t + out * .006 + across * .05 * np.sin(np.pi * t), thick * (.25 + .75 * np.sin(np.pi * t[:, 0]) ** .7), '#ffe6d6'))


@scene('scar/palm')
@felt('sable', angry=dict(eyebrows_down=.95, slant=.09, eye_opened_up=.4, nose_compression=.5, mouth_compression=.35, mouth_depression=.45, mouth_corner_puller=-.35, gaze=(0, 0)))
def palm(s):
    """She has turned her hand over, so that the thumb is in the light."""
    her, sable = chairs(s, 'sad', 'surprised', 5.9, 29)
    her.spine(bow=15, twist=14)
    sable.spine(bow=9, twist=-12)
    meets(her, sable, -18)
    meets(sable, her, 18)
    sable.wind = sable.R['root'] @ (.5, 0, -1.6)
    g.arm(her, 'L', np.array([-1.1, sable.at['upperleg01.R'][1] + 3., 3.6]), (1, .12, .1), (.05, -1, -.3), (.6, -1, 0))
    g.relaxed(her, 'L', .7, 3, thumb=(-10, 2, 4))
    scarred(s, her, 'L', unit((0, .8, .6)))
    in_lap(her, 'R')
    folds_hands(sable)
    near(s, 145, 460, rise=6, x=800)
    by_fire(s)


@scene('scar/laugh')
@felt('sable', happy=dict(eyebrows_inner_up=.5, eyebrows_up=.5, eyebrows_down=0, slant=0, squint=.07, eye_closure=.78, cheeks=.2, gaze=(0, 0)))
def laugh(s):
    """Her only one, and it's rusty: it gets away from her, lifts her shoulders and shuts her eyes, and her hand is on its way to her mouth."""
    sable = s.person('sable_near', (0, 0, 0), -22, 'happy', mouth=1.)
    sable.spine(bow=-7, lean=9, twist=6)
    for side in 'LR': sable.shoulder(side, up=24)
    g.look(sable, -24, 1, 15)
    sable.looks_up = True
    sable.wind = sable.R['root'] @ (.4, 0, -1.2)
    near(s, 190, 600, rise=2, x=835)
    opens(s)
    F = sable.R['head']
    g.arm(sable, 'R', sable.v[g.MOUTH] + F @ np.array([-1.05, -1.5, .75]), F @ unit((.42, .9, -.1)), F @ unit((-.6, -.1, .75)), (.5, -1, .1))
    g.relaxed(sable, 'R', 1.1, 3, thumb=(4, 8, 10))
    g.lay(sable, 'L', 'belly', sable.R['root'] @ (-1, .15, 0), wish=(.8, -1, -.1))
    by_fire(s)


def earth(at, radius):
    """A heap of it, with crumbs round it."""
    def soil(x, t):
        x = x.copy()
        a, b = x[..., 0] / radius, x[..., 2] / radius
        x[..., 1] += .05 * np.sin(9 * a + 2 * np.sin(7 * b)) * np.sin(11 * b + 3 * a) + .03 * np.sin(23 * a + 2) * np.sin(21 * b + 4 * a)
        return x
    r, rng = np.linspace(.004, 1, 60), np.random.default_rng(2)
    heap = props.lathe(np.c_[r * radius, .3 * (1 - r ** 2) + .02], (at, np.eye(3)), '#6a4630', sides=160, shape=soil, grain=40)
    def crumb(k):
        a, far, size = rng.uniform(0, 6.28), radius * rng.uniform(.3, 1.12), rng.uniform(.025, .06)
        q = at + (far * np.cos(a), .3 * max(1 - (far / radius) ** 2, 0) + .04, far * np.sin(a))
        return props.tube([q - (size, 0, 0), q - (size * .6, 0, 0), q + (size * .6, 0, 0), q + (size, 0, 0)], np.array([.2, 1, .9, .2]) * size, ('#5a3a28', '#7a5438')[k % 2], sides=7)
    return [heap, *map(crumb, range(70))]


@scene('scar/drawer')
def drawer(s):
    """She has it open before her eyes are used to the light: a saucer with earth in it, a row of pens, and his letter."""
    her = slender_heroine(s, (0, 0, 6.7), 180, 'surprised')
    her.spine(bow=14)
    low, wood = 1., dict(kind=p.WET, shine=.2, gloss=16, grain=16)
    F = np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)                       # right, up on a page, and to who reads
    s.add(props.box((0, low - .1, -.2), np.eye(3), (4.2, .2, 5.6), '#a87448', soft=.02, **wood),
          *(props.box((2.02 * m, low + .1, -.2), np.eye(3), (.28, .9, 5.6), '#8a5636', soft=.05, **wood) for m in (-1, 1)),
          props.box((0, low - .25, 2.45), np.eye(3), (4.7, 1.4, .36), '#7a4630', soft=.08, **wood),
          props.box((0, low + 1.6, -5.), np.eye(3), (20, .5, 5.), '#8a4e34', soft=.1, **wood), props.box((0, low + .2, -3.2), np.eye(3), (20, 2., .6), '#3a2220', soft=.05))
    dish = np.array([-1.02, low, -1.1])
    s.add(props.lathe([(.01, .02), (.42, .02), (.8, .17), (.82, .14), (.44, -.02), (.01, -.02)], (dish, np.eye(3)), '#f0e8da', p.WET, shine=.5), *earth(dish + (0, .05, 0), .64))
    for k in range(5): s.add(*quill(np.array([.42 + .29 * k, low + .08, -.35 - .08 * (k % 2)]), (.04 * (k - 2), .0, -1)))
    at, G, size = np.array([-.42, low + .06, .8]), F @ turn((0, 0, 1), 8), (1.95, 2.4)
    s.add(*holding.leaf(at, G, size, holding.picture(size, page, '#f6ecd6'), .03))
    lies(her, 'R', at + (1.05, .3, .35), (-.5, -.3, -1), (0, 1, -.3), curl=1.1)
    s.view(at=(0, low, 0), scale=250, place=(810, 760), rise=70)
    lit(s, (-.5, .8, .4), (1.5, 1.05, .62), (.7, .3, -.6), (.6, .7, 1.3), air=(.32, .27, .42), seen=True)


# ---- When the apple is eaten

@scene('valley/him')
def him_(s):
    """That's him. He listens with his whole face, and the tears run; behind him she has shut her eyes. The light comes out of the apple."""
    him = s.person('rowan', (-.7, 0, 1.), 20, 'sad', mouth=.25)
    sable = s.person('sable', (2.3, 0, -2.5), -22, 'sad', lids=1.)
    him.looks_up = sable.looks_up = True
    him.spine(bow=8, lean=-2)
    sable.spine(bow=10)
    for side in 'LR': him.shoulder(side, up=10)
    g.look(him, 24, 1, -8)
    him.gaze = (2, 12)
    g.look(sable, -10, 16, 8)
    near(s, 190, 500, him, x=665)
    for who in s.folk: rests(who, 'L', 'R')
    weeps(s, him, long=.6, drop=.022)
    by_day(s, lamps=[(spot(s, 1120, 1250, 3.), (.8, 1.1, .7), 4.)])


@scene('valley/core')
def core(s):
    """It's quite dull. It lies in her hand, and she has cut her lip."""
    her = s.heroine((.5, 0, 0), -12, 'sad')
    her.hangs = 0
    her.spine(bow=10)
    g.look(her, -16, 14, -5)
    near(s, 200, 500, x=850, rise=9)
    R, H = her.R['root'], her.R['head']
    at = before(her, -.75, 4.1, 3.9)
    thing = eaten(at, turn((0, 0, 1), -9) @ turn((1, 0, 0), 8), .92)
    s.add(*thing)
    closes(her, 'R', g.Solid(thing[0]), at - (0, .62, 0) + R @ (.14, 0, .1), R @ (.8, .12, .55), R @ (0, -1, .1), (.7, -1, -.1))
    g.relaxed(her, 'R', 1.7, 1, thumb=(12, 10, 10))
    lip = her.v[g.MOUTH] + H @ np.array([.13, -.07, .02])
    s.add(props.tube([lip + H @ np.array([-.03, .035, -.02]), lip, lip + H @ np.array([.02, -.09, .01])], [.012, .026, .02], '#c0182c', p.WET, shine=.8))
    rests(her, 'L')
    by_day(s)


def eaten(at, F, size):
    """What is left of an apple of glass."""
    outline = make_interp_spline(range(11), [(.02, -.62), (.3, -.68), (.46, -.56), (.4, -.4), (.2, -.2), (.15, 0), (.21, .22), (.43, .42), (.48, .58), (.3, .68), (.02, .58)])(np.linspace(0, 10, 70))
    bitten = lambda x, a: x * np.where([True, False, True], (1 + .14 * np.sin(3 * a + 4 * x[..., 1]) + .07 * np.sin(7 * a))[..., None], 1)
    skin = np.clip((np.abs(outline[:, 1:] + .02) - .42) / .08, 0, 1)                     # there is some left at both ends
    dim = (p.linear('#d4dcc8') * (1 - skin) + p.linear('#4a9486') * skin) * (.7 + .8 * np.clip(outline[:, :1], 0, .4))
    out = [props.lathe(outline * size, (at, F), np.repeat(dim, 64, 0), p.WET, shape=bitten, shine=.6, gloss=50)]
    pips = [props.lathe([(.001, .12), (.045, .04), (.055, -.05), (.001, -.11)], (at + F @ np.array([np.sin(a) * .17, y, np.cos(a) * .17]) * size, F @ turn((0, 0, 1), 20 * (a > 0))), '#3a2a24', p.WET, sides=16, shine=.5) for a, y in ((.3, .06), (2.6, -.07))]
    return out + pips + [props.tube([at + F @ np.array(q) * size for q in ((0, .5, 0), (.03, .8, 0), (.14, 1., 0))], .035, '#7a6a50', p.WET)]


# ---- People of the valley

def near_by(name):
    """Somebody of `crowds.py` is seen from near."""
    costumes.OUTFITS[name] = lambda o: (setattr(o.human, 'kneels', None), crowds.FOLK[name](o))


def folk(name, *more, **body):
    """Somebody who is only seen so."""
    crowds.folk(name, *more, **body)
    near_by(name)


for _one, _like, _skin, _more in (('assessor', 'emil', 'ivory', {}), ('recorder', 'ottoline', 'honey', dict(weight=.8)), ('justice', 'idris', 'umber', dict(age=60)), ('bencher', 'purser', 'ivory', dict(weight=.9)), ('clement', 'lisle', 'ivory', {})):
    folk(_one, _like, _skin, ('#e8e4e2', 'wig'), crowds.robe, **_more)
@costumes.outfit('clement')
def short_sleeved(o):
    """A judge's robe, whose hands one sees."""
    t = crowds.t
    c = o.wear(t.coat(None, .2, .17, 1.5, 6.4, color='#3c3450', flare=.12, **crowds.FEW))
    for m in (-1, 1): o.add(t.patch(o.on(c, 'front'), [(m * .03, 4., 'c'), (m * .26, 4., 'c'), (m * .36, 3., 'c'), (m * .06, 3., 'c')], lift=.08, color='#f6f2f4', cell=.06))
    crowds.collar(o, c, '#f6f2f4', .35)


folk('woodcutter', 'idris', 'brown', ('#241a18', 'short'), crowds.sleeves('#b86a50', '#4a4a38'), None, .1)
folk('splitter', 'tomas', 'honey', ('#7a5638', 'tousled'), crowds.sleeves('#cdbb9c', '#6a5a40'), None, .2, weight=.7)
for _one in ('pottle', 'missus'): near_by(_one)


@costumes.outfit('missus_green')
def green(o):
    """A strong sort of green."""
    t, w = crowds.t, crowds.w
    t.gown(o, '#8a5a66', w.flowers('#8a5a66', '#e8c8cc', '#d8a050', .6), neck=.1, sleeve=1.95, tail=5., flare=.3, **crowds.FEW)
    keep = lambda q: t.all_of(-.02 - q.neck, np.where(q.arm > .1, .75 - q.arm, 1), np.where(q.arm > 0, 1, q.py - np.where(q.front > 0, np.minimum(1.1 + 1.5 * np.abs(q.px), 2.5), .3 + 1.1 * np.abs(q.px))))
    shawl = o.wear(t.Cut(keep, lambda q: .2 + .06 * (q.arm > 0), lambda q: t.smooth(-.3, -.05, q.neck) * .6, color='#3f9a5e', stiff=.15, thickness=.1, **{**crowds.FEW, **w.knit(.13)}))
    return shawl


folk('pedlar', 'purser', 'honey', ('#5a4034', 'short'), costumes.pedlar, None, .1, age=50, weight=.6)
folk('postman', 'tomas', 'honey', ('#5a4034', 'short'), crowds.suit('#35588c', tie='#8a3a44', below='#2c3c62'), crowds.cap('#2f4a7a', .07, 1.5))


def wearing(s, who, at, lean=0., aside=0., felt='#4a3a34', band='#a8453a'):
    """A hat on somebody's head, pushed back or lifted off it."""
    H = who.R['head'] @ turn((1, 0, 0), lean) @ turn((0, 0, 1), aside)
    s.add(*props.hat(who.v[g.vertex('crown')] + who.R['head'] @ np.array(at, float), H[:, 1], H[:, 2], felt, band))
    return H


def tray(s, who):
    """His wares hang before him."""
    R = who.R['root']
    at = before(who, 0, 1.9, 3.)
    s.add(props.box(at, R, (3.8, .75, 1.9), '#b8784a', p.WET, soft=.05, shine=.2, grain=18), props.box(at + (0, .38, 0), R, (3.5, .05, 1.6), '#4a2c24'))
    for m in (-1, 1): s.add(props.tube([at + R @ np.array([1.8 * m, .3, -.2]), who.at['upperarm01.' + 'RL'[m > 0]] + R @ np.array([-.75 * m, -.4, 1.1]), who.at['upperarm01.' + 'RL'[m > 0]] + R @ np.array([-.95 * m, .55, .5])], .09, '#6a3c2c'))
    for k, (x, z, lean) in enumerate(((-1.35, .1, -14), (-.7, -.15, 6), (-.05, .2, -8), (.6, -.1, 10), (1.25, .1, 16))): s.add(*shaving(at + R @ np.array([x, 1., z]), R @ turn((0, 0, 1), lean)[:, 1], ('#7a3a2c', '#2f5a7a', '#c8963c', '#4a7a4c')[k % 4]))


def shaving(at, up, color='#7a3a2c'):
    """A brush for shaving, of the finest badger."""
    out = brush(at, up)
    out[0].color = np.tile(p.linear(color), (len(out[0].v), 1))
    hair = p.Mesh(np.concatenate([m.v for m in out[1:]]), np.concatenate([m.f + k for m, k in zip(out[1:], np.cumsum([0] + [len(m.v) for m in out[1:-1]]))]), np.concatenate([m.color for m in out[1:]]), p.CLOTH, 'props')
    return [out[0], hair]


def sweats(s, who):
    """It stands on his forehead."""
    H = who.R['head']
    for x, y, r in ((-.35, 7.85, .045), (.1, 7.95, .05), (.42, 7.75, .04), (-.6, 7.45, .05), (.62, 7.3, .045), (-.1, 7.7, .035)):
        at = who.v[g.vertex((x, y))] + H @ np.array([0, 0, .03])
        s.add(props.lathe([(.001, r * 1.3), (r * .6, r * .5), (r, -r * .3), (r * .7, -r), (.001, -r * 1.2)], (at, H), '#e8f6ff', p.WET, sides=16, shine=1.2, gloss=80))


@scene('orchard/badger')
def badger(s):
    """It's been near one, says the pedlar, and he has begun to sweat."""
    him = sleeved(s.person('pedlar', (-2.1, 0, .6), 26, 'happy', mouth=.5))
    rowan = s.person('rowan', (1.2, 0, -3.), -22, 'surprised')
    her = s.heroine((3.1, 0, .4), -46, 'happy')
    her.hangs = 1
    him.spine(bow=6, lean=3)
    rowan.spine(bow=10)
    her.spine(bow=6, lean=-3)
    near(s, 142, 480, him, her, turn=3, rise=5, x=832)
    meets(him, her, -58, most=24)
    meets(rowan, him, 14)
    meets(her, him, 26)
    opens(s)
    wearing(s, him, (0, -.35, -.25), -14)
    sweats(s, him)
    tray(s, him)
    at, up = before(him, .15, 4.4, 3.2), unit((.42, 1, .1))
    s.add(*shaving(at + up * .35, up))
    g.grip(him, 'R', g.Rod(at + up, at - up, .17), at - up * .05, (-.3, 0, 1), wish=(.15, -1, -.1))
    lies(him, 'L', before(him, 1.95, 1.9, 3.2), him.R['root'] @ (-.2, 0, 1), him.R['root'] @ (1, .2, .1), (.6, -1, -.1), 1.5)
    rests(rowan, 'L', 'R')
    rests(her, 'L', 'R')
    by_day(s)


def sleeved(human, far=1.2):
    """Elbows that are bent far stay in their sleeves: one doesn't need their skin, nor that `far` from them."""
    seated, arms = human.seated, g.h.finer(g.ARM['L'] + g.ARM['R'] - g.HAND['L'] - g.HAND['R'], g.h.SKIN, 2)[0]
    def hidden(meshes):
        find = figures.where(human)
        for m in seated(meshes):
            if m.layer.split('/')[-1] in ('body', 'joint'):
                elbow = np.min([np.linalg.norm(m.v - human.at['lowerarm01.' + side], axis=1) for side in 'LR'], 0)
                m = wardrobe.some(m, ~((arms[find(m)[0]] > .9) & (elbow < far))[m.f].all(1), m.layer)
            yield m
    human.seated = lambda meshes: list(hidden(meshes))
    return human


def combs(at, F, long=2.1):
    """A comb of horn, with its back up: `at` is the middle of that."""
    out, horn = [], dict(kind=p.WET, shine=.5, gloss=24)
    x = np.linspace(-1, 1, 40)
    out.append(props.tube([at + F @ np.array([k * long / 2, .07 * (1 - k * k), 0]) for k in x], .1 + .03 * (1 - x ** 2), '#c98a3c', **horn))
    for k in np.linspace(-.96, .96, 30): out.append(props.tube([at + F @ np.array([k * long / 2, y, 0]) for y in (0, -.3, -.58 + .06 * k * k)], [.034, .03, .012] if abs(k) < .9 else [.05, .05, .03], '#dca552', sides=7, **horn))
    return out


@scene('orchard/comb')
def for_the_distress(s):
    """The pedlar begs her pardon, with a small face, and holds out a comb to her. Rowan has begun to enjoy it."""
    widow(s, True)


@scene('orchard/widow')
def widow(s, gives=False):
    """Don't I know you? Weren't you the widow, over in Dunmere? He tips up his hat, to see her better; she has a hand on her heart."""
    him = sleeved(s.person('pedlar', (-2.55, 0, .8), 46, 'shy' if gives else 'angry', mouth=0 if gives else .4), 1.2 if gives else 2.6)
    rowan = slender(s.person('rowan', (.75, 0, -3.6), 6, 'happy' if gives else 'surprised'))
    her = s.heroine((3.05, 0, .3), -50, 'shy' if gives else 'surprised')
    her.hangs = 1
    him.spine(bow=14)
    rowan.spine(bow=2)
    her.spine(bow=-9)
    near(s, 124, 490, him, her, turn=3, rise=4, x=818)
    meets(him, her, -40, most=24)
    meets(rowan, her, 12)
    meets(her, him, 28)
    opens(s)
    tray(s, him)
    at, back = ((0, -.33, .14), -2) if gives else ((0, -.22, -.12), -20)
    H, brim, seated = wearing(s, him, at, back, 4), him.v[g.vertex('crown')] + him.R['head'] @ at, him.seated
    def under(meshes):
        for m in seated(meshes):
            if m.layer.split('/')[-1] == 'hair':                                       # none stands up through the brim
                q = (m.v - brim) @ H
                q[:, 1] = np.minimum(q[:, 1], -.03 - .12 * np.clip(np.hypot(q[:, 0], q[:, 2]) - .9, 0, 1))
                m.v = q @ H.T + brim
            yield m
    him.seated = lambda meshes: list(under(meshes))
    lies(him, 'L', before(him, 1.95, 1.9, 3.2), him.R['root'] @ (-.2, 0, 1), him.R['root'] @ (1, .2, .1), (.6, -1, -.1), 1.5)
    if gives:
        F = turn((0, 0, 1), 14) @ turn((0, 1, 0), -12)
        palm = spot(s, 905, 800, 2.6) + (.4, .95, .2)
        s.add(*combs(palm, F, 1.9))
        f = unit((1, .3, .1))
        for _ in range(4):                                                            # with a straight wrist
            holds(him, 'R', palm - F[:, 0] * .8, f, (-.2, .5, .85), (.5, -1, .1))
            f = unit(f + unit(him.at['wrist.R'] - him.at['lowerarm01.R']) * .7)
        only_two(him, 'R')
    else:
        holds(him, 'R', brim + H @ np.array([-1.4, .02, .45]), H @ unit((.55, .75, .1)), H @ unit((-.75, .3, .5)), (1, -.15, -.2))
    at = before(rowan, .1, 4.7, 2.6)
    s.add(*shaving(at + (0, .3, 0), unit((-.1, 1, .1))))
    g.grip(rowan, 'L', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .17), at - (0, .1, 0), (.4, 0, 1), wish=(.05, -1, .2))
    tucks(rowan, 'R')
    rests(her, 'R')
    stances.act(her, 'L', ('breast', dict(spread=-1)))
    by_day(s)


@scene('orchard/comes')
@felt('sable', neutral=dict(eyebrows_down=.5, eyebrows_up=0, eyebrows_inner_up=-.14, slant=.06, eye_closure=.34, squint=.02, mouth_corner_puller=.12, crook=.5, mouth_compression=.2, gaze=(0, 0)))
def comes(s):
    """She comes through the gate in red, with her hands folded, and has seen you long ago."""
    sable = slender(s.person('sable_gloved', (0, 0, 0), -16, 'neutral'))
    sable.spine(bow=3, lean=-2, twist=6)
    g.look(sable, -4, 9, -4)
    sable.looks_up = True
    sable.gaze = (2, 9)
    stances.act(sable, 'R', ('joined', dict(at=(0, -2.3, 2.3))))
    thumb(sable, 'R', 15, 25, 20, 42)
    near(s, 172, 480, rise=-3)
    def tidy(m):
        """Without the hairs that stand up on her left shoulder."""
        if not m.layer.split('/')[-1].startswith('hair'): return m
        x, y = (s.camera.project(m.v)[:, :2].T - np.array([[810], [480]])) / 172 * 228 + np.array([[810], [520]])
        stray = (y > 860) & (y < 1200) & (x > np.interp(y, (870, 1020, 1058, 1170, 1200), (1097, 1103, 1109, 1149, 1159)))
        return wardrobe.some(m, ~stray[m.f].any(1), m.layer)
    sable.seated = lambda meshes: [tidy(m) for m in meshes]
    lit(s, (.75, .35, .3), (.95, .72, .78), (-.8, .4, -.5), (2.4, 1.5, 1.2), (.24, .21, .37), seen=True)


def slab(outline, thick, place, color, kind=p.METAL, **k):
    """A flat thing; `place`: its middle and its axes."""
    q = np.array(outline, float)
    n, (at, F) = len(q), place
    v = np.concatenate([np.c_[q, np.full(n, z)] for z in (thick / 2, -thick / 2)] + [[(*q.mean(0), thick / 2), (*q.mean(0), -thick / 2)]])
    i, j = np.arange(n), (np.arange(n) + 1) % n
    f = np.concatenate([np.c_[i, j, i * 0 + 2 * n], np.c_[j + n, i + n, i * 0 + 2 * n + 1], np.c_[i, i + n, j + n], np.c_[i, j + n, j]])
    v = v[f].reshape(-1, 3)                                                  # its edges are sharp
    return props.outward(p.Mesh(v @ np.asarray(F).T + at, np.arange(len(v)).reshape(-1, 3), color, kind, 'props', **k), at)


def axe(hand, up, edge, long=6.2, below=2.):
    """A woodman's: its handle goes through a place, and its edge looks that way."""
    F = frame(up, edge)[:, [2, 0, 1]] if 0 else np.stack([unit(edge - (edge @ unit(up)) * unit(up)), unit(up), np.cross(unit(edge - (edge @ unit(up)) * unit(up)), unit(up))], 1)
    head = hand + F[:, 1] * (long - below)
    t = np.linspace(0, 1, 12)[:, None]
    blade = [(-.35, .42), (.2, .42), (.75, .6), (1.25, .95), (1.36, .3), (1.34, -.35), (1.2, -.95), (.75, -.5), (.2, -.3), (-.35, -.3)]
    return [props.tube(hand - F[:, 1] * below + F[:, 1] * long * 1.06 * t + F[:, 0] * .12 * np.sin(t * 5), .15, '#c8965a', p.WET, shine=.2), slab(blade, .2, (head, F), '#aab4c6', shine=.8)]


def cart(at, F):
    """With a blade on it, as long as two men, that is wrapped up so that it won't get chipped."""
    put, wood = lambda x, y, z=0.: at + F @ np.array([x, y, z], float), dict(kind=p.WET, shine=.15, gloss=14, grain=20)
    out = [props.box(put(0, 3.5), F, (9.4, .4, 4.2), '#8a6244', soft=.05, **wood)]
    for z in (-2.1, 2.1): out.append(props.box(put(0, 4.1, z), F, (9.6, .9, .2), '#a5754c', soft=.05, **wood))
    a = np.linspace(0, 2 * np.pi, 70)
    for z in (-2.6, 2.6):
        out.append(props.tube([put(-1.2 + 2.4 * np.cos(k), 2.5 + 2.4 * np.sin(k), z) for k in a], .2, '#6a4634', **wood))
        out += [props.tube([put(-1.2, 2.5, z), put(-1.2 + 2.4 * np.cos(k), 2.5 + 2.4 * np.sin(k), z)], .11, '#8a6244', **wood) for k in np.arange(0, 6.2, np.pi / 5)]
    x, b = np.meshgrid(np.linspace(-6.6, 6.4, 200), np.linspace(0, 2 * np.pi, 60, endpoint=False), indexing='ij')
    end = np.sqrt(np.clip(1 - (np.abs(x) / 6.75) ** 8, .004, 1))
    tied = sum(np.exp(-((x - k) / .22) ** 2) for k in (-4.4, -1.5, 1.4, 4.2))
    r = end * (1 + .07 * np.sin(7 * b + 1.5 * x) + .05 * np.sin(3.1 * x + 4 * b)) * (1 - .22 * tied)
    v = np.stack([x, 5.15 + .85 * r * np.sin(b) + .05 * np.sin(x), 1.45 * r * np.cos(b)], -1).reshape(-1, 3) @ F.T + at
    sack = props.outward(p.Mesh(v, props.grid(200, 60), '#c8b088', p.CLOTH, 'props', grain=12, sheen=.15), np.repeat(put(0, 5.15) + np.linspace(-6.6, 6.4, 200)[:, None] * F[:, 0], 60, 0))
    out.append(sack)
    for k in (-4.4, -1.5, 1.4, 4.2): out += props.rope([put(k + .05 * np.sin(c), 5.15 + .74 * np.sin(c), 1.22 * np.cos(c)) for c in a], .1, '#7a5a3a')
    return out


@scene('orchard/twelve')
def twelve(s):
    """They have come on Wednesday, with their axes on their shoulders, and on a cart lies something long, under sacking."""
    one = slender(s.person('foreman', (-2.35, 0, .6), 50), .2, 0)
    two = slender(s.person('woodcutter', (2.75, 0, -1.2), -40), .2, 0)
    ground = g.floor(one)
    for who in s.folk: who.looks_up = True
    one.spine(bow=9, lean=2, twist=-6)
    two.spine(bow=7, lean=-2, twist=5)
    g.look(one, 36, 9, 3)
    g.look(two, -26, 12, -4)
    s.view(at=(0, 5.6, 0), scale=103, place=(818, 665), rise=9)
    for who, side in ((one, 'R'), (two, 'L')):
        m, R, joint = 1 if side == 'L' else -1, who.R['root'], who.at['upperarm01.' + side]
        top = joint + R @ np.array([-.25 * m, 1.35, .3])                                     # it lies there
        hand = joint + R @ np.array([-.5 * m, -2.3, 2.1])
        up = unit(top - hand)
        s.add(*axe(hand, up, R @ np.array([0, -.6, -1]), 7., 1.3))
        g.grip(who, side, g.Rod(hand + up, hand - up, .16), hand, R @ (.75 * m, -.35, .6), wish=(.6, -1, -.2))
        rests(who, 'RL'[side == 'R'])
    s.add(*cart(np.array([.2, ground + 4.3, 4.4]), turn((0, 1, 0), 7)))
    lit(s, (-.5, .6, .6), (1., .8, .66), (.6, .45, -.6), (2.2, 1.4, .9), (.46, .42, .56), seen=True)


@scene('orchard/toe')
def toe(s):
    """She gives the small pear tree a kick, not a hard one: from near the ground, only her feet."""
    her = s.heroine((0, 0, 0), 66, 'angry')
    her.hangs = 1
    R = her.R['root']
    g.leg(her, 'R', her.at['upperleg01.R'] + R @ np.array([-.1, -6.3, 3.7]), R @ (-.1, .4, 1), R @ (-.1, .12, 1), R @ (0, 1, -.12))
    for side, m in (('L', 1), ('R', -1)): g.arm(her, side, her.at['upperarm01.' + side] + R @ np.array([1.5 * m, 1, 1]), R @ (0, 1, .3), R @ (0, 0, -1), (.5, -1, 0))          # out of the picture
    s.view(at=her.at['foot.R'], scale=215, place=(690, 960), rise=8)
    by_day(s)


# ---- Before the judges

def cushion(s, who, high=1.7, forth=2.2, color='#b8404e'):
    """Before somebody's belly, in both arms."""
    R = who.R['root']
    at = before(who, 0, high, forth)
    s.add(props.box(at, R, (3., 2.1, 1.), color, soft=.45, sheen=.4), *(props.lathe([(.001, .16), (.12, .1), (.14, -.05), (.05, -.14), (.2, -.5), (.001, -.5)], (at + R @ np.array([1.42 * m, .92 * n, 0]), np.eye(3)), '#e3b04b') for m in (-1, 1) for n in (-1, 1)))
    for side, m in (('L', 1), ('R', -1)):
        g.arm(who, side, at + R @ np.array([1.75 * m, -.35 + .3 * m, .55]), R @ (-.9 * m, .1, .25), R @ (.3 * m, 0, 1), (.9, -1, -.1))
        g.relaxed(who, side, 1.4, -1)


@scene('splinter/court')
def court(s):
    """Who was going to lie? There are three of them before the judges."""
    her = s.heroine((-.1, 0, 1.2), 176, 'surprised')
    him = s.person('rowan', (-3.3, 0, .6), 164, 'neutral')
    sable = s.person('sable', (3.3, 0, .6), 196, 'neutral')
    s.is_from_behind = True
    for who, way in ((her, 188), (him, 138), (sable, 228)):
        who.looks_up = True
        g.look(who, way, 2, 0)
        rests(who, 'L', 'R')
    s.view(at=(0, 6.9, 0), scale=118, place=(810, 860), rise=15)
    old = s.person('assessor', (-5.6, 0, -11.), 14, 'neutral'), s.person('justice', (-1.6, 0, -12.), 8, 'angry'), s.person('recorder', (2., 0, -12.), -6, 'surprised', mouth=.7), s.person('bencher', (6., 0, -11.), -16, 'neutral')
    for who, nod, tilt in zip(old, (12, 4, -4, 14), (4, -3, 0, -5)):
        who.looks_up = True
        g.look(who, g.way(who), nod, tilt)
        cushion(s, who)
    by_day(s)


# ---- Two chairs' worth of a green shawl

@scene('orchard/asked')
def asked(s):
    """He turns his hat round by its brim, and bows over it. She has opened her mouth, and leans away from the answer; her hands hold on to each other."""
    he = sleeved(slender(s.person('pottle', (-2.85, 0, -.1), 20, 'sad')))
    she = sleeved(slender(s.person('missus', (2.75, 0, .1), -26, 'surprised', mouth=.5)))
    g.stand(he, 'R', step=.7, hips=7)
    g.stand(she, 'L', step=.7, hips=7)
    he.spine(bow=18, lean=2, twist=-4)
    she.spine(bow=4, lean=-4, twist=6)
    for side in 'LR': he.shoulder(side, up=12); she.shoulder(side, up=6)
    g.look(he, 12, 30, 8)
    he.gaze = (2, -16)
    g.look(she, -14, 2, -10)
    near(s, 130, 480, x=815, rise=6)
    at, R = before(he, 0, 1.5, 3.6), he.R['root']
    F = R @ turn((1, 0, 0), 28)
    hat = props.hat(at, F[:, 1], F[:, 2], '#6a5a50', '#3a2e30')
    s.add(*hat)
    for side, m in (('L', 1), ('R', -1)): closes(he, side, g.Solid(*hat), at + F @ np.array([1. * m, -.05, .2]), F @ np.array([-.75 * m, 0, .65]), F @ np.array([.45 * m, -1, 0]), (1, -.7, -.2), most=(50, 60, 30))
    for side in 'LR': thumb(he, side, 25, 35, 30, -5)
    stances.clasps(she, 'R', -.2, 66)
    for side in 'LR': thumb(she, side, 14, 40, 40)
    by_day(s)


# ---- It's over

@scene('hail/leaf')
@felt('sable', sad=dict(eyebrows_inner_up=.1, eyebrows_down=.5, slant=.05, mouth_compression=.5, mouth_depression=.1, eye_closure=.16, tears=0, gaze=(0, 0)))
def leaf(s):
    """It's over. She stands there with a leaf in her hair and her mouth closed."""
    sable = s.person('sable_near', (0, 0, 0), 16, 'sad')
    sable.spine(bow=3, lean=-2)
    for side in 'LR': sable.shoulder(side, up=8)
    g.look(sable, -8, 7, 5)
    sable.looks_up = True
    sable.gaze = (-12, 1)
    near(s, 226, 600, x=810, rise=4)
    leaf_in_hair(s, sable)
    rests(sable, 'L', 'R')
    by_day(s)


@scene('hail/taken')
@felt('sable', neutral=dict(eyebrows_down=.4, eyebrows_up=0, eyebrows_inner_up=-.1, slant=.05, eye_closure=.22, mouth_corner_puller=.2, crook=.4, mouth_compression=.2, gaze=(0, 0)))
def taken(s):
    """She has taken the leaf out of her hair, and looks at it. Her bare hand has the empty glove by its cuff, below it."""
    sable = slender(s.person('sable_ungloved', (0, 0, 0), -12, 'neutral'))
    sable.spine(bow=4, lean=3)
    near(s, 212, 540, x=880, rise=3)
    at, up = spot(s, 560, 900, 2.6), unit((.1, 1, .05))
    flat = unit((1, -.1, .35))
    F = np.stack([flat, up, np.cross(flat, up)], 1)
    regards(sable, at + up * .7, 10)
    sable.looks_up = True
    opens(s)
    s.add(*glass_leaf(at + up * .12, F, .5), props.tube([at - up * .2, at + up * .2], .03, '#c8fff4', p.PLAIN))
    holds(sable, 'R', at, (.45, .8, .35), (-.45, .25, .85), (.6, -1, -.1))
    cuff = spot(s, 860, 1010, 2.7)
    s.add(*glove(cuff, turn((0, 0, 1), 8), .48, '#6a1830'))
    holds(sable, 'L', cuff + (.28, -.02, 0), (-.85, .1, .4), (.3, .5, .8), (.7, -1, -.1))
    by_day(s, lamps=[(at + (0, .6, .8), (.35, .9, .8), 1.8)])


@scene('hail/whose')
@gentle
def whose(s):
    """It wasn't her. He has a fist before his mouth, and looks at nobody; and behind him somebody has taken his arm, and begins to understand."""
    him = s.person('rowan', (1.4, 0, 1.6), -22, 'sad')
    her = s.heroine((-2.7, 0, -1.7), 40, 'surprised')
    her.hangs = 1
    him.spine(bow=12, lean=3)
    her.spine(bow=10, lean=4)
    for side in 'LR': him.shoulder(side, up=12)
    g.look(him, -20, 10, 4)
    him.looks_up = True
    him.gaze = (-6, -12)
    near(s, 172, 480, him, x=1000, rise=3)
    meets(her, him, -16, most=20)
    opens(s)
    rests(her, 'L', 'R')
    rests(him, 'R')
    ponders(him, 'L')
    g._again(him, 'L', him.R['head'] @ np.array([0, .5, .3]))                               # before his lips
    takes_arm(her, 'R', him, 'R', .9, (-.5, .3, 1), 'upperarm01', wish=(.4, -1, -.1))
    by_day(s)


@scene('valley/nine')
def nine(s):
    """There are nine of them, from behind, each with a cushion under his arm. They go where the light is."""
    near_to_far = [(-2.9, 0), (3.1, .4), (-5.8, -6.6), (.1, -6.2), (5.9, -6.8), (-8.2, -13.4), (-2.9, -13), (2.9, -13.2), (8.2, -13.6)]
    colors = '#b8404e', '#c8963c', '#3f6a9a', '#5a8a54', '#b8404e', '#8a5aa0', '#c8963c', '#b8404e', '#3f6a9a'
    for k, ((x, z), color) in enumerate(zip(near_to_far, colors)):
        who = s.person(('assessor', 'justice', 'bencher', 'recorder')[k % 4], (x, 0, z), 180 - x * 2.4 + (-6, 5, 4, -5)[k % 4])
        who.looks_up = True
        who.spine(bow=(6, 2, 9)[k % 3])
        g.look(who, g.way(who) + (16, -12, -8, 10, 18)[k % 5], (4, 10, 0)[k % 3], (6, -5, 3, -7)[k % 4])
        under_arm(s, who, 'LR'[k % 3 == 1], color)
        side, m = ('R', -1) if k % 3 != 1 else ('L', 1)
        g.arm(who, side, before(who, .7 * m, 1.9, 2.), who.R['root'] @ (-m, .1, .2), who.R['root'] @ (0, .1, 1), (.8, -1, -.2))
    s.view(at=(0, 7, 0), scale=77, place=(810, 760), rise=18)
    by_day(s)


def under_arm(s, who, side, color):
    """A cushion, which an elbow holds."""
    m, R = 1 if side == 'L' else -1, who.R['root']
    at = who.at['upperarm01.' + side] + R @ np.array([.95 * m, -3.5, .1])
    F = R @ turn((0, 0, 1), -8 * m) @ turn((0, 1, 0), 90 + 38 * m)
    s.add(props.box(at, F, (3.3, 2.3, 1.), color, soft=.45, sheen=.4), *(props.lathe([(.001, .16), (.12, .1), (.14, -.05), (.05, -.14), (.2, -.5), (.001, -.5)], (at + F @ np.array([1.55 * i, 1.02 * j, 0]), np.eye(3)), '#e3b04b') for i in (-1, 1) for j in (-1, 1)))
    g.arm(who, side, at + R @ np.array([.6 * m, -.5, 1.2]), R @ (-.5 * m, -.5, .7), R @ (m, -.2, .3), (1, -.4, -.6))
    g.relaxed(who, side, 1.6, 0)


@scene('valley/tears')
def tears(s):
    """You haven't changed a bit. She laughs, with the tears running down into her shawl."""
    she = sleeved(s.person('missus_green', (-.9, 0, .5), 14, 'happy', lids=1., mouth=1.))
    he = s.person('pottle', (2.75, 0, -1.4), -34, 'happy')
    she.looks_up = True
    she.spine(bow=5, lean=-4)
    for side in 'LR': she.shoulder(side, up=14)
    he.spine(bow=10, lean=-4)
    g.look(she, 14, 2, 10)
    near(s, 180, 550, she, x=728, rise=2)
    meets(he, she, 18, most=24)
    weeps(s, she, long=.7)
    stances.act(she, 'R', 'breast')
    rests(she, 'L')
    rests(he, 'L', 'R')
    by_day(s)


@scene('valley/rest')
def rest(s):
    """People have sat down in the grass, just where they were. A judge is holding the hand of a man with an axe."""
    old = s.person('clement', (-3.7, 0, -4.1), 22, 'sad')
    man = s.person('woodcutter', (3.7, 0, -4.1), -22, 'sad')
    for who in s.folk: who.spine(bow=22)
    at = np.array([0, 1.4, 0.])
    s.view(at=at, scale=300, place=(810, 960), rise=52)
    g.arm(old, 'L', at + (-.85, .35, -.55), (.85, -.05, .5), (-.1, 1, .15), (.8, -1, -.2))
    g.relaxed(old, 'L', 1.2, 0, thumb=(2, 10, 10))
    closes(man, 'R', g.Body((old, 1 - g.HAND['L'])), at + (.1, .1, -.1), (-.85, 0, .45), (.1, -1, -.15), (.8, -1, -.2))
    rests(old, 'R')
    rests(man, 'L')
    ground, head = at[1] - .25, at + (.1, -.1, -2.75)
    turf(s, ground, s.folk, [(head + (.1, 0, .2), .8)])
    way = unit((-.12, .04, 1))
    s.add(*axe(head - way * 3, way, (-1, .05, 0), 6.2, 3.2))
    pillow = at + (-2.3, .25, 1.9)
    s.add(props.box(pillow, turn((0, 1, 0), 24), (2.6, 1., 2.2), '#b8404e', soft=.45, sheen=.4))
    lit(s, (-.35, .8, .7), (1.5, 1.32, 1.05), (.75, .45, -.5), (1.6, 1.4, 1.1), (.72, .74, .74), seen=True)


# ---- Smaller things

@scene('splinter/socks')
@gentle
def socks(s):
    """She has turned away, and looks at her hand, with the old scar on its thumb. He sits behind her, and has known it all along."""
    her = s.heroine((-1.3, 0, 1.2), -4, 'surprised')
    him = s.person('rowan', (2.7, 0, -2.4), -30, 'shy')
    her.hangs = 0
    sits(her, .3, 112, 112)
    sits(him, .3, 88, 14)
    slender(him)
    slender_heroine(s)
    him.spine(bow=14, lean=-6)
    her.spine(bow=20, lean=-4, twist=6)
    near(s, 172, 520, her, x=650, rise=9)
    meets(him, her, 12)
    f = unit((-.6, .75, .2))
    at = spot(s, 880, 850, 4.4)
    g.arm(her, 'L', at - f, f, (.3, .1, .95), (.5, -1, .1))
    g.relaxed(her, 'L', 1.3, -1, thumb=(-12, 2, 8))
    scarred(s, her, 'L', s.camera.m[2])
    her.minds = g.tip(her, 'L', 1)
    regards(her, her.minds, -4, nod=8)
    her.looks_up, her.gaze = True, (her.gaze[0], -16)
    hangs_over(her, 'R')
    rests(him, 'L', 'R')
    by_moon(s)


@scene('splinter/girl')
@gentle
def girl(s):
    """Six brothers, all of them large. He tells it with an open hand, the other one over his knee. She has her chin on her fist, and wants to hear all fourteen."""
    him = s.person('rowan', (2.3, 0, -.4), 12, 'happy')
    her = s.heroine((-2.5, 0, .2), 14, 'happy')
    her.hangs, ground = 0, g.floor(him)
    for who in (him, her): sits(who, .3, 112, 112)
    s.add(trunk((6.4, 0, -8.5), 3.1, ground))
    slender(him)
    slender_heroine(s)
    him.spine(bow=14, lean=-3, twist=4)
    her.spine(bow=16, lean=2, twist=4)
    near(s, 140, 520, x=800, rise=4)
    meets(her, him, -30, most=20)
    meets(him, her, 26, most=20)
    opens(s)
    ponders(her, 'R')
    hangs_over(her, 'L')
    hangs_over(him, 'R')
    g.arm(him, 'L', him.at['upperarm01.L'] + (.3, -1.1, 3.5), (.1, .55, .8), (.35, -.8, .5), (.8, -1, .1))
    g.relaxed(him, 'L', .6, 2, thumb=(-8, 6, 8))
    by_moon(s)


def bare(top, up, keep=13):
    """What is left of a broom when somebody has pruned it; gives the ends of its twigs, too."""
    rng, F, ends = np.random.default_rng(6), frame(up, (0, 0, 1)), []
    out = [props.tube([top - up * 8, top], .15, '#b08050', p.WET, shine=.2), props.tube([top - up * .5, top - up * .1, top + up * .2], [.2, .3, .24], '#b8404a', grain=20)]
    for k in range(keep):
        a, r, long = k * 2.4, .12 + .1 * np.sqrt(k), rng.uniform(.5, 1.9)
        q = lambda wide, high: top + up * high + (F[:, 1] * np.cos(a) + F[:, 2] * np.sin(a)) * r * wide
        out.append(props.tube([q(.5, 0), q(1, .5), q(1.5 + long * .4, .4 + long)], [.06, .05, .05], ('#d3a24c', '#b8843e', '#e2bc6c')[k % 3], sides=7))
        ends.append(q(1.5 + long * .4, .4 + long))
    return out, ends


def shears(at, way, up):
    """They are open; a hand has both handles."""
    F = np.stack([way, up, np.cross(way, up)], 1)
    out = []
    for m in (-1, 1):
        G = F @ turn((0, 0, 1), 13 * m)
        out += [slab([(0, -.1), (.5, -.14 * m), (1.25, 0), (1.2, .08 * m), (.5, .16 * m), (0, .1)], .06, (at, G), '#d6dcea', shine=.9), props.tube([at, at - G[:, 0] * .5, at - G[:, 0] * 1.5], [.07, .1, .11], '#b8404a', p.WET, shine=.3)]
    return out


@scene('orchard/prunes')
def prunes(s):
    """He has pruned everything that could be pruned, and then the hedge, and then a broom. She stands there with a rake in her hand."""
    him = s.person('rowan', (1.75, 0, -.2), -18, 'sad')
    her = s.heroine((-2.5, 0, -.5), 34, 'sad')
    her.hangs = 1
    him.spine(bow=12)
    her.spine(bow=3)
    meets(her, him, -24)
    near(s, 134, 470, rise=4)
    R = him.R['root']
    up = unit((-.1, 1, .1))
    top = before(him, -1.1, 1.9, 3.4)
    things, ends = bare(top, up)
    s.add(*things)
    g.grip(him, 'R', g.Rod(top, top - up * 3, .16), top - up * 1., R @ (-.6, -.2, .8), wish=(.6, -1, -.1))
    cut = max(ends, key=lambda q: q[0] - .3 * q[1])
    way = unit((-.75, .65, .1))
    s.add(*shears(cut - way * .7, way, (0, .9, .3)))
    g.grip(him, 'L', g.Rod(cut - way * 1.2, cut - way * 2.4, .2), cut - way * 1.75, (.6, .3, .75), wish=(.4, -1, -.1), ease=False)
    g.look(him, -12, 16, 3)
    him.looks_up, him.gaze = True, (-4, -12)
    R = her.R['root']
    hand = before(her, -1.3, 3.2, 1.9)
    stick = unit((-.06, 1, -.02))
    s.add(props.tube([hand - stick * 7, hand + stick * 2.2], .13, '#c09058', p.WET, shine=.2, grain=20))
    g.grip(her, 'R', g.Rod(hand + stick, hand - stick, .13), hand, R @ (-.8, 0, .6), wish=(.5, -1, -.2))
    rests(her, 'L')
    by_day(s)


@scene('bread/bread')
def bread(s):
    """His half is the smaller one, by now. He's very angry with her, and she's to eat something."""
    him = slender(s.person('rowan', (-2.3, 0, -.2), 34, 'sad'))
    her = s.heroine((2.2, 0, .4), -30, 'sad')
    her.hangs = 1
    him.spine(bow=6, lean=-4, twist=-6)
    her.spine(bow=13, lean=3)
    for side in 'LR': her.shoulder(side, up=9)
    near(s, 148, 480, rise=4)
    small, half = before(him, -.3, 3.1, 2.9), before(her, 0, 3.7, 3.)
    Q, R = him.R['root'], her.R['root']
    s.add(*props.loaf(small, (-.4, .8, .4), .5, '#b06a2a'), *props.loaf(half, (.3, .75, .5), .74, '#b06a2a'))
    round_thing(him, 'R', small, .47, Q @ (.5, .1, .9), Q @ (-.6, -.7, .2), (.5, -1, -.1))
    rests(him, 'L')
    for side, m in (('L', 1), ('R', -1)): round_thing(her, side, half + R @ np.array([.14 * m, -.1, 0]), .68, R @ unit((-.75 * m, .1, .6)), R @ unit((.75 * m, -.75, .35)))
    regards(him, her, -24)
    regards(her, him, 24, 4)
    colours = [(spot(s, x, y, 2.4), c, .9) for x, y, c in ((420, 860, (1.2, .3, .8)), (1230, 900, (.4, 1.1, .6)))]
    lit(s, (.35, .6, .6), (1.05, .88, .7), (-.7, .4, -.5), (2.6, 1.7, .9), (.5, .46, .56), seen=True, lamps=colours)


@scene('scar/scar')
def scar(s):
    """She bends down over a thumb, as one would look at very small print."""
    sable = s.person('sable_near', (-2.3, 0, 0), 46, 'sad')
    her = slender_heroine(s, (4.5, 0, .3), -64, 'sad')
    her.hangs = 0
    sable.wind = sable.R['root'] @ (.5, 0, -1.6)
    sable.spine(bow=27)
    her.spine(bow=3)
    g.look(sable, 34, 18, 6)
    s.view(at=eyes(sable), scale=250, place=(620, 500), rise=14)
    at = eyes(sable) + (1.4, -1.6, 1.6)
    g.arm(her, 'L', at + (1.1, 0, 0), (-1, -.2, .1), (0, -1, -.3), (.6, -1, 0))                # palm up, in the other one's hand, whose thumb lies over her fingers
    her.fingers('L', each=[(6, 14, 8), (8, 14, 8), (9, 14, 8), (10, 14, 8)], thumb=(-4, 8, 10), spread=g._splay(-1)).bend()
    closes(sable, 'R', g.Body((her, 1 - g.HAND['L'])), at + (-.15, -.3, .1), (1, .1, .1), (0, -1, -.3), (.6, -1, .2))
    scarred(s, her, 'L', s.camera.m[2], .013)
    sable.looks_up = True
    regards(sable, g.tip(her, 'L', 1), -14, 6, 6)
    sable.gaze = (sable.gaze[0], sable.gaze[1] - 7)
    behind_back(her, 'R')
    behind_back(sable, 'L')
    lit(s, (.15, -.15, .9), (1.15, .74, .44), (.7, .5, -.5), (1.9, 1., .5), (.3, .25, .4), seen=True, lamps=[(spot(s, 800, 1330, 2.5), (2., 1.1, .5), 3.)])


@scene('bread/dead')
def dead(s):
    """He's dead, then."""
    him = s.person('rowan', (0, 0, 0), 18, 'sad')
    him.spine(bow=11, lean=3)
    g.look(him, 4, 12, 8)
    him.looks_up = True
    him.gaze = (12, 6)
    near(s, 222, 560, x=800)
    crust_ = before(him, -.5, 3.2, 2.9)
    s.add(*props.loaf(crust_, (.3, .8, .5), .56, '#b06a2a'))
    round_thing(him, 'R', crust_, .52, him.R['root'] @ (.5, .1, .9), him.R['root'] @ (-.6, -.7, .2), (.5, -1, -.1))
    rests(him, 'L')
    by_moon(s)


@scene('bread/blow')
def blow(s):
    """It was her. She has her hands behind her back, so that he can hit her, if he wants to; and he has still got the bread in his hand."""
    her = s.heroine((-1.85, 0, .5), 34, 'sad', lids=1.)
    him = slender(s.person('rowan', (2.3, 0, -.2), -30, 'sad'))
    her.hangs = 1
    her.spine(bow=-5, lean=-3)
    him.spine(bow=16, lean=3)
    near(s, 152, 480, rise=3)
    g.look(her, 34, -3, -4)
    her.looks_up = him.looks_up = True
    for side in 'LR': her.shoulder(side, up=9)
    behind_back(her, 'L', 'R')
    at, Q = before(him, -.1, 3.7, 2.9), him.R['root']
    s.add(*props.loaf(at, (-.3, .8, .5), .62, '#b06a2a'))
    for side, m in (('L', 1), ('R', -1)): round_thing(him, side, at + Q @ np.array([.12 * m, -.1, 0]), .58, Q @ unit((-.75 * m, .1, .6)), Q @ unit((.75 * m, -.75, .35)))
    g.look(him, -22, 24, 5)
    him.gaze = (2, -10)
    by_moon(s)


@scene('orchard/arm')
def arm_in_arm(s):
    """Every Sunday. He puts on his hat, and has grown an inch; she takes his arm, and has a look for us like half a loaf."""
    he = slender(s.person('pottle_hat', (-1.5, .25, 0), 14, 'happy'))
    she = sleeved(slender(s.person('missus', (1.75, 0, -.3), -14, 'happy')))
    he.looks_up = True
    he.spine(bow=-3, lean=2)
    she.spine(bow=3, lean=-5)
    near(s, 168, 530, rise=3)
    g.look(he, 16, 4, 4)
    g.look(she, 2, 4, 10)
    rests(he, 'R')
    R = he.R['root']
    g.arm(he, 'L', before(he, .35, 2.5, 3.1), R @ (-.9, .1, .45), R @ (.2, .3, .9), (.7, -1, -.2))
    he.fingers('L', each=[(46, 58, 28), (50, 62, 30), (54, 66, 32), (58, 68, 32)], thumb=(26, 30, 25), spread=g._splay(0)).bend()
    rests(she, 'R')
    he.cloth = .2                                                                    # his good coat is thick
    takes_arm(she, 'L', he, 'L', .5, (.1, .75, .65), wish=(.5, -1, .1))
    by_day(s)


@scene('valley/shoes')
def at_their_shoes(s):
    """When did any of them last go and look? Nine old men look at their shoes, and one has begun to go red."""
    first = s.person('assessor', (-3.05, 0, .9), 16, 'shy')
    second = s.person('bencher', (-.05, .35, -1.4), 4, 'sad')
    third = s.person('justice', (3.3, 0, .7), -18, 'shy')
    for who, way, nod, tilt, gaze in ((first, 6, 34, 6, (-6, -14)), (second, 12, 24, -6, (14, 2)), (third, -30, 32, -4, (-10, -14))):
        who.looks_up = True
        who.spine(bow=12)
        g.look(who, way, nod, tilt)
        who.gaze = gaze
        cushion(s, who, 2.5, 2.6, ('#b8404e', '#3f6a9a', '#c8963c')[s.folk.index(who)])
    s.view(at=(0, 6.6, 0), scale=122, place=(805, 580), rise=4)
    by_day(s)


@scene('orchard/wore')
@felt('missus', surprised=dict(mouth_open=.1))
@gentle
def wore(s):
    """She asks the old one, or tells on her, with an open hand. That one holds on to her own fingers, like a girl before a teacher; behind her he listens as well as he can."""
    her = slender_heroine(s, (-3., 0, 0), 30, 'sad')
    she = sleeved(slender(s.person('missus', (2.9, 0, -.4), -30, 'surprised')))
    he = sleeved(s.person('pottle', (-.75, 0, -6.2), 10, 'sad'))
    her.hangs, ground = 1, g.floor(her)
    sits(her, 4.4)
    s.add(*bench(np.array([-2.8, ground, -.2]), 6.4))
    her.spine(bow=14, lean=3)
    she.spine(bow=10, lean=-3)
    he.spine(bow=12, lean=5)
    near(s, 128, 520, her, she, x=805, rise=4)
    meets(her, she, -28, most=20)
    meets(she, her, 26, most=20)
    meets(he, she, -20, most=20)
    opens(s)
    R = her.R['root']
    g.arm(her, 'L', before(her, 1.6, 3.2, 4.2), R @ (.35, .3, .9), R @ (.1, -.95, .2), (.5, -1, -.1))
    g.relaxed(her, 'L', .8, 1, thumb=(-8, 6, 8))
    in_lap(her, 'R')
    stances.clasps(she, 'R', -.2, 66)
    rests(he, 'L', 'R')
    by_day(s)


def mailbag(s, who):
    """The postman's: it hangs at his left hip, from a strap over the other shoulder."""
    R, x = who.R['root'], np.linspace(0, 1, 60)
    body, hip = g.Body((who, g.HEAD + g.ARM['L'] + g.ARM['R'])), who.at['upperleg01.L'] + R @ np.array([1.1, .3, .4])
    top = who.at['upperarm01.R'] + R @ np.array([.75, .9, 0])
    for forth in 1, -1:
        path = top + (hip - top) * x[:, None] + R @ np.array([0, 0, 1.9 * forth]) * np.sin(np.pi * x[:, None] ** .7)
        for _ in range(6):
            d, n = body.away(path)
            path = path - n * ((d - .24) * np.clip((1 - x) / .2, 0, 1))[:, None]
        path = gaussian_filter1d(path, 2, axis=0, mode='nearest')
        s.add(furniture.band(path, np.cross(np.gradient(path, axis=0), body.away(path)[1]), .36, .07, '#8a5a34', shine=.3))
    F = R @ turn((0, 1, 0), 62)
    look = dict(kind=p.WET, shine=.3, gloss=18, grain=20)
    s.add(props.box(hip - (0, 1.05, 0), F, (2.9, 2.2, .95), '#94602f', soft=.2, **look), props.box(hip + F @ np.array([0, -.62, .5]), F, (3., 1.35, .12), '#a86e3a', soft=.05, **look),
          props.box(hip + F @ np.array([0, -1.2, .6]), F, (.36, .5, .08), '#d8b060', p.METAL, soft=.03))
    for k, (a, color) in enumerate(((-14, '#f3e8cf'), (4, '#dfe8ee'), (15, '#f0d8c8'))): s.add(props.box(hip + F @ np.array([-.75 + .7 * k, .1, -.12 + .12 * k]), F @ turn((0, 0, 1), a), (1.3, 1., .05), color, soft=.01))


def posts(s, who, side):
    """He has the house's letters in his hand."""
    m, R = 1 if side == 'L' else -1, who.R['root']
    at = before(who, 1.35 * m, 4.2, 2.9)
    F = R @ turn((0, 1, 0), -14 * m) @ turn((0, 0, 1), 8 * m) @ turn((1, 0, 0), -14)
    s.add(*holding.envelope(at + F[:, 2] * .06, F, (1.75, 1.2)))
    for k, (a, color) in enumerate(((-7, '#dfe8ee'), (6, '#f0d8c8'))): s.add(props.box(at + F @ np.array([-.12 * m * k, .12 + .1 * k, -.02 - .05 * k]), F @ turn((0, 0, 1), a), (1.75, 1.2, .035), color, soft=.01))
    holding.holds(who, side, at, F * (-1, 1, -1), (1.75, 1.2, .14), wish=(.5, -1, -.1))


@scene('orchard/postman')
def postman(s):
    """He laughs till he has to hold on to the postman, who stands like a tree, and keeps the letters dry."""
    him = slender(s.person('rowan', (-2.7, 0, .2), 40, 'happy', mouth=1., lids=1.))
    post = slender(s.person('postman', (1.7, 0, -.2), -12, 'happy'))
    g.stand(post, 'L', step=.8, hips=7)
    him.spine(bow=28, lean=8, twist=-8)
    post.spine(bow=-8, lean=7, twist=-6)
    for side in 'LR': him.shoulder(side, up=10)
    for who in (him, post): rests(who, 'L', 'R')
    g.look(him, 34, 14, 12)
    him.looks_up = True
    meets(post, him, 22, most=20)
    mailbag(s, post)
    posts(s, post, 'L')
    post.cloth = .2
    g.touch(him, 'L', post, (.9, 5.3, -1.), fingers=(1, .2, -.1), wish=(.4, -1, -.6))
    g.touch(him, 'R', him, (-.6, 2.5), fingers=him.R['root'] @ (1, .1, 0))
    near(s, 140, 490, rise=3)
    by_day(s)


def from_afar(s, scale, ground, low, x=810, rise=11):
    """Whole people, who stand `low` on the picture."""
    s.view(at=(0, ground, 0), scale=scale, place=(x, low), rise=rise, distance=45)


def stony(x, z, seed=5):
    """How rough a stone is: of all sizes, and along no line, which would look like checks."""
    rng, out = np.random.default_rng(seed), 0
    for k in range(60):
        a, fine = rng.uniform(0, 2 * np.pi), 1.9 * 1.06 ** k * rng.uniform(.8, 1.2)
        out = out + np.sin((x * np.cos(a) + z * np.sin(a)) * fine + rng.uniform(0, 7)) / (1 + .25 * k)
    return out * .55


def flagstone(at, size=(5.4, 3.8), high=.75, seed=3):
    """A flat stone by a road, worn by feet; `at` is the middle of its top."""
    rng = np.random.default_rng(seed)
    n, a = 240, np.linspace(0, 2 * np.pi, 240, endpoint=False)
    sides = np.arange(8) * np.pi / 4 + rng.normal(0, .13, 8)
    far = rng.uniform(.82, .96, 8) * (1 + .12 * (np.arange(8) % 2))
    d = np.array([k / np.maximum(np.cos(a - w), .2) for w, k in zip(sides, far)])
    edge = -np.log(np.exp(-d * 22).sum(0)) / 22                                       # its corners are worn round
    r = np.r_[np.linspace(.0001, .93, 50), .955, .975, .99, 1., 1.01, 1.015, 1.01, 1.]
    y = np.r_[np.zeros(50), -.03, -.08, -.15, -.25, -.45, -.65, -.85, -1.]
    x, z = r[:, None] * edge * np.cos(a) * size[0] / 2, r[:, None] * edge * np.sin(a) * size[1] / 2
    waves = stony(x, z)
    v = np.stack([x, np.repeat(y[:, None] * high, n, 1) + .012 * waves, z], -1)
    crack = np.exp(-((z - .35 * x + .25 * np.sin(x * 2.3) - .3) / .035) ** 2) * (x > -.5)
    moss = np.clip(-y[:, None] * 1.6 - .9 + .4 * np.sin(a * 7) + .2 * np.sin(a * 17), 0, 1)[..., None]
    tone = (1 + .13 * waves - .45 * crack - .12 * (y[:, None] < -.2))[..., None]
    color = (p.linear('#b9b1a4') * tone) * (1 - moss) + p.linear('#6f8f56') * moss
    return [props.outward(p.Mesh(v.reshape(-1, 3) + at, props.grid(len(r), n), color.reshape(-1, 3), p.CLOTH, 'props', grain=20), np.asarray(at, float) - (0, .5, 0))]


@scene('orchard/stone')
@gentle
def flat_stone(s):
    """He gets up on it, as on a stage, and grows by it: it's no trouble. The postman has his doubts, and his letters; she has come along, to see how it's done."""
    high = 1.2
    him = slender(s.person('rowan', (.1, high, 0), -30, 'happy', mouth=.7))
    post = s.person('postman', (-5.1, 0, .3), 2, 'surprised')
    her = slender_heroine(s, (5.6, 0, .2), -36, 'happy')
    her.hangs, ground = 0, g.floor(post)
    g.stand(him, 'L', apart=1.3, hips=6)
    g.stand(post, 'R', apart=1.1, hips=5)
    g.stand(her, 'L', apart=1.2, hips=6)
    s.add(*flagstone((.1, ground + high, .2), (5.6, 5.), high))
    him.spine(bow=-12, lean=3)
    post.spine(bow=5, lean=-4)
    her.spine(bow=4, lean=4)
    from_afar(s, 57, ground, 1210, rise=14)
    meets(him, post, 20, most=18)
    meets(post, him, -42, most=24)
    meets(her, him, 26, most=20)
    opens(s)
    for side in 'LR': stances.act(him, side, 'hip')
    mailbag(s, post)
    posts(s, post, 'R')
    rests(post, 'L')
    stances.act(her, 'R', 'chin')
    stances.act(her, 'L', 'hip')
    by_day(s)


@scene('orchard/may')
@gentle
def may_i(s):
    """Is this the new Listener? May I? Sable has bent forward, and holds out her hand for the letter. She leans back from it, and keeps that to herself; behind her is somebody who'd rather be doing the hedge."""
    her = s.heroine((-1.8, 0, -.3), 30, 'neutral')
    him = s.person('rowan', (-4.6, 0, -3.6), 36, 'surprised')
    sable = slender(s.person('sable_gloved', (3.2, 0, 1.), -36, 'neutral'))
    her.hangs = 1
    g.stand(her, 'R', step=.9, hips=9)
    g.stand(sable, 'L', step=.9, hips=9)
    her.spine(bow=-9, lean=-7, twist=2)
    sable.spine(bow=14, lean=-4, twist=-8)
    him.spine(bow=16, lean=-3)
    for side in 'LR': him.shoulder(side, up=12)
    for who in (him, her, sable): rests(who, 'L', 'R')
    meets(her, sable, -26)
    meets(sable, her, 24)
    meets(him, sable, -20, most=20)
    near(s, 128, 500, her, sable, x=855, rise=3)
    opens(s)
    palm = spot(s, 945, 960, 2.)
    g.arm(sable, 'R', palm + (.8, -.2, -.4), (-1, .3, .8), (-.2, -1, .1), (.7, -1, -.1))
    g.relaxed(sable, 'R', .9, 1, thumb=(-8, 6, 8))
    at, size = before(her, -.1, 3.5, 2.8), (1.75, 1.)
    F = her.R['root'] @ turn((0, 0, 1), 14) @ turn((1, 0, 0), -14)
    s.add(*folded_letter(at, F, size))
    for side in 'RL': holding.holds(her, side, at - F[:, 2] * .03, F * (-1, 1, -1), (*size, .12), wish=(.6, -1, -.2))
    by_day(s)


SHOUTS = dict(mouth_open=.62, mouth_retraction=.2, mouth_corner_puller=.1, eyebrows_inner_up=.6, eyebrows_up=0, eyebrows_down=.35, eye_opened_up=.1, nose_compression=.3, gaze=(0, 0))


@scene('hail/hail')
@felt('rowan', angry=SHOUTS)
def hail(s):
    """She holds her ears. He shouts, and one hears nothing of it."""
    her = s.heroine((-.75, -1., 2.2), 170, 'sad')
    her.hangs = 1
    him = s.person('rowan', (2.1, 0, -3.6), -24, 'angry', mouth=.6)
    her.spine(bow=12)
    him.spine(bow=18, lean=4)
    s.is_from_behind = True
    g.look(her, 172, 16, 0)
    for side in 'LR': g.touch(her, side, her, 'ear.' + side, fingers=(0, .85, .4), wish=(1, -.75, .2), press=0, most=(65, 50, 30), yaw=15)
    him.looks_up = True
    g.look(him, -16, 6, 8)
    him.gaze = (-14, -12)
    rests(him, 'L', 'R')
    lit(s, (-.5, .75, .45), (1.1, 1.08, 1.15), (.8, .3, -.5), (1.3, 1.2, 2.), (.42, .42, .6), seen=True)
    near(s, 160, 440, him, x=1030, rise=2)


@scene('orchard/turn')
@gentle
def your_turn(s):
    """He has got down, and bows, and points at the stone: it's your turn."""
    him = slender(s.person('rowan', (3.2, 0, -.2), -44, 'happy'))
    ground, high = g.floor(him), 1.2
    g.stand(him, 'L', apart=1.4, hips=5)
    stone = np.array([-2.6, ground + high, .6])
    s.add(*flagstone(stone, (6., 5.), high))
    him.spine(bow=32, lean=-4)
    him.bend()
    from_afar(s, 54, ground, 1090, rise=14)
    regards(him, spot(s, 560, 560, 9), 12)
    him.looks_up = True
    shoulder = him.at['upperarm01.R']
    way = unit(stone + (-.6, 1.5, .6) - shoulder)
    points(him, 'R', shoulder + way * 7., way, (-.3, .8, .5), (.6, -1, -.2))
    behind_back(him, 'L')
    by_day(s)
