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

    /// <summary>The styles that ship with the program.</summary>
    public static StyleSheet Shipped => Of(Stage.Current.Assets);

    private StyleSheet? Fallback => library.Fallback is { } fallback ? Of(fallback) : null;

    public static StyleSheet Of(AssetLibrary library) => library.Keep("", static (library, _) => new StyleSheet(library))!;

    /// <summary>Gets a named value, for example <c>Value&lt;Color&gt;("ink")</c>. Every call parses the value again.</summary>
    public T Value<T>(string name) => (T)new ValueReader(library).FromText(typeof(T), $"@{name}")(null)!;

    public bool HasStyle(string name) => styles.ContainsKey(name) || (Fallback?.HasStyle(name) ?? false);

    /// <summary>Applies a style to the components of an existing node. The position and size of the node stay the same.</summary>
    public void Apply(Node node, string style)
    {
        var reader = new ValueReader(library);
        foreach (var setting in Settings(style, new Place("styles", 0)))
        {
            foreach (var component in node.Components)
            {
                if (setting.Owner is { } owner && !Member.IsNamed(component.GetType(), owner))
                    continue;
                if (Member.Find(component.GetType(), setting.MemberName) is not { } member)
                    continue;
                setting.Try(() => member.Set(component, reader.Read(member.Type, setting)(null)));
                break;
            }
        }
    }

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
