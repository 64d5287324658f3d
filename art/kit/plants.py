"""Trees, bushes and living wood."""
import math
import random

from .paints import *
from .roofs import cone_roof
from .shapes import *


def tuft(x, y, z, r, paint=FOLIAGE, scale=.11, squash=.9):
    """A round head of foliage, covered in carved leaf scales."""
    ball(x, y, z, r * .93, paint.but(None, tint=0), squash)
    n = int(4 * math.pi * r * r / (scale * scale * .62))
    for i in range(n):
        h = 1 - 2 * (i + .5) / n
        a = i * 2.399963
        o = V((math.sqrt(1 - h * h) * math.cos(a), math.sqrt(1 - h * h) * math.sin(a), h))
        if o.x + o.y + o.z * .8 < -.45:
            continue
        up = (V((0, 0, 1)) - o * o.z)
        up = up.normalized() if up.length > .05 else V((1, 0, 0))
        k = scale * random.uniform(.9, 1.2)
        tilt = (up - o * .45).normalized()
        at = V((x, y, z)) + V((o.x, o.y, o.z * squash)) * r - tilt * k * .6 + o * .015
        side = o.cross(up).normalized()
        pts = [(0, -.15), (.36, .18), (.46, .5), (.3, 1), (-.3, 1), (-.46, .5), (-.36, .18)]
        v = [at + side * a_ * k + tilt * b_ * k * 1.15 + o * t for t in (0, .018) for a_, b_ in pts]
        m = len(pts)
        add(v, [tuple(range(m)), tuple(range(m, 2 * m))] + [(i_, (i_ + 1) % m, m + (i_ + 1) % m, m + i_) for i_ in range(m)], paint, .006, 1)


def round_tree(x, y, z=0, s=1, paint=FOLIAGE, bark=BARK, seed=1, fruit=None):
    """A broadleaf tree: a short bent trunk and a few round heads."""
    rnd = random.Random(seed)
    with place(x, y, z, scale=s, turn=rnd.uniform(-20, 20)):
        tube([(0, 0, -.02, .11), (.01, 0, .12, .07), (.03, .01, .4, .055), (.02, 0, .7, .03)], bark, 10)
        for a in range(4):
            tube([(0, 0, .08, .035), (.09 * math.cos(a * 1.6), .09 * math.sin(a * 1.6), .02, .028), (.16 * math.cos(a * 1.6), .16 * math.sin(a * 1.6), -.02, .01)], bark, 6, 3)
        for dx, dy, h, r in ((.20, -.16, .70, .25), (-.20, .16, .66, .27), (.10, .16, .62, .24), (-.02, -.02, .96, .30)):
            tuft(dx, dy, h + rnd.uniform(-.03, .03), r * rnd.uniform(.94, 1.06), paint)
        if fruit:
            for i in range(9):
                a, h = i * 2.4, .55 + .06 * i
                ball(.30 * math.cos(a) + .1, .30 * math.sin(a) + .1, h, .042, fruit, 1, 10)


def fir_tree(x, y, z=0, s=1, paint=PINE, bark=BARK, tiers=4):
    """A conifer: stacked skirts of felt scales."""
    with place(x, y, z, scale=s):
        lathe(0, 0, -.02, [(.09, 0), (.06, .1), (.05, .35)], bark, 10)
        for k in range(tiers):
            f = 1 - k / (tiers + .6)
            cone_roof(0, 0, .20 + k * .27, .40 * f + .03, .50 * f + .12, paint, .10, .12, 'leaf', paint)


def bush(x, y, z=.05, r=.14, paint=FOLIAGE, flowers=None):
    """A low round shrub, with flowers on the side you see."""
    tuft(x, y, z + r * .6, r, paint, .08)
    if flowers:
        for i in range(9):
            o = V((math.cos(i * 2.4) * .8 + .35, math.sin(i * 2.4) * .8 + .35, .25 + .14 * (i % 6))).normalized() * r * 1.04
            ball(x + o.x, y + o.y, z + r * .6 + o.z * .9, .036, flowers, 1, 10)


def living_wood(x, y, z, h, r=.09, lean=0, bark=BARK, roots=4, strands=3, twist=1.0):
    """A trunk of twisted strands that can carry a roof."""
    for k in range(strands):
        p0 = k * math.tau / strands
        pts = []
        for i in range(7):
            t = i / 6
            a = p0 + t * twist * math.pi
            q = r * (.75 + .8 * (1 - t) ** 3)
            pts.append((x + lean * t * t + q * math.cos(a), y + q * math.sin(a), z + t * h, r * (.85 - .3 * t)))
        tube(pts, bark, 9, 3)
    for k in range(roots):
        a = k * math.tau / roots + .4
        tube([(x + r * math.cos(a), y + r * math.sin(a), z + .18, r * .6), (x + 2.1 * r * math.cos(a), y + 2.1 * r * math.sin(a), z + .05, r * .5),
              (x + 3.4 * r * math.cos(a + .2), y + 3.4 * r * math.sin(a + .2), z - .02, r * .15)], bark, 7, 3)
