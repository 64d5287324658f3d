/*
 * Takes the client from the world login to the point where the city can open. Load waits in turn
 * for the market's version, the login, the static data, the asset providers and the start-up data.
 * Enter then starts the background download and requests the city. If a wait throws,
 * GameStateMachine drops any waiting request and opens the error popup.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Versions;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.StaticData;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>
/// Gathers everything the city needs, in a fixed order, after the login to a world. Loading goes on even if another state is
/// requested meanwhile, because that state may need the loaded data.
/// </summary>
public sealed class StartupGameState(
    LoadingWaits waits,
    ISettings settings,
    IMarketModelDataProvider market,
    IOperatingSystemDeprecationService deprecation,
    IStaticDataManager staticDataManager,
    IAllAssetsProvider allAssetsProvider,
    StartupDataWait startupData,
    IQuorAssetDownloadManager downloadManager,
    IPerformanceTrackerService performance,
    SessionStarts sessionStarts,
    CityLoadingStateChangedSignal.Trigger loadingState,
    ProcessStartupDataCommand processStartupData,
    TrackStartupStepCommand trackStep,
    TrackDownloadStartCommand trackDownloadStart,
    CollectAndTrackUsedSpaceCommand trackUsedSpace,
    OpenDialogCommand openDialog,
    OpenGameStateCommand openGameState) : GameState(GameStateId.Startup)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        Stage.Current.Get<HostDevice>().KeepScreenAwake = true;
        settings.LoadSettingsFromDisk();
        yield return Timed("HasMarketConnectionInfo", waits.Until(market.HasMarketConnectionInfo, "the market's version"));
        // The connection info is read only now, because the wait above ensures that it has
        // arrived.
        yield return HoldWhileUpdateIsForced(market.GetMarketConnectionInfo());
        yield return Timed("IsLoggedIntoWorld", waits.Until(market.IsLoggedIntoWorld, "the world login"));

        trackStep.Execute(StartupTrackingStep.WaitingForStaticData);
        yield return Timed("staticDataManager.IsStaticDataLoaded", staticDataManager.DownloadAndApplyStaticData());

        // Sent before the wait for the asset providers, so that the answer can travel meanwhile.
        // It is awaited further below.
        startupData.Ask();
        trackStep.Execute(StartupTrackingStep.WaitingForAssetCheck);
        loadingState.Fire(CityLoadingState.CHECKING_CITY_ASSETS);
        yield return Timed(
            "allAssetsProvider.IsInitialized", waits.Until(allAssetsProvider.IsInitialized, "the asset providers"));

        loadingState.Fire(CityLoadingState.LOADING_CITY_DATA);
        trackDownloadStart.Execute(DownloadCategory.city_data);
        trackStep.Execute(StartupTrackingStep.WaitingForCityStartupData);
        yield return Timed("IsStartupReceived", startupData.UntilReceived());

        // Has to precede the session starts, which rely on processed start-up data.
        processStartupData.Execute();
        trackStep.Execute(StartupTrackingStep.CityStartupDataLoaded);
        sessionStarts.Begin();
    }

    public override void Enter()
    {
        base.Enter();
        loadingState.Fire(CityLoadingState.LOADING_CITY_ASSETS);
        downloadManager.StartDownloading(DownloadBehavior.Background);
        trackUsedSpace.Execute();
        // This transition is still active here, so the request for the city waits in
        // GameStateMachine until it has finished.
        openGameState.Execute(GameStateId.City);
    }

    /// <summary>
    /// Not an iterator itself, so the screen flag is set as soon as the method is called. If a
    /// Download state that has not been entered yet comes next, the flag becomes false, and that
    /// state's Enter sets it again.
    /// </summary>
    public override IEnumerator Unload(IGameState nextState)
    {
        // If the download state comes next, it is already running at this point, and still needs the screen awake.
        Stage.Current.Get<HostDevice>().KeepScreenAwake =
            nextState is { Id: GameStateId.Download, Status: GameStateStatus.RUNNING };
        return base.Unload(nextState);
    }

    /// <summary>
    /// Returns at once if there is no info or no forced update. Otherwise it checks the same info
    /// object every frame and, unlike the other waits, has no time limit.
    /// </summary>
    private IEnumerator HoldWhileUpdateIsForced(IMarketConnectionInfo? info)
    {
        if (info is not { ShouldForceUpdate: true })
            yield break;
        openDialog.Execute(DialogConstants.GenericErrorPopup, OutdatedPopupConfiguration.For(deprecation));
        while (info.ShouldForceUpdate)
            yield return null;
    }

    /// <summary>
    /// The stopwatch starts when the routine first runs, and is disposed when the inner wait ends.
    /// </summary>
    private IEnumerator Timed(string what, IEnumerator wait)
    {
        using (performance.CreateStopwatch("StartupGameState.Startup - Waiting for " + what))
            yield return wait;
    }
}
