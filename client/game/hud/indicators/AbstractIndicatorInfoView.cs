/*
 * Lets badge views of different kinds take their value as text.
 */
namespace Tessary.Client.Game.Hud.Indicators;

public abstract class AbstractIndicatorInfoView : Component
{
    public abstract void SetValue(string? text);
}
