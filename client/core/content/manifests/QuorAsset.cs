namespace Tessary.Client.Core.Content.Manifests;

/// <summary>One asset, with a bundle file for each of its resolutions.</summary>
public class QuorAsset
{
    public string referenceName = "";

    /// <summary>Unless empty, the name of the asset that answers in this one's place.</summary>
    public string? alias;
    public List<AssetFile> qualities = [];

    public QuorAsset()
    {
    }

    /// <summary>The copy has a list of its own, of the same files.</summary>
    public QuorAsset(QuorAsset source) =>
        (referenceName, alias, qualities) = (source.referenceName, source.alias, [.. source.qualities]);

    /// <summary>Of equal ones the first; null if there is no file.</summary>
    public AssetFile? GetMaxSizeAssetFile() => qualities.MaxBy(file => file.quality);

    /// <inheritdoc cref="GetMaxSizeAssetFile"/>
    public AssetFile? GetMinSizeAssetFile() => qualities.MinBy(file => file.quality);

    public override string ToString() => $"ReferenceName: {referenceName}, Alias: {alias}";
}
