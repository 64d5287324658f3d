/*
 * Connects the view of the crafting slot to the crafting data and commands. Setup must run first,
 * because it stores the blocker and attaches the handlers. UpdateRecipe then compares the new
 * recipe with the remembered one to choose an animation, stores it with its state, and restarts
 * the countdown. Each step of the countdown refreshes the price and the time reduction, and its
 * end sets the slot to Ready. The click handlers show the blocker but never hide it, which is left
 * to its owner.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Tooltips;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Inventory.Crafting;

public sealed class ActiveRecipeSlotMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ActiveRecipeSlot activeRecipeSlot = null!;
    [Wired] private readonly RewardTooltip rewardTooltip = null!;

    [Inject] private readonly CancelCraftingCommand cancel = null!;
    [Inject] private readonly InstantFinishCraftingCommand instantFinish = null!;
    [Inject] private readonly CollectCraftedItemCommand collect = null!;
    [Inject] private readonly OpenTimeReductionWindowForCraftingCommand openTimeReduction = null!;
    [Inject] private readonly UpdateSlotStateCommand updateSlotState = null!;
    [Inject] private readonly ICraftingDataProvider crafting = null!;
    [Inject] private readonly IBasicRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IPremiumCostsCalculator premiumCosts = null!;
    [Inject] private readonly IPremiumHandler premium = null!;
    [Inject] private readonly ITimeReductionDataProvider timeReduction = null!;
    [Inject] private readonly IStoragePopupHandler storage = null!;

    private BlockingSpinner loadingBlocker = null!;
    private ActiveRecipe? recipe;
    /// <summary>
    /// The slot's state at the last update, which later tells a cancelled recipe from a collected
    /// one.
    /// </summary>
    private CraftingSlotState? lastState;
    private bool isInitialUpdate = true;

    private RemainingTime Remaining => recipe?.RemainingTime ?? RemainingTime.ZERO;

    public void Setup(BlockingSpinner blocker)
    {
        loadingBlocker = blocker;
        activeRecipeSlot.UpdateButtons(null);
        activeRecipeSlot.SetupButtons(OnCancel, OnInstantFinish, OnCollect);
        activeRecipeSlot.ProgressUpdated += OnProgress;
        // The recipe is read when the progress ends, not here. It is set by then, because
        // UpdateRecipe stores it before starting the progress and stops the progress when there is
        // no slot.
        activeRecipeSlot.ProgressFinished += () => updateSlotState.Execute(recipe!.RecipeId, CraftingSlotState.Ready);
    }

    public void UpdateRecipe(ActiveRecipe? newRecipe)
    {
        // Must come before the fields below are overwritten, since it compares the new recipe with
        // the old one.
        AnimateTo(newRecipe);
        var slot = newRecipe is null ? null : crafting.GetRecipeSlot(newRecipe.RecipeId);
        recipe = newRecipe;
        lastState = slot?.State;
        activeRecipeSlot.UpdateButtons(lastState);
        UpdateTimeReduction();
        // The flag is cleared before the early return, so an empty first update counts too. The
        // copy keeps its old value for StartProgress.
        var wasInitialUpdate = isInitialUpdate;
        isInitialUpdate = false;
        if (slot is null)
        {
            activeRecipeSlot.StopProgress();
            rewardTooltip.SetTooltipConfig(null);
            return;
        }

        if (crafting.GetRecipeReward(slot.RecipeId) is { } reward)
        {
            rewardTooltip.SetReward(reward);
            activeRecipeSlot.SetItem(
                rewardInfos.ConvertToRewardInfo(reward)?.GetIcon(), settings.GetRarityDefinition(slot.Rarity)?.Banner);
        }

        // On the first update, AnimateTo has already chosen the finished look for a finished
        // recipe, so the transition to it is left out.
        activeRecipeSlot.StartProgress(Remaining, slot.CraftingTime, isFinishAnimated: !wasInitialUpdate);
    }

    private void AnimateTo(ActiveRecipe? newRecipe)
    {
        // The first update sets the look directly and plays nothing for an empty slot. Later, only
        // a change between no recipe and a recipe is animated, not a change from one recipe to
        // another.
        if (isInitialUpdate)
        {
            if (newRecipe is not null)
                activeRecipeSlot.SetFilled(newRecipe.RemainingTime.IsOver());
        }
        else if (recipe is null && newRecipe is not null)
        {
            activeRecipeSlot.Fill();
        }
        else if (recipe is not null && newRecipe is null)
        {
            // A recipe that disappears while Active was cancelled. One that was Ready has been
            // collected and gets the other animation.
            activeRecipeSlot.Empty(isCancelled: lastState == CraftingSlotState.Active);
        }
    }

    /// <summary>
    /// A change in the inventory can add the first item that reduces time or use up the last one.
    /// </summary>
    [Inject]
    private void Initialize(InventoryUpdatedSignal inventoryUpdated) => Subscribe(inventoryUpdated, UpdateTimeReduction);

    private void OnProgress()
    {
        activeRecipeSlot.SetInstantFinishPrice(GetInstantFinishPrice());
        UpdateTimeReduction();
    }

    private void UpdateTimeReduction()
    {
        // Active implies a stored recipe, which the click action relies on when it reads the id.
        var isUsable = lastState == CraftingSlotState.Active && timeReduction.IsTimeReductionUsable(Remaining);
        activeRecipeSlot.ShowTimeReduction(isUsable ? () => openTimeReduction.Execute(recipe!.RecipeId) : null);
    }

    private int GetInstantFinishPrice() => premiumCosts.GetInstantFinishCraftingCosts(Remaining);

    private void OnCancel()
    {
        // If the countdown ran on during the request, it could end and set the slot to Ready in
        // the meantime.
        activeRecipeSlot.StopProgress();
        loadingBlocker.Show();
        cancel.Execute();
    }

    // The progress bar stops only once the player has confirmed the price.
    private void OnInstantFinish() => premium.Spend(Remaining.GetRemainingWholeSeconds, _ => GetInstantFinishPrice(), () =>
    {
        activeRecipeSlot.StopProgress();
        loadingBlocker.Show();
        instantFinish.Execute();
    });

    private void OnCollect()
    {
        if (recipe is null || crafting.GetRecipeReward(recipe.RecipeId) is not { } reward)
            return;
        // The blocker and the command wait in the callback, so nothing is requested until the
        // storage handler runs it.
        storage.Collect(new SimpleResourcesRewardReceiver().ParseReward(reward), () =>
        {
            loadingBlocker.Show();
            collect.Execute();
        });
    }
}
