namespace Tessary.Client.Game.Events.Chests;

public interface IChestsCostModelSetter
{
    /// <summary>One that is there already wins.</summary>
    void AddChestCostConfig(ChestCostConfig config);
}
