"""The first two evenings of "Velvet Alibi": a sandwich, a hole in a wall, and a man who knows about both."""
import copy
import numpy as np
from scipy.interpolate import make_interp_spline
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import hats
import paint as p
import costumes, furniture, hairstyles, holding, people, props, stances, tailor
from scenes.smoke import at_table, club, laps, round_glass, scaled, stool, talk
from scenes.moonclub import plate, triangle
from scenes.seconds import purse
from scenes.tricks import bitten, booth, quarter, smokes
from scenes.velvet import worn
from scenes.wednesday import UP, at_lilies, coat_over, gin_glass, in_cupboard, street_door, trickle


# A sailor, who is in love with somebody called Marie. From afar he is one of `crowds.py`, in the same blue.
people.PEOPLE['sailor'] = boy = copy.copy(people.PEOPLE['theo'])
boy.look = {**boy.look, 'skin': '#eeb795', 'flush': '#e0644e', 'deep': '#a8624a', 'iris': ('#1c3040', '#5c8cb0', '#a8d0e4'), 'freckles': 90, 'brow': {**boy.look['brow'], 'color': '#3a2822'}}


# Vivienne some years ago: there is no grey in her hair yet.
people.PEOPLE['vivienne_early'] = early = copy.copy(people.PEOPLE['vivienne'])
early.body, early.look = {**early.body, 'age': 26}, {k: v for k, v in early.look.items() if k != 'shadow'}
costumes.OUTFITS['vivienne_early'] = costumes.vivienne


@hairstyles.style('vivienne_early', shade='#61211b')
def early_hair(head, rng, id): return hairstyles.vivienne(head, rng, 'vivienne_girl')


@hairstyles.style('sailor', shade='#2a1c18')
def cropped(head, rng, id): return hairstyles.crop(head, rng, '#4a322a', .45, .2, height=.08, way=(.6, .2, .5), look=dict(tip=.3))


@costumes.outfit('sailor')
def blues(o):
    """A blue jumper with a wide white collar, and a black scarf that is knotted where that ends."""
    t, silk = tailor, dict(color='#14172a', shine=.12, gloss=16)
    t.trousers(o, '#2a3560')
    c = t.shirt(o, '#2f4a86', sleeve=.8, open_=.62, collar_=False, band=False, button=None)
    o.add(t.collar(c, top=.4, fall=1.15, part=158, stand=.2, lean=lambda s: -.3 * s ** 6, color='#eef0f6', lift=(.05, .1), chart=o.whole(c)))
    F = o.on(c, 'front')
    for m in (-1, 1):
        o.add(t.patch(F, [(m * .6, 3.66, 'c'), (m * .58, 3.38, 'c'), (0, 3.2, 'c'), (0, 3.42, 'c')], lift=.07, bulge=.05, stiff=2, **silk))
        o.add(t.patch(F, [(m * .02, 3.3, 'c'), (m * .14, 3.3, 'c'), (m * .42, 2.5), (m * .38, 2.2, 'c'), (m * .1, 2.35, 'c')], lift=.1, bulge=.05, stiff=2, **silk))
    o.add(t.patch(F, [(-.15, 3.46), (.15, 3.46), (.13, 3.16), (-.13, 3.16)], lift=.14, bulge=.12, stiff=2, cell=.025, **silk))


@hats.wears('sailor')
def round_cap(head, hair):
    """White and flat, with a blue band."""
    white, band, fit = '#f2eff4', '#26345c', hats.Fit(head, hair, up=.08, room=.1, aside=8, lean=-6, height=.34, spread=3)
    return [hats.lathe(head, fit, [(.97, 0, band), (1.02, 0, band), (1.03, .22, band), (1.03, .22, white), (1.16, .27, white), (1.21, .33, white), (1.18, .4, white), (.7, .45, white), (.001, .46, white)], sheen=.2)]


def dressing_table(ground, left, right, near, high=7.):
    """The top of her dressing table, where somebody leans on it."""
    wood = dict(kind=p.WET, soft=.08, shine=.3, gloss=18, grain=10, boards=2.2)
    x, z = (left + right) / 2, near - 2.3
    return [props.box((x, ground + high - .3, z), UP, (right - left, .6, 4.6), '#a8653c', **wood), props.box((x, ground + high / 2 - .4, z - .2), UP, (right - left - .4, high - .2, 4), '#7a4430', **wood)]


def brim(s, him, at, tilt=.35):
    """He has his hat before him, with his hands closed round its brim."""
    R = him.R['root']
    hat = props.hat(at, R @ np.array([.05, 1, tilt]), R @ np.array([0, -.3, 1]))
    s.add(*hat)
    for side, m in (('L', 1), ('R', -1)): closes(him, side, g.Solid(*hat), at + R @ np.array([1.12 * m, -.05, .15]), R @ np.array([-.7 * m, .1, .6]), R @ np.array([.6 * m, -.6, .45]), (1, -.7, -.2), most=(50, 60, 30))


def woven(out, color, *stripes):
    """The colours of a dishcloth, whose places are so far `out` from its middle: red stripes run along its edge, each as (how far out, half its width)."""
    red = np.any([np.abs(out - at) < half for at, half in stripes], 0)
    return np.where(red[..., None], p.linear('#c04a5a'), p.linear(color)).reshape(-1, 3)


def cloth(at, down, wide, long, seed):
    """A square dishcloth that hangs from a hand, which has it by its middle: folds run down from there, and its corners hang lowest."""
    u, a = np.meshgrid(np.linspace(0, 1, 110), np.linspace(0, 2 * np.pi, 420, endpoint=False), indexing='ij')
    to_edge = 1 / np.maximum(np.abs(np.cos(a + seed)), np.abs(np.sin(a + seed))) / np.sqrt(2)
    folds = np.sin(8 * a + seed + 1.1 * u) + .45 * np.sin(13 * a + 2 * seed - 1.7 * u)
    r = wide * (.1 + .42 * u ** .75) * (1 + (.12 + .3 * u) * folds)
    F = frame(-unit(down), (0, 0, 1))[:, [1, 0, 2]]
    m = p.Mesh(np.stack([r * np.cos(a), -long * u * to_edge, .6 * r * np.sin(a)], -1).reshape(-1, 3) @ F.T + at, props.grid(110, 420), woven(u, '#f2ece4', (.84, .014), (.89, .007)), p.CLOTH, 'props', sheen=.3, grain=18)
    m = props.outward(m, at + unit(down) * long / 2)
    return [m, p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], m.color, p.CLOTH, 'props')]


def rag(at, size, seed=1):
    """A damp cloth on a table, as it lies under a hand that wipes: it is crumpled, and its folds run out from there."""
    r, a = np.meshgrid(np.linspace(0, 1, 160), np.linspace(0, 2 * np.pi, 640, endpoint=False), indexing='ij')
    edge = 1 + .16 * np.sin(2 * a + seed) + .1 * np.sin(5 * a + 2 * seed) + .05 * np.sin(11 * a + seed)
    ridges = np.abs(np.sin(4.5 * a + seed + 1.3 * r)) ** 5 + .7 * np.abs(np.sin(3.5 * a + 2 * seed - 2 * r)) ** 9
    y = .04 + size * .24 * ridges * r ** .8 * (1.08 - r) ** .5
    m = p.Mesh(np.stack([size * r * edge * np.cos(a), y, size * r * edge * np.sin(a)], -1).reshape(-1, 3) + at, props.grid(160, 640), woven(r, '#f4f0ea', (.82, .014), (.88, .007)), p.CLOTH, 'props', sheen=.3, grain=16)
    return props.outward(m, np.array(at) - (0, 9, 0))


def napkin(at, F, size=.62):
    """Paper round the lower half of something small; its corners stand up. `at`: its middle, `F`: right, up, and to us."""
    u, a = np.meshgrid(np.linspace(0, 1, 40), np.linspace(0, 2 * np.pi, 240), indexing='ij')
    high = 1 + .3 * np.abs(np.cos(2 * a)) ** 1.5                                       # its four corners
    out = .25 + .75 * np.sqrt(u) + .05 * np.sin(a * 7 + 3 * u) * u
    v = at + np.stack([out * np.cos(a) * 1.1, -.7 + .75 * u * high, out * np.sin(a) * .62], -1).reshape(-1, 3) * size @ F.T
    m = props.outward(p.Mesh(v, props.grid(40, 240, False), '#f6efe4', p.CLOTH, 'props', grain=22), at)
    return [m, p.Mesh(m.v - m.normals * .02, m.f[:, ::-1], '#e6dccc', p.CLOTH, 'props')]


def mitten(cuff, F, size=.62, wool='#8a6238', dark='#5e3f24', left=1):
    """A knitted glove, as one wears it to play the piano in a cold room: its fingers are cut off at the tips. It hangs from its cuff, along `F`'s second axis."""
    place = lambda x, y, z=0.: np.asarray(cuff, float) + F @ np.array([x * left, y, z], float) * size
    t, a = np.linspace(0, 1, 90), np.linspace(0, 2 * np.pi, 144, endpoint=False)
    wide, flat = np.interp(t, [0, .3, .5, .8, .96, 1], [.46, .44, .58, .66, .64, .5]), np.interp(t, [0, .3, .5, 1], [.26, .24, .26, .2])
    rib = 1 + np.where(t[:, None] < .36, .05 * np.cos(24 * a), .025 * np.sin(18 * a + 50 * t[:, None]))                 # ribs at the wrist, and stitches above
    v = np.array([[place(w * c * np.cos(k), -2.5 * h, f * c * np.sin(k)) for k, c in zip(a, row)] for h, w, f, row in zip(t, wide, flat, rib)]).reshape(-1, 3)
    look = dict(sheen=.35, grain=10)
    skin = props.outward(p.Mesh(v, props.grid(90, 144), wool, p.CLOTH, 'props', **look), place(0, -1.2))
    out = [skin, p.Mesh(v - skin.normals * .03, skin.f[:, ::-1], dark, p.CLOTH, 'props')]
    stub = lambda path, thick: [props.tube(path, thick * size * (1 + .05 * np.sin(np.arange(len(path)) * 1.6)), wool, p.CLOTH, **look), props.tube([path[-1] - (path[-1] - path[-2]) * .5, path[-1] + (path[-1] - path[-2]) * .25], thick * size * .8, '#24160e', p.PLAIN)]
    h = np.linspace(0, 1, 14)
    for x, long, way in ((-.46, .62, -.12), (-.16, .74, -.03), (.15, .72, .05), (.45, .58, .14)): out += stub([place(x + way * c, -2.3 - long * c) for c in h], .17)
    return out + stub([place(-.5 - .42 * c, -1.45 - .62 * c, .05) for c in h], .18)


def paintbrush(foot, up, long, thick, wood='#b8503c', hair='#e8c9a0'):
    """For powder or for lips: a handle, a ring of brass, and hair."""
    up = unit(up)
    F = frame(up, (0, 0, 1))[:, [1, 0, 2]]
    at = np.asarray(foot, float)
    return [props.tube([at + up * k * long for k in np.linspace(0, .62, 12)], thick * np.interp(np.linspace(0, 1, 12), [0, .5, 1], [.35, .62, .5]), wood, p.WET, shine=.5),
            props.tube([at + up * .62 * long, at + up * .76 * long], thick * .62, '#d9b45a', p.METAL, shine=.8),
            props.lathe(np.array([(.6, 0), (.95, .35), (1., .6), (.75, .85), (.01, 1.05)]) * (thick, long * .27), (at + up * .76 * long, F), hair, p.CLOTH, sheen=.5, grain=8)]


def tattoo(s, who, side, at=.55, high=.26):
    """A heart and "Marie" on a forearm, in the ink that sailors get; it is read from the viewer, and lies on the skin."""
    a, b = who.at['lowerarm01.' + side], who.at['wrist.' + side]
    to = unit(s.camera.eye - (a + b) / 2)
    along = unit(b - a - (b - a) @ to * to)
    along = along * np.sign(along @ s.camera.m[0])
    up = np.cross(to, along)
    mid = a + (b - a) * at
    v = g.h.finer(who.v, g.h.SKIN, 2)[0]
    v = v[np.unique(g.h.finer(who.v, g.h.SKIN, 2)[1])]
    v = v[np.linalg.norm(v - mid, axis=1) < 1.4]
    flat = np.stack([(v - mid) @ along, (v - mid) @ up], 1)
    deep = (v - mid) @ to
    def on(x, y):
        d = np.hypot(*(flat - (x, y)).T)
        near = d < max(d.min() + .05, .07)
        return mid + along * x + up * y + to * (deep[near].max() + .012)
    letters = [(.8, [[(0, 0), (0, 1), (.4, .35), (.8, 1), (.8, 0)]]), (.6, [[(.5, .5), (.25, .6), (.05, .35), (.1, .05), (.35, 0), (.5, .25), (.5, .6), (.5, 0)]]), (.42, [[(0, .6), (0, 0), (0, .35), (.18, .56), (.36, .58)]]),
               (.14, [[(0, .6), (0, 0)], [(0, .82), (0, .88)]]), (.5, [[(0, .3), (.45, .32), (.38, .55), (.18, .6), (0, .35), (.06, .06), (.28, 0), (.45, .12)]])]
    x, out = -.5 * (sum(w for w, _ in letters) + .18 * 4) * high, []
    line = lambda q, thick, color: props.tube([on(*c) for c in q], thick, color, sides=6)
    for w, strokes in letters:
        for q in strokes:
            q = np.array(q, float) * high + (x, -high * .4)
            fine = np.concatenate([np.linspace(c, d, 5)[:-1] for c, d in zip(q, q[1:])] + [q[-1:]])
            out.append(line(fine, .017, '#1c2c66'))
        x += (w + .18) * high
    t = np.linspace(0, 2 * np.pi, 50)
    heart = np.stack([16 * np.sin(t) ** 3, 13 * np.cos(t) - 5 * np.cos(2 * t) - 2 * np.cos(3 * t) - np.cos(4 * t)], 1) / 16 * (high * 2.3, high * 1.25)
    s.add(*out, line(heart, .022, '#b02a3c'))


def in_alley(s): lit(s, (.6, .5, .6), (1.4, 1.05, .7), (-.8, .4, -.5), (.5, .6, 1.4), (.34, .33, .52), seen=True)


def by_hole(s, vivs, feeling, coat=''):
    """She sits on the stool, and between them is what was behind the sofa: at 796, 721 on the picture."""
    her = s.heroine((-2.7, 0, 1.), 40, feeling)
    viv = s.person('vivienne' + coat, vivs, -36, feeling)
    ground = g.floor(her)
    sits(her, 4.2)
    s.add(stool(her, ground))
    s.view(at=(0, ground + 11.2, 0), scale=104, place=(810, 640), rise=4)
    lit(s, (-.5, .6, .6), (1.5, 1.1, .76), (.8, .35, -.5), (1.3, .6, .8), (.4, .33, .46), seen=True)
    return her, viv


def chairs_up(s, top, free, others):
    """Tables at closing time: one without chairs, at a place on the ground, and others, on which chairs lie on their seats with their legs up: (x, z, how it is turned)."""
    table = lambda x, z, r=3.9: props.lathe([(.001, 0), (r, 0), (r + .08, -.12), (r, -.35), (.4, -.5), (.4, -7.4), (.001, -7.4)], ((x, top, z), UP), '#8a4a38', p.WET, 120, shine=.35, gloss=24, grain=12)
    s.add(table(*free))
    for x, z, to in others: s.add(table(x, z), *furniture.chair((x, top + 4.9, z), furniture.ahead(to) @ np.diag((1, -1, -1)), '#7a2f3c', 4.4, 4.4, arms=False))


def scarf(at, turned, long, wide, color, stripe, layers=5, seed=1, fringe=True):
    """One that lies folded in a drawer, with stripes along it, and its fringe on top."""
    from scipy.ndimage import gaussian_filter1d
    rng, F = np.random.default_rng(seed), turn((0, 1, 0), turned)
    path = np.concatenate([np.c_[np.linspace(-1, 1, 60) * (1, -1)[k % 2] * long / 2 * rng.uniform(.93, 1.03), np.full(60, .1 + .15 * k), np.zeros(60)] for k in range(layers)])
    path[:, 1] += .05 * np.sin(path[:, 0] * 2.2 + seed)
    path = gaussian_filter1d(path, 2.2, axis=0, mode='nearest')
    path[:, 2] += .05 * np.sin(path[:, 0] * 1.3 + 2 * seed)
    t = np.linspace(0, 2 * np.pi, 28, endpoint=False)
    line = np.isin(np.round(np.cos(t) * 5), (-4, -2, 2, 4))
    tone = np.broadcast_to(np.where(line[:, None], p.linear(stripe), p.linear(color)), (len(path), 28, 3)).reshape(-1, 3)
    out = [furniture.band(path @ F.T + at, F[:, 2], wide / 2, .055, tone, sheen=.7, shine=.12, grain=30)]
    end, way = path[-1], np.sign(path[-1, 0] - path[-8, 0])
    for z in np.linspace(-.47, .47, 17) * wide if fringe else ():
        q = np.array([end + (way * k * .5, .03 - .1 * k * k, z + .05 * k * np.sin(9 * z + seed)) for k in np.linspace(0, 1, 7)])
        out.append(props.tube(q @ F.T + at, .03, stripe, p.CLOTH, sides=6, sheen=.4))
    return out


@scene('wall/inspector')
def inspector(s):
    """A big man in a raincoat, who has taken off his hat so as not to touch anything. She has her chin on her fist, and Vivienne stands between them like a landlady, with one hand on her hip, and the other one on what is hers."""
    her = s.heroine((-2.9, 0, 1.3), 30, 'neutral')
    viv = slender(s.person('vivienne', (-.6, 0, -1.5), 10, 'neutral'))
    him = s.person('marlow', (3.4, 0, -.2), -40, 'neutral')
    ground = g.floor(her)
    sits(her, 4.4)
    her.spine(bow=16, lean=-12, twist=4)
    g.stand(viv, 'L', 1.2, .6, 12)
    viv.spine(bow=2, lean=7, twist=4)
    g.stand(him, 'L', 1.5, .3, 4)
    him.spine(bow=18, lean=4)
    talk(her, him)
    regards(her, him, -26, -9)
    regards(viv, him, -10, 8)
    s.view(at=(0, ground + 12., 0), scale=96, place=(828, 620), rise=4)
    opens(s)
    ponders(her, 'R')
    top = her.at['lowerarm01.R'] - (0, .45, 0)
    s.add(stool(her, ground), *dressing_table(ground, -9, top[0] + .9, top[2] + 1., top[1] - ground))
    laps(her, 'L')
    stances.act(viv, 'L', 'hip')
    g.touch(viv, 'R', her, 'shoulder.L', wish=(.5, -1, -.1))
    brim(s, him, him.at['root'] + him.R['root'] @ np.array([0, 2.5, 2.7]))
    booth(s)


@scene('booth/verse')
def verse(s):
    """He reads out what only she can know. She has turned away from him, and her arms go cold up to the elbow."""
    her = s.heroine((-1., 0, 2.6), 8, 'surprised')
    viv = s.person('vivienne', (-3.7, 0, -3.2), 40, 'surprised')
    him = slender(s.person('marlow', (2.6, 0, -1.2), -30, 'neutral'), .5, .2)
    ground = g.floor(her)
    sits(her, 4.4)
    s.add(stool(her, ground))
    her.spine(bow=12, lean=-6, twist=-6)
    g.stand(him, 'R', 1.8, .5, 4)
    him.spine(bow=13, lean=4)
    viv.spine(bow=4, lean=6)
    g.look(her, -14, 4, 6)
    her.looks_up, her.gaze = True, (-12, 2)
    regards(viv, him, -14)
    stances.act(her, 'R', 'hugs')
    R = him.R['root']
    at = him.at['root'] + R @ np.array([0, 3., 4.1])
    F = holding.toward(him, at)
    s.add(*holding.book(at, F, (1.9, 1.4)))
    for side, m in (('L', -1), ('R', 1)):
        G = F @ turn((0, 1, 0), -24 * m)
        holding.holds(him, side, at + G @ (.48 * m, 0, .07), G, (.6, 1.4, .14), F)
    g.look(him, -24, 16, 5)
    him.looks_up, him.gaze, him.minds = True, (-4, -16), at
    rests(viv, 'L', 'R')
    booth(s)
    s.view(at=(0, ground + 12.2, 0), scale=112, place=(810, 640), rise=5)


@scene('booth/sofa')
def sofa(s):
    """Two hours, on this? He leans back on it, with his hands folded on his belly, his hat in his lap and his feet on her stool. In his left sole is a hole, about the size of a dime, with a playing card in it. She leans on the sofa's back."""
    him = s.person('marlow', (-2.9, 0, -.4), 30, 'neutral')
    ground = g.floor(him)
    g._tip(him, (1, 0, 0), -16)
    for side, m in (('L', -1), ('R', 1)): him.rotate('upperleg01.' + side, (0, 0, 1), 5 * m)
    sits(him, 4., 74, 8)
    him.spine(bow=6, lean=6, twist=-8)
    seat = ground + 4.
    s.add(*furniture.sofa((1.7, seat, .7), UP, 12.6, arms=(-1,), sunk=[(-4.5, -.8)]))
    on_seat(him, seat, 3.9)
    shoes(s, him, '#3a2420', '#7a5240')
    low = him.rest[g._SKIN, 1].min()
    for side in 'LR':
        F, start, at = him.R['foot.' + side], him.start('foot.' + side), him.at['foot.' + side]
        there = lambda x, y, z: (np.array([x, low + y, z]) - start) @ F.T + at
        heel = props.lathe([(.01, -.36), (.4, -.36), (.44, -.33), (.46, 0)], (there(start[0], 0, start[2] - .28), F), '#33201c', p.WET, shape=lambda x, t: x * (1, 1, 1.18), shine=.3)
        s.add(*him.seated([heel] + (worn(there, him.start('toe2-1.L') * (1, 0, 1) + (0, -.11, -.1)) if side == 'L' else [])))
    her = s.heroine((2.6, 0, -5.6), -26, 'happy')
    her.spine(bow=38, lean=-8)
    regard_each_other(her, him, (20, -14), (6, 8))
    for side, x, m in (('R', .9, 1), ('L', 3.6, -1)):
        top = np.array([x, seat + 4.65, -2.85])
        g.grip(her, side, g.Rod(top + (m, 0, 0), top - (m, 0, 0), .75), top, (0, .8, .6), wish=(1, -.5, -.1))
    stances.act(him, 'R', ('joined', dict(at=(0, -2.7, 1.9), rise=.1)))
    s.add(*props.hat((thigh(him, 'L', .8) + thigh(him, 'R', .8)) / 2 + (.1, .65, .5), (.12, 1, .35), him.R['root'] @ (.3, -.2, 1)))
    booth(s)
    foot = him.folded(him.at['foot.L'][None])[0]
    s.add(props.lathe([(.01, 0), (2., 0), (2.1, -.1), (2.1, -.6), (1.9, -.7), (.3, -.75), (.3, ground + 1.1 - foot[1]), (.01, ground + 1.1 - foot[1])], ((foot[0] - .4, foot[1] - 1.1, foot[2] - .3), UP), '#8a4a5c', p.CLOTH, 90, sheen=.5, grain=20))
    s.view(at=(0, seat + .6, 0), scale=94, place=(830, 1112), distance=60, rise=14)


@scene('booth/evidence')
def evidence(s):
    """He is on his way out with the last quarter of the sandwich, in a napkin. She has him by the arm: it comes out louder than she meant."""
    her = s.heroine((-2.7, 0, .2), 22, 'angry', mouth=1.)
    him = s.person('marlow', (2.3, 0, -.2), -14, 'surprised')
    viv = s.person('vivienne', (0, 0, -4.6), 4, 'surprised')
    g.stand(her, 'L', 1.6, .9, 7)
    her.spine(bow=12, lean=8)
    g.stand(him, 'L', 1.7, .5, 7)
    him.spine(bow=-4, lean=9, twist=8)
    at = him.at['upperarm01.R'] + (1.1, -1.1, 2.9)
    F = turn((0, 1, 0), -16) @ turn((0, 0, 1), -8)
    s.add(*quarter(at + F[:, 1] * .2, F, 1.), *napkin(at - F[:, 1] * .3, F))
    round_thing(him, 'R', at + F @ np.array([-.1, -.5, 0]), .3, (.5, .8, .2), (-.5, .1, .85), (.6, -1, .1))
    rests(him, 'L')
    takes_arm(her, 'L', him, 'R', .3, back=(-.3, .8, .5), most=(75, 85, 50), thumb=None)
    stances.act(her, 'R', 'hip')
    regard_each_other(her, him, (-14, 20), (3, -3), times=4)
    regards(viv, her, 10)
    tucks(viv, 'R', 'L')
    booth(s)
    s.view(at=(0, 6.2, 0), scale=108, place=(822, 600), rise=3)


@scene('booth/behind')
def behind(s):
    """Behind the sofa was a hole, just as high as a sitting woman's mouth. Vivienne has a finger beside it. She who sits there has a hand at her throat, and asks her how she knew."""
    viv = slender(s.person('vivienne', (.15, 0, -1.6), -20, 'sad'))
    her = s.heroine((3.3, 0, 1.4), -38, 'angry')
    ground = g.floor(her)
    sits(her, 4.2)
    s.add(stool(her, ground))
    s.view(at=(0, ground + 11.2, 0), scale=104, place=(798, 640), rise=4)
    her.spine(bow=10, lean=-6, twist=-6)
    g.stand(viv, 'L', 1.4, .7, 9)
    viv.spine(bow=10, lean=3)
    talk(viv, her)
    hole = spot(s, 452, 716, -2.4)
    s.add(props.lathe([(.01, 0), (.2, 0)], (hole, UP[:, [0, 2, 1]]), '#12081a', p.PLAIN), furniture.ring(hole, UP, .21, .035, '#6a3350'))
    points(viv, 'R', hole + (.42, .12, .3), (-.95, -.2, -.1), (-.2, .8, .55), (.9, -.5, .3))
    laps(her, 'L')
    stances.act(her, 'R', 'throat')
    tucks(viv, 'L')
    booth(s)


@scene('booth/brings')
def brings(s):
    """At nine she comes in with a gin. She was late last night, she says, with a hand on her hip."""
    at = np.array((-1.35, 4.1, 1.7))
    viv, her, *_ = at_lilies(s, ('neutral', 'shy'), (.08, 1, .08), at, 1.1, ((.15, 0, -1.1), 14), gin=.12)
    g.stand(viv, 'L', 1.3, .5, 8)
    viv.spine(bow=4, lean=-7)
    her.spine(bow=2, lean=6)
    g.grip(viv, 'R', g.Rod(at + (0, 1, 0), at - (0, 1, 0), .41), at - (0, .12, 0), (-.75, .1, .65), wish=(.7, -1, -.2))
    stances.act(viv, 'L', 'hip')
    g.look(her, -30, -8, 8)
    her.looks_up, her.gaze = True, (-18, 8)
    regards(viv, her, -54, 2)
    laps(her, 'L')
    laps(her, 'R')
    s.view(s.camera.at, 112, (810, 650), rise=5)


@scene('booth/gin')
def gin(s):
    """It's for the flowers: they get all of it, down to the lemon. She looks at them, and not at who she asks."""
    at, mouth = np.array((-1.95, 4.6, 1.2)), unit((-.9, -.4, .1))
    viv, her, lip, to = at_lilies(s, ('neutral', 'happy'), mouth, at, 1.08, ((1.3, 0, -.7), -6))
    her.spine(bow=-2, lean=8)
    g.grip(viv, 'R', g.Rod(at + mouth, at - mouth, .41), at - mouth * .2, (0, -.9, .3), wish=(.2, -1, -.2), ease=False)
    g.touch(viv, 'L', her, 'shoulder.R')
    regards(viv, to, 34, 2, -8)
    t = np.linspace(0, 1, 300)[:, None]
    falls = lip + (to - lip) * np.c_[t ** .6, t ** 1.25, t] + (0, .02, 0)
    s.add(trickle(lip - mouth * .75 * (1 - t) + (0, .1, 0) * (1 - t * .3), np.interp(t[:, 0], [0, 1], [.02, .09])), trickle(falls, np.interp(t[:, 0], [0, .15, 1], [.13, .08, .05])))
    for x, y in ((-.3, .2), (.25, .3), (-.1, .42), (.4, .1)): s.add(trickle(to + (x, y, .3) + np.c_[0 * t, .07 - .14 * t, 0 * t], .055 * np.sqrt(1 - (2 * t[:, 0] - 1) ** 2) + .002))
    g.look(her, -32, -9, 10)
    her.looks_up, her.gaze = True, (-20, 8)
    laps(her, 'L')
    laps(her, 'R')
    s.view(s.camera.at, 112, (810, 650), rise=5)


@scene('club/polish')
def polish(s):
    """Through the gap in the curtain one sees Vivienne behind the bar. She holds a glass by its foot, and turns a cloth in it. It was clean before."""
    viv = slender(s.person('vivienne', (.1, 0, 0), -14, 'neutral'))
    g.stand(viv, 'L', 1.4, .4, 8)
    viv.spine(bow=6, lean=-8)
    s.add(*props.table(.9, 4.6, 1.3, '#9a4f38', width=16))
    R = viv.R['root']
    at, up = viv.at['root'] + R @ np.array([.1, 2.75, 4.]), unit((-.3, 1, .12))
    s.add(*gin_glass(at, up, 1.2, lemon=False)[0])
    g.grip(viv, 'R', g.Rod(at + up, at - up, .41), at - up * .5, (-1, -.2, .1), wish=(.2, -1, -.2))
    round_it = at + up * .38
    s.add(*cloth(round_it + (.42, .1, .1), (.22, -1, .1), 1.1, 2.3, 3))
    g.grip(viv, 'L', g.Rod(at + up, at - up, .5), round_it, (1, .35, .05), wish=(.2, -1, -.2))
    g.look(viv, -16, 12, 7)
    viv.looks_up, viv.gaze, viv.minds = True, (-2, -16), at
    club(s, (.1, .85, .45))
    s.view(at=(-.3, 6.4, 0), scale=140, place=(810, 560), rise=5)


@scene('wall/stage')
def onstage(s):
    """In love with forty strangers: she leans back with the microphone, and one arm is for all of them. A boy hits the keys as if they might hit back."""
    her = s.heroine((-2.3, 0, 0), 26, 'happy', mouth=.6)
    g.stand(her, 'R', 1.5, .8, 8)
    her.spine(bow=-12, lean=-12, twist=-6)
    g.look(her, 30, -10, -12)
    her.looks_up = True
    top = her.v[g.MOUTH] + her.R['head'] @ np.array([.1, -.72, 1.05])
    foot = top + (1.6, -13, 1.5)
    s.add(*props.microphone(top, foot))
    g.grip(her, 'R', g.Rod(top, foot, .07), top + (foot - top) * .14, (-.5, 0, .85), wish=(.9, -1, 0))
    S = her.at['upperarm01.L']
    g.arm(her, 'L', S + (3.0, 3.1, .6), (.55, .8, .15), (-.3, .1, -.9), (1, -.3, -.2))
    g.relaxed(her, 'L', .5, 3)
    him = s.person('denny', (3.3, -2.6, -5.5), -58, 'neutral')
    him.spine(bow=26, lean=-4)
    g.look(him, -50, 6, -8)
    R = him.R['root']
    keys = him.at['root'] + R @ np.array([0, 1.2, 2.6])
    G = turn((0, 1, 0), g.way(him))
    s.add(*props.piano(keys, G, 13))
    for side, x, high in (('R', -1.3, .1), ('L', 1., 0)):
        at = keys + G @ np.array([x, .25 + high, .7])
        g.relaxed(him, side, 1.9, 5, (6, 10, 14))
        wrist = at + G @ np.array([0, .4, -1.5])
        for _ in range(3):
            g.arm(him, side, wrist, G @ (0, -.2, 1), (0, 1, .0), (.9, -.6, -.3))
            wrist = wrist + at - g.tip(him, side, 3)
    s.view(at=(0, 6.4, 0), scale=116, place=(810, 640), rise=5)
    lit(s, (-.1, .8, .55), (1.8, 1.4, .95), (.6, .5, -.8), (1.9, 1.4, .9), (.3, .24, .42), seen=True)


@scene('wall/second')
def second(s):
    """The second verse, which nobody has ever heard: she has shut her eyes, and Denny's hands have stopped above the keys."""
    her = s.heroine((-2.1, 0, 0), 18, 'sad', lids=1., mouth=.35)
    g.stand(her, 'L', 1.2, .4, 8)
    her.spine(bow=6, lean=8)
    g.look(her, 24, 8, 12)
    her.looks_up = True
    top = her.v[g.MOUTH] + her.R['head'] @ np.array([.1, -.72, .95])
    foot = top + (-.3, -13, .4)
    s.add(*props.microphone(top, foot))
    rod = g.Rod(top, foot, .07)
    g.grip(her, 'R', rod, top + (foot - top) * .13, (-.6, 0, .8), wish=(.8, -1, 0))
    g.grip(her, 'L', rod, top + (foot - top) * .22, (.5, 0, .8), wish=(.8, -1, 0))
    him = s.person('denny', (3.2, -2.3, -3.6), -56, 'surprised')
    him.spine(bow=6, lean=6)
    R = him.R['root']
    G, keys = turn((0, 1, 0), g.way(him)), him.at['root'] + R @ np.array([0, 1.1, 2.7])
    s.add(*props.piano(keys, G, 13))
    for side, x in (('R', -1.3), ('L', 1.)):
        g.relaxed(him, side, 1.4, 3, (6, 10, 14))
        g.arm(him, side, keys + G @ np.array([x, 1.3, -.6]), G @ np.array([0, .05, 1]), (0, 1, -.05), (.9, -.7, -.3))
    regards(him, her, 16, -5)
    s.view(at=(0, 6.4, 0), scale=130, place=(810, 600), rise=6)
    lit(s, (-.1, .8, .55), (1.5, 1.2, 1.), (.6, .5, -.8), (1.5, 1.2, 1.2), (.26, .22, .42), seen=True)


@scene('wall/brushes')
def brushes(s):
    """He bends down to her over his hat, and says what a man has told him. Behind her Vivienne puts her brushes in order, by size."""
    her = s.heroine((-.7, 0, 2.2), 26, 'angry')
    viv = slender(s.person('vivienne', (-3., 0, -1.6), 18, 'neutral'))
    him = s.person('marlow', (3.1, 0, .2), -44, 'neutral')
    ground = g.floor(her)
    sits(her, 4.4)
    her.spine(bow=10, lean=-9, twist=8)
    viv.spine(bow=12, lean=-3)
    g.stand(him, 'L', 2., .6, 4)
    him.spine(bow=26, lean=-3)
    top = ground + 8.6
    s.add(stool(her, ground), *dressing_table(ground, -9, -1.6, 1.6, 8.6))
    for k, x in enumerate((-4.9, -4.45, -3.95, -3.4)): s.add(*paintbrush((x, top, .9), (.03, 1, -.06), 1.2 + .3 * k, .1 + .035 * k, ('#b8503c', '#3f8a8e', '#8a5fb4', '#d8a83c')[k]))
    talk(her, him)
    regards(her, him, -28, 6)
    held = np.array([-2.55, top + 1.2, 1.])
    s.add(*paintbrush(held - (0, .5, 0), (-.1, 1, 0), 2.5, .26, '#c04a6c'))
    g.grip(viv, 'R', g.Rod(held + (0, 1, 0), held - (0, 1, 0), .13), held, (-.35, .2, .9), wish=(.8, -.8, 0))
    tucks(viv, 'L')
    g.look(viv, 4, 16, -6)
    viv.looks_up, viv.gaze, viv.minds = True, (4, -16), held
    folds_hands(her)
    brim(s, him, him.at['root'] + him.R['root'] @ np.array([0, 1.9, 2.6]))
    booth(s)
    s.view(at=(0, ground + 12.2, 0), scale=106, place=(782, 640), rise=5)


@scene('booth/answer')
def answer(s):
    """He was here. She has stood up to say it, with her arms folded. He bends down to her with a lifted finger: she wants to think about that. Behind them Vivienne has a hand at her throat."""
    her = s.heroine((-2.7, 0, .6), 40, 'angry')
    him = slender(s.person('marlow', (3.2, 0, -.2), -40, 'neutral'), .5, .2)
    viv = slender(s.person('vivienne', (.1, 0, -4.4), 0, 'surprised'))
    g.stand(her, 'R', 1.5, .6, 5)
    her.spine(bow=2, lean=3, twist=4)
    g.stand(him, 'L', 2., .7, 5)
    him.spine(bow=17, lean=-2)
    viv.spine(bow=6, lean=-5)
    regard_each_other(her, him, (-24, 24), (-6, 7), times=4)
    regards(viv, her, 12, 4)
    stances.act(her, 'R', 'folded')
    R = him.R['root']
    g.arm(him, 'L', him.at['upperarm01.L'] + R @ np.array([-.5, -1.5, 2.6]), R @ unit((-.2, 1, .25)), R @ (.75, 0, .5), (.8, -1, -.1))
    stretches_forefinger(him, 'L')
    rests(him, 'R')
    stances.act(viv, 'L', 'throat')
    tucks(viv, 'R')
    booth(s)
    s.view(at=(0, 6.2, 0), scale=105, place=(800, 600), rise=3)


@scene('booth/gloves')
def gloves(s):
    """They don't go with any of the scarves. He holds them by their cuffs, and she has taken one by its fingers, as she'd take somebody's hand."""
    her = s.heroine((-2.2, 0, .2), 36, 'sad')
    him = slender(s.person('marlow', (2.5, 0, -.2), -34, 'neutral'), .5, .2)
    g.stand(her, 'L', 1.3, .5, 6)
    her.spine(bow=9, lean=5)
    g.stand(him, 'L', 1.9, .5, 4)
    him.spine(bow=14, lean=-3)
    at = np.array([.6, 4., 3.2])
    s.add(*mitten(at + (-.24, 0, 0), turn((0, 0, 1), -9) @ turn((0, 1, 0), 8), .56), *mitten(at + (.24, -.02, -.14), turn((0, 0, 1), 10) @ turn((0, 1, 0), -10), .56, left=-1))
    holds(him, 'R', at, (-.55, -.25, .6), (-.2, .75, .55), (.5, -1, -.2))
    stances.act(him, 'L', 'hip')
    G = turn((0, 0, 1), -9)
    its = at + (-.24, 0, 0) + G @ np.array([-.05, -1.45, .1])
    g.grip(her, 'R', g.Rod(its + G[:, 1], its - G[:, 1], .18), its, (-.6, .1, .8), (.6, -1, -.1))
    tucks(her, 'L')
    for who, to, tilt in ((her, 30, 8), (him, -26, -5)):
        g.look(who, to, 14, tilt)
        who.looks_up, who.gaze, who.minds = True, (to * .3, -16), at
    booth(s)
    s.view(at=(.25, 6.2, 0), scale=126, place=(790, 600), rise=3)


@scene('club/upturned')
def upturned(s):
    """All chairs are up but those that she wipes under, though there's someone for that. Shall the other one stay out here with her? She leans on the table, and has laid a hand on the one with the cloth."""
    her = s.heroine((-3.6, 0, .7), 42, 'shy')
    viv = s.person('vivienne', (2.9, 0, -1.6), -16, 'surprised')
    ground = g.floor(her)
    g.stand(her, 'R', 1.3, .5, 10)
    her.spine(bow=20, lean=3, twist=4)
    g.stand(viv, 'L', 1.5, .5, 7)
    viv.spine(bow=34, lean=-4)
    top = ground + 8.2
    chairs_up(s, top, (1.9, 2.4), ((-.4, -9., 20), (-8.4, -8., -30), (8.6, -8.5, 60)))
    at = np.array([1.5, top + .1, 2.6])
    s.add(rag(at, 1.25))
    lies(viv, 'R', at + (0, .16, 0), (-.25, 0, 1), wish=(.8, -1, -.2), curl=.6, firm=True)
    lies(viv, 'L', (3.6, top + .04, 2.6), (-.1, 0, 1), wish=(.9, -.6, -.3), curl=.4, firm=True)
    regard_each_other(her, viv, (-30, 30), (6, -6), times=4)
    g.touch(her, 'L', viv, 'handback.R', wish=(.7, -1, .1))
    lies(her, 'R', (-1.7, top + .04, 4.), (.6, 0, .8), wish=(.8, -.6, -.2), curl=.4, firm=True)
    club(s, (-.2, .8, .5))
    s.view(at=(0, 6., 0), scale=102, place=(828, 500), rise=7)


@scene('club/sailor')
def sailor(s):
    """The smaller of the two sailors has come up to say thank you, and shows her his new tattoo: she has taken his hand to read it, and he can't stop looking at it himself. They've got the date wrong."""
    her = s.heroine((-2.7, 0, .2), 44, 'happy')
    him = slender(s.person('sailor', (2.75, -1.7, .1), -34, 'shy'), .4, .2)
    g.stand(her, 'R', 1.3, .5, 9)
    her.spine(bow=15, lean=6)
    g.stand(him, 'R', 1.6, .4, 7)
    him.spine(bow=12, lean=5)
    R = him.R['root']
    g.arm(him, 'L', him.at['upperarm01.R'] * .5 + him.at['upperarm01.L'] * .5 + R @ np.array([0, -.5, 2.9]), R @ np.array([-1, .3, .15]), R @ np.array([0, .2, 1]), (.8, -.8, .2))
    g.relaxed(him, 'L', 3.8, -.3)
    tucks(him, 'R')
    rests(her, 'R')
    takes_arm(her, 'L', him, 'L', 1., back=(-.3, -1, .2), thumb=None)
    at = (him.at['lowerarm01.L'] + him.at['wrist.L']) / 2
    for who, to, tilt in ((her, 34, 8), (him, -24, -8)):
        g.look(who, to, 18, tilt)
        who.looks_up, who.gaze, who.minds = True, (to * .2, -15), at
    club(s, (-.2, .8, .5))
    s.view(at=(0, 6., 0), scale=114, place=(828, 580), rise=4)
    tattoo(s, him, 'L', .45)


@scene('reel/crowns')
def crowns(s):
    """She has reached past her and pulled out the plug. A paper crown is caught on her sleeve, and her hand shakes. The song runs down."""
    her = slender_heroine(s, (-2.25, 0, -.2), 34, 'surprised')
    viv = slender(s.person('vivienne', (1.9, 0, -.5), -30, 'sad'))
    place = in_cupboard(s)
    her.spine(bow=-2, lean=-5)
    viv.spine(bow=5, lean=3)
    rests(her, 'L', 'R')
    plug, way = viv.at['root'] + viv.R['root'] @ np.array([-.9, 3.7, 3.1]), unit((-.3, 1, .1))
    black = dict(kind=p.WET, shine=.35, gloss=20)
    g.grip(viv, 'R', g.Rod(plug + way, plug - way, .2), plug, (-.3, .2, 1), (.8, -1, .1))
    s.add(props.lathe([(.01, .95), (.3, .93), (.34, .85), (.34, .62), (.2, .3), (.17, -.4), (.09, -.75), (.01, -.76)], (plug + way * .2, .75 * np.stack([np.cross(way, (0, 0, 1)), way, np.cross(np.cross(way, (0, 0, 1)), way)], 1)), '#2c2438', **black))
    for x in (-.1, .1): s.add(props.tube([plug + way * .85 + (x, 0, 0), plug + way * 1.2 + (x, 0, 0)], .04, '#e6c67a', p.METAL, shine=.8))
    cable = make_interp_spline([0, .25, .6, 1], [plug - way * .3, plug + (-.5, -1.5, .3), place(-2.3, .6, .6), place(-2.2, -.8, .9)])(np.linspace(0, 1, 80))
    s.add(props.tube(cable, .07, '#2c2438', **black))
    rests(viv, 'L')
    a, b = viv.at['upperarm01.L'], viv.at['lowerarm01.L']
    s.add(*furniture.crown(a + (b - a) * .8, frame(b - a, (0, 0, 1))[:, [2, 0, 1]], '#f0a03c', .5, 6))
    regard_each_other(her, viv, (-24, 30), (6, 5), times=4)


@scene('reel/taken')
def taken(s):
    """She has taken the reel off, and holds it before her with both hands. Vivienne has put out a hand for it, and looks at it as one looks at a dog that isn't on a lead."""
    from scenes.tokens import reel
    her = slender_heroine(s, (-2., 0, .6), 16, 'neutral')
    viv = slender(s.person('vivienne', (2.5, 0, -1.), -40, 'surprised'))
    g.stand(her, 'L', 1.3, .5, 7)
    her.spine(bow=3, lean=-10, twist=-6)
    g.stand(viv, 'L', 1.4, .6, 8)
    viv.spine(bow=-12, lean=10)
    R = her.R['spine01']
    at = (her.at['upperarm01.L'] + her.at['upperarm01.R']) / 2 + R @ np.array([0, -2.3, 2.5])
    F = R @ turn((1, 0, 0), -6)
    s.add(*reel(at, F, 1.2))
    for side, m in (('R', -1), ('L', 1)): g.grip(her, side, g.Rod(at + F @ np.array([1.12 * m, .8, 0]), at + F @ np.array([1.12 * m, -.8, 0]), .1), at + F @ np.array([1.12 * m, 0, 0]), F @ np.array([m, .1, .45]), (.9, -1, .1))
    regards(her, viv, -24, -4, 2)
    g.arm(viv, 'R', at + (2., .7, .2), (-.9, .1, .3), (.1, -.75, .5), (.6, -1, -.1))
    g.relaxed(viv, 'R', 1.1, 1)
    tucks(viv, 'L')
    g.look(viv, -30, 10, -5)
    viv.looks_up, viv.gaze, viv.minds = True, (-10, -12), at
    s.view(at=(.15, 6.2, 0), scale=132, place=(800, 640), rise=4)
    lit(s, (-.4, .8, .5), (1.3, 1., .76), (.8, .4, -.5), (1., .6, 1.2), (.4, .34, .5), seen=True)


@scene('booth/filled')
def filled(s):
    """Somebody drilled that: she holds up the brass tube that was in the wall. Everyone has seen her sitting, says Vivienne."""
    her, viv = by_hole(s, (2., 0, .1), 'neutral', '_coat')
    g.stand(viv, 'L', 1.4, .5, 9)
    viv.spine(bow=-3, lean=-7, twist=6)
    her.spine(bow=22, lean=6)
    R = her.R['root']
    at = her.at['upperarm01.L'] * .5 + her.at['upperarm01.R'] * .5 + R @ np.array([.2, -1.5, 3.1])
    way = unit((.5, 1, .15))
    wool = lambda x: at + way * x
    s.add(props.tube([wool(-1.2), wool(1.2)], .16, '#d9b45a', p.METAL, shine=.8), props.tube([wool(x) for x in np.linspace(-.75, .75, 240)], .23 + .045 * np.abs(np.sin(np.linspace(0, 38, 240))), '#8d8a9a', p.CLOTH, grain=10))
    g.grip(her, 'R', g.Rod(wool(1.2), wool(-1.2), .25), wool(-.35), (-.3, .1, 1), (.5, -1, 0))
    laps(her, 'L', 2.6)
    regard_each_other(her, viv, (-56, 14), (5, -8), (6, 0), times=4)
    rests(viv, 'R', 'L')


@scene('club/stands')
def stands(s):
    """She went over, and didn't sit down: she leans over his table, with her weight on one hand, and the other arm hanging."""
    him, her, ground, top, shines, glass = at_table(s, '', apart=6.4, glass=(-.9, 3.5), lamp=(.5, .2))
    her.move = her.move + (-.1, 0, 1.2)
    him.spine(bow=11, lean=4)
    g.stand(her, 'R', 1.4, .6, 9)
    her.spine(bow=24, lean=-7, twist=4)
    for side, m in (('R', 1), ('L', -1)): round_glass(him, side, glass, him.R['root'] @ (-m, 0, .45))
    talk(him, her)
    regards(him, her, -70, 5, 7)
    lies(her, 'R', (1.7, top + .04, 1.7), (-.9, 0, .3), wish=(.7, -.5, -.3), curl=.5, firm=True)
    rests(her, 'L')
    s.view(at=(0, ground + 11.6, 0), scale=120, place=(825, 700), rise=6)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


@scene('club/water')
def water(s):
    """Both at his table: a hundred and sixteen Thursdays lie between them. She leans her head on a hand, and counts them on the cloth."""
    him, her, ground, top, shines, glass = at_table(s, 'sits', feelings=('sad', 'sad'), apart=6.4, lamp=(-.1, .2))
    him.spine(bow=5, lean=3)
    her.spine(bow=10, lean=5)
    for side, m in (('R', 1), ('L', -1)): round_glass(him, side, glass, him.R['root'] @ (-m, 0, .45))
    regard_each_other(him, her, (-34, 30), (4, 10), (0, 6))
    R = her.R['root']
    points(her, 'R', (.2, top + .04, 4.), (-.85, -.3, .45), (-.15, 1, .3), (.9, -.4, -.2))
    her.fingers('R', each=[(6, 12, 8), (70, 84, 40), (74, 88, 42), (78, 90, 44)], thumb=(0, 46, 40), spread=g._splay(0)).bend()
    opens(s)
    ponders(her, 'L')
    him.looks_up = True
    s.view(at=(0, ground + 10.6, 0), scale=124, place=(810, 620), rise=8)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


@scene('club/forty')
def forty(s):
    """Number forty: a letter from her landlord, and a cup. He turns his glass as she turned that. She has come nearer to hear it."""
    him, her, ground, top, shines, glass = at_table(s, 'sits', feelings=('shy', 'neutral'), apart=6., glass=(-.95, 3.4), lamp=(.2, -.2))
    him.spine(bow=10, lean=2)
    her.spine(bow=12, lean=-3, twist=-16)
    for side, m in (('R', 1), ('L', -1)): round_glass(him, side, glass, him.R['root'] @ (-m, 0, .45))
    R = her.R['root']
    for side, x, z in (('R', .55, 3.6), ('L', -.4, 3.)): lies(her, side, her.at['root'] * (1, 0, 1) + (0, top + .04 + .3 * (side == 'L'), 0) + R @ np.array([x * .4, 0, z + .3]), R @ ((1, 0, .3) if side == 'R' else (-1, 0, .3)), (0, 1, 0), (.9, -1, -.1), firm=side == 'R')
    regards(her, him, 26, 6)
    g.look(him, 30, 3, 4)
    him.looks_up, him.gaze, him.minds = True, (4, -14), glass
    near(s, 150, 480, him, her, x=800, turn=-24, rise=4)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


@scene('club/hard')
def hard(s):
    """He has turned his glass a quarter of the way round, and leans over the table, with a fist on it. She has drawn her bag to her again."""
    him, her, ground, top, shines, glass = at_table(s, 'sits', feelings=('angry', 'surprised'), apart=6.6, lamp=(1.1, .9))
    him.spine(bow=17, lean=3)
    her.spine(bow=-14, lean=4)
    round_glass(him, 'L', glass, (.3, .1, 1))
    R = her.R['root']
    bag, F = her.at['root'] + R @ np.array([.1, 1.75, 2.5]), R @ turn((1, 0, 0), -10)
    thing = purse(bag, F)
    s.add(*thing)
    closes(her, 'L', g.Solid(*thing), bag + F @ np.array([1.05, .6, 0]), F @ np.array([-.35, .1, 1]), F @ np.array([1, .2, .1]), (.8, -1, -.2), most=(60, 60, 30))
    laps(her, 'R')
    lies(him, 'R', (-.9, top + .3, 4.8), (.9, 0, -.1), (0, 1, .2), (.8, -1, -.1), curl=4.2)
    near(s, 134, 500, x=835, turn=16, rise=6)
    talk(him, her, 16)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


@scene('alley/supper')
def supper(s):
    """He eats a sandwich out of its paper, bent over it so that nothing drips on his coat. She has her bag before her, and holds it shut."""
    her = s.heroine((-2.8, 0, -.2), 34, 'neutral')
    him = s.person('marlow', (2.75, 0, .1), -26, 'neutral')
    g.stand(her, 'R', 1.1, .5, 9)
    her.spine(bow=2, lean=-9, twist=6)
    g.stand(him, 'L', 2., .7, 4)
    him.spine(bow=18, lean=2)
    talk(her, him)
    bag, G = her.at['root'] + her.R['root'] @ np.array([.2, 1.7, 2.4]), her.R['root'] @ turn((1, 0, 0), -8)
    s.add(*[scaled(m, bag, 1.25) for m in purse(bag, G)])
    side_ = lambda m, y: bag + G @ np.array([1.2 * m, y, 0])
    for side, m in (('R', -1), ('L', 1)): g.grip(her, side, g.Rod(side_(m, 1.6), side_(m, -.4), .34), side_(m, .6), G @ np.array([m, .1, .5]), (.9, -1, .1))
    R = him.R['root']
    at = him.v[g.vertex('chin')] + R @ np.array([.1, -1.45, 1.4])
    F = turn((0, 1, 0), -18) @ turn((1, 0, 0), -14) @ turn((0, 0, 1), 8)
    s.add(*[scaled(m, at, 1.2) for m in bitten(quarter(at, F), at, F)])
    # its paper is folded back round the lower half
    u, a = np.meshgrid(np.linspace(0, 1, 40), np.linspace(0, 2 * np.pi, 240), indexing='ij')
    r = .42 + .52 * u ** .7 + .03 * np.sin(a * 9 + u * 4) * u
    rim = 1 + .16 * np.sin(a * 3 + 1) * u ** 4
    v = at + (F @ np.stack([(r * np.cos(a) * 1.25).ravel(), (-1.55 + 1.15 * u * rim).ravel(), ((.24 + .1 * u) * np.sign(np.sin(a)) * np.abs(np.sin(a)) ** .7 + .035 * np.sin(a * 11 + u * 9) * u).ravel()])).T
    m = props.outward(p.Mesh(v, props.grid(40, 240, False), '#fff8ea', p.CLOTH, 'props', grain=22), np.tile(at - F[:, 1] * .6, (len(v), 1)))
    s.add(m, p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], '#e2d4b8', p.CLOTH, 'props'))
    for side, k in (('R', -1), ('L', 1)):
        low = at - F[:, 1] * .95 + F[:, 0] * .66 * k
        g.grip(him, side, g.Rod(low + F[:, 1], low - F[:, 1], .34), low, F @ (k, 0, .35), wish=(.9, -.8, -.1))
    s.view(at=(0, 5.8, 0), scale=108, place=(820, 600), rise=3)
    in_alley(s)


@scene('alley/reel')
def given(s):
    """She has given it to him: he took it in both hands, and looks at it. Her hand is still open."""
    from scenes.tokens import reel
    her = s.heroine((-3., 0, .1), 26, 'happy')
    him = s.person('marlow', (2.4, 0, 0), -34, 'neutral')
    g.stand(her, 'R', 1.2, .5, 9)
    her.spine(bow=6, lean=2)
    g.stand(him, 'L', 2., .6, 5)
    him.spine(bow=18, lean=-2)
    talk(her, him)
    R = him.R['root']
    at = him.at['root'] + R @ np.array([.25, 2.6, 3.3])
    F = frame((.98, .06, -.1), (-.04, .97, -.2))
    s.add(*reel(at, F, 1.05))
    edge = lambda m, y: at + F @ np.array([1.02 * m, y, 0])
    for side, m in (('R', -1), ('L', 1)): g.grip(him, side, g.Rod(edge(m, .8), edge(m, -.8), .1), edge(m, -.1), F @ np.array([m, .05, .5]), (.75, -1, 0))
    H = her.R['root']
    g.relaxed(her, 'L', 1.1, 1)
    g.arm(her, 'L', her.at['upperarm01.L'] + H @ np.array([.5, -2.9, 2.]), H @ np.array([.15, .2, 1]), H @ np.array([.3, -1, .2]), (.3, -1, -.4))
    rests(her, 'R')
    g.look(him, -22, 14, -4)
    him.looks_up, him.gaze, him.minds = True, (-2, -16), at
    s.view(at=(0, 6.1, 0), scale=114, place=(830, 620), rise=4)
    in_alley(s)


@scene('club/quill')
def quill(s):
    """Does the name Arlo Quill say anything to her? He is only just coming in at the door, and she has her back to him, luckily: her glass has stopped on its way."""
    her = s.heroine((-1.2, 0, 1.6), -4, 'surprised')
    him = s.person('marlow', (2.6, 0, -4.4), -22, 'neutral')
    g.stand(her, 'L', 1.3, .5, 9)
    her.spine(bow=-2, lean=-8, twist=4)
    g.look(her, -16, 5, 8)
    her.looks_up, her.gaze = True, (12, 2)
    g.stand(him, 'L', 2., .5, 4)
    him.spine(bow=12, lean=3)
    glass = her.v[g.vertex('chin')] + her.R['spine01'] @ np.array([-.75, -2.75, 2.9])
    s.add(*holding.glass(glass, turn((0, 0, 1), 8), '#e6f0fa', '#dfe8c8'))
    g.grip(her, 'R', g.Rod(glass + (0, 1, 0), glass - (0, 1, 0), .39), glass, (-.75, .1, .6), (.2, -1, -.3))
    rests(her, 'L')
    brim(s, him, him.at['root'] + him.R['root'] @ np.array([0, 2.5, 2.7]))
    regards(him, her, 4, 4)
    street_door(s, g.floor(him))
    club(s, (-.2, .8, .5))
    s.view(at=(-.4, 6.3, 0), scale=118, place=(862, 600), rise=3)


@scene('club/door')
def door(s):
    """He has paid, and stands by the open door with his coat over his arm. It rains. She has a hand on her hip, and smiles at him. Is there such a tram?"""
    him = s.person('vane_scarf', (2.45, 0, -1.), -30, 'shy')
    her = s.heroine((-2.5, 0, -.2), 24, 'happy')
    ground = g.floor(him)
    s.view(at=(.1, ground + 13.1, 0), scale=117, place=(840, 680), rise=3)
    street_door(s, ground)
    g.stand(him, 'L', 1.6, .5, 6)
    g.stand(her, 'R', 1.2, .5, 10)
    him.spine(bow=8, lean=-4, twist=-6)
    her.spine(bow=-3, lean=-9, twist=10)
    talk(her, him)
    R = him.R['root']
    g.arm(him, 'L', him.at['root'] + R @ np.array([.1, 2.6, 2.9]), R @ (-.95, .15, .3), R @ (.1, .75, .65), (.8, -1, -.3))
    g.relaxed(him, 'L', 3.6, 0, (14, 30, 24))
    s.add(*coat_over(him, 'L', '#837a96', '#6a627e', wide=(5.4, 1.1), long=9.))
    rests(him, 'R')
    rests(her, 'L')
    stances.act(her, 'R', 'hip')
    lit(s, (-.55, .6, .6), (1.45, 1.08, .76), (.6, .45, -.7), (.7, .85, 1.6), (.38, .32, .46), seen=True)


@scene('reel/feet')
def feet(s):
    """She has eaten three quarters of a sandwich. She has leant back on her sofa, with her hands in her lap and her head to one side, and is asleep."""
    her = s.heroine((.1, 0, 0), -12, 'neutral', lids=1.)
    ground = g.floor(her)
    sits(her, 4.2)
    her.is_shod = True
    her.spine(bow=-12, lean=16)
    her.looks_up = True
    g.look(her, -6, 8, 34)
    seat = ground + 4.2
    s.add(*furniture.sofa((0, seat, .3), UP, 18, high=7.8, arms=(), sunk=[(0, -.6)]), furniture.pillow(eyes(her) + (1.5, -.5, -1.7), turn((0, 0, 1), -18) @ turn((0, 1, 0), -18), (5., 4.3, 2.2), '#e0b878', her.v[g._SKIN]))
    folds_hands(her)
    near(s, 148, 520, her, x=800, rise=10)
    lit(s, (-.6, .6, .5), (1.45, 1.08, .74), (.8, .35, -.5), (1.3, .6, .8), (.36, .3, .44), seen=True)


@scene('booth/eats')
def eats(s):
    """She has taken her shoes off, and has a quarter of a sandwich in her hand. It doesn't taste of much, and then somebody counts money behind the wall."""
    her = s.heroine((-.9, 0, 0), 24, 'neutral')
    ground = g.floor(her)
    sits(her, 4.2)
    her.is_shod = True
    her.spine(bow=4, lean=-13, twist=4)
    g.look(her, 34, -4, -14)
    her.looks_up, her.gaze = True, (8, 4)
    seat = ground + 4.2
    s.add(*furniture.sofa((2.8, seat, .9), UP, 14, high=5.9, arms=(-1,), sunk=[(-3.7, -.8)]))
    dish = (lap(her, 'R', .66, .5) + lap(her, 'L', .66, .5)) / 2 + (-.7, -.38, .3)
    s.add(plate(dish, 1.35), *[triangle(dish + (x, .2, z), turn((0, 1, 0), a), y, thick, size, tone, crust, seed) for x, z, a in ((.45, .1, 200), (-.35, -.15, 30)) for y, thick, size, tone, crust, seed in ((0, .14, .5, '#e3c49a', '#b0713c', 1), (.11, .07, .54, '#f4b93a', None, 1), (.22, .14, .5, '#ecd0a6', '#b0713c', 3))])
    R = her.R['spine01']
    at = her.v[g.MOUTH] + R @ np.array([-.35, -1.15, 1.5])
    F = turn((0, 1, 0), 14) @ turn((0, 0, 1), 10)
    s.add(*quarter(at, F, .7))
    round_thing(her, 'R', at + F @ np.array([-.25, -.4, 0]), .26, (.65, .75, .1), (-.35, .1, .93), (.8, -1, 0))
    laps(her, 'L', 3.3, .1)
    near(s, 140, 500, her, x=790, rise=8)
    lit(s, (-.6, .6, .5), (1.45, 1.08, .74), (.8, .35, -.5), (1.3, .6, .8), (.36, .3, .44), seen=True)


@scene('booth/cigarette')
def cigarette(s):
    """She had given them up; she looks past it as if it might know a way out. The other one has come up behind her, and has a hand on her arm."""
    viv = s.person('vivienne', (1.5, 0, 1.), 14, 'sad')
    her = s.heroine((-2.5, 0, -1.), 30, 'surprised')
    ground = g.floor(her)
    g.stand(viv, 'L', 1.3, .5, 7)
    viv.spine(bow=4, lean=-7)
    her.spine(bow=16, lean=2)
    regards(her, viv, -14, 6)
    hand = viv.at['head'] + viv.R['root'] @ np.array([1.7, -1.7, 2.3])
    smokes(s, viv, 'L', hand, (.12, .97, .2), (.8, .25, .5))
    g.look(viv, 26, 7, -6)
    viv.looks_up, viv.gaze, viv.minds = True, (10, -4), hand
    takes_arm(viv, 'R', viv, 'L', .12, back=(0, -.6, .8), thumb=None)
    takes_arm(her, 'R', viv, 'R', .35, back=(-.2, .2, 1), bone='upperarm01')
    out_of_sight(her, 'L')
    booth(s)
    s.view(at=(.92, ground + 12.8, 0), scale=132, place=(810, 600), rise=3)


@scene('booth/scarves')
def scarves(s):
    """A drawer full of silk that men have left; at the bottom of it is a pair of gloves for somebody who plays the piano in a cold room."""
    wood = dict(kind=p.WET, soft=.06, shine=.3, gloss=20, grain=10)
    s.add(props.box((0, -.3, 0), UP, (12, .5, 14), '#4c2634', p.CLOTH, sheen=.3, grain=16), props.box((0, .6, 5.4), UP, (14, 3., .7), '#a8653c', **wood), props.box((0, .6, -5.6), UP, (14, 2.6, .6), '#8a4f34', **wood),
          *[props.box((x, .6, 0), UP, (.6, 2.4, 11), '#8a4f34', **wood) for x in (-4.9, 4.9)], *props.orange((0, .5, 6.1), .5, '#d8a848'))
    for at, turned, long, wide, color, stripe, layers, seed in (((-2.9, 0, -3.5), 8, 3.4, 2.3, '#3a5aa8', '#c8d8f4', 6, 1), ((1.2, 0, -3.9), -6, 4., 1.9, '#b8304a', '#f4c8a8', 5, 2), ((3.4, 0, -1.6), 84, 3.2, 2., '#2c7a68', '#e8d89a', 6, 3),
            ((-3.4, 0, .1), 96, 3.6, 2., '#7048a0', '#e0c0f0', 5, 4), ((-2.5, 0, 3.6), -5, 3.8, 2., '#e8e0d0', '#8a6a5a', 6, 5), ((2.4, 0, 3.3), 10, 4., 2.2, '#d89a34', '#7a3a20', 5, 6)):
        s.add(*scarf(np.array(at, float), turned, long, wide, color, stripe, layers, seed))
    for x, z, y, way, left in ((.42, 1.75, .3, -13, -1), (-.42, 1.6, .62, 9, 1)):
        G = turn((0, 1, 0), way) @ np.stack([(1, 0, 0), (0, 0, 1), (0, 1, 0)], 1)
        s.add(*mitten((x, y, z), G, 1.05, left=left))
    s.view(at=(0, 0, -.2), scale=124, place=(810, 720), rise=64)
    lit(s, (-.5, .8, .4), (1.5, 1.15, .8), (.8, .3, -.5), (1.2, .6, .9), (.36, .3, .42), seen=True)


@scene('booth/photograph')
def photograph(s):
    """What Marlow has put down on her powder: a pale man in a good coat. The kit has it in grey, and with a white edge."""
    s.is_painting = True
    him = s.person('vane_late', (0, 0, 0), -22, 'neutral')
    him.spine(bow=-2, lean=4, twist=4)
    g.look(him, 8, -3, 5)
    him.looks_up, him.gaze = True, (-6, 0)
    rests(him, 'L', 'R')
    near(s, 112, 900)
    lit(s, (-.6, .5, .6), (1.5, 1.4, 1.3), (.8, .35, -.5), (.9, .9, .9), (.4, .4, .42), seen=True)


@scene('club/falls')
def falls(s):
    """At the bar a glass has fallen. Vivienne bends down after it, and reaches after it over the counter."""
    viv = slender(s.person('vivienne', (.7, -.1, -1.9), -12, 'surprised'))
    viv.spine(bow=34, lean=-8)
    g.look(viv, -14, 22, 8)
    viv.looks_up, viv.gaze = True, (-4, -18)
    top = 2.2
    s.add(*props.table(top, 3.4, .2, '#9a4f38', width=18))
    lies(viv, 'L', (2.7, top + .04, .9), (-.2, 0, 1), wish=(1, -.6, -.2), curl=.6, firm=True)
    g.arm(viv, 'R', np.array([-1.6, top + 1.1, 3.1]), unit((.05, -.8, .55)), unit((-.3, .5, .7)), (1, -.2, 0))
    g.relaxed(viv, 'R', .5, 2, (0, 4, 6))
    at, mouth = np.array([-1.1, .1, 4.4]), unit((-.8, -.45, .35))
    glass, lip = gin_glass(at, mouth, 1.2)
    s.add(*glass)
    t = np.linspace(0, 1, 30)[:, None]
    s.add(props.tube(lip + np.array([-1., .5, .3]) * t + (0, -1.5, 0) * t ** 2, np.interp(t[:, 0], [0, .5, 1], [.14, .1, .04]), '#d4f4f2', p.WET, shine=1.2, gloss=70))
    for x, y, z, r in ((-1.3, .3, .3, .1), (-1.7, -.3, .4, .07), (-.7, .9, .2, .08), (-1.5, .9, .1, .05), (-2.1, .2, .3, .05), (.2, 1.1, .2, .06)): s.add(*props.orange(lip + (x, y, z), r, '#d4f4f2'))
    club(s, (.1, .85, .45))
    s.view(at=(0, 4., 0), scale=136, place=(790, 690), rise=5)


@scene('club/wipes')
def wipes(s):
    """Vivienne has sent everybody home. She wipes the tables herself, with her weight on one arm."""
    viv = slender(s.person('vivienne', (1.2, 0, -1.9), -12, 'neutral'))
    top = g.floor(viv) + 8.2
    g.stand(viv, 'L', 1.5, .5, 9)
    viv.spine(bow=36, lean=-8, twist=-6)
    chairs_up(s, top, (.4, 2.4), ((-6.6, -7., 20), (7.8, -8.5, 60)))
    at = np.array([-1.5, top + .1, 2.7])
    s.add(rag(at, 1.25, 2))
    lies(viv, 'R', at + (0, .16, 0), (-.6, 0, .8), wish=(.8, -1, -.2), curl=.6, firm=True)
    lies(viv, 'L', (2.5, top + .04, 1.9), (.2, 0, 1), wish=(.9, -.6, -.3), curl=.4, firm=True)
    g.look(viv, -20, 16, 8)
    viv.looks_up, viv.gaze, viv.minds = True, (-4, -16), at
    club(s, (-.2, .8, .5))
    s.view(at=(0, 6., 0), scale=118, place=(810, 560), rise=8)


@scene('club/lamp')
def under_lamp(s):
    """Denny has promised not to read what she wrote to the sailor. He reads it under the first lamp."""
    him = slender(s.person('denny', (-.5, 0, 0), 18, 'happy'), .5, .2)
    g.stand(him, 'L', 1.6, .5, 7)
    him.spine(bow=7, lean=5)
    at, size = him.at['root'] + him.R['root'] @ np.array([.1, 3.3, 3.1]), (1.9, 1.9)
    F = him.R['root'] @ turn((1, 0, 0), 24) @ turn((0, 1, 0), 168)
    s.add(*holding.letter(at, F, size, '#fbf4f0', '#b02a4c', 5))
    for side in 'LR': holding.holds(him, side, at, F, (*size, .03))
    g.look(him, 14, 21, -6)
    him.looks_up, him.gaze, him.minds = True, (-2, -20), at
    near(s, 150, 560, him, x=740, rise=3)
    lit(s, (.5, .85, .45), (1.7, 1.25, .78), (-.7, .4, -.6), (.7, .7, 1.5), (.3, .27, .46), seen=True)


@scene('club/eggs')
def eggs(s):
    """When she was twenty-two, and couldn't walk in heels: Vivienne taught her on the cellar stairs, with a tray of eggs."""
    her = slender_heroine(s, (-1.5, 0, .6), 26, 'surprised')
    viv = slender(s.person('vivienne_early', (3., 1.1, -.9), -34, 'happy'))
    g.stand(her, 'R', 1., .7, 7)
    her.spine(bow=-2, lean=-4)
    g.stand(viv, 'L', 1.3, .5, 8)
    viv.spine(bow=10, lean=-5)
    R = her.R['root']
    at = her.at['root'] + R @ np.array([0, 2.2, 3.3])
    F = R @ turn((0, 0, 1), -5)
    s.add(props.box(at, F, (3.9, .14, 2.2), '#d9b45a', soft=.06, kind=p.METAL, shine=.8))
    for x, z, lies_ in ((-1.2, -.5, 0), (-.6, .35, 1), (-.1, -.45, 0), (.45, .4, 1), (.95, -.4, 0), (1.35, .3, 1), (-1.45, .5, 0)):
        way = F @ turn((0, 1, 0), 40 + 70 * x) @ unit((1, .1, 0))
        s.add(props.lathe([(.001, -.36), (.14, -.32), (.24, -.18), (.27, 0), (.24, .18), (.15, .34), (.06, .41), (.001, .42)], (at + F @ np.array([x, .34, z]), frame(way, (0, 1, 0))[:, [1, 0, 2]]), '#f6ead8' if lies_ else '#e8c8a4', p.WET, shine=.25, gloss=20))
    for side, m in (('R', -1), ('L', 1)): lies(her, side, at + F @ np.array([1.6 * m, -.09, .1]), F @ np.array([.1 * m, 0, 1]), -F[:, 1], (.8, -1, -.5), curl=.3)
    g.look(her, 8, 14, 6)
    her.looks_up, her.gaze, her.minds = True, (0, -16), at
    g.touch(viv, 'R', her, 'upperarm.L')
    rests(viv, 'L')
    regards(viv, her, 14, -6)
    club(s, (-.3, .8, .5))
    near(s, 124, 500, her, viv, x=800, rise=5)
