namespace Tessary.Client.Core.Content.Localization;

/// <summary>The bundle in use for one language.</summary>
/// <param name="Version">That of the manifest it came with.</param>
/// <param name="BundlePath">For a download, its file below the cache root.</param>
/// <param name="IsFromStreamingAssets">It ships with the program: not packed, but as a table among the other content.</param>
public sealed record AvailableLocalizationEntryData(
    int Version, Locale Language, string BundlePath, string PathInsideBundle, bool IsFromStreamingAssets)
{
    public override string ToString() => $"Version: {Version}, Language: {Language}, BundlePath: {BundlePath}, "
        + $"PathInsideBundle: {PathInsideBundle}, IsFromStreamingAssets: {IsFromStreamingAssets}";
}
