"""What all city recipes share: paints, placing, and the registering of buildings."""
import math

from kit import *

FLOOR = 0.06  # the top of a pad

MASONRY = STONE.but('#d6c09c', tint=0.13, glow=0.04)
BRICK = STONE.but('#b9694a')
CRAG = STONE.but('#a59888')
LIMEWASH = PLASTER.but(glow=0.2)
WHITESTONE = ELFSTONE.but('#f3e6c9', glow=0.04)
MARBLE = ELFSTONE.but('#ece2cc', grain='stone', mottle=0.09, tint=0.07)
FLAGSTONE = COBBLE.but('#c2ae88', tint=0.11)
ELFPAVING = ELFSTONE.but('#bdb799', tint=0.09)
SAND = EARTH.but('#bd9e6c', mottle=0.08, tint=0)
LAWN = GRASS.but('#84a552', sheen=0, tint=0)
MOSS = LAWN.but('#7aa363')
PALEWOOD = PLANK.but('#e9c284', glow=0.07)
BOARD = PLANK.but('#d29552', glow=0.08)
OAK = TIMBER.but('#93582d')
GILT = BRASS.but('#ffc63e', metal=0.25, rough=0.35, glow=0.08)
COPPER = BRASS.but('#e58a4c')
BLADE = STEEL.but('#c4d4e6', metal=0.45, rough=0.35)
FIRE = GLOW.but('#ff7a1e', glow=1.5)
EMBERS = FIRE.but('#e8501c', grain='stone', glow=0.8, rough=0.9, mottle=0.8, tint=0.35, edge=0)  # what a fire leaves at rest
MINT = ELFGLOW.but('#7fecd0', glow=0.6)
SMOKE = CREAM.but('#f3eee8', glow=0.15, bump=0)
ROSE = RED.but('#f08fb0')
VIOLET = RED.but('#8a55cf')
YELLOW = RED.but('#f5bd36')
GREEN = RED.but('#3f9a4a')
JADE = FOLIAGE.but('#45a35c')
BLOSSOM = FOLIAGE.but('#f3a3bd', tint=0.14)
AUTUMN = FOLIAGE.but('#f2b83a', tint=0.18)


def at(x, y, turn=0, scale=1, z=FLOOR):
    """Stand on the pad. A thing faces the lower left; turned by -45 it faces the viewer, by -90 the lower right."""
    return place(x, y, z, turn=turn, scale=scale)


def glass(colour, glow=0.3):
    return Paint(colour, rough=0.12, glow=glow, mottle=0.05, bump=0, tint=0.12, edge=0.9)


def around(count, radius, start=0):
    """Points (x, y) on a circle."""
    return [
        (radius * math.cos(start + i * math.tau / count), radius * math.sin(start + i * math.tau / count)) for i in range(count)
    ]


def rod(a, b, radius, paint):
    tube([a, b], paint, 10, 1, radius)


def ring(radius, thick, paint, z=0):
    lathe(0, 0, z, [(radius + a, b) for a, b in around(8, thick, math.pi) + [(-thick, 0)]], paint, 32, caps=False)


def star(radius, points=5, inner=0.45):
    turns = [(i * math.pi / points, radius * (inner if i % 2 else 1)) for i in range(2 * points)]
    return [(r * math.sin(a), r * math.cos(a)) for a, r in turns]


def building(base, cells, *args, tiers=3, look=''):
    """Register a function (*args, tier) as the pictures of one building. look: '_b' or '_c' for further looks of the same."""

    def register(build):
        for tier in range(1, tiers + 1):
            sprite(f'city/buildings/{base}_{tier}{look}', cells=cells, args=(*args, tier), quality=84)(build)
        return build

    return register
