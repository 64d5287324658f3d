namespace Tessary.Platform.Templates;

/// <summary>The named values and styles of all files in <c>styles/</c>, and of the library's fallback.</summary>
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

    /// <summary>
    /// A named value, for code that draws by hand: <c>Value&lt;Color&gt;("ink")</c>. It is parsed at every call.
    /// </summary>
    public T Value<T>(string name) => (T)new ValueReader(library).FromText(typeof(T), $"@{name}")(null)!;

    public bool HasStyle(string name) => styles.ContainsKey(name) || (Fallback?.HasStyle(name) ?? false);

    /// <summary>Sets a style's values on the components that a living node has. Its placement is left alone.</summary>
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

    /// <summary>The settings of the styles in a blank-separated list, later ones last.</summary>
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

    /// <summary>What <c>@name</c> stands for; <c>@@</c> is a plain @, and any other text stands for itself.</summary>
    internal string Resolve(string text, int depth = 0) => text switch
    {
        ['@', '@', ..] => text[1..],
        ['@', .. var name] when depth < 20 && values.TryGetValue(name, out var entry) => Resolve(entry["value"] ?? "", depth + 1),
        ['@', ..] => Fallback?.Resolve(text) ?? throw new FormatException($"there is no value {text}"),
        _ => text,
    };
}
