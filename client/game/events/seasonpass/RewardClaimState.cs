namespace Tessary.Client.Game.Events.SeasonPass;

public enum RewardClaimState
{
    Undefined,
    Unavailable,
    Claimable,
    ClaimedThis,

    /// <summary>The player has claimed another reward of the same level.</summary>
    ClaimedOther,
}
