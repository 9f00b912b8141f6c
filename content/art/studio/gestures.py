"""Arms and hands that come to lie on something: on one's own body, on somebody else's, in another hand, round a stick.

Everything here poses a `Human` whose spine and head are already in place. `side` is 'R' or 'L', the person's own."""
import numpy as np
from scipy.spatial import cKDTree
from scipy.spatial.transform import Rotation, Slerp
import human as h
from human import frame, norm, turn, unit

CLOTH = .14                                                  # how thick clothes are, if nobody says so (`human.cloth`)
_SKIN = np.unique(h.SKIN)


def _weight(*starts):
    """How much each vertex belongs to bones whose names begin so."""
    b = np.array([n.startswith(starts) for n in h._BN])
    return (h._SW * b[h._SI]).sum(1)


HEAD = _weight('head', 'jaw', 'neck', 'oris', 'levator', 'special', 'temporalis', 'orbicularis', 'oculi', 'risorius', 'tongue', 'eye')
_digits = ('wrist', 'metacarpal', 'finger')
HAND = {s: sum(_weight(*[n for n in h._BN if n.startswith(d) and n.endswith('.' + s)]) for d in _digits) for s in 'RL'}
ARM = {s: HAND[s] + _weight(*[n + '.' + s for n in ('upperarm01', 'upperarm02', 'lowerarm01', 'lowerarm02')]) for s in 'RL'}
LOWER = {s: _weight('lowerarm01.' + s, 'lowerarm02.' + s) for s in 'RL'}
FINGER = {s: np.array([sum(_weight(f'finger{f}-{j}.{s}') for j in (1, 2, 3)) for f in range(1, 6)]) for s in 'RL'}
TRUNK = _weight('spine', 'breast', 'pelvis', 'root')
_bare = np.clip(HEAD + HAND['R'] + HAND['L'], 0, 1)          # skin that no clothes cover
_norm = h.normals(h.BASE, h.SKIN)

# Places on the body, as x and y of the base mesh from the front (x for the left side), or with z as a point near it.
# Besides these, `vertex` knows upperarm, elbow, forearm, wrist, handback and palm.
PLACES = {'chin': (0, 6.28), 'cheek': (.55, 6.85), 'jaw': (.5, 6.45), 'temple': (.72, 7.35, .9), 'ear': (.85, 7.0, .4), 'neck': (.45, 6.1, .2), 'jowl': (.62, 6.55, .95), 'nape': (.3, 6.25, -.6),
          'throat': (0, 5.75), 'collar': (.35, 5.4), 'lapel': (.55, 4.9), 'chest': (.1, 4.75), 'heart': (.45, 4.7), 'shoulder': (1.65, 5.9, .3), 'ribs': (1.2, 3.4, .9),
          'belly': (0, 2.7), 'waist': (1.25, 2.75, .6), 'hip': (1.5, 1.75, .55), 'pocket': (1.2, 1.0, 1.0), 'back': (.3, 2.9, -.8), 'shoulderblade': (.8, 4.6, -1), 'thigh': (1.1, -1., 1.3),
          'knee': (1.2, -3.6, 1.2), 'shin': (1.45, -5.2, 1.), 'crown': (0, 8.4, .3), 'forehead': (0, 7.7)}
_base = h.Human({})
_found = {}


def _along(bone, part, toward):
    """The vertex of a limb at a part of its length, that looks most towards a direction of the base mesh."""
    a, b = _base.start(bone), _base.end(bone)
    p = a + (b - a) * part + unit(toward) * .5
    own = _SKIN[_weight(bone)[_SKIN] > .5]
    return own[np.argmin(np.linalg.norm(h.BASE[own] - p, axis=1))]


def vertex(where):
    """The skin's vertex at a place: 'heart' or 'cheek.R' by name, (x, y) from the front or (x, y, z) near it on the base mesh, or its number."""
    if np.isscalar(where) and not isinstance(where, str): return int(where)
    key = where if isinstance(where, str) else tuple(where)
    if key in _found: return _found[key]
    if isinstance(where, str):
        name, _, s = where.partition('.')
        m = -1 if s == 'R' else 1
        if name in ('upperarm', 'forearm', 'wrist', 'elbow', 'handback', 'palm'):
            bone = {'upperarm': 'upperarm02', 'elbow': 'lowerarm01', 'forearm': 'lowerarm01', 'wrist': 'lowerarm02', 'handback': 'metacarpal2', 'palm': 'metacarpal2'}[name] + '.' + s
            k = _base.start(f'finger3-1.{s}') - _base.start('wrist.' + s)
            back = np.cross(k, _base.start(f'finger2-1.{s}') - _base.start(f'finger5-1.{s}')) * (-1 if s == 'L' else 1)
            out = _along(bone, {'upperarm': .4, 'elbow': 0, 'forearm': .6, 'wrist': .6, 'handback': .6, 'palm': .6}[name],
                         {'handback': back, 'palm': -back, 'forearm': back, 'upperarm': (m * .45, .4, 1)}.get(name, (m, .3, .2)))
            _found[key] = out
            return out
        p = PLACES[name]
        p = (p[0] * m, *p[1:])
    else: p = where
    own = _SKIN[(ARM['R'] + ARM['L'])[_SKIN] < .3]
    if len(p) == 2: own = own[_norm[own, 2] > .1]
    d = np.linalg.norm(h.BASE[own][:, :len(p)] - p, axis=1)
    if len(p) == 2: d -= h.BASE[own, 2] * .3
    _found[key] = own[np.argmin(d)]
    return _found[key]


class Body:
    """The surface of people, with their clothes, as hands feel it. `without`: vertices' weights that don't count."""

    def __init__(self, *parts):
        P, N = [], []
        for human, without in parts:
            v, f = h.finer(human.v, h.SKIN, 1)
            n = h.normals(v, f)
            w = np.c_[np.zeros(len(h.BASE)) if without is None else without, _bare]
            w = h.finer(w, h.SKIN, 1)[0]
            keep = np.unique(f)
            keep = keep[w[keep, 0] < .25]
            thick = getattr(human, 'cloth', CLOTH) * (1 - w[keep, 1:])
            P.append(v[keep] + n[keep] * thick)
            N.append(n[keep])
        self.p, self.n = np.concatenate(P), np.concatenate(N)
        self.tree = cKDTree(self.p)

    def away(self, x):
        """How far points are outside, and where outside is."""
        d, i = self.tree.query(x, 4)
        w = 1 / (d + .02)
        w /= w.sum(1, keepdims=True)
        n = norm((self.n[i] * w[..., None]).sum(1))
        a = (((x[:, None] - self.p[i]) * self.n[i]).sum(2) * w).sum(1)
        return np.where(d[:, 0] > .7, np.maximum(a, d[:, 0]), a), n

    def around(self, x, size=.45):
        """Which way a patch of the surface looks."""
        i = self.tree.query_ball_point(x, size) or [self.tree.query(x)[1]]
        return unit(self.n[i].mean(0))


class Rod:
    """A stick, a cup, a rail: what is round, from `a` to `b`."""

    def __init__(self, a, b, radius):
        self.a, self.d, self.radius = np.array(a, float), unit(np.subtract(b, a)), radius

    def away(self, x):
        q = x - self.a
        q = q - (q @ self.d)[:, None] * self.d
        L = np.linalg.norm(q, axis=1)
        return L - self.radius, q / np.maximum(L, 1e-9)[:, None]


class Ball:
    def __init__(self, at, radius): self.at, self.radius = np.array(at, float), radius

    def away(self, x):
        q = x - self.at
        L = np.linalg.norm(q, axis=1)
        return L - self.radius, q / np.maximum(L, 1e-9)[:, None]


class Plane:
    """A table."""

    def __init__(self, at, up): self.at, self.up = np.array(at, float), up

    def away(self, x): return (x - self.at) @ self.up, np.broadcast_to(self.up, x.shape)


class Solid(Body):
    """The surface of things, as hands feel it: of any shape, if its meshes are fine enough."""

    def __init__(self, *meshes):
        self.p, self.n = (np.concatenate([getattr(m, k) for m in meshes]) for k in ('v', 'normals'))
        self.tree = cKDTree(self.p)


# ---- the arm

def strain(human, side, wrist, elbows, hand):
    """How far from ease an arm is with its elbow at each of some places: shoulders turn, forearms twist and wrists bend only so far. `hand`: the fingers' direction and the back's."""
    m, A, trunk = 1 if side == 'L' else -1, human.at['upperarm01.' + side], human.R['spine01']
    along = lambda v: v / np.linalg.norm(v, axis=1, keepdims=True)
    high, low, (f, b) = along(elbows - A), along(wrist - elbows), hand
    axis = np.cross(high, low)                                  # of the elbow's joint
    axis = along(np.where(np.linalg.norm(axis, axis=1, keepdims=True) > .02, axis, -m * trunk[:, 0]))
    u, bends = high @ trunk * (m, 1, 1), np.cross(axis, high) @ trunk * (m, 1, 1)
    hangs = np.cross((0, -1, 0), u)                             # from an arm that hangs, whose forearm bends forward
    forward = np.array([0, 0, 1]) + np.cross(hangs, (0, 0, 1)) + np.cross(hangs, np.cross(hangs, (0, 0, 1))) / np.maximum(1 - u[:, 1:2], .05)
    out = -np.degrees(np.arctan2((np.cross(forward, bends) * u).sum(1), (forward * bends).sum(1)))
    rest = -axis * m                                            # where the back of a hand looks whose thumb is up
    twist = np.degrees(np.arctan2((np.cross(rest, b) * low).sum(1), rest @ b))
    flex, across = np.degrees(np.arctan2(low @ b, low @ f)), np.degrees(np.arcsin(np.clip(low @ np.cross(f, b), -1, 1)))
    beyond = lambda x, most, far: (np.maximum(x - most, 0) / far) ** 2
    hidden = lambda x: 6 * np.tanh(x / 6)                       # a sleeve hides how far an arm is turned in itself, and no elbow that sticks out
    shoulder = hidden(beyond(out, 45, 30) + beyond(-out, 80, 25)) * np.clip((.75 - u[:, 1]) / .3, 0, 1)          # of a lifted arm, nobody can tell
    shoulder += beyond(-u[:, 2], .5, .2) + beyond(-u[:, 0] - .5 * np.maximum(u[:, 2], 0), .1, .2) + beyond(u[:, 1], -.5, .4)          # and elbows would rather hang
    return shoulder + hidden(beyond(np.abs(twist), 65, 20)) + (flex / 55) ** 2 + (flex / 65) ** 6 + (across / 22) ** 2


def strains(human, side):
    """How far from ease an arm is as it is posed: below 4 nobody sees it, above 8 everybody."""
    R = human.R['wrist.' + side]
    return strain(human, side, human.at['wrist.' + side], human.at['lowerarm01.' + side][None], [R @ way for way in human.hand(side)])[0]


def elbow(human, side, wrist, hand, wish, body=None):
    """Where an elbow hangs so that the arm is at ease, and how far from ease that is: `hand` are the fingers' direction and the back's,
    `wish` where the elbow would rather be, `body` what it keeps out of."""
    s = '.' + side
    A, W = human.at['upperarm01' + s], np.array(wrist, float)
    a0, e0, w0 = (human.start(b + s) for b in ('upperarm01', 'lowerarm01', 'wrist'))
    la, lb = np.linalg.norm(e0 - a0), np.linalg.norm(w0 - e0)
    d = W - A
    far = np.linalg.norm(d) / (la + lb)                         # no arm is longer than it is, and none folds up wholly
    L = np.clip(np.linalg.norm(d), abs(la - lb) + .05, (la + lb) * .998)
    d = unit(d)
    x = (la * la - lb * lb + L * L) / (2 * L)
    r = np.sqrt(max(la * la - x * x, 0))
    wish = unit(wish)
    u = unit(wish - (wish @ d) * d)
    v = np.cross(d, u)
    t = np.radians(np.arange(-175, 176, 7))[:, None]
    out = np.cos(t) * u + np.sin(t) * v
    E = A + d * x + out * r
    cost = strain(human, side, A + d * L, E, hand) + (t[:, 0] / np.radians(45)) ** 2 + max(far - 1, 0) * 100 + max(.36 - far, 0) * 60
    if getattr(human, 'room', None): cost += np.clip(np.abs(E @ human.room[0]) - human.room[1], 0, 2) * 12         # the edge of the stage
    if body is not None:
        for k, room in ((.6, .3), (1., .4)): cost += np.clip(room - body.away(A + (E - A) * k)[0], 0, 1) * 12
        cost += np.clip(.35 - body.away(E + (W - E) * .35)[0], 0, 1) * 12
    k = np.argmin(cost)
    return out[k], cost[k]


def arm(human, side, wrist, fingers, back, wish=(.3, -1, -.2), ease=True, body=None):
    """Brings a hand to a place. The shoulder rises with the arm, as far as it does in life. `wish`: where the elbow would rather be, as for the left side."""
    s = '.' + side
    m = 1 if side == 'L' else -1
    f = unit(fingers)
    b = unit(np.array(back, float) - np.dot(back, f) * f)
    human.bend()
    e = wish = human.R['root'] @ (np.array(wish, float) * (m, 1, 1))
    base = human.local.get('clavicle' + s, np.eye(3))
    for last in (False, False, True):
        if ease: e = elbow(human, side, wrist, (f, b), wish, body)[0]
        human.reach(side, wrist, elbow=e, fingers=f, back=b)
        if last or getattr(human, 'still', False): break
        up = unit(human.at['lowerarm01' + s] - human.at['upperarm01' + s])
        trunk = human.R['spine01']
        rise = np.degrees(np.arcsin(np.clip(up @ trunk[:, 1], -1, 1)))
        forth = np.degrees(np.arcsin(np.clip(up @ trunk[:, 2], -1, 1)))
        human.local['clavicle' + s] = turn((0, 0, 1), m * np.clip((rise + 50) * .27, -2, 30)) @ turn((0, 1, 0), -m * np.clip(forth * .22, -6, 18)) @ base
        human.bend()
    human.last = {**getattr(human, 'last', {}), side: (np.array(wrist, float), f, b, e)}
    return human


def _again(human, side, shift, out=None):
    w, f, b, e = human.last[side]
    e = e if out is None else e + out
    human.last[side] = (w + shift, f, b, e)
    human.reach(side, w + shift, elbow=e, fingers=f, back=b)


def clear(human, side, body, gap=0., times=6, hold=False):
    """Moves an arm out of what it sinks in; only its elbow if the hand is to `hold` its place."""
    part = LOWER[side] if hold else LOWER[side] + HAND[side] - FINGER[side].sum(0)
    own = _SKIN[part[_SKIN] > .6]
    for _ in range(times):
        d, n = body.away(human.v[own])
        k = np.argmin(d)
        if d[k] > gap - .02: break
        push = unit(n[d < gap - .02].mean(0)) * (gap - d[k])
        _again(human, side, push * (0 if hold else 1.1), push * (1.2 if hold else .5))
    return human


# ---- heads

def way(human):
    """Which way somebody faces, in degrees to the viewer's right."""
    z = human.R['root'][:, 2]
    return np.degrees(np.arctan2(z[0], z[2]))


def look(human, to=0, nod=0, tilt=0):
    """Turns a head as the room has it; the neck goes along. `to`: which way it faces, `nod`: down, `tilt`: to the person's left."""
    return heads(human, turn((0, 1, 0), to) @ turn((1, 0, 0), nod) @ turn((0, 0, 1), -tilt))


def heads(human, top):
    """Turns a head to a frame of the room; the neck goes along."""
    human.bend()
    between = Slerp([0, 1], Rotation.from_matrix([human.R['spine01'], top]))
    for b, k in (('neck01', .25), ('neck02', .5), ('neck03', .75)): human.world[b] = between(k).as_matrix()
    human.world['head'] = top
    human.bend()
    return human


MOUTH, FOREHEAD = 474, vertex((0, 7.75))


def faces(one, other, down=10, tilt=12, gap=0., place=MOUTH, its=None, bow=20, to=None, seen=0):
    """Two who look at each other from near: `other` comes so that two places of their faces meet, as mouths do in a kiss. `one` looks `down`,
    the other one as much up; both bow until there is room for their trunks, `one` until nobody has to fly. `to`: which way `one` looks, if not straight on; `seen`: how far both faces turn to the viewer."""
    a, bowed = way(one) if to is None else to, 0
    stands = other.move[1]
    its = place if its is None else its
    for _ in range(24):
        look(one, a - seen * np.sign(a), down, -tilt)
        look(other, a + 180 + seen * np.sign(a), -down, -tilt)
        d = np.array([np.sin(np.radians(a)), 0, np.cos(np.radians(a))])
        other.move = other.move + one.v[place] - other.v[its] + d * gap
        other.bend()
        high = other.move[1] - stands
        body = Body((other, 1 - TRUNK))
        room = body.away(one.v[_SKIN[TRUNK[_SKIN] > .8][::4]])[0].min()
        if (room > .02 and abs(high) < .5) or bowed > bow: break
        if high > .5: one.spine(bow=2); bowed += 2
        elif high < -.5: other.spine(bow=2); bowed += 2
        else: one.spine(bow=1); other.spine(bow=1); bowed += 1
    return other


# ---- legs

def leg(human, side, ankle, knee=(0, 0, 1), toes=None, sole=(0, 1, 0)):
    """Brings an ankle to a place. `knee`: where that would rather be; `toes`: where they point; `sole`: what is up for the foot."""
    s = '.' + side
    A, W = human.at['upperleg01' + s], np.array(ankle, float)
    a0, e0, w0 = (human.start(b + s) for b in ('upperleg01', 'lowerleg01', 'foot'))
    la, lb = np.linalg.norm(e0 - a0), np.linalg.norm(w0 - e0)
    L = np.clip(np.linalg.norm(W - A), abs(la - lb) + .3, (la + lb) * .999)
    d = unit(W - A)
    W = A + d * L
    x = (la * la - lb * lb + L * L) / (2 * L)
    u = unit(np.array(knee, float) - np.dot(knee, d) * d)
    E = A + d * x + u * np.sqrt(max(la * la - x * x, 0))
    side0 = np.array([1., 0, 0])
    side1 = unit(np.cross(E - A, -u) if L > (la + lb) * .99 else np.cross(E - A, W - E))
    if side1 @ (human.R['root'] @ side0) < 0: side1 = -side1
    for b, near, far, n0, n1 in (('upperleg0', a0, e0, A, E), ('lowerleg0', e0, w0, E, W)):
        R = frame(n1 - n0, side1) @ frame(far - near, side0).T
        for k in '12': human.world[b + k + s] = R
    t = np.array(toes if toes is not None else human.R['root'] @ np.array([.25 if side == 'L' else -.25, 0, 1]), float)
    human.world['foot' + s] = frame(sole, t) @ frame((0, 1, 0), (0, 0, 1)).T
    human.bend()
    return human


def floor(human): return human.rest[_SKIN, 1].min() + human.move[1]


def _tip(human, axis, degrees): human.local['root'] = human.local.get('root', np.eye(3)) @ turn(axis, degrees)      # the hips, as they face


def stand(human, weight='R', apart=1.5, step=.4, hips=3.5):
    """Stands on one leg more than on the other; `step`: how far the other foot is in front. Comes before the spine."""
    m = 1 if weight == 'L' else -1
    ground, R, foot = floor(human), human.R['root'].copy(), human.start('foot.L')[1] - human.rest[_SKIN, 1].min()
    middle = human.at['root'] * (1, 0, 1)
    _tip(human, (0, 0, 1), hips * m)
    human.move = human.move + R @ np.array([.35 * m, -.1, 0])
    human.bend()
    for s, k in (('L', 1), ('R', -1)):
        idle = s != weight
        ankle = middle + R @ np.array([k * (apart / 2 + .15 * idle), 0, .55 + step * idle]) + np.array([0, ground + foot, 0])
        leg(human, s, ankle, R @ np.array([.25 * k, 0, 1]), R @ np.array([(.45 if idle else .2) * k, 0, 1]))
    return human


def sit(human, height=4.4, knees=1.6, feet=(0, 0), bow=0):
    """Sits on something of a height, in decimetres above the ground. `knees`: how far apart; `feet`: how much further to the front each is,
    the left one first. The hips stay above the same place. Comes before the spine."""
    ground, R, foot = floor(human), human.R['root'].copy(), human.start('foot.L')[1] - human.rest[_SKIN, 1].min()
    human.bend()
    hip = (human.at['upperleg01.L'] + human.at['upperleg01.R']) / 2
    human.move = human.move + np.array([0, ground + height + 1.05 - hip[1], 0])
    _tip(human, (1, 0, 0), bow - 8)
    human.bend()
    thigh = np.linalg.norm(human.start('lowerleg01.L') - human.start('upperleg01.L'))
    for s, k, more in (('L', 1, feet[0]), ('R', -1, feet[1])):
        p = human.at['upperleg01.' + s]
        a = p + R @ np.array([k * (knees / 2 - .9), 0, thigh * .95 + more])
        a[1] = ground + foot
        leg(human, s, a, R @ np.array([.2 * k, 1, 1]), R @ np.array([.25 * k, 0, 1]))
    return human


def kneel(human, knee='both', apart=1.4, low=False):
    """On both knees, or on one: 'L' or 'R'; `low`: sitting on the heels."""
    ground, R, foot = floor(human), human.R['root'].copy(), human.start('foot.L')[1] - human.rest[_SKIN, 1].min()
    thigh = np.linalg.norm(human.start('lowerleg01.L') - human.start('upperleg01.L'))
    shin = np.linalg.norm(human.start('foot.L') - human.start('lowerleg01.L'))
    human.bend()
    hip = (human.at['upperleg01.L'] + human.at['upperleg01.R']) / 2
    human.move = human.move + np.array([0, ground + (1.75 if low else thigh * .985 + .55) - hip[1], 0])
    human.bend()
    for s, k in (('L', 1), ('R', -1)):
        p = human.at['upperleg01.' + s]
        if low:
            a = p + R @ np.array([k * (apart / 2 - .9), 0, thigh - shin * .96])
            a[1] = ground + .55
            leg(human, s, a, R @ np.array([.1 * k, .12, 1]), R @ np.array([0, -.6, -1]), R @ np.array([0, -1, .3]))
        elif knee in ('both', s):
            a = p + R @ np.array([k * (apart / 2 - .9), 0, .15 - shin * .98])
            a[1] = ground + .55
            leg(human, s, a, R @ np.array([0, -1, 1]), R @ np.array([0, -.6, -1]), R @ np.array([0, -1, .3]))
        else:
            a = p + R @ np.array([k * .45, 0, thigh * .95])
            a[1] = ground + foot
            leg(human, s, a, R @ np.array([.15 * k, 1, 1]), R @ np.array([.2 * k, 0, 1]))
    return human


# ---- the fingers

REST = np.array([[4, 12, 6], [9, 16, 9], [14, 20, 11], [19, 22, 12]], float)      # how fingers hang when nobody thinks of them
LYING = REST * (.4, 1.2, 1.2)                                                     # and how they lie on something, with their knuckles up
BY = 24                           # how near a thumb lies to the others, if nobody says so
OVER = -19, 36, 26, 35, -14       # how it lies on fingers that are bent while the first one is not


def _splay(spread):
    """How far the fingers stand apart: 0 has them side by side, and middle and ring finger stay closest; below that they close."""
    return [k + spread * w for k, w in zip((-19, -4.5, 4, 12), (1.5, .2, -.4, -1.5) if spread > 0 else (2.2, .9, -1.1, -2.9))]


def relaxed(human, side, curl=1., spread=-.3, thumb=(-24, 12, 14), vary=0):
    """A hand at ease: each finger bends a little more than the one before, and the thumb lies beside the first. `curl` 0 is flat, 4 nearly a fist; `spread` 0 has the fingers side by side."""
    each = REST * curl + np.outer(np.sin(np.arange(4) * 2.1 + vary) * 3, (1, 1, .5))
    human.fingers(side, spread=_splay(spread), each=each.tolist(), thumb=(*thumb, BY)[:max(4, len(thumb))]).bend()
    return human


class _Hand:
    """A hand whose fingers are tried out, without the rest of the body."""

    def __init__(self, human, side):
        self.human, self.side = human, side
        own = _SKIN[HAND[side][_SKIN] > .9]
        self.own, self.finger = own, FINGER[side][:, own]
        self.bones = [b for b in h.bones() if b.endswith('.' + side) and b.startswith(('metacarpal', 'finger'))]
        self.joint = np.zeros(len(own), int)
        for j in (1, 2, 3):
            w = sum(_weight(f'finger{f}-{j}.{side}')[own] for f in range(1, 6))
            self.joint[w > .5] = j
        names = ['wrist.' + side, *self.bones]
        look = np.full(len(h._BN), 0)
        for k, n in enumerate(names): look[h._BN.index(n)] = k
        self.names, self.si, self.sw, self.rest = names, look[h._SI[own]], h._SW[own], human.rest[own]

    def points(self, each, thumb, spread):
        H = self.human
        H.fingers(self.side, spread=_splay(spread), each=each, thumb=thumb)
        for b in self.bones:
            p = h.RIG['bones'][b]['parent']
            H.R[b] = H.R[p] @ H.local.get(b, np.eye(3))
            H.at[b] = H.at[p] + H.R[p] @ (H.start(b) - H.start(p))
        R = np.array([H.R[n] for n in self.names])
        T = np.array([H.at[n] - H.R[n] @ H.start(n) for n in self.names])
        return sum(self.sw[:, k:k + 1] * (np.einsum('nij,nj->ni', R[self.si[:, k]], self.rest) + T[self.si[:, k]]) for k in range(4))


def _opposes(human, side, rod, each, spread):
    """How a thumb bends that comes from the other side than the fingers, and closes round a rod or over them, or lies on the other face of something else."""
    s, hand = '.' + side, _Hand(human, side)
    human.fingers(side, spread=_splay(spread), each=each.tolist(), thumb=(0, 0, 0)).bend()
    fingers = Body((human, 1 - FINGER[side][1:].sum(0)))
    base, end = (hand.finger[0] > .5) & (hand.joint < 2), (hand.finger[0] > .5) & (hand.joint >= 2)
    away = lambda x: np.minimum(rod.away(x)[0], fingers.away(x)[0])
    free = lambda x: away(x[end]).min() > -.01 and rod.away(x[base])[0].min() > -.1          # its ball gives way
    closed = hand.points(each.tolist(), np.zeros(3), spread)
    is_rod = hasattr(rod, 'd')
    goal = closed[(hand.finger[1:3].sum(0) > .5) & (hand.joint > 1)].mean(0)                 # a fist's thumb lies over the two fingers next to it
    if not is_rod: over = unit(rod.away(closed[(hand.finger[2:4].sum(0) > .5) & (hand.joint > 2)])[1].mean(0))          # the face that the fingers lie on
    best = np.inf, (20, 16, 20, 0)
    for apart in (-62, -50, -38, -26, -14, -2, 10, 22):
        for root, faces in ((r, f) for r in (-15, 0, 15, 30, 45) for f in ((-20, 0, 25, 50) if is_rod else (0,))):
            t = np.array([root, 0., 0., apart, faces])
            if not free(hand.points(each.tolist(), t, spread)): continue
            for j, most in ((1, 50), (2, 70)):
                low, high = 0., most
                for _ in range(5):
                    t[j] = (low + high) / 2
                    low, high = (t[j], high) if free(hand.points(each.tolist(), t, spread)) else (low, t[j])
                t[j] = low
            x = hand.points(each.tolist(), t, spread)[end]
            off = 2.2 * np.linalg.norm(x.mean(0) - goal) if is_rod else 1.2 + 1.2 * unit(rod.away(x)[1].mean(0)) @ over
            cost = off + 2.5 * np.clip(away(x), 0, 1).mean() + (max(root - 30, 0) / 60) ** 2 + (apart / 90) ** 2 + (faces / 90) ** 2 + max(t[1] - 40, 0) / 100 + max(30 - t[1] - t[2], 0) / 100
            if cost < best[0]: best = cost, t
    return best[1]


def _until(points, body, low, high, own, gap):
    """How far each finger bends from `low` to `high` until it meets something, however thin that is. `points`: where the hand is then; `own`: which of them are each finger's."""
    def meets(x, d, n, x1):
        d1, n1 = body.away(x1)
        through = ((n * n1).sum(1) < -.2) & (((x - x1) * n).sum(1) > d + d1 - .01)          # from one face of it to the other
        return d1, n1, np.array([d1[o].min() <= gap or through[o].any() for o in own])
    steps = 8
    x, free, far = points(low), low.copy(), (high - low) / steps
    (d, n), goes = body.away(x), np.ones(len(own), bool)
    for _ in range(steps):
        x1 = points(free + far * goes)
        d1, n1, met = meets(x, d, n, x1)
        goes &= ~met
        free = free + far * goes
        if not goes.any(): break
        x, d, n = x1, d1, n1
    x = points(free)
    d, n = body.away(x)
    for _ in range(3):
        far = far / 2
        free = free + far * ~meets(x, d, n, points(np.minimum(free + far, high)))[2]
    return np.minimum(free, high)


def settle(human, side, body, most=(30, 22, 12), least=-14, spread=.8, gap=0., thumb=(20, 16, 20), press=0.):
    """Lets the fingers sink until they lie on something, each for itself, and no further than `most`; then they `press` into it, with their knuckles up.
    Without `thumb` it closes from the other side."""
    hand = _Hand(human, side)
    limit = np.broadcast_to(np.array(most, float), (4, 3))
    now = np.minimum(LYING, limit)
    now[:, 0] = least
    top = np.array((0, 0, 0) if thumb is None else thumb, float)
    if len(top) == 3 and thumb is not None: top = np.r_[top, BY]
    th = np.r_[0, 0, 0, top[3:]]
    for j in range(3):
        low = now[:, j].copy() if j == 0 else np.minimum(now[:, j], 2)
        high = np.maximum(limit[:, j], low)
        own = [(hand.finger[f + 1] > .5) & (hand.joint >= j + 1) for f in range(4)]
        now[:, j] = _until(lambda t: hand.points(np.c_[now[:, :j], t, now[:, j + 1:]].tolist(), th, spread), body, low, high, own, gap)
    if thumb is None:
        human.fingers(side, spread=_splay(spread), each=now.tolist(), thumb=_opposes(human, side, body, now, spread)).bend()
        return human
    own = hand.finger[0] > .5
    low, high = -.8, 1.
    for _ in range(6):
        mid = (low + high) / 2
        d = body.away(hand.points(now.tolist(), np.r_[top[:3] * mid, top[3:]], spread))[0]
        low, high = (mid, high) if d[own].min() > gap else (low, mid)
    now = now + press * np.array([-9., 24, 14])
    human.fingers(side, spread=_splay(spread), each=now.tolist(), thumb=np.r_[top[:3] * low, top[3:]])
    human.bend()
    return human


# ---- what hands do

def lay(human, side, where, fingers, on=None, wish=(.3, -1, -.2), by='palm', lift=0., gap=0., spread=.8, most=(30, 22, 12), shift=(0, 0, 0), thumb=(20, 16, 20), yaw=35, ease=1., press=0.):
    """Lays a hand on a place of this body or of another one. `fingers`: where they point, in the room, give or take `yaw` degrees; `ease`: how much the wrist's comfort counts.
    by: 'palm', or 'tips' when only the fingertips touch. `lift`: degrees that the wrist stands off."""
    other = on or human
    s = '.' + side
    human.bend()
    body = Body((other, ARM[side] if other is human else None), *([] if other is human else [(human, ARM[side])]))
    trunk = Body((human, ARM[side] + HEAD), *([] if other is human else [(other, None)]))
    p = where if isinstance(where, np.ndarray) and where.dtype == float else other.v[vertex(where)]
    p = body.p[body.tree.query(p + np.array(shift, float))[1]]
    n = body.around(p)
    if fingers is None: fingers = p - human.at['upperarm01' + s]
    f = unit(np.array(fingers, float) - np.dot(fingers, n) * n)
    # The hand as a solid thing, seen from its wrist, with its own directions: along the fingers, and out of its back.
    hand = _Hand(human, side)
    flat = (REST * (1.2 if by == 'tips' else .5)).tolist()
    x = (hand.points(flat, (0, 4, 4), spread) - human.at['wrist' + s]) @ human.R['wrist' + s]
    x = x @ frame(*human.hand(side))
    tips, fingers_ = x[:, 0] > x[:, 0].max() - .35, hand.finger[1:].sum(0) > .5
    mid = x[fingers_].mean(0) if by == 'tips' else x[~fingers_ & (x[:, 0] > .2)].mean(0)
    feel = (tips if by == 'tips' else x[:, 1] < np.median(x[:, 1])) & (hand.finger[0] < .5)
    solid = hand.finger[0] < .3
    wish_ = human.R['root'] @ (np.array(wish, float) * (1 if side == 'L' else -1, 1, 1))
    best = None
    for t in (np.linspace(-yaw, yaw, 7) if yaw else (0,)):
        ft = turn(n, t) @ f
        for up in np.arange(-20, 26, 7.5) + lift + (25 if by == 'tips' else 0):
            for roll in (-16, -8, 0, 8, 16):
                u = np.radians(up)
                f1 = ft * np.cos(u) - n * np.sin(u)
                b1 = turn(f1, roll) @ (n * np.cos(u) + ft * np.sin(u))
                F = np.stack([f1, b1, np.cross(f1, b1)], 1)
                q = x @ F.T
                at = p - F @ mid
                d = body.away(at + q[::3])[0]
                least = d[solid[::3]].min()
                at = at + n * (gap - least)
                off = np.clip(d - least, 0, .6)[feel[::3]].mean()
                cost = off * 9 + max(-least - .2, 0) * 8 + (t / 35) ** 2 + (roll / 25) ** 2 * .3
                if best is None or cost < best[0]:
                    cost += elbow(human, side, at, (f1, b1), wish_, trunk)[1] * ease
                    if best is None or cost < best[0]: best = cost, at, f1, b1
    cost, at, f1, b1 = best
    arm(human, side, at, f1, b1, wish, body=trunk)
    own = hand.own[solid][::2]
    for _ in range(3):
        d = body.away(human.v[own])[0].min()
        if abs(d - gap) < .006: break
        _again(human, side, n * (gap - d))
    clear(human, side, body, hold=True)
    return settle(human, side, body, most, spread=spread, gap=gap, thumb=thumb, press=press)


def touch(human, side, other, where, fingers=None, **more):
    """Lays a hand on somebody else, as on 'cheek.L' or 'back'. Without `fingers` they point on from the shoulder."""
    return lay(human, side, where, fingers, on=other, **{'yaw': 40, 'spread': -2, 'most': (40, 34, 20), 'thumb': (20, 16, 20, 22), 'press': 1., **more})


def meet(human, other, gap=0., way=None):
    """Moves somebody towards another one until their trunks touch, or away until they don't sink in. `way`: where to, on the ground."""
    human.bend()
    body = Body((other, 1 - TRUNK))
    own = _SKIN[TRUNK[_SKIN] > .8][::2]
    way = other.at['root'] - human.at['root'] if way is None else np.array(way, float)
    way = unit(way * (1, 0, 1))
    for _ in range(12):
        d = body.away(human.v[own])[0].min() - gap - getattr(human, 'cloth', CLOTH)
        if abs(d) < .02: break
        human.move = human.move + way * d
        human.bend()
    return human


def grip(human, side, rod, at, back, wish=(.3, -1, -.2), ease=True, loose=1.):
    """Closes a hand round a `Rod` at a point of it. `back`: where the back of the hand looks."""
    s = '.' + side
    b = unit(np.array(back, float) - np.dot(back, rod.d) * rod.d)
    m = 1 if side == 'R' else -1                                  # the thumb is towards the rod's end a
    long = np.linalg.norm(human.start('finger3-1' + s) - human.start('wrist' + s))
    relaxed(human, side, .3)
    p = rod.a + rod.d * np.dot(np.subtract(at, rod.a), rod.d)
    deep = .86 + 1.5 * np.clip(rod.radius - .25, 0, .28)          # a thumb has room between the palm and something thick
    slant = .25 * max(1 - rod.radius / .4, 0)                     # a stick lies across a palm a little aslant, and a cup upright

    def hold(t):
        to = turn(rod.d, t) @ b
        f = unit(np.cross(to, rod.d) * m - slant * rod.d)
        return p - f * long * deep + to * (rod.radius + .16), f, to
    its_wish = human.R['root'] @ (np.array(wish, float) * (-m, 1, 1))
    turns = 40 * (1 - min(rod.radius, .6))                        # a hand goes round as its wrist likes best, but comes to lie beside something thick, and not before it
    t = min(range(-48, 49, 12), key=lambda t: elbow(human, side, hold(t)[0], hold(t)[1:], its_wish)[1] + (t / turns) ** 2) if ease else 0
    w, f, b = hold(t)
    arm(human, side, w, f, b, wish, ease)
    own = _SKIN[(HAND[side][_SKIN] > .9) & (FINGER[side][:, _SKIN].sum(0) < .5)]
    for _ in range(4):
        d = rod.away(human.v[own])[0].min()
        if abs(d) < .006: break
        _again(human, side, -b * d)
    return settle(human, side, rod, spread=-4, most=np.array([75., 95, 60]) * loose, thumb=None if rod.radius < .7 else (20, 16, 20))          # round a bowl, it lies beside the fingers


PINCH = [(40, 39, 9), (44, 40, 18), (44, 40, 22), (36, 36, 20)]              # the others fan out, the little finger most


def pinch(human, side, loose=0.):
    """Thumb and forefinger meet, and say where."""
    human.fingers(side, each=(np.array(PINCH) * (1 - loose)).tolist(), thumb=(0, 38, 5), spread=_splay(0)).bend()
    return (tip(human, side, 1) + tip(human, side, 2)) / 2


def tip(human, side, finger):
    b = f'finger{finger}-3.{side}'
    return human.at[b] + human.R[b] @ (human.end(b) - human.start(b))
