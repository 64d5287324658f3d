/*
 * Connects a TextEntry to a Text label, so that a MultiLocalizationComponent can check and fill
 * that label.
 */
namespace Tessary.Client.Core.Libraries.Localization.Components;

public class EngineTextEntry : TextEntry
{
    public Text? Text { get; set; }

    public override string GetName() => Text.OrNull()?.Node.Name ?? "";

    public override bool IsTextSet() => Text.IsAlive();

    public override void SetText(string text) => Text?.Text = text;
}
