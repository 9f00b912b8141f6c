"""Everybody's hair, beard, and what they wear on the head. Places are those of the base mesh's head; see hair.py."""
import zlib
import numpy as np
from hair import MIDDLE, PLACES, USED, Head, along, az, braid, cap, full_beard, grow, hairline, join, moustache, norm, ribbons, rope, smooth, split, together
from hats import CURLERS, flower, hat, tube
from paint import linear
from people import PEOPLE

STYLES, SHADES = {}, {}
MENS = ((0, 8, 17, 26, 34, 42, 50, 58, 66, 74, 84, 100, 116, 126, 140, 180),            # the hairline of men, for hair.hairline
        (7.72, 7.74, 7.80, 7.84, 7.79, 7.68, 7.53, 7.40, 7.30, 7.2, 7.45, 7.5, 7.4, 7.05, 6.8, 6.72))
WHITE = dict(dark=.88, vary=.07, light=1.08, deep=.3)      # how white hair looks
SILK = dict(width=.015, deep=.4, vary=.07, shine=1.4, gloss=35., dark=.9)      # and well-kept hair

BROAD = dict(round=1.1, shine=1.1, gloss=30., tip=.35)      # and hair in a few broad locks, each with its own light


def style(*ids, shade='#2a1a16', beard=None, thin=.95):
    """Whose hair it is; `shade`: the colour between the strands, `thin`: how much of it; `beard`: that colour and how much."""
    def keep(f):
        for i in ids: STYLES[i], SHADES[i] = f, (shade, thin, beard)
        return f
    return keep


def _of(table, id):
    return table.get(id) or table.get(id.split('_')[0])


def hair(human, id, over=()):
    """The hair of a person, or one of the heroine's haircuts, on a posed body: meshes in the layers hair, hair_back, beard and hat.
    `over`: clothes that long hair lies on."""
    f = _of(STYLES, id)
    color, thin, _ = _of(SHADES, id) or ('', 0, None)
    head = Head(human, over, linear(color) if thin > .9 else None)
    m = f(head, np.random.default_rng(zlib.crc32(id.split('_')[0].encode())), id) if f else []
    if thin > .9: m.append(cap(head, color, MENS if man(id) else None))                # partings look dark; and the heroine's head has no haircut's colour
    if m: m.append(wisps(head, color, MENS if man(id) else None))
    return m + hat(head, id, m)


def man(id): return id.split('_')[0] in PEOPLE and PEOPLE[id.split('_')[0]].body['sex']


def shade(id, b):
    """Hair that stands too short and too thin to be a strand: its colour, and how much of it is to be mixed into the skin at places
    of the base mesh."""
    color, thin, beard = _of(SHADES, id) or ('#000000', 0, None)
    w, c = smooth(-.04, .16, hairline(b, MENS if man(id) else None)) * thin, linear(color)
    if man(id): w = np.maximum(w, thin * burns(b))
    if beard:
        v = full_beard(b) * beard[1]
        c = np.where((v > w)[:, None], linear(beard[0]), c)
        w = np.maximum(v, w)
    return c, w


def below(id, b):
    """How much of the hair's soft shadow lies on a forehead, at places of the base mesh."""
    thin = (_of(SHADES, id) or ('', 0, None))[1]
    return smooth(-.2, .02, hairline(b, MENS if man(id) else None)) * smooth(7.42, 7.55, b[:, 1]) * (b[:, 2] > .2) * thin


def rows(*a):
    """Directions, one for each strand."""
    n = max(np.size(x) for x in a)
    return np.stack([np.broadcast_to(np.asarray(x, float), n) for x in a], 1)


def crown(b): return smooth(7.65, 8.2, b[:, 1] + .45 * smooth(.8, 1.25, b[:, 2]) * smooth(.7, .45, np.abs(b[:, 0])))
def front(b): return smooth(.4, 1.3, b[:, 2])
def scalp(b, line=None):
    h = hairline(b, line)
    return smooth(-.03, .08, h) * (1 + 2 * np.exp(-(h / .1) ** 2))         # many fine hairs at the edge


def wisps(head, color, line):
    """The finest hair at the forehead and the temples, which is too short to be combed."""
    def there(b): return np.exp(-((hairline(b, line) + .01) / .025) ** 2) * smooth(70, 60, az(b))
    def comb(p, b, t):
        x = smooth(.1, .55, np.abs(b[:, 0]))
        return rows(np.sign(b[:, 0]) * (.2 + x), 1 - .8 * x, -.4 - .4 * x)
    s = grow(head, np.random.default_rng(3), there, 420, .2, comb, steps=8, locks=160, clump=.3, volume=.02, gravity=.1, hold=.3, lift=.1, tousle=.35, ears=False, cling=1., cloth=0)
    return ribbons(s, color, width=.014, tip=.3, light=1., dark=1., deep=.1, shine=.1)


# ---- ways to cut hair. What they don't know themselves goes to `grow`, and `look` to `ribbons`.

def crop(head, rng, color, top=.7, sides=.17, height=.3, way=(.8, .9, -.5), part=None, count=12000, look={}, line=MENS, **k):
    """Short hair. `way`: where it is combed at the forehead: aside (from the parting, if there is one), up, and forward. `line`: the hairline."""
    def comb(p, b, t):
        c, f, back = crown(b), front(b), smooth(.5, -.3, p[:, 2])               # behind, it lies down along the skull
        x = way[0] if part is None else way[0] * np.where(b[:, 0] > part, 1, -1)
        x = x * (1 - .8 * smooth(.35, .05, t) * f * (way[2] < 0))               # what is combed back rises first
        return rows(x * c * (1 - .6 * back) + np.sign(b[:, 0]) * .12 * (1 - c), way[1] * c * f - .8 * (1 - c) - 1.3 * back, (way[2] * c - .5 * (1 - c)) * (1 - back))
    def volume(b): return .05 + height * crown(b) * (1 if part is None else np.where((b[:, 0] - part) * part > 0, .4, 1))
    def length(b): return sides + (top - sides) * crown(b) * (.6 + .4 * front(b))
    usual = dict(steps=12, locks=300, clump=.85, gather=.9, gravity=.3, hold=.4, lift=.45, tousle=.3, cling=.6, curl=.025, waves=1.2, ears=False)
    s = grow(head, rng, lambda b: scalp(b, line) * (2 - crown(b)), count, length, comb, volume=volume, part=part, line=line, **{**usual, **k})
    sink(s, .9 * smooth(.75, .05, s.p[..., 2]), .15)        # behind, no lock stands off
    if way[2] < 0:                                          # combed back, none lies on the forehead
        above = hairline(s.p.reshape(-1, 3)).reshape(s.p.shape[:2])
        s, _ = split(s, (above.min(1) > np.where(above[:, 0] < .1, above[:, 0] - .02, .06)) | (s.b[:, 2] < .9))
    out = [ribbons(s, color, **look)]
    if line is MENS: out.append(beard(head, rng, color, 0, burns, 7000, .06, 'hair', **{k: x for k, x in look.items() if k in (*WHITE, 'streak')}))
    return out


def burns(b, low=7.04):
    """Where hair grows before a man's ears."""
    a = az(b)
    return smooth(55, 63, a) * smooth(80, 74, a) * smooth(low - .05, low + .22, b[:, 1]) * smooth(7.75, 7.6, b[:, 1]) * (b[:, 2] > .6)


def beard(head, rng, color, length=.1, where=full_beard, count=20000, short=.045, layer='beard', **look):
    def comb(p, b, t):
        m = moustache(b) > .1
        back = np.where(m & head.aside, -np.clip(np.abs(b[:, 0]) * 8, 0, 1.3), .1)           # round the lip, which one sees from the side
        return rows(np.where(m, np.clip(b[:, 0] * 12, -1.2, 1.2), b[:, 0] * .4), np.where(m, -.55, -1), back)
    def far(b): return short + length * where(b) * np.maximum(smooth(7.0, 6.4, b[:, 1]), moustache(b))
    s = grow(head, rng, lambda b: smooth(.25, .8, where(b)) * (1 + 1.5 * moustache(b)), count, far, comb, steps=5, locks=1200, clump=.35,
             volume=.03, gravity=.3, lift=.1, tousle=.06, ears=False, cloth=0)
    s.p += s.n * .022                                       # none of it sinks into the skin
    return ribbons(s, color, layer, **{**dict(width=.0075, root=.03, round=.08, shine=.12, vary=.03, deep=.1, dark=.9, light=1.05, bare=0), **look})


def long(head, rng, color, length=3.4, part=.12, volume=.3, wide=1., up=.55, forward=.1, inwards=.25, turn=(6.7, 5.9), beside=.98, count=8000, look={}, **k):
    """Hair that falls from a parting. `wide`: how far it stands out beside the head; `up`: how much it rises at the forehead;
    `forward`: what grows before there falls in front of the shoulders; `inwards`: how its ends turn to the neck, at the heights of
    `turn`; `beside`: how far before the ears it falls."""
    ridge = head.shoulders[:, 2]
    aside = head.aside                                      # of a face that looks away, hair hides nothing
    if aside: forward, beside = 9, .7
    def far(b): return aside * (b[:, 0] * head.eye[0] < 0)                                   # on the side that looks away
    def beyond(b): return far(b) * smooth(.5, 1., b[:, 2])                                  # at the forehead there, single hairs would stand up
    low_there = aside and part * head.eye[0] > 0                                            # all the more where most of the hair falls to that side
    def comb(p, b, t):
        right, f, out = b[:, 0] > part, smooth(.5, 1.3, b[:, 2]), np.abs(p[:, 0])
        top, low = smooth(7.4, 8.3, p[:, 1]), smooth(*turn, p[:, 1])
        rise = up * (1 - .45 * low_there * ((b[:, 0] - part) * head.eye[0] < 0)) * smooth(.35, .08, t * length) * f * smooth(7.5, 7.8, b[:, 1])
        x = 1.5 * top * smooth(wide + .1, wide - .6, out) + .08 * smooth(6.3, 7.2, p[:, 1]) - inwards * low
        x = x * (.35 + .65 * smooth(-.3, .5, b[:, 2])) - 1.4 * smooth(wide, wide + .25, out)
        if not aside: x += smooth(7.75, 7.4, p[:, 1]) * smooth(6.3, 6.7, p[:, 1]) * smooth(.65, .95, b[:, 2]) * np.clip(4 * (.6 - out), -1.8, 0)
        z = -.2 - .15 * f * (1 + top) - 1.2 * rise
        # over the ears
        z += smooth(7.75, 7.45, p[:, 1]) * smooth(.55, .95, b[:, 2]) * np.clip(3 * (beside - .5 * far(b) - p[:, 2]), -2, 1)
        goal = ridge[right * 1] + np.where(b[:, 2] > forward, 1.05, -.9)            # before or behind the shoulder
        z += smooth(7.5, 6.7, p[:, 1]) * np.clip(2 * (goal - p[:, 2]), -1.3, 1.3)
        return rows(np.where(right, 1, -1) * x * (1 - .85 * rise), top * .4 - 1 + 2.2 * rise, z)
    usual = dict(steps=22, locks=220, frame=.6, wave=.11, waves=.5, apart=.12, point=.9)
    def above(b): return scalp(b) * np.maximum(smooth(7.5, 7.75, b[:, 1]), smooth(.5, .3, b[:, 2]))      # what grows at the ears would come out through the rest
    s = grow(head, rng, above, count, lambda b: length + .3 * front(b), comb, part=part, sort=lambda b: b[:, 2] > forward,
             volume=lambda b: volume * (1 - .45 * smooth(7.9, 8.4, b[:, 1])) * (1 - .75 * beyond(b)), **{**usual, **k})
    middle, late = s.p.shape[1] * 2 // 5, s.p.shape[1] * 3 // 5
    s = split(s, s.p[:, late, 1] - s.p[:, -1, 1] > .72 * (s.run[:, -1] - s.run[:, late]))[0]      # what lies along a shoulder would stand up there
    if aside and not k.get('curl'):                         # nor does any lie across an ear
        way, at = np.diff(s.p, axis=1), s.p[:, 1:]
        across = (way[..., 1] > -.6 * np.linalg.norm(way, axis=2)) & (np.abs(at[..., 1] - 7.05) < .4) & (np.abs(at[..., 2] - .55) < .6)
        s = split(s, ~across.any(1))[0]
    look = {**dict(width=.021, tip=.45), **look}
    back, before = (together(lot, look['width']) for lot in split(s, s.p[:, middle:, 2].mean(1) < .35))
    return [ribbons(before, color, 'hair', **look), ribbons(back, color, 'hair_back', **look)]


def bobbed(head, rng, color, look, **k):
    """Straight hair that is cut at the jaw and turns to the neck."""
    jaw = head.on((.55, 6.45, .9))[1]
    return long(head, rng, color, 2.6, .2, wide=.9, up=.75, inwards=.9, turn=(7., 6.2), wave=.09, waves=.42, clump=.55, gather=1.1, locks=34, point=.6, ragged=.3,
                steps=28, cut=lambda p: jaw - .12 * smooth(.2, 1, p[..., 2]), look=look, **k)


def pulled(head, rng, color, to, part=None, count=9000, length=1.15, look={}, **k):
    """Hair that is drawn together at a place; when that lies at one side, the other side's comes round the back."""
    to = np.array(to, float)
    nape = head.on((0, 7.0, -.3), .1) + [np.sign(to[0]) * .3, 0, 0]
    aside, line = abs(to[0]) > .3, part or 0
    def comb(p, b, t):
        d = norm(to - p)
        if aside: d = np.where(((p[:, 0] * to[0] < 0) & (b[:, 0] * to[0] < line * to[0]))[:, None], norm(nape - p), d)
        if part is not None:
            d[:, 0] += np.where(b[:, 0] > part, .3, -.3) * smooth(.5, .0, t) * smooth(7.7, 8.2, b[:, 1]) * front(b)
            d += (smooth(.4, .1, t) * front(b))[:, None] * np.array([0, 1.2, -1.8])
        return d
    def far(b): return length * (np.linalg.norm(b - to, axis=1) + aside * .5 * (b[:, 0] * to[0] < 0))
    usual = dict(steps=16, locks=300, volume=.1, gravity=.05, hold=.5, lift=.2, cling=.5, clump=.25, ears=False, ragged=.05)
    return [ribbons(grow(head, rng, scalp, count, far, comb, part=part, **{**usual, **k}), color, **{**dict(tip=.6), **look})]


def bun(head, rng, at, size, tresses=5, count=150):
    """A few broad tresses that wind up around a ball, over one another."""
    t = np.linspace(0, 1, 44)
    high, thick = 2.35 - 2.15 * t, size * .5 * np.sin(np.pi * (.1 + .82 * t)) ** .8
    core = along([at - [0, size * .6, 0], at, at + [0, size * .6, 0]], 44)
    out = [rope(head, rng, core, size * .8 * np.sin(np.pi * (.1 + .8 * t)), 2 * count, twist=.5, lock=tresses)]
    for i in range(tresses):
        round_ = 6.283 * i / tresses + 2.2 * t + .25 * rng.standard_normal()
        p = np.stack([np.sin(high) * np.cos(round_), .82 * np.cos(high), np.sin(high) * np.sin(round_)], 1) * size * .72
        out.append(rope(head, rng, at + p, thick * rng.uniform(.85, 1.1), count, flat=.75, lock=i, up=norm(p), loose=.09))
    s = join(*out)
    s.level = np.clip((s.off * norm(s.p - at)).sum(-1).mean(1), 0, 1)       # tresses are darker where they meet
    return s


def sink(s, much, left=0.):
    """Lays strands down on the skin, each point so much of its way there, where other hair covers them or none may stand off."""
    q = s.p.reshape(-1, 3)
    away, out = s.head.skin(q)
    s.p = s.p - (out * np.maximum(away - left, 0)[:, None]).reshape(s.p.shape) * much[..., None]


def swept(head, rng, color, to, part, look):
    """The upper hair over what is pulled back: it falls from the parting over the temples, and back above the ears."""
    to = np.array(to, float)
    def there(b): return scalp(b) * smooth(-.3, 0, b[:, 2]) * smooth(7.45, 7.6, b[:, 1])
    def ahead(b): return smooth(0, .8, b[:, 2])
    def comb(p, b, t):
        s = np.where(b[:, 0] > part, 1., -1.)
        over, back = smooth(.45, .22, t), smooth(.2, .42, t)
        aside = rows(s * (1.3 * over), .25 * smooth(.12, 0, t) - .4 * over, .25 * over)
        behind = smooth(.25, -.05, p[:, 2])                 # past the ear, it goes on to the nape
        goal = rows(s * (.78 - .6 * behind), 7.32 - .45 * behind, -.1 - .6 * behind)
        goal = np.where((s * to[0] > .3)[:, None], to, goal)       # and on the braid's own side into that
        return aside + norm(goal - p) * back[:, None] * 1.5
    def far(b): return np.where((b[:, 0] - part) * to[0] > .3 * np.abs(b[:, 0] - part), 1.2 * np.linalg.norm(b - to, axis=1), 1.5 + .85 * ahead(b))
    s = grow(head, rng, there, 12000, far, comb, steps=34, locks=40, clump=.62, gather=.6, volume=lambda b: .06 + .22 * ahead(b), gravity=.15, hold=.5, lift=lambda b: .05 + .55 * ahead(b), cling=.55, ears=False,
             ragged=.15, part=part, wave=.02, waves=.6)
    sink(s, smooth(.3, -.05, s.p[..., 2]) * smooth(.4, .8, np.linspace(0, 1, s.p.shape[1])))
    return ribbons(s, color, **{**look, 'tip': .1, 'root': .3})


def plaited(head, rng, color, side, tie, part, radius=.25, length=1., flowers=(), look={}, sweep=False):
    """Hair gathered behind one ear, and a braid that lies on the breast, or on the back if it hangs nowhere else."""
    sweep = sweep and head.eye[2] > 0                       # from behind, one sees only what is pulled
    knot, ahead = np.array([side * .74, 6.55, .45]), 1 if head.hangs else -1
    falls = [(side * x, 6.05 - y * length, z) for x, y, z in ((.84, 0, .8), (.80, .6, 1.25), (.74, 1.35, 1.5), (.70, 2.15, 1.6), (.68, 2.8, 1.6))]
    if ahead < 0: knot, falls = np.array([side * .08, 6.75, -.62]), [(side * .04, 6.2, -.95) + head.down * y for y in (0, .6, 1.35, 2.15, 2.8)]
    path = along([knot, *falls], 150)
    for _ in range(30):                                     # it slides forward over what lies under it
        d, n = head.skin(path)
        far = head.tree.query(path)[0]
        d = np.where(np.abs(d) < .4 * far, far, d)          # beside the edge of a collar
        path += (n * .4 + [0, 0, .6 * ahead]) * np.maximum(0, radius * 1.15 + .1 * smooth(6.2, 5.6, path[:, 1]) - d)[:, None] * .5
        for _ in range(12): path[1:-1] = path[1:-1] / 2 + (path[:-2] + path[2:]) / 4
        path = along(np.concatenate([path[:-5:7], path[-1:]]), 150)
    end = 128
    t = np.linspace(0, 1, end)
    b = braid(head, rng, path[:end], radius * (1 - .25 * t) * smooth(-.08, .05, t), turns=6)
    tail = rope(head, rng, path[end - 4:], radius * .62 * np.sin(np.linspace(.9, 2.9, 154 - end)) ** .8, 160, loose=.2)
    out = [ribbons(b, color, round=2, **look), ribbons(tail, color, **look), tube(head, path[end - 5:end + 1], radius * .5, tie)]
    for i, c in enumerate(flowers):
        way = .1 * (-1) ** i
        out += flower(head, path[18 + i * 24] + [way, 0, radius], (2 * way, .1, 1), .11, c)
    if sweep: out.append(swept(head, rng, color, knot, part, look))
    def thick(b): return .18 - .12 * sweep * smooth(.2, .6, b[:, 2])                       # flat where other hair is swept over it
    return pulled(head, rng, color, knot, part, volume=thick, lift=thick, ears=True, length=1.3, locks=70, clump=.5, wave=.03, waves=.5, look=look) + out


def tendrils(head, rng, color):
    """Some hair that has got loose beside a face that looks at us: from aside, its root would lie before a brow, and its end in the air."""
    if abs(head.eye[0]) > .15: return []
    def there(b): return np.exp(-((np.c_[np.abs(b[:, 0]), b[:, 1:]] - (.7, 7.76, .84)) ** 2).sum(1) / .0008)
    s = grow(head, rng, there, 200, 1.5, lambda p, b, t: rows(np.sign(b[:, 0]) * .1 * (1 - t), -1, .2 * (1 - 2 * t)), steps=30, locks=4,
             clump=.9, gather=.4,
             volume=.06, lift=0, frame=.8, ragged=.4, part=0, curl=.05, waves=1.2)
    return [ribbons(s, color, **{**SILK, 'width': .012, 'tip': .2, 'light': 1., 'shine': .4})]


# ---- the heroine

@style('hr1', shade='#5c2c18')
def loose(head, rng, id):
    return long(head, rng, '#6e3018', wave=.17, waves=.36, steps=30, ragged=.3, count=16000, locks=26, clump=.55, gather=1.1, volume=.42, up=.8,
                point=.5, look=dict(SILK, round=.9, shine=2., gloss=30.))


@style('hr2', shade='#341f46')
def bob(head, rng, id): return bobbed(head, rng, '#4a2866', dict(SILK, tip=.15, round=1., shine=1.6), volume=.42, count=12000)


@style('hr3', shade='#573620')
def plait(head, rng, id): return plaited(head, rng, '#76492a', -1, '#3a9a9c', .12, look=SILK, sweep=True)


@style('hr4', shade='#a87838')
def updo(head, rng, id, color='#cf9a4a'):
    top, look = head.on((0, 8.49, .25)), dict(SILK, shine=.6, gloss=20., deep=.5, vary=.1)
    def full(b): return .12 + .24 * smooth(6.9, 7.7, b[:, 1])                               # it lies flat at the nape
    return pulled(head, rng, color, top + [0, .15, 0], .25, volume=full, lift=lambda b: 2 * full(b), ears=True, count=12000, locks=34, clump=.5, gather=1.1, wave=.05, waves=.5,
                  look=dict(look, round=1.1)) + [
        ribbons(bun(head, rng, top + [0, .35, 0], .62), color, round=1.3, **{**look, 'deep': .65, 'width': .026})] + tendrils(head, rng, color)


@style('hr5', shade='#2c1814')
def curls(head, rng, id):
    return long(head, rng, '#4a2a20', 2.1, .15, .4, wide=1.15, up=.45, count=12000, steps=34, locks=90, frame=.66, clump=.8, gather=.6,
                wave=0, curl=.13, waves=.85, apart=.6, point=1., ragged=.3, look=dict(round=1.1, shine=1.3, gloss=30., dark=.75, tip=.6))


# ---- the men

@style('elias', shade='#3c241b', beard=('#4a2c20', .9))
def elias(head, rng, id):
    if id in ('elias_wet', 'elias_soaked'):
        return crop(head, rng, '#2e1a14', .55, height=.12, way=(.7, -.1, .6), gravity=.8, tousle=.4, clump=.95,
                    look=dict(shine=.9, gloss=90.)) + [
            beard(head, rng, '#38211a', .04)]
    return crop(head, rng, '#5a3424', 1.05, .3, .3, way=(.75, .35, -.8), tousle=.12, curl=.035, waves=.8, gravity=.15, cling=.9, clump=.5, locks=70,
                look=BROAD) + [beard(head, rng, '#5a3424', .03, short=.04)]


@style('ansel', shade='#1d181c')
def ansel(head, rng, id):
    return crop(head, rng, '#33282a', 1.1, .34, .28, way=(.5, .25, -.8), tousle=.08, curl=.035, waves=.8, gravity=.2, cling=1., clump=.5, locks=80,
                look=BROAD)


@style('corvin', shade='#1d1925')
def corvin(head, rng, id):
    grey = lambda b: ('#ebe6ee', np.exp(-((b[:, 0] - .18 - .1 * (1.3 - b[:, 2])) / .1) ** 4) * crown(b))
    def thin(b):
        x = np.abs(b[:, 0])
        seen = b[:, 0] * head.eye[0] > -.01 if head.aside else smooth(.0, .03, x)            # from the side, the other half would be a knob before the lip
        return np.exp(-((b[:, 1] - 6.725 + .22 * x) / .015) ** 2) * smooth(.3, .2, x) * seen * (b[:, 2] > 1.2)
    return crop(head, rng, '#2b2634', 1.2, .3, .26, way=(.3, .3, -1.1), tousle=.06, curl=.04, waves=.6, gravity=.15, cling=1., clump=.6, locks=60,
                look=dict(BROAD, streak=grey)) + [beard(head, rng, '#2b2634', .02, thin, 2400, .025)]


@style('vane', shade='#5e4630', thin=.9)
def vane(head, rng, id):
    grey = lambda b: ('#c4b8a8', .5 * (1 - crown(b)) * smooth(.1, .5, b[:, 2]))
    return crop(head, rng, '#86633f', 1., .28, .22, way=(.6, .25, -1.), tousle=.03, curl=.02, waves=.7, gravity=.2, cling=1., clump=.45, locks=90,
                look=dict(BROAD, streak=grey))


@style('marlow', shade='#2b2226')
def marlow(head, rng, id):
    grey = lambda b: ('#8d8482', .6 * (1 - crown(b)) * smooth(.1, .5, b[:, 2]))
    return crop(head, rng, '#4a3731', 1.1, .3, .36, way=(.8, .5, -.35), tousle=.15, curl=.05, waves=.9, gravity=.3, cling=.8, clump=.6, locks=70,
                look=dict(BROAD, streak=grey))


@style('theo', shade='#3b231c')
def theo(head, rng, id):
    return crop(head, rng, '#5a3626', .85, .36, .3, way=(.6, .2, .5), tousle=.22, curl=.06, waves=1.2, gravity=.35, cling=.75, locks=110, clump=.7,
                look=dict(BROAD, shine=.6))


@style('rowan', shade='#91401f')
def rowan(head, rng, id):
    return crop(head, rng, '#b85a2a', 1.05, .3, .36, way=(.8, .55, -.35), tousle=.16, curl=.055, waves=1., gravity=.2, cling=.8, clump=.6, locks=80,
                look=BROAD)


@style('emil', shade='#c8c2c6', thin=.35)
def emil(head, rng, id):
    return crop(head, rng, '#e4dfdf', .95, .26, .26, way=(.8, .5, -.5), tousle=.12, curl=.035, waves=.9, gravity=.25, cling=.85, clump=.6, locks=170,
                look=dict(WHITE, tip=.35)) + [
        beard(head, rng, '#e8e4e4', .12, moustache, 3000, **WHITE)]


@style('tomas', shade='#817987', thin=.5, beard=('#8a8288', .6))
def tomas(head, rng, id):
    return crop(head, rng, '#aaa1a3', 1.05, .32, .34, way=(.7, .5, -.5), tousle=.16, curl=.05, waves=1., gravity=.25, cling=.85, clump=.6, locks=90,
                look=dict(BROAD, shine=.4)) + [beard(head, rng, '#a39a9c', .1)]


@style('purser', shade='#b8b1b8', thin=.4)
def purser(head, rng, id):
    return crop(head, rng, '#dedada', .4, height=.05, way=(.6, .2, -.6), tousle=.15, look=WHITE) + [
        beard(head, rng, '#eeeae6', .14, moustache, 3600, **WHITE)]


@style('jonah', shade='#171012', thin=.95)
def jonah(head, rng, id):
    s = grow(head, rng, lambda b: smooth(-.02, .05, hairline(b)), 7000, lambda b: .08 + (.2 + .2 * crown(b)) * smooth(0, .25, hairline(b)),
             lambda p, b, t: norm(p - MIDDLE) * .5, steps=20, locks=3500, clump=.5, volume=lambda b: .03 + .22 * crown(b), gravity=0, lift=1,
             tousle=.8, cling=.9, curl=.022, waves=6, ears=False, ragged=.1)
    return [ribbons(s, '#2a1d1c', width=.02, shine=.12, gloss=20., light=1.5, dark=.4, tip=.8), beard(head, rng, '#2a1d1c', 0, burns, 6000)]


@style('idris', shade='#1b1114', beard=('#1b1114', .8))
def idris(head, rng, id):
    lead = grow(head, rng, lambda b: smooth(.02, .1, hairline(b)) * smooth(7.3, 7.7, b[:, 1]), 150, lambda b: .45 + .36 * crown(b),
                lambda p, b, t: rows(b[:, 0] * .5 + .35, .6 - 1.5 * t, -1.), steps=18, locks=150, clump=0, volume=.3,
                gravity=.5, lift=.7, hold=.4, tousle=.15, cling=.7, ears=False)
    r = .048 * np.r_[np.linspace(.7, 1, 4), np.ones(12), .9, .75, .4]
    s = join(*[rope(head, rng, p, r * (1 + .2 * rng.standard_normal()), 14, 3, lock=i, up=n) for i, (p, n) in enumerate(zip(lead.p, lead.n))])
    return [ribbons(s, '#3a2623', width=.024, round=2, shine=.15, gloss=20., tip=.8), beard(head, rng, '#2a1a1c', .025)]


# ---- the women

@style('hana', shade='#3c231e')
def hana(head, rng, id, color='#4a2a22'):
    look, brow = dict(shine=1.3, gloss=50., vary=.06, deep=.35, dark=.9), head.on((.3, 7.585, 1.45))[1]
    def fringe(b): return smooth(7.78, 7.88, b[:, 1]) * smooth(.8, 1.05, b[:, 2]) * smooth(.62, .45, np.abs(b[:, 0]))
    aside = lambda p, b, t: rows((b[:, 0] + .1) * 1.6, -.35, .8)
    s = grow(head, rng, fringe, 2600, 1.3, aside, steps=50, locks=26, clump=.75, volume=.2, gravity=1.2, hold=.6, lift=.2, cling=.4, ears=False,
             ragged=.25, cloth=0, cut=lambda p: brow + .1 - .45 * (p[..., 0] + .1) ** 2)
    return long(head, rng, color, 1.95, -.1, .22, wide=.72, inwards=.7, turn=(7., 6.2), forward=9, beside=.62, wave=.04, waves=.5, ragged=.12, clump=.4,
                locks=70, steps=44, look=look) + [ribbons(s, color, width=.014, tip=.1, root=.4, bare=0, **{**look, 'shine': .4})]


@style('sable', shade='#2a2140')
def sable(head, rng, id): return long(
    head, rng, '#241b3a', 5.2, .1, .4, up=.7, forward=.85, steps=48, frame=.58, wave=.16, waves=.28, count=16000, locks=28, clump=.55, gather=1.1, point=.5, ragged=.3,
    look=dict(SILK, round=1., shine=2., gloss=30.))


@style('vivienne', shade='#61211b')
def vivienne(head, rng, id):
    silver = lambda b: ('#ebe7ee', smooth(.25, .27, b[:, 0]) * smooth(.5, .42, b[:, 0]) * smooth(8.0, 7.9, b[:, 1]) * (b[:, 2] > .9))       # one slim lock, from the parting down
    return long(head, rng, '#702012', 2.9, .25, .42, wave=.22, waves=.38, up=.75, steps=30, ragged=.3, count=16000, locks=26, clump=.55, gather=1.1, point=.5,
                look=dict(SILK, shine=1., vary=.05, **{'streak': silver, 'mixed': True} if id != 'vivienne_girl' else {}))


@style('tilda', shade='#c2b8c0')
def tilda(head, rng, id):
    flowers = ('#f2a03c', '#e8788a', '#6a93c0', '#f4ead8') if id == 'tilda_wedding' else ()
    return plaited(head, rng, '#e6e0e0', 1, '#c8525f', 0, .18, .75, flowers, WHITE, sweep=True)


@style('mira', shade='#221416')
def mira(head, rng, id, color='#3a2521'):
    knot = head.on((0, 8.45, .1))
    puff = grow(head, rng, lambda b: np.exp(-((b - [0, 8.45, .1]) ** 2).sum(1) / .06), 4000, .75, lambda p, b, t: norm(p - knot + [0, .1, 0]),
                steps=34, locks=500, clump=.8, gather=.3, volume=.2, gravity=.1, lift=1, tousle=.7, curl=.05, waves=3.5, ears=False)
    return pulled(head, rng, color, knot, volume=.05, curl=.01, waves=3) + [ribbons(puff, color, tip=.7)]


@style('frost', shade='#c8c0cc', thin=.3)
def frost(head, rng, id, color='#efeaec'):
    if id == 'frost_scarf':                                 # only some curls look out
        return crop(head, rng, color, .42, .35, .1, way=(.9, .1, .5), part=.1, line=None, gravity=.6, curl=.05, waves=2.5, locks=260, clump=.92, look=WHITE)
    return long(head, rng, color, 1.15, .1, .14, steps=34, locks=420, frame=.62, clump=.9, gather=.25,
                wave=0, curl=.075, waves=2.1, apart=1., look=WHITE)


@style('lisle', shade='#9f97aa', thin=.4)
def lisle(head, rng, id): return pulled(head, rng, '#d3ced6', (0, 6.9, -.45), 0, volume=.2, ears=True, length=1.25, look=WHITE)


@style('ottoline', shade='#a79fb8', thin=.4)
def ottoline(head, rng, id, color='#dcd6e2'):
    top = head.on((0, 8.49, .3))
    buns = [bun(head, rng, top + d, .45) for d in ((-.38, .2, 0), (.38, .2, 0), (0, .35, .05))]
    return pulled(head, rng, color, top + [0, .1, 0], volume=.2, look=WHITE) + [ribbons(b, color, round=2, **WHITE) for b in buns]


# ---- who comes by in a story

def coil(head, rng, path, radius, turns=5, count=46):
    """A tress wound about a way: the curl of a wig, a ringlet, or what a curler holds."""
    way = along(path, 30 * turns)
    t, d = np.linspace(0, 1, len(way))[:, None], norm(np.gradient(way, axis=0))
    u = norm(np.cross(d, (.1, 1, .2) if abs(d[0][1]) < .7 else (.2, .1, 1)))
    a = t * 6.283 * turns
    out = np.cos(a) * u + np.sin(a) * np.cross(d, u)
    long = np.linalg.norm(np.diff(way, axis=0), axis=1).sum()
    return rope(head, rng, way + out * radius * (1 - .25 * (2 * t - 1) ** 4), long / turns * .9, count, flat=.45, up=out)


def piled(head, rng, high, wide=1., lean=0., locks=84, count=40):
    """Hair that is combed up from all sides over a cushion, so `high` above the crown; `wide`: how far that stands out."""
    edge = np.flatnonzero((np.abs(hairline(PLACES) - .01) < .04) & USED & (np.abs(PLACES[:, 0]) < .95))
    round_, top, out = np.degrees(np.arctan2(PLACES[edge, 0], PLACES[edge, 2] - MIDDLE[2])), head.on((0, 8.49, .3))[1] + high, []
    for i, a in enumerate((np.arange(locks) + .5) / locks * 360 - 180):
        p = head.v[edge[np.argsort(np.abs(round_ - a))[:3]]].mean(0)
        off = (p - (0, 0, .38)) * (1, 0, 1)
        up = lambda k, r: (off[0] * r, p[1] + (top - p[1]) * k, .38 + off[2] * r + lean * k)
        path = along([p - off * .04, up(.1, 1.), up(.4, 1.08 * wide), up(.7, wide), up(.92, .64 * wide), up(1., .12)], 40)
        out.append(rope(head, rng, path, .082 * wide * np.interp(np.arange(40), [0, 6, 26, 39], [.35, 1, .95, .3]), count, flat=.7, lock=i, twist=.3))
    return join(*out)


@style('duke', shade='#e4dce0', thin=.95)
def duke(head, rng, id, color='#f1ecee'):
    curls = [coil(head, rng, [(s * x, y, -.1), (s * (x + .05), y, .72)], r, 5) for s in (-1, 1) for x, y in ((1.0, 7.62), (1.04, 7.2)) for r in (.17, .07)]
    return [ribbons(s, color, round=.9, **{**WHITE, 'dark': 1.1}) for s in (piled(head, rng, .3, 1., -.3), *curls)]


@style('denny', shade='#15111a')
def denny(head, rng, id):
    return crop(head, rng, '#231c24', 1.15, .24, .2, way=(.55, -.1, .9), part=-.2, tousle=.1, gravity=.7, cling=.8, clump=.8, locks=150, look=dict(shine=.6, tip=.3))


@style('countess', shade='#e0bc9c', thin=.95)
def countess(head, rng, id, color='#eac4a4'):
    falls = [rope(head, rng, along([(s * x, 7.2, z), (s * (x + .18), 6.7, z + .05), (s * (x + .12), 6.2, z + .2), (s * (x + .17), 5.6, z + .5)], 50), np.interp(np.arange(50), [0, 12, 38, 49], [.06, .14, .12, .02]) * (1 + .16 * np.sin(np.arange(50) * .9)),
                  160, twist=3, loose=.02) for s in (-1, 1) for x, z in ((.8, .32), (.74, -.0))]
    return [ribbons(s, color, round=.8, **{**SILK, 'shine': .7, 'dark': 1.1, 'deep': .25}) for s in (piled(head, rng, .82, 1.08, -.15), *falls)]


@style('hetty', shade='#6a3018')
def hetty(head, rng, id, color='#9c4a24'):
    return pulled(head, rng, color, (0, 7.6, -.6), .1, volume=.2, lift=.4, look=dict(SILK, shine=.7)) + tendrils(head, rng, color)


@style('petrie', shade='#6a5c5e', thin=.8)
def petrie(head, rng, id, color='#8e8488'):
    return pulled(head, rng, color, (0, 8.5, .2), volume=.12, lift=.4, count=12000, length=.9, look=dict(shine=.3, dark=.9)) + [
        ribbons(coil(head, rng, [head.on(at, .17) + np.array(way) * k for k in (-.23, .23)], .165, 4), color, round=1.5, shine=.3) for at, way in CURLERS]


@style('lottie', shade='#d0c6c6', thin=.35)
def lottie(head, rng, id, color='#f2eeee'):
    return long(head, rng, color, .95, .1, .2, steps=30, locks=330, frame=.64, clump=.85, gather=.3, wave=0, curl=.05, waves=1.5, apart=1., look=WHITE)


@style('listener', shade='#b4aeb6', thin=.3, beard=('#a8a2ac', .5))
def listener(head, rng, id):
    return crop(head, rng, '#dcd8e0', .6, .42, .1, way=(.5, .1, -.6), tousle=.3, look=WHITE) + [beard(head, rng, '#dedae2', .3, **WHITE)]


@style('bishop', shade='#bcb4b4', thin=.35)
def bishop(head, rng, id): return crop(head, rng, '#dcd6d6', .4, .34, .05, way=(.6, .1, -.6), tousle=.15, look=WHITE)
