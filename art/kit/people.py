"""Peg figures and portrait busts."""
import math

from .paints import *
from .shapes import *


SKIN = Paint('#f8c79c', rough=.55, mottle=.03, bump=.02, tint=0)
HAIR = Paint('#8a4a22', 'wood', rough=.6, mottle=.2, bump=.3)


def figurine(x, y, z=.05, s=.34, robe=RED, hair=HAIR, skin=SKIN, hat=None, elf=False, turn=45):
    """A little turned peg figure looking towards you."""
    with place(x, y, z, turn=-turn, scale=s):
        lathe(0, 0, 0, [(.30, 0), (.31, .06), (.22, .45), (.15, .72), (.10, .80)], robe, 18)
        lathe(0, 0, .34, [(.245, 0), (.275, .03), (.235, .08)], BRASS, 18)
        for q in (-1, 1):
            tube([(q * .15, 0, .68, .07), (q * .27, .06, .48, .065), (q * .20, .20, .38, .05)], robe, 8, 3)
        ball(0, 0, .98, .22, skin)
        for q in (-1, 1):
            ball(q * .075, .19, 1.0, .03, INK, 1.2, 8)
            if elf:
                slab([(q * .18, .94), (q * .42, 1.12), (q * .20, 1.05)], .04, skin, .01, y=0)
        ball(0, .22, .95, .03, skin, 1, 8)
        ball(0, -.035, 1.03, .232, hair, 1, 16) if not hat else None
        if hat:
            lathe(0, -.02, 1.06, [(.32, 0), (.33, .03), (.22, .05), (.16, .22), (.05, .42), (0, .46)], hat, 18)


def bust(robe=BLUE, skin=SKIN, hair=HAIR, elf=False, brow=None, eyes=INK, collar=CREAM, trim=BRASS, beard=None, smile=.06, slim=1.0, lids=34, nose=.135):
    """A portrait bust: head of radius 1 around (0, 0, 0), shoulders below. Hats and hair are added by the sprite.
    lids: how far the eyelids are closed, in degrees. slim: width of the head."""
    blush = skin.but('#f3a98a')
    with place(scale=(1, .72, 1)):
        lathe(0, -.1, -2.75, [(1.70, 0), (1.72, .5), (1.56, 1.05), (1.10, 1.36), (.62, 1.55), (.45, 1.7)], robe, 48, smooth=4)
        lathe(0, -.1, -1.38, [(.74, -.04), (.84, .07), (.70, .24), (.52, .26)], collar, 40, smooth=3)
    lathe(0, -.08, -1.6, [(.38, 0), (.34, .5), (.42, .9)], skin, 24)
    jaw = lambda p: V((p.x * slim * (1 - .13 * max(0, -p.z) ** 2), p.y, p.z))
    with warped(jaw):
        ball(0, 0, 0, 1, skin, 1.08, 56)
    with place(0, .99, -.15, scale=(1, .9, .9)):
        ball(0, 0, 0, nose, skin.but('#eea47c'), 1, 22)
    for s in (-1, 1):
        with place(s * .35 * slim, .83, .08, turn=-s * 20, scale=(1, .62, 1.12)):
            ball(0, .02, 0, .205, CREAM.but('#fff8ea', rough=.2, bump=0, mottle=0), 1, 26)
            ball(-s * .012, .105, -.01, .145, eyes, 1, 24)
            ball(-.045, .238, .055, .036, CREAM.but('#ffffff', glow=.8, bump=0), 1, 12)
            with place(0, .02, 0, tip=26):                              # lid: a cap of the eyeball, and its lash line
                cap = [(.222 * math.sin(math.radians(a)), .222 * math.cos(math.radians(a))) for a in range(lids + 12, 0, -6)]
                lathe(0, 0, 0, cap + [(0, .222)], skin.but('#e9a67e'), 28, smooth=1)
                lathe(0, 0, 0, [(cap[0][0] - .01, cap[0][1] - .012), (cap[0][0] + .012, cap[0][1] - .006), (cap[0][0], cap[0][1] + .016)], HAIR.but('#4a2718'), 28)
        tube([(s * .16 * slim, .96, .47, .034), (s * .36 * slim, .92, .52, .055), (s * .61 * slim, .77, .37, .020)], brow or hair, 8, 4)
        with place(s * .60 * slim, .735, -.24, turn=-s * 39, scale=(1, .14, .75)):
            ball(0, 0, 0, .15, blush, 1, 26)
        if elf:
            with place(s * .90 * slim, -.02, .0, turn=s * 24):
                leaf([(0, 0, -.18), (s * .22, 0, .04), (s * .52, -.06, .30), (s * .84, -.16, .52)], .44, skin, side=(-s * .5, 0, .85), droop=-.3, thick=.07, blunt=.5, out=(0, 1, 0), steps=6)
        else:
            ball(s * .98 * slim, -.02, -.02, .19, skin, 1.25, 18)
            ball(s * 1.01 * slim, .09, -.02, .10, blush, 1.3, 12)
    tube([(-.19, .935, -.45, .010), (-.09, .95, -.45 - smile, .026), (.09, .95, -.45 - smile, .026), (.19, .935, -.45, .010)], blush.but('#9c3f2d'), 8, 4)
    if beard:
        for layer, (count, drop) in enumerate(((11, 1.0), (8, .62))):
            for i in range(count):
                a = math.radians((-84 + 168 * (i + .5) / count) * (1 - .25 * layer))
                sx, cy, f = math.sin(a), math.cos(a), 1 - .35 * abs(math.sin(a))
                top, out = -.10 - .36 * cy, .07 * layer + .025 * (i % 2)
                leaf([(sx * .90 * slim, cy * .88, top), (sx * (1.03 + out) * slim, cy * (1.02 + out), top - .24 * f), (sx * .90, cy * (1.12 + out), top - .70 * drop * f),
                      (sx * .62, cy * (1.08 + out), top - 1.15 * drop * f - .06), (sx * .46, cy * (1.0 + out), top - 1.45 * drop * f - .08)],
                     .50, beard, side=(cy, -sx, 0), droop=.42, thick=.06, blunt=.34, out=(sx, cy, 0), steps=6)
        for s in (-1, 1):
            leaf([(s * -.02, 1.10, -.33), (s * .24, 1.16, -.35), (s * .52, 1.05, -.47), (s * .78, .88, -.46), (s * .90, .80, -.33)], .29, beard, side=(0, .2, 1), droop=.4, thick=.08, out=(0, 1, 0), steps=6)


def locks(angles, top, length, paint, width=.5, r=1.04, curl=.1, wave=0):
    """Carved strands of hair around the head: angles in degrees from the face (0) to the right (90) and left (-90)."""
    for i, deg in enumerate(angles):
        a = math.radians(deg)
        sx, cy = math.sin(a), math.cos(a)
        p = lambda q, z, w=0: (sx * q + cy * w, cy * q - sx * w, z)
        leaf([p(.35, top), p(r * .92, top - .30, wave), p(r * 1.04, top - .45 - length * .4, -wave), p(r * 1.0, top - .45 - length * .8, wave), p(r * (1 + curl), top - .45 - length)],
             width, paint, side=(cy, -sx, 0), droop=.4, thick=.05, blunt=.35, out=(sx, cy, .3), steps=6)
