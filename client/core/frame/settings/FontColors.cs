/*
 * Holds the text colours from the "FontColors" settings record. ScriptableObjectSettings loads it
 * ahead of use and hands the same instance to each caller, and the init setters keep callers from
 * changing it.
 */
namespace Tessary.Client.Core.Frame.Settings;

public sealed class FontColors
{
    public Color White { get; init; }

    public Color Dark { get; init; }

    public Color DarkGrey { get; init; }

    public Color Negative { get; init; }

    public Color BrightNegative { get; init; }

    public Color Boosted { get; init; }

    public Color LightGreen { get; init; }

    public Color ExtraLightGreen { get; init; }

    public Color LightRed { get; init; }

    public Color ChatOwnMessage { get; init; }

    public Color ChatOtherMessage { get; init; }

    public Color ChatOutboundMessage { get; init; }
}
