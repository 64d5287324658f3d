"""Things that stand in more than one yard. Those without coordinates stand at the origin: use `at`."""
import contextlib
import math
import random

from .common import *


def path(x, y, w, d, paint=FLAGSTONE):
    paving(x, y, w, d, FLOOR, paint, 0.21)


def stepping_stones(points):
    for x, y, *_ in curve(points, 2):
        lathe(x, y, FLOOR, [(random.uniform(0.085, 0.11), 0), (0.08, 0.025)], ELFPAVING, 9)


def flower_bed(x, y, w, d, *colours):
    box(x, y, FLOOR, w, d, 0.04, EARTH)
    for i in range(round(w * d * 110)):
        px, py = x + random.uniform(0.03, w - 0.03), y + random.uniform(0.03, d - 0.03)
        ball(px, py, FLOOR + 0.06, 0.05, FOLIAGE, seg=6)
        ball(px + 0.01, py + 0.01, FLOOR + random.uniform(0.11, 0.15), 0.032, colours[i % len(colours)], 0.8, 7)


def smoke(x, y, z):
    """Rises there while the building works."""
    effect('smoke', x, y, z)


def sparkles(x, y, z, spread, count, paint, growing=False):
    """White stars in the air. While the building works, some of them twinkle, or all of them grow and shrink if `growing`."""
    for i, (dx, dy) in enumerate(around(count, spread, 0.5)):
        glint = swinging(start=i / 2, scale=0.4) if growing else place()
        with place(x + dx, y + dy, z + spread * (i * 0.618 % 1), turn=-45), glint:
            slab(star(0.06 + 0.025 * (i % 3), 4, 0.3), 0.015, paint, 0)
            if i % max(2, count // 3) == 0 and not growing:
                effect('twinkle')


def log(a, b, r):
    rod(a, b, r, BARK.but('#8a5a34'))
    along = (V(b) - V(a)).normalized() * 0.008
    rod(V(a) - along, V(b) + along, r * 0.8, PALEWOOD)


def log_pile(rows=3, length=0.7, r=0.075):
    for row in range(rows):
        for i in range(rows - row):
            x, z, shift = (i - (rows - row - 1) / 2) * r * 2, r + row * r * 1.72, random.uniform(-0.04, 0.04)
            log((x, shift - length / 2, z), (x, shift + length / 2, z), r)


def plank_stack(layers=4, length=0.7):
    for layer in range(layers):
        for x in (-0.35, 0.3):
            box(x * length, -0.19, layer * 0.075, 0.04, 0.38, 0.03, OAK, 0.005)
        for i in range(3):
            box(
                -length / 2 + random.uniform(-0.03, 0.03),
                -0.18 + i * 0.12,
                layer * 0.075 + 0.03,
                length,
                0.11,
                0.045,
                PALEWOOD,
                0.008,
            )


def block_pile(paint, rows=2, size=0.2):
    for row in range(rows):
        for i in range(rows - row):
            box((i - (rows - row) / 2) * size * 1.04, -size * 0.65, row * size * 0.8, size, size * 1.3, size * 0.79, paint)


def wheel(r, paint=OAK, spokes=8):
    """Upright, its axle along y."""
    with place(tip=90):
        ring(r, max(0.02, r * 0.09), paint)
        for x, y in around(spokes, r):
            rod((0, 0, 0), (x, y, 0), max(0.012, r * 0.05), paint)
        ball(0, 0, 0, r * 0.2, BRASS, seg=10)


def cog(r, paint=BLADE.but(glow=0.12), teeth=8):
    for i in range(teeth):
        with place(lean=i * 360 / teeth):
            box(-r * 0.16, 0, r * 0.7, r * 0.32, 0.06, r * 0.36, paint, 0.008)
            if i % 2:
                box(-r * 0.07, 0.005, 0, r * 0.14, 0.045, r * 0.7, paint, 0.005)
    with place(tip=90):
        lathe(0, 0, 0, [(r * 0.8, 0), (r * 0.8, 0.065), (r * 0.55, 0.065), (r * 0.55, 0)], paint, caps=False)
    rod((0, -0.1, 0), (0, 0.09, 0), r * 0.2, GILT)


def effigy(paint):
    """A hero in cloak and crested helmet, one unit high, the right hand raised at (0.26, 0.1, 0.66)."""
    for s in (-1, 1):
        tube([(s * 0.09, 0.02, 0, 0.055), (s * 0.07, 0, 0.4, 0.065)], paint, steps=1)
        ball(s * 0.09, 0.05, 0.03, 0.065, paint, 0.7)
        ball(s * 0.15, 0, 0.7, 0.075, paint)
    lathe(0, 0, 0.3, [(0.16, 0), (0.11, 0.18), (0.15, 0.36), (0.05, 0.47)], paint, 16)
    tube([(0.15, 0, 0.69), (0.25, 0.03, 0.58), (0.26, 0.1, 0.66)], paint, radius=0.042)
    tube([(-0.15, 0, 0.69), (-0.22, 0.03, 0.55), (-0.14, 0.12, 0.48)], paint, radius=0.042)
    sheet(
        lambda u, v: ((u - 0.5) * (0.3 + 0.28 * v), -0.1 - 0.12 * v + 0.025 * v * math.sin(u * 16), 0.74 - 0.68 * v), paint, 14, 4
    )
    ball(0, 0, 0.85, 0.095, paint)
    lathe(0, 0, 0.87, [(0.125, 0), (0.1, 0.025), (0.07, 0.09), (0, 0.115)], paint, 16)
    tube([(0, 0.05, 0.97, 0.02), (0, -0.04, 1.05, 0.045), (0, -0.17, 0.95, 0.015)], paint)


def cart(paint=PLANK, rolling=0):
    """Its load rests at height 0.3. rolling: as far as its wheels turn when it is `swinging`."""
    box(-0.26, -0.16, 0.13, 0.52, 0.32, 0.17, paint, 0.012, -0.025)
    for y in (-0.2, 0.2):
        with place(0, y, 0.14), swinging(lean=rolling) if rolling else place():
            wheel(0.13)
        beam((0.2, y * 0.7, 0.18), (0.55, y * 0.6, 0.06), 0.035, OAK)


def heap_of(paint, r=0.2, lumps=12, z=0):
    lathe(0, 0, z, [(r * 0.85, 0), (0, r * 0.6)], paint, 9)
    for i in range(lumps):
        far = math.sqrt(i / lumps)
        rock(r * 0.8 * far * math.cos(i * 2.4), r * 0.8 * far * math.sin(i * 2.4), z + r * 0.55 * (1 - far), r * 0.36, paint)


def crane(h, reach, paint=OAK, load=MASONRY, hoisting=False, slewing=True):
    """The jib points along +x."""

    def hoisted(start=0.75, **by):
        return swinging(start=start, **by) if hoisting else place()

    beam((0, 0, 0), (0, 0, h), 0.1, paint)
    for x, y in around(4, 0.24):
        beam((x, y, 0), (0, 0, 0.42), 0.06, paint)
    with hoisted(0, turn=11) if slewing else place():
        tip = (reach, 0, h + 0.12)
        beam((-reach * 0.4, 0, h - 0.22), tip, 0.08, paint)
        beam((0, 0, h * 0.55), (reach * 0.55, 0, h), 0.06, paint)
        box(-reach * 0.4 - 0.08, -0.09, h - 0.42, 0.18, 0.18, 0.2, CRAG)
        rod(tip, (reach, 0, h * 0.72), 0.012, CREAM)
        with hoisted(z=0.12):
            for x in (-0.13, 0.13):
                rod((reach, 0, h * 0.72), (reach + x, 0, h * 0.72 - 0.16), 0.012, CREAM)
            box(reach - 0.16, -0.12, h * 0.72 - 0.36, 0.32, 0.24, 0.2, load)
    with place(0, 0.09, h * 0.4), hoisted(lean=45):
        wheel(0.16, PLANK)


def ladder(foot, top):
    foot, top = V(foot), V(top)
    side = (top - foot).cross(V((0, 0, 1))).normalized() * 0.08
    for s in (-1, 1):
        beam(foot + side * s, top + side * s, 0.03, PALEWOOD, bevel=0.005)
    count = round((top - foot).length / 0.13)
    for i in range(1, count):
        rod(foot.lerp(top, i / count) - side, foot.lerp(top, i / count) + side, 0.013, PALEWOOD)


def table(w=0.55, d=0.28, h=0.24, paint=PLANK):
    box(-w / 2, -d / 2, h - 0.045, w, d, 0.045, paint, 0.01)
    for x in (-w / 2 + 0.03, w / 2 - 0.08):
        box(x, -d / 2 + 0.03, 0, 0.05, d - 0.06, h - 0.04, OAK, 0.01)


def bench():
    table(0.46, 0.15, 0.14)
    box(-0.23, -0.09, 0.17, 0.46, 0.03, 0.11, PLANK, 0.01)


def anvil():
    lathe(0, 0, 0, [(0.13, 0), (0.11, 0.13)], OAK, 12)
    box(-0.09, -0.06, 0.13, 0.18, 0.12, 0.08, IRON, 0.01, 0.03)
    box(-0.14, -0.06, 0.2, 0.25, 0.12, 0.07, IRON.but('#7c8594'), 0.012)
    tube([(0.1, 0, 0.235, 0.04), (0.24, 0, 0.25, 0.008)], IRON.but('#7c8594'), 8, 1)


def hammer():
    """One unit long, head up."""
    rod((0, 0, 0), (0, 0, 0.9), 0.05, PALEWOOD)
    box(-0.26, -0.11, 0.72, 0.52, 0.22, 0.24, BLADE, 0.035)
    box(-0.07, -0.125, 0.7, 0.14, 0.25, 0.28, BRASS)


def sword():
    """One unit long, point up."""
    slab([(-0.055, 0.24), (0.055, 0.24), (0.06, 0.86), (0, 1), (-0.06, 0.86)], 0.035, BLADE, 0.016)
    box(-0.16, -0.01, 0.2, 0.32, 0.055, 0.05, BRASS)
    rod((0, 0.018, 0.03), (0, 0.018, 0.2), 0.028, RED)
    ball(0, 0.018, 0.02, 0.045, BRASS, seg=10)


def shield(paint):
    """One unit high, centred."""
    half = [(0, 0.5), (0.2, 0.43), (0.4, 0.45), (0.41, 0.05), (0.28, -0.28)]
    outline = half + [(0, -0.52)] + [(-x, z) for x, z in half[:0:-1]]
    slab(outline, 0.07, BRASS)
    slab([(x * 0.84, z * 0.84) for x, z in outline], 0.095, paint)
    slab([(x, z + 0.03) for x, z in star(0.23, 4)], 0.12, CREAM)


def column(h, r=0.09, paint=MARBLE):
    box(-r * 1.4, -r * 1.4, 0, r * 2.8, r * 2.8, 0.06, paint)
    plate(star(r, 10, 0.86), 0.06, h - 0.12, paint, 0)
    lathe(0, 0, h - 0.13, [(r, 0), (r * 1.35, 0.07)], paint, 16)
    box(-r * 1.4, -r * 1.4, h - 0.06, r * 2.8, r * 2.8, 0.06, paint)


def pedestal(r, h, paint):
    lathe(
        0,
        0,
        0,
        [(r, 0), (r, h * 0.2), (r * 0.72, h * 0.32), (r * 0.66, h * 0.75), (r * 0.92, h * 0.88), (r * 0.92, h)],
        paint,
        8,
        0.012,
    )


def basin(r, h, paint, water=WATER):
    lathe(0, 0, 0, [(r * 0.94, 0), (r * 0.94, h * 0.7), (r, h * 0.75), (r, h), (r - 0.07, h), (r - 0.07, h * 0.4)], paint, 32)
    lathe(0, 0, 0, [(r - 0.065, h * 0.5), (r - 0.065, h * 0.78)], water, 32)


def shard(h, paint):
    lathe(0, 0, 0, [(h * 0.11, 0), (h * 0.16, h * 0.72), (0, h)], paint, 6, faceted=True)


def crystals(h, paint, count=6):
    shard(h, paint)
    for i in range(count):
        with place(turn=i * 360 / count + 20), place(h * 0.12, 0, -0.02, lean=20 + 9 * (i % 3)):
            shard(h * (0.66 - 0.13 * (i % 3)), paint)


def mushroom(x, y, size=1, cap=RED):
    with at(x, y, scale=size, z=0.02):
        lathe(0, 0, 0, [(0.045, 0), (0.03, 0.16)], CREAM, 10)
        lathe(0, 0, 0.14, [(0.12, 0), (0.1, 0.05), (0.05, 0.09), (0, 0.1)], cap, 14, smooth=2)
        for dx, dy in around(5, 0.075):
            ball(dx, dy, 0.208, 0.018, CREAM, 0.6, 6)


def standard(x, y, paint, h=1.1):
    """A banner on a pole of its own."""
    with at(x, y, -20):
        lathe(0, 0, 0, [(0.06, 0), (0.025, 0.08), (0.02, h)], OAK, 8)
        knob(0, 0, h, s=0.5)
        banner(0, h - 0.05, 0.24, 0.55, paint, out=0.02)


def bunting(a, b, *colours):
    a, b = V(a), V(b)
    count = round((b - a).length / 0.15)
    line = [a.lerp(b, i / count) - V((0, 0, 0.14 * math.sin(math.pi * i / count))) for i in range(count + 1)]
    tube(line, CREAM, 5, 1, 0.008)
    for i, (p, q) in enumerate(zip(line, line[1:])):
        add([p, q, (p + q) / 2 - V((0, 0, 0.14))], [(0, 1, 2)], colours[i % len(colours)])


def awning(w, d, h, paint):
    """Striped cloth that falls towards +y from height h at y = 0."""
    count = round(w / 0.13) | 1
    for i in range(count):
        sheet(
            lambda u, v: (
                -w / 2 + (i + u) * w / count,
                min(v * 1.15, 1) * d,
                h - 0.22 * v * v - (0.05 + 0.04 * math.sin(u * math.pi)) * (v > 0.95),
            ),
            CREAM if i % 2 else paint,
            4,
            8,
            0.016,
        )


FOAM = WATER.but('#e9fbff', glow=0.45)


@contextlib.contextmanager
def swaying(x, y, z, frames=20, start=0, **by):
    """As `swinging`, about that point."""
    with place(x, y, z), swinging(frames, start, **by), place(-x, -y, -z):
        yield


def drops(path, size=0.022, start=0, count=2, laps=1, length=0.17):
    """Water that runs along a path, `laps` times in a round. start: how far it has come, from 0 to 1."""
    line = curve(path, 12)
    with appearing() as moment:
        for i in range(count):
            now = (laps * moment + start + i / count) % 1
            thick, points = size * min(1, 8 * now, 8 * (1 - now)), []
            for ahead, share in ((-1, 0), (-0.4, 0.7), (0.3, 1), (0.8, 0.8), (1, 0)):
                spot = min(max(now + length * ahead, 0), 1) * (len(line) - 1)
                p = line[int(spot)].lerp(line[min(int(spot) + 1, len(line) - 1)], spot % 1)
                points.append((p.x, p.y, p.z + ahead * 1e-4, thick * share))
            tube(points, FOAM, 8, 2)


def wavelet(x, y, z, r=0.1, start=0):
    """A ring that widens on water and is gone."""
    with appearing() as moment, place(x, y, z):
        now = (moment + start) % 1
        ring(r * (0.2 + 0.8 * now), 0.11 * r * (1 - now) ** 0.7 + 1e-4, FOAM.but('#bfeaf6', glow=0.25))
