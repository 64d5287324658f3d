#!/usr/bin/python3
"""Composes the pictures of the offers that come from the world, from sprites there are: run it after those have changed."""
import json
from pathlib import Path

from PIL import Image, ImageEnhance, ImageFilter

CONTENT = Path(__file__).resolve().parents[2] / 'content'
SIZE = (816, 410)


def sprite(folder, name):
    for sheet in (CONTENT / 'sprites' / folder).glob('*.json'):
        entry = json.loads(sheet.read_text()).get(name)
        if entry:
            x, y, width, height = entry['rect']
            return Image.open(sheet.parent / entry['file']).convert('RGBA').crop((x, y, x + width, y + height))
    raise LookupError(name)


def compose(name, background, *things):
    picture = Image.open(CONTENT / 'sprites/backgrounds' / f'{background}.webp').convert('RGBA')
    scale = SIZE[0] / picture.width
    picture = picture.resize((SIZE[0], round(picture.height * scale)), Image.LANCZOS)
    top = (picture.height - SIZE[1]) // 2
    picture = ImageEnhance.Brightness(picture.crop((0, top, SIZE[0], top + SIZE[1])).filter(ImageFilter.GaussianBlur(3))).enhance(0.8)
    for folder, thing, x, bottom, height in things:
        image = sprite(folder, thing)
        image = image.resize((round(image.width * height / image.height), height), Image.LANCZOS)
        place = (x - image.width // 2, bottom - height)
        shadow = Image.new('RGBA', image.size, (20, 10, 30, 0))
        shadow.putalpha(image.getchannel('A').point(lambda alpha: alpha // 2))
        picture.alpha_composite(shadow.filter(ImageFilter.GaussianBlur(8)), (place[0] + 8, place[1] + 14))
        picture.alpha_composite(image, place)
    target = CONTENT / 'bundles/pictures' / f'{name}.webp'
    picture.convert('RGB').save(target, quality=80, method=6)


PIECES = 'spire/pieces'
compose('treasures', 'city_loading', (PIECES, 'mysterychest_rare_open', 180, 360, 200), (PIECES, 'mysterychest_epic_open', 636, 360, 200),
        (PIECES, 'mysterychest_legendary_open', 408, 394, 280))
