"""The faces that players choose from, each somebody of their own."""
from .sittings import *


def bangs(clay):
    """Cut straight above the brows."""
    for a in range(-54, 55, 12):
        clay.roll([on_skull(a * 0.5, 78, 0.12), on_skull(a, 50, 0.14, 0.07), on_skull(a, 20, 0.06, 0.08)], 0.02)
    return sideburns(clay)


def cloud(clay):
    """Dense curls that stand off on all sides."""
    for e in range(-28, 88, 18):
        for a in range(0, 360, round(17 / max(math.cos(math.radians(e)), 0.3))):
            if e > 48 or math.cos(math.radians(a)) < (0.1 if e < 10 else 0.45):
                *centre, r = on_skull(a + random.uniform(-5, 5), e + random.uniform(-4, 4), random.uniform(0.2, 0.27), 0.2)
                clay.lump(centre, r, 0.03)
    return clay


def spikes(clay):
    for e, reach in ((82, 0.5), (62, 0.42), (42, 0.3)):
        for a in range(-150, 151, 30):
            if e > 42 or abs(a) > 60:
                clay.roll([on_skull(a, e, 0.2), on_skull(a * 0.9 + 8, min(e + 12, 88), 0.13, reach * 0.6), on_skull(a * 0.85 + 14, min(e + 16, 90), 0.02, reach)], 0.03)
    return sideburns(clay)


def pony(clay, s=1):
    clay.lump((s * 0.25, -0.6, 1.1), 0.3, 0.05)
    for k in range(3):
        clay.roll(
            [
                (s * 0.3, -0.7, 1.25, 0.14),
                (s * (0.9 + 0.12 * k), -0.8, 1.2 - 0.1 * k, 0.22),
                (s * (1.3 + 0.05 * k), -0.6, 0.3 - 0.1 * k, 0.2),
                (s * (1.15 + 0.14 * k), -0.3, -0.7 + 0.1 * k, 0.03),
            ],
            0.03,
        )
    return clay


def knots(clay):
    for s in SIDES:
        clay.lump((s * 0.8, -0.25, 0.95), 0.34, 0.03)
        for x, z in around(0.2, 6):
            clay.roll([(s * 0.62 + x, -0.2, 0.8 + z, 0.1), (s * 0.86 + x, -0.2, 1.02 + z, 0.11), (s * 1.06, -0.2, 1.16, 0.05)], 0.02)
    return clay


def stubble(bare, face):
    def region(x, y, z):
        return np.maximum(np.maximum(z + 0.42 - 0.5 * x * x, (0.3 - np.hypot(x / 0.9, (z + 0.6) / 0.45)) * 0.3), 0.1 - y)

    bare.layer(0.012, region).fire(lambda points: blend(rgb(face.skin), rgb(face.hair), np.full(len(points), 0.42)), FLESH, 0.01)


def scar(bare, face, s=1):
    pale = '#f3c8b0' if int(face.skin[1:3], 16) < 0xD0 else '#c87a68'
    line(bare, [(s * 0.52, 0.42, 0.01), (s * 0.47, 0.26, 0.02)], pale, 0.01)
    line(bare, [(s * 0.46, -0.2, 0.02), (s * 0.42, -0.46, 0.008)], pale, 0.01)


def war_paint(bare, colour):
    for s in SIDES:
        for k in (0, 1):
            line(bare, [(s * 0.3, -0.24 - 0.11 * k, 0.03), (s * (0.62 - 0.08 * k), -0.2 - 0.12 * k, 0.014)], colour, 0.004)


def eyepatch(bare, s=1):
    bare.layer(0.07, lambda x, y, z: np.maximum(np.hypot((x - s * 0.4) / 0.3, (z - 0.01) / 0.27) * 0.28 - 0.28, -y)).fire('#33211c')
    bare.layer(0.05, lambda x, y, z: abs(z - 0.06 + s * 0.42 * (x - s * 0.4)) - 0.035).fire('#33211c')


def straw_hat(band, flowers=None, lean=-6):
    straw = '#e8bc5a'
    with place(0, -0.1, 0.7, tip=-14, lean=lean):

        def brim(u, v):
            a, r = u * math.tau, 0.75 + 0.95 * v
            return math.sin(a) * r, math.cos(a) * r, 0.03 - 0.1 * v * v + 0.07 * v * math.sin(a * 2 + 1) + 0.012 * math.sin(r * 50)

        sheet(brim, felt(straw), 72, 26, 0.05)
        crown = domed(0.98, 0.75).crease(lambda x, y, z: 0.016 * np.sin(z * 42 + 0 * x + 0 * y))
        crown.layer(0, lambda x, y, z: -z).fire(straw)
        crown.layer(0.05, lambda x, y, z: abs(z - 0.13) - 0.11).fire(band)
        for x, y in ((-0.55, 0.86), (-0.28, 0.98), (-0.8, 0.68)) if flowers else ():
            with place(x, y, 0.16, turn=-x * 50):
                for a, b in around(0.12, 5):
                    ball(a, 0, b, 0.095, flowers)
                ball(0, 0.07, 0, 0.07, GOLD)


def domed(r, height):
    return Clay((-2, -2, -2), (2.1, 2, 2.9), 0.03).lump((0, 0, 0), (r, r * 1.03, height))


def kerchief(colour, dots, s=1):
    def dotted(points):
        along, up = np.arctan2(points[:, 0], points[:, 1]) * 3.6, points[:, 2] * 3.6
        row = np.round(up)
        gap = np.hypot((along + row * 0.5) % 1 - 0.5, up - row)
        return blend(rgb(colour) + 0 * points, rgb(dots) + 0 * points, (0.2 - gap) * 14)

    cloth = Clay((-2, -2, -2), (2.1, 2, 2.9), 0.026).lump((0, -0.05, 0.2), (1.2, 1.24, 1.17))
    cloth.crease(lambda x, y, z: 0.02 * np.sin(9 * (z + s * x * 0.9) + 2 * y))
    cloth.layer(0, lambda x, y, z: 0.2 + 0.42 * y - z + 0 * x).fire(dotted)
    cloth.layer(0.035, lambda x, y, z: abs(0.24 + 0.42 * y - z + 0 * x) - 0.045).fire(colour)
    knot = Clay((-2.3, -1.5, -1.8), (2.3, 1, 1.2), 0.028).lump((s * 1.2, -0.25, 0.05), 0.17, 0.03)
    for k in (0, 1):
        knot.roll([(s * 1.15, -0.25, 0.05, 0.08), (s * (1.4 + 0.15 * k), -0.25, -0.12 - 0.2 * k, 0.16), (s * (1.45 + 0.1 * k), -0.2, -0.5 - 0.2 * k, 0.04)], 0.02)
    knot.fire(colour)


def turban(colour, stone=RUBY, plume=IVORY):
    clay = Clay((-2, -2, -0.5), (2, 2, 2.6), 0.03).lump((0, -0.08, 0.75), (1.02, 1.02, 0.75))
    for k in range(5):
        r, z, slope = 1.04 - 0.02 * k - 0.045 * k * k, 0.58 + 0.19 * k, 0.16 * (-1) ** k
        clay.roll([(x, y - 0.08, z + slope * x + 0.06 * y, 0.17) for x, y in around(r, 15, sweep=385)], 0.025, steps=2)
    clay.fire(colour)
    jewel(0, 1.12, 0.74, 0.16, stone)
    feather(0, 1.05, 0.9, plume, 0.8)


def toque(colour='#f6ecdb'):
    with place(0, -0.05, 0.68, tip=-10, lean=-7):
        clay = Clay((-2, -2, -0.2), (2, 2, 2.2), 0.03).lump((0, 0, 0.62), (1.05, 1, 0.4))
        for x, y in around(1, 10):
            clay.roll([(x * 0.86, y * 0.86, 0.25, 0.13), (x * 1.1, y * 1.06, 0.55, 0.25), (x * 0.5, y * 0.5, 0.86, 0.2)], 0.05)
        clay.fire(colour)
        lathe(0, 0, -0.06, [(0.98, 0), (1.02, 0.05), (1.0, 0.32), (0.94, 0.36)], felt(colour), smooth=3)


def tricorne(colour, trim=GOLD, plume=None):
    with place(0, -0.08, 0.74, tip=-10, lean=5):

        def brim(u, v):
            a = u * math.tau
            c = math.cos(3 * a)
            r = 0.78 + v * (0.5 + 0.42 * c)
            return math.sin(a) * r, math.cos(a) * r, v * (0.42 - 0.36 * c)

        sheet(brim, felt(colour), 72, 8, 0.07)
        tube([(*brim(i / 36, 1), 0.05) for i in range(38)], trim, 8, 2)
        domed(0.92, 0.85).layer(0, lambda x, y, z: -z).fire(colour)
        if plume:
            feather(-0.75, 0.5, 0.5, plume, -0.9)


def goggles():
    headband(LEATHER, None, 0.56, 0.1)
    for s in SIDES:
        with place(s * 0.33, 1.0, 0.58, turn=-s * 16, tip=78):
            hoop(0.27, 0.075, GOLD)
            lathe(0, 0, -0.04, [(0.25, 0), (0.2, 0.06), (0, 0.1)], enamel('#58b0d8', 0.12))


def nightcap(colour, tassel):
    with place(0, -0.1, 0.62, tip=-10):
        clay = Clay((-2.2, -2, -0.6), (2.6, 2, 2.6), 0.03)
        clay.roll([(0, 0, 0.1, 0.98), (0.15, -0.1, 0.7, 0.66), (0.75, -0.1, 1.05, 0.36), (1.35, 0, 0.75, 0.2), (1.55, 0.1, 0.1, 0.1)], 0.05)
        clay.crease(lambda x, y, z: 0.02 * np.sin(8 * (z + x)))
        clay.layer(0, lambda x, y, z: -z + 0 * x).fire(colour)
        clay.layer(0.07, lambda x, y, z: abs(z - 0.12) - 0.15 + 0 * x).fire(tassel)
        ball(1.58, 0.12, -0.05, 0.22, felt(tassel))


def styled(hair=None, *more):
    """more: functions of (face, bare head), or things to build on the head."""

    def crown(face, bare):
        if hair:
            dye(hair(scalp()), face)
        for each in more:
            each(face, bare) if getattr(each, 'on_face', False) else build(each)

    return crown


def on_face(function):
    function.on_face = True
    return function


def bearded(length, whiskers=1, curl=0):
    return on_face(lambda face, bare: (beard(bare, face, length), moustache(face, whiskers, curl)))


def whiskered(size, curl):
    return on_face(lambda face, bare: moustache(face, size, curl))


unshaven, scarred, patched = on_face(lambda face, bare: stubble(bare, face)), on_face(lambda face, bare: scar(bare, face)), on_face(lambda face, bare: eyepatch(bare))
goatee = on_face(
    lambda face, bare: Clay((-0.5, 0.2, -1.7), (0.5, 1.2, -0.6), 0.02)
    .roll([(0, 0.68, -0.9, 0.16), (0, 0.8, -1.12, 0.12), (0, 0.92, -1.36, 0.02)])
    .fire(face.hair, GLOSS)
)


def painted_with(colour):
    return on_face(lambda face, bare: war_paint(bare, colour))


def in_clothes(shirt, *pieces):
    """pieces: names of the garments of a body, each with its arguments."""

    def dress(body):
        body.wear(shirt)
        for name, *options in pieces:
            getattr(body, name)(*options)

    return dress


OLD, MAN = dict(old=True, eyes=0.8), dict(eyes=0.86, brows=1.3)
LASS = {**WOMAN, 'eyes': 0.94}
SPRITE = {**ELF_WOMAN, 'eyes': 0.92}

PLAYERS = dict(
    humans_worker=Person(
        Face('#d99a6a', '#3a2418', '#5a3418', lips='#a84838', laugh=0.9, freckles=True, gaze=(0.5, 0.2), **{**LASS, 'jaw': 1.04, 'nose': 1}),
        styled(lambda clay: parted(clay, -14), (kerchief, '#c8323a', '#fff3d6'), earrings),
        in_clothes('#5a7a9c', ('apron', '#9a5a2c')),
        1.05, 1.05, -5, -20, (1.04, 1, 0.97),
    ),
    humans_trader=Person(
        Face('#a86c48', '#8a8480', '#5a3418', jaw=1.05, nose=1.5, old=True, eyes=0.82, brows=1.7, quizzical=0.8, gaze=(-0.5, 0)),
        styled(sideburns, bearded(0.45, 1.1, 0.5), (turban, '#e8a030', JADE)),
        in_clothes('#127a70', ('coat', '#8f1d2b'), ('collar', '#e8a030')),
        1.1, 1.3, 4, 6, (1.02, 1, 1),
    ),
    humans_general=Person(
        Face('#f0bc92', '#33211c', '#3f73b0', lips='#b05048', frown=0.7, smile=0.5, gaze=(0.4, 0.1), **{**LASS, 'jaw': 1, 'brows': 1}),
        styled(lambda clay: mane(fringe(clay), 0.9), scarred, (headband, GOLD, RUBY, 0.64, 0.05)),
        lambda body: (body.wear('#2f62b5'), body.cuirass(), body.collar('#2f62b5')),
        1.08, 1, -2, -26,
    ),
    humans_scholar=Person(
        Face('#eec29a', '#20181c', '#4a2c18', nose=1.05, jaw=0.95, eyes=0.8, brows=1.1, smile=0.9, gaze=(0.1, -0.35)),
        styled(spikes, spectacles),
        in_clothes('#f3e4c0', ('coat', '#3a4a78'), ('collar', '#c8562a')),
        0.92, 0.9, 5, -6, (0.97, 1, 1.04),
    ),
    humans_witch=Person(
        Face('#e8b898', '#e4e0da', '#48a040', old=True, lips='#a84858', quizzical=1, laugh=0.4, gaze=(0.55, 0.1), **{**WOMAN, 'nose': 1.6, 'eyes': 0.8}),
        styled(lambda clay: mane(parted(clay, 12), 1.8, 0.2), (pointed_hat, '#3a5a3c', '#b8324a', 1.5)),
        in_clothes('#3a5a3c', ('mantle', '#2a2a48', GOLDEN, EMERALD)),
        0.9, 1.05, 7, -22, (0.96, 1, 1.05),
    ),
    humans_farmer=Person(
        Face('#e89a74', '#a85a24', '#3f8a9c', jaw=1.12, cheeks=1.2, nose=1.5, laugh=1, freckles=True, gaze=(-0.3, 0.2), **MAN),
        styled(fringe, unshaven, (straw_hat, '#3f73b0')),
        in_clothes('#e8dcc0', ('apron', '#5a7ab0'), ('collar', '#5f9f34')),
        1.15, 1.25, -6, 6, (1.08, 1, 0.95),
    ),
    humans_sailor=Person(
        Face('#c98a5c', '#241a1a', '#3f73b0', jaw=1.1, nose=1.35, smile=1, quizzical=0.9, gaze=(-0.5, 0.1), **MAN),
        styled(lambda clay: mane(sideburns(clay), 1.2, 0.14), unshaven, whiskered(1.25, 1.6), patched, (tricorne, '#24408c', GOLD, IVORY)),
        in_clothes('#f3e4c0', ('coat', '#24408c'), ('strap', '#7b4423')),
        1.12, 1.05, 4, -12,
    ),
    humans_baker=Person(
        Face('#f6cda8', '#c8752e', '#5a8a3c', lips='#d06060', laugh=0.9, gaze=(0.4, 0.25), **{**LASS, 'cheeks': 1.35, 'jaw': 1.1}),
        styled(lambda clay: tresses(parted(clay, 20), 1.3, 0.1), toque),
        in_clothes('#e0848c', ('apron', '#f6ecdb'), ('collar', '#f6ecdb')),
        1.02, 1.35, -5, -18, (1.1, 1, 0.95),
    ),
    humans_smith=Person(
        Face('#7a4a30', '#1c1414', '#3a2014', jaw=1.22, cheeks=1.1, nose=1.6, frown=0.3, smile=0.8, gaze=(0.45, 0), eyes=0.78, brows=1.7),
        styled(None, bearded(0.35, 1.1), goggles, earrings),
        in_clothes('#8a8f9c', ('apron', '#5e3519')),
        1.3, 1.25, -3, -18, (1.06, 1, 1),
    ),
    humans_gardener=Person(
        Face('#f3c4a0', '#d8d2ca', '#4a86c0', old=True, lips='#c06868', smile=1, frown=-0.5, gaze=(-0.3, -0.1), **{**WOMAN, 'cheeks': 1.2, 'nose': 1.05, 'eyes': 0.8}),
        styled(lambda clay: curls(parted(clay)), spectacles, (straw_hat, '#7a4a78', ROSE.but('#f8a0b8'), 7)),
        in_clothes('#7a9a58', ('mantle', '#f0e4c8', '#7a4a78', ROSE)),
        0.92, 1.2, 5, 8, (1.05, 1, 0.96),
    ),
    elves_worker=Person(
        Face('#d8a070', '#6a3418', '#58a030', lips='#b05040', laugh=0.9, freckles=True, gaze=(-0.4, 0.3), **SPRITE),
        styled(lambda clay: knots(bangs(clay)), (headband, LEATHER, None, 0.66, 0.06)),
        in_clothes('#e8dcc0', ('apron', '#4a8a4c'), ('collar', '#c8562a')),
        0.92, 0.88, 5, 8,
    ),
    elves_trader=Person(
        Face('#f2caa4', '#e8c05a', '#3a8ad0', smile=1, quizzical=1, gaze=(0.55, 0), eyes=0.84, **ELF),
        styled(lambda clay: pony(parted(clay, 18), -1), goatee, earrings, (headband, GOLD, AMBER, 0.64, 0.03)),
        in_clothes('#f4efe0', ('coat', '#2a6a9c', GOLDEN, 0.45)),
        0.98, 0.92, -4, -22,
    ),
    elves_general=Person(
        Face('#8a5a40', '#e8e4dc', '#d89a20', jaw=1.06, frown=0.7, smile=0.4, nose=1.1, gaze=(-0.4, 0.1), eyes=0.8, elf=True, brows=1.3),
        styled(lambda clay: mane(sideburns(clay), 1.5), scarred, (helm, None, IVORY, '#8ab8a8')),
        lambda body: (body.wear('#127a70'), body.cuirass('#8ab8a8', AMBER), body.collar('#127a70')),
        1.15, 1, 3, 8,
    ),
    elves_scholar=Person(
        Face('#9a6648', '#f0ece4', '#48b0a0', lips='#8a3c40', smile=0.8, frown=-0.3, gaze=(0.3, -0.3), **SPRITE),
        styled(lambda clay: bun(bangs(clay)), spectacles, earrings),
        in_clothes('#e8dcc0', ('coat', '#6a4a98', GOLDEN, 0.35), ('collar', '#efb534')),
        0.88, 0.84, -5, -16, (0.95, 1, 1.04),
    ),
    elves_witch=Person(
        Face('#d8d0b0', '#3a8a5c', '#e0b020', frown=0.5, quizzical=1, smile=0.9, gaze=(0.6, 0.1), eyes=0.84, **ELF),
        styled(lambda clay: tresses(parted(clay), 2.2, 0.1), painted_with('#1c6a5c'), (antlers, BARK)),
        in_clothes('#24503c', ('mantle', '#3a3020', GOLDEN, JADE)),
        0.95, 0.88, 4, -18, (0.93, 1, 1.08),
    ),
    elves_gardener=Person(
        Face('#f6cba8', '#d86a8a', '#18a394', lips='#d85878', laugh=0.8, gaze=(0.3, 0.4), **SPRITE),
        styled(lambda clay: mane(bangs(clay), 1.25, 0.05), (wreath, FOLIAGE, ROSE.but('#ffe0a0'))),
        in_clothes('#f4efe0', ('neckline', '#5f9f34'), ('coat', '#5f9f34', GOLDEN, 0.5)),
        0.86, 0.84, -6, -10, (1.02, 1, 0.97),
    ),
    elves_ranger=Person(
        Face('#c08a60', '#4a2a18', '#88b030', frown=0.5, smile=0.5, gaze=(0.5, 0.1), eyes=0.82, **ELF),
        styled(fringe, unshaven, painted_with('#f0e4c8'), (hood, '#4a6a34', '#c89a50')),
        in_clothes('#6a4a2c', ('strap', '#3a2418'), ('collar', '#4a6a34')),
        1.02, 0.95, -3, -28,
    ),
    elves_weaver=Person(
        Face('#ecc4a4', '#c4ccdc', '#8a58c8', old=True, lips='#b86070', smile=1, frown=-0.5, gaze=(-0.4, -0.1), **{**ELF_WOMAN, 'eyes': 0.8, 'nose': 0.95}),
        styled(lambda clay: braid(braid(parted(clay), 1), -1), (kerchief, '#2a8a9c', '#f2d060', -1)),
        in_clothes('#b8506a', ('mantle', '#f0e4c8', '#2a8a9c', JADE)),
        0.88, 0.95, 6, 10,
    ),
    elves_minstrel=Person(
        Face('#e0a878', '#4a7ac8', '#48a0d0', laugh=1, quizzical=0.5, gaze=(-0.3, 0.4), eyes=0.92, **ELF),
        styled(lambda clay: mane(fringe(clay, -1), 1.5, 0.2), earrings, (beret, '#8a3a78', '#f2b840', GOLDLEAF)),
        in_clothes('#e8a030', ('coat', '#8a3a78', GOLDEN, 0.5), ('collar', '#f6ecdb', True)),
        0.94, 0.88, -7, 4,
    ),
    bard=Person(
        Face('#8a5438', '#1c1414', '#5a3418', laugh=0.9, quizzical=0.7, nose=1.3, gaze=(0.5, 0.3), **MAN),
        styled(cloud, goatee, whiskered(0.9, 1.2), (headband, enamel('#e8a030'), None, 0.6, 0.1)),
        in_clothes('#c8562a', ('collar', '#f2d060'), ('strap', '#4a2a18')),
        1.02, 1, -7, -14,
    ),
    storyteller=Person(
        Face('#f3c0a0', '#f0ece4', '#4a86c0', nose=1.6, cheeks=1.2, brows=1.8, frown=-0.6, laugh=0.5, gaze=(0.1, -0.2), **OLD),
        styled(sideburns, bearded(0.9, 1.3, 0.4), spectacles, (nightcap, '#7a4a98', '#f2d060')),
        in_clothes('#4a7ab8', ('collar', '#f0dfb8', True)),
        1, 1.2, 5, -4, (1.04, 1, 0.98),
    ),
    herald=Person(
        Face('#f6cda8', '#8a2c18', '#3f8a48', lips='#c04048', laugh=0.9, gaze=(-0.4, 0.35), freckles=True, **LASS),
        styled(lambda clay: pony(fringe(clay, -1), 1), (tricorne, '#c8323a', GOLD, GOLDLEAF)),
        in_clothes('#c8323a', ('collar', '#fbf0d2', True)),
        0.94, 0.9, 5, 10,
    ),
    champion=Person(
        Face('#a86c48', '#1c1618', '#d89a20', lips='#8a3c34', frown=0.4, smile=0.9, gaze=(0.4, 0.2), **{**LASS, 'jaw': 1.08, 'nose': 1}),
        styled(lambda clay: braid(mane(parted(clay, -20), 1.2), -1), scarred, (wreath, GOLDLEAF)),
        lambda body: (body.wear('#8f1d2b'), body.cuirass('#e8b848', RUBY), body.collar('#8f1d2b')),
        1.12, 1, -4, -24,
    ),
)

for name, player in PLAYERS.items():
    sprite(f'portraits/{name if name in ("bard", "storyteller", "herald", "champion") else "portrait_id_" + name}', PORTRAIT, args=(player,))(sitting)
