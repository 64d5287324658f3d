/*
 * Holds switches that DebugValueConverter reads during conversion, so changes affect later texts.
 */
namespace Tessary.Client.Core.Libraries.Localization;

public sealed class LocaDebugSettings
{
    public bool ShowLocaFromDevJsont { get; set; }

    public bool ShowTranslationWithKey { get; set; }
}
