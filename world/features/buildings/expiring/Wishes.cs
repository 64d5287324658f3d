namespace Tessary.World.Features;

/// <summary>The rewards of wishing wells. Each production of a well brings one of them by chance.</summary>
internal sealed class Wishes : Feature
{
    // The pool is named after the well's blueprint, because the client looks up the chances by that name.
    private static readonly Pool Granted = new(
        "A_Evt_Wishing_Well_1",
        (25, Reward.Of(Resources.Knowledge, 1)),
        (25, Reward.Of(Resources.Fragments, 40)),
        (20, Reward.Of("marble", 25)),
        (15, Reward.Of("relic_marble", 1)),
        (10, Reward.Of(Resources.Premium, 5)),
        (5, Reward.Of(Resources.Restoration, 1)));

    public override IEnumerable<Pool> AddedPools => [Granted];

    /// <summary>The reward for a well's current production. It stays the same unless the production's end changes.</summary>
    public static Reward Of(Building building) => Granted.Draw(new Random((int)building.Due + building.Id));
}
