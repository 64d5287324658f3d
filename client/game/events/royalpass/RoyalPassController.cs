/*
 * Sends claim requests for royal pass prizes and shows what the server grants. Each public method
 * wraps its own request type and hands it to `Claim`, which sends it with a callback that
 * refreshes the running event. The prizes don't come back through the claim call: they arrive
 * later as responses on the bus, where three subscriptions lead to `OnPrizesReceived`. That method
 * converts the server records and opens one reward dialog for them.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Events.RoyalPass;

/// <summary>Claims prizes from the server and shows them.</summary>
public sealed class RoyalPassController(
    OpenDialogCommand openDialog, IRewardVOConverter converter, ICurrencyEventDataProvider currencyEvent,
    UpdateSeasonalEventCommand updateEvent) : QuorController
{
    public void ClaimAllRoyalPassRewards() => Claim(new RequestRoyalPassServiceClaimAllRewards());

    public void ClaimNextGrandPrize() => Claim(new RequestRoyalPassServiceClaimNextGrandPrize());

    public void ClaimNextRoyalPrize() => Claim(new RequestRoyalPassServiceClaimNextRoyalPrize());

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseRoyalPassServiceClaimAllRewards>(response => OnPrizesReceived(response.ResponseData));
        Subscribe<ResponseRoyalPassServiceClaimNextGrandPrize>(response => OnPrizesReceived(response.ResponseData));
        Subscribe<ResponseRoyalPassServiceClaimNextRoyalPrize>(response => OnPrizesReceived(response.ResponseData));
    }

    private void Claim(ServerRequest request) => SendOrTakeBack(request, () =>
    {
        // The pattern fails both without an active event and when its time has run out, so an
        // update is requested just for an event that is still running.
        if (currencyEvent.GetActiveEvent() is { RemainingTime: > 0 } active)
            updateEvent.Execute(active.EventId);
    });

    private void OnPrizesReceived(List<RewardVO> prizes) => openDialog.Execute(
        DialogConstants.EventThemedRewardScreen, new RoyalPassClaimAllRewardScreenInfo(converter.ConvertRewards(prizes)));
}
