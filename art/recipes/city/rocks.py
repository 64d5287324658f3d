"""Stone as it breaks: bodies with few, large and uneven faces, cut out of blocks."""
from .props import *

# A stone's tone must not depend on what else is made of stone, or it would change from one picture of the country to the next.
ROCKS = [
    CRAG.but(colour, tint=0, edge=0.35)
    for colour in ('#b9a78d', '#c6b294', '#ab9b86', '#c0a684', '#ad9a80', '#bfae99', '#cbb494', '#a39382', '#b5a48f', '#b8a082')
]
ACROSS, OUT, UP = V((1, 0, 0)), V((0, 1, 0)), V((0, 0, 1))


def block(x, y, z, w, d, h):
    """A body to cut from: a list of faces, each a list of corners."""
    p = [V((x + i * w, y + j * d, z + k * h)) for k in (0, 1) for j in (0, 1) for i in (0, 1)]
    return [[p[i] for i in face] for face in ((0, 2, 3, 1), (4, 5, 7, 6), (0, 1, 5, 4), (2, 6, 7, 3), (0, 4, 6, 2), (1, 3, 7, 5))]


def cut(body, spot, normal):
    """What is left of a body behind a plane."""
    kept, rim = [], []
    for face in body:
        heights = [(p - spot).dot(normal) for p in face]
        part = []
        for i, (p, height) in enumerate(zip(face, heights)):
            if height * heights[i - 1] < 0:
                part.append(face[i - 1].lerp(p, heights[i - 1] / (heights[i - 1] - height)))
                rim.append(part[-1])
            if height <= 0:
                part.append(p)
        if len(part) > 2:
            kept.append(part)
    if len(rim) > 2:
        middle = sum(rim, V((0, 0, 0))) / len(rim)
        side = (rim[0] - middle).normalized()
        up = normal.cross(side)
        kept.append(sorted(rim, key=lambda p: math.atan2((p - middle).dot(up), (p - middle).dot(side))))
    return kept


def is_solid(body):
    return len(body) > 3


def span(body, way):
    """Where the body begins and ends in a direction."""
    places = [p.dot(way) for face in body for p in face]
    return min(places), max(places)


def shrunk(body, gap):
    """The body, smaller by that much on each axis."""
    middle = sum((p for face in body for p in face), V((0, 0, 0))) / sum(map(len, body))
    sizes = [max(end - start, 0.1) for start, end in (span(body, way) for way in (ACROSS, OUT, UP))]
    return [[V(m + (v - m) * (1 - gap / size) for v, m, size in zip(p, middle, sizes)) for p in face] for face in body]


def add_body(body, paint, bevel, smallest=0.09):
    """Corners closer together than `smallest` become one: a short edge would keep all others of that paint from being rounded."""
    corners, numbers, faces = [], {}, []
    for face in body:
        rim = []
        for p in face:
            key = tuple(p)
            if key not in numbers:
                near = [i for i, corner in enumerate(corners) if (p - corner).length < smallest]
                numbers[key] = near[0] if near else len(corners)
                if not near:
                    corners.append(p)
            if numbers[key] not in rim:
                rim.append(numbers[key])
        if len(rim) > 2:
            faces.append(rim)
    if is_solid(faces):
        add(corners, faces, paint, bevel)


def boulder(x, y, z, size, flat=0.75):
    """A stone that has sunk in a little."""
    body = block(-size, -size, -size * flat, 2 * size, 2 * size, 2 * size * flat)
    for _ in range(11):
        way = V((random.gauss(0, 1), random.gauss(0, 1), random.gauss(0.25, 0.8))).normalized()
        body = cut(body, V((way.x, way.y, way.z * flat)) * size * random.uniform(0.72, 0.95), way)
    ground = -size * flat * 0.35
    body = cut(body, V((0, 0, ground)), -UP)
    with place(x, y, z - ground, turn=random.uniform(0, 360)):
        add_body(body, random.choice(ROCKS), min(0.035, size * 0.1), size * 0.24)
