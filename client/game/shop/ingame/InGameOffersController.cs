/*
 * Sends requests about diamond offers to the server and handles the replies that come back over
 * the bus. A fetched list and a pushed update both pass through OnOffers, which hands the
 * manipulator a new list. The reply to a purchase opens the reward window instead and leaves the
 * list alone.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Shop.InGame;

/// <summary>Fetches what is sold for diamonds, and buys it.</summary>
public sealed class InGameOffersController(
    IInGameOffersManipulator manipulator, IDefaultRewardVOConverter converter, OpenDialogCommand openDialog) : QuorController
{
    public void GetInGameOffers(int playerOfferId) => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestInGameOfferServiceGetOffers(playerOfferId));

    public void BuyInGameOffer(int inGameOfferId) => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestInGameOfferServiceBuyOffer(inGameOfferId));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseInGameOfferServiceGetOffers>(reply => OnOffers(reply.ResponseData));
        Subscribe<ResponseInGameOfferServiceUpdateInGameOffers>(reply => OnOffers(reply.ResponseData));
        Subscribe<ResponseInGameOfferServiceBuyOffer>(reply => openDialog.Execute(
            DialogConstants.RewardScreen, new InGameOffersRewardScreenInfo(converter.ConvertRewards([reply.ResponseData]))));
    }

    /// <summary>
    /// Each record yields at most one offer, made from its first converted reward. If three records
    /// arrive and one converts to no reward, two offers are set. Null records set an empty list.
    /// </summary>
    private void OnOffers(List<InGameOfferVO>? records) => manipulator.SetOffers([
        .. from record in records ?? []
           from reward in converter.ConvertRewards([record.reward]).Take(1)
           select new InGameOffer(record, reward),
    ]);
}
