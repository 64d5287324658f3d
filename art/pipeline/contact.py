"""Contact sheets of what the game will load."""
from PIL import Image, ImageDraw

from . import store

WIDTH, BACKDROP = 1900, '#86ad4c'


def contact_sheet(names, size, path):
    """Each sprite in a labelled square of `size` pixels, never enlarged."""
    columns = max(1, min(len(names), WIDTH // (size + 8)))
    page = Image.new('RGBA', (columns * (size + 8), -(-len(names) // columns) * (size + 20)), BACKDROP)
    pen = ImageDraw.Draw(page)
    for i, name in enumerate(names):
        image, _ = store.load_shipped(name)
        image.thumbnail((size, size), Image.Resampling.LANCZOS)
        x, y = i % columns * (size + 8) + 4, i // columns * (size + 20) + 4
        page.alpha_composite(image, (x + (size - image.width) // 2, y + size - image.height))
        pen.text((x, y + size + 2), store.leaf_of(name)[-(size // 6) :], '#20140c')
    page.convert('RGB').save(path)
