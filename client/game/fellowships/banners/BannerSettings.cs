using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Fellowships.Banners;

public static class BannerSettings
{
    extension(ISettings settings)
    {
        public GuildBannerColors? GetGuildBannerColors() => settings.Load<GuildBannerColors>(nameof(GuildBannerColors));

        public GuildBannerShapes? GetGuildBannerShapes() => settings.Load<GuildBannerShapes>(nameof(GuildBannerShapes));

        public GuildBannerSymbols? GetGuildBannerSymbols() => settings.Load<GuildBannerSymbols>("GuildBannerIcons");
    }
}
