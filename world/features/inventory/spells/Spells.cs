namespace Tessary.World.Features;

/// <param name="Relic">The relic needed to make the spell; null if the academy cannot make the spell.</param>
/// <param name="Target">Tells players what the spell works on.</param>
/// <param name="Value">The strength of the effect: a share of the usual yield, or a fixed number.</param>
internal sealed record Spell(
    string Id, string Name, string Description, string Action, string? Relic, string Target, string Effect, double Value)
{
    public int Seconds { get; init; } = 12 * 3600;

    public Role? Role { get; init; }

    public bool IsGlobal => Id == Spells.Knowledge;

    public bool Targets(Design design) => Id == Spells.PetFood ? design.IsPet : design.Role == Role;
}

/// <summary>All spells of the game. A city's stock counts how many of each the player has.</summary>
internal static class Spells
{
    public const string Knowledge = "spell_knowledge_boost_1", Teleport = "spell_teleport_1", PetFood = "spell_pet_food_1";

    public const int Fragments = 25;

    private const string HalfAgain = "For twelve hours, you collect half as much again.";

    public static readonly Spell[] All =
    [
        new("spell_supply_production_boost_1", "Busy Hands", "Tools all but work by themselves.",
            "supply_production_boost_spell", "relic_marble", "Workshop", HalfAgain, 0.5) { Role = Role.Workshop },
        new("spell_good_production_boost_1", "Master's Touch", "Every piece comes out right the first time.",
            "good_production_boost_spell", "relic_steel", "Manufactory", HalfAgain, 0.5) { Role = Role.Manufactory },
        new("spell_neighborly_help_boost_1", "Kind Eyes", "Everybody sees how pretty it is.", "neighbourly_help_boost_spell",
            "relic_planks", "Culture", "Half as much culture again for twelve hours.", 0.5) { Role = Role.Culture },
        new(Knowledge, "Clear Mind", "Your scholars think twice as fast, and forget nothing.", "knowledge_boost_effect",
            "relic_scrolls", "Your whole city", "Knowledge comes twice as fast, and you can keep more of it.", 10),
        new(PetFood, "Tasty Morsel", "No beast has ever said no.", "spell_pet_food_1", null, "Pets",
            "Feeds a pet.", 1),
        new(Teleport, "Gentle Giant", "Picks up a building, and minds the chimney.", "spell_teleport_1", null, "Building",
            "Moves a building into your inventory.", 1) { Seconds = 0 },
    ];

    public static IEnumerable<SpellVO> Records() => All.Select((spell, index) => new SpellVO
    {
        id = spell.Id,
        assetName = spell.Id,
        name = spell.Name,
        description = spell.Description,
        targetDescription = spell.Target,
        effectDescription = spell.Effect,
        effectConfId = EffectOf(spell),
        order = index + 1,
        global = spell.IsGlobal,
        spellFragments = Fragments,
    });

    public static int EffectOf(Spell spell) => Array.IndexOf(All, spell) + 1;

    public static Spell Get(string id) => Array.Find(All, spell => spell.Id == id)!;

    public static IEnumerable<EffectConfigVO> Effects() => All.Select(spell => new EffectConfigVO
    {
        effectId = EffectOf(spell),
        action = spell.Action,
        modifier = spell.IsGlobal ? "value" : "factor",
        type = "spell",
        origins = [spell.Id],
        targets = [.. Blueprints.All.Select(each => each.Design).Where(spell.Targets).Select(design => design.BaseName)
            .Distinct()],
        values = new() { [1] = spell.Value },
        duration = spell.Seconds,
    });
}
