using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Core.Frame.Settings;

/// <summary>
/// Designer-made values, by name. A feature adds the getters of its own records as extension methods over the three loaders.
/// Whatever is missing comes back as null.
/// </summary>
public interface ISettings
{
    /// <summary>A record under <c>content/settings/configurationobjects</c>. A missing one is reported at every call.</summary>
    T? Load<T>(string name) where T : class;

    /// <summary>A record of a downloaded bundle. A missing one is reported, and looked for again at the next call.</summary>
    T? LoadFromBundle<T>(string name, string bundle, string tag = "") where T : class;

    /// <summary>
    /// A record that may be missing without a report. It ships with the game or, if a bundle is named, is downloaded.
    /// </summary>
    T? LoadOptional<T>(string name, string? bundle = null) where T : class;

    FontColors? GetFontColors();

    GuildMemberColors? GetGuildMemberColors();

    GridColors? GetGridColors();

    ShopHighlightConfig? GetShopHighlightConfig();

    /// <summary>Reads the most used records now, behind a loading screen, instead of at their first use.</summary>
    void LoadSettingsFromDisk();
}

/// <summary>Keeps every record it has found for the rest of the run. Main thread only.</summary>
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
