/*
 * Checks how resources, rewards, costs and effects become rows with a text, a colour and sometimes
 * a tooltip. Most tests replace a data provider or configuration with an actor that gives fixed
 * answers, call the factory and compare the wording and the font colour. The later ones read the
 * figures of goods, provisions and decay from their own providers. Colours are compared with the
 * settings' font colours, so a changed palette does not break the tests.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

public sealed class ResourceInfoTests : ModelTest
{
    private IResourceInfoFactory Factory => Client.Get<IResourceInfoFactory>();

    private FontColors Colors => Client.Get<ISettings>().GetFontColors()!;

    [Theory]
    [InlineData("steel 5", false)]
    [InlineData("steel 6", true)]
    [InlineData("blueprint 2", false)]
    [InlineData("blueprint 3", true)]
    public void A_cost_is_red_when_the_stock_or_the_inventory_falls_short(string cost, bool isRed)
    {
        // The two sources disagree on purpose: the inventory has 2 blueprints and the stock 99. A
        // cost of 3 turning red proves that the inventory decides for this kind. A cost equal to
        // what is held stays dark.
        Play<IInstantItemDataProvider>().Answer("GetInstantItemAmount", 2);
        Hold("steel 5, blueprint 99");

        var row = Assert.Single(Factory.CreateResourceInfoFromResourceCollectionWithAvailability(Amounts(cost)));

        Assert.Equal(isRed ? Colors.Negative : Colors.Dark, row.TextColor);
    }

    [Fact]
    public void Amounts_are_worded_by_their_purpose()
    {
        // A gain is signed and shortened, but zero carries no plus. The premium amount below is
        // written out in full.
        Assert.Equal("+12.3k", Factory.CreateResourceInfoForBlimpWithResourceTypeAndValue(Money, 12_345).InfoText);
        Assert.Equal("0", Factory.CreateResourceInfoForBlimpWithResourceTypeAndValue(Money, 0).InfoText);
        Assert.Equal("12345", Factory.CreateResourceInfoForResource(new(Premium, 12_345)).InfoText);
        Assert.Equal("15%", Factory.CreateResourceInfoForResourcePercentage(new(Money, 15)).InfoText);
        // Negative highlighting applies even to an amount of zero.
        Assert.Equal(Colors.Negative, Factory.CreateResourceInfoForResourceWithNegativeHighlighting(new(Money, 0)).TextColor);
    }

    [Theory]
    [InlineData("required_marble", "marble")]
    [InlineData("INS_RF_GRR_12_5", "ins_rf_grr_12")]
    [InlineData("portal_good", "human_good")]
    [InlineData("elven_only", "elven_only")]
    [InlineData(null, "unknown")]
    public void Icons_are_named_by_rule(string? kind, string name)
    {
        // The human mapping turns portal_good into Human_Good, which is then lower-cased. The
        // other kind is mapped for elves alone, so it keeps its own name here. The remaining cases
        // need no mapping: a required_ prefix or a trailing number is dropped, and null becomes
        // unknown.
        Client.Get<IRaceSpecificResourceModelSetter>().SetMapping(
            new() { [Race.Humans] = new() { ["portal_good"] = "Human_Good" }, [Race.Elves] = new() { ["elven_only"] = "x" } });

        var sprites = Client.Get<IResourceSpriteResolver>();

        Assert.Equal(name, sprites.GetSpriteNameForResource(ResourceType.GetResourceTypeForString(kind), null));
    }

    [Fact]
    public void Rewards_keep_their_places_even_without_a_row()
    {
        var tower = new ReceiveBuildingReward(Actor.Of<ICityEntityConfig>().Answer("Name", "Tower").As<ICityEntityConfig>(), 3);
        IReward[] rewards =
        [
            new ReceiveDailyResourceReward(new(Steel, 20), 3),
            Actor.Of<IReward>().Answer("Type", "unit").As<IReward>(),
            new ReceiveEpisodicReward(Actor.Of<IEpisodicReward>().Answer("Reward", tower).As<IEpisodicReward>()),
            new ReceiveResourceReward(new(Money, 7)),
        ];

        var rows = Factory.CreateResourceInfoFromRewards(rewards, Colors.White);

        // The unit reward cannot be converted and leaves a null at its index, printed as a single
        // blank, so callers can match rows to rewards by position. The episodic reward is
        // unwrapped to the tower inside it.
        Assert.Equal(["3xSteel 20", " ", "Tower 3", "Coins 7"], rows.Select(row => $"{row?.Name} {row?.InfoText}"));
        Assert.Contains("Reward to ResourceInfo conversion failed:", Client.Tracker.ErrorNames);
        // The data provider yields one row for the same four rewards, in dark and not in the white
        // given to the factory above.
        Assert.Equal(
            Colors.Dark, Assert.Single(Client.Get<IResourceInfoDataProvider>().GetResourceInfoFromRewards(rewards)).TextColor);
        // As a chance, the count moves in front of the name. A building reward without a
        // configuration, or a reward that cannot be converted, gives an empty info object instead
        // of null.
        Assert.Equal("3x Tower", Chance(tower with { Type = "building" }).InfoText);
        Assert.IsType<EmptyResourceChanceInfo>(Chance(new ReceiveBuildingReward(null, 1) { Type = "building" }));
        Assert.IsType<EmptyResourceChanceInfo>(Chance(rewards[1]));
    }

    [Fact]
    public void The_chance_of_an_item_can_still_open_its_tooltip()
    {
        var item = Actor.Of<IItemConfig>().Answer("Name", "Hourglass").Answer("Description", "Saves time.").As<IItemConfig>();

        var row = Chance(new ReceiveItemReward(item, 20_000));

        // The amount is not shortened to thousands, and 25 is the percentage that the Chance
        // helper answers.
        Assert.Equal((25, "20000"), (row.GetProbability(), row.InfoText));
        Assert.Equal(new TextWithTitleTooltipParams("Hourglass", "\nSaves time."), row.TooltipPayload);
    }

    [Theory]
    [InlineData(true, 1800)]
    [InlineData(false, 3600)]
    public void A_neighbours_help_shortens_only_chargeable_constructions(bool isChargeable, int seconds)
    {
        // The effect is present in both cases, so the configuration's flag alone decides. 3600 -
        // 1800.5 is 1799.5, and the row must show 1800 without a fraction.
        Play<IEffectsModelDataProvider>().Answer("HasEffect", true).Answer("GetFirstEffectAdditionalValue", 1800.5f);
        var config = Actor.Of<ICityEntityConfig>().Answer("ConstructionTime", 3600).Answer("IsNHChargable", isChargeable);

        var row = Factory.CreateResourceInfoForConstructionTime(config.As<ICityEntityConfig>());

        Assert.Equal(TimeFormatting.GetRunningTimeDisplay(seconds), row.InfoText);
        Assert.Equal(isChargeable ? Colors.Boosted : Colors.Dark, row.TextColor);
    }

    [Fact]
    public void Set_factors_add_up_and_the_one_reached_stands_out()
    {
        var bonuses = Enumerable.Range(1, 2).Select(neighbours => Actor.Of<ISetBonus>().Answer("Type", SetBonusType.MULTIPLE)
            .Answer("Factor", 0.1f).Answer("RequiredAdjacencyCount", neighbours).As<ISetBonus>());

        var rows = Factory.GetResourceInfoForBuildingSet(bonuses, new(Money, 100), adjacencyBonus: 2);

        // The factors are summed: 1 + 0.1 gives 110% and 1 + 0.1 + 0.1 gives 120%, where
        // compounding would give 121%. With an adjacency of 2 the second step is highlighted, and
        // the first stays dark although it is passed too.
        Assert.Equal([("110%", Colors.Dark), ("120%", Colors.Boosted)], rows.Select(row => (row.InfoText, row.TextColor)));
    }

    [Fact]
    public void Missing_runes_are_marked_up_in_red()
    {
        var row = Factory.CreateRuneRequirement(Actor.Of<IRunesPhase>().Answer("NumInsertedRunes", 4).As<IRunesPhase>());

        // The colour tag covers the first number alone, and it is shown as colour only if the row
        // asks for rich text.
        Assert.Equal(($"<color={Colors.Negative}>4</color>/9", true), (row.InfoText, row.UseRichText));
    }

    [Fact]
    public void Goods_show_their_capacity_and_provisions_their_total()
    {
        // An available population below zero must come through unclamped, as -120 of 500.
        Play<IPopulationModelDataGetter>().Answer("AvailablePopulation", -120).Answer("TotalPopulation", 500);
        Hold("steel 4200, prestige 30, required_prestige 70, seeds 3", caps: "steel 5000");
        DefineSets("dwarfs seeds steel");
        var goods = Client.Get<IGoodsInfoDataProvider>();
        static (int, int, bool) Figures(IGoodsInfo info) => (info.GetAmount(), info.GetAmountCap(), info.HasCap());

        // Empty until the player has a guest race, which then selects the set of the same name.
        Assert.Empty(goods.GetSettlementResourcesForCurrentProgress());
        Client.Get<IOwnPlayerModelSetters>().SetUserData(User(guestRace: "dwarfs"));
        Assert.Equal([(3, 0, false), (4200, 5000, true)], goods.GetSettlementResourcesForCurrentProgress().Select(Figures));
        // Prestige has 30 held and 70 required, giving a total of 100 in the cap's place. Seeds
        // are no provision, so they yield zeros and a reported error.
        Assert.Equal(
            [(-120, 500, true), (30, 100, true), (0, 0, true)],
            new[] { ResourceType.POPULATION, ResourceType.PRESTIGE, Seeds }.Select(goods.GetProvisionGoodInfo).Select(Figures));
        Assert.Contains("WrongProvisionType", Client.Tracker.ErrorNames);
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(-0.02f, 8)]
    [InlineData(-0.15f, 0)]
    public void Effects_slow_the_decay_down_to_nothing(float factor, float rate)
    {
        Play<IEffectsModelDataProvider>().Answer("GetEffectFactor", factor);

        // The factor counts in hundredths against a rate of 10: -0.02 takes off 2 and leaves 8.
        // -0.15 would lead to -5 and stops at 0.
        Assert.Equal(rate, Client.Get<IResourceDecayDataProvider>().GetDecayRate(ResourceType.MANA), precision: 3);
    }

    private IResourceChanceInfo Chance(IReward reward) => Factory.CreateResourceInfoFromRewardChance(
        Actor.Of<IRewardChance>().Answer("Reward", reward).Answer("Percentage", 25).As<IRewardChance>());
}
