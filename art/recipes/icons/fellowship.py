"""Those who have found each other."""
from PIL import ImageFilter

from ..city import humans
from ..city.companies import campfire, marquee
from ..city.props import *

AROUND_A_FIRE = Stage(45, 24, size=(860, 600), fill=0.97, samples=32, soft=1.35)


def trimmed(picture):
    """Without the last blades of its meadow."""
    return picture.crop(picture.getchannel('A').point(lambda cover: 255 * (cover > 160)).filter(ImageFilter.MinFilter(9)).getbbox())


@sprite('ui/gathering', AROUND_A_FIRE, finish=trimmed, quality=84)
def gathering():
    """Both peoples around a fire, before their tents."""
    humans.ground(4, 4)
    with at(2.1, 2.1):
        campfire(1.3)
    for x, y, cloth, pennant in ((0.75, 2.75, BLUE, BLUE), (2.75, 0.75, RED, YELLOW)):
        with at(x, y, -45):
            marquee(0.6, 0.55, 0.55, cloth, CREAM, 1, pennant)
    for x, y, elf, robe, turn in (
        (1.35, 2.75, False, RED, 20), (1.3, 2.0, True, TEAL, 40), (2.0, 1.3, False, BLUE, 50), (2.75, 1.4, True, VIOLET, 75),
        (3.0, 2.1, False, GREEN, 100), (2.05, 3.05, True, YELLOW, -10),
    ):
        figurine(x, y, FLOOR, 0.62, robe, elf=elf, turn=turn)
    with at(0.75, 3.55, scale=1.3):
        barrel(0, 0, 0)
    with at(3.5, 0.7, scale=1.3):
        crate(0, 0, 0)
    log((2.55, 3.25, 0.16), (3.25, 2.55, 0.16), 0.11)
    for x, y, size in ((0.3, 1.75, 0.8), (1.75, 0.3, 0.85), (0.85, 1.1, 0.95)):
        fir_tree(x, y, FLOOR, size)
    bush(3.6, 2.2, r=0.18, flowers=YELLOW)
    bush(2.2, 3.6, r=0.18, flowers=ROSE)
