"""The meadow of the spring play, and the view of it behind the guests who queue."""
from ..backgrounds.valley import balloon, blades, cloud, other_cloud
from .festivals import *
from .places import Diorama, Hour, land, step, swell, wild

NOON = Hour((-0.66, 0.5, 0.6), '#ffeecb', 4.1, 0.76, ('#fdf3d6', '#c4e8f6', '#7cc6f0', '#4a9fe2'), '#c4e4ea', (0.14, 0.02), 0.24)


def hills(x, y):
    return 0.14 * swell(x, y, 4, 6) + step(-13, -60, y) * (5 + 3 * swell(x, y, 12, 5))


def on_ground(x, y):
    return float(hills(np.array(float(x)), np.array(float(y))))


def stepping_stones(along):
    """Flat stones, two abreast, past the points [(x, y), ...]."""
    for i, (x, y) in enumerate(along):
        for side in (-0.42, 0.42):
            spot = [(x + side + 0.36 * math.cos(t), y + 0.3 * side + 0.34 * math.sin(t)) for t in np.linspace(0, 6, 9) + i]
            plate(spot, on_ground(x, y) - 0.05, 0.12, FLAGSTONE, 0.03)


class Meadow(Diorama):
    """Grass, woods and sky. What the kit builds before `settle` stays where it is."""

    def __init__(self, eye, target, lens):
        super().__init__(eye, target, lens, NOON, samples=48, size=(2560, 1440))
        land(hills, '#6fa93a', '#96c64c', '#b4cc62')

    def stand(self, model, x, y, scale=1, turn=0):
        self.put(model, x, y, on_ground(x, y) - 0.04, scale, turn)

    def grow(self, near=14, woods=-16):
        """near, woods: how near to the camera flowers and trees come."""
        wild(self, hills, 900, ['tree_oak_0', 'tree_oak_1', 'tree_blossom', 'tree_fir_0', 'tree_fir_1'], 1.7, 2.7, 9, woods)
        wild(self, hills, 700, ['flowers_0', 'flowers_1'], 1.2, 2, 5, near)
        wild(self, hills, 260, ['bush_0', 'bush_1'], 1.2, 2, 9, -3)
        for _ in range(420):
            x, y = random.uniform(-16, 16), random.uniform(-12, near + 2)
            self.put(blades, x, y, on_ground(x, y), random.uniform(0.9, 1.4), random.uniform(0, 360))

    def drift(self, *clouds):
        """clouds: (x, z, scale)"""
        for i, (x, z, scale) in enumerate(clouds):
            self.put((cloud, other_cloud)[i % 2], x, -200, z, scale).visible_shadow = False


def eggs_in_the_grass():
    fitted(basket_of_eggs, 0, 0.7, 1.6)


def lost_egg(*paints):
    def build():
        with place(z=0.3, lean=18, scale=0.34):
            egg(*paints)

    return build


def pickets():
    fence([(-1.6, 0), (1.6, 0)], IVORY, 0.8, 0.4, 0)


def behind_the_queue():
    random.seed('queue')
    scene = Meadow((0, 24, 8), (0, -8, 5), 33)
    scene.settle()
    scene.stand('buildings/H_Humans_Townhall_3', -32, -78, 3, -15)
    for kind, x, y, scale in (
        ('blossom', -11.8, 1, 2.9), ('oak_1', -12.4, -7, 3), ('blossom', -15.5, -6, 3.3), ('oak_0', -17, 0, 3), ('blossom', 12.6, 0.4, 2.9),
        ('oak_0', 14.5, -3, 3.1), ('blossom', 12.8, -8, 3), ('blossom', 17, -7, 3.4),
    ):
        scene.stand(f'scenery/tree_{kind}', x, y, scale)
    for x, y, scale in ((-9.7, 2.4, 1.3), (9.6, 2.2, 1.2)):
        scene.stand(eggs_in_the_grass, x, y, scale, -45)
    for x in (-10.4, 10.6):
        scene.stand(pickets, x, -0.4, 1.2, -45)
    for i, (x, y) in enumerate(((-7.4, 3.2), (-10.9, 3.5), (7.4, 2.2), (11, 3.4))):
        scene.stand(lost_egg(*((ROSE, IVORY, AMBER), (SAPPHIRE, IVORY, IVORY), (AMBER, RUBY, IVORY), (JADE, IVORY, AMBER))[i]), x, y, 1.2, 60 * i)
    scene.grow(14, -32)
    scene.drift((-112, 36, 4), (-60, 50, 3), (70, 44, 3.4), (118, 34, 4.2))
    scene.put(balloon, 12, -24, 11, 1.2)
    return scene.photograph()


drawn('events/theater_easter/backdrop', quality=82)(behind_the_queue)
