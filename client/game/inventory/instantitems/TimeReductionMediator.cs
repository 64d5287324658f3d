/*
 * Runs the time-reduction window on top of a general item-casting base class. The timer's details
 * come from InstantParameter, so the same code serves buildings, crafting, scouting and the rest.
 * A one-second clock call refreshes the value, and a routine waits to unlock the use buttons when
 * the parameter reports them locked.
 */
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Inventory.InstantItems;

/// <summary>
/// The content of the window in which the player shortens a timer with items. The window closes when the timer ends.
/// </summary>
public sealed class TimeReductionMediator : AbstractInstantCastingMediator<TimeReductionWindowParameter, ITimeReductionItem>
{
    [Inject] private readonly IResourceSpriteResolver resourceSprites = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;

    /// <summary>
    /// Kept so that the clock call can be removed when the window is destroyed.
    /// </summary>
    private DelayedCall? updateTimeCall;
    private Routine? unlocking;

    protected override List<ITimeReductionItem> GetItems() => [.. InventoryDataProvider.GetTimeReductionItems().Order()];

    protected override int GetItemValue(ITimeReductionItem item) => item.Seconds;

    protected override int GetTotalValue() => InstantParameter!.GetTotalTime();

    protected override int GetRemainingValue() => InstantParameter!.GetRemainingTime();

    protected override void ExecuteInstantItem(ITimeReductionItem item) => InstantParameter!.UseTimeReductionItem(item);

    /// <summary>
    /// With faking, a 300-second item closes the window at 200 seconds left, before the server
    /// answers. Without it, the limit of 1 means the window closes only once no whole second is
    /// left.
    /// </summary>
    protected override bool CheckForCloseAfterBuying(ITimeReductionItem item) =>
        GetRemainingValue() < (InstantParameter!.ShouldFakeTimeReduction() ? item.Seconds : 1);

    protected override void OnItemBought(ITimeReductionItem item)
    {
        base.OnItemBought(item);
        // Using an item can lock the parameter, so the buttons are checked again right away.
        UpdateListButtonsActivation();
    }

    protected override void UpdateProgressComponent()
    {
        // Both conditions must hold: a parameter may want to show a resource and still have none,
        // and then its text is shown.
        if (InstantParameter!.ShouldShowResource() && InstantParameter.GetResourceToShow() is { } resource)
        {
            ProductionInfoComponent.ProductName = InstantParameter.GetText();
            ProductionInfoComponent.TotalRevenue = resource.Value;
            ProductionInfoComponent.RevenueName = resources.GetResourceNameForResourceType(resource.Type);
            ProductionInfoComponent.RevenueIcon = resourceSprites.GetSpriteForResource(resource.Type);
            ProductionInfoComponent.ShowProductInfo();
        }
        else
        {
            ProductionInfoComponent.Message = InstantParameter.GetText();
            ProductionInfoComponent.ShowMessageInfo();
        }

        UpdateListButtonsActivation();
        // Registers the clock call once, however often this method runs; otherwise the updates
        // would pile up.
        updateTimeCall ??= GameClock.OneSecondCall(UpdateValue);
    }

    protected override void OnDestroy()
    {
        // Ends the parameter's signal subscriptions, which would otherwise outlive the window. The
        // parameter may still be null here.
        InstantParameter?.WillDestroy();
        base.OnDestroy();
        GameClock.RemoveDelayedCall(updateTimeCall);
    }

    [Inject]
    private void Initialize(TournamentEventEndedSignal tournamentEnded) => Subscribe(tournamentEnded, () =>
    {
        // Other timers do not depend on the tournament, so their windows stay open.
        if (InstantParameter is TournamentTimeReductionParameter)
            Close();
    });

    private void UpdateListButtonsActivation()
    {
        var isActive = InstantParameter!.ShouldActivateButton();
        SetUseItemButtonBlocked(!isActive);
        // Stops the previous wait, so that repeated calls leave at most one routine running.
        unlocking?.Stop();
        // No routine is started on a destroyed window, where it would act on buttons that are
        // gone.
        if (!isActive && !IsDestroyed)
            unlocking = StartRoutine(WaitForButtonUnlocked());
    }

    private IEnumerator WaitForButtonUnlocked()
    {
        // Checks again after each yield and ends once the parameter allows a use, so a later lock
        // needs a new routine.
        while (!InstantParameter!.ShouldActivateButton())
            yield return null;
        SetUseItemButtonBlocked(false);
    }
}
