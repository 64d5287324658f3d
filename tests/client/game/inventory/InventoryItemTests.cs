using Tessary.Api.Records;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

public sealed class InventoryItemTests : EffectsFixture
{
    private InventoryItemFactory Factory => Client.Get<InventoryItemFactory>();

    [Fact]
    public void Each_prefix_makes_its_own_kind_with_the_numbers_of_its_effect()
    {
        var share = Convert("INS_RF_CN_1", "instant_resources", 0.25, "money");

        Assert.Equal("25%", share?.FormattedBenefit);
        Assert.Equal([ResourceType.MONEY], ((IResourceItemConfig)share!).ResourceTypes);
        Assert.IsType<EvolveItemConfig>(Convert("INS_EVO_BEAR", "evolve", 1));
        Assert.IsType<ExpansionItemConfig>(Convert("INS_EX_1", "instant_expansion", 1));
        Assert.Equal(
            5, Assert.IsType<KnowledgePointItemConfig>(Convert("INS_KP_AW_1", "instant_aw_knowledge_points", 4.2))
                .KnowledgePoints);
        Assert.Equal(3600, Assert.IsType<TimeReductionItemConfig>(Convert("INS_TR_AMT_1", "time_reduction", 3600)).Seconds);
        Assert.Equal(2, Assert.IsType<UnitItemConfig>(Convert("INS_UNIT_LM_1", "instant_units", 2, "hb_lm")).Squads);
        Assert.Equal("50%", Convert("INS_REV_SQD_1", "revive", 0.5)?.FormattedBenefit);
    }

    [Theory]
    [InlineData("INS_KP_AW_1", "time_reduction", "", "NoMatchingEffectConfigFoundForItem")]
    [InlineData("INS_RF_CN_1", "instant_resources", "", "NoEffectTargetsFoundForItem")]
    [InlineData("INS_UNIT_LM_1", "instant_units", "", "NoEffectTargetsFoundForEffectConfig")]
    [InlineData("INS_OTHER", "evolve", "", "CouldNotConvertItemConfig")]
    public void An_item_whose_effect_cannot_work_is_left_out(string id, string action, string target, string problem)
    {
        Assert.Null(Convert(id, action, 1, target));
        Assert.Contains(problem, Client.Tracker.ErrorNames);
    }

    [Fact]
    public void A_guest_race_item_waits_for_the_chapter_of_that_race()
    {
        DefineSets("dwarfs granite copper");
        Know(Convert("INS_RF_GRR_1", "instant_guest_race_resources", 0.1, "guest_race"));
        var item = Assert.Single(Factory.CreateResourceItems([Record("INS_RF_GRR_1")]));

        Assert.Equal((false, 0), (item.IsUsableFromInventory, item.ResourceTypes.Length));
        Client.Get<IOwnPlayerModelSetters>().SetUserData(User(chapter: 6, guestRace: "dwarfs"));
        Assert.True(item.IsUsableFromInventory);
        Assert.Equal(["granite", "copper"], item.ResourceTypes.Select(type => type.GetName()));
    }

    [Fact]
    public void Usable_items_come_first_then_the_rarer_and_the_stronger()
    {
        Know(
            Convert("INS_TR_AMT_1", "time_reduction", 60), Convert("INS_TR_AMT_2", "time_reduction", 3600),
            Convert("INS_TR_AMT_3", "time_reduction", 5, rarity: Rarity.Epic), Convert("INS_EX_1", "instant_expansion", 1));
        List<InventoryItemVO> records =
            [Record("INS_TR_AMT_1"), Record("INS_TR_AMT_2"), Record("INS_TR_AMT_3"), Record("INS_EX_1")];
        List<IInstantItem> items = [.. Factory.CreateTimeReductionItems(records), .. Factory.CreateExpansionItems(records)];

        items.Sort();

        Assert.Equal(["INS_EX_1", "INS_TR_AMT_3", "INS_TR_AMT_2", "INS_TR_AMT_1"], items.Select(item => item.Subtype));
    }

    [Fact]
    public void A_kit_that_nobody_knows_is_skipped_and_reported()
    {
        Assert.Empty(Factory.CreateRewardSelectionKitItemsKitItems([Record("kit_of_nothing", "reward_selection_kit")]));
        Assert.Contains("InventoryKitConfigNotFound", Client.Tracker.ErrorNames);
    }

    private static InventoryItemVO Record(string subtype, string type = "item") =>
        new() { id = subtype.GetHashCode(), amount = 2, type = type, subtype = subtype };

    private void Know(params IItemConfig?[] configs) => Inner<ItemConfigModel>().SetConfigs([.. configs.OfType<IItemConfig>()]);

    private IItemConfig? Convert(string id, string action, double value, string target = "", Rarity rarity = Rarity.Common)
    {
        var effect = DefineEffect(action, value, with: vo => vo.targets = target == "" ? [] : [target]);
        return Client.Get<ItemConfigFactory>()
            .ConvertInstantItem(new() { id = id, name = id, level = 1, effectConfigId = effect.Id, rarity = (int)rarity });
    }
}
