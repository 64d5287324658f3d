using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Shop.Marketing;

public interface ICrmModelDataProvider
{
    ICrmInterstitial? GetInterstitialById(string targetId);

    /// <summary>Whether the interstitial's window is open, or waits in the queue of windows.</summary>
    bool IsShowingInterstitial(string targetId);

    /// <summary>Whether the game may advertise other games now.</summary>
    bool CanDisplayCrossSelling();

    /// <summary>The most important interstitial that may be shown now at the given display point.</summary>
    ICrmInterstitial? GetNextValidInterstitial(string displayPoint);
}

public interface ICrmModelSetter
{
    /// <summary>Adds new interstitials. Ignores those that are already known or were removed earlier.</summary>
    void AddInterstitials(IEnumerable<ICrmInterstitial> interstitials);

    void RemoveInterstitial(string targetId);

    void InterstitialIsShowing(string targetId);
}

public sealed class CrmModel(IFeatureModelDataProvider features, IAllAssetsProvider assets)
    : InvalidatableModel, ICrmModelSetter, ICrmModelDataProvider
{
    private readonly Dictionary<string, ICrmInterstitial> interstitials = [];
    private readonly HashSet<string> showing = [];

    // Remembers removed interstitials, because a response that was already on its way may list them again.
    private readonly HashSet<string> removed = [];

    public override void Invalidate()
    {
        interstitials.Clear();
        showing.Clear();
        removed.Clear();
    }

    public void AddInterstitials(IEnumerable<ICrmInterstitial> interstitials)
    {
        foreach (var interstitial in interstitials)
        {
            if (!removed.Contains(interstitial.TargetId) && this.interstitials.TryAdd(interstitial.TargetId, interstitial)
                && interstitial.DisplayPoints.Count == 0)
                ErrorTracking.RecordException(
                    "InterstitialWithoutDisplayPointFound",
                    $"An Interstitial without a displayPoint was created for targetId {interstitial.TargetId}");
        }
    }

    public void RemoveInterstitial(string targetId)
    {
        interstitials.Remove(targetId);
        showing.Remove(targetId);
        removed.Add(targetId);
    }

    public void InterstitialIsShowing(string targetId) => showing.Add(targetId);

    public ICrmInterstitial? GetInterstitialById(string targetId) => interstitials.GetValueOrDefault(targetId);

    public bool IsShowingInterstitial(string targetId) => showing.Contains(targetId);

    public bool CanDisplayCrossSelling() =>
        features.IsFeatureFlagEnabled(FeatureFlag.CRM_CROSS_SELLING_ENABLED) && assets.CanConsiderRequiredAssetsLoaded();

    public ICrmInterstitial? GetNextValidInterstitial(string displayPoint) => interstitials.Values
        .Where(interstitial => interstitial.DisplayPoints.Contains(displayPoint) && interstitial.IsValidAt(GameClock.UtcNow))
        .MaxBy(interstitial => interstitial.Priority);
}
