"""The background pieces. A tune is written as bars between '|'; 'A4:2' lasts two beats, '-' rests."""
from instruments import celesta, chance, drum, flute, harp, lute, pitch, rustle, strings

CHORDS = {
    'D': 'D3 A3 D4 F#4 A4',
    'G': 'G2 G3 B3 D4 G4',
    'A': 'A2 A3 C#4 E4 A4',
    'Bm': 'B2 F#3 B3 D4 F#4',
    'Em': 'E3 G3 B3 E4 G4',
    'C': 'C3 G3 C4 E4 G4',
    'F#m': 'F#2 F#3 A3 C#4 F#4',
    'Am': 'A2 A3 C4 E4 A4',
    'Em9': 'E3 B3 F#4 G4 B4',
    'Cmaj7': 'C3 G3 E4 G4 B4',
    'G9': 'G2 D3 B3 D4 A4',
    'D9': 'D3 A3 E4 F#4 A4',
    'Am7': 'A2 E3 C4 G4 A4',
}


class Piece:
    """Sections played one after the other; `events` and `seconds` are what the mixer needs."""

    def __init__(self, tempo, beats):
        self.beat, self.beats, self.seconds, self.events = 60 / tempo, beats, 0, []

    def section(self, chords, *voices):
        for voice in voices:
            for beat, samples, gain, pan in voice(self, [CHORDS[c].split() for c in chords.split()]):
                self.events.append((self.seconds + beat * self.beat + chance(0, 0.014), samples, gain * chance(0.88, 1.05), pan))
        self.seconds += len(chords.split()) * self.beats * self.beat
        return self


def tune(instrument, bars, gain, octave=0, pan=0.15):
    def voice(piece, chords):
        for number, bar in enumerate(bars.split('|')):
            beat = 0
            for word in bar.split():
                note, _, length = word.partition(':')
                length = float(length or 1)
                if note != '-':
                    yield number * piece.beats + beat, instrument(pitch(note) * 2**octave, length * piece.beat), gain, pan
                beat += length
            assert beat == piece.beats, f'The bar "{bar}" has {beat} beats.'

    return voice


def broken(instrument, pattern, gain):
    """The chord's notes by their number, evenly over each bar; a dot rests."""

    def voice(piece, chords):
        for number, chord in enumerate(chords):
            for i, digit in enumerate(pattern):
                if digit != '.':
                    yield (
                        (number + i / len(pattern)) * piece.beats,
                        instrument(pitch(chord[int(digit)])),
                        gain * (1.25 if i == 0 else 0.85),
                        -0.5 + 0.15 * int(digit),
                    )

    return voice


def bed(gain):
    def voice(piece, chords):
        for number, chord in enumerate(chords):
            for k, pan in ((0, 0), (2, -0.6), (3, 0.6)):
                yield number * piece.beats, strings(pitch(chord[k]), piece.beats * piece.beat), gain, pan

    return voice


def pulse(make, strengths):
    def voice(piece, chords):
        for number in range(len(chords)):
            for i, strength in enumerate(strengths):
                yield (number + i / len(strengths)) * piece.beats, make(), strength, 0.35

    return voice


def humans():
    """A slow round dance for lute and wooden flute."""
    verse, bridge = 'D G D A Bm G A D', 'G D Em Bm C G Em A'
    ask = 'F#5:1.5 E5:.5 D5 | B4 D5 G5 | F#5:1.5 G5:.5 A5 | E5:3 | D5:1.5 E5:.5 F#5 | G5 F#5:.5 E5:.5 D5 | C#5 A4 E5 | D5:2 -'
    answer = (
        'A4 D5:.5 E5:.5 F#5 | G5:1.5 A5:.5 B5 | A5 F#5 D5 | E5:2 A5 | F#5:1.5 E5:.5 D5 | B4 E5 D5 ' '| E5:1.5 D5:.5 C#5 | D5:2 -'
    )
    middle = 'B5:2 G5 | A5:1.5 F#5:.5 D5 | E5 G5 B5 | F#5:2 - | G5:1.5 E5:.5 C5 | D5 G5 B4 | E5:1.5 F#5:.5 G5 | E5:2 -'
    picking, step = broken(lute, '012321', 0.5), pulse(lambda: drum(73), (0.3, 0.07, 0.11))
    return (
        Piece(92, 3)
        .section('D G D A', picking, bed(0.08))
        .section(verse, picking, tune(flute, ask, 0.27))
        .section(verse, picking, bed(0.1), tune(flute, answer, 0.27))
        .section(bridge, broken(harp, '012343', 0.4), bed(0.15), tune(flute, middle, 0.25), step)
        .section(verse, broken(harp, '0.2.3.', 0.36), bed(0.09), tune(lute, ask, 0.8, pan=0.3))
        .section(bridge, broken(lute, '0.2.3.', 0.45), bed(0.14), tune(harp, middle, 0.6, pan=0.3))
        .section(verse, picking, bed(0.13), tune(flute, answer, 0.27), tune(celesta, answer, 0.07, 1, -0.3), step)
    )


def elves():
    """Harp under trees, with a far flute and glass bells."""
    glade, canopy = 'Em9 Cmaj7 G9 D9 Em9 Cmaj7 Am7 Bm', 'Cmaj7 D9 G9 Em9 Am7 Cmaj7 D9 D9'
    song = (
        'B4 E5 F#5:1.5 G5:.5 | E5:3 - | D5 G5 A5:1.5 B5:.5 | F#5:3 - | G5:1.5 F#5:.5 E5 B5 | G5:2 E5 D5 '
        '| C5 E5 G5:1.5 E5:.5 | F#5:3 -'
    )
    rise = 'G5:2 B5:2 | A5:1.5 F#5:.5 E5:2 | D5 G5 B5 D6 | B5:3 - | C6:1.5 B5:.5 A5 E5 | G5:2 E5:2 | F#5 E5 A5:2 | F#5:2 -:2'
    ripple = broken(harp, '01234321', 0.42)
    return (
        Piece(68, 4)
        .section('Em9 Cmaj7', ripple, bed(0.1))
        .section(glade, ripple, bed(0.12), tune(flute, song, 0.21))
        .section(canopy, broken(harp, '01243423', 0.42), bed(0.17), tune(flute, rise, 0.19), tune(celesta, rise, 0.05, 1, -0.4))
        .section(glade, broken(harp, '012.3.4.', 0.42), bed(0.14), tune(celesta, song, 0.3, pan=0.3))
    )


def winter():
    """A music box with sleigh bells."""
    first, second = 'G Em C D G Em Am D', 'C G Am Em C G D G'
    skip = (
        'D5 G5:.5 A5:.5 B5 G5 | E5 G5 B5:2 | C6 B5:.5 A5:.5 G5 E5 | F#5 A5 D5:2 | B5 A5:.5 G5:.5 D6 B5 | G5 B5 E5:2 '
        '| A5 C6 E5 G5 | F#5:3 -'
    )
    glide = 'E5:2 G5 C6 | B5:3 G5 | A5 E5 C5 E5 | G5:3 - | E5 G5 C6 A5 | B5:2 D5 G5 | A5:2 F#5 A5 | G5:3 -'
    bells, steps = pulse(lambda: rustle(0.12, 7000), (0.07, 0.03) * 4), broken(harp, '0.2.1.3.', 0.45)
    return (
        Piece(108, 4)
        .section(first, steps, tune(celesta, skip, 0.4))
        .section(second, steps, bed(0.12), bells, tune(flute, glide, 0.22))
        .section(first, broken(lute, '01231232', 0.4), bed(0.1), bells, tune(celesta, skip, 0.4))
        .section(second, steps, bed(0.14), tune(celesta, glide, 0.36))
    )
