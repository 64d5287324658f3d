namespace Tessary.Client.Game.Hud.Indicators;

public interface IIndicatorDetector
{
    /// <summary>The count of a badge: of the resource set of that name, else of that group, else of the id itself.</summary>
    int Detect(IndicatorId id);
}
