/*
 * Stores item configurations in a dictionary keyed by id, with one interface for lookups and
 * another for loading. An unknown id gives null.
 */
namespace Tessary.Client.Game.Inventory;

public interface IItemConfigModel
{
    IItemConfig? GetItemConfig(string itemId);
}

public interface IItemConfigModelSetter
{
    /// <summary>Replaces all configurations. Throws an exception if two of them have the same id.</summary>
    void SetConfigs(List<IItemConfig> configs);
}

public sealed class ItemConfigModel : InvalidatableModel, IItemConfigModel, IItemConfigModelSetter
{
    private readonly Dictionary<string, IItemConfig> configs = [];

    public IItemConfig? GetItemConfig(string itemId) => configs.GetValueOrDefault(itemId);

    public void SetConfigs(List<IItemConfig> configs)
    {
        // Clearing first lets a reload bring back ids that are already stored, which Add would
        // otherwise refuse.
        this.configs.Clear();
        foreach (var config in configs)
            this.configs.Add(config.Id, config);
    }

    public override void Invalidate() => configs.Clear();
}
