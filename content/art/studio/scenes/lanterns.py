"""Moments that carry long talks in "Mooring Lights", in the summer before it, and in "Evenfall Express": what the words have people do just then."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
from scenes.branches import before, in_lap
from scenes.gales import FLAT, table
from scenes.moonclub import plate
from scenes.teatime import round_the_table, seat, talk, warms
import gestures as g
import paint as p
import holding, props


# ---- one summer before

def by_candles(s): lit(s, (-.3, .6, .75), (1.4, 1.04, .68), (.75, .45, -.5), (1.1, .7, .55), air=(.42, .34, .42), seen=True)


def by_noon(s): lit(s, (-.5, .7, .6), (1.3, 1.14, .92), (.75, .4, -.5), (1.1, 1., 1.1), air=(.5, .5, .6), seen=True)


def dutchman(pen, w, tall):
    """A canal, a mill, and a great deal of weather."""
    at = lambda *q: [(x * w, y * tall) for x, y in q]
    for k in range(40): pen.rectangle(at((0, k / 64), (1, (k + 1) / 64)), fill=tuple(int(a + (b - a) * k / 40) for a, b in ((96, 226), (128, 206), (150, 164))))
    for x, y, r in ((.2, .2, .13), (.32, .16, .15), (.46, .22, .11), (.72, .34, .12), (.86, .3, .13)): pen.ellipse(at((x - r, y - r * .7), (x + r, y + r * .7)), fill='#e4d8bc')
    pen.rectangle(at((0, .6), (1, 1)), fill='#6a6a3c')
    pen.polygon(at((.34, .6), (.46, .6), (.9, 1), (.2, 1)), fill='#a8b0a0')
    pen.polygon(at((.66, .66), (.69, .4), (.77, .4), (.8, .66)), fill='#5a3a2a')
    for a in range(4):
        x, y = np.cos(a * 1.571 + .5) * .17, np.sin(a * 1.571 + .5) * .17
        pen.line(at((.73, .4), (.73 + x * tall / w, .4 + y)), fill='#3a2620', width=int(w * .016))
    for x, y in ((.1, .76), (.17, .83), (.06, .88)): pen.ellipse(at((x, y), (x + .08, y + .06)), fill='#f0e4d0')


@scene('summer/flat')
def flat(s):
    """That goes on Friday. He straightens the picture, which is lying flat."""
    him = s.person('corvin_summer', (3.2, 0, -.2), -46, 'shy')
    her = s.heroine((-3.1, 0, .1), 50, 'surprised')
    her.hangs = 0.
    him.spine(bow=20, lean=-3)
    her.spine(bow=18, lean=3)
    top, F = 1.2, turn((0, 1, 0), -7) @ FLAT
    table(s, (-9, 9), (.9, 5.2), top, '#8a4e3a')
    at, (w, tall) = np.array([.1, top + .12, 3.1]), (4.2, 3.1)
    s.add(*holding.leaf(at + (0, .04, 0), F, (w, tall), holding.picture((w, tall), dutchman, '#8a8a6a', 2), kind=p.WET, shine=.25))
    gold = dict(kind=p.METAL, soft=.09, shine=.7, gloss=26)
    for m in (-1, 1): s.add(props.box(at + F[:, 0] * m * w / 2, F, (.36, tall + .36, .34), '#c8974a', **gold), props.box(at + F[:, 1] * m * tall / 2, F, (w + .36, .36, .34), '#c8974a', **gold))
    lies(him, 'R', at + F @ np.array([w / 2 - .2, tall / 2 + .05, .2]), (-.8, 0, .4), curl=1.2)
    lies(him, 'L', at + F @ np.array([w / 2 + .1, -tall / 2 + .5, .2]), (-.8, 0, .1), curl=1.2)
    points(her, 'R', at + F @ np.array([-.5, -.5, .06]), (.8, -.5, -.1), (-.1, .8, .4))
    lies(her, 'L', (-2.2, top, 1.7), (.6, 0, .6), curl=.8)
    talk(her, him, (20, 20))
    near(s, 134, 440, rise=30)
    by_candles(s)


def half_an_egg(at, F=np.eye(3)):
    """Cut from its top to its end, with the yolk in it."""
    a = np.linspace(-np.pi / 2, 0, 30)
    place, pointed = (np.asarray(at, float), F * (1.9, 1., 1.3)), lambda x, t: np.concatenate([x[..., :2], x[..., 2:] * (1 - .55 * x[..., :1])], -1)
    return [props.lathe(np.r_[np.c_[np.cos(a) * .42 + .002, np.sin(a) * .42], [(.002, .005)]], place, '#fbf6ee', p.WET, shape=pointed, shine=.5, gloss=40),
            props.lathe([(.23, -.01), (.22, .05), (.15, .1), (.08, .12), (.002, .125)], place, '#f2a81e', p.WET, shine=.5, gloss=30)]


@scene('summer/egg')
def egg(s):
    """One egg, six forks: she gets the half with the yolk."""
    her = s.heroine((-3.1, 0, 0), 52, 'shy')
    him = s.person('corvin_summer', (3.1, 0, 0), -50, 'shy')
    her.hangs, ground = 0., seat(her, him)
    her.spine(bow=8)
    him.spine(bow=16)
    top = ground + 7.8
    table(s, (-10, 10), (1.1, 6.), top, '#efe4dc', '#d8c8c4')
    dish, F = np.array([-.05, top + 1.5, 3.2]), turn((1, 0, 0), 16)
    s.add(plate(dish, 1.25), *half_an_egg(dish + (0, .5, 0), F @ turn((0, 1, 0), 20)))
    holds(him, 'L', dish + (1.2, .2, 0), (-.9, .1, .2), (.1, .8, .5), (.6, -1, 0))
    for m in (-1, 1):
        for k in range(3): s.add(*props.fork(np.array([m * 1.5 + .55 * (k - 1), top + .1, 4.9])))
    holds(her, 'R', dish + (-1.1, .18, .35), (.8, .1, -.3), (-.2, .7, .7), (.6, -1, 0))
    lies(her, 'L', (-1.9, top, 1.9), (.9, 0, .3))
    lies(him, 'R', (1.7, top, 2.), (-.3, 0, 1))
    talk(her, him, (18, 18))
    near(s, 144, 460, rise=16)
    by_candles(s)


@scene('summer/across')
def across(s):
    """She kisses him across one egg."""
    her = s.heroine((-3., 0, 0), 80, 'happy', lids=1.)
    him = s.person('corvin_summer', (3., 0, 0), -80, 'shy', lids=1.)
    her.hangs = 0.
    her.spine(bow=30)
    him.spine(bow=34)
    g.faces(him, her, down=8, tilt=14)
    top, x = 1., (her.at['root'][0] + him.at['root'][0]) / 2
    table(s, (x - 1.9, x + 1.9), (-5, 4.4), top, '#efe4dc', '#d8c8c4')
    s.add(plate((x, top, 2.7), 1.1), *half_an_egg((x, top + .48, 2.7), turn((1, 0, 0), 16) @ turn((0, 1, 0), -20)))
    lies(him, 'L', (x + 1., top, 1.6), (-.9, 0, .3))
    lies(her, 'R', (x - 1., top, 1.8), (.9, 0, .3))
    cups(her, 'L', him, 'R')
    rests(him, 'R')
    near(s, 156, 500, rise=8)
    by_candles(s)


@scene('summer/gate')
def gate(s):
    """He has carried her brushes. At the gate he shakes hands, and forgets to stop."""
    him = s.person('corvin_summer', (-3., 0, 0), 42, 'shy')
    her = s.heroine((2.9, 0, 0), -54, 'shy')
    her.hangs = 0.
    him.spine(bow=8)
    her.spine(bow=4)
    joined(him, 'R', her, 'R', (-.05, 2.9, 1.1), (.9, -.15, -.35), (-.75, -.5, .5), (.35, .5, .9))
    held = before(him, 1., 2.2, 2.7)
    up = unit((-.25, 1, .1))
    g.grip(him, 'L', g.Rod(held + up, held - up, .3), held, him.R['root'] @ (1, .1, .5), (.6, -1, 0))
    for k, (color, tuft) in enumerate((('#a83a38', '#5a4a8a'), ('#3a6a7a', '#d8a860'), ('#c8924a', '#3a2a30'), ('#6a4a7a', '#a84a3a'), ('#4a6a4a', '#e8dcc8'))):
        out = np.array([np.cos(k * 1.257), 0, np.sin(k * 1.257)])
        x = lambda y: held + up * y + out * (.13 + .13 * max(y, 0))
        s.add(props.tube([x(-1.3), x(0), x(1.7 + k % 3 * .3)], np.array([.04, .09, .075]), color, p.WET, shine=.5), props.tube([x(1.7 + k % 3 * .3), x(2. + k % 3 * .3)], .085, '#d8dae4', p.METAL, shine=.8),
              props.tube([x(2. + k % 3 * .3), x(2.25 + k % 3 * .3), x(2.6 + k % 3 * .3)], np.array([.09, .13, .02]), tuft))
    rests(her, 'L')
    talk(him, her, (26, 18))
    low = g.floor(him)
    for k in range(-8, 9): s.add(props.box((k * 1.25, low + 4.3, -2.6), np.eye(3), (.85, 8.6, .25), '#e8e4f0', soft=.1, grain=14), props.box((k * 1.25, low + 8.6, -2.6), turn((0, 0, 1), 45), (.6, .6, .25), '#e8e4f0', soft=.05, grain=14))
    for y in (2.4, 7.): s.add(props.box((0, low + y, -2.85), np.eye(3), (24, .6, .25), '#cfc8dc', soft=.05, grain=14))
    near(s, 146, 480)
    lit(s, (-.5, .65, .5), (.95, .86, .96), (.8, .4, -.5), (1.2, .9, 1.1), air=(.4, .38, .56), seen=True)


def tower(pen, w, tall):
    """A watercolour whose sky looks at the tower."""
    at = lambda *q: [(x * w, y * tall) for x, y in q]
    for k in range(36): pen.rectangle(at((.06, .05 + k / 60), (.94, .05 + (k + 1) / 60)), fill=tuple(int(a + (b - a) * k / 36) for a, b in ((110, 236), (160, 222), (206, 206))))
    for x, y, r in ((.24, .2, .1), (.34, .17, .12), (.78, .32, .11)): pen.ellipse(at((x - r, y - r * .5), (x + r, y + r * .5)), fill='#f4f0e8')
    pen.polygon(at((.06, .95), (.06, .72), (.4, .62), (.94, .66), (.94, .95)), fill='#7ca468')
    for k in range(5): pen.polygon(at((.5 - .006 * k, .24 + k * .08), (.62 + .006 * k, .24 + k * .08), (.626 + .006 * k, .32 + k * .08), (.494 - .006 * k, .32 + k * .08)), fill=('#c8463e', '#f6f0ea')[k % 2])
    pen.rectangle(at((.515, .16), (.605, .24)), fill='#f2c860')
    pen.polygon(at((.49, .16), (.56, .1), (.63, .16)), fill='#a83a38')


@scene('summer/sky')
def sky(s):
    """She's got the sky wrong, says the door. She hates it when they're right."""
    her = s.heroine((1.6, 0, -.4), -34, 'angry')
    her.hangs = 0.
    her.spine(bow=3, twist=16)
    F = frame((.66, .12, .74), (0, 1, 0))
    F = np.stack([np.cross(F[:, 1], F[:, 0]), F[:, 1], F[:, 0]], 1)
    at, (w, tall) = np.array([-1.9, 4.5, .9]), (4., 3.6)
    s.add(*holding.leaf(at, F, (w, tall), holding.picture((w, tall), tower, '#f8f2e6', 2)), props.box(at - F[:, 2] * .12, F, (w + .3, tall + .3, .16), '#c8a070', soft=.04, grain=16))
    wood = dict(soft=.06, grain=16)
    s.add(props.box(at - F[:, 1] * (tall / 2 + .25) + F[:, 2] * .15, F, (w + .5, .24, .7), '#9a6a44', **wood))
    for x in (-1.5, 1.5): s.add(props.tube([at + F @ np.array([x * .3, 3., -.3]), at + F @ np.array([x * 1.2, -13, .1])], .17, '#9a6a44', grain=16))
    tip = at + F @ np.array([.9, .8, .12])
    way = unit(F @ np.array([.5, -.25, 1.]))
    s.add(props.tube([tip, tip + way * .3], np.array([.03, .1]), '#3a5a8a'), props.tube([tip + way * .28, tip + way * .5], .1, '#d8dae4', p.METAL, shine=.8), props.tube([tip + way * .48, tip + way * 2.6], np.array([.09, .05]), '#a83a38', p.WET, shine=.5))
    holds(her, 'R', tip + way * 1.1, (-.8, .2, -.1), (-.1, .5, .8), (.7, -1, 0))
    g.touch(her, 'L', her, 'hip.L', wish=(1, -.2, -.2))
    g.look(her, 40, -2, 6)
    her.gaze = (16, 0)
    near(s, 146, 480, x=1010)
    by_noon(s)


def at_the_oak(s, feeling):
    """She sits with her back to the tower's door. Gives her, and the middle of its letter flap."""
    her = s.heroine((-1.7, 0, 0), 16, feeling)
    ground, her.hangs = g.floor(her), 0.
    sits(her, 2.6)
    her.spine(bow=-3)
    back = her.at['spine01'][2] - 1.5
    slot = np.array([1.5, her.at['upperarm01.L'][1] - .5, back + .2])
    for k in range(-4, 6): s.add(props.box((k * 1.55, ground + 9, back - .3), np.eye(3), (1.5, 19, .6), '#3f8a78', p.WET, soft=.07, shine=.15, gloss=14, grain=12))
    brass = dict(kind=p.METAL, shine=.8, gloss=30)
    for y in (-.62, .62): s.add(props.box(slot + (0, y, -.12), np.eye(3), (3., .3, .2), '#c8974a', soft=.05, **brass))
    for x in (-1.4, 1.4): s.add(props.box(slot + (x, 0, -.12), np.eye(3), (.3, 1.3, .2), '#c8974a', soft=.05, **brass))
    s.add(props.box(slot + (0, 0, -.17), np.eye(3), (2.6, 1.1, .1), '#140e18'), props.box((0, ground + 1.2, 0), np.eye(3), (22, 2.4, 7), '#a9a6b4', soft=.2, grain=14))
    by_noon(s)
    return her, slot


def lid(slot, open_):
    """Of the flap: it hangs from its upper edge, so many degrees off the door."""
    F = turn((1, 0, 0), -open_)
    return props.box(slot + (0, .55, .04) - F[:, 1] * .52, F, (2.6, 1.05, .08), '#dcaa58', p.METAL, soft=.03, shine=.8, gloss=30)


@scene('summer/oak')
def oak(s):
    """Something leans against it on the other side."""
    her, slot = at_the_oak(s, 'sad')
    s.add(lid(slot, 8))
    g.look(her, 44, -4, 16)
    her.gaze = (16, 2)
    g.arm(her, 'L', slot + (.1, -2.9, .95), (.35, 1, -.15), (.1, .2, 1), (.8, -1, .2))
    g.relaxed(her, 'L', .3, 3)
    in_lap(her, 'R')
    near(s, 168, 500, her, x=700, rise=4)


@scene('summer/flap')
def flap(s):
    """A hand has come out through the letter flap, and she holds it till the bell rings for noon."""
    her, slot = at_the_oak(s, 'shy')
    s.add(lid(slot, 78))
    hester = s.person('frost', (2.1, 0, -4.9), 4)                           # nobody ever sees more of her than a hand
    hester.move = hester.move + slot + (.5, .3, -4.2) - hester.at['upperarm01.R']
    hester.bend()
    g.look(hester, 180)
    g.look(her, 38, 14, 10)
    her.gaze = (14, -4)
    f, low = unit((1, .12, .25)), unit((0, -1, -.35))
    g.arm(her, 'L', slot + (-.1, -.75, 2.1) - f * .95 - low * .16, f, low, (.7, -1, .2))
    g.relaxed(her, 'L', 1., 1)
    g.touch(hester, 'R', her, 'palm.L', fingers=(-.45, -.1, 1), yaw=15)
    g.settle(her, 'L', g.Body((hester, 1 - g.HAND['R'])), (70, 80, 45), spread=0, thumb=(45, 30, 20))
    in_lap(her, 'R')
    near(s, 168, 500, her, x=700, rise=8)


@scene('summer/brochure')
def brochure(s):
    """He isn't waving. He's lifting a brochure, upside down."""
    her = s.heroine((3.1, 0, 0), -96, 'shy')
    him = s.person('corvin_summer', (-5.6, -5.4, -25), 14, 'sad')
    her.hangs = 0.
    her.spine(bow=8, twist=-8)
    g.look(her, -62, -2, 6)
    her.gaze = (-10, 0)
    H = him.R['root']
    at = eyes(him) + H @ np.array([0, 3.2, .9])
    F = H @ turn((1, 0, 0), 8) @ turn((0, 0, 1), 180)
    s.add(*holding.leaf(at, F, (3.8, 2.9), holding.picture((3.8, 2.9), tower, '#f8f2e6', 2), .1))
    for side, m in (('R', -1), ('L', 1)): holds(him, side, at + H @ np.array([1.8 * m, -.7, 0]), H @ (-.3 * m, 1, .1), H @ (.8 * m, .1, .5), (1, -.3, .1))
    rail, z = g.floor(her) + 9.6, -2.2
    s.add(props.tube([(-14, rail, z), (14, rail, z)], .24, '#f4f0ee', p.WET, shine=.5), *[props.tube([(-14, rail - y, z), (14, rail - y, z)], .1, '#dcd8dc', p.WET, shine=.4) for y in (1.6, 3.2)],
          *[props.tube([(x, rail, z), (x, rail - 12, z)], .15, '#f4f0ee', p.WET, shine=.4) for x in (-4.4, .6, 5.6)])
    lies(her, 'R', (1.2, rail + .24, z), (-.8, 0, -.4), curl=2.)
    g.touch(her, 'L', her, 'heart', wish=(.6, -1, .1))
    near(s, 138, 500, her, x=1060, rise=2)
    by_noon(s)


# ---- the ninth of November

@scene('ninth/fell')
def fell(s):
    """It's where she always fell off: Tilda says it over her cup. She thinks, with her chin on her hand; Elias has gone a little red."""
    her, tilda, elias, top = round_the_table(s, 'neutral', 'shy', 'shy')
    tilda.spine(bow=17, lean=4)
    her.spine(bow=17, lean=3)
    elias.spine(bow=22, lean=2)
    warms(s, tilda, np.array([-.1, top + .5, 1.7]))
    regards(tilda, her, 16, 4, 2)
    regards(her, tilda, -14)
    regards(elias, her, 12, 5, 6)
    opens(s)
    ponders(her, 'R')
    lies(her, 'L', (-2., top + .03, 2.), (.8, 0, .2), curl=1.2, firm=True)
    lies(elias, 'R', (2.5, top + .03, 1.9), (-.6, 0, .5), curl=1.8, firm=True)
    lies(elias, 'L', (3.5, top + .03, 2.2), (-.9, 0, .2), curl=1.8, firm=True)


@scene('ninth/deaf')
def deaf(s):
    """Did you hear anything, Jonah? He had his headphones on. He hasn't got his headphones on."""
    mira = s.person('mira', (-3., 0, .5), 22, 'surprised')
    jonah = s.person('jonah_bare', (-.1, 0, -2.2), -2, 'neutral')
    tilda = s.person('tilda', (2.5, 0, .6), -14, 'neutral')
    tilda.hangs = 0
    mira.spine(bow=10, lean=-6)
    tilda.spine(bow=3)
    g.look(mira, 34, 2, -10)
    g.look(jonah, -8, -6, 0)
    g.look(tilda, -12, -8, 8)
    ear = mira.v[g.vertex('ear.R')]
    H = mira.R['head']
    g.arm(mira, 'R', ear + H @ np.array([-.55, -.95, -.1]), H @ (-.12, 1, .1), H @ (-.25, 0, -1), (1, -.35, 0))
    mira.fingers('R', each=[(24, 22, 12)] * 4, thumb=(0, 8, 8), spread=g._splay(0)).bend()
    rests(mira, 'L')
    for side in 'LR': g.touch(jonah, side, jonah, 'ear.' + side, fingers=(0, .9, -.5), wish=(.9, -.5, .3))
    for side, m in (('L', 1), ('R', -1)):
        T = tilda.R['head']
        points(tilda, side, tilda.v[g.vertex('ear.' + side)] + T @ np.array([-.1 * m, 0, .08]), T @ (-.9 * m, .35, -.1), T @ (.3 * m, .9, .3), (1, -.5, .1))
    near(s, 100, 500, x=796, rise=3)
    lit(s, (-.55, .65, .5), (1.35, 1.02, .72), (.8, .4, -.5), (.6, .7, 1.4), air=(.36, .34, .52), seen=True)


@scene('ninth/shared')
def shared(s):
    """They read it with their heads together, like people round a very small fire."""
    frost = s.person('frost_scarf', (-4.3, 0, .5), 56, 'sad')
    mira = s.person('mira', (-1.3, 0, -1.4), 16, 'sad')
    elias = s.person('elias_coat', (1.7, 0, -2.6), -14, 'sad')
    tilda = s.person('tilda', (4.9, 0, .6), -58, 'sad')
    for who, bow in ((frost, 10), (mira, 12), (elias, 8), (tilda, 12)): who.spine(bow=bow)
    at = np.array([-.6, 3.5, 1.7])
    for who, aside, up in ((frost, -24, 1.4), (mira, 0, 2.4), (elias, 0, 1.4), (tilda, 22, 1.4)): regards(who, at + (0, up, 0), aside)
    F = holding.toward(mira, at)
    s.add(*holding.letter(at, F, (1.9, 2.5)))
    for side in 'RL': holding.holds(mira, side, at - F[:, 1] * .5, F, (1.9, 2.5, .03))
    lamp = at + (1.85, 1.5, .2)
    s.add(*holding.lantern(lamp, np.eye(3)[:, [0, 2, 1]]))
    holds(elias, 'R', lamp, (-.5, .2, .9), (0, .9, .3), (.7, -1, 0))
    takes_arm(frost, 'L', mira, 'R', .2, (-.5, .3, 1))
    grasp, out = before(frost, -1.5, 1.9, 1.9), frost.R['root'][:, 2]
    g.grip(frost, 'R', g.Rod(grasp + out, grasp - out, .14), grasp, frost.R['root'] @ (-1, .2, -.1), (.2, -.3, -1))
    s.add(*props.stick(grasp, out, grasp + frost.R['root'] @ np.array([-.4, -9, 1.])))
    g.touch(tilda, 'R', tilda, 'heart', wish=(.6, -1, .1))
    rests(tilda, 'L')
    near(s, 105, 480, x=800, rise=8)
    lit(s, (-.5, .65, .5), (.62, .56, .66), (.8, .4, -.5), (.6, .7, 1.4), air=(.3, .3, .48), seen=True, lamps=[(lamp + (-.3, -1., .6), (3., 1.9, .9), 4.)])


@scene('ninth/lean')
def lean(s):
    """He could use somebody to lean on it. There's no piano here: he shows it on the lamp's rail."""
    him = s.person('elias_coat', (2.6, 0, 0), -42, 'shy')
    her = s.heroine((-3.7, 0, .2), 50, 'happy')
    her.hangs = 0.
    no_scarf(her)                                                                            # he has it
    him.spine(bow=18, lean=-10)
    talk(her, him, (18, 34))
    g.touch(him, 'L', him, (.66, 6.4, .35), fingers=him.R['head'] @ (0, 1, -.7), wish=(.3, -1, .4))
    rail = him.at['lowerarm01.L'] - (0, .62, 0)
    s.add(props.tube([rail - (9, 0, 0), rail + (9, 0, 0)], .2, '#d8a04a', p.METAL, shine=.7, gloss=30))
    for x in (-4.6, 3.): s.add(props.tube([rail + (x, 0, 0), rail + (x, -12, 0)], .13, '#b88040', p.METAL, shine=.6, gloss=30))
    lies(him, 'R', rail + (-.6, .2, .1), (1, 0, .25), curl=1.6)
    lies(her, 'L', rail + (-3.6, .2, 0), (.7, 0, .5))
    g.relaxed(her, 'L', 2., -2, (-12, 4, 6, 24))
    rests(her, 'R')
    near(s, 138, 480, rise=4)
    lit(s, (.3, .8, .45), (1.5, 1.15, .68), (-.6, .6, -.6), (1.9, 1.4, .8), air=(.36, .31, .48), seen=True)


# ---- platform three

def in_snow(s): lit(s, (-.45, .7, .5), (1.3, 1.06, .8), (.8, .4, -.5), (.8, .9, 1.7), air=(.38, .38, .58), seen=True)


@scene('violets/key')
def key(s):
    """How's the child going to get in? He has carried it for two miles."""
    emil = s.person('emil', (2.7, 0, 0), -50, 'happy')
    her = s.heroine((-2.7, 0, 0), 54, 'sad')
    her.hangs = 0.
    emil.spine(bow=8)
    her.spine(bow=4)
    held = (eyes(her) + eyes(emil)) / 2 + (-.1, -2.6, 1.9)
    end = held - (0, 1.3, 0)
    wool = [held + (m * .09 * np.sin(np.pi * t) ** .6, -1.3 * t, .04 * m) for m, part in ((-1, np.linspace(0, 1, 20)), (1, np.linspace(1, 0, 20))) for t in part]
    s.add(props.tube(wool, .042, '#d0303c', grain=30), *holding.key(end - (0, .1, 0), turn((0, 1, 0), 20) @ turn((0, 0, 1), 180) * 1.7))
    holds(emil, 'R', held, (-.6, .5, .3), (.2, .5, .8), (.7, -1, 0))
    g.arm(her, 'R', end + (-1.5, -2.4, .2), (1, .15, .1), (.1, -1, .25), (.5, -1, 0))
    g.relaxed(her, 'R', 1.2, 2)
    g.touch(her, 'L', her, 'heart', wish=(.6, -1, .1))
    rests(emil, 'L')
    talk(her, emil, (16, 18))
    near(s, 150, 480, turn=0)
    in_snow(s)


@scene('violets/far')
def far(s):
    """From the shoes, and the bread bin. She can't say it to his face."""
    her = s.heroine((-1.9, 0, 1.), -16, 'sad')
    emil = s.person('emil', (1.9, 0, -2.), -24, 'neutral')
    her.hangs = 0.
    her.spine(bow=14)
    emil.spine(bow=8)
    g.look(her, -20, 14, 6)
    regards(emil, her, 12, 6)
    rests(emil, 'L')
    rests(her, 'L', 'R')
    g.touch(emil, 'R', her, 'shoulder.L', (-.9, -.1, .45), wish=(.8, -1, .1), shift=(1., -.08, .15), gap=.06)
    near(s, 158, 480)
    in_snow(s)
