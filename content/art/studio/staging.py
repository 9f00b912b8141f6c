"""What the pictures in scenes/ have in common: who stands where, what is held, and where the camera looks."""
import numpy as np
from human import frame, unit
import gestures as g
import props


def pair(s, left, right, apart=2.6, turned=(75, -78), feeling='neutral', **more):
    """Two who face each other: `left` and `right` are ids, 'her' the heroine."""
    out = []
    for id, x, facing in ((left, -apart / 2, turned[0]), (right, apart / 2, turned[1])):
        out.append(s.heroine((x, 0, 0), facing, feeling, **more) if id == 'her' else s.person(id, (x, 0, 0), facing, feeling, **more))
    return out


def near(s, scale=180, high=500, *who, x=810):
    """The camera looks at the heads, which are `high` on the picture."""
    eyes = np.mean([(w.at['eye.L'] + w.at['eye.R']) / 2 for w in who or s.folk], 0)
    s.view(at=eyes * (1, 1, 0), scale=scale, place=(x, high))


def spot(s, x, y, z=0.):
    """The place that is seen at a point of the picture, at a depth."""
    c = s.camera
    k = c.distance / (c.distance - z) * c.scale
    return np.array([c.at[0] + (x - c.place[0]) / k, c.at[1] - (y - c.place[1]) / k, z])


def rests(human, *sides):
    """Arms that hang."""
    for side in sides:
        m = 1 if side == 'L' else -1
        R = human.R['root']
        g.arm(human, side, human.at['upperarm01.' + side] + R @ np.array([.55 * m, -4.3, .35]), R @ np.array([0, -1, .2]), R @ np.array([m, 0, .4]), (.3, 0, -1))
        g.relaxed(human, side, 1.3)


def holds(human, side, place, fingers, back, wish=(.6, -1, 0), **hand):
    """Something small between thumb and forefinger, at a place of the room."""
    f, b = unit(fingers), unit(back)
    wrist = place - f * 1.3 - b * .3
    for _ in range(4):
        g.arm(human, side, wrist, f, b, wish)
        wrist = wrist + place - g.pinch(human, side, **hand)


def lies(human, side, place, fingers, back=(0, 1, 0), wish=(.6, -1, 0), curl=.9):
    """A hand whose palm is at a place, on a table or a thing."""
    f = unit(fingers)
    g.arm(human, side, np.array(place, float) - f * .9 + unit(back) * .16, f, back, wish)
    return g.relaxed(human, side, curl)


def round_thing(human, side, at, radius, fingers, back, wish=(.6, -1, 0)):
    """A hand closes round something like an apple."""
    f, b = unit(fingers), unit(back)
    g.relaxed(human, side, .5)
    g.arm(human, side, np.array(at, float) - f * 1.05 + b * (radius + .16), f, b, wish)
    return g.settle(human, side, g.Ball(at, radius), (45, 50, 35), spread=4, thumb=(35, 22, 20))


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
    at = (a.at['upperarm01.R'] + b.at['upperarm01.L']) / 2 + (-1.3, -1., 2.9)
    g.clasp(b, 'L', a, 'R', at, along=(-.55, .55, .5), its_along=(.1, .8, .5), back=(.6, 0, 1))
    return a, b


def shoes(s, human, color='#3a2a30', sole='#1c161c', high=.75):
    """Shoes for who shows their feet: a skin stretched over the foot from heel to toes."""
    from paint import WET, Mesh, linear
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
        for z in np.linspace(z0 - .16, z1 + .2, 44):
            q = p[np.abs(p[:, 2] - np.clip(z, z0 + .18, z1 - .18)) < .28]
            c = np.array([(q[:, 0].max() + q[:, 0].min()) / 2, (q[:, 1].max() + low) / 2])
            r = ((q[:, :2] - c) @ d.T).max(0) + .15
            r = np.convolve(np.r_[r[-3:], r, r[:3]], np.ones(7) / 7, 'valid')
            x = r[:, None] * d + ((np.roll(r, -1) - np.roll(r, 1)) / (2 * t[1]))[:, None] * e
            end = min(1, (z - z0 + .16) / .35, (z1 + .2 - z) / .45)
            x = x * np.sqrt(max(1 - (1 - max(end, 0)) ** 2, 0))
            x[:, 1] = np.maximum(x[:, 1] + c[1] * 1., low - .08)
            rings.append(np.c_[x[:, 0] + c[0], x[:, 1], np.full(64, z)])
        v = np.array(rings)
        v[1:-1] = v[1:-1] / 2 + (v[:-2] + v[2:]) / 4
        v = v.reshape(-1, 3) @ F.T
        dark = np.clip((low + .12 - v[:, 1:2]) / .05, 0, 1)
        b = 'foot.' + side
        m = Mesh((v - human.start(b)) @ human.R[b].T + human.at[b], props.grid(44, 64), linear(color) * (1 - dark) + linear(sole) * dark, WET, 'props', shine=.3, gloss=25)
        s.add(props.outward(m, m.v.mean(0)))
