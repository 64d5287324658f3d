namespace Tessary.Client.Core.Content.Localization;

/// <summary>Where the texts of one language are stored, and their version.</summary>
/// <param name="Version">The version of the manifest that listed these texts.</param>
/// <param name="BundlePath">For downloaded texts, the path of their bundle file, relative to the cache folder.</param>
/// <param name="IsFromStreamingAssets">Whether the texts ship with the program, as an asset and not as a bundle.</param>
public sealed record AvailableLocalizationEntryData(
    int Version, Locale Language, string BundlePath, string PathInsideBundle, bool IsFromStreamingAssets)
{
    public override string ToString() => $"Version: {Version}, Language: {Language}, BundlePath: {BundlePath}, "
        + $"PathInsideBundle: {PathInsideBundle}, IsFromStreamingAssets: {IsFromStreamingAssets}";
}
