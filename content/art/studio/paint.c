// Paints meshes: soft light from all around with its shadows, one key light, skin that light enters, hair with its shine.
// Everything is opaque; edges come from painting larger and shrinking. Built and called by paint.py.
#include <math.h>
#include <omp.h>
#include <stdlib.h>
#include <string.h>

typedef struct { float x, y, z; } V;
static inline V v3(const float *p) { V r = {p[0], p[1], p[2]}; return r; }
static inline V add(V a, V b) { V r = {a.x + b.x, a.y + b.y, a.z + b.z}; return r; }
static inline V sub(V a, V b) { V r = {a.x - b.x, a.y - b.y, a.z - b.z}; return r; }
static inline V mul(V a, float k) { V r = {a.x * k, a.y * k, a.z * k}; return r; }
static inline float dot(V a, V b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
static inline V cross(V a, V b) { V r = {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x}; return r; }
static inline V unit(V a) { float l = sqrtf(dot(a, a)); return l > 1e-12f ? mul(a, 1 / l) : a; }
static inline float clamp(float x, float a, float b) { return x < a ? a : x > b ? b : x; }
static inline float smooth(float a, float b, float x) { x = clamp((x - a) / (b - a), 0, 1); return x * x * (3 - 2 * x); }

// Depth of the nearest surface on a grid. Points are x, y in pixels and z, smaller is nearer; ids may be null.
static void raster(const float *p, const int *tri, const unsigned char *skip, int nt, int w, int h, float *depth, int *ids, int y0, int y1)
{
    for (int t = 0; t < nt; t++) {
        if (skip && skip[t]) continue;
        const float *a = p + 3 * tri[3 * t], *b = p + 3 * tri[3 * t + 1], *c = p + 3 * tri[3 * t + 2];
        float top = fminf(a[1], fminf(b[1], c[1])), bottom = fmaxf(a[1], fmaxf(b[1], c[1]));
        int ya = (int)ceilf(top - .5f), yb = (int)floorf(bottom - .5f);
        if (ya < y0) ya = y0;
        if (yb >= y1) yb = y1 - 1;
        if (ya > yb) continue;
        float left = fminf(a[0], fminf(b[0], c[0])), right = fmaxf(a[0], fmaxf(b[0], c[0]));
        int xa = (int)ceilf(left - .5f), xb = (int)floorf(right - .5f);
        if (xa < 0) xa = 0;
        if (xb >= w) xb = w - 1;
        if (xa > xb) continue;
        float area = (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
        if (fabsf(area) < 1e-9f) continue;
        float k = 1 / area, du = (c[1] - a[1]) * k, dv = (a[1] - b[1]) * k, slope[3] = {du, dv, -du - dv};
        for (int y = ya; y <= yb; y++) {
            float py = y + .5f, u0 = -(py - a[1]) * (c[0] - a[0]) * k, v0 = (b[0] - a[0]) * (py - a[1]) * k, rest[3] = {u0, v0, 1 - u0 - v0};
            // Hair is long and thin: on each line only what lies within the triangle is looked at, and a pixel on either side.
            float from = left - a[0], to = right - a[0];
            for (int e = 0; e < 3; e++) {
                if (slope[e] > 1e-9f) from = fmaxf(from, -rest[e] / slope[e]);
                else if (slope[e] < -1e-9f) to = fminf(to, -rest[e] / slope[e]);
            }
            if (from > to + 2) continue;
            int x0 = (int)floorf(from + a[0] - .5f), x1 = (int)ceilf(to + a[0] - .5f);
            for (int x = x0 < xa ? xa : x0; x <= (x1 > xb ? xb : x1); x++) {
                float px = x + .5f;
                float u = ((px - a[0]) * (c[1] - a[1]) - (py - a[1]) * (c[0] - a[0])) * k;
                float v = ((b[0] - a[0]) * (py - a[1]) - (b[1] - a[1]) * (px - a[0])) * k;
                if (u < 0 || v < 0 || u + v > 1) continue;
                float z = a[2] + u * (b[2] - a[2]) + v * (c[2] - a[2]);
                int i = y * w + x;
                if (z < depth[i]) { depth[i] = z; if (ids) ids[i] = t; }
            }
        }
    }
}

static void frame(V d, V *r, V *u)
{
    V up = fabsf(d.y) > .95f ? (V){1, 0, 0} : (V){0, 1, 0};
    *r = unit(cross(up, d));
    *u = cross(d, *r);
}

// Where points lie on the grid of one direction's view, x and y in pixels and z, smaller is nearer.
static void project(const float *pos, int nv, V d, V c, float radius, int size, float *p)
{
    V r, u;
    frame(d, &r, &u);
    float s = size / (2 * radius);
    for (int i = 0; i < nv; i++) {
        V q = sub(v3(pos + 3 * i), c);
        p[3 * i] = dot(q, r) * s + size * .5f;
        p[3 * i + 1] = dot(q, u) * s + size * .5f;
        p[3 * i + 2] = -dot(q, d);
    }
}

// The nearest surface as each light from all around sees it. dirs: n times direction and colour.
void shades(const float *pos, int nv, const int *tri, int nt, const float *dirs, int nd, const float *c, float radius, int size, float *out)
{
    #pragma omp parallel
    {
        float *p = malloc(sizeof(float) * 3 * nv);
        #pragma omp for schedule(dynamic)
        for (int k = 0; k < nd; k++) {
            float *depth = out + (size_t)k * size * size;
            project(pos, nv, v3(dirs + 6 * k), v3(c), radius, size, p);
            for (int i = 0; i < size * size; i++) depth[i] = 1e9f;
            raster(p, tri, 0, nt, size, size, depth, 0, 0, size);
        }
        free(p);
    }
}

// Light from all directions on each vertex: rgb, less what stands in its way in `shades`.
void ambient(const float *pos, const float *nor, int nv, const float *dirs, int nd, const float *c, float radius, int size, float bias, const float *shades, float *out)
{
    memset(out, 0, sizeof(float) * 3 * nv);
    #pragma omp parallel
    {
        float *p = malloc(sizeof(float) * 3 * nv), *mine = calloc(3 * nv, sizeof(float));
        #pragma omp for schedule(dynamic)
        for (int k = 0; k < nd; k++) {
            const float *depth = shades + (size_t)k * size * size;
            V d = v3(dirs + 6 * k);
            project(pos, nv, d, v3(c), radius, size, p);
            for (int i = 0; i < nv; i++) {
                float l = dot(v3(nor + 3 * i), d);
                if (l <= 0) continue;
                float x = p[3 * i] - .5f, y = p[3 * i + 1] - .5f, z = p[3 * i + 2] - bias;
                int xi = (int)floorf(x), yi = (int)floorf(y);
                float fx = x - xi, fy = y - yi, seen = 0;
                for (int j = 0; j < 4; j++) {
                    int xx = xi + (j & 1), yy = yi + (j >> 1);
                    float wgt = ((j & 1) ? fx : 1 - fx) * ((j >> 1) ? fy : 1 - fy);
                    if (xx < 0 || yy < 0 || xx >= size || yy >= size || z <= depth[yy * size + xx]) seen += wgt;
                }
                for (int j = 0; j < 3; j++) mine[3 * i + j] += l * seen * dirs[6 * k + 3 + j];
            }
        }
        #pragma omp critical
        for (int i = 0; i < 3 * nv; i++) out[i] += mine[i];
        free(p); free(mine);
    }
}

// Light as a screen shows it; bright things keep their colour.
static inline float shown(float x)
{
    if (x <= 0) return 0;
    if (x > .7f) x = .7f + .3f * tanhf((x - .7f) / .3f);
    return x <= .0031308f ? x * 12.92f : 1.055f * powf(x, 1 / 2.4f) - .055f;
}

// What one kind of surface is like.
typedef struct { int kind, layer, tw, th; const float *tex; float bump, shine, gloss, sheen, grain, veil; } Surface;
enum { CLOTH, SKIN, HAIR, WET, METAL, PLAIN };

static void texel(const Surface *s, float u, float v, float *rgbh)
{
    u = (u - floorf(u)) * s->tw - .5f; v = (v - floorf(v)) * s->th - .5f;
    int x = (int)floorf(u), y = (int)floorf(v);
    float fx = u - x, fy = v - y;
    memset(rgbh, 0, 16);
    for (int j = 0; j < 4; j++) {
        int xx = (x + (j & 1) + s->tw) % s->tw, yy = (y + (j >> 1) + s->th) % s->th;
        float w = ((j & 1) ? fx : 1 - fx) * ((j >> 1) ? fy : 1 - fy);
        const float *t = s->tex + 4 * (yy * s->tw + xx);
        for (int c = 0; c < 4; c++) rgbh[c] += w * t[c];
    }
}

static float noise1(int i) { unsigned n = i * 747796405u + 2891336453u; n = ((n >> ((n >> 28) + 4)) ^ n) * 277803737u; return ((n >> 22) ^ n) / 4294967295.f; }
static float strand(float x) { float f = floorf(x); int i = (int)f; x -= f; x = x * x * (3 - 2 * x); return noise1(i) * (1 - x) + noise1(i + 1) * x; }

// How much of the light from behind comes round an edge: all where nothing follows on the side `way` that it comes from, and less farther in.
static float around(const float *depth, int w, int h, int i, const float *way)
{
    const int steps = 7;
    for (int k = 1; k <= steps; k++) {
        int x = i % w + (int)lrintf(way[0] * k / steps), y = i / w + (int)lrintf(way[1] * k / steps);
        if (x < 0 || y < 0 || x >= w || y >= h) return 0;
        if (depth[y * w + x] > depth[i] + .8f) return 1 - (k - 1.f) / steps;
    }
    return 0;
}

// scr: x, y in pixels, z distance. attrs per vertex: normal 3, colour 3, ambient 3, tangent 3, uv 2, extra 1 = 15 floats.
// key: direction 3, colour 3; rim: direction 3, colour 3, and the way to it on the picture, as long as an edge is wide; eye: the camera's place. map: the key light's depths.
void paint(const float *scr, const float *pos, const float *at, int nv, const int *tri, const int *obj, const unsigned char *skip, int nt,
           const Surface *surf, int w, int h, const float *key, const float *rim, const float *eye,
           const float *map, int ms, const float *mapc, float mapr, float soft, float bias, const unsigned char *wanted, float *rgb, int *ids, float *depth)
{
    int n = w * h;
    float *light = calloc(3 * n, sizeof(float));
    V K = v3(key), R = v3(rim), E = v3(eye), kr, ku, mc = v3(mapc);
    frame(K, &kr, &ku);
    float mild[3], white = (key[3] + key[4] + key[5]) / 3;                  // what faces make of the lamp: the moon's blue light, too, leaves them warm
    for (int c = 0; c < 3; c++) mild[c] = .3f * key[3 + c] + .7f * white * (1.06f - .06f * c);
    float s = ms / (2 * mapr);
    int bands = 2 * omp_get_max_threads() - 1;
    #pragma omp parallel for schedule(dynamic)
    for (int band = 0; band < bands; band++) {
        int y0 = h * band / bands, y1 = h * (band + 1) / bands;
        for (int i = y0 * w; i < y1 * w; i++) { depth[i] = 1e9f; ids[i] = -1; }
        raster(scr, tri, skip, nt, w, h, depth, ids, y0, y1);
    }
    #define AT(k) (b0 * at[15 * i0 + (k)] + b1 * at[15 * i1 + (k)] + b2 * at[15 * i2 + (k)])
    #define CORNERS \
        int t = ids[i], i0 = tri[3 * t], i1 = tri[3 * t + 1], i2 = tri[3 * t + 2]; \
        const float *a = scr + 3 * i0, *b = scr + 3 * i1, *c = scr + 3 * i2; \
        float px = i % w + .5f, py = i / w + .5f, k = 1 / ((b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0])); \
        float b1 = ((px - a[0]) * (c[1] - a[1]) - (py - a[1]) * (c[0] - a[0])) * k, b2 = ((b[0] - a[0]) * (py - a[1]) - (b[1] - a[1]) * (px - a[0])) * k, b0 = 1 - b1 - b2; \
        const Surface *q = surf + obj[t];
    // First the light that falls on everything...
    #pragma omp parallel for schedule(dynamic, 512)
    for (int i = 0; i < n; i++) {
        // Skin takes light from what lies beside it, wanted or not.
        if (ids[i] < 0 || (!wanted[surf[obj[ids[i]]].layer] && surf[obj[ids[i]]].kind != SKIN)) continue;
        CORNERS
        V N = unit((V){AT(0), AT(1), AT(2)});
        V P = add(add(mul(v3(pos + 3 * i0), b0), mul(v3(pos + 3 * i1), b1)), mul(v3(pos + 3 * i2), b2));
        V toEye = unit(sub(E, P));
        int back = dot(N, toEye) < 0 && q->kind != HAIR;                   // the inside of cloth: there nobody has reckoned the light
        if (back) N = mul(N, -1);
        if (q->tex && q->bump != 0) {
            float u = AT(12), v = AT(13), e = 1.f / q->tw, f = 1.f / q->th, c0[4], c1[4], c2[4];
            texel(q, u, v, c0); texel(q, u + e, v, c1); texel(q, u, v + f, c2);
            V e1 = sub(v3(pos + 3 * i1), v3(pos + 3 * i0)), e2 = sub(v3(pos + 3 * i2), v3(pos + 3 * i0));
            float u1 = at[15 * i1 + 12] - at[15 * i0 + 12], v1 = at[15 * i1 + 13] - at[15 * i0 + 13];
            float u2 = at[15 * i2 + 12] - at[15 * i0 + 12], v2 = at[15 * i2 + 13] - at[15 * i0 + 13], det = u1 * v2 - u2 * v1;
            if (fabsf(det) > 1e-12f) {
                V du = mul(sub(mul(e1, v2), mul(e2, v1)), 1 / det), dv = mul(sub(mul(e2, u1), mul(e1, u2)), 1 / det);
                float hu = (c1[3] - c0[3]) / e, hv = (c2[3] - c0[3]) / f;
                V g = add(mul(du, hu / (dot(du, du) + 1e-9f)), mul(dv, hv / (dot(dv, dv) + 1e-9f)));
                N = unit(sub(N, mul(g, q->bump)));
            }
        }
        float l = dot(N, K), seen = 1;
        if (map && l > -.35f) {
            V d = sub(P, mc);
            float x = dot(d, kr) * s + ms * .5f, y = dot(d, ku) * s + ms * .5f, z = -dot(d, K) - bias;
            float sx = clamp(dot(N, kr) / fmaxf(l, .1f), -2, 2) / s, sy = clamp(dot(N, ku) / fmaxf(l, .1f), -2, 2) / s;      // how the surface itself falls away
            float wide = soft * (q->kind == SKIN ? 1.5f : 2.6f) * (1 + 2 * q->veil);
            // Only where a shadow ends, all around has to be looked at.
            for (int step = 3; step; step = step == 3 && seen > 0 && seen < 1 ? 1 : 0) {
                float sum = 0, n = step == 3 ? 9 : 49;
                for (int dy = -3; dy <= 3; dy += step) for (int dx = -3; dx <= 3; dx += step) {
                    int xx = (int)(x + dx * wide), yy = (int)(y + dy * wide);
                    if (xx < 0 || yy < 0 || xx >= ms || yy >= ms) { sum += 1; continue; }
                    sum += smooth(-.02f, .02f, map[yy * ms + xx] - z - sx * (xx + .5f - x) - sy * (yy + .5f - y));
                }
                seen = sum / n;
            }
            seen += (1 - seen) * q->veil;
        }
        float wrap[3] = {0, 0, 0}, warm[3] = {1.27f, 1.06f, .97f}, glow[3] = {.46f, .32f, .27f}, least[3] = {.34f, .23f, .2f}, spill[3] = {.2f, .2f, .26f};       // skin lights itself a little, and its shadows are warm
        if (q->kind == SKIN) wrap[0] = .42f, wrap[1] = .3f, wrap[2] = .26f;
        else if (q->kind == HAIR) wrap[0] = wrap[1] = wrap[2] = .3f;
        else wrap[0] = wrap[1] = wrap[2] = .06f;
        for (int c = 0; c < 3; c++) {
            float x = clamp((l + wrap[c]) / (1 + wrap[c]), 0, 1);
            light[3 * i + c] = x * (q->kind == SKIN ? seen + (1 - seen) * glow[c] : q->kind == HAIR ? .4f + .6f * seen : seen + (1 - seen) * spill[c]) * (q->kind == SKIN ? mild[c] : key[3 + c]) + (back ? fmaxf(AT(6 + c), .2f) : AT(6 + c)) * (q->kind == SKIN ? warm[c] : q->kind == HAIR ? sqrtf(warm[c]) : 1);
            if (q->kind == WET) light[3 * i + c] = .7f * light[3 * i + c] + .25f * mild[c];                    // eyes are bright in the shade, too
            if (q->kind == SKIN) light[3 * i + c] = sqrtf(light[3 * i + c] * light[3 * i + c] + least[c] * least[c]);
        }
        rgb[3 * i] = N.x; rgb[3 * i + 1] = N.y; rgb[3 * i + 2] = N.z;      // kept for the second pass
    }
    // ...which spreads within skin, red the furthest...
    float *wide = malloc(sizeof(float) * 3 * n);
    float far[3] = {3.2f, 1.5f, 1.f}, weight[5];
    for (int d = 0; d < 5; d++) weight[d] = expf(-d * d / 6.f);
    for (int pass = 0; pass < 2; pass++) {
        #pragma omp parallel for schedule(dynamic, 512)
        for (int i = 0; i < n; i++) {
            for (int c = 0; c < 3; c++) wide[3 * i + c] = light[3 * i + c];
            if (ids[i] < 0 || surf[obj[ids[i]]].kind != SKIN) continue;
            int x = i % w, y = i / w;
            for (int c = 0; c < 3; c++) {
                float sum = light[3 * i + c], ws = 1;
                for (int d = 1; d <= 4; d++) for (int g = -1; g <= 1; g += 2) {
                    int o = (int)lrintf(d * far[c]) * g, xx = pass ? x : x + o, yy = pass ? y + o : y;
                    if (xx < 0 || yy < 0 || xx >= w || yy >= h) continue;
                    int j = yy * w + xx;
                    if (ids[j] < 0 || surf[obj[ids[j]]].kind != SKIN || fabsf(depth[j] - depth[i]) > .25f) continue;
                    float wg = weight[d];
                    sum += light[3 * j + c] * wg; ws += wg;
                }
                wide[3 * i + c] = sum / ws;
            }
        }
        float *x = light; light = wide; wide = x;
    }
    // ...and then what each surface makes of it.
    #pragma omp parallel for schedule(dynamic, 512)
    for (int i = 0; i < n; i++) {
        if (ids[i] < 0 || !wanted[surf[obj[ids[i]]].layer]) { rgb[3 * i] = rgb[3 * i + 1] = rgb[3 * i + 2] = 0; continue; }
        CORNERS
        V N = v3(rgb + 3 * i);
        V P = add(add(mul(v3(pos + 3 * i0), b0), mul(v3(pos + 3 * i1), b1)), mul(v3(pos + 3 * i2), b2));
        V toEye = unit(sub(E, P));
        float col[3] = {AT(3), AT(4), AT(5)}, amb = (AT(6) + AT(7) + AT(8)) / 3;
        if (q->tex) { float c4[4]; texel(q, AT(12), AT(13), c4); for (int c = 0; c < 3; c++) col[c] *= c4[c]; }
        float facing = clamp(dot(N, toEye), 0, 1), edge = powf(1 - facing, 3);
        float spec[3] = {0, 0, 0}, lit = (light[3 * i] + light[3 * i + 1] + light[3 * i + 2]) / 3;
        if (q->kind == SKIN) {                                              // skin gets redder in the shade, not grey
            float shade = smooth(.95f, .25f, lit);
            col[0] *= 1 + .06f * shade; col[1] *= 1 - .11f * shade; col[2] *= 1 - .16f * shade;
        }
        if (q->kind == HAIR) {
            V T = unit((V){AT(9), AT(10), AT(11)});
            float u = AT(12), v = AT(13), st = strand(u * q->grain) * .6f + strand(u * q->grain * 2.7f + 31 + v * 2) * .4f;
            float along = dot(T, unit(add(K, toEye))) + (st - .5f) * .12f;
            float sn = sqrtf(fmaxf(0, 1 - along * along));
            for (int c = 0; c < 3; c++) col[c] *= .86f + .28f * st;
            float much = q->shine * AT(14), a1 = powf(sn, q->gloss) * much, a2 = powf(sn, q->gloss * .2f) * much * .6f;
            for (int c = 0; c < 3; c++) spec[c] = (a1 * (.03f + 1.6f * powf(col[c], .8f)) + a2 * col[c] * 2) * clamp(lit, 0, 1.5f) * (.75f + .35f * st);
        } else {
            V H = unit(add(K, toEye));
            float sp = powf(clamp(dot(N, H), 0, 1), q->gloss) * q->shine * (q->kind == SKIN ? AT(14) : 1);
            float dirLit = clamp(lit - amb, 0, 2);
            for (int c = 0; c < 3; c++) spec[c] = sp * dirLit * (q->kind == METAL ? col[c] * 3 : q->kind == SKIN ? mild[c] : key[3 + c]) + edge * q->sheen * lit * (.5f + .5f * col[c]);
            if (q->kind == METAL) { V r = sub(mul(N, 2 * dot(N, toEye)), toEye); float e = smooth(-.1f, .7f, r.y) * .9f + .15f; for (int c = 0; c < 3; c++) col[c] *= e * 1.6f; }
        }
        float rl = (q->kind == HAIR || q->kind == SKIN ? .4f : 1) * clamp(dot(N, R), 0, 1) * smooth(.55f, .95f, 1 - facing) * clamp(amb * 2.2f, 0, 1);
        float out[3], most = 0, edged = around(depth, w, h, i, rim + 6);
        rl += edged * edged * (q->kind == SKIN ? .3f : .6f);
        for (int c = 0; c < 3; c++) {
            float own = q->kind == HAIR ? .05f + .95f * sqrtf(col[c]) : .25f + .75f * col[c];       // thin ends of hair are all edge, and would turn grey
            out[c] = q->kind == PLAIN ? col[c] : col[c] * light[3 * i + c] + spec[c] + rl * rim[3 + c] * own;
            most = fmaxf(most, out[c]);
        }
        const float full = .75f;                                           // brighter skin keeps its colour, and doesn't turn to cream
        float keep = q->kind == SKIN && most > full ? (full + (1 - full) * (1 - expf((full - most) / (1 - full)))) / most : 1;
        for (int c = 0; c < 3; c++) rgb[3 * i + c] = shown(out[c] * keep);
    }
    free(light); free(wide);
}

// The lines that somebody draws where one thing lies before another: the nearer one gets darker towards its edge.
// kind: what each pixel shows, -1 for nothing; part: the number of a piece that is sewn to others, HANDS, or 0; depth in decimetres; r: how wide a line is.
enum { HANDS = 4 };
void ink(const float *depth, const signed char *kind, const signed char *part, float *rgb, int w, int h, float r)
{
    float skin[3] = {.55f, .30f, .28f}, other[3] = {.42f, .28f, .36f};
    int dxs[48], dys[48], far = (int)ceilf(r);
    for (int k = 0; k < 48; k++) {
        dxs[k] = (int)lrintf(cosf(k / 3 * .3926991f) * r * (k % 3 + 1) / 3);
        dys[k] = (int)lrintf(sinf(k / 3 * .3926991f) * r * (k % 3 + 1) / 3);
    }
    #pragma omp parallel for schedule(dynamic, 8)
    for (int y = far; y < h - far; y++) for (int x = far; x < w - far; x++) {
        int i = y * w + x;
        if (kind[i] < 0 || kind[i] == PLAIN || kind[i] == WET) continue;
        float line = 0;
        for (int k = 0; k < 48; k++) {
            int there = i + dys[k] * w + dxs[k], back = i - dys[k] * w - dxs[k];
            if (kind[there] < 0) continue;                                                        // before their place, people have no line: they would look cut out
            float slope = kind[back] < 0 ? 0 : fmaxf(depth[i] - depth[back], 0), gap = depth[there] - depth[i] - 1.5f * slope;
            if (gap < .4f && part[i] && part[there] && part[i] != part[there] && part[i] != HANDS && part[there] != HANDS) continue;
            float own = kind[i] != SKIN || kind[there] != SKIN ? 1 : part[i] == HANDS ? .6f : gap < .5f ? .15f : .3f;            // fingers have lines, and a face hardly any: they would look like scars
            line = fmaxf(line, own * smooth(.03f, .12f, gap) * (1 - k % 3 * .3f));
            if (part[i] == HANDS && kind[there] == SKIN && kind[back] == SKIN)                                // fingers that lie side by side
                line = fmaxf(line, .4f * smooth(.02f, .1f, 2 * depth[i] - depth[there] - depth[back]) * (1 - k % 3 * .3f));
        }
        line *= kind[i] == HAIR ? .3f : .85f;
        for (int c = 0; c < 3; c++) rgb[3 * i + c] *= 1 - line * (1 - (kind[i] == SKIN ? skin : other)[c]);
    }
}

void depthmap(const float *pos, int nv, const int *tri, const unsigned char *skip, int nt, const float *dir, const float *c, float radius, int size, float *out)
{
    float *p = malloc(sizeof(float) * 3 * nv);
    project(pos, nv, v3(dir), v3(c), radius, size, p);
    int bands = 2 * omp_get_max_threads() - 1;
    #pragma omp parallel for schedule(dynamic)
    for (int b = 0; b < bands; b++) {
        int y0 = size * b / bands, y1 = size * (b + 1) / bands;
        for (int i = y0 * size; i < y1 * size; i++) out[i] = 1e9f;
        raster(p, tri, skip, nt, size, size, out, 0, y0, y1);
    }
    free(p);
}

// Brush strokes: each pixel takes the mean of the calmest of eight sectors around it. rgba, premultiplied. Hair is combed instead.
void brush(const float *in, float *out, const signed char *kind, int w, int h, int r)
{
    int n = 0, dxs[400], dys[400], sector[400];
    float near[400], far[400], all[400];
    for (int dy = -r; dy <= r; dy++) for (int dx = -r; dx <= r; dx++) {
        if (dx * dx + dy * dy > r * r + 1) continue;
        float g = expf(-(dx * dx + dy * dy) / (.5f * r * r + .1f)), an = atan2f(dy, dx) * 1.27323954f + 8;
        int q = (int)an;
        dxs[n] = dx; dys[n] = dy; sector[n] = q & 7; near[n] = g * (1 - (an - q)); far[n] = g * (an - q); all[n] = !dx && !dy ? g : 0;
        n++;
    }
    #pragma omp parallel for schedule(dynamic, 8)
    for (int y = 0; y < h; y++) for (int x = 0; x < w; x++) {
        int i = y * w + x;
        float a = in[4 * i + 3];
        if (kind[i] == HAIR) continue;
        if (a <= 0) { memset(out + 4 * i, 0, 16); continue; }
        float s[8][8] = {{0}};
        for (int k = 0; k < n; k++) {
            int xx = x + dxs[k], yy = y + dys[k];
            if (xx < 0 || yy < 0 || xx >= w || yy >= h) continue;
            const float *p = in + 4 * (yy * w + xx);
            if (p[3] <= .5f || kind[yy * w + xx] == HAIR) continue;                                  // whose colour would soil a forehead
            float v[8] = {p[0], p[1], p[2], p[0] * p[0], p[1] * p[1], p[2] * p[2], 1, 0};
            if (all[k] > 0) { for (int z = 0; z < 8; z++) for (int c = 0; c < 8; c++) s[z][c] += all[k] * v[c]; continue; }
            float *s0 = s[sector[k]], *s1 = s[(sector[k] + 1) & 7];
            for (int c = 0; c < 8; c++) { s0[c] += near[k] * v[c]; s1[c] += far[k] * v[c]; }
        }
        float sum[3] = {0}, tot = 0;
        for (int z = 0; z < 8; z++) {
            if (s[z][6] <= 0) continue;
            float k = 1 / s[z][6], v = 0;
            for (int c = 0; c < 3; c++) { float m = s[z][c] * k; v += fmaxf(0, s[z][3 + c] * k - m * m); }
            v *= 3000;
            float wg = 1 / (1 + v * v * sqrtf(v));
            tot += wg;
            for (int c = 0; c < 3; c++) sum[c] += wg * s[z][c] * k;
        }
        for (int c = 0; c < 3; c++) out[4 * i + c] = tot > 0 ? sum[c] / tot * a : in[4 * i + c];
        out[4 * i + 3] = a;
    }
}

// Hair's own strokes run along its strands: each pixel takes the mean of those before and behind it on its way. ids: whose triangle each
// pixel shows; scr, at and tri as for `paint`; far: how long a stroke is, in pixels.
void comb(const float *in, float *out, const signed char *kind, const int *ids, const float *scr, const float *at, const int *tri, int w, int h, float far)
{
    signed char *way = calloc(2 * (size_t)w * h, 1);
    #pragma omp parallel for schedule(dynamic, 8)
    for (int y = 0; y < h; y++) for (int x = 0; x < w; x++) {
        size_t i = (size_t)y * w + x;
        if (kind[i] != HAIR) continue;
        const int *t = tri + 3 * ids[i];
        const float *a = scr + 3 * t[0], *b = scr + 3 * t[1], *c = scr + 3 * t[2];
        float u1 = at[15 * t[1] + 12] - at[15 * t[0] + 12], u2 = at[15 * t[2] + 12] - at[15 * t[0] + 12];
        // A strand is as wide as its u: it runs where that stays the same.
        float dx = u2 * (b[0] - a[0]) - u1 * (c[0] - a[0]), dy = u2 * (b[1] - a[1]) - u1 * (c[1] - a[1]), l = hypotf(dx, dy);
        if (l > 1e-6f) { way[2 * i] = lrintf(dx / l * 127); way[2 * i + 1] = lrintf(dy / l * 127); }
    }
    int n = (int)(2 * far);
    #pragma omp parallel for schedule(dynamic, 8)
    for (int y = 0; y < h; y++) for (int x = 0; x < w; x++) {
        size_t i = (size_t)y * w + x;
        if (kind[i] != HAIR) continue;
        float sum[3] = {in[4 * i], in[4 * i + 1], in[4 * i + 2]}, all = 1, alpha = in[4 * i + 3];
        for (int side = -1; side <= 1; side += 2) {
            float px = x + .5f, py = y + .5f, vx = side * way[2 * i] / 127.f, vy = side * way[2 * i + 1] / 127.f;
            for (int k = 1; k <= n; k++) {
                px += vx; py += vy;
                int xx = (int)floorf(px), yy = (int)floorf(py);
                if (xx < 0 || yy < 0 || xx >= w || yy >= h) break;
                size_t j = (size_t)yy * w + xx;
                if (kind[j] != HAIR || in[4 * j + 3] <= .5f) break;
                float g = expf(-k * k / (far * far));
                float nx = way[2 * j] / 127.f, ny = way[2 * j + 1] / 127.f, same = nx * vx + ny * vy;
                if (fabsf(same) < .75f) break;                              // another lock that lies across
                vx = same < 0 ? -nx : nx; vy = same < 0 ? -ny : ny;
                for (int c = 0; c < 3; c++) sum[c] += g * in[4 * j + c];
                all += g;
            }
        }
        for (int c = 0; c < 3; c++) out[4 * i + c] = sum[c] / all;
        out[4 * i + 3] = alpha;
    }
    free(way);
}
