"""What the background pieces are put together from. A tune is written as bars between '|'; 'A4:2' lasts two beats, '-' rests."""
from instruments import chance, pitch, strings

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
    'Dm9': 'D3 A3 E4 F4 A4',
    'Bbmaj7': 'Bb2 F3 A3 D4 F4',
    'Fmaj7': 'F2 C3 A3 C4 E4',
    'Gm7': 'G2 D3 Bb3 F4 G4',
}


class Piece:
    """Sections played one after the other; `events` and `seconds` are what the mixer needs."""

    def __init__(self, tempo, beats):
        self.beat, self.beats, self.seconds, self.events, self.notes = 60 / tempo, beats, 0, [], {}

    def note(self, instrument, hertz, seconds=0):
        """Each is made once, since a piece repeats its notes many times."""
        key = instrument, hertz, seconds
        if key not in self.notes:
            self.notes[key] = instrument(hertz, seconds)
        return self.notes[key]

    def section(self, chords, *voices):
        for voice in voices:
            for beat, samples, gain, pan in voice(self, [CHORDS[c].split() for c in chords.split()]):
                self.events.append((self.seconds + beat * self.beat + chance(0, 0.014), samples, gain * chance(0.88, 1.05), pan))
        self.seconds += len(chords.split()) * self.beats * self.beat
        return self

    def rest(self, seconds):
        self.seconds += seconds
        return self


def tune(instrument, bars, gain, octave=0, pan=0.15, below=False):
    """With below, the chord's next note under each one: a second voice to the same tune."""

    def voice(piece, chords):
        for number, bar in enumerate(bars.split('|')):
            beat = 0
            for word in bar.split():
                note, _, length = word.partition(':')
                length = float(length or 1)
                if note != '-':
                    hertz = under(chords[number], pitch(note)) if below else pitch(note)
                    yield number * piece.beats + beat, piece.note(instrument, hertz * 2**octave, length * piece.beat), gain, pan
                beat += length
            assert beat == piece.beats, f'The bar "{bar}" has {beat} beats.'

    return voice


def under(chord, hertz):
    """The chord's highest note that is at least a minor third lower."""
    return max(note for each in chord for octave in range(4) if (note := pitch(each) * 2**octave) < hertz * 0.85)


def broken(instrument, pattern, gain):
    """The chord's notes by their number, evenly over each bar; a dot rests."""

    def voice(piece, chords):
        for number, chord in enumerate(chords):
            for i, digit in enumerate(pattern):
                if digit != '.':
                    yield (
                        (number + i / len(pattern)) * piece.beats,
                        piece.note(instrument, pitch(chord[int(digit)])),
                        gain * (1.25 if i == 0 else 0.85),
                        (0, -0.4, 0.4, -0.25, 0.25)[int(digit)],
                    )

    return voice


def bed(gain):
    def voice(piece, chords):
        for number, chord in enumerate(chords):
            for k, pan in ((0, 0), (2, -0.6), (3, 0.6)):
                yield number * piece.beats, piece.note(strings, pitch(chord[k]), piece.beats * piece.beat), gain, pan

    return voice


def pulse(make, strengths):
    def voice(piece, chords):
        for number in range(len(chords)):
            for i, strength in enumerate(strengths):
                yield (number + i / len(strengths)) * piece.beats, make(), strength, 0.1

    return voice
