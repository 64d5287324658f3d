namespace Tessary.Client.Game.Fellowships.Trophies;

public interface ITrophyModelDataProvider
{
    /// <summary>None, and reported, if it is not known.</summary>
    ITrophyConfig? GetTrophyConfig(TrophyType type, string id);

    List<ITrophyConfig> GetOrderedTrophyConfigs(TrophyType type);

    /// <summary>The highest level that so many points reach.</summary>
    ITrophyConfig? GetTrophyConfigForPoints(TrophyType type, int points);
}
