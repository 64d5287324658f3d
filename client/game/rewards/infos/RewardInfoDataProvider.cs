using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Rewards.Infos;

public interface IRewardInfoDataProvider
{
    IRarityDefinition? GetRarityDefinition(IReward reward);

    /// <summary>Whether the feature that the technology unlocks is shown as an additional reward.</summary>
    bool ShouldShowTechAsReward(ITechTreeTechnologyConfig techConfig);
}

public sealed class RewardInfoDataProvider(ISettings settings, IFeatureModelDataProvider features) : IRewardInfoDataProvider
{
    public IRarityDefinition? GetRarityDefinition(IReward reward) => settings.GetRarityDefinition(reward.RewardRarity());

    // Some technologies already show the new feature in a small picture, the focus marker.
    public bool ShouldShowTechAsReward(ITechTreeTechnologyConfig techConfig) => features.IsTechIdUnlockingAFeature(techConfig.Id)
        && (string.IsNullOrEmpty(techConfig.FocusMarker)
            || !features.GetFeaturesUnlockedByTech(techConfig.Id).Exists(
                feature => "focusmarker_" + feature.GetFeatureId() == techConfig.FocusMarker));
}
