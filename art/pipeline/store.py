"""Where things are kept: lossless masters in the cache, and the stamps of what content/sprites was made from."""
import json
from pathlib import Path

from PIL import Image

ART = Path(__file__).resolve().parents[1]
SPRITES = ART.parent / 'content' / 'sprites'
CACHE = ART / '.cache'
STAMPS = ART / 'stamps'
SNOW = '_snow'  # ends the master's name of what covers a sprite in winter
WORK = '_work'  # and of what moves on it while it works
BETWEEN = '_between'  # and of what happens between the frames of that
STILL, MOVING = '_still', '_moving'  # end the names of a sprite without what moves, and of the frames of that alone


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


def read_stamps():
    """The stamp of each sprite by its whole name. A sheet keeps its stamps in a file of its own, as does a folder."""
    return {name: stamp for path in STAMPS.glob('*.json') for name, stamp in read_table(path).items()}


def change_stamps(fresh, forget=()):
    """fresh: {name: (sheet, stamp)}"""
    tables = {path: read_table(path) for path in STAMPS.glob('*.json')}
    for name in (*fresh, *forget):
        for table in tables.values():
            table.pop(name, None)
    for name, (sheet, stamp) in fresh.items():
        place = '.'.join([*folder_of(name).split('/'), *([sheet] if sheet else [])])
        tables.setdefault(STAMPS / f'{place}.json', {})[name] = stamp
    for path, table in tables.items():
        write_table(path, table)


def read_indexes(folder):
    """The tables that list a folder's sprites: one for each sheet, and "sprites" for those with a file of their own."""
    return {path.stem: read_table(path) for path in folder.glob('*.json')}


def read_index(folder):
    return {leaf: entry for table in read_indexes(folder).values() for leaf, entry in table.items()}


def save_master(name, digest, pictures):
    (CACHE / name).parent.mkdir(parents=True, exist_ok=True)
    entries = {}
    for suffix, image, members in pictures:
        path = CACHE / f'{name}{suffix}.png'
        path.unlink(missing_ok=True)
        if image:
            image.save(path, compress_level=2)
        entries[suffix] = members
    write_table(CACHE / f'{name}.json', dict(hash=digest, pictures=entries))


def forget_master(name):
    (CACHE / f'{name}.json').unlink(missing_ok=True)


def has_master(name, digest):
    return read_table(CACHE / f'{name}.json').get('hash') == digest


def load_master(name):
    """Yields (suffix of the name, image, members of its entry)."""
    for suffix, members in read_table(CACHE / f'{name}.json')['pictures'].items():
        path = CACHE / f'{name}{suffix}.png'
        yield suffix, Image.open(path).convert('RGBA') if path.exists() else None, members


def shipped_names(sprites=None):
    """The names of all sprites below a folder, by default content/sprites, as the game finds them."""
    sprites = sprites or SPRITES
    names = set()
    for folder in {path.parent for path in sprites.rglob('*.webp')}:
        index = read_index(folder)
        sheets = {entry.get('file') for entry in index.values()}
        leaves = set(index) | {path.stem for path in folder.glob('*.webp') if path.name not in sheets}
        names |= {(folder / leaf).relative_to(sprites).as_posix() for leaf in leaves}
    return names


def load_shipped(name):
    """A sprite as the game sees it: its image and its entry."""
    folder = SPRITES / folder_of(name)
    entry = read_index(folder).get(leaf_of(name), {})
    file = entry.get('file', f'{leaf_of(name)}.webp')
    image = Image.open(SPRITES / file[1:] if file[0] == '/' else folder / file).convert('RGBA')
    if 'rect' in entry:
        x, y, width, height = entry['rect']
        image = image.crop((x, y, x + width, y + height))
    return image, entry


def cut(image, entry):
    """The frames of a strip, one after the other."""
    columns, count, _ = entry['frames']
    width, height = image.width // columns, image.height // -(-count // columns)
    corners = [(i % columns * width, i // columns * height) for i in range(count)]
    return [image.crop((left, top, left + width, top + height)) for left, top in corners]
