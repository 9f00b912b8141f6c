"""Moments of "Mooring Lights" that only the narrator tells: a wall is damp, somebody sleeps over her porridge, a bellows is worked."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, holding, props
from scenes.gales import kitchen_table, sits_at
from scenes.harbour import in_lap, phones_on

UP = np.eye(3)


@scene('church/pumps')
def pumps(s):
    """She hangs on the lever of the bellows with her whole weight."""
    her = s.heroine((.1, 0, 0), 24, 'happy')
    no_scarf(her)
    her.hangs = 0.
    her.spine(bow=26, lean=9)
    her.wind = np.array([-.9, .4, -.4])
    R = her.R['root']
    end = her.at['spine02'] + np.array([2.1, -.1, 3.4])
    way = unit((1, .16, .06))
    s.add(props.tube([end - way * 16, end - way * .1, end, end + way * .06], [.36, .3, .27, .05], '#9a6236', p.WET, shine=.25, gloss=18, grain=14))
    for side, m, off in (('L', 1, .7), ('R', -1, 2.9)):
        at = end - way * off
        g.grip(her, side, g.Rod(at - way * m, at + way * m, .3), at, (0, .95, .35), wish=(.6, -.4, -.6), ease=False)
    g.look(her, 16, -2, 8)
    near(s, 150, 520, x=760, rise=3)
    lit(s, (.1, .6, .7), (1.5, 1.08, .66), (-.8, .4, -.5), (1.1, .8, .5), air=(.33, .27, .44), seen=True)


@scene('cottage/damp')
def damp(s):
    """He has turned to the wall, with a hand on its stones."""
    him = s.person('elias', (.3, 0, 0), 132, 'sad')
    him.spine(bow=12, lean=-2)
    g.look(him, 104, 15, 4)
    him.gaze, him.looks_up = (0, -10), True
    palm = eyes(him) + (2.35, -1.3, -2.5)
    g.arm(him, 'R', palm - (.1, .75, -.25), (.1, 1, -.1), (-.1, .05, 1), (.8, -1, 0))
    g.relaxed(him, 'R', .5, 3)
    rests(him, 'L')
    near(s, 165, 530, x=800, rise=2)
    lit(s, (-.5, .4, .7), (1.3, .9, .56), (.75, .4, -.5), (.5, .6, 1.2), air=(.34, .3, .46), seen=True)


@scene('hut/calls')
def calls(s):
    """He has put his headphones on, and his face is calm."""
    jonah = s.person('jonah_bare', (0, 0, 0), 24, 'neutral', lids=1.)
    jonah.spine(bow=7)
    g.look(jonah, 20, 9, 6)
    s.add(*phones_on(jonah)[0])
    H = jonah.R['head']
    ear = jonah.v[g.vertex('ear.R')]
    g.arm(jonah, 'R', ear + H @ np.array([-.62, -1.0, .5]), H @ (.1, 1, -.35), H @ (-1, 0, .2), (.2, -1, .5))
    jonah.fingers('R', each=[(16, 18, 10)] * 4, thumb=(0, 8, 8), spread=g._splay(1)).bend()
    rests(jonah, 'L')
    near(s, 190, 590, x=830, rise=2)
    lit(s, (-.5, .7, .6), (1.5, 1.3, 1.05), (.75, .4, -.5), (1., 1.05, 1.25), air=(.54, .52, .62), seen=True)


@scene('cafe/towel')
def towel(s):
    """He has folded the tea towel, and now he sees what it's for."""
    ansel = s.person('ansel', (0, 0, 0), 18, 'surprised')
    ansel.spine(bow=9)
    R = ansel.R['root']
    top, F = ansel.at['spine02'] + R @ np.array([0, 1.3, 3.]), R @ turn((1, 0, 0), 8)
    def linen(pen, w, tall):
        for k in range(1, 9): pen.line([(w * k / 9, 0), (w * k / 9, tall)], fill='#a9bdd8', width=int(w * .014))
        for k in range(1, 11): pen.line([(0, tall * k / 11), (w, tall * k / 11)], fill='#a9bdd8', width=int(w * .014))
        for y, h in ((.78, .07), (.88, .025)): pen.rectangle([0, tall * y, w, tall * (y + h)], fill='#c8443c')
    cloth = holding.leaf(top - F[:, 1] * 1.25, F, (2.3, 2.5), holding.picture((2.3, 2.5), linen, '#f6f1e6'))
    for m in cloth:                                                                                          # it hangs from his hands
        x, y, z = ((m.v - top) @ F).T
        low = np.clip(-y / 2.5, 0, 1)
        m.v, m._n = top + np.stack([x * (1 - .1 * low), y - .22 * (1 - (x / 1.15) ** 2) * (1 - .6 * low), z + (.06 + .16 * low) * np.sin(x * 6 + .6 * y)], 1) @ F.T, None
    s.add(*cloth)
    for side, m in (('R', -1), ('L', 1)): holds(ansel, side, top + F @ np.array([1.1 * m, -.08, .05]), F @ unit((-.8 * m, .35, -.1)), F @ unit((.3 * m, .6, .7)), (.6, -1, -.1))
    regards(ansel, top - (0, 1, 0), 10, nod=-8)
    near(s, 160, 520, x=880, rise=4)
    lit(s, (.2, .7, .6), (1.5, 1.15, .8), (-.8, .4, -.5), (.9, .7, .8), air=(.42, .36, .44), seen=True)


def bitten(at, F, size=.55):
    """A baked apple, with a bite out of it."""
    t = np.linspace(0, np.pi, 60)
    side = np.c_[np.sin(t) * (1 - .1 * np.cos(t)) + .001, -np.cos(t) * .86 - .28 * np.exp(-(t - np.pi) ** 2 / .12)]
    m = props.lathe(side * size, (at, F), '#a63c20', p.WET, 96, shape=lambda x, t: x * (1 + .006 * np.sin(11 * t + 9 * x[..., 1])[..., None]), shine=.5, gloss=24)
    teeth = at + F @ np.array([.25, .45, 1.05]) * size
    d = m.v - teeth
    far = np.linalg.norm(d, axis=1, keepdims=True)
    m.color = np.where(far < .62 * size, p.linear('#f6dfa8'), np.broadcast_to(m.color, m.v.shape))
    m.v, m._n = np.where(far < .6 * size, teeth + d / far * .6 * size, m.v), None
    return [m, props.tube([at + F[:, 1] * size * .55, at + F[:, 1] * size * 1.25], .035, '#4a3020')]


@scene('weather/ridge')
def ridge(s):
    """He eats it sitting on the ridge, with a nail in the corner of his mouth."""
    him = s.person('elias', (0, 0, 0), 30, 'neutral')
    sits(him, 4.4)
    him.wind = np.array([.8, .2, -.3])
    him.spine(bow=15, lean=3)
    g.look(him, 24, 12, -4)
    him.gaze = 4, -12
    H, mouth = him.R['head'], him.v[g.MOUTH]
    at = mouth + H @ np.array([-.75, -1.3, 1.7])
    round_thing(him, 'R', at, .5, H @ (.75, .55, .35), H @ (-.1, -.8, .55), (.5, -1, 0))
    s.add(*bitten(at, H @ turn((0, 1, 0), -10), .58))
    end = mouth + H @ np.array([.26, -.02, -.04])
    out = H @ unit((.45, -.12, .9))
    s.add(props.tube([end, end + out * .66], .03, '#8a8d9c', p.METAL, shine=.7), props.tube([end + out * k for k in (.64, .65, .7, .71)], (.01, .08, .08, .01), '#8a8d9c', p.METAL, shine=.7))
    in_lap(him, 'L')
    near(s, 165, 540, x=800, rise=2)
    lit(s, (-.4, .7, .6), (1.15, 1.1, 1.1), (.75, .4, -.5), (1., 1.05, 1.3), air=(.52, .54, .64), seen=True)


@scene('weather/given')
def given(s):
    """She has them by the bow. He has noticed."""
    her = s.heroine((-2.3, 0, .2), 40, 'shy')
    jonah = s.person('jonah_bare', (2.3, 0, -.3), -38, 'shy')
    jonah.spine(bow=16, lean=3)
    her.spine(bow=4)
    R = her.R['root']
    hand = np.array([-.1, eyes(her)[1] - 2.1, 2.5])
    way = unit((.95, 0, .3))
    g.grip(her, 'L', g.Rod(hand + way, hand - way, .13), hand, (-.1, .85, .5), wish=(.6, -.9, 0))
    s.add(*props.headphones(hand, np.stack([way, (0, 1, 0), np.cross(way, (0, 1, 0))], 1), .95)[0])
    rests(her, 'R')
    rests(jonah, 'L', 'R')
    regards(jonah, hand, 22, 4, -16)
    regards(her, hand, -14, 4, -14)
    her.minds = jonah.minds = hand
    near(s, 150, 540, x=815, rise=4)
    lit(s, (.1, .7, .7), (1.5, 1.15, .75), (.8, .4, -.5), (1.1, .8, .6), air=(.42, .36, .5), seen=True)


@scene('cottage/porridge')
def porridge(s):
    """She has fallen asleep over it, with the spoon in her hand."""
    her = s.heroine((-1.9, 0, 0), 22, 'neutral', lids=1.)
    him = s.person('elias', (3.4, 0, -1.5), -36, 'happy')
    ground = g.floor(him)
    for who in (her, him): sits_at(who, ground)
    her.spine(bow=22, lean=4)
    him.spine(bow=14, lean=-3)
    her.hangs, top = 0., ground + 7.5
    kitchen_table(s, top, 1.0, 6.4)
    g.look(her, 18, 16, 14)
    regards(him, her, 14, -6)
    opens(s)
    ponders(her, 'R')
    spoon = np.array([.3, top + .75, 3.1])
    up = unit((.35, 1, .2))
    g.grip(her, 'L', g.Rod(spoon + up, spoon - up, .08), spoon, (.3, .1, 1), wish=(.7, -1, 0))
    s.add(*holding.spoon(spoon, frame(up, (0, 0, 1))[:, [2, 0, 1]]))
    clay, oats = furniture.bowl((-1.1, top, 3.9))
    oats.color = np.broadcast_to(p.linear('#e8d6b0'), oats.v.shape)
    s.add(clay, oats)
    lies(him, 'L', (3.6, top + .03, 2.1), (-.9, 0, .2), curl=1.4, firm=True)
    in_lap(him, 'R', part=.8)
    near(s, 135, 500, x=790, rise=8)
    lit(s, (.5, .5, .7), (1.3, .92, .58), (-.7, .5, -.5), (.5, .6, 1.2), air=(.34, .3, .46), seen=True)


@scene('cafe/pushed')
def pushed(s):
    """She has pushed the red bicycle in through the door."""
    her = s.heroine((.3, 0, -2.8), 20, 'happy')
    ground = g.floor(her)
    F = furniture.ahead(42)
    bike, on, grips = furniture.bicycle((.2, ground, 0), F)
    s.add(*bike)
    her.spine(bow=15)
    end = F @ unit((-.6, 0, -1))
    g.grip(her, 'L', g.Rod(grips[0] - end, grips[0] + end, .17), grips[0], F @ np.array([.1, 1, 0]), wish=(.8, -.8, -.3))
    lies(her, 'R', on(-1.7, 8.95), F @ np.array([.7, -.1, .5]), wish=(.8, -1, -.2), curl=1.2, firm=True)
    g.look(her, 14, 4, 7)
    near(s, 98, 430, her, x=700, rise=6)
    lit(s, (.2, .7, .6), (1.5, 1.2, .86), (-.8, .4, -.5), (.8, .8, 1.1), air=(.46, .4, .46), seen=True)


@scene('boathouse/tube')
def tube(s):
    """In the tube of the handlebar there's a roll of paper, thin as a cigarette."""
    F = furniture.ahead(-152)
    end = F @ np.array([3.03, 10.2, -2.8])
    bike, on, grips = furniture.bicycle((0, 0, 0), F)
    out = unit(end - grips[0])
    bike.pop(min(range(len(bike)), key=lambda k: np.linalg.norm(bike[k].v.mean(0) - grips[0])))               # the grip, which has come off
    G, a = frame(out, (0, 1, 0)), np.linspace(0, 8 * np.pi, 160)
    tip = end + out * .62
    s.add(*bike, props.tube([end, end + out * .012], (.098, .001), '#14101a'), props.tube([end - out * .4, tip, tip + out * .001], (.066, .066, .001), '#f0e2c0'),
          props.tube(tip + np.c_[0 * a + .004, np.cos(a) * a * .0025, np.sin(a) * a * .0025] @ G.T, .004, '#8a6a4a'))
    s.view(at=end, scale=400, place=(640, 760), rise=20)
    lit(s, (.45, .4, .8), (1.6, 1.15, .74), (.8, .4, -.5), (.5, .55, 1.), air=(.4, .35, .5), seen=True)


@scene('boathouse/rafters')
def rafters(s):
    """From them hang ribs and oars, a rudder, and something small and red in a sailcloth."""
    wood = dict(kind=p.WET, shine=.15, gloss=14, grain=20)
    for y, z, color in ((4.2, 0, '#8a5a3a'), (4.6, -5, '#6a4230')): s.add(props.box((0, y, z), UP, (30, .9, .9), color, soft=.08, boards=.95, **wood))
    t = np.linspace(0, 1, 80)
    for k, (x, z, wide) in enumerate(((-4.1, .9, 1.5), (-3.8, .55, 1.8))):                                            # ribs, as they lie over the beam
        a = np.pi * (.06 + .88 * t)
        s.add(props.tube(np.c_[x - wide * np.cos(a), 4.9 - 5.4 * np.abs(np.cos(a)) ** 1.6, z + 0 * a], .19, ('#c98f58', '#b87c48')[k], **wood))
    for k, (y, z) in enumerate(((2.5, -1.2), (1.9, -1.6))):                                                          # oars
        s.add(props.tube([(-9, y, z), (6.4, y + .25, z)], .13, '#d0a068', **wood), props.box((-1.6 + 8.8, y + .27, z), UP, (3.4, .85, .14), ('#4f8a86', '#d8c8a8')[k], soft=.07, **wood))
        for x in (-2.9, 3.6): s.add(*props.rope([(x, y - .2, z + .1), (x, y + .2, z + .22), (x, 4.6, z + .25)], .05, '#c9a06a'))
    blade = [(.02, 0), (.75, .05), (.95, 1.2), (.8, 2.8), (.35, 4.2), (.3, 5.), (.02, 5.05)]
    s.add(props.lathe(blade, ((3.75, -1.1, .8), UP * .85), '#4a7a78', shape=lambda x, t: x * (1, 1, .14), **wood))                      # a rudder
    s.add(*props.rope([(3.75, 3., .9), (3.75, 4.1, 1.), (3.75, 4.8, .7)], .06, '#c9a06a'))
    k, F = .43, furniture.ahead(76)
    place = lambda x, y, z=0.: np.array([-.25, -3.6, 1.9]) + F @ np.array([x, y, z], float) * k
    for m in furniture.bicycle((0, 0, 0), np.eye(3), '#e0342c')[0]: m.v, m._n = place(0, 0) + m.v @ F.T * k, None; s.add(m)
    # The sailcloth hangs over what nobody is to see, as far as the end of a red mudguard.
    u, v = np.meshgrid(np.linspace(0, 1, 240), np.linspace(-1, 1, 120), indexing='ij')
    x = -9.9 + 17.2 * u
    ridge = np.interp(x, [-9.9, -6.5, -4.5, -2.6, -.6, 1.4, 2.9, 4.4, 5.4, 6.3, 7.3], [5.2, 7.6, 8.7, 9.9, 9.8, 10.9, 12.8, 12.6, 10.2, 9.1, 8.7])
    hem = -.7 + 2.4 * np.abs(2 * u - 1) ** 8 + .3 * np.sin(u * 23)
    side = np.clip(np.abs(v), 0, 1)
    fold = np.sin(x * 3.1 + .6 * np.sin(x * 1.3)) * .22 * side
    z = np.sign(v) * ((.75 + 2.1 * np.exp(-((x - 3.1) / 1.6) ** 2)) * np.clip(side / .16, 0, 1) ** .6 + .75 * side + fold)          # there the handlebars are under it
    y = ridge - (ridge - hem) * np.clip((side - .06) / .94, 0, 1) - .12 * np.cos(x * 3.1) * (1 - side)
    cloth = p.Mesh(np.stack([place(*a) for a in np.stack([x, y, z], -1).reshape(-1, 3)]), props.grid(240, 120, False), '#e6d8bf', p.CLOTH, 'props', grain=14)
    s.add(props.outward(cloth, place(-3, 4)))
    for row in (75, 156):                                                                                            # ropes that go all the way round hold it
        front = np.stack([x[row], y[row], np.abs(z[row]) + .14], -1)[:59:-6]
        s.add(*props.rope([*(place(*q) for q in front), (place(x[row, 60], 0)[0], 4.4, 1.)], .07, '#c9a06a'))
    s.view(at=(0, 1, 0), scale=122, place=(810, 640), rise=-16)
    lit(s, (.1, -.2, .9), (1.15, .95, .74), (-.6, .6, -.5), (.9, .9, 1.1), air=(.46, .4, .44), seen=True)


@scene('unlit/aloud')
def aloud(s):
    """She has the page in her hands, before the whole town. He is next to her, and nods."""
    her = s.heroine((-1.35, 0, .5), 16, 'sad')
    him = s.person('elias_coat', (2.65, 0, -1.2), -32, 'sad')
    no_scarf(her)                                                                    # he has it
    her.spine(bow=5)
    him.spine(bow=11, lean=4)
    near(s, 138, 420, x=800, rise=4)
    R = her.R['root']
    at = her.at['spine02'] + R @ np.array([0, .75, 2.9])
    right, n = R @ np.array([-1., 0, 0]), R @ unit((0, .55, -1))
    F = np.stack([right, np.cross(n, right), n], 1)
    s.add(*holding.letter(at, F, (1.75, 2.2), '#ecd3a0', '#5a3524', 8))
    for side in 'RL': holding.holds(her, side, at, F, (1.75, 2.2, .02))
    g.look(her, 14, 12, 5)
    her.gaze = 0, -14
    her.minds = at
    regards(him, her, 14, -5, -2)
    rests(him, 'L')
    behind_back(him, 'R')
    lit(s, (-.55, .55, .65), (1.45, 1.08, .7), (.75, .4, -.5), (.7, .8, 1.5), air=(.34, .32, .52), seen=True)
