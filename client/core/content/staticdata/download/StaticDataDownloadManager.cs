using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Content.StaticData.Download;

public interface IStaticDataRequestCallback<T> : IErrorCallback
{
    void OnSuccess(List<T> rows);
}

/// <summary>
/// The download of one table, treated like a request to the game server: when it fails, the player may retry it.
/// </summary>
/// <param name="loadStaticDataMethod">Makes one try; its last argument is the time-out in seconds.</param>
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
