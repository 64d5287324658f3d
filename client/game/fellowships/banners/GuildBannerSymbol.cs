namespace Tessary.Client.Game.Fellowships.Banners;

public sealed record GuildBannerSymbol(string Id, int Number)
{
    public const int NUMBER_OF_SYMBOLS = 10;

    public static readonly IReadOnlyList<GuildBannerSymbol> AllSymbolsInOrder =
        [.. Enumerable.Range(1, NUMBER_OF_SYMBOLS).Select(number => new GuildBannerSymbol($"guildicon{number:00}", number))];

    /// <summary>An unknown id gives the first symbol.</summary>
    public static GuildBannerSymbol GetSymbolById(string? id) =>
        AllSymbolsInOrder.FirstOrDefault(symbol => symbol.Id == id, AllSymbolsInOrder[0]);
}
