namespace Tessary.Client.Game.Spire;

public interface ISpireMapPointModelGetter
{
    /// <summary>All points of the map, in the order of the static data. None, after a report, of an unknown map.</summary>
    IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointByMapId(string mapId);
}
