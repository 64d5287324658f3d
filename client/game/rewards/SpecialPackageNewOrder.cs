namespace Tessary.Client.Game.Rewards;

/// <summary>An event reads it from its type; receivers hear nothing.</summary>
public sealed record SpecialPackageNewOrder : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver)
    {
    }
}
