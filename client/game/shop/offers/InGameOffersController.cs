/*
 * Connects the in-game offers to the backend. The commands only send requests; the replies arrive
 * through the subscriptions. Both kinds of reply with offers pass through the start-up gate to
 * OnOffers, which converts them and stores them in the model, while the reply to a purchase opens
 * the reward screen.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Shop.Offers;

public sealed class InGameOffersRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string? CustomTitle => this._("INGAME_OFFERS|Exclusive Offer");

    public override string? CustomHeadline => this._("INGAME_OFFERS|Purchase complete!");

    public override string GetRewardText() => this._("INGAME_OFFERS|Thanks for your order. We hope you enjoy your item!");
}

/// <summary>Fetches the offers that are paid in diamonds, and buys them.</summary>
public sealed class InGameOffersController(
    IInGameOffersManipulator manipulator, IDefaultRewardVOConverter converter, OpenDialogCommand openDialog) : QuorController
{
    /// <summary>
    /// Created in Initialize, which has to run before the first offers arrive. The subscriptions
    /// read this field only when a message comes in, so they can be set up earlier.
    /// </summary>
    private CityStartupGate<List<InGameOfferVO>> offers = null!;

    public void GetInGameOffers(int playerOfferId) => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestInGameOfferServiceGetOffers(playerOfferId));

    public void BuyInGameOffer(int inGameOfferId) => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestInGameOfferServiceBuyOffer(inGameOfferId));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseInGameOfferServiceGetOffers>(reply => offers.Pass(reply.ResponseData));
        Subscribe<ResponseInGameOfferServiceUpdateInGameOffers>(reply => offers.Pass(reply.ResponseData));
        // The reply holds a single reward, which is wrapped in a list for the converter. The
        // stored offers do not change here; new purchase counts arrive only with another list of
        // offers.
        Subscribe<ResponseInGameOfferServiceBuyOffer>(reply => openDialog.Execute(
            DialogConstants.RewardScreen, new InGameOffersRewardScreenInfo(converter.ConvertRewards([reply.ResponseData]))));
    }

    // Offers wait for the end of the start-up, because their rewards depend on data that the start-up loads, such as buildings.
    [Inject]
    private void Initialize(CityStartupProcessedSignal processed, LogoutSignal logout) =>
        offers = new(processed, logout, OnOffers);

    /// <summary>
    /// A null list counts as empty and so clears the model's offers. Each record yields one offer
    /// at most, with its first converted reward, and is dropped if the conversion yields nothing:
    /// three records, one of them without a reward, become two offers in the same order.
    /// </summary>
    private void OnOffers(List<InGameOfferVO>? records) => manipulator.SetOffers([
        .. from record in records ?? []
           from reward in converter.ConvertRewards([record.reward]).Take(1)
           select new InGameOffer(record, reward),
    ]);
}
