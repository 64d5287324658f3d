"""What the stages of the star night and of the lantern carnival show beside their chests."""
from ..icons.spire import open_chest
from .festivals import *

SKY = FRONT.but(size=(1000, 520), view=(-10, -5.2, 10, 5.2), outline=0, samples=12)
SPIRIT = Paint('#e8f0ff', rough=0.5, mottle=0, bump=0, tint=0)


def limb(*points):
    tube([(x, 0, z, r) for x, z, r in points], SPIRIT, 24, 8)
    for x, z, r in (points[0], points[-1]):
        ball(x, 0, z, r, SPIRIT)


def mound(x, z, w, h):
    with place(x, 0, z, scale=(w, 1.2, h)):
        ball(0, 0, 0, 1, SPIRIT, seg=36)


def great_bear():
    mound(0.6, -0.1, 4.4, 2.3)
    mound(3.2, 0.4, 2.3, 2.3)
    mound(-2, -0.1, 2.1, 2.1)
    limb((3.4, 0.6, 1.8), (5.2, 1.7, 1.45), (6.5, 2.3, 1.35))
    limb((6.9, 2, 0.95), (8.4, 1.5, 0.5))
    for x, z in ((5.6, 3.45), (6.7, 3.6)):
        mound(x, z, 0.34, 0.4)
    for path in (((3.6, -0.6, 1), (4.3, -2.4, 0.7), (4.4, -4.2, 0.5)), ((1.8, -1, 0.9), (1.4, -2.8, 0.65), (1.3, -4.4, 0.5)),
                 ((-2.4, -0.8, 1.1), (-3.4, -2.4, 0.75), (-3.8, -4, 0.5)), ((-1.2, -1, 0.9), (-1.2, -2.8, 0.65), (-1.5, -4.3, 0.5))):
        limb(*path)
        foot = path[-1]
        mound(foot[0] + 0.35, foot[1] - 0.15, 0.75, 0.4)
    limb((-2.8, 1, 0.9), (-4.6, 1.8, 0.6), (-6.6, 2.6, 0.45), (-8.8, 1.2, 0.2))


def swan():
    with place(1.6, 0, 1.3, lean=-24):
        mound(0, 0, 2.6, 1.2)
    limb((0.2, 0.8, 0.9), (-2.4, 0.2, 0.55), (-5, -1, 0.42), (-7.4, -2.5, 0.4))
    mound(-7.8, -2.7, 0.7, 0.55)
    limb((-8.2, -2.9, 0.3), (-9.2, -3.5, 0.08))
    for i in range(5):
        limb((3.2, 1.9, 0.5), (5 + 0.4 * i, 3.4 - 0.4 * i, 0.42), (6.6 + 0.3 * i, 4.2 - 0.6 * i, 0.12))
    for up, tip in ((1, (-3.8, 4.4)), (-1, (5, -4.6))):
        for i in range(8):
            reach = 1 - 0.09 * i
            root = (0.6 + 0.28 * i, 1 + 0.1 * i)
            end = (root[0] + (tip[0] - 0.6) * reach + 0.35 * i, root[1] + (tip[1] - 1) * reach)
            bend = ((root[0] + end[0]) / 2 - 0.5, (root[1] + end[1]) / 2 + 0.3 * up)
            limb((*root, 0.5), (*bend, 0.45), (*end, 0.1))


def lion():
    mound(0.6, 0, 3.9, 1.75)
    mound(4.2, -0.2, 1.9, 1.8)
    for i in range(15):
        a = i * math.tau / 15
        limb((-4.2, 1.1, 0.9), (-4.2 + 1.9 * math.cos(a), 1.1 + 1.9 * math.sin(a), 0.6), (-4.1 + 2.7 * math.cos(a + 0.2), 1.1 + 2.7 * math.sin(a + 0.2), 0.1))
    with place(y=1):
        mound(-4.7, 1.1, 1.3, 1.4)
        limb((-5.2, 0.7, 0.75), (-6.3, 0.45, 0.6))
    for path in (((-2.6, -0.4, 1.1), (-3.8, -2.2, 0.7), (-4.4, -4, 0.5)), ((-3.4, -0.4, 0.9), (-5.6, -1.6, 0.6), (-7.4, -3.3, 0.5)),
                 ((4.8, -0.6, 1.2), (6.3, -2, 0.75), (4.8, -3.9, 0.5)), ((3.2, -0.8, 1), (2.6, -2.2, 0.7), (1.8, -3.8, 0.5))):
        limb(*path)
    limb((5.4, 0.8, 0.4), (7.2, 1.2, 0.28), (8.2, 2.6, 0.24))
    mound(8.1, 3.2, 0.5, 0.75)


def ghost(side):
    """A finish: the model drawn in starlight, as on an old chart of the sky; only its left or right half."""

    def finish(image):
        pixels = np.asarray(image, float) / 255
        body = pixels[..., 3]
        light = pixels[..., :3].mean(2) * body
        slope = np.hypot(*np.gradient(_blurred(light, 1.2)))
        lines = np.clip(_blurred(np.clip(slope * 9 - 0.12, 0, 1), 0.8) * 1.3, 0, 1)
        rim = np.clip(1 - _blurred(body, 14), 0, 1) * body
        strength = np.clip(0.55 * lines + 0.5 * rim + 0.07 * body + 0.1 * _blurred(body, 18) * (1 - body), 0, 0.7)
        bright = np.clip(lines + rim, 0, 1)[..., None]
        colour = np.array((84, 128, 255)) * (1 - bright) + np.array((206, 224, 255)) * bright
        picture = Image.fromarray(np.dstack([colour, strength * 255]).astype(np.uint8), 'RGBA')
        middle = picture.width // 2
        return picture.crop((0, 0, middle, picture.height) if side == 'left' else (middle, 0, picture.width, picture.height))

    return finish


def _blurred(values, radius):
    picture = Image.fromarray((np.clip(values, 0, 1) * 255).astype(np.uint8))
    return np.asarray(picture.filter(ImageFilter.GaussianBlur(radius)), float) / 255


for model in (great_bear, swan, lion):
    for half in ('left', 'right'):
        sprite(f'events/theater_zodiac/{model.__name__}_{half}', SKY, args=(model,), finish=ghost(half), quality=70)(build)


# The lanterns hang from their top.
def paper_lantern(paint):
    ribs = [(0.06, -0.86), (0.42, -0.74), (0.72, -0.42), (0.82, 0), (0.72, 0.42), (0.42, 0.74), (0.06, 0.86)]
    lathe(0, 0, 0, ribs, paint, 40, smooth=4)
    for i in range(12):
        a = i * math.tau / 12
        tube([(0.99 * r * math.cos(a), 0.99 * r * math.sin(a), z, 0.022) for r, z in ribs[1:-1]], paint.but(edge=0.8, glow=0), 6, 3)
    for z, s in ((0.78, 1), (-0.86, 1)):
        lathe(0, 0, z, [(0.36, 0), (0.38, 0.05), (0.3, 0.13)], GOLD, 24)
    tube([(0, 0, 0.9, 0.04), (0, 0, 1.2, 0.04)], GOLD)
    for i in range(7):
        x = (i - 3) * 0.05
        tube([(x * 0.4, 0, -0.86, 0.03), (x * 1.5, 0.03, -1.3, 0.03)], RUBY, 6)


def motley(u, v):
    return (RUBY, AMBER)[(u + v) % 2]


def jester():
    """A hare that lives by tumbling, in motley from its cap to its shoes."""
    fur, light = enamel('#f0d8b0'), enamel('#fff6e8', 0.05)
    for row in range(5):
        for side in (-1, 1):
            with place(side * 0.02):
                z = -0.72 + row * 0.15
                ball(side * 0.2, 0, z, 0.36 - 0.05 * abs(row - 1.5), motley(row, side > 0))
    ball(0, 0.06, 0.32, 0.46, fur)
    ball(0, 0.36, 0.2, 0.21, light, 0.8)
    ball(0, 0.56, 0.27, 0.07, ROSE)
    eyes(0.42, 0.42, 0.19, 0.09)
    for i in range(9):
        a = i * math.tau / 9
        with place(0.38 * math.cos(a), 0.1 + 0.34 * math.sin(a), -0.08):
            ball(0, 0, 0, 0.14, motley(i, 0) if i < 8 else IVORY, 0.6)
    for side, paint in ((-1, RUBY), (1, AMBER)):
        tube([(side * 0.12, 0, 0.62, 0.3), (side * 0.42, 0, 1.0, 0.2), (side * 0.78, 0.05, 0.98, 0.1), (side * 0.92, 0.08, 0.72, 0.04)], paint)
        ball(side * 0.93, 0.1, 0.66, 0.1, GOLD)
        tube([(side * 0.36, 0.1, -0.2, 0.12), (side * 0.68, 0.14, 0.02, 0.1), (side * 0.9, 0.16, 0.22, 0.09)], motley(0, side < 0))
        ball(side * 0.95, 0.18, 0.28, 0.13, fur)
        tube([(side * 0.2, 0.05, -0.86, 0.13), (side * 0.34, 0.12, -1.12, 0.12)], motley(0, side > 0))
        tube([(side * 0.32, 0.12, -1.18, 0.13), (side * 0.58, 0.3, -1.16, 0.1), (side * 0.7, 0.36, -1.0, 0.04)], motley(0, side < 0))
    tube([(0, 0, 0.7, 0.28), (0, -0.05, 1.15, 0.16), (0.06, -0.05, 1.45, 0.05)], SAPPHIRE)
    ball(0.07, -0.05, 1.52, 0.1, GOLD)


def prize_under(sign, treasure, face):
    fitted((disc, face), size=2.1, y=-1.2)
    fitted(treasure, 0, -0.36, 1.3)
    fitted(sign, 0, 0.44, 1, 0.9)


icons('things', 'events/carnival_xx/', {'jester': jester}, HERO.but(size=(192, 192)))
icons('things', 'events/carnival_xx/', {
    f'lantern_{i}': (paper_lantern, enamel(colour, 0.5)) for i, colour in enumerate(('#ff8a5a', '#ffc04a', '#ff6a98', '#5ad0c0'))
}, SMALL)

NIGHT, DUSK = enamel('#2c3f94'), enamel('#b8402c')
for folder, sign, face, looks in (
    ('events/theater_zodiac/', star, NIGHT, (('#4a6ac0', SILVER), ('#3f73b0', SILVER), ('#5a3a98', GOLD), ('#24408c', PALE_GOLD), ('#3a2c78', GOLD))),
    ('events/carnival_xx/', (paper_lantern, enamel('#ff8a5a', 0.5)), DUSK, (('#d8843a', COPPER), ('#b8502c', GOLD), ('#2a8a80', GOLD), ('#a82c48', PALE_GOLD), ('#8c2430', GOLD))),
):
    looks = [(enamel(colour), metal) for colour, metal in looks]
    chests(folder, *looks, sheet='chests')
    icons('chests', folder, {'tokens': (upon, (disc, face), sign, 1.3)}, FRONT.but(size=(160, 160), samples=20))
    icons('chests', folder, {'banner': (prize_under, sign, (open_chest, *looks[4]), face)}, FRONT.but(size=(192, 192), samples=20))
icons('chests', 'events/theater_zodiac/', {'sign': star}, FRONT.but(size=(160, 160), samples=20))
