namespace Tessary.Client.Game.Rewards;

public interface IWeightedRewardModelSetter
{
    /// <summary>Takes the place of an earlier one with its id.</summary>
    void AddConfig(IWeightedReward config);
}
