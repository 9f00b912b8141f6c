"""Larger things in full pictures, in the same light as the people on them. Each stands on a place of the ground; `F` has its axes: forward, up, and its right."""
import numpy as np
import paint as p
from human import frame, unit
from holding import handwriting, leaf, picture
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
    bar = [(3.8 + .35 * np.cos(a * 2.2) - 1.6 * max(abs(a) - .5, 0) ** 1.1 * 2, 9.75 + .45 * np.sin(min(abs(a) * 2, 1) * np.pi / 2), 2.5 * np.sin(a * np.pi / 2)) for a in t]
    out.append(tube([place(*a) for a in bar], .1, steel, p.METAL))
    for ends in (bar[:9], bar[-9:]): out.append(tube([place(*a) for a in ends], .16, '#4a2c2a', grain=20))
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


def chair(at, F, wood='#c58a50', seat=4.5, wide=5.2, deep=4.6):
    """A carver's chair with arms, quite plain; it stands on the middle between its feet."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    look = dict(kind=p.WET, shine=.22, gloss=18, soft=.07, grain=24)
    def beam(a, b, thick, flat=None):
        a, b = place(*a), place(*b)
        G = frame(b - a, F[:, 0] if abs(unit(b - a) @ F[:, 0]) < .8 else F[:, 1])
        return box((a + b) / 2, G, (np.linalg.norm(b - a), thick, flat or thick), wood, **look)
    out, w, d = [], wide / 2, deep / 2
    for z in (-w, w):
        out += [beam((d, 0, z), (d, seat + 2.3, z), .42), beam((-d - .3, 0, z), (-d, seat, z), .42), beam((-d, seat, z), (-d - .9, seat + 5.2, z), .4),
                beam((d + .35, seat + 2.35, z), (-d - .5, seat + 2.6, z), .28, .62), beam((d, 1.6, z), (-d, 1.6, z), .28)]
    out.append(box(place(0, seat - .12), F, (deep + .3, .34, wide + .25), wood, **look))
    out.append(beam((d, seat - .5, -w), (d, seat - .5, w), .5, .25))
    for k in (1.5, 2.6, 3.7, 4.9): out.append(beam((-d - .9 * k / 5.2, seat + k, -w), (-d - .9 * k / 5.2, seat + k, w), .2, .55 if k < 4.8 else .8))
    return out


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


def thrown(path, wide, color='#e8dcc4', folds=7):
    """A large cloth that flies along a path, bunched at its beginning; `wide` is where its width lies at the end."""
    from scipy.interpolate import make_interp_spline
    path, wide = np.asarray(path, float), np.asarray(wide, float)
    u, v = np.meshgrid(np.linspace(0, 1, 120), np.linspace(-.5, .5, 160), indexing='ij')
    middle = make_interp_spline(np.linspace(0, 1, len(path)), path, k=3)(u.ravel()).reshape(*u.shape, 3)
    open_ = np.clip(u * 1.5, 0, 1) ** .8 * .94 + .06
    up = np.cross(path[-1] - path[0], wide)
    up /= np.linalg.norm(up)
    wave = np.sin(v * 2 * np.pi * folds / 2 + 2.5 * u) * (.13 + .3 * u * (1 - u)) + .1 * np.sin(v * 31 - 4 * u) * (1 - u)
    x = middle + wide * (v * open_)[..., None] + up * (wave * (.35 + open_))[..., None] - np.array([0, 1., 0]) * (np.abs(v) ** 2 * 2.4 * u)[..., None]
    return p.Mesh(x.reshape(-1, 3), grid(120, 160, False), color, p.CLOTH, 'props', grain=40)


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


def notebook(at, F, size=(1.25, 1.7)):
    """An old one that lies open; `F` has its axes: right, up its pages, and out of them."""
    out = []
    for m in (-1, 1):
        a = np.radians(14 * m)
        G = F @ np.array([[np.cos(a), 0, -np.sin(a)], [0, 1, 0], [np.sin(a), 0, np.cos(a)]])
        middle = at + G[:, 0] * m * size[0] / 2
        out += [box(middle - G[:, 2] * .1, G, (size[0] + .08, size[1] + .12, .05), '#1c1622', soft=.02), box(middle - G[:, 2] * .04, G, (size[0], size[1], .08), '#d9c398', soft=.02),
                *leaf(middle + G[:, 2] * .012, G, size, picture(size, lambda pen, w, tall: handwriting(pen, w, tall, ink='#2c2740', seed=5 + m), '#ead7ae'), .04)]
    return out


def upright(at, F, wood='#8a4a34', width=14., high=12.):
    """An upright piano with its lid and its feet off; `at` is the middle under it, `F` has its axes: right, up, out of its front."""
    place = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float)
    look = dict(kind=p.WET, shine=.35, gloss=22)
    out = [box(place(0, high / 2), F, (width, high, 3.4), wood, soft=.12, **look), box(place(0, high + .1), F, (width + .5, .35, 3.9), '#a86444', soft=.1, **look),
           box(place(0, 6.1, 2.9), F, (width - .2, .9, 2.9), wood, soft=.1, **look), box(place(0, 9.6, 1.72), F, (width - 1.6, 3.4, .12), '#6d3828', soft=.05, **look),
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
