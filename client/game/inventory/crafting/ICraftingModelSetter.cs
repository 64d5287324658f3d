using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Crafting;

public interface ICraftingModelSetter
{
    /// <summary>Fires <see cref="DisenchantModeUpdatedSignal"/> even if nothing changes.</summary>
    void SetDisenchantingMode(bool enable);

    void SetupCraftingModel(CraftVO craftVo);

    void UpdateActiveRecipe(ActiveRecipeVO? activeRecipeVO);

    void UpdateProgress(ProgressVO progressVO);

    void SetSlotState(int recipeId, CraftingSlotState newState);

    void SetPaybackProgress(int newPaybackProgress);

    /// <summary>Announces the data as they are, to whoever waits for a change that will not come.</summary>
    void ConfirmData();
}
