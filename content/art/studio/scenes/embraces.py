"""Moments of "Mooring Lights" in which somebody holds somebody: by a jersey, a scarf, a chin, a hand."""
import numpy as np
from human import frame, unit
from scene import scene
from staging import *
from scenes.kindling import townsfolk
from scenes.surprises import in_fog
import costumes, furniture, holding, props, wardrobe
import gestures as g
import paint as p


@scene('crowd/jersey')
def jersey(s):
    """She puts her forehead against his jersey, and the harbour runs out of it."""
    her = s.heroine((-1.6, 0, .3), 70, 'sad', lids=1.)
    him = s.person('elias_soaked', (1.6, 0, 0), -60, 'sad')
    him.spine(bow=10)
    her.spine(bow=14)
    g.look(her, 62, 26, 8)
    her.move = her.move + him.v[g.vertex((-.55, 5.35))] + him.R['spine01'] @ np.array([-.1, 0, .2]) - her.v[g.FOREHEAD]
    g.look(him, -44, 24, 8)
    him.gaze = (7, -18)
    g.touch(him, 'R', her, 'shoulderblade.L')
    g.touch(him, 'L', her, 'ribs.R', wish=(.6, -1, .2))
    g.touch(her, 'R', him, 'waist.L', wish=(.7, -1, .2))
    g.touch(her, 'L', him, 'back')
    near(s, 185, 640)
    in_fog(s)


@costumes.outfit('elias_scarf')
def elias_scarf(o):
    """His father's coat, and her thick scarf, which has just been put round his neck."""
    j, c = costumes.elias_blue(o)
    teal, cream, chunky = '#2b8288', '#f4e2c4', costumes.w.knit(.13, rows=6)
    o.add(wardrobe.scarf_end(o, c, -.35, -.5, 3.9, 1.7, .95, teal, chunky, [(.25, .42, cream), (.62, .79, cream)], seed=2, lift=.3))
    o.add(wardrobe.loops(o, j, teal, [(lambda a: -.72 + .14 * np.sin(a + 1), .34, .58, .36, 0), (lambda a: -.1 + .1 * np.sin(a - 1.2) - .2 * np.cos(a), .42, .42, .34, 2.)], chunky))


@scene('boathouse/century')
def century(s):
    """She has taken off her scarf and put it round his neck: so that there's something on him from this century. Her hand is still on it."""
    her = s.heroine((-2.45, .1, .2), 54, 'shy')
    no_scarf(her)
    her.hangs = 0.
    him = s.person('elias_scarf', (2.5, 0, -.3), -50, 'shy')
    him.spine(bow=16, lean=-3)
    her.spine(bow=4, lean=3)
    regard_each_other(her, him, (-34, 32), (4, -6), (0, 0), times=4)
    g.touch(her, 'R', him, (-.25, 4.2), (.8, .55, -.3), wish=(.6, -1, .1), gap=.25)
    behind_back(her, 'L')
    cheek = him.v[g.vertex((.6, 6.93))]                                              # where he has cut himself
    s.add(props.tube([cheek + him.R['head'] @ np.array([.4 * k, k, .025]) for k in np.linspace(-.055, .055, 12)], .014, '#b8303a', p.WET, shine=.4))
    rests(him, 'L', 'R')
    near(s, 178, 540)
    lit(s, (.55, .5, .7), (1.4, .98, .64), (.7, .5, -.5), (.6, .7, 1.3), air=(.34, .3, .46), seen=True)


@scene('norrey/ragna')
def ragna(s):
    """She found him, so she says who sees him. She turns his face to the lantern."""
    import crowds
    crowds.folk('ragna', 'hetty', 'ivory', ('#dcd6d6', 'bun'), crowds.coat('#6a4a56', '#e3b04b', None, 5., scarf='#b0503c', flare=.3), crowds.headscarf('#a83c40'), age=74, weight=1., height=.25)
    costumes.OUTFITS['ragna'] = crowds.FOLK['ragna']
    old = townsfolk(s, 'ragna', (-2.3, 0, .2), 48)
    him = s.person('elias_coat', (2.2, 0, 0), -44, 'surprised')
    old.move = old.move + (0, g.floor(him) - g.floor(old), 0)
    old.bend()
    him.spine(bow=22)
    g.look(him, -34, 8, 8)
    him.gaze = (-10, -6)
    regards(old, him, -14, 4)
    chin = him.v[g.vertex('chin')]
    holds(old, 'R', chin + (-.1, -.05, .1), (.8, .55, -.1), (-.3, -.3, .9), (.5, -1, .1), loose=.3)
    rests(old, 'L')
    rests(him, 'L', 'R')
    near(s, 150, 560, rise=2)
    hook = spot(s, 560, 130, -1.)                                                    # it hangs on a post of the landing
    s.add(*holding.lantern(hook, frame((1, 0, 0), (0, 0, 1))), props.tube([hook + (k, .25 * np.sin(k * 1.5) - .02, 0) for k in np.linspace(.1, -1.5, 20)], .07, '#4d4652', p.METAL),
          props.tube([hook + (-1.5, 2, 0), hook + (-1.5, -22, 0)], .34, '#7a5a50', p.WET, shine=.15, grain=20))
    lit(s, (-.35, .6, .7), (.75, .72, 1.), (.7, .4, -.5), (.7, .8, 1.3), air=(.36, .36, .58), lamps=[(hook - (-.6, 1.2, -1.6), (1.5, .95, .45), 5.)], seen=True)


@scene('cliff/ashore')
def ashore(s):
    """He has held out a hand, and it takes both of them a moment to give the hands back."""
    her = s.heroine((2.7, 1.4, -.2), -22, 'shy')
    him = s.person('elias', (-2.7, 0, .2), 52, 'shy')
    her.spine(bow=12)
    him.spine(bow=4)
    regard_each_other(him, her, (-15, 44), (4, 4))
    at = np.array([.1, him.at['upperarm01.L'][1] - 1.5, 2.1])
    shakes(him, 'R', her, 'R', at + (-1.2, -.5, -.2), (-.1, .3, 1), wish=(.9, -1, -.2), its_wish=(.7, -1.2, .5))
    rests(her, 'L')
    s.view(at=(eyes(her) + eyes(him)) / 2 * (1, 1, 0), scale=126, place=(810, 500), rise=3)
    q = lambda *a: [spot(s, x, y, z) for x, y, z in a]
    s.add(*furniture.hull(q((850, 1130, 1.), (700, 1215, 2.2), (250, 1300, 3.), (-500, 1290, 3.)), q((640, 1990, 1.6), (560, 2000, 2.2), (200, 2050, 2.6), (-500, 2050, 2.6)), (0, 0, 1.)))
    out_of_sight(him, 'L')
    lamp = spot(s, 640, 1180, 1.2)                                                        # it stands in the boat
    lit(s, (-.2, .8, .5), (.75, .8, 1.2), (.6, .5, -.6), (.9, .8, 1.2), air=(.32, .32, .58), lamps=[(lamp + (.2, -.9, .9), (2.6, 1.65, .8), 4.5)], seen=True)


def torn(at, way, up, size=.62, seed=3):
    """Half a roll; `way` is where it was torn."""
    F = frame(unit(way), np.asarray(up, float))
    rng = np.random.default_rng(seed)
    a, t = np.linspace(0, np.pi / 2, 50)[:, None], np.linspace(0, 2 * np.pi, 200, endpoint=False)[None]
    high = lambda r: r * np.sin(t) * np.where(np.sin(t) > 0, .98, .42)                               # it is flat below
    rim = .07 * np.sin(3 * t + seed) + .03 * np.sin(7 * t + 1) + .012 * np.sin(16 * t) + .008 * np.sin(29 * t + 2)
    crust = np.stack([-.95 * np.cos(a) + rim * np.sin(a) ** 8, high(np.sin(a)), np.sin(a) * np.cos(t)], -1)
    r = np.linspace(1, 0, 80)[1:, None]
    y, z = high(r), r * np.cos(t)
    pores = np.zeros_like(y)
    for wide in np.r_[rng.uniform(.035, .06, 24), rng.uniform(.012, .026, 190)]:
        b, q = rng.uniform(0, 2 * np.pi), .9 * np.sqrt(rng.random())
        pores = np.maximum(pores, np.exp(-(((y - q * np.sin(b) * .65) ** 2 + (z - q * np.cos(b)) ** 2 * .6) / wide ** 2) ** 2))
    soft = np.clip((1 - r) / .1, 0, 1)
    fluff = .035 * np.sin(y * 6 + z * 3 + seed) * np.cos(z * 5 - y) + .02 * np.sin(y * 15 + z * 4) * np.sin(z * 13 - y * 3 + 1)
    inside = np.stack([rim * r ** 5 + (.1 * (1 - r * r) + fluff - .007 * pores) * soft, y, z], -1)
    top = np.clip(crust[..., 1:2] / .8, 0, 1)
    cut = np.exp(-((crust[..., 2:] + .1 * np.sin(crust[..., :1] * 5)) / .08) ** 2) * np.clip(top * 3 - 1, 0, 1)          # where it was scored
    brown = p.linear('#cf8a44') * (1 - top) + p.linear('#a4541f') * top
    crumb = p.linear('#fbe6b4') * (1 - .26 * pores[..., None] * (.45, .8, 1.2)) * soft[..., None] + p.linear('#c8843e') * (1 - soft[..., None])
    v = np.concatenate([crust, inside]).reshape(-1, 3) * size @ F.T + at
    color = np.concatenate([brown * (1 - .7 * cut) + p.linear('#efcb90') * .7 * cut, crumb])
    return [props.outward(p.Mesh(v, props.grid(129, 200), color.reshape(-1, 3), p.CLOTH, 'props', grain=16, shine=.08, gloss=12), np.asarray(at) - F[:, 0] * size * .4)]


@scene('cafe/half')
def half(s):
    """She has broken a roll in two, and gives her the bigger half."""
    mira = s.person('mira', (-2.35, 0, 0), 48, 'sad')
    her = s.heroine((2.35, 0, -.1), -46, 'sad')
    for who in (mira, her): who.spine(bow=7)
    regard_each_other(mira, her, (-22, 22), (6, -6), (4, 4))
    near(s, 168, 490, rise=5)
    at = np.array([.12, mira.at['upperarm01.L'][1] - 1.8, 3.2])
    small = np.array([-1.75, at[1] - .75, 3.2])
    large, little = torn(at, (-.78, .15, .6), (.05, 1, .1), .74), torn(small, (.08, .4, .91), (-.1, 1, 0), .52, 5)
    s.add(*large, *little)
    crust = g.Solid(*large)
    keeps_out(her, 'R', (.7, -1, 0), lambda wish: closes(her, 'R', crust, at + (.3, -.33, -.05), (-.7, .05, .7), (.15, -1, .1), wish, (34, 30, 18)))          # hers comes under it
    keeps_out(mira, 'L', (.7, -1, 0), lambda wish: closes(mira, 'L', crust, at + (-.42, -.1, -.45), (.6, .15, .75), (-.7, -.4, -.5), wish, (50, 40, 20)))
    closes(mira, 'R', g.Solid(*little), small + (-.1, -.23, -.1), (.85, .25, .1), (-.2, -.95, .1), (.5, -1, -.3), (40, 34, 20))
    rests(her, 'L')
    lit(s, (-.5, .6, .6), (1.4, 1.12, .82), (.75, .4, -.5), (1., .85, .7), air=(.5, .42, .44), seen=True)


@scene('boathouse/come')
def come(s):
    """She's mouthing something. It's either "Come" or "Run"."""
    mira = s.person('mira_wedding', (0, 0, -1), 4, 'surprised', mouth=.8)
    mira.spine(bow=6, lean=5)
    g.look(mira, 2, 4, -7)
    for side, m, high in (('R', -1, 3.1), ('L', 1, 2.5)):
        g.arm(mira, side, mira.at['upperarm01.' + side] + (m * 1.9, high, 1.3), (m * .15, 1, .1), (m * .1, .1, -1), (1, -.5, -.1))
        g.relaxed(mira, side, .3, 3, thumb=(-8, 4, 4))
    near(s, 104, 560, x=800)
    low = g.floor(mira)
    wood = dict(kind=p.WET, soft=.07, grain=20, shine=.12)
    for x in (-4.8, 4.8): s.add(props.box((x, low + 9, 0), np.eye(3), (.9, 26, .9), '#7c4c3c', **wood))
    s.add(props.box((0, low + 21, 0), np.eye(3), (10.5, .9, 1.), '#86543f', **wood))
    lit(s, (-.3, .35, .85), (1.45, 1., .68), (.6, .5, -.6), (.8, .8, 1.5), air=(.36, .3, .46), seen=True)


def plant(at, color='#b8623c'):
    """A pot plant that somebody has talked to for years."""
    rng, t = np.random.default_rng(5), np.linspace(0, 1, 24)
    out = [props.lathe([(.01, -.9), (.55, -.9), (.76, .35), (.86, .36), (.88, .62), (.78, .64), (.74, .45), (.01, .45)], (at, np.eye(3)), color, p.WET, shine=.15, grain=18)]
    for k in range(17):
        a, long, lean = k * 2.4, rng.uniform(1.5, 2.5), rng.uniform(.25, .95)
        way, side = np.array([np.cos(a), 0, np.sin(a)]), np.array([-np.sin(a), 0, np.cos(a)])
        rib = np.array([at + way * (.15 + lean * long * u ** 1.3) + (0, .45 + long * (u - .5 * lean * u * u * u), 0) for u in t])
        wide = .34 * np.sin(np.pi * t ** .8) ** .8 + .01
        v = np.stack([rib + side * (wide * w)[:, None] + (0, .12 * abs(w), 0) for w in np.linspace(-1, 1, 9)], 1).reshape(-1, 3)
        tone = p.linear(('#4f8a4a', '#6aa05a', '#3f7844')[k % 3]) * (1.25 - .35 * np.abs(np.cos(np.linspace(-1, 1, 9) * np.pi / 2)))[None, :, None] * np.ones((24, 1, 1))
        leaf = p.Mesh(v, props.grid(24, 9, False), tone.reshape(-1, 3), p.WET, 'props', shine=.3, gloss=20)
        out += [leaf, p.Mesh(v - leaf.normals * .015, leaf.f[:, ::-1], tone.reshape(-1, 3) * .8, p.WET, 'props', shine=.2)]
    return out


@scene('saltmere/plant')
def moved(s):
    """He has come with a single ticket, and gives him the plant to hold."""
    tomas = s.person('tomas', (2.4, 0, 0), -42, 'shy')
    ansel = s.person('ansel', (-2.4, 0, 0), 44, 'sad')
    for who in (tomas, ansel): who.spine(bow=6)
    regard_each_other(ansel, tomas, (-16, 16), (4, -4))
    at = np.array([.15, ansel.at['spine01'][1] - 1.1, 3.])
    s.add(*plant(at))
    for who, m in ((ansel, -1), (tomas, 1)):
        near_, far = ('R', 'L') if m < 0 else ('L', 'R')
        lies(who, near_, at + (m * .62, -.25, .45), (-m * .6, 0, .5), (m * .8, -.2, .6), (.7, -1, -.1), 1.3)
        lies(who, far, at + (m * .5, -.6, -.45), (-m * .8, 0, -.3), (m * .5, -.7, -.6), (.7, -1, -.1), 1.3)
    near(s, 160, 500, rise=3)
    lit(s, (-.4, .8, .5), (1.5, 1.32, 1.05), (.75, .4, -.5), (1., .9, .8), air=(.6, .58, .64), seen=True)
