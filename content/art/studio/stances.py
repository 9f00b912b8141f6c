"""How everybody stands, and what their arms do with each feeling."""
import numpy as np
import human as h
import gestures as g
from human import turn, unit


def trunk(human, bow=0, lean=0, twist=0, hips=0, shoulders=0, lift=0, head=(0, 0, 0)):
    """Puts the trunk under a head that stays where it is. bow: forward, lean: to the viewer's right, twist: chest to the viewer's right, hips: how much
    higher the one on the viewer's right is, shoulders: the same of them, lift: both up; `head`: nod, tilt and turn in the room. All in degrees."""
    human.relax()
    human.rotate('root', (0, 0, 1), hips).rotate('root', (0, 1, 0), twist * .35)
    human.spine(bow=bow, lean=lean + hips - shoulders * .8, twist=twist * .65)
    for s, m in (('L', 1), ('R', -1)): human.rotate('clavicle.' + s, (0, 0, 1), shoulders * .6 + lift * m)
    human.bend()
    nod, tilt, to = head
    g.look(human, to, nod, tilt)
    human.move = human.move + human.start('head') - human.at['head']
    human.bend()
    return human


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


def down(human, side, out=.13, forth=.08, bend=.975, curl=1.3, **more):
    """Down beside the body, a little bent."""
    free(human, side, (out, -bend, forth), (-.1, -1, .2), (.8, .0, .6), curl, wish=(.5, 0, -1), thumb=(10, 12, 14), **more)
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


def folded(human, side, high=0., **more):
    """Both arms crossed before the chest; `side` is the one on top."""
    under = 'RL'[side == 'R']
    m = 1 if side == 'L' else -1
    human.bend()
    far = np.linalg.norm(human.v[g.vertex(f'ribs.{side}')] - human.at['upperarm01.' + under]) - .8 * reach(human, under)
    g.lay(human, under, f'ribs.{side}', (m, .1, -.5), wish=(.5, -1, .2), shift=(-m * max(far, 0), high, .3), ease=.2)
    g.lay(human, side, f'upperarm.{under}', (-m, .35, -.2), wish=(.5, -1, .3), shift=(0, high, 0), ease=.3, yaw=15)
    return human


def joined(human, side, at=(0, -.7, 1.5), rise=.5, where='handback', **more):
    """One hand in the other; `side` is the one on top, `at` where they are, from between the shoulders."""
    under = 'RL'[side == 'R']
    m = 1 if side == 'L' else -1
    human.bend()
    p = (human.at['upperarm01.L'] + human.at['upperarm01.R']) / 2 + human.R['spine01'] @ np.array(at, float)
    f = unit((m, rise, .1))
    g.arm(human, under, p - f * .7, f, (0, .5, 1), (.8, -1, -.1), body=g.Body((human, g.ARM[under] + g.HEAD)))
    g.relaxed(human, under, 1.6, 1, (14, 14, 14))
    return g.lay(human, side, f'{where}.{under}', (-m, rise * .6, .1), wish=(.8, -1, -.1), most=(60, 45, 30), yaw=20)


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


def behind(human, side):
    """A hand on the small of the back."""
    m = 1 if side == 'L' else -1
    human.bend()
    p = human.v[g.vertex('back')] * (1, 1, 0) + human.R['spine03'] @ np.array([.75 * m, .1, -1.5]) + np.array([0, 0, human.at['spine03'][2]])
    g.arm(human, side, p, (-m, -.15, 0), (0, 0, -1), (1, -.5, -.8), ease=False)
    return g.relaxed(human, side, 1.5)


def points(human, side, **more):
    free(human, side, **{**dict(at=(-.02, -.16, .44), fingers=(.12, 1, .12), back=(.75, -.1, -.7), wish=(.5, -1, 0)), **more})
    human.fingers(side, each=[(4, 10, 6), (48, 62, 30), (58, 70, 32), (62, 72, 34)], thumb=(26, 30, 30), spread=g._splay(0)).bend()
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
    grip = s + np.array([-.15 * m, -2.75, 1.7])
    way = unit((.15 * m, 0, 1))
    g.grip(human, side, g.Rod(grip - way, grip + way, .13), grip, (.25 * m, 1, -.1), wish=(.6, -1, -.5), thumb=(30, 25, 20))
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
    joined(human, side, at=(0, -1., 1.7), rise=.75)
    w = [(human.at['wrist.' + s] - unit(human.at['wrist.' + s] - human.at['lowerarm01.' + s]) * .28, unit(human.at['wrist.' + s] - human.at['lowerarm01.' + s])) for s in 'RL']
    human.held.append(('cuffs', *w))
    return human


def writes(human, side):
    """A pencil over a list, which we see from behind."""
    other = 'RL'[side == 'R']
    m = 1 if other == 'L' else -1
    at = middle(human, (.45 * m, -1.3, 2.3))
    face = unit((-.1 * m, .62, -.78))
    F = h.frame((-1, 0, -.1 * m), face)[:, [0, 2, 1]]
    F[:, 1] *= np.sign(F[1, 1])
    F[:, 0] = np.cross(F[:, 1], F[:, 2])
    human.held.append(('sheet', at, F))
    bring(human, other, at - F[:, 1] * .75 - face * .12 + np.array([.55 * m, 0, 0]), (-.55 * m, .8, .15), (.2 * m, -.45, .85), loose=.45)
    tip = at + F[:, 1] * .75 + face * .05 + np.array([-.2 * m, 0, 0])
    end = tip + unit((-.45 * m, .9, .25)) * 1.5
    bring(human, side, tip + (end - tip) * .28, (.7 * m, -.5, .35), (-.1 * m, .75, .6))
    human.held.append(('pencil', tip, end))
    return human


def plays(human, side):
    """Hands on a piano's keys, which stands between him and us."""
    at = middle(human, (0, -1.55, 1.9))
    tilt = turn((1, 0, 0), 32)
    human.held.append(('piano', at, tilt))
    for s, m in (('L', 1), ('R', -1)):
        p = at + tilt @ np.array([(1.05 if s == 'L' else .8) * m, .1, .8])
        f, b = tilt @ unit((-.25 * m, -.12, 1)), tilt @ unit((.1 * m, 1, .15))
        g.relaxed(human, s, 1.7, 4, (6, 10, 14), vary=m)
        for _ in range(3):
            wrist = p - f * 1.55 + b * .42 if _ == 0 else wrist + p - (g.tip(human, s, 3) + g.tip(human, s, 2)) / 2
            g.arm(human, s, wrist, f, b, (1, -.7, -.3))
    return human


def fruit(human, side):
    """Something round in an open hand."""
    free(human, side, (-.06, -.17, .42), (.25, .75, .5), (.35, -.8, -.5), .5, spread=3)
    p, n = human.palm(side)
    ball = g.Ball(p + n * .52 + (g.tip(human, side, 3) - p) * .22, .37)
    human.held.append(('orange', ball.at, ball.radius))
    return g.settle(human, side, ball, (40, 45, 30), spread=5, thumb=(30, 20, 20))


ACTS = {
    'stick': stick, 'sticks': lambda human, side: stick(human, side, True), 'hat': hat, 'cuffed': cuffed, 'writes': writes, 'plays': plays, 'fruit': fruit,
    'down': down, 'folded': folded, 'joined': joined, 'thinks': thinks, 'behind': behind, 'points': points,
    'fist': lambda human, side, **more: down(human, side, curl=4.2, **more),
    'heart': on('heart', (-.9, .5, 0), own=False),
    'breast': on('heart', (-.9, .45, 0)),
    'collar': on('collar', (-.8, .6, 0), by='tips'),
    'throat': on('throat', (-.6, .8, 0), by='tips'),
    'shoulder': on('shoulder', (-.7, .7, -.2), own=False, wish=(.2, -1, .3)),
    'arm': on('upperarm', (-1, .35, -.2), own=False, wish=(.3, -1, .4), shift=(0, -.2, 0)),
    'nape': on('neck', (-.25, .3, -1), wish=(.5, -1, .5), ease=.5, yaw=45),
    'lapel': on('lapel', (-.35, 1, 0), by='tips', most=(60, 60, 30), lift=5),
    'pocket': on('pocket', (-.4, -1, .1), wish=(.8, -.2, -.8), ease=.3),
    'hip': on('waist', (-.5, -.5, 1), wish=(1, -.1, -.1), ease=.12, shift=(0, 0, .35)),
    'cap': on('temple', (-.35, .9, -.3), by='tips', wish=(1, -.5, .2), gap=.12, shift=(.1, .2, 0)),
    'cheek': on('jowl', (-.1, .8, -.6), by='tips', yaw=50, wish=(.4, -1, .3)),
    'hair': on('ear', (-.2, .7, -.7), by='tips', wish=(.8, -.6, .2)),
    'offers': air((-.05, -.1, .42), (.55, .75, .3), (-.7, -.1, -.6), curl=.7),
    'opens': air((-.06, -.15, .45), (.6, .6, .4), (-.1, -.9, -.5), curl=.8),
    'stops': air((-.02, -.13, .4), (.28, 1, .12), (.55, .1, -.8), curl=1.3, spread=1),
    'lock': on('neck', (-.5, .75, 0), by='tips', most=(45, 50, 25), thumb=(30, 30, 25)),
}


def act(human, side, what):
    if what is None: return
    name, more = (what, {}) if isinstance(what, str) else what
    ACTS[name](human, side, **more)


# What the arms do: the right one (on the viewer's left) and the left one; None where the other's act needs both. A third value changes the trunk.
HEROINE = dict(trunk=dict(bow=-2, lean=1, twist=-20, hips=4, shoulders=6, head=(3, -4, 5)),
    resting=('down', 'down'),
    neutral=(('lapel', dict(gap=.08)), 'down'), neutral_again=('hip', 'down'),
    happy=('opens', 'down'), happy_again=('down', 'breast'),
    sad=('shoulder', 'down'), sad_again=('throat', 'down'),
    angry=('folded', None), angry_again=('hip', 'stops'),
    surprised=('breast', 'stops'), surprised_again=('down', 'cheek'),
    shy=('hair', 'down'), shy_again=('down', 'lock'),
)
PEOPLE = {
    'elias': dict(trunk=dict(twist=16, lean=-1, hips=-3, shoulders=-5, head=(2, 3, -4)),
        neutral=('down', 'pocket'), happy=('breast', 'down'), sad=('arm', 'down'), angry=('folded', None), surprised=('down', 'opens'), shy=('nape', 'down')),
    'mira': dict(trunk=dict(twist=-18, hips=5, shoulders=7, head=(0, -5, 5)),
        neutral=('hip', 'down'), happy=('hip', 'opens'), sad=('down', 'shoulder'), angry=('hip', 'hip'), surprised=('breast', 'stops'), shy=(None, 'joined')),
    'vane': dict(trunk=dict(bow=-3, twist=18, hips=-3, shoulders=-4, head=(-3, 2, -6)),
        neutral=('lapel', 'pocket'), happy=('offers', 'pocket'), sad=(None, 'thinks'), angry=(('joined', dict(where='wrist')), None), surprised=('breast', 'pocket'), shy=('collar', 'pocket')),
    'corvin': dict(trunk=dict(bow=-2, twist=-16, hips=4, shoulders=5, head=(0, 4, 5)),
        neutral=('lapel', 'pocket'), happy=('pocket', 'opens'), sad=('down', 'breast'), angry=('thinks', None), surprised=('opens', 'opens'), shy=('collar', 'pocket')),
    'tilda': dict(trunk=dict(bow=4, twist=12, hips=-2, shoulders=-3, head=(2, 3, -3)),
        neutral=('folded', None), happy=('hip', 'fruit'), sad=('pocket', 'pocket'), angry=('points', 'hip'), surprised=('hip', 'collar'), shy=('nape', 'down')),
    'jonah': dict(trunk=dict(bow=3, twist=-15, hips=4, shoulders=6, head=(3, 4, 4)),
        neutral=('collar', 'pocket'), happy=('pocket', 'opens'), sad=('pocket', 'pocket'), angry=('down', 'stops'), surprised=('collar', 'collar'), shy=('pocket', 'nape')),
    'rowan': dict(trunk=dict(bow=1, twist=17, hips=-4, shoulders=-6, head=(2, -4, -4)),
        neutral=('lapel', 'down'), happy=('opens', 'lapel'), sad=('pocket', 'pocket'), angry=('folded', None), surprised=('down', 'breast'), shy=('nape', 'down')),
    'sable': dict(trunk=dict(bow=-4, twist=-12, shoulders=2, head=(-3, 0, 4)),
        neutral=('joined', None), happy=('throat', 'down'), sad=('shoulder', 'down'), angry=('stops', 'down'), surprised=('breast', 'down'), shy=('thinks', None)),
    'idris': dict(trunk=dict(bow=-1, twist=18, hips=-3, shoulders=-4, head=(0, -2, -5)),
        neutral=('folded', None), happy=('opens', 'hip'), sad=('down', 'breast'), angry=('hip', 'stops'), surprised=('stops', 'down'), shy=('nape', 'hip')),
    'hana': dict(trunk=dict(bow=-3, twist=-9, shoulders=1, head=(0, -2, 3)),
        neutral=('behind', 'behind'), happy=('breast', 'behind'), sad=('joined', None), angry=('folded', None), surprised=('behind', 'collar'), shy=('down', 'shoulder')),
    'theo': dict(trunk=dict(bow=0, twist=14, hips=-5, shoulders=-5, head=(0, 5, -4)),
        neutral=('lapel', 'lapel'), happy=('opens', 'lapel'), sad=('heart', 'pocket'), angry=('fist', 'stops'), surprised=('stops', 'stops'), shy=('nape', 'pocket')),
    'vivienne': dict(trunk=dict(bow=-4, twist=-24, hips=7, shoulders=8, head=(-3, -6, 8)),
        neutral=('hip', 'down'), happy=('hair', 'hip'), sad=('shoulder', 'down'), angry=('hip', 'hip'), surprised=('collar', 'down'), shy=('thinks', None)),
    'marlow': dict(trunk=dict(bow=4, twist=14, hips=-3, shoulders=-6, head=(4, 3, -5)),
        neutral=('pocket', 'pocket'), happy=('breast', 'pocket'), sad=('nape', 'pocket'), angry=('thinks', None), surprised=('down', 'lapel'), shy=('collar', 'pocket')),
    'ansel': dict(trunk=dict(bow=3, twist=-17, hips=4, shoulders=5, head=(3, 4, 5)),
        neutral=('pocket', 'lapel'), happy=('breast', 'pocket'), sad=('arm', 'down'), angry=('folded', None), surprised=('collar', 'down'), shy=('joined', None)),
    'purser': dict(trunk=dict(bow=-3, twist=10, shoulders=-2, head=(0, 0, -3)),
        neutral=('writes', None), happy=('cap', 'behind'), sad=('breast', 'behind'), angry=('folded', None), surprised=('down', 'stops'), shy=('thinks', None)),
    'frost': dict(trunk=dict(bow=9, twist=10, shoulders=-3, head=(2, -3, -3)),
        neutral=('stick', 'stick'), happy=('opens', 'sticks'), sad=('breast', 'sticks'), angry=('points', 'sticks'), surprised=('collar', 'sticks'), shy=('cheek', 'sticks')),
    'lisle': dict(trunk=dict(bow=7, twist=-12, shoulders=4, head=(0, 4, 4)),
        neutral=('joined', None), happy=('stops', 'breast'), sad=('breast', 'down'), angry=('hip', 'down'), surprised=('collar', 'stops'), shy=('shoulder', 'down')),
    'tomas': dict(trunk=dict(bow=3, twist=16, hips=-3, shoulders=-6, head=(2, -3, -4)),
        neutral=('down', 'pocket'), happy=('breast', 'pocket'), sad=('arm', 'down'), angry=('folded', None), surprised=('down', 'breast'), shy=('pocket', 'lapel')),
    'emil': dict(trunk=dict(bow=4, twist=-13, hips=2, shoulders=4, head=(2, -4, 4)),
        neutral=('pocket', 'down'), happy=('breast', 'pocket'), sad=('pocket', 'pocket'), angry=(None, 'folded'), surprised=('stops', 'pocket'), shy=('pocket', 'nape')),
    'ottoline': dict(trunk=dict(bow=-3, twist=10, shoulders=-2, head=(-3, 0, -3)),
        neutral=(None, 'joined'), happy=('down', 'stops'), sad=('breast', 'down'), angry=('points', 'behind'), surprised=('collar', 'down'), shy=('thinks', None)),
}
# What somebody does all the time in one costume.
COSTUMES = {'ansel_hat': ('hat', None), 'ansel_piano': ('plays', None), 'ansel_concert': ('plays', None), 'vane_cuffs': ('cuffed', None)}


# What a feeling does to every trunk, for who looks to the viewer's right.
FEELINGS = {'neutral': {}, 'happy': dict(bow=-2, lift=1), 'sad': dict(bow=5, lift=-3), 'angry': dict(bow=-1, lift=2, twist=-5), 'surprised': dict(bow=-5, lift=4),
            'shy': dict(bow=2, lift=3, twist=5)}


def pose(human, id, feeling='neutral', again=False):
    """Poses a person: see `ACTS` for what arms can do."""
    who = HEROINE if id == 'heroine' else PEOPLE.get(id) or PEOPLE[id.split('_')[0]]
    does = COSTUMES.get(id) or who.get(feeling + '_again' * again) or who.get(feeling) or who['neutral']
    human.still, human.room, human.held = id == 'heroine', 2.55, []
    t = {**who['trunk'], **(does[2] if len(does) > 2 else {})}
    if id != 'heroine':
        for k, more in FEELINGS[feeling].items(): t[k] = t.get(k, 0) + more * (np.sign(t['twist']) if k == 'twist' else 1)
    trunk(human, **t)
    for side, what in sorted(zip('RL', does), key=lambda a: a[1] != 'down'): act(human, side, what)
    return human
