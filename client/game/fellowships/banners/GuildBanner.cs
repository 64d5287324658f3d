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

    /// <summary>Both colours may be the same.</summary>
    public static GuildBanner GetRandomBanner()
    {
        var chance = Stage.Current.Get<RandomSource>();
        return new GuildBanner(
            chance.Pick(GuildBannerShape.AllShapesInOrder)!, chance.Pick(GuildBannerColor.ALL_COLORS),
            chance.Pick(GuildBannerSymbol.AllSymbolsInOrder)!, chance.Pick(GuildBannerColor.ALL_COLORS));
    }
}
