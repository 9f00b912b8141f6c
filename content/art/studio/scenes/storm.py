"""The night of the gale in "Mooring Lights": what the sea gives back, and a sail for two."""
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter, gaussian_filter1d, map_coordinates, zoom
from scipy.spatial import cKDTree
from human import frame, unit
from paint import CLOTH, WET, Mesh, linear, normals
from scene import scene
from staging import *
import gestures as g
import human as h
import furniture, props


def sail(people, edge, ground, open_=(.8, -.1), room=.42, full=1.05, color='#cbbb9e', rope='#a98454', size=(150, 84), steps=90):
    """A sail round people who sit: it hangs from a line of places round their shoulders, `edge`, from the right of the picture behind them to its left, and lies on all else of them in folds.
    `open_`: how wide it gapes before them at its top and at its foot, as half an angle."""
    skin = np.unique(h.SKIN)
    P, N = [], []
    for who in people:
        v = who.folded(who.v)
        some = skin[(g.HEAD[skin] < .5) & (sum(g.HAND.values())[skin] < .5)]
        P.append(v[some]); N.append(normals(v, h.SKIN)[some])
    P, N = np.concatenate(P), np.concatenate(N)
    tree, c = cKDTree(P), (P.max(0) + P.min(0)) / 2
    n, m = size
    u, w = np.linspace(0, 1, n)[:, None], np.linspace(0, 1, m)[None]
    top = make_interp_spline(np.linspace(0, 1, len(edge)), np.array(edge, float), k=2)(u[:, 0])
    # How far people reach, each way and at each height; what is lower is never narrower.
    ys = np.linspace(P[:, 1].max(), ground, 60)
    t = np.linspace(-np.pi, np.pi, 180, endpoint=False)
    d, far, now = np.stack([np.sin(t), np.cos(t)]), [], np.zeros(180)
    for y in ys:
        near = P[np.abs(P[:, 1] - y) < .4]
        if len(near): now = np.maximum(now, ((near[:, [0, 2]] - c[[0, 2]]) @ d).max(0) * .97)
        far.append(now)
    far = gaussian_filter(np.array(far), (2, 4), mode=('nearest', 'wrap'))
    gap = open_[0] + (open_[1] - open_[0]) * np.clip(w * 1.75, 0, 1)
    angle = gap + u * (2 * np.pi - 2 * gap)
    y = top[:, 1:2] + (ground - top[:, 1:2]) * w
    r = map_coordinates(far, [np.interp(y, ys[::-1], np.arange(60)[::-1]), (angle + np.pi) % (2 * np.pi) / (2 * np.pi) * 180], order=1, mode='grid-wrap') + room + .25 + .3 * (1 - u)
    folds = np.sin(u * 88 + 2.2 * np.sin(u * 17) + .8 * w) + .5 * np.sin(u * 147 + 3 * np.sin(u * 9 + 1))
    r = r + (.06 + .2 * w) * folds * np.clip(w * 4, 0, 1)
    x = np.stack([c[0] + r * np.sin(angle), y, c[2] + r * np.cos(angle)], -1)
    k = np.clip(w * 5, 0, 1)[..., None]
    x = top[:, None] * (1 - k) + x * k
    long = lambda a, b: np.linalg.norm(a - b, axis=-1, keepdims=True)
    pairs = []
    for dx, dy, stiff, more in ((1, 0, 1, full), (0, 1, 1, 1), (1, 1, .4, 1.08), (1, -1, .4, 1.08), (2, 0, .25, full), (0, 2, .25, 1), (5, 0, .05, full)):
        i, j = np.meshgrid(np.arange(n - dx), np.arange(max(0, -dy), m - max(0, dy)), indexing='ij')
        for half in (0, 1):
            o = (i if dx else j) // max(dx, abs(dy)) % 2 == half
            a, b = (i[o], j[o]), (i[o] + dx, j[o] + dy)
            pairs.append((a, b, long(x[a], x[b]) * more, stiff))
    x[:, 1:] += .05 * gaussian_filter(np.random.default_rng(5).standard_normal((n, m - 1, 3)), (1.5, 4, 0)) * 1.5
    old = x.copy()
    for step in range(steps):
        v = (x - old) * .95
        old = x.copy()
        x = x + v + (0, -.012, 0)
        for _ in range(14):
            for a, b, L, stiff in pairs:
                e = x[b] - x[a]
                l = np.maximum(np.linalg.norm(e, axis=1, keepdims=True), 1e-6)
                e *= stiff / 2 * (1 - L / l)
                x[a] += e; x[b] -= e
            x[:, 0] = top
        q = x[:, 1:].reshape(-1, 3)
        _, i = tree.query(q, 3)
        deep = room - ((q[:, None] - P[i]) * N[i]).sum(2).mean(1)
        push = (np.clip(deep, 0, .5)[:, None] * N[i].mean(1)).reshape(n, m - 1, 3)
        x[:, 1:] += push
        hit = (push != 0).any(-1, keepdims=True)
        old[:, 1:] = np.where(hit, x[:, 1:] * .8 + (old[:, 1:] + push) * .2, old[:, 1:])
        x[..., 1] = np.maximum(x[..., 1], ground + .1)
    x = gaussian_filter(x, (1, 1.2, 0), mode='nearest')
    fine = np.stack([zoom(x[..., k], 4, order=3) for k in range(3)], -1)
    # Small folds fan out from where it's held.
    U, W = np.linspace(0, 1, fine.shape[0])[:, None], np.linspace(0, 1, fine.shape[1])[None]
    ridge = lambda a: np.abs(np.sin(a)) ** 1.5 - .5
    fan = ridge(U * 41 + 2.5 * np.sin(U * 13) + .9 * np.sin(W * 3 + U * 20)) + .55 * ridge(U * 73 + 3 * np.sin(U * 11 + 1) - 1.2 * W)
    across = np.cross(np.gradient(fine, axis=0), np.gradient(fine, axis=1))
    across = gaussian_filter(across, (8, 8, 0))
    across /= np.linalg.norm(across, axis=-1, keepdims=True)
    if ((fine - c) * across).sum() < 0: across = -across
    fine = fine + across * (np.clip(W * 6, 0, 1) * (.07 + .24 * W) * fan * np.clip(np.minimum(U, 1 - U) * 30, .3, 1))[..., None]
    # It's sewn from strips.
    strip = np.abs((np.linspace(0, 9, fine.shape[0]) % 1) - .5)[:, None, None] * np.ones((1, fine.shape[1], 1))
    tone = linear(color) * (1 - .35 * np.clip(1 - np.abs(strip - .47) / .012, 0, 1))
    cloth = Mesh(fine.reshape(-1, 3), props.grid(*fine.shape[:2], False), tone.reshape(-1, 3), CLOTH, 'props', grain=40)
    if ((cloth.v - c) * cloth.normals).sum(1).mean() < 0: cloth.f = cloth.f[:, ::-1]; cloth._n = None
    inside = Mesh(cloth.v - cloth.normals * .04, cloth.f[:, ::-1], tone.reshape(-1, 3) * .8, CLOTH, 'inside', grain=40)
    hem = np.concatenate([fine[0, ::-6], fine[::6, 0], fine[-1, ::6]])
    return [cloth, inside, props.tube(hem, .07, rope)]


def bleeds(s, him, runs=True):
    """A cut on somebody's forehead; what runs out of it goes round the eye, and down the cheek."""
    v, f = h.finer(him.v, h.SKIN, 2)
    n, ids = h.normals(v, f), np.unique(f)
    tree = cKDTree(v[ids])
    def on(*marks, thick, color):
        q = np.array([him.v[g.vertex(m)] for m in marks])
        q = np.concatenate([a + (b - a) * np.linspace(0, 1, 14)[:, None] for a, b in zip(q, q[1:])])
        i = ids[tree.query(q, 6)[1]]
        line = v[i].mean(1) - n[i].mean(1) * (thick * .45)
        k = np.linspace(0, 1, len(line))
        s.add(props.tube(gaussian_filter1d(line, 2.5, axis=0, mode='nearest'), thick * (1.1 - .45 * k + .2 * np.sin(k * 19)) * np.minimum(1, np.minimum(k, 1 - k) * 9 + .2), color, WET, shine=.6, gloss=50))
    on((-.52, 7.82), (-.34, 7.7), (-.14, 7.74), thick=.07, color='#7a0f1a')
    if runs:
        on((-.4, 7.72), (-.52, 7.45), (-.72, 7.25, .7), (-.7, 6.95), (-.62, 6.75), thick=.045, color='#a81a26')
        on((-.25, 7.72), (-.2, 7.4), (-.2, 7.15), (-.3, 6.85), thick=.038, color='#a81a26')


def covered(who):
    """Leaves out what a sail hides of somebody who sits in it: from the hips down."""
    fold, R = who.seated, who.R['root']
    hip = (who.at['upperleg01.L'] @ R)[1] + .35
    def seated(meshes):
        low = [(m.v @ R)[:, 1] < hip for m in meshes]
        for m, l in zip(fold(meshes), low):
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'sleeve'): m.f = m.f[~l[m.f].any(1)]
        return meshes
    who.seated = seated


@scene('sail/bow')
def bow(s):
    """He hangs over the bow of the green boat, and laughs, with blood in his eyes."""
    him = s.person('elias_wet', (0, 0, 0), -8, 'happy', gaze=(4, 0), mouth=1.)
    him.spine(bow=16, lean=-10)
    g.look(him, -4, 4, -14)
    near(s, 200, 570, x=830, rise=2)
    top = [spot(s, *q) for q in ((330, 790, 2.9), (620, 965, 2.4), (1000, 1040, 2.), (1700, 1025, 1.6))]
    low = [spot(s, *q) for q in ((500, 1430, 2.3), (720, 1460, 1.9), (1000, 1480, 1.7), (1700, 1480, 1.5))]
    s.add(*furniture.hull(top, low, (-.1, 0, .6)))
    # The other side, and the post where both meet.
    s.add(*furniture.hull([top[0], *(spot(s, *q) for q in ((230, 850, 0.), (120, 940, -4.)))], [low[0], *(spot(s, *q) for q in ((430, 1420, .5), (330, 1400, -3)))], (-.1, 0, .6)))
    post = np.array([top[0] * (1 - k) + low[0] * k + np.array([-.1, 0, .6]) * np.sin(max(k, 0) * 2.6) + (0, 0, .12) for k in np.linspace(-.16, 1, 40)])
    s.add(props.tube(post, np.r_[.05, .16, np.full(38, .2)], '#b07a48', WET, shine=.3))
    g.arm(him, 'R', spot(s, 940, 950, 2.3), (.75, -.6, .35), (.4, .7, .6), (1, 0, .7))          # it lies along the rim, and the hand hangs outside
    g.relaxed(him, 'R', 1.5)
    rests(him, 'L')
    sea = spot(s, 800, 1290, 3)
    water = furniture.sea(sea[1], high=.4)
    water.v = water.v + (0, 0, 9)
    s.add(water)
    bleeds(s, him)
    lit(s, (-.6, .6, .45), (1.5, 1.1, .7), (.7, .5, -.5), (1., 1.15, 1.45), air=(.36, .38, .62), seen=True)


@scene('sail/beams')
def beams(s):
    """Under the roof beams, in one sail: he leans against her, and she has her arms round him."""
    her = s.heroine((-.9, 0, -1.2), 22, 'shy', gaze=(6, 8))
    him = s.person('elias_wet', (1.3, 0, .4), -6, 'sad')
    ground = g.floor(her)
    sits(her, -.1, 112, 112)
    sits(him, -.1, 118, 118)
    covered(her)
    her.spine(bow=14, lean=6)
    him.spine(bow=4, lean=-16)
    g.look(him, 16, 6, -24)
    g.look(her, 34, 16, 20)
    him.move = him.move + her.v[g.vertex('jaw.L')] - him.v[g.vertex((-.35, 8.1, .5))] + (.05, -.1, 0)
    him.bend()
    g.touch(her, 'L', him, 'shoulder.L')
    at = lambda who, where, *more: who.v[g.vertex(where)] + more
    s.add(*sail([her, him], [at(him, 'shoulder.L', -.5, .1, .9), at(him, 'shoulder.L', .1, .55, -.1), at(him, 'nape', .6, -.6, -.9), at(her, 'nape', .3, -.6, -.9), at(her, 'shoulder.R', -.1, .5, -.2), at(her, 'shoulder.R', .3, .1, .8)], ground))
    hem = s.things[-1].v.reshape(-1, 14, 3).mean(1)[:56]                             # its edge on his side, which she holds
    k = np.argmin(np.abs(hem[:, 1] - him.v[g.vertex((-.1, 4.4))][1]))
    g.grip(her, 'R', g.Rod(hem[k + 2], hem[k - 2], .1), hem[k], (-.1, .1, 1), wish=(.6, -1, .5))
    sleeve = g.Body((her, 1 - g.ARM['R'] + g.LOWER['R'] + g.HAND['R']))                # that arm has moved within it
    for m, room in zip(s.things[-3:-1], (.4, .36)):
        d, n = sleeve.away(m.v)
        push = (n * np.clip(room - d, 0, .8)[:, None]).reshape(600, -1, 3)
        m.v, m._n = m.v + 1.7 * gaussian_filter(push, (14, 14, 0)).reshape(-1, 3), None
    bleeds(s, him, runs=False)
    piano, _ = furniture.upright((5.6, ground, -7.5), np.eye(3), '#6a3830')
    s.add(*piano, *(props.box((0, ground - .25, z), np.eye(3), (44, .5, 1.96), '#6e4a40', WET, shine=.15, soft=.05, grain=20) for z in range(-16, 10, 2)))
    near(s, 168, 600, rise=10)
    lit(s, (-.5, .6, .5), (1.35, .92, .5), (.8, .4, -.5), (.5, .6, 1.2), air=(.32, .27, .46), seen=True)


@scene('sail/gin')
def gin(s):
    """She washes the cut on his forehead, seen over her shoulder. He holds quite still."""
    s.is_from_behind = True
    him = s.person('elias_wet', (1.1, 0, 0), -16, 'shy', gaze=(-8, 4))
    her = s.heroine((-1.7, 0, 3.5), 156, 'shy')
    him.spine(bow=6, lean=6)
    g.look(him, -14, 4, 8)
    g.look(her, 140, 4, 6)
    g.touch(her, 'L', him, (-.3, 7.97), fingers=(.7, .7, -.3), by='tips', gap=.12, wish=(.8, -1, 0))
    cups(her, 'R', him, 'L', up=.8, wish=(.3, -1, 0), gap=.1)
    rests(him, 'L', 'R')
    # A rag, wet with gin.
    tips = np.mean([g.tip(her, 'L', k) for k in (2, 3, 4)], 0)
    way = unit(him.v[g.vertex((-.35, 7.75))] - him.at['head'])
    crumpled = lambda x, t: x * (1.12 + .12 * np.sin(3 * t + 9 * x[..., 1]) - .14 * np.abs(np.sin(4 * t + 2 * np.sin(2 * t) - 12 * x[..., 1])) - .05 * np.abs(np.sin(9 * t + 17 * x[..., 1])))[..., None]
    k = np.linspace(0, np.pi, 120)
    s.add(props.lathe(np.c_[np.sin(k) * .56 + .001, -np.cos(k) * .24], (tips - way * .05 - (0, .12, 0), frame((0, 1, .2), way)), '#d9d3cc', sides=260, shape=crumpled, grain=30))
    bleeds(s, him, runs=False)
    near(s, 208, 590, him, x=880, rise=3)
    lit(s, (-.1, .3, .9), (1.35, .92, .5), (.8, .4, -.5), (.5, .6, 1.2), air=(.32, .27, .46), seen=True)
