using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Core.Frame.Texts;

/// <summary>A debugging aid that colours formatted amounts, such as "12.3k".</summary>
public static class HighlightAsFormatted
{
    public const string PREFSKEY = "DEBUGFORMATTINGMODE_COLORFORMATTING";

    public static bool IsDebugVisualActive => BuildDefines.IsUIDebugFormattingModeActive && PlayerPrefsHelper.GetBool(PREFSKEY);

    /// <summary>
    /// If <see cref="IsDebugVisualActive"/>, turns on rich text in all labels, because amounts are coloured with rich-text tags.
    /// </summary>
    public static void StartScanning()
    {
        if (!IsDebugVisualActive)
            return;
        ModifyAllLoadedSceneNodes.Register(
            root => root.GetAllInChildren<Text>(includeInactive: true).ForEach(label => label.RichText = true));
    }

    internal static string Highlight(string text, string color) => IsDebugVisualActive ? $"<color={color}>{text}</color>" : text;
}
