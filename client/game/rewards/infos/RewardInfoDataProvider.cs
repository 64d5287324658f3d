using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Rewards.Infos;

public interface IRewardInfoDataProvider
{
    IRarityDefinition? GetRarityDefinition(IReward reward);

    /// <summary>Whether a technology that unlocks a feature is shown as a reward of its own.</summary>
    bool ShouldShowTechAsReward(ITechTreeTechnologyConfig techConfig);
}

public sealed class RewardInfoDataProvider(ISettings settings, IFeatureModelDataProvider features) : IRewardInfoDataProvider
{
    public IRarityDefinition? GetRarityDefinition(IReward reward) => settings.GetRarityDefinition(reward.RewardRarity());

    // False if the technology's focus marker already shows the feature, which would otherwise appear twice.
    public bool ShouldShowTechAsReward(ITechTreeTechnologyConfig techConfig) => features.IsTechIdUnlockingAFeature(techConfig.Id)
        && (string.IsNullOrEmpty(techConfig.FocusMarker)
            || !features.GetFeaturesUnlockedByTech(techConfig.Id).Exists(
                feature => "focusmarker_" + feature.GetFeatureId() == techConfig.FocusMarker));
}
