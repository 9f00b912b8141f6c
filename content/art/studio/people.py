"""Who everybody is: bodies, skulls, features, and what a feeling does to them."""
import numpy as np
import scipy.sparse as sp
from scipy.sparse.csgraph import connected_components
from hands import BONY, DRAWN
from human import BASE, EVEN, MORPHS, MUSCLES, RIG, SKIN, Human, _BN, _SI, _SW, _T, both, build, unit

PEOPLE = {}
MAN = dict(iris_up=-3, pupil=.4, hollow=.23, wing=.3, iris_size=30)          # how men's faces are painted, if nothing else is said
SHORT = {k.rsplit('/', 1)[1]: k for k in MORPHS if not k.startswith(('macro', 'breast', 'expression'))}


class Person:
    """Somebody's measures.

    body: for human.build; morphs: on top, by their short names, those of the right side serve both;
    eyes, nose, mouth, ears: how large, by width, height and depth, or one number; smile: how far the corners of the mouth lie up;
    jaw: how much wider; chin: how much wider and higher; lop: how unevenly the face moves; low: how much lower than in life eyes and brows lie;
    ways: what they do otherwise when they feel something; look: colours and hairs, for face.py; arms: morphs of theirs, where they have not everybody's."""

    def __init__(self, id, body, morphs, look, eyes=1.12, nose=1., mouth=1., smile=.014, jaw=0., chin=(1, 0), ears=.9, lop=.05, low=.055, ways={}, more=(), arms={}):
        man = body['sex']
        if man: look = {**MAN, **look, 'liner': look.get('liner', 1.) * 1.9}
        self.body, self.morphs, self.look, self.eyes, self.lop, self.low, self.ways, self.arms = body, morphs, look, eyes, lop, low, ways, arms
        size = lambda x: (x, x, x) if np.isscalar(x) else x
        if man:                                             # larger features, and a corner of the jaw that one sees
            self.eyes = eyes = np.multiply(size(eyes), (1.16, 1.19, 1.09))
            mouth = np.multiply(size(mouth), (1., 1.05, .88))
            more = [((.52, 6.36, .75), (.26, .22, .5), (1, 1, 1), (.0, .11, .05)), ((.36, 6.34, 1.05), (.2, .24, .4), (1, 1, 1), (-.05, .03, 0)), ((0, 6.22, 1.2), (.6, .3, .6), (1, 1, 1), (0, .045, 0)),
                    ((0, 6.25, 1.45), (.22, .15, .3), (1.15, 1, 1), (0, 0, .12)), ((0, 6.78, 1.5), (.4, .24, .5), (1, 1, 1), (0, .045, 0)),
                    ((0, 7.34, 1.5), (.12, .11, .3), (1, 1, 1), (0, 0, -.05)), *more]
        self.shape = [((.308, 7.284, 1.25), (.30, .24, .45), size(eyes)), ((.8, 7.1, .45), (.2, .4, .4), size(ears), (-.35 * max(0, .8 - ears), 0, -.6 * max(0, .8 - ears))),
                      ((0, 6.95, 1.5), (.2, .25, .4), size(nose)), ((0, 6.61, 1.45), (.3, .13, .3), size(mouth)),
                      ((.255, 6.607, 1.4), (.09, .07, .2), (1, 1, 1), (0, smile, 0)), ((.5, 6.5, .7), (.35, .4, .8), (1, 1, 1), (jaw, 0, 0)),
                      ((0, 6.25, 1.4), (.3, .2, .5), (chin[0], 1, 1), (0, chin[1], 0)), ((0, 8.5, .4), (1.4, .9, 1.5), (1, .88, 1), (0, -.06, 0)), *more]
        PEOPLE[id] = self


def sculpt(v, at, size, scale=(1, 1, 1), move=(0, 0, 0)):
    """Stretches and moves what lies around a place of the plain body, and of its other side; softly, and wherever the morphs have brought it."""
    for s in (1, -1) if at[0] else (1,):
        a, m = np.array(at, float) * (s, 1, 1), np.array(move, float) * (s, 1, 1)
        w = np.exp(-((((BASE - a) / size) ** 2).sum(1)) ** 1.5)
        c = (v * w[:, None]).sum(0) / w.sum()
        v += w[:, None] * ((v - c) * (np.array(scale, float) - 1) + m)


# Bodies as illustrators draw them, a little finer than life: of women, and of men, who also have heavier brows.
FRAME = [{'r-hand-fingers-diameter-incr': .3, 'measure-shoulder-decrease': .4, 'torso-scale-horiz-decr': .15, 'measure-upperarm-decrease': .3},
         {'r-hand-fingers-diameter-incr': .3, 'measure-shoulder-decrease': .9, 'torso-scale-horiz-decr': .9, 'measure-upperarm-decrease': 1.05, 'measure-frontchest-decrease': .4, 'measure-neckcirc-decrease': .9,
          'head-scale-depth-less': .8, 'eyebrows-trans-depth-more': .4, 'eyebrows-trans-vert-less': .15}]
ARMS = [{'measure-upperarm-decrease': .1, 'r-upperarm-shoulder-muscle-incr': .3, 'r-lowerarm-muscle-incr': .25,             # no arm is a tube, and hands speak
         'r-hand-fingers-length-incr': .2, 'r-hand-fingers-diameter-incr': .15},
        {'measure-upperarm-decrease': .1, 'r-upperarm-muscle-incr': .3, 'r-upperarm-shoulder-muscle-incr': .3, 'r-lowerarm-muscle-incr': .2,
         'r-hand-scale-incr': .2, 'r-hand-fingers-diameter-incr': .7}]
SLENDER = [(.25, .2, .13), (.04, .16, 0)]           # how much nearer their arms are to the trunk than in life, and how much slimmer these and the waist: of women, and of men
UPPER, LOWER = [474, 472, 471, 470, 469, 419, 420], [493, 487, 481, 475, 476, 438]     # where the lips meet, from the middle to a corner


def close(v):
    """Brings the lips together."""
    x, y, z = np.abs(BASE[:, 0]), BASE[:, 1], BASE[:, 2]
    line = lambda i: np.interp(x, np.abs(BASE[i, 0]), v[i, 1])
    gap = (line(UPPER) - line(LOWER) + .004) * (x < .245) * (z > 1.2) * (y > 6.3) * (y < 6.9)
    v[:, 1] += np.where(y > 6.606, -.4 * np.exp(-((y - 6.608) / .07) ** 2), .6 * np.exp(-((y - 6.601) / .09) ** 2)) * gap


def _gullet():
    """The quads of the mouth's inside, behind the lips: all that hang together with its depth."""
    x, y, z = np.abs(BASE[:, 0]), BASE[:, 1], BASE[:, 2]
    behind = (x < .45) & (np.abs(y - 6.6) < .4) & (z < np.interp(x, [0, .1, .2, .25, .3], [1.58, 1.57, 1.48, 1.43, 1.39]) - .06)
    f = np.flatnonzero(behind[SKIN].all(1))
    _, part = connected_components(sp.csr_matrix((np.ones(3 * len(f)), (np.repeat(SKIN[f, 0], 3), SKIN[f, 1:].ravel())), (len(BASE),) * 2), False)
    deep = np.argmin(np.where(behind & np.isin(np.arange(len(BASE)), SKIN[f]), np.hypot(x, 3 * (z - 1.2)), 9))
    return f[part[SKIN[f, 0]] == part[deep]]


GULLET = _gullet()


THEM = (7, 0)                   # where the eyes of who talks to somebody look
# What faces do: how strongly each movement is made, where the eyes look (degrees to the viewer's right, and up), how much blood comes; `squint`: how far
# the lower lids rise, `crook`: how much more one corner of the mouth does.
FEELINGS = {
    'neutral': dict(mouth_corner_puller=.14, eyebrows_up=.08, eye_closure=.1, gaze=THEM),
    'happy': dict(mouth_corner_puller=.55, mouth_open=.17, mouth_part_later=.08, mouth_retraction=.3, squint=.05, eyebrows_up=.3, eyebrows_inner_up=.2, slant=-.08, cheeks=.07, eye_closure=.02, blood=1.25, gaze=THEM),
    'sad': dict(eyebrows_inner_up=1.1, slant=-.17, mouth_corner_puller=-.42, mouth_retraction=.3, mouth_parling=.15, eye_closure=.12, gaze=(5, -9), tears=1),
    'angry': dict(eyebrows_down=.95, slant=.12, brows=-.012, eye_closure=.06, squint=.035, nose_compression=.2, mouth_depression_retraction=.5, mouth_open=.1, mouth_corner_puller=-.3, blood=1.2, gaze=THEM),
    'surprised': dict(eyebrows_up=.6, eyebrows_inner_up=.4, slant=-.05, brows=.012, eye_opened_up=.25, mouth_open=.3, mouth_pursing=.25, mouth_corner_puller=-.05, gaze=THEM),
    # The same, when nobody raises their voice.
    'happy_calmly': dict(mouth_corner_puller=.8, mouth_retraction=.15, squint=.042, eyebrows_up=.15, eyebrows_inner_up=.15, slant=-.07, cheeks=.06, eye_closure=.04, blood=1.15, gaze=THEM),
    'sad_calmly': dict(eyebrows_inner_up=.7, slant=-.1, mouth_corner_puller=-.2, mouth_compression=.1, eye_closure=.16, gaze=(5, -12)),
    'angry_calmly': dict(eyebrows_down=.65, slant=.11, brows=-.012, eye_closure=.14, squint=.035, mouth_retraction=.25, mouth_depression=.15, mouth_compression=.4, mouth_corner_puller=-.25, blood=1.1, gaze=THEM),
    'surprised_calmly': dict(eyebrows_up=.65, eyebrows_inner_up=.45, slant=-.05, brows=.012, eye_opened_up=.3, mouth_open=.1, mouth_pursing=.15, mouth_corner_puller=.05, gaze=THEM),
    'shy': dict(mouth_corner_puller=.6, crook=.5, mouth_compression=.15, eyebrows_inner_up=.22, eyebrows_up=.1, slant=-.06, eye_closure=.1, squint=.03, cheeks=.05, gaze=(6, -7), blood=1.8),
}
READS = dict(eye_closure=.42, gaze=(6, -31), mouth_corner_puller=.04)          # what is otherwise with who looks at what they hold: nobody smiles at it
# What comes on top of that and of everybody's own ways: who is calm looks open and kind.
ADDED = {
    'surprised': dict(eyebrows_up=.3, eyebrows_inner_up=.2, slant=-.03, brows=.02, eye_opened_up=.4),
    'sad': dict(eye_closure=-.03, eyebrows_inner_up=-.2, slant=.03),
    'angry': dict(eyebrows_down=-.22, slant=.02, nose_compression=.1),
    'happy': dict(mouth_corner_puller=.2, mouth_open=.08, squint=.02),
    'neutral': dict(eye_closure=-.05, slant=-.04, brows=.006, mouth_corner_puller=.22),
    'reads': dict(eye_closure=-.18),
}
WORRY = .25                     # how much of their own raised inner brows people keep at rest: nobody looks worried without a reason
AWAKE = .07                     # how much wider women's eyes are open: from the side, lids would make them look tired
# What men do otherwise.
MANLY = {'happy': dict(eye_closure=-.07, squint=.03), 'happy_calmly': dict(eye_closure=-.05, squint=.03), 'neutral': dict(eye_closure=.02, squint=.012, mouth_depression=0, mouth_corner_puller=.12), 'sad': dict(tears=0, mouth_corner_puller=-.3, mouth_retraction=.5, mouth_parling=.12)}
# What is otherwise in faces that are seen from the side, of everybody, of women and of men: places, sizes, and how far that goes. Brows lie on the forehead and not on a ledge, and lips don't push forward.
TEMPLES = [((.52, 7.44, 1.15), (.16, .12, .45), (-.055, 0, -.05)), ((.46, 7.70, 1.1), (.2, .16, .45), (.04, 0, .03))]
# The planes that a face turns with, of women and of men: cheekbones, hollows under them, the nose's bridge, sides that don't swell, and a mouth that is near the nose.
PLANES = [[((.50, 7.04, 1.15), (.22, .18, .4), (.006, .005, .025)), ((.52, 6.70, .95), (.2, .2, .5), (-.018, 0, -.015)), ((0, 7.16, 1.6), (.07, .2, .3), (0, 0, .03)),
           ((.64, 6.66, .6), (.34, .46, .7), (-.045, 0, 0)), ((0, 6.61, 1.45), (.34, .13, .4), (0, .02, 0))],
          [((.50, 7.04, 1.15), (.20, .16, .4), (.028, .01, .04)), ((.52, 6.70, .95), (.22, .2, .5), (-.018, 0, -.015)), ((0, 7.16, 1.6), (.075, .22, .3), (0, 0, .05)),
           ((0, 6.90, 1.65), (.17, .11, .35), (0, -.01, .02)), ((.64, 6.70, .6), (.34, .46, .7), (-.03, 0, 0)), ((0, 6.61, 1.45), (.34, .13, .4), (0, .035, 0))]]
ASIDE = [PLANES[0] + TEMPLES + [((.34, 7.50, 1.4), (.24, .10, .5), (0, 0, -.08)), ((0, 6.59, 1.55), (.24, .13, .35), (0, 0, -.055)), ((0, 6.95, 1.7), (.14, .2, .4), (0, -.01, .055))],
         PLANES[1] + TEMPLES + [((.34, 7.50, 1.4), (.26, .11, .5), (0, 0, -.15)), ((0, 7.52, 1.5), (.16, .13, .5), (0, 0, -.08)), ((0, 6.61, 1.55), (.24, .11, .35), (0, 0, -.03)), ((0, 7.0, 1.7), (.16, .24, .4), (0, 0, .04)), ((0, 6.25, 1.4), (.3, .2, .4), (0, .02, -.08))]]


def _curved():
    """How far a face lies back beside its middle. Otherwise the farther eye of who looks aside would lie at their outline, and the nose before a cheek. An eye goes there as a whole."""
    x, y, z = np.abs(BASE[:, 0]), BASE[:, 1], BASE[:, 2]
    eye = np.exp(-(np.hypot((x - .31) / 1.15, y - 7.28) / .26) ** 6)
    return (.28 * (1 - np.exp(-(x / .62) ** 2)) * (1 - eye) + .085 * eye) * np.interp(y, [5.95, 6.35, 7.45, 8], [0, 1, 1, 0]) * np.interp(z, [.2, .9], [0, 1])


CURVED = _curved()
CLOSED = dict(mouth_corner_puller=1.1, mouth_retraction=.3, mouth_open=0, mouth_part_later=0, mouth_compression=.1)      # a smile with lips closed
CHEEKS = sum(np.exp(-(((BASE - (s * .40, 6.98, 1.25)) / (.2, .16, .35)) ** 2).sum(1)) for s in (-1, 1))[:, None]
UNDER = sum(np.exp(-(((BASE - (s * .31, 7.19, 1.35)) / (.15, .06, .3)) ** 2).sum(1)) for s in (-1, 1))[:, None] * np.isin(np.arange(len(BASE)), SKIN)[:, None]    # the lower lids


def covered(v):
    """The breast as clothes see it."""
    for side in (-1, 1):
        d = np.linalg.norm(BASE - (side * .80, 3.79, 1.59), axis=1)
        i = np.flatnonzero(d < .7)
        f = SKIN[np.isin(SKIN, i[d[i] < .6]).any(1)]
        for _ in range(80):
            mean, n = np.zeros_like(v), np.zeros(len(v))
            for k in range(4):
                np.add.at(mean, f[:, k], v[f[:, k - 1]] + v[f[:, k - 3]])
                np.add.at(n, f[:, k], 2)
            j = i[(d[i] < .49) & (n[i] > 0)]
            v[j] = mean[j] / n[j, None]


def movement(name, weight, lop=0.):
    """What a movement of the face does to all vertices; `lop`: how much more of it the person's left side makes."""
    name = 'expression/units/caucasian/' + name.replace('_', '-')
    d = np.zeros_like(BASE)
    for n in [name] if name in MORPHS else [name.replace(k + '-', f'{k}-{s}-') for s in ('left', 'right') for k in ('eye', 'eyebrows') if f'/{k}-' in name]:
        d += _T[MORPHS[n]] * (1e-3 * weight)
    return d * (1 + lop * np.tanh(BASE[:, :1] / .15)) if lop else d


def feeling_of(id, feeling):
    """The feeling as this person shows it."""
    p = PEOPLE[id]
    if feeling == 'reads': way = {**feeling_of(id, 'neutral'), **READS}
    else: way = {**FEELINGS[feeling], **(MANLY.get(feeling, {}) if p.body['sex'] else {}), **p.ways.get(feeling, {})}
    way = {**way, **{n: np.add(way.get(n, 0), w) for n, w in ADDED.get(feeling, {}).items()}}
    if feeling == 'neutral': way['eyebrows_inner_up'] = WORRY * way.get('eyebrows_inner_up', 0)
    if not p.body['sex'] and feeling != 'reads': way['eye_closure'] = way.get('eye_closure', 0) - AWAKE
    return way


def human(id, feeling='neutral', mouth=0., lids=0.):
    """Somebody at rest. mouth: 1 in the middle of a spoken word; lids: 1 with eyes closed."""
    p = PEOPLE[id]
    grown = p.body['age'] > 15
    frame, arms = (FRAME[p.body['sex']], ARMS[p.body['sex']]) if grown else ({}, {})
    h = Human({**build(**p.body), **both({SHORT[n]: w for n, w in {**frame, **p.morphs, **arms, **p.arms}.items()})})
    v = h.rest
    close(v)
    covered(v)
    for s in p.shape: sculpt(v, *s)
    way = feeling_of(id, feeling)
    d = np.zeros_like(v)
    for n, w in way.items():
        if n in ('gaze', 'blood', 'slant', 'brows', 'tears', 'crook'): continue
        if n == 'cheeks': d += w * CHEEKS * (0, 1, .6)
        elif n == 'squint': d += w * (1 - lids) * UNDER * (0, 1, .2) * p.eyes
        elif n.startswith('eye_'): d += movement(n, w * (1 - lids)) * p.eyes
        else: d += movement(n, w, way.get('crook', p.lop) if n.startswith('mouth_corner') else p.lop)
    if mouth: d += movement('mouth_open', mouth * max(.22 - .5 * way.get('mouth_open', 0), .08)) + movement('mouth_pursing', .2 * mouth)
    if lids: d += movement('eye_closure', lids) * p.eyes * 1.12
    v += d
    v += DRAWN + (.5 + .5 * p.body['sex'] + .8 * np.clip((p.body['age'] - 45) / 25, 0, 1)) * grown * BONY
    if grown: sculpt(v, (1., 5.62, -.1), (.62, .42, .6), move=(0, .12 if p.body['sex'] else .07, 0))          # from the neck to the shoulder
    h.broad = v[RIG['joints'][RIG['bones']['upperarm01.L']['head']], 0].mean()                                # what clothes measure a trunk by
    if grown: narrower(v, *np.multiply(SLENDER[p.body['sex']], np.interp(p.body['weight'], [.5, .8], [1, .3])))             # who is stout stays so
    if lids: sculpt(v, (.31, 7.30, 1.3), (.2, .17, .4), (1, 1, 1), (0, 0, -.045 * lids))       # closed eyes lie deeper
    larger(v, 1.13 if p.body['age'] > 15 else 1.2)
    h.lids = lids
    h.joint = {k: v[i].mean(0) for k, i in RIG['joints'].items()}
    sculpt(v, (.31, 7.32, 1.3), (.30, .30, .6), move=(0, -p.low, 0))                            # after the joints: pictures hold the head still, not the eyes
    if p.body['age'] > 15:
        v[:, 2] -= CURVED
        for at, size, move in ASIDE[p.body['sex']]: sculpt(v, at, size, move=move)
    return h.relax()


def larger(v, by=1.13):
    """Heads as illustrators draw them, larger than life from the top of the neck on."""
    y, z = BASE[:, 1], BASE[:, 2]
    w = np.clip((y - 5.75 - .25 * np.clip(z, 0, 1)) / .5, 0, 1) * (np.abs(BASE[:, 0]) < 1.2)
    i = RIG['joints'][RIG['bones']['head']['head']]
    c = v[i].mean(0)
    v += (v - c) * (by - 1) * (w * w * (3 - 2 * w))[:, None]


def _with(bones):
    """How much each vertex goes with some bones, softly."""
    return EVEN @ (EVEN @ (_SW * np.array([b.startswith(bones) for b in _BN])[_SI]).sum(1))


ARM = _with(('shoulder', 'upperarm', 'lowerarm', 'wrist', 'finger', 'metacarpal')) + .5 * _with(('clavicle',))
LIMBS = [('upperarm01', 'lowerarm01', _with(('upperarm',)), (1, 1.3)), ('lowerarm01', 'wrist', _with(('lowerarm',)), (1.3, 0))]         # of an arm, and how much of the slimming reaches both their ends


def narrower(v, shoulders, arms, waist):
    """Draws the arms to the trunk, so many decimetres, and makes them that much slimmer, and the waist where belts lie."""
    at = lambda bone: v[RIG['joints'][RIG['bones'][bone]['head']]].mean(0)
    v[:, 0] *= 1 - waist * (1 - ARM) * np.exp(-((v[:, 1] - at('spine04')[1] - .5) / .65) ** 2)
    for side, m in (('L', 1), ('R', -1)):
        own = BASE[:, 0] * m > 0
        joints = [(at(f'{a}.{side}'), at(f'{b}.{side}')) for a, b, _, _ in LIMBS]
        for (a, b), (_, _, part, ends) in zip(joints, LIMBS):
            d, along = v[own] - a, unit(b - a)
            far = d @ along
            v[own] -= (arms * part[own] * np.interp(far / np.linalg.norm(b - a), [.3, 1], ends))[:, None] * (d - np.outer(far, along))
        v[own] -= np.outer(ARM[own], (shoulders * m, 0, 0))
        bone, out = MUSCLES['elbow.' + side]
        v[bone] -= .12 * out                                   # a bent one would come through sleeves


def eyes(height=.3, tilt=0.):
    """Morphs of the eyes' openings."""
    out = {'r-eye-height1-max': height * .7, 'r-eye-height2-max': height * .8, 'r-eye-height3-max': height} if height >= 0 else {f'r-eye-height{i}-min': -height for i in '123'}
    if tilt: out['r-eye-corner2-up' if tilt > 0 else 'r-eye-corner2-down'] = abs(tilt)
    return out


# The heroine: three looks of one young woman. Every outfit and haircut fits all of them, so they share body and skull.
young = dict(sex=0, age=23, muscle=.42, weight=.38, proportions=.75, cup=.3)
slender = {'measure-shoulder-decrease': .5, 'measure-upperarm-decrease': .5, 'measure-neckcirc-decrease': .4, 'measure-waist-decrease': .4,
           'measure-frontchest-decrease': .3, 'torso-scale-horiz-decr': .2, 'hip-scale-horiz-decr': .25}
skull = {'nose-point-up': .35, 'nose-curve-concave': .35, 'chin-width-min': .4, 'head-oval': .4, 'head-invertedtriangular': .3, 'head-scale-horiz-less': .45, 'chin-triangle': .25, 'chin-bones-in': .25, 'r-cheek-volume-inflate': .12, 'neck-scale-horiz-less': .5, 'r-eye-push1-out': .35, **slender}
shape = dict(eyes=(1.70, 1.62, 1.36), nose=(.72, .80, .86), mouth=(1., 1.12, 1.05), smile=.04, lop=.05, jaw=-.08, chin=(.9, .03), ears=.78, ways=dict(surprised=dict(eye_opened_up=.14), neutral=dict(mouth_corner_puller=.05, crook=0, eyebrows_up=.15, eyebrows_inner_up=.15, slant=-.02, gaze=(6, 0))),
             more=[((0, 6.61, 1.45), (.35, .16, .4), (1, 1, 1), (0, .02, 0)), ((.42, 6.97, 1.1), (.2, .18, .35), (1, 1, 1), (.02, 0, .05)),
                   ((.32, 7.41, 1.35), (.2, .08, .25), (1, 1, 1), (0, -.015, .035)), ((.32, 6.32, 1.15), (.2, .2, .4), (1, 1, 1), (-.055, .0, 0))])
Person('face_ivory', young, {**skull, **eyes(.3, .4), 'nose-point-up': .5},
       dict(skin='#f4cbb3', flush='#ea8878', deep='#c07a68', lips='#dd7a78', iris=('#1a3a3c', '#4f8a82', '#a8cba6'), iris_size=34, liner=1.5, wing=1.5, freckles=170, warmth=1.4, lipstick=.95, crease=.7,
            brow=dict(color='#9c5638', thick=.9, up=-.005, arch=.006)), **{**shape, 'nose': (.68, .76, .84), 'mouth': (1.05, 1.12, 1.05)})
Person('face_honey', young, {**skull, **eyes(.3, .45), 'mouth-lowerlip-volume-inflate': .4, 'nose-curve-concave': .25},
       dict(skin='#e9b48c', flush='#dc7660', deep='#ad6a50', lips='#cc695f', iris=('#2a140d', '#98592e', '#dca45c'), iris_size=34, lash='#1c0f0e', liner=1.5, wing=1.2, mole=(-.36, 6.82), freckles=60, warmth=1.7, lipstick=.95, crease=.7,
            brow=dict(color='#653c26', thick=.95, up=-.012, arch=-.012, slant=.03)), **{**shape, 'mouth': (1.08, 1.12, 1.05), 'nose': (.74, .80, .86)})
Person('face_umber', young, {**skull, **eyes(.35, .4), 'r-cheek-bones-out': .6, 'mouth-upperlip-volume-inflate': .6, 'mouth-lowerlip-volume-inflate': .5, 'nose-width3-max': .35},
       dict(skin='#9e6446', flush='#ae4e3c', deep='#6b3c28', lips='#a8343c', gloss=1.1, iris=('#200f08', '#8e5424', '#dc9c4a'), iris_size=34, lash='#120a0a', liner=1.6, wing=1.9, warmth=1.2, lipstick=.95, crease=.7, shadow=('#c98a44', .4),
            brow=dict(color='#24130f', thick=.85, up=.008, arch=.028)), **{**shape, 'mouth': (1.03, 1.34, 1.12), 'nose': (.94, .84, .88)})

# Men
Person('elias', dict(sex=1, age=31, muscle=.65, weight=.5), {'head-scale-horiz-less': .3, **eyes(.35, .1)},
       dict(skin='#dfa684', flush='#cc6650', deep='#965a45', lips='#b8705f', iris=('#1c3448', '#4f80a0', '#98c0d4'), lashes=.39, liner=.6,
            brow=dict(thick=1.25, color='#3d2820', up=-.012)), eyes=(1.37, 1.39, 1.21), nose=(0.83, 0.87, 0.91), ways=dict(surprised=dict(mouth_open=.2), sad=dict(eye_closure=.16, gaze=(5, -13)), happy=CLOSED, neutral=dict(eyebrows_inner_up=.08, mouth_corner_puller=.3, eye_slit=.06)))
Person('ansel', dict(sex=1, age=36, muscle=.4, weight=.4), {'head-scale-horiz-less': .5, 'head-invertedtriangular': .2, 'head-age-less': .7, 'r-cheek-volume-inflate': .3, 'r-eye-bag-min': .7, 'chin-bones-in': .4, 'mouth-lowerlip-height-max': .2, 'neck-scale-horiz-less': .6, **eyes(.55, .15), 'nose-width2-min': .4},
       dict(skin='#e8bd98', flush='#d27a62', deep='#9c6650', lips='#c06c5c', lipstick=.72, crease=.35, soft=1., carved=.4, tired=0, iris=('#1d110d', '#7e5234', '#b88a5c'), lashes=.45, liner=.6,
            brow=dict(color='#2e2422', thick=.9, up=-.005, slant=-.05), beard=('#8a7468', .14)),
       eyes=(1.43, 1.44, 1.26), nose=(0.77, 0.87, 0.91), smile=.045, jaw=-.06, chin=(.9, .03), ways=dict(angry=dict(eyebrows_inner_up=.5, eyebrows_down=.5), shy=dict(gaze=(8, 3)), neutral=dict(eyebrows_inner_up=.45, eye_opened_up=.4, mouth_corner_puller=.22), happy=dict(CLOSED, eyebrows_inner_up=.35)))
Person('corvin', dict(sex=1, age=39, muscle=.45, weight=.42), {'head-scale-horiz-less': .45, 'head-invertedtriangular': .8, 'head-diamond': .4, 'head-skinny': .4, 'nose-hump-morehump': .35, 'nose-point-down': .3, 'neck-scale-horiz-less': .5, **eyes(.15, .4), 'r-cheek-bones-out': .5},
       dict(skin='#ecc8a6', flush='#cc806c', deep='#966450', lips='#b8705e', iris=('#2e2010', '#96743c', '#d8c07a'), lashes=.45, liner=.7,
            brow=dict(color='#2c2430', thick=.8, up=.012, arch=.04, slant=.09), beard=('#8c7a74', .14)), eyes=(1.34, 1.34, 1.18), smile=.03, nose=(0.74, 0.86, 0.9), lop=.28, ways=dict(neutral=dict(mouth_corner_puller=.3, eyebrows_extern_up=.35, eye_slit=.1), happy=dict(eyebrows_extern_up=.4), surprised=dict(mouth_open=.2, eyebrows_extern_up=.5)), chin=(.85, -.02))
Person('vane', dict(sex=1, age=48, muscle=.45, weight=.36), {'head-scale-horiz-less': .6, 'head-invertedtriangular': .4, 'head-diamond': .25, 'head-skinny': .2, 'chin-cleft-in': .5, 'chin-prominent-more': .5, 'head-square': .25, 'r-cheek-bones-out': .55, 'neck-scale-horiz-less': 1., 'neck-scale-depth-less': 1., 'measure-neckcirc-decrease': .5, 'mouth-lowerlip-height-max': .3, **eyes(.1, .4)},
       dict(skin='#e8bc9e', flush='#cc7a66', deep='#96604c', lips='#bc786a', iris=('#22324a', '#6f8fb0', '#c4d6e4'), lashes=.3, lipstick=.4, liner=.75, lines=.42, hollow=.42,
            brow=dict(color='#5c4430', thick=1.12, up=-.005, arch=.02, slant=.06), beard=('#a08472', .15)), eyes=(1.36, 1.34, 1.18), nose=(0.77, 0.84, 0.85), smile=.03, lop=.25,
       ways=dict(neutral=dict(mouth_corner_puller=.2, eyebrows_down=.22, eyebrows_extern_up=.25), happy=CLOSED, surprised=dict(mouth_open=.2)), mouth=(1.04, .9, .95), jaw=.0, chin=(1., -.01))
Person('marlow', dict(sex=1, age=41, muscle=.6, weight=.52), {'head-scale-horiz-less': .05, 'head-square': .7, 'chin-cleft-in': 1., 'chin-prominent-more': .4, 'nose-hump-morehump': .3, 'asym-nose-2-l': .7, 'mouth-lowerlip-height-max': .3, **eyes(.3, -.2)},
       dict(skin='#d6a07a', flush='#bc6048', deep='#864f38', lips='#b4705e', iris=('#222c26', '#647a68', '#a4b49a'), lashes=.33, liner=.5, tired=.6,
            brow=dict(color='#45332f', thick=1.5, up=-.025, arch=-.012), beard=('#6a5048', .25)), eyes=(1.42, 1.42, 1.22), nose=(0.94, 0.92, 0.98), smile=.036, jaw=.02, ways=dict(surprised=dict(mouth_open=.2, eyebrows_extern_up=.3), neutral=dict(eyebrows_inner_up=.28, mouth_corner_puller=.12, eye_closure=.2)))
Person('theo', dict(sex=1, age=24, muscle=.45, weight=.48), {'head-scale-horiz-less': .3, 'head-oval': .35, 'head-age-less': .6, 'chin-width-min': .5, 'nose-point-up': .5, 'mouth-lowerlip-height-max': .5, 'mouth-upperlip-height-max': .4, 'r-cheek-volume-inflate': .25, 'neck-scale-horiz-less': .6, 'r-ear-wing-out': .5, **eyes(.5, -.15)},
       dict(skin='#dfb08a', flush='#d0694f', deep='#96603f', lips='#c0705e', iris=('#24120b', '#7a4a26', '#c08c50'), lashes=.52, liner=.65,
            brow=dict(color='#3f2820', thick=1.19, up=.005, slant=-.08)), eyes=(1.48, 1.48, 1.26), nose=(0.85, 0.77, 0.88), smile=.03, ways=dict(surprised=dict(eyebrows_up=1.3), neutral=dict(mouth_corner_puller=.24, eyebrows_up=.2, eyebrows_inner_up=.25, eye_closure=0)))
Person('rowan', dict(sex=1, age=27, muscle=.6, weight=.45), {'head-scale-horiz-less': .4, 'head-invertedtriangular': .15, 'head-oval': .4, 'head-age-less': 1., 'r-eye-bag-min': 1., 'r-cheek-bones-out': .3, 'r-cheek-volume-inflate': .45, 'neck-scale-horiz-less': .7, 'neck-scale-depth-less': .3, 'nose-point-up': .4,
        'mouth-lowerlip-height-max': .3, 'mouth-scale-depth-decr': .5, 'nose-curve-concave': .3, **eyes(.3, .35)},
       dict(skin='#f0c3a8', flush='#e0705c', deep='#b87058', lips='#c8695c', lipstick=.45, crease=.35, soft=1., wing=0., iris_size=33, iris=('#263c2c', '#6b8f5c', '#b8c88c'), lashes=.39, liner=.5, lash='#3e1f14', freckles=260, warmth=1.3, hollow=.14,
            brow=dict(color='#a4562f', thick=1.19, up=-.005), beard=('#b8683e', .22)),
       lop=.02, eyes=(1.41, 1.44, 1.24), nose=(0.79, 0.83, 0.88), mouth=(1.06, 1.05, 1), smile=.042, chin=(.94, .01), jaw=-.05, ways=dict(shy=dict(mouth_corner_puller=.6, crook=0, gaze=(0, -4)), neutral=dict(mouth_corner_puller=.3, mouth_compression=.05, eye_slit=.0, eyebrows_up=.15)))
Person('idris', dict(sex=1, age=33, muscle=.75, weight=.5, race=(.15, 1, 0)), {'head-scale-horiz-less': .35, 'r-cheek-bones-out': .4, **eyes(.3, .3)},
       dict(skin='#93603f', flush='#a4503c', deep='#563122', lips='#9a5a4c', iris=('#180c08', '#5c341c', '#a87040'), lashes=.45, liner=.7, lash='#100808',
            brow=dict(color='#1c1010', thick=1.19, up=-.005), gloss=.15), mouth=(.95, .85, .95), eyes=(1.37, 1.38, 1.21), nose=(0.81, 0.87, 0.88), ways=dict(surprised=dict(mouth_open=.2), angry=dict(eyebrows_down=.5, eye_closure=.12), neutral=dict(mouth_corner_puller=.16, eyebrows_inner_up=.1)))
Person('jonah', dict(sex=1, age=26, muscle=.35, weight=.42, race=(.1, 1, 0)), {'head-scale-horiz-less': .55, 'head-oval': .3, 'head-age-less': .4, 'neck-scale-horiz-less': .7, **eyes(.5, .1)},
       dict(skin='#94604a', flush='#a04c3a', deep='#563224', lips='#a05a50', iris=('#140a07', '#4c2816', '#8a5630'), lashes=.52, liner=.7, lash='#0e0707',
            brow=dict(color='#160e0e', thick=1.06, up=.02), gloss=.15), mouth=(.94, .88, .95), eyes=(1.46, 1.46, 1.26), nose=(0.83, 0.83, 0.88), smile=.024, jaw=-.03, ways=dict(neutral=dict(mouth_corner_puller=.14, eyebrows_inner_up=.35, eye_closure=0)))
Person('purser', dict(sex=1, age=68, muscle=.5, weight=.62), {'head-scale-horiz-less': .1, 'head-round': .35, 'r-cheek-volume-inflate': .4, 'nose-scale-horiz-incr': .3, 'nose-volume-potato': .3, **eyes(.35, -.2)},
       dict(skin='#e2aa8c', flush='#cc5c4c', deep='#a06450', lips='#c07a6c', iris=('#2c4450', '#7296a8', '#bcd2da'), lashes=.26, liner=.4, lash='#6a5650', warmth=2.,
            brow=dict(color='#cfc8c2', thick=1.62, up=-.01, hair=1.2)), eyes=(1.37, 1.39, 1.18), nose=(0.94, 0.87, 0.98), smile=.024, ways=dict(neutral=dict(eyebrows_up=.2, mouth_corner_puller=.1), happy=dict(mouth_open=.34, eye_slit=.08, eyebrows_up=.55, cheeks=.06)))
Person('emil', dict(sex=1, age=80, muscle=.35, weight=.4), {'head-scale-horiz-less': .55, 'head-oval': .3, 'head-skinny': .2, 'neck-scale-horiz-less': .6, 'r-ear-wing-out': .5, **eyes(.45, -.5)},
       dict(skin='#e6b79c', flush='#d07868', deep='#a87060', lips='#c48878', iris=('#32503e', '#80a48c', '#c8dccc'), lashes=.26, liner=.4, lash='#7a6a64', warmth=.7,
            brow=dict(color='#d4cec8', thick=1.31, arch=.01, slant=-.12, hair=1.2)), eyes=(1.46, 1.48, 1.22), nose=(0.83, 0.92, 0.98), smile=.03, ways=dict(neutral=dict(mouth_corner_puller=.25, eyebrows_inner_up=.35), happy=dict(CLOSED, eye_slit=.08, eyebrows_up=.4, cheeks=.06)))
Person('tomas', dict(sex=1, age=63, muscle=.6, weight=.56), {'head-scale-horiz-less': .22, **eyes(.25, -.2)},
       dict(skin='#d9a688', flush='#c06a54', deep='#925a46', lips='#b07262', iris=('#1c3448', '#5d8fb0', '#a9cfe0'), lashes=.26, liner=.4, lash='#5a4640', warmth=.75,
            brow=dict(color='#a89e9a', thick=1.5, up=-.015, hair=1.2)), eyes=(1.34, 1.37, 1.18), nose=(0.90, 0.90, 0.95), smile=.02, ways=dict(neutral=dict(eyebrows_down=.15, mouth_corner_puller=.1, eye_slit=.08)))

# Women
Person('mira', dict(sex=0, age=26, muscle=.45, weight=.46, race=(.45, .4, .15)), {**slender, 'head-scale-horiz-less': .4, 'head-oval': .3, 'head-invertedtriangular': .25, 'chin-triangle': .3, 'r-cheek-volume-inflate': .2, 'neck-scale-horiz-less': .9, 'r-ear-wing-in': .5, **eyes(.2, .4)},
       dict(skin='#b87a54', flush='#bc5440', deep='#744430', lips='#b8504c', iris=('#24110a', '#8e4e26', '#d4924c'), iris_size=33, lash='#160a0d', liner=1.4, wing=1.2, gloss=1.4,
            brow=dict(color='#2c1814', thick=.95, up=.02)), eyes=(1.68, 1.76, 1.38), nose=(0.81, 0.77, 0.85), mouth=(1.1, 1.1, 1), smile=.045, jaw=-.09, chin=(.85, .03), ears=.75,
       ways=dict(shy=dict(mouth_corner_puller=.8), neutral=dict(mouth_corner_puller=.22, mouth_depression=0, eyebrows_up=.2)))
Person('hana', dict(sex=0, age=27, muscle=.42, weight=.38, race=(.2, 0, .8)), {**slender, 'head-scale-horiz-less': .55, 'head-oval': .4, 'chin-triangle': .3, 'neck-scale-horiz-less': .8, 'r-ear-wing-in': 1., 'r-cheek-bones-out': .2, 'r-cheek-volume-inflate': .1, 'nose-point-up': .4, 'nose-curve-concave': .3, 'nose-width2-min': .3, 'mouth-lowerlip-volume-inflate': .3, 'r-eye-height2-max': .9, 'r-eye-height3-min': .1, 'r-eye-corner2-up': .4},
       dict(skin='#f1c8a6', flush='#e07c68', deep='#a86a50', lips='#c65c54', iris=('#1c0e0a', '#84492a', '#c88a50'), iris_size=33, lash='#180d0e', liner=1.3, wing=1.2, lash_out=.035, warmth=1., freckles=40,
            brow=dict(color='#3a2622', thick=1.15, up=.012, arch=-.015)), eyes=(1.68, 1.5, 1.33), nose=(0.78, 0.84, 1.04), mouth=(1., .95, 1), smile=.036, ways=dict(happy=dict(mouth_corner_puller=.5, mouth_open=.12, squint=.04), neutral=dict(eye_closure=.1, squint=.012, mouth_corner_puller=.3, eyebrows_up=0)), jaw=-.1, chin=(.84, .045), ears=.62)
Person('sable', dict(sex=0, age=31, muscle=.42, weight=.33), {**slender, 'head-scale-horiz-less': .55, 'head-invertedtriangular': .4, 'head-diamond': .3, 'head-skinny': .25, 'r-cheek-bones-out': .4, 'neck-scale-horiz-less': .7, 'r-ear-wing-in': .8, 'r-eye-push1-out': .3, **eyes(.3, .6)},
       dict(skin='#f3d6cc', flush='#d68c90', deep='#9c6a78', lips='#b03048', gloss=1.5, nails='#5e1830', iris=('#2a1c4c', '#7c66b8', '#c8bcec'), iris_size=29, lash='#100a14', liner=1.3, lashes=1.15, wing=2., warmth=.6,
            shadow=('#7c3050', .3), brow=dict(color='#2a1e2e', thick=.78, up=.01, arch=.02, slant=.11)), eyes=(1.66, 1.72, 1.36), nose=(0.70, 0.85, 0.89), mouth=(.92, 1.1, 1), smile=.024, lop=.12, ways=dict(neutral=dict(eye_closure=.16, squint=.012, mouth_corner_puller=.34, eyebrows_extern_up=.15), happy=CLOSED, surprised=dict(mouth_open=.2, eyebrows_extern_up=.3)), jaw=-.08, chin=(.82, .02), ears=.6)
Person('vivienne', dict(sex=0, age=40, muscle=.45, weight=.44, cup=.65), {**slender, 'head-scale-horiz-less': .45, 'head-oval': .3, 'chin-bones-in': .3, 'r-cheek-bones-out': .4, 'neck-scale-horiz-less': .5, 'r-ear-wing-in': .8, 'r-eye-push1-out': .3, **eyes(.3, .5), 'mouth-lowerlip-volume-inflate': .3},
       dict(skin='#f2cab4', flush='#dd7c70', deep='#a86a60', lips='#b82c3c', gloss=1.6, nails='#a52436', iris=('#1c4436', '#4e9070', '#a8d8a8'), iris_size=29, lash='#1a0e12', liner=1.3, lashes=1.15, wing=1.9, mole=(.33, 6.74),
            shadow=('#6a4468', .35), brow=dict(color='#7a3c2c', thick=.85, up=.012, arch=.02, slant=.05)), eyes=(1.62, 1.68, 1.34), nose=(0.75, 0.86, 0.89), lop=.12, ways=dict(neutral=dict(eye_closure=.14, mouth_corner_puller=.3), sad=dict(eye_closure=.14, gaze=(5, -13))), mouth=(1.06, 1.15, 1.05), smile=.04, jaw=-.08, chin=(.92, .02), ears=.65)
Person('tilda', dict(sex=0, age=70, muscle=.5, weight=.46), {'head-scale-horiz-less': .35, 'chin-bones-in': .3, 'neck-scale-horiz-less': .8, 'r-cheek-bones-out': .4, **eyes(.3, -.1)},
       dict(skin='#e8bd9f', flush='#d0705c', deep='#9c644c', lips='#bc7868', iris=('#28506a', '#70a8c4', '#c8e6f0'), lashes=.5, liner=.5, lash='#5a3d38', warmth=1.6,
            brow=dict(color='#c4bab4', thick=1., up=0)), eyes=(1.38, 1.37, 1.21), nose=(0.85, 0.88, 0.94), smile=.05, ears=.8, ways=dict(neutral=dict(mouth_corner_puller=.3, mouth_depression=0, eye_slit=.1)))
Person('frost', dict(sex=0, age=81, muscle=.4, weight=.48), {'head-scale-horiz-less': .3, 'head-round': .3, 'chin-triangle': .3, 'neck-scale-horiz-less': .9, 'r-cheek-volume-inflate': .3, **eyes(.45, -.25)},
       dict(skin='#f2cebe', flush='#e47e78', deep='#b88078', lips='#cf7c78', iris=('#2a4a74', '#6c96c4', '#c0daf0'), lashes=.5, liner=.45, lash='#6a5450', warmth=1.,
            brow=dict(color='#c8bebc', thick=.7, up=.02, arch=.01, long=.9)), eyes=(1.43, 1.44, 1.23), nose=(0.83, 0.81, 0.89), mouth=(.95, 1, 1), smile=.055, ears=.8, ways=dict(neutral=dict(mouth_corner_puller=.35, mouth_depression=0, eye_slit=.08, eyebrows_inner_up=.3)))
Person('lisle', dict(sex=0, age=76, muscle=.35, weight=.36), {'head-scale-horiz-less': .5, 'head-skinny': .35, 'chin-bones-in': .3, 'neck-scale-horiz-less': .9, 'nose-hump-morehump': .5, 'r-cheek-bones-out': .5, **eyes(0, .2)},
       dict(skin='#eac8b2', flush='#cc8478', deep='#a07468', lips='#b87c74', iris=('#8a9aa8', '#b8c6d0', '#e0e8ec'), pupil=.3, lashes=.5, liner=.5, lash='#6a5a58',
            brow=dict(color='#b0a6a6', thick=.7, up=.02, arch=.02, slant=.05)), eyes=(1.36, 1.30, 1.19), nose=(0.77, 0.92, 1.00), smile=.024, ways=dict(happy=CLOSED), ears=.8)
Person('ottoline', dict(sex=0, age=72, muscle=.4, weight=.66), {'head-scale-horiz-less': .25, 'head-round': .3, 'head-fat': .25, 'chin-triangle': .2, 'neck-scale-horiz-less': .7, **eyes(.3, .4)},
       dict(skin='#efc6b0', flush='#e0685e', deep='#b07468', lips='#c85c60', gloss=1.2, iris=('#30502e', '#70946a', '#c4d8be'), lashes=.7, liner=.7, lash='#4a3436', warmth=1.05,
            shadow=('#8a6a8a', .25), brow=dict(color='#9c8e94', thick=.6, up=.035, arch=.05)), eyes=(1.40, 1.39, 1.21), nose=(0.85, 0.85, 0.94), mouth=(.92, 1.05, 1), smile=.045, ears=.75, ways=dict(neutral=dict(mouth_corner_puller=.3, mouth_depression=0)))

# Who comes by in a story
Person('duke', dict(sex=1, age=57, muscle=.3, weight=1.), {'head-scale-horiz-more': .15, 'head-round': .7, 'head-fat': .7, 'neck-double-more': .8, 'r-cheek-volume-inflate': .8, 'chin-width-min': .3, 'stomach-pregnant-incr': .7, 'mouth-scale-horiz-decr': .4, 'nose-point-up': .7, 'measure-upperarm-decrease': .5, **eyes(.1, .15)},
       dict(skin='#f2c6b0', flush='#e4685c', deep='#ae6c5c', lips='#cc6a68', iris=('#2a3a4a', '#6c8ca0', '#b4ccd6'), lashes=.4, liner=.5, lash='#5a443e', warmth=2.2, mole=(.44, 6.78), lines=.25,
            brow=dict(color='#8a7468', thick=.95, up=.03, arch=.045, long=.92)), eyes=(1.24, 1.24, 1.14), nose=(.86, .74, .92), mouth=(.84, 1.1, 1), smile=.03, chin=(.85, .02),
       ways=dict(neutral=dict(eyebrows_up=.35, eye_closure=.16, mouth_corner_puller=.2, eye_opened_up=0), happy=dict(mouth_corner_puller=.7, cheeks=.07)), arms={'measure-upperarm-decrease': .5})
Person('denny', dict(sex=1, age=19, muscle=.3, weight=.3, race=(.3, 0, .7)), {'head-scale-horiz-less': .5, 'head-oval': .3, 'head-age-less': .5, 'chin-triangle': .3, 'neck-scale-horiz-less': .9, 'r-ear-wing-out': .7, 'r-cheek-bones-out': .4, 'nose-width2-min': .3, 'mouth-lowerlip-height-max': .4, **eyes(.3, .25)},
       dict(skin='#e6b78c', flush='#d4705a', deep='#9a6448', lips='#c0705e', iris=('#140b09', '#48291a', '#8c5a38'), lashes=.5, liner=.75, lash='#140c0d',
            brow=dict(color='#1c1416', thick=1.1, up=0, slant=.05)), eyes=(1.44, 1.42, 1.24), nose=(.84, .82, .92), mouth=(1.06, 1, 1), smile=.026, jaw=-.05, ears=.95, lop=.2,
       ways=dict(neutral=dict(eyebrows_inner_up=.1, mouth_corner_puller=.16, eye_closure=.1), happy=dict(eyebrows_up=.5)))
Person('countess', dict(sex=0, age=43, muscle=.3, weight=.78, cup=.6), {'head-scale-horiz-less': .3, 'head-round': .45, 'r-cheek-volume-inflate': .5, 'chin-triangle': .4, 'neck-scale-horiz-less': .6, 'neck-double-more': .25, 'measure-shoulder-decrease': .6, 'nose-point-up': .5, 'mouth-scale-horiz-decr': .2, **eyes(.5, -.35)},
       dict(skin='#f8d6c6', flush='#ee8480', deep='#b8807a', lips='#cf5a68', gloss=1.4, iris=('#3a5468', '#7ea4b8', '#cfe2e8'), iris_size=32, liner=.9, wing=.6, lashes=.9, lash='#4a3030', warmth=1.7, mole=(.4, 6.72), lines=.05,
            brow=dict(color='#b08468', thick=.6, up=.035, arch=.02, slant=-.12, long=.9)), eyes=(1.56, 1.56, 1.32), nose=(.76, .76, .86), mouth=(.84, 1.12, 1.02), smile=.02, jaw=-.05, chin=(.82, .02), ears=.65,
       ways=dict(neutral=dict(eyebrows_inner_up=.75, mouth_depression=.05, mouth_corner_puller=.1), happy=dict(eyebrows_inner_up=.6), surprised=dict(mouth_open=.38)))
Person('hetty', dict(sex=0, age=47, muscle=.85, weight=.82, cup=.7), {'head-scale-horiz-less': .1, 'head-square': .25, 'head-round': .25, 'r-cheek-volume-inflate': .45, 'r-cheek-bones-out': .4, 'measure-upperarm-increase': .7, 'measure-shoulder-increase': .4, 'r-lowerarm-fat': 1., 'r-lowerarm-muscle-incr': .6, 'nose-point-width-more': .4, **eyes(.1, .05)},
       dict(skin='#f0be9e', flush='#e06650', deep='#a8664e', lips='#c66a5e', iris=('#2e2414', '#7c6434', '#bca868'), lashes=.6, liner=.7, lash='#3a2420', warmth=1.6, freckles=90, lines=.22, flour=1,
            brow=dict(color='#8a4a2c', thick=1., up=.01, arch=.02)), eyes=(1.38, 1.34, 1.2), nose=(.92, .84, .92), mouth=(1.08, 1.1, 1), smile=.045, jaw=.03, lop=.3, ears=.8,
       ways=dict(neutral=dict(mouth_corner_puller=.38, eye_closure=.2, eye_opened_up=0, eyebrows_up=.25, mouth_depression=0), surprised=dict(eye_opened_up=.2, mouth_open=.2, eyebrows_up=.9), happy=dict(cheeks=.07)), arms={'r-lowerarm-muscle-incr': .6})
Person('petrie', dict(sex=0, age=63, muscle=.45, weight=.4, race=(.35, .65, 0)), {'head-scale-horiz-less': .45, 'head-diamond': .2, 'r-cheek-bones-out': .7, 'neck-scale-horiz-less': .7, 'chin-prominent-more': .2, **eyes(.15, .1)},
       dict(skin='#8f5a40', flush='#a44e3e', deep='#54301f', lips='#b2524e', iris=('#170c08', '#54301c', '#966040'), lashes=.8, liner=.9, lash='#140c0c', gloss=.5, lines=.4, line='#54301f',
            brow=dict(color='#4a3a38', thick=.6, up=.04, arch=.03)), eyes=(1.48, 1.46, 1.26), nose=(.86, .8, .9), mouth=(1., 1.1, 1.03), smile=.04, jaw=-.07, ears=.7, lop=.2,
       ways=dict(neutral=dict(eye_closure=.16, eyebrows_extern_up=.3, eye_opened_up=0, mouth_corner_puller=.14), happy=CLOSED))
Person('lottie', dict(sex=0, age=88, muscle=.25, weight=.3, height=.1), {'head-scale-horiz-less': .3, 'head-round': .4, 'chin-triangle': .5, 'neck-scale-horiz-less': 1., 'measure-shoulder-decrease': 1., 'r-cheek-volume-inflate': .2, 'r-ear-wing-out': .6, **eyes(.55, -.4)},
       dict(skin='#f3d0bf', flush='#e67c74', deep='#ba8478', lips='#cc7c74', iris=('#3a3028', '#8a7454', '#c8b48c'), iris_size=32, lashes=.5, liner=.45, lash='#6a5450', warmth=1.5,
            brow=dict(color='#d2c8c6', thick=.7, up=.03, slant=-.1, long=.85)), eyes=(1.52, 1.54, 1.3), nose=(.8, .78, .86), mouth=(.84, 1, 1), smile=.05, jaw=-.03, ears=.9,
       ways=dict(neutral=dict(mouth_corner_puller=.25, eyebrows_inner_up=.55, mouth_depression=0), happy=dict(eye_slit=.1, eyebrows_up=.5)))
Person('listener', dict(sex=1, age=79, muscle=.3, weight=.26), {'head-scale-horiz-less': .5, 'head-skinny': .5, 'head-oval': .3, 'r-cheek-bones-out': .5, 'neck-scale-horiz-less': .7, 'nose-hump-morehump': .4, 'r-ear-wing-out': .4, **eyes(.4, -.45)},
       dict(skin='#d8c0bc', flush='#b0788c', deep='#8a6a7c', lips='#94788c', iris=('#2a3a54', '#6a86a4', '#b4c8d8'), lashes=.26, liner=.4, lash='#6a6068', warmth=.3,
            brow=dict(color='#cfcace', thick=1.5, up=-.01, slant=-.1, hair=1.2)), eyes=(1.42, 1.44, 1.22), nose=(.82, .96, 1.), smile=-.005, jaw=-.04)
Person('bishop', dict(sex=1, age=74, muscle=.35, weight=.36), {'head-scale-horiz-less': .6, 'head-skinny': .5, 'head-rectangular': .3, 'nose-hump-morehump': .6, 'nose-point-down': .4, 'neck-scale-horiz-less': .7, 'r-cheek-bones-out': .4, **eyes(.4, -.1)},
       dict(skin='#eac4ac', flush='#d07a68', deep='#a07060', lips='#bc7c70', iris=('#2c4038', '#7a9488', '#bccac0'), lashes=.3, liner=.4, lash='#6a5a56', warmth=1.,
            brow=dict(color='#c4bcb8', thick=1.4, up=.02, arch=.02, hair=1.2)), eyes=(1.4, 1.42, 1.22), nose=(.84, 1., 1.04), smile=.01, jaw=-.06)

# Children: no frame and no features of grown-ups.
Person('minnow', dict(sex=0, age=5, cup=0), {'head-round': .2, 'head-oval': .15, 'chin-triangle': .2, 'nose-point-up': .4, 'neck-scale-vert-more': .4, 'neck-scale-horiz-less': .3, 'r-cheek-volume-inflate': .15, **eyes(.4, .05)},
       dict(skin='#f2caae', flush='#ea7c66', deep='#b4745e', lips='#e2967f', iris=('#2c3a34', '#5c8070', '#a8bc94'), iris_size=36, lashes=.45, liner=.4, lash='#4a3026', warmth=1.5, freckles=130,
            brow=dict(color='#a07444', thick=.6, up=.0, long=.88)), eyes=(1.7, 1.68, 1.38), nose=(.78, .78, .82), mouth=(.74, .85, 1), smile=.04, jaw=-.05, chin=(.88, .02), ears=.82)
