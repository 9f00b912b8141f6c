"""Paints the small people of the places: crowds, guests, whoever stands on a quay or sits in a bar.

    python3 crowds.py                       all
    python3 crowds.py waits back/fisher     some sets, some people
    python3 crowds.py --see OUT.png waits   side by side, without writing them

Each is painted once, and all places share them: `../kit/crowd.js` puts them there, in rows and in the light of the place."""
import copy, json, os, shutil, sys, tempfile, traceback
from concurrent.futures import ProcessPoolExecutor
if __name__ == '__main__': os.environ['OMP_NUM_THREADS'] = '1'
import numpy as np
from PIL import Image
import human as h
import paint as p
import cloth, costumes, face, figures, gestures as g, hairstyles as hs, hats, people, props, stances, staging
import tailor as t
import weaves as w
from hats import Fit, felt, lathe
from paint import linear

OUT = os.path.join(figures.ART, 'kit', 'people')
TALL = 17.                      # decimetres that count as 1000
SCALE = 29.                     # pixels a decimetre
FOLK, SETS = {}, {}


# ---- who they are

SKINS = {'ivory': ('#f0c6ae', '#e08070', '#b07464', '#cc7c74'), 'honey': ('#e2ac84', '#d07058', '#9c6048', '#bc6c5c'),
         'brown': ('#a86c4a', '#a85040', '#643824', '#a0584c'), 'umber': ('#7c4c36', '#8c4234', '#442820', '#8c5046')}


def folk(name, like, skin, hair, clothes, hat=None, beard=None, **body):
    """Somebody with the features of one of the stories' people, and with a skin, hair, clothes and a body of their own.
    hair: (colour, cut); beard: how long it is."""
    who = copy.copy(people.PEOPLE[like])
    who.body = {**who.body, **body}
    tones = dict(zip(('skin', 'flush', 'deep', 'lips'), SKINS[skin]))
    color, cut = hair
    who.look = {**{k: v for k, v in who.look.items() if k not in ('freckles', 'beard')}, **tones, 'brow': {**who.look['brow'], 'color': color}}
    people.PEOPLE[name] = who
    def grows(head, rng, id): return CUTS[cut](head, rng, color) + ([hs.beard(head, rng, color, beard, count=5000)] if beard else [])
    dark = '#' + ''.join(f'{int(int(color[i:i + 2], 16) * .7):02x}' for i in (1, 3, 5))
    hs.style(name, shade=dark, thin=0 if cut == 'bald' else .95, beard=(color, .6) if beard else None)(grows)
    if hat: hats.wears(name)(hat)
    FOLK[name] = clothes


def bald(head, rng, color):
    def where(b): return hs.scalp(b) * hs.smooth(7.75, 7.5, b[:, 1]) * hs.smooth(1., .7, b[:, 2])
    def comb(q, b, way): return hs.rows(b[:, 0] * .1, -.9, -.4)
    return [hs.ribbons(hs.grow(head, rng, where, 4000, .16, comb, steps=6, locks=200, volume=.05, lift=.2, cling=.9, ears=False), color)]


def knot(at, size):
    """Hair pinned up."""
    def cut(head, rng, color):
        top = head.on(at)
        bun = hs.bun(head, rng, top + [0, .1 * (at[1] > 8), -.15], size)
        return hs.pulled(head, rng, color, top, 0, count=5000, volume=.16, ears=True) + [hs.ribbons(bun, color, round=2)]
    return cut


CUTS = {
    'short': lambda head, rng, color: hs.crop(head, rng, color, .65, height=.16, part=-.3, count=6000, tousle=.15, curl=.01),
    'tousled': lambda head, rng, color: hs.crop(head, rng, color, .7, .3, .3, count=6000, way=(.5, .3, .6), tousle=.5, curl=.05, waves=1.5),
    'bald': bald,
    'bob': lambda head, rng, color: hs.bobbed(head, rng, color, dict(tip=.7), volume=.24, count=5000),
    'waves': lambda head, rng, color: hs.long(head, rng, color, 2., .2, .3, count=5000, wave=.16, waves=.9),
    'curls': lambda head, rng, color: hs.long(head, rng, color, 1.5, .15, wide=1.05, count=5000, steps=28, locks=330, clump=.93, gather=.3, wave=0, curl=.085, waves=1.5),
    'wig': lambda head, rng, color: hs.long(head, rng, color, 1.4, 0, .3, count=5000, steps=28,
        locks=260, clump=.95, gather=.3, wave=0, curl=.1, waves=1.6, look=hs.WHITE),
    'bun': knot((0, 7.5, -.5), .42), 'high': knot((0, 8.45, .1), .42),
}


# ---- hats

def hat(color, band, brim=1.5, high=.72, aside=5):
    return lambda head, hair: [felt(head, Fit(head, hair, up=-.02, aside=aside, spread=3), color, band, brim, high)]


def cap(color, up=.02, high=1.):
    """A flat cap; `up`: how far up it sits, `high`: how high it is."""
    def make(head, hair):
        fit = Fit(head, hair, up=up, room=.1, spread=3, height=.35)
        top = [(r, y * high, color) for r, y in ((.97, 0), (1., 0), (1.02, .05), (1.16, .22), (1.12, .36), (.7, .46), (.02, .47))]
        a, k = np.linspace(-1.1, 1.1, 40)[None], np.linspace(0, 1, 10)[:, None]
        r = 1. + .36 * k * np.cos(a * 1.35) ** .8
        visor = fit.out(np.stack([np.sin(a) * r * fit.half[0], .1 - .16 * k + 0 * a, np.cos(a) * r * fit.half[1]], -1))
        return [lathe(head, fit, top, bend=lambda x, r_: .12 * np.cos(x) * hs.smooth(.9, 1.1, r_) - .1 * np.cos(x), sheen=.2),
            hats.sheet(head, visor, color, wrap=False, out=fit.at + [0, -.4, 0])]
    return make


def knitted(color):
    def make(head, hair):
        fit = Fit(head, hair, up=-.05, room=.08, spread=3, height=.45)
        return lathe(head, fit, [(.97, .1, color), (1., -.06, color), (1.08, -.04, color), (1.09, .2, color), (1.03, .24, color), (1.02, .3, color), (.94, .55, color),
            (.6, .72, color), (.02, .76, color)], sheen=.3)
    return lambda head, hair: [make(head, hair)]


def beret(color):
    def make(head, hair):
        fit = Fit(head, hair, up=.1, room=.08, lean=-8, aside=14, spread=3, height=.3)
        return [lathe(head, fit, [(.97, 0, color), (1., 0, color), (1.22, .14, color), (1.2, .26, color), (.7, .36, color), (.02, .36, color)], sheen=.3)]
    return make


def headscarf(color):
    def make(head, hair):
        out = hats.scarf(head, hair)
        for m in out: m.color = np.broadcast_to(linear(color), m.color.shape).copy()
        return out
    return make


def morion(head, hair):
    """A helmet with a comb."""
    fit, c = Fit(head, hair, up=-.1, room=.14, spread=3, height=.35), '#aab0c8'
    return [lathe(head, fit, [(.97, .1, c), (1., 0, c), (1.5, -.02, c), (1.5, .03, c), (1.05, .08, c), (.98, .4, c), (.7, .8, c), (.02, 1.05, c)], kind=p.METAL,
        bend=lambda a, r: .35 * np.cos(a) ** 2 * hs.smooth(1.05, 1.5, r))]


def sailors(head, hair):
    fit = Fit(head, hair, up=.06, room=.1, spread=3, height=.35)
    c, band = '#f2eff4', '#26345c'
    return [lathe(head, fit, [(.97, 0, band), (1.02, 0, band), (1.03, .2, band), (1.03, .2, c), (1.2, .28, c), (1.18, .38, c), (.7, .42, c), (.02, .42, c)])]


# ---- what they wear; the same pieces as everybody's, with fewer threads

FEW = dict(levels=1, steps=40, slack=.045)


def long(o, tail):
    """How long a skirt is; that of who kneels lies about them."""
    if o.human.kneels: o.human.spread = o
    return .5 if o.human.kneels else tail


def spread(human):
    """A skirt on the ground, round whoever kneels."""
    of = max((m for m in human.spread.meshes if isinstance(m, cloth.Worn)), key=lambda m: len(m.v)).cut
    color = (linear(of.color) * (1 if of.texture is None else np.mean(of.texture[..., :3], (0, 1)))) ** .45
    high = human.at['root'][1] + .8 - human.ground
    def folds(x, t_):
        low = 1 - x[..., 1] / high
        wave = (1 + (.05 * np.sin(7 * t_ + 1) + .04 * np.sin(12 * t_))[None] * low ** 2)[..., None]
        return x * np.where([True, False, True], wave, 1) * (1, 1, 1.3) + low[..., None] ** .7 * np.array([0, 0, 1.4])
    profile = np.c_[[1.15, 1.5, 2.1, 2.55, 2.85, 3.], np.array([1, .9, .72, .5, .22, .01]) * high]
    return props.lathe(profile, (human.at['root'] * (1, 0, 1) + [0, human.ground, 0], np.eye(3)), color, shape=folds, sheen=.12)


def trousers(o, color): return t.trousers(o, color, wide=.2, levels=1)


def collar(o, worn, color, fall=.6, **more): o.add(t.collar(worn, top=.34, fall=fall, part=150, color=color, lift=(.06, .14), chart=o.whole(worn), steps=100, **more))


def coat(color, button='#3a2a28', below='#34324a', tail=4.2, scarf=None, double=False, **more):
    def wear(o):
        if below: trousers(o, below)
        c = o.wear(t.coat(None, .2, .17, 2.0, long(o, tail), color=color, **{**FEW, **more}))
        x, rows = (.55, (-.4, .4)) if double else (.3, (0,))
        F = o.on(c, 'front')
        o.add(t.patch(F, [(-x, -tail - 1, 'c'), (x, -tail - 1, 'c'), (x, 3.6, 'c'), (-x, 3.6, 'c')], lift=.05, stiff=0, color=color, cell=.08))
        o.add(t.buttons(F, [(r, y) for y in np.arange(3.2, -1.4, -.85) for r in rows], size=.13, color=button, lift=.08, holes=0))
        collar(o, c, color, .75)
        if scarf: t.wrap(o, c, scarf, thick=.17, loops=1, low=.12)
    return wear


def suit(color, shirt='#f1eef6', tie='#7c3a4c', below=None, vest=None):
    def wear(o):
        trousers(o, below or color)
        s = t.shirt(o, shirt, plain=True, button=None, levels=1)
        if vest: t.waistcoat(o, vest, levels=1, steps=30)
        if tie: (t.bow if vest else t.tie)(o, s, tie)
        t.jacket(o, color, closes=.8, rows=[(.02, .45), (.02, -.25)] if not vest else (), open_=.45 if vest else None, **FEW)
    return wear


def jumper(color, below='#34324a'):
    def wear(o):
        trousers(o, below)
        j = o.wear(t.jumper(neck=.45, low=-.02, color=color, steps=40, ribs=w.rib(.14)))
        o.add(t.roll(j, top=.4, color=color, steps=120))
    return wear


def sleeves(shirt, vest, below='#4a4048'):
    """Shirt and waistcoat."""
    def wear(o):
        trousers(o, below)
        s = t.shirt(o, shirt, sleeve=t.ROLLED, open_=.3, collar_=False, band=False, levels=1, steps=30)
        t.waistcoat(o, vest, levels=1, steps=30)
        t.shirt_collar(o, s, shirt, .3, lift=(.03, .2))
    return wear


def dress(color, belt=None, weave={}, sleeve=.55, tail=4.6, flare=.42, neck=-.05, white=None):
    def wear(o):
        d = t.gown(o, color, weave, neck=neck, sleeve=sleeve, tail=long(o, tail), flare=flare, **FEW)
        if belt: o.add(t.band(o.on(d, 'waist'), -.12, .16, lift=.05, color=belt, steps=100))
        if white: o.add(t.collar(d, top=.16, fall=.6, part=165, color=white, chart=o.on(d, 'neck'), steps=100))
    return wear


def shawled(below, color):
    """A dress under a shawl."""
    def wear(o):
        t.gown(o, below, neck=.1, sleeve=1.95, tail=long(o, 5.), flare=.3, **FEW)
        keep = lambda q: t.all_of(-.02 - q.neck, np.where(q.arm > .1, .75 - q.arm, 1), np.where(q.arm > 0, 1, q.py - np.where(q.front > 0, 1.1, .3 + 1.1 * np.abs(q.px))))
        o.wear(t.Cut(keep, lambda q: .2 + .06 * (q.arm > 0), lambda q: t.smooth(-.3, -.05, q.neck) * .6, color=color, stiff=.15, thickness=.08, **FEW))
    return wear


def sailor(o):
    trousers(o, '#2a3560')
    j = o.wear(t.jumper(neck=.0, low=-.02, color='#2f4a86', **FEW))
    o.add(t.patch(o.on(j, 'back'), [(-1.15, 2.35, 'c'), (1.15, 2.35, 'c'), (1.1, 3.75), (.5, 4.1), (-.5, 4.1), (-1.1, 3.75)], lift=.06, color='#eef0f6', cell=.07))


def robe(o):
    """A judge's, with two white bands at the neck."""
    c = o.wear(t.coat(None, .3, .3, 2., long(o, 6.4), color='#3c3450', flare=.22, **FEW))
    for m in (-1, 1): o.add(t.patch(o.on(c, 'front'), [(m * .03, 4., 'c'), (m * .26, 4., 'c'), (m * .36, 3., 'c'), (m * .06, 3., 'c')], lift=.08, color='#f6f2f4',
        cell=.06))
    collar(o, c, '#f6f2f4', .35)


def frock(color, vest, lace='#f4eef2'):
    """A courtier's."""
    def wear(o):
        trousers(o, '#e6dcd8')
        s = t.shirt(o, lace, plain=True, button=None, levels=1)
        t.waistcoat(o, vest, levels=1, steps=30, low=-.5)
        t.bow(o, s, lace, tails=.8)
        t.jacket(o, color, 'peaked', facing='#e3b04b', open_=.5, closes=.4, rows=(), tail=3.4, **FEW)
    return wear


def ballgown(color, trim):
    def wear(o):
        d = t.gown(o, color, top=lambda x: 3. + .9 * x, neck=-.5, sleeve=.8, puff=.3, tail=7., flare=.4, **FEW)
        o.add(t.band(o.on(d, 'waist'), -.1, .14, lift=.05, color=trim, steps=100))
        for s in 'LR': o.add(t.band_on(o, d, s, None, .2, lift=.07, color=trim))
    return wear


def guard(o):
    trousers(o, '#3a2a4a')
    c = o.wear(t.coat(None, .18, .2, 2., 1.6, color='#a03a4c', **FEW))
    o.wear(t.Cut(lambda q: t.all_of(-.15 - q.neck, -q.sleeve - .1, q.height - .9), .1, .6, color='#b8bed4', kind=p.METAL, **FEW))
    o.add(t.band(o.on(c, 'waist'), -.2, .12, lift=.1, color='#5a3a30', steps=100))


def own(id):
    """Somebody of the stories, in what they wear there."""
    FOLK[id] = costumes.OUTFITS.get(id) or costumes.OUTFITS[id.split('_')[0]]
    return id


GOLDEN = '#e3b04b'
folk('fisher', 'tomas', 'ivory', ('#b2aaa6', 'short'), coat('#33456a', GOLDEN, double=True, tail=1.6), cap('#4a4450'), .14)
folk('clerk', 'theo', 'honey', ('#4a3026', 'short'), coat('#94765a', tail=4.6, scarf='#843c44'), hat('#5e4a44', '#2e2428'))
folk('miner', 'idris', 'umber', ('#1c1214', 'short'), jumper('#9c5c40'), knitted('#35566a'))
folk('elder', 'emil', 'ivory', ('#e0dada', 'short'), suit('#75685a', tie='#4a6a5a', below='#4a444c'), cap('#6a5a50'))
folk('baker', 'purser', 'ivory', ('#8a6048', 'bald'), sleeves('#e6ded8', '#6a4a3c'), weight=.85)
folk('pilot', 'rowan', 'honey', ('#a8582e', 'tousled'), coat('#cf9838', '#5b4038', tail=4., shine=.25, gloss=18), hat('#c48c30', '#a8741f', 1.55, .55, 0), .1)
folk('student', 'jonah', 'brown', ('#1e1416', 'tousled'), suit('#566a60', tie='#c0904a', below='#3a3a44'))
folk('driver', 'marlow', 'honey', ('#2a2226', 'short'), jumper('#6a7058', '#3e3a3e'), cap('#74483a'))
folk('girl', 'mira', 'ivory', ('#a86a34', 'bob'), dress('#a84c56', '#ead8c4', white='#efe6dc'))
folk('wife', 'lisle', 'honey', ('#7a5038', 'waves'), coat('#566e80', below=None, tail=5., flare=.3), headscarf('#c8984e'), age=45)
folk('granny', 'frost', 'ivory', ('#dcd6da', 'bun'), shawled('#56485e', '#825646'))
folk('teacher', 'hana', 'honey', ('#2e2226', 'bun'), coat('#8c4a4e', below=None, tail=5., flare=.3, scarf='#ddd0bc'), hat('#5a2e3c', '#d8a868', 1.3, .55, 8))
folk('singer', 'mira', 'umber', ('#1e1416', 'curls'), dress('#c8964a', '#7a3a2e', w.dots('#c8964a', '#f4e6cc', .5, .16)))
folk('cook', 'ottoline', 'ivory', ('#a09098', 'high'), dress('#6e8478', '#e6dcd2', sleeve=t.ROLLED, white='#ece4dc'), weight=.8)
folk('redhead', 'vivienne', 'ivory', ('#98482e', 'waves'), coat('#5a7460', below=None, tail=4.8, flare=.3), beret('#b88444'), age=30)
folk('nurse', 'face_umber', 'brown', ('#2a1a18', 'high'), dress('#5c6890', '#e6e0ec', sleeve=1.9, white='#ece8f0'))
folk('boy', 'minnow', 'honey', ('#6a4630', 'tousled'), jumper('#a8503e', '#4a5272'), knitted('#c89a48'), age=10)
folk('lass', 'minnow', 'ivory', ('#b8844a', 'bob'), coat('#c06a5e', below=None, tail=3., flare=.3), beret('#5a7a94'), age=9)
folk('imp', 'minnow', 'ivory', ('#c8924e', 'bob'), coat('#c8503f', '#f0dcb0', below='#3d5068', tail=1.2), hat('#ecc878', '#3f6a9a', 1.9, .5, 4))

# Nora and Elias, on the ferry's deck.
folk('guest', 'vivienne', 'ivory', ('#98482e', 'waves'), coat('#2a7a72', GOLDEN, below=None, tail=4.8, flare=.3, double=True), age=28)
folk('carrier', 'tomas', 'ivory', ('#5a3426', 'tousled'), jumper('#33486e'), None, .12, age=30)

# In their best.
folk('groom', 'marlow', 'ivory', ('#3a2a26', 'short'), suit('#3c3c54', tie='#c9506a'))
folk('uncle', 'purser', 'honey', ('#c8c0bc', 'bald'), suit('#6a5468', vest='#b88a48', tie='#35304a', below='#4a4458'), None, .14)
folk('gent', 'idris', 'umber', ('#1c1214', 'short'), suit('#b8a88e', tie='#7a3a56', below='#6e6258'), hat('#a8977c', '#5a3a44', 1.4, .66))
folk('belle', 'hana', 'ivory', ('#2c2028', 'waves'), dress('#4e8c8a', '#e8dcc8', flare=.5, neck=-.2))
folk('aunt', 'ottoline', 'ivory', ('#b8a098', 'bun'), dress('#c47e92', '#f0dce0', w.flowers('#c47e92', '#f2dce0', '#e0b45c', .6), sleeve=t.ROLLED),
        hat('#e6c8cc', '#a84c66', 1.7, .5, 10), weight=.72)
folk('cousin', 'face_umber', 'brown', ('#2a1a18', 'curls'), dress('#8a6cb0', '#e8d4a0', flare=.5), hat('#e0d2b8', '#8a6cb0', 1.5, .5, 8))
folk('mother', 'vivienne', 'honey', ('#5a3428', 'high'), dress('#c49a4e', '#6a4436', sleeve=1.9, white='#f0e6d6'))
folk('dancer', 'rowan', 'ivory', ('#c08a4e', 'tousled'), suit('#5a7494', tie='#e0b45c', below='#44506a'))
for one, skin in (('first', 'ivory'), ('mate', 'brown')): folk(one, 'theo', skin, ('#3a2822', 'short'), sailor, sailors)

# Of other stories.
folk('woodman', 'tomas', 'honey', ('#6a4a34', 'tousled'), sleeves('#d8c8ae', '#6a5a40'), None, .2)
folk('logger', 'idris', 'brown', ('#241a18', 'short'), sleeves('#b86a50', '#4a4a38'), None, .1)
folk('gardener', 'tomas', 'ivory', ('#b4795a', 'tousled'), costumes.OUTFITS['rowan'], None, .16)
folk('feller', 'rowan', 'ivory', ('#b0683c', 'tousled'), sleeves('#8aa08a', '#7a4a38'), None, .2)
folk('sawyer', 'theo', 'ivory', ('#3a2a24', 'short'), sleeves('#a8a4b0', '#54485a'))
folk('carter', 'purser', 'honey', ('#b0a49c', 'bald'), sleeves('#c8a868', '#5a4038'), None, .2)
for one, like, skin in (('judge', 'emil', 'ivory'), ('judge2', 'ottoline', 'honey'), ('judge3', 'jonah', 'umber'), ('judge4', 'lisle', 'ivory'), ('judge5', 'marlow',
    'brown'), ('judge6', 'purser', 'ivory')): folk(one, like, skin, ('#e8e4e2', 'wig'), robe)
folk('marquis', 'vane', 'ivory', ('#e8e4ea', 'wig'), frock('#5a4e8c', '#c8a052'))
folk('count', 'idris', 'brown', ('#e8e4ea', 'wig'), frock('#8c3e56', '#d8c8a0'))
folk('squire', 'theo', 'honey', ('#6a4230', 'short'), frock('#3e7470', '#e0d2c0'))
folk('duchess', 'ottoline', 'ivory', ('#ece8ee', 'high'), ballgown('#b8607e', '#f0d8a8'))
folk('lady', 'hana', 'honey', ('#2e2226', 'high'), ballgown('#6284a8', '#f0e0e8'))
folk('page', 'face_umber', 'umber', ('#ece8ee', 'high'), ballgown('#c89446', '#f4ecd8'))
folk('baron', 'purser', 'honey', ('#e8e4ea', 'wig'), frock('#a8763e', '#5a4668'))
folk('heir', 'rowan', 'ivory', ('#b0683c', 'tousled'), frock('#5c7a9c', '#e6d4b0'))
folk('dame', 'lisle', 'ivory', ('#dcd4e0', 'high'), ballgown('#6a5488', '#e0b868'))
folk('niece', 'vivienne', 'honey', ('#8c4428', 'waves'), ballgown('#5e9080', '#f2e8d8'), age=24)
for one, like, skin in (('guard', 'tomas', 'ivory'), ('guard2', 'idris', 'brown')): folk(one, like, skin, ('#3a2a26', 'short'), guard, morion)
folk('mason', 'purser', 'ivory', ('#e4dedc', 'short'), sleeves('#e2d8c8', '#7a624a', '#4a5476'), cap('#56606e'), .24)
folk('pottle', 'emil', 'ivory', ('#e0dada', 'short'), suit('#75685a', tie='#4a6a5a', below='#4a444c'), weight=.5)
folk('missus', 'ottoline', 'ivory', ('#c8b8b0', 'bun'), dress('#b8566a', '#f0dce0', w.flowers('#b8566a', '#f2dce0', '#e0b45c', .6), sleeve=1.9, white='#f0e6e0'),
        hat('#e6c8cc', '#a84c66', 1.6, .62, 10), weight=.72)
FOLK['pottle_hat'], hats.HATS['pottle_hat'] = FOLK['pottle'], hat('#6a5a50', '#3a2e30', 1.6, .8, 3)          # he turns it in his hands before he has it on again
folk('chef', 'marlow', 'brown', ('#2a1e22', 'short'), suit('#ece4da', tie=None, below='#3a3a52'), knitted('#f4f0ea'))


# ---- what they do

def middle(human, m, x, y, z): return stances.middle(human, (x * m, y, z))


def hold(human, side, at, lean=(0, 1, 0), radius=.12):
    """A fist round something upright."""
    m = 1 if side == 'L' else -1
    d = h.unit(np.array(lean, float) * (m, 1, 1))
    g.grip(human, side, g.Rod(at + d, at - d, radius), at, (.9 * m, -.05, .3), wish=(.5, -1, -.3))
    return d


def candle(human, side):
    m = 1 if side == 'L' else -1
    at = middle(human, m, .75, -1.5, 2.3)
    d = hold(human, side, at)
    human.things += [props.tube([at - d * .5, at + d * .2, at + d * .95], .1, '#f2e4c8'),
        props.lathe(np.c_[[.02, .07, .05, .01], [0, .1, .28, .42]], (at + d * 1., np.eye(3)), '#ffd98a', p.PLAIN)]
    human.light = at + d * 1.15


def cup(human, side, color='#e8e0dc', wide=.5, high=-1.9, size=1.):
    m = 1 if side == 'L' else -1
    at = middle(human, m, wide, high, 2.2)
    hold(human, side, at, radius=.3 * size)
    human.things.append(props.lathe(np.c_[[.02, .28, .34, .36, .3, .02], [-.34, -.34, 0, .36, .3, .26]] * size, (at, np.eye(3)), color, p.WET, shine=.4))


def arch(at, wide, high, thick, color):
    return props.tube([at + [np.cos(a) * wide, np.sin(a) * high, 0] for a in np.linspace(.1, 3.04, 12)], thick, color)


def kettle(human, side):
    stances.act(human, side, 'fist')
    m, tone = 1 if side == 'L' else -1, '#c07a5a'
    at = human.palm(side)[0] - [0, 1.45, 0]
    human.things += [props.lathe(np.c_[[.02, .7, .78, .6, .3, .1, .1, .02], [-.6, -.6, -.1, .4, .52, .55, .7, .72]], (at, np.eye(3)), tone, p.METAL),
        props.tube([at + [.55 * m, -.2, 0], at + [1. * m, .2, 0], at + [1.15 * m, .5, 0]], [.16, .1, .08], tone, p.METAL),
        arch(at + [0, .4, 0], .62, 1., .07, '#3a2a30')]


def cabbage(human, side):
    """Under an arm."""
    m = 1 if side == 'L' else -1
    at = middle(human, m, 1.15, -2.5, 1.55)
    staging.round_thing(human, side, at, .85, (-.6 * m, .15, .5), (.5 * m, -.2, .8), wish=(.9, -1, -.4))
    a = np.linspace(0, np.pi, 12)
    for k, (size, color) in enumerate(((.82, '#a4c47c'), (.87, '#7fa860'))):
        leaf = lambda x, t_, k=k: x * (1 + .05 * np.sin(t_ * 5 + k * 2 + x[..., 1] * 3)[..., None])
        human.things.append(props.lathe(np.c_[np.sin(a) * size + .01, -np.cos(a) * size * (1 - .15 * k) - .08 * k], (at, np.eye(3)), color, shape=leaf))


def axe(human, side):
    """Its head is on the ground."""
    m = 1 if side == 'L' else -1
    at = middle(human, m, 2.6, -4.2, 1.2)
    hold(human, side, at)
    foot = at * (1, 0, 1) + [.2 * m, human.ground + .5, .4]
    human.things += [props.tube([at + [0, .4, 0], at, foot], .1, '#b08a58'), props.box(foot + [.45 * m, .05, 0], np.eye(3), (1., .75, .16), '#a8b0c0', p.METAL)]


def pike(human, side):
    m = 1 if side == 'L' else -1
    at = middle(human, m, 3., -1.6, 1.4)
    hold(human, side, at)
    top = at + [0, 7.5, 0]
    human.things += [props.tube([at * (1, 0, 1) + [0, human.ground, 0], at, top], .11, '#9a6a48'),
        props.lathe(np.c_[[.02, .12, .2, .01], [0, 0, .4, 1.7]], (top, np.eye(3)), '#e4e6f0', p.METAL),
        props.box(top + [.55 * m, -.3, 0], np.eye(3), (.9, 1., .1), '#c0c6d8', p.METAL)]


def cushion(human, side):
    at = middle(human, 1, 0, -2.6, 2.1)
    for s, m in (('L', 1), ('R', -1)): staging.lies(human, s, at + np.array([1.3 * m, 0, -.1]), (-.4 * m, .1, .9), (.9 * m, 0, .2), (.9, -1, -.3))
    human.things.append(props.box(at, np.eye(3), (2.5, 2.1, .9), '#a84452', soft=.42, sheen=.4))


def bag(human, side):
    stances.act(human, side, ('joined', dict(at=(0, -2.9, 1.7))))
    at = middle(human, 1, 0, -4.4, 2.)
    human.things += [props.box(at, np.eye(3), (1.7, 1.2, .6), '#7e3a4c', p.WET, soft=.2, shine=.2), arch(at + [0, .5, 0], .6, 1., .07, '#5a2636')]


def lantern(human, side):
    at = middle(human, 1 if side == 'L' else -1, .9, -1.7, 2.3)
    hold(human, side, at, (1, 0, .3), .08)
    low, iron = (at - [0, 1.1, 0], np.eye(3)), '#3a3040'
    human.things += [props.lathe(np.c_[[.02, .42, .42, .36], [-.55, -.55, -.42, -.4]], low, iron, p.METAL),
        props.lathe(np.c_[[.3, .34, .3], [-.4, 0, .4]], low, '#ffd98a', p.PLAIN), props.lathe(np.c_[[.42, .4, .12, .02], [.4, .5, .78, .8]], low, iron, p.METAL),
        props.tube([at, low[0] + [0, .75, 0]], .04, iron, p.METAL)]
    human.light = low[0]


def crab(human, side):
    """It's held up for us to see."""
    at = middle(human, 1, 0, -1.7, 1.9)
    for m, k in (('L', 1), ('R', -1)): staging.holds(human, m, at + np.array([.5 * k, -.1, 0]), (-.8 * k, .4, .3), (.3 * k, -.5, .8))
    a = np.linspace(0, np.pi, 10)
    human.things.append(props.lathe(np.c_[np.sin(a) * .46 + .01, -np.cos(a) * .3], (at, np.eye(3)), '#c8502e', p.WET))
    for k in (-1, 1):
        human.things.append(props.tube([at + [.3 * k, .2, .1], at + [.62 * k, .5, .15], at + [.4 * k, .8, .2]], [.07, .08, .13], '#d8623a', p.WET))
        human.things += [props.tube([at + [.35 * k, 0, 0], at + [.75 * k, y + .15, .1], at + [.9 * k, y - .25, .1]], .04, '#b8482a', p.WET) for y in (-.1, -.3)]


def chisel(human, side):
    at = middle(human, -1, .6, -.6, 3.6)
    hold(human, 'R', at, (0, .25, 1))
    human.things.append(props.tube([at - [0, .2, .8], at, at + [0, .25, 1.]], .1, '#8c94a4', p.METAL))
    staging.lies(human, 'L', at + [1., -1., .9], (-.2, .8, .3), (.2, -.2, -.9))


def tied(human, side):
    """Both hands, in front."""
    at, R = middle(human, 1, 0, -2.7, 2.7), human.R['root']
    for s, m in (('L', 1), ('R', -1)):
        g.arm(human, s, at + R @ np.array([.33 * m, .1, -.7]), R @ h.unit((-.08 * m, -.4, 1)), R @ np.array([m, .3, 0]), (.5, -1, -.2))
        g.relaxed(human, s, 1.8, -2)
    wrists = (human.at['wrist.L'] + human.at['wrist.R']) / 2
    for k in (-.2, 0, .2): human.things.append(props.tube([wrists + R @ np.array([.66 * np.cos(a), .42 * np.sin(a), k - .1]) for a in np.linspace(0, 2 * np.pi, 30)], .1, '#d8b47a'))


air = stances.air
ARMS = {
    'knee': air((-.08, -.56, .4), (-.5, -.3, .6), (.3, 1, .3)),
    'waves': air((.28, .55, .2), (.1, 1, .1), (.1, .1, -1), curl=.4, spread=4), 'high': air((.2, .88, .1), (.1, 1, .1), (.3, .1, -1), curl=.4, spread=4),
    'greets': air((.4, .12, .38), (.25, 1, .1), (.1, .1, -1), curl=.4, spread=4), 'keys': air((.05, -.46, .56), (0, -.1, 1), (0, 1, .1), wish=(.2, -1, -.2), curl=1.2),
    'hauls': air((-.12, -.22, .45), (-.3, .3, .9), (.7, .6, -.1), curl=4.4), 'mug': lambda human, side: cup(human, side, '#f0ece6', 2.2, .6, 1.6),
    'candle': candle, 'cup': cup, 'kettle': kettle, 'cabbage': cabbage, 'axe': axe, 'pike': pike, 'cushion': cushion, 'bag': bag, 'lantern': lantern, 'crab': crab,
        'chisel': chisel, 'tied': tied,
}


class Pose:
    """The arms do something of `ARMS` or `stances.ACTS`. `turn`: from where somebody is seen, in degrees from the front: below 90 they look to
    the left, up to 180 too, but away from us. `sits`: how, for `staging.sits`; `bare`: without their hat; `sleeps`: as they
    lie, if one turns the picture."""
    def __init__(self, arms=('down', 'down'), turn=25, feeling='neutral', nod=0, tilt=0, to=0, bow=0, sits=None, kneels=None, weight='R', bare=False, step=.15, sleeps=False):
        self.__dict__.update({k: v for k, v in locals().items() if k != 'self'})


def posed(who, pose):
    human = people.human(figures.person_of(who), pose.feeling, lids=float(pose.sleeps))
    human.held, human.things, human.room, human.light, human.kneels, human.spread = [], [], None, None, pose.kneels, None
    human.ground = g.floor(human)
    human.seated = lambda meshes: meshes
    if pose.sits: staging.sits(human, **pose.sits)
    elif pose.kneels: g.kneel(human, pose.kneels, low=True)
    else: g.stand(human, pose.weight, apart=1.2, step=pose.step, hips=3)
    human.spine(bow=pose.bow, twist=3 if pose.weight == 'R' else -3)
    g.look(human, pose.to, pose.nod + pose.bow * .5, pose.tilt)
    for side, what in sorted(zip('RL', pose.arms), key=lambda a: a[1] != 'down'):
        if what in ARMS: ARMS[what](human, side)
        else: stances.act(human, side, what)
    return human


def several(set_, who, *poses):
    """A set: people who have each of some poses in turn."""
    SETS[set_] = {one: poses[i % len(poses)] for i, one in enumerate(who.split())}


TOWN = 'fisher wife clerk girl miner granny elder singer baker teacher pilot redhead student cook driver nurse'
BEST = 'groom aunt uncle belle gent mother dancer cousin'
CHAIR, FLOOR = dict(height=4.4), dict(height=-.3, thighs=120, shins=105)
several('waits', TOWN + ' boy lass', Pose(('pocket', 'pocket')), Pose((None, 'joined'), weight='L', feeling='happy'), Pose(('down', 'pocket'), tilt=4, feeling='shy'),
        Pose(('folded', None), weight='L', feeling='happy'), Pose(('down', 'down'), 12, 'shy'))
several('best', BEST, Pose(('pocket', 'down'), feeling='happy'), Pose((None, 'joined'), 15, 'shy', weight='L'), Pose(('lapel', 'pocket'), 30, 'happy'),
        Pose(('heart', 'down'), 20, 'happy', tilt=5, weight='L'))
several('deck', 'guest carrier', Pose(('down', 'cap'), 172, 'surprised', bow=-3, weight='L'), Pose(('pocket', 'down'), 190, 'surprised'))
several('waves', 'fisher girl clerk singer baker teacher student redhead boy aunt dancer belle', Pose(('waves', 'down'), feeling='happy'),
        Pose(('down', 'high'), 15, 'happy'), Pose(('high', 'heart'), 30, 'happy', weight='L'), Pose(('greets', 'pocket'), 20, 'happy'))
several('candle', 'wife miner granny clerk lass elder redhead driver nurse pilot cook boy', Pose(('candle', 'down'), 20, 'shy', nod=8),
        Pose(('heart', 'candle'), 10, nod=5, weight='L'), Pose(('pocket', 'candle'), 30, 'shy', nod=8))
several('kettle', 'wife fisher redhead elder singer student girl clerk granny baker boy driver', Pose(('kettle', 'down'), feeling='happy'),
        Pose(('high', 'kettle'), 15, 'happy', weight='L'), Pose(('kettle', 'pocket'), 30, 'happy'))
several('tea', 'wife fisher granny clerk singer elder girl miner cook pilot boy nurse student redhead baker teacher', Pose(('kettle', 'kettle'), 165),
        Pose(('down', 'kettle'), 155, weight='L'), Pose(('kettle', 'high'), 172))
several('back', TOWN + ' boy lass', Pose(('pocket', 'pocket'), 155), Pose(('down', 'down'), 170), Pose(('hip', 'down'), 160, weight='L', to=-15),
        Pose(('down', 'behind'), 195, tilt=5), Pose(('folded', None), 165))
several('seat', BEST + ' first mate fisher teacher elder girl granny student', Pose(turn=165, sits=CHAIR), Pose(turn=175, sits=CHAIR, to=15),
        Pose(('folded', None), 160, sits=CHAIR, tilt=6), Pose(turn=190, sits=CHAIR, to=-8, tilt=-4))
several('mourns', 'elder wife miner girl fisher redhead baker nurse clerk cook', Pose(('hat', None), 15, 'sad', nod=22, bare=True),
        Pose((None, 'joined'), 20, 'sad', nod=24, weight='L'))
several('floor', 'fisher girl baker wife miner cook student granny boy teacher driver singer', Pose(('cup', 'knee'), 25, 'happy', sits=FLOOR, bow=12),
        Pose(('knee', 'cup'), 25, 'happy', kneels='both', bow=6, tilt=5))
several('chair', BEST + ' teacher elder singer cook clerk girl student fisher', Pose(('folded', None), 10, 'happy', sits=CHAIR),
        Pose(('heart', 'down'), 25, 'happy', sits=CHAIR), Pose(('down', 'greets'), 15, 'happy', sits=CHAIR))
several('cabbage', 'fisher wife student granny clerk girl baker nurse', Pose(('down', 'cabbage'), 50, 'happy', step=1.2),
        Pose(('cabbage', 'down'), 40, 'shy', step=1., weight='L'))
several('axe', 'woodman logger feller sawyer carter', Pose(('axe', 'down'), 20), Pose(('hip', 'axe'), 10, weight='L'))
several('judge', 'judge judge2 judge3 judge4 judge5 judge6', Pose(('cushion', None), 20, 'shy'))
several('grass', 'woodman judge logger judge2 feller wife sawyer judge3 carter judge4 clerk teacher', Pose(('heart', 'knee'), 20, 'sad', sits=FLOOR, bow=10, nod=10),
        Pose((None, 'joined'), 10, 'shy', kneels='both', bow=8, nod=10))
several('court', 'marquis duchess count lady squire page baron niece heir dame', Pose(('lapel', 'hip'), 25), Pose((None, 'joined'), 20, 'shy', weight='L'),
        Pose(('behind', 'behind'), 30), Pose(('heart', 'down'), 15, 'surprised'))
several('guard', 'guard guard2', Pose(('pike', 'hip'), 12))
several('crab', 'imp', Pose(('crab', None), 20, 'happy'))
SETS['guest'] = {
    'gardener': Pose(('tied', None), 35, 'sad', nod=16, sits=CHAIR, bow=10),
    'mason': Pose(('chisel', None), 90, 'neutral', kneels='both', bow=8), 'chef': Pose(('cup', 'pocket'), 30, nod=20),
    'student': Pose(('keys', 'keys'), 172, sits=CHAIR), 'imp': Pose(('folded', None), 15, sits=dict(height=2.9)),
    own('tilda'): Pose(('hauls', 'hauls'), 25, nod=20, sits=CHAIR), own('purser'): Pose(('bag', None), 20, 'shy'),
    own('vane'): Pose(('hat', None), 25, sits=CHAIR), own('corvin_sleeves'): Pose(('down', 'candle'), 25, 'sad'),
    own('emil'): Pose(('brow', 'down'), 20, 'surprised'), own('jonah'): Pose(('lantern', 'pocket'), 20, 'sad', nod=10), own('elias'): Pose(('hauls', 'hauls'), 172, sits=CHAIR, bow=8),
    own('ansel'): Pose((None, 'joined'), 90, sleeps=True), own('ansel_jacket'): Pose(('keys', 'keys'), 178, sits=CHAIR),
    own('ansel_oilskin'): Pose(('mug', 'mug'), 10, 'happy', sits=CHAIR)}


# ---- painting them

def light(cam, away):
    """Who is seen from behind looks into the light."""
    return p.Light((-.6, .8, -.15), (2.8, 2.1, 1.4), (.7, .4, -.5), (2.6, 1.9, 1.3), (1., .9, .96), (.62, .46, .5), camera=cam) if away else p.Light(camera=cam)


class Things:
    """What `staging.shoes` adds to."""
    def __init__(self): self.all = []
    def add(self, *m): self.all += m


def worn(mesh):
    """Cloth is never of one colour all over."""
    if mesh.kind == p.CLOTH:
        q = mesh.v
        n = np.sin(q @ [1.3, .9, .7] + 2 * np.sin(q @ [.8, -1.1, 1.7])) + .6 * np.sin(q @ [3.1, 2.3, -2.7] + np.sin(q @ [2.9, 1.3, 2.1]))
        mesh.color = mesh.color * (1 + .055 * n)[:, None]
    return mesh


def painted(who, pose):
    """(picture, where on it somebody stands, where their light is)"""
    human, shoes = posed(who, pose), Things()
    staging.shoes(shoes, human, '#4a3230')
    o = t.Outfit(human)
    FOLK[who](o)
    clothes = o.done() + ([spread(human)] if human.spread else [])
    hair = [m for m in hs.hair(human, who, over=clothes) if not (pose.bare and m.layer == 'hat')]
    skin = face.skin(human, figures.person_of(who), 1, pose.feeling)
    if human.spread:
        for m in skin:
            if m.layer == 'body': m.f = m.f[(m.v[m.f][..., 1] > human.at['root'][1] + 1.3).all(1)]
    meshes = human.seated(skin + [worn(m) for m in clothes]) + shoes.all + props.props(human) + human.things + hair
    ground = np.array([0, human.ground, 0])
    cam = p.Camera(800, 860, SCALE, ground, (400, 720), 60, pose.turn, 7)
    picture = p.Stage(meshes, cam, light(cam, 90 < pose.turn < 270)).paint()['']
    y, x = np.mgrid[:cam.height, :cam.width]
    shade = np.zeros(x.shape)
    feet = np.array([m.v.mean(0) for m in shoes.all] + [human.at['root']] * bool(pose.sits or pose.kneels))
    for q in cam.project(feet * (1, 0, 1) + ground):
        shade = np.maximum(shade, np.exp(-(((x - q[0] - 6) / 44) ** 2 + ((y - q[1]) / 10) ** 2)))
    under = .5 * (not pose.sleeps) * shade * (1 - picture[..., 3])
    a = picture[..., 3] + under
    rgb = (picture[..., :3] * picture[..., 3:] + np.array([.09, .05, .16]) * under[..., None]) / np.maximum(a, 1e-6)[..., None]
    return np.dstack([rgb, a]), cam.place, None if human.light is None else cam.project(human.light[None])[0, :2]


def make(what):
    """Writes somebody; gives their name, and where on the picture they and their light are, in thousandths of a man, or what went wrong."""
    name = '-'.join(what)
    try:
        picture, foot, flame = painted(what[1], SETS[what[0]][what[1]])
        a = picture[..., 3] > .02
        y, x = np.nonzero(a.any(1))[0], np.nonzero(a.any(0))[0]
        y0, y1, x0, x1 = y[0], y[-1] + 1, x[0], x[-1] + 1
        Image.fromarray((np.clip(picture[y0:y1, x0:x1], 0, 1) * 255 + .5).astype(np.uint8)).save(os.path.join(OUT, name + '.webp'), quality=80, alpha_quality=85, method=6)
        size = lambda *v: [round(float(q) * 1000 / TALL / SCALE) for q in v]
        return name, dict(zip(('x', 'y', 'width', 'height'), size(x0 - foot[0], y0 - foot[1], x1 - x0, y1 - y0)),
            **({} if flame is None else {'light': size(*(flame - foot))}))
    except Exception:
        return name, traceback.format_exc()


def chosen(wishes):
    return [(s, who) for s in SETS for who in SETS[s] if not wishes or s in wishes or f'{s}/{who}' in wishes or who in wishes]


if __name__ == '__main__':
    wishes, sheet = sys.argv[1:], None
    if wishes[:1] == ['--see']:
        _, sheet, *wishes = wishes
        OUT = tempfile.mkdtemp()
    os.makedirs(OUT, exist_ok=True)
    with ProcessPoolExecutor(min(os.cpu_count(), int(os.environ.get('STUDIO_JOBS', 99)))) as pool: done = dict(pool.map(make, chosen(wishes)))
    for name in [name for name in done if isinstance(done[name], str)]: print(name, done.pop(name))
    path = lambda name: os.path.join(OUT, name + '.webp')
    if sheet:
        pictures = [Image.open(path(name)).convert('RGBA') for name in done]
        whole, x = Image.new('RGBA', (sum(q.width + 12 for q in pictures), max(q.height for q in pictures)), '#8f88ac'), 0
        for q in pictures:
            whole.alpha_composite(q, (x, whole.height - q.height))
            x += q.width + 12
        whole.convert('RGB').save(sheet)
        shutil.rmtree(OUT)
    else:
        listed = os.path.join(OUT, 'people.json')
        known = {**(json.load(open(listed)) if os.path.exists(listed) else {}), **done}
        known = {name: known[name] for name in (f'{s}-{who}' for s, who in chosen([])) if name in known}
        with open(listed, 'w') as f: f.write('{\n' + ',\n'.join(f'{json.dumps(name)}: {json.dumps(said)}' for name, said in known.items()) + '\n}\n')
        for name in os.listdir(OUT):                             # who isn't there any more
            if name.endswith('.webp') and name[:-5] not in known: os.remove(os.path.join(OUT, name))
