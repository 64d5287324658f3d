namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveBuildingReward(ICityEntityConfig? BuildingConfig, int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveBuilding(this);
}
