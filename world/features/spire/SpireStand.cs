namespace Tessary.World.Features;

/// <summary>
/// What a fellowship has done together in a spire. The results of computer-run members follow from the clock, and are not saved.
/// </summary>
[SavedAs("SpireStand")]
internal sealed class SpireStand
{
    /// <summary>The id of the spire event in the calendar.</summary>
    public int Round { get; set; }

    /// <summary>What each member has won, by player id. Only real players are listed.</summary>
    public Dictionary<int, SpireShare> Shares { get; set; } = [];

    /// <summary>
    /// How many orbs the fellowship has taken for this spire from its <see cref="Archive"/>, the orbs left over from earlier
    /// climbs.
    /// </summary>
    public int Spent { get; set; }

    /// <summary>The number of crystals for which the fellowship has already received experience.</summary>
    public int Learned { get; set; }

    /// <summary>Orbs that earlier climbs have left over.</summary>
    public int Archive { get; set; }

    /// <summary>The fellowship's orbs at the end of the previous spire.</summary>
    public int LastOrbs { get; set; }
}

internal sealed record SpireShare(int Won, int Orbs);
