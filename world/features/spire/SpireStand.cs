namespace Tessary.World.Features;

/// <summary>
/// What a fellowship has done together in a spire. The results of computer-run members follow from the clock, and are not saved.
/// </summary>
[SavedAs("SpireStand")]
internal sealed class SpireStand
{
    /// <summary>The id of the occasion.</summary>
    public int Round { get; set; }

    /// <summary>What the people among the members have done, by their ids.</summary>
    public Dictionary<int, SpireShare> Shares { get; set; } = [];

    /// <summary>Orbs that were taken from the archive.</summary>
    public int Spent { get; set; }

    /// <summary>The crystals whose experience the fellowship has had.</summary>
    public int Learned { get; set; }

    /// <summary>Orbs that earlier climbs have left over.</summary>
    public int Archive { get; set; }

    /// <summary>The fellowship's orbs in the spire before.</summary>
    public int LastOrbs { get; set; }
}

internal sealed record SpireShare(int Won, int Orbs);
