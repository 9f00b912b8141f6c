"""Moments of "Velvet Alibi"."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import holding, props, stances, wardrobe
from hair import Head
from scenes.moonclub import alone
from scenes.smoke import laps, statement, taken_off, talk
from scenes.tricks import gold_crown


def by_fire(s):
    """At the hearth of an office at night, with the lights of the town behind the windows."""
    lit(s, (-.75, .12, .6), (1.5, .98, .62), (.8, .45, -.5), (.5, .62, 1.5), (.3, .3, .5), seen=True)


@scene('hat/hat')
def hat(s):
    """He catches it behind his back, without looking."""
    him, her = pair(s, 'vane', 'her', lids=1.)
    g.faces(him, her, down=14, tilt=-14, seen=10)
    R = him.R['root']
    held = him.at['root'] + R @ np.array([-1.05, 2.75, -.8])
    s.add(*props.hat(held + R @ np.array([.35, -.95, -.45]), R @ np.array([-.45, .3, -1]), R @ np.array([.1, 1, .3]), '#b9b2cc', '#4a4260'))
    holds(him, 'R', held, R @ np.array([.45, -.7, -.35]), R @ np.array([-.5, .2, -.5]), (.5, -1, -.9))
    g.touch(him, 'L', her, 'back')
    cups(her, 'L', him, 'R', up=2.5)
    g.touch(her, 'R', him, 'shoulderblade.L')
    lit(s, (-.6, .7, .35), (.78, .84, 1.1), (.8, .1, -.5), (1.7, 1.1, .7), (.36, .38, .62), seen=True)
    near(s, 134, 410, x=1005, turn=-26, rise=4)


@scene('dance/dance')
def dance(s):
    her, him = dances(s, 'her', 'vane', apart=2.7, feeling='shy')
    regards(her, him, -24, 12)
    regards(him, her, 24, 6)
    lit(s, (-.6, .6, .5), (1.25, .98, .74), (.8, .4, -.5), (1.3, .7, .6), (.42, .34, .46), seen=True)
    near(s, 180, 540, turn=-14)


@scene('carver/paper')
def paper(s):
    """He holds it out to her, and knows the figure."""
    her = s.heroine((-2.4, 0, .2), 50, 'sad')
    him = s.person('vane', (2.1, 0, -.5), -40, 'sad')
    him.spine(bow=5)
    her.spine(bow=6)
    near(s, 144, 430, turn=-4, x=825)
    at = spot(s, 868, 880, 2.2)
    F = frame((1, -.1, .3), (.1, 1, .15))
    s.add(*holding.leaf(at, F, (1.7, 2.2), holding.picture((1.7, 2.2), statement, '#f6ecd6'), .04))
    regards(him, her, 14, -4, 4)
    regards(her, him, -20, 0, 4)
    holding.holds(him, 'L', at - F[:, 1] * .5, F @ turn((0, 1, 0), 180), (1.7, 1.2, .03), wish=(.6, -1, 0))
    rests(him, 'R')
    rests(her, 'L', 'R')
    by_fire(s)


@scene('hold/hold')
def hold(s):
    """Her hand is on top of Vivienne's, on the wood."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (-2.4, .25, -.2), 44, 'sad')
    viv = slender(s.person('vivienne_bare', (2.4, 0, 0), -44, 'sad'), .8, .3)
    for who in (viv, her): who.spine(bow=16)
    g.look(viv, -26, 24, -8)
    g.look(her, 40, 20, 6)
    s.add(*props.table(2.9, 5.2, 1.1, '#9a4f38', width=16))
    lies(viv, 'R', (-.25, 3.02, 3.1), (-.9, 0, .35), wish=(1, -.3, .2), firm=True)
    g.touch(her, 'R', viv, 'handback.R', fingers=(1, 0, .5), wish=(1, -.7, .3), press=0., most=(22, 26, 16), spread=0, yaw=10)
    varnished(s, viv, 'R', shine=.3)
    rests(viv, 'L')
    rests(her, 'L')
    viv.minds = her.minds = viv.at['finger3-1.R']
    s.add(*taken_off((-2.9, 4.7, 1.1), (-2.6, 4.3, .7)), *gold_crown(np.array([2.5, 2.94, 4.2]), turn((0, 1, 0), 24), .56))
    lit(s, (.35, .85, .35), (1.35, 1., .74), (-.75, .4, -.5), (1.1, .5, .9), (.36, .3, .46), seen=True)
    s.view(at=(0, 5.4, 0), scale=158, place=(805, 740), rise=16)


@scene('sing/sing')
def sing(s):
    """Both hands round the microphone, and all the light on her."""
    her = s.heroine((.1, 0, 0), 20, 'sad', mouth=.6)
    her.spine(bow=-4, lean=3)
    g.look(her, 24, -2, 9)
    her.gaze = (8, 2)                                                         # that's where the bar is
    top = her.v[g.MOUTH] + her.R['head'] @ np.array([-.2, -.85, .95])
    foot = top + (-.9, -8, .9)
    s.add(*props.microphone(top, foot))
    g.grip(her, 'R', g.Rod(top, foot, .05), top + (foot - top) * .13, (-.6, 0, .8), wish=(.7, -1, 0))
    g.grip(her, 'L', g.Rod(top, foot, .05), top + (foot - top) * .245, (.7, 0, .7), wish=(.7, -1, 0))
    lit(s, (-.3, .85, .45), (1.7, 1.3, .86), (.8, .35, -.5), (1.5, .5, .9), (.28, .22, .4), seen=True)
    near(s, 244, 540, x=800, turn=4)


def in_tram(s):
    """The light of little lamps, with the town behind the windows."""
    lit(s, (.35, .8, .45), (1.35, 1.02, .68), (-.75, .35, -.55), (.5, .65, 1.4), (.4, .34, .48), seen=True)


def plush(s, seat):
    """The seat for two, in red, with a rail of brass."""
    look = dict(kind=p.CLOTH, sheen=.6, grain=18)
    s.add(props.box((0, seat - .95, -.2), np.eye(3), (17, 2, 5.4), '#a8446c', soft=.5, **look), props.box((0, seat + 2.7, -2.9), np.eye(3), (17, 7.4, 1.5), '#a8446c', soft=.6, **look),
          props.tube([(-8.4, seat + 6.6, -2.7), (8.4, seat + 6.6, -2.7)], .24, '#d9b45a', p.METAL, shine=.8))


@scene('tram/beside')
def beside(s):
    """He has the window, on the side that nobody sits on, and both tickets. She has turned to him, with a hand at her pearls."""
    him = s.person('vane_scarf', (-3., 0, -.2), 6, 'neutral')
    her = s.heroine((2.8, 0, .1), -4, 'neutral')
    seat = g.floor(him) + 4.2
    for who in (him, her): sits(who, 4.2)
    him.spine(bow=6, lean=-3, twist=12)
    her.spine(bow=6, lean=-10, twist=-30)
    plush(s, seat)
    at = him.at['spine01'] + him.R['root'] @ np.array([.1, -1.6, 2.9])
    for k, tilt in enumerate((12, -6)):
        F = turn((0, 0, 1), tilt) @ turn((1, 0, 0), -24)
        s.add(props.box(at + (0, .42, .03 * k), F, (.62, 1.15, .015), '#f2dfb0', soft=.004), props.box(at + (0, .42, .03 * k + .01), F, (.46, .12, .015), '#b8404a', soft=.004))
    holds(him, 'R', at, (.6, .5, .4), (-.3, .4, .85), (.6, -1, -.1))
    laps(him, 'L')
    laps(her, 'L')
    talk(him, her)
    opens(s)
    stances.act(her, 'R', 'throat')
    s.view(at=(0, seat + 5.3, 0), scale=128, place=(806, 760), rise=4)
    in_tram(s)


@scene('tram/tram')
def tram(s):
    """The tram leans over at the bend, and she leans against a shoulder, which stays where it is. He looks at that, and holds quite still."""
    him = s.person('vane_scarf', (-2., 0, -.2), -6)
    her = s.heroine((2.1, 0, .9), 6, 'happy', lids=1.)
    seat = g.floor(him) + 4.2
    sits(him, 4.4)
    sits(her, 3.7)
    him.spine(bow=-2, lean=-3)
    her.spine(bow=-16, lean=-20)
    g.look(him, 24, 12, 5)
    g.look(her, -8, 8, -32)
    for side in 'LR': laps(him, side)
    folds_hands(her)
    without_locks(s, 'R')
    s.view(at=(-.1, seat + 6.4, 0), scale=140, place=(815, 705))
    in_tram(s)


@scene('tram/strap')
def strap(s):
    """He held on to the strap the whole way, sitting down."""
    him = slender(s.person('vane_scarf', (0, 0, 0), 8))
    ring = him.at['upperarm01.R'] + (.3, 4.6, 1.4)
    t = np.linspace(0, 2 * np.pi, 120)
    s.add(props.tube(ring + np.c_[.62 * np.sin(t), .72 * np.cos(t), 0 * t], .13, '#f6e8d0', p.WET, shine=.6, gloss=40))
    low = ring - (0, .72, 0)
    g.grip(him, 'R', g.Rod(low - (1, 0, 0), low + (1, 0, 0), .13), low, (-.1, .2, 1), wish=(.5, -1, .3))
    alone(s, him, g.ARM['R'])
    s.view(at=ring, scale=255, place=(742, 830))
    in_tram(s)


def without_locks(s, side):
    """The heroine's hair lies on her back on one side, and doesn't come out under her chin."""
    grows, m = s.hair, 1 if side == 'L' else -1
    def stays(lock):
        x, y, z = Head(s.her).inside(lock.v).T
        return (x * m < .1) | (y > 7.) | (z < -.2)
    s.hair = lambda *which: [wardrobe.some(lock, stays(lock)[lock.f].all(1), lock.layer) for lock in grows(*which)]


@scene('wall/wall')
def wall(s):
    """A finger in a small round hole, up to the second joint."""
    her = s.heroine((-1.6, 0, 0), 76, 'sad')
    her.spine(bow=9)
    g.look(her, 54, 16, 6)
    without_locks(s, 'L')
    near(s, 190, 520, x=620)
    hole, wide = spot(s, 1076, 776, -3.4), .155
    sight = (hole - spot(s, 1076, 776, -4.4))[:2]                  # how the line on which we look into it runs aside
    way, b = unit((.74, .12, -.66)), unit((-.35, .85, -.35))
    f, wrist = way, hole - way * 1.5
    for _ in range(6):
        g.arm(her, 'L', wrist, f, b, (.3, -1, -.1))
        her.fingers('L', each=[(-12, 0, 0), (70, 90, 50), (76, 92, 50), (80, 94, 50)], thumb=(-30, 80, 80, 50, -40), spread=g._splay(0)).bend()
        f = unit(f + way - unit(g.tip(her, 'L', 2) - her.at['finger2-1.L']))
        wrist = wrist + hole - her.at['finger2-2.L'] + (0, .05, -.03)
    stances.act(her, 'R', 'throat')
    def inside(meshes):
        """What is behind the wall is seen only through the hole, and is dark."""
        for m in meshes:
            x = m.v - hole
            deep = x @ way
            finger = (np.abs(deep) < 1.2) & (np.linalg.norm(x - deep[:, None] * way, axis=1) < .2)
            own = finger & (x[:, 2] < 0)
            aside = x[:, :2] - x[:, 2:] * sight
            far = np.linalg.norm(aside, axis=1)[:, None]
            m.color = m.color * np.where(finger & (far[:, 0] < wide * 1.1), np.clip((.1 - deep) / .2, .04, 1), 1)[:, None]
            m.v = np.where(own[:, None], hole + np.c_[aside * np.minimum(1, wide / np.maximum(far, 1e-6)) + x[:, 2:] * sight, x[:, 2]], m.v)
        return meshes
    her.seated = inside
    t, r = np.linspace(0, 2 * np.pi, 60, endpoint=False), np.linspace(.01, 1, 8)
    s.add(p.Mesh(spot(s, 1076, 776, -4.6) + wide * 1.1 * np.stack([r[:, None] * np.cos(t), r[:, None] * np.sin(t), 0 * r[:, None] * t], -1).reshape(-1, 3), props.grid(8, 60), '#12081a', p.PLAIN))
    a = np.linspace(0, 2 * np.pi, 61)
    s.add(props.tube(hole + (wide + .012) * np.stack([np.cos(a), np.sin(a), 0 * a], 1), .02, '#c98478', p.PLAIN))
    lit(s, (-.4, .45, .7), (1.5, 1.05, .72), (.8, .35, -.5), (1.3, .6, .7), (.3, .24, .4), seen=True, lamps=[(hole + (-.5, 1.3, 1.6), (1.5, 1.05, .8), 2.4)])


@scene('sing/verse')
def verse(s):
    """There's a third line, which she has never found. It's the other one who says it."""
    viv = s.person('vivienne_bare', (-1.75, 0, .2), 60, 'sad', mouth=.55)
    her = s.heroine((2., 0, -.2), -56, 'sad')
    viv.spine(bow=3)
    her.spine(bow=6)
    g.look(viv, 58, -6, 5)
    g.look(her, -58, 12, 6)
    top = viv.v[g.MOUTH] + (.66, -1.05, .5)
    foot = top + (.5, -9, .6)
    s.add(*props.microphone(top, foot))
    rests(viv, 'L', 'R')
    rests(her, 'L', 'R')
    lit(s, (-.1, .9, .4), (1.7, 1.3, .9), (.8, .35, -.5), (1.4, .6, .9), (.28, .23, .42), seen=True)
    near(s, 206, 560)


def worn(there, at, size=.16):
    """A hole in a sole, about the size of a dime, with a frayed edge, and a card behind it: one sees a heart of it. `there` tells where a place of the sole is in the room."""
    def draw(pen, w, tall):
        t = np.linspace(0, 2 * np.pi, 60)
        heart = np.c_[16 * np.sin(t) ** 3, -13 * np.cos(t) + 5 * np.cos(2 * t) + 2 * np.cos(3 * t) + np.cos(4 * t)] / 34
        pen.rectangle([0, 0, w, tall], fill='#fbf5e8')
        pen.polygon([((.5 + .46 * x) * w, (.5 + .46 * y) * tall) for x, y in heart], fill='#c8202e')
    t, r = np.linspace(0, 2 * np.pi, 120, endpoint=False), np.linspace(.01, 1, 30)
    edge = 1 + .06 * np.sin(3 * t + 1) + .04 * np.sin(5 * t) + .03 * np.sin(11 * t) + .02 * np.sin(17 * t + 2)
    def patch(size, high, **k):
        x, z = (r[:, None] * edge * f(t) * size for f in (np.cos, np.sin))
        return p.Mesh(np.array([there(*at + (a, high, b)) for a, b in zip(x.ravel(), z.ravel())]), props.grid(30, 120), kind=p.PLAIN, layer='props', **k)
    u, v = (r[:, None] * edge * f(t) / 2.4 for f in (np.cos, np.sin))
    card = holding.picture((1.2, 1.2), draw, '#1a0f12')
    y, x = np.mgrid[:1:len(card) * 1j, :1:len(card) * 1j]
    card[..., :3] *= np.clip((.44 - np.hypot(x - .54, y - .56)) / .09, .25, 1)[..., None]              # the sole's shadow
    return [patch(size * 1.12, .01, color='#b07c58'), patch(size, 0, color='#ffffff', uv=np.stack([.5 + u, .5 - v], -1).reshape(-1, 2), texture=card)]
