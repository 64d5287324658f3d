"""Things of everyday life in Tessary, as icons show them."""
from .arms import *
from .goods import *


def book(cover=SAPPHIRE, emblem=star):
    with place(turn=22, lean=-8, tip=10):
        box(-0.66, -0.2, -0.82, 1.3, 0.4, 1.64, PAPER)
        for y in (-0.28, 0.19):
            box(-0.72, y, -0.9, 1.44, 0.09, 1.8, cover, 0.03)
        tube([(-0.68, 0, -0.9, 0.27), (-0.68, 0, 0.9, 0.27)], cover, 16, 1)
        for s in (-1, 1):
            slab([(0.74, s * 0.92), (0.36, s * 0.92), (0.74, s * 0.54)], 0.06, GOLD, y=0.25)
        with place(0.05, 0.3, 0, scale=0.46):
            build(emblem)


def open_book():
    with place(tip=-22):
        for s in (-1, 1):
            with place(turn=s * 10):
                box(min(0, s * 1.08), -0.16, -0.74, 1.08, 0.1, 1.44, SAPPHIRE, 0.04)
                sheet(lambda u, v: (s * u * 0.96, 0.2 * math.sin(u**0.6 * 2.7), v * 1.26 - 0.63), PAPER, 10, 1, 0.12)
                for i in range(4):
                    stroke([(s * 0.22, 0.36 - i * 0.22), (s * 0.72, 0.36 - i * 0.22)], 0.03, BARK, y=0.24)
        slab([(-0.08, -0.3), (0.08, -0.3), (0.1, -0.98), (0, -0.88), (-0.1, -0.98)], 0.04, RUBY, y=0.1)


def knowledge():
    open_book()
    sparkle(0, 0.78, 0.58, 0.5, enamel('#7fd4ff', 0.5))


def parchment(seal=RUBY):
    with place(lean=10, turn=12):
        sheet(lambda u, v: ((u - 0.5) * 1.15, 0.05 * math.sin(v * 6), 0.66 - v * 1.32), PAPER, 2, 14, 0.03)
        for z in (0.68, -0.68):
            tube([(-0.62, 0.03, z, 0.13), (0.62, 0.03, z, 0.13)], PAPER.but('#ecd195'), 16, 1)
            stroke([(-0.72, z), (0.72, z)], 0.08, GOLD, 0.03)
        for i, w in enumerate((0.36, 0.26, 0.36)):
            stroke([(-0.36, 0.36 - i * 0.18), (w, 0.36 - i * 0.18)], 0.026, TIMBER, 0.06)
        with facing(0.2, 0.02, -0.28):
            coin(0, 0, 0, 0.22, 0.1, seal)


def blueprint():
    with place(lean=-6, turn=10):
        box(-0.85, 0, -0.68, 1.7, 0.04, 1.36, BLUE.but('#2f74d0'))
        tube([(-0.85, 0.12, -0.72, 0.16), (-0.85, 0.12, 0.72, 0.16)], BLUE.but('#8fc0f5'), 16, 1)
        line = [(-0.3, 0.1), (-0.3, -0.42), (0.5, -0.42), (0.5, 0.1), (-0.4, 0.1), (0.1, 0.5), (0.6, 0.1), (0.5, 0.1)]
        for a, b in zip(line, line[1:]):
            stroke([a, b], 0.04, IVORY, 0.05, 1)


def clock():
    disc(IVORY)
    for x, z in around(0.64, 12):
        ball(x, 0.04, z, 0.065 if abs(x * z) < 0.01 else 0.035, TIMBER, seg=8)
    for end in ((0, 0.52), (0.34, -0.2)):
        stroke([(0, 0), end], 0.06, enamel('#4a2a17'), 0.1)
    ball(0, 0.12, 0, 0.11, RUBY)


def hourglass(sand=AMBER):
    with place(lean=12), standing(0, 12):
        for s in (-1, 1):
            lathe(0, 0, s * 0.88 - 0.09, [(0.66, 0), (0.66, 0.18)], GOLD, 32, 0.04)
            stroke([(s * 0.57, -0.8), (s * 0.57, 0.8)], 0.055, BARK)
        glass = enamel('#cdeef5', 0.15)
        for profile, paint in (
            ([(0.42, -0.8), (0.46, -0.6), (0.38, -0.36)], sand),
            ([(0.38, -0.36), (0.22, -0.17), (0.08, 0)], glass),
            ([(0.08, 0), (0.22, 0.17), (0.38, 0.36)], sand),
            ([(0.38, 0.36), (0.46, 0.6), (0.42, 0.8)], glass),
        ):
            lathe(0, 0, 0, profile, paint, smooth=3)


def padlock():
    with place(turn=14):
        stroke([(-0.44, 0)] + [(x, z + 0.5) for x, z in around(0.44, 7, -90, 180)] + [(0.44, 0)], 0.13, SILVER)
        box(-0.75, -0.25, -0.95, 1.5, 0.5, 1.15, GOLD, 0.14)
        slab([(x, z - 0.24) for x, z in around(0.18, 12, 210, 300)] + [(0.13, -0.7), (-0.13, -0.7)], 0.02, INK, 0, y=0.25)


def key(paint=GOLD):
    with place(lean=-45):
        with facing(z=0.7):
            hoop(0.36, 0.12, paint)
        haft(-1, 0.3, 0.1, paint)
        for z in (-0.95, -0.6):
            box(0, -0.07, z, 0.42, 0.14, 0.2, paint, 0.04)


def envelope():
    with place(lean=-8, turn=10):
        box(-1, -0.1, -0.68, 2, 0.1, 1.36, PAPER.but('#ecd195'), 0.04)
        slab([(-0.97, -0.65), (0.97, -0.65), (0, 0.15)], 0.03, PAPER)
        slab([(-0.98, 0.66), (0.98, 0.66), (0, -0.2)], 0.09, IVORY, 0.02)
        with facing(0, 0.08, -0.1):
            coin(0, 0, 0, 0.28, 0.1, RUBY)


def goblet(paint=GOLD):
    with standing(0, 12):
        lathe(
            0,
            0,
            0,
            [(0.48, -0.85), (0.15, -0.65), (0.13, -0.3), (0.5, 0.05), (0.66, 0.85), (0.56, 0.85), (0, 0.3)],
            paint,
            smooth=4,
        )
        lathe(0, 0, -1.05, [(0.58, 0), (0.55, 0.22)], TIMBER, bevel=0.03)
        for s in (-1, 1):
            stroke([(s * 0.62, 0.65), (s * 0.95, 0.62), (s * 0.88, 0.18), (s * 0.45, -0.02)], 0.075, paint)
        ball(0, 0.54, 0.35, 0.16, RUBY)


def medal(ribbon=SAPPHIRE):
    for s in (-1, 1):
        slab([(s * 0.15, 1.5), (s * 0.78, 1.5), (s * 0.25, 0.4), (-s * 0.3, 0.4)], 0.05, ribbon, y=-0.25 + s * 0.03)
    with facing():
        coin(0, 0, -0.1, 0.72, 0.18)
    with place(0, 0.04, 0, scale=0.5):
        star(PALE_GOLD)


def crown(cloth=RUBY):
    with standing(0, 14):
        ball(0, 0, 0.3, 0.68, cloth, 0.85)
        lathe(0, 0, 0, [(0.74, -0.15), (0.78, 0.2)], GOLD, 36)
        hoop(0.76, 0.09, GOLD, -0.15)
        for i in range(6):
            with place(turn=i * 60), place(0, 0.72, 0.15, tip=14):
                slab([(-0.4, 0), (0.4, 0), (0, 0.68)], 0.07, GOLD, 0.02)
                ball(0, 0.03, 0.7, 0.11, IVORY)
                ball(0, 0.06, -0.08, 0.11, SAPPHIRE)


def scales():
    with standing(0, 12):
        lathe(0, 0, -0.9, [(0.45, 0), (0.42, 0.1), (0.12, 0.2), (0.08, 0.5), (0.08, 1.6), (0.15, 1.7), (0, 1.88)], GOLD)
        stroke([(-0.72, 0.55), (-0.36, 0.68), (0, 0.62), (0.36, 0.68), (0.72, 0.55)], 0.07, GOLD)
        for s, load in ((-1, RUBY), (1, JADE)):
            for x in (-0.32, 0.32):
                stroke([(s * 0.72, 0.55), (s * 0.72 + x, -0.15)], 0.025, GOLD)
            lathe(s * 0.72, 0, -0.38, [(0.1, 0), (0.3, 0.08), (0.4, 0.24), (0, 0.15)], GOLD)
            ball(s * 0.72, 0, -0.05, 0.21, load)


def chart():
    with place(lean=-6, tip=-12):
        sheet(lambda u, v: (u * 2 - 1, 0.12 * abs(u * 3 % 2 - 1), 0.72 - v * 1.44 + 0.1 * abs(u * 3 % 2 - 1)), PAPER, 3, 1, 0.04)
        for x, z, paint in ((-0.52, 0.28, EMERALD), (-0.24, -0.22, JADE), (0.34, -0.22, EMERALD), (0.06, 0.28, SAPPHIRE)):
            slab([(x + a, z + b) for a, b in around(0.31, 6)], 0.1, paint, 0.02, y=0.06)
    with place(0.5, 0.45, 0.5, scale=0.5):
        pin()


def spyglass():
    with place(lean=58, tip=22):
        for z, r, paint in ((-1, 0.17, GOLD), (-0.45, 0.24, SILVER), (0.1, 0.32, LEATHER)):
            lathe(0, 0, z, [(r, 0), (r + 0.03, 0.75)], paint)
            hoop(r + 0.03, 0.055, GOLD, z + 0.75)
        ball(0, 0, 0.84, 0.32, enamel('#8fdcff', 0.3), 0.3)


def magnifier():
    with place(lean=-42):
        disc(enamel('#b5e6fa', 0.2))
        haft(-2, -1.05, 0.17)
    stroke(around(0.58, 4, -80, 60), 0.06, IVORY.but(glow=0.6), 0.08)


def house(roof=CLAY):
    with standing(22, 14):
        home = wall(-0.6, -0.5, 0, 1.2, 1, 0.85, frame=TIMBER, bays=(2, 2), braces=False)
        with home.left():
            door(0.33, 0.05, 0.32, 0.58, steps=0)
            window(0.88, 0.32, 0.24, 0.28)
        gable_roof(-0.6, -0.5, 0.85, 1.2, 1, 0.75, roof, along='y', tile=0.26)


def keep(roof=SLATE):
    with standing(45, 14):
        tower(0, 0, 0, 0.5, 1, course=0.25, size=0.4)
        cone_roof(0, 0, 1.1, 0.7, 0.85, roof, tile=0.26)
        with place(turn=-45), place(0, 0.53, 0):
            door(0, 0, 0.36, 0.6, steps=0)


def street(stone=COBBLE):
    with standing(45, 42):
        box(-0.8, -0.8, -0.2, 1.6, 1.6, 0.2, GRASS, 0.05)
        for i in range(4):
            for j in range(2):
                box(-0.8 + i * 0.4, -0.46 + j * 0.47, -0.05, 0.37, 0.44, 0.16, stone.but('#e0cfae'), 0.05)


def plot():
    with standing(45, 38):
        box(-0.8, -0.8, -0.34, 1.6, 1.6, 0.3, EARTH, 0.05)
        for x in (-0.82, 0.02):
            for y in (-0.82, 0.02):
                box(x, y, -0.08, 0.8, 0.8, 0.14, GRASS, 0.05)


def cauldron():
    with standing(0):
        lathe(0, 0, 0, [(0.3, 0), (0.8, 0.25), (0.9, 0.7), (0.72, 1.1)], IRON.but('#4a4a68'), smooth=4)
        hoop(0.75, 0.1, IRON.but('#6a6c8c'), 1.1)
        for x, y, z, r in ((0, 0, 1.08, 0.7), (-0.2, 0, 1.2, 0.22), (0.3, 0.1, 1.2, 0.15), (0.15, 0, 1.65, 0.13)):
            ball(x, y, z, r, EMERALD.but('#7fe040', glow=0.35), 0.15 if r > 0.5 else 1)
        for x in (-0.5, 0.5):
            ball(x, 0.35, 0, 0.16, GOLD)


def drop(paint=SAPPHIRE):
    lathe(0, 0, 0, [(0, -0.8), (0.5, -0.62), (0.66, -0.15), (0.36, 0.45), (0, 1.1)], paint.but(glow=0.25), smooth=6)
    stroke([(-0.36, 0.05), (-0.42, -0.2), (-0.32, -0.42)], 0.05, IVORY.but(glow=0.6), y=0.55)


def sprout():
    lathe(0, 0, 0, [(0, -0.9), (0.45, -0.72), (0.52, -0.3), (0.25, 0.1), (0, 0.25)], GOLD, smooth=5)
    stroke([(0, 0.1), (0.04, 0.45)], 0.06, EMERALD)
    for s in (-1, 1):
        leaf(
            [(0, 0, 0.4), (s * 0.4, 0.05, 0.8), (s * 0.9, 0.1, 0.85)],
            0.5,
            EMERALD,
            side=(-s * 0.4, 0, 1),
            out=(0, 1, 0),
            thick=0.05,
        )


def rune(paint=SAPPHIRE):
    slab([(-0.6, 0.7), (0.1, 1), (0.68, 0.55), (0.6, -0.6), (-0.1, -1), (-0.7, -0.45)], 0.35, STONE.but('#8d8aa0'), 0.1, y=-0.35)
    for line in (
        [(-0.15, 0.58), (-0.15, -0.58)],
        [(-0.15, 0.55), (0.3, 0.2)],
        [(0.3, 0.2), (-0.15, -0.1)],
        [(-0.15, -0.1), (0.3, -0.5)],
    ):
        stroke(line, 0.075, paint.but(glow=0.9))


def fragments(paint):
    for x, z, lean, outline in (
        (-0.4, 0.3, 0, [(-0.5, -0.4), (0.1, 0.75), (0.45, -0.1)]),
        (0.5, 0.2, 20, [(-0.3, -0.3), (0, 0.6), (0.4, -0.4)]),
        (0, -0.5, 0, [(-0.6, -0.2), (0.1, 0.35), (0.6, -0.1), (0, -0.45)]),
    ):
        with place(x, 0, z, lean=lean):
            faceted(outline, 0.25, paint.but(glow=0.15))


def orb(paint=AMETHYST):
    ball(0, 0, 0.2, 0.75, paint.but(glow=0.25), seg=40)
    lathe(0, 0, -0.95, [(0.62, 0), (0.58, 0.12), (0.36, 0.28), (0.56, 0.58)], GOLD, smooth=3)
    sparkle(-0.22, 0.42, 0.34)


def bowl():
    with standing(0, 24):
        lathe(0, 0, 0, [(0.9, 0), (0.72, 0.55), (0.62, 0.55), (0.6, 0.3)], RUBY, 36, 0.03)
        for x, y in around(0.38, 7) + [(0, 0)]:
            ball(x, y, 0.75 - math.hypot(x, y) * 0.5, 0.22, LEATHER)
    with place(0, 0.95, -0.05, scale=0.2):
        heart(IVORY)


def drum():
    with standing(0, 24):
        lathe(0, 0, 0, [(0.8, 0), (0.8, 0.9)], RUBY, 36)
        lathe(0, 0, 0.9, [(0.78, 0), (0.78, 0.03)], IVORY, 36)
        for z in (0, 0.9):
            hoop(0.8, 0.08, GOLD, z)
        ring = around(0.84, 12)
        for i, (x, y) in enumerate(ring):
            tube([(x, y, 0.9 * (i % 2)), (*ring[i - 1], 0.9 - 0.9 * (i % 2))], IVORY, steps=1, radius=0.035)


def lyre():
    for s in (-1, 1):
        stroke([(0, -0.9), (s * 0.62, -0.55), (s * 0.62, 0.05), (s * 0.42, 0.6), (s * 0.68, 0.95)], 0.13, GOLD)
    stroke([(-0.45, 0.58), (0.45, 0.58)], 0.07, BARK)
    for x in (-0.22, 0, 0.22):
        stroke([(x, 0.58), (x, -0.85)], 0.028, IVORY)


def pennant(cloth=RUBY):
    haft(-1, 1, 0.06)
    ball(0, 0, 1.08, 0.12, GOLD)
    sheet(
        lambda u, v: (u * (1.15 + 0.3 * abs(2 * v - 1)), 0.12 * math.sin(u * 6), 0.95 - v * 0.95 - 0.1 * math.sin(u * 5)),
        cloth,
        14,
        4,
        0.04,
    )


def card():
    with place(lean=12):
        box(-0.66, -0.1, -0.95, 1.32, 0.1, 1.9, IVORY, 0.05)
        box(-0.54, 0, -0.83, 1.08, 0.02, 1.66, AMETHYST)
        sparkle(0, 0, 0.52, 0.03, GOLD)


def eye():
    rimmed(mirrored(smooth([(0, 0.6), (0.55, 0.42), (1.05, 0)]) + smooth([(1.05, 0), (0.55, -0.42), (0, -0.6)])[1:]), IVORY)
    with facing():
        ball(0, 0, 0.03, 0.42, SAPPHIRE, 0.3)
        ball(0, 0, 0.12, 0.2, INK, 0.3)


def speaker():
    slab([(-0.95, 0.32), (-0.55, 0.32), (0, 0.8), (0, -0.8), (-0.55, -0.32), (-0.95, -0.32)], 0.3, GOLD, 0.08)
    for r in (0.45, 0.85):
        stroke(around(r, 6, 45, 90), 0.09, GOLD, 0.15)


def quill():
    leaf([(-0.5, 0, -0.5), (0, 0, 0.25), (0.8, 0, 1)], 0.62, IVORY, side=(1, 0, -0.8), out=(0, 1, 0), rib=GOLD, thick=0.05)
    tube([(-0.8, 0, -1, 0.01), (-0.66, 0, -0.76, 0.07), (-0.45, 0, -0.42, 0.05)], GOLD)


def waste_bin():
    with standing(0, 14):
        plate(spiked(12, 0.64, 0.58), -0.85, 1.35, SILVER)
        lathe(0, 0, 0.5, [(0.76, 0), (0.76, 0.14), (0.2, 0.3), (0.12, 0.5)], SILVER, bevel=0.03)


def doorway():
    with place(scale=2.5):
        door(0, 0, 0.5, 0.72, OAK, STONE, steps=0)
