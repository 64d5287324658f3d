namespace Tessary.Client.Core.Content.Manifests;

public sealed class AssetBundleAsset
{
    public string referenceName = "";

    /// <summary>As an <see cref="AssetLibrary"/> takes it: without the kind's folder and without extension.</summary>
    public string pathInsideBundle = "";
}
