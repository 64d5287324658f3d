namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewHeaderType
{
    /// <summary>One upper text, perhaps with a small picture.</summary>
    Standard = 0,

    /// <summary>Two upper texts with an arrow between them.</summary>
    Arrow = 1,
}
