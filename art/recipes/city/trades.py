"""Buildings that both peoples have: one layout, built in each people's manner.

A manufactory is known by one outsized thing of its trade and by the colour of its roofs.
"""
from . import elves, humans
from .props import *

SITE = (3, 3)


def yard(people, tier, soil=None):
    """The ground of a manufactory: bare at first, then paved ever wider, at last with a lamp. Only humans wear the grass away."""
    people.ground(3, 3, soil if people is humans else None)
    if tier > 1:
        paving(
            0.2, 0.2, 2.6, 2.6, FLOOR - 0.005, people.PAVING, 0.2, lambda x, y: math.hypot(x - 1.65, y - 1.75) < 0.3 + 0.36 * tier
        )
    bush(2.68, 0.33, r=0.13, paint=people.LEAVES, flowers=CREAM)
    if tier == 3:
        people.lamp(0.26, 2.72)
    else:
        bush(0.3, 2.7, r=0.1, paint=people.LEAVES, flowers=YELLOW)


def works(people, x, y, w, d, tier, roof, along='x'):
    """Where a manufactory works: first under an open roof, among crates, then in a house as fine as its tier."""
    if tier > 1:
        return people.dwelling(x, y, w, d, tier, roof, along)
    people.shed(x + 0.06, y + 0.04, w - 0.12, d - 0.08, 0.72, roof, along)
    crate(x + 0.14, y + 0.12, FLOOR, 0.3, people.WOOD)
    crate(x + 0.2, y + 0.16, FLOOR + 0.3, 0.2)
    with at(x + w * 0.62, y + d * 0.6):
        table(0.42, 0.24, 0.24)
        sack(0.05, 0, 0.24, 0.07)


def trade(base, cells, human_roof, elf_roof):
    """The function is called with (people, roof, tier); `base` has {} for the people's name."""

    def register(build):
        building(base.format(humans.NAME), cells, humans, human_roof)(build)
        building(base.format(elves.NAME), cells, elves, elf_roof)(build)
        return build

    return register
