"""What goes wrong beside a city."""
from . import humans
from .props import *


@sprite('city/incidents/mishap', cells=(2, 2), shadow='under', quality=84)
def mishap():
    """A cart has lost a wheel, and its apples."""
    humans.ground(2, 2)
    with at(0.95, 0.85, 24, 1.35, FLOOR + 0.02), place(0, 0, 0.02, tip=-24, lean=-6):
        cart(BOARD)
        for i in range(9):
            ball(-0.2 + 0.05 * i, 0.03 * (i % 3 - 1), 0.31, 0.055, (RED, GREEN, RED)[i % 3], 0.95, 12)
    with at(1.62, 1.18, 30), place(0, 0, 0.05, tip=-78):
        wheel(0.19)
    for i in range(26):
        a, r = i * 2.4, 0.12 + 0.021 * i
        x, y = 1.02 + r * math.cos(a), 1.4 + 0.62 * r * math.sin(a)
        ball(x, y, FLOOR + 0.05, 0.055, (RED, CLAY, GREEN, YELLOW)[i % 4], 0.95, 12)
        tube([(x, y, FLOOR + 0.1, 0.008), (x + 0.015, y, FLOOR + 0.135, 0.006)], OAK, 5, 1)
    figurine(0.48, 1.3, FLOOR, 0.46, BLUE, hat=YELLOW, turn=35, pose=('wave', 'wave'))
    crate(1.42, 0.48, FLOOR, 0.26)
    sack(0.42, 0.86, FLOOR, 0.15, CREAM, RED)
