"""The short sounds, by bank: each is a function that returns the events to mix."""
from instruments import anvil, bubble, celesta, chance, coin, drum, glass, harp, horn, knock, lute, pitch, rustle, whoosh


def run(instrument, notes, step, at=0, gain=1):
    return [(at + i * step, instrument(pitch(note), 0.5), gain) for i, note in enumerate(notes.split())]


def scatter(make, low, high, count, seconds, at=0, gain=1):
    """A handful of small things that fall one after the other, ever more softly."""
    return [
        (at + seconds * (i + chance(0, 0.6)) / count * (i > 0), make(chance(low, high)), gain * (1 - 0.6 * i / count))
        for i in range(count)
    ]


def fanfare():
    call = [
        (at, horn(pitch(note), length), 0.5)
        for at, length, chord in ((0, 0.1, 'D4 A4'), (0.14, 0.1, 'F#4 D5'), (0.28, 0.22, 'G4 E5'), (0.56, 0.7, 'D4 A4 F#5'))
        for note in chord.split()
    ]
    return call + [(0.56, drum(73), 1)] + run(celesta, 'D6 F#6 A6 D7', 0.07, 0.56, 0.35)


def bricks(count):
    return scatter(knock, 520, 900, count, 0.08 * count) + [(0, rustle(0.1 * count, 2200), 0.25)]


def thud():
    return [(0, drum(85), 0.5), (0, knock(420), 1), (0.01, knock(700), 0.5), (0.02, rustle(0.4, 1100), 0.22)] + scatter(
        knock, 500, 900, 4, 0.25, 0.1, 0.22
    )


def victory():
    return [
        (at, horn(pitch(note), length), 0.5)
        for at, length, chord in ((0, 0.16, 'D4 F#4'), (0.22, 0.6, 'A4 D5'))
        for note in chord.split()
    ] + [(0, drum(95), 0.7), (0.22, drum(73), 1), (0.22, anvil(1480), 0.15)]


INTERFACE = {
    'click': lambda: [(0, knock(820), 1), (0, knock(410), 0.5), (0, rustle(0.02, 3500), 0.25)],
    'reward.small': lambda: run(celesta, 'A5 D6 F#6', 0.075) + run(harp, 'D5', 0, gain=0.6),
    'reward.big': lambda: run(harp, 'D4 F#4 A4 D5 E5 F#5 A5', 0.05)
    + run(celesta, 'D6 F#6 A6 D7', 0.09, 0.35, 0.7)
    + run(horn, 'D4 A4 F#5', 0, 0.35, 0.25)
    + scatter(coin, 2600, 3800, 7, 0.6, 0.4, 0.2),
    'quest.finished': fanfare,
    'building.placed': thud,
    'building.finished': lambda: [(i * 0.11, knock(hertz), 0.8) for i, hertz in enumerate((420, 520))]
    + run(harp, 'D4 A4 D5 F#5', 0.055, 0.24, 0.8)
    + run(celesta, 'A5', 0, 0.46, 0.3),
    'error': lambda: run(lute, 'F4 D4', 0.13) + [(0, knock(480), 0.6), (0.13, knock(380), 0.6)],
    'victory': victory,
    'defeat': lambda: [(0, drum(80), 1), (0.3, drum(65), 0.8)]
    + [(at, horn(pitch(note), length), 0.5) for at, length, note in ((0, 0.22, 'F4'), (0.3, 0.7, 'D4'), (0.3, 0.7, 'A3'))],
    'trade': lambda: scatter(coin, 1000, 1500, 3, 0.16, gain=0.7) + run(lute, 'D5 A4', 0.1, 0.1, 0.5),
    'merge': lambda: [(0, bubble(420), 0.8), (0.06, bubble(620), 0.8)] + run(celesta, 'D5 A5', 0.07, 0.1, 0.6),
    'dig': lambda: scatter(knock, 380, 700, 4, 0.2) + [(0, rustle(0.3, 1500), 0.5), (0, drum(120), 0.3)],
    'spell': lambda: [(0, whoosh(0.5, 600, 3000), 0.5)] + run(glass, 'D5 A5 E6', 0.09, 0.2, 0.6),
}

COLLECT = {
    'money': lambda: scatter(coin, 1000, 1600, 5, 0.24) + [(0, knock(330), 0.3)],
    'supplies': lambda: [(0, knock(260), 1), (0.09, knock(350), 0.8), (0.17, anvil(1250), 0.3), (0.22, knock(300), 0.5)],
    'premium': lambda: run(glass, 'E5 B5 E6 G#6', 0.06),
    'knowledgePoints': lambda: [(0, rustle(0.15, 3000), 0.5)] + run(celesta, 'G5 D6', 0.1, 0.05),
    'marble': lambda: scatter(knock, 950, 1400, 3, 0.22) + [(0, drum(140), 0.5), (0, rustle(0.2, 2400), 0.25)],
    'steel': lambda: [(0, anvil(990), 1), (0.13, anvil(1320), 0.7)],
    'planks': lambda: [(i * 0.075, knock(hertz), 1) for i, hertz in enumerate((300, 380, 335, 450))],
    'crystal': lambda: run(glass, 'A6 E6 C#7', 0.07),
    'scrolls': lambda: [(i * 0.07, rustle(0.12, 2400 + 500 * i), 0.7) for i in range(3)] + run(harp, 'A5', 0, 0.18, 0.6),
    'silk': lambda: [(0, whoosh(0.3, 1500, 4500), 0.6)] + run(harp, 'E5 B5', 0.08, 0.1, 0.6),
    'elixir': lambda: [(i * 0.07, bubble(hertz), 1) for i, hertz in enumerate((380, 520, 450, 680, 820))],
    'magicDust': lambda: run(glass, 'D6 B5 A5 F#6 E6 A6', 0.04, gain=0.6) + [(0, whoosh(0.4, 2500, 5000), 0.2)],
    'gems': lambda: scatter(coin, 3000, 4200, 3, 0.14, gain=0.6) + run(glass, 'F#6 B6', 0.08, 0.08),
    'mana': lambda: [(0, whoosh(0.35, 400, 1600), 0.6)] + run(glass, 'B4 F#5 B5', 0.08, 0.06),
    'seeds': lambda: [(i * 0.06, rustle(0.07, 4200), 0.6) for i in range(4)] + run(harp, 'G5 B5', 0.09, 0.1, 0.7),
    'unurium': lambda: [(0, anvil(440), 0.7)] + run(glass, 'E5 A5', 0.1, 0.05),
    'orcs': lambda: [(0, drum(130), 0.7), (0, knock(430), 0.6), (0.14, drum(98), 0.7), (0.14, horn(pitch('D4'), 0.2), 0.4)],
    'units': lambda: [
        (0, drum(130), 0.8),
        (0, horn(pitch('A3'), 0.08), 0.5),
        (0.14, horn(pitch('D4'), 0.26), 0.6),
        (0.14, anvil(1500), 0.2),
    ],
}

# What else is collected with the sound of a thing of its kind.
ALIKE = {
    'steel': 'ore copper cogwheels mainsprings',
    'marble': 'granite',
    'crystal': 'lenses',
    'scrolls': 'papyrus',
    'elixir': 'dew',
    'silk': 'sunset night',
    'supplies': 'work',
    'magicDust': 'craftSpellFragments combiningcatalyst royalrestoration',
    'mana': 'spellKnowledgeBoost1 spellGoodProductionBoost1 spellSupplyProductionBoost1 spellNeighborlyHelpBoost1 spellTeleport1',
    'seeds': 'spellPetFood1',
}
for good in 'steel marble planks silk crystal scrolls gems magicDust elixir'.split():
    ALIKE[good] = f'{ALIKE.get(good, "")} sentient{good} ascended{good}'.strip()

SHUFFLE = {
    'hammer_swing': lambda: [(0, whoosh(0.3, 400, 1800), 1)],
    'button_hit': lambda: [(0, drum(120), 1), (0, knock(420), 0.8), (0.02, celesta(pitch('G6')), 0.3)],
    'up_and_shuffle': lambda: [(0, whoosh(0.5, 400, 2600), 0.8)] + scatter(knock, 350, 650, 9, 0.7, 0.3, 0.5),
    'packages_down': lambda: [(0, whoosh(0.3, 2000, 400), 0.6)] + scatter(drum, 120, 190, 4, 0.35, 0.22),
    'bricks_1': lambda: bricks(2),
    'bricks_2': lambda: bricks(4),
    'bricks_3': lambda: bricks(6),
    'bricks_win': lambda: bricks(5) + run(celesta, 'G5 B5 D6 G6', 0.08, 0.3, 0.7),
    'house_whoosh': lambda: [(0, whoosh(0.7, 250, 2200), 1)],
    'house_build': lambda: [(i * 0.16, knock(330), 1) for i in range(3)] + run(harp, 'G4 B4 D5 G5', 0.06, 0.5, 0.7),
}
