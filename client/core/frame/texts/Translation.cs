namespace Tessary.Client.Core.Frame.Texts;

/// <summary>
/// Translates keys such as "AW|Rune Shards: %s" into the current language. Objects can also call <c>this._(key)</c>.
/// </summary>
public static class Translation
{
    /// <summary>Leaves placeholders such as "%s" in the text.</summary>
    public static string Of(string? key) => LocalizationService.Instance.GetText(key);

    /// <summary>Fills in the count, which also decides between singular and plural.</summary>
    public static string Of(string? key, int count) => LocalizationService.Instance.GetText(key, [count], count);

    public static string Of(string? key, params ReadOnlySpan<object?> parameters) =>
        LocalizationService.Instance.GetText(key, parameters);
}
