namespace Tessary.Client.Game.Rewards;

public interface IRewardSelectionKitDataProvider
{
    IRewardSelectionKitConfig? GetConfig(string id);
}
