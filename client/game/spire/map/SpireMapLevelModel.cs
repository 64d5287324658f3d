namespace Tessary.Client.Game.Spire.Map;

public interface ISpireMapLevelModelGetter
{
    /// <summary>From the lowest up. Empty, and reported, for an unknown id.</summary>
    IReadOnlyCollection<ISpireLevelConfig> GetLevelsForMap(string id);
}

public interface ISpireMapLevelModelSetter
{
    /// <summary>Does nothing if there is a level of that number already.</summary>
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
