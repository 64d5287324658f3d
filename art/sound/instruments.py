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


def struck(hertz, modes, rise=.0015):
    """A body that rings in its modes: (multiple of hertz, strength, seconds to fall to a third)."""
    t = _time(max(m[2] for m in modes) * 5.5)
    waves = (a * np.exp(-t / decay) * np.sin(2 * np.pi * hertz * k * t) for k, a, decay in modes if hertz * k < 15000)
    return _fade(sum(waves), rise, t[-1] * .3)


def _plucked(hertz, where, slope, ring, rise):
    ring *= (220 / hertz) ** .4
    return struck(hertz, [(k * (1 + 4e-5 * k * k), np.sin(k * np.pi * where) / k ** slope, ring / (1 + .32 * (k - 1) ** 1.2))
                          for k in range(1, 15)], rise)


def harp(hertz, seconds=0):
    return _plucked(hertz, .36, 1.9, .95, .004)


def lute(hertz, seconds=0):
    """Two strings to a course, never quite in tune with each other."""
    first, second = (_plucked(hertz * k, .19, 1.45, .55, .003) for k in (1.001, .999))
    return (first + second[:len(first)]) * .6


def celesta(hertz, seconds=0):
    return struck(hertz, [(1, 1, .55), (2, .16, .3), (4.01, .12, .12), (6.9, .03, .04)])


def glass(hertz, seconds=0):
    return struck(hertz, [(1, .6, .32), (1.003, .4, .36), (2.32, .22, .14), (4.25, .08, .06)])


def _held(hertz, seconds, partials, vibrato):
    t = _time(seconds)
    sway = vibrato * np.minimum(1, t / .6) * np.sin(2 * np.pi * chance(4.6, 5.3) * t + chance(0, 6))
    phase = 2 * np.pi * np.cumsum(hertz * (1 + sway)) / RATE
    return sum(a * np.sin(k * phase + chance(0, 6)) for k, a in enumerate(partials, 1))


def flute(hertz, seconds):
    seconds += .08
    t = _time(seconds)
    breath = noise(seconds, hertz * 2.5, .9) * (.008 + .04 * np.exp(-t / .05))
    swell = .8 + .2 * np.sin(np.pi * t / seconds)
    return _fade((_held(hertz, seconds, (1, .24, .13, .035, .015), .0035) + breath) * swell, .055, .14)


def horn(hertz, seconds):
    return _fade(_held(hertz, seconds + .1, (.7, .55, .36, .2, .11, .05, .02), .002), .035, .14)


def strings(hertz, seconds):
    partials = [1 / k / (1 + (k * hertz / 1300) ** 2) for k in range(1, 11)]
    return _fade(sum(_held(hertz * k, seconds + .8, partials, .002) for k in (.997, 1, 1.0035)) / 3, .7, .9)


def knock(hertz):
    return struck(hertz, [(1, 1, .028), (1.58, .5, .018), (2.57, .4, .011), (4.1, .2, .006)], .0006)


def coin(hertz):
    return struck(hertz, [(1, 1, .085), (1.51, .55, .06), (2.24, .4, .045), (3.1, .15, .025)], .0005)


def anvil(hertz):
    return struck(hertz, [(.5, .3, .03), (1, 1, .14), (1.34, .5, .08), (2.71, .45, .07), (3.9, .2, .035)], .0005)


def drum(hertz, seconds=.45):
    t = _time(seconds)
    skin = np.sin(2 * np.pi * np.cumsum(hertz * (1 + .6 * np.exp(-t / .02))) / RATE) * np.exp(-t / .09)
    return _fade(skin + .22 * noise(seconds, hertz * 5, 2) * np.exp(-t / .025), .001, .1)


def bubble(hertz):
    t = _time(.16)
    return _fade(np.sin(2 * np.pi * np.cumsum(hertz * (1 + 9 * t)) / RATE) * np.exp(-t / .035), .003, .04)


def rustle(seconds, centre):
    """A short burst that dies away: paper, grit, small bells."""
    return _fade(noise(seconds, centre, 1.3) * np.exp(-_time(seconds) * 4 / seconds), .004, seconds / 3) * .4


def whoosh(seconds, start, end):
    """Air that swells and glides from one band to another."""
    along = _time(seconds) / seconds
    bands = (noise(seconds, start * (end / start) ** k, .9) * np.exp(-((along - k) * 4) ** 2) for k in np.linspace(0, 1, 5))
    return _fade(sum(bands), seconds * .5, seconds * .5) * .3
