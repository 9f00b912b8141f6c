"""Moments of "Velvet Alibi"."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, holding, props, stances
from scenes.smoke import at_table, club, laps, statement, taken_off, talk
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
    her, him = dances(s, 'her', 'vane', apart=2.7, feeling='happy', lids=1.)
    g.look(her, 40, 10, 18)
    g.look(him, -58, 16, 8)
    lit(s, (-.6, .6, .5), (1.25, .98, .74), (.8, .4, -.5), (1.3, .7, .6), (.42, .34, .46), seen=True)
    near(s, 196, 560, turn=-14)


@scene('slap/slap')
def slap(s):
    """It hurts more than you'd think, and it makes hardly any noise. Her arm is straight, and his head has gone with it."""
    him = s.person('vane', (-1.9, 0, 0), 34, 'sad', lids=1., mouth=.35)
    her = s.heroine((2.6, .5, .4), -62, 'angry', mouth=.2)
    him.spine(bow=-6, lean=-12, twist=-18)
    her.spine(bow=8, lean=-6, twist=-12)
    g.look(him, -34, 4, -26)
    g.look(her, -52, 2, 6)
    g.touch(her, 'R', him, 'cheek.L', (-.55, .75, -.1), wish=(.5, -.5, 0), spread=5, press=0, most=(14, 14, 10), thumb=(0, 6, 6))
    rests(her, 'L')
    rests(him, 'L', 'R')
    g.arm(him, 'R', him.at['upperarm01.R'] + (-1.2, -4.1, .9), (-.1, -1, .2), (-1, 0, .4), (.4, 0, -1))
    by_fire(s)
    near(s, 142, 520, x=800, turn=-10)


@scene('shake/shake')
def shake(s):
    """She has taken his hand off the table, and goes on holding it."""
    him, her, ground, top, shines, glass = at_table(s, '', feelings=('sad', 'sad'), apart=6.4, lamp=(1.7, .5))
    s.things = [m for m in s.things if np.linalg.norm((m.v.mean(0) - glass)[[0, 2]]) > .5]                       # he has finished it
    her.move = her.move + (-.35, 0, 1.5)
    her.spine(bow=24)
    talk(him, her)
    joined(him, 'R', her, 'R', (-.3, top + 1.75, 2.6), (1, .25, .1), (-.8, -.65, .1), (.1, .2, 1), (.8, -1, -.1), (.8, -.8, -.2), deep=-.3)
    him.fingers('R', each=[(22, 46, 30), (26, 54, 36), (30, 58, 40), (32, 54, 28)], thumb=(42, 22, 20, 10), spread=g._splay(0)).bend()
    rests(her, 'L')
    laps(him, 'L')
    s.view(at=(-.2, ground + 11.8, 0), scale=124, place=(810, 680), rise=6)
    club(s, lamps=[(shines, (2., 1.3, .7), 2.6)])


@scene('carver/paper')
def paper(s):
    """He holds it out to her, and knows the figure."""
    him = s.person('vane', (-2.1, 0, -.5), 40, 'sad')
    her = s.heroine((2.4, 0, .2), -52, 'sad')
    him.spine(bow=5)
    her.spine(bow=6)
    near(s, 156, 430, turn=4)
    at = spot(s, 765, 870, 2.2)
    F = frame((1, .1, -.3), (-.1, 1, .15))
    s.add(*holding.leaf(at, F, (1.7, 2.2), holding.picture((1.7, 2.2), statement, '#f6ecd6'), .04))
    regards(him, her, -14, 4, 4)
    regards(her, him, 20, 0, -4)
    holding.holds(him, 'R', at - F[:, 1] * .5, F @ turn((0, 1, 0), 180), (1.7, 1.2, .03), wish=(.6, -1, 0))
    rests(him, 'L')
    rests(her, 'L', 'R')
    by_fire(s)


@scene('hold/hold')
def hold(s):
    """Her hand is on top of Vivienne's, on the wood."""
    viv = s.person('vivienne_bare', (-2.4, 0, 0), 44, 'sad')
    her = s.heroine((2.4, .25, -.2), -44, 'sad')
    for who in (viv, her): who.spine(bow=16)
    g.look(viv, 26, 24, 8)
    g.look(her, -40, 20, -6)
    s.add(*props.table(2.9, 5.2, 1.1, '#9a4f38', width=16))
    lies(viv, 'L', (.25, 3.02, 3.1), (.9, 0, .35), wish=(1, -.3, .2), firm=True)
    g.touch(her, 'L', viv, 'handback.L', fingers=(-1, 0, .1), wish=(1, -.7, .3))
    rests(viv, 'R')
    rests(her, 'R')
    viv.minds = her.minds = viv.at['finger3-1.L']
    s.add(*taken_off((-3.3, 4.6, 3.3), (-3., 4.2, 2.9)), *gold_crown(np.array([1.5, 2.94, 4.55]), turn((0, 1, 0), -24), .56))
    lit(s, (.35, .85, .35), (1.35, 1., .74), (-.75, .4, -.5), (1.1, .5, .9), (.36, .3, .46), seen=True)
    s.view(at=(0, 5.4, 0), scale=158, place=(805, 740), rise=16)


@scene('sing/sing')
def sing(s):
    """Both hands round the microphone, and all the light on her."""
    her = s.heroine((.1, 0, 0), 20, 'happy', lids=1., mouth=.6)
    her.spine(bow=-4, lean=3)
    g.look(her, 24, -2, 9)
    top = her.v[g.MOUTH] + her.R['head'] @ np.array([-.2, -1.1, .95])
    foot = top + (-.9, -8, .9)
    s.add(*props.microphone(top, foot))
    g.grip(her, 'R', g.Rod(top, foot, .05), top + (foot - top) * .13, (-.6, 0, .8), wish=(.7, -1, 0))
    g.grip(her, 'L', g.Rod(top, foot, .05), top + (foot - top) * .245, (.7, 0, .7), wish=(.7, -1, 0))
    lit(s, (-.3, .85, .45), (1.7, 1.3, .86), (.8, .35, -.5), (1.5, .5, .9), (.28, .22, .4), seen=True)
    near(s, 244, 540, x=800, turn=4)


@scene('tram/tram')
def tram(s):
    him = s.person('vane', (-1.55, 0, -.2), 10)
    her = s.heroine((1.15, -.9, .1), -8, 'happy', lids=1.)
    g.look(him, 22, 6, 4)
    her.spine(lean=-8)
    g.look(her, -10, 10, -24)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    lit(s, (.35, .8, .45), (1.35, 1.02, .68), (-.75, .35, -.55), (.5, .65, 1.4), (.4, .34, .48), seen=True)
    s.view(at=(-.2, 6.6, 0), scale=168, place=(830, 680))


@scene('reel/reel')
def reel(s):
    """Under a heap of paper crowns she meets herself, and the dial lights her from below."""
    her = s.heroine((-1.3, 0, 0), 24, 'sad')
    viv = s.person('vivienne', (2.9, 0, -3.4), -22, 'sad')
    her.spine(bow=10, lean=3)
    viv.spine(bow=6)
    near(s, 160, 430, her, x=630, rise=9)
    F = furniture.ahead(-10) @ turn((0, 0, 1), -28)
    things, place = furniture.recorder(spot(s, 860, 1130, 2.1), F, .7)
    low = place(2.1, -1.9)
    s.add(*things, *props.table(low[1], low[2] + 1.2, low[2] - 4, '#5a2c36'), *furniture.crowns(place, F, .7))
    g.look(her, 30, 24, 8)
    regards(viv, place(0, .4), 0)
    held = place(.1, 2.4, 2.7)                                               # one of them is in her hand
    up = unit((.35, .8, .35))
    side = unit(np.cross(up, (0, 0, 1)))
    s.add(*furniture.crown(held, np.stack([np.cross(up, side), up, side], 1), '#d8763e', .62))
    holds(her, 'R', held - side * .58 + up * .14, (.9, .2, .2), (-.2, -.5, .85), (.6, -1, -.1))
    rests(her, 'L')
    stances.act(viv, 'R', 'breast')
    rests(viv, 'L')
    lit(s, (-.5, .5, .6), (.5, .42, .58), (.8, .4, -.5), (.9, .5, 1.2), (.28, .24, .42), seen=True, lamps=[(place(1.6, 1.6, -.6), (3., 1.9, .9), 2.8)])


@scene('wall/wall')
def wall(s):
    """A finger in a small round hole, up to the second joint."""
    her = s.heroine((-1.6, 0, 0), 76, 'sad')
    her.spine(bow=9)
    g.look(her, 54, 16, 6)
    near(s, 152, 520, x=640)
    hole = spot(s, 1013, 731, -2.6)
    way, b = unit((.84, .2, -.5)), unit((-.2, .2, -.95))
    f, wrist = way, hole - way * 1.5
    for _ in range(6):
        g.arm(her, 'L', wrist, f, b, (.3, -1, -.1))
        her.fingers('L', each=[(-14, 0, 0), (55, 65, 30), (62, 70, 32), (66, 72, 34)], thumb=(26, 30, 30), spread=g._splay(0)).bend()
        f = unit(f + way - unit(g.tip(her, 'L', 2) - her.at['finger2-1.L']))
        wrist = wrist + hole - her.at['finger2-2.L'] - way * .1
    rests(her, 'R')
    def inside(meshes):
        for m in meshes:
            x = m.v - hole
            deep = x @ way
            own = (np.abs(deep) < .8) & (np.linalg.norm(x - deep[:, None] * way, axis=1) < .2)
            m.color = m.color * np.where(own, np.clip((.06 - deep) / .16, .03, 1), 1)[:, None]
            m.v = np.where((own & (deep > .05))[:, None], hole + x * (.1, .1, 0) - (0, 0, .1), m.v)
        return meshes
    her.seated = inside
    t, r = np.linspace(0, 2 * np.pi, 60, endpoint=False), np.linspace(.01, 1, 8)
    s.add(p.Mesh(hole + np.stack([.155 * r[:, None] * np.cos(t), .169 * r[:, None] * np.sin(t), 0 * r[:, None] * t], -1).reshape(-1, 3), props.grid(8, 60), '#12081a', p.PLAIN))
    lit(s, (-.4, .45, .7), (1.5, 1.05, .72), (.8, .35, -.5), (1.3, .6, .7), (.3, .24, .4), seen=True)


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


def worn(there, at, size=.33):
    """A hole in a sole, with a frayed edge, and the corner of a card that is larger than it. `there` tells where a place of the sole is in the room."""
    def draw(pen, w, tall):
        q = lambda points, x=0., y=0., k=1.: [((x + a * k) * w, (y + b * k) * tall) for a, b in points]
        pen.polygon(q([(.17, .2), (.2, .15), (1.1, .02), (1.2, 1.1), (.3, 1.1)]), fill='#fbf5e8')
        pen.line(q([(.29, .31), (.42, .29), (.36, .49)]), fill='#c8202e', width=int(w * .045), joint='curve')
        t = np.linspace(0, 2 * np.pi, 60)
        heart = np.c_[16 * np.sin(t) ** 3, -13 * np.cos(t) + 5 * np.cos(2 * t) + 2 * np.cos(3 * t) + np.cos(4 * t)] / 34
        for x, y, k in ((.385, .62, .17), (.65, .4, .3), (.7, .8, .3)): pen.polygon(q(heart, x, y, k), fill='#c8202e')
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


@scene('booth/sofa')
def sofa(s):
    """He leans back, with his feet over the end. He has a hole in his left shoe, about the size of a dime, with a playing card in it."""
    him = s.person('marlow', (0, 0, 0), -3, 'happy')
    hip = him.at['root'].copy()
    g._tip(him, (1, 0, 0), -50)
    for side, m in (('L', -1), ('R', 1)): him.rotate('upperleg01.' + side, (0, 0, 1), 7 * m)
    sits(him, None, 40, 4)
    lies_down(him)
    him.spine(bow=22, lean=4)
    g.look(him, 6, 6, 8)
    s.add(*furniture.sofa(hip + (.3, -1.1, 0), -5.8, 4.2, 1, arms=(2.1, -.2)))
    shoes(s, him, '#3a2420', '#7a5240')
    # Worn soles, with heels; behind the hole lies the card.
    low = him.rest[g._SKIN, 1].min()
    for side in 'LR':
        F, start, at = him.R['foot.' + side], him.start('foot.' + side), him.at['foot.' + side]
        there = lambda x, y, z: (np.array([x, low + y, z]) - start) @ F.T + at
        heel = props.lathe([(.01, -.36), (.4, -.36), (.44, -.33), (.46, 0)], (there(start[0], 0, start[2] - .28), F), '#33201c', p.WET, shape=lambda x, t: x * (1, 1, 1.18), shine=.3)
        s.add(*him.seated([heel] + (worn(there, him.start('toe2-1.L') * (1, 0, 1) + (0, -.11, -.1)) if side == 'L' else [])))
    s.view(at=hip, scale=126, place=(800, 1060), distance=24, rise=8)
    g.touch(him, 'R', him, 'belly')
    g.touch(him, 'L', him, 'handback.R')
    lit(s, (-.6, .6, .5), (1.45, 1.08, .74), (.8, .35, -.5), (1.3, .6, .8), (.36, .3, .44), seen=True)
