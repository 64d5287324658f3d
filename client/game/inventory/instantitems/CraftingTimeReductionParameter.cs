/*
 * Describes the crafting timer to the time-reduction window and locks the use button between a use
 * and the next crafting update. Total time comes from the recipe id, remaining time from the
 * active recipe.
 */
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Inventory.InstantItems;

public sealed class CraftingTimeReductionParameter(int recipeId) : TimeReductionWindowParameter
{
    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly UseTimeReductionItemForCraftingCommand useItem = null!;

    private bool isInteractionEnabled = true;

    public override string GetText() => this._("CRAFTING|Crafting...");

    public override int GetTotalTime() => crafting.GetCraftingTime(recipeId);

    /// <summary>
    /// No active recipe counts as 0 seconds left, which lets the window close.
    /// </summary>
    public override int GetRemainingTime() => crafting.ActiveRecipe?.RemainingTime.GetRemainingWholeSeconds() ?? 0;

    public override bool ShouldActivateButton() =>
        isInteractionEnabled && crafting.ActiveRecipe is { } recipe && !recipe.RemainingTime.IsOver();

    public override void UseTimeReductionItem(ITimeReductionItem item)
    {
        // Locked before the command runs, so an update raised during the command can still unlock
        // it.
        isInteractionEnabled = false;
        useItem.Execute(recipeId, item);
    }

    /// <summary>
    /// The window stays open until the crafting data itself shows no time left.
    /// </summary>
    public override bool ShouldFakeTimeReduction() => false;

    [Inject]
    private void Listen(CraftDataUpdatedSignal dataUpdated) => Subscribe(dataUpdated, () => isInteractionEnabled = true);
}
