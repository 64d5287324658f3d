"""Buildings side by side on the grid, with streets, walkers and scenery: shows whether anchors, joints and light agree."""
import itertools
import random

from PIL import Image

from . import store

HALF_CELL = 0.516188  # units
ROW_LENGTH = 16  # cells
STREETS = ('Trail', 'Cobbled', 'Ornate')


def town(buildings, path, density=120):
    """`density` is in pixels per unit; 120 is the zoom the game starts with."""
    things, streets, depth = _lay_out(buildings)
    people = 'Elves' if 'Elves' in buildings[0] else 'Humans'
    shipped, dice = store.shipped_names(), random.Random(1)
    scenery = sorted(name for name in shipped if name.startswith('city/scenery/') and not name.endswith('_shadow'))
    things += [
        (dice.choice(scenery), x, y, (-1, x + y))
        for x in range(-4, ROW_LENGTH + 2)
        for y in range(-3, depth)
        if (x < -2 or y < -1) and dice.random() < 0.6
    ]
    things += [
        (f'city/walkers/{people.lower()}_{dice.randrange(4)}_{dice.choice("ns")}_1', x + 0.5, y + 0.5, (y + 0.5, x))
        for x, y in streets
        if dice.random() < 0.2
    ]
    step = HALF_CELL * density
    page = Image.new('RGBA', (round((ROW_LENGTH + depth + 4) * step), round((ROW_LENGTH + depth + 8) * step / 2)))

    def draw(name, x, y):
        image, entry = store.load_shipped(name)
        scale = density / entry['pixelsPerUnit']
        left = (depth + 3 + x - y) * step - entry['anchor'][0] * scale
        top = (7 + x + y) * step / 2 - entry['anchor'][1] * scale
        scaled = image.resize((round(image.width * scale), round(image.height * scale)), Image.Resampling.LANCZOS)
        page.alpha_composite(scaled, (round(left), round(top)))

    for i, j in itertools.product(range(-4, 4), range(-1, 5)):
        draw('city/ground/grass', 8 * (j + i), 8 * (j - i))
    for x, y in itertools.product(range(-1, ROW_LENGTH, 5), range(0, depth, 5)):
        draw('city/ground/plot', x, y)
    for (x, y), kind in streets.items():
        near = ((x, y - 1), (x + 1, y), (x, y + 1), (x - 1, y))
        joins = sum(1 << bit for bit, cell in enumerate(near) if streets.get(cell) == kind)
        draw(f'city/streets/S_{people}_{kind}_{joins:02d}', x, y)
    for suffix in ('_shadow', ''):
        for name, x, y, _ in sorted(things, key=lambda thing: thing[3]):
            if name + suffix in shipped:
                draw(name + suffix, x, y)
    page.convert('RGB').save(path)


def _lay_out(buildings):
    """Rows of buildings, each along a street. Returns things (name, x, y, order), streets by cell, and the depth in cells."""
    sizes = {name: store.load_shipped(name)[1]['cells'] for name in buildings}
    waiting = sorted(buildings, key=lambda name: -sizes[name][1])
    things, streets, y = [], {}, 0
    for kind in itertools.cycle(STREETS):
        if not waiting:
            return things, streets, y
        x, front = 0, y + sizes[waiting[0]][1]
        while waiting and x + sizes[waiting[0]][0] <= ROW_LENGTH:
            name = waiting.pop(0)
            width, length = sizes[name]
            things.append((name, x, front - length, (front, x)))
            x += width
        streets.update({(i, front): kind for i in range(-1, ROW_LENGTH)} | {(-1, j): kind for j in range(y, front)})
        y = front + 1
