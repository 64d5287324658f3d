#!/usr/bin/python3
"""Makes the program's icon from the crest of the logo: run it after that has changed."""
from pathlib import Path

from PIL import Image

TOP = Path(__file__).resolve().parents[2]
SIZES = (256, 64, 48, 40, 32, 24, 20)

# The smallest one is set by hand, since nothing else of tower and tree would be left in it.
COLOURS = {
    'g': '#e0982a',
    'G': '#fcc94a',
    'b': '#2f6fd8',
    'B': '#2453a8',
    'j': '#19b294',
    'J': '#128270',
    'r': '#f0502e',
    'R': '#c23a22',
    's': '#d8c4a0',
    't': '#ffc83c',
    'T': '#d99a24',
    'w': '#7b4423',
}
SMALLEST = """
.......GG.......
..GGGGGggGGGGG..
.GbbbbbbjjjjjjG.
.gbbrrbbjjttjjg.
.gbrrrrbjttttjg.
.gbrrrRbjtttTjg.
.gbBssBbjTTTTjg.
.gbBswBbjJwwJjg.
.gbBswBbjJwwJjg.
.gbbBBBBjjJJJjg.
..gbbbbBjjjjjg..
..gbbbbBjjjjjg..
...gbbbBjjjjg...
....gbbBjjjg....
.....gggggg.....
.......gg.......
"""


def smallest():
    picture = Image.new('RGBA', (16, 16))
    for y, row in enumerate(SMALLEST.split()):
        for x, colour in enumerate(row):
            if colour in COLOURS:
                picture.paste(COLOURS[colour], (x, y, x + 1, y + 1))
    return picture


def main():
    crest = Image.open(TOP / 'content/sprites/ui/emblem.webp').convert('RGBA')
    left, top, right, bottom = crest.getbbox()
    height, middle = bottom - top, (left + right) // 2
    crest = crest.crop((middle - height // 2, top, middle - height // 2 + height, bottom))
    pictures = [crest.resize((size, size), Image.LANCZOS) for size in SIZES] + [smallest()]
    pictures[0].save(TOP / 'app/tessary.ico', sizes=[each.size for each in pictures], append_images=pictures[1:])


main()
