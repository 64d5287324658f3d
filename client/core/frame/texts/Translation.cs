namespace Tessary.Client.Core.Frame.Texts;

/// <summary>
/// The text of a key such as "AW|Rune Shards: %s" in the current language. Instance code writes <c>this._(key)</c>.
/// </summary>
public static class Translation
{
    /// <summary>Fills in nothing: placeholders stay.</summary>
    public static string Of(string? key) => LocalizationService.Instance.GetText(key);

    /// <summary>The count is the only parameter and also chooses the plural form.</summary>
    public static string Of(string? key, int count) => LocalizationService.Instance.GetText(key, [count], count);

    public static string Of(string? key, params ReadOnlySpan<object?> parameters) =>
        LocalizationService.Instance.GetText(key, parameters);
}
