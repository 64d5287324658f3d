namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>The ancient wonders that the player has or could have.</summary>
public interface IAncientWondersDataProvider : IAncientWondersModelGetter
{
    /// <summary>In the order of the build menu, and each that is built at its present level.</summary>
    List<ICityEntityConfig> GetAncientWonders();

    /// <summary>None, and reported, if the wonder is in another phase.</summary>
    IResearchPhase? GetResearchPhase(string? entityBaseName);

    int CalculateMaxKpToInvest(IResearchPhase? phase);

    bool IsFeatureUnlocked();

    bool ShouldShowAncientWonderHelp();

    bool HasAncientWonder(ICityEntityConfig config);

    /// <summary>The one of any level that stands in the city.</summary>
    ICityEntity? GetExistingAncientWonder(ICityEntityConfig config);

    ICityEntityConfig? GetAncientWonderByBaseName(string baseName);

    ICityEntityConfig? GetAncientWonderAtLevel(ICityEntityConfig config, int level);

    bool HasAnyFavouriteAncientWonders();
}
