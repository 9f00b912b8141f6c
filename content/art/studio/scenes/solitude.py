"""Small people in wide places, of "Mooring Lights", "The Winter Boat", "Evenfall Express" and "Encore": alone on a wet deck, two backs on black water, five men and a piano on a hill; and a suitcase in the snow."""
import copy
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import costumes, furniture, hairstyles, hats, holding, people, props, wardrobe
import gestures as g
import paint as p
from scenes.crumbs import curve
from scenes.kindling import townsfolk
from scenes.moonclub import boards
from scenes.quays import rowboat, sheep

UP = np.eye(3)


# ---- Ansel's father: of his son's build, in what an office wears in the rain

people.PEOPLE['henry'] = copy.copy(people.PEOPLE['ansel'])
people.PEOPLE['henry'].body = {**people.PEOPLE['ansel'].body, 'age': 52}


@costumes.outfit('henry')
def raincoat(o):
    costumes.t.trousers(o, '#3f3d4a')
    s = costumes.t.shirt(o, '#ece8e4', plain=True)
    costumes.t.tie(o, s, '#3a3c52')
    costumes.t.jacket(o, '#9a9184', 'wide', facing='#a89e90', weave=costumes.w.twill(.016, dark=.06), closes=1.3, rows=[(0, y) for y in (.9, 0., -.9)], button='#4a3c34', size=.12, wide=.15, arms=.12, tail=1.6, collar_=.7)


hairstyles.style('henry', shade='#4a444c')(hairstyles.STYLES['ansel'])


@hats.wears('henry')
def wet_hat(head, hair): return [hats.felt(head, hats.Fit(head, hair, up=-.06, lean=5, spread=3), '#4c4652', '#2a2632', 1.6)]


@scene('weather/crossing')
def crossing(s):
    """On the last bench of the ferry, in the rain. He keeps a folder dry with both hands."""
    him = s.person('henry', (5.4, 0, 0), 6, 'sad')
    ground = g.floor(him)
    sits(him, 4.4)
    him.spine(bow=20)
    g.look(him, -8, 12, 5)
    F, size = him.R['spine02'] @ turn((1, 0, 0), -8), (2.7, 3.3, .24)
    folder, front = him.at['spine02'] + F @ np.array([.1, .2, 2.4]), F[:, 2]                  # under his arms, against his chest
    s.add(props.box(folder, F, size, '#7a4a30', p.WET, soft=.07, shine=.3, grain=20), props.box(folder + F @ np.array([0, .75, .15]), F, (2.74, 1.5, .08), '#8f5a3a', p.WET, soft=.03, shine=.3, grain=20), props.box(folder + F @ np.array([-.5, .05, .24]), F, (.42, .34, .1), '#d8ac54', p.WET, shine=.6),
          *[props.box(folder + F @ np.array([x, 1.75, z]), F @ turn((0, 0, 1), a), (2.2, .7, .02), '#f4ead6') for x, z, a in ((-.1, .02, 2), (.12, -.05, -3))])
    lies(him, 'L', folder + F @ np.array([-.35, -.95, .28]), F @ np.array([-1, .16, .05]), front, (.5, -1, .1), curl=.7)
    lies(him, 'R', folder + F @ np.array([.5, .1, .3]), F @ np.array([1, .3, .05]), front, (.6, -1, .1), curl=.7)
    seat = dict(kind=p.WET, shine=.3, gloss=18, soft=.08, grain=22)                      # a locker with a lid of planks: life jackets are kept in there
    s.add(*boards(ground, 28, -11, 36, 2.4, '#6a4a48'), props.box((-4, ground + 2., .3), UP, (44, 4., 3.6), '#b9bccb', **seat), *[props.box((-4, ground + 4.18, z), UP, (45, .38, 1.06), '#a06c46', **seat) for z in (-1.2, -.1, 1., 2.1)],
          *[props.box((-4, ground + y, -1.9 - z), UP, (45, 1.1, .3), '#a06c46', **seat) for y, z in ((6.3, .05), (7.9, .2))], *[props.box((x, ground + 4.2, -2.2), UP, (.5, 8.4, .4), '#6e4638', **seat) for x in range(-25, 20, 6)],
          *[props.box((x, ground + 2., 2.12), UP, (5.2, 2.6, .1), '#d4d6e0', **seat) for x in range(-22, 18, 6)])
    top, back = ground + 9.4, -11.
    s.add(props.box((0, top, back), UP, (130, .4, 1.1), '#9a6246', p.WET, soft=.1, shine=.4), *[props.tube([(-65, top - 2.1 * k, back), (65, top - 2.1 * k, back)], .15, '#d8d2d4', p.WET, shine=.3) for k in (1, 2, 3, 4)],
          *[props.tube([(x, top, back), (x, ground, back)], .24, '#d8d2d4', p.WET, shine=.3) for x in range(-60, 61, 12)])
    shoes(s, him)
    s.view(at=(0, ground, 0), scale=104, place=(290, 1857), distance=75, turn=-16, rise=8)
    bulb = spot(s, 1034, 215, -9)
    post = bulb * (1, 0, 1) + (4, ground, 0)
    s.add(props.tube([post, bulb + (4, -.5, 0)], .3, '#3c4454', p.METAL, shine=.4), props.tube([bulb + (4, -.6, 0), bulb + (2.5, 1.1, 0), bulb + (0, 1.2, 0)], .2, '#3c4454', p.METAL, shine=.4),
          props.lathe([(.02, .7), (.4, .6), (1.5, -.5), (1.52, -.6), (.02, -.3)], (bulb + (0, .8, 0), UP), '#3c4454', p.METAL, shine=.4), *props.orange(bulb, .62, '#ffe2a0'))
    lit(s, (-.3, .8, .5), (.62, .7, .86), (.5, .5, -.7), (1., 1.1, 1.4), air=(.42, .46, .6), lamps=[(him.at['head'] + (2, 6., 4), (1.7, 1.3, .85), 10.)], seen=True)


def blown(who, way):
    """The wind gets under a coat: what hangs below its waist goes with it."""
    seated, at, knee = who.seated, who.at['root'], who.at['lowerleg01.L'][1]
    def blow(meshes):
        for m in meshes:
            if m.layer.split('/')[-1] in ('hands', 'hair', 'head', 'body') or m.v[:, 1].min() < knee - 1 or m.v[:, 1].min() > at[1]: continue
            low = np.clip((at[1] + .6 - m.v[:, 1]) / 4, 0, 1.2)[:, None] ** 1.4
            q = m.v @ unit(way)
            m.v = m.v + low * way * (.75 + .25 * np.sin(q * 1.9 + m.v[:, 1] * 1.1))[:, None]
            m._n = None
        return seated(meshes)
    who.seated = blow


@scene('norrey/shout')
def shout(s):
    """At the end of the landing stage, in the wind. It's mostly "breakfast"."""
    him = s.person('elias_coat', (0, 0, 0), 160, 'angry', mouth=.9)
    him.wind = np.array([.9, .3, -.2])
    ground = g.floor(him)
    g.stand(him, 'R', 2.8, 1.2)
    him.spine(bow=10, lean=-4)
    g.look(him, 138, -14, 4)
    R = him.R['root'].copy()
    for side, m in (('R', -1), ('L', 1)):
        g.arm(him, side, him.at['upperarm01.' + side] + R @ np.array([m * 2.7, -3.5, -1.7]), R @ (m * .4, -1, .1), R @ (m, .1, -.5), (.9, -.5, -.9), ease=False)
        g.relaxed(him, side, 4.4)
    blown(him, np.array([1.5, .5, -.3]))
    neck = him.at['neck01'] + (.5, .2, .7)
    t = np.linspace(0, 1, 60)
    s.add(furniture.band(neck + np.c_[5.4 * t, .9 * t + .5 * np.sin(t * 8.5) * t, .4 * np.sin(t * 6) * t], (0, 1, .35), .95, .14, '#d9903c', grain=24))
    shoes(s, him, '#4a3226')
    s.add(*boards(ground, 7.5, -7.5, 38, 1.9, '#86706a', along=90, at=(0, 32)))
    z = np.linspace(-5.6, 68, 180)
    for m in (-1, 1):                                                     # snow that nobody has trodden down, and the piles under it
        snow = props.tube(np.c_[m * (6.9 + .3 * np.sin(z * .31 + m)), 0 * z + ground, z], 1. + .16 * np.sin(z * .33 + m), '#eef2fc', grain=20)
        snow.v[:, 1] = ground + (snow.v[:, 1] - ground) * .55
        s.add(snow)
        for k in (-4.6, 10, 25): s.add(props.tube([(m * 8.4, ground - 14, k), (m * 8.4, ground + 3.2, k)], .75, '#5a4a54', p.WET, shine=.2), props.lathe([(.01, .6), (.55, .45), (.85, 0), (.01, 0)], ((m * 8.4, ground + 3.2, k), UP), '#f6f8ff'))
    foot = np.array([-4.3, ground + 4.2, 35.])                            # the block, with the axe in it, and a mug of tea that wasn't there before
    s.add(props.lathe([(.01, .02), (1.85, .02), (1.9, -.06)], (foot, UP), '#dcae78', p.WET, grain=24), props.lathe([(1.86, 0), (2., -.12), (2.02, -3.4), (2.35, -4.4)], (foot, UP), '#6e4a38', sides=160, grain=34, shape=lambda x, a: x * (1 + .035 * np.sin(a * 13) + .02 * np.sin(a * 29 + 2))[..., None] ** (1, 0, 1)))
    d = unit((3.3, -2.1, 0))
    top = foot + (.1, .75, .2) - d * 4.
    F = frame(np.cross(d, (0, 0, 1)), -d)
    s.add(props.tube([top, top + d * 2.4, top + d * 4.1], [.17, .15, .17], '#c99a5e', p.WET, shine=.25), props.box(top + d * 3.8 + F[:, 0] * .4, F, (1.9, 1., .34), '#8d8fa2', p.METAL, soft=.12))
    s.add(*holding.mug(foot + (1., .55, .6), turn((0, 1, 0), 50)))
    s.view(at=(0, ground, 0), scale=33, place=(880, 990), distance=78, rise=7)
    lit(s, (-.5, .6, .5), (1.1, 1.04, 1.), (.75, .4, -.5), (1.2, 1.2, 1.4), air=(.56, .58, .74), seen=True)


@scene('cliff/backs')
def backs(s):
    """The green boat backs away from the rock. One of them is catching a crab already."""
    F = furniture.ahead(5)
    boat, place = rowboat((0, 0, 0), F, wide=11.5)
    water = 1.2
    for m, low in zip(boat, (water, water + .2)): m.v[:, 1] = np.maximum(m.v[:, 1], low)                # what lies under water isn't seen
    s.add(*boat)
    elias = s.person('elias', (0, 0, 0), 185, 'neutral')
    ansel = s.person('ansel_oilskin', (0, 0, 0), 185, 'shy')
    for who, side in ((elias, -2.1), (ansel, 2.1)):
        sits(who, 3.4, 96, 32)
        who.move = who.move + place(0, 2.9, side) - (who.at['root'] - (0, .95, 0))
        who.bend()
    elias.spine(bow=16, lean=-3)
    ansel.spine(bow=-7, lean=8)
    for who, m, hand, lock, end in ((elias, -1, (-5.2, 6.9, -1.7), (-2.9, 4.7, -5.9), 8.6), (ansel, 1, (-2.6, 8.4, 2.2), (-2.6, 4.7, 5.9), 9)):
        hand, lock = place(*hand), place(*lock)
        d = unit(lock - hand)
        oar = props.tube([hand + d * k for k in np.linspace(-1.2, end, 60)], .2, '#d8a066', p.WET, shine=.3)
        s.add(wardrobe.some(oar, (oar.v[oar.f][..., 1] > water).all(1), oar.layer))
        if m < 0: s.add(props.box(hand + d * (end + 1.8), frame(d, (0, 1, 0)), (4, 1.3, .15), '#c98a52', p.WET, soft=.05))
        for side, k in (('R', 0 if m > 0 else 1.7), ('L', 0 if m < 0 else 3.6)):
            at = hand + d * k
            g.grip(who, side, g.Rod(at - d, at + d, .2), at, (0, .9, -.3), wish=(.7, -.9, -.2))
    g.look(elias, 226, 6, 3)
    g.look(ansel, 214, 8, 8)
    lamp = place(-14.5, 11.5, -.2)
    s.add(props.tube([place(-14.5, 3, -.2), lamp + (0, .3, 0)], .09, '#5a3a34', p.WET), *holding.lantern(lamp - (0, .2, -.3), UP[:, [1, 0, 2]]))
    s.view(at=(0, 8, 0), scale=50, place=(800, 890), distance=105, rise=3.6)
    lit(s, (.3, .7, .4), (.6, .62, 1.), (-.6, .5, -.6), (1., .9, 1.2), air=(.3, .29, .54), lamps=[(lamp - (0, .8, -1), (3.6, 2.2, 1.), 9.)], seen=True)


@scene('linden/case')
def case(s):
    """It's standing on the platform. Nobody has carried it out."""
    C = turn((0, 1, 0), 22)
    put = lambda x, y, z: C @ np.array([x, y, z], float)
    leather, strap, brass = dict(kind=p.WET, soft=.22, shine=.25, grain=24), dict(kind=p.WET, soft=.05, shine=.4), dict(kind=p.METAL, soft=.05, shine=.7)
    s.add(props.box(put(0, 2.1, 0), C, (6.4, 4.2, 1.9), '#a0663a', **leather), props.box(put(0, 2.9, 0), C, (6.46, .08, 1.96), '#5a3020', **strap),
          props.box(put(0, 2.1, 0), C, (.62, 4.28, 1.98), '#54302a', **strap), props.box(put(0, 2.2, 1.), C, (.95, .75, .1), '#e3b062', **brass), props.box(put(0, 2.2, 1.05), C, (.62, .42, .1), '#54302a', **strap),
          props.tube([put(.95 * np.cos(a), 4.15 + .85 * np.sin(a) ** .6, 0) for a in np.linspace(0, np.pi, 40)], .14, '#5a3020', p.WET, shine=.4))
    for x in (-1, 1):
        s.add(props.box(put(x * 2., 2.9, .98), C, (.62, .46, .12), '#e3b062', **brass))
        for y in (.42, 3.78): s.add(props.box(put(x * 2.85, y, 0), C, (.8, .9, 1.98), '#6e3e30', **{**leather, 'soft': .26}))
    def words(pen, w, tall):
        pen.rectangle([(w * .06, tall * .07), (w * .94, tall * .93)], outline='#b89a6a', width=int(w * .02))
        holding.handwriting(pen, w, tall, .26, .82, 2, ink='#0f6a3a', left=.16, right=.86, seed=6)
    tag = put(1.8, 2.95, 1.32)
    L = C @ turn((0, 0, 1), -9)
    s.add(*holding.leaf(tag, L, (2.5, 1.7), holding.picture((2.5, 1.7), words, '#f4e6c4'), .03), props.tube([put(.8, 4.5, .1), put(1.1, 4.3, .9), tag + L @ np.array([-.2, .75, .05])], .035, '#eadcc0'))
    t = np.linspace(0, 2 * np.pi, 70)
    def heap(at, wide, deep, high):                                       # a little snow has come down on it
        r = np.linspace(0, 1, 16)
        wave = 1 + .07 * np.sin(3 * t + at[0]) + .05 * np.sin(7 * t)
        v = np.stack([at + C @ np.array([wide * a * w * np.cos(b), high * (1 - a ** 2.4), deep * a * w * np.sin(b)]) for a in r[::-1] for b, w in zip(t, wave)])
        return props.outward(p.Mesh(v, props.grid(16, 70), '#e6e8fb', p.CLOTH, 'props', grain=16), np.asarray(at) - (0, 3, 0))
    for x, w in ((-2.1, 1.), (2.2, .95)): s.add(heap(put(x, 4.17, 0), w, .85, .28))
    s.view(at=(0, 0, 0), scale=56, place=(740, 1105), distance=60, rise=10)
    lit(s, (.75, .45, .35), (1.5, 1.16, .78), (-.7, .4, -.5), (.8, .8, 1.5), air=(.44, .44, .72), seen=True)


@scene('caperoad/sheep')
def string(s):
    """She kneels before the sheep that has been waiting for her. There's a bit of string hanging out of its mouth."""
    her = s.heroine((-3.1, 0, .4), 52, 'happy')
    him = s.person('elias', (4.7, 0, -2.4), -34, 'surprised')
    ground = g.floor(her)
    her.hangs = 0.
    kneels(her)
    her.spine(bow=8)
    him.spine(bow=12)
    animal, on = sheep((6.3, ground, 1.2), furniture.ahead(-98), (4.8, 6.1, -1.), furniture.ahead(-30) @ turn((0, 0, 1), 4))
    s.add(*animal)
    lip = on(1.36, -.6, -.22)
    end = lip + (-1.45, -.7, .4)
    s.add(props.tube(curve([lip, (lip + end) / 2 - (0, .5, 0), end, end + (-.25, -.5, .1), end + (-.1, -1.5, .15), end + (-.3, -2.3, .1)], 60), .06, '#f0dfb2'))
    holds(her, 'L', end, (.8, .1, .3), (-.2, .6, .8), (.5, -1, -.1))
    lies(her, 'R', thigh(her, 'R', .7) + (0, 1.3, .2), her.R['root'] @ (.2, -.1, 1), wish=(.6, -1, -.2))
    regards(her, on(.6, .3, 0), -50, 6)
    regards(him, her, 8)
    rests(him, 'L')
    hand, rod = him.at['upperarm01.R'] + (-2.7, -2.5, 1.1), unit((.1, 0, 1))
    g.grip(him, 'R', g.Rod(hand + rod, hand - rod, .06), hand, (0, 1, .2), wish=(.5, -1, -.2))
    s.add(*holding.lantern(hand, frame(rod, (0, 1, 0))[:, [1, 0, 2]]))
    s.view(at=(0, ground + 11, 0), scale=88, place=(800, 660), distance=50, rise=5)
    lit(s, (-.5, .55, .6), (1.25, .95, .86), (.75, .4, -.5), (1.7, .95, .7), air=(.48, .39, .57), lamps=[(hand + (-.3, -1., 1.), (2.8, 1.8, .9), 5.)], seen=True)


@scene('stage/metre')
def metre(s):
    """The name on the poster, a metre high. It isn't unrolled yet, and only the letters' feet are seen."""
    her = s.heroine((-3.2, 0, -6.5), 30, 'surprised')
    viv = s.person('vivienne', (3.5, 0, -6.9), -24, 'happy')
    ground = g.floor(her)
    def name(pen, w, tall):
        pen.rectangle([(w * .02, -9), (w * .98, tall * .96)], outline='#e2b04a', width=int(w * .006))
        def row(legs, foot, high, color, unit_):                           # printed letters, by how many legs they have: a round one has none
            wide = [(2.9, 1.35, 3.2)[n] * unit_ for n in legs]
            x = w / 2 - (sum(wide) + .8 * unit_ * (len(legs) - 1)) / 2
            for n, a in zip(legs, wide):
                if n: pen.rectangle([(x, foot - high), (x + a, foot - high + unit_ * .6)], fill=color)
                else: pen.ellipse([(x, foot - high), (x + a, foot + unit_ * .2)], outline=color, width=int(unit_ * .85))
                for k in ((), (x + a / 2,), (x + unit_ * .5, x + a - unit_ * .5))[n]:
                    pen.rectangle([(k - unit_ * .42, foot - high), (k + unit_ * .42, foot)], fill=color)
                    pen.rectangle([(k - unit_ * .72, foot - unit_ * .34), (k + unit_ * .72, foot)], fill=color)
                x += a + .8 * unit_
        row((1, 2, 0, 2, 1, 0, 2), tall * .6, 10 * w * .04, '#f8e8c4', w * .04)
        row((0, 2, 0, 1, 0, 2, 0, 1), tall * .76, tall * .08, '#f8e8c4', w * .011)
        row((0, 2, 1, 0, 2), tall * .88, tall * .05, '#e2b04a', w * .0075)
    F = np.stack([(-1, 0, 0), (0, 0, 1), (0, 1, 0)], 1)                    # they can read it, we see it upside down
    size, near_ = (25., 13.), 7.
    s.add(*holding.leaf(np.array([0, ground + .1, near_ - size[1] / 2]), F, size, holding.picture(size, name, '#a3283c'), .0), *boards(ground, 34, -40, 40, 2.4, '#9a6444'))
    a = np.linspace(0, 2 * np.pi * 2.4, 150)                               # the rest of it
    r = 1.55 - a * .05
    v = np.stack([np.stack([x + 0 * a, ground + 1.6 - r * np.cos(a), near_ + r * np.sin(a)], 1) for x in (-12.5, 12.5)])
    roll = p.Mesh(v.reshape(-1, 3), props.grid(2, 150, False), '#efe2d2', p.CLOTH, 'props', grain=20)
    s.add(roll, p.Mesh(v.reshape(-1, 3), roll.f[:, ::-1], '#e6d6c4', p.CLOTH, 'props', grain=20))
    R = her.R['root']
    g.lay(her, 'L', 'heart.L', R @ np.array([-1, .5, 0]))
    rests(her, 'R')
    R, shoulder = viv.R['root'], lambda side: viv.at['upperarm01.' + side]
    g.arm(viv, 'R', shoulder('R') + R @ np.array([-1.6, -2.4, 3.4]), R @ (-.3, -.35, 1), R @ (-.6, -.6, .2), (.5, -1, 0))
    g.arm(viv, 'L', shoulder('L') + R @ np.array([3.4, 1.9, 1.3]), R @ (.8, .7, .2), R @ (0, .3, -1), (.6, -1, 0))
    for side in 'RL': g.relaxed(viv, side, .4, 6)
    regards(her, viv, -30)
    regards(viv, her, 20)
    shoes(s, her)
    shoes(s, viv)
    s.view(at=(0, ground, 0), scale=57, place=(800, 1120), distance=75, rise=30)
    lit(s, (-.3, .8, .5), (1.5, 1.25, .95), (.7, .4, -.6), (1.3, .9, .8), air=(.42, .36, .42), seen=True)


@scene('saltmere/uphill')
def uphill(s):
    """Four men lift, and Ansel is the fifth. They go very slowly, and talk about their mothers."""
    import crowds
    costumes.OUTFITS.update({k: crowds.FOLK[k] for k in ('fisher', 'miner', 'driver')})
    F, slope = turn((0, 0, 1), 9), np.tan(np.radians(9))
    ground, high = g.floor(people.human('elias')), 11.
    piano, place = furniture.upright((0, ground + 2.4, 0), F, width=10.5)
    s.add(*piano, props.box(place(0, 12.5), F, (11.6, .3, 4.6), '#d8c49a', soft=.12, grain=20), props.box(place(0, 11.7, 2.2), F, (11.6, 1.8, .2), '#cdb88e', soft=.08, grain=20))
    beams = 4.9, -2.5                                                       # it hangs between two, which lie on their shoulders
    for z in beams: s.add(props.tube([place(x, high, z) for x in np.linspace(-13, 13, 30)], .4, '#b98a5e', p.WET, shine=.2, grain=20))
    for x in (-4.9, 4.9): s.add(*props.rope([place(x, high + .4, 4.2), place(x, high + .45, 4.9), place(x, high, 5.4), place(x, 7, 4.9), place(x, 5, 4.5), place(x, .2, 2.5), place(x, -.2, 1.2), place(x, -.2, -1.5)], .14, '#d8b880'))
    for id, x, z, way, feeling, weight in (('elias', 5., beams[0], 62, 'neutral', 'R'), ('fisher', -6.2, beams[0], 66, 'sad', 'L'), ('ansel', -.6, beams[0], 60, 'sad', 'R'), ('driver', 8., beams[1], 60, 'shy', 'L'), ('miner', -11., beams[1], 66, 'sad', 'R')):
        # The beam is on the shoulder that is nearer to the piano: it presses them down, and their knees bend.
        who = townsfolk(s, id, (x, 0, z), 88, ground + x * slope, feeling)
        g.stand(who, weight, 1.1, 3.6, 1)
        feet, near_ = {side: who.at['foot.' + side].copy() for side in 'RL'}, 'L' if z > 0 else 'R'
        g._tip(who, (1, 0, 0), 13)
        who.bend()
        who.spine(bow=5)
        at = place(x + 1.4, high, z)
        who.move = who.move + at - (0, .75, 0) - (who.at['neck01'] + who.at['upperarm01.' + near_]) / 2
        who.bend()
        for side in 'RL': g.leg(who, side, feet[side], (1, 0, .1), unit((1, slope, .15 if side == 'R' else -.15)), unit((-slope, 1, 0)))
        shoes(s, who, '#4a3226')
        for side, far in (('R', 3.), ('L', 4.3)):
            d, hand = F[:, 0] * (1 if side == 'R' else -1), at + F[:, 0] * far
            g.grip(who, side, g.Rod(hand - d, hand + d, .47), hand, (.1, -.5, .9 if z > 0 else -.9), wish=(.3, -1, .2))
        g.look(who, way, 2)
    s.view(at=(0, ground + 11, 0), scale=49, place=(800, 770), distance=80, turn=12, rise=4)
    lit(s, (-.3, .8, .5), (.9, .94, 1.06), (.7, .5, -.6), (1.3, 1.3, 1.4), air=(.46, .49, .6), seen=True)
