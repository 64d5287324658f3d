namespace Tessary.Client.Game.Spire;

public interface ISpireMapPointConfig
{
    SpireMapPointSize Size { get; }
}
