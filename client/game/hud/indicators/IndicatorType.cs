namespace Tessary.Client.Game.Hud.Indicators;

public enum IndicatorType
{
    /// <summary>The badge shows the count.</summary>
    NUMBER,

    /// <summary>The badge shows an exclamation mark instead of the count.</summary>
    SYMBOL,
}
