"""The short sounds, by bank: each is a function that returns the events to mix.

Whatever has a pitch keeps to D, E, F#, A and B, which belong to the keys of all the music, so that the two never quarrel."""
from instruments import anvil, bubble, celesta, chance, coin, drum, glass, harp, horn, jingle, knock, lute, pitch, rustle, whoosh


def run(instrument, notes, step, at=0, gain=1):
    return [(at + i * step, instrument(pitch(note)), gain) for i, note in enumerate(notes.split())]


def scatter(make, low, high, count, seconds, at=0, gain=1):
    """A handful of small things that fall one after the other, ever more softly."""
    return [
        (at + seconds * (i + chance(0, 0.6)) / count * (i > 0), make(chance(low, high)), gain * (1 - 0.6 * i / count))
        for i in range(count)
    ]


def horns(call, *voices):
    """Each voice plays the call's rhythm, (start, seconds) a note, in one breath."""
    phrases = ([(*place, pitch(note), 0.85) for place, note in zip(call, voice.split())] for voice in voices)
    return [(call[0][0], horn(phrase), 0.5) for phrase in phrases]


def fanfare():
    """The first notes of the towns' own tune."""
    call = ((0, 0.13), (0.14, 0.13), (0.28, 0.26), (0.56, 0.85))
    return (
        horns(call, 'F#4 G4 A4 D5', 'D4 E4 F#4 A4', 'D4 D4 D4 F#4')
        + [(0, drum(98), 0.5), (0.28, drum(98), 0.5), (0.56, drum(73), 1), (0.56, jingle(), 0.4)]
        + run(celesta, 'D6 F#6 A6', 0.08, 0.58, 0.3)
    )


def bricks(count):
    return scatter(knock, 480, 840, count, 0.08 * count) + [(0, rustle(0.1 * count, 1800), 0.2)]


INTERFACE = {
    'click': lambda: [(0, knock(740), 1), (0, knock(370), 0.6), (0, rustle(0.02, 2200), 0.15)],
    'reward.small': lambda: run(celesta, 'A5 D6 F#6', 0.08) + run(harp, 'D5', 0, gain=0.7),
    'reward.big': lambda: run(harp, 'D4 F#4 A4 D5 E5 F#5 A5', 0.055)
    + run(celesta, 'D6 F#6 A6', 0.1, 0.38, 0.5)
    + horns([(0.38, 1.0)], 'D4', 'A4', 'F#4')
    + [(0.38, drum(73), 0.8), (0.4, jingle(), 0.5), (0.62, jingle(), 0.3)],
    'quest.finished': fanfare,
    'building.placed': lambda: [(0, drum(98), 0.5), (0, knock(370), 1), (0.012, knock(620), 0.5), (0.02, rustle(0.3, 1100), 0.18)]
    + scatter(knock, 440, 740, 3, 0.2, 0.1, 0.2),
    'building.finished': lambda: [(i * 0.12, knock(hertz), 0.8) for i, hertz in enumerate((370, 440))]
    + run(harp, 'D4 A4 D5 F#5', 0.06, 0.26, 0.8)
    + run(celesta, 'A5', 0, 0.5, 0.35),
    'error': lambda: run(lute, 'D4 B3', 0.14) + [(0, knock(440), 0.5), (0.14, knock(370), 0.5)],
    'victory': lambda: horns(((0, 0.2), (0.24, 0.7)), 'A4 D5', 'F#4 A4', 'D4 F#4')
    + [(0, drum(98), 0.7), (0.24, drum(73), 1), (0.24, jingle(), 0.5)],
    'defeat': lambda: horns(((0, 0.26), (0.32, 0.8)), 'F#4 D4', 'D4 B3') + [(0, drum(82), 0.8), (0.32, drum(62), 0.8)],
    'trade': lambda: scatter(coin, 900, 1400, 3, 0.16, gain=0.6) + run(lute, 'D5 A4', 0.1, 0.1, 0.7),
    'merge': lambda: [(0, bubble(370), 0.8), (0.07, bubble(550), 0.8)] + run(celesta, 'D5 A5', 0.08, 0.1, 0.6),
    'dig': lambda: scatter(knock, 340, 620, 4, 0.2) + [(0, rustle(0.3, 1300), 0.45), (0, drum(120), 0.3)],
    'spell': lambda: run(glass, 'D5 A5 E6', 0.09, gain=0.7) + [(0, whoosh(0.5, 600, 2400), 0.35)],
}

COLLECT = {
    'money': lambda: scatter(coin, 900, 1400, 4, 0.2) + [(0, knock(330), 0.4)],
    'supplies': lambda: [(0, knock(260), 1), (0.09, knock(350), 0.8), (0.17, anvil(988), 0.25), (0.22, knock(300), 0.5)],
    'premium': lambda: run(glass, 'E5 B5 E6', 0.06),
    'knowledgePoints': lambda: run(celesta, 'A5 E6', 0.1) + [(0, rustle(0.12, 2200), 0.3)],
    'marble': lambda: scatter(knock, 800, 1200, 3, 0.22) + [(0, drum(140), 0.5), (0, rustle(0.2, 1800), 0.2)],
    'steel': lambda: [(0, anvil(988), 1), (0.13, anvil(1318), 0.5)],
    'planks': lambda: [(i * 0.075, knock(hertz), 1) for i, hertz in enumerate((300, 380, 335, 450))],
    'crystal': lambda: run(glass, 'F#6 B5 E6', 0.07),
    'scrolls': lambda: [(i * 0.07, rustle(0.12, 1700 + 350 * i), 0.5) for i in range(3)] + run(harp, 'A5', 0, 0.16, 0.6),
    'silk': lambda: run(harp, 'E5 B5', 0.08, gain=0.7) + [(0, whoosh(0.3, 1200, 2800), 0.4)],
    'elixir': lambda: [(i * 0.07, bubble(hertz), 1) for i, hertz in enumerate((370, 500, 440, 660, 780))],
    'magicDust': lambda: run(glass, 'D6 B5 A5 F#5 E5', 0.045, gain=0.6) + [(0, whoosh(0.4, 1500, 2800), 0.15)],
    'gems': lambda: scatter(coin, 1800, 2300, 2, 0.1, gain=0.3) + run(glass, 'F#5 B5 F#6', 0.07),
    'mana': lambda: run(glass, 'B4 F#5 B5', 0.08) + [(0, whoosh(0.35, 400, 1600), 0.4)],
    'seeds': lambda: [(i * 0.06, rustle(0.07, 2600), 0.45) for i in range(4)] + run(harp, 'F#5 B5', 0.09, gain=0.7),
    'unurium': lambda: [(0, anvil(440), 0.7)] + run(glass, 'E5 A5', 0.1, 0.04),
    'orcs': lambda: [(0, drum(130), 0.6), (0, knock(430), 0.7), (0.14, drum(98), 0.6)] + horns([(0.14, 0.22)], 'D4', 'A3'),
    'units': lambda: [(0, drum(130), 0.6), (0, knock(430), 0.4), (0.14, anvil(1480), 0.12)]
    + horns(((0, 0.1), (0.14, 0.28)), 'A3 D4'),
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
    'button_hit': lambda: [(0, drum(120), 0.6), (0, knock(420), 0.9), (0.02, celesta(pitch('D6')), 0.25)],
    'up_and_shuffle': lambda: [(0, whoosh(0.5, 400, 2200), 0.8)] + scatter(knock, 350, 650, 9, 0.7, 0.3, 0.5),
    'packages_down': lambda: [(0, whoosh(0.3, 1800, 400), 0.6)]
    + scatter(drum, 120, 190, 4, 0.35, 0.22, 0.6)
    + scatter(knock, 300, 480, 4, 0.35, 0.22, 0.6),
    'bricks_1': lambda: bricks(2),
    'bricks_2': lambda: bricks(4),
    'bricks_3': lambda: bricks(6),
    'bricks_win': lambda: bricks(5) + run(celesta, 'D5 B5 D6 F#6', 0.08, 0.3, 0.7),
    'house_whoosh': lambda: [(0, whoosh(0.7, 250, 1800), 1)],
    'house_build': lambda: [(i * 0.16, knock(330), 1) for i in range(3)] + run(harp, 'D4 A4 D5 F#5', 0.06, 0.5, 0.7),
}
