// Lets cloth fall on bodies: threads that keep their length, folds that don't get too sharp, skin that it cannot enter, and its own weight.
// Called by cloth.py.
#include <math.h>
#include <stdlib.h>
#include <string.h>

// Points by the cells of a grid, with their places on the resting body, in the order in which they are looked at.
typedef struct { float cell; int size, *start, *id; float *at; } Grid;

static unsigned slot(const Grid *g, int x, int y, int z) { return ((unsigned)x * 73856093u ^ (unsigned)y * 19349663u ^ (unsigned)z * 83492791u) % g->size; }
static Grid fill(const float *p, const float *rest, const unsigned char *only, int n, float cell)
{
    Grid g = {cell, 2 * n + 1, calloc(2 * n + 2, sizeof(int)), malloc(sizeof(int) * (n + 1)), malloc(sizeof(float) * 6 * (n + 1))};
    unsigned *s = malloc(sizeof(int) * (n + 1));
    for (int i = 0; i < n; i++) {
        s[i] = slot(&g, (int)floorf(p[3 * i] / cell), (int)floorf(p[3 * i + 1] / cell), (int)floorf(p[3 * i + 2] / cell));
        if (!only || only[i]) g.start[s[i] + 1]++;
    }
    for (int i = 0; i < g.size; i++) g.start[i + 1] += g.start[i];
    int *next = malloc(sizeof(int) * g.size);
    memcpy(next, g.start, sizeof(int) * g.size);
    for (int i = 0; i < n; i++) {
        if (only && !only[i]) continue;
        int k = next[s[i]]++;
        g.id[k] = i;
        memcpy(g.at + 6 * k, p + 3 * i, 12);
        memcpy(g.at + 6 * k + 3, rest + 3 * i, 12);
    }
    free(s); free(next);
    return g;
}
static void empty(Grid g) { free(g.start); free(g.id); free(g.at); }

static float apart(const float *a, const float *b)
{
    float x = a[0] - b[0], y = a[1] - b[1], z = a[2] - b[2];
    return x * x + y * y + z * z;
}

// The nearest points of what lies under the cloth: the part of the body that it was cut for, and any other one, as a hand on a chest.
static void touch(const Grid *g, const float *p, const float *home, int *own, int *other)
{
    int cx = (int)floorf(p[0] / g->cell), cy = (int)floorf(p[1] / g->cell), cz = (int)floorf(p[2] / g->cell);
    float d1 = 1.2f, d2 = .16f;
    *own = *other = -1;
    for (int a = -1; a <= 1; a++) for (int b = -1; b <= 1; b++) for (int c = -1; c <= 1; c++) {
        unsigned s = slot(g, cx + a, cy + b, cz + c);
        for (int k = g->start[s]; k < g->start[s + 1]; k++) {
            float d = apart(p, g->at + 6 * k);
            if (d >= d1 && d >= d2) continue;
            if (apart(home, g->at + 6 * k + 3) < 1.4f) { if (d < d1) { d1 = d; *own = g->id[k]; } }
            else if (d < d2) { d2 = d; *other = g->id[k]; }
        }
    }
}

static void push(float *p, float *old, const float *b, const float *m, float thick, float deepest)
{
    float d = (p[0] - b[0]) * m[0] + (p[1] - b[1]) * m[1] + (p[2] - b[2]) * m[2] - thick;
    if (d < 0 && d > -deepest) for (int c = 0; c < 3; c++) { p[c] -= d * m[c]; if (old) old[c] += (p[c] - old[c]) * .3f; }    // it rubs, too
}

// How much room there is over each point of a body before another part of it comes, as a hand (or forearm) on a chest; half of it is for this side's cloth.
static float *room(const Grid *all, const float *body, const float *bn, const float *rest, const unsigned char *hand, int nb)
{
    float *top = malloc(sizeof(float) * nb);
    Grid hands = fill(body, rest, hand, nb, all->cell);
    #pragma omp parallel for schedule(dynamic, 256)
    for (int i = 0; i < nb; i++) {
        const float *p = body + 3 * i, *m = bn + 3 * i;
        const Grid *g = hand[i] ? all : &hands;
        int cx = (int)floorf(p[0] / g->cell), cy = (int)floorf(p[1] / g->cell), cz = (int)floorf(p[2] / g->cell);
        top[i] = 9;
        for (int a = -1; a <= 1; a++) for (int b = -1; b <= 1; b++) for (int c = -1; c <= 1; c++) {
            unsigned s = slot(g, cx + a, cy + b, cz + c);
            for (int k = g->start[s]; k < g->start[s + 1]; k++) {
                int j = g->id[k];
                const float *q = g->at + 6 * k, *n = bn + 3 * j;
                float dx = q[0] - p[0], dy = q[1] - p[1], dz = q[2] - p[2], h = dx * m[0] + dy * m[1] + dz * m[2];
                if (h < -.1f || h > .7f || h * .5f > top[i] || m[0] * n[0] + m[1] * n[1] + m[2] * n[2] > -.3f) continue;
                if (dx * dx + dy * dy + dz * dz - h * h > .02f || apart(rest + 3 * i, rest + 3 * j) < 1.4f) continue;
                top[i] = h > .02f ? h * .5f : .01f;
            }
        }
    }
    empty(hands);
    return top;
}

static void lower(float *p, float *old, const float *b, const float *m, float top)
{
    float d = (p[0] - b[0]) * m[0] + (p[1] - b[1]) * m[1] + (p[2] - b[2]) * m[2] - top;
    if (d > 0) for (int c = 0; c < 3; c++) { p[c] -= d * m[c]; if (old) old[c] -= d * m[c]; }
}

// x: the cloth's points; home: where they are on the resting body. goal, hold: where a point is held, and how firmly (0 to 1).
// e: pairs with their length, and how firmly they keep it when pulled and when pushed. body, bn, rest: points of all that lies under the cloth.
void drape(float *x, int n, const float *home, const float *goal, const float *hold, const int *e, const float *len, const float *pull, const float *press, int ne,
           const float *body, const float *bn, const float *rest, const unsigned char *hand, int nb, const float *thick, float gravity, int steps, int sweeps)
{
    float *old = malloc(sizeof(float) * 3 * n);
    int *own = malloc(sizeof(int) * n), *other = malloc(sizeof(int) * n);
    memcpy(old, x, sizeof(float) * 3 * n);
    Grid g = fill(body, rest, 0, nb, .5f);
    float *top = room(&g, body, bn, rest, hand, nb);
    for (int step = 0; step < steps; step++) {
        float calm = step > steps * 3 / 4 ? .6f : .93f;
        for (int i = 0; i < n; i++) {
            for (int c = 0; c < 3; c++) {
                float v = (x[3 * i + c] - old[3 * i + c]) * calm;
                if (v > .12f) v = .12f;
                if (v < -.12f) v = -.12f;
                old[3 * i + c] = x[3 * i + c];
                x[3 * i + c] += v;
            }
            x[3 * i + 1] -= gravity * (1 - hold[i]);
        }
        if (step % 3 == 0) for (int i = 0; i < n; i++) touch(&g, x + 3 * i, home + 3 * i, own + i, other + i);
        for (int k = 0; k < sweeps; k++) {
            for (int q = 0; q < ne; q++) {
                int j = (k & 1) ? ne - 1 - q : q;
                float *a = x + 3 * e[2 * j], *b = x + 3 * e[2 * j + 1];
                float dx = b[0] - a[0], dy = b[1] - a[1], dz = b[2] - a[2], l = sqrtf(dx * dx + dy * dy + dz * dz) + 1e-9f;
                float s = .5f * (l - len[j]) / l * (l < len[j] ? press[j] : pull[j]);
                dx *= s; dy *= s; dz *= s;
                a[0] += dx; a[1] += dy; a[2] += dz; b[0] -= dx; b[1] -= dy; b[2] -= dz;
            }
            for (int i = 0; i < n; i++) {
                float *p = x + 3 * i;
                if (hold[i] > 0) for (int c = 0; c < 3; c++) p[c] += (goal[3 * i + c] - p[c]) * hold[i];
                int o = own[i];
                if (other[i] >= 0 && (o < 0 || top[o] > 8)) push(p, old + 3 * i, body + 3 * other[i], bn + 3 * other[i], .1f, .4f);
                if (o < 0) continue;
                push(p, old + 3 * i, body + 3 * o, bn + 3 * o, fminf(thick[i], top[o]), 9);
                if (top[o] < 8) lower(p, old + 3 * i, body + 3 * o, bn + 3 * o, top[o]);
            }
        }
    }
    free(old); free(own); free(other); free(top); empty(g);
}

// Lifts points out of what lies under them.
void clear(float *x, int n, const float *home, const float *body, const float *bn, const float *rest, const unsigned char *hand, int nb, const float *thick)
{
    Grid g = fill(body, rest, 0, nb, .5f);
    float *top = room(&g, body, bn, rest, hand, nb);
    #pragma omp parallel for schedule(static, 512)
    for (int i = 0; i < n; i++) {
        int own, other;
        touch(&g, x + 3 * i, home + 3 * i, &own, &other);
        if (own < 0) continue;
        push(x + 3 * i, 0, body + 3 * own, bn + 3 * own, fminf(thick[i], top[own]), 9);
        if (top[own] < 8) lower(x + 3 * i, 0, body + 3 * own, bn + 3 * own, top[own]);
    }
    free(top); empty(g);
}
