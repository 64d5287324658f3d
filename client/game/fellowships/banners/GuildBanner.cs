/*
 * Describes a banner as a shape and a symbol, each with a colour. Shapes and symbols come from
 * fixed lists whose ids are built from running numbers. The constructor for server data finds its
 * parts in those lists by id, while GetRandomBanner picks from them and from the selectable
 * colours. All of these are records, so banners with equal parts are equal.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Fellowships.Banners;

/// <param name="BackendColor">The colour in the form 0xRRGGBB.</param>
public readonly record struct GuildBannerColor(uint BackendColor)
{
    /// <summary>The colours that a player can choose.</summary>
    public static readonly IReadOnlyList<GuildBannerColor> ALL_COLORS =
    [
        .. new uint[]
        {
            0xB50000, 0xDF6A1E, 0xFFC32B, 0x47A834, 0x57A8E5, 0x0D44AC, 0x8B56C7, 0xE546C9, 0xFFFFFF, 0x494949,
        }.Select(color => new GuildBannerColor(color)),
    ];
}

public sealed record GuildBannerShape(string Id, int Number)
{
    public const int NUMBER_OF_SHAPES = 10;

    /// <summary>
    /// Number 1 gives the id "guildbanner01" and number 10 gives "guildbanner10". A shape's index
    /// in the list is its number minus 1.
    /// </summary>
    public static readonly IReadOnlyList<GuildBannerShape> AllShapesInOrder =
        [.. Enumerable.Range(1, NUMBER_OF_SHAPES).Select(number => new GuildBannerShape($"guildbanner{number:00}", number))];

    /// <summary>Returns the first shape if the id is unknown.</summary>
    public static GuildBannerShape GetShapeById(string? id) =>
        AllShapesInOrder.FirstOrDefault(shape => shape.Id == id, AllShapesInOrder[0]);
}

public sealed record GuildBannerSymbol(string Id, int Number)
{
    public const int NUMBER_OF_SYMBOLS = 10;

    /// <summary>
    /// The ids follow the same pattern, from "guildicon01" to "guildicon10", and have to match the
    /// ids in the server data and the sprite settings to be found.
    /// </summary>
    public static readonly IReadOnlyList<GuildBannerSymbol> AllSymbolsInOrder =
        [.. Enumerable.Range(1, NUMBER_OF_SYMBOLS).Select(number => new GuildBannerSymbol($"guildicon{number:00}", number))];

    /// <summary>Returns the first symbol if the id is unknown.</summary>
    public static GuildBannerSymbol GetSymbolById(string? id) =>
        AllSymbolsInOrder.FirstOrDefault(symbol => symbol.Id == id, AllSymbolsInOrder[0]);
}

public sealed record GuildBanner(
    GuildBannerShape Shape, GuildBannerColor ShapeColor, GuildBannerSymbol Symbol, GuildBannerColor SymbolColor)
{
    /// <summary>
    /// An unknown shape or symbol id becomes the first entry of its list, but colours are taken as
    /// they come, even if they are not in ALL_COLORS.
    /// </summary>
    public GuildBanner(GuildBannerVO vo)
        : this(GuildBannerShape.GetShapeById(vo.shapeId), new(vo.shapeColor), GuildBannerSymbol.GetSymbolById(vo.symbolId),
            new(vo.symbolColor))
    {
    }

    /// <summary>The shape and the symbol can get the same colour.</summary>
    public static GuildBanner GetRandomBanner()
    {
        // The four picks are made separately from lists that are never empty, so there is always a
        // shape and a symbol to choose.
        var chance = Stage.Current.Get<RandomSource>();
        return new GuildBanner(
            chance.Pick(GuildBannerShape.AllShapesInOrder)!, chance.Pick(GuildBannerColor.ALL_COLORS),
            chance.Pick(GuildBannerSymbol.AllSymbolsInOrder)!, chance.Pick(GuildBannerColor.ALL_COLORS));
    }
}
