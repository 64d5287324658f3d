/*
 * Opens the building and settings dialogs and starts the modes for moving and selling. Once such a
 * mode is on, IsCityAtRest is false, so the base class hides these buttons and
 * BottomRightHUDEditCityMediator shows its own. The cross-selling button has further conditions,
 * which are checked each time Show runs.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Hud;

/// <summary>The buttons in the lower right corner of the city, hidden while buildings are placed, moved or sold.</summary>
public sealed class BottomRightHUDMediator : AbstractCityButtonsMediator
{
    [Wired] private readonly Node crmButton = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IShopOfferModelDataProvider offers = null!;
    [Inject] private readonly ICrmModelDataProvider crm = null!;
    [Inject] private readonly CityChangeModeSignal.Trigger changeMode = null!;

    public override int ZOrdering => 3500;

    [Callable]
    public void OnClickBuild() => openDialog.Execute(DialogConstants.Building);

    [Callable]
    public void OnClickMove() => changeMode.Fire(CityActionState.MOVE_ENTITY);

    [Callable]
    public void OnClickSell() => changeMode.Fire(CityActionState.SELL_ENTITY);

    [Callable]
    public void OnClickSettings() => openDialog.Execute(DialogConstants.SettingsWindow);

    /// <summary>Opens the tab of the settings that advertises other games.</summary>
    [Callable]
    public void OnClickCrm() => openDialog.Execute(DialogConstants.SettingsWindow, DialogConstants.SettingsMore);

    public override void Show()
    {
        base.Show();
        // Checks ShouldShowHud again because Show is public and can be called without that test.
        // The offers are read only if the first two conditions hold, and one offer of the right
        // type is enough. Without offers, Any returns false and the button stays hidden.
        crmButton.SetActive(ShouldShowHud() && crm.CanDisplayCrossSelling()
            && offers.GetCurrentOffers().Any(offer => offer.CallToAction.Type == "crossSellingUri"));
    }

    protected override bool ShouldShowHud() => IsCityAtRest;
}
