"""Composes the shop's packages from what they hold: python3 art/interface/shop_packages.py [FOLDER]. Needs ImageMagick.

Each people's builder stands beside his chest; the scholar's package shows its tomes.
"""

import subprocess
import sys
from pathlib import Path

from sprites import CONTENT, SPRITES, cut

WIDTH, HEIGHT = 400, 290

# Whoever stands behind the chest has no feet.
FADING = ['-channel', 'A', '-fx', f'u*min(1,max(0,({HEIGHT}-12-j)/48))', '+channel']


def compose(path, *layers):
    """Each layer: its picture, the side it keeps to, and its distance from there."""
    command = ['convert', '-size', f'{WIDTH}x{HEIGHT}', 'xc:none', '-background', 'none']
    for picture, side, place in layers:
        command += ['(', *picture, ')', '-gravity', side, '-geometry', place, '-composite']
    subprocess.run([*command, '-quality', '88', str(path)], check=True)


def builder(people):
    body = [str(SPRITES / f'questgivers/{people}_worker_body.webp'), '-trim', '+repage', '-resize', 'x330', '-crop', f'x{HEIGHT}+0+0', '+repage',
            *FADING]
    chest = [str(SPRITES / 'shop/package_1.webp'), '-trim', '+repage', '-resize', '262x']
    return (body, 'northwest', '+8+2'), (chest, 'southeast', '+2+4')


def scholar():
    def tome(name, turn, height):
        return [*cut('ui/kits/kits', f'tome_{name}'), '-trim', '+repage', '-resize', f'x{height}', '-rotate', str(turn)]

    knowledge = [*cut('ui/icons/resources', 'ui_icon_res_knowledge_points'), '-trim', '+repage', '-resize', '132x']
    return (tome('beauty', -13, 196), 'northwest', '+2+26'), (tome('wisdom', 8, 212), 'northeast', '+2+6'), (knowledge, 'south', '-8+2')


def main(folder=None):
    for people in ('humans', 'elves'):
        compose(Path(folder or CONTENT / 'bundles/chests_offer/sprites/shop') / f'builder_{people}.webp', *builder(people))
    compose(Path(folder or SPRITES / 'shop') / 'package_2.webp', *scholar())


main(*sys.argv[1:])
