namespace Tessary.Client.Game.Events.Calendar;

/// <summary>The states of an event, as the server names them.</summary>
public static class SeasonalEventState
{
    public const string COMING = "coming";

    /// <summary>The event has begun, but the player has not been told yet.</summary>
    public const string NEW = "new";

    public const string RUNNING = "running", END = "end";

    /// <summary>Used only by the season pass. The season that ended last has this state.</summary>
    public const string LAST = "last";

    public static readonly IReadOnlyList<string> NEW_OR_RUNNING = [NEW, RUNNING];
}
