"""The register of everything that can be rendered."""
from dataclasses import dataclass
from typing import Callable

from .stages import STAGES, Stage

RECIPES = {}


@dataclass
class Recipe:
    name: str
    build: Callable
    args: tuple
    stage: Stage  # None for a drawn picture
    cells: tuple
    finish: Callable
    output: dict


def _register(name, args, stage, cells, finish, output):
    def register(build):
        if name in RECIPES:
            raise ValueError(f'two recipes make {name}')
        RECIPES[name] = Recipe(name, build, tuple(args), stage, cells, finish, output)
        return build

    return register


def _output(sheet=None, quality=86, aliases=(), **members):
    return dict(sheet=sheet, quality=quality, aliases=list(aliases), members=members)


def sprite(name, stage='city', args=(), cells=None, finish=None, **options):
    """Register a function that builds a model; it is called with `args`. `name` is the path under content/sprites.

    finish   PIL image -> PIL image, applied to the photograph
    sheet    pack it with the folder's other sprites that name this sheet; each feature has sheets of its own
    quality  of the WebP file; 100 is lossless
    aliases  further names in the same folder for the same pixels
    Fields of `Stage` override the stage. Any other keyword (border, pixelsPerUnit) goes into its entry.
    """
    stage = STAGES[stage] if isinstance(stage, str) else stage
    stage = stage.but(**{key: options.pop(key) for key in list(options) if key in Stage.__dataclass_fields__})
    return _register(name, args, stage, cells, finish, _output(**options))


def drawn(name, args=(), **options):
    """Register a function that returns a PIL image. The options are those of `sprite`."""
    return _register(name, args, None, None, None, _output(**options))
