"""Further looks of the workshops: a joinery and a pottery, each in a house of its own kind."""
from . import elves, humans
from .props import *

BLUEGREY, INDIGO = SLATE.but('#54708a'), SLATE.but('#4a5fa8')
FERNBLUE, LILAC = TEAL.but('#3f8fa8'), TEAL.but('#5f7fc8')


def workshop(look):
    """The function is called with (people, tier)."""

    def register(build):
        for people in (humans, elves):
            building(f'P_{people.NAME}_Workshop', (2, 2), people, look=look)(build)
        return build

    return register


@workshop('_b')
def joinery(people, tier):
    """A long roof along the street. Logs come in at the back and leave as planks and wheels."""
    people.ground(2, 2, SAND if people is humans else None)
    roof = BLUEGREY if people is humans else FERNBLUE
    if tier == 1:
        people.shed(0.3, 0.3, 1.35, 0.62, 0.68, roof, 'x')
        with at(0.7, 0.62):
            log_pile(2, 0.5, 0.075)
        with at(1.28, 0.62):
            table(0.5, 0.26, 0.26)
    elif people is humans:
        humans.house(0.26, 0.26, 1.42, 0.82, ('p', 'tp')[tier - 2], roof, 'x', 0.5, tier - 1, smoke=False, flowers=None)
    else:
        elves.hall(0.3, 0.28, 1.3, 0.82, (0.84, 1.35)[tier - 2], roof, 'x', PALEWOOD)
    with at(1.32, 1.42, -8):
        plank_stack(1 + tier, 0.6)
        with swinging(24, y=0.1), place(-0.15, 0.16 if tier > 1 else 0, 0.06 + 0.075 * tier):  # clear of the wall
            _saw()
    with at(0.42, 1.62, -70):
        log_pile(1 + tier, 0.42, 0.068)
    with at(1.74, 1.2, -60):
        wheel(0.17) if people is humans else wheel(0.17, SILVERBARK, 6)
    if tier == 3:
        with at(0.3, 1.3, 20):
            crane(1.35, 0.42, people.WOOD, BOARD)
    people.person(0.9, 1.74, GREEN, turn=60)


def _saw():
    """A frame saw that stands in its cut, its blade along y."""
    box(-0.01, -0.3, 0, 0.02, 0.6, 0.06, BLADE, 0)
    for y in (-0.3, 0.3):
        beam((0, y, -0.03), (0, y, 0.26), 0.045, RED)
    beam((0, -0.3, 0.17), (0, 0.3, 0.17), 0.035, OAK)


@workshop('_c')
def pottery(people, tier):
    """A round house, which grows upwards, beside its kiln."""
    people.ground(2, 2, SAND if people is humans else None)
    if people is humans:
        high = (0.62, 0.98, 1.62)[tier - 1]
        r = 0.46
        lathe(0.74, 0.84, FLOOR, [(r + 0.03, 0), (r + 0.03, 0.16), (r, 0.18), (r, high)], LIMEWASH, 32, 0.01)
        for turn in (-100, -45, 10):
            with place(0.74, 0.84, FLOOR, turn=turn):
                for x in (-0.2, 0.2):
                    beam((x, r * 0.92, 0.18), (x, r * 0.92, high), 0.06, OAK)
                with place(0, r - 0.015, 0):
                    if turn == 10:
                        door(0, 0.04, 0.3, 0.5, PLANK, OAK, steps=1, step_paint=MASONRY)
                    else:
                        window(0, 0.26, 0.15, 0.24, frame=OAK)
                    if tier == 3:
                        window(0, 0.98, 0.15, 0.3, frame=OAK)
        with place(0.74, 0.84, FLOOR):
            ring(r + 0.01, 0.03, OAK, high - 0.03)
            if tier == 3:
                ring(r + 0.01, 0.03, OAK, 0.8)
        cone_roof(0.74, 0.84, FLOOR + high, r + 0.17, 0.78, INDIGO, tile=0.15, finial=CLAY)
    else:
        elves.pod(0.74, 0.84, 0.46, (0.6, 0.85, 0.9)[tier - 1], LILAC, 1 + tier // 3, PALEWOOD if tier == 1 else WHITESTONE)
    _kiln(people, tier)
    people.person(0.98, 1.76, CLAY if people is humans else CREAM, turn=60)


def _kiln(people, tier):
    r, paint = 0.27 + 0.035 * tier, BRICK if people is humans else SILVERBARK.but('#c8a27c', grain='stone')
    with at(1.46, 0.6):
        lathe(
            0,
            0,
            0,
            [(r, 0), (r * 1.05, 0.2), (r * 0.8, 0.45), (r * 0.3, 0.5 + 0.14 * tier), (r * 0.36, 0.62 + 0.2 * tier)],
            paint,
            20,
            smooth=3,
        )
        with place(turn=-45):
            slab(arch(0.24, 0.18, 0.28), 0.03, FIRE, y=r)
            effect('glimmer', 0, r, 0.12)
    smoke(1.46, 0.6, 0.7 + 0.2 * tier)
    for i in range(2 + 2 * tier):
        with at(1.2 + 0.2 * (i % 3), 1.2 + 0.22 * (i // 3), scale=1 + 0.2 * (i % 2)):
            lathe(
                0,
                0,
                0,
                [(0.05, 0), (0.09, 0.08), (0.05, 0.16), (0.065, 0.19)],
                (CLAY, CREAM, SLATE if people is humans else TEAL)[i % 3],
                12,
                smooth=2,
            )
