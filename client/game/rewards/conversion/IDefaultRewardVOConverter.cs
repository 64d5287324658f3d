namespace Tessary.Client.Game.Rewards.Conversion;

/// <summary>For the rewards of quests, chests, events, the shop and all else but research.</summary>
public interface IDefaultRewardVOConverter : IRewardVOConverter;
