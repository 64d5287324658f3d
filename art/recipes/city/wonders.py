"""The ancient wonders. Rune stones gather around them as they grow."""
from . import elves, humans
from .props import *

NIGHT = TEAL.but('#3558b8')
AMETHYST = glass('#c58bff', 0.7)


def rune_stone(h, paint, light):
    """A standing stone with a lit sign on its front."""
    lathe(0, 0, 0, [(0.17, 0), (0.15, h * 0.7), (0.06, h)], paint, 5, 0.02)
    with place(0, 0.15, h * 0.42):
        beam((-0.03, 0, -0.1), (-0.03, 0, 0.12), 0.035, light)
        beam((-0.03, 0, 0.12), (0.06, 0, 0.04), 0.03, light)
        beam((0.06, 0, 0.04), (-0.03, 0, -0.02), 0.03, light)


def wonder(base, size, stone, light, ground=elves.ground):
    def register(heart):
        building(base, (size, size), heart, size, stone, light, ground)(raised)
        return heart

    return register


def raised(heart, size, stone, light, ground, tier):
    ground(size, size)
    heart(tier)
    near, far = 0.34, size - 0.34
    places = [(near, far), (far, near), (far, far)] if tier == 1 else [(near, far), (far, near), (far, far), (near, near)]
    for x, y in places:
        with at(x, y, 0 if y == far else -90):
            rune_stone(0.55 + 0.2 * tier, stone, light)
        if tier > 1:
            with at(x, y):
                ring(0.26, 0.03, GILT, 0.02)
    if tier == 3:
        for x, y in ((near, size / 2), (size / 2, near)):
            with at(x, y):
                crystals(0.55, light)
        sparkles(size / 2, size / 2, size * 0.6, size * 0.4, 4 * size, glass('#fff0b0', 1))


def flames():
    """Flames that lick up in a lantern, low ones around high ones."""
    for i, (x, y) in enumerate(around(7, 0.2) + around(6, 0.34, 0.3)):
        wide, high = (0.16, 0.5 + 0.12 * (i % 3)) if i < 7 else (0.1, 0.5)
        with appearing(20) as now:
            wave = math.tau * (now + i * 0.381)
            with place(x, y, 0, lean=5 * math.cos(wave), scale=(1, 1, 0.85 + 0.22 * math.sin(wave))):
                lathe(0, 0, 0, [(wide * 0.8, 0), (wide, 0.14), (0, high)], GLOW if i < 7 else FIRE, 8, smooth=2)


@wonder('W_All_Beacon', 4, MASONRY, GLOW)
def beacon(tier):
    """A stair winds up to a fire that never goes out. It begins as a bowl on a stump, and ends under a dome of gold."""
    h = (1.25, 2.35, 3.0)[tier - 1]
    with at(1.85, 1.85):
        lathe(0, 0, 0, [(1.3, 0), (1.3, 0.1), (1.16, 0.1), (1.16, 0.2), (1.0, 0.2), (1.0, 0.3)], ELFSTONE, 40, 0.015)
        lathe(0, 0, 0.3, [(0.82, 0), (0.6, h * 0.5), (0.48, h), (0.72, h + 0.22), (0.72, h + 0.3)], MARBLE, 36, 0.01)
        steps = round(h * 10)
        for i in range(steps):
            share = i / steps
            with place(turn=-i * 25 - 20), place(0, 0.86 - 0.36 * share, 0.3 + h * share):
                box(-0.17, -0.12, 0, 0.34, 0.26, 0.09, MASONRY, 0.012)
        with place(z=h + 0.6):
            ring(0.7, 0.05, GILT, 0)
            if tier == 1:
                lathe(0, 0, 0, [(0.2, 0), (0.52, 0.24), (0.52, 0.32), (0.42, 0.32)], COPPER, 12, 0.012)
                heap_of(EMBERS.but('#d8461a', grain='plain', glow=0.6, mottle=1.6), 0.46, 6, 0.3)
                effect('blaze', 0, 0, 0.36)
                effect('embers', 0, 0, 0.6)
            else:
                for x, y in around(6, 0.62):
                    rod((x, y, 0), (x * 0.8, y * 0.8, 0.75), 0.035, GILT)
                dome = BLUE if tier == 2 else GILT
                lathe(0, 0, 0.72, [(0.62, 0), (0.5, 0.16), (0.12, 0.5), (0, 0.62)], dome, 24, 0.01)
                ball(0, 0, 1.42, 0.09, GILT)
                lathe(0, 0, 0, [(0.26, 0), (0.34, 0.14), (0.2, 0.42), (0, 0.7)], GLOW, 18)
                flames()
        if tier == 3:
            with place(z=1.75):
                lathe(0, 0, 0, [(0.6, -0.2), (0.86, 0), (0.86, 0.07), (0.6, 0.07)], MARBLE, 32, 0.01, caps=False)
                for x, y in around(8, 0.78, 0.2):
                    lantern(x, y, 0.07, 1.3)
                ring(0.86, 0.03, GILT, 0.1)
        with place(0, 0.86, 0.3):
            door(0, 0, 0.4, 0.66, BLUE, GILT, steps=0)
    stepping_stones([(2.05, 3.15), (2.15, 3.5), (2.3, 3.8)])


@wonder('W_All_Orrery', 4, ELFSTONE, MINT)
def orrery(tier):
    """Golden rings turn about a small sun."""
    with at(1.9, 1.9):
        lathe(0, 0, 0, [(1.35, 0), (1.35, 0.08), (1.2, 0.08), (1.2, 0.18)], NIGHT, 44, 0.015)
        plate(star(1.05, 12, 0.55), 0.18, 0.02, GILT, 0)
        lathe(0, 0, 0.18, [(0.5, 0), (0.3, 0.2), (0.2, 0.75), (0.34, 1.0), (0.34, 1.08)], MARBLE, 28, 0.01)
        with place(z=(1.62, 2.05, 2.35)[tier - 1]):
            ball(0, 0, 0, (0.24, 0.36, 0.48)[tier - 1], GLOW)
            effect('sparkles', 0.3, 0.3, 0)
            for i in range(2 * tier - 1):
                radius = 0.56 + 0.22 * i
                with place(turn=40 * i, tip=62 - 26 * i):
                    ring(radius, 0.045, GILT, 0)
                    for side in (0, 180) if i == 0 else (0,):
                        # A pair of moons circles on the innermost ring.
                        with place(turn=70 + 95 * i + side), turning(19, turn=180) if i == 0 else place(), place(0, radius, 0):
                            ball(0, 0, 0, 0.1 + 0.02 * (i % 3), (BLUE, RED, AMETHYST, MINT, CREAM)[i])
        for turn in (0, 120, 240):
            with place(turn=turn):
                tube([(0, 1.12, 0.16, 0.05), (0, 1.2, 0.8, 0.045), (0, 0.75, 1.25, 0.04), (0, 0.3, 1.15, 0.03)], GILT)
    stepping_stones([(2.1, 3.25), (2.2, 3.6)])


@wonder('W_All_Spring', 4, STONE, AMETHYST)
def spring(tier):
    """Water climbs from stone to floating stone."""
    with at(1.95, 1.95):
        basin(1.35, 0.3, MARBLE)
        lathe(0, 0, 0.2, [(0.7, 0), (0.62, 0.35), (0.74, 0.5), (0.74, 0.56)], MARBLE, 32, 0.01)
        lathe(0, 0, 0.76, [(0.64, 0), (0.64, 0.02)], WATER)
        top = 0.95
        for i in range(2 * tier - 1):
            radius = 0.5 - 0.07 * i
            top += 0.62
            lathe(0, 0, top, [(0.08, -0.3), (radius, 0), (radius, 0.1), (radius - 0.08, 0.1)], STONE, 9, 0.02)
            lathe(0, 0, top + 0.09, [(radius - 0.09, 0), (radius - 0.09, 0.02)], WATER)
            for x, y in around(3, radius, 40 * i):
                tube([(x, y, top + 0.1, 0.05), (x * 1.15, y * 1.15, top - 0.1, 0.06), (x * 1.2, y * 1.2, top - 0.6, 0.08)], WATER)
                for side in (-0.6, 0, 0.6):  # along the side that you see
                    way = []
                    for by, up, wide in ((1.2, -0.55, 0.08), (1.15, -0.1, 0.06), (1, 0.1, 0.05)):
                        way.append((x * by + wide * (0.6 + 0.7 * side), y * by + wide * (0.6 - 0.7 * side), top + up + 0.4 * wide))
                    drops(way, 0.018, x + side, 1)
        with place(z=top + 0.12):
            crystals(0.35 + 0.2 * tier, AMETHYST)
            effect('sparkles', 0, 0, 0.3)
        for x, y in ((1.05, 0.3), (0.3, 1.05)):
            effect('ripples', x, y, 0.26)
        for x, y in around(7, 1.05, 15):
            lathe(x, y, 0.3, [(0.12, 0), (0.12, 0.012)], FOLIAGE, 10)
    bush(3.4, 2.2, flowers=CREAM)
    bush(2.2, 3.45, flowers=ROSE)


@wonder('W_Humans_Organ', 4, MASONRY, GLOW, humans.ground)
def organ(tier):
    """Pipes as tall as a church before a painted wall. The sails above them pump the wind."""
    high = 1.5 + 0.35 * tier

    def wall(wide, tall):
        top = [(wide * math.cos(k * math.pi / 14), tall * (0.62 + 0.38 * math.sin(k * math.pi / 14))) for k in range(15)]
        return [(wide, 0), *top, (-wide, 0)]

    with at(0.55, 0.75):
        box(0, 0, 0, 2.9, 1.7, 0.14, MASONRY, 0.03)
        box(0.15, 0.1, 0.14, 2.6, 1.35, 0.14, MARBLE, 0.03)
        with place(1.45, 0.2, 0.28):
            slab(wall(1.32, high), 0.42, OAK, 0.03)
            slab(wall(1.14, high * 0.92), 0.05, BLUE if tier < 3 else VIOLET, 0.01, y=0.42)
            count = 7 + 2 * tier
            for i in range(count):
                side = 2 * i / (count - 1) - 1
                h, r = high * (0.86 - 0.42 * abs(side) ** 1.5), 0.92 / count
                with place(side * 1.02, 0.62 + 0.16 * (1 - side * side), 0.1):
                    lathe(0, 0, 0, [(0.03, 0), (r, 0.2), (r, h), (r - 0.02, h), (r - 0.02, h - 0.04)], BLADE if i % 2 else GILT, 18)
                    box(-r * 0.6, r * 0.8, 0.24, r * 1.2, 0.03, 0.07, INK, 0)
            box(-0.5, 1.02, 0, 1, 0.3, 0.36, OAK, 0.03)
            box(-0.44, 1.14, 0.36, 0.88, 0.17, 0.03, CREAM, 0.005)
            with place(0, 0.3, high + 0.08):
                ball(0, 0, 0, 0.1, GILT)
                sails = 4 + 2 * (tier == 3)
                for k in range(sails):
                    with place(0, 0.12, 0), turning(18, lean=720 / sails), place(lean=20 + k * 360 / sails):
                        box(-0.03, 0, 0, 0.06, 0.03, 0.62, OAK, 0.005)
                        box(0.03, 0, 0.14, 0.17, 0.02, 0.46, (RED, CREAM)[k % 2], 0.01)
        for x in (0.12, 2.78) if tier > 1 else ():
            lathe(x, 0.42, 0.14, [(0.17, 0), (0.15, 1.2 + 0.25 * tier), (0.21, 1.3 + 0.25 * tier)], MARBLE, 20, 0.01)
            cone_roof(x, 0.42, 1.42 + 0.25 * tier, 0.25, 0.55, BLUE)
        humans.person(1.45, 1.6, RED)
    bunting((0.5, 2.6, 1.3), (3.5, 2.6, 1.3), RED, YELLOW, BLUE) if tier == 3 else None
    flower_bed(0.5, 2.6, 1.1, 0.35, RED, YELLOW)
    flower_bed(2.4, 2.6, 1.1, 0.35, BLUE, CREAM)
    humans.person(2.6, 3.3, BLUE)
    humans.lamp(1.5, 3.5)


@wonder('W_Elves_Crown', 4, ELFSTONE, MINT)
def crown(tier):
    """The oldest tree wears a city of lanterns."""
    elves.great_tree(1.75, 1.75, 2.1 + 0.3 * tier, 1.35, (JADE, AUTUMN, BLOSSOM)[tier - 1])
    with at(1.75, 1.75):
        for i, (x, y) in enumerate(around(4 + 2 * tier, 0.95, 20)):
            low = 1.5 + 0.35 * (i % 3)
            lantern(x, y, low, 1.2, MINT, GOLDLEAF, (2.3 + 0.3 * tier - low) / 1.2 - 0.22)  # its string ends among the leaves
            if i % 3 < 2 and x + y > -0.5:  # the others hang behind leaves
                effect('glimmer_mint', x, y, 1.61 + 0.35 * (i % 3))
        effect('motes', 0.9, 0.9, 0.5)
    elves.pod(2.95, 1.2, 0.42, 0.75, TEAL)
    elves.pod(1.2, 2.95, 0.36, 0.6, TEAL, entrance=False)
    stepping_stones([(2.2, 2.6), (2.45, 3.0), (2.5, 3.5)])
    elves.lamp(1.9, 3.4)
    elves.person(2.9, 2.8, CREAM)
