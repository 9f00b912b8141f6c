"""The heroine's wardrobe: `clothes(human, id)` dresses her, posed, in one of `content/art/heroine/outfits`.

Layers: 'outfit' is what goes with her trunk, 'seam' what lies about the armholes and is painted with trunk and arms, 'sleeve' what goes with an arm down to the
elbow, 'cuff' the rest of it, 'overlay' lies over her hair."""
import numpy as np
from scipy.interpolate import CubicSpline, PchipInterpolator
from scipy.ndimage import gaussian_filter, gaussian_filter1d, map_coordinates, maximum_filter1d
from scipy.spatial import cKDTree
import human as h
import cloth, paint, tailor as t, weaves as w
from cloth import _c, _p, edges_of, smoother
from gloves import glove
from human import norm
from paint import CLOTH, METAL, PLAIN, WET, Mesh, linear, normals
from tailor import all_of, any_of, smooth

OUTFITS = {}
WOOL = w.wool()
SATIN = dict(kind=METAL, shine=.35, gloss=9, sheen=.06)
WAIST = .36            # where gowns and coats are narrowest, on the charts


def outfit(f):
    OUTFITS[f.__name__] = f
    return f


def clothes(human, id):
    o = Outfit(human)
    OUTFITS[id](o)
    return o.done()


class Outfit(t.Outfit):
    """What she puts on, and which arm, if any, each part of it goes with."""

    def __init__(self, human):
        super().__init__(human)
        self.pieces = []

    def wear(self, cut, seen=True, close=False):
        """`close`: forearms and hands don't push it."""
        body = self.under[0]
        if close:
            on = np.abs(body[2][:, 0]) < self.human.start('lowerarm01.L')[0] * .95
            self.under[0] = tuple(a[on] for a in body)
        worn = super().wear(cut, seen)
        self.under[0] = body
        self.pieces.append(worn)
        return worn

    def sewn(self, worn):
        """The mesh of a piece that nothing changes any more."""
        i = self.meshes.index(worn)
        self.meshes[i:i + 1] = m = cloth.meshes(worn)
        return m[0]

    def done(self):
        elbow = self.human.start('lowerarm01.L')
        def along(p):                                              # below 0 on the trunk; 1 where the arm's own cloth begins, 2 at the elbow
            x, y = np.abs(p.rest[:, 0]), p.rest[:, 1]
            out = cloth.beyond_armhole(self.human, x, y)
            return np.where(p.place.arm < -.9, -1, np.where(x > elbow[0] - .2, 2 + x - elbow[0] + .2, np.interp(out, [-1, -.15, .25, 3], [-1, 0, 1, 1.99])))
        where = np.concatenate([along(p) for p in self.pieces])
        tree = cKDTree(np.concatenate([p.v for p in self.pieces]))
        out = []
        for m in super().done():
            if m.layer != 'clothes':
                out.append(m)
                continue
            d, i = tree.query(m.v)
            a = where[i]
            if (hasattr(m, 'foot') or d.mean() > .03) and not getattr(m, 'spread', False): a = np.full(len(a), np.median(a))       # what is sewn on goes with one part
            part = a[m.f].max(1)
            for layer, on in (('outfit', part <= 0), ('seam', (part > 0) & (part <= 1)), ('sleeve', (part > 1) & (part <= 2)), ('cuff', part > 2)):
                if on.any(): out.append(some(m, on, layer))
        return out


def some(m, faces, layer):
    """A part of a mesh."""
    used, f = np.unique(m.f[faces], return_inverse=True)
    return Mesh(m.v[used], f.reshape(-1, 3), m.color[used], m.kind, layer, m.uv[used], m.tangent[used], m.extra[used], m.texture, m.bump, m.shine, m.gloss, m.sheen,
                m.grain, m.normals[used], m.veil)


# ---- free cloth

def grid(rows, columns, round_=True):
    """Triangles between the points of a grid, which may close to a ring."""
    i, j = np.arange(rows - 1)[:, None] * columns, np.arange(columns if round_ else columns - 1)[None]
    k = (j + 1) % columns
    f = np.stack([i + j, i + columns + j, i + columns + k, i + k], 2).reshape(-1, 4)
    return np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])


def still(human):
    """What a skirt lies on: the body without its arms, which move."""
    v, f = h.finer(human.v, h.SKIN, 1)
    arm = h.finer(cloth._of_limbs('')[0], h.SKIN, 1)[0]
    used = np.unique(f)
    used = used[arm[used] < .05]
    return v[used], normals(v, f)[used]


def skirt(o, top, long=7., full=1.5, flare=.3, pleats=18, color='#444444', columns=240, step=.13, stiff=.12, gravity=.004, steps=70, thick=.08, lift=.05, seed=1, layer='outfit', calm=0., band=.14,
          texture=None, scale=1., hem=.05, **surface):
    """A skirt that hangs from a ring of points. `full`: how much more cloth is gathered there than is needed, `flare`: how much wider it gets on its way,
    `pleats`: how many folds it begins with, `calm`: how much of it, in front, has none. Gives a mesh whose `flat` has each point's way round (0 to 1) and down (decimetres)."""
    human, rng = o.human, np.random.default_rng(seed)
    ring = np.asarray(top, float)
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(np.r_[ring, ring[:1]], axis=0), axis=1))]
    at = np.arange(columns) / columns * d[-1]
    ring = np.stack([np.interp(at, d, np.r_[ring[:, k], ring[:1, k]]) for k in range(3)], 1)
    girth, rows = d[-1], int(long / step) + 1
    down = np.arange(rows) * step
    mid = ring.mean(0)
    out = (ring - mid) * (1, 0, 1)
    out /= np.linalg.norm(out, axis=1, keepdims=True)
    body, bn = still(human)
    for c in o.pieces:                                            # and on what is worn below the waist
        on = c.place.sleeve < -.1
        body, bn = np.concatenate([body, c.v[on]]), np.concatenate([bn, c.normal[on]])
    wide = girth * full + 2 * np.pi * flare * down                # of the cloth
    uneven = lambda wide: gentle(rng.normal(0, 1, columns), wide) * (2 * wide * np.pi ** .5) ** .5           # from one fold to the next
    phase = np.cumsum(np.exp(.55 * uneven(columns / pleats * .5)))
    phase = phase / phase[-1] * 2 * np.pi * pleats
    reach = np.linalg.norm((ring - mid) * (1, 0, 1), axis=1)
    r = reach[None] * (1 + .25 * smooth(0, 2.2, down))[:, None] + flare * .6 * down[:, None]
    room = 2 * np.pi * r.mean(1)
    deep = room / pleats / np.pi * np.sqrt(np.maximum(wide / room - 1, .0)) * 1.0
    deep = deep * smooth(-.3, .6, down)
    loose = smooth(calm * .4, calm * .6 + 1e-3, np.abs(np.arange(columns) / columns - .5)) if calm else np.ones(columns)
    strong = np.clip(1 + .5 * uneven(columns / pleats), .3, 1.6) * loose
    x = mid + out[None] * (r + np.minimum(deep, .5)[:, None] * (np.cos(phase) * strong)[None])[..., None]
    x[..., 1] = ring[:, 1][None] - down[:, None]
    flat_ = 1 + int(band / step)                                   # where it is sewn together it lies flat
    x[:flat_] = (ring + out * lift)[None] + (out * .22 - [0, 1., 0])[None] * down[:flat_, None, None]
    f = grid(rows, columns)
    x = x.reshape(-1, 3)
    k = np.arange(rows * columns).reshape(rows, columns)
    side = np.roll(k, -1, 1)
    cell = (girth * (1 + (full - 1) * loose / loose.mean())[None] + 2 * np.pi * flare * down[:, None]) / columns
    pair = lambda a, b: np.stack([a.ravel(), b.ravel()], 1)
    both_ = np.hypot(cell[:-1], step)
    groups = [(pair(k, side), cell, 1, 1), (pair(k[:-1], k[1:]), np.full((rows - 1, columns), step), 1, 1), (pair(k[:-1], side[1:]), both_, .6, .6), (pair(side[:-1], k[1:]), both_, .6, .6),
              (pair(k, np.roll(k, -2, 1)), cell * 2, .2, stiff), (pair(k[:-2], k[2:]), np.full((rows - 2, columns), step * 2), .2, .5),
              (pair(k, np.roll(k, -5, 1)), cell * 5, .0, stiff * .5),
              (pair(np.broadcast_to(k[0], (rows - 1, columns)), k[1:]), np.repeat(down[1:, None], columns, 1) * 1.01, 1, 0)]
    pairs = np.concatenate([g[0] for g in groups])
    lens = np.concatenate([g[1].ravel() for g in groups])
    pull, press = (np.concatenate([np.full(len(g[0]), g[i]) for g in groups]) for i in (2, 3))
    F = lambda a, t_=np.float32: np.ascontiguousarray(a, t_)
    home = body[cKDTree(body).query(x)[1]]
    hold = np.zeros(len(x))
    hold[:columns * flat_] = np.repeat(np.linspace(1, .6, flat_), columns)
    args = [F(a) for a in (home, x, hold)]
    y, thick_ = F(x), F(np.full(len(x), thick))
    b, n_ = F(body), F(bn)
    pairs, lens, pull, press = F(pairs, np.int32), F(lens), F(pull), F(press)
    _c.drape(_p(y), len(y), *map(_p, args), _p(pairs), _p(lens), _p(pull), _p(press), len(pairs), _p(b), _p(n_), _p(b), _p(np.zeros(len(b), np.uint8)), len(b), _p(thick_), paint.C.c_float(gravity), steps, 8)
    y = smoother(y.astype(float), f, 1)
    # Finer, and with a place on the flat cloth: the first column is there twice, so that a pattern goes on.
    y = y.reshape(rows, columns, 3)
    y = np.concatenate([y, y[:, :1]], 1)
    flat = np.stack(np.broadcast_arrays(np.arange(columns + 1)[None] / columns, down[:, None]), 2)
    fine = lambda a: _spline(_spline(a, 0, 2), 1, 2)
    y, flat = fine(y), fine(flat)
    R, Cn = y.shape[:2]
    f = grid(R, Cn, False)
    N = normals(y.reshape(-1, 3), f).reshape(R, Cn, 3)
    N[:, 0] = N[:, -1] = N[:, 0] + N[:, -1]
    N = norm(N)
    # The hem goes round an edge and up inside.
    under = y[-3:][::-1] - N[-3:][::-1] * hem
    y, N, flat = np.concatenate([y, under]), np.concatenate([N, -N[-3:][::-1]]), np.concatenate([flat, flat[-3:][::-1]])
    f = grid(R + 3, Cn, False)
    turns = max(1, round(wide[rows // 2] / scale))
    tall = scale * (1 if texture is None else np.shape(texture)[0] / np.shape(texture)[1])
    m = Mesh(y.reshape(-1, 3), f, color, surface.pop('kind', CLOTH), layer, uv=np.stack([flat[..., 0] * turns, -flat[..., 1] / tall], 2).reshape(-1, 2), texture=texture, normals=N.reshape(-1, 3), **surface)
    m.color = m.color * cloth.modelled(m.v, f, m.normals)
    m.flat, m.shape = flat.reshape(-1, 2), (R + 3, Cn)
    return m


def _spline(a, axis, k):
    """A grid with k times as many points on the way."""
    n = a.shape[axis]
    return CubicSpline(np.arange(n), a, axis=axis)(np.linspace(0, n - 1, (n - 1) * k + 1))


def waist_ring(o, worn, y=0., count=200):
    """Points round the waist of what is worn there."""
    c = o.on(worn, 'waist')
    a = np.linspace(-np.pi, np.pi, count, endpoint=False)
    return c.on(np.stack([a * c.girth, np.full(count, y)], 1))[0]


# ---- knitted scarves

def loops(o, worn, color, rings, chunky, layer='overlay', steps=260, around=44):
    """Turns of a thick scarf round the neck. rings: [(height on the neck's chart, off the cloth, half as wide, half as thick, phase)]."""
    c = o.on(worn, 'neck')
    out = []
    a = np.linspace(-np.pi, np.pi, steps + 1)
    for z, off, wide, thick, ph in rings:
        way = lambda g: g(a) if callable(g) else np.full(len(a), g)
        height = way(z)
        p, n = c.on(np.stack([a * c.girth, height], 1))
        k = np.ones(25) / 25
        even = lambda q: np.stack([np.convolve(np.r_[q[-13:-1, i], q[:, i], q[1:13, i]], k, 'valid') for i in range(3)], 1)
        p, n = even(p), even(n)
        along = np.gradient(np.r_[p[-2:-1], p, p[1:2]], axis=0)[1:-1]
        along /= np.linalg.norm(along, axis=1, keepdims=True)
        n -= (n * along).sum(1, keepdims=True) * along
        n /= np.linalg.norm(n, axis=1, keepdims=True)
        up = np.cross(along, n)
        up *= np.sign(up[:, 1].mean())
        s = np.linspace(0, 2 * np.pi, around + 1)[None]
        A = a[:, None]
        # Folded wool: soft ridges that wander along the scarf.
        ridge = 1 + .17 * np.cos(3 * s + 1.6 * np.sin(A + ph) + ph) + .1 * np.cos(5 * s - 2 * A + ph * 2) + .04 * np.cos(2 * s + 5 * A)
        u = way(wide)[:, None] * np.sign(np.cos(s)) * np.abs(np.cos(s)) ** .8 * ridge
        v = way(thick)[:, None] * np.sign(np.sin(s)) * np.abs(np.sin(s)) ** .8 * ridge
        q = p[:, None] + up[:, None] * u[..., None] + n[:, None] * (v + off)[..., None]
        long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
        turns = round(long[-1] * 1.15 / chunky['scale'])
        uv = np.stack(np.broadcast_arrays(s / 2 / np.pi * max(1, round(4.4 * np.mean(way(wide)) / chunky['scale'])), (long / long[-1])[:, None] * turns), 2)
        f = grid(len(a), around + 1, False)
        N = normals(q.reshape(-1, 3), f).reshape(len(a), around + 1, 3)
        N[0] = N[-1] = N[0] + N[-1]
        N[:, 0] = N[:, -1] = N[:, 0] + N[:, -1]
        N /= np.linalg.norm(N, axis=2, keepdims=True)
        if ((q - p[:, None]) * N).sum() < 0: f, N = f[:, ::-1], -N
        out.append(Mesh(q.reshape(-1, 3), f, color, CLOTH, layer, uv=uv.reshape(-1, 2), texture=chunky['texture'], bump=chunky['bump'], normals=N.reshape(-1, 3)))
    return out


def scarf_end(o, worn, x0, x1, top, low, wide, color, chunky, stripes=(), lift=.3, layer='overlay', seed=0, thick=.16, fringe=.5):
    """An end that hangs down in front, with stripes [(from, to, colour)] in decimetres from the hem, and a fringe."""
    F, rng = o.on(worn, 'front'), np.random.default_rng(seed)
    mid = lambda y: x0 + (x1 - x0) * (top - y) / (top - low)
    pts = [(mid(top) - wide * .42, top, 'c'), (mid(top) + wide * .42, top, 'c'), (mid((top + low) / 2) + wide * .5, (top + low) / 2), (x1 + wide * .52, low, 'c'), (x1 - wide * .52, low, 'c'),
           (mid((top + low) / 2) - wide * .5, (top + low) / 2)]
    fold = lambda q: lift + .09 * np.cos((q[:, 0] - mid(q[:, 1])) / wide * 7 + q[:, 1] * .8 + seed) + .10 * smooth(low + 1.2, top, q[:, 1])
    m = t.patch(F, pts, lift=fold, stiff=3, bulge=.05, color=color, thickness=thick, cell=.035, layer=layer, **chunky)
    q = m.uv * m.uv.dtype.type(chunky['scale'])
    for a, b, c in stripes:
        on = (q[:, 1] > low + a) & (q[:, 1] < low + b)
        m.color[on] = linear(c) * (m.color[on].mean(1, keepdims=True) / linear(color).mean())
    out = [m]
    n = int(wide / .085)
    for i in range(n):
        s = (i + .5) / n * 2 - 1
        p, nn = F.on([(x1 + s * wide * .48, low + .02)])
        p = p[0] + nn[0] * (lift - .02 + .09 * np.cos(s * 3.5 + low * .8 + seed))
        y = np.linspace(0, 1, 9)[:, None]
        sway = rng.normal(0, .035, 3) * (1, 0, .4)
        q = p + y * np.array([0, -fringe * rng.uniform(.85, 1.1), -.02]) + sway * y ** 1.5 + np.array([1, 0, .3]) * .012 * np.sin(y * 9 + i)
        out.append(t.tube(q, .038 * (1 + .25 * np.cos(y[:, 0] * 25)) * (1 - .25 * y[:, 0]), color=color, around=8, layer=layer))
    return out


# ---- gowns

def bodice(o, color, top, back=None, arm=None, low=WAIST - .06, wide=.05, slack=.01, **more):
    """The upper part of a gown, close to the body. `top(x)`: where it ends above, on the chart, `back` the same behind;
    `arm`: how far it covers the arms, or None."""
    def keep(q):
        edge = np.where(q.front > 0, top(np.abs(q.px)), (back or top)(np.abs(q.px)))
        return all_of(edge - q.py, np.where(q.sleeve > 0, (arm - q.arm) * 2 if arm else -1, q.py - low), np.where(q.leg > .25, -1, 1), -.05 - q.neck, 1 if arm else -q.sleeve - .04)
    hold = lambda q: np.where(q.sleeve > 0, .5, any_of(.25, smooth(.3, .0, np.abs(q.py - WAIST)) * .9, smooth(.35, .1, np.where(q.front > 0, top(np.abs(q.px)), (back or top)(np.abs(q.px))) - q.py) * .9))
    return o.wear(t.Cut(keep, wide, hold, **{'color': color, 'slack': slack, 'stiff': .3, 'thickness': .04, 'steps': 30, **more}), close=True)


def through(*points):
    """A smooth function through points."""
    x, y = np.array(sorted(points), float).T
    return PchipInterpolator(x, y, extrapolate=True)


def borders(worn):
    """The edges of a piece as lines of its points, the longest first."""
    _, e, _ = edges_of(worn.f)
    after = dict(e)
    out = []
    while after:
        a, b = after.popitem()
        line = [a]
        while b in after:
            line.append(b)
            b = after.pop(b)
        out.append(np.array(line))
    return sorted(out, key=len, reverse=True)


def even(p, step=.05):
    """A closed line with points at even distances."""
    p = np.concatenate([p, p[:1]])
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    n = max(8, int(d[-1] / step))
    at = np.arange(n) / n * d[-1]
    return np.stack([np.interp(at, d, p[:, k]) for k in range(p.shape[1])], 1)


def gentle(p, size):
    return gaussian_filter1d(p, size, axis=0, mode='wrap')


def swathe(worn, line, wide, lift, color, rows=40, up=.06, layer='clothes', step=.045, texture=None, scale=1., **surface):
    """Cloth laid in folds along an edge of a piece: `lift(s, u)` is how far it stands off, s from 0 at the edge to 1, u the way round in decimetres."""
    R = gentle(even(worn.rest[line], step), 3)
    N0 = normals(worn.rest, worn.f)
    tree = cKDTree(worn.rest)
    n0 = gentle(N0[tree.query(R, 6)[1]].mean(1), 4)
    along = np.roll(R, -1, 0) - np.roll(R, 1, 0)
    down = np.cross(along, n0)
    down /= np.linalg.norm(down, axis=1, keepdims=True)
    if down[:, 1].mean() > 0: down = -down
    down = gentle(down, 6)
    u = np.r_[0, np.cumsum(np.linalg.norm(np.diff(R, axis=0), axis=1))]
    s = np.linspace(0, 1, rows)
    w_ = wide(R) if callable(wide) else np.full(len(R), wide)
    g = R[None] + down[None] * (s[:, None] * w_[None] - up)[..., None]
    for _ in range(2):                                             # along the surface
        i = tree.query(g.reshape(-1, 3), 6)[1]
        nn = N0[i].mean(1)
        g = (g.reshape(-1, 3) - (((g.reshape(-1, 3)[:, None] - worn.rest[i]) * N0[i]).sum(2).mean(1))[:, None] * nn).reshape(g.shape)
    q = g.reshape(-1, 3)
    d, i = tree.query(q, 14)
    k = np.exp(-(d / (d[:, 6:7] + 1e-6)) ** 2)
    X = np.concatenate([np.ones((*d.shape, 1)), worn.rest[i] - q[:, None]], 2)
    A = np.einsum('nka,nk,nkb->nab', X, k, X) + np.diag([1e-9, 1e-3, 1e-3, 1e-3])
    r = np.linalg.solve(A, np.einsum('nka,nk,nkc->nac', X, k, np.concatenate([worn.v[i], worn.normal[i]], 2)))[:, 0]
    v, n = r[:, :3], r[:, 3:]
    shp = (rows, len(R), 3)
    v, n = gentle(v.reshape(shp).transpose(1, 0, 2), 2).transpose(1, 0, 2), gentle(n.reshape(shp).transpose(1, 0, 2), 5).transpose(1, 0, 2)
    n = n / np.linalg.norm(n, axis=2, keepdims=True)
    L = lift(s[:, None], u[None])
    v = v + n * np.broadcast_to(L, v.shape[:2])[..., None]
    f = grid(rows, len(R))
    N = normals(v.reshape(-1, 3), f)
    if (N * n.reshape(-1, 3)).sum() < 0: f, N = f[:, ::-1], -N
    uv = np.stack(np.broadcast_arrays(u[None] / scale, s[:, None] * w_[None] / scale), 2).reshape(-1, 2)
    m = Mesh(v.reshape(-1, 3), f, color, surface.pop('kind', CLOTH), layer, uv=uv, texture=texture, normals=N, **surface)
    m.foot, m.spread = v[-1], True
    return m


def scatter(mesh, count, rng, where=None):
    """Places all over a mesh: (place, out, which faces' corners and their weights)."""
    v, f = mesh.v, mesh.f
    a = np.linalg.norm(np.cross(v[f[:, 1]] - v[f[:, 0]], v[f[:, 2]] - v[f[:, 0]]), axis=1)
    if where is not None: a = a * where[f].mean(1)
    k = rng.choice(len(f), count, p=a / a.sum())
    b = rng.dirichlet((1, 1, 1), count)[..., None]
    n = (mesh.normals[f[k]] * b).sum(1)
    return (v[f[k]] * b).sum(1), n / np.linalg.norm(n, axis=1, keepdims=True)


def axes(n, up=(0, 1, 0)):
    """Upright axes on surfaces: across, up, out."""
    u = norm(np.array(up, float) - n * (n @ np.array(up, float))[:, None])
    return np.stack([np.cross(u, n), u, n], 2)


def strewn(v, f, at, ax, size, **k):
    """Copies of a thing, each of its own size."""
    V = np.concatenate([p + (v * s) @ a.T for p, a, s in zip(at, ax, size)])
    return Mesh(V, np.concatenate([f + i * len(v) for i in range(len(at))]), **k)


def star(points=4, waist=.2, high=.22):
    """A flat star, a little raised in its middle."""
    a = np.arange(points * 2) * np.pi / points + np.pi / 2
    r = np.where(np.arange(points * 2) % 2, waist, 1)
    v = np.concatenate([np.stack([r * np.cos(a), r * np.sin(a), a * 0], 1), [[0, 0, high]]])
    i = np.arange(points * 2)
    return v, np.stack([i, (i + 1) % (points * 2), i * 0 + points * 2], 1)


def part_of(sk, u, d, lift=.05, color=None, layer=None, thickness=.05, **surface):
    """A part of a skirt once more, on top of it: u from and to on the way round (.5 is in front), d on the way down. As flaps, fronts and borders are."""
    R, C = sk.shape
    R -= 3
    i = [int(np.clip(round(x * (C - 1)), 0, C - 1)) for x in u]
    y = sk.flat.reshape(R + 3, C, 2)[:R, 0, 1]
    j = [int(np.argmin(np.abs(y - x))) for x in d]
    cut = lambda a: a.reshape(R + 3, C, -1)[j[0]:j[1] + 1, i[0]:i[1] + 1]
    V, N, uv = cut(sk.v), cut(sk.normals), cut(sk.uv)
    r, c = V.shape[:2]
    L = np.broadcast_to(lift(np.linspace(0, 1, r)[:, None], np.linspace(0, 1, c)[None]) if callable(lift) else lift, (r, c))
    base = V.reshape(-1, 3)
    V = (V + N * L[..., None]).reshape(-1, 3)
    f = grid(r, c, False)
    m = t.sheet(V, f, uv.reshape(-1, 2), color or '#888888', thickness, sk.texture, 1., layer=layer or sk.layer, ground=base, **surface)
    m.uv = np.concatenate([uv.reshape(-1, 2), m.uv[len(V):]])
    if color is None: m.color[:len(V)] = cut(sk.color).reshape(-1, 3)
    return m


def spots(sk, places, lift=.05):
    """Places on a skirt by the way round and down, and the axes there: across, up, out."""
    R, C = sk.shape
    y = sk.flat.reshape(R, C, 2)[:R - 3, 0, 1]
    u, d = np.array(places, float).T
    at = np.stack([np.interp(d, y, np.arange(len(y))), u * (C - 1)])
    of = lambda a: np.stack([map_coordinates(a.reshape(R, C, 3)[:R - 3, :, k], at, order=1, mode='nearest') for k in range(3)], 1)
    n = of(sk.normals)
    n /= np.linalg.norm(n, axis=1, keepdims=True)
    return of(sk.v) + n * lift, axes(n)


def coat(o, color, lapel='wide', closes=1.3, facing=None, weave={}, face=None, buttons=('#e6b455', .105), rows=((-.36, .38), (1.0, -.35, -1.1)), belt=None, buckle='#e6b455', long=6.1, full=1.25, flare=.27, pleats=9,
         overlap=.46, collar=.6, pockets=True, cuff=.5, lapels=True, part=148, **more):
    """A lady's coat: close at the waist, wide below it. `rows`: how far from the middle and how high above the waist its buttons are."""
    edge = t.open_to((-9, -1), (closes - .02, -1), (closes, .0), (closes + .8, .26), (3.4, .6), (4., .75), (4.5, 1.1))
    keep = lambda q: all_of(1.97 - q.arm, .1 - q.neck, np.where(q.arm > 0, 1, q.py - WAIST + .08), np.where(q.leg > .25, -1, 1), np.where(q.front > 0, np.abs(q.px) - edge(q.py), 1))
    near = lambda q: smooth(1. + .3 * q.front, .1, q.py - WAIST)          # it lies closer in front, and hangs from the shoulder blades
    ease = lambda q: np.where(q.arm > 0, .15, .12 - .06 * near(q)) - .05 * smooth(-.5, .05, q.neck)
    hold = lambda q: any_of(smooth(-.25, .05, q.neck) * .8, np.where(q.arm > 0, 0, any_of(near(q) ** 2 * .8, .5 * smooth(.1, -.15, q.sleeve) * smooth(-.7, -.1, q.front))))
    c = o.wear(t.Cut(keep, ease, hold, color=color, folds=.05, slack=.015, stiff=.25, gravity=.004, thickness=.06, **weave, **more))
    F = o.on(c, 'front')
    facing, face = facing or color, face if face is not None else weave
    e = lambda y: max(float(edge(y)), 0)
    o.add(t.patch(F, [(-overlap, WAIST - .1, 'c'), (.9, WAIST - .1, 'c'), (.9, closes - .3), (.3, closes + .1), (.06, closes + .05, 'c'), (-overlap * .6, closes - .16), (-overlap, closes - .45)],
                  lift=lambda q: .05 * smooth(.9, .3, q[:, 0]) - .015 * smooth(.6, .9, q[:, 0]), stiff=0, color=color, seam=t.SEAM, **weave))
    for m in (-1, 1):                                              # seams that give it a waist
        q, n = F.on(t.line([(m * 1.3, 2.5), (m * .98, 1.5), (m * .84, WAIST + .05)], .04))
        o.add(t.tube(q + n * .003, .011, color=linear(color) ** .6, around=6))
    ring = waist_ring(o, c, WAIST - .02)
    sk = skirt(o, ring, long, full, flare, pleats, color, stiff=.45, thick=.12, lift=.02, gravity=.005, calm=.2, **weave)
    o.add(sk)
    girth = np.linalg.norm(np.diff(ring, axis=0), axis=1).sum()
    u = lambda x: .5 + x / girth
    o.add(part_of(sk, (u(-overlap), u(.9)), (.0, long + .2), lambda s, x: .05 * (1 - x) ** .4))
    if pockets:
        for s_ in (-1, 1): o.add(part_of(sk, sorted((u(s_ * 1.15), u(s_ * 1.95))), (1.1, 1.42), lambda s, x: .05 + .03 * s, seam=t.SEAM * .7))
    if lapels: t.turned_back(o, c, lapel, e, closes, {-1: (e(closes) - .02, closes), 1: (-overlap * .45, closes - .2)}, collar, part, color=facing, **face)
    if buttons:
        xs, ys = rows
        up = [(x, y) for x in xs for y in ys if y > WAIST]
        if up: o.add(t.buttons(F, up, size=buttons[1], color=buttons[0], lift=.08, holes=0, kind=METAL))
        low = [(u(x), WAIST - y) for x in xs for y in ys if y < WAIST]
        if low:
            v, f = t.turned([(.8, 0), (1, .15), (1, .3), (.86, .46), (.5, .62), (0.001, .68)])
            p, A = spots(sk, low, .09)
            o.add(t.many(v * buttons[1], f, p, A, color=buttons[0], kind=METAL, layer='outfit', shine=.5, gloss=40))
    if cuff:
        for s_ in 'LR': o.add(t.band_on(o, c, s_, None, cuff, lift=.05, color=facing, seam=t.SEAM, weave=face))
    if belt: girdle(o, ring, .34, belt, buckle, weave=weave if belt == color else w.leather())
    return c, sk


def vest(o, color, neck=.1, low=-.35, wide=.06, seen=1., **more):
    """What shows of a jumper under an open coat: nothing below `seen`, and nothing at the sides, where an arm would press the coat into it."""
    v = o.wear(t.Cut(lambda q: all_of(neck - q.neck, -.45 - q.sleeve, q.py - low, np.where(q.leg > .25, -1, 1)), wide,
                        lambda q: any_of(smooth(neck - .3, neck - .05, q.neck) * .9, smooth(low + .4, low + .1, q.py) * .6, smooth(-1.1, -.6, q.sleeve) * .95), color=color, slack=.02, stiff=.15, thickness=.05, steps=25, **more), close=True)
    keep = (v.place.py[v.f].min(1) > seen) & ((np.abs(v.place.px[v.f]).max(1) < 1.2) | (seen < -5))
    v.f, v.panel, v.trim = v.f[keep], v.panel[keep], v.trim[keep]
    return v


def breton(o, white='#f4ecdf', line='#b84a4e'): return vest(o, '#ffffff', .12, **w.stripes(white, line, .42, .4, True))


def cinch(o, p, n, wide, drop, most=.02):
    """Draws the cloth under a belt to the waist, but not into it."""
    tree, (skin, out) = cKDTree(p[:, [0, 2]]), still(o.human)
    body = cKDTree(skin)
    for m in o.meshes:
        i = tree.query(m.v[:, [0, 2]])[1]
        far, high = ((m.v - p[i]) * n[i]).sum(1), np.abs(m.v[:, 1] + drop - p[i, 1])
        on = np.flatnonzero((far > most) & (far < .5) & (high < wide) & (m.place.sleeve < 0 if isinstance(m, cloth.Worn) else True))
        k = body.query(m.v[on])[1]
        room = np.maximum(((m.v[on] - skin[k]) * out[k]).sum(1) - .04, 0)
        m.v[on] -= n[i[on]] * (np.minimum(far[on] - most, room) * smooth(wide, wide * .5, high[on]))[:, None]


def girdle(o, ring, wide=.3, color='#8a5531', buckle='#e6b455', out=.05, weave={}, thick=.035, drop=.0, size=1.):
    """A belt round a ring of points."""
    p = gentle(even(ring, .04), 10)
    mid = p.mean(0)
    n = gentle((p - mid) * (1, 0, 1), 4)
    n /= np.linalg.norm(n, axis=1, keepdims=True)
    s = np.linspace(0, 1, 9)[:, None, None]
    up = np.array([0, 1., 0])
    cinch(o, p, n, wide, drop)
    all_ = np.concatenate([m.v for m in o.meshes])                # it lies on whatever is there, closer above than below, where a skirt gets wider
    high = all_[:, 1] + drop - np.interp(all_[:, 0], np.sort(p[:, 0]), p[np.argsort(p[:, 0]), 1])
    def off(part, least=0.):
        there = all_[part]
        d, i = cKDTree(p[:, [0, 2]]).query(there[:, [0, 2]])
        far = ((there - p[i]) * n[i]).sum(1)
        ok = (far > least) & (far < .26) & (d < .3)
        stand = np.full(len(p), least)
        np.maximum.at(stand, i[ok], far[ok])
        return gentle(maximum_filter1d(stand, 15, mode='wrap'), 8)[:, None]
    low, top = np.maximum(off(np.abs(high) < wide * .6), out - .03), off((high > wide * .4) & (high < wide * .8), -.25)
    stand = low + (np.minimum(top, low) - low) * s ** 3
    v = p[None] + n[None] * (stand + .01 + thick * np.sin(np.pi * s) ** .5) + up * (wide * (s - .5) - drop)
    f = grid(9, len(p))
    v = v.reshape(-1, 3)
    N = normals(v, f)
    if (N * np.tile(n, (9, 1))).sum() < 0: f, N = f[:, ::-1], -N
    u = np.linspace(0, 1, len(p)) * round(8 / weave.get('scale', 1.))
    uv = np.stack(np.broadcast_arrays(u[None], s[..., 0] * wide / weave.get('scale', 1.)), 2).reshape(-1, 2)
    o.add(Mesh(v, f, color, CLOTH, 'outfit', uv=uv, texture=weave.get('texture'), bump=weave.get('bump', 0.), normals=N, shine=.15, gloss=20))
    o.under.append((v, N))
    if buckle:
        x, _, z = ((p - mid) @ o.human.R['root']).T               # in front, whichever way she looks
        k = np.argmax(z - np.abs(x) * .5)
        A = axes(n[k:k + 1])[0]
        c = p[k] - up * drop + n[k] * (stand[4, k] + thick + .065)
        ring_ = t.line([(-1, -1, 'c'), (1, -1, 'c'), (1, 1, 'c'), (-1, 1, 'c')], .3, True) * [wide * .6 * size, wide * .72 * size]
        o.add(t.tube(np.c_[ring_, np.zeros(len(ring_))] @ A.T + c, .034, closed=True, color=buckle, kind=METAL, layer='outfit'))
        o.add(t.tube(np.array([[-wide * .6 * size, 0, .01], [wide * .5 * size, 0, .03]]) @ A.T + c, .024, color=buckle, kind=METAL, layer='outfit'))


def sequins(size=.055, many=14, seed=3):
    """Small round scales of metal that lie over one another; each catches the light in its own way."""
    n, rng = many * 16, np.random.default_rng(seed)
    x, y = w._grid(n, n)
    X, Y = x * many, y * many
    rgb, high, best = np.zeros((n, n)), np.zeros((n, n)), np.full((n, n), -1.)
    tone, lean = rng.uniform(.45, 1.0, (many, many)) + 1.1 * (rng.random((many, many)) > .9), rng.normal(0, 1, (many, many, 2))
    for dy in (-1, 0, 1):
        for dx in (-1, 0, 1, 2):
            r = np.floor(Y) + dy
            c = np.floor(X - (r % 2) * .5) + dx
            a, b = X - c - (r % 2) * .5 - .5, Y - r - .5
            d = np.hypot(a, b) / .68
            i = (r.astype(int) % many, c.astype(int) % many)
            on = (d < 1) & (r + 5 > best)
            best = np.where(on, r + 5, best)
            rgb = np.where(on, tone[i] * (.75 + .25 * (1 - d ** 6)), rgb)
            high = np.where(on, .25 * (a * lean[i][..., 0] + b * lean[i][..., 1]) - .35 * b + .1 * np.sqrt(np.clip(1 - d * d, 0, 1)), high)
    return w.weave(rgb, high * size * .35, size * many)


def rose(at, ax, size, color, layer='outfit', seed=1):
    """A rose, open towards the third axis."""
    rng, out = np.random.default_rng(seed), []
    u, v = np.meshgrid(np.linspace(-1, 1, 13), np.linspace(0, 1, 11))
    f = grid(11, 13, False)
    for ring, (count, r, high, curl, wide) in enumerate(((7, 1., .38, .42, .62), (6, .78, .55, .26, .66), (5, .54, .66, .1, .75), (4, .32, .7, .0, .95), (3, .16, .7, -.05, 1.3))):
        for k in range(count):
            phi = 2 * np.pi * (k + .5 * (ring % 2)) / count + rng.normal(0, .08) + u * wide * np.sin(np.pi * (.12 + .72 * v)) ** .8
            rr = r * (.15 + .85 * v ** .9) * (1 + .06 * u * (-1) ** k) + .1 * curl * v ** 4
            z = high * np.sin(v * np.pi / 2) - curl * v ** 4 - .1 * u ** 2 * v + .02 * np.sin(5 * u + k)
            q = np.stack([rr * np.cos(phi), rr * np.sin(phi), z], 2).reshape(-1, 3) * size
            shade = linear(color) * (.55 + .6 * v.reshape(-1, 1) ** 1.5)
            out.append(Mesh(q @ ax.T + at, f, shade, CLOTH, layer, sheen=.25))
    return out


@outfit
def of1_ferry(o):
    teal = '#2c8088'
    breton(o)
    coat(o, teal, 'wide', 1.35, facing='#35929a', weave=WOOL, belt='#8a5531')


@outfit
def of7_keeper(o):
    navy, wool, orange = '#2c4480', '#efb13a', '#c9581e'
    vest(o, '#f0e4d0', .3, **w.rib(.12))
    c, _ = coat(o, navy, 'wide', 1.5, facing='#34508f', weave=WOOL, rows=((-.45, .5), (1.1, .35, -.6, -1.4)), belt=navy, buttons=('#f0c25c', .13))
    for s_ in 'LR':
        for y in (.62, .78): o.add(t.band_on(o, c, s_, y, .07, lift=.06, color='#f0c25c', shine=.4))
    chunky = w.rib(.17)
    stripes = [(.25, .4, orange), (.6, .75, orange)]
    o.add(scarf_end(o, c, .3, .5, 3.4, 1.1, .9, wool, chunky, stripes, seed=2, lift=.25))
    o.add(scarf_end(o, c, -.15, -.25, 3.4, .5, .95, wool, chunky, stripes, seed=5, lift=.38))
    o.add(loops(o, c, wool, [(lambda a: -.78 + .14 * np.sin(a + 1), .28, .55, .34, 0), (lambda a: -.12 + .1 * np.sin(a - 1.2) - .2 * np.cos(a), .38, .43, .32, 2.)], chunky))


@outfit
def of13_midnight(o):
    violet = '#6a3fa6'
    vest(o, '#2b5f9a', 0, **w.knit(.05))
    coat(o, violet, 'peaked', 1.2, facing='#f3ecfa', weave=WOOL, face=dict(shine=.25, gloss=14), belt='#2c2348', rows=((-.4, .42), (.8, -.6, -1.4)))


@outfit
def of15_fur(o):
    camel = '#a85f30'
    vest(o, '#f2ab32', 0, **w.knit(.028))                           # what she has on under her shirt by day
    c, _ = coat(o, camel, 'shawl', 1.3, weave=w.tweed(('#ffd9a8', '#5a2f1c'), amount=.06), belt='#6b3c22', collar=0, lapels=False, cuff=0)
    F = o.on(c, 'front')
    base = dict(color='#5b3d2a')
    shape_ = [(.0, 1.25, 'c'), (.5, 1.9), (1.1, 2.9), (1.2, 3.5), (.9, 4.0, 'c'), (.55, 3.7), (.25, 2.6)]
    k = [t.patch(F, p, lift=.14, bulge=.12, **base) for p in (shape_, t.mirrored(shape_))]
    k.append(t.collar(c, top=.34, fall=1.15, part=150, lift=(.1, .2), chart=o.whole(c), **base))
    k += [t.band_on(o, c, s_, .0, .6, lift=.1, **base) for s_ in 'LR']
    for i, m in enumerate(k): o.add(m, t.fur(m, '#4a2f20', '#d9a878', .36, 14000 if i != 2 else 34000))


@outfit
def of5_oilskin(o):
    yellow, skin = '#f4b62e', dict(shine=.4, gloss=22, sheen=.2)
    t.trousers(o, '#2f2d50', wide=.11, weave=w.twill(.02, dark=.12))
    vest(o, '#ffffff', .42, -.75, seen=-9, **w.stripes('#2b3f78', '#f3ead9', .34, .24, True))
    e = through(*((-9, -.3), (-1.2, -.3), (-.2, .2)) if hasattr(o.human, 'folded') else ((-9, .5), (-4, .46), (0, .3)), (2.6, .34), (3.5, .5), (4.6, .72))          # it is shut over the lap of who sits
    c = o.wear(t.Cut(lambda q: all_of(1.97 - q.arm, .12 - q.neck, np.where(q.arm > 0, 1, q.height + .3), np.where(q.leg > .25, -1, 1), np.where(q.front > 0, np.abs(q.px) - e(q.py), 1)),
                     lambda q: np.where(q.arm > 0, .15, .16 - .04 * np.exp(-((q.py - WAIST) / .6) ** 2)) - .05 * smooth(-.5, .05, q.neck), lambda q: smooth(-.25, .05, q.neck) * .8,
                     color=yellow, slack=.035, stiff=.2, gravity=.005, tail=5.4 if hasattr(o.human, 'folded') else 3.6, flare=.2, thickness=.07, **skin))
    F = o.on(c, 'front')
    for m in (-1, 1):
        x = m * 1.35
        o.add(t.patch(F, [(x - .52, -.75, 'c'), (x + .52, -.75, 'c'), (x + .5, -1.85, 'c'), (x, -1.92), (x - .5, -1.85, 'c')], lift=.05, stiff=2, color=yellow, **skin))
        o.add(t.patch(F, [(x - .55, -.68, 'c'), (x + .55, -.68, 'c'), (x + .55, -1.02, 'c'), (x - .55, -1.02, 'c')], lift=.09, stiff=2, color='#f9c64a', **skin))
        o.add(t.buttons(F, [(x, -.9)], size=.06, color='#e2e6ee', lift=.12, holes=0, kind=METAL))
    for y in (2.55, 1.6, .65, -.3):                                # toggles of horn, and cords
        x = float(e(y))
        p, A = t.frames(F, [(x + .24, y)])
        p, A = p[0] + A[0][:, 2] * .12, A[0]
        s_ = np.linspace(-1, 1, 11)
        o.add(t.tube(p + np.stack([s_ * .045, s_ * .2, 0 * s_], 1) @ A.T, .055 * np.sqrt(1.02 - s_ ** 6), color='#7a4a26', shine=.4, gloss=30))
        for m in (-1, 1):
            o.add(t.patch(F, [(m * (x + .42), y + .13, 'c'), (m * (x + .72), y + .13, 'c'), (m * (x + .76), y), (m * (x + .72), y - .13, 'c'), (m * (x + .42), y - .13, 'c')], lift=.05, stiff=1, color='#6b4a2c', **w.leather()))
        q, n = F.on(t.line([(x + .55, y + .05), (x + .24, y + .06), (x + .2, y), (x + .24, y - .06), (x + .55, y - .05)], .03))
        o.add(t.tube(q + n * .1, .022, color='#f3e8d2', around=7))
        q, n = F.on(t.line([(-x - .55, y + .05), (-x - .12, y + .06), (-x - .03, y), (-x - .12, y - .06), (-x - .55, y - .05)], .03))
        o.add(t.tube(q + n * .08, .022, color='#f3e8d2', around=7))
    o.add(t.collar(c, top=.42, fall=1.05, part=152, stand=.35, color='#f9c64a', lift=(.12, .26), chart=o.whole(c), seam=t.SEAM, **skin))
    for s_ in 'LR': o.add(t.band_on(o, c, s_, None, .5, lift=.05, color='#f9c64a', weave={}, **skin))


@outfit
def of3_shirt(o):
    denim, light = w.twill(.02, dark=.22), '#7fabdc'
    t.trousers(o, '#35325a', weave=w.twill(.02, dark=.2))
    vest(o, '#f2ab32', -.12, .05, seen=-9, **w.knit(.028))
    ring = waist_ring(o, o.pieces[-1], .12)
    girdle(o, ring, .3, '#8a5531', '#e6b455', weave=w.leather())
    c = o.wear(t.Cut(lambda q: all_of(.82 - q.arm, .05 - q.neck, np.where(q.arm > 0, 1, q.py + .25), np.where(q.leg > .25, -1, 1), np.where(q.front > 0, np.abs(q.px) - np.interp(q.py, [-1, 1, 3, 4.2], [.75, .62, .55, .75]), 1)),
                     lambda q: np.where(q.arm > 0, .12, .13) - .05 * smooth(-.4, 0, q.neck), lambda q: any_of(smooth(-.25, .05, q.neck) * .8, np.where(q.arm > 0, 0, .08)), color='#6b9ad0', slack=.03, stiff=.15, thickness=.05, **denim), close=True)
    F = o.on(c, 'front')
    for x in (-1.3, 1.3):
        o.add(t.patch(F, [(x - .4, 2.75, 'c'), (x + .4, 2.75, 'c'), (x + .38, 2.05, 'c'), (x, 1.93), (x - .38, 2.05, 'c')], lift=.04, stiff=2, color=light, **denim))
        o.add(t.patch(F, [(x - .42, 2.82, 'c'), (x + .42, 2.82, 'c'), (x + .41, 2.62, 'c'), (x, 2.48, 'c'), (x - .41, 2.62, 'c')], lift=.07, stiff=2, color=light, **denim))
        o.add(t.buttons(F, [(x, 2.58)], size=.05, color='#f2dcae', lift=.09, holes=0, kind=METAL))
    for m in (-1, 1):                                              # fronts with their seams
        e = lambda y: np.interp(y, [-1, 1, 3, 4.2], [.75, .62, .55, .75])
        ys = np.linspace(-.22, 3.85, 12)
        o.add(t.patch(F, [(m * (e(y) + wide), y, *'c' * (y in ys[[0, -1]])) for wide, way in ((0, 1), (.24, -1)) for y in ys[::way]], lift=.03, stiff=0, color=light, **denim))
        o.add(t.buttons(F, [(m * (e(y) + .12), y) for y in (2.9, 2.2, 1.5, .8, .1)], size=.05, color='#f2dcae', lift=.06, holes=0, kind=METAL))
    o.add(t.collar(c, top=.28, fall=lambda s: .55 + .22 * smooth(.5, 1, s), part=148, color=light, lean=lambda s: -.16 * s ** 6, chart=o.whole(c), **denim))
    for s_ in 'LR': o.add(t.band_on(o, c, s_, None, .36, lift=.06, color='#93bce6', weave=denim))
    collier(o, '#f3d28a', [(0, .075)], '#8fe0ea', .85)


def piping(worn, line, color='#ffc75e', size=.03, layer='clothes', kind=METAL):
    """A cord on an edge of a piece."""
    return t.tube(gentle(even(worn.v[line], .04), 1.5), size, True, color=color, kind=kind, around=8, layer=layer)


def lantern(at, ax, size, glass='#fff0b8', frame='#e9a93c', layer='outfit'):
    """Small lanterns that shine: meshes for all places together."""
    v, f = t.turned([(.001, -1), (.55, -1), (.78, -.55), (.8, 0), (.7, .6), (.45, .95), (.001, .95)], 14)
    k = np.full(len(at), size) if np.isscalar(size) else size
    m = strewn(v * [1, 1, .7], f, at, [a[:, [0, 2, 1]] * [1, 1, 1] for a in ax], k, color=glass, kind=PLAIN, layer=layer)
    height = np.tile(v[:, 2], len(at))[:, None]
    m.color = linear('#ffd070') + (linear('#fffbe6') - linear('#ffd070')) * np.exp(-(height / .55) ** 2)
    bars = []
    for r, z in ((.62, -1.), (.86, -.5), (.5, 1.)):
        q = np.stack([r * np.cos(np.arange(15) * 2 * np.pi / 15), r * .72 * np.sin(np.arange(15) * 2 * np.pi / 15), np.full(15, z)], 1)
        bars += [t.tube(p + (q * s) @ a[:, [0, 2, 1]].T, .09 * s, True, color=frame, kind=METAL, around=6, layer=layer) for p, a, s in zip(at, ax, k)]
    for x in (-.55, 0, .55):
        q = np.array([[x * .85, .5 * (1 - abs(x)) + .1, -1], [x * 1.35, .62 - abs(x) * .35, -.4], [x * 1.3, .62 - abs(x) * .35, .2], [x * .8, .4, .95]])
        bars += [t.tube(p + (q * s) @ a[:, [0, 2, 1]].T, .06 * s, color=frame, kind=METAL, around=6, layer=layer) for p, a, s in zip(at, ax, k)]
    return [m] + bars


def glow(mesh, at, reach, color, strength=1.):
    """Warm light that falls on cloth around places."""
    d = cKDTree(at).query(mesh.v)[0][:, None]
    mesh.color = mesh.color + linear(color) * strength * np.exp(-(d / reach) ** 1.5)


@outfit
def of6_lantern(o):
    violet, gold, silk = '#7d55d6', '#ffc75e', dict(SATIN, shine=.25)
    square = through((0.00, 2.70), (1.01, 2.74), (1.24, 2.89), (1.34, 3.42), (1.42, 3.90), (1.65, 4.68))
    back = through((0.00, 3.13), (0.89, 3.22), (1.24, 3.42), (1.39, 4.00), (1.65, 4.68))
    b = bodice(o, violet, square, back, **silk)
    o.add(piping(b, max(borders(b), key=lambda l: b.rest[l][:, 1].mean()), gold, .035))
    puffs(o, violet, gold, **silk)
    ring = waist_ring(o, b, WAIST)
    sk = skirt(o, ring, 5.7, 1.6, .23, 20, violet, **silk)
    d = sk.flat[:, 1:2]
    a, c = linear('#6f49cc'), linear('#8a5fe0')
    sk.color = a + (c - a) * smooth(0, 5.5, d)
    girdle(o, ring, .16, gold, None, thick=.03)
    # Lanterns hang from a garland above the hem, a larger one is embroidered over the heart.
    n = 26
    us = (np.arange(n) + .5) / n
    p, A = spots(sk, [(u, 4.75) for u in us], .10)
    o.add(lantern(p, A, .13))
    glow(sk, p, .30, '#ff9a4a', .8)
    o.add(sk)
    t_ = np.linspace(0, 1, n * 8 + 1)
    q, _ = spots(sk, [(u, 4.42 + .14 * np.cos(2 * np.pi * (u * n)) * -1) for u in t_], .05)
    o.add(t.tube(q, .022, color=gold, kind=METAL, around=7, layer='outfit'))
    for y in (5.25, 5.38):
        q, _ = spots(sk, [(u, y) for u in np.linspace(0, 1, 400)], .03)
        o.add(t.tube(q, .022, color=gold, kind=METAL, around=7, layer='outfit'))
    F = o.on(b, 'front')
    chain, nn = F.on(t.line([(0, 2.72), (0, 2.4)], .03))
    o.add(t.tube(chain + nn * .03, .016, color=gold, kind=METAL, around=6, layer='outfit'))
    for m in (-1, 1):                                              # two twigs below it
        twig(o, F, [(.0, .95), (m * .3, 1.12), (m * .62, 1.5), (m * .74, 1.95), (m * .68, 2.3)], '#ffd98a', kind=CLOTH)
    ray = np.linspace(0, 2 * np.pi, 17)[:-1]
    o.add(t.buttons(F, [(.42 * np.sin(a), 2.02 + .48 * np.cos(a)) for a in ray if abs(np.sin(a)) > .2], size=.024, color='#ffe9b0', lift=.01, holes=0, kind=METAL))
    q, A = t.frames(F, [(0, 2.02)])
    o.add(lantern(q + A[:, :, 2] * .08, A, .25))
    glow(o.sewn(b), q, .35, '#ff9a4a', .7)


def twig(o, chart, path, color, leaf=.13, kind=METAL, layer='outfit', every=.17):
    """Embroidery: a twig with leaves on both sides."""
    q = t.line(path, .03)
    p, n = chart.on(q)
    o.add(t.tube(p + n * .012, np.linspace(.02, .01, len(q)), color=color, kind=kind, around=6, layer=layer))
    long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(q, axis=0), axis=1))]
    s = np.arange(.16, long[-1], every)
    d = np.gradient(q, axis=0)
    at = np.stack([np.interp(s, long, q[:, k]) for k in (0, 1)], 1)
    to = np.stack([np.interp(s, long, d[:, k]) for k in (0, 1)], 1)
    to /= np.linalg.norm(to, axis=1, keepdims=True)
    v, f = t.turned([(1, 0), (.8, .5), (.001, .7)], 12)
    for m in (-1, 1):
        way = to * .75 + np.stack([to[:, 1], -to[:, 0]], 1) * m * .65
        spot = at + way * leaf * .62
        P, A = t.frames(chart, spot)
        turn = [a @ np.array([[w_[1], w_[0], 0], [-w_[0], w_[1], 0], [0, 0, 1]]) for a, w_ in zip(A, way / np.linalg.norm(way, axis=1, keepdims=True))]
        o.add(strewn(v * [.3, .62, .12], f, P, turn, np.linspace(leaf, leaf * .6, len(s)), color=color, kind=kind, layer=layer))


def puffs(o, color, edge, arm=.62, full=.3, **more):
    """Short sleeves that stand off, gathered into a band."""
    cut = t.Cut(lambda q: all_of(q.sleeve + .35, arm - q.arm), lambda q: .05 + full * np.clip(np.sin(np.pi * np.clip((np.where(q.sleeve > 0, np.maximum(q.arm, 0), 0) + .02) / (arm + .04), 0, 1)), 0, 1) ** .7,
                lambda q: any_of(smooth(arm - .09, arm - .03, q.arm), smooth(.04, -.1, q.sleeve)), color=color, slack=.10, stiff=.03, thickness=.04, gravity=.001, steps=40, **more)
    s = o.wear(cut)
    for side in 'LR': o.add(t.band_on(o, s, side, None, .14, lift=.03, color=edge, kind=METAL))
    return s


@outfit
def of8_wedding(o):
    green = '#2f9a62'
    leaf = dict(leaves(), **{k: v for k, v in SATIN.items()})
    top = through((0, 2.45), (.5, 2.72), (1.14, 2.88), (1.65, 2.84), (2.03, 2.82), (2.41, 3.05), (2.79, 3.32), (3.42, 3.76))
    b = bodice(o, green, top, arm=.45, **leaf)
    line = max(borders(b), key=lambda l: b.rest[l][:, 1].mean())
    o.add(swathe(b, line, .66, draped(3.3, .10, 2.5), '#3fb277', up=0, **SATIN))
    ring = waist_ring(o, b, WAIST)
    sk = skirt(o, ring, 8., 1.35, .25, 13, green, **leaf)
    d = sk.flat[:, 1:2]
    a, c = linear('#2f9a62'), linear('#176a52')
    sk.color = a + (c - a) * smooth(1, 7.5, d)
    o.add(sk)
    # A cord of gold, knotted in front, with two tassels.
    gold = '#f0bd4e'
    cord(o, ring, gold)
    p, A = spots(sk, [(.47, .02)], .16)
    p, A = p[0], A[0]
    for dx, long in ((-.07, 2.3), (.09, 2.75)):
        y = np.linspace(0, 1, 60)
        q = np.stack([dx * (1 + 1.6 * y) + .03 * np.sin(y * 5 + dx * 9), -long * y, .02 + 0 * y], 1)
        base, n = spots(sk, [(.47 + (dx * (1 + 1.6 * k)) / 9.5, .02 + long * k) for k in y], .10)
        far = gentle_open(np.maximum((base - p) @ A[:, 2], 0), 6)
        q[:, 2] = far + .03
        path = p + q @ A.T
        o.add(twisted(path, .04, gold))
        o.add(tassel(path[-1], gold, seed=int(long * 10)))
    knot = t.line([(-.1, .0), (-.04, .12), (.08, .05), (.02, -.1), (-.08, -.02), (.0, .08), (.1, -.04)], .02)
    o.add(t.tube(p + np.c_[knot, .08 + .04 * np.sin(np.arange(len(knot)) * .4)] @ A.T, .045, color=gold, kind=METAL, layer='outfit'))
    collier(o, '#f3d28a', [(0, .09)], '#3fc48a', .7)


def gentle_open(a, size):
    return gaussian_filter1d(a, size, axis=0, mode='nearest')


def twisted(path, size, color, closed=False, layer='outfit'):
    """A cord of two threads."""
    d = np.gradient(path, axis=0)
    long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(path, axis=0), axis=1))]
    n = int(long[-1] / .025)
    at = np.linspace(0, long[-1], n)
    p = np.stack([np.interp(at, long, path[:, k]) for k in range(3)], 1)
    d = np.gradient(p, axis=0)
    d /= np.linalg.norm(d, axis=1, keepdims=True)
    a = np.cross(d, (0, 0, 1.))
    a /= np.maximum(np.linalg.norm(a, axis=1, keepdims=True), 1e-6)
    b = np.cross(d, a)
    turns = round(long[-1] / (size * 5)) if closed else long[-1] / (size * 5)
    w_ = at / long[-1] * turns * 2 * np.pi
    return [t.tube(p + size * .5 * (np.cos(w_ + k)[:, None] * a + np.sin(w_ + k)[:, None] * b), size * .62, color=color, kind=METAL, around=8, layer=layer) for k in (0, np.pi)]


def cord(o, ring, color, size=.05, out=.1):
    p = gentle(even(ring, .05), 6)
    n = (p - p.mean(0)) * (1, 0, 1)
    n /= np.linalg.norm(n, axis=1, keepdims=True)
    p = p + n * out
    o.add(twisted(np.concatenate([p, p[:1]]), size, color, True))


def tassel(at, color, size=.11, long=.42, seed=0, layer='outfit'):
    rng = np.random.default_rng(seed)
    v, f = t.turned([(.001, .9), (.5, .8), (.8, .3), (.75, -.2), (1, -.5), (.8, -.8)][::-1], 14)
    out = [Mesh(v[:, [0, 2, 1]] * size + at, f[:, ::-1], color, METAL, layer)]
    for _ in range(26):
        a, r = rng.uniform(0, 2 * np.pi), np.sqrt(rng.random()) * size * .9
        y = np.linspace(0, 1, 5)[:, None]
        q = at + np.array([np.cos(a) * r, -size * .6, np.sin(a) * r]) + y * np.array([np.cos(a) * r * .35, -long * rng.uniform(.9, 1.05), np.sin(a) * r * .2])
        out.append(t.tube(q, .016, color=color, kind=METAL, around=5, layer=layer))
    return out


def leaves(size=1.15, light=1.5, dark=.92):
    """Silk into which leaves are woven."""
    n = 288
    x, y = w._grid(n, n)
    m, vein = np.zeros((n, n)), np.zeros((n, n))
    for a, b in ((.25, .25), (.75, .75)):
        X, Y = (x - a + .5) % 1 - .5, (y - b + .5) % 1 - .5
        wide = .16 * np.clip(np.sin(np.pi * np.clip((Y + .2) / .4, 0, 1)), 0, 1) ** .8 * (1 - .55 * Y / .2)
        on = (np.abs(X) < wide) & (np.abs(Y) < .2)
        m = np.maximum(m, on)
        lines = (np.abs(X) < .008) | (np.abs(((Y - np.abs(X) * .8) * 14) % 1 - .5) < .09)
        vein = np.maximum(vein, on & lines)
        m = np.maximum(m, (np.abs(X + .015 * np.sin(Y * 30)) < .008) & (Y < -.18) & (Y > -.3))
    m = gaussian_filter((m * 1. - vein * .6), .8, mode='wrap')
    return w.weave(dark + (light - dark) * m, m * .004, size)


@outfit
def of9_singer(o):
    gold = '#d8982c'
    metal = dict(sequins(), kind=METAL, shine=.5, gloss=10)
    top = through((0.00, 2.35), (0.44, 2.62), (1.01, 2.93), (1.39, 2.72), (1.90, 2.38), (2.53, 2.3))
    skin = collier(o, '#e8d8b0', [], '#ffffff', .3)
    for x in (-.95, .95): o.add(t.over(skin, x, 2.75, to=x * .8, end=2.0, width=.085, color='#a8691c', lift=.03, kind=METAL, shine=.4, gloss=12))
    b = bodice(o, gold, top, through((0.00, 2.06), (1.90, 2.34)), **metal)
    ring = waist_ring(o, b, WAIST)
    sk = skirt(o, ring, 8, 1.02, .12, 6, gold, lift=0, thick=.05, **metal)
    o.add(sk)
    girdle(o, ring, .17, '#4a3478', None, out=.0, thick=.012)
    for side in (-1, 1): glove(o, side, '#4a3478')
    c = t.Chart(skin, 'neck')
    a = np.linspace(-np.pi, np.pi, 241)
    for drop, r in ((.12, .062), (.5, .07)): o.add(t.beads(c, np.stack([a * c.girth, .12 - drop * np.exp(-(np.abs(a) / .8) ** 1.8)], 1), r, '#fbf1e6', layer='outfit', sheen=.3))
    p, A = spots(sk, [(.62, .55)], .06)
    o.add(rose(p[0], A[0], .34, '#c8263e'))


def blouse(o, color='#f4ead8', neck=-.3, arms=True, under=2.5, **more):
    """Wide sleeves, gathered at the wrists; without `arms` it is worn under a coat. It lies close below `under`, where stays go over it."""
    end = 1.95
    close = lambda q: smooth(under + .1, under - .25, q.py) * (q.sleeve < .05)
    return o.wear(t.Cut(lambda q: all_of(end - q.arm if arms else -.15 - q.sleeve, neck - q.neck, np.where(q.arm > 0, 1, q.py - WAIST + .3), np.where(q.leg > .25, -1, 1)),
                        lambda q: np.where(q.arm > 0, .06 + arms * (.04 + .2 * np.exp(-((q.arm - 1.35) / .45) ** 2) - .05 * smooth(1.8, 1.9, q.arm)), .075 - .02 * close(q)),
                        lambda q: any_of(np.where(q.arm > 0, smooth(1.8, 1.88, q.arm), 0), smooth(neck - .25, neck - .03, q.neck), close(q)) * .9, color=color, slack=.05, stiff=.05, thickness=.03, **{**w.plain(.02, .03), **more}))


def stays(o, color, top=2.3, low=WAIST - .08, wide=.11, **more):
    """A stiff bodice under the bust's middle, laced in front."""
    return o.wear(t.Cut(lambda q: all_of(top + .16 * np.cos(q.px * 2.6) * (q.front > 0) + np.where(q.front > 0, 0, .3) - q.py, q.py - low, -q.sleeve - .22), wide, .5, color=color, slack=0, stiff=.8, thickness=.07, steps=14, **more), close=True)


def lacing(o, worn, color, low, high, wide=.2, rows=8, at=0., size=.022, lift=.06):
    F = o.on(worn, 'front')
    y = np.linspace(low, high, rows)
    for s in (-1, 1):
        x = np.where(np.arange(rows) % 2, s, -s) * wide
        q, n = F.on(t.line([(at + a, b, 'c') for a, b in zip(x, y)], .04))
        o.add(t.tube(q + n * lift, size, color=color, around=7))
    o.add(t.buttons(F, [(at + s * wide, b) for s in (-1, 1) for b in y], size=.035, color='#e6c27a', lift=.02, holes=0, kind=METAL))


@outfit
def of12_needle(o):
    wine, plum, cream = '#9a2f52', '#7d4a6c', '#f6ead6'
    b = blouse(o, cream, -.55)
    frill(o, b, cream, .2)
    c = stays(o, wine, **dict(w.brocade(.6, 1.2, .88), shine=.12, gloss=14))
    lacing(o, c, '#f6e6c4', .62, 2.25, .2, 7)
    ring = waist_ring(o, c, WAIST)
    sk = skirt(o, ring, 5.75, 1.5, .23, 18, plum, **w.plain(.03, .04))
    o.add(sk)
    for d, h_ in ((4.75, .09), (4.95, .16), (5.22, .09)): o.add(part_of(sk, (0, 1), (d, d + h_), .025, '#ecd2a8', thickness=.02))
    girdle(o, ring, .2, '#5d2440', None, thick=.04)
    tape(o)
    pincushion(o, b)


def frill(o, worn, color, wide=.22, layer='clothes', **more):
    """A small frill along the neckline of a piece."""
    line = max(borders(worn), key=lambda l: worn.rest[l][:, 1].mean())
    fold = lambda s, u: .02 + .05 * s * (1 + np.sin(u * 2 * np.pi / .16 + .8 * np.sin(u * 3)))
    o.add(swathe(worn, line, wide, fold, color, rows=8, up=.02, step=.02, layer=layer, **more))


def tape(o, color='#f5c445'):
    """A measuring tape round the neck, both ends in front."""
    n = 64
    ticks = np.ones((n * 4, n, 3))
    y, x = np.mgrid[:n * 4, :n] / n
    for every, reach, thick in ((.25, .28, .035), (1., .5, .05)):
        ticks[((y + .1) % every < thick) & ((x < reach) | (x > 1.2 - reach * .5))] = linear('#4a3220') / linear(color).clip(.05)
    for k in range(4):                                            # what could be numbers
        ticks[(np.abs(y - k - .55) < .13) & (np.abs(x - .62) < .1) & ~((np.abs(y - k - .5 - .05 * (k % 2)) < .05) & (np.abs(x - .62) < .045))] = linear('#4a3220') / linear(color).clip(.05)
    weave = dict(texture=np.dstack([ticks, np.zeros(ticks.shape[:2])]).astype(np.float32), scale=.22, bump=0.)
    F, N = o.on(o.pieces[0], 'front'), o.on(o.pieces[0], 'neck')
    for m, low in ((-1, 1.05), (1, .7)):
        path = [(m * .62, 4.0), (m * .74, 3.2), (m * .72, 2.2), (m * .66, 1.5), (m * .62, low)]
        q = t.line(path, .05)
        o.add(ribbon(F, q, .22, color, .13, weave))
    a = np.linspace(60, 300, 60)
    q = np.stack([np.radians((a + 180) % 360 - 180) * N.girth, np.full(60, .0)], 1)
    p, n_ = N.on(q)
    o.add(strip(gentle_open(p, 2) + n_ * .06, n_, .22, color, weave))


def ribbon(chart, q, wide, color, lift, weave={}, layer='clothes', **more):
    p, n = chart.on(q)
    return strip(gentle_open(p, 4) + gentle_open(n, 4) * lift, n, wide, color, weave, layer, **more)


def strip(p, n, wide, color, weave={}, layer='clothes', thick=.03, **more):
    """A flat band along a line."""
    d = np.gradient(p, axis=0)
    d /= np.linalg.norm(d, axis=1, keepdims=True)
    x = np.cross(d, n)
    x /= np.linalg.norm(x, axis=1, keepdims=True)
    s = np.linspace(-.5, .5, 5)
    v = (p[None] + x[None] * (s * wide)[:, None, None]).reshape(-1, 3)
    long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    f = grid(5, len(p), False)
    if (normals(v, f) * np.tile(n, (5, 1))).sum() < 0: f = f[:, ::-1]
    return t.sheet(v, f, np.stack(np.broadcast_arrays(s[:, None] * wide + wide / 2, long[None]), 2).reshape(-1, 2), color, thick, weave.get('texture'), weave.get('scale', 1.), layer=layer, bump=weave.get('bump', 0.), **more)


def pincushion(o, worn, side='L'):
    """Worn on the wrist."""
    c = o.on(worn, side)
    o.add(t.band(c, .12, .3, lift=.06, steps=90, rows=5, stiff=2, color='#5d2440', layer='cuff'))
    a = np.linspace(-1.4, 1.4, 57)                                # on the side that is seen
    a = a[np.argmax(c.on(np.stack([a, a * 0 + .21], 1))[1] @ (.35, 0, .9))]
    p, A = t.frames(c, [(a, .21)])
    v, f = t.turned([(.001, -.2), (.8, 0), (1, .3), (.85, .62), (.45, .8), (.001, .84)], 24)
    v = v * (1 - .05 * np.cos(np.arctan2(v[:, 1], v[:, 0]) * 6)[:, None] * [1, 1, 0])
    o.add(t.many(v * .26, f, p + A[:, :, 2] * .06, A, color='#d23a48', layer='cuff', sheen=.3))
    rng = np.random.default_rng(4)
    for k in range(9):
        d = np.array([rng.uniform(-.6, .6), rng.uniform(-.6, .6), 1.])
        d /= np.linalg.norm(d)
        b = p[0] + A[0] @ (d * .22 + [0, 0, .08])
        e = b + A[0] @ (d * .17)
        o.add(t.tube(np.array([b, e]), .008, color='#dfe4ee', kind=METAL, around=5, layer='cuff'))
        ball, g = t.ball(8)
        o.add(Mesh(ball * .03 + e, g, ('#ffe08a', '#9fe3ee', '#fff4f0')[k % 3], WET, 'cuff'))


@outfit
def of10_thief(o):
    green, hide = '#4d8a5c', w.leather()
    t.trousers(o, '#3a3552', weave=w.twill(.02, dark=.1))
    b = blouse(o, '#f3e6cc', -.5, arms=False, under=3.)
    frill(o, b, '#f3e6cc', .18)
    lace = o.meshes[-1]
    c = stays(o, '#7d4c2a', 2.95, -.12, **hide)
    lacing(o, c, '#f6e2b8', .25, 2.2, .2, 8)
    ring = waist_ring(o, c, -.02)
    girdle(o, ring, .3, '#553220', '#e6b455', weave=hide, drop=.1)
    wool = w.wool()
    k = o.wear(t.coat(t.open_to((-9, 1.5), (0, 1.0), (3., .9), (3.8, .78), (4.4, 1.1)), .18, .12, 1.97, 6., pad=.03, color=green, slack=.03, flare=.22, **wool))
    o.meshes[o.meshes.index(lace)] = some(lace, ~t.covered(lace.v, k.v, k, .06)[lace.f].any(1), lace.layer)
    F = o.on(k, 'front')
    o.add(t.collar(k, top=lambda s: .3 - .2 * s ** 4, fall=lambda s: 1.1 - .2 * s ** 3, part=157, stand=.3, color='#5a9a69', lift=(.07, .14), lean=lambda s: -.1 * s ** 4, roll=.2, chart=o.whole(k), seam=t.SEAM, **wool))
    t.gem(o, o.on(b, 'front'), (0, 3.55), .2, '#7fe0d4', '#e6c27a', lift=.26, tall=1.1)
    for m in (-1, 1):
        q, n = o.on(b, 'front').on(t.line([(m * .18, 3.55), (m * .45, 3.48), (m * .7, 3.6)], .04))
        o.add(t.tube(q + n * np.linspace(.26, .2, len(q))[:, None], .02, color='#e6c27a', kind=METAL, around=6, layer='outfit'))
    for x, y, s_, tone, turn in ((-1.75, -2.3, .42, '#b0703c', 8), (1.7, -1.3, .34, '#8a5a86', -10), (1.85, -3.4, .4, '#c99a3e', 5)): mend(o, F, x, y, s_, tone, turn)
    # What a thief needs: a purse, and keys to doors that are not hers.
    p, A = waist_spot(o, ring, .45)
    v, f = t.turned([(.001, -.75), (.6, -.7), (1, -.25), (.9, .2), (.5, .55), (.42, .7), (.62, .95), (.001, .9)], 24)
    v = v * (1 + .06 * np.cos(np.arctan2(v[:, 1], v[:, 0]) * 9)[:, None] * [1, 1, 0])
    o.add(Mesh((v[:, [0, 2, 1]] * [.3, .36, .2]) @ A.T + p + A[:, 2] * .26 - [0, .42, 0], f[:, ::-1], '#8a5a34', CLOTH, 'outfit', shine=.12))
    p, A = waist_spot(o, ring, -.5)
    p = p + A[:, 2] * .2 - [0, .25, 0]
    a = np.linspace(0, 2 * np.pi, 25)[:-1]
    o.add(t.tube(p + np.stack([.13 * np.cos(a), .13 * np.sin(a), a * 0], 1) @ A.T, .018, True, color='#d8dce6', kind=METAL, around=7, layer='outfit'))
    for k_, (lean, long, col) in enumerate(((-.28, .55, '#e6b455'), (.02, .62, '#c9cede'), (.3, .5, '#b98a4a'))):
        d = np.array([np.sin(lean), -np.cos(lean), .03 * k_])
        s0 = p + A @ (d * .13)
        o.add(t.tube(np.array([s0 + A @ (d * .12), s0 + A @ (d * long)]), .022, color=col, kind=METAL, around=7, layer='outfit'))
        o.add(t.tube(s0 + A @ (d * .06) + np.stack([.075 * np.cos(a), .09 * np.sin(a), a * 0], 1) @ A.T, .02, True, color=col, kind=METAL, around=7, layer='outfit'))
        x = np.array([-d[1], d[0], 0])
        for u in (.86, .97): o.add(t.tube(np.array([s0 + A @ (d * long * u), s0 + A @ (d * long * u + x * .1)]), .02, color=col, kind=METAL, around=6, layer='outfit'))


def waist_spot(o, ring, x):
    """A place on a ring in front, so far from the middle, and its axes."""
    mid = ring.mean(0)
    q = (ring - mid) @ o.human.R['root']
    ok = q[:, 2] > 0
    k = np.flatnonzero(ok)[np.argmin(np.abs(q[ok, 0] - x))]
    n = (ring[k] - mid) * (1, 0, 1)
    return ring[k], axes(n[None] / np.linalg.norm(n))[0]


def mend(o, chart, x, y, size, color, turn=0, thread='#f4e4c0'):
    """A patch, sewn on with long stitches."""
    c, s_ = np.cos(np.radians(turn)), np.sin(np.radians(turn))
    at = lambda a, b: (x + size * (a * c - b * s_), y + size * (a * s_ + b * c))
    o.add(t.patch(chart, [(*at(a, b), 'c') for a, b in ((-1, -1), (1, -.95), (.95, 1), (-1, .95))], lift=.03, stiff=3, color=color, **w.plain(.03, .06)))
    for k in np.linspace(-.8, .8, 7):
        for a, b, e, f in ((k, .88, k, 1.14), (k, -.88, k, -1.14), (.88, k, 1.14, k), (-.88, k, -1.14, k)):
            q, n = chart.on([at(a, b), at(e, f)])
            o.add(t.tube(q + n * .06, .014, color=thread, around=5))


@outfit
def of14_recital(o):
    black, velvet = '#2c2740', dict(sheen=.9, shine=.0)
    b = o.wear(t.Cut(lambda q: all_of(1.95 - q.arm, .02 - q.neck, np.where(q.arm > 0, 1, q.py - WAIST + .06), np.where(q.leg > .25, -1, 1)),
                     lambda q: np.where(q.arm > 0, .05 + .12 * np.exp(-((q.arm - .2) / .22) ** 2), .06),
                     lambda q: any_of(smooth(-.2, 0, q.neck) * .9, np.where(q.arm > 0, 0, smooth(.35, .05, q.py - WAIST)) * .9), color=black, slack=.02, stiff=.15, thickness=.04, **velvet))
    ring = waist_ring(o, b, WAIST)
    sk = skirt(o, ring, 5.8, 1.55, .25, 18, black, **velvet)
    o.add(sk)
    o.add(part_of(sk, (0, 1), (5.05, 5.25), .02, '#57507a', thickness=.02, kind=METAL, shine=.4, gloss=10))
    girdle(o, ring, .26, '#e9e2f2', None, thick=.03)
    lace = dict(edge_lace(), color='#fffaf6')
    o.add(t.collar(b, top=.1, fall=lambda s: 1.05 + .035 * np.cos(s * 40), part=171, stand=.1, lean=lambda s: -.06 * s ** 4, lift=(.05, .045), chart=o.on(b, 'neck'), thickness=.03, **lace))
    for s_ in 'LR': o.add(t.band_on(o, b, s_, None, .4, lift=.04, color='#fffaf6', weave=edge_lace()))
    F = o.on(b, 'front')
    t.gem(o, F, (0, 3.62), .15, '#c02f4a', '#f0c25c', lift=.13, tall=1.3)
    o.add(t.buttons(F, [(0, y) for y in np.arange(2.65, .6, -.3)], size=.055, color='#f3edf6', lift=.03, holes=0, shine=.9))


def edge_lace(size=.3):
    """White work: rows of small holes with a thread round each."""
    n = 128
    x, y = w._grid(n, n)
    hole = np.zeros((n, n))
    for a, b, r in ((.25, .25, .1), (.75, .75, .1), (.75, .25, .045), (.25, .75, .045)):
        hole = np.maximum(hole, (np.hypot((x - a + .5) % 1 - .5, (y - b + .5) % 1 - .5) < r) * 1.)
    soft, rim = gaussian_filter(hole, 1.2, mode='wrap'), gaussian_filter(hole, 5, mode='wrap')
    return w.weave(1 - .5 * soft, rim * (1 - soft) * .03 - soft * .008, size)


@outfit
def of11_kitchen(o):
    linen, navy, saffron = '#fbf6ee', '#33446f', '#f2a62c'
    twill = w.twill(.016, dark=.05)
    t.trousers(o, '#35324c')
    c = o.wear(t.Cut(lambda q: all_of(1.95 - q.arm, .2 - q.neck, np.where(q.arm > 0, 1, q.height - .45), np.where(q.leg > .25, -1, 1)),
                     lambda q: np.where(q.arm > 0, .11, .12 - .06 * np.exp(-((q.py - WAIST) / .5) ** 2)) - .04 * smooth(-.4, .05, q.neck),
                     lambda q: any_of(smooth(-.2, .1, q.neck) * .9, np.where(q.arm > 0, 0, np.exp(-((q.py - WAIST) / .22) ** 2) * .8)), color=linen, slack=.03, stiff=.15, thickness=.05, **twill))
    F = o.on(c, 'front')
    o.add(t.patch(F, [(-.58, .2, 'c'), (.5, .2, 'c'), (.5, 3.75, 'c'), (-.2, 3.88), (-.78, 3.55, 'c'), (-.66, 2.4)], lift=lambda q: .05 * smooth(.5, .1, q[:, 0]) - .015, stiff=0, color=linen, **twill))
    pipe = t.line([(-.58, .4), (-.66, 2.4), (-.77, 3.5)], .04)
    q, n = F.on(pipe)
    o.add(t.tube(q + n * .055, .018, color=saffron, around=6))
    o.add(t.buttons(F, [(x, y) for y in (3.05, 2.35, 1.65, .95) for x in (-.4, .4)], size=.095, color=navy, lift=.07, holes=0, shine=.6))
    o.add(t.collar(c, top=.28, fall=.4, part=168, color=linen, lean=lambda s: -.2 * s ** 6, chart=o.on(c, 'neck'), **twill))
    for s_ in 'LR':
        o.add(t.band_on(o, c, s_, None, .42, lift=.05, color=linen, weave=twill))
        o.add(t.band_on(o, c, s_, None, .05, lift=.07, color=saffron))
    # The apron is a skirt of which only the front is there.
    ring = waist_ring(o, c, WAIST - .05)
    sk = skirt(o, ring, 4.3, 1.12, .12, 10, navy, lift=.03, **w.twill(.024, dark=.14))
    o.add(part_of(sk, (.19, .81), (0, 4.5), .0))
    o.add(part_of(sk, (.36, .56), (1.1, 2.3), .04))
    girdle(o, ring, .26, '#28365c', None, thick=.03, weave=w.twill(.024, dark=.14))
    p, A = waist_spot(o, ring, -.28)
    p = p + A[:, 2] * .16
    for m, long in ((-1, 1.5), (1, 1.25)):                         # its strings, tied in front
        y = np.linspace(0, 1, 40)
        q = np.stack([m * (.05 + .22 * np.sin(y * 1.9)), -long * y, .1 + .3 * np.sin(np.minimum(y * 1.6, 1.57))], 1)
        o.add(strip(p + q @ A.T, np.tile(A[:, 2], (40, 1)), .09, '#41568c', layer='outfit'))
        a = np.linspace(0, 2 * np.pi, 30)
        q = np.stack([m * (.2 - .2 * np.cos(a)) * 1.05, .1 * np.sin(a) - .05 * (1 - np.cos(a)), .08 + .05 * np.sin(a / 2)], 1)
        o.add(strip(p + q @ A.T, np.tile(A[:, 1] * .3 + A[:, 2], (30, 1)), .085, '#41568c', layer='outfit'))
    # A towel over the apron's band.
    o.add(part_of(sk, (.66, .745), (.05, 2.5), lambda s, x: .10 + .03 * np.cos(x * 9 + s), linen, thickness=.05))
    for d in (2.0, 2.15): o.add(part_of(sk, (.659, .746), (d, d + .07), lambda s, x: .125 + .03 * np.cos(x * 9 + d / 2.5), '#c8404a', thickness=.02))
    t.wrap(o, c, saffron, thick=.135, loops=2, low=.1, spread=.1)
    N = o.on(c, 'front')
    o.add(t.patch(N, [(-.14, 3.95, 'c'), (.14, 3.95, 'c'), (.13, 3.62, 'c'), (-.13, 3.62, 'c')], lift=.16, bulge=.13, stiff=2, cell=.03, color=saffron))
    for m, l in ((-1, .85), (1, .72)): o.add(t.patch(N, [(m * .02, 3.75, 'c'), (m * .13, 3.8, 'c'), (m * .46, 3.75 - l * .8, 'c'), (m * .2, 3.7 - l, 'c')], lift=.13, bulge=.04, stiff=2, color=saffron))


def draped(folds, high=.1, seed=0.):
    """Folds of soft cloth for `swathe`: they overlap downwards, come and go."""
    def lift(s, u):
        x = folds * s + .45 * np.sin(u * .8 + seed) * s * (1 - s) * 2 + .22 * np.sin(u * 1.9 + seed * 2)
        k = x % 1
        body = np.sin(np.pi * k ** 1.5) ** 1.1
        strong = .55 + .45 * np.sin(np.floor(x) * 2.1 + u * 1.1 + seed)
        return .035 + high * body * strong * smooth(0, .1, s) * smooth(1.0, .88, s) + high * .45 * np.sin(np.pi * s) ** .7
    return lift


@outfit
def of4_gala(o):
    night, silk = '#2a3a92', SATIN
    top = through((0.00, 2.59), (0.38, 2.70), (0.89, 2.87), (1.27, 2.89), (1.65, 2.84), (2.03, 2.82), (2.41, 3.05), (2.79, 3.32), (3.42, 3.76))
    b = bodice(o, night, top, through((0.00, 2.74), (1.65, 2.84), (2.03, 2.82), (2.41, 3.05), (2.79, 3.32), (3.42, 3.76)), arm=.5, **silk)
    body = [o.sewn(b)]
    line = max(borders(b), key=lambda l: b.rest[l][:, 1].mean())
    o.add(swathe(b, line, .74, draped(4.2, .10, 1), '#3a4cab', up=0, **silk))
    ring = waist_ring(o, b, WAIST)
    sk = skirt(o, ring, 7.9, 1.6, .30, 19, night, **silk)
    d, u = sk.flat[:, 1:2], sk.flat[:, :1]
    a, c, e = linear('#1d2763'), linear('#3a43b0'), linear('#7a55c8')
    sk.color = a + (c - a) * smooth(.8, 5., d) + (e - c) * smooth(4., 7.6, d) * .8
    o.add(sk)
    rng = np.random.default_rng(9)
    # The Milky Way runs down the skirt; few stars stand beside it.
    way = np.exp(-(((u - .42 - .022 * d - .02 * np.sin(d * 1.3)) * 9 / .55) ** 2))[:, 0] + .16 + .5 * np.exp(-(d[:, 0] / .5) ** 2)
    bead = t.turned([(1, 0), (.7, .5), (.001, .8)], 6)
    for m, count, where, big in ((sk, 2300, way, .013), (body[0], 900, .12 + np.exp(-((body[0].v[:, 1] - 1.4) / .55) ** 2), .012)):
        p, n = scatter(m, count, rng, where)
        size = .007 + big * rng.random(count) ** 5
        stars = strewn(*bead, p, axes(n), size, color='#fff3d6', kind=PLAIN, layer='outfit' if m is sk else 'clothes')
        stars.spread = True
        o.add(stars)
    p, n = scatter(sk, 40, rng, way)
    o.add(strewn(*star(waist=.13), p + n * .02, axes(n), rng.uniform(.05, .15, 40), color='#fff2cf', kind=PLAIN, layer='outfit'))
    o.add(jewels(gentle(ring, 3), .035, '#dfe6ff'))
    F = o.on(b, 'front')
    brooch(o, F, (0, 2.62), .2, '#9fe8f0')
    collier(o, '#f3d28a', [(0, .075), (.2, .05), (-.2, .05), (.36, .04), (-.36, .04)], '#9fe3ee')


def jewels(path, size, color, layer='outfit', out=.02):
    """Stones in a row along a closed line."""
    p = even(path, size * 2.3)
    n = (p - p.mean(0)) * (1, 0, 1)
    n /= np.linalg.norm(n, axis=1, keepdims=True)
    v, f = t.turned([(1, 0), (.95, .4), (.55, .75), (.001, .8)], 8)
    return strewn(v, f, p + n * out, axes(n), np.full(len(p), size), color=color, kind=WET, shine=1., gloss=30, layer=layer)


def brooch(o, chart, at, size, color, rim='#f3d28a', lift=.16):
    """A star of stones."""
    p, A = t.frames(chart, [at])
    p = p + A[:, :, 2] * lift
    v, f = star(8, .45, .35)
    o.add(strewn(v * [1, 1, 1], f, p, A, [size], color=rim, kind=METAL, layer='outfit'))
    t.gem(o, chart, at, size * .42, color, rim, lift=lift + .04, tall=1.)


def collier(o, chain, stones, color, drop=.62, size=.013, wide=.78):
    """A fine chain on the skin. stones: [(how far from the middle, size)]."""
    skin = t.skin_of(o)
    c = t.Chart(skin, 'neck')
    a = np.linspace(-np.pi, np.pi, 241)[:-1]
    z = lambda a: .05 - drop * np.exp(-(np.abs(a) / wide) ** 1.7)
    p, n = c.on(np.stack([a * c.girth, z(a)], 1))
    p = gentle(p, 2) + gentle(n, 2) * (size + .004)
    o.add(t.tube(p, size, True, color=chain, kind=METAL, around=7, layer='outfit'))
    for x, r in stones:
        q, A = t.frames(c, [(x * c.girth, float(z(np.array(x))) - r * 1.2)])
        v, f = t.turned(np.stack([np.cos(np.linspace(-.4, np.pi / 2, 8)) + 1e-4, .4 + .6 * np.sin(np.linspace(-.4, np.pi / 2, 8))], 1), 20)
        o.add(t.many(v * [r, r * 1.35, r * .8], f, q, A, color=color, kind=WET, shine=1.3, gloss=50, layer='outfit'))
    return skin


@outfit
def of2_knit(o):
    mustard, teal, cream = '#e09a30', '#2b8288', '#f4e2c4'
    t.trousers(o, '#3d2f5c', weave=w.twill())
    rib = w.rib(.12)
    j = o.wear(t.roped(t.jumper(neck=.35, color=mustard, ribs=rib, folds=.05, **w.knit(.058)), 1.25, w.fisher(.068, 11)))
    chunky = w.rib(.17)
    o.add(scarf_end(o, j, -.3, -.42, 3.4, 1.35, .95, teal, chunky, [(.25, .42, cream), (.62, .79, cream)], seed=2, lift=.2))
    o.add(scarf_end(o, j, -.55, -.86, 3.4, .75, .98, teal, chunky, [(.25, .42, cream), (.62, .79, cream)], seed=5, lift=.36))
    o.add(loops(o, j, teal, [(lambda a: -.86 + .14 * np.sin(a + 1), .22, .5, .27, 0), (lambda a: -.34 + .13 * np.sin(a - 1.2) - .2 * np.cos(a), .3, .36, .26, 2.)], chunky))
