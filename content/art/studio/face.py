"""How skin and faces are painted. Every place is given on the body as it was before all morphs (`BASE`): there the mouth is a line
at y = 6.605, the eyes lie at (-.31, 7.28) and (.31, 7.28); so paint, brows and lashes go along with every shape and feeling."""
import numpy as np
import scipy.sparse as sp
from scipy.interpolate import PchipInterpolator
from scipy.spatial import cKDTree
import hairstyles
from hair import hairline
from hands import as_left, fingers, joint, nail, on_finger, relief
from human import BASE, FACES, SKIN, beside, finer, norm, smooth, unit
from paint import HAIR, PLAIN, SKIN as FLESH, WET, Mesh, linear, normals
from people import GULLET, LOWER, PEOPLE, UPPER, feeling_of

BALL = {s: np.unique(FACES[f'helper-{k}-eye']) for s, k in ((-1, 'r'), (1, 'l'))}       # -1: the side of the person's right
EYE = {s: BASE[i].mean(0) for s, i in BALL.items()}


def rgb(c):
    """A colour as it is seen on a screen, 0 to 1; given so, or as '#rrggbb'."""
    return np.array([int(c[i:i + 2], 16) / 255 for i in (1, 3, 5)]) if isinstance(c, str) else np.asarray(c, float)


def near(p, at, size):
    """1 at a place, and softly less around it. `size` may differ by axis."""
    plain = any(p is c for c, *_ in Surface._plain.values())                # whose colours are mixed anew for each feeling
    key = len(p), *np.ravel(at), *np.ravel(size)
    if plain and key in _NEAR: return _NEAR[key]
    d = (p - np.array(at)) / np.array(size)
    out = np.exp(-np.einsum('ij,ij->i', d, d))
    if plain: _NEAR[key] = out.astype(np.float32)
    return out


_NEAR = {}


def sides(p, at, size):
    """The same on both sides of the face."""
    return near(p, at, size) + near(p, (-at[0], *at[1:]), size)


def _loops(side):
    """Rings of vertices around an eye's opening, from inside the socket outwards, each in order about the eye."""
    skin, c = np.unique(SKIN), EYE[side]
    close = skin[np.linalg.norm(BASE[skin] - c, axis=1) < .35]
    ring = [close[np.argmin(BASE[close][:, 2] + 2 * np.abs(BASE[close][:, :2] - c[:2]).sum(1))]]
    seen, out = set(ring), []
    for _ in range(20):
        out.append(np.array(ring))
        ring = sorted(set(SKIN[np.isin(SKIN, ring).any(1)].ravel().tolist()) - seen)
        seen |= set(ring)
    return [r[np.argsort(np.arctan2(BASE[r][:, 1] - c[1], BASE[r][:, 0] - c[0]))] for r in out]


LIDS = {s: _loops(s) for s in (-1, 1)}


def inner(f):
    """Which of the skin's finer quads are the mouth's inside."""
    return np.isin(np.arange(len(f)) % len(SKIN), GULLET)      # so they are numbered


def _mean(f, n):
    """A matrix that gives each of n vertices its neighbours' mean, over the quads `f`; those at -1 don't count."""
    e = np.concatenate([f[:, [a, (a + 1) % 4]] for a in range(4)])
    e = e[(e >= 0).all(1)]
    A = sp.csr_matrix((np.ones(len(e)), (e[:, 0], e[:, 1])), (n, n))
    A = A + A.T
    return sp.diags(1 / np.maximum(np.asarray(A.sum(1)).ravel(), 1)) @ A


# What a painter makes rounder than it is: sockets, cheeks, temples, the corners at the nose, and what lies under it.
ROUND = [((.31, 7.38, 1.3), (.26, .14, .5), .9), ((.33, 7.08, 1.3), (.28, .18, .5), .6), ((.34, 6.7, 1.2), (.2, .3, .5), .5),
         ((.55, 7.38, 1.1), (.14, .2, .4), .9), ((.30, 6.82, 1.35), (.12, .17, .4), .9), ((.15, 7.30, 1.35), (.07, .1, .3), .8), ((0, 6.83, 1.6), (.16, .07, .3), .22)]

CALM = ((.07, 7.44, 1.45), (.1, .16, .4)), ((.33, 7.09, 1.3), (.36, .2, .5)), ((.3, 7.42, 1.3), (.26, .09, .5)), ((.33, 6.92, 1.3), (.3, .18, .5))        # and these, under eyes and brows, even in the hardest face


class Surface:
    """The smooth skin of a human; `on` finds places on it."""
    _plain, _skull = {}, {}

    def __init__(self, human, levels, old=0., soft=1.):
        if levels not in self._plain:
            c, f = finer(BASE, SKIN, levels)
            n = normals(c, f)
            inside = np.zeros(len(c), bool)
            inside[f[inner(f)]] = True
            socket = np.zeros(len(BASE))
            for rings in LIDS.values(): socket[np.concatenate(rings[:12])] = 1
            inside |= finer(socket, SKIN, levels)[0] > .05
            front = np.flatnonzero(~inside & (n[:, 2] > .05) & (c[:, 2] > .3) & (c[:, 1] > 5.9) & (np.abs(c[:, 0]) < .8))
            self._plain[levels] = c, f, n, front, cKDTree(c[front][:, :2])
        self.c, self.f, self.plain_n, self.front, self.tree = self._plain[levels]
        self.v, _ = finer(human.v, SKIN, levels)
        self.n = self._soft(self._calm(normals(self.v, self.f), levels), human, levels, soft * (1 - .55 * old))

    def _calm(self, n, levels):
        """The skull's normals without the base mesh's edges."""
        if levels not in self._skull:
            c, f = self.c, self.f
            k = smooth(7.42, 7.62, c[:, 1]) * smooth(.95, .75, np.abs(c[:, 0]) + .5 * (np.abs(c[:, 2] - .45) < .25) * (c[:, 1] < 7.6))
            i = np.flatnonzero(c[:, 1] > 7.35)
            new = np.full(len(c), -1)
            new[i] = np.arange(len(i))
            self._skull[levels] = i, _mean(new[f], len(i)), k[i][:, None]
        i, A, k = self._skull[levels]
        m = n[i]
        for _ in range(10 * 4 ** (levels - 1)): m = A @ m * .9 + m * .1
        n[i] = n[i] * (1 - k) + m * k
        return norm(n)

    def _soft(self, n, human, levels, young):
        """Normals that leave no grey in the hollows of a face; `young`: how much so."""
        if 0 not in self._skull:
            out = np.minimum(*(np.hypot((BASE[:, 0] - e[0]) / 1.5, BASE[:, 1] - e[1]) for e in EYE.values())) > .05
            i = np.flatnonzero(out & (normals(BASE, SKIN)[:, 2] > .05) & (BASE[:, 1] > 6.1) & np.isin(np.arange(len(BASE)), SKIN))
            new = np.full(len(BASE), -1)
            new[i] = np.arange(len(i))
            self._skull[0] = i, _mean(new[SKIN], len(i))
        i, A = self._skull[0]
        m = normals(human.v, SKIN)
        for _ in range(90): m[i] = A @ m[i]
        m, _ = finer(m, SKIN, levels)
        c = self.c
        k = sum(much * sides(c, at, size) for at, size, much in ROUND)
        eye = np.minimum(*(np.hypot((c[:, 0] - e[0]) / 1.5, c[:, 1] - e[1]) for e in EYE.values()))
        k = np.maximum(np.minimum(k, .9) * young, .85 * sum(sides(c, *a) for a in CALM))
        k = k * (1 - .85 * near(c, (0, 7.06, 1.65), (.14, .26, .4)))           # a nose has its sides
        k = (np.minimum(k, .9) * np.maximum(smooth(.045, .09, eye), .7 * getattr(human, 'lids', 0)) * (self.plain_n[:, 2] > 0))[:, None]
        n = n * (1 - k) + m * k
        right = human.R['head'][:, 0]                          # a forehead is round and has no ridge in its middle, where light would end in a line
        n += np.outer((1.55 * c[:, 0] - n @ right) * np.minimum(near(c, (0, 7.74, 1.4), (.55, .3, .6)) * 1.4, 1), right)
        return norm(n)

    def on(self, xy, lift=0., values=None):
        """Where points of the face's front lie now, and where the skin looks there; and what `values` of all vertices are there."""
        d, i = self.tree.query(np.asarray(xy), 4)
        w = 1 / (d + 1e-4)
        w = (w / w.sum(1, keepdims=True))[..., None]
        i = self.front[i]
        n = (self.n[i] * w).sum(1)
        n /= np.linalg.norm(n, axis=1, keepdims=True)
        v = (self.v[i] * w).sum(1) + n * np.reshape(lift, (-1, 1))
        return (v, n) if values is None else (v, n, (values[i] * w).sum(1))


def strands(lines, widths, color, layer='head', kind=PLAIN, view=(0, 0, 1), looks=None):
    """Fine ribbons that face the viewer. `lines`: strands x points x 3; `widths`: for each point, or for strands and points;
    `looks`: the normals that catch light."""
    lines = np.asarray(lines, float)
    n, k, _ = lines.shape
    t = np.gradient(lines, axis=1)
    side = np.cross(t, np.array(view, float))
    side /= np.maximum(np.linalg.norm(side, axis=2, keepdims=True), .25 * np.linalg.norm(t, axis=2, keepdims=True) + 1e-9)    # thin where it points at the viewer
    half = side * np.broadcast_to(widths, (n, k))[..., None] / 2
    v = np.stack([lines - half, lines + half], 2).reshape(-1, 3)
    i = (np.arange(n)[:, None] * k + np.arange(k - 1)).ravel() * 2
    f = np.stack([i, i + 1, i + 3, i + 2], 1)
    if not isinstance(color, str) and np.ndim(color) == 2: color = np.repeat(color, 2 * k, 0)
    n = np.tile(np.array(view, float), (len(v), 1)) if looks is None else np.repeat(looks.reshape(-1, 3), 2, 0)
    return Mesh(v, f, color, kind, layer, normals=n, shine=0, sheen=0)


def drawn(s, col, lines, color):
    """Soft lines painted on the skin, as (points, width, strength): each is a ribbon that fades into the colours around it."""
    across, k = np.linspace(-1, 1, 7), 12
    fade, t = np.exp(-(across * 1.9) ** 2) - np.exp(-3.61), np.linspace(0, 1, k)
    taper = np.clip(np.sin(np.pi * np.clip(t, .02, .98)) * 1.6, 0, 1)
    v, n, c, f = [], [], [], []
    for points, width, strength in lines:
        p = _curve(points, t)
        d = np.gradient(p, axis=0)
        d /= np.linalg.norm(d, axis=1, keepdims=True)
        q = p[:, None] + np.stack([-d[:, 1], d[:, 0]], 1)[:, None] * across[None, :, None] * (width * (.35 + .65 * taper))[:, None, None]
        x, y, z = s.on(q.reshape(-1, 2), .0035, col)
        m = (fade * taper[:, None] * strength).reshape(-1, 1)
        i = len(v) * k * 7 + np.arange(k - 1)[:, None] * 7 + np.arange(6)
        v.append(x), n.append(y), c.append(z * (1 - m) + z * linear(color) * m)
        f.append(np.stack([i, i + 1, i + 8, i + 7], -1).reshape(-1, 4))
    return Mesh(np.concatenate(v), np.concatenate(f), np.concatenate(c), FLESH, 'head', normals=np.concatenate(n), veil=VEIL)


def dotted(s, col, places, sizes, strengths, color):
    """Freckles and moles: soft round spots."""
    k = 10
    a = np.arange(k) * 2 * np.pi / k
    disc = np.vstack([[(0, 0)], *[np.c_[np.cos(a), np.sin(a)] * r for r in (.5, 1)]])
    m = np.concatenate([[1], np.full(k, .6), np.zeros(k)])
    v, n, c = s.on((np.asarray(places)[:, None] + disc * np.reshape(sizes, (-1, 1, 1))).reshape(-1, 2), .003, col)
    m = (m * np.reshape(strengths, (-1, 1))).reshape(-1, 1)
    i = np.arange(k)
    j = (i + 1) % k
    f = np.concatenate([np.stack([0 * i, 1 + i, 1 + j], 1), np.stack([1 + i, 1 + k + i, 1 + k + j], 1), np.stack([1 + i, 1 + k + j, 1 + j], 1)])
    f = (f + np.arange(len(places))[:, None, None] * (1 + 2 * k)).reshape(-1, 3)
    return Mesh(v, f, c * (1 - m) + c * linear(color) * m, FLESH, 'head', normals=n, veil=VEIL)


VEIL = .7                       # strands of hair, lids and noses throw hardly any shadow on faces: there it would look like scratches and bags

# Where years and smiles are written: points, width, strength, and how much a smile and a frown add.
LINES = [
    ([(.485, 7.315), (.53, 7.345), (.575, 7.385)], .008, .55, 1, 0), ([(.49, 7.29), (.54, 7.295), (.60, 7.31)], .008, .6, 1, 0),
    ([(.485, 7.265), (.53, 7.245), (.58, 7.22)], .008, .55, 1, 0), ([(.47, 7.245), (.50, 7.215), (.535, 7.175)], .007, .35, 1, 0),
    ([(.17, 7.235), (.22, 7.195), (.31, 7.18), (.40, 7.195)], .011, .45, .5, 0), ([(.20, 7.20), (.27, 7.15), (.37, 7.145)], .010, .3, .4, 0),
    ([(.15, 6.95), (.215, 6.87), (.28, 6.76), (.305, 6.64)], .017, .6, .6, 0), ([(.275, 6.57), (.30, 6.50), (.305, 6.42)], .014, .22, 0, .3),
    ([(.045, 7.41), (.04, 7.45), (.05, 7.50)], .009, .4, 0, 1.2),
]
RAISED = [([(-.36, 7.64), (-.18, 7.665), (0, 7.65), (.18, 7.668), (.37, 7.645)], .012, .42), ([(-.33, 7.715), (-.15, 7.74), (.02, 7.728), (.2, 7.742), (.34, 7.72)], .012, .4),
          ([(-.26, 7.785), (-.1, 7.80), (.06, 7.795), (.25, 7.785)], .011, .3)]


def years(s, col, look, feeling):
    """The lines of a face: those of its age, and a little of what it does now."""
    old, g = look['lines'], np.random.default_rng(9)
    smile, frown = {'happy': (.35, 0), 'shy': (.15, 0), 'angry': (0, .6), 'sad': (0, .25)}.get(feeling, (0, 0))
    out = []
    for points, width, k, a, b in LINES:
        k = k * (1.05 * old + a * smile * (.1 + old) + b * frown * (.2 + old))
        if k > .04: out += [(np.array(points) * (side, 1) + g.normal(0, .004, (len(points), 2)), width, min(k, .9)) for side in (-1, 1)]
    for points, width, k in RAISED:
        k *= old + (.3 * old + .1 if feeling in ('surprised', 'sad') else 0)
        if k > .06: out.append((np.array(points) + g.normal(0, .004, (len(points), 2)), width, k))
    if old > .5:
        for x in (-.19, -.13, -.075, .07, .125, .185): out.append(([(x, 6.715 - abs(x) * .12), (x * 1.03, 6.75), (x * 1.05, 6.775)], .006, .35 * old))
    return [drawn(s, col, out, look['line'])] if out else []


def fine(s, col, look):
    """What a fine brush puts on a face: the creases of the lids, nostrils, and light on the nose."""
    both = lambda points, *how: [(np.array(points) * (side, 1), *how) for side in (-1, 1)]
    skin, deep = rgb(look['skin']), rgb(look['deep'])
    dark = both([(.165, 7.325), (.21, 7.365), (.30, 7.388), (.38, 7.38), (.45, 7.352)], .011, look.get('crease', .5))
    dark += both([(.060, 6.862), (.085, 6.850), (.115, 6.856), (.130, 6.872)], .012, .75)
    light = [([(.0, 7.22), (0, 7.12), (0, 7.02)], .022, .35 * look['carved']), ([(-.03, 6.975), (0, 6.98), (.03, 6.975)], .026, .6)]
    return [drawn(s, col, dark, deep * .62), drawn(s, col, light, skin * .4 + .6)]


def _curve(points, t):
    """A smooth line through points, at t from 0 to 1."""
    p = np.asarray(points, float)
    s = np.linspace(0, 1, len(p))
    return np.stack([PchipInterpolator(s, p[:, k])(t) for k in range(p.shape[1])], -1)


def lips(c):
    """How much each place is lips, and how near it is to the line between them."""
    x, y = np.abs(c[:, 0]), c[:, 1]
    over = np.interp(x, [0, .03, .06, .10, .16, .22, .262], [6.688, 6.696, 6.703, 6.697, 6.670, 6.634, 6.606])
    under = np.interp(x, [0, .06, .12, .18, .23, .262], [6.518, 6.520, 6.533, 6.556, 6.584, 6.604])
    m = smooth(.006, -.006, y - over) * smooth(-.010, .010, y - under) * smooth(.268, .250, x) * (c[:, 2] > 1.05)
    return m, np.exp(-((y - 6.605) / .016) ** 2) * m


def hands(s, mix, look):
    """Warm knuckles and tips, nails, and lighter palms. Gives the nails' shine."""
    i, shine = np.flatnonzero(np.abs(s.c[:, 0]) > 3.2), np.zeros(len(s.c))
    left = as_left(s.c[i])
    c, n = s.c[i] * left, s.plain_n[i] * left
    flush, deep, base = rgb(look['flush']), rgb(look['deep']), rgb(look['skin'])
    def put(mask, color, k=1.):
        m = np.zeros(len(s.c))
        m[i] = mask
        mix(m, color, k)
    hand, each = fingers()
    dark = smooth(.75, .45, base.mean())
    put(smooth(.1, .6, -n @ hand) * smooth(3.75, 4.0, c[:, 0]), base * (1 - .55 * dark) + np.array([.86, .62, .52]) * .55 * dark, .8 * dark + .01)
    elbow, wrist = joint('lowerarm01', 'L'), joint('wrist', 'L')
    put(near(c, elbow - (0, 0, .35), .3), flush, .4)
    for one, next in zip(each[1:], each[2:]):                   # between the tendons of the back
        knuckles = (one[5][0] + next[5][0]) / 2
        t, d = beside(c, knuckles, wrist, -.12, .75)
        away = np.linalg.norm(d - hand * .08, axis=1)
        put(np.exp(-(away / (.075 - .03 * t)) ** 2) * smooth(.1, .6, n @ hand) * smooth(.75, .2, t), deep, .42)
    for tip, along, back, side, size, joints in each:
        put(near(c, tip, .13), flush, .34)
        t, away = on_finger(c, tip, along, size, joints)
        own = smooth(.19, .14, away) * smooth(.05, .3, t)               # round fingers: their sides lie in each other's shadow
        put(own * smooth(.55, .95, np.abs(n @ side)), deep, .55)
        for k, j in enumerate(joints[1:] if size > 1.2 else joints):
            b = smooth(0, .5, n @ back)
            put(near(c, j + back * .06, .1 if k == 0 else .085) * b, flush, .5)
            put(near(c, j + back * .1, .04) * b, np.minimum(base * 1.15 + .06, 1), .4)
            u = (c - j) @ along
            put(near(c, j + back * .05, .075) * b * (np.cos(u / .026 * 2 * np.pi) * .5 + .5) ** 2 * (k > 0 or size > 1.2), deep, .3)
        e, top, y = nail(c - tip, along, back, side, size)
        on = smooth(1.12, .85, e) * top
        put(smooth(2.4, 1.2, e) * (1 - on) * top, deep, .6)
        varnish = look.get('nails')
        put(on, varnish or base * .3 + np.array([.98, .74, .72]) * (.55 - .2 * dark) + flush * (.15 + .2 * dark), 1.)
        if not varnish: put(on * smooth(-.042, -.022, y), np.array([1, .93, .89]) * (1 - .2 * dark), .6)
        shine[i] += on * (3 if varnish else 2.5)
    if 'flour' in look: put(smooth(-.5, .7, np.sin(c @ [7., 9, 4]) + np.sin(c @ [-5., 6, 11]) + .5 * np.sin(c @ [31., 23, 17])) * smooth(3.3, 3.9, c[:, 0]), '#fff8ee', .8)         # as far as the elbow
    return shine


# Where a painter puts a shadow whatever the light: beside the eyes and the nose, under brows, lip and cheekbones; less on the side where light comes from.
CARVED = [((.125, 7.36, 1.4), (.06, .06, .2), .3), ((.125, 7.04, 1.45), (.045, .14, .2), .36), ((.34, 7.40, 1.3), (.2, .035, .3), .2),
          ((0, 6.485, 1.5), (.155, .027, .2), .6), ((.52, 6.80, 1.), (.12, .22, .5), .3)]


def stroke(c, a, b, width):
    """What a broad brush covers on both sides of the face, from one place to another."""
    _, d = beside(np.c_[np.abs(c[:, 0]), c[:, 1]], np.array(a), np.array(b), 0, 1)
    return np.exp(-(d ** 2).sum(1) / width ** 2) * smooth(.2, .6, c[:, 2])


def planes(c, mix, look, shade):
    """Where a face turns from the viewer: beside the nose's bridge, under the cheekbones, at the temples and along the jaw; and what looks up to the light."""
    man = look['brow'].get('man', 0)
    k = .55 + .65 * man
    mix(stroke(c, (.105, 7.30), (.11, 7.0), .045), shade, .42 * k)
    mix(stroke(c, (.155, 6.98), (.165, 6.90), .030), shade, .42 * k)              # where its wing ends
    mix(stroke(c, (.85, 7.0), (.42, 6.72), .11), shade, look.get('hollow', .15))
    mix(stroke(c, (.62, 7.62), (.64, 7.36), .09), shade, .30 * k)
    mix(stroke(c, (.72, 6.68), (.34, 6.28), .08), shade, .30 * k)
    light = np.minimum(rgb(look['skin']) * 1.16 + .04, 1)
    mix(stroke(c, (.40, 7.09), (.54, 7.12), .085), light, .3)
    mix(stroke(c, (0, 7.28), (0, 6.98), .030), light, .5)
    mix(stroke(c, (0, 6.30), (.05, 6.30), .07), light, .3)


_colors = {}


def colors(s, look):
    """The skin's colours, and how it shines: the same whatever somebody's face does."""
    key = len(s.c), repr(sorted((k, v) for k, v in look.items() if k != 'brow')), look['brow'].get('man')
    if key not in _colors:
        if len(_colors) > 9: _colors.clear()
        _colors[key] = _colored(s, look)
    return _colors[key]


def _colored(s, look):
    c = s.c
    col = np.tile(rgb(look['skin']), (len(c), 1))
    def mix(mask, color, k=1.):
        nonlocal col
        m = np.clip(mask * k, 0, 1)[:, None]
        col = col * (1 - m) + rgb(color) * m
    flush, deep = rgb(look['flush']), rgb(look['deep'])
    face = c[:, 1] > 6.
    x, y = np.abs(c[:, 0]), c[:, 1]
    warm, man = look.get('warmth', 1.), look['brow'].get('man')
    planes(c, mix, look, flush * .4 + deep * .6)
    mix(sides(c, (.44, 6.96, 1.2), (.24, .19, .5)), flush, .34 * warm)
    mix(near(c, (0, 6.93, 1.72), (.14, .12, .25)), flush, .34 * warm)
    mix(near(c, (0, 6.28, 1.4), (.16, .12, .3)), flush, .16 * warm)
    mix(sides(c, (.60, 6.66, .8), (.17, .30, .5)), flush * .35 + deep * .65, .26)      # from the cheekbone to the jaw's corner
    mix((x > .70) * (y > 6.75) * (y < 7.4) * smooth(.70, .78, x), flush, .45 * warm)
    mix(sides(c, (.31, 7.35, 1.35), (.17, .045, .3)), flush * .4 + deep * .6, .3 if man else .07)     # the fold of the lid
    mix(sides(c, (.30, 7.19, 1.3), (.15, .045, .3)), deep, .12 * (look.get('tired', .4)))
    mix(near(c, (0, 6.84, 1.5), (.13, .05, .3)), flush, .35)                            # under the nose
    bright = np.minimum(rgb(look['skin']) * 1.22 + .05, 1)
    mix(np.maximum(sides(c, (.27, 7.31, 1.35), (.22, .13, .4)), .3 * look['carved'] * sides(c, (.30, 7.15, 1.35), (.2, .07, .4))), bright, (.25 if man else .42) * (1 - .8 * look['shut']))      # eyes lie deep, and still in the light
    fold = np.interp(x, [.15, .20, .26, .32, .39, .45, .50], [7.318, 7.348, 7.368, 7.374, 7.364, 7.338, 7.305]) + look.get('fold', 0.)
    line = np.exp(-((y - fold) / np.where(y > fold, .014, .007)) ** 2) * smooth(.15, .24, x) * smooth(.50, .42, x) * (c[:, 2] > 1.)
    mix(line * face, deep * .72, look.get('crease', .5))
    if 'shadow' in look: mix(sides(c, (.33, 7.345, 1.35), (.17, .045, .3)), look['shadow'][0], look['shadow'][1])
    mix(sides(c, (.10, 6.855, 1.5), (.035, .020, .10)), flush * .3 + deep * .7, .36)                       # nostrils
    for at, size, k in CARVED: mix((sides(c, at, size) if at[0] else near(c, at, size)) * np.where(c[:, 0] < -.02, .4, 1) ** (at[0] > 0), deep * .85, k * look['carved'] * (.6 if man else .4))
    jaw = np.interp(x, [0, .15, .3, .5, .62, .72], [6.175, 6.2, 6.29, 6.47, 6.68, 6.85])          # what lies under it is in its shadow
    under = smooth(jaw + .02, jaw - .03, y) * smooth(5.5, 6.05, y) * (x < .8)
    if look['turns']: mix(under * smooth(-.2, .7, c[:, 2]), deep * .9, .4)              # a dark ring would make a post of the neck
    else: mix(under * smooth(-.5, .1, c[:, 2]), deep * .7, .7)
    mix(smooth(-.30, -.03, hairline(c)) * smooth(7.1, 7.3, y) * (c[:, 2] > .2), flush * .4 + deep * .6, .1 if man else .55)         # what hangs before it and round it
    mix(hairstyles.below(look['id'], c), deep * .5 + rgb(look['skin']) * (.48, .4, .38), .6)
    if 'beard' in look:                                                             # shaved, or not for some days
        color, k = look['beard']
        jaw = smooth(-.08, .2, 6.86 - y + .9 * np.maximum(x - .36, 0)) * smooth(6.0, 6.18, y) * smooth(.86, .62, x) * smooth(-.3, .2, c[:, 2])
        mix(jaw * (1 - .65 * near(c, (0, 6.46, 1.45), (.3, .035, .4))) * face, color, k)
    m, line = lips(c)
    tone = rgb(look['lips']) * (.95 if man else 1)
    mix(m, tone * np.array([1, .97, .97]), look.get('lipstick', .6 if man else .82))
    mix(m * smooth(6.59, 6.66, y), tone * .8, .45 if man else .75)                                   # the upper lip looks down, the lower one up
    mix(m * near(c, (-.04, 6.556, 1.5), (.06, .013, .4)), tone * .8 + .2, .08 if man else .3)
    mix(line * smooth(.262, .22, x), tone * .34, .95)
    mix(near(c, (0, 6.478, 1.5), (.13, .03, .25)) * (1 - m), deep * .9, .4)                       # the lower lip's shadow
    mix(sides(c, (.268, 6.603, 1.35), (.03, .02, .2)), deep * .8, .45 * look['carved'])
    shine = 1 - .75 * near(c, (0, 7.66, 1.4), (.4, .36, .6))                                         # a forehead doesn't gleam
    shine -= .9 * m * smooth(6.555, 6.585, y)                                                     # light on the lip's edge would be taken for teeth
    shine += (.3 if man else 1.) * m * smooth(6.575, 6.55, y) * look.get('gloss', 1.) + 1.2 * near(c, (0, 6.95, 1.75), (.07, .07, .2)) + .5 * sides(c, (.42, 7.08, 1.2), (.12, .07, .4))
    for side in (-1, 1):                                                            # the lids' moist edge, and the corner at the nose
        e = c - EYE[side]
        r = np.linalg.norm(e, axis=1)
        edge = smooth(.21, .15, r) * smooth(.175, .125, np.abs(e[:, 0])) * smooth(.080, .045, np.abs(e[:, 1])) * smooth(.05, .09, e[:, 2])
        mix(edge, flush * .55 + rgb(look['skin']) * .45, .6)
        mix(near(e, (-side * .135, -.01, .08), (.03, .03, .06)), '#c9665e', .7)
        shine += 3 * edge
    if look.get('has_hands', True): shine += hands(s, mix, look)
    col = linear(np.clip(col, 0, 1))
    hair, k = hairstyles.shade(look['id'], c)
    return col * (1 - k[:, None]) + hair * k[:, None], shine


# ---- eyes

def eye(human, side, look, gaze=(0, 0)):
    """An eyeball with its painted iris, in the frame of the head; gaze in degrees to the viewer's right and up."""
    H, ball = human.R['head'], human.v[BALL[side]]
    c, r = ball.mean(0), np.linalg.norm(ball - ball.mean(0), axis=1).mean()
    c = c + H[:, 2] * (((ball - c) @ H)[:, 2].max() - r * 1.005)     # its front stays where the lids lie on it
    a = np.radians(look.get('iris_size', 28.))                 # half the angle of the iris
    th = np.concatenate([np.linspace(0, a * 1.12, 34), np.linspace(a * 1.12, np.radians(105), 26)[1:]])
    k = 144
    ph = np.arange(k) * 2 * np.pi / k
    T, P = np.meshgrid(th, ph, indexing='ij')
    d = np.stack([np.sin(T) * np.cos(P), np.sin(T) * np.sin(P), np.cos(T)], -1).reshape(-1, 3)
    gx, gy = np.radians(gaze[0]), np.radians(gaze[1] + look['iris_up'])
    look_at = np.array([[np.cos(gx), 0, np.sin(gx)], [0, 1, 0], [-np.sin(gx), 0, np.cos(gx)]]) @ np.array([[1, 0, 0], [0, np.cos(gy), np.sin(gy)], [0, -np.sin(gy), np.cos(gy)]])
    local = d @ look_at.T                                      # in the head's frame
    n = local @ H.T
    bulge = 1 + .012 * smooth(1.15, .3, T / a).ravel()
    v = c + n * r * bulge[:, None]
    i = np.arange(len(th) - 1)[:, None] * k
    j = np.arange(k)
    f = np.stack([i + j, i + k + j, i + k + (j + 1) % k, i + (j + 1) % k], -1).reshape(-1, 4)

    rad, phi = (T / a).ravel(), P.ravel()
    g = np.random.default_rng(3)
    fibre = sum(np.cos(phi * m + g.uniform(0, 6.28) + rad * g.uniform(-1, 1)) * w for m, w in ((9, .25), (17, .3), (26, .3), (41, .3), (57, .25)))
    outer, mid, inner = map(rgb, look['iris'])                 # the ring, the iris, and around the pupil
    t = rad[:, None]
    iris = mid * (1 + .16 * fibre[:, None] * smooth(.3, .6, t) * smooth(1.02, .8, t))
    iris = iris * smooth(.30, .62, t) + inner * (1 - smooth(.30, .62, t))
    low = .5 - .5 * (np.sin(phi) * .85 - np.cos(phi) * .5)[:, None]     # light enters above on the left and leaves below on the right
    iris = iris * (.72 + 1.35 * low * smooth(.25, .7, t))
    iris = iris * (1 - smooth(.8, 1., t)) + outer * smooth(.8, 1., t)
    white = np.array([.97, .945, .93]) * np.ones((len(rad), 1))
    off = .2 * smooth(.2, .8, np.abs(local[:, :1]))           # redder towards the corners
    white = white * (1 - off) + np.array([.76, .46, .44]) * off
    col = iris * (1 - smooth(.95, 1.07, t)) + white * smooth(.95, 1.07, t)
    pupil = look.get('pupil', .37)
    col = col * smooth(pupil - .05, pupil + .05, t) + np.array([.035, .025, .035]) * (1 - smooth(pupil - .05, pupil + .05, t))
    # the upper lid's shadow
    q = (v - c) @ H
    lid = (human.v[LIDS[side][10]] - c) @ H
    top = lid[lid[:, 1] >= np.interp(lid[:, 0], [lid[:, 0].min(), lid[:, 0].max()], [lid[np.argmin(lid[:, 0]), 1], lid[np.argmax(lid[:, 0]), 1]]) - 1e-6]
    top = top[np.argsort(top[:, 0])]
    below = np.interp(q[:, 0], top[:, 0], top[:, 1]) - q[:, 1]
    col = col * (.62 + .38 * smooth(-.01, .07 * r / .15, below))[:, None]
    v -= n * (.06 * r * smooth(0, .025, -below))[:, None]         # and under the lid, it doesn't come through
    light = linear(np.clip(col, 0, 1)) * (.7 + .25 * smooth(.95, 1.07, t))
    # what the window and the sky put on it
    p = (q - look_at[:, 2] * r) / (r * np.sin(a))
    s = np.exp(-(np.maximum(np.linalg.norm((p[:, :2] - (-.32, .26)) / (1, 1.1), axis=1) - .15, 0) / .05) ** 2)
    s2 = np.exp(-(np.linalg.norm((p[:, :2] - (.42, -.42)) / (1.1, .8), axis=1) / .20) ** 2)
    on = (rad < 1.3)
    light = light * (1 - (s * on)[:, None]) + np.array([1.9, 1.85, 1.8]) * (s * on)[:, None] + np.array([.10, .09, .16]) * (s2 * on)[:, None]
    return Mesh(v, f, light, WET, 'head', shine=.12, gloss=90, sheen=.02, normals=n)


def aside(human, gaze):
    """Eyes that look aside, as illustrators draw them: not so far into their corners, nor from the viewer, that irises become slits."""
    x, _, z = human.R['head'][:, 2]
    yaw = np.degrees(np.arctan2(x, z))
    up = np.clip(gaze[1], -16, 3)                              # farther up, they would hide under their lids
    if abs(yaw) > 110: return np.array([gaze[0], up])
    to = np.sign(yaw)                                          # to where the face looks
    return np.array([to * np.clip(gaze[0] * to, -13, np.interp(abs(yaw), (0, 25, 36, 62), (12, 9, 4, -13))), up])


def corner(human, side, look):
    """What fills the eye's opening where the ball doesn't: the moist corner at the nose."""
    H = human.R['head']
    ring = human.v[LIDS[side][9]]
    mid, deep = ring.mean(0), H @ np.array([0, 0, 1.])
    v = np.vstack([ring, mid + (ring - mid) * .72 - deep * .015, mid + (ring - mid) * .4 - deep * .10])
    n = len(ring)
    i = np.arange(n)
    f = np.concatenate([np.stack([i, (i + 1) % n, (i + 1) % n + n, i + n], 1), np.stack([i, (i + 1) % n, (i + 1) % n + n, i + n], 1) + n])
    return Mesh(v, f, rgb(look['flush']) * .72, PLAIN, 'head', normals=np.tile(deep, (len(v), 1)))


def lashes(human, s, side, look):
    """The dark line of the upper lid, its lashes, and finer ones below."""
    H = human.R['head']
    g = np.random.default_rng(11)
    rim = LIDS[side][12]
    e = BASE[rim] - EYE[side]
    out = e[:, 0] * side                                       # -.13 at the nose, .13 at the temple
    lo, hi = np.argmin(out), np.argmax(out)
    chord = np.interp(out, [out[lo], out[hi]], [e[lo, 1], e[hi, 1]])
    upper = np.flatnonzero((e[:, 1] >= chord - 1e-9))
    lower = np.flatnonzero((e[:, 1] <= chord + 1e-9))
    upper, lower = [x[np.argsort(out[x])] for x in (upper, lower)]
    c = human.v[BALL[side]].mean(0)
    man = look['brow'].get('man')
    dark = rgb(look.get('lash', '#1d1214')) * (.6 if man else 1) + rgb(look['deep']) * (.4 if man else 0)              # a man's lids are no make-up
    long = look.get('lashes', 1.)
    meshes = []
    fine = s.v                                                 # vertices keep their numbers when the skin gets finer
    def line(idx, t):                                          # from the nose to the temple
        x = (out[idx] - out[lo]) / (out[hi] - out[lo])
        keep = np.concatenate([[True], np.diff(x) > .02])
        return PchipInterpolator(x[keep], fine[rim[idx][keep]])(np.clip(t, 0, x[keep][-1]))
    up = H.T @ (line(upper, .5) - line(lower, .5))
    shut = smooth(.07, .015, up[1])                            # lashes go down with the lid
    def outwards(p):                                           # from the ball, in the head's frame
        n = (p - c) @ H
        return n / np.linalg.norm(n, axis=1, keepdims=True)
    lift = lambda p: p + ((1 - shut) * (outwards(p) * .014 + (0, .002, look.get('lash_out', .017))) + shut * (outwards(p) * .030 - (0, .003, 0))) @ H.T
    # the line, thicker towards the temple, where it ends in a wing
    t = np.linspace(.05, 1, 40)
    p = lift(line(upper, t))
    wing = look.get('wing', 1.) * (1 - .7 * shut)
    p = np.vstack([p, *(p[-1] + np.array([[side * .022, .006 * wing, -.008], [side * (.03 + .022 * wing), .022 * wing, -.02]]) * (.3 if man else 1) @ H.T)])
    w = np.r_[np.interp(t, [.05, .3, .7, 1], [.004, .020, .030, .026]), .017, .001] * look.get('liner', 1.)
    w = w * (1 - shut) + shut * np.r_[np.interp(t, [.05, .3, .8, 1], [.004, .019, .021, .010]), .004, .001]      # closed eyes are a line
    meshes.append(strands(p[None], w[None], dark))
    # lashes stand in pointed tufts, the longest towards the temple
    k = 5
    t = np.linspace(.66, .99, k) + g.normal(0, .008, k)
    root = lift(line(upper, np.clip(t, 0, 1)))
    length = np.interp(t, [.45, .85, 1], [.024, .066, .064]) * long * g.uniform(.85, 1.1, k)
    fan = np.interp(t, [.3, .5, 1], [-.15, .35, 1.2])
    d = np.stack([side * np.sin(fan), np.cos(fan) * .55, np.full(k, .6)], 1)
    d = d * (1 - shut) + shut * (outwards(root) * .9 + np.stack([side * np.sin(fan) * .35, np.full(k, -.95), 0 * fan], 1))
    u = np.linspace(0, 1, 9)[None, :, None]
    lines = root[:, None] + ((d[:, None] * u * np.array([1, .35, 1]) + d[:, None] * np.array([.15, 1.05 - .9 * shut, -.3]) * u ** 2) * length[:, None, None]) @ H.T
    if not man: meshes.append(strands(lines, np.array([1, .9, .78, .64, .5, .36, .23, .11, .01]) * .017 * long, dark))
    # the lower lid has a soft line
    t = np.linspace(.30, 1, 24)
    p = line(lower, t) + H @ np.array([0, -.004, .006])
    meshes.append(strands(p[None], (.010 * smooth(.3, .8, t) * long)[None], look.get('lash_low', '#8a5c50')))
    return meshes


def browline(b):
    """The middle of a brow, from the nose to the temple."""
    line = np.array([(.125, 7.450), (.20, 7.464), (.30, 7.477), (.40, 7.483), (.48, 7.460), (.55, 7.415)])
    line[:, 1] -= .028
    if b.get('man'): line[:, 1] = 7.427, 7.440, 7.449, 7.447, 7.427, 7.393
    line[:, 0] = .125 + (line[:, 0] - .125) * b.get('long', 1.)
    line[:, 1] += b.get('up', 0) + np.array([0, .2, .7, 1, .7, 0]) * b.get('arch', 0) + (line[:, 0] - .3) * b.get('slant', 0)
    return line


def tears(human, s, side):
    """What stands on the lower lid before it falls."""
    H, rim = human.R['head'], LIDS[side][12]
    e = BASE[rim] - EYE[side]
    i = np.flatnonzero(e[:, 1] < -.02)
    i = i[np.argsort(e[i, 0])]
    p = _curve(s.v[rim[i]], np.linspace(.22, .84, 30)) + H @ np.array([0, .009, .012])
    w = .011 * np.sin(np.linspace(.2, 2.9, 30)) * (.8 + .2 * np.cos(np.linspace(0, 9, 30)))
    return strands(p[None], w[None], '#d8ccd4')


def brow(s, side, look):
    """Hairs that start upwards at the nose and lie down towards the temple. `brow`: colour, thickness, arch, length, height, slant."""
    b = dict(color='#4a3024', thick=1., arch=0., long=1., up=0., slant=0., count=620, hair=1., width=1.)
    b.update(look.get('brow', {}))
    g = np.random.default_rng(5 + side)
    k = int(b['count'])
    line = browline(b)
    t = g.beta(1.25, 1.05, k)
    half = np.interp(t, [0, .14, .5, .8, 1], [.014, .028, .029, .019, .004]) * b['thick'] * (.92 if b.get('man') else .82)
    a = g.uniform(-1, 1, k)
    root = _curve(line, t)
    d = norm(_curve(line, np.minimum(t + .02, 1.02)) - root)
    nrm = np.stack([-d[:, 1], d[:, 0]], 1)
    root = root + nrm * (a * half)[:, None]
    rise = np.interp(t, [0, .1, .35, 1], [1.05, .75, .4, .1]) - a * .30 + g.normal(0, .10, k)
    way = d * np.cos(rise)[:, None] + nrm * np.sin(rise)[:, None]
    length = np.interp(t, [0, .12, .35, 1], [.024, .045, .07, .055]) * b['hair'] * g.uniform(.75, 1.2, k)
    u = np.linspace(0, 1, 5)
    lie = d - nrm * a[:, None] * .35
    pts = root[:, None] + (way[:, None] * u[None, :, None] * (1 - .4 * u[None, :, None]) + lie[:, None] * .4 * u[None, :, None] ** 2) * length[:, None, None]
    pts[..., 0] *= side
    p, n = s.on(pts.reshape(-1, 2), np.tile(.004 + .010 * u * (1 - .4 * u), k))
    soft = (np.interp(t, [0, .22], [.7, 0]))[:, None]
    c = (rgb(b['color']) * .82 + rgb(look['deep']) * .18) * g.uniform(.8, 1.25, (k, 1)) * (1 - soft) + rgb(look['deep']) * soft
    return strands(p.reshape(k, 5, 3), np.array([.6, 1, .9, .55, .1]) * .0042 * b['width'], linear(np.clip(c, 0, 1)), kind=HAIR, looks=n)


def browshade(c, look):
    """The softness under a brow's hairs."""
    b = look.get('brow', {})
    line = browline(b)
    x = np.abs(c[:, 0])
    y = np.interp(x, line[:, 0], line[:, 1])
    h = np.interp(x, line[:, 0], [.024, .034, .032, .026, .018, .008]) * b.get('thick', 1.)
    return np.exp(-((c[:, 1] - y) / h) ** 2) * smooth(.10, .22, x) * smooth(line[-1, 0] + .02, line[-1, 0] - .06, x) * (c[:, 2] > .7)


RIMS = [np.r_[i[::-1], cKDTree(BASE).query(BASE[i[1:]] * (-1, 1, 1))[1]] for i in (UPPER, LOWER)]      # where the lips meet, from corner to corner
ACROSS = np.linspace(-1, 1, 41)                                                     # places along them


def mouth(human, s, look, smile):
    """The line between the lips and, where they part, the upper teeth and the tongue."""
    H = human.R['head']
    upper, lower = (PchipInterpolator(BASE[i, 0] / BASE[i[-1], 0], s.v[i])(ACROSS) for i in RIMS)
    gap = np.maximum((upper - lower) @ H[:, 1], 0)
    out = [seam(s, H, look, upper, gap)]
    if gap.max() > .03:
        middle = 1 - ACROSS ** 2
        out.append(between(H, upper, -(.5 + .25 * smooth(.3, .8, smile)) * np.maximum(gap - .008, 0) * middle ** .2, .03 + .07 * ACROSS ** 2, '#e8d5c3', (.45, .95, 1, .9)))
        out.append(between(H, upper - np.outer(gap, H[:, 1]), .42 * gap * middle ** .8, .07 + .06 * ACROSS ** 2, '#a4484a', (.8, .85, .6, .3)))
    return out


def seam(s, H, look, upper, gap):
    """A fine dark line, a little stronger in the middle and at the corners, where it ends in what the mouth says."""
    line = upper - np.outer(np.minimum(gap, .012) / 2, H[:, 1])
    left, right = (s.on([(side * x, 6.605) for x in (.240, .262)])[0] for side in (-1, 1))
    line = np.concatenate([left[::-1], line[2:-2], right]) + H[:, 2] * .014
    x = np.linspace(-1, 1, len(line))
    width = (.010 + .006 * np.exp(-(x / .2) ** 2) + .004 * np.exp(-((np.abs(x) - .8) / .12) ** 2)) * smooth(1.03, .8, np.abs(x)) * (1 - .7 * smooth(.02, .05, gap.max()))
    return strands(line[None], width[None], rgb(look['lips']) * (.42, .28, .3), view=H[:, 2])


def between(H, edge, height, deep, color, shades):
    """What one sees between parted lips, from the edge of one on: darker towards the corners, in a light of its own, as too little falls in there."""
    t = np.linspace(-.15, 1, len(shades) * 3)
    v = edge + np.multiply.outer(np.outer(t, height), H[:, 1]) - np.outer(deep, H[:, 2])
    shade = np.outer(np.interp(t, np.linspace(0, 1, len(shades)), shades), .5 + .5 * smooth(1, .6, np.abs(ACROSS)))
    k = len(edge)
    i = (np.arange(len(t) - 1)[:, None] * k + np.arange(k - 1)).ravel()
    c = linear(rgb(color) * shade.reshape(-1, 1) ** np.array([.8, 1.1, 1.1]))
    return Mesh(v.reshape(-1, 3), np.stack([i, i + 1, i + k + 1, i + k], 1), c, PLAIN, 'head', normals=np.tile(H[:, 2], (v.size // 3, 1)))


# ---- all of it

def regions(c):
    """Which of 'head', 'neck', 'body', 'hands' a place belongs to, as numbers 0 to 3."""
    out = np.full(len(c), 2)
    cut = np.interp(c[:, 2], [-.9, .2, .6, 1.1, 1.5], [6.35, 6.42, 6.30, 6.10, 6.02])
    out[(c[:, 1] > 5.45) & (np.abs(c[:, 0]) < .75)] = 1
    out[(c[:, 1] > cut) & (np.abs(c[:, 0]) < 1.1)] = 0
    elbow, wrist = joint('lowerarm01', 'L'), joint('wrist', 'L')
    side = np.abs(c[:, 0])
    out[(side > 3.5) & ((np.c_[side, c[:, 1:]] - wrist) @ unit(wrist - elbow) > -.1)] = 3          # the thumb, too
    return out


LAYERS = ('head', 'neck', 'body', 'hands')


def skin(human, id, levels=2, feeling='neutral', gaze=(0, 0)):
    """The whole skin of somebody, eyes, lashes, brows and teeth, in the layers 'head', 'neck', 'body' and 'hands'."""
    look, way = {'id': id, 'carved': 1., **PEOPLE[id].look}, feeling_of(id, feeling)
    look['has_hands'] = getattr(human, 'has_hands', True)                               # in sight
    look['brow'] = b = {'man': PEOPLE[id].body['sex'], **look.get('brow', {})}
    b['slant'], b['up'] = b.get('slant', 0) + way.get('slant', 0), b.get('up', 0) + way.get('brows', 0)
    look['shut'] = shut = max(getattr(human, 'lids', 0), way.get('eye_closure', 0))     # lids that are down are smooth, without a fold above them
    look['crease'] = look.get('crease', .5) * (1 - .8 * shut)
    look.setdefault('lines', float(np.clip((PEOPLE[id].body['age'] - 36) / 42, 0, 1)))
    look.setdefault('line', '#b0705c')
    look.setdefault('iris_up', -4 - 5 * PEOPLE[id].body['sex'])
    look['warmth'] = look.get('warmth', 1.) * (1 - .3 * PEOPLE[id].body['sex']) * way.get('blood', 1.)
    gaze = aside(human, np.array(gaze) + way.get('gaze', (0, 0)))
    b['long'] = b.get('long', 1.) * .92                                             # seen from the side, brows would end in the hair
    look.update(turns=not human.stands, carved=min(look['carved'], .5), iris_size=look.get('iris_size', 28.) * 1.07)
    s = Surface(human, levels, look['lines'] * .6, look.get('soft', .7))
    if look['has_hands']: s.n = relief(s, .5 * PEOPLE[id].body['sex'] + look['lines'])
    col, shine = colors(s, look)
    b = look.get('brow', {})
    m = (browshade(s.c, look) * b.get('shade', .45))[:, None]
    col = col * (1 - m) + linear(b.get('color', '#4a3024')) * m
    where = regions(s.c)[s.f].min(1)
    # the neck goes on under the head, so that there is something when the head turns
    top = np.interp(s.c[:, 2], [-.9, .2, .6, 1.1, 1.3], [6.95, 6.62, 6.42, 6.20, 6.14])
    under = (where == 0) & ((s.c[:, 1] < top) & (np.abs(s.c[:, 0]) < .7))[s.f].all(1)
    inside = inner(s.f)
    out = [Mesh(s.v, s.f[inside], '#4e1c20', PLAIN, 'head', normals=s.n)]
    for k, name in enumerate(LAYERS):
        f = s.f[((where == k) | under if name == 'neck' else where == k) & ~inside]
        i = np.unique(f)
        new = np.zeros(len(s.v), int)
        new[i] = np.arange(len(i))
        out.append(Mesh(s.v[i], new[f], col[i], FLESH, name, extra=shine[i], normals=s.n[i], veil=VEIL * (name == 'head')))
    out += years(s, col, look, feeling) + fine(s, col, look)
    if 'freckles' in look:
        g, k = np.random.default_rng(7), look['freckles']
        p = np.c_[g.normal(0, .27, k), 7.06 + g.normal(0, .075, k)]
        p = p[(np.hypot(np.abs(p[:, 0]) - .31, (p[:, 1] - 7.285) * 1.3) > .16) & (p[:, 1] > 6.9) & (np.abs(p[:, 0]) < .56)]
        out.append(dotted(s, col, p, g.uniform(.007, .016, len(p)), g.uniform(.25, .75, len(p)), '#cc8a66'))
    if 'mole' in look: out.append(dotted(s, col, [look['mole']], [.016], [.9], '#80503c'))
    for side in (-1, 1):
        out += [eye(human, side, look, gaze), corner(human, side, look)]
        out += lashes(human, s, side, look)
        out.append(brow(s, side, look))
        if way.get('tears'): out.append(tears(human, s, side))
    return out + mouth(human, s, look, way.get('mouth_corner_puller', 0))
