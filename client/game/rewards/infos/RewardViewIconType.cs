namespace Tessary.Client.Game.Rewards.Infos;

public enum RewardViewIconType
{
    Standard = 0,
    SmallResource = 1,
}
