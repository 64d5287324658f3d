using System.Text.Json;

namespace Tessary.Client.Core.Content.Localization;

public interface ILocalizationAssetBundleProvider
{
    /// <summary>Loads the texts of the entry. If they are missing or damaged, logs this and returns null.</summary>
    /// <param name="bundlePath">The path of the downloaded file, or null for texts that ship with the program.</param>
    LocalizationDataCollection? GetLocalizationAsset(AvailableLocalizationEntryData entry, string? bundlePath);
}

public sealed class LocalizationAssetBundleProvider : ILocalizationAssetBundleProvider
{
    public LocalizationDataCollection? GetLocalizationAsset(AvailableLocalizationEntryData entry, string? bundlePath)
    {
        if (bundlePath is null)
            return Read(Stage.Current.Assets, entry);
        if (Bundle.Open(bundlePath) is not { } bundle)
        {
            TagLog.Log<Tags.Assets.Localization>(
                $"Could not load bundle for {entry} at path: {bundlePath}. Did you build Loca Asset Bundles?");
            return null;
        }

        var table = Read(bundle.Assets, entry);
        bundle.Close(destroyAssets: false);
        return table;
    }

    private static LocalizationDataCollection? Read(AssetLibrary library, AvailableLocalizationEntryData entry)
    {
        var problem = "Did you build Loca Asset Bundles?";
        try
        {
            if (LocalizationDataCollection.Load(library, entry.PathInsideBundle) is { } table)
                return table;
        }
        catch (Exception exception) when (exception is JsonException or IOException or InvalidOperationException)
        {
            problem = exception.Message;
        }

        TagLog.Log<Tags.Assets.Localization>($"No text collection was found in the bundle for {entry}. {problem}");
        return null;
    }
}
