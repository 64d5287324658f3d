"""A window for walls that are seen from near."""
from ..people.clay import Brushed, np, painted, rgb
from .common import *

LIT, LEAD = Brushed('#000030', rough=0.25, glow=0.62), Paint('#8a5a30')


def casement(w, h, near, far, frame, stone):
    """An arched window that stands on the origin, with light behind its diamond panes: `near` in its middle, `far` at its edge."""
    outline = arch(w, h)
    for rim, front, paint in ((0.2, 0.08, stone), (0.08, 0.13, frame)):
        wider = [(x * (1 + 2 * rim), z * (1 + rim * w / h)) for x, z in outline]
        slab(wider, (0.3 + front) * w, paint, 0.025 * w, y=-0.3 * w)
    rings = [[(x * k, 0.14 * w, h * 0.42 * (1 - k) + z * k) for x, z in outline] for k in (0.999, 0.66, 0.33, 0.001)]
    count, colours = len(outline), [rgb(far), rgb(far) * 0.4 + rgb(near) * 0.6, rgb(near), rgb(near)]
    faces = [(r * count + i, r * count + (i + 1) % count, (r + 1) * count + (i + 1) % count, (r + 1) * count + i) for r in range(3) for i in range(count)]
    painted(np.array([p for ring in rings for p in ring]), faces, np.repeat(colours, count, 0), LIT)
    height, half = zip(*[(z, x) for x, z in outline if x >= 0])
    for lean in (-1, 1):
        for start in np.arange(-3, 4) * 0.36 * w + 0.18 * w:
            line = [(start + lean * z * 0.62, z) for z in np.linspace(0, h, 60)]
            line = [(x, 0.15 * w, z) for x, z in line if abs(x) < np.interp(z, height, half)]
            if len(line) > 6:
                tube([line[0], line[-1]], LEAD, 6, 1, 0.013 * w)
    box(-0.78 * w, -0.3 * w, -0.12 * w, 1.56 * w, 0.56 * w, 0.14 * w, stone, 0.02 * w)
