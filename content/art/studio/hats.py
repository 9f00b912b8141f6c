"""What people wear on their heads. Places are those of the base mesh's head, see hair.py; everything lies in the layer 'hat'."""
import numpy as np
from scipy.spatial import cKDTree
from hair import MIDDLE, EARS, PLACES, USED, along, norm, smooth
from human import turn
from paint import CLOTH, METAL, PLAIN, WET, Mesh, linear

HATS = {}


def wears(*ids):
    def keep(f):
        for i in ids: HATS[i] = f
        return f
    return keep


def hat(head, id, hair):
    """What somebody wears; hats press the hair that they sit on."""
    f = HATS.get(id) or HATS.get(id.split('_')[0])
    return f(head, hair) if f else []


class Fit:
    """Where a hat sits: about the head above brows and ears. Heights are counted from the forehead's middle, `up` lifts it, `room`
    is for the hair under it, which comes out as wide as `spread` says; it may lean to the forehead and to the viewer's right."""

    def __init__(self, head, hair=(), up=0., room=.1, lean=0., aside=0., scale=1., height=.5, spread=2.):
        brow, nape, side = head.on((0, 7.86, 1.47)), head.on((0, 7.75, -.36)), head.on((.7, 7.8, .5))
        self.at = (brow + nape) / 2 + [0, up, 0]
        self.half = np.array([side[0] + room, np.linalg.norm(brow - nape) / 2 + room]) * scale
        self.m = turn((1, 0, 0), lean + np.degrees(np.arctan2(nape[1] - brow[1], brow[2] - nape[2]))) @ turn((0, 0, 1), -aside)
        for x in hair:
            if x.layer == 'beard': continue
            q = (head.inside(x.v) - self.at) @ self.m
            r = np.hypot(q[:, 0] / self.half[0], q[:, 2] / self.half[1])
            k = np.minimum(1, (.94 + np.maximum(0, -q[:, 1]) * spread) / np.maximum(r, 1e-3))
            q[:, 0] *= k; q[:, 2] *= k
            q[:, 1] = np.minimum(q[:, 1], height)
            x.v = head.outside(q @ self.m.T + self.at)

    def out(self, p): return p @ self.m.T + self.at


# ---- shapes

def sheet(head, p, color, kind=CLOTH, wrap=True, out=None, **k):
    """A grid of places (rows, columns) as a surface; its outside looks away from `out`, or from its own middle."""
    a, b = p.shape[:2]
    i = np.arange(a * b).reshape(a, b)
    j = np.concatenate([i, i[:, :1]], 1) if wrap else i
    f = np.stack([j[:-1, :-1], j[:-1, 1:], j[1:, 1:], j[1:, :-1]], -1).reshape(-1, 4)
    v = p.reshape(-1, 3)
    n = np.cross(v[f[:, 2]] - v[f[:, 0]], v[f[:, 3]] - v[f[:, 1]])
    if (n * (v[f].mean(1) - (v.mean(0) if out is None else out))).sum() < 0: f = f[:, ::-1]
    uv = np.stack(np.meshgrid(np.linspace(0, 1, b), np.linspace(0, 1, a)), -1).reshape(-1, 2)
    if not isinstance(color, str) and np.ndim(color) > 1: color = np.broadcast_to(np.asarray(color), (a, b, 3)).reshape(-1, 3)
    return Mesh(head.outside(v), f, color, kind, 'hat', uv=uv, **k)


def lathe(head, fit, profile, bend=lambda a, r: 0, squeeze=lambda a, y: 1, **k):
    """A hat turned on a lathe. profile: (radius, height, colour) from the inside over the brim to the top; a repeated place makes an
    edge; radius 1 fits the head. `bend(angle, radius)` lifts a brim, `squeeze(angle, height)` dents a crown."""
    q, c = [], []
    for (r0, y0, c0), (r1, y1, _) in zip(profile[:-1], profile[1:]):
        n = max(2, int(np.hypot(r1 - r0, y1 - y0) / .03))
        t = np.arange(n) / n
        q.append(np.c_[r0 + (r1 - r0) * t, y0 + (y1 - y0) * t]); c += [linear(c0)] * n
    q = np.concatenate(q + [[profile[-1][:2]]]); c = np.array(c + [c[-1]])
    for _ in range(6): q[1:-1] = q[1:-1] / 2 + (q[:-2] + q[2:]) / 4
    a = np.linspace(-np.pi, np.pi, 96, endpoint=False)[None]
    r, y = q[:, :1], q[:, 1:]
    s = r * squeeze(a, y)
    p = fit.out(np.stack([np.sin(a) * s * fit.half[0], y + bend(a, r) + 0 * a, np.cos(a) * s * fit.half[1]], -1))
    return sheet(head, p, c[:, None], out=fit.at - [0, .1, 0], **k)


def ball(head, at, size, color, kind=WET, **k):
    a, b = np.meshgrid(np.linspace(0, 2 * np.pi, 16, endpoint=False), np.linspace(0, np.pi, 10))
    p = np.stack([np.sin(b) * np.cos(a), np.cos(b), np.sin(b) * np.sin(a)], -1) * size + at
    return sheet(head, p, color, kind, **k)


def tube(head, path, radius, color, kind=CLOTH, flat=1., sides=12, **k):
    path = np.asarray(path, float)
    t = norm(np.gradient(path, axis=0))
    u = norm(np.cross(t, np.where(np.abs(t[:, 2:]) > .9, [[0, 1., 0]], [[0, 0, 1.]])))
    w = np.cross(t, u)
    a = np.linspace(0, 2 * np.pi, sides, endpoint=False)
    r = np.broadcast_to(radius, len(path))[:, None, None]
    p = path[:, None] + r * (np.cos(a)[None, :, None] * u[:, None] + np.sin(a)[None, :, None] * w[:, None] * flat)
    m = sheet(head, p, color, kind, **k)
    n = m.normals
    if (n * (m.v - np.repeat(head.outside(path), sides, 0))).sum() < 0: m.f = m.f[:, ::-1]
    return m


class Shell:
    """How far the head reaches, seen from its middle; what lies close to it is made with this."""

    def __init__(self, head, hair=()):
        keep = USED & ~EARS & (PLACES[:, 1] > 6.1) & (PLACES[:, 2] < 1.56)
        d = head.v[keep] - MIDDLE
        self.r, self.tree = np.linalg.norm(d, axis=1), cKDTree(norm(d))
        h = [head.inside(m.v[::5]) - MIDDLE for m in hair if m.layer != 'beard']
        self.hair = (np.linalg.norm(np.concatenate(h), axis=1), cKDTree(norm(np.concatenate(h)))) if h else None

    def at(self, d, off=0.):
        """Places in directions, that far from the skin, and outside of the hair if there is some."""
        d = norm(d)
        flat = d.reshape(-1, 3)
        r = self.r[self.tree.query(flat, 24)[1]].mean(1) + np.broadcast_to(off, d.shape[:-1]).ravel()
        if self.hair:
            far, i = self.hair[1].query(flat, 60)
            r = np.maximum(r, np.where(far[:, 20] < .08, np.percentile(self.hair[0][i], 97, axis=1) + .015, 0))
        return MIDDLE + d * r.reshape(*d.shape[:-1], 1)


    def press(self, head, hair, off):
        """Lays hair flat under what is worn over it."""
        for m in hair:
            if m.layer == 'beard': continue
            d = head.inside(m.v) - MIDDLE
            r = np.linalg.norm(d, axis=1)
            top = self.r[self.tree.query(d / r[:, None], 8)[1]].mean(1) + off
            m.v = head.outside(MIDDLE + d * np.minimum(1, top / r)[:, None])


def ring(n=96): return np.linspace(0, 2 * np.pi, n, endpoint=False)


def hanging(head, side, drop, size, color, kind=WET, hook='#d9a441'):
    """An earring."""
    i = np.argmin(((PLACES - [side * .80, 6.86, .52]) ** 2).sum(1) + 9 * ~USED)
    p = head.v[i] + [side * .02, -.02, .03]
    return [tube(head, np.linspace(p, p - [0, drop, 0], 4), .009, hook, METAL, sides=6), ball(head, p - [0, drop + size, 0],
                            np.array([size, size * 1.25, size]), color, kind)]


def both(f): return f(-1) + f(1)


# ---- hats

def felt(head, fit, color, band, brim=1.5, high=.72, wave=.09, dent=.13):
    dents = lambda a, y: 1 - dent * np.exp(-(a / .6) ** 2) * smooth(.35, .7, y)
    profile = [(.97, .2, color), (.98, -.01, color), (1.25, -.03, color), (brim, .0, color), (brim, .0, color), (brim + .015, .02, color),
               (brim, .04, color), (brim, .04, color), (1.25, .02, color),
               (1.03, .03, color), (1.03, .03, band), (1.025, .05, band), (1.01, .2, band), (1.01, .2, color), (.99, .22, color),
               (.96, high * .7, color), (.86, high, color), (.6, high * 1.04, color), (.25, high * .96, color), (.002, high * .94, color)]
    return lathe(head, fit, profile, bend=lambda a, r: -wave * np.cos(2 * a) * smooth(1.05, brim, r), squeeze=dents, sheen=.22)


@wears('ansel_oilskin')
def office_hat(head, hair): return [felt(head, Fit(head, hair, up=-.09, lean=4, aside=-5, scale=1.03, spread=3, height=.36), '#5b4a48', '#382c2f')]


@wears('lisle')
def plum(head, hair):
    fit = Fit(head, hair, up=0, aside=6, spread=3)
    quill = fit.out(along([(.72, .1, .85), (1.05, .5, .8), (1.35, 1.1, .6)], 30))
    t = np.linspace(0, 1, 30)[:, None]
    w = np.sin(np.pi * np.minimum(1, t * .96 + .03)) ** .6 * .13
    u = np.linspace(-1, 1, 9)[None]
    side = norm(np.cross(np.gradient(quill, axis=0), [0, 0, 1.]))
    vane = quill[:, None] + side[:, None] * (w * u)[..., None] + np.array([0, 0, .04]) * (1 - u ** 2)[..., None]
    color = linear('#b5673c') * (.75 + .5 * np.abs(u))[..., None] * (1 + .15 * np.sin(t * 90 + np.abs(u) * 5))[..., None]
    pearls = both(lambda s: hanging(head, s, .06, .055, '#f6efe8'))
    return [felt(head, fit, '#4a3358', '#d6a85c', 1.45, .66), sheet(head, vane, color, wrap=False, out=MIDDLE),
            tube(head, quill, .012, '#f0c890', sides=6)] + pearls


@wears('frost')
def straw(head, hair):
    c, band = '#ebcb8b', '#c8525f'
    fit = Fit(head, hair, up=-.02, aside=-5, spread=3)
    rng = np.random.default_rng(5)
    w = .9 + .1 * np.sin(np.arange(512)[:, None] * .8) * np.ones((1, 512)) + .04 * rng.standard_normal((512, 512))
    tex = np.dstack([w, w, w, w * .02])
    profile = [(.97, .2, c), (.98, 0, c), (1.3, -.03, c), (1.65, 0, c), (1.65, 0, c), (1.67, .02, c), (1.65, .04, c), (1.65, .04, c),
               (1.3, .02, c), (1.03, .03, c), (1.03, .03, band), (1.03, .05, band),
               (1.01, .22, band), (1.01, .22, c), (.99, .24, c), (.95, .52, c), (.85, .6, c), (.5, .63, c), (.02, .63, c)]
    m = [lathe(head, fit, profile, bend=lambda a, r: -.07 * np.cos(2 * a) * smooth(1.05, 1.7, r), texture=tex, bump=.3)]
    # a mast, a line, and all flags set
    foot, top = fit.out(np.array([[.55, .1, 1.0], [.72, 1.0, .8]]))
    m.append(tube(head, np.linspace(foot, top, 6), .022, '#8a5a34', sides=8))
    line = along([top - [0, .06, 0], *fit.out(np.array([[.1, .74, .95], [-.72, .56, .85]]))], 30)
    m.append(tube(head, line, .007, '#fff6e0', sides=5))
    def flag(a, b, tip, color):
        u, v = np.meshgrid(np.linspace(0, 1, 7), np.linspace(0, 1, 7))
        p = (a + (b - a) * u[..., None]) * (1 - v[..., None]) + tip * v[..., None] + np.array([0, 0, .03]) * np.sin(u * 5 + v * 3)[..., None]
        return sheet(head, p, color, wrap=False, out=MIDDLE)
    for i, color in zip((4, 10, 16, 22), ('#3e78b4', '#f2c14e', '#d8505c', '#4c9a74')):
        m.append(flag(line[i], line[i + 4], line[i + 2] - [0, .22, -.03], color))
    m.append(flag(top, top - [0, .24, 0], top + [.4, -.12, .05], '#d8505c'))
    return m


@wears('frost_scarf')
def scarf(head, hair):
    color, s = '#3d3a5c', Shell(head)
    s.press(head, hair, .1)
    a = np.linspace(-1, 1, 110)[None] * np.pi * .95           # about the face, from the chin over the crown to the chin
    t = np.linspace(0, 1, 44)[:, None]                        # from the rim at the face to the nape
    c = np.cos(a)
    rim = np.stack([np.sin(a) * 1., np.where(c > 0, c * .66, c * 1.15), .5 + .5 * np.maximum(c, 0) + .1 * np.maximum(-c, 0)], -1)
    d = norm(rim) * (1 - t[..., None]) + np.array([0, -.45, -1.1]) * t[..., None]
    off = .17 + .03 * np.exp(-(t / .04) ** 2) + .014 * np.sin(a * 11 + 6 * t) * smooth(0, .3, t) + 0 * a
    chin = head.on((0, 6.2, 1.2)) + [0, -.12, .0]
    m = [sheet(head, s.at(d, off), color, wrap=False, out=MIDDLE)]
    for x in (-1, 1): m.append(tube(head, along([chin, chin + [x * .16, -.25, .14], chin + [x * .24, -.65, .2]], 16),
                            np.linspace(.05, .14, 16), color, flat=.3))
    return m + [ball(head, chin, np.array([.12, .09, .09]), color, CLOTH)]


@wears('hana_cap')
def pillbox(head, hair):
    red, gold = '#8c2439', '#e3b04b'
    fit = Fit(head, hair, up=.13, room=.1, scale=.95, height=.3, spread=3)
    profile = [(.97, 0, gold), (1.0, -.02, gold), (1.02, .0, gold), (1.02, .08, gold), (1.02, .08, red), (1.0, .09, red), (.98, .36, red),
               (.98, .36, red), (.93, .4, red), (.5, .43, red), (.02, .43, red)]
    m = [lathe(head, fit, profile, sheen=.2)]
    z = fit.half[1] * 1.0
    wing = fit.out(np.array([[0, .21, z + .02], [.08, .21, z + .01], [.2, .27, z - .02], [.33, .24, z - .08]]))
    o = np.stack([np.cos(ring(24)) * .065, np.sin(ring(24)) * .065, 0 * ring(24)], 1) + wing[0]
    m.append(tube(head, np.r_[o, o[:1]], .016, gold, METAL, sides=8))
    for x in (-1, 1): m.append(tube(head, along((wing[1:] - wing[0]) * [x, 1, 1] + wing[0], 14), np.linspace(.035, .008, 14), gold, METAL,
                            flat=.4))
    return m


@wears('purser')
def captain(head, hair):
    white, navy, gold, black = '#f3f0ec', '#28406e', '#e3b04b', '#1c1e30'
    fit = Fit(head, hair, up=0)
    profile = [(.98, 0, navy), (1.02, 0, navy), (1.03, .02, navy), (1.05, .26, navy), (1.05, .26, white), (1.08, .27, white),
               (1.24, .42, white), (1.28, .48, white), (1.22, .56, white), (.7, .64, white), (.001, .64, white)]
    m = [lathe(head, fit, profile, bend=lambda a, r: .1 * np.cos(a) * smooth(1.0, 1.3, r), sheen=.12)]
    a = np.linspace(-1.15, 1.15, 50)[None]
    t = np.linspace(0, 1, 14)[:, None]
    w = t * np.cos(a * 1.3) ** .8
    r = 1.04 + .24 * w
    at = lambda x, y, k: fit.out(np.stack([np.sin(x) * k * fit.half[0], y + 0 * x, np.cos(x) * k * fit.half[1]], -1))
    m.append(sheet(head, at(a, .04 - .2 * w, r), black, wrap=False, out=fit.at + [0, -.3, 0], shine=.5, gloss=40))
    m.append(tube(head, at(np.linspace(-1.2, 1.2, 40), .08, 1.06), .02, gold, METAL, sides=8))
    c = at(np.zeros(1), .17, 1.07)[0]
    m += [ball(head, c, np.array([.095, .095, .04]), gold, METAL), tube(head, np.linspace(c + [0, .05, .05], c + [0, -.05, .05], 4), .01,
                            navy, sides=6)]
    m.append(tube(head, along([c + [-.045, -.01, .045], c + [0, -.055, .05], c + [.045, -.01, .045]], 10), .01, navy, sides=6))
    return m


@wears('mira')
def headband(head, hair):
    color, s = '#e8a92f', Shell(head)
    a = np.linspace(-1, 1, 120)[None]
    t = np.linspace(0, 1, 24)[:, None]
    up = a * np.pi * .68
    back = smooth(.3, 1, np.abs(a))
    d = np.stack([np.sin(up) + 0 * t, np.cos(up) + 0 * t, (1.75 - 1.35 * t) * (1 - back) + (-.1 - .35 * t) * back], -1)
    folds = .014 * np.sin(t * 16 + a * 2) - .06 * np.abs(2 * t - 1) ** 6
    p = s.at(d, .13 + folds)
    m = [sheet(head, p, color, wrap=False, out=MIDDLE, sheen=.2)]
    for i in range(-7, 8):
        for j in (6, 16):
            q = p[j, 60 + i * 7 + (3 if j > 9 else 0)]
            m.append(ball(head, q - norm(q - MIDDLE) * .012, .028, '#fff1dc', CLOTH))
    q = p[12, 54]
    knot = q - norm(q - MIDDLE) * .03
    for x, y in ((-.42, .3), (.3, .42)):
        loop = along([knot, knot + [x * .4, y * .95, .06], knot + [x * .95, y * 1.05, .04], knot + [x * 1.1, y * .55, .08],
                      knot + [x * .5, y * .15, .08], knot], 60)
        m.append(tube(head, loop, .04 + .13 * np.sin(np.linspace(0, np.pi, 60)) ** .7, color, flat=.2, sides=24, sheen=.2))
    m.append(ball(head, knot + [0, 0, .06], np.array([.12, .1, .09]), '#f2bd48', CLOTH))
    def hoop(side):
        h = hanging(head, side, .01, .01, '#e3b04b', METAL)
        c = head.inside(h[1].v.mean(0)[None])[0] - [0, .11, 0]
        a = np.r_[ring(30), 0]
        return h[:1] + [tube(head, np.stack([np.cos(a) * .1, np.sin(a) * .12, np.cos(a) * .03], 1) + c, .014, '#e3b04b', METAL, sides=8)]
    return m + both(hoop)


@wears('sable')
def circlet(head, hair):
    s = Shell(head, hair)
    a = np.linspace(-2.4, 2.4, 121)
    p = s.at(np.stack([np.sin(a), .25 + .2 * np.abs(np.sin(a)) ** 1.2, np.cos(a)], 1), .03 - .06 * smooth(.6, 1.1, np.abs(a)))
    for _ in range(3): p[1:-1] = p[1:-1] / 2 + (p[:-2] + p[2:]) / 4
    m = [tube(head, p, .013, '#e8e6f2', METAL, sides=8)]
    m += [ball(head, p[i] + [0, 0, .02], .032, '#f6f2fa') for i in (42, 47, 53, 67, 73, 78)]
    gem = p[60] + [0, -.07, .03]
    m += [ball(head, gem, np.array([.055, .09, .04]), '#c01f3c'), ball(head, gem - [0, 0, .015], np.array([.07, .106, .03]), '#e8e6f2', METAL)]
    return m + both(lambda x: hanging(head, x, .08, .07, '#b81f3a'))


@wears('hr4')
def pearls(head, hair):
    s = Shell(head, hair)
    return [ball(head, p, .045, '#fff6ea') for p in s.at(np.array([[-.4, .8, .72], [0, .88, .78], [.4, .8, .72]]), .02)]


def flower(head, at, out, size, color):
    """Five petals and a heart."""
    out = norm(np.asarray(out, float))
    x = norm(np.cross([0, 1, .2], out)); y = np.cross(out, x)
    m = [ball(head, at + out * size * .25, size * .3, '#f2c14e', CLOTH)]
    a, r = np.meshgrid(np.linspace(0, 2 * np.pi, 60, endpoint=False), np.linspace(.05, 1, 8))
    q = r * size * (.62 + .38 * np.abs(np.cos(a * 2.5)) ** .7)
    p = at + (np.cos(a) * q)[..., None] * x + (np.sin(a) * q)[..., None] * y + (r ** 2 * size * .3)[..., None] * out
    return m + [sheet(head, p, color, out=at - out)]


@wears('ottoline')
def pins(head, hair):
    top, m = head.on((0, 8.49, .3)), []
    for x in (-1, 1):
        a, b = top + [x * .2, .05, .42], top + [x * .72, .62, .34]
        m += [tube(head, np.linspace(a, b, 5), .018, '#e3b04b', METAL, sides=8), ball(head, b, .07, '#8e1f46')]
    return m + both(lambda x: hanging(head, x, .06, .055, '#fbf4ee'))


@wears('vivienne')
def emeralds(head, hair): return both(lambda x: hanging(head, x, .07, .075, '#1f8a5c'))


@wears('idris')
def stud(head, hair): return hanging(head, 1, .0, .03, '#e3b04b', METAL)[1:]


@wears('jonah')
def glasses(head, hair):
    m, g = [], '#d9a441'
    e = {x: head.on((x * .31, 7.28, 1.38)) + [x * .01, -.02, .2] for x in (-1, 1)}
    a = np.r_[ring(48), 0]
    for x in (-1, 1):
        m.append(tube(head, np.stack([np.cos(a) * .235, np.sin(a) * .235, -.04 * x * np.cos(a)], 1) + e[x], .014, g, METAL, sides=8))
        ear = head.on((x * .76, 7.3, .75)) + [x * .05, .05, 0]
        m.append(tube(head, along([e[x] + [x * .235, .03, -.04], e[x] + [x * .32, .05, -.3], ear], 20), .013, g, METAL, sides=8))
    a, b = e[-1] + [.235, .03, .04], e[1] + [-.235, .03, .04]
    return m + [tube(head, along([a, (a + b) / 2 + [0, .05, .03], b], 12), .013, g, METAL, sides=8)]


# Where curlers sit on the base mesh, and along what hair is wound there.
CURLERS = [((x * s, y, z), norm(np.array(way) * (s, 1, 1))) for x, y, z, way in ((0, 8.16, 1.18, (1, 0, 0)), (0, 8.48, .72, (1, 0, 0)), (0, 8.5, .2, (1, 0, 0)), (.48, 8.08, .98, (.5, -.3, -.8)),
           (.56, 8.26, .42, (.15, -.2, -1)), (.74, 7.86, .55, (.1, 0, -1)), (.66, 7.85, 0, (-.2, 0, -1))) for s in ((-1, 1) if x else (1,))]


@wears('petrie')
def curlers(head, hair):
    m = []
    for i, (at, way) in enumerate(CURLERS):
        p = head.on(at, .17)
        m.append(tube(head, [p + way * k for k in (-.33, -.325, -.29, .29, .325, .33)], [.1, .15, .15, .15, .15, .1], ('#f08aa0', '#6cc0c4', '#f2c860')[i % 3], WET, sides=20, shine=.3))
    return m


@wears('duke')
def queue(head, hair):
    at = head.on((0, 6.95, -.4), .12)
    return bowed(head, at, '#2c2438', 1.)


def bowed(head, at, color, size):
    """A ribbon's bow."""
    m = [ball(head, at, np.array([.09, .09, .08]) * size, color, CLOTH)]
    for x in (-1, 1):
        loop = along([at, at + np.array([x * .25, .22, .02]) * size, at + np.array([x * .5, .14, 0]) * size, at + np.array([x * .42, -.12, 0]) * size, at], 40)
        end = along([at, at + np.array([x * .14, -.3, .03]) * size, at + np.array([x * .3, -.6, .02]) * size], 20)
        m += [tube(head, loop, (.03 + .08 * np.sin(np.linspace(0, np.pi, 40))) * size, color, flat=.25, sheen=.3), tube(head, end, np.linspace(.03, .1, 20) * size, color, flat=.2, sheen=.3)]
    return m


@wears('countess')
def wick(head, hair):
    """A candle, as her husband's house has it in its arms, pearls and a ribbon."""
    s, top = Shell(head, hair), max(head.inside(m.v)[:, 1].max() for m in hair)
    foot = np.array([0, top - .1, .2])
    m = [tube(head, [foot + [0, k, 0] for k in (0, .02, .36, .38)], [.04, .12, .12, .08], '#fff4dc', sheen=.2), tube(head, [foot + [0, k, 0] for k in (-.03, .0, .1)], [.26, .24, .13], '#e3b04b', METAL),
         tube(head, [foot + [0, k, 0] for k in (.38, .44)], .014, '#3a2a2c'), tube(head, [foot + [0, .42 + .24 * k, 0] for k in np.linspace(0, 1, 16)], .004 + .075 * np.sin(np.linspace(0, 1, 16) ** .6 * np.pi), '#ffc24a', PLAIN)]
    a = np.linspace(-1.9, 1.9, 80)
    for y, drop in ((.62, .25), (1.1, .2)):
        q = s.at(np.stack([np.sin(a), y - drop * np.cos(a * 2.5) ** 2, np.cos(a)], 1), .03)
        m += [ball(head, p, .035, '#fff6ea') for p in q[::2]]
    return m + bowed(head, s.at(np.array([[.2, .75, 1.]]), .2)[0], '#d8607e', .85) + both(lambda x: hanging(head, x, .06, .06, '#fff6ea'))


@wears('hetty')
def mob(head, hair):
    """A baker's wife's cap, with a frill."""
    white, band = '#fbf5ec', '#4a7a9c'
    fit = Fit(head, hair, up=.06, room=.1, lean=-12, height=.6, spread=3)
    folds = lambda a, r: .05 * np.sin(a * 17) * smooth(1.03, 1.2, r)
    profile = [(1.0, .12, white), (1.02, .0, white), (1.2, -.1, white), (1.36, -.1, white), (1.36, -.1, white), (1.2, -.06, white), (1.05, .03, white), (1.05, .03, band), (1.05, .17, band),
               (1.05, .17, white), (1.16, .3, white), (1.24, .55, white), (1.14, .82, white), (.8, 1., white), (.4, 1.06, white), (.02, 1.07, white)]
    return [lathe(head, fit, profile, bend=folds, squeeze=lambda a, y: 1 + .022 * np.sin(a * 17 + np.sin(a * 3)) * smooth(.15, .35, y) * smooth(1.05, .6, y), sheen=.15)]


@wears('denny')
def porkpie(head, hair): return [felt(head, Fit(head, hair, up=.07, lean=-16, aside=7, scale=1.07, spread=3, height=.34), '#6a5648', '#b8443c', 1.27, .5, .06, .04)]


@wears('lottie')
def cherries(head, hair):
    fit = Fit(head, hair, up=.02, lean=-4, aside=4, spread=3)
    felt_, band = '#4e6a58', '#33463c'
    profile = [(.98, .2, felt_), (1., -.05, felt_), (1.14, -.12, felt_), (1.2, -.08, felt_), (1.2, -.08, felt_), (1.12, -.02, felt_), (1.04, .03, felt_), (1.04, .03, band), (1.03, .2, band), (1.03, .2, felt_),
               (1.0, .45, felt_), (.85, .66, felt_), (.5, .76, felt_), (.02, .78, felt_)]
    m = [lathe(head, fit, profile, sheen=.25)]
    foot = fit.out(np.array([.62, .2, .92]))
    for x, y in ((.18, .62), (.5, .36)):
        at = foot + [x, y, .12]
        m += [tube(head, along([foot, foot + [x * .3, y * .9 + .25, .1], at + [0, .1, 0]], 24), .016, '#6a8a4a', sides=6), ball(head, at, .135, '#c8202e', shine=1., gloss=60)]
    leaf = along([foot, foot + [-.16, .2, .1], foot + [-.4, .24, .08]], 20)
    return m + [tube(head, leaf, .01 + .1 * np.sin(np.linspace(0, np.pi, 20)), '#7ba05a', flat=.15)]


@wears('lottie_goose')
def feather(head, hair):
    """What has stayed in her hair."""
    p = along([head.on((.5, 8.2, .8), .1), head.on((.62, 8.3, .6), .35), head.on((.9, 8.4, .4), .6)], 24)
    return [tube(head, p, .01 + .07 * np.sin(np.linspace(.1, np.pi, 24)) ** .7, '#ffffff', flat=.15)]


@wears('bishop')
def mitre(head, hair):
    """Two stiff leaves that lean together, and a golden band up the middle."""
    fit, a = Fit(head, hair, up=-.02, lean=-6, spread=3), ring(120)[None]
    t = np.linspace(0, 1, 60)[:, None]
    high = .5 + .9 * np.abs(1 - np.abs(a % (2 * np.pi) - np.pi) / np.pi * 2)
    p = fit.out(np.stack([np.sin(a) * (1.03 + .1 * np.sin(t * 2.2)) * fit.half[0], t * high, np.cos(a) * (1.05 - .75 * (t * high / 1.35) ** 1.4) * fit.half[1]], -1))
    gold = np.maximum(np.maximum(smooth(.15, .12, np.abs(np.sin(a))) + 0 * t, smooth(.25, .22, t * high)), smooth(.93, .95, t) + 0 * a)[..., None]
    m = [sheet(head, p, linear('#fbf4e6') * (1 - gold) + linear('#dfa63c') * gold, out=fit.at, sheen=.2)]
    for y, size in ((.12, .09), (.6, .07), (.95, .06)): m.append(ball(head, fit.out(np.array([0, y, (1.07 - .75 * (y / 1.35) ** 1.4) * fit.half[1]])), np.array([size, size, .05]), '#b8283c'))
    return m
