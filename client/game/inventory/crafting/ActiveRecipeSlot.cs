/*
 * Drives the animator, buttons and progress bar of the crafting slot, and leaves decisions to its
 * owner, which supplies the click actions and listens to the two progress events. StartProgress
 * updates the bar at once and then every second until the time is over. The repeating call is kept
 * in a field, so that a new start, StopProgress or the end of the component can remove it.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Shows the recipe that the academy is crafting, with its progress and its buttons.</summary>
public sealed class ActiveRecipeSlot : Component
{
    private static readonly AnimatorKey RecipeSlotFinished = "RecipeSlotFinished", SlotToFill = "SlotToFill",
        SlotToFinish = "SlotToFinish", SlotToEmpty = "SlotToEmpty", SlotCancel = "SlotCancel",
        SetSlotFilled = "SetSlotFilled", SetSlotFinished = "SetSlotFinished";

    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Button cancelButton = null!;
    [Wired] private readonly ButtonComponent instantFinishButton = null!, collectButton = null!;
    [Wired] private readonly ReduceTimeButton timeReductionButton = null!;
    [Wired] private readonly Image itemImage = null!, rarityBanner = null!;
    [Wired] private readonly ProgressBar progressBar = null!;

    private DelayedCall? tick;

    public event Action? ProgressUpdated;

    public event Action? ProgressFinished;

    public void SetupButtons(Action onCancel, Action onInstantFinish, Action onCollect)
    {
        cancelButton.Clicked += onCancel;
        instantFinishButton.OverwriteOnClickListener(onInstantFinish);
        collectButton.OverwriteOnClickListener(onCollect);
    }

    /// <summary>
    /// Null hides all four elements. Active shows everything except the collect button, and Ready
    /// shows only that button.
    /// </summary>
    public void UpdateButtons(CraftingSlotState? state)
    {
        collectButton.Node.SetActive(state == CraftingSlotState.Ready);
        instantFinishButton.Node.SetActive(state == CraftingSlotState.Active);
        cancelButton.Node.SetActive(state == CraftingSlotState.Active);
        progressBar.Node.SetActive(state == CraftingSlotState.Active);
    }

    /// <summary>Hides the button if there is no action.</summary>
    public void ShowTimeReduction(Action? onClick)
    {
        timeReductionButton.Hide();
        if (onClick is not null)
            timeReductionButton.Show(onClick);
    }

    public void SetInstantFinishPrice(int price) => instantFinishButton.SetText(price.AsFormattedPremiumAmount());

    public void SetItem(Sprite? icon, Sprite? banner)
    {
        itemImage.Sprite = icon;
        rarityBanner.Sprite = banner;
    }

    public void Fill() => animator.PlayTrigger(this, SlotToFill);

    public void Empty(bool isCancelled) => animator.PlayTrigger(this, isCancelled ? SlotCancel : SlotToEmpty);

    public void SetFilled(bool isFinished) => animator.PlayTrigger(this, isFinished ? SetSlotFinished : SetSlotFilled);

    public void StartProgress(RemainingTime remaining, int craftingTime, bool isFinishAnimated)
    {
        // Without this, the call of an earlier recipe would go on and move the same bar.
        StopProgress();
        progressBar.MaxValue = craftingTime;
        Step();
        // The first step may already have ended the progress, and a call created after that would
        // have nothing left to count.
        if (!remaining.IsOver())
            tick = GameClock.OneSecondCall(Step);

        void Step()
        {
            // With a crafting time of 60 seconds and 45 remaining, the bar stands at 15.
            progressBar.Value = craftingTime - remaining.GetRemainingWholeSeconds();
            ProgressUpdated?.Invoke();
            if (!remaining.IsOver())
                return;
            // The call is removed before the event is raised, so a handler that starts new
            // progress keeps its own call.
            StopProgress();
            // A slot that is already in its finished state does not play the transition again.
            if (isFinishAnimated && !animator.IsIn(RecipeSlotFinished))
                animator.PlayTrigger(this, SlotToFinish);
            ProgressFinished?.Invoke();
        }
    }

    public void StopProgress()
    {
        GameClock.RemoveDelayedCall(tick);
        tick = null;
    }

    /// <summary>
    /// The clock would otherwise keep calling Step on a destroyed component.
    /// </summary>
    protected override void OnDestroy() => StopProgress();
}
