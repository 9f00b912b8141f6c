"""Meshes, the light of the studio, and pictures of them. Units are decimetres: x to the viewer's right, y up, z to the viewer."""
import copy, ctypes as C, os, subprocess, tempfile, zlib
import numpy as np
from PIL import Image
import scipy.sparse as sp
from scipy.ndimage import distance_transform_edt, gaussian_filter
from scipy.spatial import cKDTree

os.environ.setdefault('OMP_WAIT_POLICY', 'passive')
os.environ.setdefault('OMP_NUM_THREADS', '4')


def library(source):
    """One of the studio's C files, built when it is new."""
    path = os.path.join(os.path.dirname(os.path.abspath(__file__)), source)
    with open(path, 'rb') as f: version = zlib.crc32(f.read())
    built = os.path.join(tempfile.gettempdir(), f'storylamp-{os.getuid()}-studio-{source}-{version:08x}.so')
    if not os.path.exists(built):
        # Not -ffast-math as a whole: linked with it, a library makes small numbers zero for the whole program, and scipy's trees abort.
        subprocess.check_call(['gcc', '-O3', '-march=native', '-fno-math-errno', '-ffinite-math-only', '-fassociative-math', '-freciprocal-math', '-fno-signed-zeros', '-fno-trapping-math',
                               '-fopenmp', '-shared', '-fPIC', path, '-o', f'{built}.{os.getpid()}', '-lm'])
        os.replace(f'{built}.{os.getpid()}', built)
    return C.CDLL(built)


_c = library('paint.c')
PARTS = {'outfit': 1, 'seam': 2, 'sleeve': 3, 'hands': 4}       # layers of one piece of clothing, between which nobody draws a line, and hands, whose fingers get some
EDGE = .07                      # decimetres of somebody's edge that light from behind comes round
LINE = 2.6                      # how wide drawn lines are, in pixels
COMB = 9                        # and how long strokes are that run along hair
CLOTH, SKIN, HAIR, WET, METAL, PLAIN = range(6)


class _Surface(C.Structure):
    _fields_ = [('kind', C.c_int), ('layer', C.c_int), ('tw', C.c_int), ('th', C.c_int), ('tex', C.POINTER(C.c_float)),
                ('bump', C.c_float), ('shine', C.c_float), ('gloss', C.c_float), ('sheen', C.c_float), ('grain', C.c_float), ('veil', C.c_float)]


def _p(a):
    return None if a is None else a.ctypes.data_as(C.c_void_p)


def linear(c):
    """A colour as '#rrggbb' or numbers of 0 to 1 as seen on a screen, in light."""
    if isinstance(c, str):
        c = [int(c[i:i + 2], 16) / 255 for i in (1, 3, 5)]
    c = np.asarray(c, float)
    return np.where(c <= .04045, c / 12.92, ((np.maximum(c, 0) + .055) / 1.055) ** 2.4)


class Mesh:
    """One surface. `f` has triangles or quads; `color`, `uv`, `tangent`, `extra` and `thin` belong to vertices. `veil`: how much of the lamp's light comes
    through what throws a shadow there; `thin`: how much of the skin is seen through hair."""

    def __init__(self, v, f, color='#cccccc', kind=CLOTH, layer='', uv=None, tangent=None, extra=None, texture=None, bump=0.,
                 shine=None, gloss=None, sheen=None, grain=60., normals=None, veil=0., thin=0.):
        self.v = np.asarray(v, float)
        f = np.asarray(f, int)
        self.f = f if f.shape[1] == 3 else np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])
        c = linear(color) if isinstance(color, str) or np.ndim(color) == 1 else np.asarray(color, float)     # per vertex: already linear
        self.color = np.broadcast_to(c, self.v.shape).astype(float)
        self.kind, self.layer = kind, layer
        self.uv = np.zeros((len(self.v), 2)) if uv is None else np.asarray(uv, float)
        self.tangent = np.zeros((len(self.v), 3)) if tangent is None else np.asarray(tangent, float)
        self.extra = np.ones(len(self.v)) if extra is None else np.asarray(extra, float)
        self.thin = np.broadcast_to(np.asarray(thin, np.float32), len(self.v))
        self.texture, self.bump, self.grain, self._n, self.veil = texture, bump, grain, normals, veil
        d = {CLOTH: (.02, 8, .10), SKIN: (.10, 22, .05), HAIR: (.35, 60, 0), WET: (.9, 120, .1), METAL: (.9, 40, .3), PLAIN: (0, 1, 0)}[kind]
        self.shine, self.gloss, self.sheen = [a if b is None else b for a, b in zip(d, (shine, gloss, sheen))]

    @property
    def normals(self):
        return normals(self.v, self.f) if self._n is None else self._n


def normals(v, f):
    a = np.cross(v[f[:, 1]] - v[f[:, 0]], v[f[:, 2]] - v[f[:, 0]])
    if f.shape[1] == 4:
        a = np.cross(v[f[:, 2]] - v[f[:, 0]], v[f[:, 3]] - v[f[:, 1]])
    n = np.stack([np.bincount(f.ravel(), np.repeat(a[:, k], f.shape[1]), len(v)) for k in range(3)], 1)
    return n / np.maximum(np.linalg.norm(n, axis=1, keepdims=True), 1e-12)


def subdivision(f, n):
    """Catmull and Clark's rule as a matrix: (matrix, faces). The matrix serves positions, colours and whatever vertices have."""
    f = np.asarray(f)
    m, k = f.shape
    e = np.sort(np.stack([f, np.roll(f, -1, 1)], 2).reshape(-1, 2), 1)
    ue, inv, cnt = np.unique(e, axis=0, return_inverse=True, return_counts=True)
    inv = inv.reshape(-1)
    ne = len(ue)
    ones = lambda r, c, d, s: sp.csr_matrix((d, (r, c)), s)
    Fp = ones(np.repeat(np.arange(m), k), f.ravel(), np.full(m * k, 1 / k), (m, n))
    edge_faces = ones(inv, np.repeat(np.arange(m), k), np.ones(m * k), (ne, m))
    mid = ones(np.repeat(np.arange(ne), 2), ue.ravel(), np.full(ne * 2, .5), (ne, n))
    inner = (cnt == 2).astype(float)
    Ep = sp.diags(inner * .5 + (1 - inner)) @ mid + sp.diags(inner * .25) @ edge_faces @ Fp
    val = np.bincount(ue.ravel(), minlength=n).astype(float)
    border = np.zeros(n, bool)
    border[ue[cnt == 1].ravel()] = True
    vf = ones(f.ravel(), np.repeat(np.arange(m), k), np.ones(m * k), (n, m))
    nf = np.maximum(np.asarray(vf.sum(1)).ravel(), 1)
    ve = ones(ue.ravel(), np.repeat(np.arange(ne), 2), np.ones(ne * 2), (n, ne))
    q = np.maximum(val, 1)
    smooth = sp.diags(1 / q / nf) @ vf @ Fp + sp.diags(2 / q / q) @ ve @ mid + sp.diags((q - 3) / q)
    rim = ue[cnt == 1]
    rv = ones(rim.ravel(), np.repeat(np.arange(len(rim)), 2), np.ones(len(rim) * 2), (n, len(rim)))
    rm = ones(np.repeat(np.arange(len(rim)), 2), rim.ravel(), np.full(len(rim) * 2, .5), (len(rim), n))
    hard = sp.diags(np.full(n, .5)) + sp.diags(np.full(n, .25)) @ rv @ rm if len(rim) else sp.identity(n)
    Vp = sp.diags((~border).astype(float)) @ smooth + sp.diags(border.astype(float)) @ hard
    S = sp.vstack([Vp, Ep, Fp]).tocsr()
    i = np.arange(m)
    ei = inv.reshape(m, k) + n
    nf4 = np.concatenate([np.stack([f[:, j], ei[:, j], i + n + ne, ei[:, j - 1]], 1) for j in range(k)])
    return S, nf4


# Where light comes from: warm from the upper left, cool from the right and below.
_g = np.arange(40) + .5
_phi, _th = np.arccos(1 - 2 * _g / 40), np.pi * (1 + 5 ** .5) * _g
_d = np.stack([np.cos(_th) * np.sin(_phi), np.cos(_phi), np.sin(_th) * np.sin(_phi)], 1)


class Light:
    """The studio's light; a picture may have another one."""

    def __init__(self, key=(-.85, .56, .42), key_color=(1.30, 1.19, 1.03), rim=(.75, .25, -.6), rim_color=(.55, .42, .95),
                 sky=(.53, .465, .55), ground=(.36, .24, .29), right=(.28, .255, .5), camera=None, lamps=()):
        self.lamps = lamps                                          # that stand among people: place, colour, and how far they reach
        m = np.eye(3) if camera is None else camera.m               # with a camera, it stands beside that and not in the room
        self.key, self.key_color, self.rim, self.rim_color = key @ m, key_color, rim @ m, rim_color
        up = _d[:, 1:2] * .5 + .5
        c = np.array(sky) * up + np.array(ground) * (1 - up) + np.array(right) * np.clip(_d[:, :1], 0, 1) * .5
        self.dirs = np.ascontiguousarray(np.c_[_d @ m, c / 40 * 4 * .62], np.float32)

    def modelled(self):
        """The same light, which gives faces a bright and a dark side: more of it comes from its lamp, and that stands farther aside."""
        out = copy.copy(self)
        x, y, z = np.array(self.key, float) / np.linalg.norm(self.key)
        out.key = np.array([x + np.copysign(.2, x), y, z * .85]) if z > 0 else self.key
        out.key_color, out.rim_color = np.multiply(self.key_color, 1.28), np.multiply(self.rim_color, 2)
        out.dirs = self.dirs * np.float32([1, 1, 1, .65, .65, .68])
        return out


class Camera:
    """Looks along -z. `scale` is in pixels a decimetre at the plane z = 0, `at` the point seen at `place` on the picture."""

    def __init__(self, width=900, height=1200, scale=143, at=(0, 6.9, 0), place=(450, 510), distance=40., turn=0., rise=0.):
        self.width, self.height, self.scale, self.at, self.place, self.distance = width, height, scale, np.array(at, float), place, distance
        t, r = np.radians(turn), np.radians(rise)
        ry = np.array([[np.cos(t), 0, -np.sin(t)], [0, 1, 0], [np.sin(t), 0, np.cos(t)]])
        rx = np.array([[1, 0, 0], [0, np.cos(r), -np.sin(r)], [0, np.sin(r), np.cos(r)]])
        self.m = rx @ ry

    @property
    def eye(self):
        return self.at + self.m.T @ np.array([0, 0, self.distance])

    def project(self, v):
        q = (v - self.at) @ self.m.T
        k = self.distance / (self.distance - q[:, 2])
        return np.c_[self.place[0] + q[:, 0] * k * self.scale, self.place[1] - q[:, 1] * k * self.scale, self.distance - q[:, 2]]


def feather(picture, hair, thin, skin, soft=1.8):
    """Gives hair soft edges: single hairs fade on a forehead, where they would look like teeth. `hair` and `skin`: how much of them is at
    each point; `thin`: how much skin is seen through the hair."""
    y, x = np.nonzero(hair > .01)
    if not len(y) or hair.max() < .6: return
    there = (slice(max(y.min() - 9, 0), y.max() + 10), slice(max(x.min() - 9, 0), x.max() + 10))
    hair, thin, skin, seen = hair[there], thin[there], skin[there] > .95, picture[there]
    full, none = hair >= .6, hair < .05
    if not none.any(): return
    nearest = lambda wanted: tuple(distance_transform_edt(~wanted, return_distances=False, return_indices=True))
    at = nearest(full)
    lock, below = seen[at], seen[nearest(none)]
    scalp = gaussian_filter(seen[nearest(skin)], (2 * soft, 2 * soft, 0)) if skin.any() else np.zeros_like(seen)
    a = np.clip((gaussian_filter(full.astype(np.float32), soft) - .2) / .6, 0, 1)[..., None]
    thin = gaussian_filter((thin / np.maximum(hair, .01))[at], soft / 3)[..., None]
    seen[...] = laid(lock, laid(scalp, below, np.minimum(5 * thin, 1) * np.minimum(5 * a, 1)), a * (1 - thin))


def laid(top, below, much):
    """One picture, of which there is so much, over another one."""
    alpha = top[..., 3:] * much + below[..., 3:] * (1 - much)
    return np.dstack([(top[..., :3] * top[..., 3:] * much + below[..., :3] * below[..., 3:] * (1 - much)) / np.maximum(alpha, 1e-6), alpha])


def joined(meshes):
    """All their points, and their triangles."""
    start = np.cumsum([0] + [len(m.v) for m in meshes])
    return np.ascontiguousarray(np.concatenate([m.v for m in meshes]), np.float32), np.ascontiguousarray(np.concatenate([m.f + s for m, s in zip(meshes, start)]), np.int32)


class Shades:
    """What stands in the way of the light from all around. Of the first groups of meshes it is known once, for all stages that share them."""
    size = 512

    def __init__(self, light, *groups):
        self.light = light
        seen = np.concatenate([m.v[np.unique(m.f)] for group in groups for m in group if len(m.f)], dtype=np.float32, casting='same_kind')
        self.mid = (seen.max(0) + seen.min(0)) / 2
        self.radius = float(np.linalg.norm(seen - self.mid, axis=1).max()) + .1
        self.known = [(group, self._of(group)) for group in groups]

    def _of(self, group):
        """How near the first thing is to each light, on a grid."""
        out = np.full((len(self.light.dirs), self.size, self.size), 1e9, np.float32)
        if meshes := [m for m in group if len(m.f)]:
            pos, tri = joined(meshes)
            _c.shades(_p(pos), len(pos), _p(tri), len(tri), _p(self.light.dirs), len(out), _p(self.mid), C.c_float(self.radius), self.size, _p(out))
        return out

    def of(self, *groups):
        """The same shades, of these groups."""
        other = copy.copy(self)
        other.depths = None
        for group in groups:
            depths = next((depths for known, depths in self.known if known is group), None)
            if depths is None: depths = self._of(group)
            other.depths = depths if other.depths is None else np.minimum(other.depths, depths)
        return other

    def light_on(self, pos, nor):
        out = np.empty((len(pos), 3), np.float32)
        f = C.c_float
        _c.ambient(_p(pos), _p(nor), len(pos), _p(self.light.dirs), len(self.light.dirs), _p(self.mid), f(self.radius), self.size, f(2.6 * self.radius / self.size), _p(self.depths), _p(out))
        return out


class Stage:
    """Meshes in their light, of which any number of pictures can be painted. `shades`: of all of them, if they are known; `lit`: the layers that are to be painted, if not all."""

    def __init__(self, meshes, camera, light=None, shadowless=(), shades=None, lit=None):
        self.camera, self.light = camera, light or Light(camera=camera)
        self._gather(meshes)
        off = np.array([m.layer in shadowless for m in self.meshes], np.uint8)[self.obj]
        if not shades:
            group = [m for m in self.meshes if m.layer not in shadowless]
            shades = Shades(self.light, group).of(group)
        seen = np.repeat([lit is None or m.layer in lit for m in self.meshes], [len(m.v) for m in self.meshes])
        amb = np.zeros((len(self.pos), 3), np.float32)
        amb[seen] = shades.light_on(self.pos[seen], self.nor[seen])
        for place, color, reach in self.light.lamps:
            d = np.array(place, np.float32) - self.pos
            far = np.linalg.norm(d, axis=1, keepdims=True) + 1e-3
            amb += np.clip((self.nor * d).sum(1, keepdims=True) / far * .85 + .15, 0, 1) / (1 + (far / reach) ** 2) * np.array(color, np.float32)
        self._even(amb, seen)
        self.amb = np.maximum(amb, np.float32([.13, .11, .14]))            # cloth under a thick scarf is dark, but no hole
        beam = lambda d, c: np.array([*(np.array(d) / np.linalg.norm(d)), *c], np.float32)
        self.key, self.rim = beam(self.light.key, self.light.key_color), beam(self.light.rim, self.light.rim_color)
        self.size, self.mid, self.radius = 2048, shades.mid, shades.radius
        self.depths = self._shadows(off)
        self._finish()

    def _gather(self, meshes):
        self.meshes = meshes = [m for m in meshes if len(m.f)]
        self.names = sorted({m.layer for m in meshes})
        cat = lambda a, t=np.float32: np.ascontiguousarray(np.concatenate(a), t)
        self.start = np.cumsum([0] + [len(m.v) for m in meshes])
        (self.pos, self.tri), self.nor = joined(meshes), cat([m.normals for m in meshes])
        if not np.isfinite(self.pos).all(): raise ValueError('no place for ' + ', '.join(sorted({m.layer for m in meshes if not np.isfinite(m.v).all()})))
        self.obj = cat([np.full(len(m.f), i) for i, m in enumerate(meshes)], np.int32)
        self.thin = cat([m.thin[m.f].mean(1) for m in meshes])

    def _shadows(self, off):
        """How far the lamp's light comes, without the triangles that are `off`."""
        out = np.empty(self.size ** 2, np.float32)
        _c.depthmap(_p(self.pos), len(self.pos), _p(self.tri), _p(np.ascontiguousarray(off, np.uint8)), len(self.tri), _p(self.key), _p(self.mid), C.c_float(self.radius), self.size, _p(out))
        return out

    def _finish(self):
        meshes = self.meshes
        of = lambda name: np.concatenate([getattr(m, name) for m in meshes], dtype=np.float32, casting='same_kind')
        self.at = np.concatenate([self.nor, of('color'), self.amb, of('tangent'), of('uv'), of('extra')[:, None]], 1, dtype=np.float32)
        self.surfaces, self._textures = (_Surface * len(meshes))(), []
        for s, m in zip(self.surfaces, meshes):
            s.kind, s.layer, s.bump, s.shine, s.gloss, s.sheen, s.grain, s.veil = m.kind, self.names.index(m.layer), m.bump, m.shine, m.gloss, m.sheen, m.grain, m.veil
            if m.texture is not None:
                t = np.ascontiguousarray(m.texture, np.float32)
                self._textures.append(t)
                s.th, s.tw = t.shape[:2]
                s.tex = t.ctypes.data_as(C.POINTER(C.c_float))

    def closeup(self, window, changing, hidden=()):
        """A part of the stage where some layers will change a little, such as a face: gives the stage for each of their states. What stays is
        gathered once, and light falls where it fell before. `hidden` layers only throw their shadows."""
        x0, y0, x1, y1 = window
        q = self.camera.project(self.pos.astype(float))[:, :2]
        seen = ((q > (x0, y0)) & (q < (x1, y1))).all(1)
        is_changing = [m.layer in changing for m in self.meshes]
        around = self._shadows(np.array(is_changing)[self.obj])
        part = [slice(a, b) for a, b in zip(self.start, self.start[1:])]
        stay, lit = [], []
        for m, p, changes in zip(self.meshes, part, is_changing):
            f = m.f[seen[p][m.f].any(1)]
            if changes or m.layer in hidden or not len(f): continue
            i, f = np.unique(f, return_inverse=True)
            one = copy.copy(m)
            one.v, one.f, one._n = m.v[i], f.reshape(-1, 3), m.normals[i]
            one.color, one.tangent, one.uv, one.extra = m.color[i], m.tangent[i], m.uv[i], m.extra[i]
            one.thin = m.thin[i]
            stay.append(one), lit.append(self.amb[p][i])
        before = {name: [(len(m.v), p) for m, p in zip(self.meshes, part) if m.layer == name] for name in changing}
        trees = {name: cKDTree(np.concatenate([self.pos[p] for _, p in old])) for name, old in before.items() if old}

        def light_on(m):
            old = before[m.layer]
            same = next((p for count, p in old if count == len(m.v)), None)           # the skin, whose points keep their numbers
            return self.amb[same] if same else np.concatenate([self.amb[p] for _, p in old])[trees[m.layer].query(m.v)[1]]

        def with_(meshes):
            out = copy.copy(self)
            meshes = [m for m in meshes if len(m.f) and m.layer in trees]
            out._gather(stay + meshes)
            out.amb = np.concatenate(lit + [light_on(m) for m in meshes])
            out.depths = np.minimum(around, out._shadows(out.obj < len(stay)))
            out._finish()
            return out
        return with_

    def _even(self, amb, seen, times=12):
        """Evens out the soft light on skin: strands of hair before it would leave blotches."""
        skin = np.array([m.kind == SKIN for m in self.meshes])[self.obj] & seen[self.tri[:, 0]]
        if not skin.any(): return
        i, f = np.unique(self.tri[skin], return_inverse=True)
        _, same = np.unique(np.round(self.pos[i] * 500).astype(np.int64) @ [1, 1 << 20, 1 << 40], return_inverse=True)        # layers share their edges
        f, n = same[f.reshape(-1, 3)], same.max() + 1
        A = sp.coo_matrix((np.ones(3 * len(f), np.float32), (f.ravel(), f[:, [1, 2, 0]].ravel())), (n, n)).tocsr()
        A = A + A.T + sp.identity(n, np.float32, 'csr')
        A = sp.diags(1 / np.asarray(A.sum(1)).ravel()) @ A
        a = np.stack([np.bincount(same, amb[i, k]) for k in range(3)], 1) / np.bincount(same)[:, None]
        for _ in range(times): a = A @ a
        amb[i] = a[same]

    def paint(self, layers=None, hidden=(), larger=2, strokes=3, window=None, relief=1.):
        """Pictures of some layers, as arrays of rgba in 0 to 1: {picture's name: picture}. Each has only what nothing else covers.

        `layers` maps a picture's name to the layers of meshes on it; all together when it is missing. `hidden` layers are not there for
        the eye, but keep their shadows. `window`: left, top, right, bottom of what is to be painted; the rest stays empty. `relief`: how much
        of what lies behind one another gets lines."""
        cam, f = self.camera, C.c_float
        x0, y0, x1, y1 = (0, 0, cam.width, cam.height) if window is None else \
            [int(np.clip(v, 0, m)) for v, m in zip(window, (cam.width, cam.height) * 2)]
        w, h = (x1 - x0) * larger, (y1 - y0) * larger
        scr = cam.project(self.pos.astype(float))
        scr[:, :2] = (scr[:, :2] - (x0, y0)) * larger
        scr = np.ascontiguousarray(scr, np.float32)
        eye = np.array(cam.eye, np.float32)
        right, up, _ = cam.m @ self.rim[:3]
        aside = max(np.hypot(right, up), 1e-9)                   # it may stand right behind them
        rim = np.append(self.rim, np.array([right, -up]) / aside * EDGE * cam.scale * larger).astype(np.float32)
        gone = np.array([m.layer in hidden for m in self.meshes], np.uint8)[self.obj]
        wanted = np.array([layers is None or any(n in members for members in layers.values()) for n in self.names], np.uint8)
        rgb, ids, depth = np.zeros((h, w, 3), np.float32), np.empty((h, w), np.int32), np.empty((h, w), np.float32)
        _c.paint(_p(scr), _p(self.pos), _p(self.at), len(self.pos), _p(self.tri), _p(self.obj), _p(gone), len(self.tri), C.byref(self.surfaces), w, h,
                 _p(self.key), _p(rim), _p(eye), _p(self.depths), self.size, _p(self.mid), f(self.radius), f(1.0), f(3.5 * 2 * self.radius / self.size),
                 _p(wanted), _p(rgb), _p(ids), _p(depth))
        # What each triangle is, and -1 for where there is none: ids are -1 there.
        of = lambda values: np.append(np.array(values, np.int16)[self.obj], np.int16(-1))[ids]
        owner, kind = of([s.layer for s in self.surfaces]), of([s.kind for s in self.surfaces]).astype(np.int8)
        if strokes:
            part = np.array([PARTS.get(name.split('/')[-1], 0) for name in self.names], np.int8)[np.maximum(owner, 0)]
            _c.ink(_p(depth * np.float32(relief)), _p(kind), _p(part), _p(rgb), w, h, f(LINE * larger))
        out = {}
        for name, members in (layers or {'': self.names}).items():
            a = np.append([n in members for n in self.names], False)[owner]
            picture = np.empty((h, w, 4), np.float32)
            picture[..., :3], picture[..., 3] = rgb, a
            picture[~a] = 0
            if strokes and a.any():
                brushed = np.empty_like(picture)
                _c.brush(_p(picture), _p(brushed), _p(kind), w, h, strokes)
                _c.comb(_p(picture), _p(brushed), _p(kind), _p(ids), _p(scr), _p(self.at), _p(self.tri), w, h, f(COMB * larger))
                picture = brushed
            smaller = lambda a: sum(a[y::larger, x::larger] for y in range(larger) for x in range(larger)) / np.float32(larger ** 2)
            small = smaller(picture)
            small[..., :3] /= np.maximum(small[..., 3:], 1e-6)
            if strokes:
                of_kind = lambda k: ((kind == k) & a).astype(np.float32)
                feather(small, smaller(of_kind(HAIR)), smaller(of_kind(HAIR) * np.append(self.thin, np.float32(0))[ids]), smaller(of_kind(SKIN)))
            whole = np.zeros((cam.height, cam.width, 4), np.float32)
            whole[y0:y1, x0:x1] = small
            out[name] = whole
        return out


def paint(meshes, camera, layers=None, light=None, shadowless=(), **more):
    """One picture, or several layers of it: see `Stage.paint`."""
    return Stage(meshes, camera, light, shadowless).paint(layers, **more)


def save(picture, path, background=None):
    if background is not None:
        b = np.array([int(background[i:i + 2], 16) / 255 for i in (1, 3, 5)])
        picture = np.dstack([picture[..., :3] * picture[..., 3:] + b * (1 - picture[..., 3:]), np.ones(picture.shape[:2])])
    Image.fromarray((np.clip(picture, 0, 1) * 255 + .5).astype(np.uint8)).save(path)
