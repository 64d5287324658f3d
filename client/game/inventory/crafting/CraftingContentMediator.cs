/*
 * Fills the academy's tab with the active recipe, its background and the payback display, which
 * share one blocker. When the tab receives its building, it shows the recipe if data is present
 * and otherwise blocks. The signal for updated data then removes the blocker and draws the recipe
 * again.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>
/// The academy's tab of recipes. After each request, the tab is blocked until the server has answered.
/// </summary>
public sealed class CraftingContentMediator : BaseCityEntityContent
{
    [Wired] private readonly ActiveRecipeSlotMediator activeSlot = null!;
    [Wired] private readonly CraftingPaybackMediator payback = null!;
    [Wired] private readonly CraftingBackground background = null!;
    [Wired] private readonly BlockingSpinner loadingBlocker = null!;

    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly ICraftingModelSetter craftingModel = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>Opens the inventory, where the player can turn items into spell fragments.</summary>
    [Callable]
    public void Disenchant()
    {
        ParentMediator!.Close();
        // Set before the dialog command, so the mode is already on when the inventory opens.
        craftingModel.SetDisenchantingMode(true);
        openDialog.Execute(DialogConstants.Inventory);
    }

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        // The slot needs its blocker and handlers before ShowActiveRecipe can start a countdown.
        activeSlot.Setup(loadingBlocker);
        payback.Setup(loadingBlocker);
        if (crafting.HasCraftingData)
            ShowActiveRecipe();
        else
            loadingBlocker.Show();
    }

    [Inject]
    private void Initialize(CraftDataUpdatedSignal dataUpdated) => Subscribe(dataUpdated, () =>
    {
        // Data can arrive before the tab has a building. It is skipped here, because
        // UpdateUIWithData shows the current data later.
        if (CityEntity is null)
            return;
        loadingBlocker.Hide();
        ShowActiveRecipe();
    });

    private void ShowActiveRecipe()
    {
        activeSlot.UpdateRecipe(crafting.ActiveRecipe);
        background.UpdateAnimationState(crafting.ActiveRecipe);
    }
}
