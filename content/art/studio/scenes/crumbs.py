"""Moments of "Crownless" and of "Saffron & Smoke", where people sew, measure, cook and eat, and of a winter between two lighthouses."""
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.spatial import cKDTree
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
from paint import METAL, PLAIN, WET, linear
import costumes, furniture, hairstyles, hats, holding, people, props, stances
from scenes.beacon import smudged

UP = np.eye(3)


# ---- what is eaten

def curve(points, n=60): return make_interp_spline(np.arange(len(points)), np.array(points, float))(np.linspace(0, len(points) - 1, n))


def bass(at, F, size=1.):
    """A fried sea bass on its side. `F` has its axes: towards the head, up, and towards its back; `size` is half as long as it is."""
    n, sides = 150, 72
    outline = curve([(.02, 1.), (.13, .93), (.22, .78), (.3, .52), (.33, .2), (.3, -.15), (.22, -.5), (.12, -.78), (.1, -.9)], n)
    t = np.linspace(0, 2 * np.pi, sides, endpoint=False)
    wide, along = outline[:, :1], outline[:, 1:]
    back = np.cos(t)[None] + 0 * along                                   # 1 at the back, -1 at the belly
    top = np.sin(t)[None] + 0 * along
    cuts = np.abs(((along + .12 * back + .42) / .21) % 1 - .5) * .21
    scored = np.clip(1 - np.abs(.105 - cuts) / .02, 0, 1) * (along < .42) * (along > -.56) * np.clip((.8 - np.abs(back)) / .2, 0, 1) * (top > 0)
    gill = np.clip(1 - np.abs(along - .56 + .1 * back ** 2) / .018, 0, 1) * (np.abs(back) < .85)
    crisp = np.clip(.45 + .35 * np.sin(along * 17 + 3 * back) * np.sin(back * 5 + along * 9) + .3 * np.sin(along * 41) * np.sin(back * 13), 0, 1) * (along < .6)
    scales = .9 + .12 * np.sin(along * 130) * np.sin(t * 24 + (np.floor(along * 130 / np.pi) % 2) * np.pi / 2)
    mix = lambda a, b, k: a * (1 - k[..., None]) + b * k[..., None]
    c = mix(linear('#f6dcae'), linear('#6e6a5c'), np.clip(back * .75 + .35, 0, 1))
    c = mix(c, linear('#c9782e'), crisp * .72) * np.where(along < .55, scales, 1.)[..., None]
    c = mix(mix(c, linear('#fff3da'), scored), linear('#5c4032'), gill * .8)
    def shape(x, _):
        x = x.copy()
        x[..., 2] = np.sign(x[..., 2]) * np.abs(x[..., 2]) * .62 - .03 * scored * (top > 0)
        return x * size
    G = F[:, [2, 0, 1]]
    place = lambda a, u, b: np.asarray(at, float) + F @ np.array([a, u, b], float) * size
    out = [props.lathe(np.c_[wide[:, 0], along[:, 0]], (np.asarray(at, float), G), c.reshape(-1, 3), WET, sides, shape=shape, shine=.45, gloss=26)]
    # Fins are thin, and have rays; the tail has two tips.
    def fin(root, tips, color='#a9682f', rays=14):
        k, m = np.meshgrid(np.linspace(0, 1, 60), np.linspace(0, 1, 24), indexing='ij')
        a, b = (make_interp_spline(np.linspace(0, 1, len(q)), np.array(q, float), k=min(2, len(q) - 1))(k[:, 0]) for q in (root, tips))
        v = a[:, None] * (1 - m[..., None]) + b[:, None] * m[..., None]
        tone = (.62 + .5 * np.abs(np.sin(k * rays * np.pi)))[..., None] * linear(color)
        sheet = p.Mesh(np.array([place(*q) for q in v.reshape(-1, 3)]), props.grid(60, 24, False), tone.reshape(-1, 3), WET, 'props', shine=.3)
        if (sheet.normals @ F[:, 1]).mean() < 0: sheet.f = sheet.f[:, ::-1]
        return sheet
    out += [fin([(-.84, .03, .1), (-.84, .03, -.1)], [(-1.28, .05, .36), (-1.08, .03, 0), (-1.28, .05, -.36)]),
            fin([(.42, .0, .29), (0, .0, .3), (-.42, .0, .2)], [(.3, .02, .42), (-.08, .02, .47), (-.52, .02, .27)]),
            fin([(.44, .15, -.05), (.44, .13, -.14)], [(.16, .2, .02), (.1, .17, -.12), (.2, .14, -.22)], '#c98a48')]
    eye = place(.76, .135, .045)
    ball = lambda r, color, up, **k: props.lathe([(.002, .66 * r), (r * .5, .57 * r), (r * .85, .34 * r), (r, 0)], (eye + F[:, 1] * up * size, F[:, [0, 1, 2]]), color, WET, shine=.8, **k)
    out += [ball(.046 * size, '#e8d8b4', 0), ball(.033 * size, '#3a2c2c', .022)]
    mouth = [place(.985 - .12 * k, .05 + .07 * k, -.02 - .05 * k) for k in np.linspace(0, 1, 12)]
    return out + [props.tube(mouth, .009 * size, '#5c4032', WET)]


def lemon(at, radius=.55):
    """A slice."""
    n, rows = 180, 40
    t, k = np.linspace(0, 2 * np.pi, n, endpoint=False)[None], np.linspace(.01, 1, rows)[:, None]
    wall = np.clip(1 - np.abs((t * 9 / 2 / np.pi) % 1 - .5) * 2 * (.2 + k) / .16, 0, 1)
    pith = np.clip(np.maximum(wall, np.clip((k - .82) / .04, 0, 1)), 0, 1)[..., None]
    c = linear('#ffd648') * (1 - pith) + linear('#fff4cc') * pith
    c = np.where((k > .94)[..., None], linear('#f2b81e'), c)
    high = np.where(k < .95, .12 - .02 * wall, .12 - (k - .95) * 2.4)
    v = np.stack([k * np.cos(t), high + 0 * t, k * np.sin(t)], -1).reshape(-1, 3) * (radius, 1, radius) + at
    m = p.Mesh(v, props.grid(rows, n), c.reshape(-1, 3), WET, 'props', shine=.6, gloss=40)
    if m.normals[:, 1].mean() < 0: m.f = m.f[:, ::-1]
    return [m]


def leaf(at, F, size=.3, color='#4f9a3c'):
    """A sprig of parsley: a stem, and three leaves with three lobes; it lies along `F`'s first axis."""
    place = lambda a, u, b: np.asarray(at, float) + F @ np.array([a, u, b], float) * size
    out = [props.tube([place(-1.6, 0, 0), place(-.8, .05, .05), place(0, .05, 0)], .05 * size, '#7fbf58')]
    for x, z, way, big in ((0, 0, 0, 1.), (-.42, 0, 62, .8), (-.42, 0, -62, .8)):
        a = np.linspace(-np.pi, np.pi, 90, endpoint=False)
        r = (.5 + .24 * np.cos(3 * a) + .08 * np.cos(15 * a)) * big
        rings = np.linspace(.02, 1, 10)[:, None]
        w = np.radians(way)
        u, v = .42 * big + rings * r * np.cos(a), rings * r * np.sin(a)
        q = np.stack([x + u * np.cos(w) - v * np.sin(w), .1 + .12 * np.cos(3 * a) * rings - .1 * rings ** 2, z + u * np.sin(w) + v * np.cos(w)], -1).reshape(-1, 3)
        tone = linear(color) * (.75 + .5 * np.abs(np.cos(1.5 * a)) ** .5 * rings)[..., None]
        m = p.Mesh(np.array([place(*k) for k in q]), props.grid(10, 90), tone.reshape(-1, 3), WET, 'props', shine=.25)
        if (m.normals @ F[:, 1]).mean() < 0: m.f = m.f[:, ::-1]
        out.append(m)
    return out


def dish(at, radius=1.75, sauce=1., rim='#c9a24e'):
    """A plate with a pool of saffron sauce; `sauce`: how much of it is left."""
    at, R = np.asarray(at, float), radius
    turned = lambda pr, color, **k: props.lathe(np.array(pr), (at, UP), color, WET, 120, **k)
    wave = lambda x, t: x * (1 + .07 * np.sin(2 * t + .6) + .05 * np.sin(5 * t) + .02 * np.sin(9 * t + 1))[None, :, None] ** np.array([1, 0, 1])
    return [turned([(.01, .06), (R * .62, .06), (R * .68, .08), (R * .74, .17), (R * .97, .25), (R, .24), (R * .98, .2), (R * .7, .05), (R * .55, 0), (.01, 0)], '#f7f1ec', shine=.55, gloss=45),
            turned([(R * .955, .252), (R * .965, .262), (R * .975, .252)], rim, shine=.6),
            turned([(.01, .125), (R * .5 * sauce, .125), (R * .56 * sauce, .11), (R * .585 * sauce, .06)], '#eb9a1c', shape=wave, shine=.9, gloss=60)]


# ---- Saffron & Smoke

def by_stove(s, **more):
    lit(s, (-.45, .7, .5), (1.45, 1.1, .78), (.7, .4, -.5), (1.9, 1.05, .5), (.4, .33, .4), seen=True, **more)


def pass_(s, at, color='#5a5e72'):
    """The steel that plates stand on before they are carried out."""
    s.add(props.box(np.asarray(at, float) + (0, -.3, 1.6), UP, (22, .6, 8.4), color, METAL, soft=.1, shine=.35, gloss=14))


@scene('tape/plate')
def plate(s):
    """Four hands, one plate, from above. Neither of them can put down the parsley."""
    her = slender_heroine(s, (-2.45, 0, -1.5), 20)
    him = slender(s.person('idris', (2.5, 0, -1.6), -20), .5, .1)
    for who in (her, him): who.spine(bow=12)
    at = np.array([.05, 2.3, 2.2])
    s.view(at=at, scale=252, place=(810, 740), rise=62)
    pass_(s, at)
    s.add(props.box(at + (0, .01, 1.6), UP, (.42, .04, 8.4), '#c8302c', soft=.01, shine=.2))                  # the tape
    s.add(*dish(at, 1.85), *bass(at + (0, .3, .35), frame((-.93, 0, .37), (0, 1, 0)), 1.3), *lemon(at + (.95, .14, .95), .46))
    sprig = at + (0, .95, -.55)
    s.add(*leaf(sprig, frame((1, -.05, .15), (0, .9, .4)), .5))
    holds(her, 'L', sprig + (-.72, .05, 0), (.9, -.4, .25), (0, .8, -.3), (.9, -.8, -.2))
    holds(him, 'R', sprig + (.5, .08, .05), (-.9, -.4, .25), (0, .8, -.3), (.9, -.8, -.2))
    only_two(her, 'L')
    only_two(him, 'R')
    lies(her, 'R', at + (-1.9, .3, .2), (.5, -.2, .85), (-.4, .9, .1), curl=1.2)
    lies(him, 'L', at + (1.95, .3, .2), (-.5, -.2, .85), (.4, .9, .1), curl=1.2)
    lit(s, (-.45, .1, .9), (1.35, 1.06, .78), (.7, .4, -.5), (1.9, 1.05, .5), (.5, .42, .46), seen=True)


@scene('tape/honey')
def honey(s):
    """The last of it falls, burnt and slow. He has given her the spoon."""
    her = s.heroine((-2.3, 0, -1.7), 22)
    him = s.person('idris', (2.75, 0, -2.2), -24)
    for who in (her, him): who.spine(bow=6)
    at = np.array([.05, 1.15, 2.3])
    s.view(at=at + (0, 1.55, 0), scale=230, place=(810, 785), rise=20)
    pass_(s, at)
    s.add(*dish(at, 1.8), *bass(at + (0, .32, 0), frame((-.95, 0, .3), (0, 1, 0)), 1.25))
    tip = at + (.05, 1.7, 0)
    d = unit((.08, -1, .2))
    F = frame(d, (0, -.2, -1))[:, [2, 0, 1]]
    grip = tip - d * 2.
    s.add(*holding.spoon(grip, F))
    k = np.linspace(0, 1, 40)
    thread = np.c_[tip[0] + .02 * np.sin(k * 9), tip[1] + .1 - k * 1.25, tip[2] + 0 * k]
    s.add(props.tube(thread, np.interp(k, [0, .1, .3, .9, 1], [.16, .08, .05, .04, .12]), '#5a2208', WET, shine=1.2, gloss=70))
    holds(her, 'R', grip + d * .95, (1, .1, .1), (-.1, .5, .85), (.8, -1, -.1))
    lies(him, 'R', at + (1.6, .02, -1.7), (-.35, 0, 1), (0, 1, .1), (.8, -1, -.2), .8)
    lies(him, 'L', at + (3.3, .02, -1.5), (-.2, 0, 1), (0, 1, .1), (.8, -1, -.2), .8)
    rests(her, 'L')
    by_stove(s)


@scene('tape/salt')
def salt(s):
    """He waits until she has turned round."""
    s.is_from_behind = True
    him = s.person('idris', (1.15, 0, 0), -12, 'shy', gaze=(-24, 2))
    her = s.heroine((-3.3, 0, -9.), 172)
    him.spine(bow=5)
    g.look(him, -26, 8, 4)
    near(s, 186, 470, him, x=960, rise=10)
    pan = spot(s, 720, 1170, 4.1)
    s.add(props.lathe([(.02, 0), (1.5, 0), (1.85, .5), (1.8, .52), (1.45, .1), (.02, .08)], (pan, UP), '#c8703c', METAL, shine=.6), *bass(pan + (0, .26, 0), frame((-.9, 0, .4), (0, 1, 0)), 1.3))
    handle = [pan + (1.75, .42, .1), pan + (2.6, .7, .3), pan + (4.2, .95, .6)]
    s.add(props.tube(handle, .13, '#3a2c34', METAL, shine=.4))
    holds(him, 'R', spot(s, 680, 950, 4.), (-.35, -.6, .65), (-.4, .75, .45), (.8, -1, -.1))
    g.grip(him, 'L', g.Rod(handle[1], handle[2], .13), handle[1] + (.5, .1, 0), (.1, .9, .4), (1, -1, 0))
    rests(her, 'L', 'R')
    by_stove(s)


@scene('tape/sign')
def sign(s):
    """From behind: two who each wanted the other one's name up there, and below it the one whose name it is."""
    s.is_from_behind = True
    her = s.heroine((-2.3, 0, 0), 176)
    him = s.person('idris', (2.2, -.6, -.2), 186)
    hana = s.person('hana_kitchen', (-.1, 2.3, -9), 0, 'happy')
    g.look(her, 168, -20, 5)
    g.look(him, 196, -18, -5)
    g.look(hana, 4, -4, 6)
    near(s, 156, 1000, her, him)
    stances.folded(hana, 'R')
    for who in (him, her): rests(who, 'L', 'R')
    lit(s, (-.5, .75, .45), (1.3, 1.1, .94), (.75, .4, -.5), (1.3, 1.1, .9), (.5, .48, .6), seen=True)


people.Person('critic', dict(sex=0, age=58, muscle=.4, weight=.5), {'head-scale-horiz-less': .55, 'head-diamond': .3, 'r-cheek-bones-out': .5, 'neck-scale-horiz-less': .7, 'nose-hump-morehump': .35, 'chin-bones-in': .3, **people.eyes(.1, .3)},
              dict(skin='#edc4aa', flush='#d8746a', deep='#a26a58', lips='#a8324a', gloss=1.2, nails='#8a2440', iris=('#2a1c14', '#6a4a30', '#a88458'), lashes=.9, liner=1., wing=1.2, lash='#1c1216', lines=.3,
                   brow=dict(color='#2c2226', thick=.75, up=.025, arch=.04, slant=.05)), eyes=(1.48, 1.44, 1.24), nose=(.8, .9, 1.), mouth=(.98, 1.08, 1.02), smile=.03, jaw=-.06, ears=.7, ways=dict(happy=people.CLOSED))


@hairstyles.style('critic', shade='#2c2226')
def short(head, rng, id): return hairstyles.pulled(head, rng, '#3a2c30', (0, 6.95, -.55), .25, volume=.06, lift=.1, look=hairstyles.SILK)


@hats.wears('critic')
def boater(head, hair):
    fit, pink = hats.Fit(head, hair, up=.14, lean=-6, aside=8, height=.62, spread=3), '#d8a8ac'
    return [hats.felt(head, fit, pink, '#8a2440', 1.6, .5, .05, .02), hats.lathe(head, fit, [(.09, .468, pink), (.05, .49, pink), (.001, .495, pink)], sheen=.22)]


@costumes.outfit('critic')
def dotted(o): costumes.t.gown(o, '#ffffff', costumes.w.dots('#8a2a44', '#f0bcb0', .34, .14), neck=.1, sleeve=1.9, arms=.12, flare=.3)


@scene('tape/critic')
def critic(s):
    """She doesn't write. She eats everything, and then she wipes the plate with bread."""
    she = s.person('critic', (0, 0, 0), -8, 'happy', lids=1., mouth=.1)
    sits(she, 4.4)
    she.spine(bow=10)
    g.look(she, -14, 14, 6)
    near(s, 196, 500, x=790, rise=14)
    top = spot(s, 790, 1220, 3.)
    s.add(*props.table(top[1], 9., .9, '#f3e9e2', 18))
    s.add(*dish(top + (-.6, .02, .2), 1.5, .62))
    bread = top + (-.6, .45, .2)
    s.add(*props.loaf(bread, (.3, -.9, .2), .42))
    holds(she, 'R', bread + (0, .3, 0), (.35, -.7, .6), (-.5, .6, .6), (.9, -.8, -.1), loose=.35)
    book = top + (1.95, .12, -.1)
    s.add(*holding.notebook(book, frame((1, 0, -.2), (0, 0, -1)), (1.3, 1.8)))
    lies(she, 'L', book + (0, .12, 0), (-.4, 0, .9), curl=1.)
    lit(s, (-.5, .7, .5), (1.5, 1.12, .8), (.75, .4, -.5), (1.5, .8, .5), (.42, .34, .42), seen=True)


# ---- Crownless

def drape(edge, far, high=(-9., 9.), z=0., seed=1, color='#2f736c'):
    """One half of a heavy curtain, in folds, from its `edge` (x by height) to one side; crowns are woven into it."""
    rng = np.random.default_rng(seed)
    u, y = np.meshgrid(np.linspace(0, 1, 700), np.linspace(*high, 520), indexing='ij')
    e = edge(y)
    x = e + (far - e) * u
    s = np.abs(x - far) + .25 * np.sin(y * .35 + seed)
    deep = .42 * np.sin(s * 3.1 + .5 * np.sin(s * 1.3 + seed)) + .14 * np.sin(s * 6.7 + y * .12)
    k, m = (s * 1.6) % 2 - 1, (y * 1.25 + np.floor(s * .8) % 2) % 2 - 1
    crown_ = (np.abs(k) < .42) & (m > -.3) & (m < .02 + .3 * np.abs(np.cos(k * 7.4)))
    tone = linear(color) * (1 + .5 * crown_)[..., None]
    c = p.Mesh(np.stack([x, y, z + deep - .3 * np.exp(-(u * 18) ** 2)], -1).reshape(-1, 3), props.grid(700, 520, False), tone.reshape(-1, 3), p.CLOTH, 'props', sheen=.45, grain=30)
    if c.normals[:, 2].mean() < 0: c.f = c.f[:, ::-1]
    return c


@scene('sewing/hand')
def hand(s):
    """Out of the curtain comes a hand with a bun in it."""
    old = s.person('ottoline', (2.5, 0, -3.2), -10)
    at, tilt = np.array([-.35, 4.2, 2.6]), turn((1, 0, 0), 40)
    bun = star(at, tilt @ turn((0, 1, 0), 20), .6)
    s.add(*bun)
    closes(old, 'R', g.Solid(*bun), at + (-.08, -.33, .42), (-.75, -.2, .6), -tilt[:, 1], (.1, -1, -.1), most=(60, 60, 40), thumb=(20, 30, 30, 30))
    bun[0].v = bun[0].v + (.24, .26, -.11)                                               # it lies in the palm, and the fingers close round it
    g.settle(old, 'R', g.Solid(*bun), (60, 60, 40), least=-5, spread=0, gap=.01, thumb=(20, 30, 30, 30))
    open_ = lambda y: .42 * np.exp(-((y - 3.8) / 1.5) ** 2)
    s.add(drape(lambda y: .62 - open_(y), -9., z=.1), drape(lambda y: .55 + open_(y) * 2.6, 9., z=-.1, seed=2))
    rests(old, 'L')
    s.view(at=at, scale=270, place=(640, 800), rise=8, turn=20)
    lit(s, (-.5, .5, .7), (1.45, 1.12, .84), (.75, .4, -.5), (1.1, .9, 2.), (.36, .3, .5), seen=True)


@scene('sewing/hem')
def hem(s):
    """There's something in the hem. It's flat, and it crackles."""
    her = slender_heroine(s, (0, 0, -2.7), 0)
    her.spine(bow=14)
    at = np.array([0, 2.2, 2.4])
    s.view(at=at, scale=262, place=(810, 860), rise=56)
    x, z = np.meshgrid(np.linspace(-6, 6, 560), np.linspace(-3, 7, 470), indexing='ij')
    high = lambda x, z: .2 * np.sin(x * 1.7 + .5 * np.sin(z * .8)) * np.clip((z - .4) / 2, 0, 1) + .12 * np.sin(x * .9 - z * .7) + .05 * np.sin(x * 3.1 + z * 1.9)
    k, m = (x * 2) % 2 - 1, (z * 2 + np.floor(x) % 2) % 2 - 1
    clover = np.abs(np.hypot(k, m) - .34 - .13 * np.cos(3 * np.arctan2(k, m))) < .06
    gown = p.Mesh(np.stack([x, at[1] - .2 + high(x, z - at[2]), z], -1).reshape(-1, 3), props.grid(560, 470, False), (linear('#37334a') * (1 + 1.1 * clover)[..., None]).reshape(-1, 3), p.CLOTH, 'props', sheen=.6, grain=26)
    if gown.normals[:, 1].mean() < 0: gown.f = gown.f[:, ::-1]
    s.add(gown)
    # The hem runs across; four stitches are gone, and there it gapes.
    gap = lambda x: np.clip(np.cos(x / 1.05 * np.pi / 2), 0, 1) * (np.abs(x) < 1.05)
    edge = lambda x: at + np.stack([x, high(x, 0 * x) - .06 + .3 * gap(x), .3 + .12 * np.sin(x * .9) + .12 * gap(x)], -1)
    s.add(furniture.band(edge(np.linspace(-7, 7, 500)), (0, 0, 1), .42, .07, '#57506e', sheen=.5))
    for k in [k for k in np.arange(-4, 4, .26) if abs(k + .07) > 1.]: s.add(props.tube(edge(np.array([k, k + .07, k + .14])) + (0, .09, -.3), .018, '#d8ccf0'))
    for i, k in enumerate((-2.35, -1.95, -1.6, -1.2, 1.15, 1.95, 2.3)):
        q = edge(np.array([k]))[0] + (0, .12, 0)
        s.add(props.tube([q + (.05, 0, -.5), q + (-.02, .06, .45)], .02, '#f0ecf8', METAL), props.lathe([(.005, .07), (.05, .05), (.07, 0), (.05, -.05), (.005, -.07)], (q + (-.02, .07, .5), UP), ('#f2c04a', '#7ad0c8', '#f08a9a')[i % 3], WET, shine=.6))
    F = frame((1, .02, .1), (0, .42, -1))
    paper = at + (.05, .29, -.45)
    s.add(*holding.letter(paper, F, (1.35, 1.5), '#fff4d8'))
    holding.holds(her, 'R', paper, F * (-1, -1, 1), (1.35, 1.5, .03))
    lies(her, 'L', edge(np.array([1.75]))[0] + (0, .16, -.1), (-.55, 0, .85), wish=(.8, -.8, -.1), curl=.5, firm=True)
    lit(s, (-.5, .25, .85), (1.4, 1.12, .86), (.75, .4, -.5), (1.1, .9, 2.), (.44, .38, .56), seen=True)


@scene('sewing/nothing')
def nothing(s):
    """She has taken hold of nothing, very carefully, and puts it on her head. It's the heaviest thing there is."""
    old = s.person('ottoline', (0, 0, 0), -4, 'neutral', lids=1.)
    sits(old, 4.4)
    old.spine(bow=-4)
    g.look(old, -4, -2, 0)
    near(s, 196, 700, rise=-6)
    top = old.at['head'] + (0, 1.75, .3)
    for side, m in (('R', -1), ('L', 1)):
        g.arm(old, side, top + (1.95 * m, .15, .3), (-.3 * m, .92, .15), (m, .1, .25), (1, -.6, .1))
        old.fingers(side, each=[(30, 34, 18)] * 4, thumb=(4, 26, 14), spread=g._splay(1.5)).bend()
    lit(s, (-.5, .75, .45), (1.5, 1.1, .72), (.75, .45, -.5), (1.1, .6, 1.2), (.34, .28, .46), seen=True)


def girth(who, high, off=.06, n=240):
    """A line round somebody's clothes at a height, as a tape lies."""
    v = np.concatenate([m.v for m in costumes.clothes(who, who.id)])
    v = v[np.abs(v[:, 1] - high) < .3]
    v = v[g.TRUNK[g._SKIN][cKDTree(who.v[g._SKIN]).query(v)[1]] > .6]                 # and no sleeves
    c = who.at['spine04'] * (1, 0, 1) + (0, high, .3)
    a = np.linspace(-np.pi, np.pi, n, endpoint=False)
    d = np.c_[np.sin(a), np.cos(a)]
    reach = ((v - c)[:, [0, 2]] @ d.T).max(0) + off                        # a tape is pulled tight, and touches what stands out
    slope = (np.roll(reach, -1) - np.roll(reach, 1)) / (2 * (a[1] - a[0]))
    x = reach[:, None] * d + slope[:, None] * np.c_[np.cos(a), -np.sin(a)]
    return np.c_[c[0] + x[:, 0], np.full(n, high), c[2] + x[:, 1]]


@scene('sewing/measure')
def measure(s):
    """The tape goes round, and round, and then it's finished, and the Duke isn't."""
    duke = s.person('duke', (.95, 0, -.4), -12, 'shy')
    her = s.heroine((-2.7, -2.7, 1.5), 66, 'surprised', gaze=(14, -4))
    g.look(duke, -8, -10, 5)
    near(s, 146, 290, duke, x=900)
    for side, m in (('R', -1), ('L', 1)):
        g.arm(duke, side, duke.at['upperarm01.' + side] + (1.15 * m, 1.3, 1.2), (-.1 * m, 1, .1), (.3 * m, 0, -1), (1, -.3, 0))
        g.relaxed(duke, side, .6, 5)
    her.spine(bow=6)
    g.look(her, 62, -8, 4)
    ring = girth(duke, 3.)
    mid = int(np.argmax(ring[:, 2]))
    ring = np.roll(ring, -mid, 0)[20:-20]                                                # it doesn't meet in front
    down = lambda end, m: end + np.stack([.1 * m * np.sin(np.linspace(0, 3, 14)), -np.linspace(1.25, .1, 14), .22 + .12 * np.sin(np.linspace(0, 4, 14))], 1)
    ring = np.concatenate([down(ring[0], 1), ring, down(ring[-1], -1)[::-1]])                    # and hangs down from both hands
    ring = make_interp_spline(np.arange(len(ring)), ring, k=2)(np.linspace(0, len(ring) - 1, 1100))
    marks = (np.arange(1100) % 14 < 3) * np.where(np.arange(1100) // 14 % 4 == 0, 1.1, .55)
    t = np.linspace(0, 2 * np.pi, 28, endpoint=False)
    ink = (marks[:, None] > (np.cos(t)[None] + 1) / 2)[..., None]
    across = np.where((ring[:, 1] < 2.9)[:, None], (1., 0, .2), (0., 1, 0))
    s.add(furniture.band(ring, across, .15, .03, np.where(ink, linear('#4a2c1c'), linear('#ffdc50') * 1.5).reshape(-1, 3), sheen=0))
    for side, end in (('L', ring[82]), ('R', ring[-82])): holds(her, side, end + (0, -.05, .1), (.75, .5, -.3), (-.2, -.3, .9), (.6, -1, 0))
    lit(s, (-.5, .65, .5), (1.45, 1.14, .86), (.75, .4, -.5), (1.1, .8, 1.6), (.44, .38, .5), seen=True)


@costumes.outfit('rowan_back')
def braces(o):
    """Rowan from behind: his apron ends at his sides."""
    costumes.gardener(o, low=-.25)


@scene('sewing/walk')
def walk(s):
    """Down the red carpet, two hundred yards: she tells him what sort of bell."""
    s.is_from_behind = True
    her = s.heroine((-2.2, 0, 0), 176, 'happy')
    him = s.person('rowan_back', (2.2, 0, .3), 184, 'happy')
    g.look(her, 116, -4, 4)
    g.look(him, 244, 8, -4)
    g.stand(her, 'R', step=1.2)
    g.stand(him, 'L', step=1.2)
    s.view(at=(0, 0, 0), scale=41, place=(812, 945), rise=7)
    g.arm(her, 'L', her.at['upperarm01.L'] + (-2.2, 2.6, -1.), (-.2, 1, -.2), (-.3, 0, .9), (1, -.4, 0))
    g.relaxed(her, 'L', 1., 6)
    rests(her, 'R')
    rests(him, 'L', 'R')
    shoes(s, him)
    shoes(s, her, '#6a2a3a')
    lit(s, (-.5, .6, .5), (1.3, 1., .8), (.75, .4, -.5), (1.1, .9, 2.), (.42, .36, .56), seen=True)


def star(at, F, size=.8, dent=5):
    """A bun with eight points, the fifth a bit dented."""
    outline = curve([(.002, .5), (.35, .49), (.66, .42), (.9, .27), (1., .1), (.94, -.02), (.02, -.04)], 44)
    t = np.linspace(0, 2 * np.pi, 160, endpoint=False)
    point = np.abs(np.cos(4 * t)) ** 1.4
    point = np.where(np.abs((t - dent * np.pi / 4 + np.pi) % (2 * np.pi) - np.pi) < np.pi / 8, point * .6, point)
    r = outline[:, :1]
    reach = 1 - (.22 - .22 * point) * np.clip(r, 0, 1) ** 3
    brown = np.clip(r ** 3 * .9 + .12 * np.sin(t * 7) * np.sin(r * 11), 0, 1)[..., None]
    c = linear('#f4c274') * (1 - brown) + linear('#b4642a') * brown
    return [props.lathe(outline * size, (np.asarray(at, float), F), c.reshape(-1, 3), p.CLOTH, 160, shape=lambda x, _: x * np.stack([reach, 1 + 0 * reach, reach], -1), shine=.2, gloss=20, grain=12)]


def tin(at, F, radius=1.):
    """The crown, as it comes from the oven: black outside, where the soot hasn't come off, and gold inside. It has eight points, the fifth dented."""
    n, rows = 640, 60
    t, k = np.meshgrid(np.linspace(0, 2 * np.pi, n, endpoint=False), np.linspace(0, 1, rows))
    tip = np.abs((t * 4 / np.pi) % 1 - .5) * 2
    fifth = np.abs((t - np.pi + np.pi) % (2 * np.pi) - np.pi) < np.pi / 8
    high = .42 + .62 * tip ** 1.15 * np.where(fifth, .72, 1)
    y = k * high
    r = 1 + .13 * y + .025 * (np.abs(y - .12) < .05) + .02 * (np.abs(y - .34) < .025) - .12 * fifth * np.clip(y - .4, 0, 1)
    v = np.stack([np.sin(t) * r, y, np.cos(t) * r], -1).reshape(-1, 3) * radius
    worn = np.clip(.5 * np.sin(t * 5 + 2 * np.sin(y * 7)) + .6 * np.sin(t * 13 + y * 9 + 1) * np.sin(y * 15 + t * 3) + .12 + 1.1 * (k > .94) + .5 * (np.abs(y - .12) < .05), 0, 1) ** .7
    soot, gold = linear('#4a363a'), linear('#f0b040')
    place = lambda q: np.asarray(at, float) + q @ np.asarray(F).T
    out = props.outward(p.Mesh(place(v), props.grid(rows, n), (soot * (1 - worn[..., None]) + gold * worn[..., None]).reshape(-1, 3), METAL, 'props', shine=.5, gloss=25), place(v * (0, 1, 0)))
    inner = p.Mesh(place(v * (.965, 1, .965)), out.f[:, ::-1], '#f4b440', METAL, 'props', shine=.7, gloss=30)
    edge = np.r_[v.reshape(rows, n, 3)[-1], v.reshape(rows, n, 3)[-1][:1]] * (.983, 1, .983)
    return [out, inner, props.tube(place(edge), .022 * radius, '#f0b848', METAL, sides=8, shine=.7)]


@scene('sewing/tray')
def tray(s):
    """Hetty, with a tray on her head, and something on her arm, like a handbag."""
    hetty = s.person('hetty', (0, 0, 0), -10, 'happy', mouth=.5)
    hetty.spine(bow=-3, lean=3)
    g.look(hetty, -10, -2, 0)
    near(s, 152, 720, x=800, rise=6)
    top = hetty.at['head'] + (0, 2.34, .2)
    s.add(props.box(top, UP, (5.6, .2, 4.), '#b98a56', soft=.08, grain=20), *[props.box(top + (x, .15, z), UP, size, '#a87644', soft=.06, grain=20) for x, z, size in ((-2.8, 0, (.2, .5, 4.2)), (2.8, 0, (.2, .5, 4.2)), (0, 2.05, (5.8, .5, .2)))])
    rng = np.random.default_rng(3)
    for n, high in ((4, .3), (3, .75), (2, 1.2)):
        for x in np.arange(n) - (n - 1) / 2:
            for z in (.9, -.7): s.add(*star(top + (x * 1.3, high, z), turn((0, 1, 0), rng.uniform(0, 90)) @ turn((1, 0, 0), 18), .74))
    edge = top + (-1.75, .1, 2.05)
    g.grip(hetty, 'R', g.Rod(edge - (1, 0, 0), edge + (1, 0, 0), .2), edge, (0, .1, 1), wish=(1, -.6, .2))
    g.arm(hetty, 'L', hetty.at['spine02'] + (.5, .9, 3.1), (-.8, .45, .3), (.1, .1, 1), (1, -1, 0))
    g.relaxed(hetty, 'L', 2.5, 0)
    elbow, wrist = hetty.at['lowerarm01.L'], hetty.at['wrist.L']
    way = unit(unit(wrist - elbow) * (1, .3, .3) + (0, -.25, .3))
    s.add(*tin(elbow + (wrist - elbow) * .55 + (0, -.85, .1) - way * .5, frame(way, (0, 1, 0))[:, [1, 0, 2]], 1.15))
    lit(s, (.2, .12, .9), (1.45, 1.14, .86), (.75, .4, -.5), (1.1, .9, 2.), (.42, .36, .54), seen=True)


@scene('sewing/crown')
def crown(s):
    """It's warm. It smells of vanilla."""
    her = s.heroine((0, 0, 0), 10, 'shy')
    her.spine(bow=8)
    g.look(her, 12, 24, 4)
    near(s, 226, 480, x=800, rise=8)
    at = her.at['neck01'] + (.1, -2.5, 2.8)
    F = turn((1, 0, 0), 14) @ turn((0, 1, 0), 20)
    s.add(*tin(at, F, 1.))
    for side, m in (('R', -1), ('L', 1)): lies(her, side, at + (1.1 * m, .25, .1), (-.25 * m, .1, 1), (m, -.4, .3), (.8, -1, 0), 1.5)
    lit(s, (-.2, .8, .55), (1.35, 1.06, .86), (.75, .4, -.5), (1.2, .8, 1.9), (.36, .3, .48), seen=True, lamps=[(at + (0, .6, .2), (2.4, 1.4, .45), 2.4)])


# ---- Mooring Lights: two lighthouses that talk

def signal(at, F, size=.72):
    """A ship's lantern, and before it, held by wire, a lens as big as a plate. `F` has its axes: where it shines to, up, and to its side. Gives its meshes, and where the shutter's handle is."""
    place = lambda a, u, b=0.: np.asarray(at, float) + F @ np.array([a, u, b], float) * size
    iron = dict(kind=METAL, shine=.5, gloss=22)
    turned = lambda pr, where, axis, color, **k: props.lathe(np.array(pr) * size, (where, F[:, axis]), color, **{**iron, **k})
    body = [(.01, -1.35), (.95, -1.35), (1., -1.25), (.82, -1.1), (.8, .9), (.98, 1.), (.98, 1.12), (.62, 1.45), (.4, 1.5), (.42, 1.72), (.52, 1.76), (.3, 1.95), (.01, 1.98)]
    out = [turned(body, place(0, 0), [2, 1, 0], '#6c5660'), turned([(.01, .9), (.62, .86), (.66, .7)], place(0, -.1), [1, 0, 2], '#fff0c0', kind=PLAIN)]
    t = np.linspace(0, 2 * np.pi, 80)
    out += [props.tube([place(1.7, -.05 + 1.12 * np.cos(a), 1.12 * np.sin(a)) for a in t], .1 * size, '#c9964a', **iron),
            turned([(.01, 1.92), (.5, 1.88), (.85, 1.78), (1.08, 1.68), (1.08, 1.62), (.01, 1.6)], place(0, -.05), [1, 0, 2], '#ffedb8', kind=PLAIN)]
    for b in (-1, 1): out += [props.tube([place(.3, -1.2, .7 * b), place(1.1, -1.1, .95 * b), place(1.68, -.5, 1. * b)], .035, '#c9964a', **iron), props.tube([place(.3, 1.05, .7 * b), place(1.1, .95, .9 * b), place(1.68, .45, 1. * b)], .035, '#c9964a', **iron)]
    # The shutter: slats that turn together.
    for u in np.linspace(-.7, .7, 6): out.append(props.box(place(1.05, u), F @ turn((0, 0, 1), 35), np.array((.05, .26, 1.5)) * size, '#40343c', soft=.01, **iron))
    lever = [place(1.05, .9, -.6), place(1.05, 1.4, -.9), place(1.05, 1.8, -1.3)]
    return out + [props.tube(lever, .06, '#8a6a4a', WET), props.lathe([(.01, .17), (.12, .12), (.17, 0), (.12, -.12), (.01, -.17)], (lever[-1], UP), '#a8432f', WET, shine=.6)], lever[-1]


@scene('norrey/anna')
def anna(s):
    """He puts his hand on the shutter, and takes it away, and puts it back."""
    him = s.person('elias', (1.25, 0, -.2), -34, 'sad')
    him.spine(bow=8)
    g.look(him, -46, 8, 6)
    near(s, 216, 470, x=990)
    at = spot(s, 620, 1130, 2.2)
    F = frame((-.62, .03, .78), (0, 1, 0))
    things, handle = signal(at, F)
    low = at[1] - 1.36 * .72
    s.add(*things, *props.table(low, 5., .7, '#7a4a34', 18))
    round_thing(him, 'L', handle, .16, (-.9, -.1, .25), (.1, .75, .6), (.5, -1, .1))
    rests(him, 'R')
    lit(s, (-.6, .1, .6), (1.25, .82, .5), (.7, .5, -.5), (.5, .6, 1.4), (.26, .25, .42), seen=True, lamps=[(at + (.3, 1.2, 1.2), (1.6, .95, .42), 2.4)])


@scene('norrey/hole')
def hole(s):
    """There's a hand in the hole in the blanket. It's palm up."""
    him = s.person('elias', (2.3, 0, -2.85), -14)
    at = np.array([0, 3.4, 1.6])
    s.view(at=at, scale=250, place=(810, 780), rise=44)
    f = unit((-.88, -.06, .47))
    g.arm(him, 'R', at - f * .75 + (.1, -.12, .5), f, (0, -1, .1), (.4, -1, -.2), ease=False)
    g.relaxed(him, 'R', .75, 3, thumb=(-10, 12, 12))
    rests(him, 'L')
    s.add(props.box((0, 2, -1.1), UP, (16, 20, .2), '#1c1226', PLAIN))                          # the dark behind it
    x, y = np.meshgrid(np.linspace(-5, 5, 760), np.linspace(-5, 10, 900), indexing='ij')
    fold = .16 * np.sin(x * 1.9 + .4 * np.sin(y * .5)) + .07 * np.sin(x * 4.3 + y * .3)
    holes = ((.1, 3.35, 1.05, .85), (-1.75, 5.5, .3, .38), (1.6, 1.6, .24, .2))
    away = np.min([np.hypot((x - a) / w, (y - b) / h) + .07 * np.sin(9 * np.arctan2(y - b, x - a) + a) + .05 * np.sin(23 * np.arctan2(y - b, x - a)) for a, b, w, h in holes], 0)
    stripe = lambda k, w, o=0.: (np.abs(((k + o) / 2.2) % 1 - .5) * 2.2 < w)[..., None]
    c = np.where(stripe(x, .34), linear('#7c2f3c'), linear('#a8484a')) * np.where(stripe(y, .34), .62, 1.)
    c = np.where(stripe(x, .05, .62) | stripe(y, .05, .62), linear('#e8b87e'), c)
    c = c * (1 + .16 * np.sin(x * 90) * np.sin(y * 90))[..., None]
    wool = p.Mesh(np.stack([x, y, .6 + fold + .12 * np.exp(-((away - 1) / .25) ** 2)], -1).reshape(-1, 3), props.grid(760, 900, False), c.reshape(-1, 3), p.CLOTH, 'props', sheen=.5, grain=20)
    if wool.normals[:, 2].mean() < 0: wool.f = wool.f[:, ::-1]
    wool.f = wool.f[(away.reshape(-1)[wool.f] > 1).all(1)]
    s.add(wool)
    # Threads hang loose at its edge.
    rng = np.random.default_rng(6)
    for a, b, w, h in holes[:2]:
        for k in np.arange(0, 2 * np.pi, .22):
            q = np.array([a + w * np.cos(k), b + h * np.sin(k), .72 + .16 * np.sin(a * 1.9)])
            way = np.array([-.3 * np.cos(k) + rng.normal(0, .1), -.25 * np.sin(k) * w - rng.uniform(.05, .2), .12]) * min(1, w + .2)
            s.add(props.tube([q - way * .3, q + way * .35, q + way * .6 + (0, -.08, .03)], .016, ('#a8484a', '#e8b87e', '#7c2f3c')[int(rng.integers(3))]))
    lit(s, (-.6, .35, .7), (1.35, .9, .56), (.7, .4, -.5), (1.5, .8, .5), (.3, .26, .38), seen=True)


@scene('norrey/bowls')
def bowls(s):
    """Two heads bend over two bowls, and they have the same ears."""
    old = s.person('tomas', (-2.15, .75, -4.4), 50, 'happy')
    young = s.person('elias', (1.25, -1.7, .5), 50, 'happy')
    for who, to, nod in ((old, 54, 28), (young, 54, 26)):
        sits(who, None)
        who.spine(bow=15)
        g.look(who, to, nod, 4)
    near(s, 154, 535, x=786, rise=5)
    for who in (old, young):
        R = who.R['root']
        lap = who.v[g.MOUTH] + R @ np.array([.1, -2.2, .95])
        s.add(*furniture.bowl(lap, .78))
        lies(who, 'L', lap + R @ np.array([.62, .28, .05]), R @ (-.15, .1, 1), R @ (1, -.35, 0), (.8, -1, -.2), 1.9)
        tip = lap + (0, .95, 0) + R @ np.array([0, .1, .1])
        end = tip + R @ np.array([-1.25, .7, .35])
        s.add(props.tube([tip, tip + (end - tip) * .2, end], [.05, .035, .04], '#d8d2de', METAL, shine=.7), props.lathe([(.002, -.06), (.16, -.03), (.2, .04), (.17, .03), (.002, -.02)], (tip, UP), '#d8d2de', METAL, shine=.7))
        holds(who, 'R', end - (end - tip) * .2, R @ (.6, -.2, .7), R @ (-.4, .8, .3), (.3, -1, -.1))
    lit(s, (.1, .8, .5), (1.5, 1.12, .72), (-.75, .4, -.5), (1.9, 1.3, .6), (.34, .31, .5), seen=True)


# ---- Who does the fires

people.Person('ember', dict(sex=0, age=9, cup=0, weight=.4), {'head-round': .3, 'chin-triangle': .3, 'nose-point-up': .6, 'measure-shoulder-decrease': 1., 'torso-scale-horiz-decr': 1., **people.eyes(.4, .1)},
              dict(skin='#f0c8ae', flush='#e67c68', deep='#ac705c', lips='#dc9484', iris=('#2a1c12', '#7a5230', '#c09058'), iris_size=34, lashes=.35, liner=.35, lash='#2c1c1a', warmth=1.4, freckles=110,
                   brow=dict(color='#6a4630', thick=.8, up=.01)), eyes=(1.38, 1.36, 1.22), nose=(.66, .7, .78), mouth=(.74, .8, 1), smile=.04, jaw=-.05, chin=(.85, .02), ears=.85, ways=dict(shy=dict(gaze=(4, 2))), more=[((0, 7.4, .5), (1.9, 1.9, 2.2), (1.05, 1.05, 1.05))])


@hairstyles.style('ember', shade='#5a3a28')
def wisps(head, rng, id, color='#8a5a38'):
    return hairstyles.pulled(head, rng, color, (0, 6.95, -.6), .1, volume=.14, lift=.3) + hairstyles.tendrils(head, rng, '#6e4226')


@costumes.outfit('ember')
def smock(o):
    t, w = costumes.t, costumes.w
    d = t.gown(o, '#8c7f96', w.plain(.03, .08), neck=.05, sleeve=1.5, arms=.13, wide=.12, tail=4., flare=.3, waist=False)
    t.apron(o, d, '#d8cdbd', dark='#c4b6a4', weave=w.plain(.035, .06), bib=(.85, 3.1), pocket=(.2, 1.1, .4, .6))


@scene('sewing/girl')
def girl(s):
    """She's about nine. She thinks it's a trick."""
    she = s.person('ember', (0, 0, 0), -8, 'shy', mouth=.3)
    smudged(she, .6)
    g.look(she, -10, -6, 6)
    near(s, 236, 570, x=805, rise=4)
    stances.joined(she, 'R', at=(0, -1.2, 1.6))
    lit(s, (-.5, .5, .65), (1.4, 1.06, .8), (.75, .4, -.5), (2., 1., .45), (.36, .3, .42), seen=True)


@scene('sewing/thumb')
def thumb(s):
    """The last bun. She eats it round the outside first."""
    she = s.person('ember', (0, 0, 0), -12, 'happy', gaze=(0, -4))
    smudged(she, .6)
    g.look(she, -6, 4, 7)
    at = she.v[g.MOUTH] + she.R['head'] @ np.array([0, -.62, .62])
    G = holding.toward(she, at)
    F = np.stack([G[:, 0], -G[:, 2], G[:, 1]], 1)                                # we see its top
    bun = star(at, F, .86)[0]
    q = (bun.v - at) @ F
    a, r = np.arctan2(q[:, 2], q[:, 0]), np.hypot(q[:, 0], q[:, 2])
    up = np.abs((a - 1.57 + np.pi) % (2 * np.pi) - np.pi)
    bite = .53 - .06 * np.abs(np.sin(a * 4.5)) + .5 * np.clip((up - 1.2) / .08, 0, 1)
    most = np.minimum(bite, .68 + .4 * np.clip((up - 2.2) / .3, 0, 1))                       # her hands press it at its sides
    bun.color = np.where((r > bite)[:, None], linear('#f7e3b4'), bun.color)
    bun.v = at + q * np.stack([np.minimum(1, most / r), 1 + 0 * r, np.minimum(1, most / r)], 1) @ F.T
    bun = p.Mesh(bun.v, bun.f, bun.color, p.CLOTH, 'props', shine=.2, gloss=20, grain=12)
    s.add(bun)
    for side, m in (('R', -1), ('L', 1)):
        out = F @ unit((m, 0, -.27))
        closes(she, side, g.Solid(bun), at + out * .66, F[:, 1] * .8 - out * .35 + F[:, 2] * .2, out, (.5, -1, 0), gap=-.03, most=(62, 50, 25))
    near(s, 262, 590, x=805, rise=4)
    lit(s, (-.5, .5, .65), (1.4, 1.06, .8), (.75, .4, -.5), (2., 1., .45), (.36, .3, .42), seen=True)

