"""How hands and forearms are formed: what moves each vertex of the resting body, and what is so fine that only light knows it."""
import numpy as np
from gestures import FINGER, HAND, LOWER
from human import BASE, RIG, SKIN, beside, smooth, unit
from paint import normals


def joint(bone, side, end='head'): return BASE[RIG['joints'][RIG['bones'][f'{bone}.{side}'][end]]].mean(0)


def axes(side):
    """Of a hand: along it, out of its back, and towards the little finger."""
    wrist, first, middle, last = (joint(b, side) for b in ('wrist', 'finger2-1', 'finger3-1', 'finger5-1'))
    along = unit(middle - wrist)
    back = unit(np.cross(first - last, along))
    if back[1] < 0: back = -back                                           # arms hang aside in the plain body, palms down
    return along, back, unit(np.cross(back, along) * np.sign(np.cross(back, along) @ (last - first)))


def _back(side):
    """The back of a hand is flat, with furrows between its tendons."""
    out, back, wrist, knuckles = np.zeros_like(BASE), axes(side)[1], joint('wrist', side), [joint(f'finger{i}-1', side) for i in '2345']
    seen = np.clip((BASE - (wrist + sum(knuckles) / 4) / 2) @ back / .12, 0, 1)
    for a, b in zip(knuckles, knuckles[1:]):
        t, d = beside(BASE, (a + b) / 2, wrist, -.1, .7)
        away = np.linalg.norm(d - (d @ back)[:, None] * back, axis=1)
        out -= np.outer(np.exp(-(away / .09) ** 2) * seen * (np.abs(d @ back) < .5) * (1 - t), back) * .05
    return out


def _fingers(side):
    """Fingers end round, get thinner towards their ends and between their joints, and their knuckles stand out."""
    out, back = np.zeros_like(BASE), axes(side)[1]
    for i, own in zip('12345', FINGER[side]):
        joints = [joint(f'finger{i}-{k}', side) for k in '123'] + [joint(f'finger{i}-3', side, 'tail')]
        t, d = beside(BASE, *joints[2:])
        out += d * (.02 * np.clip((t - .1) / .5, 0, 1) * (t < 1.4) * (np.linalg.norm(d, axis=1) < .16))[:, None]
        if i == '1': continue
        for k, (a, b) in enumerate(zip(joints, joints[1:])):
            t, d = beside(BASE, a, b)
            thin = (.03 * (k + t) - .02 + .05 * np.sin(np.pi * t) ** 2 * (k == 1) - .16 * (1 - t) * (k == 0)) * (t >= 0) * (t < 1 if k < 2 else 1)          # but full at their roots, where they touch
            out -= (own * thin)[:, None] * d
        for knuckle, high, wide in ((joints[0], .03, .14), (joints[1], .012, .09)):
            out += np.outer(np.exp(-(np.linalg.norm(BASE - knuckle - back * .12, axis=1) / wide) ** 2), back) * high
    return out


def _palm(side):
    """A palm is slender, and shorter than its fingers."""
    wrist, knuckle, (along, _, across) = joint('wrist', side), joint('finger3-1', side), axes(side)
    up = (BASE - wrist) @ along / np.linalg.norm(knuckle - wrist)
    own = np.clip((up + .15) / .5, 0, 1) * (np.linalg.norm(BASE - knuckle, axis=1) < 1.6)
    return -np.outer(own * ((BASE - knuckle) @ across), across) * .18 - np.outer(np.clip(up, 0, 1) * own, along) * .03


def _forearms():
    """A forearm is full below the elbow, most of all on the thumb's side, and slim and flat above the wrist."""
    out = np.zeros_like(BASE)
    for side in 'LR':
        elbow, wrist, (_, back, little) = joint('lowerarm01', side), joint('wrist', side), axes(side)
        t, d = beside(BASE, elbow, wrist)
        own = np.clip(LOWER[side] + HAND[side], 0, 1) * (t < 1.15)
        full, slim = np.exp(-((t - .27) / .17) ** 2), np.exp(-((t - .88) / .2) ** 2)
        out += d * (own * (.19 * full - .19 * slim))[:, None]
        out -= np.outer(own * full * np.clip(-d @ little / .3, 0, 1), little) * .08
        out -= np.outer(own * slim * (d @ back), back) * .08
    return out


def _bony():
    """What shows where there is little between skin and bones: both ends of the wrist, the knuckles, and the joints of thumb and fingers."""
    out, skin = np.zeros_like(BASE), np.unique(SKIN)
    for side in 'LR':
        wrist, (along, back, little) = joint('wrist', side), axes(side)
        def knob(near, way, high, wide):
            nonlocal out
            at = BASE[skin[np.argmin(np.linalg.norm(BASE[skin] - near - way * .3, axis=1))]]
            out += np.outer(np.exp(-(np.linalg.norm(BASE - at, axis=1) / wide) ** 2), way) * high
        knob(wrist - along * .12, unit(back + .8 * little), .065, .14)
        knob(wrist - along * .02, unit(.4 * back - little), .035, .14)
        for i in '2345':
            knob(joint(f'finger{i}-1', side), back, .05, .1)
            knob(joint(f'finger{i}-2', side), back, .022, .07)
        knob(joint('finger1-2', side), unit(back - little), .045, .1)
    return out


# What a painter changes in hands that are seen from near, and where bones show.
DRAWN, BONY = sum(part(side) for side in 'LR' for part in (_back, _fingers, _palm)) + _forearms(), _bony()


# ---- what lies on them

def fingers():
    """Where the left hand's back looks on the plain body; and of each finger the tip, where it points, its back, its side, its size, its joints."""
    hand = axes('L')[1]
    out = []
    for i, size in zip('12345', (1.22, 1, 1.05, 1, .84)):
        a, tip = joint(f'finger{i}-3', 'L'), joint(f'finger{i}-3', 'L', 'tail')
        along = unit(tip - a)
        if i == '1':                                            # the thumb's back looks away from the other fingers
            away = tip - joint('finger2-1', 'L')
            back = unit(away - np.dot(away, along) * along)
        else: back = unit(hand - np.dot(hand, along) * along)
        out.append((tip, along, back, np.cross(along, back), size, [joint(f'finger{i}-{k}', 'L') for k in '123']))
    return hand, out


def on_finger(c, tip, along, size, joints):
    """How far places are on the way from a finger's root to its tip, and how far from its middle."""
    root = joints[1] if size > 1.2 else joints[0]
    t = np.clip((c - root) @ along / ((tip - root) @ along), 0, 1)
    return t, np.linalg.norm(c - root - np.outer(t, tip - root), axis=1)


def nail(q, along, back, side, size):
    """How far places are from the middle of a nail, whose edge is at 1, and which of them lie on that side of the finger; `q`: seen from its tip."""
    x, y, z = q @ side / size, q @ along / size, q @ back / size
    return np.abs((x - .005) / .046) ** 3 + np.abs((y + .080) / .068) ** 3, (z > -.005) * (np.abs(x) < .09) * (np.abs(y + .08) < .11), y


def ridge(c, a, b, wide, over):
    """1 on a line from `a` to `b`, as one sees it from where `over` points, and softly less beside it and towards its ends."""
    t, d = beside(c, a, b)
    return np.exp(-(np.linalg.norm(d - np.outer(d @ over, over), axis=1) / wide) ** 2) * smooth(0, .15, t) * smooth(1, .6, t)


def as_left(c):
    """What makes places and directions of both hands those of the left one."""
    return np.c_[np.sign(c[:, 0]), np.ones((len(c), 2))]


def _raised(c, n, bony):
    """How high places of the left hand and forearm lie over its shape, where the skin looks to `n`."""
    hand, each = fingers()
    elbow, wrist = joint('lowerarm01', 'L'), joint('wrist', 'L')
    roots, across = [one[5][0] for one in each[1:]], unit(each[4][5][0] - each[1][5][0])
    seen, under = smooth(.15, .6, n @ hand), smooth(.15, .6, -n @ hand)
    high = np.zeros(len(c))
    for k, root in enumerate(roots): high += .016 * (.6 + .5 * bony) * seen * ridge(c, root, wrist + across * (k - 1.5) * .06, .034, hand)
    for aside in (-.035, .045): high += .014 * under * ridge(c, wrist + (wrist - elbow) * .12 + across * aside, wrist + (elbow - wrist) * .5 + across * aside, .03, hand)
    for a, b, bend in ((0, 1, .05), (2, 3, -.06)):
        start = (roots[a] + roots[b]) / 2
        middle = start + (wrist - roots[a]) * .45 + across * bend
        high += .012 * max(bony - .7, 0) * seen * (ridge(c, start, middle, .02, hand) + ridge(c, middle, wrist + across * bend, .02, hand))
    for tip, along, back, side, size, _ in each:
        e, top, _ = nail(c - tip, along, back, side, size)
        high += .008 * smooth(1.25, .8, e) * top
    return high


_known = {}


def relief(s, bony):
    """The normals of a `face.Surface` with what is too fine for the shape of hands: tendons that run to the knuckles and under the wrist, veins where somebody is `bony`, and nails."""
    key = len(s.c), round(bony, 2)
    if key not in _known:
        own = np.abs(s.c[:, 0]) > 3.2
        left = as_left(s.c[own])
        _known[key] = own, _raised(s.c[own] * left, s.plain_n[own] * left, bony), s.f[own[s.f].all(1)]
    own, high, f = _known[key]
    v, n, inside = s.v.copy(), s.n.copy(), np.unique(f)
    v[own] += s.n[own] * high[:, None]
    n[inside] = normals(v, f)[inside]
    return n
