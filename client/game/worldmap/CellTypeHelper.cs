using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap;

/// <summary>Knows which cells are cities, which goods the remaining cells have, and the names of the cells' pictures.</summary>
public static class CellTypeHelper
{
    public const string CityCell = "city";
    public const string EMPTY_TILE = "empty";
    public const string GOLDMINE_COLLECTED = "goldmine_collected";
    public const string GOLDMINE_SCOUTED = "goldmine_uncollected";

    private const int Period = 9;

    // The land on the map is one large picture, cut into one tile for each cell. The picture repeats after this many cells.
    private const int LandColumns = 8, LandRows = 6;

    private static readonly int[] GOODS_SHIFT_PATTERN = [6, 6, 3, 0, 0, 6, 3, 3, 0];

    private static readonly ResourceType[] GoodTypes =
    [
        ResourceType.MARBLE, ResourceType.SCROLLS, ResourceType.GEMS, ResourceType.STEEL, ResourceType.SILK, ResourceType.ELIXIR,
        ResourceType.PLANKS, ResourceType.CRYSTAL, ResourceType.MAGIC_DUST,
    ];

    public static bool IsCity(OffsetCoordinate cellPosition) => MathUtils.Mod(cellPosition.R - (cellPosition.Q & 1), 3) == 0;

    /// <summary>Returns "city", or the good of the cell, such as "marble".</summary>
    public static string GetCellType(OffsetCoordinate cellPosition) =>
        IsCity(cellPosition) ? CityCell : GetGoodType(cellPosition);

    public static string GetGoodType(OffsetCoordinate cellPosition)
    {
        var shift = GOODS_SHIFT_PATTERN[MathUtils.Mod(cellPosition.R, Period)];
        return GoodTypes[(shift + MathUtils.Mod(cellPosition.Q, Period)) % Period].ToString();
    }

    public static string GetScoutedTile(string type) => type + "_scouted";

    public static string GetUnscoutedTile(string type) => type + "_unscouted";

    /// <summary>Returns the name of the tile that shows the land at the cell.</summary>
    public static string GetLandTile(OffsetCoordinate cellPosition) =>
        $"land_{MathUtils.Mod(cellPosition.Q, LandColumns)}_{MathUtils.Mod(cellPosition.R, LandRows)}";

    public static string GetCityTile(int level, Race? race) => $"{(race == Race.Elves ? "elves" : "humans")}_city_{level}";
}
