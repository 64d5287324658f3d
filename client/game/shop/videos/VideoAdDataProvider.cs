/*
 * Answers questions about video ads by combining VideoAdModel, the configured rewards and other
 * models of the game. It keeps no state of its own, so every answer reflects the models at the
 * time of the call. Most credit questions go through GetVideoAdFeatureData, which gives null for a
 * feature that the server has not sent; the methods built on it turn that into null or false.
 * Buttons and the controller read here and make their changes through IVideoAdManipulator.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Phones.Transparency;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Shop.Videos;

public interface IVideoAdDataProvider
{
    bool IsInitialized { get; }

    IVideoAdContext LastActivatedAdContext { get; }

    /// <summary>The player's id for the ad network, or null if the player has not entered a world yet.</summary>
    string? GetUserId();

    /// <summary>Whether the device's privacy settings allow personalised ads. True if the settings are unknown.</summary>
    bool GetConsent();

    bool HasAvailableAd();

    IVideoAdCredits? GetCreditsLeft(VideoAdFeature feature);

    /// <summary>Whether the player has unlocked video ads.</summary>
    bool ShouldShowVideoAdFeature();

    bool HasCreditsLeft(VideoAdFeature feature);

    string GetAdIdInUse();

    VideoAdFeatureData? GetVideoAdFeatureData(VideoAdFeature feature);

    bool HasVideoAdBeenShown();

    /// <summary>Whether a new day has begun, in UTC, since the game went to the background.</summary>
    bool IsNewUtcDay(DateTime now);

    string GetVideoAdProvider();

    RemainingTime? GetRemainingTimeUntilCreditReset(VideoAdFeature feature);

    /// <summary>The shortest time until any feature gets new credits.</summary>
    RemainingTime? GetLowestRemainingTime();

    CityIncidentQuest? GetCurrentCityIncidentQuest();

    IMockupVideoAdAgent? GetMockupVideoAdAgent();

    /// <summary>
    /// The healing items that a video ad gives, followed by those in the inventory. Both groups begin with the most effective
    /// item.
    /// </summary>
    List<IUnitHealingItem> GetUnitHealingItemsWithVideoAdRewards();

    int GetRewardedResearchKpAmount();

    IBuildersBonusConfig? GetActiveBuildersBonus();

    IEffect? GetActiveBuildersBonusEffect();

    int GetMaxCreditsForFeature(VideoAdFeature feature);

    List<BuildersBonusEffectDropdownItemParam> CreateBuildersBonusDropdownItems();

    /// <summary>Whether to tell the player that the builders offer a bonus for a video ad.</summary>
    bool ShouldShowBuildersBonusHighlight();
}

public sealed class VideoAdDataProvider(
    VideoAdModel model,
    IVideoAdConfigDataProvider configs,
    IAppTrackingTransparencyService transparency,
    IMarketModelDataProvider market,
    IOwnPlayerModelDataProvider player,
    IFeatureModelDataProvider features,
    IEffectsModelDataProvider effects,
    IEffectConfigModelDataProvider effectConfigs,
    IResourceSpriteResolver resourceSprites,
    IResourceModelDataProvider resources,
    IItemConfigDataProvider items,
    IInventoryDataProvider inventory) : IVideoAdDataProvider
{
    public bool IsInitialized => model.IsInitialized;

    public IVideoAdContext LastActivatedAdContext => model.LastActivatedAdContext;

    /// <summary>
    /// Joins market, world and player so that the same player number in two worlds gives different
    /// ids: market "xx", world "3" and player 42 give "xx3_42". An empty world id or player id 0
    /// counts as not being in a world.
    /// </summary>
    public string? GetUserId()
    {
        if (market.GetCurrentWorld()?.World.Id is not { Length: > 0 } world || player.Id == 0)
            return null;
        return $"{market.GetSelectedMarket().Id}{world}_{player.Id}";
    }

    public bool GetConsent() => transparency.GetTrackingAuthorizationStatus()
        is AppTrackingTransparencyStatus.Unknown or AppTrackingTransparencyStatus.Authorized;

    public bool HasAvailableAd() => model.HasAvailableAd;

    public IVideoAdCredits? GetCreditsLeft(VideoAdFeature feature) => GetVideoAdFeatureData(feature)?.Credits;

    public bool ShouldShowVideoAdFeature() => features.IsFeatureUnlocked(FeatureId.VIDEO_AD);

    /// <summary>
    /// False both when the credits are used up and when the feature has no data. Unlimited credits
    /// report int.MaxValue and therefore pass.
    /// </summary>
    public bool HasCreditsLeft(VideoAdFeature feature) => GetCreditsLeft(feature) is { CreditsLeft: > 0 };

    public string GetAdIdInUse() => model.AdIdInUse;

    public VideoAdFeatureData? GetVideoAdFeatureData(VideoAdFeature feature) =>
        model.AvailableVideoAdFeatures.GetValueOrDefault(feature);

    public bool HasVideoAdBeenShown() => model.HasVideoAdBeenShown;

    /// <summary>
    /// Compares dates, not elapsed time: a pause at 23:50 UTC and a return at 00:10 give true after
    /// only 20 minutes, while 00:10 to 23:50 on the same day gives false.
    /// </summary>
    public bool IsNewUtcDay(DateTime now) => now.ToUniversalTime().Date > model.PausedTime.Date;

    public string GetVideoAdProvider() => model.Provider;

    public RemainingTime? GetRemainingTimeUntilCreditReset(VideoAdFeature feature) =>
        GetCreditsLeft(feature)?.RemainingTimeUntilReset;

    /// <summary>
    /// With resets in 600 and 3600 seconds the result is the one with 600. Unlimited credits carry
    /// int.MaxValue seconds, so they do not win against a feature with a shorter wait.
    /// </summary>
    public RemainingTime? GetLowestRemainingTime() => model.AvailableVideoAdFeatures.Values
        .Select(data => data.Credits.RemainingTimeUntilReset).MinBy(time => time.GetRemainingWholeSeconds());

    public CityIncidentQuest? GetCurrentCityIncidentQuest() => model.CurrentCityIncidentQuest;

    public IMockupVideoAdAgent? GetMockupVideoAdAgent() => model.MockupVideoAdAgent;

    /// <summary>
    /// Rewards that are not items, or whose configs are missing, drop out: CreateHealingItem
    /// returns null for the latter and OfType skips nulls. Only the video items are sorted here;
    /// the inventory's list is appended in the order it comes.
    /// </summary>
    public List<IUnitHealingItem> GetUnitHealingItemsWithVideoAdRewards() =>
    [
        .. configs.GetConfiguredRewardsForFeature(VideoAdFeature.VitalitySurge)
            .Where(reward => reward.Type == DefaultRewardType.ITEM).Select(CreateHealingItem).OfType<IUnitHealingItem>()
            .OrderByDescending(item => item.HealingRate),
        .. inventory.GetSortedUnitHealingItems(),
    ];

    /// <summary>
    /// Adds up the matching rewards, so 10 and 5 knowledge points give 15. Without any, the sum is
    /// 0.
    /// </summary>
    public int GetRewardedResearchKpAmount() => configs.GetConfiguredRewardsForFeature(VideoAdFeature.ResearchKp)
        .Where(reward => reward.SubType == ResourceType.KNOWLEDGE_POINTS.ToString())
        .OfType<ReceiveResourceReward>().Sum(reward => reward.Resource.Value);

    /// <summary>
    /// The effect's owner names the resource that the bonus applies to, which is how its config is
    /// found. The result is null if no bonus is running or no config matches.
    /// </summary>
    public IBuildersBonusConfig? GetActiveBuildersBonus() => GetActiveBuildersBonusEffect() is { } effect
        ? configs.GetBuilderConfigs().FirstOrDefault(config => config.ResourceType.ToString() == effect.Owner)
        : null;

    /// <summary>
    /// At most one bonus is expected to run. None gives null and one is returned; with two or more
    /// it is unclear which one counts, so an error is reported and the result is null.
    /// </summary>
    public IEffect? GetActiveBuildersBonusEffect()
    {
        var running = effects.GetEffectsByType(VideoAdConstants.BUILDERS_BONUS_EFFECT_TYPE);
        if (running.Count < 2)
            return running.FirstOrDefault();
        ErrorTracking.RecordException(
            "BuildersBonusEffectMismatch",
            "Expected to find exactly one builders bonus effect. Found effects with config ids: "
            + string.Join(", ", running.Select(effect => effect.ConfigId)));
        return null;
    }

    /// <summary>
    /// A limit below 1 is reported but still returned unchanged, so callers must not rely on a
    /// positive number, for example when dividing by it.
    /// </summary>
    public int GetMaxCreditsForFeature(VideoAdFeature feature)
    {
        var limit = model.GetMaxCreditsForFeature(feature);
        if (limit < 1)
            ErrorTracking.RecordException("InvalidCreditLimit", $"Got an invalid credit limit of {limit} for {feature}");
        return limit;
    }

    public List<BuildersBonusEffectDropdownItemParam> CreateBuildersBonusDropdownItems() =>
    [
        .. configs.GetBuilderConfigs().Select(config => new BuildersBonusEffectDropdownItemParam(
            resources.GetResourceNameForResourceType(config.ResourceType),
            resourceSprites.GetSpriteForResource(config.ResourceType),
            config.Booster)),
    ];

    /// <summary>
    /// All four conditions must hold: video ads are unlocked, no bonus is found, a credit is left
    /// to get one, and the highlight was not cleared before. ClearBuildersBonusHighlight in the
    /// controller sets the last of these.
    /// </summary>
    public bool ShouldShowBuildersBonusHighlight() => ShouldShowVideoAdFeature() && GetActiveBuildersBonusEffect() is null
        && HasCreditsLeft(VideoAdFeature.BuildersBonus) && !model.WasBuildersBonusHighlightShown;

    /// <summary>
    /// Builds a healing item from a configured reward, not from the inventory. Returns null if the
    /// item or its effect has no config, and the caller filters that out.
    /// </summary>
    private VideoAdUnitHealingItem? CreateHealingItem(IReward reward)
    {
        if (items.GetItemConfig(reward.SubType ?? "") is not { } item
            || effectConfigs.GetEffectConfigById(item.EffectConfigId) is not { } effect)
            return null;
        // The last argument is the effect's factor at the item's own level, so the same effect can
        // differ in strength between items.
        var config = new UnitHealingItemConfig(
            item.Id, item.Name, item.Description, item.EffectConfigId, item.Level, item.SpellFragments, item.Rarity,
            effect.GetFactorByLevel(item.Level));
        // The item is created even without credits, with a flag that says so and the time until
        // the reset. If the feature has no data, the flag is false and the time is zero.
        return new VideoAdUnitHealingItem(
            config, HasCreditsLeft(VideoAdFeature.VitalitySurge),
            GetRemainingTimeUntilCreditReset(VideoAdFeature.VitalitySurge) ?? RemainingTime.ZERO);
    }
}
