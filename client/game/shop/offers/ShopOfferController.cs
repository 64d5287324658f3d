using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>
/// The kinds of offers that this client can show. Sales in which the player pays with diamonds are shown even if not listed.
/// </summary>
public sealed class OffersWhitelist
{
    public string[] ValidOfferIds { get; init; } = [];
}

/// <summary>Keeps the offers current and opens them.</summary>
public sealed class ShopOfferController(
    IShopOfferModelDataManipulator manipulator, IShopOfferModelDataProvider model, CrmCallToActionHandlerFactory handlers,
    ISettings settings, GetInGameOffersCommand getInGameOffers, ShopOffersExpiredSignal expired,
    IStartupModelDataProvider startup, CityStartupProcessedSignal startupProcessed) : QuorController
{
    private readonly OffersWhitelist whitelist = settings.Load<OffersWhitelist>(nameof(OffersWhitelist)) ?? new();

    /// <summary>Does nothing if the server has withdrawn the offer meanwhile.</summary>
    public void OpenOffer(IOffer offer)
    {
        if (model.GetOfferByOfferId(offer.OfferId) is not { } current)
            return;
        manipulator.SetLastOpenedOfferTargetId(current.CallToAction.TargetId);
        handlers.GetHandler(current.CallToAction)();
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseOfferServiceRefreshActiveOffers>(reply => HandleShopOffers(reply.ResponseData ?? []));
        Subscribe(startupProcessed, RequestInGameOffers);

        // Requests the products when an offer has expired, because the server sends new offers together with the products.
        Subscribe(expired, _ => MessageBus.SendBackendMessage(new RequestCashShopServiceGetProducts()));
    }

    private void HandleShopOffers(List<OfferVO> records)
    {
        List<IOffer> offers = [.. records.Select(record => new Offer(record)).Where(CanShow)];
        manipulator.SetCurrentOffers(offers);
        if (startup.IsStartupProcessed)
            RequestInGameOffers();
    }

    private void RequestInGameOffers()
    {
        foreach (var offer in model.GetCurrentOffers().Where(offer => offer.IsInGameOffer()))
            getInGameOffers.Execute(offer.Id);
    }

    private bool CanShow(IOffer offer)
    {
        if (offer.IsInGameOffer() || whitelist.ValidOfferIds.Contains(offer.OfferId))
            return true;
        ErrorTracking.Log($"Offer Whitelist filtered out: {offer.OfferId}");
        return false;
    }
}
