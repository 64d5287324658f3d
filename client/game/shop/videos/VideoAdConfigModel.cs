/*
 * Holds what the server and the static data say about video ads: city incidents, rewards per
 * feature and builders' bonuses. The setters replace a whole set at a time, and Invalidate empties
 * all three. Rewards are converted on reading, while incidents and bonuses are turned into game
 * objects as soon as they are set, so quest givers and effect configs are looked up at that
 * moment.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Shop.Videos;

public interface IVideoAdConfigModelManipulator
{
    void SetCityIncidentQuests(IReadOnlyList<VideoAdCityIncidentVO> incidents);

    void SetVideoAdRewards(IReadOnlyList<VideoAdRewardVO> rewards);

    void SetBuildersBonusConfigs(IReadOnlyList<VideoAdBuildersBonusConfigVO> configs);
}

public interface IVideoAdConfigDataProvider
{
    /// <summary>
    /// Returns a random incident for the player's race and chapter. If there is none, reports an error and returns null.
    /// </summary>
    CityIncidentQuest? GetRandomValidCityIncidentQuest();

    IReadOnlyList<IReward> GetConfiguredRewardsForFeature(VideoAdFeature feature);

    IReadOnlyList<IBuildersBonusConfig> GetBuilderConfigs();
}

/// <summary>The rewards that the player can get for watching videos.</summary>
public sealed class VideoAdConfigModel(
    IQuestGiverModelDataProvider questGivers,
    IWeightedRewardModelDataProvider weightedRewards,
    IOwnPlayerModelDataProvider player,
    IDefaultRewardVOConverter converter,
    IEffectConfigModelDataProvider effects) : InvalidatableModel, IVideoAdConfigModelManipulator, IVideoAdConfigDataProvider
{
    // The rewards are stored as the server describes them, because the tables for converting them may arrive later.
    private readonly Dictionary<VideoAdFeature, List<RewardVO>> rewardsForFeatures = [];
    private List<CityIncidentQuest> incidents = [];
    private List<IBuildersBonusConfig> buildersBonusConfigs = [];

    public override void Invalidate()
    {
        rewardsForFeatures.Clear();
        incidents = [];
        buildersBonusConfigs = [];
    }

    /// <summary>
    /// Passes CreateIncidentRewards as a method, not its result, so a call to it uses the chapter
    /// that the player has reached by then.
    /// </summary>
    public void SetCityIncidentQuests(IReadOnlyList<VideoAdCityIncidentVO> incidents) => this.incidents =
    [
        .. incidents.Select(
            incident =>
                new CityIncidentQuest(incident, questGivers.GetQuestGiver(incident.incidentGiver), CreateIncidentRewards)),
    ];

    /// <summary>
    /// Ids that FeatureToEnum does not know all land under Unknown. If two entries map to the same
    /// feature, the later one replaces the earlier one, and a null reward list becomes an empty
    /// one.
    /// </summary>
    public void SetVideoAdRewards(IReadOnlyList<VideoAdRewardVO> rewards)
    {
        rewardsForFeatures.Clear();
        foreach (var reward in rewards)
            rewardsForFeatures[VideoAdConstants.FeatureToEnum(reward.featureId)] = reward.rewards ?? [];
    }

    public void SetBuildersBonusConfigs(IReadOnlyList<VideoAdBuildersBonusConfigVO> configs) => buildersBonusConfigs =
    [
        .. configs.Select(config => new BuildersBonusConfig(
            (float)config.booster, config.extendTime, effects.GetEffectConfigById(config.effectConfigId),
            ResourceType.GetResourceTypeForString(config.resourceId))),
    ];

    public CityIncidentQuest? GetRandomValidCityIncidentQuest()
    {
        var chapter = player.TechnologySectionIndex;
        // Race and chapter are read at the time of the call, so the same incidents can give a
        // different choice once the player advances.
        var valid = incidents.FindAll(incident => incident.TargetRace == player.Race && incident.SuitsChapter(chapter));
        if (valid.Count > 0)
            return valid[Stage.Current.Get<RandomSource>().Range(0, valid.Count)];
        ErrorTracking.RecordException(
            "NoValidCityIncidentQuest",
            $"There was no valid city incident quest available for the player. Race: {player.Race}, Chapter: {chapter}");
        return null;
    }

    /// <summary>
    /// Converts anew on each call, so conversion tables that arrived after the rewards are taken
    /// into account. A feature without an entry gives the converter an empty list.
    /// </summary>
    public IReadOnlyList<IReward> GetConfiguredRewardsForFeature(VideoAdFeature feature) =>
        converter.ConvertRewards(rewardsForFeatures.GetValueOrDefault(feature, []));

    public IReadOnlyList<IBuildersBonusConfig> GetBuilderConfigs() => buildersBonusConfigs;

    /// <summary>
    /// Builds the reward from the pool for the player's chapter: index 3 looks up
    /// "daily_gift_chapter_3". If there is no such pool, it reports an error and returns an empty
    /// list, so the incident remains usable without a reward.
    /// </summary>
    private List<IReward> CreateIncidentRewards()
    {
        var subType = $"daily_gift_chapter_{player.TechnologySectionIndex}";
        if (weightedRewards.GetRewardConfigByRewardSubType(subType) is { } pool)
            return [new ReceiveChestReward(pool, "")];
        ErrorTracking.RecordException(
            "NoRewardConfigByRewardSubTypeFound", $"Could not find reward config for reward sub type {subType}.");
        return [];
    }
}
