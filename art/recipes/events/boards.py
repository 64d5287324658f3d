"""The cells of the merge boards, in two shades each."""
from kit import drawn
from PIL import Image, ImageColor, ImageDraw, ImageFilter

SIZE, SCALE = 136, 4


def cell(colour):
    """A shallow hollow, lit from above."""
    side, rgb = SIZE * SCALE, ImageColor.getrgb(colour)
    shape = Image.new('L', (side, side))
    ImageDraw.Draw(shape).rounded_rectangle((8, 8, side - 8, side - 8), 64, fill=255)
    ramp = Image.linear_gradient('L').resize((side, side)).point(lambda v: v // 6)
    face = Image.merge('RGB', [ramp.point(lambda v, c=c: min(255, c - 18 + v)) for c in rgb])
    hollow = shape.filter(ImageFilter.GaussianBlur(22)).point(lambda v: max(0, 255 - v) // 2)
    face.paste(Image.new('RGB', face.size, tuple(c * 2 // 5 for c in rgb)), (0, 0), hollow)
    face.putalpha(shape)
    return face.resize((SIZE, SIZE), Image.Resampling.LANCZOS)


for theme, light, dark in (('dwarvengame', '#b98654', '#a37142'), ('kitchen', '#66b3a8', '#529f95')):
    drawn(f'events/{theme}/cell_light', args=(light,), sheet='board', quality=90)(cell)
    drawn(f'events/{theme}/cell_dark', args=(dark,), sheet='board', quality=90)(cell)
