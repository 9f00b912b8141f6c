"""Turns of "Crownless", "The Glass Orchard", "Velvet Alibi", "Saffron & Smoke" and the "Evenfall Express", each about one thing: a crown, a leaf, a cat, a reel, a spoon, a shoe, a flask."""
import copy
import numpy as np
from scipy.interpolate import make_interp_spline
from scipy.ndimage import gaussian_filter1d
from scipy.spatial import cKDTree
from hair import norm
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, hairstyles, hats, holding, people, props
from scenes.branches import bench, before, by_fire, glass_leaf, meets
from scenes.crowns import armchair, in_lap, thermos
from scenes.crumbs import tin
from scenes.smoke import at_table, club, glove


# ---- Crownless

@scene('sewing/crowned')
def crowned(s):
    """She kneels, and it's put on her. It has to be taken in a little at the left."""
    her = s.heroine((-2.5, 0, -.6), 52, 'happy')
    sable = s.person('sable', (1.9, 0, .5), -40, 'shy')
    her.hangs = 0
    kneels(sable, 3.2)
    her.spine(bow=9)
    g.look(sable, -30, 2, 4)
    sable.gaze = (-10, 4)
    F = sable.R['head'] @ turn((1, 0, 0), -6)
    at = (sable.v[g.vertex((.8, 7.8, .3))] + sable.v[g.vertex((-.8, 7.8, .3))]) / 2 + F @ np.array([0, .2, .32])
    regards(her, at, -18, 2, 8)
    her.gaze = her.gaze + np.array([0, 9])
    s.add(*tin(at, F, 1.08))
    R = her.R['root']
    for side, m in (('R', -1), ('L', 1)): lies(her, side, at + R @ np.array([1.16 * m, .4, .05]), R @ (-.2 * m, -.2, 1), R @ (m, .35, -.1), (.8, -1, 0), 1.4)
    clasped = before(sable, 0, 2.9, 2.5)
    lies(sable, 'R', clasped, sable.R['root'] @ (.9, .2, .1), sable.R['root'] @ (0, .3, 1), curl=1.4)
    g.touch(sable, 'L', sable, 'handback.R')
    near(s, 138, 590, rise=6)
    lit(s, (.12, .55, .8), (1.35, 1.06, .82), (-.75, .45, -.5), (1.3, .9, 1.6), (.42, .36, .52), seen=True)


def worn(head, hair):
    """The same crown, with a band sewn in: it fits."""
    fit = hats.Fit(head, hair, up=.12, room=.12, lean=3, height=.6)
    out = []
    for m in tin(np.zeros(3), np.eye(3), 1.):
        q = fit.out(m.v * (fit.half[0], 1., fit.half[1]))
        out.append(p.Mesh(head.outside(q), m.f, m.color, m.kind, 'hat', shine=.6, gloss=25))
    return out


@scene('sewing/reigns')
def reigns(s):
    """Then it fits. The throne has no pockets."""
    s.hat = worn
    her = s.heroine((0, 0, 0), 10, 'happy')
    her.hangs, ground = 0, g.floor(her)
    sits(her, 4.6)
    place = armchair(s, (0, ground, 0), 10, '#a8243c', 6.4, 4.4, 15.5)
    gold = dict(kind=p.METAL, shine=.7, gloss=25)
    ball = lambda at, r: props.lathe(np.c_[np.sin(np.linspace(0, np.pi, 24)) * r + .001, np.cos(np.linspace(0, np.pi, 24)) * r], (at, np.eye(3)), '#e2ae48', **gold)
    for z in (-1, 1):
        s.add(props.tube([place(-1.9, 4, z * 4.1), place(-1.9, 16.2, z * 4.1)], .36, '#d89c3a', **gold), ball(place(-1.9, 16.8, z * 4.1), .7),
              props.tube([place(-1.6, 7., z * 3.7), place(3.1, 7., z * 3.7)], .5, '#d89c3a', **gold), ball(place(3.3, 7., z * 3.7), .62))
    t = np.linspace(-1, 1, 40)
    s.add(props.tube([place(-1.9, 16.2 + 1.6 * (1 - k * k), k * 4.1) for k in t], .45, '#d89c3a', **gold))
    her.spine(bow=1)
    g.look(her, 6, 2, 4)
    for side, m in (('R', 1), ('L', -1)): lies(her, side, place(2.2, 7.6, m * 3.65), place(1, -.1, 0) - place(0, 0, 0), (0, 1, 0), (.9, -.6, -.2), 1.6)
    near(s, 128, 560, rise=2)
    lit(s, (-.4, .6, .65), (1.4, 1.1, .84), (.75, .45, -.5), (1.3, .9, 1.6), (.42, .36, .52), seen=True)


# ---- The Glass Orchard

@scene('scar/leaf')
def leaf(s):
    """It has been in her glove, and has listened all this time: between their faces, which it lights."""
    her = s.heroine((-2.75, 0, -.2), 50, 'surprised')
    sable = s.person('sable_near', (2.55, 0, -.2), -44, 'surprised')
    her.hangs = 1
    her.spine(bow=7)
    sable.spine(bow=5)
    near(s, 152, 540)
    at = spot(s, 812, 800, 1.6)
    s.add(*glass_leaf(at, frame((.95, .1, -.1), (-.05, 1, .1)), .6))
    holds(sable, 'R', at, (-.45, .75, .4), (.5, .45, .75), (.6, -1, .1))
    to = at + (0, .9, 0)
    regards(her, to, -16)
    regards(sable, to, 16)
    rests(her, 'L', 'R')
    cuff, F = spot(s, 1085, 1125, 2.4), frame((1, .1, -.2), (.12, 1, .1))
    s.add(*glove(cuff, F))
    g.grip(sable, 'L', g.Rod(cuff, cuff - F[:, 1], .2), cuff - F[:, 1] * .75, (.6, .1, .8), (.8, -1, -.1))
    by_fire(s, lamps=[(at + (0, .8, .9), (.15, .55, .62), 3.2)])


# ---- Velvet Alibi

def cat(at, F, size=1., to=0, ginger='#e08a3c', stripe='#a8501e', cream='#ffe6c2', sock='#fffaf2'):
    """Ginger, with one white sock. She sits at a place along `F`'s third axis, has turned her head `to` the viewer's right, and has fur."""
    rng = np.random.default_rng(3)
    def place(q):
        q = np.array(q, float)
        a = np.radians(to) * np.clip((q[..., 1] - 2.3) / .7, 0, 1)
        x, z = q[..., 0], q[..., 2] - .2
        return np.asarray(at, float) + np.stack([x * np.cos(a) + z * np.sin(a), q[..., 1], .2 + z * np.cos(a) - x * np.sin(a)], -1) @ F.T * size
    t = np.linspace(0, np.pi, 60)
    def ball(c, r):
        m = props.lathe(np.c_[np.sin(t) + .001, np.cos(t)], (np.zeros(3), np.eye(3)), '#ffffff', sides=90)
        return p.Mesh(m.v * r + c, m.f), lambda q: np.linalg.norm((q - c) / r, axis=1) - 1
    def limb(path, thick, n=70):
        k = np.linspace(0, 1, n)
        path = make_interp_spline(np.linspace(0, 1, len(path)), np.array(path, float), k=min(3, len(path) - 1))(k)
        r = np.interp(k, np.linspace(0, 1, len(thick)), thick)
        def inside(q):
            d, i = cKDTree(path).query(q)
            return d / r[i] - 1
        return props.tube(path, r, '#ffffff', sides=40), inside
    parts = [ball((0, .95, -.4), (1.02, .95, 1.)), ball((0, 1.75, .05), (.76, 1.25, .72)), ball((0, 2.75, .22), (.54, .55, .52)), ball((0, 3.32, .38), (.72, .6, .62)), ball((0, 3.13, .88), (.34, .22, .22))]
    SOCK = 8, 9                                                                # the parts of one foreleg
    for m in (-1, 1):
        parts += [ball((.74 * m, .7, .15), (.42, .68, .78)), ball((.72 * m, .15, .92), (.25, .17, .4)), ball((.4 * m, 3.14, .62), (.36, .32, .32)),
                  limb([(.34 * m, 1.9, .4), (.32 * m, 1., .66), (.28 * m, .25, .84)], [.3, .24, .2]), ball((.28 * m, .15, 1.), (.23, .17, .32)),
                  limb([(.4 * m, 3.6, .3), (.5 * m, 3.95, .3), (.6 * m, 4.3, .32)], [.32, .22, .01], 30)]
    parts.append(limb([(.5, .3, -1.1), (1.35, .22, -.6), (1.62, .2, .3), (1.66, .12, 1.25), (1.7, -.5, 1.62), (1.62, -1.3, 1.6), (1.78, -1.9, 1.62)], [.24, .25, .24, .24, .23, .2, .05], 160))
    eyes_, nose = np.array([(-.29, 3.42, .86), (.29, 3.42, .86)]), np.array([0, 3.25, 1.07])

    def coat(q, k):
        """Stripes across her, and pale where cats are pale."""
        x, y, z = q.T
        head = y > 2.85
        bands = np.where(head, np.cos(9.5 * x) * (z > .1) * (y > 3.55) + np.cos(11 * y) * (np.abs(x) > .42), np.cos(7.5 * y + 2.2 * np.abs(x) + 1.2 * z + .5 * np.sin(5 * x)))
        bands = np.where((x > 1.25) & (y < .6), np.cos(7 * (z - 1.2 * y)), bands)
        c = p.linear(ginger) + (p.linear(stripe) - p.linear(ginger)) * (np.clip(bands - .35, 0, .4) / .4 * .85)[:, None]
        pale = np.maximum(np.exp(-((x / .3) ** 2 + ((y - 2.1) / .75) ** 2) * 1.2) * (z > .2), np.exp(-((x / .38) ** 2 + ((y - 3.06) / .22) ** 2)) * (z > .6))
        c = c + (p.linear(cream) - c) * np.clip(pale * 1.3, 0, 1)[:, None]
        white = np.clip((.8 + .05 * np.sin(20 * x) - y) / .08, 0, 1) * np.isin(k, SOCK)
        return c + (p.linear(sock) - c) * white[:, None]

    out, roots, normal, of = [], [], [], []
    for k, (m, _) in enumerate(parts):
        m = props.outward(m, m.v.mean(0)) if k < 5 else m
        n = m.normals
        f = m.f[rng.integers(0, len(m.f), 60000)]
        a = np.linalg.norm(np.cross(m.v[f[:, 1]] - m.v[f[:, 0]], m.v[f[:, 2]] - m.v[f[:, 0]]), axis=1)
        f = f[rng.random(len(f)) < a / a.max()]
        w = rng.dirichlet((1, 1, 1), len(f))
        q, d = (m.v[f] * w[..., None]).sum(1), norm(n[f].mean(1))
        free = np.all([g_(q) > -.03 for j, (_, g_) in enumerate(parts) if j != k], 0)
        free &= (cKDTree(eyes_).query(q)[0] > .2) & (np.linalg.norm(q - nose, axis=1) > .12)
        area = np.linalg.norm(np.cross(m.v[m.f[:, 1]] - m.v[m.f[:, 0]], m.v[m.f[:, 2]] - m.v[m.f[:, 0]]), axis=1).sum() / 2
        keep = np.flatnonzero(free)[:int(area * 3000)]
        roots.append(q[keep]); normal.append(d[keep]); of.append(np.full(len(keep), k))
        out.append(p.Mesh(place(m.v), m.f, coat(m.v, k) * .8, p.CLOTH, 'props'))
    q, d = np.concatenate(roots), np.concatenate(normal)
    flow = np.where((q[:, 1] > 2.9)[:, None], q - nose, np.array([0, -1., -.25]) + 0 * q)
    flow = np.where(((q[:, 0] > 1.2) & (q[:, 1] < .6))[:, None], [0, -.5, 1.], flow)
    flow = flow - (flow * d).sum(1, keepdims=True) * d
    flow = norm(norm(flow) + rng.normal(0, .22, q.shape) + d * .42)
    long = (np.where((q[:, 1] > 2.9) | (q[:, 1] < .32), .13, .23) * rng.uniform(.7, 1.25, len(q)))[:, None, None]
    u = np.linspace(0, 1, 4)[None, :, None]
    spine = q[:, None] + long * (u * flow[:, None] - .25 * u ** 2 * d[:, None])
    across = norm(np.cross(flow, d))[:, None] * .016 * (1.05 - u)
    v = np.stack([spine - across, spine + across], 2).reshape(-1, 3)
    f = (np.arange(len(q))[:, None, None] * 8 + np.arange(3)[None, :, None] * 2 + np.array([0, 1, 3, 2])).reshape(-1, 4)
    tone = (coat(q, np.concatenate(of)) * rng.uniform(.82, 1.18, (len(q), 1)))[:, None] * (.78 + .4 * u)
    fur = p.Mesh(place(v), f, np.repeat(tone, 2, 1).reshape(-1, 3), p.CLOTH, 'props', sheen=.3)
    fur._n = np.repeat(d @ F.T, 8, 0)
    out.append(fur)
    for e in eyes_:                                                             # with slits, since it's day
        m, _ = ball(e, (.165, .165, .13))
        x, y = (m.v - e).T[:2]
        iris, slit = np.hypot(x, y) < .15, (np.abs(x) < .035 * np.sqrt(np.clip(1 - (y / .13) ** 2, 0, 1)) + .004) & (np.abs(y) < .13)
        m = props.outward(m, e)
        out.append(p.Mesh(place(m.v), m.f, np.where(slit[:, None], p.linear('#120c10'), np.where(iris[:, None], p.linear('#9fc24a'), p.linear('#3a2016'))), p.WET, 'props', shine=1.1, gloss=80))
    line = lambda points, r, color, **k: out.append(props.tube(place(make_interp_spline(range(len(points)), np.array(points, float), k=2)(np.linspace(0, len(points) - 1, 24))), np.linspace(r, r * .4, 24) * size, color, **k))
    for m in (-1, 1):
        line([(.13 * m, 3.45, .97), (.29 * m, 3.59, .94), (.47 * m, 3.42, .84)], .028, '#4a2414')
        line([(0, 3.2, 1.1), (.05 * m, 3.05, 1.1), (.2 * m, 3.06, 1.04)], .018, '#6a3a2c')
        for k in range(4): line([(.2 * m, 3.12 - .035 * k, 1.04), (.75 * m, 3.2 - .1 * k, 1.02), (1.25 * m, 3.12 - .17 * k, .85)], .011, '#fffaf0')
        m_, _ = limb([(.42 * m, 3.72, .46), (.5 * m, 3.92, .45), (.585 * m, 4.17, .4)], [.13, .13, .01], 30)
        out.append(p.Mesh(place(m_.v), m_.f, '#e8a090', p.CLOTH, 'props', sheen=.3))
    m, _ = ball(nose, (.085, .06, .05))
    return out + [p.Mesh(place(m.v), m.f, '#e08a86', p.WET, 'props', shine=.4)]


def on_piano(s, ground):
    """The cat sits on the Velvet's piano, and looks at who stands before it. Gives how high the lid is, and where she sits."""
    piano, on = furniture.upright((4.6, ground, -.6), np.eye(3), '#7d4230', 11., 11.)
    lid = on(0, 11.28)[1]
    at = np.array([1.5, lid, -.3])
    s.add(*piano, *cat(at, turn((0, 1, 0), -24), .92, -34))
    s.view(at=(-.6, lid + 3., 0), scale=150, place=(790, 620), rise=3)
    club(s, (-.35, .75, .55))
    return lid, at


@scene('club/ginger')
def ginger(s):
    """There's company. She has come in by the lavatory window, and is scratched under her chin."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2.75, 0, -.1), 44, 'happy')
    her.hangs, ground = 0, g.floor(her)
    lid, at = on_piano(s, ground)
    her.spine(bow=4, lean=4)
    regards(her, at + (-.5, 3., .6), -56, 10)
    chin, f, b = at + (-.7, 2.46, .5), unit((.93, .3, -.1)), unit((.25, -.8, .5))
    wrist = chin - f * 1.8
    for _ in range(4):
        g.arm(her, 'R', wrist, f, b, (.4, -1, .1))
        her.fingers('R', each=[(14, 24, 14), (16, 28, 16), (22, 32, 18), (30, 36, 20)], thumb=(10, 20, 14), spread=g._splay(1)).bend()
        wrist = wrist + chin - (g.tip(her, 'R', 2) + g.tip(her, 'R', 3)) / 2
    lies(her, 'L', (-.75, lid, -1.2), (1, 0, .2), curl=.9)


def metronome(at, F, wood='#5c2c22'):
    """It stands still; its front is open, and one sees the rod with its weight."""
    G = F @ turn((0, 1, 0), 45)
    inside = lambda x, y, z: at + F @ np.array([x, y, z])
    return [props.lathe([(.01, 0), (.92, 0), (.92, .22), (.84, .26), (.3, 2.3), (.24, 2.42), (.01, 2.5)], (at, G), wood, p.WET, sides=4, shine=.35, gloss=24),
            p.Mesh(np.array([inside(-.4, .5, .575), inside(.4, .5, .575), inside(.2, 2.05, .29), inside(-.2, 2.05, .29)]), np.array([(0, 1, 2, 3)]), '#ecd8b0', layer='props'),
            props.tube([inside(0, .5, .62), inside(.0, 2.1, .33)], .022, '#d8d4e4', p.METAL), props.box(inside(0, 1.5, .46), F, (.2, .16, .08), '#d2a04a', p.METAL)]


@scene('club/piano_shut')
def passes(s):
    """On her way to the street door she puts her hand on the lid, as one does with a horse."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (-2.5, 0, -.6), 28, 'sad')
    her.hangs, ground = 0, g.floor(her)
    piano, on = furniture.upright((4.8, ground - 1.1, -.6), np.eye(3), '#7d4230', 11., 11.)
    lid = on(0, 11.28)[1]
    s.add(*piano, *metronome(np.array([2.6, lid, -1.5]), turn((0, 1, 0), -14)))
    her.spine(bow=6, lean=-4)
    lies(her, 'L', (1.25, lid + .03, .5), (1, 0, .35), wish=(1, -.2, .5), curl=.35, firm=True)
    rests(her, 'R')
    g.look(her, 36, 10, 12)
    her.looks_up, her.gaze, her.minds = True, (10, -10), her.at['finger3-1.L']
    s.view(at=(-.5, lid + 4., 0), scale=150, place=(790, 600), rise=8)
    club(s, (-.35, .75, .55))


people.PEOPLE['slippers'] = copy.copy(people.PEOPLE['purser'])
people.PEOPLE['slippers'].body = {**people.PEOPLE['purser'].body, 'age': 60}
hairstyles.style('slippers', shade='#a89c98', thin=.4)(hairstyles.STYLES['purser'])


@costumes.outfit('slippers')
def indoors(o): costumes.cardigan(o, '#9a6a48', '#b98a62', '#5a6a9a')


def hat_box(at, F, radius=1.3, high=1.6):
    """With holes in it."""
    stripes = np.where((np.arange(96) // 6 % 2 == 0)[:, None], p.linear('#d88a98'), p.linear('#f4e4dc'))
    side = np.linspace(-high / 2, high / 2, 40)
    out = [props.lathe(np.c_[np.full(40, radius), side], (at, F), np.tile(stripes, (40, 1)), p.CLOTH, 96, grain=14),
           props.lathe([(.01, .1), (radius, .1), (radius + .07, .06), (radius + .07, -.36), (radius, -.38)], (at + F[:, 1] * (high / 2), F), '#b8556c', p.CLOTH, 96, grain=14)]
    for a in np.radians(np.arange(-60, 61, 24)):
        d = F @ np.array([np.sin(a), 0, np.cos(a)])
        out.append(props.lathe([(.01, .02), (.1, .015), (.11, 0)], (at + d * (radius + .005) - F[:, 1] * .15, frame(d, F[:, 1])[:, [1, 0, 2]]), '#2a1620'))
    return out


@scene('club/slippers')
def late(s):
    """He has come in his slippers, with a hat box with holes in it. She looks at him as if he were late, and nobody was ever so happy."""
    him = s.person('slippers', (-2.9, 0, 0), 42, 'happy', mouth=.15)
    ground = g.floor(him)
    lid, at = on_piano(s, ground)
    him.move = him.move - (0, 1.4, 0)                                                    # he's small
    him.spine(bow=6)
    regards(him, at + (-.5, 3., .6), -60, 6)
    him.looks_up = True
    R = him.R['root']
    box = him.at['root'] + R @ np.array([0, 3., 3.1])
    whole = hat_box(box, R)
    s.add(*whole)
    for side, m in (('L', 1), ('R', -1)): closes(him, side, g.Solid(*whole[:2]), box + R @ np.array([m * 1.3, -.35, .1]), R @ np.array([-.2 * m, .1, 1]), R @ np.array([m, -.2, 0]), (.8, -1, 0), most=(50, 40, 25))


@scene('club/drowned')
def drowned(s):
    """He pushes the reel down in his milk, with one finger."""
    him, her, ground, top, shines, glass = at_table(s, 'L', 'marlow', ('neutral', 'surprised'), drink='#f6f0e4')
    s.things = [m for m in s.things if np.linalg.norm((m.v.mean(0) - glass)[[0, 2]]) > .5]
    at, size = np.array([-.3, top, 3.1]), 1.5
    tumbler = holding.glass(at + (0, .52 * size, 0), np.eye(3) * size, '#e6f0fa', '#fff8ee')
    for m in tumbler: m.color = m.color * 1.35
    s.add(*tumbler)
    F = turn((0, 1, 0), 24)[:, [0, 2, 1]]
    reel = at + (0, 1.02 * size, 0)
    s.add(props.lathe([(.01, .07), (.46, .07), (.48, .05), (.48, -.05), (.46, -.07), (.01, -.07)], (reel, F), '#d8d4e4', p.METAL, shine=.6), props.lathe([(.01, .09), (.3, .09), (.3, -.09), (.01, -.09)], (reel, F), '#6a3527', p.WET, shine=.3))
    him.spine(bow=6)
    points(him, 'L', reel + (-.04, .5, 0), (.85, -.52, .1), (.45, .8, -.2), (.1, -1, 0))
    g.grip(him, 'R', g.Rod(at + (0, 1, 0), at, .58), at + (0, .75, 0), (-.3, .1, 1), (.7, -1, -.1))
    regards(him, reel, -20, 4)
    regards(her, reel, 20, -4)
    s.view(at=(0, ground + 11.6, 0), scale=120, place=(800, 700), rise=9)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


# ---- Saffron & Smoke

@scene('tape/given')
def given(s):
    """Over the place where the tape was, she holds out a spoon. It stays there, and so do they."""
    her, him = pair(s, 'her', 'idris', apart=6.6, turned=(54, -54), feeling='shy')
    her.spine(bow=5)
    him.spine(bow=9)
    regard_each_other(her, him, (-36, 36), (4, -4), times=4)
    near(s, 150, 520)
    d = unit((1, .3, .05))
    F = frame(d, (0, .75, .65))[:, [2, 0, 1]]
    grip = him.v[g.MOUTH] + (-.75, -1., .9) - d * 1.7
    s.add(*holding.spoon(grip, F))
    t = np.linspace(0, np.pi, 20)
    s.add(props.lathe(np.c_[np.sin(t) + .002, np.cos(t)] * .2, (grip + F @ np.array([0, 1.68, .03]), F[:, [0, 2, 1]] * (1, .5, 1.25)), '#3a1606', p.WET, shine=1., gloss=70))
    holds(her, 'R', grip - d * .2, (.85, .45, .1), (-.3, .2, .9), (.5, -1, .2))
    g.arm(her, 'L', grip + (-.2, -1.2, -.3), (1, .05, .2), (0, -1, .1), (.5, -1, 0))
    g.relaxed(her, 'L', 1.6, .5)
    rests(him, 'L', 'R')
    lit(s, (-.4, .6, .65), (1.4, 1.06, .74), (.7, .4, -.5), (2.3, 1.2, .5), (.38, .3, .36), seen=True)


# ---- Evenfall Express

@scene('linden/three')
def three(s):
    """Nobody's coming. They're just early."""
    her = s.heroine((-4.1, 0, .4), 16, 'happy')
    hana = s.person('hana', (0, 0, 0), -4, 'happy')
    emil = s.person('emil', (4.1, 0, .4), -18, 'neutral')
    her.hangs, ground = 0, g.floor(hana)
    for who in (her, hana, emil): sits(who, 4.4)
    s.add(*bench(np.array([0, ground, -.2]), 15))
    her.spine(bow=6, twist=8)
    hana.spine(bow=3)
    emil.spine(bow=8, twist=-6)
    meets(her, hana, -20)
    meets(emil, hana, 20)
    g.look(hana, 16, -8, -3)
    hana.gaze = (8, 6)
    for who in (her, emil):
        for side in 'RL': in_lap(who, side, high=1.4 if who is her else 1.9)
    at = before(hana, 0, 2.5, 3.)
    s.add(*thermos(at))
    R = hana.R['root']
    for side, m in (('R', -1), ('L', 1)): g.grip(hana, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .53), at - (0, .35 + .25 * m, 0), R @ (m, 0, .35), wish=(.5, -1, -.1))
    near(s, 112, 570, rise=4)
    lit(s, (-.4, .8, .5), (1.2, 1.04, .86), (.75, .4, -.5), (.9, .9, 1.9), (.34, .36, .6), seen=True)


def laced(at, F, pulled, leather='#6a3826', size=.86):
    """A man's shoe; `at` is the middle of its sole, `F` has its axes: forward, up, its right. One end of its laces is `pulled` to a place."""
    q = lambda x, y, z=0.: np.asarray(at, float) + F @ np.array([x, y, z], float) * size
    x, a = np.linspace(-1.42, 1.62, 90), np.linspace(0, 2 * np.pi, 72, endpoint=False)
    ends = np.sqrt(np.clip(1 - np.clip((-1.02 - x) / .4, 0, 1) ** 2, 0, 1) * np.clip(1 - np.clip((x - 1.) / .62, 0, 1) ** 2, 0, 1)) + .002
    wide = np.interp(x, [-1.42, -.9, -.2, .7, 1.2, 1.62], [.4, .4, .38, .52, .5, .44]) * ends
    high = gaussian_filter1d(np.interp(x, [-1.42, -1.2, -.25, .1, .6, 1.2, 1.62], [1.02, 1.05, .98, .88, .62, .5, .42]), 3) * ends ** .5
    def loft(w, low, top, color, **k):
        round_ = lambda c: np.sign(c) * np.abs(c) ** .75
        v = np.array([[q(b, l + (h_ - l) * (.5 + .5 * round_(np.sin(c))), w_ * round_(np.cos(c))) for c in a] for b, w_, l, h_ in zip(x, w, low, top)]).reshape(-1, 3)
        return props.outward(p.Mesh(v, props.grid(90, 72), color, p.WET, 'props', **k), np.repeat([q(b, .2) for b in x], 72, 0))
    top = lambda b: np.interp(b, x, high)
    rim = [q(-.7 + .6 * np.cos(c), top(-.7 + .6 * np.cos(c)) + .01, .27 * np.sin(c)) for c in np.r_[a, 0]]
    hole = p.Mesh(np.array([q(-.7 + .6 * r * np.cos(c), top(-.7 + .6 * r * np.cos(c)) + .015, .27 * r * np.sin(c)) for r in (.02, .5, 1) for c in a]), props.grid(3, 72), '#1c0e10', p.CLOTH, 'props')
    if hole.normals.mean(0) @ F[:, 1] < 0: hole.f = hole.f[:, ::-1]
    lace = lambda points, r=.026: props.tube(make_interp_spline(range(len(points)), np.array(points), k=min(3, len(points) - 1))(np.linspace(0, len(points) - 1, 40)), r * size, '#e8d2a8')
    out = [loft(wide, 0 * x, high, leather, shine=.5, gloss=35), loft((wide + .05) * ends ** .1, 0 * x - .13, 0 * x + .02, '#2a181a', shine=.2), props.box(q(-1., -.2), F, np.array([.8, .2, .74]) * size, '#2a181a', soft=.05), props.tube(rim, .04 * size, '#8a5238'), hole]
    for k, b in enumerate(np.linspace(.0, .5, 4)): out += [lace([q(b, top(b) - .02, -.2), q(b + .04, top(b + .04) + .045, 0), q(b + .1, top(b + .1) - .02, .2)]), lace([q(b, top(b) - .02, .2), q(b + .04, top(b + .04) + .05, 0), q(b + .1, top(b + .1) - .02, -.2)])]
    return out + [lace([q(0, top(0), -.18), q(-.02, top(0) + .25, -.2), (q(0, top(0) + .3, -.15) + 2 * np.asarray(pulled)) / 3, pulled]), lace([q(0, top(0), .18), q(.1, 1.02, .42), q(.16, .5, .68), q(.1, -.2, .62), q(.2, -.9, .66)])]


@scene('linden/laces')
def laces(s):
    """He sits on the step of the train. Size nine: they're evidence."""
    marlow = s.person('marlow', (-2.4, 0, .3), 24, 'shy')
    emil = s.person('emil', (2.9, 0, -.6), -46, 'shy')
    ground = g.floor(emil)
    sits(marlow, 4.5)
    marlow.spine(bow=14, twist=10)
    emil.spine(bow=10)
    s.add(props.box((-1.9, ground + 4.1, -1.2), np.eye(3), (6.6, .7, 4.6), '#d09a4e', p.METAL, soft=.12, shine=.4), props.box((-1.9, ground + 1.9, -1.6), np.eye(3), (6.2, 3.8, 3.6), '#4a2438', p.WET, soft=.1, shine=.2))
    at, R = before(marlow, .1, 3., 3.5), marlow.R['root']
    F = frame(R @ np.array([.85, .12, .5]), (0, 1, .12))
    pulled = at + R @ np.array([-.7, 1.75, .25])
    s.add(*laced(at, F, pulled))
    holds(marlow, 'R', pulled, R @ (.75, .2, .5), R @ (-.3, .6, .7), (.7, -1, 0))
    lies(marlow, 'L', at - F[:, 1] * .22 - F[:, 0] * .2, R @ (-.75, .05, .6), (0, -1, .1), (.7, -1, -.1), 1.4)
    regard_each_other(marlow, emil, (-20, 22), (4, 4), times=4)
    rests(emil, 'L', 'R')
    near(s, 120, 400, emil, x=1090, rise=4)
    lit(s, (-.2, .85, .45), (1.3, 1.08, .8), (.75, .4, -.5), (1.2, 1., 1.4), (.36, .38, .6), seen=True)
