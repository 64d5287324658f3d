"""How each kind of picture is taken."""
import math
from dataclasses import dataclass, replace

from mathutils import Vector as V

PIXELS_PER_UNIT = 180
CELL = 1.032376 * PIXELS_PER_UNIT  # width of a city cell in pixels


@dataclass(frozen=True)
class Stage:
    """Camera, light and finish. Every field can be overridden by a keyword of `sprite`."""

    azimuth: float
    elevation: float
    size: tuple = None  # a canvas (width, height) that the model is fitted into; without it the scale is `cell`
    view: tuple = None  # (left, bottom, right, top) in stage units: frames the canvas by hand
    fill: float = 0.9  # share of the canvas that the model takes
    cell: float = CELL
    rect: tuple = None  # (left, top, right, bottom) in pixels from the anchor: a window in a view that several pictures share
    outline: float = 0  # pixels
    shadow: str = None  # 'apart': a sprite of its own, <name>_shadow; 'under': part of the picture
    samples: int = 20
    sun: tuple = (-0.52, 0.46, 0.78)  # towards the sun
    soft: float = 0.95  # strength of the fill light

    def but(self, **changes):
        return replace(self, **changes)

    def axes(self):
        """The directions right, up and towards the camera, in stage coordinates."""
        a, e = math.radians(self.azimuth), math.radians(self.elevation)
        return (
            V((math.cos(a), -math.sin(a), 0)),
            V((-math.sin(a) * math.sin(e), -math.cos(a) * math.sin(e), math.cos(e))),
            V((math.sin(a) * math.cos(e), math.cos(a) * math.cos(e), math.sin(e))),
        )


STAGES = dict(
    city=Stage(45, 30, shadow='apart', samples=16, soft=1.25),
    ground=Stage(45, 30, samples=28, soft=1.25),
    icon=Stage(24, 24, size=(256, 256), fill=0.92, outline=3, samples=32),
    portrait=Stage(14, 4, size=(384, 384), fill=1, samples=40, sun=(-0.62, 0.80, 0.58), soft=1.5),
)
