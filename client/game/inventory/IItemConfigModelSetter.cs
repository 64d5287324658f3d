namespace Tessary.Client.Game.Inventory;

public interface IItemConfigModelSetter
{
    /// <summary>Replaces all. A repeated id throws and ends the filling.</summary>
    void SetConfigs(List<IItemConfig> configs);
}
