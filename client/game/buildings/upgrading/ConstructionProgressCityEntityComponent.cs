/*
 * Drives the window of a building under construction or upgrade. Init sets the message, resets the
 * progress, wires the buttons and, for a connected building, starts the ticks that call
 * UpdateProgress. The window closes through several paths: the finished signal, a tick that finds
 * the work done, a cancel, or an instant finish. A cancel or instant finish can wait for the
 * player's answer while time goes on, so such delayed actions check the state of the building
 * again before they act.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Upgrading;

/// <summary>Shows the progress of a construction or an upgrade. The window closes when the work is finished.</summary>
public sealed class ConstructionProgressCityEntityComponent : ProgressCityEntityComponent
{
    [Wired] private readonly Image builderImage = null!;
    [Inject] private readonly CityMapCancelBuildingUpgradeCommand cancelUpgrade = null!;
    [Inject] private readonly CityRemoveBuildingCommand removeBuilding = null!;
    [Inject] private readonly CityMapInstantFinishBuildingCommand instantFinish = null!;
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;
    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    /// <summary>
    /// The cast drops fractions: 59.9 seconds become 59. It is computed anew on each access, so the
    /// price follows the clock.
    /// </summary>
    private int RemainingSeconds => (int)CityEntity.GetRemainingConstructionTimeInSeconds();

    private bool IsAncientWonder => CityEntity.Type == CityEntityType.ANCIENT_WONDER;

    private int InstantFinishCosts => PremiumCalculator.GetInstantFinishConstructionCosts(RemainingSeconds);

    protected override void Init()
    {
        builderImage.Sprite = sprites.GetBuilderIcon();
        // Any state other than construction or upgrading counts as waiting.
        ProductionInfoComponent.Message =
            CityEntity.State == CityEntityState.CONSTRUCTION ? this._("Constructing... ")
            : CityEntity.State == CityEntityState.UPGRADING ? this._("Upgrading... ")
            : this._("MOBILE_134|Waiting...");
        ProductionInfoComponent.ShowMessageInfo();
        ProgressComponent.Reset();
        SetupButtons();
        // A building that is not connected gets no ticks, so its progress stays as Reset left it.
        if (CityEntity.IsConnected)
            StartTicking(UpdateProgress);
    }

    [Inject]
    private void Listen(CityEntityConstructionOrUpgradingFinishedSignal finished) => Subscribe(finished, entity =>
    {
        // The signal reports any building, so others are ignored. The second check avoids closing
        // a window that is already closing, for example after an instant finish.
        if (entity == CityEntity && !ParentMediator.DialogData.IsClosing)
            ParentMediator.Close();
    });

    /// <summary>
    /// Chooses what the cancel button does. A construction, or a building without a lower level, is
    /// removed. An upgrade goes back to the previous level at the same position if that level fits
    /// there. Otherwise the city switches to a mode in which the player moves the building.
    /// </summary>
    private void SetupButtons()
    {
        var previousLevel = configs.GetCityEntityForPreviousLevel(CityEntity.CityEntityConfig);
        if (CityEntity.State == CityEntityState.CONSTRUCTION || previousLevel is null)
            OfferCancel(
                this._("Cancel Construction"), () => removeBuilding.Execute(CityEntity, true), isRefunded: !IsAncientWonder);
        else if (city.IsUpgradeEntityPlaceable(CityEntity, previousLevel))
            OfferCancel(this._("Cancel Upgrade "), () => cancelUpgrade.Execute(CityEntity, CityEntity.Position));
        else
        {
            // The previous level may need space that is now taken, so it is handed to the mode as
            // the config to place.
            OfferCancel(
                this._("Move And Cancel Construction"),
                () => changeMode.Fire(CityActionState.UPGRADE_AND_MOVE, CityEntity, previousLevel));
        }

        PremiumButton.OverwriteOnClickListener(OnPremiumClick);
        UpdateButtonsVisibility();
    }

    /// <summary>
    /// Sets the text and click action of the cancel button. With a refund, a click cancels at once;
    /// without one, as for an Ancient Wonder under construction, the player must first confirm the
    /// loss.
    /// </summary>
    private void OfferCancel(string text, Action cancel, bool isRefunded = true)
    {
        CancelButton.SetText(text);
        CancelButton.OverwriteOnClickListener(isRefunded ? Cancel : () => openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam.Create(
                CityEntity.CityEntityConfig.Name,
                this._("AW|Do you really want to cancel the construction of this Ancient Wonder? You will not get any refunds."))
                .SetOnConfirm(this._("Cancel Construction"), () =>
                {
                    // The wonder may have been finished while the player was deciding. Then it would be sold.
                    if (CityEntity.CanBeCalledOff)
                        Cancel();
                })
                .SetOnCancel(this._("Abort"), null)));

        // Runs the chosen action before closing the window, because the action still reads
        // CityEntity.
        void Cancel()
        {
            cancel();
            ParentMediator.Close();
        }
    }

    private void UpdateProgress()
    {
        // Checked before anything is written, so that a finished building closes the window
        // instead of showing a price for no remaining time.
        if (!CityEntity.IsInConstructionOrUpgrading() || CityEntity.GetProgressStatus() >= 1)
        {
            ParentMediator.Close();
            return;
        }

        ProgressComponent.TotalValue = CityEntity.CityEntityConfig.ConstructionTime;
        // Total and remaining time are both given in seconds, and the progress display works out
        // the share from them.
        ProgressComponent.RemainingValue = RemainingSeconds;
        PremiumButton.SetText(InstantFinishCosts.AsPremiumPriceOf(this._("finish now ")));
        UpdateButtonsVisibility();
    }

    private void OnPremiumClick()
    {
        // Keeps the building in a local variable, so the delayed callback acts on the one that was
        // clicked.
        var entity = CityEntity;
        // Passes functions instead of numbers, so the handler can work out the price again from
        // the time that remains when it needs it.
        PremiumHandler.Spend(() => RemainingSeconds, PremiumCalculator.GetInstantFinishConstructionCosts, () =>
        {
            // The builders may have finished while the player was deciding.
            if (!entity.IsInConstructionOrUpgrading() || !this.IsAlive())
                return;
            // Hands over what the player agreed to, not a price computed anew at this moment.
            instantFinish.Execute(entity, PremiumHandler.Agreed);
            ParentMediator.Close();
        });
    }
}
