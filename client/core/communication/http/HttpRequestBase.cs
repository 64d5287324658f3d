using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Communication.Http;

/// <summary>Sends HTTP POSTs to the game's servers, with headers that describe the device.</summary>
public abstract class HttpRequestBase
{
    public const string STORE_TYPE_APPLE = "apple";
    public const string STORE_TYPE_GOOGLE = "google";
    public const string STORE_TYPE_AMAZON = "amazon";
    public const string NETWORK_TYPE_WLAN = "wlan";

    private IDeviceInfoDataProvider deviceInfoDataProvider = null!;
    private IHttpRequestModelDataProvider httpRequestModelDataProvider = null!;
    private IPerformanceTrackerService performanceTrackerService = null!;

    private static string Store =>
        BuildDefines.IsAmazonBuild ? STORE_TYPE_AMAZON : BuildDefines.IsIOS ? STORE_TYPE_APPLE : STORE_TYPE_GOOGLE;

    /// <param name="sid">The id of the game session, or null if the request does not belong to one.</param>
    /// <param name="callback">
    /// Called once, on the main thread. The reply is null if no complete reply has arrived in time.
    /// </param>
    protected void SendRequest(
        string data, string url, string? sid, Action<HttpPost, HttpReply?>? callback, ITimeoutSettings settings) =>
        HttpPoster.Current.Post(
            new HttpPost(url, data, settings.GetTimeoutForRequest()),
            Headers(sid),
            httpRequestModelDataProvider.GetProxyAddress(),
            callback);

    [Inject]
    private void Initialize(
        IDeviceInfoDataProvider deviceInfo, IHttpRequestModelDataProvider requestModel, IPerformanceTrackerService tracker) =>
        (deviceInfoDataProvider, httpRequestModelDataProvider, performanceTrackerService) = (deviceInfo, requestModel, tracker);

    private IEnumerable<(string, string?)> Headers(string? sid)
    {
        var (info, extras) = ReadDevice();
        yield return ("X-Requested-With", "TessaryMobileClient");
        yield return ("Device-Name", info?.DeviceModelIdentifier);
        yield return ("Os-Type", info?.OSType);
        yield return ("Install-Id", InstallIdHelper.InstallId);
        yield return ("Os-Version", info?.OSVersion);
        yield return ("User-Agent", info?.UserAgent);
        yield return ("Device", info?.MakeModel);
        yield return ("Device-Model", extras?.HumanReadableDeviceName);
        yield return ("Device-Manufacturer", extras?.DeviceBrand);
        yield return ("App-Version", AppVersion.Text);
        yield return ("App-Store", Store);
        if (!string.IsNullOrEmpty(sid))
            yield return ("sid", sid);
        if (Stage.Current.Get<HostDevice>().IsNetworkReachable)
            yield return ("Network-Type", NETWORK_TYPE_WLAN);
    }

    private (DeviceInfoVO?, DeviceInfoExtrasVO?) ReadDevice()
    {
        using var stopwatch = performanceTrackerService.CreateStopwatch("Getting Device Infos");
        try
        {
            return (deviceInfoDataProvider.GetDeviceInfo(), deviceInfoDataProvider.GetDeviceInfoExtras());
        }
        catch (Exception exception)
        {
            ErrorTracking.Log("The device information cannot be read; the request goes without it.", exception);
            return default;
        }
    }
}
