namespace Tessary.World.Features;

/// <summary>An item that players can use once, for example to save waiting time.</summary>
/// <param name="Id">The start of the id tells the client what kind of item it is.</param>
/// <param name="Rarity">From 1 (basic) to 5 (legendary).</param>
internal sealed record InstantItem(string Id, int Rarity, string Name, string Description, string Action, double Value)
{
    /// <summary>
    /// The items' effects have ids from this number on. Lower ids belong to other effects, such as those of buildings.
    /// </summary>
    private const int FirstEffect = 1000;

    public const string Land = "INS_EX_1", Evolution = "evolve";

    /// <summary>The actions of items that are used in the inventory itself; see <see cref="InventoryService.UseItem"/>.</summary>
    public const string Filling = "instant_resources", FillingByGuests = "instant_guest_race_resources",
        Recruiting = "instant_units";

    /// <summary>Players get this item only for watching a video.</summary>
    public const string VideoRemedy = "INS_REV_VIDEOAD_SQD";

    public static readonly InstantItem[] All =
    [
        Time("1", 1, "Five Spare Minutes", 5 * 60), Time("2", 1, "Half an Hour Found", 30 * 60),
        Time("3", 2, "A Borrowed Hour", 3600), Time("4", 3, "A Free Evening", 5 * 3600), Time("5", 4, "A Night's Work", 8 * 3600),
        Time("6", 5, "A Day Off", 20 * 3600),
        Share("CN", "1", 1, "Loose Change", 0.05), Share("CN", "2", 2, "Purse of Coins", 0.15),
        Share("CN", "3", 3, "Chest of Coins", 0.35), Share("CN", "4", 4, "Dragon's Pocket Money", 0.6),
        Share("SPL", "1", 1, "Forgotten Sack", 0.05), Share("SPL", "2", 2, "Full Pantry", 0.15),
        Share("SPL", "3", 3, "Caravan of Supplies", 0.35), Share("SPL", "4", 4, "A Harbor's Worth", 0.6),
        new("INS_RF_GRR_1", 3, "Gift of the Guests", "Your guests share what they have.", FillingByGuests, 0.2)
            { Targets = ["guest_race"] },
        Knowledge("1", 2, "Note of Knowledge", 3), Knowledge("2", 3, "Lecture of Knowledge", 10),
        Knowledge("3", 5, "Library of Knowledge", 25),
        new(Land, 5, "Deed of Land", "Five by five fields, wherever you like beside your city.", "instant_expansion", 1),
        Squads("LM_1", 2, "Eager Recruits", "unit_light_melee", 1), Squads("LR_1", 2, "Keen Eyes", "unit_light_ranged", 1),
        Squads("MA_1", 3, "Traveling Conjurers", "unit_mage", 1), Squads("HM_1", 3, "Old Guard", "unit_heavy_melee", 1),
        Squads("HR_1", 3, "Siege Company", "unit_heavy_ranged", 1), Squads("LM_2", 4, "A Whole Village", "unit_light_melee", 4),
        Squads("MC_LM_1", 3, "Swords for Hire", "mc_lm", 1), Squads("MC_LR_1", 3, "Caravan Escort", "mc_lr", 1),
        Squads("MC_MA_1", 4, "The Smoking Kettle", "mc_ma", 1), Squads("MC_HM_1", 4, "Table for Twelve", "mc_hm", 1),
        Squads("MC_HR_1", 4, "Beards and Bolts", "mc_hr", 1), Squads("TG_LM_1", 3, "Ringing Blades", "tg_lm", 1),
        Squads("TG_LR_1", 3, "A Shower of Acorns", "tg_lr", 1), Squads("TG_MA_1", 4, "A Drop of Magic", "tg_ma", 1),
        Squads("TG_HM_1", 4, "Mushroom Circle", "tg_hm", 1), Squads("TG_HR_1", 4, "Sunny Outlook", "tg_hr", 1),
        new("INS_EVO_FAMILYHOUSE", 4, "Seasoned Timber", "One more floor for the House of Five Generations.", Evolution, 1),
        new("INS_EVO_TORTOISE", 4, "Sweet Clover", "Bramble the Hill Tortoise grows a little with every bunch.", Evolution, 1),
        Remedy("1", 2, "Warm Broth", 0.25), Remedy("2", 3, "Clean Bandages", 0.5), Remedy("3", 4, "Second Wind", 1),
        new(VideoRemedy, 2, "A Good Laugh", "Revives a part of a squad after a battle.", "instant_revive", 0.25),
    ];

    public string[] Targets { get; init; } = [];

    /// <summary>How many knowledge points the item gives a wonder; 0 for other items.</summary>
    public int KnowledgePoints => Action == "instant_aw_knowledge_points" ? (int)Value : 0;

    /// <summary>The share of a squad that the item revives; 0 for other items.</summary>
    public double Healing => Action == "instant_revive" ? Value : 0;

    /// <summary>By how many seconds the item shortens a timer; 0 for other items.</summary>
    public int SecondsSaved => Action == "time_reduction" ? (int)Value : 0;

    public int SpellFragments => 4 * Rarity * Rarity * Rarity;

    public static InstantItem? Find(string id) => Array.Find(All, item => item.Id == id);

    public static IEnumerable<ItemVO> Records() => All.Select((item, index) => new ItemVO
    {
        id = item.Id,
        rarity = item.Rarity,
        name = item.Name,
        description = item.Description,
        effectConfigId = FirstEffect + index,
        level = 1,
        spellFragments = item.SpellFragments,
    });

    public static IEnumerable<EffectConfigVO> Effects() => All.Select((item, index) => new EffectConfigVO
    {
        effectId = FirstEffect + index,
        action = item.Action,
        modifier = "value",
        origins = [],
        targets = [.. item.Targets],
        values = new() { [1] = item.Value },
    });

    private static InstantItem Time(string number, int rarity, string name, int seconds) => new(
        "INS_TR_AMT_" + number, rarity, name, "Use it where you wait for something.", "time_reduction", seconds);

    private static InstantItem Share(string kind, string number, int rarity, string name, double share)
    {
        var (what, description) = kind == "CN"
            ? (Resources.Money, "Fills a part of your coin store.")
            : (Resources.Supplies, "Fills a part of your supply store.");
        return new($"INS_RF_{kind}_{number}", rarity, name, description, Filling, share) { Targets = [what] };
    }

    private static InstantItem Knowledge(string number, int rarity, string name, int points) => new(
        "INS_KP_AW_" + number, rarity, name, "Invest it into an Ancient Wonder.", "instant_aw_knowledge_points", points);

    private static InstantItem Squads(string id, int rarity, string name, string troops, int squads) =>
        new("INS_UNIT_" + id, rarity, name, "They would like to join your army.", Recruiting, squads)
        {
            Targets = [troops],
        };

    private static InstantItem Remedy(string number, int rarity, string name, double share) => new(
        "INS_REV_SQD_" + number, rarity, name, "Revives a part of a squad after a battle.", "instant_revive", share);
}
