namespace Tessary.World.Features;

/// <summary>The parts of the game that players open by research; see <see cref="Technology.Opens"/>.</summary>
internal static class GameParts
{
    /// <summary>The world map with its scouts and encounters.</summary>
    public const string WorldMap = "world_map";

    /// <summary>The trader, other players' cities, messages and rankings.</summary>
    public const string Neighbourhood = "neighbourhood";

    public const string Fellowships = "guild";

    public const string Tournaments = "tournaments_tech";

    /// <summary>Making items in the academy.</summary>
    public const string Crafting = "crafting";

    public const string Wonders = "ancient_wonder";

    public const string Spire = "spire";

    /// <summary>Adventures that a fellowship goes on together.</summary>
    public const string Adventures = "multiplayer_events";

    public const string Cauldron = "cauldron";

    public const string Prosperity = "prosperity";

    public const string CommunityWork = "work";

    /// <summary>Short videos that players watch for a reward.</summary>
    public const string Videos = "video_ad";

    public static bool Has(this City city, string part) =>
        Array.Exists(Technologies.All, each => each.Opens.Contains(part) && city.Researched.Contains(each.Key));
}
