namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Resources with their names.</summary>
public interface IChallengeEventRewardInfoFactory : IBasicRewardInfoFactory;
