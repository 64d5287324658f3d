using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Fellowships.Banners;

public sealed class GuildBannerSymbols : SpriteConfigurationObject<GuildBannerSymbol, string>
{
    protected override GuildBannerSymbol DeserializeKey(string key) => GuildBannerSymbol.GetSymbolById(key);
}
