/*
 * Converts rewards for a chapter chosen by the caller instead of the player's own. The chapter
 * goes into a field, which the inherited mappings read through FixedChapter while they run.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>Converts rewards as if the player were in the given chapter.</summary>
public interface IChapterBasedRewardVOConverter
{
    List<IReward> ConvertRewards(IEnumerable<RewardVO>? rewardVos, int chapter);
}

public sealed class ChapterBasedRewardVOConverter(
    IWeightedRewardModelDataProvider weightedRewards, IEpisodicRewardsDataProvider episodicRewards,
    ICityEntityConfigsModelDataProvider cityEntityConfigs, IOwnPlayerModelDataProvider ownPlayer,
    IItemConfigDataProvider itemConfigs, ISeasonalEventsModelDataProvider seasonalEvents,
    IFlexibleRewardsDataProvider flexibleRewards, IPortraitDataProvider portraits, IRaceSpecificMappingDataProvider raceSpecific)
    : DefaultRewardVOConverter(
        weightedRewards, episodicRewards, cityEntityConfigs, ownPlayer, itemConfigs, seasonalEvents, flexibleRewards, portraits,
        raceSpecific), IChapterBasedRewardVOConverter
{
    /// <summary>
    /// Keeps its value after a call, until the next call sets another. It is 0 before the first
    /// one, so FixedChapter is never null here.
    /// </summary>
    private int chapter;

    protected override int? FixedChapter => chapter;

    public List<IReward> ConvertRewards(IEnumerable<RewardVO>? rewardVos, int chapter)
    {
        // Must come before the conversion, because the building names are filled in during it.
        this.chapter = chapter;
        // With one argument this is the inherited method, not a recursive call.
        return ConvertRewards(rewardVos);
    }
}
