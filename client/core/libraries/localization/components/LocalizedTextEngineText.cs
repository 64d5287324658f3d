namespace Tessary.Client.Core.Libraries.Localization.Components;

/// <summary>
/// Writes its text into the label on its node. A label without plural or parameters needs only its own <see cref="Text.Key"/>.
/// </summary>
public sealed class LocalizedTextEngineText : LocalizedText
{
    public override void UpdateComponent()
    {
        Node?.Get<Text>()?.Text = GetTranslatedText();
        base.UpdateComponent();
    }
}
