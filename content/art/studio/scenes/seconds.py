"""Second pictures of long talks, in which a gesture turns them; and two moments that a talk goes by: a cloth is lifted off something round, and somebody is pulled ashore by his collar."""
import numpy as np
from human import turn, unit
from scene import scene
from hair import smooth
from staging import *
import figures, holding, props, stances
import gestures as g
import paint as p
from scenes.branches import by_moon, gentle, under_tree
from scenes.smoke import at_desk
from scenes.surprises import in_fog
from scenes.tokens import veiled, with_cushion


# ---- Crownless

def lifted(at, F, to):
    """The cloth on something round, one side of which somebody has lifted up to a place: who stands before it doesn't see yet what's under it."""
    cloth, = veiled(at, F)
    way = unit((to - at) * (1, 0, 1))
    far = (cloth.v - at) @ way
    up = smooth(.1, 1.25, far)
    aside = (cloth.v - at) @ np.cross((0, 1, 0), way)
    held = to + np.cross((0, 1, 0), way) * (aside * .16)[:, None] - (0, .25, 0) * (np.abs(aside) * .8)[:, None]
    cloth.v = cloth.v + (held - cloth.v) * (up ** 1.3)[:, None] - (0, .45, 0) * np.sin(up * np.pi)[:, None]
    cloth._n = None
    return [cloth, p.Mesh(cloth.v - cloth.normals * .02, cloth.f[:, ::-1], '#cdbdc4', layer='inside')]


def reaches_down(who, more=1.4):
    """A robe for who stands on a step: it's long enough to hide that."""
    hips = who.at['root'][1]
    def longer(meshes):
        for m in meshes:
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'body'): m.v = np.c_[m.v[:, 0], np.where(m.v[:, 1] < hips, hips + (m.v[:, 1] - hips) * more, m.v[:, 1]), m.v[:, 2]]
        return meshes
    who.seated = longer


@scene('sewing/unveils')
def unveils(s):
    """The Duke kneels, and looks up. The Bishop takes off the cloth, and looks."""
    footman = with_cushion(s, 'neutral')
    cushion = s.things[0].v.mean(0) * (1, 0, 1) + (0, s.things[0].v[:, 1].min() + .05, 0)
    duke = s.person('duke', (-3.85, 0, 1.9), 58, 'happy')
    kneels(duke, 3.3)
    duke.move = duke.move + (0, .4, 0)                                           # on the steps of the throne
    duke.spine(bow=-5)
    g.look(duke, 46, -36, -4)
    bishop = s.person('bishop', (4.9, 1.1, .6), -52, 'surprised')
    bishop.spine(bow=8)
    reaches_down(bishop)
    near(s, 102, 450, footman, x=835, turn=-4, rise=5)
    F = turn((0, 1, 0), 4)
    at = footman.at['spine02'] + F @ np.array([0, 1.48, 3.6])
    hand = at + (1.85, 1.5, .3)
    s.add(*lifted(at, F, hand))
    regards(bishop, at + (.5, .3, 0), 24, 4, -14)
    holds(bishop, 'R', hand, (-.9, .1, .3), (-.1, .8, .5), (.6, -1, -.1))
    rests(bishop, 'L')
    stances.act(duke, 'R', 'breast')
    rests(duke, 'L')
    lit(s, (-.4, .6, .65), (1.35, 1.06, .84), (.75, .4, -.5), (1.2, .8, 1.9), (.42, .36, .52), seen=True)


# ---- Mooring Lights

@scene('crowd/collar')
def collar(s):
    """She has him by the collar, and pulls. He says "thank you" to each of the steps."""
    mira = s.person('mira', (-2.6, 0, 0), 60, 'angry')
    ansel = s.person('ansel_oilskin', (2.4, -2.6, .2), -58, 'surprised')
    mira.spine(bow=-6)
    ansel.spine(bow=20)
    regard_each_other(mira, ansel, (-26, 30), (4, -8), times=4)
    near(s, 158, 520, x=800)
    lapel = ansel.v[g.vertex((.5, 5.1))] + ansel.R['spine01'] @ np.array([0, 0, .25])
    fist = lapel + unit(mira.at['upperarm01.R'] - lapel) * .8 + (0, .25, .2)
    fold = unit((.25, 1, 0))
    g.grip(mira, 'R', g.Rod(fist + fold, fist - fold, .12), fist, (-.25, .2, 1), wish=(.7, -.8, .1))
    drawn(ansel, lapel, fist, .55)
    rests(mira, 'L')
    mug = ansel.at['root'] + ansel.R['root'] @ np.array([1.9, 2.6, 3.])
    g.grip(ansel, 'L', g.Rod(mug + (0, 1, 0), mug - (0, 1, 0), .42), mug, (.3, 0, 1), wish=(.7, -1, -.1))
    s.add(*holding.mug(mug, np.eye(3)))
    rests(ansel, 'R')
    in_fog(s)


@scene('caperoad/smooth')
def below_the_names(s):
    """Her hand lies on the smooth place. It's cold, and just as long as a name."""
    her = s.heroine((-3.2, 0, -.2), 62, 'neutral')
    him = s.person('elias', (4.1, 0, -.3), -56, 'sad')
    kneels(her, 2.6)
    kneels(him, 1.6)
    her.spine(bow=12, lean=3)
    him.spine(bow=20, lean=-4)
    her.hangs = 0.
    near(s, 142, 500, x=835, rise=4)
    place = spot(s, 815, 1035, -1.2)
    lies(her, 'L', place, (.85, .5, 0), (0, 0, 1), (.4, -1, .1), .2, firm=True)
    lies(her, 'R', thigh(her, 'R', .62) + (0, 1.3, 0), her.R['root'] @ np.array([.4, -.1, 1]))
    for side, k in (('R', .4), ('L', -.4)): lies(him, side, thigh(him, side, .62) + (0, 1.2, 0), him.R['root'] @ np.array([k, -.1, 1]))
    regards(her, place, -64, 5, -14)
    regards(him, her, 34, -8)
    lit(s, (.1, .6, .8), (1.1, .8, .85), (.7, .4, -.6), (1.7, .95, 1.2), air=(.42, .36, .58), seen=True)


@scene('weather/wipes')
def wipes(s):
    """From outside: he has breathed on the glass, and wipes it with his sleeve. He looks down at the cottage, and she at him."""
    him = s.person('elias', (1.55, 0, .2), -12, 'shy')
    her = s.heroine((-2.95, 0, -.9), 30, 'shy')
    him.spine(bow=12, lean=-5)
    her.spine(bow=4, lean=5)
    her.hangs = 0.
    near(s, 156, 500, x=800, turn=2, rise=-5)
    # The edge of his fist and of his forearm lie on the pane, which is before him.
    fist = spot(s, 1000, 985, 3.1)
    g.relaxed(him, 'L', 3.6, 0, thumb=(30, 34, 30))
    g.arm(him, 'L', fist, (-.86, .5, .08), (.42, .8, .42), (1, -.5, .9))
    rests(him, 'R')
    rests(her, 'L', 'R')
    regards(him, (-4., -8., 14.), 6, -4)
    regards(her, him, -20, 2, 5)
    lit(s, (-.2, .35, .95), (.95, .8, .74), (.4, .5, -.75), (2.3, 1.6, .8), air=(.34, .32, .5), seen=True)


def baked_apple(at, size=.72):
    """Wrinkled from the oven, burst at one side, with a clove in it."""
    at, t = np.asarray(at, float), np.linspace(0, np.pi, 110)
    hollow = np.exp(-(np.sin(t) / .3) ** 2)
    pr = np.c_[np.maximum(np.sin(t), .004) ** .85, .84 * np.cos(t) - .3 * hollow * (t < 1.5) + .1 * hollow * (t > 1.6)] * size
    a = np.linspace(0, 2 * np.pi, 200, endpoint=False)
    folds = .014 * np.sin(a * 21 + 3 * np.sin(t[:, None] * 4)) + .02 * np.sin(a * 5 + 1) + .01 * np.sin(a * 47 + 9 * t[:, None])
    burst = np.exp(-((a - 1.25 - .12 * np.sin(t[:, None] * 7)) / .13) ** 2) * smooth(.35, .7, t[:, None]) * smooth(2.3, 1.6, t[:, None])          # its flesh comes out there
    shape = lambda x, _: x * (1 + folds + .07 * burst)[..., None] ** (1, .3, 1)
    skin = p.linear('#b23a24') * (1 - smooth(1.1, .15, t)[:, None, None]) + p.linear('#d88a3c') * smooth(1.1, .15, t)[:, None, None]
    color = skin * (1 + 9 * folds[..., None]) * (1 - burst[..., None]) + p.linear('#f2cf86') * burst[..., None]
    top = at + (0, .5 * size, 0)
    clove = at + (.32 * size, .72 * size, .45 * size)
    return [props.lathe(pr, (at, np.eye(3)), np.clip(color, .01, 2).reshape(-1, 3), p.WET, 200, shape, shine=.75, gloss=45), props.tube([top, top + (.04, .3 * size, 0), top + (.14, .62 * size, .03)], [.05, .035, .05], '#4a2c1c'),
            props.tube([clove - (.05, .12, .06), clove + (.03, .1, .05)], [.035, .05], '#3a2014'), props.tube([clove + (.02, .08, .04), clove + (.05, .15, .07)], [.09, .05], '#4a2a1a')]


@scene('weather/apple')
def apple(s):
    """There's only the one. It steams, and it's raining into it."""
    tilda = s.person('tilda', (0, 0, 0), 6)
    tilda.hangs = 1
    tilda.spine(bow=7)
    g.look(tilda, 2, 5, 4)
    R = tilda.R['root']
    at, dish = tilda.at['spine01'] + R @ np.array([0, -.6, 3.5]), np.array([(.003, .02), (.5, .02), (.55, 0), (.6, .05), (.98, .3), (1.04, .35), (1, .37), (.58, .14), (.003, .1)]) * 1.12
    s.add(props.lathe(dish, (at, np.eye(3)), '#eee6dc', p.WET, 120, shine=.7, gloss=60), props.tube([at + (1.14 * np.cos(a), .405, 1.14 * np.sin(a)) for a in np.linspace(0, 2 * np.pi, 90)], .03, '#3c5e9a', p.WET),
          props.lathe([(.002, .2), (.74, .2)], (at, np.eye(3)), '#a8602a', p.WET, shine=1., gloss=70), *baked_apple(at + (0, .72, 0)))
    for side, m in (('R', -1), ('L', 1)): g.grip(tilda, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .9), at + (0, .06, 0), R @ np.array([m, -.35, .3]), wish=(.7, -1, -.1))
    s.view(at=(tilda.at['head'] + at) / 2, scale=186, place=(800, 740), rise=13)
    lit(s, (-.4, .65, .65), (.98, 1., 1.12), (.75, .45, -.5), (1.2, .95, .7), air=(.46, .48, .6), lamps=[(at + (0, 1.2, .9), (.7, .42, .2), 2.2)], seen=True)


@scene('norrey/keeper')
def keeper(s):
    """He takes her hand. He'd been saying good evening to her for two months."""
    her = s.heroine((-2.9, 0, .5), 56, 'shy')
    old = s.person('tomas', (3., 0, .3), -52, 'happy')
    son = s.person('elias_coat', (-.35, 0, -5.2), 4, 'shy')
    her.spine(bow=4)
    old.spine(bow=12)
    regard_each_other(her, old, (-24, 26), (4, -4), times=4)
    near(s, 146, 470, her, old, x=800, turn=-4)
    shakes(her, 'R', old, 'R', (.1, 3.2, 2.), (.1, .2, 1))
    rests(old, 'L')
    rests(her, 'L')
    R = son.R['root'].copy()
    for side, m in (('L', 1), ('R', -1)): g.arm(son, side, son.at['root'] + R @ np.array([.5 * m, 1., -2.1]), R @ (-m, -.2, 0), R @ (0, 0, -1), (.6, -1, -.6))           # behind his back
    regards(son, old, 6, 3)
    for who in s.folk: who.wind = np.array([.6, .1, -.5])
    lit(s, (.15, .75, .75), (1.45, 1.2, .92), (.8, .4, -.5), (.8, .9, 1.3), air=(.5, .48, .64), seen=True)


# ---- Velvet Alibi

def purse(at, F, color='#8a2f4e'):
    """A small bag with a clasp; `at` is the middle of its foot."""
    put = lambda x, y, z: np.asarray(at, float) + F @ np.array([x, y, z], float)
    t = np.linspace(0, np.pi, 40)
    return [props.box(put(0, .5, 0), F, (2., 1., .8), color, soft=.2, sheen=.6, grain=20), props.box(put(0, .62, .4), F, (1.9, .62, .08), color, soft=.04, sheen=.8, grain=20), props.tube([put(-.82, .86, 0), put(-.8, 1.04, 0), put(.8, 1.04, 0), put(.82, .86, 0)], .075, '#d9b45a', p.METAL, shine=.8),
            *[props.lathe([(.01, .11), (.08, .07), (.11, 0), (.08, -.07), (.01, -.11)], (put(x, 1.16, 0), F), '#ecc878', p.METAL, shine=.8) for x in (-.07, .1)]]


@scene('slap/away')
def away(s):
    """She asks him when he knew, with her back to him."""
    her = s.heroine((-1.9, 0, 1.6), -8, 'angry')
    him = at_desk(s, 'sad', -22, (2.5, 0, -3.4))
    rests(her, 'L', 'R')
    g.look(her, -20, 10, 5)
    regards(him, her, 14, -4)
    near(s, 138, 500, her, x=590, rise=3)
    lit(s, (.5, .35, .75), (1.5, 1.02, .68), (-.8, .45, -.5), (1.5, .7, .4), (.36, .34, .5), seen=True)


# ---- The Glass Orchard

def mended(who, side, seen, color='#8ca4c0', part=.22, wide=.3, high=.34):
    """A patch on the sleeve of somebody in their final pose, with stitches round it; `seen`: from where it is looked at."""
    a, b = who.at['upperarm01.' + side], who.at['lowerarm01.' + side]
    d, aside = unit(b - a), .4 if side == 'L' else -.4                                        # a little away from the chest
    at, out = a + (b - a) * part, unit((seen - a) - (seen - a) @ d * d)
    F = np.stack([np.cross(-d, out), -d, out], 1)
    sleeve = [m for m in who.seated(figures.of(who, who.id, who.feeling)) if m.layer not in ('head', 'hair', 'hands')]
    q = (np.concatenate([m.v for m in sleeve]) - at) @ F
    q = q[(np.hypot(q[:, 0], q[:, 2]) < .82) & (np.abs(q[:, 1]) < high + .2) & (q[:, 2] > -.3)]
    q = np.c_[np.arctan2(q[:, 0], q[:, 2]), q[:, 1], np.hypot(q[:, 0], q[:, 2])]             # it lies round the arm
    q = q[np.abs(q[:, 0] - aside) < .6]
    q = q[np.argsort(-q[:, 2])]
    q = q[np.unique(np.floor(q[:, :2] / .1), axis=0, return_index=True)[1]]                  # the outermost of each spot
    curve = lambda a, y: np.stack([a ** 0, a, y, a * a, a * y, y * y], -1)
    fit = np.linalg.lstsq(curve(*q[:, :2].T), q[:, 2], rcond=None)[0]
    def on(x, y, lift):
        a = x / .7 + aside
        far = curve(a, y) @ fit + lift
        return np.stack([np.sin(a) * far, y, np.cos(a) * far], -1) @ F.T + at
    x, y = np.meshgrid(np.linspace(-wide, wide, 40), np.linspace(-high, high, 40), indexing='ij')
    patch = props.outward(p.Mesh(on(x, y, .07).reshape(-1, 3), props.grid(40, 40, False), color, p.CLOTH, 'props', sheen=.3, grain=26), at)
    edge = [(k, m * high, 0, m) for k in np.linspace(-wide, wide, 5) for m in (-1, 1)] + [(m * wide, k, m, 0) for k in np.linspace(-high, high, 6)[1:-1] for m in (-1, 1)]
    return [patch] + [props.tube(on(np.array([u - .08 * i, u + .06 * i]), np.array([v - .08 * j, v + .06 * j]), .09), .018, '#f2e2c0', sides=6) for u, v, i, j in edge]


@scene('splinter/shirt')
@gentle
def shirt(s):
    """She never looks at the places where he has mended his shirt: she is so near to one that she could count the stitches, and has a finger on it. He holds still."""
    him, her, ground = under_tree(s, 'shy', 'shy', 3.5, (14, -10))
    her.move = her.move - (0, 0, 2.6)
    him.spine(bow=2, lean=4, twist=-8)
    her.spine(bow=26, lean=10, twist=4)
    near(s, 188, 520, x=800, turn=-3, rise=5)
    for who in (him, her): rests(who, 'L', 'R')
    g.look(him, -40, 16, -6)
    him.looks_up = True
    patch = mended(him, 'R', s.camera.eye)
    s.add(*patch)
    sewn = patch[0].v.mean(0)
    points(her, 'R', sewn + unit(s.camera.eye - sewn) * .1, (.85, .4, -.1), (-.2, .4, .9), (.3, -1, .3))
    g.look(her, 16, 28, -6)
    her.looks_up, her.gaze = True, (14, -12)
    by_moon(s)
