"""What people hold. A stance notes it in `human.held`, as the hands have it; here it becomes meshes."""
import numpy as np
import paint as p
import weaves
from human import unit, frame


def tube(path, radius, color, kind=p.CLOTH, sides=14, **k):
    """A round thing along a path; `radius` may differ on the way."""
    path = np.asarray(path, float)
    n = len(path)
    r = np.broadcast_to(radius, n)
    d = np.gradient(path, axis=0)
    d /= np.linalg.norm(d, axis=1, keepdims=True)
    a = unit(np.cross(d[0], (.31, .2, .93)))
    rings = []
    for i in range(n):
        a = unit(a - (a @ d[i]) * d[i])
        b = np.cross(d[i], a)
        t = np.linspace(0, 2 * np.pi, sides, endpoint=False)[:, None]
        rings.append(path[i] + r[i] * (np.cos(t) * a + np.sin(t) * b))
    return outward(p.Mesh(np.concatenate(rings), grid(n, sides), color, kind, 'props', **k), np.repeat(path, sides, 0))


def grid(rows, columns, closed=True):
    i, j = np.mgrid[:rows - 1, :columns if closed else columns - 1]
    a, b = i * columns + j, i * columns + (j + 1) % columns
    return np.stack([a, b, b + columns, a + columns], -1).reshape(-1, 4)


def lathe(profile, place, color, kind=p.CLOTH, sides=64, shape=None, **k):
    """What turns round an axis: `profile` has radii and heights, `place` a point and axes, `shape` may bend it."""
    at, F = place
    t = np.linspace(0, 2 * np.pi, sides, endpoint=False)
    pr = np.asarray(profile, float)
    x = np.stack([pr[:, :1] * np.cos(t), np.repeat(pr[:, 1:], sides, 1), pr[:, :1] * np.sin(t)], -1)
    if shape: x = shape(x, t)
    return outward(p.Mesh(x.reshape(-1, 3) @ np.asarray(F).T + at, grid(len(pr), sides), color, kind, 'props', **k), np.asarray(at) + np.asarray(F)[:, 1] * pr[:, 1].mean())


def box(at, F, size, color, kind=p.CLOTH, soft=.03, boards=0, **k):
    """A box with edges that are a little worn. `F` has its axes as columns, `size` the lengths; `boards`: how wide those are that it is made of."""
    s = np.array(size, float) / 2
    soft = min(soft, s.min() * .9)
    # Long sides have points on their way: ends may be inside other things, where no light is.
    steps = [np.concatenate([-h + soft * np.array([0, .3, .65]), np.linspace(soft - h, h - soft, 2 + int((h - soft) * 2.5)), h - soft * np.array([.65, .3, 0])]) for h in s]
    v, f, n, uv = [], [], 0, []
    for axis in range(3):
        long, across = sorted(((axis + 1) % 3, (axis + 2) % 3), key=lambda i: -size[i])
        for side in (-1, 1):
            a, b = np.meshgrid(steps[(axis + 1) % 3], steps[(axis + 2) % 3], indexing='ij')
            q = np.zeros((a.size, 3))
            q[:, axis], q[:, (axis + 1) % 3], q[:, (axis + 2) % 3] = side * s[axis], a.ravel(), b.ravel()
            g = grid(*a.shape, False)
            f.append((g if side > 0 else g[:, ::-1]) + n)
            v.append(q)
            uv.append(q[:, [long, across]] + (0, s[across]))                         # from an edge on
            n += len(q)
    if boards: k.update(weaves.on(np.concatenate(uv), weaves.planks(boards)))
    x = np.concatenate(v)
    inner = np.clip(x, soft - s, s - soft)
    d = x - inner
    x = inner + d / np.linalg.norm(d, axis=1, keepdims=True) * soft
    return outward(p.Mesh(x @ np.asarray(F).T + at, np.concatenate(f), color, kind, 'props', **k), at)


def outward(mesh, middle):
    """Turns a surface so that it looks away from its middle: a point, or one for each vertex."""
    if (mesh.normals * (mesh.v - middle)).sum() < 0: mesh.f = mesh.f[:, ::-1]
    return mesh


# ---- the things; each gets what the stance has noted

def stick(grip, way, foot, color='#7a4a30'):
    """A walking stick; its handle goes through the hand at `grip`, forwards along `way`."""
    grip, foot, way = np.array(grip, float), np.array(foot, float), unit(way)
    corner = grip + way * .62
    down = unit(foot - corner)
    t = np.linspace(0, 1, 10)[:, None]
    bend = (1 - t) ** 2 * (corner - way * .3) + 2 * t * (1 - t) * corner + t ** 2 * (corner + down * .3)
    path = np.concatenate([grip - way * np.linspace(.75, -.2, 8)[:, None] - np.c_[np.zeros(8), np.linspace(.1, 0, 8) ** 1.5, np.zeros(8)], bend,
                           corner + down * np.linspace(.45, np.linalg.norm(foot - corner), 30)[:, None]])
    r = np.interp(np.arange(len(path)), [0, 1, 12, 20, 47], [.08, .14, .13, .11, .09])
    return [tube(path, r, color, p.WET, shine=.35, gloss=30)]


def hat(at, up, front, felt='#5b4740', band='#2e2428'):
    """A soft hat."""
    F = frame(up, front)[:, [2, 0, 1]]
    crown = [(0, .98), (.3, .99), (.55, 1.), (.72, .96), (.82, .84), (.86, .6), (.9, .3), (.93, .12), (.95, .02)]
    brim = [(.95, .02), (1.05, -.02), (1.25, -.05), (1.45, -.02), (1.52, .03), (1.5, .05), (1.25, -.02), (1., .01)]
    def soft(x, t):
        x = x.copy()
        high = np.clip(x[..., 1] / .9, 0, 1)
        x[..., 0] *= .84
        x[..., 1] -= high ** 3 * .3 * np.exp(-(x[..., 0] / .2) ** 2)                               # the dent along the crown
        x[..., 0] *= 1 - .22 * high * np.exp(-((x[..., 2] - .6) / .35) ** 2)                       # and where fingers take it
        out = np.clip(np.hypot(x[..., 0] / .84, x[..., 2]) - .95, 0, 1)
        x[..., 1] += out * .25 * np.cos(2 * t) * -1
        return x
    ribbon = [(.915, .26), (.945, .26), (.965, .03), (.95, .02)]
    return [lathe(crown, (at, F), felt, shape=soft, grain=30), lathe(brim, (at, F), felt, shape=soft, grain=30), lathe(ribbon, (at, F), band, shape=soft)]


def cuffs(*wrists, size=1.):
    """Handcuffs: `wrists` are points with the forearms' directions."""
    out, ends = [], []
    for (at, along), other in zip(wrists, wrists[::-1]):
        F = frame(along, other[0] - at)
        t = np.linspace(0, 2 * np.pi, 40)[:, None]
        out.append(tube(at + .33 * size ** .5 * (np.cos(t) * F[:, 1] + np.sin(t) * F[:, 2] * .85), .06 * size, '#c9ccd6', p.METAL, shine=.9))
        ends.append(at + F[:, 1] * .38 * size ** .5)
    a, b = ends
    n = int(np.linalg.norm(b - a) / .2 / size) + 2
    hang = lambda k: a + (b - a) * k - np.array([0, .22, -.1]) * (1 - (2 * k - 1) ** 2)
    for i in range(n):
        c, d = hang((i + .5) / n), unit(hang((i + 1) / n) - hang(i / n))
        F = frame(d, (0, 0, 1) if i % 2 else (.3, 1, 0))
        t = np.linspace(0, 2 * np.pi, 24)[:, None]
        out.append(tube(c + np.cos(t) * F[:, 0] * .15 * size + np.sin(t) * F[:, 1] * .085 * size, .034 * size, '#c9ccd6', p.METAL, sides=8))
    return out


def pencil(tip, end, color='#c8452f'):
    tip, end = np.array(tip, float), np.array(end, float)
    d = end - tip
    return [tube([tip + d * k for k in (.12, .13, .5, .99, 1)], [.035, .042, .042, .042, .01], color, p.WET, shine=.4),
            tube([tip, tip + d * .06, tip + d * .121], [.004, .02, .04], '#e4c493'), tube([tip - d * .001, tip + d * .03], [.003, .012], '#2b2733')]


def sheet(at, F, size=(1.5, 2.1), lines=14, color='#f4ead6', board='#8a5a3a'):
    """A list on a board."""
    out = [box(at - F[:, 2] * .05, F, (size[0] + .12, size[1] + .16, .06), board, soft=.025)]
    n = 40
    u, v = np.meshgrid(np.linspace(-.5, .5, n), np.linspace(-.5, .5, n * 2), indexing='ij')
    q = np.stack([u * size[0], v * size[1], .012 + .02 * (v + .5) ** 3 * np.sin(u * 3 + 1)], -1).reshape(-1, 3)
    rng = np.random.default_rng(4)
    ink = np.ones((256, 192, 3), np.float32)
    ink[:] = p.linear(color)
    for i in range(lines):
        y, x = 28 + i * 15, 18
        while x < 170:
            w = int(rng.integers(8, 26))
            ink[y:y + 3, x:min(x + w, 172)] = p.linear('#5a5470')
            x += w + 6
        if i < 9: ink[y - 3:y + 5, 8:13] = p.linear('#b8402f')
    c = ink[np.clip(((.5 - v) * 255).astype(int), 0, 255), np.clip(((u + .5) * 191).astype(int), 0, 191)].reshape(-1, 3)
    out.append(p.Mesh(q @ F.T + at, grid(n, n * 2, False), c, p.CLOTH, 'props'))
    out.append(box(at + F[:, 1] * size[1] * .5, F, (.5, .16, .09), '#c9a24e', p.METAL))
    return out


def orange(at, radius=.37, color='#ee8b2b'):
    t = np.linspace(0, np.pi, 24)
    return [lathe(np.c_[np.sin(t) * radius, np.cos(t) * radius * .95], (np.array(at), np.eye(3)), color, p.WET, shine=.25, gloss=18, grain=25)]


def piano(at, F, width=9., wood='#7d4230'):
    """An upright piano that somebody sits at, whom we see over it; `at` is the middle of the keys' near edge, `F` their axes: right, up, to us."""
    out = []
    key, gap = .235, .012
    n = int(width * .92 / key)
    for i in range(n):
        x = (i - n / 2 + .5) * key
        out.append(box(at + F @ np.array([x, 0, .75]), F, (key - gap, .14, 1.5), '#f6ecdc', p.WET, shine=.4, gloss=40, soft=.02))
        if i % 7 in (0, 1, 3, 4, 5): out.append(box(at + F @ np.array([x + key / 2, .12, 1.0]), F, (.13, .14, .95), '#231d29', p.WET, shine=.5, soft=.02))
    out.append(box(at + F @ np.array([0, -.16, .75]), F, (width * .94, .16, 1.7), '#4a2620'))
    for s in (-1, 1): out.append(box(at + F @ np.array([s * width * .485, .05, .75]), F, (width * .05, .5, 1.75), wood, p.WET, shine=.3, gloss=25, soft=.05))
    front = at + F @ np.array([0, 0, 1.62])
    out.append(box(front + np.array([0, -.02, .03]), F, (width * 1.02, .3, .2), wood, p.WET, shine=.35, gloss=25, soft=.06))
    out.append(box(front + np.array([0, -4.1, -.1]), np.eye(3), (width, 8., .3), wood, p.WET, shine=.25, gloss=20, soft=.05, boards=1.2))
    return out


THINGS = dict(stick=stick, hat=hat, cuffs=cuffs, pencil=pencil, sheet=sheet, orange=orange, piano=piano)


def props(human, id='', feeling=''):
    """Meshes of all that a posed person holds."""
    return [m for thing, *how in getattr(human, 'held', []) for m in THINGS.get(thing, thing)(*how)]


def receiver(ear, mouth, color='#2a2430', back=(0, 0, 1)):
    """An old telephone's receiver: a bent handle between two cups that look a little towards each other; `back`: away from who listens."""
    ear, mouth = np.array(ear, float), np.array(mouth, float)
    d = unit(mouth - ear)
    F = frame(d, back)
    t = np.linspace(0, 1, 40)[:, None]
    bow = ear + (mouth - ear) * t + F[:, 1] * (.42 * np.sin(np.pi * t) ** .6 - .1)
    out = [tube(bow, np.interp(t[:, 0], [0, .14, .5, .86, 1], [.2, .17, .19, .17, .2]), color, p.WET, shine=.5, gloss=40)]
    cup = [(.01, -.26), (.17, -.25), (.3, -.17), (.38, -.04), (.45, .1), (.46, .2), (.42, .26), (.36, .23), (.01, .2)]
    for end, lean in ((ear, .28), (mouth, -.28)):
        at, axis = end - F[:, 1] * .2, unit(d * lean - F[:, 1])
        G = np.stack([np.cross(axis, F[:, 2]), axis, F[:, 2]], 1)
        out += [lathe(cup, (at, G), color, p.WET, shine=.5, gloss=40), lathe([(.44, .09), (.485, .11), (.485, .16), (.45, .18)], (at, G), '#d8a850', p.METAL, shine=.7)]
    return out


def cord(mouth, to):
    """The curly one of a telephone, from the receiver's mouth by so much."""
    t = np.linspace(0, 1, 400)[:, None]
    path = mouth + np.array(to) * t + np.array([0, -1.2, 0]) * np.sin(np.pi * t) + .07 * np.c_[np.sin(t * 240), 0 * t, np.cos(t * 240)]
    return tube(path, .035, '#2a2430', p.WET, sides=8)


def rope(path, radius=.14, color='#b98f5c', turns=1.6, across=(.2, .1, 1)):
    """Three strands that lie round each other."""
    path = np.asarray(path, float)
    d = np.r_[0, np.cumsum(np.linalg.norm(np.diff(path, axis=0), axis=1))]
    n = int(d[-1] / .04)
    u = np.linspace(0, d[-1], n)
    from scipy.interpolate import make_interp_spline
    q = make_interp_spline(d, path, k=min(3, len(path) - 1))(u)
    t = np.gradient(q, axis=0)
    t /= np.linalg.norm(t, axis=1, keepdims=True)
    a = np.cross(t, across)
    a /= np.linalg.norm(a, axis=1, keepdims=True)
    b = np.cross(t, a)
    w = u[:, None] * turns * 2 * np.pi
    return [tube(q + radius * .5 * (np.cos(w + k * 2.094) * a + np.sin(w + k * 2.094) * b), radius * .56, color, grain=25, sides=10) for k in range(3)]


def wrap(people, top, bottom=-8., color='#e6d8bf', room=.5, folds=1., shut=.35, held=1.9):
    """A large cloth round several people, that hangs from their shoulders and is held `shut` at an angle, 0 to the viewer, and `held` so far below its edge."""
    import gestures as g
    skin = np.unique(g.h.SKIN)
    pts = np.concatenate([w.v[skin[(g.HEAD[skin] < .5) & (sum(g.HAND.values())[skin] < .5)]] for w in people])
    c = np.array([pts[:, 0].mean(), 0, pts[:, 2].mean()])
    t = np.linspace(0, 2 * np.pi, 360, endpoint=False)
    d = np.c_[np.sin(t), np.cos(t)]
    ys = np.linspace(top, bottom, 120)
    rings, support = [], np.full(360, -9.)
    for y in ys:
        near = pts[np.abs(pts[:, 1] - y) < .35]
        s = ((near[:, [0, 2]] - c[[0, 2]]) @ d.T).max(0) if len(near) else support
        support = np.maximum(s, support - .012)                                   # cloth falls straight from what is widest
        rings.append(support.copy())
    s = np.array(rings)
    # From how far it reaches each way to its outline.
    s1 = (np.roll(s, -1, 1) - np.roll(s, 1, 1)) / (2 * t[1])
    x = s[..., None] * d + s1[..., None] * np.c_[np.cos(t), -np.sin(t)]
    r = np.linalg.norm(x, axis=2)
    from scipy.ndimage import gaussian_filter, map_coordinates
    r = np.array([np.interp(t, *_sorted(np.arctan2(q[:, 0], q[:, 1]) % (2 * np.pi), k)) for q, k in zip(x, r)])
    r = gaussian_filter(r, (5, 7), mode=('nearest', 'wrap'))
    down = (top - ys)[:, None]
    a = (t - shut + np.pi) % (2 * np.pi) - np.pi
    from_hand = np.hypot(a * 2.6, (down - held))
    fan = np.arctan2(a * 2.6, down - held)
    wave = .10 * np.sin(fan * 15) * np.exp(-(from_hand / 3.2) ** 2) + .07 * np.sin(t * 23 + 1.5 * np.sin(t * 3)) * np.clip(down / 3, 0, 1) + .05 * np.sin(t * 41 + down) * np.clip(down / 4, 0, 1)
    r = r + room + folds * wave - .15 * np.exp(-(from_hand / .5) ** 2)
    v = np.stack([c[0] + r * np.sin(t), np.broadcast_to(ys[:, None] - 1.1 * np.exp(-(a / .75) ** 2) * np.exp(-down / 2.5) + .06 * np.sin(t * 9), r.shape), c[2] + r * np.cos(t)], -1)
    lip = v[:1] * 1.
    lip[..., [0, 2]] = c[[0, 2]] + (lip[..., [0, 2]] - c[[0, 2]]) * .93
    v = np.concatenate([lip, v])
    v = np.concatenate([v[:, -6:], v, v[:, :6]], 1)                              # three times as fine, round its seam too
    at = np.meshgrid(np.linspace(0, len(v) - 1, 3 * len(v)), 6 + np.arange(1080) / 3, indexing='ij')
    v = np.stack([map_coordinates(v[..., k], at, order=3, mode='nearest') for k in range(3)], -1)
    m = p.Mesh(v.reshape(-1, 3), grid(len(v), 1080), color, p.CLOTH, 'props')
    return outward(m, np.repeat(np.c_[np.full(len(v), c[0]), v[:, 0, 1], np.full(len(v), c[2])], 1080, 0))


def _sorted(a, r):
    i = np.argsort(a)
    return np.r_[a[i] - 2 * np.pi, a[i], a[i] + 2 * np.pi], np.r_[r[i], r[i], r[i]]


def loaf(at, way, size=.5, crust='#b8702f', crumb='#f6e2b8'):
    """Half a loaf; `way` is where it was broken."""
    F = frame(unit(way), (0, 1, .2))[:, [1, 0, 2]]
    rng = np.random.default_rng(3)
    prof = np.array([(.02, -1.25), (.35, -1.2), (.68, -.95), (.9, -.5), (.97, 0), (.95, .24), (.88, .3), (.001, .3)])
    at_ = np.r_[np.linspace(0, 5, 50), np.linspace(5, 7, 70)[1:]]
    pr = np.c_[np.interp(at_, range(8), prof[:, 0]), np.interp(at_, range(8), prof[:, 1])]
    t = np.linspace(0, 2 * np.pi, 128, endpoint=False)
    inside = np.clip((at_ - 5) / .7, 0, 1)[:, None]                                          # where it was torn, and is full of small holes
    x, z = pr[:, :1] * np.cos(t), pr[:, :1] * np.sin(t)
    deep = np.zeros(x.shape)
    for r in np.r_[rng.uniform(.05, .08, 14), rng.uniform(.02, .04, 90)]:
        a, b = rng.uniform(0, 2 * np.pi), .9 * np.sqrt(rng.random())
        deep = np.maximum(deep, r * np.exp(-(((x - b * np.cos(a)) ** 2 + (z - b * np.sin(a)) ** 2) / (r * rng.uniform(.5, .8)) ** 2) ** 2))
    torn = .08 * np.sin(x * 5 + z * 2 + 1) * np.cos(z * 4 - x) + .03 * np.sin(x * 9 + z * 4 + 2) * np.sin(z * 8 - x * 3)
    def shape(x, t):
        x = x.copy()
        x[..., 1] += (torn + .06 - deep * 1.1) * inside + .04 * np.sin(3 * t + 1) * np.clip(pr[:, 1:] + .3, 0, .6) * (1 - inside)
        x[..., 2] *= .75
        return x * size
    cut = np.exp(-((((pr[:, 1:] * 1.15 + .3 * np.sin(t) + .2) % .52) - .26) / .055) ** 2) * np.clip(np.cos(t - 1.2) + .5, 0, 1)             # it was scored, and dusted with flour
    skin = p.linear(crust) * (1 + .35 * np.clip(pr[:, 1:] + .1, 0, .4) * (1 - inside))[..., None] * np.ones((1, 128, 1)) * (1 - .8 * cut[..., None]) + .8 * cut[..., None] * p.linear('#efcf96')
    c = skin * (1 - inside[..., None]) + p.linear(crumb) * (1 - 1.7 * deep[..., None] * (.5, 1, 1.6)) * inside[..., None]
    return [lathe(pr, (np.array(at, float), F), np.maximum(c, .01).reshape(-1, 3), sides=128, shape=shape, grain=18)]


def microphone(top, foot, color='#8f8a98'):
    top, foot = np.array(top, float), np.array(foot, float)
    d = unit(top - foot)
    t = np.linspace(0, np.pi, 90)
    F = frame(d, (0, 0, 1))[:, [1, 0, 2]]
    return [tube([foot, foot + (top - foot) * .5, top - d * .5], .07, '#2d2733', p.METAL), lathe(np.c_[np.sin(t) ** .6 * (.24 + .014 * np.sin(t * 22)) + .001, -np.cos(t) * .38], (top, F), color, p.METAL, bump=0, shine=.8, gloss=30),
            tube([top - d * .62, top - d * .3], [.1, .16], '#c9a24e', p.METAL), tube([top - d * .02, top + d * .04], .262, '#c9a24e', p.METAL)]


def paper(at, F, size=(1.7, 2.2)):
    """A written page."""
    return [sheet(at, F, size, lines=13)[1]]


def table(y, near, far, color='#8a4a34', width=12., thick=.35):
    """A table's or a bar's top, from the depth `far` to `near`, with its front."""
    m = (near + far) / 2
    return [box((0, y - thick / 2, m), np.eye(3), (width, thick, near - far), color, p.WET, soft=.08, shine=.25, gloss=25, boards=1.8),
            box((0, y - 5, near - .35), np.eye(3), (width, 9.4, .3), color, p.WET, soft=.04, shine=.1, gloss=15, boards=2.)]


def cello(foot, top, front, color='#9a4a22'):
    """From the tip it stands on to its scroll; `front` is where the strings look. Gives the meshes, and places along the strings."""
    foot, top = np.array(foot, float), np.array(top, float)
    up = unit(top - foot)
    F = frame(up, front)[:, [2, 0, 1]]
    F[:, 0] = np.cross(F[:, 1], F[:, 2])
    place = lambda x, y, z=0.: foot + F @ np.array([x, y, z])
    h = np.linspace(0, 1, 70)
    wide = np.interp(h, [0, .03, .1, .2, .3, .36, .38, .42, .49, .56, .59, .61, .7, .82, .93, .98, 1], [.02, .95, 1.75, 2.08, 1.95, 1.74, 1.5, 1.2, 1.1, 1.2, 1.44, 1.56, 1.64, 1.56, 1.1, .45, .02])
    wide = np.convolve(np.pad(wide, 1, 'edge'), np.ones(3) / 3, 'valid')
    def shape(x, t):
        c, s = np.cos(t), np.sin(t)
        flat = np.sign(s) * np.abs(s) ** .35                                       # ribs are straight, the plates a little arched
        x = x.copy()
        x[..., 2] = flat * .5 * np.minimum(1, wide[:, None] * 2) + s * .12
        x[..., 0] = wide[:, None] * np.sign(c) * np.abs(c) ** .6
        return x
    out = [lathe(np.c_[wide, 1.4 + h * 7.5], (foot, F), color, p.WET, sides=90, shape=shape, shine=.45, gloss=35, grain=30)]
    L = np.linalg.norm(top - foot)
    out.append(tube([foot, place(0, 1.6)], .05, '#4a4650', p.METAL))
    out.append(tube([place(0, 8.6, .3), place(0, L - .9, .25), place(0, L - .3, 0)], [.26, .2, .17], color, p.WET, shine=.4))
    t = np.linspace(0, 4.5 * np.pi / 2, 40)
    r = .34 * (1 - t / 9)
    out.append(tube([place(0, L - .25 + a * np.cos(b), -.3 + a * np.sin(b)) for a, b in zip(r, t)], np.linspace(.16, .08, 40), color, p.WET, shine=.4))
    out.append(box(place(0, 8.2, .72), F @ np.array([[1, 0, 0], [0, 1, 0], [0, 0, 1.]]), (.42, 5.6, .1), '#241c22', p.WET, shine=.4))
    out.append(box(place(0, 4.35, .85), F, (.95, .12, .5), '#d8a566', p.CLOTH))
    out.append(box(place(0, 2.9, .8), F, (.5, 1.6, .1), '#241c22', p.WET))
    for x in (-.15, -.05, .05, .15):
        out.append(tube([place(x, 3.5, .88), place(x * 1.6, 4.35, 1.13), place(x, L - .8, .62)], .016, '#e8e2ee', p.METAL, sides=6))
        out.append(tube([place(-.55 if x < 0 else .55, L - .75 + x * 2, .1), place(0, L - .75 + x * 2, .1)], .06, '#241c22', p.WET))
    for m in (-1, 1):
        q = np.linspace(-1, 1, 24)
        out.append(tube([place(m * (.78 + .13 * np.sin(a * 2.4)), 4.35 + a * .85, .66 - .05 * abs(a)) for a in q], .032 + .03 * np.abs(q) ** 6, '#2a1512'))
    return out, place


def bow(frog, tip, hair):
    """A cello's bow; `hair` is which way its hair lies."""
    frog, tip = np.array(frog, float), np.array(tip, float)
    o = unit(hair)
    t = np.linspace(0, 1, 30)[:, None]
    return [tube(frog + (tip - frog) * t + o * .1 * np.sin(np.pi * t), np.linspace(.06, .04, 30), '#6a2f1c', p.WET, shine=.4), tube([frog + o * .22, tip + o * .2], .035, '#f3ead8'),
            tube([frog + o * .02, frog + o * .22], .09, '#241c22', p.WET), tube([tip, tip + o * .2], .05, '#f3ead8')]


def fork(at, F=np.eye(3)):
    """It points along `F`'s third axis, away from it, and is held at the place."""
    silver, x = dict(kind=p.METAL, shine=.9, gloss=40), lambda a, z: at + F @ np.array([a, 0, -z])
    return [tube([x(0, -1.4), x(0, -.6), x(0, .5)], np.array([.11, .08, .06]), '#dcdce8', **silver), tube([x(0, .45), x(0, .6), x(0, .85)], np.array([.07, .19, .19]), '#dcdce8', **silver),
            *[tube([x(a, .8), x(a, 1.5)], .038, '#dcdce8', **silver) for a in (-.15, 0, .15)]]


def headphones(at, F, size=1., steel='#b9bccb', black='#2a2438'):
    """The harbour radio's. `at` is the top of their bow, and `F` has the way from ear to ear, up, and to the front. Gives the meshes, and places on them: an ear's middle is at (1, -1.32)."""
    q = lambda x, y, z=0.: at + F @ np.array([x, y, z], float) * size
    a = np.linspace(-1.8, 1.8, 60)
    bow = lambda r, z, k=a: [q(r * np.sin(b), r * np.cos(b) - 1, z) for b in k]
    out = [tube(bow(1, z), .035 * size, steel, p.METAL, shine=.8) for z in (-.1, .1)]
    out.append(tube(bow(1, 0, a[16:44]), np.interp(np.arange(28), (0, 2, 25, 27), (.04, .13, .13, .04)) * size, '#7a4630', p.WET, shine=.3, gloss=20))
    from scipy.interpolate import make_interp_spline
    def turned(side, color, **k):
        side = make_interp_spline(range(len(side)), np.array(side))(np.linspace(0, len(side) - 1, 50))
        return lathe(side * size, (place, G), color, p.WET, **k)
    for m in (-1, 1):
        place, G = q(m, -1.32), F @ np.stack([(0, 1, 0), (m, 0, 0), (0, 0, m)], 1)
        out += [turned([(.005, .3), (.2, .3), (.24, .24), (.4, .2), (.47, .1), (.47, -.06), (.42, -.1)], black, shine=.5, gloss=40),
                turned([(.3, -.08), (.42, -.08), (.5, -.16), (.47, -.28), (.36, -.3), (.26, -.22), (.24, -.12), (.005, -.12)], '#54383a', shine=.25, gloss=18),
                lathe(np.array([(.25, .2), (.26, .255), (.22, .315), (.005, .32)]) * size, (place, G), '#c98f3a', p.METAL, shine=.7)]
        out += [tube([q(.97 * m, -1.2, z), q(.99 * m, -1.32, 3.6 * z)], .035 * size, steel, p.METAL, shine=.8) for z in (-.1, .1)]
    return out, q
