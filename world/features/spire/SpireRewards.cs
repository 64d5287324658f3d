namespace Tessary.World.Features;

/// <summary>The rewards that players and fellowships get in the spire.</summary>
internal static class SpireRewards
{
    public const string Joker = "spire_diplomacy_joker", Herald = "INS_KP_AW_3";

    public static readonly (string Id, int Percent)[] Rarities = [("rare", 60), ("epic", 30), ("legendary", 10)];

    /// <summary>
    /// For each crystal, the experience for the fellowship, and the prizes for each member who has earned the crystal.
    /// </summary>
    public static readonly (int Experience, Reward[] Rewards)[] Crystals =
    [
        (10, [Reward.Flexible("coins", 2), Reward.Of(Resources.Fragments, 150)]),
        (10, [Reward.Flexible("goods", 2), Reward.Of(Joker, 1)]),
        (15, [Reward.Flexible("supplies", 3), Reward.Of(Resources.Catalyst, 1)]),
        (20, [Reward.Of(Resources.Premium, 20), Reward.Of(Resources.Knowledge, 5)]),
        (20, [Reward.Flexible("coins", 3), Reward.Of(Resources.Fragments, 250)]),
        (25, [Reward.Flexible("goods", 3), Reward.Item("INS_TR_AMT_4")]),
        (30, [Reward.Of(Joker, 2), Reward.Of(Resources.Catalyst, 2)]),
        (35, [Reward.Of(Resources.Premium, 40), Reward.Building("Culture3")]),
        (40, [Reward.Flexible("coins", 4), Reward.Of(Resources.Fragments, 400)]),
        (45, [Reward.Flexible("goods", 4), Reward.Item("INS_TR_AMT_5")]),
        (50, [Reward.Of(Resources.Premium, 60), Reward.Of(Resources.Catalyst, 3)]),
        (80, [Reward.Item(Herald), Reward.Building("Culture4"), Reward.Of(Resources.Premium, 80)]),
    ];

    // Two items for each level of the spire: one gives troops of the mercenary camp, the other troops of the training grounds.
    private static readonly (string OfCamp, string OfGrounds)[] Volunteers =
        [("INS_UNIT_MC_LM_1", "INS_UNIT_TG_MA_1"), ("INS_UNIT_MC_LR_1", "INS_UNIT_TG_HM_1"),
            ("INS_UNIT_MC_MA_1", "INS_UNIT_TG_HR_1")];

    public static IEnumerable<Pool> Pools =>
    [
        .. from level in Enumerable.Range(1, SpireTower.Levels)
           from chest in new[]
           {
               new Pool(
                   $"spire_chest_{SpireTower.Small}_{level}", (30, Reward.Flexible("coins", level)),
                   (25, Reward.Flexible("supplies", level)),
                   (20, Reward.Of(Resources.Fragments, 30 * level)), (15, Reward.Of(Resources.Knowledge, level)),
                   (10, Reward.Item(Volunteers[level - 1].OfCamp))),
               new Pool(
                   $"spire_chest_{SpireTower.Medium}_{level}", (35, Reward.Flexible("goods", level)),
                   (25, Reward.Of(Resources.Fragments, 70 * level)),
                   (20, Reward.Of(Resources.Catalyst, 1)), (12, Reward.Of(Joker, 1)),
                   (8, Reward.Of(Resources.Premium, 10 * level))),
               new Pool(
                   $"spire_chest_{SpireTower.Boss}_{level}", (30, Reward.Of(Resources.Premium, 20 * level)),
                   (25, Reward.Of(Resources.Catalyst, 1 + level)), (20, Reward.Item("INS_TR_AMT_4", level)),
                   (15, Reward.Building("Culture2")),
                   (10, Reward.Item(Volunteers[level - 1].OfGrounds))),
           }
           select chest,
        new(
            PoolOf("rare"), (40, Reward.Flexible("goods")), (30, Reward.Of(Joker, 1)), (20, Reward.Item("INS_TR_AMT_3")),
            (10, Reward.Of(Resources.Premium, 10))),
        new(
            PoolOf("epic"), (35, Reward.Flexible("goods", 3)), (30, Reward.Of(Joker, 2)), (20, Reward.Item("INS_TR_AMT_4")),
            (15, Reward.Of(Resources.Premium, 25))),
        new(
            PoolOf("legendary"), (40, Reward.Of(Resources.Premium, 60)), (30, Reward.Building("Culture3")),
            (30, Reward.Item("INS_TR_AMT_6"))),
    ];

    public static string PoolOf(string rarity) => "mysterychest_" + rarity;
}
