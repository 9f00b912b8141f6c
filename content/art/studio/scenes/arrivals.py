"""Talks of the first two evenings in Saltmere: on the ferry, on the quay, in a boat, on a step."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
from paint import METAL, PLAIN, WET
from scenes.crumbs import curve
from scenes.quays import page, rowboat
import costumes, furniture, holding, props, stances
import tailor as t

UP = np.eye(3)


@costumes.outfit('elias_rolled')
def elias_rolled(o):
    """It is November."""
    t.trousers(o, '#2f2b45')
    costumes.fisherman(o, low=.5, sleeve=1.42, cuff=.24)


def by_lamps(s, **more):
    """On the ferry: lamps on the left, and the night behind."""
    lit(s, (-.7, .6, .5), (1.6, 1.15, .74), (.8, .4, -.5), (.7, .6, 1.3), air=(.4, .36, .58), seen=True, **more)


def tied_piano(top, z=0., wood='#6a3844', rope='#d8a85a'):
    """A small piano on its way over the sea, its lid open, and tied up; `top` is how high it is."""
    look, low = dict(kind=WET, shine=.35, gloss=22, boards=2.4), top - 2.2                                  # the keys lie there
    out = [props.box((0, top - 6, z), UP, (15, 11.6, 3.4), wood, soft=.12, **look), props.box((0, top - .2, z), UP, (15.6, .4, 4), '#8a4c50', soft=.12, **look),
           props.box((0, low - .55, z + 2.9), UP, (15.2, .9, 2.9), wood, soft=.1, **look), props.box((0, low - 4.5, z + 1.4), UP, (15, 7, 1.), '#4a2634', soft=.1, **look)]
    for i in range(40):
        x = (i - 19.5) * .37
        out.append(props.box((x, low, z + 3.1), UP, (.34, .16, 2.1), '#f8efdf', WET, soft=.02))
        if i % 7 in (0, 1, 3, 4, 5): out.append(props.box((x + .185, low + .14, z + 2.75), UP, (.2, .18, 1.3), '#241c26', WET, soft=.02))
    for x in (-4.9, 2.3):
        path = [(x, y, z + 4.5) for y in np.arange(low - 8, low - .2, 1.)] + [(x, low + .2, z + 4.2), (x, low + 1., z + 3.), (x, top - .4, z + 2.2), (x, top + .08, z + 1.9)]
        out += props.rope(path + [(x, top + .1, z - k) for k in (-1, 0, 1)] + [(x, top + .05, z - 2)], .13, rope)
    return out


def forearm(human, side, elbow, wrist, curl=.5, fingers=None, back=(0, 1, 0)):
    """An arm whose elbow and wrist are at places, as far as it reaches: it lies on a table, or only its elbow does."""
    elbow, wrist = np.array(elbow, float), np.array(wrist, float)
    m = 1 if side == 'L' else -1
    for _ in range(3): g.arm(human, side, wrist, wrist - elbow if fingers is None else fingers, back, human.R['root'].T @ (elbow - human.at['upperarm01.' + side]) * (m, 1, 1), ease=False)
    return g.relaxed(human, side, curl, -2)


def at_piano(s, feeling, his, where=(4.3, 0, 1.9)):
    """She leans back on it, on one elbow, and he is at its end."""
    top = 2.
    her = s.heroine((-2.9, 0, 3.1), 34, feeling)
    him = s.person('elias_rolled', where, -58, his)
    her.hangs = 0.
    g.stand(her, 'R', 1.6, .5, 6)
    her.spine(bow=-5, lean=12, twist=4)
    back_of_piano(s, top, -6.1)
    forearm(her, 'L', (-.2, top + .42, 1.1), (.85, top + .45, 2.7), 1.2)
    return her, him


def back_of_piano(s, top, x):
    """It stands with its back to us, so that people lean on it from behind."""
    piano = tied_piano(top)[:-6]
    for m in piano: m.v, m._n = m.v * (-1, 1, -1) + (x, 0, 0), None
    s.add(*piano)


@scene('ferry/piano')
def piano(s):
    """It's his till Monday. She leans on it, and he pulls a knot tight that was tight already."""
    top = 2.2
    her = s.heroine((-2.3, 0, -2.6), 22, 'surprised')
    him = s.person('elias_rolled', (3.4, 0, .3), -34, 'neutral')
    her.hangs = 0.
    back_of_piano(s, top, -6.7)
    her.spine(bow=24, lean=4, twist=4)
    forearm(her, 'R', (-4.6, top + .42, -.7), (-2.7, top + .55, .6), .8)
    forearm(her, 'L', (-.9, top + .45, -.9), (-2.8, top + .85, .1), .8)
    g.stand(him, 'L', 2., 1.6, 3)
    him.spine(bow=22, lean=4)
    knot, way = np.array([.75, top + .35, 1.6]), unit((.85, .12, .45))                                  # he pulls its ends apart
    for side, out in ('R', -way), ('L', (.62, .25, .95)):
        out = unit(out)
        hand = knot + out * 1.15
        g.grip(him, side, g.Rod(hand, hand + out, .13), hand, (0, 1, .35), wish=(1, -.5, -.1))
        s.add(*props.rope(curve([knot, hand, hand + out * .55, hand + out * .95 + (0, -.45, .2), hand + out + (0, -1.2, .5), hand + out + (0, -1.8, .8)], 40), .13, '#d8a85a'))
    x = knot[0]
    s.add(*props.rope([knot + (-.32, .0, .1), knot + (-.12, .15, .2), knot + (.15, .1, .12), knot + (.27, -.05, -.1)], .17, '#d8a85a'),
          *props.rope([(x, top + .12, -1.9), (x, top + .14, 0), knot - (0, .2, .1), (x, top + .05, 2.05), *[(x, top - .5 - k, 2.14) for k in range(9)]], .13, '#d8a85a'))
    him.minds = knot
    regard_each_other(her, him, (-18, 40), (6, -4))
    near(s, 118, 500, x=745, rise=8)
    by_lamps(s)


def suitcase(at, F, size=1.):
    """Hers, which is red; `F` has its axes: along it, up, and its front."""
    put = lambda x, y, z: at + F @ np.array([x, y, z], float) * size
    box = lambda q, x, y, z, color, **k: props.box(put(*q), F, np.array([x, y, z]) * size, color, **k)
    return [box((0, 0, 0), 4.2, 3., 1.3, '#a8423a', soft=.2, shine=.2, grain=12), *[box((x, 0, 0), .3, 3.06, 1.36, '#6a3426', soft=.1, shine=.3) for x in (-1.3, 1.3)],
            props.tube(curve([put(-.75, 1.45, 0), put(-.7, 1.95, 0), put(-.4, 2.1, 0), put(.4, 2.1, 0), put(.7, 1.95, 0), put(.75, 1.45, 0)], 40), .12 * size, '#4a2a24', shine=.3)]


def pell(pen, w, tall):
    """What is on its label, in her mother's capitals."""
    pen.rectangle([(w * .05, tall * .08), (w * .95, tall * .92)], outline='#a8423a', width=int(w * .02))
    for x, letter in ((.28, [(0, 1), (0, 0), (.8, .03), (.9, .28), (.75, .5), (0, .54)]), (.46, [(.9, 0), (0, 0), (0, 1), (.9, 1)]), (.46, [(0, .5), (.7, .5)]), (.63, [(0, 0), (0, 1), (.85, 1)]), (.78, [(0, 0), (0, 1), (.85, 1)])):
        pen.line([(w * (x + .12 * a), tall * (.27 + .46 * b)) for a, b in letter], fill='#3d3a66', width=int(w * .028), joint='curve')


@scene('ferry/girl')
def hesters_girl(s):
    """PELL, says the label on her suitcase. The rope stops moving through his hands, and he looks up: she's Hester's girl. She has an arm round the suitcase, on the piano."""
    him = s.person('elias_rolled', (-2.5, 0, -2.7), 22, 'happy')
    her = s.heroine((2.5, 0, -2.5), -24, 'shy')
    her.hangs = 0.
    top = 2.2
    back_of_piano(s, top, 0)
    him.spine(bow=30, lean=4)
    her.spine(bow=14, lean=-6)
    C = turn((0, 1, 0), -10)
    case = np.array([1.1, top + 1.35, .5])
    s.add(*suitcase(case, C, .82))
    regard_each_other(him, her, (-16, 22), (8, -8))
    near(s, 144, 490, x=860, rise=8)
    opens(s)
    label, size = case + C @ np.array([-.1, -.2, .72]), (1.9, .95)
    L = C @ turn((0, 0, 1), 5)
    s.add(*holding.leaf(label, L, size, holding.picture(size, pell, '#f2e2bc'), .03), props.tube(curve([label + L @ np.array([.7, .4, .02]), label + (.6, .9, .1), case + C @ np.array([-.5, 1.2, .7]), case + C @ np.array([-.3, 1.5, .2])], 30), .035, '#e0cfa4'))
    left, right = np.array([-3., top + 1., .9]), np.array([-1.5, top + 1.1, 1.])
    rope = curve([(-4.9, top + .15, 1.3), (-4., top + .6, 1.), left, (left + right) / 2 - (0, .12, 0), right, right + (.5, -.1, .15), (-.85, top + .3, 1.7), (-.75, top - .3, 2.25), (-.75, top - 2, 2.25), (-.75, top - 9, 2.25)], 90)
    s.add(*props.rope(rope, .13, '#d8a85a'))
    for side, at, thumb in (('R', left, right), ('L', right, left)):
        g.grip(him, side, g.Rod(thumb, at + at - thumb, .13), at, (0, 1, .7), wish=(.8, -1, -.1))
        him.fingers(side, each=[(58, 84, 40), (62, 86, 40), (66, 86, 40), (70, 86, 40)], thumb=(20, 30, 30, -26, 0), spread=g._splay(-2)).bend()
    lies(her, 'R', case + C @ np.array([.2, 1.24, .1]), C @ np.array([-1, 0, .3]), curl=1., firm=True)
    ponders(her, 'L')
    him.minds = label
    by_lamps(s)


def wrist_watch(him, side):
    """A watch on a bare wrist, whose face looks where the hand's back does."""
    w, e = him.at['wrist.' + side], him.at['lowerarm02.' + side]
    along = unit(w - e)
    k = him.at['finger2-1.' + side] - him.at['finger5-1.' + side]
    back = unit(np.cross(him.at['finger3-1.' + side] - w, k)) * (-1 if side == 'L' else 1)
    back = unit(back - (back @ along) * along)
    at = w - along * .42
    F = np.stack([np.cross(back, along), back, along], 1)
    skin = (him.v[g._SKIN[(g.ARM[side] > .5)[g._SKIN]]] - at) @ F
    skin = skin[(np.abs(skin[:, 2]) < .16) & (np.linalg.norm(skin, axis=1) < .7)]
    middle = (skin.max(0) + skin.min(0)) / 2 * (1, 1, 0)
    a = np.linspace(0, 2 * np.pi, 80)
    d = np.c_[np.sin(a), np.cos(a)]
    far = ((skin - middle)[:, :2] @ d.T).max(0)
    out = far[:, None] * d + np.gradient(far, a)[:, None] * np.c_[np.cos(a), -np.sin(a)]          # the strap lies on what is widest each way
    strap = at + (np.c_[out + d * .03, 0 * a] + middle) @ F.T
    dial = at + F @ (middle + (0, far[0] + .04, 0))
    return [furniture.band(strap, along, .1, .03, '#5a2f24', shine=.3), props.lathe([(.01, .05), (.17, .05), (.2, .02), (.2, -.05), (.01, -.05)], (dial, F), '#e6c880', METAL, shine=.7),
            props.lathe([(.01, .06), (.158, .058), (.162, .05)], (dial, F), '#fff8e4', PLAIN),
            *[props.tube([dial + F @ np.array([0, .07, 0]), dial + F @ np.array([x, .07, z])], .01, '#2a2430', PLAIN, sides=6) for x, z in ((.086, .102), (-.056, .067))]]    # twenty to eleven, for whoever stands before him


def shades_eyes(human, side):
    """A flat hand before the brow and above it, against a light: its outer edge is lower, so that it's seen from its back, and no finger lies on a face."""
    m, F = 1 if side == 'L' else -1, human.R['head']
    g.arm(human, side, human.v[g.vertex('forehead')] + F @ np.array([1.35 * m, .15, .8]), F @ unit((-.85 * m, .05, .5)), F @ unit((0, 1, .55)), (1, -.6, .1))
    return g.relaxed(human, side, .2, -.7, thumb=(-10, 8, 8), vary=2.5)


@scene('ferry/white')
def white(s):
    """The whole sea is white. She has a hand over her eyes. He looks at his watch."""
    him = s.person('elias_rolled', (1.3, 0, 0), -16, 'neutral')
    her = s.heroine((-2.2, 0, -.5), 26, 'surprised', mouth=.5)
    her.hangs = 0.
    her.wind = him.wind = np.array([.7, .2, -.3])
    g.stand(him, 'L', 1.8, .5, 4)
    him.spine(bow=8, lean=3)
    g.stand(her, 'R', 1.6, .4, 5)
    her.spine(bow=-9, lean=13)
    R = him.R['root']
    rests(him, 'R')
    g.arm(him, 'L', him.at['spine01'] + R @ (.3, 1.2, 4.), R @ (-1, .2, .15), R @ (.1, .8, .5), (1, -.6, -.1))
    g.relaxed(him, 'L', 3.2, 0)
    s.add(*wrist_watch(him, 'L'))
    tucks(her, 'L')
    watch = him.at['wrist.L']
    g.look(him, 2, 23, -5)
    him.looks_up, him.gaze, him.minds = True, (2, -20), watch
    g.look(her, 14, -9, 8)
    her.gaze, her.looks_up = (4, 8), True
    shades_eyes(her, 'R')
    near(s, 146, 490, him, her, x=810, rise=3)
    lit(s, (-.1, .25, .8), (1.7, 1.5, 1.12), (.5, .6, -.6), (3., 2.6, 1.8), air=(.52, .48, .6), seen=True)


def writes(human, side, tip, fingers, back, wish=(.35, -1, -.2)):
    """A hand with a pencil that has its `tip` on paper: between thumb and two fingers, and on the knuckle of the first. Gives the way up along it."""
    f, b = unit(fingers), unit(back)
    way = unit(b * .8 - f * .5)
    wrist = tip - f * 1.3 + b * .5
    for _ in range(6):
        g.arm(human, side, wrist, f, b, wish)
        human.fingers(side, each=[(38, 34, 12), (50, 42, 20), (62, 56, 30), (68, 62, 34)], thumb=(0, 34, 10), spread=g._splay(0)).bend()
        at = (g.tip(human, side, 1) + g.tip(human, side, 2)) / 2
        wrist = wrist + tip + way * .42 - at
        knuckle = human.at['finger2-1.' + side]
        way = unit(knuckle + unit(knuckle - human.at['finger5-1.' + side]) * .24 + b * .12 - at)
    return way


def lists(purser, high=-1.4):
    """He has his list on one arm, and the pencil in the other hand; `high`: where, from his waist."""
    R = purser.R['root']
    at = purser.at['spine01'] + R @ np.array([.2, high, 3.1])
    F = R @ turn((1, 0, 0), 80) @ np.diag([-1., 1, -1])                    # its written side is for him
    size = (1.5, 2., .08)
    holding.holds(purser, 'L', at, F, size, wish=(.5, -1, -.2))
    tip = at + F @ np.array([.1, .15, .06])
    way = writes(purser, 'R', tip, F @ unit((-.82, .5, -.22)), F @ unit((.35, .5, .75)), (.75, -.8, -.05))
    return props.sheet(at, F, size[:2]) + props.pencil(tip, tip + way * 1.75)


@scene('ferry/list')
def list_(s):
    """He needs a name, in case. She holds her collar shut against the wind, and has a look at what he writes."""
    her = s.heroine((-2.9, 0, -.4), 42)
    purser = s.person('purser', (2.1, 0, -1.2), -34)
    g.stand(her, 'R', 1.6, .6, 6)
    her.spine(bow=12, lean=12)
    g.stand(purser, 'L', 1.8, .5, 3)
    purser.spine(bow=4, lean=5)
    s.add(*lists(purser))
    stances.act(her, 'R', 'collar')
    out_of_sight(her, 'L')
    regards(her, purser.at['spine01'] + purser.R['root'] @ np.array([.2, -1.2, 3.1]), -20, nod=-34)          # what does he write there?
    regards(purser, her, 18, 3)
    near(s, 138, 480, x=795, rise=12)
    lit(s, (-.05, .45, .9), (1.5, 1.12, .76), (.8, .4, -.5), (.7, .6, 1.3), air=(.42, .37, .58), seen=True)


def rail(y, z, color='#f0e6d8'):
    """The ship's, with a wooden top."""
    return [props.tube([(-9, y - 1.5 * k, z), (9, y - 1.5 * k, z)], .14, color, WET, shine=.3) for k in (1, 2, 3, 4)] + [props.box((0, y, z), UP, (18, .3, 1.1), '#a8623c', WET, soft=.1, shine=.4),
            *[props.tube([(x, y, z), (x, y - 9, z)], .2, color, WET, shine=.3) for x in (-7, 0, 7)]]


@scene('ferry/stern')
def stern(s):
    """He has found her on his list, between the piano and the sheep, and goes over her name again. Larger."""
    purser = s.person('purser', (0, 0, 0), -24, 'happy')
    purser.wind = np.array([.5, .1, -.7])
    g.stand(purser, 'L', 1.8, .5, 5)
    purser.spine(bow=7, lean=-5)
    s.add(*lists(purser, high=-1.3))
    regards(purser, purser.at['spine01'] + purser.R['root'] @ np.array([.2, -1.3, 3.1]), 8, -6, -40)
    purser.looks_up = True
    near(s, 172, 450, x=815, rise=9)
    s.add(*rail(1.6, -3.2))
    lit(s, (-.35, .6, .6), (1.4, 1.16, .84), (.8, .4, -.5), (1.6, 1., .5), air=(.42, .4, .64), seen=True)


@scene('ferry/alps')
def alps(s):
    """With the harbour behind them he leans back on the rail, an arm behind her, and is offering to help her lie to her mother."""
    her = s.heroine((-1.9, 0, -.3), 14, 'happy')
    him = s.person('elias_rolled', (2.75, 0, -.8), -18, 'happy')
    top, z = 1.3, -1.9
    her.hangs = 0.
    g.stand(her, 'R', 1.6, .9, 8)
    her.spine(bow=-3, lean=10, twist=6)
    g.stand(him, 'L', 1.9, 1.6, 6)
    him.spine(bow=-2, lean=-6)
    s.add(*rail(top, z))
    lies(him, 'R', (-.9, top + .17, z + .3), (-.9, 0, .3), wish=(.6, -.4, -1), firm=True)
    rests(him, 'L')
    stances.act(her, 'R', 'lapel')
    tucks(her, 'L')
    regard_each_other(her, him, (-42, 40), (8, -8))
    near(s, 114, 495, x=770, rise=5)
    lit(s, (.1, .55, .8), (1.12, 1., .98), (.6, .4, -.7), (1.6, 1.1, .7), air=(.38, .36, .6), seen=True)


@scene('ferry/snow')
def snow(s):
    """There's snow on the cape, some years: she could stand in front of it. They lean on the rail, side by side, and he has a smile for her."""
    her = s.heroine((-2.1, 0, -1.7), 20, 'shy')
    him = s.person('elias_rolled', (2., 0, -2.1), -22, 'happy')
    top = 2.7
    her.hangs = 0.
    her.wind = him.wind = np.array([.5, .1, -.7])
    her.spine(bow=15)
    him.spine(bow=19)
    s.add(*rail(top, .3))
    forearm(her, 'L', (-.2, top + .55, -.1), (-1.9, top + .5, .1))
    forearm(her, 'R', (-3.6, top + .55, .3), (-1.8, top + .6, .8), 1.)
    forearm(him, 'R', (.3, top + .55, -.1), (2.1, top + .5, .3), 1.)
    forearm(him, 'L', (4., top + .55, .1), (2.1, top + .65, .9), 1.)
    regard_each_other(her, him, (-26, 26), (8, -8))
    near(s, 138, 490, x=800, rise=8)
    lit(s, (-.35, .6, .6), (1.3, 1.12, .86), (.8, .4, -.5), (1.6, 1., .5), air=(.42, .4, .64), seen=True)


# ---- on the quay

def on_quay(s, **more):
    lit(s, (.6, .6, .5), (1.5, 1.12, .74), (-.8, .4, -.5), (.7, .6, 1.3), air=(.42, .38, .6), seen=True, **more)


def akimbo(human, side, off=0.):
    """A fist on a hip, and its elbow far out; so much further `off` if she wears something thick."""
    R, m = human.R['root'], 1 if side == 'L' else -1
    g.arm(human, side, human.v[g.vertex('waist.' + side)] + R @ np.array([(.5 + off) * m, .25, .05 + off * .6]), R @ unit((-.55 * m, -.6, .55)), R @ unit((.55 * m, .25, .8)), (1, -.3, -.3))
    return human.fingers(side, each=[(52 + 4 * k, 84 + 3 * k, 48) for k in range(4)], thumb=(30, 34, 38, 18), spread=g._splay(0)).bend()


@scene('crowd/pedal')
def pedal(s):
    """Red. One pedal. Mira has a finger on her chest, and she shrinks back."""
    mira = s.person('mira', (3., 0, -.9), -50, 'angry')
    her = s.heroine((-2.2, 0, .2), 40, 'surprised')
    g.stand(mira, 'L', 2., .8, 5)
    mira.spine(bow=12, lean=-4)
    g.stand(her, 'R', 1.6, .6, 5)
    her.spine(bow=-14, lean=-6)
    her.hangs = 0.
    akimbo(mira, 'L')
    points(mira, 'R', her.v[g.vertex((.25, 5.))] + (.5, .4, .3), (-1, .55, -.05), (.3, .7, .6), (.6, -1, .1))
    R = her.R['root']
    for side, m in (('R', -1), ('L', 1)):
        g.arm(her, side, her.at['upperarm01.' + side] + R @ np.array([1.1 * m, -1., 1.5]), R @ np.array([.3 * m, .95, -.1]), R @ np.array([.15 * m, -.1, -1]), (.8, -1, -.2))
        g.relaxed(her, side, .7, 4, thumb=(0, 4, 6))
    rests(her, 'L')
    regard_each_other(her, mira, (-16, 42), (-5, 6), (0, 0))
    near(s, 122, 500, x=795, rise=3)
    on_quay(s)


@scene('crowd/cold')
def cold(s):
    """Mostly the cold. Her hand shakes, until her friend has it in her own, and the other one on her arm."""
    mira = s.person('mira', (2.6, 0, -.3), -34, 'sad')
    her = s.heroine((-2.55, 0, 0), 36, 'sad')
    g.stand(mira, 'L', 1.5, .5, 6)
    mira.spine(bow=10, lean=-5)
    g.stand(her, 'R', 1.6, .5, 6)
    her.spine(bow=8, lean=5)
    her.hangs = 0.
    for side in 'LR': mira.shoulder(side, up=12)
    regard_each_other(her, mira, (-30, 30), (8, -10), (0, 6))
    near(s, 134, 500, x=800, rise=4)
    opens(s)
    joined(her, 'R', mira, 'L', (0, mira.at['spine02'][1] + .3, 2.9), (.9, .3, 0), (-.9, .3, 0), (-.15, .2, 1), wish=(.7, -1, 0), its_wish=(.7, -1, 0))
    her.fingers('R', each=[(34, 42, 24), (38, 46, 26), (42, 50, 28), (44, 52, 30)], thumb=(34, 24, 16, 4), spread=g._splay(0)).bend()
    rests(mira, 'R')
    takes_arm(her, 'L', mira, 'R', .4, (-.2, .2, 1), 'upperarm01', wish=(.5, -1, -.1))
    on_quay(s)


@scene('crowd/offer')
def offer(s):
    """He bows over her hand under his umbrella: he was so very fond of her grandmother. She leans away from it, and Mira has folded her arms."""
    her = s.heroine((-2.5, 0, -.2), 34)
    mira = s.person('mira', (.45, 0, -3.1), 14, 'angry')
    corvin = s.person('corvin', (2.9, 0, .6), -48, 'happy')
    her.hangs = 0.
    g.stand(corvin, 'L', 1.8, .8, 4)
    corvin.spine(bow=19, lean=-2)
    hand = corvin.at['upperarm01.L'] + np.array([-.75, -1.7, 2.3])                               # on his far side
    up = unit((-.12, 1, -.05))
    g.grip(corvin, 'L', g.Rod(hand + up, hand - up, .13), hand, (.7, 0, .7), wish=(.5, -1, -.3))
    s.add(props.tube([hand - up * 1.1, hand + up * 12], .11, '#5a4a58', METAL, shine=.5), props.tube([hand + (.35 * np.cos(a) - .25, -1.1 - .35 * np.sin(a), 0) for a in np.linspace(0, np.pi, 20)], .14, '#8a5432', WET, shine=.4))
    g.stand(her, 'R', 1.6, .5, 5)
    her.spine(bow=-7, lean=-8)
    mira.spine(bow=6, lean=-9)
    stances.act(mira, 'R', 'folded')
    stances.act(her, 'R', 'collar')                                                               # she is frozen
    regard_each_other(her, corvin, (-26, 24), (-4, 8))
    regards(mira, corvin, -18, -4)
    near(s, 120, 620, her, corvin, x=785, rise=3)
    opens(s)
    joined(corvin, 'R', her, 'L', (.2, her.at['spine01'][1] - .2, 2.5), (-1, .1, .2), (1, -.15, .1), (0, -1, .25))
    on_quay(s)


def rows(s, his, hers, legs=(96, 32)):
    """He has both oars, and she sits opposite him. Gives them, and where things are in the boat. `legs`: how far thighs are lifted and knees bend, in degrees."""
    F = furniture.ahead(-112)
    boat, place = rowboat((0, 0, 0), F, long=30)
    s.add(*boat)
    him = s.person('elias', place(.3, 0), 68, his)
    her = s.heroine(place(-9.6, 0), -112, hers)
    for who, a in ((him, .3), (her, -9.6)):
        for side, m in (('L', -1), ('R', 1)): who.rotate('upperleg01.' + side, (0, 0, 1), 6 * m)
        sits(who, 2.6, *legs)                                                                 # the keel is near: legs lie in the boat
        who.move = who.move + place(a, 1.95) - (who.at['root'] - (0, .95, 0))
        who.bend()
    him.spine(bow=18)
    her.spine(bow=12)
    for side, z in (('R', -1), ('L', 1)):                                                     # he sits with his back to where they go
        hand = place(-4.1, 5.3, z * 1.5)
        way = unit(place(-2.7, 4.3, z * 4.1) - hand)
        g.grip(him, side, g.Rod(hand - way, hand + way, .14), hand, (0, 1, 0), wish=(.8, -1, -.3))
        s.add(props.tube([hand - way * k for k in (.77, .75, .68, -.75, -1.4, -14)], [.01, .09, .13, .13, .2, .2], '#d8a066', WET, shine=.3))
    rests(her, 'R')
    rim = place(-7.3, 3.78, -3.25)
    g.grip(her, 'L', g.Rod(rim + F[:, 0], rim - F[:, 0], .3), rim, (0, .8, .6), wish=(.8, -1, -.3))
    return him, her, place


@scene('cliff/oars')
def oars(s):
    """Four times. Three were practice."""
    him, her, place = rows(s, 'neutral', 'neutral', (87, 96))                                # both have their knees between them
    regards(him, her, -16, 4)
    regards(her, him, 24, -3)
    near(s, 110, 590, rise=5)
    lit(s, (-.3, .8, .4), (.75, .8, 1.25), (.6, .5, -.6), (1.2, 1., 1.1), air=(.3, .3, .56), lamps=[(place(-3.5, 6.8, 1.8), (2.2, 1.35, .65), 3.2)], seen=True)


@scene('cliff/mate')
def mate(s):
    """His father was mate on the Constance. He has stopped rowing; we see him over her shoulder."""
    him, her, place = rows(s, 'sad', 'sad')
    regards(him, her, -10, 8)
    regards(her, him, 10, 4)
    s.is_from_behind = True
    near(s, 158, 500, him, x=635, turn=34, rise=4)
    lit(s, (-.3, .8, .4), (.75, .8, 1.25), (.6, .5, -.6), (1.2, 1., 1.1), air=(.32, .32, .56), lamps=[(place(-3.5, 6.8, 1.8), (2.2, 1.35, .65), 3.2)], seen=True)


# ---- on the tower's step

def peels(tilda, fruit, skin, flesh, high=.05, size=1., parts=0):
    """She has a fruit of a `size` in one hand, and goes round it with a knife in the other, so `high` above its middle. Gives what she holds, with the peel. `parts`: how many one can take it apart into."""
    R = tilda.R['spine01']
    at = tilda.at['spine01'] + R @ np.array([.35, -.6, 2.9])
    held = fruit(at)
    round_thing(tilda, 'L', at, .42 * size, R @ (-.55, .3, .75), R @ (.6, -.65, .5), (.6, -1, -.1))
    g.settle(tilda, 'L', g.Ball(at, .42 * size), (60, 60, 35), spread=1, thumb=None)
    x, y, z = (held[0].v - at)[np.argsort(held[0].v[:, 1])].T
    wide = lambda up: np.interp(up, y, np.hypot(x, z))
    way = R @ unit((-.35, 0, 1))                                               # she cuts where we see it
    a0 = np.arctan2(way[0], way[2])
    cut = at + way * wide(high) + (0, high, 0)
    d = unit(R @ (.95, .1, -.25))
    d = unit(d - (d @ way) * way * .8)
    fist = cut - d * 1.3
    g.grip(tilda, 'R', g.Rod(fist + d, fist - d, .1), fist, R @ (-.3, .75, .6), (.6, -1, -.1))
    F = np.stack([d, np.cross(way, d), way], 1)
    knife = props.box(cut - d * .3, F, (1.2, .22, .035), '#e6e8f4', WET, soft=.01, shine=.8)
    q = (knife.v - cut) @ F
    knife.v = knife.v - np.outer((q[:, 1] + .11) * np.clip((q[:, 0] + .1) / .4, 0, 1) ** 2, F[:, 1])          # it has a point
    k = np.linspace(0, 1, 90)
    up = np.linspace(high - .11, y[-1] * .96, 40)
    bare = props.lathe(np.c_[wide(up) + .012, up], (at, UP), flesh, WET, 96, shine=.15, gloss=16)
    if parts:                                                                  # with white threads between them
        q = bare.v - at
        thread = np.clip(1 - np.abs(np.sin(np.arctan2(q[:, 0], q[:, 2]) * parts / 2)) * np.hypot(q[:, 0], q[:, 2]) / .055, 0, 1)[:, None]
        bare.v, bare._n, bare.color = bare.v - q * thread * .05, None, p.linear(flesh) * (1 - thread) + p.linear('#fff0cc') * thread
    a, far = a0 - 11 * k, .3 + .1 * np.sin(k * 3)
    peel = cut + (0, -.12, 0) - way * far[0] + np.c_[np.sin(a) * far, -1.7 * k, np.cos(a) * far]
    return held + [knife, props.tube([fist - d * .5, fist + d * .45], .095, '#6a3a26', WET, shine=.3), bare, furniture.band(peel, (0, 1, 0), .12, .025, skin, sheen=0, shine=.2)]


def poker(hand, way, up=.6, down=6.4):
    """The cottage's, which she has taken along: it goes through a hand, `way` to its point."""
    hand, way = np.array(hand, float), unit(way)
    side = unit(np.cross(way, (0, .3, 1)))
    a, end = np.linspace(0, 2 * np.pi, 40)[:, None], hand + way * down
    iron = dict(kind=METAL, shine=.5, gloss=24)
    return [props.tube([hand - way * up, hand, hand + way * down * .5, end], [.1, .11, .09, .07], '#4a4652', **iron), props.tube([end - way * .9, end - way * .6 + side * .35, end - way * .3 + side * .62], [.08, .07, .03], '#4a4652', **iron),
            props.tube(hand - way * (up + .26) + .27 * (np.cos(a) * way + np.sin(a) * side), .065, '#c08a3e', METAL, shine=.7)]


@scene('lighthouse/orange')
def orange(s):
    """You're late. She has come with the poker in both hands, and finds an old woman who peels an orange."""
    tilda = s.person('tilda', (2., 0, .4), -16, 'neutral')
    her = s.heroine((-2.2, 0, -1.1), 36, 'neutral')
    ground = g.floor(her)
    sits(tilda, 4.3)
    tilda.hangs = 1
    tilda.spine(bow=16, lean=4)
    g.stand(her, 'R', 1.7, .5, 7)
    her.spine(bow=4, lean=9)
    s.add(*peels(tilda, lambda at: props.orange(at, .5, '#e8741a'), '#ee8226', '#ff9a2c', .12, 1.2, 10))
    S = her.R['spine01']
    low = her.at['spine01'] + S @ np.array([-.1, -1.5, 2.1])
    way = unit(her.at['upperarm01.R'] + S @ np.array([-.2, .75, .5]) - low)                          # it lies on her shoulder
    for side, k in (('L', 0), ('R', .85)): g.grip(her, side, g.Rod(low + way * 2, low - way, .12), low + way * k, S @ np.array([.5 if side == 'L' else -.6, -.2, .8]), wish=(.8, -1, -.1))
    s.add(*poker(low, way, .5, 7.))
    regard_each_other(her, tilda, (-14, 34), (6, -7), (-4, 6))
    tilda.looks_up = her.looks_up = True
    s.add(props.box((0, ground + 2.1, .9), UP, (22, 4.2, 2.2), '#8f8ea4', soft=.2, grain=14))
    near(s, 138, 530, x=815, rise=5)
    lit(s, (.3, .75, .6), (1.25, 1.1, 1.05), (-.8, .4, -.5), (.9, .9, 1.3), air=(.36, .36, .6), seen=True)


def half_orange(at, F, size=.46):
    """Cut through, with its flesh up."""
    a = np.linspace(0, np.pi / 2, 14)
    flat = np.linspace(.001, .9, 30)
    cut = props.lathe(np.c_[flat * size, flat * 0 + .01], (at, F), '#ffb84a', WET, 90, shine=.5, gloss=30)
    q = (cut.v - at) @ F
    round_, far = np.arctan2(q[:, 0], q[:, 2]), np.hypot(q[:, 0], q[:, 2]) / size
    skin = (np.abs(np.sin(round_ * 4.5)) < .16 / np.maximum(far, .1) * .5) | (far > .84) | (far < .1)
    cut.color = np.where(skin[:, None], p.linear('#ffe6b4'), p.linear('#f8a032'))
    return [props.lathe(np.c_[np.cos(a) * size, -np.sin(a) * size * .95], (at, F), '#ee8b2b', WET, shine=.25, gloss=18, grain=25), cut]


@scene('lighthouse/half')
def half(s):
    """She has shifted along to make room, and holds out half an orange. The other one leans on her poker."""
    tilda = s.person('tilda', (2.7, 0, .3), -30, 'neutral')
    her = s.heroine((-2.25, 0, -1.5), 44, 'shy')
    ground = g.floor(her)
    sits(tilda, 4.3)
    tilda.hangs = 1
    tilda.spine(bow=10, lean=-9)
    g.stand(her, 'R', 1.7, .6, 6)
    her.spine(bow=24, lean=5)
    top = her.at['upperarm01.R'] + her.R['root'] @ np.array([-.15, -2.8, 2.])
    foot = np.array([top[0] - .1, ground, top[2] + .7])
    way = unit(foot - top)
    g.grip(her, 'R', g.Rod(top - way, top + way, .12), top, (-.3, .4, 1), wish=(.2, -1, -.2))
    s.add(*poker(top, way, .5, np.linalg.norm(foot - top)))
    out_of_sight(her, 'L')
    palm = tilda.at['upperarm01.R'] + np.array([-2.5, -.9, 1.9])
    g.arm(tilda, 'R', palm - (-1.05, .2, .1), (-1, .12, .1), (.1, -1, -.15), (.5, -1, -.1))
    g.relaxed(tilda, 'R', .5, 0, thumb=(0, 4, 6, 26))
    s.add(*half_orange(palm + (-.05, .74, .05), turn((0, 0, 1), 6) @ turn((1, 0, 0), 34)))
    other = lap(tilda, 'L', .6, .62)
    lies(tilda, 'L', other, tilda.R['root'] @ np.array([-.5, -.1, 1]))
    regard_each_other(her, tilda, (-14, 18), (6, -7), (-4, 4))
    tilda.looks_up = her.looks_up = True
    s.add(props.box((0, ground + 2.1, .5), UP, (22, 4.2, 2.8), '#8f8ea4', soft=.2, grain=14))
    near(s, 121, 575, x=826, rise=5)
    lit(s, (.3, .75, .6), (1.25, 1.1, 1.05), (-.8, .4, -.5), (.9, .9, 1.3), air=(.36, .36, .6), seen=True)


def both_sit(tilda, her):
    """The two beside each other on one step. Tells where the ground is."""
    ground = g.floor(her)
    tilda.move = tilda.move + (0, ground - g.floor(tilda), 0)
    for who in (tilda, her): sits(who, 4.8)
    tilda.hangs, her.hangs = 1, 0.
    return ground


@scene('lighthouse/sat')
def sat(s):
    """She has sat down, and got her half. Most people can't just sit."""
    tilda = s.person('tilda', (2.5, 0, -.4), -24, 'neutral')
    her = s.heroine((-2.8, 0, -.4), 26, 'shy')
    ground = both_sit(tilda, her)
    tilda.spine(bow=12, lean=-6)
    her.spine(bow=20, lean=4)
    for who, side, forth, high in ((her, 'R', 2.5, -.2), (tilda, 'L', 2.6, -.9)):
        m, R = 1 if side == 'L' else -1, who.R['root']
        palm = who.at['spine01'] + R @ np.array([.05 * m, high, forth + .15])
        s.add(*half_orange(palm + (0, .12, 0), turn((0, 0, 1), -8 * m) @ turn((1, 0, 0), 34)))
        round_thing(who, side, palm - (0, .05, 0), .44, R @ np.array([-.8 * m, .15, .4]), (.1 * m, -.7, .6), (.3, -1, -.3))
    lies(her, 'L', lap(her, 'L', .6, .13), her.R['root'] @ np.array([-.4, -.1, 1]))
    lies(tilda, 'R', lap(tilda, 'R', .6, .2), tilda.R['root'] @ np.array([.4, -.1, 1]))
    regard_each_other(her, tilda, (-20, 22), (7, -8))
    s.add(props.box((0, ground + 2.35, -1.6), UP, (22, 4.7, 5), '#8f8ea4', soft=.2, grain=14))
    near(s, 136, 510, x=805, rise=4)
    lit(s, (.3, .75, .6), (1.25, 1.1, 1.05), (-.8, .4, -.5), (.9, .9, 1.3), air=(.36, .36, .6), seen=True)


# ---- the second day

def in_cafe(s, **more):
    lit(s, (-.5, .75, .5), (1.55, 1.2, .85), (.8, .4, -.5), (1.2, .95, .8), air=(.52, .45, .48), seen=True, **more)


def at_breakfast(s, hers, miras, jonahs):
    """She and Jonah lean over a table, and Mira stands behind it. Gives them, and how high it is."""
    top = .9
    her = s.heroine((-3.2, 0, -1.9), 40, hers)
    jonah = s.person('jonah', (3.3, 0, -1.9), -40, jonahs)
    mira = s.person('mira', (.1, 0, -4.2), -8, miras)
    for who in (her, jonah): sits(who, 4.2)
    her.hangs = 0.
    s.add(furniture.tabletop(top, (-10, 10), (-.4, 4.1), '#b8743c'), props.box((0, top - 5.2, 3.5), UP, (20, 9.4, .2), '#1c3c36'), *[props.box((x, top - 5.2, 3.7), UP, (1.56, 9.4, .3), '#2f6a5a', WET, soft=.06, shine=.2) for x in np.arange(-9.6, 10, 1.6)])
    for x, z, c in ((-.35, -.9, '#8a2440'), (.3, -1.2, '#d8842c')):
        s.add(props.lathe([(.01, 0), (.4, 0), (.42, .1), (.42, .72), (.36, .82), (.01, .82)], ((x, top, z), UP), c, WET, shine=.7, gloss=40), props.lathe([(.01, .98), (.38, .98), (.41, .94), (.41, .8), (.01, .8)], ((x, top, z), UP), '#e8dcc8', WET, shine=.4))
    return her, mira, jonah, top


@scene('cafe/sign')
def sign(s):
    """It isn't a fish. He taps it on the table: two long, one short. Mira leans in between them."""
    her, mira, jonah, top = at_breakfast(s, 'neutral', 'neutral', 'shy')
    her.spine(bow=14, lean=-4)
    jonah.spine(bow=14, lean=5)
    mira.spine(bow=40, lean=-4)
    mug = np.array([-1.5, top + .5, 1.])
    s.add(*holding.mug(mug, turn((0, 1, 0), 120), '#3f7f8c'))
    round_thing(her, 'R', mug, .48, (.75, .1, .6), (-.6, .1, .75), (.7, -1, -.2))
    round_thing(her, 'L', mug, .48, (-.5, .1, .8), (.8, .1, .5), (.7, -1, -.2))
    forearm(jonah, 'L', (4., top + 1.2, .2), (1.95, top + .62, 1.2))
    jonah.fingers('L', each=[(14, 8, 4), (48, 60, 30), (56, 64, 32), (60, 66, 34)], thumb=(22, 26, 26, 10), spread=g._splay(0)).bend()
    out_of_sight(jonah, 'R')
    for side, m in (('R', -1), ('L', 1)): lies(mira, side, (.1 + 1.25 * m, top + .04, -1.7), (-.3 * m, 0, 1), curl=.9, firm=True)
    regards(her, jonah, -21, 3)
    regards(jonah, her, 30, -4)
    regards(mira, jonah, -14, 5)
    near(s, 115, 540, x=822, rise=9)
    in_cafe(s)


@scene('cafe/tape')
def tape(s):
    """There has always been a tape. He has folded his newspaper. Mira stands behind the table, her arms crossed."""
    her, mira, jonah, top = at_breakfast(s, 'neutral', 'sad', 'sad')
    her.spine(bow=12, lean=2)
    jonah.spine(bow=17, lean=3)
    mira.spine(bow=10, lean=4)
    for k, m in (('L', 1), ('R', -1)): mira.rotate('clavicle.' + k, (0, 0, 1), 8 * m)
    mira.bend()
    stances.folded(mira, 'L')
    forearm(her, 'L', (-1.6, top + .42, -.5), (-.5, top + .42, .6), .75)
    forearm(her, 'R', (-3.7, top + .42, .2), (-2., top + .45, 1.4), .9)
    F = turn((0, 1, 0), 10)
    paper = np.array([2., top + .12, 1.])
    s.add(*[props.box(paper + (0, k * .06, 0), F @ turn((0, 1, 0), 2 * k), (2.3, .055, 1.7), ('#cfc6b4', '#e2dac8', '#efe8d8')[k], soft=.02) for k in range(3)],
          *[props.box(paper + F @ np.array([x, .155, z]), F, (.85, .012, .05), '#8a8494', soft=.004) for x in (-.5, .5) for z in np.linspace(-.6, .6, 8)])
    forearm(jonah, 'L', (4., top + .42, .2), (2.75, top + .6, 1.), .8)
    out_of_sight(jonah, 'R')
    regards(her, jonah, -42, 3)
    regards(jonah, her, 18, -6)
    regards(mira, jonah, -18, 6, -14)
    near(s, 120, 560, x=815, rise=9)
    in_cafe(s)


def at_counter(s, cloth):
    """The counter runs towards us between people, with a plate of rolls, and with a cloth that lies at a place."""
    from scenes.kindling import rag                                                          # which takes its people from here
    top = cloth[1]
    s.add(props.box((0, top - .25, -1), UP, (3.4, .5, 16), '#a86a44', WET, soft=.12, shine=.3, boards=1.13), props.box((0, top - 5, -1), UP, (2.8, 9.2, 15.4), '#2f6a5a', WET, soft=.1, shine=.2))
    s.add(*rag(cloth, np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1), soot=0))
    s.add(props.lathe([(.001, .06), (.9, .06), (1.15, .16), (1.2, .14), (.9, 0), (.001, 0)], ((0, top, -1.9), UP), '#e8e2ee', WET, 96, shine=.6), *[m for x, z, y in ((-.45, -1.7, .4), (.45, -1.75, .4), (0, -2.4, .4), (0, -1.95, 1.)) for m in holding.bun(np.array([x, top + y, z]), turn((0, 1, 0), 60 * x), '#e2a45c', '#ffeec8')])


def by_lamp_over_rolls(s, top): in_cafe(s, lamps=[((0, top + 3.2, -.5), (1.7, 1.3, .85), 2.8)])


@scene('cafe/counter')
def counter(s):
    """The counter has been clean for some time."""
    top = 2.2
    her = s.heroine((-3., 0, -.4), 66)
    mira = s.person('mira', (2.9, 0, -.6), -64)
    her.spine(bow=14)
    mira.spine(bow=23, lean=-3)
    cloth = np.array([.7, top, 1.5])
    at_counter(s, cloth)
    round_thing(mira, 'L', cloth + (0, .26, 0), .38, (-.8, -.1, .5), (-.05, 1, .1), (1, .1, -.3))
    rests(mira, 'R')
    mug = np.array([-.95, top + .5, 1.3])
    s.add(*holding.mug(mug, turn((0, 1, 0), 150), '#c8963c'))
    round_thing(her, 'R', mug, .48, (.7, .1, .5), (-.3, .1, .9), (.6, -1, -.2))
    rests(her, 'L')
    regards(her, mira, -21, 4)
    regards(mira, her, 18, -5)
    near(s, 140, 500, rise=10)
    by_lamp_over_rolls(s, top)


@scene('cafe/roll')
def roll(s):
    """Please take a roll. She holds one out over the counter, and a hand comes for it."""
    top = 2.2
    her = s.heroine((-3.2, 0, -.5), 60, 'shy')
    mira = s.person('mira', (3., 0, -.6), -56, 'happy')
    her.hangs = 0.
    her.spine(bow=12, lean=3)
    mira.spine(bow=18, lean=-3)
    at_counter(s, np.array([.75, top, 2.2]))
    bread = np.array([-.1, top + 2.1, 2.3])
    s.add(*holding.bun(bread, turn((0, 1, 0), 20), '#e2a45c', '#ffeec8'))
    round_thing(mira, 'R', bread, .42, (-.8, -.05, .5), (.1, -.75, .6), (.6, -1, -.2))
    forearm(mira, 'L', (2.9, top + .45, .6), (1.5, top + .42, 1.6), 1.)
    g.arm(her, 'R', bread + (-1.9, -1., .3), (.95, .3, .1), (-.1, -.8, .6), (.6, -1, -.2))
    g.relaxed(her, 'R', .9, 3, thumb=(0, 4, 6))
    rests(her, 'L')
    regard_each_other(her, mira, (-26, 30), (5, -7))
    near(s, 142, 500, x=800, rise=9)
    by_lamp_over_rolls(s, top)


@scene('cafe/dad')
def dad(s):
    """The cloth stops, since there's a hand on hers."""
    top = 2.2
    her = s.heroine((-3., 0, -.3), 44, 'neutral')
    mira = s.person('mira', (3.1, 0, -.6), -50, 'sad')
    her.hangs = 0.
    g.stand(her, 'R', 1.6, .5, 5)
    her.spine(bow=18, lean=8)
    mira.spine(bow=19, lean=-3)
    at_counter(s, np.array([.45, top, 1.9]))
    forearm(mira, 'L', (2.3, top + .45, 1.1), (1.15, top + .38, 2.), 2.2)
    g.touch(her, 'R', mira, 'handback.L', wish=(.7, -1, -.1), press=.6, spread=0)
    forearm(mira, 'R', (1.9, top + .45, -.2), (.6, top + .42, .5), 1.)
    rests(her, 'L')
    regards(her, mira, -26, 6)
    g.look(mira, -16, 18, -8)
    mira.gaze = (-8, -12)
    near(s, 150, 520, x=800, rise=10, turn=-8)
    by_lamp_over_rolls(s, top)


def tea_waits(s, mug, *people):
    """Somebody has made tea. Gives the height of the table that it stands on, before people."""
    top = mug[1] - .5
    s.add(furniture.tabletop(top, (-9, 9), (1.5, 4.5), '#8a4a34', thick=.4), props.box((0, top - 5.4, 2.8), UP, (17, 10, 2.4), '#3a2028', soft=.08), *holding.mug(mug, UP))
    for who in people: who.minds = mug
    return top


def log_lies_open(s, log):
    """The keeper's log on a table, at the page that is missing."""
    size, F = (1.3, 1.7), np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)                            # right, up on the page, and to who reads
    s.add(props.box(log, F, (size[0] * 2 + .16, size[1] + .16, .1), '#2f5a4c', soft=.03, shine=.2))
    for m, number in ((-1, 8), (1, 10)):
        at = log + (m * (size[0] / 2 + .02), .12, 0)
        s.add(props.box(at, F, (*size, .13), '#e6d6b4', soft=.03, grain=20), *holding.leaf(at + (0, .075, 0), F, size, page(number, 4 + m, size), .01))


def by_great_lamp(s):
    lit(s, (-.2, .5, .55), (1.5, 1.15, .75), (.3, .6, -.7), (2.6, 1.8, .95), air=(.46, .36, .46), seen=True)


@scene('lighthouse/hat')
def hat(s):
    """He hoped she'd be asleep. She leans away from him, with her arms folded. He has taken off his hat, and bows as far as manners ask for."""
    her = s.heroine((-2.5, 0, -.3), 30, 'angry')
    corvin = s.person('corvin', (2.5, 0, -.5), -36, 'neutral')
    g.stand(her, 'R', 1.7, .6, 7)
    her.spine(bow=-8, lean=6, twist=-4)
    her.hangs = 0.
    stances.folded(her, 'L')
    g.stand(corvin, 'L', 1.8, .8, 5)
    corvin.spine(bow=13, lean=-4)
    R = corvin.R['root']
    brim = corvin.at['spine02'] + R @ np.array([.9, .1, 2.6])                                          # he holds it before himself
    hat = props.hat(brim, R @ unit((0, .5, 1)), R @ np.array([0, -1., .5]))
    s.add(*hat)
    closes(corvin, 'R', g.Solid(*hat[:2]), brim - R @ np.array([1.5, 0, 0]), R @ unit((.75, .1, .5)), R @ np.array([-.5, .4, 1]), (.4, -1, -.2), most=(50, 45, 25))
    rests(corvin, 'L')
    tea_waits(s, np.array([-.5, 2.6, 2.7]), her, corvin)
    regard_each_other(her, corvin, (-21, 18), (-5, 6))
    near(s, 140, 500, x=775, rise=5)
    by_great_lamp(s)


@scene('lighthouse/square')
def square(s):
    """There used to be a book here. He has his hand on the place, which is cleaner than the rest."""
    her = s.heroine((-2.8, 0, -.4), 26, 'angry')
    corvin = s.person('corvin', (3., 0, -.6), -34, 'neutral')
    g.stand(her, 'R', 1.7, .6, 6)
    her.spine(bow=-7, lean=5)
    her.hangs = 0.
    stances.folded(her, 'L')
    corvin.spine(bow=22, lean=-3)
    top = tea_waits(s, np.array([-1.7, 2.6, 2.9]), her, corvin)
    s.add(props.box((.25, top, 2.9), turn((0, 1, 0), 8), (2.1, .03, 1.5), '#c07a58', WET, soft=.01, shine=.35, grain=14))
    s.add(*props.hat(np.array([2.75, top + .1, 3.1]), (0, 1, 0), unit((-.6, 0, 1))))
    lies(corvin, 'R', (.4, top + .06, 2.8), (-.3, 0, .95), wish=(.8, -.8, -.3), curl=.5, firm=True)
    rests(corvin, 'L')
    regard_each_other(her, corvin, (-21, 26), (-5, 6))
    near(s, 140, 500, x=785, rise=13)
    by_great_lamp(s)


@scene('lighthouse/stump')
def stump(s):
    """He has turned back the years in the log, and has found where a page is missing. His finger is on the place."""
    her = s.heroine((-2.7, 0, -.4), 30, 'surprised')
    corvin = s.person('corvin', (2.5, 0, -.6), -34, 'surprised')
    her.spine(bow=12, lean=-3)
    corvin.spine(bow=30, lean=-8)
    top = tea_waits(s, np.array([-3.2, 2.6, 2.9]), her, corvin)
    log = np.array([.5, top + .1, 2.9])
    log_lies_open(s, log)
    points(corvin, 'R', log + (.05, .24, .1), (-.6, -.5, .5), (-.2, .8, .4), (.8, -.8, -.2))
    rests(corvin, 'L')
    lies(her, 'L', (-1.3, top + .04, 2.2), (.5, 0, .9), wish=(.8, -.8, -.3), curl=.6, firm=True)
    rests(her, 'R')
    regards(her, corvin, -21, -4)
    regards(corvin, her, 18, 4)
    near(s, 140, 500, x=785, rise=13)
    by_great_lamp(s)


@scene('lighthouse/double')
def double(s):
    """Name a price, then double it. He has bowed low over the table, with an open hand; for once his face does as it likes."""
    her = s.heroine((-2.2, 0, -.7), 30, 'surprised')
    corvin = s.person('corvin', (2.5, 0, -1.), -34, 'sad')
    her.spine(bow=-6, lean=-8, twist=4)
    corvin.spine(bow=44, lean=-6)
    mug = np.array([-1.9, 2.6, 2.5])
    top = tea_waits(s, mug, her, corvin)
    round_thing(her, 'R', mug, .48, (.75, .1, .6), (-.6, .1, .75), (.6, -1, -.2))
    stances.act(her, 'L', 'lapel')
    g.arm(corvin, 'R', (1.15, top + .95, 1.9), (-.85, .2, .45), (.15, -.9, -.35), (.8, -.8, -.3))
    g.relaxed(corvin, 'R', .55, .6, thumb=(-6, 4, 6))
    rests(corvin, 'L')
    regard_each_other(her, corvin, (-24, 30), (6, -8))
    near(s, 138, 520, x=790, rise=8)
    by_great_lamp(s)


def plane_(at, F, wood='#b9804a'):
    """A carpenter's: `F` has its way, up, and its side."""
    q = lambda x, y, z=0.: at + F @ np.array([x, y, z], float)
    return [props.box(q(0, .32), F, (2.9, .62, .72), wood, WET, soft=.07, shine=.3), props.box(q(.1, .75), F @ turn((0, 0, 1), -35), (.1, 1.1, .5), '#b8bccc', METAL, soft=.02, shine=.7),
            props.tube([q(-1., .6), q(-1.08, 1.1), q(-.9, 1.85)], .17, '#7a4428', WET, shine=.3), props.lathe([(.01, .4), (.2, .36), (.26, .2), (.14, .05), (.16, 0)], (q(1.05, .62), F), '#7a4428', WET, shine=.4)]


def planes(s, where, feeling, thick=.36, learns=False):
    """He planes a board that runs towards us, and leans into the push; she stands `where` she is. Or she `learns` it, and he stands there."""
    top = .3
    her = s.person('elias', where, 28, feeling) if learns else s.heroine(where, 28, feeling)
    him = s.heroine((2.5, 0, -2.3), -30, 'shy') if learns else s.person('elias', (2.5, 0, -2.3), -30, 'neutral' if thick > .1 else 'sad')
    him.spine(bow=32, lean=-3)
    if thick < .1:
        for side, m in (('L', 1), ('R', -1)): him.rotate('clavicle.' + side, (0, 0, 1), 13 * m)
        him.bend()
    way = unit((-.6, 0, 1))
    F = np.stack([way, (0, 1, 0), np.cross(way, (0, 1, 0))], 1)
    q = lambda x, y, z=0.: np.array([.45, top + thick, 1.2]) + F @ np.array([x, y, z], float)
    s.add(props.box(q(5, -.45 - thick), F, (15, .9, 4.4), '#8a5636', WET, soft=.15, shine=.2, boards=1.46), props.box(q(4.4, -thick / 2), F, (13, thick, 1.9), '#f0c488' if thick > .1 else '#ffdca6', WET, soft=.02, shine=.2, boards=1.95))
    s.add(props.box(q(0, .32), F, (3.3, .6, .95), '#b9804a', WET, soft=.08, shine=.3), props.box(q(-.12, .72), F @ turn((0, 0, 1), 32), (.1, .62, .62), '#b8bccc', METAL, soft=.02, shine=.7),
          props.box(q(-.02, .7), F @ turn((0, 0, 1), 32), (.12, .5, .56), '#7a4428', WET, soft=.04, shine=.3),
          props.tube([q(-1.15, .6), q(-1.25, 1.1), q(-1.05, 1.8)], .18, '#7a4428', WET, shine=.3), props.lathe([(.01, .42), (.22, .38), (.29, .2), (.15, .05), (.18, 0)], (q(1.25, .6), F), '#7a4428', WET, shine=.4))
    back, front = q(-1.18, 1.3), q(1.25, .9)
    g.grip(him, 'R', g.Rod(back + (0, .8, 0), back - (0, .8, 0), .18), back, (-.8, .25, -.4), wish=(.8, -.5, -.4))
    round_thing(him, 'L', front, .25, (-.65, -.35, .7), (.15, 1, .1), (1, -.3, .1))
    a = np.linspace(0, 2 * np.pi * 2.2, 160)                                                    # a shaving rises from the plane's mouth, and rolls up
    r = .42 - .021 * a
    s.add(furniture.band(np.array([q(.1 + .42 - np.cos(k) * j, .75 + np.sin(k) * j + .4 * min(k / 2, 1), -.05 * k) for k, j in zip(a, r)]), F[:, 2], .55, .02, '#ffe0ac'))
    rng = np.random.default_rng(5)
    for k in range(8 if thick > .1 else 34):
        x, z, way_ = rng.uniform(-.5, 8), rng.choice((-1, 1)) * rng.uniform(1.2, 2.), rng.uniform(-.5, .5)
        t = np.linspace(0, 9, 60)
        curl = np.array([q(x + .05 * c, .2 - thick + (.2 - .008 * c) * (1 - np.cos(c)), z + (.2 - .008 * c) * np.sin(c)) for c in t])
        s.add(furniture.band(curl, F @ unit((1, 0, way_)), .36, .015, '#f4cc90'))
    g.look(him, -28, 28, 3)
    him.gaze = (0, -8)
    near(s, 132, 430, him, x=960, rise=15)
    lit(s, (-.25, .7, .6), (1.5, 1.25, .95), (.7, .4, -.6), (1.3, 1.2, 1.1), air=(.5, .42, .46), seen=True)
    return her, him


def crouches(her, height=.9, *hands):
    """Kneels; `hands` lie on her knees."""
    kneels(her, height)
    her.spine(bow=14)
    for side in hands:
        lies(her, side, thigh(her, side, .62) + (0, 1.38, 0), her.R['root'] @ np.array([.4 if side == 'R' else -.4, -.1, 1]))


def shavings(stalk, size):
    """Two leaves on a wooden rose's stalk, each a shaving that curls."""
    t, v = np.linspace(0, 1, 40)[:, None], np.linspace(-1, 1, 14)[None]
    wide, out = .2 * size * np.sin(np.pi * t ** .8) ** .8, []
    for k, m in ((8, 1), (11, -1)):
        way, up = unit((m, .35, .5)), unit(stalk[k - 1] - stalk[k])
        across, lift = unit(np.cross(way, up)), np.sin(2.2 * t) * .3 - t * t * .35
        leaf = stalk[k] + (t * way)[:, None] * .85 * size + (lift * size)[..., None] * up + (wide * v)[..., None] * across + (wide * v * v * .45)[..., None] * up
        grain = .8 + .2 * np.abs(v) ** .5 - .12 * np.sin(t * 40 + 9 * np.abs(v)) ** 2
        side = p.Mesh(leaf.reshape(-1, 3), props.grid(40, 14, False), (p.linear('#c8a264') * grain[..., None]).reshape(-1, 3), p.CLOTH, 'props', sheen=0, shine=.05)
        out += [side, p.Mesh(side.v - side.normals * .012, side.f[:, ::-1], side.color * .8, p.CLOTH, 'props', sheen=0, shine=0)]
    return out


def shaving_rose(at, F, size=1., wood='#e0a468'):
    """A single shaving, curled round on itself; `at` is its middle, and `F` has its axes: right, up, to who looks into it."""
    t, v = np.linspace(0, 1, 700)[:, None], np.linspace(0, 1, 22)[None]
    a = -t * 2 * np.pi * 3.8
    petal = np.abs(np.sin(a * 1.27 + .6)) ** .7                                # its edge goes up and down, and lies elsewhere in each turn
    far = .05 + .05 * t + (.03 + .42 * t ** .85) * v ** .75 + (.02 + .16 * t) * v ** 3 * (.4 + .8 * petal)
    high = -.42 + (.42 + (.42 - .3 * t) * (.7 + .3 * petal)) * v ** (1 - .25 * t) - .2 * t * v ** 5 * petal
    grain = (.92 + .08 * np.sin(v * 26 + 3 * np.sin(t * 31))) * (.3 + .7 * v ** .7)
    m = p.Mesh(np.stack([np.cos(a) * far, np.sin(a) * far, high], -1).reshape(-1, 3) * size @ F.T + at, props.grid(700, 22, False), (p.linear(wood) * grain[..., None]).reshape(-1, 3), p.CLOTH, 'props', sheen=0, shine=.05)
    stalk = curve([at - F[:, 2] * k * size - (0, low * size, 0) for k, low in ((.36, 0), (.5, .4), (.5, 1.6), (.42, 4.5))], 20)
    return [props.tube(stalk, .07 * size, '#7d5a34'), *shavings(stalk, size), m, p.Mesh(m.v - m.normals * .014 * size, m.f[:, ::-1], m.color * .8, p.CLOTH, 'props', sheen=0, shine=0)]


def pinned_rose(at, F, size=1., wood='#f2d8a8', seed=0):
    """Each petal is a shaving, curled over; `at` is its middle, and `F` has its axes: right, up, to who looks into it."""
    rng = np.random.default_rng(seed)
    u, v = np.meshgrid(np.linspace(-1, 1, 13), np.linspace(0, 1, 24), indexing='ij')
    s, t = np.clip(v / .62, 0, 1), np.clip((v - .62) / .38, 0, 1) * np.radians(210)
    places, colors, faces = [], [], []
    for k, (count, far, high, wide, curl) in enumerate(((3, .1, .34, .15, .035), (4, .22, .28, .22, .05), (5, .36, .17, .28, .065), (6, .5, .02, .31, .075))):
        first = rng.uniform(0, 7)
        for i in range(count):
            a = first + 2 * np.pi * i / count + rng.normal(0, .08)
            r = .03 + (far - .03) * s ** .6 + curl * (1 - np.cos(t))
            z = -.22 + (high + .22) * s ** 1.5 + curl * np.sin(t) + .05 * rng.normal() * s
            w = u * wide * np.sin(np.pi * (.1 + .62 * v)) ** .7
            r, z = r - .9 * w * w / (far + .15), z + .25 * w * w
            places.append(np.stack([r * np.cos(a) - w * np.sin(a), r * np.sin(a) + w * np.cos(a), z], -1).reshape(-1, 3))
            grain = 1 - .1 * np.sin(u * 9 + rng.uniform(0, 6)) * np.sin(u * 23) - .1 * (t > 2)
            colors.append((p.linear(wood) * (grain * (.35 + .65 * s ** .8) * rng.uniform(.9, 1.05))[..., None]).reshape(-1, 3))
            faces.append(props.grid(13, 24, False) + len(faces) * u.size)
    m = p.Mesh(np.concatenate(places) * size @ F.T + at, np.concatenate(faces), np.concatenate(colors), p.CLOTH, 'props', sheen=0, shine=0)
    if (m.normals @ F[:, 2]).mean() < 0: m.f, m._n = m.f[:, ::-1], None
    stalk = curve([at - F[:, 2] * k * size - (0, low * size, 0) for k, low in ((.1, 0), (.35, .5), (.4, 1.9), (.4, 4.5))], 20)
    return [m, p.Mesh(m.v - m.normals * .015, m.f[:, ::-1], m.color * .75, p.CLOTH, 'props', sheen=0, shine=0), props.tube(stalk, .06 * size, '#8a6844'), *shavings(stalk, size)]


@scene('caperoad/petals')
def petals(s):
    """He sets a rose straight, on his knees. The first one's not good. She has the torch, and bends over him."""
    him = s.person('elias', (3.3, 0, .2), -44, 'sad')
    her = s.heroine((-2.4, 0, -1.2), 34, 'sad')
    kneels(him, 2.6)
    him.spine(bow=26, lean=-2)
    her.hangs = 0.
    g.stand(her, 'R', 1.7, .5, 5)
    her.spine(bow=26, lean=2)
    near(s, 110, 590, x=840, rise=8)
    at, up = spot(s, 745, 1150, 2.), np.array([0, 1, 0])
    s.add(*shaving_rose(at, turn((0, 1, 0), 26) @ turn((1, 0, 0), -56), .95, '#f2d09a'))
    stalk = at - (0, 1.2, .32)
    g.grip(him, 'R', g.Rod(stalk + up, stalk - up, .07), stalk, (-.3, .25, 1), wish=(.7, -1, -.1))
    lies(him, 'L', thigh(him, 'L', .7) + (0, 1.2, 0), him.R['root'] @ (-.4, -.1, 1))
    hand, way = her.at['upperarm01.R'] + np.array([.5, -2.7, 2.4]), unit((.75, -.5, .35))
    g.grip(her, 'R', g.Rod(hand + way, hand - way, .24), hand, (-.4, .7, .6), wish=(1, -.8, -.2))
    s.add(*torch(hand, way))
    out_of_sight(her, 'L')
    regards(her, him, -21, 5)
    g.look(him, -40, 20, -6)
    him.gaze = (-8, -16)
    lit(s, (-.4, .45, .85), (.72, .66, .86), (.7, .4, -.6), (1.3, .8, 1.1), air=(.42, .37, .6), lamps=[(at + (.1, .9, 1.5), (2.8, 1.95, 1.1), 3.4)], seen=True)          # the torch is on what he does


@scene('caperoad/first')
def first(s):
    """He was eleven. She has it in her hand now, and he waits to hear by how much the grain is off."""
    him = s.person('elias', (2.8, 0, -.5), -40, 'shy')
    her = s.heroine((-3.1, 0, -.3), 42, 'shy')
    kneels(him, 1.1)
    him.spine(bow=-5, lean=6)
    kneels(her, 2.2)
    her.spine(bow=20, lean=5)
    her.hangs = 0.
    near(s, 126, 500, x=785, rise=8)
    at, up = her.at['spine01'] + her.R['root'] @ np.array([.5, -.1, 3.]), np.array([0, 1, 0])
    s.add(*shaving_rose(at, turn((0, 1, 0), 14) @ turn((1, 0, 0), -50), .95, '#f2d09a'))
    stalk = at - (0, 1.35, .32)
    g.grip(her, 'R', g.Rod(stalk + up, stalk - up, .07), stalk, (-.25, .1, 1), wish=(.6, -1, -.1))
    out_of_sight(her, 'L')
    for side, k in (('R', .4), ('L', -.4)): lies(him, side, thigh(him, side, .75) + (0, 1.25, 0), him.R['root'] @ np.array([k, -.1, 1]), wish=(.4, -1, -.2))
    regard_each_other(her, him, (-21, 20), (7, -12))
    lit(s, (-.4, .45, .85), (1., .88, .92), (.7, .4, -.6), (1.3, .8, 1.1), air=(.52, .46, .66), seen=True)


def torch(hand, way, thick=.22):
    """It goes through a hand, and shines where it points."""
    way = unit(way)
    end = (hand + way * .4, frame(way, (0, 1, 0))[:, [1, 0, 2]])
    return [props.tube([hand - way * 1.1, hand + way * .7], thick, '#a83a3a', WET, shine=.4), props.lathe([(.01, .9), (.42, .9), (.44, .7), (thick + .02, .3), (thick, 0)], end, '#d8d4e0', METAL, shine=.7),
            props.lathe([(.0005, .93), (.12, .93), (.2, .925), (.38, .92), (.4, .9)], end, np.repeat(p.linear('#ffffff') * np.array([[1.2], [1.2], [1], [.85], [.8]]) * (1, .88, .6), 64, 0), PLAIN)]


@scene('caperoad/walk')
def walk(s):
    """On the road to the cape, with the wind behind them. He has slowed down, and lights the way for her; she holds her collar shut."""
    him = s.person('elias', (2.3, 0, 0), -14, 'happy')
    her = s.heroine((-2.3, 0, -.4), 20, 'neutral')
    strides(him, 'R', 4.6)
    strides(her, 'R', 4.2)
    her.hangs = 0.
    her.wind = him.wind = np.array([.5, .15, .6])
    him.spine(bow=9, lean=3, twist=-10)
    her.spine(bow=17, lean=8, twist=10)
    hand = him.at['upperarm01.L'] + (.35, -4.5, 1.5)
    way = unit((-.5, -.55, .65))
    g.grip(him, 'L', g.Rod(hand + way, hand - way, .24), hand, (.6, .6, .5), wish=(.8, -.6, -.8))
    s.add(*torch(hand, way))
    stances.act(him, 'R', 'pocket')
    rests(her, 'L')
    stances.act(her, 'R', 'collar')
    regard_each_other(her, him, (-36, 40), (6, -6))
    near(s, 112, 470, x=790, rise=3)
    lit(s, (-.1, -.15, .95), (1.1, .9, .66), (.7, .4, -.6), (1.3, .8, 1.1), air=(.44, .38, .62), seen=True)


@scene('lighthouse/pear')
def pear(s):
    """She has let him walk past. That tower is a hundred and twelve steps of ear trumpet."""
    tilda = s.person('tilda', (1.75, 0, -.4), -24, 'shy')
    her = s.heroine((-2., 0, -.5), 50, 'angry')
    ground = g.floor(her)
    sits(tilda, 4.8)
    tilda.hangs = 1
    tilda.spine(bow=12)
    her.spine(bow=18, lean=4)
    s.add(*peels(tilda, lambda at: holding.pear(at, UP * 1.3), '#c9bc3c', '#f8e7a8', .3, 1.3))
    rests(her, 'R')
    out_of_sight(her, 'L')
    regards(tilda, her, 20, -6, 12)
    regards(her, tilda, -24, 5)
    s.add(props.box((0, ground + 2.35, -1.6), UP, (22, 4.7, 5), '#8f8ea4', soft=.2, grain=14))
    near(s, 133, 580, x=838, rise=4, turn=-3)
    lit(s, (.3, .6, .75), (1.4, 1.15, .95), (-.8, .4, -.5), (.9, .9, 1.3), air=(.4, .38, .58), seen=True)


@scene('lighthouse/knife')
def knife(s):
    """The knife has stopped half-way round the pear. She has sat down beside her, and has got her grandmother's eyes."""
    tilda = s.person('tilda', (2.5, 0, -.4), -24, 'shy')
    her = s.heroine((-2.95, 0, -.4), 26, 'neutral')
    ground = both_sit(tilda, her)
    tilda.spine(bow=12, lean=-5)
    her.spine(bow=24, lean=2)
    s.add(*peels(tilda, lambda at: holding.pear(at, UP * 1.3), '#c9bc3c', '#f8e7a8', .3, 1.3))
    for side, m in (('L', 1), ('R', -1)): lies(her, side, lap(her, side, .6, .13), her.R['root'] @ np.array([-.4 * m, -.1, 1]))
    regard_each_other(her, tilda, (-20, 22), (7, -8))
    s.add(props.box((0, ground + 2.35, -1.6), UP, (22, 4.7, 5), '#8f8ea4', soft=.2, grain=14))
    near(s, 126, 520, x=790, rise=4)
    lit(s, (.3, .6, .75), (1.4, 1.15, .95), (-.8, .4, -.5), (.9, .9, 1.3), air=(.4, .38, .58), seen=True)


@scene('lighthouse/reads')
def reads(s):
    """You've been dead for six weeks."""
    her = s.heroine((0, 0, 0), 16, 'surprised')
    sits(her, 4.4)
    her.spine(bow=14)
    R = her.R['root']
    at = her.at['spine02'] + R @ np.array([0, .4, 3.3])
    F = R @ turn((1, 0, 0), 40) @ np.diag([-1., 1, -1])
    s.add(*holding.book(at, F, (3.4, 2.3), '#2f5a4c', '#b8913f', open=14))
    for side, m in (('R', 1), ('L', -1)): holding.holds(her, side, at + F[:, 2] * .4 - F[:, 1] * .3, F, (3.05, 2.3, .12), wish=(.7, -1, -.2))
    g.look(her, 4, 13, 6)
    her.gaze = (0, -13)
    s.add(props.lathe([(.01, .1), (1.9, .1), (2., 0), (1.9, -.3), (.01, -.3)], (her.at['root'] * (1, 0, 1) + (0, g.floor(her) + 4.2, 0), UP), '#8a4a34', WET, shine=.3))
    near(s, 160, 480, x=790, rise=-2, turn=-8)
    lit(s, (-.45, .55, .5), (1.7, 1.25, .75), (.5, .6, -.6), (2.2, 1.5, .8), air=(.42, .33, .46), seen=True)


@scene('phone/chisels')
def chisels(s):
    """It was lit the whole time. He has sat down, the receiver in his fist, and she is on her knees beside him, and holds his arm."""
    him = s.person('elias', (2.7, 0, -.6), -20, 'neutral')
    her = s.heroine((-2.45, 0, .1), 52, 'neutral')
    ground = g.floor(her)
    sits(him, 4.2)
    him.spine(bow=26, lean=2)
    kneels(her, 3.)
    her.hangs = 0.
    her.spine(bow=10, lean=6)
    seat = him.at['root'] * (1, 0, 1) + (0, ground + 4.1, 0)
    s.add(props.lathe([(.01, .1), (1.9, .1), (2., 0), (1.9, -.3), (.01, -.3)], (seat, UP), '#8a4a34', WET, shine=.3), *[props.tube([seat + (1.2 * x, -.2, 1.2 * z), seat + (1.6 * x, -4.1, 1.6 * z)], .2, '#7a4230', WET, shine=.3) for x in (-1, 1) for z in (-1, 1)])
    at = (lap(him, 'R', .8) + lap(him, 'L', .8)) / 2 + (-.2, 1.1, .5)
    d, back = unit((-.35, 1, .1)), unit((-.5, 0, 1))
    ear, mouth = at + d * 1.1, at - d * 1.1
    s.add(*props.receiver(ear, mouth, back=-back), props.cord(mouth - (0, .2, 0), (2.4, -6, .3)))
    g.grip(him, 'R', g.Rod(ear - back * .3, mouth - back * .3, .17), at - back * .3, unit((-.8, .1, .6)), wish=(.8, -1, -.1))
    lies(him, 'L', lap(him, 'L', .75, .2), him.R['root'] @ np.array([-.3, -.1, 1]), wish=(.3, -1, -.3))
    takes_arm(her, 'R', him, 'R', .35, (-.3, .5, 1), wish=(.5, -1, .1))
    out_of_sight(her, 'L')
    regard_each_other(her, him, (-20, 20), (7, -9), (0, 0))
    near(s, 120, 520, x=765, rise=4)
    lit(s, (.15, .55, .85), (1.3, .92, .58), (-.8, .4, -.5), (.5, .65, 1.2), air=(.38, .32, .46), seen=True)


@scene('caperoad/twenty')
def twenty(s):
    """They're made of wood, and there are twenty. The newest still smells of cedar."""
    her = s.heroine((2., 0, -2.4), -30, 'neutral')
    ground = g.floor(her)
    crouches(her, 1.1)
    shoes(s, her)
    her.spine(bow=18)
    her.hangs = 0
    rng = np.random.default_rng(8)
    for k in range(19):
        a, r = 2.4 * k, .36 * (k + .5) ** .5
        x, z = r * np.cos(a) * 1.05, r * np.sin(a)
        F = turn((0, 1, 0), rng.uniform(-35, 45)) @ turn((1, 0, 0), rng.uniform(-60, -25))
        s.add(*pinned_rose(np.array([x - 1.95, ground + 2.65 - .5 * z + rng.uniform(-.1, .15), z + 2.5]), F, rng.uniform(.56, .64), ('#f6dcae', '#eac48c', '#d2c9be', '#f4e6c8')[k % 4], k))
    g.look(her, -32, 22, -7)
    her.gaze = (-15, -16)
    at = her.v[g.MOUTH] + her.R['root'] @ np.array([-.75, -1.5, 1.9])                       # the newest
    rose = pinned_rose(at, turn((0, 1, 0), 8) @ turn((1, 0, 0), -36), .64, '#eca468')
    stalk = curve([at, at + (0, -.4, -.12), at + (.02, -1., -.17), at + (.06, -1.9, -.2)], 20)
    s.add(*rose[:2], props.tube(stalk, .045, '#8a6844'), *shavings(stalk, .64))
    holds(her, 'R', at + (.01, -.9, -.16), (-.75, .1, .5), (-.1, .55, .8), (.9, -1, -.1))
    lies(her, 'L', lap(her, 'L', .6, .62), her.R['root'] @ (-.4, -.1, 1))
    s.view(at=(-.4, ground + 5, 0), scale=150, place=(830, 760), rise=12)
    lit(s, (-.55, .35, .7), (1.35, 1.2, .95), (.8, .5, -.5), (1.3, 1.2, 1.1), air=(.32, .32, .56), seen=True)


def iron_ladder(s, low, high, across):
    """Red with rust, but for the rungs. `low`, `high`: the ends of one rail; `across`: where the other one is, from there."""
    along, across = lambda y: low + (high - low) * (y - low[1]) / (high[1] - low[1]), np.array(across, float)
    steps = [along(y) for y in np.arange(low[1] + .8, high[1], 2.1)]
    s.add(*[props.tube([low + off, high + off], .16, '#8a4a34', METAL, shine=.4) for off in (0, across)], *[props.tube([at + across, at], .13, '#c8ccd8', METAL, shine=.9) for at in steps])
    return steps


@scene('cliff/rungs')
def rungs(s):
    """The ladder's forbidden. By common sense."""
    her = s.heroine((-1.5, 1.6, -.6), 34, 'happy')
    him = s.person('elias', (2.2, 0, .3), -38)
    her.spine(lean=9)
    him.spine(bow=-3)
    low, high = np.array([-4., -9, 2.1]), np.array([-4., 14, 1.1])
    rail = g.Rod(low, high, .15)
    iron_ladder(s, low, high, (-3.6, 0, 0))
    at = rail.a + rail.d * (6.4 + 9)
    g.grip(her, 'R', g.Rod(high, low, .15), at, (-.2, 0, -1), wish=(.8, -.8, -.3))
    out_of_sight(her, 'L')
    hand = him.at['upperarm01.R'] + (-1.2, -.7, 2.8)
    rod = unit((.9, 0, .4))
    g.grip(him, 'R', g.Rod(hand + rod, hand - rod, .06), hand, (0, .8, .6), wish=(.4, -.8, .2))
    s.add(*holding.lantern(hand, frame(rod, (0, 1, 0))[:, [1, 0, 2]]))
    rests(him, 'L')
    regards(her, him, -21, 5)
    regards(him, her, 18, -5)
    near(s, 126, 520, x=950, rise=2)
    lit(s, (-.2, .9, .2), (.4, .4, .75), (.4, .6, -.7), (.8, .7, 1.1), air=(.3, .3, .55), lamps=[(hand + (0, -.9, .5), (3., 1.9, .9), 3.6)], seen=True)


FACING, LADDER = unit((-.88, 0, .48)), 44                      # where one looks who climbs, and how long it is


def beside_ladder(s, foot):
    """The ladder from its side: rails from `foot` and high up, and a function for places on the nearer one."""
    low, high, across = np.array(foot, float), np.add(foot, (-.8, LADDER, 0)), np.cross(FACING, (0, 1, 0)) * 3.6
    return g.Rod(high, low, .16), lambda y: low + (high - low) * (y - low[1]) / LADDER, across, iron_ladder(s, low, high, across)


def stockings(s, human, color='#2c2638'):
    """It is November: for who shows their legs."""
    v, f = g.h.finer(human.v, g.h.SKIN, 1)
    f = f[g.h.finer(LEGS, g.h.SKIN, 1)[0][f].min(1) > .4]
    s.add(p.Mesh(v + p.normals(v, f) * .05, f, color, p.CLOTH, 'props'))


@scene('cliff/climbed')
def climbed(s):
    """Nine rungs up, with the sea under her heels. Something yellow is caught on a bolt up there."""
    s.worn = 'of1_ferry'
    rail, on_rail, across, steps = beside_ladder(s, (-4.4, -12, 1.6))
    her = s.heroine((-2.2, 12, 0), -61, 'neutral')
    him = s.person('elias', (2.9, 0, .6), -40, 'angry')
    her.hangs = 0
    her.wind = np.array([.9, .1, -.3])
    for side, part, step in ('L', .25, 7), ('R', .75, 8): g.leg(her, side, steps[step] + across * part - FACING * 1.15 + (0, .85, 0), FACING + (0, .3, 0), FACING)
    stockings(s, her)
    her.spine(bow=4)
    him.spine(bow=-7)
    bolt = on_rail(20.8)
    scrap = bolt + FACING * .6 + (0, -.42, .1)
    s.add(props.tube([bolt, bolt + FACING * 1.3], .13, '#6a4038', METAL, shine=.4), *holding.leaf(scrap, turn((0, 0, 1), 7), (.75, .8), holding.picture((.75, .8), lambda *_: None, '#f2c230'), .1, (.4,), back='#f2c230'))
    g.grip(her, 'L', rail, on_rail(15.2), (.3, 0, 1), wish=(.5, -1, -.2))
    holds(her, 'R', scrap + (-.1, -.36, 0), (-.3, 1, .3), (-.3, 0, -1), (.5, -1, .2))
    hand, rod = him.at['upperarm01.R'] + (-1.8, 1.5, 1.6), unit((.9, 0, .4))
    g.grip(him, 'R', g.Rod(hand + rod, hand - rod, .06), hand, (0, .3, -1), wish=(.5, -1, -.2))
    s.add(*holding.lantern(hand, frame(rod, (0, 1, 0))[:, [1, 0, 2]]))
    rests(him, 'L')
    regards(her, scrap, 26)
    regards(him, her, 10)
    her.looks_up = him.looks_up = True
    near(s, 78, 300, her, x=672, rise=-5)
    lit(s, (-.2, .9, .2), (.5, .5, .86), (.4, .6, -.7), (.8, .7, 1.1), air=(.38, .37, .6), lamps=[(hand + (-.4, -.7, 1.4), (3., 1.9, .9), 9.)], seen=True)


@scene('cliff/caught')
def caught(s):
    """The last rung wasn't where she had left it. Then there was an arm round her waist, and rock under her boots."""
    s.worn = 'of1_ferry'
    rail, on_rail, *_ = beside_ladder(s, (-3.4, -14, 1.7))
    her = s.heroine((-1.5, .3, .3), -16, 'shy')
    him = s.person('elias', (1.9, 0, -.5), -50, 'shy')
    her.hangs = 0
    her.spine(bow=3, lean=-4)
    him.spine(bow=9, lean=3)
    g.meet(him, her, .05)
    regard_each_other(her, him, (-16, 14), (6, -6), (0, 0))
    g.grip(her, 'R', rail, on_rail(her.at['upperarm01.R'][1] + .6), (.2, .1, 1), wish=(.7, -1, -.1))
    her.cloth = .34                                                                      # a coat, and what is under it
    g.touch(him, 'R', her, (-.8, 2.45), (1, -.1, .3), wish=(.8, -1, -.3), yaw=20)           # behind her, and round to her belt
    rests(him, 'L')
    g.touch(her, 'L', him, (.75, 4.4), (1, .9, 0), wish=(.5, -1, .3), yaw=20, thumb=(20, 16, 20, 40))
    near(s, 130, 480, x=845, rise=2)
    lamp = spot(s, 1180, 1300, 2.)                                                        # it stands on the rock
    lit(s, (-.2, .9, .4), (.6, .62, 1.), (.6, .5, -.6), (.9, .8, 1.2), air=(.36, .35, .58), lamps=[(lamp, (2.6, 1.65, .8), 7.)], seen=True)


def claw(at, F, color='#d8563a', size=.68):
    """Of a crab. It's meant kindly."""
    def pipe(color, thick, *ways): return props.tube(curve([at + F @ np.array([x, y, 0.]) * size for x, y in ways], 30), np.interp(np.linspace(0, 1, 30), np.linspace(0, 1, len(thick)), thick) * size, color, WET, shine=.5)
    return [pipe(color, (.09, .13, .18, .26), (0, -.55), (.03, -.35), (.02, -.12), (-.05, .1)), pipe(color, (.25, .24, .14, .02), (-.06, 0), (-.34, .35), (-.38, .75), (-.14, 1.12)), pipe('#e8785a', (.16, .13, .08, .02), (.1, .1), (.38, .36), (.42, .7), (.26, .98))]


@scene('saltmere/beside')
def beside(s):
    """A small girl in a large hat walks beside her for a while, and looks at her feet."""
    her = s.heroine((1.5, 0, 0), -14, 'neutral')
    girl = s.person('minnow', (-2.6, 0, 2.4), 8, 'neutral')
    ground = g.floor(her)
    girl.move = girl.move + (0, ground - g.floor(girl), 0)
    girl.bend()
    strides(her, 'L', 3.)
    strides(girl, 'R', 2.)
    her.hangs = 0.
    her.spine(bow=3, lean=2, twist=5)
    girl.spine(bow=16, lean=-4)
    rests(her, 'L', 'R')
    behind_back(girl, 'L', 'R')
    g.look(girl, 26, 22, -6)
    girl.looks_up = True
    girl.gaze = (12, -14)
    g.look(her, -26, 12, 7)
    her.gaze = (-22, -16)
    s.view(at=(-.2, ground + 8.6, 0), scale=90, place=(810, 740), rise=3)
    lit(s, (.1, .6, .8), (1.5, 1.35, 1.1), (.75, .4, -.5), (1.3, 1.25, 1.2), air=(.62, .6, .7), seen=True)


@scene('saltmere/claw')
def crab(s):
    """You can come back for the people as well. The girl has pulled her down by the sleeve."""
    her = s.heroine((-2.6, 0, -.2), 44, 'shy')
    girl = s.person('minnow', (1.9, 0, .2), -40, 'shy')
    ground = g.floor(her)
    girl.move = girl.move + (0, ground - g.floor(girl), 0)
    girl.bend()
    kneels(her, 2.6)                                                                              # to be as tall as she is
    her.spine(bow=10, lean=3)
    palm = girl.at['upperarm01.R'] + (-2., -1.2, 2.3)
    up = unit((-.05, .8, .6))
    g.arm(her, 'R', palm - unit((1, .1, .1)) * 1. - up * .15, (1, .1, .1), -up, (.5, -1, 0))
    g.relaxed(her, 'R', .9, 2, thumb=(0, 4, 6))
    F = frame((-.1, .3, 1), (-1, -.12, 0))[:, [2, 1, 0]] * (-1, 1, 1)
    at = palm + up * .35
    s.add(*claw(at, F))
    holds(girl, 'R', at - F[:, 1] * .35, (-.9, .25, .3), (.25, .85, .4), (1, -.6, -.1))
    rests(girl, 'L')
    out_of_sight(her, 'L')
    her.hangs = 0.
    regards(her, girl, -28, 3)
    regards(girl, her, 18, -6)
    near(s, 160, 560, x=780, rise=4)
    lit(s, (.1, .6, .8), (1.5, 1.35, 1.1), (.75, .4, -.5), (1.3, 1.25, 1.2), air=(.62, .6, .7), seen=True)


def shoebox(at, F):
    """With its lid on."""
    return [props.box(at + F @ np.array([0, high, 0]), F, size, color, soft=.05, grain=20) for high, size, color in ((0, (3.1, 1.15, 1.8), '#c9a878'), (.5, (3.25, .42, 1.95), '#b8543e'))]


@scene('hut/chair')
def one_chair(s):
    """He should ask her in. But there's one chair, and he stands in his door, with a hand at his chin; hers are behind her back."""
    her = s.heroine((-3.7, 1.6, .2), 40, 'happy')                                        # on the upper step
    jonah = s.person('jonah', (1.7, 0, -1.2), -18, 'shy')
    her.hangs = 0.
    g.stand(jonah, 'L', 1.8, .6, 6)
    jonah.spine(bow=3, lean=6)
    g.stand(her, 'R', 1.6, .6, 7)
    her.spine(bow=8, lean=2)
    behind_back(her, 'L', 'R')
    near(s, 118, 490, x=770, rise=4)
    stances.act(jonah, 'L', 'pocket')
    stances.act(jonah, 'R', 'neck')
    regard_each_other(her, jonah, (-26, 42), (7, -8))
    lit(s, (-.5, .75, .5), (1.7, 1.5, 1.2), (.75, .4, -.5), (1.2, 1.2, 1.25), air=(.6, .58, .7), seen=True)


@scene('hut/box')
def box(s):
    """He has got her grandmother, in a shoebox. He holds it close, and she has laid a hand on its lid."""
    her = s.heroine((-3.1, 1.6, .1), 44, 'shy')                                          # on the upper step
    jonah = s.person('jonah', (2.4, 0, -.6), -34, 'shy')
    g.stand(jonah, 'L', 1.8, .5, 4)
    jonah.spine(bow=12, lean=-6)
    g.stand(her, 'R', 1.6, .6, 6)
    her.spine(bow=7, lean=2)
    R = jonah.R['root']
    at = jonah.at['spine02'] + R @ np.array([0, -.1, 3.])
    F = R @ turn((1, 0, 0), 8)
    s.add(*shoebox(at, F),
          holding.leaf(at + F @ np.array([0, -.15, .93]), F, (1.3, .55), holding.picture((1.3, .55), lambda pen, w, tall: holding.handwriting(pen, w, tall, top=.2, bottom=.8, lines=2, left=.15, right=.85, seed=6), '#f6eedc'))[0])
    lies(jonah, 'L', at + F @ np.array([.5, -.6, .2]), F @ np.array([-.9, 0, .5]), F @ np.array([0, -1, 0]), (.3, -1, -.3), .6, firm=True)
    out_of_sight(jonah, 'R')
    lies(her, 'L', at + F @ np.array([-.6, .73, .1]), (1, 0, -.1), F @ np.array([0, 1, 0]), (.7, -1, -.2), .7, firm=True)
    rests(her, 'R')
    regard_each_other(her, jonah, (-21, 18), (7, -8))
    near(s, 124, 490, x=755, rise=5)
    lit(s, (-.5, .75, .5), (1.7, 1.5, 1.2), (.75, .4, -.5), (1.2, 1.2, 1.25), air=(.6, .58, .7), seen=True)


def mended(at, F):
    """A ship's side that was sawn through and made longer: to the left of `at` it's old oak, furred with green, and ends where she broke; to the right it's pine."""
    x, y = np.meshgrid(np.linspace(-7.5, 4, 360), np.linspace(-13, 7, 800), indexing='ij')
    plank = 1.12
    row, v = np.floor(y / plank).astype(int) + 20, y % plank / plank
    rng = np.random.default_rng(7)
    tone, shift, end = rng.uniform(.74, 1.16, 40)[row], rng.uniform(0, 60, 40)[row], rng.uniform(-7.2, -5.2, 40)[row]
    join = .035 * np.sin(y * 3.1) + .02 * np.sin(y * 11)
    is_pine = x > join
    grain = .5 + .5 * np.sin(v * 21 + 1.6 * np.sin(x * .5 + shift) + .7 * np.sin(x * 1.7 + shift * 2))
    seam = np.clip(np.minimum(v, 1 - v) * plank / .05, 0, 1) * np.clip(np.abs(x - join) / .07, 0, 1)
    fur = np.clip(.55 + .5 * np.sin(x * 1.3 + shift) * np.sin(y * .9 + 1) + .3 * np.sin(x * 5 + y * 3) * np.sin(y * 7 - x * 2) - .035 * y, 0, 1) * ~is_pine
    color = np.where(is_pine[..., None], p.linear('#96794f'), p.linear('#504c4c') * (1 - fur[..., None]) + p.linear('#5c7a48') * fur[..., None])
    color = color * (.8 * tone * (1 - .3 * grain ** 2) * (.22 + .78 * seam))[..., None]
    for k in (-.42, .42):                                                                          # bolt holes, filled with cement, and rust that ran out of them
        far, low = np.hypot(x - k, (v - .5) * plank), (.5 - v) * plank
        rust = np.clip(1 - np.abs(x - k + .03 * np.sin(y * 9)) / .07, 0, 1) * np.clip(1 - low / .5, 0, 1) * (low > 0)
        color = color * (1 - .6 * rust[..., None]) + p.linear('#8a4a2c') * .6 * rust[..., None]
        color = np.where((far < .13)[..., None], p.linear('#8d8a86') * np.clip((.13 - far) / .03, .3, 1)[..., None], color)
    m = p.Mesh(np.stack([x, y, -.012 * y ** 2 - .05 * (1 - seam)], -1).reshape(-1, 3) @ F.T + at, props.grid(360, 800, False), color.reshape(-1, 3), WET, 'props', shine=.08, gloss=18)
    if m.normals.mean(0) @ F[:, 2] < 0: m.f, m._n = m.f[:, ::-1], None
    stays = (x > end + .12 * np.sin(y * 23) + .2 * np.sin(y * 9)).ravel()
    m.f = m.f[stays[m.f].all(1)]
    return m


@scene('hut/lid')
def lid(s):
    """He writes something on the box's lid all the same: her name."""
    her = s.heroine((-3., 0, -.7), 42, 'shy')
    jonah = s.person('jonah', (2.5, 0, -.5), -24, 'shy')
    g.stand(jonah, 'L', 1.8, .5, 4)
    jonah.spine(bow=14, lean=-5)
    g.stand(her, 'R', 1.6, .6, 6)
    her.spine(bow=14, lean=8)
    R = jonah.R['root']
    at, F = jonah.at['spine02'] + R @ np.array([.6, -.7, 2.7]), R @ turn((0, 1, 0), 8) @ turn((1, 0, 0), 32)
    T = F @ np.stack([(1., 0, 0), (0, 0, -1.), (0, 1., 0)], 1)                                          # right and up on the lid, and out of it
    top = at + F @ np.array([0, .73, 0])
    s.add(*shoebox(at, F),
          holding.leaf(top, T, (1.9, .8), holding.picture((1.9, .8), lambda pen, w, tall: holding.handwriting(pen, w, tall, top=.25, bottom=.8, lines=1, left=.12, right=.6, seed=4), '#f6eedc'))[0])
    tip = top + T @ np.array([.2, 0, .03])
    end = tip + unit(R @ np.array([-.45, .85, .1])) * 2.1
    s.add(*props.pencil(tip, end))
    holds(jonah, 'R', tip + (end - tip) * .24, R @ np.array([.6, -.6, .45]), R @ np.array([-.35, .75, .5]), (.2, -1, -.2))
    lies(jonah, 'L', at + F @ np.array([.6, -.6, .2]), F @ np.array([-.9, 0, .5]), F @ np.array([0, -1, 0]), (.3, -1, -.3), .6, firm=True)
    rests(her, 'L', 'R')
    for who, aside in ((her, -24), (jonah, -6)): regards(who, tip, aside, 4, -16)
    her.minds = jonah.minds = tip
    near(s, 130, 490, x=790, rise=9)
    lit(s, (-.5, .75, .5), (1.7, 1.5, 1.2), (.75, .4, -.5), (1.2, 1.2, 1.25), air=(.6, .58, .7), seen=True)


@scene('wreck/join')
def join(s):
    """Pine. It should be oak. His hand is on the join."""
    her = s.heroine((-3.1, 0, .7), 46, 'sad')
    him = s.person('elias', (.3, 0, -.3), 36, 'sad')
    her.wind = him.wind = np.array([.7, .2, -.3])
    him.spine(bow=6, lean=4)
    her.spine(bow=4)
    F = turn((0, 1, 0), -38)                                                                     # her side: along it, up, out of it
    q = lambda x, y, z=0.: np.array([3.6, 0, .5]) + F @ np.array([x, y, z], float)
    s.add(mended(q(0, 5.1), F))
    at = q(-.1, 5.1)
    lies(him, 'L', at, F @ np.array([.9, .6, 0]), F[:, 2], (.1, -1, .8), .4, firm=True)
    him.minds = her.minds = at
    rests(him, 'R')
    out_of_sight(her, 'L')
    rests(her, 'R')
    regards(her, him, -21, 5)
    regards(him, her, 18, -5)
    near(s, 120, 510, x=665, rise=2)
    lit(s, (-.6, .65, .5), (1.6, 1.45, 1.25), (.7, .4, -.5), (1.2, 1.15, 1.15), air=(.55, .56, .66), seen=True)


@scene('boathouse/thin')
def thin(s):
    """It was an inch thick when he started. One can see daylight through it, and he goes on."""
    her, him = planes(s, (-3.4, 0, -6.5), 'sad', .05)
    her.spine(bow=4)
    rests(her, 'R', 'L')
    regards(her, him, -10, 5)
