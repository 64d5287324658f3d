using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Resources.Provisions;
using Tessary.Client.Game.Resources.Relics;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Tests.Game;

public sealed class HudTooltipTests : HudTest
{
    [Fact]
    public void An_open_storage_tooltip_follows_the_amount_and_the_capacity()
    {
        Hold("money 950000", caps: "money 1200000");
        var tooltip = Open("CoinStorageTooltip");
        Assert.Contains("950000 / 1.20m", tooltip.Read());

        Hold("money 12", caps: "money 1200000");

        Assert.Contains("12 / 1.20m", tooltip.Read());
    }

    [Fact]
    public void An_open_population_tooltip_follows_the_city()
    {
        Receive(new ResponseCityResourcesServiceGetCityPopulation { ResponseData = new() { currentPopulation = 500 } });
        var tooltip = Open("PopulationInfoTooltip");

        Receive(new ResponseCityResourcesServiceGetCityPopulation
        {
            ResponseData = new() { currentPopulation = 620, currentPopulationDemand = 70 },
        });

        Assert.Equal("Population | In total | 620 | At work | 70 | Available | 550", tooltip.Read());
    }

    [Fact]
    public void The_culture_bonus_lights_its_level_marks_the_way_and_leaves_out_empty_rows()
    {
        Play<ICultureModelDataProvider>().Answer("CultureLevel", 2).Answer("AvailableCulture", 100)
            .Answer("ForBonusApplicableCulture", 300).Answer("NeighbourlyHelpCultureBonus", 200)
            .Answer("MaximumCultureNeeded", 600)
            .Answer("GetRequiredCultureLevels", new[] { 0, 100, 300, 600 })
            .Answer("GetCultureBonusPercentageByLevel", level => (int)level[0]! * 25);
        DefineSets("culture_boosted_resources supplies seeds");

        var tooltip = Open("CultureBonusInfo");

        Assert.Contains("0% | 25% | 50% | 75% | Available | 100 | From neighbors | 200 | The bonus", tooltip.Read());
        Assert.Equal([false, false, true, false], tooltip.Named("slots").Children.Select(slot => slot.Named("shine").ActiveSelf));
        Assert.Equal(
            new[] { "green", "blue", "wood" }.Select(tone => Client.Stage.Assets.Load<Sprite>($"ui/skin/round_{tone}")),
            tooltip.Named("milestones").GetAllInChildren<Image>().Select(image => image.Sprite));
        Assert.Equal(2, tooltip.Named("resourcesContainer").Children.Count);
    }

    [Fact]
    public void The_knowledge_timer_counts_down_until_the_maximum_is_reached()
    {
        var knowledge = Play<IKnowledgePointDataProvider>().Answer("GetTimeUntilNextKnowledgePointInSeconds", 59.9f);
        var tooltip = Open("KnowledgePointInfoTooltip");
        Assert.Contains(TimeFormatting.GetRunningTimeDisplay(59), tooltip.Read());

        knowledge.Answer("IsMaximumReached", true);
        Client.Host.RunFor(1.1);

        Assert.Contains("Maximum reached", tooltip.Read());
    }

    [Theory]
    [InlineData(0, 1, "", "Axes | 5m | 40")]
    [InlineData(1, 2, "middleMark", "Axes | 2 | 5m | 40")]
    [InlineData(2, null, "leftMark rightMark", "Axes | 5m | 40")]
    [InlineData(3, 12, "leftMark middleMark rightMark", "Axes | 12 | 5m | 40")]
    public void A_queue_slot_shows_its_level_evenly_and_an_amount_above_one(int level, int? amount, string marks, string text)
    {
        var cost = Client.Get<IResourceInfoFactory>().CreateResourceInfoForResourceTypeAndValue(ResourceType.SUPPLIES, 40);

        var tooltip = Open("QueueProductionSlotTooltip", new QueueProductionSlotTooltipParameter("Axes", 300, [cost])
        {
            Level = level,
            Amount = amount,
        });

        Assert.Equal(text, tooltip.Read());
        Assert.Equal(
            marks, string.Join(' ', tooltip.Named("details").Children.Where(c => c.IsActiveInHierarchy).Select(c => c.Name)));
    }

    [Fact]
    public void The_academy_slot_shows_the_time_that_effects_leave()
    {
        Play<IEffectsModelDataProvider>().Answer("GetReducedTimeByEffect", arguments => (int)arguments[1]! / 2);

        var tooltip = Open("MagicAcademyQueueProductionSlotTooltip", new QueueProductionSlotTooltipParameter("Haste", 600, []));

        Assert.Equal("Haste | 5m", tooltip.Read());
    }

    [Fact]
    public void An_overdemanded_provision_is_red_and_names_the_true_demand()
    {
        DefineSets("requirements_ch21 population");
        Hold("population -30, required_population 130");
        var param = new RequirementContextTooltipParam(ResourceType.POPULATION, Define("Shed"))
        {
            TooltipInfoRowData = [new("Extra", Client.Stage.Assets.Load<Sprite>("ui/icons/ui_icon_star"), "5")],
        };

        var (context, overview) = (Open("RequirementContextTooltip", param), Open("RequirementsInfoTooltip"));

        Assert.Equal("Population | In use | 130 / 100 | Available | -30 | Extra | 5", context.Read());
        Assert.Equal("Population | -30 | 130 / 100", overview.Read());
        Assert.Same(Client.Stage.Assets.Load<Sprite>("ui/skin/bar_red"), context.GetInChildren<ProgressBar>()!.FillImage!.Sprite);
    }

    [Fact]
    public void The_prosperity_factor_takes_the_last_potion_and_leaves_out_a_missing_wonder()
    {
        Hold("required_prosperity 12500");
        var config = Actor.Of<IEffectConfig>().Answer("SourceFactor", 0.25f).Answer("GetOriginalValue", 800f).As<IEffectConfig>();
        IEffect Potion(float factor) =>
            Actor.Of<IEffect>().Answer("Type", "cauldron").Answer("Factor", factor).Answer("Config", config).As<IEffect>();

        var tooltip = Open(
            "ProsperityRequirementFactorTooltip",
            new ProsperityRequirementFactorTooltipParam(Potion(0), [Potion(0.1f), Potion(0.2f)]));

        Assert.EndsWith("Without boosts | 800 | From potions | +20% | Factor | 125% | In total | 12.5k", tooltip.Read());
    }

    [Fact]
    public void Resource_tooltips_word_what_they_are_given()
    {
        Play<IEffectsModelDataProvider>();
        DefineSets("adventurer_items steel marble");
        var relic = new Relic(new() { relic_id = "steel", quality = 1, boosts = true });
        relic.SetBoostInformation(ResourceType.GetResourceTypeForString("steel"), ResourceCategory.COMMON);
        Client.Get<IResourceConfigurationModelSetters>()
            .UpdateResourceConfigurations([new() { id = relic.RelicResourceType.GetName(), name = "Steel relic" }]);
        Hold($"steel 12500, {relic.RelicResourceType} 3");
        var (coins, diamonds) = (new Resource(ResourceType.MONEY, 12500), new Resource(ResourceType.PREMIUM, 12500));
        var spell = Actor.Of<ISpell>().Answer("Name", "Haste").Answer("Description", "Quickens.").As<ISpell>();
        (string Template, object? Param, string Text)[] cases =
        [
            ("ResourceTooltip", diamonds, "Premium | 12500"),
            ("ResourceCollectionTooltip", Amounts("money 12500, supplies 3"), "Coins | 12.5k | Supplies | 3"),
            ("QuestRewardBonusResourceTooltip", new QuestRewardBonusResourceTooltipParams(coins, [diamonds]),
                "Coins | 12.5k | Bonus | Premium | 12500"),
            ("ResourceInfoTooltip", new[] { null, Client.Get<IResourceInfoFactory>().CreateResourceInfoForResource(coins) },
                "12.5k"),
            ("DailyRewardTextTooltip", new ReceiveDailyResourceReward(coins, 7), "Receive 12500 Coins each day for 7 days."),
            ("DisenchantmentBonusTooltip", 1.25f, "Disenchantment bonus | +25%"),
            ("FellowshipAdventureItemTooltip", null, "12.5k | 0"),
            ("WeightedRewardTooltip", new SimpleWeightedRewardTooltip.Parameter([Chance(coins, 70), Chance(diamonds, 30)], ""),
                "12.5k | 70% | 12500 | 30%"),
            ("RelicTooltip", new RelicBoost(40, relic), "Steel relic | 40% | 3 / 0 | Standard Boost: | 3"),
            ("CultureInfo", null, "Culture | In total | 0 | Needed by buildings | 0 | Available | 0"),
            ("SpellTooltip", spell, "Haste | Quickens."),
        ];

        Assert.All(cases, entry => Assert.Equal(entry.Text, Open(entry.Template, entry.Param).Read()));
        Assert.Empty(Client.Problems);
    }

    private static IRewardChance Chance(Resource resource, int percentage) => Actor.Of<IRewardChance>()
        .Answer("Reward", new ReceiveResourceReward(resource)).Answer("Percentage", percentage).As<IRewardChance>();

    private Node Open(string name, object? param = null)
    {
        var tooltip = Show(DialogHelper.FindTemplate(DialogHelper.TOOLTIPS_TEMPLATE_FOLDER_PATH + name)!.Path);
        var content = tooltip.Require<TooltipContentMediator>();
        content.Init();
        (content as TooltipContentWithParamMediator)?.Init(param);
        Client.Host.RunFrames(2);
        foreach (var other in tooltip.Parent!.Children)
            other.Require<Canvas>().Enabled = other == tooltip;
        Client.Snap($"tooltip-{name}");
        return tooltip;
    }
}
