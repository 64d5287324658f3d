/*
 * Keeps the daily gift in step with the server and lets the player collect it. Replies with gift
 * data go through UpdateGift, which converts the rewards, stores them in the model and plans the
 * next request. To collect, OpenGift hands the gift's resources to the storage pop-up handler with
 * SendOpenGift as a callback, and the reply to that request opens the reward window.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Shop;

namespace Tessary.Client.Game.Rewards.Gifts;

/// <summary>The free gift that the player can collect in the shop once a day.</summary>
public interface IGiftData
{
    bool IsCollected { get; }
    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>When the next gift is available, as a time of the <see cref="GameClock"/> in seconds.</summary>
    int TimeStamp { get; }
}

public sealed class GiftData(bool isCollected, IReadOnlyList<IReward> rewards, int remainingSeconds) : IGiftData
{
    public bool IsCollected => isCollected;
    public IReadOnlyList<IReward> Rewards => rewards;
    /// <summary>
    /// Computed once at construction: with the clock at 100 and 60 seconds left it stays 160 while
    /// the clock runs on.
    /// </summary>
    public int TimeStamp { get; } = GameClock.TimeSinceStart + remainingSeconds;
}

/// <summary>Updates the daily gift and lets the player collect it.</summary>
public sealed class GiftController(
    IGiftModelManipulator manipulator, IGiftModelDataProvider gift, IRewardVOConverter converter, IStoragePopupHandler storage,
    OpenDialogCommand openDialog, OpenPremiumShopCommand openShop, IPremiumShopModelSetters shop) : QuorController
{
    private const int DELAY_TO_ENSURE_BACKEND_EXECUTION_TIME = 5, DailyGiftException = 14_000;

    private DelayedCall? nextCheck;

    public void OpenGift() => storage.Collect(gift.GetGiftRewardsResourceCollection(), SendOpenGift, null);

    public void GoToGift()
    {
        // Set before the shop opens, so that the flag is already in place by then.
        shop.SetShouldScrollToGift(true);
        openShop.Execute();
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseDailyGiftServiceGetDailyGift>(reply => UpdateGift(reply.ResponseData));
        Subscribe<ResponseDailyGiftServiceUpdateDailyGifts>(reply => UpdateGift(reply.ResponseData));
        Subscribe<ResponseDailyGiftServiceCollectDailyGift>(reply =>
            openDialog.Execute(DialogConstants.GiftReward, converter.ConvertRewards(reply.ResponseData)));
    }

    /// <summary>
    /// A check that is still pending would otherwise send a request after the controller has been
    /// invalidated.
    /// </summary>
    protected override void Invalidate() => GameClock.RemoveDelayedCall(nextCheck);

    [Inject]
    private void Listen(SoftGameExceptionSignal refused) => Subscribe(refused, exception =>
    {
        // A refusal with this code makes the client load the gift again; other codes are ignored
        // here.
        if (exception.code == DailyGiftException)
            RequestGift();
    });

    private void RequestGift() => MessageBus.SendBackendMessage(new RequestDailyGiftServiceGetDailyGift());

    private void SendOpenGift() => MessageBus.SendBackendMessage(
        new BaseBackendRequestSettings(shouldShowLoadingBlocker: true), new RequestDailyGiftServiceCollectDailyGift());

    private void UpdateGift(DailyGiftVO? vo)
    {
        // A reply without a gift leaves the stored gift and the planned check as they are.
        if (vo is null)
            return;
        manipulator.UpdateGift(new GiftData(vo.collected, converter.ConvertRewards(vo.rewards), vo.remainingTime));
        // Each update replaces the planned check, so that no more than one is pending.
        GameClock.RemoveDelayedCall(nextCheck);
        // With no time left nothing is planned, which keeps a reply of 0 seconds from causing one
        // request after another.
        if (vo.remainingTime >= 1)
        {
            // For a collected gift the request waits 5 seconds longer, so 3600 seconds left give
            // 3605, and 3600 if it is still uncollected.
            nextCheck = GameClock.DelayCall(
                RequestGift, vo.remainingTime + (vo.collected ? DELAY_TO_ENSURE_BACKEND_EXECUTION_TIME : 0));
        }
    }
}
