/*
 * Maps the type of a call to action to the code that opens the matching window, game state or
 * address. GetHandler only picks the action; the caller runs it, and the offer, the buildings and
 * the event are read at that moment. The shop actions depend on LastOpened, the offer whose target
 * id was stored last, so CrmController stores that id before it runs a handler.
 */
using Tessary.Client.Core.Phones.Transparency;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Services.Support;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>Decides what happens when the player accepts a marketing message or an offer.</summary>
public sealed class CrmCallToActionHandlerFactory(
    IShopOfferModelDataProvider offers, IInGameOffersDataProvider inGameOffers, OpenPremiumShopCommand openShop,
    OpenPremiumShopForGroupCommand openShopForGroup, OpenPremiumShopFocusOfferCommand openShopForOffer,
    GetInGameOffersCommand getInGameOffers, OpenDialogCommand openDialog, OpenGameStateCommand openGameState,
    RequestTrackingAuthorizationCommand requestTracking, ICityModelDataProvider city, ICurrencyEventDataProvider events,
    ICurrencyEventAssetProvider eventAssets)
{
    /// <summary>
    /// Looked up on each use, so it follows the target id stored last. Null if no id is stored or
    /// no offer matches it.
    /// </summary>
    private IOffer? LastOpened =>
        offers.LastOpenedOfferTargetId is { } target ? offers.GetOfferByCrmOfferTargetId(target) : null;

    /// <summary>
    /// The result is not null: a missing call, a missing type or an unknown type gives an action
    /// that does nothing, so callers can invoke it directly.
    /// </summary>
    public Action GetHandler(ICrmCallToAction? call) => call?.Type switch
    {
        "cashShop" => () => OpenShop(openShop.Execute),
        "cashShopPackageTab" => () => OpenShop(() => openShopForGroup.Execute(CashShopGroupType.PACKAGES)),
        "url" or "popup" => () => openShopForOffer.Execute(LastOpened?.OfferId ?? ""),
        "inGameOffer" => OpenInGameShop,
        "inventory" => () => openDialog.Execute(DialogConstants.Inventory),
        "constructionMenu" => () => openDialog.Execute(DialogConstants.BuildingWithID, call),
        "constructionMenuExpansionsTab" => () => openDialog.Execute(DialogConstants.BuildExpansion, GridPosition.UnsetPosition),
        "techTree" => () => openGameState.Execute(GameStateId.TechTree),
        "worldMap" => () => openGameState.Execute(GameStateId.WorldMap),
        "trader" => () => OpenBuilding(DialogConstants.CityEntityTrader, city.GetTrader(), DialogConstants.TabTraderCreateOffer),
        "workerHut" => () => OpenBuilding(DialogConstants.CityEntityWorkerHut, city.GetWorkerHut(), DialogConstants.TabWorkerHut),
        "academy" => () => OpenBuilding(
            DialogConstants.CityEntityAcademy, city.GetAcademy(), DialogConstants.MagicAcademyProduction_content),
        "barracks" => () => OpenBuilding(
            DialogConstants.CityEntityBarrack, city.GetBarracks(), DialogConstants.TabBarracksProduction),
        "crafting" => OpenCrafting,
        "eventWindow" => OpenEvent,
        "joinFellowship" => () => openDialog.Execute(DialogConstants.ApplyToSuggestedGuildDialog),
        "news" => () => openDialog.Execute(DialogConstants.NewsWindow),
        "marketingIdentifierRequest" => requestTracking.Execute,
        "crossSellingUri" => () => openDialog.Execute(DialogConstants.SettingsWindow, DialogConstants.SettingsMore),
        "uri" => () => OpenAddress(call.Value),
        _ => () => { }
        ,
    };

    private static void OpenAddress(string? address)
    {
        if (string.IsNullOrEmpty(address))
            ErrorTracking.RecordException("CrmOpenUriValueWasNullOrEmpty", "The url value provided by crm was null.");
        else
            WebviewUtil.OpenUrlExternal(address);
    }

    /// <summary>
    /// Opens nothing if the building is null, for example for "trader" while city.GetTrader()
    /// returns null.
    /// </summary>
    private void OpenBuilding(Dialog<ICityEntity> window, ICityEntity? building, Dialog tab)
    {
        if (building is not null)
            openDialog.Execute(window, building, tab);
    }

    private void OpenCrafting()
    {
        // Crafting needs a connected academy that is neither under construction nor being
        // upgraded, whereas the "academy" action only needs the academy to exist.
        var academy = city.GetAcademy();
        if (academy is { IsConnected: true } && academy.State != CityEntityState.CONSTRUCTION
            && academy.State != CityEntityState.UPGRADING)
            OpenBuilding(DialogConstants.CityEntityAcademy, academy, DialogConstants.CraftingContent);
    }

    private void OpenEvent()
    {
        // Both an active event and a main window among its assets are needed; if either is
        // missing, nothing opens.
        if (events.GetActiveEvent() is not null && eventAssets.GetEventAssetMapping().EventMain is { } window)
            openDialog.Execute(window);
    }

    /// <summary>
    /// The offer opened last takes precedence. For "cashShopPackageTab", the packages group opens
    /// only if LastOpened is null; otherwise the shop opens at that offer.
    /// </summary>
    private void OpenShop(Action withoutOffer)
    {
        if (LastOpened is { } offer)
            openShopForOffer.Execute(offer.OfferId);
        else
            withoutOffer();
    }

    private void OpenInGameShop()
    {
        // The request is sent only for a last opened in-game offer, but the window depends on
        // availability alone, so it can open without a new request.
        if (LastOpened is { } offer && offer.IsInGameOffer())
            getInGameOffers.Execute(offer.Id);
        if (inGameOffers.InGameOffersAvailable())
            openDialog.Execute(DialogConstants.InGameOffers);
    }
}
