using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Rewards;

public sealed record ReceiveItemReward(IItemConfig ItemConfig, int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveItem(this);
}
