namespace Tessary.Client.Game.Rewards.Infos;

/// <summary>Who gets the reward.</summary>
public enum RewardViewReceiverType
{
    Player,
    Fellowship,
}
