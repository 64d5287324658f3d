"""Those who have found each other."""
from ..city import humans
from ..city.companies import campfire, marquee
from ..city.props import *

AROUND_A_FIRE = Stage(45, 24, size=(1000, 660), fill=0.97, samples=32, soft=1.35)


def trimmed(picture):
    return picture.crop(picture.getbbox())


@sprite('ui/gathering', AROUND_A_FIRE, finish=trimmed, quality=84)
def gathering():
    """Both peoples around a fire, before their tents."""
    with place(0.25, 0.25):
        humans.ground(3.6, 3.6)
    with at(2.15, 2.15):
        campfire(1.3, burns=True)
    for x, y, cloth, pennant in ((0.65, 2.95, BLUE, BLUE), (2.95, 0.65, RED, YELLOW)):
        with at(x, y, -45):
            marquee(0.6, 0.55, 0.55, cloth, CREAM, 1, pennant)
    for x, y, elf, robe, turn in (
        (1.57, 2.65, False, RED, 20), (1.35, 2.05, True, TEAL, 40), (2.05, 1.35, False, BLUE, 50), (2.78, 1.6, True, VIOLET, 75),
        (3.05, 2.3, False, GREEN, 100), (2.38, 3.14, True, YELLOW, -10),
    ):
        figurine(x, y, FLOOR, 0.62, robe, elf=elf, turn=turn)
    with at(0.75, 3.7, scale=1.3):
        barrel(0, 0, 0)
    with at(3.65, 0.75, scale=1.3):
        crate(0, 0, 0)
    log((2.87, 3.37, 0.16), (3.57, 2.92, 0.16), 0.11)
    for x, y, size in ((0.35, 1.7, 0.8), (1.7, 0.35, 0.85), (0.85, 1.1, 0.95)):
        fir_tree(x, y, FLOOR, size)
    bush(3.75, 2.3, r=0.18, flowers=YELLOW)
    bush(2.2, 3.75, r=0.18, flowers=ROSE)
