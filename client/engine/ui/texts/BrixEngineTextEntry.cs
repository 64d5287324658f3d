/*
 * Colours a localised label by whether its key is valid, each time its text is set while the debug
 * flag is on. HighlightLocalization can also be called directly, without that flag, but it has an
 * effect only in a development build.
 */
using Tessary.Client.Core.Libraries.Localization.Components;

namespace Tessary.Client.Engine.Ui.Texts;

public static class LocalizationShowingEditor
{
    public static bool ShouldHighlightLocalizations() => BuildDefines.IsDevelopment;
}

public sealed class BrixEngineTextEntry : EngineTextEntry
{
    /// <summary>
    /// Green marks a valid key, and magenta an invalid one.
    /// </summary>
    private static readonly Color CORRECT_COLOR = new(0, 1, 0, 1), INCORRECT_COLOR = new(1, 0, 1, 1);

    public override void SetText(string text)
    {
        if (BuildDefines.IsShowingDebugLocalizationInfo)
            HighlightLocalization();
        base.SetText(text);
    }

    public void HighlightLocalization()
    {
        if (LocalizationShowingEditor.ShouldHighlightLocalizations())
            Text?.Color = LocalizationService.Instance.IsValidKey(Key) ? CORRECT_COLOR : INCORRECT_COLOR;
    }
}
