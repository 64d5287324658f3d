"""Who keeps the great kitchen."""
from .players import *


def ladle():
    stroke([(0, -1.1), (0, 0.75)], 0.085, OAK)
    with place(0, 0.1, 1.0, tip=-35):
        lathe(0, 0, -0.28, [(0.1, 0), (0.33, 0.12), (0.44, 0.4), (0.36, 0.4), (0, 0.2)], COPPER, 28, smooth=2)


def whites(body):
    body.wear('#f8efe0')
    body.apron('#c8323a')
    body.belt()
    body.collar('#e8b04a')
    body.arm(-1, 'hip', '#f8efe0', rolled=True)
    body.arm(1, 'grip', '#f8efe0', None, ladle, 1.5, rolled=True)


COOK = Person(
    Face('#eeb48c', '#4a2c1c', '#6a4428', jaw=1.22, cheeks=1.42, nose=1.55, laugh=1, brows=1.4, frown=-0.3, gaze=(0.35, 0.1)),
    styled(sideburns, whiskered(1.5, 0.6), toque), whites, 1.16, 1.42, 4, -14, (1.12, 1, 0.95),
)
sprite('questgivers/humans_cook_body', HALF_FIGURE, args=(COOK, True))(sitting)
