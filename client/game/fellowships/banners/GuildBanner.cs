using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Fellowships.Banners;

public sealed record GuildBanner(
    GuildBannerShape Shape, GuildBannerColor ShapeColor, GuildBannerSymbol Symbol, GuildBannerColor SymbolColor)
{
    public GuildBanner(GuildBannerVO vo)
        : this(GuildBannerShape.GetShapeById(vo.shapeId), new(vo.shapeColor), GuildBannerSymbol.GetSymbolById(vo.symbolId),
            new(vo.symbolColor))
    {
    }
}
