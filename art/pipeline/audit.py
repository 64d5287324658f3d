"""Compares the sprites that exist with the recipes, and with the names that the client's code and content mention."""
import functools
import re

from . import store

BUNDLES = store.SPRITES.parent / 'bundles'
SOURCES = (('client', '*.cs'), ('app', '*.cs'), ('content', '*.json'), ('content', '*.xml'))


def _mentions():
    """String literals that look like paths, and whether each is whole or only the start of a name put together in code."""
    for folder, pattern in SOURCES:
        for path in (store.ART.parent / folder).rglob(pattern):
            if store.SPRITES not in path.parents:
                for text, end in re.findall(r'["\s](\w+/[\w/]*)(?=(["{$\s]))', path.read_text()):
                    whole = end not in '{$' and text[-1] not in '/_'
                    if not (whole and _names_other_content(text)):
                        yield text, whole


def _names_other_content(text):
    content = store.SPRITES.parent
    return any((content / kind / f'{text}.xml').exists() for kind in ('templates', 'settings')) or any(
        (content / kind / text).is_dir() for kind in ('sounds', 'sprites')
    )


def _pieces():
    """Names and parts of names by themselves, such as "province_"."""
    for folder, pattern in SOURCES[:1]:
        for path in (store.ART.parent / folder).rglob(pattern):
            yield from re.findall(r'"(\w{4,})["{$]', path.read_text())


@functools.cache
def _picture(name):
    """The file with its pixels, which may be another's, and the part of it that it shows, if not all."""
    folder = store.folder_of(name)
    entry = store.read_index(store.SPRITES / folder).get(store.leaf_of(name), {})
    file = entry.get('file', f'{store.leaf_of(name)}.webp')
    return file[1:] if file[0] == '/' else f'{folder}/{file}', tuple(entry.get('rect', ()))


def _is_used(name, starts, pieces):
    leaf = store.leaf_of(name)
    return name.startswith(starts) or bool({leaf, leaf.rstrip('0123456789'), leaf.partition('_')[0] + '_'} & pieces)


def audit(recipes, changed):
    """Prints the findings; returns whether there are none. changed: names of recipes that no longer are as they were rendered."""
    made = {
        f'{store.folder_of(name)}/{store.leaf_of(other)}'
        for name, recipe in recipes.items()
        for other in (name, *recipe['aliases'])
    }
    listed = store.shipped_names()
    shipped = {name for name in listed if name in made or not name.startswith(('low/', 'snow/'))}
    folders = {store.folder_of(name) for name in made}
    mentions = set(_mentions())
    # Settings also name several pictures at once, by what their names begin with.
    begun = {name.rpartition('_')[0] for name in shipped}
    wanted = {text for text, whole in mentions if whole and store.folder_of(text) in folders and text not in folders | begun}
    bundled = set().union(*(store.shipped_names(folder) for folder in BUNDLES.glob('*/sprites')))
    # Code also names whole sheets, and tables of colours.
    files = {
        path.relative_to(store.SPRITES).with_suffix('').as_posix() for path in store.SPRITES.rglob('*.*') if path.suffix != '.json'
    }
    lost = {name for name in listed if not (store.SPRITES / _picture(name)[0]).exists()}
    missing = (made | wanted) - shipped - bundled - files | lost
    starts, pieces = tuple(text for text, _ in mentions), set(_pieces())
    used = {_picture(name) for name in shipped if _is_used(name.removeprefix('snow/'), starts, pieces)}
    used |= {(file, ()) for file, _ in used}
    findings = {
        'missing': missing,
        'changed since it was rendered': set(changed) - missing,
        'without a recipe': store.read_stamps().keys() - recipes.keys(),
        'unused': {name for name in shipped if not _is_used(name, starts, pieces) and _picture(name) not in used},
    }
    for finding, names in findings.items():
        for name in sorted(names):
            print(f'{finding}: {name}')
    return not any(findings.values())
