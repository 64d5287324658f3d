namespace Tessary.Client.Game.Rewards.Screens;

/// <summary>The base class for the contents of the reward window. By default, the mentor congratulates the player.</summary>
public abstract class RewardScreenInfo(IReadOnlyList<IReward> rewards) : IRewardScreenInfo
{
    public virtual string? CustomTitle => null;

    public virtual string? CustomHeadline => null;

    public virtual Sprite? MainImage => null;

    public virtual string? QuestGiverName => null;

    public virtual string? QuestGiverId => null;

    public virtual IReadOnlyList<IReward> GetRewards() => rewards;

    public abstract string GetRewardText();
}
