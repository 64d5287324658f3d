"""What each member of the cast has on the head, wears and holds."""
from ..icons.objects import *
from .body import *


def dye(clay, face):
    clay.fire(face.hair, GLOSS)


def human_general_head(face, bare):
    dye(sideburns(scalp()), face)
    beard(bare, face, 0.12)
    moustache(face, 1.2, 1)
    helm('#d0303a')


def human_general(body):
    body.wear('#b02832')
    body.cuirass()
    body.belt()
    body.collar('#b02832')
    body.cloak('#8f1d2b')
    body.arm(-1, 'hip', '#b02832', GOLDEN, gauntlet=STEELY)
    body.arm(1, 'grip', '#b02832', GOLDEN, sword, 2, gauntlet=STEELY)


def human_mentor_head(face, bare):
    dye(mane(sideburns(scalp()), 1.1), face)
    beard(bare, face, 1.25)
    moustache(face, 1.25, 0.3)
    spectacles()
    beret('#a92c3c', '#e8b040', IVORY)


def human_mentor(body):
    body.wear('#f0dfb8')
    body.coat('#2f5cb0')
    body.mantle('#24468c')
    body.belt()
    body.arm(-1, 'offer', '#2f5cb0', GOLDEN, (book, RUBY), 0.8, wide=True)
    body.arm(1, 'grip', '#2f5cb0', GOLDEN, long_staff, wide=True)


def long_staff(stone=SAPPHIRE, wood=BARK):
    haft(-1.7, 0, 0.065, wood)
    with place(z=0.6):
        staff(stone, wood)


def human_trader_head(face, bare):
    dye(curls(sideburns(scalp())), face)
    moustache(face, 1.1, 1.5)
    Clay((-0.5, 0.2, -1.6), (0.5, 1.2, -0.6), 0.02).roll(
        [(0, 0.68, -0.92, 0.14), (0, 0.78, -1.1, 0.11), (0, 0.9, -1.3, 0.02)]
    ).fire(face.hair, GLOSS)
    beret('#6a38a0', '#e8b040', JADE)
    earrings()


def human_trader(body):
    body.wear('#e8a830')
    body.coat('#6a38a0', gap=0.5)
    body.collar('#f6ecdb', fur=True)
    body.belt('#a92c3c')
    body.arm(-1, 'hip', '#6a38a0', '#f6ecdb')
    body.arm(1, 'offer', '#6a38a0', '#f6ecdb', purse, 0.85)


def purse():
    with place(z=-0.75):
        bag()


def human_worker_head(face, bare):
    dye(fringe(scalp()), face)
    cap('#3f73b0')


def human_worker(body):
    body.wear('#f3e4c0')
    body.apron('#9a5a2c')
    body.belt()
    body.collar('#d0303a')
    body.arm(-1, 'wave', '#f3e4c0', rolled=True)
    body.arm(1, 'grip', '#f3e4c0', None, hammer, 1.5, rolled=True)


def human_witch_head(face, bare):
    dye(tresses(mane(parted(scalp(), -18, 4), 2.4, 0.16), 2.5, 0.12), face)
    pointed_hat('#4a3080', '#e8a830')


def human_witch(body):
    body.wear('#4a3080')
    body.neckline()
    body.wear('#2c2040', 0.06, lambda x, y, z: abs(z + 3.25) - 0.55, GOLDEN)
    body.cloak('#2c2040')
    body.arm(-1, 'hip', '#4a3080', GOLDEN)
    body.arm(1, 'offer', '#4a3080', GOLDEN, flask, 0.85, wide=True)


def elf_general_head(face, bare):
    dye(braid(mane(parted(scalp(), -28), 1.6), -1), face)
    headband(GOLD, JADE, 0.64)
    for s in SIDES:
        feather(s * 0.9, 0.3, 0.55, GOLDLEAF, s * 0.75)


def elf_general(body):
    body.wear('#127a70')
    body.cuirass('#c8d8cc', JADE)
    body.belt('#0d5049')
    body.cloak('#0d5049')
    body.arm(-1, 'hip', '#127a70', GOLDEN)
    body.arm(1, 'grip', '#127a70', GOLDEN, spear, 2.3)


def elf_mentor_head(face, bare):
    dye(tresses(mane(parted(scalp()), 2.6), 2.8, 0.02), face)
    headband(GOLD, SAPPHIRE, 0.64, 0.035)
    antlers(SILVERBARK)


def elf_mentor(body):
    body.wear('#f4efe0')
    body.coat('#18948a', gap=0.35)
    body.collar('#e8b040')
    body.belt('#c89030')
    body.arm(-1, 'offer', '#18948a', GOLDEN, (sparkle, 0, 0, 1, 0, ELFGLOW.but(glow=0.8)), 0.55, wide=True)
    body.arm(1, 'grip', '#18948a', GOLDEN, (long_staff, JADE, SILVERBARK), wide=True)


def elf_trader_head(face, bare):
    dye(braid(bun(parted(scalp(), 22, 5)), 1), face)
    earrings()
    headband(GOLD, RUBY, 0.62, 0.03)


def elf_trader(body):
    body.wear('#f4efe0')
    body.neckline()
    body.coat('#d8702c', gap=0.5, hem=-4.5)
    body.belt('#127a70')
    body.arm(-1, 'offer', '#f4efe0', GOLDEN, diamond, 0.75)
    body.arm(1, 'hip', '#f4efe0', GOLDEN)


def elf_worker_head(face, bare):
    dye(fringe(scalp(), -1), face)
    with place(0, 0, 0.88, lean=7, tip=-10):
        leaf_dome(0, 0, 0, 1.02, 0.66, TEAL.but('#58a838'), 8, 1, finial=BARK)


def elf_worker(body):
    body.wear('#6aa53c')
    body.apron('#b07c48')
    body.belt()
    body.collar('#efb534')
    body.arm(-1, 'wave', '#6aa53c', '#f4efe0', rolled=True)
    body.arm(1, 'grip', '#6aa53c', '#f4efe0', hammer, 1.4, rolled=True)


def elf_witch_head(face, bare):
    dye(tresses(mane(parted(scalp(), 14, 6), 2.6, 0.18), 2.4, 0.12), face)
    wreath(TEAL, ROSE.but('#ffb0d0'))


def elf_witch(body):
    body.wear('#28508c')
    body.neckline('#a5f0d4', 0.65)
    body.belt('#18a394')
    body.cloak('#1c3060')
    body.arm(-1, 'offer', '#28508c', '#a5f0d4', (orb, JADE), 0.75, wide=True)
    body.arm(1, 'grip', '#28508c', '#a5f0d4', wand, 1.6, wide=True)


def bard_head(face, bare):
    dye(braid(mane(parted(scalp(), -20, 5), 1.2), -1), face)
    wreath(FOLIAGE, GOLDLEAF)
    earrings()


def bard(body):
    body.wear('#f3e4c0')
    body.neckline('#2f8050')
    body.coat('#2f8050', gap=0.45, hem=-4.3)
    body.belt()
    body.arm(-1, 'wave', '#f3e4c0', '#2f8050')
    body.arm(1, 'offer', '#f3e4c0', '#2f8050', lyre, 0.85)


def storyteller_head(face, bare):
    dye(bun(parted(scalp())), face)
    spectacles()


def storyteller(body):
    body.wear('#7a4a78')
    body.mantle('#d8702c', '#f3e4c0', JADE)
    body.belt()
    body.arm(-1, 'wave', '#7a4a78', '#f3e4c0')
    body.arm(1, 'offer', '#7a4a78', '#f3e4c0', open_book, 0.85)


def herald_head(face, bare):
    dye(mane(fringe(scalp()), 1), face)
    beret('#2f62b5', '#c8323a', GOLDLEAF)


def herald(body):
    body.wear('#c8323a')
    body.wear('#2f62b5', 0.05, lambda x, y, z: x * np.tanh((z + 2.8) * 4), GOLDEN)
    body.collar('#fbf0d2', fur=True)
    body.belt()
    body.arm(-1, 'offer', '#e8b040', '#fbf0d2', goblet, 0.75)
    body.arm(1, 'hip', '#e8b040', '#fbf0d2')


def walter_head(face, bare):
    dye(curls(sideburns(scalp())), face)
    moustache(face, 1.3, 2)
    spectacles()
    pointed_hat('#c8562a', '#2f9a86', 1.3, 2.1)


def walter(body):
    body.wear('#f3e4c0')
    body.coat('#2f8a80', gap=0.5)
    body.collar('#c8562a')
    body.belt('#7a4a78')
    body.arm(-1, 'wave', '#2f8a80', '#f3e4c0')
    body.arm(1, 'offer', '#2f8a80', '#f3e4c0', hourglass, 0.85)


def king_head(face, bare):
    dye(mane(parted(scalp(), 15), 1.1), face)
    beard(bare, face, 0.1)
    moustache(face, 0.9)
    tiara(RUBY, 7)


def queen_head(face, bare):
    dye(tresses(mane(parted(scalp()), 2.5, 0.12), 2.4, 0.1), face)
    tiara(JADE)


def ruler(body, colour, fur):
    body.wear(colour)
    body.collar('#fbf0d2', fur=True) if fur else body.neckline()
    for s in SIDES:
        body.arm(s, 'hip', colour)
