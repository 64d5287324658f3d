using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.StaticData.Cache;
using Tessary.Client.Core.Content.StaticData.Download;
using Tessary.Client.Core.Frame.LoadingScreen;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Funnel;

namespace Tessary.Client.Core.Content.StaticData;

/// <summary>
/// Loads one table of static data. The last line of this example connects the controller with the model that it fills:
/// </summary>
/// <example><code>
/// public sealed class TrophyStaticDataController(ITrophySetter trophies)
///     : StaticDataController&lt;TrophyConfigsVO&gt;(StaticDataConfiguration.TROPHY_CONFIGS)
/// {
///     protected override void SetConfigModelInternal(List&lt;TrophyConfigsVO&gt; rows) => trophies.Set(rows);
/// }
///
/// Model&lt;TrophyModel&gt;().As&lt;ITrophySetter&gt;().FilledBy&lt;TrophyStaticDataController&gt;();
/// </code></example>
public abstract class StaticDataController<TVO>(StaticDataConfiguration<TVO> config) : StaticDataController
{
    [Inject] private InvalidatableModel invalidatableModel = null!;
    [Inject] private StaticDataBackendController backendController = null!;
    [Inject] private IStaticDataCache staticDataCache = null!;
    [Inject] private Container container = null!;
    [Inject] private TrackStartupStepCommand trackStartupStepCommand = null!;
    [Inject] private TrackStaticDataCachedCommand trackStaticDataCachedCommand = null!;
    [Inject] private IMarketModelDataProvider marketProvider = null!;
    [Inject] private CityLoadingStateChangedSignal.Trigger cityLoadingStateChangedTrigger = null!;

    public sealed override StaticDataConfiguration Configuration => config;

    public override void StartLoading(IStaticDataManifest manifest)
    {
        IsConfigModelInitialized = false;
        if (!LoadDataFromCache(manifest))
            LoadDataFromBackend(manifest);
    }

    public override void SetupConfigModel(IStaticDataManifest manifest)
    {
        ApplyGuarded(() =>
        {
            invalidatableModel.Invalidate();
            SetConfigModelInternal(RowsOf(manifest));
        });
        IsConfigModelInitialized = true;
    }

    public override void PatchManifestDiff(IStaticDataManifest staticDataManifest, IStaticDataManifest staticDataDiffManifest) =>
        Guard(
            () => PatchManifestDiffInternal(RowsOf(staticDataManifest), RowsOf(staticDataDiffManifest)),
            "ErrorProcessingStaticDataDiffs",
            $"Error processing static data diff in controller: {config}");

    /// <summary>
    /// Replaces each row by the row of the diff that has the same key. If two of the existing rows share a key, throws an
    /// exception before any change.
    /// </summary>
    protected static void ApplyDiff<T>(List<T> voList, List<T> diff, Func<T, string> identify, bool shouldAddIfNew)
    {
        var places = voList.Index().ToDictionary(row => identify(row.Item), row => row.Index);
        foreach (var row in diff)
        {
            if (places.TryGetValue(identify(row), out var place))
                voList[place] = row;
            else if (shouldAddIfNew)
                voList.Add(row);
        }
    }

    /// <inheritdoc cref="ApplyDiff"/>
    protected static void ApplyDiffOnlyReplace<T>(List<T> voList, List<T> diff, Func<T, string> identify) =>
        ApplyDiff(voList, diff, identify, shouldAddIfNew: false);

    /// <inheritdoc cref="ApplyDiff"/>
    protected static void ApplyDiffAndIfNewAdd<T>(List<T> voList, List<T> diff, Func<T, string> identify) =>
        ApplyDiff(voList, diff, identify, shouldAddIfNew: true);

    protected static void AddAllFromDiff<T>(List<T> voList, List<T> diff) => voList.AddRange(diff);

    /// <summary>Fills the model, which has just been emptied. The list may be empty. Its rows must not be changed.</summary>
    protected abstract void SetConfigModelInternal(List<TVO> rows);

    /// <summary>
    /// Changes the table for a single game server. Override this method only for tables that can differ between game servers.
    /// </summary>
    protected virtual void PatchManifestDiffInternal(List<TVO> voList, List<TVO> diff)
    {
    }

    protected virtual StartupTrackingStep GetStartupTrackingStep() => MarketTable.Of(config).Step;

    protected virtual CityLoadingState GetCityLoadingState() => MarketTable.Of(config).State;

    private protected void ApplyGuarded(Action apply) =>
        Guard(apply, "ErrorProcessingStaticData", $"Error processing static data in controller: {config}");

    private static bool Guard(Action work, string key, string message)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception)
        {
            ErrorTracking.RecordException(key, message, exception);
            return false;
        }
    }

    private List<TVO> RowsOf(IStaticDataManifest manifest) =>
        manifest.GetStaticDataVOs<TVO>(GetType()) ?? throw new InvalidOperationException($"{config} has not been loaded.");

    private bool LoadDataFromCache(IStaticDataManifest manifest)
    {
        return staticDataCache.HasCachedVo(config, manifest)
            && Guard(() => staticDataCache.LoadStaticData(config, manifest, OnRead), "ErrorLoadingStaticDataFromCache", "");

        // An empty table is never stored, so a file that holds one is damaged.
        void OnRead(List<TVO>? rows)
        {
            if (rows is { Count: > 0 })
                OnStaticDataLoadedForMarket(rows, manifest);
            else
                LoadDataFromBackend(manifest);
        }
    }

    private void LoadDataFromBackend(IStaticDataManifest manifest)
    {
        var download = new StaticDataDownloadManager<TVO>(config, manifest, OnDownloaded, backendController.LoadStaticData);
        container.Inject(download);
        download.StartSending();

        void OnDownloaded(List<TVO> rows)
        {
            if (rows.Count > 0)
                Guard(() => StoreStaticData(manifest, rows), "ErrorStoringStaticData", "Error storing static data in cache");
            OnStaticDataLoadedForMarket(rows, manifest);
        }
    }

    private void StoreStaticData(IStaticDataManifest manifest, List<TVO> rows)
    {
        staticDataCache.StoreStaticData(config, manifest, rows);
        trackStaticDataCachedCommand.Execute();
    }

    // Keeps the rows even if the player has selected another market by now, because the player may return to this one.
    private void OnStaticDataLoadedForMarket(List<TVO> rows, IStaticDataManifest manifest)
    {
        manifest.SetStaticDataVOs(GetType(), rows);
        if (manifest.Market != marketProvider.GetSelectedMarket())
        {
            ErrorTracking.Log(
                "Received static data for a market that is not currently selected. "
                + $"Received: {manifest.Market.ServerBaseUrl}. Selected: {marketProvider.GetSelectedMarket().ServerBaseUrl}");
        }
        else if (manifest is IMarketConnectionInfo)
        {
            trackStartupStepCommand.Execute(GetStartupTrackingStep());
            cityLoadingStateChangedTrigger.Fire(GetCityLoadingState());
        }
    }
}
