namespace Tessary.World.Features;

/// <param name="Payback">
/// How many points players get for crafting this recipe. For <see cref="Crafting.ChestCost"/> points they can open a chest.
/// </param>
internal sealed record Recipe(int Id, int Rarity, int Hours, int Payback, Reward Reward, Amounts Costs)
{
    private static readonly (int Rarity, int Hours, int Payback, Reward Reward, Amounts Costs)[] Rows =
    [
        (1, 1, 4, Reward.Item("INS_TR_AMT_2", 2), Of(30)),
        (1, 1, 4, Reward.Item("INS_RF_CN_1", 2), Of(20, (Resources.Supplies, 500))),
        (1, 1, 4, Reward.Item("INS_RF_SPL_1", 2), Of(20, (Resources.Money, 5000))),
        (2, 2, 6, Reward.Item("INS_TR_AMT_3", 2), Of(60, ("marble", 40))),
        (2, 2, 6, Reward.Item("INS_RF_CN_2"), Of(50, ("planks", 30))),
        (2, 2, 6, Reward.Item("INS_RF_SPL_2"), Of(50, ("steel", 30))),
        (2, 3, 6, Reward.Item("INS_UNIT_LM_1"), Of(60, (Resources.Supplies, 2000))),
        (2, 3, 6, Reward.Item("INS_REV_SQD_1", 2), Of(50, ("relic_planks", 2))),
        (3, 4, 10, Reward.Item("INS_TR_AMT_4"), Of(140, (Resources.Catalyst, 1))),
        (3, 4, 10, Reward.Item("INS_KP_AW_2"), Of(160, ("ins_kp_aw_1", 2))),
        (3, 5, 10, Reward.Item("INS_UNIT_HM_1"), Of(150, ("ins_unit_lm_1", 1))),
        (3, 5, 10, Reward.Building("Culture2"), Of(180, ("marble", 120), ("planks", 120))),
        (3, 4, 10, Reward.Item("INS_REV_SQD_2"), Of(120, (Resources.Catalyst, 1))),
        (3, 4, 10, Reward.Of("spell_pet_food_1", 1), Of(100, ("silk", 20))),
        (4, 8, 16, Reward.Item("INS_RF_CN_3"), Of(260, (Resources.Catalyst, 1), ("relic_marble", 5))),
        (4, 8, 16, Reward.Item("INS_TR_AMT_5"), Of(300, (Resources.Catalyst, 2))),
        (4, 8, 16, Reward.Of(Spells.Teleport, 1), Of(280, (Resources.Catalyst, 2))),
        (4, 10, 16, Reward.Building("Culture3"), Of(380, (Resources.Catalyst, 2), ("crystal", 80))),
        (5, 14, 25, Reward.Item("INS_EX_1"), Of(900, (Resources.Catalyst, 5), ("gems", 60))),
        (5, 14, 25, Reward.Item("INS_KP_AW_3"), Of(700, (Resources.Catalyst, 4), ("ins_kp_aw_2", 1))),
        (3, 5, 10, Reward.Item("INS_UNIT_TG_LM_1"), Of(150, ("ins_unit_lm_1", 1))),
        (3, 5, 10, Reward.Item("INS_UNIT_TG_LR_1"), Of(150, ("ins_unit_lm_1", 1))),
        (4, 8, 16, Reward.Item("INS_UNIT_MC_HM_1"), Of(280, ("ins_unit_hm_1", 1))),
        (4, 8, 16, Reward.Item("INS_UNIT_MC_HR_1"), Of(280, ("ins_unit_hm_1", 1))),
        (5, 14, 25, Reward.Building("Monument2"), Of(700, ("blueprint", 1))),
    ];

    public static readonly Recipe[] All =
    [
        .. Rows.Select((row, index) => new Recipe(index + 1, row.Rarity, row.Hours, row.Payback, row.Reward, row.Costs)),
    ];

    public static Recipe Get(int id) => All[id - 1];

    private static Amounts Of(int fragments, params (string Resource, int Amount)[] more)
    {
        var costs = new Amounts { [Resources.Fragments] = fragments };
        foreach (var (resource, amount) in more)
            costs[resource] = amount;
        return costs;
    }
}
