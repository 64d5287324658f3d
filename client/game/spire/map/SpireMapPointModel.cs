namespace Tessary.Client.Game.Spire.Map;

public interface ISpireMapPointModelGetter
{
    /// <summary>All points of the map, in the order of the static data. Empty, and reported, for an unknown map.</summary>
    IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointByMapId(string mapId);
}

public interface ISpireMapPointModelSetter
{
    /// <summary>Does nothing if the map has a point of that id already.</summary>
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
