"""The ground of the valley where both peoples live: a river between two hills, a cliff behind, mountains far off."""
import math

from ..people.clay import *

HUMAN_HILL, ELF_HILL, CLIFF = (-13, -9), (13, -9), -24

# The name of a building, where it stands, its scale and how it is turned.
SITES = (
    ('H_Humans_Townhall_3', -13, -10, 1.45, -22),
    ('R_Humans_Residential_3', -8.2, -1.8, 1.1, -10),
    ('R_Humans_Residential_2', -15.2, -1, 1.1, -20),
    ('R_Humans_Residential_3', -18.6, -2.6, 1.15, 5),
    ('P_Humans_Workshop_3', -5.4, -5.4, 1.05, -15),
    ('Y_Humans_Trader_3', -13.6, 4.4, 1, -15),
    ('R_Humans_Residential_1', -8.6, 7, 1.05, -20),
    ('R_Humans_Residential_2', -5.6, 1.4, 1, 10),
    ('R_Humans_Residential_1', -17.6, 3.4, 1.1, 10),
    ('G_Humans_MagicDust_3', -22.5, -7, 1.35, -10),
    ('D_Humans_MagicAcademy_3', -7.5, -18.5, 1.25, -10),
    ('R_Humans_Residential_2', -22, 0.5, 1.1, -15),
    ('A_Humans_Fountain_1', -12.2, 8.8, 0.95, 0),
    ('R_Humans_Residential_3', -21, -14, 1.2, -15),
    ('H_Elves_Townhall_3', 13, -10, 1.6, 0),
    ('R_Elves_Residential_3', 7.6, -2.6, 1.15, 0),
    ('R_Elves_Residential_2', 15.4, -0.8, 1.15, 10),
    ('R_Elves_Residential_3', 19, -2.8, 1.25, -10),
    ('P_Elves_Workshop_3', 6, -7.2, 1.05, -10),
    ('Y_Elves_Trader_3', 14.2, 4.4, 1, -10),
    ('R_Elves_Residential_1', 9, 7, 1.1, 0),
    ('R_Elves_Residential_2', 6, 1.2, 1, -10),
    ('R_Elves_Residential_1', 18.2, 3.4, 1.15, 0),
    ('A_Elves_Observatory_1', 22.8, -8, 1.2, 0),
    ('D_Elves_MagicAcademy_3', 7.5, -18.5, 1.2, 0),
    ('R_Elves_Residential_2', 22.4, 0.4, 1.15, 0),
    ('A_Elves_Moonwell_1', 12.6, 8.8, 1, 0),
)
ROADS = [
    np.array(curve([(s * x, y) for x, y in line], 10))
    for s in (-1, 1)
    for line in (
        ((2.5, 4), (6.5, 4.2), (10, 3), (11.6, -0.5), (11.8, -5)),
        ((10, 3), (10.6, 6.5), (10, 10.5), (13, 13), (20, 12), (30, 15)),
        ((11.4, 1), (15, 1.6), (20, 1), (20.5, -3), (21, -5)),
    )
]


def step(low, high, value):
    t = np.clip((value - low) / (high - low), 0, 1)
    return t * t * (3 - 2 * t)


def swell(x, y, size, seed=0):
    """Smooth noise, about -1 to 1."""
    waves = np.random.default_rng(seed).uniform(0, math.tau, (7, 2))
    return sum(np.sin((x * math.cos(a) + y * math.sin(a)) / size * (0.7 + 0.22 * i) + b) for i, (a, b) in enumerate(waves)) / 3.5


def snowy(x, y, trodden):
    """The colours of snow, which is brown where many have walked."""
    drifts = blend(rgb('#d2dbec'), rgb('#e2e4ea'), 0.5 + 0.6 * swell(x, y, 2.6, 5))
    return blend(drifts, rgb('#b0946c'), trodden * (0.9 + 0.3 * swell(x, y, 0.7, 12)))


def from_river(x, y):
    """Distance from the bank; below 0 in the water."""
    middle = 1.3 * np.sin((y - 4) * 0.2) * step(4, -6, y)
    return np.abs(x - middle) - 2.1 - 5.5 * step(5, 19, y) + 0.4 * step(-16, -24, y) + 0.35 * swell(x, y, 1.6, 1)


def from_road(x, y):
    distance = np.full(np.shape(x), 9.0)
    for px, py in np.concatenate(ROADS):
        distance = np.minimum(distance, np.hypot(x - px, y - py))
    return distance


def _wild_height(x, y):
    hills = sum(3.6 * step(15, 3, np.hypot(x - cx, y - cy)) for cx, cy in (HUMAN_HILL, ELF_HILL))
    bank = from_river(x, y)
    low = -0.7 + 1.15 * step(-0.9, 0.7, bank) + (hills + 0.3 + 0.3 * swell(x, y, 4, 2)) * step(0, 6, bank)
    edge = CLIFF + 1.3 * swell(x, y, 2.5, 3) * step(0, 3, bank)
    upland = (5.5 - hills * 0.5) * step(0.9, -0.9, y - edge) + step(-30, -70, y) * (3.2 + 3.2 * swell(x, y, 13, 4)) * step(
        0, 14, bank
    )
    ridges = 1 - np.abs(swell(x, y, 24, 9)) + 0.3 * (1 - np.abs(swell(x, y, 8, 6))) + 0.07 * swell(x, y, 2.6, 7)
    return low + upland + step(-100, -175, y) * np.maximum(ridges, 0) ** 1.5 * (17 + 7 * step(0, 70, np.abs(x)))


def reach(site):
    return site[3] * dict(H=3.7, D=2.4, Y=1.85, G=1.85).get(site[0][0], 2.4 if 'Observatory' in site[0] else 1.25)


def height(x, y):
    total, weights = 0, 1e-9
    for site in SITES:
        weight = step(1.5, 0, np.hypot(x - site[1], y - site[2]) - reach(site))
        weight = weight / (1.001 - weight)
        total, weights = total + weight * _wild_height(site[1], site[2]), weights + weight
    return (total + _wild_height(x, y)) / (weights + 1)


def ground(is_winter=False):
    u, v = np.meshgrid(np.linspace(-1, 1, 520), np.linspace(-1, 0.55, 520), indexing='ij')
    x, y = np.sinh(u * 3.2) * 19, np.sinh(v * 3.2) * 19
    z = height(x, y)
    slope = np.hypot(np.gradient(z, axis=0) / np.gradient(x, axis=0), np.gradient(z, axis=1) / np.gradient(y, axis=1))
    grass = blend(rgb('#6ea338'), rgb('#9cbe48'), 0.5 + 0.6 * swell(x, y, 2.2, 5))
    grass = blend(grass, grass * (0.72, 0.98, 1.35), step(-2, 6, x))
    colours = blend(grass, rgb('#3f7a48'), step(-45, -110, y))
    colours = blend(colours, rgb('#dcc088'), np.maximum(step(0.62, 0.42, from_road(x, y)), step(0.4, 0.2, z)))
    colours = blend(colours, rgb('#a09484'), step(1.3, 2, slope) * step(-18, -21, y))
    colours = blend(colours, rgb('#5a6a98'), step(13, 19, z))
    colours = blend(colours, rgb('#c8d0e4'), step(28, 30, z + 3.5 * swell(x, y, 2.5, 8)))
    if is_winter:
        colours = snowy(x, y, step(0.62, 0.42, from_road(x, y)) * 0.75)
        colours = blend(colours, rgb('#8f97b0'), step(1.3, 2, slope + 0.3 * swell(x, y, 2.5, 8)) * step(-18, -21, y) * 0.85)
    plane(x, y, z, colours, Brushed('#000006', rough=1))


def plane(x, y, z, colours, surface):
    """All are grids, the last with a colour for each point."""
    rows, columns = x.shape
    faces = [
        (i * columns + j, i * columns + j + 1, (i + 1) * columns + j + 1, (i + 1) * columns + j) for i in range(rows - 1) for j in range(columns - 1)
    ]
    painted(np.stack([x, y, z], 2).reshape(-1, 3), faces, colours.reshape(-1, 3), surface)
