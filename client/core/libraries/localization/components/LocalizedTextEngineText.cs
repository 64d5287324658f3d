namespace Tessary.Client.Core.Libraries.Localization.Components;

/// <summary>
/// Shows the translated text in the label on the same node. A text without plural or parameters does not need this component: set
/// the label's <see cref="Text.Key"/> instead.
/// </summary>
public sealed class LocalizedTextEngineText : LocalizedText
{
    public override void UpdateComponent()
    {
        Node?.Get<Text>()?.Text = GetTranslatedText();
        base.UpdateComponent();
    }
}
