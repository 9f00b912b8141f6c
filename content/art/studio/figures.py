"""Paints everybody's figure in the layers that the game lays over one another, and writes them beside their `character.json`.

    python3 figures.py                                                              everybody
    python3 figures.py elias mira_wedding face_ivory of2_knit hr1_loose             some of them
    python3 figures.py --faces elias face_ivory                                     only what faces show, where heads have stayed
    python3 figures.py --gestures sad,shy face_ivory of2_knit                       of the heroine, only what shows some gestures, and faces
    python3 figures.py --gestures sad_again,shy_again elias                         of others, only some gestures
    python3 figures.py --hair elias hr1_loose                                       only hair, and the faces of who has a beard
    python3 figures.py --scarf of2_knit of7_keeper                                  only what an outfit has over her hair
    python3 figures.py --ways elias of2_knit                                        only what is seen on the way from one gesture to the next
    python3 figures.py --see OUT.png elias:happy face_ivory+of2_knit+hr1_loose:sad  whole people, without writing layers"""
import copy, functools, glob, itertools, os, re, shutil, sys, traceback
from concurrent.futures import ProcessPoolExecutor
if __name__ == '__main__' and '--see' not in sys.argv: os.environ['OMP_NUM_THREADS'] = '1'     # a figure each, not a thread each
import numpy as np
from PIL import Image
from scipy.ndimage import binary_fill_holes, distance_transform_edt, gaussian_filter, label, maximum_filter
from scipy.spatial import cKDTree
import human as h
import paint as p
import costumes, face, hairstyles, holding, people, props, stances, wardrobe

ART = os.environ.get('STUDIO_OUT') or os.path.dirname(os.path.dirname(os.path.abspath(__file__)))
BOOKS = os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', '..', 'books')
FEELINGS = ['neutral', 'happy', 'sad', 'angry', 'surprised', 'shy']
CALMLY = '_calmly'                                                                  # how a face shows a feeling while nobody raises their voice
ALL_FACES = FEELINGS + [f + CALMLY for f in FEELINGS if f + CALMLY in people.FEELINGS]
READS = '_'.join(['reads', *holding.READ])                          # who looks down; the name tells the game what they look at whenever they hold it
BODY = ['body', 'neck', 'hands', 'clothes', 'props']
HEAD = ['head', 'beard']
HAIR = ['hair', 'hat']
CANVAS = (900, 2040)            # down to the thighs, which are seen of who stands far away
EYES = (450, 376)               # where eyes are on the canvas; stage, covers and calls count on it
TURN = stances.TURN             # how far, in degrees, everybody turns to whom they talk to
TO_THEM = (-15, 0)              # and how far eyes go on, except from who is shy
LOWER = 14                      # how much lower heads are laid on the canvas than bodies have them, whose necks would be long
HEADS = ('head', 'face_', 'mouth_', 'lids', 'hair', 'front', 'back')               # the layers that go with them
RELIEF = .35                    # lines are for a jaw and a nose's tip, and not for its bridge
NEAR = (EYES[0] - 230, EYES[1] - 280, EYES[0] + 230, EYES[1] + 240)                # where the head is


def person_of(id): return id if id in people.PEOPLE else id.split('_')[0]


def camera(human, turn=TURN):
    """The stage's view of somebody: whose eyes are where all eyes are, and look to the left; who stands there is mirrored."""
    human.bend()
    eyes = (human.at['eye.L'] + human.at['eye.R']) / 2
    return p.Camera(*CANVAS, 134, eyes * (1, 1, 0), EYES, turn=turn)


def of(human, id, feeling='neutral', gaze=(0, 0)):
    """Everything that is seen of somebody who is posed already."""
    skin = face.skin(human, person_of(id), 2, looks(feeling), gaze)
    clothes = costumes.clothes(human, id)
    return skin + clothes + props.props(human, id, feeling) + hairstyles.hair(human, id, over=clothes)


def staged(human, id, feeling='neutral'):
    """The same for somebody's layers: the side of a collar that is behind their face goes with the neck, since a chin that goes down is before it."""
    out, own = [], np.unique(h.SKIN)
    skin = cKDTree(human.v[own])
    for m in of(human, id, feeling):
        far = ((m.v - human.at['head']) @ human.R['head'][:, 0] < 0) & (m.v[:, 1] > human.at['neck01'][1] - .3) & (m.layer == 'clothes')
        if far.any(): far &= ARM[own][skin.query(m.v)[1]] < .3
        behind = far[m.f].all(1)
        if behind.any():
            m._n = m.normals
            collar = copy.copy(m)
            collar.f, collar.layer, m.f = m.f[behind], 'neck', m.f[~behind]
            out.append(collar)
        out.append(m)
    return out


def lit(meshes, cam, **more):
    """People in the light of full pictures."""
    return p.Stage(meshes, cam, p.Light(key=(-.5, .55, .75), key_color=(1.2, 1.1, .97), rim_color=(.2, .15, .35), camera=cam).modelled(), **more)


def whole(meshes, cam): return lit(meshes, cam).paint()['']


def layer(stage, names, hidden=(), window=None, **more):
    """What is seen of some layers while others are not there for the eye."""
    return stage.paint({'': names}, hidden, window=window, **more)['']


def oval(shape, at, size, soft=.35):
    """1 within an oval, 0 outside."""
    y, x = np.mgrid[:shape[0], :shape[1]]
    d = np.hypot((x - at[0]) / size[0], (y - at[1]) / size[1])
    return np.clip((1 + soft / 2 - d) / soft, 0, 1)


def cut(picture, mask):
    out = picture.copy()
    out[..., 3] *= mask
    return out


def spoken(word, at, size):
    """The mouth out of a face that speaks. It ends before the cheek does: the jaw has fallen, and its edge would be seen within the closed face's."""
    return cut(word, oval(word.shape[:2], at, size, .5) * within(word[..., 3]))


def within(alpha): return np.clip((distance_transform_edt(alpha > .02) - 2) / 7, 0, 1)


def around(human, cam, points, grow):
    """An oval round some joints, as the camera sees them."""
    q = cam.project(np.array([human.at[j] for j in points]))[:, :2]
    return q.mean(0), np.maximum((q.max(0) - q.min(0)) / 2, 1) + grow


def eyes_alone(picture, human, cam):
    """Only the surroundings of both eyes, without the brows: these act while lids are closed."""
    eyes = cam.project(np.array([human.v[ball].mean(0) for ball in face.BALL.values()]))[:, :2]
    return cut(picture, np.maximum(*(oval(picture.shape, e + [0, 5], (48, 22)) for e in eyes)))


def mouth_of(human, cam): return around(human, cam, ['oris03.L', 'oris03.R', 'oris05', 'oris01'], (30, 26))


def lower(picture, by=LOWER):
    """A picture of a head where it lies on the canvas; with -LOWER, such a layer where the camera sees it."""
    out = np.zeros_like(picture)
    out[max(by, 0):len(out) + min(by, 0)] = picture[max(-by, 0):len(out) - max(by, 0)]
    return out


def write(picture, folder, name):
    """A layer; what is empty is not kept, and an older drawing goes."""
    if name.startswith(HEADS): picture = lower(picture)
    os.makedirs(folder, exist_ok=True)
    for ending in ('.svg', '.webp'):
        if os.path.exists(old := os.path.join(folder, name + ending)): os.remove(old)
    a = picture[..., 3]
    if a.max() < .02 and not name.startswith(('face', 'body', 'head', 'outfit', 'lids', 'hair')): return
    rgb = picture[..., :3] * (a[..., None] > .002)
    Image.fromarray((np.clip(np.dstack([rgb, a]), 0, 1) * 255 + .5).astype(np.uint8)).save(os.path.join(folder, name + '.webp'), quality=88, alpha_quality=90, method=5)


def looks(feeling): return feeling if feeling in FEELINGS else 'reads' if feeling in holding.READ else 'neutral'        # who rests, or holds something


def standing(id, feeling, **more):
    """Somebody as they are before a place, not posed yet."""
    human = people.human(person_of(id), feeling, **more)
    human.stands = True
    return human


def posed(id, feeling='neutral', again=False, **more):
    """Somebody with a feeling, or with a thing in their hands."""
    human = standing(id, looks(feeling), **more)
    who = 'heroine' if id.startswith('face_') else id
    return holding.pose(human, who, feeling) if feeling in holding.ACTS else stances.pose(human, who, feeling, again)


def speaking(human, id, feeling, **more):
    """Somebody's head alone, in the pose of `human`, with a mouth or lids that do something else."""
    other = standing(id, feeling, **more)
    other.local, other.world, other.move = human.local, human.world, human.move
    other.bend()
    return [m for m in face.skin(other, person_of(id), 2, feeling, (0, 0) if feeling == 'shy' else TO_THEM) if m.layer in ('head', 'neck')] + [m for m in hairstyles.hair(other, id) if m.layer == 'beard']


def bright(human, id, feeling, cam, window=NEAR, **more):
    """The same as a picture, where it throws no shadows on itself: a nose would leave patches of light on a cheek."""
    return layer(lit(speaking(human, id, feeling, **more), cam, shadowless=['head']), HEAD, (), window, relief=RELIEF)


def felt(id):
    """What somebody feels in the stories, in these clothes."""
    lines = re.compile(rf'^\s*{id}: .*?(?:# fe_(\w+))?.*$', re.I | re.M)
    said = [m.group(0) for path in glob.glob(os.path.join(BOOKS, '*', 'book*', 'chapters', '*', 'en.ink')) for m in lines.finditer(open(path).read())]
    return [f for f in FEELINGS if f == 'neutral' or any('# fe_' + f in line for line in said)]


def character(id):
    """One of the people of the stories. Who is there in other clothes as well has the same head in them."""
    folder = os.path.join(ART, 'characters', id)
    usual = os.path.join(ART, 'characters', person_of(id))
    has_head = id != person_of(id) and os.path.exists(os.path.join(usual, 'mouth_shy.webp'))
    human = posed(id)
    cam = camera(human)
    stage = lit(staged(human, id), cam)
    rest = BODY + ['overlay']
    hands = ['hands', 'props']
    write(layer(stage, ['hair_back'], HEAD + HAIR + rest), folder, 'hair_back')
    bald = HAIR + ['hair_back'] + hands
    head = layer(stage, HEAD, bald, NEAR)
    hair = layer(stage, HAIR, hands)
    write(head, folder, 'head')
    write(hair, folder, 'hair')
    write(layer(stage, ['overlay'], hands), folder, 'overlay')
    if has_head:
        for name in ['lids', 'face_' + READS] + [f'{part}_{feeling}' for part in ('face', 'mouth') for feeling in ALL_FACES]:
            shutil.copy(os.path.join(usual, name + '.webp'), folder)
    above = near_head(head, hair)
    for feeling in (felt(id) if has_head else FEELINGS) + holding.held(id):
        if feeling != 'neutral':
            human = posed(id, feeling)
            stage = lit(staged(human, id, feeling), cam)
        stands(stage, folder, feeling, above)
        if has_head or feeling not in FEELINGS: continue
        expression(human, id, feeling, cam, folder, layer(stage, HEAD, bald, NEAR))
    if not has_head: reading(posed(id), id, cam, folder, head)
    again(id)


def near_head(head, hair): return maximum_filter(np.maximum(head[..., 3], hair[..., 3]) > .02, 41)          # chins go down when somebody speaks


def stands(stage, folder, name, above):
    """How somebody stands, and what their hands do before their head."""
    y, x = np.nonzero(above)
    write(layer(stage, BODY, HEAD + HAIR + ['hair_back', 'overlay']), folder, 'body' if name == 'neutral' else 'body_' + name)
    write(cut(layer(stage, ['hands', 'clothes', 'props'], (), (x.min(), y.min(), x.max() + 1, y.max() + 1)), above), folder, 'hand_' + name)


def again(id):
    """Only gestures of somebody whose head is painted already, for the feelings that they have in these clothes: the second ones, and first ones that are named."""
    folder, cam = os.path.join(ART, 'characters', id), camera(posed(id))
    above = near_head(*(lower(read(folder, part, 1), -LOWER) for part in ('head', 'hair')))
    for name, feeling, is_second in gestures():
        is_wanted = stances.knows_another(id, feeling) if is_second else name[1:] in ONLY
        if is_wanted and (feeling == 'neutral' or os.path.exists(os.path.join(folder, f'body_{feeling}.webp'))):
            stands(lit(staged(posed(id, feeling, is_second), id, feeling), cam), folder, name[1:], above)


def hair(id):
    """Only the hair of somebody who has stayed as they are, and the faces of who has a beard."""
    if id.startswith('hr'): return heroine_hair(id)
    folder, human = os.path.join(ART, 'characters', id), posed(id)
    stage = lit(of(human, id), camera(human))
    write(layer(stage, ['hair_back'], HEAD + HAIR + BODY + ['overlay']), folder, 'hair_back')
    write(layer(stage, HAIR, ['hands', 'props']), folder, 'hair')
    if 'beard' in stage.names and id == person_of(id): faces(id)


def alone(human, id, feeling, cam, head):
    """Somebody's face without the strands before it, which throw blotches. `head` is what collars and scarves leave of it; under the chin it lies in the hair's shadow, as the neck does."""
    face = bright(human, id, feeling, cam)
    y = np.arange(len(head))[:, None] - np.nonzero((head[..., 3] > .5).any(1))[0][-1]
    low = (np.clip((y + 52) / 34, 0, 1) * (head[..., 3] > .3))[..., None]
    return into_neck(np.dstack([face[..., :3] * (1 - low) + head[..., :3] * low, np.minimum(face[..., 3], head[..., 3])]), human, cam)


def into_neck(face, human, cam):
    """Fades what a face has of the neck towards its lower end, where one would see how it was cut off."""
    x, far = cam.project(human.at['neck02'][None])[0, 0], .33 * cam.scale
    across = np.clip((far - np.abs(np.arange(face.shape[1]) - x)) / 8, 0, 1)
    solid = face[..., 3] > .5
    left = len(face) - 1 - np.argmax(solid[::-1], 0) - np.arange(len(face))[:, None]               # how much of it is still below
    return np.dstack([face[..., :3], face[..., 3] * (1 - across * (1 - np.clip((left - 1) / 14, 0, 1)))])


def reading(human, id, cam, folder, head):
    """Somebody's calm face while they look down."""
    write(alone(human, id, 'reads', cam, head), folder, 'face_' + READS)


def expression(human, id, feeling, cam, folder, head):
    """Somebody's face with a feeling, and their mouth in the middle of a word."""
    at, size = mouth_of(human, cam)
    felt = alone(human, id, feeling, cam, head)
    write(felt, folder, 'face_' + feeling)
    if feeling == 'neutral':
        write(felt, folder, 'head')
        write(eyes_alone(bright(human, id, feeling, cam, lids=1.), human, cam), folder, 'lids')
    word = bright(human, id, feeling, cam, (*(at - size - 8), *(at + size + 8)), mouth=1.)
    write(spoken(word, at, size), folder, 'mouth_' + feeling)
    if feeling + CALMLY in ALL_FACES: expression(human, id, feeling + CALMLY, cam, folder, head)


def faces(id):
    """Only the faces of somebody whose head has stayed as it is, also over their other clothes."""
    if id in FACES: return heroine_expressions(id)
    folder = os.path.join(ART, 'characters', id)
    for feeling in FEELINGS:
        human = posed(id, feeling)
        head = lower(np.asarray(Image.open(os.path.join(folder, f'face_{feeling}.webp')).convert('RGBA')) / 255, -LOWER)
        expression(human, id, feeling, camera(human), folder, head)
    reading(human, id, camera(human), folder, head)
    for other in glob.glob(folder + '_*'):
        for part in ('head', 'lids', 'face_*', 'mouth_*'):
            for layer_of in glob.glob(os.path.join(folder, part + '.webp')): shutil.copy(layer_of, other)


# ---- what the game shows for a moment when hands go from one gesture to the next: people on the way from rest to each of them, half as large

WAY = {'hardly': 1 / 3, 'nearly': 2 / 3}

def read(folder, name, every=2):
    """A layer that is painted already, as small as what is seen for a moment."""
    path = os.path.join(folder, name + '.webp')
    return np.asarray(Image.open(path).convert('RGBA'))[::every, ::every] / 255. if os.path.exists(path) else None


def ways(id):
    """For a person, a face of the heroine or an outfit."""
    if id.startswith('hr'): return
    is_outfit = id.startswith('of')
    who = FACES[0] if is_outfit else id
    folder = os.path.join(ART, 'characters', id) if who not in FACES else os.path.join(ART, 'heroine', 'outfits' if is_outfit else 'faces', id)
    rest = posed(who)
    cam = camera(rest)
    cam.width, cam.height, cam.scale, cam.place = cam.width // 2, cam.height // 2, cam.scale / 2, (cam.place[0] / 2, cam.place[1] / 2)
    names = [(name[1:], *pose) for name, *pose in gestures() if name not in ('', '_neutral') and (who in FACES or os.path.exists(os.path.join(folder, f'body{name}.webp')))]
    for (name, *pose), (far, share) in itertools.product(names, WAY.items()):
        name = f'_{far}-{name}'
        human, goal = posed(who), posed(who, *pose)
        human.held = human.held and goal.held                                        # what they never let go
        human.towards(goal, share)
        if is_outfit: sleeves(lit(limbs(human, face.skin(human, who)) + wardrobe.clothes(human, id), cam), read(folder, 'outfit'), folder, name, .5)
        elif who in FACES:
            picture = lit(slip(human, limbs(human, face.skin(human, id, 2))), cam).paint({'arm': ARMS, 'hand': ['hands']}, HEAD)
            for layer_of in ('arm', 'hand'): write(picture[layer_of], folder, layer_of + name)
        else:
            stage = lit(staged(human, id), cam)
            write(layer(stage, BODY, HEAD + HAIR + ['hair_back', 'overlay']), folder, 'body' + name)
            above = maximum_filter(np.maximum(*(read(folder, part)[..., 3] for part in ('head', 'hair'))) > .02, 21)
            write(cut(layer(stage, ['hands', 'clothes', 'props']), above), folder, 'hand' + name)


# ---- the heroine: any face, haircut and outfit fit one another, and each brings the shadow that it throws on the others

FACES = ['face_ivory', 'face_honey', 'face_umber']
POSES = [('', 'resting', False)] + [(f'_{f}' + '_again' * again, f, again) for f in FEELINGS for again in (False, True)]
ONLY = []                       # the only gestures to be painted, if not all
ARM = (h._SW * np.array([b.startswith(('upperarm', 'lowerarm', 'wrist', 'finger', 'metacarpal')) for b in h._BN])[h._SI]).sum(1)
TRUNK = ['neck', 'body', 'joint']
ARMS = ['joint', 'upper', 'hands']
SLEEVES = ['seam', 'sleeve', 'cuff']


def gestures(*things):
    """Names and poses of what her arms do, also with things in her hands."""
    return [g for g in POSES + [('_' + thing, thing, False) for thing in things] if not ONLY or g[0][1:] in ONLY]


def where(human):
    """Finds for the points of any of her meshes which of the skin's they are: (numbers, places on the resting body)."""
    tree, rest = cKDTree(h.finer(human.v, h.SKIN, 2)[0]), h.finer(human.rest, h.SKIN, 2)[0]
    def find(m):
        i = tree.query(m.v)[1]
        return i, rest[i]
    return find


def limbs(human, skin):
    """Her skin, with the arms in layers of their own: 'joint', which trunk and arms share, 'upper', and 'hands' from the elbow on."""
    find, arm = where(human), h.finer(ARM, h.SKIN, 2)[0]
    elbow = human.start('lowerarm01.L')
    out = []
    for m in skin:
        if m.layer not in ('body', 'hands'):
            out.append(m)
            continue
        i, at = find(m)
        x, y = np.abs(at[:, 0]), at[:, 1]
        sleeve = np.where(arm[i] > .02, wardrobe.cloth.beyond_armhole(human, x, y), -1)
        part = np.where(sleeve < -.25, 0, np.where(sleeve < .05, 1, np.where(x < elbow[0], 2, 3)))[m.f].max(1)
        for k, name in enumerate(('body', 'joint', 'upper', 'hands')):
            if (part == k).any(): out.append(wardrobe.some(m, part == k, name))
    return out


def slip(human, skin):
    """Her skin with a plain slip from the bust to the thighs, which all her outfits cover: she is never seen without."""
    find = where(human)
    arms = h.finer(stances.g.ARM['L'] + stances.g.ARM['R'], h.SKIN, 2)[0]
    bust, thigh = human.start('spine01')[1] - .42, human.start('upperleg02.L')[1] - .2
    out = []
    for m in skin:
        if m.layer.split('/')[-1] not in ('body', 'joint'):
            out.append(m)
            continue
        i, at = find(m)
        low = ((at[:, 1] < bust + .1 * np.abs(at[:, 0]) - .35 * (at[:, 2] < .2)) & (at[:, 1] > thigh) & (arms[i] < .5))[m.f].all(1)
        if (~low).any(): out.append(wardrobe.some(m, ~low, m.layer))
        if low.any():
            cloth = wardrobe.some(m, low, m.layer)
            n = cloth.normals
            out.append(p.Mesh(cloth.v + n * .03, cloth.f, '#5b4a78', layer=m.layer, normals=n))
    return out


def shadow(stage, free, thrower, on):
    """What some layers darken of others: black, more or less. `free` is the same without their shadow, painted."""
    seen = stage.paint({'': on}, thrower, larger=1, strokes=0)['']
    a = seen[..., 3] * np.clip(1 - seen[..., :3].mean(2) / np.maximum(free[..., :3].mean(2), .02), 0, .75) * .8
    a = gaussian_filter(a, 1.5)
    return np.dstack([np.broadcast_to(np.array([.27, .09, .08]), (*a.shape, 3)), a])


def free_of(meshes, thrower, cam, on): return lit(meshes, cam, shadowless=thrower).paint({'': on}, thrower, larger=1, strokes=0)['']


def over(top, below):
    a = top[..., 3:] + below[..., 3:] * (1 - top[..., 3:])
    return np.dstack([(top[..., :3] * top[..., 3:] + below[..., :3] * below[..., 3:] * (1 - top[..., 3:])) / np.maximum(a, 1e-6), a])


def heroine_face(id):
    folder = os.path.join(ART, 'heroine', 'faces', id)
    human = posed(id, 'resting')
    cam = camera(human)
    skin = lambda human, feeling='neutral': slip(human, limbs(human, face.skin(human, id, 2, looks(feeling))))
    arms = ['upper', 'hands']
    bare = lit(skin(human), cam, shadowless=arms)
    write(layer(bare, TRUNK, HEAD + arms), folder, 'body')
    free = bare.paint({'': TRUNK}, arms, larger=1, strokes=0)['']
    for name, feeling, again in gestures(*holding.held('player')):
        human = posed(id, feeling, again)
        stage = lit(skin(human) + props.props(human), cam)
        below = shadow(stage, free, arms + ['props'], TRUNK)
        picture = stage.paint({'arm': ARMS, 'hand': ['hands']}, ['props'] if feeling in holding.ACTS else HEAD)
        if feeling in holding.ACTS and id == FACES[0]: write(layer(stage, ['props']), os.path.join(ART, 'heroine', 'things'), feeling)
        write(over(unspecked(picture['arm']), below), folder, 'arm' + name)
        if name: write(unspecked(picture['hand']), folder, 'hand' + name)
    heroine_expressions(id)


def heroine_expressions(id):
    folder = os.path.join(ART, 'heroine', 'faces', id)
    human = posed(id, 'resting')
    cam = camera(human)
    at, size = mouth_of(human, cam)
    felt = lambda feeling: alone(human, id, feeling, cam, layer(lit(speaking(human, id, feeling), cam), HEAD, (), NEAR))
    write(felt('neutral'), folder, 'head')
    shut = bright(human, id, 'neutral', cam, lids=1.)
    write(eyes_alone(shut, human, cam), folder, 'lids')
    for feeling in ALL_FACES:
        write(felt(feeling), folder, 'face_' + feeling)
        write(spoken(bright(human, id, feeling, cam, (*(at - size - 8), *(at + size + 8)), mouth=1.), at, size), folder, 'mouth_' + feeling)
    reading(human, id, cam, folder, shut)


def heroine_hair(id):
    folder = os.path.join(ART, 'heroine', 'haircuts', id)
    human = posed(FACES[0], 'resting')
    cam = camera(human)
    skin, clothes = limbs(human, face.skin(human, FACES[0])), wardrobe.clothes(human, 'of3_shirt')
    hair = hairstyles.hair(human, id, over=clothes)
    m = skin + clothes + hair
    worn = sorted({c.layer for c in clothes})
    others = TRUNK + ['upper', 'hands'] + worn
    stage = lit(m, cam)
    front = stage.paint({'': HAIR}, worn)['']
    all_hair = HAIR + ['hair_back']
    thrown = shadow(stage, free_of(m, all_hair, cam, HEAD + others), all_hair, HEAD + others)
    thrown[..., 3] *= 1 - .55 * stage.paint({'': HEAD}, all_hair, larger=1, strokes=0)[''][..., 3]          # faces lie in the light
    thrown[..., 3] = gaussian_filter(thrown[..., 3], 7) * .55                                # it falls on scarves and coats, too, which lie nearer to it
    write(over(front, cut(thrown, np.clip(1.6 * gaussian_filter(maximum_filter(front[..., 3], 61), 18), 0, 1))), folder, 'front')
    write(stage.paint({'': ['hair_back']}, HEAD + HAIR + others)[''], folder, 'back')


def worn(id, *pose):
    """The camera, and her in an outfit."""
    human = posed(FACES[0], *pose)
    return camera(human), limbs(human, face.skin(human, FACES[0])) + wardrobe.clothes(human, id) + props.props(human)


def trunk_in(id):
    """The same without arms and sleeves, but with what lies about the armholes: they would get a line where that is missing."""
    cam, m = worn(id, 'resting')
    shoulders = [posed(FACES[0], 'resting').at['upperarm01.' + s] for s in 'LR']
    return cam, [outside(x, shoulders, cam) if x.layer == 'outfit' else x for x in m if x.layer not in ['upper', 'hands', 'sleeve', 'cuff']]


def thrown(stage, m, layer, on): return shadow(stage, free_of(m, layer, stage.camera, on), layer, on)


def heroine_outfit(id):
    folder = os.path.join(ART, 'heroine', 'outfits', id)
    cam, m = trunk_in(id)
    stage = lit(m, cam)
    trunk = closed(stage.paint({'': ['outfit']}, HEAD + ['overlay'])[''])
    write(over(trunk, thrown(stage, m, ['outfit'], TRUNK)), folder, 'outfit')
    scarf(id, cam, m)
    for name, *pose in gestures(*holding.held('player', id)): sleeves(lit(worn(id, *pose)[1], cam), trunk, folder, name)


def scarf(id, cam=None, m=None):
    """Only what an outfit has over her hair. It lies round the head where that is on the canvas."""
    if m is None: cam, m = trunk_in(id)
    if not any(x.layer == 'overlay' for x in m): return
    m = [copy.copy(x) for x in m]
    for x in m:
        if x.layer in HEAD: x.v = x.v - (0, LOWER / cam.scale, 0)
    stage = lit(m, cam)
    write(over(stage.paint({'': ['overlay']})[''], thrown(stage, m, ['overlay'], TRUNK + HEAD + ['outfit'])), os.path.join(ART, 'heroine', 'outfits', id), 'overlay')


def closed(cloth, armpits=700):
    """An outfit without the small gaps between two of its pieces, below the armpits, through which one would see skin."""
    solid = cloth[..., 3] > .5
    gaps = specks(binary_fill_holes(solid) & ~solid, 1000)
    gaps[:armpits] = False
    gaps = maximum_filter(gaps, 7)
    y, x = distance_transform_edt(~solid | gaps, return_distances=False, return_indices=True)
    return np.where(gaps[..., None], cloth[y, x], cloth)


def sleeves(stage, trunk, folder, name, size=1.):
    """What an outfit has over her arms and hands in one pose; `size` of the other layers."""
    cloth = ['outfit', *SLEEVES]
    picture = stage.paint({'all': cloth, 'sleeve': SLEEVES, 'cuff': ['cuff']}, HEAD + ['overlay', 'props'])
    # The skin of arms and hands is drawn before these pictures: so all cloth that lies on it is in them.
    bare = stage.paint({'arm': ['joint', 'upper'], 'hand': ['hands']}, HEAD + ['overlay', 'props'] + cloth, larger=1, strokes=0)
    on = lambda skin, own, wide: np.clip(2 * gaussian_filter(maximum_filter((np.maximum(bare[skin], picture[own])[..., 3] > .02) * 1., int(wide * size) | 1), 2 * size), 0, 1)
    write(over(picture['sleeve'], cut(over(trunk, picture['all']), on('arm', 'sleeve', 45))), folder, 'sleeve' + name)
    if name:                                                    # before a scarf there are only her hands, the cuffs, and what of her hands other cloth hides
        hand = bare['hand'][..., 3] > 0
        hidden = maximum_filter(hand & (picture['all'][..., 3] > .5), 5)                      # a little more, or her fingers' outlines would be seen
        write(over(picture['cuff'], cut(picture['all'], gaussian_filter(hidden * 1., .7))), folder, 'cuff' + name)


def specks(mask, size):
    """The parts of a mask that are smaller than that many points."""
    part, _ = label(mask)
    return (part > 0) & (np.bincount(part.ravel())[part] < size)


def unspecked(arms):
    """Her arms without the tips of fingers that come out of her thigh."""
    return cut(arms, ~specks(arms[..., 3] > .5, 150))


def faces_us(m, cam):
    """Which triangles turn their outer side to the camera."""
    a, b, c = (m.v[m.f[:, k]] for k in range(3))
    return (np.cross(b - a, c - a) * (cam.eye - (a + b + c) / 3)).sum(1) > 0


def outside(m, shoulders, cam):
    """Cloth without its inner side about the armholes, which would be seen where an arm is raised."""
    at = m.v[m.f].mean(1)
    near = np.minimum(*(np.linalg.norm(at - s, axis=1) for s in shoulders)) < 1.5
    return wardrobe.some(m, ~near | faces_us(m, cam), m.layer)


def see(path, wishes):
    """People side by side, as 'elias', 'elias:happy' or 'face_ivory+of2_knit+hr1_loose:sad'."""
    out = []
    for wish in wishes:
        who, feeling = (wish + ':neutral').split(':')[:2]
        id, *worn = who.split('+')
        again = feeling.endswith('_again')
        feeling = feeling.removesuffix('_again')
        human = posed(id, feeling, again)
        if worn:
            clothes = wardrobe.clothes(human, worn[0])
            m = face.skin(human, id, 2, looks(feeling)) + props.props(human) + clothes + (hairstyles.hair(human, worn[1], over=clothes) if len(worn) > 1 else [])
        else: m = of(human, id, feeling)
        out.append(whole(m, camera(human)))
    p.save(np.concatenate(out, 1), path, '#584f80')


def figure(id):
    (heroine_face if id in FACES else heroine_hair if id.startswith('hr') else heroine_outfit if id.startswith('of') else again if ONLY else character)(id)
    ways(id)


def make(id, how=figure):
    try:
        how(id)
        return id
    except Exception:
        return id + '\n' + traceback.format_exc()


if __name__ == '__main__':
    wishes = sys.argv[1:]
    everybody = lambda: [x for part in ('heroine/outfits', 'heroine/faces', 'heroine/haircuts', 'characters') for x in sorted(os.listdir(os.path.join(ART, part)))]
    if wishes[:1] == ['--gestures']: ONLY, wishes = wishes[1].split(','), wishes[2:] or [id for id in everybody() if id.startswith(('of', 'face_'))]
    if wishes[:1] == ['--see']: see(wishes[1], wishes[2:])
    elif wishes[:1] in (['--faces'], ['--hair'], ['--scarf'], ['--ways']):
        with ProcessPoolExecutor(os.cpu_count()) as pool:
            for done in pool.map(functools.partial(make, how=dict(faces=faces, hair=hair, scarf=scarf, ways=ways)[wishes[0][2:]]), wishes[1:] or everybody()): print(done, flush=True)
    else:
        ids = wishes or everybody()
        # Who wears something else comes after their usual self, whose head they take.
        others = [id for id in ids if id.startswith(tuple(people.PEOPLE)) and id not in people.PEOPLE]
        with ProcessPoolExecutor(os.cpu_count()) as pool:
            for some in ([id for id in ids if id not in others], others):
                for done in pool.map(make, some): print(done, flush=True)
