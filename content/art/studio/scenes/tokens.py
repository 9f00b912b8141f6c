"""Moments of "Mooring Lights", "Velvet Alibi" and "Crownless" in which a thing goes from hand to hand, or a hand doesn't let go: a sock, an envelope, a tape, a crown of lining and one of tin."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import costumes, hairstyles, holding, people, props
import tailor as t
from scenes import glasshouse
from scenes.crumbs import tin
from scenes.smoke import bruised
from scenes.surprises import in_fog


def between(left, right, at, F, size):
    """Two have hold of something flat, each near their corner of its lower edge: thumbs before it, as the viewer has it, and fingers behind."""
    for who, side, m in ((left, 'R', 1), (right, 'L', -1)):
        edge = F @ turn((0, 0, 1), -90 * m)
        holding.holds(who, side, at - F[:, 0] * size[0] * .07 * m, edge, (size[1], size[0], size[2]), edge @ turn((1, 0, 0), 44), (.4, -1, -.3))


# ---- Mooring Lights

def in_rain(s): lit(s, (.1, .6, .75), (1.05, 1.08, 1.2), (-.7, .5, -.5), (.8, .8, 1.1), air=(.5, .5, .62), seen=True)


def silk_sock(at, F, size=1., held=None):
    """Corvin's: its heel has been darned by a person who'd never been shown how. `held`: how far below its edge a hand gathers it."""
    m, = glasshouse.sock(at, F, size)
    if held:
        q = (m.v - at) @ F / size
        q *= 1 - np.exp(-((q[:, 1:2] + held) / .34) ** 2) * (.62, 0, -.5)
        m.v = q @ F.T * size + at
    row, around = np.divmod(np.arange(len(m.v)), 40)
    darn = (np.abs(row - 53) < 9) & (np.abs((around + 20) % 40 - 20) < 13)
    thread = np.where((row // 2 + around // 2) % 2, .9, .45)[:, None]
    plain = np.where(row < 6, .75, 1 + .06 * np.sin(around * np.pi / 2))[:, None]
    m.color = np.where(darn[:, None], p.linear('#f4dca0') * thread, p.linear('#7c2c50') * plain)
    m.shine, m.sheen = .12, .5
    return [m]


@scene('ninth/darn')
def darn(s):
    """It's silk, and it's been washed. There were two eggs in it."""
    corvin = s.person('corvin', (-2.3, 0, 0), 46, 'surprised')
    her = s.heroine((2.2, 0, -.2), -46, 'shy')
    near(s, 176, 440, rise=3)
    at = spot(s, 835, 815, 2.8)
    sock = silk_sock(at, np.eye(3), .88, .72)
    s.add(*sock)
    regards(corvin, at - (.3, 1, 0), 18, 2)
    regards(her, corvin, -26, 2)
    closes(her, 'L', g.Solid(*sock), at + (.08, -.66, .1), (-1, -.1, -.1), (.1, .25, 1), (.8, -1, -.1), thumb=(40, 30, 40, 45))
    closes(corvin, 'R', g.Solid(*sock), at + (-.72, -2., .05), (.9, .2, -.3), (-.2, -1, .35), (.5, -1, -.1))
    rests(her, 'R')
    rests(corvin, 'L')
    in_rain(s)


def with_sheep(at, F, size=(2.3, 1.55)):
    """The envelope with the offer for the tower. Somebody who couldn't sleep has drawn a sheep on it."""
    def draw(pen, w, tall):
        q = lambda x, y: (x * w, y * tall)
        thick, ink = int(w * .013), '#3d3a66'
        pen.rectangle([q(.015, .022), q(.985, .978)], outline='#cdb68a', width=thick // 2)
        t = np.linspace(0, 2 * np.pi, 400)
        r = 1 + .11 * np.abs(np.sin(t * 5.5))
        pen.line([q(.52 + .2 * a * np.cos(b), .47 + .22 * a * np.sin(b)) for a, b in zip(r, t)], fill=ink, width=thick, joint='curve')
        for x in (.41, .47, .58, .64): pen.line([q(x, .69), q(x + .006, .86)], fill=ink, width=thick)
        pen.ellipse([q(.23, .3), q(.37, .54)], fill='#f6ead0', outline=ink, width=thick)
        for x in (.27, .325): pen.ellipse([q(x, .385), q(x + .013, .41)], fill=ink)
        pen.arc([q(.265, .4), q(.33, .49)], 20, 150, fill=ink, width=thick // 2)
        for x, y in ((.235, .33), (.365, .33)): pen.line([q(x, y), q(x + (x - .3) * .7, y + .06)], fill=ink, width=thick)
        for x in np.linspace(.1, .9, 26): pen.line([q(x, .9), q(x + .008, .85 - .02 * np.sin(x * 40))], fill='#6a8a5a', width=thick // 2)
    return holding.leaf(at, F, size, holding.picture(size, draw, '#f6ead0'), .04)


@scene('ninth/sheep')
def sheep(s):
    """Both have hold of it. It isn't worth the paper."""
    corvin = s.person('corvin', (-2.4, 0, 0), 46, 'surprised')
    her = s.heroine((2.3, 0, -.2), -46, 'happy')
    near(s, 176, 440, rise=4)
    at = spot(s, 820, 930, 3.)
    F = frame((1, .05, 0), (0, .88, -.45))
    s.add(*with_sheep(at, F))
    regards(corvin, at + (0, .6, 0), 18, 3)
    regards(her, corvin, -26, 3)
    between(corvin, her, at, F, (2.3, 1.55, .03))
    rests(her, 'R')
    rests(corvin, 'L')
    in_rain(s)


# ---- "He's forgotten it isn't an oar"

@scene('crowd/oar')
def oar(s):
    """He doesn't let go of her hand."""
    her = s.heroine((-1.95, 0, .1), 60, 'sad')
    him = s.person('elias_soaked', (2.05, 0, 0), -54, 'shy')
    her.spine(bow=3)
    him.spine(bow=11)
    regard_each_other(her, him, (-28, 30), (4, -6), times=4)
    near(s, 158, 450, x=800)
    shakes(her, 'R', him, 'R', (-.15, her.at['spine02'][1] + .75, 2.2), wish=(.9, -1, -.2), its_wish=(1.2, -.9, -.1))
    g.touch(him, 'L', her, 'handback.R', (-.9, -.15, .1), wish=(.8, -1, .1), yaw=25)                    # as one holds an oar
    rests(her, 'L')
    in_fog(s)


# ---- Velvet Alibi

def reel(at, F, radius=.95):
    """A tape on its reel; `F` has its axes: right, up, and where its label looks."""
    G = F[:, [0, 2, 1]]
    spin = lambda pr, c, kind=p.METAL, **k: props.lathe(np.array(pr) * (radius, 1), (np.asarray(at, float), G), c, kind, 96, **k)
    def draw(pen, w, tall):
        pen.rectangle([(0, 0), (w, tall * .26)], fill='#c8485c')
        holding.handwriting(pen, w, tall, top=.32, bottom=.95, lines=3, seed=9)
    metal = dict(color='#a8a4b8', shine=.35)
    spokes = [props.box(np.asarray(at, float) + F @ turn((0, 0, 1), a) @ np.array([0, .64 * radius, .08]), F @ turn((0, 0, 1), a), (.2 * radius, .6 * radius, .03), metal['color'], p.METAL, soft=.01, shine=.35) for a in (30, 150, 270)]
    return [spin([(.01, .05), (.9, .05), (.92, 0), (.9, -.05), (.01, -.05)], '#5a2c20', p.WET, shine=.15), *(spin([(.9, y - .015), (1., y - .015), (1., y + .015), (.9, y + .015)], metal['color'], shine=.35) for y in (-.08, .08)), *spokes,
            spin([(.01, .1), (.42, .1), (.45, .08), (.45, 0)], metal['color'], shine=.35), *holding.leaf(np.asarray(at, float) + F[:, 2] * .12, F, (.68 * radius, .46 * radius), holding.picture((1.2, .85), draw, '#fbf2dc'))]


@scene('hold/june')
def june(s):
    """She holds it out to him at arm's length. June, two years ago."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2.45, 0, .2), 50, 'sad')
    vane = s.person('vane', (2.35, 0, -.2), -38, 'surprised')
    vane.spine(bow=8)
    bruised(vane)
    near(s, 156, 450, rise=3)
    at = spot(s, 830, 910, 2.6)
    F = frame((.98, .1, 0), (-.1, .9, -.42))
    s.add(*reel(at, F))
    regard_each_other(her, vane, (-24, 24), (3, -3))
    between(her, vane, at, F, (1.9, 1.4, .2))
    rests(her, 'L')
    rests(vane, 'R')
    lit(s, (-.6, .45, .7), (1.45, 1.08, .74), (.8, .4, -.5), (1.3, .6, .8), (.4, .33, .46), seen=True)


# ---- Crownless

def soft(at, F, radius=1.):
    """The crown that she has sewn, of buckram and the lining of nine gowns: its points don't all stay up."""
    out = []
    for m in tin(np.zeros(3), np.eye(3), 1.):
        v = m.v.copy()
        t, high = np.arctan2(v[:, 0], v[:, 2]), np.clip(v[:, 1] - .42, 0, 1)
        flop = .55 + .45 * np.sin(t * 2.3 + 1) + .3 * np.sin(t * 5)
        r = np.hypot(v[:, 0], v[:, 2])
        k = (r + high ** 1.6 * flop * .9 + .03 * np.sin(t * 19) * (v[:, 1] < .5)) / r
        v = np.c_[v[:, 0] * k, v[:, 1] - high ** 2 * flop * .5, v[:, 2] * k]
        out.append(p.Mesh(v * radius @ np.asarray(F).T + at, m.f, '#f2b844', p.CLOTH, 'props', shine=.2, gloss=14, sheen=.5, grain=18))
    seams = [(out[0].v + out[0].normals * .012)[row * 640:][:640] for row in (6, 24)]
    return out + [props.tube(seam[i:i + 10], .012 * radius, '#a8572c', sides=6) for seam in seams for i in range(0, 630, 18)]


@scene('sewing/sewn')
def sewn(s):
    """It's beautiful. It's a bit soft. She dents the fifth point with her thumb."""
    rowan = s.person('rowan', (-2.4, 0, -.2), 44, 'happy')
    her = s.heroine((2.3, 0, 0), -30, 'happy')
    her.hangs = 1
    near(s, 172, 430, rise=7)
    at = spot(s, 870, 1050, 3.)
    F = turn((1, 0, 0), 12) @ turn((0, 1, 0), 20)
    crown = soft(at, F, 1.05)
    tips = crown[0].v[59 * 640:]
    s.add(*crown)
    regards(rowan, at, 20, 3)
    regards(her, at + (0, .5, 0), -10, -3)
    for side, m in (('L', 1), ('R', -1)): closes(her, side, g.Solid(crown[0]), at + (1.22 * m, -.12, .25), (-.35 * m, 0, 1), (m, -.4, .35), (.8, -1, 0), (24, 30, 18), (10, 10, 10, 20))
    points(rowan, 'R', tips[np.argmin(tips[:, 0])] + (0, .06, .03), (.92, -.2, .15), (-.1, .7, .7), (.5, -1, 0))
    rests(rowan, 'L')
    lit(s, (-.5, .6, .55), (1.5, 1.05, .66), (.75, .45, -.5), (1., .7, 1.5), (.34, .29, .46), seen=True)


@scene('sewing/slides')
def slides(s):
    """Hetty holds out her arm, and lets the thing slide off it, into her hands."""
    hetty = s.person('hetty', (-2.55, 0, -.2), 46, 'happy')
    her = s.heroine((2.45, 0, 0), -46, 'surprised')
    her.hangs = 0
    near(s, 162, 450, rise=8)
    at, size = spot(s, 880, 990, 2.), 1.2
    F = frame((-.86, .12, -.34), (0, 1, 0))[:, [2, 0, 1]]                                # far, where its points are, and up
    F[:, 0] = np.cross(F[:, 1], F[:, 2])
    crown = tin(at, F, size)
    s.add(*crown)
    place = lambda x, y, z: at + F @ np.array([x, y, z]) * size
    way = unit((.9, -.3, .2))
    g.arm(hetty, 'R', place(0, .25, .62) - way * .9, way, (0, .95, .3), (.6, -1, 0))
    g.relaxed(hetty, 'R', 1.2, 1)
    regard_each_other(hetty, her, (-24, 24), (3, -3), times=4)
    for side, out in (('L', unit((-.9, 0, -.35))), ('R', unit((.8, 0, -.55)))):
        closes(her, side, g.Solid(*crown[:2]), place(*out) * 1. + F @ out * .25, F[:, 1] + F @ out * .2 - (0, .35, 0), F @ out, (.6, -1, 0), most=(40, 40, 25))
    rests(hetty, 'L')
    lit(s, (-.2, .7, .65), (1.35, 1.06, .86), (.75, .4, -.5), (1.2, .8, 1.9), (.4, .34, .5), seen=True)


@scene('sewing/bends')
def bends(s):
    """The Duke picks it up by one of its points. It bends."""
    her = s.heroine((-3., 0, .2), 46, 'sad')
    duke = s.person('duke', (2.6, 0, -.3), -40, 'happy')
    near(s, 156, 450, rise=4)
    at = spot(s, 800, 760, 3.)
    crown = soft(np.zeros(3), turn((0, 0, 1), 12) @ turn((1, 0, 0), -50), 1.05)
    tip = crown[0].v[59 * 640]
    for m in crown: m.v, m._n = m.v + at - tip, None
    s.add(*crown)
    regards(duke, her, -24, 3)
    regards(her, at - (0, 1, 0), 24, 3)
    holds(duke, 'R', at, (-.8, .2, .5), (-.2, .85, .5), (.6, -1, 0))
    g.arm(her, 'R', at + (-1.9, -3.3, .2), (.95, .15, .1), (-.1, -.9, .4), (.5, -1, 0))
    g.relaxed(her, 'R', 1., 3)
    rests(her, 'L')
    rests(duke, 'L')
    lit(s, (-.2, .7, .65), (1.35, 1.06, .86), (.75, .4, -.5), (1.2, .8, 1.9), (.4, .34, .5), seen=True)


people.Person('footman', dict(sex=1, age=25, muscle=.4, weight=.34), {'head-scale-horiz-less': .3, 'head-oval': .35, 'neck-scale-horiz-less': .5, 'nose-point-up': .3, **people.eyes(.4, -.2)},
              dict(skin='#eec0a2', flush='#de7662', deep='#a86e58', lips='#bf7468', iris=('#2c3a34', '#5c8070', '#a8bc94'), lashes=.5, liner=.5, lash='#3a2820', warmth=1.3, freckles=40,
                   brow=dict(color='#5a3a2a', thick=1., up=.02, slant=-.06)), eyes=(1.44, 1.43, 1.23), nose=(.88, .86, .95), smile=.02, ears=.95, ways=dict(neutral=dict(eyebrows_inner_up=.3)))


@hairstyles.style('footman', shade='#40291e')
def combed(head, rng, id): return hairstyles.crop(head, rng, '#6a4430', .8, .16, .2, way=(.9, .3, .1), part=.35, tousle=.05, gravity=.5, cling=.8, clump=.7, locks=150, look=dict(shine=.5))


@costumes.outfit('footman')
def livery(o):
    """One of those who carry things."""
    t.trousers(o, '#e6dcd8')
    s = t.shirt(o, '#fbf7f2', plain=True, collar_=False, band=False)
    v = t.waistcoat(o, '#f2e6cc', closes=3., button=costumes.GOLD, size=.085, wide=.13)
    c = t.jacket(o, '#2f6486', 'shawl', facing='#e0ac4a', weave=dict(sheen=.4), open_=.95, closes=.5, rows=[(m * 1.28, y) for m in (-1, 1) for y in (2.3, 1.5, .7, -.1)], button=costumes.GOLD, size=.11, holes=0, kind=p.METAL, collar_=None, tail=4., wide=.14)
    for side in 'LR': o.add(t.band_on(o, c, side, .05, .5, lift=.06, color='#e0ac4a'))
    o.add(t.collar(s, top=.5, fall=.4, part=176, color='#fbf7f2', lift=(.05, .07), chart=o.on(s, 'neck')))
    costumes.jabot(o, v)


def pillow(at, F, wide=3.3, deep=2.9, high=.6, velvet='#b0283c', gold='#e2b04a'):
    """A cushion with a cord round its seam, and a tassel at each corner."""
    n = 90
    u, v = np.meshgrid(np.linspace(-1, 1, n), np.linspace(-1, 1, n), indexing='ij')
    pulled = 1 - .07 * (1 - u * u), 1 - .07 * (1 - v * v)                              # its edges go in between the corners
    full = ((1 - u ** 4) * (1 - v ** 4)) ** .42
    place = lambda y: np.stack([u * pulled[1] * wide / 2, y * high, v * pulled[0] * deep / 2], -1).reshape(-1, 3) @ F.T + at
    out = [props.outward(p.Mesh(place(m * full), props.grid(n, n, False), velvet, p.CLOTH, 'props', sheen=.7), at) for m in (-1, 1)]
    edge = place(0 * u).reshape(n, n, 3)
    for line in (edge[0], edge[-1], edge[:, 0], edge[:, -1]): out.append(props.tube(line, .07, gold, p.WET, shine=.4))
    for i in (0, -1):
        for k in (0, -1):
            q = edge[i, k] + (edge[i, k] - at) * .04
            out.append(props.lathe([(.01, .1), (.1, .08), (.13, 0), (.09, -.1), (.12, -.14), (.2, -.7), (.01, -.72)], (q - (0, .1, 0), np.eye(3)), gold, p.CLOTH, shape=lambda x, a: x * np.stack([1 + .08 * np.sin(a * 9), 1 + 0 * a, 1 + .08 * np.sin(a * 9)], -1), shine=.3))
    return out


def veiled(at, F, radius=.86, high=1.05, color='#e6d9d2'):
    """A cloth, and under it something round, with eight points. It lies out on what that stands on."""
    a, r = np.linspace(0, 2 * np.pi, 480, endpoint=False)[None], np.linspace(.002, 1.62, 110)[:, None]
    point = np.abs(np.cos(4 * a)) ** 5
    top = high * (.74 + .2 * np.clip(r, 0, 1) ** 3 * point + .05 * np.cos(r * 2))
    fall = np.clip((r - 1) / (.34 + .1 * (1 - point)), 0, 1)
    y = top * (1 - fall ** 1.1 * (1.5 - .5 * fall)) + .05 * np.sin(a * 16 + 1) * np.clip(fall * 3, 0, 1) * (1 - .5 * fall) + .03
    out = radius * (r + .05 * np.cos(a * 16) * np.clip((r - 1) * 4, 0, 1))
    v = np.stack([np.sin(a) * out, y, np.cos(a) * out], -1).reshape(-1, 3)
    m = p.Mesh(v @ F.T + at, props.grid(110, 480), color, p.CLOTH, 'props', sheen=.3, grain=24)
    if (m.normals @ F[:, 1]).mean() < 0: m.f = m.f[:, ::-1]
    return [m]


def with_cushion(s, feeling, on_it=lambda at, F: []):
    """A footman carries a cushion, and what is `on_it`."""
    him = s.person('footman', (0, 0, 0), 4, feeling)
    him.spine(bow=-3)
    g.look(him, 2, -3, 0)
    near(s, 166, 450, x=810, rise=11)
    F = turn((0, 1, 0), 4)
    at = him.at['spine02'] + F @ np.array([0, .9, 3.6])
    s.add(*pillow(at, F), *on_it(at, F))
    for side, m in (('R', -1), ('L', 1)): lies(him, side, at + F @ np.array([1.62 * m, -.12, .35]), F @ (-.45 * m, -.05, 1), F @ (m, -.35, .45), (.45, -1, -.2), 1.5)
    lit(s, (-.4, .6, .65), (1.35, 1.06, .84), (.75, .4, -.5), (1.2, .8, 1.9), (.42, .36, .52), seen=True)
    return him


@scene('sewing/cushion')
def cushion(s):
    """There's a cloth on the cushion, and under the cloth there's something round, with points."""
    with_cushion(s, 'neutral', lambda at, F: veiled(at + (0, .58, 0), F))


@scene('sewing/footman')
def footman(s):
    """Nobody has ever asked him what he had for breakfast."""
    him = with_cushion(s, 'surprised')
    g.look(him, -10, 2, 6)
