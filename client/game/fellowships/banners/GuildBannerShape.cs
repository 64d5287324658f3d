namespace Tessary.Client.Game.Fellowships.Banners;

public sealed record GuildBannerShape(string Id, int Number)
{
    public const int NUMBER_OF_SHAPES = 10;

    public static readonly IReadOnlyList<GuildBannerShape> AllShapesInOrder =
        [.. Enumerable.Range(1, NUMBER_OF_SHAPES).Select(number => new GuildBannerShape($"guildbanner{number:00}", number))];

    /// <summary>An unknown id gives the first shape.</summary>
    public static GuildBannerShape GetShapeById(string? id) =>
        AllShapesInOrder.FirstOrDefault(shape => shape.Id == id, AllShapesInOrder[0]);
}
