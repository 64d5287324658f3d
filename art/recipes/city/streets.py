"""Streets. A piece's number adds 1 for a neighbour at the upper right, 2 lower right, 4 lower left and 8 upper left."""
from .props import *

ARMS = {1: (0, -1), 2: (1, 0), 4: (0, 1), 8: (-1, 0)}
OVERLAP = 0.012  # into the neighbour's cell, so that no ground shows in the joint


class Course:
    """The way through one cell, around its middle (0, 0). Its corners are round for power 2 and squarer for more."""

    def __init__(self, joins, power):
        self.arms, self.power = [arm for bit, arm in ARMS.items() if joins & bit], power

    def distance(self, x, y):
        """From the middle line."""
        across = [abs(x * ay - y * ax) for ax, ay in self.arms if x * ax + y * ay > 0]
        return min(across + [(abs(x) ** self.power + abs(y) ** self.power) ** (1 / self.power)])

    def outline(self, half, wobble=0):
        points = []
        for dx, dy in around(160, 1):
            r, limit = 0, (0.5 + OVERLAP) / max(abs(dx), abs(dy))
            while r < limit and self.distance(dx * r, dy * r) < half + wobble * math.sin(dx * r * 4 * math.pi) * math.cos(
                dy * r * 4 * math.pi
            ) + wobble * math.sin(dy * r * 6 * math.pi):
                r += 0.002
            points.append((dx * min(r, limit), dy * min(r, limit)))
        return points

    def edges(self, half):
        """The lines at this distance from the middle line; each ends at the cell's border or closes."""
        points = self.outline(half)
        inside = [max(map(abs, p)) < 0.5 + OVERLAP - 1e-4 for p in points]
        if all(inside):
            return [points + points[:1]]
        start, lines = inside.index(False), []
        for i in range(start, start + len(points)):
            here, ahead = i % len(points), (i + 1) % len(points)
            if inside[ahead] and not inside[here]:
                lines.append([self._on_border(points[ahead])])
            if inside[ahead]:
                lines[-1].append(points[ahead])
            elif inside[here]:
                lines[-1].append(self._on_border(points[here]))
        return lines

    @staticmethod
    def _on_border(point):
        x, y = point
        return (math.copysign(0.5 + OVERLAP, x), y) if abs(x) > abs(y) else (x, math.copysign(0.5 + OVERLAP, y))

    def bed(self, half, paint, z=0, wobble=0):
        outline = self.outline(half, wobble)
        add([(x, y, z) for x, y in outline], [range(len(outline))], paint.but(tint=0, edge=0))

    def spots(self, count, half, jitter=0):
        """The points of a count by count grid that lie on the way."""
        grid = [((i + 0.5) / count - 0.5, (j + 0.5) / count - 0.5) for i in range(count) for j in range(count)]
        return [
            (x + random.uniform(-jitter, jitter), y + random.uniform(-jitter, jitter))
            for x, y in grid
            if self.distance(x, y) < half
        ]

    def kerb(self, half, paint, radius=0.028):
        for line in self.edges(half):
            tube([(x, y, 0.012) for x, y in line], paint.but(tint=0), 6, 1, radius)

    def kerbstones(self, half, paint):
        for line in self.edges(half):
            start = V(line[0])
            for point in map(V, line[1:]):
                if (point - start).length > 0.08 or (point == V(line[-1]) and (point - start).length > 0.03):
                    beam((*start, 0.015), (*point, 0.015), 0.055, paint, 0.055)
                    start = point


def _verge(course, half, flowers):
    for line in course.edges(half):
        for x, y in random.sample(line, len(line) // 14):
            if max(abs(x), abs(y)) < 0.46:
                for dx, dy in around(4, 0.035, x * 9):
                    tube([(x, y, 0, 0.016), (x + dx, y + dy, 0.06, 0.004)], GRASS.but('#8fbc4c'), 5, 1)
                if random.random() < 0.35:
                    ball(x, y, 0.06, 0.02, flowers, seg=6)


def _trodden(course, half, soil):
    side = 0.5 + OVERLAP
    strew(lambda x, y: min(1, max(0, (half - course.distance(x, y)) / 0.14)), -side, -side, 2 * side, 2 * side, soil)


def human_trail(joins):
    course = Course(joins, 2)
    _trodden(course, 0.4, SAND.but('#a8945f'))
    with place(z=0.002):
        _trodden(course, 0.25, SAND.but('#b89c6c'))
    for x, y in course.spots(7, 0.3, 0.04):
        if random.random() < 0.2:
            ball(x, y, 0, random.uniform(0.015, 0.03), MASONRY.but('#b3a488'), 0.6, 7)
    _verge(course, 0.33, YELLOW)


def elf_trail(joins):
    course = Course(joins, 2)
    _trodden(course, 0.4, SAND.but('#97995f'))
    for x, y in course.spots(3, 0.1, 0.025):
        with place(x, y, 0, turn=random.uniform(0, 90), scale=(1.15, 0.95, 1)):
            lathe(0, 0, 0, [(0.135, 0), (0.125, 0.022)], ELFSTONE.but('#bcb8a0'), 7, 0.008)
    _verge(course, 0.33, ROSE)


def human_cobbles(joins):
    course = Course(joins, 8)
    course.bed(0.38, SAND.but('#8c7d63'))
    for x, y in course.spots(8, 0.35, 0.008):
        with place(x, y, 0, turn=random.uniform(-12, 12)):
            box(-0.057, -0.057, -0.01, 0.114, 0.114, random.uniform(0.032, 0.04), COBBLE.but('#a89b84', tint=0.15), 0.018)
    course.kerbstones(0.39, MASONRY.but('#a89a80'))


def elf_cobbles(joins):
    course = Course(joins, 2)
    course.bed(0.38, MOSS.but('#8a9872'))
    for x, y in course.spots(6, 0.33, 0.012):
        with place(x, y, 0, turn=random.uniform(0, 60)):
            lathe(0, 0, 0, [(0.092, 0), (0.08, 0.018)], ELFPAVING.but('#adac95', tint=0.12), 7, 0.008)
    course.kerb(0.385, SILVERBARK.but('#ab9f84'))


def human_ornate(joins):
    """Large slabs with a band of smaller ones along both sides."""
    course = Course(joins, 8)
    course.bed(0.41, SAND.but('#8f8067'))
    for x, y in course.spots(10, 0.4):
        border = 0.3 < course.distance(x, y)
        box(x - 0.047, y - 0.047, -0.01, 0.094, 0.094, 0.028, FLAGSTONE.but('#a08c74' if border else '#b9aa8c', tint=0.09), 0.008)
    if len(course.arms) > 2:
        plate(around(8, 0.2), 0, 0.021, FLAGSTONE.but('#a08c74', tint=0), 0.004)
        plate(star(0.17, 8, 0.5), 0, 0.025, FLAGSTONE.but('#c8b995', tint=0), 0)
    course.kerbstones(0.42, MASONRY.but('#b5a88c'))


def elf_ornate(joins):
    course = Course(joins, 2)
    course.bed(0.41, ELFPAVING.but('#a9a78f'))
    course.bed(0.36, ELFPAVING.but('#8fa393', mottle=0.04), 0.001)
    course.bed(0.32, ELFPAVING.but('#b3b09a'), 0.002)
    for x, y in course.spots(5, 0.27, 0.012):
        with place(x, y, 0, turn=random.uniform(0, 60)):
            lathe(0, 0, 0, [(0.1, 0), (0.09, 0.012)], ELFPAVING.but('#bcb8a1', tint=0.08), 8, 0.006)
    if len(course.arms) > 2:
        for i, (x, y) in enumerate(around(8, 0.19)):
            path = [(0, 0, 0.016), (x / 2, y / 2, 0.018), (x, y, 0.016)]
            leaf(path, 0.09, ELFPAVING.but('#c2a968' if i % 2 else '#7d9c90'), droop=0, thick=0.008, blunt=0.8)
    course.kerb(0.41, ELFPAVING.but('#b5b19a'), 0.026)


def piece(lay, joins):
    with place(0.5, 0.5):
        lay(joins)


KINDS = dict(
    S_Humans_Trail=human_trail,
    S_Humans_Cobbled=human_cobbles,
    S_Humans_Ornate=human_ornate,
    S_Elves_Trail=elf_trail,
    S_Elves_Cobbled=elf_cobbles,
    S_Elves_Ornate=elf_ornate,
)
for street, kind in KINDS.items():
    for number in range(16):
        sprite(f'city/streets/{street}_{number:02d}', 'ground', (kind, number), (1, 1), sheet='sheet', quality=90)(piece)
