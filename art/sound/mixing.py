"""Putting sounds together in a room, and measuring the result."""
import numpy as np

from instruments import RATE, noise


def mix(events, room, wet, loop=None):
    """Stereo samples of events (seconds, samples, gain, pan from -1 to 1, distance from 0 to 1) in a room that rings for `room`
    seconds. With loop (seconds), whatever sounds past the end is heard at the start, so the seam cannot be heard."""
    length = max(int(e[0] * RATE) + len(e[1]) for e in events) + int(room * RATE)
    dry, source = np.zeros((length, 2)), np.zeros(length)
    for at, samples, gain, pan, far in events:
        angle, start = (pan + 1) * np.pi / 4, int(at * RATE)
        dry[start : start + len(samples)] += np.outer(samples * (gain * (1 - 0.55 * far)), (np.cos(angle), np.sin(angle)))
        source[start : start + len(samples)] += samples * (gain * (0.7 + 0.8 * far))
    size = 1 << length.bit_length()
    source = np.fft.rfft(source, size)
    out = dry + wet * np.stack([np.fft.irfft(source * np.fft.rfft(_echoes(room, side), size))[:length] for side in (0, 1)], 1)
    if loop:
        n = round(loop * RATE)
        return np.pad(out, ((0, -length % n), (0, 0))).reshape(-1, n, 2).sum(0)
    level = np.abs(out).max(1)
    out = out[: np.flatnonzero(level > level.max() * 0.003)[-1]]
    return out * np.minimum(1, np.arange(len(out))[::-1] / (0.02 * RATE))[:, None]


def shortened(samples, seconds):
    """The same with its ringing damped so that it ends in time."""
    kept = samples[: int(seconds * RATE)]
    if len(kept) == len(samples):
        return samples
    return kept * np.cos(np.linspace(0, 1, len(kept)) ** 2 * np.pi / 2)[:, None] ** 2


def _echoes(seconds, side):
    """A hall of wood and cloth: a few walls first, then a dense tail, in which the high notes are lost soonest."""
    t = np.arange(int(seconds * RATE)) / RATE
    tail = np.zeros(len(t))
    for centre, share in ((180, 0.9), (500, 1), (1300, 0.9), (3200, 0.6), (7000, 0.25)):
        ringing = seconds * min(1, (900 / centre) ** 0.3)
        tail += share * noise(seconds, centre, 1.4) * np.exp(-6.9 * t / ringing)
    tail *= np.clip((t - 0.018) / 0.05, 0, 1)
    heard = np.abs(np.fft.rfft(tail))[int(200 * seconds) : int(2000 * seconds)]
    tail /= np.sqrt((heard**2).mean())
    for late, share in ((0.0113, 0.3), (0.0179, -0.24), (0.0267, 0.2), (0.0391, -0.15), (0.0523, 0.1)):
        tail[int((late + 0.0031 * side) * RATE)] += share
    return tail


def loudness(samples):
    """LUFS of the loudest 400 ms of a short sound, or of all but the rests of a long one; the K weighting is approximated."""
    samples = np.pad(samples, ((0, max(0, RATE // 2 - len(samples))), (0, 0)))
    # By the minute, because the spectrum of all music at once would take gigabytes.
    power = np.concatenate([_power(samples[at : at + 60 * RATE]) for at in range(0, len(samples), 60 * RATE)])
    total, window = np.concatenate(([0], np.cumsum(power))), int(0.4 * RATE)
    if len(power) > 10 * RATE:
        blocks = np.diff(total[::window]) / window
        blocks = blocks[blocks > 1e-7]
        return 10 * np.log10(blocks[blocks > blocks.mean() / 10].mean()) - 0.691
    return 10 * np.log10((total[window:] - total[:-window]).max() / window) - 0.691


def _power(samples):
    f = np.fft.rfftfreq(len(samples), 1 / RATE)
    weight = f**2 / (f**2 + 38**2) * np.sqrt((1 + 2.51 * (f / 1680) ** 4) / (1 + (f / 1680) ** 4))
    return (np.fft.irfft(np.fft.rfft(samples, axis=0) * weight[:, None], len(samples), axis=0) ** 2).mean(1) * 2


def peak(samples):
    return 20 * np.log10(np.abs(samples).max())


def normalised(samples, lufs, ceiling=-3):
    return samples * 10 ** (min(lufs - loudness(samples), ceiling - peak(samples)) / 20)


def seam(samples):
    """The step from the last sample to the first, as a multiple of a large step nearby: above 2 it may click."""
    nearby = np.abs(np.diff(np.concatenate((samples[-2000:], samples[:2000])), axis=0)).max(1)
    return nearby[1999] / max(np.percentile(nearby, 99), 1e-3)
