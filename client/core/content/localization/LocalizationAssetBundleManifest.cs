namespace Tessary.Client.Core.Content.Localization;

/// <summary>A list of languages. One such list ships with the program, and another one is downloaded.</summary>
public sealed class LocalizationAssetBundleManifest
{
    /// <summary>The address of the folder that contains the bundles, without a slash at its end.</summary>
    public string BaseURL { get; set; } = "%BASE_URL%";

    public int Version { get; set; }

    public List<LocalizationAssetBundleInfo> AssetBundleInfos { get; set; } = [];

    public LocalizationAssetBundleInfo? GetBundleInfo(Locale locale) => AssetBundleInfos.Find(info => info?.Locale == locale);
}
