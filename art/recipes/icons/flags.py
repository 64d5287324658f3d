"""The markets' flags: simplified, drawn flat on a 3 by 2 field and let into a rounded frame."""
from PIL import Image, ImageChops, ImageDraw

from .layout import around, drawn, spiked

UNIT = 160
WHITE, BLACK, SCARLET, NAVY, YELLOW, GREEN = '#fffaf0', '#2a2422', '#d42a34', '#21468b', '#fcce22', '#1a9850'


def bar(colour, x0, y0, x1, y1):
    return [(colour, [(x0, y0), (x1, y0), (x1, y1), (x0, y1)])]


def rows(*colours):
    return [shape for i, colour in enumerate(colours) for shape in bar(colour, 0, 2 * i / len(colours), 3, 2)]


def columns(*colours):
    return [shape for i, colour in enumerate(colours) for shape in bar(colour, 3 * i / len(colours), 0, 3, 2)]


def dot(colour, x, y, r):
    return [(colour, [(x + a, y + b) for a, b in around(r, 48)])]


def star(colour, x, y, r):
    return [(colour, [(x + a, y - b) for a, b in spiked(5, r, r * 0.42)])]


def cross(colour, half, x=1.1):
    return bar(colour, x - half, 0, x + half, 2) + bar(colour, 0, 1 - half, 3, 1 + half)


def saltire(colour, half):
    return [(colour, [(0, y - half), (3, 2 - y - half), (3, 2 - y + half), (0, y + half)]) for y in (0, 2)]


def arms(colour, x, y, r):
    return [
        (
            colour,
            [
                (x + a * r, y + b * r)
                for a, b in ((-0.8, -1), (0.8, -1), (0.8, 0.3), (0.5, 0.8), (0, 1.1), (-0.5, 0.8), (-0.8, 0.3))
            ],
        )
    ]


FLAGS = dict(
    br=rows(GREEN)
    + [(YELLOW, [(0.25, 1), (1.5, 0.2), (2.75, 1), (1.5, 1.8)])]
    + dot(NAVY, 1.5, 1, 0.48)
    + [(WHITE, [(1.05, 0.82), (1.5, 0.87), (1.97, 1.08), (1.94, 1.19), (1.48, 0.98), (1.02, 0.93)])],
    cz=rows(WHITE, SCARLET) + [(NAVY, [(0, 0), (1.5, 1), (0, 2)])],
    de=rows(BLACK, SCARLET, YELLOW),
    dk=rows(SCARLET) + cross(WHITE, 0.16),
    es=rows(SCARLET, YELLOW, YELLOW, SCARLET) + arms(SCARLET, 0.9, 1, 0.26),
    en=rows(NAVY) + saltire(WHITE, 0.24) + saltire(SCARLET, 0.09) + cross(WHITE, 0.33, 1.5) + cross(SCARLET, 0.2, 1.5),
    fi=rows(WHITE) + cross(NAVY, 0.26),
    fr=columns(NAVY, WHITE, SCARLET),
    gr=rows(*['#1c68b8', WHITE] * 4, '#1c68b8')
    + bar('#1c68b8', 0, 0, 1.11, 1.11)
    + bar(WHITE, 0.44, 0, 0.67, 1.11)
    + bar(WHITE, 0, 0.44, 1.11, 0.67),
    hu=rows(SCARLET, WHITE, '#3f7f50'),
    it=columns(GREEN, WHITE, SCARLET),
    nl=rows('#b8222e', WHITE, NAVY),
    no=rows(SCARLET) + cross(WHITE, 0.26) + cross(NAVY, 0.13),
    pl=rows(WHITE, SCARLET),
    pt=rows(SCARLET)
    + bar('#14713a', 0, 0, 1.2, 2)
    + dot(YELLOW, 1.2, 1, 0.46)
    + arms(SCARLET, 1.2, 1, 0.31)
    + arms(WHITE, 1.2, 1, 0.19),
    ro=columns(NAVY, YELLOW, SCARLET),
    ru=rows(WHITE, '#1f4cb0', SCARLET),
    se=rows('#1a6cb0') + cross(YELLOW, 0.19),
    sk=rows(WHITE, '#1f4cb0', SCARLET)
    + arms(WHITE, 0.95, 1, 0.54)
    + arms(SCARLET, 0.95, 1, 0.47)
    + bar(WHITE, 0.9, 0.62, 1, 1.3)
    + bar(WHITE, 0.79, 0.74, 1.11, 0.82)
    + bar(WHITE, 0.72, 0.93, 1.18, 1.01)
    + dot('#1f4cb0', 0.95, 1.34, 0.16),
    tr=rows(SCARLET) + dot(WHITE, 1.1, 1, 0.52) + dot(SCARLET, 1.24, 1, 0.42) + star(WHITE, 1.75, 1, 0.26),
    us=rows(*[SCARLET, WHITE] * 6, SCARLET)
    + bar(NAVY, 0, 0, 1.35, 1.08)
    + [shape for i in range(20) for shape in star(WHITE, 0.22 + i % 5 * 0.24, 0.22 + i // 5 * 0.23, 0.085)],
    dev=rows('#6a38b8') + star(YELLOW, 1.5, 1.05, 0.7),
    xe=rows('#18a394') + star(WHITE, 1.5, 1.05, 0.7),
    test=rows('#f58a22') + star(WHITE, 1.5, 1.05, 0.7),
)


def flag(shapes):
    size = 3 * UNIT, 2 * UNIT
    cloth, mask = Image.new('RGB', size), Image.new('L', size)
    for colour, corners in shapes:
        ImageDraw.Draw(cloth).polygon([(x * UNIT, y * UNIT) for x, y in corners], colour)
    cloth = ImageChops.multiply(cloth, Image.linear_gradient('L').resize(size).point(lambda v: 255 - v // 7).convert('RGB'))
    frame = 0, 0, size[0] - 1, size[1] - 1
    ImageDraw.Draw(cloth).rounded_rectangle(frame, 36, outline='#402416', width=11)
    ImageDraw.Draw(mask).rounded_rectangle(frame, 36, 255)
    cloth.putalpha(mask)
    return cloth.resize((120, 80), Image.Resampling.HAMMING)


for market, shapes in FLAGS.items():
    drawn(f'ui/flags/asset_ui_nationflag_{market}', args=(shapes,), sheet='flags', quality=100)(flag)
