"""Things of "Mooring Lights" that a line is about, from so near that one sees nothing else."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
from paint import CLOTH, METAL, WET
from scenes.arrivals import claw
from scenes.crossing import own_arm
from scenes.crumbs import curve
from scenes.firstnight import UP, kettle
from scenes.kindling import driftwood
from scenes.moonclub import alone, boards
from scenes.orchard import turf
from scenes.teatime import one_pedal
from scenes.tokens import silk_sock
import gestures as g
import paint as p
import furniture, holding, props


@scene('ninth/phones')
def phones(s):
    """By the bow, never by the wire."""
    jonah = s.person('jonah_bare', (0, 0, 0), 8, 'sad')
    hand = jonah.at['upperarm01.R'] + (1.1, -2.3, 4.3)
    way = unit((.95, 0, .3))
    F = np.stack([way, (0, 1, 0), np.cross(way, (0, 1, 0))], 1)
    g.grip(jonah, 'R', g.Rod(hand + way, hand - way, .13), hand, (-.1, .8, .6), wish=(.6, -.8, .2))
    things, q = props.headphones(hand, F, 1.05)
    wire = curve([q(1., -1.75), q(1.02, -2.3, .1), q(.5, -3.1, .3), q(-.3, -2.9, .35), q(-.45, -2.4, .2), q(.05, -2.3, .1), q(.3, -2.9, .2), q(.1, -3.9, .3), q(-.2, -4.8, .3)], 140)
    s.add(*things, props.tube(wire, .045, '#3a2a30', CLOTH))
    g.arm(jonah, 'L', jonah.at['upperarm01.L'] + (1.4, -4.2, -1.2), (-.1, -1, -.1), (1, 0, .2), (1, -.3, -.4))
    s.view(at=hand - (0, 1.1, 0), scale=285, place=(810, 700), rise=4)
    lit(s, (-.45, .7, .6), (1.5, 1.12, .72), (.75, .4, -.5), (.7, .75, 1.4), air=(.34, .33, .56), seen=True)


def peppermint(at, F, r=.2):
    """A half."""
    t = np.linspace(0, np.pi, 60)
    side = np.array([(.01, .5), (.7, .48), (.94, .34), (1, .1), (1, -.1), (.94, -.34), (.7, -.48), (.01, -.5)])
    n = len(side)
    v = np.stack([side[:, :1] * np.cos(t), np.repeat(side[:, 1:] * .7, 60, 1), side[:, :1] * np.sin(t) + .05 * np.sin(t * 9) * (side[:, :1] < .02)], -1).reshape(-1, 3)
    stripe = (np.sin(np.repeat(t[None], n, 0) * 9 + side[:, :1] * 2.2) > .35).reshape(-1, 1)
    color = np.where(stripe, p.linear('#d8485a'), p.linear('#fbf4ee'))
    cut = np.array([(x * m, y * .7, 0) for x, y in side for m in (1, -1)])
    look = dict(kind=WET, shine=.6, gloss=50)
    return [props.outward(p.Mesh(v * r @ F.T + at, props.grid(n, 60, False), color, layer='props', **look), at + F[:, 2] * r * .4),
            props.outward(p.Mesh(cut * r @ F.T + at, props.grid(n, 2, False), '#f4e6de', layer='props', **look), at + F[:, 2] * r * .4)]


@scene('boathouse/pocket')
def pocket(s):
    """A ferry ticket, a bit of string, and half a peppermint."""
    him = s.person('elias_blue', (5.2, 0, 4.4), -86, 'sad')
    hand = np.array([.1, 4., 5.35])
    g.arm(him, 'L', hand + (.95, .05, 0), (-1, .02, -.12), (0, -1, .05), (.9, -.6, .1))
    him.fingers('L', each=[(2, 9, 5), (1, 9, 5), (3, 11, 6), (7, 14, 8)], thumb=(-12, 6, 8, -14), spread=g._splay(.6)).bend()
    palm, up = him.palm('L')
    place = lambda x, y, z: palm + up * y + (x, 0, z)
    flat = lambda a: turn((0, 1, 0), a) @ turn((1, 0, 0), -90)
    s.add(*holding.ticket(place(-.2, .37, -.06), turn((0, 0, 1), -11) @ flat(22), (.98, .48)))
    t = np.linspace(0, 1, 300)
    s.add(*props.rope(np.c_[np.interp(t, (0, .8, 1), (.22, .16, .5)) * np.cos(t * 17), .02 * np.sin(t * 40) + .03 * t, np.interp(t, (0, .8, 1), (.22, .14, .42)) * np.sin(t * 17)] + place(-.12, .45, .06), .032, '#c9a06a', turns=5),
          *peppermint(place(.36, .36, .12), turn((1, 0, 0), 16) @ turn((0, 1, 0), -28), .22))
    alone(s, him, g.ARM['L'])
    s.view(at=palm, scale=490, place=(870, 690), rise=58)
    lit(s, (-.5, .75, .5), (1.5, 1.1, .7), (.8, .4, -.5), (.6, .65, 1.3), air=(.34, .32, .48), seen=True)


@scene('cottage/steam')
def over_steam(s):
    """She holds the diary over the spout, with the pages that are stuck to us, and keeps moving."""
    her = own_arm(s, 'R', 2.5, 3.4, -2.9)
    hob(s, np.array([-2., .02, -.2]), -14)
    at, F = np.array([.45, 3.55, .6]), turn((0, 0, 1), -7) @ turn((1, 0, 0), 8)
    wide, high, thick, open_ = 2.3, 1.6, .2, 15
    s.add(*holding.book(at, F, (wide, high), '#2a2430', '#14101a', thick, open_))
    G = F @ turn((0, 1, 0), -open_)
    holding.holds(her, 'R', at + G @ np.array([wide / 4 - .45, .2, thick / 2]), G, (wide / 2, high, thick), G @ turn((0, 0, 1), 20))
    for j in '123': her.local[f'finger5-{j}.R'] = her.local[f'finger4-{j}.R']
    her.bend()                                                                # her little finger goes with the others
    no_scarf(her)


@scene('cottage/hob')
def hob(s, at=(0, .02, 0), turned=-24):
    """The kettle begins to tick."""
    s.add(*kettle(np.array(at), turn((0, 1, 0), turned)))
    iron = dict(kind=WET, shine=.5, gloss=20)
    s.add(props.box((0, -.25, 0), UP, (18, .5, 7), '#34313f', soft=.12, **iron), *[props.lathe([(r, 0), (r + .05, .05), (r + .1, 0)], ((x, .01, 0), UP), '#5c586a', **iron) for x in (0, 5.4) for r in (1.75, 2.25)],
          props.box((0, -4.4, 3.1), UP, (17, 8, .5), '#2a2734', soft=.1, **iron), props.tube([(-9, .1, 3.75), (9, .1, 3.75)], .12, '#c99a4e', METAL, shine=.8))
    s.view(at=(0, 1.4, 0), scale=205, place=(750, 720), rise=12)
    lit(s, (-.55, .5, .7), (1.3, 1., .72), (.75, .45, -.6), (1.7, 1.1, .6), air=(.36, .32, .46), seen=True)


@scene('saltmere/marble')
def marble(s):
    """It's warm. It's been held for a long time. We look down into her small open hand."""
    girl = s.person('minnow', (0, 0, 0), 0, 'happy')
    hand = girl.at['upperarm01.R'] + (.5, -.6, 2.2)
    g.arm(girl, 'R', hand, (.3, .05, 1), (0, -1, .05), (.6, -1, 0))
    girl.fingers('R', each=[(4, 12, 8), (2, 12, 8), (4, 13, 9), (8, 16, 11)], thumb=(-6, 6, 8, -8), spread=g._splay(3)).bend()
    palm, up = girl.palm('R')
    r = .13
    at = palm + up * (r + .12) + (.02, 0, .06)
    t = np.linspace(0, np.pi, 90)
    a = np.linspace(0, 2 * np.pi, 120, endpoint=False)
    swirl = .5 + .5 * np.sin(a[None] * 3 + t[:, None] * 5 + .8 * np.sin(t[:, None] * 4))
    color = p.linear('#1f4fb8') * (1 - swirl[..., None] ** 4) + p.linear('#8fd4f4') * swirl[..., None] ** 4
    s.add(props.lathe(np.c_[np.sin(t), np.cos(t)] * r, (at, turn((1, 0, .4), 50)), color.reshape(-1, 3), WET, 120, shine=1., gloss=90))
    alone(s, girl, g.ARM['R'])
    s.view(at=at - (.1, 0, 0), scale=700, place=(810, 720), rise=62)
    lit(s, (-.4, .8, .5), (1.35, 1.15, .92), (.8, .4, -.5), (1.1, 1., 1.1), air=(.5, .5, .62), seen=True)


DIGITS = {                                                                                        # strokes; those of four points and more are round
    '0': [((.5, 0), (.15, .2), (.05, .55), (.25, .95), (.6, .95), (.85, .6), (.8, .2), (.5, 0))], '3': [((.1, .1), (.5, 0), (.8, .2), (.4, .45), (.85, .7), (.5, 1), (.05, .88))],
    '4': [((.55, 0), (.02, .64), (.95, .6)), ((.66, .32), (.6, 1.05))], '5': [((.88, .0), (.3, .03), (.2, .42)), ((.2, .42), (.6, .36), (.86, .66), (.5, 1), (.05, .9))],
    '7': [((.02, .05), (.9, .0), (.36, 1.02))], '9': [((.85, .25), (.5, 0), (.1, .25), (.4, .52), (.82, .3), (.75, .7), (.5, 1))]}


def number(pen, text, at, size, ink, thick):
    """In somebody's hand; `at` is where it begins, at the top."""
    for k, c in enumerate(text):
        for stroke in DIGITS[c]: pen.line([(at[0] + (k * 1.25 + x - .12 * y) * size * .62, at[1] + y * size) for x, y in (curve(stroke, 40) if len(stroke) > 3 else stroke)], fill=ink, width=thick, joint='curve')


@scene('lisle/price')
def price(s):
    """On the back of the portrait there's a price."""
    corvin = s.person('corvin', (6.1, 0, 1.4), -70, 'surprised')
    at, F = corvin.at['upperarm01.L'] + (-5.6, -1.2, .2), turn((0, 0, 1), -1.5)
    q = lambda x, y, z=0.: at + F @ np.array([x, y, z], float)
    wood = dict(kind=CLOTH, soft=.05, grain=16)
    s.add(props.box(q(0, 0, -.12), F, (4.9, 6.1, .06), '#cbb893', CLOTH, grain=14))
    for m in (-1, 1):
        s.add(props.box(q(2.72 * m, 0, -.1), F, (.62, 7.2, .5), '#8a5c34', **wood), props.box(q(0, 3.3 * m, -.1), F, (6.06, .62, .5), '#936238', **wood),
              props.box(q(2.2 * m, 0, .02), F, (.42, 6., .2), '#c99a62', **wood), props.box(q(0, 2.78 * m, .02), F, (4., .42, .2), '#d0a26a', **wood),
              props.lathe([(.01, .1), (.08, .1), (.1, 0)], (q(2.2 * m, 1.5, .12), F[:, [0, 2, 1]]), '#c9a24e', METAL))
    s.add(props.box(q(0, -.7, .02), F, (4., .42, .2), '#c4945c', **wood))
    wire = np.linspace(-2.2, 2.2, 60)
    s.add(props.tube([q(x, 1.5 - .45 * (1 - (x / 2.2) ** 2) ** .8, .2) for x in wire], .03, '#b8a078', METAL))
    def label(pen, w, tall):
        pen.rectangle([w * .04, tall * .07, w * .96, tall * .93], outline='#a83a3a', width=int(w * .012))
        number(pen, '35', (w * .34, tall * .2), tall * .56, '#3a3560', int(w * .022))
        pen.line([(w * .3, tall * .85), (w * .74, tall * .82)], fill='#3a3560', width=int(w * .012))
    s.add(*holding.leaf(q(-.7, .42, .0), F @ turn((0, 0, 1), 5), (2.2, 1.4), holding.picture((2.2, 1.4), label, '#f3e6c8'), .03))
    points(corvin, 'L', q(.32, .3, .08), (-.95, .12, -.25), (.05, .35, 1), (.5, -1, .1))
    rests(corvin, 'R')
    s.view(at=at, scale=178, place=(790, 690), turn=8)
    lit(s, (-.5, .6, .6), (1.35, 1.05, .76), (.75, .4, -.5), (.9, .7, 1.1), air=(.38, .33, .44), seen=True)


@scene('lisle/tonnage')
def tonnage(s):
    """He was seven. Look, he's corrected the tonnage."""
    rng = np.random.default_rng(7)
    size = (3.3, 2.33)
    def draw(pen, w, tall):
        def crayon(points, ink='#cc3a34', thick=.008, times=5):
            line = curve(points, 160) if len(points) > 2 else np.linspace(*points, 60)
            for _ in range(times):
                wobble = np.cumsum(rng.normal(0, .0007, line.shape), 0) + rng.normal(0, .0022, 2)
                pen.line([((x + a) * w, (y + b) * tall) for (x, y), (a, b) in zip(line, wobble)], fill=ink, width=int(w * thick * rng.uniform(.3, .8)), joint='curve')
        straight = lambda *q, **k: [crayon(ends, **k) for ends in zip(q, q[1:])]
        straight((.14, .52), (.88, .5), (.78, .74), (.24, .75), (.14, .52))
        for x in np.linspace(.2, .82, 26): crayon([(x, .54), (x - .015, .72)], '#dd625a', .006, 2)                     # filled in, more or less
        straight((.34, .51), (.34, .36), (.66, .35), (.66, .5))
        straight((.43, .35), (.43, .19), (.5, .19), (.5, .35))
        straight((.57, .35), (.56, .22), (.62, .22), (.63, .35))
        for x in (.39, .5, .6): crayon([(x + .02 * np.cos(a), .43 + .03 * np.sin(a)) for a in np.linspace(0, 6.6, 9)])
        for x, y in ((.47, .15), (.59, .17)): crayon([(x + .035 * k - .02 * np.cos(k * 2.4), y - .016 * k - .03 * np.sin(k * 2.4)) for k in np.linspace(0, 7, 24)], thick=.006, times=3)
        crayon([(.07 + .045 * k, .79 + .018 * np.sin(k * 2.6)) for k in np.linspace(0, 19, 60)])
        crayon([(.05 + .045 * k, .87 + .018 * np.sin(k * 2.6 + 1)) for k in np.linspace(0, 19, 60)])
        number(pen, '900', (w * .41, tall * .57), tall * .115, '#8c1f26', int(w * .011))
        ink = '#28305c'                                                                                                # and his father's pen
        for y in (.62, .64): pen.line([(w * .39, tall * y), (w * .585, tall * (y - .012))], fill=ink, width=int(w * .0045))
        number(pen, '740', (w * .66, tall * .56), tall * .1, ink, int(w * .0055))
        pen.line([(w * .655, tall * .685), (w * .81, tall * .675)], fill=ink, width=int(w * .004))
    corvin = s.person('corvin', (2.3, 0, -1.3), -30, 'neutral')
    her = s.heroine((-2.7, 0, -.9), 42, 'neutral')
    top = g.floor(corvin) + 9.3
    corvin.spine(bow=11)
    her.spine(bow=10, lean=2)
    her.hangs = 0.
    s.add(props.box((0, top - .2, 3.6), np.eye(3), (24, .4, 6.6), '#7a4228', WET, soft=.1, shine=.25, gloss=24, grain=10), props.box((0, top - 5.3, 3.5), np.eye(3), (23, 10, 6), '#2a1822', soft=.1))          # the desk
    at, F = np.array([.35, top + 1.5, 2.3]), turn((0, 1, 0), -4) @ turn((1, 0, 0), -42)
    s.add(*holding.leaf(at, F, size, holding.picture(size, draw, '#efdcb4'), .06, (.5,)))
    regard_each_other(her, corvin, (-20, 20), (-4, 4))
    for side in 'RL': holding.holds(corvin, side, at, F * (-1, 1, -1), (*size, .03))
    lies(her, 'L', (-2.1, top + .05, 1.5), (.6, 0, .6), curl=1.3, firm=True)
    rests(her, 'R')
    near(s, 124, 450, her, corvin, rise=8)
    lit(s, (-.4, .5, .7), (1.25, .98, .72), (.8, .4, -.5), (.6, .6, 1.1), air=(.4, .34, .42), seen=True)


def slate_with_crab(at, k=.72):
    """Its claws lie away from us. `at` is the middle of the slate's back, and `k` how large all of it is."""
    red, out = dict(kind=WET, shine=.4, gloss=26), []
    out.append(props.box((0, .15, 0), UP, (5.3, .3, 3.9), '#262b3a', WET, soft=.03, shine=.15, gloss=14, grain=26))
    for m in (-1, 1): out += [props.box((2.72 * m, .21, 0), UP, (.46, .5, 4.5), '#b07a48', soft=.08, grain=14), props.box((0, .2, 2.02 * m), UP, (5.1, .5, .46), '#b9844e', soft=.08, grain=14)]
    top = .32
    u, a = np.linspace(0, 1, 90)[:, None], np.linspace(0, 2 * np.pi, 240, endpoint=False)[None]
    edge = 1 + .05 * np.cos(a * 2) + .022 * np.abs(np.sin(a * 11)) * (np.sin(a) < .2)                                # it has teeth in front
    x, z = 1.02 * u * edge * np.cos(a), .7 * u * edge * np.sin(a) * (1 - .12 * np.sin(a))
    high = .46 * np.sqrt(np.clip(1 - u ** 2.4, 0, 1)) + .03 * np.cos(x * 7) * np.cos(z * 9) * (1 - u)
    groove = np.exp(-((np.abs(x) - .34 + .25 * (z - .1) ** 2) / .05) ** 2) * np.exp(-((z - .05) / .35) ** 2)
    spots = np.clip(np.sin(x * 23 + 2 * np.sin(z * 17)) * np.sin(z * 29 + 2 * np.sin(x * 13)) - .45, 0, 1)
    shell = p.linear('#b8442c') * (1 - .45 * groove[..., None]) * (1 - .3 * u[..., None] ** 6) + p.linear('#e08a50') * .5 * spots[..., None]
    v = np.stack([x, top + .2 + high - .05 * groove, z], -1).reshape(-1, 3)
    out += [props.outward(p.Mesh(v, props.grid(90, 240), shell.reshape(-1, 3), layer='props', **red), np.array([0, -1, 0])), props.lathe([(.01, .02), (.93, .06), (1.0, .2)], ((0, top, 0), UP * (1, 1, .7)), '#c88a5a', WET, shine=.3)]
    for m in (-1, 1):
        for j, (ahead, long) in enumerate(((-.42, 1.), (-.14, 1.08), (.16, 1.04), (.44, .9))):
            q = lambda out, y, z: np.array([m * out, top + y, z])
            leg = curve([q(.78, .22, ahead * .8), q(1.02 + .12 * long, .34, ahead * 1.2), q(.95 + .55 * long, .28, ahead * 1.62), q(.95 + .86 * long, .14, ahead * 1.95), q(.95 + 1.16 * long, .05, ahead * 2.1)], 50)
            out.append(props.tube(leg, np.interp(np.linspace(0, 1, 50), (0, .28, .34, .4, .64, .7, .75, 1), (.11, .13, .1, .125, .1, .075, .085, .012)), '#c85034' if j % 2 else '#bc482c', **red))
        out += [props.tube(curve([(.62 * m, top + .22, -.5), (.9 * m, top + .27, -.68), (1.02 * m, top + .26, -.86), (.96 * m, top + .24, -1.08)], 30), np.interp(np.linspace(0, 1, 30), (0, .5, .8, 1), (.12, .17, .15, .13)), '#bc482c', **red),
                props.tube([(.2 * m, top + .3, -.62), (.24 * m, top + .42, -.78)], (.04, .05), '#c8603c', **red), props.lathe([(.001, .07), (.06, .03), (.065, -.02), (.001, -.06)], ((.25 * m, top + .45, -.81), UP), '#1c1620', WET, shine=1., gloss=80)]
        F = np.stack([(-m, 0, 0), (0, 0, -1.), (0, 1, 0)], 1) @ turn((0, 0, 1), -26)
        out += claw(np.array([.86 * m, top + .24, -1.24]), F, '#c2482c', .58)
    for mesh in out: mesh.v, mesh._n = mesh.v * k + at, None
    return out


@scene('saltmere/crab')
def dead_crab(s):
    """It's a very good crab. She has laid it out on a slate, on the harbour's wall, and puts its legs in order."""
    girl = s.person('minnow', (.1, 0, -1.5), 0, 'shy')
    girl.move = girl.move + (0, 2.7 - girl.at['upperarm01.L'][1], 0)
    girl.spine(bow=20)
    k, at = .72, np.array([0, 0, 1.9])
    s.add(*slate_with_crab(at, k))
    rng = np.random.default_rng(2)
    for x in (-9.2, -3.4, 2.4, 8.2): s.add(props.box((x, -.6, 2.), UP, (5.74, 1.2, 5.2), p.linear('#f0e6dc') * rng.uniform(.92, 1.06), soft=.1, grain=18), props.box((x - 2.2, -4.2, 1.9), UP, (5.74, 5.9, 4.8), '#cfc4c6', soft=.1, grain=18))
    s.view(at=(0, 1.3, 0), scale=180, place=(810, 838), rise=25)
    leg = at + np.array([-1.5, .6, .26]) * k
    points(girl, 'R', leg, (-.05, -.5, .85), (-.1, .85, .5), (1, -.4, -.1))
    lies(girl, 'L', (2.3, .06, 1.3), (-.15, 0, 1), firm=True)
    g.look(girl, 3, -4, 6)
    girl.gaze, girl.looks_up = (0, 7), True
    lit(s, (-.45, .34, .8), (1.4, 1.24, .98), (.8, .3, -.5), (1.2, 1.15, 1.2), air=(.6, .59, .68), seen=True)


@scene('boathouse/driftwood')
def old_foot(s):
    """It has held up a piano for a wedding and a gale, and nobody has said thank you."""
    her = s.heroine((-2.1, 0, -1.6), 44, 'sad')
    ground = g.floor(her)
    kneels(her)
    her.spine(bow=26)
    R = her.R['root']
    way = unit(R @ np.array([.3, 1, .15]))
    at = (lap(her, 'L', .8) + lap(her, 'R', .8)) / 2 + way * 1.45 + (0, .45, 0)
    s.add(*driftwood(at, frame(way, (0, 1, 0))[:, [2, 0, 1]], .66), *boards(ground, 15, -36, 30, 1.8, '#9a6840', 0))
    g.look(her, 30, 32, 5)
    her.gaze = (0, -12)
    for side, far, thick, back in (('R', -.15, .34, (-.8, 0, .6)), ('L', -.95, .27, (.9, 0, .4))):
        hold = at + way * far
        g.grip(her, side, g.Rod(hold + way, hold - way, thick), hold, R @ back, wish=(.7, -1, -.2))
    s.view(at=(0, ground, 0), scale=138, place=(940, 1450), rise=11)
    lit(s, (-.3, .7, .6), (1.25, 1.1, .92), (.75, .45, -.5), (1., 1.1, 1.35), air=(.42, .4, .5), seen=True)


# ---- on her doorstep

def cabbage(at, r=1.):
    """Leaves round a ball of leaves; the outer ones stand off. `at` is where it lies."""
    n, out, t = 70, [], np.linspace(0, np.pi, 40)
    u, v = np.meshgrid(np.linspace(-1, 1, n), np.linspace(0, 1, n), indexing='ij')
    rng = np.random.default_rng(3)
    layers = [(k, 1.1 + .02 * k, .1 + .02 * k, 1.12, '#7fa85a') for k in range(6)] + [(k + .5, 1.03 + .014 * k, .02, 1.42, '#a9c874') for k in range(5)] + [(k + .2, .96 + .014 * k, 0., 1.96, '#cfe094') for k in range(4)]
    for k, far, open_, long, color in layers:
        a = k * 2 * np.pi / (6 if open_ > .05 else 5 if open_ else 4) + rng.normal(0, .1)
        wave = (.02 + .07 * v ** 3) * np.sin(u * 7 + 3 * np.sin(k * 5)) * np.abs(u) + .012 * np.sin(u * 23 + k) * v
        up = v * np.pi * .5 * long * (1 - .16 * u ** 2)                                   # from its foot
        way = a + u * (1.05 if open_ else 1.2) * np.sin(np.clip(v * 1.25 + .12, 0, 1) * np.pi / 2) ** .7
        rib = np.exp(-(u / (.05 * (1.2 - v))) ** 2) + .6 * np.exp(-(np.sin((np.abs(u) * 2.3 - v * 2.4) * 2 * np.pi) / .16) ** 2) * np.clip(1.1 - np.abs(u), 0, 1) * (np.abs(u) > .05)
        R = r * (far + open_ * 2.4 * v ** 3 + wave + .018 * rib)
        q = np.stack([R * np.sin(up) * np.sin(way), -R * np.cos(up) + r, R * np.sin(up) * np.cos(way)], -1)
        c = p.linear(color) * (.8 + .35 * v[..., None]) * (1 - .45 * rib[..., None]) + p.linear('#eef4cc') * .45 * rib[..., None]
        m = props.outward(p.Mesh(q.reshape(-1, 3) + at, props.grid(n, n, False), c.reshape(-1, 3), CLOTH, 'props', shine=.15, gloss=14), np.asarray(at) + (0, r, 0))
        out += [m, p.Mesh(m.v - m.normals * .02 * r, m.f[:, ::-1], m.color * .9, CLOTH, 'props')]
    return out + [props.lathe(np.c_[np.sin(t) * .95 + .001, -np.cos(t) * .95] * r, (np.asarray(at) + (0, r, 0), UP), '#dbe6a8', CLOTH, shine=.15)]


def mackerel(at, F, long=1.75):
    """In newspaper: its head and its tail look out. `F` has its axes: to its head, up, its side."""
    x = np.linspace(-1, 1, 160)
    thick = np.interp(x, [-1, -.9, -.6, -.1, .4, .72, .9, .98, 1], [.05, .07, .2, .38, .42, .36, .22, .1, .01])
    a = np.linspace(0, 2 * np.pi, 60, endpoint=False)
    high, side = np.sin(a), np.cos(a)
    ring = lambda r, k=1.: np.stack([np.broadcast_to(x[:, None] * long, (160, 60)), r[:, None] * high * 1.1 * k, r[:, None] * side * .72 * k], -1)
    put = lambda q: q.reshape(-1, 3) @ F.T + at
    wavy = np.clip(np.sin(x[:, None] * 46 + 2.2 * np.sin(high * 5)) * 3, 0, 1) * np.clip(high * 3 - .4, 0, 1) * (x[:, None] < .6)
    back = np.clip(high * 2.2 + .3, 0, 1)[None, :, None]
    c = (p.linear('#e6eef0') * (1 - back) + p.linear('#3f8a96') * back) * (1 - .72 * wavy[..., None])
    look = dict(kind=WET, shine=.9, gloss=40)
    fish = props.outward(p.Mesh(put(ring(thick)), props.grid(160, 60), c.reshape(-1, 3), layer='props', **look), np.repeat(put(np.c_[x * long, 0 * x, 0 * x]), 60, 0))
    out = [fish]
    for m in (-1, 1):
        out += [props.tube(put(np.array([(-.96 * long, 0, 0), (-1.08 * long, .22 * m, 0), (-1.24 * long, .5 * m, .02)])), (.07, .08, .01), '#4a7f8c', **look),
                props.lathe([(.001, .05), (.075, .02), (.08, -.03)], (put(np.array([(.8 * long, .09, m * .2)]))[0], F[:, [0, 2, 1]] * (1, m, 1)), '#f2e2a0', WET, shine=1.), props.lathe([(.001, .07), (.045, .05), (.05, 0)], (put(np.array([(.8 * long, .09, m * .2)]))[0], F[:, [0, 2, 1]] * (1, m, 1)), '#14121c', WET, shine=1.)]
    t = np.linspace(-.62, .56, 520)                                                     # the paper, wound twice round it
    b = np.linspace(0, 2 * np.pi, 480, endpoint=False)
    crumple = .03 * np.abs(np.sin(b * 2.5 + t[:, None] * 5)) + .025 * np.abs(np.sin(b * 3.5 - t[:, None] * 8 + 1)) + .012 * np.sin(b * 2 + t[:, None] * 31)
    r = np.interp(t, x, thick)[:, None] + .07 + crumple + .09 * np.clip(np.abs(t[:, None] + .03) / .59, 0, 1) ** 8
    q = np.stack([np.broadcast_to(t[:, None] * long, r.shape) + .05 * np.sin(b * 3) , r * np.sin(b) * 1.1, r * np.cos(b) * .85], -1)
    row, word = np.mod(b * 5.1, 1) < .4, np.sin(t[:, None] * 150 + 5 * np.sin(np.floor(b * 5.1) * 7)) > -.72
    column = np.abs(np.mod(t[:, None] * 3.4 + .1, 1) - .5) < .42
    ink = (row & word & column)[..., None] * .5
    paper = p.linear('#f0e9da') * (1 - ink) + p.linear('#56525e') * ink
    wrap = props.outward(p.Mesh(put(q), props.grid(520, 480), paper.reshape(-1, 3), CLOTH, 'props'), np.repeat(put(np.c_[t * long, 0 * t, 0 * t]), 480, 0))
    return out + [wrap, p.Mesh(wrap.v - wrap.normals * .012, wrap.f[:, ::-1], '#cfc8bc', CLOTH, 'props')]


def butter(at, F):
    """Half a pound, in paper that has come open."""
    n = 90
    x, z = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, n), indexing='ij')
    far = np.maximum(np.abs(x), np.abs(z))
    y = .04 + .3 * np.clip(far - .6, 0, 1) ** 1.2 * (1.2 + np.sin(x * 5 + z * 3)) + .02 * np.sin(x * 11) * np.sin(z * 9 + 1)
    sheet = p.Mesh(np.stack([x * 1.15, y, z * .85], -1).reshape(-1, 3) @ F.T + at, props.grid(n, n, False), '#f2ece0', CLOTH, 'props')
    if sheet.normals[:, 1].mean() < 0: sheet.f, sheet._n = sheet.f[:, ::-1], None
    return [sheet, p.Mesh(sheet.v - sheet.normals * .012, sheet.f[:, ::-1], '#dcd5ca', CLOTH, 'props'), props.box(at + F @ np.array([0, .38, 0]), F, (1.3, .62, .72), '#f6d472', WET, soft=.06, shine=.3, gloss=20),
            *[props.box(at + F @ np.array([k, .69, 0]), F, (.02, .02, .7), '#dcb04c', soft=.005) for k in (-.33, 0, .33)]]


@scene('lighthouse/gifts')
def gifts(s):
    """You nearly step on a cabbage. There's more. One looks down on the step, as from the door."""
    from scenes.grafts import flagstone                                                    # which takes things from here
    s.add(*flagstone((.2, 0, 1.7), (12, 10), .8, 5), *flagstone((-1.6, -.6, -6.1), (6.4, 4.4), .3, 8), *flagstone((4.6, -.6, -5.9), (5, 4), .3, 2))
    turf(s, -.75, (), [((.2, 0, 1.7), 4.6), ((-1.6, 0, -6.1), 2.2), ((4.6, 0, -5.9), 1.9)], 12000, (-5, 6, -9, 0), (-8, 8, -12, 8))
    s.add(*cabbage(np.array([-1.05, 0, -1.5]), 1.15), *mackerel(np.array([-.5, .42, 2.3]), turn((0, 1, 0), 196) @ turn((1, 0, 0), 8)), *butter(np.array([1.45, 0, -2.2]), turn((0, 1, 0), 24)))
    F = turn((0, 1, 0), -24) @ turn((1, 0, 0), -87)
    at = np.array([2.15, .42, -.85])
    stocking, = silk_sock(at, F, 1.05)
    q = (stocking.v - at) @ F
    top = np.exp(-np.abs((q[:, 1:2] + .1) / .5) ** 3)                                    # they look out of it
    stocking.v = at + (q * (1 + top * (.2, 0, 1.5))) @ F.T
    stocking._n = None
    egg = np.linspace(0, np.pi, 40)
    s.add(stocking, *[props.lathe(np.c_[np.sin(egg) * .25 * (1 - .13 * np.cos(egg)), np.cos(egg) * .32], (at + F @ np.array([x, y, .02]), F @ turn((0, 0, 1), a)), color, WET, shine=.2, gloss=14)
                      for x, y, a, color in ((-.22, .2, 14, '#ecd0ac'), (.24, .12, -16, '#f4e2ca'))])
    s.add(props.box((0, -.1, 5.05), UP, (20, .8, 2.7), '#b0764a', WET, soft=.12, shine=.25, boards=1.35))          # the door's sill
    s.view(at=(0, 0, 0), scale=186, place=(810, 770), rise=54)
    lit(s, (-.75, .62, -.2), (1.55, 1.32, 1.), (.75, .4, -.5), (.8, .8, 1.), air=(.36, .39, .56))


@scene('lighthouse/thanks')
def thanks(s):
    """Good morning! She calls her thanks down the hill and waves, with the cabbage in her other arm."""
    her = s.heroine((0, 0, 0), 14, 'happy')
    her.hangs, her.wind = 0., np.array([.3, .1, .1])
    g.stand(her, 'L', 1.8, .7, 7)
    her.spine(bow=-4, lean=-5, twist=5)
    S, r = her.R['spine01'], .82
    at = her.at['spine01'] + S @ np.array([1.15, -1.3, 2.])
    s.add(*cabbage(at - (0, r, 0), r))
    round_thing(her, 'L', at, r * 1.2, S @ np.array([-.9, -.25, .3]), S @ np.array([.2, -.35, 1]), (1, -.8, -.2))
    g.arm(her, 'R', her.at['upperarm01.R'] + S @ np.array([-1.5, 2.5, 1.3]), S @ unit((-.2, 1, .1)), S @ unit((.25, 0, -1)), (1, -.7, .1))
    g.relaxed(her, 'R', .4, 4, thumb=(-8, 4, 4))
    g.look(her, -14, 3, 6)
    near(s, 128, 560, x=785, rise=2)
    lit(s, (-.4, .65, .7), (1.5, 1.36, 1.12), (.75, .4, -.5), (1.3, 1.25, 1.2), air=(.6, .6, .7), seen=True)


def black_man(at, F=np.eye(3)):
    """A draughts piece."""
    return props.lathe([(.01, .07), (.1, .07), (.13, .11), (.16, .07), (.21, .07), (.24, .11), (.29, .07), (.3, 0), (.29, -.07), (.01, -.07)], (np.asarray(at, float), F), '#2a2428', props.p.WET, shine=.7, gloss=40)


@scene('chair/kept')
def kept(s):
    """She lays it on the arm of her new chair: he said he'd come and get it."""
    her = s.heroine((0, 0, 0), 180)
    alone(s, her, g.ARM['R'])
    no_scarf(her)
    T, wood = turn((0, 1, 0), 20), dict(kind=props.p.WET, shine=.22, gloss=18, soft=.12, grain=24)
    s.add(props.box(T @ np.array([3.2, -.2, 0]), T, (9.4, .42, 1.15), '#c58a50', **wood), props.box(T @ np.array([-.85, -5.4, 0]), T, (.72, 10, .72), '#b87c46', **wood))
    place = T @ np.array([.25, .09, 0])
    her.move = her.move + (3.2, 2.6, 3.4) - her.at['upperarm01.R']
    her.bend()
    s.add(black_man(place))
    moves(her, 'R', place + (.05, .12, .05), (-.75, -.35, -.55), (-.2, .9, -.3), (.7, -.3, 0))
    s.view(at=place, scale=310, place=(835, 800), rise=30, distance=20)
    lit(s, (-.4, .7, .6), (1.5, 1.2, .88), (.7, .4, -.5), (1., .95, 1.), air=(.5, .42, .5), seen=True)


@scene('piece/reaches')
def reaches(s):
    """He brings his boat in until she's nearly touching, and holds out his hand to us."""
    him = s.person('elias', (0, 0, 0), -4, 'shy')
    sits(him, 3.4)
    him.spine(bow=20, lean=3)
    hand = him.at['upperarm01.R'] + (1.1, -.95, 4.2)
    g.arm(him, 'R', hand, (-.15, -.25, 1), (.2, -1, -.25), (.8, -1, -.1))
    him.fingers('R', each=[(8, 14, 10), (10, 16, 11), (13, 18, 12), (17, 20, 13)], thumb=(4, 10, 12, 4), spread=g._splay(.6)).bend()
    rests(him, 'L')
    near(s, 190, 420, him, x=830, rise=10)
    regards(him, s.camera.eye, 0, 5, -4)
    him.looks_up = True
    q = lambda *a: [spot(s, *at) for at in a]
    s.add(*furniture.hull(q((-100, 1130, .9), (400, 1180, 1.5), (900, 1186, 1.6), (1720, 1120, 1.1)), q((-100, 1600, 1.), (400, 1820, 1.5), (900, 1840, 1.6), (1720, 1760, 1.2)), (0, 0, .6), '#205a48'))
    lit(s, (-.3, .8, .4), (.5, .54, .84), (.7, .5, -.5), (1.2, .95, .6), air=(.3, .3, .55), lamps=[(hand + (-1.6, 2., 1.), (1.5, .95, .5), 4.)], seen=True)


@scene('piece/piece')
def piece(s):
    """We look at our own hand. He has put something into it from his boat, and he looks at it, too: a draughts piece, a black one."""
    him = s.person('elias', (.6, 0, -3.2), -6, 'shy')
    her = s.heroine((1.2, -1., 4.2), 180)
    alone(s, her, g.ARM['R'])
    sits(him, 3.4)
    him.spine(bow=15, lean=4)
    at = np.array([-.1, 6.2, .6])
    s.view(at=at, scale=262, place=(735, 1070), rise=38, distance=20)
    g.arm(her, 'R', at + (.95, .05, .5), (-1, .05, -.5), (0, -1, -.1), (.8, -1, .1))
    her.fingers('R', each=[(14, 20, 14), (15, 22, 15), (18, 24, 16), (22, 26, 18)], thumb=(8, 14, 16, 4), spread=g._splay(.3)).bend()
    palm, up = her.palm('R')
    man = palm + up * .24 + (-.08, 0, -.02)
    F = frame(unit(up + (0, .9, 0)), (1, 0, 0))[:, [1, 0, 2]]
    s.add(black_man(man, F))
    no_scarf(her)
    him.move = him.move + spot(s, 870, 285, -3.2) - eyes(him)
    him.bend()
    rests(him, 'L', 'R')
    regards(him, man, 6, 0, 6)
    him.minds = man
    q = lambda *a: [spot(s, *at) for at in a]
    s.add(*furniture.hull(q((-100, 845, -1.6), (400, 865, -1.2), (900, 870, -1.), (1720, 840, -1.4)), q((-100, 1500, -1.9), (400, 1620, -1.6), (900, 1640, -1.5), (1720, 1560, -1.7)), (0, 0, .6), '#205a48'))
    lit(s, (-.3, .8, .4), (.5, .54, .84), (.7, .5, -.5), (1.2, .95, .6), air=(.3, .3, .55), lamps=[(man + (-1.6, 2., 1.), (1.5, .95, .5), 4.)], seen=True)


@scene('boathouse/spanner')
def spanner(s):
    """The second pedal goes on, with half a turn too many."""
    B = furniture.ahead(112)
    bike, place, _ = furniture.bicycle((0, 0, 0), B, pedals=(-1,))
    steel = dict(kind=p.METAL, shine=.9)
    nut = place(1.25, 1.75, .95)
    s.add(*bike, props.tube([place(0, 2.8, .5), place(1.25, 1.75, .6)], .11, '#c9c6d2', **steel), props.tube([place(1.25, 1.75, .45), place(1.25, 1.75, .8)], .2, '#c9c6d2', **steel),
          *one_pedal(place(1.25, 1.75, 2.), np.stack([-B[:, 2], B[:, 1], B[:, 0]], 1)))
    s.view(at=nut, scale=270, place=(600, 940), rise=8, distance=24)
    up = unit(B @ np.array([.62, .78, 0.]))
    F = np.stack([up, np.cross(B[:, 2], up), B[:, 2]], 1)                                    # its jaws lie about the axle, and it has an eye at its other end
    q = lambda x, y, z=0.: nut + F @ np.array([x, y, z], float)
    s.add(*[props.tube([q(.42, 0), q(.34, .3 * m), q(.05, .36 * m), q(-.26, .27 * m)], [.16, .15, .13, .1], '#8f94ac', **steel) for m in (-1, 1)], props.box(q(1.75, 0), F, (2.7, .35, .27), '#8f94ac', soft=.09, **steel),
          furniture.ring(q(3.3, 0), F, .26, .13, '#8f94ac', **steel))
    hold = q(2.2, 0)
    her = s.heroine((0, 0, 0), -80)                                                          # her left hand: one sees the back of a fist, which pushes
    her.move = her.move + hold + (3.4, -2.4, 1.6) - her.at['upperarm01.L']
    her.bend()
    alone(s, her, g.ARM['L'])
    no_scarf(her)
    g.grip(her, 'L', g.Rod(hold + up, hold - up, .18), hold, (-.65, .1, .8), wish=(.6, -1, .2))
    lit(s, (.45, .4, .8), (1.6, 1.15, .74), (.8, .4, -.5), (.5, .55, 1.), air=(.4, .35, .5), seen=True)
