"""Long gloves of satin or thin leather: close about a hand, sewn along the fingers and over its back, with small folds where an arm bends."""
import numpy as np
from scipy.spatial import cKDTree
from cloth import Cut, along_arm
from hands import as_left, fingers, joint, on_finger, ridge
from human import BASE, SKIN, finer, smooth
from paint import linear, normals

SHINE = dict(shine=.3, gloss=16, sheen=.4)
FOLDS = (1., .17, 1.), (1.86, .1, .9)                          # where on an arm they lie, how far around, and how deep


def _on_hand(human, rest):
    """Where places of somebody's resting glove lie on the plain body's left hand, and where that looks."""
    c, f = finer(BASE, SKIN, 2)
    own = np.unique(f[(np.abs(c[f, 0]) > 2.5).all(1)])
    d, i = cKDTree(finer(human.rest, SKIN, 2)[0][own]).query(rest, 4)
    w = (1 / (d + 1e-3))[..., None]
    mean = lambda values: (values[own][i] * w).sum(1) / w.sum(1)
    c, n = mean(c), mean(normals(c, f))
    return c * as_left(c), n * as_left(c)


def _seams(c, n):
    """How much of a seam there is at places of the left hand: three lines on its back, and along both sides of every finger."""
    hand, each = fingers()
    roots, wrist = [one[5][0] for one in each[1:]], joint('wrist', 'L')
    back = sum(ridge(c, (a + b) / 2 + (a - wrist) * .04, (a + b) / 2 + (wrist - a) * .75, .02, hand) for a, b in zip(roots, roots[1:])) * smooth(.1, .5, n @ hand)
    sides = np.zeros(len(c))
    for tip, along, _, side, size, joints in each:
        t, away = on_finger(c, tip, along, size, joints)
        sides = np.maximum(sides, smooth(.2, .14, away) * smooth(.1, .35, t) * smooth(.7, .97, np.abs(n @ side)))
    return back, sides


def _folded(worn, side):
    """Lays folds round an arm's bends, deepest in their crook, and rolls the glove's upper edge."""
    angle, long = along_arm(worn, 'L' if side > 0 else 'R')
    arm = worn.place.arm
    much = sum(deep * np.exp(-((arm - at) / wide) ** 2) for at, wide, deep in FOLDS)
    wave = np.sin(np.pi * (long / .2 + .55 * np.sin(angle) + .25 * np.sin(2.3 * angle + 3 * long)))
    rings = 1 - 1.7 * np.abs(wave) ** .7
    edge = np.exp(-((arm - arm.min() - .02) / .018) ** 2) - .5 * np.exp(-((arm - arm.min() - .06) / .02) ** 2)
    return np.maximum(.03 * much * rings + .03 * edge, -.008) * (worn.place.x * side > 0)


def glove(o, side, color, to=.72, **shine):
    """Puts a glove on a hand, -1 for the right one, that reaches up to a place of the arm: 1 is the elbow, 2 the wrist."""
    def dyed(q):
        back, sides = _seams(*_on_hand(o.human, np.c_[q.x, q.y, q.z]))
        return linear(color) * (1 - .5 * np.clip(back + sides, 0, 1))[:, None]
    worn = o.wear(Cut(lambda q: np.minimum(q.arm - to, q.x * side), .022, 1, color=dyed, base='body', steps=0, iron=0, thickness=.02, levels=2, **{**SHINE, **shine}))
    back, _ = _seams(*_on_hand(o.human, worn.rest))
    worn.v = worn.v + worn.normal * (_folded(worn, side) + .009 * back)[:, None]
    worn.normal = normals(worn.v, worn.f)
    return worn
