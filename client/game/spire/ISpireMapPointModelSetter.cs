namespace Tessary.Client.Game.Spire;

public interface ISpireMapPointModelSetter
{
    /// <summary>The first with an id stays.</summary>
    void AddSpireMapPointConfig(ISpireMapPointConfig config);
}
