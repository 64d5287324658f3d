namespace Tessary.World.Features;

/// <summary>A fellowship's results in the current spire, and what earlier spires have brought.</summary>
[SavedAs("SpireStand")]
internal sealed class SpireStand
{
    /// <summary>The id of the spire event in the calendar.</summary>
    public int Round { get; set; }

    /// <summary>
    /// The victories and orbs of everybody who has been a member during this spire, by player id. They still count after the
    /// member has left. For computer-run players both are 0, because their results are calculated from the time.
    /// </summary>
    public Dictionary<int, SpireShare> Shares { get; set; } = [];

    /// <summary>How many orbs the fellowship has taken from its <see cref="Archive"/> for this spire.</summary>
    public int Spent { get; set; }

    /// <summary>The number of crystals for which the fellowship has already received experience.</summary>
    public int Learned { get; set; }

    /// <summary>Orbs left over from earlier spires. The fellowship can use them to light crystals.</summary>
    public int Archive { get; set; }

    /// <summary>
    /// The results of earlier spires, by the spires' ids. Needed for members who have not received their prizes yet.
    /// </summary>
    public Dictionary<int, SpireOutcome> Results { get; set; } = [];

    /// <summary>
    /// The orbs at the end of a spire that older versions of the game have not noted in <see cref="Results"/>. Not changed any
    /// more.
    /// </summary>
    public int LastOrbs { get; set; }
}

/// <param name="Climbers">How many members have won something in the spire.</param>
internal sealed record SpireOutcome(int Orbs, int Climbers);

internal sealed record SpireShare(int Won, int Orbs);
