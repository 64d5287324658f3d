namespace Tessary.Client.Core.Content.Manifests;

/// <summary>One asset, with a bundle file for each of its resolutions.</summary>
public class QuorAsset
{
    public string referenceName = "";

    /// <summary>The name of another asset that is used instead of this one. Usually empty.</summary>
    public string? alias;
    public List<AssetFile> qualities = [];

    public QuorAsset()
    {
    }

    /// <summary>Copies the list of files, but not the <see cref="AssetFile"/> objects in the list.</summary>
    public QuorAsset(QuorAsset source) =>
        (referenceName, alias, qualities) = (source.referenceName, source.alias, [.. source.qualities]);

    /// <summary>The file with the highest resolution, or null if there are no files.</summary>
    public AssetFile? GetMaxSizeAssetFile() => qualities.MaxBy(file => file.quality);

    /// <summary>The file with the lowest resolution, or null if there are no files.</summary>
    public AssetFile? GetMinSizeAssetFile() => qualities.MinBy(file => file.quality);

    public override string ToString() => $"ReferenceName: {referenceName}, Alias: {alias}";
}
