"""What the constructs make and bring."""
from .layout import *
from .signs import gear


def cogwheels():
    fitted((gear, GOLD), -0.28, 0.24, 1.5)
    fitted((gear, COPPER), 0.5, -0.5, 1.0, 0.5, 20)


def mainspring():
    turns = [(0.16 + 0.78 * i / 60, i * 0.36) for i in range(61)]
    stroke([(r * math.cos(a), r * math.sin(a)) for r, a in turns], 0.065, SILVER, steps=2)
    ball(0, 0.05, 0, 0.2, GOLD)


def lens():
    with facing():
        hoop(0.78, 0.15, GOLD)
        lathe(0, 0, -0.05, [(0.74, 0), (0.6, 0.12), (0, 0.2)], enamel('#56bdf2', 0.25), smooth=3)
    stroke([(-0.42, 0.18), (-0.3, 0.38), (-0.08, 0.48)], 0.06, IVORY, 0.22)
    stroke([(0.6, -0.6), (0.95, -0.95)], 0.16, OAK)


icons('constructs', 'ui/icons/ui_icon_res_', {'cogwheels': cogwheels, 'mainsprings': mainspring, 'lenses': lens})
