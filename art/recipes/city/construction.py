"""Building sites, one for each footprint."""
from .props import *


def _scaffold(a, b, levels):
    count = max(1, round(math.dist(a, b) / 0.7))
    posts = [V(a).lerp(V(b), i / count) for i in range(count + 1)]
    for post in posts:
        rod((*post, FLOOR), (*post, levels * 0.5 + 0.3), 0.028, OAK)
    for level in range(1, levels + 1):
        z = level * 0.5
        beam((*a, z), (*b, z), *((0.04, PALEWOOD, 0.2) if a[1] == b[1] else (0.2, PALEWOOD, 0.04)))
        rod((*a, z + 0.22), (*b, z + 0.22), 0.016, OAK)
    for p, q in zip(posts[::2], posts[1::2]):
        rod((*p, 0.1), (*q, 0.48), 0.018, OAK)


def site(w, d):
    pad(w, d, SAND)
    scale = 1.5 if w > 4 else 1
    with place(z=FLOOR * (1 - scale), scale=scale):
        _works(w / scale, d / scale)


def _works(w, d):
    if w == 1:
        _scaffold((0.25, 0.25), (0.75, 0.25), 1)
        with at(0.5, 0.6):
            block_pile(MASONRY, 2, 0.17)
        flag(0.2, 0.78, FLOOR, 0.5, YELLOW, 0.25, OAK)
        return
    right, front, levels = w * 0.68, d * 0.64, 1 + (w > 2)
    path(0.55, 0.55, right - 0.55, front - 0.55)
    for step in range(3):
        share, z, h = 1 - step * 0.28, FLOOR + step * 0.17 * (levels + 1), 0.17 * (levels + 1)
        stones(0.42, 0.42, z, (right - 0.42) * share, 0.16, h, MASONRY, 0.17)
        stones(0.42, 0.58, z, 0.16, (front - 0.58) * share, h, MASONRY, 0.17)
    stones(right - 0.16, 0.58, FLOOR, 0.16, front - 0.58, 0.2, MASONRY)
    stones(0.58, front - 0.16, FLOOR, (right - 0.58) * 0.5, 0.16, 0.2, MASONRY)
    _scaffold((0.25, 0.25), (right + 0.1, 0.25), levels + 1)
    _scaffold((0.25, 0.25), (0.25, front + 0.1), levels + 1)
    ladder((0.72, front + 0.2, FLOOR), (0.36, front + 0.05, 1.1))
    with at(w - 0.38 - 0.08 * (w - 2), d * 0.42, 160, 0.8 + 0.1 * w):
        crane(1.2 + 0.05 * w, 0.65)
    with at(w * 0.3, d - 0.32):
        plank_stack(3, 0.6)
    with at(w - 0.45, d - 0.4):
        block_pile(BRICK, 3, 0.14)
    if w > 2:
        with at(w * 0.6, d - 0.55):
            heap_of(CRAG, 0.24)
        with at(w - 0.4, d * 0.68):
            log_pile(2, 0.5)
    if w > 3:
        with at(w * 0.45, d * 0.78):
            cart()
            heap_of(MASONRY, 0.17, 8, 0.28)
        for x in (0.9, right / 2 + 0.35, right - 0.2):
            for y in (0.7, front - 0.1):
                beam((x, y, FLOOR), (x, y, 1.2), 0.1, BOARD)
                beam((x, y, 1.2), (x, (0.6 + front) / 2, 1.2 + front * 0.25), 0.1, BOARD)
            beam((x, 0.7, 1.2), (x, front - 0.1, 1.2), 0.09, BOARD)
        beam((0.8, (0.6 + front) / 2, 1.2 + front * 0.25), (right - 0.1, (0.6 + front) / 2, 1.2 + front * 0.25), 0.1, BOARD)


for footprint in ((1, 1), (2, 2), (2, 3), (3, 3), (4, 4), (6, 6), (6, 7)):
    sprite('city/construction/{}x{}'.format(*footprint), cells=footprint, args=footprint)(site)
