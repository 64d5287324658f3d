using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Downloads;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Content.Manifests;
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Content.Strategies;

/// <summary>The city that the player is visiting or, at any other time, the player's own city.</summary>
public interface IShownCity
{
    IEnumerable<string>? BuildingConfigIds { get; }
}

public interface ICityEntityDownloadStrategyHandler : IDownloadStrategyHandler
{
    /// <summary>The files of all assets that do not ship with the client, except the optional ones.</summary>
    IReadOnlyList<IAssetFileDownloadInfo> GetStaticAssets();
}

/// <summary>
/// Provides the files of buildings, the user interface and sounds. A foreground download must include all these files. A
/// background download must include all of them if a building of the city on the screen lacks a file, and otherwise none.
/// </summary>
[After(typeof(OptionalStrategyHandler))]
public sealed class CityEntityDownloadStrategyHandler(
    IIncludedAssetsModel includedAssetsModel,
    IShownCity shownCity,
    IDownloadedAssetBundleAssetsProvider downloaded,
    ISystemMemoryInfoDataProvider memory) : AbstractDownloadHandler, ICityEntityDownloadStrategyHandler
{
    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets() => GetForcedAssets(DownloadBehavior.Background);

    public override IReadOnlyList<IAssetFileDownloadInfo> GetForcedAssets(DownloadBehavior downloadBehavior) =>
        downloadBehavior == DownloadBehavior.Background && AreAllAssetsAvailable() ? [] : GetStaticAssets();

    public override IReadOnlyList<IAssetFileDownloadInfo> GetOptionalAssets() =>
        memory.IsLowMemoryDevice() ? [] : [.. ServerAssetsModel.GetCityEntityAssets().SelectMany(asset => asset.qualities)];

    public IReadOnlyList<IAssetFileDownloadInfo> GetStaticAssets() =>
        [.. AssetsNotShipped().SelectMany(asset => asset.qualities).Where(file => !file.optional)];

    private IEnumerable<QuorAsset> AssetsNotShipped() =>
        ServerAssetsModel.GetCityEntityAssets().Where(asset => !includedAssetsModel.IsAssetIncluded(asset.referenceName));

    private bool AreAllAssetsAvailable()
    {
        var shown = shownCity.BuildingConfigIds?.ToHashSet();
        return shown is null || AssetsNotShipped().Select(asset => asset.referenceName).Where(shown.Contains).All(IsAvailable);
    }

    private bool IsAvailable(string referenceName)
    {
        if (ServerAssetsModel.GetAsset(referenceName) is { } asset)
            return asset.qualities.TrueForAll(file => file.optional || downloaded.HasDownloadedAsset(file));
        ErrorTracking.RecordException(
            "AssetNotFoundInManifestException", $"Could not find {referenceName} in server assets model.");
        return true;
    }
}
