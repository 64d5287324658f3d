"""Instruments made of sine waves and noise. Each returns mono samples at RATE that start and end in silence."""
import numpy as np

RATE = 44100
_random = np.random.default_rng()


def seed(name):
    """Makes everything that follows repeatable, so that an unchanged sound gives an unchanged file."""
    _random.bit_generator.state = np.random.default_rng(list(name.encode())).bit_generator.state


def chance(low, high):
    return _random.uniform(low, high)


def pitch(note):
    """'A4', 'F#5' or 'Bb3' in hertz."""
    step = 'C D EF G A B'.index(note[0]) + note.count('#') - note[1:].count('b')
    return 440 * 2 ** ((step - 9) / 12 + int(note[-1]) - 4)


def _time(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def _fade(samples, rise, fall):
    t = np.arange(len(samples)) / RATE
    return samples * (np.sin(np.minimum(1, t / rise) * np.pi / 2) * np.sin(np.minimum(1, t[::-1] / fall) * np.pi / 2)) ** 2


def noise(seconds, centre, octaves=1.0):
    """Noise of unit power in a band around centre."""
    n = int(seconds * RATE)
    band = np.exp(-2 * (np.log2(np.maximum(np.fft.rfftfreq(n, 1 / RATE), 1) / centre) / octaves) ** 2)
    samples = np.fft.irfft(np.fft.rfft(_random.normal(size=n)) * band, n)
    return samples / samples.std()


def struck(hertz, modes, rise=0.0015):
    """A body that rings in its modes: (multiple of hertz, strength, seconds to fall to a third)."""
    t = _time(max(m[2] for m in modes) * 5.5)
    waves = (a * np.exp(-t / decay) * np.sin(2 * np.pi * hertz * k * t) for k, a, decay in modes if hertz * k < 15000)
    return _fade(sum(waves), rise, t[-1] * 0.3)


def _plucked(hertz, where, slope, ring, rise):
    ring *= (220 / hertz) ** 0.4
    string = struck(
        hertz,
        [
            (k * (1 + 4e-5 * k * k), np.sin(k * np.pi * where) / k**slope, ring / (1 + 0.32 * (k - 1) ** 1.2))
            for k in range(1, 31)
        ],
        rise,
    )
    string[: len(FINGER)] += FINGER
    return string


def harp(hertz, seconds=0):
    return _plucked(hertz, 0.36, 1.3, 0.95, 0.004)


def lute(hertz, seconds=0):
    """Two strings to a course, never quite in tune with each other."""
    first, second = (_plucked(hertz * k, 0.19, 0.85, 0.55, 0.003) for k in (1.001, 0.999))
    return (first + second[: len(first)]) * 0.6


def celesta(hertz, seconds=0):
    return struck(hertz, [(1, 1, 0.55), (2, 0.16, 0.3), (4.01, 0.12, 0.12), (6.9, 0.03, 0.04)])


def glass(hertz, seconds=0):
    return struck(hertz, [(1, 0.6, 0.32), (1.003, 0.4, 0.36), (2.32, 0.22, 0.14), (4.25, 0.08, 0.06)])


def _held(hertz, seconds, partials, vibrato):
    t = _time(seconds)
    sway = vibrato * np.minimum(1, t / 0.6) * np.sin(2 * np.pi * chance(4.6, 5.3) * t + chance(0, 6))
    phase = 2 * np.pi * np.cumsum(hertz * (1 + sway)) / RATE
    return sum(a * np.sin(k * phase + chance(0, 6)) for k, a in enumerate(partials, 1))


def flute(hertz, seconds):
    seconds += 0.08
    t = _time(seconds)
    breath = noise(seconds, hertz * 2.5, 0.9) * (0.008 + 0.04 * np.exp(-t / 0.05))
    swell = 0.8 + 0.2 * np.sin(np.pi * t / seconds)
    return _fade((_held(hertz, seconds, (1, 0.24, 0.13, 0.035, 0.015), 0.0035) + breath) * swell, 0.055, 0.14)


def horn(hertz, seconds):
    return _fade(_held(hertz, seconds + 0.1, (0.7, 0.55, 0.36, 0.2, 0.11, 0.05, 0.02), 0.002), 0.035, 0.14)


def strings(hertz, seconds):
    partials = [1 / k / (1 + (k * hertz / 1300) ** 2) for k in range(1, 11)]
    return _fade(sum(_held(hertz * k, seconds + 0.8, partials, 0.002) for k in (0.997, 1, 1.0035)) / 3, 0.7, 0.9)


def knock(hertz):
    return struck(hertz, [(1, 1, 0.028), (1.58, 0.5, 0.018), (2.57, 0.4, 0.011), (4.1, 0.2, 0.006)], 0.0006)


def coin(hertz):
    return struck(hertz, [(1, 1, 0.085), (1.51, 0.55, 0.06), (2.24, 0.4, 0.045), (3.1, 0.15, 0.025)], 0.0005)


def anvil(hertz):
    return struck(hertz, [(0.5, 0.3, 0.03), (1, 1, 0.14), (1.34, 0.5, 0.08), (2.71, 0.45, 0.07), (3.9, 0.2, 0.035)], 0.0005)


def drum(hertz, seconds=0.45):
    t = _time(seconds)
    skin = np.sin(2 * np.pi * np.cumsum(hertz * (1 + 0.6 * np.exp(-t / 0.02))) / RATE) * np.exp(-t / 0.09)
    return _fade(skin + 0.22 * noise(seconds, hertz * 5, 2) * np.exp(-t / 0.025), 0.001, 0.1)


def bubble(hertz):
    t = _time(0.16)
    return _fade(np.sin(2 * np.pi * np.cumsum(hertz * (1 + 9 * t)) / RATE) * np.exp(-t / 0.035), 0.003, 0.04)


def rustle(seconds, centre):
    """A short burst that dies away: paper, grit, small bells."""
    return _fade(noise(seconds, centre, 1.3) * np.exp(-_time(seconds) * 4 / seconds), 0.004, seconds / 3) * 0.4


def whoosh(seconds, start, end):
    """Air that swells and glides from one band to another."""
    along = _time(seconds) / seconds
    bands = (noise(seconds, start * (end / start) ** k, 0.9) * np.exp(-(((along - k) * 4) ** 2)) for k in np.linspace(0, 1, 5))
    return _fade(sum(bands), seconds * 0.5, seconds * 0.5) * 0.3


seed('finger')
FINGER = 0.12 * rustle(0.03, 4500)
