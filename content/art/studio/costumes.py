"""Who wears what: `clothes(human, id)` dresses a posed body as a figure of `content/art/characters`."""
import numpy as np
from scipy.interpolate import CubicSpline
import tailor as t
import weaves as w
from gloves import glove
from paint import METAL, WET, linear
from wardrobe import SATIN, axes, borders, draped, strewn, swathe

OUTFITS = {}
GOLD = '#e3b04b'


def outfit(*ids):
    def keep(f):
        for i in ids: OUTFITS[i] = f
        return f
    return keep


def clothes(human, id):
    """All that a figure wears, in the layers 'clothes' and 'overlay'."""
    o = t.Outfit(human)
    (OUTFITS.get(id) or OUTFITS[id.split('_')[0]])(o)
    return o.done()


def turtleneck(o, color, weave, **more):
    rib = w.rib(.12)
    j = o.wear(t.jumper(neck=.5, color=color, ribs=rib, **{'slack': .03, **weave, **more}))
    o.add(t.roll(j, color=color, **rib))
    return j


def flower(o, worn, x, y, petal, heart, size=.13):
    """In a buttonhole."""
    F = o.on(worn, 'front')
    q, n = F.on([(x, y), (x + .02, y - .15), (x + .05, y - .34)])
    o.add(t.tube(q + n * [[.17], [.13], [.1]], [.022, .018, .015], color='#5f8a58'))
    p, A = t.frames(F, [(x, y)])
    v, f = t.turned([(.2, 0), (.85, .18), (1, .42), (.8, .5), (.4, .32), (.001, .25)], 12)
    for ring, (n, r) in enumerate(((7, 1.), (5, .55))):
        a = np.arange(n) * 2 * np.pi / n + ring
        at = p + (np.stack([np.cos(a) * r, np.sin(a) * r, np.full(n, 1.3 + ring * .25)], 1) * size) @ A[0].T
        o.add(t.many(v * size * [.75, .75, .6], f, at, np.repeat(A, n, 0), color=petal))
    v, f = t.ball()
    o.add(t.many(v * size * .32, f, p + A[:, :, 2] * size * 2, A, color=heart))


def towel(o, worn, color, stripe, x=.95, low=2.1):
    """Over a shoulder, as in kitchens."""
    def woven(q):
        m = sum(t.smooth(.035, .02, np.abs(q[:, 1] - y)) for y in (.2, .3, .4))[:, None]
        return linear(color) * (1 - m) + linear(stripe) * m
    o.add(t.over(worn, x, low, end=1.8, color=woven, width=lambda s: .52 + .08 * np.cos(s * 9), lift=.07, step=.025, stiff=3, **w.plain(.035, .04)))


# ---- Elias

def fisherman(o, **more):
    blue, rib = '#2b4478', w.rib(.12)
    j = t.jumper(neck=.5, color=blue, ribs=rib, **{'slack': .06, 'folds': .07, **w.knit(.062), **more})
    j = o.wear(t.roped(j, 1.32, w.fisher()))
    o.add(t.roll(j, color=blue, **rib))
    return j


@outfit('elias', 'elias_wet', 'elias_soaked')
def elias(o):
    t.trousers(o, '#2f2b45')
    fisherman(o, low=.5)


@outfit('elias_blue')
def elias_blue(o):
    t.trousers(o, '#2f2b45')
    j = fisherman(o)
    c = t.jacket(o, '#2c3f73', 'wide', facing='#344a82', weave=w.wool(), closes=1.55, overlap=.62, rows=[(s, y) for y in (1.15, .2, -.7) for s in (-.42, .5)],
                 button='#d2a653', size=.13, holes=0, kind=METAL,
                 collar_=.8, tail=3., wide=.17, arms=.13)
    return j, c


@outfit('elias_coat')
def elias_coat(o):
    """His father's coat, and the heroine's scarf, which he hasn't given back."""
    (j, c), wool = elias_blue(o), w.rib(.15)
    t.end_of_scarf(o, c, '#2b8288', x=-.02, top=4.05, long=2.6, lift=.16, layer='overlay', weave=wool)
    t.wrap(o, j, '#2b8288', thick=.21, loops=2, layer='overlay', weave=wool, low=.06)


@outfit('elias_wedding')
def elias_wedding(o):
    t.trousers(o, '#2f2b45')
    linen = w.plain(.02, .02)
    s = t.shirt(o, '#f1eef6', sleeve=t.ROLLED, open_=.35, weave=linen, collar_=False, until=2.3)
    v = t.waistcoat(o, '#3f6b62', weave=w.tweed(('#9cc0a8', '#20403c')), button='#4a3527')
    t.shirt_collar(o, s, '#f1eef6', .35, weave=linen, lift=(.03, .22))
    flower(o, v, 1.0, 2.85, '#f6cf98', '#9a5c34', .11)


# ---- Ansel

def ansel_coat(o):
    tweed = w.tweed(('#b9c2a8', '#39463f', '#b08d5f'))
    t.jacket(o, '#62726b', 'wide', facing='#74857c', weave=tweed, open_=.52, closes=.5, rows=[(s * .82, y) for s in (-1, 1) for y in (.2, -.7)], button='#4a3527',
             size=.13, wide=.13, arms=.11, tail=4.)


@outfit('ansel', 'ansel_piano', 'ansel_hat')
def ansel(o):
    t.trousers(o, '#3a3840')
    turtleneck(o, '#efe2c8', w.cables())
    ansel_coat(o)


@outfit('ansel_oilskin')
def ansel_oilskin(o):
    t.trousers(o, '#3a3840')
    turtleneck(o, '#efe2c8', w.cables())
    skin = dict(shine=.25, gloss=18, sheen=.2)
    c = o.wear(t.coat(None, .17, .14, 1.97, 4., folds=.1, color='#edb12e', slack=.03, **skin))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.3, -4.8, 'c'), (.3, -4.8, 'c'), (.3, 3.9, 'c'), (-.3, 3.9, 'c')], lift=.06, stiff=0, color='#edb12e', **skin))
    o.add(t.buttons(F, [(0, y) for y in np.arange(3.3, -1.2, -.85)], size=.12, color='#5b4038', lift=.07))
    o.add(t.collar(c, top=.42, fall=lambda s: 1.5 - .8 * t.smooth(0, .6, s), part=152, stand=.35, color='#f2bb3c', lift=(.08, .18), chart=o.whole(c), seam=t.SEAM, **skin))          # the hood lies on his back


def dinner_jacket(o, tail=0.):
    t.trousers(o, '#2b2a3e')
    s = t.shirt(o, '#f4f2f8', plain=True, button='#2b2a3e', weave=w.stripes('#ffffff', '#e2dfea', .12, .25))
    t.bow(o, s, '#2b2a3e', size=.95, shine=.2, gloss=14)
    t.jacket(o, '#2b2a3e', 'peaked', facing='#37364f', weave=w.twill(.02, dark=.06), face=dict(shine=.25, gloss=12), closes=.75, rows=[(.02, .45)], button='#4a4863',
             breast=True, tail=tail)


@outfit('ansel_jacket')
def ansel_jacket(o): dinner_jacket(o)


@outfit('ansel_concert')
def ansel_concert(o): dinner_jacket(o, 3.)


# ---- Corvin

def frock(o, coat, velvet, vest, weave, vest_weave):
    t.trousers(o, '#3a3650')
    s = t.shirt(o, '#f4f0f6', plain=True, until=2.3)
    t.waistcoat(o, vest, weave=vest_weave)
    t.bow(o, s, velvet, shine=.12, gloss=10)
    c = t.jacket(o, coat, 'peaked', facing=velvet, weave=weave, face=dict(sheen=.5), open_=.42, closes=.4, rows=[(.75, -.2), (-.75, -.2)], button=velvet, tail=4.)
    return c


@outfit('corvin')
def corvin(o): frock(o, '#7f88a8', '#3a2f55', '#c98f3a', w.wool(), w.brocade(.7))


@outfit('corvin_wedding')
def corvin_wedding(o):
    c = frock(o, '#5a2f5e', '#35204a', '#c9c3e4', w.wool(), w.brocade(.7, 1.15, .88))
    flower(o, c, 1.12, 2.75, '#f6eef2', '#ffffff', .12)


@outfit('corvin_summer')
def corvin_summer(o):
    t.trousers(o, '#cfc3b0')
    s = t.shirt(o, '#f4f0f6', plain=True)
    t.tie(o, s, '#7b3a6e', weave=w.twill(.03, dark=.2))
    c = t.jacket(o, '#cfc3b0', weave=w.plain(.03, .06), closes=.9, rows=[(.02, .55), (.02, -.2)], button='#8a7a68', breast=True,
                 pockets=[(1.15, -.3, .4), (-1.15, -.3, .4)])
    t.handkerchief(o, c, '#a65c93')


@outfit('corvin_sleeves')
def corvin_sleeves(o):
    t.trousers(o, '#35334a')
    s = t.shirt(o, '#e4dfe8', sleeve=t.ROLLED, open_=.45, weave=w.plain(.02, .05), collar_=False, until=2.3)
    t.waistcoat(o, '#35334a', weave=w.brocade(.6, 1.5, .85), button='#8e8aa8')
    t.shirt_collar(o, s, '#e4dfe8', .45, lift=(.03, .22))


@outfit('corvin_apron')
def corvin_apron(o):
    t.trousers(o, '#35334a')
    s = t.shirt(o, '#f1eef6', sleeve=t.ROLLED, open_=.35, weave=w.plain(.02, .02), collar_=False, tied=True)
    cafe_apron(o, s)
    t.shirt_collar(o, s, '#f1eef6', .35, weave=w.plain(.02, .02), lift=(.02, .15))


def cafe_apron(o, s):
    """Whoever washes up in the café gets one, with a cup that Mira has embroidered."""
    t.apron(o, s, '#b83a4c', dark='#cc5361', weave=w.twill(.012, dark=.05), pocket=(0, 1.72, .5, .74))
    F = o.on(s, 'front')
    for path in ([(-.2, 1.52), (-.17, 1.26), (-.09, 1.18), (.09, 1.18), (.17, 1.26), (.2, 1.52), (-.2, 1.52)], [(.19, 1.46), (.31, 1.4), (.17, 1.28)]):
        p, n = F.on(t.line(path, .03))
        o.add(t.tube(p + n * .16, .014, color='#fff1dc', around=6))


# ---- the railway

@outfit('hana', 'hana_cap')
def hana(o):
    s = t.shirt(o, '#fff6ea', plain=True, points=.5, band=False)
    c = t.jacket(o, '#84283f', 'peaked', facing='#943348', weave=w.wool(), closes=2.15, overlap=.5, rows=[(x, y) for y in (1.75, .95, .15, -.6) for x in (-.34, .4)],
                 button='#f0c25c', size=.1, holes=0, kind=METAL,
                 wide=.1, arms=.1, tail=3.)
    t.bow(o, s, '#2e2a4c', size=.9, tails=.75, shine=.25, gloss=14)
    for s_ in 'LR':
        for y in (.35, .52): o.add(t.band_on(o, c, s_, y, .07, lift=.045, color='#f0c25c', shine=.4))
    for m in (-1, 1):
        path = [t.rest_at(c, m * x) for x in (.95, 1.25, 1.6, 1.9)]
        o.add(t.strap(c, path, .42, color='#e8b84e', lift=.07, shine=.3, **w.rib(.06)))
    winged_wheel(o, o.on(c, 'front'), 1.12, 2.45)


def winged_wheel(o, F, x, y, size=1.):
    p, A = t.frames(F, [(x, y)])
    p, A = p[0] + A[0][:, 2] * .13, A[0]
    a = np.linspace(0, 2 * np.pi, 24, endpoint=False)
    o.add(t.tube(p + (np.stack([np.cos(a), np.sin(a), a * 0], 1) * .085 * size) @ A.T, .018 * size, True, color=GOLD, kind=METAL))
    for s in (-1, 1):
        for k in range(3):
            q = np.array([[.1, .02 - k * .035, 0], [.22, .05 - k * .04, .01], [.36 - k * .07, .1 - k * .05, 0]]) * [s, 1, 1] * size
            o.add(t.tube(p + q @ A.T, np.array([.016, .022, .006]) * size, color=GOLD, kind=METAL))


def whites(o, wide=.11, arms=.11, sleeve=1.97, scarf='#c8402f', fall=.42, low=-.9, **more):
    """A cook's jacket, with a scarf round the neck; `low`: how far down one sees it."""
    twill = w.twill(.02, dark=.04)
    c = o.wear(t.coat(None, wide, arms, sleeve, 0, pad=.03, color='#fbf5ee', slack=.03, thickness=.04, **twill, **more))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.55, -1., 'c'), (.4, -1., 'c'), (.4, 3.85, 'c'), (-.7, 3.8, 'c'), (-.6, 2.5)], lift=lambda q: .045 * t.smooth(.4, .1, q[:, 0]) - .02, stiff=0,
                  color='#fbf5ee'))
    q, n = F.on(t.line([(-.55 - (low + .9) * .015, low), (-.6, 2.5), (-.69, 3.6)], .04))
    o.add(t.tube(q + n * .05, .018, color=scarf, around=6))
    o.add(t.buttons(F, [(x, y) for y in (2.9, 2.1, 1.3) if y > low + .1 for x in (-.42, .42)], size=.085, color='#2e2a44', lift=.06))
    if fall: o.add(t.collar(c, top=.24, fall=fall, part=168, color='#fbf5ee', lean=lambda s: -.2 * s ** 6, chart=o.whole(c)))
    t.wrap(o, c, scarf, thick=.12, loops=1, low=.22)
    for s_, l in ((-1, .72), (1, .6)):                                  # both ends come out of the knot
        o.add(t.patch(F, [(s_ * -.02, 4.06, 'c'), (s_ * .1, 4.06, 'c'), (s_ * .3, 4.0 - l * .6), (s_ * .38, 4. - l, 'c'), (s_ * .1, 3.92 - l, 'c')], lift=.13, bulge=.05, stiff=2, color=scarf))
    o.add(t.patch(F, [(-.15, 4.16), (.15, 4.14), (.17, 3.95), (.1, 3.86), (-.12, 3.87), (-.17, 3.97)], lift=.2, bulge=.12, stiff=2, color=scarf))
    return c, twill


def skirt(o, color):
    return o.wear(t.Cut(lambda q: t.all_of(1.12 - q.height, q.height + .3, np.where(q.arm > -.5, -1, 1)), .13, lambda q: t.smooth(.85, 1., q.height) * .9,
                        color=color, tail=5., flare=.2, gravity=.006, stiff=.2, **w.twill(.03)))


@outfit('hana_kitchen')
def hana_kitchen(o):
    whites(o)
    o.add(t.band(o.on(skirt(o, '#3a3754'), 'waist'), .05, .3, lift=.05, color='#24213a'))


@outfit('purser')
def purser(o):
    t.trousers(o, '#2f3d66')
    s = t.shirt(o, '#f2ede6', plain=True, weave=w.plain(.02, .02))
    t.tie(o, s, '#22263c', weave=w.twill(.03, dark=.15))
    c = t.jacket(o, '#2f3d66', 'peaked', facing='#374673', weave=w.wool(), closes=1.5, overlap=.56, rows=[(x, y) for y in (1.1, .2, -.7) for x in (-.4, .46)],
                 button=GOLD, size=.12, holes=0, kind=METAL, wide=.17, tail=2.)
    for s_ in 'LR':
        for y in (.4, .56, .72): o.add(t.band_on(o, c, s_, y, .07, lift=.045, color=GOLD, shine=.4))


# ---- coats

def trench(o, color, shirt, tie, **more):
    t.trousers(o, '#4a4450', wide=.12)
    s = t.shirt(o, shirt, plain=True, until=1.2, tied=True)
    t.tie(o, s, tie, 2.65, weave=w.twill(.03, dark=.15))
    cloth = w.twill(.008, dark=.04)
    c = t.jacket(o, color, 'wide', facing=color, weave=cloth, closes=1.3, overlap=.55, rows=[(x, y) for y in (.85, -.75) for x in (-.42, .46)], button='#6b4a2c',
                 size=.11, wide=.16, arms=.125, tail=2.4 if hasattr(o.human, 'folded') else 4., collar_=.6, tied=True, **more)          # it ends in the lap of who sits
    leather, F = '#6b4a2c', o.on(c, 'front')
    t.belt(o, c, .05, .36, color, leather, lift=.14, weave=cloth, seam=t.SEAM * .7)
    for m in (-1, 1):
        o.add(t.strap(c, [t.rest_at(c, m * x) for x in (1.0, 1.3, 1.65, 1.95)], .38, color=color, lift=.07, seam=t.SEAM * .6, **cloth))
        if not hasattr(o.human, 'folded'): o.add(t.patch(F, [(m * x, y, 'c') for x, y in ((1.02, -.95), (1.3, -.9), (1.62, -1.95), (1.34, -2.0))][::m], lift=.05, stiff=2, color=color, seam=t.SEAM * .6, **cloth))          # pockets, cut aslant, which would be bent over the lap of who sits
    for s_ in 'LR': o.add(t.band_on(o, c, s_, .3, .28, lift=.06, color=color, seam=t.SEAM * .6, weave=cloth))


@outfit('marlow')
def marlow(o): trench(o, '#c79e6b', '#e8e6f2', '#4a3a66')


@outfit('emil')
def emil(o): trench(o, '#c7a478', '#ece6dc', '#5a4a62', folds=.03)


@outfit('tomas')
def tomas(o):
    t.trousers(o, '#3a3840')
    j = turtleneck(o, '#c9b79a', w.knit(.08))
    duffel = w.tweed(('#9a9d80', '#2f3429', '#8c7a50'), amount=.16)
    c = o.wear(t.coat(t.open_to((-9, -1), (3.55, -1), (3.6, 0), (4.6, .7)), .17, .14, 1.97, 4., folds=.1, color='#6b6f58', slack=.03, **duffel))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.34, -4.8, 'c'), (.8, -4.8, 'c'), (.8, 3.95, 'c'), (-.34, 3.95, 'c')], lift=lambda q: .11 * t.smooth(.7, .3, q[:, 0]) - .03, stiff=0,
                  color='#6b6f58', **duffel))
    for i, y in enumerate((2.6, 1.55, .5, -.5)):                  # he has carved them himself; the third is from another tree
        p, A = t.frames(F, [(-.02, y)])
        p, A = p[0] + A[0][:, 2] * .17, A[0]
        s = np.linspace(-1, 1, 11)
        o.add(t.tube(p + np.stack([s * .26, 0 * s, 0 * s], 1) @ A.T, .065 * np.sqrt(1.02 - s ** 6) * (1 - .35 * s ** 2), color='#e0b47c' if i == 2 else '#a06a38',
                     shine=.25, gloss=25))
        for m in (-1, 1):
            for dy in (-.035, .035):
                q, n = F.on(t.line([(m * .02 - .02, y + dy * .5), (m * .3, y + dy), (m * .62, y + dy * 1.6)], .05))
                o.add(t.tube(q + n * np.linspace(.17, .1, len(q))[:, None], .022, color='#2e2a33', around=7))
            o.add(t.patch(F, [(m * .55, y + .14, 'c'), (m * .85, y + .14, 'c'), (m * .85, y - .14, 'c'), (m * .55, y - .14, 'c')], lift=.11, stiff=1, color='#4a3527',
                          **w.leather()))
    o.add(t.collar(c, top=.32, fall=.85, part=155, color='#6b6f58', lift=(.08, .17), chart=o.whole(c), seam=t.SEAM, **duffel))


def oilskin(color): return dict(color=color, shine=.55, gloss=30, sheen=.12)


@outfit('tilda')
def tilda(o):
    t.trousers(o, '#34456f')
    turtleneck(o, '#34456f', w.knit(.07))
    edge = t.open_to((-9, .3), (0, .22), (3., .3), (3.8, .55), (4.6, .7))
    c = o.wear(t.coat(edge, .2, .17, 1.97, 4., slack=.03, folds=.13, **oilskin('#eda81f')))
    F = o.on(c, 'front')
    for m in (-1, 1):                                              # a broad border keeps rain out, and horn toggles shut it
        up = np.linspace(-4.6, 3.9, 20)
        border = [(m * (edge(y) + wide), y, *'c' * (y in up[[0, -1]])) for wide, way in ((-.01, 1), (.46, -1)) for y in up[::way]]
        o.add(t.patch(F, border, lift=lambda q: .05 - .04 * t.smooth(3.2, 3.6, q[:, 1]), stiff=0, seam=t.SEAM * .8, **oilskin('#f4b834')))
        pocket = [(m * x, y, 'c') for x, y in ((.95, -.5), (1.75, -.5), (1.75, -.85), (.95, -.85))]
        o.add(t.patch(F, pocket, lift=.07, stiff=2, seam=t.SEAM * .7, **oilskin('#f4b834')))
    for y in (2.9, 1.9, .9, -.1): toggle(o, F, float(edge(y)) + .23, y)
    cord = dict(color='#6e4526', **w.corduroy(.07))
    o.add(t.collar(c, top=.42, fall=lambda s: .72 + .12 * s ** 4, part=150, stand=.35, lift=(.07, .15), lean=lambda s: -.25 * s ** 4, chart=o.whole(c), seam=t.SEAM, **cord))
    for s_ in 'LR': o.add(t.band_on(o, c, s_, None, .42, lift=.05, weave=cord))


def toggle(o, F, x, y):
    """A toggle of horn on one front, its loop on the other."""
    for m in (-1, 1):
        o.add(t.patch(F, [(m * (x - .1), y + .12, 'c'), (m * (x + .16), y + .12, 'c'), (m * (x + .2), y), (m * (x + .16), y - .12, 'c'), (m * (x - .1), y - .12, 'c')], lift=.1, stiff=1, color='#6e4526', **w.leather()))
        p, A = t.frames(F, [(m * (x - .12), y)])
        s = np.linspace(-1, 1, 11)[:, None]
        o.add(t.tube(p + A[0][:, 2] * .17 + s * A[0][:, 1] * .17, .05 * np.sqrt(1.02 - s[:, 0] ** 6), color='#f3e6cc', shine=.5, gloss=30))


@outfit('tilda_wedding')
def tilda_wedding(o):
    t.trousers(o, '#34456f')
    s = t.shirt(o, '#f7f2f6', plain=True, points=.45, weave=w.stripes('#ffffff', '#dcd4e2', .13, .2))
    green = w.flowers('#1f6a62', '#5fb0a0', '#e2c878', .62, '#17504c')
    c = o.wear(t.coat(t.open_to((-9, -1), (2.5, -1), (2.55, .05), (3.8, .5), (4.6, .7)), .2, .18, 1.93, 4., color='#ffffff', slack=.03, **green))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.16, -4.8, 'c'), (.5, -4.8, 'c'), (.5, 2.3), (.1, 2.6, 'c'), (-.16, 2.45, 'c')], lift=lambda q: .06 * t.smooth(.5, .1, q[:, 0]) - .02, stiff=0,
                  color='#ffffff', **green))
    o.add(t.buttons(F, [(0, y) for y in (2.1, 1.2, .3, -.6)], size=.11, color='#e2b04e', lift=.07, holes=0, kind=METAL))
    fur = dict(color='#cfc2b6', tip='#fffaf0', long=.2, layer='clothes')
    k = t.collar(c, top=.3, fall=lambda s: .75 + .25 * t.smooth(.5, 1, s), part=150, color='#cfc2b6', lift=(.06, .12), chart=o.whole(c))
    o.add(k, t.fur(k, count=26000, **fur))
    for s_ in 'LR':
        k = t.band_on(o, c, s_, .0, .45, lift=.05, color='#cfc2b6')
        o.add(k, t.fur(k, count=9000, **fur))
    t.gem(o, F, (-.95, 2.95), .14, '#c8404e', lift=.3)


def vane_waistcoat(o):
    """What he has on under any coat, with the tie in his waistcoat."""
    t.trousers(o, '#3c3b50')
    s = t.shirt(o, '#f4f0f6', plain=True, band=False)
    t.waistcoat(o, '#2b2940', closes=1.9, weave=w.brocade(.6, 1.3, .9), button='#8e8aa8')
    t.tie(o, s, '#7b3a6e', 2.05, .24, .19, lift=.04, weave=dict(w.twill(.03, dark=.15), shine=.3, gloss=14))


def vane_suit(o, **more):
    vane_waistcoat(o)
    return t.jacket(o, '#3c3b50', 'peaked', facing='#454459', weave=w.pinstripes(), closes=1.25, overlap=.5, rows=[(x, y) for y in (.85, .05, -.75) for x in (-.36, .42)],
                    button='#8e8aa8', size=.09, breast=True, tail=2., **more)


@outfit('vane', 'vane_cuffs')
def vane(o): t.handkerchief(o, vane_suit(o), '#f3e7f0')


def evening_scarf(o, color):
    """He hasn't taken off his scarf: silk that hangs round the neck, where the collar would be, one end lower than the other, with a fringe at both."""
    c = vane_suit(o, collar_=0)
    silk, low = dict(color=color, shine=.35, gloss=16, sheen=.4), {1: 1.2, -1: .35}
    ends = [[t.rest_at(c, m * x, y) for x, y in ((.8, 3.3), (.74, 2.7), (.7, (2.7 + low[m]) / 2), (.66, low[m]))] for m in (1, -1)]
    over = [t.rest_at(c, .88), t.rest_at(c, 0, 3.9, True), t.rest_at(c, -.88)]
    o.add(t.strap(c, ends[0][::-1] + over + ends[1], lambda s: .5 + .16 * np.abs(2 * s - 1) ** 2, lift=.15, stiff=10, **silk))
    F = o.on(c, 'front')
    for m, x in [(m, m * (.66 + .3 * u)) for m in (1, -1) for u in np.linspace(-1, 1, 13)]:
        q, n = F.on([(x, low[m] + .05), (x * 1.01, low[m] - .13), (x * 1.02, low[m] - .3)])
        o.add(t.tube(q + n * [[.17], [.14], [.1]], [.024, .022, .014], around=6, **silk))


@outfit('vane_roof')
def vane_roof(o): evening_scarf(o, '#dccfba')


@outfit('vane_scarf')
def vane_scarf(o): evening_scarf(o, '#4f8f9a')


# ---- Jonah

def cardigan(o, wool, edge, bow=None):
    t.trousers(o, '#4a4038')
    s = t.shirt(o, '#f7ebdd', points=.55, weave=w.plain(.02, .03), steps=30)
    if bow: t.bow(o, s, bow, weave=w.dots('#e2a93c', '#b0404a', .16))
    rib = w.rib(.12)
    e = t.open_to((-9, .2), (0, .22), (1.5, .3), (3., .5), (3.9, .72), (4.6, .85))
    def keep(q): return t.all_of(2. - q.arm, -.02 - q.neck, np.where(q.arm > 0, 1, q.height - .1), np.where(q.leg > .25, -1, 1),
                                 np.where(q.front > 0, np.abs(q.px) - e(q.py), 1))
    c = o.wear(t.Cut(keep, lambda q: np.where(q.arm > 0, .09 - .03 * t.smooth(1.8, 1.9, q.arm), .12 - .03 * t.smooth(-.4, -.1, q.neck)),
                     lambda q: t.any_of(t.smooth(1.84, 1.9, q.arm), t.smooth(-.25, -.05, q.neck)) * .8, color=wool, slack=.05, stiff=.12, thickness=.07, folds=.07, **w.knit(.085),
                     trims=[(lambda q: q.arm - 1.84, rib), (lambda q: np.where(q.arm < 0, .34 - q.height, -1), rib),
                            (lambda q: np.where((q.front > 0) & (q.arm < 0), e(q.py) + .27 - np.abs(q.px), np.where(q.arm < 0, q.neck + .25, -1)),
                             dict(rib, color=edge))]))
    F = o.on(c, 'front')
    o.add(t.buttons(F, [(-e(y) - .13, y) for y in (1.6, .8, 0., -.8)], size=.09, color='#8a5a34', lift=.02))
    return c


def headphones(o, c):
    """Resting round his neck."""
    N, F = o.whole(c), o.on(c, 'front')
    a = np.linspace(-105, 105, 30)
    p, n = N.on(np.stack([np.radians((a + 360) % 360 - 180) * N.girth, .1 - .3 * np.abs(a / 105) ** 3], 1))
    ends, out = F.on([(.95, 3.6), (-.95, 3.6)])
    way = np.concatenate([ends[:1] + out[:1] * .12, p + n * .1, ends[1:] + out[1:] * .12])
    if np.linalg.norm(way[0] - way[1]) > np.linalg.norm(way[0] - way[-2]): way[[0, -1]] = way[[-1, 0]]
    s = np.r_[0, np.cumsum(np.linalg.norm(np.diff(way, axis=0), axis=1))]
    o.add(t.tube(CubicSpline(s, way)(np.linspace(0, s[-1], 90)), .045, color='#2a2438', shine=.3, gloss=25, flat=1.7))
    for m in (-1, 1):
        q, A = t.frames(F, [(m * .95, 3.5)])
        v, f = t.turned([(.8, 0), (1, .12), (1, .5), (.92, .62), (.7, .68), (.62, .6), (.001, .6)], 32)
        o.add(t.many(v * [.24, .31, .24], f, q + A[:, :, 2] * .06, A, color='#2a2438', shine=.4, gloss=30))
        v, f = t.turned([(.5, .6), (.5, .7), (.001, .72)], 32)
        o.add(t.many(v * [.24, .31, .24], f, q + A[:, :, 2] * .06, A, color='#c98f3a', kind=METAL))


@outfit('jonah')
def jonah(o): headphones(o, cardigan(o, '#4c8a62', '#5e9e74'))


@outfit('jonah_bare')
def jonah_bare(o): cardigan(o, '#4c8a62', '#5e9e74')


@outfit('jonah_wedding')
def jonah_wedding(o): headphones(o, cardigan(o, '#a63d4a', '#e2a93c', '#ffffff'))


# ---- at work

@outfit('idris')
def idris(o):
    t.trousers(o, '#3a3754')
    c, twill = whites(o, .13, .11, .84, '#eda23a', 0, 2.1, folds=.08)
    for s_ in 'LR': o.add(t.band_on(o, c, s_, None, .4, lift=.05, color='#fbf5ee', weave=twill))
    t.apron(o, c, '#3f5a6e', dark='#33495c', weave=w.twill(.022, dark=.12), bib=(.9, 2.2), pocket=(.3, 1.4, .45, .8))


LINEN = dict(color='#efdfc0', weave=w.plain(.018, .025))


def gardener(o, **apron):
    """Rowan's shirt of unbleached linen, and his leather apron over it."""
    t.trousers(o, '#5a4a3c')
    s = t.shirt(o, sleeve=t.ROLLED, open_=.5, button='#8a5a34', collar_=False, folds=.1, tied=True, **LINEN)
    t.apron(o, s, '#8a5230', dark='#a56a40', weave=w.leather(), bib=(.92, 2.35), shine=.22, gloss=14, **apron)
    t.shirt_collar(o, s, open_=.5, points=.62, fall=.4, lift=(.02, .13), **LINEN)
    return s


@outfit('rowan')
def rowan(o):
    s = gardener(o, pocket=(0, 1.35, .7, 1.0))
    F = o.on(s, 'front')
    o.add(t.buttons(F, [(-.8, 2.2), (.8, 2.2)], size=.08, color='#ffc966', lift=.14, holes=0, kind=METAL))
    for x, y in ((-.4, 1.9), (-.3, 1.95)):                         # shears, and a twig of glass
        p, n = F.on([(x, 1.25), (x + (x + .35) * .6, y)])
        o.add(t.tube(p + n * .15, .03, color='#a8aec0', kind=METAL))
    p, n = F.on(t.line([(.3, 1.2), (.36, 1.7), (.26, 2.05)], .05))
    o.add(t.tube(p + n * .16, .018, color='#7bb6be', kind=WET))
    v, f = t.ball()
    p, A = t.frames(F, [(.26, 2.05), (.42, 1.86), (.24, 1.75), (.38, 1.62)])
    o.add(t.many(v * [.05, .09, .03], f, p + A[:, :, 2] * .17, A, color='#bdf1ef', kind=WET))


@outfit('theo')
def theo(o):
    t.trousers(o, '#33324a')
    cotton = w.twill(.02, dark=.05)
    s = t.shirt(o, '#30304a', sleeve=t.ROLLED, open_=.5, button='#8f8ca8', weave=cotton, collar_=False, folds=.08)
    for m in (-1, 1): o.add(t.over(s, m * 1.0, -.6, to=m * .3, end=.2, up=m * 1.02, width=.22, lift=.05, color='#a33a52', **w.rib(.055)))
    F = o.on(s, 'front')
    for m in (-1, 1):
        p, A = t.frames(F, [(m * 1.0, 1.2)])
        ring = t.line([(-1, -1, 'c'), (1, -1, 'c'), (1, 1, 'c'), (-1, 1, 'c')], .3, True) * [.14, .1]
        o.add(t.tube(np.c_[ring, np.full(len(ring), .1)] @ A[0].T + p[0], .025, True, color=GOLD, kind=METAL))
    t.shirt_collar(o, s, '#38385a', .5, weave=cotton, lift=(.02, .15))


@outfit('mira')
def mira(o):
    t.trousers(o, '#3e4a66')
    stripes = w.stripes('#ffffff', '#3e6e9a', .36, .32, True)
    s = o.wear(t.drawn_in(t.jumper(neck=-.28, low=.1, sleeve=.62, wide=.09, arms=.1, color='#fff1dc', slack=.04, stiff=.05, thickness=.035, cuff=.01, **stripes)))
    cafe_apron(o, s)
    towel(o, s, '#f3e7d2', '#2f7f88', -.95, 2.62)                 # it ends above the bib


@outfit('mira_wedding')
def mira_wedding(o):
    silk = w.flowers('#2c7f86', '#ffe2a0', '#e0894a', .6, '#62b8b4')
    d = t.gown(o, '#ffffff', silk, neck=-.2, top=lambda x: 3.35 + .75 * (x / .85) ** 2, sleeve=.6, arms=.11, puff=.06, flare=.35)
    W = o.on(d, 'waist')
    o.add(t.band(W, -.05, .42, lift=.05, color='#e8a92f', **w.stripes('#ffffff', '#d8c8b0', .16, .35, True)))
    o.add(t.beads(*necklace(o, .55), .055, '#f3d3d0'))


# ---- ladies

@outfit('frost', 'frost_scarf')
def frost(o):
    cloth = w.flowers('#7c6aae', '#d6c6f4', '#f6e3a8', .5, '#5f529a', .1)
    d = t.gown(o, '#ffffff', cloth, neck=.15, sleeve=1.97, arms=.15, wide=.14, tail=4., flare=.25, waist=False)
    F = o.on(d, 'front')
    o.add(t.patch(F, [(-.13, -4.8, 'c'), (.13, -4.8, 'c'), (.13, 3.8, 'c'), (-.13, 3.8, 'c')], lift=.035, stiff=0, color='#ffffff', **cloth))
    o.add(t.buttons(F, [(0, y) for y in np.arange(2.6, -1, -.7)], size=.1, color='#f0dde8', lift=.05))
    lace(o, d, .95, scallops=13)
    t.gem(o, F, (0, 3.72), .15, '#4a7fb0', lift=.12)


def lace(o, d, fall=.9, color='#f7f0e6', scallops=15, part=171):
    """A collar of lace, with a scalloped edge."""
    o.add(t.collar(d, top=.2, fall=lambda s: fall + .08 * np.abs(np.sin(s * np.pi * scallops / 2)) + .18 * t.smooth(.6, .95, s) - .5 * t.smooth(.93, 1., s), part=part,
                   color=color, lift=(.04, .06), steps=400,
                   thickness=.02, chart=o.on(d, 'neck'), **w.dots('#ffffff', '#cdbfc8', .13, .2)))


@outfit('lisle')
def lisle(o):
    d = t.gown(o, '#3f4a5e', w.twill(.03), neck=.3, sleeve=1.97, arms=.13, wide=.13, waist=False)
    for s_ in 'LR': o.add(t.band_on(o, d, s_, 0., .3, lift=.035, color='#4a566c'))
    print_ = w.flowers('#9c4a66', '#f0c4c8', '#f6d88a', .6, '#74304c', .11)
    armpit = o.human.start('upperarm01.L')[1] - .75
    s = o.wear(t.Cut(lambda q: t.all_of(-.05 - q.neck, q.y - armpit + .75 * t.smooth(1.6, 0, np.abs(q.x)) * (q.arm < 0), .62 - q.arm), .22,
                     lambda q: t.smooth(-.3, -.1, q.neck) * .8, color='#ffffff', slack=.06, stiff=.12, **print_))
    F = o.on(s, 'front')
    N = o.on(d, 'neck')
    a = np.linspace(-2.6, 2.6, 90)
    o.add(t.beads(N, np.stack([a * N.girth, -.05 - .28 * np.cos(a / 1.2) ** 2], 1), .06, '#fbf4ee', lift=.06))
    t.gem(o, F, (0, 3.05), .15, '#5a2a4a', lift=.08, tall=.8)


@outfit('ottoline')
def ottoline(o):
    crape = w.brocade(.75, 1.6, .9)
    d = t.gown(o, '#33304a', crape, neck=.3, sleeve=1.97, arms=.14, wide=.11, tail=6.5, flare=.4)
    F = o.on(d, 'front')
    o.add(t.buttons(F, [(0, y) for y in np.arange(3.2, -1, -.36)], size=.065, color='#8e8ab0', lift=.02, holes=0))
    for s_ in 'LR': o.add(t.band_on(o, d, s_, 0., .3, lift=.04, color='#f7f1ea', weave=w.dots('#ffffff', '#cdbfd0', .12, .2)))
    ruff(o, d)


def ruff(o, d, inner=.62, outer=1.5, pleats=30, high=.13, at=.2):
    """Lace, pleat by pleat."""
    N = o.on(d, 'neck')
    a = np.linspace(-np.pi, np.pi, 60, endpoint=False)
    p, n = N.on(np.stack([a * N.girth, np.full(60, at)], 1))
    mid = p.mean(0)
    axes = np.linalg.svd(p - mid)[2]
    up = axes[2] * np.sign(axes[2][1])
    front = p[30] - mid
    front -= front @ up * up
    front /= np.linalg.norm(front)
    side = np.cross(up, front)
    k, m = pleats * 16, 16
    a, r = np.linspace(0, 2 * np.pi, k + 1)[:, None], np.linspace(0, 1, m)[None]
    wave = a * pleats + .5 * np.sin(a * 3)
    R = inner + (outer - inner) * r + 0 * a
    z = high * r ** .6 * np.sin(wave) * (1 + .15 * np.sin(a * 7)) - .14 * r ** 2 + .06
    turn = .5 * high / R * r * np.sin(2 * wave)
    A = a + turn
    v = mid + (R * np.sin(A))[..., None] * side + (R * np.cos(A) * .96)[..., None] * front + z[..., None] * up
    i, j = np.arange(k)[:, None] * m, np.arange(m - 1)[None]
    f = np.stack([i + j, i + j + 1, i + m + j + 1, i + m + j], 2).reshape(-1, 4)
    f = np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])
    q = np.stack([a * 1.2 + 0 * r, R], 2).reshape(-1, 2)
    o.add(t.sheet(v.reshape(-1, 3), f, q, '#f7f1ea', .02, **w.dots('#ffffff', '#d9cddb', .14, .17)))


@outfit('sable')
def sable(o, arms=.08, puff=.08):
    velvet, silk = dict(sheen=.8, shine=.02), dict(color='#5a1236', shine=.2, gloss=14, sheen=.05, **w.brocade(.62, 2.1, .85))
    front = lambda q: np.where((q.front > 0) & (q.sleeve < -.1), np.minimum(.1 + .2 * q.py - np.abs(q.px), q.py), -1)
    d = t.gown(o, '#96203a', velvet, neck=-.05, top=lambda x: 2.75 + 2.2 * x, sleeve=t.ROLLED, arms=arms, puff=puff, wide=.06, flare=.4, slack=0, trims=[(front, silk)],
               hold=lambda q: t.any_of(t.smooth(-.35, -.1, q.neck) * .9, t.smooth(.55, .75, q.height) * .6 * (q.arm < 0)))
    t.wing(o, d, height=lambda s: 1.0 - .62 * s ** 2, flare=lambda s: .5 + .3 * s, part=106, color='#7d1830', edge='#d9b45a', weave=velvet)
    F = o.whole(d, 'front')
    cord = dict(color='#e0b862', kind=METAL, around=7)
    for m in (-1, 1):
        for path in ([(0, 2.74), (.3, 3.4), (.62, 4.05)], [(.64, 2.7), (.4, 1.5), (.12, .1)]):
            q, n = F.on(t.line([(m * x, y) for x, y in path], .04))
            o.add(t.tube(q + n * .03, .024, **cord))
    o.add(t.buttons(F, [(0, y) for y in np.arange(2.4, .5, -.3)], size=.05, color='#f0d58a', lift=.02, holes=0, kind=METAL))
    W = o.on(d, 'waist')
    o.add(t.band(W, lambda a: .1 - .25 * np.exp(-(a / 20) ** 2), lambda a: .24 - .25 * np.exp(-(a / 20) ** 2), lift=.04, color='#d9b45a', kind=METAL))
    t.gem(o, F, (0, .05), .15, '#c8324c', '#f0d58a', lift=.1)
    for s_ in 'LR': o.add(t.band_on(o, d, s_, None, .14, lift=.05, color='#d9b45a', kind=METAL))


@outfit('sable_near')
def narrow(o):
    """From near her usual sleeves are wider than all the rest of her."""
    sable(o, .07, .02)


def necklace(o, drop, top=.12):
    """A way round the neck, on the skin: (chart, places)."""
    N = t.Chart(t.skin_of(o), 'neck')
    a = np.linspace(-np.pi, np.pi, 140)
    return N, np.stack([a * N.girth, top - (drop + top) * np.clip(np.cos(a * .8), 0, 1) ** 1.6], 1)


def emeralds(o):
    N, q = necklace(o, .62)
    o.add(t.beads(N, q, .02, '#f0c25c', kind=METAL))
    for a, r in ((0, .12), (-.33, .085), (.33, .085), (-.62, .07), (.62, .07)):
        x, y = a * N.girth, np.interp(a * N.girth, *q.T)
        t.gem(o, N, (x, y - r * .8), r, '#1f9a6c', lift=.02)


def vivienne_gown(o):
    """Emerald satin, draped over the bust, and crystals that get fewer on their way down."""
    heart = lambda x: 2.5 + .4 * t.smooth(-.05, .7, x) - .2 * t.smooth(.95, 1.7, x) - .34 * t.smooth(1.5, 1.85, x)
    d = t.gown(o, '#0f6b4c', SATIN, neck=-1.1, top=heart, back=2.36, wide=.045, tail=7.2, flare=.2, bare=.22, hold=lambda q: t.smooth(1.35, 1.6, q.height) * .95)
    line = max(borders(d), key=lambda l: d.rest[l][:, 1].mean())
    o.add(swathe(d, line, .62, draped(3.6, .09, 2), '#1d8a64', up=0, **SATIN))
    rng = np.random.default_rng(5)
    where = np.exp(-((d.place.py - .6) / .9) ** 2) + .12
    at = rng.choice(len(d.v), 620, False, where / where.sum())
    v, f = t.turned([(1, 0), (.7, .5), (.001, .8)], 6)
    o.add(strewn(v, f, d.v[at], axes(d.normal[at]), .011 + .014 * rng.random(len(at)) ** 4, color='#d9fff0', kind=WET, shine=1., gloss=30))
    return d


@outfit('vivienne_bare')
def vivienne_bare(o):
    vivienne_gown(o)
    emeralds(o)


@outfit('vivienne')
def vivienne(o):
    vivienne_bare(o)
    for side in (-1, 1): glove(o, side, '#2f9577', .62)


@outfit('vivienne_coat')
def vivienne_coat(o):
    vivienne(o)
    fur_collared(o)


@outfit('vivienne_hung')
def fur_collared(o):
    """The coat from behind the bar, whoever has it on."""
    suede = w.leather(.9)
    c = t.jacket(o, '#a8673a', 'shawl', facing='#7a4a30', weave=suede, closes=1.4, overlap=.3, rows=(), collar_=None, wide=.14, arms=.15, tail=4., sheen=.3)
    pelt = dict(color='#3a2419', tip='#b58a5c', long=.34)
    F = o.on(c, 'front')
    for m in (1, -1):
        pts = [(.04, 1.5, 'c'), (.5, 2.2), (1.15, 3.0), (1.1, 3.6), (.85, 4.05, 'c'), (.62, 3.8), (.3, 2.6)]
        k = t.patch(F, pts if m > 0 else t.mirrored(pts), lift=.1, bulge=.06, color='#3a2419')
        o.add(k, t.fur(k, count=22000, **pelt))
    k = t.collar(c, top=.4, fall=.85, part=140, color='#3a2419', lift=(.1, .16), chart=o.whole(c))
    o.add(k, t.fur(k, count=26000, **pelt))
    for s_ in 'LR':
        k = t.band_on(o, c, s_, 0., .5, lift=.05, color='#3a2419')
        o.add(k, t.fur(k, count=10000, **pelt))
    t.belt(o, c, .05, .3, '#7a4a30', GOLD, lift=.07, weave=suede)


# ---- who comes by in a story

def jabot(o, worn, color='#fbf7f2', top=4.12, long=1.75, wide=.5):
    """Lace that falls from the throat, layer over layer; what is worn over its shirt is open there."""
    F = o.whole(worn, 'front')
    for i, k in enumerate((1., .72, .46)):
        half, low = wide * (.75 + .25 * k), top - long * k
        edge = [(half * x, low + .06 * (-1) ** n + .16 * x * x) for n, x in enumerate(np.linspace(1, -1, 11))]
        o.add(t.patch(F, [(-.14, top, 'c'), (.14, top, 'c'), *edge], lift=lambda q, i=i: .07 + .06 * i + .03 * np.sin(q[:, 0] * 22 + i), stiff=4, bulge=.03, cell=.03, color=color))


def star(o, F, at, size, color=GOLD, heart='#c8324c'):
    """An order."""
    p, A = t.frames(F, [at])
    for a in np.arange(8) * np.pi / 4:
        d = np.array([np.cos(a), np.sin(a), 0]) * size * (1, .8)[int(round(a / np.pi * 4)) % 2]
        o.add(t.tube(p[0] + np.array([[0, 0, .1], d * .6 + [0, 0, .1], d + [0, 0, .08]]) @ A[0].T, np.array([.05, .045, .004]) * size / .3, color=color, kind=METAL))
    t.gem(o, F, at, size * .32, heart, color, lift=.1, tall=1.)


@outfit('duke')
def duke(o):
    """His breeches aren't the only thing that's two inches too narrow."""
    t.trousers(o, '#5a3a78')
    s = t.shirt(o, '#fbf7f2', plain=True, collar_=False, band=False)
    v = t.waistcoat(o, '#e6b95c', closes=3., weave=w.brocade(.55, 1.3, .82), button='#fff0c0', size=.085, wide=.13)
    o.add(t.strap(v, [t.rest_at(v, 1.1, 3.4), t.rest_at(v, .9, 2.9), t.rest_at(v, .2, 1.7), t.rest_at(v, -.7, .4), t.rest_at(v, -1.2, -.4)], .5, color='#4f8fb0', lift=.06, sheen=.4, **w.rib(.05)))
    c = t.jacket(o, '#6a4294', 'shawl', facing='#7c52a8', weave=dict(sheen=.5), open_=.95, closes=.5, rows=[(s_ * 1.28, y) for s_ in (-1, 1) for y in (2.3, 1.5, .7, -.1)], button=GOLD, size=.11, holes=0, kind=METAL,
                 collar_=None, tail=4., wide=.14)
    F = o.on(c, 'front')
    star(o, F, (1.5, 3.05), .36)
    for s_ in 'LR':
        o.add(t.band_on(o, c, s_, .05, .62, lift=.06, color='#e6b95c', weave=w.brocade(.55, 1.3, .82)))
    o.add(t.collar(s, top=.5, fall=.4, part=176, color='#fbf7f2', lift=(.05, .07), chart=o.on(s, 'neck')))
    jabot(o, v)


def pedlar(o):
    """A long coat that has seen many roads, with a collar of corduroy, and a scarf from somebody who knits."""
    t.trousers(o, '#34324a')
    s = t.shirt(o, '#e6d6b8', plain=True, collar_=False, until=2.3)
    t.jacket(o, '#9c6432', 'wide', facing='#5f3c28', weave=w.wool(), face=w.corduroy(.07), closes=1.5, overlap=.5, rows=[(x, y) for y in (1.05, .2, -.65) for x in (-.36, .42)], button=GOLD, size=.11, holes=0, kind=METAL,
             collar_=.62, tail=4., wide=.18, arms=.15)
    t.wrap(o, s, '#2f8a80', thick=.15, loops=2, low=.04, weave=w.rib(.12))


@outfit('denny')
def denny(o):
    t.trousers(o, '#3a3648')
    stripes = w.stripes('#ffffff', '#a8b4cc', .16, .3)
    s = t.shirt(o, '#f6efe2', sleeve=t.ROLLED, open_=.22, weave=stripes, collar_=False, folds=.08)
    red = dict(color='#b8443c', **w.dots('#ffffff', '#f2d8a0', .2, .14))
    for m in (-1, 1): o.add(t.patch(o.on(s, 'front'), [(m * x, y, 'c') for x, y in ((.02, 3.2), (.14, 3.12), (.66, 4.1), (.48, 4.2))][::m], lift=.04, stiff=3, **red))    # a tie that is loosened
    t.tie(o, s, '#b8443c', 2.1, .28, .19, w.dots('#ffffff', '#f2d8a0', .2, .14), 3.22, .2)
    t.waistcoat(o, '#a8793a', closes=1.7, weave=w.checks('#ffffff', [(.25, .1, '#5a3a2a', .6), (.75, .05, '#e8d2a0', .6)], .4), button='#3a2a2c', size=.07)
    t.shirt_collar(o, s, '#fbf7f0', .22, lift=(.09, .18))


@outfit('countess')
def countess(o):
    silk = w.flowers('#8cc4b4', '#f6e4ea', '#e8a0b0', .62, '#6aa898', .1)
    lace_ = w.dots('#ffffff', '#dccbd6', .12, .16)
    t.gown(o, '#fffaf4', neck=-.2, top=lambda x: 3.2 + 1.2 * t.smooth(1., 1.35, x), wide=.05, tail=0, hold=lambda q: t.smooth(2.8, 3.3, q.py))
    d = t.gown(o, '#ffffff', silk, neck=-.15, top=lambda x: 2.95 + 1.4 * t.smooth(.95, 1.35, x), sleeve=t.ROLLED, arms=.1, puff=.05, flare=.6,
               hold=lambda q: t.any_of(t.smooth(3., 3.6, q.py) * .95 * (q.arm < .1), t.smooth(.25, .0, np.abs(q.height - 1)) * .7 * (q.arm < 0)))
    for y, size in ((2.5, 1.25), (1.7, 1.05), (1., .85)): t.bow(o, d, '#e0708c', size, top=y, lift=.14, sheen=.3)
    for s_ in 'LR': o.add(t.band_on(o, d, s_, None, .34, lift=.06, color='#fbf5f0', weave=lace_))
    N, q = necklace(o, -.1, .3)
    o.add(t.beads(N, q, .055, '#fff6ea', lift=.01))
    t.gem(o, N, (0, -.02), .12, '#e0708c', GOLD, lift=.03)


@outfit('hetty')
def hetty(o):
    linen = w.plain(.025, .04)
    skirt(o, '#6a4a3c')
    s = t.shirt(o, '#f0dcae', sleeve=.72, open_=.5, weave=linen, collar_=False, band=False, arms=.12, folds=.08)
    v = t.waistcoat(o, '#a8522e', closes=2.2, weave=w.twill(.03, dark=.1), button='#f0dcae', size=.01, wide=.1)
    t.apron(o, v, '#f4efe6', dark='#7da0bc', weave=w.checks('#ffffff', [(.25, .22, '#8fb0cc', .55), (.75, .22, '#8fb0cc', .55)], .5), bib=(.85, 2.1))
    t.shirt_collar(o, s, '#f0dcae', .5, weave=linen, lift=(.04, .16))


@outfit('petrie')
def petrie(o):
    t.gown(o, '#fbf3ec', w.plain(.02, .02), neck=.2, sleeve=1.9, waist=False)
    quilted, satin = w.quilt(.5), dict(sheen=.5)
    c = t.jacket(o, '#c85a78', 'shawl', facing='#f0b8a8', weave=quilted, face=satin, closes=1.4, overlap=.45, rows=(), collar_=None, wide=.16, arms=.14, tail=4.)
    o.add(t.collar(c, top=.4, fall=.7, part=146, color='#f0b8a8', lift=(.07, .12), chart=o.whole(c), **satin))
    for s_ in 'LR': o.add(t.band_on(o, c, s_, 0., .5, lift=.06, color='#f0b8a8', weave=satin))
    t.belt(o, c, .1, .24, '#f0b8a8', None, lift=.07)
    t.bow(o, c, '#f0b8a8', 1., top=.1, chart='waist', tails=1.2)


@outfit('lottie')
def lottie(o):
    """One takes her for a coat."""
    loops = w.tweed(('#c8a878', '#4a3a34', '#8a9a70'), .06, amount=.3)
    c = o.wear(t.coat(None, .3, .24, 2.08, 4., pad=.05, folds=.1, color='#8a6a50', slack=.03, **loops))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.4, -4.8, 'c'), (.7, -4.8, 'c'), (.7, 3.9, 'c'), (-.4, 3.9, 'c')], lift=lambda q: .12 * t.smooth(.65, .3, q[:, 0]) - .03, stiff=0, color='#8a6a50', **loops))
    o.add(t.buttons(F, [(-.05, y) for y in (2.2, .9, -.4)], size=.22, color='#4e6a58', lift=.12))
    k = t.collar(c, top=.5, fall=1.25, part=165, color='#6a4a38', lift=(.12, .26), chart=o.whole(c))
    o.add(k, t.fur(k, color='#5a4034', tip='#c09a78', long=.26, count=34000))


@outfit('listener')
def listener(o):
    """He has sold his coat."""
    t.trousers(o, '#4a4452')
    linen = w.stripes('#e6dfdc', '#b8b4c4', .16, .3)
    s = t.shirt(o, '#ffffff', sleeve=1.93, open_=.5, weave=linen, collar_=False, folds=.1)
    for m in (-1, 1): o.add(t.over(s, m * .95, -.6, to=m * .5, end=.2, up=m * .95, width=.2, lift=.05, color='#6a4a44', **w.rib(.055)))
    t.shirt_collar(o, s, '#ffffff', .5, weave=linen, lift=(.02, .15))


@outfit('bishop')
def bishop(o):
    silk = w.brocade(.8, 1.08, .94)
    d = t.gown(o, '#f8efdc', silk, neck=.3, sleeve=1.95, arms=.26, wide=.2, tail=4., flare=.3, waist=False)
    F = o.on(d, 'front')
    o.add(t.patch(F, [(-.42, -4.8, 'c'), (.42, -4.8, 'c'), (.42, 3.9, 'c'), (-.42, 3.9, 'c')], lift=.05, stiff=1, color='#c8902e', **w.brocade(.5, 1.3, .8)))
    for s_ in 'LR': o.add(t.band_on(o, d, s_, 0., .5, lift=.05, color='#c8902e', weave=w.brocade(.5, 1.3, .8)))
    o.add(t.collar(d, top=.35, fall=.9, part=170, color='#c8902e', lift=(.06, .1), chart=o.whole(d), **w.brocade(.5, 1.3, .8)))
