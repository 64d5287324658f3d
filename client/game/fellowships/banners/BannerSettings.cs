/*
 * Adds getters for the banner colours, shapes and symbols to ISettings; each loads a configuration
 * object by name and can return null. The shape and symbol objects turn their text keys into
 * banner records.
 */
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Fellowships.Banners;

public sealed class GuildBannerShapes : SpriteConfigurationObject<GuildBannerShape, string>
{
    /// <summary>
    /// An unknown key does not fail but becomes the first shape.
    /// </summary>
    protected override GuildBannerShape DeserializeKey(string key) => GuildBannerShape.GetShapeById(key);
}

public sealed class GuildBannerSymbols : SpriteConfigurationObject<GuildBannerSymbol, string>
{
    protected override GuildBannerSymbol DeserializeKey(string key) => GuildBannerSymbol.GetSymbolById(key);
}

public static class BannerSettings
{
    extension(ISettings settings)
    {
        public GuildBannerColors? GetGuildBannerColors() => settings.Load<GuildBannerColors>(nameof(GuildBannerColors));

        public GuildBannerShapes? GetGuildBannerShapes() => settings.Load<GuildBannerShapes>(nameof(GuildBannerShapes));

        // The symbols are loaded under a name that differs from their type, so nameof would not
        // work here.
        public GuildBannerSymbols? GetGuildBannerSymbols() => settings.Load<GuildBannerSymbols>("GuildBannerIcons");
    }
}
