"""Talks of "Mooring Lights", from the morning with the three eggs to the last evening: at tables, at a bench, in a boat, on the telephone."""
import numpy as np
import paint as p
from human import frame, turn, unit
from scene import scene
from staging import *
import furniture
import gestures as g
import hair, hats, holding, props, stances
from scenes.arrivals import forearm, plane_, writes
from scenes.beacon import SMEARS, screwdriver, smudged, wheelchair
from scenes.branches import felt, warm
from scenes.glasshouse import sock
from scenes.homecoming import cup
from scenes.letters import parcel
from scenes.crumbs import curve
from scenes.moonclub import boards
from scenes.saltmere import at_the_butchers

DAY = dict(air=(.58, .52, .58), seen=True)


def meets(who, other, tilt=0, nod=0., most=60):
    """Looks somebody in the eyes, but shows us more than a profile: beyond `most` degrees only the eyes go on."""
    who.bend()
    d = sum(other.at['eye.' + k] - who.at['eye.' + k] for k in 'LR')
    way = np.degrees(np.arctan2(d[0], d[2]))
    return regards(who, other, np.clip(way, -most, most) - way, tilt, nod)


def top(s, y, x=(-5, 5), z=(-3, 3), color='#9a6844', thick=.45):
    """A table's top, or a bench's."""
    at = (np.mean(x), y - thick / 2, np.mean(z))
    s.add(props.box(at, np.eye(3), (x[1] - x[0], thick, z[1] - z[0]), color, p.WET, soft=.1, shine=.2, gloss=18, boards=1.3))


def drinks(s, who, side, at, make=holding.mug):
    """A mug in one hand."""
    m, R, at = (1 if side == 'L' else -1), who.R['root'], np.array(at, float)
    g.grip(who, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .42), at, R @ np.array([.65 * m, -.15, .6]), wish=(.3, -1, -.2))
    F = R @ turn((0, 1, 0), 90 + 75 * m)                                                # its ear is where no finger is
    s.add(*make(at + (0, .14, 0), F))


def in_lap(who, *sides, high=.27, part=.55):
    """Hands that lie on the thighs of who sits; `high` and `part` as `lap` has them."""
    for side in sides:
        m, R = (1 if side == 'L' else -1), who.R['root']
        lies(who, side, lap(who, side, part, high) - R[:, 0] * m * .2, R @ np.array([-.35 * m, -.05, 1]), firm=True)


def on_floor(*folk):
    """They sit on their heels."""
    for who in folk: kneels(who)


def egg(at):
    t = np.linspace(0, np.pi, 26)
    return props.lathe(np.c_[np.sin(t) * .24 * (1 - .13 * np.cos(t)), np.cos(t) * .31], (np.array(at, float) + (0, .3, 0), np.eye(3)), '#e8c4a0', p.WET, shine=.2, gloss=14, grain=22)


def kitchen(s, feeling):
    """He sits behind the table, she at its side."""
    ansel = s.person('ansel', (-2.3, 0, -1.6), 28, feeling)
    her = s.heroine((3.1, 0, .3), -58, feeling)
    ground = g.floor(her)
    for who in (ansel, her): sits(who, 4.4)
    y = ground + 7.6
    ansel.spine(bow=12)
    her.spine(bow=10)
    return ansel, her, y


def sooty(human):
    """Black all over, but for where they have wiped their face."""
    smudged(human, .64, ((0, -.55, .3, 1.05), (0, .6, .3, .75)))
    smudged(human, .75, (*SMEARS, (-.5, -.5, .2, .34), (.1, .62, .3, .3), (-.1, -1.05, .3, .2)))


@scene('cottage/boiled')
def eggs(s):
    """Three eggs in a row, which nobody touches."""
    ansel, her, y = kitchen(s, 'sad')
    her.move = her.move - (0, 0, 1.7)
    g.look(ansel, 34, 10, 4)
    meets(her, ansel)
    top(s, y, (-8, 8), (.15, 4.6))
    for k in range(3): s.add(egg((.35 + k * 1., y, 3.1 + k * .12)))
    lies(ansel, 'L', (-.9, y, 2.), (-.93, 0, .35), wish=(1, -.5, .1), curl=1.4, firm=True)
    in_lap(ansel, 'R')                                                        # under the table
    in_lap(her, 'L', 'R', part=.3)
    near(s, 138, 480, rise=11)
    lit(s, (-.5, .7, .5), (1.25, 1.08, .86), (.7, .4, -.5), (.8, .75, 1.), **DAY)


@scene('cottage/poured')
def poured(s):
    """He goes on holding the cup, like someone who's waiting to be told what it's for."""
    ansel, her, y = kitchen(s, 'sad')
    her.move = her.move - (0, 0, 1.7)
    g.look(ansel, 32, 14, 4)
    ansel.gaze = 6, -6
    meets(her, ansel)
    top(s, y, (-8, 8), (.15, 4.6))
    warm(s, ansel, .1, y + .52 - ansel.at['root'][1], 4.3)                     # it stands on the table, and so do his elbows
    in_lap(her, 'R', 'L', part=.3)                                            # under the table
    from scenes.firstnight import kettle as pot                               # she has put it down
    s.add(*pot(np.array([2.1, y, 2.9]), turn((0, 1, 0), 200), .52, '#d8c4a0'))
    near(s, 140, 480, rise=10)
    lit(s, (-.5, .7, .5), (1.25, 1.08, .86), (.7, .4, -.5), (.8, .75, 1.), **DAY)


def shavings(s, y, number=46, x=(-5.2, 5.2), z=(1.3, 5.2), seed=3):
    """Curls of wood on a bench, in heaps."""
    rng = np.random.default_rng(seed)
    for k in range(number):
        t = np.linspace(0, rng.uniform(5, 13), 60)
        r, R = rng.uniform(.14, .27) * (1 - .035 * t), turn((0, 1, 0), rng.uniform(0, 360))
        curl = np.c_[.06 * (t - t[-1] / 2), r[0] - r * np.cos(t), r * np.sin(t)]
        at = rng.uniform(x[0], x[1]), y + .02 + .2 * (k % 3 == 2), z[0] + (z[1] - z[0]) * rng.random() ** .7
        s.add(furniture.band(curl @ R.T + at, R[:, 0], rng.uniform(.14, .26), .012, ('#f4cc90', '#eabb78', '#f8dcaa')[k % 3], grain=10))


@scene('boathouse/plane')
def plane(s):
    """The board is gone, and there are only shavings. He has put the plane down, and his hand is still on it; she looks at him."""
    elias = s.person('elias', (-2.7, 0, -.9), 26, 'sad')
    her = s.heroine((2.9, 0, -.7), -38, 'sad')
    ground = g.floor(elias)
    y = ground + 9.2
    her.hangs = 0.
    elias.spine(bow=24, lean=3)
    her.spine(bow=10, lean=-4)
    top(s, y, (-9, 9), (.9, 5.4), '#a8713f', .8)
    F = turn((0, 1, 0), 8) * 1.45
    at = np.array([.35, y + .03, 3.1])
    s.add(*plane_(at, F))
    regards(elias, at + (0, 2., 0), 14, 3, -3)
    meets(her, elias)
    lies(elias, 'R', (-4., y + .03, 1.75), (.35, 0, .95), curl=1.2, firm=True)
    tote = at + F @ np.array([-1.03, 1.25, 0])
    g.grip(elias, 'L', g.Rod(tote + (0, 1, 0), tote - (0, 1, 0), .24), tote, (-.35, .2, 1), wish=(.6, -1, .1))
    rests(her, 'L', 'R')
    shavings(s, y, 9, x=(-5, -2), z=(3.4, 5.2))
    shavings(s, y, 9, x=(2.4, 5), z=(2.6, 5.2), seed=5)
    near(s, 134, 430, x=845, rise=12)
    lit(s, (-.6, .6, .5), (1.35, 1.05, .74), (.7, .4, -.5), (1., .9, .8), air=(.48, .42, .5), seen=True)


@scene('boathouse/side')
def on_its_side(s):
    """He has put the plane down on its side, so as not to hurt the blade. She leans on the bench, and wants to know."""
    elias = s.person('elias', (-2.5, 0, -.9), 26, 'neutral')
    her = s.heroine((3.1, 0, -.8), -34, 'neutral')
    ground = g.floor(elias)
    y = ground + 9.8
    her.hangs = 0.
    elias.spine(bow=26, lean=5)
    her.spine(bow=24, lean=-7)
    top(s, y, (-9, 9), (.9, 5.4), '#a8713f', .8)
    F = turn((0, 1, 0), 14) @ turn((1, 0, 0), 90) * .98
    at = np.array([-.5, y + .37, 3.1])
    body = plane_(at, F)
    s.add(*body)
    meets(elias, her)
    meets(her, elias)
    forearm(elias, 'R', (-4.6, y + .42, 1.), (-3.2, y + .45, 2.2), 1.)
    closes(elias, 'L', g.Solid(body[0]), at + F @ np.array([-.4, .3, -.36]), (.3, -.1, .95), (.1, 1, .15), (.8, -1, .1))
    rests(her, 'R')
    forearm(her, 'L', (4.3, y + .42, .7), (3., y + .45, 2.2), .9)
    shavings(s, y, 9, x=(-5, -2.6), z=(3.9, 5.2))
    shavings(s, y, 5, x=(3, 4.5), z=(3.6, 5.2), seed=5)
    near(s, 110, 480, x=765, rise=12)
    lit(s, (-.6, .6, .5), (1.35, 1.05, .74), (.7, .4, -.5), (1., .9, .8), air=(.48, .42, .5), seen=True)


@scene('boathouse/tide')
def tide(s):
    """In twenty years he has never gone to look. He leans on the edge of his bench, his arms crossed, and looks past the sea; she has come round it, and has laid a hand on his."""
    elias = s.person('elias', (-2.1, 0, -.6), 16, 'sad')
    her = s.heroine((2.4, 0, .5), -48, 'neutral')
    y = g.floor(elias) + 8.6
    her.hangs = 0.
    g.stand(elias, 'R', 2., 1.5, 3)
    elias.spine(bow=10, lean=3, twist=-5)
    g.stand(her, 'L', 1.6, .6, 6)
    her.spine(bow=9, lean=-5)
    top(s, y, (-9, 9), (-6.5, -1.3), '#a8713f', .8)
    top(s, y - .8, (-8.6, 8.6), (-6, -1.8), '#6e4530', 8)
    stances.folded(elias, 'R')
    rests(her, 'R')
    g.touch(her, 'L', elias, 'handback.R', wish=(.6, -1, -.1), press=.6, spread=0)
    meets(her, elias, -5)
    g.look(elias, -12, 13, 6)
    elias.gaze = (-12, -6)
    shavings(s, y, 9, x=(2.5, 5.5), z=(-4.5, -1.8), seed=5)
    near(s, 130, 470, x=790, rise=5)
    lit(s, (-.6, .6, .5), (1.35, 1.05, .74), (.7, .4, -.5), (1., .9, .8), air=(.48, .42, .5), seen=True)


@scene('boathouse/name')
def name_inside(s):
    """He writes her name on the back of her board, small. It'll be inside the hull."""
    elias = s.person('elias', (-2.4, 0, -.7), 30, 'shy')
    her = s.heroine((2., 0, -1.2), -30, 'happy')
    y = g.floor(elias) + 9.5
    her.hangs = 0.
    g.stand(elias, 'R', 1.9, .6, 4)
    elias.spine(bow=34, lean=4)
    g.stand(her, 'L', 1.6, .5, 6)
    her.spine(bow=19, lean=-7)
    top(s, y, (-9, 9), (.9, 5.4), '#a8713f', .8)
    F = turn((0, 1, 0), 5)
    s.add(props.box((.6, y + .17, 2.7), F, (13, .34, 2.2), '#f0c488', p.WET, soft=.03, shine=.2, boards=2.25))
    y += .35
    tip = np.array([-.75, y, 2.9])
    t = np.linspace(0, 1, 160)
    s.add(props.tube(tip + np.c_[-1.15 * (1 - t) + .05 * np.sin(t * 44), 0 * t, -.1 * np.cos(t * 44) * (1 + .6 * np.sin(t * 17))], .016, '#4a4450'))
    end = tip + unit((-.4, .85, -.25)) * 2.3
    s.add(*props.pencil(tip, end))
    holds(elias, 'R', tip + (end - tip) * .22, (.6, -.6, .45), (-.35, .75, .5), (.7, -1, .1))
    lies(elias, 'L', (.3, y + .02, 2.3), (.1, 0, 1), curl=.8, firm=True)
    g.touch(her, 'R', elias, 'back')
    forearm(her, 'L', (3.1, y + .42, 1.1), (2., y + .45, 2.6), .9)
    for who, aside in ((elias, 2), (her, 10)): regards(who, tip, aside, 3, -24)
    elias.minds = her.minds = tip
    shavings(s, y - .35, 7, x=(2.4, 5), z=(4.2, 5.2), seed=5)
    near(s, 134, 410, x=800, rise=13)
    lit(s, (-.6, .6, .5), (1.35, 1.05, .74), (.7, .4, -.5), (1., .9, .8), air=(.48, .42, .5), seen=True)


def boat(s, color='#256a54', y=.9, z=4.8):
    """The side of the green boat, between us and who sits in it."""
    low, high = np.array([-11, y, z]), np.array([11, y + .5, z - .3])
    s.add(props.tube(np.linspace(low, high, 40), .26, '#c08a52', p.WET, shine=.3))
    for k in range(6): s.add(props.box((low + high) / 2 - (0, .58 + k * .95, .1 + .12 * k), frame(high - low, (0, 1, 0)), (22, .93, .3), color, soft=.08))


def afloat(s, feeling):
    """She sits before him in the green boat."""
    her = s.heroine((-3.3, 0, 0), 66, feeling)
    elias = s.person('elias', (3.1, 0, -.6), -62, 'sad' if feeling == 'sad' else 'neutral')
    ground = g.floor(her)
    for who in (her, elias): sits(who, 4.2)
    elias.spine(bow=14)
    her.spine(bow=4)
    boat(s, y=ground + 6.6)
    rests(her, 'L')
    in_lap(her, 'R')
    return her, elias


def moon(s): lit(s, (.45, .7, .5), (1.2, 1.05, 1.15), (-.7, .4, -.5), (.6, 1.1, 1.4), air=(.42, .36, .56), floor=(.34, .4, .56), seen=True)


@scene('wreck/rowing')
def rowing(s):
    """He rows, and she sits before him."""
    her, elias = afloat(s, 'shy')
    meets(her, elias)
    meets(elias, her)
    for side, z, at in (('L', 1, (1., -.2, 1.5)), ('R', -1, (-.4, 0, -1.4))):
        at, d = np.array(at), unit((.25, -.05 if z > 0 else -.2, z))
        g.grip(elias, side, g.Rod(at - d, at + d, .2), at, (-.25, .95, 0), wish=(.5, -1, -.2))
        s.add(props.tube([at - d * k for k in (1.02, 1, .92, -14)], [.01, .14, .2, .2], '#c9a06a', p.WET, shine=.25))
    rim = np.array([-2.2, her.at['upperleg01.R'][1] + 1.55, 4.68])
    g.grip(her, 'R', g.Rod(rim + (1, 0, 0), rim - (1, 0, 0), .26), rim, (0, .9, .4), wish=(.8, -1, -.3))
    near(s, 122, 480, rise=6)
    moon(s)


def phones_on(who):
    """Headphones that somebody wears, as `props.headphones` gives them."""
    R, ear = who.R['head'], [who.v[g.vertex('ear.' + side)] for side in 'RL']
    top, wide = who.v[g.vertex('crown')] + R[:, 1] * .42, np.linalg.norm(ear[1] - ear[0]) / 2 + .3
    high = (top - (ear[0] + ear[1]) / 2) @ R[:, 1]
    return props.headphones(top, R * (1, high / 1.32 / wide, 1), wide)


def telephones(s, her, side='R', cord=(2.5, -4, 1), low=.55):
    """A receiver at her ear, and its cord; its mouthpiece is so `low` that one sees her mouth."""
    m, R = (1 if side == 'L' else -1), her.R['head']
    ear, mouth = her.v[g.vertex('ear.' + side)] + R @ np.array([.14 * m, .05, .1]), her.v[g.vertex('chin')] + R @ np.array([.62 * m, .1 - low, .62 - low * .6])
    d = unit(mouth - ear)
    back = unit(R @ np.array([m, 0, .45]))
    back = unit(back - (back @ d) * d)
    at = (ear + mouth) / 2 + back * .32
    g.grip(her, side, g.Rod(at - d, at + d, .15), at, unit(back + R @ np.array([0, 0, .2])), wish=(.4, -1, .2))
    s.add(*props.receiver(ear, mouth, back=back))
    s.add(props.cord(mouth, cord - mouth if isinstance(cord, np.ndarray) else cord))


def telephone(at, F, color='#2a2430'):
    """One with a dial, whose receiver somebody has; `at` is the middle of its foot, `F` has its right, up and front. Gives where its cord begins, too."""
    place, look = lambda *q: at + F @ np.array(q, float), dict(kind=p.WET, shine=.5, gloss=40)
    square = lambda x, t: np.stack([np.sign(x[..., 0]) * np.abs(np.cos(t)) ** .45 * np.hypot(x[..., 0], x[..., 2]), x[..., 1], np.sign(x[..., 2]) * np.abs(np.sin(t)) ** .45 * np.hypot(x[..., 0], x[..., 2]) * .85], -1)
    out = [props.lathe([(.01, 0), (1.2, 0), (1.25, .1), (1.2, .22), (.98, .5), (.78, .95), (.7, 1.2), (.62, 1.28), (.01, 1.3)], (at, F), color, shape=square, sides=120, **look)]
    D = F @ turn((1, 0, 0), 58)
    dial = place(0, .68, .86)
    out += [props.lathe([(.01, .1), (.5, .1), (.54, .05), (.54, -.1)], (dial, D), '#d8a850', p.WET, shine=.4), props.lathe([(.01, .13), (.2, .13), (.22, .1)], (dial, D), '#f4ead6', **look)]
    for a in np.radians(np.arange(10) * 30 + 40): out.append(props.lathe([(.01, .115), (.07, .115), (.075, .1)], (dial + D @ (.36 * np.cos(a), 0, .36 * np.sin(a)), D), '#1c161e', **look))
    for x in (-.6, .6): out += [props.tube([place(x, 1.2, z), place(x, 1.62, z * 1.5)], .09, color, **look) for z in (-.28, .28)]
    return out, place(-1.15, .3, 0)


@scene('cottage/line')
def line(s):
    """Her mother, in her Sunday voice."""
    her = s.heroine((0, 0, 0), 32, 'sad')
    ground = g.floor(her)
    sits(her, 4.4)
    her.spine(bow=14, lean=6)
    g.look(her, 40, 12, -8)
    y = ground + 7.6
    top(s, y, (-1, 7), (.9, 4.8))
    things, begins = telephone(np.array([2.9, y, 2.5]), turn((0, 1, 0), -14))
    s.add(*things)
    telephones(s, her, cord=begins)
    lies(her, 'L', (.8, y + .05, 2.7), (-.5, 0, 1))
    near(s, 165, 520, x=760, rise=6)
    lit(s, (-.5, .7, .5), (1.25, 1.08, .86), (.7, .4, -.5), (.8, .75, 1.), **DAY)


@scene('stairs/keeper')
def keeper(s):
    """Harbour radio, and the Sunday voice, and behind her the lamp."""
    her = s.heroine((0, 0, 0), -30, 'neutral')
    sits(her, 4.4)
    her.spine(bow=8, lean=-6)
    g.look(her, -34, -2, 10)
    telephones(s, her, 'L', cord=(-2.5, -4, 1), low=.38)
    in_lap(her, 'R')
    near(s, 160, 520, x=850, turn=8, rise=4)
    lit(s, (-.5, .6, .6), (1.35, 1.02, .62), (.75, .4, -.5), (1.9, 1.4, .7), air=(.42, .34, .46), seen=True)


def iron(s, y, x, z):
    """The oven's door, which is a table now."""
    s.add(props.box((np.mean(x), y - .15, np.mean(z)), np.eye(3), (x[1] - x[0], .3, z[1] - z[0]), '#4a4654', p.METAL, soft=.08, shine=.35, gloss=18, grain=20))
    for a in np.linspace(x[0] + .35, x[1] - .35, 7): s.add(props.lathe([(.01, .08), (.1, .06), (.14, 0)], ((a, y, z[1] - .35), np.eye(3)), '#6a6474', p.METAL, shine=.5))


def names(at, F, size, paper='#efdcae', ink='#4a2c3c'):
    """A page with a few names, one beneath the other."""
    def draw(pen, w, tall):
        for k, long in enumerate((.62, .5, .7, .44)): holding.handwriting(pen, w, tall, .07 + k * .12, .17 + k * .12, 1, ink, 5 + k, .13, last=long)
    return holding.leaf(at, F, size, holding.picture(size, draw, paper), .03)


@scene('oven/paper')
def paper(s):
    """Five sit round the oven's door, and she writes down who signs."""
    corvin = s.person('corvin_apron', (-2.1, 0, -5.6), 14, 'sad')
    elias = s.person('elias', (1.65, 0, -5.6), 4, 'sad')
    mira = s.person('mira', (-4., 0, -1.1), 44, 'sad')
    ansel = s.person('ansel', (-.3, 0, -2.6), 6, 'sad')
    her = s.heroine((3.9, 0, -1.1), -42, 'sad')
    ground = g.floor(her)
    for who in (corvin, elias): sits(who, 2.6)
    on_floor(mira, ansel, her)
    y = ground + 3.5
    for who, bow in ((corvin, 12), (elias, 14), (mira, 14), (ansel, 16), (her, 18)): who.spine(bow=bow)
    iron(s, y, (-3.2, 3.1), (-.2, 4.4))
    for x in (-2, 2): s.add(props.lathe([(.01, 0), (1.1, 0), (1.45, y - ground - .35), (1.3, y - ground - .35)], ((x, ground, 3), np.eye(3)), '#6a6678', p.METAL, shine=.4))
    page, away = np.array([.75, y + .05, 2.2]), unit((-.7, 0, .7))
    F = np.stack([np.cross(away, (0, 1, 0)), away, (0, 1, 0)], 1)                      # as she has it before her
    s.add(*names(page, F, (1.9, 2.5)))
    tip = page + F @ np.array([-.05, -.2, .05])
    way = writes(her, 'R', tip, F @ unit((-.75, .55, -.3)), F @ unit((.35, -.1, .9)), (.6, -1, -.1))
    s.add(*props.pencil(tip, tip + way * 1.9, '#e2a53c'))
    regards(her, tip)
    for who, at in ((corvin, page), (ansel, page), (elias, her), (mira, her)): regards(who, at)
    lies(her, 'L', (2.1, y + .05, 3.), (-1, 0, .1))
    lies(ansel, 'L', (-.5, y + .05, .5), (-.5, 0, 1))
    lies(ansel, 'R', (-1.6, y + .05, .7), (.5, 0, 1))
    lies(mira, 'L', (-2.3, y + .05, 1.5), (1, 0, .3))
    in_lap(corvin, 'L', 'R')
    in_lap(elias, 'L', 'R')
    near(s, 112, 565, mira, ansel, her, rise=16)
    lit(s, (-.5, .7, .5), (1.35, 1.05, .74), (.7, .4, -.5), (.8, .75, 1.), air=(.5, .42, .5), seen=True)


def confession(pen, w, tall):
    """Paper two: what she signed, and what somebody has underlined."""
    for y, last, seed in ((.1, .84, 3), (.2, .9, 4), (.3, .62, 5)): holding.handwriting(pen, w, tall, y, y + .1, 1, '#3d3a66', seed, last=last)
    for y, x in ((.425, .86), (.45, .6)): pen.line([(w * .12, tall * y), (w * x, tall * (y + .01))], fill='#b8303c', width=int(w * .012))
    holding.handwriting(pen, w, tall, .5, .62, 1, '#3d3a66', 8, .3, last=.88)
    pen.ellipse([w * .12, tall * .66, w * .36, tall * .66 + w * .24], outline='#b8404c', width=int(w * .02))
    pen.line([(w * .24, tall * .69), (w * .24, tall * .69 + w * .15)], fill='#b8404c', width=int(w * .016))


def lays(s, draw):
    """Ansel has laid a sheet on the iron, so that we can read it. Gives its middle and its axes, too."""
    ansel = s.person('ansel', (0, 0, -2.2), 0, 'sad')
    y = g.floor(ansel) + 4.5
    on_floor(ansel)
    ansel.spine(bow=15)
    iron(s, y, (-5.2, 5.2), (-.6, 4.6))
    at, F = np.array([0, y + .05, 1.9]), turn((0, 1, 0), 5) @ np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)
    s.add(*holding.leaf(at, F, (2.5, 3.1), holding.picture((2.5, 3.1), draw, '#f3e2bc'), .03))
    lies(ansel, 'L', at + F @ np.array([1.25, 1.25, .04]), (-.25, 0, 1), wish=(.8, -1, -.2), curl=.7)
    near(s, 178, 395, ansel, x=810, rise=24)
    regards(ansel, at, 0, 0, -12)
    ansel.minds = at
    lit(s, (-.5, .7, .5), (1.35, 1.05, .74), (.7, .4, -.5), (.8, .75, 1.), air=(.5, .42, .5), seen=True)
    return ansel, at, F


@scene('oven/laid')
def laid(s):
    """He lays it on the iron. They all know it."""
    ansel, at, F = lays(s, confession)
    lies(ansel, 'R', at + F @ np.array([-1.25, 1.25, .04]), (.25, 0, 1), wish=(.8, -1, -.2), curl=.7)


@scene('oven/blank')
def blank(s):
    """The back of it has been empty for twenty years. He has the pencil for whoever writes."""
    ansel = s.person('ansel', (-1.7, 0, -2.), 50, 'sad')
    y = g.floor(ansel) + 4.5
    on_floor(ansel)
    ansel.spine(bow=14, lean=6)
    iron(s, y, (-5.2, 5.2), (-.6, 4.6))
    at, F = np.array([.75, y + .05, 1.75]), turn((0, 1, 0), -8) @ np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)
    s.add(*holding.leaf(at, F, (2.3, 2.9), holding.picture((2.3, 2.9), lambda *_: None, '#f3e2bc'), .03))
    near(s, 178, 400, ansel, x=730, rise=23)
    tip = at + F @ np.array([-.6, .75, .04])
    way = writes(ansel, 'R', tip, (.75, -.25, .6), (-.2, .9, .35), (.7, -1, -.1))
    s.add(*props.pencil(tip, tip + way * 1.9, '#e2a53c'))
    lies(ansel, 'L', (1.9, y + .04, .6), (-.3, 0, 1), wish=(.8, -1, -.2), curl=.8, firm=True)
    regards(ansel, at, -8, 4, -8)
    ansel.minds = at
    lit(s, (-.5, .7, .5), (1.35, 1.05, .74), (.7, .4, -.5), (.8, .75, 1.), air=(.5, .42, .5), seen=True)


def plush(s, at, F):
    """A ballroom chair in white and gold; `at` is the ground under its seat."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    t = np.linspace(0, 2 * np.pi, 90)[:, None]
    oval = lambda r, x: np.concatenate([np.full_like(t, x), 7.2 + 2.5 * r * np.sin(t), 2.05 * r * np.cos(t)], 1) @ F.T + at
    s.add(props.tube(oval(1, -2.6), .24, '#f4eee6', p.WET, shine=.4), props.tube(oval(.88, -2.45), .07, '#dba446', p.METAL, shine=.7),
          props.lathe([(.01, .16), (.8, .13), (1, -.05), (.01, -.05)], (place(-2.65, 7.2), F[:, [1, 0, 2]]), '#b03a44', p.CLOTH, shape=lambda x, t: x * (2.3, 1, 1.85)),
          props.box(place(-.4, 4.1), F, (4.6, .7, 4.6), '#b03a44', soft=.3), props.box(place(-.4, 3.6), F, (4.8, .45, 4.8), '#f4eee6', p.WET, soft=.12, shine=.3))
    for x in (-2.4, 1.7):
        for z in (-2, 2): s.add(props.tube([place(x, 3.6, z), place(x * 1.1, 0, z * 1.05)], [.24, .14], '#f4eee6', p.WET, shine=.3))


def curly_c(at, F):
    """In gold, on the back of such a chair."""
    curl = np.radians(np.linspace(40, -200, 30))
    end = np.c_[.74 * np.cos(curl[0]) + .26 * np.cos(curl), .74 * np.sin(curl[0]) + .26 * np.sin(curl)]
    round_ = np.radians(np.linspace(318, 42, 50))
    x, y = np.concatenate([end[::-1] * (1, -1), np.c_[np.cos(round_), np.sin(round_)], end]).T
    t = np.linspace(0, np.pi, 20)
    return [props.tube(np.c_[np.full(len(x), -2.4), 7.2 + 1.35 * y, -1.05 * x] @ F.T + at, .12, '#f0c060', p.METAL, shine=.6),
            props.lathe(np.c_[np.sin(t), np.cos(t)] * .1, (at + F @ (-2.52, 7.2, 0), F), '#b03a44', p.CLOTH)]                       # a button


@scene('chairs/plush')
def uncovered(s):
    """The tarpaulin comes off, and nobody sits there yet."""
    boxes = []
    for z, xs in ((0, (-5.9, 0, 5.9)), (-6.2, (-8.9, -3, 3, 8.9)), (-12.4, (-11.8, -5.9, 0, 5.9, 11.8))):
        for k, x in enumerate(xs):
            at, F = np.array([x, 0, z]), furniture.ahead((-5, 3, 6, -3, 2)[k])
            plush(s, at, F)
            s.add(*curly_c(at, F))
            if z: boxes += [(at + (0, 2.2, 0), (2.5, 2.3, 2.4)), (at + (0, 4.9, -2.6), (2.2, 4.9, .4))]
    ways = {k: (k * 25, 14.2 + 5 * k + .9 * np.sin(k * 16), -6.6 + 1.5 * np.cos(k * 11)) for k in (-.5, -.3, -.1, .1, .3, .5)}
    s.add(furniture.flung(boxes, (27, 22), np.array([0, 11, -14.6]), ways, '#b4dccf', n=80))
    s.view(at=(0, 0, 0), scale=60, place=(810, 1270), rise=17)
    lit(s, (-.4, .5, .8), (1.35, 1.2, .98), (.7, .4, -.5), (1., 1.05, 1.1), air=(.62, .6, .68), seen=True)


@scene('chairs/ticket')
def ticket(s):
    """There's one that hasn't been used. It's made out to a piano."""
    her = s.heroine((-3.7, 0, -2.2), 44, 'happy')
    ansel = s.person('ansel', (-1.1, 0, -.2), 40, 'surprised')
    purser = s.person('purser', (4.1, 0, -.2), -44, 'shy')
    ground = g.floor(her)
    for who in (her, ansel):
        hips = who.at['root'] * (1, 0, 1) + (0, ground, 0)
        sits(who, 4.4)
        plush(s, hips, furniture.ahead(g.way(who)))
    purser.spine(bow=24)
    ansel.spine(bow=6)
    her.spine(bow=12)
    wind(s, (.5, .1, -.3))
    def piano(pen, w, tall):
        q = lambda *xy: [(x * w, y * tall) for x, y in xy]
        red, ink = '#8f3328', '#3d3a66'
        pen.rectangle(q((.03, .06), (.97, .94)), outline=red, width=int(w * .014))
        for y in np.linspace(.1, .9, 12): pen.ellipse(q((.775, y - .02), (.788, y + .02)), fill=red)
        pen.rectangle(q((.08, .15), (.72, .3)), fill=red)
        pen.line(q((.14, .225), (.42, .225)), fill='#efcf96', width=int(w * .018))
        pen.polygon(q((.14, .64), (.66, .64), (.66, .71), (.6, .74), (.14, .74)), fill=ink)                                # a grand one, with its lid up
        pen.polygon(q((.22, .61), (.3, .38), (.44, .37), (.56, .47), (.66, .61), (.64, .64), (.58, .53), (.46, .42), (.32, .43), (.25, .63)), fill=ink)
        pen.polygon(q((.22, .6), (.31, .38), (.45, .36), (.57, .46), (.66, .6)), fill=ink)
        pen.polygon(q((.27, .615), (.345, .46), (.44, .44), (.52, .5), (.6, .615)), fill='#efcf96')
        pen.line(q((.5, .64), (.46, .44)), fill=ink, width=int(w * .01))
        for x in (.19, .4, .6): pen.line(q((x, .72), (x, .87)), fill=ink, width=int(w * .02))
        pen.ellipse(q((.83, .36), (.92, .64)), outline=red, width=int(w * .014))
    at, size = np.array([1.75, 3.4, 2.5]), (2.2, 1.2)
    F = frame((-.1, 1, .12), (0, .1, 1))[:, [2, 0, 1]]
    s.add(*holding.leaf(at, F, size, holding.picture(size, piano, '#efcf96'), .04, back='#efcf96'))
    holds(purser, 'L', at + F @ np.array([.95, -.2, 0]), (-.85, .25, .2), (.3, .4, .85), (.5, -1, -.1))
    rests(purser, 'R')
    regards(ansel, at + (0, .3, 0), -14)
    regards(purser, ansel, 16, 0, -4)
    regards(her, at, -8)
    in_lap(her, 'L', 'R')
    in_lap(ansel, 'R')
    stances.act(ansel, 'L', 'breast')
    ansel.minds = purser.minds = her.minds = at
    near(s, 122, 560, x=800, rise=5)
    lit(s, (-.5, .75, .5), (1.35, 1.2, .98), (.7, .5, -.5), (1., 1.05, 1.1), air=(.62, .6, .68), seen=True)


def round_chair(s, left, right, feeling, wood='#c58a50', stands=(0, 1.4)):
    """Two at a chair, each with a hand on its back. `stands`: how high it stands, and how near."""
    a = s.person(left, (-3.3, 0, -1.), 40, feeling)
    b = s.heroine((3.2, 0, -.4), -46, feeling) if right == 'her' else s.person(right, (3.2, 0, -.4), -46, feeling)
    F = furniture.ahead(12)
    a.spine(bow=10)
    b.spine(bow=18)
    meets(a, b)
    meets(b, a)
    at = np.array([0, g.floor(b) + stands[0], stands[1]])
    s.add(*furniture.chair(at, F, wood))
    back = lambda z: at + F @ np.array([-3.2, 10, z])
    lies(a, 'L', back(1.5), (1, 0, .3))
    lies(b, 'R', back(-1.6), (-1, 0, .3))
    for who, side in ((a, 'R'), (b, 'L')): rests(who, side)
    near(s, 122, 540, rise=6)


@scene('boathouse/cedar')
def cedar(s):
    """Her finger is on the joints, and he has gone white."""
    round_chair(s, 'elias', 'her', 'shy', stands=(2.4, 4.4))
    s.add(props.box((0, g.floor(s.her) + 2.1, 5), np.eye(3), (16, .6, 9), '#8d6138', props.p.WET, soft=.06, shine=.15, grain=12))
    lit(s, (.5, .65, .45), (1.5, 1.2, .86), (-.8, .4, -.5), (1., .95, 1.), air=(.52, .44, .52), floor=(.56, .42, .36), seen=True)


@scene('oven/company')
def company(s):
    """Then it'll want company."""
    mira = s.person('mira', (-2.5, 0, -.6), 40, 'shy')
    corvin = s.person('corvin', (2.3, 0, -.5), -34, 'shy')
    ground = g.floor(corvin)
    mira.move = mira.move + (0, ground - g.floor(mira), 0)
    mira.spine(bow=8, lean=-3)
    corvin.spine(bow=8)
    meets(mira, corvin)
    meets(corvin, mira)
    R, F = corvin.R['root'], furniture.ahead(-22)
    rail = corvin.at['spine02'] + R @ np.array([0, .2, 3.])                             # he holds it up: it's his last one
    for m in furniture.chair((0, 0, 0), np.eye(3), '#7a4232', wide=4.4, deep=4, arms=False):
        m.v = (m.v - (-2.86, 9.4, 0)) * .86 @ F.T + rail
        s.add(p.Mesh(m.v, m.f, m.color, p.WET, 'props', shine=.22, gloss=18, grain=24))
    for side, k in (('R', -1.1), ('L', 1.1)):
        hold, out = rail - F[:, 2] * k, R[:, 0] * np.sign(k)
        g.grip(corvin, side, g.Rod(hold - out, hold + out, .22), hold, (0, 1, .5), wish=(.8, -1, -.2))
    rests(mira, 'L', 'R')
    near(s, 122, 480, rise=6)
    lit(s, (-.5, .4, .7), (1.6, 1.05, .62), (.75, .4, -.5), (.8, .7, 1.1), air=(.42, .34, .46), seen=True)


def with_rose(s, left, right, feeling):
    """One holds a wooden rose between them."""
    a = s.person(left, (-2.4, 0, -.5), 44, 'shy')
    b = s.heroine((2.4, 0, 0), -50, feeling) if right == 'her' else s.person(right, (2.4, 0, 0), -50, feeling)
    a.spine(bow=6)
    meets(a, b)
    meets(b, a)
    wind(s, (-.6, .15, -.3))
    at, up = np.array([-.3, 3.2, 3.1]), unit((.2, 1, .1))
    holds(a, 'R', at, (.9, .35, .1), (-.2, .1, 1), wish=(.5, -1, 0))
    F = frame(up, (0, 0, 1))
    s.add(*holding.rose(at, np.stack([np.cross(F[:, 0], F[:, 1]), F[:, 0], F[:, 1]], 1)))
    rests(a, 'L')
    rests(b, 'L', 'R')
    near(s, 150, 520, rise=2)
    lit(s, (-.4, .8, .45), (1.4, 1.24, 1.), (.8, .4, -.5), (1.1, 1.05, .95), air=(.64, .6, .68), seen=True)


@scene('gangway/forty')
def forty(s):
    """He has put down the suitcase. The rose he still has."""
    with_rose(s, 'ansel', 'her', 'shy')


@scene('caperoad/given')
def rose(s):
    """He gives him number twenty-two, the way one hands over a chisel. In his other hand that one has his hat."""
    elias = s.person('elias', (-2.6, 0, -.4), 48, 'shy')
    ansel = s.person('ansel_hat', (2.6, 0, -.2), -46, 'sad')
    elias.spine(bow=7)
    ansel.spine(bow=5)
    regard_each_other(elias, ansel, (-12, 12))
    wind(s, (-.6, .15, -.3))
    at, up = np.array([-.1, 3.7, 2.9]), unit((-.62, .78, .12))
    holds(elias, 'R', at + up * .55, (.95, .1, .1), (-.1, .35, 1), wish=(.5, -1, 0))
    holds(ansel, 'R', at - up * .55, (-.95, .1, .3), (.1, -.6, -.8), wish=(.3, -1, .1))
    F = frame(up, (0, 0, 1))
    s.add(*holding.rose(at, np.stack([np.cross(F[:, 0], F[:, 1]), F[:, 0], F[:, 1]], 1)))
    R = ansel.R['root']
    hat = ansel.at['spine02'] + R @ np.array([1.8, -.9, 2.])
    felt = props.hat(hat, R @ unit((.5, .3, 1)), R @ np.array([0, -1., .3]))
    s.add(*felt)
    closes(ansel, 'L', g.Solid(*felt[:2]), hat + R @ np.array([.9, -1.1, .2]), R @ np.array([-.8, .2, .5]), R @ np.array([.4, -.5, .8]), (.8, -1, -.2), most=(50, 45, 25))
    rests(elias, 'L')
    near(s, 150, 500, rise=2)
    lit(s, (-.4, .8, .45), (1.4, 1.24, 1.), (.8, .4, -.5), (1.1, 1.05, .95), air=(.64, .6, .68), seen=True)


@scene('caperoad/inhat')
def in_hat(s):
    """He has taken off his hat, to have somewhere to put it, and carries it like that, in both hands."""
    ansel = s.person('ansel_hat', (0, 0, 0), 10, 'shy')
    ansel.spine(bow=7, lean=-2)
    R = ansel.R['root']
    at, way = ansel.at['spine02'] + R @ np.array([0, .5, 3.1]), unit(R @ np.array([0, 1, .42]))
    felt = props.hat(at, -way, R[:, 2])
    s.add(*felt, *[p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], '#3a2c2c', p.CLOTH, 'props') for m in felt[:2]])
    F = frame(way + R @ np.array([.25, .2, 0]), (0, 0, 1))
    s.add(*holding.rose(at + way * .25, np.stack([np.cross(F[:, 0], F[:, 1]), F[:, 0], F[:, 1]], 1), '#dca05c', '#a87a44'))
    for side, m in (('R', -1), ('L', 1)):                                             # below its brim
        closes(ansel, side, g.Solid(felt[0]), at - way * .7 + R @ np.array([m * .9, 0, 0]), R @ np.array([m * -.2, -.2, 1]), R @ np.array([m * .8, -.9, .2]), (.8, -1, -.2), (45, 45, 25), (20, 16, 20, 24))
    near(s, 200, 380, ansel, rise=7)
    ansel.minds = at + way
    regards(ansel, ansel.minds, 0, -4, -17)
    lit(s, (-.4, .8, .45), (1.4, 1.24, 1.), (.8, .4, -.5), (1.1, 1.05, .95), air=(.64, .6, .68), seen=True)


@scene('cliff/third')
def third(s):
    """On the rock stands one in an oilskin that belongs to a much fatter man. The other one holds his boat to the ladder, and looks up at him."""
    ansel = s.person('ansel_oilskin', (-3.3, 0, 0), 54, 'shy')
    ground = g.floor(ansel)
    elias = s.person('elias', (3.5, .9, -.2), -52, 'neutral')
    sits(elias, 3.4)
    g.stand(ansel, 'R')
    elias.spine(bow=9, lean=3)
    ansel.spine(bow=12, lean=-3, twist=-6)
    rails = [np.array([x, 0, -1.9]) for x in (-1.6, .3)]
    for at in rails: s.add(props.tube([at - (0, 16, 0), at + (0, 22, 0)], .15, '#a8623e', p.METAL, shine=.4))
    for y in np.arange(-15, 22, 2.1): s.add(props.tube([rails[0] + (0, y, 0), rails[1] + (0, y, 0)], .12, '#d8b890', p.METAL, shine=.4))
    hold = rails[1] * (1, 0, 1) + (0, elias.at['upperarm01.R'][1] - .2, 0)
    g.grip(elias, 'R', g.Rod(hold + (0, 2, 0), hold - (0, 2, 0), .15), hold, (.5, .1, 1), wish=(.7, -1, 0))
    in_lap(elias, 'L', high=.13)
    regard_each_other(elias, ansel, (12, -38), (4, -5), (0, -8))
    g.lay(ansel, 'L', 'pocket.L', ansel.R['root'] @ (-.4, -1, .1))
    stances.act(ansel, 'R', 'heart')
    near(s, 112, 540, ansel, elias, x=835, rise=5)
    for x, y, size, seed in ((330, 1620, (6.4, 5.6, 4.6), 4), (640, 1700, (3.4, 4.4, 3.2), 7)): s.add(furniture.rock(spot(s, x, y, 2.2), size, seed, '#62668c', '#35684f', low=.12))
    q = lambda *a: [spot(s, *at) for at in a]
    s.add(*furniture.hull(q((730, 1085, 2.2), (830, 1150, 3.2), (1040, 1176, 3.6), (1700, 1152, 3.6)), q((800, 1480, 2.), (900, 1720, 2.6), (1100, 1870, 3.), (1700, 1910, 3.)), (0, 0, .9), '#205a48'))
    lit(s, (.3, .7, .6), (1.1, 1., 1.15), (-.7, .4, -.5), (.6, .9, 1.4), air=(.42, .38, .6), seen=True)


@scene('wreck/listens')
def listens(s):
    """He has one hand on the wood of her, and really does listen."""
    her, elias = afloat(s, 'sad')
    elias.spine(bow=6, lean=-6)
    meets(her, elias)
    g.look(elias, -38, 16, -10)
    in_lap(elias, 'L', high=.13)
    rests(elias, 'R')
    near(s, 150, 500, turn=10, rise=8)
    moon(s)


def clean(at, F): return holding.mug(at, F, '#efe6dc', drink='#d8c8b4')


def radish_of(at, way, size=1.):
    """A red one, held by its leaves at a place; `way` is where it points. Its end has been bitten off."""
    way = unit(way)
    F = frame(np.cross(way, (0, .3, 1)), way)
    t = np.linspace(0, .8, 50)
    ball = np.c_[.44 * np.sin(np.pi * np.maximum(t, .004) ** .8) ** .75 * (1 - .2 * t), t * 1.12 + .25]
    side = np.r_[ball, np.c_[ball[-1, 0] * np.linspace(.97, .01, 16), ball[-1, 1] + .01 + .1 * np.linspace(0, 1, 16) ** .6]] * size
    tone = np.where(np.arange(66)[:, None, None] < 49, p.linear('#c41f48'), p.linear('#f8f0ea')) + np.zeros((66, 64, 3))
    out = [props.lathe(side, (np.asarray(at, float), F), tone.reshape(-1, 3), p.WET, 64, shine=.5, gloss=40)]
    for k, (x, z, long) in enumerate(((-1., .3, 1.25), (-.1, .6, 1.5), (.75, .2, 1.15))):
        u, w = np.linspace(0, 1, 50)[:, None], np.linspace(-1, 1, 15)[None]
        path = curve([at + way * .32 * size, at - way * .3, at - way * .9 * long + F[:, 0] * x * .45 + F[:, 2] * z * .4, at - way * 1.7 * long + F[:, 0] * x + F[:, 2] * z * .6 - (0, .2, 0)], 50)
        wide = .035 + .36 * np.clip((u - .4) / .6, 0, 1) ** .6 * np.clip((1 - u) / .3, 0, 1) ** .5 * (1 + .16 * np.sin(u * 34))
        v = path[:, None] + (w * wide)[..., None] * F[:, 0] + (np.abs(w) * wide * .45 + .03 * np.sin(u * 30 + w * 3))[..., None] * F[:, 2]
        tone = p.linear('#3f7a32') * (1 - np.exp(-(w / .12) ** 2))[..., None] + p.linear('#a4c47a') * np.exp(-(w / .12) ** 2)[..., None] + 0 * u[..., None]
        for m in (1, -1):
            leaf = p.Mesh(v.reshape(-1, 3) + F[:, 2] * .012 * m, props.grid(50, 15, False), tone.reshape(-1, 3), p.CLOTH, 'props')
            if leaf.normals.mean(0) @ F[:, 2] * m < 0: leaf = p.Mesh(leaf.v, leaf.f[:, ::-1], leaf.color, p.CLOTH, 'props')
            out.append(leaf)
    return out


@scene('oven/radish')
def radish(s):
    """She's in the doorway, naturally."""
    tilda = s.person('tilda', (.75, 0, 0), -16, 'neutral')
    tilda.hangs = 1
    tilda.spine(bow=3, lean=5)
    near(s, 138, 500, tilda, x=890)
    regards(tilda, s.camera.eye, -10, 3, 3)
    H = tilda.R['head']
    mouth = tilda.v[g.MOUTH]
    at = mouth + H @ np.array([-.85, -1., 1.3])
    s.add(*radish_of(at, H @ unit((.42, .66, .55)), .95))
    holds(tilda, 'R', at, H @ unit((.45, .85, .1)), H @ unit((-.6, .1, .75)), (.8, -1, 0))
    rests(tilda, 'L')
    eye, wood = eyes(tilda)[1], dict(kind=p.WET, shine=.2, gloss=16, soft=.1, grain=18)
    for x in (-3.35, 3.): s.add(props.box((x, eye - 8, -1.1), np.eye(3), (.8, 30, 1.5), '#8a4e3a', **wood))
    s.add(props.box((-.175, eye + 3.2, -1.1), np.eye(3), (7.1, .9, 1.5), '#8a4e3a', **wood))
    for x in (-8.7, 8.35): s.add(props.box((x, eye - 5, -1.3), np.eye(3), (10, 40, 1), '#d9a074', p.CLOTH, soft=.02, grain=30), props.box((x, eye - 14, -1.2), np.eye(3), (10, 18, 1), '#3f8a78', **wood))
    s.add(props.box((0, eye + 8.6, -1.3), np.eye(3), (7.2, 10, 1), '#d9a074', p.CLOTH, soft=.02, grain=30))
    lit(s, (-.55, .45, .7), (1.35, 1.08, .8), (.7, .5, -.5), (1.2, 1.2, 1.3), air=(.52, .46, .5), seen=True)


def suds(at, radius, high=1., seed=4, n=170):
    """Foam that stands in a tub: soft clouds of small bubbles, highest in the middle."""
    rng = np.random.default_rng(seed)
    u = np.linspace(0, 1, n)[:, None] ** .7
    a = np.linspace(0, 2 * np.pi, 2 * n, endpoint=False)[None]
    x, z = u * np.cos(a) * radius, u * np.sin(a) * radius
    y = high * .6 * (1 - u ** 2.4) + 0 * x
    for number, size, out in ((22, (.4, .66), .42), (80, (.18, .32), .4), (900, (.035, .085), .3)):
        best = np.zeros(x.shape)
        for b, r, w in zip(rng.uniform(0, 2 * np.pi, number), np.sqrt(rng.uniform(0, 1, number)) * radius * .96, rng.uniform(*size, number)):
            d = ((x - r * np.cos(b)) ** 2 + (z - r * np.sin(b)) ** 2) / w ** 2
            best = np.maximum(best, w * out * np.exp(-d * .9 - d * d * .25))
        y += best
        deep = np.clip(best / (size[0] * out), 0, 1)[..., None] if number < 500 else deep * .75 + .25 * np.clip(best / (size[0] * out), 0, 1)[..., None]
    y *= np.clip((1 - u) / .16, 0, 1) ** .5
    v = np.stack([x, y, z], -1).reshape(-1, 3) + at
    tone = p.linear('#a9b4d6') * (1 - deep) + p.linear('#f2f1f8') * deep                                       # blue in between
    return props.outward(p.Mesh(v, props.grid(n, 2 * n), tone.reshape(-1, 3), p.CLOTH, 'props', sheen=.2), at - (0, 3, 0))


def tower_of(s, at, number, seed=0):
    """Clean cups, one on another."""
    rng = np.random.default_rng(seed)
    for i in range(number): s.add(*clean(at + np.array([rng.uniform(-.05, .05), .49 + i * .95, rng.uniform(-.05, .05)]), furniture.ahead(rng.uniform(-70, 70) - 90)))


@scene('oven/cups')
def cups(s):
    """He's on the ninetieth, and holds it to the light."""
    corvin = s.person('corvin_apron', (2.1, 0, -.3), -22, 'happy')
    mira = s.person('mira', (-2.5, 0, 0), 40, 'happy')
    y = g.floor(mira) + 8.6
    mira.spine(bow=16)
    meets(mira, corvin)
    meets(corvin, mira)
    top(s, y, (-9, 9), (1.2, 5), '#8a5a44', .6)
    lies(mira, 'R', (-3.3, y + .05, 2.6), (.5, 0, .8))
    lies(mira, 'L', (-1.9, y + .05, 2.5), (-.3, 0, 1))
    drinks(s, corvin, 'L', (2.75, 5.1, 2.8), clean)
    tub = np.array([1.25, y, 3.3])
    g.arm(corvin, 'R', tub + (-.45, 2.35, -.4), unit((.45, -.8, .4)), unit((-.5, .2, .8)), (1, -.25, .2))          # up to the elbow in hot water
    s.add(props.lathe([(.01, 0), (1.5, 0), (1.6, .1), (2.05, 1.8), (2.15, 1.85), (2.15, 1.95), (2.03, 1.96), (1.9, 1.8), (1.8, 1.4), (.01, 1.4)], (tub, np.eye(3)), '#7fa6b4', p.WET, shine=.4))
    s.add(suds(tub + (0, 1.75, 0), 1.96))
    for k, (x, z, number) in enumerate(((-1.05, 1.9, 4), (-.2, 1.5, 5), (-4.2, 1.9, 3), (4.25, 2., 4), (4.1, 3.6, 2))): tower_of(s, np.array([x, y, z]), number, k)
    near(s, 132, 500, rise=7)
    lit(s, (-.5, .7, .5), (1.35, 1.05, .74), (.7, .4, -.5), (.8, .75, 1.), air=(.52, .44, .5), seen=True)


@scene('oven/butter')
def butter(s):
    """She has his sleeve between two fingers, and waits."""
    elias = s.person('elias', (-2.75, 0, -.5), 14, 'sad')
    her = s.heroine((2.8, 0, 0), -18, 'sad')
    on_floor(elias, her)
    elias.spine(bow=12)
    her.spine(bow=10, lean=-4)
    meets(her, elias)
    meets(elias, her)
    in_lap(elias, 'R', high=.13)
    R = elias.R['root']
    drinks(s, elias, 'L', elias.at['root'] + R @ np.array([-.5, 2.4, 3.3]))                                    # everyone is looking at that hand
    elbow, wrist = elias.at['lowerarm01.L'], elias.at['wrist.L']
    sleeve = elbow * .4 + wrist * .6
    fold = sleeve + (.2, .62, .38)
    holds(her, 'R', fold, (-.95, .2, .2), (.2, .8, .55), (.3, -.6, -.3))
    s.add(props.tube([sleeve + (fold - sleeve) * k for k in (.2, .45, .65, .85, 1.05)], [.4, .27, .17, .1, .05], '#34507f', grain=30))          # it gives way
    R = her.R['root']
    roll = her.at['root'] + R @ np.array([.6, 1.9, 3.])
    s.add(*holding.bun(roll, R))
    round_thing(her, 'L', roll, .42, R @ np.array([-.6, .1, .8]), R @ np.array([.6, -.6, .4]))
    near(s, 134, 520, rise=6)
    lit(s, (-.5, .7, .5), (1.35, 1.05, .74), (.7, .4, -.5), (.8, .75, 1.), air=(.52, .44, .5), seen=True)


def on_rug(s, feelings, far=-16):
    """On the kitchen floor, round a letter: Mira and Ansel, and nearer to us she and Elias. All have soup."""
    mira = s.person('mira', (-2.55, 0, -3.2), 28, feelings[0])
    ansel = s.person('ansel', (2.6, 0, -3.3), -26, feelings[1])
    her = s.heroine((-5.2, 0, 1.7), 58, feelings[2])
    elias = s.person('elias', (5.4, 0, 1.7), -58, feelings[3])
    ground, her.hangs = g.floor(ansel), 0.
    for who in s.folk:
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
    on_floor(*s.folk)
    rings = (4.9, '#7c2c3c'), (4.5, '#e4bd80'), (4.25, '#97394a'), (2.55, '#e4bd80'), (2.35, '#3d6a74')
    for k, (r, color) in enumerate(rings): s.add(props.lathe([(.01, .06 + .012 * k), (r, .06 + .012 * k), (r + .04, .03), (r + .04, 0)], ((0, ground, .6), np.eye(3)), color, sides=120, grain=24))
    s.add(*boards(ground, 30, far, 26, 1.9, '#7a4636'), props.box((0, ground - .5, 7), np.eye(3), (56, .3, 48), '#2a1620'))
    def printed(pen, w, tall):
        for k in range(14): pen.rectangle([w * (.1 + .057 * k), tall * .06, w * (.1 + .057 * (k + 1)), tall * .2], fill='#f8f2e4', outline='#2a2430', width=int(w * .006))
        for k in (0, 1, 3, 4, 5, 7, 8, 10, 11, 12): pen.rectangle([w * (.143 + .057 * k), tall * .06, w * (.176 + .057 * k), tall * .145], fill='#2a2430')
        holding.handwriting(pen, w, tall, .26, .9, 8)
    size = 2., 2.7
    s.add(*holding.leaf(np.array([.05, ground + .2, 1.5]), turn((0, 1, 0), 8) @ np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1), size, holding.picture(size, printed, '#fbf4e2'), .05, (1 / 3, 2 / 3)))
    for x, z in ((-1.75, -.75), (1.8, -.8)): s.add(*furniture.bowl((x, ground + .1, z), .74))
    lit(s, (-.4, .6, .7), (1.45, 1.05, .68), (.7, .4, -.5), (1.3, .7, .4), air=(.42, .34, .46), lamps=[((0, ground + 3., 1.5), (.7, .42, .22), 4.)], seen=True)
    return mira, ansel, her, elias, ground


def hold_soup(s, *folk):
    """Bowls in both hands, over their knees. Comes when their backs are as they stay."""
    from scenes.letters import soup
    for who in folk: soup(s, who, (thigh(who, 'L', .8) + thigh(who, 'R', .8)) / 2 + (0, 1.25, 0), .74)


@scene('chairs/sister')
def sister(s):
    """He had some savings. They were for a sister."""
    mira, ansel, her, elias, ground = on_rug(s, ('shy', 'shy', 'surprised', 'shy'))
    s.view(at=(0, ground, 0), scale=76, place=(810, 1060), distance=40, rise=22)
    for who, bow in ((mira, 16), (ansel, 14), (her, 8), (elias, 12)): who.spine(bow=bow)
    hold_soup(s, her, elias)
    g.touch(mira, 'R', mira, 'heart', fingers=mira.R['spine01'] @ np.array([.8, .55, .1]), wish=(.5, -1, -.1), yaw=12)
    in_lap(mira, 'L')
    folds_hands(ansel, .3)
    meets(ansel, mira, 6, 4)
    meets(mira, ansel, -6)
    meets(her, ansel)
    meets(elias, ansel)


@scene('chairs/up')
def up(s):
    """One after the other, they all look up."""
    mira, ansel, her, elias, ground = on_rug(s, ('surprised',) * 4, -40)
    s.view(at=(0, ground + 3, -.6), scale=60, place=(810, 780), distance=28, rise=54)
    in_lap(mira, 'L', 'R')
    folds_hands(ansel, .3)
    for who, to, tilt in ((mira, 10, 5), (ansel, -8, -4), (her, 26, 6), (elias, -26, -6)):
        who.spine(bow=-6)
        g.look(who, to, -40, tilt)
        who.gaze, who.looks_up = (0, 8), True
    hold_soup(s, her, elias)


def cushion_of(at, color, stripe, seed, radius=3., high=.42):
    """One that Tilda has sewn: not quite round, with a seam where its halves meet and a button in the middle. `stripe`: another colour, or none."""
    rng, a = np.random.default_rng(seed), np.linspace(0, np.pi, 50)
    pr = np.c_[np.maximum(np.sin(a) ** .62, .003) * radius, np.cos(a) * high * (1 + .12 * np.sin(a))]
    ways = rng.uniform(0, 6.28, 3)
    def sewn(x, t):
        far = np.hypot(x[..., 0], x[..., 2]) / radius
        out = 1 + .035 * np.sin(2 * t + ways[0]) + .022 * np.sin(3 * t + ways[1]) + .012 * np.sin(7 * t + ways[2])
        puckers = 1 + .09 * np.cos(t * 26) * np.clip(far - .72, 0, 1) * 2 - .45 * np.exp(-(far / .12) ** 2)
        return x * np.stack([np.broadcast_to(out, far.shape), puckers, np.broadcast_to(out, far.shape)], -1)
    t = np.linspace(0, 2 * np.pi, 360, endpoint=False)
    F = turn((0, 1, 0), rng.uniform(0, 360)) @ turn((1, 0, 0), rng.uniform(-2.5, 2.5))
    band = np.abs((pr[:, :1] * np.cos(t) / .95) % 1 - .5) < .2
    c = np.where((band & bool(stripe))[..., None], p.linear(stripe or color), p.linear(color))
    seam = sewn(np.stack([radius * np.cos(t), 0 * t, radius * np.sin(t)], -1)[None], t)[0] @ F.T + at
    return [props.lathe(pr, (np.asarray(at, float), F), c.reshape(-1, 3), p.CLOTH, 360, sewn, grain=24, sheen=.25), props.tube(np.r_[seam, seam[:2]], .075, '#f0dcb8', grain=20)]


def has_soup(s, who, at, sides, size=.74):
    """A bowl, and hands round it."""
    s.add(*furniture.bowl(at, size))
    for side in sides:
        out = who.R['root'][:, 0] * (1 if side == 'L' else -1)
        g.grip(who, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .72 * size / .74), at + (0, .34, 0), out + who.R['root'][:, 2] * .35 - (0, .25, 0), wish=(.7, -1, -.1))


@scene('chairs/cushions')
def throne(s):
    """On seven cushions, like a princess, and furious. The others have soup, on the floor."""
    tilda = s.person('tilda', (-.75, 0, -1.2), 24, 'angry')
    elias = s.person('elias', (-5.05, 0, -.2), 28, 'happy')
    mira = s.person('mira', (5.05, 0, -.2), -28, 'happy')
    ground, thick = g.floor(elias), .8
    for who in (tilda, mira):
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
    on_floor(elias, mira)
    sits(tilda, 7 * thick - .14, 84, 92)
    tilda.hangs = 1
    heap = tilda.at['root'] * (1, 0, 1) + (.4, ground, .35)
    for k, (color, stripe) in enumerate((('#b03a4c', None), ('#ecb84e', '#fbeccb'), ('#3a8c92', None), ('#f2e4c8', '#c84a40'), ('#7a66b0', None), ('#e07c46', '#f6c48a'), ('#4f9a70', None))):
        s.add(*cushion_of(heap + (.2 * np.sin(k * 2.4), thick * (k + .5), .1 * np.cos(k * 1.9)), color, stripe, k, 3.2 - .04 * k, thick * .56))
    for who in (elias, mira): who.spine(bow=4)
    g.look(tilda, 10, 14, 3)
    tilda.gaze = 0, 9
    # A spoon is her sceptre, and her soup stands in her lap.
    stem = thigh(tilda, 'R', .8) + (-.4, 1.5, .2)
    up = unit((-.1, 1, .1))
    s.add(*holding.spoon(stem, frame(up, (0, 0, 1))[:, [2, 0, 1]]))
    g.grip(tilda, 'R', g.Rod(stem + up, stem - up, .075), stem, (-.5, .1, .9), wish=(.8, -1, -.1))
    has_soup(s, tilda, (thigh(tilda, 'L', .62) + thigh(tilda, 'R', .62)) / 2 + (.3, .84, 0), 'L')
    for who in (elias, mira):
        has_soup(s, who, who.at['root'] + who.R['root'] @ np.array([0, 1.9, 3.2]), 'LR')
        meets(who, tilda, nod=4, most=46)
        who.looks_up = True
    for x, z in ((-1.8, 5.2), (1.7, 5.6)): s.add(*furniture.bowl((x, ground, z), .74))
    s.add(*holding.bun(np.array([-.15, ground + .34, 6.]), turn((0, 1, 0), 20)), *holding.bun(np.array([.5, ground + .34, 5.1]), turn((0, 1, 0), 110)), *boards(ground, 26, -11, 24, 1.9, '#7a4636'), props.box((0, ground - .5, 7), np.eye(3), (50, .3, 36), '#2a1620'))
    s.view(at=(0, ground, 0), scale=79, place=(810, 1262), distance=60, rise=12)
    lit(s, (-.4, .55, .75), (1.45, 1.05, .68), (.7, .4, -.5), (1.3, .7, .4), air=(.42, .34, .46), lamps=[((0, ground + 2.5, 6.5), (.9, .55, .3), 4.)], seen=True)


def breakfast(s, elias_feels, ansel_feels):
    """Elias where she sat, and Ansel behind the table."""
    ansel = s.person('ansel', (-2.3, 0, -1.6), 28, ansel_feels)
    elias = s.person('elias', (3.1, 0, .3), -52, elias_feels)
    y = g.floor(elias) + 7.6
    for who in (ansel, elias): sits(who, 4.4)
    ansel.spine(bow=12)
    elias.spine(bow=8)
    top(s, y, (-5.5, 1.7), (-.4, 4.2))
    for k in (-3.6, -.2): s.add(props.lathe([(.01, 0), (.6, 0), (1.05, .14), (1., .17), (.6, .06), (.01, .06)], ((k, y, 2.9), np.eye(3)), '#efe6dc', p.WET, shine=.4))
    warm(s, ansel, 0, y + .52 - ansel.at['root'][1], 3.2)
    lit(s, (-.5, .7, .5), (1.25, 1.08, .86), (.7, .4, -.5), (.8, .75, 1.), **DAY)
    return ansel, elias, y


@scene('cottage/seal')
def seal(s):
    """It has a beginning. You can't interrupt the only one he's got."""
    ansel, elias, y = breakfast(s, 'happy', 'sad')
    meets(ansel, elias)
    meets(elias, ansel)
    drinks(s, elias, 'L', (2., y + 1.3, 3.))
    in_lap(elias, 'R', high=.13)
    near(s, 138, 500, rise=8)


@scene('cottage/three')
def three(s):
    """It's three lines. He's careful with paper."""
    ansel, elias, y = breakfast(s, 'sad', 'sad')
    at = elias.at['spine01'] + elias.R['root'] @ np.array([0, -1.1, 3.5])
    F = holding.toward(elias, at, 0)
    for side, m in (('R', 1), ('L', -1)):
        G = F @ turn((0, 1, 0), -m * 24)
        holding.holds(elias, side, at + G @ np.array([m * .425, 0, .1]), G, (.85, 1.3, .2), F)
    s.add(*holding.book(at, F, (1.7, 1.3), '#26232c', '#3d3843', .2))
    regards(elias, at, nod=-26)
    meets(ansel, elias)
    near(s, 150, 500, rise=8)


@scene('lisle/knew')
def knew(s):
    """They're copies, dear."""
    old = s.person('lisle', (-2.5, 0, .2), 34, 'happy')
    corvin = s.person('corvin_sleeves', (2.9, 0, -.8), -48, 'surprised')
    ground = g.floor(corvin)
    seat = old.at['root'] * (1, 0, 1) + (0, ground, 0)
    sits(old, 4.6)
    corvin.spine(bow=30)
    sooty(corvin)
    meets(old, corvin, nod=6)
    meets(corvin, old, nod=-8)
    tool = old.at['spine02'] + old.R['root'] @ np.array([-.5, -.6, 2.7])
    s.add(*screwdriver(tool, (-.35, 1, .1)))
    g.grip(old, 'R', g.Rod(tool + (-.35, 1, .1), tool - (-.35, 1, .1), .19), tool, old.R['root'] @ np.array([-.5, -.1, .9]), wish=(.6, -1, -.2))
    in_lap(old, 'L')
    g.lay(corvin, 'R', 'chest', corvin.R['spine01'] @ (.9, .35, 0), wish=(.25, -1, 0), spread=-1, thumb=(20, 16, 20, 24))                                        # there's something that he has to say first
    stances.act(corvin, 'L', 'behind')
    s.add(*wheelchair(seat, furniture.ahead(34), 4.4))
    near(s, 124, 540, rise=5)
    lit(s, (.5, .7, .4), (1.5, 1.15, .8), (-.8, .4, -.5), (.8, .6, .9), air=(.46, .38, .46), seen=True)


def on_the_wall(s):
    """He and the small girl, side by side."""
    ansel = s.person('ansel', (-2.6, 0, -.2), 26, 'sad')
    girl = s.person('minnow', (3.3, 0, .1), -30, 'neutral')
    ground = g.floor(ansel)
    girl.move = girl.move + (0, ground - g.floor(girl), 0)
    for who in (ansel, girl): sits(who, 4.4)
    shoes(s, girl)
    ansel.spine(bow=8)
    meets(ansel, girl)
    meets(girl, ansel)
    s.add(props.box((0, ground + 2.1, -.6), np.eye(3), (24, 4.2, 5.4), '#a9a6b4', soft=.2, grain=14))
    near(s, 124, 540, x=822, rise=5)
    lit(s, (-.45, .4, .8), (1.2, 1.08, .92), (.7, .4, -.5), (1., 1.05, 1.1), air=(.62, .6, .68), seen=True)
    return ansel, girl


@scene('saltmere/pickles')
def pickles(s):
    """She's holding an exercise book against her chest, and he a jar of pickles."""
    ansel, girl = on_the_wall(s)
    R = ansel.R['root']
    chop = (lap(ansel, 'L') + lap(ansel, 'R')) / 2 + R @ (0, .12, .7)
    jar = chop + (0, .24, 0)
    s.add(*parcel(chop, R[:, [2, 1, 0]] * (1, 1, -1) @ turn((0, 1, 0), 90), (2.3, .44, 1.5), '#e8d8ba', '#a06a3e'))
    turned = lambda pr, *look, **more: props.lathe(np.array(pr), (jar, np.eye(3)), *look, **more)
    s.add(turned([(.01, 0), (.48, 0), (.53, .08), (.53, 1.05), (.43, 1.2), (.01, 1.2)], '#93a43e', p.WET, shine=.9, gloss=60), turned([(.01, 1.42), (.43, 1.42), (.47, 1.36), (.47, 1.18), (.01, 1.18)], '#c8483e', p.METAL, shine=.5))
    for side, m, y in (('R', -1, .62), ('L', 1, .5)): g.grip(ansel, side, g.Rod(jar + (0, 2, 0), jar - (0, 1, 0), .53), jar + (0, y, 0), R @ (m, 0, .35), wish=(.6, -1, -.1))
    R = girl.R['spine01']
    at = girl.at['spine01'] + R @ (0, -.35, 1.5)
    title = lambda pen, w, tall: [pen.line([(w * .12, tall * y), (w * x, tall * y)], fill='#3d3a66', width=int(w * .03)) for y, x in ((.36, .85), (.66, .6))]
    s.add(props.box(at, R, (1.7, 2.1, .16), '#35618c', soft=.05, grain=16), *holding.leaf(at + R @ (0, .5, .1), R, (.85, .5), holding.picture((.85, .5), title, '#f4ead6')))
    for side, m, y in (('R', -1, -.15), ('L', 1, -.62)): lies(girl, side, at + R @ (.2 * m, y, .1), R @ (-m, .35, 0), R @ (0, 0, 1), (.8, -1, -.1), .8)


@scene('saltmere/exercise')
def exercise(s):
    """It's a single page, and she has used a ruler."""
    ansel, girl = on_the_wall(s)
    at = ansel.at['spine01'] + ansel.R['root'] @ np.array([0, -.7, 3.3])
    F = holding.toward(ansel, at, 0)
    for side, m in (('R', 1), ('L', -1)):
        G = F @ turn((0, 1, 0), -m * 24)
        holding.holds(ansel, side, at + G @ np.array([m * .425, 0, .08]), G, (.85, 1.3, .15), F)
    s.add(*holding.book(at, F, (1.7, 1.3), '#35618c', '#2a4a70'))
    g.look(ansel, 22, 22)
    ansel.gaze = 0, -8
    in_lap(girl, 'L', 'R')


@scene('lighthouse/coal')
def coal(s):
    """He hadn't the heart. That was the coal. She holds on to the receiver with both hands, and Tilda to her arm."""
    tilda = s.person('tilda', (-2.5, 0, -1.1), 48, 'surprised')
    her = s.heroine((1.5, 0, 0), -22, 'surprised')
    her.spine(bow=11, lean=3)
    tilda.spine(bow=12)
    tilda.hangs = 1
    g.look(her, -12, 12, 8)
    her.gaze = 8, -12
    telephones(s, her, 'L', cord=(3, -4, .5))
    regards(tilda, her, -16)
    g.touch(tilda, 'R', her, 'upperarm.R', (.7, .5, -.2), wish=(.6, -1, 0))
    g.touch(tilda, 'L', tilda, 'throat', wish=(.7, -1, .2))
    rests(her, 'R')
    near(s, 150, 520)
    lit(s, (-.4, .6, .6), (1.2, .98, .76), (.75, .4, -.5), (1.1, 1., 1.1), air=(.46, .42, .56), seen=True)


@scene('stairs/notes')
def notes(s):
    """It's only three notes. He puts his finger on the key as he'd put it on a blade."""
    ansel = s.person('ansel', (-2.1, 0, -2.5), 14, 'happy')
    elias = s.person('elias', (2.2, 0, -2.6), -22, 'shy')
    keys = g.floor(ansel) + 7.3
    for who in (ansel, elias): who.move = who.move + (0, keys - 1.2 - who.at['upperleg01.L'][1], 0)          # the piano hides what sits
    ansel.spine(bow=10)
    elias.spine(bow=14)
    points(elias, 'R', np.array([.7, keys + .22, .7]), (-.1, -.6, .8), (0, .8, .6))
    regards(elias, (.7, keys, .7), nod=-34)
    meets(ansel, elias)
    rests(ansel, 'L', 'R')
    rests(elias, 'L')
    near(s, 160, 520, rise=14)
    s.add(*props.piano((.2, keys, 0), np.eye(3), 12.))
    lit(s, (.5, .6, .45), (1.35, 1.02, .66), (-.75, .4, -.5), (.7, .75, 1.3), air=(.42, .36, .54), seen=True)


def bareheaded(who):
    """Has taken off what they wear on their head, and gives its meshes and a function that puts them somewhere: `F` has its right, up and front."""
    off = hats.HATS[who.id]
    def dressed(make):
        hats.HATS.pop(who.id)
        try: return make()
        finally: hats.HATS[who.id] = off
    who.upright = dressed
    who.bend()
    meshes, R = off(hair.Head(who), []), who.R['head']
    mid = np.concatenate([m.v for m in meshes]).mean(0)
    def put(at, F):
        for m in meshes: m.v, m._n, m.layer = (m.v - mid) @ R @ F.T + at, None, 'props'
        return meshes
    return put


@scene('caperoad/tape')
def tape(s):
    """It'll clear by evening, if one has the patience. Behind them the purser takes off his cap."""
    jonah = s.person('jonah_bare', (-3.1, 0, -.6), 38, 'shy')
    her = s.heroine((3.2, 0, -.4), -42, 'sad')
    purser = s.person('purser', (.1, 0, -4.), 4, 'sad')
    ground = g.floor(her)
    purser.move = purser.move + (0, ground - g.floor(purser), 0)
    her.spine(bow=10)
    jonah.spine(bow=8)
    F = turn((1, 0, 0), 36) @ furniture.ahead(-4)
    box, on = furniture.recorder((.1, ground + 10.6, 2.5), F, .82)
    s.add(*box, props.box(on(.1, -1.5), F, (4.6, 2., 6.5), '#5f8e86', p.WET, soft=.3, shine=.2, grain=16), props.box(on(.1, -.75), F, (4.9, .3, 6.8), '#86b4a8', p.WET, soft=.12, shine=.2))
    meets(jonah, her, most=36)
    g.look(her, -30, 12, 6)
    g.look(purser, 0, 10, 0)
    s.add(*phones_on(jonah)[0])
    points(jonah, 'L', on(1.5, .32, .76), unit((.5, -.7, .5)), (.1, .8, .6))
    lies(her, 'R', on(-.6, .1, -3.5), (-.7, -.3, .6))
    R = purser.R['root']
    at = purser.at['spine01'] + R @ np.array([0, .6, 2.7])
    cap = bareheaded(purser)(at, R @ turn((1, 0, 0), 12))
    s.add(*cap)
    for side, m in (('R', -1), ('L', 1)): closes(purser, side, g.Solid(*cap[:1]), at + R @ np.array([m * 1.1, 0, 0]), R @ unit((-.75 * m, .1, .5)), R @ np.array([.5 * m, .3, 1]), (.4, -1, -.2), most=(50, 45, 25))
    for who, side in ((jonah, 'R'), (her, 'L')): rests(who, side)
    near(s, 138, 560, jonah, her, rise=10)
    lit(s, (-.4, .8, .45), (1.4, 1.24, 1.), (.8, .4, -.5), (1.1, 1.05, .95), air=(.64, .6, .68), seen=True)


@scene('cottage/kettle')
def kettle(s):
    """She holds on to the receiver, and to its cord. At the other end of the line there's a kettle."""
    her = s.heroine((0, 0, 0), -24, 'sad')
    y = g.floor(her) + 7.6
    sits(her, 4.4)
    her.spine(bow=16, lean=-5)
    g.look(her, -34, 14, 10)
    telephones(s, her, 'L', cord=(.9, -3.2, 1.))
    held = her.v[g.vertex('chin')] + her.R['head'] @ (.62, -.45, .29) + (.2, -1.47, .22)                        # on its way down
    g.grip(her, 'R', g.Rod(held + (0, 1, 0), held - (0, 1, 0), .12), held, (-.4, 0, .9), wish=(.6, -1, -.2))
    top(s, y, (-7, 7), (2.4, 6))
    near(s, 200, 600, x=820, rise=4)
    lit(s, (-.5, .7, .5), (1.25, 1.04, .82), (.7, .4, -.5), (.8, .75, 1.), **DAY)


def wrung(path, width, color='#efe9dc', stripe='#b8434a', front=(0, 0, 1)):
    """A soft cloth that hands have gathered: `path` is its middle, and `width` how wide it is there."""
    path = curve(path, 90)
    t, u = np.linspace(0, 1, 90), np.linspace(-1, 1, 70)
    wide = np.interp(t, np.linspace(0, 1, len(width)), width)
    along = np.gradient(path, axis=0)
    along /= np.linalg.norm(along, axis=1, keepdims=True)
    out = np.cross(along, np.cross(np.broadcast_to(unit(front), along.shape), along))
    out /= np.linalg.norm(out, axis=1, keepdims=True)
    across = np.cross(along, out)
    deep = .16 * np.clip(1.3 - wide, .25, 1)
    v = path[:, None] + across[:, None] * (u * wide[:, None] / 2)[..., None] + out[:, None] * (deep[:, None] * (np.sin(u * 9 + t[:, None] * 3) + .5 * np.sin(u * 17 + 1)))[..., None]
    edge = (np.abs(t - .04) < .012) | (np.abs(t - .085) < .012) | (np.abs(t - .96) < .012)
    m = p.Mesh(v.reshape(-1, 3), props.grid(90, 70, False), np.where(edge[:, None, None], p.linear(stripe), p.linear(color)).repeat(70, 1).reshape(-1, 3), p.CLOTH, 'props', grain=40)
    if (m.normals @ unit(front)).mean() < 0: m.f, m._n = m.f[:, ::-1], None
    return [m, p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], m.color, p.CLOTH, 'props')]


@scene('piece/told')
def told(s):
    """The butcher listens on his step, and wipes his hands in a cloth for a long time."""
    ansel, him = at_the_butchers(s)
    R = him.R['root']
    at, way = him.at['spine02'] + R @ np.array([.1, -.9, 2.7]), R[:, 0]
    for side, m in (('R', -1), ('L', 1)):                                               # they are both in it
        g.arm(him, side, at + way * 1.2 * m + R @ np.array([0, 0, -.1]), R @ unit((-m, .02, .12)), R @ np.array([0, .4, 1]), (.5, -1, -.2))
        him.fingers(side, each=[(56, 66, 44)] * 4, thumb=(20, 20, 20), spread=g._splay(0)).bend()
    t = np.linspace(0, 1, 70)
    s.add(props.tube([at + way * (2.5 * k - 1.25) + R @ np.array([0, .07 * np.sin(k * 15) - .1 * np.sin(k * np.pi), .06 * np.sin(k * 22)]) for k in t], .5 + .2 * np.sin(t * np.pi) + .05 * np.sin(t * 43) + .04 * np.sin(t * 27), '#efe9dc', grain=40))
    for x, long in ((-.55, 1.9), (.6, 2.5)): s.add(*wrung([at + R @ q for q in ((x, .1, .5), (x, -.5, .68), (x * 1.1, -.6 - long / 2, .6), (x * 1.2, -.6 - long, .5))], (.6, 1., 1.2, 1.3), front=R[:, 2]))


@scene('crowd/steps')
def steps(s):
    """They sit down on the quay steps, in front of four hundred people."""
    elias = s.person('elias_soaked', (-2.9, 0, 0), 14, 'happy')
    ansel = s.person('ansel_oilskin', (2.9, 0, -.2), -16, 'shy')
    ground = g.floor(elias)
    for who in (elias, ansel):
        sits(who, 4.2)
        who.spine(bow=12)
    meets(elias, ansel)
    meets(ansel, elias)
    for who, up, hand, m in ((elias, .35, 'R', -1), (ansel, .85, 'L', 1)):              # dry ones, and still a little warm
        R = who.R['root']
        at, up = who.at['spine01'] + R @ np.array([.35 * m, up, 3.1]), R[:, 1]
        for thing in sock(at, R, 1.05):
            held = np.exp(-(((thing.v - at) @ up + .5) / .32) ** 2)                          # a fist closes round its leg
            thing.v = thing.v - R[:, 0] * (((thing.v - at) @ R[:, 0]) * .55 * held)[:, None]
            s.add(thing)
        g.grip(who, hand, g.Rod(at + up, at - up, .17), at - up * .5, R @ np.array([m, .1, .5]), (.4, -1, -.3))
        in_lap(who, 'LR'[hand == 'L'])
    s.add(props.box((0, ground + 2.1, -.8), np.eye(3), (24, 4.2, 5), '#8d8aa6', soft=.2, grain=14))
    near(s, 112, 470, rise=5)
    lit(s, (-.4, .35, .85), (1.2, .98, .8), (.8, .5, -.5), (.9, .8, 1.1), air=(.42, .4, .62), seen=True)


@scene('oven/rim')
def rim(s):
    """They look at each other, across the rim of the cup."""
    cup(s, 'sad')
    near(s, 168, 500)


LAUGHS = dict(mouth_open=.5, mouth_corner_puller=.85, mouth_retraction=.45, eye_closure=1., squint=.05, cheeks=.12, eyebrows_up=.25, eyebrows_inner_up=.7, slant=-.06, blood=1.7)


@scene('oven/howls')
@felt('elias', happy=LAUGHS)
@felt('ansel', happy=LAUGHS)
def howls(s):
    """Nobody has ever seen two people so tired laugh like that."""
    cup(s)
    for who, to, nod, tilt in zip(s.folk, (24, -44), (-14, 14), (10, -16)):
        g.look(who, to, nod, tilt)
        who.looks_up, who.gaze = True, (0, 0)
    near(s, 164, 500)


@scene('caperoad/soot')
def soot(s):
    """It glows. It doesn't point."""
    corvin = s.person('corvin_sleeves', (.1, 0, 0), -12, 'sad')
    sooty(corvin)
    corvin.spine(bow=6)
    R = corvin.R['root']
    at = corvin.at['neck01'] + R @ np.array([-.75, -2.5, 3.])
    g.look(corvin, -24, 2, 5)
    g.grip(corvin, 'R', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .1), at, R @ np.array([-.75, 0, .45]), wish=(.3, -1, -.2))
    flame = at + (0, 1.55, 0)                                                          # there's a wind, and he shields it
    g.arm(corvin, 'L', flame + R @ np.array([1.5, -.95, .15]), R @ np.array([-.12, .95, .3]), R @ np.array([.9, .25, -.15]), (.5, -1, -.1))
    g.relaxed(corvin, 'L', 2.2, -1, thumb=(14, 12, 12))
    s.add(*holding.candle(at, np.eye(3)))
    near(s, 172, 520, x=820)
    lit(s, (-.3, .5, .8), (.4, .42, .7), (.8, .5, -.5), (.7, .7, 1.2), air=(.3, .29, .48), lamps=[(flame + (0, .5, .1), (2.6, 1.5, .68), 2.8)], seen=True)


@scene('chairs/regatta')
def regatta(s):
    """Like a queen, with her sticks across her knees."""
    old = s.person('frost', (-1.9, 0, .2), 30, 'happy')
    ansel = s.person('ansel', (2.9, 0, -1.2), -42, 'shy')
    hips = old.at['root'] * (1, 0, 1) + (0, g.floor(old), 0)
    sits(old, 4.4)
    plush(s, hips, furniture.ahead(30))
    ansel.spine(bow=20)
    meets(old, ansel, nod=6)
    meets(ansel, old, nod=-6)
    wind(s, (.4, .1, -.3))
    R, knees = old.R['root'], (lap(old, 'L', .72, .62) + lap(old, 'R', .72, .62)) / 2
    for k, (back, wood) in enumerate(((0, '#8a4a2c'), (-.42, '#a8683c'))):
        a, b = knees + R @ np.array([-4., .1 * k, back + .3]), knees + R @ np.array([3.2, .1 * k, back - .3])
        s.add(props.tube([a, b], .14, wood, p.WET, shine=.3), props.tube([a + R @ np.array([-.5 * np.sin(t), 0, .5 - .5 * np.cos(t)]) for t in np.linspace(0, 2.6, 20)], .15, wood, p.WET, shine=.3))
    for side, m in (('L', 1), ('R', -1)): lies(old, side, knees + R @ np.array([1.5 * m, .2, .05]), R @ np.array([-.25 * m, -.05, 1]), curl=2.)
    rests(ansel, 'L', 'R')
    near(s, 112, 470, rise=10)
    lit(s, (-.5, .75, .5), (1.35, 1.2, .98), (.7, .4, -.5), (1., 1.05, 1.1), air=(.62, .6, .68), seen=True)


@scene('chairs/sings')
@felt('corvin', shy=dict(mouth_open=.42, mouth_protusion=.45, mouth_retraction=-.1, eyebrows_up=.6, eyebrows_inner_up=.7, eye_closure=.25, mouth_corner_puller=.05))
def sings(s):
    """He sings it, in a thin, correct voice, to a soup plate."""
    corvin = s.person('corvin_apron', (1.3, 0, .6), -16, 'shy')
    ansel = s.person('ansel', (-2.5, 0, -2.6), 24, 'sad')
    corvin.spine(bow=-2, lean=-2)
    ansel.spine(bow=8)
    at = corvin.at['spine01'] + corvin.R['root'] @ np.array([-.1, -.75, 3.3])
    F = holding.toward(corvin, at - (0, 1.6, .6), -10)
    turned = lambda side, color: props.lathe(side, (at, F[:, [0, 2, 1]] * (1, 1, -1)), color, p.WET, 120, shine=.7, gloss=50)
    s.add(turned([(.01, -.1), (.55, -.1), (.78, .02), (1.2, .1), (1.22, .14), (.8, .09), (.55, -.02), (.01, -.02)], '#f2ece4'), turned([(1.12, .125), (1.16, .15), (1.2, .14)], '#3f6aa4'))
    for side in 'RL': holding.holds(corvin, side, at, F, (2.36, 2.36, .2))
    rests(ansel, 'L', 'R')
    regards(ansel, corvin, -10, 6, 6)
    g.look(corvin, -10, -2, -5)
    corvin.gaze, corvin.looks_up, corvin.minds = (0, -16), True, at
    near(s, 160, 440, corvin, x=915, rise=17)
    lit(s, (-.4, .7, .6), (1.45, 1.1, .78), (.7, .4, -.5), (.7, .7, 1.2), air=(.4, .34, .46), seen=True)
