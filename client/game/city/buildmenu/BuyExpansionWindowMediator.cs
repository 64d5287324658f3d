using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Shows the ways to get the plot of land that the player has chosen.</summary>
public sealed class BuyExpansionWindowMediator : AbstractSingleScrollViewWindowMediator<BuildingSlotScrollMediator>
{
    [Inject] private readonly CityDeselectEntityCommand deselectEntityCommand = null!;
    [Inject] private readonly IBuildingSlotConfigurationFactory buildingSlotConfigurationFactory = null!;

    private GridPosition position;

    public override void Init(OpenedDialogData dialogData)
    {
        position = (GridPosition)dialogData.DialogParams!;
        base.Init(dialogData);
        deselectEntityCommand.Execute();
    }

    protected override DialogBase GetScrollViewDialog() => DialogConstants.BuildingSlotScrollView;

    protected override void UpdateTabContent(int index) => ScrollView?.SetBuildingSlotConfigs(
        buildingSlotConfigurationFactory.CreateExpansionSlotConfigurations(position), CityEntityCategory.Expansions);

    [Inject]
    private void Initalize(
        ExpansionSignals.ExpansionChangedSignal expansionChanged, ShopOffersExpiredSignal offerExpired,
        ShopOffersUpdatedSignal offersUpdated, ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(expansionChanged, RenewCards);
        Subscribe(offerExpired, _ => RenewCards());
        Subscribe(offersUpdated, RenewCards);
        Subscribe(resourcesUpdated, _ => RenewCards());
    }

    private void RenewCards() =>
        ScrollView?.Renew(buildingSlotConfigurationFactory.CreateExpansionSlotConfigurations(position));
}
