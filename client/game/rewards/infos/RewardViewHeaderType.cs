namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewHeaderType
{
    Standard,

    /// <summary>From the upper text to the second one.</summary>
    Arrow,
}
