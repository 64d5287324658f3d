#!/usr/bin/python3
"""Synthesises content/sounds, then decodes every file again and measures it. Needs numpy and vorbis-tools.

Fails when a file clips, is far from its loudness, ends abruptly or would click where it loops."""
import json
import subprocess
import sys
from pathlib import Path

import numpy as np

import effects
import music
from instruments import RATE, seed
from mixing import loudness, mix, normalised, peak, seam

SOUNDS = Path(__file__).resolve().parents[2] / 'content' / 'sounds'
EFFECT_LUFS, MUSIC_LUFS = -19, -23
QUIETER = {'click': -27, 'error': -22}

EFFECT_BANKS = (
    ('common/ui', 'common-ui-sounds', 'sounds.common.ui.', effects.INTERFACE),
    ('city/buildings/collect', 'city-collect-buildings-sounds', 'sounds.city.buildings.actions.collect.', effects.COLLECT),
    ('shuffle_event/ui', 'shuffle_event-ui-sounds', 'sounds.shuffle_event.ui.', effects.SHUFFLE),
)
MUSIC_BANKS = (
    ('city/background/humans', 'city-humans-background-sounds', 'market_day', music.humans, 2.0),
    ('city/background/elves', 'city-elves-background-sounds', 'under_leaves', music.elves, 3.6),
    ('shuffle_event/background', 'shuffle_event-background-sounds', 'winter_post', music.winter, 2.2),
)


def write(path, samples, lufs, loops):
    """Returns whether the file, as a player will decode it, is sound."""
    path.parent.mkdir(parents=True, exist_ok=True)
    channels = samples.shape[1]
    subprocess.run(
        ['oggenc', '-Q', '-r', '-C', str(channels), '-R', str(RATE), '-q', '2' if loops else '4', '-s', '1', '-o', path, '-'],
        input=(normalised(samples, lufs) * 32767).round().astype('<i2').tobytes(),
        check=True,
    )
    raw = subprocess.run(['oggdec', '-Q', '-R', '-o', '-', path], capture_output=True, check=True).stdout
    heard = np.frombuffer(raw, '<i2').reshape(-1, channels) / 32768
    ending = seam(heard) < 2 and len(heard) == len(samples) if loops else np.abs(heard[-20:]).max() < 0.002
    good = ending and peak(heard) < -1 and abs(loudness(heard) - lufs) < 3
    print(
        f'{str(path.relative_to(SOUNDS)):48}{len(heard) / RATE:7.2f} s{loudness(heard):7.1f} LUFS  peak{peak(heard):6.1f} dB'
        + (f'  seam {seam(heard):.2f}' if loops else '')
        + ('' if good else '  FAULTY')
    )
    return good


def describe(folder, bank, files):
    entries = [dict(id=key, file=file, type='sound', atlas='') for key, file in files.items()]
    (SOUNDS / folder / f'{bank}.asset.json').write_text('[\n' + ',\n'.join('  ' + json.dumps(e) for e in entries) + '\n]\n')


def main():
    good = True
    for folder, bank, prefix, sounds in EFFECT_BANKS:
        files = {prefix + name: name.replace('.', '_') + '.ogg' for name in sounds}
        for name, events in sounds.items():
            seed(name)
            samples = mix(events(), 0.15 if name == 'click' else 0.7, 0.25).mean(1, keepdims=True)
            good &= write(SOUNDS / folder / files[prefix + name], samples, QUIETER.get(name, EFFECT_LUFS), loops=False)
        describe(folder, bank, files)
    for folder, bank, name, compose, room in MUSIC_BANKS:
        seed(name)
        piece = compose()
        good &= write(SOUNDS / folder / f'{name}.ogg', mix(piece.events, room, 0.6, piece.seconds), MUSIC_LUFS, loops=True)
        describe(folder, bank, {name: f'{name}.ogg'})
    return 0 if good else 1


if __name__ == '__main__':
    sys.exit(main())
