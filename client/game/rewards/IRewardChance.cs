namespace Tessary.Client.Game.Rewards;

public interface IRewardChance;
