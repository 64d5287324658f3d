"""Heaps the diamond of the resource icons up for the shop's packs: python3 art/interface/diamond_piles.py [FOLDER]. Needs ImageMagick."""

import math
import random
import subprocess
import sys
from pathlib import Path

from sprites import SPRITES, cut

WIDTH, HEIGHT = 400, 290
EDGE = 128  # of the icon

# For each pack the diamonds of each row, from the ground up, and their size.
PILES = [
    ([1], 1.5),
    ([2, 1], 1.1),
    ([3, 2], 1.0),
    ([4, 3, 1], 0.88),
    ([5, 4, 2], 0.8),
    ([6, 5, 3, 2], 0.74),
    ([7, 6, 5, 3, 1], 0.68),
    ([8, 7, 7, 5, 4, 2], 0.64),
]


def main(folder):
    diamond = cut('ui/icons/resources', 'ui_icon_res_premium')
    for number, (rows, scale) in enumerate(PILES, 1):
        dice = random.Random(number)
        command = ['convert', '-size', f'{WIDTH}x{HEIGHT}', 'xc:none']
        step = EDGE * scale * 0.62
        rise = EDGE * scale * 0.42
        ground = HEIGHT - EDGE * scale * 0.55
        for level, count in reversed(list(enumerate(rows))):
            places = sorted(range(count), key=lambda place: -abs(place - (count - 1) / 2))
            for place in places:
                offset = place - (count - 1) / 2
                left = WIDTH / 2 + offset * min(step, (WIDTH - EDGE * scale) / max(count - 1, 1)) + dice.uniform(-4, 4)
                top = ground - level * rise - math.cos(offset / max(count, 1) * 2) * 8 + dice.uniform(-4, 4)
                size = EDGE * scale * dice.uniform(0.92, 1.08)
                tilt = dice.uniform(-24, 24) if number > 1 else 0
                light = 100 - 4 * (len(rows) - level) + dice.uniform(0, 12) if number > 1 else 100
                command += ['(', *diamond, '-background', 'none', '-resize', f'{size:.0f}x', '-rotate', f'{tilt:.0f}',
                            '-modulate', f'{light:.0f}', '+repage', ')', '-gravity', 'northwest', '-geometry',
                            f'{left - size / 2 - abs(tilt) / 2:+.0f}{top - size / 2 - abs(tilt) / 2:+.0f}', '-composite']
        subprocess.run([*command, '-quality', '88', str(Path(folder) / f'diamonds_{number}.webp')], check=True)


main(sys.argv[1] if len(sys.argv) > 1 else SPRITES / 'shop')
