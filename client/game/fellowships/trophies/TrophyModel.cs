namespace Tessary.Client.Game.Fellowships.Trophies;

public interface ITrophyModelDataProvider
{
    /// <summary>Reports an error and returns null if the trophy is unknown.</summary>
    ITrophyConfig? GetTrophyConfig(TrophyType type, string id);

    List<ITrophyConfig> GetOrderedTrophyConfigs(TrophyType type);

    /// <summary>
    /// Returns the best trophy that a fellowship wins with its points. Returns null if the points are too few for any trophy.
    /// </summary>
    ITrophyConfig? GetTrophyConfigForPoints(TrophyType type, int points);
}

public interface ITrophyModelSetter
{
    /// <summary>Replaces all trophies of a type. The keys are the ids of the trophies.</summary>
    void SetTrophyConfigs(TrophyType type, Dictionary<string, ITrophyConfig> configs);
}

public sealed class TrophyModel : InvalidatableModel, ITrophyModelSetter, ITrophyModelDataProvider
{
    private readonly Dictionary<TrophyType, Dictionary<string, ITrophyConfig>> trophyConfigs = [];

    public void SetTrophyConfigs(TrophyType type, Dictionary<string, ITrophyConfig> configs) => trophyConfigs[type] = configs;

    public ITrophyConfig? GetTrophyConfig(TrophyType type, string id)
    {
        var config = Of(type).GetValueOrDefault(id);
        if (config is null)
            ErrorTracking.RecordException("TrophyConfigNullReferenceException", $"No trophy config found for {type} and {id}");
        return config;
    }

    public List<ITrophyConfig> GetOrderedTrophyConfigs(TrophyType type) => [.. Of(type).Values.OrderBy(config => config.Order)];

    public ITrophyConfig? GetTrophyConfigForPoints(TrophyType type, int points) =>
        Of(type).Values.Where(config => config.Requirement <= points).MaxBy(config => config.Requirement);

    public override void Invalidate() => trophyConfigs.Clear();

    private Dictionary<string, ITrophyConfig> Of(TrophyType type)
    {
        if (trophyConfigs.TryGetValue(type, out var configs))
            return configs;
        ErrorTracking.RecordException("TrophyConfigNullReferenceException", $"No trophy configs found for {type}");
        return [];
    }
}
