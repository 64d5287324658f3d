namespace Tessary.Client.Game.Rewards;

public static class DefaultRewardType
{
    public const string BUILDING = "building";
}
