namespace Tessary.Client.Game.Rewards.Screens;

/// <summary>Congratulations from the mentor, unless a subclass says otherwise.</summary>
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
