#!/usr/bin/python3
"""Synthesises content/sounds, then decodes every file again and measures it. Needs numpy and vorbis-tools.
With names, as in `render.py click market_day`, only those.

Fails when a file clips, is far from its loudness, ends abruptly or would click where it loops."""
import json
import subprocess
import sys
from pathlib import Path

import numpy as np

import effects
import pieces
from instruments import RATE, seed
from mixing import loudness, mix, normalised, peak, seam, shortened

SOUNDS = Path(__file__).resolve().parents[2] / 'content' / 'sounds'
MUSIC_LUFS = -23
LOUDNESS = {
    'click': -27,
    'error': -22,
    'building.placed': -22,
    'dig': -23,
    'merge': -23,
    'trade': -22,
    'reward.big': -17,
    'quest.finished': -17,
    'victory': -17,
}
# In seconds. What is heard again and again is over soon.
LONGEST = {'error': 0.9, 'trade': 1.3, 'merge': 1.3, 'spell': 1.6, 'reward.small': 2, 'building.finished': 2, 'button_hit': 1}

# Folder, list, how the ids begin, the sounds, their LUFS, and how many seconds they may ring.
EFFECT_BANKS = (
    ('common/ui', 'common-ui-sounds', 'sounds.common.ui.', effects.INTERFACE, -20, 3.4),
    ('city/buildings/collect', 'city-collect-buildings-sounds', 'sounds.city.buildings.actions.collect.', effects.COLLECT, -23, 1),
    ('shuffle_event/ui', 'shuffle_event-ui-sounds', 'sounds.shuffle_event.ui.', effects.SHUFFLE, -20, 3),
)
# Folder, list, the pieces, and how many seconds their room rings.
MUSIC_BANKS = (
    ('city/background/humans', 'city-humans-background-sounds', (pieces.market_day, pieces.harvest_home), 2.0),
    ('city/background/elves', 'city-elves-background-sounds', (pieces.under_leaves, pieces.moonlit_pool), 3.6),
    ('shuffle_event/background', 'shuffle_event-background-sounds', (pieces.winter_post, pieces.frozen_lake), 2.2),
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
    good, chosen = True, sys.argv[1:]
    for folder, bank, prefix, sounds, lufs, longest in EFFECT_BANKS:
        files = {prefix + name: name.replace('.', '_') + '.ogg' for name in sounds}
        for name, events in sounds.items():
            if chosen and name not in chosen:
                continue
            seed(name)
            heard = mix([(*event, 0, 0) for event in events()], 0.15 if name == 'click' else 0.6, 0.2)
            samples = shortened(heard, LONGEST.get(name, longest)).mean(1, keepdims=True)
            good &= write(SOUNDS / folder / files[prefix + name], samples, LOUDNESS.get(name, lufs), loops=False)
        alike = effects.ALIKE if sounds is effects.COLLECT else {}
        describe(folder, bank, files | {prefix + other: f'{name}.ogg' for name in alike for other in alike[name].split()})
    for folder, bank, composed, room in MUSIC_BANKS:
        names = [compose.__name__ for compose in composed]
        if not chosen or set(names) & set(chosen):
            heard = []
            for compose in composed:
                seed(compose.__name__)
                piece = compose()
                heard.append(normalised(mix(piece.events, room, 0.35, piece.seconds), MUSIC_LUFS))
            # The game repeats one file until the logout, so each file goes on with the bank's other pieces.
            for i, name in enumerate(names):
                good &= write(SOUNDS / folder / f'{name}.ogg', np.concatenate(heard[i:] + heard[:i]), MUSIC_LUFS, loops=True)
        describe(folder, bank, {name: f'{name}.ogg' for name in names})
    return 0 if good else 1


if __name__ == '__main__':
    sys.exit(main())
