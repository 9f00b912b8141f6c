"""What a tailor adds to cloth: collars, lapels, pockets, buttons, belts, ties. They lie on a piece that is worn already (`cloth.Worn`)
and go with it in every pose.

Places are given on a `Chart` of the piece, in decimetres. 'front' and 'back': x to the viewer's right on the resting body, and how high above
the waist, both as on a man of middle size, whose neck begins at 3.97. 'neck': how far round the neck (from the front to the person's left) and
how far above its root. 'waist': how far round the trunk, and how high above the waist. 'L' and 'R', the sleeves: how far round the arm, and
how far from the wrist up.

`Outfit` puts one thing over the other; most functions here add something to one (`o`). Patterns come from `weaves`, as `weave=`."""
import copy
import numpy as np
from scipy.interpolate import CubicSpline
from scipy.ndimage import gaussian_filter, gaussian_filter1d as g1
from scipy.spatial import cKDTree
import human as h
import paint
import cloth
from human import norm, smooth
from cloth import SEAM, Cut, along_arm, clip, edges_of, hem, smoother, stitches
from paint import Mesh, normals


def line(points, step=.04, closed=False):
    """A smooth line through points; it has a corner where one is (x, y, 'c')."""
    p = [np.array(q[:2], float) for q in points]
    sharp = [len(q) > 2 for q in points]
    n, out = len(p), []
    for i in range(n if closed else n - 1):
        a, b = p[i], p[(i + 1) % n]
        before = p[i - 1] if (i or closed) and not sharp[i] else a * 2 - b if sharp[i] or not i else a
        after = p[(i + 2) % n] if (i + 2 < n or closed) and not sharp[(i + 1) % n] else b * 2 - a
        k = max(2, int(np.linalg.norm(b - a) / step))
        t = np.arange(k)[:, None] / k
        out.append(.5 * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * t ** 2 + (3 * a - before - 3 * b + after) * t ** 3))
    if not closed: out.append(p[-1][None])
    return np.concatenate(out)


def inside(q, outline):
    """How far points are inside of a closed line."""
    a, b = outline, np.roll(outline, -1, 0)
    d = b - a
    best, turns = np.full(len(q), np.inf), np.zeros(len(q), bool)
    for (ax, ay), (dx, dy) in zip(a, d):
        px, py = q[:, 0] - ax, q[:, 1] - ay
        t = np.clip((px * dx + py * dy) / (dx * dx + dy * dy + 1e-12), 0, 1)
        best = np.minimum(best, (px - t * dx) ** 2 + (py - t * dy) ** 2)
        cross = (ay > q[:, 1]) != (ay + dy > q[:, 1])
        turns ^= cross & (px < dx * py / (dy if abs(dy) > 1e-12 else 1e-12))
    return np.sqrt(best) * np.where(turns, 1, -1)


def shape(points, cell=.05):
    """Flat cloth of an outline: (places, triangles, how far each is from the edge)."""
    edge = line(points, cell * .6, True)
    low, high = edge.min(0) - cell, edge.max(0) + cell
    nx, ny = np.ceil((high - low) / cell).astype(int) + 1
    gx, gy = np.meshgrid(np.linspace(low[0], high[0], nx), np.linspace(low[1], high[1], ny))
    q = np.stack([gx.ravel(), gy.ravel()], 1)
    i = np.arange(nx * ny).reshape(ny, nx)
    a, b, c, d = (x.ravel() for x in (i[:-1, :-1], i[:-1, 1:], i[1:, 1:], i[1:, :-1]))
    odd = (np.arange(len(a)) + np.arange(len(a)) // (nx - 1)) % 2 == 0
    f = np.concatenate([np.where(odd[:, None], np.stack([a, b, c], 1), np.stack([a, b, d], 1)), np.where(odd[:, None], np.stack([a, c, d], 1), np.stack([b, c, d], 1))])
    value = inside(q, edge)
    for p in points:                                          # corners stay corners
        if len(p) > 2:
            k = np.argmin(((q - p[:2]) ** 2).sum(1))
            q[k], value[k] = p[:2], 0
    f, (q,) = clip(f, value, [q])
    return q, f, np.maximum(inside(q, edge), 0)


def grid(rows, columns, closed=False):
    """Triangles between points in rows; closed: the last column goes on in the first."""
    i, j = np.arange(rows - 1)[:, None] * columns, np.arange(columns if closed else columns - 1)[None]
    k = (j + 1) % columns
    f = np.stack([i + j, i + k, i + columns + k, i + columns + j], 2).reshape(-1, 4)
    return np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])


class Chart:
    """A flat map of a part of what somebody wears. `fill`: the piece under it, for where it is open."""

    def __init__(self, worn, kind, fill=None, lift=.1):
        p, trunk = worn.place, worn.place.sleeve < .2
        human = worn.human
        self.girth = 1.                                       # what a whole turn is divided by 2 pi
        if kind in ('front', 'back'):
            m = 1 if kind == 'front' else -1
            q = np.stack([p.px, p.py], 1)
            on = (normals(worn.rest, worn.f)[:, 2] * m > .12) & (p.front * m > -.3) & trunk
        elif kind == 'neck':
            self.girth = np.abs(human.rest[cloth.SIDE][0]) * 1.15
            q = np.stack([np.radians(p.round) * self.girth, p.neck], 1)
            on = (p.neck > -3.5) & trunk
        elif kind in ('L', 'R'):
            self.girth = .5
            angle, long = along_arm(worn, kind)
            wrist = sum(np.linalg.norm(human.start(a + kind) - human.start(b + kind)) for a, b in (('upperarm01.', 'lowerarm01.'), ('lowerarm01.', 'wrist.')))
            q = np.stack([angle * self.girth, wrist - long], 1)
            on = (p.sleeve > 0) & (p.x * (1 if kind == 'L' else -1) > 0)
        else:
            self.girth = 1.45
            q = np.stack([np.radians(p.angle) * self.girth, p.y - p.waist], 1)
            on = trunk & (p.height < 2.6)
        q, v, n = np.round(q[on], 6), worn.v[on], worn.normal[on]           # trees stumble over numbers next to nothing
        if fill is not None:
            c = Chart(fill, kind)
            far = cKDTree(q).query(c.q)[0] > .16
            q, v, n = np.concatenate([q, c.q[far]]), np.concatenate([v, c.v[far] + c.n[far] * lift]), np.concatenate([n, c.n[far]])
        if kind not in ('front', 'back'):                       # once more round
            turn_ = [2 * np.pi * self.girth, 0]
            q, v, n = np.concatenate([q - turn_, q, q + turn_]), np.tile(v, (3, 1)), np.tile(n, (3, 1))
        self.q, self.v, self.n, self.tree = q, v, n, cKDTree(q)

    def on(self, q, k=14):
        """Where places are now, and which way the cloth looks there."""
        q = np.atleast_2d(np.asarray(q, float))
        d, i = self.tree.query(q, k)
        w = np.exp(-(d / (d[:, 3:4] + 1e-6)) ** 2)
        X = np.concatenate([np.ones((*d.shape, 1)), self.q[i] - q[:, None]], 2)
        A = np.einsum('nka,nk,nkb->nab', X, w, X) + np.diag([1e-9, 1e-4, 1e-4])
        B = np.einsum('nka,nk,nkc->nac', X, w, np.concatenate([self.v[i], self.n[i]], 2))
        r = np.linalg.solve(A, B)[:, 0]
        return r[:, :3], norm(r[:, 3:])

    def places(self, v):
        """Which places of the chart lie under points."""
        d, i = cKDTree(self.v).query(v, 6)
        w = 1 / (d + .01)
        return (self.q[i] * w[..., None]).sum(1) / w.sum(1)[:, None]


def patch(chart, points, lift=.05, stiff=5, color='#888888', thickness=.045, cell=.04, texture=None, scale=1., turned=0., layer='clothes', bulge=0., **surface):
    """Cloth of an outline that lies on a chart. `lift`: a number or a function of the places, over the cloth under it; `bulge`: more of it in
    the middle; `stiff`: 0 follows every fold, 1 lies flat, 4 bends; `turned`: degrees that its threads run off the upright."""
    q, f, deep = shape(points, cell) if not isinstance(points, tuple) else points
    v, n = chart.on(q)
    l = np.broadcast_to(lift(q) if callable(lift) else lift, len(q)) + bulge * (1 - np.exp(-deep / .12))
    if np.einsum('ij,ij->i', normals(v, f), n).mean() < 0: f = f[:, ::-1]
    base = v
    if stiff:                                                # it keeps off small folds
        c = (q - q.mean(0)) / np.ptp(q, axis=0).max() * 2
        X = np.stack([c[:, 0] ** i * c[:, 1] ** j for i in range(stiff + 1) for j in range(stiff + 1 - i)], 1)
        even = X @ np.linalg.lstsq(X, np.c_[v, n], rcond=1e-6)[0]
        nn = even[:, 3:] / np.linalg.norm(even[:, 3:], axis=1, keepdims=True)
        deep = np.maximum(((v - even[:, :3]) * nn).sum(1), 0)[:, None]
        under = smoother(np.maximum(smoother(deep, f, 8), deep), f, 1)[:, 0]
        v = even[:, :3] + nn * under[:, None]
    else: nn = n
    v = v + nn * l[:, None]
    return sheet(v, f, q, color, thickness, texture, scale, turned, layer, base, **surface)


def beyond(v, n, border):
    """Which way a sheet would go on where it ends."""
    out = np.zeros_like(v)
    np.add.at(out, border.ravel(), np.repeat(np.cross(v[border[:, 1]] - v[border[:, 0]], n[border[:, 0]]), 2, 0))
    return norm(out)


def sheet(v, f, q, color='#888888', thickness=.045, texture=None, scale=1., turned=0., layer='clothes', ground=None, seam=0., **surface):
    """A mesh with a turned edge that catches the light; q are its places in flat cloth, of which `color` may be a function. Where `ground` is
    given, as what lies under each point, the edge casts a narrow shadow. `seam`: how far from the edge it is stitched, if it is."""
    n = normals(v, f)
    _, border, _ = edges_of(f)
    v2, f2, ids = hem(v, n, f, border, thickness)
    out = beyond(v, n, border)[ids]
    if ground is not None:
        seen = ((v[ids] - ground[ids]) * n[ids]).sum(1) > .02      # else it ends inside the cloth
        v2[len(v):] = ground[ids] + np.where(seen[:, None], n[ids] * .035 + out * .03, -n[ids] * .05)
        foot = v2[len(v):][seen]
    t = np.radians(turned)
    uv = np.concatenate([q, q[ids]]) @ np.array([[np.cos(t), -np.sin(t)], [np.sin(t), np.cos(t)]])
    size = scale * np.array([1, 1 if texture is None else np.shape(texture)[0] / np.shape(texture)[1]])
    tint = color(np.concatenate([q, q[ids]])) if callable(color) else np.tile(paint.linear(color), (len(v2), 1))
    tint[len(v):] *= .22                                     # under the edge it is dark
    tint[ids] *= 1.3
    bent = n.copy()
    bent[ids] += .5 * out
    N = norm(np.concatenate([bent, bent[ids]]))
    if seam:
        p, up, of, g = stitches(v, n, f, border, seam, q)
        f2 = np.concatenate([f2, g + len(v2)])
        v2, N, uv, tint = (np.concatenate(x) for x in ((v2, p), (N, up), (uv, uv[of]), (tint, tint[of] * .5)))
    m = Mesh(v2, f2, tint, surface.pop('kind', paint.CLOTH), layer, uv=uv / size, texture=texture, normals=N, **surface)
    if ground is not None: m.foot = foot
    return m


def frames(chart, q, up=(0, 1)):
    """Axes at places of a chart: across, up and out."""
    p, n = chart.on(q)
    p2, _ = chart.on(np.asarray(q) + np.array(up) * .15)
    u = p2 - p
    u = norm(u - (u * n).sum(1, keepdims=True) * n)
    return p, np.stack([np.cross(u, n), u, n], 2)


def turned(profile, around=20):
    """A round thing from its outline: (radius, height) from the rim's underside to the middle."""
    r, z = np.array(profile, float).T
    a = np.arange(around) * 2 * np.pi / around
    v = np.stack([np.outer(r, np.cos(a)), np.outer(r, np.sin(a)), np.repeat(z[:, None], around, 1)], 2).reshape(-1, 3)
    i, j = np.arange(len(r) - 1)[:, None] * around, np.arange(around)[None]
    k = (j + 1) % around
    return v, np.stack([i + j, i + k, i + around + k, i + around + j], 2).reshape(-1, 4)


def many(v, f, at, axes, layer='clothes', **k):
    """The same thing at several places."""
    V = np.concatenate([p + v @ a.T for p, a in zip(at, axes)])
    return Mesh(V, np.concatenate([f + i * len(v) for i in range(len(at))]), layer=layer, **k)


def buttons(chart, places, size=.1, color='#6b4a2c', lift=.05, holes=4, kind=paint.CLOTH, layer='clothes', thread=None, **surface):
    """Round buttons; with holes, or a dome of metal without."""
    p, A = frames(chart, places)
    p = p + A[:, :, 2] * lift
    surface = {'shine': .5, 'gloss': 40, **surface}
    if not holes:
        v, f = turned([(.8, 0), (1, .15), (1, .3), (.86, .46), (.5, .62), (0.001, .68)])
        return [many(v * size, f, p, A, color=color, kind=kind, layer=layer, **surface)]
    v, f = turned([(.85, 0), (1, .12), (1, .3), (.9, .4), (.74, .36), (.62, .26), (.001, .26)])
    out = [many(v * size, f, p, A, color=color, kind=kind, layer=layer, **surface)]
    dark = tuple(x * .35 for x in paint.linear(color)) if thread is None else thread
    w, g = turned([(.1, .25), (.1, .3), (.001, .3)], 8)
    spots = [(x, y, 0) for x in (-.2, .2) for y in ((-.2, .2) if holes == 4 else (0,))]
    V = np.concatenate([w + s for s in spots])
    G = np.concatenate([g + i * len(w) for i in range(len(spots))])
    c = dark if isinstance(dark, str) else np.tile(np.array(dark), (len(V) * len(p), 1))
    return out + [many(V * size, G, p, A, color=c, layer=layer)]


def mirrored(points): return [(-p[0], *p[1:]) for p in points][::-1]


def both(chart, points, **k): return [patch(chart, points, **k), patch(chart, mirrored(points), **k)]


def band(chart, low, high, lift=.06, color='#5b3a24', thickness=.05, steps=220, rows=4, stiff=8, part=(-180, 180), layer='clothes', texture=None, scale=1., **surface):
    """A belt, or a ribbon round the neck: all the way round a chart, between two heights (numbers, or functions of the degrees)."""
    whole = part == (-180, 180)
    a = np.linspace(*part, steps, endpoint=not whole)
    of = lambda g: np.broadcast_to(g(a) if callable(g) else g, a.shape)
    t = np.linspace(0, 1, rows)[:, None]
    q = np.stack([np.broadcast_to(np.radians(a) * chart.girth, (rows, steps)), of(low) * (1 - t) + of(high) * t], 2).reshape(-1, 2)
    f = grid(rows, steps, whole)
    v, n = chart.on(q)
    base = v
    if np.einsum('ij,ij->i', normals(v, f), n).mean() < 0: f = f[:, ::-1]
    v = smoother(v, f, stiff)
    out = np.clip(((base - v) * n).sum(1), 0, None).reshape(rows, steps).max(0)
    out = np.convolve(np.r_[out[-6:], out, out[:6]], np.ones(13) / 13, 'valid')
    v = v + n * (np.tile(out, rows) + lift)[:, None]
    return sheet(v, f, q, color, thickness, texture, scale, layer=layer, ground=base, **surface)


def strap(worn, path, width=.2, lift=.05, color='#444444', thickness=.04, step=.06, texture=None, scale=1., layer='clothes', stiff=4, **surface):
    """A strip of cloth over a piece, through places near the resting body, as over a shoulder."""
    p = np.array(path, float)
    t = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    n = int(t[-1] / step)
    s = np.linspace(0, t[-1], n)
    c = CubicSpline(t, p)(s)
    near = worn.place.sleeve < .12
    R, V, N = worn.rest[near], worn.v[near], worn.normal[near]
    N0 = normals(worn.rest, worn.f)[near]
    tree = cKDTree(R)
    for _ in range(2):
        i = tree.query(c, 8)[1]
        c = c - (((c[:, None] - R[i]) * N0[i]).sum(2).mean(1))[:, None] * N0[i].mean(1)
    c[1:-1] = g1(c, min(5, n / 8), axis=0, mode='nearest')[1:-1]
    d = g1(np.gradient(c, axis=0), 1, axis=0, mode='nearest')
    across = np.cross(d, N0[tree.query(c, 8)[1]].mean(1))
    across /= np.linalg.norm(across, axis=1, keepdims=True)
    rows = np.linspace(-.5, .5, 5)
    wide = width(s / t[-1]) if callable(width) else np.full(n, width)
    g = (c[None] + across[None] * (rows[:, None] * wide)[..., None]).reshape(-1, 3)
    dist, i = tree.query(g, 12)
    w = np.exp(-(dist / (dist[:, 5:6] + 1e-6)) ** 2)
    X = np.concatenate([np.ones((*dist.shape, 1)), R[i] - g[:, None]], 2)
    A = np.einsum('nka,nk,nkb->nab', X, w, X) + np.diag([1e-9, 1e-3, 1e-3, 1e-3])
    r = np.linalg.solve(A, np.einsum('nka,nk,nkc->nac', X, w, np.concatenate([V[i], N[i]], 2)))[:, 0]
    v, nn = r[:, :3], r[:, 3:] / np.linalg.norm(r[:, 3:], axis=1, keepdims=True)
    f = grid(5, n)
    if np.einsum('ij,ij->i', normals(v, f), nn).mean() < 0: f = f[:, ::-1]
    base = v
    v = smoother(v, f, stiff)
    v = v + nn * (lift + np.maximum(((base - v) * nn).sum(1), 0))[:, None]
    q = np.stack([np.repeat(rows, n) * np.tile(wide, 5), np.tile(s, 5)], 1)
    return sheet(v, f, q, color, thickness, texture, scale, layer=layer, ground=base, **surface)


# ---- whole pieces

def all_of(*values): return np.minimum.reduce(np.broadcast_arrays(*values))
def any_of(*values): return np.maximum.reduce(np.broadcast_arrays(*values))


def jumper(neck=.5, low=.1, sleeve=2., wide=.11, arms=.085, ribs=None, hem_=.24, cuff=.16, **more):
    """A knitted jumper that is held at hem, cuffs and neck. `neck`: how high it goes there."""
    keep = lambda q: all_of(sleeve - q.arm, neck - q.neck, np.where(q.arm > 0, 1, q.height - low), np.where(q.leg > .25, -1, 1))
    ease = lambda q: np.where(q.arm > 0, arms - (arms - .05) * smooth(sleeve - cuff - .06, sleeve - cuff + .04, q.arm),
                              wide - (wide - .07) * smooth(low + hem_ + .15, low + hem_ - .02, q.height)) - (wide - .06) * smooth(-.15, .05, q.neck)
    hold = lambda q: any_of(np.where(q.arm > 0, smooth(sleeve - cuff, sleeve - cuff + .06, q.arm), smooth(low + hem_, low + hem_ - .1, q.height)),
                            smooth(-.05, .15, q.neck)) * .9
    ends = [lambda q: q.arm - sleeve + cuff, lambda q: np.where(q.arm < 0, low + hem_ - q.height, -1), lambda q: q.neck + .02]
    trims = [(where, ribs) for where in ends[sleeve <= 0:]] if ribs else []
    return Cut(keep, ease, hold, **{'slack': .06, 'stiff': .08, 'trims': trims, **more})


def roped(jumper, wide, ropes):
    """The same jumper with ropes before and behind, so far to each side of the middle."""
    jumper.trims.insert(0, (lambda q: np.where(q.sleeve < 0, wide - np.abs(q.px), -1), ropes))
    return jumper


def roll(worn, top=.5, low=-.02, thick=.1, color='#888888', texture=None, scale=1., sag=.05, layer='clothes', steps=260, **surface):
    """The folded collar of a turtleneck."""
    chart = Chart(worn, 'neck')
    a = np.linspace(-180, 180, steps, endpoint=False)
    r = np.radians(a)
    # Its outline: up inside, over, and down outside.
    outline = line([(top - .2, .0), (top - .04, .02), (top + .03, thick * .55), (top - .03, thick * 1.15), (top * .55 + low * .45, thick * 1.4),
                    (low + .06, thick * 1.45), (low, thick * 1.1), (low + .05, thick * .5)], .02)
    z = outline[:, :1] - sag * np.cos(r) + .012 * np.sin(3 * r + 1) + .01 * np.sin(5 * r)
    lift = outline[:, 1:] * (1 + .12 * np.sin(2 * r + .6) + .08 * np.sin(7 * r + 4 * outline[:, :1]))
    q = np.stack([np.broadcast_to(r * chart.girth, z.shape), z], 2).reshape(-1, 2)
    v, n = chart.on(q)
    m = len(outline)
    f = grid(m, steps, True)[:, ::-1]
    n = smoother(n, f, 8)
    v = smoother(v, f, 4) + n * lift.reshape(-1, 1)
    v = smoother(v, f, 2)
    long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(outline, axis=0), axis=1))]
    # Once more the first column, where the pattern begins anew.
    V = np.concatenate([v.reshape(m, steps, 3), v.reshape(m, steps, 3)[:, :1]], 1).reshape(-1, 3)
    N = normals(v, f).reshape(m, steps, 3)
    N = np.concatenate([N, N[:, :1]], 1).reshape(-1, 3)
    turns = max(1, round(2 * np.pi * chart.girth * 1.1 / scale))
    uv = np.stack(np.broadcast_arrays(np.arange(steps + 1) / steps * turns, long[:, None] / scale), 2).reshape(-1, 2)
    return Mesh(V, grid(m, steps + 1)[:, ::-1], color, paint.CLOTH, layer, uv=uv, texture=texture, normals=N, **surface)


def collar(worn, top=.35, fall=.6, part=170, stand=.25, lean=0., lift=(.05, .12), color='#888888', texture=None, scale=1., thickness=.04, layer='clothes',
           steps=200, rows=18, chart=None, roll=0., **surface):
    """A collar that stands up round the neck and folds over. It is open in front; `part`: degrees from the nape to its ends. `top`: where it folds,
    above the neck's root; `fall`: how long it is from there; `lean`: how far the lower edge is drawn to the front; all may be functions of the
    way from the nape (0) to the ends (1). `lift`: how far it is off the cloth at the fold and at the lower edge. `roll`: how much deeper
    it folds at its ends, where lapels go on from it."""
    chart = chart or Chart(worn, 'neck')
    s = np.linspace(-1, 1, steps)
    of = lambda g: np.broadcast_to(g(np.abs(s)) if callable(g) else g, s.shape).astype(float)
    sunk = roll * smooth(.45, 1, np.abs(s))
    top, fall, lean = of(top) - sunk, np.maximum(of(fall) - sunk, .1), of(lean)
    way = -s * part                                              # from the nape, unbroken
    k = np.linspace(0, 1, 6)[:-1, None]
    up = np.stack(np.broadcast_arrays(top - stand * (1 - k), lift[0] * .4 + 0 * k), 2)
    t = np.linspace(0, 1, rows)[:, None]
    off = lift[0] + (lift[1] - lift[0]) * t
    # How far down the chart that is, column by column.
    z = top - np.linspace(0, 2, 50)[:, None]
    once = lambda x: (x / chart.girth + np.pi) % (2 * np.pi) * chart.girth - np.pi * chart.girth            # the chart begins anew behind
    x = np.radians(180 + way) * chart.girth
    trace = chart.on(np.stack(np.broadcast_arrays(once(x), z), 2).reshape(-1, 2))[0].reshape(*z.shape, 3)
    trace = gaussian_filter(trace, (1, 3, 0), mode='nearest')
    run = np.concatenate([np.zeros((1, steps)), np.cumsum(np.linalg.norm(np.diff(trace, axis=0), axis=2), 0)])
    down = np.stack([np.interp(t[:, 0] * fall[c], run[:, c], z[:, c]) for c in range(steps)], 1)
    down = np.stack(np.broadcast_arrays(down + .03 * np.sin(np.pi * np.clip(t * 5, 0, 1)), off + .045 * np.sin(np.pi * np.clip(t * 1.6, 0, 1)) * (1 - t)), 2)
    g = np.concatenate([up, down])
    m = len(g)
    forth = np.concatenate([np.zeros((5, 1)), t]) * lean * np.sign(s)
    v, n = chart.on(np.stack([once(x - forth), g[..., 0]], 2).reshape(-1, 2))
    v = gaussian_filter(v.reshape(m, steps, 3), (1, steps / 70, 0), mode='nearest').reshape(-1, 3)
    f = grid(m, steps)[:, ::-1]
    n = smoother(n, f, 6)
    n /= np.linalg.norm(n, axis=1, keepdims=True)
    w = v + n * g[..., 1].reshape(-1, 1)
    outer = f[(f >= 6 * steps).all(1)]
    if np.einsum('ij,ij->i', normals(w, outer), n).sum() < 0: f = f[:, ::-1]
    long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(np.stack([g[:, 0, 0], g[:, 0, 1]], 1), axis=0), axis=1))]
    flat = np.stack(np.broadcast_arrays(way * np.pi / 180 * chart.girth * 1.2, long[:, None]), 2).reshape(-1, 2)
    out = sheet(w, f, flat, color, thickness, texture, scale, layer=layer, ground=v, **surface)
    out.ends = {m: w.reshape(-1, steps, 3)[[6, -1], -(m > 0)] for m in (-1, 1)}                 # the inner and the outer corner on either side
    return out


def coat(edge=None, wide=.17, arms=.125, sleeve=1.97, tail=4., neck=.36, pad=.15, **more):
    """A coat or a jacket. `edge(y)`: how far its front stays open on each side, at a height above the waist; it is closed where that is below 0.
    `pad`: how much its shoulders are built up."""
    def keep(q):
        y = q.height
        front = np.where(q.front > 0, np.abs(q.px) - edge(q.py), 1) if edge else 1
        return all_of(sleeve - q.arm, neck - q.neck, np.where(q.arm > 0, 1, y + (.3 if tail else -.1)), np.where(q.leg > .25, -1, 1), front)
    ease = lambda q: np.where(q.arm > 0, arms, wide) - (wide - .09) * smooth(-.5, .0, q.neck) + pad * np.exp(-((np.abs(q.px) - 1.95) / .33) ** 2) * smooth(2.9, 3.4, q.py)
    hold = lambda q: any_of(smooth(-.25, .05, q.neck) * .8, smooth(sleeve - .1, sleeve - .04, q.arm) * .12 if sleeve > 1.5 else 0)
    return Cut(keep, ease, hold, **{'slack': .02, 'stiff': .3, 'gravity': .006, 'tail': tail, 'thickness': .07, 'iron': 6, 'seam': SEAM, **more})


def open_to(*points):
    """For `coat`: the opening's half width by height above the waist."""
    y, x = np.array(sorted(points), float).T
    return lambda h_: np.interp(h_, y, x)


def covered(points, v, worn, margin, deep=.3):
    """Which points lie under a piece, and not too `deep`, away from its edges; v: where it is, at rest or now."""
    border = np.unique(edges_of(worn.f)[1])
    near = lambda p, d: np.isfinite(cKDTree(p).query(points, distance_upper_bound=d)[0])
    return near(v, deep) & ~near(v[border], margin)


# Folds that a painter would draw, few and uneven: how strong each is on the person's left and right; on the trunk how many degrees it runs off
# straight down, to the middle; on sleeves where it begins, how much it falls on its way round, and how wide it is.
PULLED = [(24, 1., .5), (66, .5, 1.)]
ROUND = [(.42, .38, .15, .9, .6), (2.0, -.2, .13, .8, 1.1), (2.5, .3, .17, 1.1, .7)]


def folded(worn, deep, skin):
    """Lays clear folds into a piece: from the armpits over chest and back, and round the sleeves; and a seam where these begin."""
    p, out = worn.place, np.zeros(len(worn.v))
    ridge = lambda d: np.exp(-d * d) - .75 * np.exp(-(d - 1.5) ** 2)
    trunk = smooth(.08, -.1, p.sleeve)
    x, y = 1.72 - np.abs(p.px), p.py - 2.75
    r = np.hypot(x, y)
    for way, left, right in PULLED:
        a = np.radians(way)
        out += np.where(p.px > 0, left, right) * trunk * ridge((x * np.cos(a) + y * np.sin(a)) / (.07 + .05 * r)) * smooth(.05, .35, r) * smooth(1.5, .5, r) * (x * np.sin(a) - y * np.cos(a) > 0)
    for side, m in (('L', 1), ('R', -1)):
        angle, long = along_arm(worn, side)
        on = smooth(.02, .2, p.sleeve) * (p.x * m > 0) * smooth(1.6, 1.4, p.arm)
        for begin, fall, wide, *strong in ROUND: out += strong[side == 'R'] * on * ridge((long - begin - fall * np.abs(angle)) / wide) * smooth(2.1, .5, np.abs(angle))
    seam = np.exp(-(p.sleeve / .09) ** 2) * (p.arm > -.9)
    move = np.maximum(deep * (out - .35 * seam), -.025)
    v = worn.v + worn.normal * move[:, None]
    d, i = cKDTree(skin[0]).query(v, distance_upper_bound=.25)
    i = np.where(np.isfinite(d) & (np.abs(move) > .002), i, 0)                # in the crook of an arm cloth is folded back on itself: it stays off the skin
    off = ((v - skin[0][i]) * skin[1][i]).sum(1)
    worn.v = v + skin[1][i] * np.where(i > 0, np.clip(.03 - off, 0, .2), 0)[:, None]
    worn.normal = normals(worn.v, worn.f)


class Outfit:
    """What somebody puts on, one piece over the other. `meshes` is all of it."""

    def __init__(self, human):
        self.human, self.under, self.meshes, self.charts, self.worn = human, [cloth.under(human)], [], {}, []

    def wear(self, cut, seen=True):
        deep = cut.surface.pop('folds', 0)
        worn = cloth.wear(self.human, cut, self.under)
        if deep: folded(worn, deep, self.under[0])
        self.under.append(worn.surface)
        self.worn.append(worn)
        if seen: self.meshes.append(worn)
        return worn

    def on(self, worn, kind):
        """A chart of a piece."""
        key = id(worn), kind
        if key not in self.charts: self.charts[key] = Chart(worn, kind)
        return self.charts[key]

    def whole(self, worn, kind='neck'):
        """A chart that also knows what is worn under an open piece."""
        key = id(worn), kind, 'whole'
        if key not in self.charts:
            under = [w for w in self.worn[:self.worn.index(worn)] if w.place.neck.max() > .2]
            self.charts[key] = Chart(worn, kind, under[0] if under else skin_of(self))
        return self.charts[key]

    def add(self, *meshes):
        for m in meshes: self.meshes += m if isinstance(m, list) else [m]

    def done(self):
        """All meshes. Sleeves and shirts deep under other sleeves, and trousers under a coat, stay away; where something lies on cloth, it keeps some light away."""
        out = []
        for m in self.meshes:
            if isinstance(m, cloth.Worn):
                for w in [w for w in self.worn[self.worn.index(m) + 1:] if (w.panel > 1).any()]:
                    under = lambda rest, now: covered(m.rest, w.rest, w, rest) & covered(m.v, w.v, w, now)
                    hidden = under(.5, .4) & (m.place.arm > .1) | under(.8, .8) & (m.place.sleeve < -.1) | covered(m.v, w.v, w, .85, .6) & (np.abs(m.place.leg - .6) < .48)
                    keep = ~hidden[m.f].all(1)
                    if keep.all(): continue
                    m = copy.copy(m)
                    m.f, m.panel, m.trim = m.f[keep], m.panel[keep], m.trim[keep]
                out += cloth.meshes(m)
            else: out.append(m)
        feet = [m.foot for m in out if hasattr(m, 'foot') and len(m.foot)]
        if feet:
            feet = np.concatenate(feet)
            tree = cKDTree(feet)
            for m in out:
                if m.kind != paint.CLOTH or not len(m.v): continue
                d, i = tree.query(m.v, distance_upper_bound=.16)
                above = ((feet[np.minimum(i, len(feet) - 1)] - m.v) * m.normals).sum(1) > -.012      # not what lies under this cloth
                near = np.where(np.isfinite(d) & above, np.exp(-(d / .075) ** 2), 0)
                if hasattr(m, 'foot') and len(m.foot): near *= np.minimum(1, cKDTree(m.foot).query(m.v)[0] / .1) ** 2       # nor its own edge
                m.color = m.color * (1 - .5 * near[:, None])
        return out


def drawn_in(cut):
    """The same piece with something tied round its waist, as an apron."""
    ease, hold = cut.ease, cut.hold
    near = lambda q: np.exp(-(q.py / .28) ** 2) * (q.sleeve < 0)
    cut.ease, cut.hold = lambda q: ease(q) * (1 - .6 * near(q)), lambda q: any_of(hold(q), .85 * near(q))
    return cut


# ---- shirts

PIT = 3.97                  # where the pit of the neck is on charts
ROLLED = .8                 # how far down the arm short and turned-up sleeves go: not to the elbow, which would tear them when it bends


def shirt(o, color='#f1eef6', sleeve=2., open_=0., neck=.42, wide=.11, arms=.1, low=-.1, band=True, plain=False, collar_=True, points=.72,
          button='#cfc6d4', cuff=True, weave={}, until=-1.2, tied=False, **more):
    """`open_`: how far down it is unbuttoned, from the pit of the neck; `until`: how far down one sees its buttons. `plain`: only the front is
    seen, under a coat. `tied`: an apron goes over it."""
    top = PIT - open_
    edge = open_to((top - .01, -1), (top, 0), (PIT + .1, .16 + .3 * open_), (PIT + .6, .3 + .3 * open_))
    gap = lambda q: np.where(q.front > 0, np.abs(q.px) - edge(q.py), 1) if open_ else 1
    keep = lambda q: all_of(sleeve - q.arm if sleeve > 0 else -q.sleeve, neck - q.neck, np.where(q.arm > 0, 1, q.height - low), np.where(q.leg > .25, -1, 1), gap(q))
    roll = .12 if sleeve > 1.5 else .3                          # a turned end lies close, as a cuff does
    ease = lambda q: np.where(q.arm > 0, arms - (arms - .06) * smooth(sleeve - roll, sleeve - .02, q.arm), wide) - (wide - .022) * smooth(-.2, .05, q.neck)
    hold = lambda q: any_of(np.where(q.arm > 0, smooth(sleeve - roll, sleeve - .08, q.arm), smooth(.1, -.05, q.height)), smooth(-.12, .08, q.neck)) * .9
    cut = Cut(keep, ease, hold, **{'color': color, 'slack': .05, 'stiff': .05, 'thickness': .04, 'steps': 25 if plain else 60, **weave, **more})
    w = o.wear(drawn_in(cut) if tied else cut)
    F = o.on(w, 'front')
    if band:                                                    # where it is buttoned
        end = top + (.17 if open_ else -.02)
        o.add(patch(F, [(-.13, until - .3, 'c'), (.13, until - .3, 'c'), (.13, end, 'c'), (-.13, end, 'c')], lift=.03, stiff=0, color=color, **weave))
        if button: o.add(buttons(F, [(0, y) for y in np.arange(top - .25, until, -.62)], size=.055, color=button, lift=.035))
    if collar_: shirt_collar(o, w, color, open_, neck, points, weave)
    if sleeve > 1.5 and cuff and not plain:
        for s in 'LR': o.add(band_on(o, w, s, -.02, .42, lift=.035, color=color, weave=weave))
    elif 0 < sleeve <= 1.5:
        for s in 'LR': o.add(band_on(o, w, s, None, .34, lift=.05, color=color, weave=weave))
    return w


def shirt_collar(o, worn, color='#f1eef6', open_=0., neck=.42, points=.72, weave={}, lift=(.02, .065), fall=.45):
    """It comes with the shirt, unless it lies over something else as well."""
    end = 173 - 24 * open_ ** .5 if open_ else 173
    o.add(collar(worn, top=neck + .04, fall=lambda s: fall + (points - fall) * np.clip((s - .5) / .5, 0, 1) ** 1.4, part=end, color=color,
                 lean=lambda s: -.17 * s ** 3 * (1 + open_), lift=lift, chart=o.on(worn, 'neck'), thickness=.03, seam=SEAM * .7, **weave))


def band_on(o, worn, side, low, wide, weave={}, **more):
    """A cuff, a ring, the turned end of a sleeve; `low`: from the wrist up, or None for where the sleeve ends."""
    c = o.on(worn, side)
    if low is None: low = np.percentile(c.q[:, 1], .5) - .03                 # it hides the sleeve's own end
    return band(c, low, low + wide, steps=90, rows=5, stiff=2, **{**weave, **more})


def tie(o, worn, color='#4a3a66', long=3.6, wide=.3, knot=.17, weave={}, top=None, lift=.06, **more):
    F = o.on(worn, 'front')
    y = PIT + .24 if top is None else top
    blade = [(-.07, y - .2, 'c'), (.07, y - .2, 'c'), (.12, y - .9), (wide * .8, y - long + .4, 'c'), (0, y - long, 'c'), (-wide * .8, y - long + .4, 'c'),
             (-.12, y - .9)]
    o.add(patch(F, blade, lift=lift, bulge=.04, stiff=4, color=color, turned=45, **weave, **more))
    k = [(-knot, y + .02, 'c'), (0, y + .05), (knot, y + .02, 'c'), (knot * .55, y - .27, 'c'), (0, y - .3), (-knot * .55, y - .27, 'c')]
    o.add(patch(F, k, lift=lift - .01, bulge=.13, stiff=2, color=color, turned=-30, cell=.025, **weave, **more))


def bow(o, worn, color='#35304a', size=1., top=None, weave={}, chart='front', tails=0., lift=0., **more):
    """A bow tie; with tails it is a ribbon."""
    F = o.on(worn, chart)
    y = PIT + .2 if top is None else top
    p, A = frames(F, [(0, y)])
    p, A = p[0] + A[0][:, 2] * lift, A[0]
    u, v = np.meshgrid(np.linspace(0, 1, 22), np.linspace(-1, 1, 17))
    for s in (-1, 1):
        for front in (0, 1):
            high = (.09 + .17 * u ** .8 + .02 * np.sin(u * 5)) * (1 + .06 * s)
            x = s * u * .52
            fold = .03 * np.cos(v * 7 + u) * (1 - u) + .015 * np.cos(v * 3 + 1 + s)
            z = .11 + np.sqrt(np.clip(1 - v ** 4, 0, 1)) * .05 * (1.4 - u) + fold * (1 - u * .5) - .14 * u ** 2 - front * .05
            q = np.stack([x, v * high + .02 * np.sin(u * 3) * s, z], 2).reshape(-1, 3) * size
            o.add(sheet(p + q @ A.T, grid(17, 22)[:, ::s], q[:, :2], color, .03, **weave, **more))
    a, b = np.meshgrid(np.linspace(-1, 1, 13), np.linspace(-1, 1, 13))
    out = .12 + .08 * np.sqrt(np.clip(1 - .8 * a ** 2, 0, 1)) * np.sqrt(np.clip(1.02 - b ** 6, 0, 1))
    q = np.stack([a * .1, b * .13 * (1 - .15 * a * a), out], 2).reshape(-1, 3) * size
    o.add(sheet(p + q @ A.T, grid(13, 13), q[:, :2], color, .06, **weave, **more))
    if tails:
        end = [(.02, y, 'c'), (.1, y, 'c'), (.34, y - tails * .9, 'c'), (.2, y - tails, 'c'), (.1, y - tails * .9, 'c')]
        for pts in (mirrored(end), end): o.add(patch(F, pts, lift=.07, stiff=3, color=color, **weave, **more))


# ---- over it

# How far a lapel's tip lies from the outer corner of the collar's end: to the side, and up.
LAPELS = dict(notched=(.12, -.3), peaked=(.34, -.1), wide=(.42, -.16))


def lapel(kind, width, b, end, sewn):
    """The outline of a front that is folded back, from where it is buttoned, `b`, up to the collar. `width(y)`: how far the coat is open;
    `sewn`: the inner and the outer corner of the collar's end."""
    if kind == 'shawl':
        steep, m = min(1, max(.3, (3.1 - b) / 1.8)), (b + 3.4) / 2
        top = [(width(b) + .45, b + steep * .9), (1.15, 2.6), (1.1, 3.3), (.95, 3.9, 'c'), (.6, 4.0)]
    else:
        (ax, ay), (cx, cy) = sewn
        x, y = min(cx + LAPELS[kind][0], 1.42), cy + LAPELS[kind][1]                   # its tip, not in the armhole
        nx, ny, m = (ax + cx) / 2, (ay + cy) / 2, (b + ay) / 2                         # where the notch ends
        top = [(width(b) * .4 + x * .62, b + (y - b) * .42), (x, y, 'c'), (nx, ny - .03, 'c'), (nx, ny + .08, 'c'), (ax + .1, ay, 'c')]
    return [(*end, 'c'), *top, (width(m) - .02, m), (width(b + .3) - .02, b + .3)]


def turned_back(o, worn, kind, width, b, ends, fall, part=147, **look):
    """Both lapels, and the collar that they are sewn to. `ends`: where they begin below, by side; `fall`: how long the collar is, if there is one."""
    sewn = {m: np.array([(m * .6, 3.95), (m * 1., 3.6)]) for m in (-1, 1)}
    if fall:
        k = collar(worn, top=.36, fall=lambda s: fall + .16 * s ** 4, part=part, lean=lambda s: -.22 * s ** 2, lift=(.05, .15), roll=.3, chart=o.whole(worn), seam=SEAM, **look)
        o.add(k)
        sewn = {m: o.whole(worn, 'front').places(k.ends[m]) for m in sewn}
    for m, high in ((-1, .06), (1, .08)):
        points, neck = lapel(kind, width, b, ends[m], sewn[m] * (m, 1)), sewn[m][0, 1]
        lift = lambda q: high - .07 * smooth(neck - .22, neck, q[:, 1]) * (kind != 'shawl')       # they go on under the collar
        o.add(patch(o.on(worn, 'front'), points if m > 0 else mirrored(points), lift=lift, bulge=.03, turned=12 * m, seam=SEAM, **look))


def jacket(o, color='#3c3b50', revers='notched', facing=None, closes=.6, overlap=.3, rows=((0, .4), (0, -.25)), button='#2e2420', size=.1, holes=4, kind=paint.CLOTH,
           pockets=(), breast=False,
           weave={}, face={}, open_=None, collar_=.46, tail=0., wide=.15, arms=.11, sleeve=1.93, part=147, folds=.085, tied=False, **more):
    """A jacket or coat with lapels. `closes`: how high above the waist it is buttoned; `overlap`: how far its front goes over to the other
    side; `open_`: or how far apart it hangs. `rows`: places of buttons; `pockets`: places of flaps; `tied`: it has a belt."""
    b = closes
    if open_ is not None: edge = open_to((-9, open_ + .05), (0, open_), (b, open_), (3.4, .6), (4., .75), (4.5, 1.1))
    else: edge = open_to((-9, -1), (b - .02, -1), (b, .0), (b + .8, .2), (3.4, .5), (4., .72), (4.5, 1.1))
    cut = coat(edge, wide, arms, sleeve, tail, color=color, folds=folds, **weave, **more)
    if tied:                                                    # a belt would draw its fronts apart
        hold = drawn_in(cut).hold
        cut.hold = lambda q: any_of(hold(q), .6 * smooth(.5, .1, np.abs(q.px) - edge(q.py)) * smooth(.2, .7, q.py) * (q.front > 0))
    w = o.wear(cut)
    F = o.on(w, 'front')
    facing, face = facing or color, face or weave
    end = -.8 - tail if tail else -1.2
    width = lambda y: max(float(edge(y)), 0.)
    if open_ is None:                                          # the upper one of the two fronts
        front = [(-overlap, end, 'c'), (.9, end, 'c'), (1., b + .75, 'c'), (width(b + .75), b + .75, 'c'), (width(b + .4), b + .4), (0, b), (-overlap * .5, b - .28),
                 (-overlap, b - .75)]
        o.add(patch(F, front, lift=lambda q: .11 * smooth(.6, .25, q[:, 0] - np.maximum(edge(q[:, 1]), 0)) - .03, stiff=0, color=color, seam=SEAM, **weave))
    upper = (width(b) - .02, b) if open_ is not None else (-overlap * .5, b - .28)
    turned_back(o, w, revers, width, b, {-1: (width(b) - .02, b), 1: upper}, collar_, part, color=facing, **face)
    if rows: o.add(buttons(F, list(rows), size=size, color=button, lift=.1, holes=holes, kind=kind))
    for x, y, wd in pockets:
        o.add(patch(F, [(x - wd, y, 'c'), (x + wd, y, 'c'), (x + wd, y - .3, 'c'), (x - wd, y - .3, 'c')], lift=.05, stiff=2, color=color, seam=SEAM * .6, **weave))
    if breast: o.add(patch(F, [(.72, 2.12, 'c'), (1.3, 2.22, 'c'), (1.3, 2.36, 'c'), (.72, 2.26, 'c')], lift=.045, stiff=2, color=color, **weave))
    return w


def handkerchief(o, worn, color='#f3e7f0', **more):
    F = o.on(worn, 'front')
    o.add(patch(F, [(.8, 2.3, 'c'), (.82, 2.55, 'c'), (.95, 2.42, 'c'), (1.03, 2.62, 'c'), (1.13, 2.44, 'c'), (1.22, 2.58, 'c'), (1.22, 2.36, 'c')],
                lift=.045, bulge=.03, stiff=2, cell=.025, color=color, **more))


def waistcoat(o, color='#c98f3a', closes=2.3, weave={}, button='#ffe9b8', wide=.16, low=-.1, size=.06, **more):
    edge = open_to((-9, -1), (closes - .02, -1), (closes, 0), (closes + .7, .3), (3.7, .62), (4.6, .8))
    def keep(q):
        front = np.where(q.front > 0, np.abs(q.px) - edge(q.py), 1)
        return all_of(-q.sleeve - .1, -.1 - q.neck, q.height - low, np.where(q.leg > .25, -1, 1), front)
    hold = lambda q: smooth(-.45, -.2, q.neck) * .7 + .4 * smooth(-.25, -.1, q.sleeve)
    w = o.wear(Cut(keep, lambda q: wide - .05 * smooth(-.8, -.2, q.neck), hold, color=color, slack=.015, stiff=.3, thickness=.05, **weave, **more))
    F = o.on(w, 'front')
    front = [(-.1, -1.3, 'c'), (.5, -1.3, 'c'), (.5, closes - .3), (.56, closes + .6, 'c'), (float(edge(closes + .6)) - .02, closes + .6, 'c'), (.0, closes + .02),
             (-.1, closes - .22)]
    lift = lambda q: .05 * smooth(.24, .1, q[:, 0] - np.maximum(0, q[:, 1] - closes) * .43) * smooth(closes + .6, closes + .4, q[:, 1]) - .03
    o.add(patch(F, front, lift=lift, stiff=0, color=color, **weave))
    o.add(buttons(F, [(.04, y) for y in np.arange(closes - .2, -1.2, -.48)], size=size, color=button, lift=.07))
    return w


def between_thighs(worn, wide=.95):
    """Lays cloth flat in front, from the waist down to where the legs part: it hangs from one thigh to the other."""
    p, human = worn.place, worn.human
    q = (worn.v - human.at['root']) @ human.R['root']
    aside, heights, level = np.clip(p.x / wide, -1, 1), np.linspace(-.6, 1, 33), []
    for m in (-1, 1):
        thigh = (p.front > .3) & (np.abs(p.x * m - wide) < .14)
        near = np.exp(-((heights[:, None] - p.height[thigh]) / .05) ** 2) + 1e-9
        level.append(np.interp(p.height, heights, (near * q[thigh, 2]).sum(1) / near.sum(1)))
    flat = (level[0] * (1 - aside) + level[1] * (1 + aside)) / 2 + .05 * (1 - aside ** 2)
    part = smooth(wide, wide * .4, np.abs(p.x)) * smooth(-.3, .08, p.height) * smooth(.98, .6, p.height) * smooth(0, .4, p.front)
    q[:, 2] += np.maximum(flat - q[:, 2], (flat - q[:, 2]) * smooth(.5, .25, p.height)) * part          # not into a belly that is further out
    worn.v = q @ human.R['root'].T + human.at['root']
    worn.normal = normals(worn.v, worn.f)
    return worn


def trousers(o, color='#2f2b45', high=.98, weave={}, wide=.2, **more):
    keep = lambda q: all_of(high - q.height, 1.97 - q.leg, np.where(q.arm > -.5, -1, 1))
    ease, hold = lambda q: np.where(q.leg > 0, wide, .07), lambda q: smooth(high - .25, high - .1, q.height) * .9
    return between_thighs(o.wear(Cut(keep, ease, hold, color=color, slack=.04, stiff=.15, steps=25, **weave, **more)))


def belt(o, worn, y=0., wide=.3, color='#8a5531', buckle='#e0b45c', lift=.06, weave={}, at=0., **more):
    W = o.on(worn, 'waist')
    o.add(band(W, y - wide / 2, y + wide / 2, lift=lift, color=color, shine=.15, gloss=20, **weave, **more))
    if buckle:
        p, A = frames(W, [(at, y)])
        ring = line([(-1, -1, 'c'), (1, -1, 'c'), (1, 1, 'c'), (-1, 1, 'c')], .3, True) * [wide * .55, wide * .68]
        o.add(tube(np.c_[ring, np.full(len(ring), lift + .05)] @ A[0].T + p[0], .035, closed=True, color=buckle, kind=paint.METAL))
        o.add(tube(np.array([[-wide * .55, 0, lift + .07], [wide * .5, 0, lift + .08]]) @ A[0].T + p[0], .025, color=buckle, kind=paint.METAL))


def tube(path, radius, closed=False, color='#e0b45c', around=10, layer='clothes', flat=1., **surface):
    """A wire, a cord, a chain's thread. `radius` may change on the way."""
    p = np.asarray(path, float)
    n = len(p)
    d = norm(np.roll(p, -1, 0) - np.roll(p, 1, 0) if closed else np.gradient(p, axis=0))
    a = np.zeros_like(p)
    a[0] = np.cross(d[0], (0, 0, 1) if abs(d[0][2]) < .9 else (0, 1, 0))
    for i in range(1, n): a[i] = a[i - 1] - np.dot(a[i - 1], d[i]) * d[i]
    a = norm(a)
    b = np.cross(d, a)
    t = np.arange(around) * 2 * np.pi / around
    r = np.broadcast_to(radius, n)[:, None, None]
    v = p[:, None] + r * (np.cos(t)[None, :, None] * a[:, None] + flat * np.sin(t)[None, :, None] * b[:, None])
    i, j = np.arange(n if closed else n - 1)[:, None] * around, np.arange(around)[None]
    k, up = (j + 1) % around, (i + around) % (n * around)
    f = np.stack([i + j, i + k, up + k, up + j], 2).reshape(-1, 4)
    v = v.reshape(-1, 3)
    if not closed:
        v = np.concatenate([v, p[:1], p[-1:]])
        m = n * around
        j = np.arange(around)
        f = np.concatenate([f, np.stack([(j + 1) % around, j, j * 0 + m, j * 0 + m], 1),
                            np.stack([m - around + j, m - around + (j + 1) % around, j * 0 + m + 1, j * 0 + m + 1], 1)])
    return Mesh(v, f, color, surface.pop('kind', paint.CLOTH), layer, **surface)


# ---- what else there is

def rest_at(worn, x, y=None, back=False):
    """A place of the resting body: at x and y of a chart, or on top of the shoulder where y is missing."""
    p, n = worn.place, normals(worn.rest, worn.f)
    ok = p.sleeve < .15
    if y is None:
        near = ok & (np.abs(p.px - x) < .12)
        return worn.rest[near][np.argmax(worn.rest[near][:, 1])]
    ok &= n[:, 2] < -.1 if back else n[:, 2] > .1
    i = np.flatnonzero(ok)
    return worn.rest[i[np.argmin((p.px[i] - x) ** 2 + (p.py[i] - y) ** 2)]]


def over(worn, x, low, to=None, end=0., width=.2, up=None, **more):
    """A strap that goes from the front over a shoulder and down the back, where it may lean to another x."""
    to, up = x if to is None else to, x if up is None else up
    front = [(x + (up - x) * k, low + (3.3 - low) * k) for k in (0, .35, .7, 1)]
    path = [rest_at(worn, *q) for q in front] + [rest_at(worn, up)]
    if end is not None: path += [rest_at(worn, up + (to - up) * k, 3.3 + (end - 3.3) * k, True) for k in (0, .4, .8, 1)]
    return strap(worn, path, width, **more)


def hanging(o, chart, half, top, low, lift=.07, **surface):
    """Cloth that hangs down in front from a line on a chart, over hips and thighs, and straight down between them."""
    x, y = np.linspace(-half, half, 64), np.linspace(top, low, 72)
    p, n = np.concatenate([w.v for w in o.worn]), np.concatenate([w.normal for w in o.worn])
    tree, R = cKDTree(p), o.human.R['root']
    def clear(v):
        d, i = tree.query(v)
        off = ((v - p[i]) * n[i]).sum(-1)
        return v + n[i] * (np.clip(lift - off, 0, .5) * (d < .8))[..., None]
    start, out = chart.on(np.stack([x, np.full(64, top)], 1))
    rows = [start + out * lift]
    for a, b in zip(y, y[1:]): rows.append(clear(rows[-1] + R @ np.array([0, b - a, 0]) + R[:, 0] * x[:, None] * .0012))
    v = np.array(rows)
    free = np.clip((top - y[:, None]) / 1.6, 0, 1)
    for _ in range(3):
        even = gaussian_filter(v, (2.5, 2.5, 0), mode='nearest')
        v[1:] = clear(even)[1:]
    v = (v + R[:, 2] * (free * (.06 + .04 * np.sin(x * 5.2 + .8 * np.sin(x * 2.3))))[..., None]).reshape(-1, 3)                 # its folds
    q, f = np.stack(np.meshgrid(x, y), -1).reshape(-1, 2), grid(72, 64)
    if (normals(v, f) @ R[:, 2]).mean() < 0: f = f[:, ::-1]
    return sheet(v, f, q, **surface)


def apron(o, worn, color='#c8525f', weave={}, bib=(.95, 2.5), strap_=.17, pocket=None, dark=None, low=-3.2, waist=0., **more):
    """An apron with a bib, straps over the shoulders and a band round the waist."""
    F, W = o.on(worn, 'front'), o.on(worn, 'waist')
    bx, by = bib
    for s in (-1, 1): o.add(over(worn, s * (bx - .12), by - .12, to=s * -.4, end=.3, up=s * .95, width=strap_, color=color, lift=.04, **weave))
    o.add(patch(F, [(-bx, by, 'c'), (bx, by, 'c'), (bx + .12, by - .9), (1.38, .5), (1.5, waist, 'c'), (-1.5, waist, 'c'), (-1.38, .5), (-bx - .12, by - .9)],
                lift=.06, stiff=0, color=color, cell=.06, **weave))
    o.add(patch(F, [(-bx + .01, by - .02, 'c'), (bx - .01, by - .02, 'c'), (bx + .01, by - .2, 'c'), (-bx - .01, by - .2, 'c')],
                lift=.085, stiff=0, color=dark or color, **weave))
    o.add(hanging(o, F, 1.52, waist, low, color=color, **weave))
    o.add(band(W, waist - .1, waist + .1, lift=.085, color=dark or color, **weave))
    if pocket:
        x, y, w2, h2 = pocket
        o.add(patch(F, [(x - w2, y, 'c'), (x + w2, y, 'c'), (x + w2 * .95, y - h2, 'c'), (x, y - h2 * 1.06), (x - w2 * .95, y - h2, 'c')],
                    lift=.1, stiff=2, color=dark or color, **weave))


def wrap(o, worn, color='#d9903c', thick=.2, loops=2, layer='clothes', weave={}, low=.02, seed=1, spread=.17, **more):
    """A scarf round the neck."""
    c = o.on(worn, 'neck')
    n, m = 240, 36
    a, t = np.linspace(-np.pi, np.pi, n, endpoint=False), np.arange(m) * 2 * np.pi / m
    for k in range(loops):
        tilt = (.09, -.11, .05)[k % 3]
        z = low + k * spread + tilt * np.cos(a + k * 2 + seed) - .06 * np.cos(a)
        p, nn = c.on(np.stack([a * c.girth, z], 1))
        p, nn = g1(p, 6, axis=0, mode='wrap'), g1(nn, 14, axis=0, mode='wrap')
        nn /= np.linalg.norm(nn, axis=1, keepdims=True)
        d = np.roll(p, -1, 0) - np.roll(p, 1, 0)
        d /= np.linalg.norm(d, axis=1, keepdims=True)
        up = np.cross(nn, d)
        up *= np.sign(up[:, 1].mean())
        A, T = a[:, None], t[None]
        r = 1 + .09 * np.sin(5 * T + 2 * A + seed) + .07 * np.sin(9 * T - 3 * A + k) + .06 * np.sin(3 * A + 2 * T + k * 2)
        r *= 1 + .12 * np.sin(2 * A + k * 1.7 + seed)
        x, y = np.cos(T) * thick * .62 * r, np.sin(T) * thick * 1.05 * r
        off = thick * (.5 + .22 * (loops - 1 - k))
        v = p[:, None] + (off + x)[..., None] * nn[:, None] + y[..., None] * up[:, None]
        again = lambda a: np.pad(a, ((0, 1), (0, 1), (0, 0)), 'wrap').reshape(-1, 3)      # the first row and column once more, where patterns begin anew
        f = grid(n + 1, m + 1)
        N = normals(again(v), f).reshape(n + 1, m + 1, 3)
        N[0], N[:, 0] = N[0] + N[-1], N[:, 0] + N[:, -1]
        N = N[:-1, :-1]
        if (N * (x[..., None] * nn[:, None] + y[..., None] * up[:, None])).sum() < 0: N, f = -N, f[:, ::-1]
        w = dict(weave)
        scale, tex = w.pop('scale', 1.), w.pop('texture', None)
        uv = np.stack(np.broadcast_arrays(np.arange(n + 1)[:, None] / n * max(1, round(5.2 / scale)), np.arange(m + 1) / m * max(1, round(6.5 * thick / scale))), 2)
        o.add(Mesh(again(v), f, color, paint.CLOTH, layer, uv=uv.reshape(-1, 2), texture=tex, normals=again(N), **w, **more))


def end_of_scarf(o, worn, color, x=.1, top=3.7, long=2.4, wide=.3, fringe=.22, layer='clothes', weave={}, lift=.12, **more):
    """What hangs down in front."""
    F = o.whole(worn, 'front')
    y, half = top - long, top - long * .5
    o.add(patch(F, [(x - wide * .7, top, 'c'), (x + wide * .7, top, 'c'), (x + wide * .95, half), (x + wide, y, 'c'), (x - wide, y, 'c'), (x - wide * .9, half)],
                lift=lambda q: lift + .035 * np.sin((q[:, 0] - x) * 16 + q[:, 1]), stiff=3, bulge=.03, color=color, layer=layer, **weave, **more))
    if fringe:
        for u in np.linspace(-wide * .96, wide * .96, 15):
            q = np.array([[x + u, y + .03], [x + u * 1.02 + .01 * np.sin(u * 60), y - fringe * .5], [x + u * 1.05 + .03 * np.sin(u * 40), y - fringe]])
            p, n = F.on(q)
            o.add(tube(p + n * lift, [.02, .02, .014], color=color, around=6, layer=layer))


def beads(chart, q, size=.05, color='#fbf4ee', lift=.0, every=None, kind=paint.CLOTH, layer='clothes', **surface):
    """A string of beads along places of a chart; sizes may differ."""
    p, n = chart.on(q)
    long = np.r_[0, np.cumsum(np.linalg.norm(np.diff(p, axis=0), axis=1))]
    k = int(long[-1] / (every or 2 * np.mean(size)))
    s = np.linspace(0, long[-1], k)
    at = np.stack([np.interp(s, long, p[:, i]) for i in range(3)], 1)
    nn = np.stack([np.interp(s, long, n[:, i]) for i in range(3)], 1)
    r = np.interp(s, long, size) if np.ndim(size) else np.full(k, size)
    v, f = ball()
    V = np.concatenate([a + m * (c + lift) + v * c for a, m, c in zip(at, nn, r)])
    return Mesh(V, np.concatenate([f + i * len(v) for i in range(k)]), color, kind, layer, **{'shine': .7, 'gloss': 50, **surface})


def ball(around=12):
    t = np.linspace(0, np.pi, around // 2 + 3)
    return turned(np.stack([np.sin(t) + 1e-4, -np.cos(t)], 1), around)


def gem(o, chart, q, size=.16, color='#4a7fb0', rim='#f0c25c', lift=.05, tall=1.25, **more):
    """A stone in its setting."""
    p, A = frames(chart, [q])
    p = p + A[:, :, 2] * lift
    s = np.array([1, tall, 1]) * size
    v, f = turned([(.95, 0), (1.12, .1), (1.12, .3), (.94, .36), (.9, .25)], 28)
    o.add(many(v * s, f, p, A, color=rim, kind=paint.METAL))
    t = np.linspace(0, np.pi / 2, 7)
    v, f = turned(np.stack([.92 * np.cos(t) + 1e-4, .22 + .38 * np.sin(t)], 1), 28)
    o.add(many(v * s, f, p, A, color=color, kind=paint.WET, shine=1.2, gloss=60))


def wing(o, worn, height=.9, flare=.5, part=140, low=-.1, color='#a32b43', edge=None, weave={}, thickness=.04, **more):
    """A collar that stands and leans outwards. `height` and `flare` may be functions of the way from the nape (0) to the ends (1)."""
    c = o.whole(worn)
    n, m = 120, 14
    s = np.linspace(-1, 1, n)
    of = lambda g: np.broadcast_to(g(np.abs(s)) if callable(g) else g, s.shape).astype(float)
    a = (180 + s * part + 180) % 360 - 180
    p, nn = c.on(np.stack([np.radians(a) * c.girth, of(low)], 1))
    q, _ = c.on(np.stack([np.radians(a) * c.girth, of(low) + .25], 1))
    up = g1(h.unit(o.human.R['neck01'][:, 1])[None] * .8 + (q - p) * .8, 5, axis=0, mode='nearest')
    up /= np.linalg.norm(up, axis=1, keepdims=True)
    out = g1(nn, 6, axis=0, mode='nearest')
    out -= (out * up).sum(1, keepdims=True) * up
    out /= np.linalg.norm(out, axis=1, keepdims=True)
    t = np.linspace(0, 1, m)[:, None, None]
    H, F = of(height)[None, :, None], of(flare)[None, :, None]
    v = p[None] + out * .05 + up[None] * H * t + out[None] * F * t ** 1.8
    flat = np.stack(np.broadcast_arrays(s * part * np.pi / 180 * c.girth * 1.3, t[:, :, 0]), 2).reshape(-1, 2)
    o.add(sheet(v.reshape(-1, 3), grid(m, n), flat, color, thickness, **weave, **more))
    if edge: o.add(tube(np.concatenate([v[:-1, 0], v[-1], v[-2::-1, -1]]), .022, color=edge, kind=paint.METAL))


def fur(base, color='#5a3d2c', tip='#c9a06a', long=.3, count=16000, lay=.55, down=(0, -1, 0), seed=2, layer='clothes', width=.012, clumps=.5):
    """Hair all over a mesh, lying down a little."""
    r = np.random.default_rng(seed)
    v, f, n = base.v, base.f, base.normals
    a = np.linalg.norm(np.cross(v[f[:, 1]] - v[f[:, 0]], v[f[:, 2]] - v[f[:, 0]]), axis=1)
    k = r.choice(len(f), count, p=a / a.sum())
    b = r.dirichlet((1, 1, 1), count)
    at = lambda x: (x[f[k]] * b[..., None]).sum(1)
    p, m = at(v), at(n)
    lock = np.sin(p @ [13., 7, 5] + 2 * np.sin(p @ [5., 11, 9])) [:, None]
    side = np.cross(m, down)
    d = m * (1 - lay) + (np.array(down) - m * (m @ np.array(down))[:, None]) * lay + r.normal(size=(count, 3)) * .13 + side * lock * .35 * clumps
    d /= np.linalg.norm(d, axis=1, keepdims=True)
    L = (long * r.uniform(.6, 1.15, count) * (1 + .2 * lock[:, 0]))[:, None]
    across = np.cross(d, m + .01)
    across /= np.linalg.norm(across, axis=1, keepdims=True)
    rows = [(0, 1.), (.4, .9), (.75, .55), (1., .05)]
    V = []
    for t, wd in rows:
        q = p + d * L * t + np.array(down) * L * .25 * t * t
        V += [q - across * width * wd, q + across * width * wd]
    V = np.stack(V, 1)
    i = np.arange(count)[:, None, None] * 8 + np.array([[0, 1, 3, 2], [2, 3, 5, 4], [4, 5, 7, 6]])
    c = paint.linear(color) + (paint.linear(tip) - paint.linear(color)) * np.repeat(np.array([x for x, _ in rows]), 2)[None, :, None] ** 1.3
    c = c * r.uniform(.7, 1.25, (count, 1, 1)) * (1 + .2 * lock[:, :, None])
    u = np.stack([np.broadcast_to(r.uniform(0, 50, (count, 1)), (count, 8)), np.broadcast_to(np.repeat([x for x, _ in rows], 2), (count, 8))], 2)
    return Mesh(V.reshape(-1, 3), i.reshape(-1, 4), c.reshape(-1, 3), paint.HAIR, layer, uv=u.reshape(-1, 2), tangent=np.repeat(d, 8, 0),
                normals=np.repeat(m * .8 + d * .3, 8, 0), shine=.12)


def skin_of(o):
    """The bare body as a piece that others can lie on; it isn't seen."""
    return cloth.wear(o.human, Cut(lambda q: all_of(1.2 - q.neck, q.height), 0, steps=0, iron=0), o.under[:1])


def gown(o, color, weave={}, top=None, back=None, sleeve=0., neck=-.25, wide=.09, arms=.1, puff=0., tail=4., flare=.3, waist=True, hold=None, bare=0., **more):
    """A dress. `top(x)`: how high it goes in front, on the chart, and `back` behind; `neck`: how near to the neck otherwise. `puff`: how wide its sleeves' heads are; `bare`: how far from the arms it ends without them."""
    def keep(q):
        t_ = np.where(q.front > 0, top(np.abs(q.px)) - q.py, 1 if back is None else back - q.py) if top else 1
        return all_of(sleeve - q.arm if sleeve > 0 else -bare - q.sleeve, neck - q.neck, t_, np.where(q.arm > 0, 1, q.height + .3), np.where(q.leg > .25, -1, 1))
    def ease(q):
        body = wide - (wide - .05) * smooth(1.5, 1.1, np.abs(q.height - 1) + 1) * waist
        return np.where(q.arm > 0, arms + puff * np.exp(-((q.arm - .22) / .2) ** 2), body)
    held = hold or (lambda q: any_of(smooth(neck - .3, neck - .05, q.neck) * .9, smooth(.25, .0, np.abs(q.height - 1)) * .7 * (q.arm < 0) * waist))
    return o.wear(Cut(keep, ease, held, **{'color': color, 'slack': .02, 'stiff': .12, 'tail': tail, 'flare': flare, 'thickness': .04, **weave, **more}))
