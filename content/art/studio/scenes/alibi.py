"""Second states of the talks in "Velvet Alibi", and what their lines name, from near."""
import copy
import numpy as np
from PIL import Image, ImageDraw
from scipy.ndimage import gaussian_filter
from scipy.spatial import cKDTree
from human import frame, turn, unit
from scene import Scene, scene
from staging import *
import gestures as g
import paint as p
import costumes, furniture, hairstyles, hats, holding, people, props, stances, wardrobe
from scenes.crumbs import curve, dotted
from scenes.moonclub import alone, boards, quilt, suitcase
from scenes.tricks import bitten, booth, quarter
from scenes.smoke import bruised, club, cloth_table, laps, little_lamp, statement

UP = np.eye(3)


# ---- the girl on the garden wall

people.Person('infant', dict(sex=0, age=2, cup=0, weight=.6), {'r-cheek-volume-inflate': .6, **people.eyes(.3, 0)},
              dict(skin='#f4cfb4', flush='#ea8878', deep='#c07a68', lips='#d8786c', iris=('#2c3a34', '#5c8070', '#a8bc94'), iris_size=38, lashes=.6, liner=.6, lash='#4a3026', warmth=1.5, brow=dict(color='#a07444', thick=.4, up=.02, long=.8)),
              eyes=(1.6, 1.55, 1.3), mouth=(.92, 1.05, 1), smile=.04, ears=.82)


@hairstyles.style('infant', shade='#8a6a44', thin=.95)
def down(head, rng, id): return hairstyles.crop(head, rng, '#b08a5c', .4, height=.1, count=5000)


@costumes.outfit('infant')
def romper(o):
    """All in one piece, and striped."""
    look = dict(color='#5a6c94', **costumes.w.stripes('#ffffff', '#b8c4dc', .2, .3))
    costumes.t.trousers(o, '#5a6c94', wide=.2)
    o.wear(costumes.t.jumper(neck=.15, low=-.1, steps=40, **look))


costumes.OUTFITS['vivienne_girl'] = dotted
people.PEOPLE['vivienne_girl'] = young = copy.copy(people.PEOPLE['vivienne'])
young.body, young.ways, young.lop = {**young.body, 'age': 19, 'weight': .4, 'cup': .5}, {}, .03
young.look = {**{k: v for k, v in young.look.items() if k != 'shadow'}, 'liner': .6, 'wing': .3, 'lashes': .9, 'lips': '#c87068', 'gloss': .8, 'brow': dict(color='#7a3c2c', thick=1., up=0, arch=0, slant=-.02)}


def crooked(human, out=12, low=14, high=46):
    """Only the little finger of a left hand: it stands off, and turns in at the top."""
    human.bend()
    start = lambda b: human.start(b + '.L')
    back = np.cross(start('finger2-1') - start('finger5-1'), start('finger3-1') - start('wrist'))
    for b, degrees in (('finger5-1.L', -out), ('finger5-2.L', low), ('finger5-3.L', high)): human.local[b] = turn(back, -degrees) @ human.local.get(b, np.eye(3))
    return human.bend()


def dry_wall(top, near, seed=4, wide=12.):
    """Of a garden: stones without mortar, and flat ones on top of them. `near` is where its front is."""
    rng, out, y = np.random.default_rng(seed), [], top
    for row in range(5):
        x, high = -wide + rng.uniform(0, 2), .5 if not row else rng.uniform(.9, 1.3)
        while x < wide:
            long = rng.uniform(2.4, 3.8) if not row else rng.uniform(1.2, 2.6)
            m = props.box((x + long / 2, y - high / 2, near - 1.6 + (.15 if not row else rng.uniform(-.12, .05))), turn((0, 0, 1), rng.uniform(-1.5, 1.5)), (long - .08, high - .07, 3.2), '#ffffff', soft=.16, grain=30)
            m.color = np.tile(p.linear('#a89c90') * rng.uniform(.55, 1.1), (len(m.v), 1))
            out.append(m)
            x += long
        y -= high
    return out


def smaller(human, by, foot):
    """Somebody comes out smaller, head and all, about a place. Gives them as hands feel them then, and where their own places are."""
    there = lambda q: foot + (np.asarray(q, float) - foot) * by
    seated, felt = human.seated, copy.copy(human)
    def shrunk(meshes):
        for m in seated(meshes): m.v = there(m.v); yield m
    human.seated, felt.v, felt.at = lambda meshes: list(shrunk(meshes)), there(human.folded(human.v)), {b: there(q) for b, q in human.at.items()}
    return felt, there


def girl(s):
    """Nineteen or so, on a garden wall, with her baby on her lap. It's all hat; her left hand lies round it, and one sees its little finger."""
    s.is_painting = True
    her = slender(s.person('vivienne_girl', (-.8, 0, 0), 10, 'happy'), .9, .6)
    ground = g.floor(her)
    sits(her, 4.6)
    her.spine(bow=7, lean=-7)
    her.is_shod = True
    baby = s.person('infant', (0, 0, 0), -14)
    baby.is_shod = True
    sits(baby, None, 74, 50)
    lap_ = lap(her, 'L', .42, 0)
    baby.move = baby.move + lap_ + (.1, 1.1, .1) - baby.at['upperleg01.L'] * (0, 1, 0) - baby.at['root'] * (1, 0, 1)
    baby.spine(bow=2, lean=3)
    baby.bend()
    g.look(baby, -4, 0, 8)
    rests(baby, 'L', 'R')
    small, there = smaller(baby, .8, lap_)
    for side in 'LR':                                                          # its sleeves are too long
        end = frame(baby.at['wrist.' + side] - baby.at['lowerarm01.' + side], (0, 0, 1))
        s.add(props.tube([there(baby.at['wrist.' + side] - end[:, 0] * .1 + .2 * (np.cos(a) * end[:, 1] + np.sin(a) * end[:, 2])) for a in np.linspace(0, 2 * np.pi, 40)], .1, '#e8eef8', sheen=.3))
    H = baby.R['head'] @ turn((1, 0, 0), -3) @ turn((0, 0, 1), -5)
    top = there(eyes(baby) + H @ np.array([0, .24, -.55]))                       # it has come down over its eyes
    hat = curve([(.001, .95), (.4, .9), (.68, .62), (.74, .2), (.78, .02), (1.05, -.06), (1.42, -.16), (1.4, -.2), (.9, -.1), (.6, -.04)], 90)
    brim = lambda x, t: x + np.stack([0 * x[..., 0], .04 * np.sin(t * 7)[None] * np.clip(np.hypot(x[..., 0], x[..., 2]) - .75, 0, 1) * 3, 0 * x[..., 0]], -1)
    s.add(props.lathe(hat * (1.3, 1.45), (top, H), '#fffaf0', p.CLOTH, 120, brim, grain=12), props.tube([top + H @ np.array([1.02 * np.sin(b), .14, 1.02 * np.cos(b)]) for b in np.linspace(0, 2 * np.pi, 60)], .085, '#7a5a60'))
    g.touch(her, 'L', small, 'chest', fingers=(-1, -.12, .1), wish=(1, -.7, 0), shift=(0, -.35, 0), yaw=10, spread=3, most=(14, 10, 6), press=0, thumb=(20, 16, 20, 0))
    crooked(her, 16, 20, 62)
    lies(her, 'R', lap(her, 'R', .6, .3), (.3, -.1, .9))
    g.look(her, 20, 11, -13)
    her.gaze = (6, -6)
    her.looks_up = True
    s.add(*dry_wall(ground + 4.6, 1.5))
    s.view(at=(.05, ground + 10.4, 0), scale=184, place=(800, 720))
    lit(s, (-.4, .3, .9), (1.5, 1.5, 1.5), (.7, .5, -.5), (.8, .8, .8), air=(.5, .5, .5), seen=True)


def garden_behind(h, w, seed=5):
    """A hedge, and what blooms before it, out of focus: how light each place is."""
    rng, seen, t = np.random.default_rng(seed), Image.new('L', (w, h), 150), np.linspace(0, 2 * np.pi, 16)
    pen = ImageDraw.Draw(seen)
    for x, y, a, long, light in zip(rng.uniform(0, w, 3000), rng.uniform(h * .12, h, 3000), rng.uniform(0, np.pi, 3000), rng.uniform(18, 34, 3000), rng.uniform(96, 176, 3000)):
        u, v = long * np.cos(t), long * .5 * np.sin(t) * np.abs(np.sin(t)) ** .5
        pen.polygon([*zip(x + u * np.cos(a) - v * np.sin(a), y + u * np.sin(a) + v * np.cos(a))], fill=int(light))
    far = gaussian_filter(np.asarray(seen) / 255., 6)
    y = np.arange(h)[:, None] / h
    sky = np.clip((.2 + .03 * np.sin(np.arange(w) / 60.) + .02 * np.sin(np.arange(w) / 23.) - y) / .05, 0, 1)
    seen = Image.new('L', (w, h), 0)
    pen = ImageDraw.Draw(seen)
    for x0, top in ((.07, .3), (.16, .42), (.84, .26), (.93, .38)):                       # hollyhocks
        for k in np.linspace(0, 1, 9):
            x, y_, r = w * (x0 + .012 * np.sin(k * 9)), h * (top + k * .42), w * (.014 + .026 * k)
            for b in np.arange(5) * 1.257 + k * 3: pen.ellipse([x + r * .6 * np.cos(b) - r * .7, y_ + r * .6 * np.sin(b) - r * .7, x + r * .6 * np.cos(b) + r * .7, y_ + r * .6 * np.sin(b) + r * .7], fill=235)
    bloom = gaussian_filter(np.asarray(seen) / 255., 4)
    return np.clip(far * (1 - sky) + .93 * sky + bloom * .28, 0, 1)[..., None]


def likeness(s, size, pixels=1000):
    """What a camera saw, long ago, as a texture: brown, and with a white edge."""
    seen = s.show()
    x0, x1, y0 = 320, 1300, 100
    part = seen[y0:y0 + int((x1 - x0) * size[1] / size[0]), x0:x1]
    tone = (part[..., :3] @ (.34, .52, .14))[..., None]
    tone = np.clip(.44 + 1.05 * (tone - .52), 0, 1)
    tone = np.clip((tone * part[..., 3:] + garden_behind(*tone.shape[:2]) * (1 - part[..., 3:])) * 1.1 - .04, 0, 1)
    brown = np.array([.23, .13, .09]) * (1 - tone) + np.array([1., .9, .74]) * tone
    h, w = tone.shape[:2]
    edge = int(w * .05)
    out = np.empty((h + 2 * edge, w + 2 * edge, 3))
    out[:] = (.97, .94, .87)
    out[edge:-edge, edge:-edge] = brown
    small = Image.fromarray((out * 255).astype(np.uint8)).resize((pixels, int(pixels * out.shape[0] / out.shape[1])), Image.LANCZOS)
    c = p.linear(np.asarray(small) / 255.)
    return np.dstack([c, np.zeros(c.shape[:2])]).astype(np.float32)


@scene('sing/garden')
def garden(s):
    """It had been behind the hammer of the high A, and lies on the keys now. One sees her left hand, and its little finger."""
    then = Scene('sing/girl')
    girl(then)
    size = (3.5, 5.2)
    wet = dict(kind=p.WET, shine=.45, gloss=40)
    for i in range(-7, 8):
        s.add(props.box((i * .98, -.2, .6), UP, (.95, .4, 8.), '#f6ecdc', soft=.05, **wet))
        if i % 7 in (0, 1, 3, 4, 5): s.add(props.box((i * .98 + .49, .16, -1.4), UP, (.52, .5, 4.6), '#231d29', soft=.06, **wet))
    s.add(props.box((0, .6, -4.1), UP, (18, 1.6, .5), '#6a2430', soft=.1, sheen=.5), props.box((0, -.3, 5.), UP, (18, .8, .9), '#7d4230', soft=.12, **wet))
    F = turn((0, 1, 0), 5) @ turn((1, 0, 0), 8) @ frame((1, 0, 0), (0, 0, -1))
    s.add(*holding.leaf(np.array([.02, .84, -.1]), F, size, likeness(then, size), .06, shine=.2, gloss=30, back='#efe3cc'))
    s.view(at=(0, .5, .1), scale=238, place=(810, 730), rise=68)
    lit(s, (-.5, .75, .5), (1.35, 1.16, .94), (.8, .4, -.5), (1., .7, 1.1), air=(.5, .44, .54), seen=True)


# ---- the lamp in Carver Street

LETTERS = {'A': (.74, [[(0, 1), (.3, 0), (.6, 1)], [(.12, .66), (.48, .66)]]), 'r': (.4, [[(0, 1), (0, .42)], [(0, .64), (.1, .47), (.27, .42)]]), 'l': (.22, [[(0, 0), (0, 1)]]), 'i': (.22, [[(0, .42), (0, 1)], [(0, .17), (0, .18)]]),
           'o': (.62, [[(.23 + .23 * np.sin(a), .71 + .29 * np.cos(a)) for a in np.linspace(0, 2 * np.pi, 40)]]), 'u': (.64, [[(0, .42), (0, .78), (.07, .94), (.21, 1), (.36, .93), (.43, .8)], [(.43, .42), (.43, 1)]]), ' ': (.3, []),
           'Q': (.92, [[(.36 + .36 * np.sin(a), .5 + .5 * np.cos(a)) for a in np.linspace(0, 2 * np.pi, 60)], [(.45, .74), (.76, 1.08)]])}


def enamelled(at, F, size=(3.3, 1.)):
    """A small plate, blue and white. It says "Arlo Quill", and it's spelled right."""
    def draw(pen, w, tall):
        edge = tall * .07
        pen.rounded_rectangle([edge, edge, w - edge, tall - edge], tall * .12, outline='#f6f1e6', width=int(tall * .045))
        long = sum(LETTERS[c][0] for c in 'Arlo Quill') - .2
        k = min(w * .82 / long, tall * .5)
        x, y, thick = (w - long * k) / 2, tall * .5 - k * .5, k * .13
        for c in 'Arlo Quill':
            for line in LETTERS[c][1]:
                q = [(x + a * k, y + b * k) for a, b in line]
                pen.line(q, fill='#fbf7ee', width=int(thick))
                for a, b in q: pen.ellipse([a - thick / 2, b - thick / 2, a + thick / 2, b + thick / 2], fill='#fbf7ee')
            x += LETTERS[c][0] * k
    look = dict(kind=p.METAL, shine=.8)
    return [props.box(at - F[:, 2] * .1, F, (size[0], size[1], .08), '#203a78', p.WET, soft=.03, shine=.6), *holding.leaf(at, F, size, holding.picture(size, draw, '#24448c'), .0, kind=p.WET, shine=.45, gloss=40),
            *[props.lathe([(.01, .04), (.05, .03), (.065, 0)], (at + F @ np.array([x * (size[0] / 2 - .17), 0, .01]), F[:, [0, 2, 1]] * (1, 1, -1)), '#d8b060', **look) for x in (-1, 1)]]


@scene('booth/plate')
def plate(s):
    """It's only small. They both look at it, and he has taken off his hat to it; he is no policeman any more."""
    s.worn = 'of3_shirt'
    her = s.heroine((-2.85, 0, .3), 52, 'shy')
    him = s.person('marlow', (3.45, 0, .2), -60, 'shy')
    her.spine(bow=2, lean=2)
    him.spine(bow=3)
    at = np.array([.1, 7.9, -.1])
    F = turn((0, 1, 0), -4)
    foot, iron = at + (0, -20, -.75), dict(kind=p.METAL, shine=.55)
    s.add(*enamelled(at, F), props.tube([foot, at + (0, 2.1, -.75)], .4, '#3c4a58', **iron), *[props.lathe([(.4, -.1), (.52, -.06), (.52, .06), (.4, .1)], (at + (0, y, -.75), UP), '#4c5c6c', **iron) for y in (-1.6, 1.3)])
    t = np.linspace(0, 1, 24)[:, None]
    glow = np.repeat(p.linear('#ffdf9c') * (1.5 + .9 * np.exp(-((t - .35) / .3) ** 2)), 6, 0)
    cup = at + (0, 2.1, -.75)
    s.add(props.lathe([(.01, 0), (.5, 0), (.95, .35), (1.02, .5), (.01, .5)], (cup, UP), '#3c4a58', **iron), props.lathe(np.c_[.85 + .5 * t, .5 + 3. * t], (cup, UP), glow, p.PLAIN, 6),
          *[props.tube([cup + (np.cos(a) * .87, .5, np.sin(a) * .87), cup + (np.cos(a) * 1.37, 3.5, np.sin(a) * 1.37)], .06, '#2c3844', **iron) for a in np.arange(6) * np.pi / 3])
    stances.act(her, 'R', 'breast')
    rests(her, 'L')
    g.look(her, 42, -4, 4)                                                     # eyes go up to it, and chins stay down
    g.look(him, -46, 0, -3)
    her.gaze, him.gaze = (18, 8), (-16, 0)
    her.looks_up = him.looks_up = True
    R = him.R['root']
    hat = him.at['root'] + R @ np.array([0, 3.6, 2.8])
    s.add(*props.hat(hat, R @ np.array([.05, 1, .35]), R @ np.array([0, -.3, 1])))
    for side, m in (('L', 1), ('R', -1)): holds(him, side, hat + R @ np.array([1.12 * m, -.02, .12]), R @ np.array([-.75 * m, .35, .45]), R @ np.array([.6 * m, -.55, .45]), (1, -.6, -.2))
    s.view(at=(.3, 7.2, 0), scale=110, place=(810, 640), rise=0)
    lit(s, (.05, .95, .35), (1.5, 1.1, .7), (-.8, .3, -.5), (.55, .65, 1.4), (.34, .34, .56), seen=True, lamps=[(cup + (0, 1.2, 1.2), (2.2, 1.6, .9), 4.)])


# ---- on the wrong side of the bar

@scene('hold/wrist')
def wrist(s):
    """She is on her way to the door already, and is held back: by the wrist, the way you'd hold a sleeve."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (-2.3, 0, .3), -52, 'sad')
    viv = slender(s.person('vivienne_bare', (2.75, 0, .2), -50, 'sad'), .8, .15)
    her.spine(bow=3, lean=-3, twist=18)
    viv.spine(bow=16, lean=-5)
    at = her.at['upperarm01.L'] + (1.75, -3.5, .9)
    g.arm(her, 'L', at, (.5, -.8, .25), (.5, .2, .9), (.2, -1, -.6))
    g.relaxed(her, 'L', 1.5, 1)
    elbow = her.at['lowerarm01.L']
    g.grip(viv, 'L', g.Rod(elbow, at, .27), elbow + (at - elbow) * .86, (.1, .3, 1), wish=(.5, -1, -.1))
    rests(her, 'R')
    out_of_sight(viv, 'R')
    regards(viv, her, 10, -4, 4)
    regards(her, viv, -22, 4, 2)
    s.view(at=(-.1, 6.1, 0), scale=146, place=(810, 525), rise=3)
    club(s, (-.2, .8, .55))


def weeps(s, who, sides='LR', long=.55, drop=.03):
    """Tears on somebody's cheeks, on their way down. Heads stay as they are then."""
    skin = g.Body((who, 1 - g.HEAD))
    for side, part in zip(sides, (1, .7)):
        m = 1 if side == 'L' else -1
        a, F = who.at['eye.' + side], who.R['head']
        q = np.array([a + F @ np.array([(.02 + .05 * k) * m, -.17 - long * part * k, .2 - .06 * k]) for k in np.linspace(0, 1, 30)])
        for _ in range(3):
            d, n = skin.away(q)
            q = q - n * d[:, None]
        q = q + n * .006
        wet = dict(kind=p.WET, shine=1.6, gloss=60)
        s.add(props.tube(q, np.linspace(.004, .011, 30), '#f0d0c4', sides=8, **wet), *[props.outward(p.Mesh(m_.v, m_.f, '#ffffff', layer='props', **wet), q[-1]) for m_ in props.orange(q[-1] + n[-1] * .01, drop, '#ffffff')])


# ---- on her bed

def on_bed(s, hers, vivs, x, facing, **more):
    """The suitcase is between them. Gives them, and where its top is."""
    her = slender_heroine(s, (x[0], 0, 0), facing[0], hers)
    viv = slender(s.person('vivienne_bare', (x[1], 0, 0), facing[1], vivs, **more))
    ground = g.floor(her)
    for who in (her, viv): sits(who, 4.6)
    top = ground + 4.6
    s.add(quilt(top), props.box((0, top - 2.3, -4.4), UP, (24, 4.2, 13.6), '#e8cfc8', soft=.5, grain=20))
    return her, viv, ground


def by_window(s): lit(s, (-.4, .7, .55), (1.5, 1.3, 1.05), (.75, .4, -.5), (1.2, .9, .9), (.46, .4, .52), seen=True)


@scene('upstairs/bed')
def bed(s):
    """It is as small as a cough: she sits bent over the photograph, with tears on her cheeks, and there's a hand on her back. Then she looks up."""
    s.worn = 'of3_shirt'
    her, viv, ground = on_bed(s, 'sad', 'sad', (-2.95, 1.85), (24, 4))
    her.spine(bow=9, lean=2)
    viv.spine(bow=18, lean=1)
    s.add(*suitcase(np.array([-.75, ground + 5.6, -.3]), 2.2, 1.9))
    laps(viv, 'R', 2.2, .7)
    then, size = Scene('sing/girl'), (1.35, 2.)
    girl(then)
    at, F = lap(viv, 'L', .6, .5) + (-.6, 1.5, .4), frame((1, 0, .1), (0, 1., -1))
    s.add(*holding.leaf(at, F, size, likeness(then, size, 400), .04, shine=.2, gloss=30))
    holding.holds(viv, 'L', at, F @ turn((0, 1, 0), 180), (*size, .03), wish=(.7, -1, -.1))
    varnished(s, viv, 'L')
    g.touch(her, 'L', viv, (-1.3, 4.3, -.5), fingers=(.8, .3, -.2), wish=(.7, -1, -.1))
    laps(her, 'R')
    g.look(her, 42, 6, 6)
    g.look(viv, -26, 9, -9)
    her.gaze, viv.gaze = (14, -2), (-18, 8)
    viv.looks_up = her.looks_up = True
    weeps(s, viv, long=.4)
    s.view(at=(-.4, ground + 11.4, 0), scale=140, place=(810, 560), rise=8)
    by_window(s)


@scene('upstairs/laughs')
def laughs(s):
    """They laugh, with their heads together; it's one and then the other, like weather in April."""
    s.worn = 'of3_shirt'
    her, viv, ground = on_bed(s, 'happy', 'happy', (-1.75, 1.6), (14, -14), mouth=.6, lids=1.)
    her.spine(bow=3, lean=8)
    viv.spine(bow=8, lean=-10)
    g.look(viv, -12, 8, -14)
    g.look(her, 24, 7, 13)
    viv.move = viv.move + (eyes(her) + (1.68, 0, .15) - eyes(viv)) * (1, 0, 1)
    her.gaze = (10, -3)
    viv.looks_up = her.looks_up = True
    for who in (her, viv):
        for side in 'LR': laps(who, side)
    weeps(s, viv, long=.3)
    s.view(at=(eyes(her) + eyes(viv)) / 2, scale=196, place=(810, 540), rise=4)
    by_window(s)


@scene('upstairs/waits')
def waits_for_train(s):
    """She sits on her bed, which she has made, with a small suitcase on her knees, like a girl whose train isn't till six."""
    viv = slender(s.person('vivienne_bare', (0, 0, 0), 16, 'sad'), .8, .3)
    ground = g.floor(viv)
    sits(viv, 4.6)
    viv.spine(bow=6, lean=-2)
    top = ground + 4.6
    s.add(quilt(top), props.box((0, top - 2.3, -4.4), UP, (24, 4.2, 13.6), '#e8cfc8', soft=.5, grain=20))
    on = (lap(viv, 'L', .6, .0) + lap(viv, 'R', .6, .0)) / 2
    F, high = turn((0, 1, 0), 16), 1.5
    for m in suitcase(np.zeros(3), 3.7, high):
        m.v, m._n = m.v @ F.T + on + (0, high / 2, 0), None
        s.add(m)
    for side, m in (('R', -1), ('L', 1)): lies(viv, side, on + F @ np.array([.62 * m, high + .04, .1]), F @ np.array([-.55 * m, 0, 1]), wish=(1, -.7, -.2), curl=.35, firm=True)
    for side in 'LR': varnished(s, viv, side)
    g.look(viv, 34, 5, 6)
    viv.gaze = (8, 2)
    viv.looks_up = True
    s.view(at=(.3, ground + 10.4, 0), scale=136, place=(810, 640), rise=8)
    by_window(s)


@scene('upstairs/hooks')
def hooks(s):
    """She has done up the hooks of her dress, and turned her collar straight, and leaves her hand there."""
    her = s.heroine((-1.5, 0, .4), 14, 'shy')
    viv = slender(s.person('vivienne_bare', (2.6, 0, -1.1), -50, 'shy'), .8, .3)
    her.spine(bow=5, lean=-3)
    viv.spine(bow=9, lean=-4)
    g.look(her, 20, 9, 6)
    regards(viv, her, 14, -5)
    g.touch(viv, 'L', her, (1.5, 5., .9), fingers=(-.45, .9, -.1), wish=(.6, -1, .3), yaw=10, press=0., thumb=(12, 12, 14))
    varnished(s, viv, 'L')
    behind_back(viv, 'R')
    rests(her, 'L', 'R')
    her.looks_up = viv.looks_up = True
    s.view(at=(eyes(her) + eyes(viv)) / 2, scale=178, place=(810, 500), rise=3)
    by_window(s)


# ---- what the lines name, on the bar

def on_wood(s, at, **view):
    """From near and above: a piece of the bar, and what lies there."""
    s.add(*props.table(2.9, 7.5, -3., '#9a4f38', width=22))
    club(s, (-.35, .8, .5))
    s.view(at=at, **view)


def polished(at, size=7., wood='#7a3a2c'):
    """A piece of the bar from near: its grain runs from side to side."""
    n = 520
    x, z = np.meshgrid(np.linspace(-.5, .5, n) * size, np.linspace(-.5, .5, n) * size, indexing='ij')
    wave = z + .12 * np.sin(x * .9 + 2) + .05 * np.sin(x * 2.3 + z)
    grain = .5 + .2 * np.sin(wave * 13) + .16 * np.sin(wave * 31 + 2 * np.sin(x * .7)) + .1 * np.sin(wave * 67 + x) + .08 * np.sin(x * 9 + wave * 90)
    tone = .62 + .55 * np.clip(grain, 0, 1)
    return p.Mesh(np.stack([x, 0 * x, z], -1).reshape(-1, 3) + at, props.grid(n, n, False)[:, ::-1], (tone[..., None] * p.linear(wood)).reshape(-1, 3), p.WET, 'props', shine=.22, gloss=26, grain=0)


@scene('hold/finger')
def finger(s):
    """The left little finger turns in at the top: one looks down at it, as she does."""
    viv = slender(s.person('vivienne_bare', (0, 0, 0), 0, 'sad'))
    viv.spine(bow=12)
    lies(viv, 'L', (.55, 2.93, 4.1), (-.42, 0, .9), wish=(1, -.2, 0), curl=.3, firm=True)
    viv.fingers('L', each=[(-4, 0, 0), (-4, 0, 0), (-4, 0, 0), (-4, 0, 0)], thumb=(-6, 6, 4), spread=g._splay(1.5)).bend()
    crooked(viv, 6, 8, 30)
    varnished(s, viv, 'L')
    alone(s, viv, g.ARM['L'])
    at = viv.at['finger5-2.L']
    s.add(polished((at[0], 2.93, at[2])))
    s.view(at=at, scale=1060, place=(760, 720), turn=180, rise=74)
    lit(s, (-.62, .5, .5), (1.1, .82, .56), (.8, .3, -.5), (.8, .6, 1.3), (.2, .16, .3), seen=True, lamps=[(at + (.4, .9, .5), (1.15, .85, .5), .8)])


def mint(at, F, r=.21):
    """A whole one, with red stripes."""
    t, k = np.linspace(0, 2 * np.pi, 72, endpoint=False), np.linspace(0, np.pi, 22)
    side = np.c_[np.sin(k) ** .6, .45 * np.cos(k)]
    tone = np.where(np.sin(t[None] * 8 + side[:, :1] * 3) > .2, 0, 1)[..., None] * np.ones(3)
    color = p.linear('#d8485a') * (1 - tone) + p.linear('#fbf4ee') * tone
    return props.lathe(side * r + .0005, (np.asarray(at, float), F), color.reshape(-1, 3), p.WET, 72, shine=.6, gloss=50)


def comb(at, F, long=2.3, tone='#9a5420'):
    """Of tortoiseshell; `F`: along it, up, and towards its teeth."""
    look = dict(kind=p.WET, shine=.6, gloss=40)
    teeth = [props.box(at + F @ np.array([x, 0, .42]), F, (.045, .07, .62), tone, soft=.015, **look) for x in np.linspace(-.46 * long, .46 * long, 24)]
    out = [props.box(at, F, (long, .1, .3), tone, soft=.05, **look), *[props.box(at + F @ np.array([x * long * .485, 0, .4]), F, (.12, .1, .68), tone, soft=.04, **look) for x in (-1, 1)], *teeth]
    for m in out:
        q = m.v @ F
        spots = np.clip(np.sin(q[:, :1] * 5.1 + 2 * np.sin(q[:, 2:] * 4)) * 1.6, 0, 1)
        m.color = p.linear(tone) * (1 - .75 * spots) + p.linear('#e0a04a') * .25 * (1 - spots)
    return out


def open_bag(at, F, color='#1f6a52'):
    """A small one that has been turned over: its mouth is at the place, and `F` has the way along its frame, the way into it, and its front."""
    q = lambda x, y, z: at + F @ np.array([x, y, z], float)
    t = np.linspace(0, 2 * np.pi, 120, endpoint=False)
    round_ = lambda x: np.sign(x) * np.abs(x) ** .7
    k = np.linspace(0, 1, 40)
    wide, deep = np.interp(k, [0, .1, .5, .9, 1], [1.25, 1.34, 1.5, 1.3, .01]), np.interp(k, [0, .1, .45, .9, 1], [.52, .5, .56, .4, .01])
    v = np.array([[q(w * round_(np.cos(a)), 2.1 * c, d * round_(np.sin(a)) + .02 * np.sin(a * 9)) for a in t] for c, w, d in zip(k, wide, deep)]).reshape(-1, 3)
    skin = props.outward(p.Mesh(v, props.grid(40, 120), color, p.CLOTH, 'props', sheen=.6, grain=20), q(0, 1, 0))
    rim = lambda m: props.tube([q(1.27 * round_(np.cos(a)), -.03, .54 * round_(np.sin(a))) for a in np.linspace(0, np.pi * m, 60)], .065, '#d9b45a', p.METAL, shine=.8)
    return [skin, p.Mesh(v - skin.normals * .03, skin.f[:, ::-1], '#7a2a44', p.CLOTH, 'props'), rim(1), rim(-1), *[props.lathe([(.01, .12), (.09, .08), (.12, 0), (.09, -.08), (.01, -.12)], (q(x, -.12, z), UP), '#ecc878', p.METAL, shine=.8) for x, z in ((-.08, .56), (.08, -.56))]]


@scene('hold/handbag')
def handbag(s):
    """She turns it out on the bar, to show what she'd had with her. Peppermints. A comb."""
    viv = slender(s.person('vivienne_bare', (.2, 0, -.6), 0, 'sad'))
    viv.spine(bow=14)
    at = np.array([0, 4.35, 3.3])
    F = turn((1, 0, 0), -24) @ turn((0, 0, 1), 6)
    bag = open_bag(at, F)
    s.add(*bag)
    for side, m in (('L', 1), ('R', -1)): closes(viv, side, g.Solid(bag[0]), at + F @ np.array([1.35 * m, 1.3, .1]), F @ (-.25 * m, -.5, .85), F @ (m, .25, .2), (.7, -1, 0), most=(50, 40, 25))
    for side in 'LR': varnished(s, viv, side)
    alone(s, viv, *g.LOWER.values(), *g.HAND.values())
    arms = viv.seated
    viv.seated = lambda meshes: arms([m for m in meshes if not m.layer.startswith('hair')])
    s.add(*comb(np.array([.55, 3., 4.9]), turn((0, 1, 0), 14)))
    for x, z, a in ((-1.2, 4.6, 10), (-.7, 5.15, 40), (-1.65, 5.25, 80), (-.35, 4.35, 20), (-1.1, 5.75, 0), (1.75, 4.3, 50)): s.add(mint((x, 3.01, z), turn((0, 1, 0), a)))
    for x, y, z, a in ((-.3, 3.55, 3.75, 50), (.35, 3.85, 3.6, -35)): s.add(mint((x, y, z), turn((1, .2, .4), a)))
    on_wood(s, np.array([0, 3.7, 4.]), scale=240, place=(810, 800), rise=30)


def punched(at, F, size=(3.1, 1.5)):
    """A tram ticket, for the number nine, with two holes in it."""
    def draw(pen, w, tall):
        q = lambda *xy: [(x * w, y * tall) for x, y in xy]
        red, ink = '#a8362c', '#5a3a3a'
        pen.rectangle(q((.03, .06), (.97, .94)), outline=red, width=int(w * .01))
        pen.rectangle(q((.06, .12), (.7, .3)), fill=red)
        for i, (a, b) in enumerate(((.09, .2), (.22, .3), (.32, .46), (.49, .56), (.58, .67))): pen.rectangle(q((a, .175), (b, .245)), fill='#f6e4bc')
        t = np.linspace(0, 2 * np.pi, 40)                                            # the nine
        nine = [(.84 + .058 * np.sin(a), .33 + .13 * np.cos(a)) for a in t] + [(.898, .33), (.898, .5), (.87, .64), (.81, .7)]
        pen.line([(x * w, y * tall) for x, y in nine], fill=red, width=int(w * .03), joint='curve')
        for i, end in enumerate((.62, .5, .66, .4)): pen.rectangle(q((.07, .42 + .115 * i), (end, .46 + .115 * i)), fill=ink)
        for y in np.linspace(.1, .9, 12): pen.ellipse(q((.735, y - .014), (.742, y + .014)), fill=red)
        for x, y in ((.53, .84), (.64, .8)): pen.ellipse([x * w - .034 * w, y * tall - .034 * w, x * w + .034 * w, y * tall + .034 * w], fill='#2a1014', outline='#d8b078', width=int(w * .006))
    return holding.leaf(at, F, size, holding.picture(size, draw, '#f2d69e'), .05, back='#efcf96')


@scene('hold/ticket')
def ticket(s):
    """It had been punched twice. It was in the pocket of the coat that she has just put on."""
    s.worn = 'of15_fur'
    her = slender_heroine(s, (0, 0, 0), 0)
    her.spine(bow=10)
    F = turn((0, 1, 0), 14) @ turn((1, 0, 0), -7) @ np.stack([(-1, 0, 0), (0, 0, 1), (0, 1, 0)], 1).astype(float)
    at = np.array([.35, 4.5, 4.6])
    s.add(*punched(at, F, (2.15, 1.03)))
    holding.holds(her, 'L', at, F, (2.15, 1.03, .03))
    alone(s, her, g.LOWER['L'] + g.HAND['L'])
    s.add(polished(at * (1, 0, 1) + (0, 3.2, 0), 9., '#562a20'))
    s.view(at=at, scale=372, place=(905, 590), turn=180, rise=66)
    lit(s, (-.4, .8, .5), (1.6, 1.25, .85), (.8, .3, -.5), (.8, .6, 1.3), (.36, .3, .46), seen=True)


# ---- on the twelfth floor

people.PEOPLE['rudd'] = fat = copy.copy(people.PEOPLE['duke'])
fat.ways = {**fat.ways, 'happy': dict(mouth_open=.5, mouth_corner_puller=.8, cheeks=.07)}


@hairstyles.style('rudd', shade='#4a3424', thin=.95)
def oiled(head, rng, id): return hairstyles.crop(head, rng, '#6a4a34', .65, height=.12, part=-.3, count=6000)


@costumes.outfit('rudd')
def pinstripes(o):
    """He had a very good tailor: the same as his partner's."""
    t, w = costumes.t, costumes.w
    t.trousers(o, '#3c3b50')
    shirt = t.shirt(o, '#f4f0f6', plain=True, band=False, until=1.9)
    t.jacket(o, '#3c3b50', 'peaked', facing='#454459', weave=w.pinstripes(), closes=1.25, overlap=.5, rows=[(x, y) for y in (.85, .05, -.75) for x in (-.36, .42)], button='#8e8aa8', size=.09, breast=True, tail=2.)
    t.tie(o, shirt, '#a8443c', knot=.19, weave=dict(w.twill(.03, dark=.15), shine=.3, gloss=14))


@scene('hold/sill')
def sill(s):
    """He stands at an open window with his foot on the sill, and tries to think of a name. One sees him from out there, and the room is behind him."""
    s.is_painting = True
    him = s.person('rudd', (-.2, 0, 0), 14, 'neutral')
    ground = g.floor(him)
    him.spine(bow=6, lean=-5)
    sill = ground + 4.6
    stone = dict(kind=p.CLOTH, grain=24, soft=.1)
    s.add(props.box((0, sill - .35, 3.), UP, (17, .7, 3.4), '#8c84a8', **stone), props.box((0, sill - 6, 2.6), UP, (40, 11, 2.2), '#5a4f80', **stone))
    for m in (-1, 1): s.add(props.box((m * 8.2, sill + 10, 2.4), UP, (5.4, 24, 2.6), '#5a4f80', **stone), props.box((m * 5.3, sill + 8.6, 1.9), UP, (.5, 18, .7), '#e8dcc8', soft=.06, kind=p.WET, shine=.2))
    g.leg(him, 'L', (1.7, sill + .85, 3.4), (.5, .6, 1), (.25, 0, 1), (0, 1, 0))
    shoes(s, him, '#2a1c22')
    g.look(him, 22, -12, 12)
    g.touch(him, 'R', him, 'temple.R', fingers=(.25, 1, -.3), wish=(1, -.4, .2))
    lies(him, 'L', him.at['lowerleg01.L'] + (-.1, .75, -.3), (-.1, -.2, 1), (0, 1, .1), (.7, -1, 0), 1.2)
    him.looks_up = True
    def covered(meshes):
        """His trousers give way at the lifted thigh: what is under them is as dark as they."""
        for m in meshes:
            if m.layer == 'body': m.color = np.where(m.v[:, 1:2] < him.at['root'][1] + 1.2, p.linear('#3c3b50'), m.color)
        return meshes
    him.seated = covered
    s.view(at=(0, sill + 6.5, 0), scale=92, place=(810, 720), rise=-2, distance=26)
    lit(s, (-.35, .35, .85), (1.05, .86, .9), (.75, .45, -.5), (2., 1.3, .7), (.34, .3, .52), seen=True)


@scene('hold/slips')
def slips(s):
    """And then he laughs, and his foot goes: one sees it from below, from out there."""
    s.is_painting = True
    him = s.person('rudd', (0, 0, 0), 6, 'happy', lids=1., mouth=1.)
    ground = g.floor(him)
    him.spine(bow=-16, lean=-6)
    sill = ground + 4.6
    stone = dict(kind=p.CLOTH, grain=24, soft=.1)
    s.add(props.box((0, sill - .35, 3.), UP, (17, .7, 3.4), '#8c84a8', **stone), props.box((0, sill - 6, 2.6), UP, (40, 11, 2.2), '#5a4f80', **stone))
    for m in (-1, 1): s.add(props.box((m * 7.4, sill + 10, 2.4), UP, (5.4, 30, 2.6), '#5a4f80', **stone), props.box((m * 4.5, sill + 8.6, 1.9), UP, (.5, 24, .7), '#e8dcc8', soft=.06, kind=p.WET, shine=.2))
    g.leg(him, 'L', (.1, sill + 2.7, 5.2), (.5, 1, .5), (.22, 1, .1), (0, .15, -1))
    shoes(s, him, '#2a1c22', '#80583a')
    F, start, low = him.R['foot.L'], him.start('foot.L'), him.rest[g._SKIN, 1].min()
    sole = lambda x, y, z: (np.array([x, low + y, z]) - start) @ F.T + him.at['foot.L']
    s.add(props.lathe([(.01, -.38), (.42, -.38), (.47, -.34), (.48, .02)], (sole(start[0], 0, start[2] - .26), F), '#2c1c1c', p.WET, shape=lambda x, t: x * (1, 1, 1.2), shine=.35))
    g.look(him, 4, -30, 10)
    for side, m in (('L', 1), ('R', -1)):
        g.arm(him, side, him.at['upperarm01.' + side] + (4.2 * m, 1.2, -.6), (m, .3, 0), (0, .3, -1), (1, -.3, -.2))
    him.looks_up = True
    tucked = him.at['root'][1] + 1.2
    him.seated = lambda meshes: [wardrobe.some(m, (m.v[:, 1] > tucked)[m.f].all(1), m.layer) if m.color.min(1).mean() > .55 else m for m in meshes]          # his shirt is in his trousers
    s.view(at=(.2, sill + 5.2, 2.), scale=114, place=(810, 770), rise=-16, distance=15)
    lit(s, (-.35, .35, .85), (1.05, .86, .9), (.75, .45, -.5), (2., 1.3, .7), (.34, .3, .52), seen=True)


# ---- Corvin Vane's last evening

@costumes.outfit('vane_late')
def overcoat(o):
    """He has put it on already."""
    t, w = costumes.t, costumes.w
    costumes.vane_waistcoat(o)
    t.jacket(o, '#7a7288', 'wide', facing='#8a8298', weave=w.herringbone(), open_=.52, closes=.5, rows=[(m * .82, y) for m in (-1, 1) for y in (.2, -.7)], button='#2a2838', size=.13, wide=.15, arms=.12, tail=4.)


@scene('club/hands')
def hands(s):
    """He has them side by side on the table, and has pushed the other chair right in, so that nobody needs to feel asked."""
    him = slender(s.person('vane', (-.6, 0, 0), 10, 'sad'), .6, .3)
    ground = g.floor(him)
    sits(him, 4.4)
    him.spine(bow=7)
    bruised(him)
    middle = him.at['root'] * (1, 0, 1) + (.3, ground, 5.)
    top = middle + (0, 7.1, 0)
    s.add(*cloth_table(middle, 3.5))
    things, shines = little_lamp(top + (2., 0, -1.5))
    s.add(*things)
    for side, x in (('R', -.8), ('L', .72)):
        lies(him, side, top + (x - .3, .03, -.9), (-.08 * np.sign(x), 0, 1), wish=(1, -.6, -.2), curl=.2, firm=True)
        thumb(him, side, -8, 4, 4, 18)
    F = furniture.ahead(252)
    s.add(*furniture.chair(middle - F[:, 0] * 1.3, F, '#7a2f3c', 4.4, 4.4, arms=False))
    g.look(him, 20, 9, 7)
    him.gaze = (-6, -16)
    him.looks_up = True
    s.view(at=(.8, ground + 10.6, 0), scale=132, place=(810, 540), rise=16)
    club(s, (-.5, .6, .5), lamps=[(shines, (2.2, 1.4, .8), 2.8)])


def last_table(s, bows=(9, 10)):
    """Corvin sits at the cleared table in his coat, and she has sat down opposite. Gives them, and the table's height."""
    him = slender(s.person('vane_late', (-3.05, 0, 0), 50, 'sad'), .6, .25)
    her = slender_heroine(s, (3.05, 0, 0), -50, 'sad')
    ground = g.floor(him)
    sits(him, 4.)
    sits(her, 4.4, shins=106)
    him.spine(bow=bows[0], lean=-2)
    her.spine(bow=bows[1], lean=3)
    bruised(him)
    s.add(*cloth_table((0, ground, 2.2), 3.1))
    for who in (him, her):
        R = furniture.ahead(g.way(who))
        s.add(*furniture.chair(who.at['root'] * (1, 0, 1) + (0, ground, 0) - R[:, 0] * .6, R, '#7a2f3c', 4.4))
    return him, her, ground + 7.1


def they_look(s, him, her, top, scale=158):
    """Into each other's eyes, from near."""
    regard_each_other(him, her, (-27, 27), (4, -5), (5, 5))
    him.looks_up = her.looks_up = True
    s.view(at=(0, top + 4.9, 0), scale=scale, place=(810, 520), rise=7)
    club(s, (-.3, .7, .6))


@scene('club/late')
def late(s):
    """The table has been cleared, and he has his coat on. It's past eleven, and she has sat down with him after all."""
    him, her, top = last_table(s)
    for side, x, z, way in (('R', -1.5, 2.9, .8), ('L', -.85, 1.7, .6)): lies(him, side, np.array([x, top + .03, z]), (way, 0, .6), wish=(1, -.6, -.2), curl=.5, firm=True)
    s.add(*props.hat((.35, top + .34, 3.3), (0, 1, 0), (1, 0, .4), '#b9b2cc', '#4a4260'))
    laps(her, 'L')
    laps(her, 'R')
    they_look(s, him, her, top)
    regards(him, her, -50, 4, 3)                                                # she knows his face; we want to see it, too


@scene('shake/shake')
def shake(s):
    """She has taken his hand off the table, and goes on holding it; it lies in hers, and does nothing: one sees nothing else. She has no gloves on: it's warm."""
    clothes = s.clothes
    s.clothes = lambda outfit: [m for m in clothes(outfit) if outfit != 'of9_singer' or np.abs(np.median(m.color, 0) - p.linear('#3a2a58')).max() > .02]
    him, her = slender(s.person('vane_late', (-3.9, 0, 0), 76, 'sad'), .9, .45), s.heroine((4., 0, 0), -72, 'sad')
    for who in (him, her): who.spine(bow=6)
    at = np.array([0, 4.2, .6])
    joined(her, 'L', him, 'R', at, (-1, .1, -.2), (1, -.2, .1), (0, -1, -.3), deep=-.3, curl=.4)
    g.relaxed(him, 'R', .7, 0)
    g.settle(her, 'L', g.Body((him, 1 - g.HAND['R'])), (60, 70, 40), spread=0, thumb=None)                # her thumb lies over it
    behind_back(him, 'L')
    behind_back(her, 'R')
    s.view(at=at, scale=330, place=(800, 680), rise=12)
    club(s, (-.3, .7, .6))


costumes.OUTFITS['vane_leaves'] = overcoat
hats.HATS['vane_leaves'] = lambda head, hair: [hats.felt(head, hats.Fit(head, hair, up=-.3, room=.22, aside=4, spread=3), '#b9b2cc', '#4a4260', 1.55, .95)]


@scene('club/leaves')
def leaves(s):
    """He has put on his hat, and pushes the door open with his left hand, so as not to use up the other one."""
    him = slender(s.person('vane_leaves', (.5, 0, .3), 170, 'sad'), .5, .2)
    ground = g.floor(him)
    g.stand(him, 'R', 1.6, .6)
    him.spine(bow=7, lean=-3)
    wood, wall = dict(kind=p.WET, soft=.08, shine=.28, gloss=22, grain=14, boards=1.4), dict(kind=p.CLOTH, sheen=.4, grain=16)
    z, wide, high = -3.3, 4., ground + 19
    s.add(*[props.box((m * (wide + 10.3), 4, z - .4), UP, (20, 40, .6), '#5e2038', **wall) for m in (-1, 1)], *[props.box((m * (wide + .25), ground + 9.5, z), UP, (.8, 19.4, .9), '#8a4a34', **wood) for m in (-1, 1)],
          props.box((0, high + 6, z - .4), UP, (9, 12, .6), '#5e2038', **wall), props.box((0, high + .2, z), UP, (2 * wide + 1.3, .8, 1.), '#8a4a34', **wood), *boards(ground, 9, z, 16))
    F = turn((0, 1, 0), 28)                                                     # the leaf, which opens to the street
    on = lambda u, y, k=0.: np.array([-wide, ground + 9.3, z]) + F @ np.array([u, y, k])
    s.add(props.box(on(3.7, 0), F, (7.4, 18.4, .4), '#7a2c40', **wood), *[props.box(on(3.7, y, .22), F, (5.4, h, .1), '#933c50', **wood) for y, h in ((4.6, 6.4), (-4.6, 6.4))])
    bar = g.Rod(on(1.1, 4.9, .75), on(1.1, .9, .75), .13)                       # he pushes it by its handle
    s.add(props.tube([on(1.1, 5.2, .2), on(1.1, 5.2, .75), on(1.1, .6, .75), on(1.1, .6, .2)], .13, '#d0a050', p.METAL, shine=.6))
    g.grip(him, 'L', bar, on(1.1, 3.4, .75), F[:, 2] + (-.3, 0, 0), (.8, -.8, -.3))
    rests(him, 'R')
    g.relaxed(him, 'R', 3., 0, (20, 20, 20))
    g.look(him, 186, 8, -3)
    s.view(at=(0, ground + 11.8, 0), scale=102, place=(800, 720), rise=4)
    lit(s, (-.3, .5, .8), (1.15, .86, .64), (.3, .5, -.75), (1.1, 1.25, 2.1), (.34, .29, .44), seen=True)


def arms_alone(s, who):
    """Of somebody one sees only forearms, in their sleeves: nothing of what is worn near them."""
    alone(s, who, *g.LOWER.values(), *g.HAND.values())
    seated, skin = who.seated, cKDTree(who.v[np.unique(g.h.SKIN[(sum(g.LOWER.values()) + sum(g.HAND.values()))[g.h.SKIN].min(1) > .5])])
    who.seated = lambda meshes: [m if 'hand' in m.layer else wardrobe.some(m, near, m.layer) for m in seated(meshes) if (near := (skin.query(m.v)[0] < .62)[m.f].all(1)).any()]


def signed_at_breakfast(pen, w, tall):
    """A statement from near: its last line is a name, and there's egg on the corner."""
    statement(pen, w, tall)
    pen.rectangle([.05 * w, .665 * tall, .97 * w, .98 * tall], fill='#f6ecd6')
    stroke = lambda *q: pen.line([((a - .1) * w, b * tall) for a, b in curve(q, 60)], fill='#2a2a66', width=int(w * .011), joint='curve')
    stroke((.5, .77), (.44, .755), (.39, .8), (.4, .86), (.46, .87), (.5, .84))                       # C. Vane, and a flourish
    stroke((.55, .75), (.58, .82), (.61, .87), (.65, .8), (.69, .74), (.67, .75))
    stroke((.7, .82), (.67, .84), (.69, .87), (.72, .82), (.73, .87), (.76, .82), (.78, .86), (.81, .82), (.83, .86), (.86, .83), (.84, .82), (.85, .87), (.9, .85))
    stroke((.92, .84), (.8, .92), (.6, .91), (.42, .915), (.52, .93), (.7, .92))


@scene('club/lays')
def lays(s):
    """He has smoothed it flat, and lays it in front of Marlow, whose eyes we have."""
    vane = slender(s.person('vane', (0, 0, -1.2), 0, 'sad'))
    ground = g.floor(vane)
    sits(vane, 4.4)
    vane.spine(bow=24)
    top = ground + 7.1
    s.add(*cloth_table((0, ground, 4.), 6.6))
    at, size = np.array([0, top + .04, 4.2]), (2.6, 3.4)
    F = turn((0, 1, 0), 4) @ frame((1, 0, 0), (0, 0, -1))
    s.add(*holding.leaf(at, F, size, holding.picture(size, signed_at_breakfast, '#f6ecd6'), 0.))
    for side, x, z, way in (('R', -1.15, -1., .05), ('L', 1.62, .1, -.3)): lies(vane, side, at + (x, .04, z), (way, 0, 1), wish=(1, -.6, -.2), curl=.25, firm=True)
    s.add(*[m for m in holding.glass(np.array([-2.35, top + .75, 4.4]), np.eye(3) * 1.4, '#e6f0fa', '#fff8ee')])
    arms_alone(s, vane)
    s.view(at=at, scale=240, place=(800, 590), rise=54)
    club(s, (-.5, .7, .5))


# ---- at the end of Sunday

@scene('hold/waits')
def waits(s):
    """Somebody who waits for a word: he stands behind what `lets_go` shows, out of focus."""
    him = s.person('marlow', (0, 0, 0), -6, 'sad')
    him.spine(bow=4)
    rests(him, 'L', 'R')
    s.is_painting = True
    s.view(at=eyes(him), scale=150, place=(815, 330))
    club(s, (.1, .75, .6))


@scene('hold/lets_go')
def lets_go(s):
    """She has had her by the wrist, and opens her hand."""
    her = slender_heroine(s, (-3.35, 0, 0), 24, 'sad')
    viv = slender(s.person('vivienne_bare', (3.2, 0, 0), -24, 'sad'))
    at = np.array([-.35, 2.6, 2.4])
    g.arm(her, 'L', at, (.55, -.8, .25), (.35, .1, .9), (.6, -1, -.2))
    g.relaxed(her, 'L', 1.1, 2)
    g.arm(viv, 'R', at + (1.75, .25, .35), (-.93, -.12, .2), (.05, .75, .6), (.6, -1, -.2))
    viv.fingers('R', each=[(-8, 10, 6), (-6, 14, 8), (-2, 16, 10), (2, 16, 8)], thumb=(-12, 4, 4), spread=g._splay(5)).bend()
    varnished(s, viv, 'R')
    rests(her, 'R')
    rests(viv, 'L')
    s.view(at=at, scale=250, place=(760, 830))
    club(s, (.1, .75, .6))


# ---- the great evening

@scene('sing/house')
def house(s):
    """From behind her, over the full house."""
    her = s.heroine((0, 0, 0), 146)
    s.is_from_behind = True
    her.spine(bow=-5, lean=4)
    g.look(her, 140, -8, 8)
    her.looks_up = True
    top = her.v[g.MOUTH] + her.R['head'] @ np.array([-.1, -1., 1.15])
    s.add(*props.microphone(top, top + (.5, -13, -.3)))
    for side, to, way, back in (('L', (-3.1, 2.2, -1.7), (-.75, .62, -.2), (-.3, .35, .9)), ('R', (2.75, 1., -1.4), (.85, .5, -.2), (.1, .5, .85))):
        g.arm(her, side, her.at['upperarm01.' + side] + to, way, back, (.6, -1, 0))
        g.relaxed(her, side, .8, 3)
    s.view(at=(0, 5.5, 0), scale=96, place=(800, 760))
    lit(s, (-.2, .7, .3), (.62, .46, .5), (.35, .7, -.65), (3.2, 2.3, 1.4), (.24, .18, .34), seen=True)


def coins(at, count, r=.3, tone='#d8b060', seed=1):
    """A pile of them, not quite straight."""
    rng = np.random.default_rng(seed)
    return [props.lathe([(.0005, .05), (r - .02, .05), (r, .035), (r, 0), (.0005, 0)], (np.asarray(at) + (rng.normal(0, .025), .056 * k, rng.normal(0, .025)), UP), tone, p.METAL, 40, shine=.6) for k in range(count)]


@scene('club/takings')
def takings(s):
    """She does the takings herself, from eleven to one. She's no good at it, and the house is hers."""
    s.worn = 'of3_shirt'
    her = slender_heroine(s, (0, 0, 0), 8, 'happy')
    ground = g.floor(her)
    sits(her, 4.4)
    her.spine(bow=9, lean=3)
    g.look(her, -8, 9, 5)
    her.gaze = (-4, -20)
    clothes = s.clothes
    s.clothes = lambda outfit: [m for m in clothes(outfit) if outfit != 'of9_singer' or np.median(m.color, 0)[2] < .3]              # her pearls would stand off a bent neck
    top = ground + 7.
    s.add(furniture.tabletop(top, (-9, 9), (1.05, 7.5)))
    book = np.array([-.7, top + .16, 4.1])
    F = turn((0, 1, 0), 8) @ frame((1, 0, 0), (0, .0, -1))
    s.add(*holding.book(book, F, (3.4, 2.3), '#2f5a4c', '#b8913f', .14, open=4))
    lies(her, 'R', (-1.65, top + .36, 3.8), (.5, 0, .85), wish=(1, -.6, -.2), curl=.5, firm=True)
    lies(her, 'L', (1.1, top + .36, 3.5), (-.4, 0, .9), wish=(1, -.6, -.2), curl=.4, firm=True)
    for x, z, n, tone in ((1.75, 4.4, 13, '#d8b060'), (2.4, 4.1, 8, '#c9ccd6'), (2.1, 5., 5, '#d8b060'), (2.75, 4.7, 3, '#c9ccd6')): s.add(*coins((x, top, z), n, .32, tone, n))
    things, shines = little_lamp((2.85, top, 1.95))
    s.add(*things)
    s.view(at=(0, top + 3.5, 0), scale=162, place=(815, 590), rise=12)
    club(s, (.3, .6, .7), lamps=[(shines, (2.1, 1.4, .8), 3.4)])


@scene('club/machine')
def machine(s):
    """It stands on the piano, and everybody listens to it."""
    at = np.array([0, 2.2, 0])
    things, _ = furniture.recorder(at, turn((0, 1, 0), 8) @ furniture.ahead(0))
    wood = dict(kind=p.WET, shine=.35, gloss=25, grain=16, boards=2.2)
    s.add(*things, props.box((0, .05, -.3), UP, (19, .5, 6.6), '#8c4c38', soft=.12, **wood), props.box((0, -4.2, 2.2), UP, (18.4, 8, .5), '#7c4230', soft=.08, **wood), *[props.box((x, -3.6, 2.5), UP, (7.4, 5.6, .2), '#8a4a36', soft=.08, **wood) for x in (-4.2, 4.2)])
    s.view(at=(0, 1.6, 0), scale=142, place=(810, 800), rise=36)
    lit(s, (-.2, .9, .4), (1.6, 1.25, .9), (.7, .4, -.6), (1.5, .8, .9), (.36, .29, .42), seen=True)


@scene('club/farewell')
def farewell(s):
    """On her way out, with her suitcase, she has stopped and has a hand on her shoulder. He waits at the door, and looks at the floor."""
    viv = slender(s.person('vivienne_bare', (-.7, 0, 0), 26, 'shy'), .7, .3)
    her = s.heroine((3.1, 0, 2.4), 218, 'sad')
    him = s.person('marlow', (-5.7, 0, -15.), 44, 'sad')
    s.is_from_behind = True
    ground = g.floor(viv)
    wood, wall = dict(kind=p.WET, soft=.08, shine=.28, gloss=22, grain=14, boards=1.4), dict(kind=p.CLOTH, sheen=.4, grain=16)
    x, z, wide, high = -4.4, -17., 3.9, ground + 19
    s.add(*[props.box((x + m * (wide + 10.3), 4, z - .4), UP, (20, 40, .6), '#5e2038', **wall) for m in (-1, 1)], *[props.box((x + m * (wide + .25), ground + 9.5, z), UP, (.8, 19.4, .9), '#8a4a34', **wood) for m in (-1, 1)],
          props.box((x, high + 6, z - .4), UP, (9, 12, .6), '#5e2038', **wall), props.box((x, high + .2, z), UP, (2 * wide + 1.3, .8, 1.), '#8a4a34', **wood), *boards(ground, 9, z, 16))
    F = turn((0, 1, 0), -74)                                                    # the leaf, which opens to us
    on = lambda u, y, k=0.: np.array([x - wide, ground + 9.3, z + .5]) + F @ np.array([u, y, k])
    s.add(props.box(on(3.1, 0), F, (6.2, 18.4, .4), '#7a2c40', **wood), *[props.box(on(3.1, y, k), F, (4.6, h, .1), '#933c50', **wood) for y, h in ((4.6, 6.4), (-4.6, 6.4)) for k in (-.22, .22)])
    viv.spine(bow=4, lean=3)
    her.spine(bow=5)
    him.spine(bow=9)
    rests(him, 'L', 'R')
    rests(her, 'L', 'R')
    rests(viv, 'R')
    way, up = viv.R['root'][:, 2], np.array([0, 1., 0])
    held = viv.at['finger3-2.R'] + up * .1
    g.grip(viv, 'R', g.Rod(held + way, held - way, .09), held, -viv.R['root'][:, 0], (.4, -1, -.3))
    C = np.stack([way, np.cross(way, up), up], 1)
    for m in suitcase(np.zeros(3), 3.7, 1.5)[:-1]:
        m.v, m._n = (m.v - (0, 0, 1.64)) @ C.T + held, None
        s.add(props.outward(m, m.v.mean(0)))
    s.add(props.tube(curve([held + way * a - up * b for a, b in ((-.78, .46), (-.72, .16), (-.52, 0), (0, 0), (.52, 0), (.72, .16), (.78, .46))], 40), .09, '#5a3020', p.WET, shine=.4))
    regards(viv, her, -6, 5, 8)
    regards(her, viv, 0, -4, 4)
    g.touch(viv, 'L', her, 'shoulder.L', fingers=(.35, .15, 1), wish=(.8, -1, 0))
    varnished(s, viv, 'L')
    g.look(him, 40, 26, 4)
    viv.looks_up = him.looks_up = her.looks_up = True
    s.view(at=(0, ground + 12.8, 0), scale=102, place=(760, 490), rise=4)
    lit(s, (-.5, .55, .7), (1.2, .9, .66), (.3, .5, -.75), (1.1, 1.2, 2.1), (.34, .29, .44), seen=True)


# ---- the last quarter

def full_cheek(human):
    """There's a bite in it."""
    w = np.exp(-((((g.h.BASE - (.5, 6.76, 1.15)) / (.26, .22, .45)) ** 2).sum(1)) ** 1.5)
    human.rest += w[:, None] * (.13, 0, .08)
    human.bend()
    return human


def tearful(s, side, across, down, size=.04):
    """A tear on the heroine's cheek, in whichever skin, so far from the eye."""
    skin, m = s.skin, 1 if side == 'L' else -1
    def wet(look):
        who, tone = s.again(s.her, look), p.linear(people.PEOPLE[look].look['skin'])
        cheek, F, k = g.Body((who, 1 - g.HEAD)), who.R['head'], np.linspace(0, 1, 40)
        q = who.at['eye.' + side] + F @ np.array([across * m, -down, .2])
        for _ in range(4):
            (d,), (n,) = cheek.away(q[None])
            q = q - n * d
        q = q + np.outer(k * size * 4.2, unit(F[:, 1] @ n * n - F[:, 1]))
        drop = props.tube(q + n * size * .12, size * (.04 + .96 * np.sin(np.pi * k ** 1.9) ** .8), tone * .7 + (.26, .27, .3), p.WET, 24, shine=1.2, gloss=50)
        spot = q[27] + n * size * 1.05 + F[:, 0] * size * .25
        glint = props.orange(spot, size * .24, '#ffffff')[0]
        glint.kind = p.PLAIN
        drop.layer = glint.layer = 'head'
        return skin(look) + s._named([drop, glint], 'skin')
    s.skin = wet


@scene('booth/dry')
def dry(s):
    """It's a bit dry. Her eyes are closed, and she has a full cheek, and smiles a little; there's a tear on it."""
    her = full_cheek(slender_heroine(s, (0, 0, 0), -30, 'shy', lids=1.))
    again, clothes = s.again, s.clothes
    s.again = lambda *a, **more: full_cheek(again(*a, **more))
    s.clothes = lambda outfit: [m for m in clothes(outfit) if outfit != 'of9_singer' or not m.layer.endswith(('sleeve', 'cuff'))]              # nobody eats in gloves
    her.spine(bow=12, lean=3)
    at = eyes(her) + her.R['root'] @ np.array([.1, -2.35, 2.1])
    F = holding.toward(her, at) @ turn((1, 0, 0), -22)
    s.add(*bitten(quarter(at, F, .85), at, F))
    holding.holds(her, 'R', at, F, (1.35, 1.15, .5), wish=(0, -1, .1))
    rests(her, 'L')
    g.look(her, -26, 10, 7)
    her.looks_up = True
    tearful(s, 'L', .15, .27, .037)
    booth(s)
    near(s, 222, 480, x=725)
