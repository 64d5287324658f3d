using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Shop.Videos;

public interface IVideoAdDataProvider
{
    bool IsInitialized { get; }

    IVideoAdContext LastActivatedAdContext { get; }

    /// <summary>Null until the player is known.</summary>
    string? GetUserId();

    /// <summary>To ads chosen by what the player does elsewhere.</summary>
    bool GetConsent();

    bool HasAvailableAd();

    IVideoAdCredits? GetCreditsLeft(VideoAdFeature feature);

    /// <summary>The player has come far enough to be offered videos.</summary>
    bool ShouldShowVideoAdFeature();

    bool HasCreditsLeft(VideoAdFeature feature);

    string GetAdIdInUse();

    VideoAdFeatureData? GetVideoAdFeatureData(VideoAdFeature feature);

    bool HasVideoAdBeenShown();

    /// <summary>Whether a day has begun since the game went to the background.</summary>
    bool IsNewUtcDay(DateTime now);

    string GetVideoAdProvider();

    RemainingTime? GetRemainingTimeUntilCreditReset(VideoAdFeature feature);

    /// <summary>Until some feature has new credits.</summary>
    RemainingTime? GetLowestRemainingTime();

    CityIncidentQuest? GetCurrentCityIncidentQuest();

    IMockupVideoAdAgent? GetMockupVideoAdAgent();

    /// <summary>What a video heals, and then the player's items, each the most effective first.</summary>
    List<IUnitHealingItem> GetUnitHealingItemsWithVideoAdRewards();

    int GetRewardedResearchKpAmount();

    IBuildersBonusConfig? GetActiveBuildersBonus();

    IEffect? GetActiveBuildersBonusEffect();

    int GetMaxCreditsForFeature(VideoAdFeature feature);

    List<BuildersBonusEffectDropdownItemParam> CreateBuildersBonusDropdownItems();

    /// <summary>The builders have something to offer that the player has not seen yet.</summary>
    bool ShouldShowBuildersBonusHighlight();
}
