"""Instruments made of sine waves and noise. Each returns mono samples at RATE that start and end in silence.

What is struck or plucked takes a pitch and how hard; what is blown or bowed takes a whole phrase, since its notes flow into each
other: (start, seconds, hertz, force) for each note."""
import numpy as np

RATE = 44100
# The course of a phrase's pitch and level is drawn this coarsely, then smoothed.
COARSE = 90
_random = np.random.default_rng()


def seed(name):
    """Makes everything that follows repeatable, so that an unchanged sound gives an unchanged file."""
    _random.bit_generator.state = np.random.default_rng(list(name.encode())).bit_generator.state


def chance(low, high):
    return _random.uniform(low, high)


def step(note):
    """How many half steps it is above C, whatever its octave."""
    return 'C D EF G A B'.index(note[0]) + note.count('#') - note[1:].count('b')


def pitch(note):
    """'A4', 'F#5' or 'Bb3' in hertz."""
    return 440 * 2 ** ((step(note) - 9) / 12 + int(note[-1]) - 4)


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


def _body(*peaks):
    """How strongly a wooden body or a throat answers each frequency: (hertz, octaves wide, strength), and a little everywhere."""

    def answer(hertz):
        octaves = np.log2(np.maximum(hertz, 20))
        return 0.06 + sum(strength * np.exp(-(((octaves - np.log2(centre)) / width) ** 2)) for centre, width, strength in peaks)

    return answer


def struck(hertz, modes, rise=0.0015):
    """A body that rings in its modes: (multiple of hertz, strength, seconds to fall to a third)."""
    t = _time(max(m[2] for m in modes) * 5.5)
    out = np.zeros(len(t))
    for k, strength, decay in modes:
        if hertz * k < 15000:
            n = min(len(t), int(decay * 9 * RATE))
            out[:n] += strength * np.exp(-t[:n] / decay) * np.sin(2 * np.pi * hertz * k * t[:n])
    return _fade(out, rise, t[-1] * 0.3)


def _plucked(hertz, force, where, soft, ring, body, finger):
    """Plucked at that fraction of its length. `soft` is the frequency above which a gentle finger leaves little."""
    ring, bright = ring * (220 / hertz) ** 0.45, soft * (0.55 + 0.65 * force)
    modes = []
    for k in range(1, 41):
        f = hertz * k * (1 + 3e-5 * k * k)
        if f > 11000:
            break
        strength = np.sin(k * np.pi * where) / k * body(f) / (1 + (f / bright) ** 2)
        decay = ring / (1 + 0.13 * (k - 1) + (f / 4200) ** 1.5)
        # Across the top and towards it a string swings a little differently, so its tone beats and fades in two steps.
        modes += [(f / hertz, strength * 0.72, decay * 0.6), (f / hertz * (1 + 0.25 / f), strength * 0.28, decay * 1.5)]
    string = struck(hertz, modes, 0.002)
    touch = noise(0.05, finger, 2) * np.exp(-_time(0.05) / 0.006) * 0.06 * (0.4 + force)
    string[: len(touch)] += _fade(touch, 0.001, 0.02)
    return string * (0.35 + 0.65 * force)


_SOUNDBOARD = _body((110, 0.7, 0.9), (260, 0.6, 0.6), (600, 1.2, 0.7), (2000, 1.7, 0.8))
_BOWL = _body((110, 0.6, 1.1), (240, 0.4, 0.8), (430, 0.35, 0.7), (850, 0.6, 0.75), (1900, 0.9, 0.9), (3900, 0.9, 0.6))


def harp(hertz, force=0.7):
    return _plucked(hertz, force, 0.37, 3000, 0.95, _SOUNDBOARD, 2000) * 1.3


def lute(hertz, force=0.7):
    """Two strings to a course, never quite in tune with each other."""
    first, second = (_plucked(hertz * 2 ** (chance(-1.8, 1.8) / 1200), force, 0.17, 5200, 0.68, _BOWL, 3400) for _ in 'ab')
    length = min(len(first), len(second))
    return _fade(first[:length] + second[:length], 0.001, 0.1) * 0.5


def celesta(hertz, force=0.7):
    """Steel bars over wooden boxes: nearly pure, with the felt's touch."""
    bar = struck(hertz, [(1, 1, 0.6), (2.0, 0.1, 0.3), (4.0, 0.16 * force, 0.13), (6.9, 0.05 * force, 0.04)], 0.002)
    felt = struck(240, [(1, 0.1, 0.02), (2.3, 0.06, 0.012)], 0.002)
    bar[: len(felt)] += felt
    return bar * (0.4 + 0.6 * force)


def glass(hertz, force=0.7):
    return struck(hertz, [(1, 0.8, 0.36), (1.002, 0.2, 0.45), (2.32, 0.14 * force, 0.14), (4.25, 0.05 * force, 0.05)], 0.004)


def knock(hertz):
    return struck(hertz, [(1, 1, 0.028), (1.58, 0.5, 0.018), (2.57, 0.4, 0.011), (4.1, 0.2, 0.006)], 0.0012)


def coin(hertz):
    return struck(hertz, [(1, 1, 0.085), (1.51, 0.55, 0.06), (2.24, 0.3, 0.04), (3.1, 0.08, 0.02)], 0.0008)


def anvil(hertz):
    return struck(hertz, [(0.5, 0.4, 0.035), (1, 1, 0.13), (1.34, 0.45, 0.08), (2.71, 0.2, 0.05), (3.9, 0.06, 0.025)], 0.001)


def drum(hertz, force=0.7):
    """A frame drum: the skin's own modes, a little higher while it is stretched, and the hand on it."""
    t = _time(0.6)
    stretch = np.cumsum(hertz * (1 + 0.12 * force * np.exp(-t / 0.03))) / RATE
    modes = ((1, 1, 0.11), (1.59, 0.5, 0.07), (2.14, 0.3, 0.05), (2.65, 0.2, 0.04), (3.5, 0.12, 0.025))
    skin = sum(a * np.exp(-t / decay) * np.sin(2 * np.pi * k * stretch) for k, a, decay in modes)
    return _fade(skin + 0.25 * noise(0.6, 900, 1.6) * np.exp(-t / 0.012), 0.0015, 0.1) * 0.7


def jingle(force=0.7):
    """A handful of small bells on a strap."""
    out = np.zeros(int(0.5 * RATE))
    for _ in range(7):
        bell = struck(chance(2900, 5200), [(1, 1, 0.06), (1.62, 0.6, 0.04), (2.3, 0.3, 0.02)], 0.002) * np.exp(-chance(0, 1))
        at = int(chance(0, 0.03) * RATE)
        out[at : at + len(bell)] += bell[: len(out) - at]
    return _fade(out, 0.002, 0.1) * 0.3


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


def _smooth(course, seconds):
    window = np.hanning(max(3, int(seconds * RATE / COARSE) | 1) + 2)[1:-1]
    half = len(window) // 2
    return np.convolve(np.pad(course, half, 'edge'), window / window.sum(), 'valid')


def _phrase(notes, attack, dip, vibrato, release):
    """A phrase's hertz, level and sway, drawn coarsely. A dip in the level begins each note; long ones swell, and sway once they
    stand."""
    origin, end = notes[0][0], max(start + seconds for start, seconds, *_ in notes)
    t = np.arange(int((end - origin + 1.4 * release + attack) * RATE / COARSE) + 2) * COARSE / RATE
    octaves, level, sway = np.full(len(t), np.log2(notes[0][2])), np.zeros(len(t)), np.zeros(len(t))
    for start, seconds, hertz, force in notes:
        here = t >= start - origin
        octaves[here] = np.log2(hertz)
        span = here & (t < start - origin + seconds)
        along = (t[span] - (start - origin)) / seconds
        swell = 0.16 * min(1, seconds / 1.2)
        level[span] = force * (1 - swell + swell * np.sin(np.pi * along**0.8) - 0.1 * along)
        level[span & (t < start - origin + 0.018)] *= 1 - dip
        sway[span] = np.clip((along * seconds - 0.22) / 0.5, 0, 1)
    speed = 5.1 + 0.35 * np.sin(2 * np.pi * chance(0.1, 0.25) * t + chance(0, 6))
    wave = np.sin(2 * np.pi * np.cumsum(speed) * COARSE / RATE + chance(0, 6)) * _smooth(sway, 0.15)
    drift = _smooth(_random.normal(size=len(t)), 0.4) * 0.0035
    level = _smooth(level, min(attack, 0.06)) * np.sin(np.minimum(1, t / attack) * np.pi / 2) ** 2
    last = int((end - origin) * RATE / COARSE)
    level[last:] = np.maximum(level[last:], level[last] * np.exp(-np.arange(len(t) - last) * COARSE / RATE * 5 / release))
    return 2 ** (_smooth(octaves, 0.03) + vibrato * wave + drift), level, wave


def _fine(course):
    return np.interp(np.arange(len(course) * COARSE), np.arange(len(course)) * COARSE, course)


def _voiced(hertz, level, wave, partials, body, sharpness, shake):
    """Partials as strong as the body answers them; those high up come and go with the level."""
    phase = 2 * np.pi * np.cumsum(_fine(hertz)) / RATE
    level = level * (1 + shake * wave)
    out = np.zeros(len(phase))
    for k, strength in enumerate(partials, 1):
        if hertz.min() * k > 9000:
            break
        course = strength * body(hertz * k) * np.maximum(level, 0) ** (1 + sharpness * (k - 1)) * (hertz * k < 12000)
        out += _fine(course) * np.sin(k * phase + k * k)
    return out


def _ended(samples):
    return _fade(samples, 0.002, 0.02)


def flute(notes):
    hertz, level, wave = _phrase(notes, 0.07, 0.55, 0.006, 0.12)
    tone = _voiced(hertz, level, wave, (1, 0.4, 0.26, 0.09, 0.05, 0.025, 0.012), _body((500, 2.2, 1), (1700, 1.2, 0.35)), 0.3, 0.1)
    breath = noise(len(tone) / RATE + 0.001, 2400, 2.2)[: len(tone)]
    return _ended(tone + breath * _fine(level) * 0.016)


def horn(notes):
    hertz, level, wave = _phrase(notes, 0.05, 0.5, 0.002, 0.12)
    partials = [0.8, 0.75, 0.6, 0.42, 0.26, 0.15, 0.08, 0.04, 0.02]
    return _ended(_voiced(hertz, level, wave, partials, _body((420, 1.6, 1)), 0.28, 0.03))


_VIOL = _body(
    *((150, 0.5, 0.3), (275, 0.22, 0.9), (440, 0.2, 0.8), (560, 0.16, 0.9), (760, 0.2, 0.5)),
    *((1050, 0.22, 0.75), (1500, 0.3, 0.6), (2300, 0.45, 0.7), (3600, 0.6, 0.35)),
)


def fiddle(notes):
    """A gut-strung fiddle: its body lets the partials shimmer as the pitch sways through its resonances."""
    hertz, level, wave = _phrase(notes, 0.09, 0.35, 0.013, 0.14)
    tone = _voiced(hertz, level, wave, [1 / k for k in range(1, 19)], _VIOL, 0.07, 0.06)
    bow = noise(len(tone) / RATE + 0.001, 2200, 1.3)[: len(tone)]
    return _ended(tone + bow * _fine(level) * 0.006) * 0.9


def _together(notes, players, spread, voice):
    """Several at once, who neither begin nor tune quite alike."""
    parts = []
    for _ in range(players):
        tuned = 2 ** (chance(-spread, spread) / 1200)
        parts.append(voice([(start + chance(0, 0.05), seconds, hertz * tuned, force) for start, seconds, hertz, force in notes]))
    out = np.zeros(max(map(len, parts)))
    for part in parts:
        out[: len(part)] += part
    return out / players**0.6


_SECTION = _body((240, 0.7, 0.8), (520, 0.6, 0.8), (1100, 0.7, 0.5), (2200, 0.9, 0.4))


def strings(notes):
    def one(part):
        hertz, level, wave = _phrase(part, 0.45, 0.1, 0.009, 0.7)
        return _ended(_voiced(hertz, level, wave, [1 / k for k in range(1, 12)], _SECTION, 0.1, 0.05))

    return _together(notes, 4, 7, one)


_OOH = _body((300, 0.9, 0.9), (720, 0.5, 0.35))


def voices(notes):
    """A few who hum behind the trees."""

    def one(part):
        hertz, level, wave = _phrase(part, 0.4, 0.1, 0.014, 0.6)
        return _ended(_voiced(hertz, level, wave, [1 / k**0.8 for k in range(1, 9)], _OOH, 0.05, 0.08))

    return _together(notes, 4, 9, one)
