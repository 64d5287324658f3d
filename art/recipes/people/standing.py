"""Whole figures: the spirits of the spire on their clouds, and those who climb it."""
from .spirits import *

SHORT = 0.78  # big heads want short legs


class Whole(Body):
    """Goes on below the hips, in the colour of the garment that covers the trunk."""

    def wear(self, colour, thick=0, region=None, trim=None, surface=CLOTH):
        if region is None:
            self.robe = colour
        return super().wear(colour, thick, region, trim, surface)

    def cloak(self, colour):
        with place(z=0.7, scale=(1, 1, 1.45)):
            super().cloak(colour)

    def gown(self):
        cloth = Clay((-2.6, -2.3, -9.1), (2.6, 2.6, -4.7), 0.045)
        cloth.lump((0, 0, -6.6), (1.15, 0.95, 2.4), 0.3)
        for x, y in around(1, 15):
            wide = 0.8 + 0.35 * self.girth
            cloth.roll([(x * wide * 0.72, y * 0.72, -4.9, 0.2), (x * wide * 0.95, y * 0.95, -6.9, 0.25), (x * wide * 1.22, y * 1.3, -8.9, 0.3)], 0.1)
        cloth.fire(self.robe)

    def legs(self, trousers='#5a4632', boots='#5e3519'):
        for s in SIDES:
            leg = Clay((s * 0.6 - 1.1, -1.1, -8.2), (s * 0.6 + 1.1, 1.1, -4.6), 0.04)
            leg.roll([(s * 0.5, -0.05, -4.9, 0.6), (s * 0.62, 0.05, -6.5, 0.47), (s * 0.66, 0, -7.9, 0.4)], 0.1).fire(trousers)
            boot = Clay((s * 0.7 - 1.1, -1.2, -9.3), (s * 0.7 + 1.1, 1.8, -6.9), 0.04)
            boot.roll([(s * 0.64, 0, -7.3, 0.5), (s * 0.68, -0.02, -8.6, 0.42)], 0.1)
            boot.lump((s * 0.76, 0.38, -8.82), (0.46, 0.82, 0.34), 0.2).fire(boots)


def standing(person, is_gowned, turn=-14, small=1):
    """small: the size of the body below a head that stays as it is."""
    with place(z=-1.3 * (1 - small), turn=turn, scale=(0.3 + 0.7 * small, 0.3 + 0.7 * small, small)):
        body = Whole(person.face.skin, person.shoulders, person.girth, True)
        person.dress(body)
        with place(z=-4.7 * (1 - SHORT), scale=(1.08, 1.08, SHORT)):
            if is_gowned:
                body.gown()
            else:
                body.legs()
    with place(0, 0, -1, turn=person.turn, lean=person.tilt, scale=person.head), place(0, 0.05, 0.92):
        person.crown(person.face, head(person.face))


def grounded(image):
    """A finish: the soft shadow on the ground below a figure's feet, or below what carries it."""
    pixels = np.asarray(image.getchannel('A'))
    rows = np.flatnonzero(pixels.max(axis=1) > 128)
    foot, tall = rows[-1], rows[-1] - rows[0]
    columns = np.flatnonzero(pixels[foot - tall // 12 : foot + 1].max(axis=0) > 128)
    middle, half = (columns[0] + columns[-1]) / 2, (columns[-1] - columns[0]) / 2 + tall * 0.035
    y, x = np.mgrid[0 : image.height, 0 : image.width]
    away = np.hypot((x - middle - tall * 0.012) / half, (y - foot + tall * 0.022) / (tall * 0.05))
    shade = Image.new('RGBA', image.size, (30, 38, 70))
    shade.putalpha(Image.fromarray((np.clip(1.25 - away, 0, 1) ** 1.2 * 150).astype(np.uint8)))
    return Image.alpha_composite(shade, image)


def on_cloud(person, is_gowned):
    back_light()
    standing(person, is_gowned)
    puff = Paint('#f6f4ff', rough=0.9, glow=0.12, mottle=0.03, bump=0)
    for x, y, r in ((-1.9, 0.1, 0.75), (-1, 0.9, 0.85), (0.1, 1.2, 0.8), (1.15, 0.8, 0.9), (2, 0, 0.7), (-0.9, -0.9, 0.8), (1, -0.9, 0.8), (0, 0, 0.9)):
        ball(x, y, -8.2 + 0.12 * math.sin(x * 5), r, puff, 0.72, 28)


STANDING = PORTRAIT.but(size=(408, 648), view=(-3.6, -9.5, 4.4, 3.2), samples=20)
GOWNED = ('small_unit_1', 'medium_unit_2', 'boss_unit_2', 'small_unit_3', 'small_unit_5')
for name, spirit in SPIRITS.items():
    sprite(f'spire/guards/{name}_figure', STANDING, args=(spirit, name in GOWNED), finish=grounded)(on_cloud)


def climber(tunic, cloak, trim):
    def dress(body):
        body.wear(tunic)
        body.cloak(cloak)
        body.collar(trim)
        body.strap()
        body.belt()
        body.arm(1, 'wave', tunic, GOLDEN)
        body.arm(-1, 'hip', tunic, GOLDEN)

    return dress


HEROES = dict(
    player_figure=Person(
        Face('#eab48c', '#8a4a22', '#3f7ac0', nose=1.1, brows=1.1, laugh=1, smile=1, gaze=(0.3, 0.25)),
        topped(fringe), climber('#2f62b5', '#c8323a', '#f2b840'), 1.02, 0.98, -4, turn=-16,
    ),
    player_figure_elves=Person(
        Face('#f4cda6', '#e8b84a', '#1a9a84', lips='#c05058', laugh=0.8, smile=1, gaze=(0.3, 0.25), **ELF_WOMAN),
        topped(side_locks, (tiara, JADE, 5)), climber('#18948a', '#7a4ab0', '#f2d890'), 0.9, 0.86, -4, turn=-16,
    ),
)


def hero(person):
    back_light()
    standing(person, False)


for name, person in HEROES.items():
    sprite(f'spire/{name}', STANDING.but(size=(384, 571), view=(-3.5, -8.8, 3.7, 1.9)), args=(person,), finish=grounded)(hero)
