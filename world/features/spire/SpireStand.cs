namespace Tessary.World.Features;

/// <summary>
/// A fellowship's results in a spire. The results of computer-run members are not saved, because they are calculated from the
/// time.
/// </summary>
[SavedAs("SpireStand")]
internal sealed class SpireStand
{
    /// <summary>The id of the spire event in the calendar.</summary>
    public int Round { get; set; }

    /// <summary>Each member's victories and orbs, by player id. Only real players are listed.</summary>
    public Dictionary<int, SpireShare> Shares { get; set; } = [];

    /// <summary>How many orbs the fellowship has taken from its <see cref="Archive"/> for this spire.</summary>
    public int Spent { get; set; }

    /// <summary>The number of crystals for which the fellowship has already received experience.</summary>
    public int Learned { get; set; }

    /// <summary>Orbs left over from earlier spires. The fellowship can use them to light crystals.</summary>
    public int Archive { get; set; }

    /// <summary>The fellowship's orbs at the end of the previous spire.</summary>
    public int LastOrbs { get; set; }
}

internal sealed record SpireShare(int Won, int Orbs);
