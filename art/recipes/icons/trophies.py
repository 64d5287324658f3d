"""What a fellowship keeps of its best tournaments, in copper, silver and gold."""
from .layout import *
from .objects import goblet
from .signs import laurel

METALS = (COPPER, SILVER, GOLD)

icons(
    'trophies',
    'ui/icons/',
    {
        **{f'trophy_tournament_{i}': (upon, (laurel, EMERALD), (goblet, metal), 1.35, 0.1) for i, metal in enumerate(METALS, 1)},
        **{f'trophy_tournament_bonus_{i}': (upon, (laurel, AMETHYST), (goblet, metal), 1.35, 0.1) for i, metal in enumerate(METALS, 1)},
    },
)
