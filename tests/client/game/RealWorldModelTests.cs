/*
 * Checks the core models and the rows of building information after a guest has started against
 * the real world. The guest owns the client, and the tests ask its services for configurations and
 * infos. Some first change the world or a model, so that the expected rows follow from known
 * amounts. Expected texts are derived from the configurations where possible, and the rest are
 * written out.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.BasicValues;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Tests.Game;

/// <summary>The models as a guest's start fills them from the real world.</summary>
public sealed class RealWorldModelTests : IDisposable
{
    private readonly Core.Accounts.Player guest = Core.Accounts.Player.Guest();

    private TestClient Client => guest.Client;

    private IResourceModelDataProvider Resources => Client.Get<IResourceModelDataProvider>();

    public void Dispose() => guest.Dispose();

    [Fact]
    public void The_start_fills_the_models_and_the_world_keeps_them_current()
    {
        var player = Client.Get<IOwnPlayerModelDataProvider>();
        var coins = Resources.GetResourceByType(ResourceType.MONEY);
        var population = Client.Get<IPopulationModelDataGetter>();

        Assert.True(player.Race!.IsMainRace());
        // At least one coin, and no more than the storage holds; a missing cap fails as well.
        Assert.InRange(coins, 1, Resources.GetCapForResource(ResourceType.MONEY)!.Value);
        Assert.Contains(ResourceType.MARBLE, Resources.GetPurchasableResources());
        Assert.Equal(population.AvailablePopulation, Resources.GetResourceByType(ResourceType.POPULATION));
        Assert.InRange(Client.Get<IPopulationModelDataProvider>().GetResidencePopulation(), 1, population.TotalPopulation);
        Assert.True(Client.Get<IFeatureModelDataProvider>().AreFeatureFlagsLoaded());
        Assert.NotNull(Client.Get<ISettingsModelDataProvider>().GetCurrentSettingsAsVO());
        Assert.True(Client.Get<IBasicValuesModelDataProvider>().GetContributionsOverviewLimit() > 0);

        // The grant happens in the world alone. The refresh asks for the new amount, and the wait
        // lets the answer arrive.
        Client.World.Grant(player.Id, "money", 11);
        Client.Get<ResourceRefreshCommand>().Execute();

        Client.RunUntil(() => Resources.GetResourceByType(ResourceType.MONEY) == coins + 11);
        Assert.Empty(Client.Problems);
    }

    [Fact]
    public void Every_building_and_good_can_be_shown()
    {
        var infos = Client.Get<IResourceInfoDataProvider>();
        var goods = Client.Get<IGoodsInfoDataProvider>();
        var configs = Client.Get<ICityEntityConfigsModelDataProvider>();
        // Adds the configurations that share a base name to those listed, so that further levels
        // are covered, and drops the duplicates.
        var levels = configs.GetAllCityEntitiesConfigs().Concat(configs.GetAllCityEntitiesConfigs()
            .SelectMany(config => configs.GetEntityConfigsForBaseName(config.BaseEntityName))).Distinct();

        // The list is filled at once, so problems raised while making rows are recorded before the
        // check below reads them.
        List<IResourceInfo> rows =
        [
            .. levels.SelectMany(config => (IResourceInfo[])
            [
                .. infos.GetRequirementInfos(config),
                .. infos.GetInventoryRequirements(config),
                .. infos.GetResourceInfosWithAvailability(config.GetResourceCosts()),
                .. infos.GetBenefits(config),
                .. Client.Get<IResourceInfoFactory>().CreateResourceInfosForBenefit(config, resolveRandomProductions: true),
            ]),
            .. Resources.GetResourceSet(ResourceSetId.ALL_GOODS).Select(goods.GetGoodsInfo),
            .. Client.Get<IRelicInfoDataProvider>().GetRelicsInfo(),
        ];

        // Comparing with an empty text makes a failure print the distinct problems.
        Assert.Equal("", string.Join('\n', Client.Problems.Distinct()));
        Assert.All(rows, row => Assert.NotNull(row.Sprite));
    }

    [Fact]
    public void A_buildings_rows_come_in_their_order()
    {
        var infos = Client.Get<IResourceInfoDataProvider>();
        var configs = Client.Get<ICityEntityConfigsModelDataProvider>();
        var marble = configs.GetCityEntityConfigForEntityId("G_Humans_Marble_1")!;
        var people = marble.Requirements.Population;
        // Leaves one less than the building needs, so the population row is the one that cannot be
        // met. The with expression makes a copy, so the requirement keeps its value.
        Client.Get<IResourcesModelSetters>().UpdateResource(people with { Value = people.Value - 1 });

        var needs = infos.GetRequirementInfos(marble);

        Assert.Equal([TimeOf(marble), "1", "3x3", "Yes", $"{people.Value}"], needs.Select(row => row.InfoText));
        // From the third row on, just the last one, the population, is in the negative colour. The
        // first two are not looked at.
        Assert.Equal(needs[^1], Assert.Single(needs[2..], IsRed));
        // The inventory shows the same rows without the construction time.
        Assert.Equal(needs[1..].Select(row => row.InfoText), infos.GetInventoryRequirements(marble).Select(row => row.InfoText));
        Assert.Equal("Marble", infos.GetBenefits(marble)[^1].Name);
    }

    [Fact]
    public void An_upgrade_lists_only_what_it_needs_in_addition()
    {
        var configs = Client.Get<ICityEntityConfigsModelDataProvider>();
        var workshop =
            Client.Get<ICityEntitiesModelDataProvider>().CityEntities.First(entity => entity.ConfigId.Contains("Workshop"));
        var next = configs.GetCityEntityByLevel(workshop.CityEntityConfig, 15)!;
        // Plays the workshop after its upgrade: it is given the level 15 configuration as its
        // answer and nothing else.
        var upgraded = Actor.Of<ICityEntity>().Answer("CityEntityConfig", next).As<ICityEntity>();
        var (people, culture) = (next.UpgradeRequirements.Population.Value, next.UpgradeRequirements.Culture.Value);

        var needs = Client.Get<IResourceInfoDataProvider>().GetRequirementInfoDifference(workshop, upgraded);

        // Were the full and the additional population equal, the next check could not tell which
        // of them is listed.
        Assert.NotEqual(next.Requirements.Population.Value, people);
        // Time, size and the additional amounts come first, in this order; rows after the fifth
        // are not checked.
        Assert.Equal([TimeOf(next), "1", "2x2", $"{people}", $"{culture}"], needs.Take(5).Select(row => row.InfoText));
        Assert.Equal("", string.Join('\n', Client.Problems));
    }

    /// <summary>
    /// Uses the client's own formatting, so the expected text follows its display of times.
    /// </summary>
    private static string TimeOf(ICityEntityConfig config) => TimeFormatting.GetRunningTimeDisplay(config.ConstructionTime);

    /// <summary>
    /// Red means the negative font colour from the client's settings, not a fixed value.
    /// </summary>
    private bool IsRed(IResourceInfo row) => row.TextColor == Client.Get<ISettings>().GetFontColors()!.Negative;
}
