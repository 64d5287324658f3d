using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Core.Frame.Settings;

/// <summary>
/// Loads settings records by their names. If a record is missing, the result is null. Features add getters for their own records
/// as extension methods.
/// </summary>
public interface ISettings
{
    /// <summary>
    /// Loads a record from <c>content/settings/configurationobjects</c>. Every call for a missing record reports an error.
    /// </summary>
    T? Load<T>(string name) where T : class;

    /// <summary>Loads a record from an asset bundle. Every call for a missing record reports an error.</summary>
    T? LoadFromBundle<T>(string name, string bundle, string tag = "") where T : class;

    /// <summary>
    /// Loads a record, but reports no error if it is missing. Without a bundle, looks among the records that ship with the game.
    /// </summary>
    T? LoadOptional<T>(string name, string? bundle = null) where T : class;

    FontColors? GetFontColors();

    GuildMemberColors? GetGuildMemberColors();

    GridColors? GetGridColors();

    ShopHighlightConfig? GetShopHighlightConfig();

    /// <summary>Loads the most used settings records in advance, while a loading screen is shown.</summary>
    void LoadSettingsFromDisk();
}

/// <summary>Keeps each loaded settings record in memory until the program ends. For the main thread only.</summary>
public sealed class ScriptableObjectSettings(Lazy<IAllAssetsProvider> allAssetsProvider) : ISettings
{
    private const string PATH = "ConfigurationObjects/";

    private readonly Dictionary<(string Tag, string Place, string Name), object> cache = [];

    public T? Load<T>(string name) where T : class
    {
        if (Shipped<T>(name) is { } found)
            return found;
        ContentMistakes.Report($"{AssetLibrary.FileOf("settings", PATH + name, ".xml")} is missing or damaged");
        return ReportMissing<T>(name, PATH, "");
    }

    public T? LoadFromBundle<T>(string name, string bundle, string tag = "") where T : class =>
        Bundled<T>(name, bundle, tag) ?? ReportMissing<T>(name, bundle, tag);

    public T? LoadOptional<T>(string name, string? bundle = null) where T : class =>
        bundle is null
            ? Shipped<T>(name)
            : allAssetsProvider.Value.IsAssetInManifest(name, bundle) ? Bundled<T>(name, bundle, "") : null;

    public FontColors? GetFontColors() => Load<FontColors>("FontColors");

    public GuildMemberColors? GetGuildMemberColors() => Load<GuildMemberColors>("GuildMemberColors");

    public GridColors? GetGridColors() => Load<GridColors>("GridColors");

    public ShopHighlightConfig? GetShopHighlightConfig() => Load<ShopHighlightConfig>("ShopHighlightConfig");

    public void LoadSettingsFromDisk()
    {
        GetFontColors();
        GetGridColors();
        GetShopHighlightConfig();
    }

    private static T? ReportMissing<T>(string name, string place, string tag) where T : class
    {
        ErrorTracking.RecordException(
            "ScriptableObjectNotFound", $"Could not load {name} from {place} of type {typeof(T).FullName} and tag {tag}");
        return null;
    }

    private T? Shipped<T>(string name) where T : class =>
        cache.TryGetValue(("", PATH, name), out var known)
            ? known as T
            : Keep(("", PATH, name), Stage.Current.Assets.LoadSettings<T>(PATH + name));

    private T? Bundled<T>(string name, string bundle, string tag) where T : class =>
        cache.TryGetValue((tag, bundle, name), out var known)
            ? known as T
            : Keep((tag, bundle, name), allAssetsProvider.Value.GetAsset<T>(name, bundle, tag));

    private T? Keep<T>((string, string, string) key, T? found) where T : class
    {
        if (found is not null)
            cache[key] = found;
        return found;
    }
}
