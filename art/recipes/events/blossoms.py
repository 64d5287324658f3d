"""What blossoms in each season: its flowers, wreath and petals, and the garden behind its windows."""
import random

from kit.shapes import clear_stage
from PIL import Image, ImageChops, ImageFilter, ImageOps
from pipeline import store
from pipeline.studio import open_studio, photograph

from ..icons.layout import *
from ..people.clay import Brushed, blend, painted, rgb

SIZE = WIDTH, HEIGHT = 2560, 1440
SILK = Brushed('#000008', rough=0.5, glow=0.12)
WOOD = Paint('#8a5a3c', 'wood', rough=0.8, mottle=0.2, bump=0.4)

# From the heart of a petal to its tip, the leaves, and what the light does to the garden.
SEASONS = dict(
    season_joy=(('#d8306c', '#ff8fb4', '#fff0f4'), '#7fae4a', ('#ffd9dc', 0.30)),
    season_dreams=(('#5a34c8', '#a58cf8', '#efe8ff'), '#3f9a94', ('#5a54c0', 0.42)),
    season=(('#e08a18', '#ffcf52', '#fff7d8'), '#6fae4a', ('#ffe9b8', 0.30)),
)


def petal(colours, length=1.0, width=0.82, cup=0.3):
    """Grows upwards from the origin and opens towards the viewer."""
    across, along = 16, 16
    u, v = np.meshgrid(np.linspace(-1, 1, across + 1), 0.1 + 0.9 * np.sin(np.linspace(0, math.pi / 2, along + 1)))
    half = width / 2 * np.sqrt(np.maximum(1 - ((v - 0.56) / 0.46) ** 2, 0.008))
    notch = 0.08 * np.exp(-((u / 0.4) ** 2)) * v**4
    points = np.stack([u * half, cup * (v**1.6 + 0.55 * u**2 * v), length * (v - 0.12 * u**2 * v - notch)], -1)
    heart, middle, tip = map(rgb, colours)
    shade = blend(blend(heart, middle, v / 0.42), tip, (v - 0.35) / 0.6)
    shade = blend(shade, middle, 0.5 * np.exp(-((u / 0.12) ** 2)) * (1 - v))
    faces = [(j * (across + 1) + i, j * (across + 1) + i + 1, (j + 1) * (across + 1) + i + 1, (j + 1) * (across + 1) + i)
             for j in range(along) for i in range(across)]
    painted(points.reshape(-1, 3), faces, shade.reshape(-1, 3), SILK)


def fallen(colours):
    with place(lean=35, tip=-12):
        petal(colours, 1, 0.62, 0.12)


def blossom(colours, openness=0.3):
    for i in range(5):
        with place(lean=72 * i, y=0.02 * (i % 2)):
            petal(colours, cup=openness)
    ball(0, 0.08, 0, 0.14, GOLD.but('#f8c040'), 0.8, 16)
    for i in range(9):
        x, z = (0.3 * f(i * math.tau / 9 + 0.2) for f in (math.sin, math.cos))
        tube([(0, 0.1, 0, 0.018), (x * 0.6, 0.24, z * 0.6, 0.015), (x, 0.34, z, 0.015)], PALE_GOLD, 5, 2)
        ball(x, 0.36, z, 0.045, GOLD, 1, 8)


def foliage(colour, length=0.8):
    leaf([(0, 0, 0.05), (0, 0.16, length * 0.5), (0, 0.1, length)], length * 0.45, Paint(colour, rough=0.5, tint=0.2, mottle=0.1),
         side=(1, 0, 0), out=(0, 1, 0), thick=0.03, rib=Paint('#e8e8a0'))


def wreath(colours, green):
    """Leaves room in its middle for one more flower."""
    random.seed('wreath')
    tube([(1.6 * math.sin(a), -0.15, 1.6 * math.cos(a), 0.05) for a in np.linspace(0, math.tau, 25)], WOOD, 8, 2)
    for i in range(20):
        a = 360 / 20 * i
        with place(lean=a), place(z=1.6 + 0.1 * (i % 2) * (1 if i % 4 == 1 else -1), lean=70 + 25 * (i % 3)):
            foliage(green, 0.74)
    for i in range(10):
        size = (0.56, 0.4, 0.48)[i % 3]
        with place(lean=36 * i), place(y=0.15, z=1.6 + (0.05, -0.08)[i % 2], lean=i * 31, scale=size):
            blossom(colours, 0.28)


def branch(colours, green, line, chance):
    """A twig along the line, in flower. Its blossoms look at the viewer, more or less."""
    tube([(*p, 0.11 * (1 - 0.75 * i / len(line))) for i, p in enumerate(line)], WOOD, 10, 6)
    way = curve([V(p) for p in line], 10)
    for i, (x, y, z) in enumerate(way):
        for _ in range(2 if i < len(way) * 0.75 else 1):
            with place(x + chance.gauss(0, 0.2), y + 0.1, z + chance.gauss(0, 0.2), lean=chance.uniform(0, 360)):
                foliage(green, chance.uniform(0.4, 0.65))
        if chance.random() < 0.8:
            size = chance.uniform(0.26, 0.5) * (1 - 0.4 * i / len(way))
            with place(x + chance.gauss(0, 0.16), y + 0.25 + chance.uniform(0, 0.2), z + chance.gauss(0, 0.16),
                       turn=chance.uniform(-28, 28), tip=chance.uniform(-24, 24), lean=chance.uniform(0, 72), scale=size):
                blossom(colours, chance.uniform(0.22, 0.5))


def garden(colours, green, air, folder='backgrounds'):
    """The elves' hill out of focus, between branches in the upper corners."""
    chance = random.Random('garden')
    clear_stage()
    open_studio(FRONT)
    for side in (-1, 1):
        for line in (
            [(8.8, 0, 5), (7, 0.1, 4.2), (5.4, 0, 4), (4.1, 0.1, 4.3), (3.2, 0, 4.1)],
            [(8.6, 0, 4.8), (7.7, 0.2, 3.3), (7.65, 0.1, 2), (7.2, 0.2, 1.1)],
            [(7.4, 0, 4.4), (6.4, 0.2, 3.7), (5.7, 0.2, 3.5)],
        ):
            branch(colours, green, [(side * (x + chance.uniform(-0.2, 0.2)), y, z) for x, y, z in line], chance)
    scale = WIDTH / 16
    near = photograph(FRONT, (-WIDTH // 2, -HEIGHT // 2, WIDTH // 2, HEIGHT // 2), scale)
    far = Image.open(store.SPRITES / folder / 'race_elves.webp').convert('RGB').resize((WIDTH // 4, HEIGHT // 4))
    far = far.filter(ImageFilter.GaussianBlur(3)).resize(SIZE, Image.Resampling.BICUBIC)
    tone, share = air
    far = Image.blend(far, ImageChops.multiply(far, Image.new('RGB', SIZE, tone)), share + 0.3)
    far = Image.blend(far, Image.new('RGB', SIZE, tone), share * 0.5).convert('RGBA')
    shade = Image.new('RGBA', SIZE, '#2a1838')
    shade.putalpha(ImageChops.offset(near.getchannel('A'), 14, 22).filter(ImageFilter.GaussianBlur(16)).point(lambda v: v * 0.4))
    far.alpha_composite(shade)
    far.alpha_composite(near)
    return far.convert('RGB')


for name, (colours, green, air) in SEASONS.items():
    flowers = dict(sheet='blossoms', quality=84)
    sprite(f'events/{name}/wreath', FRONT.but(size=(480, 480), fill=1, outline=0), args=(colours, green), **flowers)(wreath)
    sprite(f'events/{name}/blossom', FRONT.but(size=(300, 300), fill=0.98, outline=2), args=(colours,), **flowers)(blossom)
    sprite(f'events/{name}/petal', FRONT.but(size=(150, 150), fill=0.94, outline=3), args=(colours,), **flowers)(fallen)
    if name != 'season':
        drawn(f'events/{name}/garden', args=(colours, green, air), quality=76)(garden)
        drawn(f'snow/events/{name}/garden', args=(colours, green, air, 'snow/backgrounds'), quality=60)(garden)
