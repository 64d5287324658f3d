"""The short sounds, by bank: each is a function that returns the events to mix."""
from instruments import (anvil, bubble, celesta, chance, coin, drum, glass, harp, horn, knock, lute, pitch, rustle, whoosh)


def run(instrument, notes, step, at=0, gain=1):
    return [(at + i * step, instrument(pitch(note), .5), gain) for i, note in enumerate(notes.split())]


def scatter(make, low, high, count, seconds, at=0, gain=1):
    """A handful of small things that fall one after the other, ever more softly."""
    return [(at + seconds * (i + chance(0, .6)) / count * (i > 0), make(chance(low, high)), gain * (1 - .6 * i / count))
            for i in range(count)]


def fanfare():
    call = [(at, horn(pitch(note), length), .5) for at, length, chord in
            ((0, .1, 'D4 A4'), (.14, .1, 'F#4 D5'), (.28, .22, 'G4 E5'), (.56, .7, 'D4 A4 F#5')) for note in chord.split()]
    return call + [(.56, drum(73), 1)] + run(celesta, 'D6 F#6 A6 D7', .07, .56, .35)


def bricks(count):
    return scatter(knock, 520, 900, count, .08 * count) + [(0, rustle(.1 * count, 2200), .25)]


def thud():
    return [(0, drum(85), 1), (0, knock(210), .7), (.02, rustle(.4, 1100), .22)] + scatter(knock, 500, 900, 4, .25, .1, .22)


INTERFACE = {
    'click': lambda: [(0, knock(820), 1), (0, knock(410), .5), (0, rustle(.02, 3500), .25)],
    'reward.small': lambda: run(celesta, 'A5 D6 F#6', .075) + run(harp, 'D5', 0, gain=.6),
    'reward.big': lambda: run(harp, 'D4 F#4 A4 D5 E5 F#5 A5', .05) + run(celesta, 'D6 F#6 A6 D7', .09, .35, .7)
    + run(horn, 'D4 A4 F#5', 0, .35, .25) + scatter(coin, 2600, 3800, 7, .6, .4, .2),
    'quest.finished': fanfare,
    'building.placed': thud,
    'error': lambda: run(lute, 'F3 D3', .13) + [(0, knock(240), .6), (.13, knock(190), .6)],
}

COLLECT = {
    'money': lambda: scatter(coin, 2300, 3500, 7, .32),
    'supplies': lambda: [(0, knock(260), 1), (.09, knock(350), .8), (.17, anvil(1250), .3), (.22, knock(300), .5)],
    'premium': lambda: run(glass, 'E6 B6 E7 G#7', .06),
    'knowledgePoints': lambda: [(0, rustle(.15, 3000), .5)] + run(celesta, 'G5 D6', .1, .05),
    'marble': lambda: scatter(knock, 950, 1400, 3, .22) + [(0, drum(140), .5), (0, rustle(.2, 2400), .25)],
    'steel': lambda: [(0, anvil(990), 1), (.13, anvil(1320), .7)],
    'planks': lambda: [(i * .075, knock(hertz), 1) for i, hertz in enumerate((300, 380, 335, 450))],
    'crystal': lambda: run(glass, 'A6 E6 C#7', .07),
    'scrolls': lambda: [(i * .07, rustle(.12, 2400 + 500 * i), .7) for i in range(3)] + run(harp, 'A5', 0, .18, .6),
    'silk': lambda: [(0, whoosh(.3, 1500, 4500), .6)] + run(harp, 'E5 B5', .08, .1, .6),
    'elixir': lambda: [(i * .07, bubble(hertz), 1) for i, hertz in enumerate((380, 520, 450, 680, 820))],
    'magicDust': lambda: run(glass, 'D7 B6 A6 F#7 E7 A7', .04, gain=.6) + [(0, whoosh(.4, 4000, 8000), .3)],
    'gems': lambda: scatter(coin, 3000, 4200, 3, .14, gain=.6) + run(glass, 'F#6 B6', .08, .08),
    'mana': lambda: [(0, whoosh(.35, 400, 1600), .6)] + run(glass, 'B4 F#5 B5', .08, .06),
    'seeds': lambda: [(i * .06, rustle(.07, 4200), .6) for i in range(4)] + run(harp, 'G5 B5', .09, .1, .7),
    'unurium': lambda: [(0, anvil(440), .7)] + run(glass, 'E5 A5', .1, .05),
    'orcs': lambda: [(0, drum(95), 1), (.14, drum(75), 1), (.14, horn(pitch('D3'), .2), .4)],
    'units': lambda: [(0, drum(130), .8), (0, horn(pitch('A3'), .08), .5), (.14, horn(pitch('D4'), .26), .6),
                      (.14, anvil(1500), .2)],
}

SHUFFLE = {
    'hammer_swing': lambda: [(0, whoosh(.3, 400, 1800), 1)],
    'button_hit': lambda: [(0, drum(120), 1), (0, knock(420), .8), (.02, celesta(pitch('G6')), .3)],
    'up_and_shuffle': lambda: [(0, whoosh(.5, 400, 2600), .8)] + scatter(knock, 350, 650, 9, .7, .3, .5),
    'packages_down': lambda: [(0, whoosh(.3, 2000, 400), .6)] + scatter(drum, 120, 190, 4, .35, .22),
    'bricks_1': lambda: bricks(2),
    'bricks_2': lambda: bricks(4),
    'bricks_3': lambda: bricks(6),
    'bricks_win': lambda: bricks(5) + run(celesta, 'G5 B5 D6 G6', .08, .3, .7),
    'house_whoosh': lambda: [(0, whoosh(.7, 250, 2200), 1)],
    'house_build': lambda: [(i * .16, knock(330), 1) for i in range(3)] + run(harp, 'G4 B4 D5 G5', .06, .5, .7),
}
