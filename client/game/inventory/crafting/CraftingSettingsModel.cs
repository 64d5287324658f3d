using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

public interface ICraftingSettingsModel
{
    /// <summary>In diamonds.</summary>
    int RecipeRefreshCosts { get; }

    /// <summary>What fills the progress chest.</summary>
    int RequiredTotalPayback { get; }
}

public interface ICraftingSettingsModelSetter
{
    void SetCraftingSettingsData(CraftingSettingsVO settings);
}

/// <summary>Outlives a logout, since the next start-up need not bring the settings again.</summary>
public sealed class CraftingSettingsModel : ICraftingSettingsModelSetter, ICraftingSettingsModel
{
    private CraftingSettingsVO settings = new();

    public int RecipeRefreshCosts => settings.refreshCost;

    public int RequiredTotalPayback => settings.progressChestCost;

    public void SetCraftingSettingsData(CraftingSettingsVO settings) => this.settings = settings;
}
