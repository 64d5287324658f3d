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

    /// <summary>A record that need not exist, shipped or, with a bundle, listed in a manifest. Nothing is reported.</summary>
    T? LoadOptional<T>(string name, string? bundle = null) where T : class;

    FontColors? GetFontColors();

    GuildMemberColors? GetGuildMemberColors();

    GridColors? GetGridColors();

    ShopHighlightConfig? GetShopHighlightConfig();

    /// <summary>Reads the most used records now, behind a loading screen, instead of at their first use.</summary>
    void LoadSettingsFromDisk();
}
