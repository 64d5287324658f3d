namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>With a small icon of its own for every reward, for the marks of a bar.</summary>
public interface IQuestMilestoneRewardInfoFactory : IBasicRewardInfoFactory;
