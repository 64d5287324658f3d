/*
 * Renders building tooltips and compares their visible words, which Show returns joined by "|", in
 * reading order. Data providers are replaced with Play and answer with made-up rows from Infos, so
 * each number in an expected text can be traced to its source. Workshop supplies the building that
 * the tooltips describe. Where words aren't enough, the tests look at the nodes below Tooltip for
 * backgrounds, dividers, icons and colours. The last test places a set bonus display on its own
 * and opens its tooltip with a tap.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Rows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.Buildings.Sets;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Tests.Engine.Ui.Tooltips;

namespace Tessary.Client.Tests.Game;

public sealed class BuildingTooltipTests : TooltipGallery
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_its_first_effect_makes_a_building_expire_and_without_benefits_their_panel_is_gone(bool firstExpires)
    {
        IEffectConfig Effect(bool expires) => Made<IEffectConfig>(("CanExpire", expires), ("Duration", 5 * 86400));
        // The second effect expires in both cases. With a first effect that doesn't, no expiry may
        // be shown, which proves that later effects are ignored.
        Play<IEffectConfigModelDataProvider>()
            .Answer("GetEffectConfigsByConfigBaseName", new[] { Effect(firstExpires), Effect(true) });
        Play<IResourceInfoFactory>();
        Play<IResourceInfoDataProvider>();

        var words = Show(DialogConstants.EventDailyPriceBuildingTooltip, Workshop());

        var expiry = firstExpires ? $"|Expires after|{TimeFormatting.GetStaticTimeDisplay(5 * 86400)}" : "";
        // The description is followed directly by the expiry, if any, and then by the
        // requirements. A benefits panel would put its headline in between and break the match.
        Assert.EndsWith($"dusk.{expiry}|Requirements", words);
    }

    [Fact]
    public void A_set_building_names_its_set_and_surplus_rows_are_reported()
    {
        var set = Made<IBuildingSet>(("Name", "Harvest Fair"), ("GetSetBonuses", new[] { Made<ISetBonus>(), Made<ISetBonus>() }));
        Play<ISetBuildingsDataProvider>().Answer("GetBuildingSet", set);
        Play<IResourceInfoFactory>().Answer("CreateResourceInfosForBenefit", _ => Infos(4));
        // Counts differ per source, so the text shows where rows come from: two for the set stand
        // before the benefits. Of the 13 requirements only 12 find a view, so the text ends at
        // 1200 and the surplus is reported under the name passed to Show.
        Play<IResourceInfoDataProvider>().Answer("GetResourceInfoForBuildingSet", _ => Infos(2))
            .Answer("GetRequirementInfos", _ => Infos(13));

        var words = Show(DialogConstants.CityEntityItemTooltip, Workshop(), "NotEnoughViewsForResourceInfo");

        Assert.StartsWith("Workshop|Harvest Fair|Hammers ring here from dawn to dusk.|100|200|Benefits", words);
        Assert.EndsWith("|1100|1200", words);
    }

    /// <summary>
    /// The building belongs to a set in both cases; only the number of bonus rows decides whether
    /// the view is there.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_set_building_shows_the_row_of_its_bonuses_only_with_something_to_boost(int bonuses)
    {
        Play<ISetBuildingsDataProvider>().Answer("GetBuildingSet", Made<IBuildingSet>(("Name", "Harvest Fair")));
        Play<IResourceInfoFactory>();
        Play<IResourceInfoDataProvider>().Answer("GetResourceInfoForBuildingSet", _ => Infos(bonuses));

        Show(DialogConstants.CityEntityItemTooltip, Workshop());

        Assert.Equal(bonuses > 0, Tooltip.GetAllInChildren<SetBonusView>().Any());
    }

    /// <summary>
    /// An effect without metadata still shows the heading and the duration but no rows. Without any
    /// effect the whole feeding part is missing.
    /// </summary>
    [Theory]
    [InlineData(true, true, "|Feeding effect:|12h|Supply production|+50%")]
    [InlineData(true, false, "|Feeding effect:|12h")]
    [InlineData(false, false, "")]
    public void A_pet_lists_its_products_in_pairs_and_what_feeding_does(bool isFed, bool isDescribed, string feeding)
    {
        Play<IPetBuildingsDataProvider>().Answer("GetPetBuildingStageHeader", "Fire Phoenix - Stage 4")
            .Answer("GetPetEffectDuration", "12h")
            .Answer("GetPetFeedingEffect", isFed ? Made<IEffectConfig>(
                ("EffectMetaData", isDescribed ? Made<IEffectMetaData>() : null)) : null)
            .Answer("GetPetEffectTooltipRows", _ => new TooltipInfoRowData[] { new(
                "Supply production", Icon("res_supplies"), "+50%") });
        Play<ITechnologySectionSpriteProvider>().Answer("GetSmallSpriteForSection", _ => Icon("research"));
        Play<IResearchTechnologySectionConfigsModel>()
            .Answer("GetResearchTechnologySectionConfigByIndex", Made<ITechTreeTechnologySectionConfig>(
                ("Description", "Chapter I")));
        // Four plain products and a fifth with a chance of 25 percent, which appears in the text
        // as "500|25%".
        Play<IResourceInfoFactory>()
            .Answer("CreateResourceInfoListForProducingCityEntity", _ => Infos(4).Append(new ResourceChanceInfo(Infos(5)[4], 25))
            .ToList())
            .Answer("CreateResourceInfoForTilesSize", call => new ResourceInfo(null, null, $"{call[0]}x{call[1]}", default))
            .Answer("CreateResourceInfoForResourceTypeAndValue", call => new ResourceInfo(
                Icon("res_population_humans"), null, $"{call[1]}", default));

        var words = Show(DialogConstants.PetBuildingTooltip, Workshop());

        Assert.Equal($"Fire Phoenix - Stage 4|Chapter I|0|35|2x2|Production:|100|200|300|400|500|25%{feeding}", words);
        // Five products in pairs fill three rows, the last one half. Dark backgrounds alternate
        // from the first row on, and the last row has no divider below it.
        Assert.Equal(
            [(true, true), (false, true), (true, false)],
            Tooltip.GetAllInChildren<DividedTooltipInfoRow>()
                .Select(row => (row.Node.Find("darkBackground")!.ActiveSelf, row.Node.Find("divider")!.ActiveSelf)));
    }

    [Fact]
    public void An_effect_lists_its_rows_and_hides_icons_that_it_has_not()
    {
        Play<IEffectConfigModelDataProvider>();
        var tooltip = new EffectConfigMetadataTooltip(new EffectConfigMetadataTooltipVO
        {
            effectConfigId = "3",
            title = "Golden Abyss",
            titleIconId = "money",
            description = "Coins well up from the deep, the more the larger your realm.",
            rows =
            [
                new() { title = "Coins per province", format = "simple_value", value = "1 250", iconId = "money", boosted =
                    true },
                new() { title = "Collected every", format = "simple_value", value = "3 hours" },
            ],
        });

        // As any object: the content's own type decides, not that of the configuration.
        var words = Show<object>(DialogConstants.EffectConfigTooltip, new BuildingBonusRowTooltipParam(tooltip, Workshop()));

        Assert.EndsWith("realm.|Coins per province|1 250|Collected every|3 hours", words);
        var boosted = Client.Get<ISettings>().GetFontColors()!.Boosted;
        Assert.Equal(
            [(true, true), (false, false)],
            Tooltip.GetAllInChildren<EffectConfigTooltipRowMediator>()
                .Select(row => (row.Node.Find("icon")!.ActiveSelf, row.Node.Find("value")!.Require<Text>().Color == boosted)));
    }

    /// <summary>
    /// Each neighbour adds a quarter to the full product: two give 2 / 4 = 0.5, shown as 150%, and
    /// none leaves 100%.
    /// </summary>
    [Theory]
    [InlineData(0, "100%")]
    [InlineData(2, "150%")]
    public void A_set_that_boosts_all_products_shows_its_factor_and_the_steps_reached(int neighbours, string factor)
    {
        var building = Made<ISetBuilding>(("BoostsMultipleProduction", true), ("GetCurrentProductionBonus", neighbours / 4f));
        var sets = Play<ISetBuildingsDataProvider>().Answer("GetSetBuilding", building);
        Play<IResourceInfoDataProvider>().Answer("GetResourceInfoForBuildingSet", _ => Infos(4));
        var display = Rig.Place<MultipleProductionsSetBonusMediator>(
            """<Use template="Buildings/Sets/MultipleProductionBonus" position="0 460" />""");

        display.Setup(Workshop(), neighbours);
        Rig.Settle();
        // The tooltip with the steps exists only after this tap, and Settle lets it finish opening
        // before the picture is taken.
        Rig.Host.Tap(display.Node);
        Rig.Settle();

        Rig.Photograph("SetBonus");
        Assert.Equal(factor, Words(display.Node));
        // Four rows stand for four steps, and only the first ones, as many as there are
        // neighbours, have their background lit.
        Assert.Equal(
            Enumerable.Range(0, 4).Select(step => step < neighbours),
            Tooltip.GetAllInChildren<SetBonusResource>().Select(slot => slot.Node.Find("backgroundImage")!.ActiveSelf));
        Assert.Empty(Rig.TakeProblems());
        // The cast makes null a plain answer; a bare null would also fit the overload that takes a
        // callback.
        sets.Answer("GetSetBuilding", (object?)null);
        display.Setup(Workshop(), neighbours);
        // The display was visible with a set, so a second Setup without one has to hide it.
        Assert.False(display.Node.ActiveSelf);
    }

    /// <summary>
    /// Makes rows with the values 100, 200, 300 and so on, with icons taking turns. A count of zero
    /// gives an empty list. The value tells a row's position, so a text ending in 1200 ends with
    /// the twelfth row.
    /// </summary>
    private List<IResourceInfo> Infos(int count) =>
    [
        .. Enumerable.Range(1, count).Select(number => new ResourceInfo(
            Icon(number % 2 == 0 ? "res_marble" : "res_money"), null, $"{number * 100}", Client.Get<ISettings>()
                .GetFontColors()!.Dark)),
    ];

    /// <summary>
    /// The name and description reappear in the expected texts, and the 35 culture is the 35 in the
    /// pet's tooltip. Changing them here means changing those texts too.
    /// </summary>
    private ICityEntityConfig Workshop() => Define("P_Humans_Workshop", with: record =>
    {
        (record.name, record.description, record.construction_time) = ("Workshop", "Hammers ring here from dawn to dusk.", 600);
        record.provisions = new() { resources = Record("culture 35") };
    });
}
