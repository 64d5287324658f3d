namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>The amounts include what a running event adds.</summary>
public interface IEventQuestRewardInfoFactory : IBasicRewardInfoFactory;
