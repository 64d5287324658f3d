using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Hud.Navigation;

namespace Tessary.Client.Game.Trade;

/// <summary>Opens the trader's window. The button is greyed out until a street connects the trader.</summary>
public sealed class TraderNavigationButton : NavigationButton
{
    [Wired] private readonly DesaturateShaderGroup desaturation = null!;
    [Wired] private readonly Button ownButton = null!;

    [Inject] private readonly ICityModelDataProvider city = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnNavigationButtonClicked()
    {
        if (city.GetTrader() is not { } trader)
            return;
        var tab = trader.IsInConstructionOrUpgrading() ? DialogConstants.TabUpgradingBuilding : DialogConstants.TabTraderOffers;
        openDialog.Execute(DialogConstants.CityEntityTrader, trader, tab);
    }

    protected override bool ShouldShowButton(ButtonGroup buttonGroup)
    {
        var trader = city.GetTrader();
        ownButton.Interactable = trader is { IsConnected: true };
        desaturation.Desaturate(trader is not { IsConnected: true });
        return buttonGroup == ButtonGroup.City && trader is not null;
    }

    [Inject]
    private void Initialize(CityEntityUpdatedSignal updated, CityEntityRemovedSignal removed)
    {
        Subscribe(updated, (entity, _) => UpdateFor(entity));
        Subscribe(removed, UpdateFor);
    }

    private void UpdateFor(ICityEntity entity)
    {
        if (entity.Type == CityEntityType.TRADER)
            UpdateVisibility();
    }
}
