namespace Tessary.Client.Game.Spire;

public interface ISpireMapLevelModelSetter
{
    /// <summary>The first of its number stays.</summary>
    void AddSpireLevel(ISpireLevelConfig config);
}
