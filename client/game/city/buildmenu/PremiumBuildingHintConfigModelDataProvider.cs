using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Requirements;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IPremiumBuildingHintConfigModelDataProvider
{
    /// <summary>Suggests a premium building if the player lacks population or culture for an upgrade.</summary>
    BuildingHint? GetBuildingHint(ICityEntityConfig nextLevelConfig);
}

public sealed class PremiumBuildingHintConfigModelDataProvider(
    ICityEntityConfigsModelDataProvider configs,
    IOwnPlayerModelDataProvider ownPlayer,
    ICityResearchDataProvider research,
    ICityEntityRequirementsDataProvider means,
    [Inject("elf")] IPremiumBuildingHintConfigModelGetter forElves,
    [Inject("human")] IPremiumBuildingHintConfigModelGetter forHumans) : IPremiumBuildingHintConfigModelDataProvider
{
    public BuildingHint? GetBuildingHint(ICityEntityConfig nextLevelConfig)
    {
        var needs = nextLevelConfig.UpgradeRequirements;
        if (!means.HasEnoughPopulation(needs) && GetBestPremiumConfig(ResourceType.POPULATION) is { } home)
            return new BuildingHint(home, IsMissingPopulation: true);
        return !means.HasEnoughCulture(needs) && GetBestPremiumConfig(ResourceType.CULTURE) is { } sight
            ? new BuildingHint(sight, IsMissingPopulation: false)
            : null;
    }

    private ICityEntityConfig? GetBestPremiumConfig(ResourceType category)
    {
        var hints = ownPlayer.Race == Race.Elves ? forElves : forHumans;
        for (var section = ownPlayer.TechnologySectionIndex; section > 0; section--)
        {
            foreach (var id in hints.GetEntityIds(category, section).AsEnumerable().Reverse())
            {
                if (configs.GetCityEntityConfigForEntityId(id) is { } config && research.IsEntityResearched(config))
                    return config;
            }
        }

        return null;
    }
}
