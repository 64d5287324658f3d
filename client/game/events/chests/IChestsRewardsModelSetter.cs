namespace Tessary.Client.Game.Events.Chests;

public interface IChestsRewardsModelSetter
{
    /// <summary>One that is there already wins.</summary>
    void AddChestRewardConfig(ChestRewardConfig config);
}
