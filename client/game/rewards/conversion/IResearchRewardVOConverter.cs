namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>For what technologies bring.</summary>
public interface IResearchRewardVOConverter : IRewardVOConverter;
