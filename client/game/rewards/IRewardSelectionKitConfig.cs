namespace Tessary.Client.Game.Rewards;

public interface IRewardSelectionKitConfig
{
    string Name { get; }

    string IconId { get; }
}
