"""How hair grows: strands from the scalp, combed, falling, gathered into locks, and painted as fine ribbons.

All of it happens in the room of the base mesh's head: `Head` brings a posed body there, so that one description of a
style fits everybody. There the face looks along +z, the crown is at y = 8.5, the brows at 7.5, the chin at 6.2, the ears at x = +-.75."""
import numpy as np
from scipy.interpolate import CubicSpline
from scipy.ndimage import gaussian_filter
from scipy.spatial import cKDTree
from human import BASE, SKIN, finer, norm, smooth
from paint import HAIR, Mesh, linear, normals
from people import GULLET

MIDDLE = np.array([0, 7.45, .5])
ARM = 2.5                       # where arms begin that may be anywhere, at the sides of the base mesh


def az(b):
    """Degrees around the head: 0 in front, 90 at the ear, 180 behind."""
    return np.degrees(np.arctan2(np.abs(b[:, 0]), b[:, 2] - MIDDLE[2]))


def hairline(b, line=None):
    """How far above the hairline places lie; below it less than 0."""
    x, y = line or ((0, 15, 28, 40, 50, 58, 66, 74, 84, 100, 116, 126, 140, 180),
                    (7.74, 7.75, 7.75, 7.67, 7.52, 7.40, 7.30, 7.2, 7.45, 7.5, 7.4, 7.05, 6.8, 6.72))
    return b[:, 1] - np.interp(az(b), x, y)


def outwards(p):
    """Where the light-catching side of a head of hair looks: away from the head, and from the neck below it."""
    d = p - MIDDLE
    d[..., 1] = np.where(d[..., 1] > 0, d[..., 1] * .8, d[..., 1] * .15)
    return norm(d)


# The skin of the base mesh, and which of its places are what.
PLACES, FACES = finer(BASE, SKIN, 1)
EAR = (np.abs(PLACES[:, 0]) > .735) & (PLACES[:, 1] < 7.6) & (PLACES[:, 1] > 6.6)
EARS = (np.abs(PLACES[:, 0]) > .62) & (PLACES[:, 1] < 7.62) & (PLACES[:, 1] > 6.6) & (PLACES[:, 2] > .15) & (PLACES[:, 2] < 1.0)
USED = np.zeros(len(PLACES), bool)
USED[FACES[~np.isin(np.arange(len(FACES)) % len(SKIN), GULLET)]] = True
SCALP = USED & (PLACES[:, 1] > 6.9) & (hairline(PLACES) > .05)


class Head:
    """A body, seen in the room of the base mesh's head."""

    def __init__(self, human, over=(), shade=None):
        self.shade = shade                                                          # the colour between the strands, in which they begin
        v, _ = finer(human.v, SKIN, 1)
        self.v0, R = human.v, human.R['head']
        q = (v - human.at['head']) @ R
        a, b = q[SCALP], PLACES[SCALP]
        self.scale = np.linalg.norm(b - b.mean(0)) / np.linalg.norm(a - a.mean(0))
        self.R, self.at, self.move = R, human.at['head'], b.mean(0) - a.mean(0) * self.scale
        self.v = q * self.scale + self.move
        self.n = normals(self.v, FACES)
        self.shoulders = self.inside(np.array([human.at['upperarm01.R'], human.at['upperarm01.L']]))
        self.down = R.T @ (np.array([0, -1., 0]) + getattr(human, 'wind', 0))       # which way hair is drawn
        self.eye = R.T @ np.array([0, 0, 1.])
        self.aside = abs(self.eye[0]) > np.sin(np.radians(40))                      # whether one sees the face from its side
        self.hangs = -.87 < self.eye[0] < .64 and getattr(human, 'hangs', True)       # whether a braid lies on the breast, or else on the back: it hangs on her right
        keep = USED & ~EARS & (PLACES[:, 1] > 2.5) & (np.abs(PLACES[:, 0]) < ARM)
        p, n = [self.v[keep]], [self.n[keep]]
        if over:                                        # what is worn on the trunk; arms and hands go before hair
            body = cKDTree(self.v)
            for m in over:
                q = self.inside(m.v)
                i = np.abs(PLACES[body.query(q)[1], 0]) < ARM
                q, m = q[i], (m.normals @ R)[i]
                p.append(q); n.append(m * np.where((m * outwards(q.copy())).sum(1) < 0, -1, 1)[:, None])       # outside of collars, too
        self.p, self.pn = np.concatenate(p), np.concatenate(n)
        self.cloth = .07 if over else .12               # clothes that nobody has shown lie under long hair, too
        self.tree = cKDTree(self.p)

    def inside(self, v): return (v - self.at) @ self.R * self.scale + self.move
    def outside(self, q): return (q - self.move) / self.scale @ self.R.T + self.at

    def skin(self, q):
        """How far places are from the skin, and where its outside is."""
        _, i = self.tree.query(q, k=4)
        n = norm(self.pn[i].mean(1))
        return np.einsum('ij,ij->i', q - self.p[i].mean(1), n), n

    def on(self, b, off=0.):
        """Where a place of the base mesh's skin lies here, or one that far outside of it."""
        i = np.argsort(((PLACES - b) ** 2).sum(1) + 9 * ~USED)[:3]
        return self.v[i].mean(0) + norm(self.n[i].mean(0)) * off

    def roots(self, where, count, rng):
        """Places on the skin, spread by the weight that `where` gives to places of the base mesh: (there, here, outwards)."""
        w = where(PLACES) * ~EAR * USED
        f = FACES[(w[FACES] > 0).any(1)]
        f = np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])
        a = np.linalg.norm(np.cross(PLACES[f[:, 1]] - PLACES[f[:, 0]], PLACES[f[:, 2]] - PLACES[f[:, 0]]), axis=1)
        a *= np.maximum(w[f].mean(1), 0)
        t = f[rng.choice(len(f), count, p=a / a.sum())]
        r = np.sort(rng.random((count, 2)), 1)
        k = np.stack([r[:, 0], r[:, 1] - r[:, 0], 1 - r[:, 1]], 1)[..., None]
        return (PLACES[t] * k).sum(1), (self.v[t] * k).sum(1), norm((self.n[t] * k).sum(1))


def shortened(A, share):
    """What strands have at each of their points, when only a share of each strand is left."""
    steps = A.shape[1] - 1
    x = np.linspace(0, 1, steps + 1) * share[:, None] * steps
    i = np.minimum(x.astype(int), steps - 1)
    m, f = np.arange(len(A))[:, None], x - i
    f = f.reshape(f.shape + (1,) * (A.ndim - 2))
    return A[m, i] * (1 - f) + A[m, i + 1] * f


class Strands:
    """Curves in the head's room: `p` (strand, point, 3), their outsides `n`, and `run`, how far each point is from the root.
    Of each strand: its root `b` on the base mesh, how far that is from the hairline (`edge`), its width there (`start`), its `lock`,
    how far out in that it is (`rim`, and `off` with the direction), and how far out in all the hair (`level`)."""

    def __init__(self, head, rng, **k):
        self.head, self.rng = head, rng
        self.__dict__.update(k)


def grow(head, rng, where, count, length, comb, steps=18, locks=250, clump=.75, gather=.8, volume=.12, gravity=1., hold=.35,
         lift=.3, ragged=.25, frame=None, cloth=None, ears=True, wave=0., curl=0., waves=1.6, apart=1., tousle=0., cling=0., cut=None,
         part=None, sort=None, point=0., line=None):
    """Grows strands.

    where(b): how densely hair grows; length(b): how long, in tenths of a metre; comb(p, b, t): which way it is combed at p, that began
    at b, t of its length from there; volume(b): how thick the hair lies.
    locks, clump, gather: how many locks there are, how closely they come together, and how late.
    gravity, hold: how heavy hair is, and how fast it follows. lift: how steeply it leaves the skin. tousle: how much every lock has a
    way of its own. cling: how much it keeps to its thickness, instead of only not going deeper.
    point: how much locks end in a point; ragged: how uneven the ends are; cut: the height at which scissors went along. part: where it is parted, if it is;
    sort(b): hair of different sorts has no locks in common.
    frame: how far from the middle of the face it stays; ears: whether it lies over them; cloth: how thick clothes are under it.
    wave, curl: their width, `waves` of them to a tenth of a metre; apart: how little the locks agree in them."""
    of = lambda f, b: f(b) if callable(f) else np.full(len(b), float(f))
    b, p, n = head.roots(where, count, rng)
    s = np.where(b[:, 0] >= (part or 0), 1., -1.)
    start = np.full(count, .2)
    if part is not None:                                    # hair stands close at a parting
        d = np.abs(b[:, 0] - part)
        start += .7 * smooth(.16, .05, d) * smooth(.05, .2, hairline(b))
        near = s * (np.minimum(d, d * d / .16) - d) * (b[:, 1] > 7.8) * smooth(-.1, .3, b[:, 2])
        b[:, 0] += near; p[:, 0] += near
    # locks are led by some of the strands
    lead = rng.choice(count, min(locks, count), replace=False)
    key = np.c_[b, 3 * s, 0 * s if sort is None else 3. * sort(b)]
    lock = cKDTree(key[lead]).query(key)[1]
    level = rng.random(count)[:, None] ** .7
    level = .3 * level + .7 * rng.random(len(lead))[lock, None]
    L = of(length, b) * (1 + .12 * rng.standard_normal(len(lead))[lock])
    thick = of(volume, b)[:, None]
    cloth = head.cloth if cloth is None else cloth
    step = (L / steps)[:, None]
    own = rng.standard_normal((len(lead), 3))[lock] * tousle * (.15 + .85 * smooth(0, .35, np.abs(hairline(b))))[:, None]
    d = norm(norm(comb(p, b, np.zeros(count))) + own + n * of(lift, b)[:, None])
    P, N = [p], [n]
    for i in range(steps):
        t = (i + 1) / steps
        want = norm(comb(p, b, np.full(count, t))) + own + head.down * gravity * min(1, t * 2.5)
        k = np.clip(hold * step / .08, .05, .9)
        d = norm(d * (1 - k) + norm(want) * k)
        q = p + d * step
        run = (i + 1) * step
        gap = .012 + thick * level * smooth(0, .45, run)
        gap = gap + cloth * smooth(6.0, 5.6, q[:, 1:2])
        away, out = head.skin(q)
        lack = gap - away[:, None]
        q = q + out * np.where(lack > 0, lack, lack * cling)
        if ears:
            ear = np.exp(-((q[:, 1] - 7.2) / .42) ** 4 - ((q[:, 2] - .5) / .37) ** 4) * smooth(0, .4, run[:, 0])
            side = np.abs(q[:, 0])
            q[:, 0] *= np.maximum(side, np.minimum(side + .25, .93 + .12 * level[:, 0]) * ear) / np.maximum(side, 1e-3)
        if frame is not None:
            f = of(frame, b)
            face = smooth(7.95, 7.5, q[:, 1]) * smooth(.75, 1.05, q[:, 2]) * smooth(5.7, 6.1, q[:, 1])
            q[:, 0] += s * np.maximum(0, f + .2 * level[:, 0] - s * q[:, 0]) * face * .8
        d = norm(q - p)
        q = p + d * step
        p = q
        P.append(p); N.append(out)
    P, N = np.stack(P, 1), np.stack(N, 1)
    for _ in range(4): P[:, 1:-1] = P[:, 1:-1] / 2 + (P[:, :-2] + P[:, 2:]) / 4
    t = np.linspace(0, 1, steps + 1)
    # a strand comes to the one that leads its lock
    off = P - P[lead][lock]
    c = clump * smooth(0, gather, t)
    c = (c + (1 - c) * point * smooth(.6, 1, t) ** 2)[None, :, None]
    Q = P[lead][lock] + off * (1 - c)
    # waves and curls turn about the strand
    if wave or curl:
        T = norm(np.gradient(Q, axis=1))
        S = norm(np.cross(T, N + .4 * norm(rng.standard_normal((len(lead), 3)))[lock, None]))
        O = norm(np.cross(S, T))
        run = t[None] * L[:, None]
        ph = (rng.random(len(lead)) * 6.3 * apart + b[lead] @ [2, 2, 3])[lock, None] + rng.standard_normal(count)[:, None] * .15
        fr = waves * (1 + .15 * rng.standard_normal(len(lead)))[lock, None]
        a = 6.283 * run * fr + ph
        grow_in = smooth(.05, .7, run)[..., None]
        Q = Q + grow_in * (S * (np.sin(a) * (wave + curl))[..., None] + O * ((np.cos(a) + 1) * curl)[..., None])
    low = ((Q[..., 1] < 6.6) | (Q[..., 1] < 7.5) & (Q[..., 2] > .55)) & (t > .2)             # none of that may have brought it into cheeks, shoulders and clothes
    if cloth and low.any():
        away, out = head.skin(Q[low])
        Q[low] += out * np.maximum(0, .03 + .05 * np.broadcast_to(level, low.shape)[low] - away)[:, None]
        for _ in range(3):                                      # nor kinked it there
            even = Q.copy()
            even[:, 1:-1] = Q[:, 1:-1] / 2 + (Q[:, :-2] + Q[:, 2:]) / 4
            Q[low] = even[low]
    # the ends of a lock are not cut with one snip
    r = 1 - ragged * rng.random(count) ** 1.5
    if cut is not None:
        low = Q[..., 1] < (cut(Q) if callable(cut) else cut) + .05 * rng.standard_normal((count, 1)) * ragged * 4
        r = np.where(low.any(1), np.minimum(r, np.maximum(np.argmax(low, 1), 1) / steps), r)
    take = lambda A: shortened(A, r)
    rim = np.linalg.norm(off[:, 0], axis=1)
    size = np.maximum(np.bincount(lock, rim, len(lead)) / np.maximum(np.bincount(lock, minlength=len(lead)), 1), 1e-4)[lock]
    rim = np.minimum(rim / size, 1.6) / 1.6
    return Strands(head, rng, p=take(Q), n=take(N), b=b, lock=lock, level=level[:, 0], off=norm(take(off)) * rim[:, None, None], rim=rim,
                   run=t[None] * (L * r)[:, None], edge=np.abs(hairline(b, line)), start=start)


def cap(head, color, line=None, layer='hair'):
    """The skin under hair, in the hair's colour: for heads that are painted without it. Its edge sinks into the skin."""
    b, f = finer(BASE, SKIN, 2)
    h, brow = hairline(b, line), smooth(75, 60, az(b))
    f = f[(h[f] > -.13 * brow[f]).all(1) & (b[f][..., 1] > 6.6).all(1)]
    i, new = np.unique(f), np.zeros(len(b), int)
    new[i] = np.arange(len(i))
    v, all_f = finer(head.v0, SKIN, 2)
    n = normals(v, all_f)
    v = v + n * (.012 - .05 * smooth(.13, .05, h) * (1 - brow))[:, None]
    return Mesh(v[i], new[f], color, HAIR, layer, sheen=0, shine=0, normals=norm(n[i] + [0, 0, 1.5]), thin=(brow * smooth(.08, -.09, h))[i])


def along(points, k):
    """A smooth curve through points, as k places an even way apart."""
    q = np.asarray(points, float)
    t = np.r_[0, np.cumsum(np.linalg.norm(np.diff(q, axis=0), axis=1))]
    c = CubicSpline(t, q)(np.linspace(0, t[-1], 8 * k))
    t = np.r_[0, np.cumsum(np.linalg.norm(np.diff(c, axis=0), axis=1))]
    return np.stack([np.interp(np.linspace(0, t[-1], k), t, c[:, i]) for i in range(3)], 1)


def rope(head, rng, path, radius, count=40, twist=0., flat=1., lock=0, up=None, loose=.06):
    """Strands that run along a path as a round tress. `radius`: one, or one for each point; `twist`: how often it turns about itself;
    `flat`: its thickness the way `up` (outwards) against its width."""
    k = len(path)
    T = norm(np.gradient(path, axis=0))
    up = outwards(path.copy()) if up is None else up
    V = norm(up - T * (up * T).sum(1, keepdims=True))
    U = np.cross(T, V)
    t = np.linspace(0, 1, k)
    a = rng.random((count, 1)) * 6.283 + 6.283 * twist * t + .3 * rng.standard_normal((count, 1))
    r = np.broadcast_to(radius, k) * (1 - .35 * rng.random((count, 1)) ** 2) * (1 + loose * rng.standard_normal((count, 1)))
    o = np.cos(a)[..., None] * U + np.sin(a)[..., None] * V * flat
    run = np.r_[0, np.cumsum(np.linalg.norm(np.diff(path, axis=0), axis=1))]
    one = np.ones(count)
    return Strands(head, rng, p=path + o * r[..., None], n=norm(o), b=np.repeat(path[:1], count, 0), lock=np.full(count, lock),
                   level=.7 + .3 * rng.random(count),
                   off=norm(np.cos(a)[..., None] * U + np.sin(a)[..., None] * V / flat), rim=0 * one, run=np.repeat(run[None], count, 0) + .5,
                   edge=one, start=.2 * one)


FIELDS = ('p', 'n', 'b', 'lock', 'level', 'off', 'rim', 'run', 'edge', 'start')


def join(*lots):
    return Strands(lots[0].head, lots[0].rng, **{k: np.concatenate([getattr(s, k) for s in lots]) for k in FIELDS})


def braid(head, rng, path, radius, turns=7, count=110):
    """Three tresses over one another."""
    k = len(path)
    T = norm(np.gradient(path, axis=0))
    up = outwards(path.copy())
    V = norm(up - T * (up * T).sum(1, keepdims=True))
    U = np.cross(T, V)
    t = np.linspace(0, 1, k) * 6.283 * turns
    r = np.broadcast_to(radius, k)
    out = []
    for i in range(3):
        a = t + 2.0944 * i
        c = path + U * (np.sin(a) * r * .62)[:, None] + V * (np.sin(2 * a) * r * .42)[:, None]
        out.append(rope(head, rng, c, r * .52, count, twist=turns * .3, lock=i, up=V))
    return join(*out)


def ribbons(s, color, layer='hair', width=.018, tip=.15, root=.12, light=1.2, dark=.55, deep=.42, vary=.09, round=.8,
            shine=.35, gloss=60., grain=2.5, streak=None, mixed=False, bare=1.):
    """Strands as a mesh: ribbons that look at the viewer. They reach their width after `root` and keep `tip` of it.
    Roots are `dark`, tips `light` times as bright as the colour, what lies inside is darker by `deep`, and locks `vary`;
    `round`: how much each lock catches light of its own; `streak(b)`: another colour and how much of it, by the roots;
    `mixed`: that goes by strands, which mix with the others at its edges, and not by whole locks;
    `bare`: how much skin is seen between the first roots at the forehead."""
    head, rng = s.head, s.rng
    n, k = s.p.shape[:2]
    T = norm(np.gradient(s.p, axis=1))
    side = norm(np.cross(T, head.eye))
    t = np.linspace(0, 1, k)[None]
    start = s.start[:, None]
    w = width / 2 * (.75 + .5 * rng.random((n, 1))) * (.35 + .65 * smooth(0, .14, s.edge))[:, None]
    root = np.minimum(root * (1 + 1.5 * smooth(.15, 0, s.edge)), .3 * s.run[:, -1])[:, None]
    w = w * (start + (1 - start) * smooth(0, root, s.run)) * (tip + (1 - tip) * smooth(1, .45, t))
    v = np.stack([s.p - side * w[..., None], s.p + side * w[..., None]], 2)
    # at the forehead and at a parting, hair begins as a soft tone and not as teeth
    rooted = bare * np.maximum(smooth(.5, .1, s.edge[:, None] + .8 * s.run) * smooth(-.2, .2, s.b[:, 2:]), .8 * smooth(.2, .6, start) * smooth(.45, 0, s.run))
    N = outwards(s.p.copy()) + s.off * (round * (1 - rooted))[..., None]
    N = N + head.eye * (np.abs(N @ head.eye) - N @ head.eye)[..., None] * .8 + head.eye * .25      # what hangs behind shows its inside
    N = norm(N - T * (N * T).sum(-1, keepdims=True))
    N = norm(N[:, :, None] + side[:, :, None] * np.array([-.35, .35])[None, None, :, None])
    c = linear(color) * np.ones((n, 1))
    if streak is not None:
        other, part = streak(s.b)
        if mixed: part = smooth(-.3, .3, part - rng.uniform(.25, .75, n))
        else: part = (np.bincount(s.lock, part) / np.maximum(np.bincount(s.lock), 1))[s.lock]        # whole locks of it, and not single threads
        c = c * (1 - part[:, None]) + linear(other) * part[:, None]
    if not len(s.lock): return Mesh(np.zeros((0, 3)), np.zeros((0, 3), int), color, HAIR, layer)
    locks = np.exp(vary * rng.standard_normal(s.lock.max() + 1))[s.lock]
    tone = locks * np.exp(vary * .5 * rng.standard_normal(n)) * (1 - deep + deep * s.level) * (1.1 - .35 * s.rim ** 2)
    dark = dark + (1.1 - dark) * smooth(.16, 0, s.edge)[:, None]        # the first hair at the forehead is fine and light
    tone = tone[:, None] * (dark + (1 - dark) * smooth(0, .5, s.run)) * (1 + (light - 1) * smooth(.25, 1, t) * smooth(.3, 1.5, s.run))
    pale = part[:, None, None] if mixed else 0.                         # silver stays cool and light, from its roots on
    c = c[:, None] * tone[..., None] ** (np.array([.85, 1.05, 1.2]) * (1 - pale) + .5 * pale)      # dark hair is redder, light hair more golden
    if head.shade is not None: c = c + (head.shade - c) * rooted[..., None] * (1 - .8 * pale)
    rep = lambda a: np.repeat(a[:, :, None], 2, 2).reshape(n * k * 2, -1)
    u = np.arange(n)[:, None, None] * 3.7 + np.array([0, 1.])[None, None] + np.zeros((n, k, 1))
    uv = np.stack([u, np.repeat(s.run[:, :, None], 2, 2)], -1).reshape(-1, 2)
    i = (np.arange(n)[:, None] * k + np.arange(k - 1)[None]).ravel() * 2
    f = np.stack([i, i + 1, i + 3, i + 2], 1)
    R = head.R
    thin = bare * (.9 - .5 * s.level[:, None]) * smooth(.13, 0, s.edge[:, None] + s.run)
    high = np.repeat((.3 + .7 * smooth(6.9, 7.7, s.p[..., 1])) * (1 - rooted), 2)           # the crown shines, what hangs below it less
    return Mesh(head.outside(v.reshape(-1, 3)), f, rep(c), HAIR, layer, uv=uv, tangent=rep(T) @ R.T, normals=N.reshape(-1, 3) @ R.T, extra=high,
                shine=shine, gloss=gloss, grain=grain, thin=np.repeat(thin, 2))


def split(s, test):
    """Two lots of strands: those for which the test holds, and the others."""
    out = []
    for m in (test, ~test):
        out.append(Strands(s.head, s.rng, **{k: getattr(s, k)[m] for k in FIELDS}))
    return out


def together(s, width, least=.5, cell=.02, reach=.06):
    """Strands that end where they would hang alone before whoever looks on: hair ends in locks, and not in threads."""
    if not len(s.p): return s
    right = norm(np.cross([0, 1., 0], s.head.eye))
    at = np.stack([s.p @ right, s.p @ np.cross(s.head.eye, right)], -1) / cell
    at -= at.min((0, 1)) - 10
    fine = np.concatenate([at[:, :-1] + (at[:, 1:] - at[:, :-1]) * k for k in np.arange(0, 1, .125)], 1)
    long = np.linalg.norm(np.diff(at, axis=1), axis=2) / 8
    size = np.ceil(at.max((0, 1))).astype(int) + 10
    covered = np.bincount((fine.astype(int) @ [size[1], 1]).ravel(), np.tile(long, 8).ravel() * width / cell, size.prod()).reshape(size)
    covered = gaussian_filter(np.minimum(covered, 1), reach / cell)
    i = at.astype(int)
    alone = (covered[i[..., 0], i[..., 1]] < least * (.5 + s.rim[:, None])) & (s.run > .35)       # the middle of a lock goes on as its point
    share = np.where(alone.any(1), np.argmax(alone, 1) / (alone.shape[1] - 1), 1)
    for name in ('p', 'n', 'off', 'run'): setattr(s, name, shortened(getattr(s, name), share))
    return split(s, share > .2)[0]


def full_beard(b, cheek=0., neck=0.):
    """Where a full beard grows, on the base mesh: cheeks below a line, chin, and moustache, but not the lips and the throat."""
    x, y, z = np.abs(b[:, 0]), b[:, 1], b[:, 2]
    line = np.interp(x, [0, .12, .2, .3, .42, .6, .68, .72, .8], [6.42, 6.45, 6.5, 6.62, 6.71, 6.88, 7.25, 7.55, 7.6]) + cheek
    throat = np.interp(z, [.45, .75, 1.1, 1.3], [6.72, 6.42, 6.2, 6.1]) + neck
    return np.maximum(smooth(.02, -.1, y - line) * smooth(-.05, .08, y - throat) * smooth(.42, .6, z), moustache(b))


def moustache(b, wide=.38):
    x, y, z = np.abs(b[:, 0]), b[:, 1], b[:, 2]
    upper = np.interp(x, [0, .06, .2, .3, .38], [6.68, 6.69, 6.66, 6.6, 6.5])
    return smooth(-.005, .02, y - upper) * smooth(.17, .11, y - upper) * smooth(wide, wide - .08, x) * (z > 1.1)
