namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Large pictures with names, for the reward window.</summary>
public interface ILargeIconRewardInfoFactory : IBasicRewardInfoFactory;
