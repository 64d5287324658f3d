using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Shows the level of a building. Hidden for event buildings.</summary>
public sealed class InventoryCityEntityLevelComponent : Component
{
    [Wired] private readonly Text level = null!;

    public void Setup(ICityEntityConfig config)
    {
        level.Text = config.Level.ToString();
        Node.SetActive(!config.IsEventBuilding);
    }
}
