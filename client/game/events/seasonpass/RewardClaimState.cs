namespace Tessary.Client.Game.Events.SeasonPass;

public enum RewardClaimState
{
    Undefined,
    Unavailable,
    Claimable,
    ClaimedThis,

    /// <summary>Another reward of the same level.</summary>
    ClaimedOther,
}
