"""Masters to WebP files, sheets and the tables that list them."""
import math
from collections import defaultdict

from PIL import Image

from . import store

SHEET_SIZE, GAP = 2048, 4
SNOW_QUALITY = 45
PART_QUALITY, PART_ALPHAS = 70, 7  # of a building at work: with more it weighs a quarter more and looks no better
FINE_SNOW = {'city/landscape': 85}  # where pictures meet, coarse snow would show a line
FOLDERS_WITH_LOW_QUALITY = ('city/',)


def publish(folder, recipes):
    """Writes these recipes of one folder. A sheet is written whole: all its recipes must be among them."""
    pictures = []
    for name, recipe in recipes.items():
        for suffix, image, members in store.load_master(name):
            leaves = [store.leaf_of(other) + suffix for other in (name, *recipe['aliases'])]
            entry = members if suffix else {**members, **recipe['members']}
            pictures.append((leaves, image, entry, recipe['sheet'], recipe['quality']))
    _write_both(folder, pictures)


def publish_snow(names):
    """Writes the snow on these sprites as pictures that the game stretches over the files of the sprites."""
    files = defaultdict(list)
    for name in names:
        for suffix, snow, place in store.load_master(name + store.SNOW):
            image, entry = store.load_shipped(name + suffix)
            left, top, *_ = entry.get('rect', (0, 0))
            share, anchor = place['share'], entry.get('anchor', (0, 0))
            corner = [round((start + at) * share - by) for start, at, by in zip((left, top), anchor, place['anchor'])]
            spot = [round(edge * share) for edge in (left, top, left + image.width, top + image.height)]
            file = entry.get('file', f'{store.leaf_of(name)}{suffix}.webp')
            files[store.folder_of(name), file].append((snow, corner, spot, share))
    for (folder, file), pieces in files.items():
        with Image.open(store.SPRITES / folder / file) as whole:
            size = [round(side * pieces[0][-1]) for side in whole.size]
        target = store.SPRITES / 'snow' / folder / file
        page = Image.open(target).convert('RGBA') if target.exists() else None
        if not page or list(page.size) != size:
            page = Image.new('RGBA', size)
        for snow, corner, spot, _ in pieces:
            layer = Image.new('RGBA', size)
            layer.paste(snow, corner)
            page.paste(layer.crop(spot), spot[:2])
        target.parent.mkdir(parents=True, exist_ok=True)
        page.save(target, quality=FINE_SNOW.get(folder, SNOW_QUALITY), method=6)


def publish_work(names):
    """Writes what these sprites show while they work: the frames of what moves, and where there are effects. At half resolution,
    for devices with little memory, only effects move."""
    folders = defaultdict(dict)
    for name in names:
        folders[store.folder_of(name)][store.leaf_of(name)] = list(store.load_master(name + store.WORK))
    for folder, members in folders.items():
        withdraw(folder, [leaf + part for leaf in members for part in (store.STILL, store.MOVING)])
        parts = [(leaf + suffix, *part) for leaf, pictures in members.items() for suffix, *part in pictures]
        _write(store.SPRITES / folder, [([leaf], image, entry, None, PART_QUALITY) for leaf, image, entry in parts if image])
        for target in _targets(folder):
            indexes = store.read_indexes(target)
            for leaf, _, entry in parts:
                whole = leaf.removesuffix(store.STILL)
                for index in indexes.values():
                    if 'spots' in entry and leaf in index:
                        index[leaf] = {**index[leaf], **entry}
                        if not entry['spots']:
                            del index[leaf]['spots']
                    elif not entry and whole in index and target == _targets(folder)[0]:  # nothing is missing without what moves
                        index[leaf] = {'file': f'{whole}.webp', **index[whole]}
                        index[leaf].pop('spots', None)
                        indexes['sprites'][whole + store.MOVING]['appearing'] = True
            _save_indexes(target, indexes, set())


def publish_turns(names):
    """Writes how the frames of what moves on these sprites turn on to the next."""
    for folder in {store.folder_of(name) for name in names}:
        indexes = store.read_indexes(store.SPRITES / folder)
        for name in names:
            for suffix, _, members in store.load_master(name + store.BETWEEN) if store.folder_of(name) == folder else ():
                for index in indexes.values():
                    if entry := index.get(store.leaf_of(name) + suffix):
                        entry.update(members)
                        if not entry['turns']:
                            del entry['turns']
        _save_indexes(store.SPRITES / folder, indexes, set())


def withdraw(folder, leaves):
    """Removes sprites whose recipe is gone."""
    for target in _targets(folder):
        indexes = store.read_indexes(target)
        before = _files(indexes)
        for name in (leaf + part for leaf in leaves for part in ('', '_shadow', store.STILL, store.MOVING)):
            (store.SPRITES / 'snow' / folder / f'{name}.webp').unlink(missing_ok=True)
            _forget(indexes, name)
            before.add(f'{name}.webp')
        _save_indexes(target, indexes, before)


def _targets(folder):
    """Where the folder's sprites are, in full and half resolution."""
    return [store.SPRITES / folder] + [store.SPRITES / 'low' / folder] * f'{folder}/'.startswith(FOLDERS_WITH_LOW_QUALITY)


def _write_both(folder, pictures):
    whole, *halved = _targets(folder)
    _write(whole, pictures)
    for target in halved:
        _write(target, [(leaves, *_halved(image, entry), *rest) for leaves, image, entry, *rest in pictures])


def _halved(image, entry):
    if 'frames' in entry:
        image, entry = _with_every_other_frame(image, entry)
    even = image.crop((0, 0, image.width + image.width % 2, image.height + image.height % 2))
    half = {key: [v / 2 for v in entry[key]] for key in ('anchor', 'border') if key in entry}
    half['pixelsPerUnit'] = entry.get('pixelsPerUnit', 100) / 2
    return even.resize((even.width // 2, even.height // 2), Image.Resampling.HAMMING), {**entry, **half}


def _with_every_other_frame(image, entry):
    columns, count, pace = entry['frames']
    width, height = image.width // columns, image.height // math.ceil(count / columns)
    page = Image.new('RGBA', (columns * width, math.ceil(count / 2 / columns) * height))
    for i in range(0, count, 2):
        left, top = i % columns * width, i // columns * height
        page.paste(image.crop((left, top, left + width, top + height)), (i // 2 % columns * width, i // 2 // columns * height))
    return page, {**entry, 'frames': [columns, math.ceil(count / 2), pace / 2]}


def _write(target, pictures):
    target.mkdir(parents=True, exist_ok=True)
    indexes = store.read_indexes(target)
    before, sheets, loose = _files(indexes), defaultdict(list), indexes.setdefault('sprites', {})
    for leaves, image, entry, sheet, quality in pictures:
        for leaf in leaves:
            _forget(indexes, leaf)
        if sheet:
            sheets[sheet].append((leaves, image, entry, quality))
            continue
        _save(image, target / f'{leaves[0]}.webp', quality)
        loose[leaves[0]] = entry
        loose.update({alias: dict(entry, file=f'{leaves[0]}.webp') for alias in leaves[1:]})
    for sheet, members in sheets.items():
        index = indexes.setdefault(sheet, {})
        for number, (size, spots) in enumerate(pack([image.size for _, image, _, _ in members])):
            file, page = f'{sheet}{number}.webp', Image.new('RGBA', size)
            for i, spot in spots.items():
                leaves, image, entry, _ = members[i]
                page.paste(image, spot)
                index.update({leaf: dict(file=file, rect=[*spot, *image.size], **entry) for leaf in leaves})
            _save(page, target / file, max(quality for *_, quality in members))
    _save_indexes(target, indexes, before)


def _forget(indexes, leaf):
    for index in indexes.values():
        index.pop(leaf, None)


def _files(indexes):
    return {entry.get('file', f'{leaf}.webp') for index in indexes.values() for leaf, entry in index.items()}


def _save_indexes(target, indexes, files_before):
    for file in files_before - _files(indexes):
        (target / file).unlink(missing_ok=True)
    for name, index in indexes.items():
        store.write_table(target / f'{name}.json', index)


def _save(image, path, quality):
    is_part = path.stem.endswith((store.STILL, store.MOVING))
    if image.getchannel('A').getextrema()[0] == 255:
        image = image.convert('RGB')
    elif is_part:
        image.putalpha(image.getchannel('A').point(lambda v: round(round(v / 255 * PART_ALPHAS) * 255 / PART_ALPHAS)))
    image.save(path, quality=quality, lossless=quality == 100, method=6 if is_part else 5)


def pack(sizes):
    """Shelves, tallest first. Returns pages of (size, {index of a size: its top left corner})."""
    area = sum((w + GAP) * (h + GAP) for w, h in sizes)
    width = max(min(SHEET_SIZE, round(math.sqrt(area) * 1.2)), max(w for w, _ in sizes) + 2 * GAP)
    pages, x, y, shelf = [{}], GAP, GAP, 0
    for i in sorted(range(len(sizes)), key=lambda i: -sizes[i][1]):
        w, h = sizes[i]
        if x + w + GAP > width:
            x, y, shelf = GAP, y + shelf + GAP, 0
        if y + h + GAP > SHEET_SIZE and pages[-1]:
            pages.append({})
            x, y, shelf = GAP, GAP, 0
        pages[-1][i] = (x, y)
        x, shelf = x + w + GAP, max(shelf, h)
    return [(tuple(max(spot[a] + sizes[i][a] for i, spot in page.items()) + GAP for a in (0, 1)), page) for page in pages]
