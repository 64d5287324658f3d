"""The place of a star that does not shine yet, as charts of the sky show it: five rays, each with a light and a dark side."""
from .engraving import *

SIZE, SCALE = 112, 8  # the finished picture's side, and how much larger it is drawn
NIGHT = (24, 36, 92)


def unlit_star():
    # Behind the star, the animal fades into the night.
    u, v = np.mgrid[-1 : 1 : SIZE * SCALE * 1j, -1 : 1 : SIZE * SCALE * 1j]
    fading = np.clip(1.7 - 1.7 * np.hypot(u, v), 0, 0.62) * 255
    picture = Image.new('RGBA', fading.shape, NIGHT)
    picture.putalpha(Image.fromarray(fading.astype(np.uint8)))
    pen, middle = ImageDraw.Draw(picture), SIZE * SCALE / 2

    def corner(i, reach=1.0):
        angle, radius = i * math.pi / 5, middle * reach * (0.33 if i % 2 else 0.68)
        return middle + radius * math.sin(angle), middle * 1.04 - radius * math.cos(angle)

    outline = [corner(i) for i in range(11)]
    pen.polygon(outline, NIGHT)
    for i in range(0, 10, 2):
        pen.polygon([corner(i), corner(i - 1), (middle, middle * 1.04)], (190, 209, 250))
    pen.line([*outline, outline[1]], (232, 240, 255), 5 * SCALE // 2, joint='curve')
    return picture.resize((SIZE, SIZE), Image.Resampling.LANCZOS)


drawn('events/theater_zodiac/unlit_star')(unlit_star)
