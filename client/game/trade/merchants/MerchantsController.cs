/*
 * Sends the player's merchant actions to the server and passes its answers to the model. The model
 * then fires MerchantsUpdatedSignal, on which this controller plans its next request for the time
 * when a hire ends. That answer updates the model again, so the cycle goes on while a merchant has
 * time left.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>Hires merchants and trades with them. Their displayed state changes only when the server has answered.</summary>
public sealed class MerchantsController(IMerchantsModelDataProvider merchants, IMerchantsModelDataManipulator manipulator)
    : QuorController
{
    private const int SecondsAfterChange = 2;

    /// <summary>
    /// The one planned request, or null if none is planned.
    /// </summary>
    private DelayedCall? updateMerchants;

    public void RequestMerchantsUpdate() => MessageBus.SendBackendMessage(new RequestMerchantServiceGetMerchants());

    public void HireMerchants(int merchantId) => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestMerchantServiceHireMerchant(merchantId));

    public void InstantFinishMerchants(int merchantId) =>
        MessageBus.SendBackendMessage(new RequestMerchantServiceFinishCooldown(merchantId));

    /// <summary>
    /// The caller learns the result through onVerdict; the separate failure callback also reports
    /// false.
    /// </summary>
    public void TradeWithMerchant(int merchantId, Resource offer, Resource demand, Action<bool> onVerdict) => SendForVerdict(
        [new RequestMerchantServiceTrade(merchantId, offer.ToRecord(), demand.ToRecord())], onVerdict, () => onVerdict(false),
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS);

    protected override void Invalidate()
    {
        GameClock.RemoveDelayedCall(updateMerchants);
        updateMerchants = null;
    }

    protected override void SubscribeToBus() =>
        Subscribe<ResponseMerchantServiceUpdateMerchants>(response => manipulator.UpdateMerchants(response.ResponseData));

    [Inject]
    private void Listen(MerchantsUpdatedSignal updated) => Subscribe(updated, AskAgainAfterNextHire);

    // Asks the server again when the next hire ends.
    private void AskAgainAfterNextHire()
    {
        // Drops the earlier plan first, so that repeated updates do not pile up requests.
        Invalidate();
        var left = merchants.GetMerchants().Where(merchant => merchant.State != MerchantState.For_Hire)
            .Select(merchant => merchant.RemainingHiredTime.GetRemainingWholeSeconds()).Where(seconds => seconds > 0);
        // With 30, 90 and 0 seconds left, 0 is filtered out and the request goes out after 30 + 2
        // = 32 seconds. With nothing left, DefaultIfEmpty yields 0 and nothing is planned.
        if (left.DefaultIfEmpty().Min() is > 0 and var next)
            updateMerchants = GameClock.DelayCall(RequestMerchantsUpdate, next + SecondsAfterChange);
    }
}
