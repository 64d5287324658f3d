using Tessary.Client.Engine.Ui.Settings;
using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Rewards.Infos;

public interface IRewardInfoDataProvider
{
    IRarityDefinition? GetRarityDefinition(IReward reward);

    /// <summary>Whether a technology that unlocks a feature is shown as a reward of its own.</summary>
    bool ShouldShowTechAsReward(ITechTreeTechnologyConfig techConfig);
}
