/*
 * Builds toggles for the products of a switchable building and starts another product when the
 * player picks one. OnToggleSelected either switches at once or asks in a popup first, and both
 * ways lead to ChangeProduction, which shows the spinner and sends the command with this object as
 * its callback. OnSuccess and OnError hide the spinner again. After an error or a cancelled popup,
 * ResetToggles puts the selection back on the product that is still running.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Switching;

/// <summary>Lets the player choose what a building produces. Choosing another product restarts the production.</summary>
public sealed class SwitchProductionCityEntityComponent : BaseCityEntityDialogComponent, IRequestCallback
{
    // Switching restarts the production. During its first two minutes little is lost, so the player does not have to confirm.
    private const int SecondsWithoutQuestion = 120;

    [Wired] private readonly Template toggleTemplate = null!;
    [Wired] private readonly ToggleGroup toggleGroup = null!;
    [Wired] private readonly Node container = null!;
    [Wired] private readonly BlockingSpinner loadingSpinner = null!;
    [Inject] private readonly CityProductionStartProductionCommand startProduction = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly ISwitchableProductionBuildingInfoDataProvider buildingInfos = null!;
    [Inject] private readonly SwitchableProductionSetProductionIndexCommand setProductionIndex = null!;
    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    private readonly List<SwitchProductionToggle> toggles = [];

    public void OnSuccess() => loadingSpinner.Hide();

    public void OnError(IError error)
    {
        // The player's click has already moved the selection, although the building still makes
        // the old product.
        ResetToggles();
        loadingSpinner.Hide();
    }

    protected override void Init()
    {
        // Without this, a second Init would put new toggles next to the old ones, and ResetToggles
        // could find a toggle of the earlier run.
        toggles.ForEach(toggle => toggle.Node.DestroyNow());
        toggles.Clear();

        var production = CityEntity.CityEntityConfig.Production;
        var isSwitchable = production.HasPolicy(ProductionPolicy.SWITCHABLE);
        container.SetActive(isSwitchable);
        if (!isSwitchable)
            return;
        foreach (var product in production.Products)
        {
            if (product.RevenueResource is not { Type: var kind })
                return;
            var toggle = Container.Instantiate<SwitchProductionToggle>(toggleTemplate, toggleGroup.Node);
            toggles.Add(toggle);
            // If nothing is in production, CurrentProduct is null, the comparison is false for
            // each option and no toggle starts selected.
            toggle.Setup(
                sprites.GetSpriteForResource(kind), product.OptionId, OnToggleSelected,
                CityEntity.CurrentProduct?.OptionId == product.OptionId, toggleGroup,
                buildingInfos.GetBuildingInfosForEntity(CityEntity, shouldShowUpgradeInfo: false), setProductionIndex,
                this._("%s production", resourceInfos.GetResourceConfiguration(kind)?.Name));
        }
    }

    private void OnToggleSelected(bool isSelected, int optionId)
    {
        // A toggle also reports when it goes off, which needs no action. The second test covers
        // ResetToggles: it turns on the toggle of the running product, and that must not start a
        // new request or open the popup again.
        if (!isSelected || CityEntity.CurrentProduct?.OptionId == optionId)
            return;
        // The limit is inclusive: at 120 the switch happens at once, at 121 the popup opens.
        if (CityEntity.GetElapsedProductionTime() <= SecondsWithoutQuestion)
        {
            ChangeProduction(optionId);
            return;
        }

        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam.Create(
                this._("Changing production option"),
                this._(
                    "Please note that this will also reset the production timer. Do you really want to change the produced resource?"))
                .SetOnConfirm(this._("Confirm"), () => ChangeProduction(optionId))
                .SetOnCancel(this._("Cancel"), ResetToggles));
    }

    /// <summary>
    /// Does not touch the toggles, since the clicked one is already on. If the request fails,
    /// OnError undoes that.
    /// </summary>
    private void ChangeProduction(int optionId)
    {
        loadingSpinner.Show();
        startProduction.Execute(CityEntity, optionId, 1, this);
    }

    /// <summary>
    /// Turns on just the toggle of the running product and relies on the toggle group to switch off
    /// the other. Without a current product no toggle matches, and the selection stays as it is.
    /// </summary>
    private void ResetToggles() =>
        toggles.Find(toggle => toggle.ProductionOption == CityEntity.CurrentProduct?.OptionId)?.IsOn = true;
}
