using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Fellowships.Banners;

public sealed class GuildBannerShapes : SpriteConfigurationObject<GuildBannerShape, string>
{
    protected override GuildBannerShape DeserializeKey(string key) => GuildBannerShape.GetShapeById(key);
}
