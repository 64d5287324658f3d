using Tessary.Client.Game.Research;

namespace Tessary.Client.Game.Rewards.Screens;

/// <param name="isUnlockingAFeature">The feature is shown as a reward of its own, before the others.</param>
public sealed class TechnologyRewardInfo(ITechTreeTechnology technology, Sprite? image, bool isUnlockingAFeature)
    : RewardScreenInfo(technology.TechTreeTechnologyConfig.Rewards)
{
    public ITechTreeTechnology Technology => technology;

    public bool IsUnlockingAFeature => isUnlockingAFeature;

    public override Sprite? MainImage => image;

    public override string GetRewardText() => technology.TechTreeTechnologyConfig.Description;
}
