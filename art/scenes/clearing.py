#!/usr/bin/python3
"""Composes the clearing in which windows show a building, and the same in winter: python3 art/scenes/clearing.py [FOLDER]

Needs Debian's python3-pil and numpy. Uses the plants and the grass of the city.
"""
import random
import sys
from pathlib import Path

sys.path.append(str(Path(__file__).resolve().parents[1] / 'worldmap'))
import brush  # noqa: E402
from brush import SNOW, SPRITES, Image, ImageChops, ImageFilter, drifts, np, save, sprite, winter_plants  # noqa: E402

SIZE = WIDTH, HEIGHT = 1000, 800
MIDDLE = WIDTH / 2, HEIGHT * 0.6
HAZE, FROST, SUNNY, SHADY = (214, 232, 222), (222, 231, 243), (158, 188, 98), (104, 148, 70)
TREES = 'tree_oak_0 tree_oak_1 tree_oak_2 tree_fir_0 tree_fir_1 tree_fir_2 tree_poplar tree_oak_0 tree_fir_1'.split()
PLANTS = 'bush_0 bush_1 bush_2 flowers_0 flowers_1 flowers_0 rock_0 mushrooms stump'.split()


def lawn():
    if brush.winter:
        light = np.clip(drifts(SIZE, 8), 0, 1)[..., None]
        return Image.fromarray((SNOW[0] * light + SNOW[1] * (1 - light)).astype(np.uint8)).convert('RGBA')
    y, x = np.mgrid[0:HEIGHT, 0:WIDTH]
    far = np.clip(np.hypot((x - MIDDLE[0]) / 470, (y - MIDDLE[1]) / 330), 0, 1)[..., None]
    colours = np.array(SUNNY) * (1 - far**1.6) + np.array(SHADY) * far**1.6
    return Image.fromarray(colours.astype(np.uint8)).convert('RGBA')


def stand(page, plant, x, y, scale):
    plant = winter_plants().get(plant, plant) if brush.winter else plant
    for suffix, share in (('_shadow', 0.55), ('', 1)):
        image, anchor, density, _ = sprite(f'city/scenery/{plant}{suffix}')
        size = scale * 180 / density
        image = image.resize((max(1, round(image.width * size)), max(1, round(image.height * size))), Image.Resampling.LANCZOS)
        image.putalpha(image.getchannel('A').point(lambda a, share=share: round(a * share)))
        left, top = round(x - anchor[0] * size), round(y - anchor[1] * size)
        layer = Image.new('RGBA', SIZE)
        layer.paste(image, (left, top))
        page.alpha_composite(layer)


def is_free(x, y):
    """Outside of the clearing, which opens towards the viewer."""
    return ((x - MIDDLE[0]) / 300) ** 2 + ((y - MIDDLE[1]) / 250) ** 2 > 1 and (y < 400 or abs(x - MIDDLE[0]) > 330)


def clearing():
    random.seed('clearing')
    page = lawn()
    spots = sorted((random.uniform(-20, HEIGHT + 60), random.uniform(-30, WIDTH + 30)) for _ in range(700))
    for y, x in spots:
        if is_free(x, y):
            stand(page, random.choice(TREES), x, y, random.uniform(0.5, 0.64))
        elif random.random() < 0.14 and ((x - MIDDLE[0]) / 230) ** 2 + ((y - MIDDLE[1]) / 170) ** 2 > 1:
            stand(page, random.choice(PLANTS), x, y, random.uniform(0.5, 0.62))
    soft = page.filter(ImageFilter.GaussianBlur(2.2))
    depth = Image.linear_gradient('L').resize(SIZE)
    page = Image.composite(page, soft, depth.point(lambda v: min(255, v * 2)))
    haze = ImageChops.invert(depth).point(lambda v: max(0, v - 110) * 1.35)
    return Image.composite(Image.new('RGBA', SIZE, FROST if brush.winter else HAZE), page, haze).convert('RGB')


if __name__ == '__main__':
    target = Path(sys.argv[1]) if len(sys.argv) > 1 else SPRITES / 'backgrounds'
    save(clearing(), target / 'clearing.webp', 80)
    brush.winter = True
    save(clearing(), target.parent / 'snow' / target.name / 'clearing.webp', 70)
