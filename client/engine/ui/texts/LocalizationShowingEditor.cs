/*
 * Allows labels to be coloured by the validity of their keys in development builds only.
 */
namespace Tessary.Client.Engine.Ui.Texts;

public static class LocalizationShowingEditor
{
    public static bool ShouldHighlightLocalizations() => BuildDefines.IsDevelopment;
}
