namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewReceiverType
{
    Player = 0,

    /// <summary>Shown with the fellowship's badge.</summary>
    Fellowship = 1,
}
