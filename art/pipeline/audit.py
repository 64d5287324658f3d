"""Compares the sprites that exist with the recipes, and with the names that the client's code and content mention."""
import re
from collections import Counter

from . import store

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
    return (content / 'templates' / f'{text}.xml').exists() or any(
        (content / kind / text).is_dir() for kind in ('sounds', 'sprites')
    )


def audit(recipes):
    """Prints the findings; returns whether nothing is missing."""
    shipped = {name for name in store.shipped_names() if not name.startswith('low/')}
    made = {
        f'{store.folder_of(name)}/{store.leaf_of(other)}'
        for name, recipe in recipes.items()
        for other in (name, *recipe['aliases'])
    }
    folders = {store.folder_of(name) for name in made}
    mentions = set(_mentions())
    wanted = {text for text, whole in mentions if whole and store.folder_of(text) in folders and text not in folders}
    missing = sorted((made | wanted) - shipped)
    for name in missing:
        print('missing:', name)
    for name in sorted(name for name in shipped if name.removesuffix('_shadow') not in made and name not in made):
        if store.folder_of(name) in folders:
            print('without a recipe:', name)
    starts = tuple(text for text, _ in mentions)
    for folder, count in sorted(Counter(store.folder_of(name) for name in shipped if not name.startswith(starts)).items()):
        print(f'unused: {count} in {folder}')
    return not missing
