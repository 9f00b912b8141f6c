"""Clothes: cut from the shape of whoever wears them, wider than the body, and let fall on it.

A `Cut` is what a tailor would say: which part of the body, how wide, where it is held. `dress` puts cuts on a posed `Human`, one
over the other, and gives meshes. `Cut.keep`, `ease` and `hold` are functions of a `Place`: where a point lies on the body, whoever's it is."""
import ctypes as C
import numpy as np
import scipy.sparse as sp
import scipy.sparse.linalg as sla
from scipy.spatial import cKDTree
import human as h
import paint
from human import norm
from paint import Mesh, normals

_c = paint.library('drape.c')
_p = paint._p

PIT, NAPE, SIDE = 1522, 1491, 7532      # vertices of the skin where a neckline lies


def beyond_armhole(human, x, y):
    """How far places of the resting body lie on the arm's side of where a sleeve is set in."""
    root = human.start('upperarm01.L')
    return np.abs(x) - root[0] * 1.07 + (y - root[1]) * .12


class Place:
    """Where points of the resting body lie. `side`: -1 the person's right, 1 their left; `arm`: 0 at the shoulder, 1 at the elbow,
    2 at the wrist, -1 elsewhere; `leg`: 0 at the hip, 1 knee, 2 ankle; `height`: 0 at the crotch, 1 waist, 2 chest, 3 the neck's root,
    4 under the chin; `neck`: decimetres above the line where neck and trunk meet; `front`: 1 in front, -1 behind; `x`, `y`, `z` in
    decimetres, x from the middle; `px`, `py` the same on a man of middle size, from the waist up (there the pit of the neck is at 3.97);
    `round`: degrees about the neck, 0 in front, 90 at the person's left; `sleeve`: above 0 beyond the armhole."""

    def __init__(self, human, v, weights):
        s = human.start
        self.x, self.y, self.z = v.T
        self.waist = s('spine04')[1] + .1
        self.side = np.sign(self.x + 1e-9)
        marks = [s('upperleg01.L')[1] - .35, s('spine04')[1] + .1, s('spine02')[1] + .55, s('neck01')[1], s('head')[1] + .1]
        self.height = np.interp(self.y, marks, [0, 1, 2, 3, 4], left=None)
        self.height = np.where(self.y < marks[0], (self.y - marks[0]) / (marks[1] - marks[0]), self.height)
        self.arm, self.leg = self._limb(human, v, 'upperarm01', 'lowerarm01', 'wrist'), self._limb(human, v, 'upperleg01', 'lowerleg01', 'foot')
        arm, leg = weights
        self.arm = np.where(arm > .5, np.clip(self.arm, 0, 3), np.where(arm > .02, np.minimum(self.arm, 0), -1.))
        self.leg = np.where(leg > .5, np.clip(self.leg, 0, 3), -1.)
        mid = np.interp(self.y, [s('root')[1], s('spine02')[1], s('neck01')[1]], [s('root')[2], s('spine02')[2] + .3, s('neck01')[2]])
        self.angle = np.degrees(np.arctan2(self.x, self.z - mid))       # 0 in front, 90 at the person's left, 180 behind
        self.front = np.cos(np.radians(self.angle))
        pit, nape = human.rest[PIT], human.rest[NAPE]
        up, mid_ = h.unit(np.cross(nape - pit, (1, 0, 0))), (pit + nape) / 2
        d = v - mid_
        wide = np.linalg.norm(d - (d @ up)[:, None] * up, axis=1)
        self.neck = d @ up * np.sign(up[1]) - 1.2 * np.maximum(wide - np.abs(human.rest[SIDE][0]) * 1.12, 0)
        self.px, self.py = self.x * 1.99 / human.broad, (self.y - self.waist) * 3.97 / (pit[1] - self.waist)
        self.round = np.degrees(np.arctan2(self.x, d @ np.cross((1, 0, 0), up * np.sign(up[1]))))
        self.sleeve = np.minimum(beyond_armhole(human, self.x, self.y), (arm - .25) * 2)
        self.behind = mid - self.z

    def _limb(self, human, v, a, b, c):
        out = np.zeros(len(v))
        for side, m in (('.L', v[:, 0] >= 0), ('.R', v[:, 0] < 0)):
            A, B, D = (human.start(x + side) for x in (a, b, c))
            t1 = (v[m] - A) @ (B - A) / np.dot(B - A, B - A)
            t2 = (v[m] - B) @ (D - B) / np.dot(D - B, D - B)
            out[m] = np.where(t1 < 1, t1, 1 + np.clip(t2, 0, None))
        return out


class Cut:
    """A piece of clothing. keep(place): there is cloth where it is above 0; ease(place): how far it lies from the skin, in dm;
    hold(place): 0 falls freely, 1 stays where the body takes it; slack: how much longer its threads are than its shape.
    texture: rgb and height of a pattern that repeats, `scale` decimetres wide; height is in decimetres when bump is 1.
    tail: how far it goes on below the hips as one sheet, as coats and skirts do (then `keep` says nothing about legs), `flare`: how much
    wider it gets on the way.
    `seam`: how far from its edges it is stitched, if it is.
    trims: [(where(place), {color, texture, scale, ...})] are parts that look different, as ribs at a hem."""

    def __init__(self, keep, ease=.15, hold=0., slack=.02, color='#888888', layer='clothes', levels=2, gravity=.004, stiff=.35,
                 texture=None, scale=1., thickness=.06, base='helper-tights', steps=60, iron=1, trims=(), tail=0., flare=.12, seam=0., **surface):
        self.__dict__.update({k: x for k, x in locals().items() if k not in ('self', 'surface')})
        self.surface = surface


_weights = {}


def _of_limbs(group):
    """How much each vertex moves with an arm, and with a leg."""
    if group not in _weights:
        arm = np.array([b.startswith(('upperarm', 'lowerarm', 'wrist', 'finger', 'metacarpal')) for b in h._BN])
        leg = np.array([b.startswith(('upperleg', 'lowerleg', 'foot', 'toe')) for b in h._BN])
        _weights[group] = [(h._SW * m[h._SI]).sum(1) for m in (arm, leg)]
    return _weights[group]


def pairs_once(e, **more):
    """np.unique for pairs in any order."""
    e = np.sort(e, 1)
    n = int(e.max(initial=0)) + 1
    out = np.unique(e[:, 0] * n + e[:, 1], **more)
    u = out[0] if more else out
    u = np.stack([u // n, u % n], 1)
    return (u, *out[1:]) if more else u


def snap(f, value, attributes):
    """Moves the points next to the line where value is 0 onto it: (value, attributes)."""
    e = np.concatenate([f[:, [0, 1]], f[:, [1, 2]], f[:, [2, 0]]])
    e = pairs_once(e[(value[e[:, 0]] > 0) != (value[e[:, 1]] > 0)])
    e = e[(value[e[:, 0]] > 0) != (value[e[:, 1]] > 0)]
    t = value[e[:, 0]] / (value[e[:, 0]] - value[e[:, 1]])
    near = np.where(t < .5, e[:, 0], e[:, 1])
    far = np.where(t < .5, e[:, 1], e[:, 0])
    t = np.minimum(t, 1 - t)
    order = np.argsort(-t)                                   # the shortest way is written last
    near, far, t = near[order], far[order], t[order]
    moved = []
    for a in attributes:
        k = t[:, None] if a.ndim == 2 else t
        m = a.copy()
        m[near] = a[near] * (1 - k) + a[far] * k
        moved.append(m)
    value = value.copy()
    value[near] = 0
    return value, moved


def clip(f, value, attributes):
    """Keeps the triangles where value is above 0, with a clean edge: (faces, attributes of their vertices)."""
    value, moved = snap(f, value, attributes)
    f = f[(value[f] >= 0).all(1) & (value[f] > 0).any(1)]
    used, back = np.unique(f, return_inverse=True)
    return back.reshape(-1, 3), [a[used] for a in moved]


def smoother(v, f, times=2, amount=.5):
    """Irons out what is smaller than a fold; borders stay lines."""
    e, border, _ = edges_of(f)
    n = len(v)
    on = np.zeros(n, bool)
    on[border.ravel()] = True
    i, j = np.concatenate([e[:, 0], e[:, 1]]), np.concatenate([e[:, 1], e[:, 0]])
    ok = ~on[i]
    bi, bj = np.concatenate([border[:, 0], border[:, 1]]), np.concatenate([border[:, 1], border[:, 0]])
    i, j = np.concatenate([i[ok], bi]), np.concatenate([j[ok], bj])
    M = sp.csr_matrix((np.ones(len(i)), (i, j)), (n, n))
    d = np.maximum(np.asarray(M.sum(1)), 1)
    for _ in range(times): v = v * (1 - amount) + (M @ v) / d * amount
    return v


def edges_of(f):
    """(edges, of which only one triangle has them, the corners across those with two)."""
    e = np.concatenate([f[:, [0, 1]], f[:, [1, 2]], f[:, [2, 0]]])
    far = np.concatenate([f[:, 2], f[:, 0], f[:, 1]])
    u, inv, cnt = pairs_once(e, return_inverse=True, return_counts=True)
    inv = inv.reshape(-1)
    order = np.argsort(inv, kind='stable')
    first = np.concatenate([[0], np.cumsum(cnt)[:-1]])
    two = cnt == 2
    return u, e[order[first[cnt == 1]]], np.stack([far[order[first[two]]], far[order[first[two] + 1]]], 1)


def hem(v, n, f, border, width):
    """Turns the border of a sheet inwards, so that cloth has thickness: (positions, faces)."""
    ids = np.unique(border)
    where = np.full(len(v), -1)
    where[ids] = len(v) + np.arange(len(ids))
    inner = v[ids] - n[ids] * width
    a, b = border[:, 0], border[:, 1]
    strip = np.concatenate([np.stack([b, a, where[a]], 1), np.stack([b, where[a], where[b]], 1)])
    return np.concatenate([v, inner]), np.concatenate([f, strip]), ids


def uncrumple(v, f, times=15):
    """Irons where cloth is folded back on itself, and nowhere else."""
    e, border, across = edges_of(f)
    n = len(v)
    M = sp.csr_matrix((np.ones(2 * len(e)), (np.r_[e[:, 0], e[:, 1]], np.r_[e[:, 1], e[:, 0]])), (n, n))
    d = np.maximum(np.asarray(M.sum(1)), 1)
    rim = np.zeros(n, bool)
    rim[border.ravel()] = True
    sides = np.concatenate([f[:, [0, 1]], f[:, [1, 2]], f[:, [2, 0]]])
    key = np.sort(sides, 1) @ [n, 1]
    o = np.argsort(key, kind='stable')
    two = np.flatnonzero(key[o][1:] == key[o][:-1])
    a, b = o[two] % len(f), o[two + 1] % len(f)
    for _ in range(times):
        m = norm(np.cross(v[f[:, 1]] - v[f[:, 0]], v[f[:, 2]] - v[f[:, 0]]))
        sharp = (m[a] * m[b]).sum(1) < .15
        bad = np.zeros(n)
        bad[f[np.r_[a[sharp], b[sharp]]].ravel()] = 1
        bad = np.minimum(bad + (M @ bad > 0), 1) * ~rim
        if not bad.any(): break
        v = v + bad[:, None] * .7 * ((M @ v) / d - v)
    return v


class Worn:
    """A piece as it lies now, with where each of its points is on the resting body. `panel` and `trim` belong to its triangles:
    0 front, 1 back, 2 and 3 sleeves; and which of the cut's trims they are, from 1."""

    def __init__(self, human, cut, v, f, place, rest, panel, trim):
        self.human, self.cut, self.v, self.f, self.place, self.rest, self.panel, self.trim = human, cut, v, f, place, rest, panel, trim
        self.normal = normals(v, f)

    @property
    def surface(self):
        """What the next piece lies on."""
        return self.v, self.normal, self.rest, self.place.arm > .5


def under(human, levels=1):
    """What cloth lies on: points of the skin, their normals, where they are on the resting body, and which belong to hands and arms."""
    v, f = h.finer(human.v, h.SKIN, levels)
    used = np.unique(f)
    hand = (h._SW * np.array([b.startswith(('upperarm02', 'lowerarm', 'wrist', 'finger', 'metacarpal')) for b in h._BN])[h._SI]).sum(1)
    return v[used], normals(v, f)[used], h.finer(human.rest, h.SKIN, levels)[0][used], h.finer(hand, h.SKIN, levels)[0][used] > .5


def rounder(f, n):
    """Loop's rule for triangles as a matrix: (matrix, faces). Borders become smooth lines."""
    e, border, across = edges_of(f)
    m = len(e)
    order = {}
    rim = np.zeros(n, bool)
    rim[border.ravel()] = True
    key = lambda a, b: np.minimum(a, b) * n + np.maximum(a, b)
    keys = key(e[:, 0], e[:, 1])                       # sorted, as edges are
    two = ~np.isin(keys, key(border[:, 0], border[:, 1]))
    rows, cols, vals = [], [], []
    def add(r, c, x):
        rows.append(r); cols.append(c); vals.append(np.broadcast_to(x, np.shape(r)).astype(float))
    deg = np.bincount(e.ravel(), minlength=n)
    beta = (5 / 8 - (3 / 8 + np.cos(2 * np.pi / np.maximum(deg, 3)) / 4) ** 2) / np.maximum(deg, 1)
    i = np.arange(n)
    add(i, i, np.where(rim, .75, 1 - deg * beta))
    for a, b in ((0, 1), (1, 0)):
        inner = ~rim[e[:, a]]
        add(e[inner, a], e[inner, b], beta[e[inner, a]])
        add(border[:, a], border[:, b], .125)
    k = n + np.arange(m)
    for j in (0, 1): add(k, e[:, j], np.where(two, 3 / 8, .5)); add(k[two], across[:, j], 1 / 8)
    S = sp.csr_matrix((np.concatenate(vals), (np.concatenate(rows), np.concatenate(cols))), (n + m, n))
    x, y, z = (n + np.searchsorted(keys, key(f[:, j], f[:, (j + 1) % 3])) for j in range(3))
    return S, np.concatenate([np.stack(q, 1) for q in ((f[:, 0], x, z), (f[:, 1], y, x), (f[:, 2], z, y), (x, y, z))])


def straight(v, e, least=.88):
    """Pairs of points two threads apart, with the point between them."""
    n = len(v)
    i, j = np.concatenate([e[:, 0], e[:, 1]]), np.concatenate([e[:, 1], e[:, 0]])
    o = np.argsort(i, kind='stable')
    i, j = i[o], j[o]
    rank = np.arange(len(i)) - np.searchsorted(i, i)
    ok = rank < 10
    nb = np.full((n, 10), -1)
    nb[i[ok], rank[ok]] = j[ok]
    d = norm(v[nb] - v[:, None])
    dot = np.einsum('nik,njk->nij', d, d)
    dot[(nb < 0)[:, :, None] | (nb < 0)[:, None, :]] = 1
    to, far = dot.argmin(2), dot.min(2)
    a, k = np.nonzero((far < -least) & (nb >= 0))
    p = np.stack([nb[a, k], nb[a, to[a, k]]], 1)
    return pairs_once(p)


TAPER = .15, .9     # from where to where on the arm sleeves get half as wide
HIP = .42           # the height of a Place from which coats and skirts hang freely


def hang(human, f, attributes, long, flare, step=.14):
    """Lets a sheet that ends at the hips go on downwards."""
    rest, v, n0, n1, w0, w1 = attributes
    height = Place(human, rest, (w0, w1)).height
    _, border, _ = edges_of(f)
    chain = border[(np.abs(height[border] - HIP) < .02).all(1)]
    ids, c = np.unique(chain, return_inverse=True)
    c = c.reshape(-1, 2)
    m, rows = len(ids), max(2, int(long / step))
    down = np.arange(1, rows + 1)[:, None] * (long / rows)
    mid = rest[ids].mean(0) * (0, 1, 1)
    out = (rest[ids] - mid) * (1, 0, 1)
    out /= np.linalg.norm(out, axis=1, keepdims=True)
    p = rest[ids][None] + out[None] * (flare * down)[..., None] - down[..., None] * np.array([0, 1, 0])
    wide = np.abs(rest[ids][:, 0]).max() * 1.02                 # never narrower than the hips
    p = p.reshape(-1, 3)
    far = np.tile(out, (rows, 1))
    # Each point goes partly with the hips and partly with the legs.
    move = lambda b, q: (q - human.start(b)) @ human.R[b].T + human.at[b]
    turn = lambda b, q: q @ human.R[b].T
    l = np.clip(p[:, :1] / 1.6 + .5, 0, 1)
    l = l * l * (3 - 2 * l)
    k = np.clip(np.repeat(down, m)[:, None] / 1.2, 0, 1)
    k = k * k * (3 - 2 * k)
    to = lambda g, q: g('root', q) * (1 - k) + k * (l * g('upperleg01.L', q) + (1 - l) * g('upperleg01.R', q))
    n = len(rest)
    at = np.concatenate([ids[None], n + np.arange(rows * m).reshape(rows, m)])
    a, b = at[:, c[:, 0]], at[:, c[:, 1]]
    quads = np.stack([b[:-1], a[:-1], a[1:], b[1:]], 2).reshape(-1, 4)
    zero = np.zeros(rows * m)
    join = lambda x, y: np.concatenate([x, y])
    return join(f, join(quads[:, [0, 1, 2]], quads[:, [0, 2, 3]])), [join(rest, p), join(v, to(move, p)), join(n0, far), join(n1, to(turn, far)), join(w0, zero),
                                                                     join(w1, zero)]


def round_elbows(human, place, v, f):
    """Sleeves go round a bent elbow in a curve, and not in two corners."""
    near = np.exp(-((place.arm - 1) / .28) ** 2)
    if near.max() < .1: return v
    at = lambda bone, side: human.at[f'{bone}.{side}']
    bent = [h.unit(at('lowerarm01', s) - at('upperarm01', s)) @ h.unit(at('wrist', s) - at('lowerarm01', s)) for s in 'LR']
    near *= np.clip((.9 - np.where(place.x > 0, *bent)) / .7, 0, 1)
    return v + near[:, None] * (smoother(v, f, 6) - v)


def even_armpits(place, v, f, times):
    """Where a sleeve is set in, cloth lies in one soft bend: it doesn't crumple between arm and trunk."""
    near = np.exp(-((place.sleeve + .1) / .5) ** 2) * np.clip((3.3 - place.py) / .5, 0, 1)
    return v + near[:, None] * (smoother(v, f, times) - v)


def over_elbows(arm, v, skin, least=.03):
    """Lifts what is left of a sleeve in an elbow, as where that is pressed to the trunk."""
    on = np.flatnonzero(np.abs(arm - 1) < .35)
    if not len(on): return v
    b, n, _, is_arm = skin[:4]
    b, n = b[is_arm > 0], n[is_arm > 0]
    i = cKDTree(b).query(v[on])[1]
    off = ((v[on] - b[i]) * n[i]).sum(1)
    v[on] += n[i] * np.clip(least - off, 0, .3)[:, None]
    return v


def wear(human, cut, colliders):
    """Lets one piece fall on a body and what it wears already."""
    faces, coarse = h.FACES[cut.base], max(cut.levels - 1, 0)
    rest, f = h.finer(human.rest, faces, coarse)
    v, _ = h.finer(human.v, faces, coarse)
    w = [h.finer(x, faces, coarse)[0] for x in _of_limbs(cut.base)]
    used, back = np.unique(f, return_inverse=True)
    f, rest, v, w = back.reshape(-1, 4), rest[used], v[used], [x[used] for x in w]
    f = np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])
    n0, n1 = normals(rest, f), normals(v, f)
    place = Place(human, rest, w)
    of = lambda q, p: np.broadcast_to(np.asarray(q(p) if callable(q) else q, float), p.x.shape).copy()
    f, (rest, v, n0, n1, w0, w1) = clip(f, of(cut.keep, place), [rest, v, n0, n1, *w])
    place = Place(human, rest, (w0, w1))
    attributes = [rest, v, n0, n1, w0, w1]
    if cut.tail:
        f, attributes = clip(f, np.where(place.sleeve > 0, 1, place.height - HIP), attributes)
        f, attributes = hang(human, f, attributes, cut.tail, cut.flare)
    rest, v, n0, n1, w0, w1 = attributes
    place = Place(human, rest, (w0, w1))
    ease, hold, slack = of(cut.ease, place), np.clip(of(cut.hold, place), 0, 1), of(cut.slack, place)
    ease = np.maximum(ease * np.interp(place.arm, TAPER, [1, .5]), np.minimum(ease, .06))
    hold = np.maximum(hold, np.where(place.arm > .2, .004, 0))              # sleeves slide on arms, but not off them
    if place.arm.max() > 1.1:                                               # sleeves end close about the arm, and about what is worn under them
        end = np.clip((place.arm - place.arm.max() + .5) / .4, 0, 1) * (ease < .2)
        close = .1 if any(len(c) > 3 and np.abs(c[2][:, 0]).max() > human.start('lowerarm01.L')[0] * 1.2 for c in colliders[1:]) else .055
        ease, hold = ease - np.maximum(ease - close, 0) * end, np.maximum(hold, .3 * end)
    shape, x = rest + n0 * ease[:, None], v + n1 * ease[:, None]
    if cut.steps and hold.max() > 0:                        # what is held lies as near to the skin as was asked for
        b, bn = colliders[0][:2]
        near = hold > .05
        d, i = cKDTree(b).query(x[near], 4)
        k = 1 / (d + .02)
        k /= k.sum(1, keepdims=True)
        m = (bn[i] * k[..., None]).sum(1)
        m /= np.linalg.norm(m, axis=1, keepdims=True)
        off = (((x[near][:, None] - b[i]) * bn[i]).sum(2) * k).sum(1) - ease[near]
        x[near] -= m * (np.clip(off, 0, .3) * np.minimum(hold[near] * 1.2, 1))[:, None]
    goal = x.copy()
    e, border, across = edges_of(f)
    wide = straight(shape, e)
    length = lambda q: np.linalg.norm(shape[q[:, 0]] - shape[q[:, 1]], axis=1) * (1 + slack[q].mean(1))
    pairs = np.concatenate([e, across, wide])
    lens = length(pairs)
    pull = np.concatenate([np.ones(len(e)), np.full(len(across), .3), np.full(len(wide), .2)])
    press = np.concatenate([np.ones(len(e)), np.full(len(across), cut.stiff * .4), np.full(len(wide), cut.stiff)])
    x += n1 * (.05 * np.sin(rest @ [3.1, 7.3, 1.7] + 2 * np.sin(rest @ [2.3, -1.9, 3.7])))[:, None] * (1 - hold[:, None])      # no cloth lies quite even
    F = lambda a, t=np.float32: np.ascontiguousarray(a, t)
    colliders = [(*c, np.full(np.shape(c[0]), 99.), np.ones(len(c[0]), bool))[:4] if len(c) < 3 else (*c, np.zeros(len(c[0]), bool))[:4] for c in colliders]
    body, bn, br, hand = (F(np.concatenate(a), t) for a, t in zip(zip(*colliders), (np.float32, np.float32, np.float32, np.uint8)))
    x, thick = F(x), F(np.minimum(ease, cut.thickness) + .05 * np.exp(-((place.arm - 1) / .2) ** 2) * (cut.steps > 0))          # elbows have sharp bones
    args = [F(a) for a in (rest, goal, hold)]
    pairs, lens, pull, press = F(pairs, np.int32), F(lens), F(pull), F(press)
    if cut.steps:
        _c.drape(_p(x), len(x), *map(_p, args), _p(pairs), _p(lens), _p(pull), _p(press), len(pairs), _p(body), _p(bn), _p(br), _p(hand), len(body), _p(thick),
                 C.c_float(cut.gravity), cut.steps, 8)
    x = round_elbows(human, place, smoother(uncrumple(x.astype(float), f), f, cut.iron if coarse else min(cut.iron, 1)), f)          # large meshes would shrink into what lies under them
    if place.sleeve.max() > .5: x = even_armpits(place, x, f, 9 if coarse else 2)
    for _ in range(cut.levels - coarse):
        S, f = rounder(f, len(x))
        x, rest, w0, w1, thick = S @ x, S @ rest, S @ w0, S @ w1, S @ thick
    x, rest_, thick = F(x), F(rest), F(thick)
    _c.clear(_p(x), len(x), _p(rest_), _p(body), _p(bn), _p(br), _p(hand), len(body), _p(thick))
    x = smoother(uncrumple(x.astype(float), f, 6), f, 1)
    attributes = [over_elbows(Place(human, rest, (w0, w1)).arm, x, colliders[0]) if cut.steps else x, rest, w0, w1]
    def side(value):                                       # which triangles lie on the far side of a seam
        nonlocal attributes
        d, attributes = snap(f, np.asarray(value(Place(human, attributes[1], attributes[2:])), float), attributes)
        return d[f].sum(1) > 1e-9
    sleeve, trim = side(lambda q: q.sleeve), np.zeros(len(f), int)
    for k, (where, _) in enumerate(cut.trims): trim[side(where)] = k + 1
    x, rest, w0, w1 = attributes
    place = Place(human, rest, (w0, w1))
    panel = np.where(sleeve, np.where(rest[f][:, :, 0].mean(1) > 0, 2, 3), place.behind[f].mean(1) > 0)
    return Worn(human, cut, x, f, place, rest, panel, trim)


def flatten(v, f, uv, times=6):
    """Lays a sheet flat, each triangle as nearly in its own shape as it can be; it starts from a rough guess."""
    a, b, c = v[f[:, 0]], v[f[:, 1]], v[f[:, 2]]
    x = np.linalg.norm(b - a, axis=1)
    d = (b - a) / np.maximum(x, 1e-9)[:, None]
    cx = ((c - a) * d).sum(1)
    q = np.zeros((len(f), 3, 2))
    q[:, 1, 0], q[:, 2, 0], q[:, 2, 1] = x, cx, np.linalg.norm(c - a - cx[:, None] * d, axis=1)
    i, j = f, np.roll(f, -1, 1)
    dq = q - np.roll(q, -1, 1)
    area = np.maximum(x * q[:, 2, 1], 1e-6)
    w = np.stack([-(dq[:, (k + 1) % 3] * dq[:, (k + 2) % 3]).sum(1) / area for k in range(3)], 1)
    w = np.clip(w, .05, 5)
    n = len(v)
    W = sp.csr_matrix((np.r_[w.ravel(), w.ravel()], (np.r_[i.ravel(), j.ravel()], np.r_[j.ravel(), i.ravel()])), (n, n))
    solve = sla.splu((sp.diags(np.asarray(W.sum(1)).ravel() + 1e-6) - W).tocsc()).solve
    for _ in range(times):
        du = uv[i] - uv[j]
        m = np.einsum('tk,tka,tkb->tab', w, du, dq)
        cs, sn = m[:, 0, 0] + m[:, 1, 1], m[:, 1, 0] - m[:, 0, 1]
        k = np.maximum(np.hypot(cs, sn), 1e-12)
        cs, sn = (cs / k)[:, None], (sn / k)[:, None]
        r = np.stack([cs * dq[..., 0] - sn * dq[..., 1], sn * dq[..., 0] + cs * dq[..., 1]], 2) * w[..., None]
        rhs = np.stack([np.bincount(i.ravel(), r[..., c].ravel(), n) - np.bincount(j.ravel(), r[..., c].ravel(), n) for c in (0, 1)], 1)
        uv = solve(rhs + 1e-6 * uv)
    return uv


def along_arm(worn, side):
    """Where points of a sleeve are: the angle about the arm, and decimetres from the shoulder."""
    A, B, D = (worn.human.start(b + '.' + side) for b in ('upperarm01', 'lowerarm01', 'wrist'))
    arm, d1, d2 = worn.place.arm, h.unit(B - A), h.unit(D - B)
    q = worn.rest - np.where(arm[:, None] < 1, A + np.maximum(arm, 0)[:, None] * (B - A), B + (arm[:, None] - 1) * (D - B))
    up = h.unit(np.cross(d1, (0, 0, 1)) * (1 if side == 'L' else -1))
    t = np.clip(arm * 2 - 1.5, 0, 1)[:, None]
    g = np.cross(d1 * (1 - t) + d2 * t, up)
    return np.arctan2((q * g).sum(1), (q * up).sum(1)), np.where(arm < 1, np.linalg.norm(B - A) * arm, np.linalg.norm(B - A) + (arm - 1) * np.linalg.norm(D - B))


def meets(worn, front, there, back, here):
    """How far a back is moved up, so that stripes go on from the front where both are sewn together at the sides."""
    both, i, j = np.intersect1d(front, back, return_indices=True)
    side = worn.place.py[both] < 2.6
    if side.sum() < 8: return 0.
    at, off = here[j[side], 1], (there[i] - here[j])[side, 1]
    near = np.exp(-((np.linspace(at.min(), at.max(), 40)[:, None] - at) / .25) ** 2) + 1e-9
    return np.interp(here[:, 1], np.linspace(at.min(), at.max(), 40), (near * off).sum(1) / near.sum(1))


def pattern(worn):
    """The piece as it was cut from flat cloth, in decimetres: (which point each one is of the worn piece, its place there, triangles)."""
    ids, uvs, faces, p, count = [], [], [], worn.place, 0
    for k in range(4):
        f = worn.f[worn.panel == k]
        if not len(f): continue
        if k < 2:
            used, back = np.unique(f, return_inverse=True)
            v, g = worn.rest[used], back.reshape(-1, 3)
            m = 1 if k == 0 else -1
            guess = np.stack([v[:, 0] * 1.25 * m, v[:, 1]], 1)
            uv = flatten(v, g if k == 0 else g, guess)
            uv -= uv.mean(0) - guess.mean(0)
            a = uv - uv.mean(0)                            # upright
            t = np.arctan2((a[:, 1] * guess[:, 0] - a[:, 0] * (guess[:, 1] - guess[:, 1].mean())).sum(), (a * (guess - guess.mean(0))).sum())
            uv = uv.mean(0) + a @ np.array([[np.cos(t), -np.sin(t)], [np.sin(t), np.cos(t)]])
            if k and len(ids): uv[:, 1] += meets(worn, ids[0], uvs[0], used, uv)
            uv[:, 0] += k * 40
        else:                                              # a sleeve is a tube: it goes on where the map begins anew
            angle, long = along_arm(worn, 'L' if k == 2 else 'R')
            a = angle[f] % (2 * np.pi)                         # its seam runs from the armpit down
            a = np.where((np.ptp(a, axis=1) > np.pi)[:, None] & (a < np.pi), a + 2 * np.pi, a)
            key, back = np.unique(f.ravel() * 2 + (a.ravel() >= 2 * np.pi), return_inverse=True)
            used, g = key // 2, back.reshape(-1, 3)
            ang = np.zeros(len(used))
            ang[g.ravel()] = a.ravel()
            uv = flatten(worn.rest[used], g, np.stack([ang * .55, long[used]], 1)) * [1, -1] + [80 * k, 0]
        ids.append(used); uvs.append(uv); faces.append((np.flatnonzero(worn.panel == k), g + count))
        count += len(used)
    out = np.zeros((len(worn.f), 3), int)
    for i, g in faces: out[i] = g
    return np.concatenate(ids), np.concatenate(uvs), out


def modelled(v, f, normal):
    """What the colour of cloth is multiplied by, as painters do: more light on the ridges of folds, a full shade in their hollows."""
    high = np.clip(((v - smoother(v, f, 40)) * normal).sum(1) / .035, -1, 1)
    return (1 + np.where(high > 0, .22, .5) * high)[:, None]


SEAM = .085         # how far from the edge of collars, cuffs and pockets their stitches run


def stitches(v, n, f, border, inset, flat=None):
    """A line that stitches press into cloth along its edge: (positions, normals, which point of the cloth each belongs to, triangles).
    `flat`: where its points are before it is folded."""
    flat = v if flat is None else flat
    a, b = flat[border[:, 0]], flat[border[:, 1]]
    edge = np.concatenate([a * (1 - k) + b * k for k in (0, .25, .5, .75)])
    deep = cKDTree(edge).query(flat)[0] - inset
    over = deep[f] > 0
    f, over = f[over.any(1) & ~over.all(1)], over[over.any(1) & ~over.all(1)]
    alone = np.where(over.sum(1) == 1, over.argmax(1), over.argmin(1))           # the line cuts this corner off
    i, j, k = (f[np.arange(len(f)), (alone + m) % 3] for m in range(3))
    cut = lambda x, to: x[i] + (x[to] - x[i]) * (deep[i] / (deep[i] - deep[to]))[:, None]
    p, q, up = cut(v, j), cut(v, k), n[i]
    aside = .008 * norm(np.cross(q - p, up))
    corners = np.stack([p - aside, p + aside, q + aside, q - aside], 1) + up[:, None] * .006
    m = np.arange(len(f))[:, None] * 4
    return corners.reshape(-1, 3), np.repeat(up, 4, 0), np.repeat(i, 4), np.concatenate([m + [0, 1, 2], m + [0, 2, 3]])


def mesh(worn): return meshes(worn)[0]


def meshes(worn):
    """The piece, and each of its trims, as a Mesh."""
    c = worn.cut
    looks = [dict(color=c.color, texture=c.texture, scale=c.scale, **c.surface)]
    looks += [{**looks[0], **t} for _, t in c.trims]
    ids, uv, f = np.arange(len(worn.v)), np.zeros((len(worn.v), 2)), worn.f
    if any(l['texture'] is not None for l in looks): ids, uv, f = pattern(worn)
    _, border, _ = edges_of(worn.f)
    shade = modelled(worn.v, worn.f, worn.normal)
    shade[np.unique(border)] *= 1.25                           # edges catch the light
    v, n, shade = worn.v[ids], worn.normal[ids], shade[ids]
    out = []
    for k, look in enumerate(looks):
        look = dict(look)
        color, texture, scale = (look.pop(x) for x in ('color', 'texture', 'scale'))
        g = f[worn.trim == k]
        if not len(g): continue
        # The border turns inwards, so that cloth has thickness.
        edge = np.concatenate([g[:, [0, 1]], g[:, [1, 2]], g[:, [2, 0]]])
        at = np.isin(ids[edge] @ [len(worn.v), 1], border @ [len(worn.v), 1])
        edge = edge[at & ~(worn.place.arm[ids[edge]] > 1.1).all(1)]
        a, b, m = edge[:, 0], edge[:, 1], len(v)
        lip = v - n * c.thickness
        strip = np.concatenate([np.stack([b, a, a + m], 1), np.stack([b, a + m, b + m], 1)])
        g = np.concatenate([g, strip])
        used, g = np.unique(g, return_inverse=True)
        tint = color(worn.place) if callable(color) else color
        tint = np.asarray(tint)[ids][used % m] if np.ndim(tint) == 2 else np.tile(paint.linear(tint), (len(used), 1))
        tint = tint * shade[used % m]
        tint[used >= m] *= .4                                  # inside it is dark
        size = scale * np.array([1, 1 if texture is None else np.shape(texture)[0] / np.shape(texture)[1]])
        out.append(Mesh(np.concatenate([v, lip])[used], g.reshape(-1, 3), tint, look.pop('kind', paint.CLOTH), c.layer, uv=uv[used % m] / size, texture=texture,
                        normals=n[used % m], **look))
    if c.seam:
        p, up, _, g = stitches(worn.v, worn.normal, worn.f, border, c.seam)
        out.append(Mesh(p, g, np.tile(out[0].color.mean(0) * .5, (len(p), 1)), paint.CLOTH, c.layer, normals=up))
    wrist = border[(worn.place.arm[border] > 1.1).all(1)]
    if len(wrist):                                             # and between a sleeve's end and the skin
        v, f, _ = hem(worn.v, worn.normal, np.zeros((0, 3), int), wrist, .16)
        used, f = np.unique(f, return_inverse=True)
        out.append(Mesh(v[used], f.reshape(-1, 3), np.tile(out[0].color.mean(0) * .25, (len(used), 1)), paint.CLOTH, c.layer, sheen=0, shine=0))
    return out


def dress(human, cuts, others=()):
    """Puts pieces on, the first next to the skin. `others`: what else cloth lies against, as of `under`."""
    colliders, out = [under(human), *others], []
    for cut in cuts:
        w = wear(human, cut, colliders)
        colliders.append(w.surface)
        out.append(w)
    return out
