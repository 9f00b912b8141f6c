"""Moments of the first two evenings of "Velvet Alibi" at which somebody does what the line tells: a curtain is held aside, a sofa pushed, a key turned."""
import copy
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import hats
import paint as p
import costumes, furniture, hairstyles, holding, people, props, stances, tailor
from scenes.smoke import club, court_shoe, laps, stool, talk
from scenes.tellings import dab
from scenes.tricks import booth
from scenes.wednesday import UP, office_door


# The man with the bucket.
people.PEOPLE['plasterer'] = copy.copy(people.PEOPLE['tomas'])


@hairstyles.style('plasterer', shade='#5a5048')
def cropped(head, rng, id): return hairstyles.crop(head, rng, '#8a7c70', .5, .2, height=.08, way=(.6, .2, .5))


@costumes.outfit('plasterer')
def whites(o):
    """What was white before: a shirt with short sleeves, and an apron."""
    tailor.trousers(o, '#b8b2a8')
    shirt = tailor.shirt(o, '#d8cfc0', sleeve=tailor.ROLLED, open_=.3, plain=True)
    tailor.apron(o, shirt, '#e6e0d4', dark='#d6cfc2', bib=(.95, 2.4), pocket=(0, 1.5, .6, .8))


@hats.wears('plasterer')
def cap(head, hair):
    """Folded of paper, against what drips."""
    paper = '#efe6d2'
    return [hats.lathe(head, hats.Fit(head, hair, up=.1, room=.1, aside=0, lean=-4, height=.34, spread=3), [(.98, 0, paper), (1.05, .02, paper), (1.02, .5, paper), (.98, .52, paper), (.001, .5, paper)])]


def drape(at, to, high, color='#8a2440', seed=1, deep=.3):
    """A curtain's edge, which hangs from above and is drawn to where a hand holds it. `at`: its upper end, `to`: how far to the right it reaches there and below that."""
    u, v = np.meshgrid(np.linspace(0, 1, 260), np.linspace(0, 1, 90), indexing='ij')
    held = np.exp(-((v - .42) / .2) ** 2)
    wide = to * (1 - .42 * held)
    fold = np.sin(u * 26 + seed + 1.2 * v) * deep * (1 - .5 * held)
    m = p.Mesh(np.stack([at[0] + wide * u, at[1] - high * v, at[2] + fold], -1).reshape(-1, 3), props.grid(260, 90, False), color, p.CLOTH, 'props', sheen=.6, grain=18)
    if m.normals[:, 2].mean() < 0: m.f = m.f[:, ::-1]
    return m


@scene('booth/decent')
def decent(s):
    """Are you decent? Vivienne leans in, with an arm up and the curtain in her hand. She has lipstick on. The other one turns round on her stool."""
    her = s.heroine((-2.8, 0, 1.2), 40, 'surprised')
    viv = slender(s.person('vivienne', (1.9, 0, -.7), -26, 'happy'))
    ground = g.floor(her)
    sits(her, 4.4)
    s.add(stool(her, ground))
    her.spine(bow=4, lean=4)
    g.stand(viv, 'L', 1.3, .6, 9)
    viv.spine(bow=9, lean=-9, twist=10)
    regard_each_other(her, viv, (-24, 26), (6, -9), times=4)
    fold = viv.at['upperarm01.L'] + (1.5, 2.4, -1.1)
    s.add(drape(fold + (2.7, 8.2, -.15), -4.65, 19.5))
    g.grip(viv, 'L', g.Rod(fold + (0, 1, 0), fold - (0, 1, 0), .2), fold, (.2, .1, 1), wish=(1, -.4, .1))
    stances.act(viv, 'R', 'hip')
    laps(her, 'L')
    laps(her, 'R')
    booth(s)
    s.view(at=(.2, ground + 12.2, 0), scale=112, place=(810, 640), rise=4)


@scene('booth/lately')
def lately(s):
    """Sit down, darling: she has, with an arm along the sofa's back. Has she moved it lately? Vivienne bends over that from behind, and strokes it as one does somebody else's dog."""
    her = slender_heroine(s, (-2.4, 0, .5), 12, 'neutral')
    viv = slender(s.person('vivienne', (3.1, 0, -5.), -26, 'neutral'))
    ground = g.floor(her)
    sits(her, 4.)
    her.spine(bow=-4, lean=-6, twist=22)
    seat = ground + 4.
    s.add(*furniture.sofa((1.2, seat, .4), UP, 13.4, arms=(-1,), sunk=[(-3.4, .4)]))
    on_seat(her, seat, 3.4)
    viv.spine(bow=38, lean=2)
    regard_each_other(her, viv, (-24, 20), (6, -8), times=4)
    back = seat + 4.62
    for side, x, m in (('R', 1.9, 1), ('L', 4.4, -1)):
        top = np.array([x, back, -3.2])
        g.grip(viv, side, g.Rod(top + (m, 0, 0), top - (m, 0, 0), .75), top, (0, .8, .6), wish=(1, -.5, -.1))
    laps(her, 'R')
    lies(her, 'L', (1.1, back + .75, -3.1), (1, -.1, -.1), wish=(.7, .3, -.4), curl=1.4)
    booth(s)
    s.view(at=(0, seat + 3.4, 0), scale=104, place=(820, 900), distance=50, rise=9)


@scene('booth/pushes')
def pushes(s):
    """She pushes the sofa, with both hands on its arm, and it goes easily. Behind it there is a hole in the wallpaper."""
    her = s.heroine((-3.2, 0, .2), 38, 'surprised')
    viv = slender(s.person('vivienne', (1.2, 0, -.6), 52, 'neutral'))
    ground = g.floor(her)
    g.stand(her, 'R', 1.3, .5, 8)
    her.spine(bow=15, lean=8)
    g.stand(viv, 'L', 1.6, 1.4, 10)
    viv.spine(bow=34, lean=2)
    s.add(*furniture.sofa((11.3, ground + 4.2, -1.9), UP, 14, high=6.8, arms=(-1,)))
    for side, z in (('R', .9), ('L', -.4)): lies(viv, side, (3.6, ground + 7.15, z), (1, 0, .1), (-.2, 1, 0), wish=(.8, -1, -.1), curl=1.2, firm=True)
    s.view(at=(.2, ground + 10.6, 0), scale=100, place=(810, 680), rise=5)
    regards(viv, her, 16, -3)
    g.look(her, 30, 9, 6)
    her.looks_up, her.gaze = True, (14, -8)
    rests(her, 'L')
    stances.act(her, 'R', 'throat')
    booth(s)


def ajar(meshes, at, degrees):
    """Something that was built round the origin, turned about its upright, and at a place."""
    F = turn((0, 1, 0), degrees)
    for m in meshes: m.v, m._n = m.v @ F.T + at, None
    return meshes


@scene('club/tries')
def tries(s):
    """The office is locked. Vivienne bends to the keyhole, and has scratched beside it with her key. The other one still has a shoe in her hand, and holds the other hand out for it."""
    her = slender_heroine(s, (-2.6, 0, .9), 46, 'angry')
    viv = slender(s.person('vivienne', (.45, 0, -1.1), 62, 'sad'))
    ground = g.floor(her)
    scratches = [props.tube([(-3.5 + a, ground + 8.9 + b, .13), (-3.5 + c, ground + 8.9 + d, .13)], .016, '#7a4c16', p.PLAIN, sides=6) for a, b, c, d in ((-.27, .25, -.14, -.1), (.16, .05, .28, -.3), (-.28, -.2, -.18, -.5))]
    hole = [props.lathe([(.01, .01), (.12, .01)], ((-3.5, ground + 8.9, .12), UP[:, [0, 2, 1]]), '#120a12', p.PLAIN), props.box((-3.5, ground + 8.7, .12), UP, (.11, .36, .02), '#120a12', p.PLAIN, soft=.004)]
    s.add(*ajar([*office_door(ground, 0), props.box((-17, 2, -.4), UP, (10, 26, .6), '#4e1c34', p.CLOTH, sheen=.4, grain=16), *scratches, *hole], (5.3, 0, 1.52), -48))
    lock = (5.3, 0, 1.52) + turn((0, 1, 0), -48) @ (-3.5, ground + 8.9, .13)
    g.stand(viv, 'R', 1.2, .6, 6)
    viv.spine(bow=27, lean=4)
    her.spine(bow=8, lean=6)
    way = unit((-.8, .1, .6))
    ring = lock + (-.1, .14, .1) + way * 1.18
    s.add(*holding.key(ring, np.stack([np.cross(-way, (0, 1, 0)), -way, (0, 1, 0)], 1), '#d8dce8', holding.ring))
    holds(viv, 'R', ring + way * .12, (.95, .1, -.2), (-.1, .75, .65), (.6, -.8, -.1))
    tucks(viv, 'L')
    viv.looks_up, viv.gaze, viv.minds = True, (16, -14), lock
    g.look(viv, 36, 18, 6)
    g.relaxed(her, 'L', .7, 1.5)
    g.arm(her, 'L', her.at['upperarm01.L'] + (.55, -3.9, 2.5), (.9, -.05, .45), (.1, -1, .3), (.3, -1, -.3))
    regards(her, viv, -20, 3)
    fist = her.at['upperarm01.R'] + (.6, -3., 2.3)
    toe, up = unit((.15, -1, .2)), unit((-1, -.1, .3))
    F = np.stack([toe, unit(up - (up @ toe) * toe), unit(np.cross(toe, up))], 1)
    s.add(*court_shoe(fist - F @ np.array([1.15, -.3, 0]), F, '#c8324a'))
    g.grip(her, 'R', g.Rod(fist - toe, fist + toe, .26), fist, (-.6, .1, .8), (.7, -1, -.2))
    s.view(at=(.4, ground + 11.4, 0), scale=112, place=(810, 640), rise=4)
    club(s, (-.4, .6, .7))


def trowel(tip, way, face):
    """Its blade ends at `tip`, comes along `way`, and shows its `face`. Gives its meshes, and the middle of its handle."""
    F = frame(unit(way), unit(face))[:, [0, 2, 1]]
    q = lambda a, b, c=0.: tip + F @ np.array([a, b, c])
    blade = p.Mesh([q(*c) for c in ((0, 0), (-.4, .3), (-1.3, .36), (-1.3, -.36), (-.4, -.3))], np.array([(0, 1, 2), (0, 2, 3), (0, 3, 4)]), '#b4bccc', p.WET, 'props', shine=.7, gloss=20)
    return [props.outward(blade, q(-.7, 0, -1)), props.tube([q(-1.2, 0, .02), q(-1.5, 0, .3), q(-1.75, 0, .34)], .05, '#9a9eae', p.METAL), props.tube([q(a, 0, .34) for a in (-1.72, -1.9, -2.4, -2.85, -2.9)], [.1, .13, .15, .12, .03], '#b5763c', p.WET, shine=.3)], q(-2.3, 0, .34)


@scene('booth/fills')
def fills(s):
    """A man with a bucket does the hole. Vivienne stands behind him in her coat, and tells him how: she points at it over his shoulder."""
    him = slender(s.person('plasterer', (.35, 0, -1.5), 82, 'neutral'), .3, .2)
    viv = slender(s.person('vivienne_coat', (-2.55, 0, -1.), 52, 'angry'))
    ground = g.floor(him)
    g.stand(him, 'R', 1.6, 1., 6)
    him.spine(bow=34, lean=2)
    viv.spine(bow=12, lean=6)
    s.view(at=(.3, ground + 11.4, 0), scale=108, place=(810, 640), rise=4)
    hole = np.array([3.75, ground + 11.2, -1.1])
    s.add(dab(hole, UP, (.62, .56)))
    way = unit((.85, .2, -.2))
    tool, handle = trowel(hole + (.1, -.1, .34), way, (.3, .1, 1))
    s.add(*tool)
    g.grip(him, 'R', g.Rod(handle + way, handle - way, .15), handle, (-.1, .5, .85), (.6, -1, -.1))
    tucks(him, 'L')
    him.looks_up, him.gaze, him.minds = True, (14, -6), hole
    g.look(him, 42, 8, 4)
    points(viv, 'R', (.35, ground + 12.3, 1.5), (.95, -.1, -.1), (.05, .85, .5), (.6, -1, -.1))
    tucks(viv, 'L')
    g.look(viv, 38, 6, 5)
    viv.looks_up, viv.gaze = True, (14, -8)
    booth(s)


def notes(at, F, count=5):
    """Money, in a fan."""
    out = []
    for k in range(count):
        G = F @ turn((0, 0, 1), 14 * (k - count / 2))
        out += [props.box(at + G @ np.array([0, .62, .02 * k]), G, (.72, 1.5, .012), '#b9cfa4', soft=.004), props.box(at + G @ np.array([0, .62, .02 * k + .008]), G, (.54, 1.3, .01), '#7fa37c', soft=.004)]
    return out


@scene('booth/pays')
def pays(s):
    """Vivienne counts his money into his hand, and too much of it. He looks at that, and not at her."""
    him = slender(s.person('plasterer', (-2.5, 0, -.2), 40, 'surprised'), .3, .2)
    viv = slender(s.person('vivienne_coat', (2.3, 0, -.2), -34, 'angry'))
    ground = g.floor(him)
    g.stand(him, 'R', 1.6, .5, 5)
    him.spine(bow=12, lean=5)
    g.stand(viv, 'L', 1.3, .5, 8)
    viv.spine(bow=6, lean=4)
    talk(him, viv)
    s.view(at=(0, ground + 12.2, 0), scale=112, place=(810, 690), rise=4)
    at = np.array([.3, ground + 10.7, 2.3])
    s.add(*notes(at, turn((0, 0, 1), 14) @ turn((1, 0, 0), -12)))
    holds(viv, 'R', at, (-.85, .2, .2), (.1, .4, .9), (.6, -1, -.1))
    g.relaxed(him, 'R', .8, 1)
    g.arm(him, 'R', at + (-1.75, -.95, .25), (.95, .1, .1), (0, -1, .2), (.5, -1, -.2))
    tucks(him, 'L')
    g.look(him, 30, 16, 5)
    him.looks_up, him.gaze, him.minds = True, (8, -14), at
    stances.act(viv, 'L', 'hip')
    booth(s)


@scene('booth/ready')
def ready(s):
    """Ten to one. She has her shoes on, and has done her mouth. She pushes back the curtain."""
    her = slender_heroine(s, (-.7, 0, -.4), 14, 'neutral')
    ground = g.floor(her)
    g.stand(her, 'R', 1.3, .6, 9)
    her.spine(bow=2, lean=-4, twist=6)
    g.look(her, 18, -2, -5)
    her.looks_up, her.gaze = True, (10, 2)
    s.add(drape(np.array([6.6, ground + 19.5, 1.]), -4.7, 20), drape(np.array([-6.6, ground + 19.5, .8]), 3.4, 20, seed=3))
    fold = np.array([3.55, ground + 11.6, 1.25])
    g.grip(her, 'L', g.Rod(fold + (0, 1, 0), fold - (0, 1, 0), .2), fold, (.5, .3, .8), wish=(.5, -1, -.1))
    stances.act(her, 'R', 'hip')
    booth(s)
    s.view(at=(0, ground + 12.6, 0), scale=118, place=(768, 640), rise=3)
