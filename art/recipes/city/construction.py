"""Building sites, one for each footprint and people."""
from . import elves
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


def site(w, d, works):
    pad(w, d, SAND)
    scale = 1.5 if w > 4 else 1
    with place(z=FLOOR * (1 - scale), scale=scale):
        works(w / scale, d / scale)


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


def _weaving(w, d):
    """Young trees are bent into a house: whole at the back, where its first leaves hang, and open at the front."""
    if w == 1:
        _frame(0.45, 0.42, 0.27, 0.27, 0.62, 5)
        with at(0.68, 0.78, 20):
            _leaves(2, 0.3)
        return
    across, down = w * 0.33, d * 0.31
    x, y, h = across + 0.3, down + 0.3, 0.85 + 0.32 * min(w, 4)
    with place(x, y, FLOOR, scale=(across, down, 1)):
        lathe(0, 0, 0, [(1, 0), (1, 0.02)], ELFPAVING, 40)
    _frame(x, y, across, down, h, 6 + 2 * min(round(w), 4))
    with at(w - 0.45, d * 0.4, -50):
        for i, wood in enumerate((BARK, SILVERBARK, BARK)):
            tube([(-0.3, i * 0.1, 0.05, 0.045), (0, i * 0.1 + 0.05, 0.05, 0.04), (0.32, i * 0.1 - 0.03, 0.07, 0.025)], wood)
    with at(w * 0.3, d - 0.35, 12):
        _leaves(4, 0.5)
    with at(w - 0.42, d - 0.38):
        block_pile(WHITESTONE, 2, 0.17)
    if w > 2:
        elves.lamp(w * 0.62, d - 0.3)
        ladder((x + across + 0.25, y + 0.1, FLOOR), (x + across * 0.75, y - 0.1, h * 0.7))
    if w > 3:
        with at(w - 0.5, d * 0.64, -20):
            cart(PALEWOOD)
            heap_of(WHITESTONE, 0.15, 8, 0.28)
        with at(w * 0.5, d * 0.86):
            basin(0.2, 0.14, WHITESTONE)


def _frame(x, y, across, down, h, count):
    """Bent ribs on an oval, woven together, on white stones that are laid highest at the back."""

    def spot(turn, z):
        lean = 1.06 if z < 0.35 else 1.06 - 0.8 * ((z - 0.35) / 0.65) ** 2
        return x + across * lean * math.cos(turn), y + down * lean * math.sin(turn), FLOOR + z * h

    front = math.pi / 4
    for i in range(count):
        turn = front + (i + 0.5) * math.tau / count
        back = (1 - math.cos(turn - front)) / 2
        top = 0.4 + 0.6 * min(1, back * 1.6)
        tube([(*spot(turn, top * z), 0.05 - 0.03 * z) for z in (0, 0.2, 0.4, 0.6, 0.8, 1)], BARK if i % 2 else SILVERBARK, 8, 3)
    for z, start in ((0.2, 0.55), (0.42, 0.85), (0.62, 1.2), (0.8, 1.55)):
        turns = [front + start + (math.tau - 2 * start) * i / 16 for i in range(17)]
        tube([spot(turn, z + 0.02 * (-1) ** i) for i, turn in enumerate(turns)], PALEWOOD, 7, 2, 0.02)
    stones_around = round((across + down) * 11)
    for i in range(stones_around):
        turn = front + (i + 0.5) * math.tau / stones_around
        courses = round(0.4 + 2.6 * (1 - math.cos(turn - front)) / 2 + 0.4 * (i % 2))
        px, py, _ = spot(turn, 0)
        for course in range(courses):
            with place(px, py, FLOOR + course * 0.13, turn=math.degrees(math.atan2(down * math.cos(turn), -across * math.sin(turn)))):
                box(-0.135, -0.07, 0, 0.27, 0.14, 0.125, WHITESTONE, 0.02)
    for i in range(count // 2 + 1):
        turn = front + math.pi * (0.6 + 0.8 * i / (count // 2))
        for top, foot, over in ((0.84, 0.5, 0.03), (1.02, 0.7, 0.07)):
            path = [spot(turn, top + (foot - top) * t) for t in (0, 0.35, 0.7, 1)]
            leaf([(a, b, c + over) for a, b, c in path], (across + down) * 2.1 / count, TEAL, rib=GOLDLEAF, thick=0.025)


def _leaves(count, size):
    """Leaves for the roof, one upon the other."""
    for i in range(count):
        with place(z=0.03 + 0.05 * i, turn=i * 27 % 40 - 20):
            leaf([(-size / 2, 0, 0), (0, 0, 0.05), (size / 2, 0, 0.02)], size * 0.62, TEAL, side=(0, 1, 0), droop=0.2, rib=GOLDLEAF)


for footprint in ((1, 1), (2, 2), (2, 3), (3, 3), (4, 4), (6, 6), (6, 7)):
    for people, works in (('', _works), ('Elves_', _weaving)):
        sprite('city/construction/{}{}x{}'.format(people, *footprint), cells=footprint, args=(*footprint, works))(site)
