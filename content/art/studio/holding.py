"""What people hold while they speak, and how: `# holds letter` in a story is the gesture 'letter' here.

Places are points of the stage's canvas, see `stances.spot`, and directions are the viewer's: to the right, up and near."""
import glob, json, os, re
import numpy as np
from PIL import Image, ImageDraw
from scipy.interpolate import make_interp_spline
import gestures as g
import human as h
import paint as p
import props, stances
from human import frame, unit
from props import box, grid, lathe, tube
from stances import spot

R = stances.SEEN


# ---- the things. Each gets a place and its axes: right, up, and where its front looks

def picture(size, draw, ground, scale=4, relief=None):
    """A texture: `draw` paints it with PIL, 1 being the whole width."""
    w, tall = int(size[0] * 268), int(size[1] * 268)
    image = Image.new('RGB', (w * scale, tall * scale), ground)
    draw(ImageDraw.Draw(image), w * scale, tall * scale)
    c = p.linear(np.asarray(image.resize((w, tall), Image.LANCZOS)) / 255.)
    return np.dstack([c, np.zeros(c.shape[:2]) if relief is None else relief(*np.meshgrid(np.linspace(0, 1, w), np.linspace(0, 1, tall)))]).astype(np.float32)


def handwriting(pen, w, tall, top=.1, bottom=.92, lines=11, ink='#3d3a66', seed=3, left=.11, right=.9, last=.55):
    """Lines of words that one could nearly read."""
    rng = np.random.default_rng(seed)
    step = (bottom - top) / lines
    size = min(step * tall / w, .1)                                       # of letters, by how far apart lines are
    for i in range(lines):
        x, y = left + rng.normal(0, .006), top + step * (i + .6)
        end = right - abs(rng.normal(0, .04)) if i < lines - 1 else last
        while x < end - .04:
            long = min(rng.uniform(.05, .17), end - x)
            n = max(int(long / size * 5.5), 2)                              # loops, some of which go high above the line, or below it
            high = rng.choice((1, 2.1, -1.2), n, p=(.74, .18, .08)) * rng.uniform(.85, 1.1, n)
            at = np.cumsum(np.r_[0, rng.uniform(.55, 1.45, n)])
            u = np.linspace(0, n, n * 14, endpoint=False)
            loop, turned = high[u.astype(int)], u % 1 * 2 * np.pi
            up = loop * (.5 - .5 * np.cos(turned))
            px = x + np.interp(u, range(n + 1), at) / at[-1] * long + size * (.07 * np.sin(turned) * np.sqrt(np.abs(loop)) + .1 * up)
            py = y + step * (.15 - .28 * up)
            pen.line([(a * w, b * tall) for a, b in zip(px, py)], fill=ink, width=max(int(w * .006), 1), joint='curve')
            x += long + rng.uniform(.018, .032)


def leaf(at, F, size, texture, bow=.0, folds=(), kind=p.CLOTH, thick=.012, back=None, **k):
    """A sheet: `bow` is how far it bends to its front, `folds` are heights at which it was folded."""
    n, m = 24, 60
    u, v = np.meshgrid(np.linspace(0, 1, n), np.linspace(0, 1, m), indexing='ij')
    z = bow * (1 - (2 * u - 1) ** 2) + .02 * np.sin(v * 5 + u * 2)
    for i, f in enumerate(folds): z = z + (.07 if i % 2 else -.07) * np.clip(1 - np.abs(v - f) / .3, 0, 1)
    x = np.stack([(u - .5) * size[0], (v - .5) * size[1], z], -1).reshape(-1, 3)
    uv = np.stack([u, 1 - v], -1).reshape(-1, 2) * .996 + .002
    f = grid(n, m, False)
    front = p.Mesh(x @ F.T + at, f, '#ffffff', kind, 'props', uv=uv, texture=texture, **k)
    through = np.dstack([(texture[..., :3] * .2 + .8 * p.linear(back or '#efe3cc')) * (2.2, 2., 1.7), texture[..., 3]]).astype(np.float32)        # what is written there shines through
    behind = p.Mesh((x - (0, 0, thick)) @ F.T + at, f[:, ::-1], '#ffffff', kind, 'props', uv=uv, texture=through, **k)
    if (front.normals @ F[:, 2]).mean() < 0: front.f, behind.f = front.f[:, ::-1], behind.f[:, ::-1]
    return [front, behind]


def letter(at, F, size=(1.15, 1.6), paper='#f6ecd6', ink='#3d3a66', seed=3):
    """A sheet that was folded twice."""
    def draw(pen, w, tall):
        for y in (1 / 3, 2 / 3): pen.line([(0, y * tall), (w, y * tall)], fill='#c9b48c', width=int(w * .014))
        handwriting(pen, w, tall, ink=ink, seed=seed)
    return leaf(at, F, size, picture(size, draw, paper), .05, (1 / 3, 2 / 3))


def mug(at, F, color='#3f7f8c', inside='#efe2cc', drink='#5a3220'):
    """A stoneware mug, glazed down to its foot; its handle looks to the right."""
    r, tall = .41, .98
    wall = [(.02, .03), (.3, .02), (.36, .0), (.385, .05), (.4, .16), (r, .4), (r, .72), (.405, .92), (.415, tall - .02), (.4, tall), (.375, tall - .02), (.365, .8), (.36, .2), (.02, .14)]
    place = (np.array(at, float) - F[:, 1] * tall / 2, F)
    rng = np.random.default_rng(2)
    runs = .25 + .05 * np.sin(np.linspace(0, 2 * np.pi, 97)[:-1] * 3) + .03 * np.sin(np.linspace(0, 2 * np.pi, 97)[:-1] * 7 + 1)
    pr = np.array([(np.interp(k, range(len(wall)), [q[0] for q in wall]), np.interp(k, range(len(wall)), [q[1] for q in wall])) for k in np.linspace(0, len(wall) - 1, 90)])
    high, outer = pr[:, 1:], (np.arange(90) < 90 * 9 / 13)[:, None]
    glaze = np.clip((high - runs) / .03, 0, 1)[..., None]
    deep = np.clip(1 - np.abs(high - runs - .05) / .1, 0, 1)[..., None] * .35 + np.clip(1 - (tall - high) / .06, 0, 1)[..., None] * -.45
    c = p.linear(color) * (1 - deep) * glaze + p.linear('#b98a62') * (1 - glaze)
    c = np.where(outer[..., None], c, p.linear(inside))
    cup = lathe(pr, place, c.reshape(-1, 3), p.WET, 96, shine=.7, gloss=70)
    t = np.linspace(-1.25, 1.25, 24)
    ear = np.array(at) + np.outer(r * .93 + .33 * np.cos(t), F[:, 0]) + np.outer(.31 * np.sin(t), F[:, 1])
    ear[[0, -1]] -= F[:, 0] * .06
    tea = lathe([(.002, tall - .2), (.365, tall - .2)], place, drink, p.WET, shine=.8, gloss=90)
    return [cup, tea, tube(ear, .062, color, p.WET, shine=.7, gloss=70)]


def enamel(at, F, turned=38):
    """Ansel's mug: white, with a blue rim, and an A that is a little crooked."""
    cup, _, ear = mug(at, F, '#f3ecdf', '#f6f0e6')
    blue, up = p.linear('#2f5391'), (cup.v - at) @ F[:, 1:2]
    cup.color = np.where(up > .455, blue, np.where(up < -.2, p.linear('#f3ecdf'), cup.color))
    def draw(pen, w, tall):
        pen.line([(x * w, y * tall) for x, y in ((.16, .9), (.5, .1), (.86, .86))], fill='#2f5391', width=int(w * .15), joint='curve')
        pen.line([(.3 * w, .62 * tall), (.74 * w, .6 * tall)], fill='#2f5391', width=int(w * .13))
    size = (.4, .52)
    u, v = np.meshgrid(np.linspace(-.5, .5, 24), np.linspace(-.5, .5, 24), indexing='ij')
    a = np.radians(turned) + u * size[0] / .41
    letter = p.Mesh(np.stack([.418 * np.sin(a), v * size[1] + .07, .418 * np.cos(a)], -1).reshape(-1, 3) @ F.T + at, grid(24, 24, False), '#ffffff', p.WET, 'props',
                    uv=np.stack([u + .5, .5 - v], -1).reshape(-1, 2) * .996 + .002, texture=picture(size, draw, '#f3ecdf'), shine=.7, gloss=70)
    return [cup, ear, props.outward(letter, np.asarray(at, float))]


def envelope(at, F, size=(1.5, 1.05), paper='#ecd9b4', seal='#a8272c'):
    """Its back, with a seal on the flap."""
    def draw(pen, w, tall):
        dark, wide = '#cdb68a', int(w * .008)
        for x, y in ((0, 1), (1, 1)): pen.line([(x * w, y * tall), (w / 2, tall * .52)], fill='#dac59b', width=wide)
        pen.polygon([(0, 0), (w, 0), (w * .53, tall * .62), (w * .5, tall * .64), (w * .47, tall * .62)], fill='#f3e3c2')
        pen.line([(0, 0), (w * .47, tall * .62), (w * .5, tall * .64), (w * .53, tall * .62), (w, 0)], fill=dark, width=wide * 2, joint='curve')
    t = np.linspace(0, 2 * np.pi, 64, endpoint=False)
    def blob(x, a):
        x = x.copy()
        x[..., [0, 2]] *= (1 + .07 * np.sin(a * 3 + 1) + .05 * np.sin(a * 5))[None, :, None]
        return x
    wax = lathe([(.005, .05), (.1, .05), (.115, .075), (.14, .08), (.17, .05), (.18, .0)], (at + F @ np.array([0, -.12 * size[1], .03]), F[:, [0, 2, 1]] * (1, 1, -1)), seal, p.WET, shape=blob, shine=.5, gloss=40)
    return leaf(at, F, size, picture(size, draw, paper), .03, back=paper) + [wax]


def photograph(at, F, size=(1.4, 1.05), signed=False):
    """An old picture with a white edge: two people by the sea. `signed`: somebody has written on its back."""
    def draw(pen, w, tall):
        q = lambda *xy: [(x * w, y * tall) for x, y in xy]
        pen.rectangle(q((.06, .08), (.94, .92)), fill='#c9a878')
        pen.rectangle(q((.06, .08), (.94, .5)), fill='#e2c79a')
        pen.rectangle(q((.06, .5), (.94, .66)), fill='#a98559')
        pen.ellipse(q((.7, .17), (.8, .3)), fill='#f2dfb8')
        for x, high, c in ((.38, .3, '#5d4230'), (.55, .36, '#74533a')):
            pen.ellipse(q((x - .045, high), (x + .045, high + .13)), fill=c)
            pen.polygon(q((x - .05, high + .14), (x + .05, high + .14), (x + .09, .92), (x - .09, .92)), fill=c)
    back = leaf(at - F[:, 2] * .06, F @ h.turn((0, 1, 0), 180), size, picture(size, lambda pen, w, tall: handwriting(pen, w, tall, .16, .9, 5), '#fff6e2'), -.04) if signed else []
    return leaf(at, F, size, picture(size, draw, '#f7efdf'), .04, shine=.3, gloss=30) + back


def notebook(at, F, size=(1.1, 1.5), cover='#7c3b2a', band='#2c2430', thick=.17):
    """Bound in leather, with a band round it."""
    along = F @ np.array([0, 0, 1.])
    inner = box(at - along * .0, F, (size[0] - .05, size[1] - .07, thick * .72), '#efe2c6', soft=.02, grain=20)
    boards = [box(at + along * s * thick * .42, F, (size[0], size[1], .04), cover, p.CLOTH, soft=.018, shine=.2, gloss=14, grain=14) for s in (-1, 1)]
    spine = box(at - F[:, 0] * size[0] * .49, F, (.06, size[1], thick), cover, p.CLOTH, soft=.03, shine=.2, gloss=14, grain=14)
    strap = box(at + F[:, 0] * size[0] * .34, F, (.07, size[1] + .03, thick + .035), band, soft=.012)
    ribbon = leaf(at - F[:, 1] * (size[1] / 2 + .12) - F[:, 0] * .1, F, (.06, .3), np.ones((4, 4, 4), np.float32) * np.r_[p.linear('#c8952f'), 0].astype(np.float32), .0)
    return [inner, *boards, spine, strap, *ribbon]


def book(at, F, size=(1.7, 1.3), cover='#7c3b2a', corner='#5b2a1f', thick=.14, open=24):
    """An open one: `size` is that of both its sides together."""
    out = [tube([at + F @ np.array([0, y * size[1], -.03]) for y in np.linspace(-.5, .5, 12)], thick * .42, cover, shine=.2, gloss=14)]
    for s in (-1, 1):
        G = F @ h.turn((0, 1, 0), -s * open)
        half = lambda x, y, z: at + G @ np.array([s * x, y, z])
        wide, tall = size[0] / 2, size[1]
        out.append(box(half(wide / 2, 0, 0), G, (wide, tall, .045), cover, soft=.018, shine=.2, gloss=14, grain=14))
        out.append(box(half(wide / 2 - .02, 0, thick / 2), G, (wide - .08, tall - .09, thick), '#efe2c6', soft=.02, grain=20))
        for y in (-1, 1): out.append(box(half(wide - .09, y * (tall / 2 - .09), -.005), G, (.2, .2, .052), corner, soft=.018, shine=.3))
        out += leaf(half(wide / 2 - .02, 0, thick + .012), G, (wide - .1, tall - .11), picture((wide, tall), lambda pen, w, t: handwriting(pen, w, t, seed=5 + s), '#f4ead4'), .02)
    return out


def ring(x, color, **k):
    """What most keys are held by."""
    return tube([x(.2 * np.cos(a) * (1 + .12 * np.sin(a)), -.02 + .2 * np.sin(a)) for a in np.linspace(0, 2 * np.pi, 40)], .045, color, **k)


def clover(x, color, **k):
    """What the lighthouse's key is held by: a flat piece of three leaves, with a heart cut out of it."""
    a = np.linspace(0, 2 * np.pi, 161)
    def leaf_(turned, out, radius):
        b = a - np.radians(turned)
        return np.where(np.cos(b) > 0, out * np.cos(b) + np.sqrt(np.maximum(radius ** 2 - (out * np.sin(b)) ** 2, 0)), 0)
    edge = np.max([leaf_(-90, .14, .16), leaf_(12, .15, .145), leaf_(168, .15, .145), leaf_(90, .13, .1)], 0)
    t = np.linspace(0, 2 * np.pi, 400)
    heart = np.c_[16 * np.sin(t) ** 3, 5 * np.cos(2 * t) + 2 * np.cos(3 * t) + np.cos(4 * t) - 13 * np.cos(t)] * .0068          # its point is to the bit
    hole = np.interp(a, np.arctan2(heart[:, 1], heart[:, 0]), np.linalg.norm(heart, axis=1), period=2 * np.pi)
    side = [(0, 0), (.03, .035), (.1, .05), (.2, .052), (.8, .052), (.9, .05), (.97, .035), (1, 0)]
    side += [(w, -z) for w, z in side[-2:0:-1]]
    v = np.array([[x(far * np.cos(b), far * np.sin(b) - .03, z) for far, z in ((out + (in_ - out) * w, z) for w, z in side)] for b, out, in_ in zip(a, edge, hole)])
    return props.outward(p.Mesh(v.reshape(-1, 3), grid(len(a), len(side)), color, layer='props', **k), np.repeat(v.mean(1), len(side), 0))


def key(at, F, color='#c79a4c', bow=clover):
    """An old one, held by its bow; its bit is up."""
    x = lambda a, b, c=0.: at + F @ np.array([a, b, c])
    k = dict(kind=p.METAL, shine=.8, gloss=35)
    shank = tube([x(0, .17), x(0, .2), x(0, .24), x(0, .27), x(0, .3), x(0, 1.16), x(0, 1.18)], [.05, .085, .085, .055, .05, .05, .03], color, **k)
    collar = tube([x(0, .74), x(0, .755), x(0, .785), x(0, .8)], [.05, .072, .072, .05], color, **k)
    teeth = [box(x(*c), F, s, color, p.METAL, soft=.012, shine=.8, gloss=35) for c, s in (((.13, 1.01), (.2, .26, .05)), ((.26, 1.1), (.1, .075, .05)), ((.26, .93), (.1, .09, .05)))]
    return [bow(x, color, **k), shank, collar, *teeth]


def spoon(at, F, wood='#b9814a'):
    """A cook's wooden spoon."""
    x = lambda b, c=0.: at + F @ np.array([0, b, c])
    b = np.linspace(-.75, 2.05, 80)
    wide = np.interp(b, [-.75, -.7, -.4, 1.1, 1.3, 1.5, 1.72, 1.92, 2.02, 2.05], [.03, .07, .075, .06, .1, .23, .29, .22, .1, .01])
    thin = np.interp(b, [-.75, -.7, -.4, 1.1, 1.35, 1.7, 2.05], [.03, .07, .07, .055, .05, .05, .02])
    def flat(q, t):
        q = q.copy()
        q[..., 2] = np.sin(t) * thin[:, None]
        hollow = np.clip((b - 1.28) / .15, 0, 1) * np.clip((2.0 - b) / .12, 0, 1)
        q[..., 2] -= (np.sin(t) > 0) * hollow[:, None] * .1 * np.clip(1 - (np.cos(t) / .85) ** 2, 0, 1)
        return q
    return [lathe(np.c_[wide, b], (np.array(at), F), wood, p.CLOTH, 48, shape=flat, shine=.12, gloss=14, grain=18)]


def lantern(at, F, metal='#4d4652', light='#ffd58a'):
    """A small storm lantern that hangs from its handle."""
    front = unit(F[:, 1] * (1, 0, 1))                         # along the handle
    G = np.stack([np.cross((0, 1, 0), front), (0, 1, 0), front], 1)
    x = lambda a, b, c=0.: at + G @ np.array([a, b, c], float)
    k = dict(kind=p.METAL, shine=.7, gloss=30)
    turned = lambda pr, c, **more: lathe(pr, (x(0, -1.62), G), c, **{**k, **more})
    t = np.linspace(0, np.pi, 24)
    out = [tube([x(.4 * np.cos(a), -.62 + .62 * np.sin(a) ** .8) for a in t], .028, metal, **k)]
    out += [turned([(.01, 0), (.36, 0), (.4, .04), (.4, .16), (.33, .24), (.22, .28), (.02, .28)], metal),
            turned([(.27, .93), (.36, .95), (.36, .99), (.25, 1.05), (.2, 1.14), (.1, 1.2), (.12, 1.25), (.02, 1.27)], metal)]
    high = np.linspace(.27, .95, 24)
    glass = .2 + .11 * np.sin((high - .27) / .68 * np.pi) ** .8
    flame = np.exp(-((high - .55) / .22) ** 2)[:, None]
    c = np.repeat(p.linear(light) * (.62 + .75 * flame) * (1, .86 + .16 * flame[:, 0].mean(), .8), 64, 0)
    out.append(lathe(np.c_[glass, high], (x(0, -1.62), G), c, p.PLAIN))
    s = np.linspace(0, 1, 12)
    for a in (.4, np.pi / 2 + .4, np.pi + .4, 3 * np.pi / 2 + .4):
        out.append(tube([x(np.cos(a) * (.3 + .07 * np.sin(np.pi * u)), -1.62 + .2 + .78 * u, np.sin(a) * (.3 + .07 * np.sin(np.pi * u))) for u in s], .018, metal, sides=8, **k))
    return out


def ticket(at, F, size=(1.3, .62)):
    """Printed on card, with a stub."""
    def draw(pen, w, tall):
        q = lambda *xy: [(x * w, y * tall) for x, y in xy]
        pen.rectangle(q((.04, .09), (.96, .91)), outline='#8f3328', width=int(w * .012))
        for y in np.linspace(.14, .86, 9): pen.ellipse(q((.755, y - .022), (.768, y + .022)), fill='#8f3328')
        pen.rectangle(q((.1, .2), (.66, .36)), fill='#8f3328')
        for i, end in enumerate((.6, .48, .64)): pen.rectangle(q((.1, .47 + .13 * i), (end, .52 + .13 * i)), fill='#6a4a44')
        pen.ellipse(q((.81, .32), (.92, .68)), outline='#8f3328', width=int(w * .014))
    return leaf(at, F, size, picture(size, draw, '#efcf96'), .02, back='#efcf96')


def cup(at, F, color='#f4ede2', line='#3c5e9a', drink='#7a3c1c'):
    """A teacup, held by its ear, which is at the place."""
    place = (at + F @ np.array([.62, -.42, 0]), F)
    wall = [(.01, .03), (.18, .03), (.2, 0), (.22, .01), (.21, .06), (.3, .14), (.38, .3), (.42, .5), (.445, .68), (.455, .7), (.44, .71), (.425, .69), (.4, .5), (.34, .28), (.01, .18)]
    pr = np.array([(np.interp(k, range(len(wall)), [q[0] for q in wall]), np.interp(k, range(len(wall)), [q[1] for q in wall])) for k in np.linspace(0, len(wall) - 1, 140)])
    t = np.linspace(0, 2 * np.pi, 96, endpoint=False)
    high, outer = pr[:, 1:], (np.arange(140) < 140 * 9 / 14)[:, None]
    band = ((np.abs(high - .62) < .022) | (np.abs(high - .08) < .012)) & outer
    leaves = outer & (np.abs(high - .42 - .05 * np.sin(t * 9)) < .012 + .035 * np.clip(np.sin(t * 18 + 1), 0, 1))
    c = np.where((band | leaves)[..., None], p.linear(line), p.linear(color))
    a = np.linspace(-2.1, 1.9, 24)
    ear = np.array([place[0] + F @ np.array([-.46 - .17 * np.cos(k), .42 + .19 * np.sin(k), 0]) for k in a])
    return [lathe(pr, place, c.reshape(-1, 3), p.WET, 96, shine=.8, gloss=80), lathe([(.002, .57), (.415, .57)], place, drink, p.WET, shine=.8, gloss=90),
            tube(ear, .042, color, p.WET, shine=.8, gloss=80)]


def glass(at, F, color='#9fb3c6', drink='#c98a3a'):
    """A tumbler with something in it. Above that one looks through it, and sees only its rim and its edges."""
    r, tall, full = .37, 1.05, .74
    place = (at - F[:, 1] * tall / 2, F)
    pr = np.array([(.01, 0), (.32, 0), (.34, .02)] + [(np.interp(y, [0, tall], [.34, r]), y) for y in np.linspace(.04, full, 50)])
    t = np.linspace(0, 2 * np.pi, 96, endpoint=False)
    high = np.repeat(pr[:, 1:], 96, 1)
    wet = np.clip((high - .1) / .03, 0, 1)
    through = .85 + .45 * np.abs(np.cos(t - .4)) ** 3                          # light is gathered at its sides
    c = (p.linear(color) * (1 - wet[..., None]) + p.linear(drink) * wet[..., None] * (1 + .5 * high[..., None])) * through[:, None]
    for y, more in ((full, .4), (.06, .25)): c += np.clip(1 - np.abs(high - y) / .025, 0, 1)[..., None] * more
    edge = lambda a, low, thick: tube([place[0] + F @ np.array([np.sin(a) * k, y, np.cos(a) * k]) for y, k in ((low, r - .015), (tall, r))], thick, shine_, p.PLAIN, sides=8)
    shine_ = p.linear(color) * .55 + .4
    rim = tube([place[0] + F @ np.array([np.sin(a) * r, tall, np.cos(a) * r]) for a in np.linspace(0, 2 * np.pi, 60)], .016, shine_, p.PLAIN, sides=8)
    return [lathe(pr, place, c.reshape(-1, 3), p.WET, 96, shine=1.2, gloss=60), lathe([(.002, full), (r - .015, full)], place, p.linear(drink) * .6 + .35, p.WET, shine=.9, gloss=60),
            rim, *(edge(a, full, thick) for a, thick in ((-1.57, .013), (1.57, .013), (-.7, .022)))]


def bun(at, F, crust='#a8642f', flour='#dcb178'):
    """A roll with cuts in its crust."""
    t = np.linspace(0, np.pi, 90)
    x = lathe(np.c_[np.sin(t) ** .85 * .46, np.cos(t) * .36], (at, F), crust, p.CLOTH, 140, grain=14, shine=.03, sheen=0)
    q = (x.v - at) @ F
    top = np.clip(q[:, 1:2] / .34, 0, 1)
    slant = q[:, 0] + q[:, 2] * .35
    cuts = np.exp(-((np.abs(slant / .24 - np.round(slant / .24)) * .24) / .045) ** 2) * np.clip((q[:, 1] - .12) / .12, 0, 1) * (np.abs(slant) < .36)
    q = q * (1.28, 1, .95) - np.outer(cuts * .05, (0, 1, 0))
    x.v = at + q @ F.T
    x.color = p.linear('#e0a257') * (1 - top) + p.linear(crust) * top
    x.color = x.color * (1 - cuts[:, None]) + p.linear(flour) * cuts[:, None]
    return [x]


def rabbit(at, F, cloth='#a9a2a6', inside='#c9a3a4'):
    """An old one of cloth; it has lost an ear."""
    x = lambda a, b, c=0.: at + F @ np.array([a, b, c], float)
    t = np.linspace(0, np.pi, 40)
    def ball(c, a, b, d, color=cloth, **k):
        m = lathe(np.c_[np.sin(t), np.cos(t)], (np.zeros(3), np.eye(3)), color, p.CLOTH, 48, **{'grain': 16, 'sheen': .3, **k})
        m.v, m._n = x(*c) + (m.v * (a, b, d)) @ F.T, None
        return m
    head = (.02, .68, .04)
    out = [ball((0, 0, 0), .3, .46, .27), ball(head, .27, .25, .25), ball((.03, .61, .24), .12, .09, .07, '#c4bdbd')]
    ear = [x(-.11 - .05 * k, .86 + .62 * k - .1 * k * k, -.02 + .1 * k * k) for k in np.linspace(0, 1, 40)]
    flat = tube(ear, .002 + .115 * np.sin(np.pi * np.linspace(.12, 1, 40) ** 1.3) ** .6, cloth, sides=24, grain=16)
    out += [flat, tube([q + F[:, 2] * .075 for q in ear[8:32]], .012 + .035 * np.sin(np.pi * np.linspace(0, 1, 24)), inside, sides=12)]
    out += [tube([x(.09 + .03 * np.cos(a), .9 + .02 * np.sin(a), .03 * np.sin(a)) for a in np.linspace(0, 7, 16)], .014, '#6b4a4e', sides=6)]        # where the other one was
    for m in (-1, 1):
        out.append(tube([x(m * .2, .34, .08), x(m * .34, .16, .14), x(m * .4, -.06, .16), x(m * .4, -.11, .16), x(m * .4, -.14, .16)], [.07, .085, .09, .07, .005], cloth, grain=16))
        out.append(tube([x(m * .13, -.32, .1), x(m * .2, -.5, .2), x(m * .22, -.7, .24), x(m * .22, -.76, .245), x(m * .22, -.8, .25)], [.1, .11, .12, .09, .005], cloth, grain=16))
        out.append(ball((.03 + m * .11, .73, .245), .035, .035, .025, '#1c1720'))
    return out + [ball((.03, .645, .3), .035, .025, .02, '#7d4d52')]


def rose(at, F, wood='#b5763f', leaf_='#7d5a34'):
    """Carved of wood."""
    x = lambda a, b, c=0.: at + F @ np.array([a, b, c], float)
    top = frame(F @ unit((.1, .75, .65)), F[:, 0])[:, [1, 0, 2]]
    out = [tube([x(0, -.75), x(.02, 0), x(-.02, .5), x(0, .98)], [.035, .035, .035, .05], leaf_)]
    for i, (r_, tall) in enumerate(((.4, .3), (.33, .36), (.26, .4), (.18, .42), (.1, .42))):
        k = np.linspace(0, 1, 16)
        pr = np.r_[np.c_[r_ * np.sqrt(k) + .012, tall * k ** 1.6], np.c_[r_ * np.sqrt(k[::-1]) - .012 * (k[::-1] > .1), tall * k[::-1] ** 1.6 + .02]]
        pr[:, 0] = np.maximum(pr[:, 0], .002)
        def petals(q, a, i=i, r_=r_):
            q = q.copy()
            rim = np.clip(np.hypot(q[..., 0], q[..., 2]) / r_, 0, 1.1) ** 3
            wave = np.abs(np.sin(a * 2.5 + i * 1.1)) ** .6
            q[..., 1] += rim * (wave - .75) * .13
            q[..., [0, 2]] *= (1 + rim * (wave - .6) * .18)[..., None]
            return q
        out.append(lathe(pr, (x(0, 1.0), top), p.linear(wood) ** .4545 * (1 - .05 * i), p.CLOTH, 120, shape=petals, shine=.25, gloss=18, grain=22))
    for m, b in ((-1, .25), (1, .45)):
        k = np.linspace(0, 1, 14)
        out.append(tube([x(m * (.02 + .38 * u), b + .22 * u - .1 * u * u, .04) for u in k], .006 + .075 * np.sin(np.pi * k) ** .8, leaf_, sides=16))
    return out


def can(at, F, color='#4f7d6a'):
    """A small watering can, carried by its handle."""
    front = unit(F[:, 1] * (1, 0, 1))
    G = np.stack([np.cross((0, 1, 0), front), (0, 1, 0), front], 1)
    x = lambda a, b, c=0.: at + G @ np.array([a, b, c], float)
    k = dict(kind=p.METAL, shine=.5, gloss=25)
    a = np.linspace(0, np.pi, 24)
    return [lathe([(.01, 0), (.38, 0), (.4, .03), (.4, .1), (.385, .12), (.37, .6), (.385, .62), (.385, .66), (.36, .68), (.01, .7)], (x(0, -1.15), G), color, **k),
            tube([x(.34 * np.cos(q), -.5 + .5 * np.sin(q)) for q in a], .04, color, **k),
            tube([x(-.33, -.95), x(-.5, -.85), x(-.68, -.6), x(-.8, -.38)], [.085, .07, .055, .05], color, **k),
            tube([x(-.79, -.4), x(-.87, -.27), x(-.885, -.245), x(-.89, -.24)], [.05, .14, .145, .01], '#c79a4c', **k)]


def large_can(at, F, size=1.6):
    """Vivienne's, which does for all the palms."""
    out = can(at, F)
    for m in out: m.v, m._n = at + (m.v - at) * size, None
    return out


def orange(at, F): return props.orange(at, .4)


def pear(at, F):
    shape = [(.01, -.42), (.2, -.4), (.36, -.28), (.41, -.08), (.36, .14), (.24, .36), (.18, .54), (.14, .66), (.01, .72)]
    return [lathe(shape, (at, F), '#c2b04a', kind=p.WET, shine=.2, gloss=16, grain=25), tube([at + F[:, 1] * .68, at + F[:, 1] * .85 + F[:, 0] * .04, at + F[:, 1] * .98 + F[:, 0] * .12], .03, '#5a3a26')]


def broom(at, F, wood='#9a6a3c', straw='#d3a24c'):
    """Carried with its brush up."""
    x = lambda a, b, c=0.: at + F @ np.array([a, b, c])
    rng = np.random.default_rng(5)
    out = [tube([x(0, -6), x(0, 2.5)], .07, wood, shine=.15, gloss=14)]
    for a in np.linspace(0, 2 * np.pi, 150, endpoint=False):
        r, long = np.sqrt(rng.random()), 3.75 + rng.normal(0, .05)
        u, v = np.cos(a * 7.3) * r, np.sin(a * 7.3) * r
        c = p.linear(straw) * rng.uniform(.6, 1.15)
        out.append(tube([x(u * .1, 2.35, v * .1), x(u * .2, 2.6, v * .13), x(u * .36, 3.1, v * .17), x(u * .52, long, v * .2)], [.03, .035, .035, .02], c ** (1 / 2.2), sides=5))
    for b, w in ((2.45, .16), (2.52, .175), (2.95, .33), (3.02, .345)): out.append(tube([x(w * np.cos(a), b, w * .5 * np.sin(a)) for a in np.linspace(0, 2 * np.pi, 40)], .028, '#a33b2e', sides=8))
    return out


def candle(at, F, metal='#c79a4c', wax='#f3e6c8'):
    """In a holder with a dish."""
    turned = lambda pr, c, kind=p.METAL, **k: lathe(pr, (at, F), c, kind, 64, **k)
    dish = [(.01, .3), (.12, .3), (.4, .34), (.47, .42), (.485, .42), (.42, .3), (.13, .24), (.09, .1), (.1, -.5), (.2, -.56), (.01, -.58)]
    flame = np.linspace(0, 1, 24)
    f = lathe(np.c_[.085 * np.sin(np.pi * flame ** .62) + .001, 1.36 + .42 * flame], (at, F), np.repeat(p.linear('#ffdf8a') * np.interp(flame, [0, .15, .5, 1], [.55, 1.2, 1.9, 1.3])[:, None] * (1, .86, .6), 64, 0), p.PLAIN)
    return [turned(dish, metal, shine=.8, gloss=35), turned([(.13, .3), (.14, .5), (.12, .5), (.12, .3)], metal), turned([(.115, .3), (.115, 1.24), (.1, 1.3), (.05, 1.27), (.01, 1.26)], wax, p.SKIN, shine=.2),
            tube([at + F[:, 1] * 1.25, at + F[:, 1] * 1.4], .014, '#2b2326', sides=6), f]


def goose(at, F, white='#fbf6ee', grey='#dcd6e2', beak='#ee8f34'):
    """She looks to where her breast is, the axis `F[:, 0]`, and has an opinion."""
    x = lambda a, b, c=0.: at + F @ np.array([a, b, c], float)
    long = np.linspace(-2.3, 1.62, 50)
    thick = np.interp(long, [-2.3, -2.1, -1.5, -.8, 0, .7, 1.2, 1.5, 1.62], [.02, .16, .5, .84, 1., 1., .86, .55, .01])
    tail = lambda a: .16 * np.clip(-a - .8, 0, 2) ** 2
    body = tube([x(a, tail(a)) for a in long], thick, white, sides=48, sheen=.25)
    neck = [(.55, -.1), (1.3, .45), (1.72, 1.25), (1.6, 1.8), (1.58, 2.15), (1.78, 2.4)]
    t = np.linspace(0, 1, 60)
    curve = make_interp_spline(np.linspace(0, 1, len(neck)), np.array(neck))(t)
    out = [body, tube([x(*q) for q in curve], np.interp(t, [0, .12, .3, .5, .8, 1], [.4, .66, .56, .34, .26, .28]), white, sides=32, sheen=.25)]
    k = np.linspace(0, 1, 24)
    out += [tube([x(1.54 + .78 * u, 2.46 - .1 * u) for u in k], .01 + .31 * np.sin(np.pi * k ** .85) ** .55, white, sides=32, sheen=.25),
            tube([x(2.14 + .58 * u, 2.4 - .14 * u) for u in k], np.interp(k, [0, .1, .6, .92, 1], [.2, .2, .13, .07, .01]), beak, p.WET, shine=.35),
            tube([x(2.26 + .42 * u, 2.335 - .1 * u, .155 - .07 * u) for u in k], .012, '#8a4a24', sides=6)]
    for m in (-1, 1):
        out += [tube([x(1.96, 2.53, m * r) for r in (.2, .29, .31)], [.075, .062, .002], '#1c1720', p.WET, shine=1.2, gloss=60)]
        for row, (start, end, high, n) in enumerate(((-.3, -2.5, .66, 5), (.3, -1.3, .56, 4), (.75, -.3, .46, 3))):      # wings, row over row
            for i in range(n):
                b = high - i * (.2 + .02 * row)
                a = np.linspace(start + .08 * i, end + .16 * i, 20)
                r = np.interp(a, long, thick) + .05 + .045 * row
                up = np.clip(b / 1.02, -.95, .95)
                q = [x(c, tail(c) + r_ * up, m * r_ * np.sqrt(1 - up * up)) for c, r_ in zip(a, r)]
                out.append(tube(q, .012 + .13 * np.sin(np.pi * np.linspace(0, 1, 20) ** .8) ** .5, (white, grey)[(i + row) % 3 == 2], sides=12, sheen=.2))
    return out


# ---- how they are held

class Board:
    """What is flat: fingers touch it from one side, and the thumb from the other."""

    def __init__(self, at, F, size): self.at, self.F, self.half = np.array(at, float), F, np.array(size) / 2

    def away(self, x):
        q = (x - self.at) @ self.F
        d = np.abs(q) - self.half
        return np.linalg.norm(np.maximum(d, 0), axis=1) + np.minimum(d.max(1), 0), np.sign(q[:, 2:]) * self.F[:, 2]


def put(human, side, place, fingers, back, wish=(.5, -1, -.2), where=None, ease=True, at=None, body=None):
    """Brings the palm, or a point of the hand that `where` tells, to a place of the picture, or to `at` with directions of the room."""
    human.bend()
    at, f, b = (spot(human, *place), R @ unit(fingers), R @ unit(back)) if at is None else (at, fingers, back)
    where = where or (lambda: human.palm(side)[0])
    wrist = at - f * .7
    for _ in range(4):
        g.arm(human, side, wrist, f, b, wish, ease, body)
        off = at - where()
        if np.linalg.norm(off) < .02: break
        wrist = wrist + off
    return human


def toward(human, at, aside=0.):
    """The axes of what somebody looks at: right and up for them, and to their eyes, but for a little that the viewer sees more of it."""
    human.bend()
    n = h.turn((0, 1, 0), aside) @ unit((human.at['eye.L'] + human.at['eye.R']) / 2 - at - (0, .9, 0))
    up = unit(np.array([0, 1, 0]) - n[1] * n)
    return np.stack([np.cross(up, n), up, n], 1)


def holds(human, side, at, F, size, hand=None, wish=(.15, -1, -.4)):
    """Takes a board or a leaf at its side: the thumb lies before it, and the fingers are behind. `at`: its middle; `size` ends with how thick it is;
    `hand`: axes that the hand keeps to, if not the board's."""
    m = 1 if side == 'R' else -1
    human.fingers(side, each=[(28, 26, 8), (32, 30, 10), (37, 34, 13), (42, 37, 15)], thumb=(0, 30, 0), spread=g._splay(.5)).bend()
    tips = lambda: g.tip(human, side, 1) * .5 + (g.tip(human, side, 2) + g.tip(human, side, 3)) * .25
    H = F if hand is None else hand
    put(human, side, None, H @ unit((-.12 * m, .7, -.58)), H @ unit((m, -.1, -.55)), wish, tips, at=at + F @ np.array([m * (size[0] / 2 - .14), -size[1] * .15, 0]),
        body=g.Body((human, g.ARM[side] + g.HEAD)))
    return g.settle(human, side, Board(at, F, size), (70, 60, 35), least=0, spread=.5, thumb=(12, 55, 30))


def reads(make, place, size, hands='RL', open=0, aside=0., other='down'):
    """Something flat, held by its sides and bent to the eyes of who reads it: the viewer sees its back. `open`: how far both sides of a book come up."""
    def act(human, side):
        human.bend()
        at = spot(human, *place)
        F = toward(human, at, aside)
        for s in hands:
            if open:
                m = 1 if s == 'R' else -1
                G = F @ h.turn((0, 1, 0), -m * open)
                holds(human, s, at + G @ np.array([m * size[0] / 4, 0, size[2] / 2]), G, (size[0] / 2, *size[1:]), F)
            else: holds(human, s, at, F, size)
        if len(hands) == 1: stances.act(human, 'RL'[hands == 'R'], other)
        human.held.append((make, at, F))
    return act


def grips(make, place, radius, axis=(0, 1, 0), back=(-.9, 0, .1), high=0., wish=(.2, -1, -.25)):
    """Something round, with the hand about it, `high` below its middle."""
    def act(human, side):
        human.bend()
        at, d = spot(human, *place), R @ unit(axis)
        g.grip(human, side, g.Rod(at + d, at - d, radius), at, R @ unit(back), wish=wish)
        F = frame(d, R[:, 0])
        F = np.stack([F[:, 1], F[:, 0], np.cross(F[:, 1], F[:, 0])], 1)
        human.held.append((make, at + F[:, 1] * high, F))
    return act


def pinches(make, place, fingers=(.2, 1, .1), back=(-.45, 0, -.85), up=(.15, 1, 0), look=(-.3, 0, 1), wish=(0, -1, -.3)):
    """Something small between thumb and forefinger."""
    def act(human, side):
        human.bend()
        g.pinch(human, side)
        tip = lambda: (g.tip(human, side, 1) + g.tip(human, side, 2)) / 2
        put(human, side, place, fingers, back, wish, tip)
        F = frame(R @ unit(up), R @ unit(look))
        human.held.append((make, tip(), np.stack([np.cross(F[:, 0], F[:, 1]), F[:, 0], F[:, 1]], 1)))
    return act


def lies(make, place, radius, fingers=(.6, .5, .7), back=(.1, -1, .2), wish=(0, -1, -.3)):
    """Something round in an open hand."""
    def act(human, side):
        human.fingers(side, each=[(20, 25, 15)] * 4, thumb=(0, 0, 10), spread=g._splay(3)).bend()
        put(human, side, place, fingers, back, wish)
        palm, n = human.palm(side)
        ball = g.Ball(palm + n * (radius + .14) + (g.tip(human, side, 3) - palm) * .2, radius)
        g.settle(human, side, ball, (40, 45, 30), spread=4, thumb=(30, 20, 20))
        human.held.append((make, ball.at, R @ h.turn((1, 0, 0), 50)))                      # we see its top
    return act


def doffs(human, side):
    """A hat in both hands."""
    at = spot(human, 420, 785, 1.8)
    human.held.append((props.hat, at, R @ unit((.05, 1, .3)), R @ np.array([-.2, -.3, 1])))
    for s, m in (('L', 1), ('R', -1)): stances.bring(human, s, at + R @ np.array([1.12 * m, -.02, .12]), R @ np.array([-.75 * m, .35, .45]), R @ np.array([.6 * m, -.55, .45]), wish=(.3, -1, -.2))


def telephones(human, side):
    """A receiver at an ear: the one that we see, but the heroine's other one, as her trunk holds still while that arm is raised."""
    human.bend()
    s, m = ('R', -1) if human.still else ('L', 1)
    ear, mouth = human.v[g.vertex('ear.' + s)] + R @ np.array([.12 * m, .1, .12]), human.v[g.vertex('chin')] + R @ np.array([.62 * m, -.42, .42])
    d = unit(mouth - ear)
    at = (ear + mouth) / 2 + frame(d, (0, 0, 1))[:, 1] * .32
    g.grip(human, s, g.Rod(at - d, at + d, .15), at, R @ unit((.7 * m, 0, .7)), wish=(.1, -1, .3), ease=False)
    stances.act(human, 'RL'[s == 'R'], 'down')
    human.held.append((props.receiver, ear, mouth))


def carries(human, side):
    """A goose under the left arm: the forearm goes along her side, and the other hand lies on her breast."""
    human.bend()
    at = spot(human, 400, 775, 2.6)
    F = R @ h.turn((0, 1, 0), 22) @ np.diag([-1., 1, -1]) @ h.turn((0, 0, 1), 8)
    x = lambda a, b, c: at + F @ np.array([a, b, c], float)
    near = np.sign((R.T @ F[:, 2])[2])                            # her side that we see
    g.arm(human, 'L', x(-.2, -.35, near * 1.5), F @ unit((1, .12, -.15 * near)), F @ unit((0, .1, near)), (.8, -1, -.4))
    g.relaxed(human, 'L', 1.2, .6)
    g.arm(human, 'R', x(1.1, -1.05, near * .4), F @ unit((-.5, .1, near)), F @ unit((.5, -1, .2)), (.5, -1, -.2))
    g.relaxed(human, 'R', 1.4, 1)
    human.held.append((goose, at, F))


STORIES = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', '..', 'books')
READ = ['letter', 'page', 'envelope', 'photograph', 'ticket', 'list', 'notebook', 'diary', 'ledger']          # what people look at who hold it
BOTH = [*READ, 'hat', 'receiver', 'goose']                                       # what takes both hands
ACTS = {
    'letter': reads(letter, (330, 700, 2.3), (1.2, 1.7, .02)),
    'page': reads(lambda at, F: letter(at, F, paper='#dfc089', ink='#5a3524', seed=8), (330, 700, 2.3), (1.2, 1.7, .02)),
    'envelope': reads(envelope, (330, 715, 2.3), (1.5, 1.05, .02)),
    'photograph': reads(photograph, (320, 705, 2.2), (1.4, 1.05, .02), 'R', aside=-15),
    'ticket': reads(ticket, (300, 705, 2.), (1.3, .62, .02), 'R', aside=-15),
    'list': reads(lambda at, F: props.sheet(at, F, (1.2, 1.6)), (330, 700, 2.3), (1.3, 1.75, .08)),
    'notebook': reads(book, (330, 710, 2.3), (1.7, 1.3, .15), open=24),
    'diary': reads(lambda at, F: book(at, F, (1.7, 1.3), '#26232c', '#3d3843', .2), (330, 710, 2.3), (1.7, 1.3, .2), open=24),      # black, and swollen with damp
    'ledger': reads(lambda at, F: book(at, F, (2.3, 1.7), '#2f5a4c', '#b8913f', .2), (330, 710, 3.1), (2.3, 1.7, .2), open=24),
    'key': pinches(key, (290, 740, 2.)),
    'mug': grips(mug, (335, 745, 1.75), .42, back=(-.65, -.15, .6), high=.14),
    'enamel': grips(enamel, (335, 745, 1.75), .42, back=(-.65, -.15, .6), high=.14),
    'cup': pinches(cup, (300, 720, 1.75), fingers=(.8, .5, .5), back=(-.5, .4, .8), up=(0, 1, 0), look=(0, 0, 1)),
    'glass': grips(glass, (335, 760, 1.75), .37, back=(-.65, -.15, .6), high=.28),
    'spoon': grips(spoon, (285, 765, 1.75), .08, axis=(-.12, 1, .1), back=(-.75, 0, .45)),
    'broom': grips(broom, (260, 740, 1.75), .07, axis=(-.1, 1, 0), back=(-.75, 0, .45)),
    'candle': grips(candle, (310, 740, 1.75), .1, back=(-.75, 0, .45)),
    'lantern': grips(lantern, (230, 610, 2.3), .05, axis=(-.1, 0, -1), back=(-.5, .85, 0), wish=(.2, -1, -.2)),
    'can': grips(can, (235, 640, 2.2), .05, axis=(-.1, 0, -1), back=(-.5, .85, 0), wish=(.2, -1, -.2)),
    'large_can': grips(large_can, (235, 610, 2.2), .07, axis=(-.1, 0, -1), back=(-.5, .85, 0), wish=(.2, -1, -.2)),
    'rabbit': grips(rabbit, (335, 750, 1.75), .27, back=(-.65, -.15, .6), high=.22),
    'rose': pinches(rose, (290, 750, 2.)),
    'orange': lies(orange, (330, 780, 1.75), .4),
    'pear': lies(pear, (330, 780, 1.75), .4),
    'bread': lies(bun, (330, 780, 1.75), .42),
    'half_loaf': lies(lambda at, F: props.loaf(at + F @ (-.05, .2, -.2), F @ unit((-.35, .85, -.42)), .56, '#b06a2a'), (330, 780, 1.75), .42),
    'hat': doffs,
    'receiver': telephones,
    'goose': carries,
}


stances.ACTS.update(ACTS)
OWN = {('ansel', 'mug'): 'enamel', ('vivienne', 'can'): 'large_can', ('rowan', 'bread'): 'half_loaf', ('heroine', 'bread'): 'half_loaf'}              # who has one of their own


def pose(human, id, thing):
    """Poses somebody who holds a thing. The other arm does what it does when they are calm, if it can do so by itself."""
    calm = (stances.HEROINE if id == 'heroine' else stances.PEOPLE[id.split('_')[0]])['neutral'][1]
    thing = OWN.get((id.split('_')[0], thing), thing)
    return stances.pose(human, id, does=(thing, None if thing in BOTH else calm if calm in ('down', 'pocket', 'hip', 'behind') else 'down'))


def held(who, outfit=None):
    """The things that somebody holds in the stories, in these clothes; 'player' is the heroine, in an outfit that she can wear there."""
    found = set()
    for path in glob.glob(os.path.join(STORIES, '*', 'book*', 'chapters', '*', 'en.ink')):
        if outfit and outfit not in json.load(open(os.path.join(os.path.dirname(path), 'chapter.json'))).get('outfits', []): continue
        lines = re.findall(r'^[\s*+-]*(\w+): (.*)', open(path).read().lower(), re.M)
        is_there = any(speaker == who for speaker, _ in lines)
        for speaker, line in lines:
            for named, thing in re.findall(r'# *(?:(\w+) +)?holds +(\w+)', line):
                if (named or speaker) == who or (named == who.split('_')[0] and is_there): found.add(thing)
    return [thing for thing in ACTS if thing in found]
