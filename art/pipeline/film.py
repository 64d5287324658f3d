"""What buildings show while they work: some moments of a round, side by side."""
from PIL import Image

from . import store
from .contact import BACKDROP

MOMENTS = 8


def film(names, size, path):
    """A row for each building, with everything in it at most `size` pixels high."""
    rows = [[_at_work(name, i / MOMENTS) for i in range(MOMENTS)] for name in names]
    scale = min(1, size / max(row[0].height for row in rows))
    cells = [[_scaled(image, scale) for image in row] for row in rows]
    page = Image.new('RGBA', (max(row[0].width for row in cells) * MOMENTS, sum(row[0].height for row in cells)), BACKDROP)
    top = 0
    for row in cells:
        for i, image in enumerate(row):
            page.alpha_composite(image, (i * image.width, top))
        top += row[0].height
    page.convert('RGB').save(path)


def _scaled(image, scale):
    return image.resize([round(side * scale) for side in image.size], Image.Resampling.LANCZOS)


def _at_work(name, moment):
    shipped, still = store.shipped_names(), store.load_shipped(name)
    layers = [(still, (0, 0))]
    if name + store.MOVING in shipped:
        layers = [(store.load_shipped(name + store.STILL), (0, 0)), (_frame(name + store.MOVING, moment), (0, 0))]
    density = still[1]['pixelsPerUnit']
    for effect, x, y in still[1].get('spots', ()):
        layers.append((_frame(f'city/effects/{effect}', moment), (x * density, -y * density)))
    room = round(density * 0.8)
    page = Image.new('RGBA', (still[0].width + 2 * room, still[0].height + 2 * room))
    for (image, entry), place in layers:
        share = density / entry['pixelsPerUnit']
        corner = [
            round(room + at - anchor * share + by) for at, anchor, by in zip(still[1]['anchor'], entry['anchor'], place)
        ]
        layer = Image.new('RGBA', page.size)
        layer.paste(_scaled(image, share), corner)
        page.alpha_composite(layer)
    return page


def _frame(name, moment):
    """That moment's part of a strip, with its entry."""
    image, entry = store.load_shipped(name)
    return store.cut(image, entry)[int(moment * entry['frames'][1])], entry
