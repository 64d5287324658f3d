"""Composes without making a sound. From art/: /usr/bin/python3 -m unittest discover -s tests"""
import sys
import unittest
from pathlib import Path
from unittest import mock

sys.path.append(str(Path(__file__).parents[1] / 'sound'))
import music  # noqa: E402
import pieces  # noqa: E402
from instruments import celesta, fiddle, flute, harp, lute  # noqa: E402

# Flutes from an alto to a fife.
RANGES = {flute: ('G3', 'B6'), fiddle: ('G3', 'D6'), lute: ('D2', 'D6'), harp: ('D2', 'D7'), celesta: ('C4', 'E7')}


def number(name):
    return music.step(name) + 12 * int(name[-1]) + 12


class MusicTest(unittest.TestCase):
    def test_a_tune_is_read_as_it_is_sung(self):
        notes = [(0, 1, 'B4', False, None), (1, 2, 'E5', True, None), (4, 1, 'F#5', False, 'G5'), (5, 1, 'A4', False, None)]

        self.assertEqual(
            [[beat, beats, number(name), breath, grace and number(grace)] for beat, beats, name, breath, grace in notes],
            music.read('B4 E:2, | - {G}F# A4', 3),
        )
        with self.assertRaisesRegex(AssertionError, 'has 4.0 beats'):
            music.read('D5 D:3', 3)

    def test_hands_move_little_and_leave_no_note_out(self):
        hand = music.voiced(music.Chord('D'), (45, 57, 62, 66, 69))
        for name in ('G/B', 'A7', 'F#m7', 'Bm', 'Em9', 'Cmaj7', 'D'):
            chord, before = music.Chord(name), hand
            hand = music.voiced(chord, before)
            self.assertLessEqual(set(chord.tones), {note % 12 for note in hand}, name)
            self.assertEqual(chord.bass, hand[0] % 12)
            self.assertLess(max(abs(new - old) for new, old in zip(hand[1:], before[1:])), 6, name)

    def test_players_stay_in_their_ranges_and_end_with_the_chords(self):
        def played(piece, instrument, notes):
            for beat, beats, note in notes:
                self.assertLessEqual(beat + (beats or 0), piece.end + 1e-6, f'{instrument.__name__} in a section of {piece.end} beats')
                low, high = RANGES.get(instrument, ('C1', 'C8'))
                self.assertTrue(not note or number(low) <= note <= number(high), f'{instrument.__name__} cannot play {note}')

        def strike(piece, instrument, beat, note, force, gain, pan=None, beats=None):
            played(piece, instrument, [(beat, beats, note)])

        def phrase(piece, instrument, notes, gain, pan=None):
            played(piece, instrument, [note[:3] for note in notes])

        with mock.patch.multiple(music.Piece, strike=strike, phrase=phrase):
            for compose in (each for each in vars(pieces).values() if getattr(each, '__module__', '') == 'pieces'):
                with self.subTest(compose.__name__):
                    piece = compose()
                    self.assertTrue(240 < piece.seconds < 600)


if __name__ == '__main__':
    unittest.main()
