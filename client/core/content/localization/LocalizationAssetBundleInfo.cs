using Tessary.Client.Core.Content.Transfer;

namespace Tessary.Client.Core.Content.Localization;

public sealed class LocalizationAssetBundleInfo
{
    public Locale Locale { get; set; }

    public string FileName { get; set; } = "";

    /// <summary>The path of the text table in the bundle.</summary>
    public string PathInsideBundle { get; set; } = "";

    /// <summary>The file's size in bytes, if known. Downloads of another size or <see cref="Sha256"/> are rejected.</summary>
    public long? Size { get; set; }

    public string? Sha256 { get; set; }

    public bool Matches(byte[] bundle) => FileCheck.Matches(bundle, Size ?? bundle.Length, Sha256);

    public AvailableLocalizationEntryData ToEntry(int version, bool isIncluded) => new(
        version, Locale, $"{LocalizationAssetConstants.ASSET_BUNDLE_LOCA_SUBFOLDER}/{FileName}", PathInsideBundle, isIncluded);
}
