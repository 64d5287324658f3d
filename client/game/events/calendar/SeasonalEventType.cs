namespace Tessary.Client.Game.Events.Calendar;

/// <summary>The types of event, as the server names them.</summary>
public static class SeasonalEventType
{
    public const string TOURNAMENT = "tournament", CURRENCY_EVENT = "currencyEvent", FELLOWSHIP_ADVENTURE = "multiplayerEvent",
        CHALLENGE_EVENT = "challengeEvent", SPIRE = "spireEvent", TILE_EVENT = "tileEvent", CAULDRON = "cauldron",
        MERGE_EVENT = "mergeEvent", SEASON_PASS = "seasonPass", THEATER_EVENT = "theaterEvent", SHUFFLE_EVENT = "shuffleEvent";

    /// <summary>The kinds of event that run in episodes.</summary>
    public static readonly IReadOnlyList<string> EPISODIC_EVENTS = [CURRENCY_EVENT, SHUFFLE_EVENT, TILE_EVENT, MERGE_EVENT];

    /// <summary>Variants of <see cref="CURRENCY_EVENT"/>, each with a different game.</summary>
    public static readonly IReadOnlyList<string> CURRENCY_EVENT_TYPES = [THEATER_EVENT, SHUFFLE_EVENT, TILE_EVENT, MERGE_EVENT];
}
