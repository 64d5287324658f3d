"""Walls, towers and their openings."""
import math
import random

from .paints import *
from .shapes import *


class Block:
    """A box of walls that knows its two visible faces."""
    def __init__(self, x, y, z, w, d, h):
        self.x, self.y, self.z, self.w, self.d, self.h, self.top = x, y, z, w, d, h, z + h

    def left(self):
        """The sunny face (towards the lower left): x = 0..w along it."""
        return place(self.x, self.y + self.d, self.z)

    def right(self):
        """The shaded face (towards the lower right): x = 0..d along it."""
        return place(self.x + self.w, self.y + self.d, self.z, turn=-90)


def wall(x, y, z, w, d, h, paint=PLASTER, frame=None, plinth=0, plinth_paint=STONE, bays=None, braces=True, bevel=.03):
    """A storey: plaster or stone, on request with a timber frame and a stone foot. Returns its Block."""
    b = Block(x, y, z, w, d, h)
    box(x, y, z, w, d, h, paint, bevel)
    if plinth:
        stones(x - .05, y - .05, z, w + .10, d + .10, plinth, plinth_paint)
    if frame:
        for face, length in ((b.left, w), (b.right, d)):
            with face():
                timber_frame(length, h, plinth, frame, bays and bays[0 if face == b.left else 1], braces)
    return b


def timber_frame(length, h, foot=0, paint=TIMBER, bays=None, braces=True, t=.085):
    """Posts, rails and braces on a wall of the given length."""
    bays = bays or max(2, round(length / .62))
    step = (length - t) / bays
    for i in range(bays + 1):
        box(i * step, -.03, foot, t, .07, h - foot, paint, .012)
    for z in (foot, h - t):
        box(-.01, -.03, z, length + .02, .08, t, paint, .012)
    if braces:
        for i in (0, bays - 1):
            s = 1 if i == 0 else -1
            x0 = t / 2 + (i if i == 0 else i + 1) * step
            beam((x0, .01, foot + (h - foot) * .48), (x0 + s * step * .92, .01, foot + t / 2), t * .8, paint, .05)


def stones(x, y, z, w, d, h, paint=STONE, course=.15, size=.26):
    """A wall of single stones (only the seen faces are laid)."""
    g = .02
    box(x + g, y + g, z, w - 2 * g, d - 2 * g, h - .01, paint.but(None, edge=0), 0)
    rows = max(1, round(h / course))
    for face, length in ((Block(x, y, z, w, d, h).left, w), (Block(x, y, z, w, d, h).right, d)):
        with face():
            for r in range(rows):
                n = max(1, round(length / size))
                cuts = [0] + [(i + (.25 if r % 2 else -.25) + random.uniform(-.12, .12)) * length / n for i in range(1, n)] + [length]
                for a, b in zip(cuts, cuts[1:]):
                    out = random.uniform(0, .018)
                    box(a + .006, -.06, r * h / rows + .004, b - a - .012, .06 + out, h / rows - .008, paint, .016)
    box(x - .012, y - .012, z + h - .035, w + .024, d + .024, .04, paint, .015)


def tower(x, y, z, r, h, paint=STONE, course=.17, size=.26, flare=.05, crown=True):
    """A round tower of single stones, a little wider at its foot and crown."""
    radius = lambda t: r * (1 + flare * (1 - t) ** 2 * 2)
    lathe(x, y, z, [(radius(i / 6) - .025, h * i / 6) for i in range(7)], paint.but(None, edge=0), 28)
    rows = round(h / course)
    for k in range(rows):
        rr, n = radius((k + .5) / rows), max(8, round(math.tau * r / size))
        for i in range(n):
            a0, a1 = ((i + .5 * (k % 2) + e) * math.tau / n for e in (.03, .97))
            if math.cos(a0) + math.sin(a0) < -.6:
                continue
            out = random.uniform(0, .015)
            v = []
            for q in (rr - .06, rr + out):
                for zz in (k * h / rows + .006, (k + 1) * h / rows - .006):
                    v += [(x + q * math.cos(a), y + q * math.sin(a), z + zz) for a in (a0, (a0 + a1) / 2, a1)]
            add(v, [(0, 1, 4, 3), (1, 2, 5, 4), (6, 7, 10, 9), (7, 8, 11, 10), (0, 1, 7, 6), (1, 2, 8, 7), (3, 4, 10, 9), (4, 5, 11, 10),
                    (0, 3, 9, 6), (2, 5, 11, 8)], paint, .014)
    if crown:
        lathe(x, y, z + h, [(r, -.06), (r + .09, .02), (r + .09, .10), (r - .05, .10)], paint, 28)


def arch(w, h, point=.35, steps=6):
    """The outline of an arched opening standing on z = 0, centred on x = 0; point 0 is round, 1 sharp."""
    rise = w / 2 * (1 + point)
    side = [(w / 2 * (math.cos(i / steps * math.pi / 2) ** (1 - point * .35)), h - rise + rise * math.sin(i / steps * math.pi / 2) ** (1 + point * .3)) for i in range(steps)]
    return [(w / 2, 0)] + side + [(0, h)] + [(-a, b) for a, b in reversed(side)] + [(-w / 2, 0)]


def window(x, z, w=.30, h=.40, glass=GLOW, frame=TIMBER, shutters=None, flowers=None, arched=False):
    """A lit window centred at x with its sill at z, on a wall."""
    with place(x, 0, z):
        t = .05
        if arched:
            slab([(a * (w + 2 * t) / w, b * (h + t) / h - .01) for a, b in arch(w, h)], .05, frame, y=-.02)
            slab(arch(w, h), .05, glass, .0, y=-.01)
            box(-.012, .02, 0, .024, .035, h * .97, frame, .006)
        else:
            box(-w / 2 - t, -.03, -t, w + 2 * t, .07, h + 2 * t, frame, .012)
            box(-w / 2, -.02, 0, w, .068, h, glass, .004)
            box(-.014, .02, 0, .028, .04, h, frame, .006)
            box(-w / 2, .02, h * .52, w, .04, .026, frame, .006)
        box(-w / 2 - t * 1.5, -.02, -t - .02, w + 3 * t, .12, .045, frame, .012)
        if shutters:
            for s in (-1, 1):
                box(s * (w / 2 + t + w * .25) - w * .22, -.02, -.02, w * .44, .065, h + .04, shutters, .014)
        if flowers:
            box(-w / 2 - .02, .03, -.10, w + .04, .13, .10, PLANK, .014)
            for i in range(7):
                ball(-w / 2 + .02 + i * w / 6.6, .10 + .03 * (i % 2), .02 + .02 * (i % 3), .045, FOLIAGE if i % 2 else flowers, 1, 8)


def door(x, z=0, w=.38, h=.62, paint=PLANK, frame=TIMBER, arched=True, steps=2, step_paint=STONE):
    """A plank door centred at x, with iron bands, a knob and steps."""
    with place(x, 0, z):
        out = arch(w, h, .1) if arched else [(w / 2, 0), (w / 2, h), (-w / 2, h), (-w / 2, 0)]
        slab([(a * (w + .14) / w, b * (h + .08) / h) for a, b in out], .08, frame, .016, y=-.02)
        edge = [p for p in out if p[0] >= 0 and p[1] > 0]

        def top(a):                                             # height of the opening at distance a from its middle
            for (x1, z1), (x0, z0) in zip(edge, edge[1:]):
                if x0 <= abs(a) <= x1:
                    return z1 + (z0 - z1) * (x1 - abs(a)) / max(1e-6, x1 - x0)
            return edge[0][1]
        for i in range(4):
            a0, a1 = -w / 2 + i * w / 4 + .004, -w / 2 + (i + 1) * w / 4 - .004
            slab([(a0, 0), (a1, 0), (a1, top(a1)), ((a0 + a1) / 2, top((a0 + a1) / 2)), (a0, top(a0))], .085, paint, .008)
        for b in (.2, .62):
            box(-w / 2 + .01, .02, h * b, w * .8, .078, .035, IRON, .006)
        ball(w * .3, .11, h * .45, .028, BRASS, 1, 10)
        for i in range(steps):
            box(-w / 2 - .07 - .03 * i, -.02, -.0 - .07 * (i + 1), w + .14 + .06 * i, .16 + .12 * i, .07, step_paint, .016)


def chimney(x, y, z, h=.7, w=.26, paint=STONE, pot=CLAY):
    stones(x, y, z, w, w, h, paint, .13, .16)
    box(x - .04, y - .04, z + h, w + .08, w + .08, .07, paint, .016)
    lathe(x + w / 2, y + w / 2, z + h + .07, [(.075, 0), (.06, .12), (.08, .14), (.08, .17), (.05, .17), (.04, .08)], pot, 14)
