using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

public interface ICraftingSettingsModelSetter
{
    void SetCraftingSettingsData(CraftingSettingsVO settings);
}
