namespace Tessary.Client.Core.Content.Localization;

/// <summary>The languages that ship with the program, or those that the content network offers.</summary>
public sealed class LocalizationAssetBundleManifest
{
    /// <summary>The address of the folder that contains the bundles, without a slash at its end.</summary>
    public string BaseURL { get; set; } = "%BASE_URL%";

    public int Version { get; set; }

    public List<LocalizationAssetBundleInfo> AssetBundleInfos { get; set; } = [];

    public LocalizationAssetBundleInfo? GetBundleInfo(Locale locale) => AssetBundleInfos.Find(info => info?.Locale == locale);
}
