/*
 * Decides when to ask the server for interstitials and which one to show. Triggers such as a login
 * or a closed shop window set nextInterstitialUpdateTime, and Poll sends the request once that
 * time has come and start-up is done. Interstitials arrive over the bus, go into the model and
 * lead to ReachDisplayPoint and then ShowNext, which gets missing pictures before Open queues the
 * window. The window's commands come back to AcceptInterstitial and RejectInterstitial, which
 * remove the interstitial and look for the next one.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Phones.CrossPromotion;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Offers;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.Shop.Marketing;

/// <summary>
/// Fetches marketing messages (interstitials) and their pictures from the server. Shows them in windows while the player is in
/// the city.
/// </summary>
public sealed class CrmController(
    ICrmModelSetter setter, ICrmModelDataProvider model, InterstitialPictures pictures, IDialogModelDataProvider dialogs,
    IGameStateModelDataProvider gameStates, ITutorialModelDataProvider tutorial, IMarketModelDataProvider market,
    IShopOfferModelDataProvider offers, IShopOfferModelDataManipulator offersManipulator, IPremiumShopModelSetters premiumShop,
    IStartupModelDataProvider startup,
    CrmCallToActionHandlerFactory handlers, OpenDialogAsQueuedCommand openDialogAsQueued, TrackCrossSellCommand trackCrossSell)
    : QuorController
{
    private const string PLATFORM_BROWSER = "bro", CrossSelling = "crossSellingUri";
    private const double REQUEST_GRACE_TIME = 3;

    /// <summary>
    /// Holds LOGIN while a window is open or the player is not at home. Null means that nothing
    /// waits; other display points are not kept.
    /// </summary>
    private string? cachedDisplayPoint;
    private DelayedCall? interstitialUpdate;
    /// <summary>
    /// The time, in the seconds of Now, from which Poll may send a request; null means that none is
    /// due. A new trigger overwrites it, so several triggers before a request lead to just one.
    /// </summary>
    private double? nextInterstitialUpdateTime;

    private static double Now => GameClock.TimeSinceStartMilliSec / 1000.0;

    private bool IsAtHome => gameStates.CurrentGameStateId == GameStateId.City && !tutorial.IsTutorialCurrentlyActive;

    public void AcceptInterstitial(InterstitialParamData param)
    {
        var interstitial = model.GetInterstitialById(param.TargetId);
        // The handler that runs below finds the offer to open through this id, so it must be set
        // first.
        offersManipulator.SetLastOpenedOfferTargetId(param.TargetId);
        if (offers.GetOfferByCrmOfferTargetId(param.TargetId)?.CallToAction.Type == CrossSelling)
            trackCrossSell.Execute();
        premiumShop.SetRequestInProgressStatus(true);
        MessageBus.SendBackendMessage(
            new RequestCrm3ServiceAcceptInterstitial(param.TargetId, param.DisplayPoint, param.ButtonIndex),
            new RequestCashShopServiceGetProducts());
        if (interstitial is null)
            ErrorTracking.RecordException(
                "UnableToHandleInterstitial",
                "Unable to handle/accept interstitial call to action. Interstitial was null. "
                + $"{param.TargetId}, {param.DisplayPoint} {param.ButtonIndex}");
        else
            handlers.GetHandler(param.CallToAction ?? interstitial.CallToAction)();
        // If it stayed in the model, the next search could pick it again, and ShowNext would then
        // stop because it still counts as showing.
        setter.RemoveInterstitial(param.TargetId);
        ReachDisplayPoint(CrmDisplayPoint.INSTANT);
    }

    public void RejectInterstitial(InterstitialParamData param)
    {
        setter.RemoveInterstitial(param.TargetId);
        ReachDisplayPoint(CrmDisplayPoint.INSTANT);
        MessageBus.SendBackendMessage(new RequestCrm3ServiceRejectInterstitial(param.TargetId, param.DisplayPoint));
    }

    public void MarkInterstitialSeen(InterstitialParamData param) =>
        MessageBus.SendBackendMessage(new RequestCrm3ServiceMarkInterstitialSeen(param.TargetId, param.DisplayPoint));

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCrm3ServiceGetInterstitials>(reply => OnInterstitials(reply.ResponseData ?? []));
        Subscribe<ResponseCrm3ServiceAddInterstitial>(reply => OnInterstitials([reply.ResponseData]));
        Subscribe<ResponseCrm3ServiceRemoveInterstitial>(reply => setter.RemoveInterstitial(reply.ResponseData));
    }

    protected override void Invalidate()
    {
        GameClock.RemoveDelayedCall(interstitialUpdate);
        interstitialUpdate = null;
        nextInterstitialUpdateTime = null;
        cachedDisplayPoint = null;
    }

    private void OnInterstitials(List<Crm3InterstitialVO> records)
    {
        List<ICrmInterstitial> added = [];
        // Skips a record only if its platform list is exactly ["bro"]. A missing list, an empty
        // one or one with a second entry passes.
        foreach (var record in records.Where(record => record.validPlatforms is not [PLATFORM_BROWSER]))
        {
            added.Add(new CrmInterstitial(record));
            if (record.cta?.type == CrossSelling)
                trackCrossSell.Execute();
        }

        setter.AddInterstitials(added);
        ReachDisplayPoint(CrmDisplayPoint.INSTANT);
    }

    /// <summary>Shows the next marketing message (interstitial) if the player is in the city.</summary>
    private void ReachDisplayPoint(string displayPoint)
    {
        // A waiting LOGIN replaces the point passed in. For example, LOGIN is kept while a window
        // is open; when all windows have closed, INSTANT is passed, but at home ShowNext gets
        // LOGIN.
        displayPoint = cachedDisplayPoint ?? displayPoint;
        cachedDisplayPoint = null;
        if (displayPoint == CrmDisplayPoint.LOGIN && (dialogs.HasOpenDialogs || !IsAtHome))
            cachedDisplayPoint = displayPoint;
        else if (IsAtHome)
            ShowNext(displayPoint);
    }

    // If pictures are missing, downloads them first and then calls this method again.
    private void ShowNext(string displayPoint)
    {
        // Only the valid interstitial with the highest priority is considered. If one with
        // priority 5 is already showing and one with priority 3 is valid too, nothing opens.
        if (model.GetNextValidInterstitial(displayPoint) is not { } interstitial
            || model.IsShowingInterstitial(interstitial.TargetId))
            return;
        if (interstitial.DynamicCrmScreen is { } screen)
        {
            if (screen.AreImagesDownloaded())
                Open(interstitial, $"CrmInterstitialScreen_{screen.Id}");
            else
                pictures.Download(interstitial, () => ShowNext(displayPoint));
        }
        else if (interstitial.DownloadedInterstitalImage is not null)
        {
            Open(interstitial, DialogConstants.CrmInterstitial.Name);
        }
        else
        {
            // The player may have left the city during the download, so this is checked again.
            // ShowNext then searches afresh and may pick another interstitial.
            pictures.Download(interstitial, () =>
            {
                if (IsAtHome)
                    ShowNext(displayPoint);
            });
        }
    }

    private void Open(ICrmInterstitial interstitial, string window)
    {
        if (DialogConstants.GetDialogByName(window) is not Dialog<ICrmInterstitial> dialog)
        {
            ErrorTracking.RecordException("CrmScreenDialogNotFound", $"did not find dialog '{window}'");
            return;
        }

        // Marked before queuing, so that a display point reached while the window waits does not
        // queue it twice. If the window is not found, the mark is not set.
        setter.InterstitialIsShowing(interstitial.TargetId);
        // The condition reads the state when it is called, so it fails if the interstitial was
        // removed or the player left the city in the meantime.
        openDialogAsQueued.Execute(
            dialog, interstitial, arePrerequisitesMet: () =>
                IsAtHome && model.GetInterstitialById(interstitial.TargetId) is not null);
    }

    [Inject]
    private void Listen(
        CrmDisplayPointReachedSignal displayPointReached, AfterAllDialogClosedSignal allClosed,
        TutorialFinishedSignal tutorialFinished,
        PlayerLoggedIntoWorldSignal loggedIn, AppEnteredForegroundSignal enteredForeground, GameStateChangedSignal stateChanged,
        TechTreeTechnologyUnlockedSignal technologyUnlocked, DialogClosedSignal dialogClosed,
        FeatureFlagsLoadedSignal flagsLoaded)
    {
        Subscribe(displayPointReached, ReachDisplayPoint);
        Subscribe(allClosed, () => ReachDisplayPoint(CrmDisplayPoint.INSTANT));
        Subscribe(tutorialFinished, () => ReachDisplayPoint(CrmDisplayPoint.INSTANT));
        Subscribe(loggedIn, _ =>
        {
            // A repeated login keeps the existing call. Invalidate clears the field, so the next
            // login after it starts a new one.
            interstitialUpdate ??= GameClock.OneSecondCall(Poll);
            nextInterstitialUpdateTime = Now;
        });
        Subscribe(enteredForeground, () => nextInterstitialUpdateTime = Now);
        Subscribe(stateChanged, state =>
        {
            if (state is GameStateId.WorldMap or GameStateId.TechTree)
                nextInterstitialUpdateTime = Now;
        });
        Subscribe(technologyUnlocked, technology =>
        {
            // Only a technology that unlocks a trader counts. If Now is 100, the time becomes 103,
            // and Poll sends nothing before then.
            if (technology.TechTreeTechnologyConfig.Rewards.OfType<UnlockBuildingReward>()
                .Any(reward => reward.BuildingConfig.Type == CityEntityType.TRADER))
                nextInterstitialUpdateTime = Now + REQUEST_GRACE_TIME;
        });
        Subscribe(dialogClosed, closed =>
        {
            if (closed.Dialog == DialogConstants.ShopWindow)
                nextInterstitialUpdateTime = Now + REQUEST_GRACE_TIME;
        });
        Subscribe(flagsLoaded, () => nextInterstitialUpdateTime = null);
    }

    /// <summary>
    /// Comparing null with &gt; gives false, so null needs its own check. While start-up is
    /// unfinished, or the world is null or still needs a race selection, the time is kept and a
    /// later call tries again.
    /// </summary>
    private void Poll()
    {
        // Marketing messages need the data that the game loads at start-up.
        if (nextInterstitialUpdateTime > Now || nextInterstitialUpdateTime is null || !startup.IsStartupProcessed
            || market.GetCurrentWorld() is not { NeedsRaceSelection: false })
            return;
        nextInterstitialUpdateTime = null;
        MessageBus.SendBackendMessage(new RequestStartupServiceGetCrmData());
    }
}
