/*
 * Turns a call to action into an Action that opens a shop, dialog, game state or web page.
 * GetHandler picks by Type and only builds the delegate, so nothing opens until the caller invokes
 * it. The shop handlers look up the last opened offer at that moment, not when the handler was
 * made.
 */
using Tessary.Client.Core.Frame.Support;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop;
using Tessary.Client.Game.Shop.InGame;
using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Social.Crm;

/// <summary>Knows where calls to action lead. One of an unknown type leads nowhere.</summary>
public sealed class CrmCallToActionHandlerFactory(
    IShopOfferModelDataProvider offers, IInGameOffersDataProvider inGameOffers, OpenPremiumShopCommand openShop,
    OpenPremiumShopForGroupCommand openShopForGroup, OpenPremiumShopFocusOfferCommand openShopForOffer,
    GetInGameOffersCommand getInGameOffers, OpenDialogCommand openDialog, OpenGameStateCommand openGameState)
{
    private IOffer? LastOpened =>
        offers.LastOpenedOfferTargetId is { } target ? offers.GetOfferByCrmOfferTargetId(target) : null;

    /// <summary>
    /// A null call has a null Type and gets the empty action, so the result can be invoked without
    /// a null check.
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
        "uri" => () => WebviewUtil.OpenUrlExternal(call.Value),
        _ => () => { }
        ,
    };

    private void OpenShop(Action withoutOffer)
    {
        // The last opened offer wins over the requested page: "cashShopPackageTab" reaches the
        // packages only when there is no such offer.
        if (LastOpened is { } offer)
            openShopForOffer.Execute(offer.OfferId);
        else
            withoutOffer();
    }

    private void OpenInGameShop()
    {
        // The two checks are independent: without a last in-game offer nothing is requested, yet
        // the dialog still opens if offers are available.
        if (LastOpened is { } offer && offer.IsInGameOffer())
            getInGameOffers.Execute(offer.Id);
        if (inGameOffers.InGameOffersAvailable())
            openDialog.Execute(DialogConstants.InGameOffers);
    }
}
