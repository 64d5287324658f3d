namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewHeaderType
{
    Standard,

    /// <summary>Shows an old and a new value, with an arrow between them.</summary>
    Arrow,
}
