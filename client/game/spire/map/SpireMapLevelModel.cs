namespace Tessary.Client.Game.Spire.Map;

public interface ISpireMapLevelModelGetter
{
    /// <summary>The levels of a map, from the lowest up. Logs an error and returns an empty list for an unknown id.</summary>
    IReadOnlyCollection<ISpireLevelConfig> GetLevelsForMap(string id);
}

public interface ISpireMapLevelModelSetter
{
    /// <summary>Does nothing if the map already has a level with this number.</summary>
    void AddSpireLevel(ISpireLevelConfig config);
}

public sealed class SpireMapLevelModel : InvalidatableModel, ISpireMapLevelModelGetter, ISpireMapLevelModelSetter
{
    private readonly Dictionary<string, SortedList<int, ISpireLevelConfig>> spires = [];

    public IReadOnlyCollection<ISpireLevelConfig> GetLevelsForMap(string id)
    {
        if (spires.TryGetValue(id, out var levels))
            return levels.Values.AsReadOnly();
        ErrorTracking.RecordException("NullSpireMapLevelConfigException", $"No level configs found for map id {id}");
        return [];
    }

    public void AddSpireLevel(ISpireLevelConfig config)
    {
        if (!spires.TryGetValue(config.Id, out var levels))
            spires[config.Id] = levels = [];
        levels.TryAdd(config.Level, config);
    }

    public override void Invalidate() => spires.Clear();
}
