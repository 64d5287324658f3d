/*
 * Checks the words, strips and icons that item, reward kit, trophy and shuffle package tooltips
 * show. A test first scripts the data providers it needs with Play and Answer, builds configs with
 * Made, then calls Show, which returns the visible texts joined by a bar. Where words are not
 * enough, the test goes on to inspect the nodes of the Tooltip that was just shown, so those
 * checks have to follow Show.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Fellowships.Trophies;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Kits;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Tests.Engine.Ui.Tooltips;

namespace Tessary.Client.Tests.Game;

public sealed class ItemTooltipTests : TooltipGallery
{
    /// <summary>
    /// Repeats the name, rarity and description that Item fills in, so a change to one needs the
    /// same change in the other.
    /// </summary>
    private const string Head = "Gift of Plenty|Rare Instant|Takes effect as soon as you use it.";

    [Fact]
    public void An_item_shows_what_it_would_bring_now()
    {
        // The answer below captures this variable rather than its value, so assigning it later
        // changes the squad size for an item that already exists.
        var squadSize = 5;
        Play<IUnitConfigDataProvider>().Answer("GetUnitConfigByBaseName", Made<IUnitConfig>(("BaseName", "hb_lm")));
        Play<ISquadSizeDataProvider>().Answer("GetRegularSquadMaxUnits", _ => squadSize);
        Hold("", caps: "steel 1234, marble 5, planks 900");
        var troops = Item<IUnitItemConfig>(("UnitConfigIds", new[] { "hb_lm" }), ("Squads", 3));

        // Planks, capped at 900, are not among the item's types and leave no trace in the 123,
        // which is about a tenth of the 1234 for steel.
        Assert.Equal(
            $"{Head}|123", Instant(Item<IResourceItemConfig>(("ResourceTypes", new[] { Marble, Steel }), ("Factor", 0.1f))));
        Assert.Equal(
            $"{Head}|{TimeFormatting.GetStaticTimeDisplay(7200)}", Instant(Item<ITimeReductionItemConfig>(("Seconds", 7200))));
        Assert.Equal($"{Head}|x10", Instant(Item<IKnowledgePointItemConfig>(("KnowledgePoints", 10))));
        Assert.Equal($"{Head}|15", Instant(troops));
        // Three squads of 5 gave 15; three of 40,000 make 120,000, which checks the shortened form
        // 120k.
        squadSize = 40_000;
        Assert.Equal($"{Head}|120k", Instant(troops));
        Assert.Equal(Head, Instant(Item<IEvolveItemConfig>()));
        Assert.Equal(Head, Instant(Item<IItemConfig>(), "InstantItemNoValidAction"));
    }

    [Fact]
    public void A_kit_lists_the_rewards_of_the_chapter_on_alternating_strips()
    {
        string[] goods = ["Marble", "Steel", "Planks", "Silk"];
        var kit = Made<IRewardSelectionKitConfig>(
            ("Name", "Trader's Choice"), ("Description", "Choose one of these rewards."), ("Rarity", Rarity.Epic));
        // Rewards come back for exactly the arguments 4 and "trader". A tooltip that asked with
        // another chapter or kit would get an empty list, and the expected words would be missing.
        Play<IRewardSelectionKitDataProvider>().Answer("GetConfig", call => call[0] is "trader" ? kit : null)
            .Answer("GetRewards", call => goods.Take(call is [4, "trader"] ? 4 : 0).Select(good => Made<IReward>(("Type", good)))
            .ToList());
        // Derives text and icon from the reward's type, so Marble gives the icon res_marble, and
        // the order of the rows can be read from the words.
        Play<IMiniatureAmountBenefitRewardInfoFactory>().Answer("ConvertToRewardInfoOrGift", call => Made<IRewardInfo>(
            ("GetLowerText", ((IReward)call[0]!).Type), ("GetAmount", 250),
                ("GetIcon", Icon($"res_{((IReward)call[0]!).Type!.ToLower()}"))));

        var words = Show(DialogConstants.RewardSelectionKitTooltip, new RewardSelectionKitParam(4, "trader", 2));

        Assert.Equal(
            "Trader's Choice|Epic Sorcery|Choose one of these rewards.|Marble|x250|Steel|x250|Planks|x250|Silk|x250", words);
        // The background is switched on for the first and third rows and off for the second and
        // fourth.
        Assert.Equal(
            [true, false, true, false],
            Tooltip.GetAllInChildren<TooltipRewardInfoRowView>().Select(row => row.Node.Find("background")!.ActiveSelf));
        // For an unknown kit the provider answers null, and the tooltip has to stay without words
        // instead of failing.
        Assert.Equal("", Show(DialogConstants.RewardSelectionKitTooltip, new RewardSelectionKitParam(4, "unknown", 1)));
    }

    [Fact]
    public void A_trophy_shows_the_icon_of_its_kind()
    {
        var trophy =
            Made<ITrophyConfig>(("Name", "Silver Goblet"), ("Description", "Won in the weekly tournament."), ("Requirement", 12));

        var words = Show(DialogConstants.TrophyTooltip, new TrophyTooltipParams(trophy, TrophyType.Tournament));

        Assert.Equal("Silver Goblet|Won in the weekly tournament.|Required|12", words);
        var icons = Tooltip.SelfAndDescendants().Single(node => node.Name == "trophyRequirementIcons").Children;
        // Assert.Single fails both when no icon is active and when several are, so a leftover icon
        // of another kind is noticed too.
        Assert.Equal("Tournament", Assert.Single(icons, icon => icon.ActiveSelf).Name);
    }

    [Fact]
    public void A_special_package_is_explained_by_its_resource()
    {
        Client.Get<IResourceConfigurationModelSetters>().UpdateResourceConfigurations(
            [new() { id = "seeds", name = "Reveal Two", description = "Shows what two of the packages hold." }]);

        Assert.Equal(
            "Reveal Two|Shows what two of the packages hold.",
            Show(DialogConstants.ShuffleEventSpecialPackageTooltip, new ShuffleEventSpecialPackageType(Seeds)));
    }

    /// <summary>
    /// Puts the texts behind Head in front of the given answers, so a test states just what sets
    /// its item apart.
    /// </summary>
    private static T Item<T>(params (string, object?)[] answers) where T : class => Made<T>(
        [("Name", "Gift of Plenty"), ("Description", "Takes effect as soon as you use it."), ("Rarity", Rarity.Rare),
            .. answers]);

    private string Instant(IItemConfig item, string? problem = null) =>
        Show(DialogConstants.EventDailyPriceInstantsTooltip, item, problem);
}
