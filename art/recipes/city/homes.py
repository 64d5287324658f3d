"""Residences, workshops and the workers' huts."""
from . import elves, humans
from .props import *


@building('R_Humans_Residential', (2, 2))
def human_residence(tier, roof=CLAY, spire=SLATE, ridge='x'):
    humans.ground(2, 2)
    if tier == 1:
        humans.house(0.3, 0.3, 1.15, 0.98, 't', THATCH, entrance=0.7)
        path(0.95, 1.42, 0.42, 0.45)
        box(0.25, 1.5, FLOOR, 0.58, 0.26, 0.04, EARTH)
        for i in range(3):
            ball(0.35 + i * 0.19, 1.63, 0.15, 0.075, CLAY.but('#f08a2c'), 0.8, 12)
        with at(1.68, 0.75, -90):
            log_pile(2, 0.26, 0.06)
        bush(1.65, 1.55, flowers=YELLOW)
    elif tier == 2:
        humans.house(0.3, 0.28, 1.4, 1.05, 't', roof, ridge, dormers=1, pitch=0.9)
        path(0.8, 1.45, 0.42, 0.42)
        bush(0.42, 1.62, flowers=RED)
        barrel(1.6, 1.6, FLOOR, 0.11, 0.26)
        fence([(1.3, 1.85), (1.84, 1.85), (1.84, 1.4)], CREAM, 0.22)
    else:
        humans.house(0.3, 0.3, 1.3, 1.05, 'st', roof, ridge, entrance=0.1, dormers=1)
        humans.turret(1.5, 1.35, 0.27, 1.6, spire)
        path(0.3, 1.45, 0.63, 0.42)
        bush(1.08, 1.68, r=0.12, flowers=ROSE)
        humans.lamp(0.22, 1.76)
    if tier < 3:
        fence([(0.15, 1.3), (0.15, 1.85), (0.72, 1.85)], PLANK if tier == 1 else CREAM, 0.22)


@building('R_Elves_Residential', (2, 2))
def elf_residence(tier, roof=TEAL, spire=GOLDLEAF):
    elves.ground(2, 2)
    stepping_stones([(1.02, 1.62), (1.1, 1.78)])
    if tier == 1:
        elves.pod(0.92, 0.92, 0.47, 0.78, TEAL.but('#4fb070'), walls=PALEWOOD)
        effect('breath', 0.92, 0.92, 2.05)
        mushroom(1.62, 1.2, 1.3)
        mushroom(1.55, 1.48, 0.9)
    elif tier == 2:
        elves.pod(1.42, 0.58, 0.3, 0.66, roof, entrance=False)
        elves.pod(0.85, 0.95, 0.5, 1.1, roof)
        effect('breath', 0.85, 0.95, 2.4)
        bush(1.6, 1.45, paint=JADE, flowers=CREAM)
    else:
        elves.turret(1.48, 0.58, 0.22, 1.5, spire)
        elves.pod(0.88, 0.95, 0.55, 0.98, roof, levels=2)
        effect('breath', 0.88, 0.95, 3.0)
        elves.lamp(1.55, 1.55)
    bush(0.38, 1.58, r=0.12, paint=JADE, flowers=ROSE)


for size in (2, 3):
    sprite(
        f'city/buildings/R_Humans_Residential_{size}_b', cells=(2, 2), args=(size, CLAY.but('#e39a34'), CLAY, 'y'), quality=84
    )(human_residence)


def _smithy(people, tier):
    stones(1.22, 0.3, FLOOR, 0.55, 0.62, 0.34, BRICK, 0.11, 0.18)
    box(1.3, 0.6, 0.38, 0.4, 0.26, 0.05, FIRE)
    if people is humans:
        chimney(1.3, 0.26, 0.4, 0.25 + 0.5 * tier, 0.3, BRICK)
    else:
        lathe(1.5, 0.5, 0.38, [(0.24, 0), (0.2, 0.25), (0.1, 0.4 + 0.3 * tier), (0.13, 0.5 + 0.3 * tier)], COPPER, 14, smooth=3)
        effect('breath', 1.5, 0.5, 0.88 + 0.3 * tier)
    effect('embers', 1.5, 0.73, 0.44)
    with at(1.42, 1.42, -20):
        anvil()
    barrel(1.72, 1.12, FLOOR, 0.1, 0.24, fill=WATER)


@building('P_Humans_Workshop', (2, 2))
def human_workshop(tier):
    """An open shed, a house with an awning, a tall house with a stair turret. The forge fills the right half of the yard."""
    humans.ground(2, 2, SAND)
    if tier == 1:
        humans.shed(0.26, 0.32, 0.8, 0.98, 0.62, SLATE, 'y')
        with at(0.66, 0.72, -90):
            table(0.6, 0.26, 0.26)
            with place(0, 0, 0.3, lean=-90, scale=0.3):
                hammer()
        crate(0.3, 0.36, FLOOR, 0.24)
        sign, face = 0.7, 1.36
    elif tier == 2:
        sign, face = humans.house(0.24, 0.24, 0.92, 1.12, 't', SLATE, 'y', 0.2, smoke=False, flowers=None) + 0.22, 1.46
        with at(0.72, 1.38, z=FLOOR + 0.02):
            awning(0.5, 0.34, 0.72, BLUE)
    else:
        sign, face = humans.house(0.3, 0.24, 0.88, 1.1, 'st', SLATE, 'y', 0.75, smoke=False, flowers=None) + 0.24, 1.5
        humans.turret(0.32, 1.36, 0.2, 1.15, CLAY)
    with place(0.7, face, sign), moving(shade=True, lean=90 * moment()):
        cog(0.15 + 0.04 * tier)
    _smithy(humans, tier)
    humans.person(1.08, 1.76, CREAM, turn=60)


@building('P_Elves_Workshop', (2, 2))
def elf_workshop(tier, roof=TEAL.but('#2f8fc0')):
    """A tent of leaves between saplings, a hall, a hall with a tower."""
    elves.ground(2, 2)
    if tier == 1:
        elves.shed(0.3, 0.34, 0.74, 0.94, 0.66, roof, 'y')
        with at(0.66, 0.78, -90):
            table(0.6, 0.26, 0.26, PALEWOOD)
            crystals(0.2, MINT, 3)
        sign, face = 0.72, 1.42
    else:
        if tier == 3:
            elves.turret(0.42, 1.42, 0.17, 1.25, GOLDLEAF)
        sign, face = elves.dwelling(0.32, 0.28, 0.84, 1.1, tier, roof, 'y') + 0.2, 1.5
    with place(0.73, face, sign), moving(shade=True, lean=90 * moment()):
        cog(0.15 + 0.04 * tier, COPPER.but('#d9772e', metal=0.2))
    _smithy(elves, tier)
    elves.person(1.1, 1.76, VIOLET)


def _builders_yard(people, tier, x, y):
    """Timber, stone and one more worker with each tier, around (x, y)."""
    with at(x - 0.55, y + 0.3):
        plank_stack(1 + tier, 0.6)
    with at(x + 0.45, y + 0.2, -90):
        block_pile(BRICK if people is humans else WHITESTONE, 2 + tier // 2, 0.16)
    cloth = BLUE if people is humans else GREEN
    if tier == 1:  # without a crane, he drives nails
        with swaying(x + 0.05, y + 0.35, 0, start=0.25, lean=5):
            figurine(x + 0.05, y + 0.35, FLOOR, 0.4, cloth, hat=YELLOW, elf=people is elves, pose=('hip', 'grip'))
            with place(x + 0.015, y + 0.47, FLOOR + 0.21), moving(24, lean=-56 + 24 * math.cos(math.tau * moment())):
                with place(z=-0.07, scale=0.3):
                    hammer()
        return
    for dx, dy in ((0.05, 0.35), (-0.1, -0.15), (0.35, -0.3))[:tier]:
        people.person(x + dx, y + dy, cloth, YELLOW)


def _hammers(x, y, z):
    for s in (-1, 1):
        with place(x - s * 0.16, y + 0.02 * s, z, lean=s * 42, scale=0.68):
            hammer()


@building('Z_Humans_WorkerHut', (2, 3))
def human_worker_hut(tier):
    humans.ground(2, 3, SAND)
    eaves = humans.house(0.26, 0.28, 1.1, 1.3, ('p', 't', 'st')[tier - 1], CLAY.but('#5f9a48'), 'y', 0.2, dormers=int(tier > 1))
    _hammers(0.81, 1.72, eaves - 0.05)
    if tier == 1:
        ladder((1.78, 1.0, FLOOR), (1.44, 1.0, 1.0))
    else:
        with at(1.66, 1.25, -80):
            crane(1 + 0.3 * tier, 0.6, PALEWOOD, BRICK, hoisting=True, slewing=False)
    with at(1.62, 0.55):
        log_pile(2, 0.55)
    _builders_yard(humans, tier, 1.1, 2.3)


@building('Z_Elves_WorkerHut', (3, 3))
def elf_worker_hut(tier):
    elves.ground(3, 3)
    roof = TEAL.but('#74ae3c')
    if tier == 3:
        elves.pod(2.2, 0.75, 0.4, 1.1, roof, entrance=False)
    else:
        round_tree(2.3, 0.7, FLOOR, 0.8 + 0.2 * tier, JADE)
    eaves = elves.dwelling(0.4, 0.38, 1.15, 1.45, tier, roof, 'y')
    _hammers(0.97, 1.93, eaves - 0.05)
    if tier > 1:
        with at(2.35, 1.6, -20):
            crane(0.7 + 0.3 * tier, 0.45, BARK, WHITESTONE, hoisting=True, slewing=False)
    else:
        with at(2.25, 1.55):
            cart(PALEWOOD)
            heap_of(WHITESTONE, 0.17, 8, 0.28)
    stepping_stones([(1.25, 2.1), (1.0, 2.4), (0.95, 2.72)])
    bush(0.42, 2.45, paint=JADE, flowers=YELLOW)
    _builders_yard(elves, tier, 2.05, 2.3)
