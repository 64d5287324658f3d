namespace Tessary.Client.Game.Spire;

public interface ISpireMapLevelModelGetter
{
    /// <summary>From the lowest up. None, after a report, for an unknown id.</summary>
    IReadOnlyCollection<ISpireLevelConfig> GetLevelsForMap(string id);
}
