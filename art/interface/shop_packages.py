"""Puts each people's builder beside the chest that the shop sells: python3 art/interface/shop_packages.py [FOLDER]. Needs ImageMagick."""

import subprocess
import sys
from pathlib import Path

CONTENT = Path(__file__).parents[2] / 'content'
WIDTH, HEIGHT = 400, 290

# Whoever stands behind the chest has no feet.
FADING = ['-channel', 'A', '-fx', f'u*min(1,max(0,({HEIGHT}-12-j)/48))', '+channel']


def main(folder):
    for people in ('humans', 'elves'):
        builder = [str(CONTENT / f'sprites/questgivers/{people}_worker_body.webp'), '-trim', '+repage', '-resize', 'x330', '-crop', f'x{HEIGHT}+0+0', '+repage',
                   *FADING]
        chest = [str(CONTENT / 'sprites/shop/package_1.webp'), '-trim', '+repage', '-resize', '262x']
        subprocess.run([
            'convert', '-size', f'{WIDTH}x{HEIGHT}', 'xc:none', '(', *builder, ')', '-gravity', 'northwest', '-geometry', '+8+2', '-composite',
            '(', *chest, ')', '-gravity', 'southeast', '-geometry', '+2+4', '-composite', '-quality', '88',
            str(Path(folder) / f'builder_{people}.webp'),
        ], check=True)


main(sys.argv[1] if len(sys.argv) > 1 else CONTENT / 'bundles/chests_offer/sprites/shop')
