using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Content.StaticData.Download;

public interface IStaticDataRequestCallback<T> : IErrorCallback
{
    void OnSuccess(List<T> rows);
}

/// <summary>Downloads one table. If the download fails, the player can retry it, like a request to the game server.</summary>
/// <param name="loadStaticDataMethod">Starts a single attempt. The last argument is the time limit in seconds.</param>
public sealed class StaticDataDownloadManager<TVo>(
    StaticDataConfiguration<TVo> configuration,
    IStaticDataManifest manifest,
    Action<List<TVo>> successCallback,
    Action<StaticDataConfiguration<TVo>, IStaticDataRequestCallback<TVo>, IStaticDataManifest, float> loadStaticDataMethod)
    : AbstractServerRequestManager(STATIC_DATA_DOWNLOAD_SETTINGS, callback: null), IStaticDataRequestCallback<TVo>
{
    private static readonly BaseBackendRequestSettings STATIC_DATA_DOWNLOAD_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowRetryPopup: true, timeout: TimeSpan.FromSeconds(40));

    public void OnSuccess(List<TVo> rows)
    {
        OnSuccess();
        successCallback(rows);
    }

    public override string ToString() => GetLogRequestDescription();

    protected override void SendRequest(IRequestCallback callback) =>
        loadStaticDataMethod(configuration, this, manifest, (float)Settings.GetTimeoutForRequest().TotalSeconds);

    protected override string GetLogRequestDescription() => $"StaticData {configuration}";
}
