/*
 * Coordinates three groups of manifests: the selected market's, the diffs and the component-based
 * ones. The connection signal starts the market's download, and a coroutine then requests the
 * world's manifests, which arrive in a message handler that refills the two lists. The coroutines
 * poll the loader until all they need is there. Patching, filling the models, cleaning the cache
 * and clearing the rows must follow in this order, since each step needs the manifests or rows
 * that the last one discards. Invalidate resets the shared state.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Core.Content.StaticData.Components;
using Tessary.Client.Core.Frame.ServerLog;

namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManager
{
    /// <summary>A coroutine that waits for the login to a world, and ends when all static data is in the models.</summary>
    IEnumerator DownloadAndApplyStaticData();

    /// <summary>
    /// A coroutine that downloads and applies seasonal events again. Ends immediately if an earlier call is still running.
    /// </summary>
    IEnumerator RedownloadAndApplyStaticData();
}

/// <summary>
/// Downloads all static data and fills the models. The tables of the selected market are downloaded while the player logs in.
/// After the login, two kinds of files follow: changes to these tables, and the data of seasonal events. Nothing is applied until
/// everything has arrived.
/// </summary>
public sealed class StaticDataManager(
    IMarketModelDataProvider market,
    IPerformanceTrackerService performance,
    IStaticDataManipulator staticDataManipulator,
    IStaticDataControllerFactory controllerFactory,
    IComponentBasedStaticDataManifestFactory componentFactory,
    IStaticDataManifestLoader loader,
    Lazy<IStaticDataCache> cache,
    TrackDownloadStartCommand trackDownloadStart,
    TrackDownloadFinishCommand trackDownloadFinish,
    ConnectedToMarketSignal connectedToMarket,
    StaticDataDownloadedSignal.Trigger downloaded) : QuorController, IStaticDataManager
{
    /// <summary>
    /// ReplaceManifests refills both lists together and puts each record in one of them. Diffs are
    /// kept apart because they change the market's rows and do not fill models themselves.
    /// </summary>
    private readonly List<IStaticDataManifest> staticDataDiffManifests = [], componentBasedStaticDataManifests = [];
    private IStaticDataManifest? marketStaticDataManifest;
    private bool isStaticDataManifestResponseReceived, hasCachedNewStaticData, isReloadingStaticData;

    private IEnumerable<IStaticDataManifest> MarketManifests => marketStaticDataManifest is { } manifest ? [manifest] : [];

    private IEnumerable<IStaticDataManifest> AllManifests =>
        MarketManifests.Concat(staticDataDiffManifests).Concat(componentBasedStaticDataManifests);

    public IEnumerator DownloadAndApplyStaticData()
    {
        var stopwatch = performance.CreateStopwatch("StaticDataManager - Load Static Data");
        using (stopwatch)
        {
            yield return AcquireStaticDataManifest();
            loader.StartLoading(componentBasedStaticDataManifests);
            ErrorTracking.Log("Waiting for market static data to be downloaded");
            yield return new WaitUntil(LoadSelectedMarket);
            yield return DownloadComponentBasedStaticData();
            ErrorTracking.Log("Waiting for static data diffs to be downloaded");
            // The operator is & and not &&, because each call also starts downloads: && would hold
            // back the diffs until the market's tables had arrived. The market is checked again
            // because the selection may have changed during the earlier waits.
            yield return new WaitUntil(() => LoadSelectedMarket()
                & Load(staticDataDiffManifests) & Load(componentBasedStaticDataManifests));

            ErrorTracking.Log("Apply All Static Data");
            // Must come before the models are filled, because it changes the market's rows in the
            // manifest, and Apply reads those rows once.
            PatchStaticDataDiffs();
            ErrorTracking.Log("Apply static data to models");
            Apply(MarketManifests);
            Apply(componentBasedStaticDataManifests);
            // Without the world's list of files, nobody can tell which cached files are still in use.
            if (isStaticDataManifestResponseReceived)
                cache.Value.DeleteUnused([.. AllManifests]);
            ClearStaticDataVOs();
        }

        staticDataManipulator.SetStaticDataDownloaded(true);
        // The flag is set when a table has been stored, so a start served from the cache alone
        // reports no download.
        if (hasCachedNewStaticData)
            trackDownloadFinish.Execute(DownloadCategory.static_data, 0, stopwatch.Duration());
    }

    public IEnumerator RedownloadAndApplyStaticData()
    {
        ErrorTracking.Log("Re-download component-based static data");
        if (isReloadingStaticData)
            yield break;
        isReloadingStaticData = true;
        hasCachedNewStaticData = false;
        try
        {
            yield return AcquireStaticDataManifest();
            // Diffs in the same response are not loaded here, since the market's rows that they
            // would change were cleared after the first run.
            yield return DownloadComponentBasedStaticData();
            ErrorTracking.Log("Apply Component Based Static Data");
            Apply(componentBasedStaticDataManifests);
            ClearStaticDataVOs();
            staticDataManipulator.SetStaticDataDownloaded(true);
        }
        finally
        {
            // Also runs if a step throws; a flag left set would make later calls end at once.
            isReloadingStaticData = false;
        }

        // Fires after the flag is reset, so a listener can request another reload straight away.
        downloaded.Fire();
    }

    public void ReApplyStaticData() => CoroutineService.StartCoroutine(RedownloadAndApplyStaticData());

    /// <summary>
    /// If three tables are stored in a row, the first sets the flag and reports the start, and the
    /// other two return early.
    /// </summary>
    public void OnStaticDataCached()
    {
        if (hasCachedNewStaticData)
            return;
        hasCachedNewStaticData = true;
        trackDownloadStart.Execute(DownloadCategory.static_data);
    }

    protected override void SubscribeToBus()
    {
        Subscribe(connectedToMarket, OnConnectedToMarket);
        Subscribe<ResponseManifestServiceGetManifests>(OnManifestServiceGetManifest);
        // The market may have been connected before this subscription, in which case the signal
        // has already passed.
        if (market.GetMarketConnectionInfo() is { } info)
            OnConnectedToMarket(info);
    }

    protected override void Invalidate()
    {
        isStaticDataManifestResponseReceived = hasCachedNewStaticData = isReloadingStaticData = false;
        marketStaticDataManifest = null;
        // An empty list clears both groups without touching the connection info, which may be gone
        // by now.
        ReplaceManifests([]);
        loader.AbortLoading();
    }

    /// <summary>
    /// Controllers report their own failures, so a damaged table does not keep the following ones
    /// from being filled.
    /// </summary>
    private static void Apply(IEnumerable<IStaticDataManifest> manifests)
    {
        foreach (var manifest in manifests)
        {
            foreach (var controller in manifest)
                controller.SetupConfigModel(manifest);
        }
    }

    private void OnConnectedToMarket(IMarketConnectionInfo info)
    {
        // Setting the field first keeps LoadSelectedMarket from calling this method again at each
        // poll.
        marketStaticDataManifest = info;
        ErrorTracking.Log("Start Market Static Data Download");
        controllerFactory.InitStaticDataControllers(info);
        loader.StartLoading(info);
    }

    /// <summary>
    /// Returns whether the data of the selected market has been loaded. Also starts loading the data, in case the signal for the
    /// selected market has been missed.
    /// </summary>
    private bool LoadSelectedMarket()
    {
        if (market.GetMarketConnectionInfo() is not { } selected)
            return false;
        // If the player switches markets during a wait, the next poll takes up the new market and
        // the wait goes on for that one.
        if (selected != marketStaticDataManifest)
            OnConnectedToMarket(selected);
        loader.StartLoading(selected);
        return selected.IsStaticDataDownloaded;
    }

    /// <summary>
    /// Returns whether all manifests are loaded. Also starts loading the manifests that have not been started yet.
    /// </summary>
    private bool Load(List<IStaticDataManifest> manifests)
    {
        loader.StartLoading(manifests);
        // True for an empty list, so a world without diffs or events does not block the wait.
        return manifests.TrueForAll(static manifest => manifest.IsStaticDataDownloaded);
    }

    private IEnumerator AcquireStaticDataManifest()
    {
        ErrorTracking.Log("Requesting Manifest Diff Manifest");
        if (!market.IsLoggedIntoWorld())
        {
            ErrorTracking.Log("Waiting for World Login");
            yield return new WaitUntil(market.IsLoggedIntoWorld);
            ErrorTracking.Log("Logged into world. Requesting now.");
        }

        // A fatal error needs no handling here, because it ends the session and this routine with it.
        var isOver = isStaticDataManifestResponseReceived = false;
        // Success and ordinary errors end the wait; a fatal error or NoSessionError leaves isOver
        // false.
        var callback = new BaseRequestCallback(
            () => isOver = true, error => isOver = error is not ({ IsFatal: true } or NoSessionError));
        MessageBus.SendBackendMessage(callback, new RequestManifestServiceGetManifests());
        ErrorTracking.Log("Waiting for static data manifest");
        yield return new WaitUntil(() => isStaticDataManifestResponseReceived || isOver);
        if (isStaticDataManifestResponseReceived)
            yield break;
        ErrorTracking.RecordException(
            "StaticDataManifestsMissing", "The world sent no manifests; going on without patches and events.");
        // Drops manifests of an earlier request, so that outdated events are not applied.
        ReplaceManifests([]);
    }

    private IEnumerator DownloadComponentBasedStaticData()
    {
        ErrorTracking.Log("Waiting for component static data to be downloaded");
        yield return new WaitUntil(() => Load(componentBasedStaticDataManifests));
    }

    private void OnManifestServiceGetManifest(ResponseManifestServiceGetManifests response)
    {
        if (response.ResponseData is not { } records || !market.HasMarketConnectionInfo())
            return;
        ReplaceManifests(records);
        // Set after the lists are refilled, because the waiting coroutine uses them as soon as it
        // sees the flag.
        isStaticDataManifestResponseReceived = true;
    }

    private void ReplaceManifests(List<ManifestVO> records)
    {
        componentBasedStaticDataManifests.Clear();
        staticDataDiffManifests.Clear();
        // OfType skips null entries in the response.
        foreach (var record in records.OfType<ManifestVO>())
        {
            // Not null here: the message handler has checked it, and the other callers pass an
            // empty list, which skips the loop.
            var info = market.GetMarketConnectionInfo()!;
            if (componentFactory.IsComponentBased(record))
            {
                componentBasedStaticDataManifests.AddRange(componentFactory.CreateManifests(info, record));
                continue;
            }

            var diff = new StaticDataDiffManifest(info, record);
            controllerFactory.InitStaticDataControllers(diff);
            staticDataDiffManifests.Add(diff);
        }
    }

    /// <summary>
    /// Runs once the selected market is loaded, so its manifest is set. Where controllers replace
    /// rows by key, later diffs win: if two contain row "a", the second one's stays.
    /// </summary>
    private void PatchStaticDataDiffs()
    {
        ErrorTracking.Log("Apply static data diff");
        foreach (var diff in staticDataDiffManifests)
        {
            foreach (var controller in diff)
                controller.PatchManifestDiff(marketStaticDataManifest!, diff);
        }
    }

    /// <summary>
    /// Releases the rows once the models are filled. Controllers cannot patch or apply a table
    /// again until its rows have been reloaded.
    /// </summary>
    private void ClearStaticDataVOs()
    {
        foreach (var manifest in AllManifests)
            manifest.ClearStaticDataVOs();
        loader.AbortLoading();
    }
}
