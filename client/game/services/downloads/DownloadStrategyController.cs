/*
 * Decides whether missing files are worth interrupting the player for. A missing city template or
 * an update of the seasonal events triggers a check, which does nothing more if a download is
 * already open or offered. ForceDownload then tracks the reason and opens the download screen or
 * the popup. A template that the download screen wouldn't load is reported as an error instead.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests.Download;
using Tessary.Client.Core.Frame.Tracking.Batches;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.Services.Downloads;

/// <summary>Sends the player to the download screen if files for the city or an event are missing on the device.</summary>
public sealed class DownloadStrategyController(
    IAllAssetsProvider allAssets,
    IServerAssetsModel serverAssets,
    IAssetManifestModelDataProvider manifests,
    IGameStateModelDataProvider gameState,
    IGameStateMachine gameStateMachine,
    IDialogModelDataProvider dialogs,
    OpenDialogCommand openDialog,
    OpenGameStateCommand openGameState,
    TrackStartupStepCommand trackStartupStep,
    FetchNewAssetsCommand fetchNewAssets,
    CityTemplateNotAvailableSignal templateNotAvailable,
    SeasonalEventsUpdatedSignal eventsUpdated) : QuorController
{
    private readonly BatchedAssetMissingInManifestError batchedAssetMissingInManifestError = new(allAssets, serverAssets);

    /// <summary>
    /// False while the download screen is open or being entered, or while its popup is showing.
    /// Several missing buildings in a row therefore don't each force a download.
    /// </summary>
    private bool IsDownloadStartable => gameState.CurrentGameStateId != GameStateId.Download
        && !gameStateMachine.IsActiveTransition(GameStateId.Download)
        && !dialogs.HasOpenDialog(DialogConstants.DownloadNeededPopup);

    protected override void SubscribeToBus()
    {
        Subscribe(templateNotAvailable, OnCityTemplateNotAvailable);
        Subscribe(eventsUpdated, OnSeasonalEventsUpdated);
    }

    private void OnCityTemplateNotAvailable(string cityEntityConfigId)
    {
        if (!IsDownloadStartable)
            return;
        // Until all manifests are loaded, nobody can tell whether the server has the asset, so the
        // download is forced. After that, it is forced only if the device lacks the asset and the
        // server lists at least one file for it that isn't optional. An asset with only optional
        // files, or one unknown to the server, is reported, since downloading would not bring it
        // and the player would be sent there in vain.
        if (!manifests.HasLoadedAllManifests() || WouldForegroundRunBring(cityEntityConfigId))
            ForceDownload(ForceDownloadEventTracking.ForceDownloadTrigger.MissingBuilding);
        else
            batchedAssetMissingInManifestError.ReportDelayed(cityEntityConfigId);
    }

    // Whether the download screen would load the missing asset. The download screen skips optional files.
    private bool WouldForegroundRunBring(string assetName) =>
        !allAssets.HasAnyAsset(assetName) && serverAssets.GetAsset(assetName)?.qualities.Exists(file => !file.optional) == true;

    private void OnSeasonalEventsUpdated()
    {
        // Runs before the check and regardless of it, so new assets are requested even when no
        // download screen may be opened.
        fetchNewAssets.Execute();
        // Either gap is enough: manifests that are not all loaded, or a required asset that is
        // missing.
        if (IsDownloadStartable && !(manifests.HasLoadedAllManifests() && allAssets.AreAllRequiredAssetsAvailable()))
            ForceDownload(ForceDownloadEventTracking.ForceDownloadTrigger.SeasonalEvent);
    }

    private void ForceDownload(ForceDownloadEventTracking.ForceDownloadTrigger trigger)
    {
        // Tracked before anything opens, so that the event names the state the player was in when
        // the download became necessary.
        EventTracking.LogCustomEvent(new ForceDownloadEventTracking(gameState.CurrentGameStateId, trigger));
        // Only a download forced during login counts as a startup step; one forced in the city
        // sends just the event above.
        if (gameState.CurrentGameStateId is GameStateId.AutomaticLogin or GameStateId.Login)
            trackStartupStep.Execute(StartupTrackingStep.AssetDownloadNecessary);
        TagLog.Log<Tags.Assets.Download>("Forcing Download");
        // During a change of state the download state is opened directly, while in a settled state
        // the popup comes first.
        if (gameStateMachine.IsInTransition())
            openGameState.Execute(GameStateId.Download);
        else
            openDialog.Execute(DialogConstants.DownloadNeededPopup);
    }
}
