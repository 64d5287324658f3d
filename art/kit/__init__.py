"""Carve, paint, light and photograph the little tabletop world of Tessary.

One rule for every coordinate: x runs to the right, y runs towards you, z runs up.
  * city stage: x is grid +X (lower right on the screen), y is grid +Y (lower left), one unit is one cell.
    Grid point (0, 0) is the back corner of the footprint and the sprite's anchor.
  * on a wall: x runs along the wall to the right, y out of the wall (see Block).
  * icon and portrait stages: the same, seen almost from the front.
"""
from .paints import *
from .people import *
from .plants import *
from .recipe import drawn, sprite
from .roofs import *
from .shapes import *
from .stages import CELL, STAGES, Stage
from .things import *
from .walls import *
from .yards import lay_loosely, pad, strew
