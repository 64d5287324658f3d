/*
 * Hands a building's config to the receiver, which unlocks that building level.
 */
namespace Tessary.Client.Game.Rewards;

public sealed record UnlockBuildingReward(ICityEntityConfig BuildingConfig) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockBuildingLevel(BuildingConfig);
}
