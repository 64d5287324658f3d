"""What makes an evolving building grow: seasoned timber, and clover for a tortoise."""
from .layout import *

CLOVER = enamel('#5fb83a', 0.05)


def timber():
    with standing(38, 20):
        for x, z in ((-0.36, -0.3), (0.36, -0.3), (0, 0.31)):
            with place(x, 0, z, tip=90):
                lathe(0, 0, -0.95, [(0.36, 0), (0.36, 1.9)], BARK.but('#8f5a30', mottle=0.25), 22, 0.03)
                lathe(0, 0, 0.94, [(0.32, 0), (0.32, 0.03)], PLANK.but('#f2cb8e'), 22)
                for r in (0.21, 0.1):
                    hoop(r, 0.018, PLANK.but('#b97f42'), 0.975)
        for y in (-0.55, 0.5):
            corners = [(-0.74, -0.3), (-0.62, -0.6), (0, -0.68), (0.62, -0.6), (0.74, -0.3), (0.36, 0.42), (0, 0.7), (-0.36, 0.42), (-0.74, -0.3)]
            tube([(x, y, z) for x, z in corners], RUBY, 10, 3, 0.065)
        with place(0, 0.1, 0.66):
            tube([(0, 0, 0), (0.04, 0, 0.2), (0, 0.02, 0.36)], CLOVER.but('#3f8a30'), 8, 3, 0.045)
            for s, z, size in ((-1, 0.16, 0.42), (1, 0.22, 0.46), (-1, 0.34, 0.3)):
                leaf([(0, 0, z), (s * size * 0.55, 0.05, z + 0.22), (s * size, 0.05, z + 0.16)], 0.3, CLOVER, (0, 0.9, 0.5), 0.2, out=(0, 0.3, 1), rib=IVORY)


def clover_leaf(x, z, size, count, turn=0, y=0.0):
    with place(x, y, z, lean=turn, scale=size):
        tube([(0, 0, 0), (0.05, -0.05, -0.5), (0.0, -0.1, -1.1)], CLOVER.but('#3f8a30'), 8, 3, 0.06)
        for i in range(count):
            with place(0, 0.04, 0, lean=(i - (count - 1) / 2) * (360 / count if count > 3 else 105)):
                heart = [(0, 0), (0.2, 0.2), (0.38, 0.5), (0.33, 0.74), (0.15, 0.8), (0, 0.68), (-0.15, 0.8), (-0.33, 0.74), (-0.38, 0.5), (-0.2, 0.2)]
                slab(heart, 0.09, CLOVER, 0.03)
                slab([(x * 0.5, 0.16 + z * 0.45) for x, z in heart], 0.1, CLOVER.but('#a4dc6c'), 0)


def clover():
    for x, z, size, count, turn, y in (
        (-0.55, 0.25, 0.62, 3, -16, -0.2),
        (0.55, 0.3, 0.62, 3, 18, -0.2),
        (0, 0.45, 0.8, 4, 45, 0.1),
        (-0.32, -0.2, 0.5, 3, -10, 0.3),
        (0.36, -0.16, 0.5, 3, 14, 0.3),
    ):
        clover_leaf(x, z, size, count, turn, y)
    for x in (-0.16, 0, 0.16):
        tube([(x * 0.6, 0.1, -0.3), (x * 0.3, 0.15, -0.75), (x * 2, 0.1, -1.25)], CLOVER.but('#3f8a30'), 8, 3, 0.06)
    with place(0, 0.12, -0.78, tip=6):
        lathe(0, 0, -0.08, [(0.2, 0), (0.2, 0.16)], ROSE, 20, 0.02)
    for s in (-1, 1):
        leaf([(0, 0.34, -0.74), (s * 0.3, 0.36, -0.52), (s * 0.46, 0.34, -0.76)], 0.24, ROSE, (0, 0, 1), 0.1, out=(0, 1, 0))
    ball(0, 0.36, -0.74, 0.1, ROSE)


MODELS = {'familyhouse': timber, 'tortoise': clover}
icons('evolution', 'ui/icons/ui_icon_res_ins_evo_', MODELS)
icons('evolution', 'ui/items/ui_icon_instantitem_evo_', MODELS, LARGE)
