/*
 * Remembers the label's colours at the first use of either method and restores them on reset.
 * Later changes by other code are not remembered, and a reset overwrites them.
 */
namespace Tessary.Client.Engine.Ui.Texts;

/// <summary>Switches a label and its shadow between their normal colours and alternative ones.</summary>
public sealed class AlternativeTextColor : Component
{
    [Wired] private readonly Color alternativeColor = Color.Black, alternativeShadowColor = Color.Black;
    [Wired] private readonly Text textComponent = null!;

    private (Color Text, Color Shadow)? original;

    private (Color Text, Color Shadow) Original => original ??= (textComponent.Color, textComponent.ShadowColor);

    public void ApplyAlternativeColor()
    {
        // Reads Original before the label is recoloured, or else the alternative colour would be
        // remembered as the normal one. A fully transparent shadow stays invisible.
        var shadow = Original.Shadow.A > 0 ? alternativeShadowColor : Color.Clear;
        textComponent.Color = alternativeColor;
        textComponent.ShadowColor = shadow;
    }

    public void ResetColor()
    {
        textComponent.Color = Original.Text;
        textComponent.ShadowColor = Original.Shadow;
    }
}
