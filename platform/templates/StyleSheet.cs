namespace Tessary.Platform.Templates;

/// <summary>
/// The named values and styles from all files in <c>styles/</c>. A missing name is looked up in the fallback library.
/// </summary>
public sealed class StyleSheet
{
    private readonly Dictionary<string, Markup> values = [], styles = [];
    private readonly AssetLibrary library;

    private StyleSheet(AssetLibrary library)
    {
        this.library = library;
        var entries = library.Source.List("styles").Select(file => Markup.Read(library, file))
            .Where(sheet => sheet is { IsBroken: false }).SelectMany(sheet => sheet!.Children);
        foreach (var entry in entries)
        {
            if (entry["name"] is not { } name || entry.Name is not ("Value" or "Style"))
                entry.Place.Report("expected <Value name=… value=…> or <Style name=…>");
            else if (!(entry.Name == "Value" ? values : styles).TryAdd(name, entry))
                entry.Place.Report($"\"{name}\" is defined twice");
        }
    }

    private StyleSheet? Fallback => library.Fallback is { } fallback ? Of(fallback) : null;

    public static StyleSheet Of(AssetLibrary library) => library.Keep("", static (library, _) => new StyleSheet(library))!;

    /// <summary>
    /// Gets the settings of one or more styles, whose names are separated by spaces. Later styles override earlier ones.
    /// </summary>
    internal IEnumerable<Setting> Settings(string names, Place usedAt, int depth = 0) =>
        names.Split(' ', StringSplitOptions.RemoveEmptyEntries).SelectMany(name =>
        {
            if (depth < 20 && styles.TryGetValue(name, out var style))
                return Settings(style["based-on"] ?? "", style.Place, depth + 1)
                    .Concat(style.Without("name", "based-on").Settings);
            if (Fallback is { } fallback)
                return fallback.Settings(name, usedAt);
            usedAt.Report($"style=\"{name}\": there is no such style, or it is based on itself");
            return [];
        });

    /// <summary>
    /// Returns the named value for a text like <c>@name</c>. A text that begins with <c>@@</c> loses the first @. Other texts
    /// stay the same.
    /// </summary>
    internal string Resolve(string text, int depth = 0) => text switch
    {
        ['@', '@', ..] => text[1..],
        ['@', .. var name] when depth < 20 && values.TryGetValue(name, out var entry) => Resolve(entry["value"] ?? "", depth + 1),
        ['@', ..] => Fallback?.Resolve(text) ?? throw new FormatException($"there is no value {text}"),
        _ => text,
    };
}
