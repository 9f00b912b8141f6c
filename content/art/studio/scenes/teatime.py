"""Talks of "Mooring Lights", from the night of the ninth of November to the next one: people who look at each other, and where."""
import numpy as np
from human import frame, turn, unit
from scene import scene
from staging import *
import furniture, gestures as g, holding, paint as p, props, stances
from scenes.arrivals import forearm
from scenes.crumbs import curve
from scenes.quays import front_page

FLAT = np.stack([(1, 0, 0), (0, 0, -1), (0, 1, 0)], 1).astype(float)              # the axes of what lies on a table, to be read from where we are
WOOD = '#9a6a3c'
FIRE = dict(key=(.25, .45, .8), color=(1.45, 1.02, .62), rim=(-.7, .5, -.5), edge=(.5, .6, 1.15), air=(.4, .33, .45), seen=True)


def talk(a, b, seen=(20, 20), tilt=(0, 0), nod=(0, 0)):
    """Two look at each other, with their heads turned so many degrees more to us."""
    way = np.sign(b.at['head'][0] - a.at['head'][0])
    regard_each_other(a, b, (-seen[0] * way, seen[1] * way), tilt, nod)


def seat(*people, height=4.4):
    """They sit. Gives the ground's height."""
    ground = g.floor(people[0])
    for who in people: sits(who, height)
    return ground


def warms(s, human, at, color='#3f7f8c', hands='RL'):
    """Hands round a mug, whose middle is `at`."""
    at = np.array(at, float)
    F = human.R['spine01']
    both = len(hands) > 1                                                               # then their fingertips nearly meet, and the ear is between the wrists
    for side in hands: g.grip(human, side, g.Rod(at + (0, 1, 0), at - (0, 1, 0), .42), at - (0, .06, 0), F @ np.array([1 if side == 'L' else -1, 0, -.12 if both else .25]) * (1, 0, 1), wish=(.7, -1, 0))
    s.add(*holding.mug(at, turn((0, 1, 0), g.way(human) + 90 if both else -20), color))


def folds(human, at, side='R', out=.7):
    """One hand lies on the other one, on a table."""
    under = 'RL'[side == 'R']
    F, k = human.R['spine01'], 1 if side == 'L' else -1
    lies(human, under, np.add(at, (0, .2, 0)), F @ np.array([k, 0, .35]) * (1, 0, 1), wish=(out, -1, 0), curl=.4)
    return g.lay(human, side, 'handback.' + under, F @ np.array([-k, .1, .3]), wish=(out, -1, 0), most=(40, 40, 25), thumb=(20, 16, 20))


@scene('ninth/widows')
def widows(s):
    """Tilda has nothing to hold yet."""
    her, tilda, elias, top = round_the_table(s, 'neutral', 'neutral', 'neutral')
    tilda.spine(bow=14)
    her.spine(bow=12, lean=4)
    elias.spine(bow=12, lean=-4)
    regards(tilda, her, 22, tilt=-4)
    regards(her, tilda, -14)
    regards(elias, tilda, 14)
    folds(tilda, (.05, top + .03, 1.8))
    lies(her, 'L', (-2.2, top + .03, 1.9), (.8, 0, -.3), curl=1.2, firm=True)
    lies(her, 'R', (-3.6, top + .03, 2.2), (.9, 0, .3), curl=1.2, firm=True)
    lies(elias, 'R', (2.3, top + .03, 1.9), (-.8, 0, .3), curl=1.6, firm=True)
    lies(elias, 'L', (3.5, top + .03, 2.2), (-.9, 0, .2), curl=1.6, firm=True)


def round_the_table(s, hers, tildas, his):
    """The three of them behind the kitchen table, Tilda in their middle; we sit on its other side."""
    her, tilda, elias = s.heroine((-4., 0, -.4), 36, hers), s.person('tilda', (0, 0, -2.1), 0, tildas), s.person('elias', (4.1, 0, -.5), -36, his)
    ground = g.floor(elias)
    for who in (her, tilda, elias):
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
        sits(who, 4.4)
    her.hangs, top = 0., ground + 7.6
    s.add(furniture.tabletop(top, (-13, 13), (.9, 6.5), WOOD), props.box((0, top - 6, 3.4), np.eye(3), (26, 11, 5), '#2a1822', soft=.1))
    near(s, 122, 480, her, tilda, elias, rise=6)
    lit(s, **FIRE)
    return her, tilda, elias, top


@scene('ninth/hold')
def hold(s):
    """She has the cup now, and the two beside her wait for what she has to say."""
    her, tilda, elias, top = round_the_table(s, 'surprised', 'shy', 'neutral')
    tilda.spine(bow=14)
    her.spine(bow=14, lean=4)
    elias.spine(bow=16, lean=-4)
    warms(s, tilda, np.array([.1, top + .5, 1.7]))
    g.look(tilda, -10, 8, -5)
    tilda.gaze = -12, -4
    regards(her, tilda, -14)
    regards(elias, tilda, 14)
    lies(her, 'L', (-2.2, top + .03, 1.9), (.8, 0, -.3), curl=1.2, firm=True)
    lies(her, 'R', (-3.6, top + .03, 2.2), (.9, 0, .3), curl=1.2, firm=True)
    lies(elias, 'R', (2.3, top + .03, 1.9), (-.8, 0, .3), curl=1.6, firm=True)
    lies(elias, 'L', (3.5, top + .03, 2.2), (-.9, 0, .2), curl=1.6, firm=True)


def on_lap(who, *sides, part=.7, high=1.05):
    """Hands on the thighs of somebody who sits."""
    F = who.R['root']
    for side in sides or 'RL':
        lies(who, side, thigh(who, side, part) + (0, high, 0), F @ np.array([.3 if side == 'R' else -.3, -.1, 1]))


def side_by_side(s, him, side=1, feeling='shy', apart=4.4, **his):
    """They sit on something low, and look at each other; he is on the right, or on the left. Their laps lie below the words."""
    him = s.person(him, (apart / 2 * side, 0, .1), -32 * side, feeling)
    her = s.heroine((-apart / 2 * side, 0, -.2), 34 * side, feeling)
    seat(him, her, height=3.4)
    him.spine(bow=12, lean=2 * side)
    her.spine(bow=10, lean=-2 * side)
    talk(him, her, (20, 20), (-4 * side, 6 * side))
    on_lap(him, **his)
    on_lap(her, part=.5, high=1.2)                                                  # where skirts are thin
    return him, her


def one_pedal(at, F):
    """Off a bicycle, with its axle along F[:, 0]."""
    put = lambda x, y, z: np.asarray(at, float) + F @ np.array([x, y, z], float)
    steel = dict(kind=p.METAL, shine=.8)
    return [props.tube([put(-.62, 0, 0), put(.6, 0, 0)], .13, '#b9b6c8', **steel), props.tube([put(.6, 0, 0), put(.95, 0, 0)], .085, '#d8d6e4', **steel),
            *[props.box(put(0, 0, z), F, (1.15, .3, .26), '#2a2530', p.WET, soft=.06, shine=.3) for z in (-.42, .42)],
            *[props.box(put(x, 0, 0), F, (.07, .24, 1.15), '#b9b6c8', soft=.02, **steel) for x in (-.6, .6)]]


@scene('ninth/pedal')
def pedal(s):
    """Much later, in the boathouse. He has had it since he was eleven."""
    him, her = side_by_side(s, 'elias', apart=5.9)
    R = him.R['root']
    at, size = him.at['spine02'] + R @ np.array([-.1, -.1, 3.1]), (2.5, 2.5, .05)
    F = np.stack([-R[:, 0], unit(R @ (0, -.75, 1)), unit(R @ (0, 1, .75))], 1)             # in the newspaper that it was wrapped in
    s.add(*holding.leaf(at, F, size[:2], holding.picture(size[:2], front_page, '#e6d9b8'), .25), *one_pedal(at + F[:, 2] * .32, F @ turn((0, 0, 1), 24) @ np.stack([(1., 0, 0), (0, 0, 1.), (0, -1., 0)], 1)))
    for side in 'RL':
        him.local.pop('clavicle.' + side, None)
        holding.holds(him, side, at, F, size)
    near(s, 138, 500, rise=6)
    lit(s, (-.5, .7, .5), (1.4, 1., .66), (.8, .4, -.5), (.5, .6, 1.2), air=(.36, .31, .5), seen=True)


@scene('ninth/keeps')
def keeps(s):
    """Under the lamp, which goes round over their heads."""
    _, her = side_by_side(s, 'elias_coat', side=-1, apart=5.4, part=.5, high=1.65)           # on his coat
    no_scarf(her)                                                                            # he has it
    near(s, 142, 520, turn=12, rise=4)
    lit(s, (.3, .8, .45), (1.5, 1.15, .68), (-.6, .6, -.6), (1.9, 1.4, .8), air=(.36, .31, .48), seen=True)


@scene('ninth/board')
def board(s):
    """Seen through the window: it is still black's move."""
    her = s.heroine((-2.3, 0, -.9), 34, 'sad')
    him = s.person('elias', (2.2, 0, -.7), -34, 'sad')
    her.spine(bow=15)
    him.spine(bow=17)
    talk(her, him, (22, 32), (5, -3), (6, 8))
    sill = 2.1
    board, on, _ = furniture.draughts((.1, sill + .12, 2.7), 3.5, ((1, 1), (3, 1), (6, 0), (5, 3), (7, 5)), ((0, 6), (2, 6), (5, 7), (1, 3)))
    s.add(*props.table(sill, 5.2, .6, '#a8683e', 20), *board)
    points(him, 'L', on(5, 3) + (.1, .22, 0), (-.85, -.5, .2), (-.2, .8, .55), (.8, -1, 0))
    forearm(her, 'L', (-1.3, sill + .42, .4), (-2.35, sill + .3, 2.1))
    forearm(her, 'R', (-4.1, sill + .42, 1.1), (-2.9, sill + .36, 3.2))
    rests(him, 'R')
    lamp = np.array([.15, sill + 1.72, .5])
    s.add(*holding.lantern(lamp, frame((1, 0, 0), (0, 0, 1))))
    near(s, 146, 470, x=800, rise=13)
    lit(s, (-.3, .5, .8), (1., .86, .9), (.7, .5, -.5), (1.6, 1.05, .6), air=(.36, .32, .48), lamps=[(lamp + (0, -.7, .5), (1.9, 1.25, .6), 3.4)], seen=True)


@scene('ninth/jumps')
def jumps(s):
    """He has moved the white piece for her, and has his own men in his hand. She'd have been so pleased."""
    her = s.heroine((-2.6, 0, -.9), 38, 'happy')
    him = s.person('elias', (2.75, 0, -.6), -36, 'happy')
    her.spine(bow=20, lean=3)
    him.spine(bow=18, lean=-1)
    talk(her, him, (22, 30), (5, -3), (6, 6))
    sill = 2.1
    board, on, man = furniture.draughts((.1, sill + .12, 2.7), 3.5, ((7, 5),), ((0, 6), (2, 6), (5, 7)))
    s.add(*props.table(sill, 5.2, .6, '#a8683e', 20), *board)
    g.arm(him, 'L', (2.35, sill + 1.05, 3.), unit((-.9, .08, .35)), (0, -1, -.3), (.8, -1, 0))
    g.relaxed(him, 'L', 1., 0, (-6, 8, 10))
    palm, up = him.palm('L')
    s.add(*[man(palm + up * .2 + (x, y, z), '#2e2630') for x, y, z in ((.12, 0, .1), (-.28, .02, -.08), (-.2, 0, .28), (-.1, .14, .1))])
    rests(him, 'R')
    forearm(her, 'L', (-1.5, sill + .42, .5), (-2.6, sill + .3, 2.))
    forearm(her, 'R', (-4.3, sill + .42, 1.1), (-3., sill + .36, 3.1))
    lamp = np.array([.15, sill + 1.72, .5])
    s.add(*holding.lantern(lamp, frame((1, 0, 0), (0, 0, 1))))
    near(s, 142, 480, x=800, rise=13)
    lit(s, (-.3, .5, .8), (1., .86, .9), (.7, .5, -.5), (1.6, 1.05, .6), air=(.36, .32, .48), lamps=[(lamp + (0, -.7, .5), (1.9, 1.25, .6), 3.4)], seen=True)


def pensions(pen, w, tall):
    """Names and sums; and at the end of each line two letters: C. L."""
    for k in range(7):
        y = .09 + k * .125
        holding.handwriting(pen, w, tall, y, y + .1, 1, seed=3 + k, left=.07, right=.55, last=.55)
        at = lambda x, v: ((.64 + x * .1) * w, (y + .012 + v * .075) * tall)
        ink = dict(fill='#7a2438', width=max(int(w * .012), 1), joint='curve')
        pen.line([at(.5 + .5 * np.cos(a), .5 - .5 * np.sin(a)) for a in np.linspace(.8, 5.5, 24)], **ink)
        pen.line([at(1.75, 0), at(1.65, 1), at(2.4, .96)], **ink)
        for x in (1.25, 2.75): pen.ellipse([at(x, .9), at(x + .14, 1.04)], fill='#7a2438')


@scene('ninth/ledger')
def ledger(s):
    """Four names a month, for twenty years, and at the end of each line: C. L. It lies open on the wall, out of the rain. He has a finger on a line, and looks at her; she reads."""
    corvin = s.person('corvin', (-2.5, 0, -.4), 34, 'sad')
    her = s.heroine((2.35, 0, -.5), -34, 'surprised')
    her.hangs = 0.
    her.spine(bow=15, lean=-3)
    corvin.spine(bow=13, lean=3)
    top = eyes(her)[1] - 5.4
    F = turn((1, 0, 0), 24) @ FLAT
    at = np.array([.15, top + .62, 3.1])
    s.add(*holding.book(at, F, (4.2, 2.9), '#2f5a4c', '#b8913f', .3, 8))
    for side in (-1, 1):
        G = F @ turn((0, 1, 0), -side * 8)
        s.add(*holding.leaf(at + G @ np.array([side * 1.05, 0, .35]), G, (1.95, 2.75), holding.picture((1.95, 2.75), pensions, '#f4ead4'), .02))
    s.add(props.box((0, top - 2.2, 3.4), np.eye(3), (26, 4, 5.), '#6d6a78', soft=.12, grain=16))
    points(corvin, 'R', at + F @ np.array([-1.5, -.1, .45]), (.55, -.35, .6), (-.1, .9, .35), (.8, -1, 0))
    rests(corvin, 'L')
    rests(her, 'L', 'R')
    regards(her, at, -6, 4, -6)
    her.minds = at
    regards(corvin, her, -20, 4, 2)
    near(s, 140, 490, her, corvin, x=850, rise=8)
    lit(s, (-.5, .45, .75), (1.05, 1.08, 1.2), (.7, .5, -.5), (.8, .8, 1.1), air=(.5, .5, .62), seen=True)


@scene('ninth/sock')
def sock(s):
    """"Yes," he says. He stands there in the rain and keeps the ledger dry, and not himself. She had three more sentences ready; her page is in her pocket."""
    corvin = s.person('corvin', (-2.35, 0, .4), 44, 'sad')
    her = s.heroine((2.3, 0, -.2), -46, 'surprised')
    corvin.spine(bow=11, lean=3)
    her.spine(bow=4, lean=-3, twist=5)
    talk(corvin, her, (40, 18), (5, -5))
    her.hangs = 0.
    R = corvin.R['spine01']
    at, F = corvin.at['spine01'] + R @ np.array([-.1, -.4, 2.4]), R @ turn((0, 0, 1), -12)
    s.add(props.box(at, F, (2.2, 2.9, .34), '#efe2c4'), *[props.box(at + F[:, 2] * z, F, (2.3, 3., .07), '#2f5a4c', soft=.02, shine=.4, kind=p.WET) for z in (-.19, .19)], props.box(at + F @ np.array([1.1, 0, 0]), F, (.12, 3., .44), '#b8913f', soft=.03))
    lies(corvin, 'R', at + F @ np.array([.45, -.1, .26]), F @ np.array([1, .25, 0]), F[:, 2], (.5, -1, .1), curl=.7)
    behind_back(corvin, 'L')
    g.lay(her, 'L', 'pocket.L', her.R['root'] @ (-.4, -1, .1), wish=(.8, -.2, -.8), ease=.3)
    tucks(her, 'R')
    near(s, 150, 480, turn=-8, rise=2)
    lit(s, (.5, .6, .6), (1.05, 1.08, 1.2), (-.7, .5, -.5), (.8, .8, 1.1), air=(.5, .5, .62), seen=True)


@scene('ninth/pats')
def pats(s):
    """The envelope is in his breast pocket, where other people keep a handkerchief. He pats it once."""
    corvin = s.person('corvin', (0, 0, 0), 18, 'shy')
    corvin.spine(bow=3, lean=-3)
    g.look(corvin, 16, 8, 6)
    corvin.gaze = (6, -6)
    R, heart = corvin.R['spine01'], corvin.v[g.vertex('heart.L')]
    s.add(props.box(heart + R @ np.array([.12, .52, .24]), R @ turn((0, 0, 1), -7), (.92, .7, .05), '#f8efdc', soft=.01))
    stances.act(corvin, 'R', 'heart')
    rests(corvin, 'L')
    near(s, 205, 490, turn=4, rise=2)
    lit(s, (.5, .6, .6), (1.15, 1.12, 1.15), (-.7, .5, -.5), (.9, .9, 1.1), air=(.52, .52, .62), seen=True)


def on_two_sticks(s, who, ground):
    """An old lady leans on them, with both hands."""
    R = who.R['root']
    for side, m in (('R', -1), ('L', 1)):
        top = who.at['spine03'] + R @ np.array([m * 1.1, -.6, 2.9])
        g.grip(who, side, g.Rod(top - R[:, 2], top + R[:, 2], .13), top, R @ np.array([m * .3, 1, 0]), wish=(.2, -1, -.2))
        s.add(*props.stick(top, R[:, 2], top * (1, 0, 1) + (0, ground, 0) + R @ np.array([m * .5, 0, .8])))


@scene('ninth/sticks')
def sticks(s):
    """Two of the four were hers. She always says it first, with both hands on her sticks."""
    frost = s.person('frost_scarf', (2.1, 0, .5), -24, 'neutral')
    her = s.heroine((-2.5, 0, -.6), 40, 'sad')
    frost.move = frost.move - (0, .6, 0)
    frost.spine(bow=13)
    her.spine(bow=10)
    talk(frost, her, (22, 14), (-3, 4))
    rests(her, 'R')
    behind_back(her, 'L')
    on_two_sticks(s, frost, g.floor(frost))
    near(s, 118, 470, rise=3)
    lit(s, (-.45, .6, .6), (.95, .95, 1.25), (.75, .4, -.5), (1.3, 1., .7), air=(.36, .35, .6), seen=True)


@scene('tenth/cross')
def cross(s):
    """Water, he says. The kettle has boiled five times, and he hasn't sat down since: he leans on the window's iron, with the pencil that drew the cross still in his hand."""
    elias = slender(s.person('elias_coat', (1.8, 0, -.4), -34, 'neutral'), .2, 0)
    her = s.heroine((-2.4, 0, .5), 40, 'neutral')
    g.stand(elias, 'L', 1.7, .7, 7)
    g.stand(her, 'R', 1.4, .5, 6)
    elias.spine(bow=8, lean=8, twist=4)
    her.spine(bow=7, lean=4)
    talk(elias, her, (34, 16), (-2, 4))
    R = elias.R['root']
    bar = elias.at['upperarm01.L'] + (1., 2.3, .5)
    s.add(props.tube([bar + (0, y, 0) for y in (-20, 0, 14)], .2, '#4a5468', p.METAL, shine=.4))
    g.grip(elias, 'L', g.Rod(bar + (0, 1, 0), bar - (0, 1, 0), .2), bar, (.5, .1, .85), wish=(1, -.5, .1))
    point, way = elias.at['spine01'] + R @ np.array([-.3, -1.1, 3.]), unit((-.5, .8, .3))
    s.add(*props.pencil(point + way * .9, point - way * .8))
    holds(elias, 'R', point, R @ (.5, .35, .75), R @ (-.5, .5, .7), (.6, -1, -.1))
    warms(s, her, her.at['spine02'] + her.R['root'] @ np.array([.1, -.5, 2.5]), '#ece6e0')
    near(s, 126, 480, x=715, turn=8, rise=2)
    lit(s, (.4, .5, .75), (1.25, 1.05, .9), (-.7, .5, -.5), (1.5, 1.15, .7), air=(.46, .44, .58), seen=True)


@scene('tenth/family')
def family(s):
    """One asks the family. They stand before the stone, with the names between them."""
    s.is_from_behind = True
    her = s.heroine((-2.9, 0, .3), 158, 'shy')
    purser = s.person('purser', (2.95, 0, 0), 196, 'shy')
    her.hangs = 0.
    her.spine(bow=3)
    purser.spine(bow=6)
    g.look(her, 98, -2, -3)
    g.look(purser, 257, 6, 3)
    her.looks_up = purser.looks_up = True
    her.gaze, purser.gaze = (4, 3), (-4, -6)
    rests(her, 'L', 'R')
    rests(purser, 'L', 'R')
    near(s, 124, 690, her, purser, rise=3)
    lit(s, (-.45, .5, .75), (1., .8, .9), (.2, .5, -.7), (1.7, 1.05, .9), air=(.4, .35, .58), seen=True)


@scene('unlit/handbag')
def her_handbag(s):
    """He holds it with both hands, and waits."""
    purser = s.person('purser', (0, 0, 0), -14, 'shy')
    g.stand(purser, 'L')
    purser.spine(bow=5, lean=2)
    g.look(purser, -26, 3, -5)
    purser.gaze = (-8, 0)
    R = purser.R['root']
    top = purser.at['root'] + R @ np.array([0, .25, 2.45])
    q = lambda *x: top + R @ np.array(x, float)
    red = dict(kind=p.WET, shine=.4, gloss=26)
    s.add(props.tube(curve([q(-1.45, -1.5, 0), q(-1.4, -.45, 0), q(-1.1, 0, 0), q(1.1, 0, 0), q(1.4, -.45, 0), q(1.45, -1.5, 0)]), .1, '#a82e34', **red),
          props.box(q(0, -2.2, 0), R, (3.5, 1.8, 1.15), '#c03a3c', soft=.32, **red), props.box(q(0, -1.75, .12), R, (3.56, .9, 1.08), '#a82e34', soft=.3, **red),
          props.tube([q(-1.5, -1.3, 0), q(1.5, -1.3, 0)], .1, '#e2b45a', p.METAL, shine=.8), *[props.lathe([(.001, .17), (.12, .12), (.17, 0), (.12, -.12), (.001, -.17)], (q(x, -1.12, .05), R), '#e8bc62', p.METAL, shine=.8) for x in (-.12, .12)])
    for side, m in (('R', -1), ('L', 1)): keeps_out(purser, side, (.5, -1, -.4), lambda wish: g.grip(purser, side, g.Rod(q(0, 0, 0), q(m * 1.2, 0, 0), .12), q(m * .58, 0, 0), R @ np.array([m * .1, .25, 1]), wish=wish))
    near(s, 100, 350, x=830, rise=2)
    lit(s, (-.45, .6, .7), (1.5, 1.15, .8), (.75, .4, -.5), (.7, .7, 1.4), air=(.4, .36, .54), seen=True)


@scene('tenth/label')
def label(s):
    """Will be called for, it says. He has dusted him on Fridays."""
    purser = s.person('purser', (3.2, 0, -.6), -20, 'sad')
    her = s.heroine((-3.1, 0, -.8), 20, 'sad')
    seat(purser, her, height=2.6)
    purser.spine(bow=14)
    her.spine(bow=18)
    at = np.array([.5, purser.at['eye.L'][1] - 3.7, 2.6])
    regards(purser, her, 32)
    regards(her, at + (0, .8, 0), -16, 5)
    d = np.array([.05, 1, .1])
    for side, k in (('R', -1), ('L', 1)): g.grip(purser, side, g.Rod(at + d, at - d, .3), at, purser.R['root'] @ np.array([k, 0, .25]), wish=(.6, -1, 0))
    s.add(*holding.rabbit(at + (0, .3, 0), turn((0, 1, 0), -30)))
    on_lap(her)
    near(s, 138, 480, rise=5)
    lit(s, (.3, .5, .8), (1.2, .95, 1.), (-.7, .4, -.5), (1.2, .8, .9), air=(.42, .38, .6), seen=True)


@scene('tenth/seats')
def seats(s):
    """He has been fair to everybody, with a ruler."""
    corvin = s.person('corvin_wedding', (2.3, 0, 0), -36, 'shy')
    her = s.heroine((-2.3, 0, .3), 46, 'happy')
    talk(corvin, her, (32, 20), (-3, 5))
    at = corvin.at['spine02'] + corvin.R['root'] @ np.array([0, .3, 3.7])
    F = holding.toward(corvin, at)
    for side in 'RL': holding.holds(corvin, side, at, F, (1.7, 2.2, .08))
    s.add(*props.sheet(at, F, (1.6, 2.1)))
    rests(her, 'L', 'R')
    near(s, 140, 480, rise=5)
    lit(s, (-.4, .6, .7), (1.4, 1.1, .78), (.75, .5, -.5), (1., .8, .6), air=(.5, .42, .46), seen=True)


@scene('tenth/sleeve')
def sleeve(s):
    """She has him by the sleeve, and is on her way. He could say it's a mistake."""
    mira = s.person('mira', (-3., 0, 1.), -44, 'happy')
    ansel = s.person('ansel', (3.4, 0, -.6), -30, 'surprised')
    g._tip(mira, (1, 0, 0), 9)
    mira.bend()
    mira.spine(bow=12, lean=-12, twist=14)
    ansel.spine(bow=10, lean=-8)
    R, low = ansel.R['root'], np.array([-.4, 2.9, 1.])
    g.arm(ansel, 'R', low, (-.75, -.6, .2), (-.1, .6, .8), (.6, -1, -.1))
    g.relaxed(ansel, 'R', 1.6, 0)
    a, b = ansel.at['lowerarm01.R'], ansel.at['wrist.R']
    g.grip(mira, 'L', g.Rod(b, a, .42), a * .35 + b * .65, (-.1, .55, .9), wish=(.7, -.6, -.2))
    F = R @ turn((0, 0, 1), -10)
    at = ansel.at['spine03'] + F @ np.array([2.45, -1.1, 1.95])
    s.add(props.box(at, F, (4.2, 3., 1.2), '#7a4a34', props.p.WET, soft=.18, shine=.25), *[props.box(at + F @ np.array([x, 0, 0]), F, (.4, 3.04, 1.26), '#4e2c26', props.p.WET, soft=.08, shine=.3) for x in (-1.2, 1.2)])
    lies(ansel, 'L', at + F @ np.array([.3, -.4, .75]), F @ np.array([-1, .1, 0]), F[:, 2], (.9, -1, .2), .4)
    rests(mira, 'R')
    g.look(mira, 14, 2, -6)
    g.look(ansel, -14, 0, -6)
    near(s, 102, 450, rise=2)
    lit(s, (-.5, .6, .6), (1.1, 1.1, 1.16), (.7, .5, -.5), (.8, .8, 1.1), air=(.54, .54, .64), seen=True)


@scene('tenth/case')
def case(s):
    """In case of anything."""
    purser = s.person('purser', (-1.9, 0, 0), 52, 'shy')
    frost = s.person('frost', (1.9, 0, 0), -50, 'happy')
    frost.move = frost.move - (0, .9, 0)
    talk(purser, frost, (32, 24), (3, -4))
    joined(purser, 'R', frost, 'L', (.1, 3.1, 2.6), (.9, .2, .1), (-.9, .2, .1), (0, .4, 1))
    rests(purser, 'L')
    rests(frost, 'R')
    near(s, 150, 500, rise=3)
    lit(s, (-.4, .6, .7), (1.4, 1.08, .76), (.75, .5, -.5), (1.3, .85, .6), air=(.5, .42, .5), seen=True)


@scene('tenth/keys')
def keys(s):
    """He always stopped there. Over the piano, by one candle."""
    him = s.person('ansel', (-2.1, 0, -2.5), 14, 'shy')
    her = s.heroine((2.3, 0, -2.6), -22, 'shy')
    top = g.floor(him) + 7.3
    for who in (him, her): who.move = who.move + (0, top - 1.2 - who.at['upperleg01.L'][1], 0)          # the piano hides what sits
    him.spine(bow=8)
    her.spine(bow=8, lean=-3)
    talk(him, her, (20, 20), (3, -5))
    for side, x in (('R', -3.1), ('L', -1.2)): lies(him, side, np.array([x, top + .3, .5]), (.05, -.15, 1), (0, 1, .2), (.6, -1, -.2), 1.7)
    rests(her, 'L', 'R')
    near(s, 140, 480, rise=12)
    s.add(*props.piano((.2, top, 0), np.eye(3), 14.))
    lit(s, (.1, .3, .8), (1.2, .8, .46), (.8, .4, -.5), (.5, .6, 1.3), air=(.27, .23, .42), seen=True)


def carries_case(s, ansel):
    """He holds his suitcase before him with both arms, like something that might wake up."""
    F = ansel.R['root'] @ turn((1, 0, 0), -8)
    at = ansel.at['spine03'] + F @ np.array([0, -.4, 2.3])
    s.add(props.box(at, F, (4.6, 3.2, 1.3), '#7a4a34', props.p.WET, soft=.18, shine=.25), *[props.box(at + F @ np.array([x, 0, 0]), F, (.4, 3.24, 1.36), '#4e2c26', props.p.WET, soft=.08, shine=.3) for x in (-1.3, 1.3)])
    for side, k, y in (('R', -1, .5), ('L', 1, -.5)): lies(ansel, side, at + F @ np.array([k * .9, y, .78]), F @ np.array([-k, .1, 0]), F[:, 2], (.8, -1, .2), .4)


def hugs_case(s, human):
    """Somebody holds a suitcase to their chest. Their hands are under it."""
    F = human.R['spine01'] @ turn((1, 0, 0), -4)
    at = (human.at['upperarm01.L'] + human.at['upperarm01.R']) / 2 + F @ np.array([0, -2.9, 2.])
    s.add(props.box(at, F, (3.9, 3.5, 1.4), '#7a4a34', props.p.WET, soft=.18, shine=.25), *[props.box(at + F @ np.array([x, 0, 0]), F, (.36, 3.54, 1.46), '#4e2c26', props.p.WET, soft=.08, shine=.3) for x in (-1.1, 1.1)])
    for side, k in (('R', -1), ('L', 1)):
        g.arm(human, side, at + F @ np.array([1.45 * k, -1.95, -.5]), F @ np.array([-k, 0, .1]), -F[:, 1], (1, -.6, -.1))
        g.relaxed(human, side, .3, 0, thumb=(0, 20, 20))


def uphill(s, feeling, hers, carries=carries_case):
    """He carries his suitcase like something that might wake up."""
    ansel = s.person('ansel', (2.2, 0, .2), -30, feeling)
    her = s.heroine((-2.2, 0, -.3), 38, hers)
    wind(s, (-1.1, .25, -.3))                                                        # it keeps her hair out of her face
    ansel.spine(bow=8, lean=-3)
    her.spine(bow=8, lean=-3)
    talk(ansel, her, (30, 30), (-2, 5))
    rests(her, 'L', 'R')
    carries(s, ansel)
    lit(s, (-.4, .5, .75), (1., .98, 1.2), (.7, .5, -.5), (1.6, 1.3, .8), air=(.36, .36, .62), seen=True)
    return ansel, her


@scene('tenth/turns')
def turns(s):
    """The wind is so strong that they take turns to speak."""
    _, her = uphill(s, 'shy', 'happy', hugs_case)
    g.look(her, 36, -8, 5)
    her.gaze, her.looks_up = (16, 3), True                                          # her eyes needn't go to their corners
    near(s, 138, 480, turn=-10, rise=2)


@scene('tenth/second')
def second(s):
    """She has her back to the sea. He looks past her, and sees a light."""
    her = s.heroine((0, 0, 0), -26, 'neutral')
    her.hangs = 0.
    her.spine(bow=6)
    rests(her, 'L', 'R')
    g.look(her, -36, 3, 4)
    her.gaze, her.looks_up = (6, 0), True
    s.view(at=eyes(her), scale=214, place=(640, 880), distance=20, rise=1)
    ansel = s.person('ansel', (4, 0, -7), -62, 'surprised')
    ansel.spine(bow=4)
    ansel.move = ansel.move + spot(s, 1090, 470, -7.) - eyes(ansel)
    ansel.bend()
    carries_case(s, ansel)
    g.look(ansel, -86, -3, 3)
    ansel.gaze, ansel.looks_up = (-6, 2), True
    lit(s, (-.5, .5, .75), (1., .98, 1.2), (.7, .5, -.5), (1.6, 1.3, .8), air=(.36, .36, .62), seen=True)


@scene('tenth/tea')
def tea(s):
    """A letter lies between them, and a great deal of patience."""
    ansel = s.person('ansel', (2.8, 0, .3), -50, 'neutral')
    her = s.heroine((-2.8, 0, 0), 46, 'neutral')
    ground = seat(ansel, her)
    ansel.spine(bow=7)
    her.spine(bow=12)
    talk(ansel, her, (32, 24), (3, 4))
    top = ground + 7.8
    s.add(*props.table(top, 5.8, 1.3, WOOD, 20))
    warms(s, ansel, (1.6, top + .5, 2.9), '#b8602f')
    paper = np.array([-1.4, top + .03, 3.])
    s.add(*holding.letter(paper, turn((0, 1, 0), 150) @ FLAT))
    lies(her, 'R', paper + (-.5, .12, .3), (.9, 0, .2))
    lies(her, 'L', paper + (.3, .12, -.7), (.5, 0, .7))
    near(s, 134, 470, turn=-10, rise=8)
    lit(s, **FIRE)


@scene('ninth/mira')
def friends(s):
    """She looks her over, with one hand on her hip and one on her friend's shoulder: she looks like someone who lives here."""
    mira = s.person('mira', (-2.4, 0, .2), 44, 'shy')
    her = s.heroine((2.3, 0, -.3), -38, 'shy')
    her.hangs = 0.
    g.stand(mira, 'L')
    mira.spine(bow=8, lean=-7, twist=-6)
    her.spine(bow=6, lean=-4, twist=5)
    g.lay(mira, 'R', 'waist.R', mira.R['root'] @ (.5, -.6, 1), wish=(1, -.3, -.1), ease=.12, shift=(0, -.3, .35))
    g.touch(mira, 'L', her, 'shoulder.R', wish=(.6, -1, -.1))
    regards(mira, her, -24, 2, -8)
    regards(her, mira, 36, 4, 6)
    rests(her, 'L', 'R')
    near(s, 142, 490, x=815, rise=3)
    lit(s, (-.4, .6, .7), (1.4, 1.1, .78), (.75, .5, -.5), (1., .8, .6), air=(.5, .42, .46), seen=True)


@scene('ninth/signed')
def signed(s):
    """Received, he has written. In the log there is a page again."""
    tilda = s.person('tilda', (-3.5, 0, .2), 40, 'shy')
    her = s.heroine((-.3, 0, -1.1), 8, 'shy')
    jonah = s.person('jonah_bare', (3.8, 0, -.4), -30, 'shy')
    top = 1.7
    for who, bow in ((tilda, 10), (her, 8), (jonah, 9)): who.spine(bow=bow)
    tilda.hangs = 1
    log = np.array([1.5, top + .2, 2.9])
    s.add(*props.table(top, 5., 1.3, '#6d3f30', 20), *holding.book(log, turn((0, 1, 0), -10) @ FLAT, (3., 2.2), '#2f5a4c', '#b8913f', .25, 6))
    tip = log + (.55, .33, .3)
    end = tip + unit((.4, 1, .5)) * 2.
    s.add(*props.pencil(tip, end))
    holds(jonah, 'R', tip + (end - tip) * .36, (-.6, -.35, .6), (-.15, .8, .5), (.5, -1, -.1))
    jonah.pinched = {}
    lies(jonah, 'L', log + (2.3, -.08, -.2), (-.9, 0, .3))
    rests(her, 'L', 'R')
    lies(tilda, 'L', (-1.6, top + .12, 2.6), (.7, 0, .6))
    rests(tilda, 'R')
    regards(jonah, log + (-1.4, 4.6, 0), 8)
    regards(her, jonah, -22, 5)
    regards(tilda, jonah, -20, 3)
    near(s, 122, 480, rise=11)
    lit(s, (-.4, .55, .7), (1.2, 1., .85), (.7, .5, -.5), (.9, .9, 1.4), air=(.4, .37, .58), seen=True)


def plum_cake(at, F):
    """A slice of it, whose tip is to the left."""
    sides = [(0, .72), (np.pi / 2 + .34, .42), (-np.pi / 2 - .34, .42)]
    def slice_(x, t): return x * (sum((np.maximum(np.cos(t - a), 0) / d) ** 16 for a, d in sides) ** (-1 / 16))[None, :, None] ** (1, 0, 1)
    layer = lambda low, high, wide, color, **k: props.lathe([(.001, low), (wide - .04, low), (wide, low + .03), (wide, high - .03), (wide - .04, high), (.001, high)], (np.asarray(at, float), F), color, sides=180, shape=slice_, **k)
    half = np.linspace(0, np.pi / 2, 14)
    return [layer(0, .3, .98, '#d9a05a', grain=40), layer(.29, .38, 1., '#8a2f4e', kind=props.p.WET, shine=.3), layer(.37, .64, .98, '#d9a05a', grain=40), layer(.63, .76, 1.02, '#f6eadb'),
            *[props.lathe(np.c_[np.cos(half) * .22 + .002, .74 + np.sin(half) * .15], (at + F @ np.array([x, 0, z]), F), '#6a2650', props.p.WET, shine=.6, gloss=40) for x, z in ((.42, -.26), (.42, .26), (-.1, 0))]]


@scene('tenth/plate')
def plate(s):
    """He's eating his cake, because she brought it."""
    ansel = s.person('ansel', (-2.7, 0, .2), 42, 'shy')
    her = s.heroine((2.6, 0, 0), -44, 'shy')
    ground = seat(ansel, her)
    ansel.spine(bow=8)
    her.spine(bow=12)
    talk(ansel, her, (28, 20), (3, -5))
    top = ground + 7.8
    at = np.array([-.5, top + .12, 3.7])
    s.add(*props.table(top, 5.8, 1.3, '#e6dccf', 20), props.lathe([(.01, .02), (.7, .02), (1.15, .16), (1.2, .2), (1.1, .1), (.6, -.04), (.01, -.04)], (at, np.eye(3)), '#f3ece2', props.p.WET, shine=.6, gloss=50),
          *plum_cake(at + (0, .06, 0), turn((0, 1, 0), 20)))
    f, b = unit((.8, -.5, .25)), unit((.2, .8, .55))
    way = unit(f - b * .45)
    grip = at + (-.5, .55, .1) - way * 1.35
    s.add(*props.fork(grip, frame(-way, b)[:, [2, 1, 0]] * (-1, 1, 1)))
    holds(ansel, 'R', grip, f, b, (.5, -1, -.1))
    rests(ansel, 'L')
    rests(her, 'L', 'R')
    near(s, 136, 480, turn=6, rise=7)
    lit(s, (.4, .5, .75), (1.35, 1., .68), (-.7, .5, -.5), (1., .75, .8), air=(.42, .35, .48), seen=True)


@scene('ninth/handlebar')
def handlebar(s):
    """Two pedals! Mira has got on at once, and rings the bell."""
    F = furniture.ahead(-24)
    bike, on, grips = furniture.bicycle((-.5, 0, -.6), F, pedals=[])
    at = lambda x, z: on(x, 0, z) * (1, 0, 1)
    mira, her = s.person('mira', at(.6, 0), -24, 'happy', mouth=.6), s.heroine((2.9, 0, -1.8), -44, 'happy')
    ground = g.floor(her)
    for m in bike: m.v = m.v + (0, ground, 0)
    s.add(*bike)
    for side, m in ('L', 1), ('R', -1): mira.rotate('upperleg01.' + side, (0, 0, 1), 9 * m)
    mira.bend()
    mira.spine(bow=9, lean=5)
    her.spine(bow=5)
    for side, end in zip('RL', sorted(grips, key=lambda a: a[0])):
        end, out = end + (0, ground, 0), F[:, 2]
        g.grip(mira, side, g.Rod(end - out, end + out, .17), end, (0, .9, .35), wish=(.8, -1, -.2))
    stances.act(her, 'R', 'breast')
    rests(her, 'L')
    regards(mira, her, -30, -6, -10)
    regards(her, mira, 18, 4)
    near(s, 116, 420, x=868, rise=7)
    lit(s, (-.4, .6, .7), (1.4, 1.1, .78), (.75, .5, -.5), (1., .8, .6), air=(.5, .42, .46), seen=True)


@scene('ninth/busy')
def busy(s):
    """A tower of plates in both arms, and a look at what her friend has on."""
    from scenes.moonclub import plate as dish
    mira = s.person('mira', (-2.35, 0, -.3), 24, 'happy')
    her = s.heroine((2.35, 0, -.3), -38, 'happy')
    her.hangs = 0.
    mira.spine(bow=2, lean=-5)
    her.spine(bow=4, lean=3)
    R = mira.R['root']
    at = (mira.at['upperarm01.L'] + mira.at['upperarm01.R']) / 2 + R @ np.array([0, -4.5, 2.5])
    for side, k in (('R', -1), ('L', 1)):                                                # they lie under the tower, which hides them
        g.arm(mira, side, at + R @ np.array([.85 * k, -.34, -.75]), R @ np.array([-k, 0, .2]), (0, -1, 0), (.8, -1, -.4))
        g.relaxed(mira, side, .3, 0, thumb=(0, 20, 20))
    for k in range(17): s.add(dish(at + (.06 * np.sin(k * 2.3) + .012 * k, .17 * k, .06 * np.cos(k * 1.7)), 1.5))
    stances.act(her, 'L', 'hip')
    B = her.R['root']
    g.arm(her, 'R', her.at['root'] + B @ np.array([-.7, .4, -1.6]), B @ np.array([.2, -1, 0]), B @ np.array([0, 0, -1]), (1, -.5, -.6))          # behind her
    talk(mira, her, (20, 16), (-6, 5))
    near(s, 130, 480, rise=7)
    lit(s, (-.4, .6, .7), (1.4, 1.1, .78), (.75, .4, -.5), (1., .8, .6), air=(.5, .42, .46), seen=True)


def his_coat(her, room=.24):
    """The blue one with the gold buttons, on somebody for whom it is too large. It leaves room for whatever she wears."""
    import tailor as t, weaves as w
    o = t.Outfit(her)
    o.wear(t.jumper(neck=-.1, wide=room, arms=room * .8, sleeve=1.6), seen=False)
    worn = t.jacket(o, '#33467e', 'wide', facing='#3d5290', weave=w.wool(), closes=1.55, overlap=.62, rows=[(x, y) for y in (1.15, .2, -.7) for x in (-.42, .5)], button='#d2a653', size=.14, holes=0, kind=p.METAL,
             collar_=.85, tail=4., wide=.24, arms=.2, sleeve=2.25)
    seated, border, around, out = her.seated, cKDTree(worn.v[np.unique(t.edges_of(worn.f)[1])]), cKDTree(worn.v), normals(worn.v, worn.f)
    def below(meshes):
        """What she has on isn't seen through it."""
        for m in seated(meshes):
            if m.layer.split('/')[-1] not in ('hands', 'hair', 'head', 'body'):
                d, i = around.query(m.v)
                high = ((m.v - worn.v[i]) * out[i]).sum(1)
                lies = (d < 1.1) & (d * d - high * high < .006)                                      # and not in its opening
                m.f = m.f[~(lies & (border.query(worn.v[i])[0] > .35))[m.f].all(1)]
                m.v, m._n = m.v - out[i] * (np.clip(high + .1, 0, 1) * lies)[:, None], None
            yield m
    her.seated = lambda meshes: list(below(meshes))
    return o.done()


@scene('tenth/coat')
def coat(s):
    """He has put his coat round her, and takes a little longer over the collar than it needs."""
    her = s.heroine((-1., 0, .6), 14, 'shy')
    him = s.person('elias_wedding', (2.05, 0, -1.2), -38, 'shy')
    her.hangs = 0.
    her.spine(bow=2, lean=2)
    him.spine(bow=10, lean=4)
    rests(her, 'L', 'R')
    worn = his_coat(her)
    no_scarf(her)
    s.add(*worn)
    g.touch(him, 'R', her, 'back')                                                       # where one doesn't see it
    closes(him, 'L', g.Solid(*worn), her.v[g.vertex((1.05, 4.7))] + (.62, -.42, .45), (-.75, .6, .14), (.25, .15, 1), (.8, -1, .1), (12, 14, 8), thumb=(0, 8, 10), gap=.03)
    hand = him.at['finger2-1.L']
    g.look(her, 24, 12, 10)
    her.gaze = (12, -12)
    regards(him, hand, 6, -10, -8)
    her.looks_up = him.looks_up = True
    near(s, 152, 440, rise=2, x=790)
    lit(s, (-.4, .6, .7), (1.35, 1.02, .7), (.75, .4, -.5), (.7, .65, 1.3), air=(.38, .35, .58), seen=True)


@scene('tenth/cloth')
def cloth(s):
    """Under the table she has taken hold of his sleeve."""
    purser = s.person('purser', (-2., 0, 0), 2)
    frost = s.person('frost', (2.7, 0, -.2), 3)
    ground = g.floor(purser)
    for who in (purser, frost):
        who.move = who.move + (0, ground - g.floor(who), 0)
        who.bend()
        sits(who, 4.4)
    lies(purser, 'R', lap(purser, 'R', .95, .42), (.1, 0, 1), firm=True)
    lies(purser, 'L', lap(purser, 'R', .6, .3) + (.7, .5, .25), (-1, 0, .25), wish=(1, -.5, .4), firm=True)
    at = purser.at['lowerarm01.L'] * .35 + purser.at['wrist.L'] * .65
    g.grip(frost, 'R', g.Rod(purser.at['wrist.L'], purser.at['lowerarm01.L'], .47), at, (.1, -.2, 1), wish=(.5, -1, .2))
    g._again(frost, 'R', np.array([0, .28, .06]))
    frost.fingers('R', each=[(48, 58, 30), (54, 60, 32), (58, 62, 34), (62, 62, 34)], thumb=(10, 26, 24, 10), spread=g._splay(0)).bend()
    lies(frost, 'L', lap(frost, 'L', .8, .4), (-.3, 0, 1))
    u, v = np.meshgrid(np.linspace(-9, 9, 400), np.linspace(0, 1, 60), indexing='ij')
    z = 6.4 + (.12 + .3 * v) * np.sin(u * 2.1 + .8 * np.sin(u * .7)) + .1 * v * np.sin(u * 5.3)
    hem = ground + 8.8 + .1 * np.sin(u * 1.1)
    y = ground + 11 + (hem - ground - 11) * v
    linen = np.where((np.abs(v - .9) < .012) | (np.abs(v - .94) < .006), 1., 0).reshape(-1, 1)
    s.add(props.outward(p.Mesh(np.stack([u, y, z], -1).reshape(-1, 3), props.grid(400, 60, False), p.linear('#d8cfc6') * (1 - linen) + p.linear('#a8404a') * linen, grain=40), (0, ground + 8, -9)))
    s.view(at=at, scale=235, place=(760, 800), distance=26, rise=3)
    lit(s, (-.25, .2, .95), (1.05, .78, .52), (.7, .4, -.5), (1.3, .85, .55), air=(.3, .25, .36), seen=True)
