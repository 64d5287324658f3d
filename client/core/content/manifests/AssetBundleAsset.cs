namespace Tessary.Client.Core.Content.Manifests;

public sealed class AssetBundleAsset
{
    public string referenceName = "";

    /// <summary>The path for <see cref="AssetLibrary"/>, without the extension and the top folder, such as "templates".</summary>
    public string pathInsideBundle = "";
}
