"""What the pictures in scenes/ have in common: who stands where, what is held, and where the camera looks."""
import copy
import numpy as np
from scipy.ndimage import gaussian_filter, map_coordinates
from scipy.spatial import cKDTree
from human import EVEN, SKIN, finer, unit
from paint import Light, normals
import gestures as g
import people, props, stances

LEGS = g._weight('upperleg', 'lowerleg', 'foot', 'toe')
GIVES = 5                               # times that bodies give way to each other, half of what is left each time


def pair(s, left, right, apart=2.6, turned=(75, -78), feeling='neutral', **more):
    """Two who face each other: `left` and `right` are ids, 'her' the heroine."""
    out = []
    for id, x, facing in ((left, -apart / 2, turned[0]), (right, apart / 2, turned[1])):
        out.append(s.heroine((x, 0, 0), facing, feeling, **more) if id == 'her' else s.person(id, (x, 0, 0), facing, feeling, **more))
    return out


def near(s, scale=180, high=500, *who, x=810, turn=0, rise=0):
    """The camera looks at the heads, which are `high` on the picture, from straight ahead or from where it has gone round to."""
    eyes = np.mean([(w.at['eye.L'] + w.at['eye.R']) / 2 for w in who or s.folk], 0)
    s.view(at=eyes * (1, 1, bool(turn or rise)), scale=scale, place=(x, high), turn=turn, rise=rise)


def spot(s, x, y, z=0.):
    """The place that is seen at a point of the picture, so much nearer than what the camera looks at."""
    c = s.camera
    k = c.distance / (c.distance - z) * c.scale
    return c.at + c.m.T @ np.array([(x - c.place[0]) / k, (c.place[1] - y) / k, z])


def lit(s, key, color, rim=(.75, .25, -.6), edge=(.55, .42, .95), air=(.66, .58, .64), floor=None, lamps=(), seen=False):
    """The light of a place: from where its lamp or moon shines and in which colour, the same of what draws their edges from behind, and what comes from all around.
    `seen`: these directions are the picture's, and not the room's. `lamps` stand among the people: (place, colour, reach)."""
    air = np.array(air, float)
    s.light = Light(key, color, rim, edge, air, air * (.62, .5, .55) if floor is None else floor, air * (.55, .55, .85), s.camera if seen else None, lamps)


def slender(human, long=.25, thin=.5):
    """Hands that are seen from near, with longer and finer fingers. Comes first, before anything is posed."""
    for side in 'rl':
        for name, w in (('fingers-length-incr', long), ('fingers-diameter-decr', thin)): human.rest = human.rest + g.h._T[g.h.MORPHS[people.SHORT[f'{side}-hand-{name}']]] * (1e-3 * w)
    human.joint = {**human.joint, **{k: human.rest[i].mean(0) for k, i in g.h.RIG['joints'].items() if abs(human.joint[k][0]) > 3}}          # of the arms alone: heads are shaped after theirs
    human.bend()
    return human


def slender_heroine(s, *where, **more):
    """The heroine with such hands, in all her looks: a new one, or who is there already."""
    her, again = slender(s.heroine(*where, **more) if where else s.her), s.again
    s.again = lambda who, *a, **k: slender(again(who, *a, **k)) if who is her else again(who, *a, **k)
    return her


def varnished(s, who, side, color='#a52436', long=.015, shine=.9, only=(1, 2, 3, 4, 5)):
    """Somebody's nails, seen from so near that they need an edge: they lie on the skin, and end a little beyond it."""
    from face import fingers
    from paint import WET, Mesh
    m = 1 if side == 'L' else -1
    (base, f), v = g.h.finer(g.h.BASE, g.h.SKIN, 2), g.h.finer(who.v, g.h.SKIN, 2)[0]
    n, f = normals(v, f), np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])
    for k, (tip, along, back, across, size, _) in enumerate(fingers()[1], 1):
        if k not in only: continue
        tip, along, back, across = (a * (m, 1, 1) for a in (tip, along, back, across))
        q = base - tip
        near = f[(np.linalg.norm(q[f], axis=2) < .35).all(1) & ((q @ back)[f].mean(1) > -.06)]
        a, b, c = (np.stack([q[near[:, i]] @ across, q[near[:, i]] @ along], 1) for i in range(3))
        def place(x, y):
            """Where the skin is below a place of the nail, and where out of it is."""
            d = np.array([x, y]) - c
            u, w = a - c, b - c
            area = u[:, 0] * w[:, 1] - u[:, 1] * w[:, 0]
            area = np.where(np.abs(area) < 1e-9, 1e-9, area)
            i, j = (d[:, 0] * w[:, 1] - d[:, 1] * w[:, 0]) / area, (u[:, 0] * d[:, 1] - u[:, 1] * d[:, 0]) / area
            t = np.stack([i, j, 1 - i - j], 1)
            out = np.maximum(-t.min(1), 0) * 1e3 - (t * (q[near] @ back)).sum(1)
            best = np.argmin(out)
            return t[best] @ v[near[best]], unit(t[best] @ n[near[best]])
        half, root = .051 * size, -.163 * size                                        # it is a piece of a tube, as wide as the finger's back is round there
        (mid, up), (left, _), (right, _), (end, _) = (place(x + .005 * size, y * size) for x, y in ((0, -.095), (-half, -.095), (half, -.095), (0, -.05)))
        ahead, aside = unit(end - mid), unit(right - left)
        up = unit(np.cross(ahead, aside)) * np.sign(np.cross(ahead, aside) @ up)
        sinks = max((mid - (left + right) / 2) @ up, .1 * half)
        round_ = (half ** 2 + sinks ** 2) / (2 * sinks)
        rows = []
        for r in np.linspace(.02, 1, 16):
            row = []
            for w in np.linspace(0, 2 * np.pi, 72, endpoint=False):
                x, y = (np.sign(c) * np.abs(c) ** .75 * r for c in (np.cos(w), np.sin(w)))
                x, y = x * half * (1.04 - .14 * max(y, 0)), root + (y + 1) / 2 * (.16 * size + long) + .095 * size
                row.append(mid + aside * x + ahead * y + up * (np.sqrt(max(round_ ** 2 - x ** 2, 0)) - round_ - max(y, 0) ** 2 * 1.2 / size + .017 * (1 - r ** 6) - .002))
            rows.append(row)
        s.add(props.outward(Mesh(np.array(rows).reshape(-1, 3), props.grid(16, 72), color, WET, 'props', shine=shine, gloss=45), who.at[f'finger{k}-3.{side}']))


def _smooth(x): return np.clip(x, 0, 1) ** 2 * (3 - 2 * np.clip(x, 0, 1))


def _turned(q, at, angle):
    """Points of a body as its hips face, turned about its right and left."""
    d = q[:, 1:] - at
    c, s = np.cos(angle), np.sin(angle)
    return np.c_[q[:, 0], at[0] + d[:, 0] * c + d[:, 1] * s, at[1] - d[:, 0] * s + d[:, 1] * c]


def _pleats(q, hip):
    """How far each point of a skirt, hanging from the hips, is out of one without any folds."""
    x, y, z = q[:, 0], q[:, 1], q[:, 2] - hip[1] + .1
    far = np.hypot(x, z)
    at = np.stack([(np.arctan2(x, z) + np.pi) / (2 * np.pi) * 60, np.clip((hip[0] + 1 - y) * 2, 0, 19)])
    cell = tuple(at.astype(int) % [[60], [20]])
    count, sum_ = np.zeros((60, 20)), np.zeros((60, 20))
    np.add.at(count, cell, 1)
    np.add.at(sum_, cell, far)
    even = lambda a: gaussian_filter(a, (4, 1.5), mode=('wrap', 'nearest'))
    return far - map_coordinates(even(sum_) / np.maximum(even(count), 1e-6), at - .5, order=1, mode='grid-wrap')


def _along_leg(q, hip, knee):
    """How far down a leg points are, as it hangs from the hips: 1 at the knees, 2 at the feet; and how far they are out from its middle."""
    down = (hip[0] - q[:, 1]) / (hip[0] - knee[0])
    return down, np.abs(q[:, 0]) - np.interp(down, (0, 1, 2), (1.05, 1.35, 1.95))


def _slimmer(q, hip, knee):
    """Legs as slim as those of who sits: cloth that stands off all round a standing leg lies on a thigh, and hangs from the knee. Their fronts stay where they are."""
    x, (down, out) = np.abs(q[:, 0]), _along_leg(q, hip, knee)
    less = np.interp(down, (.05, .45, 1, 1.2, 1.6, 1.85), (0, .2, .22, .17, .14, 0))
    front = hip[1] + np.interp(down, (0, 1, 2), (1.45, 1.2, .7))
    return np.c_[np.sign(q[:, 0]) * (x - less * np.clip(out, -1.1, 1.1) * _smooth(x / .3)), q[:, 1], q[:, 2] + less * np.clip(front - q[:, 2], 0, 2)]


def _creased(q, hip, knee):
    """Cloth on such legs: it gathers in the lap and behind the knees, and is drawn from there along the thigh and down the shin."""
    down, aside = _along_leg(q, hip, knee)
    out = np.c_[aside, q[:, 2] - hip[1] - np.interp(down, (0, 1, 2), (.35, .3, .1))]
    round_ = np.arctan2(out[:, 0], out[:, 1])                                          # 0 in front, to the outer side
    near = lambda at, wide: np.exp(-((down - at) / wide) ** 2)
    fold = lambda phase: (1 - np.abs(np.sin(phase))) ** 1.5 * 1.6 - .45                     # it is narrow where it stands up, and flat between
    lap = near(.16, .2) * _smooth((np.cos(round_) + .35) / .8) * fold(11 * down - 1.1 * np.sin(round_ + .4))
    behind = near(1, .22) * _smooth((.35 - np.cos(round_)) / .9) * fold(12 * down + .8 * np.cos(2 * round_))
    drawn = near(.62, .3) * _smooth((1.3 - np.cos(round_)) / .6) * fold(2 * round_ + 3.4 * down)
    hangs = _smooth((down - 1.05) / .3) * fold(1.5 * round_ + 1.3 * down + .9)
    high = (.15 * lap + .13 * behind + .1 * drawn + .1 * hangs) * _smooth(np.abs(q[:, 0]) / .35)
    out *= (high / np.maximum(np.linalg.norm(out, axis=1), .2))[:, None]
    return np.c_[q[:, 0] + np.sign(q[:, 0]) * out[:, 0], q[:, 1], q[:, 2] + out[:, 1]]


def _folds(human, legs, skirts=None, low=True, trousers=None):
    """Somebody is dressed standing, and then skin and clothes are folded as one at hips and knees. `legs(q, hip, knee)` moves points as the hips have them, `skirts` those of what hangs free
    of the legs, and `trousers` the rest of what is worn; without these all goes with the legs. `low`: arms may reach down there, and stay where they are."""
    def joints():
        R, o = human.R['root'], human.at['root']
        spot = lambda b: (((human.at[b + '.L'] + human.at[b + '.R']) / 2 - o) @ R)[1:]
        return R, o, spot('upperleg01'), spot('lowerleg01')
    def folded(v, way=legs):
        R, o, hip, knee = joints()
        q = (v - o) @ R
        return np.where(q[:, 1:2] < hip[0] + .9, way(q, hip, knee) @ R.T + o, v)
    def free(meshes):
        """Which meshes hang so, and what is sewn on them."""
        R, o, hip, _ = joints()
        low = lambda m: ((m.v - o) @ R)[:, 1] < hip[0] - 1
        large = [m for m in meshes if low(m).sum() > 2000]
        if not large: return [False] * len(meshes)
        leg = cKDTree(finer(human.v, SKIN, 1)[0][finer(LEGS, SKIN, 1)[0] > .6])
        near, hangs = cKDTree(np.concatenate([m.v[::3] for m in large])), np.concatenate([np.full(len(m.v[::3]), np.median(leg.query(m.v[low(m)][::7])[0]) > .4) for m in large])
        return [np.median(hangs[near.query(m.v[::3])[1]]) > .5 for m in meshes]
    def is_skirt(m):
        """Whether something is round both legs, and not round each."""
        R, o, hip, knee = joints()
        x, y, z = ((m.v - o) @ R).T
        between = np.abs(z[(y < hip[0] - 1.5) & (y > knee[0]) & (np.abs(x) < .3)] - hip[1])
        return len(between) > 100 and (between < .5).mean() < .1
    def fold(meshes):
        some = [m for m in meshes if m.layer.split('/')[-1] not in ('hands', 'hair', 'head')]
        if skirts:
            skin, arms = cKDTree(finer(human.v, SKIN, 1)[0]), finer(g.ARM['L'] + g.ARM['R'], SKIN, 1)[0] > .5
            posed = copy.copy(human)
            posed.v, posed.cloth = folded(human.v), .1
            body, whole = (g.Body((posed, without)) for without in (1 - LEGS, g.ARM['L'] + g.ARM['R'] + g.HEAD))
        sewn, todo = None, list(zip(some, free(some) if skirts else [False] * len(some)))
        if skirts and not low: todo.sort(key=lambda x: -len(x[0].v) if x[1] else 0)
        for m, hangs in todo:
            close = trousers if trousers and not hangs and m.layer.split('/')[-1] not in ('body', 'neck') else legs
            v = folded(m.v, close if not hangs or sewn else skirts if low else lambda *q: skirts(*q, skin.query(m.v)[0]))
            if skirts and low:
                away, i = skin.query(m.v)
                v = np.where((arms[i] & (away < .4))[:, None], m.v, v)
            if hangs and sewn:                                                        # it stays as far off the skirt, or the coat, as it was
                d, i = sewn[0].query(m.v, 4)
                v += (sewn[1][i] / (d + .01)[:, :, None]).sum(1) / (1 / (d + .01)).sum(1)[:, None]
            elif hangs and not low: sewn = cKDTree(m.v), v - folded(m.v)
            elif hangs:
                moved = (v != m.v).any(1)
                for _ in range(3):
                    room, n = body.away(v[moved])
                    v[moved] += n * np.clip(-room, 0, .5)[:, None]
            elif skirts and not low and is_skirt(m):                                    # it is so narrow that it goes with the thighs, but doesn't sink into them
                moved = (v != m.v).any(1)
                room, n = whole.away(v[moved])
                v[moved] += n * np.clip(-room, 0, .3)[:, None]
            if m._n is not None: m._n = np.where((v != m.v).any(1)[:, None], normals(v, m.f), m._n)
            m.v = v
        return meshes
    human.seated, human.folded = fold, folded
    return human


def sits(human, height=4.4, thighs=84, shins=80):
    """Somebody sits at a height above the ground, with knees together, or lies in somebody's arms where they are: so coats and skirts lie in their laps. Degrees say how far thighs are lifted, and how far
    knees bend. Hands stay above the hips."""
    if height is not None: human.move = human.move + (0, g.floor(human) + height + 1.05 - human.at['upperleg01.L'][1], 0)
    human.bend()
    def bent(q, hip, knee):
        y = q[:, 1]
        q = _turned(q, knee, -np.radians(shins) * _smooth((knee[0] + .6 - y) / 1.2))
        q = _turned(q, hip, np.radians(thighs) * _smooth((hip[0] + .9 - y) / 1.7))
        if height is None: return q
        low = hip[0] - .6 - .7 * _smooth(np.abs(q[:, 0]) / 1.5) - q[:, 1]                  # one would see it between the thighs
        q[:, 1] += np.maximum(low, 0) * _smooth((hip[1] + 3.4 - q[:, 2]) / .8) * _smooth((q[:, 2] - hip[1] + .7) / .7) * _smooth((2.4 - low) / 1.2)
        return q
    def legs(q, *joints): return bent(_slimmer(q, *joints), *joints)
    def trousers(q, *joints): return bent(_creased(_slimmer(q, *joints), *joints), *joints)
    def skirts(q, hip, knee, room):
        """A skirt lies flat in the lap, and its folds begin at the knees."""
        x, y, z = q.T
        calm = .85 * _smooth((z - hip[1] + .8) / 1.6) * _smooth((hip[0] + .5 - y) / 1.4) * (1 - _smooth((knee[0] + .4 - y) / 2.2))
        far = np.maximum(np.hypot(x, z - hip[1] + .1), .1)
        flat = np.minimum(calm * (_pleats(q, hip) + .15 * far), np.maximum(room - .3, 0)) / far
        q = bent(np.c_[x * (1 - flat), y, z - (z - hip[1] + .1) * flat], hip, knee)
        seam = hip[0] + 1.08 + .4 * _smooth((q[:, 2] - hip[1] - .9) / 1.3)                    # it is lowest where it is sewn on
        seam += np.tan(np.radians(np.clip(thighs - 90, 0, 45))) * np.maximum(q[:, 2] - hip[1], 0)          # but for lifted knees
        over = np.maximum(q[:, 1] - seam, 0) * _smooth((q[:, 2] - hip[1]) / .4) * (y < hip[0] + .9)
        q[:, 1] -= over * .85
        below = np.maximum(hip[0] - .45 - q[:, 1], 0) * _smooth((hip[1] - z) / .5) * _smooth((y - knee[0] + .3) / .8) * _smooth((q[:, 2] - hip[1] - .6) / .8)
        q[:, 1] += below                                                                     # who sits on it has it close to the thighs
        between = np.exp(-(x / .5) ** 2) * _smooth((hip[0] + .3 - y) / 1.2)                     # it sinks in between the thighs, and the shins below them
        hangs = _smooth((knee[0] + .6 - y) / 1.2)
        q[:, 1] -= .42 * between * (1 - hangs) * _smooth((q[:, 2] - hip[1] - .6) / 1.2)
        q[:, 2] -= .5 * between * hangs * _smooth((z - hip[1]) / .4)
        return q
    return _folds(human, legs, skirts, False, trousers)


def on_seat(human, height, front):
    """What somebody who sits wears doesn't hang down through the seat: coats lie on it, up to its `front` edge. Comes after `sits`."""
    seated = human.seated
    def laid(meshes):
        for m in seated(meshes):
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'body'):
                low = np.maximum(height + .15 - m.v[:, 1], 0) * _smooth((front + .3 - m.v[:, 2]) / .6)
                if low.any(): m.v, m._n = m.v + low[:, None] * (0, .94, 0), None
            yield m
    human.seated = lambda meshes: list(laid(meshes))


def kneels(human, height=1.1):
    """Somebody kneels, in whatever they wear: on their heels, or with their hips as high as on a seat of a `height`, up to 3.3. Skirts lie on the ground around them, and hands may go down to it."""
    ground = g.floor(human)
    for b in ('foot.L', 'foot.R'): human.rotate(b, (1, 0, 0), 70)
    long = human.start('upperleg01.L')[1] - human.start('lowerleg01.L')[1]
    height = min(height, long - .5)
    thighs = np.degrees(np.arccos((height + .45) / long))
    human.move = human.move + (0, ground + height + 1.05 - human.at['upperleg01.L'][1], 0)
    human.bend()
    def legs(q, hip, knee):
        y = q[:, 1]
        q = np.c_[q[:, 0] - np.sign(q[:, 0]) * .45 * _smooth((knee[0] - y) / 1.5), q[:, 1:]]
        q = _turned(q, knee, -np.radians(thighs + 86) * _smooth((knee[0] + .6 - y) / 1.2))
        return _turned(q, hip, np.radians(thighs) * _smooth((hip[0] + .9 - y) / 1.7))
    def skirts(q, hip, knee):
        x, y, z = q.T
        z = z - hip[1] + .1
        way, low, folds = np.arctan2(x, z), hip[0] - height - .75, _pleats(q, hip)
        front = _smooth((2.7 - np.abs(way)) / 1.8)                                # there it goes with the thighs, and behind it hangs
        q = _turned(q, knee + (0, .5), -np.radians(thighs + 4) * front * _smooth((knee[0] + .2 - y) / 1.2))
        q = _turned(q, hip, np.radians(thighs + 3) * front * _smooth((hip[0] + .9 - y) / 1.7))
        under = np.maximum(low - q[:, 1], 0)
        flat = under / (under + .4)
        out = np.c_[q[:, 0], q[:, 2] - np.clip(q[:, 2], hip[1], hip[1] + 3.4)]
        out /= np.maximum(np.linalg.norm(out, axis=1, keepdims=True), 1e-6)
        q[:, 1] += under - flat * .16 + flat * np.clip(folds * .8, -.05, .5)
        q[:, [0, 2]] += out * (1.8 * (1 - np.exp(-under * flat / 2)))[:, None]
        return q
    return _folds(human, legs, skirts)


def lies_down(human):
    """Clothes of somebody who lies, or is carried, are put on while they stand, so that skirts stay at their legs."""
    def upright(make):
        Q, o, local, world = human.R['root'].copy(), human.at['root'].copy(), human.local, human.world
        human.local, human.world = {**local, 'root': np.eye(3)}, {b: Q.T @ R for b, R in world.items()}
        human.bend()
        meshes = make()
        human.local, human.world = local, world
        human.bend()
        for m in meshes:
            m.v, m.tangent = (m.v - o) @ Q.T + o, m.tangent @ Q.T
            if m._n is not None: m._n = m._n @ Q.T
        return meshes
    human.upright = upright


def wind(s, way=(.9, .3, -.3)):
    """Blows loose hair of all who are there yet."""
    for who in s.folk: who.wind = np.array(way, float)


def eyes(human):
    """The place between somebody's eyes."""
    return (human.at['eye.L'] + human.at['eye.R']) / 2


def thigh(human, side, part=.7):
    """A place on the thigh of somebody who sits, at a part of its length from the hip."""
    return human.folded((human.at['upperleg01.' + side] * (1 - part) + human.at['lowerleg01.' + side] * part)[None])[0]


def lap(human, side, part=.55, high=.27):
    """Where a hand lies on the thigh of somebody who sits, and is so `high` above the skin: .13 on trousers."""
    at, skin = thigh(human, side, part), human.folded(human.v[g._SKIN[LEGS[g._SKIN] > .5]])
    return at * (1, 0, 1) + (0, skin[np.linalg.norm((skin - at)[:, [0, 2]], axis=1) < .4, 1].max() + high, 0)


def folds_hands(human, high=.62, part=.5):
    """Somebody who sits or kneels has one hand in the other in their lap, `high` enough for a skirt, at a `part` of the thighs' length."""
    place = (lap(human, 'L', part, high) + lap(human, 'R', part, high)) / 2
    return stances.joined(human, 'R', human.R['spine01'].T @ (place - (human.at['upperarm01.L'] + human.at['upperarm01.R']) / 2), -.1)


def regards(human, other, aside=0., tilt=0., nod=0.):
    """Looks somebody in the eyes, or at a place: the head turns there, but for `aside` degrees to the viewer's right, and the eyes go the rest of the way."""
    human.bend()
    for _ in range(3):
        d = unit((eyes(other) if hasattr(other, 'at') else np.asarray(other, float)) - eyes(human))
        up = np.degrees(np.arcsin(d[1]))
        g.look(human, np.degrees(np.arctan2(d[0], d[2])) + aside, nod - up * .8, tilt)
    x, y, z = d @ human.R['head']
    usual = people.feeling_of('face_ivory' if human.id == 'her' else human.id.split('_')[0], human.feeling).get('gaze', (0, 0))
    human.gaze = tuple(np.clip((np.degrees(np.arctan2(x, z)), np.degrees(np.arcsin(y))), (-26, -18), (26, 16)) - usual)
    return human


def regard_each_other(a, b, aside=(0, 0), tilt=(0, 0), nod=(0, 0), times=3):
    """Two look into each other's eyes, when they sit and bow as they should: in turn, since eyes move with heads."""
    for k in range(times):
        who, other = (b, a) if k % 2 else (a, b)
        regards(who, other, aside[k % 2], tilt[k % 2], nod[k % 2])


SIDEWAYS, OPEN, HIDDEN, TWIST = 27., 20., 102., 50.            # from how many degrees on a face shows too little of itself, the same in an open scene, beyond how many it is not to be seen, and how far a neck turns


def from_above(way, of):
    """How many degrees to the right one way is of another, seen from above."""
    return (np.degrees(np.arctan2(way[0], way[2]) - np.arctan2(of[0], of[2])) + 180) % 360 - 180


def tilted(scene, who):
    """How far a head that is upright leans to who is beside it, or from them in anger: nobody listens like a post."""
    others = [eyes(other) for other in scene.folk if other is not who]
    if not others or who.feeling == 'surprised': return 0
    right = scene.camera.m[0]
    if abs(who.R['head'][:, 1] @ right) > .05: return 0
    aside = (min(others, key=lambda at: np.linalg.norm(at - eyes(who))) - eyes(who)) @ right
    return -np.sign(aside) * (-4 if who.feeling == 'angry' else 6)


def opens(scene):
    """Who looks at somebody beside them turns their face to the viewer, as on a stage, and who looks up or down lifts or lowers it only half as far; the eyes
    stay with the other one. Heads that are held, or hold something, stay as they are, and who `looks_up` does not lower it. Where a scene `is_open`,
    faces turn farther, so that mouths do not lie at their edge, and heads lean."""
    for who in scene.folk:
        looks_up = getattr(who, 'looks_up', False)
        if looks_up and not scene.is_open: continue
        R, at = who.R['head'], eyes(who)
        to, us = R[:, 2], unit(scene.camera.eye - at)
        away = from_above(to, us)
        if abs(away) > HIDDEN or R[1, 1] < .5: continue             # or lies
        near = [other.at[b] for other in scene.folk for b in ('head', 'finger2-1.L', 'finger2-1.R') if other is not who or b != 'head']
        if np.linalg.norm(np.concatenate([near, *(m.v for m in scene.things)]) - at, axis=1).min() < 2: continue
        most = np.clip(TWIST + from_above(to, who.R['spine01'][:, 2]) * np.sign(away), 50, 75) if scene.is_open else 50
        back = np.sign(away) * np.clip((abs(away) - (OPEN if scene.is_open else SIDEWAYS)) * .88, 0, most)
        up = np.degrees(np.arcsin(to[1]))
        down = 0 if looks_up else up * (.6 if up > 0 else .45)
        tilt = tilted(scene, who) if scene.is_open else 0
        if abs(back) + abs(down) + abs(tilt) < 2: continue
        g.heads(who, g.turn((0, 1, 0), -back) @ g.turn(np.cross((0, 1, 0), to), down) @ g.turn(to, tilt) @ R)
        who.gaze = (float(np.clip(who.gaze[0] + back, -30, 30)), float(np.clip(who.gaze[1] + down, -24, 16)))


def strides(who, side, long, high=0.):
    """One foot is before the other, whose heel has left the ground; `high`: both are on their toes."""
    R, ground = who.R['root'], g.floor(who)
    ankle = who.start('foot.L')[1] - who.rest[g._SKIN, 1].min()
    for foot, z, lift in ((side, .55, high), ('LR'[side == 'L'], -.45, .7)):
        at = who.at['upperleg01.' + foot] * (1, 0, 1) + R @ np.array([0, 0, z * long]) + (0, ground + ankle + lift, 0)
        g.leg(who, foot, at, R @ (0, .1, 1), R @ (0, -lift, 1), R @ unit((0, 1, lift)))


def rests(human, *sides):
    """Arms that hang, the left one a little bent."""
    for side in sides:
        m = 1 if side == 'L' else -1
        R = human.R['root']
        aside, down, forth, curl = (.6, -4.1, .85, 1.8) if side == 'L' else (.72, -4.3, .2, 1.3)
        g.arm(human, side, human.at['upperarm01.' + side] + R @ np.array([aside * m, down, forth]), R @ np.array([0, -1, .2]), R @ np.array([m, 0, .4]), (.3, 0, -1))
        g.relaxed(human, side, curl, -2)
        thighs, hand = g.Body((human, g.ARM['L'] + g.ARM['R'])), g._SKIN[g.HAND[side][g._SKIN] > .9]
        for _ in range(4):                                                 # beside them, and not in them
            d, out = thighs.away(human.v[hand])
            if d.min() > .08: break
            g._again(human, side, unit(out[d.argmin()] * (1, 0, 1)) * (.12 - d.min()))


def behind_back(human, *sides):
    """Hands that are out of the way, at the small of the back."""
    R = human.R['root']
    for side in sides:
        m = 1 if side == 'L' else -1
        g.arm(human, side, human.at['root'] + R @ np.array([.95 * m, .3, -1.7]), R @ unit((-m, -.3, -.1)), R @ np.array([0, 0, 1]), (1, -.5, -.6))


def tucks(human, *sides):
    """Arms that are wholly out of sight, behind the own hip; for the far arm of who is seen from the side."""
    R = human.R['root']
    for side in sides:
        m = 1 if side == 'L' else -1
        g.arm(human, side, human.at['root'] + R @ np.array([.7 * m, .3, -1.6]), R @ unit((-.3 * m, -1, .1)), R @ np.array([0, 0, 1]), (.3, -.3, -1))
        g.relaxed(human, side, 1.5, -2)


def out_of_sight(human, side):
    """An arm that hangs behind the trunk, as the viewer has it: of who is turned aside, the farther one."""
    m, R = 1 if side == 'L' else -1, human.R['root']
    forth = np.clip(-1.9 * m * R[0, 0] / R[0, 2], -2.2, 2.2)
    g.arm(human, side, human.at['upperarm01.' + side] + R @ np.array([.1 * m, -4.2, forth]), R @ np.array([0, -1, .1]), R @ np.array([m, 0, .2]), (.3, 0, -1))
    g.relaxed(human, side, 1.5, -2)


def trunk_of(human): return g.Body((human, g.ARM['L'] + g.ARM['R'] + g.HEAD))


def sinks(human, side, trunk):
    """How far an arm is within a body, if it is farther than clothes give way."""
    a, e, w = (human.at[j + '.' + side] for j in ('upperarm01', 'lowerarm01', 'wrist'))
    return max(-trunk.away(np.concatenate([a + (e - a) * np.linspace(.6, 1, 4)[:, None], e + (w - e) * np.linspace(.2, 1, 5)[:, None]]))[0].min() - .2, 0)


def keeps_out(human, side, wish, act):
    """Does something with an arm, whose elbow is elsewhere than it would rather be if the arm were in the body there. `act` takes that wish."""
    collar = human.local.get('clavicle.' + side, np.eye(3))
    def again(wish):
        human.local['clavicle.' + side] = collar
        act(wish)
    again(wish)
    trunk = trunk_of(human)
    if sinks(human, side, trunk):
        def cost(wish):
            again(wish)
            high = ((human.at['lowerarm01.' + side] - human.at['upperarm01.' + side]) @ human.R['spine01'])[1]
            return sinks(human, side, trunk) + max(high, 0)
        again(min((wish, (1, -.7, -.1), (1, -.2, -.2), (1, -.3, .5)), key=cost))


def holds(human, side, place, fingers, back, wish=(.6, -1, 0), **hand):
    """Something small between thumb and forefinger, at a place of the room."""
    f, b = unit(fingers), unit(back)
    def hold(wish):
        wrist = place - f * 1.3 - b * .3
        for _ in range(4):
            g.arm(human, side, wrist, f, b, wish)
            wrist = wrist + place - g.pinch(human, side, **hand)
    keeps_out(human, side, wish, hold)
    human.pinched = {**getattr(human, 'pinched', {}), side: (np.array(place, float), wish, hand)}


def _close(meshes, at, reach=.3):
    """Points on what things there are of meshes so near to a place."""
    out, w = [np.zeros((0, 3))], np.array([(a, b, 1 - a - b) for a in np.linspace(0, 1, 13) for b in np.linspace(0, 1 - a, 13)])
    for m in meshes:
        if (m.v.min(0) > at + reach).any() or (m.v.max(0) < at - reach).any(): continue
        t = m.v[m.f]
        t = t[((t.min(1) < at + reach) & (t.max(1) > at - reach)).all(1)]
        q = t.mean(1) if len(t) > 4000 else np.einsum('kj,njc->nkc', w, t).reshape(-1, 3)
        out.append(q[np.linalg.norm(q - at, axis=1) < reach])
    return np.concatenate(out)


def grasps(scene):
    """Hands that `holds` has on something thin turn round it until the thumb is on its other side, where we see it. Who wants to stay as posed has nothing in `pinched`."""
    for who in scene.folk:
        for side, (at, wish, hand) in getattr(who, 'pinched', {}).items():
            if np.linalg.norm((g.tip(who, side, 1) + g.tip(who, side, 2)) / 2 - at) > .06: continue                        # it does something else by now
            x = _close(scene.things, at)
            if len(x) < 20: continue
            axes = np.linalg.svd(x - x.mean(0), full_matrices=False)[2]
            long, wide, thin = np.abs((x - x.mean(0)) @ axes.T).max(0)
            is_rod = wide < .15 and long > 1.6 * wide
            if not is_rod and (thin > .07 or wide < .12): continue
            along = axes[0] if is_rod else axes[2]
            ends = is_rod and min(np.ptp(((x - at) @ along).clip(0, 1)), np.ptp(((at - x) @ along).clip(0, 1))) < .17
            _turns(scene, who, side, at, wish, hand, along, is_rod, ends)


def _turns(scene, who, side, at, wish, hand, along, is_rod, ends):
    """The hand of `grasps`: `along` a rod, which may end there, or out of a sheet."""
    m, (_, f, b, _) = 1 if side == 'L' else -1, who.last[side]
    F = np.stack([f, b, np.cross(f, b)], 1)
    wrist, over = who.at['wrist.' + side] - at, unit(g.tip(who, side, 2) - g.tip(who, side, 1))
    own = g._SKIN[g.HAND[side][g._SKIN] > .6]
    x, is_thumb, is_tip = who.v[own] - at, g.FINGER[side][0][own] > .6, np.linalg.norm(who.v[own] - at, axis=1) < .3
    thumb, rest, others = x[is_thumb & (np.linalg.norm(x, axis=1) < .6)], x[~is_thumb], x[~is_tip]
    things = _close(scene.things, at, 1.7)
    near = cKDTree(things[::len(things) // 20000 + 1])
    to_us, elbow, trunk = unit(scene.camera.eye - at), who.R['root'] @ (np.array(wish, float) * (m, 1, 1)), trunk_of(who)
    flat = np.stack([unit(np.cross(to_us, (0, 1, 0))), np.zeros(3)], 1)
    flat[:, 1] = np.cross(to_us, flat[:, 0])
    if is_rod:                                                                       # all of it that isn't between the fingertips
        rod = things - at
        rod = rod[np.linalg.norm(np.cross(rod, along), axis=1) < .16] @ along
        rod = np.arange(rod.min(initial=0), rod.max(initial=0), .06)
        rod = rod[np.abs(rod) > .3, None] * along
    skin, out = cKDTree(x), normals(who.v, g.h.SKIN)[own]
    best, seen = np.inf, 2.
    def covered(T):
        """How much of the thumb's end the rest of the hand hides."""
        t, r = thumb @ T.T, rest @ T.T
        d, i = cKDTree(r @ flat).query(t @ flat, 12)
        return ((d < .1) & ((r @ to_us)[i] > (t @ to_us)[:, None] + .03)).any(1).mean()
    def cost(T):
        nonlocal best
        o, hidden = T @ over, covered(T)
        off = max((abs(o @ along) if is_rod else 1 - abs(o @ along)) - .3, 0) * (.6 if ends else 3)
        turned = np.degrees(np.arccos(np.clip((np.trace(T) - 1) / 2, -1, 1)))
        if hidden > seen: return np.inf
        if is_rod and len(rod):
            d, i = skin.query(rod @ T)
            off += 2.5 * (((rod @ T - x[i]) * out[i]).sum(1) < .02)[d < .4].any()
        sum_ = off + 1.5 * hidden + 40 * (near.query(at + others @ T.T)[0] < .045).mean() + (turned / 75) ** 2
        if sum_ < best:
            strain = g.elbow(who, side, at + T @ wrist, (T @ F)[:, :2].T, elbow, trunk)[1]
            sum_ += .2 * strain + max(strain - 4.5, 0)
        best = min(best, sum_)
        return sum_
    to = unit(over - (over @ along) * along) if is_rod else along * np.sign(over @ along)
    axis = np.cross(over, to)
    straight = g.turn(axis, np.degrees(np.arcsin(np.clip(np.linalg.norm(axis), 0, 1)))) if np.linalg.norm(axis) > 1e-3 else np.eye(3)
    now, seen = cost(np.eye(3)), covered(np.eye(3))
    if seen < .5: return
    turns = [g.turn(along, a) @ g.turn(to, tilt) @ first for first in ([straight, np.eye(3)] if ends else [straight]) for a in range(-100, 101, 20) for tilt in ((-40, -20, 0, 20, 40) if is_rod else (0,))]
    costs = [cost(T) for T in turns]
    if min(costs) > now - .4: return
    posed = dict(who.local), dict(who.world)
    holds(who, side, at, *(turns[np.argmin(costs)] @ F)[:, :2].T, wish, **hand)
    high, low, end = (who.at[b + side] for b in ('upperarm01.', 'lowerarm01.', 'wrist.'))
    arm = np.concatenate([high + np.linspace(.3, 1, 9)[:, None] * (low - high), low + np.linspace(0, .9, 9)[:, None] * (end - low)]) - at
    if g.strains(who, side) > 8 or ((arm @ to_us > .2) & (np.linalg.norm(arm @ flat, axis=1) < .9)).any():                  # no arm can do it, or one would see only that
        who.local, who.world = posed
        who.bend()


def only_two(human, side):
    """Of a hand that `holds` something, the other fingers are closed, and out of the way. It stays as posed then."""
    human.fingers(side, each=[g.PINCH[0], (64, 88, 56), (68, 92, 58), (72, 94, 60)], thumb=(0, 38, 5), spread=g._splay(0)).bend()
    human.pinched = {k: v for k, v in human.pinched.items() if k != side}
    return human


def stretches_forefinger(human, side):
    """The other fingers are bent."""
    return human.fingers(side, each=[(0, 6, 4), (55, 65, 30), (62, 70, 32), (66, 72, 34)], thumb=g.OVER, spread=g._splay(0)).bend()


def points(human, side, tip, fingers, back, wish=(.6, -1, 0)):
    """A forefinger on a place of the room, the others bent."""
    f, b = unit(fingers), unit(back)
    def point(wish):
        wrist = tip - f * 1.9
        for _ in range(4):
            g.arm(human, side, wrist, f, b, wish)
            stretches_forefinger(human, side)
            wrist = wrist + tip - g.tip(human, side, 2)
    keeps_out(human, side, wish, point)


def moves(human, side, place, fingers, back, wish=(.6, -1, 0)):
    """Two fingertips on something small that lies there, to push it."""
    f, b = unit(fingers), unit(back)
    def push(wish):
        wrist = place - f * 1.7 + b * .3
        for _ in range(4):
            g.arm(human, side, wrist, f, b, wish)
            human.fingers(side, each=[(20, 22, 10), (22, 24, 12), (32, 32, 18), (40, 40, 24)], thumb=(4, 30, 14), spread=g._splay(.3)).bend()
            wrist = wrist + place - (g.tip(human, side, 2) + g.tip(human, side, 3)) / 2
    keeps_out(human, side, wish, push)


def takes(human, side, other, its, at, fingers, back):
    """Closes a hand round another one's, which hangs towards it; `fingers`: where that one's point, `back`: where the back of the first hand looks."""
    f = unit(fingers)
    g.arm(other, its, np.array(at, float) - f * .95 - unit(back) * .1, f, -unit(back), (.5, -1, -.3))
    g.relaxed(other, its, 2.2, .5)
    g.grip(human, side, g.Rod(at + f, at - f, .26), at, back, (.5, -1, -.3))


def joined(human, side, other, its, at, fingers, its_fingers, back, wish=(.5, -1, -.1), its_wish=(.5, -1, -.1), deep=-.4, curl=1.):
    """Two people's hands hold each other, palm to palm and crosswise, so that each closes round the other one's edge. `fingers`, `its_fingers`: where those of both point, `back`: where the back
    of the first hand looks; `deep`: how far the first hand is from having its knuckles there."""
    at, n = np.array(at, float), unit(back)
    human.bend(); other.bend()
    flat = lambda f: unit(np.array(f, float) - np.dot(f, n) * n)
    long = lambda who, s: np.linalg.norm(who.start('finger3-1.' + s) - who.start('wrist.' + s)) * .95
    f, e = flat(fingers), flat(its_fingers)
    g.relaxed(other, its, curl, 0, thumb=(12, 10, 8))
    g.arm(other, its, at - e * long(other, its) - n * .17, e, -n, its_wish)
    g.relaxed(human, side, .3, 0)
    g.arm(human, side, at - f * (long(human, side) + deep) + n * .17, f, n, wish)
    hand = lambda who, s: g.Body((who, 1 - g.HAND[s]))
    palm, held = g._SKIN[(g.HAND[side][g._SKIN] > .9) & (g.FINGER[side][:, g._SKIN].sum(0) < .5)], hand(other, its)
    for _ in range(4):
        d = held.away(human.v[palm])[0].min()
        if abs(d) < .01: break
        g._again(human, side, -n * np.clip(d, -.4, .4))
    g.settle(human, side, held, (80, 92, 50), spread=0, thumb=(10, 30, 25, 38))
    return g.settle(other, its, hand(human, side), (80, 92, 50), spread=0, thumb=(10, 30, 25, 38))


def shakes(human, side, other, its, at, back=(.1, .2, 1), fall=.55, wish=(.5, -1, -.1), its_wish=(.5, -1, -.1)):
    """A firm handshake, of two right hands or two left ones: fingers go round the other hand's lower edge, and thumbs cross above. `back`: where the back of the first hand looks, which is the one that we see;
    `fall`: how steeply fingers point down."""
    way = (other.at['upperarm01.' + its] - human.at['upperarm01.' + side]) * (1, 0, 1)
    way = unit(way - np.dot(way, unit(back)) * unit(back))
    joined(human, side, other, its, at, way - (0, fall, 0), -way - (0, fall * 1.2, 0), back, wish, its_wish, deep=-.3)
    human.fingers(side, each=[(16, 42, 30), (20, 50, 35), (24, 55, 40), (26, 50, 24)], thumb=(45, 20, 20, 10), spread=g._splay(0)).bend()
    hand, thumb = g.Body((human, 1 - g.HAND[side])), g.FINGER[its][0] > .5
    for bent in range(20, -30, -5):                                                   # its thumb lies on the first hand
        other.fingers(its, each=[(-6, 56, 40), (-6, 60, 42), (-6, 64, 44), (-4, 64, 44)], thumb=(45, bent, bent, 10), spread=g._splay(0)).bend()
        if hand.away(other.v[thumb])[0].min() > -.04: break
    return other


def lies(human, side, place, fingers, back=(0, 1, 0), wish=(.6, -1, 0), curl=.9, firm=None):
    """A hand whose palm is at a place, on a table or a thing. It turns there as far as its arm needs to stay out of the body. `firm`: nothing of it sinks in there; so it is
    unless its fingers `curl` round something."""
    b, collar, trunk = unit(back), human.local.get('clavicle.' + side, np.eye(3)), None
    long = min(np.linalg.norm(human.start('finger3-1.' + side) - human.start('wrist.' + side)), .9)          # a child's hand is small
    def lay(degrees):
        f = g.turn(b, degrees) @ unit(fingers)
        human.local['clavicle.' + side] = collar
        g.arm(human, side, np.array(place, float) - f * long + b * .16, f, back, wish, body=trunk)
    def strains():
        """Of the arm, and of the wrist that is bent beyond ease."""
        bent = np.degrees(np.arccos(np.clip(unit(human.at['wrist.' + side] - human.at['lowerarm01.' + side]) @ human.last[side][1], -1, 1)))
        return sinks(human, side, trunk) * 3 + max(bent - 45, 0) / 20
    lay(0)
    trunk = trunk_of(human)
    if strains() > .5:
        def cost(degrees): lay(degrees); return strains() + abs(degrees) / 120
        lay(min(range(-90, 91, 15), key=cost))
    g.relaxed(human, side, curl, -2)
    if not (curl < 1.2 if firm is None else firm): return human
    table, palm = g.Plane(place, b), g._SKIN[(g.HAND[side][g._SKIN] > .9) & (g.FINGER[side][:, g._SKIN].sum(0) < .5)]
    g._again(human, side, b * (.12 * curl - table.away(human.v[palm])[0].min()))
    return g.settle(human, side, table, (35, 40, 25), spread=0, thumb=(20, 16, 20, 22))


def cups(human, side, other, its, up=.5, wish=(.5, -1, .2), **more):
    """A hand takes somebody's face, on their `its` side: the palm on the jaw, fingers behind the ear, the thumb on the cheek."""
    m = 1 if its == 'L' else -1
    return g.touch(human, side, other, (.74 * m, 6.5, .6), fingers=other.R['head'] @ np.array([0, up, -1]), wish=wish, **{'yaw': 15, 'press': .3, **more})


def ponders(human, side):
    """Somebody's chin lies on a loose fist. Call `opens` before, so that the head stays there."""
    human.bend()
    m, F, chin = 1 if side == 'L' else -1, human.R['spine01'], human.v[g.vertex('chin')]
    f = F @ unit((-.45 * m, .9, .15))
    g.arm(human, side, chin - f * 1.5, f, F @ np.array([.75 * m, .1, .65]), (.25, -1, .35), body=trunk_of(human))
    human.fingers(side, each=[(34, 40, 16), (46, 56, 25), (54, 62, 30), (60, 66, 32)], thumb=(16, 14, 10), spread=g._splay(1)).bend()
    for _ in range(3): g._again(human, side, chin - (0, .2, 0) - F[:, 2] * .1 - (human.at['finger2-2.' + side] + human.at['finger3-2.' + side]) / 2)
    return human


def clutches(human, side, other, where, along=(0, 1, 0), wish=(.6, -1, .2), seen=.5):
    """A fist closes on somebody's clothes. `along`: the fold that it holds, to where the thumb is; `seen`: how much of the hand's back one sees."""
    body, q = g.Body((other, None)), other.v[g.vertex(where)]
    p = body.p[body.tree.query(q)[1]]
    n = body.around(p)
    d = unit(np.array(along, float) - np.dot(along, n) * n)
    p = p + n * .1
    return g.grip(human, side, g.Rod(p + d, p - d, .1), p, np.cross(d, n) * (1 if side == 'R' else -1) + n * seen, wish)


def drawn(human, at, to, wide=.6):
    """Somebody's clothes give way where they are pulled: from a place, to another one."""
    seated, way = human.seated, np.subtract(to, at)
    def pulled(meshes):
        for m in seated(meshes):
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'body'):
                near = np.exp(-(np.linalg.norm(m.v - at, axis=1) / wide) ** 2)
                if near.max() > .05: m.v, m._n = m.v + near[:, None] * way, None
            yield m
    human.seated = lambda meshes: list(pulled(meshes))


def takes_arm(human, side, other, its, part=.7, back=(0, .3, 1), bone='lowerarm01', **more):
    """A hand closes round somebody's arm, at a `part` of the way from the elbow, or from the shoulder: then `bone` is 'upperarm01'. `back`: where the hand's back looks."""
    a, b = other.at[bone + '.' + its], other.at[{'lowerarm01': 'wrist.', 'upperarm01': 'lowerarm01.'}[bone] + its]
    at = a + (b - a) * part
    round_it = np.cross(b - a, back)
    if round_it @ (at - human.at['upperarm01.' + side]) < 0: round_it = -round_it                                # fingers go on from the arm
    return g.touch(human, side, other, at + unit(back) * .6, round_it, **{'most': (60, 60, 35), 'yaw': 20, **more})


def round_thing(human, side, at, radius, fingers, back, wish=(.6, -1, 0)):
    """A hand closes round something like an apple."""
    f, b = unit(fingers), unit(back)
    g.relaxed(human, side, .5)
    keeps_out(human, side, wish, lambda wish: g.arm(human, side, np.array(at, float) - f * 1.05 + b * (radius + .16), f, b, wish))
    return g.settle(human, side, g.Ball(at, radius), (45, 50, 35), spread=1, thumb=(35, 22, 20))


def closes(human, side, thing, at, fingers, back, wish=(.6, -1, 0), most=(75, 85, 50), thumb=None, **more):
    """A hand closes round a thing of any shape, a `g.Solid`, whose edge or handle is at a place: the palm comes to lie on it, and fingers and thumb go as far round it as they can."""
    human.bend()
    f = unit(fingers)
    b = unit(np.array(back, float) - np.dot(back, f) * f)
    long = np.linalg.norm(human.start('finger3-1.' + side) - human.start('wrist.' + side))
    g.relaxed(human, side, .3, 0)
    g.arm(human, side, np.array(at, float) - f * long * .8 + b * .25, f, b, wish)
    palm = g._SKIN[(g.HAND[side][g._SKIN] > .9) & (g.FINGER[side][:, g._SKIN].sum(0) < .5)]
    for _ in range(6):
        d = thing.away(human.v[palm])[0].min()
        if abs(d) < .01: break
        g._again(human, side, -b * np.clip(d, -.3, .3))
    return g.settle(human, side, thing, most, thumb=thumb, **{'least': -5, 'spread': 0, **more})


def thumb(human, side, *bent):
    """Moves nothing but a thumb."""
    others = {b: R for b, R in human.local.items() if b.startswith(('finger2', 'finger3', 'finger4', 'finger5')) and b.endswith(side)}
    human.fingers(side, thumb=bent)
    human.local.update(others)
    return human.bend()


def no_scarf(human):
    """Leaves out the scarf that belongs to some outfits, where one wouldn't wear it. Comes after whatever else clothes do here."""
    seated = human.seated
    human.seated = lambda meshes: seated([m for m in meshes if m.layer.split('/')[-1] != 'overlay'])


def spares(human, other, room=.2):
    """Somebody's beard keeps out of the face that they kiss. Comes when both are where they stay."""
    seated, face = human.seated, g.Body((other, 1 - g.HEAD))
    def without(meshes):
        for m in seated(meshes):
            if m.layer.split('/')[-1] == 'beard': m.f = m.f[(face.away(m.v)[0] > room)[m.f].all(1)]
            yield m
    human.seated = lambda meshes: list(without(meshes))


def presses(scene):
    """Bodies that are close give way to each other, each half, as flesh and cloth do, instead of running into each other. Hands and heads stay in shape. Comes when everybody is where they stay."""
    folk, soft = [copy.copy(who) for who in scene.folk], 1 - np.clip(g.HEAD + g.HAND['L'] + g.HAND['R'], 0, 1)[:, None]
    for who in folk: who.v = who.folded(who.v) if hasattr(who, 'folded') else who.v
    posed = [who.v for who in folk]
    for _ in range(GIVES):
        bodies = [g.Body((who, g.HAND['L'] + g.HAND['R'])) for who in folk]
        moved = []
        for who in folk:
            v, far = who.v, np.zeros_like(who.v)
            for body in (b for b, other in zip(bodies, folk) if other is not who):
                near = g._SKIN[(np.abs(v[g._SKIN] - np.clip(v[g._SKIN], body.p.min(0), body.p.max(0))).max(1) < g.CLOTH)]
                if not len(near): continue
                room, out = body.away(v[near])
                far[near] += out * np.clip((g.CLOTH - room) / 2, 0, .4)[:, None]
            moved.append(v + EVEN @ (far * soft))
        for who, v in zip(folk, moved): who.v = v
    for who, before, after in zip(scene.folk, posed, folk):
        gives = (EVEN @ (after.v - before))[g._SKIN]
        if np.abs(gives).max() > .03: _gives_way(who, cKDTree(before[g._SKIN]), gives)


def _gives_way(human, skin, gives):
    """Whatever somebody wears moves with the skin below."""
    seated = human.seated
    def pressed(meshes):
        for m in seated(meshes):
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'beard'):
                d, i = skin.query(m.v, 16)
                w = np.exp(-((d - d[:, :1]) / .25) ** 2)
                far = (gives[i] * (w / w.sum(1, keepdims=True))[..., None]).sum(1)
                v = m.v + far
                if m._n is not None: m._n = np.where((np.abs(far) > .005).any(1)[:, None], normals(v, m.f), m._n)
                m.v = v
            yield m
    human.seated = lambda meshes: list(pressed(meshes))


def kiss(s, left, right, down=10, tilt=14, **more):
    """Two who kiss and hold each other; who is on the right holds her, or him, nearer to us."""
    a, b = pair(s, left, right, lids=1., **more)
    tall, small = (a, b) if b is s.her else (b, a)
    g.faces(tall, small, down=down, tilt=tilt)
    t, o = ('R', 'L') if tall is a else ('L', 'R')                                  # the arms that are nearer to us
    g.touch(tall, t, small, 'ribs.' + o, wish=(.8, -.8, .1))
    g.touch(tall, o, small, 'back')
    return tall, small, t, o


def dances(s, left, right, apart=3.0, **more):
    """A waltz, seen from the side: the one on the right leads."""
    a, b = pair(s, left, right, apart, **more)
    g.meet(a, b, .5)
    g.touch(b, 'R', a, 'shoulderblade.L')
    g.touch(a, 'L', b, 'shoulderblade.R')
    at = (a.at['upperarm01.R'] + b.at['upperarm01.L']) / 2 + (-.9, -1., 2.9)
    joined(b, 'L', a, 'R', at, (-.6, .6, -.2), (.8, .3, -.5), (.6, -.8, .6), deep=.3, curl=1.5)
    return a, b


SHOES = {'of9_singer': dict(color='#c22a3c', high=.36), 'vivienne': dict(color='#1f6a4c', high=.36)}         # for the stage; all others have brown ones


def shoes(s, human, color='#3a2a30', sole='#1c161c', high=.75):
    """Shoes for who shows their feet: a skin stretched over the foot from heel to toes."""
    from paint import WET, Mesh, linear
    human.is_shod = True
    skin = np.unique(g.h.SKIN)
    t = np.linspace(0, 2 * np.pi, 64, endpoint=False)
    d, e = np.c_[np.cos(t), np.sin(t)], np.c_[-np.sin(t), np.cos(t)]
    for side in 'LR':
        own = skin[g._weight('foot.' + side, *[f'toe{k}-{j}.{side}' for k in range(1, 6) for j in (1, 2, 3)])[skin] > .5]
        p = human.rest[own]
        way = unit((p[p[:, 2] > p[:, 2].max() - .6].mean(0) - p[p[:, 2] < p[:, 2].min() + .6].mean(0)) * (1, 0, 1))
        F = np.stack([np.cross((0, 1, 0), way), (0, 1, 0), way], 1)                 # as the foot points
        p = p @ F
        low = p[:, 1].min()
        p = p[p[:, 1] < low + high]
        z0, z1 = p[:, 2].min(), p[:, 2].max()
        rings = []
        for z in np.linspace(z0 - .16, z1 + .32, 44):
            q = p[np.abs(p[:, 2] - np.clip(z, z0 + .18, z1 - .18)) < .28]
            c = np.array([(q[:, 0].max() + q[:, 0].min()) / 2, (q[:, 1].max() + low) / 2])
            r = ((q[:, :2] - c) @ d.T).max(0) + .15
            r = np.convolve(np.r_[r[-3:], r, r[:3]], np.ones(7) / 7, 'valid')
            x = r[:, None] * d + ((np.roll(r, -1) - np.roll(r, 1)) / (2 * t[1]))[:, None] * e
            end = min(1, (z - z0 + .16) / .35, (z1 + .32 - z) / .45)
            x = x * np.sqrt(max(1 - (1 - max(end, 0)) ** 2, 0))
            x[:, 1] = np.maximum(x[:, 1] + c[1] * 1., low - .08)
            rings.append(np.c_[x[:, 0] + c[0], x[:, 1], np.full(64, z)])
        v = np.array(rings)
        v[1:-1] = v[1:-1] / 2 + (v[:-2] + v[2:]) / 4
        v = v.reshape(-1, 3) @ F.T
        dark = np.clip((low + .12 - v[:, 1:2]) / .05, 0, 1)
        b = 'foot.' + side
        m = Mesh((v - human.start(b)) @ human.R[b].T + human.at[b], props.grid(44, 64), linear(color) * (1 - dark) + linear(sole) * dark, WET, 'props', shine=.3, gloss=25)
        s.add(*human.seated([props.outward(m, m.v.mean(0))]))
