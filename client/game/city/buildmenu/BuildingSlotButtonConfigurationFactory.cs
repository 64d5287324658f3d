using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;
using Tessary.Client.Game.Shop.Offers;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>Decides what the button on a card in the build menu says, whether it can be pressed and what it does.</summary>
public sealed class BuildingSlotButtonConfigurationFactory(
    IResourceModelDataProvider resources,
    IResourceSpriteResolver sprites,
    ICityModelDataProvider city,
    IWorkersDataProvider workers,
    IShopOfferModelDataProvider offers,
    IBoostedHighlightingDataProvider highlighting,
    IRelicBoostsProvider relicBoosts,
    IPremiumHandler premium,
    CityChangeModeSignal.Trigger changeMode,
    CityChangeModeSignalExpansion.Trigger changeToExpansionMode,
    BuyExpansionCommand buyExpansion,
    OpenDialogCommand openDialog,
    CloseDialogTypeCommand closeDialog,
    CloseAllDialogsCommand closeAllDialogs)
{
    public BuildingSlotButtonConfiguration CreateConfigurationFor(BuildingSlotConfigurationData data, ICityEntityConfig config)
    {
        var isActive = data is { CanOnlyBeBuiltOnceAndHasBuilt: false, IsResearched: true, CanSatisfyRequirements: true }
            && data.IsAffordableOrLacksBuilder && city.GetWorkerHut()?.IsInConstructionOrUpgrading() != true;
        return Create(
            data, config, isActive, config.IsPremium || (data.IsResearched && data.DoesRequirePremiumPurchaseForResources));
    }

    public BuildingSlotButtonConfiguration CreateConfigurationForAncientWonder(
        BuildingSlotConfigurationData data, ICityEntityConfig config)
    {
        var isActive = data.CanSatisfyRequirements && (data.CanBePaid || !data.HasEnoughWorkers)
            && city.GetEntityByBaseName(config.BaseEntityName)?.IsConnected != false;
        return Create(data, config, isActive, data.DoesRequirePremiumPurchaseForResources);
    }

    /// <param name="position">The land to buy, or <see cref="GridPosition.UnsetPosition"/> to let the player choose.</param>
    public BuildingSlotButtonConfiguration CreateConfigurationForExpansion(
        bool isPremium, ExpansionConfig expansion, GridPosition position)
    {
        var currency = isPremium ? ResourceType.PREMIUM : ResourceType.MONEY;
        var cost = expansion.Requirements.Costs.GetValueFor(currency);
        var shownPrice =
            expansion is PremiumExpansionConfig offer && !offers.IsExpansionSaleOfferRunning() ? offer.OriginalPrice : cost;
        return new BuildingSlotButtonConfiguration(
            ShouldActivateButton: expansion.MaximumAmount > 0 && (isPremium || resources.HasEnoughResourceFor(currency, cost)),
            ButtonStyle: isPremium ? ButtonStyleType.Blue : ButtonStyleType.Green,
            ButtonIcon: cost >= 1 ? sprites.GetSpriteForResource(currency) : null,
            ButtonText: isPremium ? shownPrice.AsFormattedPremiumAmount() : cost < 1 ? this._("Place") : cost.AsFormattedAmount(),
            ButtonOnClickHandler: isPremium ? () => premium.Spend(cost, Buy) : Buy);

        void Buy() => BuyExpansion(expansion, position, isPremium);
    }

    private static int PremiumPrice(BuildingSlotConfigurationData data, ICityEntityConfig config) => config.IsPremium
        ? config.Requirements.Costs.GetValueFor(ResourceType.PREMIUM)
        : data.PremiumCostToAcquireMissingResources;

    private BuildingSlotButtonConfiguration Create(
        BuildingSlotConfigurationData data, ICityEntityConfig config, bool isActive, bool looksPremium) => new(
        isActive,
        looksPremium ? ButtonStyleType.Blue : ButtonStyleType.Green,
        looksPremium ? sprites.GetSpriteForResource(ResourceType.PREMIUM) : null,
        GetButtonText(data, config),
        data.HasEnoughWorkers ? CreateEntityAction(data, config) : RedirectToBuildersHutAction);

    private string GetButtonText(BuildingSlotConfigurationData data, ICityEntityConfig config)
    {
        var isWonder = config.Type == CityEntityType.ANCIENT_WONDER;
        if (!data.HasEnoughWorkers && (isWonder || !data.CanOnlyBeBuiltOnceAndHasBuilt))
            return workers.IsMaxWorkerUpgradeReached() ? city.GetWorkerHut()!.CityEntityConfig.Name : this._("Add Builder");
        if (config.IsPremium || (data.IsResearched && data.DoesRequirePremiumPurchaseForResources))
            return PremiumPrice(data, config).AsFormattedPremiumAmount();
        return isWonder && data.CanOnlyBeBuiltOnceAndHasBuilt ? this._("Upgrade") : this._("Place");
    }

    private void RedirectToBuildersHutAction()
    {
        if (city.GetWorkerHut() is { } hut)
            openDialog.Execute(DialogConstants.CityEntityWorkerHut, hut, DialogConstants.TabWorkerHut);
        closeDialog.Execute(DialogConstants.Building);
        closeDialog.Execute(DialogConstants.BuildingWithID);
    }

    private Action CreateEntityAction(BuildingSlotConfigurationData data, ICityEntityConfig config)
    {
        Action place = () => DefaultCreateEntityAction(data, config);
        if (!highlighting.ShouldDisplayWarningFor(config)
            || relicBoosts.GetBoostedGoodTypeForProductionGood(config) is not { } good)
            return place;
        return () =>
            openDialog.Execute(DialogConstants.BoostedProductionWarningPopup, new BoostedGoodInfoPopupParameter(good, place));
    }

    private void DefaultCreateEntityAction(BuildingSlotConfigurationData data, ICityEntityConfig config)
    {
        var isWonder = config.Type == CityEntityType.ANCIENT_WONDER;
        if (config.IsPremium || (data.DoesRequirePremiumPurchaseForResources && !isWonder))
            premium.Spend(PremiumPrice(data, config), () => EnterPlacement(config));
        else if (isWonder && city.GetEntityByBaseName(config.BaseEntityName) is { } wonder)
            openDialog.Execute(DialogConstants.CityEntityAncientWonder, wonder, DialogConstants.AncientWonderUpgrade);
        else
            EnterPlacement(config);
    }

    private void EnterPlacement(ICityEntityConfig config)
    {
        closeAllDialogs.Execute();
        changeMode.Fire(CityActionState.CREATE_ENTITY, config);
    }

    private void BuyExpansion(ExpansionConfig expansion, GridPosition position, bool isPremium)
    {
        if (position.IsSet)
        {
            buyExpansion.Execute(position, expansion, isPremium);
            closeDialog.Execute(DialogConstants.BuildExpansion);
            return;
        }

        var agreed = premium.Agreed;
        changeToExpansionMode.Fire(
            CityActionState.EXPANSION, expansion,
            plot => premium.SpendAgreed(agreed, () => buyExpansion.Execute(plot, expansion, isPremium)));
        closeAllDialogs.Execute();
    }
}
