using System.Globalization;
using Tessary.Client.Core.Frame.Entry;

namespace Tessary.Client.Core.Content.Transfer;

/// <summary>
/// The addresses of downloads, and the folders in which they are saved. The values depend on <see cref="Stage.Current"/>, so do
/// not store them in static fields.
/// </summary>
public sealed class QuorAssetDownloaderConfiguration
{
    private const string ANDROID_PLATFORM_STRING = "android", IOS_PLATFORM_STRING = "ios";
    private const string CDN_TESTING_URL = "/testing", CDN_DEV_URL = "/dev", CDN_PROD_URL = "/prod";

    private readonly string baseUrl;

    private QuorAssetDownloaderConfiguration(string baseUrl) => this.baseUrl = baseUrl;

    /// <summary>The address from which this kind of build downloads its content.</summary>
    public static QuorAssetDownloaderConfiguration ASSETS_CDN => new(ServerSettings.Current.ContentAddress
        + (BuildDefines.IsUsingTestingCDN ? CDN_TESTING_URL : BuildDefines.IsDevelopment ? CDN_DEV_URL : CDN_PROD_URL));

    public static string CacheDirectoryPath => Stage.Current.Get<CacheDirectory>().Path;

    /// <summary>
    /// The folder of downloaded files. Files directly in this folder are manifests if they end in ".json", and bundles otherwise.
    /// </summary>
    public static string AssetCachePath => DataFolders.Assets;

    /// <summary>The name of the server's folder for this platform. Desktops use the folder for iOS.</summary>
    public static string GetPlatformPrefix() => BuildDefines.IsAndroid ? ANDROID_PLATFORM_STRING : IOS_PLATFORM_STRING;

    /// <summary>
    /// The local time as text. It is appended to an address, so that no cache answers with an old copy of the file.
    /// </summary>
    public static string CacheBuster() =>
        Stage.Current.Time.Clock.GetLocalNow().ToString("yyyyMMddHHmmssffff", CultureInfo.InvariantCulture);

    public string GetAssetBaseUrl() => $"{baseUrl}/{GetPlatformPrefix()}";

    /// <summary>Created once on each stage, so that the folder is logged only once.</summary>
    private sealed class CacheDirectory
    {
        public CacheDirectory() => ErrorTracking.Log($"App Cache directory: {Path}");

        public string Path { get; } = Stage.Current.DataFolder;
    }
}
