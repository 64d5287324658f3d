namespace Tessary.Client.Game.Spire.Progress;

public interface ISpireCrystalSetModelGetter
{
    /// <summary>The crystals of the map, sorted by level and then by point.</summary>
    IReadOnlyList<ISpireCrystalConfig> GetOrderedCrystals(string mapId);

    /// <summary>Logs an error and returns null if there is no crystal at this point.</summary>
    ISpireCrystalConfig? GetCrystal(string mapId, int level, int pointId);
}

public interface ISpireCrystalSetModelSetter
{
    /// <summary>Does nothing if the map already has crystals. Of two crystals at the same point, the later one is used.</summary>
    void AddSpireCrystalSet(string mapId, IEnumerable<ISpireCrystalConfig> crystals);
}

public sealed class SpireCrystalSetModel : InvalidatableModel, ISpireCrystalSetModelGetter, ISpireCrystalSetModelSetter
{
    private readonly Dictionary<string, List<ISpireCrystalConfig>> sets = [];

    public IReadOnlyList<ISpireCrystalConfig> GetOrderedCrystals(string mapId) => sets.GetValueOrDefault(mapId) ?? [];

    public ISpireCrystalConfig? GetCrystal(string mapId, int level, int pointId)
    {
        var ofLevel = GetOrderedCrystals(mapId).Where(crystal => crystal.Level == level).ToList();
        if (ofLevel.Count == 0)
            ErrorTracking.RecordException("NoCrystalDefinedForLevel", $"There is no crystal definition for {level}");
        else if (ofLevel.Find(crystal => crystal.PointId == pointId) is { } found)
            return found;
        else
            ErrorTracking.RecordException(
                "NoCrystalDefinedForPoint", $"There is no crystal definition in Level {level} for point ${pointId}");
        return null;
    }

    public void AddSpireCrystalSet(string mapId, IEnumerable<ISpireCrystalConfig> crystals) => sets.TryAdd(
        mapId,
        [.. crystals.GroupBy(crystal => (crystal.Level, crystal.PointId)).OrderBy(point => point.Key)
            .Select(point => point.Last())]);

    public override void Invalidate() => sets.Clear();
}
