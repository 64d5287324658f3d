using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>The level of a building that has more than one.</summary>
public sealed class InventoryCityEntityLevelComponent : Component
{
    [Wired] private readonly Text level = null!;

    public void Setup(ICityEntityConfig config)
    {
        level.Text = config.Level.ToString();
        Node.SetActive(!config.IsEventBuilding);
    }
}
