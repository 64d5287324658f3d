"""Where things are kept: lossless masters in the cache, and the stamps of what content/sprites was made from."""
import json
from pathlib import Path

from PIL import Image

ART = Path(__file__).resolve().parents[1]
SPRITES = ART.parent / 'content' / 'sprites'
CACHE = ART / '.cache'
STAMPS = ART / 'stamps'


def folder_of(name):
    return name.rpartition('/')[0]


def leaf_of(name):
    return name.rpartition('/')[2]


def read_table(path):
    return json.loads(path.read_text()) if path.exists() else {}


def write_table(path, table):
    """A JSON object with one sorted line per member, which keeps diffs and merges small."""
    if not table:
        path.unlink(missing_ok=True)
        return
    path.parent.mkdir(parents=True, exist_ok=True)
    lines = [f'  {json.dumps(key)}: {json.dumps(table[key], separators=(",", ":"))}' for key in sorted(table)]
    path.write_text('{\n' + ',\n'.join(lines) + '\n}\n')


def stamps_path(folder):
    return STAMPS / f'{folder.replace("/", ".")}.json'


def save_master(name, digest, pictures):
    (CACHE / name).parent.mkdir(parents=True, exist_ok=True)
    entries = {}
    for suffix, image, members in pictures:
        image.save(CACHE / f'{name}{suffix}.png', compress_level=2)
        entries[suffix] = members
    write_table(CACHE / f'{name}.json', dict(hash=digest, pictures=entries))


def forget_master(name):
    (CACHE / f'{name}.json').unlink(missing_ok=True)


def has_master(name, digest):
    return read_table(CACHE / f'{name}.json').get('hash') == digest


def load_master(name):
    """Yields (suffix of the name, image, members of its entry)."""
    for suffix, members in read_table(CACHE / f'{name}.json')['pictures'].items():
        yield suffix, Image.open(CACHE / f'{name}{suffix}.png').convert('RGBA'), members


def shipped_names():
    """The names of all sprites in content/sprites, as the game finds them."""
    names = set()
    for folder in {path.parent for path in SPRITES.rglob('*.webp')}:
        index = read_table(folder / 'sprites.json')
        sheets = {entry.get('file') for entry in index.values()}
        leaves = set(index) | {path.stem for path in folder.glob('*.webp') if path.name not in sheets}
        names |= {(folder / leaf).relative_to(SPRITES).as_posix() for leaf in leaves}
    return names


def load_shipped(name):
    """A sprite as the game sees it: its image and its entry."""
    folder = SPRITES / folder_of(name)
    entry = read_table(folder / 'sprites.json').get(leaf_of(name), {})
    image = Image.open(folder / entry.get('file', f'{leaf_of(name)}.webp')).convert('RGBA')
    if 'rect' in entry:
        x, y, width, height = entry['rect']
        image = image.crop((x, y, x + width, y + height))
    return image, entry
