/*
 * Resolves a placeholder when it is applied: looks up the reward data, scales it, makes it race
 * specific if needed, converts it and applies the result to the same receiver.
 */
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Rewards;

/// <summary>
/// Stands for a reward that depends on the chapter and the player's race. <see cref="ApplyOn"/> looks up the actual reward.
/// </summary>
public sealed record ReceiveFlexibleReward(
    IFlexibleRewardsDataProvider FlexibleRewards, IDefaultRewardVOConverter Converter, IOwnPlayerModelDataProvider OwnPlayer,
    IRaceSpecificMappingDataProvider RaceSpecific, string Id, int Amount, int? Chapter) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver)
    {
        // Without an entry for the id and chapter, the receiver hears nothing.
        if ((Chapter is { } chapter ? FlexibleRewards.GetReward(Id, chapter) : FlexibleRewards.GetReward(Id)) is not { } vo)
            return;
        // Amount is a multiplier: 50 in the data and an Amount of 3 give 150.
        vo.amount *= Amount;
        if (RaceSpecific.IsRaceSpecificTemplate(vo.subType))
        {
            // Without a race no concrete id can be chosen, so the reward is reported and dropped.
            if (OwnPlayer.Race is null)
            {
                ErrorTracking.RecordException(
                    "PlayerRaceNotYetSet", $"Player race was null while a race specific resource {vo.subType} was requested");
                return;
            }

            vo.subType = RaceSpecific.GetRaceSpecificId(OwnPlayer.Race, vo.subType);
        }

        Converter.Convert(vo)?.ApplyOn(rewardReceiver);
    }
}
