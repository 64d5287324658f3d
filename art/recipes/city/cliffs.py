"""A cliff with ledges and cracks, the turf that hangs over its edge, and the rubble at its foot."""
import bisect

from .props import *
from .rocks import *

HEIGHT = 3.1
TURF = GRASS.but('#789752', tint=0, sheen=0)
BLADE_TONES = [GRASS.but(colour, tint=0, bump=0, glow=0.16) for colour in ('#8aa95e', '#9ab868', '#7c9c52')]


def cliff(line, fall, is_wet):
    """A cliff along a line on the ground. fall: where a river falls over its edge. is_wet(x, y): whether there is water."""
    course = Course(line, fall)
    _grow_on_ledges(course, _lay_rock(course))
    _frame_fall(course)
    _lay_turf(course)
    _lay_rubble(course, is_wet)


class Course:
    """The line that a cliff follows. Places beside it are (how far along, how far out, height)."""

    def __init__(self, line, fall):
        self.line = [p.xy for p in curve([V((*p, 0)) for p in line], 24)]
        self.starts = [0]
        for p, q in zip(self.line, self.line[1:]):
            self.starts.append(self.starts[-1] + (q - p).length)
        self.length = self.starts[-1]
        self.fall = min(zip(self.line, self.starts), key=lambda spot: (spot[0] - V(fall)).length)[1]

    def anywhere(self):
        return random.uniform(0, self.length)

    def spots(self, count):
        """How far along evenly spread places are."""
        return [self.length * i / count for i in range(count + 1)]

    def stand(self, along, out, height):
        i = min(max(bisect.bisect(self.starts, along) - 1, 0), len(self.line) - 2)
        p, q = self.line[i], self.line[i + 1]
        ahead = V(self.line[min(i + 3, len(self.line) - 1)] - self.line[max(i - 2, 0)]).normalized()
        foot = p.lerp(q, (along - self.starts[i]) / max((q - p).length, 1e-6))
        return V((foot.x - ahead.y * out, foot.y + ahead.x * out, height))

    def dry(self, along, wide=1.5, soft=0.8):
        """0 where the river falls over the edge, 1 away from there."""
        return min(1, max(0, (abs(along - self.fall) - wide) / soft))

    def front(self, along, height):
        """How far the rock stands out: buttresses and recesses, wider at the foot."""
        low, dry = 1 - height / HEIGHT, self.dry(along, 1.2, 1.6)
        bulge = _swell(along, (11.3, 0.5), (5.3, 0.3), (2.9, 0.12))
        out = 0.7 * low**1.3 + bulge * (0.45 + 0.75 * low) + 0.3 * max(0, bulge) * (low > 0.45)
        return out * dry - 0.12 * (1 - dry)

    def brow(self, along):
        """How far the turf stands out."""
        return self.front(along, HEIGHT) + 0.2 + _swell(along, (1.3, 0.05), (0.7, 0.03))


def _swell(along, *waves):
    return sum(high * math.sin(along * math.tau / long + long * 1.7) for long, high in waves)


def _broken(body, size):
    """Splits a body along its joints, most of them steep, into pieces of many sizes."""
    (left, right), (low, high) = span(body, ACROSS), span(body, UP)
    wide, tall = right - left, high - low
    if max(wide, tall * 0.8) < size * random.choice((0.45, 0.8, 1, 1.3)):
        yield body
        return
    share = random.uniform(0.3, 0.7)
    if wide > tall * random.uniform(0.55, 0.9):
        joint, spot = V((1, 0, random.gauss(0.12, 0.16))), V((left + wide * share, 0, (low + high) / 2))
    else:
        joint, spot = V((random.gauss(-0.1, 0.12), 0, 1)), V(((left + right) / 2, 0, low + tall * share))
    joint.normalize()
    for side in (joint, -joint):
        part = cut(body, spot, side)
        if is_solid(part):
            yield from _broken(part, size)


def _weathered(piece, out):
    """The piece with a face of its own, so far out, and with corners that have come off."""
    (left, right), (low, high) = span(piece, ACROSS), span(piece, UP)
    face = V((random.gauss(0, 0.2), 1, random.uniform(0, 0.3))).normalized()
    piece = cut(piece, V(((left + right) / 2, out, (low + high) / 2)), face)
    for _ in range(3):
        if is_solid(piece):
            way = V((random.uniform(-1, 1), random.uniform(0.5, 1), random.uniform(-0.5, 1))).normalized()
            piece = cut(piece, way * (span(piece, way)[1] - random.uniform(0.04, 0.22)), way)
    return piece


def _lay_rock(course):
    """Returns each piece's face: left, right, low, high, how far out."""
    faces = []
    for piece in _broken(block(0, -1, 0, course.length, 3.6, HEIGHT), 1.9):
        along, height = (sum(span(piece, way)) / 2 for way in (ACROSS, UP))
        out = course.front(along, height) + random.gauss(0, 0.13)
        piece = _weathered(piece, out)
        if is_solid(piece):
            faces.append((*span(piece, ACROSS), *span(piece, UP), out))
            add_body([[course.stand(*p) for p in face] for face in shrunk(piece, 0.035)], random.choice(ROCKS), 0.035)
    # Behind the cracks, so that no light falls through them.
    back = [
        course.stand(along, course.front(along, height) - 0.55, height)
        for along in course.spots(400)
        for height in (-0.1, 1, 2, HEIGHT - 0.1)
    ]
    add(back, [(k, k + 1, k + 5, k + 4) for k in range(len(back) - 4) if k % 4 < 3], CRAG.but('#7d7265', tint=0))
    return faces


def _grow_on_ledges(course, faces):
    for left, right, _, high, out in faces:
        middle = (left + right) / 2
        above = [far for start, end, low, top, far in faces if start < middle < end and low < high + 0.2 < top]
        if not above or high > HEIGHT - 0.35 or out - above[0] < 0.16:
            continue
        room = out - above[0]
        for _ in range(round((right - left) * 9)):
            spot = random.uniform(left, right), above[0] + random.uniform(0.2, 0.9) * room, high - 0.05
            tussock(*course.stand(*spot), random.uniform(0.08, 0.17))
        if room > 0.25 and random.random() < 0.4:
            thicket(*course.stand(middle, above[0] + room * 0.5, high - 0.06), random.uniform(0.12, 0.2))


def _frame_fall(course):
    """Boulders beside the waterfall, in the water and at its brink."""
    below = (1.75, 0.35, 0, 0.62), (2.35, 0.75, 0, 0.5), (1.6, 1.05, 0, 0.36), (2.15, 1.35, 0, 0.27)
    above = (1.62, -0.15, HEIGHT, 0.42), (2.1, 0.05, HEIGHT, 0.27)
    for side in (-1, 1):
        for beside, out, height, size in below + above:
            boulder(*course.stand(course.fall + side * (beside + random.uniform(-0.1, 0.1)), out, height), size)


def thicket(x, y, z, size):
    """A bush of several round heads."""
    paint = FOLIAGE.but(random.choice(('#5f953c', '#4f8a44', '#6f9c3e', '#5c9140')))
    turn = random.uniform(0, math.tau)
    for far, share in ((0, 1), (0.95, 0.72), (1.05, 0.55))[: random.choice((2, 3, 3))]:
        turn += random.uniform(1.8, 2.8)
        spot = x + math.cos(turn) * far * size, y + math.sin(turn) * far * size, z + size * share * 0.5
        tuft(*spot, size * share, paint, 0.085, 0.85)


def tussock(x, y, z, tall, count=5):
    """A few blades of grass."""
    paint = random.choice(BLADE_TONES)
    for i in range(count):
        turn, far = i * 2.4 + random.random(), random.uniform(0.3, 0.7) * tall
        tip = x + math.cos(turn) * far, y + math.sin(turn) * far, z + tall * random.uniform(0.7, 1.1)
        blade((x, y, z), tip, tall * 0.22, paint)


def blade(root, tip, wide, paint):
    """A blade of grass, broad towards the camera."""
    root, side, back = V(root), V((wide / 2, -wide / 2, 0)), V((-wide / 4, -wide / 4, 0))
    add([root - side, root + side, root + back, V(tip)], [(0, 1, 3), (1, 2, 3), (2, 0, 3)], paint)


def _lay_turf(course):
    """It hangs over the edge in tongues and thins out towards the woods."""
    step, rim = 0.11, []

    def hangs(along):
        return 0.14 + 0.1 * abs(_swell(along, (1.9, 0.8), (0.83, 0.7))) ** 1.5

    for i in range(int(course.length / step) + 1):
        along = i * step
        low = -0.1 - hangs(along)
        top = (-0.9, 0.045), (-0.35, 0.07), (-0.12, 0.05), (0, -0.02), (0.06, -0.1)
        under = (0.05, low * 0.6 - 0.04), (0, low), (-0.12, low)
        rim += [course.stand(along, course.brow(along) + out, HEIGHT + z) for out, z in top + under]
    faces = [(k, k + 1, k + 9, k + 8) for k in range(len(rim) - 8) if k % 8 < 7 and course.dry(k // 8 * step, 1.25)]
    add(rim, faces, TURF, soft=True)
    rows = course.spots(560)
    flat = [course.stand(along, course.brow(along) - 0.75 - 0.42 * k, HEIGHT + 0.05) for along in rows for k in range(5)]
    thinning = (1, 1.35), (0.85, 1.7), (0.62, 2.1), (0.35, 2.4), (0, 2.4)  # with how far it keeps from the middle of the stream
    covers = [cover * course.dry(along, wide, 0.4) for along in rows for cover, wide in thinning]
    lay_loosely(flat, covers, 5, TURF)
    for _ in range(int(course.length * 34)):
        along = course.anywhere()
        if course.dry(along):
            root = course.stand(along, course.brow(along) + 0.03, HEIGHT - 0.02 - (hangs(along) + 0.08) * random.random())
            aside, out = along + random.gauss(0, 0.05), course.brow(along) + random.uniform(0.05, 0.14)
            tip = course.stand(aside, out, root.z - random.uniform(0.06, 0.17))
            blade(root, tip, 0.045, random.choice(BLADE_TONES))
    for _ in range(int(course.length * 5)):
        along = course.anywhere()
        spot = course.stand(along, course.brow(along) - random.uniform(0, 1.7), HEIGHT + 0.05)
        tussock(*spot, random.uniform(0.05, 0.11), 4)
    for _ in range(int(course.length * 0.3)):
        along, size = course.anywhere(), random.uniform(0.14, 0.34)
        x, y, z = course.stand(along, course.brow(along) - random.uniform(0.35, 1.5), HEIGHT + 0.03)
        if course.dry(along, 2, 0.1):
            if random.random() < 0.5:
                boulder(x, y, z, size, flat=0.5)
            if random.random() < 0.6:
                thicket(x + size * 0.8, y - size * 0.6, z, size * 0.7)


def _lay_rubble(course, is_wet):
    """It is coarse near the rock and fine further out, with earth, grass and bushes between."""

    def beside(along, out, height=0):
        return course.stand(along, course.front(along, 0) + out, height)

    rows = course.spots(560)
    wide = [0.7 + _swell(along, (7.1, 0.3), (3.3, 0.25)) for along in rows]
    bare = [min(1, max(0.3, 0.7 + _swell(along, (4.7, 0.5), (2.3, 0.3)))) for along in rows]
    # It begins behind the rock, so that no grass shows in the recesses.
    earth = [beside(along, far * k / 2.2 - 0.3 if k else -1, 0.003) for along, far in zip(rows, wide) for k in range(5)]
    lay_loosely(earth, [cover for share in bare for cover in (1, 0.95 * share, 0.65 * share, 0.3 * share, 0)], 5, SAND.but('#86845a'))
    for _ in range(int(course.length * 7.5)):
        along, far = course.anywhere(), random.random() ** 1.7
        heaped = max(0.15, 0.6 + _swell(along, (7.1, 0.5), (3.3, 0.4)))
        size = random.uniform(0.07, 0.16) + 0.42 * random.random() ** 2 * (1 - far) * heaped
        spot = beside(along, size * 0.4 + far * 1.25)
        if random.random() < heaped * course.dry(along, 2.2, 1) and not is_wet(*spot.xy):
            boulder(*spot, size)
    for _ in range(int(course.length * 9)):
        spot = beside(course.anywhere(), random.uniform(0, 1.3))
        if not is_wet(*spot.xy):
            tussock(*spot, random.uniform(0.1, 0.2))
    for _ in range(int(course.length * 0.45)):
        spot = beside(course.anywhere(), random.uniform(0.1, 0.75))
        if not is_wet(*spot.xy):
            thicket(*spot, random.uniform(0.15, 0.3))
