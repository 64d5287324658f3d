"""Shipped sprites as arguments for ImageMagick."""

import json
from pathlib import Path

CONTENT = Path(__file__).parents[2] / 'content'
SPRITES = CONTENT / 'sprites'


def cut(table, name):
    """A sprite from its sheet; the table is named without its ending, such as 'ui/icons/resources'."""
    entry = json.loads((SPRITES / f'{table}.json').read_text())[name]
    x, y, width, height = entry['rect']
    return ['+gravity', str(SPRITES / Path(table).parent / entry['file']), '-crop', f'{width}x{height}+{x}+{y}', '+repage']
