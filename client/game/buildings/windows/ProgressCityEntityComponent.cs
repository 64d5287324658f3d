/*
 * Provides the button logic shared by views of running work, leaving it to subclasses to decide
 * when to refresh. OnWake connects the time reduction button, whose click runs one of two commands
 * depending on whether the building is under construction or producing. Subclasses call
 * UpdateButtonsVisibility to choose which buttons appear and SetButtonsActive to enable or disable
 * them; the two are independent.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>Shows the progress of a construction or production. Buttons cancel it or finish it for diamonds.</summary>
public abstract class ProgressCityEntityComponent : BaseCityEntityDialogComponent
{
    // Hides the buttons during the last seconds, because the work might end before the server gets the request.
    private const int LastSecondsWithoutButtons = 10;

    [Wired] private readonly Button reduceTimeButton = null!;

    [Inject] private readonly ITimeReductionDataProvider timeReduction = null!;
    [Inject] private readonly OpenTimeReductionWindowForConstructionCommand reduceConstructionTime = null!;
    [Inject] private readonly OpenTimeReductionWindowForProductionCommand reduceProductionTime = null!;

    [Wired] protected ProgressComponent ProgressComponent { get; private set; } = null!;
    [Wired] protected ProductionInfoComponent ProductionInfoComponent { get; private set; } = null!;
    [Wired] protected ButtonComponent CancelButton { get; private set; } = null!;
    [Wired] protected ButtonComponent PremiumButton { get; private set; } = null!;

    [field: Inject] protected IProductionDataProvider ProductionDataProvider { get; private set; } = null!;
    [field: Inject] protected IPremiumCostsCalculator PremiumCalculator { get; private set; } = null!;
    [field: Inject] protected IPremiumHandler PremiumHandler { get; private set; } = null!;

    protected void UpdateButtonsVisibility()
    {
        // The comparison is strict: with 11 seconds left the buttons can show, with exactly 10
        // they are hidden. A premium building in construction hides them whatever time is left.
        var show = CityEntity.GetRemainingTimeUntilStateTransition() > LastSecondsWithoutButtons
            && !ProductionDataProvider.IsPremiumBuildingInConstruction(CityEntity);
        CancelButton.Node.SetActive(show);
        // Does not depend on the check above, so this button can stay visible during the last
        // seconds.
        reduceTimeButton.Node.SetActive(timeReduction.IsTimeReductionUsable(CityEntity));
        // A blocked premium exchange matters only for production. During construction or an
        // upgrade the button ignores that setting.
        PremiumButton.Node.SetActive(
            show && (CityEntity.IsInConstructionOrUpgrading() || !CityEntity.CityEntityConfig.HasBlockedPremiumExchange));
    }

    protected void SetButtonsActive(bool active)
    {
        CancelButton.SetButtonActive(active);
        PremiumButton.SetButtonActive(active);
        reduceTimeButton.Interactable = active;
    }

    protected override void OnWake()
    {
        base.OnWake();
        reduceTimeButton.Clicked += ReduceTime;
    }

    private void ReduceTime()
    {
        // The state is read at the time of the click, so one handler serves a building that goes
        // from construction to production.
        if (CityEntity.IsInConstructionOrUpgrading())
            reduceConstructionTime.Execute(CityEntity);
        else
            reduceProductionTime.Execute(CityEntity);
    }
}
