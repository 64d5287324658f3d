using System.Globalization;
using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Content.Transfer;

/// <summary>
/// Where downloads come from and where they are kept. All of it follows the current stage, so keep none in a static.
/// </summary>
public sealed class QuorAssetDownloaderConfiguration
{
    private const string ANDROID_PLATFORM_STRING = "android", IOS_PLATFORM_STRING = "ios";
    private const string CDN_TESTING_URL = "/testing", CDN_DEV_URL = "/dev", CDN_PROD_URL = "/prod";

    private readonly string baseUrl;

    private QuorAssetDownloaderConfiguration(string baseUrl) => this.baseUrl = baseUrl;

    /// <summary>The content network for this kind of build.</summary>
    public static QuorAssetDownloaderConfiguration ASSETS_CDN => new(ServerSettings.Current.ContentAddress
        + (BuildDefines.IsUsingTestingCDN ? CDN_TESTING_URL : BuildDefines.IsDevelopment ? CDN_DEV_URL : CDN_PROD_URL));

    public static string CacheDirectoryPath => Stage.Current.DataFolder;

    /// <summary>Files directly in it are manifests if they end in ".json", and bundles otherwise.</summary>
    public static string AssetCachePath => DataFolders.Assets;

    /// <summary>The content network has two folders only; desktops share the second.</summary>
    public static string GetPlatformPrefix() => BuildDefines.IsAndroid ? ANDROID_PLATFORM_STRING : IOS_PLATFORM_STRING;

    /// <summary>The local time, as the end of an address that no cache on the way may answer.</summary>
    public static string CacheBuster() =>
        Stage.Current.Time.Clock.GetLocalNow().ToString("yyyyMMddHHmmssffff", CultureInfo.InvariantCulture);

    public string GetAssetBaseUrl() => $"{baseUrl}/{GetPlatformPrefix()}";
}
