/*
 * Holds the client's state of video ads, which other code changes through IVideoAdManipulator. A
 * list of API records fills two dictionaries, one with the credits and ad id of each feature and
 * one with its limit. Starting a video then takes a credit and stores the ad id. Changes of
 * availability and of credits fire signals, while the remaining setters just store their value, so
 * nobody is told about those changes.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Shop.Videos;

public interface IVideoAdManipulator
{
    void SetVideoAdAvailable(bool available);

    void SetIsInitialized(bool initialized);

    void SetLastActivatedAdContext(IVideoAdContext context);

    /// <summary>Updates how many videos the player can still watch for each given feature.</summary>
    void SetAvailableVideoAdFeatures(IReadOnlyList<VideoAdVO> features);

    void DecrementVideoAdUsageLeftCount(VideoAdFeature feature);

    void SetHasVideoAdBeenShown(bool shown);

    void SavePausedTime(DateTime time);

    void SetVideoAdProvider(string provider);

    void SetCurrentCityIncidentQuest(CityIncidentQuest? quest);

    void SetHasBuildersBonusHighlightBeenShown(bool shown);

    void SetMockupVideoAdAgent(IMockupVideoAdAgent? agent);

    /// <summary>Records that the player starts a video, which uses up a credit.</summary>
    void UpdateDataOnShowVideo(string adId, VideoAdFeature feature);
}

/// <summary>
/// What the client knows about video ads. <see cref="IsInitialized"/>, <see cref="HasAvailableAd"/> and
/// <see cref="CurrentCityIncidentQuest"/> survive a logout.
/// </summary>
public sealed class VideoAdModel(
    VideoAdAvailabilityChangedSignal.Trigger availabilityChanged, VideoAdCreditsChangedSignal.Trigger creditsChanged)
    : InvalidatableModel, IVideoAdManipulator
{
    /// <summary>
    /// Stands for "no ad activated yet", so that readers of LastActivatedAdContext need no null
    /// check.
    /// </summary>
    private static readonly IVideoAdContext NoContext = new DefaultVideoAdContext(VideoAdFeature.Unknown);

    private readonly Dictionary<VideoAdFeature, VideoAdFeatureData> availableVideoAdFeatures = [];
    /// <summary>
    /// Kept apart from the credits, because the limit stays the same when a video uses up a credit.
    /// </summary>
    private readonly Dictionary<VideoAdFeature, int> maxCreditsForFeature = [];

    public bool IsInitialized { get; private set; }

    public bool HasAvailableAd { get; private set; }

    /// <summary>Whether the player has just watched a video ad to its end.</summary>
    public bool HasVideoAdBeenShown { get; private set; }

    public IVideoAdContext LastActivatedAdContext { get; private set; } = NoContext;

    public IReadOnlyDictionary<VideoAdFeature, VideoAdFeatureData> AvailableVideoAdFeatures => availableVideoAdFeatures;

    public string AdIdInUse { get; private set; } = "";

    public string Provider { get; private set; } = "";

    /// <summary>When the game last went to the background, in UTC.</summary>
    public DateTime PausedTime { get; private set; } = GameClock.UtcNow.Date;

    public CityIncidentQuest? CurrentCityIncidentQuest { get; private set; }

    public IMockupVideoAdAgent? MockupVideoAdAgent { get; private set; }

    public bool WasBuildersBonusHighlightShown { get; private set; }

    /// <summary>
    /// Returns 0 for a feature that no list has contained since the last Invalidate.
    /// </summary>
    public int GetMaxCreditsForFeature(VideoAdFeature feature) => maxCreditsForFeature.GetValueOrDefault(feature);

    /// <summary>
    /// Fires no signal, so listeners learn of the emptied credits only with the next change.
    /// </summary>
    public override void Invalidate()
    {
        HasVideoAdBeenShown = WasBuildersBonusHighlightShown = false;
        AdIdInUse = Provider = "";
        availableVideoAdFeatures.Clear();
        maxCreditsForFeature.Clear();
        LastActivatedAdContext = NoContext;
        // Midnight of the current UTC day stands in until the next pause: at 15:30 the value is
        // 00:00 of the same date.
        PausedTime = GameClock.UtcNow.Date;
        MockupVideoAdAgent = null;
    }

    public void SetVideoAdAvailable(bool available)
    {
        // An unchanged value fires nothing, so listeners can take each signal as a real change.
        if (HasAvailableAd == available)
            return;
        HasAvailableAd = available;
        availabilityChanged.Fire(available);
    }

    public void SetIsInitialized(bool initialized) => IsInitialized = initialized;

    public void SetLastActivatedAdContext(IVideoAdContext context) => LastActivatedAdContext = context;

    /// <summary>
    /// Merges the list into the known features: one that is missing from the list keeps its
    /// credits, ad id and limit. If a feature occurs twice, the later entry wins. The signal fires
    /// once after the loop, even for an empty list.
    /// </summary>
    public void SetAvailableVideoAdFeatures(IReadOnlyList<VideoAdVO> features)
    {
        foreach (var each in features)
        {
            var feature = VideoAdConstants.FeatureToEnum(each.featureId);
            // Skips ids that have no match in the enum, which would otherwise all overwrite one
            // entry under Unknown.
            if (feature == VideoAdFeature.Unknown)
                continue;
            // One reserved value of remaining means unlimited videos. Treated as a number, it
            // would become a wrong count.
            IVideoAdCredits credits = each.remaining == VideoAdConstants.UNLIMITED_CREDITS_IDENTIFIER
                ? new UnlimitedVideoAdCredits()
                : new VideoAdCredits(each.remaining, each.resetIn);
            availableVideoAdFeatures[feature] = new VideoAdFeatureData(credits, each.adId);
            maxCreditsForFeature[feature] = each.limit;
        }

        creditsChanged.Fire();
    }

    public void DecrementVideoAdUsageLeftCount(VideoAdFeature feature)
    {
        // A feature without an entry has no credit to take, so no signal fires either.
        if (!availableVideoAdFeatures.TryGetValue(feature, out var data))
            return;
        // Stops at zero: 3 becomes 2, while 0 stays 0.
        data.Credits.CreditsLeft = Math.Max(data.Credits.CreditsLeft - 1, 0);
        creditsChanged.Fire();
    }

    public void SetHasVideoAdBeenShown(bool shown) => HasVideoAdBeenShown = shown;

    public void SavePausedTime(DateTime time) => PausedTime = time;

    public void SetVideoAdProvider(string provider) => Provider = provider;

    public void SetCurrentCityIncidentQuest(CityIncidentQuest? quest) => CurrentCityIncidentQuest = quest;

    public void SetHasBuildersBonusHighlightBeenShown(bool shown) => WasBuildersBonusHighlightShown = shown;

    public void SetMockupVideoAdAgent(IMockupVideoAdAgent? agent) => MockupVideoAdAgent = agent;

    /// <summary>
    /// The ad id is stored before the credit signal fires, but Provider and HasVideoAdBeenShown
    /// change after it. A listener that runs during the signal still sees their old values.
    /// </summary>
    public void UpdateDataOnShowVideo(string adId, VideoAdFeature feature)
    {
        AdIdInUse = adId;
        DecrementVideoAdUsageLeftCount(feature);
        Provider = "";
        HasVideoAdBeenShown = true;
    }
}
