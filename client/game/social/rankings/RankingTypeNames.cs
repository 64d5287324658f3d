/*
 * Translates in both directions with a single table whose positions equal the values of
 * RankingType. For example, "guild_event" is at index 3, which is FellowshipAdventure. Failed
 * lookups are reported and give a neutral result instead of an exception.
 */
namespace Tessary.Client.Game.Social.Rankings;

/// <summary>Converts between rankings and the server's names for them.</summary>
public static class RankingTypeNames
{
    private static readonly string[] Names =
        ["player", "guild", "tournament", "guild_event", "previous_guild_event", "spire", "previous_spire"];

    /// <summary>
    /// Unknown has the value 7, one past the last of the seven names, so it is reported and gives
    /// an empty text.
    /// </summary>
    public static string GetName(this RankingType type)
    {
        if (Names.ElementAtOrDefault((int)type) is { } name)
            return name;
        ErrorTracking.RecordException("UnknownRankingType", $"{type} is unknown.");
        return "";
    }

    /// <summary>
    /// A null name isn't found either and ends as Unknown.
    /// </summary>
    public static RankingType GetRankingType(string? name)
    {
        if (Array.IndexOf(Names, name) is >= 0 and var index)
            return (RankingType)index;
        ErrorTracking.RecordException("CannotParseRankingType", $"{name} is unknown.");
        return RankingType.Unknown;
    }
}
