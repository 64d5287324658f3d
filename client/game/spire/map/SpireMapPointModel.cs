namespace Tessary.Client.Game.Spire.Map;

public interface ISpireMapPointModelGetter
{
    /// <summary>The points in the order of the static data. Logs an error and returns an empty list for an unknown map.</summary>
    IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointByMapId(string mapId);
}

public interface ISpireMapPointModelSetter
{
    /// <summary>Does nothing if the map already has a point with this id.</summary>
    void AddSpireMapPointConfig(ISpireMapPointConfig config);
}

public sealed class SpireMapPointModel : InvalidatableModel, ISpireMapPointModelGetter, ISpireMapPointModelSetter
{
    private readonly Dictionary<string, List<ISpireMapPointConfig>> maps = [];

    public IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointByMapId(string mapId)
    {
        if (maps.TryGetValue(mapId, out var points))
            return points;
        ErrorTracking.RecordException("NullSpireMapPointForMapId", $"No Spire Map Point Configs found for mapId: {mapId}");
        return [];
    }

    public void AddSpireMapPointConfig(ISpireMapPointConfig config)
    {
        if (!maps.TryGetValue(config.MapId, out var points))
            maps[config.MapId] = points = [];
        if (!points.Exists(point => point.Id == config.Id))
            points.Add(config);
    }

    public override void Invalidate() => maps.Clear();
}
