using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Content.Strategies;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research.Features;

/// <summary>
/// Decides when a feature's asset bundles are downloaded. The bundles are required once the feature is unlocked.
/// </summary>
public abstract class AbstractFeatureStrategyHandler(FeatureId feature, BundleConfigStrategy strategy) : AbstractDownloadHandler
{
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IResearchTechnologiesConfigDataProvider technologies = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() =>
        features.IsFeatureUnlocked(feature) ? ServerAssetsModel.GetAssetsByStrategy(strategy) : [];

    // Without bundles, a missing technology is not an error, so the bundles are checked first.
    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        ServerAssetsModel.GetAssetsByStrategy(strategy) is [_, ..] bundles
        && IsPlayerInOrPastChapterOfTechnology(features.GetTechIdThatUnlocksFeature(feature)) ? bundles : [];

    private bool IsPlayerInOrPastChapterOfTechnology(string? configId)
    {
        if (configId is not null)
            return ownPlayer.TechnologySection?.Index >= technologies.GetResearchTechnologyConfigById(configId)?.Section;
        ErrorTracking.RecordException(
            "TechnologyConfigIdNotFoundInDownloadStrategyHandler",
            $"{GetType().Name} couldn't find the technology matching its feature.");
        return false;
    }
}
