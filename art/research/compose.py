#!/usr/bin/python3
"""Composes the pictures of research from sprites that ship: python3 art/research/compose.py [FOLDER]

Needs Debian's python3-pil. Writes the chapters' headers, banners and icons, and the wonders' rune shards, chests and flags.
"""
import colorsys
import json
import sys
from pathlib import Path

from PIL import Image, ImageChops, ImageDraw, ImageFilter, ImageOps

SPRITES = Path(__file__).parents[2] / 'content' / 'sprites'
TARGET = Path(sys.argv[1]) if len(sys.argv) > 1 else SPRITES
SCALE = 4  # for smooth edges

# A hue in degrees, a saturation, and the emblem of each chapter.
CHAPTERS = [
    (28, 0.62, 'ui/icons/ui_icon_res_population'),
    (206, 0.55, 'ui/icons/ui_icon_trader'),
    (268, 0.42, 'ui/icons/ui_icon_res_crystal'),
    (352, 0.52, 'ui/icons/ui_icon_aw_circle'),
    (44, 0.72, 'ui/icons/ui_icon_crown'),
    (18, 0.5, 'ui/icons/ui_icon_res_steel'),
    (316, 0.45, 'ui/icons/ui_icon_res_magic_dust'),
    (96, 0.55, 'ui/icons/ui_icon_res_orcs'),
    (146, 0.5, 'ui/icons/ui_icon_res_mana'),
    (240, 0.45, 'ui/icons/ui_icon_cauldron'),
    (60, 0.5, 'ui/icons/ui_icon_res_supplies'),
    (188, 0.6, 'ui/icons/ui_icon_res_seeds'),
    (36, 0.45, 'ui/icons/ui_icon_res_unurium'),
    (212, 0.28, 'ui/icons/ui_icon_settings'),
    (334, 0.5, 'ui/icons/ui_icon_heart'),
    (198, 0.65, 'ui/icons/ui_icon_res_silk'),
    (32, 0.7, 'ui/icons/ui_icon_res_season_blessing'),
    (220, 0.4, 'ui/icons/ui_icon_res_ascendedmarble'),
    (280, 0.3, 'ui/icons/ui_icon_res_ascendedcrystal'),
    (300, 0.5, 'ui/icons/ui_icon_music'),
    (10, 0.6, 'ui/icons/ui_icon_res_prosperity'),
]


def read(index):
    return json.loads(index.read_text())


def sprite(name):
    folder, leaf = name.rsplit('/', 1)
    entry = next(index[leaf] for index in map(read, sorted((SPRITES / folder).glob('*.json'))) if leaf in index)
    image = Image.open(SPRITES / folder / entry.get('file', f'{leaf}.webp')).convert('RGBA')
    if 'rect' in entry:
        x, y, width, height = entry['rect']
        image = image.crop((x, y, x + width, y + height))
    return image


def tone(chapter, value, saturation=1.0):
    hue, strength, _ = CHAPTERS[chapter]
    return tuple(round(part * 255) for part in colorsys.hsv_to_rgb(hue / 360, strength * saturation, value))


def gradient(size, top, bottom):
    ramp = Image.linear_gradient('L').resize(size)
    return Image.composite(Image.new('RGB', size, bottom), Image.new('RGB', size, top), ramp).convert('RGBA')


def cut(image, draw_mask):
    """Keeps what lies in a shape drawn at a larger scale."""
    mask = Image.new('L', (image.width * SCALE, image.height * SCALE))
    draw_mask(ImageDraw.Draw(mask))
    image.putalpha(ImageChops.multiply(image.getchannel('A'), mask.resize(image.size, Image.LANCZOS)))
    return image


def rounded(size, radius, top, bottom, inset=0):
    box = (inset * SCALE, inset * SCALE, (size[0] - inset) * SCALE - 1, (size[1] - inset) * SCALE - 1)
    return cut(gradient(size, top, bottom), lambda draw: draw.rounded_rectangle(box, radius * SCALE, fill=255))


def header(chapter, size, value):
    image = rounded(size, 14, tone(chapter, value * 0.55), tone(chapter, value * 0.5))
    image.alpha_composite(rounded(size, 12, tone(chapter, value + 0.08), tone(chapter, value * 0.82), inset=2))
    return image


def emblem(chapter, size):
    image = sprite(CHAPTERS[chapter][2])
    image = image.crop(image.getbbox())
    image.thumbnail((size, size), Image.LANCZOS)
    return image


def paste(image, other, center):
    image.alpha_composite(other, (round(center[0] - other.width / 2), round(center[1] - other.height / 2)))


def disc(size, top, bottom, inset=0):
    return rounded((size, size), size / 2 - inset, top, bottom, inset)


def medal(chapter, size=96):
    image = disc(size, (255, 226, 150), (150, 92, 30))
    image.alpha_composite(disc(size, tone(chapter, 0.92), tone(chapter, 0.55), inset=6))
    paste(image, emblem(chapter, round(size * 0.62)), (size / 2, size / 2))
    return image


def banner(chapter):
    width, height = 190, 250
    cloth = gradient((width, height), tone(chapter, 0.82), tone(chapter, 0.5))
    light = Image.new('RGBA', cloth.size, (255, 255, 255, 0))
    folds = ImageDraw.Draw(light)
    for x in (26, 86, 146):
        folds.rectangle((x, 0, x + 20, height), fill=(255, 255, 255, 46))
    cloth.alpha_composite(light.filter(ImageFilter.GaussianBlur(10)))
    points = [(14, 12), (width - 14, 12), (width - 14, height - 8), (width / 2, height - 44), (14, height - 8)]

    def shape(inset):
        middle = (width / 2, height / 2)
        return [
            tuple((value - inset * (1 if value > half else -1)) * SCALE for value, half in zip(point, middle)) for point in points
        ]

    trim = cut(gradient((width, height), (255, 224, 140), (176, 116, 40)), lambda draw: draw.polygon(shape(0), fill=255))
    trim.alpha_composite(cut(cloth, lambda draw: draw.polygon(shape(7), fill=255)))
    trim.alpha_composite(rounded((width, 22), 11, (214, 150, 76), (112, 64, 24)))
    paste(trim, medal(chapter, 112), (width / 2, 108))
    return trim


def shaded(image):
    """On a soft shadow of its own."""
    shadow = Image.new('RGBA', image.size, (30, 16, 8, 0))
    shadow.putalpha(image.getchannel('A').filter(ImageFilter.GaussianBlur(4)).point(lambda alpha: alpha * 0.5))
    shadow.alpha_composite(image, (0, 0))
    return shadow


def arrow():
    """A line that ends in an arrow, white so that it can be tinted; its left end stretches."""
    width, height = 64, 30

    def shape(draw):
        draw.rectangle((0, 10 * SCALE, 44 * SCALE, 20 * SCALE - 1), fill=255)
        draw.polygon([(36 * SCALE, 0), (width * SCALE, 15 * SCALE), (36 * SCALE, height * SCALE)], fill=255)

    return cut(Image.new('RGBA', (width, height), 'white'), shape)


def save(folder, pictures, name=None):
    """One sheet and its index, both named after the folder unless told otherwise."""
    name = name or folder.split('/')[-1]
    gap, x, y, line, width = 4, 4, 4, 0, 1024
    spots = {}
    for leaf, (image, extra) in sorted(pictures.items(), key=lambda item: (-item[1][0].height, item[0])):
        if x + image.width + gap > width:
            x, y, line = gap, y + line + gap, 0
        spots[leaf] = (x, y)
        x, line = x + image.width + gap, max(line, image.height)
    sheet = Image.new('RGBA', (width, y + line + gap))
    index = {}
    for leaf, (image, extra) in sorted(pictures.items()):
        sheet.paste(image, spots[leaf])
        index[leaf] = {'file': f'{name}0.webp', 'rect': [*spots[leaf], *image.size], **extra}
    target = TARGET / folder
    target.mkdir(parents=True, exist_ok=True)
    sheet.save(target / f'{name}0.webp', quality=88, method=6)
    lines = ',\n'.join(f'  {json.dumps(leaf)}: {json.dumps(entry, separators=(",", ":"))}' for leaf, entry in index.items())
    (target / f'{name}.json').write_text(f'{{\n{lines}\n}}\n')


def tinted(image, hue, saturation=1.0, value=1.0):
    """Turned to one hue, with its lights and shades."""
    channels = list(image.convert('RGB').convert('HSV').split())
    channels[0] = channels[0].point(lambda _: round(hue / 360 * 255))
    channels[1] = channels[1].point(lambda part: min(255, round(part * saturation)))
    channels[2] = channels[2].point(lambda part: min(255, round(part * value)))
    return Image.merge('RGBA', (*Image.merge('HSV', channels).convert('RGB').split(), image.getchannel('A')))


def rune_stone():
    """The random rune without its question mark, whose place the other lower corner takes."""
    image = sprite('ui/icons/ui_icon_res_random_shard')
    left, _, right, _ = image.crop((0, 0, image.width, image.height // 2)).getbbox()
    image = image.crop((left, 0, right, image.height))
    corner = (round(image.width * 0.66), round(image.height * 0.42), image.width, image.height)
    image.paste(ImageOps.mirror(image).crop(corner), corner[:2])
    foot = (round(image.width * 0.5), round(image.height * 0.7), image.width, image.height)
    image.paste(ImageOps.mirror(image).crop(foot), foot[:2])
    square = Image.new('RGBA', (image.height, image.height))
    paste(square, image, (image.height / 2, image.height / 2))
    return square


def flag(top, bottom):
    """A pennant on a pole."""
    width, height = 96, 96
    cloth = [(26, 12), (86, 30), (26, 52)]
    image = cut(
        gradient((width, height), top, bottom), lambda draw: draw.polygon([(x * SCALE, y * SCALE) for x, y in cloth], fill=255)
    )
    pole = rounded((width, height), 0, (255, 224, 140), (150, 92, 30))
    image.alpha_composite(cut(pole, lambda draw: draw.rounded_rectangle((18 * SCALE, 6 * SCALE, 27 * SCALE, 92 * SCALE), 16, fill=255)))
    return shaded(image)


def main():
    numbers = range(len(CHAPTERS))
    tree = {f'name_{number + 1}': (header(number, (268, 54), 0.66), {'border': [16, 16, 16, 16]}) for number in numbers}
    tree |= {f'progress_{number + 1}': (header(number, (268, 48), 0.46), {'border': [16, 16, 16, 16]}) for number in numbers}
    tree['arrow'] = (arrow(), {'border': [4, 0, 40, 0]})
    save('techtree', tree)
    save('banners', {f'section{number + 1}': (shaded(banner(number)), {}) for number in numbers})
    save('ui/sections', {f'section{number + 1}_small': (medal(number), {}) for number in numbers})

    rune, chest = rune_stone(), sprite('ui/icons/ui_icon_mysterychest')
    wonders = {'w_all_beacon': 44, 'w_humans_organ': 214, 'w_elves_crown': 150, 'w_all_orrery': 190, 'w_all_spring': 282}
    icons = {f'ui_icon_res_{wonder}_shards': (tinted(rune, hue), {}) for wonder, hue in wonders.items()}
    metals = {'gold': (46, 1, 1.1), 'silver': (210, 0.25, 1.15), 'bronze': (24, 0.8, 0.95), 'wood': (30, 0.55, 0.7)}
    icons |= {f'ui_icon_aw_contribution_{metal}': (tinted(chest, *look), {}) for metal, look in metals.items()}
    icons['ui_icon_aw_favourite'] = (flag((255, 110, 90), (190, 30, 50)), {})
    icons['ui_icon_aw_not_favourite'] = (flag((226, 214, 196), (160, 144, 124)), {})
    save('ui/icons', icons, 'wonders')


main()
