"""How everybody stands, and what their arms do with each feeling."""
import numpy as np
import gestures as g
from human import turn, unit


def trunk(human, bow=0, lean=0, twist=0, hips=0, shoulders=0, lift=0, head=(0, 0, 0), weight=None):
    """Puts the trunk under a head that stays where it is. bow: forward, lean: to the viewer's right, twist: chest to the viewer's right, hips: how much
    higher the one on the viewer's right is, shoulders: the same of them, lift: both up; `head`: nod, tilt and turn in the room. All in degrees.
    `weight`: the leg that somebody stands on who is seen whole."""
    human.relax()
    human.rotate('root', (0, 1, 0), twist * .35)
    if weight:
        human.bend()
        g.stand(human, weight, hips=abs(hips))
    else: human.rotate('root', (0, 0, 1), hips)
    human.spine(bow=bow, lean=lean + hips - shoulders * .8, twist=twist * .65)
    for s, m in (('L', 1), ('R', -1)): human.rotate('clavicle.' + s, (0, 0, 1), shoulders * .6 + lift * m)
    human.bend()
    nod, tilt, to = head
    g.look(human, to, nod, tilt)
    human.move = human.move + human.start('head') - human.at['head']
    human.bend()
    return human


TURN = 25                                                    # how far everybody on the stage turns to whom they talk to, in degrees
FACE = 8                                                     # how far heads turn back to the viewer
SEEN = turn((0, 1, 0), TURN)                                 # what is to the viewer's right, up and near for the viewer


def spot(human, x, y, near=0.):
    """The place that is seen at a point of the stage's canvas, so much nearer than the eyes' axis; shoulders are at -1 and 1."""
    eyes = (human.at['eye.L'] + human.at['eye.R']) / 2 * (1, 1, 0)
    return eyes + SEEN @ (np.array([(x - 450) / 134, (376 - y) / 134, 0]) * (1 - near / 40) + (0, 0, near))


def reach(human, side):
    """How long an arm is, to the wrist."""
    return sum(np.linalg.norm(human.start(a + side) - human.start(b + side)) for a, b in (('upperarm01.', 'lowerarm01.'), ('lowerarm01.', 'wrist.')))


# ---- what an arm can do; `side` is the person's own

def free(human, side, at, fingers, back, curl=1., wish=(.6, -1, -.3), spread=2, thumb=(6, 10, 12), vary=0, **more):
    """A hand in the air. `at`: its wrist from the shoulder, in arms' lengths: outwards, up and to the front; directions go the same way."""
    m = 1 if side == 'L' else -1
    mirror = np.array([m, 1, 1])
    s = '.' + side
    human.bend()
    g.arm(human, side, human.at['upperarm01' + s] + np.array(at) * mirror * reach(human, side), np.array(fingers) * mirror, np.array(back) * mirror, wish, **more)
    return g.relaxed(human, side, curl, spread, thumb, vary)


def show(human, side, at, fingers, back, curl=1., wish=(0, -1, 0), spread=2, thumb=(6, 10, 12), vary=0, each=None):
    """A hand in the air as the viewer has it. `at`: where its wrist is seen on the canvas, and how near; directions are to the viewer's right, up and near."""
    human.bend()
    m = 1 if side == 'L' else -1
    g.arm(human, side, spot(human, *at), SEEN @ np.array(fingers, float), SEEN @ np.array(back, float), human.R['root'].T @ SEEN @ np.array(wish, float) * (m, 1, 1))
    if each is None: return g.relaxed(human, side, curl, spread, thumb, vary)
    human.fingers(side, each=each, thumb=thumb, spread=g._splay(spread)).bend()
    return human


def down(human, side, out=.25, forth=.1, bend=.95, curl=1.3, **more):
    """Down beside the body, a little bent."""
    free(human, side, (out, -bend, forth), (-.1, -1, .2), (.8, .0, .6), curl, wish=(.5, 0, -1), thumb=(-24, 12, 14), **more)
    return g.clear(human, side, g.Body((human, g.ARM[side])), .02)


def on(where, fingers, own=True, **usual):
    """A hand on a place: 'heart' is on the other side when `own` is not."""
    def act(human, side, **more):
        m = 1 if side == 'L' else -1
        s = side if own else 'RL'[side == 'R']
        k = {**usual, **more}
        k['fingers'] = np.array(k.get('fingers', fingers)) * (m, 1, 1)
        if 'shift' in k: k['shift'] = np.array(k['shift']) * (m, 1, 1)
        return g.lay(human, side, k.pop('where', where) + '.' + s, **k)
    return act


def air(at, fingers, back, **usual):
    """A hand in the air."""
    def act(human, side, **more):
        k = {'at': at, 'fingers': fingers, 'back': back, **usual, **more}
        return free(human, side, **k)
    return act


def folded(human, side, high=.35, short=0., **more):
    """Both arms crossed before the chest; `side` is the one on top. `short`: how much less far the other one reaches, so that its hand doesn't look out."""
    under = 'RL'[side == 'R']
    m = 1 if side == 'L' else -1
    human.bend()
    far = np.linalg.norm(human.v[g.vertex(f'ribs.{side}')] - human.at['upperarm01.' + under]) - .8 * reach(human, under)
    g.lay(human, under, f'ribs.{side}', (m, .1, -.5), wish=(.5, -1, .2), shift=(-m * (max(far, 0) + short), high, .3), ease=.2)
    g.lay(human, side, f'upperarm.{under}', (-m, .35, -.2), wish=(.5, -1, .3), shift=(0, high, 0), ease=.3, yaw=15, most=(62, 60, 35), spread=0)
    return human


def joined(human, side, at=(0, -.3, 1.6), rise=.5, where='handback', **more):
    """One hand in the other; `side` is the one on top, `at` where they are, from between the shoulders."""
    under = 'RL'[side == 'R']
    m = 1 if side == 'L' else -1
    human.bend()
    p = (human.at['upperarm01.L'] + human.at['upperarm01.R']) / 2 + human.R['spine01'] @ np.array(at, float)
    f = unit((m, rise, .1))
    g.arm(human, under, p - f * .7, f, (0, .5, 1), (.8, -1, -.1), body=g.Body((human, g.ARM[under] + g.HEAD)))
    g.relaxed(human, under, 1.6, .5, (18, 14, 14))
    return g.lay(human, side, f'{where}.{under}', (-m, rise * .6, .1), wish=(.8, -1, -.1), most=(70, 60, 35), yaw=20)


def clasps(human, side, high=.3, fold=55, to=0):
    """Hands before the heart that hold each other, or lie flat on one another with `fold` 0. `to`: how far they are turned to the viewer's right."""
    human.bend()
    F = human.R['spine01'] @ turn((0, 1, 0), to)
    place, f = middle(human, human.R['spine01'] @ np.array([0, high, 2.2])), F @ unit((0, 1, .6 if fold else .25))
    for s, m in (('L', 1), ('R', -1)):
        out = F[:, 0] * m
        human.fingers(s, each=[(fold, fold, 10)] * 4 if fold else [(2, 3, 2)] * 4, thumb=(-24, 32, 20), spread=g._splay(.3))
        g.arm(human, s, place - f * 1.05 + out * (.26 if fold else .14) + np.cross(f, out) * .24 * bool(fold), f, out, (.8, -1, 0), body=g.Body((human, g.ARM['L'] + g.ARM['R'] + g.HEAD)))
    return human


def thinks(human, side, **more):
    """A hand below the chin, and its elbow in the other hand."""
    under = 'RL'[side == 'R']
    m = 1 if side == 'L' else -1
    human.bend()
    f = unit((-.5 * m, .85, .1))
    tip = human.v[g.vertex('chin')] + np.array([.12 * m, -.12, .12])
    g.arm(human, side, tip - f * 1.45, f, (.75 * m, .1, .65), (.25, -1, .35), body=g.Body((human, g.ARM[side] + g.HEAD)))
    human.fingers(side, each=[(34, 40, 16), (46, 56, 25), (54, 62, 30), (60, 66, 32)], thumb=(16, 14, 10), spread=g._splay(1)).bend()
    low = human.at['lowerarm01.' + side] + np.array([-1.3 * m, -.2, .1])
    g.arm(human, under, low, (m, .12, .1), (0, -.35, 1), (.6, -1, -.1), body=g.Body((human, g.ARM[under] + g.ARM[side] + g.HEAD)))
    body = g.Body((human, g.ARM[under]))
    return g.settle(g.clear(human, under, body), under, body, (40, 30, 15))


def behind(human, side, high=0., **more):
    """A hand on the small of the back."""
    m = 1 if side == 'L' else -1
    human.bend()
    p = human.v[g.vertex('back')] * (1, 1, 0) + human.R['spine03'] @ np.array([.75 * m, high + .1, -1.5]) + np.array([0, 0, human.at['spine03'][2]])
    g.arm(human, side, p, (-m, -.15, 0), (0, 0, -1), (.45, -1, -.8), ease=False)
    return g.relaxed(human, side, 1.5)


def put(where, fingers, wish=(.5, -1, 0), own=True, **usual):
    """A hand on a place of the own body, as the viewer has it: directions are to the right, up and near for the left hand, and mirrored for the right one.
    `where` is on the other side when `own` is not."""
    def act(human, side, **more):
        m = 1 if side == 'L' else -1
        k = {'fingers': fingers, 'wish': wish, 'where': where, **usual, **more}
        human.bend()
        k['fingers'] = SEEN @ (np.array(k['fingers'], float) * (m, 1, 1))
        k['wish'] = human.R['root'].T @ SEEN @ (np.array(k['wish'], float) * (m, 1, 1)) * (m, 1, 1)
        if 'shift' in k: k['shift'] = SEEN @ (np.array(k['shift'], float) * (m, 1, 1))
        return g.lay(human, side, k.pop('where') + '.' + (side if own else 'RL'[side == 'R']), **k)
    return act


def shown(R, L, **hand):
    """A hand in the air, see `show`: how the right one does it, which is further away, and the left one."""
    return lambda human, side, **more: show(human, side, **{**hand, **(R if side == 'R' else L), **more})


def steeples(human, side, at=(330, 660, 2.6)):
    """Fingertips that meet, with the elbows out."""
    human.bend()
    apex = spot(human, *at)
    trunk = human.R['spine01']
    for s, m in (('L', 1), ('R', -1)):
        human.fingers(s, each=[(-4, 0, 0)] * 4, thumb=(-5, 8, 5), spread=g._splay(2.5)).bend()
        f, b = trunk @ unit((-.1 * m, .97, .15)), trunk @ unit((.9 * m, .1, .3))
        tips = lambda: sum(g.tip(human, s, k) for k in (2, 3, 4)) / 3
        wrist = apex - f * 1.7
        for _ in range(4):
            g.arm(human, s, wrist, f, b, (.8, -1, .1))
            wrist = wrist + apex + trunk[:, 0] * m * .07 - tips()
    return human


def neck(human, side):
    """Rubs the neck; the fingers are behind it."""
    human.bend()
    m = 1 if side == 'L' else -1
    f, b = SEEN @ unit((-.75 * m, .45, -.45)), SEEN @ unit((.4 * m, .5, .75))
    g.relaxed(human, side, 1.5, .5, (0, 10, 10))
    g.arm(human, side, human.v[g.vertex('nape.' + side)] - f * 1.5 + b * .15, f, b, (.7, -1, .2))
    return g.clear(human, side, g.Body((human, g.ARM[side])), .02, times=2)


def lapel(human, side):
    """Holds the edge of a jacket, or braces."""
    human.bend()
    m = 1 if side == 'L' else -1
    v = g.vertex('lapel.' + side)
    at, n = human.v[v], human.R['spine01'] @ unit((.25 * m, .1, 1))
    return bring(human, side, at + n * .3, human.R['spine01'] @ unit((-.45 * m, .85, .05)), human.R['spine01'] @ unit((.45 * m, .1, .9)), wish=(.7, -1, -.2), loose=-.1)


def hugs(human, side, high=.3):
    """Arms round oneself, hands on the upper arms; `side` is the one on top."""
    human.bend()
    under, trunk = 'RL'[side == 'R'], human.R['spine01']
    for s in (under, side):
        m = 1 if s == 'L' else -1
        wrist = human.at['upperarm01.' + 'RL'[s == 'R']] + trunk @ np.array([m * 1.1, -1.5, 1.2 + .3 * (s == side)])
        g.arm(human, s, wrist, trunk @ unit((-m, .35, -.15)), trunk @ np.array([-m * .25, .1, 1]), (.15, -1, .1), ease=False)
    for s in (under, side): put('upperarm', (-1, .35, -.2), (.1, -1, .1), own=False, ease=.2, yaw=20, shift=(-.3, high, .1), most=(60, 55, 30))(human, s)
    return human


# ---- with something in the hands; props.py makes what `held` notes

def middle(human, at):
    """A place before the chest: from between the shoulders, in the room's directions."""
    human.bend()
    return (human.at['upperarm01.L'] + human.at['upperarm01.R']) / 2 + np.array(at, float)


def bring(human, side, place, fingers, back, wish=(1, -.8, -.1), times=4, **hand):
    """Pinches something at a place."""
    f, b = unit(fingers), unit(back)
    wrist = place - f * 1.3 - b * .3
    for _ in range(times):
        g.arm(human, side, wrist, f, b, wish)
        off = place - g.pinch(human, side, **hand)
        if np.linalg.norm(off) < .02: break
        wrist = wrist + off
    return human


def stick(human, side, also=False):
    """Leans on a stick; on both when the other hand is busy."""
    m = 1 if side == 'L' else -1
    human.bend()
    s = human.at['upperarm01.' + side]
    grip = s + np.array([-.1 * m, -3.7, 1.5])
    way = unit((.15 * m, 0, 1))
    g.grip(human, side, g.Rod(grip + way, grip - way, .13), grip, (m, .2, -.1), wish=(.2, -.3, -1))
    foot = np.array([grip[0] + .25 * m, -8, grip[2] + 1.3])
    human.held.append(('stick', grip, way, foot))
    if also: human.held.append(('stick', grip + np.array([-.27 * m, .0, -.03]), way, foot - np.array([.9 * m, 0, .3]), '#5e3a2c'))
    return human


def hat(human, side=None):
    """A hat in both hands, before the chest."""
    at = middle(human, (0, -1.25, 2.1))
    up, front = unit((.05, 1, .35)), (0, -.3, 1)
    human.held.append(('hat', at, up, front))
    for s, m in (('L', 1), ('R', -1)): bring(human, s, at + np.array([1.12 * m, -.02, .12]), (-.75 * m, .35, .45), (.6 * m, -.55, .45), wish=(1, -.6, -.2))
    return human


def cuffed(human, side):
    """Both hands before the chest, chained to each other."""
    for s, x, near in (('R', 250, 2.2), ('L', 430, 2.7)):
        m = 1 if s == 'R' else -1
        show(human, s, (x, 800, near), (.3 * m, .9, .3), (-.6 * m, .1, .75), spread=0, thumb=(-5, 45, 40), each=[(48, 62, 35), (54, 68, 36), (60, 72, 38), (64, 74, 40)])
    wrists = [(human.at['wrist.' + s], unit(human.at['finger3-1.' + s] - human.at['lowerarm01.' + s])) for s in 'RL']
    human.held.append(('cuffs', *wrists))
    return human


def plays(human, side):
    """Hands on a piano's keys, which stands between him and us."""
    at = middle(human, (0, -1.25, 2.7))
    tilt = turn((1, 0, 0), 32)
    human.held.append(('piano', at, tilt))
    for s, m in (('L', 1), ('R', -1)):
        p = at + tilt @ np.array([(1.05 if s == 'L' else .8) * m, .1, .8])
        f, b = tilt @ unit((-.25 * m, -.12, 1)), tilt @ unit((.1 * m, 1, .15))
        g.relaxed(human, s, 1.7, 4, (6, 10, 14), vary=m)
        for _ in range(3):
            wrist = p - f * 1.55 + b * .42 if _ == 0 else wrist + p - (g.tip(human, s, 3) + g.tip(human, s, 2)) / 2
            g.arm(human, s, wrist, f, b, (.4, -1, -.3))
    return human


# ---- what arms do

ONE = dict(each=[(4, 8, 5), (60, 75, 35), (66, 80, 38), (68, 82, 38)], thumb=g.OVER, spread=0)              # a forefinger alone
RING = dict(each=[(36, 44, 14), (30, 30, 14), (18, 24, 11), (10, 18, 9)], thumb=(0, 36, -5))                         # thumb and forefinger meet
FIST = dict(each=[(70, 90, 46), (72, 92, 48), (73, 92, 48), (72, 90, 46)], thumb=(-24, 45, 52, 32, -22), spread=0)

OUT = (-1, -.6, 0)                                                                 # where the elbow of the hand further away is seen beside the body

TIPS = dict(spread=.6, most=(22, 20, 12), thumb=(0, 12, 14))                       # fingers that only touch something

ACTS = {
    'stick': stick, 'sticks': lambda human, side: stick(human, side, True), 'hat': hat, 'cuffed': cuffed, 'plays': plays,
    'down': down, 'folded': folded, 'joined': joined, 'thinks': thinks, 'behind': lambda human, side, **more: behind(human, side, -1.3),
    'fist': lambda human, side, **more: down(human, side, curl=4.2, **more),
    'hugs': hugs, 'clasps': clasps, 'begs': lambda human, side: clasps(human, side, fold=0, to=-25),
    # on oneself
    'heart': lambda human, side, **more: put(*(('heart', (-.9, .4, 0), (.5, -1, 0), False) if side == 'R' else ('chest', (-.9, .45, 0))), spread=1, shift=(0, .4, 0))(human, side, **more),
    'breast': put('heart', (-.9, .45, 0), spread=1, shift=(0, .5, 0)),
    'collar': put('collar', (-.8, .6, 0), by='tips'),
    'throat': put('throat', (-.85, .5, 0), by='tips', spread=.5, most=(16, 14, 8), shift=(0, -.45, .2)),
    'lapel': lapel,
    'mouth': put('cheek', (-.6, .8, 0), (.6, -1, .2), by='tips', shift=(-.3, -.4, .3), **TIPS),
    'chin': put('jaw', (-.6, .8, 0), (.6, -1, .2), by='tips', shift=(-.2, -.2, .3), **TIPS),
    'neck': neck,
    'cap': on('temple', (-.35, .9, -.3), by='tips', wish=(1, -.5, .2), gap=.12, shift=(.1, .2, 0), **TIPS),
    'cheek': on('jowl', (-.1, .8, -.6), by='tips', yaw=50, wish=(.4, -1, .3), **TIPS),
    'pocket': on('pocket', (-.4, -1, .1), wish=(.8, -.2, -.8), ease=.3),
    'hip': on('waist', (-.5, -.6, 1), wish=(1, -.3, -.1), ease=.12, shift=(0, -.3, .35), spread=.8),
    'steeples': steeples,
    'grips': put('upperarm', (-1, .3, -.2), (.3, -1, .1), own=False, ease=.2, yaw=20, shift=(-.2, .6, .2), most=(60, 55, 30)),
    'rubs': lambda human, side: joined(human, side, at=(0, -.85, 2.1)),
    # in the air
    'waves': shown(dict(at=(165, 640, 1.8), fingers=(-.12, 1, .1), back=(.45, 0, -.85)), dict(at=(640, 640, 2.4), fingers=(.15, 1, .1), back=(-.3, 0, -.95)), curl=.3, spread=2.5, thumb=(-8, 4, 4)),
    'presents': shown(dict(at=(185, 835, 1.1), fingers=(-.6, .75, .2), back=(-.2, -.7, -.65), wish=OUT), dict(at=(690, 760, 2.4), fingers=(.8, .55, .1), back=(.3, -.7, -.6)), curl=.8, thumb=(-8, 4, 6)),
    'shrugs': shown(dict(at=(165, 790, 1.6), fingers=(-.6, .75, .3), back=(-.3, -.75, -.55)), dict(at=(650, 790, 2.6), fingers=(.55, .75, .3), back=(.3, -.75, -.55)), curl=.65, spread=2.5, thumb=(-10, 4, 6)),
    'offers': shown(dict(at=(180, 835, .9), fingers=(-.4, .88, .25), back=(-.5, -.4, -.75), wish=OUT), dict(at=(520, 800, 3), fingers=(-.75, .6, .2), back=(.3, -.75, .6)), curl=.65, thumb=(-4, 6, 8)),
    'opens': shown(dict(at=(175, 850, .9), fingers=(-.55, .78, .3), back=(-.15, -.5, -.85), wish=OUT), dict(at=(605, 815, 2.6), fingers=(.7, .6, .3), back=(.15, -.45, -.85)), curl=.7, spread=5, thumb=(-6, 4, 4)),
    'stops': shown(dict(at=(170, 800, 1.6), fingers=(-.2, .9, .3), back=(.6, .35, .6)), dict(at=(560, 795, 2.8), fingers=(.1, .95, .2), back=(-.5, .3, .75)), curl=1.2),
    'explains': shown(dict(at=(200, 865, 1.3), fingers=(-.75, .45, .45), back=(-.1, -.9, .35), wish=OUT), dict(at=(520, 830, 3.2), fingers=(-.9, .3, .4), back=(.1, -.9, .35)), curl=.9, thumb=(-4, 6, 8)),
    'dismisses': shown(dict(at=(262, 790, 1.8), fingers=(-.85, .55, .25), back=(.35, .75, .5)), dict(at=(640, 790, 2.6), fingers=(.8, .5, .3), back=(-.35, .75, .5)), curl=1.3, thumb=(0, 8, 10)),
    'levels': shown(dict(at=(330, 790, 2.6), fingers=(-.85, .1, .5), back=(.1, .95, .25)), dict(at=(560, 770, 3), fingers=(-.9, .15, .35), back=(-.1, .95, .25)), curl=.4, spread=1, thumb=(0, 8, 8)),
    'counts': shown(dict(at=(200, 800, 1.5), fingers=(-.1, 1, .1), back=(-.7, 0, -.6)), dict(at=(560, 800, 2.8), fingers=(-.1, 1, .1), back=(.75, 0, -.6)), **ONE),
    'points': shown(dict(at=(210, 790, 1.2), fingers=(-.85, .5, .2), back=(-.3, -.2, -.9)), dict(at=(500, 760, 3.2), fingers=(-1, .25, .2), back=(.1, .6, .7)), **ONE),
    'weighs': shown(dict(at=(200, 800, 1.4), fingers=(-.2, .95, .1), back=(-.65, .1, -.7)), dict(at=(560, 800, 2.8), fingers=(-.1, 1, .1), back=(.75, 0, -.6)), **RING),
    'shakes': shown(dict(at=(200, 800, 1.5), fingers=(-.1, 1, .1), back=(-.7, 0, -.6)), dict(at=(560, 800, 2.6), fingers=(-.2, 1, .1), back=(.7, 0, .7)), **FIST),
}


def act(human, side, what):
    if what is None: return
    name, more = (what, {}) if isinstance(what, str) else what
    ACTS[name](human, side, **more)


# What the arms do: the right one (on the viewer's left) and the left one; None where the other's act needs both. A third value changes the trunk.
HEROINE = dict(trunk=dict(bow=-2, lean=1, twist=8, hips=4, shoulders=-4, head=(3, -4, 5), weight='L'),
    resting=('down', 'hip'),
    neutral=('down', 'down'), neutral_again=('down', 'hip'),
    happy=(('opens', dict(at=(192, 800, 1.2), fingers=(-.62, .72, .25), back=(-.25, -.45, -.85), wish=(-.1, -1, .1))), 'hip'), happy_again=('clasps', None),
    sad=('joined', None), sad_again=('down', ('heart', dict(gap=.2, shift=(0, 0, 0)))),
    angry=('counts', 'hip'), angry_again=(('folded', dict(short=.5)), None),
    surprised=('mouth', 'down'), surprised_again=(('offers', dict(at=(165, 800, 1.2))), 'offers'),
    shy=('down', 'cheek'), shy_again=('throat', 'down'),
)
PEOPLE = {
    'elias': dict(trunk=dict(twist=14, lean=-1, hips=-4, shoulders=-6, head=(2, 3, -4)),
        neutral=('down', 'pocket'), happy=('opens', 'pocket'), sad=('down', 'breast'), angry=('folded', None), surprised=('opens', 'down'), shy=('pocket', 'pocket'),
        neutral_again=('explains', 'pocket'), happy_again=('rubs', None), sad_again=('pocket', 'pocket'), angry_again=('hip', 'pocket'), surprised_again=('shrugs', 'shrugs'), shy_again=('down', 'neck')),
    'mira': dict(trunk=dict(twist=-14, hips=6, shoulders=8, head=(0, -5, 5)),
        neutral=('hip', 'down'), happy=('clasps', None), sad=('hugs', None), angry=('counts', 'hip'), surprised=(('offers', dict(at=(165, 800, 1.8))), 'hip'), shy=('hip', 'cheek'),
        neutral_again=('thinks', None), happy_again=('heart', 'hip'), sad_again=('down', 'down'), angry_again=('folded', None), surprised_again=('stops', 'hip'), shy_again=('hip', 'down')),
    'vane': dict(trunk=dict(bow=-3, twist=18, hips=-3, shoulders=-4, head=(-3, 2, -6)),
        neutral=('pocket', 'pocket'), happy=('steeples', None), sad=(None, 'thinks'), angry=('pocket', 'counts'), surprised=('pocket', 'lapel'), shy=('collar', 'pocket'),
        neutral_again=('pocket', 'lapel'), happy_again=('explains', 'pocket'), sad_again=('pocket', 'pocket'), angry_again=('folded', None), surprised_again=('stops', 'pocket'), shy_again=('rubs', None)),
    'corvin': dict(trunk=dict(bow=-2, twist=14, hips=-5, shoulders=-6, head=(0, 4, -5)),
        neutral=('pocket', 'lapel'), happy=('presents', 'hip'), sad=('down', 'breast'), angry=('counts', 'pocket'), surprised=('shrugs', 'shrugs'), shy=('chin', 'pocket'),
        neutral_again=('explains', 'pocket'), happy_again=('steeples', None), sad_again=('pocket', 'lapel'), angry_again=('folded', None), surprised_again=('stops', 'stops'), shy_again=('rubs', None)),
    'tilda': dict(trunk=dict(bow=4, twist=12, hips=-3, shoulders=-5, head=(2, 3, -3)),
        neutral=('pocket', 'pocket'), happy=('presents', 'hip'), sad=('down', 'cheek'), angry=('counts', 'hip'), surprised=('offers', 'offers'), shy=('joined', None),
        neutral_again=('explains', 'hip'), happy_again=('clasps', None), sad_again=('pocket', 'pocket'), angry_again=('folded', None), surprised_again=('stops', 'hip'), shy_again=('pocket', 'cheek')),
    'jonah': dict(trunk=dict(bow=3, twist=6, hips=-4, shoulders=-5, head=(3, 4, -3)),
        neutral=('pocket', 'down'), happy=('presents', 'pocket'), sad=('pocket', 'breast'), angry=('stops', 'down'), surprised=('opens', 'opens'), shy=('chin', 'pocket'),
        neutral_again=('pocket', 'pocket'), happy_again=('rubs', None), sad_again=('pocket', 'pocket'), angry_again=('counts', 'hip'), surprised_again=('points', 'pocket'), shy_again=('lapel', 'pocket')),
    'rowan': dict(trunk=dict(bow=1, twist=15, hips=-5, shoulders=-7, head=(2, -4, -4)),
        neutral=('pocket', 'down'), happy=('opens', 'hip'), sad=('down', 'breast'), angry=('hip', 'shakes'), surprised=('shrugs', 'shrugs'), shy=('lapel', 'lapel'),
        neutral_again=('hip', 'down'), happy_again=('hip', 'pocket'), sad_again=('pocket', 'pocket'), angry_again=('folded', None), surprised_again=('stops', 'hip'), shy_again=('collar', 'pocket')),
    'sable': dict(trunk=dict(bow=-4, twist=-8, hips=2, shoulders=3, head=(-3, 0, 4)),
        neutral=(('joined', dict(at=(0, -2.9, 1.7))), None), happy=('opens', 'down'), sad=('hugs', None), angry=('stops', 'down'), surprised=('throat', 'down'), shy=('thinks', None)),
    'idris': dict(trunk=dict(bow=-1, twist=10, hips=-4, shoulders=-6, head=(0, -2, -5)),
        neutral=('down', 'hip'), happy=('weighs', 'hip'), sad=('pocket', 'breast'), angry=('points', 'hip'), surprised=('offers', 'offers'), shy=('collar', 'hip')),
    'hana': dict(trunk=dict(bow=-3, twist=-9, hips=2, shoulders=2, head=(0, -2, 3)),
        neutral=('behind', 'behind'), happy=('opens', 'behind'), sad=('begs', None), angry=('hip', 'hip'), surprised=('behind', 'throat'), shy=('behind', 'collar')),
    'theo': dict(trunk=dict(bow=0, twist=14, hips=-6, shoulders=-7, head=(0, 5, -4)),
        neutral=('lapel', 'pocket'), happy=('counts', 'pocket'), sad=('pocket', 'pocket'), angry=('down', 'shakes'), surprised=('opens', 'down'), shy=('collar', 'pocket')),
    'vivienne': dict(trunk=dict(bow=-4, twist=-18, hips=8, shoulders=9, head=(-3, -6, 8)),
        neutral=('hip', 'down'), happy=('presents', 'hip'), sad=('heart', 'down'), angry=('stops', 'hip'), surprised=('throat', 'down'), shy=('down', 'cheek'),
        neutral_again=('explains', 'hip'), happy_again=('clasps', None), sad_again=('down', 'breast'), angry_again=('folded', None), surprised_again=('offers', 'hip'), shy_again=('collar', 'down')),
    'marlow': dict(trunk=dict(bow=4, twist=14, hips=-4, shoulders=-7, head=(4, 3, -5)),
        neutral=('pocket', 'pocket'), happy=('offers', 'pocket'), sad=('pocket', 'lapel'), angry=('pocket', 'points'), surprised=('cap', 'pocket'), shy=('pocket', 'pocket'),
        neutral_again=('counts', 'pocket'), happy_again=('rubs', None), sad_again=('folded', None), angry_again=('hip', 'pocket'), surprised_again=('shrugs', 'shrugs'), shy_again=('pocket', 'lapel')),
    'ansel': dict(trunk=dict(bow=2, twist=9, hips=-4, shoulders=-6, head=(3, 4, -3)),
        neutral=('pocket', 'down'), happy=('down', 'neck'), sad=('down', 'breast'), angry=('down', 'shakes'), surprised=('opens', 'opens'), shy=('collar', 'pocket'),
        neutral_again=('pocket', 'pocket'), happy_again=('pocket', 'pocket'), sad_again=('pocket', 'pocket'), angry_again=('folded', None), surprised_again=('stops', 'down'), shy_again=('rubs', None)),
    'purser': dict(trunk=dict(bow=-3, twist=10, shoulders=-2, head=(0, 0, -3)),
        neutral=('list', None), happy=('cap', 'behind'), sad=('behind', 'breast'), angry=('behind', 'counts'), surprised=('cap', 'stops'), shy=('chin', 'behind')),
    'frost': dict(trunk=dict(bow=9, twist=10, shoulders=-3, head=(2, -3, -3)),
        neutral=('stick', 'stick'), happy=('opens', 'sticks'), sad=('throat', 'sticks'), angry=('shakes', 'sticks'), surprised=('stops', 'sticks'), shy=('cheek', 'sticks')),
    'lisle': dict(trunk=dict(bow=7, twist=-10, shoulders=4, head=(0, 4, 4)),
        neutral=(('joined', dict(at=(0, -2.9, 1.7))), None), happy=('clasps', None), sad=('down', 'breast'), angry=('counts', 'down'), surprised=('throat', 'stops'), shy=('down', 'cheek')),
    'tomas': dict(trunk=dict(bow=3, twist=16, hips=-4, shoulders=-7, head=(2, -3, -4)),
        neutral=('down', 'pocket'), happy=('opens', 'pocket'), sad=('pocket', 'breast'), angry=('counts', 'pocket'), surprised=('chin', 'pocket'), shy=('down', 'cap')),
    'emil': dict(trunk=dict(bow=4, twist=-13, hips=2, shoulders=4, head=(2, -4, 4)),
        neutral=(('joined', dict(at=(0, -2.9, 1.7))), None), happy=('clasps', None), sad=('pocket', 'breast'), angry=('shakes', 'pocket'), surprised=('shrugs', 'shrugs'), shy=('joined', None)),
    'ottoline': dict(trunk=dict(bow=-3, twist=10, shoulders=-2, head=(-3, 0, -3)),
        neutral=(None, ('joined', dict(at=(0, -2.9, 1.7)))), happy=('presents', 'down'), sad=('throat', 'down'), angry=('down', 'points'), surprised=('cheek', 'cheek'), shy=(None, 'joined')),
    'duke': dict(trunk=dict(bow=-6, twist=7, hips=-2, shoulders=-2, head=(-4, 0, -3)),
        neutral=(('joined', dict(at=(.2, -1.9, 2.5))), None), happy=('steeples', None), sad=('down', 'breast'), angry=('behind', 'points'), surprised=('stops', 'stops'), shy=(('joined', dict(at=(0, -2.3, 2.7))), None)),
    'denny': dict(trunk=dict(bow=7, twist=15, hips=-7, shoulders=-8, head=(4, 5, -4)),
        neutral=('pocket', 'pocket'), happy=('presents', 'pocket'), sad=('pocket', 'breast'), angry=('shakes', 'pocket'), surprised=('stops', 'pocket'), shy=('collar', 'pocket')),
    'countess': dict(trunk=dict(bow=2, twist=-10, hips=3, shoulders=4, head=(2, -6, 4)),
        neutral=('clasps', None), happy=('heart', 'down'), sad=('mouth', 'down'), angry=('fist', 'fist'), surprised=('throat', 'down'), shy=('cheek', 'down')),
    'hetty': dict(trunk=dict(bow=-3, twist=10, hips=-4, shoulders=-4, head=(-2, 3, -4)),
        neutral=('hip', 'hip'), happy=('hip', 'waves'), sad=('down', 'breast'), angry=('hip', 'counts'), surprised=('hip', 'chin'), shy=('cheek', 'hip')),
    'petrie': dict(trunk=dict(bow=0, twist=-12, hips=4, shoulders=5, head=(-3, -4, 5)),
        neutral=('hip', 'collar'), happy=('clasps', None), sad=('down', 'breast'), angry=('hip', 'points'), surprised=('throat', 'down'), shy=('thinks', None)),
    'lottie': dict(trunk=dict(bow=10, twist=10, lift=6, head=(4, -5, -3)),
        neutral=(('joined', dict(at=(0, -2., 2.2))), None), happy=('clasps', None), sad=('throat', 'down'), angry=('shakes', 'down'), surprised=('heart', 'down'), shy=('cheek', 'down')),
    'listener': dict(trunk=dict(bow=8, twist=12, shoulders=-3, head=(3, -3, -3)),
        neutral=(('joined', dict(at=(0, -2.9, 1.7))), None), happy=('clasps', None), sad=('hugs', None), angry=('counts', 'down'), surprised=('throat', 'down'), shy=('down', 'neck')),
}
# What somebody does all the time in one costume.
COSTUMES = {'ansel_hat': ('hat', None), 'ansel_piano': ('plays', None), 'ansel_concert': ('plays', None), 'vane_cuffs': ('cuffed', None), 'lottie_goose': ('goose', None), 'denny_piano': ('plays', None)}


# What a feeling does to every trunk, for who looks to the viewer's right.
FEELINGS = {'neutral': {}, 'happy': dict(bow=-2, lift=1, lean=2, hips=-2), 'sad': dict(bow=5, lift=-3, shoulders=-2), 'angry': dict(bow=-1, lift=2, twist=-5, shoulders=4, lean=-2),
            'surprised': dict(bow=-5, lift=4, lean=-3), 'shy': dict(bow=2, lift=3, twist=5, shoulders=7, lean=2)}


def knows_another(id, feeling):
    """Whether somebody has a second gesture for a feeling."""
    return id not in COSTUMES and feeling + '_again' in PEOPLE[id.split('_')[0]]


def pose(human, id, feeling='neutral', again=False, does=None):
    """Poses a person: see `ACTS` for what arms can do; `does` if it is something else than with that feeling."""
    who = HEROINE if id == 'heroine' else PEOPLE.get(id) or PEOPLE[id.split('_')[0]]
    does = does or COSTUMES.get(id) or who.get(feeling + '_again' * again) or who.get(feeling) or who['neutral']
    human.still, human.room, human.held = id == 'heroine', (SEEN[:, 0], 2.7), []
    t = {**who['trunk'], **(does[2] if len(does) > 2 else {})}
    if id != 'heroine':
        for k, more in FEELINGS[feeling].items(): t[k] = t.get(k, 0) + more * (1 if k in ('bow', 'lift') else np.sign(t['twist']))
    nod, tilt, to = t['head']
    trunk(human, **{**t, 'head': (nod, tilt, to + FACE)})
    for side, what in sorted(zip('RL', does), key=lambda a: a[1] != 'down'): act(human, side, what)
    return human
