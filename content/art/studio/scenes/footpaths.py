"""What people in "The Glass Orchard" do on their feet while it's told: they lead, they wait, they offer each other the way."""
import numpy as np
from human import turn, unit
from scene import scene
from staging import *
from scenes.branches import before, bench, blanket, by_day, covered, felt, gentle, hides, leans_on_broom, meets, pillow_under
from scenes.grafts import flagstone, from_afar, shears, sleeved
from scenes.windfalls import coughs, folded_letter
import gestures as g
import paint as p
import holding, props, stances


@scene('orchard/leads')
@gentle
def leads(s):
    """He goes ahead on his toes, with a finger on his lips, as among sleepers. She goes as among shop windows: her head is back, and her hand is on its way to a plum."""
    him = slender(s.person('rowan', (3.4, 0, .7), 64, 'neutral'))
    her = slender_heroine(s, (-3., 0, -.7), 60, 'happy')
    her.hangs, ground = 1, g.floor(him)
    strides(him, 'R', 4.6, .45)
    strides(her, 'R', 4.)
    him.spine(bow=14, lean=4, twist=-12)
    her.spine(bow=-6, lean=3, twist=-14)
    from_afar(s, 64, ground, 1330)
    g.look(him, 44, -14, -5)
    g.look(her, 20, -26, 6)
    for who, gaze in (him, (10, 8)), (her, (4, 10)): who.looks_up, who.gaze = True, gaze
    opens(s)
    H, lips = him.R['head'], him.v[g.MOUTH]
    points(him, 'R', lips + H @ np.array([.24, .12, .12]), H @ (.15, 1, .05), H @ (-.5, .1, .85), (.5, -1, -.1))
    g.arm(him, 'L', him.at['upperarm01.L'] + him.R['root'] @ np.array([1.9, -3.2, .4]), him.R['root'] @ (.8, -.1, .5), (0, 1, .1), (.3, -.6, -1))
    g.relaxed(him, 'L', .7, 2)
    g.arm(her, 'L', her.at['upperarm01.L'] + (2.6, 3., 1.3), (.5, .85, .15), (.3, -.35, -.85), (.8, -.6, .1))
    g.relaxed(her, 'L', .8, 2, thumb=(-6, 8, 8))
    g.arm(her, 'R', her.at['upperarm01.R'] + her.R['root'] @ np.array([-1., -4.2, -1.6]), her.R['root'] @ (-.1, -1, -.3), her.R['root'] @ (-1, 0, .3), (.4, -.6, -1))
    g.relaxed(her, 'R', 1.5, -1)
    by_day(s)


@scene('orchard/pottles')
def cough(s):
    """At the gate, in their good hats: he coughs into his fist, and she pats him on the back."""
    he = sleeved(slender(s.person('pottle_hat', (-2., 0, 0), 12, 'shy')), 2.)
    she = sleeved(slender(s.person('missus', (1.7, 0, -.1), -24, 'neutral')))
    ground = g.floor(he)
    g.stand(he, 'R', apart=1.4, hips=4)
    g.stand(she, 'L', apart=1.2, hips=5)
    he.spine(bow=12, lean=-2)
    she.spine(bow=4, lean=3)
    from_afar(s, 60, ground, 1290)
    g.look(he, 8, 14, -4)
    he.looks_up = True
    meets(she, he, 24, most=20)
    opens(s)
    coughs(he)
    rests(he, 'L')
    g.touch(she, 'R', he, 'shoulderblade.L')
    g.touch(she, 'L', she, 'belly')
    by_day(s)


@scene('orchard/parted')
def parted(s):
    """They go away down the road with a bit of air between them."""
    he = slender(s.person('pottle_hat', (-4.2, 0, 0), 146, 'sad'))
    she = sleeved(slender(s.person('missus', (4.2, 0, -1.), 190, 'sad')))
    ground = g.floor(he)
    for who, side in (he, 'L'), (she, 'R'):
        strides(who, side, 2.2)
        who.spine(bow=13)
        who.looks_up = True
    from_afar(s, 54, ground, 1270)
    g.look(he, 96, 10, 6)
    g.look(she, 206, 20, 0)
    behind_back(he, 'L', 'R')
    rests(she, 'L', 'R')
    by_day(s)


@scene('orchard/sit')
@gentle
def sit_there(s):
    """It's that bench. He has swept the leaves off it with his sleeve, and shows it to her with his whole hand. She points at herself: now?"""
    him = slender(s.person('rowan', (3.3, 0, -.4), -24, 'shy'))
    her = slender_heroine(s, (-3.1, 0, .3), 26, 'surprised')
    her.hangs = 1
    g.stand(him, 'R', step=.8, hips=7)
    g.stand(her, 'R', step=.9, hips=8)
    him.spine(bow=16, lean=4)
    her.spine(bow=-8, lean=-3)
    near(s, 108, 470, x=800, rise=12)
    meets(him, her, 26, most=20)
    meets(her, him, -30, most=20)
    opens(s)
    ground = g.floor(him)
    s.add(*bench(np.array([-.2, ground, -4.6]), 9))
    g.arm(him, 'R', him.at['upperarm01.R'] + (-1.35, -3.35, -.3), (-.95, -.28, .05), (-.1, -.62, -.8), (.7, -1, -.2))
    g.relaxed(him, 'R', .6, .6, thumb=(-8, 6, 8))
    behind_back(him, 'L')
    g.touch(her, 'R', her, 'heart', fingers=her.R['root'] @ (1, .25, 0))
    out_of_sight(her, 'L')
    by_day(s)


@scene('orchard/after')
@gentle
def after_you(s):
    """Both have stood up at the same moment, and bow to each other before the same bench, each with a hand that shows the other one the way."""
    her = slender_heroine(s, (-3.4, 0, .3), 38, 'shy')
    him = slender(s.person('rowan', (3.3, 0, 0), -38, 'shy'))
    her.hangs, ground = 1, g.floor(him)
    g.stand(her, 'R', step=.9, hips=6)
    g.stand(him, 'L', step=.9, hips=6)
    s.add(*bench(np.array([0, ground, -3.2]), 13))
    for who in (her, him): who.spine(bow=22)
    near(s, 112, 500, x=805, rise=6)
    meets(her, him, -32, most=20)
    meets(him, her, 32, most=20)
    opens(s)
    for who, side, m, y in (her, 'L', 1, 2.4), (him, 'R', -1, 3.5):
        g.arm(who, side, before(who, 1.7 * m, y, 3.), who.R['root'] @ unit((.6 * m, .1, .75)), (-.1 * m, -.95, -.1), (.5, -1, -.1))
        g.relaxed(who, side, .7, 1, thumb=(-8, 6, 8))
    rests(her, 'R')
    stances.act(him, 'L', 'breast')
    by_day(s)


@scene('orchard/knows')
@gentle
def knows(s):
    """He has seen it in the glass, all of it, and lets his shears hang. She has her hands behind her back, where they have taken nothing."""
    him = slender(s.person('rowan', (2.9, 0, -.5), -26, 'happy'))
    her = slender_heroine(s, (-3., 0, .4), 28, 'shy')
    her.hangs = 1
    g.stand(him, 'L', step=.9, hips=8)
    g.stand(her, 'R', step=.9, hips=8)
    him.spine(bow=6, lean=-3)
    her.spine(bow=8, lean=3)
    for side in 'LR': her.shoulder(side, up=14)
    near(s, 124, 480, x=800, rise=4)
    meets(him, her, 30, most=20)
    meets(her, him, -30, most=20)
    opens(s)
    hides(her)
    hand, way = before(him, .2, 2.2, 2.9), unit((-.55, -.75, .35))
    s.add(*shears(hand + way * 1.1, way, unit((.5, -.2, .8))))
    g.grip(him, 'R', g.Rod(hand - way, hand + way, .2), hand, him.R['root'] @ (-.5, .4, .8), wish=(.5, -1, -.1))
    rests(him, 'L')
    by_day(s)


@scene('orchard/afraid')
@gentle
def afraid(s):
    """He isn't afraid of her: he looks past us at the gate, and holds on to his braces with both hands. She looks at him sideways, and is amused."""
    him = slender(s.person('rowan', (2.2, 0, -.6), -8, 'angry'))
    her = slender_heroine(s, (-2.2, 0, .4), 12, 'happy')
    her.hangs = 1
    g.stand(him, 'R', step=.8, hips=5)
    g.stand(her, 'L', step=.9, hips=8)
    him.spine(bow=-6, lean=2)
    her.spine(bow=2, lean=-3)
    for side in 'LR': him.shoulder(side, up=10)
    near(s, 150, 500, x=800, rise=4)
    g.look(him, -14, -2, 3)
    him.looks_up, him.gaze = True, (-9, -4)
    g.look(her, 23, -4, 6)
    her.gaze = (20, 4)
    opens(s)
    R = him.R['spine01']
    for side, m, out in ('R', -1, .13), ('L', 1, .4):
        strap = him.v[g.vertex('lapel.' + side)] + R @ np.array([out * m, -.1, .3])
        stances.bring(him, side, strap, R @ unit((-.5 * m, .8, .05)), R @ unit((.45 * m, .1, .9)), wish=(.8, -1, -.2), loose=-.1)
    behind_back(her, 'R', 'L')
    by_day(s)


@scene('orchard/strict')
def strict(s):
    """She tells the small pear tree what she has come for, with a finger, as one tells a cat. Nobody else is there."""
    her = slender_heroine(s, (-1.5, 0, 0), 42, 'angry')
    her.hangs = 1
    g.stand(her, 'R', step=.9, hips=8)
    her.spine(bow=16, lean=2)
    near(s, 136, 500, x=620, rise=3)
    g.look(her, 30, 6, 6)
    her.looks_up, her.gaze = True, (14, 0)
    points(her, 'L', before(her, .9, 4.6, 4.6), unit((.55, .65, .35)), (-.5, .3, .8), (.5, -1, -.1))
    stances.act(her, 'R', 'hip')
    by_day(s)


@scene('hail/breath')
@felt('sable', happy=dict(gaze=(0, 0)))
@gentle
def breath(s):
    """For the first time in seven years Lady Sable doesn't have a question ready. She has your letter in one hand, and the other one, which is bare, has begun to say something; she takes a breath. Both lean away from it, and she who wears somebody's coat has pulled that shut."""
    her = s.heroine((-2.1, 0, -.3), 32, 'surprised')
    him = s.person('rowan', (.4, 0, -5.), 4, 'surprised')
    sable = slender(s.person('sable_ungloved', (2.5, 0, .8), -24, 'happy', mouth=.3))
    her.hangs = 1
    g.stand(her, 'R', step=.9, hips=8)
    g.stand(sable, 'L', step=.9, hips=9)
    her.spine(bow=-8, lean=-6)
    sable.spine(bow=-8, lean=3, twist=-4)
    him.spine(bow=14, lean=-3)
    for who in (him, her, sable): rests(who, 'L', 'R')
    meets(her, sable, -26)
    meets(sable, her, 30)
    meets(him, sable, -8, most=20)
    near(s, 134, 500, her, sable, x=830, rise=3)
    opens(s)
    at, R = before(sable, -1., 3.1, 3.1), sable.R['root']
    F = R @ turn((0, 0, 1), 12) @ turn((1, 0, 0), -10)
    s.add(*folded_letter(at, F, (1.75, 1.)))
    holding.holds(sable, 'R', at - F[:, 2] * .03, F * (-1, 1, -1), (1.75, 1., .12), wish=(.4, -1, -.2))
    g.arm(sable, 'L', before(sable, 1.5, 5., 3.1), R @ (.15, 1, .2), R @ (-.7, 0, -.5), (.5, -1, -.1))
    g.relaxed(sable, 'L', .9, 1, thumb=(-8, 6, 8))
    for side in 'LR': stances.act(her, side, 'lapel')
    by_day(s)


@scene('splinter/upwards')
@felt('her', surprised=dict(mouth_open=.08, gaze=(0, 0)))
@gentle
def look_up(s):
    """People do look at the trees, when he says that. She leans on her broom, and has put back her head to look all the way up; he hangs over his like a coat over a chair."""
    her = slender_heroine(s, (-2.1, 0, .6), 34, 'surprised')
    him = slender(s.person('rowan', (3., 0, -1.), -26, 'sad'))
    her.hangs, ground = 1, g.floor(him)
    g.stand(her, 'L', step=1., hips=8)
    g.stand(him, 'R', step=.6, hips=6)
    her.spine(bow=-8, lean=4)
    him.spine(bow=14, lean=-4)
    for side in 'LR': him.shoulder(side, up=14)
    near(s, 128, 640, x=800, rise=-7)
    g.look(her, 36, -29, 4)
    g.look(him, -30, 8, 6)
    for who, gaze in (her, (4, 12)), (him, (-8, -6)): who.looks_up, who.gaze = True, gaze
    for who, high in (him, 3.3), (her, 3.2): leans_on_broom(s, who, ground, high, 3.8, .6)
    by_day(s)


@scene('orchard/meant')
@gentle
def meant(s):
    """She has said it to her boots. He kneels before the stone, as if he wanted to see whether it was switched on."""
    high = 1.2
    her = slender_heroine(s, (-1.9, high, 0), 14, 'shy')
    him = slender(s.person('rowan', (5.9, 0, 1.3), -62, 'surprised'))
    her.hangs, ground = 1, g.floor(him)
    g.stand(her, 'R', apart=1.2, hips=6)
    kneels(him, 1.2)
    s.add(*flagstone((-1.9, ground + high, .2), (5.8, 5.), high))
    her.spine(bow=8, lean=2)
    him.spine(bow=26)
    from_afar(s, 58, ground, 1230, rise=14)
    g.look(her, 10, 26, 5)
    her.looks_up, her.gaze = True, (0, -12)
    edge = np.array([.5, ground + high, 1.9])
    regards(him, edge - (.8, 0, 0), 22)
    him.looks_up = True
    hides(her)
    lies(him, 'R', edge + (.1, .05, 0), (-1, 0, -.1))
    rests(him, 'L')
    by_day(s)


@scene('orchard/waits')
@gentle
def waits(s):
    """He looks up at the trees, and waits: they'd love to help him. So they see him, with a hand on his neck."""
    him = slender(s.person('rowan', (0, 0, 0), 8, 'shy'))
    g.stand(him, 'L', apart=1.5, hips=6)
    him.spine(bow=-8, lean=-3)
    g.look(him, 4, -38, 7)
    him.looks_up, him.gaze = True, (0, 8)
    s.view(at=him.at['head'] * (0, 1, 1), scale=165, place=(800, 560), distance=17, rise=46)
    stances.act(him, 'L', 'neck')
    rests(him, 'R')
    by_day(s)


@scene('kiss/ceiling')
@gentle
def ceiling(s):
    """She lies there with her hands under her head, and looks at the ceiling, which looks at her. She is posed upright, and her bed is behind her."""
    her = slender_heroine(s, (0, 0, 0), 4, 'shy')
    her.hangs = 1
    her.spine(bow=2, lean=3)
    g.look(her, 2, 2, 6)
    her.looks_up = True
    near(s, 140, 540)
    for side, m in (('R', -1), ('L', 1)):
        at = her.at['head'] + her.R['head'] @ np.array([.95 * m, .9, -1.])
        g.arm(her, side, at, her.R['head'] @ unit((-m, .15, -.1)), (0, .2, -1), (1, .5, -.1))
        g.relaxed(her, side, .6, 0)
    low = her.at['root'][1] + 1.3
    s.add(props.box((0, 0, -3.6), np.eye(3), (8.6, 26, 2.2), '#c9c6dc', soft=.5, grain=20), pillow_under(her, .1, (7., 4.6, 2.8), -4, '#e8e6f4', 1.4),
          *blanket(her, 'R', 0, 8.6, low, '#7f8ab4', .3), *(props.box((6.3 * m, 0, -4.6), np.eye(3), (3.6, 26, .4), '#7a5c50', p.WET, soft=.05, shine=.15, grain=20) for m in (-1, 1)))
    covered(her, 'R', low)
    no_scarf(her)
    lit(s, (-.55, .6, .7), (.82, .88, 1.1), (.75, .4, -.5), (1.2, 1.3, 1.9), (.42, .44, .68), seen=True)
