namespace Tessary.Client.Core.Frame.Texts;

/// <summary>A developer's aid that colours every amount that went through the number formats.</summary>
public static partial class HighlightAsFormatted
{
    public const string PREFSKEY = "DEBUGFORMATTINGMODE_COLORFORMATTING";

    public static bool IsDebugVisualActive => BuildDefines.IsUIDebugFormattingModeActive && PlayerPrefsHelper.GetBool(PREFSKEY);

    internal static string Highlight(string text, string color) => IsDebugVisualActive ? $"<color={color}>{text}</color>" : text;
}
