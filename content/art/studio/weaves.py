"""Patterns of cloth that repeat: arrays of rgb, which the cloth's own colour is multiplied by, and of height in decimetres.
Rows go up the cloth. A `Weave` also knows how wide it is, in decimetres."""
import functools
import numpy as np
from scipy.ndimage import gaussian_filter
from paint import linear


def weave(rgb, height, width):
    """What `Cut` and `Mesh` want: texture, its width, and a bump of 1."""
    h = np.asarray(height, np.float32)
    rgb = np.broadcast_to(np.asarray(rgb, np.float32)[..., None] if np.ndim(rgb) == 2 else rgb, h.shape + (3,))
    return dict(texture=np.dstack([rgb, h]).astype(np.float32), scale=width, bump=1.)


def on(places, pattern):
    """What `Mesh` wants for a pattern that lies on places, which are given in decimetres of a surface."""
    return dict(uv=places / pattern['scale'], texture=pattern['texture'], bump=pattern['bump'])


def _grid(w, h):
    return np.meshgrid((np.arange(w) + .5) / w, (np.arange(h) + .5) / h)


def noise(w, h, size, seed=0):
    """Even noise that repeats, about 0, of spread 1."""
    n = gaussian_filter(np.random.default_rng(seed).normal(size=(h, w)), size, mode='wrap')
    return n / n.std()


def _stitches(x, y):
    """How high yarn lies in plain knitting; each stitch is 1 wide and 1 high."""
    out = np.zeros_like(x)
    fx, fy = x % 1, y % 1
    for s in (-1, 1):
        for dy in (-1, 0, 1):
            for dx in (-1, 0, 1):
                a, b = fx - (.5 + s * .24) - dx, fy - .5 - dy
                c, n = np.cos(.42 * s), np.sin(.42 * s)
                u, v = (a * c + b * n) / .25, (-a * n + b * c) / .72
                out = np.maximum(out, np.sqrt(np.clip(1 - u * u - v * v, 0, 1)))
    return out


def _yarn(h, depth, dark=.45):
    return (1 - dark) + dark * np.clip(h, 0, 1) ** .8, h * depth


def knit(stitch=.075, rows=8, seed=1):
    """Plain knitting."""
    n = rows * 16
    x, y = _grid(n, n)
    wob = noise(n, n, 9, seed) * .05
    h = _stitches(x * rows + wob, y * rows + wob)
    h = h * (1 + .06 * noise(n, n, 10, seed + 1))
    rgb, z = _yarn(h, stitch * .2, .28)
    return weave(rgb, z, stitch * rows)


def fisher(stitch=.062, apart=15):
    """Ropes that climb over plain knitting, as on fishermen's jumpers: one to every `apart` stitches, that turns once in twelve rows."""
    rows = 12
    x, y = _grid(apart * 16, rows * 16)
    X, Y = (x * apart + apart / 2) % apart - apart / 2, y * rows
    h = np.where(np.abs(X) < 3.4, .1, .5 * _stitches(x * apart, Y))
    for strand in (0, np.pi):
        turn = 2 * np.pi * y + strand
        q = (X - 1.3 * np.sin(turn)) / 1.45
        twist = .93 + .07 * np.cos(2 * np.pi * (Y + np.abs(q)))
        h = np.where(np.abs(q) < 1, np.maximum(h, (.35 + .3 * np.cos(turn) + .6 * np.sqrt(np.clip(1 - q * q, 0, 1))) * twist), h)
    rgb, z = _yarn(gaussian_filter(h, 1., mode='wrap'), stitch * .7, .4)
    return weave(rgb, z, stitch * apart)


def rib(width=.13, stitch=.07):
    """Ribs that stretch, as at cuffs and collars."""
    n = 32
    x, y = _grid(n, n)
    round_ = np.sqrt(np.clip(1 - (2 * x - 1) ** 2 * .96, 0, 1))
    v = np.abs(x - .5) * 1.4 + y * 2
    h = round_ * (.86 + .14 * np.cos(2 * np.pi * v))
    rgb, z = _yarn(h, width * .34, .6)
    return weave(rgb, z, width)


def cables():
    """An Aran jumper: ropes between beads and ribs."""
    c, r, stitch = 24, 20, .07                                # how many there are, and how wide
    w, ht = c * 16, r * 16
    x, y = _grid(w, ht)
    X, Y = x * c, y * r
    st = _stitches(X, Y)
    base = .25 + .16 * st
    # Ropes of two strands, each over the other in turn, with rows of stitches that follow them.
    t = Y / 10 * 2 * np.pi
    h = base.copy()
    for at, m in ((6, 1), (18, -1)):
        d = np.abs(X - at)
        h = np.where(d < 4.4, .08 + .08 * _stitches(X, Y), h)
        for k in (0, np.pi):
            q = (X - at - 1.62 * m * np.sin(t + k)) / 1.5
            over = .5 + .5 * np.cos(t + k)
            round_ = np.sqrt(np.clip(1 - q * q, 0, 1))
            yarn = .5 + .5 * np.cos(2 * np.pi * (Y * 1. + np.abs((q * 1.5 + .5) % 1 - .5) * 1.1))
            groove = np.abs(np.sin(np.pi * (q * 1.5 + .5))) ** .5
            h = np.maximum(h, np.where(np.abs(q) < 1, (.3 + .26 * over + .36 * round_) * (.8 + .11 * yarn + .09 * groove), 0))
        for e in (-4.6, 4.6):
            q = (X - at - e) / .5
            h = np.maximum(h, .62 * np.sqrt(np.clip(1 - q * q, 0, 1)) * (.85 + .15 * np.cos(2 * np.pi * Y)))
    bead = np.where(np.abs((X % 12) - 0) < 1.4, 1, 0) + np.where(np.abs((X % 12) - 12) < 1.4, 1, 0)
    b = np.sqrt(np.clip(1 - ((((X + .0) % 1) - .5) / .5) ** 2 - ((((Y / 1.0 + np.floor(X) * .5) % 1) - .5) / .5) ** 2, 0, 1))
    h = np.where(bead > 0, .15 + .4 * b, h)
    h = gaussian_filter(h, .7, mode='wrap')
    rgb, z = _yarn(h, stitch * 1.5, .42)
    return weave(rgb, z, stitch * c)


def twill(thread=.016, depth=.05, dark=.07):
    """Fine diagonal lines."""
    n = 64
    x, y = _grid(n, n)
    h = .5 + .5 * np.cos(2 * np.pi * (x + y) * 4)
    return weave(1 - dark + dark * h + .015 * noise(n, n, .6), h * thread * depth * .2, thread * 8)


def wool(size=1.1, seed=6):
    """Fine, felted wool, as coats and uniforms are made of."""
    n = 320
    f, g, k = noise(n, n, 1.3, seed), noise(n, n, 4, seed + 1), noise(n, n, 16, seed + 2)
    x, y = _grid(n, n)
    d = np.cos(2 * np.pi * (x + y) * 40)
    return weave(.96 + .022 * f + .012 * g + .012 * k + .012 * d, f * .0002 + g * .0003, size)


def plain(thread=.03, fleck=.05, size=10):
    """A simple weave, as linen is."""
    n = size * 12
    x, y = _grid(n, n)
    X, Y = x * size, y * size
    over = (np.floor(X) + np.floor(Y)) % 2
    h = np.where(over, np.sin(np.pi * (X % 1)), np.sin(np.pi * (Y % 1)))
    slub = gaussian_filter(np.random.default_rng(4).normal(size=(n, n)), (.8, 14), mode='wrap') + gaussian_filter(np.random.default_rng(5).normal(size=(n, n)),
            (14, .8), mode='wrap')
    return weave(.93 + .07 * h + fleck * slub / slub.std(), h * thread * .05, thread * size)


def herringbone(thread=.035, bone=8, contrast=.17):
    n = bone * 2
    w = n * 8
    x, y = _grid(w, w)
    X, Y = x * n, y * n
    up = (X // bone) % 2
    d = np.where(up, X + Y, Y - X)
    h = .5 + .5 * np.cos(2 * np.pi * d / 4)
    h = np.clip(h * 1.5 - .25, 0, 1)
    f = noise(w, w, 1.4, 7)
    return weave(1 - contrast * h + .05 * f, (1 - h) * thread * .05 + f * .0004, thread * n)


def tweed(colors=('#ffffff',), thread=.035, size=.9, amount=.12, seed=3):
    """Rough wool with flecks of other colours (as seen next to white)."""
    n = 320
    x, y = _grid(n, n)
    k = round(size / thread / 4) * 4
    d = x * k + y * k
    h = .5 + .5 * np.cos(2 * np.pi * d / 2)
    f, g = noise(n, n, 1.6, seed), noise(n, n, 7, seed + 1)
    rgb = np.repeat((.86 + .1 * h + .07 * f + .025 * g)[..., None], 3, 2)
    for i, c in enumerate(colors):
        m = noise(n, n, 2.1, seed + 10 + i)
        m = np.clip((m - 1.9) * 3, 0, 1)[..., None] * amount * 5
        rgb = rgb * (1 - m) + linear(c) * m
    return weave(rgb, h * thread * .03 + f * .0008, size)


def printed(draw, size, res=128, depth=0.):
    """A printed pattern: draw(x, y) gives rgb for places of 0 to 1 in a tile."""
    x, y = _grid(res * 3, res * 3)
    rgb = draw(x, y)
    rgb = rgb.reshape(res, 3, res, 3, 3).mean((1, 3))
    return weave(rgb, np.zeros((res, res)) + .00015 * noise(res, res, 1), size)


def mix(mask, a, b):
    return linear(a) * (1 - mask[..., None]) + linear(b) * mask[..., None]


def stripes(a, b, size, part=.5, across=False, sharp=1.):
    return printed(lambda x, y: mix((((y if across else x) % 1) < part).astype(float), a, b), size)


def checks(ground, lines, size):
    """lines: [(place, width, colour, strength)] of 0 to 1, both ways."""
    def draw(x, y):
        out = np.broadcast_to(linear(ground), x.shape + (3,)).copy()
        for at, w, c, k in lines:
            for q in (x, y):
                m = ((np.abs((q - at + .5) % 1 - .5) < w / 2) * k)[..., None]
                out = out * (1 - m) + linear(c) * m * (out if k < 0 else 1)
        return out
    return printed(draw, size)


def dots(ground, dot, size, radius=.16):
    def draw(x, y):
        m = np.zeros_like(x)
        for a, b in ((0, 0), (.5, .5)):
            dx, dy = (x - a + .5) % 1 - .5, (y - b + .5) % 1 - .5
            m = np.maximum(m, (np.hypot(dx, dy) < radius) * 1.)
        return mix(m, ground, dot)
    return printed(draw, size)


def flowers(ground, petal, heart, size, leaf=None, radius=.13):
    """Small flowers, every other one turned."""
    def draw(x, y):
        out = np.broadcast_to(linear(ground), x.shape + (3,)).copy()
        def paint(m, c):
            nonlocal out
            out = np.where(m[..., None], linear(c), out)
        for k, (a, b) in enumerate(((.25, .25), (.75, .75))):
            dx, dy = (x - a + .5) % 1 - .5, (y - b + .5) % 1 - .5
            r, t = np.hypot(dx, dy), np.arctan2(dy, dx) + k * .6
            if leaf:
                for s in (2.4, 5.2):
                    u, v = dx * np.cos(s) + dy * np.sin(s), -dx * np.sin(s) + dy * np.cos(s)
                    paint(((u - radius * 1.35) / (radius * .62)) ** 2 + (v / (radius * .26)) ** 2 < 1, leaf)
            paint(r < radius * (.62 + .38 * np.abs(np.cos(2.5 * t))), petal)
            paint(r < radius * .3, heart)
        return out
    return printed(draw, size)


def quilt(size=.7):
    """Diamonds with seams between them."""
    n = 128
    x, y = _grid(n, n)
    a, b = np.abs(((x + y) % 1) - .5) * 2, np.abs(((x - y) % 1) - .5) * 2
    h = (1 - a ** 4) * (1 - b ** 4)
    return weave(.8 + .2 * h ** .4, h ** .5 * size * .09, size)


def brocade(size=.9, light=1.35, dark=.8):
    """Silk with twigs woven into it, that wind upwards and have leaves by turns on either side."""
    n = 192
    x, y = _grid(n * 2, n * 2)
    m = np.zeros_like(x)
    for root, way in ((.25, 1), (.75, -1)):
        bend = lambda high: root + way * .055 * np.sin(2 * np.pi * high)
        m = np.maximum(m, np.abs(x - bend(y)) < .011)
        for k in range(4):
            foot, side, lean = k / 4 + .06, (-1) ** k, np.radians(42)
            dx, dy = (x - bend(foot) + .5) % 1 - .5, (y - foot + .5) % 1 - .5
            far, off = dx * side * np.sin(lean) + dy * np.cos(lean), dx * side * np.cos(lean) - dy * np.sin(lean)
            along = np.clip(far / .21, 0, 1)
            m = np.maximum(m, (np.abs(off - .05 * along ** 2) < .058 * np.sin(np.pi * along ** .8)) & (np.abs(off - .05 * along ** 2) > .006 * (along < .75)))
    m = gaussian_filter(m.astype(float), 1.2, mode='wrap').reshape(n, 2, n, 2).mean((1, 3))
    X, Y = _grid(n, n)
    thread = .5 + .5 * np.cos(2 * np.pi * 40 * (Y + np.where(m > .5, X, -X)))
    return weave((dark + (light - dark) * m) * (.95 + .05 * thread), m * .006 + thread * .0005, size)


def leather(size=1.2, seed=5):
    n = 256
    c = noise(n, n, 2.2, seed)
    h = np.clip(np.abs(c) * 1.4, 0, 1)
    g = noise(n, n, 14, seed + 1)
    return weave(.9 + .1 * h + .05 * g, h * .0012 + g * .002, size)


def corduroy(wale=.05):
    n = 32
    x, y = _grid(n, n)
    h = np.sqrt(np.clip(1 - (2 * x - 1) ** 2, 0, 1))
    return weave(.62 + .38 * h + .02 * noise(n, n, 1), h * wale * .3, wale)


def pinstripes(line='#ffffff', size=.26, strength=.35):
    n = 64
    x, y = _grid(n, n)
    m = np.exp(-((x - .5) / .04) ** 2) * strength * (.8 + .2 * np.cos(2 * np.pi * y * 8))
    d = .5 + .5 * np.cos(2 * np.pi * (x + y) * 8)
    rgb = (.94 + .06 * d)[..., None] * (1 - m[..., None]) + linear(line) * m[..., None] * 6
    return weave(rgb, d * .0007, size)


def sequins(size=.055, n=14, seed=8):
    """Rows of small discs, each a little turned."""
    r = np.random.default_rng(seed)
    res = n * 12
    x, y = _grid(res, res)
    X, Y = x * n, y * n
    rgb, h = np.zeros_like(x), np.zeros_like(x)
    shade, tx, ty = r.uniform(.45, 1.5, (n, n)), r.normal(0, .5, (n, n)), r.normal(0, .5, (n, n))
    for row in (1, 0):
        row_ = np.floor(Y - row * .0) + row
        cx = np.floor(X + .5 * (row_ % 2)) - .5 * (row_ % 2) + .5
        cy = row_ + .1
        i, j = row_.astype(int) % n, np.floor(X + .5 * (row_ % 2)).astype(int) % n
        dx, dy = X - cx, Y - cy
        on = np.hypot(dx, dy) < .62
        rgb = np.where(on, shade[i, j], rgb)
        h = np.where(on, .35 + dx * tx[i, j] + dy * (ty[i, j] + .5), h)
    return weave(np.clip(rgb, .3, 2), h * size * .5, size * n)


# ---- not woven: what boxes are made of

@functools.cache
def planks(wide=1.2, count=4, long=12., dots=70, seed=3):
    """Boards that lie side by side, `wide` decimetres each, with their grain, `count` of them until they repeat."""
    x, y = _grid(int(long * dots), int(wide * count * dots))
    k, v, t = (y * count).astype(int), y * count % 1, 2 * np.pi * x
    rng = np.random.default_rng(seed)
    tone, turn = rng.uniform(.84, 1.12, count)[k], rng.uniform(0, 6.28, count)[k]
    rings = (v - .5) * 5 + .45 * np.sin(t + turn) + .12 * np.sin(3 * t + 2 * turn)
    grain = .5 + .5 * np.sin(rings * 4.2 + .6 * np.sin(5 * t + turn))
    fine = np.sin(v * 73 + 2.2 * np.sin(2 * t + turn)) * np.sin(v * 117 + 1.7 * np.sin(t))
    seam = np.clip(np.minimum(v, 1 - v) * wide / .035, 0, 1)
    return weave(tone * (1 - .2 * grain ** 3 + .05 * fine) * (.35 + .65 * seam), .02 * seam, np.array([long, wide * count]))
