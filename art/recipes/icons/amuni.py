"""What the Amuni bring."""
from .layout import *


def papyrus():
    """Three rolls, tied together."""
    reed = PAPER.but('#e2c283')
    for x, y, z, lean in ((-0.3, 0, -0.12, 24), (0.34, 0.02, -0.1, 34), (0, 0.24, 0.12, 28)):
        with place(x, y, z, lean=lean):
            tube([(0, 0, -0.78, 0.2), (0, 0, 0.78, 0.2)], reed, 20, 1)
            for end in (-0.79, 0.79):
                lathe(0, 0, end - 0.01, [(0.13, 0), (0.13, 0.02)], TIMBER, 16)
            for band in (-0.3, 0.3):
                lathe(0, 0, band, [(0.215, -0.06), (0.215, 0.06)], JADE, 20)


icons('amuni', 'ui/icons/ui_icon_res_', {'papyrus': papyrus})
