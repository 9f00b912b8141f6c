"""What Henry Moon left behind, by lamplight on a kitchen table: two ledgers, a dinner jacket, what was in its pocket, and a sheet of paper marked "Private"."""
import numpy as np
from scipy.interpolate import make_interp_spline
from human import beside, frame, turn, unit
from scene import scene
from staging import *
import gestures as g
import paint as p
import furniture, holding, people, props, stances, wardrobe
import tailor as t
from scenes.gales import FLAT, kitchen_table, sits_at
from scenes.harbour import in_lap
from scenes.kindling import driftwood

UP = np.eye(3)


def oil_lamp(at, size=1.):
    """Of brass, with a shade of white glass that glows; `at` is where it stands. Gives its meshes, and where its light comes from."""
    at = np.asarray(at, float)
    turned = lambda side, color, kind=p.METAL, **k: props.lathe(np.array(side) * size, (at, UP), color, kind, 96, **{'shine': .75, 'gloss': 34, **k})
    y = np.linspace(0, 1, 60)
    shade = np.c_[(.42 + 1.0 * np.sin(np.clip(1 - y, 0, 1) * 1.45) ** .8), 2.25 + 1.05 * y]
    glow = np.exp(-((y - .32) / .38) ** 2)[:, None]
    tone = p.linear('#ffdca0') * (.62 + .62 * glow) * np.c_[np.ones(60), .9 + .08 * glow[:, 0], .74 + .2 * glow[:, 0]]
    foot = make_interp_spline(range(14), [(.02, 0), (.78, 0), (.8, .07), (.66, .16), (.3, .3), (.2, .46), (.26, .66), (.6, .84), (.74, 1.08), (.68, 1.34), (.42, 1.52), (.27, 1.62), (.29, 1.8), (.25, 1.94)], k=2)(np.linspace(0, 13, 160))
    high = np.linspace(1.9, 3.72, 50)
    glass = np.c_[.17 + .12 * np.exp(-((high - 2.3) / .3) ** 2), high]
    out = [turned(foot, '#b8843c'), turned(glass, np.repeat(p.linear('#ffe6b4') * (.34 + .8 * np.exp(-((high - 2.5) / .75) ** 2))[:, None], 96, 0), p.PLAIN),
           turned(shade, np.repeat(tone, 96, 0), p.PLAIN), turned([(1.4, 2.2), (1.46, 2.22), (1.46, 2.28), (1.4, 2.3)], '#b8843c')]
    return out, at + (0, 2.4 * size, 0)


def at_table(s, feelings, near_=5.4, bows=(15, 9, 15)):
    """Corvin, the heroine and Ansel side by side on a bench, with their heads together over the kitchen table. Gives them, and how high its top is."""
    folk = [s.person('corvin', (-3.05, 0, -.5), 26, feelings[0]), s.heroine((0, 0, -1.7), 0, feelings[1]), s.person('ansel', (3.0, 0, -.4), -28, feelings[2])]
    ground = g.floor(folk[2])
    for who, bow, lean in zip(folk, bows, (5, 0, -5)):
        sits_at(who, ground)
        who.spine(bow=bow, lean=lean)
    folk[1].hangs = 0.
    top = ground + 7.7
    kitchen_table(s, top, 1.1, near_)
    return *folk, top


def evening(s, lamp, strong=1.):
    """One lamp, at the side; the rest of the kitchen is dark."""
    lit(s, (-.55, .5, .7), (.5, .37, .3), (.8, .45, -.5), (.45, .5, 1.1), air=(.27, .23, .36), lamps=[(lamp, tuple(np.array((2.9, 1.8, .9)) * strong), 5.2)], seen=True)


def over_ledgers(s, feelings):
    """The three of them, two open ledgers and a lamp: the same table, whatever comes of it."""
    corvin, her, ansel, top = at_table(s, feelings)
    his, theirs = np.array([-.85, top + .15, 3.5]), np.array([1.75, top + .15, 3.45])
    for at, way, cover in ((his, 172, '#2f5a4c'), (theirs, 188, '#7c3b2a')): s.add(*holding.book(at, turn((0, 1, 0), way) @ FLAT, (2.35, 2.), cover, '#c79a4c', .26, 8))
    for who, to, aside, nod in ((corvin, his, -8, -18), (her, (his + theirs) / 2, 0, -20), (ansel, theirs, 8, -18)): regards(who, to, aside, nod=nod)
    lamp, light = oil_lamp((-2.92, top, 3.4), .66)
    s.add(*lamp)
    near(s, 138, 470, corvin, her, ansel, rise=15)
    evening(s, light + (.4, .7, 1.4))
    return corvin, her, ansel, his, theirs


@scene('cottage/signature')
def signature(s):
    """The same day, the same sum; and at the end of each line the same shy little hook."""
    corvin, her, ansel, his, theirs = over_ledgers(s, ('surprised', 'surprised', 'sad'))
    points(ansel, 'L', theirs + (.45, .26, .1), (-.62, -.4, .6), (.1, .9, .35), (.9, -1, .1))
    in_lap(corvin, 'R', 'L')
    in_lap(ansel, 'R')
    in_lap(her, 'R', 'L')


@scene('cottage/stamp')
def stamp(s):
    """They've got a stamp; it has a swan on it. The two men look up from the books, at each other."""
    corvin, her, ansel, his, theirs = over_ledgers(s, ('surprised', 'surprised', 'surprised'))
    corvin.spine(bow=-9, lean=-2)
    ansel.spine(bow=-9, lean=2)
    her.spine(bow=-3)
    regard_each_other(corvin, ansel, (-22, 22))
    regards(her, ansel, -12)
    points(corvin, 'R', his + (-.45, .26, .1), (.62, -.4, .6), (-.1, .9, .35), (.9, -1, .1))
    in_lap(corvin, 'L')
    in_lap(ansel, 'R', 'L')
    in_lap(her, 'R', 'L')


@scene('cottage/pane')
def pane(s):
    """He goes to the window, where there's nothing to be seen but himself."""
    him, other = s.person('ansel', (1.5, 0, 0), 196, 'sad'), s.person('ansel', (-1.75, 0, -5.2), 24, 'sad')
    for who in (him, other):
        who.spine(bow=9, lean=-3 if who is him else 3)
        rests(who, 'L', 'R')
    s.view(at=eyes(him) * (1, 1, 0), scale=168, place=(1010, 500), rise=0, distance=26)
    g.look(him, 208, 8, 4)
    g.look(other, 26, 8, 5)
    him.looks_up = other.looks_up = True
    other.gaze = (6, -4)
    seated = other.seated
    def dim(meshes):
        """One sees him in dark glass."""
        for m in seated(meshes): m.color = np.asarray(m.color) * (.17, .21, .38); yield m
    other.seated = lambda meshes: list(dim(meshes))
    look = dict(kind=p.WET, shine=.2, soft=.06, grain=16)
    eye = eyes(him)[1]
    for x in (-4.6, .35): s.add(props.box((x, eye, -2.6), UP, (.42, 30, .5), '#a8909c', **look))
    s.add(props.box((0, eye - 2.4, -2.6), UP, (30, .42, .5), '#a8909c', **look), props.box((0, eye - 6.6, -2.1), UP, (30, .6, 1.8), '#b8a0a8', **look))
    lit(s, (-.5, .5, .7), (1.5, 1.12, .78), (.7, .5, -.5), (.6, .7, 1.3), air=(.36, .31, .48), seen=True)


@scene('cottage/private')
def private(s):
    """It's thinner than she'd thought. Three heads over one sheet of paper, and nobody touches it."""
    corvin, her, ansel, top = at_table(s, ('sad', 'sad', 'sad'), 7.6, (17, 11, 17))
    page = np.array([.05, top + .1, 3.5])
    s.add(*holding.letter(page, turn((0, 1, 0), 174) @ FLAT, (2.9, 3.4)))
    for who, aside, nod in ((corvin, -10, -22), (her, 0, -24), (ansel, 10, -22)): regards(who, page, aside, nod=nod)
    in_lap(her, 'R', 'L', part=.28)
    for who in (corvin, ansel): in_lap(who, 'R', 'L', part=.8)                      # under the table
    lamp, light = oil_lamp((-2.75, top, 3.3), .72)
    s.add(*lamp)
    near(s, 150, 450, corvin, her, ansel, rise=17)
    evening(s, light + (.4, .7, 1.4))


@scene('boathouse/walnut')
def walnut(s):
    """He's turned it to match the others: a piano should stand straight."""
    ansel, elias = s.person('ansel', (-2.95, 0, 0), 52, 'surprised'), s.person('elias', (2.85, 0, 0), -52, 'shy')
    elias.spine(bow=8)
    ansel.spine(bow=7)
    regards(elias, ansel, 42, 4, -2)
    near(s, 158, 450, ansel, elias, rise=6)
    palm = np.array([-.15, eyes(elias)[1] - 3.5, 2.1])
    lies(elias, 'L', palm, (-.85, .1, .35), (.12, -1, .1), (.5, -1, -.2), curl=1.1)
    side = make_interp_spline(range(16), [(.01, 0), (.26, 0), (.34, .06), (.33, .16), (.2, .26), (.17, .4), (.24, .6), (.36, .86), (.41, 1.12), (.36, 1.36), (.24, 1.54), (.22, 1.62), (.4, 1.68), (.44, 1.76), (.42, 1.86), (.01, 1.88)], k=2)(np.linspace(0, 15, 240))
    grain = .5 + .5 * np.sin(np.linspace(0, 2 * np.pi, 96, endpoint=False)[None] * 5 + 3 * np.sin(side[:, 1:] * 1.9))
    tone = p.linear('#5a2f1c') * (1 - grain[..., None]) + p.linear('#8a5230') * grain[..., None]
    foot = palm + (0, .1, 0)
    s.add(props.lathe(side, (foot, UP), tone.reshape(-1, 3), p.WET, 96, shine=.5, gloss=30))
    regards(ansel, foot + (0, 1, 0), -26, -4, -20)
    ansel.minds = elias.minds = foot + (0, 1, 0)
    stances.act(ansel, 'R', 'breast')
    rests(ansel, 'L')
    rests(elias, 'R')
    lit(s, (-.1, .8, .5), (1.45, 1.3, 1.08), (-.8, .4, -.4), (.9, .9, 1.1), air=(.5, .46, .56), floor=(.5, .38, .3), seen=True)


def old_jacket(s, at, way, hand, size=(1.15, 1.2)):
    """An old dinner jacket that lies on a table, one sleeve spread out: its elbows shine, and its cuffs are worn pale. `hand`, in its own measures: where that wrist is from its shoulder, the table being behind it.
    Gives a place near the cuff, and the way on from there."""
    who, F = people.human('ansel'), turn((0, 1, 0), way) @ FLAT * (*size, size[0])
    who.bend()
    g.arm(who, 'L', who.at['upperarm01.L'] + (.45, -4.6, .2), (-.12, -1, .1), (1, 0, .3), (1, 0, 0))
    wrist = who.at['upperarm01.R'] + hand
    g.arm(who, 'R', wrist, hand, (-1, 0, .3), (1, -.2, -.6))
    neck = who.at['neck01'] * (1, 1, 0)
    o = t.Outfit(who)
    t.jacket(o, '#34323f', 'peaked', facing='#5d5968', face=dict(shine=.5, gloss=16), closes=.75, rows=[(.02, .45)], button='#6a6886', breast=True)
    spot = lambda q: (q - neck)[:2]
    shoulder, elbow, end_ = (spot(q) for q in (who.at['upperarm01.R'], who.at['lowerarm01.R'], wrist))
    fore = unit(end_ - elbow)
    aside = np.array([-fore[1], fore[0]])
    upto, held, end, rng = np.linalg.norm(end_ - elbow), [], [], np.random.default_rng(5)
    # Its folds: from, to, how wide and how high.
    folds = [((x, y), (x + dx, y + dy), w, h) for x, y, dx, dy, w, h in ((-1.9, -1.7, .9, -1.6, .17, .2), (-2., -2.2, .6, -2.2, .2, .24), (1.9, -1.8, -.9, -1.5, .17, .2), (2., -2.4, -.5, -2.2, .2, .22), (-.1, -3.5, -1.7, .5, .14, .13), (.2, -3.7, 1.6, .6, .14, .13),
        (-1.2, -4.4, .1, -2.2, .22, .2), (1.1, -4.3, .2, -2.3, .22, .2), (-1.9, -5., .5, -1.6, .2, .16))]
    for k, (along, tilt, h) in enumerate(((-.75, .5, .2), (-.42, .25, .26), (-.08, -.1, .3), (.28, -.3, .26), (.66, -.55, .2), (1.25, .45, .13), (1.7, -.4, .12), (-1.5, .5, .16), (-2.1, -.4, .16))):
        mid = elbow + (fore if along > 0 else unit(elbow - shoulder)) * along
        folds.append((mid - aside * .62 - fore * tilt * .5, mid + aside * (.45 if k % 2 else .62) + fore * tilt * .5, .11, h))
    def creased(x):
        out = np.zeros(len(x))
        for a, b, w, h in folds:
            u, d = beside(x, np.array(a), np.array(b), 0, 1)
            out += h * np.exp(-(np.linalg.norm(d, axis=1) / w) ** 2) * np.sin(np.pi * np.clip(u, .08, .92)) ** .6
        return out
    for m in o.done():
        x, y, z = (m.v - neck).T
        flat = np.c_[x, y]
        along, off = (flat - elbow) @ fore, (flat - elbow) @ aside
        sleeve = (along > .3) & (np.abs(off) < 1.2)
        thin = .1 + .16 * t.smooth(-5.5, -2, y)
        up = np.clip((z + .7) / .5, 0, 1)                                               # what lies above
        m.v = np.c_[x, y, thin * np.maximum(z + 1.2, 0) + creased(flat) * up] @ F.T + at
        shines = .5 * np.exp(-(np.linalg.norm(flat - elbow, axis=1) / .75) ** 2)
        worn = np.clip((along - upto + .42) / .26, 0, 1) * sleeve * (.45 + .55 * rng.uniform(0, 1, len(x)))
        tone = np.broadcast_to(np.asarray(m.color, float), (len(x), 3))
        m.color = tone * (1 - worn[:, None]) + p.linear('#b3a7a2') * worn[:, None] + p.linear('#9a97b0') * shines[:, None] * .5
        m._n, m.layer = None, 'props'
        s.add(m)
        for place, far in ((held, upto - 1.25), (end, upto - .1)): place.append(m.v[sleeve & (np.abs(along - far) < .15)])
    held, end = (np.concatenate(q).mean(0) for q in (held, end))
    u, w = np.linspace(-1, 1, 30)[:, None], np.linspace(0, 1, 40)[None]
    lining = np.stack([u * .95 * (1 - .72 * w), .02 - 4. * w + 0 * u, .3 + .03 * np.sin(u * 9 + w * 4) * (1 - w)], -1).reshape(-1, 3) @ F.T + at
    s.add(props.outward(p.Mesh(lining, props.grid(30, 40, False), '#43202f', p.CLOTH, 'props', shine=.3), at - (0, 5, 0)))
    return held, unit(end - held)


@scene('cottage/jacket')
def jacket(s):
    """It's worn at the cuffs, underneath. It lies there in the lamplight, and he has a hand on one sleeve."""
    corvin, her, ansel, top = at_table(s, ('surprised', 'surprised', 'sad'), 9.5, (13, 8, 13))
    hold, way = old_jacket(s, np.array([2.7, top + .02, 2.2]), -7, np.array([-3.5, -2.7, .2]), (1.02, 1.08))
    lies(corvin, 'L', hold * (1, 0, 1) + (0, top + .42, -.1), (.1, 0, 1), curl=1., firm=True)
    for who, aside in ((her, 4), (ansel, 12)): regards(who, hold, aside, nod=-16)
    g.look(corvin, 14, 12, 3)
    corvin.gaze, corvin.looks_up, corvin.minds = (4, -16), True, hold
    in_lap(corvin, 'R', part=.8)
    for who in (her, ansel): in_lap(who, 'R', 'L', part=.8 if who is ansel else .28)
    lamp, light = oil_lamp((-.35, top, 1.75), .6)
    s.add(*lamp)
    near(s, 126, 430, corvin, her, ansel, rise=20)
    evening(s, light + (0, .8, 1.6))


@scene('trust/hands')
def hands(s):
    """They don't shake them. They just hold on, like people testing a rope."""
    elias, ansel = s.person('elias', (-3.1, 0, 0), 80), s.person('ansel', (3.1, 0, 0), -80)
    at = np.array([0, 4.4, 1.2])
    joined(elias, 'R', ansel, 'R', at, (1, -.35, .1), (-1, -.35, .1), (-.05, .25, 1), wish=(.5, -1, -.2), its_wish=(.5, -1, -.2), deep=-.5)
    for who in (elias, ansel): behind_back(who, 'L')
    s.view(at=at, scale=330, place=(810, 700), rise=36)                                       # so high that one sees both thumbs, each over the other hand
    lit(s, (-.35, .65, .7), (1.25, 1.15, 1.02), (.75, .4, -.5), (1.1, 1.1, 1.25), air=(.46, .44, .52), seen=True)


def remembers(table, edge, white=.25, long=1.62):
    """The edge of a table on which somebody plays: keys shine through the wood. `edge`: how near to us it is."""
    x, _, z = table.v.T
    far, near_ = edge - z, np.round(x / white)
    there = t.smooth(-.02, .04, far) * t.smooth(long + .1, long - .1, far) * t.smooth(3.6, 1.9, np.abs(x))
    black = np.isin(near_ % 7, (1, 2, 4, 5, 6)) & (np.abs(x - near_ * white) < .062) & (far > .62)
    tone = np.where(black, 0, np.where(np.abs(x - near_ * white) < .016, .2, 1.))[:, None]
    keys = p.linear('#1a0e18') * (1 - tone) + p.linear('#ffe9c4') * tone
    table.color = table.color + (keys - table.color) * (.42 * there)[:, None]
    return table


def arms(who):
    """Leaves nothing of somebody but arms, in their sleeves: they end where one doesn't see it."""
    def only(meshes):
        for m in meshes:
            keep = np.zeros(len(m.v), bool)
            for side in 'LR':
                high, low, wrist = (who.at[b + side] for b in ('upperarm01.', 'lowerarm01.', 'wrist.'))
                for a, b, first, wide in ((high, low, .9, .85), (low, wrist, -.3, .8), (wrist, wrist * 2 - low, 0, 1.6)):
                    far, long = (m.v - a) @ unit(b - a), np.linalg.norm(b - a)
                    keep |= (far > first) & (far < long + .3) & (np.linalg.norm(m.v - a - far[:, None] * unit(b - a), axis=1) < wide)
            part = keep[m.f].all(1)
            if part.any() and m.layer.split('/')[-1] != 'hair': yield wardrobe.some(m, part, m.layer)
    who.seated = lambda meshes: list(only(meshes))


@scene('cottage/slides')
def slides(s):
    """Left, right. Up, and down again. There is no piano, and one sees it all the same."""
    him = slender(s.person('corvin', (0, 0, 8.6), 180), .7, .4)
    him.spine(bow=12)
    top, edge = 2.5, 3.3
    s.add(remembers(furniture.tabletop(top, (-5, 5), (-6.5, edge), '#8f5634'), edge - .12))
    for side, x, way in (('R', .92, -.06), ('L', -.92, .06)):                                  # round hands, whose fingertips lie on the keys
        g.arm(him, side, np.array([x, top + .7, edge + .2]), unit((way, .09, -1)), (0, 1, 0), (.3, -1, -.2))
        g.settle(him, side, g.Plane((0, top, 0), (0, 1, 0)), (36, 34, 20), least=5, spread=1)
        thumb(him, side, 8, 12, 14)
    arms(him)
    s.view(at=(0, top, edge - .6), scale=345, place=(810, 980), rise=65)                       # from above, or fingers look short; sleeves end below
    evening(s, np.array([-3.2, top + 3.2, .5]))


def inside(size=(9., 11.)):
    """A dinner jacket's inside, as one opens it: the black front with its satin edge, lining, and a pocket. Gives the sheet's texture."""
    def draw(pen, w, tall):
        q = lambda *xy: [(x * w, y * tall) for x, y in xy]
        pen.polygon(q((0, 0), (.2, 0), (.27, .3), (.24, .62), (.2, 1), (0, 1)), fill='#1d1b26')
        pen.line(q((.2, 0), (.27, .3), (.24, .62), (.2, 1)), fill='#0f0d15', width=int(w * .006))
        for k in range(60): pen.line(q((.235 + .0 * k, .01 + k * .0165), (.243, .016 + k * .0165)), fill='#b9788a', width=int(w * .0016))
        pen.polygon(q((.32, .488), (.79, .467), (.79, .4892), (.32, .5104)), fill='#22101a')
        pen.polygon(q((.32, .5104), (.79, .4892), (.79, .514), (.32, .5352)), fill='#23202c')
        pen.line(q((.32, .5352), (.79, .514)), fill='#3c1020', width=int(w * .003))
    return holding.picture(size, draw, '#6a2038', 1)


@scene('cottage/slip')
def slip(s):
    """There's a slip of paper in the inside pocket, that has been through the wash, and ironed."""
    size = 9., 11.
    rows = np.concatenate([np.linspace(0, .47, 90, endpoint=False), np.linspace(.47, .53, 200, endpoint=False), np.linspace(.53, 1, 90)])
    u, v = np.meshgrid(np.linspace(0, 1, 240), rows, indexing='ij')
    x, y = (u - .5) * size[0], (.5 - v) * size[1]
    slit = .5 - .045 * (u - .55)
    bulge = .72 * t.smooth(.32, .36, u) * t.smooth(.79, .75, u) * t.smooth(0, .004, v - slit) * t.smooth(.4, .05, v - slit)         # the pocket, with what is in it
    z = .1 * np.sin(x * .9 + .5 * np.sin(y * .7)) + .05 * np.sin(x * 2.1 - y * .8) + bulge + .3 * t.smooth(.27, .2, u)
    cloth_ = p.Mesh(np.stack([x, y, z], -1).reshape(-1, 3), props.grid(240, 380, False), '#ffffff', p.CLOTH, 'props', uv=np.stack([u, v], -1).reshape(-1, 2) * .996 + .002, texture=inside(size), shine=.16, gloss=10, sheen=.2, grain=40)
    if cloth_.normals[:, 2].mean() < 0: cloth_.f = cloth_.f[:, ::-1]
    s.add(cloth_)
    def draw(pen, w, tall):
        for at in (.34, .66): pen.line([(0, at * tall), (w, at * tall)], fill='#d8c6a4', width=int(w * .01))
        pen.line([(w / 2, 0), (w / 2, tall)], fill='#e0d0b0', width=int(w * .008))
        c = lambda *xy: [(w * (.5 + a * .06), tall * .13 - b * w * .06) for a, b in xy]              # a hotel's crown, and its name
        pen.polygon(c((-1.2, -.6), (-1.5, .7), (-.7, .1), (0, 1.1), (.7, .1), (1.5, .7), (1.2, -.6)), fill='#8a3a3a')
        pen.rectangle([w * .2, tall * .2, w * .8, tall * .212], fill='#8a3a3a')
        holding.handwriting(pen, w, tall, .25, .95, 7, '#5a5472', 5)
    F = turn((0, 0, 1), -7) @ turn((1, 0, 0), 1)
    wide, tall = 2.1, 3.2
    paper = np.array([.1, 1.05, .24])
    s.add(*holding.leaf(paper, F, (wide, tall), holding.picture((wide, tall), draw, '#f2e6cc'), .05, (1 / 3, 2 / 3)))
    s.view(at=(-.2, .35, 0), scale=215, place=(810, 640))
    lit(s, (-.55, .55, .65), (1.5, 1.08, .7), (.7, .4, -.5), (.5, .55, 1.1), air=(.36, .3, .42), seen=True)


@scene('cottage/sleeve')
def sleeve(s):
    """He lays the jacket over his arm, and strokes the sleeve flat, once, twice."""
    ansel = slender(s.person('ansel', (0, 0, 0), -8, 'sad'))
    ansel.spine(bow=9, lean=-2)
    R, ribs = ansel.R['root'], ansel.at['spine02']
    # His left forearm lies before him; what hangs over it hides the hand.
    elbow, wrist = ribs + R @ np.array([2.3, -1.3, 1.6]), ribs + R @ np.array([-.9, -1., 3.1])
    g.arm(ansel, 'L', wrist, wrist - elbow, (0, 1, .2), (.9, -1, -.1))
    g.relaxed(ansel, 'L', 2.8, -1)
    a, b = ansel.at['lowerarm01.L'], ansel.at['wrist.L']
    way = unit(b - a)
    out = unit(np.cross(way, (0, 1, 0)))
    out = out * np.sign(out[2])                                                     # to us, square to the arm
    mid = (a + b) / 2 + way * .75
    def hung(wide, near_, far, lift, color, shift=0., kind=p.CLOTH, waves=.1, seed=0., **k):
        """Cloth that lies over the arm: `wide` along it, and so long before and behind it."""
        r = .62 + lift
        arc = np.pi * r
        t_, u = np.linspace(-far, arc + near_, 260), np.linspace(-.5, .5, 420)
        t_, u = np.meshgrid(t_, u, indexing='ij')
        round_ = np.clip(t_ / arc, 0, 1) * np.pi
        down = np.where(t_ < 0, -t_, np.maximum(t_ - arc, 0))
        q = u * wide * (1 + .05 * down) + shift
        fold = waves * np.clip(down / 1.5, 0, 1) * (np.sin(q * 3.1 + seed + .25 * down) + .5 * np.sin(q * 6.3 + seed * 2))
        v = mid + q[..., None] * way + (-np.cos(round_) * r + np.sign(t_ - arc / 2) * fold)[..., None] * out + (np.sin(round_) * r - down)[..., None] * np.array([0, 1., 0])
        m = p.Mesh(v.reshape(-1, 3), props.grid(260, 420, False), color(q, t_ - arc).reshape(-1, 3) if callable(color) else color, kind, 'props', **k)
        if m.normals[m.v[:, 1].argmax(), 1] < 0: m.f = m.f[:, ::-1]
        s.add(m, p.Mesh(m.v - m.normals * .03, m.f[:, ::-1], '#5a1c30', p.CLOTH, 'props'))
        return lambda x, y: v[np.abs(t_[:, 0] - arc - y).argmin(), np.abs(u[0] * wide - x).argmin()]
    wool, satin = p.linear('#24232d'), p.linear('#4a4755')
    def body(q, y):
        lapel = t.smooth(.36, .34, np.abs(q + .75 - .12 * y))[..., None]
        return wool + (satin - wool) * lapel
    hung(4.3, 3.6, 2.6, 0, body, .62, shine=.12, gloss=14)
    place = hung(1.1, 3.1, .4, .09, '#2b2a36', .35, waves=.03, seed=2., shine=.12, gloss=14)
    for k in range(3): s.add(props.lathe([(.01, .05), (.06, .045), (.085, .02), (.09, 0)], (place(.3, 2.9 - .24 * k), frame(way, out)[:, [0, 1, 2]] @ np.stack([(1, 0, 0), (0, 1, 0), (0, 0, 1)], 1)), '#6a6886', p.WET, shine=.6))
    top = mid + way * .35 + (0, .74, 0) + out * .2
    lies(ansel, 'R', top, R @ np.array([.75, 0, .3]), (0, 1, .35), (.3, -1, -.1), curl=1.)
    regards(ansel, top, 0, 4, -6)
    ansel.minds = top
    near(s, 150, 415, ansel, x=850, rise=5)
    evening(s, ansel.at['spine01'] + (-4.6, 1., 3.8), .8)


@scene('saltmere/hip')
def hip(s):
    """It's heavier than it looks, and knocks against her hip all the way up the hill."""
    her = s.heroine((0, 0, 0), 52, 'happy')
    her.hangs = 0.
    her.spine(bow=10, lean=4)
    g.look(her, 44, 2, 4)
    R = her.R['root']
    at = her.at['upperarm01.R'] + R @ np.array([-.2, -2.45, 1.95])
    foot = driftwood(at, frame(R @ np.array([.5, .55, .6]), R[:, 0])[:, [2, 0, 1]], .78)[0]
    foot.color = foot.color * (.8, .52, .34)                                      # wet wood is darker
    s.add(foot)
    closes(her, 'R', g.Solid(foot), at + R @ np.array([0, -.42, .25]), R @ np.array([.75, .15, .6]), R @ np.array([-.3, -1, .4]), (.8, -.6, -.8), (50, 50, 30))
    rests(her, 'L')
    her.wind = np.array([-.4, .1, .1])
    near(s, 158, 410, her, x=725)
    lit(s, (-.3, .75, .6), (.95, .98, 1.1), (.7, .5, -.5), (1., 1.1, 1.4), air=(.46, .49, .6), seen=True)
