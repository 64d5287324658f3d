namespace Tessary.Client.Game.Hud.Indicators;

public interface IIndicatorsModelSetters
{
    /// <summary>Replaces all there were.</summary>
    void SetIndicators(IEnumerable<Indicator> list);
}
