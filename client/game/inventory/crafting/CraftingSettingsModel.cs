using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

public interface ICraftingSettingsModel
{
    /// <summary>The price in diamonds for exchanging the offered recipes.</summary>
    int RecipeRefreshCosts { get; }

    /// <summary>The progress at which the crafting chest is full.</summary>
    int RequiredTotalPayback { get; }
}

public interface ICraftingSettingsModelSetter
{
    void SetCraftingSettingsData(CraftingSettingsVO settings);
}

/// <summary>The settings are kept after a logout, because they are the same for all players.</summary>
public sealed class CraftingSettingsModel : ICraftingSettingsModelSetter, ICraftingSettingsModel
{
    private CraftingSettingsVO settings = new();

    public int RecipeRefreshCosts => settings.refreshCost;

    public int RequiredTotalPayback => settings.progressChestCost;

    public void SetCraftingSettingsData(CraftingSettingsVO settings) => this.settings = settings;
}
