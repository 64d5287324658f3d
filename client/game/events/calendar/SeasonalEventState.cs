namespace Tessary.Client.Game.Events.Calendar;

/// <summary>How far an event has come, as the server names it.</summary>
public static class SeasonalEventState
{
    public const string COMING = "coming",
        /// <summary>Begun, but the player has not been told.</summary>
        NEW = "new",
        RUNNING = "running",
        END = "end",
        /// <summary>The season pass that ended last.</summary>
        LAST = "last";

    public static readonly IReadOnlyList<string> NEW_OR_RUNNING = [NEW, RUNNING];
}
