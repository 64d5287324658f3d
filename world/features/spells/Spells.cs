namespace Tessary.World.Features;

/// <summary>The enchantments that an academy prepares. A city counts them in its stock.</summary>
internal static class Spells
{
    public static readonly (string Id, string Name, string Description, string Action, string Relic, string Target)[] All =
    [
        ("spell_supply_production_boost_1", "Busy Hands", "Tools all but work by themselves.", "supply_production_boost_spell",
            "relic_marble", "Workshop"),
        ("spell_good_production_boost_1", "Master's Touch", "Every piece comes out right the first time.",
            "good_production_boost_spell", "relic_steel", "Manufactory"),
    ];

    public static IEnumerable<SpellVO> Records() => All.Select((spell, index) => new SpellVO
    {
        id = spell.Id,
        assetName = spell.Id,
        name = spell.Name,
        description = spell.Description,
        targetDescription = spell.Target,
        effectDescription = "Half as much again is produced for twelve hours.",
        effectConfId = index + 1,
        order = index + 1,
    });

    public static IEnumerable<EffectConfigVO> Effects() => All.Select((spell, index) => new EffectConfigVO
    {
        effectId = index + 1,
        action = spell.Action,
        modifier = "factor",
        type = "spell",
        origins = [spell.Id],
        targets = [],
        values = new() { [1] = 0.5 },
        duration = 12 * 3600,
    });
}
