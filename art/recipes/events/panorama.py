"""Long views that an event's window scrolls along, and the painted air behind them."""
import numpy as np
from PIL import Image, ImageColor, ImageFilter

from recipes.city.props import *
from recipes.icons.products import *

LONG = Stage(0, 5, size=(4320, 1440), view=(-13.5, -0.7, 13.5, 8.3), samples=12, sun=(-0.5, 0.75, 0.7), soft=1.1)


def _rgb(text):
    return np.array(ImageColor.getrgb(text), float)


def air(stops, halo, rays=0):
    """A finish: colours from the top down behind the model, a brighter spot, and beams that fall from above."""

    def finish(image):
        w, h = image.size
        v, u = np.mgrid[0 : 1 : h * 1j, 0 : 1 : w * 1j]
        colours = np.array([_rgb(stop) for stop in stops])
        sky = np.stack([np.interp(v, np.linspace(0, 1, len(stops)), band) for band in colours.T], 2)
        glow = np.exp(-(((u - 0.5) * 1.7) ** 2 + (v * 1.25) ** 2) * 2)[..., None]
        sky += (_rgb(halo) - sky) * glow * 0.55
        pixels = np.asarray(image, float)
        cover = pixels[..., 3:] / 255
        picture = sky * (1 - cover) + pixels[..., :3] * cover
        if rays:
            slant = (u * w / h + v * 0.55) * 5
            beams = (np.sin(slant * 2.1) + np.sin(slant * 3.7 + 1) + np.sin(slant * 1.3 + 4)) / 3
            beams = np.clip(beams, 0, 1) * np.clip(1 - v * 1.15, 0, 1) * rays
            picture += (_rgb(halo) - picture) * beams[..., None]
        return Image.fromarray(np.clip(picture, 0, 255).astype(np.uint8)).filter(ImageFilter.UnsharpMask(1.2, 40))

    return finish


def ridge(y, base, paint, seed, height=1.6, gap=1.3, span=15):
    """Rounded rocks side by side, for the distance."""
    chance = random.Random(seed)
    x = -span
    while x < span:
        size = height * chance.uniform(0.55, 1.25)
        rock(x, y, base, size, paint)
        x += gap * chance.uniform(0.7, 1.3)


def level(x, y, top=0.5, swell=0.18):
    """The height of the middle of `ground` at a place."""
    u, v = (x + 15) / 30, (3.4 - y) / 10
    return top * (v * 1.2) + swell * math.sin(u * 31) * math.sin(v * 5 + u * 9) - 0.5


def ground(paint, top=0.5, swell=0.18):
    def spot(u, v):
        x, y = -15 + 30 * u, 3.4 - 10 * v
        return x, y, level(x, y, top, swell)

    sheet(spot, paint, 60, 14, 0.3)
