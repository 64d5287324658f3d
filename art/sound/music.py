"""How the background pieces are written down and played.

A tune is bars between '|'. 'A4:2' lasts two beats; a note without its octave is the one nearest to the note before. '-' rests,
a comma after a note takes breath, and '{G}F#' leans on F# with a short G.

Chords are 'D', 'Em7', 'G/B'; 'Em+A' shares a bar. Only their names are written: the hand finds the notes nearest to where it is."""
from itertools import combinations

import numpy as np

from instruments import RATE, celesta, chance, drum, fiddle, flute, glass, harp, horn, jingle, lute, step, strings, voices

QUALITIES = {'': (0, 4, 7), 'm': (0, 3, 7), '7': (0, 4, 7, 10), 'm7': (0, 3, 7, 10), 'maj7': (0, 4, 7, 11), 'm9': (2, 3, 7, 10)}

# Where each player sits, from -1 on the left to 1; how far back, since the further, the more of the room is heard; and what makes
# them all equally loud.
SEATS = {
    lute: (-0.3, 0.15, 0.6),
    harp: (0.2, 0.3, 0.36),
    celesta: (-0.15, 0.35, 0.32),
    glass: (-0.4, 0.7, 0.55),
    flute: (0.12, 0.4, 0.21),
    fiddle: (-0.15, 0.35, 0.31),
    horn: (-0.3, 0.7, 0.3),
    strings: (0, 0.7, 0.2),
    voices: (0, 0.9, 0.28),
    drum: (-0.05, 0.4, 0.5),
    jingle: (0.2, 0.5, 0.5),
}

IN_PHRASES = {flute, fiddle, horn, strings, voices}


def hertz(number):
    return 440 * 2 ** ((number - 69) / 12)


class Chord:
    def __init__(self, name):
        above, _, bass = name.partition('/')
        root = above[: 2 if above[1:2] in ('#', 'b') else 1]
        self.tones = tuple((step(root) + each) % 12 for each in QUALITIES[above[len(root) :]])
        self.bass = step(bass or root) % 12


def voiced(chord, before):
    """A bass and four notes above it, as near as may be to those before."""
    bass = min((n for n in range(38, 51) if n % 12 == chord.bass), key=lambda n: abs(n - before[0]) + 0.3 * abs(n - 45))
    notes = [n for n in range(max(50, bass + 3), 70) if n % 12 in chord.tones]

    def effort(hand):
        gaps = [b - a for a, b in zip(hand, hand[1:])]
        missing = len(set(chord.tones) - {n % 12 for n in (bass, *hand)})
        parallel = sum(
            (old - before[0]) % 12 in (0, 7) and (new - bass) % 12 == (old - before[0]) % 12 and old != new
            for old, new in zip(before[1:], hand)
        )
        return (
            sum(abs(new - old) for old, new in zip(before[1:], hand))
            + 9 * missing
            + 2 * parallel
            + 6 * (gaps.count(1) + max(0, max(gaps) - 7))
            + 8 * any(b - a == 13 for a, b in combinations(hand, 2))
            + 4 * any(b - a < 5 and a < 55 for a, b in zip((bass, *hand), hand))
            + 2 * gaps.count(2)
        )

    return bass, *min(combinations(notes, 4), key=effort)


def read(bars, beats):
    """The notes of a tune: (beat, beats, number, whether a breath follows, the number it leans on or None)."""
    notes, last = [], 74
    for index, bar in enumerate(bars.split('|')):
        beat = index * beats
        for word in bar.split():
            name, _, length = word.partition(':')
            breath, length = length.endswith(',') or name.endswith(','), float(length.strip(',') or 1)
            name = name.strip(',')
            if name != '-':
                grace, name = name[1:].split('}') if name[0] == '{' else (None, name)
                if name[-1].isdigit():
                    last = step(name) + 12 * int(name[-1]) + 12
                else:
                    last += (step(name) - last + 6) % 12 - 6
                notes.append([beat, length, last, breath, grace and last + (step(grace) - last + 6) % 12 - 6])
            elif notes:
                notes[-1][3] = True
            beat += length
        assert abs(beat - (index + 1) * beats) < 1e-6, f'The bar "{bar}" has {beat - index * beats} beats.'
    return notes


class Piece:
    """Sections played one after the other; `events` and `seconds` are what the mixer needs."""

    def __init__(self, tempo, beats, scale):
        self.beat, self.beats, self.scale = 60 / tempo, beats, {step(name) for name in scale.split()}
        self.seconds, self.events, self.takes, self.hand = 0, [], {}, (45, 57, 62, 66, 69)

    def section(self, chords, *parts, slower=0.0):
        """Plays the parts over the chords, with the last bar that much slower."""
        bars = [bar.split('+') for bar in chords.split()]
        self.chords = []
        for number, bar in enumerate(bars):
            for i, name in enumerate(bar):
                chord = Chord(name)
                self.hand = voiced(chord, self.hand)
                self.chords.append((number * self.beats + i * self.beats / len(bar), self.hand, chord))
        self.end = len(bars) * self.beats
        # Players lean into a phrase and take their time at its end.
        beats = np.arange(self.end)
        pace = 1 - 0.012 * np.sin(2 * np.pi * beats / (4 * self.beats)) + 0.03 * (beats % (8 * self.beats) == 8 * self.beats - 1)
        pace[-self.beats :] += slower * np.linspace(0.4, 1, self.beats)
        self.times = self.seconds + np.concatenate(([0], np.cumsum(pace * self.beat)))
        for part in parts:
            part(self)
        self.seconds = self.times[-1]
        return self

    def time(self, tempo, beats):
        self.beat, self.beats = 60 / tempo, beats
        return self

    def rest(self, seconds):
        self.seconds += seconds
        return self

    def at(self, beat):
        return float(np.interp(beat, np.arange(len(self.times)), self.times)) + max(0, beat - self.end) * self.beat

    def harmony(self, beat):
        return next(entry for entry in reversed(self.chords) if entry[0] <= beat + 1e-6)

    def force(self, beat):
        """Phrases of four bars rise and fall, and the first beat carries the bar."""
        along = beat / (4 * self.beats) % 1
        strong = 3 if self.beats == 6 else 1
        accent = 0.1 if beat % self.beats == 0 else 0.03 if beat % strong == 0 else -0.04
        return 0.62 + 0.16 * np.sin(np.pi * along**0.8) + accent + chance(-0.04, 0.04)

    def strike(self, instrument, beat, number, force, gain, pan=None, beats=None):
        """One plucked or struck note, damped after so many beats. A few takes of each are made, since players never repeat a note
        exactly."""
        key = instrument, number, round(force * 5), int(chance(0, 3))
        if key not in self.takes:
            self.takes[key] = instrument(hertz(number), key[2] / 5) if number else instrument(force=key[2] / 5)
        samples = self.takes[key]
        if beats:
            samples = samples[: int((self.at(beat + beats) - self.at(beat) + 0.3) * RATE)].copy()
            samples[-int(0.3 * RATE) :] *= np.linspace(1, 0, int(0.3 * RATE)) ** 2
        self.add(self.at(beat) + chance(0, 0.012), samples, instrument, gain, pan)

    def phrase(self, instrument, notes, gain, pan=None):
        """Blown or bowed notes in one breath: (beat, beats, number, force)."""
        start = self.at(notes[0][0]) - 0.02
        timed = [(self.at(b) - start, self.at(b + n) - self.at(b), hertz(number), force) for b, n, number, force in notes]
        self.add(max(0, start + chance(-0.01, 0.015)), instrument(timed), instrument, gain, pan)

    def add(self, at, samples, instrument, gain, pan):
        seat, far, trim = SEATS[instrument]
        self.events.append((at, samples, gain * trim, seat if pan is None else pan, far))


def tune(instrument, bars, gain=1.0, octave=0):
    def part(piece):
        play(piece, instrument, read(bars, piece.beats), gain, octave)

    return part


def second(instrument, bars, gain=0.65):
    """A second voice below the tune, in thirds and sixths where the chord allows it."""

    def part(piece):
        notes, before, above = [], None, None
        for beat, length, number, breath, _ in read(bars, piece.beats):
            _, _, chord = piece.harmony(beat)

            def effort(low):
                gap = number - low
                cost = {3: 0, 4: 0, 8: 1, 9: 1, 5: 4, 7: 5, 6: 5}.get(gap, 9)
                if low % 12 not in chord.tones:
                    cost += 6 if beat % 1 == 0 else 2
                if before is not None:
                    cost += 0.5 * abs(low - before) + 5 * (gap in (5, 7) and above - before == gap and low != before)
                return cost

            low = min((n for n in range(number - 9, number - 2) if n % 12 in piece.scale | set(chord.tones)), key=effort)
            notes.append([beat, length, low, breath, None])
            before, above = low, number
        play(piece, instrument, notes, gain, pan=-SEATS[instrument][0] - 0.2)

    return part


def play(piece, instrument, notes, gain, octave=0, pan=None):
    phrase = []
    for index, (beat, length, number, breath, grace) in enumerate(notes):
        number, force = number + 12 * octave, piece.force(beat)
        short = min(0.22, length / 3)
        follows = index + 1 < len(notes) and not breath
        if instrument in IN_PHRASES:
            if grace:
                phrase.append((beat, short, grace + 12 * octave, force * 0.9))
            late = short if grace else 0
            phrase.append((beat + late, length - late - (0 if follows else min(0.3, length / 4)), number, force))
            if not follows:
                piece.phrase(instrument, phrase, gain, pan)
                phrase = []
        else:
            if grace:
                piece.strike(instrument, beat - short / 2, grace + 12 * octave, force * 0.7, gain * 0.7, pan)
            # The finger that takes the next note leaves this one, or neighbours would ring into each other.
            late, held = short / 2 if grace else 0, length if follows else None
            piece.strike(instrument, beat + late, number, force + 0.1, gain, pan, held)


def _figures(piece, patterns):
    """The signs of a pattern, evenly over each bar; a dot rests. Several patterns take turns."""
    each = patterns.split()
    for bar in range(piece.end // piece.beats):
        pattern = each[bar % len(each)]
        for i, sign in enumerate(pattern):
            if sign != '.':
                yield (bar + i / len(pattern)) * piece.beats, int(sign)


def broken(instrument, patterns, gain=0.42):
    """The hand's notes by their number, from the bass."""

    def part(piece):
        for beat, which in _figures(piece, patterns):
            force = piece.force(beat) * (0.75 if which else 1)
            piece.strike(instrument, beat, piece.harmony(beat)[1][which], force, gain if which else gain * 1.3)

    return part


def bed(instrument, gain=0.35):
    """Long notes under everything; what two chords have in common is held."""

    def part(piece):
        for which, pan in ((0, 0), (2, -0.6), (3, 0.6)):
            notes = []
            for i, (beat, hand, _) in enumerate(piece.chords):
                length = (piece.chords[i + 1][0] if i + 1 < len(piece.chords) else piece.end) - beat
                if notes and notes[-1][2] == hand[which]:
                    notes[-1][1] += length
                else:
                    notes.append([beat, length, hand[which], 0.7])
            piece.phrase(instrument, notes, gain, pan=pan)

    return part


def drone(instrument, names, gain=0.35):
    """Notes held from the first bar to the last."""

    def part(piece):
        for place, name in enumerate(names.split()):
            number = step(name) + 12 * int(name[-1]) + 12
            piece.phrase(instrument, [(0, piece.end, number, 0.7)], gain, pan=0.4 * place - 0.2)

    return part


def pulse(instrument, patterns, number=0):
    """How hard it is struck, from 1 to 9."""

    def part(piece):
        for beat, strength in _figures(piece, patterns):
            piece.strike(instrument, beat, number, strength / 10 + 0.1, strength / 9)

    return part
