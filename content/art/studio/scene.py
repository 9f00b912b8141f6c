"""People of full pictures: who is there, how they hold each other, and in which light. `scenes/` has one function for each picture.

    python3 scene.py --see OUT.png hug/hug [of4_gala hr2_bob face_umber]     one picture, without its place
    python3 scene.py [--heads] hug/hug                                      writes its layers, or all but the heroine's clothes (`--hair`: only her hair, `--hair --anew=hr3_braid`: only that haircut, `--acts`: what faces do); without names, those of all
    python3 scene.py --where [hug/hug]                                      tells the game where everybody's face and hands are, in ../backgrounds/faces.json
    python3 scene.py --arms [hug/hug]                                       lists the arms that no living one would have, worst first

The place and the things in it are drawn by the kit (`../kit/pictures`), which puts the layers in with `painted`."""
import glob, importlib, json, os, re, sys, traceback
from concurrent.futures import ProcessPoolExecutor
if __name__ == '__main__' and '--see' not in sys.argv: os.environ['OMP_NUM_THREADS'] = '1'
import numpy as np
from PIL import Image
from scipy.ndimage import binary_dilation, binary_erosion, distance_transform_edt, find_objects, gaussian_filter, label, maximum_filter
from scipy.spatial import cKDTree
import gestures as g
import human as h
import paint as p
import face, figures, hairstyles, hats, people, staging, wardrobe
from hair import Head

ART = figures.ART
SCENES = {}
FACES = ['face_ivory', 'face_honey', 'face_umber']
ACTS = 'lids', 'mouth', 'face'          # kinds of layers that come and go while somebody blinks, speaks and feels
FRONT = (h.BASE[:, 1] > 6.15) & (h.BASE[:, 1] < 7.75) & (h.BASE[:, 2] > .55) & (np.abs(h.BASE[:, 0]) < .75)          # where a face changes
WORDS = 1400                            # what a picture shows below lies under them
NEAR = 2.2                              # heads: something hard that is farther away bends with nobody
HARD = 2.8                              # decimetres: as long as a draughts board, and no mug or letter
STILL = 'still/'                        # the layers of what stands behind everybody and moves with nobody
LARGE = 15.                             # decimetres: a ladder, a door, a bench, and no umbrella
ROOM = .35                              # of a hand's length: so far around a forearm something moves with it
CELL = 24                               # pixels: what is smaller hides no hand
AWAY = -.45                             # who turns farther from us shows no face
BESIDE = .4                             # and who turns farther than that shows one eye
LOW = 'low/'                            # what her clothes' lower parts are called
BEHIND = '_behind'                      # and hair that hangs behind her neck
HAIRCUTS = ['hr1_loose', 'hr2_bob', 'hr3_braid', 'hr4_updo', 'hr5_curls']
SIDEWAYS = set(open(os.path.join(os.path.dirname(os.path.abspath(__file__)), 'scenes', 'sideways.txt')).read().split())          # painted before faces turned more to the viewer; who paints one anew takes it off this list


def scene(name, **light):
    """Marks the function that arranges a picture: it gets a `Scene`, whose camera and light it may change."""
    def keep(f): SCENES[name] = f; return f
    return keep


class Scene:
    """The picture is 1620 x 1920; the game shows x 270 to 1350, and words lie below 1400 (answers from 1150 on). One decimetre is
    `scale` pixels at the depth of z = 0; `at` is seen at `place`."""

    def __init__(self, name):
        self.name, self.light, self.folk, self.things, self.her = name, p.Light(key=(-.35, .55, .85), key_color=(1.2, 1.1, .97)), [], [], None     # it reaches the faces of all who talk
        self.hands_lie = False          # on something that the kit draws: they are painted once more, to be laid over it
        self.bows = None                # whose forearm draws a bow, and which: it moves in the game
        self.worn = None                # the outfit that she has on here, whatever she wears before and after
        self.hat = None                 # what she has on her head here: one of hats.py, or made like those
        self.is_from_behind = False     # she is seen so, and no front of her clothes from inside
        self.is_open = name not in SIDEWAYS          # faces turn more to the viewer
        self.is_painting = False        # that hangs on a wall: nobody in it blinks or speaks
        self.done = set()               # (kind, look) of what faces do that is painted already
        self.view(at=(0, 5.5, 0))

    def view(self, at, scale=170, place=(810, 900), turn=0, rise=0, distance=32):
        """turn: the camera goes round to the right; rise: it looks down from above; degrees in both."""
        self.camera = p.Camera(1620, 1920, scale, at, place, distance, turn, rise)

    def person(self, id, at=(0, 0, 0), facing=0, feeling='neutral', gaze=(0, 0), **more):
        """Somebody, with their feet's middle at a place, `facing` degrees to the viewer's right. Pose them afterwards."""
        who = people.human(figures.person_of(id), feeling, **more)
        return self._stand(who, id, at, facing, feeling, gaze, more)

    def heroine(self, at=(0, 0, 0), facing=0, feeling='neutral', gaze=(0, 0), **more):
        """The heroine; she is painted in all her looks."""
        self.her = self._stand(people.human(FACES[0], feeling, **more), 'her', at, facing, feeling, gaze, more)
        return self.her

    def _stand(self, who, id, at, facing, feeling, gaze, more):
        who.id, who.feeling, who.gaze, who.more = id, feeling, gaze, more
        who.is_shod = False                                                 # or wants no shoes here
        who.seated, who.upright = lambda meshes: meshes, lambda make: make()          # `staging.sits` and `lies_down` have others
        for side, m in (('L', 1), ('R', -1)): who.shoulder(side, 5 * m * (1 if at[0] > 0 else -1))          # nobody's shoulders are level: the one towards the others hangs
        who.rotate('root', (0, 1, 0), facing).bend()
        who.move = np.array(at, float) - (who.at['foot.L'] + who.at['foot.R']) / 2 * (1, 0, 1)
        who.bend()
        self.folk.append(who)
        return who

    def add(self, *meshes):
        """Things that people hold or wear here, in the light that they stand in."""
        for m in meshes: m.layer, m.thing = 'things/' + m.layer, len(self.things)
        self.things += meshes

    def stand(self):
        """Keeps large things apart that are behind everybody and everything else: they would bend with who breathes before them."""
        skin, things = p.Mesh(h.BASE, h.SKIN).f, {}
        for m in self.things: things.setdefault(getattr(m, 'thing', None), []).append(m)
        seen = {thing: nearest([(self.camera.project(m.v), m.f) for m in parts]) for thing, parts in things.items()}
        hides = lambda near, other: (near < np.where(other < np.inf, other, 0)).sum() > 8             # a hand may hold a rung
        large = [thing for thing, parts in things.items() if np.ptp(np.concatenate([m.v for m in parts]), 0).max() >= LARGE]
        bodies = nearest([(self.flat(who, who.v), skin) for who in self.folk])
        still = [thing for thing in large if not hides(seen[thing], bodies)]
        others = [seen[thing] for thing in things if thing not in still]
        for thing in still:
            if not any(hides(seen[thing], other) for other in others):
                for m in things[thing]: m.layer = STILL + m.layer

    def flat(self, who, v):
        """Where points of somebody are in the picture."""
        return self.camera.project((who.folded if hasattr(who, 'folded') else np.asarray)(v))

    # ---- painting

    def _named(self, meshes, who):
        for m in meshes: m.layer = who + '/' + m.layer
        return meshes

    def others(self):
        """Everybody but the heroine, in their clothes."""
        out = list(self.things)
        for i, who in enumerate(self.folk):
            if who is not self.her: out += self._named(who.seated(who.upright(lambda: figures.of(who, who.id, who.feeling, who.gaze))), f'{who.id}{i}')
        return self.forearm(out) if self.bows else out

    def forearm(self, meshes):
        """Puts what moves with a forearm into layers of its own."""
        who, side = self.bows
        find, own, out = figures.where(who), h.finer(g.LOWER[side] + g.HAND[side], h.SKIN, 2)[0], []
        for m in meshes:
            part = own[find(m)[0]][m.f].min(1) > .5 if not m.layer.startswith('things/') else np.full(len(m.f), m.layer.endswith('/bow'))
            out += [wardrobe.some(m, some, into + m.layer) for some, into in ((~part, ''), (part, 'forearm/')) if some.any()]
        return out

    def skin(self, look):
        """The heroine's skin with one of her faces."""
        her = self.her if look == FACES[0] else self.again(self.her, look)
        return self._named(self.her.seated(figures.slip(her, face.skin(her, look, 2, self.her.feeling, self.her.gaze))), 'skin')

    def again(self, who, id, feeling='', **more):
        """Somebody in the same pose, who may feel or do something else."""
        other = people.human(id, feeling or who.feeling, **{**who.more, **more})
        other.local, other.world, other.move = who.local, who.world, who.move
        other.bend()
        return other

    def shows_face(self, who): return self.faces_us(who) > AWAY

    def faces_us(self, who): return who.R['head'][:, 2] @ h.unit(self.camera.eye - staging.eyes(who))

    def to_thing(self, who):
        """Where eyes go that look at what somebody holds: they themselves, or else who is nearest; where nobody holds anything, at the hands. It is told as what is
        otherwise with who reads."""
        of = lambda people: np.array([other.at['finger3-1.' + side] for other in people for side in 'LR'])
        held = lambda hands: [m.v.mean(0) for m in self.things if np.linalg.norm(hands - m.v.mean(0), axis=1).min() < 1.6]
        eyes, own, all_ = staging.eyes(who), held(of([who])), held(of(self.folk))
        at = getattr(who, 'minds', np.mean(own, 0) if own else min(all_ or of(self.folk), key=lambda place: np.linalg.norm(place - eyes)))
        x, y, z = h.unit(at - eyes) @ who.R['head']
        return np.subtract((np.degrees(np.arctan2(x, z)), np.degrees(np.arcsin(y))), people.READS['gaze'])

    def hands_down(self):
        """How far down the lowest hand is that does something: those that hang lie under the words. 0 if there is none."""
        low = 0
        for who in self.folk:
            for side in 'LR':
                x, y, _ = self.flat(who, who.v[g.HAND[side] > .5]).T
                if 270 < x.mean() < 1350 and 0 < y.max() < WORDS: low = max(low, int(y.max()))
        return low

    def hands(self):
        """Who has which hand in sight, and where: its middle, how large it is, the wrist, and the ends of forefinger and little finger; 1 if it lies on something large and hard, which must not bend, or 0 and the elbow if the whole forearm has room to move. What people wear hides none."""
        skin, bodies = p.Mesh(h.BASE, h.SKIN).f, [self.flat(who, who.v) for who in self.folk]
        things = nearest([(self.camera.project(m.v), m.f) for m in self.things])
        hard = cKDTree(hard_parts(self.things))
        for who, body in zip(self.folk, bodies):
            for side in 'LR':
                hand, (x, y) = body[g.HAND[side] > .5], body[g.HAND[side] > .5, :2].mean(0)
                if not (270 < x < 1350 and 0 < y < WORDS + 100): continue
                own = ((g.LOWER[side] + g.HAND[side])[skin] > .3).any(1)
                near = np.minimum(nearest([(other, skin[~own] if other is body else skin) for other in bodies]), things + .35)          # what is nearer to the hand is held
                seen = hand[((hand[:, :2] >= 0) & (hand[:, :2] < (1620, 1920))).all(1)]
                i, j = seen[:, :2].astype(int).T // CELL
                if (near[j, i] > seen[:, 2] - .2).sum() < .4 * len(hand): continue
                joints = self.flat(who, np.array([who.at[f'{joint}.{side}'] for joint in ('wrist', 'finger2-3', 'finger5-3')]))[:, :2]
                lies = (hard.query(who.v[g.HAND[side] > .5])[0] < .45).mean() > .2
                size = 2 * np.linalg.norm(hand[:, :2] - (x, y), axis=1).max()
                elbow = [] if lies else self.elbow(who, side, ROOM * size)
                yield who, {'L': 'left', 'R': 'right'}[side], [int(q) for q in (x, y, size, *joints.ravel(), *[1] * int(lies), *elbow)]

    def elbow(self, who, side, room):
        """[0, x, y] of an elbow if there is nobody else around the forearm, nothing hard, and no face; else nothing."""
        elbow, wrist = self.flat(who, np.array([who.at[f'{joint}.{side}'] for joint in ('lowerarm01', 'wrist')]))[:, :2]
        arm = self.flat(who, who.v[(g.LOWER[side] + g.HAND[side]) > .5])[:, :2]
        others = [self.flat(other, other.v)[:, :2] for other in self.folk if other is not who]
        hard = self.camera.project(hard_parts(m for m in self.things if not m.layer.startswith(STILL)))[:, :2]
        around = np.concatenate([self.flat(who, who.v[FRONT])[:, :2], hard, *others])
        has_room = cKDTree(around).query(arm)[0].min() > room and np.linalg.norm(wrist - elbow) > room
        return [0, *elbow] if has_room else []

    def beside(self, there, others, hidden, felt, only):
        """The layers of whoever and whatever is there but the heroine; `hidden` is what else is on that stage."""
        ground = [n for n in others if n.startswith(STILL)]
        seen = [n for n in others if n not in ground]
        if only != 'acts':
            if ground: yield 'ground', 'still', '', there.paint({'': ground}, seen + hidden)['']
            if seen: yield 'people', '', '', there.paint({'': seen}, ground + hidden)['']
        yield from self.others_act(there, seen, ground + hidden, felt)

    def others_act(self, there, seen, hidden, felt):
        for i, who in enumerate(self.folk):
            if who is not self.her: yield from self.acts(who, figures.person_of(who.id), there, f'{who.id}{i}/head', seen, hidden, felt)

    def lacks(self, who, look, felt):
        """Which faces the lines ask for that somebody doesn't have yet, in a look of theirs: {face: how}, as `felt_in` has it."""
        as_posed = {who.feeling, 'neutral'} | ({'neutral' + figures.CALMLY} if who.feeling == 'neutral' else set())
        feelings = felt.get(look.split()[0], {})
        return {f: how for f, how in sorted(feelings.items()) if f not in as_posed and (f, how) != (who.feeling + figures.CALMLY, {'told'})
                and (('face', look % f) not in self.done or 'says' in how and ('mouth', look % f) not in self.done)}

    def look_of(self, who, id=''): return f'player %s {id}' if who is self.her else who.id.split('_')[0] + ' %s'

    def acts(self, who, id, there, layer, seen, hidden, felt):
        """What changes in a face while somebody blinks, speaks and feels: layers as `layers` has them. `there`: the stage they are on, where their head
        is `layer`; `seen`: what the picture shows that this is laid over."""
        look = self.look_of(who, id)
        missing = lambda kind, feeling: (kind, look % feeling) not in self.done
        new = self.lacks(who, look, felt)
        if self.is_painting or layer not in there.names or not self.shows_face(who) or not (new or missing('mouth', 'neutral')): return
        kissed = any(np.linalg.norm(who.at['oris01'] - other.at['oris01']) < .7 for other in self.folk if other is not who)
        q = self.camera.project(who.v[FRONT])[:, :2]
        window = (*(q.min(0) - 14), *(q.max(0) + 14))
        if window[2] < 0 or window[3] < 0 or window[0] > 1620 or window[1] > 1920: return       # only their hands are in the picture
        has_beard = layer.replace('head', 'beard') in there.names
        changing = [layer] + has_beard * [layer.replace('head', 'beard')]
        with_ = there.closeup(window, changing, hidden)
        usual = people.feeling_of(id, who.feeling).get('gaze', (0, 0))

        def paint(feeling=who.feeling, **more):
            feeling = feeling.replace('neutral' + figures.CALMLY, 'neutral')
            other = self.again(who, id, feeling, **more)
            other.has_hands = False
            gaze = who.gaze if feeling == who.feeling else self.to_thing(who) if feeling == 'reads' else np.add(who.gaze, usual) - people.THEM
            meshes = who.seated(face.skin(other, id, 2, feeling, gaze) + (hairstyles.hair(other, who.id) if has_beard else []))
            for m in meshes: m.layer = layer.replace('head', m.layer)
            return with_([m for m in meshes if m.layer in changing]).paint({'': seen}, hidden, window=window)['']

        def act(kind, feeling, before, after):
            return '-'.join([id if who is self.her else look.split()[0], feeling, kind]), kind, look % feeling, changed(before, after, window)

        calm = paint()                                                      # as they are painted, which is how they look while they are neutral
        if not who.more.get('lids') and missing('lids', 'neutral'):
            *kind, shut = act('lids', 'neutral', calm, paint(lids=1.))
            shut[..., 3] *= self.eyes(who)                                  # brows may be elsewhere then
            yield *kind, shut
        if kissed: return
        if missing('mouth', 'neutral'): yield act('mouth', 'neutral', calm, paint(mouth=1.))
        for feeling, how in new.items():
            silent = paint(feeling)
            if missing('face', feeling): yield act('face', feeling, calm, silent)
            if 'says' in how and missing('mouth', feeling): yield act('mouth', feeling, silent, paint(feeling, mouth=1.))

    def front_of_eye(self, who, side):
        """It is below the eye's middle in a head that looks down."""
        return who.at['eye.' + side] + who.R['head'][:, 2] * .14

    def eyes(self, who):
        """How much each point of the picture is at somebody's eyes, below their brows."""
        y, x = np.mgrid[:1920, :1620]
        away = []
        for side in 'LR':
            at = self.front_of_eye(who, side)
            (cx, cy, _), *ends = self.camera.project(np.vstack([at, at + who.R['head'].T]))
            axes = np.array(ends)[:, :2] - (cx, cy)
            long, (ux, uy) = np.sqrt((axes ** 2).sum() / 2), axes[1] / np.hypot(*axes[1])           # a decimetre, however the head is turned
            up = ((x - cx) * ux + (y - cy) * uy) / long
            along = ((x - cx) * uy - (y - cy) * ux) / long
            away.append(np.hypot(along / .31, up / np.where(up > 0, .165 * np.hypot(*axes[1]) / long, .25)))
        return np.clip((1.1 - np.minimum(*away)) / .2, 0, 1).astype(np.float32)

    def clothes(self, outfit):
        worn = self.her.seated(self.her.upright(lambda: wardrobe.clothes(self.her, outfit)))
        if self.is_from_behind:
            for m in worn: m.f = m.f[figures.faces_us(m, self.camera)]
        return self._named(self.parted(self.lined(worn)), 'clothes')

    def parted(self, worn):
        """What is worn below her armpits, and on her forearms, gets layers of its own: it hides hair that hangs behind it."""
        her, out = self.her, []
        shoulders, up = (her.at['upperarm01.L'] + her.at['upperarm01.R']) / 2, her.R['spine01'][:, 1]
        for m in worn:
            low = ((m.v - shoulders) @ up < -.7)[m.f].all(1) | (m.layer == 'cuff')
            out += [wardrobe.some(m, part, into + m.layer) for part, into in ((~low, ''), (low, LOW)) if part.any()]
        return out

    def lined(self, worn):
        """Coats gape a little before a lifted arm: something dark lies under them there."""
        sleeves = [k for k, m in enumerate(worn) if m.layer == 'sleeve' and m.kind != p.HAIR and len(m.f) > 500]             # less is a splinter of what lies near an arm, and fur is sewn on
        if not sleeves: return worn
        dark = worn[sleeves[-1]].color.mean(0) * .8
        (v, f), (b, _) = h.finer(self.her.v, h.SKIN, 1), h.finer(h.BASE, h.SKIN, 1)
        around = lambda place, reach: np.linalg.norm(np.c_[np.abs(b[:, 0]), b[:, 1:]] - place, axis=1) < reach
        near, shoulders = around((2.25, 3.8, .4), 1.2), around((2.03, 5.45, .15), .8)
        if np.quantile(cKDTree(np.concatenate([m.v for m in worn])).query(v[shoulders])[0], .8) > .3: return worn              # they are bare, and the sleeves are gloves
        down = np.linalg.norm(np.c_[np.abs(b[:, 0]), b[:, 1:]] - (2.03, 5.45, .15), axis=1)                           # along an arm; sleeves may be short
        near &= down < np.quantile(down[cKDTree(v).query(np.concatenate([worn[k].v for k in sleeves]))[1]], .95) - .5
        there, coat = cKDTree(v[np.intersect1d(f, np.flatnonzero(near))]), max((k for k in range(sleeves[-1]) if worn[k].layer == 'outfit'), default=0)
        for m in worn[:coat]: m.color = m.color + (dark - m.color) * np.clip((.46 - there.query(m.v)[0][:, None]) / .16, 0, 1)
        return worn + [p.Mesh(v + p.normals(v, f) * .04, f[near[f].all(1)], np.tile(dark, (len(v), 1)), layer='outfit')]

    def hair(self, haircut, over):
        her = self.her
        if not hasattr(her, 'hangs'):                                       # a braid lies on her back where her right hand comes before her breast
            _, up, forth = (her.at['wrist.R'] - her.at['upperarm01.R']) @ her.R['spine01']
            her.hangs = up < -3.8 or forth < 1.2
        hats.HATS[haircut] = self.hat
        return self._named(self.behind(hairstyles.hair(her, haircut, over=over)), 'hair')

    def behind(self, hair):
        """What hangs behind her neck gets a layer of its own, when one sees her from the front: a scarf hides it, an open collar doesn't."""
        her, out = self.her, []
        if her.R['spine01'][:, 2] @ h.unit(self.camera.eye - her.at['neck01']) < .3: return hair
        room = Head(her)
        for m in hair:
            if m.layer != 'hair_back':
                out.append(m)
                continue
            height = room.inside(m.v)[:, 1][m.f]
            out += [wardrobe.some(m, part, m.layer + more) for part, more in (((height > 6.95).all(1), ''), ((height < 7.3).all(1), BEHIND)) if part.any()]
        return out

    def show(self, outfit='of2_knit', haircut='hr1_loose', look='face_ivory', **more):
        """Everybody at once, with one of her looks."""
        m = self.others()
        if self.her:
            clothes = self.clothes(outfit)
            m += self.skin(look) + clothes + self.hair(haircut, clothes)
        return p.paint(m, self.camera, light=self.light, **more)['']

    def stage(self, *groups, lit=None):
        """Groups of meshes in the light of this picture, of which only some layers are to be painted. What the first groups shade is known from then on."""
        if not hasattr(self, 'shades'): self.shades = p.Shades(self.light, *groups)
        return p.Stage(sum(groups, []), self.camera, self.light, shades=self.shades.of(*groups), lit=lit)

    def layers(self, looks, felt, only=''):
        """(file's name, kind of look, look, picture), from the back to the front. Each of the heroine's looks lacks what somebody else covers,
        so that any of them fit the others. `felt`: who shows which feelings there; `only`: what of it is painted, as `make` has it."""
        others = self.others()
        names = lambda ms: sorted({m.layer for m in ms})
        if not self.her:
            there = self.stage(others)
            moving = [n for n in there.names if n.startswith('forearm/')]
            still = [n for n in there.names if n not in moving]
            yield from self.beside(there, still, moving, felt, only)
            if only == 'acts': return
            if moving:
                elbow = self.camera.project(self.bows[0].at['lowerarm01.' + self.bows[1]][None])[0]
                yield 'forearm', 'shoulder', '%.0f %.0f' % tuple(elbow[:2]), there.paint({'': moving})['']
            if self.hands_lie: yield 'hands', 'before', '', there.paint({'': [n for n in there.names if n.endswith('/hands')]})['']
            return
        outfits = [o for o in looks if o.startswith('of')]
        usual, skin = self.clothes(outfits[0]), self.skin(FACES[0])
        hair = self.hair(HAIRCUTS[0], usual)
        around = self.around(usual + skin + hair)
        is_done = only == 'acts' and not any(self.lacks(who, self.look_of(who), felt) for who in self.folk if who is not self.her)
        first, hers = None if is_done else self.stage(others, usual, skin, hair), names(usual) + names(skin) + names(hair)
        if others and first and only != 'clothes': yield from self.beside(first, names(others), hers, felt, only)
        if only == 'others': return
        undressed = None
        for look in FACES if only != 'clothes' else []:
            if only == 'acts' and not self.lacks(self.her, self.look_of(self.her, look), felt): continue
            s = skin if look == FACES[0] else self.skin(look)
            there = undressed(s) if undressed else self.stage(others, s, hair, lit=names(s))          # no clothes keep the light from what other clothes leave bare
            if only == 'acts' and not undressed: undressed = there.closeup((0, 0, 1620, 1920), names(s))
            if only != 'acts': yield look, 'phenotype', look, there.paint({'': names(s)}, names(hair), window=around)['']
            yield from self.acts(self.her, look, there, 'skin/head', names(s), names(hair), felt)
            del there                               # which takes a lot of memory, as the next one does
        if only in ('acts', 'faces'): return
        over = []
        for outfit in [] if only == 'heads' else outfits:
            c = usual if outfit == outfits[0] else self.clothes(outfit)
            there = first if c is usual else self.stage(others, c, skin, hair, lit=names(c))
            lower = [n for n in names(c) if not n.endswith('overlay')]
            done = there.paint({'': lower, 'over': [n for n in names(c) if n not in lower]}, names(hair), window=around)
            yield outfit, 'outfit', outfit, done['']
            over.append((outfit + '_over', 'outfit', outfit, done['over']))
        yield from over                                                      # hair falls over a scarf
        yield from self.haircuts(others, usual, skin, around, hair, first)

    def around(self, meshes):
        """Where on the picture something is."""
        q = self.camera.project(np.concatenate([m.v for m in meshes]))[:, :2]
        return (*(q.min(0) - 60), *(q.max(0) + 60))

    def haircuts(self, others, usual, skin, around, hair=None, first=None, cuts=HAIRCUTS):
        """The layers of her hair; `first` is the stage with the first of them."""
        for cut in cuts:
            c = hair if first and cut == HAIRCUTS[0] else self.hair(cut, usual)
            there = first if c is hair and first else self.stage(others, usual, skin, c, lit={m.layer for m in c})
            behind = sorted({m.layer for m in c if m.layer.endswith(BEHIND)})
            body = sorted({m.layer for m in usual + skin + c} - {*behind})
            if behind:                                                      # a little farther than one sees it beside her bare neck
                window = self.around([m for m in c if m.layer in behind])
                all_, seen = (there.paint({'': behind}, hidden, window=window)[''] for hidden in (body, [n for n in body if not n.startswith('skin/')]))
                yield cut + BEHIND, 'haircut', cut, all_ * maximum_filter(seen[..., 3:] > .1, (13, 13, 1))
            hangs = there.paint({'': sorted({m.layer for m in c} - {*behind})}, sorted({m.layer for m in usual if LOW not in m.layer}), window=around)['']
            yield cut, 'haircut', cut, self.without_wisps(hangs)

    def without_wisps(self, hair):
        """Takes away what lies in the middle of her face and hangs on nothing: it would look like a scar."""
        (x, y, _), (_, low, _) = self.camera.project(staging.eyes(self.her) - np.array([(0, .25, 0), (0, 1.27, 0)]))
        parts, _ = label(hair[..., 3] > .004, np.ones((3, 3)))
        for k, (rows, columns) in enumerate(find_objects(parts), 1):
            far = np.hypot(max(x - columns.start, columns.stop - x), max(y - rows.start, rows.stop - y))
            if far < low - y: hair[rows, columns][parts[rows, columns] == k] = 0
        return hair


def scattered(mesh, count=4000):
    """Points all over a thing, however few corners it has."""
    a, b, c = (mesh.v[mesh.f[:, k]] for k in range(3))
    size, random = np.linalg.norm(np.cross(b - a, c - a), axis=1), np.random.default_rng(1)
    i, (u, w) = random.choice(len(size), count, p=size / size.sum()), np.sort(random.random((2, count, 1)), 0)
    return a[i] * u + b[i] * (w - u) + c[i] * (1 - w)


def hard_parts(things):
    """Points of those that are long and hard, and must not bend; one is far away from everything, for where none is."""
    return np.concatenate([[(0., -99, 0)], *(scattered(m) for m in things if np.ptp(m.v, 0).max() > HARD)])


def nearest(surfaces):
    """How near to us something is in each cell of the picture, of surfaces as (projected places, triangles)."""
    near = np.full((1920 // CELL + 1, 1620 // CELL + 1), np.inf)
    for v, f in surfaces:
        a, b, c = v[f[:, 0]], v[f[:, 1]] - v[f[:, 0]], v[f[:, 2]] - v[f[:, 0]]
        parts = np.clip(np.ceil(np.abs(np.hstack([b, c, b - c])[:, [0, 1, 3, 4, 6, 7]]).max(1) / CELL), 1, 60).astype(int)
        for n in np.unique(parts):
            some = parts == n
            for i, j in ((i, j) for i in range(n + 1) for j in range(n + 1 - i)):
                q = a[some] + (b[some] * i + c[some] * j) / n
                x, y, z = q[((q[:, :2] >= 0) & (q[:, :2] < (1620, 1920))).all(1)].T
                np.minimum.at(near, (y.astype(int) // CELL, x.astype(int) // CELL), z)
    return near


def changed(before, after, window):
    """Only that of a picture in which it differs from the one before, with soft edges."""
    x0, y0, x1, y1 = [max(int(v), 0) for v in window]
    out, part = np.zeros_like(after), after[y0:y1, x0:x1]
    d = np.abs(part - before[y0:y1, x0:x1]).max(2) > .04
    soft = gaussian_filter(maximum_filter(d, 9).astype(np.float32), 2.5) * 1.4 - .2
    out[y0:y1, x0:x1] = np.dstack([part[..., :3], part[..., 3] * np.clip(soft, 0, 1)])
    return out


def looks_for(name):
    """The outfits that can be worn where a picture is seen."""
    out = []
    for path in sorted(glob.glob(os.path.join(ART, '..', 'books', '*', 'book*', 'chapters', '*', 'chapter.json'))):
        c = json.load(open(path))
        if name.split('/')[0] in c.get('backgrounds', []): out += [o for o in c.get('outfits', []) if o not in out]
    return out


def arrange(name):
    s = Scene(name)
    SCENES[name](s)
    if s.is_open: s.light = s.light.modelled()
    staging.opens(s)
    staging.grasps(s)
    s.stand()
    for who in s.folk:                                                      # nobody has bare feet who doesn't want to
        feet = np.array([who.at['foot.L'], who.at['foot.R']])
        x, y = s.camera.project(who.folded(feet) if hasattr(who, 'folded') else feet)[:, :2].T
        if not who.is_shod and (y < 1900).any() and ((x > 270) & (x < 1350)).any():
            worn = looks_for(name) if who is s.her else [figures.person_of(who.id)]
            staging.shoes(s, who, **next((staging.SHOES[x] for x in worn if x in staging.SHOES), {}))
    staging.presses(s)
    return s


def faces(name):
    """Where each person's face is in a picture, and how high their head: [x, y, height] by what the stories call them, and how far
    away something long and hard is that would bend with it, such as a microphone's stand, if that is near. Where both their eyes are ('elias eyes'), if one sees them. Who looks away has none, nor who is on a painting. Where their hands
    are ('elias right'), as `Scene.hands` has it. And how far down hands are seen above the words."""
    try: s = arrange(name)
    except Exception: return name, None
    out, named = {}, lambda who: 'player' if who is s.her else who.id.split('_')[0]
    hard = cKDTree(s.camera.project(hard_parts(m for m in s.things if not m.layer.startswith(STILL)))[:, :2])
    for who in s.folk:
        eyes = staging.eyes(who)
        (x, y, _), (_, low, _), (_, high, _) = s.camera.project(np.array([eyes, eyes - (0, 1.2, 0), eyes + (0, 1.2, 0)]))
        height, far = int(abs(low - high)), int(hard.query((x, y))[0])
        if not s.is_painting and s.shows_face(who) and 270 < x < 1350 and 0 < y < 1920 and named(who) not in out:
            out[named(who)] = [int(x), int(y), height] + [far] * (far < NEAR * height)
            if s.faces_us(who) > BESIDE: out[named(who) + ' eyes'] = [int(q) for side in 'LR' for q in s.camera.project(s.front_of_eye(who, side)[None])[0, :2]]
    for who, side, hand in s.hands(): out.setdefault(f'{named(who)} {side}', hand)
    if down := s.hands_down(): out['hands'] = [down]
    return name, out


def arms(name):
    """The arms in sight that are far from ease: [(how far, whose)]."""
    s, out = arrange(name), []
    for who in s.folk:
        for side in 'LR':
            x, y = s.flat(who, np.array([who.at[f'{joint}.{side}'] for joint in ('lowerarm01', 'wrist')]))[:, :2].T
            far = g.strains(who, side)
            if far > 6 and ((x > 270) & (x < 1350) & (y > 0) & (y < WORDS)).any(): out.append((round(far, 1), f'{name} {who.id} {side}'))
    return out


def keep(picture, folder, file, kind, look):
    """Writes what is painted of a layer, and says where it is."""
    a = picture[..., 3] > .004
    if not a.any(): return None
    y, x = np.nonzero(a.any(1))[0], np.nonzero(a.any(0))[0]
    y0, y1, x0, x1 = y[0], y[-1] + 1, x[0], x[-1] + 1
    part = picture[y0:y1, x0:x1] * np.dstack([a[y0:y1, x0:x1]] * 4)
    Image.fromarray((np.clip(part, 0, 1) * 255 + .5).astype(np.uint8)).save(os.path.join(folder, file + '.webp'), quality=76, alpha_quality=90, method=5)
    return {'file': f'people/{file}.webp', 'kind': kind, 'look': look, 'x': int(x0), 'y': int(y0), 'width': int(x1 - x0), 'height': int(y1 - y0)}


def joins(folder, layers, least):
    """Lets the heroine's hair go on a little beneath the edge of her face: where it ends exactly there, the place shines through between the two. `least`: how much
    of both together there has to be."""
    def whole(l):
        out = np.zeros((1920, 1620, 4), np.float32)
        out[l['y']:l['y'] + l['height'], l['x']:l['x'] + l['width']] = np.asarray(Image.open(os.path.join(folder, os.path.basename(l['file']))).convert('RGBA')) / np.float32(255)
        return out
    faces = [whole(l)[..., 3] for l in layers if l['kind'] == 'phenotype' and l['file']]
    for l in [l for l in layers if l['kind'] == 'haircut' and l['file'] and faces]:
        part = np.s_[max(l['y'] - 4, 0):l['y'] + l['height'] + 4, max(l['x'] - 4, 0):l['x'] + l['width'] + 4]
        hair = whole(l)[part]
        a = hair[..., 3]
        thick = binary_dilation(a > .8, iterations=3)
        gap = np.zeros(a.shape, bool)
        for face in faces: gap |= (1 - (1 - a) * (1 - face[part]) < least) & thick & binary_dilation((face[part] > .9) & (a < .2), iterations=3)
        if gap.sum() < 40: continue
        gap = binary_dilation(gap, iterations=1) & thick
        near = distance_transform_edt(a < .8, return_distances=False, return_indices=True)
        hair[..., :3] = np.where((gap & (a < .8))[..., None], hair[near[0], near[1], :3], hair[..., :3])
        hair[..., 3] = np.where(gap, 1, a)
        picture = np.zeros((1920, 1620, 4), np.float32)
        picture[part] = hair
        l.update(keep(picture, folder, os.path.basename(l['file'])[:-5], l['kind'], l['look']))


def shapes(folder, layers):
    """Where bodies are beside, and in, the heroine's clothes: {file: whether somebody is seen at each place}."""
    clothes = next((l for l in layers if l['kind'] == 'outfit' and l['file']), None)
    out = {}
    for l in layers if clothes else []:
        if l['kind'] not in ('', 'phenotype'): continue
        seen = np.zeros((WORDS, 1620), bool)
        part = np.asarray(Image.open(os.path.join(folder, os.path.basename(l['file']))).convert('RGBA'))[..., 3] > 100
        seen[l['y']:l['y'] + l['height'], l['x']:l['x'] + l['width']] = part[:max(WORDS - l['y'], 0)]
        x, y = clothes['x'], clothes['y']
        out[l['file']] = seen[y:, max(x - 40, 270):min(x + clothes['width'] + 40, 1350)]
    return out


def height(layer):
    """How far above the others a layer lies that was painted later than they."""
    if layer['kind'] == 'still': return -1
    if layer['file'].endswith('-people.webp'): return 0
    if layer['file'].endswith(BEHIND + '.webp'): return 1
    if layer['kind'] in ACTS: return (3 if layer['look'].startswith('player ') else 1) + .5 * (layer['kind'] == 'lids')          # who feels something blinks, too
    return 2 if layer['kind'] == 'phenotype' else 4


def face_with(feeling, words):
    """Which of the faces that a feeling may have goes with what is said, as the game chooses it (`FaceChoice`)."""
    is_calm = len(words) > 12 and '!' not in words and (feeling == 'neutral' or feeling + figures.CALMLY in people.FEELINGS)
    return feeling + figures.CALMLY * is_calm


def felt_in(name):
    """What people feel while a picture is up, by the lines of the stories: {person: {face: how}}. The heroine is 'player'. One 'says', 'hears' or is 'told' of; who is told to feel as the pose does looks as painted."""
    place, base = name.split('/')
    out, views = {}, []
    drawn = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', 'backgrounds', place)
    for view in json.load(open(os.path.join(drawn, 'set.json')))['views']:
        drawing = os.path.join(drawn, view['picture'])
        if view['picture'] == base + '.svg' or (os.path.exists(drawing) and f'href="people/{base}-' in open(drawing).read()): views.append(view['name'].lower())
    for path in glob.glob(os.path.join(figures.BOOKS, '*', 'book*', 'chapters', '*', 'chapter.json')):
        if place not in json.load(open(path)).get('backgrounds', []): continue
        up = ''
        for line in open(path.replace('chapter.json', 'en.ink')):
            if shown := re.search(r'(?:Fade|Pan)ToBG (\w+)', line, re.I): up = shown.group(1).lower()
            if up not in views: continue
            said = re.match(r'[\s\-*+]*([A-Z]\w*): ([^#]*?)\s*(#|$)', line)
            if not said: continue
            speaker, words, _ = said.groups()
            felt = re.findall(r'# (?:(\w+) )?fe_(\w+)', line)
            if speaker != 'Narrator' and '' not in dict(felt): felt.append(('', 'neutral'))
            for person, feeling in felt:
                how = 'says' if not person or '"' in words else 'told' if speaker == 'Narrator' else 'hears'
                out.setdefault((person or speaker).lower().split('_')[0], {}).setdefault(face_with(feeling, words), set()).add(how)
    return out


def is_felt(look, feelings):
    """Whether a line still asks for a face: 'elias sad_calmly'. 'neutral' is how they are painted."""
    person, feeling = look.split()[:2]
    return feeling == 'neutral' or feeling in feelings.get(person, {})


def only_hair(scene, looks, cuts):
    """The layers with the heroine's hair, which falls where it did."""
    usual, skin = scene.clothes(next(o for o in looks if o.startswith('of'))), scene.skin(FACES[0])
    yield from scene.haircuts(scene.others(), usual, skin, scene.around(usual + skin + scene.hair(HAIRCUTS[0], usual)), cuts=cuts)


def make(name, only='', anew=''):
    """Writes the layers beside the picture, and a list of them for the kit. `only`: 'heads' leaves the heroine's clothes as they are, 'faces' her
    hair, too; when somebody stands otherwise than those fit, they are painted as well; 'clothes' paints just these two, 'hair' only that; 'others' whoever and whatever is there beside her; 'acts' paints what faces there don't do yet, and a feeling `anew`, 'hair' just the haircut `anew`, if one is named."""
    try:
        folder = os.path.join(ART, 'backgrounds', os.path.dirname(name), 'people')
        os.makedirs(folder, exist_ok=True)
        base = os.path.basename(name)
        list_ = os.path.join(folder, base + '.json')
        stays = {'heads': lambda kind: kind == 'outfit', 'faces': lambda kind: kind in ('outfit', 'haircut'), 'clothes': lambda kind: kind not in ('outfit', 'haircut'), 'hair': lambda kind: kind != 'haircut',
                 'others': lambda kind: kind in ('outfit', 'haircut', 'phenotype', *ACTS), 'acts': lambda kind: True}.get(only)
        there = json.load(open(list_)) if stays else []
        listed = [l for l in there if (stays(l['kind']) or only == 'hair' and anew) and (not anew or anew not in l['look'].split())]
        if only == 'others': listed = [l for l in listed if l['kind'] not in ACTS or l['look'].startswith('player ')]
        feelings = felt_in(name)
        if only == 'acts': listed = [l for l in listed if l['kind'] not in ('face', 'mouth') or is_felt(l['look'], feelings)]
        stood = shapes(folder, there) if only == 'faces' else {}
        for old in glob.glob(os.path.join(folder, base + '-*.webp')):
            if 'people/' + os.path.basename(old) not in [l['file'] for l in listed]: os.remove(old)
        scene = arrange(name)
        looks = [scene.worn] if scene.worn else looks_for(name)
        if only == 'acts': scene.done = {(l['kind'], l['look']) for l in listed}
        for file, kind, look, picture in only_hair(scene, looks, [anew] if anew else HAIRCUTS) if only == 'hair' else scene.layers(looks, feelings, only):
            if layer := keep(picture, folder, f'{base}-{file}', kind, look): listed.append(layer)
        worn = {l['look'] for l in listed if l['kind'] == 'outfit'}             # what leaves her bare where she is seen has an empty layer
        listed += [{'file': '', 'kind': 'outfit', 'look': outfit, 'x': 0, 'y': 0, 'width': 0, 'height': 0} for outfit in looks if worn and outfit not in worn]
        if only not in ('acts', 'others'): joins(folder, listed, .7 if only == 'faces' else .97)
        json.dump(sorted(listed, key=height), open(list_, 'w'), indent=1)
        stand = shapes(folder, listed) if only == 'faces' else {}
        if any(binary_erosion(stood[file] != stand.get(file, 0), iterations=3).sum() > 150 for file in stood): return make(name, 'clothes')          # which fit how people stood before
        return name
    except Exception:
        return name + '\n' + traceback.format_exc()


for _f in sorted(glob.glob(os.path.join(os.path.dirname(os.path.abspath(__file__)), 'scenes', '*.py'))):
    sys.modules.setdefault('scene', sys.modules[__name__])
    importlib.import_module('scenes.' + os.path.basename(_f)[:-3])

if __name__ == '__main__':
    wishes = sys.argv[1:]
    if wishes[:1] == ['--see']:
        path, name, *looks = wishes[1:]
        of = lambda begins, usual: next((x for x in looks if x.startswith(begins)), usual)
        s = arrange(name)
        quick = {'larger': 1} if 'quick' in looks else {}
        p.save(s.show(of('of', 'of2_knit'), of('hr', 'hr1_loose'), of('face', 'face_ivory'), **quick), path, '#4a4270')
    elif wishes[:1] == ['--where']:
        list_ = os.path.join(ART, 'backgrounds', 'faces.json')
        with ProcessPoolExecutor() as pool: found = dict(pool.map(faces, wishes[1:] or sorted(SCENES)))
        if wishes[1:]: found = {**json.load(open(list_)), **found}
        with open(list_, 'w') as f:
            f.write('{\n' + ',\n'.join(f'  {json.dumps(name)}: {json.dumps(where)}' for name, where in sorted(found.items()) if where) + '\n}\n')
    elif wishes[:1] == ['--arms']:
        with ProcessPoolExecutor() as pool:
            for far, whose in sorted((arm for found in pool.map(arms, wishes[1:] or sorted(SCENES)) for arm in found), reverse=True): print(far, whose)
    else:
        only = next((w[2:] for w in wishes if w in ('--heads', '--faces', '--clothes', '--hair', '--others', '--acts')), '')
        anew = next((w[7:] for w in wishes if w.startswith('--anew=')), '')
        names = [w for w in wishes if not w.startswith('--')] or sorted(SCENES)
        with ProcessPoolExecutor(min(os.cpu_count(), len(names))) as pool:
            for done in pool.map(make, names, [only] * len(names), [anew] * len(names)): print(done, flush=True)
