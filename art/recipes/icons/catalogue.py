"""Which icon shows what."""
from .objects import *


def spell(model, colour='#5a3a8c'):
    """A charm of dark glass, with rays behind what it does."""
    fitted((hexagon, enamel(colour, 0.1), GOLD), y=-0.4)
    fitted((sun, 12, enamel(colour, 0.45)), size=1.42, y=-0.3)
    for x, z in around(0.9, 6):
        ball(x, 0.05, z, 0.12, PALE_GOLD)
    fitted(model, 0, 0, 1.3, 0.45)
    for x, z, r in ((0.62, 0.74, 0.3), (0.86, 0.36, 0.14), (-0.72, -0.6, 0.18)):
        sparkle(x, z, r, 1.2, GOLD.but('#fff0a8', glow=0.7))


def relic(good, paint):
    fitted(
        (rimmed, mirrored([(0, 1.05), (0.5, 0.85), (0.88, 0.4), (0.88, -0.55), (0.6, -0.95)]), paint, STONE.but('#cdbb9a'), 0.8),
        y=-0.4,
    )
    fitted(good, 0, -0.02, 1.2, 0.3)
    ball(0, -0.2, 0.86, 0.15, GOLD)


def times_two():
    stroke([(-0.35, 0.4), (-0.1, 0.72), (0.3, 0.62), (0.32, 0.2), (-0.35, -0.6)], 0.16, IVORY)
    stroke([(-0.35, -0.6), (0.42, -0.6)], 0.16, IVORY)


def boosted(model):
    badged(model, arrow, 0.95)


def road_that_ends():
    """Two ends of a road with a gap between them, and a mark that asks to close it."""
    stone = COBBLE.but('#f7ecd2', tint=0.04, edge=0.2)
    with standing(45, 42):
        for side in (-1, 1):
            for j in range(2):
                box(side * 0.72 - 0.3, -0.5 + j * 0.52, -0.05, 0.6, 0.49, 0.22, stone, 0.05)
    with place(0, 1.2, 0.1, scale=1.15):
        exclamation(GOLD.but('#ffd23a', glow=0.3))


def unconnected(model):
    upon(model, forbidden, 1.45)


icons(
    'resources',
    'ui/icons/ui_icon_res_',
    {
        'money': coins,
        'supplies': supplies,
        'premium': diamond,
        'culture': star,
        'knowledge_points': knowledge,
        'time': clock,
        'unknown': (upon, (disc, enamel('#8a6238')), question),
        **GOODS,
        'money_boosted': (boosted, coins),
        'supplies_boosted': (boosted, supplies),
        **{f'{name}_boosted': (boosted, good) for name, good in GOODS.items()},
        'expansions': (badged, plot, plus, 0.85),
        'tiles': plot,
        'level': (upon, sun, arrow, 1.1),
        'time_boost': (badged, clock, bolt, 1.2),
        'training_slot': (badged, hourglass, plus, 0.85),
        'street_requirement': street,
        'guestrace_street_requirement': (badged, street, star),
        'building_requirement': house,
        'rankingpoint': (upon, laurel, star, 1.15, 0.1),
        'province_marker': pin,
        'blueprint': blueprint,
    },
)

icons(
    'relics',
    'ui/icons/ui_icon_res_',
    {
        name: model
        for i, (good, thing) in enumerate(GOODS.items())
        for name, model in (
            (f'relic_{good}', (relic, thing, enamel(('#2f7a48', '#27509c', '#8f1d3b')[i // 3]))),
            (f'sentient{good}', (upon, swirl, thing, 1.5)),
            (f'ascended{good}', (upon, (sun, 12, PALE_GOLD), thing, 1.35)),
        )
    },
)

SPELLS = {
    'spell_knowledge_boost_1': (spell, open_book, '#1c7a78'),
    'spell_good_production_boost_1': (spell, gems, '#2c4c94'),
    'spell_supply_production_boost_1': (spell, supplies, '#3c7a3a'),
    'spell_neighborly_help_boost_1': (spell, star),
    'spell_pet_food_1': (spell, bowl, '#a8602c'),
    'spell_teleport_1': (spell, (house, SLATE), '#8c3a68'),
    'combiningcatalyst spell_combining_catalyst_1': (spell, (cycle, GOLD), '#8c2c38'),
}
icons('spells', 'ui/spells/ui_res_', SPELLS, LARGE)
icons('spells', 'ui/icons/ui_icon_res_', SPELLS)

icons(
    'currencies',
    'ui/icons/ui_icon_res_',
    {
        'random': (upon, (hexagon, AMETHYST), question, 1.15),
        'random_shard': (badged, rune, (question, GOLD)),
        'broken_shards': (fragments, SAPPHIRE),
        'prestige': crown,
        'prosperity': (upon, laurel, coins, 1.2, 0.1),
        'ch20_rhythm': drum,
        'ch20_accompaniment': lyre,
        'ch20_melody': (note, GOLD, 2),
        'work': (crossed, shovel, hammer),
        'guild_progression_free_kp': (badged, knowledge, shield),
        'fellowship_experience': (upon, shield, star, 1.1, 0.05),
        'tournamentpoint': (upon, (shield, RUBY), (crossed, sword, sword), 1.3),
        'mana': drop,
        'seeds': sprout,
        'unurium': (crystals, enamel('#e0483c', 0.2)),
        'event_currency_1': (upon, (disc, JADE), star, 1.3),
        'event_currency_2': (upon, (disc, ROSE), (heart, GOLD), 1.1),
        'event_payback': (gift, JADE),
        'episodic_reward_reroll_charge': (badged, gift, cycle, 1.2),
        'portal_production': swirl,
        'cauldron_witchpoints': cauldron,
        'tournament_goblets': goblet,
        'researchtree_diplomas': (parchment, SAPPHIRE),
        'season_xp': (upon, (hexagon, JADE), star, 1.3),
        'season_daily_keys': key,
        'season_quest_reroll_charge': (badged, parchment, cycle, 1.2),
        'season_blessing': (upon, sun, (heart, ROSE), 1),
        'craft_payback': orb,
        'craft_spell_fragments': (fragments, AMETHYST),
        'royalrestoration': (badged, (crown, AMETHYST), (leaning, hammer), 1.2),
        'medals': medal,
        'special_package_double_reward': (badged, gift, (upon, disc, times_two), 1.1),
        'special_package_shuffle': (badged, (gift, SAPPHIRE), cycle, 1.2),
        'special_package_reveal': (badged, (gift, AMETHYST), eye, 1.3),
        'tile_event_tool_single': (leaning, shovel),
        'tile_event_tool_column': (leaning, pickaxe),
        'tile_event_tool_adjacent': (badged, (flask, AMBER), sun),
        'tile_event_reveal_charge': eye,
        'spire_diplomacy_joker': card,
        'crafting_slots_refresh': (badged, orb, cycle, 1.2),
    },
)

icons(
    'interface',
    'ui/icons/ui_icon_',
    {
        'no_connection': (badged, waves, cross, 0.9),
        'warning': warning,
        'info': (upon, disc, letter_i),
        'lock': padlock,
        'help': (upon, (disc, EMERALD), question),
        'mail': envelope,
        'settings': gear,
        'build': (leaning, hammer),
        'clock': clock,
        'hourglass': hourglass,
        'x close': cross,
        'check': tick,
        'plus': plus,
        'minus': minus,
        'upgrade arrow_up': arrow,
        'arrow_right': (arrow, GOLD, 90),
        'arrow_left': (arrow, GOLD, -90),
        'arrow_down': (arrow, RUBY, 180),
        'refresh': cycle,
        'move': (lambda: [fitted((arrow, SAPPHIRE, i * 90), x, z, 0.95) for i, (x, z) in enumerate(around(0.62, 4))]),
        'sell': (badged, house, coins, 1.1),
        'delete': waste_bin,
        'search': magnifier,
        'edit': quill,
        'chat': speech,
        'inventory': bag,
        'tech_research research': (badged, book, flask, 1.1),
        'world_map': chart,
        'scout': spyglass,
        'trader': scales,
        'trader_fee_reduced': (badged, scales, (arrow, EMERALD, 180)),
        'quest': parchment,
        'city': keep,
        'fellowship': (pennant, SAPPHIRE),
        'fellowship_experience': (upon, shield, star, 1.1, 0.05),
        'ranking tournament': goblet,
        'shop': chest,
        'mysterychest': (chest, AMETHYST),
        'random_reward_gift gift': gift,
        'archive': (book, LEATHER),
        'sound': speaker,
        'music': (note, GOLD, 2),
        'logout': doorway,
        'key': key,
        'star': star,
        'heart': heart,
        'crown royalpass': crown,
        'battle': (crossed, sword, sword),
        'barracks_humans': helmet,
        'barracks_elves': (helmet, JADE),
        'barracks_fairies': (helmet, ROSE),
        'barracks_orcs': (crossed, axe, mace),
        'hitpoints_boost': (boosted, heart),
        'culturelevel_0': sun,
        'good_production': (boosted, gems),
        'building_boosted': (boosted, house),
        'cauldron': cauldron,
        'aw_circle': (upon, (disc, AMETHYST), rune, 1.3),
        'videoads': (upon, (disc, AMETHYST), play, 1),
        'seasonpass': (medal, JADE),
        'seasonblessing': (upon, sun, (heart, ROSE), 1),
        'connection_strategy_multi_adjacency': (badged, house, (house, SLATE), 1.3),
    },
)

icons(
    'connections',
    'ui/icons/',
    {
        'basic_unconnected guestrace_unconnected': road_that_ends,
        'building_unconnected set_unconnected': (unconnected, house),
        'set_connection adjacent_set_connection': (badged, house, plus, 0.9),
        'wave_buildings_adjacent': (badged, house, street, 1.3),
        'ui_good-overview-icon': (badged, planks, ingots, 1.3),
    },
)

icons(
    'classes',
    'ui/icons/',
    {
        'ui_icon_class_light_melee': (leaning, sword),
        'ui_icon_class_light_ranged': (leaning, drawn_bow, -40),
        'ui_icon_class_mage': (leaning, staff),
        'ui_icon_class_heavy_melee': (upon, (shield, RUBY, SILVER), mace, 1.5),
        'ui_icon_class_heavy_ranged': (crossed, spear, spear),
    },
)

icons(
    'culture',
    'ui/icons/ui_icon_',
    {
        'culture_level_1': (upon, (disc, SAPPHIRE), star, 1.45),
        'culture_level_2': (upon, (disc, AMETHYST), star, 1.45),
        'culture_level_3': (badged, (upon, (disc, RUBY), star, 1.45), crown, 0.95),
    },
)
