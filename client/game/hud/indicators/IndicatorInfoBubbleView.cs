namespace Tessary.Client.Game.Hud.Indicators;

public abstract class AbstractIndicatorInfoView : Component
{
    public abstract void SetValue(string? text);
}

/// <summary>A badge that is hidden while its value is empty or zero. A label that shows the value is optional.</summary>
public sealed class IndicatorInfoBubbleView : AbstractIndicatorInfoView
{
    private const string ZERO_VALUE = "0";

    [Wired] private readonly Text? badgeText;

    public override void SetValue(string? text)
    {
        badgeText?.Text = text;
        Node.SetActive(!string.IsNullOrEmpty(text) && text.Trim() != ZERO_VALUE);
    }
}
