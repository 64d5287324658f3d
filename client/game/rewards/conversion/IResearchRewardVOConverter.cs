namespace Tessary.Client.Game.Rewards;

/// <summary>For what technologies bring.</summary>
public interface IResearchRewardVOConverter : IRewardVOConverter;
