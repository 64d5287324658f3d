namespace Tessary.Client.Game.Inventory.Crafting;

public interface ICraftingSettingsModel
{
    /// <summary>In diamonds.</summary>
    int RecipeRefreshCosts { get; }

    /// <summary>What fills the progress chest.</summary>
    int RequiredTotalPayback { get; }
}
