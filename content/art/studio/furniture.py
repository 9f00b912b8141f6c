"""Larger things in full pictures, in the same light as the people on them. Each stands on a place of the ground; `F` has its axes: forward, up, and its right."""
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter, minimum_filter
import paint as p
import weaves
from human import frame, turn, unit
from props import box, grid, lathe, outward, tube


def ahead(degrees):
    """Axes of what faces so many degrees to the viewer's right."""
    a = np.radians(degrees)
    x = np.array([np.sin(a), 0, np.cos(a)])
    return np.stack([x, (0, 1, 0), np.cross(x, (0, 1, 0))], 1)


def ring(at, F, radius, thick, color, kind=p.CLOTH, part=(0, 360), **k):
    """A ring about the third axis, or a part of it."""
    t = np.radians(np.linspace(*part, 90))[:, None]
    return tube(at + F @ np.array([0, 0, 0]) + radius * (np.cos(t) * F[:, 0] + np.sin(t) * F[:, 1]), thick, color, kind, sides=12, **k)


def bicycle(at, F, red='#c8362f', pedals=(-1, 1)):
    """A red one. Gives its meshes, and a function of places on it: forward, up, right, from under its cranks."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    pipe = lambda r, color, *q, **k: tube([place(*a) for a in q], r, color, **{'kind': p.WET, 'shine': .45, 'gloss': 35, **k})
    steel, out = '#c9c6d2', []
    for x in (-4.7, 5.7):
        hub = place(x, 3.35)
        out += [ring(hub, F, 3.2, .17, '#2a2530', shine=.1), ring(hub, F, 3.0, .07, steel, p.METAL), tube([place(x, 3.35, -.5), place(x, 3.35, .5)], .13, steel, p.METAL),
                ring(hub, F, 3.5, .1, red, p.WET, (15, 175) if x < 0 else (40, 170), shine=.45)]
        for i in range(20):
            a, m = i * np.pi / 10, (i % 2 - .5) * .5
            out.append(tube([place(x + .12 * np.cos(a), 3.35 + .12 * np.sin(a), m), place(x + 3 * np.cos(a + .1), 3.35 + 3 * np.sin(a + .1))], .018, steel, p.METAL, sides=6))
    low, seat, head, neck = (0, 2.8), (-1.5, 7.5), (4.1, 8.0), (4.45, 6.7)
    out += [pipe(.17, red, low, seat), pipe(.17, red, (-1.35, 7.1), (4.15, 7.8)), pipe(.19, red, low, neck), pipe(.2, red, neck, head)]
    for z in (-.35, .35):
        out += [pipe(.1, red, (0, 2.8, z * .6), (-4.7, 3.35, z)), pipe(.1, red, (-1.4, 7.1, z * .5), (-4.7, 3.35, z)), pipe(.11, red, (*neck, z * .9), (4.9, 5.1, z), (5.25, 4.1, z), (5.7, 3.35, z))]
    out += [pipe(.1, steel, seat, (-1.75, 8.4), kind=p.METAL), pipe(.11, steel, head, (3.8, 9.75), kind=p.METAL)]
    t = np.linspace(-1, 1, 50)
    bar = [(3.8 + .35 * np.cos(a * 2.2) - 1.2 * max(abs(a) - .5, 0) ** 1.1, 9.75 + .45 * np.sin(min(abs(a) * 2, 1) * np.pi / 2), 2.8 * a) for a in t]
    out.append(tube([place(*a) for a in bar], .1, steel, p.METAL))
    for end, *grip in (bar[:9], bar[:-10:-1]):
        end, grip = place(*end), [place(*a) for a in grip]
        out.append(tube([end + (end - grip[0]) * .1, end, *grip], [.001] + [.16] * 9, '#4a2c2a', grain=20))
    # The saddle, narrower to the front.
    profile = [(0, -.24), (.6, -.2), (1, .02), (.93, .2), (.6, .27), (0, .27)]
    def saddle(x, t):
        x = x.copy()
        far = x[..., 0]
        x[..., 2] *= np.interp(far, [-1, -.4, .2, 1], [.75, .95, .5, .16])
        x[..., 0] = far * 1.35 + .35
        return x
    out.append(lathe(profile, (place(-1.8, 8.55), F), '#5a3326', p.WET, shape=saddle, shine=.35))
    bell = np.linspace(0, np.pi / 2, 12)
    out.append(lathe(np.c_[np.cos(bell) * .32, np.sin(bell) * .26], (place(3.55, 10.33, 1.15), F), '#e6c25a', p.METAL))
    out.append(ring(place(0, 2.8, .38), F, .95, .07, steel, p.METAL))
    for z in pedals:
        foot = (1.25 * z, 2.8 - 1.05 * z)
        out += [tube([place(0, 2.8, .5 * z), place(*foot, .6 * z)], .09, steel, p.METAL), box(place(*foot, 1.1 * z), F, (.75, .2, .9), '#2a2530')]
    return out, place, [place(*bar[4]), place(*bar[-5])]


def chair(at, F, wood='#c58a50', seat=4.5, wide=5.2, deep=4.6, arms=True):
    """A carver's chair, quite plain; it stands on the middle between its feet."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    look = dict(kind=p.WET, shine=.22, gloss=18, soft=.07, grain=24)
    def beam(a, b, thick, flat=None):
        a, b = place(*a), place(*b)
        G = frame(b - a, F[:, 0] if abs(unit(b - a) @ F[:, 0]) < .8 else F[:, 1])
        return box((a + b) / 2, G, (np.linalg.norm(b - a), thick, flat or thick), wood, **look)
    out, w, d = [], wide / 2, deep / 2
    for z in (-w, w):
        out += [beam((d, 0, z), (d, seat + 2.3 * arms, z), .42), beam((-d - .3, 0, z), (-d, seat, z), .42), beam((-d, seat, z), (-d - .9, seat + 5.2, z), .4), beam((d, 1.6, z), (-d, 1.6, z), .28)]
        if arms: out.append(beam((d + .35, seat + 2.35, z), (-d - .5, seat + 2.6, z), .28, .62))
    out.append(box(place(0, seat - .12), F, (deep + .3, .34, wide + .25), wood, **look))
    out.append(beam((d, seat - .5, -w), (d, seat - .5, w), .5, .25))
    for k in (1.5, 2.6, 3.7, 4.9): out.append(beam((-d - .9 * k / 5.2, seat + k, -w), (-d - .9 * k / 5.2, seat + k, w), .2, .55 if k < 4.8 else .8))
    return out


BUTTONS = 2.5, 1.7, 1.5          # how far apart they are on a sofa's back, and its two rows, and how high the lower one is


def _buttoned(x, y):
    """How far a back that is drawn in by buttons stands out, 0 to 1, and how near each place is to one. Folds go crosswise from button to button, and straight on from there."""
    wide, tall, low = BUTTONS
    k = (y - low) / (2 * tall)
    up = np.clip(k, 0, .5)
    folds = np.abs(np.sin(np.pi * (up + x / wide)) * np.sin(np.pi * (up - x / wide)))
    row = np.where(k < .25, 0, 1)
    aside = ((x / wide - row / 2 + .5) % 1 - .5) * wide
    return (folds / (folds + .12)) ** .7, np.exp(-(aside ** 2 + (y - low - row * tall) ** 2) / .035)


def sofa(at, F, wide=16., deep=5.6, high=5.4, arms=(-1, 1), sunk=(), color='#2b9482'):
    """Della's, which has buttons; `at` is the middle of its seat, 4.2 above the ground, and `F` has its axes: right, up, out of its front. `arms`: which it has in sight, the left one as -1; `sunk`: where somebody sits, to the right and out of its front."""
    place, look = lambda q: np.asarray(at, float) + np.asarray(q, float) @ F.T, dict(kind=p.CLOTH, sheen=.5, grain=20)
    foot, thick = -deep / 2, .75
    # The back: up its front, round its top, and down behind.
    a = np.linspace(0, np.pi, 40)
    side = np.concatenate([np.c_[np.linspace(foot + .5, foot, 240), np.linspace(-1, high - thick, 240)], np.c_[foot - thick + thick * np.cos(a), high - thick + thick * np.sin(a)], [[foot - 2 * thick, -3]]])
    x, (z, y) = np.linspace(-wide / 2, wide / 2, int(wide * 40))[:, None], side.T
    out, button = _buttoned(x, y)
    front = np.clip((z - foot + thick) / thick, 0, 1)
    end = np.sqrt(np.clip(1 - ((np.abs(x) - wide / 2 + 1.4) / 1.4).clip(0, 1) ** 2, .01, 1))
    z = foot - thick + (z - foot + thick + front * (.42 * out - .12 * button)) * end
    y = y - 1.1 * (1 - end) * np.clip(y / high, 0, 1)
    meshes = [outward(p.Mesh(place(np.stack([np.broadcast_to(x, z.shape), y, z], -1).reshape(-1, 3)), grid(*z.shape, False), color, **look), place((0, 0, foot - thick)))]
    wide_, tall, low = BUTTONS
    for row in (0, 1):
        for k in np.arange(np.ceil((.6 - wide / 2) / wide_ - row / 2), (wide / 2 - .6) / wide_ - row / 2) + row / 2:
            h = low + row * tall
            meshes.append(lathe([(.01, .12), (.11, .09), (.17, .03), (.18, 0)], (place((k * wide_, h, foot + .5 * (1 - (h + 1) / (high - thick + 1)) + .02)), F[:, [0, 2, 1]]), '#1f6e62', sheen=.4))
    # Two cushions, which give way, and what they lie on.
    for m in (-1, 1):
        q = np.array([m * wide / 4, -.75, .2])
        cushion = box(q, np.eye(3), (wide / 2 - .06, 1.5, deep + .5), color, soft=.5, **look)
        u, v, w = ((cushion.v - q) / (wide / 4, .75, deep / 2 + .25)).T
        cushion.v[:, 1] += .3 * (1 - u ** 4) * (1 - w ** 4) * np.clip(v, -.3, 1)
        for i, k in sunk: cushion.v[:, 1] -= .45 * np.exp(-((cushion.v[:, 0] - i) ** 2 + (cushion.v[:, 2] - k) ** 2) / 4) * np.clip(v, 0, 1)
        cushion.v, cushion._n = place(cushion.v), None
        meshes.append(cushion)
    meshes.append(box(place((0, -2.3, 0)), F, (wide + .2, 1.7, deep + .3), color, soft=.2, **look))
    for m in (-1, 1):
        meshes += [lathe([(.01, -4.2), (.2, -4.2), (.36, -3.1), (.01, -3.1)], (place((m * (wide / 2 - .6), 0, z)), F), '#5e3838', p.WET, shine=.35) for z in (deep / 2 - .5, .5 - deep / 2)]
    for m in arms:
        x, front = m * (wide / 2 + .5), deep / 2 + .45
        meshes += [box(place((x, -.6, .2)), F, (1.5, 5, deep + .4), color, soft=.35, **look),
                   tube(place([(x, 1.95, z) for z in np.linspace(foot - 1, front, 40)]), 1.05 * np.sqrt(np.clip(1 - np.linspace(-1, 1, 40) ** 16, .002, 1)), color, sides=48, sheen=.5, grain=20),
                   ring(place((x, 1.95, front - .02)), F, .68, .07, '#1f6e62', sheen=.4)]
    return meshes


def pillow(at, F, size, color, under):
    """A soft one, with pointed corners. Whoever lies on its front sinks into it: `under` are points of them."""
    wide, high, thick = np.array(size, float) / 2
    n = 150
    u, v = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, n), indexing='ij')
    puffed = ((1 - u ** 4) * (1 - v ** 4)) ** .5
    x, y = u * wide * (.93 + .07 * v ** 2), v * high * (.9 + .1 * u ** 2)
    near, far = puffed * thick, -puffed * thick
    a, b, deep = ((under - at) @ F / (wide, high, 1)).T
    i, j = (((k + 1) / 2 * (n - 1)).round().astype(int) for k in (a, b))
    on, hollow = (i >= 0) & (i < n) & (j >= 0) & (j < n), near.copy()
    np.minimum.at(hollow, (i[on], j[on]), deep[on] - .15)
    pressed = gaussian_filter(minimum_filter(hollow, 15), 5, mode='nearest')
    middle = np.argwhere(pressed < near - .2).mean(0) / (n - 1) * 2 - 1
    creases = np.sin(9 * np.arctan2(v - middle[1], u - middle[0]) + 2 * u) ** 2 * np.exp(-(near - pressed) / .3)
    near = np.maximum(np.minimum(near, pressed) - .09 * creases * puffed, far)
    side = lambda z: np.stack([x, y, z], -1).reshape(-1, 3)
    f = grid(n, n, False)
    return outward(p.Mesh(np.concatenate([side(near), side(far)]) @ F.T + at, np.concatenate([f, f[:, ::-1] + n * n]), color, p.CLOTH, 'props', sheen=.3, grain=24), at)


def rock(at, size, seed=1, color='#8d93a6', weed='#4f6b4a', low=-.1):
    """A rock with flat faces, as large as `size`; weed grows on its lower part."""
    rng = np.random.default_rng(seed)
    n = rng.normal(size=(150, 3))
    n = np.concatenate([n / np.linalg.norm(n, axis=1, keepdims=True), [[0, 1, 0]]])
    far = np.r_[rng.uniform(.86, 1.02, 150), .84]
    a, b = np.meshgrid(np.linspace(.02, np.pi - .02, 170), np.linspace(0, 2 * np.pi, 340, endpoint=False), indexing='ij')
    d = np.stack([np.sin(a) * np.cos(b), np.cos(a), np.sin(a) * np.sin(b)], -1).reshape(-1, 3)
    k = far / np.maximum(d @ n.T, 1e-3)
    face = k.argmin(1)
    v = d * k.min(1, keepdims=True) * size / 2
    green = np.clip((low - d[:, 1:2] + .12 * np.sin(v[:, :1] * 3 + np.sin(v[:, 2:] * 4))) / .15, 0, 1)
    shade = rng.uniform(.75, 1.15, 151)[face] * (1 + .1 * np.sin(v @ [9.1, 3.7, 6.3]) * np.sin(v @ [-4., 7, 5]))
    return outward(p.Mesh(v + at, grid(170, 340), (p.linear(color) * (1 - green) + p.linear(weed) * green) * shade[:, None], p.WET, 'props', shine=.18, gloss=14), np.asarray(at, float))


def flung(boxes, size, at, ways, color='#efe4cc', steps=(60, 19), lift=(.06, .065, 0), n=64):
    """A large cloth that lay over boxes, (middle, half its size) each, and is pulled off: of its edge, the points `ways` = {place along it: where to}
    are taken away. `steps`: how long it lay, and how long it has been flying, with a `lift` of air under it."""
    from scipy.ndimage import zoom
    u = np.linspace(-.5, .5, n)
    x = np.stack(np.meshgrid(u * size[0], [0.], u * size[1], indexing='ij'), -1)[:, 0] + at
    x[..., 1] += .02 * np.random.default_rng(4).standard_normal((n, n))
    old, d = x.copy(), np.array([size[0], size[1]]) / (n - 1)
    pairs = []
    for dx, dz, k, stiff in ((1, 0, d[0], 1), (0, 1, d[1], 1), (1, 1, np.hypot(*d), .5), (1, -1, np.hypot(*d), .5), (3, 0, d[0] * 3, .12), (0, 3, d[1] * 3, .12)):
        i, j = np.meshgrid(np.arange(n - dx), np.arange(max(0, -dz), n - max(0, dz)), indexing='ij')
        step = max(dx, abs(dz))
        for half in (0, 1):                                                          # of which no two have a point in common
            o = ((i if dx else j) // step % 2 == half)
            pairs.append(((i[o], j[o]), (i[o] + dx, j[o] + dz), k, stiff))
    held = {int(round((k + .5) * (n - 1))): np.array(to, float) for k, to in ways.items()}
    for step in range(sum(steps)):
        pulled = step - steps[0]
        if pulled == 0: start = {k: x[k, -1].copy() for k in held}
        v = (x - old) * (.985 if pulled < 0 else .97)
        old = x.copy()
        x = x + v + ((0, -.012, 0) if pulled < 0 else np.array(lift) * (.7 + .5 * np.sin(u * 9)[:, None, None]))
        for _ in range(24 if step < sum(steps) - 3 else 160):
            for a, b, k, stiff in pairs:
                e = x[b] - x[a]
                L = np.linalg.norm(e, axis=1, keepdims=True)
                e *= stiff / 2 * (1 - k / L) * ((L > k) | (stiff < 1))
                x[a] += e; x[b] -= e
            for k, to in held.items():
                if pulled >= 0: x[k, -1] = start[k] + (to - start[k]) * min(1, (pulled + 1) / (steps[1] - 3))
        for middle, half in boxes:
            q = x - middle
            out = np.array(half) + .12 - np.abs(q)
            inside = (out > 0).all(-1)
            if inside.any():
                near = out[inside].argmin(-1)
                r = np.arange(len(near))
                w = q[inside]
                w[r, near] += np.where(w[r, near] < 0, -1, 1) * out[inside][r, near]
                x[inside] = w + middle
                old[inside] += (x[inside] - old[inside]) * .3
    v = np.stack([zoom(x[..., c], 4, order=3) for c in range(3)], -1)
    m = p.Mesh(v.reshape(-1, 3), grid(len(v), v.shape[1], False), color, p.CLOTH, 'props', grain=40)
    if m.normals[:, 2].mean() < 0: m.f = m.f[:, ::-1]                                # we see its right side
    return m


def hull(top, low, bulge, color='#2f7a5c', planks=5, rim='#b07a48'):
    """The side of a boat between two lines, from its bow on; it swells towards `bulge`."""
    from scipy.interpolate import make_interp_spline
    u, v = np.linspace(0, 1, 160), np.linspace(0, 1, 120)
    line = lambda q: make_interp_spline(np.linspace(0, 1, len(q)), np.asarray(q, float), k=2)(u)
    a, b = line(top), line(low)
    x = a[:, None] * (1 - v[:, None]) + b[:, None] * v[:, None] + np.asarray(bulge, float) * (np.sin(v * 2.6) - .045 * (v * planks % 1))[:, None]
    seam = np.clip(np.minimum(v * planks % 1, 1 - v * planks % 1) / .05, .35, 1)[:, None]
    m = p.Mesh(x.reshape(-1, 3), grid(160, 120, False), np.tile(p.linear(color) * seam, (160, 1)), p.WET, 'props', shine=.3, gloss=16)
    return [outward(m, m.v.mean(0) - np.asarray(bulge) * 9), tube(a, .2, rim, p.WET, shine=.3)]


def upright(at, F, wood='#8a4a34', width=14., high=12.):
    """An upright piano with its lid and its feet off; `at` is the middle under it, `F` has its axes: right, up, out of its front."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    look = dict(kind=p.WET, shine=.35, gloss=22, boards=2.4)
    out = [box(place(0, high / 2), F, (width, high, 3.4), wood, soft=.12, **look), box(place(0, high + .1), F, (width + .5, .35, 3.9), '#a86444', soft=.1, **look),
           box(place(0, 6.1, 2.9), F, (width - .2, .9, 2.9), wood, soft=.1, **look), box(place(0, 3.6 + high / 2, 1.72), F, (width - 1.6, high - 8.6, .12), '#6d3828', soft=.05, **look),
           box(place(0, 3., 1.72), F, (width - 1.6, 4.2, .12), '#6d3828', soft=.05, **look)]
    key = (width - 1.4) / 36
    for i in range(36):
        x = (i - 17.5) * key
        out.append(box(place(x, 6.62, 3.1), F, (key - .03, .16, 2.1), '#f8efdf', p.WET, soft=.02))
        if i % 7 in (0, 1, 3, 4, 5): out.append(box(place(x + key / 2, 6.76, 2.75), F, (key * .55, .18, 1.3), '#241c26', p.WET, soft=.02))
    for x in (-1, 1): out += [box(place(x * (width / 2 - .35), 6.5, 2.9), F, (.7, 1.5, 3.), wood, soft=.15, **look)]
    return out, place


def tower(at, radius, low, high, stone='#8a7a92', joint='#4a3e5c'):
    """The round wall of a tower from inside, of bricks."""
    a, y = np.meshgrid(np.radians(np.linspace(125, 235, 520)), np.linspace(low, high, 420), indexing='ij')
    row = np.floor(y / 1.5)
    along = a * radius / 3.4 + row % 2 * .5
    brick = np.minimum(np.abs((y / 1.5) % 1 - .5) * -1.5 + .75, np.abs(along % 1 - .5) * -3.4 + 1.7)
    k = np.clip(brick / .1 - .6, 0, 1)[..., None]
    tone = (1 + .16 * np.sin(np.floor(along) * 12.9 + row * 78.2))[..., None]
    v = np.asarray(at) + np.stack([radius * np.sin(a), y, radius * np.cos(a)], -1)
    m = p.Mesh(v.reshape(-1, 3), grid(520, 420, False), (p.linear(stone) * tone * k + p.linear(joint) * (1 - k)).reshape(-1, 3), p.CLOTH, 'props')
    if (m.normals[:, 2].mean()) < 0: m.f = m.f[:, ::-1]
    return m


def recorder(at, F, size=1.):
    """A tape recorder as big as a suitcase, which is on. Its lid is off; `at` is the middle of its top. Gives its meshes, and a function of places on the top: forward, up, right."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float) * size
    block = lambda q, G, sides, color, kind=p.WET, soft=.05, **k: box(q, G, np.array(sides) * size, color, kind, soft * size, **k)
    out = [block(place(0, -.95), F, (4.3, 1.9, 6.4), '#8d8a9c', p.CLOTH, .16, grain=30, shine=.12), block(place(-.45, .02), F, (2.8, .12, 5.9), '#4b4760', shine=.25, gloss=20)]
    for z, full, turned in ((-1.5, 1.26, .3), (1.5, .9, 1.1)):
        for r, y, high, color in ((full, .14, .16, '#6a3527'), (.42, .14, .3, '#f0ecf6')):
            out.append(lathe(np.array([(.01, high), (r - .03, high), (r, high * .6), (r, 0), (.01, 0)]) * size, (place(-.45, y, z), F), color, p.WET, shine=.3))
        for k in range(3):
            d = F @ turn((0, 1, 0), turned * 57 + k * 120)[:, 0]
            out.append(block(place(-.45, .36, z) + d * .78 * size, np.stack([d, F[:, 1], np.cross(d, F[:, 1])], 1), (1.06, .05, .62), '#dcd8e8', soft=.02, shine=.5))
        out.append(tube([place(-.45 + 1.38 * np.cos(a), .36, z + 1.38 * np.sin(a)) for a in np.linspace(0, 2 * np.pi, 80)], .05 * size, '#e6e2f0', p.METAL))
    for k in range(5): out.append(block(place(1.6, .1, .2 + k * .56), F, (.62, .3, .46), ('#efe9dc', '#b5302e')[k == 1], soft=.07, shine=.4))
    return out + [block(place(1.6, .06, -1.7), F, (.8, .1, 2.), '#ffe2a0', p.PLAIN), block(place(1.65, .13, -1.5), F @ turn((0, 1, 0), 35), (.62, .03, .05), '#7a2a22', p.PLAIN, .01)], place


def crown(at, F, color='#e2a83e', radius=1., points=7, inside=None, kind=p.CLOTH, **k):
    """A crown, seen from both sides; of paper, if nobody says what else."""
    t = np.linspace(0, 2 * np.pi, points * 12 + 1)[:-1]
    tip = np.abs((t * points / 2 / np.pi) % 1 - .5) * 2
    v = np.stack([np.stack([np.cos(t) * (1 + .1 * a), h, np.sin(t) * (1 + .1 * a)], 1) for a, h in enumerate((0 * t, .25 + 0 * t, .5 + .75 * tip))]).reshape(-1, 3) * radius @ F.T + at
    m = outward(p.Mesh(v, grid(3, len(t)), color, kind, 'props', **{'shine': .15, **k}), np.asarray(at, float))
    return [m, p.Mesh(v - m.normals * .02, m.f[:, ::-1], inside or color, kind, 'props', **{'shine': .15, **k})]


def bowl(at, size=1.):
    """Soup in a bowl of clay."""
    side = [(.02, 0), (.5, 0), (.62, .12), (1., .55), (1.12, .95), (1.06, .97), (.95, .6), (.02, .3)]
    turned = lambda pr, color, **k: lathe(np.array(pr) * size, (np.asarray(at, float), np.eye(3)), color, p.WET, **k)
    return [turned(side, '#d8b48a', shine=.35, gloss=30), turned([(.001, .76), (1., .76), (1., .72)], '#c06a2c', shine=.8, gloss=50)]


def urn(at, size=1.):
    """Of white china with bands of gold, from its foot to its mouth, whose middle is `at`. One can reach into it."""
    side = make_interp_spline(range(11), [(.62, -5.2), (.6, -4.9), (.95, -4.2), (1.62, -3.2), (1.8, -2.4), (1.55, -1.5), (.9, -.75), (.78, -.4), (1.02, 0), (.92, 0), (.68, -.45)])(np.linspace(0, 10, 110))
    gold, place = p.linear('#dba446'), lambda *q: np.asarray(at, float) + np.array(q) * size
    y = side[:, 1]
    band = ((np.abs(y + 2.5) < .16) | (np.abs(y + .72) < .07) | (y > -.12) | (y < -4.8))[:, None]
    out = [lathe(side * size, (place(0, 0, 0), np.eye(3)), np.repeat(np.where(band, gold, p.linear('#e6e0f4')), 64, 0), p.WET, shine=.6, gloss=50)]
    for x in (-1, 1):
        ear = make_interp_spline(range(5), [(.8, -.65), (1.5, -.45), (2.1, -.9), (2.05, -1.6), (1.6, -1.75)])(np.linspace(0, 4, 40))
        out.append(tube([place(x * a, b, 0) for a, b in ear], .15 * size, '#dba446', p.METAL, shine=.8))
    return out


def oven(at, wide=6.4, high=7.):
    """A kitchen's oven, whose door has a window, and behind that it glows; `at` is the middle of its foot, in front."""
    place = lambda *q: np.asarray(at, float) + np.array(q, float)
    steel = dict(kind=p.METAL, shine=.5, gloss=25)
    out = [box(place(0, high / 2, -2), np.eye(3), (wide, high, 4), '#5c586c', soft=.1, **steel), box(place(0, high * .43, .04), np.eye(3), (wide * .88, high * .66, .14), '#3c384c', soft=.06, **steel),
           tube([place(x * wide * .4, high * .71, .42) for x in np.linspace(-1, 1, 20)], .13, '#c9c4d4', **steel)]
    # The window is brightest in its middle; there's a rack behind it.
    glow = box(place(0, high * .4, .12), np.eye(3), (wide * .8, high * .46, .06), '#ffffff', p.PLAIN)
    x, y = ((glow.v - place(0, high * .36, 0)) / (wide * .42, high * .26, 1)).T[:2]
    glow.color = p.linear('#ffab48') * (.22 + 1.5 * np.exp(-1.5 * (x ** 2 + y ** 2)))[:, None]
    out.append(glow)
    for k in (.26, .43, .58): out.append(tube([place(x * wide * .4, high * k, .17) for x in np.linspace(-1, 1, 20)], .05, '#7a3a1c', p.PLAIN))
    for x in np.linspace(-.38, .38, 5): out.append(lathe([(.02, .35), (.24, .33), (.3, 0), (.02, 0)], (place(x * wide, high * .88, 0), np.eye(3)[:, [0, 2, 1]]), '#d6b46a', **steel))
    return out


def sea(level, calm=(), high=.55, color='#333c70', seed=3):
    """Water in a storm, for some metres. Where something stands in it, (x, z, how thick) each, it foams."""
    rng = np.random.default_rng(seed)
    u, v = np.meshgrid(np.linspace(-1, 1, 620), np.linspace(0, 1, 620), indexing='ij')
    z = 10 - 66 * v ** 1.5
    x = u * (9 + 20 * v ** 1.5)
    y = np.zeros_like(x)
    for k in range(16):
        long, a = 1.6 * 1.24 ** k, rng.normal(0, .5)
        t = (x * np.sin(a) + z * np.cos(a)) * 6.28 / long + rng.uniform(0, 6.28) + .8 * np.sin(x * .23 + k) + .6 * np.sin(z * .31 + 2 * k)
        y += high * .09 * long ** .55 * (1 - np.abs(np.sin(t / 2)) * 1.8)
    white = np.clip((y - np.quantile(y, .82)) / (.35 * high), 0, 1) * np.clip(.55 + .8 * np.sin(x * 5.1 + 3 * np.sin(z * 2.3)) * np.sin(z * 6.3 + 2 * np.sin(x * 3.1)), 0, 1)
    for px, pz, r in calm:
        d = np.hypot(x - px, (z - pz) * 1.4) + .25 * np.sin(np.arctan2(z - pz, x - px) * 9) * r
        white = np.maximum(white, np.clip(1.25 - np.abs(d - r * 1.25) / (.42 * r), 0, 1))
    c = p.linear(color) * (1 + .9 * np.clip(y / high, -.6, 1))[..., None]
    c = c * (1 - white[..., None]) + p.linear('#e9f0f8') * white[..., None]
    m = p.Mesh(np.stack([x, level + y, z], -1).reshape(-1, 3), grid(620, 620, False), c.reshape(-1, 3), p.WET, 'props', shine=.5, gloss=40)
    if m.normals[:, 1].mean() < 0: m.f = m.f[:, ::-1]
    return m


def band(path, across, wide=.5, thick=.12, color='#b8394a', **k):
    """A strip of wool along a path; `across`: where its width lies, one for all points or one for each."""
    path = np.asarray(path, float)
    d = np.gradient(path, axis=0)
    d /= np.linalg.norm(d, axis=1, keepdims=True)
    a = np.broadcast_to(np.asarray(across, float), path.shape)
    a = a - (a * d).sum(1, keepdims=True) * d
    a /= np.linalg.norm(a, axis=1, keepdims=True)
    t = np.linspace(0, 2 * np.pi, 28, endpoint=False)[:, None]
    round_ = lambda x: np.sign(x) * np.abs(x) ** .6
    v = np.concatenate([q + round_(np.cos(t)) * x * wide + round_(np.sin(t)) * b * thick for q, x, b in zip(path, a, np.cross(d, a))])
    return outward(p.Mesh(v, grid(len(path), 28), color, p.CLOTH, 'props', **{'grain': 26, 'sheen': .2, **k}), np.repeat(path, 28, 0))


def flying(path, across, held):
    """A scarf of white silk in the wind, along a path: it ripples, is gathered where a hand has it, `held` being that part of its length, and has fringes. `across`: where its width lies."""
    n, m, color = 320, 56, '#fbf3e6'
    path = make_interp_spline(np.linspace(0, 1, len(path)), np.asarray(path, float))(np.linspace(0, 1, n))
    d = np.gradient(path, axis=0)
    d /= np.linalg.norm(d, axis=1, keepdims=True)
    a = np.asarray(across, float) - (d @ across)[:, None] * d
    a /= np.linalg.norm(a, axis=1, keepdims=True)
    t, w = np.meshgrid(np.linspace(0, 1, n), np.linspace(-1, 1, m), indexing='ij')
    open_ = np.clip(np.abs(t - held) / .22, .16, 1) ** .8
    ripples = .21 * np.sin(17 * t + 1.5 * w) + .11 * np.sin(31 * t - 2.6 * w + 1) + .1 * np.sin(9 * w + 6 * t)
    pleats = .3 * (1 - open_) * np.sin(11 * w)
    side = w * open_ * (1 + .08 * np.sin(13 * t + w))
    v = path[:, None] + .7 * (side[..., None] * a[:, None] + ((ripples * open_ + pleats)[..., None]) * np.cross(d, a)[:, None])
    look = dict(sheen=.4, shine=.06, gloss=10, grain=14)
    face = p.Mesh(v.reshape(-1, 3), grid(n, m, False), color, p.CLOTH, 'props', **look)
    out = [face, p.Mesh(face.v - face.normals * .012, face.f[:, ::-1], color, p.CLOTH, 'props', **look)]
    for end, way in ((v[0], -d[0]), (v[-1], d[-1])):
        for i in np.linspace(0, m - 1, 12).astype(int):
            h = np.linspace(0, .42, 12)[:, None]
            out.append(tube(end[i] + way * h + np.cross(way, a[0]) * .05 * np.sin(9 * h + i), .018, color, sides=6))
    return out


def draughts(at, size=4.4, dark=(), light=(), F=np.eye(3)):
    """A draughts board whose top's middle is `at`, with men on some of its squares. Gives its meshes, a function of the places on it, and one that makes another man."""
    import holding
    def squares(pen, w, tall):
        pen.rectangle([0, 0, w, tall], fill='#5a3322')
        for i in range(8):
            for j in range(8): pen.rectangle([w * (.06 + .11 * i), tall * (.06 + .11 * j), w * (.06 + .11 * (i + 1)), tall * (.06 + .11 * (j + 1))], fill='#e3c08c' if (i + j) % 2 else '#6b3a26')
    at = np.asarray(at, float)
    on = lambda i, j: at + F @ np.array([(.06 + .11 * (i + .5) - .5) * size, .02, (.06 + .11 * (j + .5) - .5) * size])
    disc = np.array([(.01, .13), (.1, .13), (.12, .1), (.15, .1), (.165, .13), (.19, .12), (.2, .06), (.19, 0), (.01, 0)]) * 1.05 * size / 4.4
    man = lambda at, color: lathe(disc, (at, np.eye(3)), color, p.WET, shine=.5, gloss=40)
    flat = F @ np.stack([(1, 0, 0), (0, 0, -1), (0, 1, 0)], 1)
    return [box(at - (0, .07, 0), F, (size, .14, size), '#5a3322', p.WET, shine=.3), holding.leaf(at + (0, .045, 0), flat, (size, size), holding.picture((size, size), squares, '#5a3322', 2), kind=p.WET, shine=.25)[0],
            *[man(on(*q), '#2e2630') for q in dark], *[man(on(*q), '#f3e8d6') for q in light]], on, man


def tabletop(top, x, z, wood='#935a3a', plank=1.15, thick=.5):
    """An old kitchen table's top of planks that run from left to right, with a front edge that is worn round. `top`: how high it is; `x` and `z`: from where to where."""
    r = thick * .42
    a = np.linspace(0, np.pi / 2, 10)[1:]
    # Across: over the top to us, round the edge, down its front, and back below it.
    side = np.concatenate([np.c_[np.linspace(z[0], z[1] - r, 420), np.full(420, top)], np.c_[z[1] - r + r * np.sin(a), top - r + r * np.cos(a)],
                           np.c_[np.full(12, z[1]), np.linspace(top - r, top - thick, 13)[1:]], [[z[1] - .3, top - thick - .02]]])
    along = np.r_[0, np.cumsum(np.linalg.norm(np.diff(side, axis=0), axis=1))]
    along = along - np.interp(z[1], side[:420, 0], along[:420])                     # the last seam is just behind the edge
    u, w = np.meshgrid(np.linspace(*x, 700), along, indexing='ij')
    at = np.stack([u, np.broadcast_to(side[:, 1], u.shape), np.broadcast_to(side[:, 0], u.shape)], -1)
    polished = 1 + .22 * np.exp(-(w / .16) ** 2)                                    # by hands
    m = p.Mesh(at.reshape(-1, 3), grid(700, len(side), False), (p.linear(wood) * polished[..., None]).reshape(-1, 3), p.WET, 'props', shine=.3, gloss=22,
               **weaves.on(np.stack([u, w + .16], -1).reshape(-1, 2), weaves.planks(plank)))
    if m.normals[:, 1].mean() < 0: m.f = m.f[:, ::-1]
    return m
